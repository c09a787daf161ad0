/*
 * Builds the node for a kind of window: a window component with its picture, texts and labels,
 * beside an animator that PopupWindow plays on showing and hiding. The node bears the kind's name.
 * A kind without an arm in the switch gives null and no node, so a new EPOPUP value needs its arm
 * here.
 */
namespace Kestova.App;

/// <summary>What each kind of window looks like.</summary>
static class PopupWindows
{
    public static Node? Build(EPOPUP popup) => Window(popup) is { } window ? Make.Group($"{popup}", 0, 0, 0, 0, window, InAndOut()) : null;

    /// <summary>
    /// Makes a new window at each call, so nothing filled into one lingers in the next. The upgrade
    /// address is put together at that moment, with debugMode as it then stands.
    /// </summary>
    static PopupWindow? Window(EPOPUP popup) => popup switch
    {
        EPOPUP.Tutorial_Video_Alert => new AlertWindow { picture = "🎬", contentText = { Text = "第一次来？\n看一段小视频，一分钟就会用！" }, label1 = "以后再看", label2 = "播放视频" },
        EPOPUP.ListenCamp_Continue_Test_Alert => new AlertWindow { picture = "📝", label1 = "重新开始", label2 = "继续测试" },
        EPOPUP.ListenCamp_Continue_Exit_Alert => new ListenCampContinueExitAlertWindow { picture = "🚪", contentText = { Text = MESSAGES.exitToTest }, label1 = "退出", label2 = "继续做题" },
        EPOPUP.ListenCamp_ExitLearn_Alert => new ListenCampExitLearnAlertWindow { label1 = "离开", label2 = MESSAGES.todayShare },
        EPOPUP.ListenCamp_CompleteTest_Alert => new ListenCampCompleteTestAlertWindow { label2 = "太棒了！" },
        EPOPUP.Contact_Cards_Popup => new ContactPopupWindow(),
        EPOPUP.EnforceUpgrade_Alert => new EnforceUpgrade_Alert { _apkDownloadUrl = CURL.GetPicURL(ServerManager.Instance.debugMode) + "download" },
        EPOPUP.Recording_Exit_Alert => new AlertWindow { picture = "🎙️", contentText = { Text = MESSAGES.recordingExitConfirm }, label1 = "退出", label2 = "继续录音" },
        EPOPUP.Damaged_Records_Alert => new AlertWindow { picture = "🩹", contentText = { Text = "保存学习记录的文件损坏了。\n能恢复的都已恢复，旧文件也还在。" }, label2 = "知道了" },
        EPOPUP.No_Sound_Alert => new AlertWindow { picture = "🔇", contentText = { Text = "没有找到音箱或耳机，\n插上就能听到声音了。" }, label2 = "知道了" },
        _ => null,
    };

    /// <summary>
    /// PopupWindow plays these motions by name, so "In" and "Out" must stay. "In" sets the opacity
    /// to 1 at once, because "Out" leaves it at 0 and InitAnimations resets only zoom and rotation.
    /// "Out" takes .2 seconds and must end within fDisableTime, .5 by default, after which the node
    /// is hidden.
    /// </summary>
    static Animator InAndOut() => new()
    {
        First = "-",
        Motions =
        [
            new() { Name = "In", Length = .35f, Tracks = [Track.Of("", Moves.Opacity, (0, 1)), Track.Of("", Moves.Scale, (0, .6f), (.2f, 1.05f), (.35f, 1))] },
            new() { Name = "Out", Length = .2f, Tracks = [Track.Of("", Moves.Opacity, (0, 1), (.2f, 0)), Track.Of("", Moves.Scale, (0, 1), (.2f, .8f))] },
        ],
    };
}
