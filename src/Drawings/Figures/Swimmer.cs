using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Somebody with a large head, a back that bends, two fins in place of arms and a tail.</summary>
abstract partial record Swimmer : SeaAnimal
{
    /// <summary>From its head to its tail.</summary>
    public Vector3[] Back { get; init; } = [];

    /// <summary>How far its tail is bent under its belly whatever it does, and how long it is.</summary>
    protected virtual float Curled => 0;
    protected virtual float Long => 1;

    protected abstract Vector3 Skin { get; }
    protected abstract Vector3 Belly { get; }

    /// <summary>How thick it is behind its head, in its middle, and before its tail.</summary>
    protected abstract (float Neck, float Middle, float End) Thick { get; }

    /// <summary>The colour of each piece of its back.</summary>
    protected virtual Vector3 Ring(int piece) => Skin;

    public override Dough Form()
    {
        var dough = new Dough();
        var all = Turned(Turn);
        var inner = Vector3.Normalize(Vector3.Cross(Back[^1] - Back[0], Vector3.UnitX)) * Curled;
        Vector3[] way = [.. Back.Select((p, i) => p * Long + inner * i * (i - 1.4f) * .2f)];
        Vector3 At(Vector3 p) => Vector3.Transform(p, all);

        const int pieces = 7;
        for (var i = 0; i < pieces; i++)
        {
            var (from, to) = (Spine(i), Spine(i + 1));
            dough.Limb(At(from.At), from.Thick, At(to.At), to.Thick, Ring(i), Curled * .03f);
        }
        for (var i = 0; i < pieces - 1; i++)
        {
            var (from, to) = (Spine(i), Spine(i + 1));
            dough.Limb(At(from.At + from.Under * from.Thick * .22f), from.Thick * .9f, At(to.At + to.Under * to.Thick * .22f), to.Thick * .9f, Belly, .06f);
        }
        AddBack(dough, share =>
        {
            var (at, under, thick) = Spine(share * pieces);
            return (At(at - under * thick * .8f), Vector3.Transform(-under, all), Way(share));
        });
        AddTail(dough, At(way[^1]), Way(1));

        var face = all * Turned(Head);
        AddHead(dough, p => Vector3.Transform(p, face), face);

        dough.IsHand = true;
        var shoulders = Dough.Along(way, .24f);
        foreach (var (side, reach) in new[] { (1, Left), (-1, Right) })
        {
            var from = shoulders + new Vector3(side * Thick.Neck * .78f, 0, 0);
            AddHand(dough, At(from), At(from + reach * MathF.Max(Thick.Neck, Thick.Middle) * 2), side);
        }
        return dough;

        Vector3 Way(float share) => Vector3.Normalize(At(Dough.Along(way, share)) - At(Dough.Along(way, share - .08f)));

        // Under is where its belly is.
        (Vector3 At, Vector3 Under, float Thick) Spine(float piece)
        {
            var share = piece / pieces;
            var along = Dough.Along(way, MathF.Min(1, share + .05f)) - Dough.Along(way, MathF.Max(0, share - .05f));
            var (neck, middle, end) = Thick;
            return (Dough.Along(way, share), Vector3.Normalize(Vector3.Cross(along, Vector3.UnitX)), share < .4f ? neck + (middle - neck) * share / .4f : middle + (end - middle) * (share - .4f) / .6f);
        }
    }

    protected abstract void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned);

    protected virtual void AddBack(Dough dough, Func<float, (Vector3 At, Vector3 Up, Vector3 Way)> back) { }

    /// <summary>It turns its tail so that we see it.</summary>
    protected virtual void AddTail(Dough dough, Vector3 end, Vector3 way)
    {
        var aside = Vector3.Normalize(Vector3.Cross(way, new(.2f, .1f, 1)));
        foreach (var side in new[] { -1, 1 }) dough.Fin(end - way * .08f, end + way * .3f + aside * side * .46f, .17f, Vector3.Cross(way, aside), .06f, Skin, .1f);
    }

    protected virtual void AddHand(Dough dough, Vector3 from, Vector3 to, int side) =>
        dough.Fin(from, to, .2f, new Vector3(.25f * side, .3f, 1), .08f, Skin, .08f);
}

static class Fins
{
    /// <summary>A flat fin with a round tip.</summary>
    /// <param name="flat">Where its broad side looks.</param>
    public static void Fin(this Dough dough, Vector3 root, Vector3 tip, float wide, Vector3 flat, float thick, Vector3 colour, float melts)
    {
        dough.Ball((root + tip) / 2, new(wide, (tip - root).Length() / 2 + .04f, thick), colour, melts, Upright(root - tip, flat), slim: .35f);
    }

    /// <summary>Turns what stands along y and looks along z.</summary>
    public static Quaternion Upright(Vector3 up, Vector3 front)
    {
        up = Vector3.Normalize(up);
        var across = Vector3.Normalize(Vector3.Cross(up, front));
        front = Vector3.Cross(across, up);
        return Quaternion.CreateFromRotationMatrix(new(across.X, across.Y, across.Z, 0, up.X, up.Y, up.Z, 0, front.X, front.Y, front.Z, 0, 0, 0, 0, 1));
    }
}
