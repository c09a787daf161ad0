/*
 * Two painting games on one plan, and the pictures drawn for them and for later games. V2 and V3
 * hand a colour and four ToColour pages to Paint. It builds the scene, gives the part the lines
 * and hooks up each picture, so that a finished painting leads to part.Enjoy with its own page. A
 * page holds both the friend who asks and a second little scene to play afterwards. PaintTheFood
 * registers its pictures at load, among them the bitten fruit that V2 shows.
 */
namespace Kestova.Camps;

// Wherever they come, one thing has lost its colour. As soon as it is painted, the little whale has it.
public sealed partial class C1_L01
{
    /// <summary>
    /// Does not depend on PaintTheEgg, so it is no matter which of the two runs first. For "bitten"
    /// and "party hat" the text after the slash comes in as about, while the banana and the carrot
    /// take the canvas alone.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheFood()
    {
        Sprite.Paint("bitten", 768, Bite);
        Sprite.Paint("whole banana", 768, Banana);
        Sprite.Paint("party hat", 256, (canvas, about) =>
        {
            // The colour arrives as text: V6 writes a balloon colour into the name after the
            // slash, and here it becomes a Color again. So the text has to be one that Color can
            // read.
            Color colour = about[0];
            using var cone = SKPath.ParseSvgPathData("M 128 26 Q 140 26 146 44 L 232 206 Q 236 222 220 228 Q 128 258 36 228 Q 20 222 24 206 L 110 44 Q 116 26 128 26 Z");
            using var paper = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(30, 0), new(230, 60), [colour.Lighter(.35f), colour, colour.Darker(.25f)], SKShaderTileMode.Clamp) };
            using var white = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(220) };
            canvas.DrawPath(cone, paper);
            foreach (var (x, y) in new[] { (128, 110), (96, 165), (160, 168), (66, 214), (128, 218), (190, 212) }) canvas.DrawCircle(x, y, 11, white);
            canvas.DrawCircle(128, 28, 24, white);
        });
        // One side of the carrot is pink otherwise.
        Sprite.Paint("orange carrot", 768, canvas =>
        {
            // SrcATop colours just the pixels that are there already. In a layer of its own that
            // means the carrot; without the layer, whatever lies under it on the canvas would be
            // dyed too.
            canvas.SaveLayer();
            Drawn.Put(canvas, "🥕", 0, 0, 768);
            using var orange = new SKPaint { IsAntialias = true, Color = ((SKColor)Color.Orange).WithAlpha(150), BlendMode = SKBlendMode.SrcATop, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };
            // Leaves out the upper right corner, beyond the slant from 300, 0 to 768, 468, which
            // keeps its own colours. It runs on to 900, past the picture's edge, so the blur does
            // not fade the orange at the bottom.
            using var below = SKPath.ParseSvgPathData("M 300 0 L 768 468 L 768 900 L 0 900 L 0 0 Z");
            canvas.DrawPath(below, orange);
            canvas.Restore();
        });
    }

    // Nobody has peeled it yet.
    static void Banana(SKCanvas canvas)
    {
        // The stem goes first, so the peel covers its lower end, and the dark tip last, so it lies
        // on the end of the fruit. The light and the shaded stripe need the peel under them.
        Drawn.Fill(canvas, "M 96 132 L 150 96 L 178 166 L 122 196 Z", "#A9B84A", "#7C8A34");
        Drawn.Fill(canvas, "M 118 186 Q 146 158 182 164 C 214 330 372 486 610 510 Q 664 520 668 560 Q 668 596 612 616 C 330 680 96 470 118 186 Z", "#FFE648", "#F8B91E");
        Drawn.Line(canvas, "M 156 210 C 190 390 370 560 600 560", "#FFF5A0", 22);
        Drawn.Line(canvas, "M 134 260 C 160 470 370 620 590 596", "#E79F18", 10);
        Drawn.Fill(canvas, "M 640 524 Q 690 530 690 562 Q 690 592 642 598 Z", "#7A5424", "#55391A");
    }

    static void Bite(SKCanvas canvas, IReadOnlyList<string> about)
    {
        // Clear wipes whatever is under it. In a layer it wipes the fruit alone, and Restore then
        // puts what is left on the canvas.
        canvas.SaveLayer();
        Drawn.Put(canvas, about[0], 0, 0, 768);
        using var flesh = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3CF", BlendMode = SKBlendMode.SrcATop };
        using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        // Three overlapping circles make one bite. Radius 124 paints the flesh and radius 90 cuts
        // the hole, so a rim 34 wide is left around it. SrcATop keeps the flesh inside the fruit.
        foreach (var (paint, more) in new[] { (flesh, 34), (gone, 0) })
            foreach (var (x, y) in new[] { (70, 330), (110, 440), (90, 550) }) canvas.DrawCircle(x, y, 90 + more, paint);
        canvas.Restore();
    }

    /// <summary>
    /// X, Y and Size place the picture to paint. Behind stays at the back, Asks is there for the
    /// painting and Plays is held back for afterwards. Where nothing is behind, the callers give an
    /// empty AsOne() and not null.
    /// </summary>
    sealed record ToColour(Sprite Thing, string Line, string Praise, float X, float Y, float Size, Backdrop Where, Node Behind, Node Asks, Node Plays);

    static Node Paint(C1_L01_V2 part, Color colour, params ToColour[] pages)
    {
        // Line n belongs to page n, because both come from the same array.
        Tell(part, [.. pages.Select(p => p.Line)]);
        var scene = Scene(part, pages.Select(p =>
        {
            var picture = ToPaint(p.Thing, p.Size, p.Praise);
            var page = Page(p.Where,
                p.Behind,
                Named("asks", p.Asks),
                Group("paper", p.X, p.Y, p.Size, p.Size, picture),
                Later("play", p.Plays));
            // Hooked up while the page is made, with this very page as the argument, so each
            // picture leads to its own play. ToPaint has to give a node that carries a Painting,
            // or this throws.
            picture.Get<Painting>()!.Done.Add(part.Enjoy, page);
            return page;
        }));
        // One canvas serves the whole game and is added after the pages, so it lies over them.
        // That is why a game has a single colour.
        scene.Add(Canvas(colour, 26, ink: true));
        return On(Place.Garden, scene);
    }

    /// <summary>
    /// The thing played with can sit just where the painted one was, and so seems to be the same:
    /// the apple is at 170, 40 with size 700 both times, and the car at 0, -40 in a group at 170.
    /// The car drives off to the left from 2.4 to 3.6, is put on the far right at 3.7, out of view,
    /// and rolls back to its place from 3.8 to 5.
    /// </summary>
    public Node V2() => Paint(new C1_L01_V2(), "#E5303F",
        new("🍎", "The apple is red. Paint it red.", "A red apple! Well done!", 170, 40, 700, new(Place.Garden),
            Pic("scenery/wildflowers", 760, -390, 620),
            Friend("fox", -560, Pose.Stand, 1.55f, -720).Feels(Feeling.Hungry).Looks(8, -2),
            AsOne(
                Pic("🐳", 60, 20, 520).Moves(-60, 20, .5f, .3f),
                Pic("bitten/🍎", 170, 40, 700),
                Pic("💦", -250, 130, 260).Comes(1),
                Friend("fox", -590, Pose.Stand, 1.55f, -720).Round(.2f).Feels(Feeling.Chews).Looks(8, -2).Feels(Feeling.Surprised, .8f))),
        // Nobody should be here at this hour.
        new("🍓", "Paint the strawberry red.", "A red strawberry! Yummy!", 130, 40, 700, new(Place.Kitchen, Mood.Night),
            AsOne(),
            AsOne(Friend("fox", -560, Pose.Stand, 1.5f, -720).Wears(Clothes.Pyjamas).Feels(Feeling.Hungry).Looks(8, -4), TableEdge(-320, "#A9D3F5")),
            AsOne(
                Friend("fox", -420, Pose.Stand, 1.5f, -720).Wears(Clothes.Pyjamas).Feels(Feeling.Yummy).WithMoustache("#F0304A"),
                Pic("bitten/🍓", 130, 40, 700).Floating(),
                Pic("whale laughs", 640, -50, 760),
                TableEdge(-320, "#A9D3F5"))),
        new("🚗", "Paint the car red.", "A red car! Beep, beep!", 170, -40, 760, new(Place.Street, Mood.Evening),
            AsOne(),
            Friend("fox", -620, Pose.Beg, 1.25f, -520).Looks(8),
            Group("drive", 170, 0, 0, 0,
                Friend("fox", 10, Pose.Cheer, 1.15f, 60).InAHole(170).Feels(Feeling.Laughs),
                Pic("whale laughs", 290, 150, 440),
                Pic("🚗", 0, -40, 760)).Bobs(0, 30, .2f).Bobs(0, 30, .9f).Moves(-1700, 0, 2.4f, 1.2f).Moves(1700, 0, 3.7f, .01f).Moves(170, 0, 3.8f, 1.2f).Sounds("tune@tuba:F4:0.14 F4:0.25", .3f)),
        new("🌹", "Paint the rose red.", "A red rose! Thank you!", 0, 40, 760, new(Place.Castle, Mood.Evening),
            AsOne(),
            Friend("fox", -600, Pose.Kneel, 1.2f, -480).Looks(8, -5),
            AsOne(
                Friend("fox", -460, Pose.Hold, 1.4f, -500, "🌹").FacingRight().Feels(Feeling.Happy).Looks(8, -4),
                Friend("🐳", 330, Pose.Wave, 1.9f, -430).Feels(Feeling.Happy),
                Pic("❤️", 60, 330, 150).Comes(.5f),
                Pic("❤️", 640, 300, 190).Comes(.9f))));

    /// <summary>
    /// Behind holds what stays through asking and playing: the sea, or the washing line, whose
    /// middle point at x 130 is where the jeans hang. The first play is written as a list because
    /// the six nodes of Drips are spread into it.
    /// </summary>
    public Node V3() => Paint(new C1_L01_V3(), Color.Blue,
        new("🐳", "The whale is blue. Paint it blue.", "A blue whale! Splash!", 190, -10, 780, new(Place.Sea),
            Stretched("scenery/sea", 0, -310, 2200, 660),
            Friend("pip", -560, Pose.Row, 1.2f, -380).Looks(8, -2),
            AsOne(
            [
                Pic("splash", 130, 70, 520).Comes(.2f).Sounds("fx:splash", .2f),
                Friend("pip", 130, Pose.SitOnTheGround, 1, -90).Feels(Feeling.Laughs).Moves(130, 60, .2f, .3f).Bobs(new Vector2(130, 60), 0, 50, 1.2f),
                Pic("🐳", 190, -230, 860),
                .. Drips(-140, .6f),
            ])),
        new("📘", "Paint the book blue.", "A blue book! Well done!", 190, 20, 760, new(Place.Library, Mood.Night),
            AsOne(),
            Friend("pip", -560, Pose.Stand, 1.5f, -600).Feels(Feeling.Happy).Looks(8, -2),
            // It makes a good bed.
            AsOne(
                Friend("pip", -640, Pose.Hush, 1.5f, -560),
                Pic("📘", 190, -130, 900).Turned(90),
                Pic("whale sleeps", 170, 235, 700),
                Pic("💤", 560, 330, 170).Comes(.4f))),
        new("🚙", "Paint the car blue.", "A blue car! Beep, beep!", 100, -30, 780, new(Place.Mountains, Mood.Snow),
            AsOne(),
            Friend("fox", -640, Pose.Stand, 1.2f, -500).Wears(Clothes.Scarf | Clothes.Gloves).Looks(8),
            AsOne(
                Cord("#A9704A", 12, new(-240, -130), new(250, -190)),
                Pic("whale laughs", 480, 190, 460),
                Pic("🚙", 480, -80, 720).Mirrored(),
                Friend("fox", -420, Pose.Ski, 1.35f, -420).Wears(Clothes.Scarf | Clothes.Gloves).Feels(Feeling.Scared))),
        new("👖", "Paint the jeans blue.", "Blue jeans! They are for me!", 130, 0, 760, new(Place.ShipDeck, Mood.Evening),
            Cord("#B98A5E", 12, new(-980, 400), new(130, 345), new(980, 420)),
            Friend("pip", -560, Pose.Stand, 1.3f, -520).Looks(8, -4),
            AsOne(
                // They are a little too long.
                Pic("whale laughs", -500, -60, 700).Wobbles(5, .3f),
                Friend("pip", 130, Pose.Cheer, 1.5f, -210).Feels(Feeling.Laughs).Looks(-8, -4).Floating(),
                Pic("👖", 130, -130, 560).Floating())));
}
