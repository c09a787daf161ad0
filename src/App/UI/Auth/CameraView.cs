/*
 * Shows the camera in a panel that is either looking, with the take button, or choosing, with a
 * still picture and two buttons. Showing the node opens the camera, and OnFrame passes new
 * pictures to the finder. Take closes the camera but leaves the finder its last picture, which Use
 * copies and hands to Taken. However the panel is left, OnHidden closes the camera and drops the
 * picture.
 */
using SkiaSharp;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Looks through the camera until a picture pleases. Where there is none, or it may not be used, everything stays as it was.</summary>
public sealed class CameraView : Component
{
    const float Size = 560;
    const int Longest = 512;

    readonly Finder finder = new();
    Node CameraAlertObj = null!, takeButton = null!, choice = null!;
    Camera? camera;

    /// <summary>Gets the picture that was chosen.</summary>
    public Action<Sprite>? Taken;

    public Node Build()
    {
        var view = Cover("camera", Color.Ink.Fade(.55f), this, new Lessons.PopUp(), Ui.Card("看这里，笑一笑！", 0, 0, 1000, 960,
            Panel("screen", 0, 30, Size, Size, Color.Mist, new Mask { Radius = 44 },
                CameraAlertObj = Text("正在打开摄像头……\n如果系统询问，请点“允许”。", 40, 0, 0, Size - 60, 160, Color.SoftInk),
                new Node("finder") { With = { finder } }.Fill()),
            takeButton = TextButton("takeButton", "拍照", 0, -360, 420, 124, Color.Orange, Take, "📷"),
            choice = Group("choice", 0, -360, 900, 124,
                TextButton("againButton", "再拍一张", -220, 0, 400, 124, Color.Blue, Open, "🔁"),
                TextButton("useButton", "就用这张", 220, 0, 400, 124, Color.Green, Use, "👍")),
            RoundButton("closeButton", "close", 430, 410, 90, Color.SoftInk, Leave)));
        // Hidden from the start, since being shown is what opens the camera.
        view.Hide();
        return view;
    }

    protected override void OnShown() => Open();

    void Open()
    {
        (takeButton.Active, choice.Active) = (true, false);
        // The "again" button comes here, too; Take has closed the camera by then, so two are not
        // held at once.
        Try(() => camera = World.Desk.OpenCamera());
    }

    protected override void OnFrame() => Try(() =>
    {
        // After Take the camera is null, so the finder keeps its still picture. Where Look has
        // nothing new, the picture before stays as well.
        if (camera?.Look() is { } seen) finder.Show(seen);
        // The waiting text goes as soon as a first picture is there.
        CameraAlertObj.Active = finder.Seen is null;
    });

    /// <summary>
    /// Both opening the camera and looking through it run in here, so a CameraException from either
    /// closes the panel; other exceptions pass through.
    /// </summary>
    void Try(Action look)
    {
        try
        {
            look();
        }
        catch (CameraException e)
        {
            Log.Info(e.Message);
            // Put off with After, because this can run in the middle of OnShown or OnFrame.
            After(0, Leave);
        }
    }

    // The camera's light goes out while one looks at the picture.
    void Take()
    {
        // Before the first picture there is nothing to choose, so the tap does nothing.
        if (finder.Seen is null) return;
        Close();
        (takeButton.Active, choice.Active) = (false, true);
    }

    void Use()
    {
        // The copy has to be made before Leave, because hiding disposes of the finder's picture.
        // It is cut from the picture itself, so the mirroring done in Draw is not in it.
        var photo = new Sprite(finder.Seen!).Copy(Longest, square: true);
        Leave();
        Taken?.Invoke(photo);
    }

    void Leave() => Node.Hide();

    void Close()
    {
        // Runs a second time when the panel is hidden after Take; the null left below makes that
        // harmless.
        camera?.Dispose();
        camera = null;
    }

    protected override void OnHidden()
    {
        Close();
        finder.Show(null);
    }

    /// <summary>The middle of the picture, the wrong way round as in a mirror.</summary>
    sealed class Finder : Visual
    {
        public SKImage? Seen { get; private set; }

        public void Show(SKImage? picture)
        {
            // The finder owns what it is given and disposes of the picture before, so each call
            // needs a new picture, or null to empty it.
            Seen?.Dispose();
            Seen = picture;
            World.Touch();
        }

        protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
        {
            if (Seen is null) return;
            var side = Math.Min(Seen.Width, Seen.Height);
            // The largest square in the middle: a picture of 640 by 480 has side 480 and is cut
            // from left 80, top 0.
            var middle = SKRect.Create((Seen.Width - side) / 2, (Seen.Height - side) / 2, side, side);
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * opacity)) };
            canvas.Save();
            // Turned over around the middle of the box, the picture stays in its place and only
            // left and right change sides.
            canvas.Scale(-1, 1, box.MidX, box.MidY);
            canvas.DrawImage(Seen, middle, box, new SKSamplingOptions(SKFilterMode.Linear), paint);
            canvas.Restore();
        }
    }
}
