namespace Kestova.Camps;

/// <summary>Roofs, horns and beams of light.</summary>
static class Cut
{
    /// <summary>A triangle, or with an upper edge something like it.</summary>
    public static Node Wedge(string name, float x, float y, float width, float height, Color color, float edge = 0)
    {
        // Its measures count in hundredths of its height.
        var (wide, half) = (width * 100 / height, edge * 50 / height);
        var outline = FormattableString.Invariant($"M0 100 L{wide / 2 - half} 0 L{wide / 2 + half} 0 L{wide} 100 Z");
        return Group(name, x, y, width, height, new Form(outline, color) { Touchable = false });
    }
}
