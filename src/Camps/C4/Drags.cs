namespace Kestova.Camps;

// Cards that are dragged to their places.

/// <summary>Somebody drives from stop to stop while a line is told, and in the quiz to where each answer belongs.</summary>
public class C4_L03_V2 : CardDragPart
{
    public Node? ambulance, initPos;

    /// <summary>Its stops, first one for each line that is only told.</summary>
    public Node[] targets = [];

    /// <summary>How many questions are only told.</summary>
    public int dragNum;

    /// <summary>For each question after them, the stop to which its answer leads.</summary>
    public int[] answerIdxs = [];

    /// <summary>So long it drives there.</summary>
    public float driveSeconds;

    /// <summary>Who was looked for shows with the last answer.</summary>
    public Node? found;

    /// <summary>Where the last right answer led.</summary>
    [NotStored] public Node? previousTarget;

    bool isAsking;

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = 0;
        Next();
    }

    public override void Next()
    {
        if (isAsking) base.Next();
        else if (questionNum < dragNum) Drive(questionNum);
        else
        {
            Buttons(false);
            isAsking = true;
            ambulance!.GoTo(initPos, 0);
            questionNum--;
            NextQuestion();
        }
    }

    // When a trip is over, the number is that of the next one.
    public override void Previous()
    {
        if (isAsking) base.Previous();
        else Drive(questionNum - 2);
    }

    public override void Refresh()
    {
        if (isAsking) base.Refresh();
        else Drive(questionNum - 1);
    }

    void Drive(int stop)
    {
        Buttons(false);
        questionNum = Math.Max(0, stop);
        Begin(PlayAmbulance());
    }

    Steps PlayAmbulance()
    {
        var clip = Current?._questionAudio;
        ambulance!.GoTo(targets[questionNum], clip?.Length ?? 0);
        yield return Narrate(Current?._questionText, clip);
        Buttons(true);
        questionNum++;
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        previousTarget = targets[answerIdxs[questionNum - dragNum]];
        ambulance!.GoTo(previousTarget, driveSeconds);
        if (questionNum == problems.Length - 1) found?.Show();
        Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        ambulance!.GoTo(previousTarget ?? initPos, 0);
        return base.ClickWrong(t);
    }
}

/// <summary>A red line joins each card with its place.</summary>
public class C4_L03_V7 : CardDragPart
{
    /// <summary>The last one.</summary>
    [NotStored] public Line? ui_Line;

    public C4_L03_V7() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        Run(CorrectAnswer());
        dropt.ThrowStars();
        // By then the card is home again.
        yield return Wait.Frame;
        if (dragt.Child("right") is { } mark)
        {
            ui_Line = mark.Need<Line>();
            (ui_Line.Thickness, ui_Line.Color, ui_Line.Touchable) = (10, new Color(255, 0, 0), false);
            mark.Show();
            ui_Line.Points = [mark.FromWorld(dragt.Middle), mark.FromWorld(dropt.Middle)];
        }
        yield return 1;
    }
}

/// <summary>Somebody walks from place to place while the first lines are told. In the quiz each card fills its place.</summary>
public class C4_L04_V2 : CardDragPart
{
    /// <summary>The last question that is only told.</summary>
    public int introEndNum;

    public Node? henry, initPos;

    /// <summary>A place for each of them.</summary>
    public Node[] t_targets = [];

    public C4_L04_V2() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    protected override bool HasPointer => false;

    public override Steps StartTutorial()
    {
        for (var i = 0; i <= introEndNum; i++)
        {
            yield return 1;
            var (question, place) = (problems[questionNum], t_targets[i]);
            henry!.MoveTo(place, question._questionAudio?.Length ?? 0).Then(() => henry.MoveUnder(place, keepPlace: true));
            yield return Narrate(question._questionText, question._questionAudio);
            questionNum++;
        }
        yield return 1;
        henry!.GoTo(initPos, 1);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        Run(Init());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum--;
        NextQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        dragt.Child("right")?.Show();
        dragt.FillSlot(dropt);
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>From the sixth question on it plays somewhere else.</summary>
public class C4_L04_V3 : CardDragPart
{
    public Node? sc_1, sc_2;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(sc_1, sc_2, questionNum >= 5);
        base.TellQuestion();
    }
}

/// <summary>The first three answers are tapped; the places for the others come after them.</summary>
public class C4_L06_V8 : CardDragPart
{
    protected override void OnStart()
    {
        base.OnStart();
        dragItemList.Equip(dragItems, OnCardClick);
    }

    protected override void TellQuestion()
    {
        foreach (var slot in slotItemList) slot.Active = questionNum > 2;
        base.TellQuestion();
    }

    public void OnCardClick(CardIdentifier card)
    {
        if (canClick && questionNum <= 2) Run(Current?._answer == card._identifier ? BtnClickedRight(card.Node) : ClickWrong(card.Node));
    }

    Steps BtnClickedRight(Node t)
    {
        t.Child("right")?.Show();
        Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}

/// <summary>Before the first question somebody says what is to be done, in two seconds.</summary>
public class C4_L10_V8 : CardDragPart
{
    public string initIntroStr = "";

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        Say(initIntroStr);
        yield return 2;
        StartQuiz();
        yield return Wait.Frame;
    }
}

/// <summary>Two pages show four things each; then every question wants four cards.</summary>
public class C4_L11_V3 : CardDragPart
{
    public Node? intro, quiz;

    /// <summary>The things of the first page and those of the second.</summary>
    public Node[] objs = [];

    public string[] intro_strs = [];
    public Clip?[] intro_audios = [];

    /// <summary>The present page, and the cards that are in their place.</summary>
    public int intro_idx, count;

    bool IsTelling => intro_idx < 2;

    public override void StartQuiz()
    {
        isStart = true;
        _score = _clickWrongCount = 0;
        questionNum = isTutorial ? 0 : -1;
        Begin(PlayContent(intro_idx));
    }

    public virtual Steps PlayContent(int page)
    {
        Buttons(false);
        var second = page == 0 ? 0 : 1;
        var clip = intro_audios.ElementAtOrDefault(second);
        Narrate(intro_strs[second], clip);
        Node[] shown = [.. objs.Skip(second * 4).Take(4)];
        foreach (var thing in shown) thing.Child("right")?.Hide();
        foreach (var thing in shown)
        {
            thing.Child("right")?.Show();
            yield return (clip?.Length ?? 0) / 4;
        }
        Buttons(true);
    }

    public override void Next()
    {
        if (!IsTelling) base.Next();
        else if (++intro_idx < 2) Begin(PlayContent(intro_idx));
        else
        {
            intro?.Hide();
            quiz?.Show();
            Buttons(false);
            NextQuestion();
        }
    }

    public override void Previous()
    {
        if (!IsTelling) base.Previous();
        else Begin(PlayContent(intro_idx = Math.Max(0, intro_idx - 1)));
    }

    public override void Refresh()
    {
        if (!IsTelling) base.Refresh();
        else Begin(PlayContent(intro_idx));
    }

    protected override void TellQuestion()
    {
        count = 0;
        // For the next question they lie ready again.
        dragItemList.BringBack();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (++count > 3) Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Each question wants a number of cards of its own.</summary>
public class C4_L11_V4 : IntroNextDragPart
{
    public int[] fruit_counts = [];

    /// <summary>So many are in their place.</summary>
    [NotStored] public int c;

    protected override void TellQuestion()
    {
        c = 0;
        // For the next question they lie ready again.
        dragItemList.BringBack();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (++c >= fruit_counts[questionNum]) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}

/// <summary>Six questions inside; then a line leads out, and the others follow there.</summary>
public class C4_L13_V3 : IntroNextDragPart
{
    public Node? inside, outside;
    public string in_cleanup_str = "", goOutside_str = "", outside_clean_str = "";
    public Clip? in_cleanup_clip, goOutside_clip, outside_clean_clip;

    public override void NextQuestion()
    {
        if (questionNum == 5) Begin(NQ());
        else base.NextQuestion();
    }

    Steps NQ()
    {
        canClick = false;
        yield return Narrate(in_cleanup_str, in_cleanup_clip);
        Sharing.TakeTurns(inside, outside, true);
        yield return Narrate(goOutside_str, goOutside_clip);
        GoOn();
    }

    void GoOn() => base.NextQuestion();

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (questionNum == problems.Length - 1)
        {
            Close();
            var mine = Round;
            yield return Narrate(outside_clean_str, outside_clean_clip);
            if (mine != Round) yield break;
        }
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Every right card is confirmed and says where it belongs. Each question has its own place, and only that shows.</summary>
public class C4_L13_V7 : CardDragPart
{
    public string yes_right_str = "";
    public Clip? yes_right_clip;

    public C4_L13_V7() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    protected override void TellQuestion()
    {
        slotItemList.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        dragt.Child("right")?.Show();
        dropt.Child("right")?.Show();
        dragt.Show();
        yield return Narrate(yes_right_str, yes_right_clip);
        if (mine == Round && dragt.Get<CardIdentifier>() is { } card) yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>A picture of its own for each question of a drag practice.</summary>
public class C4_L09_V5 : IntroDragSecondPart
{
    [NotStored]
    public Node[] slotobjs { get => target_objs; set => target_objs = value; }
}

/// <summary>The same, and the last section leads on to the practice by itself.</summary>
public class C4_L10_V5 : IntroDragSecondPart
{
    public override void Next()
    {
        if (sectionNo + 1 == introSectionCount) Begin(GotoNextQuestion());
        else base.Next();
    }

    Steps GotoNextQuestion()
    {
        GoOn();
        // No button comes after this one.
        isStart = false;
        yield return clipList.ElementAtOrDefault(sectionNo);
        GoOn();
    }

    void GoOn() => base.Next();
}
