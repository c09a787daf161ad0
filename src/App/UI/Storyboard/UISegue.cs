/*
 * Carries out a change of views, at once, by fading or by pushing. Perform defers to
 * PerformFromMainThread, which warns both views, moves them and ends in TransitionCompleted.
 * Leaving and Coming are worked out from the public fields at each use, so those fields must stay
 * the same until the transition is over.
 */
namespace Kestova.App;

/// <summary>Leads from one view to another.</summary>
public sealed class UISegue : Component
{
    public enum AnimatedTransitionType { pushLeft, pushRight, fade }

    /// <summary>Replace the source, lie over it, or only take it away.</summary>
    public enum TransitionType { swap, presentOnTop, dismiss }

    public bool animatedTransition;
    public AnimatedTransitionType animatedTransitionType;
    public float transitionTime = .35f;
    public TransitionType transitionType;

    /// <summary>The view that it leads from, unless that is the one on which it lies.</summary>
    public UIView? overrideSourceView;
    public UIView? targetView;

    /// <summary>
    /// Without an override, the segue must lie below a UIView.
    /// </summary>
    UIView Source => overrideSourceView ?? Node.Above<UIView>()!;

    // Who goes and who comes; either may be none.
    UIView? Leaving => transitionType == TransitionType.presentOnTop ? null : Source;
    UIView? Coming => transitionType == TransitionType.dismiss ? null : targetView;

    public void Perform() => After(0, PerformFromMainThread);

    public void PerformFromMainThread()
    {
        // Under presentOnTop nobody is leaving, so the source stays visible and keeps its touch
        // state.
        if (transitionType == TransitionType.presentOnTop) Coming?.Node.ToFront();
        Leaving?.ViewWillDissappear();
        Coming?.ViewWillAppear(Source);
        if (!animatedTransition)
        {
            HideSource();
            Appear(1);
            TransitionCompleted();
        }
        else if (animatedTransitionType == AnimatedTransitionType.fade) Fade();
        else Push(animatedTransitionType == AnimatedTransitionType.pushLeft ? -1 : 1);
    }

    void Appear(float alpha)
    {
        // Alpha is set before the view becomes visible, so it can't flash up at its old opacity.
        Coming?.SetAlpha(alpha);
        Coming?.SetVisible(true);
    }

    void Fade()
    {
        Appear(0);
        // The halves follow each other: at .35 the new view fades in for .175, then the old one
        // fades out for .175.
        if (Coming is { } coming) coming.Node.FadeTo(1, transitionTime / 2).Then(FadeSource);
        else FadeSource();
    }

    void FadeSource()
    {
        if (Leaving is { } leaving) leaving.Node.FadeTo(0, transitionTime / 2).Then(End);
        else End();
    }

    void Push(int way)
    {
        var aside = new Vector2(way * World.Width, 0);
        // With a view coming, its own move completes the transition, so this one only hides the
        // source; otherwise End does both. For pushLeft the source goes to -World.Width while the
        // other comes from +World.Width.
        Leaving?.viewContent.MoveTo(aside, transitionTime).Then(Coming is null ? End : HideSource);
        if (Coming is not { } coming) return;
        coming.viewContent.Position = -aside;
        Appear(1);
        coming.viewContent.MoveTo(Vector2.Zero, transitionTime).Then(TransitionCompleted);
    }

    void End()
    {
        // Hidden first, because TransitionCompleted puts the view back in place at full opacity,
        // which would otherwise be seen.
        HideSource();
        TransitionCompleted();
    }

    public void HideSource() => Leaving?.SetVisible(false);

    // The view that went is ready to come again.
    public void TransitionCompleted()
    {
        if (Leaving is { } left)
        {
            left.ViewDisappeared();
            left.viewContent.Position = Vector2.Zero;
            left.SetAlpha(1);
        }
        Coming?.ViewAppeared();
    }
}
