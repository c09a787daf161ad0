namespace Kestova.App;

/// <summary>Figures of a child's progress: large in one colour, with a small unit in the other behind them.</summary>
public sealed record GrowthText(string color1, string color2)
{
    // The shared formats name their sizes for a stage that is 812 units wide.
    const float Scale = 4;

    public string Days(int days) => string.Format(MESSAGES.shareAlertDaysFormat, color2, days, color1);

    public string Count(int count) => string.Format(MESSAGES.shareAlertCountFormat, color2, count, color1);

    public string Minutes(int minutes) => string.Format(MESSAGES.shareAlertMinutesFormat, color2, minutes, color1);

    /// <summary>Whole hours from the first one on.</summary>
    public string Time(int minutes) => minutes < 60 ? Minutes(minutes) : string.Format(MESSAGES.shareAlertHoursFormat, color2, minutes / 60, color1);

    public string Points(int points) => $"<b><size=16><color=#{color2}>{points}</color></size></b> <color=#{color1}>分</color>";

    public string Score(int score) => string.Format(MESSAGES.shareAlertScoreFormat, color1, color2, score);

    public string Dear(string name) => string.Format(MESSAGES.shareAlertNameFormat, color1, color2, RichText.Escape(name));

    /// <summary>A place for one figure, with what it counts below.</summary>
    public static Node Place(Label label, string name, string caption, float x, float y, float width = 230)
    {
        (label.FontSize, label.Wrap, label.MinSize) = (9, false, 4);
        return Make.Pill(name, x, y, width, 170, Color.Mist,
            new Node("figure") { Position = new(0, 22), Size = new((width - 20) / Scale, 20), Zoom = Scale, With = { label } },
            Make.Text(caption, 30, 0, -48, width - 20, color: Color.SoftInk));
    }
}
