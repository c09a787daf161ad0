namespace Kestova.Camps;

/// <summary>
/// The child sets a digital clock: a tap on the hours or the minutes opens a panel with numbers, and once both are chosen the time is judged. "7,30" is half past seven.
/// </summary>
public abstract class SetTheClock : TwoHalves, ILetterTaps
{
    public Node? hourPanel, minutePanel;
    public Label? hourText, minuteText;

    /// <summary>A clock with hands that goes with the numbers, if there is one.</summary>
    public Node? hands;

    /// <summary>-1 until they are chosen.</summary>
    [NotStored] public int selectedHour = -1, selectedMinute = -1;

    protected virtual string Written(int hour) => $"{hour:00}";

    public override IEnumerable<string> Lacks()
    {
        if (hourPanel is null || minutePanel is null || hourText is null || minuteText is null) yield return "a clock with a panel for the hours and one for the minutes";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public void ShowHourPanel() => Offer(hourPanel!, minutePanel!);

    public void ShowMinutePanel() => Offer(minutePanel!, hourPanel!);

    // One panel at a time: they share a place.
    void Offer(Node panel, Node other)
    {
        if (!canClick) return;
        other.Hide();
        panel.Show();
    }

    public void ClickHourItem(int hourVal)
    {
        if (!canClick) return;
        selectedHour = hourVal;
        Judge();
    }

    public void ClickMinuteItem(int minuteVal)
    {
        if (!canClick) return;
        selectedMinute = minuteVal;
        Judge();
    }

    // Nobody finds both numbers by chance.
    bool? ILetterTaps.Wants(Node tapped) =>
        tapped.Parent is { } panel && (panel == hourPanel || panel == minutePanel) ? tapped.Name.EndsWith($" {Current?._answer.Split(',')[panel == hourPanel ? 0 : 1]}", StringComparison.Ordinal) : null;

    void Judge()
    {
        Display();
        if (selectedHour < 0 || selectedMinute < 0) return;
        Run(Current!._answer.Split(',').Select(int.Parse).SequenceEqual([selectedHour, selectedMinute]) ? ClickRightItem() : ClickWrongItem());
    }

    void Display()
    {
        hourPanel!.Hide();
        minutePanel!.Hide();
        hourText!.Text = selectedHour < 0 ? "00" : Written(selectedHour);
        minuteText!.Text = $"{Math.Max(0, selectedMinute):00}";
        hands?.SetTime(Math.Max(0, selectedHour), Math.Max(0, selectedMinute));
    }

    protected void ResetTimerPanel()
    {
        selectedHour = selectedMinute = -1;
        Display();
    }

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        ResetTimerPanel();
    }

    protected abstract Steps ClickRightItem();
    protected abstract Steps ClickWrongItem();
}
