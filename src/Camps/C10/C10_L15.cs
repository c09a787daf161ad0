/*
 * Supplies a lesson about riddles: its cover, places, hosts, words and phrases as overrides for
 * Lesson, and one story. String constants serve as picture keys and tie the parts together: Paint
 * registers drawings under nine of them, and Words, Paint and V1 ask for pictures by key or by
 * emoji. Paint runs by itself when the module loads, so the drawings are registered before a
 * lesson object is built. V1 returns the whole story as one Node, each page pairing spoken lines
 * with a scene.
 */
namespace Kestova.Camps;

/// <summary>Fox knows a hundred riddles and has forgotten all the answers. They live in the house, and Owl laughs at midnight.</summary>
public sealed partial class C10_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What am I?", "😂");

    public override Place[] Places =>
    [
        Place.Park,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Circus,
        Place.Library,
        Place.Beach,
        Place.Theatre,
        Place.Room,
        Place.Garden,
    ];

    /// <summary>
    /// Nine hosts for the nine Places; pip, mouse and fox come twice, so the repeats are not slips.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "jun", "zarir", "mouse", "pip", "mouse", "fox", "bear"];

    /// <summary>
    /// Guess is a plain emoji, while the other five keys are registered in Paint. A new word with
    /// its own drawing needs a Sprite.Paint call under the same constant.
    /// </summary>
    public override Word[] Words =>
    [
        new("joke", Joke),
        new("guess", Guess),
        new("bite", Bite),
        new("clever", Clever),
        new("giggle", Giggle),
        new("give up", GiveUp),
    ];

    public override Phrase[] Phrases => [("What has hands but can't clap?", "❓"), ("A clock!", "⏰"), "I give up. Tell me!"];

    public override Phrase[] Tale => ["Fox knows a hundred riddles and has forgotten all the answers.", "Pip finds them in the house."];

    /// <summary>
    /// Paint and the places that show a picture must share these exact values, since the text is
    /// the key. The emoji values go straight to Pic, as Flag does in the picture for GiveUp and in
    /// V1.
    /// </summary>
    const string Joke = "joke",
    Bite = "bite",
    Clever = "clever",
    Giggle = "giggle",
    GiveUp = "give up",
    Bottle = "green bottle",
    Table = "wooden table",
    Stairs = "stairs",
        Clock = "clock 10:10", Comb = "🪮", Needle = "🪡", Guess = "🤔", Crumb = "few-crumbs", Biscuit = "bitten biscuit", Flag = "🏳️";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the module is used. It
    /// must stay static, without parameters, returning nothing and reachable from the module, or
    /// the build fails.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Joke, () =>
        [
            Pic(Doing("bear", Pose.Lie), 0, -110, 760),
            Pic("🤣", 0, 165, 290),
        ]);
        // Read as centre and radius on the 512 canvas, the three circles overlap along the right
        // side: the first two centres are about 91 apart, less than 62 + 66 = 128, so they join
        // into one bite with a wavy edge.
        Sprite.Paint(Bite, 512, canvas => Drawn.Bitten(canvas, "🍎", (452, 210, 62), (440, 300, 66), (460, 380, 50)));
        Sprite.Paint(Biscuit, 512, canvas => Drawn.Bitten(canvas, "🍪", (60, 110, 92), (170, 40, 80), (30, 240, 70)));
        // The glasses come after the owl and sit 30 higher than its centre, so that they lie on
        // its face.
        Sprite.Paint(Clever, () =>
        [
            Pic("📚", 0, -170, 330),
            Pic("🦉", 0, 100, 380),
            Pic("👓", 0, 130, 250),
        ]);
        Sprite.Paint(Giggle, () => [Pic(Doing("mouse", Pose.Mouth), -50, -30, 720), Pic("🤭", 190, 180, 230)]);
        Sprite.Paint(GiveUp, () => [Pic(Doing("fox", Pose.Shoulders), -70, -30, 680), Pic(Flag, 180, 150, 330)]);
        // Positions are centres with y going up. The body covers -290 to 110 and the neck 50 to
        // 290, so they overlap by 60 and leave no gap. The label has the body's full width of 250
        // and comes last, over body and shine.
        Sprite.Paint(Bottle, () =>
        [
            Flat("neck", 0, 170, 110, 240, "#3E9E55", 26),
            Flat("rim", 0, 275, 136, 44, "#57C568", 22),
            Flat("body", 0, -90, 250, 400, "#57C568", 80),
            Flat("shine", -70, -70, 36, 280, "#A9E8B2", 18),
            Flat("label", 0, -110, 250, 150, "#FFF6E0", 6),
        ]);
        // The inner legs are shorter, thinner and darker: they end at -170 and the outer ones at
        // -260, which makes them look further back. The top comes last and hides the leg ends, as
        // it starts at 65 and the outer legs reach 80.
        Sprite.Paint(Table, () =>
        [
            Flat("leg", -230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", 230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", -130, -40, 44, 260, "#8F5C3B", 12),
            Flat("leg", 130, -40, 44, 260, "#8F5C3B", 12),
            Flat("top", 0, 110, 590, 90, "#D9A06B", 34),
        ]);
        Sprite.Paint(Crumb, () =>
        [
            Pill("crumb", -130, -120, 230, 170, "#C9853F"),
            Pill("crumb", 140, -60, 170, 140, "#D99A55"),
            Pill("crumb", 0, 120, 120, 100, "#B8742F"),
        ]);
    }

    /// <summary>
    /// The order of the pages matters: the riddle about hands is asked on the second, Bear's wrong
    /// answer follows, and the clock solves it on the eighth. Lines are lists because a page can
    /// have two speakers, as with the comb. Bear's two cakes are 290 to each side of him, at 160 -
    /// 290 = -130 and 160 + 290 = 450, so move all three together.
    /// </summary>
    public Node V1() => Story(
        ([("fox proud", "I know a hundred riddles. I'm so clever!")],
            Page(Place.Park,
                Friend("fox", -60, Pose.Cheer, 1.25f),
                Friend("bear", 560, Pose.Hold, 1.05f, holds: "🎂"),
                Pic("❔", -560, 200, 230),
                Pic("❔", -380, 330, 170))),
        ([("fox", "What has hands but can't clap?")],
            Page(Place.Park,
                Friend("fox", -420, Pose.PointUp, 1.3f),
                Pic("🙌", 60, 250, 270).Turns(10, .4f, .5f).Turns(-10, .9f, .5f),
                Friend("bear", 480, Pose.Hold, 1.2f, holds: "🎂").Feels(Feeling.Surprised))),
        ([("bear proud", "Me, when I'm carrying two cakes!")],
            View(Place.Park, Mood.Day, 1.5f, Friend("bear", 160, Pose.Shrug, 1.35f, -430), Pic("🎂", -130, 60, 270), Pic("🎂", 450, 60, 270), Friend("fox", -640, Pose.Head, 1.15f, -410))),
        ([("bear tired", "Is it wrong? Then I give up. Tell me!")],
            Page(Place.Park,
                Friend("bear", 180, Pose.SitOnTheGround, 1.35f),
                Pic(Flag, 500, 60, 330).Turns(14, .3f, .5f).Turns(-8, .8f, .5f),
                Friend("fox", -480, Pose.Think, 1.2f))),
        ([("fox worried", "The answer is … it's … oh. I've forgotten it.")],
            View(Place.Park, Mood.Day, 1.8f, Friend("fox", -60, Pose.Think, 1.55f, -520), Pic("💭", 480, 230, 430))),
        ([("fox cries", "I've forgotten all the answers!")],
            View(Place.Park, Mood.Day, 1.3f,
                Near("pond", 60, -330, 1300),
                Friend("fox", 60, Pose.Cry, 1.3f, -380),
                Friend("🦆", 480, Pose.Stand, .9f, -390),
                Friend("pip", -800, Pose.Run, 1.1f).Walks(-560, .4f))),
        ([("pip friendly", "Don't cry! There are things like that in every house.")],
            Page(Place.Park, Together("pip", Pose.Hug, "fox", -360, 1.25f), Pic("🏠", 480, 90, 880))),
        ([("pip happy", "Tick, tock! Two hands, and they never clap. A clock!")],
            View(Place.LivingRoom, Mood.Day, 1.2f, Clock(10, 10, 330, 180, 430), Friend("pip", -340, Pose.Listen, 1.3f).FacingRight(), Friend("fox", 690, Pose.Cheer, .95f))),
        ([("fox happy", "Yes! And what has teeth but can't bite?"), ("mouse", "Ouch! My comb!")],
            View(Place.Bathroom, Mood.Day, 1.4f, Friend("fox", -460, Pose.Jump, 1.2f), Friend("mouse", 320, Pose.Comb, 2))),
        ([("mei", "And my needle has an eye, but it can't see.")],
            View(Place.Bedroom, Mood.Evening, 1.5f, Friend("mei", -560, Pose.Explain, 1.5f, -430).FacingRight(), Threaded(330, 30, 900, "M 0 0 C -200 -190 -640 -130 -770 470"), Pic("🧵", -130, -290, 330))),
        ([("pip laughs", "Don't giggle, guess! What has a hundred riddles and no answers?")],
            View(Place.LivingRoom, Mood.Evening, 1.1f,
                Friend("pip", -80, Pose.PointUp, 1.35f),
                Friend("mouse", -560, Pose.Mouth, 1.4f),
                Friend("mei", 330, Pose.Mouth, 1.1f),
                Friend("bear", 720, Pose.Think, 1))),
        ([("bear laughs", "That's easy. A fox!")],
            View(Place.LivingRoom, Mood.Evening, 1.7f, Friend("bear", -420, Pose.Point, 1.3f), Friend("fox", 180, Pose.Laugh, 1.45f), Friend("mouse", 660, Pose.Laugh, 1.4f))));
}
