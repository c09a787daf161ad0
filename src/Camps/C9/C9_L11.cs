/*
 * Holds the data of a lesson and builds its pages: a story, a tour with a quiz, games with cards
 * to drag, questions on pictures, a song, sentences to complete and a memory game. Paint runs when
 * the module is loaded and registers pictures by name, and the page methods then ask for these
 * names. Helpers such as Sides, Built and FarIceberg draw scenery that several pages share. A
 * game's method starts from a table, fills the arrays of its part and lays out the scene; the
 * arrays are tied together by index or by name, so a row has to be changed in all of them.
 */
namespace Kestova.Camps;

/// <summary>Camel wants sand, and Penguin wants ice. They build both in one garden, with a wall between them, until it gets boring.</summary>
public sealed partial class C9_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sand or ice?", "🏜️");

    /// <summary>
    /// There is one entry for each of the page methods V1 to V9, in their order: the fifth is the
    /// museum of V5, the sixth the party where V6 ends, the eighth the island of V8. A page that
    /// moves takes its entry here and the one in Hosts with it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Mountains,
        Place.LivingRoom,
        Place.Snow,
        Place.Museum,
        Place.Party,
        Place.Beach,
        Place.Island,
        Place.Garden,
    ];

    /// <summary>
    /// As many as in Places and in the same order: the fourth is the voice of V4, the seventh that
    /// of V7, and the eighth speaks before the game in V8.
    /// </summary>
    public override string[] Hosts => ["mei", "owl", "mei", "👩🏻‍⚕️", "zarir", "mei", "rabbit", "jun", "mei"];

    /// <summary>
    /// The second value is the name of a picture. Camel is an emoji, while the other five are names
    /// that Paint registers, so a new word with a painted picture needs an entry there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("beautiful", Beautiful),
        new("dangerous", Dangerous),
        new("colourful", Coat),
        new("exciting", Exciting),
        new("iceberg", Iceberg),
        new("camel", Camel),
    ];

    /// <summary>
    /// A phrase may be a sentence with its picture or a sentence alone; both forms are converted to
    /// Phrase.
    /// </summary>
    public override Phrase[] Phrases => [("The rainforest is more colourful than the desert.", "🦜"), "Which is more dangerous?"];

    public override Phrase[] Tale => ["Camel wants a holiday in the sand, and Penguin wants one on the ice.", "So they build both in the garden, and need a wall."];

    // Both borrow their voices.
    const string Camel = "🐫", CamelSays = "bear", Penguin = "🐧", PenguinSays = "zarir",
        Iceberg = "iceberg", Beautiful = "rose garden", Dangerous = "broken bridge with sign", Coat = "coat of eight colours",
        Exciting = "arms up", Stove = "hot stove", Asleep = "sleeping volcano", OnHoliday = "iceberg in sunglasses", Scarf = "scarf of eight colours", Worn = "scarf round a neck", Castle = "castle of wet sand", OnCard = "animal for a card", OnLine = "pegged", Spoons = "two spoons", Skis = "two skis";

    /// <summary>
    /// The number of colours counts. Paint reads eight[7], and eight[i + 2] with i up to 5, so a
    /// shorter array would throw when the scarf is drawn. The coat and the stripes lay one band for
    /// each colour at set distances, so a ninth would stick out at the right. The rings of the
    /// scarf and the cards in V8 use % 8 and begin again.
    /// </summary>
    static readonly Color[] eight = ["#F2647A", "#FF8A3D", "#FFC93C", "#9CE07B", "#57C568", "#3D9BFF", "#9B6BD6", "#FF8FB8"];

    /// <summary>
    /// A module initializer runs before other code of the module, so the names exist when the first
    /// page is built. A painter with the parameter about gets what follows the name: "home Desert"
    /// hands it "Desert", and the picture for the washing line gets "hat" or an emoji. The full
    /// scarf sorts its ovals by falling y, because later pieces cover earlier ones and the front of
    /// the ring, which is lower, has to cover the back.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Round a neck, with one end hanging down.
        Sprite.Paint(Scarf, () =>
        [
            .. Enumerable.Range(0, 6).Select(i => Box(130 + i * 6, -10 - i * 48, 130, 56, 14, eight[i + 2]).Turned(-6)),
            .. SideBySide(4, 32).Select(x => Box(166 + x, -288, 14, 50, 7, eight[7])),
            .. Enumerable.Range(0, 24).Select(i => MathF.PI * (.5f - i / 12f)).Select((turn, i) => Oval(MathF.Cos(turn) * 200, 90 + MathF.Sin(turn) * 74, 120, 118, eight[i % 8], eight[i % 8].Darker(.08f))).OrderByDescending(piece => piece.Position.Y),
        ]);
        // Only its front is seen.
        Sprite.Paint(Worn, () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Box(120 + i * 6, -90 - i * 46, 124, 54, 14, eight[i + 2]).Turned(-6)),
            .. SideBySide(4, 30).Select(x => Box(150 + x, -310, 13, 46, 7, eight[7])),
            .. Enumerable.Range(0, 13).Select(i => MathF.PI * (1 + i / 12f)).Select((turn, i) => Oval(MathF.Cos(turn) * 205, MathF.Sin(turn) * 66, 104, 112, eight[i % 8], eight[i % 8].Darker(.08f))),
        ]);
        // Pieces go from back to front: ground, towers, the wall before them, roofs, gate, shells.
        // Box and Pic count y upwards, but the paths in Cut count it downwards. The side towers
        // stand at y -90 and are 330 high, so they end at 75, and their roofs begin at -70 in the
        // path, which is 5 below that edge and leaves no gap. Whoever moves a tower moves its roof
        // and its shell too, with the sign of y turned round.
        Sprite.Paint(Castle, () =>
        [
            Oval(0, -250, 600, 80, "#E9C27A", "#C9974E"),
            Sand(0, -10, 150, 330), Sand(-190, -90, 130, 330), Sand(190, -90, 130, 330), Sand(0, -150, 340, 210),
            Cut("M -100 -150 L 0 -285 L 100 -150 Z", 14, "#FBE3A8", "#DDAA58"), Cut("M -280 -70 L -190 -190 L -100 -70 Z", 14, "#FBE3A8", "#DDAA58"), Cut("M 100 -70 L 190 -190 L 280 -70 Z", 14, "#FBE3A8", "#DDAA58"),
            Cut("M -46 250 L -46 170 Q -46 116 0 116 Q 46 116 46 170 L 46 250 Z", 6, "#A8743A", "#7F5326"),
            .. new[] { (-190, 0), (190, 0), (0, 80) }.Select(at => Pic("🐚", at.Item1, at.Item2, 76)),
        ]);
        static Node Sand(float x, float y, float width, float height) => Box(x, y, width, height, 14, "#F7D794", "#D9A653");
        // Depth comes from the order: five large roses, then Mei, then six roses before her. Those
        // less than 100 from the middle are 130 large and not 190, or they would hide her.
        Sprite.Paint(Beautiful, () =>
        [
                // She stands among them.
                .. SideBySide(5, 128).Select(x => Pic("🌹", x, -20, 250)),
                Friend("mei", 0, Pose.Nose, .95f, -270).Feels(Feeling.Happy),
                .. SideBySide(6, 112).Select(x => Pic("🌹", x, -215, MathF.Abs(x) < 100 ? 130 : 190)),
            ]);
        // The glasses and the drink have to follow the mountain, as later pieces cover earlier
        // ones.
        Sprite.Paint(OnHoliday, () => [Pic("ice-mountain", 0, 0, 600), Pic("🕶️", 20, -20, 300), Pic("🍹", 220, -160, 170)]);
        // The whole sea page is shrunk to a photo 1060 wide, and the mask of 580 cuts off its
        // sides and rounds the corners. The iceberg stays in view because InTheSea(0) puts it in
        // the middle.
        Sprite.Paint(Iceberg, 512, () => Group("", 0, 0, 600, 600, Group("view", 0, 0, 580, 580, new Mask { Radius = 70 }, Photo(Page(Place.Sea, InTheSea(0)), 0, 0, 1060))));
        // A whole landscape for whoever lives there.
        Sprite.Paint("home", 512, about => Enum.TryParse<Place>(about, out var place)
            ? Group("", 0, 0, 600, 600, new Mask { Radius = 70 }, Photo(View(place, 1, 0, 0, place switch
            {
                Place.Jungle => AsOne(Pic("🌳", -260, 130, 760), Pic("🌳", 260, 130, 760), Pic("🌴", 0, 60, 900), Pic("🌺", -190, -300, 260), Pic("🌺", 190, -320, 260)),
                Place.Mountains => Pic("🏔️", 0, 60, 900),
                Place.UnderSea => Pic("🪸", -130, -240, 460),
                Place.Desert => Pic("🌵", 60, -20, 600),
                _ => null,
            }), 0, 0, 1090))
            : null);
        // Its card is narrower than high.
        Sprite.Paint(OnCard, 512, about => Group("", 0, 0, 600, 600, Pic(about, 0, 0, 540)));
        // 62 and 118 are both 28 away from 90, so the two skis lean equally far to either side and
        // cross in the middle.
        Sprite.Paint(Skis, () => [.. new[] { 62, 118 }.Select(lean => Ski(0, 0).Sized(1.1f).Turned(lean))]);
        Sprite.Paint(Spoons, () => [.. SideBySide(2, 220).Select(x => Pic(Dyed("🥄", "#FFC93C"), x, 0, 460))]);
        // It hangs from its peg.
        Sprite.Paint(OnLine, 512, about => Group("", 0, 0, 600, 600, about == "hat" ? Pic("👒", 0, 165, 560) : Pic(about, 0, 170, 560)));
        // Its fire is out, and it only smokes.
        Sprite.Paint(Asleep, () =>
        [
            Pic("☁️", 20, 210, 200),
            Cut("M -290 250 C -190 130 -130 -60 -92 -110 Q 0 -140 92 -110 C 130 -60 190 130 290 250 Q 0 290 -290 250 Z", 14, "#8A7BA6", "#4E4470"),
            // Rock, snow round its top, and a little glow.
            AsOne(new[] { (-150, -150, -30f), (130, -170, 24), (-60, -60, -12), (170, -60, 30), (-200, -230, -36) }.Select(rock => Scenic.Oval(rock.Item1, rock.Item2, 74, 30, "#7A6B98", "#5B4F80").Turned(rock.Item3))),
            Cut("M -92 -112 Q 0 -142 92 -112 Q 112 -74 136 -26 Q 108 -44 88 -8 Q 62 -50 34 4 Q 4 -44 -26 8 Q -58 -46 -84 -6 Q -108 -44 -138 -20 Q -112 -74 -92 -112 Z", 8, "#FFFFFF", "#DCE6F5"),
            Scenic.Oval(0, 114, 170, 52, "#2E2747"), Scenic.Oval(0, 106, 120, 26, "#FF9A3C", "#D9482E"),
            .. new[] { -1, 1 }.Select(side => Scenic.Stroke($"M {side * 30 - 26} 60 Q {side * 30 + side * 20} 86 {side * 30 + 26 + side * 20} 60", 9, "#2E2747")),
        ]);
        Sprite.Paint(Dangerous, () => [Pic("broken-bridge", 90, -90, 420), Flat("post", -215, -130, 18, 260, "#9AA8C4", 6), Pic("⚠️", -215, 60, 200)]);
        // The stripes are 40 apart and 42 wide, so each overlaps the next by 2 and no line shows
        // between them. Eight of them reach from -161 to 161, which just meets the sleeves: those
        // are 110 wide around -215 and 215. The sleeves come first, so that the stripes lie over
        // their inner edges.
        Sprite.Paint(Coat, () =>
        [
            Flat("sleeve", -215, 40, 110, 360, "#3D9BFF", 50).Turned(-22),
            Flat("sleeve", 215, 40, 110, 360, "#F2647A", 50).Turned(22),
            .. eight.Select((c, i) => Flat("stripe", -140 + i * 40, -20, 42, 500, c, 10)),
            Pill("collar", 0, 235, 190, 70, Color.Ink),
            .. SideBySide(3, 120).Select(y => Pill("button", 0, y - 20, 34, 34, Color.White)),
        ]);
        // Bands 77 wide stand 75 apart and begin around -262, so together they reach from -300.5
        // to 301.5 and fill a picture of 600 without a gap.
        Sprite.Paint("stripes of eight colours", () => [.. eight.Select((c, i) => Flat("stripe", -262 + i * 75, 0, 77, 600, c, 0))]);
        Sprite.Paint(Exciting, () =>
        [
            Pic("🎢", 0, 40, 580),
            Friend("fox", -120, Pose.Cheer, .4f, -290),
            Friend("pip", 120, Pose.Cheer, .46f, -290),
        ]);
        // The flames come before the pot, which covers their tips, and after the oven, on which
        // they burn.
        Sprite.Paint(Stove, () =>
        [
            Pic("oven", 0, -90, 420),
            .. SideBySide(3, 62).Select(x => Pic("🔥", x, 116, 84)),
            Pic("boiling-pot", 0, 222, 230),
        ]);
    }

    /// <summary>
    /// side is -1 or 1 and moves the foot 16 that way, so the toes point left or right. In V8 the
    /// octopus gets -1 for the first four arms and 1 for the others, so that all his feet point
    /// outwards.
    /// </summary>
    static Node Sock(int side) => AsOne(Box(0, 0, 60, 100, 20, "#4ADB86", "#27A35A"), Box(0, 32, 62, 12, 4, "#FFE36B"), Oval(side * 16, -46, 92, 54, "#4B93F5", "#2764C4"));

    /// <summary>Grass as high as the rocks from which a river falls.</summary>
    static Node Cliff(float x) => Oval(x, -150, 1750, 1170, "#A5D67C", "#6DA954");

    static Node Ski(float x, float y) => Pic("scenery/ski", x, y, 580);

    /// <summary>The garden with a desert at the left and ice at the right, as soon as they are there.</summary>
    static Node Both(float sand, float ice, params IEnumerable<IPiece?> with) => Both(Mood.Day, sand, ice, with);

    /// <summary>
    /// sand and ice work as switches: Sides only asks whether each is above 0, so 0.5 would show as
    /// much as 1. With 1 and 0 the desert is there and the right half is still garden, as when
    /// Camel unpacks his sacks in V1. Sides comes first in the list, so what is passed in with
    /// stands before both grounds.
    /// </summary>
    static Node Both(Mood hour, float sand, float ice, params IEnumerable<IPiece?> with) => Page(Place.Garden, hour, [Sides(hour, sand, ice), .. with]);

    /// <param name="bare">Nothing rises into the sky.</param>
    static Node Sides(Mood hour, float sand = 1, float ice = 1, bool bare = false, bool hasStones = true) => AsOne(
        sand > 0 ? Side(Place.Desert, -480, hour) : null,
        ice > 0 ? Side(Place.Snow, 480, hour) : null,
        // A dune and a slope, behind which the fence disappears.
        sand > 0 ? Scenic.Oval(-640, -130, 900, 260, Lit("#F6D79C", "#7D6E86", hour), Lit("#E6B974", "#6A5D75", hour)) : null,
        ice > 0 ? Scenic.Oval(560, -130, 900, 280, Lit("#FDFEFF", "#B3BBF0", hour), Lit("#D8E6F5", "#8E98DC", hour)) : null,
        hasStones ? Stones() : null,
        ice > 0 && !bare ? Pic("ice-mountain", 700, 40, 470) : null,
        sand > 0 && !bare ? Pic("🌵", -820, 60, 300) : null);

    /// <summary>
    /// Landscape gets the hour and the shapes drawn by hand don't, so their colours have to follow
    /// it here. In the evening the ground is mixed with a warm red by 0.3; at night atNight
    /// replaces it altogether; at any other hour it stays as it is. atNight therefore matters at
    /// night alone, and has to be chosen as a finished colour.
    /// </summary>
    static Color Lit(Color ground, Color atNight, Mood hour) => hour switch { Mood.Evening => ground.Mix("#E08A78", .3f), Mood.Night => atNight, _ => ground };

    // A strip of the lawn is left as their border, with stones on it.
    static Node Stones() => AsOne(
    [
        Cut("M -20 -20 H 20 L 130 560 H -130 Z", 6, "#A5D67C", "#6DA954"),
        .. Enumerable.Range(0, 7).Select(i => Oval((i % 2 * 2 - 1) * (8 + i * 7), -50 - i * (36 + i * 6), 36 + i * 12, 20 + i * 5, i % 3 == 0 ? "#E3E6EE" : "#C9CDD6", "#9AA0B0")),
    ]);

    // Its ground reaches to the garden's fence, and the sky is the same for both.
    static Node Side(Place place, float x, Mood hour = Mood.Day) => AsOne(Group("side", x, -260, 960, 560, new Mask(), Group("ground", 0, 260, 0, 0, Landscape(new(place, hour), 1.5f, 0, 250))), Near("white fence", x, -30, 960));

    // It stands on two posts.
    static Node Poster(Place place, float x, float y, float width, Node there) => AsOne(
        AsOne(new[] { -.36f, .36f }.Select(side => Box(x + side * width, (y - 380) / 2, 34, y + 380, 10, "#B97C48", "#8F5C33"))),
        Framed(View(place, 1.2f, 0, 40, there), x, y, width, width * .68f));

    /// <summary>Somebody comes down a roller coaster, right before us.</summary>
    static Node Ride(Node who) => AsOne([
        .. SideBySide(5, 340).SelectMany(x => new[] { Box(x, -430 - x * .2f, 40, 700, 20, "#9AA3BC", "#7C85A3"), Box(x - 7, -430 - x * .2f, 9, 690, 4, "#E3E8F4") }),
        Rail(0, 44), Rail(-34, 0),
        AsOne(
            Box(250, 60, 150, 330, 60, "#FFC93C", "#E08E1B"), who,
            AsOne(SideBySide(3, 260).Select(x => Oval(x, -190, 104, 104, "#5C6784", "#333C57"))),
            Cut("M -440 -70 Q -470 170 -360 190 H 360 Q 450 170 420 -90 Q 390 -140 330 -100 Q 260 10 0 10 Q -230 10 -320 -90 Q -390 -150 -440 -70 Z", 20, "#FF7A66", "#CF3637"),
            Stroke("M -420 60 Q 0 130 410 50", 30, "#FFD75E"), Pic("⭐", 0, -95, 120)).Turned(13.5f).At(260, 40).Moves(-190, -86, .1f, 1.2f)]);

    // A tube with light along it.
    static Node Rail(float x, float y) => AsOne(new (float Thick, float Up, Color Colour)[] { (42, 0, "#B93A3F"), (30, 4, "#F2654A"), (9, 12, "#FFC3A6") }
        .Select(line => Stroke("M -1100 230 Q -300 140 200 -40 Q 600 -180 1100 -200", line.Thick, line.Colour).At(x, y + line.Up - 250)));

    /// <summary>A small tip above the water, and a whole mountain below it.</summary>
    static Node InTheSea(float x, params IEnumerable<Node> diving) => AsOne(
    [
        Flat("water", 0, -310, 3400, 1100, "#2F7FD0", 0),
        Pic("whole iceberg", x, 90, 860).Floating(),
        .. diving,
        Box(0, -310, 3400, 1100, 0, "#1F6FC84C"),
    ]);

    /// <summary>The same from further away, so there is room on its top.</summary>
    static Node FarIceberg(float x, Node onTop) => AsOne(InTheSea(x / .62f).Sized(.62f).At(0, -130), onTop.At(x - 6, 150).Meant());

    /// <summary>A wall between sand and ice, from the fence to our feet.</summary>
    static Node Walled(Mood hour, int rows, params IEnumerable<IPiece?> with) => Page(Place.Garden, hour,
        [Sides(hour, hasStones: false), Cut("M 46 60 L -170 560 H 60 V 60 Z", 6, Lit("#EDF3FB", "#8E98DC", hour)), Built(rows), .. with]);

    /// <summary>
    /// The number of rows travels in the name: after the slash it reaches the painter in Lay, which
    /// parses it as a whole number. The picture is painted and shown at 1080, so canvas and page
    /// have the same scale. A row is 62 high at the near end and the horizon lies 620 above the
    /// wall's foot, so ten rows just reach the horizon; the 13 of the story rise above it and hide
    /// the other side.
    /// </summary>
    static Node Built(int rows) => Pic($"{Along}/{rows}", 0, 0, 1080);

    /// <summary>The wall from one side. Who lives on the other one looks over it.</summary>
    static Node OverTheWall(Place here, Node behind, Node before) => Page(Place.Garden, Mood.Night,
        Pic("🌙", 760, 340, 190), behind.Meant(), Stretched(Across, 0, -150, 1960, 440),
        Group("side", 0, -450, 1960, 220, new Mask(), Landscape(new(here, Mood.Night), 1.5f, 0, 440)), before);

    /// <summary>
    /// Each entry has the lines that are spoken and the page that is seen with them. A word behind
    /// a voice, as in "zarir angry", gives its mood, and Speaks ties the two emoji figures to the
    /// voices they borrow. The wall grows within one page: one row stands there, and walls of 2, 3,
    /// 4 and 5 rows come over it at 0.2, 0.4, 0.6 and 0.8. When it falls, Built(13) leaves at 0.9,
    /// the same moment at which the sixteen loose bricks come and begin to fly, so there is never a
    /// gap without bricks.
    /// </summary>
    public Node V1() => Story(
        ([(CamelSays, "Holidays! Let's go to the desert. It's beautiful!")],
            View(Place.Garden, 1.4f, 200, 60,
                Poster(Place.Desert, -600, 130, 600, Pic("🌴", 330, 0, 800)),
                Pic("🧳", -720, -270, 300),
                Friend(Camel, 0, size: 1.7f, y: -400).FacingRight(),
                Friend("mei", 620, Pose.Clap, 1.25f))),
        ([($"{PenguinSays} angry", "Ice is more beautiful than sand!")],
            View(Place.Garden, 1.7f, -300, 100,
                Poster(Place.Desert, -470, 110, 820, Pic("🌴", -430, 0, 800)), Poster(Place.Snow, 470, 110, 820, Pic("ice-mountain", 300, 60, 900)),
                Friend(Camel, -330, size: 1.25f, y: -430).FacingRight(), Friend(Penguin, 190, size: 1.25f, y: -430))),
        ([("mei", "Stay here, and build both in our garden!")],
            Page(Place.Garden, Friend(Camel, -600, size: 1.3f).FacingRight(), Friend("mei", 0, Pose.Cheer, 1.2f), Friend(Penguin, 580, size: 1.05f))),
        ([(CamelSays, "Left side, desert!")],
            Both(1, 0,
                Friend(Camel, -240, size: 1.5f),
                Pic("sack", -790, 200, 330).Moves(-790, -270, .1f, .6f),
                Pic("sack", -560, 300, 300).Moves(-570, -330, .5f, .6f))),
        ([(PenguinSays, "Right side, iceberg!")],
            Page(Place.Garden,
                Sides(Mood.Day, 1, 0), Side(Place.Snow, 480), Stones(),
                Friend(Camel, -500, size: 1.4f).FacingRight(),
                // He comes on it.
                AsOne(Friend(Penguin, 20, Pose.Cheer, .9f, 130).Floating().Meant(), Pic("ice-mountain", 0, -110, 720)).At(900, 0).Moves(480, 0, .1f, 1.5f))),
        ([($"{CamelSays} scared", "My sand is wet!"), ($"{PenguinSays} scared", "And my ice is brown!")],
            Both(1, 1,
                Stroke("M 640 90 Q 560 190 400 230 Q 250 270 180 330", 56, "#9ADCF8"), AsOne(new[] { (600, 60), (800, 20), (690, -60) }.Select((at, i) => Pic("💧", at.Item1, at.Item2, 80).Moves(at.Item1 - 20, at.Item2 - 130, i * .3f, .7f))),
                Pic("mud", -30, -330, 1150), AsOne(new[] { (700, 130, 130), (610, -50, 170), (790, -20, 150), (700, -110, 210) }.Select(at => Pic("mud", at.Item1, at.Item2, at.Item3))),
                Friend(Camel, -420, size: 1.4f).FacingRight(),
                Friend(Penguin, 320, size: 1.1f))),
        ([("jun", "You need a wall.")],
            Walled(Mood.Evening, 1,
            [
                .. Enumerable.Range(2, 4).Select(rows => Built(rows).Comes(rows * .2f - .2f)),
                Friend(Camel, -640, size: 1.4f).FacingRight(),
                Friend("jun", 190, Pose.Hold, 1.2f, -430, Brick).Feels(Feeling.Happy),
                Friend(Penguin, 690, size: 1.1f),
            ])),
        ([($"{CamelSays} bored", "My side is more beautiful than yours. I think.")],
            Walled(Mood.Evening, 13, Friend(Camel, -650, size: 1.15f).FacingRight(), Friend(Penguin, 430, Pose.Sit, 1.2f))),
        // Each of them looks over it once.
        ([(PenguinSays, "What are you doing?")],
            OverTheWall(Place.Desert, Friend(Penguin, 260, Pose.Wave, 1.6f, -215), Friend(Camel, -560, size: 1.5f, y: -440).FacingRight())),
        ([(CamelSays, "Nothing. And you?")],
            OverTheWall(Place.Snow, Friend(Camel, -330, size: 1.6f, y: -290).FacingRight(), Friend(Penguin, 520, Pose.Sit, 1.4f, -440))),
        ([(PenguinSays, "Me? Nothing!")],
            Walled(Mood.Night, 13, Pic("🌙", 430, 330, 230), Friend(Camel, -650, size: 1.15f).FacingRight(), Friend(Penguin, 360, Pose.Sit, 1.5f))),
        ([(CamelSays, "This wall is more boring than ice!")],
            Both(Mood.Night, 1, 1,
            [
                Built(13).Leaves(.9f),
                Friend(Camel, -640, size: 1.5f).FacingRight().Moves(-480, Ground, .6f, .4f),
                .. Enumerable.Range(0, 16).Select(i => Pic(Brick, -60 + i * 37 % 90, -120, 40).Comes(.9f).Moves(-150 + i * 89 % 420, -80 - i * 23, .9f, .5f).Grows(1.4f + i * .22f, .9f, .5f).Turns(i * 47 % 60 - 30, .9f, .5f)),
                Friend(Penguin, 640, Pose.Cheer, 1.1f),
            ])),
        ([($"{PenguinSays} happy", "Wet sand! We can build a castle!")],
            Page(Place.Garden, Mood.Evening,
                Oval(0, -340, 1500, 240, "#E3C079"),
                Pic(Castle, 0, 0, 860).Comes(.5f),
                Pic("🧊", -380, -300, 190).Comes(1),
                Pic("🧊", 370, -300, 190).Comes(1.2f),
                Friend(Camel, -660, size: 1.3f).FacingRight(),
                Friend(Penguin, 640, Pose.Cheer, 1.1f))),
        ([("fox hungry", "Vanilla with biscuit? My favourite!")],
            View(Place.Garden, Mood.Evening, 1.4f, 0, 60,
                Oval(0, -380, 1900, 300, "#E3C079"),
                Pic(Castle, 290, 20, 960),
                Friend("fox", -250, Pose.Eat, 1.15f, -420, Castle).FacingRight().Feels(Feeling.Yummy).Feels(Feeling.Yucky, 2),
                Friend(Camel, -730, size: 1.1f).FacingRight(), Friend(Penguin, 800, size: .9f)))).Speaks(Camel, with: CamelSays).Speaks(Penguin, with: PenguinSays);

    /// <summary>
    /// The tour has to have seven entries, because C9_L11_V2 counts seven sections and takes the
    /// child behind them as the page with the questions. The last entry introduces these and shows
    /// no new place. The quiz then asks for the six places by name, in an order of its own.
    /// </summary>
    public Node V2()
    {
        (string Line, Node Page)[] tour =
        [
            ("The rainforest is more colourful than the desert.",
                // Here everything is yellow, and there it has all colours.
                Two(View(Place.Desert, 1.2f, 0, 40, Friend(Camel, 0, size: 1.5f).FacingRight()),
                    Page(Place.Jungle,
                    [
                        // On a branch, on bushes and in the air.
                        Near("bough", 330, 330, 800),
                        .. new (Sprite It, float X, float Y, float Size)[] { ("🦜", 60, 210, 330), ("🦜", 390, 160, 360), ("🦋", -330, 190, 300), ("🦋", -130, -60, 230), ("🌺", -400, -240, 330), ("🌺", -60, -290, 300), ("🌺", 330, -230, 400) }
                            .Select((t, i) => Pic(t.It, t.X, t.Y, t.Size).Bobs(0, t.It.Name == "🌺" ? 0 : 40, i * .2f, .5f)),
                    ]))),
            ("But at night the desert is more beautiful than television.",
                Two(View(Place.LivingRoom, Mood.Night, 1.3f, 0, 60, Pic("📺", 0, -130, 640)).Bare(), Page(Place.Desert, Mood.Night,
                [
                    Friend("owl", -330, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Happy),
                    Friend("bear", 270, Pose.SitOnTheGround, 1.1f, holds: "🍿").Feels(Feeling.Happy),
                    // All over the sky, above their heads.
                    .. Enumerable.Range(0, 24).Select(i => Pic("⭐", -560 + i % 8 * 190 + i / 8 % 2 * 80, 470 - i / 8 * 110 + i * 37 % 50, 56 + i * 5 % 4 * 22).Comes(i * .06f)),
                ]))),
            ("This iceberg hides most of itself under water.",
                Page(Place.Sea, InTheSea(240, Friend(Penguin, -620, size: 1, y: 230).Floating().Turns(-40, .3f, .4f).Moves(-480, -60, .6f, 1.5f).Moves(-400, -300, 2.2f, 1.5f)))),
            ("A sleeping volcano is still dangerous.",
                Page(Place.Mountains,
                    Pic(Asleep, 320, 40, 900),
                    Pic("💤", 420, 420, 200),
                    Friend("fox", -900, Pose.Stand, 1.1f).Feels(Feeling.Worried).Moves(-230, Ground, .2f, 4))),
            ("The waterfall is more exciting than our shower.",
                Two(View(Place.Bathroom, 1.3f, 0, 60, Pic("🚿", 0, 130, 460), Pic("💧", -30, -190, 130).Bobs(0, -60, .2f)).Bare(), Page(Place.River,
                    Cliff(180), Pic("waterfall", 180, 50, 1040),
                    Friend("bear", 180, Pose.Head, .9f, -400).Wears(Clothes.Bathing).Feels(Feeling.Happy),
                    Pic("🫧", 460, 190, 260), Pic("🫧", -200, 230, 200),
                    Friend("fox", -350, Pose.Wave, .95f, -400).PutsOn("🥽").FacingRight()))),
            ("The cave has no door, but a lot of bats.",
                View(Place.Cave, Mood.Night, 1.2f, 0, 20,
                [
                    Cut("M -400 60 L 130 -560 L 1000 -420 Z", 6, "#FFF3A866", "#FFF3A822"), Friend("owl", -560, Pose.Hold, 1.1f, holds: "🔦"),
                    // They hang from the ceiling.
                    .. SideBySide(3, 330).Select((x, i) => Pic("🦇", 380 + x, 300 - i % 2 * 70, 400).Turned(180).Wobbles(9, i * .2f, .3f)),
                ])),
            ("Do you know all these places now? Let's see!",
                Page(Place.Hills,
                    Friend("owl", -420, Pose.Hold, 1.2f, holds: "🗺️"),
                    Friend("fox", 160, Pose.Think, 1.1f),
                    Friend("bear", 560, Pose.Think, 1.05f))),
        ];
        // Photos of all of them, and somebody lives in each. Whichever is found fills the stage, and something happens there.
        List<Node> near = [];
        // The order counts, since the quiz page chooses its three cards by index: 0 is the cave, 1
        // the rainforest, 2 the iceberg, 3 the waterfall, 4 the desert and 5 the volcano. Land
        // also adds to near while this array is being built, so near is complete only after it.
        Node[] places =
        [
            Land("cave", new(Place.Mountains), View(Place.Cave, Mood.Night, 1.2f, 0, 20,
                    Friend("owl", -530, Pose.Shout, 1.4f, -430).FacingRight(),
                    AsOne(new[] { -30, 360, 750 }.Select((x, i) => Pic("🦇", x, 260 - i % 2 * 60, 430).Turned(180).Wobbles(9, .3f + i * .3f))),
                    AsOne(new[] { 130, 100, 76 }.Select((size, i) => Text("Hello!", size, 20 + i * 350, -60 - i % 2 * 60, 600, color: "#FFE9A8", weight: 800).Comes(.3f + i * .4f)))), AsOne(
                    Oval(0, -330, 2000, 1380, "#A5D67C", "#6DA954"), Pic("🌲", -430, 300, 330), Pic("🌲", 400, 320, 280), Pic("🪨", -470, -330, 260), Pic("🪨", 480, -350, 300),
                    Cut("M -400 400 Q -430 -60 -230 -230 Q 0 -370 230 -230 Q 430 -60 400 400 Z", 14, "#B9AFA6", "#857A73"),
                    Cut("M -290 400 Q -310 0 -150 -120 Q 0 -210 150 -120 Q 310 0 290 400 Z", 10, "#2A2140", "#120C22")),
                Pic("🦇", -480, 260, 360).Bobs(0, 60, .3f), Pic("🦇", 480, 300, 360).Bobs(0, 60, .6f)),
            Land("rainforest", new(Place.Jungle), View(Place.Jungle, 1.4f, 0, 60,
                    Friend("🐒", -480, Pose.Wave, 1.6f, -430).Feels(Feeling.Surprised), Pic("🦜", 330, 0, 860).Wobbles(5, .4f).Wobbles(5, 1.2f), Pic("🍌", 60, 60, 300).Wobbles(9, .4f)),
                AsOne(Pic("🦜", 420, 130, 420), Pic("🦜", 60, 290, 330)), Friend("🐒", -280, Pose.Cheer, 1.5f, -460), Pic("🍌", 130, -150, 330)),
            Land("iceberg", new(Place.Sea), Page(Place.Sea, FarIceberg(330, Friend(Penguin, 0, Pose.Cheer, .6f)), Friend("bear", -400, Pose.Row, 1.05f, -80).PutsOn("🧣").Feels(Feeling.Scared)),
                FarIceberg(-60, Friend(Penguin, 0, Pose.Cheer, .6f)), Pic("⛵", 900, 150, 360).Moves(400, 150, .2f, 1.2f)),
            Land("waterfall", new(Place.River), View(Place.River, 1.2f, 0, 40,
                    Cliff(160), Pic("waterfall", 160, 60, 1000), Pic("muddy elephant laughs", 160, -130, 620).Comes(.4f), Friend("bear", -560, Pose.Cheer, 1.4f, -430).Wears(Clothes.Bathing), Pic("✨", -800, 60, 230).Comes(.3f)),
                Cliff(0), Pic("waterfall", 0, 0, 1080), Friend("bear", 0, Pose.Head, 1.2f, -460).Wears(Clothes.Bathing).Feels(Feeling.Happy)),
            Land("desert", new(Place.Desert, Mood.Night), View(Place.Desert, 1.4f, 0, 60,
                    Friend(Camel, -330, size: 1.9f, y: -400).FacingRight(), AsOne(new[] { 130, 330, 530, 730 }.Select((x, i) => Pic("bottle", x, -200 - i % 2 * 60, 420).Comes(.1f + i * .2f)))),
                Pic("🌵", 330, -60, 760), [Friend(Camel, -330, Pose.Stand, 1.5f, -460), .. SideBySide(5, 330).Select((x, i) => Pic("⭐", x, 330 + i % 2 * 90, 200).Comes(.2f + i * .2f))]),
            Land("volcano", new(Place.Mountains), View(Place.Mountains, Mood.Night, 1.3f, 0, 60,
                    Pic(Asleep, 250, -60, 960), Pic("nightcap", 270, 260, 460).Comes(.2f), Pic("🧸", 690, -290, 330), Friend("fox", -460, Pose.Hush, 1.4f, -430).Wears(Clothes.Pyjamas)),
                Pic(Asleep, 0, -60, 960), Pic("💤", 130, 370, 300).Comes(.2f)),
        ];
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("It's green, wet and full of parrots.", "rainforest", "Yes, and a parrot is eating the monkey's banana.", "Listen to the birds!"),
            ("Ships go round it. Most of it is under water.", "iceberg", "Right. Brrr!", "It's white, and it floats."),
            ("It's asleep. Please don't wake it!", "volcano", "Shh! Well done.", "It smokes in its sleep."),
            ("It's dry by day and full of stars at night.", "desert", "Yes. Take water with you!", "There's a lot of sand."),
            ("The river jumps down from here.", "waterfall", "Whoosh! Next, please!", "It's wet and loud."),
            ("You need a torch, even at noon.", "cave", "That's right. Hello, hello, hello!", "It's dark in there."),
        ];
        // explain and problem both come from tour and share its index. items and itemObjs both
        // come from places, because Open equips each node with the item at the same index. An
        // Answer in asked has to equal the name of a place, or Lacks reports it. Reply gives a
        // question the line that CorrectAnswer speaks while the border is shown, and the third
        // text of Ask is the hint for a wrong tap.
        var part = new C9_L11_V2
        {
            explain = [.. tour.Select(t => t.Line)],
            problem = Spoken(tour.Select(t => t.Line)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer, a.Wrong).Reply(a.Right))],
            items = [.. places.Select(p => new TapItem { _identifier = p.Name })],
            itemObjs = places,
        };
        // The seven tour pages are children 0 to 6 and the quiz is child 7, which Open shows as
        // Node[Sections]. Each text in now belongs to one question and has to contain the index of
        // its answer: the first asks for the rainforest, 1, and has "1,3,0"; the second asks for
        // the iceberg, 2, and has "4,5,2". Starting at -632 with steps of 632, the three cards
        // stand at -632, 0 and 632. near comes last, so its pages cover the cards.
        return Scene(part, [.. tour.Select(t => t.Page), Page(Place.Hills, [AsOne(new AFewAtATime { things = places, now = ["1,3,0", "4,5,2", "0,5,3", "1,2,4", "3,5,1", "2,0,4"], from = -632, step = 632 }), .. part.itemObjs, .. near])]);

        // Makes one card of the quiz. look and lives are what the photo shows; then is the page
        // that fills the stage once the card is found. Picture is called twice, so There works
        // with copies, and each of the two photos has nodes of its own. Entries of lives that are
        // null or no Node are left out.
        Node Land(string name, Backdrop place, Node then, Node look, params IReadOnlyList<IPiece?> lives)
        {
            // A landscape with who lives there.
            Node There() => View(place.Place, place.Mood, 1, 0, 0, [look.Copy(), .. lives.OfType<Node>().Select(one => one.Copy())]);
            // The white box is 926 by 826 around a mask of 900 by 800, which leaves an edge of 13
            // on all sides. A photo 1423 wide is about 800 high at 16 to 9, so it fills the height
            // of the mask, and only its left and right are cut off. Keep what matters near the
            // middle.
            Node Picture() => AsOne(Box(0, 40, 926, 826, 36, Color.White), Group("tall", 0, 40, 900, 800, new Mask { Radius = 30 }, Photo(There(), 0, 0, 1423)));
            var land = Spot(name, 0, 40, 920, 820, Picture(), Picture());
            // The page is kept in near and not put into the card, because the card is made smaller
            // at the end and the page has to fill the stage. It joins the scene when all places
            // are built.
            near.Add(Later(then));
            // It lies over all three cards while it is shown, and must not take the taps that are
            // meant for them.
            near[^1].Touchable = false;
            land["right"].Add(new ComesAlive { Does = near[^1], Stays = false });
            // CorrectAnswer looks for a child called "border" and shows it. It does so with ?., so
            // under the name "right" nothing would be shown, and no error would tell why.
            land["right"].Name = "border";
            // 920 becomes about 607 here, which leaves some 25 between cards that stand 632 apart.
            return land.Sized(.66f);
        }
    }

    /// <summary>
    /// First the lines are told, then things are dragged: once sectionNo equals the length of
    /// contentList, C9_L11_V3.AskNext starts the questions. told, things and worn go in the same
    /// order, so that row 0 is about the skis in all three; the fifth line only sets the task, and
    /// its page shows both friends at the mirror. The questions have another order and find things
    /// by name.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line)[] told =
        [
            (PenguinSays, "My skis! Snow is more exciting than sand."),
            (CamelSays, "My sunglasses! The sun is more dangerous than ice."),
            (PenguinSays, "My scarf! It's more colourful than a parrot."),
            (CamelSays, "And one bottle. I don't drink much."),
            ("mei", "Now dress them, please."),
        ];
        // These are the names of the two wearers, and also the second half of each answer below,
        // so both sides have to use the constants.
        const string cold = "penguin", warm = "camel";
        // What hangs on the line, and how it is worn.
        (string Name, Sprite Picture, Node Worn)[] things =
        [
            ("skis", Skis, AsOne(Ski(330, -300), Ski(390, -330))),
            ("sunglasses", $"{OnLine} 🕶️", Pic("🕶️", -455, -9, 270)),
            ("scarf", Scarf, Pic(Worn, 372, -68, 430)),
            ("water", "bottle", Pic("bottle", -670, -40, 260).Turned(-110)),
            ("sun hat", $"{OnLine} hat", AsOne(Pic("👒", -150, 42, 215).Turned(-12), Pic("👒", -282, 46, 215).Turned(12))),
        ];
        // One for each hump.
        var hats = View(Place.Desert, Mood.Evening, 1.4f, 0, 60, Friend(Camel, -200, size: 2, y: -440), Pic("👒", -406, 212, 240).Comes(.3f), Pic("👒", -226, 212, 230).Comes(.6f), Pic("🕶️", 36, 202, 310), Friend(Penguin, 620, size: 1.2f, y: -430), Pic(Worn, 617, -215, 297));
        // Nobody needs the last two.
        (string Name, Sprite Picture)[] hanging = [.. things.Select(t => (t.Name, t.Picture)), ("gloves", $"{OnLine} 🧤"), ("T-shirt", $"{OnLine} 👕")];
        // An answer names the card and then the wearer, as in "scarf,penguin", so the right thing
        // on the wrong friend doesn't count. Penguin is asked for two things and Camel for three,
        // which is why the mode lets a place take several. dragItems and dragItemList are both
        // made from hanging and have to stay in the same order, with gloves and T-shirt at the end
        // as cards that no question wants.
        var part = new C9_L11_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            contentList = [.. told.Select(t => t.Line)],
            clipList = [.. told.Select(t => Spoken(t.Line, t.Who))],
            problems =
            [
                Ask("What should Penguin wear round his neck?", $"scarf,{cold}"),
                Ask("What should Camel wear on his nose?", $"sunglasses,{warm}"),
                Ask("What should Penguin wear on his feet?", $"skis,{cold}"),
                Ask("Camel is very thirsty. What does he need?", $"water,{warm}"),
                Ask("And what should Camel wear on his humps?", $"sun hat,{warm}"),
            ],
            dragItems = [.. hanging.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. hanging.Select(t => DragCard(t.Name, 370, 350, t.Picture))],
        };
        // This has to come before the scene is put together, because part.slotItemList is spread
        // into it below. Each figure is drawn at its own x, 380 or -380, and the same x is passed
        // to Wearer.
        PlacesFor(part,
            Wearer(cold, 380, AsOne(Oval(380, -318, 330, 44, "#6B7FB04C"), Pic("penguin stands", 380, 57, 860).Floating())),
            Wearer(warm, -380, Pic("camel with two humps stands", -330, -38, 860).Floating()));
        // Zip gives each card the x at the same index: skis at -765, sunglasses at -60, scarf at
        // 765. The last four share -430 and 350, which works because only three cards hang there
        // at a time. The three pegs in the scene take their x from the first three homes.
        Node[] homes = [.. part.dragItemList.Zip(new[] { -765f, -60, 765, -430, 350, -430, 350 }, (card, x) => Home(card, x, 225).AsThing())];
        // Everything is tried on before.
        Node[] worn =
        [
            View(Place.Snow, 1.4f, 0, 60, Cut("M -1000 -330 Q -300 -260 200 60 Q 600 330 1000 360 L 1000 700 L -1000 700 Z", 10, "#FFFFFF", "#D5E4F5"),
                AsOne(Ski(40, 20).Mirrored(), Friend(Penguin, 0, Pose.Cheer, 1.5f, 0).Floating(), Ski(-10, -10).Mirrored()).Sized(.8f).Turned(-30).At(-560, 260).Moves(0, 60, .2f, 2.4f)),
            View(Place.Desert, 1.5f, 0, 60, Pic("☀️", -560, 230, 520), Pic("🧊", -620, -260, 300), Friend(Camel, 160, size: 2, y: -470), Pic("🕶️", -76, 172, 310)),
            View(Place.Jungle, 1.4f, 0, 60, Friend(Penguin, -260, size: 1.9f, y: -430), Pic(Worn, -265, -90, 470), Pic("🦜", 480, -100, 560)),
            View(Place.Desert, Mood.Evening, 1.5f, 200, 60, Friend(Camel, -260, size: 1.9f, y: -450).FacingRight(), Pic("bottle", 420, -130, 480)),
            View(Place.Garden, 1.5f, 0, 60, Friend(Camel, -520, size: 1.5f, y: -430).FacingRight(), Pic("🪞", 60, -90, 640), Pic("penguin stands", 62, -10, 380), Friend(Penguin, 530, size: 1.5f, y: -430)),
        ];
        // Zip stops at the end of the shorter list, so five pages meet seven homes, and the first
        // five go into hung. The homes of the gloves and the T-shirt join the scene through
        // homes[things.Length..]. things and worn therefore need the same length: with fewer pages
        // a home would be missing, with more it would be there twice.
        Node[] hung = [.. homes.Zip(worn, (home, page) => Group("hangs", 0, 0, 0, 0, home, Later("mark", AsOne(new Brings { what = page }))))];
        // What stands later in the list lies further in front: ground, line, friends, cards, pegs,
        // and last the pages that fill the stage. Those pages are the very nodes that the Brings
        // in hung and in Wearer refer to, so they are put in here once and not as copies. The five
        // hours belong to the five questions, and the evening goes with the last one, about the
        // sun hats.
        return On(Place.Garden, Scene(part,
        [
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Day, Mood.Day, Mood.Evening }.Select(hour => AsOne(Landscape(new(Place.Meadow, hour), 1.6f, 0, -60), Sides(hour, bare: true)))),
            // A washing line.
            Stroke("M -960 -20 Q 0 20 960 -20", 8, "#F4F1E8").At(0, 405),
            .. part.slotItemList,
            Group("Panel", 0, 0, 0, 0, hung[..2]),
            Group("Main", 0, 0, 0, 0, hung[2..]),
            .. homes[things.Length..],
            // Three of them hang there at a time.
            FewAtOnce.Of([.. part.dragItemList], homes, 3),
            .. homes[..3].Select(home => Box(home.Position.X, 400, 20, 56, 8, "#F2B25E", "#C9803A")),
            .. worn.Append(hats).Select(Later),
        ])).Speaks(Camel, with: CamelSays).Speaks(Penguin, with: PenguinSays);

        // The group stands at x and -100, but the figure and its things are drawn in the
        // coordinates of the page. Moving them by -x and 100 cancels that: Penguin, drawn at 380
        // and 57 in a group at 380, stays where he was drawn. Both friends get a copy of each
        // thing, hidden under its name until it is wanted. OrderBy puts false before true, so the
        // sun hat comes first and lies behind the others, and it also brings the page with both
        // hats.
        Node Wearer(string name, float x, Node who) => Group(name, x, -100, 640, 560,
        [
            new Shape { Color = Color.Clear },
            AsOne(who).At(-x, 100),
            // Sunglasses are before the hats.
            .. things.OrderBy(t => t.Name != "sun hat").Select(t => Later(t.Name, AsOne(t.Worn.Copy(), t.Name == "sun hat" ? new Brings { what = hats } : null).At(-x, 100))),
        ]);
    }

    /// <summary>
    /// A QuestionPage has the question, the name of the right answer, the picture and the reply.
    /// The name has to be that of something in the picture that can be tapped, such as "pillow",
    /// which lies there beside a brick. After a wrong tap C9_L11_V4 lets the card say why, and then
    /// repeats the question, unless another round has begun in the meantime.
    /// </summary>
    public Node V4()
    {
        // Each of them is used twice, as a figure in the picture and as the of in Instead, and
        // both have to be the same node. That is why they are made here first; a second call of
        // Friend would be somebody else, and the first one would stay on the page.
        Node brother = Friend("jun", 540, Pose.Laugh, 1.15f, -430), walker = Friend("fox", 640, Pose.Stand, 1.1f, -430), cook = Friend("fox", 700, Pose.Think, 1.05f, -430), skater = Friend("fox", 720, Pose.Wave, .95f, -330);
        // In a Spot, what comes before Instead is seen during the question, and what comes after
        // it shows how it ends. The figure in of gives way to the new one, so that Fox doesn't
        // stand on the ice and sit in the hole at once. Things that stay, such as the stove, are
        // therefore drawn again after Instead.
        var quiz = By(new C9_L11_V4(), () => AskOnPages(Place.Sea, "👩🏻‍⚕️",
            new QuestionPage("Duck wants to swim here. Who is more dangerous than a dolphin?", "shark", View(Place.UnderSea, Mood.Evening, 1.1f, 0, 20, Thing("shark", "🦈", 0)), "What big teeth! Stay on the sand, Duck.").Or("🐬", "🐢", "🐙")
                .Then(View(Place.Sea, Mood.Evening, 1.2f, 0, 20,
                    Flat("water", 0, -270, 2600, 560, "#2F7FD0", 0),
                    Pic("🦈", 250, -110, 1000).Moves(30, -90, .1f, .4f).Wobbles(5, .5f),
                    Box(0, -330, 2600, 430, 0, "#1F6FC877"),
                    Oval(-760, -420, 900, 460, "#F7DDA0", "#DDB56E"), Pic("🦆", -640, -160, 330))),
            new QuestionPage("It's thin, and it cracks when you step on it.", "thin ice", View(Place.Snow, 1.3f, 0, 60,
                skater,
                Spot("snowman", -430, -120, 400, 560, Pic("⛄", -430, -120, 560)),
                Spot("thin ice", 260, -270, 640, 260, Ice(260),
                    new Instead { of = skater },
                    Ice(260), Oval(260, -290, 420, 130, "#2F6FA8"), Friend("fox", 260, Pose.Cheer, 1.1f, -330).InAHole().Feels(Feeling.Scared), Pic("💦", 560, 60, 300).Comes(.1f))), "Crack! Stay on the path, Fox.").Or("🪨"),
            new QuestionPage("It's more dangerous than a fridge.", "hot stove", View(Place.Kitchen, Mood.Night, 1.2f, 0, 60,
                cook,
                Spot("fridge", -430, -60, 360, 640, Pic("scenery/fridge", -430, -70, 680)),
                Spot("hot stove", 190, -70, 560, 640, Pic(Stove, 190, -70, 660),
                    new Instead { of = cook },
                    Pic(Stove, 190, -70, 660).Wobbles(3, .1f), Friend("fox", 640, Pose.Mouth, 1.05f, -430).Feels(Feeling.Cries), Pic("💨", 360, 250, 230).Comes(.4f))).Bare(), "Ouch! That was too hot.").Or("🪑"),
            new QuestionPage("You can throw it at your brother all evening.", "pillow", View(Place.Bedroom, Mood.Evening, 1.5f, 0, 60,
                brother,
                Spot("brick", -440, -240, 340, 260, Pic(Brick, -440, -290, 340)),
                Spot("pillow", 60, -200, 460, 360, Pic("pillow", 60, -200, 460),
                    new Instead { of = brother },
                    Friend("mei", -560, Pose.Cheer, 1.15f, -430), Friend("jun", 560, Pose.Fall, 1.1f, -430).Feels(Feeling.Laughs), Pic("pillow", 60, -200, 460).Moves(330, 230, .1f, .4f),
                    Pic("🪶", 560, 400, 170).Comes(.5f).Moves(460, 60, .6f, 2), Pic("🪶", 760, 430, 150).Comes(.6f).Moves(830, 130, .7f, 2))), "Pillow fight! Good luck.").Or("🏺"),
            new QuestionPage("She bites, but she has no teeth.", "duck", View(Place.Park, Mood.Evening, 1.3f, 0, 60,
                walker,
                Spot("crocodile", -500, -150, 640, 480, Pic("🐊", -500, -150, 720)),
                Spot("duck", 130, -190, 380, 400, Pic("🦆", 130, -190, 400),
                    new Instead { of = walker },
                    Friend("fox", 640, Pose.Point, 1.1f, -430).Feels(Feeling.Laughs), AsOne(Pic("🦆", 0, 0, 400).Mirrored()).At(130, -190).Moves(270, -190, .1f, .3f).Wobbles(9, .5f))), "It only tickles!").Or("🐕")));
        // Each of them has an answer for who taps it by mistake.
        foreach (var (name, line) in new[]
        {
            ("duck", "She's only dangerous to bread."),
            ("snowman", "He doesn't crack. He melts!"),
            ("fridge", "Inside it's only cold."),
            ("brick", "No, no! Something soft, please."),
            ("crocodile", "Oh, he has eighty teeth!"),
        })
            foreach (var card in quiz.Get<CardQuizPart>()!.cards.Where(card => card._identifier == name))
                (card._wrongdescription, card._wrongaudio) = (line, Spoken(line, "👩🏻‍⚕️"));
        // The loop above goes by _identifier, in the cards of all questions. A name that no card
        // has is passed over without an error, so rename a Spot and its line together.
        return quiz;

        // The ice is drawn once for the question and again under the hole. Each call makes new
        // nodes with the same shape, so the sheet doesn't jump when it cracks.
        static Node Ice(float x) => AsOne(Oval(x, -280, 680, 230, "#DDF4FF", "#B9E2F7"),
            Stroke("M -200 0 L -60 40 L 30 -30 L 190 20", 12, "#5DA5D8").At(x, -280), Stroke("M -40 80 L 20 0 L -30 -80", 10, "#5DA5D8").At(x + 40, -280));
    }

    /// <summary>
    /// The first five paintings are asked for, in this order, and visitors has one entry for each
    /// of them at the same index: the rose, better than an old sock, goes with Fox and his sock.
    /// Sofa and lamb only hang there as wrong choices, so they have no lines and nothing happens in
    /// them. A sixth question would need its place before these two, a visitor, and a 6 in both
    /// slices.
    /// </summary>
    public Node V5()
    {
        // A painting, what is said of it, and what happens in it as soon as it hangs there.
        (string Name, string Line, string Then, Node Painted, Node Alive)[] paintings =
        [
            ("rose", "It smells good, and it's more beautiful than an old sock!", "Mmm! Fox doesn't need his sock now.",
                View(Place.Garden, 1.2f, 0, 0, Pic("🌹", 0, -20, 960)),
                View(Place.Garden, 1.5f, 0, 60,
                    [.. InRows(12, 6, 290, 230, 0, -40).Select(at => Pic("🌹", at.X, at.Y, 420)), Friend("fox", 0, Pose.Hold, 1.5f, -470, "🌹").Feels(Feeling.Yummy),
                        Pic("🐝", 760, 360, 230).Moves(420, 250, .3f, 1.2f)])),
            ("parrot", "It's more colourful than a zebra!", "Look! Now Zebra is colourful, too.",
                View(Place.Jungle, 1.2f, 0, 0, Pic("🦜", 0, -20, 900)),
                View(Place.Jungle, 1.3f, 0, 60, Pic("🦜", -460, 60, 760).Floating().Wobbles(9, .3f), Friend("🦓", 330, Pose.Cheer, 1.8f, -430), Pic(Worn, 345, -60, 420).Comes(.3f))),
            ("roller coaster", "You ride on it, and you scream. It's more exciting than a bus stop!", "Hold on tight, Panda!",
                View(Place.Park, Mood.Evening, 1.2f, 0, 0, Pic("🎢", 0, 0, 960)),
                View(Place.Park, Mood.Evening, 1.2f, 0, 40, Ride(Friend("panda", 0, Pose.Cheer, 1.05f, -110).Feels(Feeling.Shouts).Floating().Meant()))),
            ("tiger", "It's more dangerous than a kitten!", "Run, Mouse, run!",
                View(Place.Jungle, Mood.Evening, 1.2f, 0, 0, Fierce()),
                View(Place.Jungle, Mood.Night, 1.4f, 0, 60, AsOne(Fierce()).Sized(.68f).At(-330, 130), Friend("mouse", 330, Pose.Run, 1.1f, -400).Feels(Feeling.Scared).FacingRight().Moves(560, -400, .3f, 1.6f))),
            ("water", "In the desert it's more useful than an umbrella!", "Slurp! One more bottle, please!",
                View(Place.Desert, 1.2f, 0, 0, Pic("bottle", 0, -20, 860)),
                View(Place.Desert, 1.4f, 0, 60, AsOne(new[] { (-760, -260), (-440, -300) }.Select(at => Pic("bottle", at.Item1, at.Item2, 260).Turned(90))), Friend(Camel, 290, size: 1.7f, y: -420).Round(1.25f), Pic("bottle", -125, 60, 300).Turned(-110), Pic("🌴", 780, 60, 760))),
            ("sofa", "", "", View(Place.LivingRoom, 1.2f, 0, 0, Pic("scenery/sofa", 0, -60, 900)).Bare(), new("")),
            ("lamb", "", "", View(Place.Farm, 1.2f, 0, 0, Pic("🐑", 0, -30, 800)), new("")),
        ];
        // With each question comes a visitor who has had enough of something else.
        Node[] visitors =
        [
            Visitor(Mood.Day, Friend("fox", 790, Pose.Shrug, .9f, -430).Feels(Feeling.Bored), Pic(Dyed("🧦", "#9C8F7C"), 490, -265, 320), Pic("🪰", 410, -60, 110).Bobs(0, 40, .2f), Pic("🪰", 560, 10, 90).Bobs(0, 40, .7f)),
            Visitor(Mood.Day, Friend("🦓", 640, Pose.Sit, 1, -430).Feels(Feeling.Bored)),
            Visitor(Mood.Evening, Friend("panda", 790, Pose.Stand, .9f, -430).Feels(Feeling.Bored), Pic("🚏", 500, -210, 420)),
            Visitor(Mood.Evening, Friend("mouse", 790, Pose.Stand, .95f, -430), Friend("🐈", 430, Pose.Sit, .85f, -430)),
            Visitor(Mood.Night, Friend(Camel, 780, size: .9f, y: -430), Pic("☂️", 480, -270, 300)),
        ];
        // The paintings are mixed, so that they don't hang in the order of the questions: tiger,
        // sofa, rose, roller coaster, lamb, parrot, water. The numbers given to FewAtOnce count in
        // this order, so "0,1" means the tiger and the sofa, and "4,6" the lamb and the water.
        var hung = new[] { 3, 5, 0, 2, 6, 1, 4 }.Select(i => paintings[i]).ToArray();
        // dragItems and dragItemList come from hung and have to match each other by index.
        // problems and alive come from the first five paintings instead, because CorrectAnswer
        // shows alive[questionNum]: question 0 asks for the rose, so page 0 has to be the one full
        // of roses. An answer such as "rose,place" names the card and the frame.
        var part = new CardDragPart_L11_V5
        {
            dragMode = ITemDragDropMode.SizeRemainOneShow,
            problems = [.. paintings[..5].Select(p => Ask(p.Line, $"{p.Name},place"))],
            dragItems = [.. hung.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Then, _rightaudio = Spoken(p.Then) })],
            dragItemList = [.. hung.Select(p => Painting(p.Name, p.Painted))],
            alive = [.. paintings[..5].Select(p => Later(p.Name, AsOne(p.Alive)))],
        };
        // All five answers end in the name of this one place. It is used for each question again,
        // which is why CorrectAnswer hides the card in it before it goes on. This call has to come
        // before the scene, where slotItemList[0] is put into the frame.
        PlacesFor(part, Group("place", 0, 0, 310, 310, new Shape { Color = "#FFF6E0", Radius = 20 }));
        // Three of them hang there at a time, and a frame has nothing in it.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, -735 + i % 3 * 430, 20))];
        // The living pictures come last and so cover frame, paintings and visitor when one is
        // shown. The seven homes share three positions, -735, -305 and 125: index 4, the lamb, is
        // at -305 like index 1, the sofa. They are 430 apart and a card is 430 wide, so neighbours
        // just touch.
        return On(Place.Museum, Scene(part,
            WithEachQuestion(visitors),
            Panel("frame", 545, 338, 370, 370, "#C98E5C",
                part.slotItemList[0]).Wooden(),
            Group("paintings", 0, 0, 0, 0, [FewAtOnce.Of([.. part.dragItemList], homes, 3, "", "", "0,1", "4,6", "1,4"), .. homes]),
            AsOne(part.alive)));

        // The order hides what the museum has on its walls: the landscape, then a plain wall over
        // it, then the visitor. That wall is 790 high around 155 and ends at -240; the pale strip
        // reaches from -255 to -215 and covers the edge where it meets the floor.
        static Node Visitor(Mood hour, params IEnumerable<IPiece?> there) => AsOne(
        [
            Landscape(new(Place.Museum, hour), 1.2f, 0, 40),
            // Nothing else hangs there.
            Group("", 0, 155, 2600, 790, new Shape { Color = "#F0B7A0", Bottom = "#DB9283", Touchable = false }), Box(0, -235, 2600, 40, 0, "#FFF6E6", "#DCCBB0"),
            .. there,
        ]);

        // Yellow eyes under low brows, and two long teeth.
        static Node Fierce() => AsOne(
        [
            Pic("tiger laughs", 0, 0, 1100).Floating(),
            .. new[] { (-49, 30), (123, 64) }.SelectMany(eye => new[] { Oval(eye.Item1, eye.Item2, 114, 108, "#FFF07A", "#F5B921"), Oval(eye.Item1, eye.Item2 - 4, 26, 66, "#2A1C2E") }),
            Stroke("M -118 -112 L 12 -56 M 62 -84 L 186 -160", 24, "#3A2436"),
            Cut("M 18 70 L 48 72 L 36 122 Z", 3, "#FFFFFF", "#E9EDF6"), Cut("M 88 64 L 118 58 L 110 110 Z", 3, "#FFFFFF", "#E9EDF6"),
        ]).Sized(1.65f).At(-50, -30);

        // Turns an ordinary card into a painting in a frame. It relies on the children "face" and
        // "back" that DragCard makes; the name stays on the card, so that the answer can find it.
        static Node Painting(string name, Node painted)
        {
            var card = DragCard(name, 430, 430);
            card["face"].DestroyChildren();
            // The picture is 386 wide on a card of 430, so 22 of the back can be seen all round,
            // and that is the frame. At 16 to 9 a photo 708 wide is about 398 high, a little more
            // than the mask, so no empty strip is left above or below.
            card["face"].Add(Group("painted", 0, 0, 386, 386, new Mask { Radius = 14 }, Photo(painted, 0, 0, 708)));
            // The back is coloured like the panel around the place, so the painting looks framed
            // wherever it hangs.
            var back = card["back"].Get<Shape>()!;
            (back.Color, back.Radius) = ("#C98E5C", 20);
            return card;
        }
    }

    /// <summary>
    /// Each line of the song has its page, and the first argument names both singers by the voices
    /// they borrow. On the dune the times follow from one another: Camel tips over from 0.1 to 0.4,
    /// slides from 0.4 until 2.8, and the dust comes at 0.9 when he is on his way. The light line
    /// repeats the upper edge of the dune 6 lower, so both paths have to be changed together.
    /// </summary>
    public Node V6() => Song($"{CamelSays},{PenguinSays}",
        ("Sand is more exciting than ice, ice, ice!",
            Page(Place.Desert, Mood.Evening,
                // Down the dune!
                Cut("M -1000 -260 Q -700 -250 -420 -40 Q -120 200 420 330 L -1000 340 Z", 20, "#EDB679", "#C98A55"),
                Stroke("M -1000 -254 Q -700 -244 -420 -34 Q -120 206 420 330", 20, "#FFE0A8"),
                Friend(Camel, -680, Pose.SitOnTheGround, 1.05f, 190).FacingRight().Feels(Feeling.Happy).Floating().Meant().Turns(24, .1f, .3f).Moves(-150, -165, .4f, 2.4f),
                Pic("💨", -470, 90, 220).Comes(.9f),
                Friend(Penguin, 640, Pose.Clap, 1.05f))),
        ("No! An iceberg is twice as nice!",
            View(Place.Snow, Mood.Night, 1.2f, 0, 40,
                Pic("ice-mountain", 330, -140, 820).Floating(),
                Friend(Penguin, 340, Pose.Cheer, .85f, 100).Meant().Bobs(0, 50, .3f).Bobs(0, 50, 1.3f),
                Friend(Camel, -660, size: 1.5f).FacingRight().Feels(Feeling.Scared).Trembles())),
        ("One is hot, and one is cold.",
            Both(1, 1,
                Pic("☀️", -560, 260, 330),
                Friend(Camel, -360, size: 1.5f).FacingRight(),
                Pic("❄️", 560, 260, 300),
                Friend(Penguin, 360, size: 1.2f))),
        ("But a friend is better than gold!",
            Page(Place.Party,
                Friend(Camel, -120, size: 1.6f).FacingRight(),
                Friend(Penguin, 230, size: 1.2f),
                Pic("🏅", -20, -130, 200).Comes(.6f),
                Pic("🏅", 230, -190, 200).Comes(.9f)))).Speaks(Camel, with: CamelSays).Speaks(Penguin, with: PenguinSays);

    public Node V7()
    {
        // Three colours, because Bed takes its index with % 3. Red is missing here, as the undyed
        // rose has it.
        string[] roses = ["#FF9EC4", "#FFD45C", "#FFF3E6"];
        // The word in brackets is the one to be found, and the list behind it has the wrong ones:
        // "dangerous" stands among "beautiful, funny, colourful". Then come the reply, the
        // landscape and how near it is. The next node is seen with the question, so a picture of
        // several pieces is joined by AsOne; all that follows is for after the answer. Scenery
        // that stays, such as Broken and Bed, is made anew for both.
        return AskOnPages(Place.Hills, "rabbit",
            ToRead("Stop, Mouse! There's a hole in the bridge. It's too [dangerous].", "beautiful, funny, colourful", "Mouse is rowing under it. Clever Mouse!", new(Place.River), 1.3f,
                AsOne(Broken(), Friend("mouse", -690, Pose.Walk, 1.1f, Feet).FacingRight()), Broken(), Friend("mouse", -60, Pose.Row, 1, -430).Bobs(0, 16, .2f, 1.2f)),
            ToRead("Grandpa likes red, and blue, and green, and yellow. His scarf is [colourful].", "grey, empty, dangerous", "You can see him from the moon.", new(Place.Hills, Mood.Evening), 1.4f,
                InAScarf(Pose.Stand), InAScarf(Pose.Cheer), Pic("🌕", 260, 200, 330).Comes(.2f), Friend("mouse", 260, Pose.Wave, .4f, 325).Comes(.5f)),
            ToRead("Up, up, up, and then down! This ride is so [exciting].", "boring, quiet, slow", "Hold on to your hat! And to your lunch.", new(Place.Park, Mood.Evening), 1.2f,
                Ride(Friend("fox", 0, Pose.Hold, .95f, -40, "🥪", wears: "👒").Floating().Meant()), Ride(Friend("fox", 0, Pose.Head, 1, -50).Feels(Feeling.Shouts).Floating().Meant()),
                Pic("👒", -200, 200, 260).Moves(260, 330, .1f, 1), Pic("🥪", -130, 100, 230).Moves(330, 60, .3f, 1)),
            ToRead("What's that white mountain in the sea? It's an [iceberg].", "elephant, umbrella, ice cream", "This iceberg is on holiday at the beach.", new(Place.Beach), 1.3f,
                AsOne(Pic("ice-mountain", 290, 90, 330), Friend("rabbit", -330, Pose.UseATelescope, 1.25f, Feet).FacingRight()),
                Pic(OnHoliday, 60, 0, 860), Friend("rabbit", -580, Pose.Head, 1.25f, Feet).Feels(Feeling.Surprised)),
            ToRead("Who can walk through the desert without a drink? A [camel].", "penguin, fish, frog", "But he never says no to an ice cream.", new(Place.Desert, Mood.Evening), 1.2f,
                AsOne(Friend("panda", -480, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Tired), Pic("🌵", 190, -70, 620)),
                Friend("panda", -660, Pose.Head, 1.1f, Feet).Feels(Feeling.Surprised), Friend(Camel, 130, Pose.Eat, 1.6f, Feet), Pic("🍦", -400, -230, 340)),
            ToRead("Hundreds of roses! Mei has never seen anything so [beautiful].", "dangerous, dirty, loud", "The beautiful garden smells of roses.", new(Place.Garden), 1.5f,
                AsOne(Bed(), Friend("mei", -230, Pose.Cheer, 1.2f, Feet).Feels(Feeling.Surprised)),
                Bed(), Friend("mei", -230, Pose.Hold, 1.2f, Feet, "🌹").Feels(Feeling.Content), Pic("🐝", 330, 330, 260).Moves(-230, 330, .1f, .8f)));

        // From here one doesn't see the river's other bridge.
        static Node Broken() => AsOne(Landscape(Place.River, 1.8f, -700, 68), Oval(-640, -430, 760, 220, "#9ED873", "#5E9C45"), Oval(640, -430, 640, 220, "#9ED873", "#5E9C45"), Pic("broken-bridge", 40, -60, 940), Flat("post", -440, -190, 20, 380, "#9AA8C4", 6), Pic("⚠️", -440, 60, 230));

        // 27 roses stand in rows of nine, and i / 9 % 2 moves the middle row 60 to the right, so
        // that its flowers fill the gaps of the others. Every fourth one stays red. The rest
        // change colour by i * 5 % 3: roses 1, 2 and 3 get the indices 2, 1 and 0.
        Node Bed() => AsOne(InRows(27, 9, 150, 130, -230, -110).Select((at, i) => Pic(i % 4 == 0 ? "🌹" : Dyed("🌹", roses[i * 5 % 3]), at.X + i / 9 % 2 * 60, at.Y, 270)));

        // The scarf comes after Grandpa and so lies over him. It is placed by numbers and not tied
        // to his neck: another size, x or pose for him may need another place for the scarf.
        static Node InAScarf(Pose pose) => AsOne(Friend("grandpa", -230, pose, 1.4f, Feet), Pic(Worn, -230, 45, 500).Shining());
    }

    /// <summary>
    /// Place and Who become the names of two cards, and these names tie everything below together.
    /// Look and Animal are pictures. "home Desert" reaches the painter in Paint as "Desert", which
    /// has to be the name of a Place, or that painter returns null; the iceberg has a picture of
    /// its own and needs no such name.
    /// </summary>
    public Node V8()
    {
        (string Place, Sprite Look, string Who, Sprite Animal)[] pairs =
        [
            ("desert", "home Desert", "camel", Camel),
            ("iceberg", Iceberg, "penguin", Penguin),
            ("rainforest", "home Jungle", "monkey", "🐒"),
            ("mountains", "home Mountains", "eagle", "🦅"),
            ("cave", "home Cave", "bat", "🦇"),
            ("sea", "home UnderSea", "octopus", "🐙"),
        ];
        // Together finds an animal's page in seen and then takes the sentence at the same index
        // here. So told has to keep the order of seen: index 4 is the bat there and the line about
        // caves here.
        var part = new C9_L11_V8
        {
            told =
            [
                "Camels live in the desert.",
                "Penguins live on the ice.",
                "Monkeys live in the rainforest.",
                "Eagles live in the mountains.",
                "Bats live in caves.",
                "Octopuses live in the sea.",
            ],
        };
        // Memory comes first, because it makes the table and the cards that are changed below. The
        // lists of cards and pairs are set after it, so that the ones with the animals' pictures
        // are the ones that count.
        var scene = Memory([.. pairs.Select(p => new Word(p.Place, p.Look, p.Who, ""))], part: part);
        // Large cards fill the page.
        var table = scene["cards"];
        // Twelve cards in six columns make two rows. Six cells of 278 with five gaps of 36 are
        // 1848 wide, and two of 364 with one gap of 20 are 748 high. With more pairs, cells or
        // columns have to change, or the cards leave the page.
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (6, new(278, 364), new(36, 20), new(0, 22));
        foreach (var (i, card) in part.cardImageItems.Index())
        {
            // Index 0 puts the coloured ground behind the picture that is on the face already. It
            // is larger than a cell, 400 by 500, so that it reaches all edges. With twelve cards
            // and eight colours, the last four cards repeat the first four.
            card["face"].Add(Box(0, 0, 400, 500, 0, eight[i % 8].Lighter(.6f), eight[i % 8].Lighter(.25f)), 0);
            // Both the ground and the picture are larger than the card, and this cuts them to its
            // shape with round corners.
            card["face"].Add(new Mask { Radius = 40 });
            card["face"]["Image"].Fill(-60);
        }
        // The name is both the key for the pairs and what is said when the card speaks: "desert"
        // becomes "Desert." It mustn't be empty, since its first letter is read.
        static Card Of(string name, Sprite picture) => new()
        {
            _identifier = name,
            _sprite = picture,
            _audio = Spoken(char.ToUpperInvariant(name[0]) + name[1..] + "."),
        };
        // Each row gives two cards, first the place and then who lives there, so index 0 is the
        // desert and 1 the camel. The animal's emoji is wrapped in the picture for cards, which
        // draws it at 540 of 600 and leaves a little room around it.
        part.imageCardList = [.. pairs.SelectMany(p => new[] { Of(p.Place, p.Look), Of(p.Who, $"{OnCard} {p.Animal.Name}") })];
        // The pairs go by the names on the cards, so both halves are taken from the same row as
        // the cards themselves and can't drift apart.
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Place, match2 = p.Who })];
        // The name of each page has to be the animal's name from pairs, because Together looks for
        // it by the card's _identifier. Without a match it stops before anything is said, and the
        // game just goes on.
        part.seen =
        [
            Later("camel", Page(Place.Desert, Friend(Camel, -260, size: 1.7f, y: -440).FacingRight(), Pic(Castle, 480, -130, 640), Pic("☀️", 640, 330, 300))),
            Later("penguin", Page(Place.Snow, Pic("ice-mountain", -430, 60, 900),
                Friend(Penguin, 130, size: 1.6f, y: -430), Friend(Penguin, -230, Pose.Cheer, .8f, -430), Friend(Penguin, 480, Pose.Cheer, .7f, -430), Friend(Penguin, 720, Pose.Cheer, .55f, -430))),
            Later("monkey", Page(Place.Jungle, Near("bough", 0, 400, 1500), Pic("🐒", -100, 20, 700).Floating().Turned(180).Wobbles(12, .2f, .8f).Wobbles(12, 1.4f, .8f), Pic("🍌", 520, -190, 400))),
            Later("eagle", Page(Place.Mountains, Cut("M -1100 560 L -260 -70 Q 0 -190 260 -70 L 1100 560 Z", 40, "#B4BEDA", "#66719A"), Cut("M 60 -100 L 260 -70 L 1100 560 L 330 560 L 230 330 L 260 170 L 130 60 Z", 30, "#93A0C4", "#566190"), Cut("M -330 -20 L -260 -70 Q 0 -190 260 -70 L 340 -10 L 210 50 L 110 -10 L 0 70 L -120 0 L -220 60 Z", 20, "#FFFFFF", "#DCE6F7"),
                Friend("🦅", -1200, Pose.Cheer, .75f, 330).Floating().Moves(0, 110, .1f, .9f), Pic("🪺", 0, 130, 300))),
            Later("bat", Page(Place.Cave, AsOne(new[] { -560, 0, 560 }.Select((x, i) => Pic("bat sleeps", x, 230 - i % 2 * 130, 560).Turned(180))), AsOne(new[] { -330, 230, 790 }.Select((x, i) => Pic("💤", x, 60 - i % 2 * 130, 230).Comes(.2f + i * .2f))))),
            Later("octopus",
                Page(Place.UnderSea, Pic("🐙", 0, 60, 800),
                    AsOne(new[] { (-322, 62), (-300, -82), (-200, -172), (-76, -216), (92, -222), (206, -172), (300, -82), (330, 58) }.Select((at, i) => Sock(i < 4 ? -1 : 1).At(at.Item1, at.Item2).Comes(.1f + i * .12f))))),
        ];
        // The pages lie in a layer of their own, added after the cards and so in front of them,
        // and sized to fill the part. It takes no touches; otherwise it would lie between the
        // child and the cards even while all of its pages are hidden.
        part.Node.Add(new Node("at home") { Touchable = false, With = { part.seen } }.Fill());
        // The game comes after a page on which Jun names two of the homes and sets the task. The
        // two framed pictures have the same size and height, at -465 and 465, in the order in
        // which he speaks of them.
        return scene.After(([("jun", "The camel's home is the desert, and the penguin's is an iceberg."), ("jun", "Who lives where? Find the pairs!")], Page(Place.Island,
            Framed(Page(Place.Desert, Friend(Camel, 0, size: 1.8f, y: -460)), -465, 40, 860, 600),
            Framed(Page(Place.Sea, FarIceberg(0, Friend(Penguin, 0, Pose.Wave, .9f))), 465, 40, 860, 600))));
    }
}
