/*
 * Builds two desks of school things that can be touched. V3 gives each thing a resting picture and
 * a livelier one and ties a spoken line to it by position, while V6 asks for the things and shows
 * what each can make. Both fill itemsList through Playing and pass ClickItem the position in their
 * own table. Drawn, Framed and Squiggle make pieces for V3, and OnPaper serves V6 alone.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What lies on a desk, once for a mouse and once for the class.
public sealed partial class C1_L18
{
    public Node V3()
    {
        // Target 3 is the pen, in the fourth row; a row put in before it would shift the target.
        var part = new C1_L18_V3 { tutorialTargetIdx = 3 };
        // Wherever something is named, the mouse is there already.
        (string Line, float X, float Y, Node Lies, Node Plays)[] things =
        [
            ("This is our school.", -620, 190, Drawn("🏫"), AsOne(Drawn("🏫"), Friend("🐁", 60, Pose.Wave, .9f, -110))),
            ("Here is our teacher.", -190, 190, Framed(Pose.Stand), Framed(Pose.Wave)),
            ("This is a pencil.", -680, -190, Pic("✏️", 0, 0, 330), AsOne(Squiggle(Color.Orange), Pic("✏️", 40, 50, 330), Friend("🐁", 60, Pose.Sit, .8f, 60))),
            ("This is a pen.", -250, -190, Pic("🖊️", 0, 0, 330), AsOne(Squiggle(Color.Blue), Pic("🖊️", 40, 50, 330), Friend("🐁", -60, Pose.Cheer, .8f, 0))),
            ("I see a ruler.", 240, 190, Pic("📏", 0, 0, 400), AsOne(Pic("📏", 0, 0, 400), Friend("🐁", 0, Pose.Sleep, 1, -20))),
            ("I see a crayon.", 180, -190, Pic("🖍️", 0, 0, 310), AsOne(Pic("🌈", -60, -20, 330), Pic("🖍️", 100, 60, 310))),
            ("These are scissors.", 600, -190, Pic("✂️", 0, 0, 310), AsOne(Pic("⭐", -70, -60, 230), Pic("✂️", 50, 40, 310).Wobbles(14, .1f), Friend("🐁", 130, Pose.Jump, .7f, -150))),
            ("This is my bag.", 700, 190, Pic("🎒", 0, 0, 370), AsOne(Friend("🐈", 0, Pose.Sit, .9f, -60), Pic("🎒", 0, -100, 340))),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        // The pictures are built around the origin and moved to the thing's place only here, so
        // both states and the light share one centre.
        part.itemsList = [.. things.Select((t, i) => Playing($"thing {i}", t.X, t.Y, 320, 320, t.Lies.At(t.X, t.Y), Pic("soft light", t.X, t.Y, 620).Floating(), t.Plays.At(t.X, t.Y)).Calls(part.ClickItem, i))];
        // The things are children of desk, which begins at x 2000, so they move with it and their
        // X and Y count from its middle.
        return On(Place.Classroom, Scene(part,
            Group("desk", 2000, 0, 1800, 780, [Grounds.Stretched("boards", 0, 0, 1980, 1300, "#F2C79A"), Box(0, 10, 1820, 860, 70, "#8FDCCB", "#5FB8AC"), .. part.itemsList]),
            part.arrowObj = Later(Finger())));
    }

    /// <summary>
    /// Called twice for the school, so that the resting and the playing picture each have nodes of
    /// their own.
    /// </summary>
    static Node Drawn(Sprite what) => AsOne(Box(0, 0, 340, 340, 16, "#FFFFFF", "#EFF3FA").Shaded(10), Pic(what, 0, 0, 290).Floating()).Turned(-6);

    /// <summary>
    /// The teacher stands at -350, far below the mask's lower edge at -165, so only the upper part
    /// shows, as in a portrait.
    /// </summary>
    static Node Framed(Pose pose) => AsOne(
        Box(0, 0, 330, 370, 30, "#7CC9F2").Shaded(10),
        Group("photo", 0, 0, 290, 330, new Mask { Radius = 20 }, Box(0, 0, 290, 330, 0, "#FFF3C9"), Teacher(30, pose, .8f, y: -350)));

    static Node Squiggle(Color colour) => Stroke("M -150 0 C -110 -60 -80 60 -40 0 S 40 -60 70 0 S 130 40 160 -10", 16, colour).At(-40, -120);

    public Node V6()
    {
        var part = new C1_L18_V6 { isTutorial = true };
        // Each shows what it can do.
        (string Line, Sprite Picture, int Place, Node Makes)[] things =
        [
            ("Where is the ruler?", "📏", 2, Pic("📏", 300, 170, 620).Turned(-44).Bobs(0, 60, .3f)),
            ("I cut with them. Where are the scissors?", "✂️", 5, Pic("⭐", -320, 200, 460).Comes(.1f)),
            ("Touch the pencil.", "✏️", 0, OnPaper(-320, 130, Pic("🏠", 0, 0, 170))),
            ("It's blue. Where is the pen?", "🖊️", 3, OnPaper(300, 130, Text("Fox", 92, 0, 0, 220, 150, Color.Blue, weight: 800))),
            ("I draw with it. Where is the crayon?", "🖍️", 1, OnPaper(-320, 130, Pic("🌈", 0, 0, 170))),
            ("Touch the book.", "📗", 4, Pic("🦕", 300, 150, 620).Comes(.2f)),
        ];
        // The opening line has no row in things, so thing i belongs to problem i + 1.
        part.problems = [Ask("This is my desk. Look at my things!"), .. things.Select(t => Ask(t.Line))];
        // Place counts from the left and is apart from the order of asking: the ruler is asked for
        // first and lies at -690 + 2 * 276 = -138. Two things with the same Place would lie on
        // each other.
        part.itemsList = [.. things.Select((t, i) => Playing($"thing {i}", t.Picture, -690 + t.Place * 276, -215, 225, thing => AsOne(t.Makes, thing.Bobs(0, 60, .1f).Wobbles(14, .1f))).Calls(part.ClickItem, i))];
        // The friends come before the desk, so it covers their legs, and the things after it, so
        // they lie on top.
        return Scene(part,
        [
            Landscape(new(Place.Classroom, Mood.Snow) { Without = Furnishing.Shelf }, 1.25f, 200, 60),
            Friend("rabbit", -650, Pose.Stand, 1.05f, -240).Feels(Feeling.Happy),
            Friend("fox", 10, Pose.Stand, 1.15f, -250).Feels(Feeling.Proud),
            Friend("bear", 570, Pose.Stand, 1.05f, -230).Feels(Feeling.Happy),
            Desk(-90, 250),
            .. part.itemsList,
            part.wrongSign = WrongSign(170),
        ]);

        // The drawing is made around the origin because At moves it together with the paper; at
        // 1.7 the sheet measures 374 by 323.
        static Node OnPaper(float x, float y, Node what) => AsOne(Box(0, 0, 220, 190, 14, "#FFFFFF", "#EFF3FA").Shaded(8), what).Sized(1.7f).At(x, y).Comes(.2f);
    }
}
