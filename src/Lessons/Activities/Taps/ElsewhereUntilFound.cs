namespace Kestova.Lessons;

/// <summary>Lies on a page with answers. They wait in other places than the page was made for, and at about one size; when the right one is found, all go home.</summary>
public sealed class ElsewhereUntilFound : Component
{
    const float Quick = .25f, Nearest = 1.6f;

    public Node? right;
    public Node[] answers = [];
    public Vector2[] homes = [];

    (Vector2 Place, Vector2 Waits, Vector2 Size)[] before = [];
    bool areHome;

    protected override void OnCreated() => before = [.. answers.Select(answer => (answer.Position, answer.Child("waits")?.Position ?? default, answer.Child("waits")?.Scale ?? Vector2.One))];

    // The page may open again for the same question.
    protected override void OnShown()
    {
        if (IsFound) return;
        var someJoin = answers.Any(answer => answer.Get<Joins>() is not null);
        foreach (var (answer, (place, waits, size)) in answers.Zip(before))
        {
            if (areHome) answer.Show();
            answer.Position = place;
            if (answer.Child("waits") is not { } picture) continue;
            (picture.Position, picture.Scale) = (waits, size);
            if (someJoin) FillField(answer, picture);
        }
        areHome = false;
    }

    // Pictures have clear margins, some of them wide ones: what waits in a row is as large as its field.
    static void FillField(Node answer, Node waits)
    {
        if (waits.AllBelow<Visual>().Where(v => v.Node.Shown).Select(v => Seen(answer, v)).ToArray() is not { Length: > 0 } all) return;
        var seen = all.Aggregate(Area.Around);
        var larger = Math.Clamp(Math.Min(answer.Width * .92f / (2 * seen.Half.X), answer.Height / (2 * seen.Half.Y)), 1, Nearest);
        var foot = seen.Middle - new Vector2(0, seen.Half.Y);
        waits.Position = (waits.Position - foot) * larger + new Vector2(0, foot.Y);
        waits.Scale *= larger;
    }

    static Area Seen(Node answer, Visual visual)
    {
        if (visual is not Picture picture) return Area.Of(answer, visual.Node);
        var (corner, extent) = picture.Solid;
        return Area.Of(answer, visual.Node, corner, extent);
    }

    protected override void OnFrame()
    {
        if (areHome || !IsFound) return;
        areHome = true;
        // What fills the stage is simply there.
        var seconds = right!.Child("found") is { } found && found.AllBelow<Visual>().Any(v => v.Node.Width >= World.Width) ? 0 : Quick;
        foreach (var (answer, home, (_, waits, size)) in answers.Zip(homes, before))
        {
            if (answer.Get<Joins>() is not null) answer.Hide();
            answer.MoveTo(home, seconds);
            if (answer.Child("waits") is not { } picture) continue;
            picture.MoveTo(waits / size, seconds);
            picture.ScaleTo(1, seconds);
        }
    }

    bool IsFound => right!.Child("right") is { Active: true } || right.Child("found") is { Active: true };
}

/// <summary>Is only there to choose from, wherever there is room.</summary>
public sealed class Joins : Component;

/// <summary>Its place tells something.</summary>
public sealed class HasItsPlace : Component;

public static partial class Kit
{
    /// <summary>
    /// The kit deals the places of answers anew for each question. This one keeps its own, or all of them on a page: <c>Spot("fish", …).Stays()</c>, <c>new QuestionPage("Who is first?", "snail", Page(…).Stays())</c>.
    /// </summary>
    public static Node Stays(this Node answer) => answer.With(new HasItsPlace());

    /// <summary>A wrong answer that finds room beside the others by itself, and is gone when the right one is found: <c>Spot("bear", 0, Friend("bear", 0)).Anywhere()</c>.</summary>
    public static Node Anywhere(this Node answer) => answer.With(new Joins());
}
