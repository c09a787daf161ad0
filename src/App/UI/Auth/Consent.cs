using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The box to tick before signing in, and beside it the sentence with links to both agreements.</summary>
public static class Consent
{
    public static Node Build(Toggle privacyToggle, float y)
    {
        var privacyLabel = new Label("<link=agree>我已阅读并同意</link> <color=#3D9BFF><link=tos>《用户协议》</link><link=upa>《隐私协议》</link></color>", 32) { Color = Color.SoftInk, Align = Align.Left };
        // The words beside the small box tick it, too.
        privacyLabel.LinkClicked.Add(link =>
        {
            if (link == "agree") privacyToggle.IsOn = !privacyToggle.IsOn;
            else TermPage.Open(link);
        });
        return Group("consent", 0, y, 690, 90, new Row(),
            Ui.Tick(privacyToggle, "privacyToggle", -306, 0, 46),
            Group("privacyLabel", 42, 0, 610, 70, privacyLabel, new TextProClick { textMessage = privacyLabel }));
    }

    /// <summary>Has the parent agreed? If not, the box asks for it.</summary>
    public static bool IsGiven(Toggle privacyToggle)
    {
        if (privacyToggle.IsOn) return true;
        UIManager.Instance.ShowToast(MESSAGES.CheckOffPrivacyRule);
        privacyToggle.Node.Above<Row>()!.Shake(0, 4, 16, .06f);
        return false;
    }

    sealed class Row : UIComponentBase;
}
