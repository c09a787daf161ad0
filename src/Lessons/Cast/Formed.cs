using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// An animal that has a picture for all that it does: "elephant sits", "shark laughs". It acts as the friends do: <c>Friend("🐘", 300, Pose.Wave)</c>, <c>("🦈 happy", "Hello!")</c>.
/// </summary>
/// <param name="Size">Its pictures have room for a raised trunk or tail.</param>
/// <param name="Feet">Where the ground is in them, from above.</param>
sealed record Formed(string Name, float Size, float Feet, Func<Pose, Feeling, bool, string> Does)
{
    /// <summary>Where the things are that it holds, in shares of its picture: to the right of its middle, and up from the ground.</summary>
    public required Func<string, Vector2> Hand { get; init; }

    /// <summary>It lives in the sea, and has a picture of its hands, which goes over what they hold.</summary>
    public bool IsOfTheSea { get; init; }

    /// <summary>No ground is below its feet.</summary>
    public bool Floats { get; init; }

    static Formed OfTheSea(string name, float y = .36f, bool floats = true) => new(name, 600, floats ? .86f : .77f, Swims) { Hand = _ => new(-.08f, y), IsOfTheSea = true, Floats = floats };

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
        ["muddy elephant"] = elephant with { Name = "muddy elephant", Does = (pose, feels, walks) => Walks(pose, feels, walks) is ("worries" or "sits" or "laughs" or "jumps" or "looks back") and var deed ? deed : "stands" },
        ["🦈"] = OfTheSea("shark"),
        ["🐬"] = OfTheSea("dolphin"),
        ["🦭"] = OfTheSea("seal"),
        ["🐳"] = OfTheSea("whale"),
        ["🐋"] = OfTheSea("whale"),
        ["🦐"] = OfTheSea("shrimp"),
        ["🦑"] = OfTheSea("squid", .3f),
        ["🐙"] = OfTheSea("octopus", .3f),
        ["🪼"] = OfTheSea("jellyfish", .3f),
        ["🦀"] = OfTheSea("crab", .2f, floats: false),
        ["🐢"] = OfTheSea("turtle", .3f, floats: false),
    };

    // A name alone is the picture that tells best who it is.
    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var name in all.Values.Where(a => a.IsOfTheSea).Select(a => a.Name).Except(["octopus"]).Distinct())
            Sprite.Paint(name, 576, canvas => ((Sprite)$"{name} {(name is "squid" or "jellyfish" or "crab" ? "faces us" : "swims")}").Paint(canvas, new(0, 0, 576, 576)));
    }

    static readonly HashSet<string> floating = [.. all.Values.Where(a => a.Floats).Select(a => a.Name)];

    public static Formed? Find(string who) => all.GetValueOrDefault(who);

    /// <summary>Is it a picture of somebody without ground below, such as "shark laughs"?</summary>
    public static bool IsFloating(string picture) => floating.Contains(picture.Split(' ')[0]);

    static bool IsGlad(Feeling feels) => feels is Feeling.Happy or Feeling.Proud or Feeling.Friendly or Feeling.Yummy or Feeling.Content;

    static bool IsUnhappy(Feeling feels) => feels is Feeling.Sad or Feeling.Worried or Feeling.Scared or Feeling.Cries or Feeling.Angry or Feeling.Sick or Feeling.Surprised;

    static string Walks(Pose pose, Feeling feels, bool walks) => pose switch
    {
        Pose.Stand or Pose.Walk when walks => "walks",
        Pose.Sit or Pose.SitOnTheGround or Pose.Kneel or Pose.Eat or Pose.Read => feels is Feeling.Laughs ? "laughs" : "sits",
        Pose.Laugh or Pose.Clap or Pose.Fall => "laughs",
        Pose.Wave => "waves",
        Pose.Cheer or Pose.Jump or Pose.Dance or Pose.Run => "jumps",
        Pose.Point or Pose.Push or Pose.Pull or Pose.Hold or Pose.Carry => "points",
        Pose.Water or Pose.Wash or Pose.PointUp or Pose.Shout or Pose.Sing => "sprays",
        Pose.Drink or Pose.Pick or Pose.Dig => "drinks",
        Pose.Think or Pose.Listen => "looks back",
        Pose.Hug or Pose.HugBack => "hugs",
        Pose.Sleep or Pose.SleepInBed or Pose.Lie => "sleeps",
        _ => feels is Feeling.Asleep or Feeling.Tired ? "sleeps" : feels is Feeling.Laughs ? "laughs" : IsGlad(feels) ? "smiles" : IsUnhappy(feels) ? "worries" : "stands",
    };

    static string Swims(Pose pose, Feeling feels, bool moves) => pose switch
    {
        Pose.Sleep or Pose.SleepInBed or Pose.Lie => "sleeps",
        _ when feels is Feeling.Asleep or Feeling.Tired => "sleeps",
        Pose.Fall or Pose.Sneeze or Pose.Cry => "gasps",
        _ when IsUnhappy(feels) => "gasps",
        Pose.Jump or Pose.Dive or Pose.Kick or Pose.Throw => "leaps",
        Pose.Dance or Pose.Cheer or Pose.Sing => "dances",
        Pose.Laugh or Pose.Clap or Pose.Wave => "laughs",
        Pose.Point or Pose.Think or Pose.Listen => "faces us",
        Pose.Stand or Pose.Walk or Pose.Swim or Pose.Run or Pose.Fly => moves || !IsGlad(feels) && feels is not Feeling.Laughs ? "swims" : "laughs",
        _ => "holds",
    };

    /// <summary>Paints it with its feet at 0, 0.</summary>
    public void Paint(SKCanvas canvas, Pose pose, Feeling feels, bool walks, Sprite? holds)
    {
        var deed = IsOfTheSea && holds is not null ? "holds" : Does(pose, feels, walks);
        var place = SKRect.Create(-Size / 2, -Size * Feet, Size, Size);
        ((Sprite)$"{Name} {deed}").Paint(canvas, place);
        if (holds is null) return;
        var thing = IsOfTheSea ? 220 : 110;
        var hand = Hand(deed) * Size;
        holds.Paint(canvas, SKRect.Create(hand.X - thing / 2, -hand.Y - thing / 2, thing, thing));
        if (IsOfTheSea) ((Sprite)$"hands of {Name}").Paint(canvas, place);
    }
}
