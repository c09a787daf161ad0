using System.Text.RegularExpressions;

namespace Kestova.App;

/// <summary>A sliding switch. It tells its state when the handle has arrived.</summary>
public sealed class IOSToggle : Component
{
    float onPosX, t;
    bool switching;

    public bool isOn;
    public Color onColorBg = Color.Green, offColorBg = Color.Mist.Darker();
    public Shape toggleBgImage = null!;
    public Node toggle = null!, handle = null!;
    public Button button = null!;

    /// <summary>How far the handle stays away from the track's ends. More than half the way puts "on" to the right.</summary>
    public float handleOffset;
    public float speed = 3.5f;

    public event Action<bool>? OnValueChanged;

    protected override void OnCreated()
    {
        button.Clicked.Add(Switching);
        Place();
    }

    public void SetState(bool isOn)
    {
        if (isOn != this.isOn) Switching();
    }

    public void SetStateWithoutNotify(bool isOn)
    {
        (this.isOn, switching, t) = (isOn, false, 0);
        if (Node is not null) Place();
    }

    void Place()
    {
        onPosX = handleOffset + (handle.Width - toggle.Width) / 2;
        toggleBgImage.Color = isOn ? onColorBg : offColorBg;
        handle.Position = new(isOn ? onPosX : -onPosX, 0);
    }

    public void Switching()
    {
        // Turned back on its way, it goes on from where it is.
        if (switching) t = 1 - t;
        (isOn, switching) = (!isOn, true);
    }

    /// <summary>Goes on a step and shows a node as much as the switch has come.</summary>
    public Node Transparency(Node alphaObj, float startAlpha, float endAlpha)
    {
        alphaObj.Opacity = startAlpha + (endAlpha - startAlpha) * Advance();
        return alphaObj;
    }

    float Advance() => Math.Clamp(t += speed * (float)World.Tick, 0, 1);

    protected override void OnFrame()
    {
        if (!switching) return;
        var (from, to) = isOn ? (offColorBg, onColorBg) : (onColorBg, offColorBg);
        toggleBgImage.Color = from.Mix(to, Advance());
        handle.Position = new((isOn ? onPosX : -onPosX) * (2 * Advance() - 1), 0);
        if (t > 1) Arrive();
    }

    // Whoever leaves at once has chosen all the same.
    protected override void OnHidden()
    {
        if (switching) Arrive();
    }

    void Arrive()
    {
        SetStateWithoutNotify(isOn);
        OnValueChanged?.Invoke(isOn);
    }
}

/// <summary>Gives a toggle's text another colour while it is on, also when it was turned silently.</summary>
public sealed class ToggleTwoStateColorText : Component
{
    public Label coloredTxt = null!;
    public Toggle toggle = null!;
    public Color normalColor = Color.SoftInk, selectedColor = Color.Ink;

    protected override void OnShown() => ReloadUI(toggle);

    protected override void OnFrame() => ReloadUI(toggle);

    public void ReloadUI(Toggle toggle) => coloredTxt.Color = toggle.IsOn ? selectedColor : normalColor;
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

/// <summary>Turns a node clockwise for ever: its own unless another one is named.</summary>
public sealed class RotateObject : Component
{
    public Node? rectComponent;
    public float rotateSpeed = 500;

    protected override void OnCreated() => rectComponent ??= Node;

    protected override void OnFrame() => rectComponent!.Angle = (rectComponent.Angle - rotateSpeed * (float)World.Tick) % 360;
}

/// <summary>Makes the links and web addresses of a label work: its node's own unless another one is named. Addresses open in the system's browser; any other link is told to the label's listeners.</summary>
public sealed partial class TextProClick : Component, IClick
{
    public Label textMessage = null!;

    protected override void OnCreated() => textMessage ??= Node.Get<Label>()!;

    protected override void OnStart() => CheckLinks();

    /// <summary>Turns web addresses into links; those inside a tag or a link stay as they are.</summary>
    public void CheckLinks() => textMessage.Text = Address().Replace(textMessage.Text, match => match.Value[0] == '<' ? match.Value : ShortLink(match.Value));

    public static string ShortLink(string link)
    {
        var shown = link.Length > 28 ? $"{link[..9]}...{link[^16..]}" : link;
        return $"<#7f7fe5><u><link=\"{link}\">{shown}</link></u></color>";
    }

    [GeneratedRegex(@"<link=.*?</link>|<[^<>]*>|(https?://|www\.)[a-z0-9.\-/:]+\.[a-z0-9?;~&#=\-_./]{2,}(?<!\.)", RegexOptions.IgnoreCase | RegexOptions.Singleline)]
    private static partial Regex Address();

    public static bool IsWebAddress(string link) =>
        Uri.TryCreate(link, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps);

    public void OnClick(Pointer pointer)
    {
        if (textMessage.LinkAt(textMessage.Node.FromWorld(pointer.Position)) is not { Length: > 0 } link) return;
        if (link.StartsWith("www.", StringComparison.OrdinalIgnoreCase)) link = "https://" + link;
        if (IsWebAddress(link))
        {
            Log.Info($"Open link {link}");
            World.Desk.Open(link);
        }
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

    public void ZoomAction(float increment) => Node.Zoom = Math.Clamp(Node.Scale.X + increment, zoomOutMin, zoomOutMax);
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
