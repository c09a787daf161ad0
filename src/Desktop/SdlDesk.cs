/*
 * Gives the world its clipboard, pointer, file dialogs, notices, microphone, camera and cleaning
 * through SDL and the operating system. Simple requests go straight to SDL with the one window.
 * File dialogs take a longer way: Await wraps the caller's action in a handle, SDL carries it as a
 * bare number, Answer unwraps it, and world.Post brings the result back to the world. Window
 * passes its events on to Focus and Close, calls TidyAgain after its steps, and leaves its loop
 * once IsClosed is set.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>The real machine around a window.</summary>
sealed unsafe partial class SdlDesk(SDL_Window* window, World world, string folder) : Desk
{
    bool showsPointer = true;

    /// <summary>Is heard in place of the microphone.</summary>
    public float[]? Recording { private get; set; }

    public bool IsClosed { get; private set; }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override bool ShowsPointer
    {
        get => showsPointer;
        set
        {
            showsPointer = value;
            if (value) SDL_ShowCursor();
            else SDL_HideCursor();
        }
    }

    public override bool FullScreen
    {
        // Asks the window each time, so a change that the system made is seen as well as one made
        // by the setter.
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(window, value);
    }

    public override bool Open(string address)
    {
        // Only http and https pass here. Another scheme, such as mailto, falls through to the
        // folder test below.
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)) return SDL_OpenURL(uri.AbsoluteUri);
        // Uri takes only a full path here, so a relative folder is completed first.
        return Directory.Exists(address) && SDL_OpenURL(new Uri(Path.GetFullPath(address)).AbsoluteUri);
    }

    /// <summary>
    /// When the dialog is cancelled or can't be opened, picked is not called at all.
    /// </summary>
    public override void PickPicture(Action<string> picked) => SDL_ShowOpenFileDialog(&Answer, Await(path =>
    {
        if (path is not null) picked(path);
    }), window, pictures, 1, album, false);

    /// <summary>
    /// Unlike PickPicture this answers in any case: done hears false after a cancelled dialog just
    /// as after a failed write.
    /// </summary>
    public override void SaveFile(string name, byte[] bytes, Action<bool> done) =>
        SDL_ShowSaveFileDialog(&Answer, Await(path => done(path is not null && Write(path, bytes))), window, null, 0, album + name);

    static bool Write(string path, byte[] bytes)
    {
        try
        {
            File.WriteAllBytes(path, bytes);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} can't be written: {e.Message}");
            return false;
        }
    }

    public override float Progress
    {
        set
        {
            SDL_SetWindowProgressValue(window, value);
            // Zero takes the bar away; .5 shows it half full.
            SDL_SetWindowProgressState(window, value > 0 ? SDL_ProgressState.SDL_PROGRESS_STATE_NORMAL : SDL_ProgressState.SDL_PROGRESS_STATE_NONE);
        }
    }

    // The window itself shows it, too; whoever looks at another one needs more.
    public override void Notify(string title, string text)
    {
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0) return;
        SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // The words go as a list, not as one command line, so spaces and quotes in a title
            // need no escaping. Dispose lets go of the process object only; the program itself
            // runs on.
            Process.Start("notify-send", ["--app-name=Kestova英语", title, text])?.Dispose();
        }
        catch (Win32Exception)
        {
            Log.Info("This desktop has no notify-send.");
        }
    }

    public override bool Install(string package) => Versions.Install(folder, package);

    public override Microphone Listen() => Recording is null ? new SdlMicrophone() : new RecordedMicrophone(Recording);

    public override bool HasCamera => SdlCamera.All.Length > 0;

    public override Camera OpenCamera() => new SdlCamera();

    public override void Tidy(bool keepsStage = false)
    {
        if (keepsStage) World.ForgetUnseen();
        else
        {
            World.ForgetPictures();
            Sounds.Current.Forget();
        }
        litter.Collect();
    }

    readonly Litter litter = new(24 << 20);
    double nextLook = 2;

    /// <summary>Every new page leaves behind what the one before was painted with.</summary>
    public void TidyAgain()
    {
        // Window asks after every turn, but the litter is looked at no more than once in a second
        // of world time, and not before 2. A look at 2.3 puts the next one at 3.3 or later.
        if (world.Time < nextLook) return;
        nextLook = world.Time + 1;
        if (litter.IsMuch) Tidy(keepsStage: true);
    }

    public void Focus(bool has) => TellFocus(has);

    /// <summary>The last moment to save, whoever wants to go.</summary>
    public void Close()
    {
        if (IsClosed) return;
        // Set before anybody is told, so that a Quit from within TellClosing returns at once
        // instead of telling everyone again.
        IsClosed = true;
        world.MakeCurrent();
        TellClosing();
    }

    public override void Quit() => Close();

    // Where people keep their pictures. A new computer may have no such folder yet.
    static readonly string album = Album();

    static string Album()
    {
        try
        {
            // The slash at the end lets SaveFile simply append the name of the file.
            return Path.Join(Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create), "/");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    // A dialog answers on a thread of its own, perhaps minutes later.

    static readonly SDL_DialogFileFilter* pictures = PictureFilter();

    static SDL_DialogFileFilter* PictureFilter()
    {
        // SDL reads the filter while the dialog is open, long after PickPicture has returned. So
        // it lies in native memory, where the garbage collector neither moves nor frees it, and
        // one filter serves all dialogs.
        var filter = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));
        *filter = new() { name = (byte*)Marshal.StringToCoTaskMemUTF8("图片"), pattern = (byte*)Marshal.StringToCoTaskMemUTF8("png;jpg;jpeg;webp;bmp") };
        return filter;
    }

    /// <summary>
    /// The handle keeps the delegate alive while only native code knows of it. Answer casts it
    /// back, so the lambda has to remain an Action of one string.
    /// </summary>
    nint Await(Action<string?> answer) => GCHandle.ToIntPtr(GCHandle.Alloc((string? path) => world.Post(() => answer(path))));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Answer(nint waiting, byte** files, int filter)
    {
        // Freed as soon as the delegate is in hand: a handle is good for one answer only.
        var handle = GCHandle.FromIntPtr(waiting);
        var answer = (Action<string?>)handle.Target!;
        handle.Free();
        if (files == null) Log.Warning($"No file dialog can be opened: {SDL_GetError()}");
        // Some dialogs name nothing when they are cancelled, others an empty path.
        answer(files == null || Marshal.PtrToStringUTF8((nint)(*files)) is not { Length: > 0 } path ? null : path);
    }
}
