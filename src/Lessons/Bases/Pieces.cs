namespace Kestova.Lessons;

public enum Judged
{
    Wrong,

    /// <summary>It was found before, or its turn hasn't come: nothing happens.</summary>
    Ignored,
    Right,

    /// <summary>Right, and the last one.</summary>
    Complete,
}

/// <summary>An answer of several pieces. Each counts once.</summary>
/// <param name="ordered">So many of the first ones have to come in their order.</param>
public sealed class Pieces(IEnumerable<string> wanted, int ordered = 0)
{
    readonly List<string> left = [.. wanted], found = [];

    public IReadOnlyList<string> Found => found;

    public Judged Judge(string piece)
    {
        var at = left.IndexOf(piece);
        if (at < 0) return found.Contains(piece) ? Judged.Ignored : Judged.Wrong;
        if (at > 0 && found.Count < ordered) return Judged.Ignored;
        left.RemoveAt(at);
        found.Add(piece);
        return left.Count == 0 ? Judged.Complete : Judged.Right;
    }
}
