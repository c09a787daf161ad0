/*
 * Builds a quiz of ten questions: five are answered with a picture on the page, five with the
 * buttons yes and no. V8() first has AskOnPages set up the picture questions for one C8_L11_V8,
 * then adds the two cards, their nodes and the five problems from truths to that same part. The
 * script tells the halves apart only by number, so the picture questions must come first and must
 * be five.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// Where was the ball? And then: who did it, and who didn't?
public sealed partial class C8_L11
{
    public Node V8()
    {
        // Four places for the cards, 460 apart and even about the middle.
        const float a = -690, b = -230, c = 230, d = 690;
        (string Line, string Answer, string Right, string Wrong, Node Asked, Node Seen)[] truths =
        [
            ("Did Fox tell the truth?", "yes", "Yes, he did, and his ears were red.", "Yes, he did! He said sorry.",
                View(Place.Garden, 1.3f, 0, 60, Friend("fox", -500, Pose.Think, 1.3f, -420), House(130, true)),
                View(Place.Garden, 1.3f, 0, 60, Friend("fox", -480, Pose.Bow, 1.3f, -420), Noodly(160, Pose.Laugh, 1.15f, -420))),
            ("Did I kick the second ball?", "no", "No, I didn't. It was Grandpa!", "No! I was busy with my cake.",
                Kitchen(Friend("grandma", -480, Pose.Shrug, 1.4f, -560).Feels(Feeling.Surprised), [Pic("🎂", 130, -60, 480), Pic(Ball, 130, 130, 180)]),
                View(Place.Garden, 1.3f, 0, 60, Kicks("grandpa", -330, 1.4f), Pic(Ball, -30, -260, 210).Moves(420, 330, .4f, .7f))),
            ("Did the new glass break?", "no", "No, it didn't. Ten hands caught it!", "No! The friends were quick.",
                View(Place.Garden, 1.3f, 0, 60, Friend(GlassMan, -330, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised), Sheet(230, 200, 460, 380).Turned(24)),
                View(Place.Garden, 1.3f, 0, 60, [.. new[] { "bear", "fox", "jun", "zarir", "panda" }.Zip(SideBySide(5, 250)).Select(f => Friend(f.First, f.Second - 190, Pose.Cheer, .95f, -400)), Sheet(-190, 20, 1130, 480).Meant()])),
            ("Did Grandpa hide, too?", "yes", "Yes, he did. It was a very small tulip!", "Oh yes! Look at his feet.",
                View(Place.Garden, 1.4f, 0, 60, Friend("grandma", -500, Pose.Ask, 1.35f, -440).FacingRight(), Pic("🌷", 150, -170, 460)),
                View(Place.Garden, 1.4f, 0, 60, Friend("grandma", -560, Pose.Laugh, 1.3f, -440), Friend("grandpa", 90, Pose.SitOnTheGround, 1.4f, -400).Feels(Feeling.Shy), Pic("🌷", 90, -230, 360))),
            ("Do they play football near a window now?", "no", "No, they don't. They play on the moon!", "No! Glass is expensive.",
                View(Place.Garden, 1.3f, 0, 60, Friend("jun", -640, Pose.Think, 1.3f, -420), Pic(Ball, -320, -300, 210), House(190, false)),
                View(Place.Space, 1.2f, 0, 20, Kicks("jun", -520, 1.2f), Pic(Ball, -240, -250, 190).Moves(240, 420, .4f, 1.2f), Friend("grandpa", 230, Pose.Jump, 1.15f, -420))),
        ];
        // The script is made here and kept in a variable, because its arrays are added to after By
        // has run.
        var part = new C8_L11_V8();
        // The first text is the question, and the second names the card that answers it, so it
        // must match a Standing or OnTheTable name on the same page. The tulip page writes out
        // QuestionPage because .Then can't be called on a bare new(...).
        var quiz = By(part, () => AskOnPages(Place.Garden, "grandma",
            new("It flew over the apple tree and broke the window.", "ball", View(Place.Garden, 1.2f, 0, 40,
                Standing("apple", "🍎", a, 360), Standing("ball", Ball, b, 360, Pic(Ball, b, -170, 430).Moves(b, 230, .1f, .8f)), Standing("hat", "👒", c, 400), Standing("bird", "🐦", d, 380)), "Crash! That was our window."),
            new QuestionPage("It was pink, and that day it had sixteen feet.", "tulip", View(Place.Garden, Mood.Evening, 1.2f, 0, 40,
                Standing("tree", "🌳", a, 400), Standing("house", "🏠", b, 400), Standing("tulip", "🌷", c, 400), Standing("ball", Ball, d, 360)), "I can see you all!")
                .Then(View(Place.Garden, Mood.Evening, 1.4f, 0, 40, AsOne(Hidden(0, players)))),
            new("It was hot, and Grandpa had a spoon. Then he wore it!", "soup", KitchenTable(
                OnTheTable("soup", "🍜", a, Pic("🍜", a, -90, 480), Pic(Ball, a, 470, 200).Moves(a, 50, .1f, .4f), Pic("💦", a, 230, 330).Comes(.5f)),
                OnTheTable("cake", "🎂", b), OnTheTable("telephone", "☎️", c), OnTheTable("tulip", "🌷", d)), "Splash! He still has a noodle in his ear."),
            new("First it had candles on it, and then a ball.", "cake", KitchenTable(
                OnTheTable("apple", "🍎", a), OnTheTable("soup", "🍜", d), OnTheTable("cake", "🎂", b, Pic("🎂", b, -90, 480), Pic(Ball, b, 470, 220).Moves(b, 80, .1f, .4f), Pic("💥", b, 170, 330).Comes(.5f).Leaves(1.2f)),
                OnTheTable("clock", "⏰", c)), "That was my birthday cake!"),
            new("Mum spoke into it, and the glass shop answered.", "telephone", View(Place.LivingRoom, 1.2f, 0, 40,
                Standing("radio", "📻", a, 380), Standing("soup", "🍜", b, 380), Standing("clock", "⏰", c, 380), Standing("telephone", "☎️", d, 380, Friend("mum", d - 20, Pose.Phone, 1.1f, -400, Dyed("📞", "#E5484D")))), "They know our number now.")));
        // From now on there are two buttons beside the page.
        Node looked = Told(truths.Select(t => t.Asked)), happened = Later(Told(truths.Select(t => t.Seen)));
        // Button uses looked and happened, so both must have their values before this line.
        Node[] buttons = [Button("yes", 150, Color.Green, "👍"), Button("no", -110, Color.Red, "👎")];
        // The names are the same words as Answer in truths and as the two that OnCardClick lets
        // through.
        part.cards = [.. part.cards, new() { _identifier = "yes" }, new() { _identifier = "no" }];
        // Same order as the new cards, yes and then no, so that card and node share an index.
        part.cardTransList = [.. part.cardTransList, .. buttons];
        // Wrong gives the true answer as well, since the script goes on after a wrong click and
        // the question doesn't come back.
        part.problems = [.. part.problems, .. truths.Select(t => Ask(t.Line, t.Answer, t.Wrong).Reply(t.Right))];
        // The script finds this group by the name "buttons" and shows it at the sixth question.
        // happened has a Later of its own, so showing the group doesn't bring it out too.
        quiz.Add(Later(Group("buttons", 0, 0, World.Width, World.Height, [looked, happened, .. buttons])));
        return WithCounter(quiz, part, View(Place.Garden, Mood.Evening, 1.2f, 0, 40,
            Kicks("grandpa", -60), Pic(Ball, 200, -250, 200).Moves(900, 420, .5f, .9f), Friend("fox", -640, Pose.Ears, 1.15f, -400), Friend("grandma", 560, Pose.Shout, 1.2f, -400)))
            .Ends("grandma", "Not again! Hide, everybody!");

        // Five empty nodes stand for the picture questions, so that the page index equals the
        // question number: truths[0] lands at 5, truths[4] at 9. This 5 has to change together
        // with FirstYesNo.
        Node Told(IEnumerable<Node> pages) => WithEachQuestion([.. Enumerable.Range(0, 5).Select(_ => AsOne()), .. pages]).Fill();

        // The name is also the word on the button. ComesAlive ties the right mark to both sets of
        // pages, the question's and what really happened.
        Node Button(string name, float y, Color colour, Sprite picture) => Panel(name, 730, y, 380, 220, colour,
            RightMark(380, 220).With(new ComesAlive { Waits = looked, Does = happened, Stays = false }),
            Group("face", 0, 0, 380, 220, Pic(picture, -95, 0, 160), Text(name, 96, 75, 0, 190, color: Color.White, weight: 800)),
            WrongSign(160));
    }

    // Whatever stands on the kitchen table.
    static Node KitchenTable(params IEnumerable<IPiece?> with) => View(Place.Kitchen, 1.4f, 0, 100, [TableEdge(-290, "#8FD3F5"), .. with]);

    /// <summary>
    /// The pieces in found are not placed relative to the card, so callers give x again: the soup
    /// stands at a, and so do its big bowl, ball and splash.
    /// </summary>
    static Node OnTheTable(string name, Sprite picture, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -110, 400, 400, Pic(picture, x, -110, 380), found);
}
