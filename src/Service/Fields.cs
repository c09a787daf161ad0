using System.Globalization;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>An answer other than success. The message is shown to the parent; the field is for who reads the answer itself.</summary>
sealed class Refusal(string code, string message, string about = "") : Exception(message)
{
    public string Code => code;
    public string Field => about;

    public static Refusal BadField(string name) => new("1001", "填写的内容有误，请检查后重试。", name);
    public static Refusal BadSession => new("1002", "登录已失效，请重新登录。");
    public static Refusal WrongPassword => new("1003", "密码错误，请重新输入。");
    public static Refusal WrongCode => new("1004", "您输入的验证码有误");
    public static Refusal NoCode => new("1004", "验证码已失效，请稍后重新获取。");
    public static Refusal UnknownAccount => new("1005", "没有找到该账户。");
    public static Refusal NotAvailable => new("1006", "这个版本没有这项功能。");
    public static Refusal TooManyCodes => new("1009", "验证码已经发送多次，请使用最近收到的那个，或过几分钟再试。");
    public static Refusal TooManyTries(int minutes) => new("1009", $"错误次数过多，请 {minutes} 分钟后再试。");
    public static Refusal NoPassword => new("1008", "该手机号尚未设置密码，请使用验证码登录。");
    public static Refusal NoRoom => new("1098", "电脑的磁盘满了，请先清理出一些空间。");
    public static Refusal Failed => new("1099", "服务暂时不可用，请稍后重试。");
}

/// <summary>The fields of one request, checked as they are read.</summary>
sealed class Fields(IFormCollection form, List<SentFile> files, string host, DateTimeOffset now)
{
    /// <summary>The address under which the caller reached this service, without a slash at the end.</summary>
    public string Host => host;

    /// <summary>The local time at which the request came.</summary>
    public DateTime Now => now.DateTime;

    /// <summary>The ticks of UTC, now or so many minutes ago: no hour that clocks skip or repeat makes anything older or younger.</summary>
    public long Ticks(int minutesAgo = 0) => now.AddMinutes(-minutesAgo).UtcTicks;

    /// <summary>Requests overtake each other: what another one has just written may be a little younger than this one.</summary>
    public long Soon => Ticks(-1);

    public string TimeText => now.ToString(Wire.TimeFormat, CultureInfo.InvariantCulture);
    public string DayText => now.ToString(Wire.DayFormat, CultureInfo.InvariantCulture);

    public List<SentFile> Files => files;

    public bool Has(string name) => form.ContainsKey(name);

    /// <summary>The text as it was sent, and "" for a field that is missing.</summary>
    public string Text(string name, int most = 200)
    {
        var text = form[name].ToString();
        return text.Length <= most && !text.Contains('\0') ? text : throw Refusal.BadField(name);
    }

    /// <summary>What a form shows again, also when it was refused.</summary>
    public string Typed(string name) => form[name].ToString();

    /// <summary>A line that a person typed.</summary>
    public string Line(string name, int most = 30)
    {
        var text = Text(name).Trim();
        return text.Length is > 0 && text.Length <= most && !text.Any(char.IsControl) ? text : throw Refusal.BadField(name);
    }

    public int Number(string name, int least, int most) =>
        int.TryParse(Text(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number : throw Refusal.BadField(name);

    public int Level => Number("level_id", 1, Course.Camps);

    /// <summary>The last lesson is the camp test.</summary>
    public int Lesson => Number("lesson_id", 1, LearnData.TestLesson);

    public int Part => Number("part_id", 0, 9);

    public DateTime Date(string name, string format) =>
        DateTime.TryParseExact(Text(name), format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : throw Refusal.BadField(name);

    public string Phone => Normal(Text("phone")) ?? throw new Refusal("1001", "请输入正确的手机号。");

    /// <summary>The code of a text message as somebody typed it.</summary>
    public string Code => Narrow(Text("code").Trim());

    // A Chinese keyboard may give wide digits.
    static string Narrow(string typed) => string.Concat(typed.Select(c => c is >= '０' and <= '９' ? (char)(c - '０' + '0') : c));

    /// <summary>One form for every way to write a phone number; null when it is none.</summary>
    public static string? Normal(string typed)
    {
        var digits = Narrow(string.Concat(typed.Where(c => !char.IsWhiteSpace(c) && c != '-')));
        if (digits.StartsWith("+86")) digits = digits[3..];
        // A field for digits takes the plus sign away from a pasted number.
        else if (digits.Length == 13 && digits.StartsWith("861")) digits = digits[2..];
        return digits.Length is >= 5 and <= 15 && digits.All(char.IsAsciiDigit) ? digits : null;
    }
}
