/*
 * Holds what the two ways of choosing a card have in common: the large card, the panel to share it
 * and the panel with words to copy. A subclass adds its chooser, fills the card in OnSelectTheme
 * and then calls the base method, which opens the panel. Sharing waits for the end of the frame,
 * writes the card to a file and passes the path on; success and failure both end in a toast and a
 * closed panel. The study figures load in the background and are written to the card only while it
 * is visible.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Chooses a check-in card, shows it large, and gets it to friends as the picture that one sees.</summary>
public abstract class ShareScreen : IScreen
{
    protected readonly ShareCard card = new();
    readonly Label shareStringLabel = new("", 40) { LineHeight = 1.2f };
    Node sharePanelObj = null!, shareTextPanelObj = null!;
    /// <summary>
    /// Index of the words on show in MESSAGES.wechatShares; ShowText sets it together with the
    /// label.
    /// </summary>
    int shareStringIndex;

    /// <summary>
    /// Starts as an empty object, so the card can be filled before the answer to GetShareInfo is
    /// there.
    /// </summary>
    protected ShareInfo shareInfo = new();

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
        // The chooser goes in before the two panels, so that they cover it when they open.
        AddChooser();
        Node.Add(sharePanelObj = Cover("sharePanelObj", Color.Ink.Fade(.72f), new Lessons.PopUp(), Group("card", 0, 0, 0, 0,
            card.Build("shareCard", -300, 0, 1.1f),
            Way("shareFriendButton", "复制图片", "📋", "粘贴到聊天里，发给朋友", 270, Color.Green, OnShareWechatFriend),
            Way("shareMomentButton", "保存图片", "💾", "保存到电脑，随时分享", 50, Color.Orange, OnShareWechatMoment),
            Way("showTextPanelButton", "配上一句话", "💬", "替您写好了，复制就能用", -170, Color.Blue, ShowShareTextPanel),
            RoundButton("closeButton", "close", 780, 440, 104, Color.SoftInk, HideSharePanel))));
        Node.Add(shareTextPanelObj = Cover("shareTextPanelObj", Color.Ink.Fade(.55f), new Lessons.PopUp(), Ui.Card("配上一句话", 0, 0, 1100, 720,
            Panel("words", 0, 20, 960, 280, Color.Mist, Group("shareStringLabel", 0, 0, 860, 240, shareStringLabel)),
            TextButton("changeTextButton", "换一句", -250, -230, 420, 116, Color.Blue, ChangeShareText),
            TextButton("copyTextButton", "复制文字", 250, -230, 420, 116, Color.Orange, CopyShareText),
            RoundButton("hideTextPanelButton", "close", 480, 290, 90, Color.SoftInk, HideShareTextPanel))));
        sharePanelObj.Hide();
        shareTextPanelObj.Hide();
    }

    static Node Way(string name, string label, Sprite picture, string words, float y, Color color, Action clicked) => Group("way", 420, y, 560, 200,
        TextButton(name, label, 0, 30, 520, 124, color, clicked, picture),
        Text(words, 34, 0, -62, 560, color: Color.White));

    /// <summary>Puts down whatever the card is chosen with.</summary>
    protected abstract void AddChooser();

    protected abstract void BackButtonClicked();

    public override void Initialize()
    {
        ShowSharePanel(false);
        // The two answers may come in either order, and each refreshes the card. If the panel is
        // closed by then, nothing is lost: OnSelectTheme refreshes again when it opens.
        User.LoadGrowthData((_, _) => RefreshVisibleShareInfo());
        User.GetShareInfo(info =>
        {
            shareInfo = info;
            RefreshVisibleShareInfo();
        });
    }

    /// <summary>
    /// Makes the panel touchable whether it opens or closes, which undoes the lock that Share puts
    /// on it.
    /// </summary>
    public void ShowSharePanel(bool bShow) => (sharePanelObj.Active, sharePanelObj.Touchable) = (bShow, true);

    public void HideSharePanel() => ShowSharePanel(false);

    public void RefreshVisibleShareInfo()
    {
        if (!Destroyed && sharePanelObj.Shown) card.Info.SetData(shareInfo);
    }

    /// <summary>Shows the chosen card large.</summary>
    public virtual void OnSelectTheme()
    {
        // The panel has to be open first, since RefreshVisibleShareInfo does nothing while it is
        // hidden.
        ShowSharePanel(true);
        RefreshVisibleShareInfo();
    }

    // Sharing.

    void OnShareWechatFriend() => Share(moment: false, "图片复制好了，去聊天里粘贴吧！", "图片没复制成功，试试保存图片吧。");

    void OnShareWechatMoment() => Share(moment: true, "图片保存好了，打卡成功！", "图片还没有保存。");

    void Share(bool moment, string praise, string regret)
    {
        // One at a time: the question where to save it may stay open for long.
        sharePanelObj.Touchable = false;
        Run(CaptureAndShare("wechatShare.png", path =>
        {
            // No path means the picture wasn't written. It still goes through Finish, or the panel
            // would stay locked.
            if (path is null) Finish(false);
            else User.ShareWithWeiXin(moment, Node.Name, path, Finish);
        }));

        void Finish(bool success)
        {
            // The toast belongs to UIManager and is shown even if this screen is gone by now; the
            // panel is touched only while the screen exists.
            UIManager.Instance.ShowToast(success ? praise : regret);
            if (!Destroyed) HideSharePanel();
        }
    }

    /// <summary>Writes the card as a picture into the app's folder and hands over its path, or null.</summary>
    public Steps CaptureAndShare(string fileName, Action<string?> callback)
    {
        // The card is taken only once the frame has ended, not in the middle of the tap that asked
        // for it.
        yield return Wait.FrameEnd;
        FileManager.Save(fileName, new Sprite(World.Picture(card.Node, 2)), callback);
    }

    // Words to go with it.

    void ShowShareTextPanel()
    {
        ShowText(0);
        shareTextPanelObj.Show();
    }

    /// <summary>
    /// Wraps around: with five texts, index 4 is followed by (4 + 1) % 5 = 0.
    /// </summary>
    void ChangeShareText() => ShowText((shareStringIndex + 1) % MESSAGES.wechatShares.Length);

    void ShowText(int index) => shareStringLabel.Text = MESSAGES.wechatShares[shareStringIndex = index];

    void CopyShareText()
    {
        // Takes the text from the label, so what is copied is what was read.
        World.Desk.Clipboard = shareStringLabel.Text;
        UIManager.Instance.ShowToast(MESSAGES.copiedTextToClipboard);
        HideShareTextPanel();
    }

    void HideShareTextPanel() => shareTextPanelObj.Hide();
}
