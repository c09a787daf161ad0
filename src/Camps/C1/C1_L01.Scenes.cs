/*
 * Builds the scenes of a lesson about six colours: a story, a search for things of one colour, a
 * colour show, two balloon games and a picture quiz. Each scene method creates its script, gives
 * it its lines, builds the nodes, stores those that the script must reach in its fields, and
 * returns the finished scene. From then on the script leads, with sectionNo choosing line, page or
 * right answer. Lists are therefore tied together by their order, and a touched thing reports only
 * its index through buttonCallBack. The private helpers make animated pieces, whose times are in
 * seconds.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed partial class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Beach,
        Place.Playground,
        Place.Classroom,
        Place.Park,
        Place.Mountains,
        Place.Beach,
    ];

    /// <summary>
    /// Eight entries, as many as in Places and as there are scene methods from V1 to V8. Add or
    /// remove in all of them together.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "fox", "pip", "pip"];

    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        // Five pages for the five lines told below: the arrival, the meeting and three under the
        // rainbow. A page added here needs a line at the same place there.
        var scene = Scene(part, new Backdrop(Place.Meadow), Later(Arrival()), Meeting(),
            Page(Place.Hills,
                Rainbow(every: .35f),
                Friend("pip", -640, Pose.Stand, 1.1f).Looks(6, -8).Does(Pose.Cheer, 1.6f),
                Friend("fox", 640, Pose.PointUp)),
            Page(Place.Hills,
            [
                Rainbow(),
                Friend("pip", -1150, Pose.Run, 1.1f).Walks(-560).Does(Pose.Cheer, 1.5f),
                Drops("🍎", -200, .3f),
                Drops("🍌", 90, 1),
                Drops("🐳", 400, 1.7f, 330),
                Friend("fox", 720).Feels(Feeling.Surprised, 2.3f),
                Pic("💦", 590, 10, 260).Comes(2.3f).Leaves(3.2f),
                .. Drips(720, 3),
            ]),
            Page(Place.Hills,
            [
                Rainbow(),
                Friend("pip", -560, Pose.Laugh, 1.1f),
                Friend("fox", 560, Pose.Throw, holds: "🎈").Feels(Feeling.Happy).Does(Pose.Cheer, 1.2f),
                .. Drips(560, 0),
                Ball().Comes(.9f).Moves(0, 60, .9f, 1.5f).Grows(4.6f, .9f, 1.5f).Sounds("fx:bounce", 2.4f)
                    .Grows(4.2f, 2.4f, .12f).Grows(4.5f, 2.55f, .15f).Grows(1, 2.8f, 1.2f).Moves(0, 260, 2.8f, 1.2f),
            ]));
        Tell(part,
            ("pip", "Hello! My name is Pip."),
            ("fox", "Hello, Pip! My name is Fox."),
            ("fox", "Look, Pip! A rainbow!"),
            ("pip", "Red, yellow, blue! I like colours."),
            ("fox", "Do you like colours, too? Let's play!"));
        // The number is the section, counted from 0, so 1 is Fox's greeting and 3 is Pip's line
        // about colours. The pieces together repeat the told line word for word, and the script
        // shows them in turn while it is spoken.
        part.phrases = [Paced(1, "Hello, Pip!", "My name is Fox."), Paced(3, "Red, yellow, blue!", "I like colours.")];
        return scene;
    }

    // Pip comes by balloon. When she has said hello she listens: now it's the child's turn.
    static Node Arrival()
    {
        // The balloon bursts at 1.9 and Pip lands at 2.25. Balloon and Pip both sink by 600 until
        // then, so they stay together; change one path and the other must follow.
        const float sinks = 1.9f, lands = sinks + .35f;
        return Group("page", 0, 0, World.Width, World.Height,
        [
            .. SideBySide(5, 150).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x, Ground + 60, 150)),
            Balloons.Full(Color.Red, 146, 900, 260).Moves(146, 300, 0, sinks).Leaves(sinks),
            Pic("💥", 146, 300, 330).Comes(sinks).Sounds("fx:pop", sinks).Leaves(sinks + .5f),
            Friend("pip", 0, Pose.Wave, .95f, 300).FacingRight().Moves(0, -300, 0, sinks)
                .Does(Pose.Fall, sinks).Moves(0, Ground, sinks, .35f)
                .Does(Pose.SitOnTheGround, lands).Feels(Feeling.Laughs, lands + .3f)
                .Does(Pose.Listen, 4.5f).Grows(1.4f, 4.5f, .6f).Feels(Feeling.Friendly, 4.5f).Does(Pose.Clap, 6.8f).Feels(Feeling.Happy, 6.8f),
            .. SideBySide(4, 170).Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", x, Ground + 10, 130)),
        ]);
    }

    static Node Meeting()
    {
        // Together finds the places at which the hands meet. The two are then taken apart again,
        // and Fox walks back to exactly that spot.
        var both = Together("fox", Pose.ShakeHands, "pip", 0, 1.15f);
        var (fox, pip) = (both["fox"], both["pip"]);
        // Must be read before Fox is moved away, as it is the goal of his walk.
        var home = fox.Position.X;
        foreach (var friend in new[] { fox, pip }) friend.Get<Actor>()!.Pose = Pose.Stand;
        // He starts on the side where he will stand, so he doesn't have to pass through Pip.
        fox.Position = fox.Position with { X = home < 0 ? -1300 : 1300 };
        // The handshake begins at 2.8 for both friends; the two times must stay equal.
        fox.Walks(home).Does(Pose.ShakeHands, 2.8f);
        pip.Does(Pose.Wave, .8f).Does(Pose.ShakeHands, 2.8f);
        return Page(Place.Meadow, both);
    }

    // Falls out of the rainbow, bounces once and stays.
    static Node Drops(Sprite thing, float x, float at, float size = 240)
    {
        // The position is the middle of the picture, so it is raised by a little less than half
        // the size to rest on the ground: 108 for the usual 240, 148.5 for the whale's 330.
        var foot = Ground + size * .45f;
        // It falls for .45 seconds, then goes 70 up and down again in .18 each. The whale, coming
        // at 1.7, touches the ground at 2.15 and lies still at 2.51.
        return Pic(thing, x, 330, size).Comes(at).Moves(x, foot, at, .45f).Sounds("fx:bounce", at + .45f)
            .Moves(x, foot + 70, at + .45f, .18f).Moves(x, foot, at + .63f, .18f);
    }

    /// <summary>Whoever stands there is wet.</summary>
    static IEnumerable<Node> Drips(float x, float at) => Enumerable.Range(0, 6).Select(i =>
    {
        // The remainders scatter the drops without chance, so they fall the same way each time.
        // Sideways the six are moved by 0, 97, 194, 61, 158 and 25 from x - 110. A new one starts
        // every .45 seconds and falls for .7, so two are often in the air.
        var (here, falls) = (x - 110 + i * 97 % 230, at + i * .45f);
        return Pic("💧", here, 40 - i * 53 % 150, 54).Comes(falls).Moves(here, Ground + 20, falls, .7f).Leaves(falls + .7f);
    });

    /// <summary>
    /// The group has no size and sits where the balloon is, so moving and growing it acts around
    /// the balloon's middle. In V1 it grows to 4.6 times its size until 2.4, when the bounce
    /// sounds, as if it flew against the screen.
    /// </summary>
    static Node Ball() => Group("balloon", 360, 0, 0, 0, Balloons.Full(Color.Red, 0, 0, 200));

    /// <summary>The upper halves of six rings, at once or one after the other.</summary>
    internal static Node Rainbow(float every = 0)
    {
        // From the outermost ring to the innermost; this is also the order in which they appear.
        Color[] colours = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple];
        // The mask is 640 high and the rings are 1280, moved down by 320. Their common centre thus
        // lies on the mask's lower edge, and only the upper halves are seen.
        return Group("rainbow", 0, 80, 1280, 640, new Springy(), new Mask(), Group("rings", 0, -320, 1280, 1280, colours.Select((colour, i) =>
        {
            // Each ring is 120 narrower than the last, which is 60 on each side. With a border of
            // 62 neighbours overlap by 2, so no gap shows between them.
            var wide = 1280 - i * 120;
            var ring = Group("ring", 0, 0, wide, wide, new Shape { Oval = true, Color = Color.Clear, Border = 62, BorderColor = colour },
                // As round as a tube.
                Group("light", 0, 0, wide - 22, wide - 22, new Shape { Oval = true, Color = Color.Clear, Border = 16, BorderColor = Color.White.Fade(.28f) }),
                Group("shade", 0, 0, wide - 100, wide - 100, new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = colour.Darker(.12f) }));
            // With .35 the rings come at 0, .35, .7 and so on up to 1.75; with 0 they are there
            // from the start.
            return every > 0 ? ring.Comes(i * every) : ring;
        })));
    }

    public Node V4()
    {
        var part = new C1_L01_V4();
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        // Five things stand on a long garden table, the others on the grass before it.
        var scene = Scene(part, [new Backdrop(Place.Meadow), .. LongTable(-500, 940, 112)]);
        // The index in this list is a thing's identity: the tables of right answers here and in
        // the script use it, so a changed order means changing both.
        Sprite[] things = ["🍌", "🍎", "🐥", "🐳", "🍓", "🌻", "🚗", "🚙", "👖"];
        // The first five stand in the upper row, from -360 to 800. The other four are moved by
        // half a gap, from -215 to 655, so each is seen between two above it.
        part.itemsList = [.. things.Select((thing, i) => scene.Add(Tappable(thing,
            -360 + i % 5 * 290 + i / 5 * 145, i < 5 ? 238 : -190, 265, part.buttonCallBack, i)))];
        scene.Add(part.wrongSign = WrongSign(170));
        scene.Add(part.asks = Host());
        part.baskets = [.. baskets.Select((colour, i) => scene.Add(Basket(colour, -875 + i * 155, -285)))];
        // Everything is in his arms, and only his ears are seen.
        scene.Add(part.carries = Later(Group("carries", 0, 0, World.Width, World.Height,
        [
            Friend("fox", -730, Pose.Carry, holds: "🧺"),
            .. baskets.Select((colour, i) => Basket(colour, -730, 105 - i * 150, things.Where((_, t) => right[i].Contains(t))).Sized(1.5f)),
        ])));
        return scene;
    }

    static readonly Color[] baskets = [Color.Red, Color.Blue, Color.Yellow];

    /// <summary>
    /// One row for each colour in baskets, holding indices into the things of V4. Red is 1, 4 and
    /// 6: apple, strawberry and red car. The script judges touches by its own table, which must
    /// hold the same numbers.
    /// </summary>
    static readonly int[][] right = [[1, 4, 6], [3, 7, 8], [0, 2, 5]];

    // What is in it stands between its handle and its wall.
    static Node Basket(Color colour, float x, float y, params IEnumerable<Sprite> with) => Group("basket", x, y, 150, 130,
    [
        Group("handle", 0, 10, 130, 150,
            new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = colour.Darker(.15f), Touchable = false }),
        .. with.Select((thing, i) => Pic(thing, (i - 1) * 42, 26, 80)),
        Flat("wall", 0, -28, 150, 80, colour, 26),
        Flat("rim", 0, 4, 160, 20, colour.Darker(.12f), 10),
    ]);

    public Node V5()
    {
        var part = new C1_L01_V5();
        (string Word, string Line, Node Page)[] colours =
        [
            // What is red drives home from the farm.
            ("Red", "The apple is red.", Page(Place.Farm,
            [
                Group("drive", -60, -20, 0, 0, Pic("🍓", 20, 160, 210), Pic("🚗", 0, 0, 300)).Moves(60, -20, .8f, 2),
                .. Bath(Color.Red, -610, 1.25f),
                Hopping("🍎", 500, 640, 1),
            ])),
            ("Blue", "The whale is blue.", Page(Place.UnderSea,
            [
                Pic("👖", -700, 260, 300).Turned(-24).Floating().Wobbles(8, 2.2f),
                Pic("🫧", -390, -40, 190).Floating(),
                Pic("🚙", -330, -250, 330),
                Pic("🐳", -30, 190, 860).Mirrored().Floating().Bobs(0, 60, 1, .4f),
                .. Bath(Color.Blue, 620, 1.15f),
            ])),
            // Here an orange is the sun.
            ("Orange", "The carrot is orange.", Page(Place.Desert,
            [
                Pic("soft light", 110, 240, 760).Floating(),
                Pic("🍊", 110, 240, 330).Floating().Wobbles(12, 2.2f),
                Pic("🧡", 210, -230, 230).Bobs(0, 70, 2.8f),
                Pic("🥕", 590, 10, 900).Turned(45).Bobs(0, 60, 1),
                .. Bath(Color.Orange, -520, 1.35f),
            ])),
            ("Yellow", "The banana is yellow.", Page(Place.Beach,
            [
                Stretched("scenery/sea", 0, -330, 2200, 640),
                Pic("🍋", -800, -60, 220).Floating().Bobs(0, 60, 2.8f),
                Friend("🐥", -260, Pose.Stand, 1.1f, -110).Does(Pose.Cheer, 2.2f),
                Pic("large banana", -230, -110, 860).Turned(60).Floating().Wobbles(5, 1),
                Pic("scenery/swell", -200, -470, 2500).Floating(),
                .. Bath(Color.Yellow, 610, 1.25f),
            ])),
            ("Green", "The frog is green.", Page(Place.Forest,
            [
                .. Bath(Color.Green, -610, 1),
                Friend("🐸", 260, Pose.Sit, 1.9f, -480).Does(Pose.Cheer, 1.2f),
                Pic("🍏", 260, 390, 210).Floating().Bobs(0, 50, 1.2f),
                Pic("🍀", 800, -250, 460).Floating().Wobbles(10, 2.8f),
            ])),
            ("Purple", "The grapes are purple.", Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Pic("💜", -640, 210, 240).Floating().Bobs(0, 50, 2.8f),
                Cord("#7A4FB8", 7, new(-250, 20), new(-290, -150)),
                Cord("#7A4FB8", 7, new(-110, 20), new(-90, -150)),
                Friend("mouse", -190, Pose.Wave, .55f, -190),
                Pic("🍆", -190, -210, 380).Turned(45).Floating(),
                Pic("🍇", -190, 200, 600).Floating().Wobbles(6, 1),
                .. Bath(Color.Purple, 560, 1.4f),
            ])),
        ];
        // The script shows the colour's word for a second and then this line. It takes the word
        // from its own list, so the colours above must keep that order.
        part.contentList = [.. colours.Select(c => c.Line)];
        // One clip speaks both word and line, such as "Red. The apple is red.", so the change of
        // text on the screen happens while it plays.
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        return On(Place.Hills, Scene(part, colours.Select(c => c.Page))).In(Mood.Evening);
    }

    // Fox jumps into a puddle of paint, and comes up in its colour.
    static IEnumerable<Node> Bath(Color colour, float x, float size)
    {
        // A larger Fox stands lower, as if nearer: at size 1 he is on the ground line, at 1.25 he
        // is 65 below it.
        var y = Ground - (size - 1) * 260;
        // The one who jumps in and the one who comes out are two nodes; this gives them the same
        // place and size.
        Node Fox(Pose pose) => Friend("fox", x, pose, size, y);
        // Fox is up at .3 and gone into the puddle at .55, when the splash sounds and seven drops
        // fly up, the middle one highest. The coloured Fox comes at .8, before the last drops
        // leave at 1.2, so they help to hide the exchange.
        return
        [
            Oval(x, y + 5, 480 * size, 100 * size, colour.Lighter(.15f), colour.Darker(.12f)),
            Pill("gleam", x - 110 * size, y + 24 * size, 120, 14, Color.White.Fade(.5f)),
            Fox(Pose.Jump).Moves(x, y + 120, 0, .3f).Moves(x, y - 60, .3f, .25f).Leaves(.55f),
            .. SideBySide(7, 1).Select(i => Oval(x, y + 30, 46, 46, colour.Lighter(.15f), colour.Darker(.1f)).Comes(.55f)
                .Moves(x + i * 90 * size, y + 330 - Math.Abs(i) * 70, .55f, .3f).Moves(x + i * 110 * size, y, .85f, .35f).Leaves(1.2f)),
            Fox(Pose.Cheer).Dressed(colour).Feels(Feeling.Laughs).Looks(x < 0 ? 8 : -8).Comes(.8f).Sounds("fx:splash", .55f),
        ];
    }

    static Node Hopping(Sprite thing, float x, float size, float at)
    {
        var foot = Ground + size * .46f;
        // The second hop starts .4 seconds after the first and is less than half as high, like a
        // bounce that dies away.
        return Pic(thing, x, foot, size).Bobs(0, 110, at, .2f).Bobs(0, 50, at + .4f, .15f);
    }

    /// <summary>
    /// In the order of the sections, not of the balloons. The script's table begins with 1, 3, 5,
    /// so blue, yellow and orange must have these indices in Balloons.Colours.
    /// </summary>
    static readonly string[] pops =
    [
        "Pop the blue balloon.",
        "Pop the yellow balloon.",
        "Pop the orange balloon.",
        "Pop the red balloon.",
        "Pop the green balloon.",
        "Pop the purple balloon.",
    ];

    public Node V6()
    {
        var part = new C1_L01_V6();
        Tell(part, pops);
        var scene = Scene(part, new Backdrop(Place.Park), Drifting("☁️", -300, 420, 150));
        // Six balloons from -400 to 835, at heights of 60 and 210 in turn. The index goes to the
        // callback, which compares it with the right one for the section.
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour,
            -400 + i * 247, i % 2 * 150 + 60, part.buttonCallBack, i, size: 235)))];
        scene.Add(part.catches = Friend("fox", -740, Pose.Hold));
        // They pile up in his arms, until he can't look over them.
        (Sprite Gift, float X, float Y)[] gifts = [("🐳", -75, 0), ("🍌", 0, -6), ("🥕", 75, 0), ("🍎", -38, 85), ("🐸", 38, 85), ("🍇", 38, 85)];
        // Sorted by section, so the blue whale comes first. Each group stands where its gift will
        // rest; the script sets the picture inside, child 0, at the popped balloon and lets it
        // fall back to the group's zero point.
        part.gifts = [.. gifts.Select(g => scene.Add(Later(Group(g.Gift.Name == "🐸" ? "hops away" : "gift",
            -740 + g.X, -150 + g.Y, 0, 0,
            Pic(g.Gift, 0, 0, 130)))))];
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        // Six lines name a balloon. The seventh is heard only when all six were popped, for then
        // sectionNo has gone on to 6.
        Tell(part,
            "Quick! Pop the blue one!",
            "Now pop the yellow one!",
            "Orange! Do you see it?",
            "Where is the red one? Pop!",
            "Green, green, green! Pop it!",
            "One more! The purple one!",
            "Well done! You popped them all!");
        var scene = Scene(part, new Backdrop(Place.Mountains));
        // The place doesn't matter here: before play starts, the script puts every balloon in its
        // lane below the screen.
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i)))];
        scene.Add(part.pin = Pin());
        // Index 0 puts the friends behind the balloons. At 830 to either side they also stand
        // outside the lanes, whose middles reach only to 580.
        scene.Add(Friend("pip", -830, Pose.PointUp, .7f), 0);
        scene.Add(Friend("fox", 830, Pose.Jump, .7f), 0);
        // The script looks for this picture under the name "page" and shows it when the score
        // reaches six; a new game hides it again. It is added last so that it covers the balloons.
        scene.Add(Later(Page(Place.Party,
            new Confetti(),
            Friend("fox", -560, Pose.Dance, 1.1f),
            Big("🏆", 0, -60, 520),
            Friend("pip", 560, Pose.Dance, 1.2f))));
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L01_V8();
        // Hearts are balloons, and fly away.
        static Node Heart(Sprite heart, float x, float y)
        {
            // Called twice, because the resting heart and the one that flies away are separate
            // nodes.
            Node Full() => AsOne(Flat("string", x, y - 120, 5, 130, Color.SoftInk, 2), Pic(heart, x, y, 155));
            return Spot("", x, y, 155, 160, Full(), Full().Moves(60, 900, .1f, 1.6f));
        }
        static Node Car(Sprite car, float x) => Spot("",
            car, x, -35, 230,
            there => there.Moves(1300, -35, .1f, 1.1f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f));
        static Node Food(Sprite food, float x, float y) => Spot("",
            food, x, y, 165,
            there => there.Bobs(0, 90, .1f).Wobbles(18, .1f).Bobs(0, 60, .8f));
        // The closed book leaves at the very moment the open one comes, so it seems to open.
        static Node Book(Sprite book, float x) => Spot("", book, x, -245, 170, there => AsOne(there.Leaves(.3f), Pic("📖", x, -235, 230).Comes(.3f)));
        // In the order that the script knows.
        Node[] things =
        [
            Heart("💙", -370, 300),
            Book("📕", 420),
            Food("🍏", -330, -255),
            Food("🍎", 10, -260),
            Car("🚙", -60),
            Food("🍌", 800, 205),
            Heart("💜", -140, 340),
            Book("📘", 610),
            Car("🚗", 280),
            Heart("🧡", 90, 290),
            Heart("💛", 310, 335),
            Heart("❤️", 530, 290),
            Book("📗", 800),
            Food("🍇", -160, -250),
        ];
        // Question and answer meet by position: the first asks for the red apple, and the script's
        // first answer is 3, its index in things. Four things are never asked for and only tempt:
        // the red book, the blue book, the red car and the red heart.
        part.problems =
        [
            Ask("Hello, red apple! Where are you?"),
            Ask("I like yellow bananas. Do you?"),
            Ask("Is there a blue heart? Touch it!"),
            Ask("And a yellow heart? Find it!"),
            Ask("This apple is green. Where is it?"),
            Ask("Purple grapes, please!"),
            Ask("Beep, beep! Where is the blue car?"),
            Ask("Fox likes the orange heart."),
            Ask("Pip likes the purple heart."),
            Ask("Last one! The book is green."),
        ];
        // The cards wait unseen until the script shows its pictures, one every .1 seconds. For
        // fourteen that takes 1.4 seconds, and half a second later the questions can begin.
        return On(Place.Beach, WithCounter(Scene(part,
        [
            .. things.Select((thing, i) => Later($"card {i}", thing.Calls(part.buttonCallBack, i))),
            Scattered.Behind(
                Oval(300, -470, 1900, 800, "#FFE9B8", "#F3CB85"),
                Pic("🌴", 800, 100, 560),
                Flat("towel", -160, -300, 560, 110, "#F4636A", 40),
                Flat("stripe", -160, -300, 560, 30, "#FFF3DC", 0)),
            Host(),
        ]), part, Grows.Ship));
    }
}
