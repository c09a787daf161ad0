namespace Kestova.Lessons;

/// <summary>
/// Each page has a picture and word cards, of which the child builds a sentence. Every tap brings the next word, also a wrong one.
/// There is a question for each word: its number among the cards is the second text, and "1" marks the last word, whose clip is the whole sentence.
/// </summary>
public class BuiltByTaps : CardQuizPart
{
    internal const string Last = "1";

    public Node[] objarray = [], cardObjarray = [];

    /// <summary>The sentence as far as it is built.</summary>
    public Label? _proanswer;

    [NotStored] public int curPage = -1;

    bool IsLast => Current?._questionText == Last;

    protected internal override bool? IsRight(Node choice) => choice.Get<CardIdentifier>() is { _identifier: var word } ? word == Current?._answer : null;

    public override IEnumerable<string> Lacks()
    {
        var pages = problems.Count(p => p._questionText == Last);
        if (problems.LastOrDefault()?._questionText != Last) yield return "the end of its last sentence";
        if (_proanswer is null || objarray.Length < pages || cardObjarray.Length < pages)
            yield return "a picture and cards for each sentence, and a text to build it in";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void StartQuiz()
    {
        curPage = -1;
        base.StartQuiz();
    }

    public override void NextQuestion()
    {
        curPage++;
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        objarray.ShowOnly(curPage);
        cardObjarray.ShowOnly(curPage);
        _proanswer!.Text = "";
        // The clip of a last word is the sentence, which is written already.
        Narrate(IsLast ? "" : Current!._questionText, Current!._questionAudio);
        if (Current._extraAudio is not null) Run(ExtraQuestion());
    }

    /// <summary>What becomes of a card whose word stands in the sentence.</summary>
    protected virtual void Take(Node card) => card.Hide();

    Steps Add(Node card)
    {
        _proanswer!.Text += Current!._answer;
        Take(card);
        if (IsLast)
        {
            Close();
            var mine = Round;
            // What the sentence says.
            objarray[curPage].Child("then")?.Show();
            yield return Narrate(null, Current._questionAudio);
            if (mine == Round) Run(CorrectAnswer());
            yield break;
        }
        objarray[curPage].Hears(Current._answer, ++questionNum);
        canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        canClick = false;
        return Add(t);
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        if (mine != Round) yield break;
        yield return Run(Add(cardTransList[int.Parse(Current!._extraQuestion!)]));
        if (mine == Round) WrongAnswer();
    }

    // A sentence is left as a whole.
    protected override void GiveUp()
    {
        questionNum = Array.FindIndex(problems, questionNum, p => p._questionText == Last);
        base.GiveUp();
    }
}
