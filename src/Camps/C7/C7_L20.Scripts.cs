namespace Kestova.Camps;

/// <summary>The cards that answer a question together.</summary>
public sealed class C7_L20_V7_Data
{
    public Node[] q_trans = [];
}

/// <summary>Several cards answer a question, in any order, and keep their marks. When all are found, the next picture comes.</summary>
public class C7_L20_V7 : CardQuizPart
{
    /// <summary>Said before the first question.</summary>
    public string initStr = "";
    public Clip? clip;

    public C7_L20_V7_Data[] data = [];

    /// <summary>Holds a picture for each question.</summary>
    public Node? img;

    protected override bool KeepsMarks => true;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length || img?.Children.Count != problems.Length) yield return "an entry in data and a picture in img for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        yield return Narrate(initStr, clip);
        StartQuiz();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        Log.Info(card._identifier);
        currentCard = card;
        if (Current!._answer.Names(card._identifier)) Run(ClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        if (!isEnd()) yield break;
        if (questionNum + 1 < problems.Length) img!.Children.ShowOnly(questionNum + 1);
        yield return Run(CorrectAnswer());
    }

    public bool isEnd() => data[questionNum].q_trans.All(card => card["right"].Active);
}

/// <summary>What is said about a right and about a wrong answer.</summary>
public sealed class C7_L20_V8_Data
{
    public string rightStr = "", wrongStr = "";
    public Clip? rightClip, wrongClip;
}

/// <summary>One try a question: the reply tells the answer, and the next question comes.</summary>
public class C7_L20_V8 : CardQuizPart
{
    public C7_L20_V8_Data[] data = [];

    /// <summary>Holds a picture for each question.</summary>
    public Node? img;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length || img?.Children.Count != problems.Length) yield return "an entry in data and a picture in img for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        img!.Children.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        // What was the answer happens in the picture.
        img!.Child(questionNum)?.Child("then")?.Show();
        yield return Narrate(data[questionNum].rightStr, data[questionNum].rightClip);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    // A second tap while the answer is told would cost the next question.
    public override Steps ClickWrong(Node t)
    {
        Close();
        var (mine, right) = (Round, GetCardTransform(cardTransList, Current!._answer));
        Player.PlayWrongClickClip();
        t["wrong"].Pulse();
        yield return 1;
        right.Mark(true);
        yield return Narrate(data[questionNum].wrongStr, data[questionNum].wrongClip);
        right.Mark(false);
        if (mine == Round) WrongAnswer();
    }

    public override void WrongAnswer() => NextQuestion();
}
