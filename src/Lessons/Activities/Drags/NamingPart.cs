namespace Kestova.Lessons;

/// <summary>Words are put under what they name. Whatever has just got its name is seen from close by, while its sentence is said.</summary>
public class NamingPart : GladDragPart
{
    const float Nearest = 2.1f, LeastSeconds = 2.2f;

    // The subtitle begins so far below the middle.
    const float Subtitle = 355;

    /// <summary>What isn't looked at then: the words that are left.</summary>
    public Node? rest;

    protected override Steps Praise()
    {
        var (mine, reply) = (Round, base.Praise() is { } said ? Run(said) : Wait.Frame);
        yield return .3f;
        if (mine != Round) yield break;
        Look(Near(Array.FindIndex(slotItems, slot => slot._identifier == dropname)), rest: 0);
        yield return LeastSeconds;
        yield return reply;
        Look(Outlook.Whole, rest: 1);
    }

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        Look(Outlook.Whole, rest: 1);
    }

    void Look(Outlook outlook, float rest)
    {
        outlook.Of(Node);
        this.rest?.FadeTo(rest, .4f);
    }

    // It is seen with two neighbours or more, and nobody is cut.
    Outlook Near(int named)
    {
        Area[] places = [.. slotItemList.Select(slot => Area.Of(Node, slot))];
        if (places.Length < 4) return Outlook.Whole;
        var step = places[1].Middle.X - places[0].Middle.X;
        var seen = Math.Max(3, (int)MathF.Ceiling(World.Width / step / Nearest));
        var zoom = World.Width / (seen * step);
        var first = Math.Clamp(named - seen / 2, 0, places.Length - seen);
        return Outlook.At(new(places[first].Middle.X + (seen - 1) * step / 2, places[named].Middle.Y - places[named].Half.Y + Subtitle / zoom), zoom);
    }
}
