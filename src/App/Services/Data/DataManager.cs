using System.Globalization;
using Kestova.Model;

namespace Kestova.App;

/// <summary>
/// The signed-in parent, the chosen child and all that is known of them. It asks the service in the child's name, keeps what the answers bring
/// and reports to its caller; it shows nothing itself.
/// </summary>
public sealed partial class DataManager : SingletonComponent<DataManager>
{
    public string appVersion = Device.PackageVersion;
    public string buildNumber = "38";
    public string storeId = "1";

    /// <summary>What this machine remembers.</summary>
    public static Settings Settings => World.The<Settings>() ?? throw new InvalidOperationException("this stage has no settings");

    /// <summary>A file of that name in this installation's folder.</summary>
    public static string FileOf(string name) => Path.Combine(Settings.Folder, name);

    static ServerManager Server => ServerManager.Instance;

    /// <summary>The signed-in user; setting it also remembers it for the next start.</summary>
    public UserData uData
    {
        get;
        set
        {
            if (value.profile.Id != Child) ForgetChild();
            field = value;
            SaveUserData();
        }
    } = new();

    public List<HardwareTypeInfo> hardwareTypeInfoList = [];
    public List<Account> AccountList = [];
    public Config CONFIG = new();
    public string token = "";

    // The page of terms to show: a path on the web host when the option is 1, else its HTML.
    public string termHTMLStr = "";
    public string termHTMLTitle = "";
    public int htmlOption;

    string Child => uData.profile.Id;
    string Binding => uData.active_dev_id;
    string Phone => uData.profile.phone;

    protected override void OnCreated()
    {
        if (!SetInstance()) return;
        storeId = AppConfig.Current.StoreId;
        outbox = new Outbox(Settings, Deliver);
        World.Desk.Closing += EndLearning;
    }

    protected override void OnStart() => GetInitialData();

    protected override void OnDestroyed() => World.Desk.Closing -= EndLearning;

    // Stores what a good answer brings, unless another child has been chosen since, and tells the caller.
    Action<bool, string, T?> Keep<T>(Action<T> keep, Action<bool, string>? callback) where T : class
    {
        var child = Child;
        return (success, message, answer) =>
        {
            if (success && child == Child) keep(answer!);
            callback?.Invoke(success, message);
        };
    }

    /// <summary>Fetches what signing in needs: the cipher's key and the kinds of devices.</summary>
    public void GetInitialData()
    {
        Server.GetCryptoKey();
        Server.GetHardwareTypeList((success, list) =>
        {
            if (success) hardwareTypeInfoList = list!;
        });
    }

    public string GetHardwareType(string deviceType) => hardwareTypeInfoList.Find(h => h.type == deviceType)?.Id ?? "4";

    // The user that is remembered.

    public void SaveUserData() => Settings.Set("CUser", Wire.Write(uData));

    public void LoadUserData(Action<bool>? callback)
    {
        var stored = Wire.TryRead<UserData>(Settings.Text("CUser"));
        if (stored is not null) uData = stored;
        callback?.Invoke(stored is not null);
    }

    /// <summary>Forgets the family, also in memory: the next one must see and hear nothing of it.</summary>
    public void SignOut()
    {
        EndLearning();
        (uData, AccountList, token) = (new(), [], "");
        Settings.Delete("CUser");
        ISpeech.Current.ForgetRecording();
        FileManager.DeletePictures();
    }

    // Children.

    public void GetAccountList(Action<bool, string>? callback) => Server.GetAccountList(Child, Binding, Phone, (success, message, answer) =>
    {
        AccountList = success ? answer!.users : [];
        callback?.Invoke(success, message);
    });

    /// <summary>Which child was chosen on this device: 0 the first, 1 the second, -1 none yet. It counts only for the phone it was chosen with.</summary>
    public int CurrentAccountIndex
    {
        get => Settings.Text("ActiveAccountPhone") == Phone ? Settings.Int("ActiveAccount", -1) : -1;
        set
        {
            Settings.Set("ActiveAccount", value);
            Settings.Set("ActiveAccountPhone", Phone);
        }
    }

    public Account? GetCurrentAccount() => AccountList.ElementAtOrDefault(CurrentAccountIndex);

    /// <summary>Goes on as that child, without remembering the choice.</summary>
    public void SelectAccount(Account account)
    {
        if (account.Id != Child) ForgetChild();
        uData.UpdateData(account);
        SaveUserData();
    }

    public void SelectAccountWithIndex(int index)
    {
        CurrentAccountIndex = index;
        if (GetCurrentAccount() is { } account) SelectAccount(account);
        else SaveUserData();
    }

    /// <summary>Gives the chosen child a new name, gender and birthday.</summary>
    public void SetProfile(string name, Gender gender, string birthday, Action<bool, string>? callback)
    {
        var child = Child;
        Server.SetProfile(name, gender, birthday, (success, message) =>
        {
            if (success && AccountList.Find(a => a.Id == child) is { } account)
            {
                (account.name, account.gender, account.birthday) = (name, (int)gender, birthday);
                SaveUserData();
            }
            callback?.Invoke(success, message);
        });
    }

    // What the app brings with it.

    const string Popups = "Prefabs/Popups/";

    /// <summary>A new one of the app's own things, such as "Prefabs/Popups/Tutorial_Video_Alert"; null when there is none.</summary>
    public static Node? LoadObjectFromResource(string path) =>
        path.StartsWith(Popups, StringComparison.Ordinal) && Enum.TryParse<EPOPUP>(path[Popups.Length..], out var popup) ? PopupWindows.Build(popup) : null;

    public static Node? LoadPrefabFromResource(string path) => LoadObjectFromResource("Prefabs/" + path);

    public static Node? LoadPopupPrefabFromResource(string path) => LoadObjectFromResource(Popups + path);

    /// <summary>The questions that parents ask most, with our answers.</summary>
    public static List<QAQuestion> LoadQAFromResource()
    {
        using var text = new StreamReader(typeof(DataManager).Assembly.GetManifestResourceStream("qa.json")!);
        return Wire.TryRead<SerializableList<QAQuestion>>(text.ReadToEnd())?.list ?? [];
    }

    // Times.

    public string ConvertDate(DateTime time) => time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    public string ConvertTime(DateTime time) => time.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture);

    /// <summary>The service's "2024-03-05 09:07:03"; what has another form comes before everything.</summary>
    public DateTime RevertTime(string text) =>
        DateTime.TryParseExact(text, Wire.TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : DateTime.MinValue;
}
