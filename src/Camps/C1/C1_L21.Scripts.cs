namespace Kestova.Camps;

/// <summary>The board comes while the picture still leaves, and its first section only shows what will be written.</summary>
public class C1_L21_V3 : BoardPart
{
    protected override int FirstWriting => 2;

    protected override (float Seconds, bool AtOnce) Opening => (.3f, true);

    public void LetGo(Node kite)
    {
        kite.TurnTo(-40, 2);
        kite.MoveTo(new Vector2(-900, 900), 2);
    }

    public override void Previous()
    {
        if (sectionNo == 1)
        {
            board!.Hide();
            study!.Show();
            study.LocalPosition = study.LocalPosition with { X = 0 };
        }
        base.Previous();
    }
}

/// <summary>Yes or no? Each question has its picture, and each answer its comment.</summary>
public class C1_L21_V4 : QuizPart
{
    /// <summary>What is said after the right and after the wrong answer to each question.</summary>
    public Card[] cards = [];

    /// <summary>Comes before every question.</summary>
    public Clip? clipPrefix;

    /// <summary>The right button for each question.</summary>
    public int[] answersList = [];

    public Node[] itemsList = [], yesNoBtns = [];

    public override IEnumerable<string> Lacks()
    {
        if (answersList.Length < problems.Length || itemsList.Length < problems.Length || cards.Length < problems.Length) yield return "an answer, a picture and a comment for each question";
        foreach (var lack in base.Lacks().Concat(yesNoBtns.Without("right", "wrong"))) yield return lack;
    }

    public override Steps EndTutorial()
    {
        yield return 1.5f;
        Ask(questionNum);
    }

    // Asked again, it isn't cut off by the comment on the answer before.
    public override void Refresh()
    {
        Buttons(false);
        Begin(CurrentRefresh());
    }

    protected override void TellQuestion()
    {
        foreach (var button in yesNoBtns) button["right"].Hide();
        itemsList.ShowOnly(questionNum);
        Begin(DisplayContent());
    }

    Steps DisplayContent()
    {
        var mine = Round;
        Player.ShowDescText(Current!._questionText ?? "");
        if (clipPrefix is not null) yield return Narrate(null, clipPrefix);
        if (mine == Round) Narrate(null, Current._questionAudio);
    }

    public void ClickItem(int btnIdx)
    {
        if (!canClick) return;
        var button = yesNoBtns[btnIdx];
        if (btnIdx == answersList[questionNum])
        {
            Close();
            button["right"].Show();
            Run(ClickRight());
        }
        else
        {
            ShowWrongSign(button["wrong"]);
            if (cards[questionNum] is { _wrongdescription: not (null or "") } card) Begin(Comment(card));
        }
    }

    Steps ClickRight()
    {
        var mine = Round;
        if (cards[questionNum] is { _rightdescription: not (null or "") } card) yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) NextQuestion();
    }

    Steps Comment(Card card)
    {
        var mine = Round;
        yield return .5f;
        // Meanwhile the right answer may have been found.
        if (mine == Round) Narrate(card._wrongdescription, card._wrongaudio);
    }
}

/// <summary>Of its node's two pictures the second one shows when the question is answered.</summary>
public sealed class OnceAnswered : Component
{
    protected override void OnShown() => OnFrame();

    protected override void OnFrame() => Node.Children.ShowOnly(Node.Above<C1_L21_V4>()!.yesNoBtns.Any(b => b["right"].Active) ? 1 : 0);
}

/// <summary>Touch what the line names: things are called by their nodes' names.</summary>
public class C1_L21_V8 : QuizPart
{
    public Node? wrongSign;

    public Node[] itemsList = [];

    /// <summary>What was found last.</summary>
    [NotStored] public Node? clickedItem;

    protected override IEnumerable<Node> Choices => itemsList;

    protected override bool IsAnswer(Node choice) => choice.Name == Current?._answer;

    public override void NextQuestion()
    {
        clickedItem?["right"].Hide();
        base.NextQuestion();
    }

    public void ClickItem(Node trans)
    {
        if (!canClick) return;
        if (IsAnswer(trans))
        {
            clickedItem = trans;
            trans["right"].Show();
            Run(CorrectAnswer());
        }
        else
        {
            WrongAnswer();
            wrongSign!.WorldPosition = trans.WorldPosition;
            ShowWrongSign(wrongSign);
        }
    }
}
