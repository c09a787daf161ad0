namespace Kestova.App;

/// <summary>What each kind of window looks like.</summary>
static class PopupWindows
{
    public static AlertWindow Make(EPOPUP popup) => popup switch
    {
        EPOPUP.Tutorial_Video_Alert => new() { picture = "🎬", text = "第一次来？\n看一段小视频，一分钟就会用！", label1 = "以后再看", label2 = "播放视频" },
        EPOPUP.ListenCamp_Continue_Test_Alert => new() { picture = "📝", label1 = "重新开始", label2 = "继续测试" },
        EPOPUP.ListenCamp_Continue_Exit_Alert => new() { picture = "🚪", text = MESSAGES.exitToTest, label1 = "退出", label2 = "继续做题" },
        EPOPUP.ListenCamp_ExitLearn_Alert => new ListenCampExitLearnAlertWindow { label1 = "离开", label2 = MESSAGES.todayShare },
        EPOPUP.ListenCamp_CompleteTest_Alert => new ListenCampCompleteTestAlertWindow { label2 = "太棒了！" },
        EPOPUP.Contact_Cards_Popup => new ContactPopupWindow(),
        EPOPUP.EnforceUpgrade_Alert => new EnforceUpgrade_Alert(),
        EPOPUP.Recording_Exit_Alert => new() { picture = "🎙️", text = MESSAGES.recordingExitConfirm, label1 = "退出", label2 = "继续录音" },
        _ => throw new ArgumentOutOfRangeException(nameof(popup)),
    };
}
