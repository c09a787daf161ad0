namespace Kestova.Camps;

/// <summary>From detail to detail of one large picture, the first child; and then the child finds things in it.</summary>
public class C9_L13_V2 : IntroPart
{
    public Clip? rightAudio;

    /// <summary>A view for each section.</summary>
    public NextState[] state = [];

    /// <summary>Do taps count now?</summary>
    [NotStored] public bool _canClick;

    Node Picture => Node[0];

    // Finds follow the sections, and are counted on.
    Question? Find => problems.ElementAtOrDefault(sectionNo - contentList.Length);

    public string? Answer => Find?._answer;

    protected override int SectionCount => contentList.Length + problems.Length;

    // The picture stays.
    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (state.Length < contentList.Length || Picture.Children.Count < contentList.Length) yield return "a view and a detail for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        (Picture.Zoom, Picture.Touchable) = (2, false);
        yield return Picture.ScaleTo(1, 1);
        BeginSection();
    }

    protected override void Told()
    {
        if (Find is null) Buttons(true);
    }

    protected override void EndSection()
    {
        foreach (var detail in Picture.Children.Take(contentList.Length)) detail.Hide();
    }

    public override void PlayContent(int order)
    {
        // On a tour half of the things are out of sight.
        Picture.Touchable = Find is not null;
        if (Find is { } find)
        {
            _canClick = true;
            Narrate(find._questionText, find._questionAudio);
            return;
        }
        // The last section is about the whole picture.
        if (order < contentList.Length - 1) Picture[order].Show();
        state[order].Show(Picture);
        Narrate(contentList[order], clipList[order]);
    }

    public virtual void ClickItem(string str)
    {
        if (!_canClick || Find is not { } find) return;
        _canClick = false;
        Picture.Child(str).Flash(this, 2.5f);
        Begin(str == find._answer ? ClickRight(str) : ClickWrong(find));
    }

    Steps ClickRight(string str)
    {
        Picture.Child(str)?.Shine();
        yield return Narrate("That's right!", rightAudio);
        Next();
    }

    Steps ClickWrong(Question find)
    {
        yield return Narrate(find._wrongDescription, find._wrongAudio);
        PlayContent(sectionNo);
    }

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>The child "guest" looks out of what was touched; if that's the right thing, the child "near" shows it from near.</summary>
public sealed class NearWhenAsked : Component
{
    protected override void OnShown()
    {
        Node["near"].Active = Node.Above<C9_L13_V2>()?.Answer == Node.Name;
        if (Node.Parent!.AllBelow<Button>(hidden: false).FirstOrDefault(b => b.Node.Name == $"the {Node.Name}") is { } touched) Node["guest"].Position = touched.Node.Position;
    }
}

/// <summary>Two friends talk in pairs of lines. Whichever way the child turns, a pair begins with its first line.</summary>
public class C9_L13_V3 : TalkPart
{
    protected override void OnStart()
    {
        for (var i = 0; i < talks.Length; i += 2) talks[i].keepPlaying = true;
        base.OnStart();
    }

    public override void Previous()
    {
        Section?.Hide();
        sectionNo = Math.Max(0, sectionNo / 2 * 2 - 1);
        base.Previous();
    }

    public override void Refresh()
    {
        Section?.Hide();
        sectionNo = sectionNo / 2 * 2;
        base.Refresh();
    }

    public override void FinishPart()
    {
        Node.Child("EndFrame")?.Show();
        this.ShrinkAway();
    }
}

public class C9_L13_V4 : MarkedPlaces
{
    public override Steps Init()
    {
        Buttons(false);
        yield return .5f;
        questionNum = -1;
        Begin(PlayContent());
    }

    // Whoever is home says so.
    public override Steps ClickedRight(Node t)
    {
        Run(base.ClickedRight(t));
        yield return .2f;
        Praise(t);
    }
}

/// <summary>Somebody hides in the picture, the first child, and gives two hints. Whatever is touched shows for a moment who is there.</summary>
public class C9_L13_V5 : QuizPart
{
    public override void NextQuestion()
    {
        questionNum++;
        if (questionNum < problems.Length) Begin(PlayQuestion());
        else FinishPart();
    }

    public override void PreviousQuestion()
    {
        questionNum = Math.Max(0, questionNum - 1);
        Begin(PlayQuestion());
    }

    Steps PlayQuestion()
    {
        canClick = false;
        var half = (Current!._questionAudio?.Length ?? 0) / 2;
        Narrate(Current._questionText, Current._questionAudio);
        yield return half;
        Player.ShowDescText(Current._extraQuestion ?? "");
        yield return half;
        canClick = true;
    }

    public virtual void ClickItem(string str)
    {
        if (!canClick) return;
        canClick = false;
        Node[0].Child(str).Flash(this, 2.5f);
        Begin(str == Current!._answer ? ClickRight(str) : ClickWrong());
    }

    Steps ClickRight(string str)
    {
        Node[0].Child(str)?.Shine();
        yield return Narrate("You found me!", Current!._extraAudio);
        Next();
    }

    Steps ClickWrong()
    {
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        Begin(PlayQuestion());
        // Who knows it already needn't hear it again.
        canClick = true;
    }

    public override void FinishPart() => this.ShrinkAway(base.FinishPart);
}

public class C9_L13_V6 : TourPart;

/// <summary>Each question has a reply of its own to a right answer and to a wrong one, after which it is asked again.</summary>
public class C9_L13_V8 : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    protected override void Missed() => Begin(CurrentQuestion());
}

/// <summary>An answer in three steps: each of the three grids has a word of it. The first two words are given after a mistake.</summary>
public class C9_L13_V9 : QuizPart, IHearsWords
{
    public Node[] gridList = [];

    /// <summary>Who says each answer.</summary>
    public string[] speakers = [];

    /// <summary>Which word is next?</summary>
    public int gridIndex;

    protected override int Matter => questionNum * 10 + gridIndex;

    protected override int Points => 125;

    string[] Words => Current!._answer.Split(',');

    protected override bool IsAnswer(Node choice) => Words.Contains(choice.Name);

    public override IEnumerable<string> Lacks()
    {
        if (gridList.Length != 3) yield return "three grids in gridList";
        if (problems.Any(p => p._answer.Split(',').Length != 3)) yield return "three words for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        gridIndex = 0;
        gridList.ShowOnly(-1);
        Begin(Ask());
    }

    Steps Ask()
    {
        yield return Narrate(Current!._questionText, Current._questionAudio);
        gridList[0].Show();
    }

    public void OnClickItem(Node item, string str)
    {
        if (canClick) Run(str == Words[gridIndex] ? ClickRight() : ClickWrong(item));
    }

    Steps ClickRight()
    {
        var mine = Round;
        canClick = false;
        Give();
        yield return .5f;
        if (mine != Round) yield break;
        canClick = true;
        if (gridIndex == 3) Run(CorrectAnswer());
    }

    Steps ClickWrong(Node item)
    {
        var mine = Round;
        canClick = false;
        if (item.Child("wrong") is { } sign) ShowWrongSign(sign);
        yield return .5f;
        if (mine != Round) yield break;
        canClick = true;
        if (gridIndex < 2) Give();
        WrongAnswer();
    }

    // The word joins the answer, and the next grid comes.
    void Give()
    {
        gridList.ShowOnly(++gridIndex);
        var answer = string.Join(' ', Words[..gridIndex]);
        Narrate(answer, gridIndex == 3 ? Spoken(answer, speakers.ElementAtOrDefault(questionNum) ?? voice) : null);
    }
}

public sealed class C9_L13_V9_Btn : WordButton;
