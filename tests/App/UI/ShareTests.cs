/*
 * Shares check-in cards through a desk that can agree, refuse or keep the app waiting, and checks
 * what is counted, copied and saved. Open puts that desk in place before signing in and enters the
 * share scene with its cards loaded. The Share helper takes one round from panel to result,
 * whereas tests that need the state in between tap for themselves.
 */
using Kestova.App;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>Check-in cards: chosen, shown, and given to friends as pictures.</summary>
public class ShareTests
{
    static AppStage Open(out FamilyDesk desk)
    {
        var stage = new AppStage();
        stage.World.Desk = desk = new();
        stage.SignIn();
        AppScenes.Instance.Register("Share", StaticShareScreen.Build);
        User.OnClickedSharePageButton();
        stage.Wait(() => stage.Find("classicShareButton") is not null, "the cards");
        stage.Run(1);
        return stage;
    }

    /// <summary>
    /// Opens the panel only if it isn't open yet. The panel goes away after a refusal too, so its
    /// closing doesn't mean success.
    /// </summary>
    static void Share(AppStage stage, string way)
    {
        if (stage.Find("sharePanelObj") is null) stage.Tap("classicShareButton");
        stage.Run(.5f);
        stage.Tap(way);
        stage.Wait(() => stage.Find("sharePanelObj") is null, "an end of sharing");
    }

    [Fact]
    public void A_check_in_counts_once_its_card_was_really_copied_or_saved()
    {
        using var stage = Open(out var desk);
        // The tag in the name must appear as plain text: it survives RichText.Plain below, which
        // takes out real markup. Lesson 25 is shown as "Test" and not by number.
        Store.uData.profile.name = "<b>Lily";
        Store.lData = new() { level_id = 3, cur_lesson_id = 25 };
        desk.Agrees = false;
        Share(stage, "shareFriendButton");
        Share(stage, "shareMomentButton");
        // A refused copy and a refused save must not reach the service as check-ins.
        Assert.Equal(0, stage.Gate.Count("saveShareContent"));

        // Nothing is lost when the service can't hear of it yet.
        (desk.Agrees, stage.Gate.IsClosed) = (true, true);
        Share(stage, "shareFriendButton");
        var card = Sprite.Read(desk.Copied!)!;
        Assert.Equal(new Vector2(1200, 1800), card.Size);
        // Already counted on the card while the service is closed; the service itself learns of it
        // further down.
        Assert.Equal("1 次", RichText.Plain(stage.World.Root.Below<ShareInfoUI>()!.Node["shareLabel"].Below<Label>()!.Text));
        Assert.StartsWith("今天带<b>Lily学习了Camp3 Test，", RichText.Plain(stage.World.Root.Below<ShareInfoUI>()!.Node["descLabel"].Get<Label>()!.Text));
        stage.Run(.5f);
        stage.Gate.IsClosed = false;
        stage.Wait(() =>
        {
            // The first try may still be on its way to fail.
            Store.SendUnsent();
            // However many times it was sent, the service must count one share and give 100 points
            // once.
            return stage.Do(User.LoadGrowthData).Success && User.GetGrowthData() is { today_shared: 1, total_shares: 1, current_points: 100 };
        }, "the check-in");

        // Keeps the first share open at the question where to save. A second one begun meanwhile
        // is refused, and the first must still finish once the answer comes.
        desk.Waits = true;
        stage.Tap("classicShareButton");
        stage.Run(.5f);
        stage.Tap("shareMomentButton");
        stage.Wait(() => desk.Answer is not null && WechatShare.Instance.OnShareResultCallback is not null, "the question where to save it");
        User.ShareWithWeiXin(false, "", "", success => Assert.False(success));
        desk.Answer!();
        Assert.NotNull(desk.Saved);
        Assert.Null(stage.Find("sharePanelObj"));
    }

    [Fact]
    public void A_photo_of_the_family_fills_its_frame_however_it_is_moved()
    {
        using var stage = Open(out var desk);
        stage.Tap("customizeButton");
        stage.Run(1);
        // Without a photo there is nothing to share, so the panel stays shut.
        stage.Tap("customizeButton");
        Assert.Null(stage.Find("sharePanelObj"));

        // The new temporary file is empty and can't be read as a picture. The same path later gets
        // a real one.
        desk.Picture = Path.GetTempFileName();
        stage.Tap("uploadPhotoBtn1");
        stage.Wait(() => UIManager.Instance.toastView.Text.Contains("打不开"), "bad news of a file that is no picture");
        File.WriteAllBytes(desk.Picture, Utilities.CreateTexture(3000, 1000, Color.Red).Png());
        stage.Tap("uploadPhotoBtn1");
        stage.Wait(() => stage.Find("previewShareImage") is not null, "the photo");
        // A photo 3000 wide is scaled down to 2048.
        Assert.Equal(2048, stage["previewShareImage"].Get<Picture>()!.Sprite!.Size.X);
        // Drags far beyond what the photo can give. It has to stop where its edge meets the
        // frame's, at half the surplus width: a photo of 900 in a frame of 500 could move by 200.
        stage.Drag("preview", "customizeButton");
        stage.Frame();

        stage.Tap("theme 4");
        stage.Tap("customizeButton");
        stage.Run(.6f);
        var (photo, frame) = (stage["shareImage"], stage["shareCard/frame"]);
        Assert.Equal((photo.Width - frame.Width) / 2, photo.Position.X, .1f);
        Assert.Equal(1, stage["shareCard/ShareInfoUI"].Opacity);

        // Leaving the page forgets the photo, so a second visit starts without one.
        stage.Tap("closeButton");
        stage.Tap("backButton");
        stage.Run(1);
        stage.Tap("customizeButton");
        stage.Run(1);
        Assert.Null(stage.Find("previewShareImage"));
        File.Delete(desk.Picture);
    }
}
