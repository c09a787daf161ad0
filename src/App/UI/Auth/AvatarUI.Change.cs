/*
 * Lets the face on a card be replaced. BuildChange adds a button to the card's own node, so Tall
 * or Wide, which put this component on one, must have run before it. An animal, a camera photo and
 * an album photo all end in Upload, which closes the panel, saves the face as a file and sends it.
 * The card shows the new face only after the upload has succeeded.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

// At home a tap on the card changes the picture: to an animal, as a child likes it, or to a photo that a parent takes or chooses.
public sealed partial class AvatarUI
{
    readonly FileManager files = new();
    readonly CameraView camera = new();
    Node ChangeObj = null!, CameraButton = null!, AlbumButton = null!;

    /// <summary>Makes the card a button, and the panels that it opens.</summary>
    public Node BuildChange()
    {
        Node.Add(new Button()).Clicked.Add(OnChangeAvatarButtonClicked);
        Node.Add(Pill("pencil", -112, -52, 52, 52, Color.Yellow, Pic("✏️", 0, 0, 34)));
        ChangeObj = Cover("ChangeObj", Color.Ink.Fade(.55f), files, new Lessons.PopUp(), Ui.Card("换一个头像", 0, 0, 1240, 860,
            Group("animals", 0, 20, 1120, 400, [new Grid { Cell = new(160, 160), Spacing = new(26, 30), Columns = 6 },
                .. Enumerable.Range(1, 12).Select(camp => PicButton($"animal {camp}", HomeScene.Animal(camp), 0, 0, 160, () => Upload(HomeScene.Animal(camp))))]),
            Group("photos", 0, -310, 1120, 124, new Row { Spacing = new(40, 0) },
                CameraButton = TextButton("CameraButton", "拍一张照片", 0, 0, 500, 124, Color.Orange, OnCameraButtonClicked, "📷"),
                AlbumButton = TextButton("AlbumButton", "选一张照片", 0, 0, 500, 124, Color.Blue, OnAlbumButtonClicked, "🖼️")),
            RoundButton("CloseButton", "close", 550, 360, 90, Color.SoftInk, OnCloseButtonClicked)));
        foreach (var animal in ChangeObj["card"]["animals"].Children) animal.Get<Shape>()!.Color = Color.Mist;
        ChangeObj.Hide();
        // The camera view has hidden itself by the time it hands over its photo, so Upload has
        // only the panel to close.
        camera.Taken = Upload;
        return new Node("change") { With = { ChangeObj, camera.Build() } }.Fill();
    }

    void OnChangeAvatarButtonClicked()
    {
        // Photos are offered in parent mode alone, and the camera only where the device has one as
        // well. In any other mode both buttons go, and the animals move down from 20 to -60 into
        // the space left.
        AlbumButton.Active = UserController.Instance.GetCurrentUser().profile.login_mode == (int)UserMode.parent;
        CameraButton.Active = AlbumButton.Active && World.Desk.HasCamera;
        ChangeObj["card"]["animals"].Position = new(0, AlbumButton.Active ? 20 : -60);
        ChangeObj.Show();
    }

    void OnCloseButtonClicked() => ChangeObj.Hide();

    void OnCameraButtonClicked()
    {
        ChangeObj.Hide();
        // Showing the node is enough to start the camera, through OnShown of CameraView.
        camera.Node.Show();
    }

    void OnAlbumButtonClicked() => files.LoadAndSaveImage(null, 512, (photo, _) => Upload(photo), square: true);

    void Upload(Sprite face)
    {
        ChangeObj.Hide();
        FileManager.Save("photo.png", face, path =>
        {
            // No path means that the file was not written; then nothing is sent and the old face
            // stays.
            if (path is null) UserController.Toast("头像没能保存，请再试一次。");
            else UserController.Instance.UploadAvatar(path, success =>
            {
                // The answer comes later, when the card may be gone already.
                if (!success || Destroyed) return;
                // LoadUI's callback compares this field with the address in its profile to tell
                // whether a late picture still belongs on the card, so the field has to follow the
                // new picture.
                picture = UserController.Instance.GetAvatarProfile().picURL;
                avatar_Image.Sprite = face;
            });
        });
    }
}
