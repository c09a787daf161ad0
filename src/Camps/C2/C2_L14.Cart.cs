/*
 * Asks six questions about the things Fox brings from the farm, and pairs each with a scene in
 * which he tells something about the same thing. V6 makes the pages with its small helpers In,
 * Food and Fox, then hands six spoken scenes to After in the order of the questions. Coats builds
 * a row of three from Coat and serves twice, on the onion's page and in the onion's scene. The
 * painted pictures are fetched by the names in Corn and Potato, so those must have been painted
 * before the views are shown.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox brings everything home, and nothing stays as it was.
public sealed partial class C2_L14
{
    public Node V6()
    {
        // Place, hour and x differ from page to page, while 1.4f and 60 are the same for all six.
        static Node In(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 60, with);
        // Looks the picture up by the thing's name. The potato on the first page calls Thing
        // directly instead, because it must keep the name "potato", which is the answer, while it
        // shows the Dirty picture.
        Node Food(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, PictureOf(name), x, size, then);
        // Every Fox made here stands at x -640, so on the herb page the one who takes the place of
        // nose is in the same spot and only his pose changes. In the pot and soup pages the new
        // one is made with Who at 130, close to the thing at 230.
        static Node Fox(Pose pose = Pose.Think) => Who("fox", -640, pose, 1.15f).FacingRight();
        // Kept in variables since Instead must point at the very node that is in the view. The
        // first three pages replace nobody, so they call Fox on the spot.
        Node nose = Fox(Pose.Nose), hat = Fox(Pose.Head), thirsty = Fox(Pose.Beg);

        // Questions and scenes run side by side: potato, onion, corn, herb, pot, soup. A question
        // that is added, moved or dropped needs the same done to its scene under After. On each
        // page the right thing is the one at x 230, and it alone carries the pieces that play.
        return AskOnPages(Place.Farm, "fox",
            new("It's dirty! Who needs a bath?", "potato", In(Place.Farm, Mood.Day, 0, Fox(Pose.Nose), Food("herb", -210, 380),
                Thing("potato", Dirty, 230, 400, Pic(Potato, 200, 0, 330).Floating().Wobbles(8, .1f).Wobbles(8, .8f), Pic("🛁", 230, -190, 620), Pic("🫧", 480, 130, 220).Comes(.2f)), Food("corn", 750, 380))),
            new("One coat, two coats, and wet eyes!", "onion", In(Place.Farm, Mood.Day, 200, Fox(), Food("pot", -260, 380),
                Food("onion", 230, 420, Pic("🧅", 230, -230, 420).Floating().Grows(.6f, .2f, .8f).Moves(230, -300, .2f, .8f), Coats(320, 300)), Food("corn", 750, 380))),
            new("It has so many yellow teeth!", "corn", In(Place.Garden, Mood.Day, 0, Fox(), Food("onion", -200, 380),
                // They bite.
                Food("corn", 230, 470, Pic(Corn, 230, -200, 560).Moves(-380, -170, .2f, .5f).Wobbles(9, .8f), Pic("💥", -420, 60, 230).Floating().Comes(.8f)), Food("soup", 750, 380))),
            new("Is it grass? Mmm, no! It smells good!", "herb", In(Place.Meadow, Mood.Day, 100, nose, Food("potato", -200, 380),
                Food("herb", 230, 400, new Instead { of = nose }, Fox(Pose.Hold).Gets("🌿", .1f).Does(Pose.Sneeze, .7f),
                    Pic("🌿", 230, -230, 400).Moves(800, 200, 1, .5f), Pic("💨", -260, 60, 260).Floating().Comes(1.1f)), Food("onion", 750, 380))),
            new("Is it a red hat? No, it's heavy!", "pot", In(Place.Farm, Mood.Evening, 0, hat, Food("corn", -200, 380),
                Food("pot", 230, 430, new Instead { of = hat }, Who("fox", 130, Pose.Dance, 1.35f).Wears("pot", 0), Pic("⭐", 430, 300, 150).Floating().Comes(.3f), Pic("⭐", -130, 290, 110).Floating().Comes(.5f)), Food("herb", 750, 380))),
            new("Is it orange juice? No, it's hot!", "soup", In(Place.Farm, Mood.Night, 200, thirsty, Food("potato", -200, 380),
                Food("soup", 230, 430, new Instead { of = thirsty }, Who("fox", 130, Pose.Shout, 1.4f).Feels(Feeling.Spicy), Pic("🔥", 490, 70, 330).Floating().Comes(.3f), Pic("soup", -480, -300, 300)), Food("onion", 750, 380))))
        .After(
            ([("fox", "Splish, splash! I wash the potato.")], View(new(Place.Farm), 1.5f, 0, 60,
                Friend("fox", -380, Pose.Wash, 1.5f, -500).FacingRight(), Pic(Potato, 270, 90, 430).Floating().Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("🛁", 300, -170, 780), Pic("🫧", 640, 230, 260).Floating().Comes(.6f))),
            ([("fox", "An onion has lots of coats.")], View(new(Place.Farm), 1.6f, 200, 60,
                Friend("fox", -620, Pose.Shrug, 1.35f, -480).FacingRight().Feels(Feeling.Surprised), Pic("🧅", 200, -260, 360), Coats(260, 330))),
            ([("fox", "Crunch! The corn is sweet.")], View(new(Place.Garden), 1.7f, -100, 60,
                Friend("fox", -330, Pose.Eat, 1.7f, -620, Corn).FacingRight().Feels(Feeling.Yummy), Pic(Corn, 470, -150, 640), Friend("🐁", 520, Pose.Eat, .9f, 90, Corn).Floating())),
            ([("fox", "One herb for me, one for you.")], View(new(Place.Meadow), 1.5f, 200, 60,
                Friend("fox", -330, Pose.Hold, 1.4f, -480, "🌿").FacingRight().Feels(Feeling.Happy), Friend("🐐", 400, Pose.Eat, 1.6f, -430, "🌿"))),
            // Whose legs are those?
            ([("fox", "Clang! Here comes the pot.")], View(new(Place.Farm, Mood.Evening), 1.5f, 0, 60,
                Friend("fox", -620, Pose.Ears, 1.3f, -460).FacingRight().Feels(Feeling.Surprised),
                Friend("bear", 900, Pose.Run, 1.3f, -450).Moves(260, -450, .1f, 1), Pic("pot", 900, -80, 560).Floating().Moves(260, -80, .1f, 1).Wobbles(5, 1.2f))),
            ([("fox", "Shh! The soup says blub, blub.")], View(new(Place.Farm, Mood.Night), 1.7f, 200, 60,
                Friend("fox", -440, Pose.Hush, 1.6f, -600).FacingRight(), Pic("soup", 360, -170, 820), Pic("🫧", 240, 130, 210).Floating().Moves(180, 330, .2f, 1.6f), Pic("🫧", 520, 140, 160).Floating().Moves(560, 360, .6f, 1.6f))));
    }

    // They hang on a line, the largest first.
    static Node Coats(float x, float y) => AsOne(
        [Cord("#F2E2C4", 9, new(-1000, y + 40), new(1000, y + 10)), .. SideBySide(3, 300).Select((at, i) => Coat(x + at, y - 90 + i * 12, 1 - i * .16f))]);

    /// <summary>
    /// Drawn round 0, 0 and only then sized and moved, so the buttons keep their place on the cloth
    /// at any size. The two ovals come after the cloth because later parts lie over earlier ones.
    /// Coats asks for sizes 1, .84 and .68 and lifts each smaller coat by 12 to keep it near the
    /// cord.
    /// </summary>
    static Node Coat(float x, float y, float size) => AsOne(
        Stroke("M -62 88 L 0 122 L 62 88 M 0 122 V 146", 11, "#8A5A3C"),
        Cut("M -40 -96 L -62 -88 L -150 20 L -104 58 L -74 26 C -96 80 -92 110 -70 130 H 70 C 92 110 96 80 74 26 L 104 58 L 150 20 L 62 -88 L 40 -96 Q 0 -60 -40 -96 Z", 14, "#F3BC6E", "#C9803A"),
        Oval(0, 10, 20, 20, "#8A5A3C"),
        Oval(0, -50, 20, 20, "#8A5A3C")).Sized(size).At(x, y);
}
