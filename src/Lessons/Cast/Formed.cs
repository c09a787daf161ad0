using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What somebody does and feels at a moment.</summary>
readonly record struct Now(Pose Pose, Feeling Feels = Feeling.None, bool Moves = false, double Time = 0, bool Talks = false, bool Blinks = false);

/// <summary>
/// An animal that has a picture for all that it does: "elephant sits", "shark laughs". It acts as the friends do: <c>Friend("🐘", 300, Pose.Wave)</c>, <c>("🦈 happy", "Hello!")</c>.
/// </summary>
/// <param name="Size">Its pictures have room for a raised trunk or tail.</param>
/// <param name="Feet">Where the ground is in them, from above.</param>
sealed record Formed(string Name, float Size, float Feet, Func<Now, string> Does)
{
    /// <summary>How tall it is beside Fox.</summary>
    public float Tall { get; init; } = .8f;

    /// <summary>It looks where it goes, and is glad or puzzled about the child's answers.</summary>
    public bool IsPet { get; init; }

    /// <summary>Where the things are that it holds, in shares of its picture: to the right of its middle, and up from the ground.</summary>
    public required Func<string, Vector2> Hand { get; init; }

    /// <summary>How much higher its head is than a cat's.</summary>
    public float Neck { get; init; }

    // Where a hat is, counted as hands are.
    Vector2 Crown(string deed) => new Vector2(0, Neck) + deed.Split(' ')[0] switch
    {
        "stands" or "walks" or "worries" or "smiles" or "drinks" => new(-.11f, .58f),
        "jumps" => new(-.12f, .7f),
        "bows" or "eats" or "lies" => new(-.14f, .4f),
        "sleeps" => new(-.14f, .33f),
        _ => new(-.02f, .63f),
    };

    /// <summary>It lives in the sea, and has a picture of its hands, which goes over what they hold.</summary>
    public bool IsOfTheSea { get; init; }

    /// <summary>No ground is below its feet.</summary>
    public bool Floats { get; init; }

    /// <param name="rests">What it does while nothing happens.</param>
    static Formed OfTheSea(string name, float hands = .36f, bool floats = true, string rests = "swims") =>
        new(name, 600, floats ? .86f : .77f, now => Swims(now) ?? (now.Talks || rests != "swims" ? Resting("faces us", now) : rests)) { Hand = _ => new(-.08f, hands), IsOfTheSea = true, Floats = floats };

    // All of them do the same in the same places.
    static Formed Pet(string name, float tall) => new(name, 740, .93f, Trots)
    {
        Tall = tall, IsPet = true,
        Hand = deed => deed.Split(' ')[0] switch
        {
            "holds" => new(-.02f, .25f),
            "sits" or "waves" or "laughs" or "gasps" => new(-.06f, .38f),
            "eats" => new(-.38f, .07f),
            "lies" or "sleeps" or "bows" => new(-.24f, .12f),
            _ => new(-.24f, .28f),
        },
    };

    static Formed Wild(string name, float tall, float size = 740, float neck = 0) => Pet(name, tall) with { Size = size, Does = Simply, Neck = neck };

    /// <param name="flies">Wherever it goes, it goes by air.</param>
    static Formed Bird(string name, float tall, bool flies = false) => Pet(name, tall) with
    {
        Does = now => now.Pose is not Pose.Fly && !(flies && now is { Pose: Pose.Stand or Pose.Walk, Moves: true }) ? Simply(now) : (int)(now.Time * StepsASecond) % 2 == 0 ? "flies" : "jumps",
    };

    /// <summary>A very small one, which flutters or creeps.</summary>
    /// <param name="beats">How often in a second.</param>
    static Formed Critter(string name, float tall = .8f, double beats = 4.5) => Pet(name, tall) with
    {
        // Without arms it can only look there.
        Does = now => Trots(now.Pose is Pose.Point or Pose.PointUp ? now with { Pose = Pose.Stand } : now).Split(' ')[0] switch
        {
            "walks" or "jumps" => now.Time * beats % 1 < .5 ? "walks" : "stands",
            "waves" or "bows" or "laughs" => "laughs",
            "gasps" => "gasps",
            "sleeps" => "sleeps",
            _ => Resting("stands", now),
        },
    };

    static Formed Flying(string name, float tall = .8f) => Critter(name, tall) with { Floats = true };

    static readonly Formed elephant = new("elephant", 510, .908f, Walks)
    {
        Hand = deed => deed switch
        {
            "points" => new(-.41f, .46f),
            "sprays" => new(-.34f, .83f),
            "sits" or "waves" or "laughs" => new(-.05f, .3f),
            _ => new(-.4f, .22f),
        },
    };

    static readonly Dictionary<string, Formed> all = new()
    {
        ["🐘"] = elephant,
        ["muddy elephant"] = elephant with { Name = "muddy elephant", Does = now => Walks(now) is ("worries" or "sits" or "laughs" or "jumps" or "looks back") and var deed ? deed : "stands" },
        ["🦈"] = OfTheSea("shark"),
        ["🐬"] = OfTheSea("dolphin"),
        ["🦭"] = OfTheSea("seal"),
        ["🐳"] = OfTheSea("whale"),
        ["🐋"] = OfTheSea("whale"),
        ["🦐"] = OfTheSea("shrimp"),
        ["🦑"] = OfTheSea("squid", .17f, rests: "faces us"),
        ["🐙"] = OfTheSea("octopus", .17f, rests: "faces us"),
        ["🪼"] = OfTheSea("jellyfish", .14f, rests: "faces us"),
        ["🦀"] = OfTheSea("crab", .12f, floats: false, rests: "faces us"),
        ["🐢"] = OfTheSea("turtle", .3f, floats: false),
        ["🐈"] = Pet("cat", .6f), ["black cat"] = Pet("black cat", .6f), ["🐈‍⬛"] = Pet("black cat", .6f), ["white cat"] = Pet("white cat", .6f),
        ["🐕"] = Pet("dog", .68f), ["white dog"] = Pet("white dog", .68f),
        ["🐇"] = Pet("rabbit", .5f), ["🐁"] = Pet("mouse", .34f), ["🐀"] = Pet("mouse", .4f),
        ["🐄"] = Pet("cow", 1), ["brown cow"] = Pet("brown cow", 1), ["🐂"] = Pet("brown cow", 1.1f), ["🐃"] = Pet("brown cow", 1.1f),
        ["🐎"] = Pet("horse", 1.12f), ["gray horse"] = Pet("gray horse", 1.12f),
        ["🐖"] = Pet("pig", .76f), ["🐑"] = Pet("sheep", .78f), ["🐐"] = Pet("goat", .78f), ["🫏"] = Pet("donkey", .96f),
        ["🐾🦁"] = Pet("lion", .98f), ["🐅"] = Pet("tiger", .96f),
        ["🦓"] = Wild("zebra", .76f, neck: .06f), ["🦒"] = Wild("giraffe", .7f, 942), ["🦛"] = Wild("hippo", .84f), ["🦏"] = Wild("rhino", .8f), ["🐆"] = Wild("leopard", .78f), ["🐪"] = Wild("camel", .76f), ["🐫"] = Wild("camel with two humps", .76f), ["🦌"] = Wild("deer", .68f, 807),
        ["🦔"] = Wild("hedgehog", .8f), ["🐿️"] = Wild("squirrel", .7f), ["chipmunk"] = Wild("chipmunk", .7f), ["🦡"] = Wild("badger", .74f), ["🐾🐹"] = Wild("hamster", .5f), ["full hamster"] = Wild("full hamster", .5f), ["🦦"] = Wild("otter", .6f, 942), ["🐒"] = Wild("monkey", .8f), ["🦘"] = Wild("kangaroo", .68f), ["🐊"] = Wild("crocodile", .76f), ["🐸"] = Wild("frog", .8f), ["🐾🐸"] = Wild("frog", .8f),
        ["bare bear"] = Wild("bare bear", 1.1f, 550) with { Feet = .95f, Does = InHisFur }, ["🐾🐺"] = Wild("wolf", .78f), ["🐾🦊"] = Wild("wild fox", .74f), ["🐾🐻"] = Wild("wild bear", .86f), ["🐾🐼"] = Wild("wild panda", .86f), ["🐾🐻‍❄️"] = Wild("polar bear", .86f),
        ["🦄"] = Wild("unicorn", 1), ["🦣"] = Wild("mammoth", 1.2f, 807), ["🦕"] = Wild("long dinosaur", .84f, 942), ["🦖"] = Wild("dinosaur", .86f, 807), ["small dinosaur"] = Wild("small dinosaur", .5f, 807), ["🐉"] = Bird("dragon", .74f, flies: true) with { Size = 807 }, ["🐲"] = Bird("dragon", .74f, flies: true) with { Size = 807 },
        ["🦆"] = Bird("duck", .78f), ["🪿"] = Bird("goose", .76f), ["🦢"] = Bird("swan", .72f), ["🐔"] = Bird("hen", .74f), ["🐓"] = Bird("rooster", .76f), ["🐤"] = Bird("chick", .66f), ["🐥"] = Bird("chick", .66f),
        ["🐧"] = Bird("penguin", .8f), ["🦩"] = Bird("flamingo", .66f), ["🦉"] = Bird("owl", .76f, flies: true), ["🦜"] = Bird("parrot", .76f, flies: true), ["🦅"] = Bird("eagle", .8f, flies: true),
        ["🐌"] = Critter("snail", beats: 1), ["snail"] = Critter("snail", beats: 1), ["🐛"] = Critter("caterpillar", beats: 2), ["🐜"] = Critter("ant"), ["🐞"] = Critter("ladybird"), ["🪲"] = Critter("beetle"), ["🦂"] = Critter("scorpion"), ["🐍"] = Critter("snake", beats: 2), ["🪱"] = Critter("worm", beats: 2), ["🕷️"] = Critter("spider", .7f), ["🦗"] = Critter("cricket"), ["chameleon"] = Critter("chameleon", beats: 1),
        ["🐝"] = Flying("bee"), ["🪰"] = Flying("fly"), ["🦟"] = Flying("mosquito"), ["mosquito"] = Flying("mosquito"), ["full mosquito"] = Flying("full mosquito"), ["🦋"] = Flying("butterfly", .7f), ["blue butterfly"] = Flying("blue butterfly", .7f), ["🦇"] = Flying("bat", .7f), ["🐠"] = Flying("tropical fish"), ["silver fish"] = Flying("silver fish"),
        ["🐦"] = Bird("blue bird", .7f, flies: true), ["red bird"] = Bird("red bird", .7f, flies: true), ["🐦‍⬛"] = Bird("blackbird", .72f, flies: true), ["🕊️"] = Bird("dove", .7f, flies: true), ["🐾🦚"] = Bird("peacock", .8f),
    };

    // A name alone is the picture that tells best who it is.
    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var name in all.Values.Where(a => a.IsOfTheSea).Select(a => a.Name).Except(["octopus"]).Distinct())
            Alias(name, $"{name} {(name is "squid" or "jellyfish" or "crab" ? "faces us" : "swims")}");
        // They win over their emoji.
        Alias("🦈", "shark swims");
        Alias("🐬", "dolphin leaps");
        Alias("🦑", "squid faces us");
        Alias("🪼", "jellyfish faces us");
        Alias("🦐", "shrimp laughs");
        foreach (var whale in new[] { "🐳", "🐋" }) Alias(whale, "whale rests", large: 1.2f);
        // These lie on the lower edge.
        Alias("🦭", "seal swims", .2f);
        Alias("🦀", "crab rests", .12f, 1.2f);
        Alias("🐢", "turtle swims", .12f, 1.2f);

        static void Alias(string name, Sprite picture, float down = 0, float large = 1) =>
            Sprite.Paint(name, 576, canvas => picture.Paint(canvas, SKRect.Create(288 - 288 * large, 288 - 288 * large + down * 576, 576 * large, 576 * large)));
    }

    static readonly HashSet<string> floating = [.. all.Where(a => a.Value.Floats).SelectMany(a => new[] { a.Key, a.Value.Name })];

    /// <summary>A paw tells those who go on four legs from friends with the same head: "🐾🦁".</summary>
    public static Formed? Find(string who) =>
        who == "🐸" ? null
        : who.Split('/') is ["dyed", var colour, var animal] ? Find(animal) is { } own ? own with { Name = $"dyed/{colour}/{own.Name}" } : null
        : all.GetValueOrDefault(who);

    /// <summary>Who is seen in such a picture.</summary>
    public static Formed In(string picture) => all[picture];

    /// <summary>Those on land whose emoji, or whose names, are pictures of the whole animal.</summary>
    public static readonly IReadOnlySet<string> Pictured = all.Where(a => a.Value.IsPet).Select(a => a.Key).ToHashSet();

    /// <summary>Is it a picture of somebody without ground below, such as "shark laughs"?</summary>
    public static bool IsFloating(string picture) => floating.Contains(picture.Split(' ')[0]);

    static bool IsGlad(Feeling feels) => feels is Feeling.Happy or Feeling.Proud or Feeling.Friendly or Feeling.Yummy or Feeling.Content;

    static bool IsUnhappy(Feeling feels) => feels is Feeling.Sad or Feeling.Worried or Feeling.Scared or Feeling.Cries or Feeling.Angry or Feeling.Sick or Feeling.Surprised;

    static string Walks(Now now) => now.Pose switch
    {
        Pose.Stand or Pose.Walk when now.Moves && now.Time % .5 < .25 => "walks",
        Pose.Sit or Pose.SitOnTheGround or Pose.Kneel or Pose.Eat or Pose.Read => now.Feels is Feeling.Laughs ? "laughs" : "sits",
        Pose.Laugh or Pose.Clap or Pose.Fall => "laughs",
        Pose.Wave => "waves",
        Pose.Cheer or Pose.Jump or Pose.Dance or Pose.Run => "jumps",
        Pose.Point or Pose.Push or Pose.Pull or Pose.Hold or Pose.Carry => "points",
        Pose.Water or Pose.Wash or Pose.PointUp or Pose.Shout or Pose.Sing => "sprays",
        Pose.Drink or Pose.Pick or Pose.Dig => "drinks",
        Pose.Think or Pose.Listen => "looks back",
        Pose.Hug or Pose.HugBack => "hugs",
        Pose.Sleep or Pose.SleepInBed or Pose.Lie => "sleeps",
        _ => IsTired(now.Feels) ? "sleeps" : now.Feels is Feeling.Laughs ? "laughs" : IsGlad(now.Feels) ? "smiles" : IsUnhappy(now.Feels) ? "worries" : "stands",
    };

    static string Trots(Now now) => now.Pose switch
    {
        Pose.Sleep or Pose.SleepInBed => "sleeps",
        Pose.Jump or Pose.Climb or Pose.Fly or Pose.Catch => "jumps",
        Pose.Run or Pose.Dance or Pose.Ski or Pose.Skate => now.Time % .5 < .25 ? "jumps" : "walks 1",
        Pose.Stand or Pose.Walk when now.Moves => $"walks {(int)(now.Time * StepsASecond % Steps)}",
        _ when IsTired(now.Feels) => "sleeps",
        _ when IsUnhappy(now.Feels) => "gasps",
        Pose.Wave or Pose.Point or Pose.PointUp => "waves",
        Pose.Cheer or Pose.Clap or Pose.Laugh => "laughs",
        Pose.Bow or Pose.Push or Pose.Pull or Pose.Dig => "bows",
        Pose.Eat or Pose.Drink or Pose.Pick => "eats",
        Pose.Lie or Pose.Fall => Resting("lies", now),
        Pose.Sit or Pose.SitOnTheGround or Pose.Kneel or Pose.Listen or Pose.Think => now.Feels is Feeling.Laughs ? "laughs" : Resting("sits", now),
        Pose.Hold or Pose.Carry or Pose.Read => Resting("holds", now),
        _ => now.Feels is Feeling.Laughs ? "laughs" : Resting("stands", now),
    };

    // Those of whom lessons speak less have fewer pictures.
    static string Simply(Now now) => Trots(now).Split(' ') switch
    {
        ["walks", "0" or "2"] => "stands",
        ["walks" or "stands", ..] words => string.Join(' ', words),
        var words => words[0],
    };

    // Bear without his clothes goes on two legs.
    static string InHisFur(Now now) => now.Pose switch
    {
        Pose.Stand or Pose.Walk when now.Moves => now.Time % .5 < .25 ? "walks 1" : "walks 3",
        Pose.Kick or Pose.Run or Pose.Dance or Pose.Jump => "kicks",
        Pose.Listen or Pose.PointUp => "looks up",
        _ when IsUnhappy(now.Feels) || now.Feels is Feeling.Effort => "itches",
        Pose.Wave or Pose.Point => "waves",
        Pose.Cheer or Pose.Clap or Pose.Laugh => "laughs",
        _ => now.Feels is Feeling.Laughs ? "laughs" : Resting("stands", now),
    };

    const int Steps = 4, StepsASecond = 9;

    /// <summary>When that part of a stride is seen, from 0 to 1.</summary>
    public static double TimeOf(float phase) => Math.Floor(phase * Steps) / StepsASecond + .01;

    static string Resting(string deed, Now now) => now.Talks ? $"{deed} talking" : now.Blinks && deed is "stands" or "sits" ? $"{deed} blinking" : deed;

    static bool IsTired(Feeling feels) => feels is Feeling.Asleep or Feeling.Tired;

    static string? Swims(Now now) => now.Pose switch
    {
        Pose.Sleep or Pose.SleepInBed or Pose.Lie => "sleeps",
        _ when IsTired(now.Feels) => "sleeps",
        Pose.Fall or Pose.Sneeze or Pose.Cry => "gasps",
        _ when IsUnhappy(now.Feels) => "gasps",
        Pose.Jump or Pose.Dive or Pose.Kick or Pose.Throw => "leaps",
        Pose.Dance or Pose.Cheer or Pose.Sing => "dances",
        Pose.Laugh or Pose.Clap or Pose.Wave => "laughs",
        Pose.Point or Pose.Think or Pose.Listen => Resting("faces us", now),
        Pose.Swim or Pose.Run or Pose.Fly => "swims",
        Pose.Stand or Pose.Walk => now.Moves ? "swims" : IsGlad(now.Feels) || now.Feels is Feeling.Laughs ? "laughs" : null,
        _ => "holds",
    };

    /// <summary>Paints it with its feet at 0, 0.</summary>
    public void Paint(SKCanvas canvas, Now now, Sprite? holds, Sprite? wears = null)
    {
        // Paws that wave a thing would hide a face with it.
        var deed = IsOfTheSea && holds is not null ? "holds" : Does(now with { Pose = holds is not null && !Deeds.IsBusy(now.Pose) ? Pose.Hold : Gestures.WithPaws(now.Pose) });
        var place = SKRect.Create(-Size / 2, -Size * Feet, Size, Size);
        ((Sprite)$"{Name} {deed}").Paint(canvas, place);
        if (wears is not null) Put(wears, Crown(deed), 190);
        if (holds is null) return;
        Put(holds, Hand(deed), IsOfTheSea ? 220 : 170);
        if (IsOfTheSea) ((Sprite)$"hands of {Name}").Paint(canvas, place);

        void Put(Sprite thing, Vector2 at, float size) => thing.Paint(canvas, SKRect.Create(at.X * Size - size / 2, -at.Y * Size - size / 2, size, size));
    }
}
