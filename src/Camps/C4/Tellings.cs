namespace Kestova.Camps;

// Stories and songs with a turn of their own.

/// <summary>Numbers to count; a section without any puts out those of the last one.</summary>
public class C4_L04_V4 : IntroCountNumPart
{
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (problems.ElementAtOrDefault(order)?._answer == "") ClearRight();
    }
}

/// <summary>After each line somebody walks in and says "Okay": the section's child "man", which waits hidden.</summary>
public class C4_L12_V3 : IntroPart
{
    public Clip? man_audio;

    public override void PlayContent(int order)
    {
        if (problems.Length > 0) base.PlayContent(order);
        else Begin(PContent(order));
    }

    Steps PContent(int order)
    {
        var man = Node.Child(order)?.Child("man");
        man?.Hide();
        Tell(order);
        yield return clipList.ElementAtOrDefault(order);
        man?.Show();
        yield return Narrate("Okay", man_audio);
    }

    void Tell(int order) => base.PlayContent(order);
}

/// <summary>Walks to its place whenever it shows, and looks different there. A friend holds the picture.</summary>
public class C4_L12_V3_man : Component
{
    public Node? target;
    public float interval = 1;
    public Sprite? c_sprite;

    Vector2 home;

    protected override void OnCreated() => home = Node.Position;

    protected override void OnShown()
    {
        Node.Position = home;
        if (target is not null) Node.MoveTo(target, interval).Then(Arrive);
    }

    void Arrive()
    {
        if (c_sprite is null) return;
        if (Node.Get<Picture>() is { } picture) picture.Sprite = c_sprite;
        if (Node.Get<Actor>() is { } friend) (friend.Holds, friend.Pose) = (c_sprite, Pose.Hold);
    }
}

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
    static readonly (string Line, float Seconds)[] lines = [("Shoo it away.", 1), ("Okay. Don't move!", 3), ("Is it gone?", 2), ("Yes, it is gone.", 0)];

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

/// <summary>One song, and the part is over.</summary>
public class C4_L13_V4 : Part
{
    public Clip? aClip;

    protected override void OnStart() => Run(PlaySong());

    Steps PlaySong()
    {
        yield return Narrate(null, aClip);
        FinishPart();
    }
}
