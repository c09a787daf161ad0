/*
 * Points out the home screen's buttons with small hints. The start button gets one of two,
 * depending on whether the child has learned before. The hints for preferences and the parents'
 * class take turns with a pause: Show and Hide each schedule the other through Later, until
 * HideTooltips stops the waiting steps.
 */
namespace Kestova.App;

// What points at the buttons: one hint at the start button, and two that come and go.
public sealed partial class SelectCampScreen
{
    readonly Tooltip studyStartTooltip = new() { origin = Tooltip.Origin.Bottom }, studyContinueTooltip = new() { origin = Tooltip.Origin.Bottom };
    readonly Tooltip preferenceTooltip = BelowCaption(), parentClassTooltip = BelowCaption();

    static Tooltip BelowCaption() => new() { origin = Tooltip.Origin.Bottom, offset = new(0, -38) };

    void AddTooltips()
    {
        Node.Add(studyStartTooltip.Build("studyStartTooltip", "点这里，开始第一课！"));
        Node.Add(studyContinueTooltip.Build("studyContinueTooltip", ""));
        studyContinueTooltip.description.LineHeight = .8f;
        Node.Add(preferenceTooltip.Build("preferenceTooltip", "按孩子的习惯来设置"));
        Node.Add(parentClassTooltip.Build("parentClassTooltip", "陪孩子学英语"));
    }

    void ShowStartTooltip() => UIManager.Instance.ShowToolTip(studyStartTooltip, startButton);
    void ShowContinueTooltip() => UIManager.Instance.ShowToolTip(studyContinueTooltip, startButton);

    void ShowPreferenceTooltip() => Show(preferenceTooltip, preferenceButton, HidePreferenceTooltip);
    void HidePreferenceTooltip() => Hide(preferenceTooltip, ShowPreferenceTooltip);

    void ShowParentClassTooltip() => Show(parentClassTooltip, parentClassButton, HideParentClassTooltip);
    void HideParentClassTooltip() => Hide(parentClassTooltip, ShowParentClassTooltip);

    void Show(Tooltip tooltip, Node button, Action then)
    {
        // Ends the cycle when the button is gone, as in child mode, because nothing more is
        // scheduled. LoadUI starts it anew.
        if (!button.Active) return;
        UIManager.Instance.ShowToolTip(tooltip, button);
        Later(5, then);
    }

    void Hide(Tooltip tooltip, Action then)
    {
        UIManager.Instance.HideToolTip(tooltip);
        Later(5, then);
    }

    // Also those that are still to come.
    void HideTooltips()
    {
        // Without this a waiting step would bring a hint back. It also stops whatever else was
        // started with Later.
        StopSteps();
        foreach (var tooltip in new[] { studyStartTooltip, studyContinueTooltip, preferenceTooltip, parentClassTooltip }) UIManager.Instance.HideToolTip(tooltip);
    }
}
