/*
 * Makes the named poses of any bird as altered copies, so the bird passed in stays as it was. A
 * few base poses (stands, sits, lies, flies) are set up first, and many entries vary one of them.
 * The keys end up in the names of pictures, such as "duck sits", so renaming one renames its
 * pictures.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

abstract partial record Bird
{
    public static Dictionary<string, Animal> Poses(Bird bird)
    {
        var down = new Vector3(0, -.16f, 0);
        // Moves hip, chest and head together but leaves the feet, so callers set these themselves.
        // Despite its name it also lifts: flies passes +.5.
        Bird Lower(Bird who, Vector3 by) => who with { Hip = who.Hip + by, Chest = who.Chest + by, HeadAt = who.HeadAt + by };
        // A swimmer sits .16 lower and has no feet, so its walking poses find no feet to move and
        // only rock.
        var stands = bird.Swims ? Lower(bird, down) with { Feet = [] } : bird;
        // Its feet are stretched out to us.
        var sits = Lower(bird, down) with { Turn = -20, Head = new(8, 0, 0), Feet = [new(.2f, .02f, .34f), new(-.2f, .02f, .34f)] };
        var lies = Lower(bird, down) with { Feet = [] };
        var flies = Lower(bird, new(0, .5f, 0)) with { Turn = -34, Head = new(20, -8, 0), Looks = Eyes.Glad, Says = Mouth.Laughs, Feet = [new(.16f, .36f, -.2f), new(-.16f, .42f, -.16f)] };
        // In walks 1 the first foot goes back by .15, and the second forward by .15 and up by .06;
        // walks 3 swaps them. Poses built from bird rather than stands, such as waves, keep a
        // swimmer's feet and height.
        return new()
        {
            ["stands"] = stands,
            ["stands talking"] = stands with { Says = Mouth.Laughs },
            ["stands blinking"] = stands with { Looks = Eyes.Closed },
            ["walks 1"] = stands with { Rocks = 7, Feet = [.. stands.Feet.Select((foot, i) => foot + new Vector3(0, i * .06f, i * .3f - .15f))] },
            ["walks 3"] = stands with { Rocks = -7, Feet = [.. stands.Feet.Select((foot, i) => foot + new Vector3(0, .06f - i * .06f, .15f - i * .3f))] },
            ["sits"] = sits,
            ["laughs"] = sits with { Turn = 14, Head = new(-6, -12, 10), Looks = Eyes.Glad, Says = Mouth.Laughs, Wings = [new(.8f, .1f, .2f), new(-.8f, .1f, .2f)] },
            ["waves"] = bird with { Turn = -20, Head = new(8, 0, -6), Looks = Eyes.Glad, Says = Mouth.Laughs, Wings = [folded[0], new(-.7f, .75f, .1f)] },
            ["holds"] = bird with { Turn = -14, Head = new(6, 4, 0), Wings = [new(.1f, -.3f, .8f), new(-.1f, -.3f, .8f)] },
            ["gasps"] = bird with { Turn = 22, Head = new(-18, -4, 0), Looks = Eyes.Worried, Says = Mouth.Gasps, Wings = [new(.7f, .6f, .1f), new(-.7f, .6f, .1f)] },
            ["jumps"] = flies with { Wings = [new(.8f, .5f, -.1f), new(-.8f, .5f, -.1f)] },
            ["flies"] = flies with { Wings = [new(.8f, -.4f, -.1f), new(-.8f, -.4f, -.1f)] },
            ["bows"] = bird with { Turn = -34, HeadAt = new(0, .94f, .4f), Head = new(14, 16, 0), Looks = Eyes.Glad, Wings = [new(.7f, -.1f, -.5f), new(-.7f, -.1f, -.5f)] },
            ["eats"] = bird with { Hip = bird.Hip + new Vector3(0, .12f, -.1f), Chest = new(0, .52f, .14f), HeadAt = new(0, .62f, .58f), Head = new(18, 34, 0) },
            ["lies"] = lies,
            ["sleeps"] = lies with { HeadAt = lies.HeadAt + new Vector3(.04f, -.14f, .06f), Head = new(30, 14, -12), Looks = Eyes.Closed },
        };
    }
}
