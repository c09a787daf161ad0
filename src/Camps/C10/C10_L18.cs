/*
 * Builds a lesson about a funfair: its word list, its drawings and the scenes V1, V2, V7, V8 and
 * V9. Paint runs when the module loads and registers drawings under string names, and the scenes
 * fetch them by those names with Pic. Small static helpers make pins, lanes, lorries and lamps,
 * and stage helpers such as Fair and AtTheTent set them in a View. V7, V8 and V9 also fill a part
 * object with the data for their questions. Two rules hold throughout: a later piece covers an
 * earlier one, and positions count y upwards while path strings count it downwards.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.PuzzleScenes;

namespace Kestova.Camps;

/// <summary>Who will win the big teddy? Snail's ball rolls until the pins fall asleep.</summary>
public sealed partial class C10_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the funfair", "🎡");

    /// <summary>
    /// Nine entries, as many as Hosts has. A change to the length of one list needs the same change
    /// in the other.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Park,
        Place.Park,
        Place.Market,
        Place.Park,
        Place.Market,
        Place.Party,
        Place.Playground,
        Place.Hills,
        Place.Beach,
    ];

    /// <summary>
    /// The cast repeats: zarir and pip host three times each, jun twice and fox once. The names are
    /// the same lower-case keys that Friend and Spoken take in the scenes below.
    /// </summary>
    public override string[] Hosts => ["pip", "zarir", "jun", "jun", "zarir", "fox", "zarir", "pip", "pip"];

    /// <summary>
    /// Each row joins the word that is taught to the name of its picture, and the two are not
    /// always spelled alike: "roller coaster" is drawn by "car on its rails". Paint registers a
    /// drawing for each look here but Floss, which is only referred to by its name.
    /// </summary>
    public override Word[] Words =>
    [
        new("funfair", Gate),
        new("roller coaster", Coaster),
        new("bowling", Bowling),
        new("target", Target),
        new("hit", Hit),
        new("points", Points),
        new("prize", Prize),
        new("candy floss", Floss),
    ];

    /// <summary>
    /// The second phrase comes back as Fox's line in V1 and as the right choice in V9, so its words
    /// should stay alike in all three places.
    /// </summary>
    public override Phrase[] Phrases => [("Will you win the big teddy?", "🧸"), ("I'll try again.", "doing/mei/Throw/⚽"), "How many points have I got?"];

    public override Phrase[] Tale => ["Everybody wants the big teddy.", "Snail's ball rolls so slowly that the pins fall asleep, and fall over."];

    /// <summary>
    /// These strings are the keys that Paint registers and Pic asks for. They must stay const,
    /// because Packed and Waits use some of them as switch patterns. Gate, Hit, Points and Prize
    /// serve twice, as a picture's name and as an answer in V9. For candy floss, the coaster,
    /// bowling and the target the answer is another string, such as "candy floss" against
    /// "candy-floss".
    /// </summary>
    const string Gate = "funfair",
    Hit = "hit",
    Points = "points",
    Prize = "prize",
    Floss = "candy-floss",
    CreamPie = "cream pie",
    Ghost = "ghost house",
    Ticket = "gold ticket",
    Fan = "six tickets",
    TenPoints = "ten points",
    SweetBall = "ball in candy floss",
    BareStick = "bare stick",
    ScaredGhost = "scared ghost",
    Fluff = "pink fluff",
    ShutEye = "shut eye",
    OpenHat = "open hat",
    HatFront = "front of the hat",
    Coaster = "car on its rails",
    Bowling = "bowling lane",
    Target = "target with rings";

    /// <summary>
    /// Static fields are set in the order in which they stand, and targets and ringColors further
    /// down both read TrueRed. If this line moved below them, they would take its value before it
    /// was set.
    /// </summary>
    static readonly Color TrueRed = "#DB1A24", Dark = "#2B2548";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so nothing here
    /// calls it. For that it must stay static, without parameters or a result, and reachable as
    /// internal or public. Each call hands over a name and a function that builds the nodes. A
    /// drawing that shows another one by name comes after it: Target before Hit, Ticket before Fan.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Fifteen cord points 42 apart span 588, just enough for the 580 between the two posts.
        // The x * x * .001 term lifts the ends, from 205 in the middle to about 289 at x = 290, so
        // the cord seems to sag. The ovals use the same curve 20 lower, so both formulas have to
        // change together.
        Sprite.Paint(Gate, () =>
        [
            Pic("🎡", 75, 5, 580),
            Pic("🎪", -130, -115, 350),
            .. new[] { -290f, 290 }.Select(x => Box(x, 5, 16, 590, 8, "#8B7AC0", "#5B4A8C")), Pic("🎶", -190, 120, 130),
            Cord("#5B4A8C", 9, SideBySide(15, 42).Select(x => new Vector2(x, 205 + x * x * .001f))),
            .. SideBySide(6, 105).Select((x, i) => Oval(x, 185 + x * x * .001f, 48, 54, Strong[i % 5])),
        ]);
        // Rails and Car both get Hill, the curve that gives a height for each x. With different
        // curves the car would leave its track.
        Sprite.Paint(Coaster, () => [Rails(Hill, -290, 15, 3), Car(Hill, 70, Pic(Doing("panda", Pose.Shout), 0, 300, 470)).Sized(.66f)]);
        // The pins get their own place and size here, because the defaults of Pins suit a wide
        // stage and not a small picture. The ball comes last and so lies in front of them.
        Sprite.Paint(Bowling, () => [NearLane, Pins(0, 30, .88f), Pic("🎱", 175, -185, 200)]);
        // A foreach makes a new name and color on each round, so each lambda keeps its own pair.
        // With variables shared by the rounds, a lambda that ran later would see only the last
        // colour. The white ring between two coloured ones leaves bands 75 wide: (580 - 430) / 2
        // and (430 - 280) / 2.
        foreach (var (name, color) in targets)
            Sprite.Paint(name, () =>
            [
                Pill("ring", 0, 0, 580, 580, color),
                Pill("ring", 0, 0, 430, 430, Color.White),
                Pill("ring", 0, 0, 280, 280, color),
                ]);
        // The rings must run from large to small, since each covers the middle of the one before.
        // The last one, 190 wide, has to be red: V2 says that the middle is red, and V9 asks for
        // the thing with a red middle.
        Sprite.Paint(Target, () => new (float Size, Color Color)[] { (580, Color.Blue), (440, Color.White), (310, "#FFD54A"), (190, TrueRed) }.Select(ring => Pill("ring", 0, 0, ring.Size, ring.Size, ring.Color)));
        // Three layers that shrink from 580 to 400 to 230, so that a rim of each stays in sight.
        Sprite.Paint(Hit, () => [Pic(Target, 0, 0, 580), Pic("💥", 0, 0, 400), Pic("🥎", 0, 0, 230)]);
        // The two arcs of radius 55 bite into the short sides between -55 and 55. With the sweep
        // flag at 0 they turn inwards, which gives the notches of a ticket; with 1 they would
        // bulge out.
        Sprite.Paint(Ticket, () =>
        [
            Cut("M -280 -170 L 280 -170 L 280 -55 A 55 55 0 0 0 280 55 L 280 170 L -280 170 L -280 55 A 55 55 0 0 0 -280 -55 Z", 0, "#FFD54A", "#F2A72E"),
            Pic("🎡", -70, 0, 280), Pic("⭐", 145, 0, 130),
        ]);
        // SelectMany gives two tickets for each of three columns, which makes the six of the name.
        // Columns are 200 apart and tickets 215 wide, so neighbours overlap a little.
        Sprite.Paint(Fan, () => SideBySide(3, 200).SelectMany(x => new[] { Pic(Ticket, x, 68, 215), Pic(Ticket, x, -68, 215) }));
        Sprite.Paint(TenPoints, () => [Flat("board", 0, 0, 560, 420, "#2F7D5C", 40), Text("10", 320, 0, 0, 520, color: Color.White, weight: 800)]);
        // The hat stands on its crown with the opening upwards. The dark oval is the hole, and it
        // lies on the full brim, so it has to come last.
        Sprite.Paint(OpenHat, () => [Crown, Oval(0, 190, 560, 140, "#6A6289", "#3D3757"), Oval(0, 194, 350, 74, "#1E1A30")]);
        // Only the near half of the brim, cut to fit OpenHat: radii 280 and 70 are half of its 560
        // by 140 oval, and 175 and 37 are half of the 350 by 74 hole. The path says -190 where the
        // oval says 190, because path data counts y downwards. Whatever is drawn between the two
        // pictures at the same place seems to sit in the hat.
        Sprite.Paint(HatFront, () => [Crown, Cut("M -280 -190 A 280 70 0 0 0 280 -190 L 175 -194 A 175 37 0 0 1 -175 -194 Z", 0, "#5A5378", "#3D3757")]);
        // Zip pairs each player with a height and stops at the shorter list, so a fourth player
        // would silently be left out without a fourth height. Snail's 10 and Mei's 9 agree with
        // what the story in V1 says.
        Sprite.Paint(Points, () =>
        [
            Flat("board", 0, 0, 560, 590, "#2F7D5C", 40),
            .. new (Sprite Who, string Has)[] { ("🐌", "10"), (Doing("mei", Pose.Cheer), "9"), ("🦊", "6") }.Zip([180f, 0, -180], (player, y) =>
                AsOne(Pic(player.Who, -140, y, 165), Text(player.Has, 160, 110, y, 320, color: Color.White, weight: 800))),
        ]);
        Sprite.Paint(Prize, () => [Pic(Dyed("🧸", "#A8683C"), 0, -10, 570), Pic("🎀", 0, -40, 210)]);
        // The calm Spook is made at full size and then shrunk to .42, so that it fits into the
        // cottage. The same figure serves ScaredGhost.
        Sprite.Paint(Ghost, () =>
        [
            Pic("scenery/open cottage", 0, 0, 590).Lit("#B79BF2"),
            Spook(scared: false).Sized(.42f).At(0, -165),
        ]);
        // This key has no constant: V8 repeats the literal "one pin" for its riddle, so the two
        // strings must stay equal. OnePin is 545 high at size 1, which makes about 490 here.
        Sprite.Paint("one pin", () => [OnePin(0, 0, .9f)]);
        Sprite.Paint(SweetBall, () => [Pic("🎱", 0, -60, 470), Pic(Floss, 20, 110, 400).Turned(125)]);
        // A lid to lay over an open eye: V8 puts it at size 90 on Fox's picture while he aims. The
        // control point at 120 bends the line down, as path data counts y downwards.
        Sprite.Paint(ShutEye, () => [Oval(0, 0, 430, 560, "#FF9B49", "#FFAC60"), Stroke("M -190 0 Q 0 120 190 0", 62, "#3A2740").At(0, -60)]);
        // The cream is piled from the back: five overlapping ovals on the rim, three more 75
        // higher, and the cherry last.
        Sprite.Paint(CreamPie, () =>
        [
            Cut("M -280 20 L 280 20 L 200 190 L -200 190 Z", 0, "#F0B565", "#C9853D"),
            .. SideBySide(5, 115).Select(x => Oval(x, 20, 170, 150, "#FFFDF6", "#F1DFC8")), .. SideBySide(3, 120).Select(x => Oval(x, 95, 170, 140, Color.White, "#F6E7D3")),
            Oval(0, 190, 110, 110, "#FF5C72", "#C22F45"),
        ]);
        // The mask cuts a window out of a larger candy floss. The window reaches from -260 to 260,
        // and the picture, 750 high and moved down by 110, from -485 to 265. So about 225 is lost
        // at the bottom and almost nothing at the top.
        Sprite.Paint(Fluff, () => [Group("fluff", 0, 0, 590, 520, new Mask { Radius = 230 }, Pic(Floss, 0, -110, 750))]);
        Sprite.Paint(BareStick, () => [Cut("M -42 -290 L 42 -290 L 14 290 L -14 290 Z", 0, "#FFD9EA", "#F08CB8")]);
        // With scared set, Spook raises its side ovals from -40 to 30 and changes its mouth from a
        // flat 130 by 60 to a tall 90 by 120. The drops of sweat are added here and are no part of
        // Spook.
        Sprite.Paint(ScaredGhost, () => [Spook(scared: true), Pic("💦", 215, 200, 150)]);
    }

    /// <summary>
    /// Paint goes through this list, so one more row is enough to register one more target with two
    /// coloured rings and a white one between.
    /// </summary>
    static readonly (string Name, Color Color)[] targets =
    [
        ("red target", TrueRed),
        ("blue target", Color.Blue),
        ("yellow target", Color.Yellow),
        ("green target", "#57C568"),
    ];

    /// <summary>Whoever lives in the ghost house.</summary>
    static Node Spook(bool scared) => AsOne(
    [
        Cut("M -210 250 L -210 -60 C -210 -340 210 -340 210 -60 L 210 250 Q 158 180 105 240 Q 52 300 0 240 Q -52 180 -105 240 Q -158 300 -210 250 Z", 0, Color.White, "#D9E4FF"),
        .. new[] { -200f, 200 }.Select(x => Oval(x, scared ? 30 : -40, 90, 130, Color.White, "#DDE7FF")),
        .. new[] { -125f, 125 }.Select(x => Oval(x, 15, 80, 50, "#FFC4DE")),
        .. new[] { -80f, 80 }.SelectMany(x => new[] { Oval(x, 100, 104, 130, Dark), Oval(x + 12, 122, 36, 42, Color.White) }),
        Oval(0, -40, scared ? 90 : 130, scared ? 120 : 60, "#7A1F33"),
    ]);

    /// <summary>
    /// Each read builds new nodes, so OpenHat and HatFront don't share any. The red band follows
    /// the sloping sides, which widen from 178 to 200 over a height of 400: 80 below the rim that
    /// gives 182, and 180 below it about 188. If the slope changes, the band's corners must change
    /// as well.
    /// </summary>
    static Node Crown => AsOne(
        Cut("M -178 -190 L -200 210 Q -195 270 -130 280 L 130 280 Q 195 270 200 210 L 178 -190 Z", 0, "#4F4870", "#2B2740"),
        Cut("M -182 -110 L -187 -10 L 187 -10 L 182 -110 Z", 0, "#F0525A", "#C23B45"));

    /// <summary>The prize on Snail's shell.</summary>
    static Node OnShell(float x, float size) => Pic(Prize, x + (x < 0 ? -38 : 38) * size, 100 * size, 250 * size);

    /// <summary>The end of an alley.</summary>
    static Node NearLane => AsOne(
        Box(0, 0, 596, 590, 60, "#FFC93C"), Box(0, 0, 540, 534, 36, "#2B2548", "#453B70"), Box(0, -170, 540, 196, 36, "#F3C78F", "#E8AF6C"));

    /// <summary>
    /// The pins are laid out round zero and then placed and scaled as one group, so a scene can
    /// move the whole set without touching the layout in Standing.
    /// </summary>
    static Node Pins(float x, float y = -140, float size = .75f) => Group("pins", x, y, 0, 0, Standing(10)).Sized(size);

    /// <summary>
    /// Angles round a quarter turn, so that each pin lies on its side but none quite like its
    /// neighbour. Fallen picks from them by a fixed rule and not by chance, so a scene looks the
    /// same each time.
    /// </summary>
    static readonly float[] tumbled = [84, 64, 108, 96, 120];

    /// <summary>They lie where they fell, so that each can be counted.</summary>
    static Node Fallen(int count, float x, float y, float size, bool asleep = false, int most = 4)
    {
        // Rounds up: 10 pins with at most 4 in a row give (10 + 3) / 4 = 3 rows. The count must be
        // at least 1, because 0 would give no rows and the next line divides by them.
        var rows = (count + most - 1) / most;
        // Rounds up again, to share the pins out evenly over the rows instead of filling each to
        // the limit. Five pins with most at 4 make two rows of 3 and 2, not 4 and 1.
        var wide = (count + rows - 1) / rows;
        // Reverse draws the highest row first, so that nearer rows lie in front. The last row
        // takes what is left: with 10 pins in rows of 4, row 2 gets 10 - 8 = 2. Odd rows are
        // shifted by 30, so that pins don't stand in straight columns. The index moves on by 2
        // along a row, so neighbours there get different angles; pin 2 of row 1 takes (4 + 3) % 5
        // = 2, which is 108.
        return Group("fallen", x, y, 0, 0, Enumerable.Range(0, rows).Reverse().SelectMany(row => SideBySide(Math.Min(wide, count - row * wide), 300).Select((along, i) => AsOne(
            Oval(0, -52, 290, 50, "#A9764699"),
            (asleep ? Asleep(0, 0, .5f, 0) : OnePin(0, 0, .5f)).Turned(tumbled[(i * 2 + row * 3) % tumbled.Length])).At(along + row % 2 * 30, row * 118)))).Sized(size);
    }

    /// <summary>The way that a ball takes.</summary>
    static Node Flight(Vector2 from, Vector2 over, Vector2 to) => AsOne(Enumerable.Range(0, 10).Select(i => i / 10f)
        .Select(t => Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t)).Select(dot => Oval(dot.X, dot.Y, 24, 24, "#5B4A8C")));

    /// <summary>A calendar's page.</summary>
    static Node Leaf(string day, float x, float y, float turned) => AsOne(
        Flat("leaf", 0, 0, 370, 270, Color.White, 20), Flat("band", 0, 100, 370, 70, Color.Red, 20), Text(day, 70, 0, -30, 360, color: Color.Ink, weight: 800)).At(x, y).Turned(turned);

    /// <summary>
    /// Pin and lids are built round zero and only then moved and turned, so they lean as one. Each
    /// lid is a short cord whose ends lie higher than its middle, 186 at the centre and about 205
    /// at 22 to the side, which reads as a shut eye. Every offset is multiplied by size, or the
    /// lids would slip off a small pin's face.
    /// </summary>
    static Node Asleep(float x, float y, float size, float leans) => AsOne(
        OnePin(0, 0, size),
        AsOne(new[] { -34, 34 }.Select(eye => Cord("#4A4560", 9 * size, SideBySide(5, 11).Select(along => new Vector2((eye + along) * size, (186 + along * along * .04f) * size)))))).At(x, y).Turned(leans);

    /// <summary>
    /// Fixes the lean at zero and so has the three numbers that the pin parameter of Standing asks
    /// for. Asleep itself, with a fourth, doesn't fit there.
    /// </summary>
    static Node Dozing(float x, float y, float size) => Asleep(x, y, size, 0);

    /// <summary>It sees the ball come.</summary>
    static Node Scared(float x, float y, float size) => AsOne(
    [
        OnePin(0, 0, size),
        .. new[] { -34, 34 }.SelectMany(eye => new[] { Oval(eye * size, 205 * size, 50 * size, 60 * size, "#C9E6FB"), Oval((eye - 6) * size, 203 * size, 28 * size, 36 * size, Dark) }),
        Oval(0, 146 * size, 42 * size, 38 * size, Dark),
    ]).At(x, y);

    /// <summary>
    /// At size 1 the pin reaches from -280 to 265, and its zero lies near the middle, not at the
    /// foot. All offsets grow with size, so the parts stay joined. The red band comes last to lie
    /// over the neck. Asleep and Scared put their eyes at about 186 to 205, on the head whose
    /// centre is at 190, so a change to the head concerns them too.
    /// </summary>
    static Node OnePin(float x, float y, float size) => Group("pin", x, y, 0, 0,
        Box(0, -110 * size, 220 * size, 340 * size, 105 * size, Color.White, "#CBD5E8"),
        Box(0, 90 * size, 100 * size, 160 * size, 40 * size, Color.White, "#E6ECF6"),
        Oval(0, 190 * size, 150 * size, 150 * size, Color.White, "#DCE4F2"),
        Box(0, 100 * size, 108 * size, 34 * size, 14 * size, "#FF6B78", TrueRed));

    // From the back row on, where they are smaller.
    static IEnumerable<Node> Standing(int count, Func<float, float, float, Node>? pin = null)
    {
        // Pins stand in a triangle: 4 rows hold 4 + 3 + 2 + 1 = 10, and 3 rows hold 6. Any other
        // count gives 2 rows, which is three pins whatever the number was.
        var rows = count switch { 10 => 4, 6 => 3, _ => 2 };
        // Row 0 is the single pin in front, and it comes out last, so that it covers those behind.
        // For ten pins the back row has four at y = 84 - 190 + 114 = 8 with size .435, and the
        // front one stands at -106 with size .54. The order matters to V8 as well: Take(9) there
        // leaves out just this front pin. Without a pin function OnePin is used.
        for (var row = rows - 1; row >= 0; row--)
            foreach (var x in SideBySide(row + 1, 172 - row * 10)) yield return (pin ?? OnePin)(x, 84 - rows * 47.5f + row * 38, .54f - row * .035f);
    }

    /// <summary>A polished lane on the grass, that reaches under all ten pins.</summary>
    static Node Lane(float x, float wide = 900) => AsOne(
        Cut(Board(x, wide, 452), 0, "#B97B45"), Cut(Board(x, wide, 430), 0, "#E8B678", "#F7D3A0"));

    /// <summary>
    /// A path for a board seen from its near end: the far edge has 84% of the width, so 900 in
    /// front becomes 756 behind. Path data counts y downwards, so 205 and front lie below the
    /// middle of the stage. Lane draws it twice, to 452 and to 430, and the darker strip of 22 that
    /// stays in sight looks like the thickness of the wood.
    /// </summary>
    static string Board(float x, float wide, float front) => $"M {x - wide * .42f} 205 L {x + wide * .42f} 205 L {x + wide / 2} {front} L {x - wide / 2} {front} Z";

    /// <summary>A ring that hangs round somebody's neck: half of it is behind.</summary>
    static Node Round(float x, float y, float wide, float high, Node who) => AsOne(
        Stroke($"M {-wide} 0 A {wide} {high} 0 0 1 {wide} 0", 26, "#C22F45").At(x, y),
        who,
        Stroke($"M {-wide} 0 A {wide} {high} 0 0 0 {wide} 0", 30, "#FF5C72", "#E5364F").At(x, y));

    /// <summary>The post and the foot of a target.</summary>
    static Node Stands(float x, float y) => AsOne(Plank(x, (y - 370) / 2, 60, y + 370), Plank(x, -370, 300, 44));

    /// <summary>Its bed is 165 above the ground.</summary>
    static Node Lorry(params IEnumerable<Node?> carries) => Truck("🐭", carries);

    /// <summary>
    /// The load comes before the body, so the side of the bed hides its lower edge. The bed's top
    /// is 118 + 94 / 2 = 165, the height that V9 gives to a Car riding on it. The bed spans -540 to
    /// 320, but the cab already begins at 265 and covers whatever reaches further. The driver is a
    /// parameter, so that the teddy can drive in Packed.
    /// </summary>
    static Node Truck(Sprite driver, params IEnumerable<Node?> carries) => AsOne(
    [
        Oval(0, 8, 1150, 60, "#2B254855"),
        .. carries,
        Box(-110, 118, 860, 94, 40, "#FFD54A", "#E0912A"), Box(-110, 144, 800, 18, 9, "#FFF0B0"),
        Box(430, 222, 330, 340, 100, "#62B6FF", "#2467BD"), Box(420, 366, 210, 20, 10, "#BFE2FF"),
        Box(455, 280, 220, 170, 50, "#F4FBFF", "#A9DAF8"), Pic(driver, 455, 276, 158),
        Oval(580, 140, 50, 70, "#FFF6C9", "#FFC93C"),
        .. new[] { -400f, -190, 410 }.SelectMany(x => new[] { Oval(x, 72, 156, 156, "#5F5A78", "#2B2740"), Oval(x, 72, 78, 78, "#F4F7FF", "#A9B4CC") }),
    ]);

    /// <summary>Coloured lamps on a cord.</summary>
    static Node[] Lamps()
    {
        // The cord hangs from points 640 apart: at x = -960, -320, 320 and 960 it is at 478, and
        // halfway between, as at 0, at 404. Adding 960 keeps the remainder from going negative.
        // Further left than -960 the sine would change its sign, and the cord would rise where it
        // should hang.
        static float Hangs(float x) => 478 - 74 * MathF.Sin(MathF.PI * ((x + 960) % 640) / 640);
        // The 49 points, 40 apart, span 1920, which is three whole swags. The lamps ask the same
        // Hangs and sit 22 lower, so they follow the cord when it changes. Five lamps fit into
        // each 640, and the five colours of Strong repeat in step with them.
        return
        [
            Cord("#5B4A8C", 7, SideBySide(49, 40).Select(x => new Vector2(x, Hangs(x)))),
            .. SideBySide(15, 128).Select((x, i) => Oval(x, Hangs(x) - 22, 44, 50, Strong[i % 5])),
        ];
    }

    /// <summary>Something large that stands behind everybody, in the haze.</summary>
    static Node Far(Sprite what, float x, float y, float size) => Pic(what, x, y, size).Floating().Lit("#FFFFFFB8");

    /// <summary>The funfair from its lawn: the wheel and the tent stand behind, and lamps hang above.</summary>
    static Node Fair(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, hour, 1.3f, [Far("🎡", 610, 160, 860), Far("🎪", -640, 50, 600), .. Lamps(), .. with]);

    /// <summary>The same right under the wheel.</summary>
    static Node UnderTheWheel(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, hour, 1.5f, [Far("🎡", -240, 390, 1400), .. with]);

    /// <summary>And before the tent.</summary>
    static Node AtTheTent(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, hour, 1.5f, [Far("🎪", 300, 220, 1080), .. with]);

    /// <summary>From inside a stall: whoever stands at its counter is near.</summary>
    static Node AtTheCounter(Mood hour, Color? roof, IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> on) => View(Place.Meadow, hour, 1.9f,
    [
        Far("🎡", 60, 160, 1300), .. behind,
        Counter, .. on,
        .. roof is { } colour ? Awning(0, 562, 1980, 15, colour) : [],
    ]);

    /// <summary>
    /// The top edge lies at -265. What comes before it in a scene's list stands behind the counter,
    /// and what comes after it lies on top. Each read builds a new node, so code that has to name
    /// the same counter again must keep it in a variable, as Choose does.
    /// </summary>
    static Node Counter => AsOne(Box(0, -450, 2000, 300, 0, "#E8B98A", "#A9704A"), Box(0, -300, 2000, 70, 20, "#FBDDB0", "#D9A56B"));

    /// <summary>The warm light of a lamp in the dark.</summary>
    static Node Lamplight(float x, float y, float size) => Glow(x, y, size).Lit("#FFB95E");

    /// <summary>
    /// Each page pairs the spoken lines with a stage. The pages for Monday and Tuesday repeat the
    /// same lane, pins and calendar post, so that only Snail and the ball seem to have moved; the
    /// ball starts 340 ahead of Snail on both. The numbers in the lines are drawn too: nine fallen
    /// pins and one that wobbles for "Nine. Nearly!", and ten that sleep for Snail's points. Change
    /// text and picture together.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "The funfair is here!")], Fair(Mood.Day,
                // Guests walk about behind the stalls.
                Pic("🚶🏻‍♀️", 860, -130, 330).Strolls(-860, new C10_L18_V1_Move(), 9), Friend("panda", -850, Pose.Hold, .62f, -270, Floss).Strolls(850, new C10_L18_V1_Move_1(), 12),
                Booth(-390, Color.Red, "🦆", .75f), Booth(390, Color.Blue, Floss, .75f), Friend("pip", 0, Pose.Cheer, 1.6f))),
        ([("fox surprised", "What a prize! Who will win the big teddy?")], AtTheCounter(Mood.Day, Color.Red, [Friend("fox", -380, Pose.Head, 1.9f, -845).Floating()], Pic(Prize, 400, 60, 880))),
        ([("zarir friendly", "Ten pins, ten points, and Teddy is yours! Who's first?")],
            UnderTheWheel(Mood.Day, Lane(460, 960), Pins(460, -70, 1.25f), Pic(Prize, -690, -110, 560), Friend("zarir", -220, Pose.Hold, 1.35f, holds: "🎱"))),
        ([("fox proud", "I'll hit them all!")],
            AtTheTent(Mood.Day, Lane(170, 800), Pins(170, -90, 1.05f), Friend("fox", -480, Pose.Hold, 1.4f, holds: "🎱"), Friend("jun", 770, Pose.Hold, 1.1f, holds: Floss))),
        ([("jun surprised", "Hey! My candy floss!")],
            UnderTheWheel(Mood.Day,
            [
                Friend("fox", -680, Pose.Throw, 1.3f, holds: "empty hands").FacingRight(),
                Flight(new(-270, 170), new(0, 700), new(560, 330)),
                .. new[] { 0, 22, -22 }.Select(up => Stroke($"M 60 {-400 + up} Q 420 {-400 + up * 2} 700 {-260 + up}", 13, "#FF8FC4")),
                Pic(BareStick, 62, 330, 230), Friend("jun", 230, Pose.PointUp, 1.1f).Feels(Feeling.Surprised),
                Pic(SweetBall, 740, 240, 360),
            ])),
        ([("bear worried", "Oops! Too strong!")],
            View(Place.Meadow, Mood.Day, 1.3f,
                Rails(Low, Lawn),
                Car(Low, 490, Rider("panda", Pose.Head, 170).Feels(Feeling.Surprised), Pic("🎱", -160, 620, 260).Moves(-160, 300, .1f, .5f)),
                Friend("bear", -560, Pose.Throw, 1.45f, holds: "empty hands").FacingRight(),
                Flight(new(-130, 180), new(130, 620), new(330, 400)))),
        ([("mei worried", "How many points have I got?"), ("zarir", "Nine. Nearly!")],
            AtTheTent(Mood.Day, Lane(20, 1260), Pic("🎱", 210, -70, 220), Fallen(9, -80, -345, .95f, most: 3), OnePin(450, -215, .52f).Wobbles(6, .4f),
                Friend("mei", -700, Pose.Point, 1.15f), Friend("zarir", 730, Pose.Promise, 1.05f))),
        ([("fox yummy", "I'll try again! My ball tastes good now.")],
            View(Place.Meadow, Mood.Day, 2.2f, Friend("fox", -260, Pose.Hold, 1.55f, holds: "empty hands").Feels(Feeling.Hungry), Pic(SweetBall, -250, -80, 470), Friend("jun", 520, Pose.Shrug, 1.3f).Feels(Feeling.Surprised))),
        ([("snail shy", "May I push one, too?")],
            UnderTheWheel(Mood.Day, Lane(330, 1340), Calendar(330, "Monday"), Friend("fox", -700, Pose.Laugh, 1.25f), Pins(660, -130, .92f), Friend("snail", -270, size: 1.25f), Pic("🎱", 70, -222, 330).Moves(100, -222, 1, 5).Turns(-12, 1, 5))),
        ([("pip tired", "It's still rolling. Is it Tuesday?")],
            UnderTheWheel(Mood.Evening, Lane(330, 1340), Calendar(330, "Tuesday"), Leaf("Monday", 690, 290, -24).Moves(760, 190, 0, 3), Friend("pip", -690, Pose.SitOnTheGround, 1.5f),
                Pins(660, -130, .92f), Oval(-320, -372, 440, 34, "#E4F7F090"), Friend("snail", -110, size: 1.25f), Pic("🎱", 230, -222, 330).Moves(260, -222, 0, 5).Turns(-12, 0, 5))),
        ([("owl", "Shh! The pins are falling asleep!")],
            AtTheTent(Mood.Night,
            [
                Lamplight(230, -60, 1500),
                Lane(230, 1420),
                .. SideBySide(5, 215).Select((x, i) => Asleep(270 + x, -30, .72f, i % 2 == 0 ? -9 : 9)),
                .. SideBySide(5, 225).Select((x, i) => Asleep(170 + x, -150, .86f, i % 2 == 0 ? 9 : -9)),
                Pic("💤", 760, 330, 230),
                Friend("owl", -690, Pose.Hush, 1.4f),
            ])),
        ([("zarir happy", "Ten pins! Ten points for Snail!")],
            View(Place.Meadow, Mood.Night, 1.5f, Lamplight(60, -60, 1500), Lane(180, 1260), Fallen(10, 205, -345, .72f, asleep: true), Pic("🎱", -355, -215, 330).Turns(-30, 0, 2),
                Friend("zarir", 800, Pose.Hold, 1.1f, holds: TenPoints), Friend("snail", -730, size: 1.6f))),
        ([("snail proud", "Thank you! Now I've got a teddy on my house.")],
            UnderTheWheel(Mood.Night, Lamplight(60, -60, 1500), Friend("snail", 60, size: 1.9f), OnShell(60, 1.9f), Friend("pip", -640, Pose.Clap, 1.35f))));

    /// <summary>
    /// The post ends at 210 and the page hangs at 215, drawn after it, so the page hides the top of
    /// the post.
    /// </summary>
    static Node Calendar(float x, string day) => AsOne(Plank(x, -70, 40, 560), Leaf(day, x, 215, 0).Sized(1.1f));

    /// <summary>
    /// The three lists belong together by position: the third entry of each is bowling, for
    /// example. All have six entries, so a word is added or moved in all three at once.
    /// </summary>
    public Node V2()
    {
        // Gate and Prize are written out as rows because one string is both the word and the
        // picture's name. The others go through Taught with the word alone, since their pictures
        // have other names.
        var scene = TellAndAsk(
        [
            new(Gate, Gate, "The funfair comes to town once a year.", "It's loud, it's bright, and it leaves on Sunday."),
            Taught("roller coaster", "The roller coaster goes up slowly and down … aaah!", "Hold on to your hat! What are we on?"),
            Taught("bowling", "In bowling you roll a ball at ten pins.", "One heavy ball, ten pins, and a very fast mouse!"),
            Taught("target", "The middle of the target is red.", "Throw here! It's round and has rings."),
            new(Prize, Prize, "The best player takes the prize home.", "You can't buy it. You must win it."),
            Taught("candy floss", "Candy floss is sugar that wants to be a cloud.", "It's pink, and it sticks to your nose."),
        ],
        [
            Page(Place.Street,
                Lorry(Pic("🎡", -300, 430, 600), Pic("🎪", 110, 335, 390)).Sized(.72f).At(-210, -315).Moves(-90, -315, 0, 1.4f)),
            View(Place.Meadow, Mood.Day, 1.3f,
                Rails(Hump), Drives(Hump, -280, -250, 3, Along(0)).Sized(.56f),
                Drives(Hump, 150, 230, 2, Rider("panda", Pose.Shout, -160), Rider("jun", Pose.Cheer, 160)).Sized(.7f)),
            Page(Place.Room,
                Alley([250]), Friend("jun", -330, Pose.Push, .95f).AtIt().FacingRight().Feels(Feeling.Happy),
                Pins(250, -130, .66f),
                Pic("🎱", -90, -320, 190).Moves(250, -310, .3f, 1).Turns(-200, .3f, 1)).Bare(),
            View(Place.Meadow, Mood.Day, 1.3f,
                Friend("mei", -280, Pose.Point, .95f),
                Stands(170, -20),
                Big(Target, 170, -20, 470)),
            Page(Place.Garden,
                Box(330, 120, 860, 960, 10, "#FFE9C9", "#F2C795"), Box(330, -350, 880, 50, 10, "#B9A3B8", "#8D7E9E"), Near("open door", 150, -90, 540), Near("window", 500, 110, 300), Friend("rabbit", -260, Pose.Push, .82f, wears: "👑").AtIt().FacingRight(), Pic(Prize, 60, -140, 560)),
            Page(Place.Hills,
                Pic(Fluff, 150, 80, 330).Moves(180, 90, 0, 3), Pic(Fluff, -40, -90, 130).Moves(20, -40, 0, 3),
                Friend("pip", -200, Pose.Hold, .95f, holds: Floss).Feels(Feeling.Surprised)),
        ],
        [
            // One more round.
            View(Place.Meadow, Mood.Night, 1.3f, Pic("firework #FF8FB8", -130, 330, 380).Comes(.4f), Lamplight(60, -60, 1500), Calendar(-735, "Sunday"),
                Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 110, 335, 390)).Sized(.9f).At(370, -370), Friend("pip", -400, Pose.Wave, 1.25f)),
            View(Place.Hills, Mood.Day, 1.3f, FromTheFront("bear", "rabbit"), Pic("🎩", -330, 330, 230).Turned(25).Moves(-480, 370, .3f, 1)),
            View(Place.Circus, Mood.Day, 1.3f, Lane(330, 1200), Pins(450, -100, 1.1f), Friend("mouse", -30, Pose.Run, 1.15f, -390).FacingRight().Feels(Feeling.Scared), Pic("🎱", -530, -190, 400).Moves(-420, -190, .2f, 1.4f).Turns(-90, .2f, 1.4f)),
            AtTheTent(Mood.Evening, Friend("fox", 330, Pose.Beckon, 1.25f, -300), Stands(330, -170), Pic(Target, 330, -170, 470), Friend("bear", -560, Pose.Throw, 1.35f, holds: "empty hands").FacingRight(), Pic(CreamPie, -130, 260, 300).Moves(50, -40, .2f, 1.2f)),
            View(Place.Market, Mood.Evening, 1.3f, Friend("fox", -520, Pose.Hold, 1.3f, holds: "💰").Feels(Feeling.Sad), Pic(Prize, 0, -50, 660), Friend("zarir", 460, Pose.Refuse, 1.15f)),
            AtTheCounter(Mood.Evening, Color.Purple, [Friend("bear", -200, Pose.Shrug, 1.9f, -830).Floating().Feels(Feeling.Surprised).Behind(Pic(Fluff, 0, 0, 0), .17f, .36f)], Pic(BareStick, 480, -250, 300).Turned(83)),
        ]);
        // The bird belongs to the whole scene and not to one word, so it is added once TellAndAsk
        // has put the pages together. Lowered is set on what Add returns.
        scene.Add(Pic("🐦", 760, 470, 90).Strolls(-380, new C10_L18_V2_Move(), 7)).Lowered = true;
        return scene;
    }

    /// <summary>
    /// One row holds all that belongs to a sum, so that speech, pictures and answer can't drift
    /// apart by position. The pictures must show the same numbers as the line: four ducks in the
    /// bath and one on Bear's head for "5", or stars in rows of 4 + 4 and 3 + 2 for 8 and 5, which
    /// make "13". Whoever changes a sum has to change its line, both stages and the hint.
    /// </summary>
    public Node V7()
    {
        // Each sum is seen somewhere else, and large.
        (string Who, string Line, Node Seen, string Sum, string Right, string Wrong, Node Won)[] asked =
        [
            ("pip", "Four balls in this cake, and three in that one. How many balls?",
                View(Place.Party, Mood.Day, 1.3f, Friend("pip", -690, Pose.Throw, 1.5f, -490, holds: "empty hands").FacingRight(), Counter, Cake(55, 4), Cake(655, 3)),
                "7", "Seven! And look who's in the cake!", "Count the balls with me!",
                View(Place.Party, Mood.Day, 1.6f, Friend("pip", -590, Pose.Laugh, 1.6f, -500), Counter, Pic("🎂", 230, 100, 900).Floating(), Oval(230, -60, 400, 350, "#5A3324", "#331B14"), Pic("🐭", 230, -50, 400).Comes(.2f))),
            ("bear", "How many ducks? I caught four, and one caught me!",
                View(Place.Bathroom, Mood.Day, 1.3f, Near("long bath", 90, -270, 1650), Friend("bear", 420, Pose.Shrug, 1.1f, -380).Feels(Feeling.Surprised), Pic("🦆", 420, 350, 270),
                    AsOne(new[] { -560f, -260, 50, 760 }.Select((x, i) => Pic("🦆", x, -10, 340).Bobs(0, 16, .2f * i))), Near("long bath front", 90, -270, 1650)),
                "5", "Five! And where can I wash?", "Don't forget the one on my head!",
                View(Place.Bathroom, Mood.Day, 1.3f, Friend("bear", -650, Pose.Shrug, 1.4f).Feels(Feeling.Sad), Near("long bath", 260, -270, 1300),
                    AsOne(SideBySide(2, 420).Select(x => Pic("🦆", 280 + x, 130, 380))), AsOne(SideBySide(3, 370).Select(x => Pic("🦆", 270 + x, -40, 400))), Near("long bath front", 260, -270, 1300))),
            ("rabbit", "Three rings on this ear, and three on that one. How many rings?",
                View(Place.Theatre, Mood.Day, 1.3f, Friend("mei", -640, Pose.Throw, 1.4f, holds: "empty hands").FacingRight(), Earrings(400)),
                "6", "<by=mei>Six! You've got new earrings!", "First one ear, and then the other.",
                View(Place.Bedroom, Mood.Day, 1.5f, Oval(0, 0, 1250, 1250, "#FFE27A", "#E0912A"), Oval(0, 0, 1150, 1150, "#F4FBFF", "#BFE2F8"), Earrings(0))),
            ("snail", "Five pins are sleeping here, and three over there. How many pins?",
                View(Place.Bedroom, Mood.Night, 1.3f, Lamplight(200, 60, 1500), Friend("snail", -750, size: 1.2f), Bed(-90, 5, -90, "#62B6FF"), Bed(635, 3, -90, "#FF8FA3")),
                "8", "Eight! And where do I sleep?", "Five, and then three more.",
                View(Place.Bedroom, Mood.Night, 1.3f, Lamplight(0, 60, 1700), Bed(0, 8, 120, "#A98BE8"), Friend("snail", 0, size: 1.5f, y: -410).Feels(Feeling.Tired))),
            ("pip", "I've got 7, and Rabbit has got 6. How many points?",
                View(Place.Hills, Mood.Evening, 1.9f, [.. Lamps(), Friend("pip", -720, Pose.Stand, 1.5f, -610).Floating(), Friend("rabbit", 280, Pose.Stand, 1.4f, -620).Floating(), Counter,
                    AsOne(SideBySide(4, 135).Select(x => Pic("🥎", x - 215, -205, 150))), AsOne(SideBySide(3, 135).Select(x => Pic("🥎", x - 215, -92, 150))), Text("7", 220, -215, 110, 300, color: Color.White, weight: 800),
                    Hung([.. Enumerable.Range(0, 6).Select(i => (ringColors[i % 3], -225f + i * 48))], Box(0, -70, 100, 400, 50, "#B79BF2", "#6A4DB0")).At(700, 0), Text("6", 220, 700, 245, 300, color: Color.White, weight: 800)]),
                "13", "Thirteen! We can share a big lollipop.", "Begin with seven, and count on!",
                View(Place.Market, Mood.Evening, 1.9f, [.. Lamps(), Friend("pip", -480, Pose.Stand, 1.9f, -690).Floating().Feels(Feeling.Yummy).Looks(8), Friend("rabbit", 500, Pose.Stand, 1.6f, -660).Floating().Feels(Feeling.Yummy).Looks(-8), Counter, Pic("🍭", 20, 20, 720).Floating().Turned(-38)])),
            ("bear", "Snail has got 8, and I've got 5. How many points?",
                View(Place.Castle, Mood.Evening, 1.3f, Friend("snail", -430, size: 1.6f, y: -120).Floating(), Friend("bear", 500, Pose.Wave, 1.4f, -490), Wall(-60), Stars(-430, 4, 4, TrueRed), Stars(500, 3, 2, "#3D8BFF")),
                "13", "Thirteen! I sat down, and Snail is flying!", "Begin with eight, and count on!",
                View(Place.Playground, Mood.Evening, 1.3f, Oval(0, -330, 330, 250, "#B79BF2", "#6A4DB0"), Box(0, -200, 1420, 64, 32, "#FF8F98", TrueRed).Turned(-14),
                    Friend("bear", 500, Pose.SitOnTheGround, 1.25f, -330).Feels(Feeling.Surprised), Pic("💨", -560, 60, 230).Turned(90), Friend("snail", -540, size: 1.35f, y: 130).Feels(Feeling.Happy).Bobs(0, 40, .1f))),
        ];
        // All five lists are made from asked in its order, so one index means the same sum in each
        // of them. Only the first question's stage is left as it is; the other stages and all the
        // winning ones go through Later. A question and its replies are spoken with the same Who.
        var part = new C10_L18_V7
        {
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, a.Who),
                _answer = a.Sum,
                _wrongDescription = a.Wrong,
                _wrongAudio = Spoken(a.Wrong, a.Who),
            })],
            ansText = [.. asked.Select(a => a.Right)],
            ansAudio = [.. asked.Select(a => Spoken(a.Right, a.Who))],
            obj = [.. asked.Select((a, i) => i == 0 ? a.Seen : Later(a.Seen))],
            won = [.. asked.Select(a => Later(a.Won))],
        };
        // Each winning page gets a Confetti of its own, added last so that it falls in front of
        // everybody.
        foreach (var page in part.won) page.Add(new Confetti());
        // The board hands back two of its own parts, the field and the send button, which the next
        // lines join to the part before the scene is put together.
        var board = TypingBoard(out var field, out var send, 420, 3);
        // The answers are kept as digits, such as "13", so nothing else needs typing. A sum below
        // zero or an answer in words could not be entered.
        field.DigitsOnly = true;
        // There are two ways to send an answer, the Enter key here and the button below, and each
        // has its own method in the part.
        field.Submitted.Add(part.OnEnter);
        // The send node has to carry a Button. The exclamation mark only quiets the compiler, so
        // without one this would fail while the scene is being built.
        send.Get<Button>()!.Clicked.Add(part.BtnSubmitClicked);
        part.value = field;
        // The winning pages come after the board and so cover it, while the questions' stages lie
        // behind it and leave it free for typing.
        return On(Place.Meadow, Scene(part, [.. part.obj, board, .. part.won]));
    }

    /// <summary>A cake with balls in it.</summary>
    static Node Cake(float x, int balls) => AsOne(
    [
        Pic("🎂", x, 15, 670).Floating(),
        .. new Vector2[] { new(-120, -20), new(120, -20), new(balls == 3 ? 0 : -120, -170), new(120, -170) }.Take(balls)
            .Select((at, i) => Pic("🥎", -400, 180, 160).Appears(i * .25f).Moves(x + at.X, at.Y, i * .25f, .4f)),
    ]);

    /// <summary>
    /// Earrings hangs one ring of each colour on each ear, so three colours make the six rings that
    /// V7 gives as the answer. A fourth colour would show eight. Pip's and Rabbit's game only
    /// cycles through the colours, with i % 3, which also counts on three.
    /// </summary>
    static readonly Color[] ringColors = [TrueRed, "#FFC93C", "#3D8BFF"];

    /// <summary>Rabbit from near, with three rings on each ear.</summary>
    static Node Earrings(float x)
    {
        // Two ears with three rings each, at heights 180, 255 and 330. ToList works them out once,
        // as the list is walked twice below and both halves of a ring must agree.
        var rings = new[] { -170f, 95 }.SelectMany(ear => ringColors.Select((color, i) => (X: x + ear, Y: 180 + i * 75f, Color: color))).ToList();
        // The far halves come first, then the rabbit, then the near halves, so each ear seems to
        // go through its rings. The sweep flag picks the half: 1 takes the upper arc, which is
        // behind, and 0 the lower one in front. The far half is darker to add depth.
        return AsOne(
        [
            .. rings.Select(ring => Stroke("M -78 0 A 78 24 0 0 1 78 0", 22, ring.Color.Darker(.2f)).At(ring.X, ring.Y)),
            Pic(Doing("rabbit", Pose.Stand), x, -290, 1500),
            .. rings.Select(ring => Stroke("M -78 0 A 78 24 0 0 0 78 0", 28, ring.Color.Lighter(.1f), ring.Color.Darker(.1f)).At(ring.X, ring.Y)),
        ]);
    }

    /// <summary>Pins in a bed, up to their chins.</summary>
    static Node Bed(float x, int pins, float blanket, Color color)
    {
        // Each pin gets 148 and the bed 40 to spare, so five pins need 780 and three need 484. V7
        // relies on this: with their frames, 70 wider, its two beds end at 335 and begin at 358,
        // so only 23 lies between them.
        var wide = pins * 148 + 40f;
        // Frame and pillow come first, then the pins, then the blanket over their bodies. The
        // blanket always reaches from -430 up to the height given, which must therefore be above
        // -430: at -90 its centre is -260 and its height 340. The pins' heads end about 182 above
        // that edge. They lean by -4 and 4 in turn.
        return AsOne(
        [
            Box(x, blanket - 60, wide + 70, 560, 110, "#D9A36E", "#8F5E3C"), Box(x, blanket + 80, wide, 210, 90, "#FFD977", "#E8AE45"),
            .. SideBySide(pins, 148).Select((side, i) => Asleep(x + side, blanket - 30, .8f, i % 2 * 8 - 4)),
            Box(x, (blanket - 430) / 2, wide + 40, blanket + 430, 60, color.Lighter(.1f), color.Darker(.2f)), Box(x, blanket - 20, wide + 60, 64, 32, Color.White, "#D9E4FF"),
            .. SideBySide(pins, 148).Select((side, i) => Pic("⭐", x + side, blanket - 130 - i % 2 * 90, 70)),
        ]);
    }

    /// <summary>Points on a banner that hangs on a wall.</summary>
    static Node Stars(float x, int above, int below, Color color) => AsOne(
        Box(x, -235, 690, 330, 50, color.Lighter(.1f), color.Darker(.15f)), Plank(x, -72, 740, 30),
        AsOne(SideBySide(above, 160).Select(side => Pic("⭐", x + side, -160, 150))), AsOne(SideBySide(below, 160).Select(side => Pic("⭐", x + side, -310, 150))));

    /// <summary>A castle's wall from near, up to that height.</summary>
    static Node Wall(float top) => AsOne(
    [
        Flat("wall", 0, (top - 600) / 2, 2000, top + 600, "#A58A6C", 0),
        .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(11, 204).Select(x => Box(x + row % 2 * 102, top - 62 - row * 98, 196, 90, 30, "#EAD8BC", "#C4A888"))),
        Box(0, top + 4, 2000, 56, 24, "#F8ECD6", "#D2B994"),
    ]);

    /// <summary>Rings round somebody or something, each half behind it.</summary>
    static Node Hung(IReadOnlyList<(Color Color, float Y)> rings, Node who) => AsOne(
    [
        .. rings.Select(ring => Stroke("M -180 0 A 180 44 0 0 1 180 0", 30, ring.Color.Darker(.2f)).At(0, ring.Y)),
        who,
        .. rings.Select(ring => Stroke("M -180 0 A 180 44 0 0 0 180 0", 36, ring.Color).At(0, ring.Y)),
    ]);

    /// <summary>Water before whoever swims there.</summary>
    static Node Ripple(float x, float y) => Oval(x, y, 290, 84, "#93DAF9", "#5FC3F6");

    /// <summary>
    /// Replies runs in the order of the eight riddles, from win to ring, and each reply opens with
    /// its word, so move them together. UntilSpelled takes the stage before the answer as its first
    /// argument and all the rest as the stage after it, which is why the first one is wrapped in
    /// AsOne. Pieces outside it stay throughout, such as the counter that hides Mei's feet and the
    /// front of the bath.
    /// </summary>
    public Node V8() => PuzzleScenes.Of(
        new C10_L18_V8
        {
            Replies =
            [
                "Win! Now Bear can't see his feet.", "Hit! Hello, Mouse!", "Aim! And open your eye again, Fox.", "Pin! Its friends are falling, too.",
                "Fun! Once more, please!", "Run! The bee only wants to play.", "Toy! But that one is Mouse.", "Ring! Now the duck is beautiful.",
            ],
        },
        Place.Hills, "Touch a picture, and bring me its letters!",
        View(Place.Meadow, Mood.Day, 1.3f, Pic("🎡", 60, 40, 780), Friend("pip", -310, Pose.Point, 1.3f)),
        AtTheTent(Mood.Evening,
            Friend("bear", -640, Pose.Eat, 1.35f, holds: Floss),
            Friend("snail", 60, size: 1.6f), Pic(Floss, 125, 115, 320),
            Friend("pip", 660, Pose.Eat, 1.45f, holds: Floss)),
        new("win", "🏆", "You're first, and you get the prize. You …!", Page(Place.Circus, UntilSpelled(
            AsOne(Pic("🏁", 400, 240, 230), Friend("fox", -360, Pose.Run, 1).FacingRight(), Friend("bear", 60, Pose.Run, 1.15f).FacingRight(),
                Stroke("M -120 -70 C -125 0 -110 45 -75 65 C -20 125 130 130 200 60 C 280 -20 340 60 450 -30", 36, "#FF5C72", TrueRed)),
            Friend("bear", 0, Pose.Cheer, 1.25f), Pic("🏆", 0, -150, 540), new Confetti()))),
        new("hit", Hit, "The ball touches the target. It's a …", Page(Place.Market, UntilSpelled(
            AsOne(Friend("mei", -275, Pose.Throw, 1.35f, -470, holds: "empty hands").FacingRight(), Pic(Target, 240, 20, 520), Flight(new(-60, 100), new(40, 260), new(190, 60)), Pic("💥", 240, 20, 330), Pic("🥎", 240, 20, 190)),
            Friend("mei", -275, Pose.Cheer, 1.35f, -470), Pic(Target, 240, 20, 520), Oval(240, 20, 270, 270, "#3A2740", "#1E1426"), Pic("🐭", 240, 25, 250).Comes(.2f), Pic("🥎", 240, 190, 150).Bobs(0, 70, .1f)),
            Box(0, -380, 1140, 300, 0, "#E8B98A", "#A9704A"), Box(0, -235, 1160, 56, 20, "#FBDDB0", "#D9A56B"))),
        new("aim", Doing("fox", Pose.Hold, "🥎"), "One eye shut! First you do this, then you throw.", Page(Place.Forest, Stands(370, 40), Pic(Target, 370, 40, 330), UntilSpelled(
            AsOne(Pic(Doing("fox", Pose.PointUp), -230, -50, 700), Pic(ShutEye, -261, 80, 90), Pic("🥎", -383, 228, 150), AsOne(SideBySide(6, 62).Select(x => Oval(x + 195, 40, 26, 26, "#5B4A8C")))),
            Pic("💥", 370, 40, 270), Pic("🥎", -100, 60, 170).Moves(370, 40, .1f, .4f), Friend("fox", -240, Pose.Cheer, 1.25f)))),
        new("pin", "one pin", "It's white, it stands with nine friends, and it falls.", Page(Place.Beach, Oval(190, -275, 720, 250, "#E8B98A", "#D99C5E"), UntilSpelled(
            AsOne(Group("friends", 220, -130, 0, 0, Standing(10).Take(9)).Sized(.86f), OnePin(-230, -20, 1.2f).Turned(-14).Wobbles(5, .1f)),
            Group("friends", 220, -130, 0, 0, Standing(10, Scared).Take(9)).Sized(.86f), Asleep(-110, -200, 1.1f, -64)))),
        new("fun", Doing("panda", Pose.Jump), "You laugh, and you don't want to go home. It's …", Page(Place.Garden, Mood.Night, Lamplight(0, 0, 1300),
            AsOne(new[] { -330, -110, 110, 330 }.Select(x => Cord("#4A4560", 24, new(x, -270), new(x, -385)))), Oval(0, -265, 960, 190, "#FF9E57", "#E07A33"), Oval(0, -258, 840, 140, "#6A648C", "#2B2548"), UntilSpelled(
            AsOne(Friend("panda", -230, Pose.Stand, 1.05f, -260).Feels(Feeling.Laughs), Friend("fox", 230, Pose.Jump, .95f, -230).Feels(Feeling.Laughs)),
            Friend("panda", -240, Pose.Jump, .9f, -190), Friend("fox", 280, Pose.Cheer, .95f, -260), Friend("snail", 30, size: .65f, y: -40).Floating()))),
        new("run", Doing("rabbit", Pose.Run), "Walk, but faster!", Page(Place.Street, UntilSpelled(
            AsOne(Friend("snail", -330, size: 1.15f), Pic("💨", 0, -300, 190), Friend("rabbit", 250, Pose.Run, 1.2f).FacingRight()),
            Friend("rabbit", 220, Pose.Run, 1.2f).FacingRight().Feels(Feeling.Scared), Friend("🐝", -270, Pose.Fly, 1.1f, -60).Floating()))),
        new("toy", "🧸", "Teddy, car, ball: they live in the … box.", Page(Place.Bedroom, UntilSpelled(
            AsOne(Pic("⚽", 230, -30, 230), Pic(Prize, -200, 0, 460), Pic("🚗", 60, -50, 330)),
            Pic("⚽", 230, -30, 230), Pic(Prize, -200, 0, 460), Friend("mouse", 60, Pose.Cheer, .9f, -330)),
            Box(0, -250, 790, 280, 60, "#FFD977", "#CF8B2A"), Box(0, -118, 830, 44, 22, "#FFE9A8", "#E0A23C"), AsOne(SideBySide(3, 210).Select(x => Pic("⭐", x, -260, 130))))),
        new("ring", "⭕", "You can wear it, or throw it over a duck.", Page(Place.Bathroom, Near("long bath", 190, -260, 780), UntilSpelled(
            AsOne(Pic(Doing("pip", Pose.PointUp), -330, -20, 760).Mirrored(), Pic("💍", -176, 290, 170), Pic("🦆", 220, -30, 430), Flight(new(-100, 40), new(-30, 250), new(110, 270)), Pic("⭕", 190, 290, 230)),
            Friend("pip", -330, Pose.Clap, 1.25f), Round(142, -10, 100, 34, Pic("🦆", 220, -30, 430))), Near("long bath front", 190, -260, 780))));

    /// <summary>What happens when one more thing goes on the lorry: it sinks, it needs a wheel, it needs friends who push.</summary>
    static Node[] Packed(string answer) => answer switch
    {
        Gate => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 90, 335, 390)).Sized(1.2f).At(130, -300).Turned(11), Friend("pip", -770, Pose.Head, 1.25f).Feels(Feeling.Surprised)],
        "candy floss" => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390).Floating(), Pic(Floss, 80, 610, 230)).Sized(1.05f).At(-200, -370), Friend("bear", 250, Pose.SitOnTheGround, .8f, 30)],
        "target" => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390).Floating(), Pic(Floss, 80, 610, 230)).Sized(1.05f).At(300, -370), Pic(Target, -120, -270, 250), Pic("💥", -120, -270, 480).Leaves(.6f), Friend("mei", -640, Pose.Cheer, 1.4f)],
        "bowling" => [Lorry(Pic("🎡", -110, 430, 620).Floating(), AsOne(SideBySide(5, 150).Select(x => Asleep(x - 85, 400, .58f, 5))), AsOne(SideBySide(5, 150).Select(x => Asleep(x - 150, 320, .62f, -6))), Box(-120, 230, 800, 190, 70, "#8FC9FF", "#4A7FD1"), AsOne(SideBySide(5, 150).Select((x, i) => Pic("⭐", x - 120, 205 + i % 2 * 50, 70)))).Sized(1.08f).At(270, -370), Friend("owl", -650, Pose.Hush, 1.4f)],
        Prize => [Truck(Prize).Sized(2).At(-560, -370), Friend("mouse", -330, Pose.Shout, 1, -42)],
        "roller coaster" => [Lorry(Pic("🎡", -290, 430, 600).Floating(), Car(_ => 165, 30, Rider("panda", Pose.Cheer))).Sized(1.05f).At(300, -370), Friend("jun", -770, Pose.PointUp, 1.25f).Feels(Feeling.Surprised)],
        Points => [Lorry(Pic("🎡", -220, 430, 600).Floating(), Pic(TenPoints, 110, 270, 290)).Sized(1.05f).At(310, -370), Friend("bear", -540, Pose.Push, 1.25f).AtIt().FacingRight()],
        _ => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 80, 335, 390), Pic(Floss, 80, 610, 230), Pic(Prize, 430, 490, 270)).Sized(1.05f).At(-320, -370).Moves(-290, -370, 0, 4), Cord("#F7E3B5", 16, new(250, -250), new(560, -190)), Friend("snail", 680, size: 1.5f).FacingRight().Moves(710, -370, 0, 4)],
    };

    /// <summary>
    /// Ten questions follow two opening pages, and ten lamps count them, so a new question also
    /// needs a lamp in both calls of SideBySide(10, 108). Earlier goods are seen again on the lorry
    /// in later replies, so the order of the questions carries the story.
    /// </summary>
    public Node V9()
    {
        (string, Sprite) gate = (Gate, Gate), balloon = ("balloon", "🎈"), floss = ("candy floss", Floss), lemon = ("lemon", "🍋"), apple = ("apple", "🍏"), target = ("target", Target), points = (Points, Points), bowling = ("bowling", Bowling),
            prize = (Prize, Prize), ticket = ("ticket", Ticket), coaster = ("roller coaster", Coaster), horse = ("wooden horse", "🎠"), lolly = ("lollipop", "🍭");
        // These nodes are kept in variables because each is placed on a page and some are named
        // again by an Instead, which points at one particular node: a second Friend with the same
        // values would be another one. Player and winner look alike but are two nodes, as each
        // stands on its own page.
        Node missed = Friend("fox", -640, Pose.Stand, 1.35f).Feels(Feeling.Sad), astray = AsOne(Flight(new(-440, 40), new(-300, 160), new(-290, -230)), Pic("🥎", -285, -320, 150)), still = Gong(110), asks = Friend("mei", -600, Pose.Ask, 1.4f), hidden = Text("?", 270, 190, 60, 400, color: Color.White, weight: 800),
            thrower = Friend("mei", -690, Pose.Think, 1.35f), player = Friend("snail", -740, size: 1.6f), winner = Friend("snail", -740, size: 1.6f), stuck = Friend("bear", -690, Pose.Nose, 1.3f).Feels(Feeling.Surprised), hit = Friend("rabbit", -740, Pose.Throw, 1.05f, holds: "empty hands").FacingRight();
        // The six pictures fill two rows of three: i % 3 - 1 gives columns at -520, 0 and 520, and
        // the whole-number i / 3 gives rows at 230 and -190. So the fifth, with i = 4, is at 0,
        // -190. The grey cords use the same Hangs and the same shift of -70 as the bright lamps in
        // WithLamps.
        var part = new C10_L18_V9
        {
            // The day comes back in pictures.
            images = [.. new Sprite[] { Gate, Coaster, Bowling, Target, Prize, Floss }.Select((picture, i) => Later(Panel("photo", (i % 3 - 1) * 520, 230 - i / 3 * 420, 400, 370, Color.White, new PopUp(), Pic(picture, 0, 0, 320))))],
            // Each right answer lights a lamp on this cord.
            BtGroups = [.. Enumerable.Range(0, 9).Select(_ => Later(AsOne([Cord("#5B4A8C", 8, SideBySide(23, 50).Select(x => new Vector2(x - 70, Hangs(x) + 34))), .. SideBySide(10, 108).Select(x => Oval(x - 70, Hangs(x), 50, 58, "#D5D2E4", "#A5A1BF"))])))],
        };
        // The page holds the very nodes that the part has in its images, not copies, so what the
        // part does to one is seen on the page.
        var memory = Page(Place.Market, part.images);
        // Read this from the inside out: AskOnPages builds the questions, WithLamps hangs the
        // lamps on the result, and WithCounter adds the part and the last stage. The right answer
        // of a Reads must also stand among its choices, letter for letter. Reads takes no reply,
        // so it is put in through a with expression, which makes a changed copy.
        return WithCounter(WithLamps(By(part, () => AskOnPages(Place.Market, "pip",
            new("What a day! Do you remember everything?", "", memory),
            new("Now it all goes on the lorry. Help us!", "", UnderTheWheel(Mood.Evening, Lorry(Friend("snail", -130, size: 1.1f, y: 160).Floating()).Sized(1.25f).At(200, -370), Friend("zarir", -740, Pose.Beckon, 1.35f))),
            Choose("It comes once a year with lights and music.", Gate, "Oh no! The big wheel is too heavy!", null, [horse, prize, gate, target]),
            Choose("Bear's nose is pink and sticky. What did he eat?", "candy floss", "Sit at the front, Bear! Much better.", stuck, [floss, apple, lolly, lemon]),
            Choose("Which one has rings and a red middle?", "target", "Pop! Now the target is a wheel.", thrower, [prize, ticket, balloon, target]),
            Choose("The pins fell asleep before her ball came. What did Snail play?", "bowling", "Shh! The pins are still asleep.", player, [target, bowling, ticket, balloon]),
            Choose("It's soft and brown. What did Snail win?", Prize, "Teddy wants to drive. Help, says Mouse!", winner, [ticket, lolly, prize, balloon]),
            Choose("It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still in it!", null, [coaster, horse, floss, target]),
            Choose("Which board shows the points?", Points, "Ten points for pushing, Bear!", null, [("calendar", "calendar"), ticket, ("clock", "clock 7:30"), points]),
            Choose("Rabbit threw three balls. Which one was a hit?", Hit, "Snail is pulling it all. See you next year!", hit, [("over", "over"), (Hit, Hit), ("under", "under")]),
            Reads("Fox missed. What does he say?", "I'll try again.", ["I've won!", "What a hit!", "I'll try again.", "Ten points!"],
                View(Place.Meadow, Mood.Night, 1.3f, Lamplight(-100, 0, 1700), missed, still, astray),
                new Instead { of = missed }, new Instead { of = astray }, new Instead { of = still }, Friend("fox", -640, Pose.Ears, 1.35f), Gong(110), Pic("🥎", 110, -10, 140).Bobs(-60, 0, .2f), Pic("🎶", -330, 200, 190)) with
            { Reply = "Bonnng! That was the dinner gong." },
            Reads("Mei wants to know her score. What does she ask?", "How many points?", ["How many points?", "How old are you?", "How much is it?", "How are you?"],
                View(Place.Circus, Mood.Day, 1.3f, asks, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30), Pic("🥎", -120, 60, 230), hidden),
                new Instead { of = asks }, new Instead { of = hidden }, Friend("mei", -600, Pose.Cheer, 1.4f), Text("10", 270, 190, 60, 400, color: Color.Yellow, weight: 800).Comes(.2f)) with
            { Reply = "Ten out of ten!" }))), part,
            View(Place.Meadow, Mood.Night, 1.5f, Lamplight(-380, 0, 1500), Lorry(Pic("🎡", -300, 430, 600), Car(_ => 165, 70, Rider("panda", Pose.Wave)).Sized(.6f), Pic("soft light", 700, 130, 500)).Sized(.8f).At(400, -250).Moves(440, -250, 0, 5),
                Friend("snail", -380, size: 2.1f), Oval(-445, 0, 230, 230, "#FFE27A", "#FFC93C").Edged(16, "#7A4B2E"), Pic(Prize, -445, -8, 200)))
            .Ends("snail", "Good night, funfair! Teddy, this is my house.");

        // Everything is placed from x, so the gong that is struck, also at 110, hangs just where
        // the silent one was. The cords end at 170 while the disc's edge at 130 to the side is
        // near 192, and the disc is drawn later, so their ends are hidden.
        static Node Gong(float x) => AsOne(
            Plank(x - 300, -20, 44, 700), Plank(x + 300, -20, 44, 700), Plank(x, 320, 690, 50),
            Cord("#5B4A8C", 12, new(x - 130, 310), new(x - 130, 170)), Cord("#5B4A8C", 12, new(x + 130, 310), new(x + 130, 170)),
            Oval(x, -10, 480, 480, "#FFD54A", "#E09A1F").Edged(22, "#C47F17"), Oval(x, -10, 190, 190, "#FFE89A", "#F2B93A"));

        // Somebody asks for one of three things, or these fill the stage. Whatever was right goes on the lorry, and something happens to it.
        QuestionPage Choose(string line, string answer, string reply, Node? who, IReadOnlyList<(string Name, Sprite Look)> things)
        {
            // What can't stand on a counter stands on the lawn.
            var onLawn = answer is Gate or Hit or "roller coaster";
            // The height on which things stand: -370 is the lawn, and -275 is just under the
            // counter's top edge at -265, so nothing seems to hover.
            var foot = onLawn ? -370 : -275;
            // Centre, distance and size of the things. Fewer than four can be large; four have to
            // shrink and move right if somebody stands at the left, and otherwise they fill the
            // stage. In each case the distance is larger than the size, 452 to 450, 466 to 460 and
            // 348 to 345, so the places to touch don't overlap. Keep it so when changing them.
            var (middle, apart, size) = things.Count < 4 ? (262, 452, 450) : who is null ? (0, 466, 460) : (250, 348, 345);
            // Chooses by the picture's name, not by the word. "over", "under" and "calendar" only
            // pick a case here and are drawn by Thrown and Leaf; without their cases the last line
            // would look for pictures of those names. Most things have their centre half their
            // size above the foot. The ticket is much wider than high and the teddy doesn't fill
            // its square, so they get .27 and .4 to stand and not float.
            Node Waits(Sprite look, float x) => look.Name switch
            {
                Gate => Pic(look, x, -130, 490),
                "balloon" or "🎈" or "🍭" => Pic(look, x, foot + 175, 350),
                Hit => Thrown(x, new(x - 10, 90), 130),
                "over" => Thrown(x, new(x + 80, 370), 480),
                "under" => Thrown(x, new(x - 130, -310), -60),
                "calendar" => Leaf("Monday", x, -90, 0).Sized(1.35f),
                Ticket => Pic(look, x, size * .27f + foot, size),
                Prize => Pic(look, x, size * .4f + foot, size),
                _ => Pic(look, x, size / 2 + foot, size),
            };
            // Gives each thing its x and splits them by whether the name is the answer. A lookup
            // returns an empty group for a missing key, so asking for either side is possible even
            // when nothing fell into it.
            var there = things.Zip(SideBySide(things.Count, apart), (thing, x) => (thing.Name, thing.Look, X: x + middle)).ToLookup(thing => thing.Name == answer);
            // Made into an array at once, since the list is used twice below: to place the things
            // and to name them in an Instead. Left as a query it would build new nodes the second
            // time, and these would not be the ones on the stage.
            Node[] others = [.. there[false].Select(t => Spot(t.Name, t.X, size / 2 + foot, size, size, Waits(t.Look, t.X)))];
            // Single throws unless just one thing has the answer's name. So the answer must be
            // spelled like the name in the list: "candy floss", and not the picture's name in
            // Floss.
            var right = there[true].Single();
            // Kept in a variable because each read of Counter builds a new node, and the Instead
            // below must name the one on the stage. On the lawn it is null.
            var stall = onLawn ? null : Counter;
            // Meanwhile it grows dark.
            var isDark = answer is not (Gate or "candy floss" or "target");
            // The first three questions are set in the evening and those after them at night, so
            // moving a question could bring the daylight back. The right thing's Spot carries what
            // follows a right touch: an Instead for each other thing, for whoever asked and for
            // the stall, and then the lorry from Packed. Packed goes by the same answer string,
            // and one that it doesn't know gets its last picture, the one meant for the hit.
            return new(line, answer, View(Place.Meadow, isDark ? Mood.Night : Mood.Evening, 1.3f, [isDark ? Lamplight(150, 0, 1700) : null, who, stall, .. others, Spot(answer, right.X, size / 2 + foot, size, size, Waits(right.Look, right.X),
                [.. others.Append(who).Append(stall).Select(gone => new Instead { of = gone }), .. Packed(answer)])]), reply);
        }

        // A target, and where the ball went.
        static Node Thrown(float x, Vector2 to, float over) => AsOne(
            Stands(x + 20, 60), Pic(Target, x + 20, 60, 340), Flight(new(x - 210, -60), new(x - 120, over + 60), to), Pic("🥎", to.X, to.Y, 120));

        // The cord's height, 440 in the middle and 485 at x = 500. Callers draw at x - 70 but ask
        // with x itself, so the whole cord moves left and keeps its shape. It is not the Hangs
        // inside Lamps, which has three swags.
        static float Hangs(float x) => 440 + x * x * .00018f;

        // Changes the scene that it is given and hands the same one back, so that it can stand
        // inside the chain of calls above.
        Node WithLamps(Node scene)
        {
            // The grey cords go in first, so that the bright lamps added next lie in front of
            // them.
            foreach (var cord in part.BtGroups) scene.Add(cord);
            // Each bright lamp has the place of a grey one and is a little larger, 62 by 72
            // against 50 by 58, so it covers it fully. Names count from 0 and answers from 1:
            // "lamp 0" goes with answer 1, and "lamp 9" with answer 10.
            foreach (var (i, x) in SideBySide(10, 108).Index()) scene.Add(Named($"lamp {i}", AsOne(Pic("soft light", x - 70, Hangs(x), 150), Oval(x - 70, Hangs(x), 62, 72, Strong[i % 5]))).With(answer: i + 1));
            return scene;
        }
    }
}
