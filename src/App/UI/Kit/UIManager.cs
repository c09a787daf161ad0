namespace Kestova.App;

/// <summary>Short notes to the person in front of the app: toasts, the loading bar and tooltips. They lie above every scene.</summary>
public sealed class UIManager : SingletonComponent<UIManager>
{
    public ToastView toastView = null!;
    public LoadingView loadingView = null!;

    /// <summary>A message that goes by itself. A newer one takes its place.</summary>
    public void ShowToast(string msg, float seconds = 3) => Try(() => toastView.ShowToast(msg, seconds));

    /// <summary>Blocks the app while a request runs. It stays until every one that showed it has called <see cref="HideLoadingBar"/>.</summary>
    public void ShowLoadingBar(string msg) => Try(() => loadingView.Show(msg));

    public void HideLoadingBar() => loadingView.Hide();

    /// <summary>Puts a tooltip beside a node and shows it.</summary>
    public void ShowToolTip(Tooltip tooltip, Node obj)
    {
        if (tooltip.Node.Parent is not { } parent || !obj.Alive()) return;
        var centre = parent.FromWorld(obj.Middle) - parent.Corner - parent.Extent / 2;
        tooltip.setTooltipPosition(centre.X, centre.Y, obj.Width, obj.Height);
        tooltip.ShowTooltip();
    }

    public void HideToolTip(Tooltip tooltip) => tooltip.HideTooltip();

    /// <summary>A picture of its own that looks the same; null when there is nothing to see.</summary>
    public Sprite? duplicateTexture(Sprite source) => Sprite.Read(source.Png());

    // A note that can't be shown must not stop the work that it tells of.
    static void Try(Action show)
    {
        try
        {
            show();
        }
        catch (Exception) { }
    }
}
