/*
 * Drives the report form and the choice of a child's face by taps on a running stage. Open signs
 * in on the home scene with a FamilyDesk that plays the computer's picture chooser and camera, and
 * NewPhoto supplies the files for it. The tests then compare the screen, the files in the settings
 * folder and the requests that stage.Gate recorded. An entry in Gate.Spoiled replaces the answer
 * to the request of that name until it is cleared.
 */
using Kestova.App;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>What parents send us, and the faces that they give their children.</summary>
public class FeedbackTests
{
    /// <summary>
    /// The desk, the home scene and the SeeTutorial setting are in place before SignIn, because
    /// signing in leads straight to the scene that uses them.
    /// </summary>
    static AppStage Open(FamilyDesk desk)
    {
        var stage = new AppStage();
        stage.World.Desk = desk;
        AppScenes.Instance.Register("App", HomeScene.Build);
        DataManager.Settings.Set("SeeTutorial", "YES");
        stage.SignIn();
        stage.Settle();
        stage.Run(1);
        return stage;
    }

    /// <summary>
    /// Each call makes its own temporary folder, so the fixed file name can't collide. The bytes
    /// are PNG although the name ends in jpeg.
    /// </summary>
    static string NewPhoto(int width, int height)
    {
        var path = Path.Combine(Directory.CreateTempSubdirectory("kestova-photo").FullName, "photo.jpeg");
        File.WriteAllBytes(path, Utilities.CreateTexture(width, height, Color.Green).Png());
        return path;
    }

    [Fact]
    public void A_report_takes_a_hundred_and_twenty_characters_and_five_pictures()
    {
        var desk = new FamilyDesk { Picture = NewPhoto(300, 200) };
        using var stage = Open(desk);
        stage.Tap("reportButton");
        stage.Run(.5f);
        stage.Tap("sendBtn");
        Assert.Equal(MESSAGES.ReportEmptyAlert, UIManager.Instance.toastView.Text);
        // Too long a text is cut at the limit, not refused: 5000 characters go in and the counter
        // stops at 120.
        stage.Type("_content", new string('好', 5000));
        Assert.Equal("120/120", stage["_letterCount"].Get<Label>()!.Text);

        for (var i = 1; i <= 5; i++)
        {
            // The last child is the empty place. Filling it adds another one, so it has to be
            // looked up anew for each picture.
            var place = stage["_parent"].Children[^1];
            stage.Tap(place);
            stage.Wait(() => place["filled"].Shown, $"picture {i}");
        }
        // No sixth place is added: five pictures fill five places. After one is removed below,
        // four pictures and one empty place make five children again.
        Assert.Equal((5, 5), (Copies().Length, stage["_parent"].Children.Count));
        // A press of 1.2 seconds, not a tap, brings up removeBtn.
        stage.World.PointerDown(stage["_parent"][0].Middle);
        stage.Run(1.2f);
        stage.World.PointerUp(stage["_parent"][0].Middle);
        stage.Tap("removeBtn");
        stage.Run(.2f);
        Assert.Equal((4, 5), (Copies().Length, stage["_parent"].Children.Count));

        // A report that fails with status 500 must leave the text in the form, so that a second
        // tap can send it again.
        stage.Gate.Spoiled["sendReport"] = _ => new("", 500);
        stage.Tap("sendBtn");
        stage.Settle();
        Assert.Equal("120/120", stage["_letterCount"].Get<Label>()!.Text);
        stage.Gate.Spoiled.Clear();
        stage.Tap("sendBtn");
        stage.Settle();
        // Nobody promises an answer to what stays on this computer.
        Assert.Equal("已保存在这台电脑上，谢谢！", UIManager.Instance.toastView.Text);
        // Splitting at the field's name gives one piece more than there are pictures, hence the
        // minus one.
        Assert.All(stage.Gate.Asked.Where(a => a.Name == "sendReport"), a => Assert.Equal(4, a.Form.Split("report_file[]").Length - 1));

        // After a report that went through, the form opens empty and the copies of its pictures
        // are gone from the folder.
        stage.Tap("reportButton");
        Assert.Equal(("0/120", 1, 0), (stage["_letterCount"].Get<Label>()!.Text, stage["_parent"].Children.Count, Copies().Length));

        static string[] Copies() => Directory.GetFiles(DataManager.Settings.Folder, "screenshot *");
    }

    [Fact]
    public void A_photo_is_taken_and_a_camera_that_fails_leaves_everything_as_it_was()
    {
        var desk = new FamilyDesk { Sight = Color.Green };
        using var stage = Open(desk);
        Look();
        stage.Tap("takeButton");
        Assert.False(desk.IsLooking);
        stage.Tap("againButton");
        stage.Run(.1f);
        stage.Tap("takeButton");
        stage.Tap("useButton");
        // The profile has no picture until the upload is done, so a filled pic marks the end.
        stage.Wait(() => Store.uData.profile.pic != "", "the photo");
        stage.Settle();
        var photo = stage["avatar"].Below<Picture>()!.Sprite!;
        Assert.Equal((new Vector2(480, 480), Color.Green), (photo.Size, photo.ColorAt(.5f, .5f)));

        Look();
        // A null Sight plays a camera that fails while it is open. The camera view must then close
        // by itself, CameraButton is no longer offered, and the upload count stays at the one from
        // before.
        desk.Sight = null;
        stage.Run(.1f);
        Assert.False(desk.IsLooking || stage.Find("camera") is not null);
        stage.Tap("avatarUI");
        Assert.Null(stage.Find("CameraButton"));
        Assert.Equal((1, ""), (stage.Gate.Count("picUpload"), UIManager.Instance.toastView.Text));

        void Look()
        {
            stage.Tap("avatarUI");
            stage.Run(.5f);
            stage.Tap("CameraButton");
            stage.Run(.5f);
            Assert.True(desk.IsLooking);
        }
    }

    [Fact]
    public void A_child_chooses_its_face_and_keeps_it()
    {
        var desk = new FamilyDesk { Picture = NewPhoto(900, 600) };
        using var stage = Open(desk);
        stage.Tap("avatarUI");
        stage.Run(.5f);
        stage.Tap("AlbumButton");
        stage.Wait(() => Store.uData.profile.pic != "", "the photo");
        // The photo of 900 by 600 has become a square of 512.
        Assert.Equal(new Vector2(512, 512), Face().Size);

        var photo = Store.uData.profile.pic;
        stage.Gate.Spoiled["picUpload"] = _ => new("", 500);
        stage.Settle();
        Choose();
        stage.Settle();
        Assert.Equal((photo, 512), (Store.uData.profile.pic, Face().Size.X));
        stage.Gate.Spoiled.Clear();
        Choose();
        stage.Wait(() => Store.uData.profile.pic != photo, "the cat");

        using var next = stage.Restart();
        AppScenes.Instance.Register("App", HomeScene.Build);
        next.WaitFor("main");
        // The photo was 512 wide, so a smaller sprite with an empty name is the cat as it was
        // loaded again.
        next.Wait(() => Face().Name == "" && Face().Size.X < 512, "the cat after a restart");

        static Sprite Face() => World.Current.Root.Below<AvatarUI>()!.Node["avatar"].Below<Picture>()!.Sprite!;

        void Choose()
        {
            stage.Tap("avatarUI");
            stage.Run(.5f);
            stage.Tap("animal 4");
            stage.Run(.2f);
            // The photo was the first upload, so the first call waits for the second one. In a
            // later call the count is already above one and this returns at once, which is why the
            // caller then waits for pic to change.
            stage.Wait(() => stage.Gate.Count("picUpload") > 1, "the upload");
        }
    }
}
