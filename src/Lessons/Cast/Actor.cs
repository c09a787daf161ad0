namespace Kestova.Lessons;

/// <summary>
/// A friend on the stage. It stands on its node's lower edge, glides from pose to pose, walks while its node moves, speaks while its voice sounds,
/// and is glad or puzzled about the child's answers.
/// </summary>
public sealed partial class Actor : Visual, IAside
{
    /// <summary>The height for which poses are measured.</summary>
    internal const float Tall = 500;

    const float Glide = .28f, Stride = 150;

    /// <summary>A friend's name, or any head.</summary>
    public string Who
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Begin();
        }
    } = "fox";

    /// <summary>Other colours than the usual ones.</summary>
    public Color? Shirt { get; set => Look(ref field, value); }

    public Color? Trousers { get; set => Look(ref field, value); }

    public Pose Pose
    {
        get;
        set
        {
            // Whoever is told to take another pose doesn't go back to the one before a feeling.
            before = null;
            if (field == value) return;
            field = value;
            Begin();
        }
    }

    /// <summary>Whom it hugs, or whose hand it shakes: somebody taller or smaller is met half-way.</summary>
    public string? Meets { get; set => Look(ref field, value); }

    /// <summary>What it wears over its shirt, as large as the shirt: lapels, a tie, an apron.</summary>
    public Sprite? Front { get; set => Look(ref field, value); }

    /// <summary>Both shoes, unless the other one looks different.</summary>
    public Color? Shoes { get; set => Look(ref field, value); }

    public Color? OtherShoe { get; set => Look(ref field, value); }

    /// <summary>What it holds is for everybody to see, and twice as large.</summary>
    public bool ShowsOff;

    /// <summary>What it has in its hands, or in the one that it raises; or what it eats, carries, reads, kicks …</summary>
    public Sprite? Holds
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Begin();
        }
    }

    /// <summary>What it pulls, pushes or kicks stands on the stage already, so that it needs no thing of its own.</summary>
    public bool IsAtThing { get; set => Look(ref field, value); }

    /// <summary>So much has it eaten: 0 is nothing, and with 1 it is a ball.</summary>
    public float Full { get; set => Look(ref field, value); }

    /// <summary>What a drink has left above its mouth.</summary>
    public Color? Moustache { get; set => Look(ref field, value); }

    /// <summary>A hat, or whatever else sits on a head.</summary>
    public Sprite? Wears { get; set => Look(ref field, value); }

    // A king without his crown isn't known.
    Sprite? Hat => Wears ?? Role.Uniform?.Hat;

    public bool FacesRight { get; set => Look(ref field, value); }

    /// <summary>Its eyes are closed.</summary>
    public bool IsAsleep { get; set => Look(ref field, value); }

    /// <summary>Laughs, cries or tastes something with its whole face.</summary>
    public Feeling Feeling
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Shift();
        }
    }

    /// <summary>Where its eyes turn within the head, at most 8 to each side; down is plus, and to the left minus. Null is where its deed needs them.</summary>
    public Vector2? Looks { get; set => Look(ref field, value); }

    /// <summary>Stands on something that moves, and walks with it.</summary>
    public bool IsCarried;

    /// <summary>How deep it stands in a hole, counted like its bones: 128 are its legs.</summary>
    public float Deep { get; set => Look(ref field, value); }

    Role? role;
    Bones bones = new(), from = new();
    float glide = 1, phase, nod, breath, mouth, shake;
    bool isBlinking, isWalking, isGift;
    double blinks, feels;
    Vector2 last;
    (Speaker Speaker, Clip Clip, double Since, Feeling Feels)? speech;
    Pose? before;

    Role Role => role?.Name == Who ? role : role = Role.Of(Who);

    Face? Face => Face.Of(Role.Head);

    /// <summary>It has poses of its own, and isn't a snail or a teddy.</summary>
    bool IsLively => Face is not null || Formed.Find(Who) is { IsPet: true };

    /// <summary>Does it speak now?</summary>
    public bool IsSpeaking => speech is { } s && s.Speaker.IsPlaying && World.Time - s.Since < s.Clip.Length;

    protected override void OnCreated() => Prepare();

    /// <summary>Gets its face ready while others still look elsewhere.</summary>
    public void Prepare()
    {
        if (Face is { } face) CleanHead.Prepare(Role.Head, face);
    }

    protected override void OnShown()
    {
        (speech, line, mouth, nod, shake, heard) = (null, null, 0, 0, 0, "");
        // Who comes into sight in the middle of a line goes on with it.
        if (Node.Above<Part>() is { _audioSource: var speaker, Said: var (clip, since) })
        {
            heard = clip.Name;
            if (speaker.IsPlaying) Hear(speaker, clip, since);
        }
        Begin();
        (bones, was, glide, last) = (Goal, now, 1, Place);
        (felt, drunk) = (Feels, null);
        blinks = World.Time + 1 + World.Random.NextDouble() * 4;
        World.SoundStarted += Hear;
    }

    protected override void OnHidden()
    {
        World.SoundStarted -= Hear;
        if (before is { } pose) Pose = pose;
        if (isGift) (Holds, isGift) = (null, false);
        Forget();
    }

    void Hear(Speaker speaker, Clip clip) => Hear(speaker, clip, World.Time);

    void Hear(Speaker speaker, Clip clip, double since)
    {
        if (clip.HasWords) (line, heard) = (speaker, clip.Name);
        if (clip.Voice == Role.Name || clip.Voice is not null && clip.Voice == Voice) speech = (speaker, clip, since, Enum.TryParse<Feeling>(clip.Manner, ignoreCase: true, out var feeling) ? feeling : Feeling.None);
        if (clip.HasWords) Shift();
    }

    /// <summary>For somebody who lends another friend's voice.</summary>
    public string? Voice;

    // Feelings about what the child does.

    /// <summary>Throws up its arms for a moment.</summary>
    public void Cheer() => Feel(Pose.Cheer, 1.3f);

    /// <summary>Shakes its head, kindly.</summary>
    public void Wonder()
    {
        shake = 1;
        // What it shows is still to be seen.
        if (Pose != Pose.Hold) Feel(Pose.Think, 1.1f);
    }

    /// <summary>Does that for a moment, unless it is busy.</summary>
    internal void Feel(Pose pose, float seconds)
    {
        if (IsAsleep || Mien == Feeling.Asleep || !IsLively) return;
        if (Deeds.IsBusy(Pose))
        {
            if (pose != Pose.Think) Smile(seconds);
            return;
        }
        var old = before ?? Pose;
        (Pose, feels) = (pose, World.Time + seconds);
        before = old;
    }

    /// <summary>Does something with a thing for a moment, unless its hands are full.</summary>
    internal void Gets(Sprite thing, Pose pose, float seconds)
    {
        if (IsAsleep || Face is null || Holds is not null && !isGift || Deeds.IsBusy(before ?? Pose)) return;
        Feel(pose, seconds);
        (Holds, isGift) = (thing, true);
    }

    public void OnTouched()
    {
        if (!IsLively) Springy.Spring(Node, from: .85f);
        else Feel(Pose.Wave, 1);
    }

    protected override void OnFrame()
    {
        if (before is { } pose && World.Time > feels) Pose = pose;
        if (isGift && World.Time > feels) (Holds, isGift) = (null, false);
        Walk();
        Act();
        BlinkAtChanges();
        if (glide < 1) Change(Math.Min(1, glide + (float)World.Tick / pace));
        if (World.FrameNumber % 3 == 0) Live();
    }

    Vector2 Place => IsCarried ? Node.Parent!.LocalPosition + Node.LocalPosition : Node.LocalPosition;

    // Whatever moves it, its legs go with the way.
    void Walk()
    {
        var way = Place - last;
        last = Place;
        isMoving = way.Length() is > .2f and < 60;
        var turns = isMoving && MathF.Abs(way.X) > .2f && IsLively && now.Way != Way.Stays;
        if (turns) FacesRight = way.X > 0 != (now.Way == Way.Backs);
        var walks = turns && now.Way != Way.Goes;
        if (walks) phase = (phase + (now.Way == Way.Backs ? -1 : 1) * MathF.Abs(way.X) / (Stride * Node.Height / Tall) + 1) % 1;
        else if (isWalking) phase = 0;
        if (walks || isWalking) World.Touch();
        if (walks == isWalking) return;
        isWalking = walks;
        Shift();
    }

    const double BreathEvery = 7, BreathTakes = 1.2;

    // Twenty times a second at most. All breathe together, and between two breaths nothing moves at all, so that the machine rests.
    void Live()
    {
        var time = World.Time;
        if (IsSpeaking)
        {
            var second = (float)(time - speech!.Value.Since);
            mouth = speech.Value.Clip.LoudnessAt(second * speech.Value.Speaker.Pitch);
            nod = MathF.Sin(second * 5.5f);
            World.Touch();
        }
        else if (speech is not null)
        {
            (speech, mouth, nod) = (null, 0, 0);
            Shift();
        }
        if (shake > 0)
        {
            shake = Math.Max(0, shake - .05f);
            World.Touch();
        }
        var blinking = time > blinks && time < blinks + .14;
        if (blinking != isBlinking)
        {
            isBlinking = blinking;
            World.Touch();
        }
        if (time > blinks + .2) blinks = time + 4 + World.Random.NextDouble() * 5;
        var inhaled = time % BreathEvery / BreathTakes;
        var risen = inhaled < 1 ? MathF.Sin((float)inhaled * MathF.PI) : 0;
        if (MathF.Abs(risen - breath) < .2f && (risen > 0 || breath == 0)) return;
        breath = risen;
        World.Touch();
    }

    protected override bool Covers(Vector2 point) => Node.Holds(point) && MathF.Abs(point.X) < Node.Height * .3f;
}

public static class Acting
{
    /// <summary>Walks to a place beside where it stands, at its own pace unless seconds are given.</summary>
    public static Tween WalkTo(this Actor actor, float x, float seconds = 0) =>
        actor.Node.MoveLocalTo(actor.Node.LocalPosition with { X = x }, seconds > 0 ? seconds : Math.Max(.3f, MathF.Abs(x - actor.Node.LocalPosition.X) / 420));
}
