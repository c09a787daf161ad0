namespace Kestova.Camps;

/// <summary>Each answer is written in two fields, and its halves are one word. A wrong second half may be explained.</summary>
public class C11_L10_V2 : IntroInputPart
{
    public InputField? _inputData2;

    /// <summary>Each answer's first word.</summary>
    public string[] firstHalves = [];

    /// <summary>What the second field holds.</summary>
    public string inputText_1 = "";

    // The questions have their pictures behind the sections and one more child.
    protected override Node? Section => IsOver && questionNum >= 0 ? Node.Child(contentList.Length + 1 + questionNum) : base.Section;

    protected override string? Expects(InputField field) =>
        Asked is not { } question ? null : field == _inputData2 ? question._answer[firstHalves[questionNum].Length..] : firstHalves[questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (_inputData2 is null) yield return "_inputData2, the second field";
        if (Node.Children.Count <= contentList.Length + Questionproblems.Length) yield return "a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public void OnChangeInputValue_1(string t) => inputText_1 = t;

    /// <summary>Who presses the enter key after the first word still wants to write the second.</summary>
    public void OnSubmit(Node send)
    {
        if (_inputData!.Text.ToLowerInvariant() + _inputData2!.Text != Expects(_inputData)) CheckResult(send);
    }

    public override void CheckResult(Node t)
    {
        if (_audioSource.IsPlaying || Asked is not { } question) return;
        var (answer, second) = (question._answer.ToLowerInvariant(), _inputData2!.Text.ToLowerInvariant());
        var whole = _inputData!.Text.ToLowerInvariant() + second;
        // A mistake is known by its second half.
        inputText = whole == answer || second == answer ? whole : second;
        base.CheckResult(t);
    }

    public override Steps ExtraQuestion(int question)
    {
        Section?.Child("right")?.Show();
        // Each stands in its own field, even if both were written in one.
        (_inputData!.Text, _inputData2!.Text) = (Expects(_inputData!)!, Expects(_inputData2!)!);
        return base.ExtraQuestion(question);
    }

    public override void NextQuestion()
    {
        Section?.Hide();
        _inputData2!.Text = inputText_1 = "";
        base.NextQuestion();
        Section?.Show();
    }
}

/// <summary>Right answers are commented, wrong ones explained, and then the question comes again.</summary>
public class C11_L10_V5 : IntroTestPart
{
    /// <summary>Explains each question's mistakes.</summary>
    public Clip?[] wrongAudioList = [];
    public string[] wrongStringList = [];

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Show();
        if (Asked?._extraAudio is { } extra) yield return Narrate(Asked._extraQuestion, extra);
        if (rightAudioList.ElementAtOrDefault(answerNum) is { } clip) yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), clip);
        yield return Wait.Frame;
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Explain();
        if (wrongAudioList.ElementAtOrDefault(answerNum) is { } clip) yield return Narrate(wrongStringList.ElementAtOrDefault(answerNum), clip);
        ShowWrongSign(t.Child("wrong"));
        sectionNo--;
        NextQuestion();
    }

    public override void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();
}
