using static Kestova.Engine.Make;

namespace Kestova.Camps;

/// <summary>Pictures for which the camera has moved.</summary>
static class Views
{
    /// <summary>A place that is seen from nearer, or from higher up.</summary>
    public static Node View(Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> there) =>
        new Node("page") { With = { Group("place", x, y, World.Width * zoom, World.Height * zoom, place), there } }.Fill();

    /// <summary>Each picture of <see cref="WrittenSheets"/> fills the stage, and its sentence lies upon it.</summary>
    public static Node OverPictures(this Node written)
    {
        foreach (var sheet in written["sheets"].Children)
        {
            sheet.Add(sheet["picture"]["photo"]["view"][0], 0);
            sheet["picture"].Destroy();
        }
        return written;
    }
}
