namespace Kestova.Camps;

/// <summary>Hands the player's buttons on to the tale in its first child, which leads to something else. After that many steps the tale is over.</summary>
public abstract class PassingOn : Part
{
    public int counter;

    protected abstract int Presses { get; }

    IntroPartNext Tale => Node[0].Get<IntroPartNext>()!;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(0)?.Get<IntroPartNext>() is not { } tale) yield return "a tale in its first child";
        else if (tale.contentList.Length > Presses) yield return $"no more than {Presses} sections";
    }

    public override void Next()
    {
        if (++counter <= Presses) Tale.Next();
    }

    public override void Previous()
    {
        if (counter > 0 && --counter > Presses) return;
        Tale.Previous();
    }

    public override void Refresh()
    {
        if (counter <= Presses) Tale.Refresh();
    }
}
