using System.Globalization;
using System.Text;

namespace Kestova.App;

// What an engine of the machine's own may say, by the names of these methods.
partial class SpeechManager
{
    const int MostRetries = 2;
    const float RetryPause = 2;

    int retryCount;

    public void OnIFLYCallbackWithScore(string text)
    {
        if (float.TryParse(text, CultureInfo.CurrentCulture, out var score))
        {
            Log.Info($"[IFLY] Correctly parsed score: {score}");
            Answer(true, score, "");
            return;
        }
        Log.Warning($"[IFLY] Failed to parse score: {text}");
        Answer(false, 0, "Parse error");
    }

    /// <summary>10407 means that the service still holds the last session: it lets go after a moment.</summary>
    public void OnIFLYErrorForIOS(string text)
    {
        if (text.Contains("10407") && retryCount < MostRetries)
        {
            Log.Warning("[IFLY] 检测到登录凭证冲突 (10407)，正在等待服务器回收资源 (2.0s)...");
            retryCount++;
            Evaluator.CancelEvaluate();
            After(RetryPause, RetryStartEvaluate);
            return;
        }
        Log.Warning($"[IFLY] Native Critical Error: {text}");
        retryCount = 0;
        Answer(false, 0, text);
    }

    public void RetryStartEvaluate()
    {
        // Somebody may have left, or begun anew, in the meantime.
        if (!isIsInvoking || retryCount == 0) return;
        Log.Info("[IFLY] 正在执行自愈式重连 (跨过服务器会话保护期)...");
        Evaluator.StartEvaluate(lastSentence, GetAuthUrl());
    }

    public void OnIFLYEvaluationFinished(string _)
    {
        Log.Info("[IFLY] Native evaluation session has completed and cleaned up.");
        if (!isIsInvoking) return;
        Answer(false, 0, "Session closed by native");
        Evaluator.CancelEvaluate();
    }

    public void OnPlaybackStarted() => Log.Info("[IFLY] Recording playback started.");
    public void OnPlaybackFinished() => Log.Info("[IFLY] Recording playback finished.");
    public void OnPlaybackStopped() => Log.Info("[IFLY] Recording playback stopped.");
    public void OnPlaybackError(string text) => Log.Warning($"[IFLY] Recording playback error: {text}");

    public void OnAudioPlayFinished(string _)
    {
        Log.Info("[IFLY] Audio play finished, notifying subscribers.");
        OnAudioPlayCompleted?.Invoke();
    }

    /// <summary>Mends text that came as UTF-8 and was read as Latin-1.</summary>
    public static string FixEncoding(string garbled) => Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(garbled));
}
