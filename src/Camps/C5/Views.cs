namespace Kestova.Camps;

/// <summary>
/// Small landscapes in a round frame, for words that are no things: <c>Views.Paint("noon", "#7CC8F8", "#D9F1FF", () => [Pic("☀️", 0, 190, 220)])</c>.
/// Their pieces count from the middle of 600 by 600.
/// </summary>
static class Views
{
    public const string Grass = "#86D56B";

    public static void Paint(string name, Color sky, Color horizon, Func<IEnumerable<Node>> pieces) => Sprite.Paint(name, () =>
    [
        Group("view", 0, 0, 590, 590,
        [
            new Mask { Radius = 80 },
            Box(0, 0, 600, 600, 0, sky, horizon),
            .. pieces(),
        ]),
    ]);

    /// <summary>Somebody from the chest up, so that a face can be read on small cards.</summary>
    public static void Bust(string name, Color sky, Color horizon, string who, Feeling feeling, Sprite holds) => Paint(name, sky, horizon, () =>
    [
        Friend(who, 0, Pose.Hold, who is "mouse" ? 2 : 1.42f, -550, holds).Feels(feeling),
    ]);

    /// <summary>A table from close by, as wide as the stage: its far edge is at this height.</summary>
    public static Node LongTable(float top, Color cloth) => AsOne(
        // The cloth falls in folds, and one sees a little of the table's top.
        Box(0, top - 560, 1960, 800, 0, cloth.Darker(.05f), cloth.Darker(.2f)),
        AsOne(SideBySide(9, 230).Select(x => Box(x, top - 560, 110, 800, 50, cloth.Lighter(.08f), cloth.Darker(.1f)))),
        Box(0, top - 66, 1960, 186, 0, cloth.Lighter(.55f), cloth.Lighter(.22f)),
        Box(0, top - 160, 1960, 26, 13, "#FFFFFF", "#F1EBF7"));

    /// <summary>A page that tells a word, which stands on a sign at its right upper corner.</summary>
    public static Node Told(string word, Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(place, zoom, x, y, [.. with, Sign(word, 720, 430, 84)]);

    /// <summary>Somebody looks for something at night: what the light falls on is bright.</summary>
    public static Node ByTorch(Place place, float light, params IEnumerable<IPiece?> with) => View(place, Mood.Night, 1.4f, 0, 50,
        [Beam(light), Friend("mei", -740, Pose.Hold, 1.1f, -430, "🔦").FacingRight().Feels(Feeling.Surprised), .. with]);

    /// <summary>What the torch throws from the left edge onto this place.</summary>
    public static Node Beam(float light) =>
        Cut(FormattableString.Invariant($"M 0 0 L {light + 660} -420 A 280 430 0 0 1 {light + 660} 420 Z"), 0, "#FFF0B078", "#FFF0B078").At(-660, -130);

    public static Node Ground(Color color, float top = -170) => Box(0, top - 150, 620, 300, 0, color);

    /// <summary>A house with its roof and a window, which is dark at night.</summary>
    public static Node House(float x, float wide, float high, Color wall, Color window) => Group("house", x, -180 + high / 2, 0, 0,
        Box(0, 0, wide, high, 8, wall),
        Cut($"M {Point(wide * -.6f, 0)} L {Point(0, wide * -.45f)} L {Point(wide * .6f, 0)} Z", 12, wall.Darker(.25f)).At(0, high / 2),
        Box(0, high * .1f, wide * .36f, wide * .36f, 8, window));
}
