namespace Kestova.Lessons;

/// <summary>Where an arm or a leg lies in a picture of somebody.</summary>
enum Layer
{
    /// <summary>Behind the body.</summary>
    Back,

    /// <summary>Before the body and behind the head; one leg behind the seat, and one before it.</summary>
    Mid,

    /// <summary>Both arms around what is at the chest: sleeves behind it, hands before it.</summary>
    Around,

    /// <summary>Before everything.</summary>
    Front,
}

/// <summary>What somebody does whose node moves.</summary>
enum Way
{
    /// <summary>Walks there.</summary>
    Walks,

    /// <summary>Walks backwards.</summary>
    Backs,

    /// <summary>Gets there by what it does: it runs, swims, rides.</summary>
    Goes,

    /// <summary>Neither steps nor turns round: it sits there, or lies.</summary>
    Stays,
}

/// <summary>One moment of what somebody does: beside the bones, all that doesn't glide but changes half-way.</summary>
sealed record Moment : Bones
{
    public Moment(Limb? nearArm = null, Limb? farArm = null, Limb? nearLeg = null, Limb? farLeg = null) =>
        (NearArm, FarArm, NearLeg, FarLeg) = (nearArm ?? NearArm, farArm ?? FarArm, nearLeg ?? NearLeg, farLeg ?? FarLeg);

    /// <summary>Until the next one comes.</summary>
    public float Seconds { get; init; }

    public Moment? Next { get; private init; }

    /// <summary>A picture of the deed shows this one, and not the first.</summary>
    public bool Tells { get; init; }

    public Moment Telling
    {
        get
        {
            for (var moment = this; moment is not null; moment = moment.Next)
                if (moment.Tells) return moment;
            return this;
        }
    }

    /// <summary>It has bitten off a piece, or drunk a sip.</summary>
    public bool Takes { get; init; }

    /// <summary>Its near hand is at the mouth, as high as that is.</summary>
    public bool IsAtMouth { get; init; }

    public Feeling Face { get; init; }
    public bool Speaks { get; init; }
    public Way Way { get; init; }

    /// <summary>How far it would stoop to somebody who isn't there at all. Half of it is for friends half as tall.</summary>
    public float Stoop { get; init; }

    public Layer Near { get; init; } = Layer.Front;
    public Layer Far { get; init; } = Layer.Back;
    public Layer Legs { get; init; } = Layer.Back;
    public bool HasTail { get; init; } = true;
    public bool HasShadow { get; init; } = true;

    /// <summary>How wide its shadow is.</summary>
    public float Covers { get; init; } = 160;

    /// <summary>No skirt, because the knees must be seen.</summary>
    public bool IsShort { get; init; }

    // What stands on the ground, from back to front …
    public Prop[] Behind { get; init; } = [];
    public Prop[] Seat { get; init; } = [];
    public Prop[] OverBody { get; init; } = [];
    public Prop[] InFront { get; init; } = [];

    /// <summary>The water that it is in: what is below isn't seen.</summary>
    public Prop[] Surface { get; init; } = [];

    // … what leans with the body, and what counts from a hand.
    public Prop[] Chest { get; init; } = [];
    public Prop[] BeforeFace { get; init; } = [];
    public Prop[] InNearHand { get; init; } = [];
    public Prop[] InFarHand { get; init; } = [];

    /// <summary>Is there something whose place another thing may take? Else it comes into the near hand.</summary>
    public bool HasOwn => new[] { Behind, Seat, OverBody, InFront, Chest, BeforeFace, InNearHand, InFarHand }.Any(props => props.Any(p => p.IsOwn));

    /// <summary>Another moment follows, that differs in this.</summary>
    public Moment Then(Func<Moment, Moment> change) => this with { Next = Next?.Then(change) ?? change(this) };
}
