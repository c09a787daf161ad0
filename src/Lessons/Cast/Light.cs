namespace Kestova.Lessons;

/// <summary>Light falls from above on the left, as on the heads that were formed in space: warm where it shines, violet in the shade.</summary>
static class Light
{
    static readonly Vector3 from = Vector3.Normalize(new(-.5f, -.8f, .8f)), half = Vector3.Normalize(from + Vector3.UnitZ);

    /// <param name="normal">Where the surface faces: to the right of the picture, down, and towards us.</param>
    /// <param name="gloss">0 for cloth, 1 for a polished shoe.</param>
    public static Color On(Color colour, Vector3 normal, float gloss = .1f)
    {
        var own = new Vector3(colour.R, colour.G, colour.B) / 255;
        var lit = Lit(own, normal) + new Vector3(gloss * MathF.Pow(Math.Max(0, Vector3.Dot(normal, half)), 8 + 60 * gloss));
        var bytes = Vector3.Clamp(lit, Vector3.Zero, Vector3.One) * 255;
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, colour.A);
    }

    static Vector3 Lit(Vector3 own, Vector3 normal)
    {
        var falls = Math.Clamp((Vector3.Dot(normal, from) + .4f) / 1.4f, 0, 1);
        var (shade, bright) = (own * new Vector3(.6f, .53f, .7f) + new Vector3(.04f, .02f, .06f), own * new Vector3(1.08f, 1.06f, 1.03f) + new Vector3(.03f));
        // Some comes back from the ground.
        return Vector3.Lerp(shade, bright, falls * falls * (3 - 2 * falls)) + new Vector3(.09f, .05f, .09f) * Math.Max(0, normal.Y);
    }

    /// <summary>The same as a thin layer that can be laid over any colour, with its opacity already in it.</summary>
    /// <param name="open">How little stands before it: 0 is below a chin.</param>
    public static Vector4 Over(Vector3 normal, float open)
    {
        var falls = Lit(new(.7f), normal).Y / .77f;
        var dark = Math.Clamp(1 - falls * (.62f + .38f * open), 0, 1);
        var bright = .22f * MathF.Pow(Math.Max(0, Vector3.Dot(normal, half)), 7) * open;
        return new Vector4(.19f, .08f, .31f, 1) * dark * .9f * (1 - bright) + new Vector4(bright);
    }
}
