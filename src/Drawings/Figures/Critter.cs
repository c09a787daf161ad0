using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>A very small animal: a round head with feelers, and behind it a body of its own kind.</summary>
abstract record Critter : Animal
{
    protected Critter() => Turn = -44;

    public Vector3 HeadAt { get; init; } = new(0, .8f, .4f);

    /// <summary>How far its wings are raised, from -1 to 1.</summary>
    public float Wings { get; init; } = .5f;

    /// <summary>It makes itself long, from 0 to 1.</summary>
    public float Stretches { get; init; }

    public static Dictionary<string, Animal> Poses(Critter critter) => new()
    {
        ["stands"] = critter,
        ["stands talking"] = critter with { Says = Mouth.Laughs },
        ["stands blinking"] = critter with { Looks = Eyes.Closed },
        ["walks"] = critter with { Wings = -.5f, Stretches = 1 },
        ["laughs"] = critter with { Turn = critter.Turn + 24, Head = critter.Head + new Vector3(-16, -10, 8), Looks = Eyes.Glad, Says = Mouth.Laughs, Wings = 1 },
        ["gasps"] = critter with { Turn = critter.Turn + 14, Head = critter.Head + new Vector3(-10, -8, -4), Looks = Eyes.Worried, Says = Mouth.Gasps, Wings = 1 },
        ["sleeps"] = critter with { HeadAt = critter.HeadAt with { Y = critter.Low }, Head = critter.Head + new Vector3(0, 6, -10), Looks = Eyes.Closed, Wings = -1 },
    };

    /// <summary>How high its head is when it sleeps.</summary>
    protected virtual float Low => .42f;

    protected abstract Vector3 Skin { get; }

    public override Dough Form()
    {
        var dough = new Dough();
        // It is seen a little from above.
        var all = Turned(0, 8) * Turned(Turn);
        Vector3 At(Vector3 p) => Vector3.Transform(p, all);
        var headAt = HeadAt + new Vector3(0, -.08f, .12f) * Stretches;
        AddBody(dough, (x, y, z) => At(new(x, y, z)), headAt, all);
        var face = all * Turned(Head.X, Head.Y, Head.Z);
        AddHead(dough, p => At(headAt) + Vector3.Transform(p, face), face);
        return dough;
    }

    /// <param name="at">A place counted from the ground between its feet.</param>
    protected abstract void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.42f, .4f, .39f), Skin, .06f, turned);
        AddFeelers(dough, ofHead);
        var face = new Face(dough, head, ofHead, turned, Glow);
        face.Eyes(Looks, .18f, .03f, .12f);
        face.Cheeks(.3f, -.12f, .11f);
        face.Mouth(Says, -.16f, .12f);
    }

    /// <summary>The colour of eyes and lines in a dark face.</summary>
    protected virtual Vector3? Glow => null;

    protected virtual Vector3 Feelers => Dough.Colour(0x5B4668);

    protected virtual void AddFeelers(Dough dough, Func<Vector3, Vector3> ofHead)
    {
        foreach (var side in new[] { -1, 1 })
        {
            dough.Hose([ofHead(new(.12f * side, .32f, 0)), ofHead(new(.18f * side, .54f, .02f)), ofHead(new(.32f * side, .66f, .08f))], .034f, .03f, Feelers, .01f, wrinkled: false, pieces: 6);
            dough.Ball(ofHead(new(.33f * side, .67f, .09f)), new(.07f), Feelers, .02f);
        }
    }
}
