namespace Kestova.Camps;

/// <summary>Questions whose right answers are answered in turn, with a joke or with the whole truth.</summary>
static class Asking
{
    /// <summary>Things are asked for where they stand.</summary>
    public static Node Where(Backdrop here,
        IReadOnlyList<Node> scenery,
        IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things,
        params IReadOnlyList<(string Line, string Answer, string Reply)> asked)
    {
        var scene = LookFirst.ThenTap(here.Place, [], scenery, [.. things.Select(t => Findable(t.Name, t.Picture, t.X, t.Y, t.Size))], asked);
        return here.Mood == Mood.Day ? scene : scene.In(here.Mood);
    }

    /// <summary>The same for five things that a landscape would swallow: each floats in a round light, and the friend who asks stands beside them.</summary>
    public static Node InLights(Backdrop here,
        Node? host,
        IReadOnlyList<(string Name, Sprite Picture)> things,
        params IReadOnlyList<(string Line, string Answer, string Reply)> asked)
    {
        const float size = 330;
        Vector2[] at = host is null
            ? [new(-560, 175), new(0, 175), new(560, 175), new(-290, -150), new(290, -150)]
            : [new(-330, 175), new(150, 175), new(630, 175), new(-90, -150), new(400, -150)];
        return Where(here,
            [
                .. at.Select(spot => Light(spot, size)),
                .. host is null ? [] : new[] { host },
            ],
            [.. things.Zip(at, (thing, spot) => (thing.Name, thing.Picture, spot.X, spot.Y, size))],
            asked);
    }

    /// <summary>Lies behind a thing of this size, and keeps it apart from the landscape.</summary>
    public static Node Light(Vector2 at, float size) => Pill("light", at.X, at.Y, size * 1.24f, size * 1.24f, "#FFFDF0D8");

    /// <summary>Cards of chocolate, or the keys of a keyboard: letters to drag in colours of their own.</summary>
    public static Node Coloured(this Node spelling, Color card, Color letter)
    {
        foreach (var back in spelling.AllBelow<Shape>())
            if (back.Node is { Name: "back", Parent: { } parent } && parent.Child("face") is not null) back.Color = card;
        foreach (var label in spelling.AllBelow<Label>())
            if (label.Node is { Name: "text", Parent.Name: "face" }) label.Color = letter;
        return spelling;
    }
}
