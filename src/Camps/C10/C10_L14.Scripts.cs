namespace Kestova.Camps;

public class C10_L14_V1 : StoryInOnePicture;

public class C10_L14_V2 : IntroModel
{
    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Instruments come into "BG", some sections bring one, and all of them stay.</summary>
public class C10_L14_V3 : IntroModel
{
    static readonly Dictionary<int, string> instruments = new()
    {
        [1] = "violin",
        [2] = "cello",
        [4] = "flute",
        [5] = "piccolo",
        [7] = "clarinet",
        [8] = "saxophone",
        [10] = "trumpet",
        [11] = "trombone",
        [13] = "drums",
        [14] = "cymbals",
    };

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is not { } stage) yield return "a child \"BG\"";
        else foreach (var lack in new[] { stage }.Without([.. instruments.Values])) yield return lack;
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public override void PlayContent(int order)
    {
        ShowInstruments(order);
        base.PlayContent(order);
    }

    public void ShowInstruments(int index)
    {
        if (instruments.TryGetValue(index, out var name)) Node["BG"][name].Show();
    }

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Four cards answer the first question, and five others the second one.</summary>
public class C10_L14_V4 : SeveralRightCards
{
    /// <summary>Told before the cards of _selectGroup come.</summary>
    public string firstText = "";
    public Clip? _firstAudio;
    public Node? _selectGroup;

    protected override bool IsLast(int found) => found is 4 or 9;

    public override IEnumerable<string> Lacks()
    {
        if (_selectGroup is null) yield return "the cards in _selectGroup";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps BeforeQuestions() => DelayInit();

    public Steps DelayInit()
    {
        yield return Narrate(firstText, _firstAudio);
        _selectGroup!.Show();
    }
}

/// <summary>The right card plays, and its "right1" moves, until the next question comes.</summary>
public class C10_L14_V5 : CardQuizPart
{
    public string[] instructionTexts = [];
    public Clip?[] instructionAudios = [];

    protected override string[] Signs => ["right1", "right", "wrong"];

    protected override Steps BeforeQuestions() => StartInit();

    public Steps StartInit() => Narrate(instructionTexts, instructionAudios, gap: .5f);

    protected override void TellQuestion()
    {
        cardTransList.Select(card => card["right1"]).ShowOnly(-1);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t["right1"].Show();
        return base.ClickedRight(t);
    }
}

/// <summary>
/// The child says what it can do. The right verb fills the first gap of "txt"; then any of three answers fills the second one, and gets its own reply.
/// </summary>
public class C10_L14_V6 : CardQuizPart
{
    public const string Pretty = "pretty well", Little = "a little", No = "no";

    /// <summary>A picture for each question, and the replies to each answer.</summary>
    public Node[] sprite = [];
    public string[] pretty_string = [], little_string = [], no_content = [];
    public Clip?[] pretty_clip = [], little_clip = [], no_clip = [];

    /// <summary>Is the verb there? Only then the answers in "answers" come.</summary>
    bool HasVerb
    {
        set => (Node["verbs"].Active, Node["answers"].Active) = (!value, value);
    }

    Label Gap(int number) => Node["txt"][questionNum].Children.Where(c => c.Name == "gap").ElementAt(number)["text"].Get<Label>()!;

    public override IEnumerable<string> Lacks()
    {
        if (new[]
        {
            sprite.Length,
            pretty_string.Length,
            little_string.Length,
            no_content.Length,
        }.Any(count => count != problems.Length)) yield return "a picture and three replies for each question";
        if (Node.Child("txt")?.Children.Count != problems.Length) yield return "\"txt\" with a sentence for each question";
        if (Node.Child("verbs") is null || Node.Child("answers") is null) yield return "\"verbs\" and \"answers\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        sprite.ShowOnly(questionNum);
        Node["txt"].Children.ShowOnly(questionNum);
        HasVerb = false;
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        switch (card._identifier)
        {
            case Pretty: Run(Answer(card, pretty_string, pretty_clip)); break;
            case Little: Run(Answer(card, little_string, little_clip)); break;
            case No: Run(Answer(card, no_content, no_clip)); break;
            default: ClickedVerb(card); break;
        }
    }

    void ClickedVerb(CardIdentifier card)
    {
        if (Current!._answer != card._identifier)
        {
            Run(ClickWrong(card.Node));
            return;
        }
        Player.PlayRightClickClip();
        Gap(0).Text = card._identifier;
        HasVerb = true;
    }

    Steps Answer(CardIdentifier card, string[] replies, Clip?[] clips)
    {
        Close();
        card.Node["right"].Show();
        if (card._identifier == No)
        {
            Node["txt"][questionNum].Children.ShowOnly(0);
            foreach (var without in sprite[questionNum].AllBelow<WithoutIt>().ToArray()) without.Node.Show();
        }
        else
        {
            Node.Child("seen")?.GoesOn();
            Gap(1).Text = card._identifier;
        }
        yield return Narrate(replies[questionNum], clips[questionNum]);
        yield return 1;
        card.Node["right"].Hide();
        NextQuestion();
    }

    public override void WrongAnswer() { }
}

/// <summary>Nine players, the children of "BG", say who they are. Then the third and the fourth one talk. Whoever speaks is in the light, his child "light".</summary>
public class C10_L14_V7 : IntroModel
{
    const int Players = 9;

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG")?.Children.Count != Players) yield return "nine players in \"BG\"";
        else foreach (var lack in Node["BG"].Children.Without("light")) yield return lack;
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public override Steps ShowContent(int order)
    {
        Node.Child("guests")?.Active = order >= Players;
        yield return Run(Narrate(frames[order].contentList,
            frames[order].clipList,
            each: line => Light(order < Players ? order : order % 2 == 1 ? 2 + line : 3 - line)));
        Light(-1);
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    void Light(int player) => Node["BG"].Children.Select(p => p["light"]).ShowOnly(player);

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Marks what is seen when the child says that it can't.</summary>
public sealed class WithoutIt : Component;

public class C10_L14_V8 : YesNoTapPart
{
    protected override Steps? Reveal() => C10_L13_V3.Rest(.5f);
}
