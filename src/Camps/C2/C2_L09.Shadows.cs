/*
 * Builds a quiz about who can do what for six action words, then one picture page for each word.
 * V4 keeps two tables: cast gives each word its animal, and asked gives each question its right
 * word and three choices. A choice appears as a shadow in a window, and only the right one also
 * gets a coloured picture. The static methods draw the closing pages, which V4 pairs with Words by
 * position. So a word must be spelled alike in both tables, and the pages must keep the order of
 * Words.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Each of them is shown where it is done; in the evening only their shadows are left.
public sealed partial class C2_L09
{
    // In the evening there is a film. Whoever it is, one sees only the shadow, until the light goes on.
    public Node V4()
    {
        (string Word, Sprite Who)[] cast = [("run", Doing("🐎", Pose.Run)), ("hop", Doing("🦘", Pose.Jump)),
            ("swim", Doing("jun", Pose.Swim)), ("fly", Doing("🦉", Pose.Fly)), ("climb", Doing("mouse", Pose.Climb)), ("walk", Doing("🐧", Pose.Walk))];
        (string Line, string Answer, string Reply, string[] Three)[] asked =
        [
            ("Hop, hop, hop! Who can hop?", "hop", "A kangaroo!", ["swim", "hop", "climb"]),
            ("Run, run, run! Who can run?", "run", "A horse! Run, horse, run!", ["run", "fly", "walk"]),
            ("Splash! Who can swim?", "swim", "It's Jun. He's wet!", ["fly", "run", "swim"]),
            ("Up in the sky! Who can fly?", "fly", "An owl. Good evening!", ["climb", "fly", "hop"]),
            ("Up and up! Who can climb?", "climb", "Mouse! Be careful!", ["climb", "walk", "swim"]),
            ("He has wings, but he walks. Who is it?", "walk", "A penguin. Good night!", ["run", "hop", "walk"]),
        ];
        // Throws if a choice has no entry in cast, because First finds nothing. Shadow and lit
        // picture use the same x, frame and size, so one can take the other's place without a
        // jump.
        Node Seen(string word, float x, bool lit)
        {
            var who = Pic(cast.First(c => c.Word == word).Who, x, -10, 480).Floating();
            // Frame, window, figure: a later one lies over an earlier one. Only the unlit figure
            // goes through Lit with one dark colour.
            return AsOne(Box(x, 10, 590, 700, 24, "#B5754A", "#8A5636"), Box(x, 10, 540, 650, 12, lit ? "#BFE9FF" : "#FFF3C4", lit ? "#DDF5D0" : "#FFD77A"), lit ? who.Bobs(0, 40, .1f, .4f).Bobs(0, 40, .9f, .4f) : who.Lit("#3A2A5C"));
        }
        // Run, hop, swim, fly, climb, walk, as in Words. Zip stops at the shorter list, so a page
        // too few would drop the last word without any error.
        Node[] pages = [AfterTheBall(), OverTheFrogs(), OverTheWhale(), AboveTheClouds(), ToTheMoon(), WithDucklings()];
        // The view shifts by 60 with each question, from -150 for the first to 150 for the sixth,
        // and evening and night take turns. Wrong words hand Spot an empty list, so nothing lights
        // up for them.
        return AskOnPages(Place.Playground, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, View(new(Place.Playground, i % 2 == 0 ? Mood.Evening : Mood.Night), 1.3f, i * 60 - 150, 60,
                a.Three.Zip(SideBySide(3, 620), (word, x) => Spot(word, x, 10, 580, 690, Seen(word, x, false), word == a.Answer ? [Seen(word, x, true)] : []))), a.Reply))])
            .After([.. Words.Zip(pages, (word, page) => (new[] { ("", word.Sentence) }, page))]);
    }

    /// <summary>
    /// The target repeats the dog's own y of -470, so he runs level from -260 to -60 and stays
    /// short of the ball at 480.
    /// </summary>
    static Node AfterTheBall() => View(new(Place.Park), 1.4f, 200, 60,
        Friend("🐶", -260, Pose.Run, 1.7f, -470).FacingRight().AtIt().Moves(-60, -470, .1f, 1.9f),
        Pic("⚽", 480, -300, 230).Turns(900, 0, 1.9f),
        Near("wildflowers", -820, -400, 620));

    static Node OverTheFrogs() => View(new(Place.River), 1.4f, 0, 40,
    [
        .. SideBySide(3, 330).Select(x => Friend("🐾🐸", x + 60, Pose.Sit, .6f, -420).Looks(0, -8)),
        Hops(Friend("rabbit", -330, Pose.Jump, 1.15f, -170).FacingRight().Feels(Feeling.Laughs).Moves(300, -170, .1f, 2.2f), 0),
    ]);

    // She carries him a little.
    static Node OverTheWhale() => View(new(Place.Sea), 1.2f, 0, 60,
        Friend("jun", -60, Pose.Swim, 1.5f, -120).AtIt().Feels(Feeling.Happy),
        Water(-130, "#2E86D6D0"),
        Friend("🐳", 60, Pose.Laugh, 1.2f, -640));

    static Node AboveTheClouds() => View(new(Place.Mountains), 1.5f, 0, -260,
        Friend("owl", 0, Pose.Fly, 1, -190).AtIt().Bobs(0, 40, .2f, .8f),
        Friend("🐦", -620, Pose.Fly, .9f, 80).FacingRight(), Friend("red bird", 620, Pose.Fly, .9f, 60),
        Near("cloud", -560, -330, 900), Near("long cloud", 430, -380, 1000));

    static Node ToTheMoon() => View(new(Place.Hills, Mood.Night), 1.4f, 0, -200,
        Pic("🌙", 480, 270, 420),
        Friend("panda", 0, Pose.Climb, 1.4f, -580).Feels(Feeling.Happy).Looks(4, -8),
        Near("cloud", -640, -250, 700), Near("small cloud", 560, -290, 560));

    // They want to learn something, too.
    static Node WithDucklings() => View(new(Place.SchoolYard), 1.3f, -200, 40,
    [
        Friend("mei", 230, Pose.Walk, 1.6f, -520).FacingRight().AtIt().Feels(Feeling.Happy),
        .. Enumerable.Range(0, 3).Select(i => Friend("🐥", -230 - i * 230, Pose.Walk, .75f - i * .06f, -400).FacingRight().Bobs(0, 30, i * .2f).Bobs(0, 30, .8f + i * .2f)),
    ]);
}
