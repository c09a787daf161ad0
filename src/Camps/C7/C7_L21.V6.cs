/*
 * Sets the six lines of the owl's song beside six pages at night and hands the pairs to Song in
 * singing order. The lorry, the warm glow and the night people are built by helpers that the
 * class's games use as well, so a change there shows here too.
 */
namespace Kestova.Camps;

// Whoever works at night sings about it, and Pip wants to help there, too.
public sealed partial class C7_L21
{
    /// <summary>
    /// In the fourth line the dog is handed to Lorry as the driver, so it takes the usual driver's
    /// place behind the cab window. Lorry shrinks the cab with the rest, to 302 × .8 = 242 left of
    /// the middle. Its beam, the snore and Pip are in the outer group because they must move with
    /// it.
    /// </summary>
    public Node V6() => Song("owl", "owl",
        ("Who works at night when the street is blue?",
            Page(Place.Street, Mood.Night,
                Friend("owl", -300, Pose.Sing, 1.25f),
                Glow(420, -60, 1500), Near("street lamp", 760, 20, 860), Near("street lamp lights", 760, 20, 860),
                Friend("pip", 420, Pose.Dance, 1.4f))),
        ("Me, says the owl, and the baker, too!",
            Page(Place.Kitchen, Mood.Night, Glow(40, -60, 2000), Friend("owl", -420, Pose.Cheer, 1.2f), Oven(40), Worker(BakerHead, 520, Pose.Hold, 1, "🥖"))),
        ("The guard has a torch, and she looks behind doors.",
            Page(Place.Museum, Mood.Night,
                Pic("🚪", 330, -40, 660).Floating(),
                Torchlight(-300, -10), Worker(GuardHead, -360, Pose.Hold, 1.2f, "🔦"),
                Friend("pip", 600, Pose.Hold, 1.05f, holds: "🧸"))),
        ("The lorry drives by, and the lorry dog snores.",
            Page(Place.Street, Mood.Night,
                Group("lorry", 620, 0, 0, 0, Torchlight(-400, -205, -800), Lorry(0, .8f, Friend("🐶", 0, Pose.Stand, .74f, -285).Feels(Feeling.Asleep)), Pic("💤", -400, 260, 170), Friend("pip", 160, Pose.Ears, .6f, 185)).Moves(60, 0, 0, 4))),
        ("Astronomers count, and they say to the moon:",
            Page(Place.Hills, Mood.Night, Telescope(200), Pic("🌝", -480, 230, 330), Pic("⭐", 620, 330, 120), Pic("⭐", 420, 390, 80))),
        ("\"Please stand still! We start work very soon!\"",
            Page(Place.Hills, Mood.Night, Big("🌝", -300, 80, 640), Worker(AstronomerHead, 420, Pose.Shout, 1.2f))));
}
