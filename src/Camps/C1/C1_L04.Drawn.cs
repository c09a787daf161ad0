/*
 * Paints a stretched-out Teddy whose sprite name says how he looks. The small methods build names
 * such as "teddy stretched out/leg 0/half", and the painter gets what follows the first slash as
 * about: a lifted limb, a sole held near, or a white body with some parts coloured. It draws the
 * limbs of both sides by mirroring, then body, near sole and head over them. The names and the
 * painter have to change together.
 */
namespace Kestova.Camps;

// Teddy with a neck, long arms with hands, and long legs with feet.
public sealed partial class C1_L04
{
    /// <summary>
    /// "rests" matches no limb and no branch of the painter, so every turn stays 0.
    /// </summary>
    internal const string StretchedOut = "teddy stretched out/rests";

    /// <summary>He kicks with a leg or waves an arm, or half so: 0 and 1 are his legs, 3 and 4 his arms.</summary>
    internal static Sprite Tickled(int place, bool half) => place switch
    {
        0 or 1 => $"teddy stretched out/leg {place}{(half ? "/half" : "")}",
        3 or 4 => $"teddy stretched out/arm {place - 3}{(half ? "/half" : "")}",
        _ => StretchedOut,
    };

    /// <summary>One foot is stretched towards us. Its toes rest, spread, or curl.</summary>
    internal static Sprite Sole(int toes) => $"teddy stretched out/sole/{toes}";

    // What is painted on him while he is white with snow, one after the other; left is where we see it.
    static readonly (string Part, bool Left, Color Colour)[] paintwork =
    [
        ("foot", true, Color.Orange), ("hand", false, Color.Blue), ("ear", false, Color.Green), ("nose", true, "#E5303F"),
        ("leg", false, Color.Yellow), ("arm", true, Color.Purple), ("tummy", true, Color.Orange),
    ];

    static Sprite Snowy(int painted) => $"teddy stretched out/snowy/{painted}";

    /// <summary>
    /// Runs when the module is loaded, so the painter is known before a lesson asks for such a
    /// sprite.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheLongTeddy() => Sprite.Paint("teddy stretched out", 1024, (canvas, about) =>
    {
        Color fur = "#EE9A50", dark = "#CB6E38", pale = "#FFCB92", paler = "#F0A878";
        var isSnowy = about[0] == "snowy";
        // Has to come before the first stroke, since Limb and Piece fall back on fur and dark.
        if (isSnowy) (fur, dark, pale, paler) = ("#FFFFFF", "#C3CBE6", "#F3F5FC", "#DCE2F2");
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1, 512, 512);
            // The side drawn unmirrored is the left one, number 0. The second Save lets the arm's
            // turn be undone while the mirroring stays for the leg.
            var (isLeft, number, part) = (side > 0, side > 0 ? 0 : 1, canvas.Save());
            var isNear = isLeft && about[0] == "sole";
            // An arm makes room for the leg that kicks.
            canvas.RotateDegrees(Lifted($"arm {number}", 75) + Lifted($"leg {number}", 55) + (isNear ? 50 : 0), 380, 590);
            Limb(new(380, 590), new(205, 668), 150, Paint("arm", isLeft));
            // Four fingers and a palm.
            foreach (var (x, y) in new[] { (96f, 632f), (74, 682), (92, 732), (140, 756) }) Piece(x, y, 33, 33, Paint("hand", isLeft));
            Piece(152, 684, 80, 76, Paint("hand", isLeft));
            Ball(150, 688, 44, 41, pale, paler);
            canvas.RestoreToCount(part);
            // The foot of this leg waits until the tummy is done, because it lies in front.
            if (isNear) Limb(new(400, 825), new(230, 825), 210, null);
            else
            {
                canvas.RotateDegrees(Lifted($"leg {number}", 30), 410, 825);
                Limb(new(410, 825), new(190, 880), 160, Paint("leg", isLeft));
                // The sole shows, and its toes.
                Piece(112, 890, 88, 104, Paint("foot", isLeft));
                Ball(110, 914, 48, 54, pale, paler);
                foreach (var (x, y) in new[] { (60f, 846f), (92, 824), (130, 824), (162, 848) }) Ball(x, y, 17, 17, pale, paler);
            }
            canvas.Restore();
        }
        Limb(new(512, 460), new(512, 530), 210, null);
        Piece(512, 738, 236, 244, Paint("tummy", true));
        Ball(512, 752, 156, 168, Paint("tummy", true)?.Lighter(.35f) ?? pale, Paint("tummy", true)?.Lighter(.2f) ?? paler);
        if (about[0] == "sole")
        {
            // Spread toes stand 1.15 times as far apart and 24 higher: the outer left one goes
            // from (82, 728) to about (66, 704). Curled ones close up to .8 and sink by 34.
            var (apart, up) = about[1] switch { "1" => (1.15f, 24), "2" => (.8f, -34), _ => (1f, 0) };
            Piece(190, 815, 176, 196, null);
            Ball(190, 872, 100, 96, pale, paler);
            foreach (var (x, y) in new[] { (-108f, 728f), (-40, 690), (40, 690), (108, 728) }) Ball(190 + x * apart, y - up, 34, 34 - Math.Abs(up) * .2f, pale, paler);
        }
        // The head is that of the toy, without its ears' shadow on the shoulders.
        canvas.Save();
        canvas.Translate(512, 288);
        canvas.Scale(.95f);
        canvas.Translate(-512, -297);
        using var head = SKPath.ParseSvgPathData("M 256 293 A 256 217 0 0 1 768 293 A 256 217 0 0 1 256 293 Z M 276 140 A 76 76 0 0 1 428 140 A 76 76 0 0 1 276 140 Z M 596 140 A 76 76 0 0 1 748 140 A 76 76 0 0 1 596 140 Z");
        canvas.ClipPath(head, antialias: true);
        using var snow = new SKPaint();
        // Three equal rows turn colour into brightness, and as their weights add up to 1.35, light
        // fur goes white. The last column adds most to blue.
        if (isSnowy) snow.ColorFilter = SKColorFilter.CreateColorMatrix([.3f, .75f, .3f, 0, .1f, .3f, .75f, .3f, 0, .11f, .3f, .75f, .3f, 0, .16f, 0, 0, 0, 1, 0]);
        // The filter works when this layer is restored, so two Restores follow: one for the layer,
        // one for the clip and the scale.
        canvas.SaveLayer(snow);
        ((Sprite)"🧸").Paint(canvas, SKRect.Create(1024, 1024));
        canvas.Restore();
        canvas.Restore();
        if (!isSnowy) return;
        foreach (var x in new[] { 436, 588 })
        {
            Ball(x, 265, 27, 27, "#F3F5FC", "#E9EDF8");
            Drawn.Line(canvas, $"M {x - 24} 264 Q {x} 284 {x + 24} 264", "#4A4660", 9);
        }
        // The nose lies inside the face that is cut out below, so it has to be painted before that
        // clip.
        if (Paint("nose", true) is { } nose) Ball(512, 322, 50, 42, nose.Lighter(.2f), nose.Darker(.15f));
        // The ear is behind the head.
        using var face = SKPath.ParseSvgPathData("M 269 284 A 243 206 0 0 1 755 284 A 243 206 0 0 1 269 284 Z");
        canvas.ClipPath(face, SKClipOperation.Difference, true);
        if (Paint("ear", false) is { } ear) Ball(664, 139, 74, 74, ear.Lighter(.15f), ear.Darker(.1f));

        // With "leg 0/half" the leg turns by 15 and the arm above it by 27.5.
        float Lifted(string limb, float angle) => about[0] != limb ? 0 : about.Length > 1 ? angle * .5f : angle;

        // An entry is painted if its index is below the number in the name: with "snowy/3" foot,
        // hand and ear have their colours, and the nose gives null. The same part on the other
        // side gives null too.
        Color? Paint(string part, bool isLeft) =>
            isSnowy && Array.FindIndex(paintwork, p => p.Part == part && p.Left == isLeft) is >= 0 and var i && i < int.Parse(about[1]) ? paintwork[i].Colour : default(Color?);

        void Limb(SKPoint from, SKPoint to, float thick, Color? paint) => Plush.Limb(canvas, from, to, thick, paint?.Lighter(.15f) ?? fur, paint?.Darker(.12f) ?? dark);

        void Piece(float x, float y, float wide, float high, Color? paint) => Ball(x, y, wide, high, paint?.Lighter(.15f) ?? fur, paint?.Darker(.12f) ?? dark);

        void Ball(float x, float y, float wide, float high, Color light, Color edge) => Plush.Ball(canvas, x, y, wide, high, light, edge);
    });
}
