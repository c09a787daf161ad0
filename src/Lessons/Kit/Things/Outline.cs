/*
 * Widens a path from a square of 100 to the proportions of its box, so that the form fills it. At
 * 300 by 150, "50 20" becomes "100 20".
 */
using System.Globalization;
using System.Text.RegularExpressions;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public static partial class Outline
{
    /// <summary>A form drawn in a square of 100, as wide as it has to be.</summary>
    public static Node Stretched(string path, float x, float y, float width, float height, Color color) => Group("form", x, y, width, height, new Form(
        Point().Replace(path, at => string.Create(CultureInfo.InvariantCulture, $"{float.Parse(at.Groups[1].Value, CultureInfo.InvariantCulture) * width / height:0.##} {at.Groups[2].Value}")), color) { Bottom = color.Darker(.18f), Touchable = false });

    /// <summary>
    /// Finds an x and a y parted by one space, so paths must be written in such pairs.
    /// </summary>
    [GeneratedRegex(@"([\d.]+) ([\d.]+)")]
    private static partial Regex Point();
}
