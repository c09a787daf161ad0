/*
 * Derives the named poses of a pet from the one it is given. Poses copies that pet with other
 * joints, eyes and mouth: first sitting and lying, on which others build, then the whole table,
 * then the talking, blinking and walking ones. Pet.Form models whichever copy it is called on.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

abstract partial record Pet
{
    /// <summary>
    /// Gives 21 poses: eleven from the table, four talking, two blinking and four walking. A copy
    /// made by "with" keeps the pet's own type, so its colours and head stay, and it shares the
    /// arrays that are not replaced.
    /// </summary>
    public static Dictionary<string, Animal> Poses(Pet pet)
    {
        // A hip lower than .45 makes Pet.Form fold the hind legs. It is .32 here and .3 when
        // lying, so both are folded.
        var sits = pet with
        {
            Turn = -24, Hip = new(0, .32f, -.16f), Chest = new(0, .7f, .08f), HeadAt = new(0, 1.24f, .16f), Head = new(8, 0, 0),
            Feet = [new(.14f, 0, .3f), new(-.14f, 0, .3f), new(.36f, 0, .26f), new(-.36f, 0, .26f)],
            Tail = [new(0, .16f, -.42f), new(.3f, .1f, -.56f), new(.66f, .12f, -.44f), new(.94f, .34f, -.3f)],
        };
        var lies = pet with
        {
            Turn = -62, Hip = new(0, .3f, -.46f), Chest = new(0, .3f, .12f), HeadAt = new(0, .62f, .4f), Head = new(34, 4, 0),
            Feet = [new(.2f, 0, .6f), new(-.2f, 0, .56f), new(.3f, 0, -.1f), new(-.3f, 0, -.1f)],
            Tail = [new(0, .2f, -.74f), new(.2f, .1f, -1), new(.56f, .1f, -.9f), new(.74f, .1f, -.62f)],
        };
        Dictionary<string, Animal> poses = new()
        {
            ["stands"] = pet,
            ["sits"] = sits,
            ["laughs"] = sits with { Turn = 14, Head = new(-6, -12, 10), Looks = Eyes.Glad, Says = Mouth.Laughs },
            ["waves"] = sits with { Feet = [new(.14f, 0, .3f), new(-.56f, .98f, .3f), new(.36f, 0, .26f), new(-.36f, 0, .26f)], Looks = Eyes.Glad, Says = Mouth.Laughs },
            ["holds"] = sits with { Turn = -14, Feet = [new(.18f, .56f, .56f), new(-.18f, .56f, .56f), new(.36f, 0, .26f), new(-.36f, 0, .26f)] },
            ["gasps"] = sits with
            {
                Turn = 22, Head = new(-18, -4, 0), Looks = Eyes.Worried, Says = Mouth.Gasps, Feet = [new(.42f, .74f, .34f), new(-.42f, .74f, .34f), new(.36f, 0, .26f), new(-.36f, 0, .26f)],
                Tail = [new(0, .2f, -.42f), new(.3f, .3f, -.6f), new(.62f, .66f, -.5f), new(.66f, 1.1f, -.4f)],
            },
            ["jumps"] = pet with
            {
                Hip = new(0, .78f, -.4f), Chest = new(0, 1.04f, .16f), HeadAt = new(0, 1.5f, .4f), Head = new(26, -8, 0), Looks = Eyes.Glad, Says = Mouth.Laughs,
                Feet = [new(.2f, .94f, .78f), new(-.2f, 1.06f, .74f), new(.2f, .26f, -.78f), new(-.2f, .34f, -.86f)],
                Tail = [new(0, .84f, -.64f), new(0, .86f, -.96f), new(0, 1.08f, -1.16f), new(0, 1.4f, -1.12f)],
            },
            ["bows"] = pet with
            {
                Hip = new(0, .74f, -.44f), Chest = new(0, .34f, .14f), HeadAt = new(0, .66f, .46f), Head = new(28, -4, -6), Looks = Eyes.Glad, Says = Mouth.Laughs,
                Feet = [new(.2f, 0, .62f), new(-.2f, 0, .62f), new(.19f, 0, -.48f), new(-.19f, 0, -.48f)], Tail = [new(0, .9f, -.62f), new(0, 1.2f, -.78f), new(.06f, 1.46f, -.7f), new(.16f, 1.62f, -.5f)],
            },
            ["eats"] = pet with { Hip = new(0, .62f, -.46f), Chest = new(0, .54f, .14f), HeadAt = new(0, .6f, .6f), Head = new(30, 18, 0), Looks = Eyes.Glad },
            ["lies"] = lies,
            ["sleeps"] = lies with { HeadAt = new(.02f, .44f, .44f), Head = new(38, 8, -14), Looks = Eyes.Closed },
        };
        // Must come after the table, because looking up a deed that is not in it would throw.
        foreach (var deed in new[] { "stands", "sits", "lies", "holds" }) poses[$"{deed} talking"] = poses[deed] with { Says = Mouth.Laughs };
        foreach (var deed in new[] { "stands", "sits" }) poses[$"{deed} blinking"] = poses[deed] with { Looks = Eyes.Closed };
        // Front left and hind right share a phase; the other two are half a round later.
        for (var step = 0; step < Steps; step++) poses[$"walks {step}"] = pet with { Feet = [.. pet.Feet.Select((foot, i) => Trot(foot, (float)step / Steps + (i is 0 or 3 ? 0 : .5f)))] };
        return poses;
    }

    /// <summary>Most animals do without these.</summary>
    public static bool IsRare(string deed) => deed is "walks 0" or "walks 2" or "sits talking" or "lies talking" or "holds talking" or "sits blinking";

    /// <summary>
    /// Walks are numbered from 0 to Steps - 1, and IsRare names two of them, so the two must be
    /// changed together.
    /// </summary>
    const int Steps = 4;

    // Paws that face each other across the body go together.
    static Vector3 Trot(Vector3 foot, float phase)
    {
        var (sin, cos) = MathF.SinCos(phase * MathF.Tau);
        // A foot goes forwards in the air and back along the ground: at phase 0 it is .16 up, at
        // .25 down and .22 ahead, at .5 in its place, at .75 down and .22 behind.
        return foot + new Vector3(0, MathF.Max(0, cos) * .16f, sin * .22f);
    }
}
