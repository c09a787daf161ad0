using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Shows a film in the whole window. Its buttons go after a while, and come back with a touch or when the mouse moves.</summary>
public class KestovaVideoLesson : Component
{
    const string Scenes = "/content/scene/";
    const float Jump = 5, Restful = 4, Nudge = 10;

    readonly VideoPlayer film = new() { Touchable = false };
    readonly ScenePlayer scene = new() { Touchable = false };
    readonly Slider timeSlider = new(), volumnSlider = new() { Value = 1 };
    readonly Label timeLabel = new("00:00 / 00:00", 34);
    protected readonly Label loadingStatus = new("", 48) { Color = Color.White };
    Node ControlObj = null!, closeButton = null!, playButton = null!, pauseButton = null!, loadingBar = null!, failed = null!;
    IFilmPlayer vPlayer;
    string url = "";
    Vector2 mouse;
    float tmpTime;
    int request;

    public KestovaVideoLesson() => vPlayer = film;

    public Node Build()
    {
        film.PrepareCompleted += Begin;
        scene.PrepareCompleted += Begin;
        film.LoopPointReached += End;
        scene.LoopPointReached += End;
        film.Failed += Fail;
        scene.Failed += Fail;
        timeSlider.Released.Add(() => vPlayer.Time = timeSlider.Value);
        volumnSlider.Changed.Add(value => film.Volume = scene.Volume = value);
        var full = new Button();
        full.Clicked.Add(() => ShowControls(!ControlObj.Active));
        var panel = Cover("VideoPlayerObj", Color.Ink, this,
            new Node("film") { With = { film } }.Fill(),
            new Node("scene") { With = { scene } }.Fill(),
            new Node("fullButton") { With = { new Shape { Color = Color.Clear }, full } }.Fill(),
            loadingBar = Group("loadingBar", 0, 0, 600, 400, Pic("🎬", 0, 60, 220), new Node("loadingStatus") { Position = new(0, -110), Size = new(600, 80), With = { loadingStatus } }),
            failed = MediaParts.Failure(0, 0, 900, 560, () => SetVideoURL(url)),
            closeButton = RoundButton("closeButton", "close", 862, 452, 116, Color.Red, OnCloseButtonClicked),
            ControlObj = Panel("ControlObj", 0, -448, 1800, 140, Color.White.Fade(.94f),
                MediaParts.Pair(
                    playButton = RoundButton("playButton", "next", 0, 0, 112, Color.Orange, OnPlayButtonClicked),
                    pauseButton = RoundButton("pauseButton", "pause", 0, 0, 112, Color.Orange, OnPauseButtonClicked), -810, 0),
                RoundButton("backwardButton", "left", -685, 0, 92, Color.Blue, () => SeekRelative(-Jump)),
                RoundButton("forwardButton", "right", -580, 0, 92, Color.Blue, () => SeekRelative(Jump)),
                MediaParts.Bar(timeSlider, "timeSlider", -100, 0, 760, Color.Mist.Darker()),
                new Node("timeLabel") { Position = new(425, 0), Size = new(250, 60), With = { timeLabel } },
                Pic("🔊", 595, 0, 56),
                MediaParts.Bar(volumnSlider, "volumnSlider", 735, 0, 190, Color.Mist.Darker())));
        panel.Hide();
        return panel;
    }

    protected override void OnShown() => ShowControls(true);

    /// <summary>Opens a film by its address, or plays the scene that lies there. It begins by itself.</summary>
    public void SetVideoURL(string url)
    {
        this.url = url;
        request++;
        vPlayer.Stop();
        var at = url.IndexOf(Scenes, StringComparison.Ordinal);
        vPlayer = at < 0 ? film : scene;
        (film.Node.Active, scene.Node.Active) = (at < 0, at >= 0);
        failed.Hide();
        loadingStatus.Text = "马上开始……";
        loadingBar.Show();
        TogglePlayState(false);
        timeSlider.SetSilently(0);
        timeLabel.Text = "00:00 / 00:00";
        if (at >= 0) scene.Prepare(url[(at + Scenes.Length)..]);
        else Open(url);
    }

    /// <summary>Tells later whether that film is still the one that somebody wants to see.</summary>
    protected Func<bool> IsWanted()
    {
        var mine = request;
        return () => mine == request && !Destroyed && Node.Shown;
    }

    // What still comes is for nobody.
    protected override void OnHidden() => request++;

    /// <summary>Opens a film that is a file.</summary>
    protected virtual void Open(string url)
    {
        film.Url = url;
        film.Prepare();
    }

    void Begin()
    {
        if (!Node.Shown) return;
        loadingBar.Hide();
        timeSlider.Max = vPlayer.Length;
        ShowTime();
        OnPlayButtonClicked();
    }

    // Whoever has seen it all wants to leave, or to see it again.
    void End()
    {
        TogglePlayState(false);
        ShowControls(true);
    }

    protected void Fail()
    {
        loadingBar.Hide();
        failed.Show();
    }

    void TogglePlayState(bool bPlaying) => MediaParts.Turn(playButton, pauseButton, bPlaying);

    void ShowControls(bool show)
    {
        (ControlObj.Active, closeButton.Active, tmpTime) = (show, show, Restful);
        // What is said can be read above them.
        scene.LiftsSubtitle = show;
    }

    void ShowTime()
    {
        if (!timeSlider.IsHeld) timeSlider.SetSilently(vPlayer.Time);
        timeLabel.Text = $"{Clock(vPlayer.Time)} / {Clock(vPlayer.Length)}";
    }

    static string Clock(float seconds) => $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";

    protected override void OnFrame()
    {
        if (vPlayer.IsPrepared) ShowTime();
        var isTouched = World.Pointers.Any(p => p.IsDown);
        var isNudged = (World.Pointer.Position - mouse).Length() > Nudge;
        if (isNudged) mouse = World.Pointer.Position;
        if (isNudged && !isTouched) ShowControls(true);
        if (!vPlayer.IsPlaying) return;
        if (isTouched) tmpTime = Restful;
        else if ((tmpTime -= (float)World.Tick) < 0 && ControlObj.Active) ShowControls(false);
    }

    void OnPlayButtonClicked()
    {
        if (!vPlayer.IsPrepared) return;
        vPlayer.Play();
        TogglePlayState(true);
    }

    void OnPauseButtonClicked()
    {
        vPlayer.Pause();
        TogglePlayState(false);
    }

    void SeekRelative(float seconds)
    {
        if (vPlayer.IsPrepared) vPlayer.Time = Math.Clamp(vPlayer.Time + seconds, 0, vPlayer.Length);
    }

    void OnCloseButtonClicked()
    {
        vPlayer.Stop();
        Node.Hide();
    }
}
