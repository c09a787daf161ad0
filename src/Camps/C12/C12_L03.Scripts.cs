namespace Kestova.Camps;

/// <summary>Whoever speaks stands in the light, "speaking", as long as something is heard.</summary>
public class C12_L03_V1 : IntroModel
{
    protected override void OnFrame()
    {
        Section?.Child("speaking")?.Active = _audioSource.IsPlaying;
        base.OnFrame();
    }
}

/// <summary>
/// Sections of several lines, each with a child that shows with it and stays. A section without lines is a question: its clip asks, and the child types the answer.
/// </summary>
public class C12_L03_V2_inputQuiz : IntroTestPart
{
    const float Rest = .8f, Before = 1.5f;

    public FrameModel[] frames = [];

    public string inputText = "";

    bool IsTyping => IsQuestion(sectionNo);

    protected override int SectionCount => frames.Length;

    bool IsQuestion(int section) => frames[section].contentList.Length == 0;

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length == 0 || IsQuestion(frames.Length - 1)) yield return "frames, of which the last one is told";
        if (answerList.Length != frames.Count(f => f.contentList.Length == 0)) yield return "an answer for each question";
        foreach (var (i, frame) in frames.Index())
            if (Node.Child(i) is not { } page || page.Children.Count < frame.contentList.Length || frame.clipList.Length < Math.Max(1, frame.contentList.Length))
                yield return $"a child and a clip for each line of section {i}";
    }

    public override Steps Init()
    {
        yield return Before;
        GoTo(0);
    }

    void GoTo(int section)
    {
        Buttons(false);
        sectionNo = section;
        // Whoever goes back answers the same question again.
        answerNum = Enumerable.Range(0, section).Count(IsQuestion);
        Node.Children.Take(frames.Length).ShowOnly(section);
        PlayContent(section);
    }

    public override void PlayContent(int order) => Begin(ShowContent(order));

    public Steps ShowContent(int order)
    {
        isCanClick = false;
        var frame = frames[order];
        if (IsQuestion(order))
        {
            yield return Narrate("", frame.clipList[0]);
            isCanClick = true;
            yield break;
        }
        var lines = Node[order].Children.Take(frame.contentList.Length).ToArray();
        lines.ShowOnly(-1);
        yield return Run(Narrate(frame.contentList, frame.clipList, Rest, each: line => lines[line].Show()));
        Buttons(true);
    }

    public override void Next()
    {
        if (IsTyping) return;
        if (sectionNo + 1 < frames.Length) GoTo(sectionNo + 1);
        else
        {
            Buttons(false);
            Player.ShowDescText("");
            FinishPart();
        }
    }

    public override void Previous()
    {
        if (sectionNo == 0) Player.RepeatPart();
        else GoTo(sectionNo - 1);
    }

    public override void Refresh() => GoTo(sectionNo);

    public void OnChangeInputValue(string str) => inputText = str;

    public virtual void buttonCallBack(Node t, string text)
    {
        if (!isCanClick) return;
        isCanClick = false;
        Begin(text == answerList[answerNum] ? ClickRight(t) : ClickWrong(t));
    }

    public override Steps ClickRight(Node t)
    {
        Player.PlayRightClickClip();
        yield return .5f;
        GoTo(sectionNo + 1);
    }

    public override Steps ClickWrong(Node t)
    {
        t.Child("wrong").Pulse();
        yield return Wait.Frame;
        isCanClick = true;
    }
}

/// <summary>Hands in what was typed beside it.</summary>
public sealed class C_Btn_Sel_C12_L03_V2 : Component
{
    /// <summary>Carries the "wrong" sign.</summary>
    public Node? s_parent;

    [NotStored] public string inputText = "";

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(HandIn);

    public void OnChangeInputValue(string str) => inputText = str;

    public void OnSubmitted(string str) => HandIn();

    void HandIn() => World.Find<C12_L03_V2_inputQuiz>()?.buttonCallBack(s_parent!, inputText);
}

/// <summary>Things are dragged to where they go, and show there.</summary>
public class C12_L03_V3 : LinedDrags
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C12_L03_V3_DragItem, C12_L03_V3_DragSlot>(cardList, cards, dtype);

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        yield return Run(Narrate(Big!._questionText, Big._questionAudio));
        if (IsTold) Buttons(true);
        canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        Begin(Look());
        yield break;
    }

    Steps Look()
    {
        yield return 1;
        NextQuestion();
    }
}

public sealed class C12_L03_V3_DragItem : CardItem
{
    protected override (string, string) Looks => ("image", "ondrag");
}

public sealed class C12_L03_V3_DragSlot : MotionDragSlot;

/// <summary>Three sections are told, and then questions are answered on buttons. The section's child "answer" shows what has come of it.</summary>
public class C12_L03_V4 : IntroTestPart
{
    public override Steps ClickRight(Node t)
    {
        Section?.Child("answer")?.Show();
        return base.ClickRight(t);
    }
}

/// <summary>Pictures like a flip-book: some, a pause, and some more. It stays with the last one.</summary>
public sealed class TIME_CHAR_ANIM : Component
{
    public Sprite[] charSprites1 = [], charSprites2 = [];

    /// <summary>Seconds for each picture, and between both halves.</summary>
    public float anim_interval = .3f, anim_stop_time;

    /// <summary>Begins with the pause.</summary>
    public bool isStop;

    protected override void OnShown()
    {
        if (charSprites1.Length > 1) Run(Play());
    }

    Steps Play()
    {
        var picture = Node.Get<Picture>()!;
        foreach (var sprite in isStop ? [] : charSprites1)
        {
            picture.Sprite = sprite;
            yield return anim_interval;
        }
        yield return anim_stop_time;
        foreach (var sprite in charSprites2)
        {
            picture.Sprite = sprite;
            yield return anim_interval;
        }
    }
}

/// <summary>Friends talk, and somebody takes his time before he speaks. A right answer has all its replies, a wrong one none.</summary>
public class C12_L03_V6 : IntroNextSelectPart
{
    const float Thinks = 3;

    public override Steps PlayTalk(int order)
    {
        if (order < talks.Length && order % 2 == 0)
        {
            Player.ShowDescText("");
            yield return Thinks;
        }
        yield return Run(base.PlayTalk(order));
    }

    protected override bool IsQuick => false;

    protected override Steps ClickedRight(Node btn)
    {
        var mark = QuizMark;
        btn.Child("right")?.Show();
        mark?.Show();
        yield return Run(Narrate(Current!._replayText, Current._replayAudio));
        btn.Child("right")?.Hide();
        mark?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn) => JustWrong(btn);
}

public sealed class C12_L03_V7_Data : LinedPage;

public class C12_L03_V7 : PagesThenQuiz<C12_L03_V7_Data>;

/// <summary>Each question brings a scene of its own to the display.</summary>
public class C12_L03_V7_quiz : CardQuizPart
{
    public Node[] sence = [];
    public Node? display;

    public override IEnumerable<string> Lacks()
    {
        if (display is null || sence.Length < problems.Length) yield return "a display, and a scene for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        display!.DestroyChildren();
        display!.Brings(sence[questionNum]);
        base.TellQuestion();
    }
}

/// <summary>Only what is asked for can be dragged. Everything else shakes its head.</summary>
public class C12_L03_V8 : CardDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C12_L03_V8_DragItem, C12_L03_V8_DragSlot>(cardList, cards, dtype);

    bool IsTold => Current?._answer == "";

    protected override void OnFrame()
    {
        if (!isStart || !IsTold) return;
        canClick = false;
        Buttons(!_audioSource.IsPlaying);
    }

    public override void NextQuestion()
    {
        Buttons(false);
        base.NextQuestion();
        if (Current is not null && qstr.Length > 2) UpdateItems();
    }

    /// <summary>Everything comes back to its place.</summary>
    public virtual void UpdateItems()
    {
        foreach (var item in dragItemList)
        {
            item.Get<CardItem>()!.PutBack();
            item.Show();
        }
        foreach (var slot in slotItemList) slot.Children.ShowOnly(-1);
    }

    public void ShowWrong(Node? sign) => sign.Pulse();

    public override Steps ClickWrong(Node t)
    {
        ShowWrong(t.Child("wrong"));
        Player.PlayWrongClickClip();
        yield break;
    }
}

public sealed class C12_L03_V8_DragItem : DragItemExtend;

public sealed class C12_L03_V8_DragSlot : MotionDragSlot;

/// <summary>A machine whose values rise and fall: a number, a needle, a thermometer and a debt.</summary>
public sealed class C12_L03_V5_tutorial : Component
{
    const int Steps = 5;
    const float Pace = .25f, Counting = .3f, Way = 2;

    /// <summary>The buttons for up and down, and where the pointer rests. Without a pointer nothing is demonstrated.</summary>
    public Node? firstObj, secondObj, offPosition, cursorObj;

    public Node? pin, tempBar;
    public Picture? debt;

    /// <summary>From the smallest to the largest.</summary>
    public Sprite[] debtImg = [];

    public Label? number;

    /// <summary>Degrees that the needle turns at a time.</summary>
    public float _speed = 16;

    public int showNumberValue;

    /// <summary>What is written for some of the values instead of themselves.</summary>
    public string[] written = [];

    [NotStored] public bool isPlay = true;

    Routine? moving;

    protected override void OnStart() => showNumberValueFunction(showNumberValue);

    public void showNumberValueFunction(int val) => number!.Text = written.ElementAtOrDefault(val) ?? $"{val}";

    /// <summary>The pointer presses a button and lets the number run, or it rests.</summary>
    public void SubAnim(ANIM_Sub_MODE type)
    {
        moving?.Stop();
        isPlay = type != ANIM_Sub_MODE.stop;
        if (cursorObj is not null) moving = Run(isPlay ? Demonstrate(type == ANIM_Sub_MODE.increase) : stopAnim());
    }

    Steps Demonstrate(bool up)
    {
        var button = (up ? firstObj : secondObj)!;
        yield return cursorObj!.MoveTo(button, Way);
        button.Child("right")?.Show();
        while (isPlay && (up || showNumberValue > 0))
        {
            showNumberValueFunction(showNumberValue += up ? 1 : -1);
            yield return Counting;
        }
    }

    Steps stopAnim()
    {
        foreach (var button in new[] { firstObj, secondObj }) button?.Child("right")?.Hide();
        yield return cursorObj!.MoveTo(offPosition!, Way);
    }

    public void cardPanelAnim(ANIM_MODE panel, ANIM_Sub_MODE type)
    {
        if (type == ANIM_Sub_MODE.stop) return;
        moving?.Stop();
        moving = Run(Change(panel, type == ANIM_Sub_MODE.increase));
    }

    Steps Change(ANIM_MODE panel, bool up)
    {
        var steps = panel == ANIM_MODE.NumberPanel_first ? 1 : Steps;
        for (var i = 0; i < steps; i++)
        {
            switch (panel)
            {
                case ANIM_MODE.speedPanel:
                    pin!.Angle -= up ? _speed : -_speed;
                    break;
                case ANIM_MODE.therometer:
                    tempBar!.Scale += new Vector2(0, up ? .1f : -.1f);
                    break;
                case ANIM_MODE.debtCardPanel:
                    debt!.Sprite = debtImg[up ? i : ^(i + 1)];
                    break;
                default:
                    if (up || showNumberValue > 0) showNumberValueFunction(showNumberValue += up ? 1 : -1);
                    break;
            }
            yield return Pace;
        }
    }
}

/// <summary>Of a machine's windows only the one that the question changes is seen. Needle and thermometer begin in their middle each time: they can go both ways.</summary>
public sealed class ShowsItsGauge : Component
{
    int set = -1;

    protected override void OnFrame()
    {
        if (Node.Above<C12_L03_V5>() is not { questionNum: >= 0 and var question } part || question >= part.questionIdentifier.Length) return;
        if (set != question)
        {
            set = question;
            var machine = Node.Get<C12_L03_V5_tutorial>()!;
            (machine.pin!.Angle, machine.tempBar!.Scale) = (0, Vector2.One);
        }
        Node.Children.ShowOnly(part.questionIdentifier[question].panelType switch
        {
            ANIM_MODE.speedPanel => 1,
            ANIM_MODE.therometer => 2,
            ANIM_MODE.debtCardPanel => 3,
            _ => 0,
        });
    }
}

/// <summary>
/// A machine is demonstrated, and then the child makes it rise and fall: two questions with numbers, a line that leads on, and nine questions with everything.
/// </summary>
public class C12_L03_V5 : CardQuizPart
{
    const int Announcement = 2, Last = 12;
    const float Counted = 5;

    public string[] tutorText = [];
    public Clip?[] tutorAudio = [];

    /// <summary>The machine of the demonstration, of the first questions, and of the others.</summary>
    public Node? tutorTrans, questionTrans, questionTrans1;

    public int tutorSize = 4;
    public ButtonIdentifier[] questionIdentifier = [];

    /// <summary>The present step of the demonstration.</summary>
    [NotStored] public int tutorCount { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => tutorSize, Tell, NextQuestion);

    static readonly ANIM_Sub_MODE[] shown = [ANIM_Sub_MODE.increase, ANIM_Sub_MODE.stop, ANIM_Sub_MODE.decrease, ANIM_Sub_MODE.stop];

    protected override int QuestionCount => Math.Min(Last, problems.Length);

    public override IEnumerable<string> Lacks()
    {
        if (new[] { tutorTrans, questionTrans, questionTrans1 }.Any(m => m?.Get<C12_L03_V5_tutorial>() is null)) yield return "three machines";
        if (questionIdentifier.Length < problems.Length) yield return "what each question does to the machine";
        if (Math.Min(tutorText.Length, tutorAudio.Length) < tutorSize) yield return "a line for each step of the demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        UpdatePanel(cardTransList, cards, true);
        questionNum = -1;
        ToldFirst.Tell();
    }

    void Show(Node? machine)
    {
        foreach (var one in new[] { tutorTrans, questionTrans, questionTrans1 }) one!.Active = one == machine;
        tutorTrans!.Get<C12_L03_V5_tutorial>()!.cursorObj?.Active = machine == tutorTrans;
    }

    Steps Tell(int step)
    {
        canClick = false;
        Show(tutorTrans);
        tutorTrans!.Get<C12_L03_V5_tutorial>()!.SubAnim(shown[step % shown.Length]);
        yield return Narrate(tutorText[step], tutorAudio[step]);
    }

    protected override void TellQuestion()
    {
        Show(questionNum <= Announcement ? questionTrans : questionTrans1);
        if (questionNum == Announcement) Begin(questionSwitch());
        else base.TellQuestion();
    }

    public Steps questionSwitch()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        var change = questionIdentifier[questionNum];
        (questionNum < Announcement ? questionTrans : questionTrans1)!.Get<C12_L03_V5_tutorial>()!.cardPanelAnim(change.panelType, change.animType);
        t["right"].Show();
        Player.PlayRightClickClip();
        // A number is looked at until everybody has counted.
        yield return change.panelType == ANIM_MODE.NumberPanel_first ? Counted : 1.5f;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}
