/*
 * Forms three garments, a king's coat, his collar and a warm coat, and offers each as a Cake. All
 * are shown in the same frame, y from .4 to 3.4, so they fit over each other without being moved.
 * Cloth is laid first, since buttons and seams ask Skin for their place on it.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>What a figure wears between its neck and its legs. Chins are at 2.5, hips at 1.2, and the body is 2 wide.</summary>
static class Coat
{
    static readonly Vector3 blue = Dough.Colour(0x4A93F0), white = Dough.Colour(0xFFFBF4), ink = Dough.Colour(0x3B3A5C), gold = Dough.Colour(0xFFC53A);

    static readonly Quaternion nods = Quaternion.CreateFromYawPitchRoll(0, .16f, 0);

    /// <summary>
    /// The names are paired with the methods that form them; a method runs when its Cake is asked
    /// for, not when the list is read.
    /// </summary>
    public static IEnumerable<(string Name, Func<Cake> Form)> Pictures => new (string Name, Func<Dough> Form)[] { ("king's coat", Royal), ("king's collar", Fur), ("warm coat", Warm) }
        .Select(coat => (coat.Name, new Func<Cake>(() => new(coat.Form(), 448, 3, new(0, 1.9f)))));

    // A round tummy.
    static Dough Royal()
    {
        var dough = new Dough();
        dough.Ball(new(0, 1.66f, 0), new(1.06f, .74f, .88f), blue, 0, nods, .15f);
        dough.Ball(new(0, 2.2f, 0), new(.86f, .5f, .7f), blue, .12f, nods, .15f);
        // Skin looks from z 3 towards the middle and gives the front of the cloth, so both balls
        // must be there before. The buttons are .32 apart and do not land on each other.
        foreach (var y in new[] { 1.3f, 1.62f, 1.94f }) dough.Ball(dough.Skin(new(0, y, 3), new(0, y, 0)), new(.1f, .1f, .07f), gold, .01f, nods, .8f);
        return dough;
    }

    // With black tails and a red stone. It lies over the sleeves.
    static Dough Fur()
    {
        var dough = new Dough();
        const int pieces = 23;
        for (var i = 0; i < pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pieces);
            // The ring is wider than deep and hangs from 2.62 at the nape to 2.22 in front.
            var at = new Vector3(.74f * sin, 2.42f - .2f * cos, .6f * cos);
            dough.Ball(at, new(.23f, .22f, .23f), white, .06f);
            // Of 23 pieces this picks 1, 4, 19 and 22, two mirrored pairs on the front half.
            // Another count can make them lopsided: with 24, the partner of 1 is 23, which is left
            // out.
            if (cos > 0 && i % 3 == 1) dough.Limb(at + new Vector3(.08f * sin, .06f, .2f * cos), .05f, at + new Vector3(.12f * sin, -.1f, .2f * cos + .03f), .02f, ink, .01f);
        }
        dough.Ball(new(0, 2.06f, .84f), new(.13f, .15f, .08f), Dough.Colour(0xF2455C), .01f, gloss: .9f);
        return dough;
    }

    // With a broad collar, pockets and a seam down its front.
    static Dough Warm()
    {
        Vector3 tan = Dough.Colour(0xE8C193), dark = Dough.Colour(0xC99A6A), brown = Dough.Colour(0x8A5A3C);
        var dough = new Dough();
        dough.Ball(new(0, .72f, 0), new(1.22f, 2.1f, .92f), tan, 0, nods, dome: true);
        dough.Ball(new(0, 2.2f, 0), new(1.05f, .62f, .76f), tan, .14f, nods);
        // Finds the cloth as it is at the time of the call. The places of a seam are all found
        // before its hose is added, so a seam does not climb onto itself.
        Vector3 On(float x, float y) => dough.Skin(new(x, y, 3), new(x, y, 0));
        void Sew(float thick, Vector3 colour, params Vector3[] way) => dough.Hose(way, thick, thick, colour, .02f, false);
        Sew(.03f, dark, On(0, 1.9f), On(0, 1.4f), On(0, 1), On(0, .66f));
        foreach (var side in new[] { -1, 1 })
        {
            Sew(.055f, dark, On(.4f * side, 1.2f), On(.62f * side, 1.22f), On(.82f * side, 1.26f));
            // The broad strips run from the shoulders to the top of the front seam and form the
            // collar.
            Sew(.13f, dark, On(.6f * side, 2.5f), On(.42f * side, 2.2f), On(.1f * side, 1.94f));
        }
        // Set beside the seam, at x .17, so that they lie on the cloth and not on the stitching.
        foreach (var y in new[] { 1.62f, 1.26f, .9f }) dough.Ball(On(.17f, y), new(.085f, .085f, .06f), brown, .01f, nods, .8f);
        return dough;
    }
}
