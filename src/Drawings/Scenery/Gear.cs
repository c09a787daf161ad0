/*
 * Models the things that friends hold, stand at or lie in, and the patches of ground beneath them.
 * A method starts from a new Clay out of Thing, adds shapes from Body with their Skins and returns
 * it, keeping nothing between calls. Depth runs to both sides of z 0, which is why many boxes
 * begin at a negative z. PaintSoftly is the one that draws: it paints a finished Clay and then
 * fades the edges of the picture.
 */
using System.Numerics;
using SkiaSharp;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What friends use in their deeds. Each thing stands on the ground with its middle at 0, and brings no shade along.</summary>
static class Gear
{
    /// <summary>
    /// Oak and Walnut are not the same colours as those in Furniture, so wood from the two classes
    /// does not match exactly.
    /// </summary>
    const string Oak = "#D9A06B", Walnut = "#C08552", Gold = "#FFC93C", Steel = "#B5C6DA", Ink = "#4A4766";

    /// <summary>
    /// Makes a new Clay each time it is read. It must not become a stored field, because Add
    /// changes the object it is called on and the things would pile up in one another.
    /// </summary>
    static Clay Thing => new() { IsInRoom = false };

    public static Clay Ladder() => Thing
        .AddBoth(Skin.Wood(Walnut, 'y'), side => Rod(new(side * 128, 14, 0), new(side * 128, 664, 0), 27))
        .Add(Skin.Wood(Oak), Enumerable.Range(0, 7).Select(i => Rod(new(-122, 63 + i * 94, 0), new(122, 63 + i * 94, 0), 21)));

    public static Clay Stool() => Thing
        .Add(Skin.Wood(Walnut), Box(0, 0, -60, 214, 112, 120, 20))
        .Add(Skin.Cloth("#FFB35C"), Puffed(0, 116, 0, 214, 44, 122, 3.4f));

    public static Clay Table() => Thing
        .AddBoth(Skin.Wood(Walnut, 'y'), side => Rod(new(side * 158, 12, -26), new(side * 158, 160, -26), 26, 30), side => Rod(new(side * 158, 12, 26), new(side * 158, 160, 26), 26, 30))
        .Add(Skin.Wood(Oak), Box(0, 150, -46, 392, 29, 92, 13));

    public static Clay Keyboard()
    {
        var keys = from row in Enumerable.Range(0, 3) from i in Enumerable.Range(0, 10) select Box(i * 17 - 76.5f, 10, row * 14 - 22, 13, 6, 11, 3);
        return Thing.Add(Skin.Plain("#E8EEF7", .4f), Box(0, 0, -28, 188, 12, 54, 6)).Add(Skin.Plain("#9FB2CC", .3f), All(keys));
    }

    /// <summary>With an empty sheet.</summary>
    public static Clay Easel() => Thing
        .Add(Skin.Wood(Walnut, 'y'), Rod(new(0, 16, -70), new(0, 440, -24), 18), Rod(new(-84, 12, 0), new(-34, 440, -22), 21), Rod(new(84, 12, 0), new(34, 440, -22), 21))
        .Add(Skin.Wood(Oak), Box(0, 202, -8, 222, 246, 18, 8), Box(0, 192, -8, 234, 18, 36, 8))
        .Add(Skin.Plain("#FFFFFF", 0) with { Glow = .1f }, Box(0, 217, 6, 196, 214, 8, 3));

    /// <summary>It is warm inside.</summary>
    public static Clay Stove() => Thing
        .Add(Skin.Plain("#E9EEF7", .5f), Box(0, 4, -54, 208, 138, 108, 16)).Add(Skin.Plain("#5B6B8C", .5f), Box(0, 136, -56, 214, 13, 112, 6))
        .Add(Skin.Plain("#6B7A9C", .4f), Box(0, 14, 48, 166, 82, 12, 10))
        .Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#FFC062"), Skin.Mixed("#E8743C"), Math.Clamp(new Vector2(p.X, p.Y - 46).Length() / 80, 0, 1)), .8f) with { Glow = .12f }, Box(0, 24, 53, 138, 48, 10, 8))
        .Add(Skin.Plain(Steel, .9f), Rod(new(-66, 85, 68), new(66, 85, 68), 10))
        .Add(Skin.Plain("#F2647A", .5f), new[] { -70, -26, 26, 70 }.Select(x => Round(x, 106, 56, 12, 23, 21, 4).Turned(0, 0, 90)));

    /// <summary>A spoon can stir in it.</summary>
    public static Clay Pot()
    {
        var soup = Skin.Mixed("#FFB84A");
        return Thing
            .Add(Skin.Plain("#F2647A", .7f), Round(0, 0, 0, 80, 156, 170, 18).Without(Round(0, 12, 0, 100, 140, 150, 8), 5), Ring(0, 78, 0, 178, 13))
            .Add(new Skin((p, _) => soup * (.86f + .28f * Noise.At(p * .07f)), .6f), Round(0, 20, 0, 44, 146, 148))
            .Add(Skin.Plain("#FF8A3D", .5f), Ball(-34, 64, 10, 24, 14, 20), Ball(30, 64, -14, 22, 14, 20)).Add(Skin.Plain("#6CCB76", .5f), Ball(10, 64, 26, 20, 13, 18), Ball(-14, 64, -26, 16, 12, 16))
            .AddBoth(Skin.Plain(Ink, .5f), side => Ring(side * 90, 54, 0, 36, 12));
    }

    /// <summary>
    /// The order matters in the bowl: the wide rim is joined on first, and the hollow is then cut
    /// through both. Joined after the cut, the rim would lie across the opening like a lid. The
    /// last box levels everything above 196.
    /// </summary>
    public static Clay Basin() => Thing
        .Add(Skin.Plain("#D6E2F2", .6f), Round(0, 0, 0, 110, 92, 62, 14))
        .Add(Skin.Plain("#F1F6FF", .6f), Puffed(0, 160, 0, 232, 150, 132, 2.6f).With(Puffed(0, 188, 0, 256, 34, 150, 3.4f), 10).Without(Puffed(0, 204, 4, 206, 120, 108, 2.6f), 8).Without(Box(0, 196, -100, 400, 90, 200, 0), 8))
        .Add(Skin.Plain(Steel, 1), Bent(19, new(-52, 186, -54), new(-52, 268, -50), new(-42, 290, -40), new(-20, 298, -26), new(0, 290, -22), new(6, 270, -22)))
        .Add(Skin.Plain("#F2647A", .7f), Ball(-52, 216, -40, 34, 20, 26));

    public static Clay Bubble() => Thing.Add(Skin.Plain("#EDF7FF", .8f) with { Glow = .08f }, Ball(0, 32, 0, 60));

    public static Clay Bed() => Thing
        .Add(Skin.Wood(Walnut, 'y'), Box(-312, 0, -78, 42, 334, 156, 19), Box(312, 0, -78, 38, 170, 156, 17))
        .Add(Skin.Wood(Oak), Box(0, 28, 50, 600, 46, 24, 10))
        .Add(Skin.Cloth("#FFFAF0"), Box(0, 50, -66, 594, 58, 130, 20))
        .Add(Skin.Cloth("#FFFFFF"), Puffed(-166, 126, -6, 232, 62, 116, 3.2f).Folded(p => Noise.At(p * .04f) * 7 - 3, 4));

    /// <summary>With stars, over whoever sleeps.</summary>
    public static Clay Blanket()
    {
        Vector3 Stars(Vector3 p, Vector3 _)
        {
            // Cells are 58 wide and 46 high. The .5 puts the middle of a cell at X 0, and the 20s
            // keep both numbers positive for the casts below. Taking off some of Z lets the rows
            // go on over the top, where Y hardly changes.
            var (x, y) = (p.X / 58 + 20.5f, (p.Y - p.Z * .3f) / 46 + 20);
            var row = (int)y;
            x += row % 2 * .5f;
            var at = new Vector2((x - (int)x - .5f) * 58, (y - row - .5f) * 46);
            // Turns the angle into five equal points: 0 in a notch and .5 at a tip. Straight up
            // gives 10.5 % 1 - .5 = 0, so the star is 7 wide from its middle there; 36 degrees
            // further gives 11 % 1 - .5, which is .5 without its sign, and the reach is 14.
            var point = MathF.Abs((MathF.Atan2(at.X, at.Y) / MathF.Tau * 5 + 10.5f) % 1 - .5f);
            return Skin.Mixed(at.Length() < 7 + 7 * point * 2 ? "#DCEBFF" : "#6FA8F5");
        }
        Wide Folds(Wide3 p) => Sin(p.X * .06f + Sin(p.X * .023f) * 2) * 7 * Clamp((150 - p.Y) / 90, 0, 1) + Noise.At(p * .024f) * 9 - 4;
        return Thing
            .Add(Skin.Cloth(Stars), Box(10, 56, -66, 310, 228, 150, 66).Folded(Folds, 10))
            .Add(Skin.Cloth("#FFFDF6"), Box(-142, 56, -70, 44, 230, 158, 21).Folded(p => Folds(p) * .8f, 10));
    }

    public static Clay Door() => Thing
        .Add(Skin.Wood(Walnut, 'y'), Box(0, 0, -16, 176, 494, 22, 9))
        .Add(Skin.Wood(Oak, 'y'), Box(0, 2, -4, 148, 476, 22, 8).Without(Box(0, 36, 12, 102, 186, 20, 6), 6).Without(Box(0, 262, 12, 102, 180, 20, 6), 6))
        .Add(Skin.Plain(Gold, .9f), Ball(56, 242, 28, 28));

    /// <summary>Light falls out. The door hangs on the right.</summary>
    public static Clay OpenDoor()
    {
        // The leaf is made as if it lay flat beyond the frame, from x 88 to 248, so its left edge
        // is at the hinge. Hung then swings it by 62 degrees about that edge. The knobs go through
        // Hung too, or they would stay behind in the air.
        var hinge = new Vector3(88, 0, 8);
        Body Hung(Body part) => part.Turned(0, -62, 0, hinge);
        return Thing
            .Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#FFC978"), Skin.Mixed("#FFF3C4"), Math.Clamp(p.Y / 420, 0, 1)), 0) with { Glow = .3f }, Box(0, 0, -20, 180, 484, 8, 2))
            .AddBoth(Skin.Wood(Walnut, 'y'), side => Box(side * 96, 0, -16, 24, 504, 26, 9)).Add(Skin.Wood(Walnut), Box(0, 482, -16, 216, 26, 26, 9))
            .Add(Skin.Wood(Oak, 'y'), Hung(Box(168, 2, 0, 160, 478, 20, 8)))
            .Add(Skin.Plain(Gold, .9f), Hung(Ball(228, 262, 28, 28)), Hung(Ball(228, 262, -10, 28)));
    }

    public static Clay Comb() => Thing
        .Add(Skin.Plain("#7C4FA0", .6f), Box(0, 26, -8, 106, 22, 16, 8), All(Enumerable.Range(0, 8).Select(i => Rod(new(i * 13 - 45.5f, 30, 0), new(i * 13 - 45.5f, 6, 0), 9, 6))));

    /// <summary>It pours to the left.</summary>
    public static Clay WateringCan()
    {
        var blue = Skin.Plain("#3D9BFF", .6f);
        return Thing
            .Add(blue, Round(20, 0, 0, 82, 92, 80, 12), Rod(new(-12, 22, 0), new(-72, 84, 0), 22, 13))
            .Add(Skin.Plain("#8CC6FF", .6f), Ring(20, 80, 0, 84, 10), Ball(-76, 88, 0, 18, 42, 38).Turned(-46))
            .Add(Skin.Plain(Gold, .5f), Ring(48, 62, 0, 86, 13, true));
    }

    /// <summary>It lies on its side: the blade on the left, the grip on the right.</summary>
    public static Clay Spade() => Thing
        .Add(Skin.Wood(Oak), Rod(new(-72, 0, 0), new(146, 0, 0), 17)).Add(Skin.Plain("#F2504B", .5f), Rod(new(150, -22, 0), new(150, 22, 0), 19))
        .Add(Skin.Plain("#9FB2CC", .9f), Puffed(-112, 0, 0, 88, 66, 15, 3).With(Rod(new(-80, 0, 4), new(-52, 0, 4), 24), 8));

    /// <summary>A heap with crumbs around it.</summary>
    public static Clay Earth()
    {
        var chance = new Random(4);
        // A step of 2.4 radians is close to the golden angle and spreads the crumbs around the
        // heap's edge, about 93 out in x and 56 in z. The numbers are drawn only when All runs
        // through the query, so a second run would give other crumbs.
        var crumbs = Enumerable.Range(0, 15).Select(i => i * 2.4f).Select(turn => Ball(MathF.Sin(turn) * chance.Next(84, 106), 4, MathF.Cos(turn) * chance.Next(50, 62), chance.Next(11, 24)));
        return Thing.Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#6B4632"), Skin.Mixed("#9A6644"), Noise.Rough(p * .06f)), .04f, .5f),
            Ball(0, 0, 0, 186, 84, 112).Folded(p => Noise.At(p * .07f) * 12 - 5, 8).Without(Box(0, -80, -90, 300, 78, 180, 0), 3), All(crumbs));
    }

    public static Clay Drum()
    {
        const int cords = 16;
        // Even corners lie at the bottom and odd ones at the top, which makes the zigzag. The last
        // rod ends at corner 16, which is corner 0 again only because cords is even. The radius
        // 117 keeps the cords just outside the drum's 113.
        Vector3 Around(int i) => new(MathF.Sin(i * MathF.Tau / cords) * 117, i % 2 == 0 ? 16 : 106, MathF.Cos(i * MathF.Tau / cords) * 117);
        return Thing
            .Add(Skin.Plain("#E0404F", .5f), Round(0, 4, 0, 116, 226, 226, 8)).Add(Skin.Plain("#FFF6E6", .2f), Round(0, 112, 0, 14, 222, 222, 6))
            .Add(Skin.Plain(Gold, .7f), Ring(0, 116, 0, 246, 20), Ring(0, 10, 0, 244, 19)).Add(Skin.Plain("#FFE9B0", .3f), All(Enumerable.Range(0, cords).Select(i => Rod(Around(i), Around(i + 1), 9))));
    }

    public static Clay Piano()
    {
        var lacquer = Skin.Plain("#5A4770", .7f);
        // White keys are 35 apart, and a black one sits halfway between two: -157.5 and -122.5
        // give -140. The list leaves out 2 and 6, where a real keyboard has no black key, and 9,
        // which has no right neighbour.
        return Thing
            .AddBoth(lacquer, side => Rod(new(side * 172, 14, 0), new(side * 172, 90, 0), 26, 34), side => Box(side * 190, 80, -48, 26, 112, 108, 12))
            .Add(lacquer, Box(0, 80, -48, 396, 84, 104, 14))
            .Add(Skin.Plain("#FFFFFF", .5f), All(Enumerable.Range(0, 10).Select(i => Box(i * 35 - 157.5f, 158, -44, 32, 18, 98, 5))))
            .Add(Skin.Plain("#3B2A43", .6f), All(new[] { 0, 1, 3, 4, 5, 7, 8 }.Select(i => Box(i * 35 - 140, 170, -44, 19, 17, 56, 5))));
    }

    /// <summary>As whoever plays it sees it. Its keys slope, or they would be hidden behind each other.</summary>
    public static Clay UprightPiano()
    {
        const float slope = 34;
        var lacquer = Skin.Plain("#7A4B3A", .7f);
        // Each key is laid flat and then tilted about the same line, at height 200 and z 16. With
        // one shared line the row stays a single slope; a line for each key's own height would
        // shift black against white.
        Body Key(float x, float y, float width, float length) => Box(x, y, 16, width, 12, length, 4).Turned(0, nod: slope, around: new(0, 200, 16));
        return Thing
            .Add(lacquer, Box(0, 14, -60, 412, 330, 70, 14), Box(0, 340, -70, 440, 20, 100, 9), Box(0, 112, 0, 412, 30, 120, 10))
            .AddBoth(lacquer, side => Box(side * 198, 118, 0, 24, 66, 122, 10), side => Rod(new(side * 186, 8, 100), new(side * 186, 118, 100), 26, 34))
            .Add(Skin.Plain("#A56A4C", .5f), Box(0, 226, 8, 340, 92, 8, 10))
            .Add(Skin.Plain("#FFFFFF", .2f) with { Glow = .1f }, Box(-46, 232, 20, 88, 104, 6, 3), Box(46, 232, 20, 88, 104, 6, 3))
            .Add(Skin.Plain("#FFFFFF", .5f), All(Enumerable.Range(0, 10).Select(i => Key(i * 37 - 166.5f, 190, 34, 104))))
            .Add(Skin.Plain("#3B2A43", .6f), All(new[] { 0, 1, 3, 4, 5, 7, 8 }.Select(i => Key(i * 37 - 148, 200, 20, 62))))
            .Add(Skin.Plain(Gold, .8f), Box(-20, 14, 12, 22, 12, 40, 5), Box(20, 14, 12, 22, 12, 40, 5));
    }

    /// <summary>One looks in on the right.</summary>
    public static Clay Telescope()
    {
        // Builds a tube upright, with its middle at height 0, and lays it along x. The pieces
        // overlap so that no gap shows: the wooden one runs from -83 to 7 and the ring at 10 from
        // 4 to 16.
        Body Tube(float x, float length, float thick) => Round(x, -length / 2, 0, length, thick, thick, 5).Turned(90);
        return Thing.Add(Skin.Plain("#6B4632", .4f), Tube(88, 26, 46)).Add(Skin.Plain(Gold, .8f), Tube(48, 72, 38), Tube(-88, 20, 72), Tube(10, 12, 60)).Add(Skin.Wood(Walnut), Tube(-38, 90, 57));
    }

    /// <summary>Lies in snow, on ice or on grass: its edges run into what is there.</summary>
    public static void PaintSoftly(this Clay clay, SKCanvas canvas, int width, int height, float front)
    {
        clay.Paint(canvas, width, height, front);
        // After this and the shift, the picture reaches from -1 to 1 both ways with 0 in the
        // middle, so a round gradient of radius 1 becomes an oval that fits it. The shift comes
        // second because its 1 means half a picture. Both stay set on the canvas afterwards.
        canvas.Scale(width / 2f, height / 2f);
        canvas.Translate(1, 1);
        // DstIn keeps what is already painted and multiplies it by the gradient's alpha, so the
        // Clay has to be painted first, on a canvas that holds nothing else worth keeping. All
        // stays up to .6 of the way out, half is left at .8, and the corners beyond 1 vanish.
        using var soft = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateRadialGradient(default, 1, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, .6f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPaint(soft);
    }

    /// <summary>
    /// The 0 takes height out of the colour, and X counts a third of Z, so the shades lie in long
    /// streaks. The folds take 13, half of 26, off the noise, so that the snow rises and dips
    /// around ground level.
    /// </summary>
    public static Clay Snow() => Thing.Add(Skin.Cloth((p, _) => Vector3.Lerp(Skin.Mixed("#C3D9F5"), Skin.Mixed("#FFFFFF"), Noise.At(p * new Vector3(.01f, 0, .03f))), .3f), Box(0, -60, -220, 900, 60, 440, 8).Folded(p => Noise.At(p * .013f) * 26 - 13, 14));

    public static Clay Grass() => Thing.Add(Skin.Cloth((p, _) => Skin.Mixed("#8FDD78") * (.8f + .4f * Noise.At(p * .1f)), .6f), Box(0, -40, -220, 900, 40, 440, 8).Folded(p => Noise.At(p * .09f) * 12 - 6, 8));

    /// <summary>
    /// Squaring the noise draws the middle shades towards blue, .5 becoming .25, so white is left
    /// only in thin streaks. Unlike Snow and Grass it has no folds and stays flat.
    /// </summary>
    public static Clay Ice() => Thing.Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#A9DBFF"), Skin.Mixed("#F2FBFF"), MathF.Pow(Noise.At(new(p.X * .012f + p.Z * .03f, p.Z * .05f, 3)), 2)), .8f), Box(0, -20, -200, 900, 20, 400, 2));
}
