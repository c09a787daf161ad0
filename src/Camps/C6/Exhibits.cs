/*
 * Supplies a museum scene with its guide, its stone blocks and the pictures of its exhibits.
 * Leader and Block return nodes to put into a scene, while Paint, which runs when the module
 * loads, registers painters that Sprite finds by name. Several exhibits are made from other
 * pictures: they are recoloured through a layer, cut out with a clip, or laid over one another.
 * Canvas state matters in these, because a filter, clip or scale holds for what is drawn until it
 * is restored.
 */
namespace Kestova.Camps;

/// <summary>
/// What stands in a museum: "museum", "guide", "knight", "stonelion", "dragon shield", "not a chair";
/// and anybody in stone: "stone/fox/Stand".
/// </summary>
static class Exhibits
{
    public const string Guide = "👱🏻‍♀️", Mammoth = "🦣", Lion = "stonelion", Knight = "knight", Statue = "statue", Shield = "lion shield", Museum = "museum";

    /// <summary>She leads with her flag.</summary>
    public static Node Leader(float x, Pose pose = Pose.Hold, float size = 1, float y = Ground) =>
        Friend(Guide, x, pose, size, y, pose == Pose.Hold ? "🚩" : null).Dressed("#3D5AA8", "#2E3F6E");

    /// <summary>
    /// x and y give the middle of the stone's foot, and height is that of the stone, not of its
    /// picture. The stone comes out 40 wider than asked.
    /// </summary>
    public static Node Block(float x, float y = Ground, float width = 330, float height = 150)
    {
        // So much of its picture the stone fills, and it stands a little below the middle.
        const float wide = .7f, high = .52f, low = .08f;
        // Scales the picture up until the stone in it has the wanted size, then lifts it so that
        // the stone's foot lands on y. For 330 by 150 the picture is about 529 by 288 and its
        // middle 98 above y: 75 for half the stone and 23 for its low place. The two scales
        // differ, hence no kept aspect.
        return Group("block", x, y + height / 2 + low / high * height, (width + 40) / wide, height / high, new Picture("scenery/plinth") { KeepAspect = false, Touchable = false });
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("stone", 512, (canvas, who) =>
        {
            // Grey, and a little lighter than life.
            using var stone = new SKPaint
            {
                ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                .28f, .42f, .12f, 0, .19f, .28f, .42f, .12f, 0, .2f, .28f, .42f, .12f, 0, .24f, 0, 0, 0, 1, 0,
            ])
            };
            // The figure is collected in a layer, and the filter works on it when Restore puts the
            // layer back. All three colours use the same weights, so hue is lost; the added
            // amounts turn black into .19, .2, .24, a bluish dark grey.
            canvas.SaveLayer(stone);
            // "stone/fox" alone stands. A pose must be spelled like its enum member, or Parse
            // throws; a missing third part is passed on as null.
            Doing(who[0], Enum.Parse<Pose>(who.ElementAtOrDefault(1) ?? "Stand"), who.ElementAtOrDefault(2)).Paint(canvas, SKRect.Create(0, 0, 512, 512));
            canvas.Restore();
        });
        Sprite.Paint(Museum, 768, canvas =>
        {
            // Old stone in the sun, and a mammoth under its roof: everybody sees what it is.
            using var warm = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([1.12f, 0, 0, 0, .16f, 0, 1.06f, 0, 0, .12f, 0, 0, .9f, 0, .08f, 0, 0, 0, 1, 0]) };
            canvas.SaveLayer(warm);
            Drawn.PutAround(canvas, "🏛️", 384, 384, 750);
            // Ends the warm filter here, so that banner and mammoth keep their own colours.
            canvas.Restore();
            Drawn.PutAround(canvas, "scenery/red banner", 384, 470, 260);
            Drawn.PutAround(canvas, Mammoth, 384, 232, 150);
        });
        Sprite.Paint("guide", 512,
            rest => rest != "" ? null : Group("guide", 0, 0, 512, 512,
                Friend("mei", 40, size: .5f, y: -240),
                Friend("jun", 130, size: .5f, y: -240),
                Friend("fox", 215, size: .5f, y: -240),
                Leader(-110, size: .76f, y: -250)));
        // The lion without its block and its bird.
        Sprite.Paint(Lion, 512, canvas =>
        {
            canvas.Save();
            // The statue is painted 692 high, and only 132 to 504 of it shows: the top 19 percent
            // and the bottom 27 percent fall away.
            canvas.ClipRect(SKRect.Create(0, 132, 512, 372));
            ((Sprite)Statue).Paint(canvas, SKRect.Create(-90, 0, 692, 692));
            // The clip has to go before the mane, whose highest curl reaches up to 105.
            canvas.Restore();
            // Where the bird sat he has a curly mane.
            foreach (var (x, y) in new[] { (196, 150), (316, 150), (224, 138), (288, 138), (256, 132) })
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 30} {y} A 30 27 0 0 1 {x + 30} {y} A 30 27 0 0 1 {x - 30} {y} Z"), "#E4DFE7", "#C9C2D0");
        });
        Sprite.Paint(Shield, 512, canvas =>
        {
            Drawn.PutAround(canvas, "🛡️", 256, 256, 512);
            Drawn.PutAround(canvas, "🦁", 256, 240, 236);
        });
        Sprite.Paint(Knight, 768, canvas =>
        {
            // The paths below are laid out on a grid of 512, and 1.5 stretches them to 768.
            canvas.Scale(1.5f);
            Drawn.Tube(canvas, "M 262 84 Q 300 6 384 46", "#F0525A", 44);
            foreach (var x in new[] { 206f, 306 })
            {
                Drawn.Tube(canvas, FormattableString.Invariant($"M {x} 380 V 462"), "#A9B5CC", 74);
                Drawn.Tube(canvas, FormattableString.Invariant($"M {x - 14} 484 H {x + 14}"), "#8C99B4", 46);
            }
            Drawn.Tube(canvas, "M 160 290 Q 92 324 112 386", "#B5C0D5", 62);
            Drawn.Tube(canvas, "M 352 290 Q 420 324 400 386", "#B5C0D5", 62);
            // One thick stroke is the whole trunk, from 154 to 358 across. It comes after the arms
            // and hides where they begin, at 160 and 352.
            Drawn.Tube(canvas, "M 256 300 V 348", "#B4C0D6", 204);
            foreach (var x in new[] { 150f, 362 }) Drawn.Tube(canvas, FormattableString.Invariant($"M {x} 272 H {x + 1}"), "#C9D3E4", 84);
            Drawn.PutAround(canvas, "🦁", 256, 332, 104);
            // The helmet is a single stroke too, 212 wide, and has to precede the visor, the eyes
            // and the slits.
            Drawn.Tube(canvas, "M 256 152 V 164", "#C3CEE0", 212);
            Drawn.Tube(canvas, "M 180 160 H 332", "#27324C", 46);
            // Somebody looks out.
            foreach (var x in new[] { 222, 290 }) Drawn.Line(canvas, $"M {x} 159 V 162", "#FFFFFF", 22);
            foreach (var x in new[] { 222, 256, 290 }) Drawn.Line(canvas, $"M {x} 206 V 224", "#7986A0", 10);
        });
        Sprite.Paint("not a chair", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 256 A 250 250 0 0 1 506 256 A 250 250 0 0 1 6 256 Z", "#FFFFFF", "#EDF1F7");
            Drawn.PutAround(canvas, "🪑", 256, 256, 330);
            // Ring and bar share one path and so one width. The bar ends about 226 from the
            // middle, on the ring of radius 228.
            Drawn.Line(canvas, "M 28 256 A 228 228 0 0 1 484 256 A 228 228 0 0 1 28 256 Z M 96 96 L 416 416", "#E5484D", 44);
        });
        Sprite.Paint("dragon shield", 512, canvas =>
        {
            Disc(canvas, "#8A5A3C", "#6B4128", "#D9A06B", "#B97B4B");
            Drawn.PutAround(canvas, "🐲", 256, 256, 280);
        });
    }

    /// <summary>
    /// A round shield seen from the front, with a rim 50 wide: radius 240 outside, 190 inside.
    /// </summary>
    static void Disc(SKCanvas canvas, Color rim, Color rimBelow, Color field, Color fieldBelow)
    {
        // A circle takes two half arcs, because an arc that ends where it starts draws nothing.
        Drawn.Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", rim, rimBelow);
        Drawn.Fill(canvas, "M 66 256 A 190 190 0 0 1 446 256 A 190 190 0 0 1 66 256 Z", field, fieldBelow);
    }
}
