namespace Kestova.Camps;

/// <summary>Good news, and then three panels with a question each, to which the next button leads.</summary>
public class C12_L16_V3 : IntroPart
{
    const int Panels = 3;

    protected override int SectionCount => contentList.Length + Panels;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < SectionCount) yield return "three panels behind its sections";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void BeginSection()
    {
        if (sectionNo < contentList.Length) base.BeginSection();
        else
        {
            Player.ShowDescText("");
            Section!.Show();
        }
    }
}

/// <summary>The right card keeps its mark until the child goes on.</summary>
public class C12_L16_V3_quiz : CardQuizPart
{
    protected override bool KeepsMarks => true;

    protected override void Scored() => Player.ControlNextPanel(false, true, false);
}

/// <summary>Whoever is told about hides again as soon as the line is over. Then the child looks for them.</summary>
public class C12_L16_V5 : IntroPart
{
    /// <summary>Does a quiz follow?</summary>
    public bool isQuiz;

    protected override int SectionCount => contentList.Length + (isQuiz ? 1 : 0);

    bool IsAsking => sectionNo >= contentList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (isQuiz && Node.Child(contentList.Length)?.Get<CardQuizPart>() is null) yield return "a quiz behind its sections";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Told()
    {
        Section?.Hide();
        base.Told();
    }

    protected override void BeginSection()
    {
        if (!IsAsking) base.BeginSection();
        else
        {
            Player.ShowDescText("");
            Section!.Show();
        }
    }
}

/// <summary>A found place opens, and shows who lives there.</summary>
public class C12_L16_V5_quiz : CardQuizPart
{
    /// <summary>Are the player's buttons given back in the end?</summary>
    public bool isNext;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardTransList.Without("inside"));

    public override void FinishPart()
    {
        if (isNext) Buttons(true);
        else base.FinishPart();
    }

    public override Steps ClickedRight(Node t)
    {
        t["inside"].Show();
        return base.ClickedRight(t);
    }
}

/// <summary>Each question has its picture, and replies of its own.</summary>
public class C12_L16_V6 : AskedAgain;

/// <summary>Animals are brought home. Nothing counts while somebody speaks, and nothing is scored.</summary>
public class C12_L16_V7 : CardDragPart
{
    /// <summary>Questions of several lines; "turtle,sea" is an answer. Without one it is only told.</summary>
    public BigQuestion[] bigProblems = [];

    BigQuestion? Big => bigProblems.ElementAtOrDefault(questionNum);

    protected override int QuestionCount => bigProblems.Length;

    public override IEnumerable<string> Lacks()
    {
        if (bigProblems.Any(p => p._questionAudio.Length == 0)) yield return "a clip for each line of a question, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        Begin(CurrentQuestion());
    }

    public override Steps CurrentQuestion()
    {
        canClick = false;
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
        yield return Run(Narrate(Big!._questionText, Big._questionAudio));
        if (Big._answer == "") Buttons(true);
        else canClick = true;
    }

    public override void Refresh() => TellQuestion();

    protected override void SplitAnswer()
    {
        if (Big is not { } question) return;
        qstr = question._answer.Split(',');
        (dragname, dropname) = (qstr[0], qstr[^1]);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mark = Node.Child("QuizPanel")?.Child(questionNum)?.Child("right");
        t.Child("right")?.Show();
        mark?.Show();
        Player.PlayRightClickClip();
        yield return Big!._replayAudio.FirstOrDefault() is { } clip ? Narrate(Big._replayText[0], clip) : 1;
        t.Child("right")?.Hide();
        mark?.Hide();
        NextQuestion();
    }

    // The animal only goes back to where it was.
    public override Steps ClickWrong(Node t)
    {
        yield break;
    }
}

/// <summary>Before they play, all animals are seen at once.</summary>
public class C12_L16_V8 : CardGetGame
{
    public Node? everybody;
    public string firstLine = "";
    public Clip? firstClip;

    protected override void OnStart() => Run(MeetThem());

    Steps MeetThem()
    {
        _canClickItem = false;
        everybody!.Show();
        yield return Narrate(firstLine, firstClip);
        everybody.Hide();
        base.OnStart();
    }
}
