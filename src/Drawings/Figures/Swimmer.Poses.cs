/*
 * Holds the named poses that a Swimmer of any kind can take. Poses copies the animal it is given
 * once for each name and changes only posture and mood. Swimmer.Form later turns those values into
 * a shape.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

abstract partial record Swimmer
{
    /// <summary>
    /// Paths from head to tail in the body's own space, before Turn is applied. Several poses share
    /// the upright array itself, so writing into one pose's Back would change the others; Form only
    /// reads it.
    /// </summary>
    static readonly Vector3[]
        level = [new(0, 0, -.1f), new(0, -.02f, -.6f), new(0, -.04f, -1.1f), new(0, .1f, -1.65f)],
        upright = [new(0, -.1f, -.02f), new(0, -.6f, -.08f), new(0, -1.1f, 0), new(.12f, -1.45f, .3f)];

    /// <summary>
    /// Copying with "with" keeps the kind of animal and, where a pose names no Looks or Says, its
    /// own mood. Head is turned relative to the body, on top of Turn. Left and Right are scaled in
    /// Form by twice the greater of neck and middle: .36 becomes about .40 for a middle of .56.
    /// Each pose sets Back, which Form needs because its default is empty.
    /// </summary>
    public static Dictionary<string, SeaAnimal> Poses(Swimmer animal) => new()
    {
        ["swims"] = animal with { Turn = new(-64, 4, 0), Head = new(28, 0, 0), Back = level, Left = new(.36f, -.4f, -.3f), Right = new(-.3f, -.4f, -.2f) },
        ["faces us"] = animal with { Turn = new(-6, 8, 0), Back = [new(0, 0, -.1f), new(0, .02f, -.6f), new(.14f, .2f, -1.1f), new(.5f, .62f, -1.5f)], Left = new(.62f, -.16f, .1f), Right = new(-.62f, -.16f, .1f) },
        ["laughs"] = animal with { Turn = new(-42, 6, 8), Head = new(28, 8, -6), Back = upright, Left = new(.52f, .3f, .2f), Right = new(-.34f, -.1f, .5f), Looks = Eyes.Glad, Says = Mouth.Laughs },
        ["leaps"] = animal with
        {
            Turn = new(-70, 34, 0), Head = new(32, -10, 0), Back = [new(0, 0, -.1f), new(0, .06f, -.6f), new(0, -.2f, -1.1f), new(0, -.7f, -1.4f)],
            Left = new(.4f, -.3f, .1f), Right = new(-.4f, -.1f, .2f), Looks = Eyes.Glad, Says = Mouth.Laughs,
        },
        ["holds"] = animal with { Turn = new(-40, 0, 0), Head = new(22, -4, 0), Back = upright, Left = new(-.1f, -.08f, .86f), Right = new(.1f, -.08f, .86f) },
        ["gasps"] = animal with { Turn = new(32, 10, -6), Head = new(-24, 0, 0), Back = upright, Left = new(.5f, .42f, .1f), Right = new(-.5f, .42f, .1f), Looks = Eyes.Worried, Says = Mouth.Gasps },
        ["sleeps"] = animal with { Turn = new(-14, 0, 76), Head = new(4, -4, -8), Back = upright, Left = new(-.1f, 0, .66f), Right = new(.1f, 0, .66f), Looks = Eyes.Closed, Says = Mouth.Gasps },
        ["dances"] = animal with
        {
            Turn = new(16, 4, -14), Head = new(-8, 0, 10), Back = [new(0, -.1f, -.02f), new(.08f, -.6f, -.06f), new(-.1f, -1.05f, 0), new(-.5f, -1.35f, .2f)],
            Left = new(.5f, .42f, .15f), Right = new(-.56f, -.2f, .2f), Looks = Eyes.Glad, Says = Mouth.Laughs,
        },
    };
}
