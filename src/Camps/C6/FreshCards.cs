namespace Kestova.Camps;

/// <summary>
/// Every question comes with a picture and with fresh cards, copies of those that wait in a panel. Who is right hears the whole sentence, and then its reply.
/// </summary>
public abstract class FreshCards : CardDragPart
{
    /// <summary>For each question what is said after it.</summary>
    public Clip?[] rightAudio = [];
    public string[] rightText = [];

    /// <summary>For each question the sentence that is complete now.</summary>
    public string[] sentences = [];

    /// <summary>For each question its picture.</summary>
    public Node[] img = [];

    /// <summary>Where cards wait, and where their copies come.</summary>
    protected abstract (Node? From, Node? To)[] Panels { get; }

    protected virtual bool IsDealt(int card) => true;

    public override IEnumerable<string> Lacks()
    {
        if (Panels.Any(p => p.From is null || p.To is null)) yield return "panels with cards, and a place for their copies";
        if (img.Length < problems.Length || rightAudio.Length < problems.Length) yield return "a picture in img and a clip in rightAudio for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        if (partType == Type.quiz) PlaceCounter();
        StartQuiz();
        yield return Wait.Frame;
    }

    protected override void TellQuestion()
    {
        // The words lie in another order each time.
        Node[] cards = [.. Panels.SelectMany(panel => panel.From!.Children)], dealt = [.. cards.Where((_, i) => IsDealt(i))];
        var right = cards[Array.FindIndex(dragItems, word => problems[questionNum]._answer.StartsWith($"{word._identifier},", StringComparison.Ordinal))];
        float[] places = [.. cards.Select(card => card.Position.X).Distinct().Order()];
        foreach (var (card, x) in Among(right, questionNum, [.. dealt.Where(card => card != right)]).Zip(places)) card.Position = card.Position with { X = x };
        img.ShowOnly(questionNum);
        img[questionNum].Child("sentence")?.Opacity = 1;
        foreach (var old in Panels.SelectMany(p => p.To!.Children)) old.Hide();
        foreach (var word in slotItemList.SelectMany(gap => gap.Children)) word.Hide();
        dragItemList = [.. Panels.SelectMany(p => p.From!.Children.ToArray().Select(card => card.Copy(p.To!)))];
        UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
        for (var i = 0; i < dragItemList.Length; i++) dragItemList[i].Active = IsDealt(i);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, question) = (Round, questionNum);
        t.Child("right")?.Show();
        Scores();
        // It stands in the picture already.
        if (question < sentences.Length)
        {
            var told = Spoken(sentences[question]);
            Narrate(null, told);
            Player.ControlDescPanel(false);
            yield return told;
        }
        else yield return 1;
        img[question].Child("sentence")?.Opacity = 0;
        yield return Narrate(rightText.ElementAtOrDefault(question), rightAudio[question]);
        yield return Run(More(question));
        if (mine == Round) NextQuestion();
    }

    protected virtual void Scores() { }

    /// <summary>What else is said after a question.</summary>
    protected virtual Steps More(int question)
    {
        yield break;
    }
}
