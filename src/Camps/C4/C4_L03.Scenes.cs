namespace Kestova.Camps;

/// <summary>Bear has a sore foot, and a toy ambulance looks for him everywhere.</summary>
public sealed class C4_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where is the ambulance?", "🚑");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Hills,
        Place.Bedroom,
        Place.Hills,
        Place.Garden,
        Place.Meadow,
        Place.Playground,
        Place.Hills,
    ];

    public override string[] Hosts => ["mei", "fox", "pip", "jun", "panda", "mouse", "owl", "fox"];

    static readonly Word[] words =
    [
        new("in", "cat in", "The cat is in the basket.", "I can only see her head. Where is the cat?"),
        new("on", "cat on", "The cat is on the basket.", "She sits on it. Where is the cat?"),
        new("over", "cat over", "The cat is over the basket.", "She is flying! Where is the cat?"),
        new("ambulance", "🚑", "The ambulance is fast.", "Who comes when your foot is sore?"),
        new("hill", "hill", "We can run up the hill.", "It's green and high. What is it?"),
    ];

    public Node V1()
    {
        (string Name, string Line)[] cats =
        [
            ("cat on", "The cat is on the basket."),
            ("cat in", "The cat is in the basket."),
            ("cat under", "The cat is under the basket."),
            ("cat over", "The cat is over the basket. She can fly!"),
        ];
        const string guide = "So many cats! Now you can tap them.";
        var part = new C4_L03_V1
        {
            click_guide_str = guide, clickguide = Spoken(guide, "mei"), rightAudio = "fx:right",
            introSectionCount = cats.Length - 1, answerList = ["cat in", "cat over", "cat on", "cat under"],
        };
        Tell(part,
        [
            .. cats.Select(c => c.Line),
            "Tap the cat in the basket.",
            "Tap the cat over the basket.",
            "Tap the cat on the basket.",
            "And where is the cat under the basket?",
        ]);
        Node[] nodes = [.. cats.Zip(SideBySide(4, 365), (c, x) => Group(c.Name, 185 + x, 6, 345, 380,
            new Shape { Color = Color.Clear },
            RightMark(345, 380),
            Pic(c.Name, 0, -4, 350),
            WrongSign(200)).Calls(part.buttonCallBack))];
        nodes[0]["right"].Show();
        // Cats are found by their numbers, so the table comes last and stands behind them.
        var table = Table(200, Ground, 1520, 165);
        table.Lowered = true;
        return On(Place.Park, Scene(part, [.. nodes, Host(), table]));
    }

    // The ambulance stops beside what each word is brought to.
    public Node V2()
    {
        (string Word, string Place, string Line, string Asked, float X, float Y)[] stops =
        [
            ("on", "hill", "The ambulance is on the hill. But where is Bear?", "the hill", -640, 262),
            ("under", "bridge", "Now it's under the bridge. Bear isn't there.", "the bridge", -120, -62),
            ("in", "basket", "The ambulance is in the basket! Is Bear there? No!", "the basket", 350, 70),
            ("over", "tree", "Oh! It flies over the tree! Where are you, Bear?", "the tree", 600, 420),
        ];
        var ambulance = Pic("🚑", -800, -190, 190);
        var part = new C4_L03_V2
        {
            dragMode = ITemDragDropMode.Disable, dragNum = stops.Length, answerIdxs = [0, 1, 2, 3], driveSeconds = 1.2f,
            ambulance = ambulance,
            initPos = Group("home", -800, -190, 0, 0),
            targets = [.. stops.Select(s => Group($"stop {s.Place}", s.X, s.Y, 0, 0))],
            problems =
            [
                .. stops.Select(s => Ask(s.Line)),
                .. stops.Select(s => Ask($"Is Bear {Marked(s.Word)} {s.Asked}? Bring the word there!", $"{s.Word},{s.Place}")),
            ],
        };
        string[] cards = ["in", "on", "over", "under"];
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c })];
        part.dragItemList = [.. cards.Select(c => DragCard(c, 230, 120, longest: 5))];
        PlacesFor(part, [.. stops.Select((s, i) => Gap(s.Place, 220, 115).At(new[] { -640f, -120, 350, 740 }[i], -160))]);
        part.found = Later(Group("bear", 800, 400, 200, 250, new PopUp(), Pic("🎈", 70, 60, 110), Pic(Doing("bear", Pose.Cheer), 0, -60, 210)));
        return On(Place.Hills, Scene(part,
            Pic("hill", -640, 65, 420), Pic("bridge", -120, 40, 470), Pic("🌳", 740, 140, 430), ambulance, Pic("open basket", 350, -30, 310),
            part.initPos, Group("stops", 0, 0, 0, 0, part.targets), Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("words", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(4, 290), (card, x) => Home(card, x, -305))), part.found));
    }

    // On the bed, under it, and in the box beside it.
    public Node V3()
    {
        (string Name, Sprite Picture)[] toys = [("cat", "🐈‍⬛"), ("dog", "🐕"), ("teddy", "🧸"), ("ball", "⚽")];
        var part = new C4_L03_V3 { dragNum = 2 };
        part.problems =
        [
            Ask("The cat can be on the bed, or under the bed.", "cat,on,under"), Ask("The ball can be in the box, or on the bed.", "ball,in,on"),
            Ask("The cat is on the bed, and the dog is under it.", "cat,on,dog,under"),
            Ask("The ball is in the box, and the teddy is on the bed.", "ball,in,teddy,on"),
            Ask("The dog is on the bed! And the cat is in the box.", "dog,on,cat,in"),
            Ask("The teddy is under the bed, and the ball is on it.", "teddy,under,ball,on"),
        ];
        Things(part, toys, 175);
        PlacesFor(part, Spot("on", -120, 215), Spot("under", -120, -60), Spot("in", 660, 20));
        return On(Place.Room, Scene(part,
            Flat("head", -690, 40, 80, 500, "#B97B4B", 36), Flat("foot", 450, -35, 80, 350, "#B97B4B", 36),
            Flat("pillow", -530, 158, 250, 100, Color.White, 50), Flat("mattress", -120, 60, 1070, 70, Color.White, 24),
            Flat("blanket", 20, 92, 790, 110, "#58BFFF", 40),
            Flat("hem", -350, 92, 70, 110, "#BFE4FF", 30),
            Flat("board", -120, 18, 1090, 40, "#A36A3E", 16),
            Flat("box inside", 660, -60, 330, 90, "#8A5A33", 16),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Flat("flap", 480, -56, 120, 30, "#E8B982", 12).Tilted(24),
            Flat("flap", 840, -56, 120, 30, "#E8B982", 12).Tilted(-24),
            Flat("box", 660, -165, 350, 210, "#D9A06B", 18),
            Flat("tape", 660, -165, 60, 210, "#C08552", 0),
            Group("toys", 0, 0, 0,
                0,
                part.dragItemList.Select((t, i) => Home(t, -510 + i * 260, -265)))));
    }

    static Node Spot(string name, float x, float y)
    {
        var spot = Gap(name, 190, 190).At(x, y);
        // One sees through it where it is.
        spot.Get<Shape>()!.Color = Color.White.Fade(.4f);
        spot.Add(RightMark(190, 190));
        return spot;
    }

    // They are dragged without a card around them.
    static void Things(CardDragPart part, IReadOnlyList<(string Name, Sprite Picture)> things, float size)
    {
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, size, RightMark(size, size), WrongSign(size * .6f)))];
    }

    public Node V4() => Dialogue(
        ("bear sad sitontheground", "Ouch! My foot is sore!", "red foot at -395 -290 size .5, 🚑 at 1150 -280 size .5 goes"),
        ("jun listens", "Listen! Here comes the ambulance!", "🚑 comes at 120"),
        ("bear surprised", "It's so small! I can't get in.", "🚑 at -180, jun kneels at 300"),
        ("jun points", "Then sit on it!", "bear sits at -180, red foot goes, 🚑 becomes blue light at -180 -318 size .36"),
        ("bear scared sits at 420", "Whoa! It's rolling down the hill!", "🚑 at 420, jun surprised at -420"),
        ("jun scared runs at 60", "Look out! There's a river under the bridge!", "bear scared falls at 620, 🚑 goes, 💦 at 640 -250"),
        ("bear content sitontheground at 420", "Ahhh! My foot is fine in here.", "💦 goes, shallow water at 420 -165 size 1.7, jun at -420"),
        ("jun worried thinks", "But where is the ambulance?", "🚑 becomes 🚑 comes at 420 330 size .5, bear surprised stand"))
        .From(7, new(Place.River));

    public Node V5() => StagedIn(Staging.Pond, () => TapTheCard(words));

    // All cats and their ambulance come into one picture.
    public Node V6()
    {
        var said = words.Saying(
            ("hill", "What a high hill! Who wants to go up?"),
            ("on", "A cat is standing on the hill."),
            ("over", "This one is flying over the tree!"),
            ("in", "The third cat is asleep in the basket."),
            ("ambulance", "Wee-oo, wee-oo! All cats, get in!"));
        Node[] come =
        [
            Pic("hill", -270, -183, 400),
            Pic("🐈", -270, -26, 150),
            Group("flying", 500, -34, 200, 230, Pic("🎈", 34, 66, 110), Pic("🐈", 0, -44, 140)),
            Pic("basket with a cat", 790, -250, 230),
            Pic("🚑", 130, -250, 270),
        ];
        return ReadTheCard([.. said.Zip(come)],
            Pic("🌳", 500, -250, 210),
            Pic("open basket", 790, -250, 230));
    }

    public Node V7()
    {
        (string Name, Sprite Picture)[] pairs = [("in", "cat in"), ("on", "cat on"), ("under", "cat under"), ("over", "cat over"), ("hill", "hill")];
        string[] cards = ["hill", "in", "on", "over", "under"];
        var looks = cards.Select(c => DragCard(c, 260, 130, longest: 5)).ToArray();
        // The line begins behind the card.
        foreach (var card in looks) card.Add(Later(Group("right", 0, 0, 260, 130)), 0);
        var scene = DragThem(new C4_L03_V7(), [.. cards.Select(c => new Card { _identifier = c })], looks,
            [.. pairs.Select(p => Panel(p.Name, 0, 0, 300, 320, Color.White, Pic(p.Picture, 0, 0, 270)))],
            ($"The cat is {Marked("on")} the basket. Find the word!", "on,on"),
            ($"The cat is {Marked("under")} the basket.", "under,under"),
            ($"This is a {Marked("hill")}.", "hill,hill"),
            ($"The cat is {Marked("in")} the basket.", "in,in"), ($"The cat is {Marked("over")} the basket.", "over,over"));
        return scene;
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] first =
            [("ambulance", "🚑"), ("cat", "🐈"), ("bear", Doing("bear", Pose.Stand)), ("ball", "⚽")];
        (string Name, Sprite Picture)[] second =
            [("plane", "✈️"), ("duck", "🦆"), ("bus", "🚌"), ("mouse", Doing("mouse", Pose.Stand))];
        var part = new C4_L03_V8();
        part.problems =
        [
            Ask("The ambulance is on the hill. The bear is under the bridge.", "ambulance,hill,bear,bridge"),
            Ask("The cat is in the basket. The ball is on the hill.", "cat,basket,ball,hill"),
            Ask("The ball is over the tree! The cat is on the hill.", "ball,tree,cat,hill"),
            Ask("The bear is in the basket. The ambulance is under the bridge.", "bear,basket,ambulance,bridge"),
            Ask("The bear is on the hill. The ball is in the basket.", "bear,hill,ball,basket"),
            Ask("The plane is over the tree. The duck is under the bridge.", "plane,tree,duck,bridge"),
            Ask("The mouse is in the basket. The bus is on the hill.", "mouse,basket,bus,hill"),
            Ask("The duck is over the tree. The bus is under the bridge.", "duck,tree,bus,bridge"),
            Ask("The mouse is on the hill. The duck is in the basket.", "mouse,hill,duck,basket"),
            Ask("The plane is on the hill. The mouse is under the bridge.", "plane,hill,mouse,bridge"),
        ];
        Things(part, [.. first, .. second], 180);
        Node Tray(string name, int from) => Group(name,
            0, 0, 0, 0,
            part.dragItemList.Skip(from).Take(4).Select((t, i) => Home(t, -450 + i * 300, -280)));
        PlacesFor(part, Spot("hill", -650, 255), Spot("bridge", -150, -45), Spot("basket", 330, 62), Spot("tree", 760, 330));
        part.drag_1 = Tray("first things", 0);
        part.drag_2 = Later(Tray("second things", 4));
        (float X, float Y)[] apples =
            [(690, 110), (830, 120), (760, 60), (650, 50), (870, 50), (760, 160), (700, 0), (820, 0), (656, 96), (866, 96)];
        return On(Place.Hills, WithCounter(Scene(part,
            Pic("hill", -650, 30, 440),
            Pic("bridge", -150, 30, 500),
            Pic("🌳", 760, 30, 400),
            Group("apples", 0, 0, 0, 0, apples.Select((at, i) => Named($"apple {i}", Big("🍎", at.X, at.Y, 62)).With(i + 1))),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            // In front of what lies in it.
            Pic("open basket", 330, -50, 340),
            part.drag_1,
            part.drag_2), part,
            Page(Place.Hills,
                [Big("🚑", -700, -190, 380),
                Friend("jun", -340, Pose.Clap, .9f),
                Pic("🌳", 170, 90, 860),
                .. apples.Select(at => Pic("🍎", 170 + (at.X - 760) * 2.2f, 110 + at.Y * 1.9f, 110)),
                Big("🍎", 400, 120, 110).Moves(480, -110, .8f, .5f).Leaves(1.3f),
                Friend("bear", 560, Pose.PointUp, 1.05f).Feels(Feeling.Happy).Gets("🍎", 1.3f).Does(Pose.Eat, 2.2f),
                Big("🐈", 850, -260, 200)])))
            .Ends("bear happy", "Red apples! The best medicine for my foot.");
    }
}
