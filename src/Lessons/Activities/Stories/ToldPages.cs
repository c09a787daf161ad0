using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A page, its lines, and a clip for each of them.</summary>
public abstract class LinedPage
{
    /// <summary>Copied to the stage when the page has its turn.</summary>
    public Node? s_obj;

    public string[] txt = [];
    public Clip?[] sound = [];
}

/// <summary>A page whose lines share one clip.</summary>
public abstract class OneClipPage
{
    public Node? s_obj;
    public string[] Txt = [];
    public Clip? sound;
}

/// <summary>Pages that are copied to the stage, each when the child turns to it, and told there. The player's buttons come when a page is over.</summary>
public abstract class ToldPages<TPage> : PageByPage
{
    public TPage[] data = [];

    /// <summary>Holds the present page.</summary>
    public Node? s_parent;

    protected TPage Page => data[L_idx];

    protected override int PageCount => data.Length;

    /// <summary>The present page as the scene has it.</summary>
    protected abstract Node? Look { get; }

    /// <summary>Seconds of silence before the page comes, and after its last line.</summary>
    protected virtual float Silence => 0;
    protected virtual float Rest => 0;

    protected abstract Steps Tell(Node page);

    /// <summary>The page goes, and its last line with it.</summary>
    protected void Clear()
    {
        s_parent!.DestroyChildren();
        Player.ShowDescText("");
    }

    public override IEnumerable<string> Lacks()
    {
        if (data.Length == 0) yield return "pages in data";
        if (s_parent is null) yield return "s_parent for its pages";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        _audioSource.Stop();
        Clear();
        if (Silence > 0) yield return Silence;
        yield return Run(Tell(s_parent!.Brings(Look!)));
        if (Rest > 0) yield return Rest;
        Buttons(true);
    }

    /// <summary>Lines that share a clip. With more haste than 1 the last one is over before it.</summary>
    protected Steps Share(string[] lines, Clip? clip, float haste)
    {
        Narrate(null, clip);
        foreach (var line in lines)
        {
            Player.ShowDescText(line);
            yield return (clip?.Length ?? 0) / (lines.Length * haste);
        }
    }
}

/// <summary>Pages whose lines share a clip by their letters.</summary>
public abstract class OneClipPages<TPage> : ToldPages<TPage> where TPage : OneClipPage
{
    protected override Node? Look => Page.s_obj;

    protected override float Rest => 1;

    protected override Steps Tell(Node page) => Narrate(Page.Txt, [Page.sound], byLetters: true);
}

public static class Pages
{
    /// <summary>A copy of something that waits in the scene comes to the stage.</summary>
    public static Node Brings(this Node stage, Node model)
    {
        var copy = model.Copy(stage);
        copy.Show();
        return copy;
    }

    // Animals who have no voice of their own borrow one.
    static readonly Dictionary<string, string> borrowed = new()
    {
        ["🐘"] = "bear",
        ["🦁"] = "dad",
        ["🦏"] = "zarir",
        ["🦌"] = "rabbit",
        ["🐊"] = "grandpa",
        ["🦜"] = "mouse",
    };

    /// <summary>"bear happy" for "🐘 happy".</summary>
    public static string? VoiceOf(string? who) =>
        who?.Split(' ', 2) is [var name, .. var feeling] && borrowed.TryGetValue(name, out var voice) ? string.Join(' ', [voice, .. feeling]) : who;

    static Node WithVoices(Node page)
    {
        foreach (var actor in page.AllBelow<Actor>())
            if (borrowed.TryGetValue(actor.Who, out var voice)) actor.Voice = voice;
        return page;
    }

    /// <summary>"One line. | Another one." is said in one breath.</summary>
    public static string[] Lines(string told) => told.Split(" | ");

    public static Clip InOneBreath(string told, string? who = null) => Spoken(told.Replace(" | ", " ", StringComparison.Ordinal), VoiceOf(who));

    /// <summary>A page whose lines one voice says in one breath.</summary>
    public static T Told<T>(string who, string told, Node page) where T : LinedPage, new() =>
        new() { s_obj = WithVoices(page), txt = Lines(told), sound = [InOneBreath(told, who)] };

    /// <summary>The same where all lines have one clip.</summary>
    public static T Heard<T>(string who, string told, Node page) where T : OneClipPage, new() =>
        new() { s_obj = WithVoices(page), Txt = Lines(told), sound = InOneBreath(told, who) };

    /// <summary>A page on which friends take turns.</summary>
    public static T Turns<T>(Node page, params IReadOnlyList<(string Who, string Line)> lines) where T : LinedPage, new() =>
        new() { s_obj = WithVoices(page), txt = [.. lines.Select(l => l.Line)], sound = [.. lines.Select(l => Spoken(l.Line, VoiceOf(l.Who)))] };

    public static Node OnStage<T>(ToldPages<T> part, Place place, params T[] pages) where T : LinedPage =>
        OnStage(part, place, pages, pages.Select(p => p.s_obj));

    public static Node OnStage<T>(OneClipPages<T> part, Place place, params T[] pages) where T : OneClipPage =>
        OnStage(part, place, pages, pages.Select(p => p.s_obj));

    static Node OnStage<T>(ToldPages<T> part, Place place, T[] pages, IEnumerable<Node?> models)
    {
        part.data = pages;
        part.s_parent = Group("stage", 0, 0, World.Width, World.Height);
        return On(place, Scene(part, part.s_parent, Models(models)));
    }

    /// <summary>What is copied to the stage later waits here.</summary>
    public static Node Models(params IEnumerable<Node?> models) => Later(Group("models", 0, 0, World.Width, World.Height, models));
}

public static class SmallMoves
{
    /// <summary>Goes a little way and comes back.</summary>
    public static Node Bobs(this Node thing, float x, float y, float at, float seconds = .3f) => thing.Bobs(thing.Position, x, y, at, seconds);

    /// <summary>The same from where it has got to by then.</summary>
    public static Node Bobs(this Node thing, Vector2 home, float x, float y, float at, float seconds = .3f) =>
        thing.Moves(home.X + x, home.Y + y, at, seconds).Moves(home.X, home.Y, at + seconds, seconds);

    /// <summary>Leans to one side, to the other, and is as before.</summary>
    public static Node Wobbles(this Node thing, float angle, float at, float seconds = .2f) =>
        thing.Turns(thing.Angle + angle, at, seconds).Turns(thing.Angle - angle, at + seconds, seconds).Turns(thing.Angle, at + 2 * seconds, seconds);
}
