namespace Kestova.Lessons;

/// <summary>A letter or a shape to draw: its model with a line about it, and then how to write it.</summary>
public class DrawingData
{
    /// <summary>The frames of a model that moves, and the seconds that each one stays.</summary>
    public List<Sprite?> animSprites = [];
    public float anim_interval;

    /// <summary>What the models write and the child's paper shows, where they hold a <see cref="LetterGuide"/>.</summary>
    public string letters = "";

    public string guidetxt = "", ordertext = "";
    public Clip? guide_audio, order_audio;
}

/// <summary>Shows how something is written, and then puts a fresh paper before the child.</summary>
public class IntroDrawingPart : Part
{
    /// <summary>The first section is only shown.</summary>
    public bool isTutorial;

    /// <summary>The model, a pen that moves with it, and how it looks on the paper; the last two only for the first section.</summary>
    public Node? _letter_guide, _guide_pen_anim, _turial_write;

    /// <summary>The paper of which each section gets a copy, and where that goes.</summary>
    public Node? _writePanel, _wpanelParent;

    public DrawingData[] _data = [];
    public int _sectionNo;

    public override int Present => _sectionNo;

    Routine? playing;

    public override IEnumerable<string> Lacks()
    {
        if (_writePanel is null || _wpanelParent is null) yield return "a paper and its place";
        if (_data.FirstOrDefault(d => !d.letters.All(Letters.Has)) is { } data) yield return $"strokes for \"{data.letters}\"";
    }

    protected override void OnStart()
    {
        HideTutorial();
        Play(PlayDrawing());
    }

    void HideTutorial()
    {
        _turial_write?.Hide();
        _guide_pen_anim?.Hide();
    }

    // A section that is left doesn't go on talking into the next one.
    void Play(Steps steps)
    {
        playing?.Stop();
        playing = Run(steps);
    }

    public virtual void SetData(DrawingData d)
    {
        if (_letter_guide?.Get<Picture>() is { } picture) picture.Sprite = null;
        if (_letter_guide?.Get<CharAnim>() is { } anim) (anim.charSprites, anim.anim_interval) = ([.. d.animSprites], d.anim_interval);
        Write(_letter_guide, d);
        Write(_turial_write, d);
        _letter_guide?.Hide();
    }

    static void Write(Node? where, DrawingData d)
    {
        if (where?.Below<LetterGuide>() is { } guide) guide.Text = d.letters;
    }

    public virtual Steps PlayDrawing()
    {
        const float pause = 1.2f;
        var data = _data[_sectionNo];
        var isShown = isTutorial && _sectionNo == 0;
        SetData(data);
        Narrate(data.guidetxt, data.guide_audio);
        yield return pause;
        _letter_guide?.Show();
        if (isShown) _guide_pen_anim?.Show();
        yield return Math.Max(0, (data.guide_audio?.Length ?? 0) - pause);
        if (isShown)
        {
            _turial_write?.Show();
            yield return Length(_turial_write);
        }
        else
        {
            var paper = _writePanel!.Copy();
            Write(paper, data);
            _wpanelParent!.Add(paper).Show();
            yield return Narrate(data.ordertext, data.order_audio);
        }
        Buttons(true);
    }

    // One pass of whatever moves there.
    static float Length(Node? shown) => shown?.Get<CharAnim>() is { } anim ? anim.anim_interval * anim.charSprites.Count : shown?.Below<LetterGuide>()?.Seconds ?? 0;

    Steps CurrentAction()
    {
        if (_sectionNo >= _data.Length)
        {
            FinishPart();
            yield break;
        }
        _wpanelParent!.DestroyChildren();
        yield return .3f;
        Play(PlayDrawing());
    }

    public override void Leaf(int by)
    {
        // Who goes on waits for the next letter, and doesn't run past it.
        Buttons(false);
        Player.ShowDescText("");
        if (isTutorial) HideTutorial();
        _sectionNo = Math.Max(0, _sectionNo + by);
        Play(CurrentAction());
    }
}
