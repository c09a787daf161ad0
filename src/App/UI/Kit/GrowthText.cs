namespace Kestova.App;

/// <summary>Figures of a child's progress, large in dark green with a small unit behind them.</summary>
public static class GrowthText
{
    // The shared formats name their sizes for a stage that is 812 units wide.
    const float Scale = 4;
    const string Light = "88B676", Dark = "278A0B";

    public static string Days(int days) => string.Format(MESSAGES.shareAlertDaysFormat, Dark, days, Light);

    public static string Count(int count) => string.Format(MESSAGES.shareAlertCountFormat, Dark, count, Light);

    public static string Minutes(int minutes) => string.Format(MESSAGES.shareAlertMinutesFormat, Dark, minutes, Light);

    /// <summary>Whole hours from the first one on.</summary>
    public static string Time(int minutes) => minutes < 60 ? Minutes(minutes) : string.Format(MESSAGES.shareAlertHoursFormat, Dark, minutes / 60, Light);

    public static string Score(int score) => string.Format(MESSAGES.shareAlertScoreFormat, Light, Dark, score);

    public static string Dear(string name) => string.Format(MESSAGES.shareAlertNameFormat, Light, Dark, RichText.Escape(name));

    /// <summary>A place for one figure, with what it counts below.</summary>
    public static Node Place(Label label, string name, string caption, float x, float y, float width = 230)
    {
        (label.FontSize, label.Wrap, label.MinSize) = (9, false, 4);
        return Make.Pill(name, x, y, width, 170, Color.Mist,
            new Node("figure") { Position = new(0, 22), Size = new((width - 20) / Scale, 20), Zoom = Scale, With = { label } },
            Make.Text(caption, 30, 0, -48, width - 20, color: Color.SoftInk));
    }
}
