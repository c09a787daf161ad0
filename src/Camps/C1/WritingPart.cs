namespace Kestova.Camps;

/// <summary>A letter to write on each page. The subtitle follows the voice, and after a while somebody comes to look.</summary>
public abstract class WritingPart : IntroPart
{
    /// <summary>Who comes to each section.</summary>
    public Node[] itemsList = [];

    public SeparatePhrase[] phrases = [];
    public MouseDraw? mouseDraw;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection()
    {
        // Nobody comes late to another page.
        StopSteps();
        itemsList[sectionNo].Hide();
        base.EndSection();
    }

    protected override void BeginSection()
    {
        mouseDraw!.ClearTexture();
        base.BeginSection();
        Run(ShowOtherCharacter());
        Run(SeparateContent());
    }

    public virtual Steps ShowOtherCharacter()
    {
        // Who hurries on has left the last page by then.
        var visitor = itemsList[sectionNo];
        yield return 2.4f;
        visitor.Show();
    }

    public Steps SeparateContent() => TimedLines(phrases, () => sectionNo);
}
