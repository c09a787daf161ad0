using Kestova.Model;

namespace Kestova.Lessons;

// The camp test: which questions are asked, in which order, and what their answers count. Questions count from 1, in groups from 0.
public sealed partial class GameManager
{
    /// <summary>Camps whose questions are drawn by chance, from one group after the other.</summary>
    static readonly int[] randomAavilableCampList = [3];

    TestData tmpTestData = new();

    // What is asked one after the other. While questions are drawn from groups it is empty.
    readonly List<int> questionIndexList = [];
    int currentQuestionIndex;

    // What has been drawn; these count from 0.
    readonly List<int> completedIndicesInCurrentChild = [];

    // A test of the history is on its way to the stage, and what of it is asked again.
    bool bTestHistoryLoaded, bTestHistoryPanelAllSelcted;
    int nTestHistoryStartIndex;

    // Questions of a test are being asked.
    bool isTesting;

    Action<bool>? testLoaded;
    Action<TestData, bool>? testCompleted;

    /// <summary>The group that is asked.</summary>
    [NotStored]
    public int currentChildTestIndex { get; set; }

    /// <summary>A fresh test stands ready; the app asks whether to go on with an older one.</summary>
    public static event Action<bool> OnTestAssetBundleLoaded
    {
        add => instance.testLoaded += value;
        remove { if (World.The<GameManager>() is { } player) player.testLoaded -= value; }
    }

    /// <summary>A test has ended; false when a replay had nothing to ask.</summary>
    public static event Action<TestData, bool> OnTestCompleted
    {
        add => instance.testCompleted += value;
        remove { if (World.The<GameManager>() is { } player) player.testCompleted -= value; }
    }

    TestManage? Test => currentLevelObj.Alive() ? currentLevelObj.Below<TestManage>() : null;

    public void InitTestContents(int campindex, int partindex) =>
        StartTest(Test!.m_TestContent.total_count, randomAavilableCampList.Contains(campindex));

    /// <summary>Prepares a new test, or begins the replay that the scene was loaded for. Whether questions are drawn is up to the camp alone.</summary>
    public void StartTest(int nCount, bool useRandomAlgorithm)
    {
        if (bTestHistoryLoaded)
        {
            bTestHistoryLoaded = false;
            GenerateQuestionIndexList(nTestHistoryStartIndex, bTestHistoryPanelAllSelcted);
            return;
        }
        tmpTestData = Services.CreateNewTest(nCount);
        currentChildTestIndex = 0;
        completedIndicesInCurrentChild.Clear();
        questionIndexList.Clear();
        if (testLoaded is not null) testLoaded(true);
        else StartTest();
    }

    public void StartTest()
    {
        if (IsDrawn(tmpTestData)) GenerateRandomQuestionFromCurrentChild();
        else GenerateQuestionIndexList(1, true);
    }

    /// <summary>Goes on with a test that was left.</summary>
    public void LoadTest(TestData tData)
    {
        tmpTestData = tData;
        if (!IsDrawn(tData))
        {
            GenerateQuestionIndexList(tData.metaData.questionIndex, true);
            return;
        }
        SetupCompletedQuestionsFromTestData(tData);
        InitializeChildIndexFromTestData(tData);
        GenerateRandomQuestionFromCurrentChild();
    }

    /// <summary>Plays a test of the history again, from a question on: every question, or the wrong ones and then the open ones.</summary>
    public void LoadTest(TestData data, int startIndex, bool bAll)
    {
        (tmpTestData, nTestHistoryStartIndex, bTestHistoryPanelAllSelcted) = (data, startIndex, bAll);
        LoadAssetBundle(isReplay: true);
    }

    // One after the other.

    // Old questions that are asked again come first, then those that are still open.
    void GenerateQuestionIndexList(int startIndex, bool bAll)
    {
        var run = tmpTestData.metaData;
        questionIndexList.Clear();
        questionIndexList.AddRange((bAll ? [.. Answered(tmpTestData).Order()] : run.wrongList).Where(q => q >= startIndex));
        questionIndexList.AddRange(Questions(tmpTestData).Skip(run.questionIndex - 1));
        currentQuestionIndex = 0;
        if (questionIndexList.Count > 0) LoadQuestion(questionIndexList[0]);
        else testCompleted?.Invoke(tmpTestData, false);
    }

    void NextQuestion()
    {
        if (++currentQuestionIndex < questionIndexList.Count) LoadQuestion(questionIndexList[currentQuestionIndex]);
        else EndTest();
    }

    void LoadQuestion(int questionIndex)
    {
        isTesting = true;
        UpdateTestUI();
        if (Test is not { } test) return;
        currentChildTestIndex = test.GetChildIndexForQuestion(questionIndex - 1);
        test.LoadQuestion(questionIndex - 1);
    }

    // Drawn from groups.

    bool IsDrawn(TestData test) => Test is not null && randomAavilableCampList.Contains(test.level_id);

    stTestComponent? CurrentChild => Test?.m_TestContent.child_list.ElementAtOrDefault(currentChildTestIndex);

    void GenerateRandomQuestionFromCurrentChild()
    {
        while (CurrentChild is not null && IsCurrentChildComplete()) MoveToNextChild();
        if (CurrentChild is { } group) LoadQuestion(Draw(tmpTestData, group).First(q => !completedIndicesInCurrentChild.Contains(q)) + 1);
        else EndTest();
    }

    bool IsCurrentChildComplete() =>
        CurrentChild is not { } group || Enumerable.Range(group.index, group.count).All(completedIndicesInCurrentChild.Contains);

    void MoveToNextChild() => ForceSetCurrentChildIndex(currentChildTestIndex + 1);

    public void ForceSetCurrentChildIndex(int index)
    {
        if (index < 0) return;
        currentChildTestIndex = index;
        completedIndicesInCurrentChild.Clear();
    }

    void SetupCompletedQuestionsFromTestData(TestData tData)
    {
        completedIndicesInCurrentChild.Clear();
        completedIndicesInCurrentChild.AddRange(Answered(tData).Select(q => q - 1));
    }

    void InitializeChildIndexFromTestData(TestData tData)
    {
        if (Test?.GetChildIndexForQuestion(tData.metaData.questionIndex - 1) is int group and >= 0) currentChildTestIndex = group;
    }

    // The chance hangs on the moment the test began, so that it draws the same when the test goes on later.
    static int[] Draw(TestData test, stTestComponent group)
    {
        var questions = Enumerable.Range(group.index, group.count).ToArray();
        new Random(test.begin_time.Aggregate(group.index, (seed, c) => seed * 31 + c)).Shuffle(questions);
        return questions;
    }

    IEnumerable<int> Questions(TestData test) => IsDrawn(test)
        ? Test!.m_TestContent.child_list.SelectMany(group => Draw(test, group)).Select(q => q + 1)
        : Enumerable.Range(1, test.metaData.total_question_count);

    IReadOnlyCollection<int> Answered(TestData test) => [.. Questions(test).Take(test.metaData.questionIndex - 1)];

    /// <summary>The questions that a test of the camp on stage has asked so far, and the one that it goes on with.</summary>
    public IReadOnlyCollection<int> Reached(TestData test) => [.. Questions(test).Take(test.metaData.questionIndex)];

    // Answers.

    public void DoTestAnswer(int questionIndex, bool bCorrect)
    {
        if (questionIndexList.Count > 0)
        {
            DoTestAnswerLegacy(questionIndex, bCorrect);
            return;
        }
        Book(questionIndex, bCorrect);
        completedIndicesInCurrentChild.Add(questionIndex - 1);
        GenerateRandomQuestionFromCurrentChild();
    }

    /// <summary>Answers a question of a test that asks one after the other.</summary>
    public void DoTestAnswerLegacy(int questionIndex, bool bCorrect)
    {
        Book(questionIndex, bCorrect);
        NextQuestion();
    }

    // Each question counts once, by its last answer.
    void Book(int questionIndex, bool bCorrect)
    {
        var wasRight = Answered(tmpTestData).Contains(questionIndex) && !tmpTestData.metaData.wrongList.Contains(questionIndex);
        if (!wasRight) tmpTestData.UpdateOne(questionIndex, bCorrect);
        else if (!bCorrect) tmpTestData.TakeBack(questionIndex);
        Services.KeepTest(tmpTestData);
    }

    /// <summary>Saves the test that is being asked, finished or not, once.</summary>
    public void EndTest()
    {
        if (!isTesting) return;
        isTesting = false;
        Test?.Close();
        UpdateTestUI();
        // Who leaves in the middle of an old test has finished nothing now.
        if (tmpTestData.IsFinished() && currentQuestionIndex >= questionIndexList.Count)
        {
            Test?.TellEnd();
            testCompleted?.Invoke(tmpTestData, true);
        }
        SaveTestData();
    }

    /// <summary>Does this when the story of the test on stage is over: at once, if it has none.</summary>
    public void AfterTheStory(Action then)
    {
        if (Test is { } test) test.Run(test.AfterEnd(then));
        else then();
    }

    void SaveTestData() => Services.OnFinishedListenCampTest(tmpTestData);

    void InitBoardUI()
    {
        boardObj?.Hide();
        Write("Question: 0", "Error: 0", "Score: 0");
    }

    void UpdateTestUI()
    {
        var run = tmpTestData.metaData;
        // An old question that is asked again keeps its number.
        var question = currentQuestionIndex < questionIndexList.Count ? questionIndexList[currentQuestionIndex] : Math.Min(run.questionIndex, run.total_question_count);
        boardObj?.Show();
        Write($"Question: <b>{question}</b>", $"Error:<b>{run.error_count}</b>", $"Score:<b>{run.score_count}</b>");
    }

    void Write(string question, string error, string score)
    {
        if (questionText is not null) questionText.Text = question;
        if (errorText is not null) errorText.Text = error;
        if (scoreText is not null) scoreText.Text = score;
    }
}
