namespace Kestova.Lessons;

/// <summary>Dial the number that the question asks for. Answers are written as the display shows them: "555-1234", or short ones such as "999".</summary>
public abstract class DialQuizPart : QuizPart, ILetterTaps
{
    /// <summary>The keys: 0 to 9, "*", "#".</summary>
    public Node[] _phonedials = [];

    /// <summary>The sound of each digit, and how each one is said, if it is.</summary>
    public Clip?[] _dialAudios = [], _numberAudios = [];

    /// <summary>The phone's display.</summary>
    public Label? _curNumberTxt;

    /// <summary>What was dialled so far.</summary>
    [NotStored] public string phone_number = "";

    DialPad Pad => field ??= new(_phonedials, _dialAudios, _numberAudios);

    public override IEnumerable<string> Lacks()
    {
        if (_phonedials.Length < 12) yield return "twelve keys in _phonedials";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Pad.Listen(OnClick_Dial);
    }

    public override void NextQuestion()
    {
        Clear();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        Clear();
        base.PreviousQuestion();
    }

    protected void Clear() => Show(phone_number = "");

    void Show(string number)
    {
        if (_curNumberTxt is not null) _curNumberTxt.Text = number;
    }

    public void OnClick_Dial(string s)
    {
        if (!canClick || Current is not { _answer: var answer }) return;
        Pad.Sound(s);
        Show(phone_number = DialPad.Add(phone_number, s, answer));
        Judge(Pad.Key(s), answer);
    }

    public bool? Wants(Node tapped) => Current is { _answer: var answer } ? Pad.Wants(tapped, phone_number, answer) : null;

    protected abstract void Judge(Node? key, string answer);

    /// <summary>The number is thrown away. True if the question goes on: a reply to it may follow.</summary>
    protected bool Refuse(Node? key)
    {
        var mine = Round;
        Clear();
        if (key?.Child("wrong") is { } sign) ShowWrongSign(sign);
        WrongAnswer();
        return mine == Round;
    }

    /// <summary>Somebody picks up and says something, and the answer is scored.</summary>
    protected Steps PickUp(string? text, Clip? clip, Action? after = null)
    {
        Close();
        var mine = Round;
        yield return Narrate(text, clip);
        if (mine != Round) yield break;
        after?.Invoke();
        Run(CorrectAnswer());
    }

    /// <summary>What is heard after a wrong number; then the question comes again.</summary>
    protected Steps Misdialled(string? text, Clip? clip)
    {
        var mine = Round;
        yield return Narrate(text, clip);
        if (mine == Round) Run(CurrentQuestion());
    }
}

/// <summary>Every key is judged at once.</summary>
public class PhoneQuizPart : DialQuizPart
{
    /// <summary>What is heard after a call, for each question.</summary>
    public CallResult[] _callResults = [];

    CallResult? Result => _callResults.ElementAtOrDefault(questionNum);

    protected override void Judge(Node? key, string answer)
    {
        if (!answer.StartsWith(phone_number, StringComparison.Ordinal))
        {
            if (Refuse(key) && _callResults.Length > 0) Run(WrongDial());
        }
        else if (phone_number.Length == answer.Length)
        {
            // The display goes on showing it.
            phone_number = "";
            Run(_callResults.Length > 0 ? CorrectDial() : CorrectAnswer());
        }
    }

    public virtual Steps CorrectDial() => PickUp(Result?.right_restxt, Result?.right_resAudio);

    // Meanwhile no further key is wrong, too.
    public virtual Steps WrongDial() => Holding(Misdialled(Result?.wrong_restxt, Result?.wrong_resAudio));
}

/// <summary>What is said after the right number, and who answers under some wrong ones.</summary>
public class CallResultMulti
{
    public string? right_restxt;
    public Clip? right_resAudio;
    public string[] wrong_restxt = [];
    public Clip?[] wrong_resAudio = [];
    public string[] wronganswers = [];
}

/// <summary>The whole number is judged: under a wrong one somebody else may pick up.</summary>
public class PhoneMultiQuizPart : DialQuizPart
{
    public CallResultMulti[] _callResults = [];

    /// <summary>Shows the first picture at the beginning and the next one after every call.</summary>
    public Picture? img;
    public Sprite?[] sprites = [];

    /// <summary>The sign for a number under which nobody answers.</summary>
    public Node? trans_wrong;

    CallResultMulti? Result => _callResults.ElementAtOrDefault(questionNum);

    protected override void Judge(Node? key, string answer)
    {
        if (key?.Child("right") is { } mark) ShowRightSign(mark);
        if (phone_number.Length < answer.Length) return;
        if (phone_number == answer)
        {
            Clear();
            Run(_callResults.Length > 0 ? CorrectDial() : CorrectAnswer());
            return;
        }
        var other = Array.LastIndexOf(Result?.wronganswers ?? [], phone_number);
        var (text, clip) = (Result?.wrong_restxt.ElementAtOrDefault(other), Result?.wrong_resAudio.ElementAtOrDefault(other));
        if (!Refuse(key)) return;
        if (clip is not null) Run(WrongDial(text, clip));
        else if (key?.Child("wrong") is null) ShowWrongSign(trans_wrong);
        else ShowWrongSign2(trans_wrong);
    }

    public void ShowRightSign(Node t) => t.Flash(this);

    public virtual Steps CorrectDial() => PickUp(Result?.right_restxt, Result?.right_resAudio, () =>
    {
        if (img is not null && sprites.ElementAtOrDefault(questionNum + 1) is { } next) img.Sprite = next;
    });

    public virtual Steps WrongDial(string? text, Clip? clip) => Misdialled(text, clip);
}
