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

    public string Id => id;

    protected static UserController User => UserController.Instance;
    protected static DataManager Data => DataManager.Instance;

    ScreenManager Stack => Node.Above<ScreenManager>() ?? ScreenManager.Instance;

    protected override void OnShown() => Initialize();

    /// <summary>Runs every time the screen is shown: the place to bring its content up to date.</summary>
    public virtual void Initialize() { }

    public virtual void Show(bool back, bool immediate) => Transition(showTransition, back, immediate, show: true);

    public virtual void Hide(bool back, bool immediate) => Transition(hideTransition, back, immediate, show: false);

    public virtual void NextScreen(string screenId) => Stack.Show(screenId);

    public virtual void Back() => Stack.Back();

    void Transition(TransitionInfo info, bool back, bool immediate, bool show)
    {
        // Whatever was left of an earlier coming or going must not touch this one.
        UIAnimation.DestroyAllAnimations(Node);
        Node.Position = Vector2.Zero;
        // A screen that comes back while it is still leaving is brought up to date, too.
        if (show) Node.Hide();
        var moves = info.animate && !immediate;
        // On the way a second tap or key would lead on from the wrong place.
        World.Focus = null;
        SetVisibility(show || moves);
        if (moves) Node.Touchable = false;
        if (moves && info.animationType == TransitionInfo.Type.Fade) StartFadeAnimation(info, show);
        else if (moves) StartSwipeAnimation(info, show, back);
        info.onTransition.Invoke();
    }

    void SetVisibility(bool isVisible) => (Node.Opacity, Node.Touchable, Node.Active) = (isVisible ? 1 : 0, isVisible, isVisible);

    void StartFadeAnimation(TransitionInfo info, bool show) =>
        Play(info, show, UIAnimation.Alpha(Node, show ? 0 : 1, show ? 1 : 0, info.animationDuration));

    void StartSwipeAnimation(TransitionInfo info, bool show, bool back)
    {
        var aside = Node.Width * (show == back ? -1 : 1);
        Play(info, show, UIAnimation.PositionX(Node, show ? aside : 0, show ? 0 : aside, info.animationDuration));
    }

    void Play(TransitionInfo info, bool show, UIAnimation animation)
    {
        (animation.style, animation.animationCurve, animation.startOnFirstFrame) = (info.animationStyle, info.animationCurve, true);
        animation.OnAnimationFinished = _ => SetVisibility(show);
        animation.Play();
    }
}
