/*
 * Shows the consent card and passes either answer to User.OnAgreePrivacyRule, which decides what
 * follows. The two agreement names within the text are links, and the label's click handler turns
 * their ids into pages of TermPage.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Asks for consent once, before anything else.</summary>
public sealed class PrivacyScreen : IScreen
{
    protected override void OnCreated()
    {
        var privacyLabel = new Label("欢迎来到 Kestova英语！\n为了保护您和孩子，请先读一读\n<color=#3D9BFF><link=agreement>《用户服务协议》</link></color>和<color=#3D9BFF><link=privacy>《用户隐私协议》</link></color>。"
            + "\n我们会保存您的手机号，孩子的昵称、性别、出生年月和头像，学习记录、最近一次录音和打卡卡片，以及您发来的反馈和应用的出错记录。", 40)
        { LineHeight = 1.45f, Align = Align.Left };
        privacyLabel.LinkClicked.Add(link =>
        {
            // Every link id but "privacy" opens the agreement, so a third link in the text would
            // need a case of its own.
            if (link == "privacy") PrivacyButtonClick();
            else AgreementButtonClick();
        });
        Node.Add(AuthScene.Card("爸爸妈妈，你们好！", 900,
            Group("privacyLabel", 0, 50, 690, 450, privacyLabel, new TextProClick()),
            TextButton("agree_Button", "同意，开始使用", 0, -272, 680, 116, Color.Orange, OnAgree),
            Ui.TextLink("notAgree_Button", "不同意", 0, -378, 300, OnNotAgree)));
    }

    void OnAgree() => User.OnAgreePrivacyRule(true);

    void OnNotAgree() => User.OnAgreePrivacyRule(false);

    public void PrivacyButtonClick() => TermPage.Open("upa");

    public void AgreementButtonClick() => TermPage.Open("agreement");
}
