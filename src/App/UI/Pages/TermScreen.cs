using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Shows an agreement on top of the scene that asks for it.</summary>
public sealed class TermScreen : IScreen
{
    readonly WebPage webView = new();

    public static Node Build() => new Node { With = { Scenery.Build(), new Node("terms") { With = { new TermScreen() } }.Fill() } }.Fill();

    protected override void OnCreated()
    {
        var data = DataManager.Instance;
        var host = CURL.GetPicURL(devMode: false);
        var isAddress = data.htmlOption != 0;
        if (!isAddress) data.termHTMLTitle = MESSAGES.Privacy1;
        Node.Add(Ui.BackButton(() => UserController.Instance.RemoveScene("Term"), "backBtn"));
        Node.Add(Text(data.termHTMLTitle, 64, 0, 446, 1400));
        Node.Add(WebPage.Build(webView, 0, -60, 1560, 880));
        if (isAddress) webView.Load(host.TrimEnd('/') + data.termHTMLStr);
        else webView.Show(data.termHTMLStr, new Uri(host));
    }
}
