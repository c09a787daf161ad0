namespace Kestova.Camps;

/// <summary>A question to somebody, the deed that answers it, and what is said then.</summary>
public class C8_L24_V5_Problem
{
    public string _questionText = "", _answer = "", _rightText = "";
    public Clip? _questionAudio, _rightAudio, _wrongAudio;
}

/// <summary>The child taps somebody, who is "0", "1" … like a problem, hears a question, and taps the deed that answers it.</summary>
public class C8_L24_V5 : Part
{
    /// <summary>A question takes no longer.</summary>
    const float Longest = 4;

    public List<C8_L24_V5_Problem> problems = [];

    /// <summary>Who is chosen; -1 is nobody.</summary>
    [NotStored] public int _currentQuizNo = -1;

    public override int Present => _currentQuizNo;

    [NotStored] public int _countSolved;
    [NotStored] public bool _audioPlaying;

    readonly HashSet<int> solved = [];

    C8_L24_V5_Problem Current => problems[_currentQuizNo];

    public override IEnumerable<string> Lacks()
    {
        if (problems.Count == 0) yield return "problems";
    }

    protected override void OnStart() => Buttons(false);

    public Steps PlayAudio(Clip? clip, float length)
    {
        _audioPlaying = true;
        Narrate(null, clip);
        yield return length;
        _audioSource.Stop();
        _audioPlaying = false;
    }

    public void TappedSubject(Node btnSubject)
    {
        // Who has answered has nothing more to say.
        if (_audioPlaying || _currentQuizNo >= 0 || solved.Contains(int.Parse(btnSubject.Name))) return;
        btnSubject.Child("selected")?.Show();
        PlayContent(btnSubject.Name);
    }

    public void PlayContent(string thingName)
    {
        _currentQuizNo = int.Parse(thingName);
        Player.ShowDescText(Current._questionText);
        Run(PlayAudio(Current._questionAudio, Longest));
    }

    public void TappedVerb(Node btnVerb)
    {
        if (_audioPlaying || _currentQuizNo < 0) return;
        Run(btnVerb.Name == Current._answer ? TappedRight(btnVerb) : TappedWrong(btnVerb));
    }

    public Steps TappedRight(Node btn)
    {
        btn.Child("right")?.Show();
        Player.ShowDescText(Current._rightText);
        yield return Run(PlayAudio(Current._rightAudio, Current._rightAudio?.Length ?? 0));
        solved.Add(_currentQuizNo);
        _currentQuizNo = -1;
        Player.ShowDescText("");
        if (++_countSolved == problems.Count) FinishPart();
    }

    public Steps TappedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return Run(PlayAudio(Current._wrongAudio, Current._wrongAudio?.Length ?? 0));
        btn.Child("wrong")?.Hide();
    }
}

public class C8_L24_V6() : GapTale(hints: false);

public class C8_L24_V7 : C8_L19_V7;

/// <summary>Two questions belong to each picture. Who has answered both gets the points and the reply.</summary>
public class C8_L24_V8 : PicturedDrags
{
    /// <summary>How many of the present pair are answered.</summary>
    [NotStored] public int cnt;

    protected override bool SaysAgain => true;

    protected override int Shown => questionNum / 2;

    protected override int LastShown => (problems.Length - 1) / 2;

    public override void NextQuestion()
    {
        // Who has to leave the first question leaves the second one, too.
        if (cnt == 0 && questionNum >= 0 && questionNum % 2 == 0) questionNum++;
        if (questionNum % 2 != 0) cnt = 0;
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        // What the first card has filled stays filled.
        if (cnt == 0) base.TellQuestion();
        else Narrate(Current!._questionText, Current._questionAudio);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (cnt > 0)
        {
            yield return Run(base.ClickedRight(dragt, dropt));
            yield break;
        }
        Lay(dragt, dropt);
        cnt = 1;
        NextQuestion();
    }
}

public class C8_L24_V4_quiz : ChangingCards;
