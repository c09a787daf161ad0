namespace Kestova.App;

/// <summary>The service's page on which a family adds its second child, on a portrait stage.</summary>
public sealed class SubAccountCreateScreen : IScreen
{
    readonly WebPage webView = new();

    public static Node Build() => Scenery.Behind(ScreenManager.Scene(new SubAccountCreateScreen { id = "sub_account" }));

    protected override void OnCreated()
    {
        webView.Message += message =>
        {
            if (message == "close") User.LoadAppScene();
            else if (message == "success") User.LoadAccountList(_ => ShowBoth());
        };
        Node.Add(Ui.BackButton(User.ShowParentSettingView, "backButton"));
        Node.Add(webView.Build(0, 0, 760, 1040));
        // A phone number would prove nothing: the page opens for whoever is signed in.
        var token = User.GetCurrentUser().active_dev_id;
        webView.Load($"{CURL.GetPicURL(ServerManager.Instance.debugMode)}Wechat/h5_aux_create?token={Uri.EscapeDataString(token)}");
    }

    // The family sees at once that there are two now, and can choose.
    static void ShowBoth()
    {
        AppScenes.Instance.Loaded += Choose;
        User.ShowParentSettingView();
        UIManager.Instance.ShowToast("添加成功！");

        static void Choose(string scene)
        {
            AppScenes.Instance.Loaded -= Choose;
            World.Current.Find<ParentModeScreen>()?.ShowChildren();
        }
    }
}
