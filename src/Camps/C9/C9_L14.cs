/*
 * Gives the market lesson its words, places and hosts, draws its pictures and builds scenes around
 * scales with a reading and tags with a price. Paint registers the pictures when the assembly is
 * loaded; from then on the word list and the scenes refer to them by name. The V methods put
 * together data and nodes and return a finished scene, and they keep nothing in the lesson itself.
 * They share small builders such as Stall, OnTable, InPan and Dial. Pieces are drawn in the order
 * in which they are listed, so a later one covers an earlier one, and many lists depend on that.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Everything on the market is weighed and has its price, and tired Bear, too, as soon as he sits down on the wrong chair.</summary>
public sealed partial class C9_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A kilo of apples", "⚖️");

    /// <summary>
    /// One place for each of V1 to V9, in this order. The scenes name their places themselves, such
    /// as Place.Farm in V2 and Place.Street in V8, so an entry here and its scene have to be
    /// changed together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Market,
        Place.Farm,
        Place.Market,
        Place.Street,
        Place.Market,
        Place.Shop,
        Place.Shop,
        Place.Street,
        Place.Market,
    ];

    public override string ShopGoods => "🍐🥖🧀🍯🥕🍅";

    /// <summary>
    /// In the order of V1 to V9, like Places. The fourth is the rabbit that V4 hands to AskOnPages,
    /// the fifth is Mei, who speaks in V5, and the eighth is Grandpa, who stands at the table in
    /// V8.
    /// </summary>
    public override string[] Hosts => [Seller, Seller, Seller, "rabbit", "mei", "mum", Seller, "grandpa", Seller];

    /// <summary>
    /// V4 asks for these seven, one on each of its pages, and finds the right spot by the same
    /// text: "half a kilo" is both the answer and the name of a Spot there. Whoever renames a word
    /// here has to rename it there. The second value names the picture.
    /// </summary>
    public override Word[] Words =>
    [
        new("weigh", Weigh),
        new("cost", Cost),
        new("gram", Gram),
        new("half a kilo", Half),
        new("cent", "coin 1"),
        new("customer", Customer),
        new("a bag of", BagOf),
    ];

    /// <summary>
    /// The second phrase brings the name of a picture, which Paint registers under exactly this
    /// text. The tag in that picture reads $2.60, like the phrase.
    /// </summary>
    public override Phrase[] Phrases => ["How much do the apples cost?", ("They cost two dollars and sixty cents.", "apples with their price")];

    public override Phrase[] Tale =>
    [
        "At the market Bear sits down on the scales to rest.",
        "\"A hundred and fifty kilos,\" reads the seller.",
        "\"Who wants to buy him?\"",
    ];

    /// <summary>
    /// It names the friend to be drawn and also the one who speaks. A speaker can have a feeling
    /// after a blank, as in $"{Seller} happy".
    /// </summary>
    const string Seller = "👨🏻‍🌾";
    /// <summary>
    /// Names under which pictures are registered and found again. As constants they can't be
    /// spelled one way in Paint and another way in Words or V4.
    /// </summary>
    const string
        Weigh = "weighed apples",
        Cost = "melon with a price",
        Gram = "one gram",
        Half = "half a loaf",
        BagOf = "bag-of-oranges",
        Ten = "ten cents",
        Customer = "customer with a basket";

    const string clip = "plain clip";

    /// <summary>
    /// The runtime calls this once, before other code of the assembly is used, so nobody has to
    /// call it and no scene can come too early. For that it has to stay static, without parameters
    /// and without a result. The pictures are handed over as functions, so their shapes are made
    /// only when Sprite asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One wire with three half turns. Each arc spans twice its radius: from -90 to 90 with 90,
        // from 90 to -34 with 62, and from -34 to 34 with 34. If an end is moved, its radius has
        // to follow, or the bend is no longer a half circle.
        Sprite.Paint(clip, () => [Stroke("M -90 190 V -150 A 90 90 0 0 1 90 -150 V 170 A 62 62 0 0 1 -34 170 V -110 A 34 34 0 0 1 34 -110 V 130", 36, "#F2506E")]);
        // Ten cents, one on the other.
        Sprite.Paint(Ten, () => Enumerable.Range(0, 10).SelectMany(i => new[] { Oval(0, i * 46 - 236, 244, 104, "#B5683A"), Oval(0, i * 46 - 222, 244, 104, "#F3B888", "#E0925C") }));
        // The scales come after the apples, so the pan covers their lower edge and they seem to
        // lie in it. The hand comes last and is in front of both.
        Sprite.Paint(Weigh, () =>
        [
            .. new[] { -150, 0, 150 }.Select(x => Pic("🍎", x, 110, 200)),
            Scales("500 g", 0, -110, 560),
            Pic("🫳🏻", 0, 240, 190),
        ]);
        Sprite.Paint(Cost, () => [Pic("🍈", -50, 40, 500), PriceTag("$2", 90, -170, 220)]);
        Sprite.Paint("apples with their price", () => [Pic("🍎", -150, 90, 300), Pic("🍎", 130, 110, 300), PriceTag("$2.60", 90, -150, 170)]);
        // Uses the picture registered as clip above. V2 and V4 show the same clip with the same 1
        // g, and change the reading to 0 g when it flies off.
        Sprite.Paint(Gram, () => [Pic(clip, 0, 170, 260), Scales("1 g", 0, -110, 580)]);
        // The height is what InPan would work out with its usual .43: -110 + 580 * .25 + 360 * .43
        // is about 190. It is written out here because the loaf lies 40 to the right of the middle
        // of the scales, and InPan has one x for both.
        Sprite.Paint(Half, () => [Pic(HalfLoaf, 40, 190, 360), Scales("500 g", 0, -110, 580)]);
        // The same Mum with the same basket is the customer in V1 and on the first page of V4, so
        // the word is met again as it was learned.
        Sprite.Paint(Customer, () =>
        [
            Pic(Doing("mum", Pose.Hold, "🧺"), -90, 0, 600),
            Pic("🍎", 200, -60, 150),
            Flat("counter", 200, -190, 240, 140, "#E5705A", 20),
        ]);
    }

    /// <summary>It lies in the pan, which hides a little of it. Three apples are half a kilo, everywhere.</summary>
    /// <param name="half">From its middle down to its lowest point, as a part of its size.</param>
    static Node InPan(string reading, float x, float y, float size, Sprite thing, float width, float half = .43f) =>
        AsOne(Pic(thing, x, y + size * .25f + width * half, width), Scales(reading, x, y, size));

    /// <summary>
    /// Everything is a part of size, so the heap fits scales of any size. With 560 the apples are
    /// about 202 wide, 162 apart and 224 above the middle of the scales. V1 and V4 let three more
    /// fall onto these three with widths and places of their own, which have to be changed when
    /// these parts are.
    /// </summary>
    static Node Apples(string reading, float x, float y, float size) => AsOne(
    [
        .. new[] { -.29f, 0, .29f }.Select(at => Pic("🍎", x + at * size, y + size * .4f, size * .36f)),
        Scales(reading, x, y, size),
    ]);

    /// <summary>A stall with goods on it, and the seller behind it.</summary>
    static Node[] Stall(float x, Pose pose, Feeling feeling, params (Sprite Thing, float X, float Size)[] goods) =>
    [
        Friend(Seller, x, pose, 1.1f, Ground - 30).Feels(feeling),
        Box(x, Ground + 95, 900, 250, 16, "#E5705A", "#C9574A"), .. SideBySide(5, 180).Select(at => Box(x + at, Ground + 95, 90, 250, 0, "#FFF1DC", "#EBCFAE")),
        Box(x, Ground + 226, 980, 44, 18, "#F0CFA0", "#DDB37C"),
        .. goods.Select(g => Pic(g.Thing, x + g.X, Ground + 240 + g.Size * .45f, g.Size)),
    ];

    /// <summary>A price on a stick, which stands behind the goods.</summary>
    static Node Sign(string price, float x, float y, float height) => AsOne(Flat("stick", x, y - height, 20, height * 1.6f, "#C98E5C", 8), PriceTag(price, x, y, height));

    /// <summary>Scales as large as a chair.</summary>
    static Node Large(string reading, float x) => Scales(reading, x, Ground + 130, 520);

    /// <summary>
    /// Sits 135 above the middle of the scales that Large draws. It needs the same x as they do,
    /// and it has to come after them in the list, or the scales would cover Bear.
    /// </summary>
    static Node OnScales(Pose pose, float x) => Friend("bear", x, pose, 1.15f, Ground + 265);

    /// <summary>
    /// Tells how Bear falls asleep on the scales and is sold to Panda. Some numbers come back
    /// elsewhere: Bear has 150 kg in Tale, V4 and V5 too, and his price is $2.60. Panda's four
    /// coins are 100, 100, 50 and 10, which makes 260, and the coins in the jar of V9 add up to the
    /// same sum.
    /// </summary>
    public Node V1()
    {
        // Kept in a variable because it is needed twice: By takes it for the story, and afterwards
        // it gets the bedroom in disappear_mask.
        var part = new C9_L14_V1();
        // Tours.Says makes one spoken line of each piece between the bars. The lines in Turning
        // have to repeat such a piece letter by letter, since they are what the picture turns
        // with. "My feet hurt." has no picture of its own, so the one before stays. On the apple
        // page three lie in the pan and three more fall in at .1, .8 and 1.5, which makes the six
        // that are counted.
        var scene = By(part, () => Story(
            (Tours.Says($"{Seller} happy", "Good morning! | Apples, bread and cheese! | The first customer gets a smile!"),
                View(Place.Market, 1.4f, 0, 60, Friend(Seller, -60, Pose.Cheer, 1).Feels(Feeling.Happy), OnTable(),
                    Pic("basket-of-apples", -560, 0, 560).Floating(), Pic("🍞", 350, -50, 420).Floating(), Pic("🧀", 730, -120, 380))),
            (Tours.Says("mum", "Good morning. | A kilo of apples, please."), Turning(
                ("Good morning.", Page(Place.Market,
                [
                    .. Stall(200, Pose.Wave, Feeling.Happy, ("basket-of-apples", -300, 320), ("🍞", 180, 230), ("🧀", 370, 220)),
                    Friend("mum", -560, Pose.Hold, 1.05f, holds: "🧺"),
                ])),
                ("A kilo of apples, please.",
                    View(Place.Market, 1.4f, 0, 60, Friend("mum", -440, Pose.Point, 1.2f), OnTable(), Pic("basket-of-apples", 300, 60, 680).Floating())))),
            (Tours.Says($"{Seller} happy", "Four, five, six … | They weigh one kilo. | And here's your smile."),
                View(Place.Market, 1.4f, 0, 60,
                    Friend("mum", -600, Pose.Clap, 1.2f), Friend(Seller, 600, Pose.Clap, 1.1f).Feels(Feeling.Happy), OnTable(),
                    Apples("1 kg", 0, -160, 560),
                    Pic("🍎", -80, 660, 202).Moves(-80, 215, .1f, .5f),
                    Pic("🍎", 80, 660, 202).Moves(80, 215, .8f, .5f),
                    Pic("🍎", 0, 660, 202).Moves(0, 365, 1.5f, .5f))),
            ([.. Tours.Says("bear tired", "I'm only carrying the bags. | My feet hurt."), ("bear happy", "Oh, a chair!")], Turning(
                ("I'm only carrying the bags.", Page(Place.Market,
                    Large("0 kg", 360),
                    Friend("bear", -560, Pose.Carry, 1.1f, holds: "🛍️").Feels(Feeling.Tired).Walks(-120, .3f),
                    Friend("mum", -760, size: .95f).Walks(-560, .3f))),
                ("Oh, a chair!", View(Place.Market, 1.5f, 0, 60, Friend("bear", -420, Pose.Point, 1.4f, -480), Scales("0 kg", 390, -170, 780))))),
            (Tours.Says(Seller, "Next, please! | A hundred and fifty kilos! | What a melon!"), Turning(
                ("Next, please!", Page(Place.Market,
                    Large("150 kg", 300),
                    OnScales(Pose.SitOnTheGround, 300).Feels(Feeling.Asleep),
                    Friend(Seller, -260, Pose.Ask, .95f).Does(Pose.Cheer, 2.5f))),
                ("What a melon!", View(Place.Market, 1.5f, 0, 60,
                    Friend("bear", 380, Pose.Stand, 1.9f, -800).Feels(Feeling.Asleep),
                    Friend(Seller, -420, Pose.Clap, 1.15f, -480))))),
            ([($"{Seller} surprised", "That isn't a melon."), ($"{Seller} happy", "Fresh bear! Who wants to buy him?")], Turning(
                ("That isn't a melon.", View(Place.Market, 1.5f, 0, 60,
                    Friend("bear", 380, Pose.Stand, 1.9f, -800).Feels(Feeling.Surprised),
                    Friend(Seller, -420, Pose.Mouth, 1.15f, -480))),
                ("Fresh bear! Who wants to buy him?", Page(Place.Market,
                    Friend(Seller, -390, Pose.Cheer, .95f),
                    Large("150 kg", 80),
                    OnScales(Pose.SitOnTheGround, 80).Feels(Feeling.Surprised),
                    Friend("mum", 540, Pose.Laugh, .95f),
                    Friend("rabbit", 800, Pose.Laugh, .85f),
                    Friend("jun", -740, Pose.Laugh))))),
            (Tours.Says("panda", "How much does he cost? | I've got two dollars and sixty cents."),
                Page(Place.Market,
                [
                    // So near that one sees how he feels about it.
                    Friend("bear", 330, Pose.Stand, 1.9f, -800).Feels(Feeling.Shy),
                    PriceTag("?", 400, -330, 240),
                    Friend("panda", -480, Pose.Think, 1.15f).Does(Pose.PointUp, 2.6f),
                    .. new[] { 100, 100, 50, 10 }.Select((cents, i) => Coin(cents, -190 + i % 2 * 150, 400 - i / 2 * 150, 140).Comes(3 + i * .4f)),
                ])),
            (Tours.Says($"{Seller} happy", "Sold! | Do you need a bag?"),
                Page(Place.Market,
                    Together(Seller, Pose.ShakeHands, "panda", -520, 1.05f),
                    Large("150 kg", 230),
                    OnScales(Pose.SitOnTheGround, 230).Feels(Feeling.Happy),
                    Pic("🛍️", 700, -140, 440).Comes(1.2f))),
            (Tours.Says("panda happy", "Come home, Bear. | You were very cheap!"),
                Page(Place.Market, Mood.Evening,
                    Together("panda", Pose.Hug, "bear", 0, 1.2f),
                    Pic("🛍️", 420, -260, 200),
                    Friend(Seller, 720, Pose.Wave, .95f)))));
        // At home they sleep in one bed, and Bear still has his price.
        part.disappear_mask = scene.Add(Later(View(Place.Bedroom, Mood.Night, 1.3f, 0, 40,
            Pic("pillow", -330, 60, 800).Floating(), Pic("pillow", 330, 60, 800).Floating(),
            Friend("panda", -300, Pose.Stand, 1.3f, -470).Feels(Feeling.Asleep),
            Friend("bear", 300, Pose.Stand, 1.4f, -480).Feels(Feeling.Asleep),
            Duvet(0, -330, 2060, 440, Color.Blue),
            PriceTag("$2.60", 330, -230, 170)).Bare()));
        // The bedroom could be added only after By had made the scene. It is in there already, but
        // hidden by Later, and the part holds it in disappear_mask.
        return scene;
    }

    // A page for several lines, whose picture turns when one of these is read.
    static Node Turning(params (string Line, Node Picture)[] pictures) =>
        new Node("page") { With = { new TurnsWithLines { lines = [.. pictures.Select(p => p.Line)] }, pictures.Select((p, i) => i == 0 ? p.Picture : Later(p.Picture)) } }.Fill();

    // Half an egg: its upper or its lower part.
    static Node Shell(float x, float y, float size, bool upper) => Group("half", x, y, size, size / 2, new Mask(), Pic("🥚", 0, upper ? -size / 4 : size / 4, size));

    /// <summary>
    /// Six small jokes, each told in two pieces with a bar between them. What is inside Until
    /// changes with the second piece, and what is outside stays for both. That is why the egg's 60
    /// g are still there after the crack, and why the popcorn's scales show 0 g from beginning to
    /// end.
    /// </summary>
    public Node V2()
    {
        // The usual -600 leaves the middle and the right free for the scales, which stand at 230
        // on most of these pages.
        static Node Who(string who, Pose pose, float x = -600, float size = 1.25f) => Friend(who, x, pose, size, -430);
        // One reading goes to both scales, so the sacks can't differ. The page calls this twice,
        // with "? kg" for the question and "1 kg" for the second piece.
        static Node Sacks(string reading) => AsOne(new[] { -530, 530 }.Select(x => Scales(reading, x, -230, 600)));
        // What follows the first line takes the place of what was there.
        (string Told, Node Page)[] pages =
        [
            ("How much do the apples weigh? Half a kilo! | And now? Five hundred and one grams!",
                Close(Place.Farm, Who(Seller, Pose.Point, -560, 1.05f),
                    Until(Apples("500 g", 230, -170, 820), Apples("501 g", 230, -170, 820), Pic("🪱", 520, 330, 240).Comes(.1f)))),
            ("This paper clip weighs one gram. | Don't breathe!",
                Close(Place.Shop,
                    Until(AsOne(Who("fox", Pose.Nose), Pic(clip, 230, 210, 400), Scales("1 g", 230, -170, 820)),
                        Who("fox", Pose.Nose).Does(Pose.Sneeze, .8f),
                        Pic(clip, 230, 210, 400).Moves(640, 330, 1.1f, .5f).Turns(200, 1.1f, .5f),
                        Scales("1 g", 230, -170, 820).Leaves(1.1f), Scales("0 g", 230, -170, 820).Appears(1.1f)))),
            ("A bag of feathers, a bag of stones. | Each weighs one kilo. Which is heavier?",
                Close(Place.Park,
                [
                    .. new[] { -30, 0, 35 }.Select(turn => Pic("🪶", -530 - turn * 2, 330, 190).Turned(turn)),
                    Pic("sack", -530, 140, 480), Pic("🪶", -530, 90, 220),
                    Pic("🪨", 475, 190, 150), Pic("🪨", 590, 190, 140), Pic("🪨", 532, 235, 150), Pic("sack", 530, 60, 330), Pic("🪨", 530, 20, 150),
                    Until(Sacks("? kg"), Sacks("1 kg")),
                    Who("panda", Pose.Think, 0),
                ])),
            ("One egg weighs sixty grams. | Crack! Now it's two things.",
                Close(Place.Farm,
                    Until(AsOne(Who("🐔", Pose.Stand, -560, 1.7f), Pic("🥚", 230, 220, 400)),
                        Who("🐔", Pose.Cheer, -560, 1.7f), Pic("🐥", 360, 190, 360), Shell(360, 350, 220, true), Shell(60, 95, 300, false)),
                    Scales("60 g", 230, -170, 820))),
            ("A bag of popcorn weighs nearly nothing! | Wait, where is it?",
                Close(Place.Market,
                    Until(AsOne(Who("zarir", Pose.Beg).Feels(Feeling.Hungry), Pic("🍿", 230, 230, 430)),
                        Friend("zarir", -600, Pose.Hold, 1.25f, -430, "🍿").Feels(Feeling.Chews)),
                    Scales("0 g", 230, -170, 820))),
            ("And how much do I weigh? | Let's talk about something else.",
                Close(Place.Farm,
                    Who("bear", Pose.Laugh, -640), Who("mei", Pose.Laugh, 640),
                    Scales("99 kg", 0, -230, 700),
                    Until(Friend(Seller, 0, Pose.SitOnTheGround, .8f, -40).Feels(Feeling.Surprised),
                        Friend(Seller, 0, Pose.SitOnTheGround, .8f, -40).Feels(Feeling.Shy), Pic("basket-of-apples", 0, -290, 380).Floating().Comes(.1f)))),
        ];
        // txt and sound come from the same split, so they have the same number of pieces in the
        // same order: "This paper clip weighs one gram. | Don't breathe!" gives two of each. Only
        // a bar with a blank on either side parts the text.
        var part = new C9_L14_V2
        {
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
            data = [.. pages.Select(p => new C9_L14_V2_Data { s_obj = p.Page, txt = p.Told.Split(" | "), sound = Spoken(p.Told.Split(" | ")) })],
        };
        // The models are the same nodes that data holds in s_obj. Both lists come from pages, so
        // another joke needs only another entry there.
        return On(Place.Farm, Scene(part, part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    /// <summary>
    /// What the seller calls out, with its picture. The order inside Seen decides what hides what:
    /// people mostly come before OnTable, which covers their legs, and goods come after it. Rabbit
    /// comes after the table but before OpenSack, and so he sits in the sack.
    /// </summary>
    public Node V3()
    {
        (string Line, Node[] Seen)[] goods =
        [
            ("A kilo of them costs two dollars.", [Friend("mum", -560, Pose.Eat, 1.25f, holds: "🍎").Feels(Feeling.Yummy), OnTable(), Pic("basket-of-apples", 20, 20, 620), Sign("$2", 560, 130, 200)]),
            ("Three kilos for three dollars!",
                [
                    Friend("grandpa", -620, Pose.Clap, 1.25f), OnTable(),
                    // One doesn't want to be bought.
                    .. new[] { (-150, 130), (50, 130), (250, 130), (-50, 265) }.Select(at => Pic("🥔", at.Item1, at.Item2, 250)),
                    Pic("🥔", 150, 265, 250).Moves(400, 0, 1.6f, .4f).Moves(480, -170, 2, .3f),
                    Scales("3 kg", 50, -160, 660), Sign("$3", 660, 200, 200),
                ]),
            ("Half a kilo of earrings! Five fifty, please.",
                [Friend("mei", -120, Pose.Head, 1.4f), Pic("🍒", -330, 20, 150), Pic("🍒", 90, 20, 150), Sign("$5.50", 560, 110, 170), OnTable(), .. SideBySide(4, 300).Select(x => Pic("🍒", x, -190, 260))]),
            ("Two hundred grams, and the holes are free.", [Friend("mouse", -440, Pose.Eat, 1.95f, holds: "🧀"), OnTable(), InPan("200 g", 300, -160, 660, "🧀", 270, .4f)]),
            ("Half a loaf weighs half a kilo. Who has the other half?",
                [Friend("dad", -480, Pose.Eat, 1.3f, holds: HalfLoaf).Feels(Feeling.Shy), OnTable(), InPan("500 g", 300, -160, 660, HalfLoaf, 470, .45f)]),
            ("Ten eggs, and one of them says peep!", [OnTable(), .. EggBox(0, 1440, -10), .. EggBox(5, 1600, -190)]),
            ("A bag of carrots? There's only Rabbit in it!",
                [Sign("$2", 560, 130, 200), OnTable(), Friend("rabbit", -60, Pose.Eat, 1.3f, -350, "🥕").Feels(Feeling.Shy), Pic(OpenSack, -60, -30, 760).Floating()]),
            ("One costs fifty cents. The smell is free!",
                [
                    Friend("fox", 330, Pose.Nose, 1.4f).Feels(Feeling.Yucky).Walks(600, 1.4f),
                    Sign("50¢", -620, 130, 190),
                    OnTable(),
                    Pic("🧄", -220, 0, 500),
                ]),
            ("This jar weighed a kilo before Bear came.",
                [Friend("bear", 430, Pose.Mouth, 1.7f).Feels(Feeling.Yummy), OnTable(), InPan("90 g", -330, -160, 660, "🍯", 440, .45f)]),
            ("Four lemons, one dollar, one funny face.",
                [
                    Friend("pip", 480, Pose.Eat, 1.6f, holds: "🍋").Feels(Feeling.Sour),
                    Sign("$1", -640, 150, 190),
                    OnTable(),
                    .. SideBySide(4, 190).Select(x => Pic("🍋", x - 230, 0, 250)),
                    Flat("crate", -230, -150, 860, 190, "#D9A066", 16), Board(-230, -100, 830), Board(-230, -190, 830),
                ]),
            ("It weighs two kilos. Two hands, please!",
                [Friend("jun", -400, Pose.Push, 1.4f).FacingRight().Feels(Feeling.Effort), OnTable(), InPan("2 kg", 260, -160, 660, "🍈", 560, .43f).Wobbles(2, .6f)]),
            ("Sixty cents for a hundred grams.",
                [Friend("fox", -560, Pose.Eat, 1.25f, holds: "🍇").Feels(Feeling.Shy), OnTable(), InPan("100 g", 80, -160, 660, "🍇", 400, .45f), Sign("60¢", 680, 110, 190)]),
            ("Fresh from the sea! It still has sand in its ears.",
                [
                    Friend("owl", -620, Pose.Ears, 1.1f),
                    OnTable(),
                    .. SideBySide(7, 150).Select((x, i) => Pic("🧊", x + 200, i % 2 * 30 - 130, 200)),
                    Group("fish", 200, 90, 0, 0,
                        Pic("🐟", 0, 0, 620), Oval(-110, 165, 330, 120, "#F4D58D", "#DDB469"), Pic("🐚", -40, 190, 130), Pic("🦀", -170, 245, 230))
                        .Turns(12, .5f, .4f).Turns(-10, 1, .4f).Turns(0, 1.5f, .4f),
                    .. SideBySide(8, 135).Select((x, i) => Pic("🧊", x + 200, -190 + i % 2 * 20, 150)),
                    Flat("tray", 200, -270, 1240, 130, "#8CA0C4", 40),
                ]),
            ("A bag of nuts costs two seventy-five.",
                [Sign("$2.75", -650, 130, 170), OnTable(), Pic("sack", -200, 90, 560), Pic("🐿️", 480, 60, 520), .. SideBySide(3, 170).Select(x => Pic("🌰", x + 170, -200, 170))]),
            ("Four cobs for a dollar, and each one wears a green coat.",
                [Friend("panda", -620, Pose.Shout, 1.1f), OnTable(), .. SideBySide(4, 270).Select(x => Pic("🌽", x + 240, -20, 380))]),
            ("They cost three dollars. For Mum they cost a kiss.", [Together("dad", Pose.Hug, "mum", -260, 1.1f), Pic("💐", 420, 40, 500), Pic("🪣", 420, -210, 380)]),
        ];
        // The place follows from the position in the list: 0 and 1 are on the market, 2 is in the
        // shop and 3 in the street, and then it begins again. A line put in at the front therefore
        // moves those behind it to other places. Whatever the line, the seller says it.
        return By(new C9_L14_V3(), () => Story([.. goods.Select((g, i) => (
            Tours.Says(Seller, g.Line),
            Page(i % 4 == 3 ? Place.Street : i % 4 == 2 ? Place.Shop : Place.Market, g.Seen)))]));
    }

    // A table from near, with room for what is sold, under the same cloth as the stall.
    static Node OnTable() => AsOne(
    [
        .. SideBySide(13, 150).Select((x, i) => Box(x, -470, 151, 200, 0, i % 2 == 0 ? "#E5705A" : "#FFF1DC", i % 2 == 0 ? "#C9574A" : "#EBCFAE")),
        .. new[] { -153, -240, -327 }.Select(y => Plank(0, y, 1990, 86)),
        Plank(0, -386, 1990, 40, "#D99E6A"),
    ]);

    // Five eggs in their hollows. The seventh of all is hatched.
    static Node[] EggBox(int from, float width, float y) =>
    [
        .. SideBySide(5, width / 5.3f).Select(x => Pill("hole", x, y - 20, width / 6, 90, "#8A775F")),
        .. SideBySide(5, width / 5.3f).Select((x, i) => from + i == 6
            ? AsOne(Pic("🥚", x, y + 60, 250).Leaves(1.6f), Pic("🐣", x, y + 80, 310).Comes(1.6f))
            : Pic("🥚", x, y + 60, 250)),
        Flat("box", 0, y - 90, width, 130, "#CDBBA2", 40),
    ];

    /// <summary>
    /// The last number is the radius of the corners. It is half of the height of 28, so the ends
    /// are round at any width.
    /// </summary>
    static Node Board(float x, float y, float width) => Flat("board", x, y, width, 28, "#C98E5C", 14);

    // Each time another stall, and both are there to be looked at.
    public Node V4() => AskOnPages(Place.Street, "rabbit",
        new QuestionPage("She has a basket, and she pays.", "customer", View(Place.Market, 1.2f, 0, 60,
            Spot("seller", -330, -60, 460, 700, Friend(Seller, -330, Pose.Hold, 1.1f, holds: "🍎")),
            Spot("customer", 420, -60, 480, 700, Friend("mum", 420, Pose.Hold, 1.15f, holds: "🧺"),
                Friend("mum", 420, Pose.Hold, 1.15f, holds: "🧺").Feels(Feeling.Happy), Coin(100, 230, 0, 120).Moves(-170, -60, .2f, .7f), Coin(100, 230, 0, 120).Moves(-220, 20, .6f, .7f))), "And now she wants cake, cake, cake!")
            .Or(Spot("cook", 0, -60, 460, 700, Friend("👩🏻‍🍳", 0, Pose.Hold, 1.1f, holds: "🎂")), Spot("jun", 0, -60, 460, 700, Friend("jun", 0, Pose.Hold, 1.1f, holds: "🧺"))),
        new QuestionPage("What do scales do with apples?", "weigh", View(Place.Shop, 1.4f, 0, 60, OnTable().At(0, -60),
            Spot("cost", -380, -80, 520, 560, AsOne(Sign("$2", -250, 190, 170), Pic("basket-of-apples", -420, -110, 460).Floating())),
            Spot("weigh", 330, -80, 580, 560, Apples("500 g", 330, -220, 540),
                [Apples("1 kg", 330, -220, 540), .. new[] { 250, 410, 330 }.Select((x, i) => Pic("🍎", x, 600, 190).Moves(x, i < 2 ? 130 : 260, .1f + i * .3f, .4f))])), "Six apples weigh a kilo!").Or(Other("a bag of", BagOf, 0, -150, 420), Other("bread", "🍞", 0, -190, 380)),
        new QuestionPage("A thousand of them make a kilo.", "gram", View(Place.Kitchen, 1.3f, 0, 40,
            Spot("bear", -360, -40, 560, 700, AsOne(Scales("150 kg", -360, -220, 520), Friend("bear", -360, Pose.SitOnTheGround, 1.05f, -85))),
            Spot("gram", 380, -80, 560, 560, AsOne(Pic(clip, 380, 50, 330), Scales("1 g", 380, -220, 520)),
                Scales("0 g", 380, -220, 520), Friend("pip", 30, Pose.Mouth, .9f),
                Pic(clip, 380, 50, 330).Moves(130, 430, .1f, .4f).Moves(-340, 400, .5f, .4f).Turns(110, .1f, .8f))), "Achoo! Where is it?").Or(Spot("apples", 0, -80, 560, 560, Apples("500 g", 0, -220, 520))),
        new QuestionPage("The cake isn't free. How much does it …?", "cost", View(Place.Street, Mood.Evening, 1.3f, 0, 40, OnTable().At(0, -60),
            Spot("weigh", -360, -80, 560, 560, InPan("1 kg", -360, -220, 520, "🎂", 400, .45f)),
            Spot("cost", 380, -80, 560, 560, AsOne(Sign("$6", 520, 170, 180), Pic("🎂", 350, -100, 460).Floating()),
                [Friend("panda", 400, Pose.Eat, 1.4f, holds: "🍰").Feels(Feeling.Yummy), OnTable().At(0, -60), InPan("1 kg", -360, -220, 520, "🎂", 400, .45f),
                    .. Enumerable.Range(0, 6).Select(i => Coin(100, 60, 500, 130).Moves(60, -300 + i * 30, i * .15f, .4f))])), "Panda has paid. Now it's his cake!").Or(Other("a bag of", BagOf, 0, -150, 420)),
        new QuestionPage("Cut a kilo of bread in the middle! How heavy is each piece?", "half a kilo", View(Place.Farm, 1.2f, 0, 40,
            Spot("half a kilo", -380, -80, 560, 560, InPan("500 g", -380, -220, 540, HalfLoaf, 405, .46f),
                InPan("500 g", -380, -220, 540, HalfLoaf, 405, .46f), Friend("mouse", 10, Pose.Hold, 1.2f, holds: HalfLoaf).Feels(Feeling.Yummy)),
            Spot("loaf", 400, -80, 560, 560, InPan("1 kg", 400, -220, 540, "🍞", 405, .46f))), "Mouse has the other half.").Or(Spot("gram", 0, -80, 560, 560, AsOne(Pic(clip, 0, 50, 330), Scales("1 g", 0, -220, 540)))),
        new QuestionPage("A hundred of them make a dollar.", "cent", View(Place.Market, Mood.Evening, 1.2f, 0, 40, Friend("mei", 20, Pose.Count, 1.25f), OnTable(),
            Spot("dollar", -600, -215, 500, 300, Note(1, -600, -215, 480)), Spot("fifty cents", -130, -215, 300, 300, Coin(50, -130, -215, 290)),
            Spot("cent", 470, -215, 300, 300, Coin(1, 470, -215, 290),
                [.. InRows(10, 5, 130, 150, 470, -150).Select((at, i) => Pic(Ten, at.X, at.Y, 190).Comes(i * .1f).Leaves(1.7f)),
                    Note(1, 470, -215, 580).Comes(1.7f)])), "Ninety-nine, a hundred. Here's your dollar!"),
        new QuestionPage("You can't carry thirty oranges in your hands.", "a bag of", View(Place.Park, 1.2f, 0, 40,
            Spot("orange", -400, -200, 340, 340, Pic("🍊", -400, -220, 300)),
            Spot("a bag of", 380, -90, 560, 600, AsOne([.. new[] { (4, 130), (3, 215), (2, 300), (1, 380) }.SelectMany(row => SideBySide(row.Item1, 105).Select(x => Pic("🍊", 380 + x, row.Item2, 150))), Pic(BagOf, 380, -90, 540)]),
                Friend("bear", 380, Pose.Carry, 1.2f, holds: BagOf).Feels(Feeling.Happy))), "Bear can carry the whole bag!").Or(Other("bag of carrots", BagOfCarrots, 0, -120, 520), Other("bag of nuts", BagOfNuts, 0, -120, 520)));

    /// <summary>
    /// Five things have to be put where they belong, and three more only lie about. A name such as
    /// "cheese" joins four places: the goods, the answer, the thing to be dragged and the node that
    /// belongs to the fridge. If one of them is spelled differently, they no longer find each
    /// other.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture)[] goods = [("cheese", "🧀"), ("eggs", Heap("🥚")), ("flowers", "💐"), ("bananas", "🍌"), ("fish", "🐟")];
        // Three texts to read, but only one piece of sound, for which they are joined with blanks.
        // Both are made from these constants, so what is heard and what is read stay the same.
        const string come = "The seller is at the dentist's!", ours = "Today it's our stall.", put = "Put everything in its place, please!";
        // It greets Bear, and the hidden "customer" view at the end of the scene has him on the
        // large scales. Text and picture belong together.
        const string end = "Wonderful! And here comes our first customer. Hello, Bear!";
        // An answer here has two fields, the thing and its place, as in "eggs,egg box". The place
        // has to be a name that is given to PlaceFor below.
        var part = new C9_L14_V5
        {
            startTextList = [come, ours, put],
            startAudioList = [Spoken($"{come} {ours} {put}", "mei")],
            endTextList = end,
            endAudioList = Spoken(end, "mei"),
            problems =
            [
                Ask("The cheese needs a cold cupboard.", "cheese,fridge"),
                Ask("The eggs sit in rows, like in a cinema.", "eggs,egg box"),
                Ask("Flowers are thirsty.", "flowers,bucket"),
                Ask("Bananas like to hang.", "bananas,hook"),
                Ask("The fish needs a cold bed.", "fish,ice"),
            ],
        };
        // Positions inside a place count from its own middle: the cheese at 0, 58 belongs to a
        // fridge at -750, 10. The first list is what is there from the beginning. The node after
        // it has the name of the thing that belongs there, and brings the small joke which follows
        // a little later, such as the mouse at .6.
        Node[] places =
        [
            PlacesForThings.PlaceFor("fridge", -750, 10, 390, 720, [Furniture("open fridge", 0, -273, 1.04f)], Named("cheese", AsOne(Pic("🧀", 0, 58, 245), Pic("🐁", 35, 275, 200).Comes(.6f)))),
            PlacesForThings.PlaceFor("egg box", -335, 5, 440, 260,
                [
                    Flat("box", 0, -44, 430, 143, "#B9A58C", 33),
                    .. SideBySide(4, 101).Select(x => Pill("hole", x, 11, 88, 53, "#8A775F")),
                ],
                Group("eggs", 0, 0, 430, 220, [.. SideBySide(4, 101).Select(x => Pic("🥚", x, 55, 165)), Pic("🐣", -51, 83, 200).Comes(.6f), Pic("🍿", 51, 27, 110).Comes(.9f)])),
            PlacesForThings.PlaceFor("bucket", 810, -235, 280, 300, [Pic("🪣", 0, 0, 310)], Named("flowers", AsOne(Pic("💐", 0, 140, 320), Pic("🐝", -140, 150, 150).Comes(.6f)))),
            PlacesForThings.PlaceFor("hook", 800, 230, 290, 330,
                [Flat("rope", 0, 130, 12, 160, "#8A775F", 4), Pic("🪝", 0, 40, 160)],
                Named("bananas", AsOne(Pic("🍌", 0, -60, 350), Pic("🐒", -170, -50, 240).Comes(.6f)))),
            PlacesForThings.PlaceFor("ice", 400, 5, 460, 260,
            [
                Flat("tray", 0, -55, 450, 99, "#8CA0C4", 26),
                .. SideBySide(5, 86).Select((x, i) => Pic("🧊", x, -7 + i % 2 * 13, 121)),
            ],
                Named("fish", AsOne(Pic("🐟", 0, 88, 375), Pic("woolly-hat", -82, 210, 187).Turned(-12).Comes(.6f)))),
        ];
        // Four things lie there at a time. Nobody asks for the last three.
        Node[] lying = [.. part.Lays([.. goods, ("bread", "🍞"), ("melon", "🍈"), ("carrots", "🥕")], 225, [.. new[] { -420f, -120, 180, 480 }.Concat(Enumerable.Repeat(480f, 4)).Select(x => new Vector2(x, -238))], places)
            .Select((thing, i) => i < 4 ? thing : Later(thing))];
        // Each time she comes running with something else.
        static Node Mei(Pose pose, Sprite? holds = null, Sprite? wears = null) => Friend("mei", 700, pose, 1.3f, -330, holds, wears).Walks(30);
        // Mei comes before the posts and the counter, so she stands behind them. WithEachQuestion
        // gets five pictures of her for the five problems; a sixth problem would need a sixth. In
        // the first she is at 30 already, and in the others she walks there from 700. The things
        // lie in front of everything but the closing view.
        return On(Place.Market, Scene(part,
        [
            Landscape(Place.Market, 1.4f, 0, 60),
            WithEachQuestion(
                Friend("mei", 30, Pose.Cheer, 1.3f, -330),
                Mei(Pose.Count),
                Mei(Pose.Hold, "watering-can"),
                Mei(Pose.PointUp),
                Mei(Pose.Shoulders, wears: "woolly-hat")),
            .. new[] { -530, 940 }.Select(x => Flat("post", x, 150, 30, 700, "#C98E5C", 10)),
            .. Awning(205, 515, 1520, 12, "#E5705A"),
            .. SideBySide(16, 95).Select((x, i) => Box(205 + x, -330, 96, 420, 0, i % 2 == 0 ? "#E5705A" : "#FFF1DC", i % 2 == 0 ? "#C9574A" : "#EBCFAE")),
            Box(205, -125, 1540, 60, 16, "#F0CFA0", "#DDB37C"),
            Plank(70, -366, 1260, 44),
            .. places,
            AsOne([.. lying, FewAtOnce.Of(part.dragItemList, lying)]),
            Later(Named("customer", View(Place.Market, 1.4f, 0, 60,
                Friend("mei", -560, Pose.Cheer, 1.35f, -430), Large("150 kg", 200), OnScales(Pose.SitOnTheGround, 200).Feels(Feeling.Happy), Pic("basket-of-apples", 720, -240, 400)))),
        ]));
    }

    /// <summary>A dial with a pan on top, in which whatever is weighed can be seen.</summary>
    static Node Dial(float x, float y, IEnumerable<(string Name, Sprite Picture)> weighed) => Named("Scale", Group("", x, y, 420, 640,
        new DialScales(),
        Pic(WithDial, 0, -72, 640).Floating(),
        Pill("dial", 0, -198, 220, 220, Color.White),
        Group("ticks", 0, -198, 0, 0,
            Enumerable.Range(0, 10).Select(i => Pill("tick", 90 * MathF.Sin(i * .628f), 90 * MathF.Cos(i * .628f), 12, 12, "#8CA0C4"))),
        Named("rotationIndex", Group("", 0, -198, 0, 0, Flat("needle", 0, 36, 12, 86, Color.Red, 6), Pill("hub", 0, 0, 30, 30, Color.Ink))),
        Flat("screen", 0, -30, 270, 92, Color.Ink, 24),
        Named("value", Text("0", 72, 0, -30, 260, 92, "#8CFFB0", weight: 800)),
        Named("slot", Group("", 0, 160, 420, 250,
        [
            new Shape { Color = Color.Clear },
            .. weighed.Select(w => Later(Named(w.Name, Pic(w.Picture, 0, 60, 280)))),
        ]))));

    /// <summary>
    /// The rows can't change places, because a text begins with what the last weighing showed. "One
    /// kilo, very good." follows the apples with 1 kg, "Half a kilo, wonderful!" follows the bread
    /// with 500 g, and "The scales are asleep." follows the feather with 0 g. A new weight in an
    /// answer needs a new sentence in the next row.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] goods = [("apples", "basket-of-apples"), ("cherries", Heap("🍒")), ("bread", HalfLoaf), ("feather", "🪶"), ("melon", "🍈")];
        // The fox comes along wherever the new scales go.
        (string Told, string Answer, Node There)[] asked =
        [
            ("Put the apples on first. | How much do they weigh?", "apples,slot,1 kg", AtTheTable(new(Place.Market), Friend("fox", -130, Pose.Point, 1.3f, -330).Feels(Feeling.Hungry), Friend("grandpa", 570, Pose.Point, 1.25f, -300))),
            ("One kilo, very good. | Now the cherries, but don't eat them!", "cherries,slot,250 g", AtTheTable(new(Place.Garden, Mood.Evening), Friend("fox", -130, Pose.Beg, 1.4f, -360).Feels(Feeling.Hungry), Friend("grandpa", 640, Pose.Refuse, 1.3f, -300))),
            ("Only two hundred and fifty grams? | Fox, open your mouth! Now the bread.", "bread,slot,500 g", AtTheTable(new(Place.Shop), Friend("fox", -130, Pose.Mouth, 1.4f, -380).Feels(Feeling.Chews).Round(.7f), Friend("grandpa", 570, Pose.Shrug, 1.25f, -300))),
            ("Half a kilo, wonderful! | And how heavy is one feather?", "feather,slot,0 g", AtTheTable(new(Place.Farm), Friend("fox", -130, Pose.Stand, 1.4f, -380), Friend("grandpa", 570, Pose.Clap, 1.25f, -300))),
            ("The scales are asleep. | Wake them up with the melon!", "melon,slot,2 kg", AtTheTable(new(Place.Street, Mood.Night), Friend("fox", -130, Pose.Stand, 1.4f, -380), Friend("grandpa", 570, Pose.Point, 1.25f, -300))),
        ];
        // Two lines before the weighing begins. They go with the first picture in QuizPanel, where
        // Bear stands beside the tilted old scales.
        const string broken = "Bear broke the old scales.", fresh = "These are new. Let's try them!";
        // The first entry has no answer, since it only opens the scene. So the row i of asked is
        // problem i + 1, and the pictures in QuizPanel and the orders in now, which also have six
        // entries, are shifted by one in the same way.
        var part = new C9_L14_V8
        {
            bigProblems =
            [
                new() { _questionText = [broken, fresh], _questionAudio = Spoken([broken, fresh]) },
                .. asked.Select(a => new BigQuestion
                {
                    _questionText = a.Told.Split(" | "),
                    _questionAudio = Spoken(a.Told.Split(" | ")),
                    _answer = a.Answer,
                }),
            ],
        };
        // Dial gets the same goods as Lays below. It puts a hidden picture of each into its slot
        // under the same name, so there is one node to be dragged and another to be seen in the
        // pan.
        var scales = Dial(-640, 40, goods).Sized(1.15f);
        // Five things from -230 in steps of 250 end at 770. AFewAtATime gets the same two numbers
        // as Lays; with others the things would be laid out differently from where they began.
        const float left = -230, step = 250;
        // The order is that of goods, and the numbers in now count in it: 0 is the apples and 4
        // the melon. The slot of the scales is the only place where they can be put, so the scales
        // have to be made first.
        Node[] lying = [.. part.Lays(goods, 290, goods.Select((_, i) => new Vector2(left + i * step, -225)), scales["slot"])];
        // What lies on them is seen from near, with whoever has come along.
        (string Name, Node Joke)[] jokes =
        [
            ("apples", Pic("🐛", 60, 130, 150)), ("cherries", Pic("🐦", 125, 90, 150)), ("bread", Pic("🐁", -150, -45, 150)), ("feather", AsOne(Pic("💤", 120, 110, 150), Pic("🐔", -110, 90, 170))),
            ("melon", AsOne(Pic("💥", -150, -70, 140), Pic("💥", 150, -70, 140))),
        ];
        // The pictures in the pan are found by name, so a joke needs a name from goods. The joke
        // hangs on the picture itself: it stays hidden with it and comes .4 after it.
        foreach (var (name, joke) in jokes) scales["slot"][name].With(new ComesNear { Zoom = 1.5f }, joke.Comes(.4f));
        // Only the melon with its 2 kg gets this. The other pictures come near without shaking
        // anything.
        scales["slot"]["melon"].With(new Quakes());
        // The opening picture is the only one without Later, so it is there at once, and those of
        // the questions wait behind it. The first two orders in now are alike, so nothing on the
        // table moves when the opening gives way to the first question. After that the order
        // changes each time, and each string has the numbers 0 to 4 once.
        return On(Place.Street, Scene(part,
        [
            Named("QuizPanel", AsOne(asked.Select(a => Later(a.There)).Prepend(AsOne(
                AtTheTable(new(Place.Street), Friend("grandpa", -190, Pose.Point, 1.25f, -300), Friend("bear", 690, Pose.Stand, 1.5f, -360).Feels(Feeling.Shy)),
                Scales("0 kg", 270, -170, 620).Turned(-16), Pic("⚙️", -140, -260, 150), Pic("🔩", 700, -270, 140))))),
            scales,
            // Each time in another order.
            Named("ButtonPanel", AsOne([new AFewAtATime { things = lying, now = ["2,0,4,1,3", "2,0,4,1,3", "3,4,0,2,1", "2,1,3,0,4", "4,1,0,3,2", "0,4,3,1,2"], from = left, step = step }, .. lying])),
        ]));

        // The table comes last and covers the lower part of whoever stands there. It is moved down
        // by 60, which leaves more of them to be seen.
        static Node AtTheTable(Backdrop place, params IEnumerable<IPiece?> there) => AsOne([Landscape(place, 1.3f, 0, 60), .. there, OnTable().At(0, -60)]);
    }
}

/// <summary>So heavy that everything shakes.</summary>
public sealed class Quakes : Component
{
    /// <summary>
    /// Happens when the node it sits on is shown, which for the melon is when it appears in the
    /// pan. It shakes the whole scene and not just the melon, because it takes the node of the part
    /// above it. Without a Part above, this line would fail.
    /// </summary>
    protected override void OnShown() => Node.Above<Part>()!.Node.Shake(2.5f, 1.6f, 7);
}
