/*
 * Tells in five question pages how Fox loses his shopping. A page holds the spoken line, the name
 * of the right answer and a view with three things to choose from; the view given to Then shows
 * what becomes of the thing. Thing looks its name up among the lesson's words and takes the name
 * itself as the picture if none matches, which lets an emoji such as the goat stand beside them.
 * The answer has to be spelled like the name of one Thing on its page.
 */
namespace Kestova.Camps;

// The bag has a hole: what Fox has bought runs away, each thing to another place.
public sealed partial class C1_L20
{
    /// <summary>One of the things to choose from; most are the lesson's own.</summary>
    Node Thing(string name, float x, float size) => Kit.Thing(name, Words.FirstOrDefault(w => w.Text == name)?.Picture ?? name, x, size);

    /// <summary>
    /// Each grape rolls 120 to the right and 30 down, so one from (-620, -360) ends at (-500,
    /// -390). All start at .1, but i % 3 makes them take 1.2, 1.4 or 1.6, and neighbours don't stop
    /// together.
    /// </summary>
    static Node Grapes(params IEnumerable<(float X, float Y)> rolls) =>
        AsOne(rolls.Select((at, i) => Oval(at.X, at.Y, 96, 96, "#A77BE8", "#5E3AA8").Moves(at.X + 120, at.Y - 30, .1f, 1.2f + i % 3 * .2f)));

    /// <summary>
    /// The pages depend on their order: Horse is fetched first to carry the things, then fish,
    /// grapes, ice cream and juice get away one by one. Within a view the later pieces cover the
    /// earlier ones, so the basket follows the food it holds, and the river's water comes after the
    /// fish that leaps out of it.
    /// </summary>
    public Node V4() => AskOnPages(Place.Street, "fox",
        new QuestionPage("H, h, help! Only my H can carry it all!", "horse", View(Place.Street, Mood.Day, 1.3f,
                Friend("fox", -620, Pose.Head, 1.3f, -480).Feels(Feeling.Worried),
                Pic(Juice, -610, -150, 240), Pic(IceCream, -620, 330, 280), Pic(TheGrapes, -380, 210, 250).Turned(20), Pic(Fish, -860, 190, 260).Turned(-20),
                Thing("🐐", -110, 500), Thing("horse", 330, 600), Thing("🐄", 780, 560)))
            .Then(View(Place.Street, Mood.Day, 1.6f,
                AsOne(Pic(Fish, -60, 330, 260), Pic(TheGrapes, 90, 350, 240), Pic(IceCream, 230, 340, 250), Pic("🧺", 90, 160, 470),
                    Pic(horse, 0, -130, 860)).Bobs(0, 30, .2f).Bobs(0, 30, 1),
                Friend("fox", 660, Pose.Cheer, 1.3f, -520).Feels(Feeling.Laughs))),
        new QuestionPage("Splash! My F can swim!", "fish", View(Place.River, Mood.Day, 1.3f,
                Thing("grapes", -640, 400), Thing("fish", -150, 480), Thing("ice cream", 300, 430),
                Friend("fox", 730, Pose.Head, 1.2f, -450).Feels(Feeling.Surprised)))
            .Then(View(Place.River, 1.4f, 0, 130,
                Friend("fox", -480, Pose.Eyes, 1.5f, -640).Feels(Feeling.Surprised), Pic("💦", -330, 240, 380).Comes(.2f),
                Pic(Fish, 330, -160, 760).Moves(330, 150, .1f, .5f).Turns(-25, .1f, .5f),
                Flat("water", 0, -420, 1960, 340, "#4FB8DC", 0))),
        new QuestionPage("Oh no! There goes my G!", "grapes", View(Place.Hills, Mood.Day, 1.4f,
                Friend("fox", -640, Pose.Run, 1.2f, -450).FacingRight().Feels(Feeling.Worried),
                Thing("juice", -120, 420), Thing("fish", 320, 420), Thing("grapes", 770, 440)))
            .Then(View(Place.Hills, Mood.Day, 1.9f,
                Friend("fox", -240, Pose.SitOnTheGround, 1.45f, -280).Turned(-14).Feels(Feeling.Surprised),
                Grapes((-620, -360), (-480, -310), (-330, -380), (-180, -330), (-20, -370), (130, -320), (280, -380)),
                Pic("horse eats", 620, -60, 800))),
        new QuestionPage("Quick! My I is melting!", "ice cream", View(Place.Desert, Mood.Day, 1.3f,
                Thing("ice cream", -640, 460), Thing("juice", -160, 400), Thing("fish", 280, 430),
                Friend("fox", 730, Pose.PointUp, 1.2f, -450).Feels(Feeling.Worried)))
            .Then(View(Place.Desert, Mood.Day, 1.8f,
                Pic("🌞", 60, 310, 400),
                Pool(0, -330, 1500, cream), Pic(IceCream, 60, -230, 280),
                Friend("fox", -480, Pose.Cry, 1.6f, -500), Pic("horse laughs", 560, -50, 860))),
        new QuestionPage("And my J? Who can see it?", "juice", View(Place.Jungle, Mood.Evening, 1.3f,
                Friend("fox", -640, Pose.Think, 1.3f, -480),
                Thing("ice cream", -130, 430), Thing("juice", 320, 430), Thing("grapes", 770, 430)))
            // That was the last one.
            .Then(View(Place.Jungle, Mood.Evening, 1.7f,
                Friend("🐒", 380, Pose.Hold, 1.9f, -520, Juice).Feels(Feeling.Laughs),
                Friend("fox", -430, Pose.Shrug, 1.6f, -640).Feels(Feeling.Sad).Looks(8, 2))));
}
