namespace Kestova.Camps;

/// <summary>Somebody is brought where the work is. Two places are seen at a time, and four people.</summary>
public class C6_L03_V4 : NamedDrags
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C6_L03_V4_DragItem, C6_L03_V4_DragSlot>(cardList, cards, dtype);

    public override void NextQuestion()
    {
        base.NextQuestion();
        ShowPlaces();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        ShowPlaces();
    }

    // What stands beside the right place: never the one that was right just before.
    static readonly int[] besides = [3, 2, 0, 1, 7, 6, 4, 5];

    // On which side the right place is.
    const string sides = "LRRLRLLR";

    protected override void OnStart()
    {
        ShowPlaces();
        base.OnStart();
    }

    void ShowPlaces()
    {
        var asked = Math.Clamp(questionNum, 0, problems.Length - 1);
        foreach (var (i, place) in Node["content"]["places"].Children.Index())
        {
            place.Active = i == asked || i == besides[asked];
            place.Child("right")?.Hide();
            var isLeft = i == asked == (sides[asked] == 'L');
            place.Position = new(isLeft ? -470 : 460, place.Position.Y);
        }
        Node["content"]["panel"].Children.ShowOnly(asked / 2);
        Node["content"]["people"].Children.ShowOnly(asked / 4);
    }
}

public class C6_L03_V4_DragItem : DragItemExtend;

public class C6_L03_V4_DragSlot : NamedSlot;

/// <summary>A wrong card makes no sound: the question is heard again.</summary>
public class C6_L03_V5_quiz : CardQuizPart
{
    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        yield return .7f;
        t.Child("right")?.Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return Narrate(null, Current?._questionAudio);
        if (mine == Round) WrongAnswer();
    }
}

public class C6_L03_V6 : GapQuizPart;

/// <summary>A photo for each question, and one try: the truth is told either way.</summary>
public class C6_L03_V7 : CardQuizPart
{
    public Picture? topImg;

    /// <summary>For each question its photo, and what is said after the right card.</summary>
    public Sprite?[] data = [];
    public Clip?[] right = [];
    public string[] rText = [];

    protected override void TellQuestion()
    {
        topImg?.Sprite = data[questionNum];
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t, rings: false);
        t.Child("right")?.Hide();
        yield return Narrate(rText[questionNum], right[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        yield return Narrate(Current?._wrongDescription, Current?._wrongAudio);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>
/// On the first board everybody wants two things, one after the other, and only the second one scores. On the second board everybody wants one.
/// What is said after a right drop is the question's _wrongDescription.
/// </summary>
public class C6_L03_V8 : CardDragPart
{
    const int Paired = 10;

    bool IsPaired => questionNum < Paired;

    public override IEnumerable<string> Lacks()
    {
        foreach (var panel in new[] { "ButtonPanel", "QuizPanel", "ButtonPanel1", "QuizPanel1" })
            if (Node.Child(panel) is null) yield return $"the child \"{panel}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        ShowBoard();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        ShowBoard();
    }

    void ShowBoard()
    {
        if (Current is null) return;
        foreach (var (board, isPaired) in new[] { ("", true), ("1", false) })
            Node["ButtonPanel" + board].Active = Node["QuizPanel" + board].Active = isPaired == IsPaired;
        var (number, row) = IsPaired ? ("", questionNum / 2) : ("1", questionNum - Paired);
        // Beside what this one needs lie two things more for the same job.
        foreach (var (i, frame) in Node["ButtonPanel" + number].Children.Index())
        {
            frame.Active = !IsPaired || i % Paired / 2 == row;
            frame[0].Show();
            frame[0].Get<DragItem>()?.GotoInitPos();
        }
        Node["QuizPanel" + number].Children.ShowOnly(row);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        yield return Narrate(Current?._wrongDescription, Current?._wrongAudio);
        if (mine != Round) yield break;
        if (IsPaired && questionNum % 2 == 0) NextQuestion();
        else Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        WrongAnswer();
        yield return Wait.Frame;
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    // Who can't find the first thing isn't asked for the second one.
    protected override void GiveUp()
    {
        if (IsPaired && questionNum % 2 == 0) questionNum++;
        base.GiveUp();
    }
}
