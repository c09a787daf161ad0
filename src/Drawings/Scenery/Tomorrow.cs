/*
 * Builds a town of round towers as one Clay and paints it, draws the light of its windows at
 * night, and builds a car with wings. City and Lights both read the towers table and the window
 * measures, so a change there moves walls and lights together. City paints solid shapes, while
 * Lights draws flat panes straight on the canvas: Seen turns a point in space into a pixel, and
 * Hidden drops panes behind nearer towers. FlyingCar stands apart from both.
 */
using System.Numerics;
using SkiaSharp;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>How a city may look one day: round towers with gardens on their roofs, tubes to walk from one to the other, and cars with wings.</summary>
static class Tomorrow
{
    enum Top { Dome, Garden, Ring }

    const float Floor = 66, Pane = 32, Lowest = 60, Columns = MathF.PI / 8, High = 56;

    /// <summary>
    /// The place in this table also decides in Lights which windows stay dark, so a new order gives
    /// a new pattern. Towers with Away above 300 get no lights.
    /// </summary>
    static readonly (float X, float Away, float Wide, float Height, string Color, Top Top)[] towers =
    [
        (-905, 330, 120, 470, "#D5DCF6", Top.Dome),
        (-600, 340, 130, 560, "#DCE6FA", Top.Ring),
        (-90, 340, 120, 440, "#E4DDF6", Top.Dome),
        (160, 340, 130, 520, "#D6E6F8", Top.Garden),
        (520, 330, 120, 560, "#E2E0F8", Top.Ring),
        (790, 340, 130, 430, "#DCEBF6", Top.Dome),
        (-775, 60, 190, 500, "#FF9F8A", Top.Garden),
        (-430, 90, 160, 610, "#7FD3C4", Top.Ring),
        (-215, 40, 180, 330, "#FFD27A", Top.Garden),
        (335, 40, 190, 400, "#B9A2F2", Top.Garden),
        (640, 90, 170, 620, "#7DBDF5", Top.Ring),
        (885, 40, 200, 440, "#FFB0C4", Top.Garden),
    ];

    public static void City(SKCanvas canvas, int width, int height)
    {
        var city = new Clay { IsInRoom = false };
        foreach (var t in towers) city.Add(Tower(t.Wide, t.Height, t.Color, t.Top), t.X, 0, -t.Away);
        var tube = Skin.Plain("#EAF4FF", .8f);
        // Each end repeats the X and -Away of a tower, so the tubes begin and end on the towers'
        // axes, hidden in the walls. Whoever moves a tower must move its tubes too.
        city.Add(tube, Rod(new(-775, 330, -60), new(-430, 330, -90), 40), Rod(new(-430, 200, -90), new(-215, 200, -40), 40), Rod(new(335, 250, -40), new(640, 250, -90), 40), Rod(new(640, 340, -90), new(885, 340, -40), 40));
        city.Paint(canvas, width, height, 0);
    }

    static Clay Tower(float wide, float height, string color, Top top)
    {
        var (wall, glass) = (Skin.Mixed(color), Skin.Mixed("#A9E0FF"));
        var storeys = new Skin((p, _) => IsPane(p) ? glass : wall, .4f);
        var white = Skin.Plain("#FDFBFF", .4f);
        // The wall starts 300 below 0 and is 300 longer, so it still ends at height. It stands at
        // x = z = 0, the axis round which IsPane measures.
        var tower = new Clay { IsInRoom = false }.Add(storeys, Round(0, -300, 0, height + 300, wide, wide, 10));
        return top switch
        {
            Top.Dome => tower.Add(white, Ring(0, height, 0, wide + 26, 22)).Add(Skin.Plain("#BFE8FF", .9f), Ball(0, height, 0, wide * .94f, wide * .9f, wide * .94f)),
            Top.Ring => tower
                .Add(white, Ring(0, height * .8f, 0, wide * 1.75f, 34), Rod(new(-wide * .8f, height * .8f, 0), new(wide * .8f, height * .8f, 0), 18), Round(0, height, 0, 18, wide + 24, wide + 24, 8))
                .Add(Skin.Plain("#BFE8FF", .9f), Ball(0, height + 12, 0, wide * .7f, wide * .66f, wide * .7f))
                .Add(Skin.Plain("#FF8A5C", .6f), Ball(0, height + 22 + wide * .33f, 0, 24)),
            _ => tower
                .Add(white, Round(0, height, 0, 24, wide * 1.1f, wide * 1.28f, 9))
                .Add("#9A6A4C", new[] { -.34f, .05f, .38f }.Select(x => Rod(new(x * wide, height, 0), new(x * wide, height + 70, 0), 13)))
                .Add(Skin.Cloth("#63B957", .3f), Ball(-.34f * wide, height + 76, 0, 84, 78, 80), Ball(.4f * wide, height + 78, 6, 80, 76, 80), Ball(-.1f * wide, height + 36, wide * .5f, 62, 44, 44))
                .Add(Skin.Cloth("#86CC5E", .3f), Ball(.05f * wide, height + 94, -8, 98, 96, 90), Ball(.24f * wide, height + 32, wide * .48f, 56, 40, 44)),
        };
    }

    static bool IsPane(Vector3 p)
    {
        // Counts the angle in columns of 22.5 degrees, with 0 at the front; glass reaches .36 of a
        // column to either side of a whole number. In height the upper 32 of every 66 are glass:
        // 94 to 126, 160 to 192 and so on.
        var side = MathF.Atan2(p.X, p.Z) / Columns;
        return p.Y > Lowest && (p.Y - Lowest) % Floor > Floor - Pane && Math.Abs(side - MathF.Round(side)) < .36f;
    }

    /// <summary>What shines from the same windows at night.</summary>
    public static void Lights(SKCanvas canvas, int width, int height)
    {
        using var glow = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#FFD873").WithAlpha(120), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
        using var light = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#FFEFB0") };
        foreach (var (i, t) in towers.Index())
        {
            if (t.Away > 300) continue;
            // The first y is 60 + 66 - 16 = 110, the middle of the lowest pane in IsPane. A tower
            // 330 high gets rows at 110, 176, 242 and 308.
            for (var (row, y) = (0, Lowest + Floor - Pane / 2); y < t.Height - Pane / 2; y += Floor, row++)
                for (var column = -3; column <= 3; column++)
                {
                    // Not everybody is at home. What stands nearer hides some windows.
                    if ((i * 5 + row * 3 + column * 7 + 70) % 4 == 0) continue;
                    var (sin, cos) = MathF.SinCos(column * Columns);
                    var at = Seen(new(t.X + sin * t.Wide / 2, y, cos * t.Wide / 2 - t.Away), width, height);
                    if (Hidden(at, i, width, height)) continue;
                    var pane = SKRect.Create(at.X - t.Wide * .13f * cos, at.Y - Pane / 2, t.Wide * .26f * cos, Pane - 3);
                    canvas.DrawRoundRect(pane, 6, 6, glow);
                    canvas.DrawRoundRect(pane, 6, 6, light);
                }
        }
    }

    /// <summary>
    /// Depth does not change size here, but a point 100 further back appears 30 higher. The lights
    /// meet their windows only while this agrees with the view in which Paint shows the towers.
    /// </summary>
    static SKPoint Seen(Vector3 p, int width, int height) => new(width / 2f + p.X, height - (.954f * p.Y - .3f * p.Z));

    /// <summary>
    /// Compares with nearer towers only. The 130 added to their height allows for what stands on
    /// the roof.
    /// </summary>
    static bool Hidden(SKPoint at, int tower, int width, int height) => towers.Index().Any(other => other.Item.Away < towers[tower].Away && other.Index != tower
        && Math.Abs(at.X - width / 2f - other.Item.X) < other.Item.Wide * .66f && at.Y > Seen(new(0, other.Item.Height + 130, -other.Item.Away), width, height).Y);

    /// <summary>Flies to the left as other cars drive, and has room for two.</summary>
    public static Clay FlyingCar()
    {
        var white = Skin.Plain("#F6F9FF", .5f);
        // Three large feathers, swept back.
        static Body Wing(float x, float y, float z) => All(
            Feather(330, 118, 38).Moved(new(x, y, z)),
            Feather(290, 104, 18).Moved(new(x + 8, y - 10, z + 6)),
            Feather(230, 88, -2).Moved(new(x + 10, y - 18, z + 12)));
        // The ball reaches from -30 to length - 30, so a turn about zero swings the feather near
        // its root; Moved comes afterwards and carries it to the car.
        static Body Feather(float length, float wide, float up) => Ball(length / 2 - 30, 0, 0, length, wide, 34).Turned(-up, around: Vector3.Zero);
        return new Clay { IsInRoom = false }
            .Add(Rides.Car())
            .Add(white, Wing(60, 120, 100), Wing(20, 170, -96))
            .Add(Skin.Plain("#FFC93C", .7f), Ball(66, 122, 112, 66, 66, 40));
    }
}
