using System.Text.RegularExpressions;
using Kestova.Model;

namespace Kestova.Lessons;

/// <summary>What the lesson player needs of the app around it: the child's place, and somebody who saves what the child does.</summary>
public interface ILessonServices
{
    LearnData GetCurrentLearnData();

    /// <summary>Do subtitles show in the present kind of lesson?</summary>
    bool ShowsText { get; }

    // These save the new place and then have the player load it; "failed" is called when the place could not be saved.

    void SelectCampPart(int nPart, Action failed);
    void SelectCampNextPart(Action failed);
    void SelectCampRepeatPart();

    /// <summary>Saves a lesson quiz (0 to 1000) and sends it again later when that fails.</summary>
    void SaveLessonQuiz(int score);

    TestData CreateNewTest(int nCount);

    /// <summary>Keeps a running test on this machine, so that no answer is lost.</summary>
    void KeepTest(TestData testData);

    void OnFinishedListenCampTest(TestData testData);

    /// <summary>Frees the loudspeakers from whatever else uses them. A desktop shares them by itself.</summary>
    void ForceResetAudioSession() { }

    /// <summary>The player has started.</summary>
    void OnPlayerStarted() { }
}

/// <summary>Keeps everything in memory: for a single part, for tests and for tireless children.</summary>
public sealed partial class PlainServices : ILessonServices
{
    // The part on stage when it stands in no lesson, as a demonstration does. It is followed by itself.
    string? single;

    [GeneratedRegex(@"^C(\d+)_L(\d+)_V(\d+)$")]
    private static partial Regex InLesson { get; }

    public LearnData Position = new() { level_id = 1 };
    public bool ShowsText { get; set; } = true;

    /// <summary>Says that a save fails, to see what the child can do then.</summary>
    public bool Fails { get; set; }

    public List<int> QuizScores { get; } = [];
    public List<TestData> Tests { get; } = [];

    /// <summary>How often a part has asked for the next one.</summary>
    public int Advanced { get; private set; }

    /// <summary>Keeps the place, so that a part that has ended isn't followed by another.</summary>
    public bool Stays { get; set; }

    public LearnData GetCurrentLearnData() => Position;

    /// <summary>Opens any part by its key; a lesson goes on from there.</summary>
    public void Open(string key)
    {
        var at = InLesson.Match(key).Groups;
        single = at[0].Success ? null : key;
        if (single is null) Position = new() { level_id = int.Parse(at[1].Value), cur_lesson_id = int.Parse(at[2].Value), cur_part_id = int.Parse(at[3].Value) };
        SelectCampRepeatPart();
    }

    public void SelectCampPart(int nPart, Action failed) => Go(failed, p => p.SetPart(nPart));

    public void SelectCampNextPart(Action failed)
    {
        Advanced++;
        if (!Stays) Go(failed, p => p.NextPart());
    }

    public void SelectCampRepeatPart()
    {
        if (single is null) GameManager.instance.LoadAssetBundle();
        else GameManager.instance.LoadKey(single);
    }

    void Go(Action failed, Action<LearnData> go)
    {
        if (Fails)
        {
            failed();
            return;
        }
        go(Position);
        SelectCampRepeatPart();
    }

    public void SaveLessonQuiz(int score) => QuizScores.Add(score);

    public TestData CreateNewTest(int nCount) => new TestData().SetLevelAndCount(Position.level_id, nCount);

    /// <summary>The test that is being answered.</summary>
    public TestData? Running { get; private set; }

    public void KeepTest(TestData testData) => Running = testData;

    public void OnFinishedListenCampTest(TestData testData) => Tests.Add(testData);
}
