/*
 * Gives a Bird the bright colours, long tail, crest and hooked beak of a parrot. AddTail and
 * AddHead place their parts through the functions they are handed. The beak is formed here and
 * follows Says, as AddHead draws no mouth on the face.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Parrot : Bird
{
    protected override Vector3 Fur => Dough.Colour(0xF03A4E);
    protected override Vector3 Belly => Dough.Colour(0xFF6A62);
    protected override Vector3 Wing => Dough.Colour(0xFFC832);
    protected override Vector3 Tips => Dough.Colour(0x2F86E8);
    protected override Vector3 Beak => Dough.Colour(0xFFD15A);
    protected override Vector3 Toes => Dough.Colour(0x8A7F9C);

    static readonly Vector3 white = Dough.Colour(0xFFFAF2), dark = Dough.Colour(0x4A3F5C);

    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned)
    {
        // The blue feathers spread from .04 at the root to .08 at the tip. The red one lies
        // between them and is longer, .86 against .72.
        foreach (var (x, colour, far) in new[] { (-.08f, Tips, .72f), (.08f, Tips, .72f), (0, Fur, .86f) }) dough.Limb(from(x * .5f, -.04f, -.2f), .14f, from(x, -.1f, -far), .07f, colour, .04f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.46f, .45f, .44f), Fur, .08f, turned);
        // Three crest feathers, one behind the other. Their tips sink from .64 to .54 and .44
        // while moving back from -.18 to -.46, and the middle one takes the wing's colour.
        for (var i = 0; i < 3; i++) dough.Hose([ofHead(new(0, .36f, .06f - i * .12f)), ofHead(new(0, .56f - i * .05f, -.04f - i * .14f)), ofHead(new(0, .64f - i * .1f, -.18f - i * .14f))], .08f, .03f, i == 1 ? Wing : Fur, .04f);
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.24f * side, .02f, .36f)), new(.2f, .22f, .3f), white, .12f, turned, on: head);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .05f, .12f);
        face.Cheeks(.34f, -.12f);
        // A strong hook.
        var open = Says == Mouth.Smiles ? 0 : .07f;
        // The lower half sits at -.25 for a smile and drops to -.32 for any other mouth, which
        // opens the beak.
        dough.Ball(ofHead(new(0, -.25f - open, .4f)), new(.09f, .07f, .1f), dark, .02f, turned, .3f);
        // The way goes forward to .57, then back to .54 while it still falls; this makes the hook.
        dough.Hose([ofHead(new(0, -.06f, .38f)), ofHead(new(0, -.07f, .5f)), ofHead(new(0, -.15f, .57f)), ofHead(new(0, -.26f, .54f))], .125f, .03f, Beak, .02f, wrinkled: false, gloss: .3f);
    }
}
