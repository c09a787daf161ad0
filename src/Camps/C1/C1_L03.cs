/*
 * Describes a lesson on face and body with its words and phrases, and builds two of its scenes: a
 * song with dancers for each body part, and a head of sand that gets its ears, eyes, nose, mouth
 * and hat by dragging. V2 and V6 each create a part, give it the nodes it has to steer, and put
 * those same nodes into the scene. Paint draws the sand head's sprites under names, and V6 asks
 * for them by these names, so both must be changed together. In V6 much is joined only by index:
 * lines, slots, things, poses and effects.
 */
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

    /// <summary>
    /// What Mei can point out with her body is shown by her pose, the parts of the face by a single
    /// emoji.
    /// </summary>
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

    /// <summary>
    /// A bare string and a pair of text and emoji both convert to a Phrase; only the last two bring
    /// a picture.
    /// </summary>
    public override Phrase[] Phrases => ["This is my nose.", "Is this your ear?", ("Yes!", "👍"), ("How many eyes?", "👀")];

    /// <summary>
    /// The part gets one group of dancers for each word of the song, and the scene gets the very
    /// same nodes, so what the part does to them is seen on the stage.
    /// </summary>
    public Node V2()
    {
        // The only dancers the part isn't given. They stand far to the left at -1600 and at three
        // tenths of their size.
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
        // Each of the four strings has sixteen entries, dashes included, and a plus joins two
        // notes. Keep that length when changing a note, or what follows is shifted against the
        // words.
        const string verse = "C3+E4 - G4 - G3+A4 - G4 - C3+E4 G4 C5 - G3+B4 - G4 -", second = "F3+A4 - C5 - C3+G4 - E4 - G3+D4 E4 F4 - G3+G4 - - -",
            eyes = "A3+C5 - A4 - F3+A4 - C5 - G3+B4 - D5 - G3+G4 - - -", last = "C3+E4 - G4 - G3+A4 - B4 - C3+C5 - G4 - C3+C5 - - -";
        // An opening of twenty entries, the four lines, sixteen entries in between, and the four
        // lines again.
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
            .. new[] { "mei", "fox", "pip" }.Select(first => pose == Pose.Toes ? BigToes(first, light) : Dancing(first, pose, light)),
        ]),
        Panel("card", 0, 462, 470, 124, Color.White, new Springy(), Text(word, 88, 0, 0, 450, 120, weight: 800)));

    /// <summary>
    /// Puts the named dancer in the middle and the two others at the sides. The name must be one of
    /// the three, since the places of the others are taken by index.
    /// </summary>
    static Node Dancing(string first, Pose pose, Color light)
    {
        string[] all = ["mei", "fox", "pip"];
        // Keeps the order of the list, so with the fox in front the second one is Pip. The banana
        // skin below relies on that.
        var others = all.Where(who => who != first).ToArray();
        // One sees a face from nearer than knees.
        var isNear = pose is Pose.Head or Pose.Eyes or Pose.Ears or Pose.Mouth or Pose.Nose;
        // Dividing by the role's own size makes whoever is in front equally big: a role of size .5
        // is drawn at 2.4 instead of 1.2. For a face the figure is larger and set lower, at -780,
        // which brings the head into the middle. The view shifts by -140, 0 or 140, depending on
        // who leads.
        return View(Place.Theatre, Mood.Day, isNear ? 1.5f : 1.15f, 140 * (Array.IndexOf(all, first) - 1), 60,
            Beam(light),
            Dancer(others[0], -620, pose, .8f, -200),
            // Meanwhile Pip slips on a banana skin.
            first == "fox" && pose == Pose.Knees ? Dancer("pip", 640, Pose.Fall, 1.1f, -320).Feels(Feeling.Laughs) : Dancer(others[1], 640, pose, isNear ? 1.1f : .9f, -250),
            Dancer(first, 0, pose, (isNear ? 1.85f : 1.2f) / Role.Of(first).Size, isNear ? -780 : -345));
    }

    // It was night when they began to dance.
    static Node Dancer(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).Wears(Clothes.Pyjamas);

    // They hold them up to us.
    static Node BigToes(string who, Color light)
    {
        // The feet are drawn apart from the figure, so their colour has to be matched to it by
        // hand.
        Color skin = who switch { "mei" => "#F7C6A0", "fox" => "#F58A3C", _ => "#FFB02E" };
        // The two others stand at -750 and 750. The feet come after the dancer and so lie in
        // front, the right one being the left one mirrored. What tickles them at the end differs
        // with each dancer.
        return View(Place.Theatre, Mood.Day, 1.6f, 0, 60,
        [
            Beam(light),
            // The others are still at their knees.
            .. new[] { "mei", "fox", "pip" }.Where(other => other != who).Select((other, i) => Dancer(other, i * 1500 - 750, Pose.Knees, 1 / Role.Of(other).Size, -330)),
            Dancer(who, 0, Pose.Toes, 1.5f / Role.Of(who).Size, -250).InAHole().Feels(Feeling.Laughs),
            Foot(-330, -200, 10, skin),
            Foot(330, -200, -10, skin).Mirrored(),
            who switch
            {
                "mei" => Ladybird(110).At(-450, 20),
                "fox" => Pic("🪶", 520, 0, 330).Turned(60).Wobbles(14, .1f).Wobbles(14, .5f),
                _ => AsOne(Pic("🍓", -350, 60, 170), Pic("🍓", 350, 60, 170)),
            },
        ]);
    }

    /// <summary>
    /// In these paths y grows downwards, as in SVG, unlike the positions of nodes. The light is 320
    /// wide at the top and 1520 at the bottom.
    /// </summary>
    static Node Beam(Color light) => Cut("M -160 -600 L 160 -600 L 760 420 Q 0 560 -760 420 Z", 0, light.Fade(.5f), light.Fade(.2f));

    /// <summary>
    /// The runtime calls this once, before other code of the assembly is used, so the names are
    /// known when a scene asks for them. An exception in here would keep the whole assembly from
    /// working.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("sandman", 512, canvas =>
        {
            // Everything below is measured on a square of 1024 and halved to fit the 512 of the
            // sprite.
            canvas.Scale(.5f);
            // The mound goes first, so that the head covers its upper edge.
            Ball(canvas, 512, 930, 400, 90, "#F7D79A", "#D99A55");
            Ball(canvas, 512, 520, 420, 430, "#FFE9BC", "#DB9C58");
            // Grains, and warm cheeks.
            var chance = new Random(3);
            // The fixed seed above gives the same grains each time. One paint serves them all and
            // only changes its colour.
            using var grain = new SKPaint { IsAntialias = true };
            for (var i = 0; i < 130; i++)
            {
                var (sine, cosine) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
                // The root spreads the grains evenly over the disc; without it they would crowd in
                // the middle. A random .25 gives 200, not 100. At 400 plus a grain's radius of at
                // most 6, none leaves the head.
                var far = 400 * MathF.Sqrt(chance.NextSingle());
                // The last two hex digits are the opacity. SKColor.Parse would read them at the
                // front, so the text has to go through Color.
                grain.Color = (Color)(i % 2 == 0 ? "#B9773A50" : "#FFF6DC90");
                canvas.DrawCircle(512 + far * cosine, 520 + far * sine, 4 + i % 3, grain);
            }
            foreach (var x in new[] { 270, 754 }) Ball(canvas, x, 640, 80, 56, "#FF8F7AB0", "#FF8F7A00");
        });
        Sprite.Paint("sandman's eyes", 512, canvas => { Eye(canvas, 130); Eye(canvas, 382); });
        // The left eye is drawn just as in the open pair, so only the other one seems to change
        // when the sprites are swapped.
        Sprite.Paint("sandman winks", 512, canvas =>
        {
            Eye(canvas, 130);
            using var lid = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 34, StrokeCap = SKStrokeCap.Round, Color = (Color)"#2F2A35" };
            // From 200 degrees over 140 the arc passes the top, which gives a lid curved upwards.
            // Its box is centred on 382, where the open eye would be.
            canvas.DrawArc(new(300, 220, 464, 350), 200, 140, false, lid);
        });
        Sprite.Paint(RedNose, 256, canvas =>
        {
            // The red reaches full transparency at 124, the radius of the circle, so no edge is
            // seen.
            using var red = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 124, [(Color)"#F0604CD0", (Color)"#F0604C90", (Color)"#F0604C00"], [0, .6f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 124, red);
        });
        Sprite.Paint("sandman's nose", 256, canvas => Ball(canvas, 128, 128, 110, 95, "#FFC9A8", "#E77F55"));
        Sprite.Paint("sandman's mouth", 256, canvas =>
        {
            canvas.Scale(.5f);
            using var lips = SKPath.ParseSvgPathData("M 30 150 Q 256 215 482 150 Q 470 400 256 400 Q 42 400 30 150 Z");
            using var red = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 150), new(0, 400), [(Color)"#5E0F26", (Color)"#A3203F"], SKShaderTileMode.Clamp) };
            canvas.DrawPath(lips, red);
            // The clip must follow the red and precede teeth and tongue, as both ovals are larger
            // than the opening: the teeth begin at 74, far above the lips at 150.
            canvas.ClipPath(lips, antialias: true);
            Ball(canvas, 256, 150, 190, 76, "#FFFFFF", "#E6E4F2");
            Ball(canvas, 256, 410, 130, 90, "#FF9DB0", "#E8566F");
        });

        // The height is fixed for a canvas of 512; only the place from left to right varies.
        // White, pupil and the two glints have to be drawn in this order.
        static void Eye(SKCanvas canvas, float x)
        {
            Ball(canvas, x, 256, 108, 136, "#FFFFFF", "#CFCBE8");
            Ball(canvas, x, 262, 82, 108, "#4A4458", "#17131F");
            Ball(canvas, x - 24, 212, 30, 36, "#FFFFFF", "#FFFFFF");
            Ball(canvas, x + 28, 312, 15, 18, "#FFFFFF", "#FFFFFF");
        }

        // Width and height are radii here, so 420 gives a ball 840 wide, whereas the nodes
        // elsewhere take full sizes. The light comes from the upper left, and two equal colours
        // give a flat spot.
        static void Ball(SKCanvas canvas, float x, float y, float width, float height, Color light, Color dark)
        {
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - width * .25f, y - height * .35f), Math.Max(width, height) * 1.45f, [light, dark], SKShaderTileMode.Clamp) };
            canvas.DrawOval(x, y, width, height, paint);
        }
    }

    /// <summary>
    /// A line's index is also that of its thing and its slot. Poses and effects number seven, one
    /// more than the lines, because they also cover the state after the last thing: music follows
    /// the second ear, at index 2, and the butterfly the eyes, at index 3.
    /// </summary>
    public Node V6()
    {
        var part = new C1_L03_V6();
        (string Line, Sprite Picture, float Size, Vector2 Place)[] things =
        [
            ("Look! An ear.", "👂🏻", 210, new(265, 10)),
            ("Where is the other ear? Put it on the head.", "👂🏻", 210, new(-265, 10)),
            ("Put the eyes on the face.", "sandman's eyes", 300, new(0, 60)),
            ("Put the nose on the face.", "sandman's nose", 150, new(0, -45)),
            ("Put the mouth on the face.", "sandman's mouth", 230, new(0, -145)),
            ("And now a hat on the head!", "🎩", 360, new(0, 320)),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        // Slots are children of the head, so their places count from its middle: the first, at
        // 265, 10, ends up at -165, -40 in the scene. A slot is four fifths of its thing, 168 for
        // an ear. Dents for things over 220 are flatter, and the hat gets none because it sits on
        // top.
        Node[] slots = [.. things.Select((t, i) => Group($"place {i}",
            t.Place.X, t.Place.Y, t.Size * .8f, t.Size * .8f,
            new Shape { Color = Color.Clear },
            // A dent in the sand.
            t.Picture.Name == "🎩" ? null : Oval(0, 0, t.Size * .7f, t.Size * (t.Size > 220 ? .36f : .6f), "#A8682C48"),
            new InventorySlot { slotIdx = i }))];
        // They don't make a face yet.
        Vector2[] at = [new(440, 95), new(90, 95), new(140, 290), new(400, 270), new(110, -235), new(390, -150), new(265, 45)];
        // Nobody asks for the sunglasses: the hat isn't left alone.
        part.dragItemsParent = Group("things", 0, 0, 1800, 800, things.Select(t => (t.Picture, t.Size)).Append(("🕶️", 180)).Select((t, i) =>
        {
            // There are seven starting places for six things and the sunglasses; one more thing
            // without a place would throw. The sunglasses get index 6, which no slot has.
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
        // The tutorial leads the first ear to the first slot, so things and slots must both be
        // built by now.
        part.firstTutorialTarget = part.dragItemsParent[0];
        part.secondTutorialTarget = slots[0];
        part.arrowTrans = Later(Pic("👆", 820, -300, 170));
        (part.eyes, part.winking) = (part.dragItemsParent[2], "sandman winks");
        // Jun has made a head of sand. It hops whenever it gets something, and uses it at once.
        var head = Group("head", -430, -50, 560, 600,
        [
            new Hop(), new HopsBySection(),
            Pic("scenery/dune grass", 110, 345, 420),
            Pic("sandman", 0, 0, 740),
            .. slots,
            AsOne(new PicturesBySection(), AsOne(), AsOne(),
                Later(AsOne(Pic("🎵", -410, 290, 170).Wobbles(14, .3f), Pic("🎶", 320, 330, 170).Wobbles(14, .6f))),
                Later(AsOne(Pic("🦋", 420, 330, 220).Moves(330, 250, .2f))),
                Later(AsOne(Pic("💨", -150, -90, 230).Moves(-330, -130, .2f, .6f))),
                Later(AsOne(Pic("🍓", 420, -180, 200).Moves(235, -190, .2f))),
                Later(AsOne())),
        ]);
        // Jun is glad with it, and gives nothing away.
        var model = AsOne([new PicturesBySection(), .. new[] { Pose.Wave, Pose.Think, Pose.Clap, Pose.PointUp, Pose.Laugh, Pose.Jump, Pose.Cheer }
            .Select((pose, i) => Later(Friend("jun", 755, pose, 1.05f, -390, wears: i == 6 ? "🎩" : null)))]);
        // The head comes after the shelf, the things after the head and the arrow last, so a thing
        // dragged onto the face isn't hidden behind it.
        return Scene(part, new DragDropPart(),
            View(Place.Beach, Mood.Evening, 1.3f, 0, 130,
            [
                model,
                .. new[] { 30, 510 }.Select(x => Plank(x, -40, 36, 700, "#B97B4B")),
                .. new[] { 200, -10, -320 }.Select(y => Plank(270, y, 560, 36, "#D9A066")),
            ]),
            head, part.dragItemsParent, part.arrowTrans);
    }
}
