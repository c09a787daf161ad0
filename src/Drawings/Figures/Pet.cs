using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>A small animal with a large head, on four soft paws. It stands at 0, 0 and looks along z, towards us; x is to its left.</summary>
abstract partial record Pet
{
    /// <summary>How it is turned on its feet: -90 looks to the left of the picture.</summary>
    public float Turn { get; init; } = -56;

    public Vector3 Hip { get; init; } = new(0, .6f, -.44f);
    public Vector3 Chest { get; init; } = new(0, .64f, .16f);
    public Vector3 HeadAt { get; init; } = new(0, 1.12f, .36f);

    /// <summary>How its head is turned besides: to the right of the picture, down, and to one side.</summary>
    public Vector3 Head { get; init; } = new(26, 0, 0);

    /// <summary>Front left and right, then those behind.</summary>
    public Vector3[] Feet { get; init; } = [new(.17f, 0, .28f), new(-.17f, 0, .28f), new(.17f, 0, -.5f), new(-.17f, 0, -.5f)];

    public Vector3[] Tail { get; init; } = [new(0, .68f, -.66f), new(0, .82f, -.96f), new(0, 1.14f, -1.02f), new(0, 1.42f, -.9f)];

    public Eyes Looks { get; init; }
    public Mouth Says { get; init; }

    protected abstract Vector3 Fur { get; }
    protected abstract Vector3 Belly { get; }
    protected virtual Vector3 Paws => Belly;

    /// <summary>How much thicker it is than a cat, and how much longer its neck.</summary>
    protected virtual float Stout => 1;
    protected virtual float Neck => 0;

    protected static Quaternion Turned(float y, float x = 0, float z = 0) => Quaternion.CreateFromYawPitchRoll(y * MathF.PI / 180, x * MathF.PI / 180, z * MathF.PI / 180);

    public Dough Form()
    {
        var dough = new Dough();
        // It is seen a little from above.
        var all = Turned(0, 8) * Turned(Turn);
        Vector3 At(Vector3 p) => Vector3.Transform(p, all);

        // Nothing hangs into the ground.
        AddTail(dough, [.. Tail.Select(At).Select(p => p with { Y = MathF.Max(p.Y, .08f) })]);
        for (var i = 2; i < 4; i++) AddLeg(i, Hip);
        var trunk = dough.Lumps;
        dough.Limb(At(Hip), .31f * Stout, At(Chest), .28f * Stout, Fur, .08f);
        var along = Vector3.Normalize(Chest - Hip);
        var under = new Vector3(0, -along.Z, along.Y);
        AddCoat(dough, trunk, (share, up) => At(Vector3.Lerp(Hip, Chest, share) - under * up), all);
        dough.Limb(At(Chest + under * .06f + along * .05f), .25f * Stout, At(Vector3.Lerp(Chest, Hip, .55f) + under * .1f), .23f * Stout, Belly, .07f);
        var headAt = HeadAt + Vector3.Normalize(HeadAt - Chest) * Neck;
        dough.Limb(At(Chest), .25f, At(Vector3.Lerp(Chest, headAt, .7f)), .22f, Fur, .1f);
        dough.IsHand = true;
        for (var i = 0; i < 2; i++) AddLeg(i, Chest);
        dough.IsHand = false;

        var face = all * Turned(Head.X, Head.Y, Head.Z);
        AddHead(dough, p => At(headAt) + Vector3.Transform(p, face), face);
        return dough;

        void AddLeg(int i, Vector3 from)
        {
            var foot = Feet[i];
            var side = MathF.Sign(foot.X);
            var root = from + new Vector3(.17f * side, -.08f, 0);
            // Who sits has the legs folded at its sides.
            var isFolded = i > 1 && Hip.Y < .45f;
            if (isFolded) dough.Ball(At(root + new Vector3(.06f * side, .02f, .12f)), new(.17f, .29f, .29f), Fur, .06f, all);
            else dough.Limb(At(root), .16f, At(foot + new Vector3(0, .11f, 0)), .115f, Fur, .08f);
            dough.Ball(At(foot + new Vector3(0, .09f, .05f)), new(.135f, .1f, .17f), Paws, .05f, all);
        }
    }

    protected virtual void AddTail(Dough dough, Vector3[] way) => dough.Hose(way, .085f, .075f, Fur, .08f, wrinkled: false);

    /// <param name="back">A place on its trunk: from 0 at its hip to 1, and so far up from its middle.</param>
    protected virtual void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned) { }

    protected abstract void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned);

    const int Side = 448;
    const float Seen = 2.75f, Ground = .93f;

    /// <summary>All that they do, as the names of their pictures go on: "cat sits".</summary>
    public static IEnumerable<(string Name, Func<SKBitmap> Bake)> Pictures =>
        new (string Name, Pet Pet)[]
        {
            ("cat", new Cat()), ("black cat", new BlackCat()), ("white cat", new WhiteCat()), ("dog", new Dog()), ("white dog", new WhiteDog()), ("rabbit", new Rabbit()), ("mouse", new Mouse()),
            ("cow", new Cow()), ("brown cow", new BrownCow()), ("horse", new Horse()), ("gray horse", new GrayHorse()), ("pig", new Pig()), ("sheep", new Sheep()), ("goat", new Goat()), ("donkey", new Donkey()),
            ("lion", new Lion()), ("tiger", new Tiger()),
        }
            .SelectMany(pet => Poses(pet.Pet).Select(pose => ($"{pet.Name} {pose.Key}", new Func<SKBitmap>(() => Oven.Bake(pose.Value.Form(), Side, Seen, new(0, (Ground - .5f) * Seen))))));
}
