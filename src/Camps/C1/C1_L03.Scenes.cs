using System.Runtime.CompilerServices;
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

/// <summary>My face and my body.</summary>
public sealed class C1_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My face and my body", "👃");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Theatre,
        Place.Garden,
        Place.LivingRoom,
        Place.Party,
        Place.Playground,
        Place.SchoolYard,
        Place.Snow,
    ];

    public override string[] Hosts => ["fox", "mei"];

    public Node V1()
    {
        var part = new C1_L03_V1();
        var title = Later(Page(Place.Bedroom,
            Panel("title", 0, 350, 1160, 210, Color.White, new Springy(), Text("My face and my body", 110, 0, 0, 1120, 200, weight: 800)),
            Friend("fox", -420, Pose.Ears, .95f), Friend("pip", 420, Pose.Nose, .95f)));
        var scene = Scene(part, title,
            // The other fox waves, too, and Fox jumps back.
            Page(Place.Bedroom,
                Mirror(360, Friend("fox", 0, Pose.Think, 1.1f).Feels(Feeling.Surprised).Comes(1.6f).Does(Pose.Wave, 2.9f)),
                Friend("fox", -1150).Walks(-250).Feels(Feeling.Surprised, 1.7f).Does(Pose.Wave, 2.4f)
                    .Does(Pose.Jump, 3.3f).Moves(-620, Ground, 3.3f, .5f).Does(Pose.Think, 4)),
            AtMirror("fox", Pose.Head, feeling: Feeling.Laughs),
            Page(Place.Bedroom,
                Mirror(360, Friend("fox", 0, Pose.Stand, 2, 340 - 585 * 2).Winks(left: false, 3).Winks(left: true, 4.2f)),
                Friend("fox", -330).Does(Pose.Eyes, .5f).Does(Pose.Stand, 2.6f).Winks(left: false, 3).Winks(left: true, 4.2f)),
            AtMirror("fox", Pose.Ears, 1.55f),
            AtMirror("pip", Pose.Nose, 2),
            AtMirror("pip", Pose.Mouth, 2),
            AtMirror("fox", Pose.Shoulders),
            AtMirror("fox", Pose.Knees),
            AtMirror("fox", Pose.Toes),
            // The two in the mirror don't stop.
            Page(Place.Bedroom,
                Mirror(430, Group("both", 0, 0, 0, 0, Friend("fox", -140, Pose.Dance, .8f, -300), Friend("pip", 140, Pose.Dance, .95f, -300))),
                Friend("fox", -640, Pose.Dance).Does(Pose.Stand, 3.2f).Feels(Feeling.Surprised, 3.4f).Looks(8, -2, 3.4f),
                Friend("pip", -180, Pose.Dance, 1.1f).Does(Pose.Point, 3.2f).Feels(Feeling.Surprised, 3.4f).Looks(8, -2, 3.4f)));
        Tell(part,
            ("fox surprised", "Look! A mirror! Who is that?"),
            ("fox laughs", "It's me! This is my head."),
            ("fox", "These are my eyes. How many eyes?"),
            ("fox", "And these are my ears."),
            ("pip", "Look, Fox! This is my nose."),
            ("pip", "And this is my mouth."),
            ("fox", "These are my shoulders."),
            ("fox", "These are my knees."),
            ("fox", "And these are my toes."),
            ("pip", "Come on, Fox! Let's dance!"));
        return On(Place.Bedroom, scene);
    }

    /// <summary>Somebody stands before a mirror; what happens in the face is seen in it from close by.</summary>
    // Fox's ears need more room above than Pip's tuft.
    static Node AtMirror(string who, Pose pose, float near = 1.1f, Feeling feeling = Feeling.None) => Page(Place.Bedroom,
        Mirror(360,
            Friend(who, 0, Pose.Stand, near, near < 1.5f ? -330 : who == "fox" ? 340 - 585 * near : 330 - 530 * near).Feels(feeling).Does(pose, .5f)),
        Friend(who, -330).Feels(feeling).Does(pose, .5f));

    static Node Mirror(float x, Node seen) => Group("mirror", x, 20, 660, 800,
        new Shape { Color = "#D9A066", Bottom = "#B57A42", Radius = 130, Shadow = 14, Touchable = false },
        Group("glass", 0, 0, 590, 730,
            new Shape { Color = "#EAF6FF", Bottom = "#BFE0F5", Radius = 100, Touchable = false }, new Mask { Radius = 100 }, seen));

    public Node V2()
    {
        // All three dance, Mei so large that one sees where she points, and a card names the part of the body.
        static Node Dancers(Pose pose, string word = "") => Group("dancers", 0, 0, World.Width, World.Height,
            Friend("fox", -640, pose),
            Friend("pip", 640, pose, 1.1f),
            Friend("mei", 0, pose, 1.5f),
            word == "" ? null : Panel("card", 0, 462, 470, 124, Color.White, new Springy(), Text(word, 88, 0, 0, 450, 120, weight: 800)));
        var normal = Dancers(Pose.Stand);
        (normal.Position, normal.Scale) = (new(-1600, 0), new(.3f, .3f));
        var part = new C1_L03_V2
        {
            singers = ["mei", "fox", "pip"],
            headObj = Later(Dancers(Pose.Head, "head")),
            shoulderObj = Later(Dancers(Pose.Shoulders, "shoulders")),
            kneeObj = Later(Dancers(Pose.Knees, "knees")),
            toeObj = Later(Dancers(Pose.Toes, "toes")),
            eyeObj = Later(Dancers(Pose.Eyes, "eyes")),
            earObj = Later(Dancers(Pose.Ears, "ears")),
            mouthObj = Later(Dancers(Pose.Mouth, "mouth")),
            noseObj = Later(Dancers(Pose.Nose, "nose")),
        };
        var scene = Scene(part,
            normal, part.headObj, part.shoulderObj, part.kneeObj, part.toeObj, part.eyeObj, part.earObj, part.mouthObj, part.noseObj);
        const string verse = "C3+E4 - G4 - G3+A4 - G4 - C3+E4 G4 C5 - G3+B4 - G4 -", second = "F3+A4 - C5 - C3+G4 - E4 - G3+D4 E4 F4 - G3+G4 - - -",
            eyes = "A3+C5 - A4 - F3+A4 - C5 - G3+B4 - D5 - G3+G4 - - -", last = "C3+E4 - G4 - G3+A4 - B4 - C3+C5 - G4 - C3+C5 - - -";
        scene.Need<Speaker>().Clip = SpokenSong.Tune(.297f,
            "C3+C5 - G4 - E4 - G4 - C3+C5 - G4 - E4 - G4 - G3+B4 - D5 -",
            verse, second, eyes, last,
            "C3+C5 G4 E4 G4 F3+A4 F4 C4 F4 G3+B4 G4 D4 G4 C3+C5 - - -",
            verse, second, eyes, last);
        return On(Place.Theatre, scene);
    }

    public Node V3()
    {
        var part = new C1_L03_V3 { voice = "jun", deltaHeight = 90, scaleValue = 2.9f };
        const float size = .72f;
        // The face is in the middle, so it stays there when it comes close.
        static Node Face(string ring = "", Node? thing = null) => Group("face", 0, 0, 640, 360,
            Friend("jun", 0, size: size, y: -365 * Measure("jun", size)),
            Group("rings", 0,
                -365 * Measure("jun", size),
                0, 0,
                ring.Split(" and ", StringSplitOptions.RemoveEmptyEntries).Select(r => Ring(r, Measure("jun", size)).Comes(.4f))), thing);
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
        (string Seen, string Asks, string Question, int Answer, string Says, string Reply)[] talk =
        [
            ("Mei's ear", "fox", "Is this your ear?", -1, "mei happy", "Yes! This is my ear."),
            ("Mei with a carrot", "fox", "Is this your nose?", -2, "mei laughs", "No! That's a carrot!"),
            ("Mei's nose", "fox surprised", "Aha! And is this your nose?", -1, "mei happy", "Yes! This is my nose."),
            ("Mei with a banana", "fox", "Is this your mouth?", -2, "mei laughs", "No! That's a banana!"),
            ("Mei's mouth", "fox chews", "So this is your mouth?", -1, "mei happy", "Yes! This is my mouth."),
            ("Mei's face", "fox", "And who is this?", -3, "mei happy", "It's me! Hello, Fox!"),
        ];
        static Node Mei(float lean = 0, float y = Ground, Pose pose = Pose.Stand, Feeling feeling = Feeling.None)
        {
            var mei = Friend("mei", 640, pose, 1.15f, y).Feels(feeling);
            mei.Angle = lean;
            return mei;
        }
        var part = new C1_L03_V4
        {
            deltaHeight = 150,
            scaleValue = 2.6f,
            selectedItemIdxList = [.. talk.SelectMany((t, i) => new[] { i, t.Answer })],
            normalObject = Mei(),
            // She nods, or shakes her head.
            yesObjects =
            [
                Later(Mei(y: Ground - 26, feeling: Feeling.Happy)),
                Later(Mei(feeling: Feeling.Happy)),
                Later(Mei(y: Ground - 26, feeling: Feeling.Happy)),
            ],
            noObjects = [Later(Mei(-7, feeling: Feeling.Laughs)), Later(Mei(7, feeling: Feeling.Laughs)), Later(Mei(-7, feeling: Feeling.Laughs))],
            // In the end she looks at him through his own glass.
            meObjects = [Later(Mei(pose: Pose.Shoulders)), Later(Mei(pose: Pose.Cheer))],
        };
        part.meObjects[1].Add(Lens("lens", -480, 40, 520, Pic("Fox with a huge eye", 0, 0, 520)));
        Tell(part, [.. talk.SelectMany(t => new[] { (t.Asks, t.Question), (t.Says, t.Reply) })]);
        var seen = Group("seen", 0, 0, 200, 200, talk.Select(t => Pic(t.Seen, 0, 0, 200, new Springy())));
        seen.Children.ShowOnly(0);
        return On(Place.LivingRoom, Scene(part,
        [
            Lens("glass", -1300, -160, 200, seen),
            Friend("fox", -640, Pose.Point, 1.1f),
            part.normalObject,
            .. part.yesObjects,
            .. part.noObjects,
            .. part.meObjects,
        ]));
    }

    // A magnifying glass; what is seen in it is its first child.
    static Node Lens(string name, float x, float y, float size, Node seen)
    {
        var handle = Flat("handle", -size * .56f, -size * .5f, size * .5f, size * .12f, "#8A5A3C", size * .06f);
        handle.Angle = 42;
        return Group(name, x, y, size, size, seen,
            handle,
            Group("rim", 0, 0,
                size * 1.06f, size * 1.06f,
                new Shape { Oval = true, Color = Color.Clear, Border = size * .06f, BorderColor = "#C9A227", Touchable = false }),
            Group("gleam",
                -size * .25f, size * .27f, size * .2f, size * .09f,
                new Shape { Oval = true, Color = Color.White.Fade(.6f), Touchable = false }).Turned(35));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // Faces in a magnifying glass.
        static Node Round(string who, float size, float y, Node? thing = null) => Group("", 0, 0, 500, 500,
            new Shape { Oval = true, Color = "#FFF1D6", Bottom = "#FFDDA8" },
            new Mask { Radius = 250 },
            Friend(who, 0, size: size, y: y),
            thing);
        Sprite.Paint("Mei with a carrot", 512, () => Round("mei", 1.6f, -345 * Measure("mei", 1.6f), Pic("🥕", -88, -24, 250).Turned(-45)));
        Sprite.Paint("Mei with a banana", 512, () => Round("mei", 1.6f, -345 * Measure("mei", 1.6f), Pic("🍌", 0, -100, 230).Turned(-50)));
        Sprite.Paint("Fox with a huge eye", 512, () => Group("", 0, 0, 500, 500,
            Round("fox", 1.5f, -350 * 1.8f),
            Pill("eye", -70, 10, 190, 190, Color.White),
            Pill("pupil", -64, 6, 110, 110, "#3B2A2A"),
            Pill("gleam", -88, 34, 34, 34, Color.White)));
        // Drawn with a crayon, as children do.
        Sprite.Paint("drawn ear", 512, () => Group("", 0, 0, 500, 500,
            Crayon("#E79A6B", 44, (90, 170), (-60, 190), (-150, 60), (-130, -110), (-20, -190), (90, -150)),
            Crayon("#E79A6B", 30, (40, 70), (-50, 50), (-50, -50), (20, -70))));
        Sprite.Paint("drawn eyes", 512, () => Group("", 0, 0, 500, 500, Eye(-130), Eye(130)));
        Sprite.Paint("drawn wink", 512, () => Group("", 0, 0, 500, 500, Eye(-130), Crayon(Color.Ink, 34, (50, 10), (90, 50), (150, 58), (210, 10))));
        Sprite.Paint("drawn nose", 512,
            () => Group("", 0, 0, 500, 500, Crayon("#E07B4F", 44, (20, 170), (-60, -60), (-90, -130), (0, -160), (90, -120))));
        Sprite.Paint("drawn mouth", 512,
            () => Group("", 0, 0, 500, 500, Crayon("#E5484D", 46, (-200, 80), (-130, -40), (0, -90), (130, -40), (200, 80))));

        static Node Eye(float x) => Group("eye",
            x, 0, 0, 0,
            Pill("white", 0, 0, 170, 200, Color.Ink),
            Pill("white", 0, 0, 118, 148, Color.White),
            Pill("pupil", 10, -14, 70, 84, Color.Ink));
    }

    static Node Crayon(Color colour, float thickness, params (float X, float Y)[] way) => new("line")
    {
        With = { new Line { Points = [.. Smooth(way)], Thickness = thickness, Color = colour, Touchable = false } },
    };

    // Through all points, without corners.
    static IEnumerable<Vector2> Smooth((float X, float Y)[] way)
    {
        Vector2 At(int i) => new(way[Math.Clamp(i, 0, way.Length - 1)].X, way[Math.Clamp(i, 0, way.Length - 1)].Y);
        for (var i = 0; i < way.Length - 1; i++)
            for (var t = 0f; t < 1; t += .125f)
            {
                var (a, b, c, d) = (At(i - 1), At(i), At(i + 1), At(i + 2));
                yield return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
            }
        yield return At(way.Length - 1);
    }

    public Node V5()
    {
        var part = new C1_L03_V5();
        (string Name, Color Colour, int Count)[] colours =
        [
            ("red", Color.Red, 2),
            ("green", Color.Green, 2),
            ("orange", Color.Orange, 3),
            ("yellow", Color.Yellow, 3),
            ("purple", Color.Purple, 1),
            ("blue", Color.Blue, 5),
        ];
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        var lines = new List<string> { "Look! Balloons with faces! How many are red?", "" };
        for (var i = 1; i < colours.Length; i++)
        {
            var (name, _, count) = colours[i - 1];
            lines.AddRange([$"{counts[count - 1]} {name} balloon{(count > 1 ? "s" : "")}! How many are {colours[i].Name}?", ""]);
        }
        Tell(part, [.. lines, "Five blue balloons! Hello, balloons!"]);
        var sky = Group("sky", 0, 1100, 1800, 700);
        Node[] Hang(int colour, float x, float y) => [.. Enumerable.Range(0, colours[colour].Count)
            .Select(i => sky.Add(Smiling(colours[colour], x + i * 205, y + 60 + i % 2 * 40)))];
        part.redBalloons = Hang(0, -760, 260);
        part.greenBalloons = Hang(1, -270, 260);
        part.orangeBalloons = Hang(2, 330, 260);
        part.yellowBalloons = Hang(3, -840, -40);
        part.purpleBalloons = Hang(4, -205, -40);
        part.blueBalloons = Hang(5, 10, -40);
        var scene = Scene(part, sky);
        scene.Add(Friend("fox", -850, Pose.PointUp, .44f));
        scene.Add(Friend("pip", 850, Pose.Cheer, .5f));
        return On(Place.Party, scene);
    }

    /// <summary>A balloon with eyes, a mouth, and a light behind it for the counting.</summary>
    static Node Smiling((string Name, Color Colour, int) balloon, float x, float y) => Group($"{balloon.Name} balloon", x, y, 180, 225,
        new Hop(),
        new Shape { Color = Color.Clear },
        Later(Pill("light", 0, 0, 214, 250, Color.White.Fade(.85f), new Sparkling())),
        Balloons.Full(balloon.Colour, 0, 0, 180),
        Pill("eye", -30, 28, 20, 32, Color.Ink), Pill("eye", 30, 28, 20, 32, Color.Ink), Crayon(Color.Ink,
            8,
            (-34, -22),
            (-18, -40),
            (0, -46),
            (18, -40),
            (34, -22)));

    public Node V6()
    {
        var part = new C1_L03_V6();
        (string Line, Sprite Picture, float Size, Vector2 Place)[] things =
        [
            ("Look! An ear.", "drawn ear", 170, new(-222, 0)),
            ("Where is the other ear? Put it on the head.", "drawn ear", 170, new(222, 0)),
            ("Put the eyes on the face.", "drawn eyes", 250, new(0, 50)),
            ("Put the nose on the face.", "drawn nose", 150, new(0, -55)),
            ("Put the mouth on the face.", "drawn mouth", 190, new(0, -165)),
            ("And now a hat on the head!", "🎩", 320, new(0, 285)),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        Node[] slots = [.. things.Select((t, i) => Group($"place {i}",
            t.Place.X, t.Place.Y, t.Size * .8f, t.Size * .8f,
            new Shape { Color = Color.Ink.Fade(.06f), Radius = 60 },
            new InventorySlot { slotIdx = i }))];
        Vector2[] at = [new(220, 270), new(750, 270), new(480, 90), new(210, -20), new(750, -20), new(480, -190)];
        part.dragItemsParent = Group("things", 0, 0, 1800, 800, things.Select((t, i) =>
        {
            var item = new Node($"thing {i}")
            {
                Position = at[i],
                Size = new(t.Size, t.Size),
                With = { new Picture(t.Picture), new DraggableItem { itemIdx = i } },
            };
            // Upside down until the next right one.
            var wrong = Group("wrong", 0, 0, t.Size, t.Size, new Picture(t.Picture) { Touchable = false }, new HeadShake());
            wrong.Angle = 180;
            item.Add(Later(wrong));
            // The two ears aren't alike.
            if (i == 1) item.Rotation = new(0, 180, 0);
            return item;
        }));
        part.firstTutorialTarget = part.dragItemsParent[0];
        part.secondTutorialTarget = slots[0];
        part.arrowTrans = Later(Pic("👆", 820, -300, 170));
        (part.eyes, part.winking) = (part.dragItemsParent[2], "drawn wink");
        // Jun's head in crayon, on an easel. Only his face is missing.
        var head = Group("head", -400, -40, 520, 600,
        [
            .. new[] { -290, 290 }.Select(x => Flat("leg", x, -270, 34, 420, "#A9704A", 17).Turned(x / 30)),
            Panel("sheet", 0, 65, 760, 780, Color.White),
            Flat("ledge", 0, -318, 800, 36, "#C98E5C", 14),
            Crayon("#FF9F4A", 70, (-140, -290), (-90, -262), (0, -250), (90, -262), (140, -290)),
            Pill("line", 0, 0, 430, 470, "#E79A6B"),
            Pill("skin", 0, 0, 398, 438, "#FFE4CC"),
            Crayon("#2F2A35", 62, (-195, 70), (-170, 190), (-70, 240), (40, 248), (150, 205), (198, 70)),
            Crayon("#2F2A35", 50, (-150, 150), (-60, 175), (20, 150), (100, 180), (160, 150)),
            .. slots,
        ]);
        return On(Place.Park,
            Scene(part, new DragDropPart(), Panel("cloth", 480, 25, 830, 760, Color.White.Fade(.75f)), head, part.dragItemsParent, part.arrowTrans));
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
            Group($"number {i + 1}",
                (i - 2) * 210,
                0, 165, 165,
                new Picture("🔵"),
                Text($"{i + 1}", 96, 0, 4, 150, 150, Color.White, weight: 800)).Calls(part.ClickNumberButton, i))));
        Tell(part,
            "Look! Girls! Let's count.", "One, two, three.", "Three girls! Hello, girls!", "This is number three.",
            "Now you! Are you ready?", "Look at the children.", "Here are more children.", "They are at the beach.",
            "Brr! They play in the snow.");
        return On(Place.Snow, scene);
    }

    public Node V8()
    {
        // What happens at that moment is measured from the part of the body.
        (string Line, string Ring, bool Yes, Node? With)[] questions =
        [
            ("Is this his nose?", "nose", true, null),
            ("Jun sees you! Is this his mouth?", "eye", false, null),
            ("Buzz! A bee! Is this his ear?", "ear", true, Pic("🐝", -140, 300, 110).Moves(-50, 50, .1f, 1)),
            ("Yummy! Is this his mouth?", "mouth", true, Pic("🍓", 260, -90, 130).Moves(40, -40, .1f, 1)),
            ("Achoo! Is this his eye?", "nose", false, Pic("💨", 90, -60, 170).Comes(.4f)),
            ("Here is his hat. Is this his head?", "head", true, Pic("🎩", 0, 620, 330).Moves(0, 235, .1f, .8f)),
            ("He hears you! Is this his nose?", "ear", false, null),
            ("He jumps! Is this his knee?", "knee", true, null),
            ("Brr! Is this his toe?", "shoulder", false, null),
            ("A snowball! Is this his shoulder?", "shoulder",
                true,
                Pill("snowball", -220, 300, 74, 74, "#F4FAFF").Moves(-20, 20, .3f, .6f).Sounds("fx:bounce", .9f)),
        ];
        // First he looks out of a window, then he stands outside.
        static Node Jun(float size,
            float feet, bool isInside,
            IEnumerable<(string Line, string Ring, bool Yes, Node? With)> asked) => Group("picture", -50, 95, 760, 700,
            isInside ? Flat("frame", 0, 0, 760, 700, "#B97B4B", 50) : null,
            Group("view", 0, 0, isInside ? 700 : 760, isInside ? 640 : 860,
                isInside ? new Shape { Color = "#FFE9B8", Bottom = "#FFD08A", Radius = 26, Touchable = false } : null,
                isInside ? new Mask { Radius = 26 } : null,
                Friend("jun", 0, isInside ? Pose.Stand : Pose.Jump, size, feet).OnFace(Pic("🧣", 0, 0, 0), .6f, .5f)),
            Group("rings", 0, feet, 0, 0, asked.Select(q =>
            {
                var at = MiddleOf(q.Ring) * Measure("jun", size);
                return Group(q.Ring, 0, 0, 0, 0, Ring(q.Ring, Measure("jun", size)), q.With is null ? null : Group("with", at.X, at.Y, 0, 0, q.With));
            })),
            isInside ? Flat("sill", 0, -345, 850, 40, "#A56B3D", 14) : null,
            isInside ? Flat("snow", 0, -318, 800, 44, Color.White, 22) : null,
            isInside ? Flat("more snow", -190, -300, 300, 50, Color.White, 25) : null);
        var part = new C1_L03_V8
        {
            rightAnswerIdxList = [.. questions.Select(q => q.Yes ? 0 : 1)],
            problems = [.. questions.Select(q => Ask(q.Line))],
            buttonNormalSprites = ["🟢", "🔴"],
            buttonHighlightSprites = ["🟡", "🟡"],
        };
        var scene = Scene(part, Jun(1.6f, -365 * Measure("jun", 1.6f), true, questions[..7]), Later(Jun(1.15f, -440, false, questions[7..])));
        Node Answer(int i, string word) => scene.Add(Later(Group(word,
            600, 190 - i * 310, 290, 290,
            new Picture(part.buttonNormalSprites[i]),
            Text(word, 96, 0, 0, 260, 140, Color.White, weight: 800))));
        part.buttons = [.. new[] { "Yes", "No" }.Select((word, i) => Answer(i, word).Calls(part.ClickYesNoButton, i).Get<Picture>()!)];
        scene.Add(Host());
        return On(Place.Snow, WithCounter(scene, part, Grows.Snowman));
    }
}
