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

    /// <summary>Ends recording and playback at once.</summary>
    void ForceResetAudioSession();

    private sealed class NoSpeech : ISpeech
    {
        public void StartEvaluate(string sentence, Action<bool, float, string> callback) => callback(false, 0, "语音评测暂不可用");
        public void StopEvaluate() { }
        public void PlayLastRecording() { }
        public void ForceResetAudioSession() { }
    }
}

/// <summary>Shows a check-in card to friends.</summary>
public interface ISharing
{
    static ISharing Current => World.Current.The<ISharing>() ?? new NoSharing();

    bool IsAvailable { get; }

    /// <summary>The family has agreed to the terms of sharing.</summary>
    void SubmitPolicyGrantRule();

    /// <summary>To all friends (moments) or into one chat; success only when it was really shared.</summary>
    void OnShareWechat(bool moment, string title, string text, string imagePath, Action<bool, string> callback);

    /// <summary>Opens the shop for points.</summary>
    void openMiniProgram();

    private sealed class NoSharing : ISharing
    {
        public bool IsAvailable => false;
        public void SubmitPolicyGrantRule() { }
        public void OnShareWechat(bool moment, string title, string text, string imagePath, Action<bool, string> callback) => callback(false, MESSAGES.Building);
        public void openMiniProgram() { }
    }
}

/// <summary>Reminds the family to learn.</summary>
public interface IReminders
{
    static IReminders Current => World.Current.The<IReminders>() ?? new NoReminders();

    void RequestNotificationPermission();

    /// <summary>Reminds every day, or no longer.</summary>
    void SetDaily(bool isOn);

    void SkipToday();

    private sealed class NoReminders : IReminders
    {
        public void RequestNotificationPermission() { }
        public void SetDaily(bool isOn) { }
        public void SkipToday() { }
    }
}
