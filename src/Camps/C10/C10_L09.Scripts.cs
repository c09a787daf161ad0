namespace Kestova.Camps;

/// <summary>A plan for the day: each talk shows what is done, and halfway through its line at what time. Then the child says who does what.</summary>
public class C10_L09_V4 : TalkPart
{
    /// <summary>Takes over after the last talk.</summary>
    public Node? goQuiz;

    bool IsOver => goQuiz is { Active: true };

    public override IEnumerable<string> Lacks()
    {
        if (goQuiz is null) yield return "goQuiz";
        foreach (var lack in Node.Children.Take(talks.Length).Without("schedule").Concat(base.Lacks())) yield return lack;
    }

    public override Steps PlayTalk(int order)
    {
        var (talk, mouth, schedule) = (talks[order], Node[order].Child("mouth"), Node[order]["schedule"]);
        var half = talk.clipList[0]!.Length / 2;
        mouth?.Show();
        schedule["time_bg"].Hide();
        schedule["action_bg"].Show();
        Narrate(talk.contentList[0], talk.clipList[0]);
        yield return half;
        schedule["time_bg"].Show();
        yield return half;
        mouth?.Hide();
        if (talk.keepPlaying) Next();
        else Buttons(true);
    }

    public override void Leaf(int by)
    {
        if (!IsOver) base.Leaf(by);
    }

    public override void FinishPart() => goQuiz!.Show();
}

/// <summary>Child i has the answers to question i: first who, then, in "actions", what. The answer names both: "Pip,is going to sing."</summary>
public class C10_L09_V4_quiz : CardQuizPart
{
    /// <summary>What the question wants, and the sentence so far.</summary>
    [NotStored] public string _qSubject = "", _qAction = "", _qAnswer = "";

    Node Panel => Node[questionNum];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(Node.Children.Take(problems.Length).Without("actions"));

    protected override void TellQuestion()
    {
        Node.Children.Take(problems.Length).ShowOnly(questionNum);
        (_qSubject, _qAction) = Current!._answer.Split(',') is [var who, var what] ? (who, what) : (Current._answer, "");
        _qAnswer = "";
        Buttons(false);
        base.TellQuestion();
    }

    static string TextOf(Node btn) => btn["text"].Get<Label>()!.Text;

    public void OnSubjectClick(Node btn)
    {
        if (!canClick || _qAnswer != "") return;
        if (btn.Name != _qSubject)
        {
            Run(ClickWrong(btn));
            return;
        }
        _qAnswer = TextOf(btn);
        Player.ShowDescText(_qAnswer);
        btn.Child("right")?.Show();
        Panel["actions"].Show();
    }

    public void OnActionClick(Node btn)
    {
        if (!canClick) return;
        if (btn.Name != _qAction)
        {
            Run(ClickWrong(btn));
            return;
        }
        _qAnswer += " " + TextOf(btn);
        btn.Child("right")?.Show();
        Run(OnQuestionPassed());
    }

    public Steps OnQuestionPassed()
    {
        Close();
        var mine = Round;
        yield return Say(_qAnswer);
        // What happens is seen to its end.
        yield return 3;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>
/// Opposites are told; then a word at the left is taken, and its opposite at the right.
/// Both are called the same, and so is what shows when they have met.
/// </summary>
public class C10_L09_V8 : IntroGroup
{
    const float Seconds = 3;

    // Texts are as large as on a canvas of this width.
    const float Canvas = 960;

    /// <summary>Pairs that are still to be found.</summary>
    public int _wordCount = 9;

    /// <summary>The word at the left that waits for its opposite.</summary>
    public string _wordTapped = "";

    /// <summary>What is said when the words come.</summary>
    public string quizText = "";

    /// <summary>What a word looks like when it is taken.</summary>
    public Color selected = "#FFE27A";

    bool isGlad;

    Node Quiz => Node["quiz"];

    Node Left => Quiz["grid"]["left"];
    Node Right => Quiz["grid"]["right"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("quiz")?.Child("grid") is not { } grid || grid.Child("left") is null || grid.Child("right") is null)
        {
            yield return "a \"quiz\" with a \"grid\" of words, \"left\" and \"right\"";
            yield break;
        }
        if (Left.Children.Count != _wordCount || Right.Children.Count != _wordCount) yield return $"{_wordCount} pairs of words";
        foreach (var word in Left.Children)
            if (Quiz.Child(word.Name) is null) yield return $"something for \"{word.Name}\" in \"quiz\"";
        foreach (var lack in Left.Children.Concat(Right.Children).Without("mask").Concat(base.Lacks())) yield return lack;
    }

    protected override void OnStart()
    {
        var size = (IsTablet ? 36 : World.Screen.Height > 992 ? 26 : 20) * World.Width / Canvas;
        foreach (var label in Quiz.AllBelow<Label>()) label.FontSize = size;
        base.OnStart();
    }

    public override void Next()
    {
        if (idx >= data.Length - 1)
        {
            data[^1].obj?.Hide();
            Buttons(false);
            Say(quizText);
            Quiz.Show();
            EnableQuizLeft();
        }
        else base.Next();
    }

    public void EnableQuizLeft()
    {
        _wordTapped = "";
        Open(Left, true);
        Open(Right, false);
    }

    public void EnableQuizRight()
    {
        Open(Left, false);
        Open(Right, true);
    }

    static void Open(Node words, bool isOpen)
    {
        foreach (var word in words.Children)
        {
            word.Get<Button>()!.Interactable = isOpen;
            word["mask"].Active = !isOpen;
        }
    }

    public void OnWordTapped(Node btn)
    {
        if (isGlad) return;
        if (_wordTapped == "")
        {
            _wordTapped = btn.Name;
            btn.Get<Shape>()!.Color = selected;
            EnableQuizRight();
            btn["mask"].Hide();
            return;
        }
        if (btn.Name != _wordTapped) return;
        isGlad = true;
        Left[_wordTapped].Hide();
        Right[_wordTapped].Hide();
        var reward = Quiz[_wordTapped];
        reward.Show();
        Player.PlayRightClickClip();
        After(Seconds, () =>
        {
            isGlad = false;
            reward.Hide();
            if (--_wordCount == 0) FinishPart();
            else EnableQuizLeft();
        });
    }
}

/// <summary>Three words at the left and their opposites at the right are there at a time.</summary>
public sealed class ThreePairs : Component
{
    const int AtOnce = 3;

    int round;

    protected override void OnFrame()
    {
        var (left, right) = (Node["left"].Children, Node["right"].Children);
        if (left.Any(word => word.Active) || round * AtOnce >= left.Count) return;
        for (var i = 0; i < AtOnce; i++)
        {
            // The three have not been told one after the other.
            var pair = i * AtOnce + (round + 1) % AtOnce;
            Place(left[pair], i);
            Place(right[pair], (i + 1 + round % 2) % AtOnce);
        }
        round++;
    }

    static void Place(Node word, int row)
    {
        word.LocalPosition = new(0, (1 - row) * 262);
        word.Show();
    }
}

/// <summary>Shows a word, later its opposite, and then both go to their places.</summary>
public class OppositeWord : Component
{
    const float Way = .5f;

    public string textLeft = "", textRight = "";

    /// <summary>Seconds from the beginning.</summary>
    public float timeDelayedRight = 6, timeDelayedMove = 8;

    public Label? tmpLeft, tmpRight;

    protected override void OnStart()
    {
        ShowLeft();
        After(timeDelayedRight, ShowRight);
        After(timeDelayedMove, MoveWords);
    }

    public void ShowLeft()
    {
        tmpLeft?.Text = textLeft;
        Node["left"].Show();
    }

    public void ShowRight()
    {
        tmpRight?.Text = textRight;
        Node["right"].Show();
        Node["left"].MoveTo(Node["LeftTargetPos"], Way);
    }

    public void MoveWords()
    {
        Node["left"].MoveTo(Node["LeftTargetPos"], Way);
        Node["right"].MoveTo(Node["RightTargetPos"], Way);
    }
}

public class C10_L09_V9 : GapCards;

/// <summary>
/// A tale in one large picture, "BG": for each frame the view goes where it happens, and its friends, a child of "acts", are there only then.
/// </summary>
public class C10_L09_V1 : IntroModel
{
    /// <summary>A view for each frame. The first one is only for who comes back.</summary>
    public NextState[] state = [];

    protected Node Picture => Node["BG"];

    protected override Node? Section => Picture.Child("acts")?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null) yield return "a child \"BG\"";
        if (state.Length < frames.Length) yield return "a view for each frame";
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public virtual void SetState(int index) => state[index].Show(Picture);

    // Also on the way back: nobody would see who speaks.
    protected override void BeginSection()
    {
        SetState(sectionNo);
        base.BeginSection();
    }
}

/// <summary>The ship is small at first, and with each word it is nearer.</summary>
public class C10_L09_V7 : C10_L08_V8
{
    public override void NextQuestion()
    {
        base.NextQuestion();
        if (_questionNum >= _questionCount) return;
        m_ship!.ScaleTo(.65f + _questionNum * .07f, 1);
        m_ship.MoveLocalTo(shipTargetPos!.LocalPosition - new Vector2(0, _questionNum * 10), 1);
    }
}

/// <summary>Who speaks stands in the light. A question is asked until it is answered.</summary>
public class C10_L09_V2 : IntroNextSelectPart
{
    /// <summary>For each talk something whose child "right" lights up.</summary>
    public Node[] talkItems = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(talkItems.Without("right"));

    public void ShowTalkItem(bool show)
    {
        foreach (var item in talkItems) item["right"].Hide();
        if (show && sectionNo < talkItems.Length) talkItems[sectionNo]["right"].Show();
    }

    public override Steps PlayTalk(int order)
    {
        ShowTalkItem(true);
        return base.PlayTalk(order);
    }

    public override void NextQuestion()
    {
        ShowTalkItem(false);
        base.NextQuestion();
    }

    protected override Steps ClickedRight(Node btn)
    {
        btn.Child("right")?.Show();
        yield return 1;
        btn.Child("right")?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return Run(Answer(0, .5f));
        btn.Child("wrong")?.Hide();
        Missed();
    }

    protected override void Missed()
    {
        Begin(CurrentQuestion());
        // Who knows it now needn't hear it again.
        canClick = true;
    }
}

/// <summary>Several buttons may be right: "0,1". Each says something of its own, and after a wrong one the question comes again.</summary>
public class C10_L09_V5 : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    public override void OnButtonClick(Node btn)
    {
        if (canClick && Current is { } question) Reply(question._answer.Split(',').Contains(btn.Name) ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected override void Missed() => Begin(CurrentQuestion());
}
