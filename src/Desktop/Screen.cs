using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>The surface of a window, drawn anew as a whole each time.</summary>
abstract unsafe class Screen : IDisposable
{
    protected SDL_Window* Window { get; private init; }

    /// <summary>Is there a graphics card? Linux also offers an OpenGL that only imitates one, at five times the work of plain drawing.</summary>
    public static bool HasCard => !OperatingSystem.IsLinux() || Path.Exists("/dev/dri") || Path.Exists("/dev/nvidia0") || Path.Exists("/dev/dxg");

    /// <summary>Opens a window that OpenGL draws; or one that the processors draw, where that is wanted or OpenGL fails.</summary>
    public static Screen Open(string title, int width, int height, SDL_WindowFlags flags, bool openGl)
    {
        if (openGl)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
            var window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window != null)
            {
                if (CardScreen.Context(window) is { } context) return new CardScreen(context) { Window = window };
                SDL_DestroyWindow(window);
            }
            Log.Info("There is no OpenGL here, so the processors draw.");
        }
        var plain = SDL_CreateWindow(title, width, height, flags);
        if (plain == null) throw new Trouble($"No window can be opened: {SDL_GetError()}");
        return new PlainScreen { Window = plain };
    }

    public SDL_Window* Handle => Window;

    /// <summary>Its true pixels, more than its units on a dense display.</summary>
    public (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Window, &width, &height);
            return (Math.Max(1, width), Math.Max(1, height));
        }
    }

    public abstract void Draw(World world);

    public virtual void Dispose() => SDL_DestroyWindow(Window);
}

sealed unsafe class CardScreen(GRContext context) : Screen
{
    const uint Rgba8 = 0x8058;

    SKSurface? surface;
    (int, int) size;

    public static GRContext? Context(SDL_Window* window)
    {
        if (SDL_GL_CreateContext(window) == null) return null;
        SDL_GL_SetSwapInterval(1);
        // The quick way finds X11's functions only; SDL knows those of every other system.
        using var functions = GRGlInterface.Create() ?? GRGlInterface.Create(name => SDL_GL_GetProcAddress(name));
        return functions is null ? null : GRContext.CreateGl(functions);
    }

    public override void Draw(World world)
    {
        var (width, height) = Pixels;
        if (surface is null || size != (width, height))
        {
            surface?.Dispose();
            using var target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
            size = (width, height);
        }
        world.Draw(surface.Canvas, width, height);
        context.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        context.Dispose();
        base.Dispose();
    }
}

sealed unsafe class PlainScreen : Screen
{
    static readonly int strips = Math.Clamp(Environment.ProcessorCount, 1, 8);

    SDL_Surface* sheet;

    public override void Draw(World world)
    {
        var (width, height) = Pixels;
        if (sheet == null || sheet->w != width || sheet->h != height)
        {
            SDL_DestroySurface(sheet);
            sheet = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        }
        using var recorder = new SKPictureRecorder();
        world.Draw(recorder.BeginRecording(new SKRect(0, 0, width, height)), width, height);
        using var picture = recorder.EndRecording();
        // All processors share the work, each on a strip of its own.
        var strip = (height + strips - 1) / strips;
        Parallel.For(0, strips, i => Draw(picture, width, i * strip, Math.Min(strip, height - i * strip)));
        SDL_BlitSurface(sheet, null, SDL_GetWindowSurface(Window), null);
        SDL_UpdateWindowSurface(Window);
    }

    void Draw(SKPicture picture, int width, int top, int height)
    {
        if (height <= 0) return;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), sheet->pixels + top * sheet->pitch, sheet->pitch);
        surface.Canvas.Translate(0, -top);
        surface.Canvas.DrawPicture(picture);
    }

    public override void Dispose()
    {
        SDL_DestroySurface(sheet);
        base.Dispose();
    }
}
