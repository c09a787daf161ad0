/*
 * Keeps one picture of a report from choice to removal. A tap on the cell picks an image and saves
 * a copy, whose path stays in _path; a press held long enough uncovers the remove button. The cell
 * owns that copy and deletes it when another picture replaces it or the cell is destroyed. After a
 * picture is set or removed it calls ReportView.AddNewItem, so that the view can offer an empty
 * place.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A place for one picture of a report: empty with a plus, then filled, and to be emptied after a long press.</summary>
public sealed class ReportCellItem : Component
{
    const float Size = 190;

    readonly FileManager files = new();
    readonly Picture _mainImage = new() { Touchable = false };
    Node filled = null!, cancelBtn = null!;

    /// <summary>The copy that is sent; empty while there is none.</summary>
    public string _path = "";
    public ReportView _reportView = null!;

    public Node Build()
    {
        var cell = Panel("picture", 0, 0, Size, Size, Color.Mist, this, files, new Button(), new ButtonPressed { _reportItem = this },
            new Node("plus") { Size = new(80, 80), With = { new Icon("plus") { Color = Color.SoftInk, Touchable = false } } },
            filled = new Node("filled") { With = { new Shape { Color = Color.White, Radius = 36, Touchable = false }, Ui.Rounded("image", _mainImage, 36).Fill() } }.Fill(6),
            cancelBtn = Panel("cancelBtn", 0, 0, Size, Size, Color.Ink.Fade(.6f), new Button(), RoundButton("removeBtn", "close", 0, 0, 100, Color.Red, OnRemoveButtonClicked)));
        cell.Get<Shape>()!.Shadow = 0;
        cell.Get<Button>()!.Clicked.Add(OnAlbumButtonClicked);
        cancelBtn.Get<Button>()!.Clicked.Add(OnCancelButtonClicked);
        filled.Hide();
        cancelBtn.Hide();
        return cell;
    }

    // Two pictures of one second are two files.
    void OnAlbumButtonClicked() => files.LoadAndSaveImage(null, 2048, (picture, _) =>
        FileManager.Save($"screenshot {DataManager.Instance.ConvertTime(DateTime.Now)} {Guid.NewGuid():N}.png", picture, path =>
        {
            // Nothing was saved, so the earlier picture and its file stay as they are.
            if (path is null) return;
            // The old file has to go before _path is overwritten, because only _path remembers its
            // name.
            Forget();
            _path = path;
            // Saving may end after the cell is gone. OnDestroyed has run by then, so the new file
            // must be deleted here.
            if (Destroyed)
            {
                Forget();
                return;
            }
            _mainImage.Sprite = picture;
            filled.Show();
            _reportView.AddNewItem();
        }));

    /// <summary>
    /// An empty cell has nothing to remove, so a long press leaves its cover hidden.
    /// </summary>
    public void OpenRemovePanel() => cancelBtn.Active = _path != "";

    void OnCancelButtonClicked() => cancelBtn.Hide();

    void OnRemoveButtonClicked()
    {
        // This comes before AddNewItem, which counts the cells: called first, it would still find
        // five in a full row and add none.
        Node.Destroy();
        _reportView.AddNewItem();
    }

    protected override void OnDestroyed() => Forget();

    // The picture itself stays where the parent has it.
    void Forget()
    {
        if (_path != "") File.Delete(_path);
        _path = "";
    }
}

/// <summary>Hears a long press.</summary>
public sealed class ButtonPressed : Component, IPress, IRelease
{
    float pressStartTime;
    bool isPressing;

    public ReportCellItem _reportItem = null!;
    public float requiredHoldTime = 1;

    public void OnPress(Pointer pointer) => (isPressing, pressStartTime) = (true, (float)World.Time);

    public void OnRelease(Pointer pointer) => ResetPress();

    public void ResetPress() => (isPressing, pressStartTime) = (false, 0);

    protected override void OnHidden() => ResetPress();

    protected override void OnFrame()
    {
        // With a hold time of 1, a press begun at 20.0 acts on the first frame after 21.0. The
        // reset then keeps the same press from acting again.
        if (!isPressing || World.Time - pressStartTime <= requiredHoldTime) return;
        _reportItem.OpenRemovePanel();
        ResetPress();
    }
}
