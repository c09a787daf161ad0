/*
 * Builds an animal whose arms hang in a ring below its head. Form adds the arms, then the head,
 * then the two hands. Derived records give the skin, the number of arms and the head, and may
 * replace the hands. Turn moves all of it, Head only what AddHead places.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Somebody whose arms grow out of the head.</summary>
abstract partial record ManyArmed : SeaAnimal
{
    /// <summary>How far its arms are spread, and how far their tips are lifted.</summary>
    public float Spread { get; init; } = .5f;
    public float Lift { get; init; } = .2f;

    /// <summary>Where the water drifts them.</summary>
    public Vector3 Drift { get; init; }

    protected abstract Vector3 Skin { get; }
    protected abstract int Arms { get; }
    protected virtual (float Root, float Tip) Thick => (.12f, .055f);

    public override Dough Form()
    {
        var dough = new Dough();
        var all = Turned(Turn);
        Vector3 At(Vector3 p) => Vector3.Transform(p, all);
        for (var i = 0; i < Arms; i++)
        {
            // None hangs before the face.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Arms);
            // Between .7 and 1, so the arms differ in length but stay the same in every picture.
            var far = .85f + .15f * MathF.Sin(i * 2.4f);
            // The drift counts 0 at the root and 1 at the tip, so the water bends an arm without
            // tearing it off.
            Vector3 Out(float wide, float down, float drifts) => At(new Vector3(sin * wide, -down, cos * wide * .8f) + Drift * drifts);
            // With Spread .5 and Lift .2 the tip lies .785 out and .85 * far down.
            dough.Hose([Out(.26f, .25f, 0), Out(.32f + .2f * Spread, .58f, .3f), Out(.34f + .5f * Spread, .85f * far, .7f), Out(.36f + .85f * Spread, (1.05f - Lift) * far, 1)], Thick.Root, Thick.Tip, Skin, .05f, wrinkled: false, pieces: 6);
        }

        // The head's own turn works first, then that of the whole animal. The other order would
        // tilt the head about axes that don't turn with the body.
        var face = all * Turned(Head);
        AddHead(dough, p => Vector3.Transform(p, face), face);

        dough.IsHand = true;
        foreach (var (side, reach) in new[] { (1, Left), (-1, Right) })
        {
            var from = new Vector3(.3f * side, -.28f, .12f);
            // The bend sags by .14, and more if the hand is lowered: reach.Y of -1 gives -.54, but
            // .7 still gives -.14.
            var bend = from + new Vector3(reach.X * .6f, MathF.Min(0, reach.Y) * .4f - .14f, reach.Z * .5f);
            AddHand(dough, [At(from), At(bend), At(from + reach * .85f), At(from + reach)]);
        }
        return dough;
    }

    protected abstract void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned);

    protected virtual void AddHand(Dough dough, Vector3[] way) => dough.Hose(way, .13f, .075f, Skin, .05f, wrinkled: false, pieces: 8);
}
