using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>An animal on land, in one pose. It stands at 0, 0 and looks along z, towards us; x is to its left.</summary>
abstract record Animal
{
    /// <summary>How it is turned on its feet: -90 looks to the left of the picture.</summary>
    public float Turn { get; init; } = -56;

    /// <summary>How its head is turned besides: to the right of the picture, down, and to one side.</summary>
    public Vector3 Head { get; init; } = new(26, 0, 0);

    public Eyes Looks { get; init; }
    public Mouth Says { get; init; }

    /// <summary>How much more of it than of others is seen below its chin, in the picture of its head.</summary>
    public virtual float Beard => 0;

    protected static Quaternion Turned(float y, float x = 0, float z = 0) => Quaternion.CreateFromYawPitchRoll(y * MathF.PI / 180, x * MathF.PI / 180, z * MathF.PI / 180);

    public abstract Dough Form();

    /// <summary>How far friends look past us to the left.</summary>
    public const float Aside = 24;

    /// <summary>Only its head.</summary>
    public Dough Portrait()
    {
        var (dough, turned) = (new Dough(), Turned(-Aside));
        AddHead(dough, p => Vector3.Transform(p, turned), turned);
        return dough;
    }

    protected abstract void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned);

    const int Side = 448;
    const float Seen = 2.75f, TallerSeen = 3, TallestSeen = 3.5f, Ground = .93f;

    /// <summary>All that they do, as the names of their pictures go on: "cat sits".</summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
        new (string Name, Pet Pet)[]
        {
            ("cat", new Cat()), ("black cat", new BlackCat()), ("white cat", new WhiteCat()), ("dog", new Dog()), ("white dog", new WhiteDog()), ("rabbit", new Rabbit()), ("mouse", new Mouse()),
            ("cow", new Cow()), ("brown cow", new BrownCow()), ("horse", new Horse()), ("gray horse", new GrayHorse()), ("pig", new Pig()), ("sheep", new Sheep()), ("goat", new Goat()), ("donkey", new Donkey()),
            ("lion", new Lion()), ("tiger", new Tiger()),
        }.SelectMany(pet => Baked(pet.Name, Pet.Poses(pet.Pet)))
        .Concat(new (string Name, Pet Pet, float Seen)[]
        {
            ("zebra", new Zebra(), Seen), ("giraffe", new Giraffe(), TallestSeen), ("hippo", new Hippo(), Seen), ("rhino", new Rhino(), Seen), ("leopard", new Leopard(), Seen), ("camel", new Camel(), Seen), ("camel with two humps", new Camel { Humps = 2 }, Seen), ("deer", new Deer(), TallerSeen),
            ("hedgehog", new Hedgehog(), Seen), ("squirrel", new Squirrel(), Seen), ("chipmunk", new Chipmunk(), Seen), ("badger", new Badger(), Seen), ("hamster", new Hamster(), Seen), ("full hamster", new Hamster { IsFull = true }, Seen), ("otter", new Otter(), TallestSeen), ("crocodile", new Crocodile(), Seen), ("frog", new Frog(), Seen), ("monkey", new Monkey(), Seen), ("kangaroo", new Kangaroo(), Seen),
            ("wolf", new Wolf(), Seen), ("wild fox", new Fox(), Seen), ("wild bear", new Bear(), Seen), ("wild panda", new Panda(), Seen), ("polar bear", new PolarBear(), Seen),
            ("unicorn", new Unicorn(), Seen), ("long dinosaur", new LongDinosaur(), TallestSeen), ("dinosaur", new Dinosaur(), TallerSeen), ("mammoth", new Mammoth(), TallerSeen), ("small dinosaur", new SmallDinosaur(), TallerSeen),
        }.SelectMany(pet => Baked(pet.Name, Pet.Poses(pet.Pet).Where(pose => !Pet.IsRare(pose.Key)), pet.Seen)))
        .Concat(Baked("dragon", Dragon.Deeds, TallerSeen))
        .Concat(new (string Name, Bird Bird)[]
        {
            ("duck", new Duck()), ("hen", new Hen()), ("rooster", new Rooster()), ("chick", new Chick()), ("penguin", new Penguin()), ("owl", new Owl()), ("parrot", new Parrot()),
            ("blue bird", new SmallBird()), ("red bird", new RedBird()), ("blackbird", new Blackbird()), ("dove", new Dove()), ("peacock", new Peacock()), ("eagle", new Eagle()), ("swan", new Swan()), ("goose", new Goose()), ("flamingo", new Flamingo()),
        }.SelectMany(bird => Baked(bird.Name, Bird.Poses(bird.Bird))))
        .Concat(new (string Name, Critter Critter)[]
        {
            ("snail", new Snail()), ("caterpillar", new Caterpillar()), ("worm", new Worm()), ("snake", new Snake()), ("ant", new Ant()), ("spider", new Spider()), ("cricket", new Cricket()), ("ladybird", new Ladybird()), ("beetle", new Beetle()), ("scorpion", new Scorpion()), ("chameleon", new Chameleon()),
            ("bee", new Bee()), ("fly", new Fly()), ("mosquito", new Mosquito()), ("full mosquito", new Mosquito { IsFull = true }), ("butterfly", new Butterfly()), ("blue butterfly", new BlueButterfly()), ("bat", new Bat()), ("tropical fish", new TropicalFish()), ("silver fish", new SilverFish()),
        }.SelectMany(critter => Baked(critter.Name, Critter.Poses(critter.Critter))))
        .Concat(Portraits);

    /// <summary>Heads of friends who go on two legs, each with how much room it has. Their chins are where those of emoji are. Other eyes and mouths are drawn on "🦊 without a face".</summary>
    static IEnumerable<(string, Func<Cake>)> Portraits =>
        new (string Name, Animal Animal, float Seen)[]
        {
            ("🦊", new Fox(), 1.45f), ("🦝", new Raccoon(), 1.45f), ("🐻", new Bear(), 1.45f), ("🐼", new Panda(), 1.45f), ("🐰", new Rabbit(), 1.75f), ("🐭", new Mouse(), 1.6f), ("head of a chick", new Chick { HasBeak = false }, 1.45f), ("head of an owl", new Owl { HasBeak = false }, 1.45f), ("duck", new Duck { HasBeak = false }, 1.45f), ("penguin", new Penguin { HasBeak = false }, 1.45f), ("🐵", new Monkey(), 1.45f), ("🐺", new Wolf(), 1.45f), ("🐻‍❄️", new PolarBear(), 1.45f),
            ("🐱", new Cat(), 1.6f), ("🐶", new Dog(), 1.45f), ("🐮", new Cow(), 1.6f), ("🐷", new Pig(), 1.45f), ("🐯", new Tiger(), 1.45f), ("🦁", new Lion { Mane = .71f }, 1.75f),
            ("🐨", new Koala(), 1.6f), ("🐹", new Hamster(), 1.45f), ("head of a frog", new Frog(), 1.45f), ("crocodile", new Crocodile(), 1.45f),
        }.SelectMany(p => new[] { p, p with { Name = p.Name + " without a face", Animal = p.Animal with { Looks = Eyes.None, Says = Mouth.None } } })
        .Select(p => (p.Name, new Func<Cake>(() => new Cake(p.Animal.Portrait(), Side, p.Seen, new(0, p.Seen * .43f - .42f - p.Animal.Beard)))));

    static IEnumerable<(string, Func<Cake>)> Baked(string name, IEnumerable<KeyValuePair<string, Animal>> poses, float seen = Seen) =>
        poses.Select(pose => ($"{name} {pose.Key}", new Func<Cake>(() => new Cake(pose.Value.Form(), Side, seen, new(0, (Ground - .5f) * seen)))));
}
