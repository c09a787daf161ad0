namespace Kestova.Camps;

/// <summary>My face and my body.</summary>
public sealed class C1_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My face and my body", "👃");

    public override Place[] Places => [Place.Bedroom, Place.Theatre, Place.Garden, Place.LivingRoom, Place.Party, Place.Playground, Place.SchoolYard, Place.Classroom];

    public override string[] Hosts => ["fox", "mei"];

    public Node V1()
    {
        var part = new C1_L03_V1();
        var title = Later(Page(Place.Bedroom,
            Panel("title", 0, 350, 1160, 210, Color.White, new Springy(), Text("My face and my body", 110, 0, 0, 1120, 200, weight: 800)),
            Friend("fox", -420, Pose.Ears, .95f), Friend("pip", 420, Pose.Nose, .95f)));
        var scene = Scene(part, title,
            Page(Place.Bedroom, Mirror(360, Friend("fox", 0, Pose.Think, 1.1f).Comes(1.6f)), Friend("fox", -1150).Walks(-330).Does(Pose.Think, 2)),
            AtMirror("fox", Pose.Head), AtMirror("fox", Pose.Eyes, 2), AtMirror("fox", Pose.Ears, 1.55f),
            AtMirror("pip", Pose.Nose, 2), AtMirror("pip", Pose.Mouth, 2),
            AtMirror("fox", Pose.Shoulders), AtMirror("fox", Pose.Knees), AtMirror("fox", Pose.Toes),
            Page(Place.Bedroom, Friend("fox", -620, Pose.Head).Walks(-260, 1).Does(Pose.Knees, 2).Does(Pose.Cheer, 3), Friend("pip", 620, Pose.Head).Walks(260, 1).Does(Pose.Knees, 2).Does(Pose.Cheer, 3)));
        Tell(part,
            ("fox", "Look! A mirror! Who is that?"),
            ("fox", "It's me! This is my head."),
            ("fox", "These are my eyes."),
            ("fox", "And these are my ears."),
            ("pip", "Look, Fox! This is my nose."),
            ("pip", "And this is my mouth."),
            ("fox", "These are my shoulders."),
            ("fox", "These are my knees."),
            ("fox", "And these are my toes."),
            ("pip", "Come on, Fox! Let's dance!"));
        return scene;
    }

    /// <summary>Somebody stands before a mirror; what happens in the face is seen in it from close by.</summary>
    // Fox's ears need more room above than Pip's tuft.
    static Node AtMirror(string who, Pose pose, float near = 1.1f) => Page(Place.Bedroom,
        Mirror(360, Friend(who, 0, Pose.Stand, near, near < 1.5f ? -330 : who == "fox" ? 340 - 585 * near : 330 - 530 * near).Does(pose, .5f)),
        Friend(who, -330).Does(pose, .5f));

    static Node Mirror(float x, Node seen) => Group("mirror", x, 20, 660, 800,
        new Shape { Color = "#D9A066", Bottom = "#B57A42", Radius = 130, Shadow = 14, Touchable = false },
        Group("glass", 0, 0, 590, 730, new Shape { Color = "#EAF6FF", Bottom = "#BFE0F5", Radius = 100, Touchable = false }, new Mask { Radius = 100 }, seen));

    public Node V2()
    {
        // All three dance, and a card names the part of the body.
        static Node Dancers(Pose pose, string word = "", Sprite? picture = null) => Group("dancers", 0, 0, World.Width, World.Height,
            Friend("fox", -560, pose), Friend("pip", 560, pose), Friend("mei", 0, pose),
            picture is null ? null : Panel("card", 0, 395, 560, 180, Color.White, new Springy(), Pic(picture, -180, 0, 140), Text(word, 84, 70, 0, 340, 150, weight: 800)));
        var normal = Dancers(Pose.Stand);
        (normal.Position, normal.Scale) = (new(-1600, 0), new(.3f, .3f));
        var part = new C1_L03_V2
        {
            singers = ["mei", "fox", "pip"],
            headObj = Later(Dancers(Pose.Head, "head", "👧🏻")),
            shoulderObj = Later(Dancers(Pose.Shoulders, "shoulders", "🧍🏻")),
            kneeObj = Later(Dancers(Pose.Knees, "knees", "🦵🏻")),
            toeObj = Later(Dancers(Pose.Toes, "toes", "🦶🏻")),
            eyeObj = Later(Dancers(Pose.Eyes, "eyes", "👀")),
            earObj = Later(Dancers(Pose.Ears, "ears", "👂🏻")),
            mouthObj = Later(Dancers(Pose.Mouth, "mouth", "👄")),
            noseObj = Later(Dancers(Pose.Nose, "nose", "👃🏻")),
        };
        var scene = Scene(part, normal, part.headObj, part.shoulderObj, part.kneeObj, part.toeObj, part.eyeObj, part.earObj, part.mouthObj, part.noseObj);
        const string verse = "C3+E4 - G4 - G3+A4 - G4 - C3+E4 G4 C5 - G3+B4 - G4 -", second = "F3+A4 - C5 - C3+G4 - E4 - G3+D4 E4 F4 - G3+G4 - - -",
            eyes = "A3+C5 - A4 - F3+A4 - C5 - G3+B4 - D5 - G3+G4 - - -", last = "C3+E4 - G4 - G3+A4 - B4 - C3+C5 - G4 - C3+C5 - - -";
        scene.Need<Speaker>().Clip = SpokenSong.Tune(.297f,
            "C3+C5 - G4 - E4 - G4 - C3+C5 - G4 - E4 - G4 - G3+B4 - D5 -",
            verse, second, eyes, last,
            "C3+C5 G4 E4 G4 F3+A4 F4 C4 F4 G3+B4 G4 D4 G4 C3+C5 - - -",
            verse, second, eyes, last);
        return On(Place.Theatre, scene);
    }

    // Where the parts of a figure are that stands at 0, 0, and how large.
    static readonly Dictionary<string, (float X, float Y, float Size)> parts = new()
    {
        ["head"] = (0, 365, 310), ["eyes"] = (0, 353, 150), ["eye"] = (-36, 353, 78), ["ear"] = (-97, 344, 84), ["other ear"] = (97, 344, 84), ["nose"] = (0, 330, 64), ["mouth"] = (0, 302, 90),
        ["shoulder"] = (-76, 238, 100), ["knee"] = (-46, 84, 100),
    };

    /// <summary>A ring around a part of the figure.</summary>
    static Node Ring(string part, float size)
    {
        var (x, y, wide) = parts[part];
        return Group($"ring {part}", x * size, y * size, wide * size, wide * size * (part == "eyes" ? .6f : 1), new Springy(), new Shape { Oval = true, Color = Color.Clear, Border = 7 * size, BorderColor = Color.Red, Touchable = false });
    }

    /// <summary>The measure of a figure: units of its height for one of the rings.</summary>
    static float Measure(float size) => Role.Of("jun").Size * 1.2f * size;

    public Node V3()
    {
        var part = new C1_L03_V3 { voice = "jun", deltaHeight = 90, scaleValue = 2.9f };
        const float size = .72f;
        // The face is in the middle, so it stays there when it comes close.
        static Node Face(string ring = "", Node? thing = null) => Group("face", 0, 0, 640, 360,
            Friend("jun", 0, size: size, y: -365 * Measure(size)),
            Group("rings", 0, -365 * Measure(size), 0, 0, ring.Split(" and ", StringSplitOptions.RemoveEmptyEntries).Select(r => Ring(r, Measure(size)).Comes(.4f))), thing);
        Tell(part,
            "Hello! I'm Jun. This is my face.",
            "These are my eyes. I see a butterfly.",
            "These are my ears. I hear a bee.",
            "This is my nose. Mmm, a flower!",
            "This is my mouth. Yummy, a strawberry!");
        var panel = Group("panel", -1500, -60, 640, 360,
            Face(),
            Later(Face("eyes", Big("🦋", 240, 90, 90).Comes(1.6f).Moves(-220, 100, 2.4f, 2))),
            Later(Face("ear and other ear", Big("🐝", -300, -40, 70).Moves(-200, 60, .8f, 1).Moves(210, 60, 2, 1.6f))),
            Later(Face("nose", Big("🌷", 190, -110, 110).Moves(70, -75, 1.4f))),
            Later(Face("mouth", Big("🍓", 200, -110, 80).Moves(45, -62, 1.6f))));
        return On(Place.Garden, Scene(part, panel));
    }

    public Node V4()
    {
        (Sprite Picture, string Question, int Answer, string Reply)[] talk =
        [
            ("👂🏻", "Is this your ear?", -1, "Yes! This is my ear."),
            ("🥕", "Is this your nose?", -2, "No! That's a carrot!"),
            ("👃🏻", "Is this your nose?", -1, "Yes! This is my nose."),
            ("🍌", "Is this your mouth?", -2, "No! That's a banana!"),
            ("👄", "Is this your mouth?", -1, "Yes! This is my mouth."),
            ("👧🏻", "And who is this?", -3, "It's me!"),
        ];
        static Node Mei(Pose pose, float lean = 0)
        {
            var mei = Friend("mei", 640, pose, 1.15f);
            mei.Angle = lean;
            return mei;
        }
        var part = new C1_L03_V4
        {
            deltaHeight = 160,
            scaleValue = 2.6f,
            selectedItemIdxList = [.. talk.SelectMany((t, i) => new[] { i, t.Answer })],
            normalObject = Mei(Pose.Stand),
            yesObjects = [Later(Mei(Pose.Wave, -5)), Later(Mei(Pose.Cheer, 5))],
            noObjects = [Later(Mei(Pose.Think, -7)), Later(Mei(Pose.Think, 7))],
            meObjects = [Later(Mei(Pose.Shoulders)), Later(Mei(Pose.Cheer))],
        };
        Tell(part, [.. talk.SelectMany(t => new[] { ("fox", t.Question), ("mei", t.Reply) })]);
        var pictures = Group("pictures", 0, 0, 200, 200, talk.Select(t => Pic(t.Picture, 0, 0, 150, new Springy())));
        pictures.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part,
            [Panel("panel", -1300, -160, 210, 190, Color.White, pictures), Friend("fox", -640, Pose.Point, 1.1f), part.normalObject, .. part.yesObjects, .. part.noObjects, .. part.meObjects]));
    }

    public Node V5()
    {
        var part = new C1_L03_V5();
        (string Name, Color Colour, int Count)[] colours = [("red", Color.Red, 2), ("green", Color.Green, 2), ("orange", Color.Orange, 3), ("yellow", Color.Yellow, 3), ("purple", Color.Purple, 1), ("blue", Color.Blue, 5)];
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        var lines = new List<string> { "Look! Balloons with faces! How many are red?", "" };
        for (var i = 1; i < colours.Length; i++)
        {
            var (name, _, count) = colours[i - 1];
            lines.AddRange([$"{counts[count - 1]} {name} balloon{(count > 1 ? "s" : "")}! How many are {colours[i].Name}?", ""]);
        }
        Tell(part, [.. lines, "Five blue balloons! Hello, balloons!"]);
        var sky = Group("sky", 0, 1100, 1800, 700);
        Node[] Hang(int colour, float x, float y) => [.. Enumerable.Range(0, colours[colour].Count).Select(i => sky.Add(Smiling(colours[colour], x + i * 205, y + 60 + i % 2 * 40)))];
        part.redBalloons = Hang(0, -760, 260);
        part.greenBalloons = Hang(1, -270, 260);
        part.orangeBalloons = Hang(2, 330, 260);
        part.yellowBalloons = Hang(3, -830, -60);
        part.purpleBalloons = Hang(4, -165, -60);
        part.blueBalloons = Hang(5, 60, -60);
        var scene = Scene(part, sky);
        scene.Add(Friend("fox", -560, Pose.Point, .42f));
        scene.Add(Friend("pip", 560, Pose.Cheer, .42f));
        return On(Place.Party, scene);
    }

    /// <summary>A balloon with eyes, a mouth, and a light behind it for the counting.</summary>
    static Node Smiling((string Name, Color Colour, int) balloon, float x, float y) => Group($"{balloon.Name} balloon", x, y, 180, 225, new Hop(), new Shape { Color = Color.Clear },
        Later(Pill("light", 0, 0, 214, 250, Color.White.Fade(.85f), new Sparkling())),
        Balloons.Full(balloon.Colour, 0, 0, 180),
        Pill("eye", -30, 28, 20, 32, Color.Ink), Pill("eye", 30, 28, 20, 32, Color.Ink), Pic("👄", 0, -34, 66));

    public Node V6()
    {
        var part = new C1_L03_V6();
        (string Line, Sprite Picture, float Size, Vector2 Place)[] things =
        [
            ("Look! An ear.", "👂🏻", 190, new(-232, 0)),
            ("Where is the other ear? Put it on the head.", "👂🏻", 190, new(232, 0)),
            ("Put the eyes on the face.", "👀", 250, new(0, 70)),
            ("Put the nose on the face.", "👃🏻", 170, new(0, -50)),
            ("Put the mouth on the face.", "👄", 180, new(0, -175)),
            ("And now a hat on the head!", "🎩", 320, new(0, 330)),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        Node[] slots = [.. things.Select((t, i) => Group($"place {i}", t.Place.X, t.Place.Y, t.Size * .8f, t.Size * .8f, new Shape { Color = Color.Ink.Fade(.06f), Radius = 60 }, new InventorySlot { slotIdx = i }))];
        Vector2[] at = [new(220, 270), new(750, 270), new(480, 90), new(210, -20), new(750, -20), new(480, -190)];
        part.dragItemsParent = Group("things", 0, 0, 1800, 800, things.Select((t, i) =>
        {
            var item = new Node($"thing {i}") { Position = at[i], Size = new(t.Size, t.Size), With = { new Picture(t.Picture), new DraggableItem { itemIdx = i } } };
            // Upside down until the next right one.
            var wrong = Group("wrong", 0, 0, t.Size, t.Size, new Picture(t.Picture) { Touchable = false }, new HeadShake());
            wrong.Angle = 180;
            item.Add(Later(wrong));
            // The two ears aren't alike.
            if (i == 0) item.Rotation = new(0, 180, 0);
            return item;
        }));
        part.firstTutorialTarget = part.dragItemsParent[0];
        part.secondTutorialTarget = slots[0];
        part.arrowTrans = Later(Pic("👆", 820, -300, 170));
        var head = Group("head", -400, 0, 520, 600, [new Shape { Oval = true, Color = "#FFE0C4", Bottom = "#F7C8A8", Shadow = 12 }, .. slots]);
        return On(Place.Park, Scene(part, new DragDropPart(), Panel("cloth", 480, 25, 830, 760, Color.White.Fade(.75f)), head, part.dragItemsParent, part.arrowTrans));
    }

    public Node V7()
    {
        var part = new C1_L03_V7
        {
            clipButtonList = Spoken(Counting.Numbers[..5]),
            clipYes = Spoken("Yes!"),
            clipNo = Spoken("No."),
            buttonNormalSprites = [.. Enumerable.Repeat<Sprite>("🔵", 5)],
            buttonPressedSprites = [.. Enumerable.Repeat<Sprite>("🟡", 5)],
        };
        string[] girls = ["👧🏻", "👧🏽", "👧🏿"], boys = ["👦🏻", "👦🏽", "👦🏿", "👦🏼"];
        // Those who are asked for can be counted; the others stand between them.
        static Node Children(Place place, IEnumerable<(string Who, bool Counts)> children, float arrives = 0)
        {
            var all = children.ToArray();
            var places = SideBySide(all.Length, Math.Min(330, 1640f / all.Length)).ToArray();
            Node Stand(int i) => Friend(all[i].Who, places[i], i % 2 == 0 ? Pose.Wave : Pose.Stand, .86f).Comes(.1f + arrives * i);
            int[] order = [.. Enumerable.Range(0, all.Length)];
            return Page(place, Group("others", 0, 0, World.Width, World.Height, order.Where(i => !all[i].Counts).Select(Stand)),
                Group("counted", 0, 0, World.Width, World.Height, order.Where(i => all[i].Counts).Select(Stand)));
        }
        var three = girls.Select(g => (g, true)).ToArray();
        var scene = Scene(part,
            Children(Place.Playground, three),
            Children(Place.Playground, three, .65f),
            Children(Place.Playground, three),
            Children(Place.Playground, three),
            Page(Place.Playground, Friend("fox", -300, Pose.Cheer), Friend("mei", 300, Pose.Point)),
            Children(Place.SchoolYard, [(girls[0], true), (boys[1], false), (girls[2], true)]),
            Children(Place.Park, [(boys[0], true), (boys[1], true), (girls[1], false), (boys[2], true), (boys[3], true)]),
            Children(Place.Beach, [(boys[2], false), (boys[0], false), (girls[1], true), (boys[1], false)]),
            Children(Place.Snow, [(girls[0], true), (boys[1], true), (girls[2], true), (boys[0], true), (girls[1], true)]));
        part.buttonParent = scene.Add(Group("numbers", 0, 410, 1100, 170, Enumerable.Range(0, 5).Select(i =>
            Group($"number {i + 1}", (i - 2) * 210, 0, 165, 165, new Picture("🔵"), Text($"{i + 1}", 96, 0, 4, 150, 150, Color.White, weight: 800)).Calls(part.ClickNumberButton, i))));
        Tell(part, "Look! Girls! Let's count.", "One, two, three.", "Three girls! Hello, girls!", "This is number three.", "Now you! Are you ready?", "Look at the children.", "Here are more children.", "They are at the beach.", "Brr! They play in the snow.");
        return scene;
    }

    public Node V8()
    {
        (string Line, string Ring, bool Yes)[] questions =
        [
            ("Is this his nose?", "nose", true), ("Is this his mouth?", "eye", false), ("Is this his ear?", "ear", true), ("Is this his mouth?", "mouth", true), ("Is this his eye?", "nose", false),
            ("Is this his head?", "head", true), ("Is this his nose?", "ear", false), ("Is this his knee?", "knee", true), ("Is this his head?", "shoulder", false), ("Is this his shoulder?", "shoulder", true),
        ];
        static Node Jun(float size, float feet, IEnumerable<string> rings) => Panel("picture", -50, 95, 760, 700, "#DDF3FF",
            new Mask { Radius = 44 }, Friend("jun", 0, size: size, y: feet), Group("rings", 0, feet, 0, 0, rings.Select(r => Ring(r, Measure(size)))));
        var part = new C1_L03_V8
        {
            rightAnswerIdxList = [.. questions.Select(q => q.Yes ? 0 : 1)],
            problems = [.. questions.Select(q => Ask(q.Line))],
            buttonNormalSprites = ["🟢", "🔴"],
            buttonHighlightSprites = ["🟡", "🟡"],
        };
        var scene = Scene(part, Jun(1.6f, -365 * Measure(1.6f), questions[..7].Select(q => q.Ring)), Later(Jun(1.08f, -310, questions[7..].Select(q => q.Ring))));
        Node Answer(int i, string word) => scene.Add(Later(Group(word, 600, 190 - i * 310, 290, 290, new Picture(part.buttonNormalSprites[i]), Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800))));
        part.buttons = [.. new[] { "Yes", "No" }.Select((word, i) => Answer(i, word).Calls(part.ClickYesNoButton, i).Get<Picture>()!)];
        scene.Add(Host());
        return On(Place.Classroom, WithCounter(scene, part));
    }
}
