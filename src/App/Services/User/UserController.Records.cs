/*
 * Changes settings, fetches records, shares check-in cards and sends reports, while DataManager
 * holds the state. Settings and growth data go straight to it without a loading bar; histories,
 * reports and term pages go through Ask, which shows the bar and tells a failure. Setters that
 * also touch the player or the part mode in memory update that first and then save through Change.
 */
using Kestova.Lessons;
using Kestova.Model;

namespace Kestova.App;

// Settings, records, sharing and reports.
public sealed partial class UserController
{
    // Settings. A change shows at once and is saved behind the person's back, who hears only of a failure.

    public SettingData GetCurrentSettingData() => Data.sData;

    static void Change(Action<SettingData> change) => Data.SaveSettingData(change, ToastFailure);

    /// <summary>Saves them as they are.</summary>
    public void SaveLearnSettings(Action<bool, string>? callback) => Data.SaveSettingData(callback);

    public void GetLearnSettings(Action<bool, string>? callback) => Data.LoadSettingData(callback);

    public void SetListenCampLearnTextMode(bool flag)
    {
        // The setting can be changed while there is no player; then only the saving is left to do.
        World.The<GameManager>()?.ControlDescPanel(flag);
        Change(s => s.SetLearnTextMode(flag));
    }

    public void SetListenCampTestTextMode(bool flag)
    {
        World.The<GameManager>()?.ControlDescPanel(flag);
        Change(s => s.SetTestTextMode(flag));
    }

    public void SetListenCampTestRefreshMode(bool flag) => Change(s => s.SetTestRefreshMode(flag));

    public void SetBackgroundSoundMode(bool flag) => Change(s => s.SetBackgroundSoundMode(flag));

    public void SetListenCampLearnPartMode(bool flag)
    {
        Data.UpdateListenCampLearnPartMode(flag);
        Change(s => s.SetLearnPartMode(flag));
    }

    public void SetEverydayAlarmMode(bool flag)
    {
        // Only a real change is saved: with the alarm already on, true sends nothing.
        if (Data.sData.GetEverydayAlarm() != flag) Change(s => s.SetEverydayAlarm(flag));
    }

    public void CancelTodayStudyAlarm() => AppManager.Instance.PostponeStudyAlarm();

    public void LoadListenCampLessonPartMode(Action<bool, string>? callback)
    {
        // For a test no part mode is loaded: the callback hears of success at once and nothing is
        // requested.
        if (Data.lData.IsTest) callback?.Invoke(true, "");
        else Data.LoadLessonPartMode(Data.lData.level_id, Data.lData.cur_lesson_id, callback);
    }

    public void SetListenCampLessonPartMode(bool flag) => Data.SaveLessonPartMode(Data.lData.level_id, Data.lData.cur_lesson_id, flag, ToastFailure);

    static void ToastFailure(bool success, string message)
    {
        // Toast puts a general text in place of an empty message, so a failure without a reason is
        // still seen.
        if (!success) Toast(message);
    }

    // Records.

    public GrowthData GetGrowthData() => Data.GData;

    public void LoadGrowthData(Action<bool, string>? callback) => Data.GetGrowthData(callback);

    /// <summary>
    /// A failure arrives as an empty list, just like a history without entries; only the toast from
    /// Ask tells them apart.
    /// </summary>
    public void GetPointHistory(Action<List<PointHistory>>? callback) => Ask<List<PointHistory>>(Data.GetPointHistory, list => callback?.Invoke(list ?? []));

    public void GetLearnHistory(int type, Action<bool, GetLearnHistoryResponse>? callback) =>
        Ask<GetLearnHistoryResponse>(done => Data.GetLearnHistory(type, done), answer => callback?.Invoke(answer is not null, answer ?? new()));

    public void GetQuizTestHistory(int type, Action<bool>? callback) => Ask(done => Data.GetQuizTestResult(type, done), callback);

    // Check-in cards.

    public void GetShareInfo(Action<ShareInfo>? callback)
    {
        // Without a callback nothing is requested. After a failure the callback gets a new
        // ShareInfo instead of null, and no toast is shown here.
        if (callback is not null) Data.GetShareInfo(0, (success, _) => callback(success ? Data.shareInfo : new()));
    }

    public void ShareWithWeiXin(bool moment, string name, string path, Action<bool>? callback) => WechatShare.Instance.OnShareWechat(moment, MESSAGES.AppName, name, path, (success, _) =>
    {
        // Growth data is loaded once the save has ended, whether or not it succeeded, so that it
        // can take in this share. The callback below waits for neither.
        if (success) Data.SaveShareContent(0, (_, _) => LoadGrowthData(null));
        callback?.Invoke(success);
    });

    // Reports and pages.

    public void SendReport(string content, int isnew, List<string> fileList, Action<bool>? callback) => Ask(done => Data.SendReport(content, isnew, fileList, done), callback);

    public void OnTermButtonClicked(string type) => LoadTermHTML(type);

    public void LoadTermHTML(string type) => Ask(done => Data.GetTermConfig(type, done), success =>
    {
        // The page opens only after success, because GetTermHTML and GetTermTitle hand out
        // whatever Data holds at that moment.
        if (success) AppManager.Instance.ShowTermScene();
    });

    public string GetTermHTML() => Data.termHTMLStr;

    public string GetTermTitle() => Data.termHTMLTitle;

    public Config GetConfigData() => Data.CONFIG;
}
