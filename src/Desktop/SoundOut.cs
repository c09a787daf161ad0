/*
 * Plays the mixer's sound on the default loudspeakers. SDL calls Fill whenever it wants more, and
 * Fill finds the mixer through a handle that SDL carries as a number. If no device opens, the
 * object still exists but IsMute is true, and Window then drops the mixer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>Sends what the mixer mixes to the loudspeakers. Without any all goes on in silence.</summary>
sealed unsafe class SoundOut : IDisposable
{
    readonly SDL_AudioStream* stream;
    /// <summary>
    /// Keeps the mixer alive and findable for Fill; it must outlive the stream.
    /// </summary>
    readonly GCHandle mixer;

    public SoundOut(Mixer mixer)
    {
        this.mixer = GCHandle.Alloc(mixer);
        // Has to come before SDL starts its audio, since ALSA may complain as soon as it is asked
        // for devices.
        if (OperatingSystem.IsLinux()) HushAlsa();
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(this.mixer));
        if (stream == null) Log.Info($"No sound: {SDL_GetError()}");
        else SDL_ResumeAudioStreamDevice(stream);
    }

    // On a machine without a sound card ALSA would print ten lines of its own.
    static void HushAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var alsa) && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Hush);
    }

    /// <summary>
    /// ALSA passes arguments, but with cdecl the caller clears them away, so none need be declared.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hush() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint mixer, SDL_AudioStream* stream, int wanted, int total)
    {
        var from = (Mixer)GCHandle.FromIntPtr(mixer).Target!;
        // Goes out in whole blocks of 1024 floats, 4096 bytes. If 5000 bytes are wanted, two
        // blocks are sent and the stream keeps the rest for later.
        Span<float> part = stackalloc float[1024];
        fixed (float* start = part)
            for (; wanted > 0; wanted -= part.Length * sizeof(float))
            {
                from.Read(part);
                SDL_PutAudioStreamData(stream, (nint)start, part.Length * sizeof(float));
            }
    }

    public bool IsMute => stream == null;

    public void Dispose()
    {
        // The stream goes first: while it lives, Fill may still look up the handle.
        if (stream != null) SDL_DestroyAudioStream(stream);
        mixer.Free();
    }
}
