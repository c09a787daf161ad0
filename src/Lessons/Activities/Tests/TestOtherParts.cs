namespace Kestova.Lessons;

/// <summary>A camp-test question that wants all cards of its own: each is called by its question, counted from 0.</summary>
public class TestCountPart : TestPart
{
    public Node[] CardList = [];

    /// <summary>How many cards each question has.</summary>
    public int[] m_Counts = [];

    [NotStored] public int _rightCount;

    public override IEnumerable<string> Lacks()
    {
        for (var i = 0; i < contentList.Length; i++)
            if (CardList.Count(card => card.Name == $"{i}") < Math.Max(1, m_Counts.ElementAtOrDefault(i))) yield return $"cards for question {i}";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override bool ShowsPin => true;

    public virtual void OnCardClick(int index)
    {
        if (!IsOpen) return;
        var card = CardList[index];
        if (card.Name != $"{sectionNo}")
        {
            _rightCount = 0;
            Run(ClickedWrong(card));
            return;
        }
        _rightCount++;
        Run(ClickedRight(card));
        if (_rightCount < m_Counts.ElementAtOrDefault(sectionNo)) return;
        _rightCount = 0;
        Run(NextStep(true, correctDelay));
    }

    public override Steps ClickedRight(Node? t)
    {
        if (t?.Get<Button>() is { } button) button.Interactable = false;
        return base.ClickedRight(t);
    }
}

/// <summary>A camp-test question that is answered on buttons such as "yes" and "no". It may reply before it goes on.</summary>
public class TestYesNoPart : TestPart
{
    public Question[] problems = [];
    public Clip? rightClip;

    public override int QuestionCount => problems.Length;

    protected override (string? Line, Clip? Clip) LineOf(int index) => (problems.ElementAtOrDefault(index)?._questionText, problems.ElementAtOrDefault(index)?._questionAudio);

    public virtual void ButtonClick(Node t)
    {
        if (IsOpen) Run(problems.ElementAtOrDefault(sectionNo)?._answer == t.Name ? ClickedRight(t) : ClickedWrong(t));
    }

    public override Steps ClickedRight(Node? t)
    {
        Close();
        LeadOn();
        if (rightClip is not null) yield return Narrate("You are right!", rightClip);
        Run(NextStep(true, correctDelay));
        yield return Run(base.ClickedRight(t));
        // The next question has the same buttons.
        t?.Child("right")?.Hide();
    }

    public override Steps ClickedWrong(Node? t)
    {
        Close();
        if (problems.ElementAtOrDefault(sectionNo) is { _wrongAudio: not null } question) yield return Narrate(question._wrongDescription ?? "", question._wrongAudio);
        Run(base.ClickedWrong(t));
    }
}

/// <summary>A camp-test question about colours: dip the brush into the right one, then touch the thing.</summary>
public class TestColorPalette : TestPart
{
    /// <summary>The first thing belongs to the first question, and so on.</summary>
    public Node[] itemsTrans = [];

    /// <summary>The colour of each thing, by its place on the palette.</summary>
    public int[] colorAnswers = [];

    public Node? colorPaletteTrans;

    /// <summary>Its first child is clean, the others are dipped into the colours of the palette.</summary>
    public Node? brushTrans;

    /// <summary>Lies upon a thing that was touched wrongly.</summary>
    public Node? wrongSignTrans;

    /// <summary>What the brush is dipped into; -1 when it is clean.</summary>
    [NotStored] public int _selectedColor = -1;

    public override IEnumerable<string> Lacks()
    {
        if (itemsTrans.Length < contentList.Length || colorAnswers.Length < contentList.Length) yield return "a thing and a colour for each question";
        if (colorPaletteTrans is null || brushTrans is null || wrongSignTrans is null) yield return "a palette, a brush and a wrong sign";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (World.Pointer.IsDown) SetBrushPointerPosition(World.Pointer.Position);
    }

    void SetBrushPointerPosition(Vector2 pos)
    {
        brushTrans?.Show();
        brushTrans?.PointAt(pos);
    }

    void InitBrush() => brushTrans?.Children.ShowOnly(_selectedColor + 1);

    public virtual void ClickColor(int colorIdx)
    {
        if (!IsOpen || _selectedColor >= 0) return;
        if (sectionNo < colorAnswers.Length && colorIdx == colorAnswers[sectionNo]) _selectedColor = colorIdx;
        else Run(ClickedWrong(colorPaletteTrans?.Child(colorIdx)));
        InitBrush();
    }

    public virtual void ClickItem(int btnIdx)
    {
        if (!IsOpen || _selectedColor < 0) return;
        var item = itemsTrans[btnIdx];
        if (btnIdx == sectionNo)
        {
            if (item.Get<Picture>() is { } picture) picture.Color = Color.White;
            Run(ClickedRight(item));
            Run(NextStep(true, correctDelay));
        }
        else if (wrongSignTrans is not null)
        {
            wrongSignTrans.WorldPosition = item.WorldPosition;
            ShowWrongSign(wrongSignTrans);
        }
        _selectedColor = -1;
        InitBrush();
    }
}

/// <summary>Each question is a small activity of its own, with one question.</summary>
public class TestSubPart : TestPart
{
    public Node? _parent;

    public override int QuestionCount => (_parent ?? Node).Children.Count;

    public override IEnumerable<string> Lacks() =>
        (_parent ?? Node).Children.Where(child => child.Get<TestPart>() is null).Select(child => $"a TestPart on \"{child.Name}\"");

    protected override void OnCreated()
    {
        base.OnCreated();
        _parent ??= Node;
    }

    public override void LoadQuestion(int index)
    {
        sectionNo = index;
        Player.ShowDescText("");
        ShowSubPart(sectionNo);
    }

    public virtual void ShowSubPart(int index)
    {
        _parent?.Children.ShowOnly(index);
        if (_parent?.Child(index)?.Get<TestPart>() is not { } part) return;
        part.subNo = index;
        part.Run(part.FirstQuestion(0));
    }
}
