/*
 * Runs a ten-question quiz about the zoo trip, where each page sets three things beside a friend
 * and one of them is the answer. V8 keeps the whole quiz in one local table and draws on it twice:
 * for the pages built by AskOnPages, and for the question list of the C8_L04_V8 script. The script
 * finds the current question by questionNum and compares the clicked card's identifier with its
 * answer. A right click shows the card's "right" child while the reply is spoken, so table order
 * and answer spelling hold everything together.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// Fox has missed it all. His friends tell him about it, page by page.
public sealed partial class C8_L04
{
    /// <summary>
    /// An answer has to be spelled exactly like the first argument of one Standing on its own page.
    /// Lacks reports an answer that has no card at all, but it searches the cards of the whole
    /// quiz, so it does not notice an answer that stands only on another question's page.
    /// </summary>
    public Node V8()
    {
        // The three things stand 430 apart at a, b and c, with the friend 470 to the left of a.
        // Pictures that belong to an answer are placed from the same constants, so they follow
        // when a column moves: the ants end at b + 60 + x, which is 340 + x.
        const float host = -620, a = -150, b = 280, c = 710;
        // Panda, rabbit, bear, fox and pip need variables because the same node is used twice,
        // once on the page and once as the "of" of an Instead. A second call to Friend there would
        // name a different node from the one on the page.
        Node mei = Friend("mei", host, Pose.PointUp, 1.1f), panda = Friend("panda", host, Pose.Shrug, 1.1f), rabbit = Friend("rabbit", host, Pose.Beg, 1.1f), bear = Friend("bear", host, Pose.Knees, 1.1f).Feels(Feeling.Hungry),
            fox = Friend("fox", host, Pose.Stand, 1.1f).Feels(Feeling.Tired), pip = Friend("pip", host, Pose.Beg, 1.2f);
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("We looked up and up and up. / What did we see?", "giraffe", "We saw a giraffe, up to its knees.", Page(Place.Zoo, mei,
                Standing("lion", "🦁", a), Standing("giraffe", "🦒", b + 20, 800, Pic("🦒", b, 30, 800).Grows(2.6f, .1f, 1).Moves(b, 720, .1f, 1)), Standing("penguin", "🐧", c + 40))),
            ("\"Smile, everybody!\" / What did Panda take photos with?", "camera", "Click! Everybody had a funny face.", Page(Place.Zoo, panda,
                Standing("banana", "🍌", a), Standing("torch", "🔦", b), Standing("camera", "📷", c, 360, new Instead { of = panda },
                    Friend("panda", host, Pose.TakeAPhoto, 1.1f).FacingRight(), Friend("mouse", c - 60, Pose.Laugh, 1.3f), Pic("✨", host + 330, 130, 260).Comes(.3f)))),
            ("Rabbit was thirsty. / What did she drink?", "juice", "She drank it in one second.", Page(Place.Park, rabbit,
                Standing("juice", "🧃", a, 360, new Instead { of = rabbit }, Friend("rabbit", host, Pose.Drink, 1.1f, holds: "🧃")), Standing("sandwich", "🥪", b), Standing("banana", "🍌", c))),
            ("There was bread, cheese and more bread. / What did Bear eat?", "sandwich", "Yes, and then he ate another one.", Page(Place.Meadow, bear,
                Standing("ice cream", "🍦", a), Standing("sandwich", "🥪", b, 400, new Instead { of = bear }, Friend("bear", host, Pose.Eat, 1.1f, holds: "🥪"), Pic("🥪", b, -180, 340).Comes(.6f)), Standing("noodles", "🍜", c))),
            ("It came home with us, / and it smelled of fish.", "penguin", "And it has Fox's cap.", Page(new Backdrop(Place.Street, Mood.Evening), Friend("mum", host, Pose.Nose, 1.05f),
                Standing("parrot", "🦜", a), Standing("lion", "🦁", b), Standing("penguin", "🐧", c, 400, Penguin(c, -160, 400).Moves(c - 140, -160, .1f, .8f), Pic("🐟", c + 130, -250, 220).Comes(.3f)))),
            ("Fox was asleep all day. / Where was he?", "bus", "He saw the zoo in his dream.", Page(Place.Street, fox,
                Standing("house", "🏠", a, 400), Standing("tent", "⛺", b + 20), Standing("bus", "🚌", c - 20, 440, new Instead { of = fox },
                    Group("inside", 0, 0, World.Width, World.Height, Page(Place.Bus, Friend("fox", -60, Pose.Sleep, 1.3f), Pic("💭", 480, 260, 460).Comes(.2f), Pic("🦁", 480, 280, 210).Comes(.4f)))))),
            ("We put it on the grass. / Then we had a picnic.", "blanket", "The ants came, too.", Page(Place.Meadow, Friend("mei", host, Pose.Beckon, 1.1f),
                Standing("umbrella", "☂️", a), Standing("blanket", "patterned-cloth", b, 400, Pic("picnic", b, -230, 560), AsOne(SideBySide(4, 110).Select((x, i) => Pic("🐜", 1100 + x, -320, 110).Moves(b + 60 + x, -320, i * .1f, 1.2f)))), Standing("camera", "📷", c))),
            ("It was red, and it could say hello. / What was it?", "parrot", "Hello, hello, hello!", Page(Place.Jungle, Friend("jun", host, Pose.Listen, 1.1f),
                Standing("penguin", "🐧", a), Standing("monkey", "🐒", b), Standing("parrot", "🦜", c, 400, Friend("🦜", c - 40, Pose.Wave, 1.05f), Says("Hello!", c - 60, 270, 420).Comes(.2f)))),
            ("It had a big mane and a big mouth. / We went past on tiptoe.", "lion", "Shh! It was still asleep.", Page(Place.Zoo, Friend("jun", host, Pose.Hush, 1.1f),
                Standing("lion", "🦁", a + 20, 380, Friend("🐾🦁", a - 10, Pose.Sleep, .8f), Pic("💤", a + 180, 100, 190).Comes(.2f)), Standing("elephant", "🐘", b + 40, 420), Standing("zebra", "🦓", c + 30))),
            ("It was cold and sweet, and it was on her nose. / What did Pip eat?", "ice cream", "Her nose ate the rest.", Page(Place.Park, pip,
                Standing("sandwich", "🥪", a), Standing("ice cream", "🍦", b, 400, new Instead { of = pip }, Friend("pip", host, Pose.Laugh, 1.2f).OnFace(Pic("🍦", 0, 0, 0), -.2f, .55f)), Standing("noodles", "🍜", c))),
        ];
        var part = new C8_L04_V8();
        // Pages and questions are both selected from the table without filtering or sorting, so
        // page n and question n stay together.
        var quiz = By(part, () => AskOnPages(Place.Street, "fox", [.. asked.Select(q => new QuestionPage(q.Line, q.Answer, q.Page))]));
        // " / " marks a line break for the eye only. "Rabbit was thirsty. / What did she drink?"
        // becomes two strings to show, but a single clip that says "Rabbit was thirsty. What did
        // she drink?".
        part.questions =
        [
            .. asked.Select(q => new C8_L04_V8_Question
            {
                _questionText = q.Line.Split(" / "),
                _questionAudio = Spoken(q.Line.Replace(" / ", " ", StringComparison.Ordinal)),
                _answer = q.Answer,
                _rightText = q.Reply,
                _rightAudio = Spoken(q.Reply),
            }),
        ];
        return WithCounter(quiz, part, Page(Place.Zoo, Friend("fox", -380, Pose.Cheer, 1.2f), Penguin(120, -130, 430), Pic("🦒", 620, 30, 800)))
            .Ends("fox", "Today I'm awake! Hello, zoo!");
    }
}
