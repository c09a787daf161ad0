using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Fetches and installs a newer version. It writes the percentage to the settings under "downloadProgress", and deletes that when it fails.</summary>
public interface IUpdates
{
    void StartUpdate(string version);
}

/// <summary>Tells of a newer version and leads to it: through the shop, or for a copy without one by its own download.</summary>
public sealed class EnforceUpgrade_Alert : AlertWindow
{
    readonly Node upgradeButton, progressButton;
    readonly Label value = new("0%", 44) { Color = Color.White };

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
        contentText.Text = $"新版本 <color=orange>{RichText.Escape(LatestVersion.Replace('-', '.'))}</color> 来啦！";
        return [Pic("🎁", 0, 230, 200), Group("content", 0, 70, 780, 90, contentText), upgradeButton, progressButton];
    }

    protected override void OnFrame()
    {
        if (!progressButton.Active) return;
        var downloadProgress = Settings.Text("downloadProgress");
        if (downloadProgress == "") ShowProgress(false);
        value.Text = downloadProgress == "100" ? "正在安装…" : $"{MESSAGES.downloadStr} {downloadProgress}%";
    }

    void OnClickUpgradeBtn()
    {
        if (DataManager.Instance.storeId == "0" && World.The<IUpdates>() is { } updates)
        {
            Settings.Set("downloadProgress", "0");
            ShowProgress(true);
            updates.StartUpdate(LatestVersion.Replace(".", "").Replace("-", ""));
        }
        else if (World.Desk.Open(CURL.GetPicURL(ServerManager.Instance.debugMode) + "download")) After(1.5f, World.Desk.Quit);
        else UIManager.Instance.ShowToast(MESSAGES.downloadApkError);
    }

    void ShowProgress(bool isLoading) => (progressButton.Active, upgradeButton.Active) = (isLoading, !isLoading);
}
