/*
 * Makes a film of one page for each sentence of a tale: the owl tells it, the sentence's picture
 * is in the middle, and two children watch.
 */
using System.Text.RegularExpressions;
using Kestova.Model;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A camp's own short film: the owl tells a tale, and two children watch what happens.</summary>
public static partial class TaleFilm
{
    /// <summary>
    /// Counted from camp 1: camp 13 gives 12 % 12 = 0, the farm again, but camp 0 would give -1 and
    /// throw.
    /// </summary>
    static readonly Place[] places = [Place.Farm, Place.Park, Place.Meadow, Place.Hills, Place.Garden, Place.Mountains, Place.Bedroom, Place.Forest, Place.Street, Place.Beach, Place.Hills, Place.Forest];

    /// <summary>
    /// A film is built only when its function is called, but two tales with one key throw at once.
    /// </summary>
    public static Dictionary<string, Func<Node>> All(IEnumerable<LessonWords> tales) => tales.ToDictionary(t => t.FilmKey, t => (Func<Node>)(() => Pace.Film(t.Camp, () => Of(t))));

    public static Node Of(LessonWords tale)
    {
        // The second child is one pose ahead and wraps round, so the two never match.
        Pose[] watching = [Pose.Stand, Pose.Point, Pose.Think, Pose.Cheer];
        return Film([.. tale.Sentences.Select((s, i) => (Sentences().Split(s.Text).Select(line => ("owl", line)).ToArray(), Page(places[(tale.Camp - 1) % places.Length],
            Friend("owl", -740, i % 2 == 0 ? Pose.Point : Pose.Stand),
            Big(s.Picture, 0, 60, 600),
            Friend("mei", 560, watching[i % watching.Length], .8f),
            Friend("jun", 800, watching[(i + 1) % watching.Length], .8f))))]);
    }

    // A long line is told piece by piece.
    [GeneratedRegex("""(?<=[.!?]"?) (?=["A-Z])""")]
    private static partial Regex Sentences();
}
