/*
 * Builds three quizzes as trees of nodes and wires them to the parts that run them, C1_L16_V6,
 * C1_L16_V7 and C1_L16_V8. Taps reach a part as an index, and the same index leads to the question
 * and what belongs to it, so the lists within a method must keep one order. Some children are
 * found by position, such as the mark that comes first, and others by name, such as a place called
 * "for" somebody. In V6 and V8 the cast moves from page to page through TurnTo; in V7 stages are
 * laid over one fixed hall. Scenes for right answers are built beforehand and wait hidden.
 */
namespace Kestova.Camps;

// A day in the snow, a band, and a bed that looks for a quiet place.
public sealed partial class C1_L16
{
    // A snowy day from morning to night.
    public Node V6()
    {
        // The things below must keep the order of the answers table in C1_L16_V6: both have 13
        // entries, and entry k there says whether line k is about talking and to which side the
        // friend turns. Number 0 is the demonstration, where Fox listens to the bell.
        var part = new C1_L16_V6 { isTutorial = true };
        // One measure for the tap field, the mark and the picture of a thing, so that they cover
        // each other. The places on the pages enlarge all three together.
        const float size = 230;
        (string Line, Sprite Picture, Clip Sound, Node Found)[] things =
        [
            ("Look! Ding, ding! Fox is listening to the bell.", TheBell, bell, Page(Snowy(Place.Garden),
                Drift(450, -270, 800),
                Listens(-460, 1.6f, -560),
                Waves(160, 60, -1).Sized(1.3f),
                Ringing(TheBell, 460, 70, 600, 8),
                Drift(460, 310, 310))),
            ("Pip is talking. She says: I like milk!", "glass of milk", "fx:pop", Page(Snowy(Place.CampSite, Mood.Evening),
                Talks(-480, 1.4f, -480),
                Saying(60, 300, -1, Pic("glass of milk", -80, 0, 230), Pic("❤️", 100, 0, 150)),
                Pic("campfire", 60, -200, 360),
                Listens(560, 1.1f, -400))),
            ("Pip is talking. She says: Cake, please!", "🍰", "fx:pop", Page(Snowy(Place.Hills),
                Talks(-640, 1.3f, -430),
                Saying(-230, 350, -1, Pic("🍰", 0, 0, 230)).Sized(.9f),
                Friend("fox", 50, Pose.Pull, .9f).FacingRight().Wears(Clothes.Scarf).AtIt().Feels(Feeling.Effort),
                Pic("🛷", 590, -250, 580),
                Pic("🍰", 540, 0, 520))),
            ("Beep, beep! Fox is listening to the car.", "🚗", "tune@tuba:A3:0.2 A3:0.35", Page(Snowy(Place.Street, Mood.Evening),
                Waves(110, 40, -1).Sized(1.3f),
                Pic("🚗", 480, -40, 720).Bobs(0, 20, .1f).Bobs(0, 20, .5f),
                Drift(670, -330, 900),
                Drift(250, -390, 900),
                Drift(450, 155, 280),
                // It honks his scarf away.
                Friend("fox", -430, Pose.Fall, 1.35f, -400).AtIt().Feels(Feeling.Surprised),
                Pic("🧣", -130, 330, 270).Turned(-70).Moves(-230, 390, 0, 2))),
            ("Pip is talking. She says: Where is my teddy?", "🧸", "fx:pop", Page(Snowy(Place.Snow, Mood.Evening),
                Talks(-500, 1.3f, -440),
                Saying(-70, 320, -1, Pic("🧸", -70, 0, 220), Pic("❓", 110, 0, 150)),
                Pic("⛄", 510, -130, 700),
                Pic("🧸", 520, 280, 270))),
            ("Quack, quack! Fox is listening to the duck.", "🦆", Spoken("Quack! Quack!", "bear"), Page(Snowy(Place.River, Mood.Night),
                Stretched("scenery/sea", 0, -400, 1960, 440),
                Waves(190, 110, -1).Sized(1.4f),
                Friend("🦆", 480, Pose.Cheer, 1.4f, -300),
                // He quacks, too.
                Friend("fox", -330, Pose.Swim, 1.5f, -280).AtIt().FacingRight().Feels(Feeling.Laughs))),
            ("Pip is talking. She says: This is my ball!", "⚽", "fx:pop", Page(Snowy(Place.Playground, Mood.Night),
                Friend("fox", 640, Pose.Push, 1.2f, -370).Wears(Clothes.Scarf).AtIt().Feels(Feeling.Effort),
                Pic("⚽", 100, -230, 740),
                Drift(100, -600, 1400),
                Talks(100, .85f, 70),
                Saying(-350, 330, 1, Pic("⚽", -80, 0, 210), Pic("❤️", 100, 0, 150)))),
            ("Hoo, hoo! Fox is listening to the owl.", "🦉", Spoken("Hoo! Hoo!", "owl"), Page(Snowy(Place.Forest, Mood.Night),
                Waves(140, 120, -1).Sized(1.4f),
                Friend("owl", 480, Pose.Sing, 1.6f, -480),
                Friend("fox", -400, Pose.Dance, 1.45f, -420).AtIt().Wears(Clothes.Scarf).Feels(Feeling.Happy))),
            // And she answers.
            ("Pip is talking. She says: Good night, moon!", "🌝", "fx:pop", Page(Snowy(Place.Hills, Mood.Night),
                Pic("🌝", 430, 90, 760).Turns(-14, .2f, .4f).Turns(14, .7f, .5f).Turns(0, 1.3f, .4f),
                Pic("nightcap", 480, 440, 420),
                Talks(-480, 1.4f, -480))),
            ("Tick, tock! Fox is listening to the clock.", Clock, clock, Page(Snowy(Place.LivingRoom, Mood.Night),
                Loud(330, -90, 640, 1.4f),
                Ringing(Clock, 330, -130, 600, 5, 1),
                // He would like to stop it, and it shakes him.
                Ringing(AsOne(Friend("fox", 0, Pose.SitOnTheGround, .8f, -140).Wears(Clothes.Scarf).Feels(Feeling.Surprised)), 330, 250, 9, .25f),
                Friend("pip", -480, Pose.Laugh, 1.4f, -420))),
            ("Pip is talking. She says: My soup is hot!", "🍲", "fx:pop", Page(Snowy(Place.Kitchen, Mood.Night),
                Friend("fox", 690, Pose.Ears, 1.2f, -440).Feels(Feeling.Surprised),
                Pic("smoke", 190, 300, 420),
                Pic("🍲", 190, -90, 640).Floating(),
                Talks(-480, 1.4f, -480))),
            ("Ring, ring! Fox is listening to the phone.", Phone, phone, Page(Snowy(Place.Bathroom, Mood.Night),
                Bath(290, -230, 1250,
                    Friend("fox", 290, Pose.Hold, 1.35f, -330, Phone).Feels(Feeling.Surprised).Trembles(),
                    Loud(290, 60, 560, 1.4f)),
                Friend("🦆", -620, Pose.Laugh, 1.2f, -400))),
            ("Purr, purr! Fox is listening to the cat.", "🐈", Spoken("Purr! Purr!", "bear"), Page(Snowy(Place.Bedroom, Mood.Night),
                Friend("pip", -640, Pose.Hush, 1.15f, -430).Feels(Feeling.Tired),
                Near(C1_L09.Sleeper("fox", 0, Color.Blue), 180, -250, 1.5f),
                Pic("sleeping-cat", 30, 115, 400),
                Pic("💤", 650, 330, 170).Comes(.4f).Grows(1.6f, .8f, 2))),
        ];
        // Mei tells it all, so that Fox can listen and Pip can talk.
        part.problems = [.. things.Select(t => new Question { _questionText = t.Line, _questionAudio = Spoken(t.Line, "mei") })];
        // Thing i answers question i, since ClickItem compares the two numbers. Each one is made
        // with a hidden scene that comes when it was found.
        part.itemsList = [.. things.Select((t, i) =>
        {
            // The picture is kept in a variable because the same node is needed twice: as second
            // child of the thing, and as what the ComesAlive has as Waits.
            var (mark, picture) = (Unframed(size, size), Pic(t.Picture, 0, 0, size));
            // The scene fills the window and lies above the pages, so it must let taps through.
            t.Found.Touchable = false;
            // The ComesAlive sits in the mark because Find shows the mark, as StartTutorial does
            // for thing 0, and InitItem hides it again. Things 0 to 11 get Leaves(2.4f), as
            // another question follows; the last one gets 60, so that it remains to be seen in the
            // end.
            mark.Add(new ComesAlive { Waits = picture, Does = Later(t.Found.Sounds(t.Sound, .1f).Leaves(i < things.Length - 1 ? 2.4f : 60)) });
            return Thing(i, mark, picture);
        })];
        // Nobody speaks of these, but the last questions want something to choose from, too.
        part.itemsList = [.. part.itemsList, .. new Sprite[] { "🧦", "🥁", Bird, "🍞" }.Select((other, i) => Thing(things.Length + i, Unframed(size, size), Pic(other, 0, 0, size)))];
        // The finger goes to this node and shows its first child, so it must be the very thing
        // that stands on the first page, not a copy.
        part.tutorialTarget = part.itemsList[0];
        // One holds a hand behind his ear, the other one talks.
        part.listenHenry = Group("who listens", 0, 0, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "fox", Pose.Listen, false),
            Later(Turned("turned left", "fox", Pose.Listen, false)),
            Later(Turned("turned right", "fox", Pose.Listen, true))).Calls(part.ClickHenry, 0);
        // The names of the motions are those that C1_L16_V6 plays, and the names of the children
        // are those given to the poses in talkHenry. A slip in either is just text to the
        // compiler. It is made first because it becomes a part of that group.
        part.talkAnimator = new Animator
        {
            Motions =
        [
            Only("Talk Normal", "rests"),
            Only("Talk Left", "turned left"),
            Only("Talk Right", "turned right"),
        ]
        };
        // The mark must stay the first child, for ClickHenry shows talkHenry[0]. The poses here
        // are switched by name through the animator, while those of listenHenry are taken by
        // position: 1 rests, 2 is left and 3 is right. The 1 at the end is what the part compares
        // with Talking.
        part.talkHenry = Group("who talks", 0, 0, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "pip", Pose.Explain, true),
            Later(Turned("turned left", "pip", Pose.Explain, false)),
            Later(Turned("turned right", "pip", Pose.Explain, true)),
            part.talkAnimator).Calls(part.ClickHenry, 1);
        // What else is there with each question: it is asked for much later, or never.
        int[] beside = [0, 4, 6, 5, 7, 8, 12, 14, 15, 11, 16, 13, 15];
        // Both friends are equally near, and so are both things, on the side to which they turn.
        Node Choice(int i, Backdrop where, bool right)
        {
            // The side must be the one in the answers table, because there the friend turns after
            // the tap. To the right the places are 260 and 710, to the left -310 and -750; near is
            // the one closer to the friends.
            var (near, far) = right ? (260, 710) : (-310, -750);
            // For six of the twelve questions the answer is the nearer thing, for the other six
            // the farther one, so the place gives nothing away.
            var here = i is 2 or 3 or 5 or 8 or 10 or 11;
            // The name must be the one Thing gives, or TurnTo finds nobody for the place. Thing 8
            // is the moon: it hangs higher and is smaller, also where it is just the other choice,
            // as with question 5.
            static Node At(int thing, float x) => For($"thing {thing}", x, thing == 8 ? 230 : -150, thing == 8 ? 1.3f : 1.6f);
            // With Choice(4, …, false) the answer is far, so thing 4 goes to -750 and its
            // neighbour, thing 7, to -310. From question 1 on the neighbour has a higher number
            // than the question. That matters, because Find hides what was found, and an earlier
            // thing would leave its place empty.
            return Page(where, For("who listens", right ? -740 : 780, -110, .9f), For("who talks", right ? -350 : 130, -110, .9f), At(i, here ? near : far), At(beside[i], here ? far : near));
        }
        // Page k belongs to question k. The first one has no place for the one who talks, so Pip
        // waits hidden until page 1. Each later page has places for both friends and for two
        // things.
        Node[] day =
        [
            Page(Snowy(Place.Garden), For("who listens", -230, -130, 1.5f), For("thing 0", 420, 60, 2)),
            Choice(1, Snowy(Place.Park), true),
            Choice(2, Snowy(Place.Hills), true),
            Choice(3, Snowy(Place.Street, Mood.Evening), true),
            Choice(4, Snowy(Place.Snow, Mood.Evening), false),
            Choice(5, Snowy(Place.River, Mood.Night), true),
            Choice(6, Snowy(Place.Playground, Mood.Night), false),
            Choice(7, Snowy(Place.Forest, Mood.Night), true),
            Choice(8, Snowy(Place.Hills, Mood.Night), false),
            Choice(9, Snowy(Place.LivingRoom, Mood.Night), false),
            Choice(10, Snowy(Place.Kitchen, Mood.Night), false),
            Choice(11, Snowy(Place.Bathroom, Mood.Night), false),
            Choice(12, Snowy(Place.Bedroom, Mood.Night), true),
        ];
        // The order is the order of drawing: pages, the scenes over them, then the sign and the
        // finger. The scenes are the same nodes to which the marks point, and here they get their
        // place in the tree. The cast has all 17 things, also those that have no place yet.
        return Scene(part,
        [
            part.pages = InPages(day, [part.listenHenry, part.talkHenry, .. part.itemsList]),
            .. things.Select(t => t.Found),
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        // Mind the order of the numbers: x, then size, then height, as in Friend. Talks(-480,
        // 1.4f, -480) is 1.4 times as large and stands at -480.
        static Node Talks(float x, float size, float y) => Friend("pip", x, Pose.PointUp, size, y).Wears(Clothes.Scarf).Feels(Feeling.Happy);
        // His mouth stays closed, also when the child was right.
        static Node Listens(float x, float size, float y) => Friend("fox", x, Pose.Listen, size, y).Wears(Clothes.Scarf).Feels(Feeling.Friendly);
        // Moods are flags, so the hour and the snow are joined: Mood.Night becomes Night and Snow
        // together, and without an hour it is a snowy day.
        static Backdrop Snowy(Place place, Mood hour = Mood.Day) => new(place, hour | Mood.Snow);
        // The height follows from the width, 0.36 of it, so drifts of different sizes keep one
        // shape: 800 wide is 288 high.
        static Node Drift(float x, float y, float width) => Stretched("round piece/lawn snow", x, y, width, width * .36f);
        // The mark has to come before the picture, since the part shows and hides item[0]. The
        // four things that nobody speaks of get 13 to 16, and as questions go up to 12, a tap on
        // them can't be right.
        Node Thing(int i, Node mark, Node picture) => Group($"thing {i}", 0, 0, size, size, new Shape { Color = Color.Clear }, mark, picture).Calls(part.ClickItem, i);
        // What was found flies off, and friends need no frame.
        static Node Unframed(float width, float height)
        {
            // Fox, Pip and the things share this mark, so a change here is seen on all of them. It
            // counts on RightMark bringing a Shape; without one the next line fails.
            var mark = RightMark(width, height);
            mark.Get<Shape>()!.Border = 0;
            return mark;
        }
        // Each motion sets all three poses at time 0, one to 1 and the others to 0. "Talk Left"
        // gives rests 0, turned left 1, turned right 0. If a track were left out, the pose from
        // the motion before would stay visible beside the new one.
        static Motion Only(string name, string child) => new()
        {
            Name = name,
            Tracks = [.. new[] { "rests", "turned left", "turned right" }.Select(c => Track.Of(c, Moves.Shown, (0, c == child ? 1 : 0)))],
        };
        // One pose of either friend. The name counts for Pip, whose animator looks for it, and all
        // poses have the same middle and size, so that changing from one to another looks like
        // turning round.
        static Node Turned(string name, string who, Pose pose, bool isRight)
        {
            // Whoever is Pip talks and gets a bubble; anybody else listens. Side is 1 or -1 and
            // mirrors whatever depends on the direction.
            var (talks, side) = (who == "pip", isRight ? 1 : -1);
            var friend = Friend(who, 0, pose, talks ? 1.1f : .95f, -265).Wears(Clothes.Scarf).Feels(talks ? Feeling.Happy : Feeling.Friendly);
            // The direction is set on the Actor itself, because it comes as a value and both cases
            // are needed.
            friend.Get<Actor>()!.FacesRight = isRight;
            // The bubble goes to the side she faces, and its third number is turned the other way:
            // to the right it stands at 270 with -1, to the left at -270 with 1. For Fox there is
            // null in place of a bubble.
            return Group(name, 0, 0, 350, 560, friend, talks ? Saying(side * 270, 270, -side, Waves(side * -60, 0, side).Sized(1.7f)).Sized(.55f) : null);
        }
    }

    // They sit in their boxes, as in an opera house, and whoever is called comes on the stage.
    public Node V7()
    {
        // Each sentence is used twice, as the text shown and as the words spoken, so a change here
        // keeps both alike.
        const string opening = "We want to make music. Who wants to play?", end = "One, two, three! What a band!";
        // The part shows all marks two seconds after the opening begins and hides them five
        // seconds later. The closing words come in PlayTogether, when the band is already on the
        // stage and before all sounds play at once.
        var part = new C1_L16_V7 { opening = opening, openingClip = Spoken(opening, "fox"), end = end, endClip = Spoken(end, "fox") };
        (string Line, Clip Sound, Sprite One, Sprite Other, Node[] Play)[] pairs =
        [
            ("Two bells, please! Ding, ding!", bell, TheBell, "🛎️",
            [
                // Mouse is the clapper.
                Ringing(AsOne(Cord("#FFD98A", 16, new(0, 200), new(0, 800)), Friend("mouse", 0, Pose.Cheer, .95f, -560).Feels(Feeling.Laughs), Pic(TheBell, 0, 0, 560)), -330, 180, 12, .6f),
                Pic("🛎️", 400, -210, 560),
                Friend("pip", 400, Pose.Cheer, .8f, -45),
            ]),
            ("Two drums, please! Boom, boom!", drum, "🥁", "🪘",
            [
                Friend("panda", 420, Pose.Clap, 1.5f, -420),
                Pic("🪘", 420, -260, 520),
                Friend("jun", -380, Pose.Drum, 1.6f, -480),
            ]),
            ("Two clocks, please! Tick, tock!", clock, "🕰️", Clock,
            [
                Ringing(AsOne(Pic("🕰️", 0, 0, 640), Pic("🕶️", 0, 70, 330)), -350, -60, 10, .5f),
                Ringing(AsOne(Pic(Clock, 0, 0, 470), Pic("🎩", 0, 290, 300)), 400, -140, -10, .5f),
            ]),
            ("Two birds, please! Tweet, tweet!", bird, Bird, "🦜",
            [
                Plank(0, -190, 1300, 46, "#F2C14E"),
                .. new[] { -560, 560 }.Select(x => Cord("#FFD98A", 12, new(x, -180), new(x, 560))),
                Pic(Bird, -260, 15, 440).Turns(-8, .2f, .2f).Turns(8, .5f, .2f),
                Pic("🦜", 260, 40, 500).Turns(8, .2f, .2f).Turns(-8, .5f, .2f),
                Pic("🎤", 0, -60, 260),
            ]),
            ("Two dogs, please! Woof, woof!", Spoken("Woof! Woof!", "bear"), "🐩", "🐕",
            [
                Pic("🌕", 60, 190, 560),
                Pic("🐩", 360, -130, 620).Turns(-8, .1f, .3f),
                Friend("🐕", -360, Pose.Cheer, 1.4f, -400),
            ]),
        ];
        // Pair k is question k. ClickItem divides a thing's number by two and compares it with the
        // question, so the order of pairs settles the questions, the things, the sounds and the
        // stages.
        part.problems = [.. pairs.Select(p => Ask(p.Line))];
        // Sound k is played when pair k was found, and in the end all five start together.
        part.sounds = [.. pairs.Select(p => p.Sound)];
        // The cats stay, so that the last pair isn't the only one.
        Sprite[] things = [.. pairs.SelectMany(p => new[] { p.One, p.Other }), "🐈", "black cat"];
        // Those who belong together don't sit together.
        Vector2[] boxes = [.. InRows(things.Length, 6, 305, 400, -30, 48)];
        // Steps of five through twelve boxes reach each box once, as 5 and 12 have no common
        // divisor. Things 0 and 1 go to boxes 0 and 5, things 2 and 3 to 10 and 3. With another
        // number of things both the 12 and the step have to be looked at again. The hidden light
        // is the first child and thus the mark. The cats are 10 and 11; half of that is 5, and
        // there is no question 5.
        part.itemsList = [.. things.Select((thing, i) => Group($"thing {i}", boxes[i * 5 % 12].X, boxes[i * 5 % 12].Y, 250, 250,
            new Shape { Color = Color.Clear },
            Later(Pic("soft light", 0, 0, 440)),
            Pic(thing, 0, 10, 265)).Calls(part.ClickItem, i))];
        // One colour for each pair, taken by its index. A sixth pair without a sixth colour would
        // fail while the scene is built.
        Color[] lights = ["#5A3FA0", "#1F7F8C", "#C2497E", "#2F8F5B", "#27408F"];
        // There must be two entries for each pair, because ClickRight shows players[found] for
        // both things. The first holds the stage with both players, the second is empty. Whichever
        // was tapped first, the stage comes once. The cats need no entry, as only things of a
        // found pair are looked up here.
        part.players = [.. pairs.SelectMany((pair, i) => new[]
        {
            Later(new Node("on the stage") { Touchable = false, With = { Stage(lights[i], pair.Play).Leaves(2.1f) } }.Fill()),
            Later(AsOne()),
        })];
        // A page of its own that covers the hall. It waits until FinishPart, which the part
        // overrides to show it. The two who listen are dark and stand low at the edge, so that the
        // band remains the brightest.
        part.band = Later(Page(Place.Theatre,
        [
            Pic("soft light", 0, 60, 1700),
            Friend("jun", 440, Pose.Drum, 1, -230),
            Friend("pip", -480, Pose.Sing, 1.2f, -260),
            Friend("fox", -20, Pose.PlayTheGuitar, 1.35f, -400),
            // Seen from the last row.
            .. new[] { ("rabbit", -820), ("bear", 820) }.Select(who => Named("listens", Pic(Doing(who.Item1, Pose.Clap), who.Item2, -560, 520).Lit("#3A1230"))),
        ]));
        // The things are drawn after the arches and before the ledges and rails, and so they seem
        // to sit inside the boxes. Distinct leaves one ledge for each row instead of one for each
        // box. Stages and band come later to cover the hall, and the two signs last: a wrong pair
        // needs one at each thing.
        return Scene(part,
        [
            Group("wall", 0, 0, 1960, 1120, new Shape { Color = "#B63A52", Bottom = "#7E2140", Touchable = false }),
            .. boxes.Select(at => Box(at.X, at.Y)),
            .. part.itemsList,
            .. boxes.Select(at => at.Y).Distinct().Select(y => Scenic.Box(0, y - 140, 1960, 100, 0, "#9C2B48", "#7A1F3C")),
            .. boxes.Select(at => Rail(at.X, at.Y - 140)),
            .. part.players,
            part.band,
            part.wrongSign_1 = WrongSign(170),
            part.wrongSign_2 = WrongSign(170),
        ]);

        // In the path numbers grow downwards, while places of nodes grow upwards. So 150 is the
        // lower edge of the arch, and the round part is at the top.
        static Node Box(float x, float y) => Cut("M -140 150 V -40 A 140 140 0 0 1 140 -40 V 150 Z", 14, "#FFD9A0", "#F2A65E").At(x, y);
        // It is put 140 below the middle of a box and is 70 high, so it covers the lower edge of
        // the arch at 150. At 286 it is a little wider than the arch with its 280, and the golden
        // bar on top juts out further still.
        static Node Rail(float x, float y) => AsOne(Scenic.Box(x, y, 286, 70, 26, "#E65C6E", "#B93450"), Scenic.Box(x, y + 38, 300, 20, 10, "#FFD56B", "#E0A33C"));
        // The cloth is 736 high around 172, so it reaches from -196 up to 540, the upper edge of
        // the window. The players come last and stand in front of cloth, curtains and light.
        static Node Stage(Color light, params IEnumerable<Node> players) => Page(Place.Theatre,
        [
            Group("cloth", 0, 172, 1960, 736, new Shape { Color = light, Bottom = light.Lighter(.35f), Touchable = false }),
            .. new[] { -1, 1 }.Select(side => Pic("scenery/velvet", side * 880, 130, 1120)),
            Pic("soft light", 0, 60, 1500),
            .. players,
        ]);
    }

    // Fox flees with his bed, but wherever he goes, it is loud. One after the other falls asleep.
    public Node V8()
    {
        // Question q goes with row q of the loud table in C1_L16_V8, with noise q as the right
        // one, with card q and with sleeping scene q. The order here can't be changed without
        // changing the table there.
        var part = new C1_L16_V8();
        (string Line, string Right, Place Where, Node Bed, Node[] Sleeps)[] questions =
        [
            ("Ding, ding, ding! It's so loud!", "Good night, bell!", Place.Bedroom, For("bed", 0, 0, 1),
            [
                Plank(0, -60, 1180, 640, "#C98A54"),
                Flat("pillow", 0, -60, 900, 420, "#FFC4D6", 130),
                Pic(TheBell, 0, -40, 600),
                Pic("nightcap", 60, 270, 380),
                Duvet(0, -430, 1240, 520, Color.Blue),
            ]),
            ("Meow! It's singing on my bed!", "Good night, cat!", Place.Street, AsOne(Pic("💨", 820, -260, 260), For("bed", -40, 30, .9f).Turned(-6)),
            [
                Pic("🌕", 120, 150, 700),
                AtNight("cottage", 0, -560, 1500, 1700),
                Friend("🐈", 0, Pose.Sleep, 1.4f, 60),
            ]),
            ("Drip, drop! Take your umbrella!", "Now the rain is over.", Place.Garden, Swims(For("bed", 0, 40, .9f).Turned(5)),
            [
                Pic("🌙", 480, 190, 420),
                Pic("scenery/cloud", 60, 20, 1150),
                .. new[] { -60, 180 }.Select(x => Stroke($"M {x - 45} 20 Q {x} 60 {x + 45} 20", 22, "#3D4F8F")),
                Stroke("M 20 75 Q 60 112 100 75", 18, "#3D4F8F"),
                Pic("nightcap", 130, 270, 330),
            ]),
            ("Boom! Bear, go to bed!", "Good night, drum!", Place.CampSite, AsOne(Pic("campfire", -780, -240, 300), For("bed", 120, -40, .85f)),
            [
                Friend("bear", -130, Pose.SitOnTheGround, 1.45f, -400, wears: "nightcap").Feels(Feeling.Asleep),
                Pic("🥁", 330, -210, 430),
                Pic("nightcap", 370, 10, 250),
            ]),
            ("Shh! Who's listening?", "Yes! Mouse is listening.", Place.Kitchen, For("bed", 0, 0, 1),
            [
                Flat("wall", 0, 0, 1960, 1120, "#BFE3EE", 0),
                Cut("M -360 330 V -60 A 360 360 0 0 1 360 -60 V 330 Z", 20, "#4A2A3E", "#6E4050"),
                Friend("mouse", 0, Pose.Listen, 1.9f, -500),
                Plank(0, -470, 1960, 250, "#B77B4B"),
            ]),
            ("Tick, tock! It isn't morning!", "Good night, clock!", Place.Mountains, OnRails(For("bed", 0, 110, .85f)),
            [
                Pic("scenery/bench", 0, -190, 1100),
                Pic(Clock, 0, 30, 420).Turned(12),
                Pic("nightcap", -20, 260, 270),
                Duvet(0, -150, 520, 190, Color.Blue),
            ]),
            ("Tweet, tweet! Fly home!", "Sleep well, bird!", Place.Forest, InTheTrees(For("bed", 0, 40, .85f).Turned(-5)),
            [
                AtNight("crown", 0, 0, 2300, 1900),
                Friend(Bird, 0, Pose.Sleep, 1.9f, -150),
                Pic("🪺", 0, -230, 720),
            ]),
            ("Ring, ring! It's Grandma again!", "Bye-bye, Grandma!", Place.LivingRoom, For("bed", 120, -70, .8f),
            [
                Friend("grandma", -230, Pose.Wave, 1.15f, -460, wears: "nightcap").Feels(Feeling.Friendly),
                Table(440, -540, 620, 300),
                Pic(Phone, 440, -80, 400),
            ]),
            ("Moo! Who's saying that?", "Good night, Cow!", Place.Farm, AsOne(For("bed", 0, 40, .9f).Turned(4), Stretched("scenery/wheat", 0, -420, 2100, 420)),
            [
                Friend("🐄", 0, Pose.Sleep, 1.9f, -360),
                Pic("💤", 420, 300, 240).Comes(.4f),
            ]),
            ("Blah, blah, blah! Pip, go to sleep!", "Pip is still talking. Good night!", Place.Space, AsOne(new[] { -260, 260 }.Select(x => Pic("🔥", x, -330, 260).Turned(180)).Append(For("bed", 0, 90, .85f).Turned(-6))),
            [
                Pic("🌙", 0, 20, 940),
                // Also in her sleep.
                Friend("pip", 60, Pose.SitOnTheGround, 1.1f, -290, wears: "nightcap").Feels(Feeling.Happy).Feels(Feeling.Asleep, 2.4f),
                Saying(-430, 120, 1, Pic("🍰", -90, 0, 190), Pic("🐉", 90, 0, 200)),
            ]),
        ];
        // There are ten questions, as many as the rows of the loud table and as the last step of
        // deeper, with which Fox falls asleep.
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        // Only what is said after a right answer is filled in, for CorrectAnswer reads nothing
        // else from a card.
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right) })];
        // Nobody asks for the last four: they are still loud when nearly all sleep.
        Node[] loud =
        [
            Ringing(TheBell, -420, 190, 260),
            Friend("🐈", 420, Pose.Cheer, .85f, 75),
            Pic("rain cloud", 0, 300, 345),
            Friend("bear", 740, Pose.Drum, 1),
            Friend("mouse", -730, Pose.Listen, 1.2f),
            Ringing(Clock, 0, 205, 240),
            Pic(Bird, 420, 205, 295),
            Ringing(Phone, -420, 190, 250, 5, .12f),
            Friend("🐮", -765, Pose.Dance, .92f),
            Friend("pip", 740, Pose.Shout, 1.1f),
            Ringing("🎺", -420, 190, 250),
            Pic("🦉", 420, 185, 240),
            Ringing("📻", 0, 205, 240, 5, .12f),
            Friend("🐶", -730, Pose.Sing, 1),
        ];
        (float X, float Y, float Width, float Height)[] places = [(-420, 190, 270, 270), (420, 190, 270, 270), (0, 270, 320, 260), (740, -90, 360, 500), (-730, -90, 330, 500)];
        // Noise i stands in places[placeOf[i]]. Each row of the loud table must hit all five
        // places once: the first row has 0, 6, 2, 3 and 8, and they go to places 0, 1, 2, 3 and 4.
        // Two noises of one row in the same place would cover each other.
        int[] placeOf = [0, 1, 2, 3, 4, 2, 1, 0, 4, 3, 0, 1, 2, 4];
        // It is an array because each page is used twice, by the noise that leads to it and by the
        // scene that holds it. Built twice, the one that is shown wouldn't be the one in the tree.
        Node[] sleeps = [.. questions.Select(q => Later(Page(new Backdrop(q.Where, HourOf(q.Where)) { Without = Furnishing.Bed }, q.Sleeps)))];
        // All fourteen noises exist from the beginning, and with each question they are just
        // switched on or off. Their position in this list is the number that the loud table means.
        part.itemsList = [.. loud.Select((who, i) =>
        {
            // Several noises share a place, so their tap fields are equal: the bell, the phone and
            // the trumpet have the one at (-420, 190).
            var (x, y, width, height) = places[placeOf[i]];
            var spot = Spot($"noise {i}", x, y, width, height, who).Calls(part.ClickItem, i);
            // Ten noises have a scene, the last four have none, and without this check sleeps[10]
            // would be out of range. The scene hangs in "right", so it belongs to the right
            // answer.
            if (i < sleeps.Length) spot["right"].Add(new ComesAlive { Does = sleeps[i], Stays = false });
            // NextQuestion switches the noises for the question after the current one, so those of
            // question 0 have to be set here: 0, 6, 2, 3 and 8 are on, the others off.
            spot.Active = C1_L16_V8.IsLoud(i, 0);
            return spot;
        })];
        // The more is quiet, the deeper he sleeps.
        part.sleeper = AsOne(new[] { Feeling.Scared, Feeling.Surprised, Feeling.Worried, Feeling.Tired, Feeling.Asleep }.Select(feels => Later(InBed(feels))));
        // With nobody quiet yet, the first of the five faces is due. Later CorrectAnswer counts
        // the steps of deeper that were reached: after six right answers these are 0, 3 and 5, so
        // the third child is shown. There must be as many faces as steps.
        part.sleeper[0].Show();
        // Whoever is quiet sleeps on his blanket.
        Sprite[] quiet = [TheBell, "🐱", "☁️", "🥁", "🐭", Clock, Bird, Phone, "🐮"];
        // They lie 98 apart from -392 to 392, so nine fill the blanket evenly around its middle.
        // Every second one is 24 higher and leans the other way. Take is content with fewer, so a
        // larger number still gives nine.
        Node Asleep(int some) => AsOne(quiet.Take(some).Select((who, i) => Pic(who, i * 98 - 392, -268 + i % 2 * 24, 130).Turned(i % 2 * 24 - 12)));
        // With question q the first q of them sleep here, none at the start and nine with the last
        // one. This fits because the list quiet has the order of the questions.
        var blanket = WithEachQuestion(Enumerable.Range(0, 10).Select(Asleep));
        // The name must be "bed", as the places are called "for bed". The noises are inside the
        // group, so they travel, shrink and tilt with the bed from place to place, and being last
        // they are drawn over it.
        part.bed = Group("bed", 0, 0, 0, 0, [Bed(part.sleeper), blanket, .. part.itemsList]);
        // Child q is the place for question q. In the garden it rains while the question is asked,
        // but its sleeping scene takes HourOf, which gives a dry evening. That goes with the words
        // said then.
        part.descImg = new Node("places") { With = { questions.Select((q, i) => Later(Page(new Backdrop(q.Where, q.Where == Place.Garden ? Mood.Rain : HourOf(q.Where)) { Without = Furnishing.Bed }, q.Bed))) } }.Fill();
        // It needs both the pictures and the bed, so it comes after them. NextQuestion turns to
        // the following pages, but the first one is turned to here, or the bed would be nowhere
        // when play begins.
        part.descImg.TurnTo(0, part.bed);
        // Only Pip had to get up again.
        var end = Page(Place.Space,
            Pic("🌍", -770, 210, 300),
            AsOne(Bed(InBed(Feeling.Asleep)), Asleep(quiet.Length)).At(400, 110).Sized(.85f),
            Friend("pip", -380, Pose.Mouth, 1.5f, -560, wears: "nightcap"));
        // The sleeping scenes lie over the places, and the sign over both. The last page has a bed
        // and sleepers of its own, because part.bed sits in the tree on one of the places and
        // can't be in two at once.
        return WithCounter(Scene(part, [part.descImg, .. sleeps, part.wrongSign = WrongSign(180)]), part, end)
            .Ends("pip", "Shh! Now they're all asleep.");

        // The bed swims, rolls and swings.
        static Node Swims(Node bed) => AsOne(bed, Stretched("scenery/sea", 0, -440, 1960, 330), Pic("scenery/swell", 0, -290, 1000));
        // The bed comes first, so the wagon and its wheels are drawn in front of it. Each wheel is
        // two ovals, the large one before the small one, or the hub would be covered.
        static Node OnRails(Node bed) => AsOne(
        [
            bed,
            Stretched("scenery/tracks", 0, -400, 1960, 290),
            Plank(0, -172, 1640, 90, "#C2497E"),
            .. new[] { -600, 600 }.SelectMany(x => new[] { Oval(x, -262, 170, 170, "#4A5578", "#2B3350"), Oval(x, -262, 70, 70, "#FFD56B") }),
        ]);
        // The ropes end at a height of 600, beyond the window's edge at 540, so nobody sees where
        // they are tied. They come before the bed and pass behind it.
        static Node InTheTrees(Node bed) => AsOne([.. new[] { -1, 1 }.Select(side => Cord("#D9B27C", 16, new(side * 380, 60), new(side * 480, 600))), bed]);
        // It grows dark on the way.
        static Mood HourOf(Place where) => where is Place.Forest or Place.LivingRoom or Place.Farm or Place.Space ? Mood.Night : Mood.Evening;
        // The order makes the picture: posts, mattress and pillow, then whoever sleeps, and the
        // duvet over him. He is drawn standing at full height, and the duvet hides what is below
        // his face. Any node will do, so the quiz gives the changing faces and the last page a
        // single one.
        static Node Bed(Node fox) => AsOne(
        [
            .. new[] { -420, 420 }.Select(x => Plank(x, -160, 130, 470, "#C98A54")),
            Plank(0, -110, 860, 420),
            Flat("pillow", 0, -90, 620, 300, "#FFE3A1", 100),
            fox,
            Duvet(0, -420, 960, 460, Color.Blue),
        ]);
        // Only the face looks out.
        static Node InBed(Feeling feels) => Friend("fox", 0, Pose.Stand, 1.15f, -620).Feels(feels);
    }
}
