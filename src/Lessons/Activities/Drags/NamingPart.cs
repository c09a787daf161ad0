namespace Kestova.Lessons;

/// <summary>Words are put under what they name. Whatever has just got its name is seen from close by, while its sentence is said.</summary>
public class NamingPart : GladDragPart
{
    const float Nearest = 2.1f, LeastSeconds = 2.2f;

    // So far below and above the middle the subtitle and the camp's label begin.
    const float Subtitle = 355, Label = 425;

    // The lower half of a word.
    const float Letters = 50;

    /// <summary>What isn't looked at then: the words that are left.</summary>
    public Node? rest;

    /// <summary>More words, when these all have their places.</summary>
    public Node? next;

    public override void FinishPart()
    {
        if (next is null) base.FinishPart();
        else
        {
            Close();
            EndOnce(() =>
            {
                Node.Hide();
                next.Show();
            });
        }
    }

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
        if (this.rest is not { } words) return;
        words.FadeTo(rest, .4f);
        words.Touchable = rest > 0;
    }

    // It is seen with two neighbours or more, and nobody is cut: neither by the edges nor by the camp's label.
    Outlook Near(int named)
    {
        Area[] places = [.. slotItemList.Select(slot => Area.Of(Node, slot))];
        if (places.Length < 4) return Outlook.Whole;
        var step = places[1].Middle.X - places[0].Middle.X;
        var bottom = places.Min(place => place.Middle.Y) - Letters;
        var top = slotItemList.SelectMany(slot => slot.AllBelow<Actor>(hidden: false)).Select(friend => Area.OfHead(Node, friend)).Select(head => head.Middle.Y + head.Half.Y * (1 - 2 * Outlook.SomeHair)).DefaultIfEmpty().Max();
        var nearest = Math.Min(Nearest, (Label + Subtitle) / Math.Max(1, top - bottom));
        var seen = Math.Clamp((int)MathF.Ceiling(World.Width / step / nearest), 3, places.Length);
        var zoom = Math.Max(1, World.Width / (seen * step));
        var first = Math.Clamp(named - seen / 2, 0, places.Length - seen);
        return Outlook.At(new(places[first].Middle.X + (seen - 1) * step / 2, bottom + Subtitle / zoom), zoom);
    }
}
