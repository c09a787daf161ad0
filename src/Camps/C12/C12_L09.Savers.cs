/*
 * Builds three scenes about saving: V2 and V5 are quizzes, V7 is a spoken talk in pictures. A quiz
 * hands AskOnPages the part that runs it, a place, a speaker and its question pages, and
 * LooksFirst then puts story views in front of the result. The second text of a question must
 * equal the name of a Spot on that page, because that is how the right answer is found. In a Spot
 * the first picture is what is shown at the start, and the pieces behind it belong to the right
 * answer, so several starting pieces have to be packed with AsOne. Other makes a Spot without such
 * an ending.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who keeps money in a purse, in a sock, in a shoe or in a tomato.
public sealed partial class C12_L09
{
    /// <summary>Somebody who isn't meant.</summary>
    static Node Other(string name, float x, params IEnumerable<IPiece?> who) => Spot(name, x, -60, 480, 660, AsOne(who));

    // Coins that come down like rain.
    static Node Coins(int count, float x, float y, float wide) => AsOne(Enumerable.Range(0, count).Select(i => Pic(Coin, x + (i * 5 % count - count / 2f) * wide / count, 640, 130).Floating().Moves(x + (i * 5 % count - count / 2f) * wide / count, y + i % 3 * 70, .1f + i * .06f, .5f)));

    /// <summary>
    /// Four questions follow three story views. C12_L09_V2 doesn't turn the page by itself: it
    /// marks the find for a second and then gives the buttons back. On the first page Coins gets 12
    /// coins across 900 units around x 440. Its i * 5 % count mixes their order: the first coins
    /// fall 450 and 75 to the left, the third 300 to the right. Each slot is used once as long as
    /// count is no multiple of 5; with 10, only two slots would be used and coins would fall on top
    /// of each other.
    /// </summary>
    public Node V2() => AskOnPages(new C12_L09_V2(), Place.Market, "rabbit",
        new("Whose purse is full?", "Rabbit",
            At(Place.Market, 1.5f, Mood.Evening,
                Other("Bear", -500, Friend("bear", -500, Pose.Hold, 1.6f, -480, Bun)),
                Spot("Rabbit", 420, -40, 620, 740, AsOne(Friend("rabbit", 420, Pose.Hold, 1.45f, -480, "👛")),
                    Coins(12, 440, -340, 900), Friend("rabbit", 260, Pose.Cheer, 1.45f, -480), Pic(Purse, 660, -170, 520).Bobs(0, 50, .2f))), "Listen! It sounds like rain."),
        new("Who has looked behind the clock and in the soup?", "Zarir",
            At(Place.Kitchen, 1.7f, Mood.Night,
                Spot("Zarir", -330, -40, 700, 740, AsOne(Friend("zarir", -480, Pose.Think, 1.6f, -480), Pic("🕰️", 20, -170, 520), Pic("🍲", 340, -300, 300)),
                    Pic("🍲", 340, -300, 300), Pic("🕰️", 20, -170, 520).Turned(30), Friend("zarir", -480, Pose.Head, 1.45f, -480, wears: "frying-pan"), Pic(Coin, 150, -340, 190).Comes(.5f)),
                Other("Rabbit", 660, Friend("rabbit", 660, Pose.Hold, 1.35f, -450, "👛"))), "Ha! It was under the clock."),
        new("His pocket money was sweet, and now it's gone.", "Bear",
            At(Place.Park, 1.4f, Mood.Evening,
                Other("Zarir", -560, Friend("zarir", -560, Pose.Hold, 1.4f, -450, Pig)),
                Spot("Bear", 330, -40, 700, 740, AsOne(Friend("bear", 330, Pose.Hold, 1.65f, -480, Bun)),
                    Friend("bear", 330, Pose.SitOnTheGround, 1.7f, -420).Feels(Feeling.Content), Pic("crumbs", 800, -270, 280).Comes(.3f))), "It was worth every bite."),
        new("Who can buy a kite at the end of the month?", "Rabbit",
            At(Place.Hills, 1.4f, Mood.Day,
                Other("Bear", 740, Friend("bear", 740, Pose.Shoulders, 1.35f, -420)),
                Spot("Rabbit", -420, -40, 620, 740, Friend("rabbit", -420, Pose.Hold, 1.5f, -470, "👛"),
                    // It carries her away.
                    AsOne(Friend("rabbit", -420, Pose.PointUp, 1.1f, -320).FacingRight().Floating(), Pic("🪁", -140, 250, 500).Floating()).Moves(30, 40, .1f, 1.2f)),
                Other("Zarir", 270, Friend("zarir", 270, Pose.Think, 1.2f, -400))), "Wheee! It's as colourful as my salad."))
        .LooksFirst(
            ([("rabbit proud", "I get five yuan of pocket money every week."), ("rabbit happy", "I've saved it all.")],
                At(Place.Farm, 1.6f, Mood.Evening, Friend("rabbit", -420, Pose.Hold, 1.6f, -510, Coin), Pic(Purse, 360, -60, 780))),
            ([("bear content", "I spend mine on honey buns."), ("bear shy", "They don't last long.")],
                View(new(Place.Street, Mood.Night), 1.6f, -560, 40, Friend("bear", -400, Pose.Eat, 1.75f, -540, Bun), Counter(440, -280, 900), Pic(Bun, 200, -170, 330), Pic(Bun, 660, -170, 330), Pic(Bun, 430, 0, 330).Floating().Leaves(1.6f))),
            ([("zarir worried", "I've hidden my money so well that I can't find it.")],
                At(Place.LivingRoom, 1.7f, Mood.Night, Friend("zarir", -360, Pose.Head, 1.65f, -530), Pic("🕰️", 430, -100, 760), Pic(Coin, 760, -330, 150).Floating(), Pic("soft light", 740, -310, 420).Floating())));

    /// <summary>
    /// Eight story views come before four questions, and the questions don't keep the order of the
    /// stories: Jun is asked about first but told about after Panda and Snail. The numbers of the
    /// stories hang together. Panda's drum costs ¥104, which is two yuan a week for the 52 weeks of
    /// a year, so price, weekly sum and time must change together. Where the coin drops into the
    /// sock, it starts at .2, travels for .5 and leaves at .7, so it vanishes just as it arrives.
    /// </summary>
    public Node V5() => AskOnPages(new C12_L09_V5(), Place.Library, "owl",
        new("Who has turned money into vegetables and back?", "Jun",
            At(Place.Garden, 1.5f, Mood.Day,
                Plant(-680, -60, 620),
                Spot("Jun", -130, -40, 560, 720, Friend("jun", -190, Pose.Stand, 1.5f, -460), Coins(9, 150, -340, 1100), Friend("jun", -190, Pose.Hold, 1.5f, -460, "🍅"), Pic(Tomatoes, 250, -190, 460).Comes(.2f)),
                Other("Snail", 680, Friend("snail", 680, Pose.Stand, 1.8f, -390))), "And on Sundays there's soup."),
        new("Who keeps money where others keep a foot?", "Panda",
            At(Place.Bedroom, 1.7f, Mood.Night,
                Other("Mouse", -600, Friend("mouse", -600, Pose.Hold, 1.6f, -430, Coin)),
                Spot("Panda", 330, -40, 800, 740, AsOne(Friend("panda", 130, Pose.Stand, 1.55f, -470), Pic(Sock, 600, -170, 480)),
                    Friend("panda", 130, Pose.Drum, 1.55f, -470), Pic(Sock, 660, -170, 480).Bobs(0, 50, .2f).Bobs(0, 50, .8f))), "His other foot is cold."),
        new("Who came a little late?", "Snail",
            At(Place.Museum, 1.3f, Mood.Evening,
                Pic("🏎️", 230, -30, 1050), Pic("🕸️", 620, 130, 330).Floating(),
                Spot("Snail", -560, -160, 600, 560, Friend("snail", -560, Pose.Stand, 2, -410), Friend("snail", 200, Pose.Cheer, 1.4f, -190).Comes(.1f), Pic("🎩", 290, 330, 230).Floating().Comes(.5f)),
                Other("Owl", 810, Friend("owl", 810, Pose.Read, 1, -420))), "Forty years, to be exact."),
        new("Whose breakfast lies on a coin?", "Mouse",
            At(Place.Kitchen, 2, Mood.Day,
                Other("Panda", -640, Friend("panda", -640, Pose.Eat, 1.45f, -460, "🥣")),
                Spot("Mouse", 280, -40, 900, 700, AsOne(Friend("mouse", -20, Pose.Hold, 1.65f, -440, "fork"), Pic(Coin, 520, -90, 680)),
                    Friend("mouse", -20, Pose.Eat, 1.65f, -440, "fork"), Pic(Coin, 520, -90, 680), Pic("🧀", 520, -90, 420).Floating().Comes(.1f))), "The richest cheese in town."))
        .LooksFirst(
            ([("owl", "Panda wanted a drum.")],
                View(new(Place.Street, Mood.Night), 1.5f, -480, 30, Pic("🥁", 380, -90, 720), PriceTag("¥104", 620, -290, 150), Friend("panda", -460, Pose.PointUp, 1.65f, -510).FacingRight())),
            ([("owl", "Every week he put two yuan into a sock.")],
                At(Place.Bedroom, 1.7f, Mood.Evening, Friend("panda", -460, Pose.Clap, 1.6f, -500), Box(620, 330, 1100, 14, 7, "#D9B27A"),
                    Pic(Sock, 380, -30, 780).Floating().Turns(8, 1.4f, .2f).Turns(-8, 1.8f, .3f), Pic(Coin, 280, 600, 170).Floating().Moves(280, 330, .2f, .5f).Leaves(.7f))),
            ([("owl", "After a year the sock could drum.")],
                At(Place.Bedroom, 1.4f, Mood.Day, Friend("panda", -540, Pose.Ears, 1.6f, -480), Pic("🥁", 330, -150, 640), Pic(Sock, 330, 270, 440).Floating().Bobs(0, 90, .2f).Bobs(0, 90, .9f), Pic("🎵", 760, 200, 260).Floating().Bobs(0, 50, .4f))),
            ([("owl", "Snail saved up for a fast car.")],
                View(new(Place.Street, Mood.Day), 1.6f, 300, 40,
                    Box(340, -20, 1160, 600, 24, "#FFF3C9", "#FFD98A"), Plank(340, -300, 1220, 60), AsOne(Awning(340, 300, 1240, 9, Color.Blue)), Pic("🏎️", 340, 110, 960).Floating(), PriceTag("¥9999", 640, 130, 160),
                    Friend("snail", -600, Pose.Stand, 1.9f, -420).FacingRight().Feels(Feeling.Happy))),
            ([("owl", "When she reached the shop, it was a museum.")],
                At(Place.Museum, 1.5f, Mood.Evening, Pic("🏎️", 330, -10, 1150), Pic("🕸️", 760, 160, 380).Floating(), Friend("snail", -600, Pose.Stand, 1.9f, -420).Feels(Feeling.Surprised))),
            ([("owl", "Jun spent his pocket money on seeds.")],
                At(Place.Garden, 1.7f, Mood.Day, [Friend("jun", -420, Pose.Hold, 1.6f, -480, Seed), Pic(Pot, 400, -110, 640), .. SideBySide(3, 190).Select((x, i) => Pic(Seed, 400 + x, 460, 210).Floating().Moves(400 + x * .7f, 140, .2f + i * .3f, .6f))])),
            ([("owl", "Now he sells tomatoes and has more money than before.")],
                At(Place.Market, 1.5f, Mood.Day, Friend("jun", -420, Pose.Hold, 1.6f, -480, "🍅"), Counter(440, -250, 1000), Pic(Tomatoes, 230, -50, 500),
                    Pic(Coin, 580, -165, 190).Floating(), Pic(Coin, 780, -165, 190).Floating(), Pic(Coin, 680, 0, 190).Floating().Comes(1))),
            ([("owl", "Mouse found a coin as big as a plate."), ("owl", "She didn't spend it. She eats from it every day.")],
                At(Place.Kitchen, 2, Mood.Night, Pic("soft light", 380, -30, 1300).Floating(), Friend("mouse", -420, Pose.Eat, 1.9f, -500, "fork"), Pic(Coin, 400, -50, 860), Pic("🧀", 400, -50, 480).Floating())));

    /// <summary>
    /// The pieces are placed around 0, 0 because Group already carries x and y; adding them here
    /// again would shift the plant twice. Pot and tomatoes are all fractions of size, so the plant
    /// keeps its shape at any scale: at 620 a tomato is about 149 wide and its neighbour about 167
    /// away. The tomatoes come after the pot so that they lie on top of it.
    /// </summary>
    static Node Plant(float x, float y, float size) => Group("plant", x, y, size, size,
        [Pic("🪴", 0, 0, size), .. InRows(5, 3, size * .27f, size * .2f, 0, size * .2f).Select(at => Pic("🍅", at.X, at.Y, size * .24f))]);

    /// <summary>
    /// A talk without questions, so no part class is made for it. Pip and Fox take turns through
    /// six lines, and the pictures have to agree with the words: Fox speaks of three yuan, and Shoe
    /// draws exactly three coins. The two local helpers keep the room and the shoe alike from view
    /// to view.
    /// </summary>
    public Node V7()
    {
        // Night and rain are joined into one mood, so the weather stays the same whenever the talk
        // is in the bedroom. Only the zoom and the pieces differ between views.
        static Node Bedroom(float zoom, params IEnumerable<IPiece?> with) => At(Place.Bedroom, zoom, Mood.Night | Mood.Rain, with);
        // AsOne takes no position of its own, so x and y are added to each piece here, unlike in
        // Plant. The coins come before the shoe and are partly covered by it, which makes them
        // stick out of its opening. With size 500 they are 150 wide but 100 apart, so they
        // overlap, and their row sits 80 left of the shoe's middle and 130 above it.
        static Node Shoe(float x, float y, float size) => AsOne([.. InRows(3, 3, size * .2f, 0, x - size * .16f, y + size * .26f).Select(at => Pic(Coin, at.X, at.Y, size * .3f).Floating()), Pic("👟", x, y, size)]);
        // The first view has no words and opens the talk; after it come speaker, line and view
        // together. The text for the speaker holds a name and a mood, as in "fox proud". The view
        // with the dancing fox is built with Rain instead of Bedroom.
        return TalkInPictures(
            Bedroom(1.3f, Friend("fox", -200, Pose.SleepInBed, 1.6f, -300), Shoe(540, -260, 420)),
            ("pip friendly", "How much have you saved this week, Fox?",
                Bedroom(1.6f, SleepingPig(-60, -190, 480), Friend("pip", -640, Pose.Ask, 1.6f, -480), Friend("fox", 620, Pose.Think, 1.5f, -480))),
            ("fox proud", "I've saved three yuan! They're in my shoe.",
                Bedroom(2, Friend("fox", -480, Pose.Point, 1.7f, -540).FacingRight(), Shoe(420, -80, 980))),
            ("pip surprised", "And your pocket money? Have you spent it?",
                Bedroom(1.7f, Friend("pip", -360, Pose.Mouth, 1.9f, -560), Pic("👛", 440, -90, 700), Pic("🦋", 440, 180, 180).Floating().Moves(660, 400, .5f, 1.8f))),
            ("fox happy", "I haven't spent it yet. It's in the other shoe!",
                Bedroom(1.4f, Shoe(-620, -200, 580), Shoe(640, -200, 580), Friend("fox", 0, Pose.Cheer, 1.55f, -480))),
            ("pip laughs", "Now the whole town can hear how rich you are.",
                Rain(1.5f, -300, Pic("🎵", 640, 240, 330).Floating().Bobs(0, 60, .2f), Pic("🎵", -160, 360, 250).Floating().Bobs(0, 60, .5f), Friend("fox", 230, Pose.Dance, 1.6f, -470), Coins(7, 240, -330, 760), Friend("pip", -560, Pose.Ears, 1.5f, -470))),
            ("fox tired", "Then I'll save in bed. Good night, shoes!",
                Bedroom(1.8f, Friend("fox", -160, Pose.SleepInBed, 1.9f, -330), Shoe(740, -230, 460))));
    }
}
