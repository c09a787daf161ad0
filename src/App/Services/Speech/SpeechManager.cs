using System.Diagnostics;
using Kestova.Model;

namespace Kestova.App;

/// <summary>The app's one way to have a child's reading judged. Each request gets exactly one answer, and a second one has to wait for it.</summary>
public sealed partial class SpeechManager : Component, ISpeech
{
    const float Rest = 3;

    readonly Speaker speaker = new();
    Action<bool, float, string>? EvaluateCallback;
    Routine? playing, waiting;
    Delayed? tidying;
    string lastSentence = "";
    bool isIsInvoking;

    public event Action? OnAudioPlayCompleted;

    /// <summary>Longer than any sentence needs once it was spoken.</summary>
    public TimeSpan AnswerLimit { get; set; } = TimeSpan.FromSeconds(20);

    static SpeechAccount Account => AppConfig.Current.Speech;
    static WebAPISpeechEvaluator Evaluator => WebAPISpeechEvaluator.Instance;

    protected override void OnCreated()
    {
        World.Set<ISpeech>(this);
        Node.Add(new Node("recording") { With = { speaker } });
        Evaluator.SetAppId(Account.AppId);
        (Evaluator.OnScoreReceived, Evaluator.OnError, Evaluator.OnEvaluationFinished) = (OnWebAPIScore, OnWebAPIError, OnWebAPIFinished);
    }

    public static string GetAuthUrl() => Account.Address(DateTimeOffset.UtcNow);

    public void StartEvaluate(string sentence, Action<bool, float, string>? callback)
    {
        if (isIsInvoking)
        {
            Log.Warning("[IFLY] Already evaluating, ignoring new request.");
            return;
        }
        if (Account is { AppId: "" } or { ApiKey: "" } or { ApiSecret: "" } or { Host: "" })
        {
            Log.Warning("[IFLY] AppID/Key/Secret is missing!");
            callback?.Invoke(false, 0, "Credentials missing");
            return;
        }
        StopPlaying();
        (lastSentence, isIsInvoking, retryCount) = (sentence, true, 0);
        EvaluateCallback = callback;
        Evaluator.StartEvaluate(sentence, GetAuthUrl());
    }

    public void StopEvaluate()
    {
        Evaluator.StopEvaluate();
        // The ear needs room, and nothing moves while it listens.
        World.Desk.Tidy();
        waiting?.Stop();
        if (isIsInvoking) waiting = Run(WaitForAnswer());
    }

    // The service lives by the real clock, however fast or slowly the frames go.
    Steps WaitForAnswer()
    {
        var asked = Stopwatch.StartNew();
        yield return Wait.Until(() => asked.Elapsed > AnswerLimit);
        Evaluator.CancelEvaluate();
        OnWebAPIError("打分超时了，请再读一遍。");
    }

    // The request is over before its caller hears of it, so that it may begin the next one.
    bool Answer(bool success, float score, string error)
    {
        // What the ear needed is given back when the stars have come.
        tidying?.Cancel();
        tidying = After(Rest, () => World.Desk.Tidy());
        var callback = EvaluateCallback;
        var wasInvoking = isIsInvoking;
        waiting?.Stop();
        (EvaluateCallback, isIsInvoking) = (null, false);
        callback?.Invoke(success, score, error);
        return wasInvoking;
    }

    void OnWebAPIScore(float score)
    {
        Log.Info($"[IFLY-WebAPI] 收到评分: {score}");
        Answer(true, score, "");
    }

    void OnWebAPIError(string message)
    {
        Log.Info($"[IFLY-WebAPI] 错误: {message}");
        Answer(false, 0, message);
    }

    void OnWebAPIFinished()
    {
        Log.Info("[IFLY-WebAPI] 评测会话结束");
        if (isIsInvoking) Answer(false, 0, "Session ended without score");
    }

    /// <summary>What went wrong, for a parent: the service's and the machine's own words often are in English, or begin with a number.</summary>
    public static string Explain(string error)
    {
        var words = error[(error.IndexOf(':') + 1)..];
        return words.Any(c => c >= '\u4e00') ? words : "这次没能打分，请再试一次。";
    }

    // The last recording.

    public void PlayLastRecording()
    {
        StopPlaying();
        Evaluator.PlayLastRecording(speaker);
        if (speaker.IsPlaying) playing = Run(Listen());

        Steps Listen()
        {
            yield return Wait.Until(() => !speaker.IsPlaying);
            OnAudioPlayCompleted?.Invoke();
        }
    }

    public void ForgetRecording()
    {
        StopPlaying();
        speaker.Clip = null;
        Evaluator.ForgetRecording();
    }

    void StopPlaying()
    {
        playing?.Stop();
        speaker.Stop();
    }

    public void ForceResetAudioSession()
    {
        StopPlaying();
        Evaluator.CancelEvaluate();
        if (isIsInvoking) Answer(false, 0, "Session closed");
    }
}
