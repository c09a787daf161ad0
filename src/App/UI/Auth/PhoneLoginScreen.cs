using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Signing in with a phone number and the code that is sent to it.</summary>
public sealed class PhoneLoginScreen : IScreen
{
    readonly Consent consent = new();
    readonly SmsCode sms = new() { Send = (phone, sent) => UserController.Instance.SendSMSForLogin(phone, sent) };

    protected override void OnCreated()
    {
        sms.MaySend = consent.Given;
        sms.sms_InputField.Submitted.Add(_ => OnPhoneLogin());
        Node.Add(AuthScene.Card("Kestova英语", 780,
            SmsCode.Build(sms, 93),
            TextButton("login_Button", "登录", 0, -123, 680, 110, Color.Orange, OnPhoneLogin),
            Consent.Build(consent, -232),
            Ui.TextLink("idPanel_Button", "用密码登录", 0, -318, 300, () => NextScreen("id_login"))));
    }

    public override void Initialize()
    {
        sms.Clear();
        consent.Clear();
    }

    void OnPhoneLogin()
    {
        if (sms.IsForThisPhone()) UserController.Instance.PhoneLogin(sms.Phone, sms.Code);
    }
}
