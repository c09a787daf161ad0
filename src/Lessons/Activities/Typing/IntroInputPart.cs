namespace Kestova.Lessons;

/// <summary>A wrong answer that was to be expected, and what is said to it.</summary>
public class Wrong
{
    public string answer = "";
    public Clip? wrongClip;
    public string? wrongText;
}

/// <summary>A question to be answered in writing.</summary>
public class QuestionWrong
{
    public string? _questionText;

    /// <summary>Explains the right answer.</summary>
    public string? _extraQuestion;
    public Clip? _questionAudio, _extraAudio;

    /// <summary>Said to a wrong answer that nobody expected.</summary>
    public Clip? _errorAudio;

    public string _answer = "";
    public Wrong[] _wrongs = [];
}

/// <summary>Sections that are told, one child each. The next child is a paper on which answers are typed.</summary>
public class IntroInputPart : IntroPart
{
    public QuestionWrong[] Questionproblems = [];

    /// <summary>Holds the field and the button that hands in.</summary>
    public Node? inputpane;
    public InputField? _inputData;
    public int questionNum = -1;

    /// <summary>Shows when all is written and has faded away.</summary>
    public Node? disappear_maskImg;

    public string inputText = "";

    // The question whose right answer is being explained. A number needs nobody to take it back.
    int answered = -1;

    bool IsAnswered => answered == questionNum || Asked is null;

    protected override int ToldCount => contentList.Length;

    protected override Action Asks => () =>
    {
        Section?.Show();
        Player.ShowDescText("");
        NextQuestion();
        inputpane?.Show();
    };

    protected QuestionWrong? Asked => Questionproblems.ElementAtOrDefault(questionNum);

    protected internal override string? Expects(InputField field) => Asked?._answer;

    public override IEnumerable<string> Lacks()
    {
        if (_inputData is null || inputpane is null) yield return "inputpane with a field for the answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Clear();
    }

    void Clear()
    {
        if (_inputData is not null) _inputData.Text = "";
        inputText = "";
    }

    public override void AskAgain()
    {
        if (!IsAnswered) Narrate(Asked?._questionText, Asked?._questionAudio);
    }

    public virtual void NextQuestion()
    {
        Clear();
        questionNum++;
        if (Asked is { } question) Narrate(question._questionText, question._questionAudio);
    }

    public virtual void OnChangeInputValue(string t) => inputText = t;

    public virtual void CheckResult(Node t)
    {
        if (IsAnswered || _audioSource.IsPlaying || Asked is not { } question) return;
        if (IsSame(question._answer))
        {
            answered = questionNum;
            if (question._extraAudio is not null) Run(ExtraQuestion(questionNum));
            else GoOn();
            return;
        }
        ShowWrongSign(t.Child("wrong"));
        if (question._wrongs.FirstOrDefault(w => IsSame(w.answer)) is { } wrong) Run(PlayWrongSound(wrong.wrongClip, wrong.wrongText));
        else if (question._errorAudio is not null) Narrate(null, question._errorAudio, cut: false);
    }

    bool IsSame(string wanted) => inputText.ToLowerInvariant() == wanted.ToLowerInvariant();

    void GoOn()
    {
        if (questionNum == Questionproblems.Length - 1) FinishPart();
        else NextQuestion();
    }

    public virtual Steps ExtraQuestion(int _)
    {
        yield return Narrate(Asked?._extraQuestion, Asked?._extraAudio);
        GoOn();
    }

    /// <summary>Explains a wrong answer, and asks again.</summary>
    public Steps PlayWrongSound(Clip? clip, string? text)
    {
        if (clip is not null) yield return Narrate(text, clip);
        questionNum--;
        NextQuestion();
    }

    public virtual void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();

    /// <summary>What was written comes towards the child and fades.</summary>
    public override void FinishPart()
    {
        answered = questionNum;
        inputpane?.Hide();
        var paper = Section;
        Count(1, 0, 1, left =>
        {
            if (paper is not null) (paper.Opacity, paper.Zoom) = (left, 2 - left);
        }).Then(() =>
        {
            disappear_maskImg?.Show();
            Player.ShowDescText("");
            paper?.Hide();
            EndPart();
        });
    }
}
