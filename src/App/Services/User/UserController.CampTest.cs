using Kestova.Lessons;
using Kestova.Model;

namespace Kestova.App;

// The test at the end of a camp: begun, gone on with, left and finished.
public sealed partial class UserController
{
    public void SetListenCampEvents()
    {
        GameManager.OnTestAssetBundleLoaded += GameManager_OnTestAssetBundleLoaded;
        GameManager.OnTestCompleted += GameManager_OnTestCompleted;
    }

    public void UnSetListenCampEvents()
    {
        GameManager.OnTestAssetBundleLoaded -= GameManager_OnTestAssetBundleLoaded;
        GameManager.OnTestCompleted -= GameManager_OnTestCompleted;
    }

    public TestData CreateNewTest(int nCount) => new TestData().SetLevelAndCount(Data.lData.level_id, nCount);

    public void KeepTest(TestData testData) => Data.KeepTest(testData);

    // An unfinished test may go on; else the fresh one begins.
    void GameManager_OnTestAssetBundleLoaded(bool flag)
    {
        if (Data.GetLastTestData() is { metaData.questionIndex: > 1 } last && !last.IsFinished())
            PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_Continue_Test_Alert,
                string.Format(MESSAGES.previousListenCampTestMsgFormat, "#9ACE3A", last.metaData.questionIndex), Player.StartTest, () => Player.LoadTest(last));
        else Player.StartTest();
    }

    // The result of a test that is over, while its story is still told.
    Action? showResult;

    void GameManager_OnTestCompleted(TestData tData, bool bTested)
    {
        showResult = Show;
        Player.AfterTheStory(() => showResult?.Invoke());

        void Show()
        {
            showResult = null;
            // Nobody is asked any more whether to leave.
            PopupManager.Instance.Hide(EPOPUP.ListenCamp_Continue_Exit_Alert);
            PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_CompleteTest_Alert, tData, Leave, Leave);
        }

        void Leave()
        {
            StopPlaying();
            BackToMainScreen();
        }
    }

    public void OnFinishedListenCampTest(TestData testData)
    {
        if (testData.IsFinished()) Data.SetQuizTestResult(2, testData.metaData.score_count, null);
        Data.AddTestData(testData, null);
    }

    /// <summary>Asks before a test is left. Who leaves while its story ends sees the result.</summary>
    public void ShowExitListenCampTestAlert()
    {
        if (showResult is not null) showResult();
        else if (!PopupManager.Instance.IsExistInStack(EPOPUP.ListenCamp_CompleteTest_Alert)) PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_Continue_Exit_Alert, MESSAGES.exitToTest, () =>
        {
            Player.EndTest();
            StopPlaying();
            AppManager.Instance.OnExitListenCampTest();
        });
    }
}
