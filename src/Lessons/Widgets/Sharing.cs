namespace Kestova.Lessons;

/// <summary>A picture that goes with the finger: a net, a swatter, a paw.</summary>
public sealed class PointerPicture : Component
{
    /// <summary>Which point of it touches, counted from its upper left corner.</summary>
    public Vector2 hotSpot;

    protected override void OnFrame()
    {
        // Until something is touched, or the mouse moves, there is nothing to follow.
        Node.Opacity = World.Pointer.Position == default ? 0 : 1;
        Node.WorldPosition = World.Pointer.Position + Node.Size / 2 * new Vector2(1, -1) + new Vector2(-hotSpot.X, hotSpot.Y);
    }

    /// <summary>Lays it over everything on that node.</summary>
    public static Node? Over(Node stage, Sprite? picture, Vector2 hotSpot) => picture is null ? null : stage.Add(new Node("pointer")
    {
        Size = new(150, 150),
        Touchable = false,
        With = { new Picture(picture) { Touchable = false }, new PointerPicture { hotSpot = hotSpot } },
    });
}

public static class Sharing
{
    /// <summary>Two things take turns: the second one comes later.</summary>
    public static void TakeTurns(Node? first, Node? second, bool isLater)
    {
        if (first is not null) first.Active = !isLater;
        if (second is not null) second.Active = isLater;
    }

    /// <summary>Is at another node's place at once, or goes there.</summary>
    public static void GoTo(this Node who, Node? place, float seconds)
    {
        if (place is null) return;
        var mover = who.Need<C_MovingObj>();
        (mover.target, mover.interval) = (place, seconds);
        mover.MovePlay();
    }

    /// <summary>Cards lie at home again, wherever they have been dragged. The first call only notes where that is.</summary>
    public static void BringBack(this IEnumerable<Node> cards)
    {
        foreach (var card in cards)
        {
            if (card.Get<AtHome>() is { } home) home.Return();
            else card.Add(new AtHome()).Note();
        }
    }
}

/// <summary>Knows where a card belongs.</summary>
sealed class AtHome : Component
{
    (Node? Frame, Vector2 Place, Vector2 Size, Vector2 AnchorMin, Vector2 AnchorMax) home;

    public void Note() => home = (Node.Parent, Node.Position, Node.Size, Node.AnchorMin, Node.AnchorMax);

    public void Return()
    {
        Node.MoveUnder(home.Frame!);
        (Node.AnchorMin, Node.AnchorMax, Node.Position, Node.Size) = (home.AnchorMin, home.AnchorMax, home.Place, home.Size);
        Node.Touchable = true;
        Node.Show();
    }
}
