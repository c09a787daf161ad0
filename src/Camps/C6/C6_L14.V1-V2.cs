/*
 * Builds two lessons about a lost Rabbit as trees of nodes. V1 hands Story a row of pages, in
 * which spoken lines are paired with the scene behind them. V2 hands PagesWithQuestions three
 * spoken pages, a closing scene and four questions with typed answers. Those answers can be read
 * on Rabbit's card, which Card draws whole and AtTheDesk draws one line at a time, so the texts on
 * both and the answers have to change together.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// Two ears are looking for their mum.
public sealed partial class C6_L14
{
    /// <summary>
    /// The pink oval is smaller and lies 10 lower than the white one, so a white rim is left around
    /// it. Both become one node before they are moved and turned, so the rim turns with the ear. V1
    /// puts two of them after the letters of LONG: the letters stand at -500, -300, -100 and 100,
    /// the ears at 330 and 490, leaning 10 and -10.
    /// </summary>
    static Node Ear(float x, float turned) => AsOne(Oval(0, 0, 120, 330, Color.White, "#DDD6EE"), Oval(0, -10, 62, 240, "#FFB3CB")).At(x, 20).Turned(turned);

    /// <summary>
    /// On the spelling page the times carry the joke: the letters come at .2, .5, .8 and 1.1, the
    /// ears at 1.5, and Rabbit changes to Pose.Ears at 1.6. A longer word would need later times
    /// for the ears and for Rabbit. Both grown-ups talk here, so Speaks gives them two different
    /// names at the end.
    /// </summary>
    public Node V1()
    {
        // The carrot is kept in a variable because two pages show it. The node itself stands in
        // the fruit hall, and the photo on the telephone page takes a Copy moved to 430, so that
        // moving the second leaves the first in its place.
        var carrot = Pic("🥕", 130, 0, 900).Floating();
        return Story(
            ([(Mother, "What a big shopping centre! Stay with me, Rabbit.")], View(Place.Street, 1.4f, 200, 40,
                BigFront(360, -290, 810), Mum(-660, size: 1.05f).Walks(-430), Rabbit(-900, Pose.Jump, .8f).Walks(-700), Pic("🎈", -720, 330, 170).Comes(1))),
            ([("rabbit", "Look, Mum! A carrot as big as a bus!")], Hall("fruit", 1.5f, 0,
                Mum(600).Walks(1400, 1.2f), carrot, AsOne(new[] { "panda", "zarir", "pip", "fox" }.Select((who, i) => Friend(who, i * 150 - 130, Pose.PointUp, .36f, -430))), Rabbit(-620, Pose.Point, 1.3f).FacingRight().Feels(Feeling.Surprised))),
            ([("rabbit", "Mum? … Mum?")], Hall("shoes", 2.2f, -200,
                [
                    .. new[] { ("dad", -780f), ("grandma", -330), ("mum", 370), ("grandpa", 810) }.Select(p => Friend(p.Item1, p.Item2, Pose.Stand, 2.9f, -400)),
                    Rabbit(20, Pose.Stand, .95f).Feels(Feeling.Worried).Looks(-8, 0, at: .6f).Looks(8, 0, at: 1.6f),
                ])),
            ([("rabbit", "I mustn't run. I must ask for help.")], Hall("stairs", 1.7f, 300,
                TheWoman(480, Pose.Read, .6f, -150), HelpDesk(480, -260, 480), Rabbit(-360, Pose.Ears, 1.6f, -530).Feels(Feeling.Worried))),
            ([("rabbit", "Excuse me! Is this the help desk?")], Hall("stairs", 1.5f, -200,
                Rabbit(-260, Pose.Stand, .9f, -320), HelpDesk(-160, -430, 1050), TheWoman(640, Pose.Think, 1.2f).Feels(Feeling.Surprised))),
            ([(Woman, "Yes, it is. Don't worry! What's your surname?")], Hall("lost", 1.9f, 200,
                TheWoman(260, Pose.Kneel, 1.5f, -440).Feels(Feeling.Happy), Rabbit(-360, Pose.Stand, 1.4f).Feels(Feeling.Sad))),
            ([("rabbit", "Longears!"), (Woman, "How do you spell it?")], Hall("lost", 1.6f, -300,
                Rabbit(-430, Pose.Cheer, 1.3f).Feels(Feeling.Proud), TheWoman(400, Pose.Write, 1.25f))),
            ([("rabbit", "L, O, N, G … and then two ears.")], Hall("lost", 2, 0,
                Panel("paper", 230, 20, 1330, 560, "#FFFBF0",
                [
                    .. "LONG".Select((letter, i) => Text($"{letter}", 250, -500 + i * 200, 0, 220, weight: 800).Comes(.2f + i * .3f)),
                    AsOne(Ear(330, 10), Ear(490, -10)).Comes(1.5f),
                ]),
                Rabbit(-690, Pose.PointUp, 1.15f).Does(Pose.Ears, 1.6f))),
            ([(Woman, "And what's your phone number?"), ("rabbit", "Two, four, six, eight!")], Hall("fish", 1.7f, 200,
                TheWoman(-580, Pose.Ask, 1.2f), Pic(Number, 40, 20, 860), Rabbit(610, Pose.Jump, 1.25f))),
            ([(Woman, "Hello, Mrs Longears? There's somebody here for you.")], Hall("fish", 1.5f, -200,
                TheWoman(-690, Pose.Phone, 1.15f), Rabbit(-330, Pose.Listen, .95f),
                Panel("frame", 390, 60, 1040, 602, Color.White),
                Photo(Hall("fruit", 1.9f, 200, carrot.Copy().At(430, 0), Mum(-260, Pose.Phone, 1.5f, -470).Feels(Feeling.Worried)), 390, 60, 1000))),
            ([(Mother, "Rabbit!")], Hall("stairs", 1.8f, 0, Hugging(-100), Pic("❤️", 330, 330, 190).Comes(.8f), TheWoman(680, Pose.Clap, 1.05f))),
            ([("rabbit", "Mum, now it's your turn. What's your surname?"), (Mother, "Longears, too!")], Hall("lost", 1.5f, 300,
                Rabbit(330, Pose.Ask, 1.1f, -230), HelpDesk(380, -430, 820), Mum(-440).FacingRight().Does(Pose.Laugh, 3))))
            .Speaks(Woman, with: "mum").Speaks(Mother, with: "grandma");
    }

    // Her card hangs round Rabbit's neck, and here one can read it.
    static Node Card() => Panel("card", -170, 110, 1120, 500, "#FFF6E0",
        Text("Rabbit", 124, -290, 110, 480, weight: 800),
        Text("Longears", 124, 240, 110, 600, weight: 800),
        Pic("🎂", -420, -120, 140),
        Text("6", 116, -280, -120, 120, weight: 800),
        Pic("📱", 20, -120, 140),
        Text("2468", 116, 270, -120, 340, weight: 800));

    // Who can't type needs somebody who can read her card.
    public Node V2()
    {
        // They look for Mum everywhere. Only the line that is asked for lies on the counter, and one sees it from near.
        static Node AtTheDesk(Node page, Color colour, bool isNumber, params IEnumerable<IPiece?> with) => page.With([TheWoman(-420, Pose.Stand, .95f, -255), Counter(-290, -430, 1240, 330, colour), Pic("💻", -130, 5, 260), .. with, Panel("card", -290, -245, 1180, 240, "#FFF6E0", isNumber
            ? [Pic("🎂", -440, 0, 190), Text("6", 170, -270, 0, 160, weight: 800), Pic("📱", 0, 0, 190), Text("2468", 170, 320, 0, 420, weight: 800)]
            : [Text("Rabbit", 132, -330, 0, 500, weight: 800), Text("Longears", 132, 260, 0, 620, weight: 800)])]);
        // The x counts from the middle of the card on the counter, which lies at -290, -245; hence
        // x - 290. Right(-330, 500) gives a ring at -620, round the first name that AtTheDesk
        // writes at -330. For the age, -350 is about halfway between the cake at -440 and the 6 at
        // -270. The height of 206 stays inside the card's 240.
        static Node Right(float x, float width) => Ring(x - 290, -245, width, 206, 14);
        // Each of these nodes stands on its question's page and is given to Gone when the answer
        // is right. It has to be the same node in both places, so it can't be made anew inside the
        // list; and each question needs one of its own.
        Node waits = Rabbit(620, Pose.Stand, 1.3f), cake = Rabbit(620, Pose.Count, 1.3f), sad = Rabbit(620, Pose.Listen, 1.3f), last = Rabbit(620, Pose.Ears, 1.3f);
        // The closing scene is passed before the questions, though it belongs to the end. The flag
        // given to AtTheDesk must fit the answer: false shows both names, for "Rabbit" and
        // "Longears", and true shows the line with "6" and "2468".
        return PagesWithQuestions.Of(new C6_L14_V2(),
        [
            (Woman + " friendly", "Hello! Why are you crying?", Hall("lost", 1.6f, 200, TheWoman(330, Pose.Ask, 1.1f, -230), HelpDesk(380, -430, 820), Rabbit(-430, Pose.Cry, 1.3f))),
            ("rabbit", "I can't see my mum, and I can't type.", Hall("fish", 1.9f, -200, Rabbit(-330, Pose.Shrug, 1.4f).Feels(Feeling.Cries), Pic("💻", 380, -60, 760).Floating())),
            (Woman + " happy", "Then somebody must type for you. Read Rabbit's card!", Hall("lost", 1.8f, 0, TheWoman(-560, Pose.Point, 1.25f).FacingRight(), Card().At(330, 60))),
        ],
            Hall("stairs", 1.5f, 0, new Confetti(), Hugging(-160), TheWoman(640, Pose.Clap, 1.05f)),
            new("What's her first name?", AtTheDesk(Hall("stairs", 1.6f, 200), Color.Blue, false, waits), [], "Rabbit", "Thank you. Capital R, like a real name!", "Look at the card. It begins with a big R.",
                [Right(-330, 500), Gone(waits), Rabbit(620, Pose.Wave, 1.3f).Feels(Feeling.Proud)]),
            new("How old is she? Type the number.", AtTheDesk(Hall("cakes", 1.5f, 200), "#F27BA5", true, cake), [], "6", "Six! That's a lot of candles.", "The number is after her name.",
                [Right(-350, 420), Gone(cake), Rabbit(620, Pose.Cheer, 1.2f), Pic("🎂", 620, -300, 300, new Springy())]),
            new("What's her phone number?", AtTheDesk(Hall("toys", 1.5f, 200), "#57B86A", true, sad), [], "2468", "Ring, ring! Her mum is answering.", "Four numbers: two, four …",
                [Right(220, 700), Gone(sad), Rabbit(640, Pose.Cheer, .64f), Panel("frame", 640, 190, 580, 420, Color.White), Photo(Hall("fruit", 1.8f, 200, Mum(0, Pose.Phone, 1.6f, -560)), 640, 190, 540, 380)]),
            new("And what's her surname? It's long, like her ears.", AtTheDesk(Hall("books", 1.5f, 200), "#F0A03C", false, last), [], "Longears", "Perfect. Here comes Mrs Longears!", "It begins with a big L.",
                [Right(260, 620), Gone(last), Mum(1200, Pose.Run, 1.25f).Moves(640, -430, .1f, .9f)]))
            .Speaks(Woman, with: "mum");
    }
}
