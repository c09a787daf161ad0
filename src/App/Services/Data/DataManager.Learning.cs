using Kestova.Model;

namespace Kestova.App;

// Where the child stands in the course, and which parts are open.
public sealed partial class DataManager
{
    /// <summary>Where the child stands now, perhaps on the way to a part that is not yet saved.</summary>
    public LearnData lData = new();

    public List<LevelStatus> levelStatusList = [];

    /// <summary>The places that the service knows, one for each camp begun.</summary>
    public List<LearnData> learnDataList = [];

    public ListenCampLessonInfo CurrentLessonInfo = new();
    public List<QuizTestHistory> listenCampQuizTestHistory = [];

    /// <summary>One for each part of the lesson: is it locked?</summary>
    public List<bool> partLockState = [];

    // The lesson's own part mode: 1 in order, 0 all open, -1 none; and the lesson that it belongs to.
    int currentLessonPartMode = -1, currentLessonPartModeLevelId = -1, currentLessonPartModeLessonId = -1;
    int lessonPartModeRequestVersion;

    const string FullDisk = "1098";

    // Requests to save a place, by number: the last one sent, and the one that holds.
    int asked, saved;

    void ForgetChild()
    {
        (lData, learnDataList, levelStatusList, CurrentLessonInfo) = (new(), [], [], new());
        (listenCampQuizTestHistory, partLockState, testData) = ([], [], []);
        (sData, knowsSettings) = (new(), false);
        (GData, OHData, shareInfo) = (new(), new(), new());
        LearnBeginTime = null;
        ClearListenCampLessonPartMode();
    }

    public List<LevelStatus> GetLevelStatus() => levelStatusList;

    public List<bool> GetPartStatus() => partLockState;

    // Places.

    public int GetPartCounts(int levelId) => LearnData.GetPartCount(levelId);

    public LearnData? GetListenCampLearnData(int campId) => learnDataList.Find(p => p.level_id == campId);

    /// <summary>Where to begin when nothing else is known: the furthest camp begun, at its stored place, or the first camp.</summary>
    public LearnData? GetListenCampFirstLearnData() =>
        learnDataList.MaxBy(p => p.level_id)?.Copy()
        ?? (levelStatusList.MinBy(l => l.Id) is { } first ? new LearnData { level_id = first.Id } : null);

    public void LoadLearnData(Action<bool, string>? callback)
    {
        var before = saved;
        Server.GetLevelInfoList(Child, Binding, 0, Keep<LevelInfoListResponse>(answer =>
        {
            var own = GetListenCampLearnData(lData.level_id);
            SetLevelInfo(answer);
            // A place that was saved meanwhile is newer than this list.
            if (before != saved && own is not null) Remember(own);
        }, callback));
    }

    public void SetLevelInfo(LevelInfoListResponse answer) => (levelStatusList, learnDataList) = (answer.info, answer.progress);

    void Remember(LearnData place)
    {
        learnDataList.RemoveAll(p => p.level_id == place.level_id);
        learnDataList.Add(place);
    }

    /// <summary>Saves where the child stands.</summary>
    public void SaveLearnData(Action<bool, string>? callback) => SaveLearnData(lData.Copy(), callback);

    /// <summary>
    /// Saves a place, and only then makes it the child's. The camp test has none to save. On a full disk the child goes on without,
    /// which is a success with a message.
    /// </summary>
    public void SaveLearnData(LearnData place, Action<bool, string>? callback)
    {
        // Whoever pulls the plug loses the minutes of one part at most.
        PutMinutes();
        var mine = ++asked;
        if (place.IsTest)
        {
            Stand(place, mine);
            callback?.Invoke(true, "");
            return;
        }
        CurrentLessonInfo = new();
        var child = Child;
        Server.GetLessonURL(Child, Binding, place.level_id, place.cur_lesson_id, place.cur_part_id, 0, 0, (success, message, answer) =>
        {
            var isHeld = success || answer is { errcode: FullDisk };
            if (isHeld && child == Child)
            {
                if (success) CurrentLessonInfo = new() { shared = answer!.shared };
                Stand(place, mine);
            }
            callback?.Invoke(isHeld, message);
        });
    }

    // Answers may overtake each other: the latest request decides.
    void Stand(LearnData place, int request)
    {
        if (request < saved) return;
        saved = request;
        (lData.level_id, lData.cur_lesson_id, lData.cur_part_id) = (place.level_id, place.cur_lesson_id, place.cur_part_id);
        Reach(GetListenCampLearnData(place.level_id));
        Reach(place);
        if (place.IsTest) return;
        uData.profile.selected_level = place.level_id;
        Remember(place.Copy());
        UpdatePartLockState();
    }

    // How far the child has come in each lesson: the service knows only its last place, and looking back must lock nothing.

    string FurthestKey(LearnData place) => $"Furthest {Child} {place.level_id}-{place.cur_lesson_id}";

    void Reach(LearnData? place)
    {
        if (place is { IsTest: false } && place.cur_part_id > Settings.Int(FurthestKey(place))) Settings.Set(FurthestKey(place), place.cur_part_id);
    }

    // Open and locked parts.

    public bool IsCampQuizCompleted(int lessonId) => listenCampQuizTestHistory.Exists(q => (q.level_id, q.lesson_id) == (lData.level_id, lessonId));

    /// <summary>Do the current lesson's parts open in order? The lesson's own mode goes before the child's general one.</summary>
    public bool GetEffectiveListenCampLearnPartMode() =>
        currentLessonPartMode >= 0 && (currentLessonPartModeLevelId, currentLessonPartModeLessonId) == (lData.level_id, lData.cur_lesson_id)
            ? currentLessonPartMode != 0
            : sData.GetLearnPartMode();

    public void UpdatePartLockState()
    {
        var allOpen = !GetEffectiveListenCampLearnPartMode() || IsCampQuizCompleted(lData.cur_lesson_id);
        var reached = Math.Max(lData.cur_part_id, Settings.Int(FurthestKey(lData)));
        partLockState = [.. Enumerable.Range(1, GetPartCounts(lData.level_id)).Select(part => !allOpen && part > reached)];
    }

    public void UpdateListenCampLearnPartMode(bool flag)
    {
        sData.SetLearnPartMode(flag);
        ClearListenCampLessonPartMode();
        UpdatePartLockState();
    }

    public void ClearListenCampLessonPartMode() => SetLessonPartMode(-1, -1, -1);

    public void UpdateListenCampLessonPartMode(bool flag) => SetListenCampLessonPartMode(lData.level_id, lData.cur_lesson_id, flag);

    public void SetListenCampLessonPartMode(int levelId, int lessonId, bool flag)
    {
        SetLessonPartMode(levelId, lessonId, flag ? 1 : 0);
        UpdatePartLockState();
    }

    void SetLessonPartMode(int levelId, int lessonId, int mode)
    {
        (currentLessonPartModeLevelId, currentLessonPartModeLessonId, currentLessonPartMode) = (levelId, lessonId, mode);
        lessonPartModeRequestVersion++;
    }

    public void LoadLessonPartMode(int levelId, int lessonId, Action<bool, string>? callback)
    {
        // What the family has just chosen for this lesson holds until the answer comes.
        if ((currentLessonPartModeLevelId, currentLessonPartModeLessonId) != (levelId, lessonId)) ClearListenCampLessonPartMode();
        Server.GetLessonPartMode(Child, Binding, levelId, lessonId, TakePartMode(levelId, lessonId, callback));
    }

    public void SaveLessonPartMode(int levelId, int lessonId, bool flag, Action<bool, string>? callback)
    {
        SetListenCampLessonPartMode(levelId, lessonId, flag);
        Server.SetLessonPartMode(Child, Binding, levelId, lessonId, flag, TakePartMode(levelId, lessonId, callback));
    }

    // An answer that a newer choice has overtaken is dropped whole.
    Action<bool, string, GetLessonPartModeResponse?> TakePartMode(int levelId, int lessonId, Action<bool, string>? callback)
    {
        var version = lessonPartModeRequestVersion;
        return (success, message, answer) =>
        {
            if (version != lessonPartModeRequestVersion) return;
            if (success) SetLessonPartMode(levelId, lessonId, answer!.effective_partMode != 0 ? 1 : 0);
            UpdatePartLockState();
            callback?.Invoke(success, message);
        };
    }
}
