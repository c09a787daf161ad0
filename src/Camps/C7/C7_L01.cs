using System.Runtime.CompilerServices;
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

/// <summary>Five in one bathroom, and two parents who can't open their eyes: Mum paints her nose, and in the end each drinks the other's cup.</summary>
public sealed partial class C7_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Mum's morning, Dad's morning", "☕");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Kitchen,
        Place.Bathroom,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Bathroom,
        Place.Bathroom,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["pip", "pip", "mei", "jun", "mei", "mei", "pip", "pip"];

    public override Word[] Words =>
    [
        new("have a shower", "🚿", "When you have a shower, you stand under warm rain.", "What do you do when you are dirty from head to foot?"),
        new("shave", Shave, "First the foam, then the razor.", "Dad has a beard like a hedgehog. What must he do?"),
        new("lipstick", "💄", "It's small, it's red, and it's for your mouth.", "Mum paints her nose with it. Oh no!"),
        new("always", Always, "Seven days, seven ticks.", "Jun eats an egg every day. Which word is that?"),
        new("never", Never, "Not on Monday, not on Sunday, not one day!", "Do fish wear shoes? Which word is right?"),
    ];

    public override Phrase[] Phrases => ["Mum always drinks tea.", "Dad never drinks tea."];

    public override Phrase[] Tale => ["Pip stays the night with Mei and her brother Jun.", "In the morning Mum and Dad are so sleepy that they take each other's cup!"];

    const string Slice = "slice for dad", JamSlice = "slice with red jam", Moustache = "jam moustache";

    [ModuleInitializer]
    internal static void PaintBreakfast()
    {
        const string bread = "M 90 220 Q 10 90 150 70 H 362 Q 502 90 422 220 V 430 Q 422 460 390 460 H 122 Q 90 460 90 430 Z";
        foreach (var name in new[] { Slice, JamSlice })
            Sprite.Paint(name, 512, canvas =>
            {
                Drawn.Fill(canvas, bread, "#FFE9BF", "#F6D08F");
                Drawn.Line(canvas, bread, "#B9743A", 26);
                if (name == JamSlice) Drawn.Fill(canvas, "M 130 210 Q 80 120 170 112 H 350 Q 430 120 382 210 V 350 Q 360 420 330 380 Q 290 350 260 400 Q 220 440 190 390 Q 130 410 130 350 Z", "#FF4F6E", "#C9183F");
            });
        Sprite.Paint(Moustache, 512, canvas =>
            Drawn.Fill(canvas, "M 256 200 Q 330 140 410 200 Q 450 240 500 220 Q 480 330 380 320 Q 300 320 256 270 Q 212 320 132 320 Q 32 330 12 220 Q 62 240 102 200 Q 182 140 256 200 Z", "#FF4F6E", "#C9183F"));
    }

    // The bathroom from outside.
    static Node[] Door(float x) =>
    [
        Scenic.Box(x + 520, 120, 1500, 960, 10, "#FFF1DC", "#F3DDBB"), Scenic.Box(x + 520, -345, 1500, 34, 4, "#FFFFFF", "#E4D4BA"),
        Flat("frame", x, -25, 400, 660, "#A9704A", 24),
        Flat("door", x, -35, 350, 620, "#E0A878", 18),
        Flat("panel", x, 110, 260, 220, "#D19562", 14),
        Flat("panel", x, -180, 260, 220, "#D19562", 14),
        Pic("🛁", x, 110, 170),
        Pill("handle", x + 145, -40, 34, 34, Color.Yellow),
    ];

    // The tiles of the bathroom are behind it.
    static Node[] OpenDoor(float x) =>
    [
        Flat("frame", x, 30, 560, 770, "#A9704A", 24),
        Flat("tiles", x, 20, 500, 710, "#CDEBFA", 8),
        .. Enumerable.Range(0, 6).Select(i => Flat("joint", x, 300 - i * 110, 500, 6, Color.White, 0)),
        .. SideBySide(4, 125).Select(aside => Flat("joint", x + aside, 20, 6, 710, Color.White, 0)),
        Flat("step", x, -345, 560, 30, "#C98E5C", 6),
    ];

    static Node[] Steam(float x) =>
    [
        .. Enumerable.Range(0, 6).Select(i => Pic("smoke", x - 130 + i * 50, 240, 150 + i % 2 * 40)
            .Comes(.2f + i * .35f).Moves(x - 260 + i * 110, 420, .3f + i * .35f, 3)),
        Pic("🎵", x + 230, 120, 120).Moves(x + 330, 300, .4f, 3),
        Pic("🎶", x + 220, -40, 120).Moves(x + 420, 120, 1.2f, 3),
    ];

    static Node Counter(params IEnumerable<Node> with) => Group("breakfast table", 0, 0, 0, 0, [Table(0, Ground, 1180, 250, "#8FC7E8"), .. with]);

    public Node V1() => Story(
        ([("pip", "Good morning, Mei! What a soft bed!")],
            Page(Place.Bedroom,
                Pic("🛏️", -330, -70, 820),
                Friend("pip", -250, Pose.Jump, 1, -130),
                Friend("mei", 560, Pose.WakeUp, 1.15f))),
        ([("mei tired", "Shh! Mum and Dad are still asleep.")],
            Page(Place.Bedroom,
                Friend("mum", -490, Pose.SleepInBed, .8f, -300),
                Friend("dad", 490, Pose.SleepInBed, .8f, -300),
                Friend("mei", 0, Pose.Hush, .95f, -400))),
        ([("jun", "No, they aren't. Dad always has a shower first.")],
            Page(Place.LivingRoom,
            [
                .. Door(260),
                .. Steam(260),
                Friend("jun", -260, Pose.Listen, 1.15f).FacingRight(),
                Friend("pip", -640, Pose.Ears),
            ])),
        ([("mum", "Dad! There are five of us, and one bathroom!"), ("dad", "One minute! I'm shaving!")],
            Page(Place.LivingRoom,
            [
                .. OpenDoor(560),
                Friend("dad", 560, Pose.Hold, .95f, -320, holds: "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f),
                Friend("mum", 60, Pose.Explain, 1.05f).FacingRight().Feels(Feeling.Tired).Uncombed(),
                Friend("jun", -290, Pose.Hold, .95f, holds: "towel"),
                Friend("mei", -540, Pose.Hold, .95f, holds: "🪥"),
                Friend("pip", -780, Pose.Hold, .95f, holds: "rubber-duck"),
            ])),
        ([("pip surprised", "Help! There's a snowman in the bathroom!")],
            Page(Place.Bathroom,
                Friend("dad", 330, Pose.Wave, 1.1f).OnFace(Pic(Foam, 0, 0, 0), .1f, 1.02f),
                Friend("pip", -420, Pose.Run, 1.25f).Moves(-620, Ground, .3f, .8f).Feels(Feeling.Scared))),
        ([("mum tired", "I never shave. I only need my lipstick.")],
            View(new(Place.Bathroom), 1.5f, 480, -150,
                Friend("mum", 180, Pose.Think, 1.12f).OnFace(Pic("💄", 0, 0, 0), .5f, .42f).Uncombed().Painted(.13f, 2.4f))),
        ([("mei", "Mum, that's your nose!"), ("mum", "Oh! Again, please.")],
            Page(Place.Bathroom,
                Friend("mei", -420, Pose.Laugh, 1.2f),
                Friend("mum", 260, Pose.Think, 1.2f).OnFace(Pic("💄", 0, 0, 0), .5f, .42f).Feels(Feeling.Happy).Uncombed().Painted(.13f).Painted(.31f, 2.8f))),
        ([("mei", "Mum always drinks tea. Dad never drinks tea.")],
            Page(Place.Kitchen,
                Friend("mum", -250, Pose.Stand, 1.05f).Feels(Feeling.Tired).Painted(.31f),
                Friend("dad", 330, Pose.Refuse).Feels(Feeling.Tired).Uncombed(),
                Counter(Pic(Tea, -250, 0, 210).Comes(.5f), Pic(Coffee, 330, 0, 210).Comes(2.4f)),
                Friend("mei", -740, Pose.Point, 1.1f))),
        ([("mum", "Mmm, my tea!")],
            Page(Place.Kitchen,
                Friend("mum", -330, Pose.Stand, 1.05f).Feels(Feeling.Asleep).Painted(.31f),
                Friend("dad", 330, Pose.Stand).Feels(Feeling.Asleep).Uncombed(),
                // The cat has plans with the cups.
                Friend("🐈", 0, Pose.Sit, .8f, -100).Floating().Meant(),
                Counter(Pic(Tea, -330, -10, 210).Moves(130, -10, .3f, 1.4f), Pic(Coffee, 330, -10, 210).Moves(-130, -10, .3f, 1.4f)))),
        ([("pip worried", "Wait! Those are the wrong cups!")],
            Page(Place.Kitchen,
                Friend("mum", -330, Pose.Stand, 1.05f).Feels(Feeling.Asleep).Painted(.31f),
                Friend("dad", 330, Pose.Stand).Feels(Feeling.Asleep).Uncombed(),
                Counter(Pic(Coffee, -330, -10, 220), Pic(Tea, 330, -10, 220)),
                Friend("pip", -740, Pose.Jump, 1.15f))),
        ([("mum surprised", "This is coffee!"), ("dad surprised", "And this is tea!")],
            Page(Place.Kitchen,
                Friend("mum", -300, Pose.Hold, 1.15f, holds: Coffee).Uncombed().Feels(Feeling.Surprised).Painted(.31f),
                Friend("dad", 330, Pose.Hold, 1.1f, holds: Tea).Uncombed().Feels(Feeling.Surprised),
                Pic("⚡", -600, 330, 190).Floating().Comes(.5f),
                Pic("⚡", 640, 330, 190).Floating().Comes(2))),
        ([("jun", "Dad, you never wear lipstick!"), ("dad shy", "Of course not. Why?")],
            Page(Place.Kitchen,
                Friend("jun", -640, Pose.Laugh, 1.1f),
                Friend("dad", -100, Pose.Hold, 1.1f, holds: Tea).Painted(.3f),
                Friend("mum", 520, Pose.Laugh, 1.05f))));

    // The outer two are Mum's, the inner two Dad's.
    public Node V2() => LookFirst.ThenTap(new C7_L01_V2().Opens("Four photos of one morning! Help me to find the right one."),
        Place.Kitchen, [], [],
        [
            Photo("Mum with tea", -705, "mum", Tea, mum => [mum(Pose.Drink), Pic("❤️", 120, 200, 110).Comes(.3f)]),
            Photo("Dad with coffee", -235, "dad", Coffee, dad => [dad(Pose.Drink), Pic("💪", 130, 190, 120).Comes(.5f)]),
            Photo("Dad with tea", 235, "dad", Tea, dad => [dad(Pose.Hold).Painted().Feels(Feeling.Surprised), Pic("❓", 140, 200, 110).Comes(.3f)]),
            Photo("Mum with coffee", 705, "mum", Coffee, mum => [mum(Pose.Hold).Feels(Feeling.Surprised).Trembles(.1f), Pic("⚡", 150, 190, 120).Comes(.2f), Pic("⚡", -150, 190, 120).Comes(.5f)]),
        ],
        Ask("It's eight o'clock. What is always in Mum's cup?",
            "Mum with tea", "Smell it! Mum never drinks coffee.").Reply("Yes. Mum always drinks tea with a little milk."),
        Ask("Dad wants his own hot drink.", "Dad with coffee",
            "There's a tea bag in it, and Dad never drinks tea!").Reply("Right. It's black and strong."),
        Ask("Mum is too sleepy today. She takes Dad's cup.", "Mum with coffee", "That one is her own.").Reply("Now she can't sleep till Friday!"),
        Ask("Dad has a red mouth. Whose cup is he holding?",
            "Dad with tea", "There's no lipstick on his own cup.").Reply("Yes! Mum's lipstick is on it."));

    static Node Photo(string name, float x, string who, Sprite cup, Func<Func<Pose, Node>, IEnumerable<IPiece?>> found)
    {
        // Face and cup are near, and the wall has the colour of the cup.
        Node Person(Pose pose) => Friend(who, 0, pose, who == "mum" ? .8f : .75f, -330, cup).Floating();
        Node Near() => Friend(who, 0, Pose.Stand, who == "mum" ? 1.05f : 1, -490).Floating().Feels(name switch { "Mum with tea" => Feeling.Happy, "Dad with coffee" => Feeling.Tired, _ => Feeling.Asleep });
        Node Seen(IEnumerable<IPiece?> there) => Group("photo", 0, 30, 410, 500, [new Mask { Radius = 20 }, Flat("wall", 0, 0, 410, 500, name.EndsWith("tea", StringComparison.Ordinal) ? "#FFE3A1" : "#A9C8F5", 0), .. there]);
        var spot = Spot(name, 0, 0, 450, 590, Seen([name == "Dad with tea" ? Near().Painted() : Near(), Pic(cup, 0, -175, 230).Floating()]), Seen(found(Person)));
        spot.Add(Scenic.Box(0, 0, 450, 590, 30, Color.White, "#EEF3FA"), 0);
        return spot.At(x, 20);
    }

    // So the morning sounds from outside, and so it looks behind the door.
    static Node Sings => Page(Place.Bathroom, Shower("dad", 0, Feeling.Sings));

    // Warm rain from above.
    static Node[] Shower(string who, float x, Feeling feeling) =>
    [
        Scenic.Box(x, 60, 560, 900, 30, "#D9F1FFB0", "#BFE3F7B0"), Scenic.Oval(x, -385, 560, 110, "#FFFFFF", "#C6DCEA"),
        Friend(who, x, feeling == Feeling.Sings ? Pose.Sing : Pose.Shoulders, .95f, -385).Wears(Clothes.Bathing).Feels(feeling).Floating().Meant(),
        Pic("🚿", x + 20, 440, 250).Floating(), .. Drops(x), Pic("🫧", x - 230, -60, 210).Floating(), Pic("🫧", x + 230, 60, 190).Floating(),
    ];

    static Node WashesAtNight => Page(new Backdrop(Place.Bathroom, Mood.Night),
        [Pic("🌙", 66, 245, 130), .. Shower("mum", -330, Feeling.Tired)]);

    static Node Bathes => Page(Place.Garden, [Friend("pip", 0, Pose.Cheer, 1.2f, -170), Pic("bird bath", 0, -130, 620), .. Drops(0)]);

    static Node[] OnTheBasin(Sprite thing) => [Furniture("basin", -160, -420, 1.5f), Pic(Lies(thing), -160, 0, 420).Floating()];

    static Node RunsFromTheComb => Page(Place.Bathroom, Friend("jun", 500, Pose.Run, 1.25f).Walks(-420, .2f), Pic("🪮", 660, -190, 330).Moves(460, -190, .4f, 1));

    public Node V3()
    {
        (string Line, string Who, string Reply, Node Clue, Node Then)[] asked =
        [
            ("Listen! There is a concert behind the door.", "Dad", "He only knows one song.",
                Page(Place.LivingRoom, [.. Door(0), .. Steam(0), Friend("jun", -480, Pose.Listen, 1.1f).FacingRight()]), Sings),
            ("This comb is always dry and clean. Whose is it?", "Jun", "Poor comb! It's bored.",
                View(new(Place.Bathroom), 1.2f, 0, 0, OnTheBasin("🪮")), RunsFromTheComb),
            ("Who washes when the moon is up?", "Mum", "Good night, Mum. Sleep well!",
                Page(new Backdrop(Place.Garden, Mood.Night), Pic("🌙", -160, 160, 460)), WashesAtNight),
            ("Who washes in this?", "Pip", "Splash! Now the bird bath is empty.",
                Page(Place.Garden, Pic("bird bath", 0, -130, 620)), Bathes),
            ("Who needs this for his face?", "Dad", "He shaves every day, on Sundays, too.",
                View(new(Place.Bathroom), 1.2f, 0, 0, OnTheBasin("🪒")), Page(Place.Bathroom, Friend("dad", -160, Pose.Hold, 1.05f, holds: "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f))),
        ];
        string[] family = ["Mum", "Dad", "Jun", "Pip"];
        Node[] names = [.. family.Select((name, i) => AnswerButton(name,
            760, 300 - i * 176, 350, 156, i % 2 == 0 ? Color.Blue : Color.Orange,
            name.ToLowerInvariant() switch { "mum" => "👩🏻", "dad" => "👨🏻", "jun" => "👦🏻", _ => "🐥" }))];
        var part = new C7_L01_V3
        {
            quizItemsList = [.. asked.Select(a => Group("picture", 0, 0, World.Width, World.Height, a.Clue, Later("right", a.Then.With(new GivesWay { answers = names }))))],
        };
        return LookFirst.ThenTap(part, Place.Bathroom,
            [
                ("dad sings", "I have a shower, and I always sing.", Sings),
                ("mum tired", "I have a shower at night. In the morning I want to sleep.", WashesAtNight),
                ("jun", "Comb my hair? Never! I have no time.", RunsFromTheComb),
                ("pip shy", "I never have a shower. I have a bird bath.", Bathes),
            ],
            [],
            names,
            [.. asked.Select(a => Ask(a.Line, a.Who, "No, somebody else. Listen again!").Reply(a.Reply))]);
    }

    static IEnumerable<Node> Drops(float x) => Enumerable.Range(0, 7).Select(i =>
        Pic("💧", x - 150 + i * 50, 330, 60).Comes(i * .2f).Moves(x - 200 + i * 66, -250, i * .2f, 1.4f));

    // Who waits for it eats it.
    public Node V5()
    {
        const float table = -110;
        (string Name, float X)[] dishes = [("pan", -740), ("plate", -420), ("cup", 420), ("bowl", 740)];
        float X(string dish) => dishes.First(d => d.Name == dish).X;
        Node In(string dish, Sprite what, float up = 20, float size = 190) => Pic(what, X(dish), table + 115 + up * 1.3f, size * 1.35f);
        (string Who, string Line, string Answer, string First, string Then, Node[] AfterOne, Node[] AfterTwo, Sprite Eats)[] orders =
        [
            ("mum",
                "Mum would like an egg. First the pan, then the plate!", "egg,pan,egg,plate", "Sss! It's hot.",
                "One egg with a yellow eye.",
                [In("pan", "fried egg", 0, 150)],
                [In("plate", "fried egg", 10, 170)],
                "🍳"),
            ("mum",
                "Make Mum's tea. First the tea bag, then the hot water.", "tea bag,cup,teapot,cup", "It's sleeping in the cup.",
                "Now it's swimming!",
                [In("cup", "tea bag", 70, 120)],
                [In("cup", Tea, 30, 230)],
                Tea),
            ("jun",
                "Jun wants cornflakes first and then milk.", "cornflakes,bowl,milk,bowl", "Crunch! That's a mountain.",
                "Stop! It always runs over.",
                [In("bowl", "cornflakes", 40, 210)],
                [In("bowl", "cornflakes", 40, 210), In("bowl", "💦", 120, 170), In("bowl", "💧", -60, 90)],
                "🥣"),
            ("dad",
                "Dad is in a hurry. First the bread, then the jam.", "bread,plate,jam,plate", "A big slice.",
                "And a red moustache for Dad!",
                [Lying(In("plate", Slice, -30, 200))],
                [Lying(In("plate", JamSlice, -30, 200))],
                JamSlice),
        ];
        // The egg goes to two places.
        var part = new C7_L01_V5
        {
            needShowDraggedItem = true,
            quizItemsList = [.. orders.Select((o, q) =>
            {
                var size = o.Who == "jun" ? 1.45f : 1.3f;
                var waits = Behind(Friend(o.Who, 0, Pose.Clap, size, table).Feels(Feeling.Hungry));
                var eats = Behind(Friend(o.Who, 0, Pose.Eat, size, table, o.Eats).Feels(Feeling.Yummy));
                if (o.Who == "dad") eats.OnFace(Pic(Moustache, 0, 0, 0), .84f, .32f);
                return Group("order", 0, 0, 0, 0, new Animator
                    {
                        First = "-",
                        Motions = [Turn($"{q}-0", ("one", 1)), Turn($"{q}-1", ("one", 0), ("two", 1), ("waits", 0))],
                    },
                    Named("waits", AsOne(waits)),
                    Later(Group("one", 0, 0, 0, 0, o.AfterOne)),
                    Later(Group("two", 0, 0, 0, 0, [eats, .. o.Who == "jun" ? o.AfterTwo : []])));
            })],
        };
        Node Dish(string name) => LookFirst.Goal(name,
            X(name),
            table + 95, 320, 300,
            Pic(name switch { "pan" => "frying-pan", "plate" => "🍽️", "cup" => YellowCup, _ => "plain-bowl" }, 0, 15, 320),
            AsOne());
        var scene = LookFirst.ThenDrag(part, Place.Kitchen, [],
            [("egg", "🥚"), ("tea bag", "tea bag"), ("teapot", "🫖"), ("cornflakes", "cornflakes"), ("milk", "🥛"), ("bread", "🍞"), ("jam", "jam")],
            [Flat("table", 0, -250, 1960, 300, "#E0A878", 0), Flat("edge", 0, table, 1960, 40, "#F0C090", 0)],
            [.. dishes.Select(d => Dish(d.Name))],
            [.. orders.Select(o => Ask(o.Line, o.Answer, o.Then).Reply(o.First))]);
        // What comes into the dishes lies before them.
        foreach (var order in part.quizItemsList) part.quizPanel!.Add(order, part.slotItemsList[^1]!.Index + 1);
        return scene;

        // The table hides their legs.
        static Node Behind(Node who) => who.InAHole(500 - 580 * 500 / who.Height).Meant();

        static Node Lying(Node slice)
        {
            slice.Scale = new(1, .5f);
            return slice;
        }

        static Motion Turn(string name, params (string Child, int Shown)[] changes) =>
            new() { Name = name, Length = .1f, Tracks = [.. changes.Select(c => Track.Of(c.Child, Moves.Shown, (0, c.Shown)))] };
    }

    public Node V6() => Song("mei", "rag",
        ("Dad always has a shower,",
            Page(Place.Bathroom,
            [
                .. Shower("dad", 260, Feeling.Sings),
                Friend("mei", -480, Pose.Dance, 1.1f),
            ])),
        ("He sings for half an hour!",
            Page(Place.Bathroom,
            [
                Clock(7, 30, -330, 355, 250),
                Friend("dad", 200, Pose.Sing, 1.1f),
                Friend("pip", -560, Pose.Ears, 1.1f),
                Friend("jun", 680, Pose.Ears, 1.1f),
            ])),
        ("Mum always drinks her tea", Page(Place.Kitchen, Friend("mum", 240, Pose.Drink, 1.15f, holds: Tea), Friend("mei", -420, Pose.Point, 1.15f))),
        ("And keeps a drop for me!",
            Page(Place.Kitchen,
                Friend("mei", 0, Pose.Hold, 1.5f, holds: "🥄"),
                Pic("💧", 20, 330, 100).Moves(10, 60, .6f, 1),
                Pic(Tea, 560, -130, 380))),
        ("Dad never combs his hair,",
            Page(Place.Bathroom,
                Friend("dad", 0, Pose.Stand, .98f).Uncombed(),
                Friend("mei", 560, Pose.Point, 1.1f),
                Pic("🪮", 330, -30, 270).Turns(20, .2f, .5f).Turns(-20, .9f, .5f))),
        ("He looks just like a bear!",
            Page(Place.Bathroom,
                Friend("dad", 220, Pose.Stand, .98f).Uncombed(),
                Friend("bear", -300, Pose.Stand, 1.05f).Uncombed("#6B4632"),
                Friend("mei", 680, Pose.Laugh))));

    public Node V7()
    {
        (string Name, Sprite Picture, string Mum, string Dad)[] things =
        [
            ("towel", "towel", "Thank you, I'm dry.", "I have one already."),
            ("razor", "🪒", "Me? I have no beard!", "Careful! Not now."),
            ("lipstick", PictureOf("lipstick"), "Yes, it's mine, but not now.", "Never again, thank you!"),
            ("comb", "🪮", "My hair is fine, I think.", "My hair can wait."),
            ("tea", Tea, "That's for later.", "Help! That's Mum's."),
            ("coffee", Coffee, "Oh no, not again!", "Good idea, but first the other thing."),
        ];
        Node[] shelves = [.. new[] { 40, -280 }.Select(y => Scenic.Box(390, y, 1020, 34, 14, "#E0A878", "#B97B4B"))];
        Node[] cards = [.. things.Select((t, i) => Findable(t.Name, t.Picture, 90 + i % 3 * 300, i < 3 ? 165 : -155, 280))];
        Node Asks(Node before, Node after) => Group("who", 0, 0, World.Width, World.Height,
            before,
            Later("right", AsOne(new Follows { before = before }, new GivesWay { answers = [.. cards, .. shelves] }, Group("then", 0, 0, World.Width, World.Height, after))));
        static Node Mum(Pose pose = Pose.Stand, Sprite? holds = null) => Friend("mum", -480, pose, 1.1f, holds: holds);
        static Node Dad(Pose pose = Pose.Stand, Sprite? holds = null) => Friend("dad", -480, pose, 1.02f, holds: holds);
        (string Who, string Line, string Thing, string Reply, Node Before, Node After)[] asked =
        [
            ("mum",
                "Brrr! I'm wet. I need something big and soft.", "towel", "Ah, that's better.",
                AsOne([Mum(Pose.Shoulders).Feels(Feeling.Scared), .. Drops(-480)]),
                Close(Place.Bathroom, Friend("mum", -330, Pose.Hold, 1.3f, holds: "towel").Feels(Feeling.Happy), Pic("rubber-duck", 430, -110, 560))),
            ("dad",
                "I can't go to work with this white beard!", "razor", "Now I can shave.",
                Dad(Pose.Shoulders).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f),
                Close(Place.Bathroom, Friend("dad", -330, Pose.Hold, 1.2f, holds: "🪒").Feels(Feeling.Happy), Friend("pip", 430, Pose.Shrug, 1.35f).OnFace(Pic(Foam, 0, 0, 0), .1f, 1.02f))),
            ("mum",
                "I want a red mouth, not a red nose.", "lipstick", "One, two … perfect!",
                Mum().Painted(.13f),
                Close(Place.Bathroom, Friend("mum", -330, Pose.Think, 1.3f).OnFace(Pic("💄", 0, 0, 0), .5f, .42f).Feels(Feeling.Content).Painted(), Friend("mei", 430, Pose.Clap, 1.2f))),
            ("dad", "I can't open my eyes. I need my black drink.", "coffee", "Good morning, world!", Dad().Feels(Feeling.Asleep), Close(Place.Hills, Pic("🌞", -530, 230, 400).Floating(), Friend("dad", 130, Pose.Hold, 1.25f, holds: Coffee).Feels(Feeling.Happy), Friend("🐓", 660, Pose.Ears, .9f))),
            ("dad",
                "My hair looks like a bird's nest!", "comb", "Sorry, little bird.",
                Dad().Feels(Feeling.Worried).Uncombed().OnFace(Pic("🐦", 0, 0, 0), -.62f, .34f),
                Close(Place.Bathroom, Friend("dad", -330, Pose.Comb, 1.2f), Pic("🐦", 330, 130, 430).Floating().Moves(430, 200, .2f, 1), Pic("🧳", 430, -200, 330))),
            ("mum", "Now I can sit down with my yellow cup.", "tea", "The best minute of the day.", Mum(Pose.Clap), Close(Place.Garden, Friend("mum", -260, Pose.Drink, 1.3f, holds: Tea), Friend("🐈", 400, Pose.Sleep, 1.3f))),
        ];
        var part = new C7_L01_V7
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = [.. asked.Select(a => Asks(a.Before, a.After))],
            clickMotherWrongContents = [.. things.Select(t => t.Mum)],
            clickMotherWrongClips = Spoken(things.Select(t => t.Mum), "mum"),
            clickFatherWrongContents = [.. things.Select(t => t.Dad)],
            clickFatherWrongClips = Spoken(things.Select(t => t.Dad), "dad"),
        };
        var scene = LookFirst.ThenTap(part, Place.Bathroom, [], shelves, cards,
            [.. asked.Select(a => a.Who.Asks(a.Line, a.Thing).Reply(a.Reply, a.Who))]);
        foreach (var (question, who) in part.problems.Zip(asked)) question._answer += who.Who == "mum" ? ",100" : ",101";
        return scene;
    }
}
