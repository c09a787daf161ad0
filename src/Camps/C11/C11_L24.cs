/*
 * Holds a lesson about a science fair: its words and phrases, and the methods V1 to V8, each of
 * which returns the node tree of one activity. Paint registers the lesson's own sprites when the
 * module loads; the constants carry their names, by which the scenes draw them. The V methods
 * combine these with small drawing helpers and pass them to builders such as Story, AskOnPages and
 * Song. Box, Oval and Pic count y upwards from the middle, but the path strings in Cut and Stroke
 * count it downwards. Pieces listed later lie in front.
 */
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Everybody shows what the camp has taught. Fox's volcano gets three spoonfuls, and then three from each of his friends.</summary>
public sealed partial class C11_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The science fair", "🏆");

    /// <summary>
    /// Nine entries in the order of V1 to V9, in step with Hosts: the second, Museum, is where V2
    /// asks its questions, and the ninth, Theatre, goes with V9. If an activity changes its number,
    /// its entry has to move in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Museum,
        Place.Meadow,
        Place.Laboratory,
        Place.Garden,
        Place.Market,
        Place.Restaurant,
        Place.Hills,
        Place.Theatre,
    ];

    /// <summary>
    /// Goes with Places by index. At index 3, for instance, "jun" meets Laboratory, and V4 passes
    /// just these two to AskOnPages; at index 8 "fox" meets Theatre, as in V9.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "bear", "jun", "grandma", "owl", "grandpa", "mei", "fox"];

    /// <summary>
    /// These spellings come back as keys: as the names of right answers in V2, V4 and V9, and in V5
    /// in square brackets and on the cards among the flowers. A word changed here has to be changed
    /// there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("project", Project),
        new("explain", Explains),
        new("visitor", Doing("grandma", Pose.Hold, Ticket)),
        new("model", Model),
        new("press", Press),
        new("first prize", Prize),
    ];

    /// <summary>
    /// An entry is either a sentence with its emoji or, like the third, a bare sentence. Bear and
    /// Zarir say the first and the third in V1, so the wording should stay the same in both places.
    /// </summary>
    public override Phrase[] Phrases => [("My project shows how honey is made.", "🍯"), ("How does it work?", "⚙️"), "If you press this button, the bell rings."];

    /// <summary>
    /// The second sentence tells how V1 ends, with Fox on the podium, so the two have to agree.
    /// </summary>
    public override Phrase[] Tale => ["Every friend shows a project from this camp.", "Fox's volcano wins first prize for the best cleaning up."];

    /// <summary>
    /// These are names of sprites, not pictures. Paint registers a drawing under each of them
    /// except Prize, which is an emoji, and Model, which names a sprite that is not painted here.
    /// The text itself is the key, so two constants must not have the same one.
    /// </summary>
    const string RedButton = "red-button", Press = "finger on a red button", Prize = "🏆", IceCup = "cup full of ice cream", GoldenSpoon = "golden spoon",
        Model = "cardboard-rocket", RealRocket = "real rocket", IceRocket = "rocket of ice", PackedBag = "rocket in a school bag", HoneyPot = "honey pot", Upturned = "upturned honey pot", Volcano = "school volcano",
        Forbidden = "dont-press-button", Pressed = "pressed-button", Honeyed = "honey round a mouth", Stripes = "stripes of a bee", Feelers = "feelers of a bee", Feather = "pink feather",
        CakeSchool = "school of cake", BittenSchool = "bitten school of cake", Dinosaur = "dinosaur on wheels", Microphone = "small microphone", FullBucket = "bucket full of powder", Melted = "chocolate round a mouth", StarMap = "map of stars", Entrance = "ticket with a star",
        Project = "board of a project", Explains = "mei explains", Ticket = "visitor's ticket";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so nothing here
    /// has to call it. For that it must stay static, without parameters or a result, and reachable
    /// within the assembly. Sprites that draw another painted one come after it: BittenSchool after
    /// CakeSchool, Upturned after HoneyPot.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The handle reaches up to 110 and the bowl down to 5, so they overlap and no gap shows.
        // The inner oval has the bowl's kind of shading upside down, dark above and light below,
        // which makes it look hollow.
        Sprite.Paint(GoldenSpoon, () =>
        [
            Box(0, -90, 56, 400, 28, "#FFD54A", "#E89A1C"),
            Oval(0, 150, 230, 290, "#FFE27A", "#F0A020"),
            Oval(0, 160, 160, 210, "#F0A020", "#FFD54A"),
        ]);
        // The ice comes first and the cup second. The ice reaches down to 25 and the cup up to
        // 120, so the cone is hidden in the cup and only the upper part looks out.
        Sprite.Paint(IceCup, () => [Pic("🍦", 0, 190, 330), Pic(Prize, 0, -90, 420)]);
        // It stands on its fins, its fire is out, and houses are small beside it.
        Sprite.Paint(RealRocket, () =>
        [
            Group("cold", 0, 0, 600, 520, new Mask(), Pic("🚀", 0, -60, 560).Turned(45)),
            Pic("🌳", -235, -215, 90), Pic("🏠", -165, -222, 80), Pic("🏠", 175, -222, 80), Pic("🌳", 245, -218, 84),
        ]);
        // The path ends at 250, counted downwards, which is -250 for the oval: the rocket stands
        // in the middle of its puddle. Move one and the other has to follow with the opposite
        // sign. The box with C0 at the end of its colour is a half clear shine.
        Sprite.Paint(IceRocket, () =>
        [
            Oval(0, -250, 560, 90, "#BFE9FF", "#7CC7F0"),
            Cut("M0 -290 C110 -190 120 -20 110 150 L200 250 L-200 250 L-110 150 C-120 -20 -110 -190 0 -290Z", 20, "#F2FBFF", "#8FD0F5"),
            Oval(0, 60, 110, 110, "#5CA6F2", "#3B78CC"), Box(-50, -90, 26, 150, 13, "#FFFFFFC0"), Pic("💧", 150, 20, 90), Pic("💧", -160, -60, 80),
        ]);
        // The bag is drawn over the rocket. The bag's top is at 165 and the rocket's at 295, so
        // only the tip sticks out.
        Sprite.Paint(PackedBag, () => [Pic(Model, 0, 150, 290), Pic("🎒", 0, -70, 450)]);
        // The rim is at -200 in the path and the dark crater at +200 in the oval, which is the
        // same height because paths count downwards. The crater is 196 wide, to cover the rim from
        // -95 to 95. The lava comes last, so that it runs over both. Fed relies on where this
        // crater is: 200 of 600 above the middle.
        Sprite.Paint(Volcano, () =>
        [
            Cut("M-280 270 C-170 210 -130 -40 -95 -200 L95 -200 C130 -40 170 210 280 270Z", 20, "#B97A4C", "#6B3B22"),
            Oval(0, 200, 196, 60, "#4A2616"),
            Cut("M-86 -196 C-90 -60 -130 -20 -112 40 C-90 80 -70 10 -56 -40 C-40 -60 -30 60 -10 150 C14 190 34 120 30 20 C34 -40 60 -20 70 40 C90 80 110 20 92 -60 L86 -196 Q0 -160 -86 -196Z", 10, "#FFB03C", "#E8402A"),
        ]);
        // Fifteen steps with a left and a right barb each make thirty strokes. The shaft is drawn
        // after them and so covers the place where they meet.
        Sprite.Paint(Feather, () =>
        [
            .. Enumerable.Range(0, 15).SelectMany(i => new[] { -1, 1 }.Select(side =>
            {
                // Here y counts downwards, from 190 near the foot to -202 near the tip. The sine
                // makes the barbs longest in the middle: at i = 7 its angle is half of pi and far
                // is 34 + 104 = 138, while at i = 0 and i = 14 far is only about 62. The side, -1
                // or 1, mirrors it.
                var (y, far) = (190 - i * 28, side * (34 + 104 * MathF.Sin(MathF.PI * (i + 1.5f) / 17)));
                // Each barb ends 62 higher than it begins, so the barbs slant towards the tip. The
                // two pinks take turns, or neighbours would run into one surface, since strokes 30
                // thick lie only 28 apart.
                return Stroke($"M0 {y} Q{far * .6f} {y - 10} {far} {y - 62}", 30, i % 2 == 0 ? "#FF8FB8" : "#FFB3CB");
            })),
            Stroke("M0 -270 Q-12 0 0 290", 13, "#FFF4F8", "#F2C4D4"),
        ]);
        // The plate comes first, then walls, roof and cream, and the fruit last. The hands of the
        // clock start at -90 in their path, which is the middle of the oval at +90, and point up
        // and to the right, so it is three o'clock. V4 shows this sprite and BittenSchool at the
        // same place and size, so the outlines have to match.
        Sprite.Paint(CakeSchool, () =>
        [
            Oval(0, -245, 600, 90, "#FFFFFF", "#C9D6EA"),
            Box(0, -120, 500, 250, 24, "#FFE7B0", "#EDB872"), Box(0, -40, 170, 400, 20, "#FFEFC9", "#F3C98A"),
            Cut("M-270 -20 Q-240 -90 -190 -90 H190 Q240 -90 270 -20Z", 20, "#FF9FC4", "#F2637F"), Cut("M-120 -140 L0 -250 L120 -140Z", 20, "#FF9FC4", "#F2637F"),
            .. SideBySide(9, 62).Select(x => Oval(x, 14, 66, 50, Color.White, "#FFE3EE")),
            Box(0, -170, 90, 130, 20, "#8A4F2D", "#5F321A"), Oval(0, 90, 90, 90, Color.White, "#FFE9A8"), Stroke("M0 -90 V-118 M0 -90 H20", 9, "#8A4F2D"),
            .. new[] { -180, 180 }.Select(x => Box(x, -120, 90, 100, 26, "#8FD0F5", "#4F9BE0")), Pic("🍓", 0, 262, 90), Pic("🍒", -190, 70, 100), Pic("🍒", 190, 70, 100),
        ]);
        // This is the form of Paint that draws on a canvas, here 512 wide, so the numbers of the
        // bites are in canvas units and not in those of Box and Pic. All three lie to the right of
        // the middle at 256. It starts from CakeSchool, so a change to the cake comes through by
        // itself.
        Sprite.Paint(BittenSchool, 512, canvas => Drawn.Bitten(canvas, CakeSchool, (440, 240, 80), (450, 330, 85), (370, 300, 60)));
        // SelectMany gives a wheel and its hub for each x, in this order, so each hub lies on its
        // own wheel. The board is in front of the dinosaur's feet and behind the wheels.
        Sprite.Paint(Dinosaur, () =>
        [
            Pic(Dyed("🦕", "#E0A868"), 0, 40, 500), Box(0, -205, 520, 40, 18, "#F2637F", "#C93A5A"),
            .. new[] { -170, 170 }.SelectMany(x => new[] { Oval(x, -240, 110, 110, "#5CA6F2", "#2F5FC0"), Oval(x, -240, 44, 44, "#FFE27A") }),
        ]);
        // The handle ends at 100 and the head begins at 55. The golden ring comes last, at 90, and
        // hides where they overlap.
        Sprite.Paint(Microphone, () => [Box(0, -90, 84, 380, 40, "#6C80A8", "#3B4A6B"), Oval(0, 160, 190, 210, "#8FA3C8", "#4A5A80"), Box(0, 90, 170, 34, 14, "#FFD54A", "#E89A1C")]);
        // The bucket stands in front of the froth, so the foam seems to swell out of it instead of
        // floating above.
        Sprite.Paint(FullBucket, () => [Pic("froth", 0, 130, 380), Pic("🪣", 0, -60, 460)]);
        // The stripes get shorter away from the middle, like those on a round belly. Whole-number
        // division gives 250 - 6 = 244 for y = -20, but 250 - 56 = 194 for y = -170. The minus
        // before the bracket is part of the path text, so the left end mirrors the right one. The
        // control point, 60 lower, makes each stripe sag.
        Sprite.Paint(Stripes, () => [.. new[] { -170, -20, 130 }.Select(y => Stroke($"M-{250 - Math.Abs(y) / 3} {y} Q0 {y + 60} {250 - Math.Abs(y) / 3} {y}", 66, "#4A3426"))]);
        // Both stalks are one path, which ends at (±170, -130), that is 130 above the middle. The
        // balls are centred at 170 and reach down to 105, so they cover the ends.
        Sprite.Paint(Feelers, () => [Stroke("M-60 280 Q-80 0 -170 -130 M60 280 Q80 0 170 -130", 34, "#4A3426"), Oval(-180, 170, 130, 130, "#6B4E3A", "#3A271B"), Oval(180, 170, 130, 130, "#6B4E3A", "#3A271B")]);
        // The wings are drawn first and the middle panel second, over their inner edges. Flower,
        // bee and honey stand 222 apart, and the arrows at ±112 lie half-way between them, so the
        // board reads from left to right as the steps of making honey.
        Sprite.Paint(Project, () =>
        [
            Box(-205, -25, 190, 400, 16, "#FFB3C7", "#F58FB0"), Box(205, -25, 190, 400, 16, "#FFB3C7", "#F58FB0"),
            Box(0, 0, 260, 460, 16, "#FFFDF2", "#FFEFC9"), Box(0, 175, 290, 90, 16, "#F2637F"), Text("My project", 52, 0, 175, 270, color: Color.White, weight: 800),
            Pic("🌼", -222, -30, 130), Pic("🐝", 0, -30, 140), Pic("🍯", 222, -30, 130),
            Arrow().Sized(.8f).At(-112, -30), Arrow().Sized(.8f).At(112, -30),
        ]);
        // The 1 turns the bubble's tip to the right. At .75 the tip lands at about -90 + 310 * .75
        // = 142, over Mei at 130, so the melting ice is clearly what she is talking about.
        Sprite.Paint(Explains, () => [Pic(Doing("mei", Pose.Point), 130, -80, 460), Melts(-90, 180, 1).Sized(.75f)]);
        // The white field is drawn on the pink one and leaves an even border of 30 at the sides,
        // and the text is kept 20 narrower than the field.
        Sprite.Paint(Ticket, () => [Box(0, 0, 600, 330, 50, "#FF8FA8", "#E84F7D"), Box(0, 0, 540, 190, 24, "#FFFDF2"), Text("VISITOR", 124, 0, 0, 520, color: "#B3204F", weight: 800)]);
        // The neck at 190 overlaps the belly, so the pot looks like one piece. Upturned draws this
        // very sprite, so changes show in both.
        Sprite.Paint(HoneyPot, () =>
        [
            Box(0, -40, 430, 460, 130, "#F0B860", "#C97F35"), Box(0, 190, 350, 90, 40, "#D99A4A", "#A9652A"),
            Oval(0, -40, 260, 250, "#FFFDF2", "#FFEFC9"), Pic("🐝", 0, -40, 190),
        ]);
        // The whole pot is turned, with its label, so the bee stands on its head too. That is how
        // one sees that the pot is empty.
        Sprite.Paint(Upturned, () => [Pic(HoneyPot, 0, 0, 600).Turned(180)]);
        // The arc hangs from 10 above the middle to 140 below it. The separate drop at -190
        // touches its lower edge, since the stroke is 70 thick and reaches about -175. Bee lays
        // this on the face; Melted has the same arc in brown, so both are placed with the same .3
        // and .4.
        Sprite.Paint(Honeyed, () => [Stroke("M-190 -10 Q-150 130 0 140 Q150 130 190 -10", 70, "#FFC63A", "#F29A0C"), Oval(60, -190, 70, 100, "#FFC63A", "#F29A0C")]);
        // Stars draws around 0, so it needs no moving here. At 1.5 its outermost points are at 180
        // to the side and 165 up, inside the blue field, which reaches to 255 and 205.
        Sprite.Paint(StarMap, () => [Box(0, 0, 560, 460, 30, "#FFF6DC", "#E9D2A0"), Box(0, 0, 510, 410, 20, "#3B4FA0", "#26356F"), Stars().Sized(1.5f)]);
        // SideBySide gives numbers for a row, but here they are used as y, so the five dashes
        // stand one above the other. They mark the line at 80 where the stub with the 1 would be
        // torn off.
        Sprite.Paint(Entrance, () =>
        [
            Box(0, 0, 600, 340, 40, "#FFE27A", "#F5B93A"), Box(0, 0, 540, 280, 24, "#FFF6DC", "#FFEBB0"), Pic("⭐", -100, 0, 230),
            .. SideBySide(5, 56).Select(y => Box(80, y, 12, 32, 6, "#E89A1C")), Text("1", 190, 180, 0, 170, color: "#E84F7D", weight: 800),
        ]);
        // The arc is the one of Honeyed, but the drop hangs on the other side. V6 puts this on
        // Panda's face.
        Sprite.Paint(Melted, () => [Stroke("M-190 -10 Q-150 130 0 140 Q150 130 190 -10", 70, "#8A4F2D", "#5F321A"), Oval(-70, -190, 80, 90, "#8A4F2D", "#5F321A")]);
        // The plain button without words, with its cap up. The three sprites from Knob share the
        // base, so each can take another's place at the same size without a jump.
        Sprite.Paint(RedButton, () => Knob(-10));
        // The same cap height as RedButton, with the warning laid over the base. The spread makes
        // the pieces of Knob and the label one list.
        Sprite.Paint(Forbidden, () => [.. Knob(-10), DontPress()]);
        // Only the cap differs from Forbidden: it is 40 lower. Showing one after the other at the
        // same place and size, as V9 does under the hen, therefore looks like a press or a
        // release.
        Sprite.Paint(Pressed, () => [.. Knob(-50), DontPress()]);
        // The cap is 30 above the ring, between the 60 of RedButton and the 20 of Pressed, so the
        // finger seems to be pushing it at this moment. The pink cuff is drawn before the hand,
        // which covers its lower edge.
        Sprite.Paint(Press, () =>
        [
            Box(0, -150, 520, 220, 60, "#C9D3E6", "#97A6C4"),
            Oval(0, -70, 380, 220, "#B3202C"),
            Oval(0, -40, 380, 210, "#FF5A5F", "#E8303A"),
            Box(6, 292, 180, 40, 18, "#F58FB0"),
            Pic("👇🏻", 0, 140, 290),
        ]);
    }

    /// <summary>
    /// The base and the dark ring at -70 stay where they are; only cap, the height of the red top,
    /// varies. At -10 it stands 60 above the ring, at -50 only 20. The pale gleam is tied to cap
    /// and moves along. It returns bare pieces and not a group, so that Forbidden and Pressed can
    /// add their label.
    /// </summary>
    static Node[] Knob(float cap) =>
    [
        Box(0, -150, 560, 230, 60, "#C9D3E6", "#97A6C4"),
        Oval(0, -70, 440, 250, "#B3202C"),
        Oval(0, cap, 440, 250, "#FF5A5F", "#E8303A"),
        Oval(-90, cap + 50, 150, 60, "#FFA3A6"),
    ];

    /// <summary>
    /// Shaft and head are one path around 0, 80 long and pointing right, so callers can scale it,
    /// move it or set it between two pictures of a bubble as it is.
    /// </summary>
    static Node Arrow() => Stroke("M-40 0 H40 M12 -28 L40 0 L12 28", 14, "#4F86E8");

    // What somebody says is seen. The tip points to the one on that side.
    static Node Says(float x, float y, int side, params IEnumerable<IPiece?> what) => AsOne(
        [Cut($"M{side * 120} 110 L{side * 310} 200 L{side * 230} 50Z", 0, "#EEF5FF", "#DDEBFA"), Oval(0, 0, 560, 310, Color.White, "#E6F0FC").Edged(8, "#A9C6EC"), .. what]).At(x, y);

    // Seven of them have the shape of a bear's head.
    static Node Stars()
    {
        // The points count y upwards, for Cord and Pic both do so, unlike path strings. They go
        // round in order; in another order the line between them would cross itself.
        Vector2[] at = [new(-120, 70), new(-60, 110), new(60, 110), new(120, 70), new(100, -60), new(0, -110), new(-100, -60)];
        // The first point is added again at the end, which gives the line eight points for seven
        // stars and closes the outline. The line comes first, so the stars cover its corners.
        return AsOne([Cord("#F2B824", 8, at.Append(at[0])), .. at.Select(star => Pic("⭐", star.X, star.Y, 64))]);
    }

    /// <summary>
    /// The picture of "explain" wherever Mei explains: ice, arrow, water. Since Explains and V2
    /// both use it, the same sign is met in the word list and in the question. A side of 1 puts the
    /// tip at the lower right, -1 at the lower left.
    /// </summary>
    static Node Melts(float x, float y, int side) => Says(x, y, side, Pic("🧊", -150, 0, 190), Arrow(), Pic("💧", 150, 0, 180));

    /// <summary>
    /// At -229 the words fit between the ring, whose lower edge is at -195 (-70 - 125), and the end
    /// of the base at -265 (-150 - 115). They are drawn with Knob's measures in mind, so a change
    /// there has to be followed here.
    /// </summary>
    static Node DontPress() => Text("DON'T PRESS", 58, 0, -229, 540, color: "#3B4A6B", weight: 800);

    // Rabbit's two fingers lie on her own wrist, which is seen from close by.
    static Node FeelsThePulse()
    {
        // Both hands are white, so the shading tells them apart: shade belongs to the arm that
        // lies below and dark to the hand that feels it.
        Color fur = "#FFFFFF", shade = "#E3DDF3", dark = "#C9BFE6", sleeve = "#B79BF2", fold = "#8E6FD6";
        // The two friends come first, then the table across their laps, and on it the round
        // close-up, cut off by the mask of radius 310. Inside, the arm is drawn before the other
        // hand, which therefore lies on it. Of the arm's four fingers the middle two reach
        // further: 270 - 9 = 261 against 270 - 27 = 243. The three red rings widen from 150 to 290
        // around the point where the pulse beats. Each hand is drawn straight and only then turned
        // as a whole.
        return AsOne(
            Friend("rabbit", -640, Pose.Beg, 1.35f, -520).FacingRight(), Friend("grandma", 650, Pose.Beg, 1.45f, -540).Dressed(shirt: "#5BB98C"),
            Box(0, -520, 2600, 500, 0, "#D9A06B", "#B98552"),
            Oval(0, -80, 660, 660, Color.White, "#F2C14E"),
            Group("near", 0, -80, 620, 620, new Shape { Oval = true, Color = "#8FC7E8", Bottom = "#5C9CCB" }, new Mask { Radius = 310 },
                AsOne(
                [
                    .. Enumerable.Range(0, 4).Select(i => Box(270 - Math.Abs(i * 2 - 3) * 9, -62 + i * 42, 130, 46, 23, fur, shade)),
                    Oval(180, 0, 200, 190, fur, shade), Box(-100, 0, 520, 150, 60, fur, shade),
                    Box(-400, 0, 520, 210, 40, sleeve, fold),
                    .. Enumerable.Range(1, 3).Select(i => Oval(30, 20, 80 + i * 70, 30 + i * 26, Color.Clear).Edged(8, Color.Red.Fade(.25f * i))),
                ]).Turned(-11).At(-30, -40),
                AsOne(
                    Box(-95, 210, 52, 170, 26, fur, dark).Turned(-32),
                    Box(89, 190, 50, 110, 25, fur, dark), Box(135, 206, 46, 90, 23, fur, dark),
                    Box(-31, 90, 56, 230, 28, fur, dark), Box(31, 90, 56, 230, 28, fur, dark),
                    Oval(43, 255, 240, 190, fur, dark), Box(43, 700, 210, 800, 90, sleeve, fold)).Turned(-50).At(0, -20)));
    }

    // The next three heaps fly into its crater, and it has grown.
    static Node Fed(int before, float fromX, float fromY, float size)
    {
        // The volcano keeps its place from page to page. Only its size and the start of the
        // spoonfuls change, so V1's four pages read as one growing mountain.
        const float x = 430;
        // The height of the crater: the volcano's middle is at size * .44 - 400, and the crater
        // lies a third of the size above it, as Volcano draws it (200 of 600). That makes .77. For
        // size 560 it is 31, for 800 it is 216, while the foot stays at about -400.
        var crater = size * .77f - 400;
        // The volcano is first in the list, so the heaps fly in front of it. It shakes twice, at
        // .3 and at .9, after the last heap has come at .3.
        return AsOne(
        [
            Pic(Volcano, x, size * .44f - 400, size).Wobbles(3, .3f).Wobbles(4, .9f),
            .. Enumerable.Range(1, 3).Select(i =>
            {
                // How far back on the way a heap is: 0, .5 and 1 for the three. The first is
                // nearest to the crater and the last nearest to whoever threw it.
                var far = (i - 1) / 2f;
                // The way is a straight line from 60 above the crater to just beside the start,
                // and the middle heap is lifted by 110, which makes it a bow. In Fed(0, -30, 130,
                // 560) the heaps are at about (430, 91), (225, 251) and (20, 190).
                Vector2 at = new(float.Lerp(x, fromX + 50, far), float.Lerp(crater + 60, fromY + 60, far) + (i == 2 ? 110 : 0));
                // The number goes on from the pages before: Fed(9, …) shows 10, 11 and 12. The
                // caller must therefore pass the count so far, not the number of this page.
                return AsOne(Froth(at.X, at.Y, 150), Text($"{before + i}", 76, at.X, at.Y, 140, color: "#5A3FA8", weight: 800)).Comes(i * .1f);
            }),
        ]);
    }

    // One looks over its edge.
    static Node Table(float y = -200) => Box(0, y - 200, 1960, 400, 30, "#D9A06B", "#B98552");

    // Striped like a bee, with feelers and wings.
    static Node Bee(float x, Pose pose, float size, float y = Ground, Sprite? holds = null, Feeling feeling = Feeling.None, bool sticky = false)
    {
        // Everything bee-like is put on an ordinary bear, so poses and feelings work as they do
        // for him. The feelers sit on his face and follow the head when the pose changes.
        var bear = Friend("bear", x, pose, size, y, holds).Dressed(shirt: "#FFC93C", front: Stripes).Feels(feeling).OnFace(Pic(Feelers, 0, 0, 100), -.5f, .3f);
        // The result isn't used, because OnFace changes the bear himself. The smear comes after
        // the feelers and is wanted just where the honey has been eaten, as in V1 when Grandma
        // asks for some.
        if (sticky) bear.OnFace(Pic(Honeyed, 0, 0, 100), .3f, .4f);
        // The wings are listed before the bear and so lie behind him. Their place and size are
        // multiplied by size, or they would come loose from a bigger or smaller bear: for 1.3 they
        // stand 227 to each side of x and 377 above his feet. One side is the mirror image of the
        // other.
        return AsOne([.. new[] { -1, 1 }.Select(side => Oval(x + side * 175 * size, y + 290 * size, 170 * size, 290 * size, "#FFFFFFE0", "#BFE4FFD0").Edged(6, "#9CCBEA").Turned(side * 50)), bear]);
    }

    // All bees are out.
    static Node EmptyHive(float x, float y = 0, float size = 1) => AsOne(
    [
        Box(0, -410, 700, 50, 20, "#B9793F", "#8E5727"),
        .. new[] { 560, 620, 590, 490, 330 }.Select((wide, i) => Box(0, -330 + i * 104, wide, 124, 60, "#FFD04A", "#F0A51E")),
        Oval(0, -300, 170, 190, "#6B3F1D", "#3E210D"),
    ]).Sized(size).At(x, y);

    /// <summary>
    /// Fifteen pages, each with its lines and its picture. Four calls of Fed carry the joke: they
    /// start from 0, 3, 6 and 9, so the spoonfuls of Fox, Mouse, Bear and Panda add up to twelve,
    /// and the volcano grows by 80 each time, from 560 to 800. A page put in between must keep that
    /// count. In the outburst the volcano and the low froth are listed after the jet, so it rises
    /// from behind the rim. Speaks at the end gives the volcano, which has a line but is no friend,
    /// the voice of Bear.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "Welcome to our science fair, dear visitors!")],
            Page(Place.SchoolYard,
                AsOne(
                    Stand(-340, Color.Blue, "🍯", Bee(-340, Pose.Wave, .8f, -230)), Stand(260, Color.Orange, Volcano, Friend("fox", 260, Pose.Wave, .8f, -230)),
                    Box(-40, 465, 1100, 130, 30, "#FF8FA8", "#F2637F").With(Text("SCIENCE FAIR", 92, 0, 0, 1000, color: Color.White, weight: 800))).Sized(.85f).At(-40, 70),
                Friend("owl", -700, Pose.Cheer, 1.2f, -430),
                Friend("grandpa", 410, Pose.Hold, .95f, -410, Ticket),
                Friend("grandma", 780, Pose.Hold, .95f, -410, Ticket))),
        ([("bear happy", "My project shows how honey is made. Buzz!")],
            Page(Place.Garden,
                Pic(Project, 290, 10, 1180),
                Bee(-640, Pose.Explain, 1.15f, -400),
                Pic("🐝", -230, 360, 230).Moves(-60, 430, 1, 2))),
        ([("grandma", "May I taste it?")],
            Page(Place.SchoolYard, Friend("grandma", -500, Pose.Hold, 1.35f, -480, "🥄"), Bee(560, Pose.Stand, 1.3f, -490, sticky: true), Table(-230), Pic(HoneyPot, 50, -70, 430))),
        // Only one drop is left, and his paws are at his mouth.
        ([("bear shy", "There was some this morning.")],
            Page(Place.SchoolYard, Friend("grandma", -430, Pose.Hold, 1.2f, -345, Upturned).Feels(Feeling.Surprised), Oval(-430, -240, 50, 74, "#FFD04A", "#F29A0C").Moves(-430, -300, .6f, .8f), Bee(460, Pose.Mouth, 1.3f, -400, feeling: Feeling.Shy))),
        ([("zarir proud", "If you press this button, the bell rings.")],
            Page(Place.SchoolYard,
                Cord("#8FA3C8", 30, new(-330, 100), new(-330, 420), new(-20, 420), new(-20, 350)),
                Pic("funny-machine", -530, -30, 800),
                Pic("🔔", -20, 200, 360).Wobbles(16, .5f).Wobbles(16, 1.3f),
                Pic("🎶", 240, 370, 190).Comes(.6f),
                Kit.Table(250, -400, 330, 270),
                Pic(RedButton, 250, 0, 300),
                Friend("zarir", 660, Pose.Point, 1.4f, -420))),
        // Its door is open, and somebody has been waiting for the button.
        ([("grandpa", "And how does it work?")],
            Page(Place.Laboratory,
                Box(300, 20, 1040, 900, 50, "#C98A54", "#8E5727"),
                Box(300, 20, 920, 780, 30, "#FFF3D6", "#F2D08E"),
                Pic(Dyed("⚙️", "#7A6BE0"), 330, 250, 260).Turns(180, .2f, 4), Pic(Dyed("⚙️", "#F2637F"), 190, 130, 170).Turns(-180, .2f, 4),
                Cord("#9AA0B5", 9, new(190, -190), new(0, -190), new(0, 240)),
                Oval(0, -190, 110, 110, "#8FA3C8", "#6C80A8"), Oval(0, -190, 44, 44, "#E9EEF7"),
                Pic("🔔", 0, 250, 300).Wobbles(18, .3f).Wobbles(18, 1.2f),
                Friend("mouse", 560, Pose.Pull, 1.4f, -350).AtIt(),
                Friend("grandpa", -600, Pose.Explain, 1.4f, -480).Feels(Feeling.Surprised))),
        // It has his tuft and his scarf.
        ([("jun", "This is my model of the skeleton. It's me!")],
            Page(Place.Classroom,
                Pic("skeleton", 330, -70, 820),
            Cut("M-150 90 Q-170 -60 0 -80 Q-10 -130 40 -150 Q30 -110 40 -78 Q170 -50 150 90 Q110 30 60 60 Q20 20 -20 60 Q-70 20 -150 90Z", 10, "#6B4C42", "#2E1F1B").At(256, 306),
            Box(272, -28, 210, 56, 28, "#FFC34A", "#E89A1C"), Box(322, -100, 60, 150, 20, "#FFC34A", "#E89A1C"), Box(322, -105, 60, 20, 4, Color.White), Box(322, -145, 60, 20, 4, Color.White),
            Friend("jun", -430, Pose.Wave, 1.4f, -470))),
        ([("rabbit", "Put two fingers on your wrist, and count!")],
            Page(Place.Classroom,
            [
                FeelsThePulse(),
                .. Enumerable.Range(1, 3).Select(i => AsOne(Pic("💓", i * 220 - 440, 390, 220), Text($"{i}", 90, i * 220 - 440, 390, 150, color: Color.White, weight: 800)).Comes(i * .4f)),
            ])),
        ([("fox proud", "And now my volcano! Exactly three spoonfuls.")],
            Page(Place.SchoolYard, Fed(0, -30, 130, 560), Friend("fox", -400, Pose.Hold, 1.45f, -450, "🥄"))),
        ([("mouse worried", "Fox … I added three, too.")],
            Page(Place.SchoolYard, Fed(3, 60, 170, 640), Friend("mouse", -300, Pose.Hold, 1.7f, -440, "🥄"), Friend("fox", 820, Pose.Head, .8f, -330).Feels(Feeling.Surprised))),
        // Each brings more at a time.
        ([("bear shy", "So did I.")],
            Page(Place.SchoolYard, Fed(6, -130, 130, 720), Pic("🪣", -780, -290, 230), Bee(-330, Pose.Hold, 1.3f, -410, FullBucket))),
        ([("panda shy", "Me, too!")],
            Page(Place.SchoolYard, Fed(9, -190, 120, 800), Froth(-190, -70, 330), Pic("wooden-cart", -190, -240, 430), Friend("panda", -630, Pose.Push, 1.4f, -430).FacingRight().AtIt())),
        ([("🌋", "Glug … whoosh!")],
            Page(Place.SchoolYard,
            [
                Friend("grandpa", 640, Pose.PointUp, 1.2f, -420).Feels(Feeling.Surprised),
                Friend("owl", -600, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised),
                .. new[] { (0, 60, 240), (-20, 170, 300), (20, 280, 400), (-130, 330, 330), (140, 330, 330) }.Select((at, i) => Froth(at.Item1, at.Item2, at.Item3).Comes(i * .12f)),
                Pic("🎩", 0, 440, 210).Wobbles(14, .6f).Wobbles(14, 1.2f),
                Pic(Volcano, 0, -160, 560).Wobbles(3, .2f).Wobbles(3, .8f),
                .. SideBySide(5, 430).Select((x, i) => Froth(x, -450 + i % 2 * 30, 430)),
            ])),
        // He skates on two of them.
        ([("fox effort", "Nobody move! I know how this works!")],
            Page(Place.SchoolYard,
                Froth(200, -180, 330), Froth(480, -160, 420), Froth(780, -180, 430),
                Friend("panda", 330, Pose.Hold, 1, -390, "🧽"),
                Friend("mouse", 720, Pose.Hold, 1.1f, -400, "🧽"),
                Oval(-560, -345, 760, 90, "#FFFFFFB0", "#DDF3FFB0"), Pic("✨", -820, -230, 190),
                Pic("🧽", -480, -310, 230), Pic("🧽", -280, -310, 230),
                Friend("fox", -380, Pose.Explain, 1.2f, -280).FacingRight().Meant())),
        ([("owl proud", "First prize goes to Fox, because nobody cleans up better!")],
            Page(Place.SchoolYard, Mood.Evening,
                Pic("podium", 330, -260, 620),
                Friend("fox", 330, Pose.Hold, 1, -150, Prize).Feels(Feeling.Proud),
                Pic("✨", 60, -120, 170), Pic("✨", 560, -60, 150),
                Friend("mouse", 800, Pose.Hold, 1.1f, -400, "🧽"),
                Friend("owl", -440, Pose.Clap, 1.6f, -540).OnFace(Froth(0, 0, 330), -.5f, .9f),
                new Confetti()))).Speaks("🌋", with: "bear");

    // The ice has begun to melt, and stands in its own water.
    static Node Melting(float x, float top, float size) => AsOne(
        Oval(x, top + 4, size * 1.5f, size * .3f, "#BFE9FF", "#7CC7F0"), Pic("🧊", x, top + size * .38f, size), Oval(x, top - 4, size * 1.1f, size * .2f, "#BFE9FF", "#8FD0F5"));

    /// <summary>
    /// Four questions, and before them four told pictures that prepare the words explain, model,
    /// project and visitor. The right answers use the same four words.
    /// </summary>
    public Node V2()
    {
        // Each x gives a pair of footprints, the second 70 further on and 30 lower, so Mud(400,
        // 740) makes two steps of a walk. The visitor's question and the told page with Dad both
        // use it.
        static Node Mud(params IEnumerable<float> at) => AsOne(at.SelectMany(x => new[] { Oval(x, -380, 100, 36, "#8A5A3C"), Oval(x + 70, -410, 100, 36, "#8A5A3C") }));
        // The fringe is a path and so counts downwards: 356 to 340 there is -356 to -340 for the
        // box, whose upper edge is at -355. The threads therefore stand on the far edge of the
        // mat. The two brown ovals are the dirt from Dad's feet, and he is drawn after the mat.
        static Node Mat(float x) => AsOne([Box(x, -400, 520, 90, 16, "#C9965C", "#9A6A3A"), .. SideBySide(17, 30).Select(at => Stroke($"M{x + at} 356 L{x + at + 6} 340", 7, "#7A4F28")), Oval(x - 90, -395, 120, 40, "#6B4226"), Oval(x + 100, -410, 120, 40, "#6B4226")]);
        // Each of these is both in a view and named by an Instead, which has to point to the very
        // node that is in the view. The first question names two, bag and Jun, because the new
        // picture of Jun already carries the packed bag.
        Node jun = Friend("jun", -760, Pose.Explain, 1.05f, -400), bag = Pic("🎒", -470, -210, 380), grandpa = Friend("grandpa", -760, Pose.Think, 1, -400), pip = Friend("pip", -770, Pose.Think, 1.15f, -400);
        // A question is a sentence, the name of the right Spot, the view and the line said
        // afterwards. The name has to match a Spot exactly, as "model" does. On the shopping list
        // each food gets a picture and a line, in rows 135 apart at 130, -5 and -140. In the
        // pictures that are looked at first, the feather under the glass is 1500 big against 1060
        // beside it and turned by the same 50, so it reads as the same feather enlarged.
        return AskOnPages(new LookThenTap(), Place.Museum, "owl",
            new("Which rocket fits into the bag?", "model",
                View(Place.Meadow, Mood.Day, 1.2f, Other("real rocket", RealRocket, 640, 90, 820), Other("ice rocket", IceRocket, 190, -120, 560), jun, bag,
                    Spot("model", Model, -170, -250, 290, rocket => rocket.Leaves(0), new Instead { of = bag }, new Instead { of = jun },
                        Froth(-560, -360, 300), Froth(-700, -400, 230), Froth(-420, -400, 230), Friend("jun", -540, Pose.Hold, 1.3f, -290, PackedBag).Feels(Feeling.Surprised).Meant())),
                "Three, two, one … Let go, Jun!"),
            new("Why is the table wet? Who's explaining it to Grandpa?", "explain",
                View(Place.Museum, Mood.Day, 1.6f, grandpa,
                    Spot("explain", -190, 10, 700, 800, AsOne(Kit.Table(-360, -400, 360, 230), Melting(-360, -165, 230), Melts(-190, 320, 1).Sized(.85f), Friend("mei", 60, Pose.Point, 1.15f, -400)), new Instead { of = grandpa },
                        Kit.Table(-360, -400, 360, 230), Melting(-360, -165, 90), Melts(-190, 320, 1).Sized(.85f), Oval(60, -400, 700, 100, "#BFE9FF", "#7CC7F0"), Friend("mei", 60, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Tired),
                        Oval(-730, -400, 440, 100, "#BFE9FF", "#7CC7F0"), Friend("grandpa", -730, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Happy)),
                    Spot("sweep", 400, 10, 360, 800, AsOne(Says(330, 360, 1, Pic("🧹", 0, 0, 210)).Sized(.55f), Friend("mouse", 410, Pose.Sweep, 1.05f, -400))),
                    Spot("eat", 780, 10, 360, 800, AsOne(Says(730, 360, 1, Pic("🍦", -100, 0, 210), Pic("😋", 100, 0, 190)).Sized(.55f), Friend("fox", 790, Pose.Hold, 1.05f, -400, "🍦")))),
                "The ice has nearly gone, and Mei is still explaining!"),
            new("One of them only came to look. Who is the visitor?", "visitor",
                View(Place.Museum, Mood.Day, 1.2f,
                    Spot("winner", -620, -20, 440, 760, Friend("fox", -620, Pose.Hold, 1.3f, -400, Prize)),
                    Spot("teacher", -20, -20, 440, 740, Friend("owl", -20, Pose.Read, 1.3f, -400)),
                    Spot("visitor", 600, -10, 480, 800, AsOne(Mud(400, 740), Friend("dad", 600, Pose.TakeAPhoto, 1.1f, -400, wears: "beret")), Mat(600), Friend("dad", 600, Pose.Dance, 1.1f, -390, wears: "beret"))),
                "Please wipe your feet!"),
            new("Pip worked for three weeks. Which is her project?", "project",
                View(Place.Museum, Mood.Evening, 1.5f, pip,
                    Spot("shopping list", -320, -50, 440, 660, Sheet(-320, "#8FC7E8", new[] { "🥛", "🥚", "🍞" }.SelectMany((food, i) => new[] { Pic(food, -90, 130 - i * 135, 120), Box(80, 130 - i * 135, 150, 16, 8, "#A9C6EC") }))),
                    Spot("birthday card", 180, -50, 440, 660, Sheet(180, "#FFC93C", Pic("🎂", 0, -50, 290), Pic("🎈", -120, 130, 150), Pic("🎈", 120, 130, 150))),
                    Spot("project", 690, -50, 460, 660, Feathers(690), Friend("🦩", 560, Pose.Cheer, 1.6f, -400).Moves(430, -400, .1f, .5f), Pic(Feather, 200, 60, 360).Turned(-30).Comes(.5f), Feathers(740, withFeather: false), new Instead { of = pip }, Friend("pip", -770, Pose.Cheer, 1.15f, -400).Feels(Feeling.Surprised))),
                "The flamingo wants its feather back."))
            .LooksFirst(
                ([("mei", "I'll explain it slowly: the ice melts, and water comes out.")],
                    View(Place.Laboratory, Mood.Day, 1.4f, Kit.Table(-420, -400, 700, 300), Melting(-450, -95, 330), Box(-90, -200, 34, 220, 17, "#BFE9FF", "#7CC7F0"), Pic("🪣", -90, -310, 230), Melts(30, 320, 1), Friend("mei", 480, Pose.Point, 1.3f, -400))),
                ([("jun", "My model is small. The real rocket is as tall as a tower.")],
                    View(Place.Meadow, Mood.Evening, 1.2f, Pic("clock-tower", 30, 80, 760), Box(36, -222, 540, 84, 20, "#D8C3A0", "#A98C64"), Pic("scenery/bush", -170, -215, 260), Pic("scenery/bush", 230, -215, 260), Pic(RealRocket, 600, 90, 820),
                        AsOne(Enumerable.Range(0, 11).Select(i => Box(80 + i * 44, 432, 28, 12, 6, Color.White))), Friend("jun", -560, Pose.Hold, 1.3f, -420, Model))),
                // The glass lies on the feather.
                ([("pip", "My project asks one question: what's in a feather?")],
                    View(Place.Museum, Mood.Day, 1.8f,
                        Pic(Feather, 310, 30, 1060).Turned(50),
                        Box(50, -230, 60, 300, 30, "#5C7FD8", "#2F4FA0").Turned(-46), Oval(300, 30, 500, 500, "#5C7FD8", "#2F4FA0"),
                        Group("glass", 300, 30, 440, 440, new Shape { Oval = true, Color = "#E6F6FF", Bottom = "#BFE4FF" }, new Mask { Radius = 220 }, Pic(Feather, 0, 0, 1500).Turned(50)),
                        Friend("pip", -420, Pose.Point, 1.4f, -400).FacingRight())),
                ([("dad", "I'm only a visitor. I don't know anything!")], View(Place.Museum, Mood.Evening, 1.2f, Mud(-820, -590, 330), Friend("mei", 660, Pose.Sweep, 1.25f, -400).Feels(Feeling.Surprised), Friend("dad", -200, Pose.Hold, 1.15f, -400, Ticket))));
    }

    // He does all that he can, but the button is stronger.
    public Node V3()
    {
        // Most calls need only place and size; the feet are at -400 unless the caller says
        // otherwise, as the big talking snail does with -430.
        static Node Snail(float x, float size, Pose pose = Pose.Stand, float y = -400) => Friend("snail", x, pose, size, y);
        // Drawn around 0 and then scaled and moved as a whole, so the number stays in the middle
        // of the dial at each size. The number is only a picture and doesn't run: each page says
        // which second it shows, and they go up from 0 over 4 and 9 to 11.
        static Node Clock(int seconds, float x, float y, float size = 1) => AsOne(
            Box(0, -300, 36, 320, 10, "#8FA3C8", "#6C80A8"), Box(0, 190, 70, 50, 14, "#B3202C"),
            Oval(0, 10, 350, 350, "#FF5A5F", "#E8303A"), Oval(0, 10, 290, 290, Color.White, "#FFF6DC"),
            Text($"{seconds}", 150, 0, 30, 260, weight: 800), Text("seconds", 48, 0, -60, 260, weight: 800)).Sized(size).At(x, y);
        // Three turns, 60 apart. In the path a greater y is lower, so -up lifts a turn and the
        // control point at 40 - up lets it sag by 20 in the middle. For wide = 400 the second one
        // runs from (-200, -60) to (200, -60). It is listed after the bear and so lies across him.
        static Node Rope(float x, float y, float wide) => AsOne(new[] { 0, 60, 120 }.Select(up => Stroke($"M{-wide / 2} {-up} Q0 {40 - up} {wide / 2} {-up}", 26, "#E9C48C", "#B98552"))).At(x, y);
        // A function, because this picture is needed twice, as the scene's first argument and as
        // the last page, and each use gets nodes of its own. The clock shows 11, like the page on
        // which the nose hits the button and like the snail's last line; the three must agree.
        Node Record() => View(Place.Meadow, Mood.Day, 1.3f,
            Clock(11, 765, 110), Pic(Pressed, 60, -230, 440), Pic("🎉", 210, -20, 420).Comes(.2f),
            Friend("bear", -440, Pose.Shrug, 1.45f, -440).Feels(Feeling.Shy).OnFace(Pic("🏅", 0, 0, 100), .68f, .5f), Snail(540, 1.1f, Pose.Cheer), new Confetti());
        // Seven pages with speaker, line and picture, which tell one story and so can't change
        // places. The button is Forbidden as long as Bear holds out and Pressed from "Click!" on.
        return TalkInPictures(Record(),
            ("bear surprised", "It says: \"Don't press.\" What is it for?", View(Place.Meadow, Mood.Day, 1.3f, Pic(Forbidden, 330, -130, 700), Friend("bear", -430, Pose.Think, 1.5f, -460))),
            ("snail", "I'll explain it. It's called \"Can you wait?\"", View(Place.Meadow, Mood.Day, 1.9f, Clock(0, 540, 30, 1.25f), Snail(-240, 2.4f, Pose.Wave, -430))),
            ("bear proud", "Of course I can. … How long?", View(Place.Meadow, Mood.Day, 1.3f, Clock(0, 760, 110), Pic(Forbidden, 330, -220, 480), Friend("bear", -330, Pose.SitOnTheGround, 1.6f, -430))),
            ("snail", "One … minute …", View(Place.Meadow, Mood.Day, 1.3f, Clock(4, 740, 110), Pic("🪣", -130, -240, 400).Turned(180), Friend("bear", -130, Pose.Sit, 1, -235).Feels(Feeling.Proud).Meant(), Snail(410, 1.1f))),
            ("bear effort", "It's so red and so round!", View(Place.Meadow, Mood.Day, 1.3f,
                Clock(9, 780, 110), Pic("scenery/oak", -560, 60, 980), Friend("bear", -520, Pose.Shoulders, 1.4f, -430).Feels(Feeling.Effort), Rope(-520, -150, 400),
                Pic(Forbidden, 20, -210, 500), Snail(620, 1.1f, Pose.Cheer), Pic("🪣", 400, -290, 300).Turned(100))),
            ("bear scared", "Click! Oh. That was my nose.", View(Place.Meadow, Mood.Day, 1.3f, Clock(11, 760, 110), Pic(Pressed, -230, -126, 620), Friend("bear", 130, Pose.Crawl, 1.3f, -400), Snail(730, .9f, Pose.Cheer))),
            ("snail happy", "Bear: eleven seconds. That's the record!", Record()));
    }

    // All bubbles are alike.
    static Node Says(string name, float x, Node what, Node who) => Spot(name, x, -30, 400, 740, AsOne(Says(x, 330, 1, what).Sized(.68f), who));

    /// <summary>
    /// Five questions about five of the six words; "project" isn't asked here. Photo and the Says
    /// with a name make the choices in which somebody does something, while things that can be
    /// picked up come from Spot and Other.
    /// </summary>
    public Node V4()
    {
        // What stands at the left of a view and is replaced after the right answer. Each is kept
        // in a variable so that the view and its Instead mean the same node: sign for "press", fox
        // for "first prize", eater for "model" and robot for "visitor".
        Node sign = AsOne(Kit.Table(-730, -400, 330, 150), Pic(RedButton, -730, -130, 300)),
            fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), eater = Friend("panda", -700, Pose.Clap, 1.2f, -400), robot = Friend("robot", -740, Pose.Stand, 1.05f, -400);
        // Each right name must be the name of a spot in the same view. After "model" the bitten
        // cake comes at the place and size of the whole one, 260, -130 and 560, so that only the
        // bites seem to be new. The question about the frog gets a second view through Then, in
        // which all of them jump. The pictures after "press" bring a new Bear with the button
        // upside down at his finger, in place of the table with the sign.
        return AskOnPages(new LookThenTap(), Place.Laboratory, "jun",
            new("\"One finger, please!\" What must Bear do?", "press",
                View(Place.Laboratory, Mood.Evening, 1.3f, sign,
                    Photo("kick", -270, AsOne(Does("bear", Pose.Kick, "empty hands", 50), Pic(RedButton, -110, -240, 130).Turned(-30))),
                    Photo("press", 220, AsOne(Box(-115, -277, 112, 196, 12, "#D9A06B", "#B98552"), Pic(RedButton, -115, -122, 140), Does("bear", Pose.Point, x: 92)),
                        new Instead { of = sign }, Friend("bear", -700, Pose.PointUp, 1.1f, -400).Feels(Feeling.Surprised), Pic(RedButton, -540, 240, 260).Turned(180)),
                    Photo("lick", 710, Does("bear", Pose.Eat, RedButton))),
                "Click! And now it's stuck to his finger."),
            new QuestionPage("Who's explaining how a frog jumps?", "explain",
                View(Place.Garden, Mood.Day, 1.4f, Friend("grandpa", -860, Pose.Think, .7f, -400), Friend("panda", -630, Pose.Think, .65f, -400),
                    Says("sing", 230, Pic("🎶", 0, 0, 190), Friend("mouse", 230, Pose.Sing, 1.25f, -400)),
                    Says("explain", -220, AsOne(Pic("🐸", -120, -20, 150), Stroke("M-90 -60 Q0 -150 80 -60", 14, "#4F86E8"), Pic("🐸", 120, -20, 150)), Friend("mei", -220, Pose.Explain, .95f, -400)),
                    Says("sleep", 690, Pic("💤", 0, 0, 190), Friend("rabbit", 690, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Asleep))),
                "Hop, hop! Now Grandpa understands it.")
                .Then(View(Place.Garden, Mood.Day, 1.4f, Friend("grandpa", -660, Pose.Jump, 1, -300).Meant().Feels(Feeling.Happy), Friend("panda", -240, Pose.Jump, .95f, -330).Meant(), Friend("mei", 250, Pose.Jump, 1.1f, -330).Meant(), Friend("🐸", 680, Pose.Jump, .9f, -330).Meant())),
            new("The winner gets it, and it's gold.", "first prize",
                View(Place.SchoolYard, Mood.Evening, 1.3f, fox, Other("silver medal", "🥈", -140, -230, 330),
                    Spot("first prize", Prize, 300, -140, 460, cup => cup.Leaves(.1f), new Instead { of = fox }, Friend("fox", -560, Pose.Drink, 1.35f, -400, Prize).WithMoustache("#FFE27A"), Pic(Dyed("jug", "#FFD54A"), 300, -210, 330).Comes(.2f)), Other("bucket", Dyed("🪣", "#FFD54A"), 740, -220, 330)),
                "Fox is drinking lemonade out of his first prize."),
            new("It looks like our school, but it's small and sweet.", "model",
                View(Place.SchoolYard, Mood.Day, 1.1f, eater, Other("cake", "🎂", -240, -200, 390),
                    Spot("model", CakeSchool, 260, -130, 560, school => school.Leaves(0), Pic(BittenSchool, 260, -130, 560), new Instead { of = eater }, Friend("panda", -700, Pose.Eat, 1.2f, -400, "🍰").Feels(Feeling.Yummy)),
                    Other("house", "🏠", 740, -220, 340)),
                "Panda has eaten two classrooms!"),
            new("She's only got a ticket, and a hundred questions.", "visitor",
                View(Place.Laboratory, Mood.Evening, 1.7f, robot,
                    Spot("visitor", -290, -30, 440, 740, Friend("grandma", -290, Pose.Hold, 1.1f, -400, Entrance), Friend("grandma", -290, Pose.Ask, 1.1f, -400),
                        new Instead { of = robot }, Pic("smoke", -740, 280, 290), Friend("robot", -740, Pose.Head, 1.05f, -400).Wobbles(4, .2f).Wobbles(4, .8f),
                        Pic("❓", -530, 330, 170).Comes(.2f), Pic("❓", -410, 440, 150).Comes(.5f), Pic("❓", -170, 440, 150).Comes(.8f)),
                    Spot("cleaner", 270, -30, 420, 740, Friend("mum", 270, Pose.Sweep, 1.05f, -400)),
                    Spot("scientist", 730, -30, 400, 740, Friend("rabbit", 730, Pose.Hold, 1.1f, -400, "🧪"))),
                "Stop, Grandma! The robot is smoking!"));
    }

    /// <summary>
    /// Each of the six entries has a sentence with its gap word in brackets, a picture for telling
    /// and another for asking. A prefix such as &lt;by=zarir&gt; stands before the sentence where
    /// it isn't Grandma's own. The quiz is first built from the sentences and the Asked pictures;
    /// afterwards the Told ones are put into its introduction. In Until the first argument is the
    /// picture before the gap is filled, and the rest is what follows.
    /// </summary>
    public Node V5()
    {
        (string Sentence, Node Told, Node Asked)[] pages =
        [
            ("The [first prize] is a golden spoon.",
                Page(Place.Party, Pic("podium", 0, -230, 700), Friend("rabbit", 0, Pose.Cheer, .88f, -105).Feels(Feeling.Proud), Pic(GoldenSpoon, 125, 235, 380).Turned(-14), Friend("mouse", -600, Pose.Clap, 1.5f)),
                Page(Place.Playground, Mood.Evening,
                    Pic("podium", -150, -290, 640),
                    Kit.Table(330, -400, 480, 190),
                    Until(AsOne(Friend("bear", -150, Pose.Clap, .95f, -170).Feels(Feeling.Proud), Box(330, -130, 540, 160, 40, "#F2637F", "#B3204F"), Pic(GoldenSpoon, 330, -100, 460).Turned(90)),
                        Friend("bear", -150, Pose.Eat, .95f, -170, "🍯").Feels(Feeling.Yummy), Pic(GoldenSpoon, 90, 60, 400).Turned(-24), Box(330, -130, 540, 160, 40, "#F2637F", "#B3204F")))),
            ("<by=zarir>My [project] is about something secret.",
                Page(Place.Room, Friend("zarir", -420, Pose.Hush, 1.45f, -400), Friend("robot", 330, Pose.Stand, 1.3f, -400), Cloth()),
                Page(Place.Laboratory,
                    Until(AsOne(Friend("zarir", -640, Pose.Hush, 1.2f, -400), Pic("📦", 330, -110, 620), Friend("fox", -170, Pose.Ask, 1.1f, -400).FacingRight()),
                        Friend("panda", 330, Pose.Stand, 1.3f, -470).Meant(), Pic("open-box", 330, -180, 620), Friend("fox", -190, Pose.Hush, 1.1f, -400), Friend("zarir", -640, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised)))),
            ("<by=grandpa>Please [explain] it to me like a story.",
                Page(Place.Library, Mood.Evening,
                    Friend("grandpa", 480, Pose.Read, 1.2f, -400), Friend("zarir", -520, Pose.Head, 1.35f, -430),
                    Pic("⚙️", -130, -260, 260), Pic("⚙️", 60, -310, 170), Pic("🔩", 180, -260, 150), Pic("🔔", -20, -110, 190), Pic("🔧", 150, -120, 170)),
                // He holds the map, and she sees a bear in the same stars.
                Page(Place.CampSite, Mood.Night,
                    Pic("campfire", 20, -280, 300),
                    Until(AsOne(Friend("mei", 440, Pose.Think, 1.25f, -400), Friend("grandpa", -480, Pose.Hold, 1.35f, -420, StarMap)),
                        Friend("mei", 440, Pose.Explain, 1.25f, -400), Friend("grandpa", -560, Pose.Hold, 1.35f, -420, StarMap).Feels(Feeling.Happy), Says(0, 290, 1, Pic("🐻", 0, 0, 170), Stars().Sized(.9f))))),
            ("A [visitor] brought flowers.",
                Page(Place.Hospital,
                    Pic("🛏️", -330, -170, 900), Pic("pillow", -500, 10, 400).Turned(70), Friend("rabbit", -430, Pose.Clap, 1.15f, -270).Feels(Feeling.Happy).Meant().OnFace(Pic("🩹", 0, 0, 100), -.5f, .4f), Duvet(-280, -235, 740, 290, "#8FC7E8"),
                    Friend("dad", 520, Pose.Hold, 1.25f, -430, "💐")),
                // The elephant fills the door.
                Page(Place.LivingRoom,
                    Pic("scenery/open door", 370, 0, 900),
                    Until(AsOne(Friend("grandma", -330, Pose.Clap, 1.4f, -470), Friend("🐈", -760, Pose.Sit, .9f), Trunk(), Pic("💐", 200, 40, 380)),
                        Friend("🐘", 400, Pose.Hold, 1.85f, -420, "💐"), Friend("grandma", -430, Pose.Cheer, 1.3f, -430), Friend("🐈", -800, Pose.Sit, .8f).Feels(Feeling.Surprised)))),
            ("This is a [model] of a real dinosaur.",
                Page(Place.Hills, Friend("🦕", 400, Pose.Stand, 1.62f, -400), Friend("jun", -480, Pose.Hold, 1.4f, -450, Dinosaur)),
                Page(Place.Meadow, Mood.Evening,
                    Friend("🦕", 210, Pose.Stand, 1.6f, -400),
                    Until(AsOne(Friend("pip", -700, Pose.Explain, 1.1f, -400), Pic(Dinosaur, -330, -250, 340)),
                        Friend("pip", -700, Pose.Clap, 1.1f, -400), Pic(Dinosaur, -330, -250, 340).Moves(-200, -250, .1f, .6f), Pic("❤️", -190, 130, 230).Comes(.5f)))),
            ("You must [press] gently, it's old.",
                Page(Place.LivingRoom, Friend("grandma", -700, Pose.Sneeze, 1.1f, -430), Kit.Table(-40, -400, 640, 150), Pic("📻", -40, -15, 560), Pic(RedButton, 90, 100, 170), Pic("🕸️", -230, 20, 170), Dust(-330, 60), Friend("jun", 480, Pose.Point, 1.5f, -480)),
                // Somebody has been sitting in it, on a spring.
                Page(Place.Theatre, Mood.Evening,
                    Until(AsOne(Chest(), Pic(RedButton, 95, 5, 280), Friend("bear", -215, Pose.Point, 1.25f, -400).FacingRight()),
                        Stroke("M40 120 L200 80 L40 40 L200 0 L40 -40 L120 -80", 24, "#C9D3E6", "#8FA3C8"), Friend("panda", 120, Pose.Cheer, .7f, 70).Meant(), Chest(), Dust(430, -30), Friend("bear", -480, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised)))),
        ];
        // The opening page shows all six words as cards, each with a tulip and a daisy beside it,
        // so the list has to hold the same words as the brackets in pages. Only Sentence and Asked
        // go in here; Told is still to come.
        var scene = FillTheGaps(
            ("I've lost six words among the flowers.",
                Page(Place.Garden,
                [
                    Flat("lawn", 0, -300, 2060, 700, "#86CF6E", 0),
                    Friend("grandma", -660, Pose.Kneel, 1.35f, -430).Feels(Feeling.Worried),
                    .. new[] { ("project", -150, 60, -6), ("explain", 270, 100, 5), ("visitor", 690, 60, -5), ("model", -130, -190, 7), ("press", 300, -160, -8), ("first prize", 710, -190, 6) }
                        .SelectMany(card => (Node[])
                        [
                            WordCard(card.Item1, 330, 120, card.Item2, card.Item3).Turned(card.Item4),
                            Pic("🌷", card.Item2 - 200, card.Item3 - 30, 230), Pic("🌼", card.Item2 + 190, card.Item3 - 60, 180),
                        ]),
                ])),
            "Please find them for me!",
            [.. pages.Select(p => (p.Sentence, p.Asked))]);
        // What is told first is the beginning of what the gaps go on with.
        var told = scene.Get<GapQuizPart>()!.introPanel!;
        // The first child is skipped, since it isn't one of the six pages. ToArray takes down the
        // pairs before the loop starts, because the loop changes the very children it goes
        // through. Zip pairs them by order, so pages must be in the order of the sentences. The
        // scene must have a GapQuizPart with an introPanel: the ! marks only quiet the compiler,
        // and a null would fail at run time.
        foreach (var (old, page) in told.Children.Skip(1).Zip(pages.Select(p => p.Told)).ToArray())
        {
            // The new page goes in at the place of the old one, so the order of telling is kept.
            // That is why it is added while old is still there to give its Index.
            told.Add(Later(page), old.Index);
            // Only now may the old page go. Before the line above, its place would be lost.
            old.Destroy();
        }
        // An empty gap says enough.
        foreach (var gap in scene.AllBelow<InventorySlot>()) gap.Node.Child("text")?.Get<Label>()?.Color = Color.Clear;
        // The scene is the one FillTheGaps made, with its introduction exchanged and the labels in
        // its gaps made clear. A gap without a text child or a Label is passed over.
        return scene;

        // Whoever is behind the door holds the flowers with it.
        static Node Trunk() => Cut("M502 -70 Q350 -40 240 -70 Q190 -40 240 0 Q350 60 502 50Z", 20, "#BDBDF0", "#A3A6E0");

        // Six puffs around (x, y), each a little flatter than wide, which come one after another
        // from 0 to .5, so the cloud seems to grow. The colours are partly clear, and what is
        // behind still shows.
        static Node Dust(float x, float y) => AsOne(new[] { (0, 0, 170), (-90, 30, 140), (85, -10, 150), (20, 80, 140), (130, 60, 100), (-60, 110, 90) }.Select((puff, i) => Oval(x + puff.Item1, y + puff.Item2, puff.Item3, puff.Item3 * .8f, "#E6DCCBE0", "#BBAA90D0").Comes(i * .1f)));

        // It has a fixed place, around 120. The spring and Panda in V5 stand at 120 too and are
        // listed before it, so the chest hides their lower ends and Panda seems to jump out.
        static Node Chest() => AsOne(Box(120, -260, 500, 300, 24, "#B9793F", "#7C4C24"), Box(120, -260, 430, 230, 14, "#D9A06B", "#B98552"), Pic("🕸️", -20, -210, 140), Pic("⭐", 120, -265, 140));

        // Whatever stands below it, its feet are seen.
        static Node Cloth() => AsOne(
            Cut("M0 -400 C150 -400 215 -330 215 -220 C215 -120 290 60 320 300 Q260 260 215 300 Q160 345 108 300 Q54 260 0 300 Q-54 345 -108 300 Q-160 260 -215 300 Q-265 340 -320 300 C-290 60 -215 -120 -215 -220 C-215 -330 -150 -400 0 -400Z", 20, "#B58CF5", "#8F62DB"),
            Stroke("M-130 -60 Q-150 120 -180 240", 12, "#8F62DB"), Stroke("M20 -20 Q30 130 10 250", 12, "#8F62DB"), Stroke("M140 -70 Q170 100 200 230", 12, "#8F62DB")).At(330, 0);
    }

    /// <summary>
    /// An interview in three rounds. The lists asked, others, replies and the three pairs of
    /// pictures belong together by index, so a fourth question needs an entry in each. The order of
    /// building is fixed as well: the row gives the places for part, the cards need part for their
    /// click, and the panel needs row and cards.
    /// </summary>
    public Node V6()
    {
        // They stand behind a counter, and their things on it.
        const float Stage = -178, Behind = -290;
        // Used twice, as the text on show and for the spoken clip, so the two can't drift apart.
        const string opening = "I'm Radio Owl! Who'll answer my questions?";
        (string Line, string[] Words)[] asked =
        [
            ("What does Bear's project show?", ["It", "shows", "how", "honey", "is made."]),
            ("And what does Panda explain?", ["He", "explains", "how", "chocolate", "melts."]),
            ("Zarir, how does your machine work?", ["You", "press it,", "and", "the bell", "rings."]),
        ];
        // Five places, because each sentence in asked is cut into five pieces. At -237 the row
        // lies on the front of the counter, which reaches from -178 down to -406.
        var (row, places) = BuiltSentences.Row(5, -237, 1400);
        // Its lists run in the order of asked. The answers are the pieces in their right order,
        // before the cards are mixed, and masks takes the places made just above. The panel can't
        // be set yet, since it contains cards that need this object.
        var part = new C11_L24_V6
        {
            descriptionCount = 1,
            contentList = [opening],
            clipList = [Spoken(opening, "owl")],
            problems = [.. asked.Select(a => "owl".Asks(a.Line, ""))],
            answer = [.. asked.Select(a => new StringArray { _subText = a.Words })],
            masks = places,
            replies = ["bear".Asks("Buzz! And now I'm eating it.", ""), "panda".Asks("I've eaten my project.", ""), "zarir".Asks("Ding dong! Can you hear it?", "")],
        };
        // Each sentence brings its own words, and one that doesn't belong there.
        string[][] others = [["chocolate"], ["honey"], ["the phone"]];
        // The cards are mixed by sorting on the last letter of each text, which gives the same
        // order in each run. The first sentence with "chocolate" becomes: is made., chocolate,
        // shows, It, how, honey. Texts with the same last letter keep their order. A text must not
        // be empty, for it has no last letter and the index would fail.
        Node[] words = [.. asked.Zip(others, (a, more) => BuiltSentences.Cards([.. a.Words.Concat(more).OrderBy(word => word[^1])], -345, part.onBtnClick))];
        // All three sets are shown here; those after the first are wrapped in Later only when they
        // go into the panel.
        foreach (var set in words) set.Show();
        // Only the height is changed, the width still fits the text. With 94 around -345 the cards
        // end at -392, just inside the counter's lower edge at -406.
        foreach (var card in words.SelectMany(set => set.Children)) card.Size = new(card.Width, 94);
        // What each answers is seen when the sentence is whole.
        part.tran_panel = Later(Group("answers", 0, 0, World.Width, World.Height,
            new Node("stage")
            {
                With =
            {
                new LineByLine { first = 1 },
                Answers(Place.Garden,
                    [Reporter(Pose.Hold, Microphone), Bee(60, Pose.Explain, 1, Behind), EmptyHive(620, 170, .62f), Pic("🐝", 380, 330, 150), Pic("🐝", 860, 330, 150), Pic("🍯", -330, Stage + 130, 290)],
                    [Reporter(Pose.Head).Feels(Feeling.Scared), Bee(-60, Pose.Eat, 1, Behind, "🍯", Feeling.Yummy), EmptyHive(740, 170, .55f),
                        .. Enumerable.Range(0, 3).Select(i => Friend("🐝", 270 + i * 180, Pose.Stand, .5f, -60 + i % 2 * 60).Feels(Feeling.Angry).Meant())]),
                Later(Answers(Place.Kitchen,
                    [Reporter(Pose.Hold, Microphone), Friend("panda", -260, Pose.Explain, 1.1f, Behind), Pic("🍫", 300, 300, 330).Turned(20), Oval(300, 115, 50, 80, "#8A4F2D", "#5F321A").Moves(300, 60, .3f, 1), Pot(300), AsOne(SideBySide(3, 90).Select(x => Pic("🔥", 300 + x, Stage + 50, 120)))],
                    [Reporter(Pose.Shrug).Feels(Feeling.Surprised), Friend("panda", 100, Pose.Stand, 1.1f, Behind).Round(.9f).Feels(Feeling.Yummy).OnFace(Pic(Melted, 0, 0, 100), .3f, .4f), Pot(620), Wrapper(-330)])),
                Later(Answers(Place.Laboratory,
                    [Reporter(Pose.Hold, Microphone), Pic("funny-machine", 660, Stage + 300, 600), Friend("zarir", 40, Pose.Stand, 1.1f, Behind), Pic(RedButton, 330, Stage + 95, 250), Pic("🔔", -360, Stage + 130, 300)],
                    [Reporter(Pose.Ears), Pic("funny-machine", 660, Stage + 300, 600).Wobbles(4, .1f).Wobbles(4, .6f), Friend("zarir", 200, Pose.Ears, 1.1f, Behind), Pic("🔔", -250, Stage + 230, 480).Wobbles(16, .1f).Wobbles(16, .7f), Pic("🎶", -520, 360, 190).Comes(.2f)])),
            }
            }.Fill(),
            Box(195, Stage - 114, 1460, 228, 30, "#D9A06B", "#B98552"),
            row,
            AsOne([new LineByLine { first = 1 }, words[0], .. words.Skip(1).Select(Later)])));
        // The panel is given to the scene and is also a field of part, and both have to be the
        // same node. The friends stand in front of stands that were scaled by .75 and moved by
        // -30: the second, at 500, ends up at 345, close to Panda at 330. If a stand is moved, its
        // friend has to be moved by three quarters of that.
        return On(Place.SchoolYard, Scene(part,
            // Each of them has a stall.
            Group("opening", 0, 0, 0, 0,
                AsOne(Stand(-130, Color.Blue, "🍯"), Stand(500, Color.Green, "🍫"), Stand(1130, Color.Orange, "🔔")).Sized(.75f).At(-30, 110),
                Bee(-130, Pose.Wave, .95f, -400), Friend("panda", 330, Pose.Wave, .95f, -400), Friend("zarir", 760, Pose.Wave, .95f, -400),
                Friend("owl", -670, Pose.Hold, 1.4f, -480, Microphone)),
            part.tran_panel));

        // Owl stands to the left of the counter, which begins at -535 (195 - 730), with feet on
        // the ground at -400 and not at Behind. So he is seen from head to foot while the others
        // look out over the counter.
        static Node Reporter(Pose pose, Sprite? holds = null) => Friend("owl", -745, pose, 1, -400, holds);

        // All heights are counted from Stage, the top of the counter, and the pot's lower edge is
        // exactly there. The dark oval lies inside the bright rim and is the melted chocolate. It
        // is used at 300 before the answer and at 620 after it, to make room for Panda.
        static Node Pot(float x) => AsOne(
            Box(x, Stage + 145, 340, 44, 22, "#8FA3C8", "#6C80A8"), Box(x, Stage + 100, 270, 200, 50, "#B9C6DE", "#7F93B8"),
            Oval(x, Stage + 195, 270, 80, "#DDE5F3", "#9FB0CE"), Oval(x, Stage + 193, 230, 56, "#8A4F2D", "#5F321A"));

        // The torn foil is drawn around 0 and moved by At, while the paper and the crumbs get
        // their places directly. The foil's lower edge is 40 below its middle, so at Stage + 45 it
        // lies 5 above the counter. All three depend on x and move together.
        static Node Wrapper(float x) => AsOne(
            Cut("M-170 40 L-160 -40 L-130 -20 L-100 -44 L150 -40 L130 -10 L165 10 L150 40Z", 8, "#E9EEF7", "#A9B8D3").At(x, Stage + 45), Box(x + 10, Stage + 44, 170, 78, 6, "#F2637F", "#B3204F"),
            Oval(x + 210, Stage + 16, 44, 28, "#8A4F2D"), Oval(x + 262, Stage + 12, 28, 20, "#8A4F2D"));

        // The picture of the question comes first and the answer after it in Later; OnceWhole sits
        // beside them in the same group, so the order of the three matters. Being static, the
        // function sees none of V6's variables, and its own asked is the list of pieces, not the
        // interview.
        static Node Answers(Place stall, Node[] asked, Node[] answered) => Page(stall, AsOne(new OnceWhole(), AsOne(asked), Later(AsOne(answered))));
    }

    // After the fair all write into the visitors' book. But Fox's cup is gone, and drops of ice cream lead from one place to the next.
    public Node V7()
    {
        // Marks are 150 apart and take turns: an even i is a drop of ice cream with a splash, an
        // odd one a paw print. Trail(3) gives a drop at -800, a paw at -650 and a drop at -500.
        // The first four questions use 3, 4, 5 and 6, so the trail gets longer as the search comes
        // nearer to the cup.
        static Node Trail(int drops, float x = -800) => AsOne(Enumerable.Range(0, drops).Select(i => i % 2 == 0
            ? AsOne(Oval(x + i * 150, -350, 110, 44, "#FFF6DC", "#F2D9A0"), Oval(x + i * 150 + 60, -372, 44, 20, "#FFF6DC", "#F2D9A0"))
            : Pic("🐾", x + i * 150, -340, 100).Turned(60)));
        (string Who, string Line, Node Page)[] book =
        [
            ("grandma", "I came, I looked, I got wet.",
                Page(Place.SchoolYard, [Oval(-60, -400, 1100, 130, "#BFE9FF", "#7CC7F0"), Friend("grandma", -60, Pose.Write, 1.2f, -400).OnFace(Froth(0, 0, 330), -.45f, .75f),
                    .. new[] { (-320, 250), (-380, 60), (200, 260), (260, 80) }.Select((at, i) => Pic("💧", at.Item1, at.Item2, 110).Moves(at.Item1, at.Item2 - 200, .2f * i, 1.2f)), Froth(-760, -260, 330), Froth(720, -270, 380)])),
            ("grandpa", "The bell was small, but the machine was great.",
                Page(Place.Laboratory, Pic("funny-machine", 380, 60, 960), Friend("grandpa", -520, Pose.Explain, 1.4f, -470), Kit.Table(-110, -400, 230, 200), Pic("🔔", -110, -130, 140))),
            ("mum", "I felt my heart beat. I've still got one!",
                Page(Place.Classroom, Friend("mum", -20, Pose.Explain, 1.35f, -450).Feels(Feeling.Happy), Pic("💓", -20, -70, 270).Grows(1.3f, .2f, .4f).Grows(1, .6f, .3f).Grows(1.3f, 1, .4f))),
            // Its shape is still in the foam.
            ("fox", "Where's my golden cup? It was right here!",
                Page(Place.SchoolYard, Mood.Evening,
                    Froth(170, -130, 430), Froth(560, -130, 450), Froth(360, 40, 480), Froth(360, -250, 520), Pic(Silhouette(Prize, "#8F86C9"), 365, -60, 400),
                    Friend("fox", -430, Pose.Head, 1.5f, -480).Feels(Feeling.Surprised))),
        ];
        // Made before anything else that follows, because the story, the questions, the pages and
        // the input pane all need this one object.
        var part = new C11_L24_V7();
        // Seen fills this while the arguments of Asks are worked out, so it must exist before
        // them, and it is complete only after that call.
        List<Node> pictures = [];
        // Only speaker and line go in here. The pictures of the book follow in the scene below, in
        // the same order.
        Tell(part, [.. book.Select(b => (b.Who, b.Line))]);
        // A question has its text, the word to type, its picture, the reply and, for two of them,
        // another likely word with a hint that leads on: "honey" for the bee and "soap" for the
        // foam. The answers must fit the pictures: each Until shows a riddle first and then who or
        // what it was. The arguments are worked out from top to bottom, which is why pictures gets
        // the pages in the order of the questions.
        part.Asks(
            new("The cup is gone! Who's hiding behind the bush?",
                "bear",
                Seen(Page(Place.Garden,
                    Until(AsOne(Bee(200, Pose.Eyes, 1, -400), Pic("scenery/bush", 200, -230, 760), Friend("fox", -480, Pose.Hold, 1.15f, -400, "🔍")),
                        Pic("scenery/bush", 640, -230, 560), Bee(200, Pose.Eat, 1.4f, -400, "🍯", Feeling.Yummy), Friend("fox", -480, Pose.Shrug, 1.15f, -400)),
                    Trail(3))),
                "Bear! He's got honey, but no cup."),
            new("Bzz, bzz! What's inside Bear?",
                "bee",
                Seen(Page(Place.Hospital,
                    Until(AsOne(Bee(180, Pose.Cheer, 1.35f, -450, feeling: Feeling.Surprised), Lens(180, -160), Pic(Silhouette("🐝", "#5A4038"), 180, -160, 210).Wobbles(14, .2f).Wobbles(14, .8f), Friend("rabbit", -440, Pose.Listen, 1.2f, -400).FacingRight(), Pic("🩺", -140, -90, 230)),
                        Bee(150, Pose.Cheer, 1.25f, -430, feeling: Feeling.Laughs), Pic("🐝", 560, 130, 330).Moves(620, 230, .1f, .8f), Friend("rabbit", -440, Pose.Cheer, 1.2f, -400)),
                    Trail(4))),
                "A bee! It was in his honey. But there's no cup.",
                ("honey", "Yes, and who fell into the honey?")),
            new("It's white and wet, and it's everywhere. What is it?",
                "foam",
                Seen(Page(Place.SchoolYard,
                    Until(AsOne(Froth(240, -220, 560), Froth(600, -240, 480), Froth(420, -20, 520), Friend("fox", -440, Pose.Think, 1.25f, -400)),
                        Friend("🐌", 330, Pose.Cheer, 1.3f, -300), Froth(60, -260, 330), Froth(360, -300, 330), Froth(660, -250, 380), Friend("fox", -440, Pose.Shrug, 1.25f, -400)),
                    Trail(5))),
                "There's a snail under the foam, but no cup!",
                ("soap", "Nearly! And what does soap make?")),
            new("Ice cream drops and two black ears! Who is it?",
                "panda",
                Seen(Page(Place.Park, Mood.Evening,
                    Until(AsOne(Friend("panda", 360, Pose.Stand, 1.1f, -390).Meant(), Pic("scenery/bush", 360, -190, 900), Friend("fox", -520, Pose.Ask, 1.2f, -400).FacingRight()),
                        Friend("panda", 360, Pose.Hold, 1.4f, -420, "🍦").Feels(Feeling.Shy), Friend("fox", -420, Pose.Point, 1.3f, -400).FacingRight()),
                    Trail(6))),
                "Panda! What's under your ice cream?"),
            new("Lick, Panda! It's gold. It's Fox's first …",
                "prize",
                Seen(Page(Place.SchoolYard, Mood.Evening,
                    Until(AsOne(Friend("panda", -330, Pose.Eat, 1.25f, -400, "🥄").Feels(Feeling.Yummy), Pic("🍦", 180, -30, 800), Friend("fox", 650, Pose.Beg, 1.15f, -400)),
                        Friend("panda", -430, Pose.Shrug, 1.25f, -400).Feels(Feeling.Yummy), Pic(IceCup, 80, -90, 660), Friend("fox", 560, Pose.Cheer, 1.15f, -400)))),
                "There's the first prize! And there's some left for Fox."));
        // This has to come after Asks, for before it the list is empty. Each page gets a
        // GoesOnOnceTyped of its own, tied to the shared part.
        foreach (var page in pictures) page.Add(new GoesOnOnceTyped { part = part });
        // The pane is kept in part and placed in the scene as well, so it is made once and not
        // called for again below.
        part.inputpane = part.Pane();
        // First come the four pages of the book, of which only the first isn't in Later, then the
        // five pictures of the questions, each in a node of its own. This is the order of Tell and
        // Asks, and it must stay so. The input pane is last and so lies above them all.
        return On(Place.Restaurant, Scene(part,
        [
            .. book.Select((b, i) => i == 0 ? b.Page : Later(b.Page)),
            .. pictures.Select(page => Later(new Node("entry") { With = { page } }.Fill())),
            part.inputpane,
        ])).In(Mood.Evening);

        // The glass isn't clear: its inner oval covers the bear behind it. The bee's shadow
        // therefore has to be listed after the lens, at the same place, to be seen in it.
        static Node Lens(float x, float y) => AsOne(Oval(x, y, 330, 330, "#8FA3C8", "#6C80A8"), Oval(x, y, 280, 280, "#FFF3D6", "#FFD98A"));

        // Each stand shows what is asked about.
        Node Seen(Node page)
        {
            // All heads are below the board.
            page.Add(AsOne(page.Children).Sized(.86f).At(0, -55));
            // By now the content of the page has been gathered into one group at .86 and lowered
            // by 55. Feet at -400 come to -344 - 55 = -399 and so stay on the ground, while a head
            // at 400 sinks to 289. The page is kept here because the scene shows it from this
            // list.
            pictures.Add(page);
            // The question gets an empty node as its picture, since the page itself is placed in
            // the scene through pictures. Giving it back here as well would put one node in two
            // places.
            return AsOne();
        }
    }

    /// <summary>
    /// A song of eight lines, each with its own page, for two singers named in one text with a
    /// comma. The lines rhyme in pairs, such as blue and you, so they can't be moved singly. Times
    /// are tuned within a page: the egg starts to fall at .1 and takes .7, and the fried egg comes
    /// at .8, when it lands. Fox's shaking gives angles and not steps, so the last turn to 0 sets
    /// him straight again. On the last page the bubble has side -1, because Grandpa, who asks,
    /// stands to its left.
    /// </summary>
    public Node V8() => Song("mei,jun",
        ("Why is the sky so high and blue?",
            Page(Place.Hills,
                Friend("🦒", 440, Pose.Stand, 1.05f, -430),
                Friend("pip", 290, Pose.PointUp, .5f, 170).Meant(),
                Friend("mei", -430, Pose.PointUp, 1.4f, -480))),
        ("Ask me, and I'll look with you!",
            Page(Place.Hills, Mood.Night,
                Pic("🪐", 380, 260, 420),
                Friend("mei", 620, Pose.UseATelescope, .9f),
                Friend("jun", -360, Pose.UseATelescope, 1.6f, -500))),
        // It has lost its way, and he lights it home.
        ("How do bees get home at night?",
            Page(Place.Garden, Mood.Night,
                Cut("M-250 60 L620 -95 L620 170 L-250 110Z", 0, "#FFF2B8C0", "#FFE27AA0").Shining(),
                EmptyHive(660, 30, .75f),
                Friend("bear", -560, Pose.Hold, 1.45f, -470, "🔦"),
                Pic("🐝", 60, -10, 290).Shining().Moves(330, -60, .4f, 3))),
        ("What makes a bulb so warm and bright?",
            Page(Place.Laboratory, Mood.Night,
                Glow(260, 120, 1900), Glow(260, 120, 1100),
                Cord("#3B4A6B", 14, new(-330, -330), new(-60, -400), new(260, -380), new(260, -300)),
                Box(260, -290, 260, 110, 30, "#8FA3C8", "#6C80A8"),
                Pic("💡", 260, 40, 640).Shining(),
                Friend("owl", 740, Pose.Cheer, 1.1f, -400).PutsOn("🕶️"),
                Friend("jun", -480, Pose.RideABike, 1.5f, -430).FacingRight())),
        // Each has one of the three to do.
        ("Drop it, shake it, look inside,",
            Page(Place.LivingRoom,
                Friend("mei", 620, Pose.Jump, .95f, 350).Turned(180).Meant(), Pic("open-box", 620, -200, 560),
                Friend("fox", 20, Pose.Hold, 1.25f, -420, "🎁").Turns(9, .2f, .25f).Turns(-9, .6f, .25f).Turns(9, 1, .25f).Turns(-9, 1.4f, .25f).Turns(9, 1.8f, .25f).Turns(0, 2.2f, .25f),
                Friend("mouse", -640, Pose.Shrug, 1.3f, -420).Feels(Feeling.Surprised), Pic("🥚", -340, 60, 150).Moves(-340, -330, .1f, .7f), Pic("🍳", -340, -340, 250).Comes(.8f))),
        ("open your eyes and open them wide!",
            Page(Place.Forest, Mood.Day,
                Friend("owl", -620, Pose.Clap, 1.3f, -450).Feels(Feeling.Surprised),
                Friend("mouse", 650, Pose.Clap, 1.3f, -420).Feels(Feeling.Surprised),
                Friend("🐸", 30, Pose.Stand, 1.6f, -470).Feels(Feeling.Surprised).OnFace(Pic("🦋", 0, 0, 100), .02f, .5f))),
        // This time the grown-ups sit in class.
        ("If you don't know, don't be shy:",
            Page(Place.Classroom,
                Friend("grandma", 180, Pose.PointUp, 1, -400).Feels(Feeling.Shy),
                Friend("dad", 650, Pose.PointUp, 1.1f, -420).Feels(Feeling.Shy),
                Friend("grandpa", -430, Pose.PointUp, 1.4f, -480).Feels(Feeling.Shy))),
        ("clever people ask us why!",
            Page(Place.SchoolYard,
                Says(-160, 330, -1, Text("WHY?", 190, 0, 0, 500, color: "#F2637F", weight: 800)),
                Friend("grandpa", -660, Pose.Ask, 1.2f, -420),
                Friend("pip", -120, Pose.PointUp, .9f, -400),
                Friend("mei", 240, Pose.Explain, 1.05f, -400),
                Friend("jun", 640, Pose.Cheer, 1.2f, -430),
                new Confetti())));
}
