namespace Kestova.Camps;

/// <summary>Two pages show four things each; then every question wants four cards.</summary>
public class C4_L11_V3 : CardDragPart
{
    public Node? intro, quiz;

    /// <summary>The things of the first page and those of the second.</summary>
    public Node[] objs = [];

    public string[] intro_strs = [];
    public Clip?[] intro_audios = [];

    /// <summary>The present page, and the cards that are in their place.</summary>
    public int intro_idx { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public int count;

    protected override ToldFirst ToldFirst => field ??= new(this, () => 2, PlayContent, Ask);

    public override void StartQuiz()
    {
        isStart = true;
        _score = _clickWrongCount = 0;
        questionNum = isTutorial ? 0 : -1;
        ToldFirst.Tell();
    }

    public virtual Steps PlayContent(int page)
    {
        var second = page == 0 ? 0 : 1;
        var clip = intro_audios.ElementAtOrDefault(second);
        Narrate(intro_strs[second], clip);
        Node[] shown = [.. objs.Skip(second * 4).Take(4)];
        foreach (var thing in objs) thing.Child("right")?.Hide();
        foreach (var thing in shown)
        {
            thing.Child("right")?.Show();
            yield return (clip?.Length ?? 0) / 4;
        }
    }

    void Ask()
    {
        intro?.Hide();
        quiz?.Show();
        NextQuestion();
    }

    protected override void TellQuestion()
    {
        count = 0;
        // Whoever got them has eaten them, and for the next question there are new ones.
        foreach (var eaten in slotItemList.SelectMany(bowl => bowl.Children).Where(piece => dragItemList.Any(card => card.Name == piece.Name))) eaten.Hide();
        dragItemList.BringBack();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (++count > 3) Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Each question wants a number of cards of its own.</summary>
public class C4_L11_V4 : IntroNextDragPart
{
    public int[] fruit_counts = [];

    /// <summary>So many are in their place.</summary>
    [NotStored] public int c;

    protected override void TellQuestion()
    {
        c = 0;
        // For the next question they lie ready again.
        dragItemList.BringBack();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (++c >= fruit_counts[questionNum]) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }
}

public class C4_L11_V8 : OpenedBy_Audio;

/// <summary>Of all the fruit two kinds are there with each question: the one that is asked for, where it grows, and the next one.</summary>
public sealed class WhereItGrows : OnEachQuestion<QuizPart>
{
    /// <summary>To which question each piece belongs.</summary>
    public int[] Kinds = [];

    /// <summary>For each question, where its fruit is, and where that of the next one is.</summary>
    public Vector2[][] Asked = [], Others = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        foreach (var home in Node.Children) home.Active = false;
        foreach (var (kind, places) in new[] { (asked, Asked[asked]), ((asked + 1) % quiz.problems.Length, Others[asked]) })
            foreach (var (home, at) in Node.Children.Zip(Kinds).Where(f => f.Second == kind).Select(f => f.First).Zip(places))
                (home.Active, home.Position) = (true, at);
    }
}

/// <summary>A picture that sleeps until it has found its shadow.</summary>
public sealed class WakesInItsShadow : Component
{
    public Sprite? Awake;
    public Picture? Face;

    protected override void OnFrame()
    {
        if (Node.Get<Item>()!.isCorrectlyPlaced) Face!.Sprite = Awake;
    }
}
