/*
 * Records one channel of float samples from the default microphone through an SDL stream. The
 * constructor either leaves a running stream or throws a MicrophoneException with words for the
 * person; after that the owner calls Read again and again for what has come in since, and Dispose
 * at the end.
 */
using SDL;
using static SDL.SDL3;

namespace Kestova.Desktop;

/// <summary>The machine's own microphone, whichever the person has chosen in the system's settings.</summary>
sealed unsafe class SdlMicrophone : Microphone
{
    SDL_AudioStream* stream;

    public SdlMicrophone()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !IsThere()) throw new MicrophoneException("没有找到麦克风，请插上麦克风再试。");
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 1, freq = Rate };
        // SDL opens the device paused, so it has to be resumed below. Without a callback the
        // samples wait in the stream for Read.
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_RECORDING, &format, null, 0);
        if (stream != null && SDL_ResumeAudioStreamDevice(stream)) return;
        // Logged before Dispose, whose SDL calls could replace the error.
        Log.Info($"No microphone: {SDL_GetError()}");
        Dispose();
        throw new MicrophoneException("麦克风打不开，请检查它有没有插好，系统设置里是否允许使用。");
    }

    static bool IsThere()
    {
        var count = 0;
        // Only the count matters; the list itself belongs to the caller and is freed at once.
        SDL_free(SDL_GetAudioRecordingDevices(&count));
        return count > 0;
    }

    public override float[] Read()
    {
        if (!IsThere()) throw new MicrophoneException("麦克风断开了，请插好后再试。");
        // SDL counts in bytes and gives -1 on failure, which becomes an empty array. 4096 bytes
        // make 1024 samples.
        var heard = new float[Math.Max(0, SDL_GetAudioStreamAvailable(stream)) / sizeof(float)];
        fixed (float* start = heard)
            if (heard.Length > 0) SDL_GetAudioStreamData(stream, (nint)start, heard.Length * sizeof(float));
        return heard;
    }

    public override void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
    }
}
