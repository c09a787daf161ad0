namespace Kestova.Lessons;

// Friends: are their heads whole and their faces free, and do they stand on something?
public static partial class Eyes
{
    /// <summary>Who is smaller belongs to a picture.</summary>
    const float SmallestFriend = 180;

    /// <summary>As shares of the whole friend: how large the head is with its hair, and the face.</summary>
    const float Head = .25f, Face = .15f;

    /// <summary>Below this height there is ground in every place, near or far.</summary>
    const float FarGround = -60;

    // Their feet are where their deed needs them.
    static readonly HashSet<Pose> aloft =
    [
        Pose.Fly, Pose.Jump, Pose.Swim, Pose.Dive, Pose.Climb, Pose.Fall, Pose.Row, Pose.RideABike, Pose.RideAHorse, Pose.Drive, Pose.Sit, Pose.Sleep, Pose.SleepInBed, Pose.Catch,
    ];

    static IEnumerable<Flaw> MeetFriends(Sight sight, Node part)
    {
        foreach (var thing in sight.Things)
        {
            if (thing is not { Visual: Actor friend, Opacity: >= .5f } || !thing.Node.IsIn(part) || !Role.Of(friend.Who).HasFace) continue;
            var (node, (chin, angle)) = (thing.Node, friend.HeadNow);
            var turn = Matrix3x2.CreateRotation(angle * MathF.PI / 180);
            // Counted from the chin.
            Vector2 At(Vector2 share) => Vector2.Transform(node.Corner + node.Extent / 2 + chin + Vector2.Transform(share * node.Height, turn), thing.ToStage);
            if (Vector2.Distance(At(default), At(new(0, 1))) < SmallestFriend) continue;
            var face = round.Select(r => At(new Vector2(0, Face * 1.4f) + r * Face)).ToArray();
            if (CutBy(sight, part, thing, At(new(0, Head)), Vector2.Distance(At(default), At(new(0, Head))), face) is { } edge)
                yield return new(node, $"the head is cut by {edge}", Near(At(default)), Hint: Hint.CutHead);
            if (friend.Meets is null && HiddenBy(sight, thing, face) is { } other)
                yield return new(node, $"the face is hidden by {NameOf(other)}", Near(At(default)), Hint: Hint.HiddenFace);
            if (IsInTheAir(sight, part, thing, friend)) yield return new(node, "stands on nothing", Near(At(default)), Hint: Hint.InTheAir);
        }
    }

    // A circle and its middle.
    static readonly Vector2[] round = [Vector2.Zero, .. Enumerable.Range(0, 12).Select(i => i * MathF.PI / 6).Select(a => new Vector2(MathF.Sin(a), MathF.Cos(a)))];

    static string? CutBy(Sight sight, Node part, Sight.Thing friend, Vector2 middle, float radius, Vector2[] face)
    {
        // What shows along the edge goes on behind it. Some hair may.
        bool IsAcross(Func<float, Vector2> edge) => Enumerable.Range(-5, 11).Count(i => sight.At(edge(i * radius / 5)) == friend) > 5;
        bool IsCut(float at, float end, Func<float, Vector2> edge) => MathF.Abs(at - end) < radius && IsAcross(edge);
        const float rim = 3;
        if (IsCut(middle.X, 0, along => new(rim, middle.Y + along)) || IsCut(middle.X, World.Width, along => new(World.Width - rim, middle.Y + along))
            || middle.Y + radius > World.Height && IsAcross(along => new(middle.X + along, World.Height - rim))) return "the edge of the stage";
        // Through a window one sees a face, and not always both ears.
        if (face.Count(at => !friend.Frame.Contains(at.X, at.Y)) is > 3 and < 12) return "its frame";
        return round.Select(r => sight.At(middle + r * radius * .8f)).Where(top => top is not null && !top.Node.IsIn(part)).Skip(1).FirstOrDefault() is { } label ? NameOf(label.Node) : null;
    }

    static Node? HiddenBy(Sight sight, Sight.Thing friend, Vector2[] face)
    {
        var seen = face.Select(at => sight.At(at)).OfType<Sight.Thing>().ToArray();
        // Who isn't seen at all has gone behind another page, and one of many robots may stand behind another.
        Sight.Thing[] over = seen.Contains(friend) ? [.. seen.Where(top => top.Order > friend.Order && top.Visual is Actor other && other.Who != ((Actor)friend.Visual).Who)] : [];
        return over.Length > face.Length * .4f ? over[0].Node : null;
    }

    static bool IsInTheAir(Sight sight, Node part, Sight.Thing thing, Actor friend)
    {
        // What is seen through a window has a ground of its own.
        if (aloft.Contains(friend.Pose) || friend.Holds?.Name is "🎈" or "🪁" or "☂️" || thing.Frame.Width < World.Width || thing.Node.Angle != 0 || thing.Node.Get<GroundShadow>() is not { IsOff: false, HangsInTheAir: true }) return false;
        // Legs behind a table may stand on anything, and so may who sits on a bough.
        Vector2 At(float along, float up) => Vector2.Transform(new(thing.Node.Corner.X + thing.Node.Width * (.5f + along), thing.Node.Corner.Y + thing.Node.Height * up), thing.ToStage);
        if (part.FromWorld(At(0, .05f)).Y <= FarGround || sight.At(At(0, .05f)) is not { } seen || !seen.Node.IsIn(thing.Node)) return false;
        return !around.Any(spot => sight.At(At(spot.X, spot.Y)) is { Visual: not Actor } below && !IsPlace(below) && !below.Node.IsIn(thing.Node));
    }

    // Small ones are rooms in a house.
    static bool IsPlace(Sight.Thing thing) => thing.Visual is Backdrop && thing.Node.Width * MathF.Abs(thing.ToStage.M11) > World.Width * .9f;

    // Where there would be something on which somebody stands, sits or leans.
    static readonly Vector2[] around = [.. from along in new[] { -.45f, -.3f, 0, .3f, .45f } from up in new[] { -.06f, -.02f, .04f, .1f, .16f, .22f } select new Vector2(along, up)];
}
