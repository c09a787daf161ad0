/*
 * Builds one lesson about clothes sizes and materials: its word lists and five activities, V1 to
 * V5, whose scenes are composed in code. Paint registers the lesson's own pictures under text keys
 * when the module loads, and the activities ask for them by those keys, through Shirt or the
 * constants. V1 tells a story, V2 shows the sizes, V3 asks about a second story, V4 is a quiz and
 * V5 follows cotton from plant to blouse. They share helpers such as InShop, InShirt and Face.
 * Placement heights grow upwards, but y inside path strings grows downwards, so signs flip between
 * the two.
 */
using System.Globalization;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Mouse and her cousin Tim live on the shelf of the clothes shop, see everything, and sleep in a glove.</summary>
public sealed partial class C10_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It's too big!", "👗");

    /// <summary>
    /// Nine entries, as in Words and Hosts. Keep the three lists the same length when a word is
    /// added or dropped.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop,
        Place.Theatre,
        Place.Street,
        Place.Market,
        Place.Farm,
        Place.Shop,
        Place.Room,
        Place.Shop,
        Place.Snow,
    ];

    /// <summary>
    /// Six emoji run together without a separator. Each takes two UTF-16 chars, so code that walks
    /// the string must step by whole characters: indexing by char would give half an emoji.
    /// </summary>
    public override string ShopGoods => "👕👗🧣👖🧦🧤";

    /// <summary>
    /// Seller is an emoji constant, and the same value names the figure in Friend(Seller, ...) and
    /// the speaker in the spoken lines, so one edit to the constant changes all of them together.
    /// </summary>
    public override string[] Hosts => ["mouse", Seller, "mouse", Seller, "mei", "mouse", "mouse", "mouse", Seller];

    /// <summary>
    /// Cotton also draws the plants in V4 and V5, and Leather is the bag that Dad and Mum hold in
    /// V4, so a new picture here changes those scenes too.
    /// </summary>
    const string ChangingRoom = "changing-room", Cotton = "cotton-plant", Leather = "👜";

    /// <summary>
    /// Pairs a word with the name of its picture. Medium, ExtraLarge, Fit and Silk exist because
    /// Paint registers them under exactly these names. V4 asks for more than this list holds: wool,
    /// rubber, small, large and extra small occur there and not here.
    /// </summary>
    public override Word[] Words =>
    [
        new("blouse", Blouse),
        new("medium", Medium),
        new("extra large", ExtraLarge),
        new("fit", Fit),
        new("changing room", ChangingRoom),
        new("material", "cloth-rolls"),
        new("cotton", Cotton),
        new("silk", Silk),
        new("leather", Leather),
    ];

    /// <summary>
    /// These sentences are spoken in V1 as well: Mei says the first word for word and the second
    /// after "It fits!", and the seller says the third. Change the wording in both places.
    /// </summary>
    public override Phrase[] Phrases => ["It's too big. Have you got a smaller size?", "What is it made of?", "It's made of silk."];

    public override Phrase[] Tale => ["Two mice watch a clothes shop all day.", "At night they try on a glove: as a sleeping bag it's a perfect fit."];

    /// <summary>
    /// Some of these are emoji, and others, from Medium to LeatherCoat, are keys that Paint fills
    /// with drawings. Such a key can be any text as long as it is unique, since painting and
    /// showing both go through the constant. TimsVoice is no picture: it opens Tim's lines in V1
    /// and is set on his figure in Tim.
    /// </summary>
    const string Seller = "👩🏻‍💼", TimsVoice = "jun", Blouse = "👚", Coat = "🧥", Dress = "👗",
        Medium = "medium", ExtraLarge = "extra large", Fit = "coat that fits", Silk = "silk and its worm",
        Buttoned = "blouse with silver buttons", Ball = "cotton ball", Glove = "leather glove", LeatherCoat = "leather coat",
        // As red as those that Rabbit wears.
        Wellies = "dyed/#E5384F/rubber-boots";

    /// <summary>
    /// Draws the sprite centred at size 600 with a brown light on it. LeatherCoat is the ordinary
    /// coat passed through here, with two pale gleams on top.
    /// </summary>
    static Node Brown(Sprite of) => Named("brown", Pic(of, 0, 0, 600).Lit("#B06A3C"));

    /// <summary>
    /// Shared by Wrong and Right in V3, so that the pullover keeps its colour whether Fox wears it
    /// on his legs or properly. Grandma's wool in V4 repeats the value as a literal and does not
    /// follow a change made here.
    /// </summary>
    static readonly Color Green = "#3FAE5A";

    /// <summary>
    /// Gives the key under which Paint registers a shirt, so "XL" becomes "t-shirt XL". Paint
    /// covers XS, S, M, L, XL and "?"; a new size has to be added to its loop before it is used
    /// here.
    /// </summary>
    static string Shirt(string size) => $"t-shirt {size}";

    /// <summary>
    /// Runs once, when the module is loaded and before other code in it can use these pictures. For
    /// that the method must stay static, without parameters, returning nothing, and reachable from
    /// the whole module, hence internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Index supplies the position that makes the shirts grow, so the order from small to large
        // matters. Both loop variables are new on each turn, so a drawing function that runs later
        // still sees its own size and number.
        foreach (var (i, size) in new[] { "XS", "S", "M", "L", "XL", "?" }.Index())
        {
            // The shirt widens by 50 a step and stops at 600: XS is 400, M is 500, XL is 600, and
            // "?" would be 650 but is held at 600. The letters grow by 14 a step, from 150 for XS
            // to 206 for XL.
            Sprite.Paint(Shirt(size), () =>
            [
                Pic("t-shirt-plain", 0, 0, Math.Min(600, 400 + i * 50)),
                Text(size, 150 + i * 14, 0, -18, 400, color: Color.Red, weight: 800),
            ]);
            // The letters alone, without a shirt, to be laid on the front of a dressed figure.
            // InShirt takes this one when the figure stands at x of 0 or more and the mirrored one
            // when x is below 0, so both must be painted for each size that is worn.
            Sprite.Paint($"worn {size}", () => [Text(size, 200, 0, -90, 600, color: Color.Red, weight: 800)]);
            // For whoever looks to the right.
            Sprite.Paint($"mirrored {size}", () => [Text(size, 200, 0, -90, 600, color: Color.Red, weight: 800).Mirrored()]);
        }
        // The ring is two discs: white 256 wide over yellow 290 wide leaves an edge of 17. M comes
        // after the discs so that they don't cover it, while S comes before them and slips under
        // the ring.
        Sprite.Paint(Medium, () =>
        [
            Pic(Shirt("S"), -215, -30, 280),
            Pill("ring", 0, 0, 290, 290, "#FFC93C"),
            Pill("inside", 0, 0, 256, 256, Color.White),
            Pic(Shirt("M"), 0, 0, 290),
            Pic(Shirt("L"), 205, 20, 290),
        ]);
        // The tiny S in the lower left corner gives the scale. XL fills the card at 600, and
        // without something small beside it the shirt would look like any other.
        Sprite.Paint(ExtraLarge, () =>
        [
            Pic(Shirt("XL"), 0, 20, 600),
            Pic(Shirt("S"), -210, -230, 130),
        ]);
        // Mei is drawn after the mirror and so stands in front of it. Her feet are at -300 instead
        // of the usual Ground, which keeps her whole figure on the card.
        Sprite.Paint(Fit, () =>
        [
            Pic("🪞", 170, 10, 430),
            Friend("mei", -110, Pose.Cheer, 1.15f, -300).PutsOn(Coat),
        ]);
        Sprite.Paint(Silk, () => [Pic("silk-scarf", 0, 40, 560), Pic("🐛", 150, -180, 220)]);
        // Smooth and shiny, with seams.
        Sprite.Paint(Glove, () =>
        [
            Box(-205, -40, 100, 290, 50, "#C25E1C", "#8E400E").Turned(28),
            .. new[] { (-112, 130, 260), (-22, 165, 300), (68, 145, 280), (152, 95, 230) }.Select(finger => Named("coat", Box(finger.Item1, finger.Item2, 92, finger.Item3, 46, "#CE661E", "#9C480F"))),
            Named("coat", Box(20, -60, 372, 300, 90, "#C25E1C", "#8E400E")),
            // Its fleece looks out at the wrist.
            .. SideBySide(6, 70).Select((x, i) => Oval(10 + x, i % 2 * 14 - 216, 104, 112, "#FFF9EC", "#E6D3B4")),
            .. new[] { -66, 24, 112 }.Select(seam => Stroke("M 0 0 V 96", 6, "#F0B684").At(seam, 96)),
            .. new[] { (-126, 165, 130), (-38, 205, 150), (52, 180, 140), (138, 125, 110) }.Select(gleam => Flat("gleam", gleam.Item1, gleam.Item2, 16, gleam.Item3, "#FFFFFF90", 8)), Flat("gleam", -110, -50, 22, 150, "#FFFFFF60", 11).Turned(-8),
        ]);
        // The two gleams are one curve and its reflection: the x values in the second path have
        // the opposite sign, and the strokes stand at -153 and 153. Edit them as a pair, or the
        // coat turns lopsided.
        Sprite.Paint(LeatherCoat, () => [Brown(Coat), Stroke("M 26 -70 Q -4 -10 -26 70", 12, "#FFD9B058").At(-153, 70), Stroke("M -26 -70 Q 4 -10 26 70", 12, "#FFD9B058").At(153, 70)]);
        // Registers "red button" for Dad's shirt scene in V2 and "yellow button" for Bear's coat
        // in V1. Crossing two x values with two y values gives the four holes, at 70 to either
        // side of the middle.
        foreach (var (colour, edge, face, hole) in new[] { ("red", "#E5484D", "#F0747A", "#8E2530"), ("yellow", "#EFA52C", "#FFD75A", "#8A5A14") })
            Sprite.Paint($"{colour} button", () => [Pill("button", 0, 0, 560, 560, edge), Pill("rim", 0, 0, 440, 440, face), .. new[] { -70, 70 }.SelectMany(x => new[] { -70, 70 }.Select(y => Pill("hole", x, y, 70, 70, hole)))]);
        // The white ball with its face that the farmer holds in V5. Fluff places the face after
        // its own ovals, so the face lies on top.
        Sprite.Paint(Ball, () => [Fluff(0, 0, 1.5f, Face(0, 10, .85f))]);
        // The collar is one path drawn for side -1 and side 1, so its halves mirror each other.
        // Its numbers are formatted with the invariant culture because some cultures write a minus
        // sign that a path parser would not read. The buttons step down by 58 from 56: 56, -2,
        // -60, -118 and -176, all on the strip that reaches from 88 to -212.
        Sprite.Paint(Buttoned, () =>
        [
            Pic(Blouse, 0, 0, 600),
            // A collar, and five buttons below it.
            Box(0, -62, 84, 300, 14, "#FF8ADA", "#EC4DB6"),
            .. new[] { -1, 1 }.Select(side => Cut(string.Create(CultureInfo.InvariantCulture, $"M {side * 128} -150 Q {side * 60} -120 0 -112 L {side * 44} -26 L {side * 160} -84 Z"), 10, "#FFFFFF", "#F6D3E6")),
            .. Enumerable.Range(0, 5).Select(i => Pill("button", 0, 56 - i * 58, 42, 42, "#7E8CB0", Pill("shine", 0, 0, 30, 30, "#E9EEF9"))),
        ]);
    }

    /// <summary>Mouse's cousin, in his blue cap.</summary>
    static Node Tim(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null)
    {
        // Tim is the mouse emoji as a figure, told apart from his cousin by the cap and by his own
        // clothes colours.
        var tim = Friend("🐭", x, pose, size, y, holds, "🧢").Dressed("#57C568", "#3F7BC0");
        // The lines in V1 name him by this voice and not by his picture, so the figure has to
        // carry it too. The actor is read from what Dressed returns, and a node without one would
        // fail here with a null reference.
        tim.Get<Actor>()!.Voice = TimsVoice;
        return tim;
    }

    /// <summary>
    /// The clothes share 900 units of a rail 960 long: three of them stand 300 apart, and more
    /// would move closer together. A square picture of 330 centred at 230 ends at 395, just below
    /// the middle of the rail at 400, so the clothes seem to hang from it.
    /// </summary>
    static Node[] Rail(float x, params IReadOnlyList<Sprite> clothes) =>
    [
        Flat("rail", x, 400, 960, 22, "#8FA3BC", 11),
        .. clothes.Zip(SideBySide(clothes.Count, 900f / clothes.Count), (thing, at) => Pic(thing, x + at, 230, 330)),
    ];

    /// <summary>The clothes shop has four corners: coats and a mirror, shoes, hats and scarves, and the changing rooms.</summary>
    static Node Wall(int corner = 0, Mood hour = Mood.Day) => AsOne(
        [
            Landscape(new(Place.Shop, hour), 1.5f, (corner % 4) switch { 0 => 420, 1 => -420, 2 => 420, _ => 0 }, 60),
            Near("rug", 0, -430, 1500),
            .. (corner % 4) switch
            {
                0 => [.. Rail(-420, Coat, Dress, LeatherCoat), Pic("🪞", 760, 60, 640).Floating()],
                1 => [.. Niche(640, 130, 560, 560, ["👞", "👢"], [Wellies, "👟"])],
                2 => [.. Niche(-640, 130, 560, 560, ["🎩", "👒"], ["🧤", "🧣"])],
                _ => (Node[])[.. SideBySide(3, 640).Select(x => Cabin(x))],
            },
        ]);

    /// <summary>A deep cupboard without doors.</summary>
    static IEnumerable<Node> Niche(float x, float y, float width, float height, params Sprite[][] rows) =>
    [
        Box(x, y, width + 50, height + 50, 70, "#F0C79C", "#BC8353"),
        Box(x, y, width, height, 50, "#8A5A42", "#C99A74"),
        .. rows.SelectMany((row, i) =>
        {
            // Finds the height of the shelf under row i, counted from the top, and lifts it by 12.
            // With y 130, height 560 and two rows, the shelves lie at 142 and -138. The second is
            // 28 thick and so ends at -152, closing the cupboard at its floor, which is at -150.
            var board = y + height / 2 - (i + 1) * height / rows.Length + 12;
            // Spreads the row evenly, so two things in a width of 560 stand 280 apart. The board
            // is appended after them and is drawn over their lower edges, which makes them stand
            // on it.
            return row.Zip(SideBySide(row.Length, width / row.Length), (thing, at) => Pic(thing, x + at, board + 108, 200)).Append(Box(x, board, width, 28, 0, "#F0C79C", "#BC8353"));
        }),
    ];

    // As it is on its card.
    static Node Cabin(float x) => AsOne(
        Box(x, 40, 500, 760, 40, "#7CCBC4", "#4FA7A3"), Box(x, 0, 440, 640, 10, "#3E6C78", "#2F5460"),
        Curtain(x),
        Flat("rail", x, 345, 470, 22, "#FFD75A", 11));

    /// <summary>
    /// Six strips 76 wide at steps of 73 overlap by 3, so no gap shows between them. Together they
    /// are 441 wide and just cover the dark opening of 440 in Cabin. They hang from 340 down to
    /// -180, while the opening goes down to -320, so the cabin stays open at the bottom.
    /// </summary>
    static Node Curtain(float x) => AsOne(SideBySide(6, 73).Select((at, i) => Box(x + at, 80, 76, 520, 30, i % 2 == 0 ? "#FFD9A8" : "#FFCB8C", i % 2 == 0 ? "#F5B978" : "#EBA961")));

    /// <summary>
    /// The wall goes first, so whatever the caller passes is drawn in front of it. Corner 0 has
    /// coats and a mirror, 1 shoes, 2 hats and scarves, 3 the changing rooms. Wall takes the
    /// remainder by 4, so 4 is the same as 0, but a negative odd number lands on the changing
    /// rooms.
    /// </summary>
    static Node InShop(int corner, params IEnumerable<IPiece?> with) => Page(Place.Shop, [Wall(corner), .. with]);

    // The moon shines in.
    static Node AtNight(int corner, params IEnumerable<IPiece?> with) => Page(Place.Shop, Mood.Night,
        [Wall(corner, Mood.Night), Box(0, 0, 2000, 1120, 0, "#20308A98", "#2B46A870"),
            Cut("M -130 -600 L 230 -600 L 720 600 L -480 600 Z", 10, "#D6E6FF40").At(100, 0),
            .. new[] { (-700f, 300f), (-330, 120), (520, 330), (800, 60) }.Select(gleam => Pic("✨", gleam.Item1, gleam.Item2, 90)), .. with]);

    /// <summary>
    /// Rabbit with boots on, which stands for rubber in V4: as the thing to choose, in the rain,
    /// and with the basketball.
    /// </summary>
    static Node InWellies(float x, Pose pose = Pose.Cheer, float size = 1, float y = Ground, Sprite? holds = null) => Friend("rabbit", x, pose, size, y, holds).Wears(Clothes.Boots);

    /// <summary>
    /// A page pairs its spoken lines with a stage; a line starts with the speaker and may add a
    /// mood after a space. Days in the shop use InShop, the night AtNight and InGlove. Bear's three
    /// buttons start on his coat and leave at .6, 1 and 1.4 seconds, and on the next page two fly
    /// in from outside, at 900 and -900. On the last page Turned(-90) brings the cuff round to the
    /// tails at 135 and 175, and the glove comes after them to hide where they begin.
    /// </summary>
    public Node V1() => By(new C10_L21_V1(), () => Story(
        ([("mouse", "Sit down, Tim! The shop is opening.")],
            InShop(2,
                Plank(0, -145, 2000, 64), Pic("🎩", -620, 30, 330), Pic("👒", -260, -20, 300), Pic("🧢", 840, -40, 230),
                Friend("mouse", 130, Pose.Mouth, 1.25f, -112),
                Tim(540, Pose.Wave, 1.15f, -112))),
        ([("bear effort", "It's too small!")],
            InShop(3,
                Friend("bear", 60, Pose.Shoulders, 1.25f).PutsOn(Coat).Feels(Feeling.Effort),
                Pic("yellow button", 60, -120, 100).Moves(-640, 260, .6f, .7f),
                Pic("yellow button", 60, -180, 100).Moves(760, 320, 1, .7f),
                Pic("yellow button", 60, -60, 100).Moves(-720, -60, 1.4f, .7f))),
        ([($"{TimsVoice} scared", "Help! A button! And another one!")],
            InShop(1,
                Tim(-60, Pose.Fall, 2.1f),
                Pic("yellow button", 900, 420, 260).Moves(330, -250, .2f, .6f),
                Pic("yellow button", -900, 420, 260).Moves(-560, -270, .9f, .6f))),
        ([("mei shy", "It's too big. Have you got a smaller size?")],
            InShop(0,
                Lost(-300),
                Friend(Seller, 420, Pose.Think, 1.15f))),
        ([(Seller, "Here's a medium one, madam.")],
            InShop(3, Friend(Seller, 160, Pose.Hold, 1.2f, holds: Blouse), Friend("mei", -420, Pose.Clap, 1.25f))),
        ([("mei happy", "It fits! What is it made of?"), (Seller, "It's made of silk.")],
            InShop(2,
                Pic("🪞", -40, 0, 620),
                Friend("mei", -420, Pose.Dance, 1.3f).Wears(Clothes.TShirt).PutsOn(Blouse),
                Friend(Seller, 430, Pose.Point, 1.15f),
                Pic("🐛", 130, -230, 200).Comes(3))),
        ([($"{Seller} tired", "Good night, clothes!")],
            AtNight(0,
                Pill("lamp", 420, 330, 170, 170, "#FFF1A8").Leaves(1),
                Friend(Seller, 420, Pose.PointUp, 1.15f))),
        ([("mouse happy", "Now it's our turn!")],
            AtNight(3, Friend("mouse", 60, Pose.Jump, 1.8f), Tim(520, Pose.Cheer, 1.8f))),
        ([($"{TimsVoice} surprised", "This shoe is too wide. I can hear myself twice!")],
            AtNight(1, Tim(-70, Pose.Shout, 1.3f, -190).Floating(), Pic("👟", 60, -130, 1000))),
        ([("mouse surprised", "This hat is too dark. But look, a leather glove!")],
            AtNight(2, Friend("mouse", -360, Pose.Point, 1.9f), Pic("🎩", -360, 120, 420), Pic(Glove, 420, -100, 560))),
        ([($"{TimsVoice} tired", "It's warm, and it fits. Good night!")],
            InGlove()),
        ([($"{Seller} scared", "Why has this glove got two tails?")],
            InShop(2,
                Friend(Seller, -420, Pose.Head, 1.25f),
                // It lies on its shelf, and they hang down.
                Plank(330, -118, 760, 50),
                MouseTail(135, -1), MouseTail(175, 1),
                Pic(Glove, 360, 110, 600).Turned(-90).Grows(1.05f, .4f, .8f).Grows(1, 1.3f, .8f)))));

    /// <summary>Mei has it on: only her eyes look out of the collar, and its sleeves lie on the floor.</summary>
    static Node Lost(float x)
    {
        // Gives the body and both sleeves the same name, fill and edge, so that they look like one
        // garment.
        static Node Sewn(string path) => Named("coat", Cut(path, 16, "#FF7FD2", "#E23FA8"));
        // Draws the right sleeve, which runs down from the shoulder and along the floor. The cuff
        // box sits at -472 because the path ends between 444 and 500, measured downwards. It is a
        // function so that the left side can have a sleeve of its own to mirror.
        static Node Sleeve() => AsOne(
            Sewn("M 0 -60 Q 130 -60 190 60 Q 250 220 262 400 Q 330 440 390 444 V 500 H 200 Q 120 470 110 330 Q 90 190 0 130 Z"),
            Box(385, -472, 54, 84, 18, "#FFFFFF", "#F6D3E6"),
            Stroke("M 150 90 Q 190 120 214 110", 9, "#B92A8850"), Stroke("M 150 220 Q 200 250 236 236", 9, "#B92A8850"), Stroke("M 160 350 Q 210 380 250 362", 9, "#B92A8850"));
        // The order does the hiding: Mei first, then the blouse over her, with the sleeves before
        // the body so that it covers their shoulder ends, and collar and buttons last. The buttons
        // go from -80 down to -432, above the hem at about -490. All of it is built around 0 and
        // moved to x at the end, so Mei and the blouse stay together.
        return AsOne(Friend("mei", 0, Pose.Mouth, 1.3f, Ground + 48), AsOne(
        [
            Sleeve().At(110, 0), AsOne(Sleeve()).Mirrored().At(-110, 0),
            Sewn("M -150 -90 H 150 Q 200 -60 200 60 Q 200 300 224 490 Q 110 516 0 500 Q -110 516 -224 490 Q -200 300 -200 60 Q -200 -60 -150 -90 Z"),
            .. new[] { -150f, -80, 90, 160 }.Select(fold => Stroke("M 0 -150 Q 20 0 0 170", 10, "#B92A8845").At(fold, -290)),
            Cut("M -230 -130 Q -110 -90 0 -90 L -50 50 Q -190 30 -250 -40 Z", 10, "#FFFFFF", "#F6D3E6"), Cut("M 230 -130 Q 110 -90 0 -90 L 50 50 Q 190 30 250 -40 Z", 10, "#FFFFFF", "#F6D3E6"),
            .. Enumerable.Range(0, 5).Select(i => Pill("button", 0, -80 - i * 88, 54, 54, "#7E8CB0", Pill("shine", 0, 0, 38, 38, "#E9EEF9"))),
        ]).At(0, 60).Sized(.86f).Meant()).At(x, 0);
    }

    // The moon looks down on their bed: only their heads are out of it.
    static Node InGlove() => Page(new Backdrop(Place.Paper),
        Box(0, 0, 2000, 1120, 0, "#4A4A86", "#34346C"), AsOne(SideBySide(6, 340).Select(x => Flat("gap", x, 0, 10, 1120, "#2A2A5C", 0))),
        Cut("M -330 -600 L 330 -600 L 640 600 L -640 600 Z", 10, "#D6E6FF38"),
        Box(0, 270, 1060, 500, 170, "#FFFFFF", "#C9D4F2"),
        AsOne(Friend("mouse", 0, Pose.Stand, 1.25f, 0).Feels(Feeling.Asleep)).At(-150, -100).Turned(5).Meant(), Tim(160, Pose.Stand, 1.25f, -100).FacingRight().Feels(Feeling.Asleep).Turned(-5).Meant(),
        Pic(Glove, 0, -260, 940).Turned(180).Grows(1.03f, .4f, 1.2f).Grows(1, 1.7f, 1.2f), Pic("💤", 620, 330, 230));

    // Out of the cuff, over the edge of the shelf, and its end curls up.
    static Node MouseTail(float x, float side) => Group("tail", x, 10, 0, 0, Cord("#F2A9C0", 18,
        Enumerable.Range(0, 30).Select(i => i < 18 ? new Vector2(side * (i * 9 + MathF.Sin(i * .5f) * 16), i * -9)
            : new Vector2(side * (153 + MathF.Sin((i - 17) * .42f) * 46), -153 - (1 - MathF.Cos((i - 17) * .42f)) * 46 + (i - 17) * 3)))).Wobbles(8, .3f).Wobbles(8, 1.1f);

    /// <summary>Somebody who has that very T-shirt on.</summary>
    static Node InShirt(string size, string who, float x, Pose pose, float large, float y = -430) =>
        Friend(who, x, pose, large, y).Wears(Clothes.TShirt).Dressed("#FFC93C", front: $"{(x < 0 ? "mirrored" : "worn")} {size}");

    // Whatever he has got into hides the rest of him.
    static Node BearsLegs(float upTo) => Group("legs", 0, -420, 1000, 2 * upTo, new Mask(), Friend("bear", 0, Pose.Head, 1.2f, 10).Meant());

    /// <summary>
    /// A head by itself, because the bear in BearsLegs is cut off by a mask. That mask is centred
    /// at -420 and reaches upTo above it: 180 ends at -240, behind a shirt that goes down to -400.
    /// OneSleeve draws the head last, so it lies over the collar.
    /// </summary>
    static Node BearsHead() => Pic("🐻", 0, 330, 430).Wobbles(5, .2f).Wobbles(5, 1.1f);

    /// <summary>
    /// An arm pointing up before it is turned, with the paw at its upper end. The outer toes sit
    /// lower than the middle one, at 78.4 against 92, which rounds the paw. OneSleeve draws both
    /// paws before the shirt, so the cloth covers the other ends.
    /// </summary>
    static Node Paw(float x, float y, float angle) => AsOne(Box(0, -70, 74, 200, 37, "#9A6138", "#7C4A28"), Oval(0, 44, 110, 104, "#9A6138", "#7C4A28"),
        AsOne(new[] { -34f, 0, 34 }.Select(toe => Oval(toe, 92 - Math.Abs(toe) * .4f, 38, 56, "#9A6138", "#7C4A28")))).At(x, y).Turned(angle).Wobbles(9, .4f).Wobbles(9, 1.3f);

    /// <summary>Bear's head has found the collar, and both his arms the same sleeve.</summary>
    static Node OneSleeve(float x) => AsOne(BearsLegs(180), Paw(330, 70, -45), Paw(350, -20, -80), Pic(Shirt("XL"), 0, -20, 760), BearsHead()).At(x, 0);

    /// <summary>
    /// The height is fixed for a line near 400. A peg reaches from 343 to 413, so it grips the cord
    /// of Hung both at its ends, at 400, and where it sags to 372, as well as the straight cord in
    /// the theatre.
    /// </summary>
    static Node Peg(float x) => Box(x, 378, 22, 70, 8, "#E9B97C", "#B97B4B");

    // They hang on a line.
    static Node Hung(params IReadOnlyList<(string Size, float X, float Large)> shirts) => AsOne(
    [
        Cord("#FFFFFF", 12, new(-1000, 400), new(0, 372), new(1000, 400)),
        .. shirts.Select(shirt => AsOne(Pic(Shirt(shirt.Size), shirt.X, 390 - shirt.Large * .42f, shirt.Large), Peg(shirt.X - shirt.Large * .14f), Peg(shirt.X + shirt.Large * .14f))),
    ]);

    /// <summary>
    /// Goes through S, M, L, XL and XS, worn by Pip, Mei, Dad, Bear and Mouse. V4 gives the same
    /// sizes to the same figures, so a change of wearer belongs in both.
    /// </summary>
    public Node V2()
    {
        // The XL shirt hung up at 950 wide, with pegs 170 to either side. It has no cord of its
        // own and needs the one on the theatre page behind it.
        static Node Tent(float x) => AsOne(Pic(Shirt("XL"), x, 24, 950), Peg(x - 170), Peg(x + 170));
        // Each line is seen from another side.
        static Tells Seen(string who, string line, Place place, float zoom, params IEnumerable<IPiece?> there) => new(who, line, View(place, zoom, 0, 60, there));
        // An entry is a backdrop with the lines told in front of it. Most lines go through Seen,
        // which brings its own view and zoom; the theatre lines don't, because they need the
        // page's cord. There the shirt moves from 300 to 440 to make room for Bear and then gives
        // way to smaller shirts that he climbs through. Dad's button flies off growing sixfold,
        // from 60 to 360, and Mouse carries it in the next line.
        return Pages.Of(new C10_L21_V2(),
            (Page(Place.Garden),
            [
                Seen(Seller, "S means small.", Place.Garden, 1.4f, Hung(("S", 330, 520)), Friend(Seller, -420, Pose.Point, 1.35f, -430).FacingRight()),
                Seen(Seller, "Pip is small, but her voice isn't.", Place.Garden, 1.6f, Friend(Seller, -480, Pose.Ears, 1.4f, -430), Friend("pip", 300, Pose.Shout, 1.35f, -430)),
                Seen(Seller, "The sleeves end at her wings.", Place.Garden, 2, InShirt("S", "pip", 0, Pose.Shrug, 2.2f, -520)),
                Seen("pip happy", "Yes, that's mine!", Place.Garden, 1.3f, InShirt("S", "pip", -200, Pose.Jump, 1.5f), Friend(Seller, 480, Pose.Clap, 1.35f, -430)),
            ]),
            (Page(Place.Playground),
            [
                Seen(Seller, "M is for medium.", Place.Playground, 1.4f, Hung(("M", -300, 660)), Friend("mei", 420, Pose.PointUp, 1.3f, -430)),
                Seen(Seller, "It lives between small and large.", Place.Playground, 1.7f, Friend("mouse", -130, Pose.Cheer, .6f, 200).Meant(), Hung(("S", -620, 400), ("M", -130, 560), ("L", 520, 760))),
                Seen(Seller, "Mei is turning round.", Place.Playground, 1.4f, InShirt("M", "mei", 0, Pose.Dance, 1.45f)),
                Seen("mei happy", "Not too long and not too short!", Place.Playground, 2, InShirt("M", "mei", 0, Pose.Shrug, 2, -520)),
            ]),
            (Page(Place.Street),
            [
                Seen(Seller, "There's an L on Dad's shirt.", Place.Street, 1.4f, InShirt("L", "dad", 260, Pose.Stand, 1.35f), Friend(Seller, -400, Pose.Point, 1.3f, -430).FacingRight()),
                Seen(Seller, "He's breathing in.", Place.Street, 1.8f, InShirt("L", "dad", 0, Pose.Shoulders, 1.6f, -500).Feels(Feeling.Effort).Round(.6f)),
                Seen(Seller, "He's breathing out. Pop!", Place.Street, 1.8f, InShirt("L", "dad", -200, Pose.Laugh, 1.6f, -500), Pic("red button", -200, -250, 60).Moves(620, 130, .3f).Grows(6, .3f, 1)),
                Seen(Seller, "His trousers have lost a button, but the shirt fits.", Place.Street, 1.4f, InShirt("L", "dad", -330, Pose.Cheer, 1.35f), Friend("mouse", 400, Pose.Carry, 1.4f, -430, "red button")),
            ]),
            (Page(Place.Theatre, Cord("#FFE9A8", 14, new(-1000, 400), new(1000, 400))),
            [
                new("fox surprised", "XL! Who put a tent in here?", Friend("fox", -560, Pose.Eyes, 1.25f), Tent(300)),
                new(Seller, "It isn't a tent. It's extra large.", Friend(Seller, -560, Pose.Laugh, 1.25f), Tent(300)),
                new(Seller, "Bear, come here, please!", Friend(Seller, -720, Pose.Wave, 1.05f), Tent(440), Friend("bear", -260, Pose.Stand, 1.15f).Comes(.2f)),
                new(Seller, "He's going in at the bottom.", Friend(Seller, -640, Pose.Point, 1.15f), AsOne(BearsLegs(262), Pic(Shirt("XL"), 0, 130, 800).Wobbles(6, .3f).Wobbles(6, 1.2f)).At(300, 0)),
                new(Seller, "He's coming out at the top.", Friend(Seller, -640, Pose.PointUp, 1.15f), OneSleeve(260)),
                new("bear surprised", "It's too big, even for me!", InShirt("XL", "bear", 0, Pose.Shrug, 1.25f, Ground).Round(.9f)),
            ]),
            (Page(Place.Bedroom),
                [Seen(Seller, "And XS? That's for Mouse, and for her teddy.", Place.Bedroom, 1.7f,
                    InShirt("XS", "mouse", -260, Pose.Shrug, 1.7f, -460), Pic("🧸", 380, -170, 560), Pic(Shirt("XS"), 380, -240, 430).Floating())]));
    }

    /// <summary>
    /// Five story pages, handed over through LooksFirst, give the answers to three questions. The
    /// wording of the story and the questions has to agree, for instance on the wool and on the
    /// hole that Fox took for his tail.
    /// </summary>
    public Node V3()
    {
        // He has put his legs into the sleeves, and his tail looks out where his head should.
        static Node Wrong(float x, Pose pose, float size = 1.3f, float y = Ground)
        {
            // The edge is the fill made darker by .12, so one colour is enough for a knitted
            // piece.
            static Node Wool(string path, Color color) => Named("coat", Cut(path, 16, color, color.Darker(.12f)));
            // The number of ribs is the width divided by 16 and cut to a whole number: 236 gives
            // 14 and 100 gives 6. Cutting down keeps the last rib inside the band. These x and y
            // are its own parameters and not those of Wrong.
            static IEnumerable<Node> Ribbed(float x, float y, float width) =>
                [Box(x, y, width, 30, 12, "#2E8A4B", "#236E3B"), .. SideBySide((int)(width / 16), 16).Select(rib => Flat("rib", x + rib, y, 4, 22, "#1C5A30", 2))];
            // Fox takes size directly and the pullover gets it through Sized, since it is drawn
            // for size 1; leave one out and they no longer fit each other. The path puts the waist
            // at -226 and the leg ends at -62, measured downwards, so the ribbed bands stand at
            // 228 and 58. Fox faces right, and his tail comes out on the left, through the neck
            // hole.
            return AsOne(Friend("fox", 0, pose, size, 0).FacingRight(), AsOne(
            [
                Wool("M -108 -226 Q 0 -240 108 -226 L 138 -150 Q 142 -100 106 -62 H 14 L 8 -112 H -8 L -14 -62 H -106 Q -142 -100 -138 -150 Z", Green),
                .. Ribbed(0, 228, 236), .. Ribbed(60, 58, 100), .. Ribbed(-60, 58, 100),
                Stroke("M -122 -176 L -84 -148 L -46 -176 L -8 -148 L 30 -176 L 68 -148 L 106 -176 L 126 -160", 16, Color.White),
                // The hole for his head.
                Oval(-142, 96, 62, 104, "#2E8A4B", "#236E3B"), Oval(-146, 100, 40, 76, "#1C5A30"), Stroke("M -150 -92 Q -182 -104 -194 -146", 52, "#F07A30", "#D8601F"),
            ]).Sized(size)).At(x, y);
        }
        // Fox with the pullover on as it should be, in the same Green as in Wrong, so it can be
        // recognised as the same piece.
        static Node Right(float x, Pose pose) => Friend("fox", x, pose, 1.25f).Dressed(shirt: Green);
        // Both figures are kept in variables because each is put on its page and also named by an
        // Instead as the figure to replace. A second call would make another node, and the one on
        // the page would stay.
        Node asks = Friend("fox", -620, Pose.Shrug, 1.25f), large = Wrong(60, Pose.Shrug, 1.7f, -350);
        // One touches him where one means.
        static Node On(string part, float x, float y, float width, float height, params IEnumerable<IPiece?> found) => Spot(part, x, y, width, height, AsOne(), found);
        // The second text of a question is the answer and has to be the name of a Spot on its
        // page: pullover, wool, tail. In the last question the spots are bare areas over the big
        // Fox and follow his place and size. His tail ends at (-194, 146) in the drawing, which at
        // 1.7 times and moved by (60, -350) is about (-270, -102), inside the area centred at
        // (-310, -90). Move or resize him and the areas must move too.
        return AskOnPages(new C10_L21_V3(), Place.Street, "mouse",
            new("What did he really buy?", "pullover", InShop(3,
                asks,
                Spot("trousers", -150, -60, 340, 460, Pic("👖", -150, -60, 430)),
                Spot("pullover", 320, -60, 420, 460, Pic("jumper", 320, -60, 460), new Instead { of = asks }, Right(320, Pose.Cheer)),
                Spot("socks", 770, -190, 300, 330, Pic("🧦", 770, -190, 320))),
                "And it's a nice one.")
            { Wrong = "No, it has two sleeves." },
            new("What's it made of?", "wool", Page(Place.Farm,
                Right(-620, Pose.Think),
                Spot("cotton", -150, -120, 330, 500, Pic(Cotton, -150, -110, 500)),
                Spot("wool", 290, -120, 460, 500, Friend("🐑", 290, Pose.Stand, 1.2f), Friend("🐑", 290, Pose.Cheer, 1.3f), Pic("🧶", 560, -230, 230).Comes(.2f)),
                Spot("silk", 740, -200, 400, 400, Friend("🐛", 740, Pose.Stand, .9f))),
                "A sheep says hello.")
            { Wrong = "No, think of a sheep." },
            new("What did he put through the hole for his head?", "tail", View(Place.Street, 1.5f, 0, 60, large,
                On("tail", -310, -90, 300, 330, new Instead { of = large }, Wrong(60, Pose.Cheer, 1.7f, -350).Wobbles(4, .1f), Pic("💨", -560, -120, 330).Comes(.2f)),
                On("head", 60, 290, 560, 440), On("foot", 60, -360, 400, 120)),
                "It was nice and cool there.")
            { Wrong = "No, it's long, red and soft." })
            .LooksFirst(
                ([("fox sad", "These trousers are too big. Have you got a smaller size?")], InShop(0, Wrong(-260, Pose.Shrug, 1.35f), Friend("mouse", 420, Pose.Stand, 1.5f))),
                ([("mouse laughs", "Fox, your legs are in the sleeves!")], View(Place.Shop, 1.4f, 0, 60, Wall(1), Wrong(-300, Pose.Shrug, 1.65f, -370), Friend("mouse", 460, Pose.Laugh, 1.5f, -400))),
                ([("fox surprised", "So it's a pullover?")], View(Place.Street, 1.3f, 0, 60, Friend("fox", 0, Pose.Hold, 1.4f, -430, holds: "jumper"))),
                ([("mouse", "It's made of wool, and it has a hole for your head.")], Page(Place.Street, Pic("jumper", 260, 20, 700), Friend("mouse", -420, Pose.Point, 1.7f))),
                ([("fox happy", "Good. I thought that was for my tail!")], Page(Place.Street, Right(-260, Pose.Cheer), Friend("mouse", 380, Pose.Laugh, 1.6f))));
    }

    /// <summary>
    /// A quiz of fifteen questions on two boards: the first ten ask for materials, the last five
    /// for sizes. Several lists are tied to that order by index, so questions can't be moved on
    /// their own.
    /// </summary>
    public Node V4()
    {
        // A material is asked for twice, and made holds two scenes for it next to each other, in
        // the order of its two questions. Cotton has made[0] for the little cloud and made[1] for
        // the T-shirts; leather has made[6] with the handbag and made[7] with the belt. From
        // receives the first index of the pair and also uses the one after it.
        var part = new C10_L21_V4
        {
            problems =
            [
                Ask("It grows on a plant and looks like a little cloud.", "cotton"),
                Ask("A tiny worm makes the thread.", "silk"),
                Ask("Most handbags are made of it.", "leather"),
                Ask("A sheep wore it first.", "wool"),
                Ask("It keeps the rain out, and it can stretch.", "rubber"),
                Ask("What are most T-shirts made of?", "cotton"),
                Ask("Grandma's needles go click, click, click.", "wool"),
                Ask("It's so thin and smooth that it slips out of my hand.", "silk"),
                Ask("It bounces. Balls are made of it, too.", "rubber"),
                Ask("It was brown and hard. Now it's old and soft, like Grandpa's belt.", "leather"),
                Ask("A T-shirt for Mouse, please!", "extra small"),
                Ask("Bear needs more room for his honey.", "extra large"),
                Ask("One size is right between small and large.", "medium"),
                Ask("S isn't for snail. It's for small, and it fits Pip.", "small"),
                Ask("Dad takes the one after medium.", "large"),
            ],
        };
        // What is made of it fills the stage, and it is something else the second time.
        Node[] made =
        [
            View(Place.Hills, 1.3f, 0, 60, Pic(Cotton, 0, -340, 1250), Friend("pip", 40, Pose.Cheer, .85f, 40).Meant()),
            View(Place.Street, Mood.Evening, 1.5f, 0, 60, Friend("mei", -560, Pose.Dance, 1.35f, -430).Dressed("#FFC93C"), Friend("bear", 0, Pose.Dance, 1.35f, -430).Dressed("#FFC93C"), Friend("pip", 560, Pose.Dance, 1.35f, -430).Dressed("#FFC93C")),
            View(Place.Garden, 1.5f, 0, 60, Friend("🐛", -520, Pose.Cheer, 1.8f, -430), Cord("#B07BFF", 12, Enumerable.Range(0, 50).Select(i => new Vector2(-230 + i * 13, -60 + MathF.Sin(i * .5f) * 50))), Pic("silk-scarf", 560, 0, 640)),
            View(Place.Hills, Mood.Evening, 1.5f, 0, 60, Pic("silk-scarf", 260, 160, 720).Moves(420, 260, .2f, 1.5f), Friend("mei", -420, Pose.Run, 1.5f, -430).FacingRight()),
            View(Place.Meadow, 1.5f, 0, 60, Friend("🐑", 360, Pose.Cheer, 1.6f, -430), Friend("bear", -360, Pose.Dance, 1.4f, -430).PutsOn("jumper")),
            View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 60, Friend("grandma", -420, Pose.Hold, 1.3f, -430, Dyed("🧶", "#3FAE5A")), Pic("jumper", 380, -60, 200).Floating().Grows(4.4f, .1f, 1)).Bare(),
            View(Place.Street, 1.5f, 0, 60, Friend("dad", -330, Pose.Dance, 1.35f, -430), Friend("mum", 400, Pose.Hold, 1.4f, -430, Leather)),
            View(Place.Bedroom, Mood.Evening, 1.5f, 0, 60, Friend("grandpa", 0, Pose.Cheer, 1.5f, -430), Box(0, -235, 300, 50, 20, "#8A5230", "#6A3A1E"), Box(0, -235, 80, 70, 14, "#FFD75A", "#D99A1E")).Bare(),
            View(Place.Park, Mood.Rain, 1.5f, 0, 60, Pic("💦", -330, -230, 430), Pic("💦", 330, -230, 430).Mirrored(), InWellies(0, Pose.Jump, 1.25f, -430)),
            View(Place.Playground, Mood.Evening, 1.5f, 0, 60, InWellies(-420, Pose.Cheer, 1.4f, -430), Friend("🐕", 520, Pose.Jump, 1.3f, -430), Pic("🏀", 60, -230, 360).Bobs(0, 420, .1f, .7f).Bobs(0, 420, .9f, .7f)),
        ];
        // Whoever has the material holds it.
        Node[] materials =
        [
            From("cotton", 0, Friend("👨🏻‍🌾", 0, Pose.Carry, .95f, holds: Cotton)),
            From("silk", 2, AsOne(Pic("silk-scarf", 20, -30, 300), Friend("🐛", 0, Pose.Stand, .9f))),
            From("wool", 4, AsOne(Friend("🐑", 0, Pose.Stand, 1.25f), Pic("🧶", -180, -270, 190))),
            From("leather", 6, Friend("dad", 0, Pose.Hold, .95f, holds: Leather)),
            From("rubber", 8, InWellies(0, Pose.Stand)),
        ];
        // Backdrops for the ten material questions, taken in turn: question 7 gets at[2], the
        // meadow, and evening, because questions from 5 on are later in the day. They follow the
        // number of the question and not its answer. The size questions are all in the theatre.
        Place[] at = [Place.Farm, Place.Garden, Place.Meadow, Place.Street, Place.Park];
        // A string in now lists the three materials offered for one question, by index in
        // materials, and must contain the right one: question 2 wants leather, index 3, and has
        // "2,3,0". They stand at -580, 0 and 580. On the size board a shirt hangs .42 of its width
        // below 400, so big and small ones meet the rail alike. Its wearer appears between 400 and
        // 700 from the middle on the same side: x -190 becomes -400 and -820 becomes -700, which
        // keeps the seller in view.
        return On(Place.Farm, Scene(part,
            WithEachQuestion(part.problems.Select((_, i) => i < 10 ? View(new(at[i % 5], i < 5 ? Mood.Day : Mood.Evening), 1.3f, 0, 60) : View(Place.Theatre, 1.2f, 0, 60))).Fill(),
            // Three at a time, and what is made of them comes at once.
            Board("quizmat", [AsOne(new AFewAtATime { things = materials, now = ["3,0,1", "1,4,2", "2,3,0", "4,0,2", "4,1,3", "2,0,4", "1,3,2", "3,1,0", "2,4,1", "0,2,3"], from = -580, step = 580 })], materials),
            Later(Board("quizsize",
            [
                Box(0, 405, 1900, 22, 11, "#D9A06B", "#B97C48"),
                Friend(Seller, -15, Pose.Ask, .62f),
            ],
            [
                Size("extra small", "XS", -820, 220, "mouse", .95f),
                Size("small", "S", -530, 265, "pip", .95f),
                Size("medium", "M", -190, 310, "mei", .78f),
                Size("large", "L", 190, 370, "dad", .62f),
                Size("extra large", "XL", 640, 440, "bear", .74f),
            ])).Meant(),
            AsOne(made.Select(Later)))).Calm();

        // Makes one board and, on the way, enters its things in part. Calling it is therefore more
        // than drawing: a second call with the same things would list them twice.
        Node Board(string name, IReadOnlyList<Node> scenery, IReadOnlyList<Node> things)
        {
            // A card is identified by the name of its node, and that name has to equal an answer
            // given to Ask, such as "cotton" or "extra small". The older cards are spread in
            // first, so the sizes join the materials and don't replace them.
            part.cards = [.. part.cards, .. things.Select(t => new Card { _identifier = t.Name })];
            // Grows in the same order as cards, so that a card and its node share one index. Add
            // to both or to neither.
            part.cardTransList = [.. part.cardTransList, .. things];
            // The scenery comes first and so lies behind the things that can be chosen.
            return Group(name, 0, 0, World.Width, World.Height, [.. scenery, .. things]);
        }

        // Each is asked for twice.
        Node From(string name, int first, Node who) => Playing(name, 0, -60, 430, 620, who, AsOne(new NextTime(), AsOne(new Brings { what = made[first] }), AsOne(new Brings { what = made[first + 1] }))).Sized(1.2f);

        // Each gets a shirt like the one that was asked for, and goes home in it. All five keep hanging there, so that nothing tells which one is left.
        static Node Size(string name, string letters, float x, float width, string who, float large) =>
            Spot(name, x, 400 - width * .42f, width, width, Pic(Shirt(letters), x, 400 - width * .42f, width),
                Pic(Shirt(letters), x, 400 - width * .42f, width), InShirt(letters, who, MathF.CopySign(Math.Clamp(MathF.Abs(x), 400, 700), x), Pose.Stand, large, Ground).Feels(Feeling.Happy).Leaves(2.6f));
    }

    /// <summary>Cotton tells its life, and keeps its face from the white ball to the blouse.</summary>
    static Node Face(float x, float y, float size, string mouth = "M -34 -6 Q 0 34 34 -6", bool shut = false) => AsOne(
    [
        .. new[] { -84f, 84 }.SelectMany(side => new[]
        {
            shut ? Stroke("M -34 -8 Q 0 24 34 -8", 12, Color.Ink).At(side, 0) : AsOne(Oval(side, 4, 56, 74, "#3A2A4A", "#20162C"), Oval(side - 10, 20, 20, 24, Color.White)),
            Oval(side * 1.6f, -56, 62, 38, "#FF5C8A80"),
        }),
        Stroke(mouth, 12, Color.Ink).At(0, -62),
    ]).At(x, y).Sized(size);

    /// <summary>
    /// Eight ovals stand 45 degrees apart on an ellipse of 105 by 90, the first at (105, 0) and the
    /// third at (0, 90). At 170 by 160 they overlap and leave a bumpy edge. The larger oval covers
    /// the middle, and what is passed in on lies on top, so a face stays visible.
    /// </summary>
    static Node Fluff(float x, float y, float size, params IEnumerable<IPiece?> on) => AsOne(
    [
        .. Enumerable.Range(0, 8).Select(i => Oval(MathF.Cos(i * MathF.Tau / 8) * 105, MathF.Sin(i * MathF.Tau / 8) * 90, 170, 160, "#FFFFFF", "#D5DEF0")),
        Oval(0, 0, 290, 260, "#FFFFFF", "#F3F6FC"), .. on,
    ]).At(x, y).Sized(size);

    // White, and seen before anything.
    static Node Thread(params IReadOnlyList<Vector2> points) => AsOne(Cord("#7F8FB8", 24, points), Cord(Color.White, 14, points));

    /// <summary>White fluff falls in at the top, and a thread runs out at the side.</summary>
    static Node Spinner() => AsOne(
        Fluff(-420, 430, .8f, Face(0, 30, .8f, "M -20 0 Q 0 -40 20 0 Q 0 40 -20 0")).Moves(-420, 380, .3f, 1.6f),
        Cut("M -230 -90 H 230 L 100 90 H -100 Z", 16, "#FFD75A", "#EFA52C").At(-420, 200),
        Box(-620, -350, 110, 80, 24, "#3A4A66", "#28344C"), Box(-220, -350, 110, 80, 24, "#3A4A66", "#28344C"),
        Box(-420, -110, 640, 450, 70, "#5CC3C9", "#2C8795"), Box(-420, -105, 530, 330, 50, "#2F6F82", "#255A6C"),
        Pic("⚙️", -530, -90, 250).Turns(360, .2f, 3), Pic("⚙️", -320, -130, 210).Turns(-360, .2f, 3),
        Thread([.. Enumerable.Range(0, 121).Select(i => new Vector2(-90 + i * 5.6f - MathF.Sin(i * MathF.Tau / 40) * 110, -60 - (1 - MathF.Cos(i * MathF.Tau / 40)) * (150 - i * .4f)))]),
        Oval(-90, 0, 110, 110, "#FFD75A", "#EFA52C"), Oval(-90, -120, 110, 110, "#FFD75A", "#EFA52C"),
        Pic(Dyed("🧵", "#F4F6FC"), 660, -80, 580));

    /// <summary>Between white threads a shuttle runs to and fro, and the cloth below it grows.</summary>
    static Node Loom() => AsOne(
    [
        .. SideBySide(24, 38).Select(x => Box(x, 170, 12, 480, 4, "#FFFFFF", "#DCE4F4")),
        Named("coat", Box(0, -190, 930, 380, 16, "#FF9ADB", "#E23FA8")),
        .. SideBySide(11, 32).Select(y => Flat("thread", 0, y - 190, 920, 7, "#C92E9040", 3)),
        Face(0, -170, 1.5f),
        Plank(-520, 0, 90, 860), Plank(520, 0, 90, 860), Plank(0, 400, 1180, 90), Plank(0, -385, 1180, 70),
        AsOne(Cut("M -190 0 Q 0 -80 190 0 Q 0 80 -190 0 Z", 12, "#FFD75A", "#EFA52C"), Box(0, 0, 150, 38, 19, "#FF86D6", "#E23FA8")).At(-330, 60).Moves(330, 60, .2f, .7f).Moves(-330, 60, 1.1f, .7f).Moves(330, 60, 2, .7f),
    ]);

    /// <summary>
    /// The cotton speaks in Mei's voice, though Mei herself isn't on the stage. Each of the seven
    /// pages has exactly one Face, which tells the viewer who is speaking. That is why the plant on
    /// the second page has none: there the ball in the farmer's hand wears it.
    /// </summary>
    public Node V5()
    {
        // Its balls are where they are in the picture.
        static Node Plant(float x, float y, float size) => AsOne(Pic(Cotton, x, y, size), Face(x + size * .018f, y + size * .35f, size * .0008f));
        // The face is placed and scaled from the size of the blouse, so it sits alike on both
        // pages: about 1.2 for a blouse of 920 and 1.01 for one of 780. The mouth is wider than
        // the usual one.
        static Node Alive(float x, float y, float size) => AsOne(Pic(Buttoned, x, y, size), Face(x, y - size * .02f, size * .0013f, "M -96 -14 Q 0 84 96 -14"));
        // Follows the order of the work: picking, spinning, weaving, cutting, sewing, selling. In
        // Spinner the thread has 121 points and makes one loop in 40 steps, so three in all. It
        // leaves between the rollers at (-90, -60) and ends at x 582, by the reel at 660. A loop's
        // depth is twice 150 - .4i, so the first hangs 284 deep and the third 220.
        return Pages.Of(new C10_L21_V5(),
            (Page(Place.Farm, Plant(60, -10, 960)),
                [new("mei happy", "Hello! I was a little white ball on a plant.", Pic("☀️", -680, 260, 330))]),
            (View(Place.Farm, 1.4f, 0, 60, Pic(Cotton, 470, -40, 800), Pic("☀️", -700, 230, 300)),
                [new("mei", "Somebody picked me on a hot day.",
                    Friend("👨🏻‍🌾", -120, Pose.Hold, 1.08f, -410, Ball).FacingRight(),
                    Fluff(-690, -190, .5f), Fluff(-590, -180, .5f), Fluff(-640, -130, .5f), Pic("🧺", -640, -240, 400))]),
            (Page(Place.Laboratory), [new("mei surprised", "A machine made a long, long thread out of me.", Spinner())]),
            (View(Place.Laboratory, Mood.Evening, 1.4f, 0, 60), [new("mei", "Another one made pink cloth. Click-clack!", Loom())]),
            (View(Place.Room, 1.4f, 0, 60,
            [
                Named("coat", Cut("M -380 -320 Q -190 -280 0 -320 T 380 -320 Q 350 -160 385 0 T 380 300 Q 290 350 190 300 T 0 300 T -190 300 T -380 300 Q -350 150 -385 0 T -380 -320 Z", 20, "#FF86D6", "#E23FA8")).At(260, -10),
                .. SideBySide(5, 150).Select(fold => Stroke("M 0 -270 Q 24 -100 0 60 T 0 280", 14, "#C92E9038").At(260 + fold, -10)),
                Face(260, 40, 1.7f, "M -50 6 Q -25 -18 0 6 T 50 6", true),
            ]),
                [new("mei scared", "Then came the scissors. I closed my eyes.", Friend("grandma", -560, Pose.Hold, 1.25f, -400, "✂️"))]),
            (View(Place.Room, Mood.Evening, 1.4f, 0, 60, Alive(200, -10, 920)),
                [new("mei proud", "Five buttons, one collar, and I was beautiful!", Friend("grandma", -580, Pose.Clap, 1.25f, -400))]),
            (View(Place.Shop, 1.4f, 0, 60, Flat("rail", 60, 440, 1100, 22, "#8FA3BC", 11), Stroke("M 0 0 V 150 M -90 230 Q 0 120 90 230", 14, "#8FA3BC").At(60, 440), Alive(60, 40, 780).Floating()),
                [new("mei happy",
                    "Now I'm waiting for you. Do you like cotton?",
                    Friend("pip", -620, Pose.Clap, 1.25f),
                    Friend("rabbit", 720, Pose.Point, 1.2f))]));
    }
}
