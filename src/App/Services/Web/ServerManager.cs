using Kestova.Model;

namespace Kestova.App;

/// <summary>
/// The client of the service. Each operation ends in exactly one completion on the main thread: success, a message for the person,
/// and the answer when the service gave one that could be read.
/// </summary>
public sealed partial class ServerManager : SingletonComponent<ServerManager>
{
    // An answer from further away in time may have been recorded and played back.
    const double Fresh = 600;

    public string currentVersion = "3";
    public bool debugMode;

    /// <summary>Seconds that a request may take; pictures get six times as many.</summary>
    public float patience = 20;

    EasyAES? aes;

    static Settings Settings => DataManager.Settings;

    /// <summary>Fetches the text from which the cipher's key is made. A failure leaves the key as it was.</summary>
    public void GetCryptoKey(Action<bool>? callback = null) =>
        ECallGetAPI(Address(CURL.getEncryptKey), (success, text) => callback?.Invoke(success && TakeKey(text)));

    bool TakeKey(string text)
    {
        if (Wire.FromBase64(text) is not { Length: > 0 } key) return false;
        aes = new EasyAES(key, 256, AppConfig.Current.IvKey);
        return true;
    }

    string Address(string name) => CURL.GetAPIURL(debugMode, currentVersion, name);

    // Transports.

    // By their names in the log.
    enum Way { CallCryptoAPI, ECallPostAPI, ECallGetAPI }

    /// <summary>Posts a form whose answer is a cipher. It waits for the key where there is none yet.</summary>
    public void ECallCryptoAPI<T>(string path, WebForm form, Action<bool, string, T?>? callback) where T : CWResponse
    {
        if (aes is null) GetCryptoKey(_ => Send(Way.CallCryptoAPI, path, form, callback));
        else Send(Way.CallCryptoAPI, path, form, callback);
    }

    public void ECallPostAPI<T>(string path, WebForm form, Action<bool, string, T?>? callback) where T : WResponse
    {
        if (aes is null) GetCryptoKey();
        Send(Way.ECallPostAPI, path, form, callback);
    }

    public void ECallGetAPI<T>(string path, Action<bool, string, T?>? callback) where T : WResponse => Send(Way.ECallGetAPI, path, null, callback);

    public void ECallGetAPI(string path, Action<bool, string> callback) =>
        Web.Send(path, null, patience, reply => callback(reply.Success, reply.Success ? reply.Text : reply.Message));

    void Send<T>(Way way, string path, WebForm? form, Action<bool, string, T?>? callback) where T : WResponse =>
        Web.Send(path, form, form is { HasFiles: true } ? 6 * patience : patience, reply => Read(way, path, reply, callback ?? delegate { }));

    void Read<T>(Way way, string path, Reply reply, Action<bool, string, T?> callback, bool isNewKey = false) where T : WResponse
    {
        if (!reply.Success)
        {
            Log.Warning($"{path} failed: {reply.Error}");
            if (way == Way.CallCryptoAPI) SendAppLog("error", $"ECallCryptoAPI Failed on CallCryptoAPI: {path} Error: {reply.Message}");
            callback(false, reply.Message, null);
            return;
        }
        var isSecret = way == Way.CallCryptoAPI && reply.Body.Length > 0;
        var text = isSecret ? Decrypt(reply.Text) : reply.Text;
        if (Wire.TryRead<T>(text ?? "") is not { } answer)
        {
            if (isSecret && !isNewKey)
            {
                // The service may have a new key. Now and then the old one seems to fit and opens nonsense.
                GetCryptoKey(_ => Read(way, path, reply, callback, isNewKey: true));
                return;
            }
            if (text is null) Complain($"Load Data Failed on decrypt{path} Decrypted:");
            else if (text == "" && way != Way.ECallGetAPI) Complain($"Empty response from server: {path}");
            else Complain($"Load Data Failed on {way}: {Outline(path, reply)}");
            callback(false, way == Way.ECallGetAPI ? "Load Data Failed (Parsing Error)" : MESSAGES.reopenApp, null);
            return;
        }
        var success = answer.errcode == "0";
        if (answer.latestAppVersion != "" && (way == Way.CallCryptoAPI || (success && way == Way.ECallPostAPI))) Settings.Set("latestAppVersion", answer.latestAppVersion);
        if (success && answer is CWResponse { timestamp: var told } && Math.Abs((DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds - told) is >= Fresh and var apart)
        {
            Log.Warning($"Timeout: {apart}");
            callback(false, "Timeout", null);
            return;
        }
        if (!success && answer.errmsg == "" && way == Way.ECallPostAPI) Complain($"ECallPostAPI Error: {typeof(T).Name}:{Outline(path, reply)}");
        callback(success, success ? "" : answer.errmsg, answer);
    }

    // Never the body: it may hold codes and children's names.
    static string Outline(string path, Reply reply) => $"{path}, status {reply.Status}, {reply.Body.Length} bytes";

    string? Decrypt(string text)
    {
        try
        {
            return aes?.Decrypt(text);
        }
        catch (Exception e) when (e is FormatException or System.Security.Cryptography.CryptographicException)
        {
            return null;
        }
    }

    // The service's log.

    void Complain(string text)
    {
        Log.Warning(text);
        SendAppLog("error", text);
    }

    /// <summary>Tells the service's log; nobody waits for it, and without a key nothing is sent.</summary>
    public void SendAppLog(string level, string message)
    {
        if (aes is null) return;
        var user = DataManager.Instance.uData;
        var form = new WebForm
        {
            { "level", aes.Encrypt(level) },
            { "data", aes.Encrypt(message) },
            { "userid", aes.Encrypt(user.profile.Id) },
            { "active_dev_id", aes.Encrypt(user.active_dev_id) },
            { "device", aes.Encrypt(Device.Model) },
            { "os", aes.Encrypt(Device.System) },
            { "app_version", aes.Encrypt(Device.PackageVersion) },
        };
        Web.Send(Address(CURL.sendAppLog), form, patience, _ => { });
    }
}
