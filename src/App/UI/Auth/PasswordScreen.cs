using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A screen on which a new password is typed twice.</summary>
public abstract class PasswordScreen : IScreen
{
    public const int Shortest = 8;

    readonly InputField password_InputField = new(), confirm_InputField = new();

    /// <summary>Takes a password that is long enough and was typed twice alike.</summary>
    protected abstract void Change(string password);

    protected Node Form(float y)
    {
        confirm_InputField.Submitted.Add(_ => OnComplete());
        return Group("password", 0, y, 680, 420,
            Ui.PasswordField(password_InputField, "password_InputField", MESSAGES.NewPassword, 0, 158, 680),
            Ui.PasswordField(confirm_InputField, "confirm_InputField", MESSAGES.ConfirmPassword, 0, 20, 680),
            TextButton("complete_Button", "完成", 0, -127, 680, 110, Color.Orange, OnComplete));
    }

    protected override void OnShown()
    {
        base.OnShown();
        password_InputField.Text = confirm_InputField.Text = "";
    }

    // What is checked is what is sent: without spaces around it.
    void OnComplete()
    {
        var (password, confirm) = (password_InputField.Text.Trim(), confirm_InputField.Text.Trim());
        if (password.Length < Shortest) UIManager.Instance.ShowToast(MESSAGES.NewPassword);
        else if (confirm.Length < Shortest) UIManager.Instance.ShowToast(MESSAGES.ConfirmPassword);
        else if (password != confirm) UIManager.Instance.ShowToast(MESSAGES.WrongPassword);
        else Change(password);
    }
}

/// <summary>Sets the password of the phone number that was proven on the screen before.</summary>
public sealed class NewPasswordScreen : PasswordScreen
{
    /// <summary>The field of that screen; nobody can change it from here.</summary>
    public required InputField phone_InputField;

    protected override void OnCreated()
    {
        Node.Add(AuthScene.Card("设置新密码", 700, Form(-34), Text("换好密码后，请用新密码登录", 34, 0, -270, 680, color: Color.SoftInk)));
        Node.Add(Ui.BackButton(OnBack));
    }

    protected override void Change(string password) => User.ChangePassword(phone_InputField.Text, password);

    void OnBack() => NextScreen("id_login");
}

/// <summary>Changes the password of the signed-in parent.</summary>
public sealed class ChangePasswordScreen : PasswordScreen
{
    protected override void OnCreated() => Node.Add(Form(0));

    protected override void Change(string password) =>
        UserController.Ask(done => ServerManager.Instance.ChangePassword(User.GetCurrentUser().profile.phone, password, done), success =>
        {
            if (!success) return;
            UserController.Toast(MESSAGES.ChangedPassword);
            if (!Destroyed) foreach (var eye in Node.AllBelow<PasswordEye>()) eye.eyeToggle.IsOn = false;
        });
}
