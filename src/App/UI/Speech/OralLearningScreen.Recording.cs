/*
 * Records the child reading the current sentence, has it judged and shows up to three stars.
 * StartRecord sets bRecording and calls User.StartEvaluate; StopRecord, called by the button or by
 * Counter when time runs out, trades bRecording for isJudging and ends the evaluation. The answer
 * clears both flags and leads through OnEvaluateFinished to UpdateScoreUI, or on failure back to
 * the start button. LoadUI redraws from these flags and clears the score, so it must run after
 * they change and before stars are shown.
 */
using System.Globalization;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

// The child speaks, and gets its stars.
partial class OralLearningScreen
{
    const float COOLDOWN_TIME = 1;
    const int LongestSeconds = 60;

    // A sentence is harder than a word.
    const float SentenceBonus = .3f;

    readonly Label recordTimeLabel = new("", 48) { Weight = 800, Wrap = false }, scoreLabel = new("", 64) { Weight = 800, Wrap = false };
    readonly Node[] starObjects = [.. Enumerable.Range(0, 3).Select(i => Pic("⭐", -140 + i * 140, 0, 130))];
    /// <summary>
    /// Steps of the score still to come. HideScoreUI cancels them, or a star would pop up after the
    /// score was put away.
    /// </summary>
    readonly List<Delayed> shows = [];
    Node startRecordButton = null!, stopRecordButton = null!, playRecordButton = null!, restartRecordButton = null!;
    Node recordBtnGroup = null!, timerGroup = null!, scoreBtnGroup = null!, listening = null!;
    Routine? counting;
    double cooldownEndTime;
    bool isJudging;

    void AddRecording()
    {
        Node.Add(recordBtnGroup = Group("recordBtnGroup", 0, -400, 640, 220,
            startRecordButton = PicButton("startRecordButton", "🎤", 0, 10, 190, StartRecord),
            stopRecordButton = RoundButton("stopRecordButton", "stop", 0, 10, 190, Color.Red, StopRecord),
            timerGroup = Pill("timerGroup", 220, 10, 180, 84, Color.White, Group("recordTimeLabel", 0, 0, 160, 80, recordTimeLabel)),
            listening = Pill("listening", 0, 10, 420, 110, Color.White, Pic("👂", -140, 0, 80), Text("正在打分……", 44, 40, 0, 270))));
        Node.Add(scoreBtnGroup = Group("scoreBtnGroup", 0, -400, 640, 220,
            Panel("stars", 60, 10, 700, 220, Color.White, Group("places", -110, 0, 0, 0, starObjects.Select(s => Place(s.Position))), Group("row", -110, 0, 0, 0, starObjects), Group("scoreLabel", 220, 0, 240, 100, scoreLabel)),
            playRecordButton = Way("playRecordButton", "speaker", "听录音", 500, Color.Blue, PlayRecordedSound),
            restartRecordButton = Way("restartRecordButton", "refresh", "再说一次", 670, Color.Orange, StartRecord)));
    }

    // Where a star is missing, its place can be seen.
    static Node Place(Vector2 at)
    {
        var place = Group("place", at.X, at.Y, 130, 130, new Picture("⭐") { Touchable = false });
        place.Opacity = .15f;
        return place;
    }

    /// <summary>
    /// At most one of the two flags is set here, since StopRecord clears bRecording before it
    /// redraws. So the child sees the start button, or the stop button with its timer, or the
    /// listening sign.
    /// </summary>
    void ShowRecording()
    {
        recordBtnGroup.Show();
        (startRecordButton.Active, stopRecordButton.Active, timerGroup.Active, listening.Active) = (!bRecording && !isJudging, bRecording, bRecording, isJudging);
    }

    public void StartRecord()
    {
        if (World.Time < cooldownEndTime)
        {
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"[IFLY] 请等待 {cooldownEndTime - World.Time:F1} 秒后再试"));
            return;
        }
        if (bRecording || isJudging) return;
        if (string.IsNullOrWhiteSpace(Current?.sentence))
        {
            UIManager.Instance.ShowToast("当前内容暂无跟读文本");
            return;
        }
        // The microphone must not hear the loudspeaker.
        StopCurrentAudio();
        bRecording = true;
        counting = Run(Counter());
        LoadUI();
        // The stop button stands where the start button was, so a double tap would otherwise end
        // the recording at once.
        SetButtonInteractable(stopRecordButton);
        // Kept for the answer, as the child may go on to another sentence while the score is
        // awaited.
        var read = Current;
        User.StartEvaluate(read.sentence, (success, score) =>
        {
            if (Destroyed) return;
            isJudging = false;
            // If the answer comes before StopRecord, this is what stops Counter.
            EndRecording();
            if (success) OnEvaluateFinished(read, score);
            else LoadUI();
        });
    }

    Steps Counter()
    {
        for (var seconds = LongestSeconds; seconds > 0; seconds--)
        {
            recordTimeLabel.Text = $"{seconds}s";
            yield return 1;
        }
        StopRecord();
    }

    public void StopRecord()
    {
        if (!bRecording) return;
        isJudging = true;
        EndRecording();
        LoadUI();
        User.StopEvaluate();
    }

    /// <summary>
    /// Runs at the stop and again at the answer, so the pause counts from the later one: stopped at
    /// 10 and judged at 12.5, the next start is possible from 13.5.
    /// </summary>
    void EndRecording()
    {
        bRecording = false;
        counting?.Stop();
        cooldownEndTime = World.Time + COOLDOWN_TIME;
        SetButtonInteractable(startRecordButton);
        SetButtonInteractable(restartRecordButton);
    }

    /// <summary>A second tap of two does nothing.</summary>
    void SetButtonInteractable(Node button)
    {
        button.Get<Button>()!.Interactable = false;
        After(COOLDOWN_TIME, () => button.Get<Button>()!.Interactable = true);
    }

    // The stars belong to the sentence that was read, whatever is shown by now.
    void OnEvaluateFinished(OralLessonData read, float score)
    {
        // Reading the last sentence saves the lesson, whatever the score; passed keeps a second
        // reading from saving it again.
        if (read == lessonData.LastOrDefault() && read.passed == 0)
        {
            User.SaveOralLearnHistory(read);
            read.passed = 1;
        }
        LoadUI();
        if (read != Current || !Node.Shown) return;
        recordBtnGroup.Hide();
        // Trim keeps a space at either end from earning the bonus. With a space inside, 3.8
        // becomes 4.1 and gets two stars instead of one.
        UpdateScoreUI(score + (read.sentence.Trim().Contains(' ') ? SentenceBonus : 0));
    }

    /// <summary>
    /// The bounds are inclusive: 4.5 gives three stars, 4 gives two, 3.5 gives one and 3.49 none.
    /// </summary>
    public static int GetStarCountFromScore(float score) => score >= 4.5f ? 3 : score >= 4 ? 2 : score >= 3.5f ? 1 : 0;

    public static string GetTextFromScore(float score) => GetStarCountFromScore(score) switch { 3 => "Perfect", 2 => "Great", 1 => "Good", _ => "Bad" };

    /// <summary>
    /// Relies on HideScoreUI having left the stars small and clear. They start after .01, .5 and 1
    /// seconds; the label comes with the last one, or at once for one star or none.
    /// </summary>
    void UpdateScoreUI(float score)
    {
        var count = GetStarCountFromScore(score);
        scoreBtnGroup.Show();
        (scoreLabel.Text, scoreLabel.Color) = (GetTextFromScore(score), count > 0 ? Color.Green : Color.Red);
        for (var i = 0; i < count; i++)
        {
            var star = starObjects[i];
            shows.Add(After(Math.Max(.01f, i * .5f), () =>
            {
                star.Show();
                star.ScaleTo(1, .5f).Ease(Ease.Back);
                star.FadeTo(1, .5f);
            }));
        }
        shows.Add(After(Math.Max(0, count - 1) * .5f, scoreLabel.Node.Show));
    }

    void HideScoreUI()
    {
        foreach (var show in shows) show.Cancel();
        shows.Clear();
        scoreBtnGroup.Hide();
        scoreLabel.Node.Hide();
        foreach (var star in starObjects) (star.Active, star.Zoom, star.Opacity) = (false, .01f, 0);
    }

    /// <summary>
    /// Also drops a clip that is still loading, so the sentence can't talk over the recording.
    /// </summary>
    void PlayRecordedSound()
    {
        StopCurrentAudio();
        User.PlayRecordedSound();
    }
}
