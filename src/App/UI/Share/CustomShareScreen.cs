/*
 * Lets the family put a photo of their own into one of the frames of ShareTheme. The theme toggles
 * redraw a small preview, and a loaded photo is sized to cover the frame and then held there by
 * OnFrame while it is moved or zoomed. OnSelectTheme copies photo and placement to the large card
 * and leaves the rest to ShareScreen. The preview and the large card are separate, so the photo
 * can still be moved after a card was shown.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A check-in card with a photo of the family's own.</summary>
public sealed class CustomShareScreen : ShareScreen
{
    const float Preview = .8f;

    readonly FileManager files = new();
    readonly List<Toggle> _themeToggles = [.. ShareTheme.Frames.Select(_ => new Toggle())];
    readonly ShareCard preview = new();
    readonly Picture previewShareImage = new();
    Node photo = null!, uploadPhotoBtn1 = null!;

    protected override void AddChooser()
    {
        Node.Add(files);
        Node.Add(Text("用自己的照片", 64, 0, 440, 900));
        Node.Add(preview.Build("preview", -430, -60, Preview));
        photo = new Node("previewShareImage") { With = { previewShareImage, new PanZoom() } };
        Node.Add(uploadPhotoBtn1 = TextButton("uploadPhotoBtn1", "选照片", -430, 30, 360, 124, Color.Orange, UploadImageButtonClicked, "🖼️"));

        var themes = Node.Add(Group("themes", 330, 120, 960, 420, new Grid { Cell = new(160, 240), Spacing = new(26, 0), Columns = _themeToggles.Count }));
        for (var i = 0; i < _themeToggles.Count; i++)
        {
            var toggle = _themeToggles[i];
            toggle.Group = themes;
            toggle.Changed.Add(_ => OnToggleValueChanged(toggle));
            // Small pictures drawn once, here; the preview and the large card build their themes
            // anew.
            var picture = ShareTheme.Frames[i].Draw(ShareCard.Width, ShareCard.Height, ShareCard.SmallFriends, .4f);
            themes.Add(Ui.Choice(toggle, $"theme {i}", 0, 0, 160, 240, Pic(picture, 0, 0, 216), i == ShareTheme.Frames.Length - 1 ? Pic("📊", 0, 0, 90) : null));
        }
        Node.Add(Text("拖动照片调整位置，滚轮放大缩小", 38, 330, -60, 900, color: Color.Ink));
        Node.Add(TextButton("uploadPhotoBtn2", "换照片", 120, -230, 380, 124, Color.Blue, UploadImageButtonClicked, "🖼️"));
        Node.Add(TextButton("customizeButton", "做成卡片", 550, -230, 420, 124, Color.Orange, OnSelectTheme, "📸"));
    }

    public override void Initialize()
    {
        // With the toggles silently off, turning on the first one is a change, which draws the
        // preview and puts the photo node into its frame.
        foreach (var toggle in _themeToggles) toggle.SetSilently(false);
        _themeToggles[0].IsOn = true;
        previewShareImage.Sprite = null;
        photo.Hide();
        uploadPhotoBtn1.Show();
        base.Initialize();
    }

    void OnToggleValueChanged(Toggle toggle)
    {
        if (toggle.IsOn) UpdatePreview();
    }

    /// <summary>
    /// Passes the same photo node each time. ShareCard.Show sees that it is in the frame already
    /// and changes only the background, so the photo keeps its place when the theme changes.
    /// </summary>
    void UpdatePreview() => Fill(preview, photo);

    void Fill(ShareCard card, Node picture)
    {
        var index = GetSelectIndex();
        card.Show(ShareTheme.Frames[index], picture);
        // Only the last frame has room for the study figures; the others hide them by opacity.
        card.Info.Node.Opacity = index == ShareTheme.Frames.Length - 1 ? 1 : 0;
        card.Info.SetData(shareInfo);
    }

    /// <summary>
    /// Gives -1 if no toggle is on, which can't index Frames. Initialize turns the first one on
    /// before the preview is drawn.
    /// </summary>
    public int GetSelectIndex() => _themeToggles.FindIndex(t => t.IsOn);

    void UploadImageButtonClicked() => files.LoadAndSaveImage(previewShareImage, 2048, (_, _) => OnSelectedTexture());

    // It begins as large as the frame needs.
    void OnSelectedTexture()
    {
        var size = previewShareImage.Sprite!.Size;
        (photo.Position, photo.Zoom) = (Vector2.Zero, 1);
        // The larger ratio makes the photo cover the frame on both axes. A photo of 1000 x 800
        // gives max(0.54, 0.75), so it becomes 750 x 600 in a frame of 540 x 600.
        photo.Size = size * Math.Max(ShareCard.FrameWidth / size.X, ShareCard.FrameHeight / size.Y);
        photo.Show();
        uploadPhotoBtn1.Hide();
    }

    // No hand can move an edge of it into the frame.
    protected override void OnFrame()
    {
        // Half of what sticks out of the frame on each axis: 750 x 600 may move 105 to either side
        // and not at all up or down. The floor of zero keeps the lower bound of the clamp from
        // passing the upper one.
        var free = Vector2.Max(Vector2.Zero, photo.Size * photo.Scale - new Vector2(ShareCard.FrameWidth, ShareCard.FrameHeight)) / 2;
        photo.Position = Vector2.Clamp(photo.Position, -free, free);
    }

    // The large card frames the photo as the small one does.
    public override void OnSelectTheme()
    {
        // Without a photo there is nothing to frame, so the button asks for one instead of opening
        // the panel.
        if (previewShareImage.Sprite is not { } sprite)
        {
            UploadImageButtonClicked();
            return;
        }
        // A new node with the same sprite, because the preview keeps its own. Both frames measure
        // 540 x 600 inside their card, so position, size and scale carry over unchanged.
        Fill(card, new("shareImage") { Position = photo.Position, Size = photo.Size, Scale = photo.Scale, With = { new Picture(sprite) } });
        base.OnSelectTheme();
    }

    protected override void BackButtonClicked() => Back();
}
