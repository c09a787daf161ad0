using System.Security.Cryptography;

namespace Kestova.App;

/// <summary>Fetches a newer version for a copy that came from no shop. Only what its maker has signed is ever installed.</summary>
public sealed class UpdateManager : SingletonComponent<UpdateManager>
{
    const float Patience = 3600;

    bool isBusy;
    int notified;

    /// <summary>The address of the package, and where it is written.</summary>
    public string apkUrl = "", apkPath = "";

    static Settings Settings => DataManager.Settings;

    /// <param name="apkVersion">The version without its dots. It becomes part of an address and of a file's name, so it holds nothing but letters and digits.</param>
    public void StartUpdate(string apkVersion)
    {
        if (isBusy) return;
        if (apkVersion == "" || !apkVersion.All(char.IsAsciiLetterOrDigit))
        {
            Log.Warning(apkVersion == "" ? "APK version is not provided." : "APK version is not valid.");
            return;
        }
        var (config, isDebug) = (AppConfig.Current, ServerManager.Instance.debugMode);
        var fileName = $"kestova{apkVersion}{(isDebug ? "-dev" : "")}.apk";
        apkPath = DataManager.FileOf(fileName);
        apkUrl = $"{(config.UpdateHost == "" ? config.HostFor(isDebug) : config.UpdateHost.TrimEnd('/'))}/uploads/apk/{fileName}";
        (isBusy, notified) = (true, -5);
        Tell(0);
        Web.Send(apkUrl, null, Patience, package =>
        {
            if (!package.Success) Fail(package.Error);
            else Web.Send(apkUrl + ".sig", null, ServerManager.Instance.patience, signature =>
            {
                if (signature.Success && IsSigned(package.Body, signature.Body, config.UpdateKey)) Run(Install(package.Body));
                else Fail("the package is not signed by its maker");
            });
        }, progress => Tell((int)(progress * 100)));
    }

    // 100 means that the package is here and ours, so a download alone ends with 99.
    void Tell(int percent)
    {
        if (!isBusy) return;
        Settings.Set("downloadProgress", $"{Math.Min(percent, 99)}");
        if (percent < notified + 5) return;
        notified = percent / 5 * 5;
        NotificationManager.Instance.ShowDownloadProgress(notified);
    }

    /// <summary>Is this the maker's signature (ECDSA with SHA-256, as openssl writes it) of the package?</summary>
    public static bool IsSigned(byte[] package, byte[] signature, string publicKey)
    {
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            return key.VerifyData(package, signature, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            return false;
        }
    }

    Steps Install(byte[] package)
    {
        var desk = World.Desk;
        var installing = Task.Run(() =>
        {
            AtomicFile.Write(apkPath, package);
            return desk.Install(apkPath);
        });
        yield return Wait.Until(() => installing.IsCompleted);
        File.Delete(apkPath);
        if (!installing.IsCompletedSuccessfully || !installing.Result)
        {
            Fail("the package can't be installed");
            yield break;
        }
        Settings.Set("downloadProgress", "100");
        ServerManager.Instance.SendAppLog("info", "Download completed");
        yield return 1.5f;
        World.Desk.Quit();
    }

    void Fail(string error)
    {
        isBusy = false;
        Settings.Delete("downloadProgress");
        NotificationManager.Instance.ShowDownloadProgress(0);
        Log.Warning($"Download failed: {error}");
        ServerManager.Instance.SendAppLog("error", $"Download failed: {error}");
        UIManager.Instance.ShowToast(MESSAGES.downloadApkError, 5);
    }
}
