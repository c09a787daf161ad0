/*
 * Builds the figures of people at work and gives them pictures that can be asked for by job. The
 * emoji string is the key throughout: Helper picks clothes by it, Tool picks what the hands hold,
 * and the table joins it to a job name for Of and Paint. Somebody new needs a row in the table and
 * a case in Tool.
 */
namespace Kestova.Camps;

/// <summary>People who can help, in their clothes; and their pictures: "our lifeguard", "our singer" …</summary>
static class Helpers
{
    public const string Swims = "👱🏻‍♂️", Sings = "👩🏻‍🦰", Knows = "👩🏻‍🔬", Writes = "👩🏻‍🦱";
    public const string Plants = "👨🏻‍🌾", Heals = "👨🏻‍⚕️", Builds = "👷🏻", Repairs = "👨🏻‍🔧", Rescues = "👩🏻‍🚒";

    /// <summary>Each has what belongs to the work, unless the hands are busy.</summary>
    public static Node Helper(string who, float x, Pose pose = Pose.Hold, float size = 1, float y = Ground, Sprite? holds = null)
    {
        // What the caller passes goes first; the tool is only a fallback, and only for Pose.Hold.
        // Sings holds "🎤" by default, but nothing with Pose.Wave.
        var node = Friend(who, x, pose, size, y, holds ?? (pose == Pose.Hold ? Tool(who) : null));
        return who switch
        {
            Swims => node.Dressed("#FFD23F", "#E5484D", shoes: "#F3BE9C").Wears(Clothes.TShirt),
            Sings => node.Dressed("#D6294A", "#D6294A", shoes: "#FFD24A"),
            Writes => node.Dressed("#4F7DE0", "#2E3F6E"),
            _ => node,
        };
    }

    /// <summary>
    /// Of takes the first match and throws for a job that is not listed here.
    /// </summary>
    static readonly (string Name, string Who)[] people =
        [
            ("lifeguard", Swims), ("singer", Sings), ("scientist", Knows), ("reporter", Writes), ("gardener", Plants), ("vet", Heals), ("builder", Builds),
            ("mechanic", Repairs), ("firefighter", Rescues),
        ];

    /// <summary>Who does this work?</summary>
    public static string Of(string job) => people.First(p => p.Name == job).Who;

    /// <summary>
    /// Rescues has no case of its own and gets the last one, as would any string not named here.
    /// </summary>
    static Sprite Tool(string who) => who switch
    {
        Swims => "🛟",
        Sings => "🎤",
        Knows => "🧪",
        Writes => "🎙️",
        Plants => "watering-can",
        Heals => "🐶",
        Builds => "🧱",
        Repairs => "🔧",
        _ => "🧯",
    };

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, who) in people)
            Sprite.Paint($"our {name}", 512,
                rest => rest != "" ? null : Group(name, 0, 0, 512, 512, Helper(who, 0, size: 1.05f, y: -370), who == Plants ? Pic("🌹", 170, -170, 150) : null));
    }
}
