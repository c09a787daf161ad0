using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static readonly string[] doers = ["fox", "bear", "panda", "rabbit", "jun", "mei", "zarir", "mum", "dad", "mouse", "owl", "pip", "grandpa"];

    /// <summary>All that friends can do. Whoever is touched does it once more.</summary>
    static Node Deeds()
    {
        var all = Group("deeds", 0, 0, 1840, 850, new Grid { Columns = 13, Cell = new(134, 162), Spacing = new(7, 8) });
        foreach (var (i, pose) in Enum.GetValues<Pose>().SkipWhile(p => p != Pose.Run).Index())
        {
            var who = doers[i % doers.Length];
            all.Add(Group($"{pose}", 0, 0, 134, 162, new Button(), new Shape { Color = Color.White, Radius = 18 }, Kit.Friend(who, 0, pose, .11f / Role.Of(who).Size, -50), Text($"{pose}", 18, 0, -68, 130, weight: 800)));
        }
        return Page(all);
    }
}
