/*
 * Lays out one small card for each pose from Run onwards, in a grid of 14 columns. The 13 doers
 * take turns, so the fourteenth pose is the fox's again, and Deed fits each figure into its card.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static readonly string[] doers = ["fox", "bear", "panda", "rabbit", "jun", "mei", "zarir", "mum", "dad", "mouse", "owl", "pip", "grandpa"];

    /// <summary>All that friends can do. Whoever is touched does it once more.</summary>
    static Node Deeds() => Page(Group("deeds", 0, 0, 1840, 850, [
        new Grid { Columns = 14, Cell = new(124, 162), Spacing = new(7, 8) },
        .. Enum.GetValues<Pose>().SkipWhile(p => p != Pose.Run).Select((pose, i) => Deed(doers[i % doers.Length], pose))]));

    static Node Deed(string who, Pose pose)
    {
        // As large as the card allows.
        var room = Doing.Room(who, pose);
        // The tighter side decides: a room 0.5 wide and 1.6 high allows 232 and 80, so 80 is
        // taken.
        var tall = Math.Min(116 / room.Width, 128 / room.Height);
        var friend = Kit.Friend(who, 0, pose);
        (friend.Position, friend.Zoom) = (new(-room.MidX * tall, 10 + room.MidY * tall), tall / friend.Height);
        return Group($"{pose}", 0, 0, 124, 162, new Button(), new Shape { Color = Color.White, Radius = 18 }, friend, Text($"{pose}", 18, 0, -68, 120, weight: 800));
    }
}
