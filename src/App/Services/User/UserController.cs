using Kestova.Lessons;

namespace Kestova.App;

/// <summary>
/// What screens and the lesson player call. It puts the loading bar, toasts, windows and screen changes around the calls of <see cref="DataManager"/>;
/// a completion may always be left out.
/// </summary>
public sealed partial class UserController : SingletonComponent<UserController>, ILessonServices
{
    static DataManager Data => DataManager.Instance;
    static ServerManager Server => ServerManager.Instance;

    /// <summary>Says what the service answered.</summary>
    public static void Toast(string message) => UIManager.Instance.ShowToast(message.StartsWith(Reply.NoConnection, StringComparison.Ordinal) ? $"{Explained(message)}\n{message}" : Explained(message), 3);

    // The web client speaks English: a parent is told what to do.
    static string Explained(string message) =>
        message == "" ? MESSAGES.reopenApp
        : !message.StartsWith(Reply.NoConnection, StringComparison.Ordinal) ? message
        : AppConfig.Current.StaysHere ? "应用没有响应，请关掉再打开一次"
        : "连不上服务器，请检查网络，再试一次";

    static void Show(string screen) => ScreenManager.Instance.Show(screen);

    /// <summary>Shows the loading bar until the call has ended, tells a failure, and goes on.</summary>
    internal static void Ask(Action<Action<bool, string>> call, Action<bool>? then = null)
    {
        UIManager.Instance.ShowLoadingBar(MESSAGES.Wait);
        call((success, message) =>
        {
            UIManager.Instance.HideLoadingBar();
            if (!success) Toast(message);
            then?.Invoke(success);
        });
    }

    // The same with an answer, which is null after a failure.
    static void Ask<T>(Action<Action<bool, string, T?>> call, Action<T?> then) where T : class
    {
        T? given = null;
        Ask(done => call((success, message, answer) =>
        {
            given = success ? answer : null;
            done(success, message);
        }), _ => then(given));
    }

    // Scenes and screens.

    public void OnClickedGrowthButton() => AppManager.Instance.LoadGrowthScene();
    public void ShowParentSettingView() => AppManager.Instance.LoadParentSettingScene();
    public void ShowParentClassView() => AppManager.Instance.LoadParentClassScene();
    public void OnClickedListenButton() => AppManager.Instance.LoadAudioLessonScene();
    public void OnClickedTalkingButton() => AppManager.Instance.LoadTalkingLessonScene();
    public void OnClickedVideoLessonButton() => AppManager.Instance.LoadVideoLessonScene();
    public void OnClickedSubAccountCreationButton() => AppManager.Instance.LoadSubAccountCreateScene();
    public void OnClickedSharePageButton() => AppManager.Instance.ShowShareScene();
    public void OnClickedPointHistoryButton() => AppManager.Instance.ShowPointHisotry();
    public void RemoveScene(string sceneName) => AppManager.Instance.RemoveScene(sceneName);
    public void BackToMainScreen() => ScreenManager.Instance.BackTo(ScreenManager.Instance.HomeScreenId);
}
