/*
 * Builds a lesson of nine parts about sewing costumes for a play: its cover, words and phrases,
 * pictures of its own, and the node trees that the parts play on. Paint registers the composed
 * pictures under constant names when the module loads, and the scenes ask for them by those names.
 * V1 to V9 turn tables of lines, answers and pictures into scenes, V3 and V4 through one shared
 * builder, Costumed. Where they create a part object, it finds its nodes by name and by child
 * index, so names and order in the tables must agree with what the part looks up. The helpers
 * between them dress figures, tear and patch cloth and paint the stage, and several of them change
 * the node they are given and hand it back.
 */
namespace Kestova.Camps;

/// <summary>Friends sew costumes for "The Sleepy Dragon", and the tablecloth as well.</summary>
public sealed partial class C10_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Costumes for our play", "🎭");

    /// <summary>
    /// Nine entries, as many as Hosts has and as there are methods from V1 to V9. A part that is
    /// added or taken away needs its entry in both lists, or the later entries shift against the
    /// methods.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Room,
        Place.Shop,
        Place.Room,
        Place.Theatre,
        Place.Theatre,
        Place.Street,
        Place.Theatre,
        Place.Sea,
        Place.Theatre,
    ];

    public override string ShopGoods => "🧵🧶🎩👗🧣👑";

    public override string[] Hosts => ["owl", "mei", "grandma", "grandma", "owl", "owl", "owl", "mouse", "grandma"];

    /// <summary>
    /// The second argument is a picture name from the constants below, and the names in Patch and
    /// Sew are registered by Paint. These eight words are also the eight answers of V2 and the
    /// eight answers of V6, each once, so exchanging a word here means exchanging a question in
    /// both.
    /// </summary>
    public override Word[] Words =>
    [
        new("play", Play),
        new("cape", Cape),
        new("striped", Striped),
        new("spotted", Spotted),
        new("checked", Checked),
        new("plain", Plain),
        new("patch", Patch),
        new("sew", Sew),
    ];

    public override Phrase[] Phrases => ["I'm going to wear a striped cape.", "Whose costume is this?", "It needs a spotted patch."];

    public override Phrase[] Tale => ["The friends are going to put on a play.", "All the costumes have holes, and Grandma's sewing box saves the day."];

    /// <summary>
    /// These are constants so that they can be built from each other: Cape contains the value of
    /// Red, and a new Red recolours the cape wherever it hangs. A sewn picture is named by garment,
    /// pattern and colour, and V9 asks for the torn cape by adding "/hole" to Cape. Needle, Patch,
    /// Sew, HighCrown and Boot are plain keys, which show something only because Paint registers a
    /// drawing under each.
    /// </summary>
    const string Needle = "needle and thread", Play = SleepyDragon.Play,
        Red = "#E5484D", Blue = "#3D9BFF", Green = "#57C568", Yellow = "#FFC93C", Dark = "#3B3350",
        Striped = "t-shirt-striped", Spotted = "t-shirt-spotted", Checked = "t-shirt-checked", Plain = "t-shirt-plain",
        Cape = $"sewn/cape/stripes/{Red}", Patch = "patched trousers", Sew = "grandma sews", Crown = "👑", HighCrown = "crown on top", Boot = "wide boot";

    /// <summary>
    /// The runtime calls a module initializer before any other code of the module is used, so the
    /// names are registered before a scene can ask for one. It has to stay static, without
    /// parameters, and at least internal, or it doesn't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The thread's colour is written out here and not taken from Red, though the two have the
        // same value now. Whoever changes Red and wants the thread to follow must change it here
        // as well.
        Sprite.Paint(Needle, () => [Pic("🪡", 0, 0, 590), Stroke("M 232 -232 C 310 -70 130 -70 200 90 C 240 190 130 230 170 285", 16, "#E5484D")]);
        // Grandma holds the needle by its name, so this picture depends on the registration of
        // Needle above.
        Sprite.Paint(Sew, () =>
        [
            Friend("grandma", -100, Pose.Hold, 1, -290, holds: Needle),
            Pic("🧵", 170, -140, 260),
        ]);
        // An owl's eyes are high up.
        Sprite.Paint(HighCrown, () => [Pic(Crown, 0, 96, 430)]);
        // Two pictures come from one drawing: the whole boot, and "front of" it without the
        // opening. V5 paints the whole boot, then the snail, then the front at the same place and
        // size, so the snail seems to sit inside. The loop variable is a new one in each round, so
        // each drawing function keeps its own value of isFront even if it is called later.
        foreach (var isFront in new[] { false, true }) Sprite.Paint(isFront ? $"front of {Boot}" : Boot, 768, canvas =>
        {
            // The inside of the boot, seen through its opening. It is left out of the front
            // picture, since there it would cover whoever looks out.
            if (!isFront) Drawn.Fill(canvas, "M 52 210 Q 270 110 488 210 Q 480 320 270 320 Q 60 320 52 210 Z", "#A8741C", "#7A5110");
            // The upper edge runs along the lower curve of the opening, from 52 to 488 across at a
            // height of 210, so the front picture and the whole boot meet without a gap.
            Drawn.Fill(canvas, "M 52 210 Q 270 310 488 210 L 484 440 Q 500 500 620 530 Q 730 566 732 690 H 44 Q 62 440 52 210 Z", "#FFD94F", "#F0A51E");
            Drawn.Line(canvas, "M 52 214 Q 270 314 488 214", "#FFF0A8", 26);
            Drawn.Line(canvas, "M 106 330 Q 112 460 100 600", "#FFFFFF90", 24);
            Drawn.Put(canvas, "💧", 210, 380, 170);
            Drawn.Fill(canvas, "M 34 672 H 742 Q 752 736 708 736 H 70 Q 24 736 34 672 Z", "#E5703A", "#B94F22");
        });
        // The patch lies at (-128, -90) on trousers of 580. V2 tears its hole at an offset of
        // (-163, -114) from trousers of 760, which is about 1.27 times as far in both directions,
        // so the patch appears where the hole was. If the patch moves here, that hole has to move
        // with it.
        Sprite.Paint(Patch, () => [Pic("sewn/trousers/plain/#5B8DEF", 0, 0, 580), Sewn("dots", "#FF8A3D", -128, -90, 190)]);
    }

    /// <summary>A patch with its stitches.</summary>
    static Node Sewn(string pattern, string colour, float x, float y, float size) => Group("patch", x, y, size, size,
        Pic($"sewn/cloth/{pattern}/{colour}", 0, 0, size),
        Group("stitches", 0, 0, size * .84f, size * .84f, new Shape { Color = Color.Clear, Radius = size * .1f, Border = size * .022f, BorderColor = "#FFFFFFD0", Touchable = false }));

    /// <summary>A hole with torn edges, and what is behind the cloth.</summary>
    static Node Torn(float x, float y, float size, Color behind)
    {
        // The outline reaches from -58 to 58 in height and from -60 to 58 in width. The 116 in the
        // next statement is that height, so a changed outline needs a changed divisor.
        const string edge = "M -50 -20 L -30 -52 L -6 -40 L 18 -58 L 34 -34 L 56 -20 L 44 6 L 58 30 L 30 40 L 10 58 L -14 42 L -40 50 L -44 22 L -60 6 Z";
        // The same outline is cut twice: first a pale one a tenth larger, which stays visible as a
        // frayed rim, and over it the one filled with what lies behind. Scaling by size / 116
        // makes the hole as high as asked, so 190 gives a factor of about 1.64. The rim goes
        // beyond that: it is 209 high then.
        return Group("hole", x, y, 0, 0, Cut(edge, 3, "#FFFFFF90").Sized(1.1f), Cut(edge, 3, behind.Darker(.25f), behind)).Sized(size / 116);
    }

    /// <summary>Somebody in a shirt of that cloth.</summary>
    static Node InShirt(string who, string pattern, string colour, float x, Pose pose, float size, float y = Ground, Sprite? holds = null, string cut = "shirt", Sprite? wears = null) =>
        Friend(who, x, pose, size, y, holds, wears).Dressed(shirt: colour, front: $"sewn/worn {cut}/{pattern}/{colour}");

    /// <summary>A cape hangs from somebody's shoulders and trails on the ground, or the wind blows it aside.</summary>
    static Node InCape(Node who, float size, float blown = 0, params IEnumerable<Node> patches)
    {
        // The position is read before At(0, 0) moves the figure to the middle of the new group.
        // The group takes over that position, so the figure stays where it was, and whatever moves
        // or turns the group afterwards carries cape, figure and collar together.
        var (x, y) = (who.Position.X, who.Position.Y);
        // The cloth hangs from a point 286 * size above the feet, so "blown" turns it about the
        // shoulders. Its centre is 122 * size below that point, and with a height of 372 * size it
        // reaches from 350 * size above the feet to 22 * size below them: it trails on the ground.
        var cloth = Wide(Pic($"sewn/worn cape/stripes/{Red}", 0, -122 * size, 372 * size).Floating(), 1.42f);
        // Painted in this order, the cape is behind the figure and the collar in front. Patches
        // lie in the cape's own group, so they turn with it, but their places and sizes are
        // measured from the shoulders and are not multiplied by size. The figure's own size isn't
        // read, so the caller passes a fitting one to both.
        return Group("in cape", x, y, 0, 0, Group("hangs", 0, 286 * size, 0, 0, [cloth, .. patches]).Turned(blown), who.At(0, 0), Fur(size));
    }

    /// <summary>A king's collar.</summary>
    static Node Fur(float size) => Group("fur", 0, 0, 0, 0,
    [
        Stroke("M -98 -300 Q 0 -214 98 -300", 46, "#FFFFFF", "#E3E6F2"),
        .. new[] { -74f, -38, 38, 74 }.Select(x => Oval(x, 256 + MathF.Abs(x) * .32f, 11, 17, "#3B3350")),
        Oval(0, 254, 42, 42, "#FFD768", "#E8A92F"),
    ]).Sized(size);

    /// <summary>
    /// One size goes to the fox and to his cape, which keeps the collar on his shoulders whatever
    /// size is asked.
    /// </summary>
    static Node King(float x, Pose pose, float size = 1.25f, float y = Ground) => InCape(Friend("fox", x, pose, size, y, wears: Crown), size);

    /// <summary>Behind the stage, where the costumes hang.</summary>
    static Node Backstage(params IEnumerable<IPiece?> with) => Backstage(Mood.Day, 1.15f, 0, with);

    /// <summary>
    /// The two roof pieces mirror each other in place and angle, and come before the other things
    /// so that they stay behind them. A call that starts with a Mood lands here; one that starts
    /// with pieces takes the shorter overload, which fills in day, a zoom of 1.15 and no shift.
    /// </summary>
    static Node Backstage(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Room, hour, zoom, x, 40,
    [
        Kit.Flat("left roof", -900, 420, 900, 260, "#A9704A", 20).Turned(30),
        Kit.Flat("right roof", 900, 420, 900, 260, "#A9704A", 20).Turned(-30),
        .. with,
    ]);

    /// <summary>Our own stage, with any place painted behind it: so high lie its boards, and they reach to the front.</summary>
    static Node OnStage(Backdrop set, float boards, params IEnumerable<IPiece?> with) => AsOne(
    [
        Landscape(set, 1.2f, 0, boards + 440),
        Stretched("scenery/boards", 0, (boards - World.Height / 2) / 2, World.Width, boards + World.Height / 2).Lit("#E8B583"),
        Cut("M -90 -560 L 90 -560 L 620 330 L -620 330 Z", 4, "#FFF6C850", "#FFF6C810"),
        Velvet(-890), Velvet(890).Mirrored(),
        Pelmet(),
        .. with,
    ]);

    /// <summary>Where our stage covers everything, nothing need be painted behind it.</summary>
    static Node Covered(Node scene)
    {
        // The scene must have a Backdrop of its own, since the exclamation mark only quiets the
        // compiler and a scene without one would fail here with a null reference. It is switched
        // off and not removed, and the same scene is returned.
        scene.Get<Backdrop>()!.Enabled = false;
        return scene;
    }

    /// <summary>
    /// It reaches from 370 to 570 in height and the curtains end at 560, so it covers their upper
    /// edges as long as it is painted after them, as in OnStage.
    /// </summary>
    static Node Pelmet() => Stretched("scenery/pelmet", 0, 470, World.Width, 200);

    /// <summary>
    /// The default width is for a curtain drawn aside. For the closed ones in V9, 900 wide at -400
    /// and at 400, the left one ends at 50 and the right one begins at -50, so they overlap by 100
    /// and leave no gap.
    /// </summary>
    static Node Velvet(float x, float width = 340) => Stretched("scenery/velvet", x, 160, width, 800);

    /// <summary>
    /// The outer arrays are blocks and the tuples are their lines, three in each of four blocks.
    /// C10_L08_V1 shows the child of the current block and, when a line begins, the picture with
    /// that line's number, so each picture has to stay beside its line. In the scene with two holes
    /// a patch has the same centre as its hole and is 40 larger, 230 over 190 and 250 over 210,
    /// which hides even the rim that Torn draws a tenth larger.
    /// </summary>
    public Node V1() => PicturesForLines.Of(new C10_L08_V1(),
        [
            ("owl", "Our play is called \"The Sleepy Dragon\".",
                Page(Place.Theatre, Friend("🐉", 330, Pose.Sleep, 1.7f, -400), Friend("owl", -480, Pose.Read, 1.35f, -420))),
            ("mei happy", "And here are the costumes!",
                Backstage(
                    Pic($"sewn/dress/plain/{Green}", 60, -60, 360).Moves(-40, 260, .2f, .6f),
                    Pic(Cape, 260, -60, 380).Moves(290, 300, .5f, .6f),
                    Pic($"sewn/shirt/thin/{Blue}", 460, -60, 340).Moves(620, 230, .8f, .6f),
                    Pic("open-box", 290, -200, 720),
                    Friend("mei", -480, Pose.Cheer, 1.4f, -420))),
            ("fox proud", "I'm the king. I'm going to wear a striped cape.",
                Page(Place.Theatre, Mood.Night, Spotlight(-160, 1000), King(-160, Pose.Wave, 1.45f, -420), Friend("bear", 600, Pose.Clap, 1.15f, -420))),
        ],
        [
            ("bear laughs", "King Fox, I can see your pants!",
                Page(Place.Theatre, Mood.Night,
                    Spotlight(-260, 1000),
                    InCape(Friend("fox", -260, Pose.Head, 1.45f, -420, wears: Crown).Dressed(trousers: "#EE7B30").Feels(Feeling.Shy), 1.45f, 66),
                    Pic($"sewn/pants/dots/{Red}", -260, -222, 350),
                    Pic("💨", -760, -60, 330),
                    Friend("bear", 640, Pose.Laugh, 1.4f, -430))),
            ("pip surprised", "I'm going to wear this tail, but it's falling off!",
                Backstage(Mood.Day, 1.5f, -400, Pic($"sewn/tail/bigdots/{Green}", 260, -120, 620).Turns(24, 1.2f, .4f).Moves(430, -260, 1.2f, .4f), Friend("pip", -120, Pose.Head, 1.6f, -420))),
            ("jun surprised", "These checked trousers have only one leg!",
                Backstage(Mood.Day, 1.5f, 400, Friend("jun", -330, Pose.Hold, 1.5f, -430).Feels(Feeling.Surprised), Pic($"sewn/one leg/squares/{Green}", 330, -20, 760).Wobbles(6, .3f).Wobbles(6, 1))),
        ],
        [
            ("mouse shy", "Sorry. I needed a warm bed.",
                View(Place.Room, Mood.Evening, 1.7f, 200, 60,
                    Glow(0, 60, 1500),
                    Pic($"sewn/dress/plain/{Yellow}", -430, -190, 620).Turned(-50),
                    Pic($"sewn/shirt/squares/{Green}", 430, -190, 620).Turned(44),
                    Friend("mouse", 0, Pose.SitOnTheGround, 2.1f, -360),
                    Pic($"sewn/blanket/dots/{Blue}", -230, -400, 760).Turned(-8),
                    Pic(Cape, 300, -420, 760).Turned(80))),
            ("grandma happy", "Never mind! Who has my sewing box?",
                Backstage(Mood.Evening, 1.3f, -250, Glow(-100, 60, 1700), Friend("grandma", -360, Pose.Cheer, 1.3f, -430), Friend("mei", 360, Pose.Hold, 1.3f, -430, holds: "🧰"), Pic("🧵", 740, -260, 270))),
            ("grandma", "This hole needs a spotted patch. That one needs a checked one.",
                View(Place.Room, Mood.Night, 1.5f, 300, 60,
                    Glow(120, 60, 1800),
                    Friend("grandma", -620, Pose.Hold, 1.25f, -430, holds: Needle),
                    Rail(300, 455, 1000),
                    Pic(Cape, 300, 55, 960).Floating(),
                    Torn(170, 40, 190, "#B898A3"),
                    Torn(420, -170, 210, "#B898A3"),
                    Sewn("dots", Blue, 170, 40, 230).Comes(2.2f),
                    Sewn("squares", Green, 420, -170, 250).Comes(3.8f))),
        ],
        [
            ("fox happy", "Now my cape is striped, spotted and checked!",
                Page(Place.Theatre, Mood.Evening, Spotlight(0, 1150), InCape(Friend("fox", 0, Pose.Dance, 1.55f, -430, wears: Crown), 1.6f, 0, Sewn("dots", Blue, -228, -160, 115), Sewn("squares", Green, -252, -305, 125)))),
            ("fox surprised", "But why is the table coming with me?",
                Backstage(Mood.Evening, 1.3f, 250,
                    Group("comes", -160, 0, 0, 0,
                        LaidTable(-330),
                        Pic("🫖", -400, 10, 210),
                        InCape(Friend("fox", 320, Pose.Run, 1.45f, -420, wears: Crown).FacingRight(), 1.45f, -62),
                        Seam(-85)).Moves(0, 0, .5f, 1.6f))),
            ("grandma laughs", "Oh dear! I sewed you to the tablecloth.",
                Backstage(Mood.Night, 1.5f, -100,
                    Glow(0, 60, 1800),
                    LaidTable(40),
                    InCape(Friend("fox", -480, Pose.Head, 1.4f, -420, wears: Crown).Feels(Feeling.Surprised), 1.4f, 58),
                    Seam(-190),
                    Friend("grandma", 580, Pose.Laugh, 1.4f, -430))),
        ]);

    /// <summary>
    /// Stretched by 2.5, the cloth of 270 becomes 675 wide and hangs over both ends of a table of
    /// 560. Both take their place from x, so they stay together when the table is moved.
    /// </summary>
    static Node LaidTable(float x) => AsOne(Table(x, -400, 560, 290, Yellow), Wide(Pic($"sewn/blanket/plain/{Yellow}", x, -205, 270).Floating(), 2.5f));

    /// <summary>Stitches where they don't belong.</summary>
    static Node Seam(float x) => Stroke("M 0 -80 L 34 -52 L 0 -24 L 34 4 L 0 32 L 34 60 L 0 88", 11, "#5B3FA8").At(x, -185);

    // Everybody needs a costume, until the play begins.
    public Node V2()
    {
        // Makes a new backdrop at each call, so that no two pages share one.
        static Backdrop Stage(Mood hour = Mood.Day) => new(Place.Theatre, hour);
        // The word in brackets is the answer, and the list after it holds three others to choose
        // from, so the answer must not appear in that list. Of the pictures that follow, the first
        // shows the trouble and the later ones show it solved. Where both show the same figure or
        // garment, they use the same place and size, so that only the change is noticed: the torn
        // and the patched trousers, for example, are both 760 wide at (60, -30).
        return AskOnPages(Place.Theatre, "mei",
            ToRead("Fox wants lines like a zebra. His shirt must be [striped].", "spotted, plain, checked", "Striped, from top to bottom!", Stage(), 1.2f,
                AsOne(InShirt("fox", "plain", Yellow, -430, Pose.Think, 1.25f, Feet), Pic("🐞", -60, -230, 300), Pic("🦓", 290, -150, 440)), InShirt("fox", "stripes", Red, -230, Pose.Wave, 1.4f, Feet)),
            ToRead("Panda is a ladybird in our play. He has to be [spotted].", "checked, striped, plain", "Spotted, but he can't fly.", Stage(), 1.5f,
                AsOne(InShirt("panda", "plain", Yellow, -430, Pose.Shrug, 1.25f, Feet), Pic("🦓", 20, -150, 420), Pic("🐞", 340, -230, 280)), InShirt("panda", "blackdots", Red, -230, Pose.Wave, 1.4f, Feet)),
            ToRead("Bear loves chess. His new shirt is [checked].", "plain, striped, spotted", "Checked! Shall we play?", new(Place.LivingRoom, Mood.Evening), 1.3f,
                AsOne(InShirt("bear", "plain", Yellow, -430, Pose.Think, 1.2f, Feet), Pic("chessboard", -40, -150, 400), Pic("🐞", 320, -230, 300)), InShirt("bear", "squares", Green, -230, Pose.Cheer, 1.35f, Feet)),
            ToRead("No lines, no dots, no squares! Jun wants a [plain] shirt.", "checked, spotted, striped", "Plain. Don't spill your soup!", new(Place.Kitchen), 1.4f,
                Friend("jun", -230, Pose.Shrug, 1.3f, Feet), InShirt("jun", "plain", Yellow, -330, Pose.Cheer, 1.35f, Feet), Pic("soup", 180, -220, 430).Comes(.2f)),
            ToRead("Owl has got a crown, but a king also needs a [cape].", "patch, play, tail", "A cape for a king!", new(Place.Castle, Mood.Evening), 1.3f,
                Friend("owl", -230, Pose.Shoulders, 1.35f, Feet, wears: HighCrown), InCape(Friend("owl", -230, Pose.Stand, 1.4f, Feet, wears: HighCrown), 1.4f)),
            ToRead("Oh no, there's a hole in Dad's trousers! They need a [patch].", "cape, play, tail", "A patch. Peekaboo, knee!", new(Place.Bedroom, Mood.Evening), 1.2f,
                AsOne(Friend("dad", -610, Pose.Head, 1.1f, Feet).Feels(Feeling.Surprised), Pic("sewn/trousers/plain/#5B8DEF", 60, -30, 760), Torn(-103, -144, 170, "#9C8FC4")), Friend("dad", -610, Pose.Clap, 1.1f, Feet), Pic(Patch, 60, -30, 760).Comes(.1f)),
            ToRead("The button has come off! Grandma can [sew] it on.", "play, sing, read", "She can sew a button on a cloud.", new(Place.LivingRoom, Mood.Night), 1.4f,
                AsOne(Friend("grandma", -490, Pose.Think, 1.2f, Feet), Pic("🧥", 60, 20, 700).Floating(), Pic(Button, -60, -350, 110)),
                Friend("grandma", -430, Pose.Hold, 1.25f, Feet, Needle), Near("cloud", 130, 130, 620).Comes(.1f), Pic(Button, 130, 130, 170).Comes(.3f)),
            ToRead("Shh! Everybody is sitting down. It's time for our [play]!", "patch, cape, tail", "I'm the princess, and the dragon is tired.", Stage(Mood.Evening), 1.3f,
                AsOne(Friend("mei", -620, Pose.Hush, 1.3f, Feet), Friend("rabbit", -190, Pose.SitOnTheGround, 1, Feet), Friend("panda", 210, Pose.SitOnTheGround, 1, Feet)), AsOne(Friend("mei", -600, Pose.Dance, 1.3f, Feet, wears: Crown), Friend("🐉", 60, Pose.Sleep, 1.35f, Feet), Pic("💤", 250, 200, 200))));
    }

    /// <summary>
    /// Dyeing is a call, so this can't be a constant like the other names. Kept here, it gives the
    /// lost button and the one sewn on the same colour.
    /// </summary>
    static readonly Sprite Button = Dyed("🔘", "#C08A4E");

    /// <summary>Costumes hang on it, and it rolls wherever somebody needs one.</summary>
    static Node Rail(float x, float y, float width) => AsOne(
    [
        .. new[] { -.5f, .5f }.SelectMany(side => new[] { Box(x + side * width, (y - 380) / 2, 24, y + 380, 12, "#D9A06B", "#B97C48"), Oval(x + side * width, -385, 64, 64, "#5B6478", "#333B4D") }),
        Box(x, y, width + 60, 26, 13, "#D9A06B", "#B97C48"),
    ]);

    /// <summary>
    /// Shared by the drawing and by the drop place: Hung centres the costume on this point, and V3
    /// puts its hole there with HoleSize. The hole's size follows the costume's through
    /// Costumes.Hole, so a larger costume keeps its drop place over the hole that is seen.
    /// </summary>
    const float HoleX = 350, HoleY = 70, CostumeSize = 1010, HoleSize = CostumeSize * Costumes.Hole;

    /// <summary>On a line hangs a costume as large as a door, and somebody looks through its hole.</summary>
    static Node Hung(Backdrop place, string look, Node looks) => View(place, 1.3f, 0, 50,
    [
        Glow(HoleX, HoleY, 1700),
        looks.Meant(),
        Stroke("M -1000 -500 Q 300 -420 1000 -500", 12, "#FFF3D6"),
        Stroke("M -1000 -330 L -130 -330 M -1000 -10 L -130 -10", 9, "#FFF3D6"),
        Plank(-130, 20, 30, 960),
        Pic($"sewn/{look}/hole", HoleX, HoleY, CostumeSize).Floating(),
    ]);

    /// <summary>
    /// The feet are placed 375 * size below the middle of the hole, so the same part of the figure
    /// stays behind it at any size: 1.2 puts them at -380, and 1.05 at about -324. Hung paints the
    /// figure before the costume, which covers it all but for what the hole shows.
    /// </summary>
    static Node Looks(string who, float size = 1.2f) => Friend(who, HoleX, Pose.Stand, size, HoleY - 375 * size).Feels(Feeling.Surprised);

    /// <summary>Costumes hang beside whoever needs one, a few at once. The right one is dragged to its place, and a page shows who wears it.</summary>
    static Node Costumed(C10_L08_V3 part, Place place, string task, IReadOnlyList<(string Name, string Look)> pieces, (float X, float Y, float Size) at, float card, Vector2[] lie, string[] beside,
        Node shown, params IReadOnlyList<(string Line, string Piece, string Reply, Node Waits, Node Worn)> asked)
    {
        // With this the part begins by narrating problems[0] over "Tutorial", then hides that,
        // shows "Problem" and starts the quiz. So the first problem and a child named "Tutorial"
        // are both needed below.
        part.isTutorial = true;
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        // The first problem only carries the spoken task, so the questions that are asked start at
        // index 1, and "beside" has an entry for the task too. An answer joins the name of the
        // piece and the name of its place with a comma, and every piece belongs to the one place
        // called "hole".
        part.problems =
        [
            new() { _questionAudio = Spoken(task), _answer = "" },
            .. asked.Select(a => Ask(a.Line, $"{a.Piece},hole").Reply(a.Reply)),
        ];
        // This list and the next are made from the same pieces in the same order, one as data and
        // one as the nodes that are dragged. A piece's name is used again for its picture in "Left
        // Patterns" and for its child in the hole, so it must be unique and spelled alike in all
        // of these.
        part.dragItems = [.. pieces.Select(p => new Card { _identifier = p.Name, _sprite = $"sewn/{p.Look}" })];
        part.dragItemList = [.. pieces.Select(p => DragCard(p.Name, card, card, $"sewn/{p.Look}"))];
        foreach (var piece in part.dragItemList) piece["face"]["Image"].Fill(8);
        // Each piece has a hidden child here, which the part shows by the name of the dropped
        // piece while the reply is heard. The hole isn't in the middle of the screen, so the child
        // is moved back by the hole's own position: with a hole at (350, 70) it lies at (-350,
        // -70) and its page fills the screen. A piece that no question asks for finds only the
        // default tuple, whose Worn is null, and gets an empty group.
        var hole = Group("hole", at.X, at.Y, at.Size, at.Size,
        [
            new Shape { Color = Color.Clear },
            .. pieces.Select(p => Later(Named(p.Name, Group("worn", -at.X, -at.Y, World.Width, World.Height, asked.FirstOrDefault(a => a.Piece == p.Name).Worn)))),
        ]);
        PlacesFor(part, hole);
        // Places are given out in turn, so several pieces have the same home. With the nine pieces
        // and four places of V3, pieces 0, 4 and 8 all belong to the first place, which works only
        // because FewAtOnce limits how many hang there together.
        Node[] homes = [.. part.dragItemList.Select((piece, i) => Home(piece, lie[i % lie.Length].X, lie[i % lie.Length].Y).AsThing())];
        // "Problem" starts hidden, and the part shows it when the tutorial ends. Its "Left
        // Patterns" is looked up by name, and of its children the one named after the wanted piece
        // is shown. The hole comes last, so the page inside it covers the cards too. The pictures
        // bring a place of their own, so the backdrop beneath them is switched off.
        return Covered(On(place, Scene(part,
            Named("Tutorial", shown),
            Later(Named("Problem", AsOne(
                Group("Left Patterns", 0, 0, 0, 0, asked.Select(a => Later(Named(a.Piece, a.Waits)))),
                AsOne(homes),
                FewAtOnce.Of(part.dragItemList, homes, lie.Length, beside),
                hole))))));
    }

    /// <summary>
    /// The strings of numbers are indices into the list of pieces, one string for the task and one
    /// for each question. The king wants piece 2, the red stripes; "4,7,8" hangs plain red, red
    /// dots and blue stripes beside it, which makes four pieces for four places. Putting a piece
    /// into the middle of the list shifts these numbers. The torn costumes are all dark and plain,
    /// so the line, and not the cloth, tells which piece is right.
    /// </summary>
    public Node V3() => Costumed(new C10_L08_V3(), Place.Room, "It's dark, and every costume has a hole. Find the right piece!",
        [
            ("checked piece", $"cloth/squares/{Green}"),
            ("plain piece", $"cloth/plain/{Green}"),
            ("striped piece", $"cloth/stripes/{Red}"),
            ("spotted piece", $"cloth/dots/{Blue}"),
            ("red piece", $"cloth/plain/{Red}"),
            ("blue piece", $"cloth/plain/{Blue}"),
            ("green dots", $"cloth/dots/{Green}"),
            ("red dots", $"cloth/dots/{Red}"),
            ("blue lines", $"cloth/stripes/{Blue}"),
        ],
        (HoleX, HoleY, HoleSize), 250, [new(-720, 200), new(-370, 200), new(-720, -120), new(-370, -120)],
        // Others have the same colour, or the same pattern.
        ["", "4,7,8", "5,7,8", "1,6,8", "4,5,6"],
        AsOne(Hung(new(Place.Room, Mood.Evening), "cape/stripes/#9B6BD6", Looks("mouse")), Friend("grandma", -620, Pose.Hold, 1.3f, -420, holds: Needle), Pic("sewn/cloth/stripes/#9B6BD6", -250, 200, HoleSize * 1.1f).Moves(HoleX, HoleY, 2.4f, 1.2f)),
        ("The king wants red and white lines.", "striped piece", "It needs a striped patch. Now the king is warm!",
            Hung(new(Place.Castle, Mood.Night), $"cape/plain/{Dark}", Looks("fox")), Page(Place.Castle, Mood.Snow, King(0, Pose.Cheer, 1.45f, -420))),
        ("The baker's apron has blue dots.", "spotted piece", "A spotted patch, and not one dot is missing.",
            Hung(new(Place.Kitchen, Mood.Night), $"apron/plain/{Dark}", Looks("bear", 1.05f)),
            View(Place.Kitchen, 1.3f, 0, 50, InShirt("bear", "dots", Blue, -120, Pose.Wave, 1.25f, -420, wears: "cook's cap").Feels(Feeling.Laughs), Table(440, -420, 380, 230), Pic("🥐", 440, -70, 280))),
        ("The knight's trousers have squares.", "checked piece", "A checked patch! Both legs are ready to run.",
            Hung(new(Place.Farm, Mood.Night), $"trousers/plain/{Dark}", Looks("jun")),
            Page(Place.Castle, Mood.Evening,
                Group("knight", 900, -400, 0, 0, Friend("jun", 0, Pose.Wave, 1.5f, 0).Dressed(trousers: Green),
                    Wide(Pic($"sewn/trousers/squares/{Green}", 14, 122, 230), 1.7f)).Moves(-60, -400, .1f, 1),
                Pic("💨", 560, -250, 330).Comes(.6f))),
        ("The princess's dress is plain green.", "plain piece", "You can't see where the hole was.",
            Hung(new(Place.Bedroom, Mood.Night), $"dress/plain/{Dark}", Looks("mei")),
            Page(Place.Castle, Mood.Night, Firework(-560, 230, 330, "#FF8FB8", .3f), Firework(580, 270, 360, "#FFD768", .7f), InShirt("mei", "plain", Green, 0, Pose.Dance, 1.5f, -420, cut: "dress", wears: Crown))));

    // Everybody waits behind a screen, and jumps out in the costume that was thrown over it.
    public Node V4()
    {
        // Whoever waits, the screen and the drop place all stand at x, so they move together. The
        // cards are as large as size: at a height of 165 they end at 360, just under the rail at
        // 395, from which they seem to hang.
        const float x = 670, size = 390;
        // The panels are 170 wide and stand 166 apart, so they overlap by 4 and nothing shows
        // between them. The remainder of i / 2 sets the middle one 22 lower than its neighbours,
        // which makes it look like a folding screen.
        static Node Screen() => AsOne(SideBySide(3, 166).Select((at, i) => AsOne(
            Box(x + at, -190 - i % 2 * 22, 170, 500, 22, "#C98E5C", "#8D5932"),
            Box(x + at, -180 - i % 2 * 22, 130, 440, 14, "#FFF3D6", "#F3CF9A"),
            Pic("🌸", x + at, -150 - i % 2 * 22, 100))));
        // The figure is painted before the screen and is therefore partly hidden by it. The rail
        // is centred on -300, the middle one of the three places where costumes hang.
        static Node Behind(Backdrop place, Node who) => View(place, 1.3f, 0, 50, Glow(x, 150, 1300), who.Meant(), Screen(), Rail(-300, 395, 1240));
        // Seven costumes share three places, so each question lists two others. For the thin
        // lines, piece 0, "1,5" adds the thick lines and the small dots: something close enough to
        // be mistaken for it, and something quite different. The first, empty entry belongs to the
        // spoken task. The costume in the tutorial is thrown from the middle place to the screen,
        // just as the child is to do it.
        return Costumed(new C10_L08_V4(), Place.Theatre, "Brr! Who needs which costume? Throw it over the screen!",
            [
                ("thin lines", $"shirt/thin/{Blue}"),
                ("thick lines", $"shirt/thick/{Blue}"),
                ("big dots", $"tail/bigdots/{Green}"),
                ("bee lines", $"dress/bee/{Yellow}"),
                ("lines and dots", "blanket/both/#F2647A"),
                ("small dots", $"tail/smalldots/{Green}"),
                ("bee dots", $"dress/blackdots/{Yellow}"),
            ],
            (x, -150, 560), size, [new(-730, 165), new(-300, 165), new(130, 165)], ["", "1,5", "5,4", "6,1", "0,5"],
            AsOne(Behind(new(Place.Castle, Mood.Evening), Friend("bear", x, Pose.Shrug, 1.3f, Feet + 5)), Pic("sewn/shirt/stripes/#9B6BD6", -300, 165, size * 1.15f).Moves(x, -90, 2.4f, 1.2f)),
            ("Panda is playing the rain. He wants thin lines.", "thin lines", "<by=panda>Drip, drop! I'm so wet.",
                Behind(new(Place.Street, Mood.Rain), Friend("panda", x, Pose.Shrug, 1.3f, Feet + 5)),
                View(Place.Street, Mood.Rain, 1.5f, 200, 60, InShirt("panda", "thin", Blue, 0, Pose.Dance, 1.65f, -430), Pic("💧", -520, 180, 230).Bobs(0, -90, .2f), Pic("💧", 540, 60, 280).Bobs(0, -90, .6f))),
            ("Pip is playing the dragon. Big dots, please, not small ones!", "big dots", "Wag, wag!",
                Behind(new(Place.Cave), Friend("pip", x, Pose.Shrug, 1.4f, Feet + 150)),
                View(Place.Cave, 1.3f, 0, 50, Glow(0, 60, 1600), Pic($"sewn/tail/bigdots/{Green}", 330, -110, 760).Wobbles(14, .1f).Wobbles(14, .7f).Wobbles(14, 1.3f), Friend("pip", -160, Pose.Dance, 1.7f, -430))),
            ("Mouse is playing a bee. She wants yellow and black lines.", "bee lines", "Bzzz! Where are the flowers?",
                Behind(new(Place.Garden, Mood.Evening), Friend("mouse", x, Pose.Shrug, 1.5f, Feet + 190)),
                View(Place.Meadow, 1.5f, 0, 40, InShirt("mouse", "bee", Yellow, -260, Pose.Fly, 1.65f, -390, cut: "dress"), Friend("🐝", 480, Pose.Cheer, 1.4f, -170), Near("wildflowers", -780, -430, 560), Near("wildflowers", 780, -440, 600))),
            ("Snail is playing the horse. She wants lines and dots.", "lines and dots", "Snail likes to look fast.",
                Behind(new(Place.Farm, Mood.Evening), Friend("snail", x, Pose.Stand, 2, Feet + 170)),
                View(Place.Farm, Mood.Evening, 1.4f, 0, 60, Pic("💨", 740, -230, 380), Group("horse", 260, -410, 0, 0, Friend("snail", 0, Pose.Cheer, 2.6f, 0), Pic("sewn/blanket/both/#F2647A", 115, 365, 470)).Moves(-120, -410, .1f, 2))));
    }

    /// <summary>
    /// The dresses and the six friends are zipped with lists of places, and Zip stops at the
    /// shorter list, so an eleventh dress would be dropped silently unless the 10 is raised too.
    /// What is painted later lies in front, and the scenes rely on it: the snail comes between the
    /// boot and its front, which must keep the same place and size; the sheet covers Dad until it
    /// flies off at 2.9; and the big cape follows the six friends it hides, while Pip comes after
    /// it and stays in sight.
    /// </summary>
    public Node V5() => MovingTales.Of(new C10_L08_V5(), new Backdrop(Place.Museum, Mood.Evening),
        [
            Kit.Flat("rail", 0, 235, 1900, 20, "#C98E5C", 10),
            .. new Sprite[]
            {
                "costume",
                "raincoat",
                "🥻",
                "👘",
                "🧥",
                "👗",
                "🥼",
                "🦺",
                "apron",
                "pyjamas",
            }.Zip(SideBySide(10, 190), (dress, x) => Pic(dress, x, 110, 260)),
            Pic("🎩", -760, 310, 150),
            Pic("pillow", 880, -330, 160),
        ],
        new([("owl", "Come in! A hundred costumes live here.")], 0, 1,
            Friend("owl", -420, Pose.OpenADoor, 1.2f),
            Friend("mei", 220, Pose.Wave, 1.05f),
            Friend("pip", 560, Pose.Wave, 1.05f)),
        new([("owl", "Whose costume is this, with eight arms?"), ("owl", "It was for an octopus. He was a great actor.")], -560, 1.35f,
            Pic("🐙", -280, -20, 520),
            Stroke("M 0 0 V -40 Q 0 -70 30 -70", 12, "#8A93A8").At(-280, 200),
            Friend("owl", -720, Pose.Point, .95f)),
        new([("mei surprised", "Somebody is snoring in this boot!"), ("mei happy", "Good morning, Snail.")], -60, 1.35f,
            Pic(Boot, 180, -116, 520),
            Friend("snail", 122, Pose.Stand, 1.08f, -100).Feels(Feeling.Asleep).Feels(Feeling.Happy, 3).Meant(),
            Pic($"front of {Boot}", 180, -116, 520),
            Friend("mei", -310, Pose.Explain, 1).FacingRight()),
        new([("jun", "This plain white sheet is a ghost."), ("jun surprised", "No, it's Dad. He's looking for his glasses.")], 330, 1.25f,
            Friend("jun", 120, Pose.Pull, .95f).FacingRight(),
            Friend("dad", 480, Pose.Shoulders, .85f).Feels(Feeling.Surprised),
            Pic("👻", 480, -30, 700).Moves(900, 620, 2.9f, .6f)),
        new([("pip happy", "And the biggest cape in the world!"), ("pip", "Six friends can hide under it.")], 0, 1.15f,
            [
                .. SideBySide(6, 210).Zip(["mei", "fox", "bear", "panda", "rabbit", "jun"], (x, who) => Friend(who, x, Pose.Wave, .8f, -220)),
                // Up it goes, and only their feet are seen.
                Wide(Pic("sewn/blanket/plain/#D9363E", 0, -170, 500).Floating(), 2.9f).Moves(0, 40, 3, .7f),
                Friend("pip", 0, Pose.Cheer, .8f, -430),
            ]));

    /// <summary>
    /// Replaces the node's whole scale and sets its height to 1, so a scale given before is lost.
    /// It changes the node itself and returns it, which lets calls such as Moves follow.
    /// </summary>
    static Node Wide(Node cloth, float by)
    {
        cloth.Scale = new(by, 1);
        return cloth;
    }

    // Everybody tries what Grandma has sewn, each as its clothes want it. Who is meant runs, flies or rides away in them.
    public Node V6()
    {
        // In each question the answer is one of the three names offered, and the name also chooses
        // the figure that Tries draws. So a new name needs a case there: one without a case gets
        // the puppet stage, which is meant for "play", and no error is raised. The place in the
        // first argument is where they try their clothes on; the view at the end is shown with the
        // reply.
        return AskOnPages(Place.Theatre, "owl",
            Among(new(Place.Garden, Mood.Evening), "A ladybird has the same coat.", "spotted", "Look, they're twins!", ["spotted", "striped", "checked"],
                View(Place.Meadow, Mood.Evening, 1.5f, 200, 40,
                    Glow(0, 120, 1700),
                    Ladybird(-330, Pose.Fly, 1.6f, -370).Moves(-330, -310, .1f, 1.2f),
                    Pic("🐞", 470, 120, 620).Bobs(0, 60, .2f).Bobs(0, 60, 1.2f),
                    Near("wildflowers", -760, -430, 520), Near("wildflowers", 800, -440, 560))),
            Among(new(Place.Park, Mood.Evening), "The whole school will come and watch it.", "play", "It's the first play with a snail.", ["checked", "play", "sew"],
                Page(Place.Theatre, Mood.Night,
                    Spotlight(0, 1250),
                    Friend("snail", 0, Pose.Cheer, 2.7f, -390), Pic("sewn/blanket/both/#F2647A", 120, -30, 460))),
            Among(new(Place.Castle, Mood.Evening), "It flies behind you when you run.", "cape", "Whoosh!", ["patch", "cape", "spotted"],
                View(Place.Hills, Mood.Evening, 1.5f, -200, 60,
                    Glow(-300, 160, 1500),
                    Group("runs", 260, -410, 0, 0, InCape(Friend("owl", 0, Pose.Run, 1.6f, 0, wears: HighCrown), 1.6f, 62)).Moves(-160, -410, .1f, 1.4f).Sounds("fx:whoosh", .3f),
                    Near("bush", 900, -440, 560))),
            Among(new(Place.Zoo), "A zebra has the same coat.", "striped", "Fox can gallop in it.", ["spotted", "plain", "striped"],
                View(Place.Desert, Mood.Evening, 1.4f, 0, 60,
                    Pic("💨", 720, -270, 380).Comes(.4f),
                    InShirt("fox", "stripes", Red, 160, Pose.RideAHorse, 1.55f, -420, "🦓").Moves(-60, -420, .1f, 1.4f))),
            Among(new(Place.Bedroom, Mood.Evening), "A knee was sticking out. What did Grandma put there?", "patch", "Goodbye, knee!", ["patch", "cape", "plain"],
                View(Place.Playground, Mood.Evening, 1.4f, 200, 60,
                    Glow(0, 0, 1600),
                    InPatched(0, Pose.Wave, 1.6f, -430), Pic("🦋", 640, 160, 280).Moves(390, -60, .3f, 1.4f))),
            Among(new(Place.Library), "You can play chess on this one.", "checked", "Bear's tummy wins.", ["striped", "checked", "sew"],
                View(Place.LivingRoom, Mood.Evening, 1.5f, 200, 60,
                    Glow(0, 60, 1600),
                    InShirt("bear", "squares", Green, -60, Pose.Laugh, 1.7f, -440), Friend("mouse", 600, Pose.Think, 1.5f, -420),
                    Pic("♟️", -130, -100, 130).Comes(.2f), Pic("♟️", 10, -40, 130).Comes(.5f))),
            Among(new(Place.Classroom), "It has one colour from top to bottom.", "plain", "That's easy to paint on.", ["plain", "spotted", "checked"],
                View(Place.Garden, 1.5f, -200, 60,
                    InShirt("dad", "plain", Yellow, -160, Pose.Shrug, 1.25f, -430),
                    Pic("❤️", -160, -115, 190).Comes(.5f),
                    Friend("pip", 470, Pose.Hold, 1.45f, -420, "🖌️"))),
            Among(new(Place.LivingRoom, Mood.Night), "You need a needle and good eyes.", "sew", "Grandma can sew with her eyes shut. Don't try that!", ["spotted", "cape", "sew"],
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60,
                    Glow(-200, 100, 1700),
                    InCape(Friend("owl", 430, Pose.Shoulders, 1.5f, -420, wears: HighCrown).Feels(Feeling.Surprised), 1.5f, 0, Sewn("dots", Blue, -270, -300, 150)),
                    Friend("grandma", -330, Pose.Hold, 1.4f, -430, Needle).Feels(Feeling.Asleep),
                    Pic("💤", -40, 400, 190).Comes(.3f))));

        // One is near, one farther off, and the third between them.
        static QuestionPage Among(Backdrop place, string line, string answer, string reply, IReadOnlyList<string> three, Node then)
        {
            (float X, float Y, float Size)[] stand = answer == "play" ? [(-760, -330, .8f), (0, -400, 1.3f), (760, -330, .85f)] : NextQuestion() % 2 > 0 ? [(-600, -320, .84f), (0, -415, 1.12f), (620, -300, .8f)] : [(-570, -410, 1.1f), (40, -300, .8f), (610, -390, 1)];
            // Each name is paired with a stand, whose Y is where the feet are. The box to be
            // tapped has its centre 360 * size above them and is 740 * size high, so it reaches
            // from just under the feet to above the head: size 1.12 with feet at -415 gives a
            // centre of about -12 and a box of 582 by 829. The puppet stage is the widest thing to
            // tap, so the question about the play has a layout with the largest stand in the
            // middle; the others change between two layouts.
            return new QuestionPage(line, answer, View(place, 1.3f, 0, 50,
                [.. three.Zip(stand, (name, at) => Spot(name, at.X, at.Y + 360 * at.Size, 520 * at.Size, 740 * at.Size, Group("tries", at.X, at.Y, 0, 0, Tries(name, at.X)).Sized(at.Size)))]), reply).Then(then);
        }

        // What their clothes make them do.
        static Node Tries(string name, float x) => name switch
        {
            "striped" => InShirt("fox", "stripes", Red, 0, Pose.Run, 1.3f, 0),
            "spotted" => InShirt("panda", "blackdots", Red, 0, Pose.Jump, 1.25f, 0),
            "checked" => InShirt("bear", "squares", Green, 0, Pose.Think, 1.3f, 0),
            "plain" => InShirt("dad", "plain", Yellow, 0, Pose.Juggle, 1.1f, 0, "🍋"),
            "patch" => InPatched(0, Pose.Wave, 1.4f, 0),
            "cape" => AsOne(Box(0, 50, 330, 110, 20, "#D9A06B", "#A9704A"), InCape(Friend("owl", 0, Pose.Wave, 1.2f, 100, wears: HighCrown), 1.2f, x < 0 ? 16 : -10)),
            "sew" => Friend("grandma", 0, Pose.Hold, 1.25f, 0, Needle),
            _ => Puppets(),
        };

        // Children sit before it and turn their backs to us.
        static Node Puppets() => AsOne(
            Box(0, 290, 740, 580, 40, "#3B3E8F", "#7A4B9E"),
            Friend("fox", -160, Pose.Wave, .66f, 160, wears: Crown),
            Friend("🐉", 150, Pose.Cheer, .66f, 160),
            Stretched("scenery/velvet", -320, 300, 170, 560), Stretched("scenery/velvet", 320, 300, 170, 560).Mirrored(),
            Stretched("scenery/pelmet", 0, 550, 800, 110),
            Box(0, 75, 780, 150, 20, "#D9A06B", "#A9704A"),
            Back(-250, "#A9704A", "#E0605F", 60, 60), Back(0, "#F4F1FA", "#9B6BD6", 46, 130), Back(250, "#3B3350", "#57C568", 60, 60));

        // Ears begin at a height of 115 however long they are, because half their height is added
        // to their centre. The head reaches up to 150 and is painted last, so it covers where they
        // join: round ears of 60 end at 175, and long ones of 130 at 245.
        static Node Back(float x, Color fur, Color shirt, float earWide, float earHigh) => AsOne(
            Oval(x - 58, 115 + earHigh / 2, earWide, earHigh, fur), Oval(x + 58, 115 + earHigh / 2, earWide, earHigh, fur),
            Oval(x, -20, 200, 150, shirt, shirt.Darker(.2f)), Oval(x, 75, 180, 150, fur, fur.Darker(.15f)));

        // The wings come first and so lie behind the figure. The figure stands at zero inside the
        // group, and only the group has a place, so moving the group carries both. Size is
        // multiplied into each wing's place and measure, and has to be, since the group itself
        // isn't scaled.
        static Node Ladybird(float x, Pose pose, float size, float foot) => Group("ladybird", x, foot, 0, 0,
            AsOne(new[] { -1, 1 }.Select(side => Oval(side * 150 * size, 290 * size, 300 * size, 170 * size, "#FFFFFFE0", "#A9D4FFB0").Edged(8, "#6FB2F5").Turned(side * 28))),
            InShirt("panda", "blackdots", Red, 0, pose, size, 0));

        // The patched trousers are laid over Jun's own, with their centre 88 * size above his feet
        // and a size of 167 * size. At 1.6 with feet at -430 that is a picture of about 267 at
        // -289. V8 writes out the same result for a size of 1.45: 242 large, 128 above the feet.
        static Node InPatched(float x, Pose pose, float size, float foot) => AsOne(Friend("jun", x, pose, size, foot), Pic(Patch, x, foot + 88 * size, 167 * size));
    }

    /// <summary>
    /// The order of "asked" is the order of the questions, and the part uses the question's number
    /// as a child index, so row i gives problem i, scene i and backdrop i. A new row therefore
    /// needs a backdrop in "lives" and two more things at the end of "things". Places in the rows
    /// are measured with the figure at 60 and its feet at -160, before anything is enlarged.
    /// </summary>
    public Node V7()
    {
        // How each waits, and with what it wanted.
        (string Who, string Line, string Thing, Sprite Picture, string Reply, Vector2 At, float Size, Node Waits, Node Then)[] asked =
        [
            ("fox", "The king needs something gold on his head.", "crown", Crown, "I'm going to wear it in the bath, too!", new(60, 395), 200,
                Friend("fox", 60, Pose.Head, .95f, -160), InCape(Friend("fox", 60, Pose.Dance, .95f, -160, wears: Crown), .95f)),
            ("mei", "The princess has lost a shoe.", "shoe", Dyed("👟", "#E5305A"), "The other one was so lonely.", new(330, -90), 180,
                AsOne(InShirt("mei", "plain", Green, 60, Pose.Think, 1.05f, -160, cut: "dress", wears: Crown), Pic("tufts", 60, -130, 460)),
                InShirt("mei", "plain", Green, 60, Pose.Dance, 1.05f, -160, cut: "dress", wears: Crown).Dressed(shirt: Green, front: $"sewn/worn dress/plain/{Green}", shoes: "#E5305A")),
            ("bear", "The baker wants to taste his soup.", "spoon", "🥄", "I'm going to taste the play.", new(340, 20), 210,
                InShirt("bear", "dots", Blue, 60, Pose.Shrug, .86f, -160, wears: "cook's cap"), InShirt("bear", "dots", Blue, 60, Pose.Eat, .86f, -160, "🥄", wears: "cook's cap")),
            ("pip", "The dragon can't sleep. She needs something soft to hug.", "teddy", "🧸", "Dragons sleep better with Teddy.", new(-260, 0), 220,
                AsOne(Pic($"sewn/tail/bigdots/{Green}", 270, -20, 400), Friend("pip", 60, Pose.Cry, 1.15f, -160)),
                AsOne(Pic($"sewn/tail/bigdots/{Green}", 270, -20, 400), Friend("pip", 60, Pose.Hold, 1.15f, -160, "🧸").Feels(Feeling.Asleep), Pic("💤", 230, 330, 170).Comes(.4f))),
            ("snail", "Snail is our horse. She wants something long and orange.", "carrot", "🥕", "Neigh! Very slowly, neigh!", new(-330, 40), 220,
                AsOne(Friend("snail", 60, Pose.Stand, 1.9f, -160), Pic("sewn/blanket/both/#F2647A", 130, 70, 240)),
                AsOne(Friend("snail", 60, Pose.Cheer, 1.9f, -160), Pic("sewn/blanket/both/#F2647A", 130, 70, 240), Pic("🥕", -330, 20, 220).Moves(-210, 40, .1f, .6f))),
        ];
        // What else they could wear, cook with, take to bed or eat: two for each.
        (string Thing, Sprite Picture)[] things =
        [
            .. asked.Select(a => (a.Thing, a.Picture)),
            ("top hat", "🎩"), ("cook's hat", "cooks-hat"), ("sock", "🧦"), ("glove", "🧤"), ("knife", "🔪"), ("pan", "🍳"), ("book", "📕"), ("torch", "🔦"), ("apple", "🍎"), ("corn", "🌽"),
        ];
        // The wanted things come first in "things", so thing i is the right one for question i. An
        // answer names the thing and then "place of" that thing, which must be exactly the name
        // that its place gets below.
        var part = new C10_L08_V7
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},place of {a.Thing}").Reply(a.Reply, a.Who))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Thing, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => DragCard(t.Thing, 230, 210, t.Picture))],
        };
        // Seen from near, and beside them the shelf with the things that a play needs.
        const float near = 1.4f, x = 230, shelf = -700;
        // Turns a place from a row into one on the enlarged scene: the point (60, -160), where the
        // figure's feet are, goes to (230, Feet), and each step away from it counts 1.4 times. The
        // shoe at (330, -90) comes to 608 across and 98 above Feet.
        Vector2 At(float atX, float atY) => new(x + (atX - 60) * near, Feet + (atY + 160) * near);
        // Scaling happens about the group's own origin, so the group is put where (0, 0) would
        // land. The figure's feet then come out at (230, Feet), the very point that At gives, and
        // a thing's place stays at the right spot of the figure.
        Node Nearer(Node who) => Group("near", At(0, 0).X, At(0, 0).Y, 0, 0, who).Sized(near);
        // A place sits at the middle of its "Slot", which carries the position. The part finds
        // "right" by name when the thing arrives and switches off the place's Shape; "right" and
        // "wrong" both start hidden.
        Node[] places = [.. asked.Select(a =>
        {
            // It's light where something is missing.
            var light = Pic("soft light", 0, 0, a.Size * 1.5f);
            return Group($"place of {a.Thing}", 0, 0, a.Size, a.Size,
                new Shape { Color = Color.Clear },
                light,
                Later("right", AsOne(new Instead { of = light })),
                Later("wrong", Group("", 0, 0, a.Size, a.Size, new HeadShake())));
        })];
        PlacesFor(part, places);
        // Fifteen cards share three heights, 235, -10 and -255, so only three can be on the shelf
        // at once. The boards are drawn 117 lower than these, at 118, -127 and -372, with the same
        // step of 245, so the cards seem to stand on them; both steps must change together.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, shelf, 235 - i % 3 * 245).AsThing())];
        // Each plays where it would live.
        Backdrop[] lives = [new(Place.Room, Mood.Night), new(Place.Castle, Mood.Evening), new(Place.Kitchen), new(Place.Bedroom, Mood.Night), new(Place.Farm, Mood.Evening)];
        // The scenes must be the first children, in the order of the questions, because the part
        // takes exactly as many children as there are problems and shows one by its number. Inside
        // "BG", "mouth" is the figure that waits and "anim" the one that has got its thing; the
        // part swaps them by name. For question i the shelf has thing i and the two at 5 + 2 * i
        // and the next: with the shoe, i = 1, these are 7 and 8, the sock and the glove.
        return On(Place.Theatre, Scene(part,
        [
            .. asked.Select((a, i) => First(i, Group($"scene {i + 1}", 0, 0, World.Width, World.Height,
                Group("BG", 0, 0, 0, 0,
                    Landscape(lives[i], 1.3f, 0, 38),
                    Oval(x, Feet - 6, 1000, 120, "#FFF3C490", "#FFF3C460"),
                    Named("mouth", Nearer(a.Waits)),
                    Later(Named("anim", Nearer(a.Then)))),
                Group("Slot", At(a.At.X, a.At.Y).X, At(a.At.X, a.At.Y).Y, a.Size, a.Size, places[i], WrongSign(a.Size)).Sized(near)))),
            Box(shelf, -20, 330, 800, 20, "#B97C48", "#8D5932"), Box(shelf, -20, 290, 760, 10, "#7A4A2A", "#5E3820"),
            AsOne(Enumerable.Range(0, 3).Select(i => Plank(shelf, 118 - i * 245, 310, 34))),
            AsOne(homes),
            AsOne(new AFewAtATime
            {
                things = homes,
                now = [.. asked.Select((_, i) => string.Join(',', Among(i, i, [asked.Length + 2 * i, asked.Length + 2 * i + 1])))],
                places = [.. homes.Take(3).Select(home => home.Position)],
            }),
        ]));

        // Only the first scene is visible from the beginning; the part shows the others when their
        // question is told.
        static Node First(int i, Node thing) => i == 0 ? thing : Later(thing);
    }

    public Node V8()
    {
        // The short string after a word holds the wrong letters, and none of them occurs in that
        // word: "sew" gets a, o and u. A letter is compared by name with the one wanted next, so
        // one that also belongs to the word could be tapped as right. The four words match the
        // part's _questionCount, which is 4 unless it is set. Wrong letters add up over all the
        // words, and the ninth ends the game.
        var scene = SailingWords.Of(new C10_L08_V8(), Cape, "Our costumes are on this ship. Spell the words, and it stays dry!",
            [
                InShirt("mouse", "squares", Green, -470, Pose.Cheer, 1.6f),
                InShirt("mei", "plain", Green, 0, Pose.Dance, 1.4f, cut: "dress", wears: Crown),
                InShirt("bear", "stripes", Red, 470, Pose.Cheer, 1.3f),
            ],
            ("sew", "aou", Sew, "Sew! Grandma and her needle know how."),
            ("cape", "iou", Cape, "Cape! The king is cold without it."),
            ("patch", "eo", Patch, "Patch! It sits on a hole."),
            ("plain", "eo", Plain, "Plain! It has one colour."));
        // The scenes are joined to the words by name, so a word that is changed above has to be
        // changed here too. The part hides the ship while such a scene is seen and shows it again
        // before the next word.
        return scene.Happens(
            ("sew", View(Place.ShipDeck, Mood.Evening, 1.2f, Friend("grandma", -200, Pose.Hold, 1.35f, -430, Needle), Pic("scenery/sails", 420, 60, 700), Sewn("dots", Blue, 420, 60, 200).Comes(.4f))),
            ("cape", View(Place.ShipDeck, Mood.Night, 1.4f, Glow(0, 100, 1500), King(0, Pose.Cheer, 1.45f, -420))),
            ("patch", View(Place.ShipDeck, Mood.Day, 1.3f, Friend("jun", 0, Pose.Wave, 1.45f, -370), Pic(Patch, 0, -242, 242))),
            ("plain", View(Place.ShipDeck, Mood.Evening, 1.5f, InShirt("panda", "plain", Yellow, 0, Pose.Dance, 1.5f, -430))));
    }

    // It's the evening of the play. One after the other they step into the light, and get what is missing.
    public Node V9()
    {
        // Figures are drawn with their feet at floor and are then enlarged by near, while boards
        // is where they have to stand. The group that enlarges them makes up the difference, so
        // the three can be changed independently of each other.
        const float floor = -212, size = 1.1f, near = 1.13f, boards = -306;
        // The default place of -120 is also where the question about the patch puts the hole and
        // then the patch, 243 above the floor. If he moves, both have to move with him.
        Node Bear(Pose pose, float x = -120, float size = size, float y = floor) => InShirt("bear", "squares", Dark, x, pose, size, y);
        static Node Tiger(float x, Pose pose, float size = size, float y = floor) => InShirt("fox", "tiger", Dark, x, pose, size, y);
        // The cap's height and its scale both grow with size, so it stays on the head: at .95 it
        // lies about 508 above the feet and is scaled by .76.
        static Node Mushroom(float x, Pose pose, float size = size, float y = floor) => AsOne(InShirt("panda", "plain", "#FFF6E6", x, pose, size, y), Cap(x, y + 535 * size).Sized(.8f * size));
        // In the path a smaller number is higher, but a node's place counts upwards: the top of
        // the cap is -190 in the path, while the upper white spot stands at 110.
        static Node Cap(float x, float y) => Group("cap", x, y, 0, 0,
            Cut("M -230 60 C -240 -90 -110 -190 0 -190 C 110 -190 240 -90 230 60 Q 0 110 -230 60 Z", 20, "#F0524F", "#B92F3A"),
            Oval(0, 110, 90, 76, Color.White), Oval(-130, 40, 74, 70, Color.White), Oval(130, 40, 74, 70, Color.White), Oval(0, -10, 66, 50, Color.White));
        // Makes a new line each time, since the waiting and the mended picture both need one; they
        // look alike, so only Mouse and the cape seem to change.
        static Node Line() => Stroke("M -900 -330 Q 260 -240 900 -330", 12, "#FFF3D6");
        (string Name, string Line, string Reply, Node Waits, Node Then)[] asked =
        [
            ("striped", "Fox is playing a tiger. He needs lines on his shirt.", "Roar! Now the real tiger is afraid.",
                Friend("fox", -260, Pose.Think, size, floor), AsOne(Tiger(-260, Pose.Shout), Friend("🐅", 400, Pose.Stand, 1.2f, floor).Feels(Feeling.Scared).Trembles(.2f))),
            ("spotted", "Panda is playing a mushroom. His hat needs dots.", "Snail wants to live there.",
                Friend("panda", -260, Pose.Think, size, floor), AsOne(Mushroom(-60, Pose.Stand, .95f), Friend("snail", 900, Pose.Cheer, 1, floor).Moves(330, floor, .2f, 1.2f))),
            ("checked", "Bear is the flag at a race. He needs black and white squares.", "One, two, three, go!",
                AsOne(Friend("bear", -360, Pose.Think, size, floor), Pic("🏎️", 300, 88, 640)), AsOne(Bear(Pose.Cheer, 420), Pic("🏎️", 300, 88, 640).Moves(-360, 88, .5f, .7f), Pic("💨", 90, -120, 200).Comes(1.1f))),
            ("plain", "Jun is the sun: one colour and nothing else.", "Good morning, everybody!",
                Friend("jun", 0, Pose.Shrug, 1.15f, floor), AsOne(Pic("☀️", 0, 90, 700).Turns(40, .1f, 4), InShirt("jun", "plain", Yellow, 0, Pose.Wave, 1.15f, floor))),
            ("king", "Somebody wears a crown in our play. Who is it?", "Good evening, King Owl!",
                Friend("owl", 0, Pose.Think, size, floor), AsOne(Pic("throne", 0, 90, 620), Friend("owl", 0, Pose.Wave, 1.05f, floor + 20, wears: HighCrown).Meant())),
            ("cape", "The king is cold. What can hang on his back?", "It even covers his pants.",
                AsOne(Friend("owl", 0, Pose.Shoulders, size, floor, wears: HighCrown).Feels(Feeling.Sad), Pic("❄️", -400, 200, 200), Pic("❄️", 400, 60, 200)), InCape(Friend("owl", 0, Pose.Dance, size, floor, wears: HighCrown), size)),
            ("dragon", "It has a green tail, and it's sleepy. What is it?", "Shh! Don't wake it up.",
                Pic("💤", 0, 60, 420).Wobbles(6, .3f, .8f), AsOne(Friend("🐉", 0, Pose.Sleep, 1.7f, floor - 6), Pic("💤", 330, 330, 220))),
            ("patch", "Oh no, Bear's tummy is sticking out! What does the hole need?", "A big one, please!",
                AsOne(Bear(Pose.Cheer), Torn(-120, floor + 243, 150, "#B07A55")), AsOne(Bear(Pose.Stand), Sewn("dots", "#FF8A3D", -120, floor + 243, 160))),
            ("sew", "How does Mouse mend the hole?", "In and out, in and out.",
                AsOne(Line(), Friend("mouse", -330, Pose.Think, 1.5f, floor), Pic($"{Cape}/hole", 260, 70, 500).Floating()), AsOne(Line(), Friend("mouse", -330, Pose.Hold, 1.5f, floor, Needle), Pic(Cape, 260, 70, 500).Floating().Wobbles(4, .1f))),
            ("play", "Everybody is ready. What's going to begin?", "Our own play! Lights, please!",
                AsOne(Box(0, 130, 1760, 690, 0, "#B32636", "#7E1724"), Velvet(-400, 900), Velvet(400, 900).Mirrored(), Pelmet(), Friend("mouse", 0, Pose.Hush, 1.1f, floor)),
                AsOne(Friend("🐉", 90, Pose.Sleep, 1.2f, floor - 6), Tiger(-620, Pose.Cheer, .95f),
                    InCape(Friend("owl", -300, Pose.Wave, .95f, floor, wears: HighCrown), .95f), Mushroom(520, Pose.Cheer, .85f), Pic("🎉", 0, 330, 260))),
        ];
        // The four patterns have to come first, because the part counts the first four cards as
        // patterns and the rest as other words. A pattern is offered with the other three. Any
        // other word is offered with the three that follow it, starting again at "king": for
        // "dragon" they are "patch", "sew" and "king". So the order here decides which wrong words
        // are seen together.
        string[] words = ["checked", "plain", "spotted", "striped", "king", "cape", "play", "dragon", "patch", "sew"];
        // Every word above needs an entry, since a missing one throws a KeyNotFoundException while
        // the cards are being made.
        var look = new Dictionary<string, Sprite>
        {
            ["cape"] = Cape,
            ["checked"] = $"sewn/cloth/squares/{Green}",
            ["dragon"] = "🐉",
            ["king"] = Crown,
            ["patch"] = Patch,
            ["plain"] = $"sewn/cloth/plain/{Yellow}",
            ["play"] = "🎭",
            ["sew"] = Needle,
            ["spotted"] = $"sewn/cloth/dots/{Blue}",
            ["striped"] = $"sewn/cloth/stripes/{Red}",
        };
        var part = new C10_L08_V9();
        // The words are handed over without pictures, because each card gets its own picture
        // below. The name in a row is the right word and has to be spelled as it is in "words":
        // the part searches the cards for the answer and builds its choice around the index it
        // finds.
        part.Knows([.. words.Select(word => (word, (Sprite?)null))], [.. asked.Select(a => (a.Line, a.Name, a.Reply, ""))]);
        part.cardTransList = [.. words.Select(word =>
        {
            // The 0 is only a beginning, since the part sets X anew for each question and leaves
            // the height alone. Cards 420 wide stand 450 apart there, which leaves 30 between
            // them, and at -367 they end at -322, below the edge where the figures stand.
            var card = CardNode(word, 420, 90, 0, -367);
            var written = card["face"]["text"];
            written.Get<Label>()!.FontSize = 60;
            // Its picture stands before it.
            (written.Position, written.Size) = (new(52, 0), new(-128, -20));
            // The picture is 84 wide at -152 and so takes the space from -194 to -110. The text
            // was moved 52 to the right and made narrower to leave it free.
            card.Add(Pic(look[word], -152, 0, 84));
            // Hidden until the first question is told, when the part decides for each card whether
            // it is shown.
            return Later(card);
        })];
        // Each of them has scenery of its own.
        Backdrop[] sets =
        [
            new(Place.Jungle, Mood.Evening), new(Place.Forest), new(Place.Street, Mood.Evening), new(Place.Beach), new(Place.Castle, Mood.Evening),
            new(Place.Castle, Mood.Snow), new(Place.Cave), new(Place.Kitchen), new(Place.Bedroom, Mood.Night), new(Place.Hills, Mood.Evening),
        ];
        // The group is set at boards - floor * near, about -66, because enlarging takes the feet
        // from -212 to about -240, and the two together give -306, just on the boards. Questions
        // and backdrops are paired by order, and Zip would drop a question without a backdrop
        // silently.
        var stage = WithEachQuestion(asked.Zip(sets, (a, set) => OnStage(set, boards, Group("near", 0, boards - floor * near, 0, 0, a.Waits, Later(a.Then)).Sized(near)))).Fill();
        // These are the very nodes that stand on the stage, not new ones, so what the part changes
        // is what is seen. They are found by the answer, so no two questions may have the same
        // one.
        foreach (var a in asked) part.Changes(a.Name, new() { Waits = a.Waits, Does = a.Then });
        // The cards come after the stage and so lie in front of it. Each stage paints its own
        // place over the whole screen, and the backdrop beneath is switched off.
        return WithCounter(Covered(On(Place.Theatre, Scene(part, [new Approach { Enough = 0 }, stage, .. part.cardTransList]))), part,
            Page(Place.Theatre,
                Friend("🐉", 380, Pose.Sleep, 1.7f, -400),
                Pic("💤", 560, 260, 230).Bobs(0, 50, .4f).Bobs(0, 50, 1.4f),
                InCape(Friend("owl", -420, Pose.Hush, 1.3f, -420, wears: HighCrown), 1.3f),
                Tiger(-745, Pose.Clap, .8f, -330),
                Mushroom(0, Pose.Clap, .75f, -330),
                Bear(Pose.Clap, 800, .8f, -330))).Ends("owl", "Shh! The Sleepy Dragon … is really asleep.");
    }
}
