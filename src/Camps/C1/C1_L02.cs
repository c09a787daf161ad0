using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed partial class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    public override Word[] Words =>
    [
        new("one", "1️⃣"),
        new("two", "2️⃣"),
        new("three", "3️⃣"),
        new("four", "4️⃣"),
        new("five", "5️⃣"),
        new("girl", "👧🏻"),
        new("boy", "👦🏻"),
    ];

    public override Phrase[] Phrases => [("One, two. Two ducks!", "two"), ("How many cats?", "🐱"), "Three girls and four boys!"];

    // Those who look out of one window of a bus.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("one boy", 512, () => Crowd(("jun", 0, 0, 1.25f)));
        Sprite.Paint("two boys", 512, () => Crowd(("jun", -125, 0, 1), ("👦🏽", 125, 0, 1)));
        Sprite.Paint("three girls", 512, () => Crowd(("👧🏽", 0, 175, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("four girls", 512, () => Crowd(("👧🏽", -115, 180, .8f), ("👧🏼", 115, 180, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("two dogs", 512, () => Crowd(("🐶", -125, 0, 1), ("🐶", 125, 0, 1)));
        // Two and two, each pair on water of its own.
        Sprite.Paint("four ducks", 512, () => Group("", 0, 0, 500, 500, new[] { 125, -125 }.SelectMany(y => new[]
        {
            Pic("🦆", -118, y, 285),
            Pic("🦆", 125, y, 285),
            Flat("water", 0, y - 102, 500, 44, "#3D9BE0", 25),
        })));
    }

    static Node Crowd(params (string Who, float X, float Up, float Size)[] all) => Group("", 0, 0, 500, 500,
        all.Select((one, i) => Friend(one.Who, one.X, i % 2 == 0 ? Pose.Wave : Pose.Stand, one.Size, -250 - 200 * one.Size + one.Up)));

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    // Fruit sails in the air and on the sea.
    public Node V7() => On(Place.ShipDeck, new C1_L02_V7().Picture(Place.Sea,
        [
            Box(205, 140, 1420, 600, 0, "#6CC6FF", "#FFF3D6"),
            Pic("scenery/cloud", -160, 180, 420),
            Pic("scenery/small cloud", 640, 330, 330),
            .. new[] { -380, -110, 160, 430 }.SelectMany((x, i) => UnderABalloon(x, 300 - i % 2 * 40)),
            Stretched("scenery/sea", 205, -90, 1420, 220),
            Pic("scenery/rowing boat", -330, -100, 330),
            Pic("scenery/rowing boat", 20, -100, 300),
            Cord("#FFFFFF", 5, new(100, -70), new(730, 220)),
        ],
        ("🍇", "Paint the grapes purple.", -380, 300, 180),
        ("🍎", "Paint the apple red.", -110, 260, 180),
        ("🍌", "Paint the banana yellow.", -330, 0, 210),
        ("🍆", "Paint the aubergine purple.", 160, 300, 180),
        ("🐳", "Paint the whale blue.", 480, -40, 260),
        ("🐸", "Paint the frog green.", 20, -20, 150),
        ("🍓", "Paint the strawberry red.", 430, 260, 180),
        ("🥕", "Paint the carrot orange.", 770, 250, 180)));

    static IEnumerable<Node> UnderABalloon(float x, float y) =>
    [
        Cord("#B9825A", 5, new(x - 50, y - 40), new(x - 26, y - 130)),
        Cord("#B9825A", 5, new(x + 50, y - 40), new(x + 26, y - 130)),
        Pic("🧺", x, y - 130, 90).Floating(),
    ];

    // The bus goes round the world, and a house grows on its trailer.
    public Node V8()
    {
        var part = new C1_L02_V8();
        var windows = StageFor(
            [.. new[] { "one boy", "two boys", "three girls", "four girls", "four ducks", "two dogs" }.Select(who => (who, (Sprite)who))],
            Staging.Bus)
            .Calls(part.ClickItem);
        (Sprite Treat, int Count)[] treats = [("🎈", 1), ("🍦", 2), ("🍭", 3), ("🍓", 4), ("🍪", 4), ("🦴", 2)];
        foreach (var (card, (treat, count)) in windows.Cards.Zip(treats)) card["right"].With(ForEach(treat, count));
        part.problems =
        [
            Ask("Quack, quack! Where are the four ducks?"),
            Ask("Woof, woof! Where are the two dogs?"),
            Ask("One, two, three! Three girls!"),
            Ask("One more girl! Now there are four."),
            Ask("Two boys say hello. Find them!"),
            Ask("Only one boy! Where is he?"),
            Ask("How many? Four! Find two windows."),
            Ask("Girls, girls! Touch both windows."),
            Ask("Two and two! Which windows?"),
            Ask("And where are all the boys?"),
        ];
        Backdrop[] way =
        [
            new(Place.River), new(Place.Farm), new(Place.Beach), new(Place.Jungle), new(Place.Desert),
            new(Place.Mountains), new(Place.Snow), new(Place.Castle, Mood.Evening), new(Place.Hills, Mood.Evening), new(Place.Street, Mood.Night),
        ];
        return On(Place.Street, WithCounter(Scene(part,
        [
            .. windows.Cards,
            Scattered.Behind(WithEachQuestion(way.Select(place => Landscape(place)))),
            windows.Scenery,
            // More than scenery: the house is built on it, in front of Fox.
            Named("trailer", Scattered.Behind(Trailer())),
            Friend("fox", -730, Pose.Point, wears: "peaked-cap"),
            part.wrongSign = WrongSign(180),
        ]), part, Grows.House));
    }

    // Everybody in a window that is found gets one.
    static IEnumerable<Node> ForEach(Sprite treat, int count) => Enumerable.Range(0, count).Select(i =>
        Big(treat, i % 2 == 0 ? 140 : -140, count < 3 ? 0 : i < 2 ? 55 : -55, 100));

    static Node Trailer() => AsOne(
    [
        Box(-690, -338, 460, 34, 17, "#FFC94A", "#E08B2E"),
        .. new[] { -830, -560 }.SelectMany(x => new[] { Oval(x, -362, 80, 80, "#4A5570", "#2E3750"), Oval(x, -362, 34, 34, "#F4F7FB", "#C4CEDD") }),
    ]);
}
