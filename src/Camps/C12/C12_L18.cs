/*
 * Holds what belongs to the whole lesson: its lists of places, hosts, words and phrases, its
 * drawings, and V1, which tells the tale of Fox on the diving board. Paint runs by itself when the
 * module loads and ties picture keys to functions that draw them; words, scenes and other drawings
 * then ask by key. Some of these functions return a list of pieces, others paint straight on a
 * Skia canvas. Small helpers such as Blushes and Envies give a feeling the same look wherever it
 * appears.
 */
namespace Kestova.Camps;

/// <summary>From below the diving board is easy. From above the pool is a teacup, and Fox has forgotten his towel.</summary>
public sealed partial class C12_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The high diving board", "😬");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Kitchen,
        Place.Beach,
        Place.Playground,
        Place.Mountains,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Sea,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "bear", "pip", "jun", "fox", "owl", "fox", "panda", "fox"];

    /// <summary>
    /// The second argument is the key of a drawing. V8 names the same seven words by spelling
    /// alone, so a changed word has to change there too. Each read builds a new array.
    /// </summary>
    public override Word[] Words =>
    [
        new("dive", Dive),
        new("tremble", Tremble),
        new("disappointed", Disappointed),
        new("embarrassed", Embarrassed),
        new("jealous", Jealous),
        new("relieved", Relieved),
        new("amazed", Amazed),
    ];

    public override Phrase[] Phrases => ["How did you feel?", "I was so nervous that I trembled.", ("Don't worry. You can do it!", "👍")];

    public override Phrase[] Tale => ["Fox climbs up, looks down and turns round.", "Pip counts to three with him, and they dive together."];

    /// <summary>
    /// These are keys, not texts to show. Paint registers under them and Pic and Word ask for them,
    /// so use the constant: a misspelt string would still compile.
    /// </summary>
    const string Board = "diving-board",
        Dive = "panda dives",
        Tremble = "trembling knees",
        Disappointed = "bear and no cake",
        Embarrassed = "trousers with hearts",
        Jealous = "rabbit and the big ice cream",
        Relieved = "mum has teddy back", Amazed = "pip and the whale", Nervous = "jun before his song", Proud = "panda with a medal", NotAfraid = "pip holds a spider",
        Brave = "fox on the board", FiveBalls = "ice cream with five balls", OneBall = "ice cream with one ball", Fields = "fields from above", Goggles = "goggles", HotCheeks = "hot cheeks";

    /// <summary>
    /// The runtime calls this once, before the module's other methods and static fields are first
    /// used. For that it must stay static, without parameters or result, and not private. Drawings
    /// may use each other, as Jealous does with FiveBalls.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Dive, () => [Bathes("panda", -190, Pose.Head, .85f, 215).Turned(-130).Feels(Feeling.Happy), Near("swell", 40, -180, 540), Pic("💦", -190, -110, 160).Mirrored(), Pic("💦", 240, -110, 160)]);
        Sprite.Paint(Tremble, () =>
        [
            Friend("fox", 0, Pose.Knees, 1.05f, -290).Feels(Feeling.Scared),
            Stroke("M -30 -70 Q 10 -35 -30 0 T -30 70", 14, Color.Blue).At(-190, -180),
            Stroke("M 30 -70 Q -10 -35 30 0 T 30 70", 14, Color.Blue).At(190, -180),
        ]);
        Sprite.Paint(Disappointed, () => [Friend("bear", -50, Pose.SitOnTheGround, 1.05f, -290).Feels(Feeling.Sad), Stretched("crumbs", 185, -255, 220, 70)]);
        // The patches come after Fox and so lie on top, 43 to each side. At size 62 a white heart
        // of 77.5 makes a rim round the red one of 55.8.
        Sprite.Paint(Embarrassed, () =>
        [
            Blushes(Friend("fox", 0, Pose.Mouth, .88f, -295)),
            .. new[] { -43f, 43 }.Select(x => Patch(x, -219, 62)),
        ]);
        // The lowest ball comes first, since y grows downward here and each ball covers part of
        // the one before. They stand about 74 apart with a radius of 60, and the top one ends at y
        // 14, still on the canvas.
        Sprite.Paint(FiveBalls, 512, canvas => Cone(canvas, 60, (250, 372, "#FF8FBC"), (264, 298, "#9EDB84"), (246, 224, "#FFD766"), (266, 150, "#BE92F0"), (254, 74, "#A36B45")));
        Sprite.Paint(OneBall, 512, canvas => Cone(canvas, 60, (256, 372, "#FFF0C8")));
        Sprite.Paint(HotCheeks, 512, canvas =>
        {
            using var red = new SKPaint { IsAntialias = true, Color = ((Color)"#FF2B3C").Fade(.62f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 22) };
            foreach (var x in new[] { 120, 392 }) canvas.DrawOval(x, 256, 74, 56, red);
        });
        // Their band is behind the head.
        Sprite.Paint(Goggles, 512, canvas =>
        {
            // Only what lies below y 215 gets through. The clip must come before the drawing, as
            // it can't cut what is already painted.
            canvas.ClipRect(new(0, 215, 512, 512));
            ((Sprite)"🥽").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint(Fields, 1024, PaintFields);
        Sprite.Paint(Jealous, () =>
        [
            Envies(Friend("rabbit", -110, Pose.Stand, .95f, -290).FacingRight()),
            Pic(FiveBalls, 190, 0, 580),
        ]);
        Sprite.Paint(Relieved, () => [Together("mum", Pose.Hug, "teddy", 0, .85f, -295)]);
        // The water comes last so that it covers the whale's foot: the whale reaches down to -305,
        // and the oval lies from -300 to -230.
        Sprite.Paint(Amazed, () => [Friend("pip", -150, Pose.Head, .95f, -290).Feels(Feeling.Surprised), Pic("🐋", 140, -110, 390), Oval(140, -265, 330, 70, "#8ED4FA", "#58B6EE")]);
        Sprite.Paint(Nervous, () => [Friend("jun", -60, Pose.Knees, 1.05f, -290).Feels(Feeling.Worried), Microphone(205, -280, 260)]);
        Sprite.Paint(Proud, () => [Friend("panda", 0, Pose.Hold, .95f, -290, "🥇").Feels(Feeling.Proud)]);
        Sprite.Paint(NotAfraid, () => [Friend("pip", 0, Pose.Hold, 1.05f, -290, "🕷️").Feels(Feeling.Happy)]);
        Sprite.Paint(Brave, () => [Pic(Board, 40, 0, 560), Bathes("fox", 70, Pose.Knees, .4f, 190).Feels(Feeling.Scared)]);
    }

    /// <summary>It waits on its stand.</summary>
    static Node Microphone(float x, float floor, float size) => AsOne(
        Oval(x, floor, size * .66f, size * .16f, "#5B6480", "#3A4058"), Box(x, floor + size * .5f, size * .08f, size, 6, "#7C86A4", "#4E5672"), Pic("🎤", x, floor + size * 1.05f, size * .8f).Floating());

    // A heart that has been sewn on blue trousers.
    static Node Patch(float x, float y, float size) => AsOne(Pic("🤍", x, y, size * 1.25f), Pic("❤️", x, y, size * .9f));

    /// <summary>Embarrassed: the cheeks are hot, and so is the rest.</summary>
    static Node Blushes(Node who) => who.Feels(Feeling.Worried).Behind(Pic(HotCheeks, 0, 0, 0), .14f, .95f);

    /// <summary>Jealous: the arms are crossed, but the eyes can't leave it alone.</summary>
    static Node Envies(Node who, float looks = 8) => who.Feels(Feeling.Bored).Looks(looks);

    static void Cone(SKCanvas canvas, float r, params IEnumerable<(float X, float Y, Color Color)> balls)
    {
        canvas.Save();
        // The cone is painted 200 high from y 312, but only the part below 400 shows, without the
        // top of that picture. The lowest ball, at 372 with radius 60, reaches 432 and hides the
        // cut.
        canvas.ClipRect(new(0, 400, 512, 512));
        ((Sprite)"🍦").Paint(canvas, new(156, 312, 356, 512));
        // Without this the clip would also cut away the balls, which lie mostly above 400.
        canvas.Restore();
        foreach (var (x, y, color) in balls) Scoop(canvas, x, y, r, color);
    }

    // A ball that shines, and melts at its foot.
    static void Scoop(SKCanvas canvas, float x, float y, float r, Color color)
    {
        // The brightest point lies up and to the left, at (x - 21, y - 27) for a radius of 60. The
        // gradient is fixed to the canvas, so the drops below carry on the ball's shading.
        using var ice = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - r * .35f, y - r * .45f), r * 1.7f, [color.Lighter(.45f), color, color.Darker(.3f)], [0, .45f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, r, ice);
        // Five drops in an arc. For a radius of 60 the middle one lies 43.2 under the centre, and
        // the outer two 50.4 aside and 26.4 under it. For i = -1 the remainder is -1, also not 0,
        // so both sides match.
        for (var i = -2; i <= 2; i++) canvas.DrawCircle(x + i * r * .42f, y + r * (.72f - i * i * .07f), r * (i % 2 == 0 ? .3f : .24f), ice);
        using var light = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(170), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
        canvas.DrawOval(x - r * .38f, y - r * .5f, r * .24f, r * .14f, light);
    }

    // Crooked fields with furrows, and hedges between them, as one sees them from a plane.
    static void PaintFields(SKCanvas canvas)
    {
        Color[] crops = ["#A5D67E", "#DCDD86", "#86C274", "#F0D88C", "#BFE097", "#93CC86", "#E8C98A"];
        const float step = 118;
        canvas.Clear((Color)"#5FA35C");
        // A corner depends only on its two numbers, so neighbouring fields get the same point and
        // fit together. Corner(0, 0) is (-47.2, -17.2). The shifts are at most 34 and 30, so the
        // outer corners lie below 0 or above 1098, past the edges of the 1024 canvas.
        SKPoint Corner(int x, int y) => new((x - .4f) * step + MathF.Sin(x * 5.1f + y * 2.3f) * 34, (y - .4f) * step + MathF.Cos(x * 3.7f + y * 4.9f) * 30);
        for (var y = 0; y < 10; y++)
            for (var x = 0; x < 10; x++)
            {
                SKPoint[] ring = [Corner(x, y), Corner(x + 1, y), Corner(x + 1, y + 1), Corner(x, y + 1)];
                var middle = new SKPoint(ring.Average(at => at.X), ring.Average(at => at.Y));
                using var outline = new SKPathBuilder();
                // Drawing the corners in to .95 leaves about 6 units between fields some 118 wide,
                // and there the green from Clear shows as a hedge.
                outline.AddPoly([.. ring.Select(at => new SKPoint(middle.X + (at.X - middle.X) * .95f, middle.Y + (at.Y - middle.Y) * .95f))], true);
                using var field = outline.Detach();
                using var ink = new SKPaint { IsAntialias = true, Color = crops[(x * 3 + y * 5 + x * y) % crops.Length], StrokeWidth = 3 };
                // The clip and the turn are for one field only. Without Save and Restore the clips
                // would pile up and soon let nothing through.
                canvas.Save();
                canvas.ClipPath(field, antialias: true);
                canvas.DrawPaint(ink);
                canvas.RotateDegrees((x * 37 + y * 61) % 180, middle.X, middle.Y);
                ink.Color = SKColors.White.WithAlpha(46);
                // The furrows reach at least 171 from the middle on every side, while a field's
                // corner is at most about 144 away, so no angle leaves a bare patch.
                for (var row = -180; row < 180; row += 9) canvas.DrawLine(middle.X - 200, middle.Y + row, middle.X + 200, middle.Y + row, ink);
                canvas.Restore();
            }
        // The air between makes all of it pale.
        canvas.DrawColor((Color)"#D4ECFF48", SKBlendMode.SrcOver);
    }

    public Node V1()
    {
        var part = new C12_L18_V1
        {
            data = Told(
                ("panda happy", ["Good morning, sun!"], Up(Mood.Day, Bathes("panda", -400, Pose.Cheer, 1.1f, OnTop), Pic("🌞", 480, 190, 520).Wobbles(6, .2f))),
                ("panda", ["Good morning, water!", "Is it deep enough? Yes.", "Then here I come!"],
                    Views.AsPage(Named("till 3", Up(Mood.Day, Bathes("panda", -160, Pose.Wave, 1.1f, OnTop))), Later("3", Pool(Mood.Day, [Friend("mei", -680, Pose.Cheer, .95f, -130), Friend("bear", 690, Pose.Eyes, .9f, -130)], Dives("panda", -60, 225, 1.2f), Splash(130, -150, 620))))),
                ("mei surprised", ["We're amazed!"],
                    Pool(Mood.Day, [Friend("mei", -680, Pose.Clap, .95f, -130), Friend("bear", 690, Pose.Clap, .9f, -130), Bathes("panda", 0, Pose.Cheer, 1.45f, -460)], Splash(0, -150, 720, .1f))),
                ("fox proud", ["My turn! That's easy!"],
                    View(Place.Park, 1.7f, 0, -160,
                        Flat("pole", 880, 0, 60, 820, iron, 10), Bathes("fox", 330, Pose.Climb, 1.05f, -400), Flat("board", 600, 415, 860, 60, blue, 14), Bathes("panda", -480, Pose.Clap, 1.2f, -390))),
                ("fox scared", ["The pool looks like a teacup …"], High(Bathes("fox", -330, Pose.Knees, 1.35f, -350).Feels(Feeling.Scared).FacingRight().Trembles())),
                ("fox worried", ["I'm not afraid. I've just forgotten my towel."], High(Pic("towel", -740, -190, 320), Bathes("fox", -280, Pose.Shrug, 1.35f, -350).Feels(Feeling.Shy))),
                ("pip friendly", ["Don't worry. You can do it!", "We'll go together. One, two …"], High(Bathes("fox", -480, Pose.Knees, 1.3f, -350).Feels(Feeling.Worried).FacingRight(), Bathes("pip", 40, Pose.Count, 1.5f, -350))),
                ("pip shouts", ["… threeee!"],
                    Up(Mood.Day, Flies("fox", 60, 130, 1), Flies("pip", 620, 20, 1.05f))),
                ("fox happy", ["I did it! How did I look?"],
                    Pool(Mood.Day, [Bathes("fox", -240, Pose.Cheer, 1.6f, -520), Bathes("pip", 520, Pose.Laugh, 1.5f, -420)], Splash(-240, -160, 760, .2f), Near("swell", 520, -160, 560))),
                ("pip laughs", ["Like a star with a tail."],
                    Pool(Mood.Day, [Bathes("pip", -420, Pose.Laugh, 1.8f, -480)], Near("swell", -420, -160, 700), Sparks(), Bathes("fox", 250, Pose.Fly, .85f, -110).Meant().Bobs(0, 40, .2f))),
                ("fox happy", ["Again!"],
                    Up(Mood.Night, Bathes("fox", -380, Pose.Cheer, 1, OnTop), Pic("🌙", 480, 190, 430))),
                ("fox happy", ["One last time!"],
                    Pool(Mood.Night, [Friend("pip", -620, Pose.SitOnTheGround, 1.3f, -130)], Pic("⭐", 700, 350, 160), Plops("fox", 160, -150, 1.18f), Splash(160, -150, 820))),
                ("pip tired", ["You've said that nineteen times."],
                    View(Place.Park, Mood.Night, 1.4f, 0, 60, Blackboard("", 360, 60, 1000, 560), AsOne(Enumerable.Range(0, 19).Select(Tally)), Friend("pip", -500, Pose.Count, 1.7f, -390)))),
        };
        // Entry 6, counted from 0, is Pip's "One, two …", which should run straight on into the
        // "threeee!" of entry 7. An entry added before it moves the number.
        part.data[6].isAutoLoad = true;
        return Scene(part, part.data.Select(d => d.obj));

        // The golden tail that a falling star draws behind it, up to the right.
        static Node Sparks() => AsOne(Enumerable.Range(0, 6).Select(i => Pic("⭐", 470 + i * 80, 130 + i * 54, 210 - i * 26).Turned(i * 25)));

        // Every fifth stroke lies across the four before it.
        static Node Tally(int dive)
        {
            // Bundles of five stand two to a row. Dive 14 is in bundle 2, so x is -20 and y is 180
            // - 230 = -50, and 14 % 5 = 4 makes it the slanting stroke. Nineteen strokes give
            // three full bundles and four upright ones.
            var (x, y) = (dive / 5 % 2 * 440 - 20, 180 - dive / 10 * 230);
            return dive % 5 < 4 ? Flat("stroke", x + dive % 5 * 74, y, 18, 170, Color.White, 9) : Flat("stroke", x + 110, y, 18, 330, Color.White, 9).Turned(-66);
        }
    }
}
