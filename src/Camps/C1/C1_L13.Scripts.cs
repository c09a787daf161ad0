namespace Kestova.Camps;

/// <summary>A story; some of its animals say their word a while after they have come.</summary>
public class C1_L13_V2 : IntroPart
{
    public Clip? clipCow, clipHorse, clipCat;

    Clip? Sound => sectionNo switch { 1 or 6 => clipCow, 2 or 4 => clipHorse, 3 or 5 => clipCat, _ => null };

    protected override void BeginSection()
    {
        base.BeginSection();
        if (Sound is not { } sound) return;
        // The child hears who it is before it can leave.
        isStart = false;
        var mine = sectionNo;
        After(2.5f, () =>
        {
            if (mine != sectionNo) return;
            _audioSource.PlayOnce(sound);
            isStart = true;
        });
    }
}

/// <summary>Three questions with their answers, each a small film of three pictures; then a song to nod, shake and wave with.</summary>
public class C1_L13_V3 : IntroPart
{
    const int Song = 3;

    // What the dancers do from a line on, the line, and the time until the next one.
    static readonly (string? Dance, string Line, float Seconds)[] lines =
    [
        ("Yes", "Nod your head", 1.75f), (null, "Yes! Yes!", 1.625f), (null, "Nod your head", 1.625f), (null, "Yes! Yes!", 1.625f),
        ("No", "Shake your head", 1.542f), (null, "No! No!", 1.625f), (null, "Shake your head", 1.458f), (null, "No! No!", 1.625f),
        ("Hello", "Wave your hand", 1.417f), (null, "Hello!", 1.667f), (null, "Wave your hand", 1.333f), (null, "Hello!", 1.542f),
        ("Yes", "Nod your head", 1.542f), (null, "Yes! Yes!", 1.5f), ("No", "Shake your head", 1.333f), (null, "No! No!", 1.542f), ("Hello", "Wave your hand", 1.333f), (null, "Hello!", 0),
    ];

    public Clip?[] clipAnswers = [];

    Animator? _animator;
    Routine? dancing, singing;
    Speaker? singer;

    IEnumerable<(float At, Clip Clip)> Voices => SpokenSong.VoicesOf(clipList[Song]!, lines.Select(l => (l.Line, l.Seconds)), voice);

    protected override void OnStart()
    {
        _animator = Node.Get<Animator>();
        Sounds.Current.Prepare(Voices.Select(v => v.Clip.Name));
        base.OnStart();
    }

    protected override void BeginSection()
    {
        dancing?.Stop();
        singing?.Stop();
        _audioSource.Volume = sectionNo == Song ? SpokenSong.Softly : 1;
        base.BeginSection();
        if (sectionNo != Song) return;
        if (_animator is not null) _animator.Enabled = true;
        dancing = Run(Dance());
        singing = Run(SpokenSong.SingAlong(singer ??= Node.Add(new Speaker()), Voices));
    }

    Steps Dance()
    {
        var due = World.Time;
        foreach (var (dance, line, seconds) in lines)
        {
            if (dance is not null) _animator?.Play(dance);
            Player.ShowDescText(line);
            yield return (due += seconds) - World.Time;
        }
    }

    protected override void Told()
    {
        if (sectionNo < Song) Run(Answer());
        else Buttons(true);
    }

    // The third answer takes longer.
    Steps Answer()
    {
        var pictures = Section!.Children;
        _audioSource.PlayOnce(clipAnswers[sectionNo]);
        int[] film = sectionNo == 2 ? [1, 2, 1, 2, 1] : [1, 2];
        foreach (var picture in film)
        {
            pictures.ShowOnly(picture);
            yield return sectionNo == 2 ? .2f : .3f;
        }
        pictures.ShowOnly(0);
        Buttons(true);
    }
}

/// <summary>The animals are told one after the other; then a barn with windows comes to the front, and the child finds who is asked for.</summary>
public class C1_L13_V4 : IntroTapPart
{
    public override void Next() => Step(1);

    public override void Previous() => Step(-1);

    void Step(int by)
    {
        Buttons(false);
        Section?.Child("right")?.Hide();
        if (by > 0 && sectionNo == introSectionCount)
        {
            Node["Window"].Show();
            Node["Window"].ToFront();
            NextQuestion();
            return;
        }
        sectionNo = Math.Max(0, sectionNo + by);
        Section?.Child("right")?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }
}

/// <summary>The scene says which colours are right.</summary>
public class C1_L13_V5 : ColouringPart
{
    public int[] colorAnswers = [];

    protected override int[] Colours => colorAnswers;
}

/// <summary>A parade: touch who is named before it has passed. Item r has its turn in round r; the first child of each is its wrong sign.</summary>
public class C1_L13_V7 : IntroPart
{
    const int InPanel = 5;

    static readonly int[] sounds = [0, 2, 4, 1, 3, 2, 4, 3, 1, 0];

    public Clip?[] clipAnimals = [];
    public Node[] itemsList = [];

    /// <summary>Its children: too late, well done, and a button to try again.</summary>
    public Node? resultObj;

    /// <summary>Each item again, when it has jumped out.</summary>
    public Node[] guests = [];

    public bool isRightClick;

    Animator animator = null!;

    protected override void OnStart()
    {
        animator = Node.Get<Animator>()!;
        base.OnStart();
    }

    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        var isFirst = sectionNo < InPanel;
        isRightClick = false;
        foreach (var guest in guests) guest.Hide();
        Node[0].Children.ShowOnly(isFirst ? 0 : 1);
        animator.Speed = 1;
        animator.Play(isFirst ? "First Panel" : "Second Panel");
        PlayContent(sectionNo);
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!isStart) return;
        if (itemIdx != sectionNo)
        {
            Player.PlayWrongClickClip();
            itemsList[itemIdx][0].Pulse();
            return;
        }
        isRightClick = true;
        itemsList[itemIdx].ThrowStars();
        itemsList[itemIdx].Hide();
        guests[itemIdx].Show();
        Narrate(null, clipAnimals[sounds[sectionNo]]);
        // The others hurry on.
        animator.Speed = 3;
    }

    public void EndFirstAnimation() => EndRound();

    public void EndSecondAnimation() => EndRound();

    void EndRound()
    {
        if (!isStart) return;
        if (!isRightClick) ShowResult(0);
        else if (sectionNo == SectionCount - 1) ShowResult(1);
        else Next();
    }

    void ShowResult(int picture)
    {
        isStart = false;
        Player.ControlDescPanel(false);
        foreach (var guest in guests) guest.Hide();
        resultObj!.Show();
        resultObj.Children.ShowOnly(picture);
        if (picture == 0) After(.5f, resultObj[2].Show);
        else After(1.5f, EndPart);
    }

    public void ReplayGame()
    {
        resultObj!.Hide();
        foreach (var item in itemsList) item.Show();
        sectionNo = 0;
        BeginSection();
    }
}

/// <summary>Question q is answered by picture q.</summary>
public class C1_L13_V8 : ItemQuiz;
