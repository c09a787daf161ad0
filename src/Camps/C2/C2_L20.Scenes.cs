/*
 * Builds the eight views of the tree house lesson, V1 to V8, each a method that puts together
 * nodes and returns them as one. V1 and V3 tell the story, V2, V6 and V7 work from the shared
 * words, and V4, V5 and V8 have things tapped or found by name. The names of those things must
 * therefore be the same text as the answers in their view. House picks a picture by the number of
 * parts built, while Hammers and Slides add moves to the node they are given and hand it back.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The friends build a house in a tree. But how does Elephant get up?</summary>
public sealed class C2_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The tree house", "🌳");

    /// <summary>
    /// One entry for each of V1 to V8, in that order: the fourth, Meadow, is V4's backdrop, and the
    /// fifth, Forest, is where V5 looks. Hosts has the same order.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Street,
        Place.Meadow,
        Place.Forest,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
    ];

    public override string[] Hosts => ["fox", "mei", "bear", "pip", "owl", "mouse", "rabbit", "fox"];

    /// <summary>
    /// V2 needs its pages in the order of this table, and V7 finds a word by its text, so a new
    /// text here must be changed there as well.
    /// </summary>
    static readonly Word[] words =
    [
        new("tree", "🌳", "It's a big tree.", "Where do birds sleep?"),
        new("wood", "🪵", "Panda has wood for the floor.", "What does Panda have for the floor?"),
        new("ladder", "🪜", "Up, up, up the ladder!", "How do we get up?"),
        new("wall", "🧱", "This is a wall.", "What is under the roof?"),
        new("roof", "roof", "The roof is red.", "What is on the house?"),
        new("hammer", "🔨", "Do you have a hammer?", "What goes knock, knock, knock?"),
    ];

    /// <summary>
    /// The number is an index, from the bare tree at 0 to the house with its roof at 6. A text,
    /// such as the one for the house without ladder, goes to the other overload.
    /// </summary>
    static Node House(int parts, float x = 0, float size = 800) => House(TreeHouse.Stages[parts], x, size);

    static Node House(Sprite look, float x, float size = 800) => Pic(look, x, Ground + size * .47f, size);

    // The house as it grows, a step every so many seconds.
    static IEnumerable<Node> Growing(int from, int to, float x, float begin, float step) => Enumerable.Range(from, to - from + 1).Select(i =>
        i == from ? House(i, x) : House(i, x).Comes(begin + (i - from - 1) * step).Sounds("fx:bounce", begin + (i - from - 1) * step));

    // What is left of the ladder.
    static Node HalfALadder(float x, float angle) => Group("half a ladder", x, -340, 0, 0,
        Box(-34, 0, 18, 190, 8, "#E5B07C", "#C98E5C"),
        Box(34, 18, 18, 226, 8, "#E5B07C", "#C98E5C"),
        Box(0, 60, 78, 14, 6, "#C98E5C"),
        Box(0, 5, 78, 14, 6, "#C98E5C"),
        Box(0, -50, 78, 14, 6, "#C98E5C")).Turned(angle);

    // He strikes, and it sounds.
    static Node Hammers(Node who, float from)
    {
        // Each stroke swings for .15, sounds as the swing ends and is back after .35, before the
        // next begins at .6. From 4.4 the sounds come at 4.55, 5.15 and 5.75.
        foreach (var at in new[] { from, from + .6f, from + 1.2f }) who.Turns(-9, at, .15f).Turns(0, at + .2f, .15f).Sounds("fx:bounce", at + .15f);
        return who;
    }

    /// <summary>
    /// Each page takes up the house as the page before left it: parts 0 to 2, then 2 to 6, then 6.
    /// On the third page new parts come at .6, 1.9, 3.2 and 4.5, so fox can cheer at 5.4. Where the
    /// ladder breaks, the house without it already stands underneath, and House(6) leaves at 1.9,
    /// between the crash at 1.8 and the two halves at 2.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "What a nice tree! Let's build a house up there!")],
            Page(Place.Meadow,
                House(0, 240),
                Friend("fox", -1150).Walks(-330).Does(Pose.PointUp, 2),
                Friend("panda", -1450).Walks(-660).Does(Pose.Clap, 2.6f))),
        ([("panda", "I have wood and a ladder. Do you have a hammer?"), ("fox proud", "Yes, I do! Knock, knock, knock!")],
            Page(Place.Meadow,
            [
                .. Growing(0, 2, 240, 4.4f, 1),
                Friend("panda", -1200, Pose.Carry, holds: "🪵").Walks(-680),
                Hammers(Friend("fox", -250).Gets("🔨", 3.4f), 4.4f),
            ])),
        ([("fox", "We have a wall. We have a door and a window."), ("panda happy", "And a red roof! It's a tree house!")],
            Page(Place.Meadow,
            [
                .. Growing(2, 6, 240, .6f, 1.3f),
                Friend("panda", -680, Pose.Point).Does(Pose.Dance, 5),
                Hammers(Friend("fox", -250, holds: "🔨"), .4f).Does(Pose.Cheer, 5.4f),
            ])),
        ([("mouse happy", "Up, up, up the ladder!"), ("🐘", "And me? How do I get up?")],
            Page(Place.Meadow,
                House(6, 240),
                Friend("mouse", 330, Pose.Climb, .42f).Moves(330, -66, .3f, 1.8f).Does(Pose.Wave, 2.2f),
                Friend("🐘", -1250, size: 1.25f).Walks(-430, .6f))),
        ([("🐘", "One foot on the ladder … Oh no!"), ("fox surprised", "Crack! We have no ladder now!")],
            Page(Place.Meadow,
                House("tree house without ladder", 240),
                House(6, 240).Leaves(1.9f),
                Friend("mouse", 330, size: .42f, y: -66).Does(Pose.Head, 2),
                HalfALadder(-250, 82).Comes(2),
                // He sits down between its two pieces.
                Friend("🐘", -480, size: 1.2f).Moves(20, Ground, .3f, 1).Moves(0, Ground - 20, 1.8f, .3f).Turns(24, 1.8f, .3f),
                HalfALadder(330, -74).Comes(2),
                Pic("💥", 345, -210, 330).Comes(1.8f).Leaves(2.5f).Sounds("fx:bounce", 1.8f),
                Friend("fox", -740, Pose.Wave).Does(Pose.Head, 2).Feels(Feeling.Surprised, 2))),
        ([("🐘", "I'm sorry! But I have a very long nose."), ("mouse laughs", "Yippee! Elephant is our ladder!")],
            Page(Place.Meadow,
                House("tree house without ladder", 300),
                Friend("panda", 780, Pose.Clap),
                Friend("🐘", 20, size: 1.15f).Feels(Feeling.Happy),
                // Down the long nose, and up, and down again.
                Slides(Friend("mouse", 330, Pose.Cheer, .45f, -66), 1.6f, 3.6f, 5.6f),
                Friend("fox", -690, Pose.Clap).Does(Pose.Cheer, 3))))
        .Speaks("🐘", with: "bear");

    static Node Slides(Node mouse, params float[] times)
    {
        // One round takes 1.65 + .25 = 1.9 and ends at 60, 10, where the next begins. The times
        // must lie at least that far apart, or the moves of two rounds overlap; V1 gives 1.6, 3.6
        // and 5.6.
        foreach (var at in times) mouse
            .Moves(60, 10, at, .4f)
            .Moves(-120, -20, at + .4f, .35f)
            .Moves(-215, -210, at + .75f, .3f).Sounds("fx:whoosh", at + .75f)
            .Moves(-330, Ground, at + 1.05f, .25f)
            .Moves(-120, 90, at + 1.4f, .25f)
            .Moves(60, 10, at + 1.65f, .25f);
        return mouse;
    }

    /// <summary>
    /// One page for each word, in the order of words: the third page shows the ladder, the third
    /// word. A new word needs its page at the same place. On the wall's page the bear is listed
    /// before the bricks, so that he rises from behind them.
    /// </summary>
    public Node V2() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Meadow,
            Pic("🌳", 100, -95, 500),
            Friend("mouse", -170, Pose.PointUp, .42f).Feels(Feeling.Surprised)),
        Page(Place.Meadow,
            Friend("panda", 60, Pose.Carry, .8f, holds: "🪵").Feels(Feeling.Effort).Trembles(.2f)),
        Page(Place.Meadow,
            Pic("🪜", 70, -95, 490),
            Friend("mouse", 70, Pose.Cheer, .45f).Moves(70, -170, .2f, 1.6f)),
        Page(Place.Meadow,
            Pic("🐻", 70, -170, 260).Moves(70, 10, .2f, .8f),
            Pic("🧱", -70, -225, 290),
            Pic("🧱", 205, -225, 290)),
        Page(Place.Meadow,
            Friend("fox", 60, Pose.Cheer, .55f).Feels(Feeling.Laughs),
            Pic("roof", 60, 330, 290).Moves(60, 20, .1f, .6f)),
        Page(Place.Meadow,
            Friend("fox", 40, Pose.Hold, .8f, holds: "🔨").Feels(Feeling.Proud),
            Pic("💥", 280, -250, 170).Comes(.8f)));

    // Bear's door, and his heap of wood beside it.
    public Node V3()
    {
        // The first text names the speaker and what he does, and the third, if there is one,
        // directs the others. What one line brings may have to be sent off by another: 💥 comes
        // with the third line and goes with the fourth. The compiler does not check these words,
        // so a misspelt one goes unnoticed there.
        var talk = Dialogue(
            ("fox shouts at 200 right", "Bear! Do you have a hammer?"),
            ("bear tired comes at 640 wears nightcap", "Yes, I do. It's in my bed.", "fox happy at 60 🔨"),
            ("fox cries jumps", "Ow! And do you have wood?", "💥 at 60 -350 size .4, bear tired sitontheground"),
            ("bear asleep sleeps at 540 -250", "Yes, I do … Good night!", "💥 goes, fox effort pulls 🪵 at -160 left"),
            ("fox happy whispers at -60 right", "The tree house is ready. We have cake!", "bear asleep sleeps"),
            ("bear hungry carries 🪵 at -560 -345", "Cake? Why are you so slow?", "fox tired runs at 60"))
            .Behind(
                Group("door", 560, -75, 0, 0,
                    Box(0, 0, 330, 560, 26, "#A9704A", "#7F5033"),
                    Box(0, -14, 280, 520, 18, "#4FA3FF", "#2F7FDD"),
                    Oval(-100, -20, 34, 34, Color.Yellow),
                    Pic("🐾", 0, 130, 130)),
                Group("heap", 640, -300, 0, 0,
                    Pic("🪵", -130, 0, 190).Turned(80),
                    Pic("🪵", 20, 0, 190).Turned(95),
                    Pic("🪵", 170, 0, 190).Turned(84),
                    Pic("🪵", -50, 75, 190).Turned(92),
                    Pic("🪵", 100, 75, 190).Turned(82)));
        // This group has no size and no picture, and only carries two knocks. It goes into the
        // first child, so it depends on the order in which Dialogue adds them.
        talk.Children[0].Add(Group("knocking", 0, 0, 0, 0).Sounds("fx:bounce", .1f).Sounds("fx:bounce", .5f));
        return talk;
    }

    /// <summary>
    /// Six friends first show their parts, a page each, and then the house is built tap by tap. The
    /// table of parts sets the order of pages, lines and answers alike, and the pictures in
    /// TreeHouse.Stages have to grow in that same order.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Who, float Size, string Told, string Asked)[] parts =
        [
            ("ladder", "🪜", "mouse", 1.9f, "I have a ladder.", "First we need the ladder. Where is it?"),
            ("wood", "🪵", "panda", 1.2f, "Look at all this wood!", "Now the floor! Tap the wood."),
            ("wall", "🧱", "bear", 1.1f, "I have a wall. It's heavy!", "Next is the wall. Tap it."),
            ("door", "🚪", "rabbit", 1.3f, "I have a door.", "How do we go in? Tap the door."),
            ("window", "🪟", "owl", 1.3f, "I have a window.", "I want to look out! Tap the window."),
            ("roof", "roof", "fox", 1.2f, "I have the roof.", "It's raining! Quick, tap the roof!"),
        ];
        var part = new C2_L20_V4
        {
            introSectionCount = parts.Length - 1,
            answerList = [.. parts.Select(p => p.Name), "ladder"],
            rightAudio = "fx:right",
            q_sprites = [.. TreeHouse.Stages],
        };
        const string ready = "It's a tree house! Tap the ladder, and up we go!";
        // Thirteen lines in three runs: 0 to 5 are told by the friends, 6 to 11 are pip's
        // questions, and 12 asks for the ladder once more. The last seven match the seven entries
        // of answerList, where the ladder stands first and last.
        Tell(part, [.. parts.Select(p => (p.Who, p.Told)), .. parts.Select(p => ("pip", p.Asked)), ("pip", ready)]);
        // The part gets the picture of this very node, and the node itself goes into the building
        // below. A second call of House there would leave the part with a picture that nobody
        // sees.
        var house = House(0, -370, 780);
        part.s_img = house.Get<Picture>();
        // He climbs at -266, the x to which the tapped ladder moves, and cheers at .9, when .1 +
        // .8 has brought him up.
        part.guest = Later(Friend("mouse", -266, Pose.Climb, .36f).Moves(-266, -75, .1f, .8f).Does(Pose.Cheer, .9f));
        // The ladder lies in the grass, and later it is the house's own.
        static Node Ladder() => Pic("🪜", -215, -275, 270).Turned(74);
        // Spot and Lifts use the six names in answerList. The ladder has its own Spot because
        // nobody holds it: it rises from 74 degrees to upright in .5, and leaves at .95.
        return Scene(part,
        [
            new Backdrop(Place.Meadow),
            .. parts.Select(p => Group("page", 0, 0, World.Width, World.Height,
                House(0, -560),
                Friend(p.Who, 700, Pose.Carry, p.Size, holds: p.Picture).Feels(p.Name == "wall" ? Feeling.Effort : Feeling.Happy).Walks(130),
                Sign(p.Name, 130, 425, 110).Comes(.6f))),
            Later(Group("building", 0, 0, World.Width, World.Height,
                house,
                Friend("pip", -790, Pose.Cheer, .66f),
                Spot("ladder", -235, -230, 270, 290, Ladder(), Ladder().Moves(-266, -215, 0, .5f).Turns(0, 0, .5f).Leaves(.95f)),
                Lifts("wall", "🧱", "bear", 275, -160, -371, 3),
                Lifts("window", "🪟", "owl", 645, -160, -314, 3),
                Lifts("wood", "🪵", "panda", 95, Ground, -370, -92),
                Lifts("door", "🚪", "rabbit", 460, Ground, -431, -19),
                Lifts("roof", "roof", "fox", 815, Ground, -371, 131),
                part.guest)),
        ]);
    }

    // Somebody has it over his head, and throws it where it belongs.
    static Node Lifts(string name, Sprite thing, string who, float x, float y, float toX, float toY)
    {
        const float size = .57f;
        // Made anew at each call, since one waits over the friend's head and another flies. The
        // touch area reaches from y to y + 510, so a tap on either friend or thing counts.
        Node Thing() => Pic(thing, x, y + 435, 235);
        // The thing sets off at .1, arrives at .7 shrunk to 235 * .8 = 188, and stays until .95,
        // so one sees it in its place before it goes.
        return Spot(name, x, y + 255, 260, 510,
            AsOne(Friend(who, x, Pose.Cheer, size, y).Feels(Feeling.Effort), Thing()),
            Friend(who, x, Pose.Jump, size, y).Feels(Feeling.Happy).Does(Pose.Clap, 1),
            Thing().Moves(toX, toY, .1f, .6f).Grows(.8f, .1f, .6f).Leaves(.95f));
    }

    // Somebody has carried everything into the forest.
    public Node V5()
    {
        // What is found flies onto Fox's cart, and stays there.
        static Node Lies(string name, Sprite picture, float x, float y, float size, Vector2 loaded, float turned = 0) =>
            Spot(name, x, y, size * .9f, size * .9f,
                Pic(picture, x, y, size).Turned(turned),
                Pic(picture, x, y, size).Turned(turned)
                    .Moves(loaded.X, 120, .05f, .35f)
                    .Moves(loaded.X, loaded.Y, .4f, .3f)
                    .Grows(150 / size, .05f, .6f)
                    .Sounds("fx:bounce", .7f));
        // A found thing flies over the cart at height 120, then drops from .4 to .7 and sounds as
        // it lands. The factor 150 / size brings each to 150: .375 for the ladder of 400, about
        // .65 for the wood of 230. They stay there, so each has a place of its own in the cart.
        return new CardQuizPart().LooksFor(Place.Forest,
            [
                Pic("🌳", -640, 60, 820),
                Pic("🌳", 60, 90, 760),
                Pic("🌳", 640, 60, 860),
                Friend("fox", -190, Pose.Push, .8f).AtIt().FacingRight(),
                Pic("wooden-cart", 130, -215, 370),
            ],
            [
                Lies("ladder", "🪜", -480, -130, 400, new(150, 30), -6),
                Lies("window", "🪟", 60, 270, 230, new(120, -60), 8),
                Lies("door", "🚪", 380, -120, 380, new(90, 10)),
                Lies("wall", "🧱", 790, -200, 290, new(200, -45)),
                Lies("wood", "🪵", 570, -250, 230, new(65, -70)),
                Lies("hammer", "🔨", -800, -190, 220, new(225, -60), -40),
            ],
            ("Oh no, where is my hammer?", "hammer"),
            ("Do you see the wood?", "wood"),
            ("Find the ladder.", "ladder"),
            ("Where is the wall? It's heavy!", "wall"),
            ("Where is our door?", "door"),
            ("We need the window. Find it.", "window"));
    }

    public Node V6() => NameThem(words);

    public Node V7()
    {
        // The wall comes last, and is too much for the box.
        string[] order = ["wood", "ladder", "roof", "wall", "hammer"];
        // The copy made by with gets a new question, and words stays as it is for the other views.
        // First throws if a name in order is not among them.
        var asked = order.Select(name => words.First(w => w.Text == name) with { Question = $"Read! Put the {Marked(name)} in the box." });
        var scene = TapAndSee([.. asked], Then.FallsIn);
        // Times is the length of order, now 5, so it grows with the list. The box and its anim are
        // looked up by name in what TapAndSee has built, so this can only come after it.
        scene["box"]["anim"].Add(new BurstsInTheEnd { Times = order.Length, Box = scene["box"][0].Get<Picture>() });
        return scene;
    }

    // The whole house in its tree, and everything in it does something.
    public Node V8()
    {
        const float floor = -95;
        // Like those below, a function and not a variable: each call makes a new node, one to
        // stand there before the tap and one to move after it.
        static Node Leaves() => Pic("🌳", -190, 130, 460);
        static Node Roof() => Cut("M -360 0 L 0 -215 L 360 0 Z", 26, "#FF7A6B", "#D9433F").At(300, 180);
        static Node Bricks(float x) => Pic("🧱", x, 45, 262);
        // Closed, it spans 20 to 160; as Leaf(30, 36) it spans 12 to 48, and so narrow on the left
        // side it looks swung open.
        static Node Leaf(float x, float width) => Box(x, 22, width, 215, 16, "#4FA3FF", "#2F7FDD");
        static Node Pane(Color color) => Box(300, 65, 150, 140, 18, color).Edged(14, Color.White);
        // The rungs lie evenly about the middle: four of them at -93, -31, 31 and 93. The 2f keeps
        // the half, without which they would sit too high. The broken pieces, two rungs each at
        // -160 and -284, start just where the four at -222 were.
        static Node Rungs(float y, int count) => Group("rungs", 675, y, 0, 0,
        [
            .. new[] { -46, 46 }.Select(x => Box(x, 0, 18, count * 62, 8, "#E5B07C", "#C98E5C")),
            .. Enumerable.Range(0, count).Select(i => Box(0, (i - (count - 1) / 2f) * 62, 84, 16, 7, "#F0C08C", "#C98E5C")),
        ]);
        static Node Wood() => Pic("🪵", 100, -265, 200).Turned(86);
        static Node Hammer() => Pic("🔨", -330, -265, 190);
        static Node Elephant() => Pic("🐘", 862, -215, 290);
        // Nine things answer ten questions, since the ladder is asked for fourth and last. Touch
        // areas are numbers of their own, so a picture that moves needs its Playing changed too.
        return Closing(new CardQuizPart().LooksFor(Place.Forest,
            [
                Host(),
                Pic("🌳", 270, 100, 1080),
                Box(320, floor, 860, 40, 16, "#D9985B", "#A9704A"),
                .. new[] { 90f, 300, 510 }.Select(Bricks),
            ],
            [
                Playing("tree", -210, 130, 300, 400, Leaves(),
                    Pic("🐦", -260, 200, 110).Moves(-370, 330, .1f, .5f),
                    Pic("🐦", -140, 220, 110).Moves(-90, 370, .2f, .5f),
                    Leaves().Wobbles(4, .1f).Wobbles(4, .7f)),
                Playing("wall", 510, 45, 200, 240, Bricks(510),
                    Pic("🐻", 620, 60, 170).Moves(690, 75, .1f, .4f),
                    Bricks(510).Bobs(-14, 0, .1f, .12f).Bobs(-14, 0, .5f, .12f)),
                Playing("roof", 300, 270, 640, 190, Roof(),
                    Pic("🐼", 250, 170, 170),
                    Pic("🦉", 400, 170, 150),
                    Roof().Bobs(0, 120, .1f, .5f)),
                Playing("door", 90, 22, 150, 220,
                    AsOne(Leaf(90, 140), Oval(135, 15, 22, 22, Color.Yellow)),
                    Box(90, 22, 140, 215, 16, "#5B3A2E"),
                    Pic("🐰", 90, -20, 125).Bobs(0, 20, .3f),
                    Leaf(30, 36)),
                Playing("window", 300, 65, 170, 160,
                    AsOne(Pane("#A8E0FF"), Box(300, 65, 12, 130, 4, Color.White)),
                    Pane("#FFE9A8"),
                    Pic("🐭", 300, 55, 115).Wobbles(14, .2f).Wobbles(14, .9f)),
                Playing("ladder", 675, -222, 150, 250, Rungs(-222, 4),
                    Rungs(-160, 2).Turns(-50, .2f, .4f).Moves(620, -300, .2f, .4f),
                    Rungs(-284, 2).Turns(60, .2f, .4f).Moves(760, -310, .2f, .4f).Sounds("fx:bounce", .2f)),
                Playing("wood", 100, -265, 220, 150, Wood(),
                    Wood(),
                    Pic("🐻", 50, -190, 160).Turned(80).Comes(.1f),
                    Pic("💤", 150, -110, 110).Comes(.4f)),
                Playing("hammer", -330, -265, 190, 190, Hammer(),
                    Hammer().Turns(-40, .1f, .2f).Turns(20, .3f, .15f).Turns(-40, .6f, .2f).Turns(20, .8f, .15f),
                    Pic("💥", -240, -310, 120).Comes(.45f)),
                Playing("elephant", 860, -200, 240, 310, Elephant(),
                    Elephant(),
                    Pic("🐭", 880, -30, 110).Moves(770, -120, .2f, .4f).Moves(740, -290, .6f, .4f)),
            ],
            ("Ow, Fox! Your toe! What is it?", "hammer"),
            ("It's green, and birds sing in it.", "tree"),
            ("It's raining on it, but we are dry.", "roof"),
            ("We go up, up, up on it!", "ladder"),
            ("Bear sleeps on it. It isn't a bed!", "wood"),
            ("Who is there? Open it, please!", "door"),
            ("Mouse looks out of it and waves.", "window"),
            ("Heavy, heavy, heavy! Where is the wall?", "wall"),
            ("Mouse runs down his long nose.", "elephant"),
            ("Crack! Now we can't go up!", "ladder")).In(Mood.Evening), Grows.Cake)
            .Ends("fox", "We have a house, and we have cake!");
    }
}
