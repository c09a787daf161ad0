namespace Kestova.Camps;

/// <summary>
/// Six places in a shop, the children of its first child; the first questions light up the one that is meant. After a wrong card its question is asked again,
/// and nothing counts.
/// </summary>
public class C10_L20_V2 : CardQuizPart
{
    static readonly string[] places = ["fish", "meat", "vegetable", "dairy", "ice", "free"];

    Node Light(string place) => Node[0][place][0];

    public override IEnumerable<string> Lacks()
    {
        if (problems.Any(p => p._wrongAudio is null)) yield return "a line for mistakes in each question";
        foreach (var lack in base.Lacks().Concat(new[] { Node[0] }.Without(places))) yield return lack;
    }

    protected override void TellQuestion()
    {
        places.Select(Light).ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, question) = (Round, Current!);
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        yield return Narrate(question._wrongDescription, question._wrongAudio);
        if (mine != Round) yield break;
        // Who knows it by now needn't listen again.
        canClick = true;
        Narrate(question._questionText, question._questionAudio);
    }
}

/// <summary>One thing after the other is put away.</summary>
public class C10_L20_V4 : CardDragPart
{
    protected override bool HasPointer => false;

    protected override void TellQuestion()
    {
        dragItemList.ShowOnly(questionNum);
        base.TellQuestion();
    }

    // Why it doesn't belong there was said already.
    public override Steps CurrentQuestion()
    {
        yield return Wait.Frame;
        canClick = true;
    }
}

/// <summary>The pictures of its first child come one after the other, each after a time of its own. The last one stays.</summary>
public sealed class C10_L20_V4_CharAnim : Component
{
    public float[] anim_interval = [];

    protected override void OnShown() => Run(Play());

    Steps Play()
    {
        foreach (var (i, seconds) in anim_interval.Index())
        {
            yield return seconds;
            Node[0].Children.ShowOnly(i);
        }
    }
}

public class C10_L20_V5 : C10_L17_V6;

/// <summary>It is hidden for a while, grows, and vanishes, again and again.</summary>
public sealed class C10_L20_V51 : Component
{
    /// <summary>How long it grows, and how long it is hidden.</summary>
    public float time1 = .2f, s_time = 2;

    Vector2 endScale;
    float p_time;

    protected override void OnCreated() => endScale = Node.Scale;

    protected override void OnFrame()
    {
        p_time += (float)World.Tick;
        if (p_time > s_time + time1) p_time = 0;
        Node.Scale = endScale * Math.Max(0, (p_time - s_time) / time1);
    }
}

/// <summary>Answers get no explanation, only a moment.</summary>
public class C10_L20_V6 : C10_L17_V2
{
    protected override Steps Reveal()
    {
        yield return 2;
    }
}

/// <summary>Its pictures come one after the other before it begins.</summary>
public class C10_L20_V9 : CardQuizPart
{
    const float Pace = .05f;

    public Node[] images = [];

    /// <summary>The first one that isn't there yet.</summary>
    public int image_idx;

    protected override void OnStart() => Run(Reveal());

    Steps Reveal()
    {
        for (; image_idx < images.Length; image_idx++)
        {
            yield return Pace;
            images[image_idx].Show();
        }
        base.OnStart();
    }
}

public class C10_L20_V7 : CashRegister
{
    protected override int[] Prices => [2700, 1250, 6213, 8684];

    protected override float Rest => 2;
}

/// <summary>Whenever such a note or coin is given, its first child flies across the counter.</summary>
public sealed class FliesToTheSeller : Component
{
    public Node? Money;
    int given;

    protected override void OnFrame()
    {
        var now = Node.Above<CashRegister>()!.Given(int.Parse(Money!.Name));
        if (now > given)
        {
            var flies = Node[0];
            flies.Position = Money.Position;
            flies.Show();
            flies.MoveTo(new Vector2(730, -60), .4f).Then(() => flies.Hide());
        }
        given = now;
    }
}

/// <summary>In the end the view goes back to where everything began.</summary>
public class C10_L20_V1 : PannedTale
{
    public override void FinishPart()
    {
        foreach (var page in Node.Children.Take(frames.Length)) page.Hide();
        Player.Asking.Clear();
        Player.ShowDescText("");
        state[0].Show(Picture);
        After(state[0].time, EndPart);
    }
}

public sealed class C10_L20_V1_Move : TurningStroller;

public sealed class C10_L20_V1_Move_1 : SlowStroller;

public sealed class C10_L20_V2_Move : TurningStroller;

public sealed class C10_L20_V2_Move_1 : SlowStroller;

public sealed class C10_L20_V3_Move : TurningStroller;

public sealed class C10_L20_V3_Move_1 : SlowStroller;
