namespace Kestova.Camps;

/// <summary>On a reward: its things, "heaps/🍎/3", come ten by ten, with a pop for each.</summary>
public sealed class RowByRow : Component
{
    protected override void OnShown() => Run(Come(Node.Below<Picture>()!));

    Steps Come(Picture picture)
    {
        var name = picture.Sprite!.Name;
        for (var row = '1'; row <= name[^1]; row++)
        {
            picture.Sprite = name[..^1] + row;
            World.Play("fx:pop");
            yield return .4f;
        }
    }
}

/// <summary>Whoever is found runs to the start line in front, and is back in the row when the next one is called.</summary>
public class C4_L02_V6 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Run(ToTheLine(t, t.Below<Actor>()!));
        return base.ClickedRight(t);
    }

    // Until then they warm up, each time in another way.
    static readonly Pose[] warm = [Pose.Wave, Pose.Head, Pose.Cheer, Pose.Stand, Pose.PointUp, Pose.Ears];

    protected override void TellQuestion()
    {
        base.TellQuestion();
        back?.Invoke();
        back = null;
        foreach (var (i, card) in cardTransList.Index()) card.Below<Actor>()!.Pose = warm[(i + questionNum) % warm.Length];
    }

    Action? back;

    // Nobody waits like the others.
    static readonly Dictionary<string, Pose> ready = new() { ["fox"] = Pose.Kneel, ["rabbit"] = Pose.Jump, ["panda"] = Pose.SitOnTheGround, ["mouse"] = Pose.Dance, ["bear"] = Pose.Head };

    Steps ToTheLine(Node card, Actor runner)
    {
        var (home, number) = (card.Position, runner.Node["number"]);
        var (size, place) = (number.Scale, number.Position);
        back = () => (card.Position, number.Scale, number.Position) = (home, size, place);
        runner.Pose = Pose.Run;
        yield return card.MoveTo(card.Position with { Y = -82 }, .8f);
        runner.Pose = ready.GetValueOrDefault(runner.Who, Pose.Knees);
        // No number covers a mouth when its owner sits down.
        (number.Zoom, number.Position) = (1.1f, number.Position - new Vector2(0, runner.Node.Height * .05f));
    }
}

/// <summary>Fifty numbers, called "01" to "50". When both are found one sees what they do.</summary>
public class C4_L02_V8 : TwoTapPart
{
    /// <summary>One for each question.</summary>
    public Node[] acts = [];

    /// <summary>Who is there with each question. The others aren't.</summary>
    public Standing[] there = [];

    /// <summary>Some numbers, where each of them is, and how large they are.</summary>
    public sealed class Standing
    {
        public int[] numbers = [];
        public Vector2[] at = [];
        public float size = 1;
    }

    /// <summary>What is said about them.</summary>
    public Question[] told = [];

    protected override void Complete(Node card)
    {
        acts[questionNum].Show();
        base.Complete(card);
        Narrate(told[questionNum]._questionText, told[questionNum]._questionAudio, cut: false);
    }

    protected override void TellQuestion()
    {
        foreach (var act in acts) act.Hide();
        foreach (var card in cardTransList) card.Hide();
        foreach (var (number, at) in there[questionNum].numbers.Zip(there[questionNum].at))
        {
            var card = cardTransList[number - 1];
            (card.Position, card.Zoom) = (at, there[questionNum].size);
            card.Show();
        }
        asked = World.Time;
        base.TellQuestion();
    }

    double asked;

    // Whoever still taps what was right just now isn't wrong.
    public override void OnCardClick(CardIdentifier card)
    {
        var isLate = World.Time < asked + .5 && questionNum > 0 && problems[questionNum - 1]._answer.Names(card._identifier) && !Current!._answer.Names(card._identifier);
        if (!isLate) base.OnCardClick(card);
    }

    protected override void Scored()
    {
        Player.ShowDescText("");
        base.Scored();
    }

    protected override int CardsNeeded => 50;

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < 50; i++) cards[i]._identifier = $"{i + 1:00}";
    }
}
