// Stands in for the records of the service until they land.
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestova.Model;

/// <summary>
/// Writing and reading share one set of options, so a text from Write is one that Read understands.
/// </summary>
public static class Wire
{
    /// <summary>
    /// As the iv of EasyAES this text is hashed to 16 bytes, so its length is free. Both ends must
    /// use the same one, or the first block of a text decrypts to something else.
    /// </summary>
    public const string IvText = "kestova-local-iv";
    public static readonly JsonSerializerOptions Options = new() { IncludeFields = true, NumberHandling = JsonNumberHandling.AllowReadingFromString, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    /// <summary>
    /// The fields come from the static type T, not from the object: a LoginResponse passed as a
    /// WResponse is written with the fields of WResponse alone.
    /// </summary>
    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Options);
    public static T Read<T>(string text) where T : class
    {
        // Malformed JSON throws a JsonException. The exclamation mark only quiets the compiler:
        // the JSON literal null still gives a null reference.
        return JsonSerializer.Deserialize<T>(text, Options)!;
    }
}

/// <summary>
/// Encrypts text with AES in CBC mode and carries the result as Base64. Both ends need the same
/// key, bit and iv, and changing one of them makes texts encrypted earlier unreadable.
/// </summary>
public sealed class EasyAES(string key, int bit, string iv)
{
    /// <summary>
    /// Hashing turns a key text of whatever length into a valid AES key: 256 gives the 32 bytes of
    /// SHA-256, and every other value of bit gives the 16 bytes of MD5, which means AES-128.
    /// </summary>
    public byte[] Key = bit == 256 ? SHA256.HashData(Encoding.UTF8.GetBytes(key)) : MD5.HashData(Encoding.UTF8.GetBytes(key));
    /// <summary>
    /// MD5 gives 16 bytes, exactly one AES block, which is the length CBC demands of its vector.
    /// </summary>
    public byte[] Iv = MD5.HashData(Encoding.UTF8.GetBytes(iv));
    /// <summary>
    /// Makes a new Aes for each call; the caller owns it and disposes of it with using.
    /// </summary>
    Aes Make() { var aes = Aes.Create(); aes.Key = Key; return aes; }
    /// <summary>
    /// CBC pads to whole blocks of 16 bytes and adds a full block when the text already fits. So 5
    /// bytes become 16, or 24 characters of Base64, and 16 bytes become 32.
    /// </summary>
    public string Encrypt(string text) { using var aes = Make(); return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), Iv)); }
    /// <summary>
    /// Reverses Encrypt step by step. Text that isn't Base64 throws a FormatException, and bytes
    /// whose length or padding doesn't fit throw a CryptographicException.
    /// </summary>
    public string Decrypt(string text) { using var aes = Make(); return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), Iv)); }
}

/// <summary>
/// The base of the answers: errcode and errmsg stand beside whatever a subclass adds, on one level
/// of the JSON object, so a subclass must not reuse these names.
/// </summary>
public class WResponse { public string type = "", errcode = "", errmsg = "", latestAppVersion = ""; }
public class CWResponse : WResponse { public long timestamp; }
/// <summary>
/// Profile and progress start as empty objects, so an answer that leaves them out can still be read
/// without a null check.
/// </summary>
public class LoginResponse : CWResponse { public Profile profile = new(); public int userType, userType2; public List<LearnData> progress = []; public string active_dev_id = ""; public bool isNewUser, isTrainCamp; }
public class UserData
{
    public Profile profile = new(); public int userType, userType2; public List<LearnData> progress = []; public string active_dev_id = ""; public bool isNewUser, isTrainCamp;
    public UserData() { }
    /// <summary>
    /// The new object shares profile and progress with the answer instead of copying them, so
    /// UpdateData also changes r.profile.
    /// </summary>
    public UserData(LoginResponse r) => (profile, userType, userType2, progress, active_dev_id, isNewUser, isTrainCamp) = (r.profile, r.userType, r.userType2, r.progress, r.active_dev_id, r.isNewUser, r.isTrainCamp);
    public void UpdateData(Account a) => profile.SetProfile(a);
}
public class Profile
{
    public string Id = "", name = "", nickname = "", phone = ""; public int gender; public string birthday = "2000-01-01"; public int point, study_degree, role_id, selected_level = -1; public string pic = "", created = "";
    public int study_cnt, wechatbind, password; public string firstlogin_date = ""; public int login_mode; public bool isactive;
    /// <summary>
    /// Leaves email behind, since a profile has no field for it.
    /// </summary>
    public void SetProfile(ShortProfile p) => (name, nickname, birthday, gender) = (p.name, p.nickname, p.birthday, p.gender);
    /// <summary>
    /// The name of the account is used twice, because an Account has no nickname. Fields that it
    /// lacks, such as phone and point, keep their values.
    /// </summary>
    public void SetProfile(Account a) => (Id, name, nickname, pic, birthday, gender, isactive) = (a.Id, a.name, a.name, a.pic, a.birthday, a.gender, a.isactive);
    public AvatarProfile GetAvatarProfile() => new(name, nickname, gender, birthday, pic);
}
public class ShortProfile { public string name = "", nickname = "", email = ""; public int gender; public string birthday = ""; }
public class AvatarProfile(string name, string nickname, int gender, string birthday, string picURL)
{
    public string name = name, nickname = nickname, picURL = picURL; public int gender = gender;
    /// <summary>
    /// Whole days since birth, divided by 365 as integers: 800 days give 2. The variable d holds a
    /// date only after a successful parse; otherwise three years before now takes its place.
    /// </summary>
    public int age = (int)(DateTime.Now - (DateTime.TryParseExact(birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var d) ? d : DateTime.Now.AddYears(-3))).TotalDays / 365;
}
/// <summary>
/// GetProfile passes name twice, once as the nickname that an Account doesn't have.
/// </summary>
public class Account { public string Id = ""; public int account_type; public string pic = "", name = "", birthday = ""; public int gender; public bool isactive; public AvatarProfile GetProfile() => new(name, name, gender, birthday, pic); }
public class LevelStatus { public int Id; public string level = ""; public int status; }
public class LessonInfo { public string Id = ""; public int lesson_id; public string label = "", avatar_url = "", video_url = ""; }
/// <summary>
/// The parameterless constructor is the one the JSON reader uses. With only the other, it would try
/// to match the parameter r to a key.
/// </summary>
public class ListenCampLessonInfo { public int shared; public ListenCampLessonInfo() { } public ListenCampLessonInfo(GetLessonURLResponse r) => shared = r.shared; }
public class LearnHistory { public int Id, kind, level_id, lesson_id, part_id, score; public string comment = "", scoreDate = ""; }
public class PointHistory { public int point; public string comment = "", date = ""; }
public class QuizTestHistory { public int level_id, lesson_id, score; public string answer_time = ""; }
public class ShareInfo { public int share_cnt, pass_cnt, study_cnt; public ShareInfo() { } public ShareInfo(GetShareInfoResponse r) => (share_cnt, pass_cnt, study_cnt) = (r.share_cnt, r.pass_cnt, r.study_cnt); }
public class GrowthData
{
    public int total_points, current_points, total_shares, continuous_shares, total_learn_days, total_learn_minutes, week_learn_minutes, today_learn_minutes, today_shared;
    public GrowthData() { }
    /// <summary>
    /// Both tuples are matched by position, so a field added on one side has to stand at the same
    /// place on the other.
    /// </summary>
    public GrowthData(GetGrowthDataResponse r) => (total_points, current_points, total_shares, continuous_shares, total_learn_days, total_learn_minutes, week_learn_minutes, today_learn_minutes, today_shared) = (r.total_points, r.current_points, r.total_shares, r.continuous_shares, r.total_learn_days, r.total_learn_minutes, r.week_learn_minutes, r.today_learn_minutes, r.today_shared);
    /// <summary>
    /// Overwrites the four learning times with the service's totals and leaves points and shares
    /// alone.
    /// </summary>
    public void Update(SaveLearnTimeResponse r) => (total_learn_days, total_learn_minutes, week_learn_minutes, today_learn_minutes) = (r.total_learn_days, r.total_learn_minutes, r.week_learn_minutes, r.today_learn_minutes);
}
public class OralHistoryData { public int total_picture, today_picture, total_flash, today_flash, total_extend, today_extend; }
public class QAQuestion { public int number; public string question = "", answer = ""; }
public class HardwareTypeInfo { public string Id = "1", type = "NoActive"; }
public class BaseLessonData { public string Id = ""; public int kind, pb_type, level_id, lesson_id; public string img = "", title = "", path = ""; }
public class LessonData : BaseLessonData { public int part_id; }
public class AudioLessonData : LessonData { public string audio_file = ""; }
public class OralBaseLessonData : BaseLessonData { public int learnCnt; }
public class OralLessonData : LessonData { public string sentence = "", thumb_file = "", img_file = "", audio_file = "", video_file = ""; public bool isactive; public int passed; }
public class Config { public string android_version = "", ios_version = "", weixin_version = "", company = ""; public int point_for_share = 100; public string hotline = "", customer_service = "", telephone = "", address = "", email = ""; }
/// <summary>
/// The switch openLevelTest is text, so compare it with "0" and not with a number.
/// </summary>
public class LevelInfoListResponse : CWResponse { public List<LevelStatus> info = []; public List<LearnData> progress = []; public string openLevelTest = "0"; }
public class GetHardwareTypeListResponse : WResponse { public List<HardwareTypeInfo> info = []; }
public class GetLearnHistoryResponse : WResponse { public List<LearnHistory> info = []; }
public class GetPointHistoryResponse : WResponse { public List<PointHistory> info = []; }
public class GetTokenResponse : WResponse { public string info = ""; }
public class UploadAvatarResponse : WResponse { public string pic = ""; }
public class LastLearnResponse : WResponse { public string last_learn_data = ""; }
public class SendSMSResponse : WResponse { public string code = ""; }
public class SetProfileResponse : WResponse { public ShortProfile info = new(); }
public class GetLessonURLResponse : WResponse { public int shared; }
public class GetLessonInfoResponse : WResponse { public List<LessonInfo> lessons = []; }
public class GetQuizTestResultResponse : WResponse { public List<QuizTestHistory> info = []; }
public class GetParentClassVideoResponse : WResponse { public List<LessonData> video = []; }
/// <summary>
/// Two lists in one answer, each under its own key; one that is missing reads as empty.
/// </summary>
public class GetAudioLessonResponse : WResponse { public List<AudioLessonData> lecture_audio = [], raz = []; }
public class GetVideoLessonResponse : WResponse { public List<LessonData> treasure_animation = []; }
/// <summary>
/// The six counts sit here because the answers for basic, flash and extend lessons all carry them
/// beside their own lists.
/// </summary>
public class OralBaseLessonResponse : WResponse { public int total_picture, today_picture, total_flash, today_flash, total_extend, today_extend; public OralHistoryData HistoryData() => new() { total_picture = total_picture }; }
public class OralBasicLessonResponse : OralBaseLessonResponse { public List<OralBaseLessonData> basic = [], situational = []; }
public class OralFlashLessonResponse : OralBaseLessonResponse { public List<OralBaseLessonData> flash = []; }
public class OralExtendLessonResponse : OralBaseLessonResponse { public List<OralBaseLessonData> extend = []; }
public class OralLessonDataResponse : WResponse { public List<OralLessonData> info = []; }
public class SaveShareContentResponse : WResponse { public int plusPoint, userPoint; }
public class GetShareInfoResponse : WResponse { public int share_cnt, pass_cnt, study_cnt; }
public class GetAccountListResponse : WResponse { public List<Account> users = []; }
public class SaveLearnTimeResponse : WResponse { public int total_learn_days, total_learn_minutes, week_learn_minutes, today_learn_minutes; }
public class GetTestHistoryResponse : WResponse { public List<TestData> test_list = []; }
/// <summary>
/// The settings travel as one text inside the answer. Each call of DeSerialize hands that text to
/// SettingData again, so keep the result when it is needed more than once.
/// </summary>
public class GetLearnSettingResponse : WResponse { public string settings = ""; public SettingData DeSerialize() => SettingData.DeSerialize(settings); }
public class GetLessonPartModeResponse : WResponse { public int hasLessonSetting, lesson_partMode = -1, learn_partMode = 1, effective_partMode = 1; }
public class GetGrowthDataResponse : WResponse { public int total_points, current_points, total_shares, continuous_shares, total_learn_days, total_learn_minutes, week_learn_minutes, today_learn_minutes, today_shared; }
public class GetConfigResponse : WResponse { public Config info = new(); }
public class GetTermConfigResponse : WResponse { public string info = ""; }
public enum UserMode { parent, child }
public enum Gender { male, female }
public enum SMS_TYPE { normal, register, enforce }
/// <summary>
/// Wraps a list in an object, so the JSON is {"list":[...]} and not a bare array.
/// </summary>
public class SerializableList<T> { public List<T> list = []; }
