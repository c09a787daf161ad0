/*
 * Shows either a page loaded from the service or HTML that is already at hand, as the shared Data
 * says. Whoever opens it must have filled Data first, as TermPage does.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Shows an agreement on top of the scene that asks for it.</summary>
public sealed class TermScreen : IScreen
{
    readonly WebPage webView = new();

    public static Node Build() => new Node { With = { Scenery.Build(), new Node("terms") { With = { new TermScreen() } }.Fill() } }.Fill();

    protected override void OnCreated()
    {
        var host = CURL.GetPicURL(devMode: false);
        var isAddress = Data.htmlOption != 0;
        // Must come before the title is read for the label below.
        if (!isAddress) Data.termHTMLTitle = MESSAGES.Privacy1;
        var titleLabel = new Label(User.GetTermTitle(), 64);
        Node.Add(Ui.BackButton(BackButtonClicked, "backBtn"));
        Node.Add(Group("titleLabel", 0, 446, 1400, 110, titleLabel));
        Node.Add(webView.Build(0, -60, 1560, 880));
        var page = User.GetTermHTML();
        // Trimming leaves a single slash between the host and a path such as "/Help/agreement3".
        if (isAddress) webView.Load(host.TrimEnd('/') + page);
        else webView.Show(page, new Uri(host));
    }

    void BackButtonClicked() => User.RemoveScene("Term");
}
