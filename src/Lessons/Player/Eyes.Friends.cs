namespace Kestova.Lessons;

// Friends: are their heads whole and their faces free, and do they stand on something?
public static partial class Eyes
{
    /// <summary>Who is smaller belongs to a picture.</summary>
    const float SmallestFriend = 180, LargestFriend = 1.5f * World.Height;

    /// <summary>As shares of the whole friend: how large the head is with its hair, and the face, and how far the hip is from the chin.</summary>
    const float Head = .25f, Face = .15f, Hip = -.2f;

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
            // Whoever is seen from below is much larger than the stage.
            if (Vector2.Distance(At(default), At(new(0, 1))) is < SmallestFriend or > LargestFriend) continue;
            var face = round.Select(r => At(new Vector2(0, Face * 1.4f) + r * Face)).ToArray();
            // An arm at the edge belongs to somebody beside the stage, and shoes to somebody upstairs.
            var hip = At(new(0, Hip));
            var isBeside = face.All(IsOut) && (IsOut(hip) || face[0].X < 0 || face[0].X >= World.Width);
            if (!isBeside && CutBy(sight, part, thing, At(new(0, Head)), Vector2.Distance(At(default), At(new(0, Head))), face, hip) is { } cut)
                yield return new(node, $"the {(cut.IsFace ? "face" : "head")} is cut by {cut.Edge}", Near(At(default)), OfPage: PageFlaw.CutHead, IsTaste: !cut.IsFace);
            if (friend.Meets is null && HiddenBy(sight, thing, face) is { } other)
                yield return new(node, $"the face is hidden by {NameOf(other)}", Near(At(default)), OfPage: PageFlaw.HiddenFace);
            if (IsInTheAir(sight, part, thing, friend)) yield return new(node, "stands on nothing", Near(At(default)), OfPage: PageFlaw.InTheAir);
        }
    }

    // A circle and its middle.
    static readonly Vector2[] round = [Vector2.Zero, .. Enumerable.Range(0, 12).Select(i => i * MathF.PI / 6).Select(a => new Vector2(MathF.Sin(a), MathF.Cos(a)))];

    // Does it go through the face, or only through ears and hair?
    static (string Edge, bool IsFace)? CutBy(Sight sight, Node part, Sight.Thing friend, Vector2 middle, float radius, Vector2[] face, Vector2 hip)
    {
        const int some = 3;
        // What shows along the edge goes on behind it. Some hair may.
        bool IsAcross(Func<float, Vector2> edge) => Enumerable.Range(-5, 11).Count(i => sight.At(edge(i * radius / 5)) == friend) > 5;
        bool IsCut(float at, float end, Func<float, Vector2> edge) => MathF.Abs(at - end) < radius && IsAcross(edge);
        const float rim = 3;
        // Of a face that is nearly gone one sees an ear.
        var isSeen = sight.At(hip) == friend || face.Count(at => sight.At(at) == friend) > some;
        if (IsCut(middle.X, 0, along => new(rim, middle.Y + along)) || IsCut(middle.X, World.Width, along => new(World.Width - rim, middle.Y + along))
            || middle.Y + radius > World.Height && IsAcross(along => new(middle.X + along, World.Height - rim))) return ("the edge of the stage", isSeen && face.Count(IsOut) > some);
        // Through a window one sees a face, and not always both ears.
        if (face.Count(at => !friend.Frame.Contains(at.X, at.Y)) is > some and < 12 && face.Count(at => sight.At(at) == friend) > some) return ("its frame", true);
        bool IsUnderLabel(Vector2 at) => sight.At(at) is { } top && !top.Node.IsIn(part);
        Vector2[] under = [.. round.Select(r => middle + r * radius * .8f).Where(IsUnderLabel)];
        return under.Length > 1 ? (NameOf(sight.At(under[0])!.Node), face.Count(IsUnderLabel) > some) : null;
    }

    static bool IsOut(Vector2 at) => at.X < 0 || at.Y < 0 || at.X >= World.Width || at.Y >= World.Height;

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
        if (aloft.Contains(friend.Pose) || friend.IsCarried || friend.Holds?.Name is "🎈" or "🪁" or "☂️" || thing.Frame.Width < World.Width || thing.Node.Angle != 0 || thing.Node.Get<GroundShadow>() is not { IsOff: false, HangsInTheAir: true }) return false;
        // Legs behind a table may stand on anything, and so may who sits on a bough.
        Vector2 At(float along, float up) => Vector2.Transform(new(thing.Node.Corner.X + thing.Node.Width * (.5f + along), thing.Node.Corner.Y + thing.Node.Height * up), thing.ToStage);
        var areFeetSeen = new[] { -.12f, 0, .12f }.Any(along => sight.At(At(along, .05f)) is { } seen && seen.Node.IsIn(thing.Node));
        if (!areFeetSeen || part.FromWorld(At(0, .05f)).Y <= FarGround || sight.Things.LastOrDefault(IsPlace) is { } place && HeightIn(place.Node, At(0, .05f)) <= FarGround) return false;
        // One may stand on somebody's head.
        if (sight.At(At(0, -.06f)) is { Visual: Actor } carrier && !carrier.Node.IsIn(thing.Node)) return false;
        return !around.Any(spot => sight.At(At(spot.X, spot.Y)) is { Visual: not Actor } below && !IsPlace(below) && !below.Node.IsIn(thing.Node));
    }

    // As on a stage that isn't seen from nearer.
    static float HeightIn(Node place, Vector2 at) => (place.FromWorld(at) - place.Corner - place.Extent / 2).Y * World.Width / place.Width;

    // Small ones are rooms in a house.
    static bool IsPlace(Sight.Thing thing) => thing.Visual is Backdrop && thing.Node.Width * MathF.Abs(thing.ToStage.M11) > World.Width * .9f;

    // Where there would be something on which somebody stands, sits or leans.
    static readonly Vector2[] around = [.. from along in new[] { -.45f, -.3f, 0, .3f, .45f } from up in new[] { -.06f, -.02f, .04f, .1f, .16f, .22f } select new Vector2(along, up)];
}
