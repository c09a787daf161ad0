using System.Globalization;

namespace Kestova.Camps;

/// <summary>The child measures, and types a whole number. A wrong one is measured again.</summary>
public class C10_L10_V3 : Part
{
    public string[] _questionTexts = [];
    public Clip?[] _questionClips = [];

    public string _rightText = "Thanks.", _wrongText = "Are you sure? Measure again.";
    public Clip? _rightClip, _wrongClip;

    /// <summary>What is said when the measured thing is used.</summary>
    public string[] _usedTexts = [];
    public Clip?[] _usedClips = [];

    public int[] _answers = [3, 7, 3, 4, 5, 2];

    /// <summary>The present question, from 0 on.</summary>
    public int _questionNum;

    public override int Present => _questionNum;

    // While a reply is heard, no other answer counts.
    bool isReplying;

    public override IEnumerable<string> Lacks()
    {
        if (_questionTexts.Length < _answers.Length || _questionClips.Length < _answers.Length) yield return "a question with its clip for each answer";
        if (Node.Child("Inputs") is not { } inputs || inputs.Children.Count < _answers.Length) yield return "a child of \"Inputs\" for each answer";
        else foreach (var lack in inputs.Children.Without("InputField")) yield return lack;
    }

    protected override void OnStart() => Init();

    /// <summary>Asks the present question once more.</summary>
    public void Init()
    {
        Buttons(false);
        Begin(ShowQuestion());
    }

    public override void Refresh() => Init();

    public Steps ShowQuestion()
    {
        isReplying = false;
        Node["Inputs"].Children.ShowOnly(_questionNum);
        yield return Narrate(_questionTexts[_questionNum], _questionClips[_questionNum]);
    }

    public void OnSubmit(Node btn)
    {
        if (isReplying || _questionNum >= _answers.Length) return;
        var field = Node["Inputs"][_questionNum]["InputField"].Get<InputField>()!;
        if (!int.TryParse(field.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)) return;
        isReplying = true;
        if (number == _answers[_questionNum]) Begin(RightQuestion());
        else
        {
            field.Text = "";
            Begin(WrongQuestion());
        }
    }

    public Steps RightQuestion()
    {
        // What was measured is used at once.
        Node["Inputs"][_questionNum].Child("used")?.Show();
        yield return Narrate(_rightText, _rightClip);
        if (_questionNum < _usedTexts.Length) yield return Narrate(_usedTexts[_questionNum], _usedClips[_questionNum]);
        if (++_questionNum == _answers.Length) FinishPart();
        else Begin(ShowQuestion());
    }

    public Steps WrongQuestion()
    {
        yield return Narrate(_wrongText, _wrongClip);
        Begin(ShowQuestion());
    }
}

/// <summary>Something that is told before the questions.</summary>
public class C10_L10_V9_Intro
{
    public string[] texts = [];

    /// <summary>One for each line; or one for all, of which each line gets so many seconds.</summary>
    public Clip?[] clips = [];
    public float[] times = [];
}

/// <summary>Who is it? Little stories come first, and then the child types names.</summary>
public class C10_L10_V9 : QuizPart
{
    public int introNum { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public C10_L10_V9_Intro[] intros = [];
    public InputField? tmpIFWho;

    /// <summary>What is said when somebody has been named, and works.</summary>
    public string[] _workTexts = [];
    public Clip?[] _workClips = [];

    protected override ToldFirst ToldFirst => field ??= new(this, () => intros.Length, Tell, Ask);

    Node Panel => Node["Quiz Panel"];

    protected override string? Expects(InputField field) => Current?._answer;

    public override IEnumerable<string> Lacks()
    {
        if (tmpIFWho is null) yield return "a field to type in";
        if (Node.Child("Quiz Panel")?.Child("Button")?.Child("wrong") is null) yield return "a \"Quiz Panel\" with its \"Button\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void StartQuiz()
    {
        Log.Info("StartQuiz");
        ToldFirst.Tell();
    }

    void Ask()
    {
        Node.Child("stories")?.Hide();
        Panel.Show();
        base.StartQuiz();
    }

    Steps Tell(int story)
    {
        var stories = Node.Child("stories");
        stories?.Children.ShowOnly(story);
        var intro = intros[story];
        if (intro.clips.Length == intro.texts.Length) yield return Run(Narrate(intro.texts, intro.clips, each: line => stories?[story].Children.ShowOnly(line)));
        else
        {
            Narrate(null, intro.clips.FirstOrDefault());
            foreach (var (line, seconds) in intro.texts.Zip(intro.times))
            {
                Player.ShowDescText(line);
                yield return seconds;
            }
        }
    }

    // Once there are questions, no button begins them anew.
    public override void Leaf(int by)
    {
        if (by == 0) base.Leaf(by);
    }

    public override void NextQuestion()
    {
        tmpIFWho!.Text = "";
        Panel.Child("work")?.Children.ShowOnly(-1);
        base.NextQuestion();
    }

    public void OnSumit()
    {
        if (!canClick || Current is not { } question || tmpIFWho!.Text == "") return;
        canClick = false;
        if (tmpIFWho.Text != question._answer)
        {
            Run(WrongName());
            return;
        }
        Player.PlayRightClickClip();
        Panel.Child("work")?.Children.ShowOnly(questionNum);
        if (questionNum < _workTexts.Length) Narrate(_workTexts[questionNum], _workClips[questionNum]);
        Run(CorrectAnswer());
    }

    Steps WrongName()
    {
        var mine = Round;
        Panel["Button"]["wrong"].Show();
        yield return 2;
        Panel["Button"]["wrong"].Hide();
        if (mine != Round) yield break;
        canClick = true;
        WrongAnswer();
    }
}

/// <summary>Somebody asks, and whoever answers with the second line talks and gets a mark.</summary>
public class C10_L10_V7 : C10_L08_V1
{
    protected override void OnFrame()
    {
        var speaks = _audioSource.IsPlaying && _soundNo == 1;
        if (Node.Child(idx)?.Child("bg") is not { } picture) return;
        if (speaks) picture.Child("right")?.Show();
        picture.Child("mouth")?.Child("anim")?.Active = speaks;
    }
}
