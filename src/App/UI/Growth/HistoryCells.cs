/*
 * Turns entries of three kinds of history into rows of one look. HistoryCellItem builds the row
 * once, with a picture and three labels; a subclass's SetData picks sign, comment, time and figure
 * from its entry and hands them to Show. NewestFirst puts the entries in order before a screen
 * fills its list with them.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>
/// The sort is stable, so reversing first decides between equal times: A and B at 10:00 and C at
/// 9:00, told in this order, become B, A, C.
/// </summary>
static class History
{
    /// <summary>The newest first. The service tells what happened in the same second in its order.</summary>
    public static List<T> NewestFirst<T>(this IEnumerable<T> history, Func<T, string> time) => [.. history.Reverse().OrderByDescending(h => DataManager.Instance.RevertTime(time(h)))];
}

/// <summary>What happened and when, with a picture before it and a figure behind.</summary>
public abstract class HistoryCellItem<T> : ListCell<T>
{
    readonly Picture picture = new() { Touchable = false };
    readonly Label commentLabel = Line(38, Color.Ink, Align.Left), timeLabel = Line(28, Color.SoftInk, Align.Left), figureLabel = Line(44, Color.Orange, Align.Right);

    static Label Line(float size, Color color, Align align) => new("", size) { Color = color, Align = align, Wrap = false, Touchable = false };

    public override Node Build(float width, float height)
    {
        // Takes the edges of a label and turns them into the centre and width that a node wants.
        Node Place(string name, Label label, float left, float y, float right) =>
            new(name) { Position = new((left + right) / 2, y), Size = new(right - left, label.FontSize * 1.4f), With = { label } };

        // In a row 800 wide the texts run from -270 to 100 and the figure from 110 to 350.
        var (left, right) = (-width / 2 + 130, width / 2 - 50);
        return Pill("row", 0, 0, width, height, Color.Mist, this,
            new Node("picture") { Position = new(-width / 2 + 74, 0), Size = new(70, 70), With = { picture } },
            Place("commentLabel", commentLabel, left, 20, right - 250),
            Place("timeLabel", timeLabel, left, -26, right - 250),
            Place("figureLabel", figureLabel, right - 240, 0, right));
    }

    /// <summary>
    /// Sets all four, so a cell used again keeps nothing of its former entry. Comment and time are
    /// escaped, lest signs in them be read as markup; the figure is not, so callers must build it
    /// from plain text and numbers.
    /// </summary>
    protected void Show(Sprite sign, string comment, string time, string figure) =>
        (picture.Sprite, commentLabel.Text, timeLabel.Text, figureLabel.Text) = (sign, RichText.Escape(comment), RichText.Escape(time), figure);

    /// <summary>The picture of a prize, by a quiz's score of up to 1000.</summary>
    protected static Sprite Prize(int score) => score >= 900 ? "🥇" : score >= 800 ? "🥈" : score >= 700 ? "🥉" : "💪";
}

public sealed class LearnHistoryCellItem : HistoryCellItem<LearnHistory>
{
    /// <summary>
    /// A camp test keeps its one sign whatever the score, while a quiz of 850 shows "🥈" and "quiz :
    /// 850".
    /// </summary>
    public override void SetData(LearnHistory data)
    {
        var isTest = data.lesson_id == LearnData.TestLesson;
        Show(isTest ? "📝" : Prize(data.score), data.comment, data.scoreDate, $"{(isTest ? "test" : "quiz")} : {data.score}");
    }
}

public sealed class PointHistoryCellItem : HistoryCellItem<PointHistory>
{
    /// <summary>
    /// A negative number brings its own sign, others get a plus: -50 stays "-50", 30 becomes "+30"
    /// and 0 "+0".
    /// </summary>
    public override void SetData(PointHistory data) =>
        Show(data.point < 0 ? "🛍️" : "⭐", data.comment, data.date, data.point < 0 ? $"{data.point}" : $"+{data.point}");

    /// <summary>The list of all gains and spendings.</summary>
    public static LongList<PointHistory> List() => new(126, () => new PointHistoryCellItem());
}

/// <summary>No screen lists the quizzes alone.</summary>
public sealed class QuizTestHistoryCellItem : HistoryCellItem<QuizTestHistory>
{
    public override void SetData(QuizTestHistory data) =>
        Show(Prize(data.score), $"CAMP {data.level_id}-LESSON{data.lesson_id}", data.answer_time, $"quiz : {data.score}");
}
