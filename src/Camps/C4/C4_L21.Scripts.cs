namespace Kestova.Camps;

public class C4_L21_V2 : InstructedTaps
{
    public string clickStr = "";
    public Clip? clickClip;

    protected override (string, Clip?) Guide => (clickStr, clickClip);
    protected override bool Cuts => false;
    protected override bool IsOpenBefore => true;
}

/// <summary>What was tapped rightly, an item's first child, spins up into the air and down to whoever called for it.</summary>
public class C4_L21_V3 : C4_L17_V1
{
    const float Leg = .7f;

    /// <summary>The two points of the flight.</summary>
    public Node? c_target_1, c_target_2;

    /// <summary>What has arrived: children that are called like the items.</summary>
    public Node? caught;

    public override IEnumerable<string> Lacks()
    {
        if (c_target_1 is null || c_target_2 is null) yield return "c_target_1 and c_target_2 for the flight";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickRight(Node t)
    {
        t[0].Raised = true;
        t[0].Add(new C_RMoving_Obj { interval = Leg, target_1 = c_target_1, target_2 = c_target_2, isInvisible = true, r_speed = 50 + 40 * World.Random.NextSingle() });
        After(2 * Leg, () => caught?.Child(t.Name)?.Show());
        return base.ClickRight(t);
    }
}

public class C4_L21_V7 : IntroNextTwoTap;

public class C4_L21_V8 : OpenedByClip;

/// <summary>Somebody announces the quiz before its panel opens.</summary>
public class C4_L21_V4 : IntroNextTapPart
{
    public string quizStr = "";
    public Clip? quizClip;

    /// <summary>Is to be seen meanwhile.</summary>
    public Node? announcer;

    protected override void BeginQuestions()
    {
        isStart = false;
        Begin(Announce());
    }

    Steps Announce()
    {
        announcer?.Show();
        yield return Narrate(quizStr, quizClip, cut: false);
        announcer?.Hide();
        Open();
        yield return Wait.Frame;
    }

    void Open() => base.BeginQuestions();
}

/// <summary>Of the stars beside it only three are there, large: whoever is asked for, and two others.</summary>
public sealed class ThreeStars : Component
{
    const float Apart = 610;

    public float Y;

    /// <summary>Where they are, question by question.</summary>
    public Node[] Places = [];

    int asked = -1;

    protected override void OnFrame()
    {
        var part = Node.Above<IntroTapPart>()!;
        Node[] stars = [.. Node.Parent!.Children.Where(star => star.Child("wrong") is not null)];
        var right = Array.FindIndex(stars, star => star.Name == part.answerList.ElementAtOrDefault(part.answerNum));
        // Who has just been found finishes first.
        if (right < 0 || part.answerNum == asked || stars.Any(star => star["right"].Active)) return;
        asked = part.answerNum;
        foreach (var star in stars) star.Hide();
        foreach (var (i, place) in Places.Index()) place.Active = i == asked;
        for (var i = 0; i < 3; i++)
        {
            var star = stars[(right + i * 2) % stars.Length];
            star.Position = new(((i + asked * 2 + asked / 3) % 3 - 1) * Apart, Y);
            star.Show();
        }
    }
}
