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
    readonly Painting painting = new();
    SDL_Surface* converted;

    public override void Draw(World world)
    {
        var shown = SDL_GetWindowSurface(Window);
        if (shown == null) return;
        var sheet = shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 ? shown : Converted(shown->w, shown->h);
        using var picture = new SKBitmap();
        picture.InstallPixels(Painting.Info(sheet->w, sheet->h), sheet->pixels, sheet->pitch);
        painting.Draw(world, picture);
        if (sheet != shown) SDL_BlitSurface(sheet, null, shown, null);
        SDL_UpdateWindowSurface(Window);
    }

    // For the few windows that have other pixels.
    SDL_Surface* Converted(int width, int height)
    {
        if (converted != null && (converted->w, converted->h) == (width, height)) return converted;
        SDL_DestroySurface(converted);
        return converted = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
    }

    public override void Dispose()
    {
        painting.Dispose();
        SDL_DestroySurface(converted);
        base.Dispose();
    }
}
