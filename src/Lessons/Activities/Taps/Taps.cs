namespace Kestova.Lessons;

/// <summary>What the practice families share.</summary>
public static class Taps
{
    /// <summary>Makes it a button, unless the scene says already what a tap does.</summary>
    public static void Hears<T>(this Node thing, Action<T> tapped, T what)
    {
        var button = thing.Need<Button>();
        button.Interactable = true;
        if (button.Clicked.Count == 0) button.Clicked.Add(tapped, what);
    }

    /// <summary>Shows or hides the mark of an answer.</summary>
    public static void Mark(this Node? thing, bool isRight)
    {
        if (thing?.Child("right") is { } mark) mark.Active = isRight;
    }

    public static void Mark(this IEnumerable<Node?> things, bool isRight)
    {
        foreach (var thing in things) thing.Mark(isRight);
    }

    /// <summary>Colours a written word.</summary>
    public static void Ink(this Node? word, Color color)
    {
        if (word?.Below<Label>() is { } label) label.Color = color;
    }
}
