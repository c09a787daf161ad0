/*
 * Registers brick pictures as named sprites when the module is loaded, so that pages can ask for
 * them by name. Lay gives Sprite.Paint a drawing function for each. Both walls go through Rows,
 * which fills the joints first and then lays the bricks over them, counting in bricks and rows;
 * the function passed as at turns these counts into canvas points, so one pattern serves the flat
 * wall and the one in perspective.
 */
namespace Kestova.Camps;

// What is built in the garden from bricks.
public sealed partial class C9_L11
{
    const string Brick = "one brick", Across = "wall across the garden", Along = "wall along the border";

    static readonly Color[] fired = ["#E08462", "#D27353", "#E59373"];

    [ModuleInitializer]
    internal static void Lay()
    {
        Sprite.Paint(Brick, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 200 L 130 130 H 480 L 400 200 Z", "#F0A88A", "#E59373");
            Drawn.Fill(canvas, "M 400 200 L 480 130 V 300 L 400 384 Z", "#C2674A", "#A8543C");
            Drawn.Fill(canvas, "M 40 200 H 400 V 384 H 40 Z", fired[0], fired[1]);
        });
        Sprite.Paint(Across, 1024, canvas => Rows(canvas, 13, 6, (along, up) => new(along / 13 * 1024, 1024 - up / 6 * 1024)));
        // It begins before our feet and ends at the fence, so many rows high.
        Sprite.Paint(Along, 1080, (canvas, about) =>
        {
            const float row = 62, horizon = 480, far = 5.17f;
            var rows = int.Parse(about[0], System.Globalization.CultureInfo.InvariantCulture);
            // Dividing by away pulls a point towards (637, 480). The foot of the wall at x 390 is
            // at y 1100 when away is 1, and at about (589, 600) when it is 5.17.
            Vector2 At(float x, float up, float away) => new(637 + (x - 637) / away, horizon + (620 - row * up) / away);
            Rows(canvas, 19, rows, (along, up) => At(390, up, 1 + along * (far - 1) / 19));
            Fill(canvas, "#F2B59A", "#DD9478", At(210, rows, 1), At(390, rows, 1), At(390, rows, far), At(210, rows, far));
            Rows(canvas, 2, rows, (along, up) => At(210 + along * 90, up, 1));
        });
    }

    // Every other row begins with half a brick.
    static void Rows(SKCanvas canvas, int wide, int rows, Func<float, float, Vector2> at)
    {
        Fill(canvas, "#D8C4B2", "#B59E8C", at(0, 0), at(wide, 0), at(wide, rows), at(0, rows));
        for (var row = 0; row < rows; row++)
            for (var from = row % 2 * -.5f; from < wide; from++)
            {
                // In row 1 from starts at -0.5, so the first brick is cut to 0 until 0.45, and its
                // colour is (int)2.5 % 3 = 2. Adding 1 keeps that index from being negative.
                var (left, right, colour) = (MathF.Max(from + .05f, 0), MathF.Min(from + .95f, wide), fired[(int)(from + 1 + row * 2) % 3]);
                Fill(canvas, colour, colour.Darker(.08f), at(left, row + .08f), at(right, row + .08f), at(right, row + .92f), at(left, row + .92f));
            }
    }

    static void Fill(SKCanvas canvas, Color top, Color bottom, params IEnumerable<Vector2> corners) =>
        Drawn.Fill(canvas, $"M {string.Join(" L ", corners.Select(corner => Point(corner.X, corner.Y)))} Z", top, bottom);
}
