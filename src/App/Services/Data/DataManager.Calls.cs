/*
 * Turns what is asked about the chosen child into requests to ServerManager, adding the child's
 * id, the device binding or the phone where a request takes them. Answers kept through Keep are
 * stored only on success and while the same child is still chosen, but the caller hears either
 * way; the lesson lists go straight to the caller. A check-in travels by the outbox instead, which
 * can hold it when sending fails.
 */
using Kestova.Model;

namespace Kestova.App;

// What the child's records and the extra lessons need of the service.
public sealed partial class DataManager
{
    /// <summary>
    /// These three belong to the chosen child: ForgetChild puts empty ones in their place, so read
    /// them anew rather than hold on to one.
    /// </summary>
    public GrowthData GData = new();
    public OralHistoryData OHData = new();
    public ShareInfo shareInfo = new();

    public void SetUserMode(UserMode mode, Action<bool, string>? callback)
    {
        // Remembered because another child may be chosen before the answer comes; the mode must
        // not land in that one's profile.
        var child = Child;
        Server.SetUserMode(child, Binding, mode, (success, message) =>
        {
            if (success && child == Child) uData.profile.login_mode = (int)mode;
            callback?.Invoke(success, message);
        });
    }

    public void GetLearnHistory(int type, Action<bool, string, GetLearnHistoryResponse?>? callback) => Server.GetLearnHistory(Child, Binding, type, callback);

    /// <summary>
    /// After a failure the list is null, so look at success first.
    /// </summary>
    public void GetPointHistory(Action<bool, string, List<PointHistory>?> callback) =>
        Server.GetRewardPointHistory(Child, Binding, (success, message, answer) => callback(success, message, success ? answer!.info : null));

    /// <summary>Hands over camp, lesson and part, or three noughts.</summary>
    public void GetLastLearnData(Action<bool, string, int, int, int> callback) => Server.GetLastLearnData(Child, Binding, (success, message, answer) =>
    {
        // "3-12-2" gives 3, 12 and 2. A piece that is no number becomes -1, which the pattern
        // below refuses, as it does fewer than three pieces: "3-x-2" and "3-12" both end as three
        // noughts. Pieces after the third are ignored.
        var numbers = (success ? answer!.last_learn_data : "").Split('-').Select(n => int.TryParse(n, out var number) ? number : -1).ToArray();
        if (numbers is [>= 0 and var camp, >= 0 and var lesson, >= 0 and var part, ..]) callback(success, message, camp, lesson, part);
        else callback(success, message, 0, 0, 0);
    });

    public void GetShareInfo(int kind, Action<bool, string>? callback) => Server.GetShareInfo(Child, Binding, kind, Keep<GetShareInfoResponse>(a => shareInfo = new(a), callback));

    /// <summary>A check-in of today.</summary>
    public void SaveShareContent(int kind, Action<bool, string>? callback) => Send(outbox.Put(Child, CURL.saveShareContent, new()
    {
        { "level_id", lData.level_id }, { "lesson_id", lData.cur_lesson_id }, { "part_id", lData.cur_part_id }, { "kind", kind },
    }, $"share {ConvertDate(DateTime.Now)}"), callback);

    /// <summary>Gives the child the picture of this file.</summary>
    public void UploadAvatar(string path, Action<bool, string>? callback)
    {
        var child = Child;
        Server.UploadAvatar(child, Binding, path, (success, pic) =>
        {
            if (success)
            {
                if (child == Child) uData.profile.pic = pic!;
                // Found by id, so the list gets the picture even when another child has been
                // chosen meanwhile, unlike the profile above.
                if (AccountList.Find(a => a.Id == child) is { } account) account.pic = pic!;
                SaveUserData();
            }
            callback?.Invoke(success, success ? "" : "头像没能保存，请再试一次。");
        });
    }

    public void GetGrowthData(Action<bool, string>? callback) => Server.GetGrowthData(Child, Binding, Phone, Keep<GetGrowthDataResponse>(a => GData = new(a), callback));

    /// <summary>
    /// RemoveUser sends the token kept here, so this has to be answered first; SignOut empties it
    /// again.
    /// </summary>
    public void GetToken(string hardId, Action<bool, string>? callback) => Server.GetToken(hardId, (success, message, answer) =>
    {
        token = answer;
        callback?.Invoke(success, message);
    });

    /// <summary>Removes the sign-in with all its children, and what this machine still had to say of them.</summary>
    public void RemoveUser(string hardId, string code, Action<bool, string>? callback) => Server.RemoveUser(hardId, token, Phone, code, (success, message) =>
    {
        if (success)
        {
            // IsOurs goes by the chosen child and AccountList, so this must run before SignOut
            // empties them.
            outbox.Forget(IsOurs);
            Settings.Delete("ActiveAccount");
            Settings.Delete("ActiveAccountPhone");
            // The space after the id keeps child 12 from matching the keys of child 123. The
            // chosen child is appended because AccountList is empty after a failed load.
            foreach (var child in AccountList.Select(a => a.Id).Append(Child)) Settings.DeleteAll($"Furthest {child} ");
            FileManager.Delete(FileOf("settings.json.damaged"));
        }
        callback?.Invoke(success, message);
    });

    public void GetLessonInfo(int level, Action<bool, string, GetLessonInfoResponse?>? callback) => Server.GetLessonInfo(Child, Phone, Binding, level, callback);

    public void GetVideosForParentClass(int level, Action<bool, string, GetParentClassVideoResponse?>? callback) => Server.GetVideosForParentClass(Child, level, callback);

    public void GetAudioLessons(int level, Action<bool, string, GetAudioLessonResponse?>? callback) => Server.GetAudioLessons(Child, level, callback);

    public void GetVideoLessons(int level, Action<bool, string, GetVideoLessonResponse?>? callback) => Server.GetVideoLessons(Child, level, callback);

    public void GetPictureOralLessons(int level, Action<bool, string, OralBasicLessonResponse?>? callback) => Server.GetOralBasicLessons(Child, level, KeepCounts(callback));

    public void GetFlashOralLessons(int level, Action<bool, string, OralFlashLessonResponse?>? callback) => Server.GetOralFlashLessons(Child, level, KeepCounts(callback));

    public void GetExtendOralLessons(int level, Action<bool, string, OralExtendLessonResponse?>? callback) => Server.GetOralExtendLessons(Child, level, KeepCounts(callback));

    /// <summary>
    /// Joins two delegates that run in order, so the caller finds OHData already renewed. Keep gets
    /// no callback of its own, and a null callback here simply leaves the first delegate alone. The
    /// three oral lists share OHData: the latest answer kept replaces it.
    /// </summary>
    Action<bool, string, T?> KeepCounts<T>(Action<bool, string, T?>? callback) where T : OralBaseLessonResponse =>
        Keep<T>(a => OHData = a.HistoryData(), null) + callback;

    public void GetOralLessonData(int kind, int level, int lesson, int pbType, Action<bool, string, OralLessonDataResponse?>? callback) =>
        Server.GetOralLessonData(Child, kind, level, lesson, pbType, callback);

    /// <summary>
    /// Goes straight to the service and not into the outbox, so after a failure only the callback
    /// tells of it.
    /// </summary>
    public void SaveOralLearnHistory(string contentId, int kind, int level, int lesson, int part, int pbType, int score, Action<bool, string, WResponse?>? callback) =>
        Server.SaveOralLearnHistory(Child, contentId, kind, level, lesson, part, pbType, score, callback);

    public void SendReport(string content, int isnew, IEnumerable<string> fileList, Action<bool, string>? callback) => Server.SendReport(Child, Binding, content, isnew, fileList, callback);

    public void GetConfig(Action<bool, string>? callback) => Server.GetConfiguration(Keep<GetConfigResponse>(a => CONFIG = a.info, callback));

    /// <summary>
    /// Text and option change together: this answer is HTML itself, and an option of 1 left from
    /// before would have it taken for a path.
    /// </summary>
    public void GetTermConfig(string type, Action<bool, string>? callback) => Server.GetTermConfig(type, Keep<GetTermConfigResponse>(a => (termHTMLStr, htmlOption) = (a.info, 0), callback));

    /// <summary>Tells the service once from which shop this copy came.</summary>
    public void UploadStoreInfo(Action<bool, string>? callback) => Server.UploadStoreInfo((success, message) =>
    {
        Settings.Set("Store", success ? 1 : 0);
        callback?.Invoke(success, message);
    });
}
