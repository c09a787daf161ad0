namespace Kestova.Camps;

/// <summary>Four of the answers are written on a second sheet.</summary>
public class C11_L13_V3 : IntroInputPart
{
    const int OtherSheet = 8, FirstSheetAgain = 12;

    public Node? inputpane0;

    public override IEnumerable<string> Lacks()
    {
        if (inputpane0?.Below<InputField>() is null) yield return "inputpane0 with a field of its own";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        if (questionNum + 1 == OtherSheet) Turn(inputpane0!, inputpane!);
        if (questionNum + 1 == FirstSheetAgain) Turn(inputpane!, inputpane0!);
        base.NextQuestion();
    }

    void Turn(Node to, Node from)
    {
        from.Hide();
        to.Show();
        _inputData = to.Below<InputField>();
    }

    public override void FinishPart()
    {
        inputpane0!.Hide();
        base.FinishPart();
    }
}

/// <summary>A towel follows the finger, and what it dries loses its "right", the drops. A wrong place costs nothing. The last question is a farewell.</summary>
public class C11_L13_V5 : IntroTestPart
{
    // From here on the next button ends the part.
    const int Farewell = 9;

    public Node? _towelObject;

    public override IEnumerable<string> Lacks()
    {
        if (introSectionCount + problems.Length <= Farewell) yield return $"sections up to number {Farewell}, where it ends";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (isCanClick && _towelObject is not null && World.Pointer.Position != Vector2.Zero) _towelObject.WorldPosition = World.Pointer.Position;
        base.OnFrame();
    }

    public override void Next()
    {
        if (sectionNo < Farewell)
        {
            base.Next();
            return;
        }
        Buttons(false);
        FinishPart();
    }

    public override void Previous()
    {
        if (sectionNo < contentList.Length) base.Previous();
    }

    public override void NextQuestion()
    {
        _audioSource.Stop();
        Section?.Hide();
        sectionNo++;
        Section?.Show();
        PlayContent(sectionNo);
        isCanClick = answerNum < problems.Length - 1;
        isStart = !isCanClick;
        // When the lamp or Bear is meant, it isn't the only one that drips.
        if (answerNum == problems.Length - 3) DropsOn("mirror", "window").ForEach(drops => drops.Show());
        if (answerNum == problems.Length - 2) DropsOn("mirror", "window", "lamp").ForEach(drops => drops.Show());
        // In the end there is nothing left to dry.
        testPanel!.Touchable = isCanClick;
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Hide();
        if (answerNum == problems.Length - 2) DropsOn("mirror", "window", "lamp").ForEach(drops => drops.Hide());
        yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), rightAudioList.ElementAtOrDefault(answerNum));
        yield return Wait.Frame;
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Wait.Frame;
        isCanClick = true;
    }

    List<Node> DropsOn(params string[] things) => [.. things.Select(thing => testPanel!.Child(thing)?.Child("right")).OfType<Node>()];

    public override void FinishPart() => this.FadesAway(Node).Then(base.FinishPart);
}

/// <summary>Begins with the questions: the picture comes closer, and there is the line to write on.</summary>
public class C11_L13_V6 : IntroInputPart
{
    public override Steps Init()
    {
        Node[0].Show();
        this.FadesIn(Node[0]).Then(() =>
        {
            inputpane!.Show();
            NextQuestion();
            Buttons(false);
            isStart = false;
        });
        yield return 1;
    }
}
