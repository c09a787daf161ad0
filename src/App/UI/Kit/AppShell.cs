using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What stands on the stage as long as the app runs: the services, the scenes, and above them popups, the loading bar and toasts.</summary>
public static class AppShell
{
    public static Node Build(params IEnumerable<IPiece?> services)
    {
        var toast = new ToastView { msg_Text = new Label("", 44) { Color = Color.White } };
        var loading = new LoadingView { msg_Text = new Label("", 44) };
        var app = new Node("Kestova")
        {
            With =
            {
                new Node("Services") { With = { services } },
                new Node("Scenes") { With = { new AppScenes() } }.Fill(),
                new Node("Popups") { With = { new PopupManager() } }.Fill(),
                new Node("Overlays")
                {
                    With =
                    {
                        new UIManager { toastView = toast, loadingView = loading },
                        Cover("LoadingView", Color.Ink.Fade(.3f), loading, Panel("card", 0, 0, 480, 160, Color.White, loading.msg_Text)),
                        Pill("ToastView", 0, -380, 900, 110, Color.Ink.Fade(.92f), toast, toast.msg_Text),
                    },
                }.Fill(),
            },
        }.Fill();
        toast.Node.Hide();
        loading.Node.Hide();
        return app;
    }
}
