namespace Kestova.Camps;

public class C8_L07_V4() : AskedGrid(-1, 3, 1, 10, 11, 4, 2, 5, 7, 6, 9, 8, 0);

/// <summary>Buttons follow every page of the tale, and its sentences come back in other words: entry q of <see cref="correctTextList"/> closes question q.</summary>
public class C8_L07_V2() : GapTale(hints: false)
{
    public string[] correctTextList = [];
    public Clip?[] correctClipList = [];

    protected override int ToldCount => contentList.Length;

    protected override void Told() => Buttons(true);

    public override Steps StartQuiz()
    {
        OpenQuiz();
        quizPanel!.Child(1)?.Show();
        Player.ControlDescPanel(false);
        Ask();
        yield break;
    }

    public override Steps DragRightItem()
    {
        answerText?.Text = correctTextList[quizNum];
        yield return Narrate(null, correctClipList[quizNum]);
        yield return .3f;
        NextQuiz();
    }
}

public class C8_L07_V7 : NetGame;

/// <summary>Three of the words lie there for each question, one below the other.</summary>
public abstract class ThreeWords : PictureDrags
{
    /// <summary>For each question, with spaces between them.</summary>
    public string[] offers = [];

    /// <summary>Where they lie.</summary>
    public Vector2[] places = [];

    Node[] Homes => field ??= [.. dragItemList.Select(card => card.Parent!)];

    protected override bool IsWritten => true;

    public override void NextQuestion()
    {
        _ = Homes;
        base.NextQuestion();
        if (Current is null) return;
        var offered = offers[questionNum].Split(' ');
        foreach (var (home, card) in Homes.Zip(dragItems))
        {
            var at = Array.IndexOf(offered, card._identifier);
            home.Active = at >= 0;
            if (at >= 0) home.Position = places[at];
        }
    }
}

/// <summary>A word closes the sentence, says itself, and the next question follows.</summary>
public class C8_L07_V5 : ThreeWords
{
    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        Narrate(t.Get<CardIdentifier>()?._rightdescription, t.Get<CardIdentifier>()?._rightaudio);
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>A word says itself, and then what it has to do with the question.</summary>
public class C8_L07_V8 : ThreeWords
{
    public Clip?[] right_clip = [];
    public Picture? question_txt;
    public Sprite[] txt_sprite = [];

    public override IEnumerable<string> Lacks()
    {
        if (right_clip.Length < problems.Length) yield return "a reply for each question";
        if (question_txt is not null && txt_sprite.Length < problems.Length) yield return "a second picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        var size = (IsTablet ? 36 : World.Screen.Height > 992 ? 28 : 24) * World.Width / Canvas;
        foreach (var card in dragItemList) card.Below<Label>()?.FontSize = size;
    }

    // These sizes are counted on a narrower stage.
    const float Canvas = 812;

    protected override void ShowPictures()
    {
        base.ShowPictures();
        question_txt?.Sprite = txt_sprite[questionNum];
    }

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        var mine = Round;
        Player.ShowDescText("");
        yield return Narrate(t.Get<CardIdentifier>()?._rightdescription, t.Get<CardIdentifier>()?._rightaudio);
        if (mine != Round) yield break;
        yield return Narrate(null, right_clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>One place for all words lies in the gap of each question's sentence.</summary>
public sealed class LiesInTheLine : OnEachQuestion<QuizPart>
{
    public Node[] Lines = [];

    protected override void SetOut(QuizPart quiz, int asked) => Node.WorldPosition = Lines[asked]["gap"].WorldPosition;
}

/// <summary>Three wait before the house. Whoever comes takes the place that has become free.</summary>
public sealed class ThreeWait : Component
{
    public Node[] waiting = [];

    /// <summary>Their numbers from left to right, for each singer who is called.</summary>
    public string[] now = [];

    int seen = -1;

    protected override void OnFrame()
    {
        var game = Node.Above<NetGame>()!;
        if (game.catchIndex == seen) return;
        seen = game.catchIndex;
        int[] there = [.. now[Math.Max(0, seen - 1)].Split(',').Select(int.Parse)];
        foreach (var (i, singer) in waiting.Index()) singer.Active = there.Contains(i);
        foreach (var (place, i) in there.Index()) waiting[i].Position = new(-700 + place * 470, -80);
    }
}
