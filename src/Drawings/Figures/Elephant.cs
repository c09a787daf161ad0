using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>
/// A little elephant with large ears and short legs. She stands at 0, 0 and looks at us; x is to her left.
/// </summary>
sealed partial record Elephant
{
    public enum Eyes { Open, Glad, Closed, Worried }

    /// <summary>Where a foot stands, and how far its toes point up, in degrees.</summary>
    public readonly record struct Foot(float X, float Y, float Z, float Up = 0)
    {
        public Foot Other => this with { X = -X };
    }

    /// <summary>How she is turned on her feet: -90 looks to the left of the picture.</summary>
    public float Turn { get; init; } = -52;

    /// <summary>How far all of her is turned backwards, as in a jump.</summary>
    public float Rears { get; init; }

    public Vector3 Hip { get; init; } = new(0, .8f, -.38f);
    public Vector3 Chest { get; init; } = new(0, .86f, .1f);
    public Vector3 HeadAt { get; init; } = new(0, 1.32f, .44f);

    /// <summary>How her head is turned besides: to the right of the picture, down, and to one side.</summary>
    public Vector3 Head { get; init; } = new(16, 0, 0);

    /// <summary>0 is close to the head, 90 is wide open.</summary>
    public float Ears { get; init; } = 58;

    public float EarsUp { get; init; }

    /// <summary>Where her trunk goes, counted from the middle of her head.</summary>
    public Vector3[] Trunk { get; init; } = hanging;

    /// <summary>Front left and right, then those behind.</summary>
    public Foot[] Feet { get; init; } = [new(.3f, 0, .26f), new(-.3f, 0, .26f), new(.3f, 0, -.5f), new(-.3f, 0, -.5f)];

    public Vector3[] Tail { get; init; } = [new(0, .95f, -.8f), new(0, .95f, -1.02f), new(0, .74f, -1.1f), new(0, .58f, -1.22f)];
    public Eyes Looks { get; init; }
    public bool Laughs { get; init; }

    public static readonly Vector3[]
        hanging = [new(0, -.08f, .34f), new(0, -.2f, .6f), new(0, -.5f, .7f), new(0, -.78f, .74f), new(0, -.86f, .92f), new(0, -.74f, 1.03f)],
        raised = [new(0, -.08f, .34f), new(0, -.14f, .66f), new(0, .06f, .9f), new(0, .42f, .94f), new(0, .74f, .86f), new(0, .9f, .98f)],
        curled = [new(0, -.08f, .34f), new(0, -.2f, .62f), new(0, -.42f, .74f), new(0, -.5f, .98f), new(0, -.28f, 1.1f), new(0, -.12f, .98f)];

    static readonly Vector3
        skin = Dough.Colour(0xB3B8DC), dark = Dough.Colour(0x7573A6), hair = Dough.Colour(0x8F8EC2), pink = Dough.Colour(0xFFABC0), nail = Dough.Colour(0xF6EAF3), ink = Dough.Colour(0x2B1C2B), mouth = Dough.Colour(0xA82D57), tongue = Dough.Colour(0xFF7F9B);

    static Quaternion Turned(float y, float x = 0, float z = 0) => Quaternion.CreateFromYawPitchRoll(y * MathF.PI / 180, x * MathF.PI / 180, z * MathF.PI / 180);

    /// <summary>The parts of her that are full of mud: "trunk", "head", "ear", "back", "leg", "tail".</summary>
    public string[] Muddy { get; init; } = [];

    /// <summary>Shows only her trunk, to be laid over the same picture.</summary>
    public bool IsTrunk { get; init; }

    public Dough Form()
    {
        var dough = new Dough();
        // She is seen a little from above.
        var stands = Turned(0, 7) * Turned(Turn) * Turned(0, -Rears);
        var face = stands * Turned(Head.X, Head.Y, Head.Z);
        Vector3 At(Vector3 p) => Vector3.Transform(p - new Vector3(0, .8f, 0), stands) + new Vector3(0, .8f, 0);
        Vector3 OfHead(Vector3 p) => At(HeadAt) + Vector3.Transform(p, face);

        if (IsTrunk)
        {
            dough.Hose([.. Trunk.Select(OfHead)], .2f, .105f, skin);
            return dough;
        }
        dough.Limb(At(Hip), .5f, At(Chest), .44f, skin);
        dough.Ball(At((Hip + Chest) / 2 + new Vector3(0, -.05f, 0)), new(.53f, .5f, .55f), skin, .2f, stands);
        dough.Limb(At(Chest), .38f, At(Vector3.Lerp(Chest, HeadAt, .6f)), .34f, skin, .2f);
        // Down is where her belly is.
        var along = Vector3.Normalize(Chest - Hip);
        var down = new Vector3(0, -along.Z, along.Y);
        for (var i = 0; i < 4; i++)
        {
            var foot = Feet[i];
            var from = (i < 2 ? Chest + along * .06f : Hip) + down * .16f + new Vector3(.27f * MathF.Sign(foot.X), 0, 0);
            var tips = Turned(0, -foot.Up);
            Vector3 OnFoot(Vector3 p) => At(new Vector3(foot.X, foot.Y, foot.Z) + Vector3.Transform(p, tips));
            dough.Limb(At(from), .23f, OnFoot(new(0, .19f, 0)), .185f, skin, .1f);
            dough.Ball(OnFoot(new(0, .115f, .02f)), new(.225f, .12f, .235f), skin, .08f, stands * tips);
            if (foot.Up > 40) dough.Paint(OnFoot(new(0, -.02f, .02f)), new(.15f, .06f, .16f), pink, .4f, stands * tips);
            for (var toe = -1; toe <= 1; toe++)
                dough.Ball(OnFoot(new(toe * .115f, .09f, .225f - MathF.Abs(toe) * .035f)), new(.055f, .055f, .035f), nail, .012f, stands * tips, .3f);
        }
        dough.Hose([.. Tail.Select(At)], .06f, .035f, skin, .06f);
        dough.Ball(At(Tail[^1]), new(.075f, .12f, .075f), dark, .04f, stands);

        var cheeks = new List<int> { dough.Lumps };
        dough.Ball(OfHead(default), new(.52f, .49f, .47f), skin, .1f, face);
        foreach (var side in new[] { -1, 1 })
        {
            cheeks.Add(dough.Lumps);
            dough.Ball(OfHead(new(.22f * side, -.18f, .2f)), new(.28f, .25f, .26f), skin, .14f, face);
            // An ear hangs on the side of the head and opens like a door.
            var hinge = new Vector3(.38f * side, .1f, -.08f);
            var opens = Turned(side * (90 - Ears), 0, side * (EarsUp - 8));
            Vector3 OfEar(float x, float y, float z) => OfHead(Vector3.Transform(new(x * side, y, z), opens) + hinge);
            var ear = face * opens;
            dough.Ball(OfEar(.36f, -.04f, 0), new(.43f, .54f, .085f), skin, .05f, ear, slim: .3f);
            dough.Paint(OfEar(.39f, -.03f, .09f), new(.31f, .4f, .11f), pink, .35f, ear, slim: .3f);
        }
        dough.Hose([OfHead(new(0, .42f, .08f)), OfHead(new(-.02f, .54f, .07f)), OfHead(new(.04f, .61f, .12f)), OfHead(new(.14f, .6f, .17f))], .07f, .022f, hair, .1f);
        AddFace(dough, cheeks, OfHead, face);
        if (Trunk.Length > 0) dough.Hose([.. Trunk.Select(OfHead)], .2f, .105f, skin, .1f);
        if (Muddy.Length > 0) dough.Mud = new();
        foreach (var part in Muddy)
        {
            var (at, size) = part switch
            {
                "trunk" => (OfHead(Dough.Along(Trunk, .55f)), .17f),
                "head" => (OfHead(new(-.05f, .38f, .3f)), .15f),
                "ear" => (OfHead(Vector3.Transform(new(.42f, .1f, 0), Turned(90 - Ears)) + new Vector3(.38f, .1f, -.08f)), .24f),
                "back" => (At(Hip + new Vector3(.3f, .2f, -.14f)), .2f),
                "leg" => (At(new Vector3(Feet[0].X, Feet[0].Y + .42f, Feet[0].Z)), .17f),
                _ => (At(Tail[^1]), .11f),
            };
            dough.Mud!.Splash(dough, at, size, part.Length);
        }
        return dough;
    }

    void AddFace(Dough dough, IEnumerable<int> cheeks, Func<Vector3, Vector3> ofHead, Quaternion face)
    {
        // A place on her face, seen from the front.
        Vector3 Skin(float x, float y) => dough.Skin(ofHead(new(x, y, 1.2f)), ofHead(new(x, y, 0)));
        Vector3[] Line(params Vector2[] way) => [.. way.Select(p => Skin(p.X, p.Y))];
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var lump in cheeks) dough.Paint(Skin(.37f * side, -.1f), new(.11f, .08f, .1f), pink, .8f, face, on: lump);
            var (x, y) = (.25f * side, .08f);
            switch (Looks)
            {
                case Eyes.Open or Eyes.Worried:
                    dough.Ball(Skin(x, y), new(.066f, .098f, .035f), ink, 0, face, .9f);
                    dough.Ball(Skin(x - .02f, y + .04f) , new(.024f, .027f, .012f), Vector3.One, 0, face, .9f);
                    break;
                default:
                    var bow = Looks == Eyes.Glad ? .07f : -.06f;
                    dough.Hose(Line(new(x - .085f, y - bow / 2), new(x - .045f, y + bow * .4f), new(x, y + bow * .7f), new(x + .045f, y + bow * .4f), new(x + .085f, y - bow / 2)), .019f, .019f, ink);
                    break;
            }
            if (Looks == Eyes.Worried) dough.Hose(Line(new(x - .07f * side, y + .2f), new(x, y + .18f), new(x + .08f * side, y + .12f)), .02f, .02f, dark);
        }
        if (Laughs)
        {
            dough.Ball(Skin(0, -.3f), new(.23f, .15f, .05f), mouth, .02f, face);
            dough.Ball(Skin(0, -.38f), new(.13f, .07f, .04f), tongue, .02f, face);
        }
        else if (Looks == Eyes.Worried) dough.Hose(Line(new(-.3f, -.33f), new(-.2f, -.27f), new(0, -.25f), new(.2f, -.27f), new(.3f, -.33f)), .017f, .017f, ink);
        else dough.Hose(Line(new(-.36f, -.18f), new(-.28f, -.26f), new(0, -.32f), new(.28f, -.26f), new(.36f, -.18f)), .017f, .017f, ink);
    }
}
