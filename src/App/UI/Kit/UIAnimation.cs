namespace Kestova.App;

/// <summary>Changes one property of its node over time. A second one for the same property takes the first one's place.</summary>
public sealed class UIAnimation : Component
{
    public enum Type { PositionX, PositionY, ScaleX, ScaleY, RotationZ, Width, Height, Color, Alpha }

    public enum LoopType { None, Repeat, Reverse }

    public enum Style { Linear, EaseIn, EaseOut, Custom }

    Tween? run;

    /// <summary>Names the animations that start and stop together.</summary>
    public string id = "";
    public Type type;
    public LoopType loopType;
    public Style style;
    public float duration, startDelay;

    /// <summary>Takes the start value at once, also when the run begins later.</summary>
    public bool startOnFirstFrame;

    /// <summary>Begins where the node is.</summary>
    public bool useCurrentFrom;
    public bool playOnStart;
    public float fromValue, toValue;
    public Color fromColor = Color.White, toColor = Color.White;
    public bool destroyOnFinish;

    /// <summary>The easing of style <see cref="Style.Custom"/>.</summary>
    [NotStored]
    public Func<float, float>? animationCurve { get; set; }

    [NotStored]
    public Action<Node>? OnAnimationFinished { get; set; }

    public bool IsPlaying => run is { IsOver: false };

    /// <summary>An animation that leaves when it is over; it begins where the node is unless told otherwise.</summary>
    public static UIAnimation Create(Node node, Type type, float to, float duration, float? from = null)
    {
        Each(node, a => a.type == type, a => a.Leave());
        return node.Add(new UIAnimation { type = type, duration = duration, toValue = to, fromValue = from ?? 0, useCurrentFrom = from is null, destroyOnFinish = true });
    }

    public static void DestroyAllAnimations(Node node) => Each(node, _ => true, a => a.Leave());

    public static void PlayAllById(Node node, string animationId) => Each(node, a => a.id == animationId, a => a.Play());

    public static void StopAllById(Node node, string animationId) => Each(node, a => a.id == animationId, a => a.Stop());

    static void Each(Node node, Func<UIAnimation, bool> which, Action<UIAnimation> act) => Array.ForEach([.. node.All<UIAnimation>().Where(which)], act);

    protected override void OnStart()
    {
        if (playOnStart) Play();
    }

    public void Play()
    {
        Stop();
        if (type == Type.Color && Node.Get<Visual>() is null)
        {
            Log.Error($"{this}: there is nothing to colour");
            return;
        }
        if (useCurrentFrom) (fromValue, fromColor) = (Value, type == Type.Color ? Node.Get<Visual>()!.Color : fromColor);
        if (startOnFirstFrame) Apply(0);
        run = Count(0, 1, duration, Apply).Ease(Easing).Delay(startDelay).Then(Finish);
        if (loopType != LoopType.None) run.Loop(backAndForth: loopType == LoopType.Reverse);
    }

    public void Stop() => run?.Stop();

    void Leave()
    {
        Stop();
        Node.Remove(this);
    }

    void Finish()
    {
        var node = Node;
        if (destroyOnFinish) Leave();
        OnAnimationFinished?.Invoke(node);
    }

    Func<float, float> Easing => style switch
    {
        Style.EaseIn => Ease.In,
        Style.EaseOut => Ease.Out,
        Style.Custom when animationCurve is not null => animationCurve,
        _ => Ease.Linear,
    };

    void Apply(float progress)
    {
        if (type == Type.Color) Node.Get<Visual>()!.Color = fromColor.Mix(toColor, Math.Clamp(progress, 0, 1));
        else Value = fromValue + (toValue - fromValue) * progress;
    }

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
            Type.Alpha => Node.Opacity,
            _ => 0,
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
