namespace Kestova.App;

/// <summary>Opens the agreements, on top of whatever is on the stage.</summary>
public static class TermPage
{
    const string Agreement = "/Help/agreement3", Privacy = "/Help/privacy_agreement3", Removal = "/Help/remove_agreement3";

    /// <summary>"tos" and "agreement" are the user agreement under two titles, "upa" is the privacy policy, "remove" what happens when a family leaves.</summary>
    public static void Open(string link)
    {
        (string Path, string Title)? page = link switch
        {
            "tos" => (Agreement, MESSAGES.Privacy1),
            "agreement" => (Agreement, MESSAGES.Privacy3),
            "upa" => (Privacy, MESSAGES.Privacy2),
            "remove" => (Removal, "注销协议"),
            _ => null,
        };
        if (page is null) return;
        var data = DataManager.Instance;
        (data.termHTMLStr, data.termHTMLTitle, data.htmlOption) = (page.Value.Path, page.Value.Title, 1);
        AppManager.Instance.ShowTermScene();
    }
}
