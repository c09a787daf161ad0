namespace Kestova.Camps;

// Quizzes on cards, of which one or two are right.

/// <summary>The two cards of a question that is only shown.</summary>
public class C4_L01_V4_Data
{
    public Node? firstObj, secondObj;
}

/// <summary>The first questions are shown with their two cards; those after them are for the child.</summary>
public class C4_L01_V4 : TwoTapPart
{
    public C4_L01_V4_Data[] data = [];

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        Begin(PContent());
        yield return Wait.Frame;
    }

    Steps PContent()
    {
        var (question, pair) = (problems[questionNum], data[questionNum]);
        Mark(false);
        Narrate(question._questionText, question._questionAudio);
        pair.firstObj?.Child("right")?.Show();
        yield return 2;
        pair.secondObj?.Child("right")?.Show();
        yield return Math.Max(0, (question._questionAudio?.Length ?? 0) - 2);
        Mark(false);
        Buttons(true);
    }

    void Mark(bool isRight)
    {
        foreach (var card in data.SelectMany(d => new[] { d.firstObj, d.secondObj }))
            if (card?.Child("right") is { } mark) mark.Active = isRight;
    }

    public override void Next()
    {
        if (isStart)
        {
            base.Next();
            return;
        }
        if (questionNum + 1 < data.Length) Show(questionNum + 1);
        else
        {
            Buttons(false);
            Begin(Init());
        }
    }

    public override void Previous()
    {
        if (isStart) base.Previous();
        else Show(Math.Max(0, questionNum - 1));
    }

    public override void Refresh()
    {
        if (isStart) base.Refresh();
        else Show(questionNum);
    }

    void Show(int question)
    {
        Buttons(false);
        questionNum = question;
        Begin(PContent());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        NextQuestion();
    }
}

/// <summary>Fifty cards, called "01" to "50".</summary>
public class C4_L02_V8 : TwoTapPart
{
    protected override int CardsNeeded => 50;

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < 50; i++) cards[i]._identifier = $"{i + 1:00}";
    }
}

/// <summary>A hundred cards, called "1" to "100"; that is also what stands on them.</summary>
public class C4_L07_V4 : TwoTapPart
{
    protected override int CardsNeeded => 100;

    protected override void OnStart()
    {
        for (var i = 0; i < 100; i++)
        {
            cards[i]._identifier = $"{i + 1}";
            if (cardTransList[i][1].Below<Label>() is { } label) label.Text = $"{i + 1}";
        }
        base.OnStart();
    }
}

/// <summary>From the sixth question on there are other cards.</summary>
public class C4_L04_V8 : TwoTapPart
{
    public Node? obj_1, obj_2;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= 5);
        base.TellQuestion();
    }
}

public class C4_L09_V8 : CardQuizPart
{
    public Node? obj_1, obj_2;

    /// <summary>The first question with the second cards.</summary>
    protected virtual int SecondFrom => 5;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= SecondFrom);
        base.TellQuestion();
    }
}

/// <summary>Nineteen questions on the first cards, and the marks stay.</summary>
public class C4_L07_V5 : C4_L09_V8
{
    /// <summary>All wrong taps.</summary>
    public int wrongcount;

    protected override int SecondFrom => 19;
    protected override bool KeepsMarks => true;

    public override Steps ClickWrong(Node t)
    {
        wrongcount++;
        return base.ClickWrong(t);
    }
}

/// <summary>Each right answer uncovers a picture of the same name.</summary>
public class C4_L06_V7 : CardQuizPart
{
    public string initStr = "";
    public Clip? initAudio;

    /// <summary>What the pointer looks like meanwhile.</summary>
    public Sprite? cursorTexture;
    public Vector2 hotSpot;

    public Node[] answer_list = [];

    Node? pointer;

    protected override void OnStart()
    {
        pointer = PointerPicture.Over(Node, cursorTexture, hotSpot);
        base.OnStart();
    }

    public override Steps EndTutorial()
    {
        yield return Narrate(initStr, initAudio, cut: false);
        Run(Init());
    }

    public override Steps ClickedRight(Node t)
    {
        foreach (var picture in answer_list.Where(p => p.Name == t.Get<CardIdentifier>()!._identifier)) picture.Show();
        return base.ClickedRight(t);
    }

    public override void FinishPart()
    {
        pointer?.Hide();
        base.FinishPart();
    }
}

/// <summary>Something moves with each right answer, and then its card goes. The motion for question k waits for "b_state" k.</summary>
public class C4_L07_V8 : CardQuizPart
{
    public Animator? b_anim;

    protected override void OnStart()
    {
        // Otherwise it would take the first question for the state that it is in.
        b_anim?.Set("b_state", -1);
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, question) = (Round, questionNum);
        t.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        else Player.PlayRightClickClip();
        if (mine == Round) Run(CorrectAnswer());
        b_anim?.Set("b_state", question);
        yield return 1;
        t.Child("right")?.Hide();
        yield return 2;
        b_anim?.Set("b_state", -1);
        t.Hide();
    }
}

/// <summary>A wrong card says what it is, and then the question comes again.</summary>
public class C4_L09_V7 : CardQuizPart
{
    // Of two quick taps only the second one is answered.
    public override Steps ClickWrong(Node t)
    {
        Begin(Holding(AskAnew(t)));
        yield break;
    }

    Steps AskAnew(Node t)
    {
        var (mine, card) = (Round, t.Get<CardIdentifier>());
        // The card's own words take the place of the question's.
        if (card?._wrongaudio is null) ShowWrongSign(t.Child("wrong"));
        else ShowWrongSign2(t.Child("wrong"));
        yield return 1;
        if (mine != Round) yield break;
        if (card?._wrongaudio is not null) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine != Round) yield break;
        WrongAnswer();
        // After too many mistakes it is another one, which has been told already.
        if (card?._wrongaudio is not null && mine == Round) yield return Run(CurrentQuestion());
    }
}
