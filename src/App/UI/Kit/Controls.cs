using System.Text.RegularExpressions;

namespace Kestova.App;

/// <summary>A sliding switch that tells its state once it has come to rest, so a nervous finger causes one request.</summary>
public sealed class IOSToggle : Switch
{
    Delayed? resting;
    bool told;

    public event Action<bool>? OnValueChanged;

    public void SetState(bool isOn) => IsOn = isOn;

    public void SetStateWithoutNotify(bool isOn)
    {
        resting?.Cancel();
        told = isOn;
        SetSilently(isOn);
    }

    public void Switching() => IsOn = !IsOn;

    protected override void OnCreated()
    {
        told = IsOn;
        Changed.Add(_ =>
        {
            resting?.Cancel();
            resting = After(.2f, Tell);
        });
    }

    void Tell()
    {
        if (told == IsOn) return;
        told = IsOn;
        OnValueChanged?.Invoke(told);
    }
}

/// <summary>Gives a toggle's text another colour while it is on.</summary>
public sealed class ToggleTwoStateColorText : Component
{
    public Label coloredTxt = null!;
    public Toggle toggle = null!;
    public Color normalColor = Color.SoftInk, selectedColor = Color.Ink;

    protected override void OnCreated() => toggle.Changed.Add(_ => ReloadUI());

    protected override void OnShown() => ReloadUI();

    void ReloadUI() => coloredTxt.Color = toggle.IsOn ? selectedColor : normalColor;
}

/// <summary>Shows what a password field holds while its eye is open. Every new showing begins with it closed.</summary>
public sealed class PasswordEye : Component
{
    public InputField password_InputField = null!;
    public Toggle eyeToggle = null!;

    protected override void OnCreated() => eyeToggle.Changed.Add(ShowPassword);

    protected override void OnShown() => eyeToggle.IsOn = false;

    public void ShowPassword(bool isShow) => password_InputField.Password = !isShow;
}

/// <summary>Turns its node clockwise for ever.</summary>
public sealed class RotateObject : Component
{
    public float rotateSpeed = 500;

    protected override void OnFrame() => Node.Angle = (Node.Angle - rotateSpeed * (float)World.Tick) % 360;
}

/// <summary>Makes the links and web addresses of its label work. Addresses open in the system's browser; any other link is told to the label's listeners.</summary>
public sealed partial class TextProClick : Component, IClick
{
    public Label textMessage = null!;

    protected override void OnStart() => textMessage.Text = CheckLinks(textMessage.Text);

    /// <summary>The text with its web addresses as links; those inside a tag stay as they are.</summary>
    public static string CheckLinks(string text) => Address().Replace(text, match => ShortLink(match.Value));

    static string ShortLink(string link)
    {
        var shown = link.Length > 28 ? $"{link[..9]}...{link[^16..]}" : link;
        return $"<#7f7fe5><u><link=\"{link}\">{shown}</link></u></color>";
    }

    [GeneratedRegex(@"(?<![=""])(https?://|www\.)[a-z0-9.-:]+\.[a-z0-9?;~&#=\-_./]{2,}", RegexOptions.IgnoreCase)]
    private static partial Regex Address();

    public static bool IsWebAddress(string link) =>
        Uri.TryCreate(link, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps);

    public void OnClick(Pointer pointer)
    {
        if (textMessage.LinkAt(textMessage.Node.FromWorld(pointer.Position)) is not { Length: > 0 } link) return;
        if (link.StartsWith("www.", StringComparison.OrdinalIgnoreCase)) link = "https://" + link;
        if (IsWebAddress(link)) World.Desk.Open(link);
        else textMessage.LinkClicked.Invoke(link);
    }
}

/// <summary>Is moved by one finger and made larger or smaller by two.</summary>
public sealed class PanZoom : Component, IDrag, IScroll
{
    public float zoomOutMin = 1, zoomOutMax = 8;

    public void OnDragBegin(Pointer pointer) { }

    public void OnDrag(Pointer pointer)
    {
        if (World.Pointers.FirstOrDefault(p => p.IsDown && p != pointer) is not { } other)
        {
            Node.WorldPosition += pointer.Delta;
            return;
        }
        var before = (pointer.Position - pointer.Delta - other.Position).Length();
        ZoomAction(((pointer.Position - other.Position).Length() - before) * .01f);
    }

    public void OnDragEnd(Pointer pointer) { }

    public void OnScroll(Pointer pointer, Vector2 wheel) => ZoomAction(wheel.Y * .1f);

    void ZoomAction(float increment) => Node.Zoom = Math.Clamp(Node.Scale.X + increment, zoomOutMin, zoomOutMax);
}

public static class UIRectExtension
{
    /// <summary>Where a node stands on the stage, counted from the upper left corner, with y pointing down.</summary>
    public static (float X, float Y, float Width, float Height) GetScreenRect(this Node node)
    {
        var topLeft = node.FromHere(node.Corner + new Vector2(0, node.Height));
        var bottomRight = node.FromHere(node.Corner + new Vector2(node.Width, 0));
        return (topLeft.X, World.Height - topLeft.Y, bottomRight.X - topLeft.X, topLeft.Y - bottomRight.Y);
    }
}
