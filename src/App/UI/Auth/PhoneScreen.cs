using System.Text.RegularExpressions;

namespace Kestova.App;

/// <summary>A form that begins with a phone number. Whoever goes from one to another finds it typed there, too.</summary>
public abstract partial class PhoneScreen : IScreen
{
    public readonly InputField phone_InputField = new() { DigitsOnly = true, Limit = 15 };

    protected override void OnShown()
    {
        base.OnShown();
        phone_InputField.Text = "";
    }

    public override void NextScreen(string screenId)
    {
        base.NextScreen(screenId);
        if (ScreenManager.Instance.currentScreen is PhoneScreen next) next.phone_InputField.Text = phone_InputField.Text;
    }

    /// <summary>Does the field hold what can be a phone number? If not, it asks for one.</summary>
    protected bool HasPhone()
    {
        if (PhoneNumber().IsMatch(phone_InputField.Text)) return true;
        UIManager.Instance.ShowToast(phone_InputField.Text == "" ? MESSAGES.InputPhone : "手机号好像不对，请再看一看");
        World.Focus = phone_InputField;
        return false;
    }

    // Eleven digits in China. Elsewhere there are at least eight, and the first one is no 1.
    [GeneratedRegex("^(1[3-9][0-9]{9}|[02-9][0-9]{7,})$")]
    private static partial Regex PhoneNumber();
}
