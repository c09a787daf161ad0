using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>A small animal with a large head, on four soft paws. It stands at 0, 0 and looks along z, towards us; x is to its left.</summary>
abstract partial record Pet : Animal
{
    public Vector3 Hip { get; init; } = new(0, .6f, -.44f);
    public Vector3 Chest { get; init; } = new(0, .64f, .16f);
    public Vector3 HeadAt { get; init; } = new(0, 1.12f, .36f);

    /// <summary>Front left and right, then those behind.</summary>
    public Vector3[] Feet { get; init; } = [new(.17f, 0, .28f), new(-.17f, 0, .28f), new(.17f, 0, -.5f), new(-.17f, 0, -.5f)];

    public Vector3[] Tail { get; init; } = [new(0, .68f, -.66f), new(0, .82f, -.96f), new(0, 1.14f, -1.02f), new(0, 1.42f, -.9f)];

    protected abstract Vector3 Fur { get; }
    protected abstract Vector3 Belly { get; }
    protected virtual Vector3 Paws => Belly;
    protected virtual Vector3 Legs => Fur;

    /// <summary>How much thicker it is than a cat, and how much longer its neck.</summary>
    protected virtual float Stout => 1;
    protected virtual float Neck => 0;

    /// <summary>Those with arms in place of front legs: how far they reach.</summary>
    protected virtual float Arms => 0;

    protected virtual Vector3 Claws => Paws;

    public override Dough Form()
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
        var neck = (From: At(Chest), To: At(Vector3.Lerp(Chest, headAt, .7f)));
        dough.Limb(neck.From, .25f, neck.To, .22f - Neck * .05f, Fur, .1f);
        AddPattern(dough, neck.From, neck.To);
        dough.IsHand = true;
        for (var i = 0; i < 2; i++)
            if (Arms > 0) AddArm(Feet[i]);
            else AddLeg(i, Chest);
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
            if (isFolded) dough.Ball(At(root + new Vector3(.06f * side, .02f, .12f)), new(.17f, .29f, .29f), Legs, .06f, all);
            else
            {
                dough.Limb(At(root), .16f, At(foot + new Vector3(0, .11f, 0)), .115f, Legs, .08f);
                AddPattern(dough, At(root), At(foot));
            }
            dough.Ball(At(foot + new Vector3(0, .09f, .05f)), new(.135f, .1f, .17f), Paws, .05f, all);
            if (Claws != Paws) foreach (var x in new[] { -.075f, 0, .075f }) dough.Ball(At(foot + new Vector3(x, .06f, .2f)), new(.035f, .04f, .05f), Claws, .01f, all, .4f);
        }

        // They are too short to hang down.
        void AddArm(Vector3 toward)
        {
            var side = MathF.Sign(toward.X);
            var root = Chest + new Vector3(.2f * Stout * side, -.02f, .1f);
            var way = Vector3.Normalize(new Vector3(MathF.Max(.3f, MathF.Abs(toward.X)) * side, MathF.Max(toward.Y, root.Y - .12f), toward.Z + .1f) - root);
            var hand = root + way * Arms;
            dough.Limb(At(root), .1f, At(hand), .075f, Legs, .05f);
            foreach (var x in new[] { -.035f, .035f }) dough.Limb(At(hand + new Vector3(x, 0, 0)), .032f, At(hand + way * .1f + new Vector3(x * 1.3f, 0, 0)), .022f, Claws, .01f, .4f);
        }
    }

    protected virtual void AddTail(Dough dough, Vector3[] way) => dough.Hose(way, .085f, .075f, Fur, .08f, wrinkled: false);

    /// <param name="back">A place on its trunk: from 0 at its hip to 1, and so far up from its middle.</param>
    protected virtual void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned) { }

    /// <summary>Paints a leg or the neck, which has just been added.</summary>
    protected virtual void AddPattern(Dough dough, Vector3 from, Vector3 to) { }
}
