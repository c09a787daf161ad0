using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>My face and my body.</summary>
public sealed partial class C1_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My face and my body", "👃");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Theatre,
        Place.Garden,
        Place.LivingRoom,
        Place.Street,
        Place.Beach,
        Place.Playground,
        Place.Snow,
    ];

    public override string[] Hosts => ["fox", "mei"];

    public override Word[] Words =>
    [
        new("head", Doing("mei", Pose.Head)),
        new("shoulder", Doing("mei", Pose.Shoulders)),
        new("knee", Doing("mei", Pose.Knees)),
        new("toe", Doing("mei", Pose.Toes)),
        new("eye", "👁️"),
        new("ear", "👂"),
        new("nose", "👃"),
        new("mouth", "👄"),
    ];

    public override Phrase[] Phrases => ["This is my nose.", "Is this your ear?", ("Yes!", "👍"), ("How many eyes?", "👀")];

    public Node V2()
    {
        var normal = Dancing("mei", Pose.Stand, "#FFE9A0");
        (normal.Position, normal.Scale) = (new(-1600, 0), new(.3f, .3f));
        var part = new C1_L03_V2
        {
            singers = ["mei", "fox", "pip"],
            headObj = Later(Dancers(Pose.Head, "head", "#FF7F8E")),
            shoulderObj = Later(Dancers(Pose.Shoulders, "shoulders", "#6FC3FF")),
            kneeObj = Later(Dancers(Pose.Knees, "knees", "#8BE38B")),
            toeObj = Later(Dancers(Pose.Toes, "toes", "#FFD75E")),
            eyeObj = Later(Dancers(Pose.Eyes, "eyes", "#C79BFF")),
            earObj = Later(Dancers(Pose.Ears, "ears", "#FFB05E")),
            mouthObj = Later(Dancers(Pose.Mouth, "mouth", "#FF9AD0")),
            noseObj = Later(Dancers(Pose.Nose, "nose", "#7FE3DC")),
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

    /// <summary>Whenever the word comes again, somebody else is in front.</summary>
    static Node Dancers(Pose pose, string word, Color light) => Group("dancers", 0, 0, World.Width, World.Height,
        Group("pages", 0, 0, World.Width, World.Height,
        [
            new NextTime { GoesRound = true },
            Dancing("mei", pose, light),
            Dancing("fox", pose, light),
            pose == Pose.Toes ? BigToes(light) : null,
            Dancing("pip", pose, light),
        ]),
        Panel("card", 0, 462, 470, 124, Color.White, new Springy(), Text(word, 88, 0, 0, 450, 120, weight: 800)));

    static Node Dancing(string first, Pose pose, Color light)
    {
        string[] all = ["mei", "fox", "pip"];
        var others = all.Where(who => who != first).ToArray();
        // One sees a face from nearer than knees.
        var isNear = pose is Pose.Head or Pose.Eyes or Pose.Ears or Pose.Mouth or Pose.Nose;
        return View(new(Place.Theatre, Mood.Day), isNear ? 1.5f : 1.15f, 140 * (Array.IndexOf(all, first) - 1), 60,
            Beam(light),
            Friend(others[0], -620, pose, .8f, -200),
            // Meanwhile Pip slips on a banana skin.
            first == "fox" && pose == Pose.Toes ? Friend("pip", 640, Pose.Fall, 1.1f, -320).Feels(Feeling.Laughs) : Friend(others[1], 640, pose, isNear ? 1.1f : .9f, -250),
            Friend(first, 0, pose, (isNear ? 1.85f : 1.2f) / Role.Of(first).Size, isNear ? -780 : -345));
    }

    static Node BigToes(Color light) => View(new(Place.Theatre, Mood.Day), 1.6f, 0, 60,
        Beam(light),
        Friend("fox", 0, Pose.SitOnTheGround, .95f, -100).Feels(Feeling.Laughs),
        Foot(-290, -120, 14),
        Foot(290, -120, -14).Mirrored());

    static Node Beam(Color light) => Cut("M -160 -600 L 160 -600 L 760 420 Q 0 560 -760 420 Z", 0, light.Fade(.5f), light.Fade(.2f));

    [ModuleInitializer]
    internal static void Paint()
    {
        // Drawn with a crayon, as children do.
        Sprite.Paint("drawn ear", 512, () => Group("", 0, 0, 500, 500,
            Cut("M 90 -170 C -60 -230 -170 -90 -140 90 C -110 210 0 230 90 150 Z", 30, "#FFDCC0"),
            Crayon("#E08A58", 40, (90, 170), (-60, 190), (-150, 60), (-130, -110), (-20, -190), (90, -150)),
            Crayon("#E08A58", 28, (40, 70), (-50, 50), (-50, -50), (20, -70))));
        Sprite.Paint("drawn eyes", 512, () => Group("", 0, 0, 500, 500, Eye(-130), Eye(130)));
        Sprite.Paint("drawn wink", 512, () => Group("", 0, 0, 500, 500, Eye(-130), Crayon(Color.Ink, 34, (70, -10), (100, 40), (160, 40), (190, -10))));
        Sprite.Paint("drawn nose", 512, () => Group("", 0, 0, 500, 500, Oval(0, 0, 330, 270, "#FFC4A0", "#F0986A"), Oval(-70, 60, 90, 56, "#FFE4D2")));
        Sprite.Paint("drawn mouth", 512, () => Group("", 0, 0, 500, 500,
            Cut("M -200 -70 Q 0 -20 200 -70 Q 150 120 0 125 Q -150 120 -200 -70 Z", 30, "#B3263F"),
            Cut("M -90 70 Q 0 10 90 70 Q 50 115 0 115 Q -50 115 -90 70 Z", 10, "#FF8FA0"),
            Crayon("#E5484D", 34, (-215, 85), (-150, -60), (0, -130), (150, -60), (215, 85)),
            Crayon("#E5484D", 30, (-215, 85), (0, 42), (215, 85))));

        static Node Eye(float x) => Group("eye",
            x, 0, 0, 0,
            Pill("pupil", 0, 0, 150, 200, "#2F2A35"),
            Pill("gleam", -22, 46, 56, 66, Color.White),
            Pill("gleam", 30, -50, 30, 34, Color.White));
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
        (string Name, Color Colour, Vector2[] Places, Node Below)[] colours =
        [
            ("red", Color.Red, [new(-860, 210), new(-745, 290)], Flying("mouse", -800, -230, .65f)),
            ("green", Color.Green, [new(-590, 310), new(-475, 220)], Flying("🐸", -530, -290, .6f, Pose.Hold).Meant()),
            ("orange", Color.Orange, [new(-345, 275), new(-225, 385), new(-105, 275)], Flying("fox", -225, -330, .7f)),
            ("yellow", Color.Yellow, [new(15, 260), new(125, 170), new(235, 260)], Flying("pip", 125, -290, .75f, Pose.Hold)),
            ("purple", Color.Purple, [new(370, 330)], Flying("🐌", 370, -20, .45f)),
            ("blue", Color.Blue, [new(500, 190), new(600, 310), new(700, 210), new(800, 310), new(870, 190)], Flying("🐘", 700, -310, .9f)),
        ];
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        var lines = new List<string> { "Look! Balloons with faces! How many are red?", "" };
        foreach (var (before, next) in colours.Zip(colours.Skip(1)))
        {
            var count = before.Places.Length;
            lines.AddRange([$"{counts[count - 1]} {before.Name} balloon{(count > 1 ? "s" : "")}! How many are {next.Name}?", ""]);
        }
        Tell(part, [.. lines, "Five blue balloons! Hello, balloons!"]);
        // They come down from the sky with all who hang on them.
        var sky = Group("sky", 0, 1100, World.Width, World.Height);
        var balloons = colours.Select(colour =>
        {
            var hand = new Vector2(colour.Below.Position.X, colour.Below.Position.Y + colour.Below.Height * .42f);
            foreach (var place in colour.Places) sky.Add(Cord("#FFFFFFB0", 4, place - new Vector2(0, 90), hand));
            sky.Add(colour.Below);
            return colour.Places.Select(place => sky.Add(Smiling(colour.Name, colour.Colour, place.X, place.Y))).ToArray();
        }).ToArray();
        (part.redBalloons, part.greenBalloons, part.orangeBalloons) = (balloons[0], balloons[1], balloons[2]);
        (part.yellowBalloons, part.purpleBalloons, part.blueBalloons) = (balloons[3], balloons[4], balloons[5]);
        // One goes along with what is counted.
        Vector3 Of(int colour, float zoom) => new(colours[colour].Below.Position.X, 130, zoom);
        var views = new ViewsBySection { views = [.. colours.SelectMany((_, i) => new[] { i == 0 ? new(0, 0, 1) : Of(i, 1.4f), Of(i, 1.6f) }), new(0, 0, 1)] };
        return Scene(part, views, sky, Scattered.Behind(View(new(Place.Street, Mood.Day), 1.5f, 0, -270)));

        static Node Flying(string who, float x, float y, float size, Pose pose = Pose.Fly) => Friend(who, x, pose, size, y).Floating();
    }

    /// <summary>A balloon with eyes, a mouth, and a light behind it for the counting.</summary>
    static Node Smiling(string name, Color colour, float x, float y)
    {
        var balloon = Balloons.Full(colour, 0, 0, 150);
        // Somebody hangs on it.
        balloon["string"].Hide();
        return Group($"{name} balloon", x, y, 150, 190,
            new Hop(),
            new Shape { Color = Color.Clear },
            Later(Group("light", 0, 0, 230, 250, new Sparkling(), Oval(0, 0, 178, 206, "#FFF6C2"))),
            balloon,
            AsOne(Grimace(name)));
    }

    // Each colour pulls a face of its own.
    static IEnumerable<Node> Grimace(string colour)
    {
        static Node[] Eyes(float high = 34) => [.. new[] { -26, 26 }.SelectMany(x => new[] { Pill("eye", x, 24, 24, high, Color.Ink), Pill("gleam", x - 4, 24 + high * .22f, 8, 10, Color.White) })];
        static Node Smile() => Crayon(Color.Ink, 8, (-28, -14), (-15, -30), (0, -35), (15, -30), (28, -14));
        static Node Line(float x, float lift) => Crayon(Color.Ink, 9, (x - 16, 20), (x, 20 + lift), (x + 16, 20));
        return colour switch
        {
            "red" => [.. Eyes(), Smile(), Pill("tongue", 4, -44, 26, 34, "#FF9EC4")],
            "green" => [Line(-26, 12), Pill("eye", 26, 24, 24, 34, Color.Ink), Smile()],
            "orange" => [.. Eyes(), Oval(0, -24, 52, 44, "#7A1F2B"), Oval(0, -34, 32, 18, "#FF8FA0")],
            "yellow" => [Box(0, 26, 92, 10, 5, Color.Ink), Oval(-25, 20, 44, 38, Color.Ink), Oval(25, 20, 44, 38, Color.Ink), Smile()],
            "purple" => [.. Eyes(44), Oval(0, -28, 24, 30, "#4A1F5B")],
            _ => [Line(-26, -12), Line(26, -12), Oval(0, -26, 20, 18, Color.Ink)],
        };
    }

    public Node V6()
    {
        var part = new C1_L03_V6();
        (string Line, Sprite Picture, float Size, Vector2 Place)[] things =
        [
            ("Look! An ear.", "drawn ear", 170, new(-222, 0)),
            ("Where is the other ear? Put it on the head.", "drawn ear", 170, new(222, 0)),
            ("Put the eyes on the face.", "drawn eyes", 270, new(0, 30)),
            ("Put the nose on the face.", "drawn nose", 130, new(0, -55)),
            ("Put the mouth on the face.", "drawn mouth", 170, new(0, -150)),
            ("And now a hat on the head!", "🎩", 320, new(0, 285)),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        Node[] slots = [.. things.Select((t, i) => Group($"place {i}",
            t.Place.X, t.Place.Y, t.Size * .8f, t.Size * .8f,
            new Shape { Color = t.Picture.Name == "🎩" ? Color.Clear : Color.Orange.Fade(.13f), Radius = 60 },
            new InventorySlot { slotIdx = i }))];
        // They don't make a face yet.
        Vector2[] at = [new(520, 20), new(130, -60), new(230, 90), new(520, 210), new(210, 270), new(360, -170)];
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
            .. DrawnSun(),
            Flat("ledge", 0, -318, 800, 36, "#C98E5C", 14),
            Crayon("#FF9F4A", 70, (-140, -290), (-90, -262), (0, -250), (90, -262), (140, -290)),
            Pill("line", 0, 0, 430, 470, "#E79A6B"),
            Pill("skin", 0, 0, 398, 438, "#FFE4CC"),
            Cut("M -228 10 C -262 -220 -130 -282 0 -282 C 130 -282 262 -220 228 10 Q 196 -50 186 -118 Q 146 -76 106 -116 Q 62 -72 18 -116 Q -28 -72 -72 -116 Q -116 -76 -168 -118 Q -190 -50 -228 10 Z", 14, "#4A4054", "#2F2A35"),
            Crayon("#2F2A35", 40, (0, 270), (10, 310), (50, 330)),
            .. new[] { -130, 130 }.Select(x => Oval(x, -80, 90, 64, "#FF9AA0A0")),
            .. slots,
        ]);
        // Jun shows what the picture lacks.
        var model = AsOne([new PicturesBySection(), .. new[] { Pose.Ears, Pose.Ears, Pose.Eyes, Pose.Nose, Pose.Mouth, Pose.Head, Pose.Cheer }
            .Select((pose, i) => Later(Friend("jun", 795, pose, .8f, -260, wears: i == 6 ? "🎩" : null)))]);
        return Scene(part, new DragDropPart(),
            View(new(Place.Beach, Mood.Evening), 1.3f, 0, 130,
                model,
                Pic("🦀", 850, -390, 150),
                Towel(330, 40, 600, 700)),
            head, part.dragItemsParent, part.arrowTrans);
    }

    static Node Towel(float x, float y, float width, float height) => Group("towel", x, y, width, height,
    [
        Box(8, -14, width, height, 30, "#8A5A3C50"),
        Box(0, 0, width, height, 30, "#CDEEFF", "#A5DBF5"),
        .. new[] { -1, 1 }.SelectMany(side => new[] { Box(0, side * (height / 2 - 50), width, 26, 0, "#FF8FA8"), Box(0, side * (height / 2 - 90), width, 12, 0, "#FFFFFF") }),
    ]);

    static IEnumerable<Node> DrawnSun() =>
    [
        Pill("sun", -280, 360, 110, 110, "#FFD23F"),
        .. Enumerable.Range(0, 8).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            return Crayon("#FFD23F", 14, (-280 + 72 * cosine, 360 + 72 * sine), (-280 + 100 * cosine, 360 + 100 * sine));
        }),
        Crayon("#58BFFF", 18, (-350, -250), (-310, -225), (-270, -250), (-230, -225)),
        Crayon("#58BFFF", 18, (230, -250), (270, -225), (310, -250), (350, -225)),
    ];
}
