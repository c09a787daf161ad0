/*
 * Builds a guessing quiz of ten clues, each answered by picking one of the things that stand on
 * the page. One table, asked, feeds two sides: AskOnPages gets its pages with an extra choice, and
 * the quiz part gets the same rows as text, audio and answer. Both sides keep the table's order,
 * so an index means the same question on either. The part is made before the pages because By
 * takes it, and its questions are filled in afterwards on that same object. WithCounter then joins
 * pages, part and a closing scene.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// Fox has missed it all. His friends tell him about it, page by page.
public sealed partial class C8_L04
{
    public Node V8()
    {
        // Columns of the stage: the friend at the far left, then three things to choose from. The
        // answer changes column from row to row (giraffe at b, camera at c, juice at a), so its
        // place is no hint. Some things are nudged off their column, such as the giraffe at b +
        // 20.
        const float host = -710, a = -230, b = 250, c = 720;
        // What is found has the stage to itself.
        static Node Now(Place place, float zoom, params IEnumerable<IPiece?> with) => Group("now", 0, 0, World.Width, World.Height, View(place, zoom, 0, 60, with));
        // Kept in a variable because the bus row needs the same node twice: as the figure on the
        // page and as the one Instead names. Another Friend call there would make a different
        // object, and the Fox on the page would not be the one named.
        Node fox = Friend("fox", host, Pose.Stand, 1).Feels(Feeling.Tired);
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("<by=mei>We looked up and up and up. / What did we see?", "giraffe", "<by=mei>We saw a giraffe, up to its knees.", Page(Place.Zoo, Friend("mei", host, Pose.PointUp, 1),
                Standing("lion", Doing("🐾🦁", Pose.Stand), a, 420), Standing("giraffe", "🦒", b + 20, 800, Pic("🦒", b, 30, 800).Grows(2.6f, .1f, 1).Moves(b, 720, .1f, 1)), Standing("penguin", "🐧", c + 40, 420))),
            ("\"Smile, everybody!\" / What did Panda take photos with?", "camera", "Click! What funny faces!", Page(Place.Zoo, Friend("panda", host, Pose.Shrug, 1),
                Standing("telescope", "🔭", a, 420), Standing("torch", "🔦", b, 420), Standing("camera", "📷", c, 430,
                    Now(Place.Zoo, 1.2f, Friend("bear", -620, Pose.Nose, 1.15f, -420), Friend("mei", -200, Pose.Ears, 1.2f, -420).Feels(Feeling.Sour),
                        Friend("mouse", 200, Pose.Laugh, 1.5f, -420), Friend("jun", 620, Pose.Mouth, 1.2f, -420).Feels(Feeling.Yucky), Pic("✨", 0, 380, 260))))),
            ("Rabbit was thirsty, and she loves apples. / What did she drink?", "juice", "She drank it in one second.", Page(Place.Park, Friend("rabbit", host, Pose.Beg, 1),
                Standing("milk", "🥛", b, 420), Standing("tea", "🍵", c, 420), Standing("juice", "🧃", a, 430, Now(Place.Park, 1.5f, Friend("rabbit", 0, Pose.Drink, 1.6f, -520, "🧃"), Pic("💨", 560, 60, 330), Pic("🧃", -560, -260, 330).Turned(80))))),
            ("There was bread, cheese and more bread. / What did Bear eat?", "sandwich", "Yes, and then he ate another one.", Page(Place.Meadow, Friend("bear", host, Pose.Knees, 1).Feels(Feeling.Hungry),
                Standing("ice cream", "🍦", a, 420), Standing("noodles", "🍜", c, 420), Standing("sandwich", "🥪", b, 440, Now(Place.Meadow, 1.4f, Friend("bear", -160, Pose.Eat, 1.5f, -480, "🥪").Feels(Feeling.Yummy), Pic("🥪", 500, -160, 560).Comes(.4f))))),
            ("It came home with us, / and it smelled of fish.", "penguin", "And it has my cap.", Page(Place.Street, Mood.Evening, Friend("mum", host, Pose.Nose, 1.05f),
                Standing("parrot", "🦜", a, 420), Standing("lion", Doing("🐾🦁", Pose.Stand), b, 420),
                Standing("penguin", "🐧", c, 460,
                    Now(Place.LivingRoom, 1.4f, Penguin(300, -70, 700), Friend("fox", -420, Pose.Point, 1.4f, -460).FacingRight().Feels(Feeling.Surprised), Pic("🐟", 680, -260, 330))))),
            ("I was asleep all day. / My bed had four wheels.", "bus", "I saw the zoo in my dream.", Page(Place.Street, fox,
                Standing("house", "🏠", a, 400), Standing("tent", "⛺", b + 20, 420), Standing("bus", "🚌", c - 20, 440, new Instead { of = fox },
                    Group("inside", 0, 0, World.Width, World.Height, Page(Place.Bus, Friend("fox", -60, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Asleep), Thinks("🦁", 480, 260, 460).Comes(.2f)))))),
            ("<by=mei>We put it on the grass. / Then we had a picnic.", "blanket", "The ants came, too.", Page(Place.Meadow, Friend("mei", host, Pose.Beckon, 1.1f),
                Standing("umbrella", "☂️", a, 420), Standing("camera", "📷", c, 420),
                Standing("blanket", "patterned-cloth", b, 440,
                    Now(Place.Meadow, 1.4f,
                        [Pic("picnic", 0, -190, 860), Friend("mei", -640, Pose.Jump, 1.1f, -420).Feels(Feeling.Surprised),
                            .. SideBySide(5, 200).Select((x, i) => Pic("🐜", 1200 + x, -330, 200).Moves(200 + x, -330 + i % 2 * 50, i * .1f, 1.2f))])))),
            ("It was red, and it could say hello. / What was it?", "parrot", "Hello, hello, hello!", Page(Place.Jungle, Friend("jun", host, Pose.Listen, 1.1f),
                Standing("penguin", "🐧", a, 420), Standing("monkey", "🐒", b, 420),
                Standing("parrot", "🦜", c, 440, Now(Place.Jungle, 1.5f, Friend("🦜", 0, Pose.Wave, 1.7f, -430), Says("Hello!", -560, 260, 400).Comes(.1f), Says("Hello!", 560, 330, 400).Comes(.4f))))),
            ("<by=jun>It had a big mane and a big mouth. / We went past on tiptoe.", "lion", "Shh! It was still asleep.", Page(Place.Zoo, Friend("jun", host, Pose.Hush, 1.1f),
                Standing("elephant", "🐘", b + 40, 420), Standing("zebra", "🦓", c + 30, 420),
                Standing("lion", Doing("🐾🦁", Pose.Stand), a, 440,
                    Now(Place.Zoo, 1.3f, Friend("jun", -380, Pose.Hush, 1.1f, -250).Meant(), Friend("mei", 520, Pose.Hush, 1.1f, -250).Meant(),
                        Friend("🐾🦁", 60, Pose.Sleep, 1.5f, -430), Pic("💤", 260, 330, 260))))),
            ("It was cold and sweet, and it was on her nose. / What did Pip eat?", "ice cream", "Her nose ate the rest.", Page(Place.Park, Friend("pip", host, Pose.Beg, 1.1f),
                Standing("sandwich", "🥪", a, 420), Standing("noodles", "🍜", c, 420), Standing("ice cream", "🍦", b, 460, Now(Place.Park, 1.5f, Friend("pip", 0, Pose.Shrug, 1.8f, -560).Feels(Feeling.Yummy).OnFace(Pic("🍦", 0, 0, 0), .15f, .5f))))),
        ];
        // One more to choose from, for each question.
        Sprite[] others = ["🐊", "👓", "☕", "🍌", "🦓", "⛵", "🔦", "🦒", "🐧", "🍌"];
        // The ten sprites above pair with the ten rows by position, and none repeats a thing
        // already on its page: the row with telescope, torch and camera gets the glasses. Zip
        // stops at the shorter list, so an eleventh row without a sprite would have no page and
        // yet be added to the part's questions.
        var part = new C8_L04_V8();
        // The clue goes in raw here, slash and speaker mark included; only the part's copy below
        // is split up. By gets a function, so AskOnPages runs when By calls it, though the pages
        // in the table are built already.
        var quiz = By(part, () => AskOnPages(Place.Street, "fox", [.. asked.Zip(others, (q, other) => new QuestionPage(q.Line, q.Answer, q.Page).Or(other))]));
        part.questions =
        [
            .. asked.Select(q => new C8_L04_V8_Question
            {
                _questionText = RichText.Plain(q.Line).Split(" / "),
                _questionAudio = Spoken(q.Line.Replace(" / ", " ", StringComparison.Ordinal)),
                _answer = q.Answer,
                _rightText = RichText.Plain(q.Reply),
                _rightAudio = Spoken(q.Reply),
            }),
        ];
        // The third argument is the closing page, with the penguin and giraffe that Fox slept
        // through. Ends is called on what WithCounter returns, so its result is the node handed
        // back.
        return WithCounter(quiz, part, Page(Place.Zoo, Friend("fox", -380, Pose.Cheer, 1.2f), Penguin(120, -130, 430), Pic("🦒", 620, 30, 800)))
            .Ends("fox", "Today I'm awake! Hello, zoo!");
    }
}
