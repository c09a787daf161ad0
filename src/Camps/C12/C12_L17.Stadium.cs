/*
 * Paints the stadium, the bows and a level arrow as named pictures, and builds nodes from them for
 * the game pages. PaintTheStadium registers the drawings, and Archer, HasShot and Stadium ask for
 * them by name, so the painting has to come first. Paths inside the painters count y downwards,
 * while the places of nodes count it upwards.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.SoftShapes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A whole stadium stands in the garden, and Mouse is all its crowd.
public sealed partial class C12_L17
{
    const string Seats = "stadium in the garden", Drawn = "bow that is drawn", Ready = "arrow between two hands";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used. For that it must
    /// stay static, without parameters and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheStadium()
    {
        WholeStage.Paint(Seats, canvas =>
        {
            Color[] rows = ["#FF8FA3", "#FFC75A", "#7CC8F5", "#9ADB7B"];
            for (var i = 0; i < 12; i++)
            {
                Round(canvas, $"M {i * 170 - 935} -300 V -440", "#C7CEDF", 14);
                Solid(canvas, $"M {i * 170 - 930} -445 q 50 -16 96 4 l -6 66 q -46 -18 -90 -4 Z", rows[i * 3 % 4].Darker(.08f), 8);
            }
            for (var row = 0; row < 4; row++)
            {
                var y = -250 + row * 92;
                Solid(canvas, $"M -3000 {y - 52} H 3000 V {y + 60} H -3000 Z", "#DCE2F0", 12);
                // Odd rows start 62 further right, half of the step of 124, so their seats stand
                // in the gaps of the row above.
                for (var x = -1020 + row % 2 * 62; x < 1010; x += 124) Solid(canvas, $"M {x + 14} {y - 40} q 0 -16 18 -16 h 52 q 18 0 18 16 l 5 70 q 0 12 -14 12 h -70 q -14 0 -14 -12 Z", rows[row], 16);
            }
            Solid(canvas, "M -3000 108 H 3000 V 196 H -3000 Z", "#FFF8EA", 14);
            // Red lanes lead past it.
            Solid(canvas, "M -3000 192 H 3000 V 240 H -3000 Z", "#8FD46A", 10);
            Solid(canvas, "M -3000 230 H 3000 V 900 H -3000 Z", "#E98467", 20);
            // Nearer lines are thicker: 8.75 at 262 and 13 at 330. Dividing by 16f keeps the
            // fraction.
            foreach (var y in new[] { 262, 330, 428 }) Round(canvas, $"M -1010 {y} H 1010", "#FFF6EC", 8 + (y - 250) / 16f);
        });
        Sprite.Paint("🏹", 1000, canvas => Bow(canvas, 370));
        Sprite.Paint(Drawn, 1000, canvas =>
        {
            // The string is pulled back to -20, outside the picture. Moving everything by 140
            // first brings it to 120.
            canvas.Translate(140, 0);
            Bow(canvas, -20);
        });
        Sprite.Paint(Ready, 512, canvas =>
        {
            canvas.RotateDegrees(45, 256, 256);
            ((Sprite)Arrow).Paint(canvas, new(66, 66, 446, 446));
        });
    }

    // Its string is pulled back as far as there.
    static void Bow(SKCanvas canvas, int nock)
    {
        // Comes before the wood, which then covers its ends. With nock at 370 it is straight.
        Round(canvas, $"M 370 70 L {nock} 500 L 370 930", "#FFFFFF", 14);
        Round(canvas, "M 370 70 Q 400 160 490 240 Q 620 360 620 500 Q 620 640 490 760 Q 400 840 370 930", "#B9744A", 54);
        Round(canvas, "M 620 440 V 560", "#F2B33D", 76);
    }

    /// <summary>Panda aims to the right: one hand pulls the string, and the other one holds the wood.</summary>
    static Node Archer(float x, float size, float y = Ground) => AsOne(
        Friend("panda", x, Pose.Carry, size, y, Ready).FacingRight().Looks(8), Pic(Drawn, x + 25 * size, y + 177 * size, 419 * size).Floating());

    static Node HasShot(float x, float size, float y = Ground) => Friend("panda", x, Pose.Hold, size, y, "🏹").Looks(8);

    /// <summary>In the garden's own stadium, seen so near.</summary>
    static Node Stadium(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Garden, hour),
    [
        WholeStage.Of(Seats).Sized(zoom).At(0, (zoom - 1) * 230).Lit(hour switch { Mood.Evening => "#FFD3C2", Mood.Night => "#8E9BE0", _ => Color.White }), .. with,
    ]);

    /// <summary>
    /// All parts are placed around 0, 0, so size scales them together.
    /// </summary>
    static Node Flame(float x, float y, float size) => AsOne(
        Box(0, -290, 80, 330, 14, "#F2C14E", "#B97F2B"), Cut("M -190 0 H 190 Q 150 130 0 130 Q -150 130 -190 0 Z", 16, "#F2C14E", "#B97F2B").At(0, -70), Pic("🔥", 0, 110, 400).Floating()).At(x, y).Sized(size);
}
