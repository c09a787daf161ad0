namespace Kestova.Engine;

/// <summary>Why nothing can be recorded, in words for the person at the machine.</summary>
public sealed class MicrophoneException(string message) : Exception(message);

/// <summary>An open microphone: one channel, 16,000 samples a second. Disposing closes it.</summary>
public abstract class Microphone : IDisposable
{
    public const int Rate = 16000;

    /// <summary>What was heard since the last call. A microphone that is gone throws a <see cref="MicrophoneException"/>.</summary>
    public abstract float[] Read();

    public virtual void Dispose() => GC.SuppressFinalize(this);
}

/// <summary>Plays a recording into the app as if somebody spoke, and then is silent.</summary>
public sealed class RecordedMicrophone(float[] recording) : Microphone
{
    readonly double start = World.Current.Time;
    int place;

    public override float[] Read()
    {
        var from = place;
        place = (int)((World.Current.Time - start) * Rate);
        var heard = new float[place - from];
        if (from < recording.Length) recording.AsSpan(from, Math.Min(heard.Length, recording.Length - from)).CopyTo(heard);
        return heard;
    }
}
