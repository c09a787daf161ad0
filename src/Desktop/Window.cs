using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>A native window in which a world runs: sixty steps a second, drawn only when something looks different.</summary>
sealed unsafe partial class Window : IDisposable
{
    // After a long pause the world goes on from where it was instead of racing to catch up.
    const int MostStepsAtOnce = 5;

    readonly World world;
    readonly Screen screen;
    readonly SdlDesk desk;
    SoundOut? sound;
    long last = Stopwatch.GetTimestamp(), drawn = -1;
    double owed = World.Tick;
    bool hidden;
    int unseen;

    public Window(World world, Options options)
    {
        this.world = world;
        SDL_SetHint(SDL_HINT_APP_NAME, "Kestova英语"u8);
        SDL_SetHint(SDL_HINT_APP_ID, "kestova"u8);
        // What the processor has drawn goes straight to the screen.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        // Else Windows only lets its button in the task bar blink.
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1"u8);
        // Else SDL looks for Wayland first, even where only X11 runs, and says so.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new Trouble($"Kestova needs a screen, and none was found ({SDL_GetError()}). Start it on a desktop, or under \"xvfb-run\".");
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (options.FullScreen) flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var (width, height) = OnDisplay(options.Width, options.Height);
        screen = Screen.Open("Kestova英语", width, height, flags, options.OpenGl ?? Screen.HasCard);
        SDL_SetWindowMinimumSize(screen.Handle, 480, 270);
        SDL_DisableScreenSaver();
        world.Desk = desk = new SdlDesk(screen.Handle, world, options.Data) { Recording = EarTrial.Recording(options.Microphone)?.ToSamples(Microphone.Rate) };
    }

    // As large as wanted, or as a small or upright display allows. Some systems count in pixels, and dense displays have many.
    static (int, int) OnDisplay(int width, int height)
    {
        SDL_Rect room;
        var display = SDL_GetPrimaryDisplay();
        if (!SDL_GetDisplayUsableBounds(display, &room)) return (width, height);
        var scale = Math.Min(SDL_GetDisplayContentScale(display), Math.Min((float)room.w / width, (float)room.h / height));
        return ((int)(width * scale), (int)(height * scale));
    }

    public string DrawnBy => screen is CardScreen ? "OpenGL" : "the processors";

    /// <summary>Shows itself before all other windows.</summary>
    public void ComeForward()
    {
        if ((SDL_GetWindowFlags(screen.Handle) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0) SDL_RestoreWindow(screen.Handle);
        SDL_RaiseWindow(screen.Handle);
    }

    public void Run()
    {
        while (!desk.IsClosed) Turn();
    }

    /// <summary>Waits for the next step, or hears what the person does meanwhile.</summary>
    public void Turn()
    {
        Listen();
        var now = Stopwatch.GetTimestamp();
        owed = Math.Min(owed + Stopwatch.GetElapsedTime(last, now).TotalSeconds, MostStepsAtOnce * World.Tick);
        last = now;
        for (; owed >= World.Tick; owed -= World.Tick) world.Step();
        if (drawn != world.Changes && !hidden) Draw();
        desk.TidyAgain();
    }

    /// <summary>Shows now and then how far the world has come, while somebody else steps it.</summary>
    public void LookOn()
    {
        if (++unseen < 20) return;
        unseen = 0;
        SDL_Event e;
        while (SDL_PollEvent(&e)) Hear(e);
        if (desk.IsClosed) throw new Trouble("The window was closed before the end.");
        desk.TidyAgain();
        if (drawn == world.Changes) return;
        drawn = world.Changes;
        screen.Draw(world);
    }

    /// <summary>One step and its picture, without a pause.</summary>
    public void StepAndDraw()
    {
        world.Step();
        Draw();
    }

    void Draw()
    {
        drawn = world.Changes;
        screen.Draw(world);
        FollowFocus();
        if (sound is null) Furnish();
    }

    void OpenSound()
    {
        sound?.Dispose();
        sound = new SoundOut(world.Mixer ??= new Mixer());
        desk.IsMute = sound.IsMute;
        // What nobody fetches would pile up.
        if (desk.IsMute) world.Mixer = null;
    }

    // What may wait until the first picture is on the screen.
    void Furnish()
    {
        OpenSound();
        using var icon = SKBitmap.Decode(((Sprite)"🦁").Png());
        if (icon is null) return;
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(screen.Handle, surface);
        SDL_DestroySurface(surface);
    }

    void Listen()
    {
        SDL_Event e;
        var wait = (int)Math.Ceiling((World.Tick - owed) * 1000);
        if (wait > 0 ? !SDL_WaitEventTimeout(&e, wait) : !SDL_PollEvent(&e)) return;
        do Hear(e);
        while (SDL_PollEvent(&e));
    }

    public void Dispose()
    {
        sound?.Dispose();
        screen.Dispose();
        if (SdlCamera.AreAllClosed) SDL_Quit();
    }
}
