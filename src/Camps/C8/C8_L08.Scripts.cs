namespace Kestova.Camps;

/// <summary>A sentence, and which thing of each of the three rows belongs to it: "0,2,1".</summary>
public sealed class ThreeTapProblem
{
    public Clip? _audio;
    public string _answer = "";
    public string? _text;
}

/// <summary>
/// Three rows of things, "char", "buttons" and "wish", and sentences that take one of each. Some are shown first; then the child taps them row by row,
/// in the panel "quiz".
/// </summary>
public class C8_L08_V3 : Part
{
    static readonly string[] rows = ["char", "buttons", "wish"];

    public ThreeTapProblem[] talks = [], problems = [];
    public Node? currentPanel;
    public Clip? wrongAudio;

    /// <summary>How each tale ends.</summary>
    public string[] ends = [];
    public Clip?[] endClips = [];

    /// <summary>The present sentence, and the row in which something is to be tapped next.</summary>
    public int playNo, answerNo;

    public override int Present => playNo;

    public bool isQuiz;

    ThreeTapProblem? Current => (isQuiz ? problems : talks).ElementAtOrDefault(playNo);

    protected override ToldFirst ToldFirst => field ??= new(this, () => talks.Length, Tell, Ask) { Leaves = _ => ResetContent() };

    public override IEnumerable<string> Lacks()
    {
        if (talks.Length == 0) yield return "talks";
        foreach (var panel in new[] { currentPanel, Node.Child("quiz") })
            foreach (var row in rows)
                if (panel?.Child(row) is null) yield return $"a row \"{row}\" in both panels";
                else foreach (var lack in panel[row].Children.Without("right")) yield return lack;
    }

    protected override void OnStart() => ToldFirst.Tell();

    Node? Thing(int row) => Current is null ? null : currentPanel![rows[row]].Child(Answer(row));

    internal int Answer(int row) => Current is null ? -1 : int.Parse(Current._answer.Split(',')[row]);

    internal IEnumerable<Node> Rows => rows.Select(row => currentPanel![row]);

    Steps Tell(int talk)
    {
        playNo = talk;
        var shown = Run(PlayTalk());
        yield return Run(PlayContent());
        yield return shown;
    }

    void Ask()
    {
        (isQuiz, playNo) = (true, 0);
        currentPanel!.Hide();
        currentPanel = Node["quiz"];
        currentPanel.Show();
        Begin(PlayContent());
    }

    public virtual Steps PlayContent()
    {
        yield return Narrate(Current!._text, Current._audio);
    }

    public virtual Steps PlayTalk()
    {
        for (var row = 0; row < rows.Length; row++)
        {
            if (row > 0) yield return 1.5f;
            Thing(row)?.Child("right")?.Show();
        }
    }

    public virtual void ResetContent()
    {
        StopSteps();
        for (var row = 0; row < rows.Length; row++) Thing(row)?.Child("right")?.Hide();
        answerNo = 0;
    }

    // Only an answer leads on.
    public override void Leaf(int by) => Begin(PlayContent());

    public virtual void OnTapped(Node btn)
    {
        if (!isQuiz || answerNo >= rows.Length || Current is null) return;
        if (btn != Thing(answerNo))
        {
            Begin(TappedWrong(btn));
            return;
        }
        TappedRight(btn);
        if (++answerNo == rows.Length) Begin(Together());
    }

    public virtual void TappedRight(Node btn)
    {
        btn.Child("right")?.Show();
        Player.PlayRightClickClip();
    }

    // All three are seen side by side before the next sentence.
    Steps Together()
    {
        yield return .6f;
        yield return Narrate(ends.ElementAtOrDefault(playNo), endClips.ElementAtOrDefault(playNo));
        ResetContent();
        playNo++;
        if (Current is null) FinishPart();
        else Begin(PlayContent());
    }

    public virtual Steps TappedWrong(Node btn)
    {
        // It shakes its head again if it is tapped again.
        btn.Child("wrong")?.Hide();
        btn.Child("wrong")?.Show();
        yield return Narrate(null, wrongAudio);
        btn.Child("wrong")?.Hide();
        yield return Narrate(Current?._text, Current?._audio);
    }
}

/// <summary>Three things of one row are there to choose from, and what was found already lies above. While tales are told, only what they name is there.</summary>
public sealed class OneRowAtATime : Component
{
    internal const float Column = 760;

    const int Three = 3;

    // Where the right one stands, for each thing of each sentence.
    static readonly int[] places = [1, 0, 2, 2, 0, 1, 0, 0, 2, 1, 2, 0, 2, 1, 1, 0, 1, 2];

    (bool, int, int) seen = (false, -1, -1);

    internal static float Height(int place) => 250 - place % Three * 305;

    protected override void OnFrame()
    {
        var part = Node.Above<C8_L08_V3>()!;
        var now = (part.isQuiz, part.playNo, part.answerNo);
        if (now == seen || part.Answer(0) < 0) return;
        seen = now;
        foreach (var (r, row) in part.Rows.Index())
        {
            var right = part.Answer(r);
            foreach (var (i, card) in row.Children.Index())
            {
                var after = (i - right + row.Children.Count) % row.Children.Count;
                var isFound = part.isQuiz && r < part.answerNo;
                card.Active = after == 0 && (isFound || !part.isQuiz) || part.isQuiz && r == part.answerNo && after < Three;
                card.Position = isFound ? new(-390 + r * 200, 405) : new(Column, Height(part.isQuiz ? after + places[(part.playNo * Three + r) % places.Length] : r));
                card.Scale = new(isFound ? .6f : 1);
            }
        }
    }
}

public class C8_L08_V4() : AskedGrid(-1, 8, 6, 10, 2, 7, 3, 9, 5, 1, 0, 11, 4);

/// <summary>Each question has a picture in "images", whose second child takes the place of the first one when it is answered.</summary>
public class C8_L08_V2_quiz : ButtonQuiz
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("images")?.Children.Count(i => i.Children.Count >= 2) != problems.Length)
            yield return "a picture with two children in \"images\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        Node["images"].Children.ShowOnly(questionNum);
    }

    protected override Steps ClickedRight(Node btn)
    {
        Node["images"][questionNum].Children.ShowOnly(1);
        return base.ClickedRight(btn);
    }
}
