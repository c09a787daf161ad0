/*
 * Tells how Bear's roof goes unmended for a week, and turns that week into activities about the
 * past tense. The properties at the top describe the lesson, with one place and one host for each
 * of V1 to V8. Paint registers drawn pictures under names, and those names are then used like any
 * emoji. The drawing helpers build the houses, the umbrella and the broken roof; Roofless is the
 * stage for the whole of V1 and returns in V7. V1 to V7 put these together into pages and hand
 * them to a story, a quiz, a song or a talk.
 */
namespace Kestova.Camps;

/// <summary>Every day Bear wants to mend his roof, and every day he does something nicer. The hole grows, and on Sunday it rains.</summary>
public sealed partial class C8_L03 : Lesson
{
    /// <summary>
    /// The emoji is one that Paint draws itself, so the cover shows the calendar with last week
    /// marked.
    /// </summary>
    public override (string Title, string Emoji) Cover => ("What did they do last week?", "🗓️");

    /// <summary>
    /// One place for each activity, in order: the fourth, Playground, is where V4 is set, and the
    /// seventh, Shop, is V7's. Garden stands twice, for V2 and V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.Kitchen,
        Place.Playground,
        Place.Room,
        Place.SchoolYard,
        Place.Shop,
        Place.Garden,
    ];

    /// <summary>
    /// Runs in step with Places, so a change in the order of the activities has to be made in both.
    /// The sixth is Jun, who also sings V6.
    /// </summary>
    public override string[] Hosts => ["bear", "mei", "dad", "jun", "owl", "jun", "zarir", "bear"];

    /// <summary>
    /// Must stay the same text that Paint registers for the full sheet, or the word loses its drawn
    /// calendar.
    /// </summary>
    const string LastWeek = "🗓️";

    /// <summary>
    /// PictureOf is called for these words in the quizzes, so a word taken out here has to be given
    /// a picture there. Climbed, listened and washed are not in the list, and their cards in V8 use
    /// Doing instead.
    /// </summary>
    public override Word[] Words =>
    [
        new("last week", LastWeek),
        new("visited", Visited),
        new("cooked", Cooked),
        new("painted", Painted),
        new("cleaned", Cleaned),
        new("danced", Danced),
        new("helped", Helped),
        new("rained", "🌧️"),
    ];

    /// <summary>
    /// Both sentences come back in the activities: the first is a reply in WhoAndWhat, and the
    /// second sums up the end of V1 and of V4.
    /// </summary>
    public override Phrase[] Phrases => ["She cooked on Monday.", "It rained on Sunday."];

    /// <summary>
    /// V1 in two sentences. Cleaning and rain fall on the same Sunday there, so if that day
    /// changes, this has to change with it.
    /// </summary>
    public override Phrase[] Tale =>
    [
        "Every evening Bear wanted to tidy up, but he played, he danced, he cooked.",
        "On Sunday he cleaned, and it rained through the roof.",
    ];

    /// <summary>
    /// One friend in one pose is enough for these, so they are made directly and need no entry in
    /// Paint.
    /// </summary>
    static readonly Sprite
        Cooked = Doing("dad", Pose.Cook),
        Cleaned = Doing("mum", Pose.Sweep),
        Danced = Doing("fox", Pose.Dance);

    /// <summary>
    /// These are keys and not descriptions: each has its own Sprite.Paint below, and wherever a
    /// picture is wanted the text stands for it. Using the constant matters, since a misspelt
    /// literal would still compile. Two equal texts would mean the same picture.
    /// </summary>
    const string Painted = "a pink cow", Helped = "bear helps grandma", Visited = "mei at grandma's door", Flowery = "flowery-umbrella", Tulips = "five tulips", ShortWeek = "last week was short", They = "rabbit and mouse",
        Hand = "three cards", WetCard = "a washed card", OldRoof = "a piece of roof", Holey = "a house with a hole", Mended = "a house with a new roof";

    /// <summary>
    /// The runtime calls this once when the module is loaded, before other code in it runs, so the
    /// names are registered by the time a page asks for them. That needs a static method without
    /// parameters or result that the whole module can reach, so it can't be made private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Today is red, and the row above it is last week.
        static Node Sheet(int days) => Group("", 0, 0, 512, 512,
        [
            Flat("sheet", 0, -10, 480, 480, "#DCE6F2", 40), Flat("sheet", 0, -4, 466, 466, Color.White, 36), Flat("top", 0, 180, 466, 98, "#3D8BE8", 36),
            Flat("week", (days - 7) * 30, -10, days * 60 + 20, 84, "#FFD25A", 20),
            .. Enumerable.Range(0, 28).Where(i => i / 7 != 1 || i % 7 < days)
                .Select(i => Flat("day", (i % 7 - 3) * 60, 80 - i / 7 * 90, 42, 52, i == 16 ? "#E5484D" : i / 7 == 1 ? "#D98A1F" : "#B9C7D8", 8)),
            .. Enumerable.Range(0, 28).Where(i => i / 7 != 1 || i % 7 < days).Select(i => Text($"{i + 1}", 30, (i % 7 - 3) * 60, 80 - i / 7 * 90, 60, color: Color.White, weight: 800)),
        ]);
        // Of the 28 days, 7 to 13 are last week. With all seven the yellow band is centred at 0
        // and 440 wide. Today is i = 16, third row and third column, and carries the number 17.
        Sprite.Paint("🗓️", 512, () => Sheet(7));
        // Two days are left in the second row, 8 and 9, and five cells are dropped. The band is
        // centred at (2 - 7) * 30 = -150 and 140 wide, from -220 to -80, which just holds the
        // cells at -180 and -120.
        Sprite.Paint(ShortWeek, 512, () => Sheet(2));
        // The cow comes first in the list, so Panda and the brush are in front where the two
        // overlap.
        Sprite.Paint(Painted, () =>
        [
            Pic(Dyed("🐄", "#FF8DBB"), -120, -110, 370),
            Pic(Doing("panda", Pose.Hold, "🖌️"), 135, 10, 520),
        ]);
        // Two sizes, one floor: 430 centred at -50 and 530 centred at 0 both end at -265. Change a
        // size and its height must change too.
        Sprite.Paint(Helped, () =>
        [
            Pic(Doing("grandma", Pose.Clap), 165, -50, 430),
            Pic(Doing("bear", Pose.Carry, "🧳"), -110, 0, 530),
        ]);
        // The outer tulips come first and the middle one last, so it lies on top. With i = -2 a
        // flower stands at -192, lowered to -48 and turned by 26. The remainder of -1 is -1 in C#,
        // so the test against 0 still picks the yellow ones rightly on both sides.
        Sprite.Paint(Tulips, () => new[] { -2, 2, -1, 1, 0 }
            .Select(i => Pic(i % 2 == 0 ? "🌷" : Dyed("🌷", "#FFC93C"), i * 96, 20 - Math.Abs(i) * 34, 400).Turned(-i * 13)));
        // The picture for "they" in WhoAndWhat. Rabbit at 560 and Mouse at 440 both end at -280,
        // so they stand on one line.
        Sprite.Paint(They, () => [Pic(Doing("rabbit", Pose.Stand), -110, 0, 560), Pic(Doing("mouse", Pose.Stand), 150, -60, 440)]);
        // Painted straight on the canvas, so places are counted from a corner of the 512 square
        // and not from its middle as with Pic. The umbrella has to come first, or it would cover
        // the flowers.
        Sprite.Paint(Flowery, 512, canvas =>
        {
            ((Sprite)Dyed("☂️", "#FF8DBB")).Paint(canvas, new(0, 0, 512, 512));
            // A rectangle takes its two corners, so 110 is added to both x and y for the size. The
            // middle flower at 90 sits higher than its neighbours at 130, following the curve.
            foreach (var (flower, x, y) in new[] { ("🌼", 70, 130), ("🌸", 200, 90), ("🌼", 330, 130) }) ((Sprite)flower).Paint(canvas, new(x, y, x + 110, y + 110));
        });
        // A fan: the outer cards are 130 to the side, 30 lower than the middle one and turned by
        // 20 and -20.
        Sprite.Paint(Hand, () => new[] { -1, 0, 1 }.Select(i => Pic("🃏", i * 130, -30 - Math.Abs(i) * 30, 400).Turned(i * -20)));
        // Five runs of colour drip from the card. Their lengths go 130, 180, 230, 130, 180 and
        // every second one starts 30 lower, so that they don't look ruled. The two pegs come last,
        // to sit over the card's upper edge.
        Sprite.Paint(WetCard, () =>
        [
            Pic("🃏", 0, 60, 470),
            .. new[] { "#F0555A", "#3D8BE8", "#FFC93C", "#F0555A", "#3D8BE8" }.Select((colour, i) => Pill("colour", (i - 2) * 50, -130 - i % 2 * 30, 18, 130 + i % 3 * 50, colour)),
            .. new[] { -1, 1 }.Select(side => Scenic.Box(side * 110, 270, 34, 100, 10, "#F6C98F", "#D0925A")),
        ]);
        // The plank follows the tiles in the list, so it lies across their lower edge.
        Sprite.Paint(OldRoof, () => [Tiles(3, 5, 0, -70), Scenic.Plank(0, -130, 560, 50).Turned(6)]);
        // The pieces go on after the tiles, since House puts them last. In the path y runs
        // downwards, so -212 is the top of the hole, while the planks are placed with y upwards,
        // at 110 and 100. The hole reaches from -188 to 196, inside the tiles on both sides; a
        // wider one would run off the roof.
        Sprite.Paint(Holey, () => House(
            Cut("M -188 -33 L -138 -74 L -174 -125 L -102 -142 L -87 -200 L -14 -171 L 44 -212 L 87 -160 L 167 -160 L 145 -96 L 196 -56 L 116 -45 L 72 -5 L 7 -33 L -72 1 L -102 -39 Z", 0, "#3A2C48", "#5A4560"),
            Scenic.Plank(-70, 110, 30, 150, "#8A5A3C").Turned(14), Scenic.Plank(60, 100, 30, 130, "#8A5A3C").Turned(-10)));
        // No hole is drawn here, as each call of House starts from a whole roof. The four planks
        // lie at 40, 84, 128 and 172, 42 high on steps of 44, and lean by -4 and 4 in turn.
        Sprite.Paint(Mended, () => House(new[] { "#FFD25A", "#5CB8F0", "#8BD06A", "#FF8DBB" }.Select((colour, i) => Scenic.Plank(0, 40 + i * 44, 290, 42, colour).Turned(i % 2 * 8 - 4))));
        // From back to front: wall, doorway, Grandma in it, and Mei outside with the flowers.
        Sprite.Paint(Visited, () =>
        [
            Flat("wall", 120, 0, 350, 590, "#E9A15B", 30),
            Flat("door", 120, -15, 290, 560, "#5B3A2A", 20),
            Pic(Doing("grandma", Pose.Cheer), 135, -25, 490),
            Pic(Doing("mei", Pose.Hold, "💐"), -145, -60, 440),
        ]);
    }

    /// <summary>
    /// Rows are laid from the bottom up, and y is the lowest. Each is 72 high but only 52 above the
    /// last, so it covers 20 of the row beneath. Odd rows have one tile fewer, which moves the
    /// joints by half a step: with wide = 9 the rows hold 9, 8, 9, 8.
    /// </summary>
    static Node Tiles(int rows, int wide, float x, float y) => AsOne(Enumerable.Range(0, rows).SelectMany(row => SideBySide(wide - row % 2, 62)
        .Select((at, i) => Scenic.Box(x + at, y + row * 52, 60, 72, 20, (row + i) % 3 == 0 ? "#F08A5D" : "#E8684A", "#C94B33"))));

    /// <summary>
    /// Frame, glass and bar are shares of size, so a window can be made at any scale: at 130 the
    /// glass is 109.2 across. The order counts, as each piece lies on the one before.
    /// </summary>
    static Node Window(float x, float y, float size) => AsOne(
        Scenic.Box(x, y, size, size, size * .08f, Color.White), Scenic.Box(x, y, size * .84f, size * .84f, size * .04f, "#9FDCF8", "#6FBBE6"), Scenic.Box(x, y, size * .07f, size * .9f, 0, Color.White));

    // Bear's house from the street, and what there is on its roof.
    static IEnumerable<IPiece?> House(params IEnumerable<IPiece?> onTheRoof) =>
    [
        Scenic.Box(170, 230, 66, 130, 10, "#C9785A", "#A85C42"),
        Scenic.Box(0, -130, 450, 300, 10, "#FCE7BC", "#EBC68C"),
        Scenic.Box(-90, -185, 110, 190, 40, "#57B8A6", "#3B9182"), Scenic.Oval(-58, -190, 16, 16, "#FFD25A"),
        Window(100, -130, 130),
        Tiles(4, 9, 0, 30),
        .. onTheRoof,
    ];

    // A front door with its bell and its mat.
    static Node FrontDoor(float x, float foot = Ground) => Group("front door", x, foot, 0, 0,
        Scenic.Box(380, 560, 1440, 1160, 0, "#F6CFA0", "#E8B47C"), Scenic.Box(-335, 560, 50, 1160, 0, "#FFF6E4", "#EBD9B8"), Window(700, 470, 330),
        Stretched("scenery/open door", 0, 345, 600, 780), Pic("🔔", -255, 430, 110), Scenic.Box(-30, -25, 480, 64, 16, "#F0666B", "#C9454F"));

    // The handle goes through the fist.
    static Node Under(Node who, Sprite? umbrella = null)
    {
        // The umbrella's numbers below are measured on a friend 500 high, and size carries them
        // over to others: at a height of 250 the umbrella is 215 large instead of 430, and sits
        // half as far away.
        const float tall = 500;
        // The way the friend faces, its place and its height are read here once, so they have to
        // be set before the call; a later turn would leave the umbrella on the wrong side. The
        // node must carry an Actor, or this throws.
        var (side, size) = (who.Get<Actor>()!.FacesRight ? 1 : -1, who.Height / tall);
        // Changes the friend that was passed in, and replaces whatever it held, because the
        // umbrella is a picture of its own and not a thing in the hands.
        who.Get<Actor>()!.Holds = "empty hands";
        // The umbrella goes first so that the hand covers its handle. As one node the two can then
        // bob or move together.
        return AsOne(Pic(umbrella ?? "☂️", who.Position.X + side * 138 * size, who.Position.Y + 434 * size, 430 * size).Turned(side * 22), who);
    }

    // Panda on a ladder that leans against something on its right.
    static Node Climber(float x, float foot, float size = 1) => Group("climber", x, foot, 0, 0,
        Friend("panda", 0, Pose.Climb, 1.2f, 0)).Sized(size).Turned(-12);

    // Bear's roof from within. Each day more of its planks are broken, and the weather looks in. All below is as far away as the roof is high.
    static Node Roofless(float hole, string? sky, params IEnumerable<IPiece?> with)
    {
        // The hole is centred on x, and the roof runs from eaves up to top. The step from plank to
        // plank is wide; it also sets how wide a broken plank is, so both kinds stay in line.
        const float x = 200, eaves = 250, top = 560, wide = 122;
        // Splinters stand out where it broke.
        static Node Plank(float at, float from, float to, int i)
        {
            // Two are taken off each side, leaving 118 of the 122, the same as a whole plank. The
            // sign makes splinters point away from the fixed end, downwards from the top and
            // upwards from the eaves, and they are 24, 38 or 52 long according to i.
            var (left, right, tip) = (at - wide / 2 + 2, at + wide / 2 - 2, to + MathF.Sign(to - from) * (24 + i % 3 * 14));
            // Heights are negated because y runs downwards in a path. The broken edge goes from
            // right to left between to and tip, which gives three points, the last at the plank's
            // left side.
            return Cut($"M {left} {-from} L {right} {-from} L {right} {-to} L {at + 34} {-tip} L {at + 12} {-to} L {at - 16} {-tip} L {at - 38} {-to} L {left} {-tip} Z", 0, i % 2 == 0 ? "#D9A873" : "#C99662", i % 2 == 0 ? "#B98350" : "#AB7645");
        }
        // The order is the depth. The weather is masked to a strip 330 high around 400, from 235
        // to 565, a little more than the roof, and planks, rafters and the beam then cover its
        // edges. What happens in the room comes last, in a group scaled by .8, so callers write
        // positions in their own measure: a height of 520 lands at -69 + 416 = 347, inside the
        // roof.
        return Page(Place.LivingRoom,
        [
            Group("hole", 0, 400, 2000, 330, new Mask(),
                new Node("place") { Position = new(0, -330), Size = new(2000, 1125), With = { new Backdrop(Place.Hills, sky == "🌧️" ? Mood.Rain : Mood.Day) } },
                sky is null ? null : Pic(sky, x, 0, 90 + hole * .25f)),
            .. SideBySide(16, wide).SelectMany((at, i) =>
            {
                // How far the plank is from the middle, as a share of the hole's reach. A hole of
                // 130 reaches 97.5 and one of 700 reaches 525, so a plank 105 away is still whole
                // on Monday (1.08) and broken on Sunday (0.2). The hole is a divisor and has to be
                // above zero.
                var whole = MathF.Abs(at - x) / (hole * .75f);
                // The gap narrows towards the sides because of the square. In the middle the upper
                // piece ends at 500 and the lower at 284, a gap of 216; at the rim they end at 390
                // and 334, a gap of 56, before the splinters. The lower piece gets i + 1, for
                // another shade and other splinters than the upper.
                return whole > 1 ? [Scenic.Box(at, (top + eaves) / 2, wide - 4, top - eaves, 0, i % 2 == 0 ? "#D9A873" : "#C99662", i % 2 == 0 ? "#B98350" : "#AB7645")]
                    : new[] { Plank(at, top, top - 60 - 110 * whole * whole, i), Plank(at, eaves, eaves + 34 + 50 * whole * whole, i + 1) };
            }),
            .. new[] { -1, 1 }.Select(side => Scenic.Box(side * 860, 400, 56, 420, 0, "#9A6745", "#734A30").Turned(side * -28)),
            Scenic.Box(0, eaves, 2000, 40, 0, "#8A5A3C", "#6B4229"),
            Group("there", 0, -69, 0, 0, with).Sized(.8f),
        ]);
    }

    /// <summary>
    /// Lies on the floor at -310 wherever it starts, so that in V6 it can be swept sideways under
    /// the rug.
    /// </summary>
    static Node Dust(float x) => Pill("dust", x, -310, 130, 80, "#9B8C80");

    // It falls through the whole hole, and splashes where it lands.
    static Node Rain(float down) => AsOne(
    [
        .. Enumerable.Range(0, 60).Select(i => Pill("drop", -250 + i * 67 % 920, down + 60 + i * 151 % (320 - down), 12, 74, i % 2 == 0 ? "#8CCBF4" : "#D6F0FF").Turned(-10)),
        .. SideBySide(4, 250).Select((x, i) => Pic("💦", 190 + x, down + 20, 130).Wobbles(8, .1f + i * .2f)),
    ]);

    /// <summary>
    /// Half transparent, so what is listed before it shows through and what comes after it swims on
    /// top. It is 2500 wide because Roofless shrinks it by .8, which makes 2000, the width of the
    /// beam.
    /// </summary>
    static Node Water() => Flat("water", 0, -420, 2500, 420, Color.Blue.Fade(.5f), 0);

    /// <summary>
    /// The first number given to Roofless is the hole, and it must not shrink from one page to the
    /// next: it goes from 130 on Monday through 640 to 700, where it stays. The sky turns from sun
    /// to cloud to rain beside it. On Sunday the sky is null, because the cloud is added by hand to
    /// drift in: its goal of 240 becomes 192 after the .8, almost the middle of the hole at 200.
    /// Rain takes the height where drops land; with -320 and -260 alike they begin just below 380.
    /// </summary>
    public Node V1() => Story(
        ([("bear proud", "It's Monday. This week I'm going to mend my roof!")],
            Roofless(130, null, Pic("🪜", 420, 10, 720), Friend("bear", -200, Pose.PointUp, 1.4f).Feels(Feeling.Proud), Pic("🔨", -520, -280, 180))),
        ([("fox", "On Monday we cooked.")],
            Roofless(180, "☀️",
                Friend("bear", -640, Pose.Eat, 1.4f, holds: "🥞"),
                Friend("fox", 260, Pose.Cook, 1.25f),
                Table(790, Ground, 420, 230), Pic("🥞", 790, 20, 300).Comes(.6f))),
        ([("bear", "On Tuesday I played cards with Zarir.")],
            Roofless(260, "☀️",
                Friend("bear", -420, Pose.Hold, 1.35f, holds: Hand),
                Friend("zarir", 440, Pose.Hold, 1.35f, holds: Hand),
                Table(20, Ground, 340, 210), Pic("🃏", 20, -60, 170),
                Pic("🃏", 100, 40, 150).Moves(240, 500, .4f, 1).Turns(30, .4f))),
        ([("panda", "On Wednesday we painted.")],
            Roofless(320, "⛅",
                Pic("🪜", 640, 10, 720), Pill("paint", 528, 180, 42, 330, "#FF8FB8"), Pill("paint", 752, 230, 42, 230, "#FF8FB8"), Scenic.Oval(640, -350, 380, 70, "#FF8FB8", "#E8709C"),
                Friend("panda", 200, Pose.Paint, 1.3f),
                Friend("bear", -560, Pose.Stand, 1.35f).Feels(Feeling.Worried))),
        ([("rabbit", "On Thursday everybody danced!")],
            Roofless(400, "⛅",
            [
                .. Enumerable.Range(0, 6).Select(i => Pic(i % 2 == 0 ? "🍂" : "🪵", 40 + i * 80, 520, 130).Moves(-340 + i * 170, -330, .4f + i * .3f, 1)),
                Friend("rabbit", -540, Pose.Dance, 1.3f),
                Friend("bear", -40, Pose.Dance, 1.3f),
                Friend("fox", 540, Pose.Dance, 1.3f),
            ])),
        ([("bear", "On Friday I helped Grandma.")],
            Roofless(500, "☁️", Friend("bear", -160, Pose.Carry, 1.4f, holds: "🧳").Walks(160), Friend("grandma", 660, Pose.Clap, 1.3f))),
        ([("bear tired", "On Saturday I visited my bed.")],
            Roofless(580, "☁️", Friend("bear", -60, Pose.SleepInBed, 1.2f), Pic("🪺", 330, 490, 210).Comes(.6f), Pic("🐦", 330, 590, 170).Comes(1.1f))),
        ([("bear proud", "On Sunday I cleaned the whole house. It was perfect!")],
            Roofless(640, null, Pic("☁️", 620, 620, 200).Moves(240, 620, .3f, 3), Friend("bear", -200, Pose.Sweep, 1.2f).Feels(Feeling.Proud), Pic("✨", -620, -40, 260).Comes(.2f), Pic("✨", 330, -60, 300).Comes(.5f))),
        ([("bear scared", "And then it rained.")],
            Roofless(700, "🌧️", Scenic.Oval(190, -350, 1300, 170, "#A9DCF8", "#5FA8DC"), Rain(-320), Friend("bear", 60, Pose.Head, 1.25f).Feels(Feeling.Scared), Pic("🪣", 520, -270, 230))),
        ([("🦆", "What a lovely house! Is the pool new?")],
            Roofless(700, "🌧️",
            [
                Friend("bear", -560, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Friend("fox", 560, Pose.Cheer, 1.1f),
                Pic("🛟", 560, -150, 330),
                Pic("🦆", 900, -80, 440).Moves(40, -80, 0, 1.8f),
                Water(),
                Pic("🐟", -120, -310, 150).Moves(260, -310, .4f, 3),
                Pic("🐸", -300, -190, 170),
            ])),
        ([("bear", "Next week … the roof!")],
            Roofless(700, "🌧️", Rain(-260), AsOne(Under(Friend("bear", 150, Pose.Shelter, 1, -220)), Furniture("bath", 150, -220, 1.5f)).Bobs(0, 30, .1f, .8f), Water())));

    /// <summary>
    /// Three lists of six that belong together by position: the sentence and its question, the page
    /// that shows it, and what came of it. A new word needs an entry at the same place in each. The
    /// cow is half pink through a mask from -60 to 170, the side where Panda stands; the pink cow
    /// inside sits at 55 + 115 = 170, exactly on the white one, and both must be moved together.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        Taught("visited", "I visited Grandma and took her some flowers.", "\"Come in, my dear! What lovely flowers!\" What did I do?"),
        Taught("cooked", "Dad cooked noodles.", "The kitchen was full of steam. What did he do?"),
        Taught("painted", "Panda painted a cow pink.", "Now it's pink, and it isn't happy. What did he do?"),
        Taught("cleaned", "Mum cleaned the stairs.", "All the dust is in the bucket! What did she do?"),
        Taught("danced", "Fox danced with a broom.", "One, two, three, and turn! What did he do?"),
        Taught("helped", "Bear helped Grandma with her bag.", "It was too heavy for her. What did he do?"),
    ],
    [
        Page(Place.Street,
            FrontDoor(240).Sized(.66f),
            Friend("grandma", 240, Pose.Cheer, .6f),
            Friend("mei", -700, Pose.Hold, .62f, holds: "💐").Moves(-140, Ground, .1f, 1.3f)),
        Page(Place.Kitchen, Friend("dad", 250, Pose.Cook, .74f), Table(-200, Ground, 220, 130), Pic("🍜", -200, -130, 190).Comes(.8f)),
        Page(Place.Farm,
            Pic(Dyed("🐄", "#FFFFFF"), 170, -110, 460),
            Group("paint", 55, -110, 230, 460, new Mask(), Pic(Dyed("🐄", "#FF8DBB"), 115, 0, 460)),
            Friend("panda", -220, Pose.Hold, .7f, holds: "🖌️")),
        Page(Place.LivingRoom, Pic("stairs", 190, -130, 430), Friend("mum", -90, Pose.Sweep, .66f), Pic("✨", 230, -250, 130).Comes(.9f)),
        Page(Place.Party, Pic("🧹", 108, -120, 440).Turned(25), Friend("fox", -20, Pose.Dance, .8f)),
        Page(Place.Street, Friend("bear", -90, Pose.Carry, .76f, holds: "🧳"), Friend("grandma", 230, Pose.Clap, .68f))
    ],
    [
        // And then?
        View(Place.LivingRoom, Mood.Day, 1.3f, Friend("mei", -260, Pose.Hold, 1.1f, -400, "💐"), Friend("grandma", 290, Pose.Cheer, 1, -400).Feels(Feeling.Surprised, 1), Pic("🐝", 20, 40, 130).Moves(60, 380, .5f)),
        View(Place.Kitchen, Mood.Evening, 1.3f, [Friend("dad", 0, Pose.Cook, 1.05f, -400).Feels(Feeling.Surprised), .. new[] { (-350, 250), (-190, 430), (190, 440) }.Select((at, i) => Pic("☁️", at.Item1, at.Item2, 330).Comes(.2f + i * .3f))]),
        View(Place.Farm, Mood.Evening, 1.3f, Pic(Dyed("🐄", "#FF8DBB"), 110, -100, 640), Friend("panda", -290, Pose.Hold, 1, -400, "🖌️").Dressed(hands: "#FF8DBB").Feels(Feeling.Surprised, 1)),
        View(Place.Street, Mood.Day, 1.3f, Friend("mum", -150, Pose.Sweep, 1.05f, -400).Feels(Feeling.Happy),
            Cut("M -170 0 Q -150 -90 -70 -110 Q 0 -190 80 -110 Q 160 -90 170 0 Z", 20, "#B9AB9F", "#8F8176").At(270, -130), Pic("🪣", 270, -240, 380), Pic("✨", -370, -140, 230).Comes(.3f)),
        View(Place.Garden, Mood.Night, 1.3f, Pic("🧹", 90, -90, 660).Turned(25), Friend("fox", -110, Pose.Dance, 1.2f, -400), Pic("❤️", 300, 330, 200).Comes(.7f)),
        View(Place.Hills, Mood.Evening, 1.3f, Pic("🧳", 150, -125, 560), Friend("grandma", 150, Pose.Sit, .66f, -75).Floating().Feels(Feeling.Laughs), Friend("bear", -240, Pose.Push, 1.05f, -400, "empty hands").FacingRight().Feels(Feeling.Effort)),
    ]);

    /// <summary>What Jun did, and who was in his soup.</summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Kitchen,
        new("Back to school already! What was too short?", "last week", "next week, tomorrow", "Last week was much too short.", new(Place.Bedroom), isShort =>
            [isShort ? Pic(ShortWeek, 110, -70, 640) : Pic("🎒", 60, -220, 400), Friend("jun", -520, isShort ? Pose.Cry : Pose.Think, 1.1f, -400)]),
        new("Drip, drop, into the bowl! What happened?", "rained", "snowed, cooked", "<by=jun>It rained into my soup!", new(Place.Meadow), isFull =>
            [
                Friend("jun", -480, isFull ? Pose.Shrug : Pose.Eyes, 1.1f, -400).Feels(Feeling.Surprised),
                isFull ? Pic("🐸", 190, -55, 300) : null, Pic("soup", 200, -190, isFull ? 560 : 460), isFull ? Pic("🌧️", 380, 250, 300) : null,
                isFull ? AsOne(Pic("💦", -70, 0, 180), Pic("💦", 470, 0, 180)) : null,
            ]),
        new("A hot stove and a big spoon! What did Jun do?", "cooked", "danced, cleaned", "<by=jun>I cooked it again.", new(Place.Kitchen), isHot =>
            [Friend("jun", isHot ? 100 : -200, isHot ? Pose.Cook : Pose.Think, 1.15f, -400), isHot ? Friend("🐸", -560, Pose.Cheer, .9f, -400, wears: "cook's cap") : null]),
        new("The floor was green and wet. What did Jun do then?", "cleaned", "danced, cooked", "<by=jun>Then I cleaned the kitchen for an hour.", new(Place.Kitchen, Mood.Evening), isClean =>
            [
                isClean ? null : AsOne(new[] { (-560, 300), (-60, 420), (350, 240) }.Select(spot => Scenic.Oval(spot.Item1, -320, spot.Item2, 80, "#A6D05C", "#7DAA3A"))),
                Friend("jun", -60, isClean ? Pose.Sweep : Pose.Think, 1.15f, -400),
                isClean ? AsOne(Pic("✨", 260, 130, 260).Comes(.2f), Pic("✨", -480, -180, 260).Comes(.5f), Friend("🐸", 560, Pose.Clap, .85f, -400)) : null,
            ]));

    /// <summary>
    /// The first line names two days and so gets two halves, at -486 and 486. In the second, the
    /// flat rug leaves and the full one comes at the same 1.8; if the times differ, there are two
    /// rugs or none for a while. The last wraps each dancer with its splash, so the pair counts as
    /// one.
    /// </summary>
    public Node V6() => Song("jun",
        ("On Monday we painted, on Tuesday we cooked.",
            Page(Place.SchoolYard,
                Half(-486, "Monday", Page(Place.Garden, Friend("panda", 250, Pose.Paint, .95f), Friend("mei", -310, Pose.Wave, .8f, holds: "🖌️"))),
                Half(486, "Tuesday", Page(Place.Kitchen, Friend("dad", 10, Pose.Cook, .9f), Friend("jun", 330, Pose.Hold, .8f, holds: "🍜"))))),
        ("On Wednesday we cleaned, and then nobody looked.",
            View(Place.LivingRoom, 1.3f, 0, 60,
                Friend("mum", -640, Pose.Sweep, 1.1f, -430),
                Dust(250).Moves(0, -340, .4f, 1), Dust(360).Moves(60, -340, .8f, 1.2f),
                Rug(false).Leaves(1.8f), Rug(true).Comes(1.8f),
                Friend("fox", 640, Pose.Sweep, 1.25f, -430).Feels(Feeling.Shy))),
        ("On Thursday we visited you for a day.",
            View(Place.Street, Mood.Evening, 1.3f, 0, 60, FrontDoor(-560, -420).Mirrored(), Friend("grandma", -560, Pose.Cheer, 1.05f, -420),
                Friend("bear", -90, Pose.Hold, 1.1f, -430, "🎂"), Friend("rabbit", 290, Pose.Clap, 1.05f, -430), Friend("mei", 670, Pose.Hold, 1.05f, -430, "💐"))),
        ("On Friday it rained, and we danced all the way!",
            View(Place.Street, Mood.Night | Mood.Rain, 1.3f, 200, 60,
            [
                Scenic.Oval(0, -410, 1700, 150, "#A9D8F5", "#5C9CD6"),
                .. new[] { "jun", "fox", "panda", "mei" }.Select((who, i) => AsOne(Friend(who, -690 + i * 460, Pose.Dance, 1.15f, -430), Pic("💦", -560 + i * 460, -330, 190).Wobbles(9, .2f + i * .2f))),
            ])));

    /// <summary>
    /// Each half is 952 wide, so at 486 from the middle there are 20 left between them. Friends on
    /// the page are kept close to its centre, within 330 in V6, or the cut would take them.
    /// </summary>
    static Node Half(float x, string day, Node page) => AsOne(Photo(page, x, 0, 952, 1080), DayOf(day, x + 110));

    /// <summary>
    /// The same size, colour and lettering as the label that V5 lays on its pages, so a change of
    /// style belongs in both.
    /// </summary>
    static Node DayOf(string day, float x = 590) => Panel("day", x, 430, 400, 110, Color.Red, Text(day, 64, 0, 0, 390, color: Color.White, weight: 800));

    // Under a carpet there's room for a lot.
    static Node Rug(bool isFull) => AsOne(
        Cut(isFull ? "M -330 40 L -130 40 Q -80 -50 10 -50 Q 100 -50 150 40 L 330 40 L 390 130 L -390 130 Z" : "M -330 40 L 330 40 L 390 130 L -390 130 Z", 0, "#F0666B", "#B93743").At(20, -280),
        Stroke(isFull ? "M -340 85 L -140 85 Q -80 0 10 0 Q 100 0 160 85 L 340 85" : "M -340 85 L 340 85", 16, "#FFD166").At(20, -280),
        AsOne(SideBySide(20, 39).Select(x => Pill("fringe", 20 + x, -418, 14, 34, "#FFF1D0"))),
        isFull ? Pic("💨", 440, -350, 170) : null);

    /// <summary>
    /// Each line has its speaker with a mood, the words, and a picture. The opening page gives away
    /// the end: the hole is still there, with the flowery umbrella over it. Roofless gets 700
    /// again, the hole that V1 ended with, so Bear's story fits. Under is passed Flowery in place
    /// of its usual umbrella, first for Grandma and then for Bear, which shows that he took hers
    /// and not Zarir's.
    /// </summary>
    public Node V7() => TalkInPictures(
        Page(Place.Garden, Mood.Rain, Pic(Holey, 0, -130, 620), Pic(Flowery, 20, 240, 560), Friend("bear", -640, Pose.Dance, 1.1f), Pic("🦆", 600, -200, 330)),
        ("bear sad", "Good morning! One roof, please.", View(Place.Shop, 1.3f, 200, 60, Friend("grandma", -680, Pose.Stand, 1.05f, -400).Feels(Feeling.Worried), Scenic.Oval(-190, -375, 640, 90, "#A9DCF8", "#5FA8DC"), Friend("bear", -190, Pose.Hold, 1.25f, -380, OldRoof).Feels(Feeling.Sad),
            Pic("💧", -420, 110, 90), Pic("💧", 40, 60, 90), Friend("zarir", 640, Pose.Stand, 1.25f, -380).Feels(Feeling.Surprised), Table(560, -410, 660, 230),
            Group("photo", 360, -50, 250, 250, new Shape { Color = Color.White, Radius = 16, Shadow = 10 }, Flat("sky", 0, 0, 220, 220, "#BFE6FA", 10), Pic(Holey, 0, -5, 210)))),
        ("zarir surprised", "A roof? What did you do with the old one?", Page(Place.Garden, Pic(Holey, 470, -15, 860), Friend("zarir", -680, Pose.Think, 1.25f).Feels(Feeling.Surprised), Friend("bear", -240, Pose.Shrug, 1.05f).Feels(Feeling.Shy))),
        ("bear shy", "It rained on Sunday. Now there's a fish in my bed.",
            Roofless(700, "🌧️", Friend("bear", -620, Pose.Shrug, 1.25f), Rain(-320), Pic("🛏️", 230, -90, 900), Pic("🐟", 100, 30, 400).Wobbles(8, .3f).Wobbles(8, 1))),
        ("zarir proud", "I've got this one. It's half price!", View(Place.Shop, 1.4f, 100, 60, Friend("zarir", -60, Pose.Hold, 1.5f, -480, "☂️").Feels(Feeling.Proud))),
        ("grandma happy", "I painted this one myself last week.", View(Place.Shop, 1.5f, -100, 60, Under(Friend("grandma", -60, Pose.Shelter, 1.1f, -430), Flowery), Pic("🖌️", 500, -90, 300), Scenic.Oval(440, -165, 190, 60, "#FF8DBB", "#E8659B"), Pic("🪣", 440, -270, 330))),
        ("bear happy", "It's perfect! Now it can rain again.", Page(Place.Street, Mood.Rain, Under(Friend("bear", -60, Pose.Shelter), Flowery), Friend("grandma", 540, Pose.Clap, 1), Pic("🦆", -620, -200, 330).Hops())));
}
