/*
 * Offers the cards of ShareTheme.Cards on a carousel and puts the child's face into the chosen
 * one. The strip shows flat pictures drawn once in OnStart; OnSelectTheme builds the resting card
 * again as live nodes, adds the face, and hands it to the large card before the base class opens
 * the panel. Another button leads to the screen for the family's own photo, which is built here in
 * the same scene.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Ready-made check-in cards with the child's own face.</summary>
public sealed class StaticShareScreen : ShareScreen
{
    readonly ShareCarouselView _carouselView = new();
    readonly Tooltip shareTooltip = new() { origin = Tooltip.Origin.Top };
    Node classicShareButton = null!;

    /// <summary>
    /// CustomizeButtonClicked finds the second screen by the id given here, so the two strings must
    /// match.
    /// </summary>
    public static Node Build() => Scenery.Behind(ScreenManager.Scene(new StaticShareScreen { id = "static_share" }, new CustomShareScreen { id = "custom_share" }));

    protected override void AddChooser()
    {
        Node.Add(Text("选一张打卡卡片", 64, 0, 440, 900));
        Node.Add(Group("carousel", 0, 40, 1900, 700, new Shape { Color = Color.Clear }, _carouselView));
        Node.Add(TextButton("customizeButton", "用自己的照片", -290, -430, 520, 128, Color.Blue, CustomizeButtonClicked, "📷"));
        Node.Add(classicShareButton = TextButton("classicShareButton", "就用这张", 290, -430, 520, 128, Color.Orange, OnSelectTheme, "📸"));
        Node.Add(shareTooltip.Build("shareTooltip", "每天打卡，得积分！"));
    }

    protected override void OnStart() => SetupCarousel();

    /// <summary>
    /// A tap on a card only brings it to the middle; the orange button is what opens it. The
    /// friends' height of 330 is the same in OnSelectTheme, so the large card looks like the one on
    /// the strip.
    /// </summary>
    void SetupCarousel() => _carouselView.Setup(
        ShareTheme.Cards.Select((theme, i) => new ShareCarouselData(theme.Draw(ShareCard.FrameWidth, ShareCard.FrameHeight, 330, 1), () => _carouselView.Select(i))), new(590, 650));

    public override void Initialize()
    {
        base.Initialize();
        UIManager.Instance.ShowToolTip(shareTooltip, classicShareButton);
    }

    protected override void OnHidden() => UIManager.Instance.HideToolTip(shareTooltip);

    /// <summary>
    /// The card on which the strip rests or toward which it is moving, as an index into
    /// ShareTheme.Cards.
    /// </summary>
    public int GetSelectIndex() => _carouselView.ActiveIndex;

    public override void OnSelectTheme()
    {
        var picture = ShareTheme.Cards[GetSelectIndex()].Build(ShareCard.FrameWidth, ShareCard.FrameHeight, 330);
        var face = new Picture { KeepAspect = false };
        // The avatar may arrive after the card is on show; it then appears in the face that is
        // already in place.
        AvatarUI.LoadPicture(User.GetAvatarProfile(), sprite =>
        {
            if (!Destroyed) face.Sprite = sprite;
        });
        // Behind the friends, before the place.
        picture.Add(Pill("face", 0, 84, 236, 236, Color.White, Ui.Rounded("picture", face, 108).Fill(10)), 0);
        card.Show(ShareTheme.Background, picture);
        card.Info.Node.Opacity = 1;
        // Comes last, because it opens the panel and writes the figures to the card filled above.
        base.OnSelectTheme();
    }

    void CustomizeButtonClicked() => NextScreen("custom_share");

    protected override void BackButtonClicked() => User.RemoveScene("Share");
}
