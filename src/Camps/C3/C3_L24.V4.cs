/*
 * Builds a short picture dialogue about a lost ice cream. V4 hands TalkInPictures an opening view
 * without words and then seven entries of speaker, spoken line and view, in the order in which the
 * talk runs. Drop and IceCreamStall make the pictures that recur; the stall is also used by V7, so
 * a change to it shows in both places.
 */
namespace Kestova.Camps;

// From the first line on everybody but Bear sees where his ice cream is.
public sealed partial class C3_L24
{
    /// <summary>
    /// Drawn apart from Bear, so its x and y are set by hand against his in each view: Bear at 260
    /// has the drop at 420, Bear at 130 has it at 250. Move or resize one and the other must
    /// follow.
    /// </summary>
    static Node Drop(float x, float y, float size) => Pic("pink drop", x, y, size);

    /// <summary>
    /// Built round its own 0, 0 and joined by AsOne, so that callers can place and scale it in one
    /// piece: V4 puts it at 480, -20, V7 makes it .75 as large. The x - 5 of the three ice creams
    /// follows the box, whose middle is at -5.
    /// </summary>
    static Node IceCreamStall() => AsOne(
        Near("food stall", 0, 0, 820),
        Box(-5, -60, 500, 210, 20, "#FFF3DC", "#F3CFA0"),
        AsOne(SideBySide(3, 160).Select(x => Pic("🍦", x - 5, -60, 190))),
        Pic("🍦", 0, 350, 330));

    public Node V4() => TalkInPictures(
        // Their noses meet.
        View(Place.Beach, Mood.Evening, 1.5f,
            Pic("soft light", 0, 60, 1400),
            Pic("🍦", 20, -20, 720).Floating(),
            Friend("bear", -330, Pose.Ask, 1.2f, -420).Feels(Feeling.Yummy),
            Friend("mouse", 285, Pose.Ask, 1.25f, -230).Feels(Feeling.Yummy),
            Pic("🪣", 305, -330, 300),
            Pic("💛", 20, 430, 150).Comes(.5f)),
        ("bear surprised", "Where is my ice cream?", View(Place.Beach, Mood.Day, 1.3f,
            Pic("☀️", 560, 330, 300),
            Friend("bear", -160, Pose.Hold, 1.2f, -350, "empty cone").Looks(8, -4),
            Drop(-95, -300, 170),
            Friend("🦀", 560, Pose.Cheer, .9f, -390))),
        ("mouse", "It's in your hand, Bear.", View(Place.Beach, 1.6f, 300,
            Friend("bear", 430, Pose.Hold, 1.85f, -660, "empty cone").Looks(-8, 4).Feels(Feeling.Surprised),
            Friend("mouse", -380, Pose.PointUp, 1.3f, -400).FacingRight())),
        ("bear sad", "No, that's only a cone. It's empty!", View(Place.Beach, 1.8f, -200, 40,
            Friend("bear", -260, Pose.Shrug, 1.6f, -620),
            Pic("cone upside down", 110, 60, 420).Wobbles(8, .3f).Wobbles(8, 1.2f),
            Friend("🪰", 130, Pose.Fly, .7f, -260).Comes(.4f).Moves(560, 30, .5f, 1.2f))),
        // From down there she sees it.
        ("mouse", "It's so hot today! Look at your shoes.", View(Place.Beach, 1.7f, 200, 40,
            Friend("bear", 260, Pose.Stand, 3.2f, -380),
            Drop(420, -230, 330),
            Friend("mouse", -480, Pose.Point, 1, -400))),
        ("bear surprised", "Oh no! My ice cream is on my shoe!", View(Place.Beach, Mood.Day, 1.4f,
            Friend("bear", 0, Pose.Toes, 1.5f, -350),
            Drop(130, -270, 230))),
        ("mouse hungry", "Can I have it? I'm small, and one drop is enough!", View(Place.Beach, Mood.Evening, 2, -300, 40,
            Friend("bear", 130, Pose.Stand, 5, -430),
            Drop(250, -140, 460),
            Friend("mouse", -480, Pose.Cheer, 1.4f, -420),
            Pic("🥄", -200, -100, 380).Turned(180))),
        ("bear laughs", "Ha, ha! Let's buy two new ones!", View(Place.Beach, Mood.Evening, 1.4f, 300,
            IceCreamStall().At(480, -20),
            Friend("mouse", -560, Pose.Hold, 1, -400, "🍦").FacingRight(),
            Friend("bear", -170, Pose.Hold, 1.15f, -420, "🍦").FacingRight())));
}
