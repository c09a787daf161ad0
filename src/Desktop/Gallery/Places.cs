/*
 * Shows a thumbnail of each Place in a grid, with a row of buttons that give all thumbnails
 * another mood. A tap on a thumbnail adds a full view to the root of the current world, over the
 * gallery page, and a tap on that view destroys it again. The mood is kept nowhere but in the
 * Backdrops themselves.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    /// <summary>All places at the chosen hour and weather. One that is touched fills the stage, with friends in it.</summary>
    static Node Places()
    {
        (Mood Mood, Sprite Picture)[] moods = [(Mood.Day, "☀️"), (Mood.Evening, "🌇"), (Mood.Night, "🌙"), (Mood.Rain, "🌧️"), (Mood.Snow, "❄️"), (Mood.Night | Mood.Snow, "🌨️")];
        var grid = Group("places", 0, 66, 1840, 730, new Grid { Columns = 9, Cell = new(193, 112), Spacing = new(12, 12) });
        foreach (var place in Enum.GetValues<Place>()) grid.Add(Thumb(place));
        var row = Group("moods", 0, -378, 900, 100, new Row { Spacing = new(24, 0) });
        foreach (var (mood, picture) in moods)
            row.Add(PicButton($"{mood}", picture, 0, 0, 92, () =>
            {
                // Reaches only what is below the grid; a full view hangs at the root and keeps the
                // mood it was opened with.
                foreach (var view in grid.AllBelow<Backdrop>()) view.Mood = mood;
            }));
        return Page(grid, row);
    }

    static Node Thumb(Place place)
    {
        var view = new Backdrop(place);
        var thumb = Group($"{place}", 0, 0, 193, 112, new Mask { Radius = 24 }, new Button(), new Shape { Color = Color.White, Radius = 24 },
            new Node("view") { With = { view } }.Fill(),
            Pill("name", 0, -38, 130, 28, Color.White.Fade(.88f), Text($"{place}", 20, 0, 0, 120, 28, weight: 800)));
        // The mood is read at the tap, not when the thumbnail is made, so the full view shows the
        // one chosen last.
        thumb.Get<Button>()!.Clicked.Add(() => World.Current.Root.Add(Whole(place, view.Mood)));
        return thumb;
    }

    static Node Whole(Place place, Mood mood)
    {
        var ground = Backdrop.GroundOf(place);
        // Both friends get the ground height of this place, so they stand on it wherever it lies.
        var whole = new Node("whole") { With = { new Backdrop(place, mood) { Touchable = true }, new Button(), Kit.Friend("fox", -430, Pose.Wave, y: ground), Kit.Friend("bear", 430, y: ground) } }.Fill();
        whole.Get<Button>()!.Clicked.Add(whole.Destroy);
        return whole;
    }
}
