using Kestova.Model;

namespace Kestova.App;

// From the first film to a chosen child.
public sealed partial class UserController
{
    const double CodeLasts = 5 * 60;

    // The code of the last text message, and the phone that it belongs to. An empty code leaves the check to the service, which gets what was typed.
    string smsCode = "", smsPhone = "", typedCode = "";
    double smsTime;
    int smsRequest;

    public void ShowSplashVideo() => Show("splash_video");

    public void OnFinishSplashVideo() => Show("privacy");

    public void OnAgreePrivacyRule(bool flag)
    {
        if (!flag)
        {
            ShowSplashVideo();
            return;
        }
        Show("phone_login");
        DataManager.Settings.Set("welcome", 1);
        Data.GetInitialData();
    }

    /// <summary>Signs in whoever was signed in when the app was last closed.</summary>
    public void LoadUserData(Action<bool>? callback = null) => Data.LoadUserData(found =>
    {
        if (found) UserIDLogin();
        else Show("phone_login");
        callback?.Invoke(found);
    });

    public void UserIDLogin(Action<bool>? callback = null) => Ask(done => Server.SignInWithUserId(Data.uData.profile.Id, Data.uData.active_dev_id, Data.appVersion, done), success =>
    {
        // Nobody has seen a form yet: whatever fails from here on leads to one.
        if (success) LoggedIn(stuck: () => Show("phone_login"));
        else Show("phone_login");
    });

    // Text messages.

    public void SendSMSForLogin(string phone, Action<bool>? callback = null) => SendSMS(phone.Trim(), callback);

    public void SendSMSForConfirm(string phone, Action<bool>? callback = null) => SendSMS(phone, callback);

    void SendSMS(string phone, Action<bool>? callback)
    {
        // An earlier code stays good when no other one comes.
        var mine = ++smsRequest;
        Server.SendSMS(phone, SMS_TYPE.enforce, (success, message, code) =>
        {
            if (!success) Toast(message);
            else if (mine == smsRequest) (smsCode, smsPhone, smsTime, typedCode) = (code, phone.Trim(), World.Time, "");
            callback?.Invoke(success);
        });
    }

    public void ResetSMS() => (smsCode, smsPhone, typedCode, smsRequest) = ("", "", "", smsRequest + 1);

    /// <summary>Is this the code of the last message? It belongs to one phone number, lasts five minutes and works once.</summary>
    public bool CheckSMS(string code) => CheckSMS(code, smsPhone);

    bool CheckSMS(string code, string phone)
    {
        code = code.Trim();
        var isRight = code != "" && (smsCode == "" || smsCode == code) && smsPhone != "" && smsPhone == phone.Trim() && World.Time - smsTime < CodeLasts;
        if (!isRight)
        {
            Toast(code == "" ? MESSAGES.InputSMS : MESSAGES.WrongSMS);
            return false;
        }
        ForgetMistakes();
        typedCode = code;
        return true;
    }

    // What was said of an earlier try has nothing to say on the next page.
    static void ForgetMistakes() => UIManager.Instance.toastView.HideToast();

    // Signing in and out.

    public void PhoneLogin(string phone, string code)
    {
        if (CheckSMS(code, phone)) LogIn(phone, "2", "", typedCode);
    }

    public void PasswordLogin(string phone, string password) => LogIn(phone, "1", password, "");

    void LogIn(string phone, string type, string password, string code) =>
        Ask(done => Server.SignInWithPhoneNumber(phone, type, password, Device.Id, Data.appVersion, "", code, done), success =>
        {
            if (!success) return;
            ForgetMistakes();
            ResetSMS();
            OnLoggedIn();
        });

    /// <summary>Sets a new password for the phone whose message was checked just before.</summary>
    public void ChangePassword(string phone, string newpassword)
    {
        if (typedCode == "" || smsPhone != phone.Trim())
        {
            Toast(MESSAGES.WrongSMS);
            return;
        }
        Ask(done => Server.ChangePassword(phone, newpassword, typedCode, done), success =>
        {
            if (!success) return;
            ResetSMS();
            Toast(MESSAGES.ChangedPassword);
            Show("id_login");
        });
    }

    /// <summary>Finds out who learns: the child chosen on this device, or one that is still to be chosen.</summary>
    public void OnLoggedIn() => LoggedIn(null);

    void LoggedIn(Action? stuck) => LoadAccountList(success =>
    {
        if (!success || Data.AccountList.Count == 0)
        {
            if (success) Toast(MESSAGES.reopenApp);
            stuck?.Invoke();
            return;
        }
        Data.SendUnsent();
        if (Data.GetCurrentAccount() is not null)
        {
            SelectAccountWithIndex(Data.CurrentAccountIndex);
            LoadAppScene(stuck);
            return;
        }
        // The choice is remembered only once it is made.
        Data.SelectAccount(Data.AccountList[0]);
        if (Data.uData.isNewUser || Data.uData.profile.nickname == "") Show("add_child_info");
        else ChooseChild(stuck);
    });

    void ChooseChild(Action? stuck = null)
    {
        if (Data.GetCurrentAccount() is null)
        {
            if (Data.AccountList.Count > 1)
            {
                Show("select_account");
                return;
            }
            SelectAccountWithIndex(0);
        }
        LoadAppScene(stuck);
    }

    /// <summary>Brings the camps up to date and opens the home screen; without a connection it opens with what is known.</summary>
    public void LoadAppScene() => LoadAppScene(AppManager.Instance.LoadAppScene);

    void LoadAppScene(Action? stuck) => GetLevelInfo(success =>
    {
        if (success) AppManager.Instance.LoadAppScene();
        else stuck?.Invoke();
    });

    public void GetLevelInfo(Action<bool>? callback)
    {
        Ask(Data.LoadLearnData, success =>
        {
            if (success) Data.GetConfig(null);
            callback?.Invoke(success);
        });
        GetLearnSettings(null);
        LoadGrowthData(null);
    }

    public void OnClickedSignOutButton()
    {
        Data.SignOut();
        AppManager.Instance.SignOut();
    }
}
