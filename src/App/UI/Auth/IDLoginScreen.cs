/*
 * Signs in with phone number and password. The button and submitting the password field both run
 * OnPasswordLogin, which checks consent, phone and password length before User gets anything. Each
 * showing empties the password and takes the tick away, so both have to be given anew.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Signing in with a phone number and a password.</summary>
public sealed class IDLoginScreen : PhoneScreen
{
    readonly InputField password_InputField = new();
    readonly Toggle privacyToggle = new();

    protected override void OnCreated()
    {
        password_InputField.Submitted.Add(_ => OnPasswordLogin());
        Node.Add(AuthScene.Card("密码登录", 780,
            Ui.Field(phone_InputField, "phone_InputField", "请输入手机号", 0, 162, 680),
            Ui.PasswordField(password_InputField, "password_InputField", "密码", 0, 24, 680),
            TextButton("login_Button", "登录", 0, -123, 680, 110, Color.Orange, OnPasswordLogin),
            Consent.Build(privacyToggle, -232),
            Ui.TextLink("smsPanel_Button", "用验证码登录", -170, -318, 320, OnShowSMSPanel),
            Ui.TextLink("forgetPanel_Button", "忘记密码？", 170, -318, 320, OnForgetPasswordPanel)));
        Node.Add(Ui.BackButton(OnBack));
    }

    protected override void OnShown()
    {
        base.OnShown();
        password_InputField.Text = "";
        privacyToggle.IsOn = false;
    }

    void OnPasswordLogin()
    {
        // Stops at the first check that fails, so the phone is looked at only once consent is
        // given.
        if (!Consent.IsGiven(privacyToggle) || !HasPhone()) return;
        // Trimmed as PasswordScreen trims a new password, so that both send the same text. Seven
        // characters bring the hint, eight go on to the sign-in.
        var password = password_InputField.Text.Trim();
        if (password.Length < PasswordScreen.Shortest) UIManager.Instance.ShowToast(MESSAGES.InputPassword);
        else User.PasswordLogin(phone_InputField.Text, password);
    }

    void OnShowSMSPanel() => NextScreen("phone_login");

    void OnForgetPasswordPanel() => NextScreen("forget_password");

    void OnBack() => NextScreen("phone_login");
}
