using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>The machine's camera; of several the one that looks at whoever sits there.</summary>
sealed unsafe class SdlCamera : Camera
{
    // Enough for a face on a card.
    const int Least = 480;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(3);

    readonly Stopwatch silence = new();
    readonly SDL_CameraID id;
    SDL_Camera* camera;

    /// <summary>The one that was pulled out last. SDL itself would go on with pictures of nothing.</summary>
    public static SDL_CameraID Unplugged { private get; set; }

    public SdlCamera()
    {
        if (All is not [_, ..] all) throw new CameraException("There is no camera.");
        id = all.OrderByDescending(c => SDL_GetCameraPosition(c) == SDL_CameraPosition.SDL_CAMERA_POSITION_FRONT_FACING).First();
        var wanted = Smallest(id);
        camera = SDL_OpenCamera(id, &wanted);
        if (camera == null) throw new CameraException($"The camera can't be opened: {SDL_GetError()}");
    }

    public static SDL_CameraID[] All
    {
        get
        {
            if (SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA)) return [];
            var count = 0;
            var found = SDL_GetCameras(&count);
            var all = new Span<SDL_CameraID>(found, count).ToArray();
            SDL_free(found);
            return all;
        }
    }

    // The largest comes first. Only the colours are translated: a size that isn't the camera's own would pull faces.
    static SDL_CameraSpec Smallest(SDL_CameraID id)
    {
        var count = 0;
        var found = SDL_GetCameraSupportedFormats(id, &count);
        var wanted = count > 0 ? *found[0] : new() { width = 640, height = Least };
        for (var i = 1; i < count; i++)
            if (found[i]->height >= Least && found[i]->height < wanted.height) wanted = *found[i];
        SDL_free(found);
        (wanted.format, wanted.colorspace) = (SDL_PIXELFORMAT_RGBA32, SDL_Colorspace.SDL_COLORSPACE_SRGB);
        return wanted;
    }

    public override SKImage? Look()
    {
        var leave = SDL_GetCameraPermissionState(camera);
        if (leave == SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_DENIED) throw new CameraException("The camera may not be used.");
        // The person may take any time to answer.
        if (leave == SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_PENDING) return null;
        silence.Start();
        if (Unplugged == id || silence.Elapsed > patience) throw new CameraException("The camera is gone.");
        var frame = SDL_AcquireCameraFrame(camera, null);
        if (frame == null) return null;
        silence.Restart();
        var picture = SKImage.FromPixelCopy(new SKImageInfo(frame->w, frame->h, SKColorType.Rgb888x, SKAlphaType.Opaque), frame->pixels, frame->pitch);
        SDL_ReleaseCameraFrame(camera, frame);
        return picture;
    }

    // One that was pulled out can keep whoever closes it waiting for ever.
    static Task closing = Task.CompletedTask;

    public static bool AreAllClosed => closing.Wait(TimeSpan.FromSeconds(1));

    public override void Dispose()
    {
        var open = (nint)camera;
        camera = null;
        if (open != 0) closing = Task.WhenAll(closing, Task.Run(() => SDL_CloseCamera((SDL_Camera*)open)));
    }
}
