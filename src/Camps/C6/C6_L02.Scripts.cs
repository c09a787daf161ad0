namespace Kestova.Camps;

/// <summary>
/// It is shown how a bus goes from stop to stop; then the child taps three stops in their order, for each way that the bus takes.
/// The first problems are what is told, as _wrongDescription; then comes the instruction, and then the questions, each with what is said after it.
/// </summary>
public class C6_L02_V3 : ThreeTapPart
{
    /// <summary>The sections that are told first, and the ways of the bus. The first way belongs to the instruction.</summary>
    public Node? _introparent, _parent;

    /// <summary>The bus on each of these ways.</summary>
    public Node? buses;

    /// <summary>For each way what is done at its stops. One sees it while that is said.</summary>
    public Node? arrived;

    /// <summary>The last of the sections that are told.</summary>
    public int introCount;

    public int sectionNo;

    bool IsTelling => sectionNo <= introCount;

    public override IEnumerable<string> Lacks()
    {
        if (_introparent is null || _introparent.Children.Count <= introCount) yield return "a child of _introparent for each section";
        if (_parent is null || _parent.Children.Count < problems.Length - introCount - 1)
            yield return "a child of _parent for the instruction and for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        var line = problems[sectionNo];
        if (IsTelling)
        {
            Node.Child("frame")?.Show();
            _introparent!.Children.ShowOnly(sectionNo);
            yield return Narrate(line._wrongDescription, line._questionAudio, cut: false);
            Buttons(true);
            yield break;
        }
        _introparent!.Hide();
        Node.Child("frame")?.Hide();
        Node.Child("question")?.Show();
        _parent!.Children.ShowOnly(0);
        buses!.Show();
        buses.Children.ShowOnly(0);
        yield return Narrate(line._questionText, line._questionAudio, cut: false);
        Player.ShowDescText("");
        Run(Init());
    }

    public override void Leaf(int by)
    {
        if (!IsTelling) return;
        Buttons(false);
        _introparent!.Child(sectionNo)?.Hide();
        sectionNo = Math.Max(0, sectionNo + by);
        Begin(StartTutorial());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = sectionNo;
        NextQuestion();
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        arrived?.Hide();
        _parent!.Children.ShowOnly(questionNum + 1 - sectionNo);
        buses!.Show();
        buses.Children.ShowOnly(questionNum + 1 - sectionNo);
        Ask(questionNum + 1);
    }

    // The instruction has said it for all of them.
    protected override void TellQuestion() => Player.ShowDescText("");

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        if (mine != Round) yield break;
        buses!.Hide();
        arrived?.Show();
        arrived?.Children.ShowOnly(questionNum - sectionNo - 1);
        yield return Narrate(Current?._wrongDescription, Current?._wrongAudio);
        yield return 1;
        if (mine == Round) NextQuestion();
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);

    public override Steps ClickWrong(Node t)
    {
        ResetQuestion();
        return base.ClickWrong(t);
    }
}

/// <summary>Who was found shows it from then on: "mask" gives way to "selected".</summary>
public class C6_L02_V5 : NewIntroTapPart
{
    public override Steps ClickRight(Node t)
    {
        yield return Run(MarkRight(t, cut: false));
        t.Child("mask")?.Hide();
        t.Child("selected")?.Show();
        CorrectAnswer();
    }
}

/// <summary>The line about the picture comes before the points, and a mistake leaves the first card as it is.</summary>
public class C6_L02_V8 : PicturedPairs
{
    protected override bool TakesBack => false;

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(Init());
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .5f;
        if (mine != Round) yield break;
        _parent?.Child(questionNum)?.Child("right")?.Show();
        yield return Reply();
        Player.ShowDescText("");
        yield return Run(Count());
        yield return 1;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>The bus drives round the town, and each of its stops gets a number that stays until it starts again.</summary>
public sealed class DrivesRound : Component
{
    public float[] stops = [];
    public Node[] numbers = [];

    protected override void OnShown() => Run(Drive());

    Steps Drive()
    {
        while (true)
        {
            foreach (var number in numbers) number.Hide();
            Node.Position = Node.Position with { X = stops[0] < 100 ? -1300 : 1300 };
            foreach (var (x, number) in stops.Zip(numbers))
            {
                yield return To(x);
                number.Show();
                yield return 1;
            }
            yield return 6;
        }
    }

    // It looks where it goes, but its number can always be read.
    Wait To(float x)
    {
        var side = x < Node.Position.X ? -1 : 1;
        Node.Scale = new(MathF.Abs(Node.Scale.X) * side, Node.Scale.Y);
        Node.Children[^1].Scale = new(side, 1);
        return Node.MoveTo(new Vector2(x, Node.Position.Y), .3f + MathF.Abs(x - Node.Position.X) / 1500);
    }
}
