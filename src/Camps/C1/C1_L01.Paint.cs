/*
 * Builds the lesson's two painting parts, one in red and one in blue, and draws the bitten apple
 * that the red one needs. V2 and V3 describe their pages as ToColour records and pass them to
 * Paint, which makes a page from each record and lays one canvas over them. The C1_L01_V2 script
 * then drives both parts: it shows "asks" and "paper" while the child paints, and "play" once the
 * picture is done. It finds these nodes by name, so names and nesting here must match the script.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Wherever they come, one thing has lost its colour.
public sealed partial class C1_L01
{
    const string BittenApple = "apple with a large bite";

    /// <summary>
    /// As a module initializer it runs before other code of this assembly touches its types, so the
    /// sprite name is known before V2 asks for it. The runtime calls it, so it must stay static,
    /// without parameters and without result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheApple() => Sprite.Paint(BittenApple, 768, canvas =>
    {
        // The apple gets a layer of its own. Both blend modes below work on whatever is already
        // there, so without the layer they would also change what lay on the canvas before.
        canvas.SaveLayer();
        Drawn.Put(canvas, "🍎", 0, 0, 768);
        // SrcATop colours only where the apple already has pixels, so the circles don't stick out
        // beyond its edge.
        using var flesh = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3CF", BlendMode = SKBlendMode.SrcATop };
        using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        // Each centre gets a flesh circle of radius 124 and a hole of radius 90, which leaves a
        // pale rim 34 wide. The centres lie near the left edge, the side on which Fox stands in
        // V2.
        foreach (var (paint, more) in new[] { (flesh, 34), (gone, 0) })
            foreach (var (x, y) in new[] { (70, 330), (110, 440), (90, 550) }) canvas.DrawCircle(x, y, 90 + more, paint);
        canvas.Restore();
    });

    /// <summary>
    /// X, Y and Size place the paper. Behind stays in view throughout, while Asks and Plays take
    /// turns, so a friend who is in both needs a node in each.
    /// </summary>
    sealed record ToColour(Sprite Thing, string Line, string Praise, float X, float Y, float Size, Backdrop Where, Node Behind, Node Asks, Node Plays);

    static Node Paint(C1_L01_V2 part, Color colour, params ToColour[] pages)
    {
        Tell(part, [.. pages.Select(p => p.Line)]);
        var scene = Scene(part, pages.Select(p =>
        {
            var picture = ToPaint(p.Thing, p.Size, p.Praise);
            // The picture must be the first child of "paper": the script reads
            // page["paper"][0].Name to find and hide its painted copy on the canvas.
            var page = Page(p.Where,
                p.Behind,
                Named("asks", p.Asks),
                Group("paper", p.X, p.Y, p.Size, p.Size, picture),
                Later("play", p.Plays));
            // Only now does the page exist that Enjoy must receive. A finished painting thus wakes
            // its own page, whichever section it is.
            picture.Get<Painting>()!.Done.Add(part.Enjoy, page);
            return page;
        }));
        // All pages share this canvas, so the script clears it when a section begins and ends.
        scene.Add(Canvas(colour, 26, ink: true));
        return On(Place.Garden, scene);
    }

    /// <summary>
    /// An empty AsOne() fills Behind where the backdrop is enough. The car drives out to the right
    /// from 2.2 to 3.4 seconds, jumps unseen to the left side at 3.5, and is back in the middle at
    /// 4.8.
    /// </summary>
    public Node V2() => Paint(new C1_L01_V2(), Color.Red,
        new("🍎", "The apple is red. Paint it red.", "A red apple! Well done!", 170, 40, 700, new(Place.Garden),
            Pic("scenery/wildflowers", 760, -390, 620).Floating(),
            Friend("fox", -560, Pose.Stand, 1.55f, -720).Feels(Feeling.Hungry).Looks(8, -2),
            AsOne(
                Pic(BittenApple, 170, 40, 700),
                Friend("fox", -500, Pose.Stand, 1.55f, -720).Round(.2f).Feels(Feeling.Chews).Looks(8, -2).Feels(Feeling.Surprised, 2),
                Pic("🐛", -60, 10, 260).Comes(1.6f).Wobbles(10, 2))),
        new("🍓", "Paint the strawberry red.", "A red strawberry! Yummy!", 130, 160, 540, new(Place.Kitchen),
            Cake(),
            Friend("fox", -640, Pose.Stand, 1.3f, -560).Feels(Feeling.Hungry).Looks(8, -4),
            AsOne(
                Pic("🍓", 400, 130, 540).Floating(),
                Friend("fox", -60, Pose.SitOnTheGround, 1.15f, -150).Feels(Feeling.Yummy).WithMoustache("#F0304A"),
                Friend("pip", -640, Pose.Stand, 1.2f, -460).Feels(Feeling.Surprised).Looks(8, -6))),
        new("🚗", "Paint the car red.", "A red car! Beep, beep!", 170, -40, 760, new(Place.Street, Mood.Evening),
            AsOne(),
            Friend("fox", -620, Pose.Beg, 1.25f, -520).Looks(8),
            Friend("fox", 0, Pose.Drive, 1.35f, -400).FacingRight().Feels(Feeling.Laughs).Moves(1700, -400, 2.2f, 1.2f)
                .Moves(-1500, -400, 3.5f, .01f).Moves(0, -400, 3.6f, 1.2f).Sounds("tune@tuba:F4:0.14 F4:0.25", .3f)),
        new("🌹", "Paint the rose red.", "A red rose! Thank you!", 0, 40, 760, new(Place.Castle, Mood.Evening),
            AsOne(),
            Friend("fox", -600, Pose.Kneel, 1.2f, -480).Looks(8, -5),
            AsOne(
                Friend("pip", 440, Pose.Stand, 1.45f, -560).Feels(Feeling.Shy).Looks(-8, 2),
                Pic("🌹", -55, -35, 640).Turned(-25),
                Friend("fox", -330, Pose.Kneel, 1.4f, -480).Looks(8, -4))));

    // As large as a table.
    static Node Cake() => AsOne(
        Oval(130, -420, 1500, 200, "#FFFFFF", "#D9E4F2"),
        Box(130, -270, 1160, 330, 90, "#FFC7D6", "#E98BA8"),
        Oval(130, -110, 1160, 190, "#FFFDF6", "#FFE9E0"));

    /// <summary>
    /// Later nodes lie above earlier ones: Pip comes before the jeans in the list, so they cover
    /// Pip's legs and look worn.
    /// </summary>
    public Node V3() => Paint(new C1_L01_V3(), Color.Blue,
        new("🐳", "The whale is blue. Paint it blue.", "A blue whale! Splash!", 190, -10, 780, new(Place.Sea),
            Stretched("scenery/sea", 0, -310, 2200, 660),
            Friend("pip", -560, Pose.Row, 1.2f, -380).Looks(8, -2),
            AsOne(
            [
                Pic("💦", 150, 60, 330).Comes(.3f),
                Friend("pip", 150, Pose.SitOnTheGround, .8f, 120).Feels(Feeling.Laughs).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f),
                Pic("🐳", 190, -170, 700),
                .. Drips(-40, .6f),
            ])),
        new("📘", "Paint the book blue.", "A blue book! Well done!", 190, 20, 760, new(Place.Library, Mood.Night),
            AsOne(),
            Friend("pip", -560, Pose.Stand, 1.5f, -600).Feels(Feeling.Happy).Looks(8, -2),
            AsOne(
                Friend("pip", -420, Pose.Pull, 1.3f, -420).AtIt().Feels(Feeling.Effort),
                Pic("📘", 190, 20, 760).Turns(5, .4f, .3f).Turns(-5, .8f, .3f).Turns(5, 1.2f, .3f).Turns(0, 1.6f, .3f))),
        new("🚙", "Paint the car blue.", "A blue car! Beep, beep!", 100, -30, 780, new(Place.Mountains, Mood.Snow),
            AsOne(),
            Friend("fox", -640, Pose.Stand, 1.2f, -500).Wears(Clothes.Scarf | Clothes.Gloves).Looks(8),
            AsOne(
                Cord("#A9704A", 12, new(-200, -120), new(330, -160)),
                Pic("🚙", 480, -80, 600).Mirrored(),
                Friend("fox", -340, Pose.Ski, 1.2f, -400).Wears(Clothes.Scarf | Clothes.Gloves).Feels(Feeling.Scared))),
        new("👖", "Paint the jeans blue.", "Blue jeans! They are for me!", 130, 0, 760, new(Place.ShipDeck),
            Cord("#B98A5E", 12, new(-980, 400), new(130, 345), new(980, 420)),
            Friend("pip", -560, Pose.Stand, 1.3f, -520).Looks(8, -4),
            AsOne(
                Friend("pip", 130, Pose.Cheer, 1.1f, -40).Feels(Feeling.Surprised),
                Pic("👖", 130, -90, 740))));
}
