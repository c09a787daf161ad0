/*
 * Takes a phone number and the code sent to it, and opens the new password screen once both checks
 * pass; that screen shares this one's phone field, so the number typed here decides whose password
 * changes.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Proves a phone number with a code, to set a new password for it.</summary>
public sealed class ForgetPasswordScreen : SmsScreen
{
    protected override void OnCreated()
    {
        sms_InputField.Submitted.Add(_ => OnNextStep());
        Node.Add(AuthScene.Card("找回密码", 700,
            SmsFields(56),
            TextButton("next_Button", "下一步", 0, -160, 680, 110, Color.Orange, OnNextStep),
            Text(AppConfig.Current.StaysHere ? "验证码会显示在屏幕左下角" : "验证码会发到您的手机上", 34, 0, -270, 680, color: Color.SoftInk)));
        Node.Add(Ui.BackButton(OnBack));
    }

    protected override void SendSMS(string phone) => User.SendSMSForConfirm(phone);

    void OnNextStep()
    {
        // CheckSMS is asked only if IsForThisPhone holds.
        if (IsForThisPhone() && User.CheckSMS(sms_InputField.Text.Trim())) NextScreen("new_password");
    }

    void OnBack() => NextScreen("id_login");
}
