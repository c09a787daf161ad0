/*
 * Builds a quiz of ten pages, each with a clue, the name that answers it, a scene and a reply. V8
 * makes the pages, lets AskOnPages turn them into one node, then wraps that node and the quiz part
 * found in it with a counter and a closing scene. The pictures rest on names such as Lamp and Star
 * from the class's other half, where Paint registers Star and Spirit.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// Mouse has the lamp now. Whatever she asks for comes out of its tale.
public sealed partial class C8_L08
{
    public Node V8()
    {
        // Three standing places in steps of 440, with Mouse one more step to the left at -620. The
        // nodes added to a right answer use the same constant, so the thing and its scene shift
        // together.
        const float a = -180, b = 260, c = 700;
        // Keeps Mouse at one spot and size, so that only her pose changes between pages. The
        // closing scene calls it too, then puts her at -60 with At.
        static Node Mouse(Pose pose, Sprite? holds = null) => Friend("mouse", -620, pose, 1.4f, holds: holds);
        // The answer must be spelt like the name of one of the three standing things, and that one
        // alone gets extra nodes. On the first page "prince" stands at b, 260, and brings a bowing
        // prince at 320. The picture in Or isn't among the three on its page; keep it so, or one
        // would turn up twice.
        var quiz = AskOnPages(Place.Castle, "mouse",
            new QuestionPage("First he was green and wet. Who is he now?", "prince", Page(Place.Castle, Mouse(Pose.Think),
                Standing("dragon", "🐉", a), Standing("prince", PictureOf("prince"), b, 430, Friend("🤴", b + 60, Pose.Bow, .72f), Pic("💦", b, 300, 200).Comes(.3f)), Standing("star", Star, c)), "A prince! But he still smells of the pond.").Or("🦄"),
            new QuestionPage("You clean it, and somebody says good morning.", "magic lamp", Page(Place.Kitchen, Mouse(Pose.Explain),
                Standing("magic lamp", Lamp, a, 340, Pic(Lamp, a, -189, 340).Trembles(), Pic("smoke", a + 130, 130, 330).Comes(.3f), Genie(a + 200, 230, 300).Comes(.7f)), Standing("crown", "👑", b + 80), Standing("butterfly", "blue butterfly", c + 40)), "<by=🧞>Good morning!").Or(Star),
            new QuestionPage("He gives you three wishes, and then he says goodbye.", "genie", Page(Place.Desert, Mouse(Pose.Count),
                Standing("frog", "🐸", a), Standing("prince", PictureOf("prince"), b, 430), Standing("genie", Spirit, c, 420, Genie(c - 60, 100, 620).Wobbles(6, .2f).Wobbles(6, .9f))), "<by=🧞>Number one, please!").Or("🦄"),
            new QuestionPage("The princess wished for it. Now the soup is always hot!", "dragon", Page(Place.Restaurant, Friend("👸", -620, Pose.Eat, .88f, holds: "soup"),
                Standing("butterfly", "blue butterfly", a), Standing("dragon", "🐉", b, 400, Friend("🐉", b + 60, Pose.Laugh, .95f)), Standing("frog", "🐸", c + 30)), "Careful! Your soup is on fire.").Or("🦄"),
            new QuestionPage("It falls at night, and we make a wish.", "star", Page(Place.Hills, Mood.Night, Mouse(Pose.PointUp),
                Standing("star", Star, a, 340, Pic(Star, 1000, 600, 420).Moves(a + 130, 130, 0, 1.1f)), Standing("magic lamp", Lamp, b), Standing("crown", "👑", c)), "I wish for cheese!").Or("blue butterfly"),
            new QuestionPage("\"No kiss today,\" said the princess. Who is still in the pond?", "frog", Page(Place.River, Mouse(Pose.Think),
                Standing("prince", PictureOf("prince"), a, 430), Standing("dragon", "🐉", b + 20), Standing("frog", "🐸", c, 340, Pic("pond", c - 20, -290, 560), Frog(c - 20, Pose.Cry, .8f))), "Poor frog! Maybe tomorrow.").Or("🦄"),
            new QuestionPage("First it was a caterpillar. It didn't need a genie.", "butterfly", Page(Place.Garden, Mouse(Pose.Explain),
                Standing("frog", "🐸", a), Standing("butterfly", "blue butterfly", b, 340, Friend("blue butterfly", b, Pose.Fly, 1.1f, -230).Moves(b + 40, 0, .1f, 1.4f)), Standing("star", Star, c)), "It only needed a long sleep.").Or("🐉"),
            new QuestionPage("It's heavy, and kings can't sleep in it.", "crown", Page(Place.Bedroom, Mood.Night, Mouse(Pose.Think),
                Standing("butterfly", "blue butterfly", a), Standing("magic lamp", Lamp, b), Standing("crown", "👑", c, 340, Pic("pillow", c, -270, 460), Pic("👑", c, -110, 330).Trembles(), Pic("💤", c, 190, 180).Comes(.5f))), "Shh! Now the crown is asleep.").Or(Star),
            new QuestionPage("\"Your wish, please! And be quick, I'm in the bath.\"", "genie", Page(Place.Bathroom, Mouse(Pose.Knock),
                Standing("genie", Spirit, a, 400, Genie(a + 60, 60, 460), Furniture("bath", a + 60, -240, 1.1f)), Standing("frog", "🐸", b + 130), Standing("star", Star, c + 60)).Bare(), "<by=🧞>Where's my towel?").Or("👑"),
            new QuestionPage("Fox thought there was soup in it.", "magic lamp", Page(Place.Kitchen, Friend("fox", -600, Pose.Beg, 1.1f).Feels(Feeling.Hungry),
                Standing("crown", "👑", a), Standing("magic lamp", Lamp, b, 360, Pic(Lamp, b, -30, 360).Turns(-30, .1f, .5f), Pic("soup", b - 60, -260, 280).Comes(.5f)), Standing("star", Star, c)), "There is soup in it! Fox was right.").Or("blue butterfly"));
        // The ! only quiets the compiler and checks nothing at run time, so the node from
        // AskOnPages has to carry a CardQuizPart.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(Place.Castle, Mood.Night,
            Friend("fox", -560, Pose.Eat, 1.1f, holds: Sausage), Mouse(Pose.Hold, Lamp).At(-60, Ground), Friend("🐉", 560, Pose.Laugh, .9f)))
            .Ends("mouse", "One more wish: sausages for everybody!");
    }
}
