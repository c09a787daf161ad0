namespace Kestova.Camps;

/// <summary>Each question has a picture, and a card that belongs there: entry q of dragItems, which tells more about it. Nothing is scored.</summary>
public abstract class PicturedDrag : CardDragPart
{
    /// <summary>For each question its picture.</summary>
    public Node[] img = [];

    /// <summary>Holds whatever right cards have left in the places; it is gone with the next question.</summary>
    public Node? textPanel;

    /// <summary>So long a right card is looked at before more is said.</summary>
    protected virtual float Rest => 0;

    public override IEnumerable<string> Lacks()
    {
        if (img.Length < problems.Length || dragItems.Length < problems.Length) yield return "a picture in img and a card in dragItems for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        StartQuiz();
        yield return Wait.Frame;
    }

    protected override void TellQuestion()
    {
        img.ShowOnly(questionNum);
        foreach (var text in textPanel?.Children ?? []) text.Hide();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        // Another card mustn't count while this one is praised.
        Close();
        var (mine, card) = (Round, dragItems[questionNum]);
        t.Child("right")?.Show();
        yield return Rest;
        if (card._rightaudio is not null) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Round) NextQuestion();
    }
}
