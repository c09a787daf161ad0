/*
 * The last quiz is put together here, along with small pictures that the other turns also use. V8
 * asks ten questions, each on a page of its own where the answer is one of the things or figures
 * to be tapped, and then adds a closing race for home. Somebody makes a figure that can be tapped,
 * while Snail, Pond and UnderIt draw what happens after a right answer. An answer has to be the
 * name of a spot on its page, which is why figures and questions use the same strings.
 */
using static Kestova.Camps.AnswersInPictures;

namespace Kestova.Camps;

// Whoever is found, the snail with the umbrella is faster.
public sealed partial class C1_L23
{
    /// <summary>
    /// The name of the figure is also the name of its spot, so it can serve as the answer of a
    /// question. If nothing is given in does, the same standing figure is built once more, and so
    /// it looks unchanged when tapped. As soon as something is given, that alone is used, and the
    /// figure has to be part of it if it should stay.
    /// </summary>
    static Node Somebody(string who, float x, Feeling feels, params IEnumerable<IPiece?> does) =>
        Spot(who, x, -130, 400, 560, Friend(who, x, Pose.Stand, 1.1f, Feet).Feels(feels), does.Any() ? does : [Friend(who, x, Pose.Stand, 1.1f, Feet).Feels(feels)]);

    /// <summary>She carries her umbrella.</summary>
    static Node Snail(float x, float y, float size = .7f) => AsOne(Pic(Umbrella, x + 20 * size, y + 330 * size, 330 * size), Friend("🐌", x, Pose.Cheer, size, y).Floating());

    /// <summary>
    /// Sand, water and two glints, listed from back to front, all take their size from the width,
    /// while their heights on the page are fixed. Pond(600) has sand of 600 by 240 and water of 552
    /// by 204, and fits the spot of 620 by 260 in V8. Pond(800) has the same middle, so there the
    /// pond seems to grow where it lies.
    /// </summary>
    static Node Pond(float width) => AsOne(
        Oval(0, -275, width, width * .4f, "#E8D3A0", "#C9A86A"),
        Oval(0, -270, width * .92f, width * .34f, "#8FDCF8", "#3E9FD8"),
        Oval(-width * .16f, -250, width * .3f, width * .03f, "#FFFFFFA0"), Oval(width * .14f, -300, width * .24f, width * .025f, "#FFFFFFA0"));

    // Six heads under one roof.
    static Node UnderIt() => AsOne(new[] { "bear", "rabbit", "panda", "fox", "pip", "mouse" }.Select((who, i) =>
        Friend(who, (i < 3 ? -170 : -60) + i % 3 * 260, Pose.Stand, i < 3 ? .72f : .55f, i < 3 ? Feet + 170 : Feet - 10)));

    /// <summary>
    /// The quiz is finished first and then wrapped together with the evening picture, in which van
    /// and snail are on their way to the cottage. Ends names the snail as the one who closes the
    /// turn, and Speaks gives the zebra a place beside "mum", the same name that AskOnPages gets.
    /// </summary>
    public Node V8()
    {
        // The second argument of a page is its answer and has to match a spot in its View: "van"
        // belongs to Spot("van", …). Where Or follows, it names a word that has no spot on that
        // page, such as "yo-yo" on the first one; if a thing of that name is ever added there, Or
        // needs another word. QuestionPage is written out on those pages because a bare new(…) has
        // no type on which Or could be called. In most spots the picture before the tap comes
        // first and what follows it after, so both need the same place, or the thing will jump.
        var quiz = AskOnPages(Place.Hills, "mum",
            new QuestionPage("I see a van. Do you?", "van", View(Wet(Place.Street), 1.3f, 0, 40,
                Thing("umbrella", Umbrella, -700, 460),
                Spot("van", 220, -60, 1000, 640, Van(220, 1050).At(220, -30), AsOne(Snail(330, 130, .55f), Van(220, 1050).At(220, -30)).Moves(-130, 0, .1f, 1.2f), Pic("🌊", -480, -230, 380).Comes(.4f)))).Or("yo-yo"),
            new("z, z, z! Who likes the rain?", zebra, View(Wet(Place.Park), 1.4f, 0, 40,
                Somebody("fox", -640, Feeling.None),
                Somebody(zebra, 20, Feeling.None, Friend(zebra, 20, Pose.Jump, 1.4f, Feet), Snail(140, 5, .45f), Drops(-230, -250, 260, .2f), Drops(300, -250, 260, .4f)),
                Somebody("pip", 660, Feeling.None))),
            new QuestionPage("There are six of us under it.", "umbrella", View(Wet(Place.Meadow), 1.3f, 0, 40,
                Thing("van", TheVan, -680, 430),
                Spot("umbrella", 100, -30, 900, 760, Pic(Umbrella, 100, 60, 700),
                    AsOne(Pic(Umbrella, 100, 60, 1040).Floating(), UnderIt()).Bobs(0, 40, .1f).Bobs(0, 40, .8f), Friend("🐌", 780, Pose.Cheer, .9f, Feet).Comes(.3f)))).Or("yo-yo"),
            new QuestionPage("It goes up. It goes down.", "yo-yo", View(Place.Playground, 1.5f, 0, 40,
                Thing("water", "glass of water", -640, 400),
                Spot("yo-yo", 20, -40, 480, 620, Pic(YoYo, 20, -60, 450),
                    AsOne(Cord(Color.White, 12, new(20, 900), new(20, 0)), Pic(YoYo, 20, -60, 450).Floating(), Snail(20, 120, .5f)).Bobs(0, 200, .1f, .4f).Bobs(0, 200, 1, .4f)),
                Thing("van", TheVan, 660, 430))).Or("umbrella"),
            new("w, w, w! Boats sail on it.", "water", View(Place.Meadow, Mood.Evening, 1.4f, 0, 60,
                Thing("umbrella", "🌂", -660, 430),
                Spot("water", 0, -270, 620, 260, Pond(600), Pond(800), AsOne(Snail(10, -5, .5f), Pic("⛵", 0, -60, 420)).Moves(120, 0, .1f, 1.6f)),
                Thing("yo-yo", YoYo, 660, 400))),
            new("Who has an X in his name?", "fox", View(Place.Forest, 1.3f, 0, 40,
                Somebody(zebra, -600, Feeling.None),
                Somebody("fox", 40, Feeling.None, Friend("fox", 40, Pose.Cheer, 1.1f, Feet), Pic("walking letter X", 340, -220, 360).Bobs(0, 80, .2f), Snail(340, -50, .5f)),
                Somebody("bear", 700, Feeling.None))),
            new QuestionPage("u, u, u! It keeps the snail dry.", "umbrella", View(Place.Hills, Mood.Evening, 1.3f, 0, 40,
                Thing("yo-yo", YoYo, -640, 380),
                Spot("umbrella", 60, -60, 560, 700, Pic(Umbrella, 60, -60, 480), AsOne(Snail(60, Feet, 1.3f)).Moves(0, 180, .1f, 1.4f).Wobbles(6, .3f, .4f)),
                Thing("van", TheVan, 680, 430))).Or("fox"),
            new("Black, white, black, white! Who is it?", zebra, View(Place.Street, 1.5f, 0, 40,
                Somebody("fox", -740, Feeling.None),
                Somebody("🐸", -380, Feeling.None),
                Spot(zebra, 390, -60, 800, 680, Friend(zebra, 390, Pose.Stand, 1.7f, Feet), Friend(zebra, 390, Pose.Lie, 1.7f, Feet), AsOne(Snail(100, -70, .6f)).Moves(420, 0, .2f, 1.6f)))),
            new QuestionPage("v, v, v! Beep, beep!", "van", View(Place.Mountains, Mood.Night, 1.3f, 0, 40,
                Thing("umbrella", Umbrella, 760, 420),
                Spot("van", -200, -60, 1000, 640, Van(-200, 1000).At(-200, -50), Glow(-760, -160, 800),
                    Van(-200, 1000, "snail").At(-200, -50).Moves(-260, -50, .2f, 1.2f), Friend(zebra, 500, Pose.Run, 1, Feet).Moves(380, Feet, .2f, 1.2f)))).Or("yo-yo"),
            new("y, y, y! It has a string.", "yo-yo", View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.3f, 0, 40,
                Somebody(zebra, -620, Feeling.None),
                Thing("yo-yo", YoYo, 60, 430, Friend("🐌", 60, Pose.Cheer, 1.2f, Feet).Feels(Feeling.Surprised),
                    Cord(Color.White, 12, new(-130, -160), new(230, -200), new(-120, -250), new(240, -290), new(-110, -330), new(330, -370)), Pic(YoYo, 430, -190, 430).Floating()),
                Thing("umbrella", "🌂", 720, 380))));
        // Who is at home first?
        return WithCounter(quiz, View(Place.Hills, Mood.Evening, 1.2f, 0, 40,
                Near("cottage", 420, 20, 900),
                Van(-640, 330, friends).At(-640, -120).Moves(-540, -120, 0, 4),
                Snail(20, Feet, 1.2f)))
            .Ends("snail", "I'm first! Good night!").Speaks(zebra, with: "mum");
    }
}
