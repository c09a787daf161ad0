/*
 * Builds the birthday quiz: ten pages that ask for a number, a person or a part of Teddy, and a
 * closing view in which he is awake. V8 hands the pages to OnPages and then joins the result to
 * that view in WithCounter. A page has a spoken line, an answer and a view, and the answer has to
 * be the exact name of one touch spot in that view. PartOf, Numbered and Person make such spots,
 * the other helpers draw what is in them, and the pieces given to the right spot are its reaction.
 */
namespace Kestova.Camps;

// It is Teddy's birthday, and he sleeps through all of it.
public sealed partial class C1_L04
{
    /// <summary>
    /// Dividing by Teddys turns the size into a scale, so callers can give it in the units of the
    /// scene.
    /// </summary>
    static Node Asleep(float x, float y, float size) => Teddy("asleep", with: Big("💤", 330, 330, 190)).At(x, y).Sized(size / Teddys);

    /// <summary>
    /// The pages that ask for a part of him use this long Teddy, and their PartOf calls repeat his
    /// position and size.
    /// </summary>
    static Node Stretched(float x, float y, float size) => LongTeddy("asleep", with: Big("💤", 330, 330, 190)).At(x, y).Sized(size / Teddys);

    /// <summary>
    /// A digit followed by U+FE0F and U+20E3 is shown as one keycap, as in 7️⃣. This works for a
    /// single digit, so 10 needs a sign of its own.
    /// </summary>
    internal static Sprite Digit(int number) => number == 10 ? Ten : $"{number}\uFE0F\u20E3"!;

    /// <summary>A part of a Teddy of this size, and who tickles it.</summary>
    static Node PartOf(Vector2 teddy, float size, string name, params IEnumerable<IPiece?> does)
    {
        // These are fractions of Teddy's size, measured from his middle: with size 980 and his
        // middle at -60, an x of .2 would give -60 + 196 = 136. First throws if no part has that
        // name.
        var (_, x, y) = places.First(p => p.Name == name);
        // The spot is empty and shows nothing, so it fits only if teddy and size are those of the
        // Teddy on the page. Its area stays 270 by 250 at any size.
        return Kit.Spot(name, teddy.X + x * size, teddy.Y + y * size, 270, 250, AsOne(), does);
    }

    /// <summary>
    /// The number as text is the name, so a page can have "8" as its answer. What thing returns is
    /// placed on the page by itself and has to repeat the x given here.
    /// </summary>
    static Node Numbered(int number, float x, float y, Func<Node> thing, params IEnumerable<IPiece?> does) => Kit.Spot($"{number}", x, y, 400, 480, thing(), does);

    /// <summary>
    /// The balloons 6, 8 and 10, which share a page, get the colours 0, 2 and 4.
    /// </summary>
    static Node Balloon(int number, float x) => AsOne(Balloons.Full(Balloons.Colours[number % 6], x, 140, 300, $"{number}"));

    /// <summary>
    /// Tart is separate because the reaction to the right cake shows it without the digit on top.
    /// Its candles stand 44 apart around x: six reach 110 to each side, and nine reach 176, still
    /// within a cake 430 wide.
    /// </summary>
    static Node Cake(int number, float x) => AsOne(Tart(number, x), Pic(Digit(number), x, 190, 230));

    // It has as many candles as its number says.
    static Node Tart(int number, float x) => AsOne(
    [
        .. Enumerable.Range(0, number).Select(i => x + (i - (number - 1) / 2f) * 44).SelectMany((at, i) => new[] { Box(at, -70, 20, 110, 8, Balloons.Colours[i % 6], Balloons.Colours[i % 6].Darker(.12f)), Oval(at, 8, 26, 44, "#FFF3A0", "#FF9A3C") }),
        Box(x, -260, 430, 280, 40, "#FFD9A0", "#D98E4E"), Box(x, -165, 450, 100, 46, "#FFFFFF", "#FFC6D9"), Box(x, -290, 434, 34, 12, "#FF9CBB", "#E8648E"),
    ]);

    static Node Number(int number, float x) => Pic(Digit(number), x, 270, 270);

    /// <summary>
    /// These replace the mittens on the page about ten fingers, so both pairs stand at x = -330 and
    /// 330.
    /// </summary>
    static Node Hands() => AsOne(Hand(0, 5, false).Sized(.8f).At(-330, -130), Hand(0, 5, true).Sized(.8f).At(330, -130));

    /// <summary>
    /// Drawn around 0, 0 for the caller to place. The thumb comes first, so that the palm covers
    /// its root. It is on the right, and as the second mitten is mirrored, both thumbs point to the
    /// middle.
    /// </summary>
    static Node Mitten() => AsOne(
        Box(165, -20, 120, 240, 60, "#FF7F7A", "#D23F55").Turned(-32),
        Box(0, 40, 290, 400, 140, "#FF7F7A", "#D23F55"),
        Pic("❄️", 0, 70, 150),
        Box(0, -170, 300, 100, 44, "#FFFFFF", "#CFE0F4"));

    /// <summary>
    /// The group has the position and its pieces lie around 0, so the star grows and turns about
    /// its own middle.
    /// </summary>
    static Node Star(int number, float x, float y) => Group("star", x, y, 0, 0, Pic("⭐", 0, 0, 400), Text($"{number}", 150, 0, -10, 260, 270, "#B23A1A", weight: 800));

    /// <summary>
    /// An open door shows light instead of its colour and has no knob. Its digit moves from 30 up
    /// to 280, above the frame that ends at 190, and leaves the doorway free for Teddy.
    /// </summary>
    static Node Door(int number, float x, Color colour, bool open = false) => AsOne(
        Box(x, -90, 380, 560, 20, "#FFFFFF", "#E6D9C4"),
        Box(x, -100, 320, 520, 10, open ? "#FFE9A8" : colour, open ? "#FFD27A" : colour.Darker(.15f)),
        open ? null : Oval(x + 120, -130, 34, 34, "#FFD36B"),
        Pic(Digit(number), x, open ? 280 : 30, 190));

    /// <summary>
    /// The first two chars are the surrogate pair of the plain emoji, so the skin tone does not
    /// matter for the size: "👧🏻" is cut to "👧" and gets .8. The name keeps the tone, so the page's
    /// answer needs it too.
    /// </summary>
    static Node Person(string who, float x, params IEnumerable<IPiece?> does) => Kit.Spot(who, x, -130, 360, 560, Friend(who, x, Pose.Stand, who[..2] switch { "👦" or "👧" => .8f, "👩" => .95f, _ => 1.12f }, -400), does);

    public Node V8()
    {
        var part = new C1_L04_V8();
        // flies, gloves and last are variables because Instead must name the same node that lies
        // on the page.
        Node flies = Asleep(110, -150, 520), below = Asleep(0, -200, 520), last = Stretched(0, -20, 860),
            // One can't count what is in them.
            gloves = AsOne(Mitten().At(-330, -150), Mitten().Mirrored().At(330, -150));
        // Just the spot that fits the answer gets reaction pieces: on the first page, "8" swaps
        // the sleeping Teddy for one who hangs from the balloon. The foot page has to stay the
        // last, because there he wakes up, and the closing view shows him awake.
        var quiz = part.OnPages(Place.Party,
            new("Seven, eight! Where is number eight?", "8", View(Place.Garden, 1.3f, 0, 40,
                flies,
                Numbered(6, -640, 170, () => Balloon(6, -640)),
                Numbered(10, -290, 170, () => Balloon(10, -290)),
                Numbered(8, 560, 170, () => Balloon(8, 560), new Instead { of = flies },
                    AsOne(Cord(Color.White, 7, new(310, -230), new(560, -20)), Balloon(8, 560), Asleep(110, -150, 520)).Moves(40, 90, .1f, 1.1f)))),
            new("Tickle, tickle! Where is his hand?", "hand", View(Place.Bedroom, Mood.Night, 1.4f, 0, 0,
                Stretched(-60, -20, 980),
                PartOf(new(-60, -20), 980, "foot"), PartOf(new(-60, -20), 980, "ear"),
                PartOf(new(-60, -20), 980, "hand", Tickler("pip", new(330, -150), 1.1f, 10))).Bare()),
            new("Five … and one more! Which cake is it?", "6", View(Place.Party, 1.3f, 0, 60,
                Numbered(9, -620, -80, () => Cake(9, -620)),
                Numbered(6, 0, -80, () => Cake(6, 0), Asleep(0, -200, 380).Moves(0, 210, .1f, .6f), Tart(6, 0), Pic(Digit(6), 0, -270, 150)),
                Numbered(7, 620, -80, () => Cake(7, 620)))),
            new("Where is the woman?", Woman, View(Place.Street, 1.4f, 0, 40,
                Person("🧔🏽", -600), Person("👧🏻", 0),
                Person(Woman, 580, Friend(Woman, 580, Pose.Hold, .95f, -400).Feels(Feeling.Happy), Asleep(470, -180, 270).Wobbles(9, .3f).Wobbles(9, 1)))),
            new("Ten fingers on my hands! Which number is that?", "10", View(Place.LivingRoom, 1.3f, 0, 40,
                gloves,
                Kit.Spot("8", -680, 270, 300, 300, Number(8, -680)),
                Kit.Spot("6", 680, 270, 300, 300, Number(6, 680)),
                Kit.Spot("10", 0, 270, 300, 300, Number(10, 0), new Instead { of = gloves }, Hands().Wobbles(5, .2f).Wobbles(5, .8f), Number(10, 0).Grows(1.2f, .1f, .4f)))),
            new("Achoo! Where is his nose?", "nose", View(Place.Meadow, 1.8f, 0, 100,
                Stretched(0, -330, 1500),
                PartOf(new(0, -330), 1500, "ear"), PartOf(new(0, -330), 1500, "neck"),
                PartOf(new(0, -330), 1500, "nose", Pic("💨", -330, -80, 420).Comes(.1f), Friend("fox", -480, Pose.Fly, .9f, -300).Moves(-570, -300, .2f, .7f).Feels(Feeling.Surprised)))),
            new("Six … and what comes next?", "7", View(Place.Night, 1.2f, 0, 40,
                below,
                Kit.Spot("9", -560, 190, 380, 380, Star(9, -560, 190)),
                Kit.Spot("7", 30, 260, 380, 380, Star(7, 30, 260), Star(7, 30, 260).Grows(.6f, .1f, .5f).Moves(0, -265, .1f, .5f).Turns(360, .1f, .5f), Pic("✨", 260, 60, 240).Comes(.6f)),
                Kit.Spot("10", 600, 170, 380, 380, Star(10, 600, 170)))),
            new("And where is the man?", "🧔🏻", View(Place.Beach, 1.4f, 0, 40,
                Person("👦🏻", -600), Person("👩🏽", 600),
                Person("🧔🏻", 0, Friend("🧔🏻", 0, Pose.Dance, 1.1f, -400).Feels(Feeling.Laughs), Asleep(0, 230, 330).Wobbles(12, .1f).Wobbles(12, .8f)))),
            new("What comes before ten? Knock, knock!", "9", View(Place.Street, Mood.Evening, 1.5f, 0, 60,
                Numbered(6, -600, -110, () => Door(6, -600, "#F2705A")),
                Numbered(8, 0, -110, () => Door(8, 0, "#5BB5F0")),
                Numbered(9, 600, -110, () => Door(9, 600, "#6CC56B"), Door(9, 600, "#6CC56B", true), Asleep(600, -170, 390)))),
            new("Tickle, tickle! Where is his foot?", "foot", View(Place.Meadow, 1.2f, 0, 20,
                last,
                PartOf(new(0, -20), 860, "hand"), PartOf(new(0, -20), 860, "ear"),
                PartOf(new(0, -20), 860, "foot", new Instead { of = last }, LongTeddy("awake", awake: true, with: Happy()).At(0, -20).Sized(860 / Teddys).Bobs(0, 60, .2f),
                    Tickler("pip", new(-330, -290), .9f, 170, true), Pic("☀️", 640, 250, 380).Comes(.2f)))));
        // Now he would like to play.
        return WithCounter(quiz, part, View(Place.Party, 1.3f, 0, 60,
                LongTeddy("awake", awake: true, with: Happy()).At(-60, -10).Sized(.95f),
                Pic("🎂", 560, -180, 420),
                Friend("fox", 560, Pose.Sleep, 1, -350), Friend("pip", -640, Pose.Sleep, 1, -350)))
            .Ends("teddy", "Good morning! Who wants to play?");
    }
}
