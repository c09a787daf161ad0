using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Blocks that are told before a quiz, a drag or whatever else sits on the same node and begins then.</summary>
public class TellsFirst : IntroGroup
{
    public override void FinishPart()
    {
        Turn(null);
        PassOn();
    }
}

/// <summary>Several activities that take turns on one stage.</summary>
public static class Turns
{
    /// <summary>
    /// Friends tell something, page by page, before any activity begins, with one voice or with several:
    /// <c>TapTheCard(words).After(([("owl", "Look!"), ("fox", "Where?")], Page(…)), …)</c>.
    /// </summary>
    public static Node After(this Node activity, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> told) => activity.After(new TellsFirst(), told);

    /// <summary>The same with a script of one's own.</summary>
    public static Node After(this Node activity, TellsFirst teller, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> told)
    {
        teller.data = [.. told.Select(t => new Data { obj = t.Page, txt = [.. t.Lines.Select(l => l.Line)], sound = [.. t.Lines.Select(l => Spoken(l.Line, l.Who))] })];
        return activity.Follows(teller, [.. told.Select(t => t.Page)]);
    }

    /// <summary>So many of these pages at a time are a frame: they turn by themselves, and then the buttons are there.</summary>
    public static Node InFrames(this Node activity, params IEnumerable<int> pages)
    {
        var (teller, first) = (activity.Get<TellsFirst>()!, 0);
        teller.data = [.. pages.Select(count => Frame(teller.data[first..(first += count)]))];
        return activity;

        static Data Frame(Data[] told) => new()
        {
            obj = told[0].obj,
            txt = [.. told.SelectMany(page => page.txt)],
            sound = [.. told.SelectMany(page => page.sound)],
            pages = [.. told.SelectMany(page => page.txt.Select(_ => page.obj))],
        };
    }

    /// <summary>What belongs to another activity lies above everything until that one passes on.</summary>
    public static Node Follows(this Node activity, Part first, params IReadOnlyList<Node> pages)
    {
        foreach (var part in activity.All<Part>()) part.Enabled = false;
        if (first.voice == "") first.voice = Lesson.Host;
        activity.Add(first);
        foreach (var (i, page) in pages.Index()) activity.Add(i == 0 ? page : Later(page));
        return activity;
    }
}
