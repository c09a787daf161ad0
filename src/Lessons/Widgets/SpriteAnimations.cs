namespace Kestova.Lessons;

// Pictures that move by showing one sprite after the other.

public abstract class SpriteAnimation : Effect
{
    /// <summary>The picture it drives: its own node's, unless another is given.</summary>
    public Picture? charImg;

    protected override void OnCreated() => charImg ??= Node.Get<Picture>();

    protected void Show(Sprite? sprite)
    {
        if (charImg.Alive()) charImg.Sprite = sprite;
    }
}

/// <summary>Shows the next sprite after each interval, round and round or once through. It needs two sprites to start by itself.</summary>
public abstract class Flipper : SpriteAnimation
{
    public List<Sprite?> charSprites = [];
    public float anim_interval;

    /// <summary>Ends it before the next sprite.</summary>
    public bool isStop;

    public bool isOneplay;

    protected override void OnShown()
    {
        isStop = false;
        if (charSprites.Count > 1) Run(AnimSprite());
    }

    public Steps AnimSprite() => Only(Flip());

    Steps Flip()
    {
        for (var i = 0; !isStop && charSprites.Count > 0; i++)
        {
            yield return anim_interval;
            if (charSprites.Count == 0) break;
            i %= charSprites.Count;
            Show(charSprites[i]);
            if (isOneplay && i == charSprites.Count - 1) yield break;
        }
        OnStopped();
    }

    protected virtual void OnStopped() { }
}

/// <summary>A figure that moves while it is shown.</summary>
public sealed class CharAnim : Flipper;

/// <summary>Moves while the part's narration is heard.</summary>
public abstract class Mouth : Flipper
{
    Speaker? _audioSource;
    Routine? talk;

    public bool isAnimating => talk is { IsOver: false };

    protected virtual bool KeepsMoving => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        _audioSource = Node.Above<Part>()?.Node.Need<Speaker>();
    }

    protected override void OnShown() => Talk();

    protected override void OnFrame()
    {
        var heard = _audioSource is { IsPlaying: true };
        isStop = !heard && !KeepsMoving;
        if (heard && !isAnimating) Talk();
    }

    void Talk()
    {
        if (charSprites.Count > 1) talk = Run(AnimSprite());
    }
}

/// <summary>A mouth that stops as it stands when the narration ends.</summary>
public sealed class AnimateMouth : Mouth
{
    /// <summary>Moves in silence too.</summary>
    public bool isLoop;

    protected override bool KeepsMoving => isLoop;
}

/// <summary>A mouth that closes when the narration ends.</summary>
public sealed class AnimateMouthMove : Mouth
{
    /// <summary>The closed mouth: what the picture shows at first, unless another is given.</summary>
    public Sprite? temp;

    protected override void OnCreated()
    {
        base.OnCreated();
        temp ??= charImg?.Sprite;
    }

    protected override void OnStopped() => Show(temp);
}

/// <summary>Moves between two moments of a clip, once or again and again.</summary>
public sealed class TimedCharAnim : SpriteAnimation
{
    public List<Sprite?> charSprites = [];
    public float anim_interval = .3f, anim_start_time, anim_end_time;
    public bool isStop, loop;

    protected override void OnShown()
    {
        if (charSprites.Count > 1) Run(AnimSprite());
    }

    public Steps AnimSprite() => Only(Flip());

    Steps Flip()
    {
        var left = anim_end_time - anim_start_time;
        yield return anim_start_time;
        for (var i = 0; !isStop && charSprites.Count > 0; i++)
        {
            left -= anim_interval;
            if (left < -.001f)
            {
                if (!loop)
                {
                    Show(charSprites[0]);
                    yield break;
                }
                yield return anim_start_time;
                left = anim_end_time - anim_start_time;
            }
            Show(charSprites[i % charSprites.Count]);
            yield return anim_interval;
        }
    }
}

/// <summary>Shows the first list once and, after a rest, the second one a number of times.</summary>
public sealed class TwoPartCharAnim : SpriteAnimation
{
    public List<Sprite?> charSprites1 = [], charSprites2 = [];
    public float anim_interval = .3f, anim_stop_time;

    /// <summary>Its second entry says how often the second list plays.</summary>
    public List<int> loopCount = [];

    protected override void OnStart() => Run(AnimSprite());

    // Without a first part worth showing it plays only once.
    protected override void OnShown()
    {
        if (charSprites1.Count > 1) Run(AnimSprite());
    }

    public Steps AnimSprite() => Only(Flip());

    public Steps LoopSprite(List<Sprite?> sprites, int passes) => Only(Loop(sprites, passes));

    Steps Flip()
    {
        for (var first = Loop(charSprites1, 1); first.MoveNext();) yield return first.Current;
        yield return anim_stop_time;
        if (loopCount.Count > 1) Run(LoopSprite(charSprites2, loopCount[1]));
    }

    Steps Loop(List<Sprite?> sprites, int passes)
    {
        for (; passes > 0; passes--)
            foreach (var sprite in sprites)
            {
                Show(sprite);
                yield return anim_interval;
            }
    }
}

/// <summary>Plays once through, each sprite for its own time.</summary>
public sealed class C_Char_Anim_Limit : Effect
{
    public Picture? img;
    public Sprite?[] sprites = [];
    public float[] intervals = [];

    /// <summary>Shows the first sprite again at the end.</summary>
    public bool isInit;

    public bool isStart;

    protected override void OnCreated() => img ??= Node.Need<Picture>();

    protected override void OnStart()
    {
        if (isStart) Play();
    }

    public void Play() => Begin(Flip());

    Steps Flip()
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            img!.Sprite = sprites[i];
            yield return intervals[i];
        }
        if (isInit && sprites.Length > 0) img!.Sprite = sprites[0];
    }
}

/// <summary>A fuse that burns in stages of two sprites each, and goes off.</summary>
public sealed class BombAnim : SpriteAnimation
{
    public List<Sprite?> charSprites = [], explodes = [];
    public float anim_interval;

    protected override void OnStart() => PlayAnim(0);

    public void PlayAnim(int index) => Begin(Flicker(2 * index));

    public void PlayExplode() => Begin(Explode());

    Steps Flicker(int first)
    {
        yield return .2f;
        for (var i = 0; ; i = 1 - i)
        {
            yield return anim_interval;
            Show(charSprites[first + i]);
        }
    }

    Steps Explode()
    {
        foreach (var sprite in explodes)
        {
            yield return .5f;
            Show(sprite);
        }
    }
}
