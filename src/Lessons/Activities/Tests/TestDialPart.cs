namespace Kestova.Lessons;

/// <summary>A camp-test question to which the answer is dialled. Every key is judged at once; answers are written as the display shows them: "555-1234".</summary>
public class TestDialPart : TestPart, ILetterTaps
{
    public Question[] problems = [];

    /// <summary>The keys: 0 to 9, "*", "#".</summary>
    public Node[] _phonedials = [];

    /// <summary>The sound of each digit, and how each one is said, if it is.</summary>
    public Clip?[] _dialAudios = [], _numberAudios = [];

    /// <summary>The phone's display.</summary>
    public Label? _curNumberTxt;

    /// <summary>What is heard after a call, for each question.</summary>
    public CallResult[] _callResults = [];

    /// <summary>What was dialled so far.</summary>
    [NotStored] public string phone_number = "";

    DialPad Pad => field ??= new(_phonedials, _dialAudios, _numberAudios);

    public override IEnumerable<string> Lacks()
    {
        if (_phonedials.Length < 12) yield return "twelve keys in _phonedials";
        if (problems.Length < contentList.Length) yield return "a number for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Pad.Listen(OnClick_Dial);
    }

    public override void LoadQuestion(int index)
    {
        Show(phone_number = "");
        base.LoadQuestion(index);
    }

    void Show(string number)
    {
        if (_curNumberTxt is not null) _curNumberTxt.Text = number;
    }

    public bool? Wants(Node tapped) => problems.ElementAtOrDefault(sectionNo) is { _answer: var answer } ? Pad.Wants(tapped, phone_number, answer) : null;

    void OnClick_Dial(string s)
    {
        if (!IsOpen || problems.ElementAtOrDefault(sectionNo) is not { _answer: var answer }) return;
        Pad.Sound(s);
        phone_number = DialPad.Add(phone_number, s, answer);
        if (!answer.StartsWith(phone_number, StringComparison.Ordinal))
        {
            Log.Info("Wrong");
            var key = Pad.Key(s);
            if (_callResults.Length == 0)
            {
                Run(ClickedWrong(key));
                return;
            }
            if (key is not null) Run(ClickedWrong2(key));
            Run(WrongDial());
            return;
        }
        Show(phone_number);
        if (phone_number.Length < answer.Length) return;
        Run(_callResults.Length > 0 ? CorrectDial() : Connected());
        Log.Info("End");
    }

    Steps Connected()
    {
        Run(ClickedRight(null));
        Run(NextStep(true, correctDelay));
        yield break;
    }

    protected virtual Steps CorrectDial()
    {
        Close();
        LeadOn();
        var result = _callResults.ElementAtOrDefault(sectionNo);
        yield return Narrate(result?.right_restxt ?? "", result?.right_resAudio);
        Run(Connected());
    }

    protected virtual Steps WrongDial()
    {
        Close();
        var result = _callResults.ElementAtOrDefault(sectionNo);
        yield return Narrate(result?.wrong_restxt ?? "", result?.wrong_resAudio);
        Run(NextStep(false, wrongDelay));
    }
}
