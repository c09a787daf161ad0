/*
 * Drives one number or colour of a node from a start to an end value, frame by frame. The static
 * makers find or add the component for a property and set it up, but nothing moves until Play is
 * called. Play fixes the start value and waits out the delay; from then on OnFrame adds up the
 * time, writes the eased value and, at the end, finishes or begins the next round. Settings and
 * progress live on the component, so whoever asks for the same property again gets the same object
 * while it is still on the node.
 */
namespace Kestova.App;

/// <summary>Changes one property of its node over time. A node has one for each property: a new run takes the place of the one before.</summary>
public sealed class UIAnimation : Component
{
    public enum Type { PositionX, PositionY, ScaleX, ScaleY, RotationZ, Width, Height, Color, Alpha }

    public enum LoopType { None, Repeat, Reverse }

    public enum Style { Linear, EaseIn, EaseOut, Custom }

    /// <summary>
    /// Seconds since the run began, without the delay. It may pass duration in the last frame;
    /// GetLerpT caps the progress.
    /// </summary>
    float elapsedTime;

    /// <summary>Names the animations that start and stop together.</summary>
    public string id = "";
    public Type type;
    public LoopType loopType;
    public Style style;
    /// <summary>
    /// In seconds. A duration of 0 puts the end value in place on the first frame of the run.
    /// </summary>
    public float duration, startDelay;

    /// <summary>Takes the start value at once, also when the run begins later.</summary>
    public bool startOnFirstFrame;

    /// <summary>Begins where the node is.</summary>
    public bool useCurrentFrom;
    public bool playOnStart;
    public float fromValue, toValue;
    /// <summary>
    /// Written with Engine in front because Color alone would mean this class's own methods here.
    /// </summary>
    public Color fromColor = Engine.Color.White, toColor = Engine.Color.White;
    /// <summary>
    /// Counts only without a loop, as a looping run never gets to Finish.
    /// </summary>
    public bool destroyOnFinish;

    /// <summary>The easing of style <see cref="Style.Custom"/>.</summary>
    [NotStored]
    public Func<float, float>? animationCurve { get; set; }

    /// <summary>Hears the end of a run that doesn't begin anew.</summary>
    [NotStored]
    public Action<Node>? OnAnimationFinished { get; set; }

    /// <summary>
    /// Still false while the start delay runs.
    /// </summary>
    public bool IsPlaying { get; private set; }

    // Animations that leave when they are over. Whoever asks for one may set more, then plays it.

    public static UIAnimation PositionX(Node node, float to, float duration) => CreateAnimation(Type.PositionX, node, true, 0, to, duration);
    public static UIAnimation PositionX(Node node, float from, float to, float duration) => CreateAnimation(Type.PositionX, node, false, from, to, duration);
    public static UIAnimation PositionY(Node node, float to, float duration) => CreateAnimation(Type.PositionY, node, true, 0, to, duration);
    public static UIAnimation PositionY(Node node, float from, float to, float duration) => CreateAnimation(Type.PositionY, node, false, from, to, duration);
    public static UIAnimation ScaleX(Node node, float to, float duration) => CreateAnimation(Type.ScaleX, node, true, 0, to, duration);
    public static UIAnimation ScaleX(Node node, float from, float to, float duration) => CreateAnimation(Type.ScaleX, node, false, from, to, duration);
    public static UIAnimation ScaleY(Node node, float to, float duration) => CreateAnimation(Type.ScaleY, node, true, 0, to, duration);
    public static UIAnimation ScaleY(Node node, float from, float to, float duration) => CreateAnimation(Type.ScaleY, node, false, from, to, duration);
    public static UIAnimation RotationZ(Node node, float to, float duration) => CreateAnimation(Type.RotationZ, node, true, 0, to, duration);
    public static UIAnimation RotationZ(Node node, float from, float to, float duration) => CreateAnimation(Type.RotationZ, node, false, from, to, duration);
    public static UIAnimation Width(Node node, float to, float duration) => CreateAnimation(Type.Width, node, true, 0, to, duration);
    public static UIAnimation Width(Node node, float from, float to, float duration) => CreateAnimation(Type.Width, node, false, from, to, duration);
    public static UIAnimation Height(Node node, float to, float duration) => CreateAnimation(Type.Height, node, true, 0, to, duration);
    public static UIAnimation Height(Node node, float from, float to, float duration) => CreateAnimation(Type.Height, node, false, from, to, duration);
    public static UIAnimation Alpha(Node node, float to, float duration) => CreateAnimation(Type.Alpha, node, true, 0, to, duration);
    public static UIAnimation Alpha(Node node, float from, float to, float duration) => CreateAnimation(Type.Alpha, node, false, from, to, duration);
    /// <summary>
    /// Only the node of the graphic is kept; the graphic itself is looked up again when the colour
    /// is read or written.
    /// </summary>
    public static UIAnimation Color(Visual graphic, Color to, float duration) => CreateColorAnimation(graphic.Node, true, to, to, duration);
    public static UIAnimation Color(Visual graphic, Color from, Color to, float duration) => CreateColorAnimation(graphic.Node, false, from, to, duration);

    /// <summary>
    /// With useCurrentFrom the given start is ignored, which is why the short forms above can pass
    /// 0: Play reads the real one from the node.
    /// </summary>
    public static UIAnimation CreateAnimation(Type type, Node node, bool useCurrentFrom, float from, float to, float duration)
    {
        var animation = CreateUIAnimation(node, type, duration, useCurrentFrom);
        if (!useCurrentFrom) animation.fromValue = from;
        animation.toValue = to;
        return animation;
    }

    public static UIAnimation CreateColorAnimation(Node node, bool useCurrentFrom, Color from, Color to, float duration)
    {
        var animation = CreateUIAnimation(node, Type.Color, duration, useCurrentFrom);
        if (!useCurrentFrom) animation.fromColor = from;
        animation.toColor = to;
        return animation;
    }

    /// <summary>
    /// Sets destroyOnFinish also on an animation that was already there, so that one too leaves the
    /// node after a run without a loop.
    /// </summary>
    public static UIAnimation CreateUIAnimation(Node node, Type type, float duration, bool useCurrentFrom)
    {
        var animation = GetUIAnimation(node, type);
        (animation.duration, animation.useCurrentFrom, animation.destroyOnFinish) = (duration, useCurrentFrom, true);
        return animation;
    }

    /// <summary>The node's animation of that property. One that is there keeps what nobody sets anew.</summary>
    public static UIAnimation GetUIAnimation(Node node, Type type) => GetAnimation(node, type) ?? node.Add(new UIAnimation { type = type });

    /// <summary>
    /// Takes the first match. That there is just one for each property holds as long as they are
    /// added through GetUIAnimation.
    /// </summary>
    public static UIAnimation? GetAnimation(Node node, Type type) => node.All<UIAnimation>().FirstOrDefault(a => a.type == type);

    public static List<UIAnimation> GetAnimationsById(Node node, string id) => [.. node.All<UIAnimation>().Where(a => a.id == id)];

    public static void PlayAllById(Node node, string animationId) => GetAnimationsById(node, animationId).ForEach(a => a.Play());

    public static void StopAllById(Node node, string animationId) => GetAnimationsById(node, animationId).ForEach(a => a.Stop());

    /// <summary>
    /// Nobody is told: OnAnimationFinished is called from Finish alone.
    /// </summary>
    public static void DestroyAllAnimations(Node node)
    {
        foreach (var animation in node.All<UIAnimation>()) node.Remove(animation);
    }

    protected override void OnStart()
    {
        if (playOnStart) Play();
    }

    public void Play()
    {
        // Also drops a start that still waits for its delay, which would otherwise set the new run
        // back to its beginning.
        Stop();
        if (!Check()) return;
        // Read before the delay, not after it. If the node stands at 10 now and is moved to 50
        // meanwhile, the run still sets out from 10.
        if (useCurrentFrom) SetFromValue();
        // Shows the start value during the delay; without this the node keeps its own look until
        // the run's first frame.
        if (startOnFirstFrame) UpdateAnimation(0);
        if (startDelay > 0) Run(PlayAnimationAfterDelay(startDelay));
        else PlayAnimation();
    }

    /// <summary>It halts where it is and tells nobody.</summary>
    public void Stop()
    {
        IsPlaying = false;
        StopSteps();
    }

    Steps PlayAnimationAfterDelay(float delay)
    {
        yield return delay;
        PlayAnimation();
    }

    /// <summary>
    /// Writes nothing yet. The next OnFrame does, with one tick already gone.
    /// </summary>
    void PlayAnimation() => (elapsedTime, IsPlaying) = (0, true);

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        elapsedTime += (float)World.Tick;
        // Written before the check for the end, so the last frame lands on a progress of exactly 1
        // however far the tick overshoots.
        UpdateAnimation(elapsedTime);
        if (elapsedTime < duration) return;
        IsPlaying = false;
        if (loopType == LoopType.None) Finish();
        else
        {
            // Swaps the ends: after 0 to 100 comes 100 to 0. useCurrentFrom goes off, or Play
            // would replace the swapped start with a value read from the node.
            if (loopType == LoopType.Reverse)
                (useCurrentFrom, fromValue, toValue, fromColor, toColor) = (false, toValue, fromValue, toColor, fromColor);
            // A whole new start, so startDelay is waited out before each round.
            Play();
        }
    }

    void Finish()
    {
        // Taken first, because the listener needs the node after this component has been removed
        // from it. Removal comes before the call, so a listener that asks for the same property
        // gets a fresh animation, not the one that is leaving.
        var node = Node;
        if (destroyOnFinish) node.Remove(this);
        OnAnimationFinished?.Invoke(node);
    }

    bool Check()
    {
        // Only a colour needs a graphic; the other properties belong to the node itself. On
        // failure Play returns with the animation stopped.
        if (type != Type.Color || Node.Get<Visual>() is not null) return true;
        Log.Error($"[UIAnimation] {type} on \"{Node.Name}\" has no graphic");
        return false;
    }

    void SetFromValue()
    {
        if (type == Type.Color) fromColor = Node.Get<Visual>()!.Color;
        else fromValue = Value;
    }

    void UpdateAnimation(float time)
    {
        var t = GetLerpT(time);
        // A colour's share is clamped, a number's is not, so a curve may overshoot: from 0 to 100,
        // a share of 1.1 gives 110.
        if (type == Type.Color) Node.Get<Visual>()!.Color = fromColor.Mix(toColor, Math.Clamp(t, 0, 1));
        else Value = fromValue + (toValue - fromValue) * t;
    }

    float GetLerpT(float time)
    {
        // From 0 to 1: .15 of .3 seconds is .5. Without a positive duration it is 1 at once, which
        // also avoids dividing by zero.
        var progress = duration > 0 ? Math.Min(time / duration, 1) : 1;
        // Custom without a curve falls through to the last case and runs evenly, like Linear.
        return style switch
        {
            Style.EaseIn => Ease.In(progress),
            Style.EaseOut => Ease.Out(progress),
            Style.Custom when animationCurve is not null => animationCurve(progress),
            _ => progress,
        };
    }

    /// <summary>
    /// The number behind the type. Color never comes here, since both callers branch off before;
    /// the getter's last case therefore stands for Alpha.
    /// </summary>
    float Value
    {
        get => type switch
        {
            Type.PositionX => Node.Position.X,
            Type.PositionY => Node.Position.Y,
            Type.ScaleX => Node.Scale.X,
            Type.ScaleY => Node.Scale.Y,
            Type.RotationZ => Node.Angle,
            Type.Width => Node.Size.X,
            Type.Height => Node.Size.Y,
            _ => Node.Opacity,
        };
        set
        {
            switch (type)
            {
                case Type.PositionX: Node.Position = Node.Position with { X = value }; break;
                case Type.PositionY: Node.Position = Node.Position with { Y = value }; break;
                case Type.ScaleX: Node.Scale = Node.Scale with { X = value }; break;
                case Type.ScaleY: Node.Scale = Node.Scale with { Y = value }; break;
                case Type.RotationZ: Node.Angle = value; break;
                case Type.Width: Node.Size = Node.Size with { X = value }; break;
                case Type.Height: Node.Size = Node.Size with { Y = value }; break;
                case Type.Alpha: Node.Opacity = value; break;
            }
        }
    }
}
