namespace Kestova.App;

/// <summary>Gets a check-in card to the family's friends: a copied picture goes into any chat, a saved one wherever the family shows its pictures.</summary>
public sealed class WechatShare : SingletonComponent<WechatShare>
{
    /// <summary>Waits for the end of the share that is on its way.</summary>
    public Action<bool, string>? OnShareResultCallback;

    /// <summary>Copies the picture for one chat, or saves it for all friends (moments). It succeeds only when that was really done, and fails at once while another share waits.</summary>
    public void OnShareWechat(bool moment, string title, string text, string imagePath, Action<bool, string> callback)
    {
        if (OnShareResultCallback is not null)
        {
            callback(false, "Another share is still open");
            return;
        }
        OnShareResultCallback = callback;
        var card = File.Exists(imagePath) ? File.ReadAllBytes(imagePath) : [];
        if (Sprite.Read(card) is null) End(false, $"There is no picture {imagePath}");
        else if (moment) World.Desk.SaveFile($"{title} {DataManager.Instance.ConvertDate(DateTime.Now)}.png", card, saved => End(saved, saved ? "Saved" : "Cancel !"));
        else End(World.Desk.CopyPicture(card), "Copied");
    }

    void End(bool success, string message)
    {
        var callback = OnShareResultCallback;
        OnShareResultCallback = null;
        if (!success) Log.Info($"Share Status: {message}");
        callback?.Invoke(success, message);
    }

    /// <summary>Opens what points are for.</summary>
    public void openMiniProgram() => AppManager.Instance.ShowPointHisotry();

    /// <summary>Whoever shares has agreed to the terms when the app began; nobody outside needs to hear of it.</summary>
    public void SubmitPolicyGrantRule() { }
}
