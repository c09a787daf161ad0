/*
 * Builds six seek-and-touch questions, asked by a bear on holiday. V5 passes AskOnPages a line,
 * the name of the right answer and a page with three things to touch, whose names must include
 * that answer. Flying and Buried make things in the air and in the sand; both take what is played
 * at a touch and fall back on the plain picture when nothing is given. The bears are made
 * beforehand, as one of them is also named by an answer that replaces him.
 */
namespace Kestova.Camps;

// On holiday everything has gone its own way, and Duck is there already.
public sealed partial class C3_L21
{
    public Node V5()
    {
        // Stands at the left edge and looks into the page. Pages with something on that side draw
        // their bear at 730 themselves.
        static Node Bear(Pose pose) => Friend("bear", -730, pose, 1.1f, -400).FacingRight();
        // The touch area is a little smaller than the picture: a plane of 580 gets 493 by 406. The
        // fallback draws a new picture, so the resting one isn't used twice.
        static Node Flying(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> does) =>
            Spot(name, x, y, size * .85f, size * .7f, Pic(picture, x, y, size), does.Any() ? does : [Pic(picture, x, y, size)]);
        static Node Buried(string name, Sprite picture, float x, params IEnumerable<IPiece?> does)
        {
            // The sand comes second and lies lower, at -315 against -170, so it covers the foot of
            // the picture and the thing looks stuck in it.
            Node There() => AsOne(Pic(picture, x, -170, 400).Turned(-14).Floating(), Pic("sand", x, -315, 500));
            // The touch area is the same for whatever is buried, so it gives no hint. There() runs
            // again for the fallback, to make a node of its own.
            return Spot(name, x, -190, 400, 420, There(), does.Any() ? does : [There()]);
        }
        // The bear with the hat must be this very node both on the page and in Instead: when the
        // bird is touched he makes way for a bear holding his bare head, while the bird carries
        // off the hat.
        Node looks = Bear(Pose.PointUp), catches = Bear(Pose.Cheer), hat = Friend("bear", -730, Pose.Wave, 1.1f, -400, wears: "🎩").FacingRight();
        // Movements and what answers them share their times. The plane starts down at .1 and takes
        // .9, so the splash, the drops and the duck come at 1; a slower plane needs later ones.
        return AskOnPages(Place.Beach, "bear",
            new("You can land here! Look up. Where is the plane?", "plane", View(Place.Beach, 1.3f, 200, 60,
                looks,
                Flying("plane", "scenery/plane", 130, 270, 580, Pic("scenery/plane", 130, 270, 580).Grows(1.5f, .1f, .9f).Turns(12, 0, .3f).Moves(60, -60, .1f, .9f).Turns(0, .9f, .3f).Sounds("fx:splash", 1),
                    Pic("💦", 480, 60, 220).Comes(1), Duck(90, Pose.Cheer, .7f, -10).Comes(1)),
                Flying("kite", "🪁", -320, 230, 430),
                Flying("balloon", "hot-air-balloon", 600, 220, 460))),
            new("Oh! My suitcase is in the sand. Where is it?", "suitcase", View(Place.Beach, 1.5f, -200,
                Friend("bear", 730, Pose.Shrug, 1.1f, -400),
                Buried("bucket", "🪣", 240),
                Buried("suitcase", Suitcase, -230,
                    Friend("🦀", -230, Pose.Carry, 1.1f, -400), AsOne(Pic(Suitcase, 0, 0, 430), Duck(0, Pose.Cheer, .6f, 175)).At(-230, -60).Moves(-230, 60, .1f, .4f)),
                Buried("passport", Passport, -700))),
            new("It has wings, but it isn't a plane. Who is it?", "bird", Close(Place.Mountains,
                hat,
                Flying("plane", "scenery/plane", -60, 300, 520),
                Choice("snail", "🐌", -200, 380),
                Spot("bird", 380, -60, 460, 460, Friend("🐦", 380, Pose.Stand, 1.35f, -400), new Instead { of = hat }, Bear(Pose.Head),
                    AsOne(Friend("🐦", 0, Pose.Fly, 1.05f, -190), Pic("🎩", 0, 318, 190)).At(380, -130).Moves(330, 20, .1f, .6f)))),
            new("The pilot is on holiday, too. Find her!", "pilot", View(Place.Beach, Mood.Evening, 1.5f, 260,
                Friend("🦀", -700, Pose.Wave, 1.1f, -400),
                Spot("pilot", 230, -130, 520, 560, Friend(Pilot, 260, Pose.SitOnTheGround, 1.1f, -390).Feels(Feeling.Content),
                    Pic("⛱️", 130, 120, 1050).Floating(), Friend(Pilot, 330, Pose.SitOnTheGround, 1, -390).PutsOn("🕶️").Gets("🍦", .1f).Feels(Feeling.Yummy)),
                Spot("grandma", -300, -180, 340, 460, Friend("grandma", -300, Pose.SitOnTheGround, 1.1f, -390, wears: "👒")),
                Spot("mei", 780, -180, 320, 460, Friend("mei", 780, Pose.SitOnTheGround, 1.1f, -390, wears: "🧢")))),
            new("Where is my passport? The wind has it!", "passport", View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
                catches, Pic("💨", 130, 390, 190),
                Flying("passport", Passport, 190, 230, 400, Pic(Passport, 190, 230, 400).Floating().Turns(380, 0, 1).Moves(330, -20, 0, .5f).Moves(-400, -60, .5f, .6f), Pic("💨", 330, 300, 230)),
                Flying("ticket", "🎫", -230, 290, 300),
                Flying("hat", "👒", 640, 60, 330))),
            new("Oh no! My ticket is flying away! Can you see it?", "ticket", View(Place.Beach, Mood.Evening, 1.5f, 100,
                Friend("bear", 730, Pose.Eyes, 1.1f, -400), Pic("dolphin leaps", -400, 60, 620),
                // The dolphin has it.
                Flying("ticket", "🎫", 10, 270, 330, Pic("🎫", 10, 270, 330).Turns(375, .1f, 1).Moves(-680, 170, .1f, .8f), Duck(360, Pose.Cheer, .9f, -390).Comes(.5f)),
                Choice("suitcase", Suitcase, 60, 360),
                Flying("passport", Passport, 350, 200, 300))));
    }
}
