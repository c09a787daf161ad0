/*
 * Builds three parts of a lesson about a voyage with a giraffe: V2 asks for seven words in
 * pictures, V3 tells of five words and asks for them, and V4 sets five riddles at night. In V2 and
 * V4 a page names the key of its right Spot, which holds the picture to be searched and then the
 * one that follows the answer, perhaps a whole new scene. The static helpers build what such pairs
 * share and keep no state. Pieces given later lie over earlier ones, so their order matters.
 */
namespace Kestova.Camps;

// Whatever is asked for, the giraffe has tasted it already.
public sealed partial class C12_L20
{
    /// <summary>
    /// Size and floor are fixed here. Where a trader has to be smaller or in another pose, as at
    /// .72 on the crew page of V2 or laughing in V3, Friend is called directly with the same emoji.
    /// </summary>
    static Node Trader(float x, Sprite? holds = null) => Friend("👳🏿‍♂️", x, Pose.Hold, 1.05f, -400, holds);

    /// <summary>
    /// Spreads the names round x 100, 300 * size apart: three at size 1 get -200, 100 and 400, and
    /// thanks to 2f two get -50 and 250. V4 shifts its row by 60 with At, which brings the middle
    /// singer to 160, close to the centre of the Spot at 170.
    /// </summary>
    static Node Sailors(Pose pose, float size, params IReadOnlyList<string> who) => AsOne(who.Select((name, i) => InStripes(name, 100 + (i - (who.Count - 1) / 2f) * 300 * size, pose, size, -400)));

    /// <summary>
    /// Serves the answer picture of the crew page, with figures at -540, -260, 20, 290 and 560. The
    /// question picture in V2 sets the same five by hand at .75, 180 apart, as they share the deck
    /// with emperor and traders there. Whoever joins or leaves the crew has to do so in both
    /// places, and in the question's count.
    /// </summary>
    static Node Everybody(Pose pose) => AsOne(Friend("panda", -540, pose, .9f, -400, wears: "cook's cap"), Skipper(-260, pose, .9f, -400), AsOne(new[] { "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, 20 + i * 270, pose, .9f, -400))));

    // She stands in the hold, where nobody sees her, and her neck comes up through a hole in the deck.
    static Node ThroughTheDeck(float x, string? giraffe = null, float y = 0) => AsOne(
        Plank(0, -130, 2800, 60), Oval(x - 60, -120, 560, 90, "#553B35"), giraffe is null ? null : Pic(giraffe, x, y, 1300).Floating(),
        Box(0, -345, 2800, 420, 0, "#B97B4B", "#7E5330"), AsOne(SideBySide(7, 420).Select(at => Box(at + 60, -345, 14, 420, 6, "#6B4A3F"))), Box(0, -150, 2800, 36, 10, "#E0AC72", "#B97B4B"),
        // Through a porthole one sees the rest of her.
        Oval(x, -285, 230, 230, "#FFD27A", "#C9822B"), Group("porthole", x, -285, 186, 186, new Mask { Radius = 93 }, Box(0, 0, 200, 200, 0, "#3B2A4A"), giraffe is null ? null : Pic("🦒", -45, 75, 560)));

    /// <summary>What she does, and how she looks then: "gasps", "eats", "sleeps".</summary>
    static Node Giraffe(string does, float x, float size = 1000, float y = -400) => Pic($"giraffe {does}", x, y + size * .43f, size).Floating();

    /// <summary>
    /// C12_L20_V2 leaves the right picture up for five seconds before the praise, so the second
    /// half of a Spot has time for its little scene. Where that half is an Aboard or a View, it has
    /// to draw again whoever should still be seen. Goods change hands between the halves: the
    /// rabbit holds the shoe first and the pineapple afterwards. The voyage page has a single Spot,
    /// to which Or adds "crew" and "emperor"; QuestionPage is written out there because a bare
    /// new(...) has no type of its own and can't be followed by a call.
    /// </summary>
    public Node V2() => By(new C12_L20_V2(), () => AskOnPages(Place.ShipDeck, "mei",
        new("Who wears stripes and knows forty knots?", "sailor", Aboard(1.3f, Mood.Day,
            Spot("cook", -640, -100, 380, 620, Friend("panda", -640, Pose.Cook, 1, -400, wears: "cook's cap")),
            Spot("sailor", 130, -100, 460, 660, InStripes("jun", 130, Pose.Hold, 1.25f, -400, "🪢"), InStripes("jun", 130, Pose.Shrug, 1.15f, -290).Meant(),
                AsOne(new[] { 15, 245 }.Select(x => Pic(Dyed("🎀", "#2F8DE8"), x, -265, 210)))),
            Spot("trader", 660, -100, 380, 620, Trader(660))), "A sailor ties his shoes with two of them."),
        new("One cook, one captain, three sailors: what are they together?", "crew", Aboard(1.5f, Mood.Day,
            Spot("emperor", -780, -200, 290, 420, King(-780, Pose.Stand, .75f, -400)).Stays(),
            Spot("traders", -370, -200, 440, 420, AsOne(Friend("👳🏿‍♂️", -470, Pose.Hold, .72f, -400), Friend("🐵", -260, Pose.Hold, .75f, -400))).Stays(),
            Spot("crew", 440, -200, 960, 420, AsOne(Friend("panda", 80, Pose.Stand, .75f, -400, wears: "cook's cap"), Skipper(260, Pose.Stand, .75f, -400), AsOne(new[] { "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, 440 + i * 180, Pose.Stand, .75f, -400)))),
                Aboard(1.5f, Mood.Day, Everybody(Pose.BrushTeeth), Toothpaste())).Stays()), "The whole crew shares one tube of toothpaste."),
        new("It has to be washed every morning, and everybody walks on it.", "deck", View(Place.Beach, Mood.Day, 1.5f, -300, 0,
            Other("sail", RedSail, -600, -90, 580),
            Other("anchor", "⚓", 600, -100, 520),
            Spot("deck", Planked, 0, -100, 600, Aboard(1.7f, Mood.Day, Planks(), Oval(180, -330, 900, 170, "#BFEBFF", "#7CCBF5"), Giraffe("gasps", 180, 960, -340),
                InStripes("mouse", -330, Pose.Sweep, 1.1f, -350), AsOne(new[] { (-160, -270, 260), (520, -290, 300), (60, -390, 200) }.Select(at => Pic("🫧", at.Item1, at.Item2, at.Item3)))))), "Careful, the deck is wet!"),
        new QuestionPage("It began in China, and it'll last for two years.", "voyage", Aboard(1.7f, Mood.Evening,
            Spot("voyage", 20, 60, 960, 760, AsOne(Travelled(20, 60, Pic(Fleet, 60, 10, 90)), InStripes("jun", -680, Pose.Think, 1.15f, -400)), Travelled(20, 60, Pic(Fleet, 60, 10, 90).Moves(-30, -25, .1f, 1.2f)),
                InStripes("jun", -680, Pose.Hold, 1.15f, -400, "🧦").Feels(Feeling.Worried))), "Two years, and he has packed one pair of socks!").Or("crew", "emperor"),
        new("They make you sneeze, and they smell of faraway places.", "spices", Bazaar(1.4f, Mood.Day,
            Other("silk", Silk, -620, -200, 360),
            Spot("spices", 0, -120, 520, 520, Pic(Spices, 0, -130, 560), Pic(Spices, -60, -130, 560).Turned(14), Giraffe("bows", 480, 1150),
                Pic("💨", 40, 130, 420).Comes(.2f)),
            Other("bowl", "porcelain-bowl", 760, -250, 300)), "Achoo! These spices are really good."),
        new("You give me this, and I give you that.", "trade", Bazaar(1.5f, Mood.Evening,
            Other("crew", Crew, -700, -190, 440),
            Spot("trade", 130, -90, 820, 640, AsOne(InStripes("rabbit", -90, Pose.Hold, 1.2f, -400, "👟"), Friend("🐵", 350, Pose.Hold, 1.1f, -400, "🍍")),
                InStripes("rabbit", -90, Pose.Hold, 1.2f, -400, "🍍").Feels(Feeling.Laughs), Friend("🐵", 350, Pose.Laugh, 1.1f, -400), Pic("👟", 350, 235, 230)),
            Other("emperor", Emperor, 760, -190, 420)), "A fair trade ends with two smiles."),
        new("He's waiting at home in a yellow robe.", "emperor", View(Place.Beach, Mood.Evening, 1.4f,
            Spot("cook", -600, -110, 380, 600, Friend("panda", -600, Pose.Hold, 1, -400, "🍲")),
            Spot("sailor", 720, -110, 320, 600, InStripes("jun", 720, Pose.Wave, .95f, -400)),
            Spot("emperor", 60, -80, 480, 680, King(60, Pose.Think, 1.25f, -400), View(Place.Bedroom, Mood.Night, 1.2f,
                Box(470, 130, 620, 640, 30, "#1E2A66", "#3D4A8C").Edged(26, "#E0A25E"), Giraffe("holds", 470, 840, -300), Box(470, -330, 700, 290, 20, "#D9A06B", "#A8744A"), Box(470, -185, 740, 44, 14, "#F0C48C", "#C98E5C"),
                Friend("owl", -330, Pose.SleepInBed, 1.35f, -400).Feels(Feeling.Surprised), Thinks("🎁", -260, 270, 500)))), "The emperor can't sleep: he loves presents.")));

    // As long as the crew.
    static Node Toothpaste() => AsOne(Box(-80, -300, 1060, 160, 60, "#FFFFFF", "#CFE6FA"), Box(-20, -300, 800, 50, 25, "#2FA8E8"), Pic("🦷", -510, -300, 120), Box(480, -300, 80, 110, 20, "#EF4B5F", "#C22E45"),
        Stroke("M 530 300 Q 580 230 620 300 Q 650 360 700 300", 56, "#8FE3F5", "#FFFFFF"));

    /// <summary>
    /// The floor reaches from -550 to -190. Its seams lie 60, 75 and 95 apart from top to bottom,
    /// so the boards widen towards the viewer and the deck seems to lie flat. V2 puts the puddle,
    /// the giraffe and the mouse after it, or the wood would cover them.
    /// </summary>
    static Node Planks() => AsOne(Box(0, -370, 2000, 360, 0, "#E0AC72", "#B97B4B"), AsOne(new[] { -200, -260, -335, -430 }.Select(y => Box(0, y, 2000, 8, 0, "#8A5A38"))));

    // From the emperor's palace to where giraffes live.
    static Node Travelled(float x, float y, Node ship) => Chart(x, y, Pic(Palace, 110, 85, 110), Pic("🦒", -115, -20, 150), ship).Sized(2.1f);

    /// <summary>
    /// The line is drawn last, over both lands, and in the sheet's own coordinates: 0, 0 is the
    /// middle of the paper, and Sized(1.18f) carries a dot 100 from the middle to 118. The rods at
    /// 172 and -172 hide the paper's edges at 170. y counts upwards here but downwards in a Stroke,
    /// so "M 85 -35 L -60 20" starts high near China and ends low near Africa.
    /// </summary>
    static Node Sheet(float x, float y, params IEnumerable<IPiece?> line) => AsOne(Box(0, 0, 430, 340, 10, "#FFF3D0", "#F3D79E").Edged(8, "#C99A5B"), Box(0, 172, 480, 36, 18, "#C98E5C", "#8A5630"), Box(0, -172, 480, 36, 18, "#C98E5C", "#8A5630"),
        Pic(China, 115, 65, 190), Pic(Africa, -120, -45, 210), AsOne(line)).Sized(1.18f).At(x, y);

    /// <summary>
    /// Seven dots lead from China to Africa: i = 0 gives 92, 30, i = 3 gives 17 and about -25, i =
    /// 6 gives -58 and about -18. The sine bends the row below the straight way and lifts the last
    /// dot above it. The places are relative to the paper, so the dots belong in the line of a
    /// Sheet.
    /// </summary>
    static Node Dots() => AsOne(Enumerable.Range(0, 7).Select(i => Oval(92 - i * 25, 30 - i * 10 - 26 * MathF.Sin(i * .6f), 18, 18, "#E5484D")));

    /// <summary>
    /// Three lists of five run side by side: words, pictures for the telling, pictures for the
    /// question. A word moves in all three or in none. The crowd on deck is given from the horizon
    /// forwards, six small ones first and three large ones last, so that near rows cover far ones.
    /// Thirteen bowls rise from -330 to 462, and i % 3 * 9 shifts them by 0, 9 and 18 in turn. Each
    /// of the seven routes is half a sine wave, as 20 * .157 is about pi.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("spices", "A small sack of spices could cost as much as a horse.", "What did they carry home in sacks?"),
        Taught("trade", "They traded silk for spices, and jokes for jokes.", "Where can you get spices for a bowl?"),
        Taught("crew", "Thirty thousand people were in the crew. Who washed up?", "Who pulls up the anchor together?"),
        Taught("voyage", "They made seven long voyages.", "What does the dotted line show?"),
        Taught("emperor", "The emperor thought that giraffes only lived in fairy tales.", "Who got the tallest present?"),
    ],
    [
        Bazaar(1.2f, Mood.Day,
            Pic("⚖️", 60, -90, 640),
            Pic(OpenSack, -130, -122, 180),
            Pic("horse gasps", 207, -40, 330)),
        Bazaar(1.3f, Mood.Day,
            InStripes("bear", -140, Pose.Laugh, .9f, -400),
            Friend("👳🏿‍♂️", 290, Pose.Laugh, .85f, -400),
            Pic(Silk, -40, -290, 210).Moves(200, -290, .2f, .8f),
            Pic(Spices, 190, -290, 210).Moves(-60, -290, .2f, .8f)),
        OnDeck(
            [
                // The last ones stand on the horizon.
                .. new[] { (6, 150f, 20f), (5, 215, -55), (4, 300, -150), (3, 420, -265) }.SelectMany(row => SideBySide(row.Item1, row.Item2 * .9f).Select(x => Pic(Crew, x - 330, row.Item3, row.Item2))),
                Friend("panda", 170, Pose.Wash, .9f, -400).Feels(Feeling.Worried),
                .. Enumerable.Range(0, 13).Select(i => Pic("porcelain-bowl", 400 + i % 3 * 9, -330 + i * 66, 220)),
            ]),
        Page(Place.Sea,
            Stretched("scenery/sea", 0, 0, 3400, 2000), Pic(Africa, -620, -20, 760), Pic(China, 660, 130, 640),
            AsOne(Enumerable.Range(0, 7).Select(i => AsOne(Cord(Color.White, 10, Enumerable.Range(0, 21).Select(step => new Vector2(-300 + step * 36, 130 - i * 72 + 30 * MathF.Sin(step * .157f)))),
                Oval(-190 + i * 14, 146 - i * 72, 66, 66, Color.White, "#FFE9A8"), Text($"{i + 1}", 50, -190 + i * 14, 146 - i * 72, 66, weight: 800)))),
            Pic(Fleet, 270, -60, 330).Moves(110, -60, .2f, 3)),
        AtCourt(Mood.Day, 1,
            King(-230, Pose.Explain, .95f, -400),
            Giraffe("sits", 200, 690, -380),
            // A fairy tale stands open before her, and she is in it.
            AsOne(Box(0, 0, 470, 300, 24, "#C2384A", "#8E2530"), Box(-112, 6, 214, 268, 12, "#FFFDF2", "#F3E6C8"), Box(112, 6, 214, 268, 12, "#FFFDF2", "#F3E6C8"),
                Pic("🦄", -112, 60, 130), Pic("🐉", -112, -65, 130), Pic("🦒", 112, -10, 230), Pic("✨", 175, 85, 80)).At(200, -255))
    ],
    [
        // On the way home.
        View(Place.Beach, Mood.Day, 1.7f, Pic(Fleet, 560, 190, 900), Cut("M -700 130 L 420 -120 L 420 -60 L -700 190 Z", 10, "#D9A06B", "#A8744A").At(0, -250),
            InStripes("bear", -270, Pose.Carry, 1, -330, Spices).FacingRight().Meant(), InStripes("fox", 140, Pose.Carry, 1, -245, Spices).FacingRight().Meant()),
        // Their photo has room for both.
        AtSea(Mood.Evening, AsOne(Boat(-270, "bear", "porcelain-bowl", OpenSack, "#E5484D"), Boat(270, "🐵", OpenSack, "porcelain-bowl", "#3F9FE2"), Arrow().At(0, 230), Arrow().Turned(180).At(0, 130)).Sized(.7f).At(0, -60)),
        OnDeck([.. new[] { "fox", "bear", "mei" }.Select((who, i) => InStripes(who, -330 + i * 230, Pose.Pull, 1.05f, holds: i == 2 ? "⚓" : "empty hands").FacingRight())]),
        View(Place.Beach, 2.2f, 0, 560, AsOne(new[] { -250, 250 }.Select(x => Box(x, -170, 40, 520, 10, "#B97B4B", "#7E5330"))), Sheet(0, 50, Dots(), Pic(Fleet, 20, 60, 130).Moves(-20, 50, .2f, 1.8f)).Sized(1.9f)),
        AtCourt(Mood.Night, 1, AsOne(new[] { -640, -420, 560 }.Select((x, i) => Pic("🎁", x, -310, 150 + i * 20))), Giraffe("holds", 200, 1050), Pic("🎀", 190, 15, 230), King(-190, Pose.Cheer, .9f, -400)),
    ]);

    /// <summary>
    /// The hull comes after the figure and so hides his legs. V3 calls this twice with the two
    /// goods crossed, so that what one gives is what the other gets. The path counts y downwards:
    /// the rim at -70 is the upper edge, 540 wide, and the bottom at 120 is 320 wide. With boats at
    /// -270 and 270 the rims meet at 0, so a wider hull needs more room.
    /// </summary>
    static Node Boat(float x, string who, Sprite gives, Sprite gets, Color paint) => AsOne(InStripes(who, x, Pose.Hold, 1, -250, gives).Gets(gets, 1),
        Cut("M -270 -70 Q 0 0 270 -70 Q 250 90 160 120 H -160 Q -250 90 -270 -70 Z", 16, paint, paint.Darker(.2f)).At(x, -270));

    /// <summary>
    /// The deck page calls ThroughTheDeck(60) without a giraffe for the question, so hole and
    /// porthole stay empty, and with her for the answer; the nulls in her place are allowed among
    /// the pieces. On the voyage page three sheets differ in their lines alone, which makes
    /// "dotted" the deciding word. The sailor's rope runs right from 400 to 750 in the first
    /// quarter of t, then left to -720 in waves. Owl and Jun are drawn again in that answer because
    /// it is a scene of its own.
    /// </summary>
    public Node V4() => AskOnPages(new LookThenTap(), Place.ShipDeck, "owl",
        new("<by=jun>I'm a sailor, and I'm fast asleep. Shh!", "sailor", BelowDeck(
            Spot("owl", -640, -110, 360, 580, Friend("owl", -640, Pose.Write, 1, -400)),
            // The cook sleeps, too.
            Spot("cook", 620, -240, 680, 360, Friend("panda", 620, Pose.SleepInBed, .6f, -400, wears: "cook's cap")),
            Spot("sailor", 0, -160, 820, 520, Friend("jun", 0, Pose.SleepInBed, 1.25f, -400), BelowDeck(
                Friend("owl", -640, Pose.Write, 1, -400), Friend("jun", 120, Pose.SleepInBed, 1.25f, -400), Thinks("🪢", 330, 290),
                // Out of the dream, round the bed and round Owl.
                Woven(36, "#2F8DE8", "#A9D4FF", 60, t => t < .25f ? new(400 + 1400 * t, 320 - 2300 * t) : new(750 - 1960 * (t - .25f), -325 + 40 * MathF.Sin((t - .25f) * 22))).Comes(.3f)))), "He's dreaming of a longer rope."),
        new QuestionPage("We're the crew, and we're singing very quietly.", "crew", Aboard(1.6f, Mood.Night,
            Spot("sleeper", -640, -240, 480, 320, Friend("bear", -640, Pose.SleepInBed, .58f, -400)),
            Spot("crew", 170, -110, 900, 620, Sailors(Pose.Stand, 1, "mei", "fox", "rabbit").At(60, 0),
                Sailors(Pose.Ears, 1, "mei", "fox", "rabbit").At(60, 0), Giraffe("waves", 760, 1150), AsOne(new[] { (500, 330, 300), (200, 380, 260), (-110, 340, 220) }.Select((at, i) => Pic("🎶", at.Item1, at.Item2, at.Item3).Comes(.1f + i * .2f))))),
            "Shh! The giraffe knows that song, too!").Or(Spot("trader", 0, Friend("owl", 0, Pose.Stand, 1, -400))),
        new("<by=panda>My soup is boring. It needs something red and yellow and hot!", "spices", BelowDeck(
            Friend("panda", -620, Pose.Cook, 1.08f, -400, wears: "cook's cap"),
            Other("lemons", Lemons, 30, -230, 330), Other("salt", "🧂", 790, -230, 300),
            Spot("spices", 410, -180, 440, 460, Pic(Spices, 410, -180, 460), Pic(Spices, 410, -180, 460), Pic("🎶", -200, 150, 260).Comes(.1f), Pic("🌶️", -370, 100, 230).Moves(-60, 330, .2f, .6f),
                Pic("🥕", -330, 120, 200).Moves(-260, 390, .2f, .6f))), "Now the soup can dance!"),
        new("<by=owl>I've drawn our voyage. Find my dotted line!", "voyage", View(Place.Library, Mood.Night, 1.5f,
            Friend("owl", -305, Pose.Write, .66f, -400),
            Spot("straight", -610, 150, 560, 450, Sheet(-610, 150, Stroke("M 85 -35 L -60 20", 14, "#E5484D"))),
            Spot("voyage", 0, 150, 560, 450, Sheet(0, 150, Dots()), Sheet(0, 150, Dots()), Pic("🪶", 190, 310, 300).Moves(130, 250, .1f, .25f).Moves(90, 290, .4f, .25f).Moves(30, 220, .7f, .25f)),
            Spot("wavy", 610, 150, 560, 450, Sheet(610, 150, Stroke("M 85 -35 Q 60 40 35 0 Q 15 -40 -10 20 Q -30 60 -60 20", 14, "#E5484D")))), "It's dotted because my pen hopped."),
        new("There's a hole in it for a very long neck.", "deck", Aboard(1.2f, Mood.Night,
            Spot("deck", 60, -30, 900, 900, ThroughTheDeck(60), ThroughTheDeck(60, "giraffe laughs", 60), Pic("🎶", 330, 400, 230)),
            Other("sail", RedSail, -690, 110, 420), Other("barrel", Barrel, 710, 50, 320)).Stays(), "Good night up there!"));
}
