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
            if (CutBy(sight, part, thing, [.. round.Select(r => At(new Vector2(0, Head) + r * Head))]) is { } edge)
                yield return new(node, $"the head is cut by {edge}", Near(At(default)), Hint: Hint.CutHead);
            if (friend.Meets is null && HiddenBy(sight, thing, [.. round.Select(r => At(new Vector2(0, Face * 1.4f) + r * Face))]) is { } other)
                yield return new(node, $"the face is hidden by {NameOf(other)}", Near(At(default)), Hint: Hint.HiddenFace);
            if (IsInTheAir(sight, part, thing, friend)) yield return new(node, "stands on nothing", Near(At(default)), Hint: Hint.InTheAir);
        }
    }

    // A circle and its middle.
    static readonly Vector2[] round = [Vector2.Zero, .. Enumerable.Range(0, 12).Select(i => i * MathF.PI / 6).Select(a => new Vector2(MathF.Sin(a), MathF.Cos(a)))];

    static string? CutBy(Sight sight, Node part, Sight.Thing friend, Vector2[] head)
    {
        // Some hair may be cut, and a whole head beside the stage isn't seen.
        bool IsSome(int least, Func<Vector2, bool> of) => head.Count(of) is var cut && cut >= least && cut < head.Length - 1;
        if (IsSome(2, at => at.X < 0 || at.Y < 0 || at.X >= World.Width || at.Y >= World.Height)) return "the edge of the stage";
        // Through a window one sees a face, and not always both ears.
        if (IsSome(5, at => !friend.Frame.Contains(at.X, at.Y))) return "its frame";
        return head.Select(at => sight.At(at)).Where(top => top is not null && !top.Node.IsIn(part)).Skip(1).FirstOrDefault() is { } label ? NameOf(label.Node) : null;
    }

    static Node? HiddenBy(Sight sight, Sight.Thing friend, Vector2[] face)
    {
        var seen = face.Select(at => sight.At(at)).OfType<Sight.Thing>().ToArray();
        // Who isn't seen at all has gone behind another page.
        Sight.Thing[] over = seen.Contains(friend) ? [.. seen.Where(top => top.Order > friend.Order && top.Visual is Actor)] : [];
        return over.Length > face.Length * .4f ? over[0].Node : null;
    }

    static bool IsInTheAir(Sight sight, Node part, Sight.Thing thing, Actor friend)
    {
        if (aloft.Contains(friend.Pose) || thing.Node.Angle != 0 || thing.Node.Get<GroundShadow>() is not { IsOff: false, HangsInTheAir: true }) return false;
        // Legs behind a table may stand on anything.
        var feet = Vector2.Transform(new(0, thing.Node.Corner.Y + thing.Node.Height * .05f), thing.ToStage);
        return part.FromWorld(feet).Y > FarGround && sight.At(feet) is { } seen && seen.Node.IsIn(thing.Node);
    }
}
