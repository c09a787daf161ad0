namespace Kestova.Lessons;

/// <summary>What looks like a slip here is meant so: a tiny answer, half a head, somebody in the air.</summary>
public sealed class Meant : Component;

public static partial class Kit
{
    /// <summary><c>./play --finish KEY --strict</c> says nothing about this piece and what is on it: <c>Friend("mouse", 900, size: .2f).Meant()</c>.</summary>
    public static Node Meant(this Node piece) => piece.With(new Meant());
}
