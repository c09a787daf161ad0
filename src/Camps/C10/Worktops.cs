namespace Kestova.Camps;

/// <summary>A worktop or a shop's counter close to the eye. People stand behind it, and large things lie on it.</summary>
static class Worktops
{
    /// <summary>Who stands behind a worktop has the feet here.</summary>
    public const float Behind = -470;

    const float Top = -210, Size = 400;

    public static Node Worktop(Color color) => AsOne(
        Box(0, -420, 2040, 420, 0, "#E0AD78", "#B97F4C"),
        // A striped cloth hangs over its edge.
        AsOne(SideBySide(14, 146).Select((x, i) => Box(x, Top - 62, 148, 150, 64, i % 2 == 0 ? color.Lighter(.1f) : "#FFFDF6", i % 2 == 0 ? color.Darker(.08f) : "#E9E4DA"))),
        Box(0, Top - 24, 2040, 64, 0, color.Lighter(.25f), color));

    /// <summary>An answer that lies there, and what happens when it is found.</summary>
    public static Node Lies(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found)
    {
        const float y = Top + Size / 2;
        return found.Count == 0 ? Spot(name, x, y, Size, Size, Pic(look, x, y, Size)) : Spot(name, x, y, Size, Size, Pic(look, x, y, Size), found);
    }

    /// <summary>Somebody behind the worktop, at its left end. Small ones stand on something.</summary>
    public static Node Customer(string who, Pose pose, Sprite? holds = null, Sprite? wears = null)
    {
        var isTiny = who is "mouse" or "pip" or "🐔" or "🐧";
        return Friend(who, -630, pose, isTiny ? 1.65f : 1.25f, isTiny || who is "mei" or "jun" ? Behind + 80 : Behind, holds, wears);
    }
}
