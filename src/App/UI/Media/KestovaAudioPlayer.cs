using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Plays one story after the other, or one again and again. A story is fetched whole before it begins.</summary>
public sealed class KestovaAudioPlayer : Component
{
    const float Patience = 120;

    readonly Label titleLabel = new("", 56), timeLabel1 = new("0:00", 36), timeLabel2 = new("0:00", 36), loading = new("", 36) { Color = Color.SoftInk };
    readonly Picture cover = new() { Touchable = false };
    readonly Slider timeSlider = new();
    Node playButton = null!, pauseButton = null!, autoPlayButton = null!, nonAutoPlayButton = null!, repeatButton = null!, nonRepeatButton = null!, failed = null!;
    List<AudioLessonData> lessonDataList = [];
    int currentLessonIndex;
    bool bAutoPlay, bRepeat, bPlaying, isDownloading;
    Clip? clip;
    Playing? sound;
    float time;

    public Node Build()
    {
        timeSlider.Changed.Add(to => Seek(to));
        failed = MediaParts.Failure(0, 170, 1120, 500, Play);
        var panel = Cover("AudioPlayerObj", Color.Ink.Fade(.6f), this, Panel("player", 0, 0, 1240, 900, Color.White,
            new Node("cover") { Position = new(0, 230), Size = new(300, 300), With = { cover } },
            Place("titleLabel", titleLabel, 0, 20, 1100, 90),
            Place("loading", loading, 0, -45, 900, 60),
            MediaParts.Bar(timeSlider, "timeSlider", 0, -125, 860, Color.Mist),
            Place("timeLabel1", timeLabel1, -525, -125, 150, 60),
            Place("timeLabel2", timeLabel2, 525, -125, 150, 60),
            MediaParts.Pair(
                repeatButton = Choice("repeatButton", "refresh", Color.SoftInk, OnRepeatButtonClicked),
                nonRepeatButton = Choice("nonRepeatButton", "refresh", Color.Green, OnNonRepeatButtonClicked), -440, -285),
            RoundButton("prevButton", "left", -220, -285, 130, Color.Blue, () => Unless(Previous)),
            MediaParts.Pair(
                playButton = RoundButton("playButton", "next", 0, 0, 180, Color.Orange, OnPlayButtonClicked),
                pauseButton = RoundButton("pauseButton", "pause", 0, 0, 180, Color.Orange, OnPauseButtonClicked), 0, -285),
            RoundButton("nextButton", "right", 220, -285, 130, Color.Blue, () => Unless(Next)),
            MediaParts.Pair(
                autoPlayButton = Choice("autoPlayButton", "menu", Color.SoftInk, OnAutoPlayButtonClicked),
                nonAutoPlayButton = Choice("nonAutoPlayButton", "menu", Color.Green, OnNonAutoPlayButtonClicked), 440, -285),
            Text("单曲循环", 30, -440, -385, 200, color: Color.SoftInk), Text("连续播放", 30, 440, -385, 200, color: Color.SoftInk),
            failed,
            RoundButton("closeButton", "close", 570, 400, 104, Color.Red, () => Unless(Close))));
        panel.Hide();
        return panel;
    }

    static Node Place(string name, Label label, float x, float y, float width, float height) => new(name) { Position = new(x, y), Size = new(width, height), With = { label } };

    static Node Choice(string name, string icon, Color color, Action clicked) => RoundButton(name, icon, 0, 0, 112, color, clicked);

    protected override void OnShown()
    {
        (bAutoPlay, bRepeat, bPlaying, clip) = (false, false, false, null);
        LoadUI();
    }

    /// <summary>Plays one of a list; the arrows lead through the others.</summary>
    public void SetLessonData(List<AudioLessonData> list, AudioLessonData data)
    {
        lessonDataList = list;
        if (list.FindIndex(d => d.Id == data.Id) is not (>= 0 and var index)) return;
        currentLessonIndex = index;
        Play();
    }

    void LoadUI()
    {
        MediaParts.Turn(autoPlayButton, nonAutoPlayButton, bAutoPlay);
        MediaParts.Turn(repeatButton, nonRepeatButton, bRepeat);
        MediaParts.Turn(playButton, pauseButton, bPlaying);
        loading.Text = isDownloading ? MESSAGES.downloadStr + "……" : "";
    }

    // What played before must not begin again under the new title.
    void Play()
    {
        if (isDownloading || currentLessonIndex >= lessonDataList.Count) return;
        Stop();
        var item = lessonDataList[currentLessonIndex];
        (clip, isDownloading, titleLabel.Text, timeLabel2.Text) = (null, true, RichText.Escape(item.audio_file), "0:00");
        failed.Hide();
        cover.Sprite = "🎧";
        DownloadManager.instance.AddQueue(item.img, (_, picture) =>
        {
            if (!Destroyed && picture is not null && item == lessonDataList[currentLessonIndex]) cover.Sprite = picture;
        });
        LoadUI();
        // One name for all: only the last story stays in memory.
        Web.Send(item.path, null, Patience, reply => MainThreadDispatcher.Work(() => reply.Success ? Clip.Decode("audio lesson", reply.Body) : null, Loaded));
    }

    void Loaded(Clip? found)
    {
        if (Destroyed) return;
        (clip, isDownloading, bPlaying) = (found, false, found is not null && Node.Shown);
        failed.Active = found is null;
        if (found is not null)
        {
            timeSlider.Max = found.Length;
            timeLabel2.Text = MediaParts.Clock(found.Length);
        }
        LoadUI();
    }

    protected override void OnFrame()
    {
        if (clip is null || !bPlaying || timeSlider.IsHeld) return;
        sound ??= World.Mixer?.Play(clip, from: time);
        if (sound is { IsOver: false } && Math.Abs(sound.Position - time) > .2f) sound.Position = time;
        time += (float)World.Tick;
        ShowTime();
        if (time >= clip.Length) OnEnded();
    }

    void ShowTime()
    {
        timeSlider.SetSilently(time);
        timeLabel1.Text = MediaParts.Clock(time);
    }

    // While a finger holds the bar, the story is silent; then it goes on from there.
    void Seek(float to)
    {
        time = to;
        Hush();
        timeLabel1.Text = MediaParts.Clock(time);
    }

    void Hush()
    {
        sound?.Stop();
        sound = null;
    }

    void Stop()
    {
        (bPlaying, time) = (false, 0);
        Hush();
        ShowTime();
        LoadUI();
    }

    void OnEnded()
    {
        Stop();
        if (bRepeat) OnPlayButtonClicked();
        else if (bAutoPlay) Next();
    }

    void Next() => Go(currentLessonIndex + 1);

    void Previous() => Go(currentLessonIndex - 1);

    void Go(int index)
    {
        if (index < 0 || index >= lessonDataList.Count) return;
        currentLessonIndex = index;
        Play();
    }

    void Unless(Action act)
    {
        if (isDownloading) UIManager.Instance.ShowToast(MESSAGES.downloadStr, 3);
        else act();
    }

    void OnPlayButtonClicked() => Unless(() =>
    {
        if (clip is null) Play();
        else bPlaying = true;
        LoadUI();
    });

    void OnPauseButtonClicked()
    {
        bPlaying = false;
        Hush();
        LoadUI();
    }

    void Close()
    {
        Stop();
        Node.Hide();
    }

    protected override void OnHidden() => Hush();

    void OnAutoPlayButtonClicked() => Choose(auto: true, repeat: false);

    void OnNonAutoPlayButtonClicked() => Choose(auto: false, bRepeat);

    void OnRepeatButtonClicked() => Choose(auto: false, repeat: true);

    void OnNonRepeatButtonClicked() => Choose(bAutoPlay, repeat: false);

    void Choose(bool auto, bool repeat)
    {
        (bAutoPlay, bRepeat) = (auto, repeat);
        LoadUI();
    }
}
