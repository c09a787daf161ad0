namespace Kestova.Camps;

/// <summary>Somebody looks different in each section, and who is found lies down beside him.</summary>
public class C4_L07_V2 : IntroTapPart
{
    static readonly Vector2[] beds = [new(-800, -190), new(-575, -190), new(-350, -190), new(-690, -90), new(-460, -90)];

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
        Run(LieDown(t, beds[answerNum]));
        return base.ClickRight(t);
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

/// <summary>Who is counted of its node's cards creeps below a bed and lifts it up. The next three wait beside them.</summary>
public sealed class SheepTower : Component
{
    const float Tall = 315, Apart = 385;

    /// <summary>The question that is about the first of them.</summary>
    public int From;

    /// <summary>What those sit on who wait, for each three questions.</summary>
    public Sprite?[] Seats = [];

    /// <summary>What lies on top of them.</summary>
    public Node? Bed;

    (int Asked, int Counted) last;

    protected override void OnShown() => last = (-1, -1);

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 } quiz || quiz.questionNum - From is var asked && (asked < 0 || asked >= Node.Children.Count)) return;
        var now = (asked, Counted: asked + (Node.Children[asked]["right"].Active ? 1 : 0));
        if (now == last) return;
        // At each height the tower is on the other side.
        var side = quiz.questionNum / 3 % 2 == 0 ? 1 : -1;
        var seconds = asked != last.Asked && quiz.questionNum % 3 == 0 ? .01f : .4f;
        var isNew = last.Asked < 0;
        last = now;
        var top = new Vector2(side > 0 ? 590 : -400, Math.Min(310, Tall * now.Counted - 230));
        Bed!.MoveTo(top, seconds);
        var seat = Seats.ElementAtOrDefault(asked / 3);
        foreach (var (i, card) in Node.Children.Index())
        {
            var (wasHere, below) = (card.Active, now.Counted - 1 - i);
            card.Active = below < 2 && i < asked + 3;
            if (!card.Active) continue;
            var isUnder = below >= 0;
            card["seat"].Active = !isUnder && seat is not null;
            card["seat"].Get<Picture>()!.Sprite = seat;
            card["face"].Get<Picture>()!.Sprite = $"counted sheep {card.Name} {(below == 0 ? "gasps" : isUnder || i % 3 == 1 ? "laughs" : i % 3 == 0 ? "sits" : "waves")}";
            var home = isUnder ? top - new Vector2(0, 325 + Tall * below) : new(top.X - side * Apart * (i % 3 + 1), seat is null ? -150 : i % 3 == 0 ? 20 : i % 3 * 50 - 110);
            if (isNew || !wasHere) card.Position = home with { X = -1300 * side };
            card.ScaleTo(isUnder ? .88f : 1.3f, seconds);
            card.MoveTo(home, seconds);
        }
    }
}

/// <summary>Of the cards in their order only the one that is asked for and the next three are there.</summary>
public sealed class NearTheFence : OnEachQuestion<QuizPart>
{
    protected override void SetOut(QuizPart quiz, int asked)
    {
        foreach (var (i, card) in Node.Children.Index()) card.Active = i >= asked && i < asked + 4;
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
