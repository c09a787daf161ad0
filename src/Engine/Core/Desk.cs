namespace Kestova.Engine;

/// <summary>What the machine around the stage can do. This plain one serves tests; the desktop program brings the real one.</summary>
public class Desk
{
    public virtual string Clipboard { get; set; } = "";

    /// <summary>Puts a picture on the clipboard, ready to be pasted into a chat; says whether it is there.</summary>
    public virtual bool CopyPicture(byte[] png) => false;

    /// <summary>Does the mouse pointer show? A lesson may put a brush or a net in its place.</summary>
    public virtual bool ShowsPointer { get; set; } = true;

    public virtual bool FullScreen { get; set; }

    /// <summary>Asks for one picture file and hands its path over in a later frame; nothing is called when the person gives up.</summary>
    public virtual void PickPicture(Action<string> picked) { }

    /// <summary>Asks where to save a file and writes it there; tells whether that was done.</summary>
    public virtual void SaveFile(string name, byte[] bytes, Action<bool> done) => done(false);

    /// <summary>Opens an http or https address in the system's browser, or a folder in its file viewer.</summary>
    public virtual bool Open(string address) => false;

    /// <summary>Tells the person something while another window may be in front.</summary>
    public virtual void Notify(string title, string text) { }

    /// <summary>How much of something long is done, 0 to 1, as the window's button in the task bar shows it; nothing at 0.</summary>
    public virtual float Progress { get; set; }

    /// <summary>Puts a newer version of the program in its place, for the next start; says whether it is there. It may run on any thread.</summary>
    public virtual bool Install(string package) => false;

    /// <summary>No loudspeaker is there.</summary>
    public bool IsMute { get; set; }

    /// <summary>Opens the microphone, or throws a <see cref="MicrophoneException"/> that says what is missing.</summary>
    public virtual Microphone Listen() => throw new MicrophoneException("没有找到麦克风，请插上麦克风再试。");

    public virtual bool HasCamera => false;

    /// <summary>Opens the camera, or throws a <see cref="CameraException"/>.</summary>
    public virtual Camera OpenCamera() => throw new CameraException("There is no camera.");

    /// <summary>Gives back the memory of what is gone for good. That takes a frame or two, so it is done between two scenes, or while nothing moves.</summary>
    /// <param name="keepsStage">What is on the stage now stays ready.</param>
    public virtual void Tidy(bool keepsStage = false) { }

    public virtual void Quit() { }

    /// <summary>The window got or lost the keyboard.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>The person closes the window: the last moment to save.</summary>
    public event Action? Closing;

    protected void TellFocus(bool has) => FocusChanged?.Invoke(has);

    protected void TellClosing() => Closing?.Invoke();
}

public sealed partial class World
{
    public Desk Desk { get; set; } = new();
}
