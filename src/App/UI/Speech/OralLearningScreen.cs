/*
 * Runs a lesson as a list of sentences with one current index. Initialize resets the state and
 * asks User for the sentences; their arrival calls LoadContent, which redraws, stops the old sound
 * and fetches the new clip. When a clip ends, EndAudioPlaying moves on if bAutoPlay is set, and
 * GoTo leads back to LoadContent. Subclasses supply the view through AddContent and may change how
 * GoTo turns to a sentence. bRecording, set by the recording half of the class, blocks moving,
 * repeating and leaving.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Plays a practice lesson sentence by sentence: see it, hear it, say it, get up to three stars for it.</summary>
public abstract partial class OralLearningScreen : IScreen
{
    readonly Speaker audioSource = new();
    Node repeatButton = null!, autoButton = null!, nonAutoButton = null!, prevPartButton = null!;
    Routine? waiting;
    /// <summary>
    /// Number of the latest sound request. A clip plays only if its own number is still the latest
    /// when it arrives.
    /// </summary>
    int asked;

    protected Node nextPartButton = null!;
    protected bool bAutoPlay, bRecording;
    protected List<OralLessonData> lessonData = [];
    protected int currentPartIndex;

    /// <summary>
    /// Null while the list is empty, as it is from Initialize until the sentences arrive.
    /// </summary>
    protected OralLessonData? Current => lessonData.ElementAtOrDefault(currentPartIndex);
    protected bool IsLast => currentPartIndex + 1 >= lessonData.Count;

    protected override void OnCreated()
    {
        Node.Add(new Node("audioSource") { With = { audioSource } });
        Node.Add(Ui.BackButton(Back));
        AddContent();
        Node.Add(prevPartButton = RoundButton("prevPartButton", "left", -720, 70, 130, Color.Blue, PreviousContent));
        Node.Add(nextPartButton = RoundButton("nextPartButton", "right", 720, 70, 130, Color.Green, NextContent));
        Node.Add(Group("playBtnGroup", -620, -400, 480, 200,
            repeatButton = Way("repeatButton", "speaker", "再听一遍", -110, Color.Blue, RepeatContent),
            autoButton = Way("autoButton", "next", "自动播放", 110, Color.Blue, () => SetAuto(true)),
            nonAutoButton = Way("nonAutoButton", "pause", "手动播放", 110, Color.Orange, () => SetAuto(false))));
        AddRecording();
    }

    static Node Way(string name, string icon, string caption, float x, Color color, Action clicked)
    {
        var button = RoundButton(name, icon, x, 20, 120, color, clicked);
        button.Add(Text(caption, 32, 0, -88, 220));
        return button;
    }

    /// <summary>Puts down what shows the sentence.</summary>
    protected abstract void AddContent();

    public override void Initialize()
    {
        (bAutoPlay, bRecording, isJudging, currentPartIndex, lessonData) = (false, false, false, 0, []);
        LoadUI();
        // Removing first keeps the handler subscribed once even if Initialize runs twice without
        // OnHidden between.
        ISpeech.Current.OnAudioPlayCompleted -= EndAudioPlaying;
        ISpeech.Current.OnAudioPlayCompleted += EndAudioPlaying;
        LoadOralBaseLessonData();
    }

    protected override void OnHidden()
    {
        ISpeech.Current.OnAudioPlayCompleted -= EndAudioPlaying;
        StopCurrentAudio();
        // Else the next practice would wait for stars that nobody wants any more.
        if (bRecording || isJudging) ISpeech.Current.ForceResetAudioSession();
        // Works from lessonData, which still holds this lesson because only the next Initialize
        // empties it.
        DownloadManager.instance.ClearCachedTextureReferences(lessonData.Select(l => l.img_file));
    }

    void LoadOralBaseLessonData()
    {
        var lesson = User.GetSelectedOralLessonData();
        User.GetOralLessonData((success, sentences) =>
        {
            // An answer is dropped if the screen has gone or another lesson was chosen since the
            // request.
            if (!success || Destroyed || !Node.Shown || lesson != User.GetSelectedOralLessonData()) return;
            lessonData = sentences;
            if (sentences.Count == 0) UIManager.Instance.ShowToast(MESSAGES.Building);
            else LoadContent();
        });
    }

    /// <summary>Shows the sentence and says it.</summary>
    protected virtual void LoadContent()
    {
        LoadUI();
        UpdateButtonState();
        StopCurrentAudio();
        // Must follow StopCurrentAudio, which raises the number too. From 4, the stop makes it 5
        // and this request is 6; the next stop makes it 7, and clip 6 stays silent.
        var mine = ++asked;
        if (Current is { } item) DownloadManager.instance.GetAudioClip(item.audio_file, (success, _, clip) =>
        {
            // Whoever speaks, or has gone on, doesn't want to hear it any more.
            if (!success || Destroyed || !Node.Shown || mine != asked || bRecording) return;
            audioSource.Clip = clip;
            audioSource.Play();
            waiting = Run(WaitForAudioEnd());
        });
    }

    /// <summary>
    /// Of three sentences, the first offers only next, the second both ways and the third only
    /// back.
    /// </summary>
    protected virtual void UpdateButtonState() => (prevPartButton.Active, nextPartButton.Active) = (currentPartIndex > 0, !IsLast);

    /// <summary>
    /// Clears any score as well, so even switching automatic play takes the stars away.
    /// </summary>
    void LoadUI()
    {
        (autoButton.Active, nonAutoButton.Active) = (!bAutoPlay, bAutoPlay);
        ShowRecording();
        HideScoreUI();
    }

    // While a child speaks, everything else waits.
    protected bool IsFree()
    {
        // Asking has an effect, the toast, so ask only when the child wants to do something.
        // Waiting for a score doesn't block.
        if (bRecording) UIManager.Instance.ShowToast(MESSAGES.Recording);
        return !bRecording;
    }

    /// <summary>
    /// Doesn't check the index; NextContent and PreviousContent keep it within the list.
    /// </summary>
    protected virtual void GoTo(int index)
    {
        currentPartIndex = index;
        LoadContent();
    }

    public void NextContent()
    {
        if (IsFree() && !IsLast) GoTo(currentPartIndex + 1);
    }

    public void PreviousContent()
    {
        if (IsFree() && currentPartIndex > 0) GoTo(currentPartIndex - 1);
    }

    public void RepeatContent()
    {
        if (IsFree()) LoadContent();
    }

    public override void Back()
    {
        if (IsFree()) base.Back();
    }

    void SetAuto(bool auto)
    {
        if (!IsFree()) return;
        bAutoPlay = auto;
        LoadUI();
        // A sentence already playing goes on, and its end leads to the next. In silence the
        // current one is said first to get things going.
        if (auto && !audioSource.IsPlaying) RepeatContent();
    }

    Steps WaitForAudioEnd()
    {
        yield return Wait.Until(() => !audioSource.IsPlaying);
        EndAudioPlaying();
    }

    /// <summary>
    /// Reached from WaitForAudioEnd and from the ISpeech event. After the last sentence automatic
    /// play turns itself off instead of starting over.
    /// </summary>
    void EndAudioPlaying()
    {
        if (bRecording || !bAutoPlay) return;
        if (!IsLast) NextContent();
        else SetAuto(false);
    }

    void StopCurrentAudio()
    {
        asked++;
        // The waiter goes before the sound, or it would take the silence for the end of the
        // sentence and move on in automatic play.
        waiting?.Stop();
        audioSource.Stop();
    }
}
