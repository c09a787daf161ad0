using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What stands in the rooms. Each thing's back is at the wall, and its middle at x 0.</summary>
static class Furniture
{
    const string Oak = "#F0C08A", Walnut = "#C98A5E", Linen = "#FFFAF0";

    /// <summary>A sofa with soft cushions, a knitted blanket over its arm and two pillows.</summary>
    public static Clay Sofa()
    {
        var cloth = Skin.Cloth("#FF9C7C");
        var light = Skin.Cloth("#FFB598");
        var sofa = new Clay()
            .AddBoth(Skin.Wood(Walnut, 'y'), side => Rod(new(side * 215, 4, 24), new(side * 205, 40, 24), 13, 20), side => Rod(new(side * 215, 4, 130), new(side * 205, 40, 130), 13, 20))
            .Add(cloth, Box(0, 30, 8, 470, 56, 140, 16), Box(0, 60, 6, 460, 180, 46, 22))
            .AddBoth(cloth, side => Box(side * 228, 28, 6, 70, 144, 152, 30));
        foreach (var side in new[] { -1, 1 })
        {
            // Somebody has sat there: the middle is lower.
            float Sag(Vector3 p) => -7 * MathF.Exp(-((p.X - side * 97) * (p.X - side * 97) + (p.Z - 95) * (p.Z - 95)) / 2600) + Noise.At(p * .02f) * 3;
            sofa.Add(light, Puffed(side * 97, 100, 100, 196, 50, 128, 5).Folded(Sag, 4), Puffed(side * 97, 172, 58, 190, 116, 54, 4).Turned(0, 0, -9).Folded(p => Noise.At(p * .022f) * 5 - 2, 4));
        }
        return sofa
            .Add(Skin.Cloth((p, _) => Skin.Mixed(((int)MathF.Floor((p.X + p.Y * .3f) / 13) & 1) == 0 ? "#7CC7D9" : "#FFF6E4")), Puffed(-158, 158, 104, 92, 86, 42, 3.2f).Turned(-14, 12, -18))
            .Add(Skin.Cloth((p, _) => Skin.Mixed(Dots(p, 20) ? "#FFFFFF" : "#FFCB4F")), Puffed(150, 156, 106, 86, 82, 40, 3.2f).Turned(12, -14, -18));
    }

    static bool Dots(Vector3 p, float step)
    {
        var row = MathF.Floor(p.Y / step);
        var (x, y) = ((p.X / step + row * .5f) % 1, p.Y / step - row);
        return new Vector2((x < 0 ? x + 1 : x) - .5f, y - .5f).Length() < .24f;
    }

    /// <summary>Shelves with books and toys, a lamp and a plant on top.</summary>
    public static Clay Shelf()
    {
        var wood = Skin.Wood(Oak);
        var shelf = new Clay()
            .Add(Skin.Wood("#C99467"), Box(0, 8, 0, 490, 392, 8, 2))
            .AddBoth(Skin.Wood(Oak, 'y'), side => Box(side * 238, 0, 0, 24, 400, 100, 7))
            .Add(wood, new[] { 8, 136, 264, 388 }.Select(y => Box(0, y, 0, y > 300 ? 500 : 470, 18, y > 300 ? 106 : 96, 5)));
        Books(shelf, -216, 282, 7, 11);
        Books(shelf, 40, 154, 6, 23);
        Books(shelf, 96, 26, 4, 35);
        return shelf.Add(Toys.Rings(), 30, 282, 52).Add(Toys.Teddy("#D99A66"), 130, 282, 50)
            .Add(Toys.Car(), -156, 154, 54).Add(Toys.BeachBall(), -40, 154, 54)
            .Add(Toys.Blocks(), -150, 26, 50).Add(Toys.Boat(), 10, 26, 50);
    }

    static void Books(Clay shelf, float from, float y, int count, int seed)
    {
        var chance = new Random(seed);
        string[] colors = ["#F2647A", "#FFC93C", "#5CC078", "#4AA3F5", "#A57BD8", "#FF9355", "#54C4C0"];
        for (var (i, x) = (0, from); i < count; i++)
        {
            var (thick, high, color) = (chance.Next(18, 30), chance.Next(68, 88), Skin.Mixed(colors[(i * 3 + seed) % colors.Length]));
            var (low, leans) = (y + high * .68f, i == count - 1 ? 12 : 0);
            shelf.Add(new Skin((p, n) => n.Y > .7f ? Skin.Mixed("#FFF8E6") : Math.Abs(p.Y - low) < 5 || Math.Abs(p.Y - y - 14) < 2.5f ? Skin.Mixed("#FFF1C9") : color, .2f),
                Box(x + thick / 2f + (leans > 0 ? 9 : 0), y, 16, thick, high, 66, 4).Turned(-leans));
            x += thick + 1;
        }
    }

    /// <summary>A plant in a clay pot, whose leaves hang over.</summary>
    public static Clay Plant()
    {
        var pot = new Clay().Add(Skin.Plain("#E98A62", .2f), Round(0, 0, 55, 72, 58, 86, 8).Without(Round(0, 56, 55, 30, 60, 72), 3), Round(0, 56, 55, 22, 94, 96, 7).Without(Round(0, 50, 55, 50, 76, 76), 3))
            .Add(Skin.Cloth("#7A4E40", .8f), Round(0, 50, 55, 16, 78, 78));
        for (var i = 0; i < 19; i++)
        {
            var (turn, steep) = (i * 137.5f * MathF.PI / 180, 1 - i / 19f);
            var (long1, way) = (72 + steep * 34, new Vector3(MathF.Sin(turn), 0, MathF.Cos(turn) * .75f));
            var root = new Vector3(0, 66, 55);
            var knee = root + way * (12 + i * 1.9f) + new Vector3(0, 46 + steep * 74, 0);
            var leaf = Puffed(knee.X, knee.Y + long1 * .3f, knee.Z, 40, long1, 7, 1.7f).Turned(way.X * (34 + i * 3), way.X * 24, way.Z * (30 + i * 3), knee);
            var green = Skin.Mixed(new[] { "#58B468", "#74C86A", "#439E62" }[i % 3]);
            pot.Add(Skin.Plain("#5DA65C"), Rod(root, knee, 6, 4))
                .Add(new Skin((p, _) => green * (.9f + .2f * Noise.At(p * .05f)), .3f), leaf);
        }
        return pot;
    }
}
