using Kestova.Model;

namespace Kestova.App;

// Minutes, tests, quiz results and settings: what must not get lost on the way.
public sealed partial class DataManager
{
    /// <summary>The camp's tests so far, oldest first.</summary>
    public List<TestData> testData = [];

    /// <summary>A spare one; the lesson player has the test that runs.</summary>
    public TestData tData = new();

    public SettingData sData = new();

    Outbox outbox = null!;

    /// <summary>When the minutes that are still to be saved began, on the stage's clock: a machine that slept has not learnt.</summary>
    public double? LearnBeginTime;

    bool IsOurs(string child) => child != "" && (child == Child || AccountList.Exists(a => a.Id == child));

    void Deliver(Outbox.Letter letter, Action<bool, bool, string> answered) => Server.Deliver(letter.Name, letter.ToForm(Binding), (success, message, answer) =>
    {
        if (success && letter.Name == CURL.saveLearnTime && letter.Child == Child) GData.Update(answer!);
        answered(success, answer is not null, message);
    });

    void Send(Outbox.Letter? letter, Action<bool, string>? callback) => outbox.Send(IsOurs, message =>
    {
        var isUnsent = letter is not null && outbox.Holds(letter);
        callback?.Invoke(!isUnsent, isUnsent ? message : "");
    });

    /// <summary>Sends what could not be sent before.</summary>
    public void SendUnsent() => outbox.Send(IsOurs);

    // Minutes.

    /// <summary>Sends the whole minutes since the last save; the rest goes on counting.</summary>
    public void SaveLearnTime(Action<bool, string>? callback) => Send(PutMinutes(), callback);

    /// <summary>The child stops: its minutes are put by, and go out when they can.</summary>
    public void EndLearning()
    {
        PutMinutes();
        LearnBeginTime = null;
    }

    Outbox.Letter? PutMinutes()
    {
        var minutes = (int)((World.Time - LearnBeginTime) / 60 ?? 0);
        if (minutes < 1) return null;
        LearnBeginTime += 60 * minutes;
        return outbox.Put(Child, CURL.saveLearnTime, new() { { "phone", Phone }, { "date", ConvertDate(DateTime.Now) }, { "minutes", minutes } });
    }

    // The camp test.

    public void LoadTestData(Action<bool, string>? callback) => outbox.Send(IsOurs, _ => Server.GetTestHistory(Child, Binding, lData.level_id, (success, message, answer) =>
    {
        testData = success ? answer!.test_list.FindAll(t => RevertTime(t.begin_time) > DateTime.MinValue && t.DeSerialize()) : [];
        callback?.Invoke(success, message);
    }));

    public List<TestData> GetTestHistoryData() => testData;

    public TestData? GetLastTestData() => testData.LastOrDefault();

    /// <summary>Keeps a running test on this machine, so that a crash costs no answer.</summary>
    public void KeepTest(TestData tData)
    {
        if (HasAnswers(tData)) PutTest(tData, Wire.Write(tData.metaData));
    }

    /// <summary>Saves a test that has ended or was left. One without any answer would only hide the one before it.</summary>
    public void AddTestData(TestData tData, Action<bool, string>? callback)
    {
        if (!HasAnswers(tData))
        {
            callback?.Invoke(true, "");
            return;
        }
        tData.Serialize();
        Send(PutTest(tData, tData.data), callback);
    }

    static bool HasAnswers(TestData tData) => tData.metaData.questionIndex > 1;

    Outbox.Letter PutTest(TestData tData, string data) => outbox.Put(Child, CURL.setTestHistory,
        new() { { "level_id", tData.level_id }, { "data", data }, { "phone", Phone }, { "begin_time", tData.begin_time } }, $"test {tData.level_id} {tData.begin_time}");

    // Results.

    /// <param name="type">1 a lesson's quiz, 2 a camp test.</param>
    public void SetQuizTestResult(int type, int score, Action<bool, string>? callback) => Send(outbox.Put(Child, CURL.saveQuizTestResult, new()
    {
        { "level_id", lData.level_id }, { "lesson_id", lData.cur_lesson_id }, { "part_id", lData.cur_part_id }, { "type", type }, { "score", score },
    }), callback);

    public void GetQuizTestResult(int type, Action<bool, string>? callback) =>
        Server.GetQuizTestResult(Child, Binding, type, lData.level_id, Keep<GetQuizTestResultResponse>(a => listenCampQuizTestHistory = a.info, callback));

    // Settings.

    // Each request carries the whole record, so the last one decides: they go one after the other.
    readonly Turns settingsTurns = new();

    bool knowsSettings;

    // Counts the changes: what an answer brings is old when there was one since it was asked for.
    int switched;

    public void LoadSettingData(Action<bool, string>? callback)
    {
        var (child, binding, phone, before) = (Child, Binding, Phone, switched);
        settingsTurns.Take(done => Server.GetLearnSettings(child, binding, phone, (success, message, answer) =>
        {
            if (child == Child && before == switched && (success || knowsSettings)) (sData, knowsSettings) = (answer?.DeSerialize() ?? new(), success);
            done();
            callback?.Invoke(success, message);
        }));
    }

    public void SaveSettingData(Action<bool, string>? callback) => SaveSettingData(_ => { }, callback);

    /// <summary>Makes a change and saves the whole record. After a failed load the child's own record comes first, or the defaults would replace it.</summary>
    public void SaveSettingData(Action<SettingData> change, Action<bool, string>? callback)
    {
        change(sData);
        var (child, binding, phone, mine) = (Child, Binding, Phone, ++switched);
        var known = knowsSettings ? sData.Serialize() : null;
        settingsTurns.Take(done =>
        {
            if (known is not null) Save(known);
            else Server.GetLearnSettings(child, binding, phone, (success, message, answer) =>
            {
                if (!success)
                {
                    End(false, message);
                    return;
                }
                var record = answer!.DeSerialize();
                change(record);
                if (child == Child && mine == switched) (sData, knowsSettings) = (record, true);
                Save(record.Serialize());
            });

            void Save(string text) => Server.SetLearnSettings(child, binding, phone, text, End);

            void End(bool success, string message)
            {
                done();
                callback?.Invoke(success, message);
            }
        });
    }
}
