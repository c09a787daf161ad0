namespace Kestova.Camps;

/// <summary>Whoever tells it, the first child of the "head" in "BG", talks while a line is heard.</summary>
public class C10_L11_V1 : IntroModel
{
    Node? Talking => Node.Child("BG")?.Child("head")?.Child(0);

    protected override Node? Section => Node.Child("frames")?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Talking is null) yield return "a talking \"head\" in \"BG\"";
        if (frames.Length == 0 || frames.Any(f => f.clipList.Length == 0)) yield return "frames, with a clip for each line";
    }

    protected override void OnFrame()
    {
        Talking?.Active = _audioSource.IsPlaying;
        base.OnFrame();
    }
}

/// <summary>Hands the player's buttons on to another activity of its scene.</summary>
public class C10_L11_V3 : Part
{
    public Part? part;

    public override IEnumerable<string> Lacks()
    {
        if (part is null) yield return "the activity that it hands the buttons to";
    }

    public override void Leaf(int by) => part?.Press(by);
}

/// <summary>After a wrong answer the question is asked again.</summary>
public class C10_L11_V4 : IntroNextSelectPart
{
    protected override void Missed()
    {
        Begin(CurrentQuestion());
        canClick = true;
    }
}

/// <summary>First the right hair, one of "Hairs", and then its colour, one of "Colors". The answer names both: "plaits,black".</summary>
public class C10_L11_V5 : IntroPart
{
    public int _questionNum;

    [NotStored] public bool canTapColor;
    [NotStored] public Node? tappedHair;

    Question? Asked => problems.ElementAtOrDefault(_questionNum);

    protected override int SectionCount => contentList.Length;

    protected override Action Asks => () =>
    {
        Node["Hairs"].Show();
        Node["Colors"].Show();
        Begin(NextQuestion());
    };

    public override void AskAgain()
    {
        if (Asked is not null) Begin(NextQuestion());
    }

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Hairs") is not { } hairs || Node.Child("Colors") is not { } colours)
        {
            yield return "\"Hairs\" and \"Colors\"";
            yield break;
        }
        foreach (var lack in hairs.Children.Without("highlight", "right", "wrong").Concat(colours.Children.Without("wrong"))) yield return lack;
        foreach (var name in problems.SelectMany(p => p._answer.Split(',')))
            if (hairs.Child(name) is null && colours.Child(name) is null) yield return $"\"{name}\" among hairs and colours";
    }

    public override void PlayContent(int order) => Narrate(contentList[order], clipList[order]);

    public virtual Steps NextQuestion()
    {
        if (Asked is not { } question)
        {
            FinishPart();
            yield break;
        }
        Node.Child("customers")?.Children.ShowOnly(_questionNum);
        foreach (var row in new[] { Node["Hairs"], Node["Colors"] }) SetOut(row);
        yield return Narrate(question._questionText, question._questionAudio);
    }

    // What is wanted and two others, so that all of them are large.
    void SetOut(Node row)
    {
        const float step = 375;
        row.Show();
        Node[] all = [.. row.Children];
        var right = Array.FindIndex(all, Wants);
        var now = new[] { 0, 2, 3 }.Select(i => all[(right + i) % all.Length]).OrderBy(thing => thing.Index).ToArray();
        foreach (var thing in all) thing.Hide();
        foreach (var (i, thing) in now.Index())
        {
            thing.Position = new((i - 1) * step, 0);
            thing.Show();
        }
    }

    bool Wants(Node what) => Asked?._answer.Split(',').Contains(what.Name) == true;

    public void OnHairTapped(Node btnHair)
    {
        if (Asked is null || canTapColor) return;
        if (!Wants(btnHair))
        {
            ShowWrongSign(btnHair);
            return;
        }
        (tappedHair, canTapColor) = (btnHair, true);
        btnHair["highlight"].Show();
    }

    public void OnColorTapped(Node btnColor)
    {
        if (!canTapColor) return;
        if (!Wants(btnColor))
        {
            ShowWrongSign(btnColor);
            return;
        }
        canTapColor = false;
        tappedHair!["highlight"].Hide();
        Begin(Dressed(tappedHair));
    }

    // The new hair wants to be seen.
    Steps Dressed(Node hair)
    {
        var question = Asked!;
        hair["right"].Show();
        Node["Hairs"].Hide();
        Node["Colors"].Hide();
        Node.Child("customers")?.Child(_questionNum)?.Child("hair")?.Show();
        _questionNum++;
        yield return Narrate(question._extraQuestion, question._extraAudio);
        hair["right"].Hide();
        Begin(NextQuestion());
    }

    void ShowWrongSign(Node btn) => btn["wrong"].Flash(this, 1);
}

/// <summary>One try for each question: a wrong answer hears who it was, and the next question comes.</summary>
public class C10_L11_V7 : IntroNextSelectPart
{
    protected override void Missed() => NextQuestion();
}

/// <summary>Its letters are written already, and only show.</summary>
public class C10_L11_V8 : C10_L08_V8
{
    public override void ShowRightLetter(Node ansLetter)
    {
        ansLetter["mark"].Hide();
        ansLetter["text"].Show();
    }
}
