namespace Kestova.Camps;

/// <summary>
/// Something has a hole, and the piece that looks the same is dragged onto it. What the question wants is a picture in "Problem", "Left Patterns";
/// the hole has a child for each piece, which shows while the reply is heard.
/// </summary>
public class C10_L08_V3 : CardDragPart
{
    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Problem")?.Child("Left Patterns") is null) yield return "\"Left Patterns\" in \"Problem\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The first question shows how it is done.
    public override Steps StartTutorial()
    {
        yield return 2;
        yield return Narrate(null, problems[0]._questionAudio);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        Node.Child("Tutorial")?.Hide();
        Node.Child("Problem")?.Show();
        StartQuiz();
        yield break;
    }

    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        if (Current is not null) ShowQuestion();
    }

    public virtual void ShowQuestion()
    {
        foreach (var pattern in Node["Problem"]["Left Patterns"].Children) pattern.Active = pattern.Name == dragname;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        Piece(dragt)?.PutBack();
        var mended = dropt.Child(dragt.Name);
        mended?.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        mended?.Hide();
        if (mine == Round) NextQuestion();
    }

    protected static CardItem? Piece(Node dragged) => dragged.Get<CardItem>();
}

public class C10_L08_V4 : C10_L08_V3;

/// <summary>The first children are scenes in which something is missing. When it comes, whoever lacked it talks: "anim" takes the place of "mouth".</summary>
public class C10_L08_V7 : CardDragPart
{
    Node Stage => Node[questionNum];

    public override IEnumerable<string> Lacks()
    {
        foreach (var lack in Node.Children.Take(problems.Length).Without("BG", "Slot")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        ShowQuestion();
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public void ShowQuestion() => Node.Children.Take(problems.Length).ShowOnly(questionNum);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var (mine, picture) = (Round, Stage["BG"]);
        Talks(picture, true);
        dropt.Child("right")?.Show();
        dropt.Get<Shape>()?.Enabled = false;
        dragt.Get<DragItem>()?.ReturnInit();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return 1;
        Talks(picture, false);
        if (mine == Round) NextQuestion();
    }

    static void Talks(Node picture, bool talks)
    {
        picture.Child("anim")?.Active = talks;
        picture.Child("mouth")?.Active = !talks;
    }

    public override Steps ClickWrong(Node t)
    {
        Stage["Slot"].Child("wrong").Flash(this, 1);
        yield break;
    }
}
