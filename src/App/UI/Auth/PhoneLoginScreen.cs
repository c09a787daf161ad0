/*
 * Builds the login card on top of the inherited SMS form, and asks for consent before a code is
 * sent. The button and the code field's Submitted event both lead to OnPhoneLogin, which signs in
 * only when IsForThisPhone accepts the number.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Signing in with a phone number and the code that is sent to it.</summary>
public sealed class PhoneLoginScreen : SmsScreen
{
    readonly Toggle privacyToggle = new();

    protected override void OnCreated()
    {
        sms_InputField.Submitted.Add(_ => OnPhoneLogin());
        Node.Add(AuthScene.Card("Kestova英语", 780,
            SmsFields(93),
            TextButton("login_Button", "登录", 0, -123, 680, 110, Color.Orange, OnPhoneLogin),
            Consent.Build(privacyToggle, -232),
            Ui.TextLink("idPanel_Button", "用密码登录", 0, -318, 300, OnShowIDPanel)));
    }

    protected override void OnShown()
    {
        base.OnShown();
        privacyToggle.IsOn = false;
    }

    protected override void OnSendSMS()
    {
        // The base method starts the countdown as well as the message, so a refusal here leaves
        // the button ready for another tap.
        if (Consent.IsGiven(privacyToggle)) base.OnSendSMS();
    }

    protected override void SendSMS(string phone) => User.SendSMSForLogin(phone);

    void OnPhoneLogin()
    {
        if (IsForThisPhone()) User.PhoneLogin(phone_InputField.Text, sms_InputField.Text.Trim());
    }

    void OnShowIDPanel() => NextScreen("id_login");
}
