namespace Kestova.App;

/// <summary>The service's page on which a family adds its second child, on a portrait stage.</summary>
public sealed class SubAccountCreateScreen : IScreen
{
    readonly WebPage webView = new();

    public static Node Build()
    {
        var scene = ScreenManager.Scene(new SubAccountCreateScreen { id = "sub_account" });
        scene.Add(Scenery.Build(), 0);
        return scene;
    }

    protected override void OnCreated()
    {
        webView.Message += message =>
        {
            if (message == "close") UserController.Instance.LoadAppScene();
            else if (message == "success") UserController.Instance.LoadAccountList(_ => UserController.Instance.ShowParentSettingView());
        };
        Node.Add(Ui.BackButton(UserController.Instance.ShowParentSettingView, "backButton"));
        Node.Add(WebPage.Build(webView, 0, 0, 760, 1040));
        // A phone number would prove nothing: the page opens for whoever is signed in.
        var token = UserController.Instance.GetCurrentUser().active_dev_id;
        webView.Load($"{CURL.GetPicURL(ServerManager.Instance.debugMode)}Wechat/h5_aux_create?token={Uri.EscapeDataString(token)}");
    }
}
