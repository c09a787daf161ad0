/*
 * Tells a story in six groups of two lines, and holds two helpers that other scenes use as well.
 * Each line brings a name, its words and a picture of its own, and PictureForEachLine.Story gets
 * them in the order in which they are read. InTheKitchen makes kitchen views here and for the
 * close pages of V2. Rug is drawn 1280 wide around its middle and then scaled by width / 1280, so
 * 1280 leaves it as drawn and the 620 in V3 makes it a little less than half as large. New paths
 * must keep to 640 on either side, or the widths no longer hold.
 */
namespace Kestova.Camps;

// The guests are coming, and Jun thinks of everything but the chairs.
public sealed partial class C3_L22
{
    /// <summary>
    /// Only the place and the 20 are fixed here, and the rest goes on to View as it came: the first
    /// picture of V1 becomes the kitchen by day with 1.5, -200 and 20. Another number instead of
    /// the 20 changes the pages that AtTable makes, too, not just this story.
    /// </summary>
    static Node InTheKitchen(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(Place.Kitchen, hour, zoom, x, 20, there);

    // A red cloth on the floor.
    static Node Rug(float x, float y, float width) => Group("rug for a picnic", x, y, 0, 0,
        Cut("M -640 130 L -480 -120 H 480 L 640 130 Z", 24, "#FF8C7A", "#E0604F"),
        Stroke("M -590 50 H 590 M -520 -50 H 520 M -330 120 L -250 -110 M 0 120 V -110 M 330 120 L 250 -110", 26, "#FFF1CF")).Sized(width / 1280);

    /// <summary>
    /// Within a picture the pieces go from back to front: on the last one the friends come first,
    /// then the rug, then the food that lies on it. What moves together has to be given the same
    /// way twice. Jun and his pile of plates both start at x -330 and go to 40 with the same 0 and
    /// 2.4, and if only one of them is changed, the plates leave his hands. The hour is told by the
    /// pictures as well, from day through evening to night, so a line that changes its group may
    /// need another Mood.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("mum worried", "Jun! Our guests are coming! Can you help me?", InTheKitchen(1.5f, -200, Mood.Day,
                Friend("mum", -230, Pose.Cook, 1.25f, -440),
                Pic("⏰", 560, -150, 620).Floating().Trembles(.2f).Trembles(1.2f).Trembles(2.2f))),
            // He is ready before she has asked.
            ("jun proud", "Yes, I can! Let's set the table.", InTheKitchen(1.8f, 260, Mood.Day,
                Table(330, -270, 1150),
                Pic("fork on the cloth", 20, -60, 300),
                Pic(Plate, 330, -50, 330),
                Pic(Glass, 640, 20, 240),
                Friend("jun", -430, Pose.Point, 1.25f, -450, wears: "cook's cap").FacingRight())),
        ],
        [
            ("mum", "Can you bring the plates?", View(Place.LivingRoom, Mood.Day, 1.3f,
                Friend("mum", -560, Pose.Point, 1.2f, -330),
                Table(200, -250, 1350),
                Friend("🐁", 230, Pose.Shrug, 1, -110))),
            ("jun effort", "Here you are!", View(Place.LivingRoom, 1.5f, 200, 20,
                Friend("jun", -330, Pose.Carry, 1, -560).AtIt().Moves(40, -560, 0, 2.4f),
                Pic("pile of plates", -330, 200, 620).Moves(40, 200, 0, 2.4f).Wobbles(5, .1f, .3f).Wobbles(5, 1.3f, .3f),
                Friend("mum", 640, Pose.Mouth, 1.1f, -400).Feels(Feeling.Scared).Looks(-8, 6))),
        ],
        [
            ("mum", "And now the napkins. Quick, quick!", View(Place.LivingRoom, Mood.Evening, 1.7f, -300, 20,
                Friend("mum", -200, Pose.Clap, 1.4f, -560),
                Pic("⏰", 470, -60, 460).Floating().Trembles(.3f).Trembles(1.5f))),
            ("jun laughs", "I can run! Whoosh!", View(Place.LivingRoom, Mood.Evening, 1.4f, 300, 20,
                Friend("jun", 160, Pose.Run, 1.35f, -420).FacingRight().AtIt(),
                Pic("💨", -330, -260, 330).Mirrored(),
                Pic(Napkin, -160, 250, 230).Turned(60).Bobs(0, 50, .1f, .4f).Bobs(0, 50, 1, .4f),
                Pic(Napkin, -450, 150, 250).Turned(-40).Bobs(0, 60, .3f, .4f).Bobs(0, 60, 1.2f, .4f),
                Pic(Napkin, -700, -20, 230).Turned(110).Bobs(0, 50, .2f, .4f),
                Friend("🐈", 720, Pose.Jump, .9f, -330).Feels(Feeling.Scared))),
        ],
        [
            ("jun proud", "The soup is on the table, and the pie, and the ham.", View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 20,
                Friend("jun", 230, Pose.PointUp, 1.05f, -140),
                Table(0, -230, 1800, "🍲", Pie, Ham))),
            ("mum happy", "Thank you, Jun! Everything is ready.", View(Place.LivingRoom, Mood.Evening, 1.6f, -200, 20,
                Together("mum", Pose.Hug, "jun", 0, 1.3f, -430),
                Pic("💛", 480, 250, 190).Comes(.5f))),
        ],
        [
            ("bear friendly", "Ding, dong! Good evening!", View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                Near("open cottage", 520, 60, 1050),
                Friend("rabbit", -640, Pose.Wave, 1, -390).FacingRight(),
                Friend("bear", -150, Pose.Hold, 1.25f, -430, "💐").FacingRight(),
                Pic("🔔", 190, 200, 150).Wobbles(18, .1f).Wobbles(18, 1))),
            ("rabbit happy", "What a beautiful table! Can we sit down?", View(Place.LivingRoom, Mood.Night, 1.5f, 200, 20,
                Friend("rabbit", -680, Pose.Clap, 1.2f, -340).FacingRight(),
                Friend("bear", 640, Pose.Eyes, 1.1f, -260).Feels(Feeling.Hungry).Looks(-8, -6),
                Table(90, -260, 1450, dinner))),
        ],
        [
            // Bear has sat down already.
            ("mum scared", "Oh no! Jun! Where are the chairs?", View(Place.LivingRoom, Mood.Night, 1.4f, -200, 20,
                Friend("mum", -420, Pose.Head, 1.3f, -430).Looks(8, -6),
                Friend("bear", 330, Pose.Fall, 1.3f, -400).AtIt().Feels(Feeling.Surprised),
                Pic("💐", 720, -300, 220).Turned(60))),
            ("jun laughs", "No problem! Today we're eating on the floor!", View(Place.LivingRoom, Mood.Night, 1.3f,
                Pic("soft light", 0, -200, 1500),
                Friend("mum", -700, Pose.SitOnTheGround, 1, -290).Feels(Feeling.Happy),
                Friend("rabbit", -330, Pose.SitOnTheGround, .95f, -210).Feels(Feeling.Yummy),
                Friend("bear", 310, Pose.SitOnTheGround, 1, -210).Feels(Feeling.Happy),
                Friend("jun", 720, Pose.SitOnTheGround, 1, -290),
                Rug(0, -300, 1280),
                Pic("🍲", -330, -260, 210),
                Pic(Pie, 0, -240, 230),
                Pic(Ham, 300, -270, 210),
                Pic("🕯️", 150, -170, 170))),
        ]);
}
