namespace Kestova.Camps;

/// <summary>Open the door! What's in the box?</summary>
public sealed class C1_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Open the door!", "🚪");

    public override Place[] Places => [Place.Garden, Place.Street, Place.Street, Place.Paper, Place.LivingRoom, Place.LivingRoom, Place.Garden, Place.LivingRoom];

    public override string[] Hosts => ["fox", "pip"];

    static readonly Color[] boxes = ["#D9985B", Color.Blue, Color.Red, Color.Green, Color.Purple];

    /// <summary>A box that stands on y. From an open one looks what is in it.</summary>
    static Node Box(float x, float y, float size, Color color, bool open = false, Sprite? inside = null)
    {
        var box = new Node("box") { Position = new(x, y), Size = new(size, size * .8f), Pivot = new(.5f, 0) };
        if (open) box.Add(Group("dark", 0, size * .34f, size * .94f, size * .2f, new Shape { Color = color.Darker(.5f), Radius = size * .04f }));
        if (inside is not null) box.Add(Pic(inside, 0, size * .5f, size * .62f));
        box.Add(Group("front", 0, 0, size, size * .74f, new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.08f), Radius = size * .06f, Shadow = 10 }));
        box.Add(Group("tape", 0, 0, size * .16f, size * .74f, new Shape { Color = Color.White.Fade(.55f) }));
        if (open)
            foreach (var side in new[] { -1, 1 })
                box.Add(new Node("flap") { Position = new(side * size * .62f, size * .42f), Size = new(size * .42f, size * .07f), Angle = side * 34, With = { new Shape { Color = color.Lighter(.2f), Radius = size * .03f } } });
        else box.Add(Group("lid", 0, size * .38f, size * 1.06f, size * .12f, new Shape { Color = color.Lighter(.25f), Radius = size * .04f }));
        return box;
    }

    /// <summary>A front door; an open one shows who or what is behind it.</summary>
    static Node Door(float x, float height, Color color, bool open, params IEnumerable<Node> behind)
    {
        var width = height * .52f;
        return new("door")
        {
            Position = new(x, Ground),
            Size = new(width, height),
            Pivot = new(.5f, 0),
            With =
            {
                new Shape { Color = "#FFFFFF", Bottom = "#E3EAF4", Radius = 26, Shadow = 10 },
                Group("hole", 0, -height * .01f, width * .86f, height * .94f, [new Shape { Color = "#FFE9A8", Bottom = "#FFCF7A", Radius = 16 }, new Mask { Radius = 16 }, .. open ? behind : []]),
                open
                    ? Group("leaf", -width * .55f, -height * .01f, width * .2f, height * .94f, new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.1f), Radius = 12 })
                    : Group("leaf", 0, -height * .01f, width * .86f, height * .94f, new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.1f), Radius = 16 },
                        Group("panel", 0, height * .2f, width * .56f, height * .3f, new Shape { Color = color.Darker(.06f), Radius = 14 }), Group("panel", 0, -height * .2f, width * .56f, height * .3f, new Shape { Color = color.Darker(.06f), Radius = 14 }),
                        Pill("knob", width * .33f, 0, height * .05f, height * .05f, Color.Yellow)),
            },
        };
    }

    static Node Frame(params IEnumerable<IPiece?> with) => new Node("frame") { With = { with } }.Fill();

    static Node Film(Place place, params IEnumerable<Node> frames) => new Node("page") { With = { new Backdrop(place), frames } }.Fill();

    public Node V1()
    {
        var part = new C1_L14_V1();
        Tell(part,
            ("fox", "Ding dong! Open the door!"),
            ("fox", "A big box! What's in the box? Open it!"),
            ("pip", "It's a box! Open the blue box!"),
            ("fox", "A red box! Open the red box!"),
            ("pip", "A green box! What's in the green box?"),
            ("fox", "Look! It's a key!"));
        Node Unpacked(int box, Sprite? gift, float size) => Film(Place.LivingRoom,
            Frame([.. Friends(), Box(0, Ground, size, boxes[box])]),
            Frame([.. Friends(), Shaken(Box(0, Ground, size, boxes[box]), 6)]),
            Frame([.. Friends(), Shaken(Box(0, Ground, size, boxes[box]), -6)]),
            gift is null
                ? Frame([.. Friends(), Box(0, Ground + size * .42f, size * .66f, boxes[box + 1]), Box(0, Ground, size, boxes[box], open: true)])
                : Frame([.. Friends(), Box(0, Ground, size, boxes[box], open: true, gift)]));
        var scene = Scene(part, new Backdrop(Place.Garden),
            Film(Place.Garden, Frame(Friend("fox", -520, Pose.Point), Door(240, 640, Color.Red, false)), Frame(Friend("fox", -520, Pose.Cheer), Door(240, 640, Color.Red, true, Box(0, -270, 250, boxes[0])))),
            Unpacked(0, null, 620), Unpacked(1, null, 520), Unpacked(2, null, 430), Unpacked(3, "❓", 360),
            Film(Place.LivingRoom, Frame([.. Friends(), Box(0, Ground, 360, boxes[3], open: true)]), Frame([.. Friends(Pose.Cheer), Box(0, Ground, 360, boxes[3], open: true), Pic("🔑", 0, 130, 300), Pic("✨", 210, 260, 150)])));
        scene[0].LocalPosition = new(1950, 0);
        return scene;

        static Node[] Friends(Pose pose = Pose.Point) => [Friend("fox", -640, pose), Friend("pip", 640, pose)];
        static Node Shaken(Node box, float angle)
        {
            box.Angle = angle;
            return box;
        }
    }

    public Node V2()
    {
        var part = new C1_L14_V2 { isIntersection = true, intersectionIdx = 3, intersectionDelay = 2.4f, intersectionContent = "Oh! It's the wind!" };
        Tell(part,
            ("fox", "Knock, knock! Who is at the door?"),
            ("bear", "It's me, Bear! Open the door, please."),
            ("fox", "Come in, Bear! Close the door, please."),
            ("fox", "Knock, knock! Who is it now? Oh! It's the wind!"),
            ("pip", "Close the window, Fox!"),
            ("rabbit", "Knock, knock! I have a cake! Open the door!"));
        part.contentList[3] = "Knock, knock! Who is it now?";
        var scene = Scene(part, new Backdrop(Place.Street),
            Page(Place.Street, Friend("fox", -560, Pose.Think), Door(200, 660, Color.Blue, false), Says("Knock, knock!", 640, 300).Comes(.4f)),
            Page(Place.Street, Door(200, 660, Color.Blue, true, Friend("bear", 0, Pose.Wave, .78f, -300)), Friend("fox", -560, Pose.Wave)),
            Page(Place.LivingRoom, Friend("bear", 640).Walks(240), Friend("fox", -560, Pose.Cheer), Door(790, 560, Color.Blue, false)),
            Page(Place.Street, Friend("fox", -560, Pose.Think), Door(200, 660, Color.Blue, true), Big("🍃", 900, 200, 170).Moves(-200, 60, 2, 1.5f), Big("💨", 760, 100, 300).Comes(2.2f)),
            Page(Place.LivingRoom, Sky(1, 240, 170, 420, 440), Big("💨", 640, 60, 260), Friend("fox", -120, Pose.Point), Friend("pip", -640, Pose.Point)),
            Page(Place.Street, Door(200, 660, Color.Blue, true, Friend("rabbit", 0, Pose.Hold, .84f, -300, holds: "🎂")), Friend("fox", -300, Pose.Cheer), Friend("bear", -700, Pose.Cheer, .9f)));
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    public Node V3()
    {
        var part = new C1_L14_V3();
        (string Who, string Line)[] neighbours =
        [
            ("bear", "Open the window! It's Bear!"), ("mouse", "Who is in this window? It's Mouse!"), ("owl", "Open the window! Good morning, Owl!"), ("panda", "Look! Hello, Panda!"),
            ("rabbit", "It's Rabbit! She waves her hand."), ("zarir", "Oh no, Zarir! Close the window!"), ("grandma", "Hello, Grandma!"), ("robot", "A robot? Beep, beep!"),
        ];
        Tell(part, [.. neighbours.Select(n => n.Line)]);
        return Scene(part, new Backdrop(Place.Street), Group("house", 2000, 70, 1560, 860,
            [new Shape { Color = "#FFC98A", Bottom = "#F5A95F", Radius = 40, Shadow = 14 }, .. neighbours.Select((n, i) => Group($"window {i}", -570 + i % 4 * 380, i < 4 ? 205 : -205, 310, 350,
                new Shape { Color = "#7FB4E8", Bottom = "#5D94CF", Radius = 34, Border = 18, BorderColor = Color.White },
                Later(Group("friend", 0, 0, 274, 314, new Shape { Color = "#FFF3C4", Radius = 20 }, new Mask { Radius = 20 }, Looking(n.Who)))))]));

        // Only head and shoulders fit into a window.
        static Node Looking(string who) => Friend(who, 0, Pose.Wave, .82f / Role.Of(who).Size, -310);
    }

    public Node V4()
    {
        var part = new C1_L14_V4();
        (string Name, Func<Node> Closed, Func<Node> Open)[] things =
        [
            ("book", () => Pic("📕", 0, 0, 260), () => Pic("📖", 0, 0, 290)),
            ("umbrella", () => Pic("🌂", 0, 0, 260), () => Pic("☂️", 0, 0, 290)),
            ("letterbox", () => Pic("📪", 0, 0, 270), () => Pic("📬", 0, 0, 270)),
            ("lock", () => Pic("🔒", 0, 0, 260), () => Pic("🔓", 0, 0, 260)),
            ("hand", () => Pic("✊🏻", 0, 0, 260), () => Pic("🖐🏻", 0, 0, 280)),
            ("eyes", () => Face(true), () => Face(false)),
            ("mouth", () => Pic("😐", 0, 0, 270), () => Pic("😮", 0, 0, 270)),
            ("box", () => Box(0, -130, 250, boxes[0]), () => Box(0, -130, 250, boxes[0], open: true, "🧸")),
        ];
        static string Whose(string name) => name is "hand" or "eyes" or "mouth" ? "your" : "the";
        Tell(part, [.. things.Select(t => $"Open {Whose(t.Name)} {t.Name}."), .. things.Select(t => $"Close {Whose(t.Name)} {t.Name}.")]);
        return Scene(part, new Backdrop(Place.Paper), Group("board", 2000, 70, 1760, 800, things.Select((t, i) =>
            Panel(t.Name, -660 + i % 4 * 440, i < 4 ? 205 : -205, 400, 380, Color.White, Named("closed", t.Closed()), Later(Named("open", t.Open()))))));

        static Node Face(bool asleep)
        {
            var owl = Friend("owl", 0, Pose.Stand, 1.1f, -360);
            owl.Get<Actor>()!.IsAsleep = asleep;
            return Group("face", 0, 0, 370, 350, new Shape { Color = "#DDF0FF", Radius = 40 }, new Mask { Radius = 40 }, owl);
        }
    }

    public Node V5()
    {
        var part = new C1_L14_V5 { hasTutorial = true, cardTutorialIdx = 7, zarirTutorialIdx = 2, youTutorialIdx = 3, tutorialContent = "Turn a card! We both want the key.", tutorialClip = Spoken("Turn a card! We both want the key.", "zarir") };
        var scene = Duel(
        [
            new("book", "📖", "", ""), new("umbrella", "☂️", "", ""), new("bag", "🎒", "", ""), new("door", "🚪", "", ""), new("window", "🪟", "", ""),
            new("box", "📦", "", ""), new("key", "🔑", "", ""), new("letterbox", "📬", "", ""), new("lock", "🔒", "", ""), new("hand", "🖐🏻", "", ""),
            new("cat", "🐱", "", ""), new("cow", "🐮", "", ""), new("moon", "🌙", "", ""), new("comb", "🪮", "", ""), new("cake", "🍰", "", ""),
        ], part, 6);
        // What the demonstration shows, before the first deal.
        part.cardItemsParent![7][1][3].Get<Picture>()!.Sprite = "🔑";
        Sprite[] zarir = ["📖", "🌙", "🔑", "🐱", "🍰", "🚪"], you = ["🎒", "🐮", "🪟", "🔑", "🪮", "☂️"];
        for (var i = 0; i < 6; i++) (part.zarirItemsParent![i][0].Get<Picture>()!.Sprite, part.youItemsParent![i][0].Get<Picture>()!.Sprite) = (zarir[i], you[i]);
        scene.Add(part.arrowObj = Later(Finger()));
        return scene;
    }

    public Node V6()
    {
        var part = new C1_L14_V6();
        Tell(part,
            "It's dark! Turn on the light.", "Open the box.", "Open the window.", "Open the umbrella.", "Take the teddy out of the box.", "Open the book.", "Open the bag.", "Open the door.", "Open the letterbox.",
            "Take the apple out of the bag.", "Open the cupboard.", "Wake up, Owl! Open your eyes.", "Put the teddy in the box.", "Put the apple in the bag.", "Close the umbrella.", "Close the letterbox.", "Close the book.",
            "Close the door.", "Close the bag.", "Close the box.", "Close the cupboard.");
        int[] buttons = [0, 1, 2, 3, 5, 6, 10, 7, 8, 11];
        Node[][] states =
        [
            [Off(), Group("on", 0, 0, 270, 270, Pill("glow", 0, 0, 270, 270, "#FFF3A0"), Pic("💡", 0, 0, 220))],
            [Box(0, -150, 240, boxes[0]), Box(0, -150, 240, boxes[0], open: true, "🧸"), Group("empty", 0, 0, 300, 300, Box(-40, -150, 220, boxes[0], open: true), Pic("🧸", 115, -70, 150))],
            [Window(false), Window(true)],
            [Pic("🌂", 0, 0, 240), Pic("☂️", 0, 0, 280)],
            [Pic("📕", 0, 0, 220), Pic("📖", 0, 0, 260)],
            [Pic("🎒", 0, 0, 250), Group("open", 0, 0, 280, 280, Pic("🍎", 0, 110, 110), Pic("🎒", 0, -10, 250)), Group("out", 0, 0, 280, 280, Pic("🎒", -30, 0, 240), Pic("🍎", 110, -80, 120))],
            [Cabinet(false), Cabinet(true)],
            [Small(Door(0, 640, Color.Green, false)), Small(Door(0, 640, Color.Green, true, Pic("🌳", 0, -60, 280)))],
            [Pic("📪", 0, 0, 250), Pic("📬", 0, 0, 250)],
            [Owl(true), Owl(false)],
        ];
        part.itemsList = [.. states.Select((s, i) =>
        {
            foreach (var state in s.Skip(1)) state.Hide();
            return Group($"thing {i}", -690 + i % 5 * 345, i < 5 ? 275 : -95, 300, 330, [new Shape { Color = "#FFF6E4", Radius = 50, Shadow = 10 }, .. s]).Calls(part.ClickItem, buttons[i]);
        })];
        return Scene(part, new Backdrop(Place.LivingRoom), Group("room", 2000, 0, 1800, 800, part.itemsList), part.wrongSign = WrongSign(170));

        static Node Off() => Group("off", 0, 0, 220, 220, new Picture("💡") { IsBlank = true, Touchable = false });
        static Node Window(bool open) => Group("window", 0, 0, 270, 300, Sky(1, 0, 0, 250, 280), open ? null : Group("shutters", 0, 0, 260, 290, new Shape { Color = "#57B894", Radius = 30 }, Pill("gap", 0, 0, 10, 270, "#3F9C7A")));
        static Node Cabinet(bool open)
        {
            var cupboard = Cupboard(0, -150, "☕", "🍪", "🥣", "🍎", "🍞", "🍌");
            if (open) cupboard["door"].Rotation = new(0, 108, 0);
            cupboard.Zoom = .43f;
            return cupboard;
        }
        static Node Small(Node door)
        {
            (door.Position, door.Scale) = (new(0, -150), new(.47f, .47f));
            return door;
        }
        static Node Owl(bool asleep)
        {
            var owl = Friend("owl", 0, asleep ? Pose.Stand : Pose.Cheer, .66f, -155);
            owl.Get<Actor>()!.IsAsleep = asleep;
            return owl;
        }
    }

    public Node V7()
    {
        var part = new C1_L14_V7();
        Tell(part,
            ("fox", "I have the key! Where is the door?"),
            ("pip", "Is it this door? No, it doesn't open."),
            ("pip", "Is it this door? No! That's the owl's door."),
            ("fox", "A little door in the garden! The key is right!"),
            ("fox", "It's dark. Open the door, Pip. One, two, three!"));
        var door = Door(420, 600, Color.Purple, false);
        var first = Page(Place.Garden, Group("fox with the key", 0, 0, World.Width, World.Height, Friend("fox", -300, Pose.Hold, 1.1f, holds: "🔑")), Big("❓", 240, 240, 260));
        part.firstAnimator = new Animator { Enabled = false, Motions = [new() { Name = "look", Length = 4, Loop = true, Tracks = [Track.Of("", Moves.X, (0, 0), (1, -120), (2, 0), (3, 120), (4, 0))] }] };
        first[0].Add(part.firstAnimator);
        var scene = Scene(part, new Backdrop(Place.Garden),
            first,
            Page(Place.Street, Friend("fox", -560, holds: "🔑").Walks(-160, .4f), Door(240, 660, Color.Blue, false), Friend("pip", -720, Pose.Point), Big("🔒", 620, 200, 200).Comes(1.8f)),
            Page(Place.Forest, Friend("fox", -560, holds: "🔑").Walks(-160, .4f), Door(240, 620, Color.Green, false), Friend("pip", -720, Pose.Point), Friend("owl", 740, Pose.Think, .8f).Comes(1.8f)),
            Page(Place.Garden, Friend("fox", -120, holds: "🔑").Walks(120, .5f), Friend("pip", -480, Pose.Cheer), door, Big("✨", 640, 260, 180).Comes(1.8f)),
            new Node("page") { With = { new Backdrop(Place.Garden, Mood.Night), Door(240, 660, Color.Purple, false), Friend("fox", -160, Pose.Point), Friend("pip", -560, Pose.Point) } }.Fill(),
            Later(Page(Place.Party, new Confetti(), Friend("bear", -760, Pose.Cheer), Friend("fox", -400, Pose.Cheer), Table(60, Ground, 420, 230, "#FF9FB0"), Big("🎂", 60, 50, 320), Friend("pip", 470, Pose.Cheer), Friend("rabbit", 790, Pose.Cheer), Says("Surprise!", 60, 370, 520))));
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L14_V8 { isTutorial = true };
        (string Name, Sprite Picture)[] things = [("umbrella", "☂️"), ("bag", "🎒"), ("book", "📖"), ("key", "🔑"), ("teddy", "🧸"), ("ball", "⚽"), ("kite", "🪁"), ("apple", "🍎"), ("T-shirt", "👕"), ("train", "🚂")];
        string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Dragged(thing.Picture, i, -774 + i * 3 % 10 * 172, -245, 158))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList = [.. things.Select((thing, i) => Group($"slot {i}", -660 + i % 5 * 330, i < 5 ? 275 : 20, 260, 225,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Box(0, -112, 235, boxes[i % 5], open: true),
            Named("Number", Pill("", 0, -32, 140, 140, Color.White, Text($"{i + 1}", 100, 0, 0, 130, 130, weight: 800))),
            Later(Group("right", 0, 0, 260, 225, new PopUp(), Pic(thing.Picture, 0, 20, 165), Pic("⭐", 95, 80, 70)))))];
        part.problems = [Ask("Look! The apple goes in box eight."), .. things.Select((thing, i) => Ask($"Put the {thing.Name} in box {numbers[i]}."))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[7], part.slotsList[7]);
        var scene = Scene(part, [.. part.slotsList, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
        return On(Place.Party, WithCounter(scene, part));
    }
}
