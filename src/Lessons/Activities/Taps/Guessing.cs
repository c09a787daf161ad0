namespace Kestova.Lessons;

/// <summary>Where a child begins that doesn't understand what is asked.</summary>
public enum Habit { Middle, Left, Right, Largest }

/// <summary>How those choose who don't listen.</summary>
static class Guessing
{
    public static readonly Habit[] Habits = Enum.GetValues<Habit>();

    /// <summary>What somebody with this habit takes first, and then.</summary>
    /// <param name="areaOf">Counted from the middle of the stage.</param>
    public static IEnumerable<T> Order<T>(this Habit habit, IEnumerable<T> things, Func<T, Area> areaOf) => things.Select(thing => new { Thing = thing, Area = areaOf(thing) }).OrderBy(t => habit switch
    {
        Habit.Middle => MathF.Round(t.Area.Middle.Length()),
        Habit.Left => MathF.Round(t.Area.Middle.X),
        Habit.Right => -MathF.Round(t.Area.Middle.X),
        // Nobody sees a small difference.
        _ => -MathF.Round(MathF.Log(2 * t.Area.Half.Length()) * 8),
    }).ThenBy(t => MathF.Round(t.Area.Middle.X)).ThenBy(t => -t.Area.Middle.Y).Select(t => t.Thing);

    /// <summary>Does this habit find all that is right, where so many mistakes are forgiven?</summary>
    public static bool Finds(this Habit habit, IEnumerable<(Area Area, bool IsRight)> answers, int forgiven)
    {
        var order = habit.Order(answers, answer => answer.Area).ToList();
        return order.Take(order.FindLastIndex(answer => answer.IsRight)).Count(answer => !answer.IsRight) <= forgiven;
    }
}
