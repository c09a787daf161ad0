namespace Kestova.Camps;

/// <summary>What is to be painted on a flag, in its order. An answer names colours and places by turns: "green,left,red,right".</summary>
public sealed class C8_L13_V8_Problem
{
    public Question[] questions = [];
}

/// <summary>
/// Dip the brush, and paint the flags of "firstquiz". A flag counts when all of it is painted. <see cref="nextquiz"/> goes on with the points.
/// </summary>
public class C8_L13_V8 : CardQuizPart
{
    /// <summary>One for each flag; <see cref="QuizPart.questionNum"/> is the present one.</summary>
    public C8_L13_V8_Problem[] bigProblems = [];

    [NotStored] public int subQuestionNum = -1;

    /// <summary>Its children are called by the colours that it is dipped in.</summary>
    public Node? brush;
    public string brushColor = "";

    public Node? nextquiz;

    /// <summary>What is still to be painted.</summary>
    [NotStored] public List<string> answer = [];

    protected override int QuestionCount => bigProblems.Length;

    Question[] Flag => bigProblems[questionNum].questions;

    IEnumerable<(string Colour, string Piece)> Left => answer.Chunk(2).Select(pair => (pair[0], pair[1]));

    protected override bool? IsRight(Node choice) => Left.Any(left => left.Colour == brushColor) ? Left.Contains((brushColor, choice.Name)) : Left.Any(left => left.Colour == choice.Name);

    public int GetScore() => _score;

    public override IEnumerable<string> Lacks()
    {
        if (brush is null) yield return "a brush";
        if (nextquiz is null) yield return "nextquiz";
        if (Node.Child("firstquiz")?.Children.Count != bigProblems.Length) yield return "a flag in \"firstquiz\" for each of bigProblems";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (isStart && World.Pointer.IsDown) SetBrushPointerPosition(World.Pointer.Position);
    }

    public void SetBrushPointerPosition(Vector2 pos)
    {
        brush?.Show();
        brush?.PointAt(pos);
    }

    public override void StartQuiz()
    {
        (_score, questionNum, subQuestionNum, isStart) = (0, 0, -1, true);
        NextQuestion();
    }

    public override void NextQuestion()
    {
        if (++subQuestionNum < Flag.Length) Ask(questionNum);
        else NextFlag();
    }

    void NextFlag()
    {
        subQuestionNum = 0;
        if (questionNum + 1 < QuestionCount) Node["firstquiz"].Children.ShowOnly(questionNum + 1);
        Ask(questionNum + 1);
    }

    protected override void TellQuestion()
    {
        var question = Flag[subQuestionNum];
        answer = [.. question._answer.Split(',')];
        Narrate(question._questionText, question._questionAudio);
    }

    // The flags are done, and the part isn't.
    public override void FinishPart()
    {
        Close();
        isStart = false;
        _audioSource.Stop();
        Player.ShowDescText("");
        Node["firstquiz"].Hide();
        nextquiz!.Show();
    }

    public void OnColorTapped(Node btnColor)
    {
        brushColor = btnColor.Name;
        brush?.Children.ShowOnly(brush.Child(brushColor)?.Index ?? -1);
    }

    public void OnFlagPartTapped(Node flagPart)
    {
        if (!canClick) return;
        var pair = Enumerable.Range(0, answer.Count / 2).FirstOrDefault(i => (answer[2 * i], answer[2 * i + 1]) == (brushColor, flagPart.Name), -1);
        if (pair < 0)
        {
            Miss(flagPart);
            return;
        }
        _clickWrongCount = 0;
        flagPart.Child("right")?.Show();
        answer.RemoveRange(2 * pair, 2);
        if (answer.Count > 0) return;
        if (subQuestionNum + 1 == Flag.Length) Run(Fly());
        else NextQuestion();
    }

    Steps Fly()
    {
        Close();
        var mine = Round;
        brush?.Hide();
        Node["firstquiz"][questionNum]["done"].Show();
        yield return Narrate(Flag[^1]._extraQuestion, Flag[^1]._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    // After too many mistakes the rest of the flag stays white.
    void Miss(Node flagPart)
    {
        ShowWrongSign2(flagPart.Child("wrong"));
        Narrate(Flag[subQuestionNum]._wrongDescription, Flag[subQuestionNum]._wrongAudio);
        if (IsLost) NextFlag();
    }
}

/// <summary>The player's own button comes when the question is over.</summary>
public class C8_L13_V4() : AskedGrid(-1, 9, 2, 7, 15, 8, 10, 3, 0, 4, 14, 12, 11, 13, 6, 1, 5)
{
    protected override void OfferRepeat() => Buttons(false);

    protected override void Asked() => OfferRefresh();
}

/// <summary>
/// The second half of a quiz: it begins with the points of the flags that were painted before. With each question two places are there, and what is brought
/// shows its page of "pages".
/// </summary>
public class C8_L13_V8_dragquiz : KeepsThings
{
    public static readonly Vector2[] Berths = [new(-245, -20), new(500, -20)];

    public override Steps Init()
    {
        if (partType == Type.quiz) Buttons(false);
        StartQuiz();
        yield break;
    }

    public override void StartQuiz()
    {
        (isStart, _clickWrongCount, questionNum) = (true, 0, isTutorial ? 0 : -1);
        _score = Node.Above<C8_L13_V8>()?.GetScore() ?? 0;
        NextQuestion();
    }

    protected override void TellQuestion()
    {
        Node["pages"].Children.ShowOnly(-1);
        var right = Array.FindIndex(slotItemList, place => Current!._answer.EndsWith(place.Name, StringComparison.Ordinal));
        foreach (var place in slotItemList) place.Hide();
        foreach (var (i, at) in new[] { right, (right + 1 + questionNum % 3) % slotItemList.Length }.Zip(questionNum is 0 or 3 or 5 ? Berths : Berths.Reverse()))
        {
            slotItemList[i].Position = at;
            slotItemList[i].Show();
        }
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        Node["pages"][dragt.Name].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

public class C8_L13_V5() : GridThenCards(3);

/// <summary>Lies on a page that is told first and found later: the piece after it is only there when it's found, and never in a photo.</summary>
public sealed class OnlyWhenAsked : Component
{
    protected override void OnShown() => Node[0].Active = Node.Above<C8_L13_V5>() is { } album && album.sectionNo >= album.contentList.Length && Node.Above<Held>() is null;
}
