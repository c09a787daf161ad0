/*
 * Plays a talk by night in which the princess takes the fox for the dragon and ends by throwing
 * him a cake. V6 gives TalkInPictures one picture without a line, InTheCream, and then seven lines
 * in their order, each with its speaker, mood and page. The pages share nothing but the moonlight
 * colour and Bush, and much of what they tell lies in the order of their pieces, where a later one
 * covers an earlier one.
 */
namespace Kestova.Camps;

// By night the princess takes Fox's tail for the dragon's.
public sealed partial class C3_L08
{
    /// <summary>
    /// V2 lights its castle with this colour as well, so a new value changes the night there too.
    /// </summary>
    static readonly Color moonlight = "#A9AEEC";

    public Node V6() => TalkInPictures(InTheCream(),
        ($"{girl} worried", "Dragon, can you help me? Where is my ring?", SeenFromTheWall()),
        ("fox surprised", "I'm not a dragon. I'm Fox!", OutOfTheBush()),
        (girl, "But you have a long tail.", HisShadow()),
        ("fox effort", "Yes, but I can't fly.", BeforeTheMoon()),
        ($"{girl} happy", "Can you catch a cake?", AtHerWindow()),
        ("fox hungry", "A cake? I can catch it! Throw it!", HungryFox()),
        ($"{girl} laughs", "Ha, ha! One, two, three!", ThroughTheNight()))
        .Speaks(girl, with: "mei");

    /// <summary>
    /// The light is already put on here, so callers don't add it as they do for the castle.
    /// </summary>
    static Node Bush(float x, float y, float size) => Near("bush", x, y, size).Lit(moonlight);

    // Of him only the tail is seen.
    static Node SeenFromTheWall() => View(Place.Hills, Mood.Night, 1.4f, 0, 160,
        Pic("🌕", 120, 360, 230),
        Group("tail", 500, 190, 90, 280, new Mask(), Friend("fox", 282, Pose.Stand, 1.3f, -305).FacingRight()).Mirrored().Wobbles(7, .4f).Wobbles(7, 1.6f),
        Bush(420, -70, 640),
        Princess(-430, Pose.Beckon, 1.25f, y: -420).Feels(Feeling.Worried),
        Near("castle", -430, -290, 2900).Lit(moonlight));

    /// <summary>
    /// The bush follows the fox in the list and has the same x, so he looks out from behind it.
    /// </summary>
    static Node OutOfTheBush() => View(Place.Castle, Mood.Night, 2.2f, 500, -100,
        Friend("fox", 60, Pose.Cheer, 1.7f, -560).Feels(Feeling.Surprised),
        Bush(60, -400, 1400),
        Friend("🦔", -660, Pose.Stand, .8f, -330).Feels(Feeling.Surprised));

    // What stands on the wall behind him is a dragon indeed.
    static Node HisShadow() => View(Place.Castle, Mood.Night, 2.6f, 900, 230,
        Pic(Silhouette(TheDragon, "#120C38B0"), 420, 30, 1000).Floating(),
        Friend("fox", 80, Pose.Think, .9f, -360).Looks(8, 8),
        Princess(-580, Pose.Point, 1.5f, y: -640));

    /// <summary>
    /// His flight is a short hop: up from -300 to -130 between .4 and .75, then down to -330
    /// between .8 and 1.05. The sitting pose and the bounce are both set to 1.05, the moment he
    /// lands, and must move with it.
    /// </summary>
    static Node BeforeTheMoon() => View(Place.Hills, Mood.Night, 1.5f, 0, -100,
        Pic("🌕", 40, 110, 900),
        Friend("🦉", 700, Pose.Fly, .8f, 130).Moves(-600, -20, .2f, 1.6f),
        Friend("fox", 40, Pose.Fly, 1.15f, -300).Feels(Feeling.Effort).Moves(40, -130, .4f, .35f).Moves(40, -330, .8f, .25f).Does(Pose.SitOnTheGround, 1.05f).Sounds("fx:bounce", 1.05f));

    static Node AtHerWindow() => View(Place.Hills, Mood.Night, 1.6f, 0, 160,
        Pic("🌕", -760, 200, 260),
        Princess(-300, Pose.Point, 1.5f, y: -560),
        Pic("🎂", 250, -150, 620).Floating(),
        Near("castle", -40, -410, 3400).Lit(moonlight));

    static Node HungryFox() => View(Place.Castle, Mood.Night, 1.9f, 560, 0,
        Friend("fox", 0, Pose.Cheer, 1.8f, -760).Feels(Feeling.Hungry).Looks(-5, 8),
        Friend("mouse", 620, Pose.Hold, 1, -350, "🍽️").Feels(Feeling.Surprised));

    /// <summary>
    /// The cake flies in two stretches, from .1 to 1.7 and from 1.9 to 3.1, and stops at 520, short
    /// of the fox at 660. That it hits him is seen only in InTheCream.
    /// </summary>
    static Node ThroughTheNight() => View(Place.Castle, Mood.Night, 1.2f,
        Princess(-690, Pose.Cheer, .85f, y: -340).Feels(Feeling.Laughs),
        Friend("fox", 660, Pose.Cheer, .85f).Feels(Feeling.Hungry).Looks(-8, 8),
        Pic("🎂", -560, 160, 420).Turns(-40, .1f, 2).Moves(-60, 230, .1f, 1.6f).Moves(520, 130, 1.9f, 1.2f));

    /// <summary>
    /// The ring she asked for in the first line turns up here in the fox's hand.
    /// </summary>
    static Node InTheCream() => View(Place.Castle, Mood.Night, 1.8f, 300, 40,
        Friend("fox", 200, Pose.Hold, 1.5f, -520, Ring).Behind(Pic("cream", 0, 0, 0), .1f, .75f).Feels(Feeling.Happy),
        Pic("✨", 330, -120, 170).Comes(.4f),
        Princess(-440, Pose.Clap, 1.2f, y: -430).Feels(Feeling.Laughs));
}
