namespace Kestova.Camps;

// Card quizzes that say first what is to be done. Most of them close a lesson.

public abstract class OpenedQuiz : CardQuizPart
{
    protected abstract (string Line, Clip? Clip) Opening { get; }

    /// <summary>So long the counter comes in.</summary>
    protected virtual float CounterSeconds => 1.5f;

    /// <summary>Is the refresh button there from the beginning?</summary>
    protected virtual bool HasRefresh => false;

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return CounterSeconds;
            Player.ControlNextPanel(false, false, HasRefresh);
        }
        Begin(Open());
    }

    Steps Open()
    {
        SetScene(isOpening: true);
        yield return Narrate(Opening.Line, Opening.Clip, cut: false);
        SetScene(isOpening: false);
        StartQuiz();
        yield return Wait.Frame;
    }

    /// <summary>What is to be seen only before the quiz, or only in it.</summary>
    protected virtual void SetScene(bool isOpening) { }

    // In a closing quiz the other buttons would do nothing.
    public override Steps CurrentRefresh()
    {
        yield return Run(HearAgain());
        if (partType == Type.quiz) Player.ControlNextPanel(false, false, true);
    }

    Steps HearAgain() => base.CurrentRefresh();

    // Before the first question there is only the opening to be heard again.
    public override void Refresh()
    {
        if (isStart)
        {
            base.Refresh();
            return;
        }
        _audioSource.Stop();
        Begin(Open());
    }
}

/// <summary>The instruction lies in initStr and initClip.</summary>
public abstract class OpenedByClip : OpenedQuiz
{
    public string initStr = "";
    public Clip? initClip;

    protected override (string, Clip?) Opening => (initStr, initClip);
}

/// <summary>The instruction lies in initStr and initAudio.</summary>
public abstract class OpenedByAudio : OpenedQuiz
{
    public string initStr = "";
    public Clip? initAudio;

    protected override (string, Clip?) Opening => (initStr, initAudio);
}

/// <summary>The instruction lies in init_str and init_audio.</summary>
public abstract class OpenedBy_Audio : OpenedQuiz
{
    public string init_str = "";
    public Clip? init_audio;

    protected override (string, Clip?) Opening => (init_str, init_audio);
}

/// <summary>The instruction lies in init_str and init_clip.</summary>
public abstract class OpenedBy_Clip : OpenedQuiz
{
    public string init_str = "";
    public Clip? init_clip;

    protected override (string, Clip?) Opening => (init_str, init_clip);
}

public class C4_L11_V8 : OpenedBy_Audio;
public class C4_L12_V8 : OpenedBy_Audio;
public class C4_L13_V8 : OpenedByClip;
public class C4_L18_V8 : OpenedBy_Clip;
public class C4_L19_V8 : OpenedByClip;
public class C4_L20_V8 : OpenedByClip;
public class C4_L21_V8 : OpenedByClip;
public class C4_L22_V8 : OpenedByClip;
public class C4_L23_V7 : OpenedByClip;
public class C4_L23_V8 : OpenedByClip;
public class C4_L24_V8 : OpenedByClip;

public class C4_L15_V8 : OpenedBy_Clip
{
    protected override float CounterSeconds => 5.5f;
    protected override bool HasRefresh => true;
}

/// <summary>A card that is found goes. During the instruction another picture shows than in the quiz.</summary>
public class C4_L15_V7 : C4_L15_V8
{
    public Node? introObj, AnimObj;

    protected override void SetScene(bool isOpening)
    {
        if (introObj is not null) introObj.Active = isOpening;
        if (AnimObj is not null) AnimObj.Active = !isOpening;
    }

    public override Steps ClickedRight(Node t)
    {
        t.ThrowStars();
        t.Hide();
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Cards that are found keep their marks.</summary>
public class C4_L18_V5 : OpenedByAudio
{
    protected override bool KeepsMarks => true;
}

public class C4_L19_V5 : C4_L18_V5;
public class C4_L20_V5 : C4_L18_V5;

public class C4_L17_V5 : C4_L18_V5
{
    protected override float CounterSeconds => 5.5f;
    protected override bool HasRefresh => true;
}

/// <summary>Several cards of the same name answer a question. The child finds them all, and they are counted aloud.</summary>
public class C4_L19_V7 : OpenedByClip
{
    /// <summary>The count: "One!", "Two!" …</summary>
    public string[] countStrs = [];
    public Clip?[] countClips = [];

    /// <summary>How many cards each question wants.</summary>
    public int[] answerCount = [];

    [NotStored] public int currentCount;
    [NotStored] public List<Node> selectedObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (answerCount.Length < problems.Length) yield return "an answerCount for each question";
        if (countStrs.Length < answerCount.DefaultIfEmpty().Max()) yield return "countStrs up to its largest answerCount";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // What was counted belongs to the question that is left.
    public override void NextQuestion()
    {
        Forget();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        Forget();
        base.PreviousQuestion();
    }

    void Forget()
    {
        currentCount = 0;
        foreach (var card in selectedObjs) card.Child("right")?.Hide();
        selectedObjs.Clear();
    }

    // A card counts once.
    public override Steps ClickedRight(Node t) => selectedObjs.Contains(t) ? Nothing() : Holding(CountIt(t));

    static Steps Nothing()
    {
        yield break;
    }

    Steps CountIt(Node t)
    {
        var mine = Round;
        t.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        else Player.PlayRightClickClip();
        if (mine != Round) yield break;
        yield return Narrate(countStrs[currentCount], countClips.ElementAtOrDefault(currentCount));
        if (mine != Round) yield break;
        selectedObjs.Add(t);
        if (++currentCount >= answerCount[questionNum]) Run(CorrectAnswer());
    }
}
