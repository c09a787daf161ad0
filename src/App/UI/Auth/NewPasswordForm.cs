using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A new password, typed twice.</summary>
public sealed class NewPasswordForm : Component
{
    public const int Shortest = 8;

    readonly InputField password_InputField = new(), confirm_InputField = new();

    /// <summary>Takes a password that is long enough and was typed twice alike.</summary>
    public required Action<string> Chosen;

    public static Node Build(NewPasswordForm form, float x, float y) => Group("password", x, y, 680, 420, form,
        Ui.PasswordField(form.password_InputField, "password_InputField", MESSAGES.NewPassword, 0, 158, 680),
        Ui.PasswordField(form.confirm_InputField, "confirm_InputField", MESSAGES.ConfirmPassword, 0, 20, 680),
        TextButton("complete_Button", "完成", 0, -127, 680, 110, Color.Orange, form.OnComplete));

    protected override void OnShown() => password_InputField.Text = confirm_InputField.Text = "";

    // What is checked is what is sent: without spaces around it.
    void OnComplete()
    {
        var (password, confirm) = (password_InputField.Text.Trim(), confirm_InputField.Text.Trim());
        if (password.Length < Shortest) UIManager.Instance.ShowToast(MESSAGES.NewPassword);
        else if (confirm.Length < Shortest) UIManager.Instance.ShowToast(MESSAGES.ConfirmPassword);
        else if (password != confirm) UIManager.Instance.ShowToast(MESSAGES.WrongPassword);
        else Chosen(password);
    }
}

/// <summary>Sets the password of the phone number that was proven on the screen before.</summary>
public sealed class NewPasswordScreen : IScreen
{
    protected override void OnCreated()
    {
        var form = new NewPasswordForm
        {
            Chosen = password => UserController.Instance.ChangePassword(Node.Parent!.Below<ForgetPasswordScreen>()!.ProvenPhone, password),
        };
        Node.Add(AuthScene.Card("设置新密码", 700, NewPasswordForm.Build(form, 0, -34), Text("换好密码后，请用新密码登录", 34, 0, -270, 680, color: Color.SoftInk)));
        Node.Add(Ui.BackButton(() => NextScreen("id_login")));
    }
}

/// <summary>Changes the password of the signed-in parent.</summary>
public sealed class ChangePasswordScreen : Component
{
    protected override void OnCreated() => Node.Add(NewPasswordForm.Build(new() { Chosen = Change }, 0, 0));

    static void Change(string password)
    {
        UIManager.Instance.ShowLoadingBar(MESSAGES.Wait);
        ServerManager.Instance.ChangePassword(UserController.Instance.GetCurrentUser().profile.phone, password, (success, message) =>
        {
            UIManager.Instance.HideLoadingBar();
            UIManager.Instance.ShowToast(success ? MESSAGES.ChangedPassword : message);
        });
    }
}
