/*
 * Shows one friend with many faces and lets a row of buttons swap that friend. Feelings fills the
 * grid with Busts, one for each feeling and three for where the eyes look, and the row changes who
 * the actors are without building them again.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    /// <summary>All faces of one friend; the row below chooses another. Whoever is touched speaks with that face.</summary>
    static Node Feelings()
    {
        var faces = Group("faces", 0, 66, 1840, 730, new Grid { Columns = 11, Cell = new(158, 236), Spacing = new(9, 10) });
        // The first value of the enum is left out.
        foreach (var feeling in Enum.GetValues<Feeling>().Skip(1)) faces.Add(Bust($"{feeling}".ToLowerInvariant(), feeling, default));
        foreach (var (name, x, y) in new[] { ("looks left", -8, 0), ("looks right", 8, 0), ("looks down", 0, 8) }) faces.Add(Bust(name, Feeling.Friendly, new(x, y)));
        var row = Group("friends", 0, -378, 1840, 100, new Row { Spacing = new(14, 0) });
        foreach (var friend in Role.Friends.Values.Where(f => f.HasFace))
            row.Add(PicButton(friend.Name, friend.Head, 0, 0, 92, () =>
            {
                // Only the person changes; feeling and look stay as Bust set them.
                foreach (var actor in faces.AllBelow<Actor>()) actor.Who = friend.Name;
            }));
        return Page(faces, row);
    }

    // Only the head and shoulders are seen.
    static Node Bust(string name, Feeling feeling, Vector2 looks)
    {
        // The card's lower edge is at -118, so -178 sinks the figure below it, and the mask cuts
        // off what sticks out.
        var friend = Kit.Friend("fox", 0, size: .46f, y: -178).Feels(feeling).Looks(looks.X, looks.Y);
        var bust = Group(name, 0, 0, 158, 236, new Button(), new Shape { Color = Color.White, Radius = 24 }, new Mask { Radius = 24 }, friend,
            Group("name", 0, -98, 158, 42, new Shape { Color = Color.White }, Text(name, 28, 0, 2, 152, 36, weight: 800)));
        // The name is read at the click and not when the card is built, so the friend chosen last
        // is the one who speaks.
        bust.Get<Button>()!.Clicked.Add(() => World.Current.Play($"say@{friend.Get<Actor>()!.Who} {feeling}:Look at my face! What do you see?"));
        return bust;
    }
}
