namespace Kestova.Camps;

// What this lesson paints itself.
public sealed partial class C3_L19
{
    const string Spy = "spy", Tent = "our tent", Yacht = "🛥️";

    static Node TheSpy(float x, Pose pose, float size, float y = Ground) => Friend("🕵🏻‍♂️", x, pose, size, y).Wears(Clothes.Coat | Clothes.Shoes);

    // Nobody knows him with that moustache.
    static Node Disguised(float x, Pose pose, float size, float y = Ground) => TheSpy(x, pose, size, y).WithMoustache("#5B3A29");

    [ModuleInitializer]
    internal static void Paint()
    {
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        static void OutOfFocus(SKCanvas canvas, Sprite sharp, SKRect box, Vector2 by)
        {
            using var blurred = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(by.X, by.Y, SKShaderTileMode.Clamp) };
            canvas.SaveLayer(blurred);
            sharp.Paint(canvas, box);
            canvas.Restore();
        }

        // Light as crystals throw it, which makes no colour grey.
        Sprite.Paint("soft light", 256, canvas =>
        {
            using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFA6B890", (Color)"#FFA6B850", (Color)"#FFA6B800"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 128, paint);
        });
        // White, so that it takes the colour of any night: clear in its middle.
        Sprite.Paint("dusk", 256, canvas =>
        {
            using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [SKColors.Transparent, SKColors.Transparent, SKColors.White], [0, .1f, .42f], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(paint);
        });
        // A place as the eye sees it while it looks at somebody near: "behind/Beach/Evening".
        Sprite.Paint("view", 512, place => place.Split('/') is [var where, var hour]
            ? new Node("view") { Size = new(960, 540), With = { new Backdrop(Enum.Parse<Place>(where), Enum.Parse<Mood>(hour)) } } : null);
        // The view is as wide as its picture, with a margin all around.
        Sprite.Paint("behind", 512, (canvas, place) => OutOfFocus(canvas, $"view {place[0]}/{place[1]}", SKRect.Create(-32, -248, 576, 1008), new(2.5f, 4.5f)));
        // Curtains of light, as in the far north.
        Sprite.Paint("aurora", 256, canvas =>
        {
            for (var x = 0; x < 256; x += 4)
            {
                var (foot, height) = (190 + 28 * MathF.Sin(x * .035f) + 12 * MathF.Sin(x * .11f), 120 + 46 * MathF.Sin(x * .21f) * MathF.Sin(x * .043f));
                using var ray = new SKPaint
                {
                    Shader = SKShader.CreateLinearGradient(new(0, foot - height), new(0, foot), [(Color)"#B58CFF00", (Color)"#7FD8FF70", (Color)"#6BFFC0C0", (Color)"#6BFFC000"], [0, .45f, .85f, 1], SKShaderTileMode.Clamp),
                    MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2),
                };
                canvas.DrawRect(x, foot - height, 4, height, ray);
            }
        });
        // What is nearer than the friends is out of focus, too.
        Sprite.Paint("near", 512, (canvas, plant) =>
        {
            Sprite sharp = $"scenery/{plant[0]}";
            var size = sharp.Size * (440 / Math.Max(sharp.Size.X, sharp.Size.Y));
            OutOfFocus(canvas, sharp, SKRect.Create(256 - size.X / 2, 256 - size.Y / 2, size.X, size.Y), new(7));
        });
        Sprite.Paint(Tent, 1024, () => Group("", 0, 0, 500, 500, OurTent()));
        Picture(Spy, TheSpy(0, Pose.Stand, .66f, -245));
        // Parents see the same spy and the same tent.
        Picture("🕵🏻", TheSpy(0, Pose.Think, .66f, -245));
        Picture("⛺", Pic(Tent, 0, 0, 500));
        Picture(Yacht, [.. AllOfTheYacht()]);
        Picture("somebody in the dark",
        [
            Pic(Silhouette(Spy, "#1C1150"), 0, 0, 500),
            .. SideBySide(2, 50).Select(eye => Oval(eye, 22, 40, 48, "#FFF6A8", "#FFC93C")),
            .. SideBySide(2, 50).Select(eye => Oval(eye - 5, 20, 16, 26, "#2A1B4E")),
        ]);
        foreach (var letter in "BS")
            Picture($"shining {letter}",
                Oval(0, 0, 490, 490, "#FFE98A88"),
                Oval(0, 0, 400, 400, "#FFF3B8"),
                Text($"{letter}", 330, 0, 0, 700, 700, "#E8590C", weight: 800));
    }

    // With pennants on its ropes, and a lantern over the door.
    static IEnumerable<Node> OurTent() =>
    [
        // No grass grows before it: it may stand on sand or snow.
        Group("canvas", 0, 10, 500, 334, new Mask(), Pic("scenery/orange tent", 0, -27, 500)),
        .. new[] { -1, 1 }.SelectMany(side => Strong.Select((color, i) =>
            Cut("M -18 0 L 18 0 L 0 40 Z", 6, color, color.Darker(.12f)).At(side * (34 + i * 42), 108 - i * 53))),
        Pic("🏮", 0, 44, 84),
    ];

    // White from bow to stern; she brings no water of her own, only the foam at her bow.
    static IEnumerable<Node> AllOfTheYacht()
    {
        static Node White(string path) => Cut(path, 12, "#FFFFFF", "#D5DCF2");
        static Node Window(string path) => Cut(path, 6, "#8FE3FF", "#3C9FE8");

        return
        [
            Stroke("M -58 -120 L -58 -212", 11, "#FFFFFF", "#C9D1EA"),
            Cut("M -50 -208 L 34 -184 L -50 -158 Z", 8, "#FFB13D", "#F47B20"),
            White("M -112 -66 L -84 -132 L 22 -132 L 62 -66 Z"),
            Window("M -82 -80 L -66 -116 L 12 -116 L 34 -80 Z"),
            White("M -176 30 L -146 -62 L 62 -62 L 142 30 Z"),
            Window("M -146 8 L -128 -40 L -52 -40 L -52 8 Z"),
            Window("M -30 8 L -30 -40 L 50 -40 L 92 8 Z"),
            Stroke("M 146 18 L 146 -22 L 226 -32 L 226 8", 7, "#FFFFFF", "#C9D1EA"),
            White("M -236 28 L 240 8 Q 222 92 150 152 L -196 152 Q -232 112 -236 28 Z"),
            Stroke("M -228 72 Q 20 88 216 58", 12, "#FFC24D", "#F79A2C"),
            .. SideBySide(4, 74).Select(x => Oval(x - 20, -112, 32, 32, "#6FD0FF", "#2F8FDB")),
            Cut("M -246 156 Q -216 132 -184 154 T -100 154 T -12 154 T 76 154 T 150 152 T 214 156 Q 120 172 -20 170 T -246 156 Z", 8, "#FFFFFF", "#DDF4FF"),
        ];
    }

    // As large as a sheet of paper, with all that holds it.
    static Node Sail() => Group("sail", -75, 90, 0, 0,
        Plank(0, 0, 46, 1300),
        Cut("M -470 -405 Q 0 -440 470 -405 Q 520 0 490 405 Q 0 445 -490 405 Q -520 0 -470 -405 Z", 14, "#FFFFFF", "#DDE6F8"),
        Plank(0, 415, 1090, 42),
        Plank(0, -415, 1130, 42));

    static Node Hat(float x, float y) => Group("hat", x, y, 0, 0,
        Oval(0, 0, 430, 90, "#5F5E90", "#3D3B66"),
        Cut("M -128 0 Q -134 -150 -62 -166 Q 0 -136 62 -166 Q 134 -150 128 0 Q 0 26 -128 0 Z", 12, "#76759F", "#504E7C"),
        Stroke("M -126 -22 Q 0 4 126 -22", 38, "#3A2F58"));

    // Whoever stands in it is seen from the waist up.
    static Node InABarrel(float x, float y, Color color, params IReadOnlyList<Node> who) => Group("barrel", x, y, 0, 0,
    [
        Oval(0, -236, 480, 70, "#1B205540"),
        Oval(0, 30, 400, 110, color.Darker(.45f), color.Darker(.6f)),
        .. who,
        Cut("M -200 -30 Q -180 26 0 26 Q 180 26 200 -30 Q 250 110 190 225 Q 0 275 -190 225 Q -250 110 -200 -30 Z", 12, color.Lighter(.15f), color.Darker(.2f)),
        Stroke("M -200 -30 Q -180 26 0 26 Q 180 26 200 -30", 22, color.Lighter(.45f), color.Lighter(.2f)),
        .. new[] { 62, 156 }.Select(y => Stroke($"M -218 {y} Q 0 {y + 60} 218 {y}", 24, "#FFF3D6", "#E8C98F")),
    ]);

    // Somebody has lent him a hat.
    static Node Snowman(float x) => Group("snowman", x, -70, 0, 0,
    [
        Ball(0, -190, 340, "#FFFFFF", "#C9D8F2"),
        Ball(0, 40, 250, "#FFFFFF", "#CFDDF5"),
        .. SideBySide(2, 90).Select(eye => Oval(eye, 60, 26, 34, "#33405F")),
        Cut("M -8 -30 L 104 -4 L -8 4 Z", 14, "#FFA23D", "#EE7A1C"),
        .. SideBySide(2, 90).Select(y => Oval(0, y - 185, 30, 30, "#33405F")),
    ]).Sized(1.05f);

    // As it looks at this hour.
    static Node Lit(Mood hour, Node piece) => Dyed(piece, hour switch { Mood.Evening => "#FFD8C4", Mood.Night => "#8492D6", _ => Color.White });

    // Somebody near, before a place that is far away: all of it, or what is there.
    static Node CloseUp(Place place, Mood hour, params IEnumerable<Node?> with) => CloseUp(place, hour, default, 1.15f, with);

    static Node CloseUp(Place place, Mood hour, Vector2 at, float zoom, params IEnumerable<Node?> with) => Page(place, hour,
        [Stretched($"behind/{place}/{hour}", -at.X * zoom, -at.Y * zoom, 1920 * zoom, 1080 * zoom), .. with]);

    // The first sun and its mist.
    static Node Haze() => Box(0, 170, 1920, 740, 0, "#FFF1CCB8", "#FFF1CC00");

    // Plants between us and the friends.
    static Node Near(string plant, float x, float y, float size, Mood hour = Mood.Day) => Lit(hour, Pic($"near/{plant}", x, y, size));

    // All but one place lies in the dark.
    static Node Dusk(float x, float y, Color color, float size = 1) => Dyed(Stretched("dusk", x, y, 3800 * size, 3800 * size), color);

    // A picture as a telescope shows it.
    static Node Darkness(float x, float y, float radius) => Cut($"M -1000 -600 L 1000 -600 L 1000 600 L -1000 600 Z {Ring(x, y, radius)}", 4, "#1A1440", "#0E0A28");

    // And as binoculars do.
    static Node TwoRounds(float apart, float radius)
    {
        var high = MathF.Sqrt(radius * radius - apart * apart);
        string Round(float to) => $"A {radius} {radius} 0 1 0 0 {to:0}";
        return Cut($"M -1000 -600 L 1000 -600 L 1000 600 L -1000 600 Z M 0 {-high:0} {Round(high)} {Round(-high)} Z", 4, "#1A1440", "#0E0A28");
    }

    static string Ring(float x, float y, float radius) =>
        $"M {x + radius} {-y} A {radius} {radius} 0 1 0 {x - radius} {-y} A {radius} {radius} 0 1 0 {x + radius} {-y} Z";

    // What floats sinks into it a little.
    static Node Swell(Mood hour, float x, float y, float size) => Lit(hour, Pic("scenery/swell", x, y, size));

    // Far out, where no beach is in sight.
    static Node AtSea(Mood hour, params IEnumerable<Node> with) => Page(Place.Beach, hour,
    [
        hour switch
        {
            Mood.Evening => Stretched("scenery/evening sky", 0, 506, 2808, 1092),
            Mood.Night => Stretched("scenery/night sky", 0, 506, 2808, 1092),
            _ => AsOne(Box(0, 0, 1920, 1080, 0, "#3FA9F5", "#E4F6FF"), Pic("scenery/cloud", -420, 330, 460), Pic("scenery/long cloud", 560, 230, 620)),
        },
        Lit(hour, Stretched("scenery/sea", 0, -290, 1920, 500)),
        hour == Mood.Evening ? Pic("scenery/sunlight", 422, -165, 460) : null,
        .. with,
    ]);

    // The letter that has just been written flies over all.
    static Node OnAFlag(string letter, float x, float y) => Group("flag", x, y, 0, 0,
        Stroke("M -170 -700 L -170 200", 26, "#FFFFFF", "#C9D1EA"),
        Cut("M -170 190 Q -60 230 30 190 T 200 190 L 200 -150 Q 110 -110 30 -150 T -170 -150 Z", 14, "#FFFFFF", "#DDE6F8"),
        Text(letter, 380, 15, 25, 700, 700, Color.Orange, weight: 800));

    static Node LitTent(float x, float y, float size) => Findable("tent", PictureOf("tent"), x, y, size, LitDoor().Sized(size / 308));

    // For a tent in the cave.
    static Node LitDoor() => Cut("M 0 -62 L 39 88 L -39 88 Z", 3, "#FFF0A8", "#FFB347");

    // Somebody is at home, and the lamp throws his shadow.
    static Node LightInTheTent() => Group("light", 0, 0, 0, 0,
        LitDoor(),
        Pic(Silhouette(Doing("bear", Pose.Wave), "#8A3F2E"), 0, -46, 88));

    // A ship's wall with a round window in it; the sea lies behind.
    static Node Porthole(float x, float y, float radius)
    {
        var ring = Ring(x, y, radius);
        // Its boards end where the window begins.
        IEnumerable<Node> Seams(float height)
        {
            var half = MathF.Sqrt(MathF.Max(0, radius * radius - (height - y) * (height - y)));
            return [Stroke($"M -1000 {-height} L {x - half:0} {-height}", 9, "#8E3F42"), Stroke($"M {x + half:0} {-height} L 1000 {-height}", 9, "#8E3F42")];
        }
        return AsOne(
        [
            Cut($"M -1000 -600 L 1000 -600 L 1000 600 L -1000 600 Z {ring}", 4, "#E58A6B", "#B9564F"),
            .. SideBySide(6, 180).SelectMany(Seams),
            Stroke(ring, 74, "#FFDF8A", "#E59A36"),
            .. Enumerable.Range(0, 12).Select(i => Vector2.Transform(new(0, radius), Matrix3x2.CreateRotation(i * MathF.PI / 6)))
                .Select(at => Oval(x + at.X, y + at.Y, 30, 30, "#FFF6D0", "#C97B22")),
        ]);
    }

    // The night looks in between its stones.
    static Node Cave() => AsOne(
        Pic("🌕", 60, 60, 330),
        Dyed(Stretched("scenery/cave", 0, 0, 1920, 1080), "#B08CFF"),
        Stretched("scenery/crystals", 0, -125, 1920, 330));

    static Node Dyed(Node piece, Color color)
    {
        piece.Get<Picture>()!.Color = color;
        return piece;
    }

    // High above the town, where the lamps are lit.
    static Node OnTheRoof(params IReadOnlyList<Node> with)
    {
        static Node Town(float x) => AsOne(
            Group("houses", x, -250, 1100, 320, new Picture("scenery/town") { Color = "#8A8FDC", Touchable = false }),
            Pic("scenery/town lights", x, -250, 1100));

        return Page(new Backdrop(Place.Night),
        [
            .. SideBySide(2, 1090).Select(Town),
            .. Enumerable.Range(0, 4).Reverse().SelectMany(row => SideBySide(17, 124).Select(x =>
                Box(x + row % 2 * 62, -390 - row * 62, 122, 150, 60, "#E0708A", "#A8406F"))),
            Box(0, -345, 2000, 50, 25, "#F08FA0", "#C45A80"),
            .. with,
        ]);
    }

    // A window in the roof; whoever looks out of it is seen from the waist up.
    static Node Dormer(float x, float y, params IReadOnlyList<Node> who) => Group("dormer", x, y, 0, 0,
    [
        Cut("M -330 300 L -330 -150 L 0 -400 L 330 -150 L 330 300 Z", 16, "#F7D3C4", "#D99AA8"),
        Cut("M -235 230 L -235 -60 A 235 235 0 0 1 235 -60 L 235 230 Z", 10, "#FFE79A", "#FFB85C"),
        .. who,
        Stroke("M -385 -120 L 0 -415 L 385 -120", 62, "#E0708A", "#A8406F"),
        Cut("M -330 300 L -330 190 L 330 190 L 330 300 Z", 10, "#F3C2BA", "#CF8CA0"),
        Plank(0, -185, 720, 44),
    ]);

    // The door is closed, and the moon shines on it.
    static Node Canvas => Cut("M 0 -640 L -600 600 L 600 600 Z", 4, "#FFD891", "#F7A94F");

    // One looks down on all who lie on the tent's floor.
    static Node FromAbove(params IReadOnlyList<Node> inBed) => Page(Place.CampSite, Mood.Night,
    [
        Box(0, 0, 2000, 1160, 0, "#8D6BD6", "#6344B0"),
        .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(8, 270).Select(x => Pic("⭐", x + row % 2 * 135, 480 - row * 230, 60))),
        .. inBed,
    ]);

    // Seen from above: a pillow under the head, and a blanket up to the chin.
    static Node InBed(string who, float x, Feeling feels, Color blanket) => Group("bed", x, 0, 0, 0,
        Box(0, 0, 470, 1240, 100, blanket.Lighter(.5f), blanket.Lighter(.2f)),
        Pic("pillow", 0, 260, 480),
        // Whatever their size, all faces lie on the pillow.
        Friend(who, 0, Pose.Stand, 1.3f / Role.Of(who).Size, -330).Feels(feels),
        Duvet(0, -300, 520, 740, blanket));

    // Canvas at both sides, and the night looks in between.
    static Node InTheTent(Node? outside, params IReadOnlyList<Node> inside)
    {
        // They all hang from the tent's top, above the stage; so far apart are they for each step down.
        static string Fold(float from, float to) => $"M 0 -640 L {from * 1240:0} 600 L {to * 1240:0} 600 Z";
        float[] folds = [.46f, .64f, .86f, 1.14f, 1.52f, 2.1f, 3.2f, 12];

        return Page(Place.CampSite, Mood.Night,
        [
            outside,
            .. new[] { -1, 1 }.SelectMany(side => folds.Zip(folds.Skip(1), (from, to) => Fold(side * from, side * to))
                .Select((fold, i) => i % 2 == 0 ? Cut(fold, 4, "#D9853F", "#F6B267") : Cut(fold, 4, "#B95A2B", "#E58238"))),
            .. new[] { -1, 1 }.Select(side => Stroke($"M 0 -640 L {side * folds[0] * 1240:0} 600", 20, "#FFE2B0", "#FFF1D6")),
            .. new[] { -620, 620 }.Select(x => Pic("scenery/fairy lights lights", x, 400, 720)),
            Box(0, -520, 2100, 330, 150, "#8D6BD6", "#6344B0"),
            .. SideBySide(9, 230).Select(x => Oval(x, -400, 46, 30, "#C7AEFF")),
            .. inside,
        ]).Bare(Furnishing.Tent);
    }

    // From a torch to where its light falls.
    static Node Beam(Vector2 from, Vector2 to, float width)
    {
        var aside = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * width / 2;
        var (one, other) = (to + aside, to - aside);
        return Cut($"M {from.X:0} {-from.Y:0} L {one.X:0} {-one.Y:0} L {other.X:0} {-other.Y:0} Z", 4, "#FFF0A866");
    }

    // What Owl sees hangs as a large round picture in the night.
    static Node InTheTelescope(float zoom, params IReadOnlyList<Node> seen) => OnTheRoof(Glass(-130 / zoom, 60 / zoom, seen).Sized(zoom));

    static Node Glass(float x, float y, params IReadOnlyList<Node> seen) => Group("telescope", x, y, 0, 0,
        Oval(0, 0, 960, 960, "#FFD76A", "#E08A2E"),
        Oval(0, 0, 880, 880, "#3A2678", "#1C1248"),
        Group("glass", 0, 0, 850, 850, [new Mask { Radius = 425 }, Box(0, 0, 850, 850, 0, "#17245C", "#4A5CB0"), .. seen]));

    static Node Ball(float x, float y, float size, Color color, Color shade) => Box(x, y, size, size, size / 2, color, shade);
}
