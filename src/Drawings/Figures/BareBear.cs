/*
 * Forms the bear standing on two legs, with limbs set by points for elbows, hands, knees and feet.
 * Deeds derives each pose from one resting bear and yields functions, so nothing is formed until a
 * picture is asked for. Form builds the body from the tail up, borrows the head from Bear, and
 * last of all adds a mosquito bite if there is one. The itchy pictures reuse poses of the whole
 * bear with a bite and a closer view.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Bear without his clothes, on two legs: one sees his neck, his elbows and his back.</summary>
sealed record BareBear : Bear
{
    /// <summary>Elbow and hand of the arm at the left of the picture, then of the other one.</summary>
    public Vector3[] Hands { get; init; } = [new(-.64f, 1.24f, -.02f), new(-.6f, .92f, .16f), new(.64f, 1.24f, -.02f), new(.6f, .92f, .16f)];

    /// <summary>Knee and foot, in the same order.</summary>
    public Vector3[] Steps { get; init; } = [new(-.25f, .4f, .04f), new(-.27f, .1f, .02f), new(.25f, .4f, .04f), new(.27f, .1f, .02f)];

    static readonly Vector3 tummy = Dough.Colour(0xE9BE94), red = Dough.Colour(0xF0303E), sore = Dough.Colour(0xFF8E86);

    /// <summary>Where a mosquito was, on the skin that is seen there.</summary>
    public Vector2? Bite { get; init; }

    const float Seen = 3;

    public static IEnumerable<(string Name, Func<Cake> Form)> Deeds
    {
        get
        {
            var bear = new BareBear { Turn = 0, Head = new(-12, -8, 0), HeadAt = new(0, 2.22f, .06f) };
            // Each of these is one arm, elbow before hand. Two are joined to fill Hands, the arm
            // with negative x first, as Form reads them by position.
            Vector3[] raised = [new(-.86f, 1.5f, .06f), new(-.98f, 2, .16f)], onHip = [new(.94f, 1.18f, -.06f), new(.6f, .9f, .36f)], wide = [new(.8f, 1.6f, 0), new(1.06f, 2, .1f)];
            var (waves, behind, looksUp) = (bear with { Hands = [.. raised, .. onHip] }, bear with { Turn = 180, Head = default }, bear with { Head = new(-10, -38, 0), HeadAt = new(0, 2.26f, -.02f) });
            var laughs = bear with { Head = new(8, -14, 8), Looks = Eyes.Glad, Says = Mouth.Laughs, Hands = [new(-.8f, 1.2f, .1f), new(-.4f, 1.04f, .5f), new(.8f, 1.2f, .1f), new(.4f, 1.04f, .5f)] };
            var kicks = bear with { Looks = Eyes.Glad, Says = Mouth.Laughs, Hands = [.. raised, .. wide], Steps = [new(-.25f, .4f, .04f), new(-.27f, .1f, .02f), new(.62f, .84f, .24f), new(.84f, .46f, .26f)] };
            (string Deed, BareBear Bear)[] deeds =
            [
                ("stands", bear), ("stands talking", bear with { Says = Mouth.Laughs }), ("stands blinking", bear with { Looks = Eyes.Closed }),
                ("walks 1", bear with { Steps = [new(-.25f, .5f, .26f), new(-.26f, .3f, .3f), new(.25f, .4f, .04f), new(.27f, .1f, .02f)] }),
                ("walks 3", bear with { Steps = [new(-.25f, .4f, .04f), new(-.27f, .1f, .02f), new(.25f, .5f, .26f), new(.26f, .3f, .3f)] }),
                ("waves", waves with { Says = Mouth.Laughs }), ("behind", behind with { Hands = [.. raised, .. onHip] }), ("laughs", laughs), ("kicks", kicks), ("looks up", looksUp),
                ("itches", bear with { Head = new(-20, 0, 14), Looks = Eyes.Worried, Says = Mouth.Gasps, Hands = [new(-.8f, 1.72f, -.1f), new(-.4f, 1.94f, -.4f), new(.84f, 1.2f, -.2f), new(.36f, 1.3f, -.5f)] }),
            ];
            // The height given to Cake is 3 * .45 = 1.35, about the middle of his body.
            foreach (var (deed, does) in deeds) yield return ($"bare bear {deed}", () => new Cake(does.Form(), 704, Seen, new(0, Seen * .45f)));
            // Each of these shows one part of him from close by.
            foreach (var (part, does, at, seen, bite) in new (string, BareBear, Vector2, float, Vector2)[]
            {
                ("arm", waves, new(-.62f, 1.66f), 1.3f, new(-.94f, 1.76f)),
                ("elbow", waves, new(.66f, 1.18f), 1.15f, new(.92f, 1.18f)),
                ("leg", bear with { Hands = kicks.Hands }, new(-.24f, .42f), .86f, new(-.25f, .42f)),
                ("neck", looksUp, new(0, 1.86f), 1.25f, new(0, 1.72f)),
                ("tummy", laughs, new(0, 1.14f), 1.4f, new(0, 1.28f)),
                ("back", behind, new(0, 1.34f), 1.7f, new(0, 1.42f)),
            })
                yield return ($"itchy {part}", () => new Cake((does with { Bite = bite }).Form(), 448, seen, at));
        }
    }

    public override Dough Form()
    {
        var dough = new Dough();
        // The right factor acts first: he is turned, then tipped by 4 degrees towards us,
        // whichever way he faces. A point 2 above the ground comes about .14 nearer.
        var all = Turned(0, 4) * Turned(Turn);
        Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), all);
        Vector3 To(Vector3 p) => Vector3.Transform(p, all);

        dough.Ball(At(0, .88f, -.46f), new(.13f), Fur, .05f);
        for (var i = 0; i < 2; i++)
        {
            // Side is -1, then 1, matching the order of Steps and Hands. Entries 0 and 1 belong to
            // the first side, 2 and 3 to the second, so both arrays need four entries.
            var side = i * 2 - 1;
            var (knee, foot) = (Steps[2 * i], Steps[2 * i + 1]);
            dough.Limb(At(.22f * side, .84f, 0), .24f, To(knee), .19f, Fur, .06f);
            dough.Limb(To(knee), .19f, To(foot + new Vector3(0, .08f, 0)), .17f, Fur, .06f);
            dough.Ball(To(foot + new Vector3(.02f * side, 0, .12f)), new(.2f, .12f, .28f), Fur, .06f, all);
        }
        dough.Ball(At(0, 1.12f, 0), new(.57f, .47f, .47f), Fur, .1f, all);
        dough.Paint(At(0, 1.12f, .46f), new(.43f, .4f, .3f), tummy, .25f, all);
        dough.Ball(At(0, 1.44f, 0), new(.44f, .3f, .34f), Fur, .2f, all);
        dough.Limb(At(0, 1.52f, 0), .23f, At(0, 1.97f, .02f), .21f, Fur, .1f);
        for (var i = 0; i < 2; i++)
        {
            var (elbow, hand) = (Hands[2 * i], Hands[2 * i + 1]);
            dough.Limb(At(.34f * (i * 2 - 1), 1.52f, 0), .16f, To(elbow), .145f, Fur, .07f);
            dough.Limb(To(elbow), .145f, To(hand), .135f, Fur, .03f);
            // The paw follows the line of the forearm. Elbow and hand must not be the same point,
            // as a vector of length zero has no direction to normalize.
            AddPaw(dough, hand, Vector3.Normalize(hand - elbow), To);
        }
        // The head's own turn acts before that of the body. Only HeadAt goes through To; points of
        // the head are turned by face and then added to it, so the head pivots about HeadAt.
        var face = all * Turned(Head.X, Head.Y, Head.Z);
        AddHead(dough, p => To(HeadAt) + Vector3.Transform(p, face), face);
        if (Bite is not { } bite) return dough;
        // Bite is in x and y of the picture, after all turning, so it does not go through At: on
        // the back, seen at Turn 180, x is not mirrored. The search runs from z 3 straight back to
        // z 0 and has to follow all parts of the body, head included.
        var skin = dough.Skin(new(bite, 3), new(bite, 0));
        // Each call paints one lump, and the spot may lie where several meet, so all are painted.
        // The red bump comes afterwards and so keeps its own colour.
        for (var lump = 0; lump < dough.Lumps; lump++) dough.Paint(skin, new(.14f), sore, .6f, Quaternion.Identity, on: lump);
        dough.Ball(skin, new(.07f, .07f, .05f), red, .03f, gloss: .8f);
        return dough;
    }

    void AddPaw(Dough dough, Vector3 wrist, Vector3 way, Func<Vector3, Vector3> to)
    {
        // Across is square to the arm and flat to the picture, so the fingers spread sideways as
        // we see them: for an arm hanging straight down it is (-1, 0, 0). An arm pointing exactly
        // along z would give no such direction.
        var across = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
        dough.Ball(to(wrist + way * .09f), new(.155f), Fur, .04f);
        // The middle finger reaches .23 past the wrist, the outer ones .23 - .095 * .4 = .192,
        // which rounds off the paw.
        foreach (var finger in new[] { -.095f, 0, .095f }) dough.Ball(to(wrist + way * (.23f - MathF.Abs(finger) * .4f) + across * finger), new(.065f), Fur, .03f);
    }
}
