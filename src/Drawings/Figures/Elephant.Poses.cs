/*
 * Lists the elephant's pictures and the poses they show. A few poses are fields of their own, and
 * the dictionary makes the others by changing these or from a new elephant. Pictures turns them
 * into names with functions; no elephant is shaped until such a function runs, which calls Form
 * and hands the dough to a Cake. Whatever goes through Picture shares one size, distance and
 * middle, so mud or a trunk can be laid over the picture of the same pose.
 */
using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

sealed partial record Elephant
{
    /// <summary>
    /// Form chooses the place of the mud by these names. A name that its switch does not list goes
    /// to the tail, and "tail" itself gets there that way.
    /// </summary>
    static readonly string[] everywhere = ["trunk", "head", "ear", "back", "leg", "tail"];

    // From the side, so that all that can be washed is seen.
    static readonly Elephant stands = new()
    {
        Turn = -68, Head = new(30, 2, 0), Ears = 50, Hip = new(0, .82f, -.55f), HeadAt = new(0, 1.32f, .52f),
        Feet = [new(.3f, 0, .26f), new(-.3f, 0, .26f), new(.3f, 0, -.68f), new(-.3f, 0, -.68f)],
        Tail = [new(0, .95f, -.98f), new(0, 1, -1.2f), new(0, .8f, -1.3f), new(0, .56f, -1.42f)],
    };

    /// <summary>
    /// Up is over 40 for both, so Form paints them pink underneath. They come before sits because
    /// static fields in a file are filled from top to bottom; if they came after it, sits would get
    /// feet of zeros.
    /// </summary>
    static readonly Foot hand = new(.5f, .62f, .42f, 70), sole = new(.42f, .1f, .62f, 80);

    static readonly Elephant sits = new()
    {
        Turn = -18, Hip = new(0, .5f, -.12f), Chest = new(0, .86f, -.04f), HeadAt = new(0, 1.42f, .12f), Head = default, Ears = 75,
        Feet = [hand, hand.Other, sole, sole.Other],
        Tail = [new(0, .3f, -.5f), new(.2f, .15f, -.7f), new(.5f, .1f, -.75f), new(.75f, .1f, -.7f)],
    };

    /// <summary>
    /// Her feet are tipped by exactly 40, and Form paints only those above 40, so no pink is seen
    /// under them.
    /// </summary>
    static readonly Elephant jumps = new()
    {
        Turn = -48, Rears = 18, Ears = 80, EarsUp = 22, Looks = Eyes.Glad, Laughs = true, Trunk = raised,
        Feet = [new(.36f, .3f, .62f, 40), new(-.36f, .3f, .62f, 40), new(.36f, .2f, -.8f, -40), new(-.36f, .2f, -.8f, -40)],
    };

    /// <summary>
    /// Her body points away from us at -100 and her head turns back by 80, so her face is only
    /// about 20 degrees from looking straight at us.
    /// </summary>
    static readonly Elephant looksBack = new() { Turn = -100, Head = new(80, -4, 0), HeadAt = new(-.1f, 1.36f, .42f), Ears = 70, Trunk = curled };

    /// <summary>All that she does, as the names of her pictures go on: "elephant sits".</summary>
    static readonly Dictionary<string, Elephant> poses = new()
    {
        ["stands"] = stands,
        ["smiles"] = stands with { Looks = Eyes.Glad },
        ["worries"] = stands with { Looks = Eyes.Worried, Ears = 46 },
        ["walks"] = new() { Turn = -62, Head = new(18, 0, 4), Feet = [new(.3f, .14f, .55f, 20), new(-.3f, 0, .02f), new(.3f, 0, -.28f), new(-.3f, .1f, -.78f, -25)] },
        ["faces us"] = new() { Turn = 0, Head = default, Ears = 80, Trunk = curled },
        ["points"] = new() { Turn = -52, Trunk = [new(0, -.08f, .34f), new(0, -.16f, .66f), new(0, -.1f, .92f), new(0, 0, 1.15f), new(0, .12f, 1.3f)] },
        ["sprays"] = new() { Turn = -60, Head = new(14, -8, 0), Looks = Eyes.Glad, Trunk = raised },
        ["drinks"] = new() { Turn = -68, Head = new(20, 34, 0), HeadAt = new(0, 1.02f, .62f), Ears = 50, EarsUp = -24, Trunk = [new(0, -.08f, .34f), new(0, -.1f, .66f), new(0, -.3f, .86f), new(0, -.5f, .9f)] },
        ["jumps"] = jumps,
        ["sits"] = sits,
        ["waves"] = sits with { Turn = -14, Looks = Eyes.Glad, Laughs = true, Trunk = curled, Feet = [hand, new(-.95f, 1.3f, .2f, 60), sole, sole.Other] },
        ["laughs"] = sits with
        {
            Turn = 14, Head = new(0, -14, 8), Looks = Eyes.Glad, Laughs = true,
            Trunk = [new(0, -.08f, .34f), new(.04f, -.2f, .66f), new(.3f, -.2f, .88f), new(.58f, .05f, .88f), new(.6f, .38f, .8f), new(.74f, .58f, .78f)],
        },
        ["hugs"] = sits with
        {
            Turn = -30, Head = new(0, 6, -10), Looks = Eyes.Closed, Feet = [new(.34f, .66f, .6f, 30), new(-.34f, .66f, .6f, 30), sole, sole.Other],
            Trunk = [new(0, -.08f, .34f), new(0, -.2f, .6f), new(.1f, -.42f, .74f), new(.36f, -.5f, .66f), new(.5f, -.36f, .6f)],
        },
        ["sleeps"] = new()
        {
            Turn = -50, Hip = new(0, .42f, -.4f), Chest = new(0, .42f, .1f), HeadAt = new(0, .52f, .62f), Head = new(20, 6, 6), Looks = Eyes.Closed, Ears = 40,
            Feet = [new(.4f, 0, .4f), new(-.4f, 0, .4f), new(.5f, 0, -.3f), new(-.5f, 0, -.3f)],
            Trunk = [new(0, -.08f, .34f), new(0, -.25f, .6f), new(.1f, -.38f, .85f), new(.4f, -.4f, .95f), new(.62f, -.4f, .8f)],
            Tail = [new(0, .6f, -.85f), new(0, .5f, -1.05f), new(0, .25f, -1.1f), new(0, .12f, -1.2f)],
        },
        ["looks back"] = looksBack,
    };

    /// <summary>
    /// Each must be a key of poses, or the lookup in Pictures throws.
    /// </summary>
    static readonly string[] muddy = ["stands", "worries", "sits", "laughs", "jumps", "looks back"];

    const int Side = 720;

    // All that she does is seen from the same distance, and her feet stand at the same height.
    const float Seen = 2.9f;

    static readonly Vector2 middle = new(0, 1.15f);

    /// <summary>Her pictures: "elephant sits", "muddy elephant sits", and the mud on each part of her while she stands: "mud on ear".</summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        .. poses.Select(pose => Picture($"elephant {pose.Key}", pose.Value)),
        .. muddy.Select(pose => Picture($"muddy elephant {pose}", poses[pose] with { Muddy = everywhere })),
        .. everywhere.Select(part => Picture($"mud on {part}", stands with { Muddy = [part] }, onlyMud: true)),
        Picture("mud on tail behind", looksBack with { Muddy = ["tail"] }, onlyMud: true),
        Picture("trunk that sprays", poses["sprays"] with { IsTrunk = true }),
        // In place of the emoji, and without what she lends to others.
        ("🐘", () => Alone(stands)),
        ("elephant without trunk", () => Alone(stands with { Trunk = [] })),
    ];

    /// <summary>
    /// Has a frame of its own, so these do not lie over the pictures made by Picture. An empty
    /// trunk is allowed: Form then leaves it out.
    /// </summary>
    static Cake Alone(Elephant elephant) => new Cake(elephant.Form(), 512, 2.84f, new(.07f, 1.22f));

    /// <summary>
    /// The elephant is formed anew at each call of the function. With onlyMud she is still formed
    /// whole, since Form is not told of it; only Cake gets the flag.
    /// </summary>
    static (string, Func<Cake>) Picture(string name, Elephant elephant, bool onlyMud = false) =>
        (name, () => new Cake(elephant.Form(), Side, Seen, middle, onlyMud));
}
