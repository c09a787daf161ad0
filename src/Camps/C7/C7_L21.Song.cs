/*
 * Pairs six sung lines with six night scenes for the owl's song. A line and its scene go into Song
 * as one tuple, so moving a tuple moves words and picture together.
 */
namespace Kestova.Camps;

// Whoever works at night sings about it, and Pip wants to help there, too.
public sealed partial class C7_L21
{
    /// <summary>
    /// The lines rhyme two by two (blue and too, doors and snores, moon and soon), so they have to
    /// stay in these couples. In the fourth scene Pip belongs to the lorry's group, at 620 + 140 =
    /// 760 across, and so rides along when Moves shifts the group.
    /// </summary>
    public Node V6() => Song("owl", "owl",
        ("Who works at night when the street is blue?",
            Night(Place.Street,
                Friend("owl", -300, Pose.Sing, 1.25f),
                Pill("light", 420, -40, 420, 700, "#FFE58A60"),
                Friend("pip", 420, Pose.Dance, 1.4f))),
        ("Me, says the owl, and the baker, too!",
            Night(Place.Kitchen, Friend("owl", -420, Pose.Cheer, 1.2f), Oven(40), Worker(BakerHead, 520, Pose.Hold, 1.2f, "🥖"))),
        ("The guard has a torch, and she looks behind doors.",
            Night(Place.Museum,
                Flat("door", 330, -60, 330, 580, "#8A5A3C", 20),
                Beam(-300, -10), Worker(GuardHead, -360, Pose.Hold, 1.2f, "🔦"),
                Friend("pip", 600, Pose.Hold, 1.05f, holds: "🧸"))),
        ("The lorry drives by, and the lorry dog snores.",
            Night(Place.Street,
                Group("lorry", 620, 0, 0, 0, Pic("🚚", 0, -80, 760), Pic("🐶", -190, 80, 190), Pic("💤", -330, 230, 150), Friend("pip", 140, Pose.Ears, .7f, 190).Floating()).Moves(-240, 0, 0, 5))),
        ("Astronomers count, and they say to the moon:",
            Night(Place.Hills, Telescope(200), Pic("🌝", -480, 230, 330), Pic("⭐", 620, 330, 120), Pic("⭐", 420, 390, 80))),
        ("\"Please stand still! We start work very soon!\"",
            Night(Place.Hills, Big("🌝", -300, 80, 640), Worker(AstronomerHead, 420, Pose.Shout, 1.2f))));
}
