using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Tells of a newer version and leads to it: through the shop, or for a copy without one by its own download.</summary>
public sealed class EnforceUpgrade_Alert : AlertWindow
{
    readonly Node upgradeButton, progressButton;
    readonly Label value = new("", 44) { Color = Color.White };
    string downloadProgress = "";

    /// <summary>The page that offers the newer version.</summary>
    public string _apkDownloadUrl = "";

    public EnforceUpgrade_Alert()
    {
        (label1, label2, suggestion) = ("退出", "以后再说", Color.Blue);
        upgradeButton = TextButton("upgradeButton", "马上更新", 0, -70, 560, 116, Color.Orange, OnClickUpgradeBtn);
        progressButton = Pill("progressButton", 0, -70, 560, 108, Color.Green, Group("value", 0, 0, 400, 80, value));
        progressButton.Hide();
    }

    static Settings Settings => DataManager.Settings;

    static string LatestVersion => Settings.Text("latestAppVersion");

    protected override Vector2 Size => new(900, 760);

    protected override IEnumerable<IPiece> Content()
    {
        (contentText.FontSize, contentText.Color) = (64, Color.Orange);
        return [Pic("🎁", 0, 255, 180), Text("新版本来啦！", 48, 0, 130, 780), Group("content", 0, 50, 780, 110, contentText), upgradeButton, progressButton];
    }

    protected override void OnStart() => contentText.Text = RichText.Escape(LatestVersion.Replace('-', '.'));

    protected override void OnFrame()
    {
        var progress = Settings.Text("downloadProgress");
        if (progress == downloadProgress) return;
        downloadProgress = progress;
        value.Text = $"{progress}%";
        // A download that failed can be tried again.
        (progressButton.Active, upgradeButton.Active) = (progress != "", progress == "");
        if (progress == "100") Run(HandleDownloadCompletion());
    }

    public void OnClickUpgradeBtn()
    {
        if (DataManager.Instance.storeId == "0") UpdateManager.Instance.StartUpdate(LatestVersion.Replace(".", "").Replace("-", ""));
        else if (World.Desk.Open(_apkDownloadUrl)) After(1.5f, World.Desk.Quit);
        else UIManager.Instance.ShowToast(MESSAGES.downloadApkError);
    }

    // The window stays: the app is up to date only when the new version runs.
    Steps HandleDownloadCompletion()
    {
        yield return 1.5f;
        value.Text = "正在安装……";
    }
}
