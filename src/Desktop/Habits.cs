/*
 * Picks the closing quizzes out of the given keys and plays each once for each Habit, with a
 * careless child that doesn't attend. Quizzes run in parallel, so their lines appear in the order
 * they finish; only the summary is sorted.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>Plays closing quizzes without listening, by one habit after the other, and says which of them win a prize.</summary>
static partial class Habits
{
    const float Patience = 60;

    /// <summary>
    /// Gives 1 if any habit reaches the prize, otherwise 0, also when no key is a quiz. Open is
    /// called from several threads at once, for a new stage each time.
    /// </summary>
    public static int Try(string[] keys, Func<LessonStage> open)
    {
        string[] quizzes = [.. keys.Where(key => Closing.IsMatch(key))];
        var won = new ConcurrentBag<string>();
        Parallel.ForEach(quizzes, key =>
        {
            (Habit Habit, int Score)[] scores = [.. Enum.GetValues<Habit>().Select(habit =>
                (habit, new TirelessChild(open()) { Temper = Temper.Careless, Follows = habit, IsAttentive = false }.Finish(key, Patience) is var result ? result.Score ?? 0 : 0))];
            Console.WriteLine($"{key,-10} {string.Join(", ", scores.Select(s => $"{s.Habit} {s.Score}".ToLowerInvariant()))}");
            if (scores.Any(s => s.Score >= TirelessChild.Prize)) won.Add($"{key} ({string.Join(", ", scores.Where(s => s.Score >= TirelessChild.Prize).Select(s => $"{s.Habit}".ToLowerInvariant()))})");
        });
        Console.WriteLine($"{won.Count} of {quizzes.Length} closing quizzes are won by a habit: {string.Join(", ", won.Order(StringComparer.Ordinal))}");
        return won.IsEmpty ? 0 : 1;
    }

    /// <summary>
    /// C1 to C8 close with V8, C9 to C19 with V9: C3_L19_V8 matches, C10_L02_V8 doesn't.
    /// </summary>
    [GeneratedRegex(@"^C([1-8]_L\d\d_V8|(9|1\d)_L\d\d_V9)$")]
    private static partial Regex Closing { get; }
}
