/*
 * Turns operations of the service into methods that pack their arguments into a form, pick the
 * address and choose the transport. Sign-in and level calls use ECallCryptoAPI, whose answers are
 * encrypted; most others go through Post, and the extra lessons through PostMini. Answers come
 * later through the callback, with success only when errcode is "0"; a failure may still carry an
 * answer, or null when none counts. The signed-in user lives in DataManager.Instance.uData:
 * sign-in by phone or user id replaces it, SetProfile updates its profile, and several methods
 * read it to say who is asking.
 */
using Kestova.Model;

namespace Kestova.App;

// One operation for each thing that the service does. Most hand on what the transport says.
public sealed partial class ServerManager
{
    /// <summary>
    /// T is usually inferred from the callback, so the callback's answer type decides how the reply
    /// is parsed. Where there is no key yet, ECallPostAPI starts fetching one but sends the form
    /// without waiting for it.
    /// </summary>
    void Post<T>(string name, WebForm form, Action<bool, string, T?>? callback) where T : WResponse => ECallPostAPI(Address(name), form, callback);

    /// <summary>
    /// Callers with a two-argument callback land here. The answer is read only as a plain
    /// WResponse, enough for errcode and errmsg, and then dropped. The wrapping lambda is never
    /// null, so a null callback has to be caught inside it.
    /// </summary>
    void Post(string name, WebForm form, Action<bool, string>? callback) =>
        Post<WResponse>(name, form, (success, message, _) => callback?.Invoke(success, message));

    /// <summary>
    /// Adds the device id to the form it is given, so callers must leave that field out and pass a
    /// fresh form for each call.
    /// </summary>
    void PostMini<T>(string name, WebForm form, Action<bool, string, T?>? callback) where T : WResponse
    {
        // The id is read when the request is made, not when the answer comes, so uData must
        // already hold the signed-in user.
        form.Add("active_dev_id", DataManager.Instance.uData.active_dev_id);
        // Only debugMode shapes this address; currentVersion plays no part.
        ECallPostAPI(CURL.GetMiniApiURL(debugMode, name), form, callback);
    }

    // Signing in.

    static string HardwareType => DataManager.Instance.GetHardwareType(DeviceTypeChecker.GetDeviceType());

    /// <param name="smsType">"1" signs in with the password, "2" with the code of a text message.</param>
    /// <param name="code">What was typed of that message.</param>
    public void SignInWithPhoneNumber(string phone, string smsType, string password, string hardware, string version, string openid, string code, Action<bool, string>? callback)
    {
        // A store id that is null or empty goes out as "0", while "12" goes out as "12". The
        // appVersion is a fixed number here and does not follow currentVersion.
        var form = new WebForm
        {
            { "phone", phone }, { "type", smsType }, { "password", password }, { "hardTypeId", HardwareType }, { "hardware", hardware },
            { "version", version }, { "openid", openid }, { "appVersion", 3 }, { "deviceModel", Device.Model },
            { "storeNumber", DataManager.Instance.storeId is { Length: > 0 } store ? store : "0" }, { "code", code },
        };
        // Without a key the form waits until the key request has ended, and is then sent even if
        // that request failed. An answer whose timestamp is 600 seconds or more from this device's
        // clock arrives as a failure with the message "Timeout" and a null answer.
        ECallCryptoAPI<LoginResponse>(Address(CURL.loginWithPhone), form, (success, message, answer) =>
        {
            // This refusal is dealt with here: the loading bar goes, the service's message shows
            // as a toast and the phone login screen opens. The callback is not called on this
            // path, so no caller may count on it for these steps. A null answer does not match the
            // pattern and goes on to Enter.
            if (answer is { errcode: "1008" })
            {
                UIManager.Instance.HideLoadingBar();
                UIManager.Instance.ShowToast(answer.errmsg, 3);
                ScreenManager.Instance.Show("phone_login");
                return;
            }
            // Success and all other failures, lost connections among them, reach the caller
            // through here.
            Enter(success, message, answer, callback);
        });
    }

    /// <summary>
    /// Uses the device id that the caller hands in, not the one in uData, because uData is only
    /// filled once this sign-in succeeds. No error code gets special treatment, so the callback
    /// hears of each outcome.
    /// </summary>
    public void SignInWithUserId(string userId, string active_dev_id, string version, Action<bool, string>? callback)
    {
        var form = new WebForm
        {
            { "active_dev_id", active_dev_id }, { "version", version }, { "userid", userId }, { "appVersion", 3 }, { "deviceModel", Device.Model },
        };
        ECallCryptoAPI<LoginResponse>(Address(CURL.loginWithUserId), form, (success, message, answer) => Enter(success, message, answer, callback));
    }

    /// <summary>
    /// Stores the new user before calling back, so the callback can already read uData. After a
    /// failure the previous uData stays in place.
    /// </summary>
    static void Enter(bool success, string message, LoginResponse? answer, Action<bool, string>? callback)
    {
        // The transport reports success only together with an answer it could read, which is why
        // the null check can be waived.
        if (success) DataManager.Instance.uData = new UserData(answer!);
        callback?.Invoke(success, message);
    }

    /// <summary>
    /// Does not pass through Enter: the caller receives the LoginResponse itself, and uData is left
    /// unchanged here.
    /// </summary>
    public void SignInWithWeixinAPI(string openid, string hardware, string version, Action<bool, string, LoginResponse?>? callback) =>
        ECallCryptoAPI(Address(CURL.loginWithWeixin), new()
        {
            { "hardTypeId", HardwareType }, { "hardware", hardware }, { "version", version }, { "openid", openid }, { "appVersion", 3 }, { "deviceModel", Device.Model },
        }, callback);

    /// <summary>
    /// Sends phone and openid in one form so that the service can join them. As with the Weixin
    /// sign-in, the caller has to act on the LoginResponse, since nothing here stores it.
    /// </summary>
    public void BindPhoneWithWeixin(string phone, string openid, string hardware, string version, Action<bool, string, LoginResponse?>? callback) =>
        ECallCryptoAPI(Address(CURL.bindWeixinPhone), new()
        {
            { "phone", phone }, { "hardTypeId", HardwareType }, { "hardware", hardware }, { "version", version }, { "openid", openid },
        }, callback);

    /// <summary>
    /// The level travels as purchase_level, not as the level_id that the lesson calls use. The
    /// answer is encrypted and dated, so it also goes through the timestamp check.
    /// </summary>
    public void GetLevelInfoList(string userid, string activeDevId, int level, Action<bool, string, LevelInfoListResponse?>? callback) =>
        ECallCryptoAPI(Address(CURL.getLevelState), new(userid, activeDevId) { { "purchase_level", level } }, callback);

    /// <summary>
    /// A plain GET without form or user, so it works before anyone has signed in. The callback must
    /// not be null. The list is null on failure, and the reason is not passed on.
    /// </summary>
    public void GetHardwareTypeList(Action<bool, List<HardwareTypeInfo>?> callback) =>
        ECallGetAPI<GetHardwareTypeListResponse>(Address(CURL.getHardwareTypelist), (success, _, answer) => callback(success, success ? answer!.info : null));

    // The account.

    /// <summary>Hands over the code where the service leaves the check to the app, and an empty text where it checks itself.</summary>
    public void SendSMS(string phone, SMS_TYPE type, Action<bool, string, string> callback) =>
        Post<SendSMSResponse>(CURL.sendSms, new() { { "phone", phone }, { "type", (int)type } },
            (success, message, answer) => callback(success, message, success ? Wire.FromBase64(answer!.code) ?? "" : ""));

    /// <summary>
    /// The one name fills both the name and nickname fields. The user and device come from uData,
    /// so someone must be signed in.
    /// </summary>
    public void SetProfile(string name, Gender gender, string birthday, Action<bool, string>? callback)
    {
        var user = DataManager.Instance.uData;
        // Remembers which child the form is for, since profile.Id may differ by the time the
        // answer comes.
        var child = user.profile.Id;
        var form = new WebForm(child, user.active_dev_id) { { "name", name }, { "nickname", name }, { "gender", (int)gender }, { "birthday", birthday } };
        // If child "7" is saved and "8" is chosen before the answer arrives, the ids differ and
        // the data of "7" is not written over the profile of "8".
        Post<SetProfileResponse>(CURL.setProfile, form, (success, message, answer) =>
        {
            // The other child may have been chosen meanwhile.
            if (success && user.profile.Id == child) user.profile.SetProfile(answer!.info);
            // Runs even when the profile was left alone, because the service has still saved the
            // change.
            callback?.Invoke(success, message);
        });
    }

    /// <summary>Hands over the picture's new name.</summary>
    public void UploadAvatar(string userid, string activeDevId, string picPath, Action<bool, string?>? callback) =>
        Post<UploadAvatarResponse>(CURL.picUpload, new WebForm(userid, activeDevId).With("profile_pic", picPath),
            (success, _, answer) => callback?.Invoke(success, success ? answer!.pic : null));

    /// <summary>
    /// On failure the token is an empty text, not null, so callers should test the success flag.
    /// The callback itself is required.
    /// </summary>
    public void GetToken(string hardwareId, Action<bool, string, string> callback) =>
        Post<GetTokenResponse>(CURL.getToken, new() { { "hardward", hardwareId } }, (success, message, answer) => callback(success, message, success ? answer!.info : ""));

    /// <param name="code">What was typed of the text message that confirms it.</param>
    public void RemoveUser(string hardId, string token, string phone, string code, Action<bool, string>? callback) =>
        Post(CURL.removeUser, new() { { "hardware", hardId }, { "token", token }, { "phone", phone }, { "code", code } }, callback);

    /// <summary>A signed-in parent changes the password.</summary>
    public void ChangePassword(string phone, string password, Action<bool, string>? callback)
    {
        // The signed-in user's id and device stand in for the text message code that the other
        // overload sends. Both overloads post to the same operation, and the fields in the form
        // tell the two cases apart.
        var user = DataManager.Instance.uData;
        Post(CURL.changePassword, new() { { "password", password }, { "phone", phone }, { "userid", user.profile.Id }, { "active_dev_id", user.active_dev_id } }, callback);
    }

    /// <summary>A parent who forgot the password sets a new one with the code of a text message.</summary>
    public void ChangePassword(string phone, string password, string code, Action<bool, string>? callback) =>
        Post(CURL.changePassword, new() { { "password", password }, { "phone", phone }, { "code", code } }, callback);

    /// <summary>
    /// The mode goes out as the enum's number, so renumbering UserMode would change what the
    /// service is told.
    /// </summary>
    public void SetUserMode(string userId, string activeDevId, UserMode mode, Action<bool, string>? callback) =>
        Post(CURL.changeUserMode, new(userId, activeDevId) { { "login_mode", (int)mode } }, callback);

    /// <summary>
    /// The three-argument callback picks the generic Post, so the caller gets the whole answer,
    /// which may be present even when success is false.
    /// </summary>
    public void GetAccountList(string userId, string activeDevId, string phone, Action<bool, string, GetAccountListResponse?>? callback) =>
        Post(CURL.getAccountList, new(userId, activeDevId) { { "phone", phone } }, callback);

    /// <summary>
    /// The new account is created under the signed-in user, whose ids open the form. Nothing in
    /// uData changes here, and the callback learns only whether it worked, so a list of accounts
    /// must be fetched again to show the new one.
    /// </summary>
    public void CreateSecondaryAccount(string name, string nickname, string phone, Gender gender, string birthday, Action<bool, string>? callback)
    {
        var user = DataManager.Instance.uData;
        var form = new WebForm(user.profile.Id, user.active_dev_id) { { "name", name }, { "nickname", nickname }, { "phone", phone }, { "gender", (int)gender }, { "birthday", birthday } };
        Post(CURL.createSecondaryAccount, form, callback);
    }

    /// <summary>
    /// Like SetWeixinBind, it leaves uData as it is; a caller that shows the binding must update
    /// its own state on success.
    /// </summary>
    public void ResetWeixinBind(string userId, string activeDevId, Action<bool, string>? callback) => Post(CURL.resetWechatBind, new(userId, activeDevId), callback);

    public void SetWeixinBind(string userId, string activeDevId, string openId, Action<bool, string>? callback) =>
        Post(CURL.setWechatBind, new(userId, activeDevId) { { "openid", openId } }, callback);

    // Learning.

    public void GetLessonURL(string userId, string activeDevId, int level, int lesson, int part, int kind, int learnId, Action<bool, string, GetLessonURLResponse?>? callback) =>
        Post(CURL.getLessonURL, new(userId, activeDevId) { { "level_id", level }, { "lesson_id", lesson }, { "part_id", part }, { "kind", kind }, { "learn_id", learnId } }, callback);

    /// <summary>
    /// The operation behind this is getLessonList, asked for one level at a time.
    /// </summary>
    public void GetLessonInfo(string userId, string phone, string activeDevId, int level, Action<bool, string, GetLessonInfoResponse?>? callback) =>
        Post(CURL.getLessonInfo, new(userId, activeDevId) { { "level_id", level }, { "phone", phone } }, callback);

    public void GetQuizTestResult(string userId, string activeDevId, int type, int levelId, Action<bool, string, GetQuizTestResultResponse?>? callback) =>
        Post(CURL.getQuizTestResult, new(userId, activeDevId) { { "type", type }, { "level_id", levelId } }, callback);

    /// <summary>
    /// The history comes from the getLearnList operation; type is handed on unchanged and chooses
    /// what is listed.
    /// </summary>
    public void GetLearnHistory(string userId, string activeDevId, int type, Action<bool, string, GetLearnHistoryResponse?>? callback) =>
        Post(CURL.getLearnList, new(userId, activeDevId) { { "type", type } }, callback);

    public void GetRewardPointHistory(string userId, string activeDevId, Action<bool, string, GetPointHistoryResponse?>? callback) =>
        Post(CURL.getRewardPointHistory, new(userId, activeDevId), callback);

    public void GetLastLearnData(string userId, string activeDevId, Action<bool, string, LastLearnResponse?>? callback) =>
        Post(CURL.getLastLearnData, new(userId, activeDevId), callback);

    public void GetShareInfo(string userId, string activeDevId, int kind, Action<bool, string, GetShareInfoResponse?>? callback) =>
        Post(CURL.getShareInfo, new(userId, activeDevId) { { "kind", kind } }, callback);

    public void SaveShareContent(string userId, string activeDevId, int levelId, int lessonId, int partId, int kind, Action<bool, string, SaveShareContentResponse?>? callback) =>
        Post(CURL.saveShareContent, new(userId, activeDevId) { { "level_id", levelId }, { "lesson_id", lessonId }, { "part_id", partId }, { "kind", kind } }, callback);

    public void GetLearnSettings(string userId, string activeDevId, string phone, Action<bool, string, GetLearnSettingResponse?>? callback) =>
        Post(CURL.getLearnSettings, new(userId, activeDevId) { { "phone", phone } }, callback);

    /// <summary>
    /// The settings travel as one ready-made text. Nothing here checks or converts it, so the
    /// caller must supply the form that the service expects.
    /// </summary>
    public void SetLearnSettings(string userId, string activeDevId, string phone, string settings, Action<bool, string>? callback) =>
        Post(CURL.setLearnSettings, new(userId, activeDevId) { { "phone", phone }, { "settings", settings } }, callback);

    public void GetLessonPartMode(string userId, string activeDevId, int levelId, int lessonId, Action<bool, string, GetLessonPartModeResponse?>? callback) =>
        Post(CURL.getLessonPartMode, new(userId, activeDevId) { { "level_id", levelId }, { "lesson_id", lessonId } }, callback);

    /// <summary>
    /// The flag is sent as 1 for true and 0 for false. The answer has the same type as that of
    /// GetLessonPartMode, so one handler can serve both calls.
    /// </summary>
    public void SetLessonPartMode(string userId, string activeDevId, int levelId, int lessonId, bool flag, Action<bool, string, GetLessonPartModeResponse?>? callback) =>
        Post(CURL.setLessonPartMode, new(userId, activeDevId) { { "level_id", levelId }, { "lesson_id", lessonId }, { "learn_partMode", flag ? 1 : 0 } }, callback);

    public void GetGrowthData(string userId, string activeDevId, string phone, Action<bool, string, GetGrowthDataResponse?>? callback) =>
        Post(CURL.getGrowthData, new(userId, activeDevId) { { "phone", phone } }, callback);

    public void GetTestHistory(string userId, string activeDevId, int levelId, Action<bool, string, GetTestHistoryResponse?>? callback) =>
        Post(CURL.getTestHistory, new(userId, activeDevId) { { "level_id", levelId } }, callback);

    /// <summary>Results, tests and minutes: what a child has done and must not be lost.</summary>
    internal void Deliver(string name, WebForm form, Action<bool, string, SaveLearnTimeResponse?> callback) => Post(name, form, callback);

    /// <summary>
    /// Reads user, device and store from DataManager at the moment of the call, so the store id
    /// must be set and the user signed in beforehand. The store id goes out as it stands.
    /// </summary>
    public void UploadStoreInfo(Action<bool, string>? callback)
    {
        var data = DataManager.Instance;
        Post(CURL.uploadStoreInfo, new(data.uData.profile.Id, data.uData.active_dev_id) { { "store_id", data.storeId } }, callback);
    }

    // Extra lessons: their lists differ only in the kind that is asked for.

    public void GetOralBasicLessons(string userId, int level, Action<bool, string, OralBasicLessonResponse?>? callback) => GetLearnCategories(userId, 0, level, callback);

    public void GetOralFlashLessons(string userId, int level, Action<bool, string, OralFlashLessonResponse?>? callback) => GetLearnCategories(userId, 1, level, callback);

    public void GetOralExtendLessons(string userId, int level, Action<bool, string, OralExtendLessonResponse?>? callback) => GetLearnCategories(userId, 2, level, callback);

    public void GetVideosForParentClass(string userId, int level, Action<bool, string, GetParentClassVideoResponse?>? callback) => GetLearnCategories(userId, 3, level, callback);

    public void GetAudioLessons(string userId, int level, Action<bool, string, GetAudioLessonResponse?>? callback) => GetLearnCategories(userId, 4, level, callback);

    public void GetVideoLessons(string userId, int level, Action<bool, string, GetVideoLessonResponse?>? callback) => GetLearnCategories(userId, 5, level, callback);

    /// <summary>
    /// The callback's type fixes T, so each list is parsed into its own response class.
    /// GetAudioLessons for level 2, for example, posts kind 4 and level_id 2, and PostMini adds the
    /// device id. A method's kind and its response type therefore have to be changed together.
    /// </summary>
    void GetLearnCategories<T>(string userId, int kind, int level, Action<bool, string, T?>? callback) where T : WResponse =>
        PostMini(CURL.getLearnCategories, new() { { "userid", userId }, { "kind", kind }, { "level_id", level } }, callback);

    /// <summary>
    /// Here the caller supplies kind, and the request narrows down to one lesson and one pb_type
    /// within the level.
    /// </summary>
    public void GetOralLessonData(string userId, int kind, int level, int lesson, int pbType, Action<bool, string, OralLessonDataResponse?>? callback) =>
        PostMini(CURL.getLearnContents, new() { { "userid", userId }, { "kind", kind }, { "level_id", level }, { "lesson_id", lesson }, { "pb_type", pbType } }, callback);

    /// <summary>
    /// A failed save is not repeated here; the callback is where the caller learns of it and can
    /// act.
    /// </summary>
    public void SaveOralLearnHistory(string userId, string contentId, int kind, int level, int lesson, int part, int pbType, int score, Action<bool, string, WResponse?>? callback) =>
        PostMini(CURL.saveLearnHistory, new()
        {
            { "userid", userId }, { "content_id", contentId }, { "kind", kind }, { "level_id", level }, { "lesson_id", lesson }, { "part_id", part }, { "pb_type", pbType }, { "score", score },
        }, callback);

    // Reports and pages.

    public void SendReport(string userId, string activeDevId, string content, int isnew, IEnumerable<string> fileList, Action<bool, string>? callback) =>
        Post(CURL.sendReport, new WebForm(userId, activeDevId) { { "content", content }, { "isnew", isnew } }.With("report_file[]", fileList), callback);

    /// <summary>
    /// GetTermConfig posts to the same operation. The param value selects the configuration, and
    /// the expected response class has to fit it.
    /// </summary>
    public void GetConfiguration(Action<bool, string, GetConfigResponse?>? callback) => Post(CURL.getConfig, new() { { "param", "system" } }, callback);

    /// <summary>
    /// The type goes out as param, so it must name a configuration that reads as a
    /// GetTermConfigResponse.
    /// </summary>
    public void GetTermConfig(string type, Action<bool, string, GetTermConfigResponse?>? callback) => Post(CURL.getConfig, new() { { "param", type } }, callback);

    /// <summary>
    /// With null as the callback T cannot be inferred, so this binds to the plain Post, which drops
    /// the outcome. Should the answer be unreadable, the transport reports that through sendAppLog,
    /// a different operation, so a failed log does not trigger another call of this method.
    /// </summary>
    public void SendLog(string json) => Post(CURL.sendLog, new() { { "data", json } }, null);
}
