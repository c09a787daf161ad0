namespace Kestova.Camps;

/// <summary>
/// A picture opens the lesson and makes room for a board. There each letter is named; then it appears, and the child writes over it.
/// </summary>
public abstract class BoardPart : IntroPart
{
    /// <summary>What appears on the board when a section has been told. The first one never does: its picture is <see cref="study"/>.</summary>
    public Node?[] itemsList = [];

    public Node? study, board;
    public MouseDraw? mouseDraw;

    /// <summary>The first section in which the child writes.</summary>
    protected virtual int FirstWriting => 1;

    /// <summary>How long the board grows, and whether it begins while the picture still leaves.</summary>
    protected virtual (float Seconds, bool AtOnce) Opening => (1, false);

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    protected override void Told()
    {
        if (sectionNo == 0)
        {
            Buttons(true);
            return;
        }
        Section?.Show();
        ButtonsAfter(4);
    }

    public override void Next()
    {
        if (sectionNo > 0)
        {
            base.Next();
            return;
        }
        Buttons(false);
        sectionNo++;
        Run(OpenBoard());
    }

    protected Steps OpenBoard()
    {
        Player.ControlDescPanel(false);
        var leaving = study!.MoveLocalTo(study.LocalPosition with { X = 500 }, .3f).Then(study.Hide);
        if (!Opening.AtOnce) yield return leaving;
        board!.Show();
        yield return board.ScaleTo(1, Opening.Seconds);
        BeginSection();
    }

    protected override void EndSection()
    {
        Section?.Hide();
        mouseDraw!.ClearTexture();
    }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        isStart = true;
        if (sectionNo < FirstWriting) return;
        mouseDraw!.Enabled = true;
        mouseDraw.Node.Get<Sheet>()!.Color = Color.White;
    }
}
