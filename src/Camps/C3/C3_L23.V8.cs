/*
 * Runs a quiz of ten pages in which the right thing is tapped in the sand, and gives it a picture
 * of the boat sailing home. V8 makes the friends and pages and joins the quiz to SailsHome, which
 * draws the boat and fills it through Loaded from the list in load. The tapped things come from
 * InTheSand, so an answer has to be the name of one of them on its page. What happens after a
 * right tap is written in that thing's own list.
 */
namespace Kestova.Camps;

// By moonlight the boat sails home, and somebody swims behind it.
public sealed partial class C3_L23
{
    /// <summary>
    /// The length of this list decides how many pieces the boat carries. V6 has a local of the same
    /// name, which hides this field there.
    /// </summary>
    static readonly Sprite[] load = [Coin, "💎", Coin, "👑", Coin, "🏺", Coin, "💍", Coin, "💎"];

    /// <summary>
    /// Five lie in a row, 92 apart, and the next row is 62 higher. Piece 7 is the third of the
    /// second row, at -6, 136, turned by 469 % 50 - 25 = -6. An i outside the list throws.
    /// </summary>
    static Node Loaded(int i) => Lies(load[i], -190 + i % 5 * 92, 74 + i / 5 * 62, 130).Turned(i * 67 % 50 - 25);

    // By night the old lunch looks for a better place.
    public Node V8()
    {
        // Place and size are fixed, so that one Pip can take the place of another without a jump;
        // only the pose and what she holds differ.
        static Node Pip(Pose pose, Sprite? holds = null) => Friend("pip", -740, pose, 1.05f, -400, holds).FacingRight();
        // These are the friends before the answer, and some are named for what comes next: digs
        // still shrugs, and map is Pip thinking. Each is shown on one page and named by an Instead
        // there, so it must be the same node in both.
        Node map = Pip(Pose.Think), digs = Pip(Pose.Shrug), falls = Friend("fox", -700, Pose.Walk, 1.1f, -400).FacingRight(), begs = Pip(Pose.Beg), dog = Friend("🐕", -700, Pose.Sit, 1, -400).FacingRight();
        // In the last page the times hang together: the ice cream flies from .8 for .6, and at 1.4
        // it leaves, the begging Pip leaves and the Pip who holds it appears. That page also
        // writes out QuestionPage, because a bare new(...) has no type on which Or could be
        // called.
        var quiz = By(new C3_L03_V8(), () => AskOnPages(Place.Beach, "pip",
            new("Open it on the table. Where are we?", "map", View(Place.Room, Mood.Evening, 1.5f, 0, 60,
                map,
                InTheSand("coin", -260, 360),
                InTheSand("map", 240, 620, new Instead { of = map }, Table(250, -400, 660, 200), Lies(Map, 250, -50, 680), OldLunch(0, 10, 170).Moves(480, -30, .4f, 1.5f), Pip(Pose.Mouth)),
                InTheSand("key", 780, 360))),
            new("Where is the X? Dig there!", "X", View(Place.Island, Mood.Evening, 1.4f, 200,
                digs,
                InTheSand("treasure", -350, 380),
                InTheSand("X", 290, 600, new Instead { of = digs }, Lies(Hole, 350, -260, 620), Friend("pip", -10, Pose.Dig, 1.05f, -400).FacingRight(), OldLunch(360, 30, 400).Moves(360, 130, .2f, .4f)),
                InTheSand("feet", 790, 340))),
            new("Dog likes digging holes. Can you see one?", "hole", View(Place.Beach, Mood.Evening, 1.5f, -200,
                dog,
                InTheSand("hole", -60, 720, new Instead { of = dog }, Lies(Hole, -60, -270, 720), Friend("🐕", -60, Pose.Cheer, 1.1f, -300).Floating().Comes(.1f), Lies("🦴", 230, 60, 230).Comes(.3f)),
                InTheSand("map", 385, 380),
                InTheSand("coin", 785, 300))),
            new("It's gold and round. You can buy things with it.", "coin", View(Place.Beach, Mood.Night, 1.6f, 200,
                Pip(Pose.Explain),
                InTheSand("X", -280, 380),
                InTheSand("coin", 230, 620, Lies(Coin, 230, 60, 620).Turns(720, .1f, 1.4f), OldLunch(230, -230, 330).Comes(.2f)),
                InTheSand("map", 780, 400))),
            new("Gold, rings and a blue stone! We're rich!", "treasure", View(Place.Cave, Mood.Night, 1.4f, 0, 60,
                Pip(Pose.Clap),
                InTheSand("hole", -270, 400),
                InTheSand("treasure", 260, 600, Pic("soft light", 260, 0, 1300), Lies(Treasure, 260, -140, 600).Moves(260, 150, .1f, .5f), OldLunch(260, -200, 360).Comes(.1f)),
                InTheSand("coin", 790, 360))),
            new("The old sandwich has feet! What can we follow?", "feet", View(Place.Beach, Mood.Evening, 1.7f, -260, 40,
                Pip(Pose.Point),
                InTheSand("coin", -430, 280),
                InTheSand("feet", 110, 760, Lies(Footprints, 110, -270, 760), OldLunch(450, -90, 400).Comes(.1f).Bobs(40, 60, .3f, .3f).Bobs(40, 60, 1, .3f)),
                InTheSand("key", 780, 320))),
            new("Careful! Don't fall in!", "hole", View(Place.Forest, Mood.Night, 1.5f, 200, 60,
                falls,
                InTheSand("hole", -60, 760, new Instead { of = falls }, Lies(Hole, -60, -270, 760), Friend("fox", -80, Pose.Shrug, 1.1f, -370).InAHole(150).Feels(Feeling.Surprised), OldLunch(310, -150, 300).Comes(.3f)),
                InTheSand("key", 500, 320),
                InTheSand("X", 810, 290))),
            new("Which way do we go? Ask the paper!", "map", View(Place.Forest, Mood.Evening, 1.4f, -200, 60,
                Friend("fox", -720, Pose.Shrug, 1.1f, -400).FacingRight(),
                InTheSand("treasure", -260, 380),
                InTheSand("map", 250, 640, Lies(Map, 250, 0, 900).Turns(180, .1f, .6f).Turns(360, .9f, .6f), Lies("❓", 700, 330, 200).Comes(.5f)),
                InTheSand("hole", 800, 340))),
            new("Box and fox have it at the end.", "X", View(Place.Island, Mood.Night, 1.5f, -200,
                Friend("fox", -700, Pose.Sit, 1, -290).FacingRight(), Lies("chest", -700, -280, 330),
                InTheSand("feet", -230, 400),
                InTheSand("X", 190, 560, Lies("❌", 190, -60, 600).Turns(360, 0, .8f), OldLunch(190, 110, 260).Comes(.8f)),
                InTheSand("coin", 640, 330))),
            new QuestionPage("One ice cream, please! What do I pay with?", "coin", View(Place.Beach, Mood.Evening, 1.4f, 100,
                Friend("🦀", 740, Pose.Hold, 1.3f, -400, "🍦"),
                begs,
                InTheSand("coin", -220, 420, new Instead { of = begs }, Pip(Pose.Beg).Leaves(1.4f), Pip(Pose.Hold, "🍦").Appears(1.4f), Lies(Coin, -220, -210, 420).Moves(330, 0, .1f, .6f).Turns(360, .1f, .6f).Leaves(.9f), Lies("🍦", 560, 0, 330).Moves(-530, -60, .8f, .6f).Leaves(1.4f)),
                InTheSand("hole", 240, 380))).Or("🗝️")));
        return WithCounter(quiz, SailsHome()).Ends("pip", "We have the treasure. Let's sail home!");
    }

    /// <summary>
    /// The order of the pieces matters. The boat's front comes after the friends and the load, so
    /// that they sit inside, and the sea and the swell come after the boat and the sandwich to
    /// cover them from below. Both sail from 0 for 4, the boat by 220 and the sandwich by 100, so
    /// it falls behind from 630 to 750.
    /// </summary>
    static Node SailsHome() => View(Place.Sea, Mood.Night, 1.3f, 0, -60,
        new Confetti(),
        Lies("🌕", -60, 330, 300),
        Group("boat", -160, -130, 0, 0,
            Near("rowing boat", 0, 0, 1300),
            Friend("fox", -330, Pose.Cheer, 1.05f, -20).Floating(),
            Friend("pip", 380, Pose.PointUp, .95f, 10).Floating(),
            AsOne(Enumerable.Range(0, load.Length).Select(Loaded)).Sized(1.35f).At(20, 0),
            Near("rowing boat front", 0, 0, 1300)).Moves(60, -130, 0, 4).Bobs(0, 20, .2f, .8f),
        // It doesn't want to stay alone.
        OldLunch(-790, -190, 300).Moves(-690, -190, 0, 4),
        Stretched("scenery/sea", 0, -440, 1960, 420).Lit("#8C94DC"),
        AsOne(SideBySide(3, 660).Select(x => Near("swell", x, -290, 760).Lit("#A4ABE8"))));
}
