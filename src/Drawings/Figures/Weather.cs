/*
 * Models six weather pictures in dough and offers them by emoji through Pictures. Each entry holds
 * a function that shapes its dough and wraps it in a Cake with the common side length. Cloud is
 * shared by rain, snow and lightning, and Lightning can go on with the dough that Rain returns.
 * Wind and Wave stand alone and are built from back to front, because later steps rest on lumps
 * that are already there.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Wind, waves and clouds, where emoji end in straight edges.</summary>
static class Weather
{
    const int Side = 512;

    static readonly Vector3 white = Dough.Colour(0xFDFDFF), fair = Dough.Colour(0xE4EDFC), gray = Dough.Colour(0x8D9CC4), drop = Dough.Colour(0x4FB4F7), yellow = Dough.Colour(0xFFC52E),
        sea = Dough.Colour(0x3FA5EE), deep = Dough.Colour(0x2C86DA), light = Dough.Colour(0x7FD0FA), blows = Dough.Colour(0xA9DCFF);

    /// <summary>
    /// The functions put off the modelling until Bake is called, so reading the names costs little.
    /// Every call of Bake shapes new dough.
    /// </summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("🌬️", () => new Cake(Wind(), Side, 3.5f, new(-.06f, 0))),
        ("🌊", () => new Cake(Wave(), Side, 3.1f, new(-.1f, .14f))),
        ("🌧️", () => new Cake(Rain(fair), Side, 3, default)),
        ("🌨️", () => new Cake(Snow(), Side, 3, default)),
        ("🌩️", () => new Cake(Lightning(new Dough()), Side, 3, default)),
        ("⛈️", () => new Cake(Lightning(Rain(gray)), Side, 3, default)),
    ];

    /// <summary>
    /// x and y are the middle, and size scales both the offsets and the balls, so the five go on
    /// overlapping at any size. With size 1 the cloud reaches from 1.24 left of x to 1.3 right of
    /// it.
    /// </summary>
    static void Cloud(Dough dough, Vector3 colour, float x, float y, float size)
    {
        foreach (var (aside, up, thick) in new[] { (-.82f, -.16f, .42f), (-.32f, .22f, .6f), (.4f, .1f, .56f), (.92f, -.2f, .38f), (0, -.24f, .5f) })
            dough.Ball(new(x + aside * size, y + up * size, 0), new(thick * size, thick * size * .94f, thick * size), colour, .06f, gloss: .2f);
    }

    static Dough Rain(Vector3 colour)
    {
        var dough = new Dough();
        Cloud(dough, colour, 0, .5f, 1);
        foreach (var (x, y) in new[] { (-.78f, -.36f), (-.26f, -.44f), (.26f, -.36f), (.78f, -.44f), (-.52f, -.86f), (0, -.96f), (.52f, -.86f) })
        {
            dough.Ball(new(x, y, .1f), new(.075f, .09f, .075f), drop, gloss: .8f);
            // The limb thins from .07 to .012 upwards and a little to the right, which makes a
            // falling drop of the ball.
            dough.Limb(new(x, y, .1f), .07f, new(x + .03f, y + .2f, .1f), .012f, drop, .03f, .8f);
        }
        return dough;
    }

    static Dough Snow()
    {
        var dough = new Dough();
        Cloud(dough, fair, 0, .5f, 1);
        foreach (var (x, y) in new[] { (-.66f, -.5f), (.08f, -.62f), (.74f, -.48f), (-.34f, -1.02f), (.46f, -1.06f) })
            for (var arm = 0; arm < 3; arm++)
            {
                // Each arm is a bar right through the middle, so three of them, 60 degrees apart,
                // give six points. Adding x to the angle turns every flake differently without
                // another list of numbers.
                var (sin, cos) = MathF.SinCos(arm * MathF.PI / 3 + x);
                var way = new Vector3(cos, sin, 0) * .16f;
                dough.Limb(new Vector3(x, y, 0) - way, .04f, new Vector3(x, y, 0) + way, .04f, blows, .02f, .4f);
            }
        return dough;
    }

    static Dough Lightning(Dough dough)
    {
        // Dough that comes from Rain has its cloud already; only empty dough gets one here. The
        // dough passed in is changed and returned.
        if (dough.Lumps == 0) Cloud(dough, gray, 0, .5f, 1);
        // The bolt lies at z .5, in front of the raindrops at .1. Neighbouring limbs share a point
        // and the thickness .13 there, so the corners close.
        Vector3[] way = [new(.2f, .12f, .5f), new(-.16f, -.42f, .5f), new(.14f, -.4f, .5f), new(-.14f, -1.06f, .5f)];
        dough.Limb(way[0], .12f, way[1], .13f, yellow, 0, .5f);
        dough.Limb(way[1], .13f, way[2], .13f, yellow, .02f, .5f);
        dough.Limb(way[2], .13f, way[3], .015f, yellow, .02f, .5f);
        return dough;
    }

    /// <summary>A cloud that blows with all its might.</summary>
    static Dough Wind()
    {
        var dough = new Dough();
        var turned = Quaternion.CreateFromYawPitchRoll(.62f, .05f, 0);
        // Places on the head are turned first and then moved .3 to the left. The round puffs need
        // only their place turned, but the head's uneven balls must be given the turn as well.
        Vector3 OfHead(Vector3 p) => Vector3.Transform(p, turned) + new Vector3(-.3f, 0, 0);
        foreach (var (x, y, z, size) in new[] { (-.5f, -.1f, -.3f, .56f), (-.46f, .42f, -.2f, .42f), (.06f, .56f, -.1f, .5f), (.5f, .3f, -.2f, .42f), (-.36f, -.52f, -.15f, .42f), (.3f, -.5f, -.1f, .44f), (-.9f, -.2f, -.5f, .42f), (-.84f, .26f, -.5f, .34f) })
            dough.Ball(OfHead(new(x, y, z)), new(size), fair, .06f, gloss: .2f);
        // Taken after the puffs and before the head's first ball, so that the face is given the
        // head and not a puff of cloud.
        var head = dough.Lumps;
        dough.Ball(OfHead(default), new(.66f, .62f, .6f), white, .12f, turned, .2f);
        // Its cheeks are full of air.
        foreach (var side in new[] { -1, 1 }) dough.Ball(OfHead(new(.3f * side, -.2f, .4f)), new(.26f, .24f, .24f), white, .14f, turned, .2f);
        var face = new Face(dough, head, OfHead, turned);
        face.Eyes(Eyes.Glad, .24f, .18f, .13f);
        face.Cheeks(.36f, -.16f, .2f);
        var lips = OfHead(new(0, -.24f, .6f));
        dough.Ball(lips, new(.17f, .17f, .12f), white, .12f, turned, .2f);
        // Its middle lies .1 before that of the lips and it is .05 deep, so it reaches .15 where
        // the lips end at .12. Without that the dark mouth would be hidden.
        dough.Ball(lips + Vector3.Transform(new(0, 0, .1f), turned), new(.09f, .1f, .05f), Dough.Colour(0xA82D57), .02f, turned);
        foreach (var (up, far, curl) in new[] { (.16f, 1.16f, .24f), (-.02f, 1.5f, 0), (-.22f, 1.2f, -.22f) })
        {
            // The gusts fan out: the height starts at half of up and grows to 1.6 times up,
            // reached at about .79 along. For .16 that is from .08 to .256. They follow the
            // picture's axes and not the head's turn.
            Vector3 Air(float along, float high) => lips + new Vector3(.26f + along, up * MathF.Min(1.6f, along * 1.4f + .5f) + high, .1f);
            // Without a curl the gust is a slightly waved line. Otherwise it goes out to far and
            // comes back to .74 of it, rolling up for a positive curl and down for a negative one.
            dough.Hose(curl == 0 ? [Air(0, 0), Air(far * .3f, .05f), Air(far * .6f, -.05f), Air(far, .03f)]
                : [Air(0, 0), Air(far * .4f, 0), Air(far * .8f, curl * .1f), Air(far, curl * .8f), Air(far * .88f, curl * 1.5f), Air(far * .74f, curl * 1.1f)], .05f, .03f, blows, 0, wrinkled: false, gloss: .5f, pieces: 22);
        }
        return dough;
    }

    /// <summary>It rolls to the right, over a sea that ends softly.</summary>
    static Dough Wave()
    {
        var dough = new Dough();
        Vector3[] crest = [new(-1.3f, -.86f, 0), new(-.98f, -.34f, 0), new(-.66f, .34f, 0), new(-.14f, .86f, 0), new(.46f, .88f, 0), new(.86f, .5f, 0), new(.84f, .14f, 0)];
        // Each point belongs to the crest point with the same index. The last two of the crest
        // have no partner and form the overhanging tip; more points here than in the crest would
        // run past its end.
        Vector3[] face = [new(.3f, -.9f, .12f), new(.02f, -.56f, .12f), new(-.08f, -.12f, .12f), new(.02f, .28f, .1f), new(.28f, .56f, .06f)];
        dough.Hose(crest, .3f, .06f, sea, .1f, wrinkled: false, gloss: .6f, pieces: 20);
        // The wall of water below it.
        const int walls = 5;
        // Five hoses step from the crest to the face, the last one lying on the face itself. The
        // cast matters, as whole numbers would give a share of 0 for all but the last.
        for (var i = 1; i <= walls; i++)
            dough.Hose([.. face.Select((at, n) => Vector3.Lerp(crest[n], at, (float)i / walls))], .26f, .16f, Vector3.Lerp(sea, deep, (float)i / walls), .16f, wrinkled: false, gloss: .6f, pieces: 10);
        // The numbers are a share of the way from crest to face, and the first and last index,
        // both included; an index above 4 is outside the face. The streaks are laid on the dough's
        // skin, looked for from 2 in front, so the walls must be there first.
        foreach (var (share, from, to) in new[] { (.3f, 1, 3), (.62f, 0, 3), (.86f, 1, 4) })
            dough.Hose([.. Enumerable.Range(from, to - from + 1).Select(n => dough.Skin(Vector3.Lerp(crest[n], face[n], share) + new Vector3(0, 0, 2), Vector3.Lerp(crest[n], face[n], share)))], .03f, .012f, light, .02f, wrinkled: false, gloss: .6f);
        foreach (var (x, wide, high, colour) in new[] { (-.5f, .9f, .24f, sea), (.5f, .9f, .2f, deep), (0, .7f, .24f, sea) }) dough.Ball(new(x, -.98f, .1f), new(wide, high, .4f), colour, .08f, gloss: .6f);
        foreach (var (x, y, long1) in new[] { (-.7f, -.96f, .26f), (.86f, -.98f, .26f) }) dough.Hose([new(x - long1, y - .05f, .46f), new(x, y + .04f, .5f), new(x + long1, y - .05f, .46f)], .035f, .02f, light, .02f, false, .6f);
        // Foam on its crest and where it will fall.
        var random = new Random(3);
        // The fixed seed gives the same foam each time. The loop for the lower foam draws from the
        // same row of numbers, so another count here changes those sizes too.
        for (var i = 0; i < 15; i++)
        {
            var at = Dough.Along(crest, .42f + i * .04f);
            // Away from a point in the hollow under the crest, so the foam sits on the outer side.
            // The distance shrinks from .2 to .088 as the crest gets thinner.
            var away = Vector3.Normalize(at - new Vector3(.1f, .1f, 0));
            dough.Ball(at + away * (.2f - i * .008f) + new Vector3(0, 0, .12f), new(.1f + .07f * random.NextSingle()), white, .03f, gloss: .3f);
        }
        foreach (var (x, y, size) in new[] { (.86f, -.02f, .13f), (.7f, .06f, .1f), (1.08f, .02f, .08f), (1.2f, .62f, .07f), (1.12f, 1, .06f), (.62f, 1.36f, .06f), (1.3f, .3f, .05f) }) dough.Ball(new(x, y, .2f), new(size), white, .03f, gloss: .3f);
        // The remainder spreads the foam over three heights, and from the seventh ball on the row
        // sinks, by .15 at the last.
        for (var i = 0; i < 9; i++) dough.Ball(new(.24f + i * .13f, -.78f - .02f * (i % 3) - MathF.Max(0, i - 5) * .05f, .34f), new(.09f + .05f * random.NextSingle()), white, .03f, gloss: .3f);
        return dough;
    }
}
