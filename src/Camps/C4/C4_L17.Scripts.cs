namespace Kestova.Camps;

/// <summary>The right sound joins the line that is still being said.</summary>
public class C4_L17_V1 : IntroNextTapPart
{
    public override Steps ClickRight(Node t)
    {
        yield return Run(MarkRight(t, cut: false));
        CorrectAnswer();
    }
}

/// <summary>Every question has its own reply to a right tap and to a wrong one. Who was tapped wrongly may say it better: the words of its card go first.</summary>
public class C4_L17_V3 : IntroTapPart
{
    public List<string> r_str_List = [], w_str_List = [];
    public List<Clip?> r_clip_List = [], w_clip_List = [];

    /// <summary>Who was found is seen from close by.</summary>
    public Node? lens;

    // The house around them stands behind them.
    protected override Node Sections => Node.Child("rooms") ?? Node;

    int Asked => sectionNo - introSectionCount - 1;

    public override IEnumerable<string> Lacks()
    {
        if (r_str_List.Count < answerList.Length || r_clip_List.Count < answerList.Length) yield return "a reply to each of its answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // What was found stays marked.
    public override Steps ClickRight(Node t)
    {
        Close();
        if (rightAudio is not null) Narrate(null, rightAudio);
        t.Child("right")?.Show();
        Sections.Touchable = false;
        lens.At(t);
        yield return Narrate(r_str_List.ElementAtOrDefault(Asked), r_clip_List.ElementAtOrDefault(Asked));
        lens?.Hide();
        Sections.Touchable = true;
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        var own = t.Get<CardIdentifier>();
        Narrate(
            own?._wrongdescription ?? w_str_List.ElementAtOrDefault(Asked),
            own is null ? w_clip_List.ElementAtOrDefault(Asked) : own._wrongaudio);
        return base.ClickWrong(t);
    }
}

public class C4_L17_V5 : C4_L18_V5
{
    protected override float CounterSeconds => 5.5f;
    protected override bool HasRefresh => true;
}

/// <summary>After each answer the truth is to be seen: the second child of the statement's picture.</summary>
public class C4_L17_V7 : YesNoTapPart
{
    // Whoever is asked again looks at the question again.
    public override Steps ShowQuestions()
    {
        this.LookAt(isAnswered: false);
        return base.ShowQuestions();
    }

    // The door opens at once.
    public override Steps CheckResult(bool isCorrect)
    {
        this.LookAt(isAnswered: true);
        return base.CheckResult(isCorrect);
    }

    protected override Steps Reveal()
    {
        yield return 3;
    }
}

/// <summary>A row of points shows how far the child has come, and every answer is told once more in a whole sentence.</summary>
public class C4_L17_V8 : CardQuizPart
{
    /// <summary>One for each question; its child "right" marks it.</summary>
    public Node[] points = [];

    public string[] r_answer_Str = [];
    public Clip?[] r_answer_Clip = [];

    public override IEnumerable<string> Lacks()
    {
        if (r_answer_Str.Length < problems.Length || r_answer_Clip.Length < problems.Length) yield return "a sentence in r_answer_Str, and its clip, for each answer";
        foreach (var lack in base.Lacks().Concat(points.Without("right"))) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        MarkPoint();
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        MarkPoint();
    }

    void MarkPoint() => points.Select(p => p.Child("right")).ShowOnly(questionNum);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t, rings: false);
        if (mine == Round) yield return Narrate(r_answer_Str[questionNum], r_answer_Clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
        t.Child("right")?.Hide();
    }
}
