namespace Kestova.Lessons;

/// <summary>Sections that are told, one child each. The next child is a panel, and what is asked for is tapped there; a pointer may show the first answer.</summary>
public class IntroNextTapPart : IntroTapPart
{
    /// <summary>The pointer of the demonstration, and the answer that it goes to.</summary>
    public Node? cursorObj, tutorial_target;

    protected override Node? Light => Section;

    protected virtual Node? Panel => Node.Child(LastSection + 1);

    protected virtual IEnumerable<Node?> Demonstrated => [tutorial_target];

    public override IEnumerable<string> Lacks()
    {
        if (Panel is null) yield return "a panel with the answers after its last section";
        if (isTutorial && (cursorObj is null || Demonstrated.Contains(null))) yield return "cursorObj and its targets for its demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Run(Unveiling(Init()));
        if (isTutorial) cursorObj?.Hide();
    }

    protected override void BackToStart() => LightUp(0);

    protected override void BeginQuestions()
    {
        Log.Info("End intro ");
        OpenPanel();
        base.BeginQuestions();
    }

    protected virtual void OpenPanel()
    {
        Panel!.Show();
        foreach (var answer in Panel.Children)
            if (answer.Child("wrong") is not null) answer.Hears(buttonCallBack, answer);
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        cursorObj!.Show();
        NextQuestion();
        // The pointer answers this one.
        Close();
        yield return 1;
        foreach (var target in Demonstrated)
        {
            yield return cursorObj.MoveTo(target!, 1);
            target.Mark(true);
        }
        answerNum++;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return .5f;
        LeaveTutorial();
    }

    protected void LeaveTutorial()
    {
        Demonstrated.Mark(false);
        cursorObj?.Hide();
        NextQuestion();
    }
}

/// <summary>Two answers to each question, in any order. <see cref="IntroTapPart.answerList"/> names both: "cat,dog".</summary>
public class IntroNextTwoTap : IntroNextTapPart
{
    public Node? tutorial_second;

    /// <summary>What holds the sections, and what holds the panel with the answers.</summary>
    public Node? introTrans, excerciseTrans;

    /// <summary>What was found so far.</summary>
    [NotStored] public bool isfirstAnswer;
    [NotStored] public Node? firstObj, secondObj;

    protected override Node Sections => introTrans ?? Node;

    protected override Node? Light => Section?.Child("right") ?? Section;

    protected override Node? Panel => excerciseTrans?.Child(0);

    protected override IEnumerable<Node?> Demonstrated => [tutorial_target, tutorial_second];

    protected string Answer => answerList.ElementAtOrDefault(answerNum) ?? "";

    protected override void OnStart()
    {
        introTrans?.Show();
        base.OnStart();
    }

    // Its answers may lie anywhere in the panel, so the scene wires them.
    protected override void OpenPanel()
    {
        introTrans?.Hide();
        excerciseTrans!.Show();
        Panel!.Show();
    }

    public override void buttonCallBack(Node t)
    {
        Log.Info(t.Name);
        if (!isCanClick) return;
        if (!Answer.Names(t.Name)) Run(ClickWrong(t));
        else if (!isfirstAnswer)
        {
            (isfirstAnswer, firstObj) = (true, t);
            Run(ClickRight(t));
        }
        else if (t != firstObj)
        {
            secondObj = t;
            Run(ClickRight(t));
            Complete();
        }
    }

    protected void Complete()
    {
        Close();
        Run(CorrectedAnswer());
    }

    public override Steps ClickRight(Node t)
    {
        t.Mark(true);
        yield return 1;
    }

    /// <summary>All of it was found.</summary>
    public virtual Steps CorrectedAnswer()
    {
        yield return 1;
        Forget();
        NextQuestion();
    }

    protected virtual void Forget()
    {
        isfirstAnswer = false;
        answerNum++;
        new[] { firstObj, secondObj }.Mark(false);
    }

    public override Steps EndTutorial()
    {
        yield return 2;
        LeaveTutorial();
    }
}

/// <summary>Two or three answers, one after the other as <see cref="IntroTapPart.answerList"/> names them.</summary>
public class IntroNextThreeTap : IntroNextTwoTap
{
    public Node? tutorial_third;
    [NotStored] public bool isSecondAnswer;
    [NotStored] public Node? thirdObj;

    protected override IEnumerable<Node?> Demonstrated => [tutorial_target, tutorial_second, tutorial_third];

    public override void buttonCallBack(Node t)
    {
        Log.Info($"{t.Name} {Answer}");
        if (!isCanClick) return;
        var names = Answer.Split(',', StringSplitOptions.TrimEntries);
        if (!names.Contains(t.Name))
        {
            Run(ClickWrong(t));
            return;
        }
        var turn = isSecondAnswer ? 2 : isfirstAnswer ? 1 : 0;
        // It belongs to the answer, but its turn hasn't come.
        if (t.Name != names[turn]) return;
        if (turn == 0) (isfirstAnswer, firstObj) = (true, t);
        else if (turn == 1) (isSecondAnswer, secondObj) = (true, t);
        else thirdObj = t;
        Run(ClickRight(t));
        if (turn == names.Length - 1) Complete();
    }

    public override Steps CorrectedAnswer()
    {
        yield return 1;
        Forget();
        if (rightAudio is not null) yield return Narrate(null, rightAudio);
        NextQuestion();
    }

    protected override void Forget()
    {
        base.Forget();
        isSecondAnswer = false;
        thirdObj.Mark(false);
    }
}

/// <summary>Numbers to tap, each with a line of its own. The last section is the panel that holds them.</summary>
public class IntroNextNumberPart : IntroNextTapPart
{
    const float Pause = 4;

    public Card[] numberList = [];
    public Node[] itemTransList = [];

    protected override int LastSection => introSectionCount - 1;

    protected override void OpenPanel()
    {
        Panel!.Show();
        itemTransList.Equip(numberList);
        foreach (var (item, number) in itemTransList.Zip(numberList))
        {
            if (item.Child(0)?.Get<Label>() is { } label) label.Text = number._identifier;
            item.Hears(buttonCallBack, item);
        }
    }

    // Who taps hears the line to its end first.
    public override void buttonCallBack(Node t)
    {
        var name = t.Get<CardIdentifier>()?._identifier;
        Log.Info(name ?? "");
        if (!isCanClick || _audioSource.IsPlaying) return;
        Close();
        Run(name == answerList.ElementAtOrDefault(answerNum) ? ClickRight(t) : ClickWrong(t));
    }

    public override Steps ClickRight(Node t)
    {
        var card = t.Get<CardIdentifier>()!;
        Narrate(card._rightdescription, card._rightaudio);
        t.Mark(true);
        yield return Pause;
        t.Mark(false);
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        var card = t.Get<CardIdentifier>()!;
        _clickWrongCount++;
        Narrate(card._wrongdescription, card._wrongaudio);
        ShowWrongSign(t.Child("wrong"));
        yield return Pause;
        PlayContent(sectionNo);
        isCanClick = true;
    }
}
