/*
 * Builds three parts of the lesson: a song danced from head to toes, balloons counted by colour,
 * and a face put together by dragging. Each of these methods fills a script component, puts it
 * into a scene with its nodes and returns the result; the script then runs the part and finds
 * nodes by field or by index. Paint registers crayon drawings under names, and the dragging part
 * asks for them by these names. Crayon and Smooth draw the strokes both for them and for the
 * balloons' mouths.
 */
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
        Place.Party,
        Place.Playground,
        Place.SchoolYard,
        Place.Snow,
    ];

    public override string[] Hosts => ["fox", "mei"];

    public Node V2()
    {
        // All three dance, Mei so large that one sees where she points, and a card names the part of the body.
        static Node Dancers(Pose pose, string word = "") => Group("dancers", 0, 0, World.Width, World.Height,
            Friend("fox", -640, pose),
            Friend("pip", 640, pose, 1.1f),
            Friend("mei", 0, pose, 1.5f),
            word == "" ? null : Panel("card", 0, 462, 470, 124, Color.White, new Springy(), Text(word, 88, 0, 0, 450, 120, weight: 800)));
        // Without a word there is no card. The group starts small and far to the left, and Init
        // brings it in from the side and lets it grow before the song.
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
        // The group called normal has to come first, because Init takes Node[0] for the entrance
        // and as picture 0. The others are reached through their fields.
        var scene = Scene(part,
            normal, part.headObj, part.shoulderObj, part.kneeObj, part.toeObj, part.eyeObj, part.earObj, part.mouthObj, part.noseObj);
        // Each of these strings has 16 entries, dashes included. At .297 seconds an entry that is
        // about 4.75 seconds, as long as the first three sung lines in C1_L03_V2: 1.583 + 1.333 +
        // 1.833.
        const string verse = "C3+E4 - G4 - G3+A4 - G4 - C3+E4 G4 C5 - G3+B4 - G4 -", second = "F3+A4 - C5 - C3+G4 - E4 - G3+D4 E4 F4 - G3+G4 - - -",
            eyes = "A3+C5 - A4 - F3+A4 - C5 - G3+B4 - D5 - G3+G4 - - -", last = "C3+E4 - G4 - G3+A4 - B4 - C3+C5 - G4 - C3+C5 - - -";
        // The opening has 20 entries, about 5.9 seconds, like the wordless start of Lines and
        // Pictures. Those times are plain numbers in the script, so another tempo here would put
        // words and poses out of step.
        scene.Need<Speaker>().Clip = SpokenSong.Tune(.297f,
            "C3+C5 - G4 - E4 - G4 - C3+C5 - G4 - E4 - G4 - G3+B4 - D5 -",
            verse, second, eyes, last,
            "C3+C5 G4 E4 G4 F3+A4 F4 C4 F4 G3+B4 G4 D4 G4 C3+C5 - - -",
            verse, second, eyes, last);
        return On(Place.Theatre, scene);
    }

    /// <summary>
    /// The runtime calls this once when the module is loaded, so V6 can use the sprites without
    /// calling it. A drawing that is renamed here must be renamed there, too.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Drawn with a crayon, as children do.
        Sprite.Paint("drawn ear", 512, () => Group("", 0, 0, 500, 500,
            Crayon("#E79A6B", 44, (90, 170), (-60, 190), (-150, 60), (-130, -110), (-20, -190), (90, -150)),
            Crayon("#E79A6B", 30, (40, 70), (-50, 50), (-50, -50), (20, -70))));
        Sprite.Paint("drawn eyes", 512, () => Group("", 0, 0, 500, 500, Eye(-130), Eye(130)));
        // The left eye is the same as in "drawn eyes", so only the right one seems to close when
        // C1_L03_V6 swaps the sprites at the end.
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
        // The curve needs a neighbour beyond either end, so the outermost point is repeated there.
        // An empty way throws in Clamp, whose upper bound would be -1; a single point gives just
        // itself.
        Vector2 At(int i) => new(way[Math.Clamp(i, 0, way.Length - 1)].X, way[Math.Clamp(i, 0, way.Length - 1)].Y);
        // Eight steps for each stretch, without its end, which is the start of the next. Five
        // points give 4 * 8 + 1 = 33.
        for (var i = 0; i < way.Length - 1; i++)
            for (var t = 0f; t < 1; t += .125f)
            {
                var (a, b, c, d) = (At(i - 1), At(i), At(i + 1), At(i + 2));
                // A Catmull-Rom spline: b at t = 0, and c if t reached 1. Halfway it is (9b + 9c -
                // a - d) / 16, so a balloon's mouth passes about (-7.6, -33.8) between (-15, -30)
                // and (0, -35).
                yield return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
            }
        yield return At(way.Length - 1);
    }

    /// <summary>
    /// The order of the colours is repeated where the arrays are unpacked into fields and in the
    /// script's switch, from red in section 1 to blue in section 11.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L03_V5();
        (string Name, Color Colour, Vector2[] Places, Node Below)[] colours =
        [
            ("red", Color.Red, [new(-860, 170), new(-745, 250)], Friend("mouse", -800, Pose.Hold, .6f, -270)),
            ("green", Color.Green, [new(-590, 290), new(-475, 190)], Friend("🐸", -530, Pose.Hold, .6f, -300)),
            ("orange", Color.Orange, [new(-330, 180), new(-225, 300), new(-120, 180)], Friend("fox", -225, Pose.Hold, .7f, -320)),
            ("yellow", Color.Yellow, [new(15, 290), new(125, 170), new(235, 290)], Friend("pip", 125, Pose.Hold, .75f, -290)),
            ("purple", Color.Purple, [new(370, 190)], Friend("🐌", 370, Pose.Stand, .45f, -170)),
            ("blue", Color.Blue, [new(500, 190), new(600, 310), new(700, 210), new(800, 310), new(890, 190)], Friend("🐘", 700, Pose.Stand, .9f, -290).Feels(Feeling.Surprised)),
        ];
        // Read with count - 1, so a colour needs one to five balloons. Blue is last and never
        // becomes before; its five is written into the closing line.
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        // Odd sections have an empty line because the script counts aloud there. Six colours make
        // 2 + 5 * 2 + 1 = 13 lines.
        var lines = new List<string> { "Look! Balloons with faces! How many are red?", "" };
        foreach (var (before, next) in colours.Zip(colours.Skip(1)))
        {
            var count = before.Places.Length;
            lines.AddRange([$"{counts[count - 1]} {before.Name} balloon{(count > 1 ? "s" : "")}! How many are {next.Name}?", ""]);
        }
        Tell(part, [.. lines, "Five blue balloons! Hello, balloons!"]);
        // They come down from the sky with all who hang on them.
        var sky = Group("sky", 0, 1100, World.Width, World.Height);
        // ToArray makes the additions to sky happen now, and once. Cords come first, then the
        // holder, then the balloons over them. The order of Places is the order in which the
        // balloons are counted.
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
        Vector3 Of(int colour, float zoom) => new(colours[colour].Below.Position.X, 60, zoom);
        // One view for each of the 13 lines. Section 2 asks for green and looks at the frog with
        // 1.25, and section 3 counts there with 1.7. The first and the last show everything.
        var views = new Views { views = [.. colours.SelectMany((_, i) => new[] { i == 0 ? new(0, 0, 1) : Of(i, 1.25f), Of(i, 1.7f) }), new(0, 0, 1)] };
        return Scene(part, new Backdrop(Place.Street, Mood.Night), views, sky);
    }

    /// <summary>A balloon with eyes, a mouth, and a light behind it for the counting.</summary>
    static Node Smiling(string name, Color colour, float x, float y) => Group($"{name} balloon", x, y, 150, 190,
        new Hop(),
        new Shape { Color = Color.Clear },
        Later(Group("light", 0, 0, 230, 250, new Sparkling(), Pic("soft light", 0, 0, 460), Pic("soft light", 0, 0, 330))),
        Balloons.Full(colour, 0, 0, 150),
        Pill("eye", -25, 24, 19, 30, Color.Ink), Pill("eye", 25, 24, 19, 30, Color.Ink),
        Pill("gleam", -28, 31, 7, 9, Color.White), Pill("gleam", 22, 31, 7, 9, Color.White),
        Crayon(Color.Ink, 8, (-28, -14), (-15, -30), (0, -35), (15, -30), (28, -14)));

    /// <summary>
    /// A thing's index is also that of its slot and of the section that names it, and
    /// CheckDroppedItem wants all three to agree. The mirrored ear at 1 and the eyes at 2 are fixed
    /// numbers below, so they must follow when the list is reordered.
    /// </summary>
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
        // The slots become children of the head, so their places count from its middle: the hat's
        // (0, 285) lies at (-400, 245) in the scene.
        Node[] slots = [.. things.Select((t, i) => Group($"place {i}",
            t.Place.X, t.Place.Y, t.Size * .8f, t.Size * .8f,
            new Shape { Color = Color.Ink.Fade(.06f), Radius = 60 },
            new InventorySlot { slotIdx = i }))];
        Vector2[] at = [new(220, 270), new(750, 270), new(480, 90), new(210, -20), new(750, -20), new(480, -190)];
        part.dragItemsParent = Group("things", 0, 0, 1800, 800, things.Select((t, i) =>
        {
            // The Picture sits on the item itself because Mark fades it out after a wrong drop and
            // shows item[0] instead. The upside-down copy must therefore stay the first child.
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
        // The demonstration brings this ear to slot 0, so the child's own dragging begins with
        // thing 1.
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
        // The things come after the head so that they lie over the face when dragged there, and
        // the arrow comes after both.
        return On(Place.Park,
            Scene(part, new DragDropPart(), Panel("cloth", 480, 25, 830, 760, Color.White.Fade(.75f)), head, part.dragItemsParent, part.arrowTrans));
    }
}
