/*
 * Holds the lesson's own data, the tools its games share and the games V4 to V6. Noodle draws the
 * noodle, Unit makes a story page, Asking turns question pages into a filled card quiz, and Told
 * joins the pages to a second stage. V1 to V4 take that path, V2 with a drag game in place of the
 * quiz. The quiz must be the same object in Asking and in Told. V5, a row of guests with wishes,
 * and V6, a text with gaps, don't go through Told.
 */
using static Kestova.Camps.Drinks;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Panda orders one noodle. It runs through the whole town, and at its other end sits Bear.</summary>
public sealed partial class C6_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One long noodle", "🥢");

    /// <summary>
    /// One place for each game, V1 to V8 in order: the sixth is the living room where V6 has its
    /// sofa, the seventh the party of V7. Hosts runs in the same sequence, so a game that moves
    /// needs a change in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Restaurant, Place.Restaurant, Place.Kitchen, Place.Restaurant, Place.Restaurant, Place.LivingRoom, Place.Party, Place.Restaurant,
    ];

    public override string[] Hosts => ["panda", "mei", "mouse", "fox", "rabbit", "jun", "pip", "bear"];

    /// <summary>
    /// These words come back by their text: V6 has a gap for each, in this order, and V5 asks
    /// PictureOf for the last three. A word renamed here must be renamed there.
    /// </summary>
    public override Word[] Words =>
    [
        new("restaurant", "restaurant"),
        new("order", "✍️"),
        new("fried rice", FriedRice),
        new("dessert", Dessert),
        new("bill", Bill),
    ];

    /// <summary>
    /// V7 uses these word for word, the question as its first offer and the replies on its buttons.
    /// </summary>
    public override Phrase[] Phrases => [("Would you like some soup?", "🍲"), ("Yes, please.", "😋"), ("No, thank you.", "doing/panda/Refuse")];

    public override Phrase[] Tale => ["Panda orders one bowl of noodles.", "It is one single noodle, and it is as long as the street."];

    const string Waiter = "🤵🏻", Cook = "👨🏻‍🍳", Kitten = "🐱";
    /// <summary>
    /// Names of pictures, not the words in the questions: "soup" is the word, and Served leads from
    /// it to the picture. The picture for Dumplings is painted under this very text at module load,
    /// so painter and users must share the constant.
    /// </summary>
    const string Soup = "🍲", Noodles = "🍜", FriedRice = "fried-rice", Dumplings = "bamboo box of dumplings", Fish = "🐟", Dessert = "🍨", Bill = "🧾", Salad = "🥗";

    /// <summary>A noodle through these points, without corners.</summary>
    static Node Noodle(params IReadOnlyList<(float X, float Y)> way)
    {
        // Each stretch of the curve needs a neighbour on both sides. Beyond the ends there is
        // none, so At(-1) gives the first point again and At(way.Count) the last.
        Vector2 At(int i) => new(way[Math.Clamp(i, 0, way.Count - 1)].X, way[Math.Clamp(i, 0, way.Count - 1)].Y);
        // Twelve steps for each stretch, with t from 0 to 11/12. It stops short of 1 because the
        // next stretch begins there, and so the very last point has to be added by hand. Six
        // points make 5 * 12 + 1 = 61. One point gives just itself, and with none Range throws.
        List<Vector2> points = [.. Enumerable.Range(0, way.Count - 1).SelectMany(i => Enumerable.Range(0, 12).Select(part =>
        {
            var (t, a, b, c, d) = (part / 12f, At(i - 1), At(i), At(i + 1), At(i + 2));
            // A Catmull-Rom curve. At t = 0 only b is left, so the noodle goes through the given
            // points themselves. Its direction there is (c - a) / 2, the same in which the stretch
            // before arrives, and so there are no corners. Halfway it is (9b + 9c - a - d) / 16:
            // heights of -140, -140, -128 and -140, as in V8, give -133.25.
            return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        })), At(way.Count - 1)];
        // The same points are drawn twice, 42 thick and then 30 thick, which leaves a rim of 6 on
        // either side. Neither line takes touches, since a noodle may lie across a dish that has
        // to be tapped.
        return Group("noodle", 0, 0, 0, 0,
            new Line { Points = points, Thickness = 42, Color = "#E0A83C", Touchable = false },
            new Line { Points = points, Thickness = 30, Color = "#FFE08A", Touchable = false });
    }

    /// <summary>
    /// Text and clips keep step, so with two speakers the second clip has the second voice. The
    /// page is kept at showTrans[0], where Told fetches it for the scene.
    /// </summary>
    static ContentUnit Unit((string Who, string Line)[] lines, Node page) => new()
    {
        sentenceList = [.. lines.Select(l => l.Line)],
        clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
        showTrans = [Later(page)],
    };

    // Pages first, and then the second stage beside the script.
    static Node Told(UnitsThenMore part, ContentUnit[] units, QuizPart then, Node stage)
    {
        part.contentUnits = units;
        // "question" is a key as well as a name: V4 looks the stage up by it afterwards. The stage
        // is a Later piece, so that it doesn't stand in front of the story.
        var scene = Scene(part, Group("content", 0, 0, World.Width, World.Height, units.Select(u => u.showTrans[0])), Later("question", stage));
        scene.Add(then);
        return scene;
    }

    /// <summary>After the pages: each question has one of its own, with its answers on it.</summary>
    static Node Asking(CardsAfterUnits quiz, params IReadOnlyList<QuestionPage> pages)
    {
        // What is right on one page may only lie about on another.
        Node[] spots = [.. pages.SelectMany(page => page.Spots.Select(spot => (Spot: spot, IsAnswer: spot.Name == page.Answer))).OrderByDescending(s => s.IsAnswer).Select(s => s.Spot)];
        quiz._rightaudio = "fx:right";
        // Card i and node i must be the same spot, so both lists come from the sorted spots. Names
        // can repeat: in V1 soup is one answer and a wrong dish on three other pages. The sort
        // keeps the order of the pages, so V1's seven answers are cards 0 to 6, and the first card
        // called soup is the right one. Two questions with the same answer would spoil that.
        quiz.cards = [.. spots.Select(spot => new Card { _identifier = spot.Name })];
        quiz.cardTransList = spots;
        // Questions and pages are taken from one list in one order, so question i meets page i.
        quiz.problems = [.. pages.Select(page => Ask(page.Line, page.Answer))];
        return WithEachQuestion(pages.Select(page => page.Page)).Fill();
    }

    /// <summary>
    /// The body is 600 high with its middle 300 lower, so top is its upper edge. The checks are 140
    /// wide in steps of 280, and odd rows move by 140, so the gaps of one row lie below the checks
    /// of the other.
    /// </summary>
    static Node Cloth(float top) => AsOne(Flat("cloth", 0, top - 300, 1960, 600, "#FFF3D6", 0),
        AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(7, 280) select Flat("check", x + row % 2 * 140, top - 90 - row * 140, 140, 140, "#F2647A38", 0)),
        Flat("edge", 0, top, 1960, 34, "#F2647A", 0));

    public Node V4()
    {
        static Node[] Tower(float x) => [.. Enumerable.Range(0, 4).Select(i => Pic("plates", x + i % 2 * 18, -320 + i * 220, 330))];
        var jelly = Pic("red jelly", 0, -60, 620).Floating();
        // The two ends of the shake, 18 to either side of the jelly and at its own height of -60,
        // so that it moves sideways only. They are empty groups, and the last page lists them
        // beside the jelly.
        Node[] shakes = [Group("left", -18, -60, 0, 0), Group("right", 18, -60, 0, 0)];
        var wobbling = Named("a4", jelly.With(new AnimateVibrate { m_Position = shakes, m_PeriodTime = .3f, isAnimStop = true }));
        var quiz = new C6_L10_V4_CardQuiz();

        // Somebody needs one of three things.
        static QuestionPage Needs(string line, string thing, string others, int at, Place place, Node who, params IReadOnlyList<IPiece?> happens)
        {
            List<string> things = [.. others.Split(", ")];
            things.Insert(at, thing);
            return new(line, thing, View(place, Mood.Evening, 1.4f, at * 200 - 200, 60, [who, Table(280, -440, 1240, 190, "#FFF3D6"), .. things.Select((name, i) =>
            {
                // Things stand at -130, 280 and 690, and as in Hungry the pictures in a call
                // repeat these numbers: the chair has 280 and the jelly 690.
                var x = i * 410 - 130;
                // Words that are picture names already, such as "plates", fall through as they
                // stand, so unlike Served this doesn't throw for an unknown word. Dessert is jelly
                // here and not ice cream, because the question says that it wobbles.
                Sprite look = name switch { "bill" => Bill, "chair" => "🪑", "purse" => "👛", "coins" => "🪙", "dessert" => "red jelly", _ => name };
                return name == thing ? Spot(name, x, -70, 380, 400, Pic(look, x, -70, 390).Floating(), [new Instead { of = who }, .. happens]) : Spot(name, x, -70, 380, 400, Pic(look, x, -70, 390).Floating());
            })]));
        }

        // One sum runs through the pages: $42 on the bill, forty-two in Panda's line and the
        // waiter's, and 42 coins on the table. For coin i, i % 6 is the heap and i / 6 the layer,
        // so coin 41 is the seventh in the last heap, at -225 + 6 * 44 = 39. A new price must
        // change them all.
        var scene = Told(new C6_L10_V4(),
        [
            Unit([(Waiter, "Here is your bill, please.")], View(Place.Restaurant, Mood.Night, 1.6f, Friend(Waiter, -330, Pose.Point, 1.5f, -560, Bill).FacingRight(), Friend("panda", 500, Pose.Think, 1.3f, -440))),
            Unit([("panda", "Forty-two dollars! Pip, where is your purse?")],
                View(Place.Restaurant, Mood.Night, 1.8f, 200, Friend("panda", -300, Pose.Shrug, 1.5f, -480).FacingRight().Feels(Feeling.Surprised), Pic(Bill, 400, 30, 760).Floating(),
                    Scenic.Box(392, 60, 470, 250, 16, Color.White), Text("$42", 210, 392, 60, 470, 240, "#E5484D", weight: 800))),
            Unit([("pip", "At home. I'm so sorry!")], View(Place.Restaurant, Mood.Night, 1.7f, -200, Friend("pip", 0, Pose.Shrug, 1.9f, -480).Feels(Feeling.Worried))),
            Unit([("fox", "I'm not here!")], View(Place.Restaurant, Mood.Night, 1.5f, 100, Friend("fox", 0, Pose.Eyes, 1.2f, -560).Meant(), Cloth(-130), Friend("pip", 700, Pose.Point, 1.2f, -330))),
            Unit([("panda", "We can't pay. But we can help!"), (Waiter, "Good! The kitchen is full of plates.")],
                View(Place.Kitchen, Mood.Evening, 1.3f, 0, 60, [Friend("panda", -640, Pose.Promise, 1.2f, -430).FacingRight(), Friend(Waiter, -60, Pose.Laugh, 1.2f, -440), .. Tower(400), .. Tower(740)])),
            Unit([("pip", "This is the last plate!"), ("fox", "No, it isn't.")], View(Place.Kitchen, Mood.Evening, 1.4f, 200, Friend("pip", -400, Pose.Wash, 1.45f, -430), Friend("fox", 1250, Pose.Carry, 1.2f, -430, "plates").Walks(530, .6f))),
            Unit([("panda", "One noodle, two noodles, clean, clean, clean!")],
                View(Place.Kitchen, Mood.Evening, 1.6f, -200, Noodle((-1000, -400), (-700, -330), (-430, -420), (-130, -340), (160, -410)), Friend("panda", -60, Pose.Sweep, 1.5f, -440).Feels(Feeling.Sings),
                    Pic("🎵", 330, 300, 190), Pic("🎶", 560, 400, 190))),
            Unit([("jun", "More! More!")],
                View(Place.Kitchen, Mood.Evening, 1.4f,
                    [Friend("panda", -430, Pose.Bow, 1.35f, -430).FacingRight(), Pic(Noodles, 60, -290, 360), Friend("jun", 600, Pose.Throw, 1.35f, -430, "🪙"),
                        .. Enumerable.Range(0, 6).Select(i => Pic("🪙", 560, 120, 150).Moves(10 + i * 22, -200 + i % 2 * 30, .2f + i * .25f, .5f))])),
            Unit([(Waiter, "Forty, forty-one, forty-two! Your bill is paid.")],
                View(Place.Restaurant, Mood.Night, 1.5f, 100, [Friend(Waiter, 480, Pose.Count, 1.4f, -500), Cloth(-280),
                    // Seven in each heap.
                    .. Enumerable.Range(0, 42).Select(i => Oval(-800 + i % 6 * 180 + i / 6 * 7 % 3 * 5, -225 + i / 6 * 44, 164, 74, "#FFE07A", "#E59A2A"))])),
            Unit([(Waiter, "Would you like some dessert? It's free!")],
                View(Place.Restaurant, Mood.Night, 1.5f, -100,
                    [Friend("panda", -680, Pose.Hold, 1.25f, -430, "🥄").FacingRight().Feels(Feeling.Hungry), Friend("pip", 680, Pose.Hold, 1.35f, -430, "🥄").Feels(Feeling.Hungry),
                        Cloth(-310), .. shakes, wobbling])),
        ], quiz, AsOne(Asking(quiz,
            Needs("Panda is reading it, and his ears are going up.", "bill", "plates, dessert", 0, Place.Restaurant, Guest("panda", Pose.Stand), Guest("panda", Pose.Hold, holds: Bill).Feels(Feeling.Surprised), Pic("💸", -330, 330, 230).Comes(.3f)),
            Needs("It has four legs, but it can't walk. I'm hiding behind it!", "chair", "🐈, purse", 1, Place.Restaurant, Guest("fox", Pose.Kneel).Feels(Feeling.Shy), Friend("fox", 280, Pose.Kneel, 1, -430).Feels(Feeling.Shy), Pic("🪑", 280, -170, 500)),
            Needs("What has Pip left at home?", "purse", "coins, plates", 2, Place.Restaurant, Guest("pip", Pose.Think, 1.5f).Feels(Feeling.Worried),
                Guest("pip", Pose.Shrug, 1.5f), Pic("💭", 540, 250, 640), Pic("🛏️", 550, 275, 330), Pic("👛", 560, 330, 150)),
            Needs("They're dirty first, and then they shine.", "plates", "dessert, chair", 1, Place.Kitchen, Guest("pip", Pose.Think, 1.5f), Guest("pip", Pose.Cheer, 1.5f),
                Pic("plates", 280, -50, 440).Floating(), Pic("✨", 480, 30, 230).Comes(.2f), Pic("🫧", 90, 60, 190).Comes(.4f)),
            Needs("What do the customers throw for a good song?", "coins", "purse, plates", 0, Place.Kitchen, Guest("panda", Pose.Sing),
                [Guest("panda", Pose.Bow), .. Enumerable.Range(0, 6).Select(i => Pic("🪙", -130, 100, 160).Moves(-480 + i * 90, -400, i * .1f, .5f))]),
            Needs("It wobbles, and it's free!", "dessert", "chair, bill", 2, Place.Restaurant, Guest("fox"), Guest("fox", Pose.Hold, holds: "🥄").Feels(Feeling.Yummy),
                Pic("red jelly", 690, -30, 480).Floating().Wobbles(12, 0).Wobbles(12, .5f).Wobbles(12, 1),
                Friend("mouse", 690, Pose.Dance, .7f, 180).Meant().Wobbles(12, 0).Wobbles(12, .5f)))));
        // Possible only after Told, which names the stage. Because of the AsOne around Asking, the
        // lantern becomes a neighbour of the question pages and not one more page in their row.
        scene["question"].Add(Later("8", Pic("🏮", 880, 330, 150)));
        return scene;
    }

    /// <summary>
    /// Landscapes, guests and the pictures in Then keep step, six of each. Guests 0 to 2 come by
    /// day, 3 and 4 in the evening and 5 at night, so a guest put in between moves the borders i
    /// &lt; 3 and i &lt; 5. A guest's wish must be the name of one of the goods.
    /// </summary>
    public Node V5() => On(Place.Restaurant,
        GuestTable.Serving(new C6_L10_V5_CardDrag(),
            [
                WithEachQuestion(Enumerable.Range(0, 6).Select(i => Landscape(new(Place.Restaurant, i < 3 ? Mood.Day : i < 5 ? Mood.Evening : Mood.Night), 1.3f, i % 3 * 150 - 150, 60))),
                Table(GuestTable.TableX, Ground, 330, 250, "#FFF3D6"),
                Panel("hatch", GuestTable.GoodsX, GuestTable.GoodsY, 850, 670, "#FFF8E8"),
                .. new[] { 20f, -280 }.Select(y => Flat("board", GuestTable.GoodsX, GuestTable.GoodsY + y, 800, 30, "#D9A068", 14)),
                .. SideBySide(3, 255).Select(x => Pic("🏮", GuestTable.GoodsX + x, GuestTable.GoodsY + 340, 110)),
            ],
            [("soup", Soup), ("noodles", Noodles), ("fried rice", PictureOf("fried rice")), ("dumplings", Dumplings), ("dessert", PictureOf("dessert")), ("bill", PictureOf("bill"))],
            new("rabbit", "I'm cold. Can I have something hot in a bowl, with a spoon?", "soup", "Thank you! Now my nose is warm, too.",
                "That's not for a spoon!", "Hurry up! My nose is freezing!", Pose.Clap, 1.2f),
            new("panda", "You know me. Long ones, please!", "noodles", "Thanks! Where is the other end?", "Hmm, that's too short.",
                "Hurry up! I'm getting thin.", Pose.Think, 1.2f),
            new("jun", "I'd like rice from the pan, with peas.", "fried rice", "Thank you! One pea is jumping away.", "Where are my peas?",
                "Hurry up! My chopsticks are bored.", Pose.Point, 1.3f),
            new("zarir", "Six little white ones in a box. I can hide them!", "dumplings", "Thanks! Look … they're gone!",
                "I can't do tricks with that.", "Hurry up! My show is starting.", Pose.Cheer, 1.2f),
            new("mei", "I'm nearly full. Only something sweet, please.", "dessert", "Thank you! There's a little room for that.",
                "But that isn't sweet!", "Hurry up! It's melting!", Pose.Clap, 1.3f),
            new("dad", "Mmm, what a good dinner! How much is it?", "bill", "Thank you. Here is the money.", "No more food, please!",
                "Hurry up! The children are asleep on the table.", Size: 1.1f)))
        .Then(
            View(Place.Restaurant, 1.5f, 0, 60, Friend("rabbit", -300, Pose.Cheer, 1.15f, -430).Feels(Feeling.Content), Table(360, -430, 620, 230, "#FFF3D6"), Pic(Soup, 360, -20, 420).Floating(), Pic("♨️", 360, 290, 200).Comes(.3f)),
            View(Place.Restaurant, 1.4f, 200, 60, Friend("panda", -640, Pose.Eat, 1.3f, -430, "🥢").FacingRight(),
                Noodle((-560, 10), (-330, 230), (-100, -60), (200, 260), (460, 0), (600, 30)), Friend("bear", 680, Pose.Eat, 1.25f, -430, "🥢").Feels(Feeling.Surprised)),
            View(Place.Restaurant, 1.6f, -200, 60, Friend("jun", -430, Pose.Mouth, 1.4f, -430).FacingRight().Feels(Feeling.Surprised), Pic(FriedRice, 60, -130, 560).Floating(),
                Scenic.Oval(200, 100, 110, 110, "#6FD06A", "#3F9E4C").Moves(640, -330, .2f, .9f), Friend("mouse", 420, Pose.Run, 1, -430).FacingRight().Moves(560, -430, .3f, 1)),
            View(Place.Restaurant, Mood.Evening, 1.5f, 0, 60, Friend("zarir", -330, Pose.Shrug, 1.4f, -430).Round(.9f).Feels(Feeling.Shy), Pic("🎩", 400, -170, 560), Pic("✨", 400, 230, 260).Comes(.3f)),
            View(Place.Restaurant, Mood.Evening, 1.6f, 200, 60, Friend("mei", -300, Pose.Hold, 1.45f, -430, "🥄").Round(.9f).Feels(Feeling.Yummy), Pic(Dessert, 400, -90, 640).Floating()),
            View(Place.Restaurant, Mood.Night, 1.5f, -200, 60, Friend("dad", 0, Pose.Hold, 1.2f, -330, Bill), Cloth(-200), Pic("🪙", -330, -130, 200),
                Pic("🪙", -160, -130, 200), Friend("jun", 560, Pose.Sleep, .9f, -230).Meant(), Pic("💤", 640, 230, 230)));

    /// <summary>
    /// Among has one set of words for each sentence with brackets, in the same order, and the right
    /// word comes first in its set: "order" for the second, before restaurant and kitchen. A new
    /// sentence needs its set at the same place. The opening and the line about the cat have no gap
    /// and so no set.
    /// </summary>
    public Node V6() => FillTheGaps(new C6_L10_V6(),
            ("Mei and I are opening a restaurant behind the sofa.",
                Page(Place.LivingRoom, Friend("mei", -430, Pose.Hold, 1.25f, holds: Menu), Friend("jun", 480, Pose.Mouth, 1.25f), Pic(Menu, 60, -170, 430).Turned(70), Friend("🐈", 60, Pose.Walk, 1, -150))),
            "The cat has walked over the menu, and some words are gone!",
            ("Our [restaurant] has one chair and a lot of pillows.",
                Page(Place.LivingRoom,
                    Pic("🪑", -330, -150, 420),
                    Pic("pillow", 130, -250, 300),
                    Pic("pillow", 360, -240, 320),
                    Pic("pillow", 240, -80, 300),
                    Then(Friend("🐈", 230, Pose.Sleep, 1, -40).Meant()),
                    Friend("mei", 720, Pose.Point))),
            ("Can I take your [order], Teddy?", Page(Place.LivingRoom, Friend("jun", -350, Pose.Hold, 1.15f, holds: "📝"), Big("🧸", 330, -130, 480), Then(Thinks("🍯", 540, 260, 360)))),
            ("The [fried rice] has paper peas in it. Don't eat it!",
                Page(Place.LivingRoom, Friend("mei", -520, Pose.Point, 1.1f), Big(FriedRice, 200, -80, 600), Then(Friend("🐈", 700, Pose.Stand, 1).Feels(Feeling.Yucky)))),
            ("For [dessert] we have real biscuits.",
                Page(Place.LivingRoom,
                    Friend("jun", -480, Pose.Eat, 1.15f, holds: "🍪").Feels(Feeling.Yummy),
                    Until(AsOne(Big("🍪", 130, -160, 300), Big("🍪", 420, -180, 280), Big("🍪", 270, 50, 280)), Pic("crumbs", 130, -230, 300), Friend("🐈", 450, Pose.Eat, 1.1f, holds: "🍪")))),
            ("Here is the [bill]: one hug, please.", Page(Place.LivingRoom, Pic(Bill, 520, 0, 620), Pic("🫂", 520, 0, 230), Together("mei", Pose.Hug, "dad", -330, 1.1f), Then(Pic("❤️", 60, 330, 230), Pic("❤️", -700, 300, 190))))).GoOn()
        .Among(("restaurant", "dessert", "bill"), ("order", "restaurant", "kitchen"), ("fried rice", "soup", "salad"), ("dessert", "drinks", "soup"), ("bill", "soup", "fried rice"));
}
