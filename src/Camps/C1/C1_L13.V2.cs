/*
 * Tells a bedtime story of eight pages, most of them in a barn painted once by name and then
 * reused at different zooms. Three pages show a big silhouette first and let the real animal come
 * later, all at the same moment. The painter registers the backdrop when the module loads, so it
 * is known by the time V2 asks for it. V2 fills the part with the animals' calls and the eight
 * lines, then passes the part to Scene with eight pages in the same order.
 */
namespace Kestova.Camps;

// Somebody is loud in the barn at night. By the light of a lantern everyone has a huge shadow.
public sealed partial class C1_L13
{
    /// <summary>
    /// Given to Comes for the cow, the horse and the cat alike, so that one number moves all three
    /// surprises.
    /// </summary>
    const float LightOn = 3.2f;

    /// <summary>
    /// Runs when the module loads, before its other code. The name must be the one that InTheBarn
    /// asks for. On this canvas y grows downwards, while for the nodes of a page it grows upwards.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBarn()
    {
        WholeStage.Paint("barn by lamplight", canvas =>
        {
            // What is painted later covers what is there, so the order is wall, beam and posts,
            // window, light, straw. This first colour stays visible in the gaps between the
            // boards.
            canvas.Clear((Color)"#4A2230");
            Color[] boards = ["#B5643F", "#A85A3A", "#BC6E45"];
            // Boards are 148 wide and start every 154, which leaves gaps of 6. Thirteen of them
            // run from -1000 to 996, and i % 3 goes round the three colours.
            for (var i = 0; i < 13; i++) Drawn.Fill(canvas, $"M {i * 154 - 1000} -560 h 148 V 600 h -148 Z", boards[i % 3], "#7E3F30");
            Drawn.Fill(canvas, "M -1000 -560 H 1000 V -440 H -1000 Z", "#8A4A33", "#5F3029");
            foreach (var x in new[] { -880, 880 }) Drawn.Fill(canvas, $"M {x - 40} -440 h 80 V 500 h -80 Z", "#95523A", "#643529");
            Drawn.Fill(canvas, "M 560 -130 V -300 A 130 130 0 0 1 820 -300 V -130 Z", "#2F3C9A", "#7D86E0");
            // A stroke .1 long with a pen 13 wide leaves just a dot, which makes a star.
            foreach (var (x, y) in new[] { (620, -330), (740, -280), (660, -210), (780, -190) }) Drawn.Line(canvas, $"M {x} {y} v .1", "#FFF6C8", 13);
            // The window's frame and bars come after the sky and the stars, so that they lie over
            // them.
            Drawn.Line(canvas, "M 560 -130 V -300 A 130 130 0 0 1 820 -300 V -130 Z M 690 -425 V -130 M 565 -270 H 815", "#E2A878", 18);
            // The glow has its middle at (120, -40). The corner at (-1000, -600) is about 1252
            // away, beyond the radius of 1050, and Clamp gives it the last colour.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(120, -40), 1050, [(Color)"#FFD98CB0", (Color)"#FF9E5A40", (Color)"#2A1650D0"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(-1000, -600, 2000, 1200, light);
            Drawn.Fill(canvas, "M -1000 600 V 330 Q -800 250 -560 320 T -100 310 T 380 320 T 1000 280 V 600 Z", "#F3C766", "#A8682F");
            // Multiplying and taking the remainder scatters the straws without chance, so the barn
            // looks the same each time. For i = 1 the straw starts at x = 397 - 980 = -583 and y =
            // 350 + 83 = 433, and goes 32 across and 8 up.
            for (var i = 0; i < 90; i++) Drawn.Line(canvas, $"M {i * 397 % 1960 - 980} {350 + i * 83 % 180} l {20 + i % 3 * 12} {i * 7 % 30 - 15}", i % 2 == 0 ? "#FFE3A0" : "#B9782F", 5);
        });
    }

    /// <summary>
    /// Zoom and position apply to the backdrop alone. The nodes in with keep their own places and
    /// sizes, so changing the zoom can part them from the floor or the walls.
    /// </summary>
    static Node InTheBarn(float zoom, float x, float y, params IEnumerable<Node> with) => new Node("page")
    {
        With = { WholeStage.Of("barn by lamplight").Sized(zoom).At(x, y), with },
    }.Fill();

    /// <summary>
    /// Takes any sprite, a drawn pose as well as a picture's name, and fills its outline with one
    /// dark colour. On the pages it is listed first, so that the animals stand before it.
    /// </summary>
    static Node ShadowOf(Sprite who, float x, float y, float size) => Pic(Silhouette(who, "#3A1638"), x, y, size);

    public Node V2()
    {
        // The three calls belong to the three shadow pages: cow, horse and cat.
        var part = new C1_L13_V2
        {
            clipCow = Spoken("Moo! Moo!", "bear"),
            clipHorse = Spoken("Neigh! Neigh!", "dad"),
            clipCat = Spoken("Meow! Meow!", "mouse"),
        };
        // Eight lines for the eight pages below, matched by position.
        Tell(part,
            "Listen! Who is in the barn?", "Wow! It's so big!", "Oh! It's so tall!", "Oh no! Is it a tiger?", "The horse can't sleep.",
            "The cat wants some milk.", "The cow has milk for us.", "Thank you, Cow! Good night!");
        // Pages two to four share a pattern: a shadow, friends who look at it, a lantern, and the
        // real animal with Comes(LightOn).
        return Scene(part,
            Page(Place.Hills, Mood.Night,
                Pic("🌕", -60, 330, 210),
                Pic("scenery/barn", 420, 70, 980).Lit("#A9A4E8"),
                Pic("soft light", 420, 270, 520),
                Friend("pip", 40, Pose.Listen, .8f, -350).FacingRight(),
                Friend("fox", -560, Pose.Hush, 1.7f, -760).FacingRight(),
                Near("wildflowers", 840, -420, 620)),
            // She only says good night.
            InTheBarn(1.1f, 0, 0,
                ShadowOf(Doing("🐮", Pose.Cheer), 170, 60, 900),
                Friend("fox", -690, Pose.Ears, 1.3f, -560).Feels(Feeling.Scared).Looks(8, -6),
                Friend("pip", -400, Pose.Beg, 1.05f, -540).Feels(Feeling.Scared).Looks(8, -6),
                Lantern(-160, -320),
                Cow(560, Pose.Cheer, 1.25f, -500).Comes(LightOn)),
            InTheBarn(1.3f, 260, -60,
                ShadowOf("horse stands", -230, 60, 1300).Mirrored(),
                Lantern(160, -340),
                Friend("pip", 640, Pose.PointUp, 1.25f, -560).Feels(Feeling.Surprised),
                Pic("horse laughs", -560, -60, 800).Comes(LightOn)),
            InTheBarn(1.2f, -190, 0,
                ShadowOf("cat stands", 130, 100, 1360),
                Friend("fox", -640, Pose.Eyes, 1.4f, -640).Feels(Feeling.Scared),
                Lantern(-230, -330),
                Pic("cat sits", 230, -230, 330).Comes(LightOn)),
            Page(Place.Mountains, Mood.Night,
                Pic("🌕", 130, 110, 900),
                Pic("horse jumps", 130, 130, 820),
                Friend("fox", -650, Pose.Fall, .9f, -380).Feels(Feeling.Surprised),
                AsOne(SideBySide(2, 980).Select(x => Near("white fence", x, -360, 1050)))),
            InTheBarn(1.6f, -300, 80,
                Pic("cat sits", -430, -60, 950),
                AsOne(Pic("💭", 130, 180, 600), Oval(130, 216, 330, 330, "#7FBFF2"), Pic("glass of milk", 130, 216, 280)).Shining(),
                Friend("pip", 690, Pose.Think, 1.2f, -520)),
            View(Place.Farm, Mood.Night, 1.5f,
                Pic("soft light", 60, 0, 1500),
                Cow(60, Pose.Hold, 1.7f, -640, "glass of milk").Feels(Feeling.Happy),
                Friend("fox", -620, Pose.Beg, 1.2f, -560).FacingRight().Feels(Feeling.Hungry),
                Pic("cat sits", 660, -170, 560)),
            InTheBarn(1.4f, 0, 120,
                Pic("horse sleeps", -620, -60, 900), Pic("cat sleeps", -570, 40, 400),
                Friend("fox", -160, Pose.SitOnTheGround, 1.1f, -360).WithMoustache().Feels(Feeling.Tired),
                Cow(250, Pose.SitOnTheGround, 1.5f, -370).Feels(Feeling.Happy),
                Friend("pip", 680, Pose.SitOnTheGround, 1, -350).WithMoustache()));
    }

    /// <summary>
    /// Lamp and glow have the same middle and are joined, so they can be placed or animated as one.
    /// </summary>
    static Node Lantern(float x, float y) => AsOne(Pic("soft light", x, y, 620), Pic("lamp", x, y, 190));
}
