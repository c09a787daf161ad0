/*
 * Builds two rounds of picture questions: V2 asks for seven words on board, at the market and at
 * court, and V4 asks for five of them again at night. A page joins a question, the key of the
 * right Spot, a scene and a closing remark. A Spot has its key, a frame of x, y, width and height,
 * the picture to be searched and then what is seen once it's found. The static helpers build the
 * figures that both pictures of a Spot need, so that they stand in the same place before and
 * after.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever is asked for, the giraffe has tasted it already.
public sealed partial class C12_L20
{
    /// <summary>
    /// On the trade page of V2 he has the sack first and the bowl afterwards, at the same x, so
    /// that he doesn't jump. Without goods, null goes on to Friend.
    /// </summary>
    static Node Trader(float x, Sprite? holds = null) => Friend("👳🏿‍♂️", x, Pose.Hold, 1.05f, -400, holds);

    /// <summary>
    /// Centres the row on x 100, however many names come: three at size 1 stand at -200, 100 and
    /// 400. The 2f matters for even numbers: two stand at -50 and 250, where whole-number division
    /// would push them to 100 and 400. An empty list gives an empty group.
    /// </summary>
    static Node Sailors(Pose pose, float size, params IReadOnlyList<string> who) => AsOne(who.Select((name, i) => InStripes(name, 100 + (i - (who.Count - 1) / 2f) * 300 * size, pose, size, -400)));

    /// <summary>
    /// Five figures, as the question in V2 counts them, at -540, -260, 20, 290 and 560. They fit
    /// the Spot there, which reaches from -660 to 700. V2 calls this once for each pose, so a shift
    /// here moves both pictures.
    /// </summary>
    static Node Everybody(Pose pose) => AsOne(Friend("panda", -540, pose, .9f, -400, wears: "cook's cap"), Skipper(-260, pose, .9f, -400), AsOne(new[] { "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, 20 + i * 270, pose, .9f, -400))));

    // She stands in the hold, where nobody sees her, and her neck comes up through a hole in the deck.
    static Node ThroughTheDeck(float x, string giraffe, float y) => AsOne(
        Plank(0, -130, 2800, 60), Oval(x - 60, -120, 560, 90, "#553B35"), Pic(giraffe, x, y, 1300).Floating(),
        Box(0, -345, 2800, 420, 0, "#B97B4B", "#7E5330"), AsOne(SideBySide(7, 420).Select(at => Box(at + 60, -345, 14, 420, 6, "#6B4A3F"))), Box(0, -150, 2800, 36, 10, "#E0AC72", "#B97B4B"));

    /// <summary>
    /// By hands the pages to C12_L20_V2, which shows the right picture for five seconds, praises,
    /// hides it and goes on only if the round is still the same one. The second half of a Spot has
    /// to repeat what should stay visible, as Planks and Giraffe do on the deck page. The sail is
    /// already part of Fleet, so its Spot brings an empty AsOne() and adds just the frame.
    /// </summary>
    public Node V2() => By(new C12_L20_V2(), () => AskOnPages(Place.ShipDeck, "mei",
        new("Who wears stripes and knows forty knots?", "sailor", Aboard(1.3f, Mood.Day,
            Spot("cook", -640, -100, 380, 620, Friend("panda", -640, Pose.Cook, 1, -400, wears: "cook's cap")),
            Spot("sailor", 130, -100, 460, 660, InStripes("jun", 130, Pose.Hold, 1.25f, -400, "🪢"), InStripes("jun", 130, Pose.Shoulders, 1.25f, -400), Pic("🪢", 30, -370, 170), Pic("🪢", 230, -370, 170)),
            Spot("trader", 660, -100, 380, 620, Trader(660))), "A sailor ties his shoes with two of them."),
        new("One cook, one captain, three sailors: what are they together?", "crew", Aboard(1.5f, Mood.Day,
            Other("parrot", "🦜", -800, -250, 260),
            Spot("crew", 20, -110, 1360, 620, Everybody(Pose.Stand), Everybody(Pose.BrushTeeth)),
            Other("bucket", "🪣", 840, -270, 230)), "The whole crew shares one toothpaste."),
        new("It has to be washed every morning, and the giraffe stands on it.", "deck", AtSea(Mood.Day,
            Pic(Fleet, 0, 130, 1450).Floating(), Spot("sail", -371, 230, 290, 520, AsOne()), Other("anchor", "⚓", 470, -270, 210),
            Spot("deck", 0, -125, 1040, 230, AsOne(Planks(), Giraffe()), Planks(), Giraffe(),
                InStripes("mouse", -330, Pose.Sweep, .7f, -125), Pic("🫧", 430, 20, 260).Floating().Comes(.5f))), "Careful, the deck is wet!"),
        new("It began in China, and it'll last for two years.", "voyage", Aboard(1.7f, Mood.Evening,
            Spot("nap", -660, -240, 420, 330, InStripes("jun", -660, Pose.Sleep, .85f, -350)),
            Spot("voyage", 60, 40, 800, 640, Chart(60, 40).Sized(1.7f), Chart(60, 40, Pic("🌙", -20, 110, 80).Floating(), Pic(Fleet, 110, 30, 80).Floating().Moves(0, -10, .1f, 1.2f)).Sized(1.7f)),
            Other("soup", "soup", 740, -250, 300)), "A voyage is long when you've forgotten your pillow."),
        new("They make you sneeze, and they smell of far away.", "spices", View(Place.Market, 1.4f, Mood.Day,
            Other("silk", Silk, -600),
            Spot("spices", 0, -120, 520, 520, Pic("spices", 0, -130, 560), Pic("spices", 0, -130, 560).Wobbles(5, .1f), Pic("🦒", 450, 50, 880),
                Pic("💨", 100, 240, 330).Floating().Comes(.2f)),
            Other("bowl", "porcelain-bowl", 800, -270, 250)), "Achoo! These spices are really good."),
        new("You give me this, and I give you that.", "trade", View(Place.Market, 1.5f, Mood.Day,
            Spot("sleep", -660, -240, 420, 330, InStripes("fox", -660, Pose.Sleep, .8f, -390)),
            Spot("trade", 160, -90, 820, 640, AsOne(InStripes("bear", -70, Pose.Hold, 1.1f, -400, "porcelain-bowl"), Trader(390, "sack")),
                InStripes("bear", -70, Pose.Hold, 1.1f, -400, "sack").Feels(Feeling.Happy), Trader(390, "porcelain-bowl").Feels(Feeling.Happy)),
            Other("drum", "🥁", 800, -250, 280)), "A fair trade ends with two smiles."),
        new("He's waiting at home in a yellow robe.", "emperor", AtCourt(Mood.Evening, 1.4f,
            Spot("cook", -600, -110, 380, 600, Friend("panda", -600, Pose.Hold, 1, -400, "🍲")),
            Spot("emperor", 40, -80, 480, 680, King(40, Pose.Think, 1.25f, -400), King(40, Pose.Cheer, 1.25f, -400), Pic("🦒", 450, 60, 900), Pic("🎀", 370, 80, 220).Floating()),
            Spot("sailor", 790, -110, 320, 600, InStripes("jun", 790, Pose.Wave, .9f, -400))), "The emperor can't sleep: he loves presents.")));

    /// <summary>
    /// It fills -180 to -70 and lies within the deck's Spot in V2, which spans -240 to -10 and is
    /// 20 wider on either side. Move one with the other.
    /// </summary>
    static Node Planks() => Box(0, -125, 1000, 110, 40, "#FFE27A", "#F2B632");

    /// <summary>
    /// With 640 as her height, 155 puts her lower edge at -165, between the planks' edges at -180
    /// and -70. Another size needs another y.
    /// </summary>
    static Node Giraffe() => Pic("🦒", 130, 155, 640).Floating();

    /// <summary>
    /// Pieces of a Spot may lie outside its frame: that of the spices reaches from 100 to 560, yet
    /// the bear at -600 is among them, since he has to turn from begging to cheering with the
    /// answer. The singers stand at -200, 100 and 400, so the notes at -50 and 250 hang between
    /// them. The feather moves for .25 from .1, .4, .7 and 1, and the .05 of rest in between is the
    /// hop of which the remark speaks.
    /// </summary>
    public Node V4() => AskOnPages(new LookThenTap(), Place.ShipDeck, "owl",
        new("I'm a sailor, and I'm fast asleep. Shh!", "sailor", Aboard(1.4f, Mood.Night,
            Spot("owl", -640, -110, 360, 580, Friend("owl", -640, Pose.Write, 1, -400)),
            Spot("sailor", 120, -160, 820, 520, Friend("jun", 120, Pose.SleepInBed, 1.25f, -400), Friend("jun", 120, Pose.SleepInBed, 1.25f, -400), Pic("💭", 330, 300, 430).Floating(), Pic("🪢", 330, 330, 210).Floating(),
                Stroke("M 390 -390 Q 700 -420 710 -120 Q 700 130 420 110 Q 180 100 200 230 Q 230 330 640 250", 30, "#2F8DE8", "#1B62B8").Comes(.3f)),
            Other("lamp", "🏮", 800, -200, 280)), "He's dreaming of a longer rope."),
        new("We're the crew, and we're singing very quietly.", "crew", Aboard(1.6f, Mood.Night,
            Spot("sleeper", -660, -240, 460, 330, Friend("bear", -680, Pose.Sleep, .7f, -390)),
            Spot("crew", 100, -110, 900, 620, AsOne(Sailors(Pose.Hush, 1, "fox", "mei", "rabbit"), AsOne(new[] { -50, 250 }.Select(x => Pic("🎶", x, 190, 80).Floating()))),
                Sailors(Pose.Sneeze, 1, "fox", "mei", "rabbit"), Pic("💨", -420, 160, 300).Floating().Comes(.2f)),
            Other("lamp", "🏮", 800, -230, 280)), "La … la … achoo!"),
        new("I can't smell anything. Bring me what's in the red sack!", "spices", Aboard(1.8f, Mood.Night,
            Other("lemon", "🍋", -60, -250, 260), Other("white sack", "sack", 780, -200, 360),
            Spot("spices", 330, -160, 460, 460, AsOne(Pic(Dyed("sack", "#E5484D"), 330, -170, 460), Friend("bear", -600, Pose.Beg, 1.2f, -400).Feels(Feeling.Sick)),
                Pic(OpenSack, 330, -170, 480), Friend("bear", -600, Pose.Cheer, 1.2f, -400).Feels(Feeling.Happy), Pic("💨", -330, 110, 260).Floating().Mirrored().Comes(.2f))), "Thank you. Achoo! That's better."),
        new("I've drawn our voyage. Find my dotted line!", "voyage", Aboard(1.5f, Mood.Night,
            Friend("owl", -660, Pose.Point, 1.1f, -400),
            Spot("voyage", 20, 40, 660, 560, Parchment(20, 40).Sized(1.5f), Parchment(20, 40).Sized(1.5f),
                Pic("🪶", 230, 130, 260).Floating().Moves(150, 90, .1f, .25f).Moves(90, 110, .4f, .25f).Moves(30, 60, .7f, .25f).Moves(-30, 50, 1, .25f)),
            Other("book", "📕", 640, -200, 330)), "It's dotted because my pen hopped."),
        new("There's a hole in it, and a neck in the hole.", "deck", Aboard(1.2f, Mood.Night,
            Spot("deck", 60, -30, 900, 900, ThroughTheDeck(60, "giraffe stands", 90), ThroughTheDeck(60, "giraffe laughs", 60), Pic("🎶", 330, 400, 230).Floating()),
            Other("sock", "🧦", -660, 15, 240), Other("hat", "🎩", 640, 15, 250)), "Good night up there!"));
}
