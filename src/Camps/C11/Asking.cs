namespace Kestova.Camps;

/// <summary>What questions are asked about, and written with, in this camp.</summary>
static class Asking
{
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
