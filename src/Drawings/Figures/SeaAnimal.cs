using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>Somebody who lives in the water, in one pose. The head is at 0, 0, 0 and looks along z; x is to its left.</summary>
abstract record SeaAnimal
{
    /// <summary>How all of it is turned: -90 looks to the left of the picture; then its nose goes up, and it leans to one side.</summary>
    public Vector3 Turn { get; init; }

    /// <summary>How its head is turned besides.</summary>
    public Vector3 Head { get; init; }

    /// <summary>Where its hands reach: fins, or the longest arms.</summary>
    public Vector3 Left { get; init; }
    public Vector3 Right { get; init; }

    public Eyes Looks { get; init; }
    public Mouth Says { get; init; }

    /// <summary>Who walks has its feet at the same height in all its pictures, and who swims is in their middle.</summary>
    protected virtual bool Walks => false;

    protected static Quaternion Turned(Vector3 by) => Quaternion.CreateFromYawPitchRoll(by.X * MathF.PI / 180, -by.Y * MathF.PI / 180, by.Z * MathF.PI / 180);

    public abstract Dough Form();

    const int Side = 576;

    // How far the feet are below the middle.
    const float Ground = .27f;

    /// <summary>All that they do, as the names of their pictures go on: "shark swims". Over what "shark holds" go "hands of shark".</summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
        new (string Name, float Seen, Dictionary<string, SeaAnimal> Poses)[]
        {
            ("shark", 2.9f, Swimmer.Poses(new Shark())),
            ("dolphin", 2.9f, Swimmer.Poses(new Dolphin())),
            ("squid", 2.9f, ManyArmed.Poses(new Squid())),
            ("seal", 2.9f, Swimmer.Poses(new Seal())),
            ("jellyfish", 2.9f, ManyArmed.Poses(new Jellyfish())),
            ("shrimp", 3, Swimmer.Poses(new Shrimp())),
            ("whale", 3.1f, Whale.All),
            ("crab", 3.2f, Crab.All),
            ("turtle", 2.9f, Swimmer.Poses(new Turtle())),
            ("octopus", 2.9f, ManyArmed.Poses(new Octopus())),
        }.SelectMany(animal => animal.Poses.Select(pose => Picture($"{animal.Name} {pose.Key}", pose.Value, animal.Seen))
            .Append(Picture($"{animal.Name} faces us talking", animal.Poses["faces us"] with { Says = Mouth.Laughs }, animal.Seen))
            .Append(Picture($"hands of {animal.Name}", animal.Poses["holds"], animal.Seen, onlyHands: true)));

    static (string, Func<Cake>) Picture(string name, SeaAnimal animal, float seen, bool onlyHands = false) => (name, () =>
    {
        var dough = animal.Form();
        var (low, high) = dough.Box;
        var middle = (low + high) / 2;
        if (animal.Walks) middle.Y = low.Y + Ground * seen;
        return new Cake(dough, Side, seen, middle, OnlyHands: onlyHands);
    });
}
