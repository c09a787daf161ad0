using Kestova.Model;

namespace Kestova.Lessons;

// The camp test: which questions are asked, in which order, and what their answers count.
public sealed partial class GameManager
{
    /// <summary>Camps whose questions come in random order, group after group.</summary>
    static readonly int[] randomAavilableCampList = [3];

    readonly List<int> questionIndexList = [];
    int currentQuestionIndex;
    TestData tmpTestData = new();

    // A test of the history that is on its way to the stage.
    Replay? replay;

    sealed record Replay(int From, bool All);

    /// <summary>A fresh test stands ready; the app asks whether to go on with an older one.</summary>
    public event Action<bool>? OnTestAssetBundleLoaded;

    /// <summary>A test has ended; false when a replay had nothing to ask.</summary>
    public event Action<TestData, bool>? OnTestCompleted;

    TestManage? Test => currentLevelObj.Alive() ? currentLevelObj.Below<TestManage>() : null;

    void InitTestContents(TestManage test, Replay? asked)
    {
        if (asked is not null)
        {
            GenerateQuestionIndexList(asked);
            return;
        }
        tmpTestData = Services.CreateNewTest(test.m_TestContent.total_count);
        if (OnTestAssetBundleLoaded is { } loaded) loaded(true);
        else StartTest();
    }

    public void StartTest() => GenerateQuestionIndexList();

    /// <summary>Goes on with a test that was left.</summary>
    public void LoadTest(TestData tData)
    {
        tmpTestData = tData;
        GenerateQuestionIndexList();
    }

    /// <summary>Plays a test of the history again, from a question on: every question, or the wrong ones and then the open ones.</summary>
    public void LoadTest(TestData data, int startIndex, bool bAll)
    {
        tmpTestData = data;
        replay = new(startIndex, bAll);
        LoadAssetBundle();
    }

    // Old questions that are asked again come first, then those that are still open.
    void GenerateQuestionIndexList(Replay? again = null)
    {
        var run = tmpTestData.metaData;
        var order = Order(tmpTestData);
        questionIndexList.Clear();
        if (again is not null)
            questionIndexList.AddRange((again.All ? [.. Answered(tmpTestData).Order()] : run.wrongList).Where(q => q >= again.From));
        questionIndexList.AddRange(order.Skip(run.questionIndex - 1));
        currentQuestionIndex = 0;
        if (questionIndexList.Count > 0) LoadQuestion(questionIndexList[0]);
        else OnTestCompleted?.Invoke(tmpTestData, false);
    }

    // A random order hangs on the moment the test began, so that it is the same when the test goes on later.
    List<int> Order(TestData test)
    {
        var count = test.metaData.total_question_count;
        var groups = Test?.m_TestContent.child_list ?? [];
        if (!randomAavilableCampList.Contains(test.level_id) || groups.Count == 0) return [.. Enumerable.Range(1, count)];
        var dice = new Random(test.begin_time.Aggregate(7, (seed, c) => seed * 31 + c));
        return [.. groups.SelectMany(g =>
        {
            var questions = Enumerable.Range(g.index + 1, g.count).ToArray();
            dice.Shuffle(questions);
            return questions;
        })];
    }

    /// <summary>The questions that a test of the camp on stage has asked so far.</summary>
    public IReadOnlyCollection<int> Answered(TestData test) => [.. Order(test).Take(test.metaData.questionIndex - 1)];

    void LoadQuestion(int questionIndex)
    {
        UpdateTestUI();
        Test?.LoadQuestion(questionIndex - 1);
    }

    public void DoTestAnswer(int questionIndex, bool bCorrect)
    {
        if (currentQuestionIndex >= questionIndexList.Count) return;
        var run = tmpTestData.metaData;
        var known = Answered(tmpTestData).Contains(questionIndex) && !run.wrongList.Contains(questionIndex);
        if (!known) tmpTestData.UpdateOne(questionIndex, bCorrect);
        else if (!bCorrect) tmpTestData.TakeBack(questionIndex);
        Services.KeepTest(tmpTestData);
        if (++currentQuestionIndex < questionIndexList.Count) LoadQuestion(questionIndexList[currentQuestionIndex]);
        else EndTest();
    }

    public void EndTest()
    {
        questionIndexList.Clear();
        UpdateTestUI();
        if (tmpTestData.IsFinished()) OnTestCompleted?.Invoke(tmpTestData, true);
        Services.OnFinishedListenCampTest(tmpTestData);
    }

    void InitBoardUI()
    {
        boardObj?.Hide();
        Write("Question: 0", "Error: 0", "Score: 0");
    }

    void UpdateTestUI()
    {
        var run = tmpTestData.metaData;
        boardObj?.Show();
        Write($"Question: <b>{Math.Min(run.questionIndex, run.total_question_count)}</b>", $"Error:<b>{run.error_count}</b>", $"Score:<b>{run.score_count}</b>");
    }

    void Write(string question, string error, string score)
    {
        if (questionText is not null) questionText.Text = question;
        if (errorText is not null) errorText.Text = error;
        if (scoreText is not null) scoreText.Text = score;
    }
}
