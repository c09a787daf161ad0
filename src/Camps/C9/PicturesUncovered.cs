namespace Kestova.Camps;

/// <summary>
/// Every right drop is answered and brings the next picture; nothing is scored. The third child shows until the questions begin, and what "panel" writes in
/// its "textPanel" goes when the next picture comes.
/// </summary>
/// <param name="first">Where the first question's picture is: a child of the first child of the part.</param>
public abstract class PicturesUncovered(int first) : CardDragPart
{
    /// <summary>A picture for each question.</summary>
    public Node[] img = [];

    protected IReadOnlyList<Node> Texts => Node["panel"]["textPanel"].Children;

    public override IEnumerable<string> Lacks()
    {
        if (img.Length < problems.Length || dragItems.Length < problems.Length) yield return "a picture and a card for each question";
        if (Node[0].Child(first)?.Child(0) is null) yield return "the first question's picture";
        if (Node.Child("panel")?.Child("textPanel")?.Children.Count < problems.Length) yield return "a text for each question in \"panel\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected virtual Steps Open()
    {
        yield break;
    }

    public override Steps Init()
    {
        yield return Run(Open());
        Node[2].Hide();
        StartQuiz();
        yield return Wait.Frame;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Log.Info($"Click Right here {t.Get<CardIdentifier>()?._identifier}");
        t.Child("right")?.Show();
        yield return 1;
        if (dragItems[questionNum] is { _rightaudio: { } reply } card) yield return Narrate(card._rightdescription, reply);
        if (mine != Round) yield break;
        if (questionNum == problems.Length - 1)
        {
            FinishPart();
            yield break;
        }
        Node[0][first][0].Hide();
        Uncover(questionNum + 1);
        NextQuestion();
        HideTexts();
    }

    protected virtual void Uncover(int next) => img[next].Show();

    protected abstract void HideTexts();
}

/// <summary>A card that is touched lies over the others.</summary>
public abstract class ComesToFront : Component, IPress
{
    public void OnPress(Pointer pointer) => Node.ToFront();
}

public sealed class ItemSetSiblingIndex : ComesToFront;
