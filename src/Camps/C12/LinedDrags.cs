namespace Kestova.Camps;

/// <summary>
/// Questions of several lines, answered by a drag. The answer ends with the place: "Yes, I have.,friend". Without one the page is only told.
/// "QuizPanel" has a child for each question, and "EndFrame" shows in the end.
/// </summary>
public abstract class LinedDrags : CardDragPart
{
    public BigQuestion[] bigProblems = [];

    protected BigQuestion? Big => bigProblems.ElementAtOrDefault(questionNum);

    protected bool IsTold => Big?._answer == "";

    protected override int QuestionCount => bigProblems.Length;

    public override IEnumerable<string> Lacks()
    {
        if (bigProblems.Length == 0) yield return "bigProblems";
        if (Node.Child("QuizPanel") is { } quiz && quiz.Children.Count < bigProblems.Length) yield return "a child of \"QuizPanel\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void SplitAnswer()
    {
        if (Big is null || Big._answer.LastIndexOf(',') is not (> 0 and var comma)) return;
        qstr = [Big._answer[..comma], Big._answer[(comma + 1)..]];
        (dragname, dropname) = (qstr[0], qstr[1]);
    }

    protected override void TellQuestion()
    {
        canClick = false;
        Buttons(false);
        Begin(CurrentQuestion());
    }

    protected virtual void UpdateQuestion()
    {
        Node.Child("ButtonPanel")?.Active = !IsTold;
        Node.Child("QuizPanel")?.Show();
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
    }

    public override void PreviousQuestion() => Ask(Math.Max(0, questionNum - 1));

    public override Steps CurrentRefresh() => CurrentQuestion();

    public override void FinishPart()
    {
        Close();
        Begin(ShowEndFrame());
    }

    public virtual Steps ShowEndFrame()
    {
        Player.ShowDescText("");
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        End();
    }

    void End() => base.FinishPart();
}

/// <summary>Wrong drops damage a ship. Its "images" show how it looks after each of them, and the last one sinks it.</summary>
public abstract class ShipDrags : LinedDrags
{
    const string Lost = "You sank the ship! Please try again.";

    /// <summary>Wrong drops since the beginning, over all questions.</summary>
    [NotStored] public int totalWrongCount;

    Node Ship => Node["Ship"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Ship") is not { } ship || ship.Child("buttons") is null || ship.Child("images")?.Children.Count <= wrongMaxCount)
            yield return "a \"Ship\" with \"buttons\", and \"images\" for all its damage";
        if (countStartPos is null || counterTargetPos is null) yield return "the places from which and to which it sails";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        InitShip();
        yield return 1.5f;
        StartQuiz();
    }

    public virtual void InitShip()
    {
        Ship.Show();
        Ship.LocalPosition = countStartPos!.LocalPosition;
        Ship.MoveLocalTo(counterTargetPos!.LocalPosition, 1.5f);
    }

    public override Steps CurrentQuestion()
    {
        Player.ShowDescText("");
        UpdateQuestion();
        yield return Narrate(Big!._questionText.FirstOrDefault(), Big._questionAudio.FirstOrDefault());
        if (!IsTold) canClick = true;
        else if (Big._questionText.Length > 0) Player.ControlNextPanel(false, true, false);
        else NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        Begin(GoOn(Node.Child("QuizPanel")?.Child(questionNum)?.Child("right")));
        yield break;
    }

    // What was dropped is looked at for a moment, and what it brings a little longer.
    Steps GoOn(Node? brings)
    {
        brings?.Show();
        if (Big is { _replayText: [var reply, ..] } told)
        {
            yield return Narrate(reply, told._replayAudio[0]);
            yield return .6f;
        }
        else yield return brings is null ? 1 : 2.2f;
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        t.Child("wrong")?.Show();
        Player.PlayWrongClickClip();
        Ship["images"].Children.ShowOnly(++totalWrongCount);
        yield return .5f;
        t.Child("wrong")?.Hide();
        if (wrongMaxCount > 0 && totalWrongCount >= wrongMaxCount) Sink();
        else if (mine == Round) canClick = true;
    }

    void Sink()
    {
        Close();
        Player.Asking.GoOn();
        Node["QuizPanel"].Hide();
        Node.Child("ButtonPanel")?.Hide();
        Ship.ScaleTo(1.5f, 1);
        Ship.MoveLocalTo(Vector2.Zero, 1).Then(() =>
        {
            Ship["buttons"].Show();
            Say(Lost);
        });
    }

    /// <summary>This part again, or the whole lesson.</summary>
    public void OnRetryClick(int quiz)
    {
        if (quiz == 1) Player.ReplayQuiz();
        else Player.ReplayLesson();
    }
}

/// <summary>A line on board, what is seen with it, and which card goes where: "twice,book". Without an answer somebody only says it. The last text is said about the right one.</summary>
sealed record OnBoard(string Who, string Line, string Answer, Node Seen, string? Reply = null);

static class LinedDragScenes
{
    public static BigQuestion Asked(string who, string[] lines, string answer, params IReadOnlyList<(string Who, string Line)> replies) => new()
    {
        _questionText = lines,
        _questionAudio = Spoken(lines, who),
        _answer = answer,
        _replayText = [.. replies.Select(r => r.Line)],
        _replayAudio = [.. replies.Select(r => Spoken(r.Line, r.Who))],
    };

    /// <summary>The ship on the left, and everything else beside it. Ten mistakes sink it.</summary>
    public static Node Sails(this ShipDrags part, Place place, Sprite cargo, IEnumerable<IPiece?> things, params IReadOnlyList<OnBoard> pages)
    {
        const int mistakes = 10;
        const float x = -650, y = 40;
        part.wrongMaxCount = mistakes;
        part.bigProblems = [.. pages.Select(p => Asked(p.Who, [p.Line], p.Answer, p.Reply is null ? [] : [(p.Who, p.Reply)]))];
        (part.countStartPos, part.counterTargetPos) = (Group("from", -1500, y, 0, 0), Group("to", x, y, 0, 0));
        var ship = Later(Group("Ship", x, y, 560, 560,
            Group("images", 0, 0, 0, 0, Enumerable.Range(0, mistakes + 1).Select(hits => hits == 0 ? Look(0) : Later(Look(hits)))),
            Later("buttons", AsOne(
                TextButton("again", "Once more", -190, -190, 340, 100, Color.Green).Calls(part.OnRetryClick, 1),
                TextButton("lesson", "Whole lesson", 190, -190, 360, 100, Color.Blue).Calls(part.OnRetryClick, 0)))));
        return On(place, Scene(part,
        [
            part.countStartPos,
            part.counterTargetPos,
            Later("QuizPanel", AsOne(pages.Select(p => Later(p.Seen)))),
            .. things,
            ship,
        ]));

        Node Look(int hits) => Pic($"sinking ship {hits} {cargo.Name}", 0, 0, 540);
    }
}
