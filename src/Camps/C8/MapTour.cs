namespace Kestova.Camps;

/// <summary>
/// Narrated sections over a map that moves with them. Whatever else a section shows is its child of "sections". In the end the map shrinks away.
/// </summary>
public abstract class MapTour : IntroPart
{
    /// <summary>How many lines each section has.</summary>
    public int[] count = [];

    Routine? moving;

    protected override int SectionCount => count.Length;

    protected override Node? Section => Node.Child("sections")?.Child(sectionNo);

    protected override void OnStart() => BeginSection();

    public override void PlayContent(int order)
    {
        var first = count.Take(order).Sum();
        Begin(Narrate(contentList[first..(first + count[order])], clipList[first..(first + count[order])]));
    }

    /// <summary>What the map does in a section.</summary>
    protected abstract Steps Move(int section);

    // Nothing of the last section moves on in this one.
    protected override void BeginSection()
    {
        moving?.Stop();
        moving = Run(Move(sectionNo));
        base.BeginSection();
    }

    /// <summary>Only says it again: the map stays as it is.</summary>
    public override void Refresh()
    {
        Buttons(false);
        PlayContent(sectionNo);
        isStart = true;
    }

    public override void FinishPart()
    {
        Player.ControlDescPanel(false);
        // The place behind it stays, and whoever was seen last.
        Node[] shown = [.. Node.Children.Where(child => child.Active && child.Name != "sections")];
        foreach (var child in shown) child.ScaleTo(0, 1);
        Run(End());

        Steps End()
        {
            yield return 1;
            EndPart();
        }
    }
}
