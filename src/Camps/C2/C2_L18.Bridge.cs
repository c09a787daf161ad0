/*
 * Builds the evening search, in which four lost things are looked for by torchlight in the park:
 * one call hands over the riddles, the next places the things, and the last gives what the light
 * shows at each of them.
 */
namespace Kestova.Camps;

// In the evening everybody has forgotten something in the park, and somebody has found it already.
public sealed partial class C2_L18
{
    /// <summary>
    /// The three lists are joined by key, so tea, fan, chess and swan must be spelled alike in
    /// each.
    /// </summary>
    public Node V3() => SearchWithTorch(
        [
            new("tea", "🍵", "Mouse is in the tea. Good evening!", "I'm thirsty. Where is my tea?"),
            new("fan", "🪭", "Grandma's fan! Thank you.", "It's so hot! Where is the fan?"),
            new("chess", "chessboard", "The bird plays chess at night, too.", "Where is Grandpa's chess?"),
            new("swan", "🦢", "Shh! The swan is asleep.", "It's white, and it has a long neck."),
        ], Place.Park)
        .Placed(("tea", -700, -190, 380), ("fan", -260, -190, 370), ("chess", 270, -190, 420), ("swan", 750, -130, 450))
        .InTheLight(
            ("tea", Friend("mouse", 0, Pose.Cheer, .75f, 40).Meant()),
            ("fan", Friend("grandma", 185, Pose.Cheer, .64f, -190).Meant()),
            ("chess", Friend("🐦", -20, Pose.Cheer, .75f, 80).Meant()),
            ("swan", Pic("💤", 60, 290, 200).Floating()));
}
