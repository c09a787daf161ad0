using Kestova.Lessons;
using Kestova.Model;

namespace Kestova.App;

// The road from a camp to a part that plays.
public sealed partial class UserController
{
    int move;

    static GameManager Player => GameManager.instance;

    // The child's place.

    public LearnData GetCurrentLearnData() => Data.lData;

    public List<LevelStatus> GetLevelStatus() => [.. Data.levelStatusList];

    public ListenCampLessonInfo GetCurrentLessonInfo() => Data.CurrentLessonInfo;

    public void SelectCampLevel(int nCamp) => Data.lData = Data.GetListenCampLearnData(nCamp)?.Copy() ?? new() { level_id = nCamp };

    public void SelectCampLesson(int nLesson)
    {
        if (nLesson != LearnData.TestLesson)
        {
            Open(nLesson);
            return;
        }
        Ask(Data.LoadTestData, success =>
        {
            if (success) Open(nLesson);
        });
    }

    void Open(int nLesson)
    {
        Data.lData = Data.lData.Copy();
        Data.lData.SetLesson(nLesson);
        OnCampLessonSelected();
    }

    /// <summary>The learn screen saves the child's place and loads its part.</summary>
    public void OnCampLessonSelected() => Show("learn");

    /// <summary>Goes on where the child stopped.</summary>
    public void OnContinueListenCamp()
    {
        if (Data.lData is { level_id: < 1 } or { cur_lesson_id: < 1 } or { cur_part_id: < 1 })
        {
            if (Data.GetListenCampFirstLearnData() is not { } first)
            {
                // Home opened without a connection, which may be back by now.
                Ask(Data.LoadLearnData, success =>
                {
                    if (success && Data.levelStatusList.Count > 0) OnContinueListenCamp();
                });
                return;
            }
            Data.lData = first;
        }
        OnCampLessonSelected();
    }

    /// <summary>Goes to a part of this lesson, or tells why that failed.</summary>
    public void SelectCampPart(int nPart, Action<string>? failed = null) => SaveListenLearnProgress(place => place.SetPart(nPart), failed);

    public void SelectCampNextPart(Action<string>? failed = null) => SaveListenLearnProgress(place => place.NextPart(), failed);

    void ILessonServices.SelectCampPart(int nPart, Action failed) => SelectCampPart(nPart, _ => failed());

    void ILessonServices.SelectCampNextPart(Action failed) => SelectCampNextPart(_ => failed());

    public void SelectCampRepeatPart() => Player.LoadAssetBundle();

    // The place is the child's once it is saved. Of moves that overlap only the newest loads its part.
    void SaveListenLearnProgress(Action<LearnData> step, Action<string>? failed)
    {
        var place = Data.lData.Copy();
        step(place);
        var (mine, isWritten, reason) = (++move, true, "");
        Ask(done => FindLesson(place.level_id, place.cur_lesson_id, found =>
        {
            isWritten = found;
            if (found && mine == move) Data.SaveLearnData(place, (saved, message) =>
            {
                reason = message;
                if (saved && message != "") Toast(message);
                done(saved, message);
            });
            else done(true, "");
        }), success =>
        {
            if (mine != move) return;
            if (!isWritten)
            {
                ChooseAnotherLesson(place.level_id);
                return;
            }
            if (!success)
            {
                failed?.Invoke(Explained(reason));
                return;
            }
            Player.LoadAssetBundle();
            AppManager.Instance.OnLoadListenCampAssets();
        });
    }

    /// <summary>Tells whether anybody has written this lesson yet. If so, its first part is on this machine from now on.</summary>
    public void FindLesson(int camp, int lesson, Action<bool> callback)
    {
        Run(Find(World.The<ILessonContent>()!.Load(AddressablesManager.Key(camp, lesson, lesson == LearnData.TestLesson ? 0 : 1), _ => { })));

        // What can't be asked for now may well be there.
        Steps Find(Task<Node?> first)
        {
            yield return Wait.Until(() => first.IsCompleted);
            callback(!first.IsCompletedSuccessfully || first.Result is not null);
        }
    }

    void ChooseAnotherLesson(int camp)
    {
        StopPlaying();
        Data.EndLearning();
        SelectCampLevel(camp);
        BackToMainScreen();
        Show("select_lesson");
        Toast(MESSAGES.stillAsleep);
    }

    public void OnListenPrev() => Player.Previous();
    public void OnListenNext() => Player.Next();
    public void OnListenRefresh() => Player.Refresh();

    public void GetLessonInfo(int level, Action<List<LessonInfo>>? callback) =>
        Ask<GetLessonInfoResponse>(done => Data.GetLessonInfo(level, done), answer => callback?.Invoke(answer?.lessons ?? []));

    /// <summary>The camp, lesson and part that the service saw last; three noughts for a new child or after a failure.</summary>
    public void GetLastLearnData(Action<int, int, int>? callback)
    {
        var at = (Camp: 0, Lesson: 0, Part: 0);
        Ask(done => Data.GetLastLearnData((success, message, camp, lesson, part) =>
        {
            at = (camp, lesson, part);
            done(success, message);
        }), _ => callback?.Invoke(at.Camp, at.Lesson, at.Part));
    }

    // Coming and leaving.

    public void StartLearning() => Data.LearnBeginTime ??= World.Time;

    /// <summary>Saves the minutes and says goodbye. The completion tells whether the check-in page opens.</summary>
    public void OnExitListenCamp(Action<bool>? callback)
    {
        UIManager.Instance.ShowLoadingBar(MESSAGES.Wait);
        Data.SaveLearnTime((_, _) =>
        {
            UIManager.Instance.HideLoadingBar();
            PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_ExitLearn_Alert, "", () => Leave(false), () => Leave(Data.GData.today_shared == 0));
        });

        void Leave(bool toShare)
        {
            ISpeech.Current.ForceResetAudioSession();
            StopPlaying();
            Data.EndLearning();
            if (toShare) AppManager.Instance.ShowShareScene();
            callback?.Invoke(toShare);
        }
    }

    // A part that is still on its way must not begin behind another screen.
    void StopPlaying()
    {
        move++;
        showResult = null;
        Player.ClearStage();
    }

    public void ShowTutorialVideoAlert(Action<bool>? callback) =>
        PopupManager.Instance.AddAlertPopup(EPOPUP.Tutorial_Video_Alert, "", () => callback?.Invoke(false), () => callback?.Invoke(true));

    public void OnOpenWechatMiniApp() => WechatShare.Instance.openMiniProgram();

    // What the lesson player asks for.

    public bool ShowsText => Data.lData.IsTest ? Data.sData.GetTestTextMode() : Data.sData.GetLearnTextMode();

    public void SaveLessonQuiz(int score) => Data.SetQuizTestResult(1, score, (success, _) =>
    {
        if (success) Data.GetQuizTestResult(1, null);
    });

    public void OnPlayerStarted()
    {
        AppManager.Instance.SetupWechatShare();
        if (int.TryParse(Data.storeId, out var store) && store > 0 && DataManager.Settings.Int("Store") == 0) Data.UploadStoreInfo(null);
    }
}
