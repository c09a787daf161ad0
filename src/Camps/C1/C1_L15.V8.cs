/*
 * Builds a quiz of ten pages, on each of which one thing answers the question. V8 first makes the
 * friends and toys that must vanish, then the pages with OnPages, and last wraps the quiz with a
 * counter and a closing view. On nine pages the right thing carries an Instead, which names what
 * it replaces, followed by the pictures that come in its place. On the tenth page the robot
 * himself is the answer and has a second look of his own.
 */
namespace Kestova.Camps;

// The robot loves to tidy up, and puts everybody away.
public sealed partial class C1_L15
{
    /// <summary>
    /// Stands the robot on the common floor height, Feet, whatever his size or pose.
    /// </summary>
    static Node Tidies(float x, Pose pose = Pose.Cheer, float size = 1.15f) => Friend("robot", x, pose, size, Feet).AtIt();

    public Node V8()
    {
        var part = new C1_L15_V8();
        // Each of these is used twice: it stands on its page, and the right thing's Instead refers
        // to it. It has to be the same node, because a second one built alike would leave the
        // first standing there. The toys are joined into one node so that both go together.
        Node toys = AsOne(Pic("🧸", -400, -320, 210), Pic("⚽", -230, -340, 170)), tired = Tidies(-650, Pose.Stand), rolls = Tidies(650, Pose.Stand),
            brown = Tidies(-640, Pose.Beckon), drives = Tidies(-640, Pose.Stand), dressed = Tidies(640, Pose.Shrug), reads = Tidies(-640, Pose.Stand), old = Friend("mouse", 620, Pose.Hold, 1.15f, Feet, "📰"),
            teddy = Friend("pip", -640, Pose.Hold, 1.15f, Feet, "🧸");
        // The second text of a question names the right thing, and must match the name given to
        // Thing or Spot on that page. Pictures after the Instead are listed from back to front, so
        // the basket comes after the toys in it. On the last page the robot is rebuilt without a
        // head: it flies by itself to (260, 360) until .5 and to (600, 30) until .9, when it
        // bounces, behind the basket at x 600. On the wheel page wheel and runner move as one
        // node, so he stays on top.
        var quiz = part.OnPages(Place.Bedroom,
            new("Tidy up! Put the toys in the basket.", "basket", View(Place.LivingRoom, 1.3f, 0, 40,
                Tidies(-680, Pose.Point).FacingRight(), toys,
                Thing("basket", Basket, 380, 480, new Instead { of = toys }, Friend("fox", 380, Pose.Shrug, .95f, -250).Feels(Feeling.Surprised), Pic("🧸", 220, -60, 190), Pic("⚽", 550, -60, 170), Pic(Basket, 380, -184, 480)),
                Thing("bin", Bin, 30, 380), Thing("shelf", "scenery/shelf", 780, 480))),
            new("<by=robot>I'm tired! Where is my bed?", "bed", View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.4f, 0, 40,
                tired,
                Thing("basket", Basket, -180, 380),
                Thing("bed", Bed, 330, 620, new Instead { of = tired }, Friend("robot", 330, Pose.SleepInBed, 1.15f, Feet), Pic("💤", 330, 230, 230).Comes(.5f)),
                Thing("bin", Bin, 800, 340))),
            new QuestionPage("This newspaper is old. Where does it go?", "bin", View(Place.Street, 1.5f, 0, 60,
                old,
                Thing("basket", Basket, -660, 420),
                Thing("bin", Bin, -60, 500, new Instead { of = old }, Friend("mouse", -60, Pose.Shout, .95f, -130).Feels(Feeling.Angry), Pic("📰", 150, 90, 210).Turned(-20), Pic(Bin, -60, -175, 500), Tidies(620)))).Or(Thing("shelf", "scenery/shelf", 0, 440)),
            new QuestionPage("Put the teddy on the shelf.", "shelf", View(Place.Room, 1.3f, 0, 40,
                teddy,
                Thing("basket", Basket, -120, 400),
                Thing("shelf", "scenery/shelf", 420, 640, new Instead { of = teddy }, Pic("scenery/shelf", 420, -112, 640),
                    Friend("pip", 560, Pose.SitOnTheGround, .7f, 85).Feels(Feeling.Surprised), Pic("🧸", 290, 180, 240), Tidies(-640)))).Or("bed"),
            new QuestionPage("A car has four of them.", "wheel", View(Place.Hills, 1.4f, 0, 60,
                rolls,
                Thing("bin", Bin, -700, 380),
                Thing("wheel", Wheel, -120, 460, new Instead { of = rolls }, AsOne(Pic(Wheel, -120, -193, 460).Turns(-600, 0, 3), Friend("robot", -120, Pose.Run, .75f, -30).AtIt()).Moves(260, 0, .2f, 2)))).Or("📘"),
            new QuestionPage("<by=robot>He's brown. He sleeps in my bed.", "teddy", View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.2f, 0, 40,
                brown,
                Thing("teddy", "🧸", 40, 430, new Instead { of = brown }, Pic("scenery/wooden bed", 40, -190, 700), Friend("bear", 40, Pose.SitOnTheGround, .8f, -215).Feels(Feeling.Surprised), Tidies(-640, Pose.Hold), Pic("🧸", -640, -130, 260)),
                Thing("book", "📘", 700, 330))).Or("🚗"),
            new QuestionPage("It has wheels. It's red.", "car", View(Place.Street, Mood.Evening, 1.3f, 0, 40,
                drives,
                Thing("T-shirt", "👕", -150, 360),
                Thing("car", "🚗", 440, 560, new Instead { of = drives }, Friend("robot", 200, Pose.Drive, 1.2f, Feet).AtIt().Moves(330, Feet, .2f, 1.5f), Pic("💨", 760, -220, 260).Comes(.4f)))).Or("📘"),
            new QuestionPage("Put it on! It's green.", "T-shirt", View(Place.Garden, 1.3f, 0, 60,
                dressed,
                Thing("T-shirt", "👕", -60, 430, new Instead { of = dressed }, Tidies(640, Pose.Shrug), Pic("👕", 640, 110, 470).Wobbles(8, .2f).Wobbles(8, 1)),
                Thing("basket", Basket, -640, 430))).Or("🚗"),
            new QuestionPage("It's blue. Open it and read!", "book", View(Place.Park, 1.3f, 0, 40,
                reads,
                Thing("book", "📘", -60, 400, new Instead { of = reads }, Friend("robot", -200, Pose.Read, 1.35f, Feet).Feels(Feeling.Happy).Wobbles(6, .2f), Pic("🎵", 130, 230, 230).Comes(.6f)),
                Thing("car", "🚗", 540, 430))).Or("basket"),
            new QuestionPage("Head, arms, legs! Beep, beep!", "robot", View(Place.Laboratory, Mood.Night, 1.2f, 0, 40,
                Thing("car", "🚗", -640, 400),
                // He tidies himself up.
                Kit.Spot("robot", 0, -80, 440, 640, Tidies(0, Pose.Wave, 1.3f),
                    Robot(0, -80, .9f, "robot's legs", "robot's body", "robot's left arm", "robot's right arm").Wobbles(5, .2f),
                    Pic("robot's head", 0, 160, 390).Moves(260, 360, .1f, .4f).Moves(600, 30, .5f, .4f).Sounds("fx:bounce", .9f), Pic(Basket, 600, -200, 460)),
                Pic(Basket, 600, -200, 460))).Or("🧸"));
        // The closing view brings back those who were put away: fox in the basket, Pip on the
        // shelf, mouse in the bin. They are built anew, since the quiz keeps its own. The robot's
        // last line is spoken over it.
        return WithCounter(quiz, part, View(new(Place.Bedroom) { Without = Furnishing.All }, 1.2f, 0, 40,
                Friend("fox", -680, Pose.Shrug, .9f, -250).Feels(Feeling.Surprised), Pic(Basket, -680, -190, 460),
                Pic("scenery/shelf", 640, -112, 640), Friend("pip", 640, Pose.SitOnTheGround, .7f, 85).Feels(Feeling.Surprised),
                Friend("mouse", 260, Pose.Shout, .8f, -130).Feels(Feeling.Angry), Pic(Bin, 260, -190, 430),
                Tidies(-200, Pose.Dance, 1.4f)))
            .Ends("robot", "Beep, beep! All tidy! Where are my friends?");
    }
}
