namespace Kestova.App;

/// <summary>Scores what a child reads aloud.</summary>
public interface ISpeech
{
    /// <summary>The one on this stage; where there is none, every call says so.</summary>
    static ISpeech Current => World.Current.The<ISpeech>() ?? new NoSpeech();

    /// <summary>Listens until <see cref="StopEvaluate"/>, then hands over success, a score and what went wrong.</summary>
    void StartEvaluate(string sentence, Action<bool, float, string> callback);

    void StopEvaluate();

    void PlayLastRecording();

    /// <summary>Leaves nothing of what a child has said, neither here nor in a file.</summary>
    void ForgetRecording() { }

    /// <summary>The last recording has been played to its end.</summary>
    event Action? OnAudioPlayCompleted;

    /// <summary>Ends recording and playback at once.</summary>
    void ForceResetAudioSession();

    private sealed class NoSpeech : ISpeech
    {
        public void StartEvaluate(string sentence, Action<bool, float, string> callback) => callback(false, 0, "跟读打分暂时不能用");
        public event Action? OnAudioPlayCompleted { add { } remove { } }
        public void StopEvaluate() { }
        public void PlayLastRecording() { }
        public void ForceResetAudioSession() { }
    }
}
