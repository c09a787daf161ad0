namespace Kestova.Camps;

/// <summary>Somebody looks different in each section, and who is found lies down beside him.</summary>
public class C4_L07_V2 : IntroTapPart
{
    // There is room for two. When the next one comes, the first one plays again.
    static readonly Vector2[] beds = [new(-800, -190), new(-575, -190)];

    public Picture? zarir_img;
    public Sprite?[] zarir_sd = [];

    /// <summary>One for each section.</summary>
    public Node[] sheep = [];

    Vector2[]? homes;

    // Also on the way back.
    public override void PlayContent(int order)
    {
        // Each flock is dreamt of alone, and all of them are there for the questions.
        var isTold = order < sheep.Length;
        homes ??= [.. sheep.Select(one => one.Position)];
        foreach (var (i, one) in sheep.Index())
        {
            one.Active = !isTold || i == order;
            if (isTold) (one.Position, one.Scale) = (Vector2.Zero, Vector2.One);
            else if (one["flock"].Active) one.Position = homes[i];
            (one["flock"].Active, one["wakes"].Active) = (isTold, !isTold && !one["asleep"].Active);
        }
        base.PlayContent(order);
        if (zarir_img is not null && order < zarir_sd.Length) zarir_img.Sprite = zarir_sd[order];
    }

    public override Steps ClickRight(Node t)
    {
        Run(LieDown(t, beds[answerNum % beds.Length]));
        if (answerNum >= beds.Length) Run(GetUp(Array.FindIndex(sheep, one => one.Name == answerList[answerNum - beds.Length])));
        return base.ClickRight(t);
    }

    Steps GetUp(int who)
    {
        yield return 1.1f;
        foreach (var look in sheep[who].Children) look.Active = look.Name is "wakes";
        sheep[who].ScaleTo(1, .8f);
        sheep[who].MoveTo(homes![who], .8f);
    }

    static Steps LieDown(Node sheep, Vector2 bed)
    {
        yield return 1.1f;
        sheep.ToFront();
        foreach (var look in sheep.Children) look.Active = look.Name == "asleep";
        sheep.ScaleTo(.7f, .8f);
        sheep.MoveTo(bed, .8f);
    }
}

/// <summary>Who goes back to the first page begins anew.</summary>
public class C4_L07_V3 : IntroNextTapPart
{
    protected override void BackToStart() => Player.RepeatPart();
}

/// <summary>A hundred cards, called "1" to "100"; that is also what stands on them. When both are found, one sees what they do.</summary>
public class C4_L07_V4 : TwoTapPart
{
    /// <summary>For each question.</summary>
    public Node[] deeds = [];

    protected override int CardsNeeded => 100;

    protected override void OnStart()
    {
        for (var i = 0; i < 100; i++)
        {
            cards[i]._identifier = $"{i + 1}";
            if (cardTransList[i][1].Below<Label>() is { } label) label.Text = $"{i + 1}";
        }
        base.OnStart();
    }

    protected override void Complete(Node card)
    {
        deeds.ElementAtOrDefault(questionNum)?.Show();
        base.Complete(card);
    }

    protected override void Scored() => Run(Watch());

    Steps Watch()
    {
        var mine = Round;
        yield return 1.6f;
        if (mine == Round) base.Scored();
    }

    public override void ResetQuestion()
    {
        // The last one is seen to the end.
        foreach (var deed in deeds[..^1]) deed.Hide();
        base.ResetQuestion();
    }
}

/// <summary>Of a hundred numbers in rows of ten only three rows are near: those of the two that are asked for, and one more.</summary>
public sealed class NearRows : OnEachQuestion<QuizPart>
{
    const float Apart = 245;

    protected override void SetOut(QuizPart quiz, int asked)
    {
        int[] wanted = [.. quiz.problems[asked]._answer.Split(',').Select(number => (int.Parse(number, System.Globalization.CultureInfo.InvariantCulture) - 1) / 10)];
        int[] rows = [.. wanted.Concat(Enumerable.Range(0, 10).Select(row => (wanted[0] + row + 2) % 10)).Distinct().Take(3).Order()];
        foreach (var (i, card) in Node.Children.Index())
        {
            var row = Array.IndexOf(rows, i / 10);
            card.Active = row >= 0;
            card.Position = card.Position with { Y = (1 - row) * Apart };
        }
    }
}

/// <summary>Nineteen questions on the first cards, and the marks stay.</summary>
public class C4_L07_V5 : CardQuizPart
{
    /// <summary>The first cards, and those that follow them.</summary>
    public Node? obj_1, obj_2;

    /// <summary>All wrong taps.</summary>
    public int wrongcount;

    protected override bool KeepsMarks => true;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= 19);
        base.TellQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        wrongcount++;
        return base.ClickWrong(t);
    }
}

/// <summary>A card comes with its question and goes when it has been asked for.</summary>
public sealed class NearTheFence : OnEachQuestion<QuizPart>
{
    /// <summary>With which question each of them comes.</summary>
    public int[] Comes = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        foreach (var (i, card) in Node.Children.Index()) card.Active = i >= asked && Comes[i] <= asked;
    }
}

/// <summary>Whoever counts sheep gets more tired with each of them.</summary>
public sealed class FallsAsleep : Component
{
    /// <summary>From awake to asleep.</summary>
    public Sprite[] Looks = [];

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 and var question } quiz) return;
        Node.Get<Picture>()!.Sprite = Looks[Math.Min(Looks.Length - 1, question * Looks.Length / quiz.problems.Length)];
    }
}

/// <summary>Something moves with each right answer, and then its card goes. The motion for question k waits for "b_state" k.</summary>
public class C4_L07_V8 : CardQuizPart
{
    public Animator? b_anim;

    protected override void OnStart()
    {
        // Otherwise it would take the first question for the state that it is in.
        b_anim?.Set("b_state", -1);
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, question) = (Round, questionNum);
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        b_anim?.Set("b_state", question);
        yield return 1;
        t.Child("right")?.Hide();
        yield return 2;
        b_anim?.Set("b_state", -1);
        t.Hide();
    }
}
