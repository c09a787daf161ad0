namespace Kestova.App;

/// <summary>Starts the app, moves between its scenes, watches for newer versions and hears the back key.</summary>
public sealed class AppManager : SingletonComponent<AppManager>
{
    Routine? upgrade;

    static Settings Settings => DataManager.Settings;

    protected override void OnCreated()
    {
        if (!SetInstance()) return;
        AppScenes.Instance.Loaded += OnLoaded;
        World.KeyPressed += OnKey;
    }

    protected override void OnStart()
    {
        Settings.Set("latestAppVersion", DataManager.Instance.appVersion);
        Settings.Delete("downloadProgress");
        Run(RequestNotificationPermission());
    }

    static Steps RequestNotificationPermission()
    {
        yield return 1f;
        NotificationManager.Instance.RequestNotificationPermission();
    }

    protected override void OnDestroyed()
    {
        AppScenes.Instance.Loaded -= OnLoaded;
        World.KeyPressed -= OnKey;
    }

    void OnLoaded(string scene)
    {
        if (scene == "Auth") OnAppStart();
    }

    /// <summary>Signs the family in again, or begins with the film when nobody has agreed to the terms yet.</summary>
    public void OnAppStart()
    {
        // Long enough to see the lion, and soon enough to be home within a second and a half.
        if (Settings.Int("welcome") != 0) After(.4f, LoadUserData);
        else UserController.Instance.ShowSplashVideo();
    }

    static void LoadUserData() => UserController.Instance.LoadUserData();

    /// <summary>Forgets everything that this machine remembers.</summary>
    public void DeleteSettings() => Settings.Clear();

    // Scenes.

    public void SignOut() => AppScenes.Instance.Load("Auth");
    public void OnRemovedUser() => AppScenes.Instance.Load("Auth");
    public void LoadGrowthScene() => AppScenes.Instance.Load("Growth");
    public void LoadParentSettingScene() => AppScenes.Instance.Load("ParentSetting");
    public void LoadParentClassScene() => AppScenes.Instance.Load("ParentClass");
    public void LoadAudioLessonScene() => AppScenes.Instance.Load("AudioLesson");
    public void LoadTalkingLessonScene() => AppScenes.Instance.Load("OralLesson");
    public void LoadVideoLessonScene() => AppScenes.Instance.Load("VideoLesson");
    public void LoadSubAccountCreateScene() => AppScenes.Instance.Load("SubAccount");
    public void LoadAppScene() => AppScenes.Instance.Load(GetSceneNameWithPlatform("App"));
    public void ShowTermScene() => AppScenes.Instance.Add("Term");
    public void RemoveScene(string sceneName) => AppScenes.Instance.Remove(sceneName);
    public void ShowPointHisotry() => ScreenManager.Instance.Show("point_history");
    public void OnExitListenCampTest() => ScreenManager.Instance.Back();

    public void ShowShareScene()
    {
        AppScenes.Instance.Add("Share");
        SetupWechatShare();
    }

    /// <summary>Whoever shares has agreed to the terms when the app began.</summary>
    public void SetupWechatShare() => WechatShare.Instance.SubmitPolicyGrantRule();

    /// <summary>A lesson part is on its way: the place for what should begin with each.</summary>
    public void OnLoadListenCampAssets() { }

    /// <summary>Tablets, and windows hardly wider than high, have a form of their own.</summary>
    static string GetSceneNameWithPlatform(string scene)
    {
        var isTablet = DeviceTypeChecker.GetDeviceType() == DeviceTypeChecker.Pad || World.Screen.Width / World.Screen.Height <= 1.6f;
        return isTablet ? scene + "_Pad" : scene;
    }

    /// <summary>Nobody is reminded today any more.</summary>
    public void PostponeStudyAlarm() => NotificationManager.Instance.SendNotification();

    public void TellOfDamage(bool isTotal = false) => Tell(EPOPUP.Damaged_Records_Alert, () => true, isTotal ? MESSAGES.nothingRestored : "");

    /// <summary>Without a loudspeaker nobody hears what a lesson says.</summary>
    public void TellOfSilence() => Tell(EPOPUP.No_Sound_Alert, () => World.Desk.IsMute);

    // Wherever the app comes to rest, until somebody has read it.
    void Tell(EPOPUP news, Func<bool> isTrue, string message = "")
    {
        var isRead = false;
        AppScenes.Instance.Loaded += _ => After(2, () =>
        {
            if (!isRead && isTrue()) PopupManager.Instance.AddAlertPopup(news, message, null, () => isRead = true);
        });
    }

    // Newer versions.

    static bool IsUpgradeDue => IsNewer(Settings.Text("latestAppVersion"), DataManager.Instance.appVersion);

    /// <summary>Compares "1.10.2" and "1.9-4" number by number.</summary>
    public static bool IsNewer(string version, string than)
    {
        var (left, right) = (Numbers(version), Numbers(than));
        for (var i = 0; i < Math.Max(left.Length, right.Length); i++)
            if (left.ElementAtOrDefault(i) != right.ElementAtOrDefault(i)) return left.ElementAtOrDefault(i) > right.ElementAtOrDefault(i);
        return false;
    }

    static int[] Numbers(string version) => [.. version.Split('.', '-').Select(n => int.TryParse(n, out var number) ? number : 0)];

    protected override void OnFrame()
    {
        if (upgrade is { IsOver: false } || PopupManager.Instance.IsExistInStack(EPOPUP.EnforceUpgrade_Alert) || !IsUpgradeDue) return;
        upgrade = Run(ShowUpgradeAlert());
    }

    static Steps ShowUpgradeAlert()
    {
        yield return 3f;
        if (IsUpgradeDue) PopupManager.Instance.AddAlertPopup(EPOPUP.EnforceUpgrade_Alert, "", World.Desk.Quit);
    }

    // The back key asks once before it quits.

    static void OnKey(Key key)
    {
        if (key != Key.Escape) return;
        if (UIManager.Instance.toastView.Text == MESSAGES.ExitMsg)
        {
            World.Desk.Quit();
            Log.Info("Quit");
        }
        else UIManager.Instance.ShowToast(MESSAGES.ExitMsg, 3);
    }
}

/// <summary>Runs before the first scene. Nobody counts what a family does, so there is nothing to switch off.</summary>
static class AnalyticsDisabler
{
    public static void Disable() { }
}
