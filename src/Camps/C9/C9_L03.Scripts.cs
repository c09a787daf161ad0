namespace Kestova.Camps;

/// <summary>Claims that are told with a picture. With the second line of the first seven comes the mark "wrong" of the child "content".</summary>
public class C9_L03_V2 : ContentModel_12_06
{
    const int Claims = 7, Keeps = 16;

    Node Cross => Node["content"]["wrong"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("content")?.Child("wrong") is null) yield return "\"content\" with its mark \"wrong\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent(int order)
    {
        Cross.Hide();
        var unit = contentUnits[order];
        // One picture stays beside the next one.
        if (order is > 0 and not Keeps) contentUnits[order - 1].showTrans.FirstOrDefault()?.Hide();
        unit.showTrans.FirstOrDefault()?.Show();
        isSaying = true;
        var isClaim = order < Claims && unit.clipList.Length != unit.sentenceList.Length;
        yield return Run(Narrate(unit.sentenceList, unit.clipList, each: line => { if (isClaim && line == 1) Cross.Show(); }));
        Cross.Hide();
        isSaying = false;
        if (isAutoLoad) Next();
    }
}

/// <summary>A scene that is told, a question about it, and its answer in three words.</summary>
public class TwoStateCopy
{
    public int Index;

    /// <summary>For each line its share of the clip. What is left is for the question.</summary>
    public float[] Delay = [];

    public string[] Content = [];
    public Clip? ContentClip;
    public string QuestionDescription = "", CorrectAnswer1 = "", CorrectAnswer2 = "", CorrectAnswer3 = "";
}

/// <summary>Short answers are built from three groups of buttons, "Common", "Select1" and "Select2", one word from each.</summary>
public class C9_L03_V3 : IntroTapPart
{
    static readonly string[] groups = ["Common", "Select1", "Select2"];

    /// <summary>The present question, and the group that is to be answered.</summary>
    public int _currentIndex, pageNum;

    /// <summary>The words that are found, each with the blank before it.</summary>
    [NotStored] public string _selectedString = "";

    public TwoStateCopy[] _twoStateList = [];

    /// <summary>The picture of each question; they stay as they are when they are ignored.</summary>
    public Node[] questionTransList = [];
    public bool isIgnoreQuestionList;

    TwoStateCopy Current => _twoStateList[_currentIndex];

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in groups)
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        if (_twoStateList.Any(s => s.Delay.Length != s.Content.Length)) yield return "a delay for each line";
        if (!isIgnoreQuestionList && questionTransList.Length < _twoStateList.Length) yield return "a picture for each question";
    }

    protected override void OnStart()
    {
        Buttons(false);
        (pageNum, _currentIndex, _selectedString) = (0, 0, "");
        SetButtonActive(-1);
        Node.Child("Questions")?.Show();
        Run(isTutorial ? StartTutorial() : EndTutorial());
    }

    protected override void OnFrame() { }

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return .5f;
        Begin(ShowQuestions());
    }

    void SetButtonActive(int group) => groups.Select(name => Node.Child(name)).ShowOnly(group);

    public virtual Steps ShowQuestions()
    {
        isCanClick = false;
        if (_currentIndex >= _twoStateList.Length)
        {
            EndPart();
            yield break;
        }
        if (!isIgnoreQuestionList) questionTransList.ShowOnly(_currentIndex);
        var length = Current.ContentClip?.Length ?? 0;
        Narrate(null, Current.ContentClip);
        foreach (var (line, share) in Current.Content.Zip(Current.Delay))
        {
            Player.ShowDescText(line);
            yield return length * share;
        }
        Player.ShowDescText(Current.QuestionDescription);
        yield return length * (1 - Current.Delay.Sum());
        SetButtonActive(0);
        isCanClick = true;
    }

    public virtual void OnButtonClick(Node btn)
    {
        if (!isCanClick) return;
        var word = btn["text"].Get<Label>()!.Text;
        Log.Info(word);
        var isRight = word == (pageNum switch { 0 => Current.CorrectAnswer1, 1 => Current.CorrectAnswer2, _ => Current.CorrectAnswer3 });
        Player.ShowDescText($"{_selectedString} {word}");
        if (isRight)
        {
            _selectedString += " " + word;
            pageNum++;
        }
        else ShowWrongSign(btn["wrong"]);
        if (pageNum < groups.Length) SetButtonActive(pageNum);
        else Begin(CheckResult(isRight));
    }

    public virtual Steps CheckResult(bool isRight)
    {
        isCanClick = false;
        if (isRight && !isIgnoreQuestionList) questionTransList[_currentIndex].Child("then")?.Show();
        yield return .5f;
        // Who has built an answer wants to hear it.
        yield return Narrate(null, Spoken(_selectedString.Trim(), voice));
        if (!isRight) yield break;
        (pageNum, _selectedString) = (0, "");
        _currentIndex++;
        SetButtonActive(-1);
        Begin(ShowQuestions());
    }
}

/// <summary>What somebody says in the opening, and for how much of the clip each line stays.</summary>
public class ContentGroup
{
    public string[] Content = [];
    public float[] Delay = [];
    public Clip? ContentClip;

    /// <summary>Who speaks. A child "mouth" moves meanwhile.</summary>
    public Node? PlayingObject;
}

/// <summary>
/// A dialogue before the scene "Content", and then questions about those who walk through "Question".
/// Whoever asks is there twice: "ZapAndAbby" listens, and "ZapAndAbby2" speaks.
/// </summary>
public class C9_L03_V4 : IntroPart
{
    public bool isCanClick;

    /// <summary>So many sections are told before the questions.</summary>
    public int introSectionCount;

    /// <summary>Is there an opening dialogue?</summary>
    public bool isTutorial;

    /// <summary>Who answers each question, and which reply is his.</summary>
    public string[] answerList = [];
    public int[] genderNumList = [];

    public ContentGroup[] _twoStateList = [];
    public Clip?[] rightAudio = [];
    public string[] rightString = [];
    public int questionNo;

    /// <summary>The pictures change their parts: who else listens speaks now.</summary>
    public bool questionerTrigger;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Question") is not { } question) yield return "a child \"Question\"";
        else foreach (var lack in new[] { question }.Without("ZapAndAbby", "ZapAndAbby2")) yield return lack;
        if (answerList.Length != contentList.Length - introSectionCount) yield return "an answer for each question";
        if (genderNumList.Length != answerList.Length) yield return "the number of a reply for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Node.Child("Question")?.Hide();
        Node.Child("Content")?.Show();
        sectionNo = 0;
        Run(isTutorial ? StartTutorial() : EndTutorial());
    }

    protected override void OnFrame() { }

    public virtual Steps StartTutorial()
    {
        yield return 1;
        foreach (var said in _twoStateList)
        {
            var mouth = said.PlayingObject?.Child("mouth")?.Get<CharAnim>();
            mouth?.Enabled = true;
            Narrate(null, said.ContentClip);
            foreach (var (line, share) in said.Content.Zip(said.Delay))
            {
                Player.ShowDescText(line);
                yield return (said.ContentClip?.Length ?? 0) * share;
            }
            mouth?.Enabled = false;
            yield return 1 - said.Delay.Sum();
        }
        Node.Child("Content")?.Hide();
        Run(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        yield return .5f;
        Node.Child("Question")?.Show();
        for (var section = 0; section < introSectionCount; section++) yield return Run(Tells(section));
        if (Node["Question"]["ZapAndAbby"].Get<AnimateMoveIn>() is { } comes) comes.Enabled = false;
        questionNo = 0;
        ComesBy(0);
        sectionNo = introSectionCount;
        Run(AskNext());
    }

    Steps AskNext()
    {
        yield return Run(Tells(sectionNo++));
        isCanClick = true;
    }

    Steps Tells(int section)
    {
        ToggleCharacter(!questionerTrigger);
        PlayContent(section);
        yield return clipList[section];
        ToggleCharacter(false);
    }

    public void ToggleCharacter(bool saying)
    {
        Node["Question"]["ZapAndAbby"].Active = !saying;
        Node["Question"]["ZapAndAbby2"].Active = saying;
    }

    public virtual void buttonCallBack(Node t)
    {
        Log.Info(t.Name);
        if (isCanClick && t.Name == answerList[questionNo]) Run(ClickRight());
    }

    // How far each has come when it is asked for; some are only just coming into sight.
    static readonly float[] ways = [.6f, .44f, .54f, .48f, .62f, .5f];

    void ComesBy(int question)
    {
        C9_L03_V4_Move[] walkers = [.. Node.AllBelow<C9_L03_V4_Move>()];
        if (Array.Find(walkers, w => w.Node.Name == answerList[question]) is not { } asked) return;
        var shift = asked.time1 * ways[question % ways.Length] - asked.p_time;
        foreach (var walker in walkers) walker.p_time = (walker.p_time + shift + walker.time1) % walker.time1;
    }

    public virtual Steps ClickRight()
    {
        isCanClick = false;
        // Its page, if the scene has some.
        var found = Node.Child("found")?.Child(questionNo);
        if (rightAudio.Length > 0)
        {
            ToggleCharacter(questionerTrigger);
            var reply = genderNumList[questionNo];
            found?.Show();
            yield return Narrate(rightString[reply], rightAudio[reply]);
            ToggleCharacter(false);
        }
        yield return 1;
        if (questionNo + 1 < answerList.Length) ComesBy(questionNo + 1);
        found?.Hide();
        if (sectionNo < contentList.Length)
        {
            questionNo++;
            Run(AskNext());
            yield break;
        }
        Node.Child("Question")?.Hide();
        EndPart();
    }
}

/// <summary>Somebody hops with each word that is found.</summary>
public sealed class HopsWithWords : Component
{
    string seen = "";

    protected override void OnFrame()
    {
        var part = Node.Above<C9_L03_V3>()!;
        if (part._selectedString == seen) return;
        seen = part._selectedString;
        var words = seen.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
        foreach (var hint in new[] { 1, 2 }) Node[$"{hint}"].Active = words >= hint;
        if (seen != "") part.Run(Hop());
    }

    Steps Hop()
    {
        yield return Node.ScaleTo(1.14f, .15f);
        yield return Node.ScaleTo(1, .25f).Ease(Ease.Back);
    }
}

/// <summary>Walks to a place again and again, always from the beginning.</summary>
public sealed class C9_L03_V4_Move : Component
{
    public Node? target;

    /// <summary>Stands still now.</summary>
    public bool isAnimStop;

    /// <summary>Seconds for the whole way, and those that are over.</summary>
    public float time1 = 2, p_time;

    [NotStored] public Vector2 startPoint, endPoint;

    protected override void OnCreated() => (startPoint, endPoint) = (Node.Position, target?.Position ?? Node.Position);

    protected override void OnFrame()
    {
        if (Node.Get<CharAnim>() is { } steps) steps.Enabled = !isAnimStop;
        if (isAnimStop) return;
        p_time = (p_time + (float)World.Tick) % time1;
        Node.Position = Vector2.Lerp(startPoint, endPoint, p_time / time1);
    }
}

/// <summary>Stops and shows its first child while a finger is on it.</summary>
public sealed class C9_L03_V4_MouseDown : Component, IPress, IRelease
{
    [NotStored] public Vector2 initPos;

    protected override void OnCreated() => initPos = Node.Position;

    public void OnPress(Pointer pointer) => Hold(true);

    public void OnRelease(Pointer pointer) => Hold(false);

    void Hold(bool isHeld)
    {
        Log.Info("OnPointerDown");
        if (Node.Get<C9_L03_V4_Move>() is { } walk) walk.isAnimStop = isHeld;
        Node.Child(0)?.Active = isHeld;
    }

    public void GotoInitPos() => (Node.Position, Node.Touchable) = (initPos, true);
}

/// <summary>Each question has its own hint.</summary>
public class C9_L03_V6 : ClickedAnswers
{
    /// <summary>The right button for each question, and the number of its hint.</summary>
    public string[] answerList = [];
    public int[] genderNumList = [];

    /// <summary>Whoever was meant by a question answers for himself.</summary>
    public string[] rightString = [];
    public Clip?[] rightAudio = [];

    public string[] wrongString = [];
    public Clip?[] wrongAudio = [];

    protected override string Answer => answerList[sectionNo];

    protected override bool StaysOpen => true;

    public override IEnumerable<string> Lacks()
    {
        if (answerList.Length != contentList.Length) yield return "an answer for each question";
        if (rightAudio.Length != contentList.Length) yield return "a reply for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps IPlayContent(int order)
    {
        isCanClick = false;
        yield return Narrate(contentList[order], clipList.ElementAtOrDefault(order));
        isCanClick = true;
    }

    protected override Steps Praise(Node t)
    {
        t.Child("then")?.Show();
        yield return Narrate(rightString[sectionNo], rightAudio[sectionNo]);
    }

    protected override Steps Hint(Node t)
    {
        if (wrongAudio.Length == 0) yield break;
        var hint = genderNumList[sectionNo];
        yield return Narrate(wrongString[hint], wrongAudio[hint]);
    }
}

/// <summary>A tap silences who speaks, and after a mistake the question is heard again.</summary>
public class C9_L03_V7 : C9_L03_V6
{
    protected override bool Interrupts => true;

    protected override float Flash(bool isRight) => isRight ? .5f : .2f;

    protected override Steps Hint(Node t)
    {
        yield return Narrate(contentList[sectionNo], clipList.ElementAtOrDefault(sectionNo));
    }
}

public sealed class C9_L03_V9_ContentGroup : SentenceInWords;

public class C9_L03_V9 : SentenceGrid<C9_L03_V9_ContentGroup>
{
    protected override Steps Opening()
    {
        PlaceCounter();
        yield return 1.5f;
    }

    protected override Steps Reward()
    {
        if (partType == Type.quiz) yield return 1.5f;
        yield return 1;
    }
}
