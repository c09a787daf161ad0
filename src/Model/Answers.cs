/*
 * Holds the service's answers as plain data: WResponse carries the outcome, and its subclasses add
 * the payload. Sign-in and level answers go through CWResponse, which adds the time; the speaking
 * lessons and the learning times share bases of their own. Lists, texts and nested objects are
 * created together with the answer, so a field that nobody fills is empty, not null. Only
 * HistoryData and DeSerialize do any work, turning fields into another model type.
 */
namespace Kestova.Model;

/// <summary>What every answer holds. "0" is success; any other code comes with a text for the parent.</summary>
public class WResponse
{
    public string type = "";
    /// <summary>
    /// This is text, so success has to be compared with "0" and not with the number.
    /// </summary>
    public string errcode = "";
    public string errmsg = "";
    public string latestAppVersion = "";
}

/// <summary>An answer that travels encrypted, with the service's time in seconds since 1970.</summary>
public class CWResponse : WResponse
{
    /// <summary>
    /// A long, because seconds since 1970 outgrow an int in 2038.
    /// </summary>
    public long timestamp;
}

public sealed class LoginResponse : CWResponse
{
    public Profile profile = new();
    public int userType;
    public int userType2;
    public List<LearnData> progress = [];
    public NotifyJson notify = new();
    public string active_dev_id = "";
    public bool isNewUser;
    public bool isTrainCamp;
}

public sealed class LevelInfoListResponse : CWResponse
{
    public List<LevelStatus> info = [];
    public List<LearnData> progress = [];
    /// <summary>
    /// A switch kept as text, unlike the int and bool flags in other answers; it stays "0" until
    /// something is written over it.
    /// </summary>
    public string openLevelTest = "0";
}

public sealed class GetHardwareTypeListResponse : WResponse
{
    public List<HardwareTypeInfo> info = [];
}

public sealed class GetLearnHistoryResponse : WResponse
{
    public List<LearnHistory> info = [];
}

public sealed class GetPointHistoryResponse : WResponse
{
    public List<PointHistory> info = [];
}

public sealed class GetTokenResponse : WResponse
{
    /// <summary>
    /// The type of info differs from answer to answer: a text here, a list or an object elsewhere.
    /// That is why it can't move up into WResponse.
    /// </summary>
    public string info = "";
}

public sealed class UploadAvatarResponse : WResponse
{
    public string pic = "";
}

public sealed class LastLearnResponse : WResponse
{
    public string last_learn_data = "";
}

public sealed class SendSMSResponse : WResponse
{
    /// <summary>The Base64 text of the code, or empty where the service checks the code itself.</summary>
    public string code = "";
}

public sealed class SetProfileResponse : WResponse
{
    public ShortProfile info = new();
}

public sealed class GetLessonURLResponse : WResponse
{
    /// <summary>
    /// Despite the class name, this number is all that the answer adds to the outcome.
    /// </summary>
    public int shared;
}

public sealed class GetLessonInfoResponse : WResponse
{
    public List<LessonInfo> lessons = [];
}

public sealed class GetQuizTestResultResponse : WResponse
{
    public List<QuizTestHistory> info = [];
}

public sealed class SetQuizTestResultResponse : WResponse
{
    public int plusPoint;
    public int userPoint;
    public int study_degree;
}

public sealed class GetParentClassVideoResponse : WResponse
{
    public List<LessonData> video = [];
}

public sealed class GetAudioLessonResponse : WResponse
{
    public List<AudioLessonData> lecture_audio = [];
    public List<AudioLessonData> raz = [];
}

public sealed class GetVideoLessonResponse : WResponse
{
    public List<LessonData> treasure_animation = [];
}

public class OralBaseLessonResponse : WResponse
{
    public int total_picture;
    public int today_picture;
    public int total_flash;
    public int today_flash;
    public int total_extend;
    public int today_extend;

    /// <summary>
    /// Copies the six counters into a new object on each call, so later changes to the answer don't
    /// reach it. A counter added above must be added here too, or it is lost on the way.
    /// </summary>
    public OralHistoryData HistoryData() => new()
    {
        total_picture = total_picture,
        today_picture = today_picture,
        total_flash = total_flash,
        today_flash = today_flash,
        total_extend = total_extend,
        today_extend = today_extend,
    };
}

public sealed class OralBasicLessonResponse : OralBaseLessonResponse
{
    public List<OralBaseLessonData> basic = [];
    public List<OralBaseLessonData> situational = [];
}

public sealed class OralFlashLessonResponse : OralBaseLessonResponse
{
    public List<OralBaseLessonData> flash = [];
}

public sealed class OralExtendLessonResponse : OralBaseLessonResponse
{
    public List<OralBaseLessonData> extend = [];
}

public sealed class OralLessonDataResponse : WResponse
{
    public List<OralLessonData> info = [];
}

public sealed class SaveShareContentResponse : WResponse
{
    public int plusPoint;
    public int userPoint;
}

public sealed class GetShareInfoResponse : WResponse
{
    public int share_cnt;
    public int pass_cnt;
    public int study_cnt;
}

public sealed class GetAccountListResponse : WResponse
{
    public List<Account> users = [];
}

public class SaveLearnTimeResponse : WResponse
{
    public int total_learn_days;
    public int total_learn_minutes;
    public int week_learn_minutes;
    public int today_learn_minutes;
}

public sealed class GetTestHistoryResponse : WResponse
{
    /// <summary>
    /// An entry's progress sits in its data text until TestData.DeSerialize reads it into metaData.
    /// Creating an entry also starts its sitting, so its Minutes grow from that moment.
    /// </summary>
    public List<TestData> test_list = [];
}

public sealed class GetLearnSettingResponse : WResponse
{
    /// <summary>The JSON text of the switches.</summary>
    public string settings = "";

    /// <summary>
    /// The switches are a separate object: changing one leaves the settings text as it was.
    /// </summary>
    public SettingData DeSerialize() => SettingData.DeSerialize(settings);
}

public sealed class GetLessonPartModeResponse : WResponse
{
    public int hasLessonSetting;
    /// <summary>
    /// Starts at -1, outside the 1 and 0 of a switch, so a value that never came can be told from
    /// one that is off. The two below start at 1, like learn_partMode in SettingData.
    /// </summary>
    public int lesson_partMode = -1;
    public int learn_partMode = 1;
    public int effective_partMode = 1;
}

public sealed class GetGrowthDataResponse : SaveLearnTimeResponse
{
    public int total_points;
    public int current_points;
    public int total_shares;
    public int continuous_shares;
    public int today_shared;
}

public sealed class GetConfigResponse : WResponse
{
    public Config info = new();
}

public sealed class GetTermConfigResponse : WResponse
{
    /// <summary>
    /// Stays a text here, while GetConfigResponse holds its info as a ready Config.
    /// </summary>
    public string info = "";
}
