/*
 * Builds the lesson's first scene, a story of six pages. V1 hands six lines to the part with Tell
 * and then six pages to Scene in the same order, so line i belongs to page i and the two lists
 * must change together. The page helpers take no input and build fresh nodes; three of them share
 * Toys. Within a page, what is listed later covers what is listed earlier, so the order of the
 * arguments decides who sits in, behind or on something.
 */
namespace Kestova.Camps;

// A mountain of toys in the bedroom, and who lies under it.
public sealed partial class C1_L15
{
    static Node Toys(float x, float y, float size) => Pic("mountain of toys", x, y, size);

    public Node V1()
    {
        var part = new C1_L15_V1();
        Tell(part,
            ("pip", ""),
            ("pip", "Toys, toys, toys! Where is the bed?"),
            ("fox", "The bed? I don't know!"),
            ("grandma", "Tidy up, please! Put the teddy in the basket."),
            ("pip", "What's this? A head and two arms!"),
            ("fox", "And two legs! Let's build a robot!"));
        part.clipList[0] = null;
        var scene = Scene(part, UnderTheToys(), OnTheSummit(), InTheBed(), TheTeddyGoes(), SomebodyWaves(), WithARobotsHead());
        // Children 0 and 1 stay visible, and 2 to 5 are hidden until their turn.
        foreach (var page in scene.Children.Skip(2)) page.Hide();
        // Page 0 starts beside page 1, not over it: 1950 is a little more than the width of a full
        // picture, 1920.
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    static Node UnderTheToys() => View(new(Place.Bedroom) { Without = Furnishing.All }, 1.3f, 0, 0,
        Toys(0, -330, 2000),
        Friend("🐁", 0, Pose.Wave, 1, 300));

    // One sees far from up there.
    static Node OnTheSummit() => View(new(Place.Bedroom) { Without = Furnishing.All }, 1, 0, 0,
        Friend("pip", 60, Pose.UseATelescope, .7f, 110).AtIt(),
        Toys(60, -330, 1150),
        Friend("🐁", -130, Pose.Cheer, .7f, 0),
        Pic("🚩", 250, 60, 170));

    // He sits in it.
    static Node InTheBed() => View(new(Place.Bedroom) { Without = Furnishing.All }, 1.5f, 200, 0,
        Box(60, 20, 1300, 620, 70, "#C98E5C", "#9A6844"),
        Pic("pillow", 60, 100, 900),
        Friend("fox", 60, Pose.Shrug, 1.55f, -520).AtIt().Feels(Feeling.Surprised).OnFace(Pic("🧦", 0, 0, 230).Turned(-30), -.4f, .5f),
        Duvet(60, -400, 1380, 420, Color.Blue),
        Pic("🧸", -400, -120, 300),
        Pic("🚂", 470, -120, 330),
        Pic("🦖", 780, -180, 330).Floating(),
        Pic("⚽", -700, -230, 280));

    /// <summary>
    /// The teddy rises to (-170, 330) from .3 to .7, falls to (-110, 20) until 1.1, and the bounce
    /// sounds at just that moment. The basket is listed after him, so he drops behind its front.
    /// </summary>
    static Node TheTeddyGoes() => View(Place.Bedroom, 1.4f, -250, 60,
        Friend("grandma", 500, Pose.Sweep, 1.75f, -760).AtIt().Looks(-8, -3),
        Friend("fox", -690, Pose.Shrug, 1, -330).Feels(Feeling.Shy).FacingRight(),
        Pic("🧸", -420, 200, 300).Moves(-170, 330, .3f, .4f).Moves(-110, 20, .7f, .4f).Sounds("fx:bounce", 1.1f),
        Pic(Basket, -110, -170, 620).Floating());

    // The robot has waited for somebody to find him.
    static Node SomebodyWaves() => View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.All }, 1.3f, 0, 0,
        Friend("pip", -640, Pose.Stand, 1.4f, -560).Feels(Feeling.Surprised).Looks(8, 2),
        Robot(200, 20, 1.05f, "robot's right arm", "robot's left arm", "robot's head").Bobs(0, 40, .4f, .5f).Bobs(0, 40, 1.4f, .5f),
        Toys(200, -850, 1700));

    static Node WithARobotsHead()
    {
        var fox = Friend("fox", -330, Pose.Dance, 1.25f, -380).AtIt();
        fox.OnFace(Pic("robot's head", 0, 0, 400), -.12f, 1.5f);
        return View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, 1.2f, 0, 0,
            Pic("soft light", -300, 60, 1300),
            fox,
            Pic("robot's legs", 430, -215, 620),
            Friend("🐁", 420, Pose.Cheer, 1.1f, -65));
    }
}
