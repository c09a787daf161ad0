/*
 * Takes a family through two steps before its account is removed. The first screen wants the
 * agreement ticked, then a card on top of it asks for a code sent to the phone. Showing that card
 * is what sends the code, so it stays hidden until the remove button shows it. Going back or
 * closing the card asks for no removal.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Removes the family's sign-in with everything that belongs to it, after a clear warning and a code.</summary>
public sealed class RemoveAccountScreen : IScreen
{
    readonly Toggle privacyToggle = new();
    readonly RemoveAccountConfirmView confirmView = new();

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
        Node.Add(Ui.Card("注销账户", 0, 0, 1200, 900,
            Pic("🥺", 0, 230, 170),
            Text("注销后，以下内容将永久删除，无法恢复：\n•  每个孩子的资料和头像\n•  所有学习进度、测试成绩和积分\n•  这个手机号的登录信息", 40, 40, 0, 900, 260, align: Align.Left),
            Ui.Tick(privacyToggle, "privacyToggle", -280, -200),
            Group("agreement", 80, -200, 620, 70, Consent.Words(privacyToggle, "我已了解并同意", " <link=remove>《注销协议》</link>", 38), new TextProClick()),
            TextButton("removeButton", "注销账户", 0, -335, 560, 110, Color.Red, RemoveButtonClicked)));
        // Hidden before it comes on the stage: it sends a message whenever it is shown.
        var cover = Cover("confirmView", Color.Ink.Fade(.55f), confirmView);
        cover.Hide();
        Node.Add(cover);
    }

    protected override void OnShown()
    {
        base.OnShown();
        // Each visit starts over: consent given earlier doesn't count, and a card left open is
        // closed.
        privacyToggle.IsOn = false;
        confirmView.Node.Hide();
    }

    void RemoveButtonClicked()
    {
        // Without the tick no code is sent and the card stays hidden.
        if (!privacyToggle.IsOn)
        {
            UIManager.Instance.ShowToast(MESSAGES.CheckOffRemoveAccountPrivacyRule);
            return;
        }
        User.GetToken();
        confirmView.Node.Show();
    }

    void BackButtonClicked() => Back();
}

/// <summary>Asks for the code that was just sent to the family's phone.</summary>
public sealed class RemoveAccountConfirmView : Component
{
    readonly InputField smsInputField = new() { Limit = 8 };
    readonly Label descLabel = new("", 38);

    protected override void OnCreated() => Node.Add(Ui.Card("最后一步", 0, 40, 900, 700,
        Group("descLabel", 0, 120, 780, 150, descLabel),
        Ui.Field(smsInputField, "smsInputField", "验证码", 0, -20, 680),
        Ui.TextLink("sendSMS_Button", "重新获取验证码", 0, -116, 400, SendSMS),
        TextButton("closeBtn", "不注销了", -180, -235, 340, 110, Color.Green, CloseButtonClicked),
        TextButton("confirmBtn", "确认注销", 180, -235, 340, 110, Color.Red, ConfirmButtonClicked)));

    /// <summary>
    /// Runs at each showing, so the text names the current user's phone and a new code goes out.
    /// </summary>
    protected override void OnShown()
    {
        descLabel.Text = string.Format(MESSAGES.removeAccountLabelFormat, Phone) + (AppConfig.Current.StaysHere ? "\n验证码会显示在屏幕左下角" : "");
        SendSMS();
    }

    static string Phone => UserController.Instance.GetCurrentUser().profile.phone;

    void SendSMS()
    {
        // Also serves the link for a new code: what was typed for an earlier one is cleared, and
        // the cursor is ready for the next.
        smsInputField.Text = "";
        World.Focus = smsInputField;
        UserController.Instance.SendSMSForLogin(Phone);
    }

    void ConfirmButtonClicked() => UserController.Instance.RemoveAccount(smsInputField.Text.Trim());

    /// <summary>
    /// A later showing sends another code.
    /// </summary>
    void CloseButtonClicked() => Node.Hide();
}
