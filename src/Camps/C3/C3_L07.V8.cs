/*
 * Tells Monkey's way home as ten tap questions, followed by a good-night picture. V8 first makes
 * the monkeys that wait in the scenes, then the questions, and then wraps the quiz in a counter
 * with the closing view. As in V4, Choose makes the animals, and the right one's found pieces open
 * with an Instead for the waiting node. The last question breaks the pattern: it asks for a place,
 * and Postcard makes its three choices.
 */
namespace Kestova.Camps;

// Monkey goes home through the jungle, and takes everybody for something else: a slide, a boat, a bridge, a bed.
public sealed partial class C3_L07
{
    /// <summary>
    /// Like V4's Helper, but with a free place and size, because Monkey ends up beside, on or in
    /// front of the animals. Size 480 puts his centre at -193.6.
    /// </summary>
    static Node Monkey(string does, float x, float size = 480) => Beast("monkey", does, x, size, -400).Mirrored();

    public Node V8()
    {
        const float left = -750;
        // Made ahead because a view and its Instead must share one node. Several are built alike,
        // such as wet and lost, but stay separate since each stands in its own view. bathes holds
        // the tub and the monkey together, so one Instead covers both.
        Node high = Pic("monkey gasps", -640, 290, 430), dry = Monkey("sits", left), walks = Monkey("stands", left), wet = Monkey("gasps", left),
            lost = Monkey("gasps", left), hungry = Monkey("sits", left), banana = Pic("🍌", 420, 250, 220), tiptoe = Monkey("stands", left),
            waits = Monkey("sits", left), bathes = Bath(-480, -190, 850, Pic("monkey laughs", -500, 40, 480).Mirrored());
        // Each answer must equal the name of one choice in its view, down to "jungle" for the
        // postcards. Where Monkey rides, two pieces must move alike: hippo goes from 130 to 330
        // and he from 70 to 270, both 200 to the right with the same timing, so he stays on its
        // back. The banana question needs two Insteads, as both the hungry monkey and the hanging
        // banana have to go.
        var quiz = AskOnPages(Place.Jungle, "pip",
            new("I'm too high up! Whose neck can be my slide?", "giraffe", View(Place.Jungle, Mood.Day, 1.3f,
                Near("bough", -760, 60, 900), high,
                Choose("hippo", -230, 560),
                Choose("giraffe", 300, 1050, found: [new Instead { of = high },
                    Beast("giraffe", "stands", 300, 1050), Pic("monkey laughs", 210, 330, 340).Turned(-24).Moves(330, 90, .3f, 1.4f)]),
                Choose("lion", 790, 520, "sits"))),
            new("I can't swim. Who can be my big, round boat?", "hippo", View(Place.River, Mood.Day, 1.5f,
                dry,
                Choose("lion", -300, 600, "sits"),
                Choose("hippo", 260, 800, found: [new Instead { of = dry },
                    Pic("hippo stands", 130, -60, 900).Floating().Moves(330, -60, .1f, 1.2f), Pic("monkey laughs", 70, 205, 400).Moves(270, 205, .1f, 1.2f), Water(-420, 330)]),
                Choose("parrot", 780, 460))),
            new("A green bridge! No, it has teeth! Who is it?", "crocodile", View(Place.River, Mood.Day, 1.7f,
                walks,
                Choose("crocodile", -60, 680, found: [new Instead { of = walks },
                    Beast("crocodile", "stands talking", -60, 980).Sounds(Spoken("Snap!", "dad"), .1f).Wobbles(3, .1f), Pic("monkey jumps", 20, 330, 400).Bobs(0, 50, .2f)]),
                Choose("giraffe", 540, 760),
                Choose("parrot", 830, 420))),
            new("It's raining! Whose hair can be my umbrella?", "lion", View(Place.Jungle, Mood.Rain, 1.5f,
                wet,
                Choose("hippo", -290, 580),
                Choose("lion", 250, 820, "sits", found: [new Instead { of = wet },
                    Beast("lion", "laughs", 250, 900), Monkey("laughs", 190, 430)]),
                Choose("crocodile", 770, 560))),
            new("Where is my home? Who can fly up and show me the way?", "parrot", View(Place.Jungle, Mood.Evening, 1.7f,
                lost,
                Choose("giraffe", -300, 860),
                Choose("parrot", 220, 640, found: [new Instead { of = lost },
                    Pic("parrot flies", 220, 60, 700).Moves(180, 130, .1f, .8f), Says("This way!", 640, 290, 420), Monkey("laughs", -640, 560)]),
                Choose("hippo", 770, 560))),
            new("My banana is up there! Who eats from the trees?", "giraffe", View(Place.Jungle, Mood.Evening, 1.4f,
                Near("bough", 560, 330, 700).Mirrored(), banana, hungry,
                Choose("crocodile", -260, 620),
                Choose("giraffe", 330, 980, found: [new Instead { of = hungry }, new Instead { of = banana },
                    Beast("giraffe", "stands talking", 330, 980).Wobbles(3, .1f), Pic("🍌", 60, 230, 260).Moves(-520, -40, .2f, .7f), Monkey("laughs", -700, 560)]),
                Choose("hippo", 800, 520))),
            new("Shh! Don't wake the big cat. Where is he?", "lion", View(Place.Jungle, Mood.Night, 1.6f,
                tiptoe,
                Choose("hippo", -300, 620, "sleeps"),
                Choose("lion", 260, 820, "sleeps", found: [new Instead { of = tiptoe },
                    Beast("lion", "waves", 260, 950).Sounds(Spoken("Roar!", "dad"), .1f).Wobbles(3, .1f), Pic("monkey jumps", -560, 230, 560).Turned(-15), Pic("💨", -160, 60, 300).Mirrored().Comes(.1f)]),
                Choose("crocodile", 790, 560, "sleeps"))),
            new("Brush, brush, brush! Who has lots of teeth?", "crocodile", View(Place.River, Mood.Night, 1.6f,
                waits,
                Choose("crocodile", -60, 900, found: [new Instead { of = waits },
                    Beast("crocodile", "laughs", -60, 960), Pic("🪥", -250, 40, 330).Wobbles(14, .1f).Wobbles(14, .8f), Pic("🫧", 60, 330, 300).Comes(.3f), Monkey("laughs", -640, 520)]),
                Choose("parrot", 430, 460),
                Choose("giraffe", 770, 800))),
            new("Who loves water? Come into my bath!", "hippo", View(Place.Jungle, Mood.Night, 1.7f,
                bathes,
                Choose("lion", 170, 560, "sits"),
                Choose("hippo", 520, 620, found: [new Instead { of = bathes },
                    Bath(-480, -190, 850, Pic("hippo laughs", -480, 80, 800)), Pic("monkey gasps", -480, 400, 330),
                    Pic("💦", -60, 60, 260).Comes(.3f).Sounds("fx:splash", .2f)]),
                Choose("parrot", 840, 440))),
            new("There are trees everywhere! Where do we all live?", "jungle", View(Place.Hills, Mood.Night, 1.9f,
                Postcard("farm", "place Farm", "🚜", -620), Postcard("jungle", Jungle, "🌴", 0, "🦁", "🐵", TheParrot), Postcard("park", "place Park", "🪁", 620))));
        // The counter goes around the finished quiz and takes the closing view as its second
        // argument; Ends is then called on the result, not on the quiz. The parrot's place is set
        // by hand against the sleeping lion, so move them together.
        return WithCounter(quiz, View(Place.Jungle, Mood.Night, 1.3f, 0, 60,
                Pic("🌕", 600, 300, 300),
                Pic("giraffe sleeps", 560, 60, 900),
                Pic("lion sleeps", 0, 30, 800),
                Pic("parrot laughs", -70, 155, 300),
                Pic("tufts", 0, -360, 1900).Lit("#7C86D8"),
                Monkey("waves", -640, 700)))
            .Ends("mouse", "Good night, Monkey! Good night! Good night!");
    }

    // Whoever lives there looks out of it.
    static Node Postcard(string name, string place, Sprite there, float x, params Sprite[] live)
    {
        // A function, because the card is needed twice, to choose from and again among the found
        // pieces, and each needs its own nodes.
        Node Card() => AsOne(Box(x, -300, 40, 280, 10, "#A9704A"), Pic(place, x, 40, 600), Pic(there, x + 130, 0, 230));
        // Cards stand 620 apart and the area to tap is 580 wide, which leaves 40 between
        // neighbours. The faces are spaced for exactly three: i - 1 gives x - 190, x and x + 190,
        // coming at .2, .4 and .6. Another number would sit off centre. With no live given, as for
        // the farm and the park, choosing the card shows just the card again.
        return Spot(name, x, 40, 580, 460, Card(), [Card(), .. live.Select((who, i) => Pic(who, x + (i - 1) * 190, -130, 230).Comes(.2f + i * .2f))]);
    }
}
