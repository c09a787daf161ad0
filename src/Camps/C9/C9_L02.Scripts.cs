namespace Kestova.Camps;

/// <summary>
/// Frames with one clip each. From the second one on its pictures spread like a fan, and with the third line of the last frame another picture takes its place.
/// </summary>
public class C9_L02_V1 : IntroModel
{
    const int Changes = 2;

    /// <summary>Spreads the pictures.</summary>
    protected Animator? anim => Node.Get<Animator>();

    int Last => frames.Length - 1;

    Node? Closing => Node.Child(frames.Length);

    public override IEnumerable<string> Lacks()
    {
        if (anim is null) yield return "an animator with the motion \"spread\"";
        if (Closing is null) yield return "a picture after its last frame";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent(int order)
    {
        if (order > 0) anim?.Play("spread", .25f);
        Change(false);
        var frame = frames[order];
        Narrate(null, frame.clipList[0]);
        foreach (var (i, line) in frame.contentList.Index())
        {
            if (order == Last && i == Changes) Change(true);
            Player.ShowDescText(line);
            yield return (frame.clipList[0]?.Length ?? 0) / frame.contentList.Length;
        }
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    // The closing picture has a place of its own.
    void Change(bool isClosing)
    {
        if (Closing is null) return;
        if (isClosing) Section?.Hide();
        else if (Closing.Active) Section?.Show();
        Closing.Active = isClosing;
        if (Node.Get<Backdrop>() is { } place) place.Enabled = !isClosing;
    }
}

/// <summary>Takes the cover "BG" away, and then tells section after section.</summary>
public class C9_L02_V2 : IntroPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null) yield return "the cover \"BG\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        Node["BG"].Hide();
        BeginSection();
    }
}

/// <summary>Cards come one by one, get their colours, and answer for themselves. Nothing is counted.</summary>
public class C9_L02_V3 : CardQuizPart
{
    /// <summary>Shows the name of what was found.</summary>
    public Label? answerText;

    protected override string[] Signs => ["init", "normal"];

    protected override void OnStart()
    {
        base.OnStart();
        Run(InitColorCard());
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var card in cardList) card.Need<CardHoverHighlighter>().HighlightObject = card.Child("highlight");
    }

    public Steps InitColorCard()
    {
        foreach (var card in cardTransList)
        {
            card.Hide();
            foreach (var face in new[] { "init", "normal", "wrong", "highlight" }) card.Child(face)?.Active = face == "init";
        }
        yield return 1.5f;
        foreach (var card in cardTransList)
        {
            card.Show();
            yield return .05f;
        }
        foreach (var card in cardTransList)
        {
            card["init"].Hide();
            yield return .05f;
            card["normal"].Show();
        }
    }

    public override Steps EndTutorial()
    {
        yield return 2;
        Run(base.EndTutorial());
    }

    void Write(string name) => answerText?.Text = name == "" ? "" : char.ToUpperInvariant(name[0]) + name[1..].ToLowerInvariant();

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("highlight")?.Hide();
        t.Child("right")?.Show();
        Write(Current!._answer);
        yield return Praise(t);
        t.Child("right")?.Hide();
        if (mine != Round) yield break;
        Write("");
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        t.Child("highlight")?.Hide();
        t.Child("wrong")?.Show();
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        else Player.PlayWrongClickClip();
        t.Child("wrong")?.Hide();
        if (mine != Round) yield break;
        canClick = true;
        if (!string.IsNullOrEmpty(Current?._questionText)) Narrate(Current._questionText, Current._questionAudio);
    }
}

/// <summary>Whoever is found shows himself while it is said what he wears.</summary>
public class C9_L02_V5 : IntroTestQuizPart
{
    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t["right"].Show();
        yield return Narrate(rightStringList[answerNum], rightAudioList[answerNum]);
        yield return .8f;
        CorrectAnswer();
    }
}

/// <summary>One thing joins the other.</summary>
public sealed class C9_L02_V6_S1 : InTurn
{
    public Node[] obj = [];
    public float[] intervals = [];

    protected override Node[] Things => obj;
    protected override float[] Times => intervals;
    protected override bool LastWaits => true;

    protected override void Turn(int k) => obj[k].Show();
}

/// <summary>One thing takes the place of the other, and in the end there is none.</summary>
public sealed class C9_L02_V6_S2 : InTurn
{
    public Node[] obj = [];
    public float[] intervals = [];

    protected override Node[] Things => obj;
    protected override float[] Times => intervals;
    protected override bool LastWaits => true;

    protected override void Turn(int k) => obj.ShowOnly(k);
    protected override void Over() => obj.ShowOnly(-1);
}
