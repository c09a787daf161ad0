using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A box to tick, and the sentence with links to both agreements.</summary>
public sealed class Consent : UIComponentBase
{
    readonly Toggle privacyToggle = new();

    public static Node Build(Consent consent, float y)
    {
        var privacyLabel = new Label("<link=agree>我已阅读并同意</link> <color=#3D9BFF><link=tos>《用户协议》</link><link=upa>《隐私协议》</link></color>", 32) { Color = Color.SoftInk, Align = Align.Left };
        privacyLabel.LinkClicked.Add(consent.Follow);
        return Group("consent", 0, y, 690, 90, consent,
            Ui.Tick(consent.privacyToggle, "privacyToggle", -306, 0, 46),
            Group("privacyLabel", 42, 0, 610, 70, privacyLabel, new TextProClick { textMessage = privacyLabel }));
    }

    // The words beside the small box tick it, too.
    void Follow(string link)
    {
        if (link == "agree") privacyToggle.IsOn = !privacyToggle.IsOn;
        else TermPage.Open(link);
    }

    public void Clear() => privacyToggle.IsOn = false;

    /// <summary>Has the parent agreed? If not, the box asks for it.</summary>
    public bool Given()
    {
        if (privacyToggle.IsOn) return true;
        UIManager.Instance.ShowToast(MESSAGES.CheckOffPrivacyRule);
        Shake(0, 4, 16, .06f);
        return false;
    }
}
