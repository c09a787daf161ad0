/*
 * Builds the addresses that ServerManager sends its requests to. An operation's constant holds the
 * last part of the path, and the address methods put it behind a host, which the app's
 * configuration picks by the devMode flag. Ordinary operations go through GetAPIURL and carry the
 * service version in the path; the ones that PostMini sends go through GetMiniApiURL and carry
 * none. The class keeps no state of its own.
 */
namespace Kestova.App;

/// <summary>The names of the service's operations, some of them misspelt, and the addresses made from them.</summary>
public static class CURL
{
    public const string sendSms = "sendSms";
    /// <summary>
    /// The text on the right is what goes into the path, so it must match the service letter for
    /// letter, even where it differs from the constant's name. Renaming a constant changes no
    /// request; editing its text does.
    /// </summary>
    public const string getHardwareTypelist = "getHardwardTypeList";
    public const string loginWithPhone = "loginWithPhone";
    public const string loginWithWeixin = "loginWithWeixin";
    public const string bindWeixinPhone = "bindWeixinPhone";
    public const string loginWithUserId = "loginWithUserID";
    public const string setProfile = "setProfile";
    public const string picUpload = "picUpload";
    public const string getLessonURL = "getLessonURL";
    public const string getLessonInfo = "getLessonList";
    public const string getLearnList = "getLearnList";
    public const string getLastLearnData = "getLastLearnData";
    public const string saveQuizTestResult = "saveQuizTestResult";
    public const string saveShareContent = "saveShareContent";
    public const string getShareInfo = "getShareInfo";
    public const string getQuizTestResult = "getQuizTestResult";
    public const string getRewardPointHistory = "getPointHistory";
    public const string getLevelState = "getLevelList";
    public const string getConfig = "getConfig";
    public const string sendReport = "sendReport";
    public const string getToken = "getToken";
    public const string removeUser = "removeUser";
    public const string changePassword = "changePwd";
    public const string resetWechatBind = "resetWechatBind";
    public const string setWechatBind = "setWechatBind";
    public const string changeUserMode = "setLoginMode";
    public const string sendLog = "netErrorLog";
    public const string sendAppLog = "sendAppLog";
    public const string getEncryptKey = "getEncryptKey";
    public const string getAccountList = "getAccountList";
    public const string createSecondaryAccount = "createAuxilliaryAccount";
    public const string getGrowthData = "getGrowthData";
    public const string getTestHistory = "getTestHistory";
    public const string setTestHistory = "setTestHistory";
    public const string getLearnSettings = "getAccountSettings";
    public const string setLearnSettings = "setAccountSettings";
    public const string getLessonPartMode = "getLessonPartMode";
    public const string setLessonPartMode = "setLessonPartMode";
    public const string saveLearnTime = "saveLearnMinutes";
    public const string uploadStoreInfo = "uploadStoreInfo";
    public const string getLearnCategories = "getLearnCategories";
    public const string getLearnContents = "getLearnContents";
    public const string saveLearnHistory = "saveLearnHistory";

    /// <summary>
    /// Asks the current configuration on each call, so an address is not to be kept across a change
    /// of configuration or mode.
    /// </summary>
    static string Host(bool devMode) => AppConfig.Current.HostFor(devMode);

    /// <summary>
    /// The version stands directly behind "Api", with no slash or dot: "3" gives the host followed
    /// by /Api3.
    /// </summary>
    public static string GetBaseURL(bool devMode, string apiVersion) => $"{Host(devMode)}/Api{apiVersion}";

    /// <summary>
    /// For version "3" and sendSms this gives the host followed by /Api3/sendSms.
    /// </summary>
    public static string GetAPIURL(bool devMode, string apiVersion, string funcName) => $"{GetBaseURL(devMode, apiVersion)}/{funcName}";

    /// <summary>
    /// For saveLearnHistory this gives the host followed by /WechatMini_Api/saveLearnHistory,
    /// whatever version the other calls use.
    /// </summary>
    public static string GetMiniApiURL(bool devMode, string funcName) => $"{Host(devMode)}/WechatMini_Api/{funcName}";

    /// <summary>The beginning of addresses of pictures and web pages.</summary>
    public static string GetPicURL(bool devMode) => Host(devMode) + "/";
}
