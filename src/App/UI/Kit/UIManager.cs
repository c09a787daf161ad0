namespace Kestova.App;

/// <summary>Short notes to the person in front of the app: toasts, the loading bar and tooltips. They lie above every scene.</summary>
public sealed class UIManager : SingletonComponent<UIManager>
{
    public ToastView toastView = null!;
    public LoadingView loadingView = null!;

    /// <summary>A message that goes by itself. A newer one takes its place.</summary>
    public void ShowToast(string msg, float seconds = 3) => toastView.ShowToast(msg, seconds);

    /// <summary>Blocks the app while a request runs. It stays until every one that showed it has called <see cref="HideLoadingBar"/>.</summary>
    public void ShowLoadingBar(string msg) => loadingView.Show(msg);

    public void HideLoadingBar() => loadingView.Hide();

    /// <summary>Puts a tooltip beside a node and shows it.</summary>
    public void ShowToolTip(Tooltip tooltip, Node obj)
    {
        if (obj.Alive()) tooltip.ShowAt(obj);
    }

    public void HideToolTip(Tooltip tooltip) => tooltip.Node.Hide();
}
