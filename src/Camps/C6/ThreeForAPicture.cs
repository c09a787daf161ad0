namespace Kestova.Camps;

/// <summary>
/// An opening line; then a question for each picture, answered with three cards: the first two in the order of the answer, "bank,park,zoo".
/// Then a line is said about it.
/// A scene begins with questionNum -1.
/// </summary>
public abstract class ThreeForAPicture : ThreeTapPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? picturePanel;

    public string initStr = "";
    public Clip? initAudio;

    /// <summary>So long a card is marked, the answer is looked at, and the counter comes.</summary>
    protected abstract (float Card, float Answer, float Counter) Waits { get; }

    protected abstract (string? Line, Clip? Clip) Reply { get; }

    public override IEnumerable<string> Lacks()
    {
        if (picturePanel is null || picturePanel.Children.Count < problems.Length) yield return "a picture in picturePanel for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(cardTransList, cards, true);
        Run(initTalk());
    }

    public Steps initTalk()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return Waits.Counter;
            Buttons(false);
        }
        yield return Narrate(initStr, initAudio, cut: false);
        NextQuestion();
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        var next = NextNumber();
        if (next < QuestionCount) picturePanel?.Children.ShowOnly(next);
        Ask(next);
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        yield return Waits.Card;
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        // What is said about a picture is to be seen in it.
        picturePanel![questionNum].Child("then")?.Show();
        yield return Waits.Answer;
        if (mine != Round) yield break;
        yield return Narrate(Reply.Line, Reply.Clip);
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        yield return 1;
        if (mine == Round) NextQuestion();
    }
}

public class TvThreeTapCard : ThreeForAPicture
{
    /// <summary>What is said about each picture.</summary>
    public string[] rightText = [];
    public Clip?[] rightText_audio = [];

    protected override (float, float, float) Waits => (.3f, 1.5f, 3.5f);

    protected override (string?, Clip?) Reply => (rightText.ElementAtOrDefault(questionNum), rightText_audio.ElementAtOrDefault(questionNum));
}

public class TVThreeTapPart : ThreeForAPicture
{
    /// <summary>What is said about each picture.</summary>
    public string[] __rightTxt = [];
    public Clip?[] __rightClip = [];

    protected override (float, float, float) Waits => (1, .5f, 1.5f);

    protected override (string?, Clip?) Reply => (__rightTxt.ElementAtOrDefault(questionNum), __rightClip.ElementAtOrDefault(questionNum));
}
