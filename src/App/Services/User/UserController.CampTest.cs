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

    void GameManager_OnTestCompleted(TestData tData, bool bTested)
    {
        Player.AfterTheStory(() => PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_CompleteTest_Alert, tData, Leave, Leave));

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

    public void ShowExitListenCampTestAlert() => PopupManager.Instance.AddAlertPopup(EPOPUP.ListenCamp_Continue_Exit_Alert, MESSAGES.exitToTest, () =>
    {
        Player.EndTest();
        StopPlaying();
        AppManager.Instance.OnExitListenCampTest();
    });
}
