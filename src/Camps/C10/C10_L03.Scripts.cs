namespace Kestova.Camps;

public class C10_L03_V1 : IntroModel;
public class C10_L03_V8 : SongPart;

/// <summary>
/// A tour through one large picture, "BG": its title leads on by itself. Then each section has its view, and lines that follow each other in their own time.
/// Whoever tells them, a child of "sections", stands before the picture.
/// </summary>
public class C10_L3_V3 : IntroPart
{
    /// <summary>How many lines each section has, and how long each line stays.</summary>
    public int[] count = [];
    public float[] time = [];

    /// <summary>What each section looks at.</summary>
    public NextState[] state = [];

    Node Picture => Node["BG"];

    protected override Node? Section => Node.Child("sections")?.Child(sectionNo);

    protected override int SectionCount => clipList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null) yield return "a child \"BG\"";
        if (Math.Min(count.Length, state.Length) < clipList.Length || count.Sum() > Math.Min(contentList.Length, time.Length))
            yield return "lines with their times, and a view, for each section";
    }

    public override Steps Init()
    {
        Picture.Zoom = 2;
        yield return Picture.ScaleTo(1, 0);
        BeginSection();
    }

    public override void PlayContent(int order) => Begin(ShowContent(order));

    public Steps ShowContent(int order)
    {
        var first = count.Take(order).Sum();
        Narrate(null, clipList[order]);
        if (order > 0) SetState(order);
        for (var line = first; line < first + count[order]; line++)
        {
            Player.ShowDescText(contentList[line]);
            yield return time[line];
        }
    }

    public void SetState(int index) => state[index].Show(Picture);

    // A title needs no button.
    protected override void Told()
    {
        if (sectionNo == 0) Next();
        else base.Told();
    }

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>The first question is answered by whoever asks it: the second card is right.</summary>
public class C10_L03_V7 : AskedAgain
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        if (questionNum == 0) Run(AutoFirstClick((Current!._questionAudio?.Length ?? 0) + .5f));
    }

    public Steps AutoFirstClick(float _delay)
    {
        var mine = Round;
        yield return _delay;
        if (mine == Round) Run(ClickedRight(cardTransList[1]));
    }
}

public class C10_L03_V4 : PatientCards;

public class C10_L03_V9 : BuiltByTaps;

/// <summary>Somebody says first what is to be done. Words keep their cards, marked, and no sentence is given up.</summary>
public class C10_L03_V6 : BuiltByTaps
{
    public string firstText = "";
    public Clip? firstAudio;

    protected override Steps BeforeQuestions() => funcTutorial();

    public Steps funcTutorial()
    {
        yield return Narrate(firstText, firstAudio);
    }

    protected override void Take(Node card) => card["right"].Show();

    public override void WrongAnswer() { }
}
