namespace Kestova.Lessons;

/// <summary>Dip the brush into the colour that is asked for, then touch what is to have it. An answer names both: "red,apple". The first line only leads in.</summary>
public class BrushPart : IntroTapPart
{
    /// <summary>Its first child is clean, the others are called by the colour that they are dipped in.</summary>
    public Node? brushTrans;

    /// <summary>What the brush is dipped in; nothing when it is clean.</summary>
    [NotStored] public string _selectedColor = "";

    public override IEnumerable<string> Lacks()
    {
        if (brushTrans is null) yield return "a brush";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(DisplayContent(0));

    // Until something is touched, or the mouse moves, it lies where the scene has put it.
    protected override void OnFrame()
    {
        if (World.Pointer.Position != Vector2.Zero) brushTrans?.PointAt(World.Pointer.Position);
        if (isCanClick) Shared.Beckon(() => Node.AllBelow<Button>().Select(b => b.Node).FirstOrDefault(n => IsAsked(n) && n.Child("right") is null == (_selectedColor == "")));
    }

    public virtual Steps DisplayContent(int contentIdx)
    {
        Narrate(contentList.ElementAtOrDefault(contentIdx), clipList.ElementAtOrDefault(contentIdx));
        yield return 4;
        NextQuestion();
        InitBrush();
    }

    /// <summary>A clean brush, or the one that is dipped into the present colour.</summary>
    public void InitBrush() => brushTrans?.Children.ShowOnly(Math.Max(0, brushTrans.Child(_selectedColor)?.Index ?? 0));

    bool IsAsked(Node t) => answerList.ElementAtOrDefault(answerNum)?.Split(',').Contains(t.Name) == true;

    public void ClickColor(Node t)
    {
        Log.Info(t.Name);
        if (!isCanClick) return;
        // A wrong colour leaves the brush as it was, in looks and in deed.
        if (IsAsked(t)) _selectedColor = t.Name;
        else Run(ClickWrong(t));
        InitBrush();
    }

    public void ClickItem(Node t)
    {
        Log.Info(t.Name);
        if (!isCanClick || _selectedColor == "") return;
        if (!IsAsked(t))
        {
            Run(ClickWrong(t));
            return;
        }
        if (isDefaultRightAudio) Player.PlayRightClickClip();
        t.Child("right")?.Show();
        t.Shine();
        _selectedColor = "";
        InitBrush();
        // The last one wants to be seen, too.
        if (answerNum == answerList.Length - 1) After(1.5f, CorrectAnswer);
        else CorrectAnswer();
    }
}

/// <summary>The same after sections that are told, one child each. The next child holds the things and the colours.</summary>
public class IntroBrushPart : BrushPart
{
    Routine? telling;

    protected override void OnStart() => PlayContent(0);

    public override void Leaf(int by)
    {
        Buttons(false);
        Section?.Hide();
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo == contentList.Length)
        {
            EndPart();
            return;
        }
        Section?.Show();
        PlayContent(sectionNo);
    }

    public override void PlayContent(int order)
    {
        Log.Info($"{order}");
        if (sectionNo != introSectionCount) Tell(PContent(order));
        else Tell(isTutorial ? TutorialFirst() : DisplayContent(order));
    }

    // What is still being told must not bring the buttons later on.
    void Tell(Steps steps)
    {
        telling?.Stop();
        telling = Run(steps);
    }

    Steps TutorialFirst()
    {
        yield return Run(StartTutorial());
        yield return Run(DisplayContent(sectionNo));
    }

    Steps PContent(int order)
    {
        if (problems.Length > 0) yield return Narrate(problems.ElementAtOrDefault(order)?._questionText, problems.ElementAtOrDefault(order)?._questionAudio);
        else yield return Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order));
        if (sectionNo < introSectionCount) Buttons(true);
    }

    public override Steps DisplayContent(int contentIdx)
    {
        Section?.Show();
        yield return 1;
        NextQuestion();
        InitBrush();
    }

    // It asks with the present line, and only then moves on.
    public override void NextQuestion()
    {
        isCanClick = true;
        _clickWrongCount = 0;
        if (sectionNo >= contentList.Length && sectionNo >= problems.Length)
        {
            EndPart();
            return;
        }
        Tell(PContent(sectionNo));
        sectionNo++;
    }
}
