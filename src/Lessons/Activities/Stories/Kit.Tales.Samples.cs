using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>A friend walks from thing to thing and tells about each: <c>ShowRound("bear", ("🐘", ["This is the elephant.", "It has a long nose."]), …)</c>.</summary>
    public static Node ShowRound(string guide, params IReadOnlyList<(Sprite Thing, string[] Lines)> stops) =>
        ShowRound(guide, [.. stops.Select(s => (s.Thing, s.Lines, (Node?)null))]);

    /// <summary>The same with what happens behind the table while its thing is told: <c>("🥞", ["Fox eats a pancake."], Friend("fox", 0, Pose.Eat, .8f, -200))</c>. It counts from the thing's place.</summary>
    public static Node ShowRound(string guide, params IReadOnlyList<(Sprite Thing, string[] Lines, Node? Meanwhile)> stops)
    {
        const float table = -15;
        var step = 1720f / stops.Count;
        var size = Math.Min(330, step * .94f);
        // Small ones wait; the one that is told grows.
        static Node Lying(Sprite thing, float x, float size) => Pic(thing, x, table + size * .46f, size);
        float[] places = [.. SideBySide(stops.Count, step)];
        Node[] waiting = [.. stops.Select((s, i) => Lying(s.Thing, places[i], size * .62f))];
        Node[] told = [.. stops.Select((s, i) => Later(Group("told", places[i], 0, 0, 0, new Instead { of = waiting[i] }, s.Meanwhile ?? Big(s.Thing, 0, table + size * .46f, size))))];
        Node[] spots = [.. places.Select(x => Group("spot", x, 0, 0, 0))];
        var walker = Friend(guide, 0, Pose.Point, .6f, Ground - 45);
        walker.Get<Actor>()!.IsCarried = true;
        var part = Script(new ContentModel_12_06
        {
            contentUnits = [.. stops.Select((s, i) => new ContentUnit { sentenceList = s.Lines, clipList = Spoken(s.Lines, guide), showTrans = [told[i]], character = [walker], characterPosition = [spots[i]] })],
        });
        return On(Lesson.Here, Scene(part,
        [
            .. told,
            Flat("cloth", 0, (table + Ground) / 2, 1800, table - Ground, "#FFF3DC", 30),
            Flat("hem", 0, Ground + 30, 1800, 26, "#FF9F9F", 0),
            Flat("table", 0, table - 14, 1860, 44, "#FF9F9F", 22),
            .. waiting,
            .. spots,
            Group("character", places[0], 0, 0, 0, walker),
        ]));
    }
}
