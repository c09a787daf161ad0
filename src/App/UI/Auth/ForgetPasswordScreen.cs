using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Proves a phone number with a code, to set a new password for it.</summary>
public sealed class ForgetPasswordScreen : IScreen
{
    readonly SmsCode sms = new() { Send = (phone, sent) => UserController.Instance.SendSMSForConfirm(phone, sent) };

    /// <summary>The number whose code was right.</summary>
    public string ProvenPhone { get; private set; } = "";

    protected override void OnCreated()
    {
        Node.Add(AuthScene.Card("找回密码", 700,
            SmsCode.Build(sms, 56),
            TextButton("next_Button", "下一步", 0, -160, 680, 110, Color.Orange, OnNextStep),
            Text("验证码会发到您的手机上", 34, 0, -270, 680, color: Color.SoftInk)));
        Node.Add(Ui.BackButton(() => NextScreen("id_login")));
    }

    public override void Initialize() => sms.Clear();

    void OnNextStep()
    {
        if (!sms.IsForThisPhone() || !UserController.Instance.CheckSMS(sms.Code)) return;
        ProvenPhone = sms.Phone;
        NextScreen("new_password");
    }
}
