/*
 * Holds what the app keeps about the signed-in child and shows in its lists, as public fields that
 * JSON fills by name. A LoginResponse becomes a UserData, whose Profile is then changed in place
 * when details are edited or another child of the number is chosen, while an AvatarProfile is a
 * snapshot made from a Profile or an Account. Wire skips a null while reading, so a field's
 * initial value is what remains when its key is missing or null. Since a field's name is its JSON
 * key, renaming one cuts it off from stored and received texts.
 */
using System.Globalization;

namespace Kestova.Model;

public enum UserMode { parent, child }

/// <summary>
/// Values count from 0, so male is 0 and female is 1, the two numbers that Accounts.SetProfile
/// accepts; reordering would swap them.
/// </summary>
public enum Gender { male, female }

public enum SMS_TYPE { normal, register, enforce }

/// <summary>
/// Starts at 2, unlike the enums above, so an unset value of 0 is neither member.
/// </summary>
public enum LevelState { Studying = 2, Studied = 3 }

/// <summary>The root of the records that the app keeps and changes.</summary>
public abstract class CData;

/// <summary>The child who is signed in.</summary>
public sealed class Profile
{
    public string Id = "";
    public string name = "";
    public string nickname = "";
    public string phone = "";
    public int gender;
    /// <summary>
    /// Written in Wire.DayFormat, the only form from which AvatarProfile can work out an age.
    /// </summary>
    public string birthday = "2000-01-01";
    public int point;
    public int study_degree;
    public int role_id;
    /// <summary>
    /// Stays -1 until something sets it; the login query tells 1 where last_level is lower.
    /// </summary>
    public int selected_level = -1;
    public string pic = "";
    public string created = "";
    public int study_cnt;
    public int wechatbind;

    /// <summary>1 when the parent has set a password.</summary>
    public int password;

    public string firstlogin_date = "";
    public int login_mode;
    public bool isactive;

    /// <summary>
    /// Takes over the four fields that can be edited. The email in info has no place in a profile
    /// and is left behind.
    /// </summary>
    public void SetProfile(ShortProfile info) =>
        (name, nickname, birthday, gender) = (info.name, info.nickname, info.birthday, info.gender);

    /// <summary>
    /// Turns the profile to another child of the number. An Account has no nickname, so its name
    /// fills both. Phone, points, study counts and selected level aren't part of an Account and
    /// keep their values here.
    /// </summary>
    public void SetProfile(Account account)
    {
        (Id, name, nickname) = (account.Id, account.name, account.name);
        (pic, birthday, gender, isactive) = (account.pic, account.birthday, account.gender, account.isactive);
    }

    /// <summary>
    /// Later changes to the profile don't reach the result, so ask again after SetProfile.
    /// </summary>
    public AvatarProfile GetAvatarProfile() => new(name, nickname, gender, birthday, pic);
}

/// <summary>
/// The editable part of a profile. The service gives it back in a SetProfileResponse, in the form
/// it has just stored.
/// </summary>
public sealed class ShortProfile : CData
{
    public string name = "";
    public string nickname = "";
    public string email = "";
    public int gender;
    public string birthday = "";
}

/// <summary>One child of a phone number.</summary>
public sealed class Account
{
    public string Id = "";
    /// <summary>
    /// 0 for the child made at the first sign-in, 1 for the second; the service orders the list of
    /// accounts by it.
    /// </summary>
    public int account_type;
    public string pic = "";
    public string name = "";
    public string birthday = "";
    public int gender;
    public bool isactive;

    public AvatarProfile GetProfile() => new(this);
}

/// <summary>What an avatar shows.</summary>
public sealed class AvatarProfile(string name, string nickname, int gender, string birthday, string picURL) : CData
{
    /// <summary>
    /// In these initialisers the right-hand name is the constructor's parameter, not the field
    /// itself.
    /// </summary>
    public string name = name;
    public string nickname = nickname;
    public int gender = gender;
    /// <summary>
    /// Worked out once, at construction; it doesn't grow while the object lives.
    /// </summary>
    public int age = Age(birthday);
    public string picURL = picURL;

    public AvatarProfile(Account account) : this(account.name, account.name, account.gender, account.birthday, account.pic) { }

    /// <summary>
    /// Counts the whole days since birth and divides by 365 without the rest, so 800 days give 2. A
    /// text in another form, such as 2015/03/01, is treated as a birth three years ago.
    /// </summary>
    static int Age(string birthday)
    {
        var isDate = DateTime.TryParseExact(birthday, Wire.DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var born);
        // The cast binds before the division, so both steps cut off fractions. A birthday 800 days
        // ahead would give -2 and is raised to 0.
        return Math.Max(0, (int)(DateTime.Now - (isDate ? born : DateTime.Now.AddYears(-3))).TotalDays / 365);
    }
}

/// <summary>The signed-in user as the app keeps it.</summary>
public sealed class UserData : CData
{
    public Profile profile = new();
    public int userType;
    public int userType2;
    public List<LearnData> progress = [];
    public NotifyJson notify = new();
    public string active_dev_id = "";
    public bool isNewUser;
    public bool isTrainCamp;

    /// <summary>
    /// Must stay beside the other constructor: the JSON reader picks the parameterless one, and
    /// declaring a constructor removes the implicit one.
    /// </summary>
    public UserData() { }

    /// <summary>
    /// Takes over the answer's own profile, list and notices, not copies, so a later UpdateData
    /// changes answer.profile too.
    /// </summary>
    public UserData(LoginResponse answer)
    {
        (profile, progress, notify, active_dev_id) = (answer.profile, answer.progress, answer.notify, answer.active_dev_id);
        (userType, userType2, isNewUser, isTrainCamp) = (answer.userType, answer.userType2, answer.isNewUser, answer.isTrainCamp);
    }

    /// <summary>
    /// Only the profile follows. The active_dev_id can stay, because a session is good for every
    /// child of the number.
    /// </summary>
    public void UpdateData(Account account) => profile.SetProfile(account);
}

public sealed class NotifyJson
{
    public List<NotifyData> privateNotify = [];
    public List<NotifyData> broadNotify = [];
    public UnreadNotify unread = new();
}

public sealed class NotifyData
{
    public string Id = "";
    public string user_id = "";
    public string title = "";
    public string content = "";
    public bool isread;
    public bool isactive;
    public string created = "";
}

/// <summary>
/// Three separate numbers: nothing here adds them up, so code that changes one has to set the total
/// as well.
/// </summary>
public sealed class UnreadNotify
{
    public int totalUnread;
    public int privateUnread;
    public int broadUnread;
}

/// <summary>One camp in the list of camps.</summary>
public sealed class LevelStatus
{
    public int Id;
    public string level = "";
    public int status;
}

public sealed class LessonInfo
{
    public string Id = "";
    public int lesson_id;
    public string label = "";
    public string avatar_url = "";
    public string video_url = "";
}

public sealed class ListenCampLessonInfo
{
    public int shared;
}

/// <summary>The fields of <see cref="LearnData"/> as the service tells them.</summary>
public sealed class LearnProgress
{
    public int levelType;
    public int level_id;
    public string begin_time = "";
    public string end_time = "";
    public int lesson_id;
    public int part_id;
    public int cur_lesson_id;
    public int cur_part_id;
    public int o_lesson_id;
    public int o_part_id;
    public int o_cur_lesson_id;
    public int o_cur_part_id;
    public int o_learn_id;
}

public sealed class LearnHistory
{
    public int Id;
    public int kind;
    public int level_id;
    public int lesson_id;
    public int part_id;
    public int score;
    public string comment = "";
    public string scoreDate = "";
}

public sealed class PointHistory
{
    public int point;
    public string comment = "";
    public string date = "";
}

public sealed class QuizTestHistory
{
    public int level_id;
    public int lesson_id;
    public int score;
    public string answer_time = "";
}

public sealed class TestHistory
{
    public string test_id = "";
    public float score;
    public int answer_time;
}

public sealed class ShareInfo
{
    public int share_cnt;
    public int pass_cnt;
    public int study_cnt;

    public ShareInfo() { }

    /// <summary>
    /// Keeps the three counts and drops the answer's error fields, so those have to be looked at
    /// first.
    /// </summary>
    public ShareInfo(GetShareInfoResponse answer) => (share_cnt, pass_cnt, study_cnt) = (answer.share_cnt, answer.pass_cnt, answer.study_cnt);
}

public sealed class GrowthData
{
    public int total_points;
    public int current_points;
    public int total_shares;
    public int continuous_shares;
    public int total_learn_days;
    public int total_learn_minutes;
    public int week_learn_minutes;
    public int today_learn_minutes;
    public int today_shared;

    public GrowthData() { }

    public GrowthData(GetGrowthDataResponse answer)
    {
        (total_points, current_points) = (answer.total_points, answer.current_points);
        (total_shares, continuous_shares, today_shared) = (answer.total_shares, answer.continuous_shares, answer.today_shared);
        // Fills the learning times by the same method that a later save uses, so the list of those
        // fields stands in one place.
        Update(answer);
    }

    /// <summary>
    /// Replaces the totals with the service's own instead of adding to them, so applying an answer
    /// twice changes nothing. Points and shares stay as they are.
    /// </summary>
    public void Update(SaveLearnTimeResponse answer)
    {
        (total_learn_days, total_learn_minutes) = (answer.total_learn_days, answer.total_learn_minutes);
        (week_learn_minutes, today_learn_minutes) = (answer.week_learn_minutes, answer.today_learn_minutes);
    }
}

/// <summary>How often a child has practised speaking, by kind of lesson.</summary>
public sealed class OralHistoryData
{
    public int total_picture;
    public int today_picture;
    public int total_flash;
    public int today_flash;
    public int total_extend;
    public int today_extend;
}

public sealed class QAQuestion
{
    public int number;
    public string question = "";
    public string answer = "";
}

public sealed class HardwareTypeInfo
{
    public string Id = "1";
    public string type = "NoActive";
}

/// <summary>An item of the lists beside the camps. Kinds: 0 to 2 speaking, 3 parent class, 4 audio, 5 video.</summary>
public class BaseLessonData
{
    public string Id = "";
    public int kind;
    public int pb_type;
    public int level_id;
    public int lesson_id;
    public string img = "";
    public string title = "";
    public string path = "";
}

/// <summary>
/// AudioLessonData and OralLessonData build on this, whereas OralBaseLessonData derives from the
/// base directly and so has no part_id.
/// </summary>
public class LessonData : BaseLessonData
{
    public int part_id;
}

public sealed class AudioLessonData : LessonData
{
    public string audio_file = "";
}

public sealed class OralBaseLessonData : BaseLessonData
{
    /// <summary>How often the child has practised it.</summary>
    public int learnCnt;
}

/// <summary>One sentence to read aloud.</summary>
public sealed class OralLessonData : LessonData
{
    public string sentence = "";
    public string thumb_file = "";
    public string img_file = "";
    public string audio_file = "";
    public string video_file = "";
    public bool isactive;
    public int passed;
}

public sealed class Config
{
    public string android_version = "";
    public string ios_version = "";
    public string weixin_version = "";
    public string company = "";
    /// <summary>
    /// Remains 100 when a config text leaves the key out.
    /// </summary>
    public int point_for_share = 100;
    public string hotline = "";
    public string customer_service = "";
    public string telephone = "";
    public string address = "";
    public string email = "";
}
