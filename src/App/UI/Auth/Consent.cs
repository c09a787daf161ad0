using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The box to tick before signing in, and beside it the sentence with links to both agreements.</summary>
public static class Consent
{
    public static Node Build(Toggle privacyToggle, float y)
    {
        var privacyLabel = Words(privacyToggle, "我已阅读并同意", "\n<link=tos>《用户服务协议》</link><link=upa>《用户隐私协议》</link>", 32);
        privacyLabel.Color = Color.SoftInk;
        return Group("consent", 0, y, 690, 90, new Shaken(),
            Ui.Tick(privacyToggle, "privacyToggle", -306, 0, 46),
            Group("privacyLabel", 42, 0, 610, 70, privacyLabel, new TextProClick()));
    }

    /// <summary>What stands beside a small box: a tap on "I agree" ticks it, too, and the agreements can be read.</summary>
    public static Label Words(Toggle box, string agree, string agreements, float size)
    {
        var words = new Label($"<link=agree>{agree}</link><color=#3D9BFF>{agreements}</color>", size) { Align = Align.Left };
        words.LinkClicked.Add(link =>
        {
            if (link == "agree") box.IsOn = !box.IsOn;
            else TermPage.Open(link);
        });
        return words;
    }

    /// <summary>Has the parent agreed? If not, the box asks for it.</summary>
    public static bool IsGiven(Toggle privacyToggle)
    {
        if (privacyToggle.IsOn) return true;
        UIManager.Instance.ShowToast(MESSAGES.CheckOffPrivacyRule);
        privacyToggle.Node.Above<Shaken>()!.Shake(0, 4, 16, .06f);
        return false;
    }
}
