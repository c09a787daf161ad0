namespace Kestova.Camps;

/// <summary>
/// First there are ordinary questions. Then something new is explained, and puzzles follow: each shows a picture of its own, and can only be left by its right answer.
/// </summary>
public class C3_L13_V7 : CardQuizPart
{
    const int Puzzles = 8;

    public string puzzle_direction_str = "";
    public Clip? puzzle_direction_audio;

    /// <summary>The praise for each puzzle, and its line.</summary>
    public Clip?[] r_audio = [];
    public string r_str = "";

    /// <summary>What each puzzle shows.</summary>
    public Node[] puzzleList = [];

    /// <summary>Who comes out with the right answer of each puzzle, and stays.</summary>
    public Node[] little = [];

    bool IsPuzzle => questionNum >= Puzzles;

    public override void NextQuestion() => Run(N_Quest());

    public Steps N_Quest()
    {
        if (questionNum == Puzzles - 1)
        {
            Close();
            yield return Narrate(puzzle_direction_str, puzzle_direction_audio);
        }
        Ask(questionNum + 1);
        puzzleList.ShowOnly(questionNum - Puzzles);
    }

    protected override void TellQuestion() => Run(TellAndOpen());

    // Taps count when the question has been heard.
    Steps TellAndOpen()
    {
        const float early = .5f;
        var mine = Turn;
        canClick = false;
        base.TellQuestion();
        yield return Math.Max(0, (Current?._questionAudio?.Length ?? 0) - early);
        if (mine == Turn) canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        if (IsPuzzle)
        {
            puzzleList.ElementAtOrDefault(questionNum - Puzzles)?.Hide();
            little.ElementAtOrDefault(questionNum - Puzzles)?.Show();
            yield return Narrate(r_str, r_audio.ElementAtOrDefault(questionNum - Puzzles));
        }
        else yield return 1.2f;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    public override Steps ClickWrong(Node t) => IsPuzzle ? Explain(t) : base.ClickWrong(t);

    Steps Explain(Node t)
    {
        var mine = Round;
        canClick = false;
        if (Current!._wrongAudio is { } clip)
        {
            t["wrong"].Show();
            yield return Narrate(Current._wrongDescription ?? "", clip);
            t["wrong"].Hide();
        }
        if (mine == Round) Run(C_Quest());
    }

    /// <summary>The present question again.</summary>
    public Steps C_Quest()
    {
        _clickWrongCount = 0;
        canClick = true;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
    }
}

/// <summary>Yes or no about a picture, one try for each question.</summary>
public class C3_L13_V8 : CardYNPart
{
    protected override int? FirstDrawn => 0;

    public override Steps ClickedWrong()
    {
        Pass();
        return base.ClickedWrong();
    }

    /// <summary>Whoever was behind the fence comes out of its hole, and stays.</summary>
    public Node[] guests = [];

    public override Steps ClickedRight()
    {
        if (guests.ElementAtOrDefault(questionNum) is { } guest) Run(ComeOut(guest));
        return base.ClickedRight();
    }

    Steps ComeOut(Node guest)
    {
        yield return .7f;
        img?.Sprite = null;
        guest.Show();
    }

    public override void CurQuestion() => NextQuestion();

    // A second line doesn't keep the child waiting.
    public override void NextQuestion()
    {
        base.NextQuestion();
        canClick = Current is not null;
    }
}

/// <summary>On two of its pages somebody counts: first up to ten, and then back.</summary>
public class C3_L13_V3 : IntroPart
{
    const int Up = 10, Down = 11;

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine", "Ten"];

    /// <summary>Who counts.</summary>
    public string counter = "fox";

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        // The buttons wait until all is counted.
        if (sectionNo is Up or Down) Begin(sectionNo == Up ? CountFoward() : CountBackward());
    }

    public Steps CountFoward() => Count(Enumerable.Range(1, 10));

    public Steps CountBackward() => Count(Enumerable.Range(1, 10).Reverse());

    Steps Count(IEnumerable<int> all)
    {
        yield return HeardOut(3);
        foreach (var number in all)
        {
            Narrate($"{number}", Kit.Spoken($"{numbers[number - 1]}!", counter));
            yield return HeardOut(1);
        }
    }
}
