namespace Kestova.App;

/// <summary>One of a storyboard's views, each as large as the stage. It can be touched between <see cref="ViewAppeared"/> and <see cref="ViewWillDissappear"/>.</summary>
public class UIView : Component
{
    /// <summary>What moves when views push each other aside.</summary>
    public Node viewContent => Node["ViewContent"];

    public bool IsVisible => Node.Active;

    [NotStored]
    public bool InputActive
    {
        get => Node.Touchable;
        set => Node.Touchable = value;
    }

    public virtual void ViewWillAppear(UIView? sourceView) { }

    public virtual void ViewAppeared() => InputActive = true;

    public virtual void ViewWillDissappear() => InputActive = false;

    public virtual void ViewDisappeared() { }

    public void SetAlpha(float alpha) => Node.Opacity = alpha;

    public void SetVisible(bool isVisible) => Node.Active = isVisible;
}

/// <summary>Owns the views below it and begins with one of them.</summary>
public sealed class UIStoryboard : Component
{
    public UIView initialView = null!;

    public IEnumerable<UIView> Views => Node.AllBelow<UIView>();

    protected override void OnStart()
    {
        foreach (var view in Views)
        {
            view.ViewWillDissappear();
            view.SetVisible(false);
            view.ViewDisappeared();
        }
        initialView.ViewWillAppear(null);
        initialView.SetVisible(true);
        initialView.ViewAppeared();
        Run(Settle());
    }

    // A finger that was down before has nothing to do with the first view.
    Steps Settle()
    {
        Node.Touchable = false;
        for (var i = 0; i < 3; i++) yield return Wait.FrameEnd;
        Node.Touchable = true;
    }
}

/// <summary>Turns while something takes long.</summary>
public sealed class UISpinner : Component
{
    public bool isActive => Node.Get<Visual>()!.Enabled;

    public void Show() => Set(true);

    public void Hide() => Set(false);

    void Set(bool spinning) => Node.Get<Visual>()!.Enabled = Node.Need<RotateObject>().Enabled = spinning;
}
