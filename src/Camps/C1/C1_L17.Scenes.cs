/*
 * Builds the eight parts of a lesson about feelings, V1 to V8, each as a tree of nodes, and gives
 * the lesson its cover, places and hosts. V1, V5 and V7 pass their pages or cards to a single
 * helper. V2, V3, V4, V6 and V8 create a part object, fill its lists, questions or animators, and
 * give it to Scene together with the very nodes those lists hold. Lists are tied together by
 * index, and animators find nodes by name, so an order or a name changed in one place must be
 * changed in the other.
 */
namespace Kestova.Camps;

/// <summary>How are you? A map leads to a new friend.</summary>
public sealed class C1_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How are you?", "😀");

    /// <summary>
    /// Eight entries, as many as there are V methods and in step with Hosts, so a part added or
    /// moved needs a change in both lists.
    /// </summary>
    public override Place[] Places =>
        [Place.Park, Place.Meadow, Place.LivingRoom, Place.Forest, Place.Theatre, Place.Forest, Place.Meadow, Place.Forest];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "pip", "pip"];

    /// <summary>
    /// Each page pairs its talk with a picture whose moves are timed against each other. The kite
    /// and Fox both set off at .1 and take 2.4, so they arrive together at 2.5, and he cheers at
    /// 2.6. In the night forest the eyes leave at 2.8, just when Owl appears on the same spot, x
    /// 400, so the eyes turn out to be his.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "I'm happy! I have a new kite.")], Page(Place.Hills,
            Pic("🪁", -700, 260, 300).Moves(460, 330, .1f, 2.4f).Turns(-14, .1f, 1.2f).Turns(10, 1.4f, 1),
            Friend("fox", -900, Pose.Run, 1.15f).AtIt().Moves(60, Ground, .1f, 2.4f).Does(Pose.Cheer, 2.6f).Feels(Feeling.Happy, 2.6f))),
        ([("mei", "I'm sad. Come back, balloon!")], Page(Place.Park,
            Big("🎈", 60, 110, 270).Moves(460, 640, .6f, 3.5f),
            Friend("mei", -160, Pose.PointUp, 1.25f).Feels(Feeling.Surprised).Does(Pose.Cry, 1.6f))),
        ([("bear", "I'm angry! That's my cake!")], Page(Place.Street,
            Friend("bear", -420, Pose.Shout, 1.15f).FacingRight().Feels(Feeling.Angry),
            Friend("zarir", 40, holds: "🍰").Walks(640, .4f).Feels(Feeling.Laughs))),
        ([("rabbit", "I'm so tired. Good night!")], Page(new Backdrop(Place.Bedroom, Mood.Night),
            Friend("rabbit", -560, Pose.Stand, 1.15f).Feels(Feeling.Tired).Walks(40, .2f).Does(Pose.Sleep, 2.3f))),
        ([("fox", "I'm hungry! Where is the bread?")], Page(Place.Kitchen,
            Fridge(720, Ground, "🥛", "🧀", "🍎"),
            Friend("fox", -700, Pose.Hold, 1.2f, holds: "🪁").Feels(Feeling.Hungry).Walks(260, .2f))),
        ([("mouse", "I'm scared! Who is that?"), ("owl", "It's me, Owl! Don't be scared.")], Page(new Backdrop(Place.Forest, Mood.Night),
            Friend("mouse", -330, Pose.Head, 1.35f).Feels(Feeling.Scared).FacingRight().Feels(Feeling.Friendly, 5),
            Group("eyes", 400, 130, 0, 0, Glowing(-58), Glowing(58)).Leaves(2.8f),
            Friend("owl", 400, Pose.Wave, 1.15f).Feels(Feeling.Shy).Appears(2.8f))),
        ([("pip", "And how are you? Are you happy?")],
            Page(Place.Party, Friend("pip", 0, Pose.Wave, 1.1f).Grows(1.45f, .3f, 1.3f).Does(Pose.Point, 1.8f))));

    static Node Glowing(float x) => Pill("eye", x, 0, 96, 96, Color.Yellow, Pill("pupil", 0, 0, 40, 54, Color.Ink));

    /// <summary>
    /// Three stations lie side by side in one long strip: the meadow, the map and the forest. The
    /// strip slides left to go on, while the pictures, the map and the meetings change within their
    /// own station. The pictures must be filled before moveAnimator is made, since its tracks are
    /// built from their names.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L17_V2();
        Tell(part,
            ("pip", "Look, Fox! I have a map!"),
            ("fox", "It's the way to a new friend!"),
            ("pip", "One, two, three steps! There he is!"),
            ("fox", "Hello! I'm Fox. Nice to meet you!"),
            ("panda", "I'm Panda. Nice to meet you, too!"),
            ("pip", "Now I have two friends!"));
        static Node Walker(string who, float x, Pose pose, Feeling feels = Feeling.None)
        {
            // The flags live on the Actor, so Friend must have put one on the node, or the next
            // line fails on null.
            var friend = Friend(who, x, pose, 1.15f).Feels(feels);
            (friend.Get<Actor>()!.IsCarried, friend.Get<Actor>()!.FacesRight) = (true, true);
            return friend;
        }
        // She holds it upside down, and he turns it round.
        static Node Paper(float x, float turn) => Pic("🗺️", x, -60, 250).Turned(turn);
        // The names picture 0 to picture 2 are part of the track paths in Friends below, so they
        // must stay unlike one another. Pip stands at -380 and Fox at 60 in all three, and only
        // the paper changes hands: with her, with him, and at last halfway between them at -160.
        part.itemsList =
        [
            Group("picture 0", 0, 0, 0, 0, Walker("pip", -380, Pose.Hold, Feeling.Proud), Paper(-380, 180), Walker("fox", 60, Pose.Think)),
            Later(Group("picture 1", 0, 0, 0, 0,
                Walker("pip", -380, Pose.Stand, Feeling.Surprised),
                Walker("fox", 60, Pose.Hold, Feeling.Happy),
                Paper(60, 0))),
            Later(Group("picture 2", 0, 0, 0, 0, Walker("pip", -380, Pose.Cheer), Walker("fox", 60, Pose.Point), Paper(-160, 0))),
        ];
        // Shared by the paw prints and the tracks that show them; a different count in one would
        // leave prints without a track or tracks without a print.
        const int steps = 6;
        // The prints climb by 125 and 52 from -330, -130 to 295, 130. One more pace would land at
        // 420, 182, right by the goal at 450, 190, so a change to the count or the pace must be
        // matched by the goal's place.
        var map = Group("map", 150, 60, 1240, 780,
        [
            new Shape { Color = "#F6DFA8", Bottom = "#EBC97F", Radius = 60, Shadow = 14 },
            Pic("🌳", -420, 250, 190),
            Pic("🏠", -470, -230, 200),
            Pic("⛰️", 60, 250, 230),
            Pic("🌻", 60, -260, 160),
            Pic("🌲", 470, -220, 200),
            .. Enumerable.Range(0, steps).Select(i => Later(Named($"step {i}", Pic("🐾", -330 + i * 125, -130 + i * 52, 90)))),
            Group("goal", 450, 190, 210, 210,
                new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Red, Touchable = false },
                Pic("🐼", 0, 0, 150)),
        ]);
        // One print after another, .4 apart: the first comes at .1 and the sixth at 2.1. The goal
        // swells only from 2.6 to 3.2, when the whole way is there, and all of it fits in the
        // length of 3.5.
        Track[] walk = [.. Enumerable.Range(0, steps).Select(i => Track.Of($"step {i}", Moves.Shown, (0, 0), (.1f + i * .4f, 1)))];
        part.mapAnimator = new Animator
        {
            First = "-",
            Motions = [new() { Name = "3", Length = 3.5f, Tracks = [.. walk, Track.Of("goal", Moves.Scale, (2.6f, 1), (2.9f, 1.3f), (3.2f, 1))] }],
        };
        // It is added to the map itself because its tracks name the map's own children, the steps
        // and the goal.
        map.Add(part.mapAnimator);
        // The tree has the same place and size in all three meetings, so it seems to stand still
        // when one gives way to the next. In the first it comes after Panda and hides him in part,
        // until he steps out from 560 to 430 at 2.4.
        part.meetings =
        [
            Group("hello", 0, 0, 0, 0,
                Friend("panda", 560, Pose.Eyes, 1.1f).Feels(Feeling.Shy).Does(Pose.Stand, 2.4f).Walks(430, 2.4f),
                Pic("🌳", 740, -70, 620),
                Friend("pip", -720, Pose.Wave),
                Friend("fox", -280, Pose.Bow, 1.15f).FacingRight().Does(Pose.Wave, 2)),
            Later(Group("hands", 0, 0, 0, 0,
                Pic("🌳", 740, -70, 620),
                Friend("pip", -720, Pose.Clap),
                Together("fox", Pose.ShakeHands, "panda", 60, 1.15f))),
            // He has the same map: he was looking for them, too.
            Later(Group("friends", 0, 0, 0, 0,
                Pic("🌳", 740, -70, 620),
                Friend("fox", -480, Pose.Clap, 1.1f).FacingRight().Feels(Feeling.Happy).Feels(Feeling.Surprised, 2),
                Together("pip", Pose.Hug, "panda", 20, 1.15f),
                Pic("🗺️", 330, -110, 210).Comes(1.5f))),
        ];
        // Station 2 sits two world widths to the right. When View has slid the strip two widths to
        // the left, the two cancel out and it fills the screen.
        static Node Station(int number, params IEnumerable<IPiece?> with) => Group($"station {number}",
            number * World.Width, 0, World.Width, World.Height, with);
        // All three pictures move together, so whichever is showing is already in the right place
        // when they change.
        Track[] Friends(float from, float to) => [.. part.itemsList.Select(p => Track.Of($"station 0/{p.Name}", Moves.X, (0, from), (1, to)))];
        static Track View(int from, int to) => Track.Of("", Moves.X, (0, -from * World.Width), (.9f, -to * World.Width));
        // No motion is called "-", so nothing here sets the first positions. Each motion starts
        // where the one before it ends: the friends go from -900 to 0 and on to 420, then the view
        // goes from station 0 to 1 and from 1 to 2.
        part.moveAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "First", Tracks = [View(0, 0), .. Friends(-900, 0)] },
                new() { Name = "b_second", Tracks = [View(0, 0), .. Friends(0, 420)] },
                new() { Name = "Second", Tracks = [View(0, 1)] },
                new() { Name = "Third", Tracks = [View(1, 2)] },
            ],
        };
        // The pictures wait off to the left, at the very place where the motion First picks them
        // up. Another value here would make them jump as it starts.
        foreach (var picture in part.itemsList) picture.Position = new(-900, 0);
        return Scene(part, Group("way", 0, 0, World.Width, World.Height,
            part.moveAnimator,
            Station(0, [new Backdrop(Place.Meadow), .. part.itemsList]),
            Station(1, new Backdrop(Place.Hills), map, Friend("fox", -760, Pose.Point)),
            Station(2, [new Backdrop(Place.Forest), .. part.meetings])));
    }

    public Node V3()
    {
        // The tower leans in threes, with offsets of -14, 0 and 14, and rises 46 a cake. From -110
        // the tenth cake lies at 304 and comes at 1.28.
        var part = new C1_L17_V3();
        // Ten, one on the other.
        static IEnumerable<Node> Tower(float x, float y) => Enumerable.Range(0, 10).Select(i => Pic("🍰", x + i % 3 * 14 - 14, y + i * 46, 130).Comes(.2f + i * .12f));
        // Line and page are kept in one entry so they can't drift apart. The pages go in pairs, a
        // question and its answer in the same place, and whoever stays should start where the last
        // page left them: Pip walks to -300, and the next page begins with her there. In the rain
        // she and the umbrella set off together at 1.2, the wind takes the leaf at 1.6, and Mouse
        // cheers up at 2.8, once the umbrella has come.
        var pages = new ((string Who, string Line) Talk, Node Page)[]
        {
            (("pip", "Hello, Rabbit! How are you?"), Page(Place.Garden,
                Friend("pip", -1150, Pose.Wave).Walks(-300),
                Friend("rabbit", 300, Pose.Stand, 1.1f).Feels(Feeling.Tired))),
            (("rabbit", "I'm tired. Good night, Pip!"), Page(Place.Garden,
                Friend("pip", -300).FacingRight().Feels(Feeling.Surprised, 2.4f),
                // She falls asleep on her feet.
                Friend("rabbit", 300, Pose.Stand, 1.1f).Feels(Feeling.Tired).Walks(20, .8f).Feels(Feeling.Asleep, 2).Turns(24, 2, .4f))),
            (("pip", "Hello, Bear! Are you hungry?"), Page(Place.Kitchen,
                Friend("pip", -420, Pose.Wave),
                Friend("bear", 360, Pose.Think).Feels(Feeling.Hungry))),
            (("bear", "Yes, I am! I want ten cakes."), Page(Place.Kitchen,
            [
                Friend("pip", -520, Pose.Cheer).Feels(Feeling.Surprised, 1),
                Friend("bear", 420, Pose.Carry, 1.05f, holds: "🍽️").Feels(Feeling.Hungry),
                .. Tower(170, -110),
            ])),
            (("pip", "Hello, Zarir! Are you happy?"), Page(Place.LivingRoom,
                Friend("pip", -420, Pose.Wave),
                Friend("zarir", 360, Pose.Think, 1.1f).Feels(Feeling.Angry))),
            (("zarir", "No! I'm angry. My cards!"), Page(Place.LivingRoom,
                Friend("pip", -420, Pose.Point).Does(Pose.Laugh, 1.8f),
                Friend("zarir", 260, Pose.Shout, 1.15f).Feels(Feeling.Angry),
                // They stick to his tail.
                Group("cards", 480, -130, 0, 0, new[] { (-30, -60, 20), (25, -5, -14), (70, 60, 30), (95, 130, -8), (120, 10, 44) }
                    .Select((at, i) => Pic(i % 2 == 0 ? "🃏" : "🎴", at.Item1, at.Item2, 96).Turned(at.Item3))))),
            (("pip", "Hello, Mouse! Are you sad?"), Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("pip", -420, Pose.Wave),
                Pic("☂️", -420, 240, 460),
                Friend("mouse", 360, Pose.Head, 1.3f).Feels(Feeling.Scared),
                Pic("🍃", 360, 230, 260))),
            (("mouse", "No! I'm scared of the rain!"), Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("mouse", 360, Pose.Head, 1.3f).Feels(Feeling.Scared).Feels(Feeling.Happy, 2.8f).Does(Pose.Stand, 2.8f),
                Pic("🍃", 360, 230, 260).Moves(700, -300, 1.6f, 1.2f).Turns(-160, 1.6f, 1.2f),
                Friend("pip", -420, Pose.Stand, 1.05f).Walks(80, 1.2f),
                Pic("☂️", -420, 240, 460).Moves(210, 290, 1.2f, 1.2f))),
            (("fox", "I'm Fox, and I'm always happy!"), Page(Place.Hills,
                C1_L01.Rainbow(),
                Pic("banana-skin", 260, -320, 190),
                Friend("fox", -500, Pose.Dance, 1.2f).Walks(190, .2f).Does(Pose.Fall, 2.5f).Feels(Feeling.Laughs, 2.5f))),
            (("fox", "And you? How are you today?"), Page(Place.Party,
                Friend("fox", -60, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Happy),
                Friend("pip", 560, Pose.Wave, 1.1f),
                Friend("mouse", -640, Pose.Clap, 1.1f))),
        };
        Tell(part, [.. pages.Select(p => p.Talk)]);
        // Only the first page shows at the start; the others wait in the same order as the lines
        // given to Tell.
        return Scene(part, new Node("pages") { With = { pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill());
    }

    /// <summary>
    /// Fox, Pip and Panda talk in the forest as evening turns to night and then to day. Each line
    /// is used twice, once as a whole for the talk and once in its pieces for the phrases.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L17_V4();
        string[][] lines =
        [
            ["Hello, Panda!", "How are you?"], ["I'm scared.", "It's dark in the forest."], ["Don't be scared, Panda!", "We are your friends."],
            ["Thank you!", "I have a cake for you!"], ["Yum, yum!", "How are you now, Panda?"], ["I'm happy!", "And how are you?"],
        ];
        // One speaker for each entry of lines, by index. With fewer names than lines, the lookup
        // below would run past the end.
        string[] who = ["fox", "panda", "pip", "panda", "fox", "panda"];
        // The pieces are joined with a space, so the first becomes "Hello, Panda! How are you?",
        // said by Fox.
        Tell(part, [.. lines.Select((l, i) => (who[i], string.Join(" ", l)))]);
        // Paced gets the pieces unjoined, with the number of the line they belong to.
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        var table = Group("friends", 0, 0, World.Width, World.Height,
            Friend("pip", -640, Pose.Eat, holds: "🍰"),
            Friend("panda", 0, Pose.Cheer, .95f, -150).Feels(Feeling.Happy),
            Friend("fox", 640, Pose.Eat, holds: "🍰").Feels(Feeling.Yummy));
        // A hop goes up 90 and back in .4, so two hops of one friend must start at least that far
        // apart for the times to keep rising. Hops at 0 and .45 end at .4 and .85. The ground must
        // be the height the friend stands at, or the first key would shift them: -150 for Panda,
        // as in the table group.
        static Track Hop(string who, float ground, params float[] at) => Track.Of(who, Moves.Y,
        [
            .. at.SelectMany(t => new[] { (t, ground), (t + .2f, ground + 90), (t + .4f, ground) }),
        ]);
        // In the loop the hops pass along: Pip from 0 to .4, Panda to .8, Fox to 1.2, then all
        // rest until 2.4. The short motion holds Panda's two hops, which are over at .85, inside
        // its length of .9.
        part.shakeAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "4 No Repeat", Length = .9f, Tracks = [Hop("panda", -150, 0, .45f)] },
                new()
                {
                    Name = "How are you",
                    Length = 2.4f,
                    Loop = true,
                    Tracks = [Hop("pip", Ground, 0), Hop("panda", -150, .4f), Hop("fox", Ground, .8f)],
                },
            ],
        };
        // The tracks call the friends by name, so the animator belongs to the group that holds
        // them.
        table.Add(part.shakeAnimator);
        // The group of friends comes before the table and the cake in the last page, so these
        // stand in front of Panda.
        part.itemsList =
        [
            Page(new Backdrop(Place.Forest, Mood.Evening),
                Pic("🌳", 640, -50, 640),
                Friend("panda", 500, Pose.Push, 1.05f).AtIt().FacingRight().Feels(Feeling.Scared),
                Friend("fox", -200, Pose.Wave, 1.1f),
                Friend("pip", -620, Pose.Wave)),
            // He holds on to a tree.
            Later(Page(new Backdrop(Place.Forest, Mood.Night),
                Pic("🌳", 400, -10, 760),
                Friend("panda", 150, Pose.Push, 1.35f).AtIt().FacingRight().Feels(Feeling.Scared),
                Friend("pip", -620, Pose.Think).Feels(Feeling.Worried))),
            Later(Page(new Backdrop(Place.Forest, Mood.Evening), Together("fox", Pose.Hug, "panda", -90, 1.2f), Friend("pip", 390, Pose.Clap, 1.15f))),
            Later(Page(new Backdrop(Place.Forest, Mood.Day), table,
                Table(0, Ground, 760, 250, "#FF9FB0"),
                Pic("🎂", 0, 0, 270),
                Pic("🧃", -250, -30, 150),
                Pic("🧃", 250, -30, 150))),
        ];
        // The zooms join up when they run in this order: 1.25 to 1, 1 to 1.12, and 1.12 back to 1.
        // The last motion lifts the pictures by 260 as they fade away.
        part.moveAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                View("First", 1.25f, 1), View("b_second", 1, 1.12f), View("Fourth", 1.12f, 1),
                new()
                {
                    Name = "Fade Up",
                    Tracks = [Track.Of("pictures", Moves.Opacity, (0, 1), (1, 0)), Track.Of("pictures", Moves.Y, (0, 0), (1, 260))],
                },
            ],
        };
        // The backdrop stays outside the view, so the forest is still there when the pictures have
        // faded. The node must keep the name "pictures", which the tracks look for.
        return Scene(part,
            new Backdrop(Place.Forest),
            Group("view", 0, 0, World.Width, World.Height, part.moveAnimator, new Node("pictures") { With = { part.itemsList } }.Fill()));

        // It scales the node that holds all the pages, so the zoom carries over when one page
        // changes for another.
        static Motion View(string name, float from, float to) => new()
        {
            Name = name,
            Tracks = [Track.Of("pictures", Moves.Scale, (0, from), (.8f, to))],
        };
    }

    public Node V5()
    {
        // A swap looks like one move when both halves share a time. The carrot leaves the basket
        // at 6 as Fox gets his, and Mei and Panda leave at 3 as the two of them appear shaking
        // hands. Change such times in pairs.
        var scene = SmallFilm.Cinema(new C1_L17_V5 { isScaleUp = true },
            ([("pip", "Good morning, Bear! How are you?"), ("bear", "I'm tired. Good night!")], Page(Place.Garden,
                Friend("pip", -1150, Pose.Wave).Walks(-400).Feels(Feeling.Surprised, 6),
                Friend("bear", 380, Pose.WakeUp, 1.1f).Feels(Feeling.Tired).Does(Pose.Sleep, 5.5f))),
            ([("fox", "How are you, Rabbit?"), ("rabbit", "I'm fine, thank you! And you?"), ("fox", "I'm hungry!")], Page(Place.Market,
                Friend("fox", -1150, Pose.Wave, 1.1f).Walks(-300).Feels(Feeling.Hungry, 3.5f).Gets("🥕", 6),
                Friend("rabbit", 300, Pose.Stand, 1.1f).Feels(Feeling.Surprised, 6),
                Pic("🧺", 640, -200, 270),
                Pic("🥕", 620, -70, 150).Leaves(6))),
            ([("mei", "Hi! I'm Mei. Nice to meet you!"), ("panda", "Nice to meet you, Mei! I'm Panda.")], Page(Place.Playground,
                Friend("mei", -330, Pose.Wave, 1.2f).Leaves(3),
                Friend("panda", 1150, Pose.Wave, 1.1f).Walks(200).Leaves(3),
                Together("mei", Pose.ShakeHands, "panda", 0, 1.15f).Appears(3))),
            ([("zarir", "How are you, my friends?"), ("pip", "We are happy!")], Page(Place.Party,
                Friend("zarir", -620, Pose.Bow, 1.1f),
                Friend("pip", -160, Pose.Jump, 1.1f),
                Friend("fox", 260, Pose.Dance, 1.1f),
                Friend("panda", 700, Pose.Clap))));
        // The first child starts at a fiftieth of its size, to go with isScaleUp above. A node put
        // in front of it would take the zoom in its place.
        scene[0].Zoom = .02f;
        return scene;
    }

    public Node V6()
    {
        // The order of the friends follows the questions, with those who share an answer side by
        // side: 1 to 3 are happy, 4 to 8 hungry, and the twins are 13 and 14. Their index is what
        // ClickItem receives.
        var part = new C1_L17_V6 { isTutorial = true };
        (string Who, Pose Does, Feeling Feels)[] friends =
        [
            ("pip", Pose.Cheer, Feeling.Sings),
            ("fox", Pose.Cheer, Feeling.Happy),
            ("🐱", Pose.Cheer, Feeling.Happy),
            ("jun", Pose.Cheer, Feeling.Happy),
            ("🐵", Pose.Stand, Feeling.Hungry),
            ("mouse", Pose.Stand, Feeling.Hungry),
            ("rabbit", Pose.Stand, Feeling.Hungry),
            ("bear", Pose.Stand, Feeling.Hungry),
            ("grandpa", Pose.Stand, Feeling.Hungry),
            ("mei", Pose.Stand, Feeling.Cries),
            ("zarir", Pose.Stand, Feeling.Angry),
            ("owl", Pose.Stand, Feeling.Asleep),
            ("panda", Pose.Head, Feeling.Scared),
            ("🐸", Pose.Stand, Feeling.None),
            ("🐸", Pose.Stand, Feeling.None),
        ];
        part.problems =
        [
            Ask("Who is singing? It's Pip!"),
            Ask("Who is happy? Find one of them."),
            Ask("Who is hungry? Find one of them."),
            Ask("Who is sad?"),
            Ask("Who is angry?"),
            Ask("Who is tired?"),
            Ask("Who is scared?"),
            Ask("Find the twins! They look the same."),
        ];
        part.itemsList = [.. friends.Select((f, i) =>
        {
            // Steps of 4 round 15 places scatter neighbours in the list over three rows of five,
            // and since 4 and 15 share no factor, no place is taken twice. Friend 1 gets place 4,
            // row 0 and column 4; the twins get 7 and 11, in different rows. The 15 must change
            // with the number of friends, and a new number must again share no factor with 4.
            var (row, column) = Math.DivRem(i * 4 % 15, 5);
            // The middle row is shifted by 40 so the columns don't line up. The bushes come after
            // the friend and cover the lower part, and the mask keeps the figure inside its own
            // window.
            var item = Group($"friend {i}", -720 + column * 350 + row % 2 * 40, 280 - row * 235, 290, 235, new Shape { Oval = true },
                Group("above", 0, 40, 330, 300, new Mask(), Friend(f.Who, 0, f.Does, .72f / Role.Of(f.Who).Size, -290).Feels(f.Feels)),
                Pill("bush", -95, -88, 150, 90, "#57B86A"),
                Pill("bush", 85, -88, 160, 90, "#4CA95F"),
                Pill("bush", -5, -84, 150, 104, "#66C778")).Calls(part.ClickItem, i);
            item.Lit(false);
            return item;
        })];
        // The signs and the finger are stored in the part while they are listed, so it holds the
        // same nodes as the scene. They come after the friends, to lie on top.
        return Scene(part,
            [
                new Backdrop(Place.Forest),
                .. part.itemsList,
                part.wrongSign1 = WrongSign(170),
                part.wrongSign2 = WrongSign(170),
                part.cursorObj = Later(Finger()),
            ]);
    }

    /// <summary>
    /// Each sentence holds its card's word just as the card spells it, so a new word needs a
    /// sentence that has it too.
    /// </summary>
    public Node V7() => ReadTheCard(
    [
        new("happy", Doing("fox", Pose.Dance), "Fox is happy today.", ""),
        new("sad", Doing("mei", Pose.Cry), "Mei is sad. Hug her!", ""),
        new("map", "🗺️", "The map shows the way.", ""),
        new("hungry", Doing("bear", Pose.Eat, "🍰"), "Bear is always hungry.", ""),
        new("friend", Doing("pip", Pose.ShakeHands, with: "panda"), "Panda is my friend.", ""),
    ]);

    /// <summary>
    /// A friend with a feeling is to be matched with a thing that helps. Names tie it together: a
    /// question's answer is the feeling, a comma and the help, spelled as in the two tables.
    /// </summary>
    public Node V8()
    {
        var part = new C1_L17_V8 { isTutorial = true };
        (string Name, string Who, Pose Does, Feeling Feels)[] feelings =
        [
            ("happy", "fox", Pose.Clap, Feeling.Happy),
            ("sad", "mei", Pose.Stand, Feeling.Cries),
            ("angry", "zarir", Pose.Stand, Feeling.Angry),
            ("tired", "bear", Pose.Stand, Feeling.Asleep),
            ("hungry", "rabbit", Pose.Mouth, Feeling.Hungry),
            ("scared", "mouse", Pose.Head, Feeling.Scared),
        ];
        (string Name, Sprite Picture)[] helps =
        [
            ("bread", "🍞"),
            ("bed", "🛏️"),
            ("friend", "🐼"),
            ("light", "💡"),
            ("cake", "🍰"),
            ("map", "🗺️"),
            ("balloon", "🎈"),
        ];
        // The cards and cardTransList must run in step: six feelings first, then seven helps. Card
        // 6 and node 6 are both the bread.
        part.cards =
        [
            .. feelings.Select(f => new Card { _identifier = f.Name, _description = "First" }),
            .. helps.Select(h => new Card { _identifier = h.Name, _description = "Second" }),
        ];
        // Friends stand behind a log, and on it lies what they want.
        part.cardTransList =
        [
            .. feelings.Select((f, i) => Group($"feeling {i}", -345 + i * 228, 185, 215, 290,
                new Shape { Color = Color.Clear },
                RightMark(215, 290),
                Friend(f.Who, 0, f.Does, .74f / Role.Of(f.Who).Size, -250).Feels(f.Feels),
                WrongSign(140))),
            .. helps.Select((h, i) => Findable($"help {i}", h.Picture, -370 + i * 196, -70, 168)),
        ];
        // The feeling comes first in each answer, with no space after the comma. A pair may come
        // back, as hungry and bread do. Words like "her" and "his" go by who shows the feeling, so
        // giving a feeling to another friend means reading these lines again. Indexes 4 and 6
        // below are Rabbit and the bread, the answer to the first question; a new feeling would
        // move the bread.
        part.problems =
        [
            Ask("Who is hungry? Here's some bread!", "hungry,bread"),
            Ask("Somebody is hungry. Give her some cake!", "hungry,cake"),
            Ask("Who is so tired? Here is a bed!", "tired,bed"),
            Ask("Who is scared? Turn on the light!", "scared,light"),
            Ask("Who is sad? She wants a friend.", "sad,friend"),
            Ask("Who is happy? He gets a balloon!", "happy,balloon"),
            Ask("Somebody is angry. Where is his map?", "angry,map"),
            Ask("Hungry again? Give her the bread!", "hungry,bread"),
            Ask("Happy, happy! He has a friend!", "happy,friend"),
            Ask("Yawn! I'm tired. Good night!", "tired,bed"),
            Ask("Don't be sad! Here's your balloon!", "sad,balloon"),
        ];
        (part.firstSelectObj, part.secondSelectObj) = (part.cardTransList[4], part.cardTransList[6]);
        // The list is cut at the number of feelings so the log can go between: friends behind it,
        // helps in front. The log spans -495 to 945, which leaves room for the helps from -370 to
        // 806.
        var scene = Scene(part,
        [
            Host(),
            .. part.cardTransList.Take(feelings.Length),
            Flat("log", 225, -205, 1440, 140, "#A8713F", 66),
            Flat("bark", 160, -185, 620, 12, "#8C5A30", 6),
            Flat("bark", 330, -232, 460, 12, "#8C5A30", 6),
            Pill("ring", 890, -205, 110, 140, "#E0B07A"),
            Pill("ring", 890, -205, 56, 76, "#C98E5C"),
            .. part.cardTransList.Skip(feelings.Length),
            part.cursorObj = Later(Finger()),
        ]);
        // The scene has no backdrop of its own, unlike V6, so it is set on the forest here, after
        // the counter has been put round it.
        return On(Place.Forest, WithCounter(scene, part, Grows.Tree));
    }
}
