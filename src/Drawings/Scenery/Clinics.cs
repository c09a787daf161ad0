/*
 * Builds the furniture and instruments of a hospital and a laboratory as Clay models out of simple
 * bodies and skins. The private methods make single pieces around their own origin, and the public
 * ones set these on a cupboard or a wall board by adding them with an offset. A call makes a new
 * Clay, which matters because Add changes the model it is called on. An added model brings its
 * bodies and skins but not its settings, so Hangs has to be set on the outermost one.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What stands in hospitals and laboratories.</summary>
static class Clinics
{
    static readonly Skin white = Skin.Plain("#FFFFFF", .5f), steel = Skin.Plain("#B5C6DA", .9f);

    /// <summary>A bed on wheels from its side, the pillow on the right.</summary>
    public static Clay Bed()
    {
        // The waves are at full strength up to a height of 90 and gone from 160 on, so the cloth
        // ripples where it hangs down and lies calmer on top. Wide holds several points at once,
        // so this is done by clamping and not by a branch.
        Wide Folds(Wide3 p) => Sin(p.X * .05f + Sin(p.X * .019f) * 2) * 6 * Clamp((160 - p.Y) / 70, 0, 1) + Noise.At(p * .03f) * 6 - 3;
        var bed = new Clay()
            .Add(steel, Box(0, 62, 20, 500, 14, 140, 6))
            .AddBoth(steel, side => Rod(new(side * 216, 20, 146), new(side * 216, 66, 146), 11), side => Ball(side * 216, 16, 146, 30, 30, 14), side => Rod(new(side * 216, 20, 30), new(side * 216, 66, 30), 11));
        // The low board is the foot end and the high one the head end. The coloured panel keeps 36
        // free below and 34 above, whatever the height.
        foreach (var (x, high) in new[] { (-252, 196), (252, 268) })
            bed.Add(white, Box(x, 60, 12, 22, high - 60, 150, 10)).Add(Skin.Plain("#7FCFC4", .3f), Box(x, 96, 28, 26, high - 130, 118, 10));
        // From the bottom up: mattress, pillow, blanket, and the sheet turned over the blanket's
        // edge. The sheet is 4 larger than the blanket in height and depth, to lie over it, and
        // uses the same folds so that both ripple together. One blanket stripe in four is pale,
        // each 27 wide: x from -184 to -157 gives 8, whose last two bits are 0.
        return bed
            .Add(Skin.Cloth("#FFFFFF"), Box(0, 74, 14, 476, 58, 152, 20))
            .Add(Skin.Cloth("#FFFFFF"), Puffed(166, 158, 86, 132, 54, 138, 3.2f).Turned(-12).Folded(p => Noise.At(p * .04f) * 6 - 3, 4))
            .Add(Skin.Cloth((p, _) => Skin.Mixed(((int)MathF.Floor((p.X + 400) / 27) & 3) == 0 ? "#C8F0EA" : "#7FCFC4")), Box(-74, 66, 6, 326, 90, 172, 22).Folded(Folds, 8))
            .Add(Skin.Cloth("#FFFFFF"), Box(94, 66, 6, 40, 94, 176, 16).Folded(p => Folds(p) * .8f, 8));
    }

    static Clay Cupboard(float width, float height, int doors, string color, string front)
    {
        // The top plate ends 2 above the given height, so things on a cupboard of 192 have to
        // stand at 194.
        var cupboard = new Clay().Add(Skin.Plain(color, .25f), Box(0, 0, 0, width - 20, height - 12, 98, 7)).Add(white, Box(0, height - 22, 0, width + 10, 24, 114, 8));
        var step = (width - 24) / doors;
        for (var i = 0; i < doors; i++)
        {
            // Centres the row of doors: with a width of 490 and three doors the step is about 155,
            // and the doors stand at -155, 0 and 155.
            var x = (i - (doors - 1) / 2f) * step;
            // The door starts at 93, inside the case's depth of 98, so no gap shows behind it.
            cupboard.Add(Skin.Plain(front, .3f), Box(x, 14, 93, step - 12, height - 46, 12, 6)).Add(steel, Rod(new(x - 18, height - 52, 110), new(x + 18, height - 52, 110), 8));
        }
        return cupboard;
    }

    public static Clay Cabinet() => Cupboard(490, 132, 3, "#7FCFC4", "#B4E8E0");

    /// <summary>A board on the wall with plasters, ointment, a bottle of drops, and a teddy who was bandaged.</summary>
    public static Clay Medicine()
    {
        // Hangs puts the shade on the wall only and keeps the light from dimming near y 0. The
        // board is 20 thick, hence the 20 under all that stands on it.
        var board = new Clay { Hangs = true }.Add(white, Box(0, 0, 0, 470, 20, 84, 8));
        foreach (var (i, (color, lid)) in new[] { ("#FFB35C", "#FFFFFF"), ("#8FC7F5", "#F2647A") }.Index())
            board.Add(Skin.Plain(color, .8f), Round(-188 + i * 58, 20, 42, 62, 46, 44, 9)).Add(Skin.Plain(lid, .4f), Round(-188 + i * 58, 80, 42, 20, 30, 28, 5)).Add("#FFFDF5", Box(-188 + i * 58, 34, 60, 26, 26, 8, 3));
        // The bars of the cross share the middle height 53. The teddy's bandage is a ring of its
        // own at the same x, so it has to be moved along with him.
        return board
            .Add(Skin.Plain("#F2647A", .4f), Box(-20, 20, 10, 104, 64, 62, 10), Ring(-20, 92, 40, 44, 9, stands: true))
            .Add(white, Box(-20, 36, 68, 12, 34, 7, 2), Box(-20, 47, 68, 34, 12, 7, 2))
            .Add(Toys.Teddy("#D99A66"), 86, 20, 40).Add(Skin.Cloth("#FFFFFF"), Ring(86, 106, 42, 56, 12).Turned(14))
            .Add(Skin.Plain("#FFD9B8", .3f), Rod(new(154, 32, 44), new(210, 32, 56), 20)).Add("#FFEBD6", Ball(182, 34, 58, 24, 20, 10));
    }

    /// <summary>What tells that help is here.</summary>
    public static Clay RedCross() => new Clay { Hangs = true }.Add(white, Box(0, 0, 0, 150, 150, 26, 20)).Add(Skin.Plain("#F2556A", .4f), Box(0, 26, 22, 34, 98, 14, 6), Box(0, 58, 22, 98, 34, 14, 6));

    /// <summary>A vessel with something coloured in it.</summary>
    static Clay Flask(string color, float size = 1)
    {
        // Both colours are mixed once here, as the skin's function runs for many points. The fluid
        // ends at 40 times the size, and since Clay moves skins along with bodies, its level stays
        // right wherever the flask is put.
        var (fluid, glass) = (Skin.Mixed(color), Skin.Mixed("#E4F4FF"));
        var filled = new Skin((p, _) => p.Y < 40 * size ? fluid : glass, 1);
        return new Clay().Add(filled, Ball(0, 34 * size, 0, 68 * size).With(Round(0, 50 * size, 0, 46 * size, 22 * size, 20 * size, 3), 10)).Add("#D9A36C", Round(0, 92 * size, 0, 14 * size, 19 * size, 22 * size, 4));
    }

    static Clay Tubes()
    {
        var rack = new Clay().Add(Skin.Wood("#E9B27C"), Box(0, 0, -20, 150, 12, 40, 4), Box(0, 44, -16, 150, 9, 32, 3)).AddBoth(Skin.Wood("#E9B27C", 'y'), side => Box(side * 70, 0, -16, 10, 52, 32, 3));
        foreach (var (i, color) in new[] { "#F2647A", "#FFCB4F", "#6CCB76", "#58AEF5" }.Index())
        {
            // Declared inside the loop, so that each tube's skin keeps its own colour.
            var fluid = Skin.Mixed(color);
            rack.Add(new Skin((p, _) => p.Y < 62 ? fluid : Skin.Mixed("#E4F4FF"), 1), Rod(new(-48 + i * 32, 18, 0), new(-48 + i * 32, 92, 0), 20));
        }
        return rack;
    }

    static Clay Microscope()
    {
        var body = Skin.Plain("#5F7FC4", .5f);
        // The stage's top is at 52 and the lens ends at 60, just above it. The eyepiece starts
        // where the slanting tube ends, so these points have to be changed together.
        return new Clay()
            .Add(body, Box(0, 0, -34, 96, 18, 68, 8), Rod(new(34, 16, 0), new(38, 92, 0), 22).With(Rod(new(38, 92, 0), new(6, 122, 0), 20), 8))
            .Add(steel, Box(-10, 44, -24, 62, 8, 48, 3)).Add(white, Rod(new(-12, 72, 0), new(14, 158, 0), 26)).Add("#4A4766", Rod(new(14, 158, 0), new(19, 174, 0), 20), Rod(new(-16, 60, 0), new(-12, 74, 0), 15)).Add(steel, Ball(50, 56, 0, 24, 24, 40));
    }

    static Clay Robot() => new Clay()
        .Add(Skin.Plain("#8FC7F5", .5f), Box(0, 14, -26, 78, 66, 52, 12), Box(0, 88, -28, 96, 68, 56, 16)).Add(Skin.Plain("#E4F4FF", .6f), Box(0, 98, 22, 76, 44, 10, 9))
        .AddBoth(Skin.Plain("#4A4766", .6f), side => Ball(side * 18, 122, 32, 13), side => Rod(new(side * 18, 0, 0), new(side * 18, 16, 0), 20))
        .AddBoth(steel, side => Rod(new(side * 42, 66, 0), new(side * 62, 34, 8), 13), side => Ball(side * 52, 122, 0, 16, 30, 30))
        .Add("#F2647A", Ball(0, 182, 0, 20), Ball(-12, 50, 27, 13)).Add("#FFCB4F", Ball(12, 50, 27, 13)).Add(steel, Rod(new(0, 154, 0), new(0, 176, 0), 6));

    /// <summary>
    /// The z of 56 is about half the top plate's depth of 114, which brings pieces built around z 0
    /// to its middle.
    /// </summary>
    public static Clay Chemistry() => Cupboard(570, 192, 3, "#7FA6E6", "#B2CBF4").Add(Microscope(), -160, 194, 56).Add(Flask("#6CCB76"), -30, 194, 56).Add(Tubes(), 86, 194, 60).Add(Flask("#F58AC0", .8f), 212, 194, 56);

    /// <summary>
    /// The lamp's glow is added to the light it receives, so it stays bright in the shade. The
    /// magnet is a ring with all below 232 cut away. Its legs reach up to 236 to close the joint,
    /// and stand 27 to each side, the middle of the ring's band.
    /// </summary>
    public static Clay Machines() => Cupboard(570, 192, 3, "#7FA6E6", "#B2CBF4").Add(Robot(), 120, 194, 56)
        .Add(Skin.Plain("#FFE38A", .9f) with { Glow = .25f }, Ball(-110, 272, 56, 84).With(Round(-110, 222, 56, 30, 34, 44, 4), 12)).Add(steel, Round(-110, 194, 56, 32, 50, 34, 5))
        .Add(Skin.Plain("#F2556A", .5f), Ring(-210, 234, 56, 78, 24, stands: true).Without(Box(-210, 170, 0, 120, 62, 120, 0), 1), Box(-237, 196, 44, 24, 40, 24, 3), Box(-183, 196, 44, 24, 40, 24, 3)).AddBoth(steel, side => Box(-210 + side * 27, 194, 43, 26, 16, 26, 3));

    /// <summary>A board on the wall with vessels of all colours.</summary>
    public static Clay Vessels()
    {
        var board = new Clay { Hangs = true }.Add(white, Box(0, 0, 0, 520, 20, 84, 8));
        // Large and small flasks take turns, 80 apart from -190 to 50, which leaves the right end
        // free for the rack.
        foreach (var (i, color) in new[] { "#58AEF5", "#FFB35C", "#B58CF0", "#F2647A" }.Index()) board.Add(i % 2 == 0 ? Flask(color, .85f) : Flask(color, .66f), -190 + i * 80, 20, 42);
        return board.Add(Tubes(), 160, 20, 44);
    }
}
