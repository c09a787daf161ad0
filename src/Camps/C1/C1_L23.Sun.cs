using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The sun is back, and so are the shadows; the rain has left a lake.
public sealed partial class C1_L23
{
    public Node V7() => Shadows(Words.Retold(
        "The sun is here! Close the umbrella.",
        "Zebra washes her van.",
        "The water goes back to the river.",
        "Fox has an X and a dry tail.",
        "Now Jun can play with his yo-yo.",
        "Zebra sleeps in the sun. Z, z, z!")).ToldOn(
            BearGetsWet(),
            SoapOnTheVan(),
            DownToTheRiver(),
            TheDryTail(),
            FromTheSlide(),
            OnTheVansRoof()).WithoutCards(LongVan());

    // All its water was in it still.
    static Node BearGetsWet() => View(new(Place.Meadow), 1.4f, 0, -60,
        Big("☀️", 600, 300, 420),
        Friend("bear", -120, Pose.Cheer, 1.6f, -700).Feels(Feeling.Happy).Feels(Feeling.Surprised, 2).Does(Pose.Head, 2),
        Pic("☂️", -120, 330, 900).Floating().Leaves(1.7f),
        Pic("🌂", 420, -100, 520).Floating().Comes(1.7f),
        Drops(-120, 330, 420, 1.8f));

    static Node SoapOnTheVan() => View(new(Place.Farm), 1.3f, 200, 30,
    [
        Pic("🚐", 380, 20, 1050),
        Friend(zebra, -560, Pose.Hold, 1.6f, -420, "🧽").FacingRight().Feels(Feeling.Happy),
        .. new[] { (-30, 90, 330), (250, -130, 400), (560, 110, 300), (700, -190, 360), (130, 250, 240) }.Select((foam, i) => Pic("🫧", foam.Item1, foam.Item2, foam.Item3).Comes(.3f + i * .3f).Floating()),
        Friend("mouse", 340, Pose.Dance, .55f, 215),
    ]);

    static Node DownToTheRiver() => View(new(Place.River), 1.3f, 0, 80,
        Cut("M 0 110 C -60 230 -420 260 -900 380 L -1000 600 H -250 C -160 400 100 300 130 110 Z", 20, "#8FD8FF", "#4FA9EC"),
        Pic("rubber-duck", -560, -330, 330).Moves(50, -90, .2f, 1.6f).Grows(.5f, .2f, 1.6f).Wobbles(10, .2f),
        Friend("pip", 520, Pose.Wave, 1.3f, -240).Looks(-8, -4),
        Near("reeds", 840, -300, 520));

    static Node TheDryTail() => View(new(Place.LivingRoom), 1.5f, 200, 0,
        Friend("fox", -200, Pose.Hold, 1.7f, -720, "hair-dryer").Feels(Feeling.Happy),
        Pic("💨", -640, -130, 330).Comes(.6f).Floating(),
        Pic("walking letter X", 520, -90, 620).Bobs(0, 60, .6f)).Bare();

    // It nearly bumps our nose.
    static Node FromTheSlide() => View(new(Place.Playground), 1.2f, 0, 0,
        Friend("jun", -230, Pose.Point, 1.25f, -300).Feels(Feeling.Laughs),
        Cord(Color.White, 10, new(20, 60), new(330, -40)),
        Pic("🪀", 330, -90, 560).Floating().Grows(.4f, 0, .01f).Grows(1, .3f, .6f).Grows(.4f, 1.2f, .5f).Grows(1, 1.9f, .6f));

    static Node OnTheVansRoof() => View(new(Place.Beach, Mood.Evening), 1.2f, 0, 0,
        Pic("🚐", 60, -190, 1200),
        Friend(zebra, 120, Pose.Sleep, 1.7f, -30),
        Friend("🐌", 260, Pose.Sleep, .5f, 225),
        Pic("💤", -220, 330, 260).Comes(.8f));

    // The shadows fall on its side.
    static IEnumerable<Node> LongVan() =>
    [
        Box(0, 250, 1900, 440, 70, "#FFFFFF", "#DCCBF2"),
        Box(0, 66, 1900, 50, 0, "#9B7BE0", "#7F5FC8"),
        Box(-930, 130, 60, 90, 30, "#FFD84A", "#FFB52E"),
        Box(930, 130, 50, 90, 25, "#FF6F7D", "#E0455A"),
        .. SideBySide(2, 1260).SelectMany(x => new[] { Oval(x, 40, 170, 170, "#5B2E6B", "#3E1D4A"), Oval(x, 40, 76, 76, "#E9DDFA", "#B9A3DB") }),
    ];

    // All that the rain has carried off floats here.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.River,
        [
            Landscape(new(Place.River, Mood.Evening), 1.1f, 0, 150),
            Stretched("scenery/sea", 0, -220, 2000, 640),
            Near("bough", 150, 440, 900),
            Named("scenery", AsOne(Oval(-730, -380, 620, 190, "#8BCB5A", "#5FA53C"))),
            Host(),
        ],
        [
            Playing("van", 560, 170, 360, 230, Afloat(), Afloat().Bobs(-180, 0, .1f, .7f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Playing("umbrella", UnderX, 110, 250, 360, UnderIt(330, Snail()),
                UnderIt(430, [.. friends[..5].Select((who, i) => Pic(Role.Of(who).Head, UnderX + (i - 2) * 80, 30 + i % 2 * 40, 120).Floating().Comes(.2f + i * .12f)), Snail()])),
            Playing("yo-yo", 310, 250, 180, 210, OnItsString(), OnItsString().Bobs(0, -170, .1f, .35f).Bobs(0, -170, .8f, .35f).Bobs(0, -170, 1.5f, .35f)),
            Playing("zebra", 760, -210, 300, 280, Swimmer(Pose.Stand), Swimmer(Pose.Cheer).Bobs(0, 70, .1f).Bobs(0, 70, .8f)),
            Playing("fox", BoatX, -180, 300, 340, InTheBoat(Pose.Sit), InTheBoat(Pose.Cheer), Pic("walking letter X", BoatX + 190, 0, 200).Comes(.1f)),
            Playing("water", 270, -150, 330, 210, Pic("🪷", 270, -150, 200).Floating(),
                Pic("🪷", 270, -150, 200).Floating(), Pic("⛵", 470, -90, 220).Floating().Moves(130, -90, .1f, 1.6f)),
        ],
        ("I see a van. Do you?", "van"),
        ("z, z, z! Who likes the rain?", "zebra"),
        ("There are six of us under it.", "umbrella"),
        ("It goes up. It goes down.", "yo-yo"),
        ("w, w, w! Boats sail on it.", "water"),
        ("Who has an X in his name?", "fox"),
        ("u, u, u! The snail has it.", "umbrella"),
        ("Black, white, black, white! Who is it?", "zebra"),
        ("v, v, v! Beep, beep!", "van"),
        ("y, y, y! It has a string.", "yo-yo")), Grows.House);

    const float UnderX = -20, BoatX = -310;

    static Node Afloat() => AsOne(Pic("🚐", 560, 160, 360).Floating(), Pic("scenery/swell", 560, 40, 460).Floating());

    static Node Snail() => Pic("🐌", UnderX, -30, 170).Floating();

    static Node UnderIt(float size, params IEnumerable<Node> who) => AsOne(
        Pic("☂️", UnderX, 130, size).Floating(),
        AsOne(who),
        Pic("scenery/swell", UnderX, -105, 330).Floating());

    static Node Swimmer(Pose does) => AsOne(Friend(zebra, 760, does, .8f, -350).InAHole(110), Pic("scenery/swell", 760, -335, 480).Floating());

    static Node InTheBoat(Pose does) => AsOne(
        Pic("scenery/rowing boat", BoatX, -290, 340).Floating(),
        Friend("fox", BoatX, does, .55f, -320),
        Pic("scenery/rowing boat front", BoatX, -290, 340).Floating());

    // It hangs from the bough.
    static Node OnItsString() => AsOne(Scenic.Cord(Color.White, 8, new(310, 320), new(310, 640)), Pic("🪀", 310, 250, 200).Floating());
}
