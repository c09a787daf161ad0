/*
 * Holds the fixed Chinese wording for screens and services, and keeps no state. Texts with {0},
 * {1} and so on are patterns for string.Format, and the order of their arguments differs from one
 * pattern to the next. Many patterns also carry color, size and b tags, so their result needs a
 * label that reads such markup. NotificationManager takes its reminder from here, and NoSharing
 * the message of its refusal.
 */
namespace Kestova.App;

/// <summary>The texts that services and screens share. Placeholders are filled by whoever shows the text.</summary>
public static class MESSAGES
{
    public const string AppName = "Kestova英语升级版";
    public const string Privacy1 = "用户服务协议";
    public const string Privacy2 = "用户隐私协议";
    public const string Privacy3 = "Kestova少儿英语用户协议";
    public const string ExitMsg = "再按一次退出Kestova英语";
    public const string Wait = "请稍等";
    public const string Building = "正在建设中...";
    public const string Recording = "录音中...";
    public const string Download = "下载中";
    public const string InputSMS = "请输入验证码";
    public const string GetSMS = "获取验证码";
    public const string InputName = "请输入昵称";
    public const string InputAgainSMS = "请输入验证码再登录";
    public const string WrongSMS = "您输入的验证码有误";
    public const string InputPhone = "请输入电话号码";
    /// <summary>
    /// The range of 8 to 16 is only words here and again in NewPassword, so a new limit has to
    /// reach both.
    /// </summary>
    public const string InputPassword = "请输入8-16位密码";
    public const string NewPassword = "请输入8-16位新密码";
    public const string ConfirmPassword = "重复新密码";
    public const string WrongPassword = "两次输入的密码不相同！";
    public const string ChangedPassword = "您的密码已修改成功！";
    public const string WechatAlert = "请先安装微信";
    public const string NotificationAlert = "省电模式下无法弹出通知，请关闭省电模式！";
    /// <summary>
    /// NotificationManager shows this both in the app and on the desktop.
    /// everydayStudyNotificationMsg holds the same words separately, so a change here doesn't reach
    /// it.
    /// </summary>
    public const string StudyAskAlert = "您今天还未学习哦~马上去学习";
    public const string ReportEmptyAlert = "请输入反馈内容";
    public const string ReportSuccessAlert = "提交成功！我们会尽快与您联系，谢谢";
    public const string CheckOffPrivacyRule = "请先同意服务协议后登录";
    public const string CheckOffRemoveAccountPrivacyRule = "请先同意注销协议";
    public const string female = "女";
    public const string male = "男";
    public const string age = "岁";
    public const string unitTimes = "次";
    public const string unitPages = "张";
    public const string forever = "永久";
    /// <summary>
    /// Each character stands at the index of its own digit, so numbers[3] is 叁; the order must
    /// stay.
    /// </summary>
    public const string numbers = "零壹貳叁肆伍陸柒捌玖";
    public const string stillAsleep = "这里还在睡觉，先学别的吧！";
    public const string startStudy = "开始学习";
    public const string continueStudy = "继续学习";
    public const string exitToTest = "确定要退出TEST吗？";
    public const string savedCardToGallery = "保存名片到相册";
    public const string copiedTextToClipboard = "复制成功";
    public const string todayShare = "今日打卡";
    public const string todayAlreadyShared = "今日已打卡";
    public const string stillNotRead = "尚未阅读";
    public const string ReadXTimes = "阅读{0}次";
    public const string everydayStudyNotificationMsg = "您今天还未学习哦~马上去学习";

    /// <summary>To copy beside a check-in card.</summary>
    public static readonly string[] wechatShares =
    [
        "Kestova英语由一所大学多个领域的专家联合研发，是专为中国等母语非英语国家的孩子打造的一整套英语课程。",
        "Kestova英语是学习方法，是可以教会孩子遵循听、说、读、写自然规律，逐渐培养自学、自练、自测、自评良好习惯的一整套学习方法。",
        "Kestova英语App可随时随地使用、反复学习，帮助孩子真正建立母语思维，全面提升英语听说读写能力！",
        "给孩子们推荐一套理念先进、方法有效、内容丰富、体系完整的在线英语学习课程——Kestova英语！",
        "Kestova英语是一套真正能够让孩子学会英语的课程，轻松快乐的学好英语让孩子根本停不下来，作为家长的你还在等什么？",
        "别再花冤枉钱了，也别再浪费孩子宝贵的时间了，选择比努力更重要！Kestova英语——让孩子轻松学会英语！",
    ];

    public const string testTimeFormat = "测试时间：{0}";
    public const string currentStudyMsgFormat = "上次学到：CAMP{0}-{1}-{2}";
    /// <summary>
    /// {0} is the whole colour value, with its # if it has one, since the tag adds none; {1} is the
    /// question's number.
    /// </summary>
    public const string previousListenCampTestMsgFormat = "上次 TEST 做到第<color={0}>{1}</color> 题了";
    /// <summary>
    /// Here the # belongs to the text, so colours come as bare digits: FB584E becomes
    /// color=#FB584E. {0} colours the greeting, {1} the name, and {2} is the name itself.
    /// </summary>
    public const string shareAlertNameFormat = "<color=#{0}>亲爱的</color><b><color=#{1}> {2}</color></b>";
    public const string shareAlertScoreFormat = "<color=#{0}>总得分</color><color=#{1}><b> {2}</b>分</color>";
    /// <summary>
    /// The number comes second, between its own colour {0} and the unit's colour {2}, whereas the
    /// score above comes last. The patterns for hours, minutes and count keep this order too.
    /// </summary>
    public const string shareAlertDaysFormat = "<b><size=16><color=#{0}>{1}</color></size></b> <color=#{2}>天</color>";
    public const string shareAlertHoursFormat = "<b><size=16><color=#{0}>{1}</color></size></b> <color=#{2}>小时</color>";
    public const string shareAlertMinutesFormat = "<b><size=16><color=#{0}>{1}</color></size></b> <color=#{2}>分钟</color>";
    public const string shareAlertCountFormat = "<b><size=16><color=#{0}>{1}</color></size></b> <color=#{2}>个</color>";
    /// <summary>
    /// The sentence ends open, so a total has to follow it. Its colour is written in, as in the
    /// three item patterns below, and only the values are passed.
    /// </summary>
    public const string shareInfoDescriptionFormat = "今天带<color=#FB584E>{0}</color>学习了<color=#FB584E>{1}</color>, 孩子累计学习了";
    public const string shareInfoTotalItemFormat = "<b><color=#FB584E>{0}</color></b><size=16> 天</size>";
    public const string shareInfoStudyItemFormat = "<b><color=#FB584E>{0}</color></b><size=16> 节</size>";
    public const string shareInfoShareItemFormat = "<b><color=#FB584E>{0}</color></b><size=16> 次</size>";
    public const string removeAccountLabelFormat = "我们已向您的账户手机{0}\n发送了验证码，输入验证码完成注销。";
    public const string downloadApkError = "下载失败，请重试!";
    public const string downloadStr = "正在下载";
    public const string addressableDataFailed = "课程加载失败。请关闭并重新打开应用。";
    public const string reopenApp = "请退出应用程序并重新启动。";
    public const string voiceEvaluationFailed = "语音评测失败，请重试。";
    public const string recordingExitConfirm = "录音中，是否退出？\n退出后将无法保存录音结果。";
    public const string nothingRestored = "保存学习记录的文件损坏了，没能恢复。\n旧文件还在，请用手机号重新登录。";
}
