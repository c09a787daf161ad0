namespace Kestova.Camps;

/// <summary>A tale whose fifth picture comes close, and stays so.</summary>
public class C11_L09_V1 : PictureTale
{
    const int Close = 4;

    protected override void Turn(int section)
    {
        var comesClose = sectionNo == Close - 1 && section == Close;
        base.Turn(section);
        if (comesClose && Section is { } picture) Count(0, 1, 1, near => picture.Zoom = 1 + near);
    }
}

/// <summary>Every section has a picture of its own, and so has every question on the panel. Back is only ever one section back.</summary>
public class C11_L09_V2 : IntroFixTestPart
{
    protected override Node? Section => IsAsking ? testPanel?.Child(sectionNo - introSectionCount) : Node.Child(sectionNo);

    protected override int FirstSection => -1;

    public override IEnumerable<string> Lacks()
    {
        if (testPanel?.Children.Count < problems.Length) yield return "a child of its panel for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void Previous()
    {
        if (sectionNo == 0) Refresh();
        else base.Previous();
    }
}

/// <summary>A story, and then words to spell.</summary>
public class C11_L09_V5 : Stages;

/// <summary>Letters in their order. A finished word hears some lines of its own.</summary>
public class C11_L09_V5_2 : SerialInputQuizPart
{
    /// <summary>So many for each word, in the order of the questions.</summary>
    public Clip?[] m_ResultSoundList = [];
    public string[] resultTexts = [];

    /// <summary>What each word brings as soon as its last letter has stopped sparkling.</summary>
    public Node[] scenes = [];

    [NotStored] public int m_RightIndex;

    public int m_RightSoundCount = 2;

    public C11_L09_V5_2() => isRandom = false;

    public override IEnumerable<string> Lacks()
    {
        if (m_ResultSoundList.Length < problems.Length * m_RightSoundCount) yield return $"{m_RightSoundCount} clips in m_ResultSoundList for each word";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        foreach (var scene in scenes) scene.Hide();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t) => PlayRightSound(t);

    public virtual Steps PlayRightSound(Node t)
    {
        Close();
        var mine = Round;
        limit = 0;
        t.Child("right")?.Show();
        Player.PlayRightClickClip();
        yield return 1;
        t.Child("right")?.Hide();
        if (mine == Round) scenes.ElementAtOrDefault(questionNum)?.Show();
        // Who has skipped a word still hears the lines that belong to this one.
        m_RightIndex = questionNum * m_RightSoundCount;
        for (var i = 0; i < m_RightSoundCount; i++, m_RightIndex++)
        {
            if (mine != Round) yield break;
            yield return Narrate(resultTexts.ElementAtOrDefault(m_RightIndex), m_ResultSoundList[m_RightIndex]);
        }
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>A line that leads in, and then a walk round the house with its questions.</summary>
public class C11_L09_V7 : Stages;
