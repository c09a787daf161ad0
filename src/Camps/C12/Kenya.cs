/*
 * Paints a savanna by day and by evening, and builds pages with that land behind other things. At
 * module start the painters for the tree and both landscapes are registered under names, and the
 * page methods later pick a landscape by its name. Both landscapes run through one method whose
 * flag changes colours and sun, and leaves out the clouds in the evening. It paints from back to
 * front, so the order of its calls decides what covers what.
 */
namespace Kestova.Camps;

/// <summary>Where Amina lives: a red road through golden grass, flat trees, and far away a mountain with snow on it.</summary>
static class Kenya
{
    const string Day = "savanna", Evening = "savanna in the evening";

    const float CloudHeight = .5f;

    public const string Acacia = "acacia";

    /// <summary>
    /// Runs before other code of this module, so the names are registered before a page can ask for
    /// them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Acacia, 768, canvas =>
        {
            Drawn.Line(canvas, "M 372 750 Q 392 560 360 440 Q 320 330 190 236", "#8A5B3E", 34);
            Drawn.Line(canvas, "M 372 560 Q 400 400 540 250 M 366 440 Q 380 330 372 230", "#9C6A48", 26);
            foreach (var (x, y, wide, tall) in new[] { (384f, 196f, 620f, 150f), (190, 236, 350, 110), (575, 240, 360, 116), (384, 150, 470, 120) })
                Crown(canvas, x, y, wide, tall);
        });
        WholeStage.Paint(Day, canvas => Land(canvas, isEvening: false));
        WholeStage.Paint(Evening, canvas => Land(canvas, isEvening: true));
    }

    static void Crown(SKCanvas canvas, float x, float y, float wide, float tall)
    {
        // The piece is drawn as a square of 100 and stretched to its size around its middle: the
        // first crown, 620 by 150 at (384, 196), starts at (74, 121) with scales 6.2 and 1.5.
        // Without the restore, each crown would inherit the shift and stretch of the one before.
        canvas.Save();
        canvas.Translate(x - wide / 2, y - tall / 2);
        canvas.Scale(wide / 100, tall / 100);
        Drawn.Put(canvas, "scenery/crown", 0, 0, 100);
        canvas.Restore();
    }

    static void Land(SKCanvas canvas, bool isEvening)
    {
        Sprite.Unpack(1536, "scenery/countryside", "scenery/lawn", Acacia);
        using var sky = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, -540), new(0, 120), isEvening ? [(Color)"#F0708A", (Color)"#FF9E6B", (Color)"#FFDF95"] : [(Color)"#58BFFF", (Color)"#A5DFFF", (Color)"#FFF3D0"], [0, .55f, 1], SKShaderTileMode.Clamp),
        };
        // The origin is the middle of the stage and y grows downwards, so this covers 1920 by
        // 1080.
        canvas.DrawRect(-960, -540, 1920, 1080, sky);
        Round(canvas, 560, isEvening ? -40 : -400, isEvening ? 150 : 80, isEvening ? "#FFF0B0" : "#FFF7C8");
        if (!isEvening)
            foreach (var (x, y, wide) in new[] { (-420f, -440f, 330f), (40, -330, 230), (700, -280, 300) }) Whole(canvas, "scenery/cloud", x, y, wide, wide * CloudHeight);
        // Snow lies on its flat top.
        Drawn.Fill(canvas, "M -760 130 Q -480 40 -350 -130 Q -230 -170 -90 -130 Q 60 50 420 130 Z", isEvening ? "#B873A0" : "#9DB4E0", isEvening ? "#E89A8C" : "#D5DFF0");
        Drawn.Fill(canvas, "M -390 -80 L -350 -130 Q -230 -170 -90 -130 L -50 -76 L -96 -96 L -130 -50 L -180 -92 L -230 -40 L -280 -90 L -330 -56 Z", "#FFFFFF", isEvening ? "#FFD9CF" : "#E6F0FF");
        // Green becomes gold.
        using var gold = SKColorFilter.CreateColorMatrix(isEvening
            ? [.5f, .72f, 0, 0, 0, .22f, .5f, 0, 0, 0, .12f, .22f, .2f, 0, 0, 0, 0, 0, 1, 0]
            : [.55f, .72f, 0, 0, .02f, .28f, .68f, 0, 0, 0, .1f, .3f, .15f, 0, 0, 0, 0, 0, 1, 0]);
        // The filter mixes much of the green into red and keeps alpha: in the evening pure green
        // becomes .72 red, .5 green and .22 blue. Only what is drawn with this paint turns golden;
        // road and trees keep their own colours.
        using var golden = new SKPaint { ColorFilter = gold };
        Whole(canvas, "scenery/countryside", -960, -30, 1920, 260, golden);
        // Starts at 190 while the countryside reaches down to 230, so the overlap leaves no gap
        // between them.
        Whole(canvas, "scenery/lawn", -960, 190, 1920, 360, golden);
        Road(canvas, isEvening);
        // Here x is the middle of the tree and y its foot: the first, 420 large, has its corner at
        // (-1020, -205) and is cut by the left edge.
        foreach (var (x, y, size) in new[] { (-810f, 215f, 420f), (-560, 190, 170), (840, 200, 330), (300, 180, 120) }) Drawn.Put(canvas, Acacia, x - size / 2, y - size, size);

        // Dust, with grass on both sides.
        static void Road(SKCanvas canvas, bool isEvening)
        {
            using var dust = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(new(0, 290), new(0, 460),
                [(Color)(isEvening ? "#E58A62" : "#F3C08A"), (Color)(isEvening ? "#C8674E" : "#DE9A66")],
                SKShaderTileMode.Clamp),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12)
            };
            // Runs to 1000 on both sides, past the stage edge at 960, so the blurred ends stay out
            // of sight.
            using var way = SKPath.ParseSvgPathData("M -1000 316 Q -760 292 -520 312 T -40 304 T 440 312 T 1000 298 V 440 Q 720 462 480 444 T 0 452 T -480 442 T -1000 454 Z");
            canvas.DrawPath(way, dust);
            using var pebble = new SKPaint { IsAntialias = true, Color = ((SKColor)(Color)"#9A5A38").WithAlpha(60) };
            // The remainders scatter the pebbles without chance, so each painting looks the same:
            // number 5 lies at (-865, 370).
            for (var i = 0; i < 60; i++) canvas.DrawOval(-950 + i * 397 % 1900, 325 + i * 53 % 110, 4 + i % 5 * 2, 2 + i % 4, pebble);
        }
    }

    /// <summary>
    /// Unlike in Crown, x and y are the top left corner, and width and height may stretch the piece
    /// unevenly.
    /// </summary>
    static void Whole(SKCanvas canvas, string piece, float x, float y, float width, float height, SKPaint? ink = null)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(width / 100, height / 100);
        ((Sprite)piece).Paint(canvas, SKRect.Create(0, 0, 100, 100), ink);
        canvas.Restore();
    }

    static void Round(SKCanvas canvas, float x, float y, float radius, Color color)
    {
        // The glow fades to the same colour without alpha, and the disc is drawn over its middle.
        using var shine = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), radius * 2.4f, [(Color)color, ((SKColor)(Color)color).WithAlpha(0)], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, radius * 2.4f, shine);
        using var disc = new SKPaint { IsAntialias = true, Color = (Color)color };
        canvas.DrawCircle(x, y, radius, disc);
    }

    /// <summary>The land alone, so many times as large as the stage.</summary>
    public static Node Land(float zoom = 1, float x = 0, float y = 0, bool isEvening = false) =>
        Group("place", x, y, 0, 0, WholeStage.Of(isEvening ? Evening : Day)).Sized(zoom);

    /// <summary>
    /// Zoom and shift move the land alone; what is added keeps stage coordinates and comes after
    /// it.
    /// </summary>
    public static Node View(float zoom, float x, float y, params IEnumerable<IPiece?> with) => new Node("page") { With = { Land(zoom, x, y), with } }.Fill();

    public static Node InTheEvening(float zoom, float x, float y, params IEnumerable<IPiece?> with) => new Node("page") { With = { Land(zoom, x, y, isEvening: true), with } }.Fill();
}
