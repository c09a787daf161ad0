using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who keeps money in a purse, in a sock, in a shoe or in a tomato.
public sealed partial class C12_L09
{
    /// <summary>Somebody who isn't meant.</summary>
    static Node Other(string name, float x, params IEnumerable<IPiece?> who) => Spot(name, x, -60, 480, 660, AsOne(who));

    public Node V2() => AskOnPages(new C12_L09_V2(), Place.Market, "rabbit",
        new("Somebody has a full purse, and no sticky paws.", "Rabbit",
            At(Place.Market, 1.3f, Mood.Day,
                Other("Bear", -520, Friend("bear", -520, Pose.Hold, 1.35f, -420, Bun)),
                Spot("Rabbit", 420, -40, 620, 740, AsOne(Friend("rabbit", 330, Pose.Hold, 1.35f, -420, "👛")),
                    Friend("rabbit", 330, Pose.Jump, 1.2f, -420), Pic(Purse, 640, -190, 420).Bobs(0, 50, .2f))), "Listen! It sounds like rain."),
        new("Who has looked behind the clock and in the soup?", "Zarir",
            At(Place.Kitchen, 1.6f, Mood.Day,
                Spot("Zarir", -330, -40, 620, 740, AsOne(Friend("zarir", -420, Pose.Think, 1.4f, -440), Pic("🕰️", -60, -190, 400)),
                    Pic("🕰️", -60, -190, 400).Turned(30), Friend("zarir", -420, Pose.Head, 1.4f, -440, wears: "frying-pan"), Pic(Coin, 180, -290, 130).Comes(.5f)),
                Other("Rabbit", 600, Friend("rabbit", 600, Pose.Hold, 1.3f, -420, "👛"))), "Ha! It was under the clock."),
        new("His pocket money was sweet, and now it's gone.", "Bear",
            At(Place.Park, 1.2f, Mood.Day,
                Other("Zarir", -560, Friend("zarir", -560, Pose.Hold, 1.3f, -420, Pig)),
                Spot("Bear", 330, -40, 700, 740, AsOne(Friend("bear", 330, Pose.Hold, 1.4f, -430, Bun)),
                    Friend("bear", 330, Pose.SitOnTheGround, 1.35f, -330).Round(.8f).Feels(Feeling.Content), Pic("crumbs", 760, -260, 250).Comes(.3f))), "It was worth every bite."),
        new("Who can buy a kite at the end of the month?", "Rabbit",
            At(Place.Hills, 1.4f, Mood.Day,
                Other("Bear", 620, Friend("bear", 620, Pose.Shoulders, 1.35f, -420)),
                Spot("Rabbit", -360, -40, 620, 740, Friend("rabbit", -360, Pose.Hold, 1.4f, -420, "👛"),
                    Friend("rabbit", -360, Pose.PointUp, 1.3f, -420), Pic("🪁", -60, 200, 480).Floating().Comes(.1f).Moves(60, 300, .3f, 1)),
                Other("Zarir", 130, Friend("zarir", 130, Pose.Think, 1.2f, -400))), "And it's as colourful as my salad."))
        .LooksFirst(
            ([("rabbit proud", "I get five yuan of pocket money every week."), ("rabbit happy", "I've saved it all.")],
                At(Place.Market, 1.5f, Mood.Day, Friend("rabbit", -360, Pose.Hold, 1.5f, -480, "🪙"), Pic(Purse, 360, -90, 660))),
            ([("bear content", "I spend mine on honey buns."), ("bear shy", "They don't last long.")],
                At(Place.Market, 1.2f, Mood.Day, Friend("bear", -300, Pose.Eat, 1.5f, -430, Bun), Table(380, -420, 560, 260), Pic("🍯", 270, 0, 300), Pic(Bun, 520, -30, 230))),
            ([("zarir worried", "I've hidden my money so well that I can't find it.")],
                At(Place.LivingRoom, 1.7f, Mood.Day, Pic("🕰️", 420, -120, 620), Pic("✨", 200, -300, 130), Friend("zarir", -330, Pose.Head, 1.6f, -500))));

    public Node V5() => AskOnPages(new C12_L09_V5(), Place.Library, "owl",
        new("Who has turned money into vegetables and back?", "Jun",
            At(Place.Garden, 1.4f, Mood.Day,
                Plant(-560, -90, 560),
                Spot("Jun", -130, -40, 460, 720, Friend("jun", -130, Pose.Stand, 1.35f, -420), Friend("jun", -130, Pose.Hold, 1.35f, -420, "🍅"), Pic(Tomatoes, 250, -190, 380).Comes(.2f), Pic(Coin, 250, 120, 150).Floating().Comes(.6f)),
                Other("Snail", 640, Friend("snail", 640, Pose.Stand, 1.6f, -380))), "And on Sundays there's soup."),
        new("Who keeps money where others keep a foot?", "Panda",
            At(Place.Bedroom, 1.6f, Mood.Evening,
                Other("Mouse", -560, Friend("mouse", -560, Pose.Hold, 1.4f, -400, Coin)),
                Spot("Panda", 330, -40, 720, 740, AsOne(Friend("panda", 200, Pose.Stand, 1.4f, -430), Pic(Sock, 590, -230, 360)),
                    Friend("panda", 200, Pose.Drum, 1.4f, -430), Pic(Sock, 640, -230, 360).Bobs(0, 50, .2f).Bobs(0, 50, .8f))), "His other foot is cold."),
        new("Who came a little late?", "Snail",
            At(Place.Museum, 1.1f, Mood.Day,
                Pic("🏎️", 260, -60, 900), Pic("🕸️", 620, 60, 300).Floating(),
                Spot("Snail", -480, -160, 560, 520, Friend("snail", -480, Pose.Stand, 1.7f, -390), Friend("snail", 260, Pose.Cheer, 1.1f, -240).Comes(.1f), Pic("🎩", 330, 190, 190).Floating().Comes(.5f)),
                Other("Owl", 790, Friend("owl", 790, Pose.Read, 1, -400))), "Forty years, to be exact."),
        new("Whose breakfast lies on a coin?", "Mouse",
            At(Place.Kitchen, 2, Mood.Day,
                Other("Panda", -620, Friend("panda", -620, Pose.Eat, 1.3f, -430, "🥣")),
                Spot("Mouse", 280, -40, 900, 700, AsOne(Friend("mouse", -20, Pose.Hold, 1.5f, -420, "fork"), Pic(Coin, 480, -110, 600)),
                    Friend("mouse", -20, Pose.Eat, 1.5f, -420, "fork"), Pic(Coin, 480, -110, 600), Pic("🧀", 480, -110, 330).Floating().Comes(.1f))), "The richest cheese in town."))
        .LooksFirst(
            ([("owl", "Panda wanted a drum.")],
                At(Place.Street, 1.2f, Mood.Day, Pic("scenery/shop front", 420, 60, 900), Pic("🥁", 420, 0, 360).Floating(), PriceTag("¥104", 560, -170, 110), Friend("panda", -420, Pose.PointUp, 1.4f, -420).FacingRight())),
            ([("owl", "Every week he put two yuan into a sock."), ("owl", "After a year the sock could drum.")],
                At(Place.Bedroom, 1.7f, Mood.Evening, Friend("panda", -420, Pose.Clap, 1.5f, -460), Box(640, 235, 1000, 12, 6, "#D9B27A"), Pic(Sock, 380, -30, 600).Floating().Turns(8, 1.4f, .2f).Turns(-8, 1.8f, .3f), Pic(Coin, 300, 500, 140).Floating().Moves(300, 240, .2f, .5f).Leaves(.7f))),
            ([("owl", "Snail saved up for a fast car."), ("owl", "When she reached the shop, it was a museum.")],
                At(Place.Museum, 1.3f, Mood.Day, Pic("🏎️", 300, -30, 980), Pic("🕸️", 700, 120, 330).Floating(), Friend("snail", -560, Pose.Stand, 1.6f, -390).Feels(Feeling.Surprised))),
            ([("owl", "Jun spent his pocket money on seeds."), ("owl", "Now he sells tomatoes and has more money than before.")],
                At(Place.Market, 1.4f, Mood.Day, Friend("jun", -480, Pose.Hold, 1.45f, -440, "🍅"), Table(360, -420, 820, 260), Pic(Tomatoes, 200, 60, 420), Pic(Coin, 500, -50, 150), Pic(Coin, 640, -50, 150), Pic(Coin, 570, 70, 150).Comes(1))),
            ([("owl", "Mouse found a coin as big as a plate."), ("owl", "She didn't spend it. She eats from it every day.")],
                At(Place.Kitchen, 1.9f, Mood.Day, Friend("mouse", -380, Pose.Eat, 1.6f, -460, "fork"), Pic(Coin, 380, -80, 780), Pic("🧀", 380, -80, 420).Floating())));

    static Node Plant(float x, float y, float size) => Group("plant", x, y, size, size,
        [Pic("🪴", 0, 0, size), .. InRows(5, 3, size * .27f, size * .2f, 0, size * .2f).Select(at => Pic("🍅", at.X, at.Y, size * .24f))]);

    public Node V7()
    {
        static Node Bedroom(float zoom, params IEnumerable<IPiece?> with) => At(Place.Bedroom, zoom, Mood.Rain, with);
        static Node Shoe(float x, float y, float size) => AsOne(InRows(3, 3, size * .2f, 0, x - size * .16f, y + size * .26f).Select(at => Pic(Coin, at.X, at.Y, size * .3f).Floating()), Pic("👟", x, y, size));
        static Node AsOne(IEnumerable<Node> some, Node last) => Kit.AsOne([.. some, last]);
        return TalkInPictures(
            Bedroom(1.3f, Friend("fox", -200, Pose.SleepInBed, 1.6f, -300), Shoe(540, -260, 420)),
            ("pip friendly", "How much have you saved this week, Fox?",
                Bedroom(1.2f, Friend("pip", -420, Pose.Ask, 1.4f, -420), Friend("fox", 420, Pose.Think, 1.4f, -420))),
            ("fox proud", "I've saved three yuan! They're in my shoe.",
                Bedroom(1.8f, Friend("fox", -420, Pose.Point, 1.6f, -520).FacingRight(), Shoe(400, -120, 800))),
            ("pip surprised", "And your pocket money? Have you spent it?",
                Bedroom(1.5f, Friend("pip", -330, Pose.Mouth, 1.6f, -500), Pic("👛", 420, -130, 560))),
            ("fox happy", "I haven't spent it yet. It's in the other shoe!",
                Bedroom(1.3f, Friend("fox", 0, Pose.Cheer, 1.4f, -300), Shoe(-560, -230, 480), Shoe(560, -230, 480))),
            ("pip laughs", "Now the whole town can hear how rich you are.",
                At(Place.Street, 1.3f, Mood.Rain, Friend("fox", 200, Pose.Dance, 1.5f, -420), Pic("🎵", 560, 240, 260).Floating().Bobs(0, 60, .2f), Pic("🎵", -120, 330, 200).Floating().Bobs(0, 60, .5f), Friend("pip", -520, Pose.Ears, 1.3f, -420))),
            ("fox tired", "Then I'll save in bed. Good night, shoes!",
                Bedroom(1.6f, Friend("fox", -200, Pose.SleepInBed, 1.6f, -300), Shoe(640, -250, 420))));
    }
}
