/*
 * Models a sunken ship and an open treasure chest as solids given by distance functions, which are
 * joined, cut and collected in one Clay each. The curves Rail and Keel run along x, and Hull, Up,
 * the posts and the handrail follow them, so a change there moves these together. Ship hollows the
 * full hull with a smaller one before it adds the rest. Planks colours the hull and asks the
 * shared Outside how deep a point lies.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>A ship that sank long ago, and what it had on board.</summary>
static class Wrecks
{
    const float Long = 430, Beam = 120, High = 230;

    static readonly Vector3 wood = Skin.Mixed("#D0935F"), old = Skin.Mixed("#80607A"), moss = Skin.Mixed("#7FC4A0");

    /// <summary>
    /// Rises from 184 amidships to 230 * 1.22 = 280.6 at both ends.
    /// </summary>
    static Wide Rail(Wide x) => High * (.8f + .42f * x * x / Long / Long);
    static float Rail(float x) => Rail(new Wide(x))[0];
    static Wide Deck(Wide x) => Rail(x) - 44;
    /// <summary>
    /// The fourth power keeps the keel almost flat amidships; it climbs to 138 at the bow and .35
    /// of that, 48.3, at the stern. Pow works by logarithm, hence Abs.
    /// </summary>
    static Wide Keel(Wide x) => High * .6f * Pow(Abs(x) / Long, 4) * If(x < 0, Wide.One, new(.35f));

    /// <summary>How far up its side a point is, from the keel to the rail.</summary>
    static Wide Up(Wide3 p) => Clamp((p.Y - Keel(p.X)) / (Rail(p.X) - Keel(p.X)), 0, 1);

    // The bow points to the left.
    static Body Hull(float inset) => new(p =>
    {
        var along = Clamp(p.X / Long, -1, 1);
        var square = along * along;
        // The width shrinks to 0 at the bow, while the stern keeps Sqrt(.5) of it, about 85 of
        // 120. The keel has .45 of the width at the rail.
        var half = Beam * Sqrt(Max(1 - If(along < 0, square, square * square * square * .5f), 0)) * (.45f + .55f * Sqrt(Up(p)));
        // Negative is inside. As .7 scales the distance but not the added inset, an inset of 14
        // moves the sides and the keel in by 14 / .7 = 20.
        return .7f * Max(Max(Abs(p.Z) - half, Abs(p.X) - Long), Max(p.Y - Rail(p.X) - inset, Keel(p.X) - p.Y)) + inset;
    }, new(0, High * .65f, 0), new(Long + 4, High * .68f, Beam + 4));

    static readonly Body Outside = Hull(0);

    static Vector3 Planks(Vector3 p, Vector3 _)
    {
        var up = Up(p)[0];
        var row = MathF.Floor(up * 8);
        // Planks are 190 long, and each row is shifted by 83, so that joints don't line up with
        // those of the next row.
        var length = (p.X + row * 83) / 190;
        var tone = Noise.At(new Vector3(MathF.Floor(length), row, 3) * 7.3f);
        var grain = Noise.Rough(new Vector3(p.X * .016f, p.Y * .22f, row));
        var color = Vector3.Lerp(wood, old, .1f + tone * .5f + grain * .35f);
        if (Math.Abs(length - MathF.Floor(length) - .5f) > .488f) color *= .45f;
        // Wood that lies deeper than the outer skin turns dim, and returning here keeps moss off
        // it.
        if (Outside.Distance(p)[0] < -6) return color * new Vector3(.36f, .26f, .42f);
        return Vector3.Lerp(color, moss, Math.Clamp(Noise.Rough(p * .021f) * 2.2f - .95f - up * .3f, 0, .8f));
    }

    public static Clay Ship()
    {
        var beam = new Skin((p, _) => Vector3.Lerp(wood, old, .25f + .5f * Noise.Rough(new(p.X * .1f, p.Y * .03f, p.Z * .1f))), .08f);
        var inside = Hull(14);
        // Spares a slab 16 thick, from Deck - 16 up to Deck, from the cutting, so that the deck
        // remains.
        var hollow = inside with { Distance = p => Max(inside.Distance(p), 8 - Abs(p.Y - Deck(p.X) + 8)) };
        // The lines fall where Up is a multiple of 1/8, on the borders of the eight rows in
        // Planks, so both counts must change together.
        var hull = Outside.Folded(p => -5 * Pow(Abs(Cos(Up(p) * 8 * MathF.PI)), 30), 1).Without(hollow, 2)
            .Without(Puffed(-120, 92, 100, 150, 96, 120, 2.6f).Turned(-8), 3).Without(Ball(-62, 112, 100, 90, 96, 120), 3);
        // The 44 posts stand 18.6 apart from x = -400 on. Each of the 22 handrail pieces spans two
        // such gaps, 37.2, and starts where the last one ended.
        var ship = new Clay { IsInRoom = false }
            .Add(new Skin(Planks, .08f, .1f), hull)
            .Add(beam, All(Enumerable.Range(0, 44).Select(i => -400 + i * 18.6f).Select(x => Rod(new(x, Rail(x) - 4, Side(x)), new(x, Rail(x) + 34, Side(x)), 8))))
            .Add(beam, All(Enumerable.Range(0, 22).Select(i => -400 + i * 37.2f).Select(x => Rod(new(x, Rail(x) + 36, Side(x)), new(x + 37.2f, Rail(x + 37.2f) + 36, Side(x + 37.2f)), 15))))
            .Add(beam, Rod(new(-396, 252, 0), new(-610, 372, 0), 30, 15), Rod(new(-40, 130, 0), new(-72, 700, 0), 40, 26), Rod(new(-270, 180, 0), new(-300, 450, 0), 32, 28), Rod(new(-250, 560, 16), new(130, 590, 16), 20))
            .Add(Skin.Wood("#B98058", 'x'), Box(312, 190, -88, 200, 134, 176, 10), Box(312, 318, -100, 228, 20, 200, 8));
        foreach (var x in new[] { 262f, 362 }) ship.Add(Skin.Plain("#E9B84A", .6f), Ring(x, 276, 89, 60, 12, true)).Add(Skin.Plain("#FFE58A") with { Glow = .75f }, Ball(x, 276, 86, 50, 50, 12));
        // At this height the hull is narrower than at the rail: at x = 30 it reaches z = 107, and
        // Side(30) - 6 is 108.
        foreach (var x in new[] { 30f, 130, 230 }) ship.Add(Skin.Plain("#E9B84A", .6f), Ring(x, 118, Side(x) - 6, 58, 13, true)).Add(Skin.Plain("#FFE58A") with { Glow = .6f }, Ball(x, 118, Side(x) - 9, 50, 50, 20));
        // What is left of the sail, the basket on the mast, and ropes.
        var sail = Box(-56, 330, 22, 330, 250, 8, 4).Folded(p => 11 * Sin(p.X * .035f + p.Y * .012f) + 5 * Noise.At(p * .02f), 14);
        foreach (var (x, y, size) in new[] { (-200f, 346f, 170f), (-60, 318, 120), (96, 330, 190), (20, 430, 52), (-150, 470, 40) }) sail = sail.Without(Ball(x, y, 26, size, size * .9f, 90), 3);
        // A little of its gold is still inside, and it has new passengers.
        ship.Add(Skin.Plain("#FFC93A", .8f) with { Glow = .25f }, All(Enumerable.Range(0, 40).Select(i => Round(-158 + i * 37 % 98, 58 + i * 5 % 9 + 16 * MathF.Sin(i * 37 % 98 / 98f * MathF.PI), 46 + i * 13 % 40, 7, 25, 25, 2).Turned(i * 29 % 50 - 25, 0, i * 17 % 40))));
        ship.Branches(new(-330, 244, 50), 110, "#FF7F8E", 4).Anemone(new(-160, 188, 104), 60, "#FF8FC0", "#FFF0A8").Pipes(new(70, 176, 96), 76, "#FFB24D").Brain(new(170, 40, 106), 62, "#5FCFC0").Branches(new(-230, 60, 96), 90, "#A583F0", 8)
            .Fan(new(330, 334, 20), 130, "#FF9A6A").Grass(new(250, 330, 60), 70, "#56BFA0").Grass(new(-30, 180, 90), 60, "#56BFA0").Brain(new(-300, 130, 70), 46, "#FFD34F");
        return ship
            .Add(Skin.Cloth((p, _) => Skin.Mixed(((int)MathF.Floor((p.X + 900) / 48) & 1) == 0 ? "#F4E9D4" : "#E58A86") * (.85f + .2f * Noise.At(p * .03f))), sail)
            .Add(beam, Round(-70, 640, 0, 62, 74, 100, 8).Without(Round(-70, 656, 0, 60, 62, 86), 3))
            .Add(Skin.Cloth("#CDB78E"), Rod(new(-72, 690, 0), new(-600, 366, 0), 6), Rod(new(-72, 690, 0), new(300, 330, 0), 6), Rod(new(-240, 562, 20), new(-180, 240, 90), 5), Rod(new(120, 590, 20), new(180, 240, 100), 5))
            .Add(Skin.Plain("#F3C650", .7f), Ball(-424, 262, 0, 46, 46, 40), Ball(-452, 262, 0, 26));

        // Repeats the width that Hull has at the rail, less 6, so the two formulas must change
        // together.
        static float Side(float x) => x > Long ? 0 : Beam * MathF.Sqrt(Math.Max(0, 1 - (x < 0 ? x * x / Long / Long : MathF.Pow(x / Long, 6) * .5f))) - 6;
    }

    /// <summary>An open chest, full to the brim.</summary>
    public static Clay Chest()
    {
        // The fixed seed gives the same chest each time; one more call of Between shifts all
        // numbers drawn after it.
        var chance = new Random(4);
        float Between(float low, float high) => low + (high - low) * chance.NextSingle();
        Skin gold = Skin.Plain("#FFC93A", .9f) with { Glow = .08f }, iron = Skin.Plain("#E2A93C", .6f), planks = Skin.Wood("#B4734A");
        // The lid is built closed: a lying rod as wide as the chest is deep, cut off below y =
        // 100, with a core of 108 taken out of 132, which leaves a shell 12 thick. Only then is it
        // turned open about the hinge.
        var vault = Rod(new(-92, 100, 66), new(92, 100, 66), 132).Without(Box(0, 0, -40, 400, 100, 240, 0), 2).Without(Rod(new(-84, 100, 66), new(84, 100, 66), 108), 2);
        // Flat at both ends.
        var lid = vault with { Distance = p => Max(vault.Distance(p), Abs(p.X) - 104) };
        var hinge = new Vector3(0, 100, 4);
        var chest = new Clay { IsOutside = true }
            .Add(planks, Box(0, 0, 0, 210, 100, 132, 9).Without(Box(0, 60, 12, 186, 80, 108, 6), 3), lid.Turned(0, 0, -62, hinge))
            .AddBoth(iron, side => Box(side * 72, -2, -3, 22, 104, 139, 7).Without(Box(side * 72, 60, 12, 40, 80, 108, 4), 2))
            .Add(iron, Box(0, 58, 126, 40, 44, 12, 6)).Add(Skin.Plain("#4A3A58"), Ball(0, 82, 138, 11, 13, 6))
            .Add(gold, Puffed(0, 84, 66, 180, 74, 106, 2.4f));
        var coins = Enumerable.Range(0, 62).Select(i =>
        {
            var (x, z) = (Between(-82, 82), Between(16, 118));
            // Lays the coins on a dome, from 119 in the middle down to 84. In the corner x = 82, z
            // = 118 the root would be of about -.5, so Max holds it at 0.
            var y = 84 + 35 * MathF.Sqrt(Math.Max(0, 1 - x * x / 9000 - (z - 66) * (z - 66) / 3600));
            return Round(x, y, z, 7, 27, 27, 2.5f).Turned(Between(-38, 38), 0, Between(10, 60));
        }).Concat(Enumerable.Range(0, 15).Select(i => Round(Between(-170, 170), 1, Between(140, 205), 7, 28, 28, 2.5f).Turned(Between(-14, 14), 0, Between(0, 20))));
        chest.Add(gold, coins.Chunk(12).Select(some => All(some)));
        foreach (var (x, y, z, color) in new[] { (-48f, 124f, 92f, "#FF5B7F"), (40, 128, 84, "#4FD3E8"), (4, 112, 116, "#9B6BFF"), (-122, 10, 176, "#4FD37A") }) chest.Add(Skin.Plain(color, 1) with { Glow = .2f }, Puffed(x, y, z, 30, 26, 30, 1.3f));
        return chest;
    }
}
