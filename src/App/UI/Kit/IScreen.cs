namespace Kestova.App;

/// <summary>A page that fills the window. Its scene's <see cref="ScreenManager"/> shows it by its id.</summary>
public abstract class IScreen : UIComponentBase
{
    /// <summary>How a screen comes and goes.</summary>
    public sealed class TransitionInfo
    {
        public enum Type { Fade, Swipe }

        public bool animate = true;
        public Type animationType = Type.Swipe;
        public float animationDuration = .35f;
        public UIAnimation.Style animationStyle = UIAnimation.Style.EaseOut;
        public Func<float, float>? animationCurve;
        public Signal onTransition { get; set; } = [];
    }

    public string id = "";
    public TransitionInfo showTransition = new(), hideTransition = new();

    /// <summary>Runs every time the screen is shown: the place to bring its content up to date.</summary>
    public virtual void Initialize() { }

    protected override void OnShown() => Initialize();

    ScreenManager Stack => Node.Above<ScreenManager>() ?? ScreenManager.Instance;

    public void NextScreen(string screenId) => Stack.Show(screenId);

    public virtual void Back() => Stack.Back();

    public virtual void Show(bool back, bool immediate) => Transition(showTransition, back, immediate, show: true);

    public virtual void Hide(bool back, bool immediate) => Transition(hideTransition, back, immediate, show: false);

    void Transition(TransitionInfo info, bool back, bool immediate, bool show)
    {
        // Whatever was left of an earlier coming or going must not touch this one.
        UIAnimation.DestroyAllAnimations(Node);
        (Node.Position, Node.Opacity, Node.Touchable) = (Vector2.Zero, 1, show);
        if (show) Node.Restart();
        if (info.animate && !immediate)
        {
            if (info.animationType == TransitionInfo.Type.Fade) Play(info, UIAnimation.Type.Alpha, show ? 0 : 1, show ? 1 : 0);
            else
            {
                var aside = Node.Width * (show == back ? -1 : 1);
                Play(info, UIAnimation.Type.PositionX, show ? aside : 0, show ? 0 : aside);
            }
        }
        else if (!show) Node.Hide();
        info.onTransition.Invoke();
    }

    void Play(TransitionInfo info, UIAnimation.Type type, float from, float to)
    {
        var animation = UIAnimation.Create(Node, type, to, info.animationDuration, from);
        (animation.style, animation.animationCurve, animation.startOnFirstFrame) = (info.animationStyle, info.animationCurve, true);
        if (!Node.Touchable) animation.OnAnimationFinished = node => node.Hide();
        animation.Play();
    }
}
