/*
 * Records one chosen word, has the speech service judge it and shows score, comment or error. The
 * flag isRecording and the time cooldownEndTime decide what the buttons do: StartRecording sets
 * the flag, and only the service's answer clears it and starts the pause. Words can't be changed
 * in between, so the word on show is the one being judged. OnFrame only dims the buttons by the
 * same two values; the methods check them again for themselves.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>For whoever works on the ear: says how well one of ten words was spoken. "./play --ear" opens it.</summary>
public sealed class EarTestPanel : Component
{
    /// <summary>
    /// In the unit of World.Time, counted from the service's answer and not from the start of the
    /// recording.
    /// </summary>
    const float COOLDOWN_TIME = 2;

    static readonly (string Word, Sprite Picture)[] testWords =
        [("eye", "👁️"), ("ear", "👂"), ("hair", "💇"), ("hand", "✋"), ("foot", "🦶"), ("head", "🗣️"), ("book", "📖"), ("apple", "🍎"), ("hello", "👋"), ("world", "🌍")];

    readonly Label word = new("", 90) { Weight = 800 }, scoreText = new("", 90) { Weight = 800 }, resultText = new("请选择单词并点击开始录音", 42), errorText = new("", 36) { Color = Color.Red };
    Node start = null!, stop = null!;
    int currentWordIndex;
    double cooldownEndTime;
    bool isRecording;

    public static Node Build() => Scenery.Behind(new Node { With = { new Node("SpeechTestPanel") { With = { new EarTestPanel() } }.Fill() } }.Fill());

    protected override void OnCreated()
    {
        Node.Add(Panel("words", 0, 290, 1700, 420, Color.White, [new Grid { Cell = new(310, 150), Spacing = new(20, 30), Columns = 5, Padding = new(0, 45) },
            .. testWords.Select((w, i) => TextButton(w.Word, w.Word, 0, 0, 310, 150, Color.Blue, () => SelectWord(i), w.Picture))]));
        Node.Add(Panel("result", 0, -60, 1700, 230, Color.White,
            Group("word", -560, 0, 480, 200, word), Group("score", -120, 0, 360, 200, scoreText),
            Group("message", 420, 40, 760, 110, resultText), Group("error", 420, -60, 760, 90, errorText)));
        Node.Add(start = TextButton("start", "开始录音", -520, -330, 460, 130, Color.Green, StartRecording, "🎤"));
        Node.Add(stop = TextButton("stop", "停止录音", 0, -330, 460, 130, Color.Orange, StopRecording, "✋"));
        Node.Add(TextButton("play", "播放录音", 520, -330, 460, 130, Color.Blue, PlayRecording, "🔊"));
        // Index 1 is "ear", so a recording can start without a choice.
        SelectWord(1);
    }

    protected override void OnFrame()
    {
        // Read anew in each frame, so the button brightens by itself when the pause is over.
        start.Opacity = isRecording || World.Time < cooldownEndTime ? .4f : 1;
        stop.Opacity = isRecording ? 1 : .4f;
    }

    public void SelectWord(int index)
    {
        if (isRecording) return;
        currentWordIndex = index;
        word.Text = testWords[index].Word;
        Tell("", $"已准备好，点击开始测试: {testWords[index].Word}", "");
    }

    /// <summary>
    /// Sets the three texts together, so a score never stays beside a later error.
    /// </summary>
    void Tell(string score, string result, string error) => (scoreText.Text, resultText.Text, errorText.Text) = (score, result, error);

    public void StartRecording()
    {
        if (isRecording || World.Time < cooldownEndTime) return;
        // Set before the call, so that an answer given at once would still find it set and clear
        // it.
        isRecording = true;
        Tell("", "正在录制并评测中...", "");
        ISpeech.Current.StartEvaluate(testWords[currentWordIndex].Word, (success, score, error) =>
        {
            // Cleared after success and failure alike, or no further recording could start.
            isRecording = false;
            cooldownEndTime = World.Time + COOLDOWN_TIME;
            // The service counts to five.
            if (success) ShowScore(score * 20);
            else Tell("", "", $"错误: {error}");
        });
    }

    void ShowScore(float score)
    {
        // Works on the scale to 100: a service score of 4.2 arrives as 84, which is green and
        // earns the second-best comment. The bounds belong to the better grade, so exactly 60 is
        // yellow.
        scoreText.Color = score >= 80 ? Color.Green : score >= 60 ? Color.Yellow.Darker() : Color.Red;
        // The invariant culture keeps a point as the decimal sign whatever the system's language:
        // "84.0".
        Tell(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{score:F1}"), GetComment(score), "");
    }

    public static string GetComment(float s) => s >= 90 ? "完美的一击！" : s >= 80 ? "非常出色！" : s >= 60 ? "还可以更好！" : "需要多多练习。";

    public void StopRecording()
    {
        // Only asks the service to stop. The flag stays set until the answer comes, so a second
        // start has to wait for it.
        if (isRecording) ISpeech.Current.StopEvaluate();
    }

    public void PlayRecording() => ISpeech.Current.PlayLastRecording();
}
