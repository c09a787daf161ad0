namespace Kestova.Camps;

/// <summary>A section's first picture becomes its second one after a second.</summary>
public class C4_L15_V3 : IntroPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (Node.Child(order) is { Children.Count: > 0 } section) Begin(ShowAim(section));
    }

    static Steps ShowAim(Node section)
    {
        section[0].Show();
        var second = section.Children.ElementAtOrDefault(1);
        second?.Hide();
        yield return 1;
        if (second is null) yield break;
        section[0].Hide();
        second.Show();
    }
}

/// <summary>A section whose line is a single blank has four lines, which follow what happens.</summary>
public class C4_L15_V4 : IntroPart
{
    static readonly (string Line, float Seconds)[] lines =
    [
        ("Kill it.", 1),
        ("Okay. Don't Move", 3),
        ("Is it dead?", 2),
        ("Yes, it is dead.", 0),
    ];

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (contentList.ElementAtOrDefault(order) == " ") Begin(ShowActionTexts());
    }

    static Steps ShowActionTexts()
    {
        foreach (var (line, seconds) in lines)
        {
            Player.ShowDescText(line);
            yield return seconds;
        }
    }
}

public class C4_L15_V7 : C4_L15_V8;

public class C4_L15_V8 : OpenedBy_Clip
{
    protected override float CounterSeconds => 5.5f;
    protected override bool HasRefresh => true;
}

/// <summary>Insects love lamps: behind each shadow hangs a lantern, as long as the shadow is there.</summary>
public sealed class Lanterns : Component
{
    protected override void OnFrame()
    {
        var exercise = Node.Above<IntroDragPart>()!.Node["excercise"];
        var (shadows, besides) = (exercise["shadows"], exercise["besides"]);
        foreach (var (lantern, shadow) in Node.Children.Zip([.. shadows.Children, .. besides.Children]))
        {
            lantern.Opacity = shadow.Parent!.Active ? shadow.Opacity : 0;
            lantern.WorldPosition = shadow.WorldPosition;
            lantern.Scale = shadows.Scale;
        }
    }
}
