/*
 * Shows friends and guests as portraits in one grid, with a row of pose buttons below. Friends
 * builds a Portrait for each name, and a pose button then changes the actors that stand in the
 * grid, so nothing is built again.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    /// <summary>The friends and some of the people whom they meet, in the chosen pose. Whoever is touched says who they are.</summary>
    static Node Friends()
    {
        string[] guests = ["🐈", "🐕", "🐄", "🐎", "🐑", "🐾🦁", "🐶", "🐱", "🦁", "🐸", "duck", "👨🏻‍🍳", "👮🏻", "👩🏻‍⚕️", "👨🏻‍🚀", "👩🏻‍🌾", "👷🏻", "👸🏻", "🎅🏻"];
        (Pose Pose, Sprite Picture)[] poses = [(Pose.Stand, "🧍"), (Pose.Wave, "👋"), (Pose.Point, "👉"), (Pose.Cheer, "🎉"), (Pose.Think, "🤔"), (Pose.Sit, "🪑"), (Pose.Sleep, "😴")];
        var everybody = Group("everybody", 0, 66, 1840, 730, new Grid { Columns = 12, Cell = new(145, 236), Spacing = new(9, 10) });
        foreach (var who in Role.Friends.Keys.Concat(guests)) everybody.Add(Portrait(who));
        var row = Group("poses", 0, -378, 1000, 100, new Row { Spacing = new(24, 0) });
        foreach (var (pose, picture) in poses)
            row.Add(PicButton($"{pose}", picture, 0, 0, 92, () =>
            {
                // Reaches only portraits that hold an Actor; others stay as they are.
                foreach (var friend in everybody.AllBelow<Actor>()) friend.Pose = pose;
            }));
        return Page(everybody, row);
    }

    static Node Portrait(string who)
    {
        var isFriend = Role.Friends.ContainsKey(who);
        // Friends stand 24 higher than guests, which leaves room for the name at -96.
        var portrait = Group(who, 0, 0, 145, 236, new Button(), new Shape { Color = Color.White, Radius = 24 }, Kit.Friend(who, 0, size: .27f, y: isFriend ? -70 : -94));
        // Guests end here, with neither a name below them nor words when clicked.
        if (!isFriend) return portrait;
        portrait.Add(Text(who, 28, 0, -96, 136, 36, weight: 800));
        portrait.Get<Button>()!.Clicked.Add(() => World.Current.Play($"say@{who}:Hello! I'm {char.ToUpperInvariant(who[0])}{who[1..]}."));
        return portrait;
    }
}
