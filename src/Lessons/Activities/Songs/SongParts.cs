namespace Kestova.Lessons;

/// <summary>A song whose lines show when they are sung. Child i of the part is a picture; a line may show one.</summary>
public class SongPart : IntroPart
{
    /// <summary>A line, when it begins, and the picture that comes with it; -1 leaves the one before.</summary>
    public class LyricSegment
    {
        public string text = "";
        public float startTime;
        public int visualIndex = -1;

        /// <summary>Says the line where the song itself has no words.</summary>
        public Clip? voice;
    }

    public Clip? songClip;

    /// <summary>In the order in which they begin.</summary>
    public LyricSegment[] lyrics = [];

    /// <summary>The line that was shown last.</summary>
    [NotStored] public int currentLyricIndex = -1;
    [NotStored] public bool isSongPlaying;
    [NotStored] public float songStartTime;

    public override IEnumerable<string> Lacks()
    {
        if (songClip is null) yield return "a song";
        if (!lyrics.Select(l => l.startTime).Order().SequenceEqual(lyrics.Select(l => l.startTime))) yield return "lines in their order";
    }

    protected override void OnStart() => Run(InitSong());

    public virtual Steps InitSong()
    {
        yield return 1.5f;
        Node.Children.ShowOnly(-1);
        PlaySong();
        isStart = true;
    }

    public void PlaySong()
    {
        _audioSource.Stop();
        _audioSource.Clip = songClip;
        _audioSource.Play();
        (songStartTime, currentLyricIndex, isSongPlaying) = ((float)World.Time, -1, true);
        if (lyrics.FirstOrDefault() is { visualIndex: >= 0 and var first }) ShowVisual(first);
    }

    protected override void OnFrame()
    {
        if (!isStart || !isSongPlaying) return;
        if (!_audioSource.IsPlaying)
        {
            isSongPlaying = false;
            Buttons(true);
            return;
        }
        while (lyrics.ElementAtOrDefault(currentLyricIndex + 1) is { } line && line.startTime <= World.Time - songStartTime)
        {
            currentLyricIndex++;
            Narrate(line.text, line.voice, cut: false);
            if (line.visualIndex >= 0) ShowVisual(line.visualIndex);
        }
    }

    /// <summary>Pictures add up with <see cref="IntroPart.isAutoLoad"/>; otherwise each takes the place of the one before.</summary>
    public virtual void ShowVisual(int index)
    {
        if (isAutoLoad) Node.Child(index)?.Show();
        else Node.Children.ShowOnly(index);
    }

    public override void Leaf(int by)
    {
        if (by > 0)
        {
            _audioSource.Stop();
            isSongPlaying = false;
            EndPart();
            return;
        }
        Buttons(false);
        PlaySong();
        isStart = true;
    }
}

/// <summary>From the second section on each has a singer, with the children "stand" and "anim", who joins in after a while and sings until the clip is over.</summary>
public class IntroSingPart : IntroPart
{
    const float JoinsAfter = 4;

    public Node?[] animList = [];

    Routine? joining;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(animList.Without("stand", "anim"));

    protected override void BeginSection()
    {
        base.BeginSection();
        joining = Run(PlayAnim());
    }

    protected override void EndSection()
    {
        joining?.Stop();
        Sing(false);
        base.EndSection();
    }

    public Steps PlayAnim()
    {
        yield return JoinsAfter;
        // A short clip is over by now.
        if (isStart) Sing(true);
    }

    protected override void Told()
    {
        Sing(false);
        base.Told();
    }

    void Sing(bool on)
    {
        if (animList.ElementAtOrDefault(sectionNo - 1) is not { } singer) return;
        singer["anim"].Active = on;
        singer["stand"].Active = !on;
    }
}

/// <summary>A film that is played on the stage: its picture begins anew, and its sound is heard.</summary>
public class StageFilm : Component
{
    public Node? picture;
    public Clip? sound;

    /// <summary>Holds the picture and the sound, and lets them go on.</summary>
    [NotStored]
    public bool IsPaused
    {
        get => Node.IsStill;
        set
        {
            Node.IsStill = value;
            if (picture is not null) picture.IsStill = value;
            Node.Need<Speaker>().Paused = value;
        }
    }

    public Steps Play()
    {
        picture?.Restart();
        var speaker = Node.Need<Speaker>();
        speaker.Stop();
        speaker.PlayOnce(sound);
        yield return sound;
    }
}

/// <summary>A film, and then a board of buttons: each is shown with its sound, and at last the child touches them as it likes.</summary>
public class SongIntroTapPart : Part
{
    [NotStored] public StageFilm? _vPlayer;

    /// <summary>Where the film is seen, and where the buttons are.</summary>
    public Node? _vpImg, _introPanel;

    /// <summary>Each is called by what it says, and has the children "default" and "sel".</summary>
    public Button[] a_btns = [];
    public Clip?[] a_audios = [];

    /// <summary>The part is over with its film.</summary>
    public bool isOnlyVideo;

    /// <summary>0 is the film, then comes each button, and then all of them.</summary>
    public int sectionNo;

    public override int Present => sectionNo;

    /// <summary>From here on the child touches what it likes; the next press ends the part.</summary>
    protected virtual int FreeSection => a_btns.Length + 1;

    /// <summary>The children that show a button when it was chosen, and else.</summary>
    protected virtual (string Chosen, string Else) Looks => ("sel", "default");

    public override IEnumerable<string> Lacks()
    {
        if (Node.Get<StageFilm>() is null) yield return "a film";
        if (a_audios.Length < a_btns.Length) yield return "a sound for each button";
        foreach (var lack in a_btns.Select(b => b.Node).Without(Looks is (var chosen, "") ? [chosen] : [Looks.Chosen, Looks.Else])) yield return lack;
    }

    protected override void OnStart()
    {
        _vPlayer = Node.Get<StageFilm>();
        foreach (var (i, button) in a_btns.Index()) button.Clicked.Add(OnSelBtn, i);
        Leaf(0);
    }

    public override void Leaf(int by)
    {
        Player.Services.ForceResetAudioSession();
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo > FreeSection || isOnlyVideo && by > 0)
        {
            FinishPart();
            return;
        }
        if (_vpImg is not null) _vpImg.Active = sectionNo == 0;
        if (_introPanel is not null) _introPanel.Active = sectionNo > 0;
        foreach (var button in a_btns) button.Interactable = sectionNo >= FreeSection;
        if (sectionNo == 0) Begin(PlayFilm());
        else if (sectionNo < FreeSection) OnSelBtn(sectionNo - 1);
    }

    Steps PlayFilm()
    {
        if (_vPlayer is not null) yield return Run(_vPlayer.Play());
        Log.Info("Video End");
        if (isOnlyVideo) FinishPart();
        else Buttons(true);
    }

    public void OnSelBtn(int idx) => Begin(SelectBtn(idx));

    public Steps SelectBtn(int selIdx)
    {
        Log.Info($"{selIdx}");
        foreach (var (i, button) in a_btns.Index())
        {
            if (button.Node.Child(Looks.Else) is { } plain) plain.Active = i != selIdx;
            button.Node[Looks.Chosen].Active = i == selIdx;
        }
        yield return Narrate(a_btns[selIdx].Node.Name, a_audios[selIdx]);
        Buttons(true);
    }
}
