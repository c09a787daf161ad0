/*
 * Lists the poses of a many-armed animal by name. Each is a copy made with a few values changed,
 * so its colours, its kind and whatever the pose doesn't name stay as they were: "faces us" keeps
 * the animal's own Spread and Lift.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

abstract partial record ManyArmed
{
    /// <summary>
    /// Each call makes a new dictionary with new copies, and the animal handed in is not changed.
    /// Entries are set by their key, so a name used twice would keep the later pose without any
    /// error.
    /// </summary>
    public static Dictionary<string, SeaAnimal> Poses(ManyArmed animal) => new()
    {
        // They swim with their heads first.
        ["swims"] = animal with { Turn = new(-20, 0, 52), Head = new(0, 0, -8), Spread = .12f, Lift = -.25f, Left = new(.1f, -1.15f, 0), Right = new(.1f, -1.2f, 0) },
        ["faces us"] = animal with { Turn = new(0, 6, 0), Left = new(.85f, -.1f, .2f), Right = new(-.85f, -.1f, .2f) },
        ["laughs"] = animal with { Turn = new(-18, 8, 10), Left = new(.8f, .5f, .1f), Right = new(-.3f, -.1f, .5f), Looks = Eyes.Glad, Says = Mouth.Laughs, Spread = .8f, Lift = .4f },
        ["leaps"] = animal with { Turn = new(-14, 4, 18), Spread = .2f, Lift = -.1f, Drift = new(.3f, -.1f, 0), Left = new(.75f, .75f, 0), Right = new(-.75f, .75f, 0), Looks = Eyes.Glad, Says = Mouth.Laughs },
        ["holds"] = animal with { Turn = new(-26, 0, 0), Head = new(10, 0, 0), Left = new(-.02f, -.14f, .85f), Right = new(.02f, -.14f, .85f) },
        ["gasps"] = animal with { Turn = new(-12, 6, -6), Spread = 1, Lift = .6f, Left = new(.75f, .7f, 0), Right = new(-.75f, .7f, 0), Looks = Eyes.Worried, Says = Mouth.Gasps },
        ["sleeps"] = animal with { Turn = new(-10, 10, 12), Head = new(0, -8, 10), Spread = 1.2f, Lift = .62f, Left = new(1, -.34f, .3f), Right = new(-1, -.34f, .3f), Looks = Eyes.Closed, Says = Mouth.Gasps },
        ["dances"] = animal with { Turn = new(14, 4, -14), Drift = new(-.45f, .1f, 0), Spread = .7f, Left = new(.8f, .55f, .1f), Right = new(-.8f, -.15f, .2f), Looks = Eyes.Glad, Says = Mouth.Laughs },
    };
}
