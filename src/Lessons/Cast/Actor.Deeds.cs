namespace Kestova.Lessons;

// How one pose glides into another, and the moments of a deed into each other.
public sealed partial class Actor
{
    const int Rounds = 3, Bitten = 3;

    // Of most friends.
    const float MouthHeight = 298;

    // The deed's first moment, and those from and to which it glides.
    Moment first = Deeds.Of(Pose.Stand), was = Deeds.Of(Pose.Stand), now = Deeds.Of(Pose.Stand);
    float pace = Glide;
    // Scenes are built where no clock runs, so the moment's rest is counted down.
    double left, smiles;
    int rounds;
    bool isActing, isMoving;
    Speaker? line;

    float Share => glide * glide * (3 - 2 * glide);

    /// <summary>What doesn't glide changes half-way.</summary>
    Moment Shown => Share < .5f ? was : now;

    Bones Goal => now.Chest is [{ Kind: "held" } thing] && (thing with { Picture = Holds ?? thing.Picture }).Grip is { } grip ? now with { NearArm = grip.Near, FarArm = grip.Far ?? new Bones().FarArm }
        : Meets is not null && Role.Of(Meets).Size / Role.Size is < 1 and var height ? now.Stooping(now.Stoop * (1 - height), height)
        : Face is not { } face ? now
        : now.IsAtMouth ? now with { NearArm = now.NearArm + (default, new(face.SeenMouth.X, Chin - face.Y(face.Mouth) - MouthHeight)) }
        : now with { NearArm = Follow(now.NearArm, face), FarArm = Follow(now.FarArm, face) };

    // Hands before the face are where it has turned.
    static Limb Follow(Limb arm, Face face) =>
        face.Turn > 0 && arm.End is { X: > -125 and < 125, Y: > 240 and < 390 } hand ? arm with { End = hand with { X = face.Seen(hand.X, Chin - hand.Y).X } } : arm;

    /// <summary>What its face shows: its own feeling, or the one that belongs to its deed.</summary>
    public Feeling Mien => Feels != Feeling.None ? Feels : smiles > 0 ? Feeling.Happy : Shown.Face;

    /// <summary>How far both eyes are moved within the head, at most 8; down is plus, and to the left minus, whichever way it looks.</summary>
    Vector2 Gaze => Looks ?? (FacesRight ? bones.Looks with { X = -bones.Looks.X } : bones.Looks);

    // How often it has bitten or drunk by now. The last drop stays in the glass.
    int taken;

    float Remains => Left ?? Math.Max(.08f, 1 - taken * .25f);

    /// <summary>How much is left of what it drinks, 0 to 1. Null is what it has drunk itself.</summary>
    public float? Left { get; set => Look(ref field, value); }

    void Begin()
    {
        taken = 0;
        (first, rounds) = (Chosen, Rounds);
        Forget();
        Turn(first, Glide);
    }

    // The last line that it heard.
    string heard = "";

    bool IsSeated => Pose is Pose.Sit or Pose.SitOnTheGround or Pose.Kneel;

    // Full hands, and whoever walks or is seen on a card, do everything in the plain way.
    Moment Chosen
    {
        get
        {
            var plain = Deeds.Of(Pose, Holds is not null);
            if (Deeds.IsBusy(Pose) && !IsSeated || isWalking || Holds is not null && Pose != Pose.Hold || (Node is null ? Pose != Pose.Stand : HasThings(plain))) return plain;
            // Who speaks and isn't told what to do speaks with the hands, too.
            var pose = !IsSeated && Pose != Pose.Stand ? Pose : speech is var (_, clip, _, _) ? Gestures.For(Wording.WordsOf(clip) ?? "") : Pose.Stand;
            var way = Gestures.Of(pose, Feels, Who, heard);
            return IsSeated ? plain with { NearArm = way.NearArm, FarArm = way.FarArm, Near = way.Near, Far = way.Far, Nod = way.Nod, InNearHand = way.InNearHand } : way;
        }
    }

    // Something of the stage's own is on it, or at a hand, and would stay behind.
    bool HasThings(Moment plain)
    {
        bool Touches(Node thing, Limb arm) => thing.Holds(thing.FromWorld(Node.FromHere(new Vector2(FacesRight ? -arm.End.X : arm.End.X, arm.End.Y) * Node.Height / Tall)));
        return Node.Children.Count > 0
            || Node.Parent?.Children.Any(thing => thing.Active && thing.Get<Picture>() is not null && thing.Height < Node.Height / 2 && (Touches(thing, plain.NearArm) || Touches(thing, plain.FarArm))) == true;
    }

    // Whoever isn't busy stands or sits in another way now.
    void Shift()
    {
        World.Touch();
        if (!Deeds.IsBusy(Pose) || IsSeated) Begin();
    }

    void Turn(Moment to, float seconds)
    {
        (from, was, now, glide, pace, left) = (bones, Shown, to, 0, seconds, Math.Max(seconds, to.Seconds));
        if (to.Takes) Take(to);
        World.Touch();
    }

    void Take(Moment to)
    {
        taken++;
        if (Pose == Pose.Drink && Glasses.In(Holds ?? to.InNearHand[0].Picture) is { } drink) drunk = Glasses.Moustache(drink);
    }

    void Change(float share)
    {
        glide = share;
        bones = share >= 1 ? Goal : Bones.Between(from, Goal, Share);
        World.Touch();
    }

    // Moments follow each other while it gets somewhere, while a line is spoken, and three times at least. Then it rests in the first one.
    void Act()
    {
        if (smiles > 0 && World.Time > smiles) Smile(0);
        if (first.Next is null || (left -= World.Tick) > 0) return;
        var ends = ReferenceEquals(now, first);
        isActing = !ends || isMoving || line is { IsPlaying: true } || rounds-- > 0;
        if (isActing) Turn(now.Next ?? first, Math.Min(Glide, (now.Next ?? first).Seconds));
    }

    /// <summary>Goes to one of its deed's moments now, and stays there for a while: so it keeps time with others.</summary>
    internal void Take(int number)
    {
        const float quickly = .15f, stays = 2;
        var moment = first;
        for (; number > 0 && moment.Next is not null; number--) moment = moment.Next;
        if (!ReferenceEquals(moment, now)) Turn(moment, quickly);
        left = stays;
    }

    // Who is busy goes on with it, all the more.
    void Smile(float seconds)
    {
        (smiles, rounds) = seconds > 0 ? (World.Time + seconds, Rounds) : (0, rounds);
        World.Touch();
    }
}
