namespace Kestova.App;

/// <summary>The keyboard that a tablet draws on its screen. A desktop brings none.</summary>
public interface ISoftKeyboard
{
    bool IsVisible { get; }

    /// <summary>What has been typed, also once it is closed.</summary>
    string Text { get; }

    /// <summary>Opens it with the field's text, for the kind of text that the field takes.</summary>
    void Open(InputField field);

    void Close();
}

/// <summary>Opens the keyboard for a field on tablets that don't do so by themselves.</summary>
public sealed class SeewoW1SoftKeyboardFallback : Component
{
    static readonly string[] models = ["W1", "TX01E"];

    InputField inputField = null!;
    ISoftKeyboard? keyboard;
    bool attemptedForCurrentFocus;

    /// <summary>Gives every field its keyboard where the machine is one of those tablets.</summary>
    public static void Install()
    {
        if (models.Any(model => Device.Model.Contains(model, StringComparison.OrdinalIgnoreCase))) AppScenes.Instance.Node.Add(new Installer());
    }

    protected override void OnCreated() => inputField = Node.Get<InputField>()!;

    protected override void OnFrame()
    {
        if (!inputField.HasFocus)
        {
            CloseKeyboard();
            attemptedForCurrentFocus = false;
        }
        else if (keyboard is null) OpenKeyboard();
        else
        {
            inputField.Text = keyboard.Text;
            if (keyboard.IsVisible) return;
            keyboard = null;
            World.Focus = null;
        }
    }

    void OpenKeyboard()
    {
        if (attemptedForCurrentFocus || !inputField.Interactable || World.The<ISoftKeyboard>() is not { } available) return;
        attemptedForCurrentFocus = true;
        keyboard = available;
        keyboard.Open(inputField);
    }

    public void CloseKeyboard()
    {
        keyboard?.Close();
        keyboard = null;
    }

    protected override void OnHidden() => CloseKeyboard();

    // Screens are built when they first show, so a field is met when it gets the keys.
    sealed class Installer : Component
    {
        protected override void OnFrame()
        {
            if (World.Focus is InputField field) field.Node.Need<SeewoW1SoftKeyboardFallback>();
        }
    }
}
