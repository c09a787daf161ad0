/*
 * Builds a quiz of ten pages in which a fruit is picked by its description, and the party that
 * closes it. Beside the pages stands a fox with a cake, and each answer has one fruit of its own
 * for the cake. The same cake and fruit are built again, larger, for the closing view. The number
 * ten therefore ties together the pages, the loop that adds the fruit and the range in the last
 * view.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Everybody tries something, and the rest becomes a cake.
public sealed partial class C2_L05
{
    // Fox holds the cake. Each fruit plays a trick before it gets there.
    public Node V8()
    {
        // The name does double duty: it finds the picture and it is what a page's answer is
        // compared with, so it must be spelled as in Words. What is passed as then belongs to the
        // moment after the right choice.
        Node Fruit(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, PictureOf(name), x, size, then);
        // These friends are made up front because each is needed twice: as a figure on its page,
        // and as the node that an Instead replaces. Both must be the same object. Pip and the
        // rabbit come on two pages each, so sour and last are figures of their own.
        Node panda = Who("panda", 60, Pose.Beg), bear = Who("bear", 100).Feels(Feeling.Tired), mouse = Who("mouse", -230, Pose.Beg, 1.1f), rabbit = Who("rabbit", -190, Pose.Clap),
            pip = Who("pip", 40, size: 1.3f), sour = Who("pip", -160, Pose.Beg, 1.3f), last = Who("rabbit", 60, Pose.Beg);

        // Each page has a sentence, the answer and a view with three fruits, of which just the
        // answer's fruit is given pieces to play. On the first page that is the lemon: its Instead
        // takes the waiting panda away, and a second panda eats at x 160. Lemon, nut, peach and
        // pear are asked for twice, mango and melon once.
        var quiz = AskOnPages(Place.Garden, "pip",
            new("Panda makes a funny face when he eats it.", "lemon", View(Place.Garden, Mood.Day, 1.3f, 0, 60, Fruit("pear", -330, 300), panda,
                Fruit("lemon", 430, 360, new Instead { of = panda }, Who("panda", 160, Pose.Eat, 1.5f).Gets(PictureOf("lemon"), 0).Feels(Feeling.Sour, .5f).Trembles(.6f)), Fruit("melon", 800, 300))),
            new("It goes crack when Bear sits on it!", "nut", View(Place.Park, Mood.Day, 1.4f, 200, 60, Fruit("peach", -330, 300), bear,
                Fruit("nut", 460, 360, new Instead { of = bear }, Pic(PictureOf("nut"), 130, -360, 230),
                    Who("bear", 420, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Surprised), Pic("💥", 130, -220, 230).Comes(.1f).Sounds("fx:break", .1f)), Fruit("mango", 810, 280))),
            new("Do you like mangoes? Take one!", "mango", View(Place.Jungle, Mood.Day, 1.4f, 0, 60, mouse,
                Fruit("mango", 170, 440, new Instead { of = mouse }, Pic(PictureOf("mango"), 170, -220, 520),
                    Friend("mouse", 170, Pose.Laugh, .9f, -55).Feels(Feeling.Yummy), Pic("💛", 470, 230, 170).Comes(.3f)), Fruit("nut", 540, 300), Fruit("pear", 820, 300))),
            new("It's green, and it's round like a ball.", "melon", View(Place.SchoolYard, Mood.Day, 1.3f, 100, 60, rabbit,
                Fruit("melon", 140, 380, new Instead { of = rabbit }, Who("rabbit", -130, Pose.Kick, 1.3f).AtIt().FacingRight().Feels(Feeling.Happy),
                    Pic(PictureOf("melon"), 140, -240, 380).Moves(440, 210, .1f, .9f).Moves(1250, 330, 1.7f, .7f).Sounds("fx:bounce", .1f)), Fruit("pear", 500, 300), Fruit("lemon", 810, 300))),
            new("p, p … It's soft and sweet.", "peach", View(Place.Garden, Mood.Evening, 1.5f, -200, 60, Fruit("mango", -330, 300), pip,
                // It is a dress now.
                Fruit("peach", 460, 380, new Instead { of = pip }, Who("pip", 240, Pose.Dance, 1.6f), Pic(PictureOf("peach"), 240, -250, 450).Floating().Wobbles(5, .4f)), Fruit("nut", 810, 280))),
            new("It's brown. Knock, knock! So hard!", "nut", View(Place.Forest, Mood.Evening, 1.5f, 0, 60, Fruit("mango", -330, 300),
                // Somebody is at home.
                Fruit("nut", 160, 560, Friend("🐛", 160, Pose.Wave, 1.5f, -110).Floating().Moves(160, -10, .1f, .4f), Pic(PictureOf("nut"), 160, -160, 560), Pic("❗", 500, 230, 190).Comes(.4f)), Fruit("peach", 720, 320))),
            new("It's green, but it isn't round.", "pear", View(Place.River, Mood.Evening, 1.4f, 100, 60, Fruit("melon", -310, 340),
                Fruit("pear", 170, 520, Pic(PictureOf("pear"), 170, -180, 520), Friend("🐸", 170, Pose.Cheer, .9f, 40).Sounds("fx:jump", .1f)), Fruit("mango", 720, 330))),
            new("It's yellow and sour. Do you like it?", "lemon", View(Place.Market, Mood.Night, 1.4f, 0, 60, sour,
                Fruit("lemon", 190, 380, new Instead { of = sour }, Who("pip", 190, Pose.Eat, 1.7f).Gets(PictureOf("lemon"), 0).Feels(Feeling.Yummy), Pic("❤️", 500, 230, 200).Comes(.4f)), Fruit("pear", 540, 300), Fruit("peach", 820, 290))),
            new("Do you like peaches? Here you are!", "peach", View(Place.Garden, Mood.Night, 1.4f, 200, 60, Fruit("nut", -330, 280), last,
                Fruit("peach", 430, 360, new Instead { of = last }, Who("rabbit", 160, Pose.Eat, 1.3f).Gets(PictureOf("peach"), 0).Feels(Feeling.Yummy), Pic("💛", 500, 230, 190).Comes(.4f)), Fruit("mango", 800, 300))),
            new("p, p … It's green and sweet.", "pear", View(Place.Farm, Mood.Night, 1.5f, 0, 60, Fruit("melon", -320, 320),
                Fruit("pear", 160, 520, Pic(PictureOf("pear"), 160, -180, 460).Floating().Moves(160, -90, .2f), Friend("owl", 160, Pose.Fly, 1, -30).Feels(Feeling.Happy).Moves(160, 60, .2f)), Fruit("peach", 720, 330))));
        // Fox, table, cake and fruit are added from back to front, all around x -740, left of the
        // things on the pages.
        quiz.Add(Friend("fox", -740, Pose.Stand, 1, -420).Feels(Feeling.Happy).Looks(8));
        quiz.Add(Table(-740, -640, 480, 280));
        quiz.Add(Cake(-740, -280, .9f));
        // Starts at 1 so that i is the number of the answer it belongs to. Size and place repeat
        // those of the cake; if one changes, the fruit no longer sits on top.
        for (var i = 1; i <= 10; i++) quiz.Add(OnTheCake(i).Sized(.9f).At(-740, -280).With(answer: i));
        return WithCounter(quiz, FoxBlows()).Ends("pip", "It's a fruit cake! Blow, Fox, blow!");
    }

    /// <summary>
    /// The parts are laid from the plate upwards. The body is 120 high around y -12 and so ends at
    /// 48, where the oval at 50 covers its edge as the top. Scaling the whole group keeps them
    /// together.
    /// </summary>
    static Node Cake(float x, float y, float size) => Group("cake", x, y, 0, 0,
        Oval(0, -66, 430, 70, "#FFFFFF", "#C9D3E8"),
        Box(0, -12, 350, 120, 30, "#F6C98E", "#D9964F"),
        Box(0, -10, 350, 22, 10, "#FFF6E6"),
        Oval(0, 50, 352, 76, "#FFFDF6", "#F2E3CC")).Sized(size);

    /// <summary>
    /// Places fruit i around the cake's own middle. Numbers 1 to 5 make the back row at 112, 6 to
    /// 10 the front row at 72, and i % 5 spreads each row from -132 to 132. Number 1 is Words[5], a
    /// peach, at x -66, turned by 22; number 6 is Words[0], a lemon. The kind follows from i, not
    /// from the page's answer.
    /// </summary>
    Node OnTheCake(int i) => Group($"fruit {i}", 0, 0, 0, 0,
        Pic(Words[i * 5 % Words.Length].Picture, (i % 5 - 2) * 66, i <= 5 ? 112 : 72, 96).Turned(i * 47 % 50 - 25));

    /// <summary>
    /// Cake and fruit share the size 2 and the point (80, -230), as they share theirs in the quiz.
    /// The candles add the cake's x of 80 to their own spacing, so moving the cake means changing
    /// three lines.
    /// </summary>
    Node FoxBlows() => View(Place.Garden, Mood.Night, 1.4f, 0, 0,
        new Confetti(),
        Pic("soft light", 60, 120, 1300),
        Cake(80, -230, 2),
        AsOne(Enumerable.Range(1, 10).Reverse().Select(OnTheCake)).Sized(2).At(80, -230),
        AsOne(SideBySide(3, 130).Select(x => Pic("🕯️", 80 + x, 150, 190))),
        Friend("fox", -560, Pose.Mouth, 1.6f, -560).Looks(8, 2),
        Pic("💨", -230, 130, 230).Mirrored().Comes(.3f),
        Friend("pip", 650, Pose.Clap, 1.3f, -430).Looks(-8));
}
