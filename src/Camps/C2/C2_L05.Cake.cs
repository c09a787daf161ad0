/*
 * Builds a garden quiz in which ten questions are answered by finding what the friends want, while
 * a cake collects fruit. V8 hands LooksFor the scenery, the playable spots and the questions, then
 * WithCounter joins the same part with the closing picture from FoxBlows. Wants makes a spot from
 * a friend waiting beside a fruit and the same friend eating it: the fruit flies from .05 for .35
 * seconds and leaves at .4, just as the friend gets it. Cake and OnTheCake draw round a common
 * zero point, so both need the same place and size wherever they are used.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody tries something in Grandma's garden, and the rest becomes a cake.
public sealed partial class C2_L05
{
    public Node V8()
    {
        // Questions count from 0, so 0 to 3 are by day, 4 to 6 in the evening and 7 to 9 at night.
        static Mood Hour(int question) => question < 4 ? Mood.Day : question < 7 ? Mood.Evening : Mood.Night;

        // Somebody looks at a fruit, and gets it.
        static Node Wants(string name, string who, float x, float y, float size, Feeling feels, Vector2 at) => Playing(name,
            (x + at.X) / 2, (y + at.Y) / 2 + 90, 330, 420,
            AsOne(Friend(who, x, Pose.Eyes, size, y).Feels(Feeling.Hungry).Floating(), Pic(PictureOf(name), at.X, at.Y, 210).Floating()),
            Friend(who, x, Pose.Clap, size, y).Gets(PictureOf(name), .4f).Does(Pose.Eat, .45f).Feels(feels, .5f).Floating(),
            Pic(PictureOf(name), at.X, at.Y, 210).Moves(x, y + 150, .05f, .35f).Leaves(.4f).Floating()).Nearer(1.5f);

        var part = new CardQuizPart();
        // The second string of each question must be the name of one of the six spots. Ten
        // questions share them, so lemon, nut, peach and pear come twice. Ten landscapes and ten
        // fruits on the cake go with the ten questions, so a change in their number must be made
        // in all three.
        return WithCounter(part.LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(q => Landscape(new(Place.Garden, Hour(q)), 1.25f, 0, 60))),
                Near("oak", -640, 60, 1150),
                Near("linden", 560, 90, 1150),
                Stroke("M 0 0 C 200 -40 420 30 700 -10", 46, "#9A6A4C", "#6E4434").At(-420, 120),
                Near("laid table", 70, -275, 740),
                Cake(70, -140, 1),
                .. Enumerable.Range(1, 10).Select(i => OnTheCake(i).At(70, -140).With(answer: i)),
            ],
            [
                Wants("lemon", "panda", -800, -400, .8f, Feeling.Sour, new(-610, 70)),
                Wants("mango", "mouse", -150, 110, .6f, Feeling.Yummy, new(-10, 200)),
                Wants("melon", "rabbit", -440, -390, .68f, Feeling.Yummy, new(-250, -290)),
                Wants("pear", "owl", 330, 90, .6f, Feeling.Yummy, new(500, 190)),
                Wants("peach", "pip", 555, -390, .72f, Feeling.Yummy, new(400, -280)),
                Playing("nut", 810, -170, 280, 420,
                    AsOne(Friend("bear", 820, Pose.Think, .75f, -390), Pic("walnut", 700, -340, 170)),
                    Pic("💥", 710, -340, 210).Comes(.4f),
                    Friend("bear", 820, Pose.SitOnTheGround, .75f, -390).Moves(780, -390, 0, .3f).Feels(Feeling.Surprised)).Nearer(1.5f),
            ],
            ("Panda eats it, and makes a funny face.", "lemon"),
            ("Bear sits down on it. Crack!", "nut"),
            ("Do you like mangoes? Take one!", "mango"),
            ("It's green, and it's round like a ball.", "melon"),
            ("p, p … It's pink, like Pip's dress.", "peach"),
            ("It's brown. Knock, knock! So hard!", "nut"),
            ("It's green, but it isn't round.", "pear"),
            ("It's yellow and sour. Do you like it?", "lemon"),
            ("Do you like peaches? Here you are!", "peach"),
            ("p, p … It's green and sweet.", "pear")), part, FoxBlows()).Ends("pip", "It's a fruit cake! Blow, Fox, blow!");
    }

    static Node Cake(float x, float y, float size) => Group("cake", x, y, 0, 0,
        Oval(0, -66, 430, 70, "#FFFFFF", "#C9D3E8"),
        Box(0, -12, 350, 120, 30, "#F6C98E", "#D9964F"),
        Box(0, -10, 350, 22, 10, "#FFF6E6"),
        Oval(0, 50, 352, 76, "#FFFDF6", "#F2E3CC")).Sized(size);

    /// <summary>
    /// Two rows of five: i = 1 lies at x -66 and y 112, i = 5 at -132, and i = 6 starts the lower
    /// row at -66 and 72. The remainder keeps the index inside Words, and the turn lies between -25
    /// and 24 degrees, 22 for i = 1.
    /// </summary>
    Node OnTheCake(int i) => Group($"fruit {i}", 0, 0, 0, 0,
        Pic(Words[i * 5 % Words.Length].Picture, (i % 5 - 2) * 66, i <= 5 ? 112 : 72, 96).Turned(i * 47 % 50 - 25).Floating());

    /// <summary>
    /// The fruit is grouped, doubled and moved exactly as the cake is, or it would no longer lie on
    /// top.
    /// </summary>
    Node FoxBlows() => View(new(Place.Garden, Mood.Night), 1.4f, 0, 0,
        new Confetti(),
        Pic("soft light", 60, 120, 1300).Floating(),
        Cake(80, -230, 2),
        AsOne(Enumerable.Range(1, 10).Reverse().Select(OnTheCake)).Sized(2).At(80, -230),
        AsOne(SideBySide(3, 130).Select(x => Pic("🕯️", 80 + x, 150, 190).Floating())),
        Friend("fox", -560, Pose.Mouth, 1.6f, -560).Looks(8, 2),
        Pic("💨", -230, 130, 230).Mirrored().Comes(.3f),
        Friend("pip", 650, Pose.Clap, 1.3f, -430).Looks(-8));
}
