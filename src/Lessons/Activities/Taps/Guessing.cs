namespace Kestova.Lessons;

/// <summary>How those choose who don't listen: always from the middle, from the left, from the right, or the largest first.</summary>
static class Guessing
{
    static readonly Func<Area, float>[] habits =
    [
        area => MathF.Round(area.Middle.Length()),
        area => MathF.Round(area.Middle.X),
        area => -MathF.Round(area.Middle.X),
        // Nobody sees a small difference.
        area => -MathF.Round(MathF.Log(2 * area.Half.Length()) * 8),
    ];

    public static readonly int[] Habits = [.. habits.Index().Select(habit => 1 << habit.Index)];

    /// <summary>The habits that find all that is right, each a bit, where so many mistakes are forgiven.</summary>
    public static int Find(IEnumerable<(Area Area, bool IsRight)> answers, int forgiven) => Habits.Zip(habits).Where(habit =>
    {
        var order = answers.OrderBy(a => habit.Second(a.Area)).ThenBy(a => MathF.Round(a.Area.Middle.X)).ThenBy(a => -a.Area.Middle.Y).ToList();
        return order.Take(order.FindLastIndex(a => a.IsRight)).Count(a => !a.IsRight) <= forgiven;
    }).Sum(habit => habit.First);
}
