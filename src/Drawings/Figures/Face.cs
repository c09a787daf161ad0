using System.Numerics;

namespace Kestova.Drawings.Figures;

enum Eyes { Open, Glad, Closed, Worried, None }

enum Mouth { Smiles, Laughs, Gasps, None }

/// <summary>A face on a head that looks along z. Its places are counted from the middle of the head, as we see them from its front.</summary>
/// <param name="head">The first lump of dough that belongs to the head; all that came after it does, too.</param>
/// <param name="glow">The colour around the pupils and of all lines in a dark face.</param>
sealed class Face(Dough dough, int head, Func<Vector3, Vector3> ofHead, Quaternion turned, Vector3? glow = null)
{
    static readonly Vector3 ink = Dough.Colour(0x2B1C2B), pink = Dough.Colour(0xFF8FA8), mouth = Dough.Colour(0xA82D57), tongue = Dough.Colour(0xFF7F9B), white = Dough.Colour(0xFFFDF8);

    readonly int end = dough.Lumps;

    public Vector3 Skin(float x, float y) => dough.Skin(ofHead(new(x, y, 1.6f)), ofHead(new(x, y, 0)));

    public void Draw(Vector3 colour, float thick, params Vector2[] way) => dough.Hose([.. way.Select(p => Skin(p.X, p.Y))], thick, thick, colour, wrinkled: false);

    // Lies flat on the skin.
    void Dot(float x, float y, float wide, float high, float thick, Vector3 colour, float melts = 0, float slim = 0, float gloss = .1f)
    {
        var at = Skin(x, y);
        const float e = .02f;
        float Slope(Vector3 way) => dough.Distance(at + way * e) - dough.Distance(at - way * e);
        var (front, outward) = (Vector3.Transform(Vector3.UnitZ, turned), Vector3.Normalize(new(Slope(Vector3.UnitX), Slope(Vector3.UnitY), Slope(Vector3.UnitZ))));
        var axis = Vector3.Cross(front, outward);
        var leans = axis.Length() < .01f ? turned : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Asin(MathF.Min(1, axis.Length()))) * turned;
        dough.Ball(at, new(wide, high, thick), colour, melts, leans, gloss, slim);
    }

    /// <param name="apart">How far each eye is from the middle.</param>
    /// <param name="onWhite">Its eyes are large and white, and what is dark is in them.</param>
    /// <param name="rim">A little white is around them, as people have it.</param>
    public void Eyes(Eyes look, float apart, float y, float size, bool onWhite = false, bool rim = false)
    {
        if (look == Figures.Eyes.None) return;
        foreach (var x in new[] { -apart, apart })
            if (look is Figures.Eyes.Open or Figures.Eyes.Worried)
            {
                if (onWhite) Dot(x * 1.05f, y, size * 1.15f, size * 1.4f, size * .22f, white, gloss: .5f);
                if (rim) Dot(x, y, size * .84f, size * 1.09f, size * .22f, white, gloss: .5f);
                if (glow is { } ring) Dot(x, y, size * .95f, size * 1.1f, size * .26f, ring, gloss: .6f);
                Dot(x, y, size * (glow is null ? .72f : .5f), size * (glow is null ? 1 : .86f), size * .34f, ink, gloss: .9f);
                Dot(x - size * .22f, y + size * .4f, size * .28f, size * .31f, size * .1f, white, gloss: .9f);
                Dot(x + size * .24f, y - size * .42f, size * .13f, size * .15f, size * .08f, white, gloss: .9f);
                if (look == Figures.Eyes.Worried) Draw(glow ?? ink, size * .16f, new(x * .72f, y + size * 1.8f), new(x, y + size * 1.7f), new(x * 1.28f, y + size * 1.4f));
            }
            else
            {
                var bow = size * (look == Figures.Eyes.Glad ? .75f : -.6f);
                Draw(glow ?? ink, size * .18f, new(x - size * .85f, y - bow / 2), new(x - size * .45f, y + bow * .4f), new(x, y + bow * .7f), new(x + size * .45f, y + bow * .4f), new(x + size * .85f, y - bow / 2));
            }
    }

    public void Cheeks(float apart, float y, float size = .13f, Vector3? colour = null)
    {
        foreach (var x in new[] { -apart, apart })
            for (var lump = head; lump < end; lump++) dough.Paint(Skin(x, y), new(size, size * .75f, size), colour ?? pink, .7f, turned, on: lump);
    }

    /// <param name="teeth">How many hang from its upper lip.</param>
    public void Mouth(Mouth says, float y, float wide, int teeth = 0)
    {
        var (high, bow) = (wide * .62f, wide * .34f);
        // Its line, from the left at -1 to the right at 1.
        Vector2 Lip(float x) => new(x * wide, y + bow * (1.3f * x * x - 1));
        switch (says)
        {
            case Figures.Mouth.None:
                return;
            case Figures.Mouth.Laughs:
                Dot(0, y - high * .4f, wide * .8f, high, .05f, mouth, .015f, .3f);
                Dot(0, y - high * .95f, wide * .42f, high * .4f, .045f, tongue, .02f);
                break;
            case Figures.Mouth.Gasps:
                Dot(0, y - .05f, wide * .36f, wide * .46f, .05f, mouth, .015f);
                return;
            default:
                Draw(teeth > 0 ? mouth : glow ?? ink, teeth > 0 ? wide * .15f : .018f, Lip(-1), Lip(-.6f), Lip(0), Lip(.6f), Lip(1));
                break;
        }
        for (var i = 0; i < teeth; i++)
        {
            var x = 2f * i / (teeth - 1) - 1;
            var root = says == Figures.Mouth.Laughs ? new(x * wide * .66f, y + high * .38f * (1 - x * x * .44f)) : Lip(x * .8f) + new Vector2(0, wide * .1f);
            dough.Limb(Skin(root.X, root.Y), wide * .12f, Skin(root.X, root.Y - wide * .26f), .01f, white, 0, .5f);
        }
    }
}
