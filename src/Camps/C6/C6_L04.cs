/*
 * Holds the data of a lesson about one and many, near and far, and builds its scenes V2, V3, V5
 * and V6 as trees of nodes. A scene with questions writes them as rows and turns the rows into the
 * problems, cards and pages of a quiz part. These find each other again by equal identifiers or by
 * equal positions in their lists, so rows and orders have to change together. V2 and V5 each lead
 * on to a second quiz, which Later holds back at first. Two small components at the end switch
 * nodes on and off while a quiz runs.
 */
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Grandma has forgotten her glasses and wants two peaches: no, not these. Those!</summary>
public sealed partial class C6_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("This, that, these, those", "👉");

    /// <summary>
    /// Runs in step with Hosts: entry n - 1 of both belongs to scene Vn. The sixth pair, Farm and
    /// bear, fits V6, and the seventh, Kitchen and fox, fits V7. A place put in without a host
    /// would shift all pairs after it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Market,
        Place.Garden,
        Place.Meadow,
        Place.Kitchen,
        Place.Classroom,
        Place.Farm,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["grandma", "mouse", "mei", "bear", "owl", "bear", "fox", "grandma"];

    /// <summary>
    /// V3 hands this list to PhotoWall together with five pairs of pictures in the same order, so a
    /// word that is added or moved here needs its photo added or moved there. The first four also
    /// stand in the order of four.
    /// </summary>
    public override Word[] Words =>
    [
        new("this", "mei/this", "This is a peach. I can smell it.", "I have one in my hand. Which picture is it?"),
        new("that", "mei/that", "That's a peach, too, but I can't reach it.", "One little peach, far, far away."),
        new("these", "mei/these", "These are heavy! I need a basket.", "My arms are full!"),
        new("those", "mei/those", "What are those? Those are peaches for tomorrow.", "Lots of them, but the tree is over there."),
        new("market", "market", "I love the market. There's fruit, and there are flowers!", "Where does Grandma buy her fruit?"),
    ];

    public override Phrase[] Phrases => ["What are those?", ("Those are mangoes.", "🥭")];

    public override Phrase[] Tale => ["Grandma buys peaches at the market.", "\"These?\" asks the man.", "\"No, those!\"", ("In the end she has them all.", "those")];

    const string Seller = "👨🏻‍🦱";

    static Node Sells(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground) =>
        Friend(Seller, x, pose, size, y).Dressed("#57C568", front: "apron");

    // The highest one lies alone.
    static IEnumerable<(float X, float Y)> Places6 => Enumerable.Range(0, 6).SelectMany(row => SideBySide(6 - row, 118).Select(x => (x, row * 98f)));

    /// <summary>
    /// Places6 gives 21 places, from the row of six at the bottom to the single one on top. They
    /// are 118 by 98 apart and the peaches 132 large, so they overlap without gaps. Falling starts
    /// from the same places, Ground + 50 and size; keep the two equal, or the hill jumps when it
    /// starts to fall. There the top one, i = 20, leaves after .13 seconds and the first, i = 0,
    /// after .73.
    /// </summary>
    static Node[] Hill(float x, float y = Ground + 50) => [.. Places6.Select(p => Pic("🍑", x + p.X, y + p.Y, 132))];

    // Like snow.
    static Node[] Falling(float x) => [.. Places6.Select((p, i) => Pic("🍑", x + p.X, Ground + 50 + p.Y, 132).Moves(
        i * 397 % 1800 - 880, Ground - 70 + i % 3 * 55,
        .1f + (21 - i) * .03f,
        .6f).Turns(i % 2 == 0 ? 160 : -160, .1f + (21 - i) * .03f, .6f))];

    /// <summary>
    /// Six peaches in rows of three, and a seventh appended last so that it lies in front on top.
    /// All distances are parts of size, so the heap keeps its shape at any size: with 120,
    /// neighbours are 96 apart and the top one sits 102 above y.
    /// </summary>
    static Node[] Heap(float x, float y, float size = 120) =>
        [.. InRows(6, 3, size * .8f, size * .6f, x, y).Append(new(x, y + size * .85f)).Select(at => Pic("🍑", at.X, at.Y, size))];

    // As they grow, and not in rows.
    static Node[] Growing(string tree, Sprite fruit, float x, float y, int count, float size, float width = 560) =>
    [
        Near(tree, x, y, width),
        .. Enumerable.Range(0, count).Select(i =>
        {
            // Like the seeds of a sunflower.
            var (far, (sin, cos)) = (MathF.Sqrt((float)i / count) * width * .3f, MathF.SinCos(i * 2.4f));
            // The root spreads the fruit evenly, where a plain i / count would crowd the middle;
            // 2.4 radians is close to the golden angle, so no rows form. Fruit 0 hangs in the
            // centre of the crown, width * .19 above y. With 13 peaches on a width of 700 the last
            // is about 202 out, before 1.1 and .8 flatten the circle. A count of 0 leaves the bare
            // tree.
            return Pic(fruit, x + far * cos * 1.1f, y + width * .19f + far * sin * .8f, size);
        }),
    ];

    // Until Mei comes, she sees the world through the wrong glasses.
    static Node Grandma(float x, Pose pose, float size = 1.05f, Sprite? holds = null) => Friend("grandma", x, pose, size, holds: holds).PutsOn("🕶️");

    /// <summary>
    /// The order carries meaning. Indexes 0 and 1 are for one thing, 2 and 3 for several; even ones
    /// are near, odd ones far. Seen draws its hints by these rules, and Beside, Mixed and the cards
    /// of V2 and V8 count on the same indexes.
    /// </summary>
    static readonly string[] four = ["this", "that", "these", "those"];

    // A green hill far away, whose top is at this height. Bushes grow at its foot.
    static Node FarHill(float x, float top, float width = 1000) => AsOne(
    [
        Group("hill", x, top - width * .15f, width, width * .3f, new Mask(), Oval(0, -width * .15f, width, width * .6f, "#7CCB5E")),
        .. SideBySide(6, width * .18f).Select((at, i) => Near("bush", x + at, top - width * .3f + 20 + i % 2 * 16, width * .24f)),
    ]);

    /// <summary>
    /// Two quizzes in a row. In the first, one of the four words answers each line; in the second,
    /// the answer is such a word and then a fruit. The second is built first, because the first
    /// needs it as its nextQuiz.
    /// </summary>
    public Node V2()
    {
        static Node Mouse(Pose does, float size = 1.9f, float x = -620, float y = -640, Sprite? holds = null) => Friend("mouse", x, does, size, y, holds);
        (Node Page, string Line, string Answer, string Wrong)[] near =
        [
            (View(Place.Garden, 1.8f, 200, 100, Until(Mouse(Pose.Hold, 2.3f, -180, -540, "🍓"), Mouse(Pose.Eat, 2.3f, -180, -540, "🍓").Feels(Feeling.Yummy))),
                "I'm holding one strawberry. What do I say?", "this", "There's only one, and it's near. It's in her hand!"),
            (View(Place.Garden, Mood.Evening, 1.5f, -200, 60,
                [
                    Until(Mouse(Pose.Cheer, 1.8f, -180, -430), Mouse(Pose.Eat, 1.8f, -180, -430, "🍇").Feels(Feeling.Yummy)),
                    Table(-180, -560, 1400, 300), Box(-180, -250, 1040, 70, 35, Color.White, "#DCE6F5"),
                    .. SideBySide(3, 330).Select(x => Pic("🍇", -180 + x, -130, 330)),
                ]),
                "A lot of grapes, right here on my plate.", "these", "There are a lot, and I can touch them."),
            (View(Place.Hills, 1.1f, 0, 20,
                    Pic("🌳", 420, 200, 380), FarHill(290, 60, 760),
                    Until(OnTheHill("🍎", 200, 112, 130), Pic("🍎", 200, 112, 130).Bobs(0, 90, .1f).Bobs(0, 60, .8f).Wobbles(20, 1.4f)), Mouse(Pose.Point).FacingRight()),
                "One apple, on the hill over there!", "that", "There's only one, but look how far away it is!"),
            (View(Place.Night, 1.2f, 0, 60,
                [.. InRows(9, 5, 200, 190, 130, 290).Select((at, i) => Until(Pic("⭐", at.X, at.Y, 110 + i % 3 * 20), Pic("🌟", at.X, at.Y, 170).Turns(180, 0, 1))), Mouse(Pose.PointUp, 1.7f)]),
                "Stars! I can't touch them.", "those", "There are a lot, and they're very far away."),
            (View(Place.Kitchen, 1.8f, 100, 100,
                    Table(80, -640, 900, 400), Until(Mouse(Pose.Point, 2, -560, -640).FacingRight(), Mouse(Pose.Eyes, 2, -560, -640).Feels(Feeling.Sour)),
                    Until(Pic("🍋", -90, -60, 320).Floating(), Pic("🍋", -90, -60, 320).Floating().Wobbles(20, .2f), Pic("💦", -270, 330, 260).Mirrored().Comes(.2f))),
                "Look! My finger is on one lemon.", "this", "One lemon, under my finger!"),
            (View(Place.River, 1, 0, 0,
                [.. new[] { 60f, 250, 440 }.Select(x => Until(Pic("🦆", x, -110, 150), Pic("🦆", x, -110, 150).Bobs(0, 25, x / 900).Wobbles(14, .7f + x / 900))), Mouse(Pose.Wave, 2)]),
                "Ducks! But they're across the river.", "those", "More than one, and far from here."),
        ];
        (Node Page, string Line, string Answer, string Reply)[] both =
        [
            (View(Place.Hills, Mood.Evening, 1.1f, 0, 20,
                    FarHill(260, 60, 780), Pic("🥭", 210, 165, 130), Pic("🥭", 300, 165, 130), Pic("🧺", 255, 100, 210),
                    Until(Friend("fox", -560, Pose.PointUp, 1.55f, -600), Friend("fox", -560, Pose.Run, 1.55f, -600).FacingRight().Moves(0, -330, 0, 1.2f).Grows(.5f, 0, 1.2f))),
                "What can Fox see over there?", "those,mangoes", "Those are mangoes. He's running to them!"),
            (View(Place.Garden, 2, 200, 100, Friend("fox", -180, Pose.Stand, 2.6f, -1010).Feels(Feeling.Sour), Until(Pic("🍋", -60, 70, 230), Pic("🍋", -60, 70, 230).Turns(360, 0, 1).Bobs(0, 60, 1.2f))),
                "What is on his nose?", "this,lemon", "This is a lemon. Fox is making a sour face."),
            (View(Place.Bedroom, 1.7f, -100, 60,
                [Friend("bear", -180, Pose.Laugh, 2, -700), Table(-180, -640, 1000, 250), .. SideBySide(3, 250).Select(x => Until(Pic("🥝", -180 + x, -260, 270), Pic("🥝", -180 + x, -260, 270).Bobs(0, 160, .2f + x / 800).Bobs(0, 90, .9f + x / 800)))]),
                "What does Bear have?", "these,kiwis", "These are kiwis, and they tickle."),
            (View(Place.Sea, Mood.Evening, 1, 0, 0,
                    Until(Loaded("rowing boat", "🍈", 230, -100, 1, 230), Loaded("rowing boat", "🍈", 230, -100, 1, 230).Moves(90, 0, 0, 3)), Friend("fox", -580, Pose.PointUp, 1.55f, -620)),
                "What is in the boat?", "that,melon", "That's a melon. It can't row!"),
        ];
        // An answer such as "those,mangoes" names two cards, split by the comma, and both halves
        // have to be in words below.
        var second = new C6_L04_V2_quiz { rightClip = "fx:right", problems = [.. both.Select(b => Ask(b.Line, b.Answer, b.Reply))] };
        // The four small words have to come first and the fruits after them: the width, the slot
        // and the slice from 4 on below all depend on this border.
        string[] words = [.. four, "lemon", "mangoes", "kiwis", "melon"];
        second.cards = [.. words.Select(word => new Card { _identifier = word })];
        // A fruit has the same slot and the same moves as the word four places before it, so
        // "this" and "lemon" lie on one spot for each question. HalfAtOnce in the scene gets all
        // eight cards to keep the two halves apart.
        second.cardTransList = [.. words.Select((word, i) => WordCard(word, i < 4 ? 350 : 340, 160, Beside(i % 4).X, Beside(i % 4).Y).With(Mixed(i % 4)))];
        // Waits gets the number i of the question to which its page belongs, so the pages have to
        // stay in the order of problems.
        second._parent = new Node("pages") { With = { both.Select((b, i) => Snapshots.Waits(i, b.Page)) } }.Fill();
        // Only the fruits tell the pictures. The page thus moves on when the whole answer is
        // found, and not after its first half, when "those" is right but "mangoes" is still to
        // come.
        foreach (var fruit in second.cardTransList[4..]) fruit["right"].Add(new TellsOn { pictures = second._parent });
        var then = Later(On(Place.Garden, Scene(second, [second._parent, Group("halves", 0, 0, 0, 0, new HalfAtOnce { Cards = second.cardTransList }), .. second.cardTransList])));

        // The third argument of Ask is the row's Wrong here, a hint at number and distance, while
        // the second quiz passes its Reply in the same position.
        var part = new C6_L04_V2 { isNext = true, nextQuiz = then, problems = [.. near.Select(n => Ask(n.Line, n.Answer, n.Wrong))] };
        part.cards = [.. four.Select(w => new Card { _identifier = w })];
        part.cardTransList = [.. four.Select(Seen)];
        // This group starts empty. The pages are kept apart in question_obj, in the order of the
        // questions, and TellsOn points at this group and not at a single page.
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height);
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = part.s_parent });
        part.question_obj = [.. near.Select(n => Later(n.Page))];
        // Three layers: the picture with its four words, the second quiz, and the store of pages.
        // Both of the latter go through Later, so at the start only the first one shows.
        return On(Place.Garden,
            Scene(part,
                Group("first", 0, 0, World.Width, World.Height, [part.s_parent, .. part.cardTransList]),
                then,
                Later(Group("pictures to come", 0, 0, World.Width, World.Height, part.question_obj))));

        // One or three, near or far: with the first two questions one still sees what each word means.
        Node Seen(string word, int i)
        {
            // The same i goes to Beside and Mixed. As the first order is 0123, a card is created
            // just where the first question wants it and doesn't jump at the start.
            var card = WordCard(word, 350, 160, Beside(i).X, Beside(i).Y).With(Mixed(i));
            // A function and not a variable, so that each of the two questions gets a picture node
            // of its own. Far means .42 of the size: "this" has a peach of 84 and "that" one of
            // about 35, "these" has 100 and "those" 42.
            Node Means() => Pic(i < 2 ? "🍑" : "pointing/three/🍑", -118, i % 2 == 0 ? 0 : 10, (i < 2 ? 84 : 100) * (i % 2 == 0 ? 1 : .42f));
            // The third, empty entry takes the hint away. No more entries follow for the other
            // questions, so the card then shows its word alone.
            card["face"].Add(WithEachQuestion(Means(), Means(), AsOne()));
            (card["face"]["text"].Position, card["face"]["text"].Get<Label>()!.FontSize) = (new(20, 0), 60);
            return card;
        }
    }

    // Each word is a picture of Mei, as large as the wall that it hangs on.
    public Node V3() => PhotoWall("mei", Place.Garden, Words,
        (View(Place.Garden, 1.4f, 0, 40, Friend("mei", -60, Pose.Hold, 1.6f, -470, "🍑").Feels(Feeling.Happy)),
            "Yum! And this is my second peach.", View(Place.Meadow, Mood.Evening, 1.4f, 0, 40,
                Friend("mei", -200, Pose.Eat, 1.5f, -460, "🍑").Feels(Feeling.Yummy), Friend("🐥", 480, Pose.Cheer, 1, -430))),
        (View(Place.Meadow, 1.4f, -300, 40,
            Near("oak", 380, 90, 600), Pic("🍑", 380, 215, 115), Friend("mei", -370, Pose.PointUp, 1.7f, -560).Does(Pose.Jump, 1)),
            "That's my peach, and that's a bird. Stop!", View(Place.Meadow, 1.4f, -300, 40,
                Friend("mei", -480, Pose.PointUp, 1.3f, -450).FacingRight().Feels(Feeling.Surprised), AsOne(Pic("🍑", 0, 0, 230), Friend("🐦", 0, Pose.Fly, .8f, 50)).Moves(360, 0, .3f, 1.4f))),
        (View(Place.Market, 1.4f, 300, 40,
            [Grandma(-640, Pose.Point, 1.05f).FacingRight(), Friend("mei", 0, Pose.Carry, 1.5f, -470).Feels(Feeling.Effort), .. Heap(0, -165, 135), Pic("🍑", 420, -350, 170).Moves(700, -350, .4f, 2).Turns(-300, .4f, 2)]),
            "Oh no! They're all rolling away!", View(Place.Hills, 1.4f, 300, 40,
                Friend("mei", -480, Pose.Head, 1.35f, -450).FacingRight().Feels(Feeling.Surprised),
                AsOne(Enumerable.Range(0, 8).Reverse().Select(i => Pic("🍑", -200, -100, 250 - i * 20).Moves(-150 + i * 115 + i % 3 * 40, -330 + i * 38 - i % 2 * 30, .2f + i * .08f, .8f).Turns(300, .2f, 1.2f))))),
        (View(Place.Hills, 1.3f, 0, 40,
            [.. Growing("oak", "🍑", 340, 100, 13, 92, 700), Friend("mei", -390, Pose.PointUp, 1.7f, -560)]),
            "Those are peaches. And those are monkeys!", View(Place.Hills, Mood.Evening, 1.3f, 0, 40,
                Near("oak", 340, 100, 760), Friend("🐒", 220, Pose.Hold, .62f, 60, "🍑").Floating().Meant(), Friend("🐒", 470, Pose.Hold, .62f, 60, "🍑").Floating().Meant(), Friend("mei", -480, Pose.PointUp, 1.6f, -560).FacingRight())),
        (View(Place.Market, 1.4f, 0, 40, Near("fruit stall", 330, -60, 900), Pic("💐", -130, -270, 300), Friend("mei", -560, Pose.Cheer, 1.2f, -430)),
            "Grandma is buying everything, and I'm her basket!", View(Place.Market, Mood.Evening, 1.5f, 0, 40,
                [Friend("mei", -60, Pose.Carry, 1.4f, -460).Feels(Feeling.Effort), .. Heap(-60, -175, 125), Pic("💐", 300, -60, 430), Grandma(-640, Pose.Point, 1.1f).FacingRight()])));

    /// <summary>
    /// First Owl presents four sounds, one page each; then a quiz asks with which sound a spoken
    /// word begins. The quiz has two more sounds, z and f, that Owl doesn't present.
    /// </summary>
    public Node V5()
    {
        (string Letters, string Line, Node Page)[] sounds =
        [
            ("th",
                "Put your tongue between your teeth: th! Th, th, three!",
                View(Place.Classroom, 1.6f, 100, 100,
                    Friend("owl", -680, Pose.Point, 1.25f, -460),
                    Friend("jun", 220, Pose.Stand, 2.2f, -900).Feels(Feeling.Salty),
                    Pic("3️⃣", 740, 260, 280).Comes(2))),
            ("sh",
                "Shh! The sheep is asleep in a shoe.",
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, Friend("owl", -640, Pose.Hush, 1.35f, -460), Friend("🐑", 170, Pose.Sleep, 1.25f, -50).Floating().Meant(), Pic("👟", 220, -190, 860).Floating(), Pic("💤", 640, 280, 230))),
            ("ch",
                "Choo-choo! The train is full of cheese.",
                View(Place.Hills, 1.5f, 0, 60,
                    AsOne(Waggon(70), Waggon(-370), Pic("🚂", 490, -170, 520).Mirrored()).Moves(150, 0, .4f, 4),
                    Friend("owl", -720, Pose.Wave, 1.2f, -460))),
            ("s",
                "Sss! The snake is singing in the sun.",
                View(Place.Desert, 1.6f, 0, 60, Friend("owl", -640, Pose.Dance, 1.3f, -440), Friend("🐍", 200, Pose.Cheer, 1.7f, -420), Pic("🌞", 700, 290, 330), Pic("🎵", -190, 90, 200))),
        ];
        (string Letters, string Word, Sprite Picture, string Reply)[] cards =
        [
            ("th", "Three.", "3️⃣", "Three! Three peaches for Grandma."),
            ("ch", "Cherries.", "🍒", "Cherries! Grandma thinks they're balloons."),
            ("sh", "Ship.", "🚢", "Ship! Grandma thinks it's her bath."),
            ("z", "Zebra.", "🦓", "Zebra! Grandma thinks it's her bike."),
            ("s", "Socks.", "🧦", "Socks! Grandma thinks they're a hat."),
            ("f", "Frog.", "🐸", "Frog! Is this a pear, Grandma?"),
        ];
        // Says which row of cards lies at each place: Socks, Three, Frog, Ship, Cherries, Zebra.
        // The questions keep the order of the rows, so the first answer, "th", lies second. The
        // pages given to SeenThen below are written by hand in this same order, s, th, f, sh, ch,
        // z, and have to be sorted anew when these numbers change.
        int[] order = [4, 0, 5, 2, 1, 3];
        var quiz = new C6_L04_V5_quiz();
        // Who reads along would find the letters in the word.
        quiz.problems = [.. cards.Select(c => new Question
        {
            _questionText = "Which sound comes first?",
            _questionAudio = Spoken(c.Word),
            _answer = c.Letters,
        })];
        // The letters are the identifier that _answer is compared with, so no two rows may begin
        // with the same sound.
        quiz.cards = [.. order.Select(i => cards[i]).Select(c => new Card
        {
            _identifier = c.Letters,
            _rightdescription = c.Reply,
            _rightaudio = Spoken(c.Reply),
        })];
        // Zip pairs the k-th card with the k-th place and stops at the shorter list, so a seventh
        // row would get no card unless InRows gives seven places, too. Places are 400 by 320 apart
        // and cards 340 by 290, which leaves gaps of 60 and 30.
        quiz.cardTransList = [.. order.Select(i => cards[i]).Zip(InRows(6, 3, 400, 320, 195, 90)).Select(c =>
        {
            var card = CardNode(c.First.Letters, 340, 290, c.Second.X, c.Second.Y);
            // The face has letters and no picture, since the picture would give the answer away.
            // It waits in "image", which Later holds back together with the yellow "back".
            card["face"].ShowFace(null, c.First.Letters);
            card.Add(Later("back", Panel("", 0, 0, 340, 290, "#FFF1A8")));
            card.Add(Later("image",
                Group("", 0, 0, 340, 290, new PopUp(), Pic(c.First.Picture, 30, 0, 220), Text(c.First.Letters, 74, -110, 90, 130, weight: 800))));
            return card;
        })];
        var part = new C6_L04_V5 { isQuiz = true };
        // One line for each page, in the order of sounds. The scene at the end gets the same pages
        // and one more, the quiz, for which there is no line here.
        Tell(part, [.. sounds.Select(s => s.Line)]);
        // Added after the page is complete, so that the letters lie over the picture and not
        // behind it.
        foreach (var (letters, _, page) in sounds) page.Add(Panel("letters", -250, 350, 300, 210,
            Color.Yellow,
            Text(letters, 130, 0, 0, 280, weight: 800)));
        // Two lists of pictures with different orders meet here. WithEachQuestion follows the
        // questions, and so the rows of cards; SeenThen follows cardTransList, and so order. The
        // page for "th" is therefore first in one and second in the other.
        var stage = Later(Large(
            Scene(quiz, [new Backdrop(Place.Market),
                // The seller holds up what he says.
                WithEachQuestion(cards.Select((c, i) => AsOne(Friend(Seller, -665, Pose.Cheer, .72f, -420).Dressed("#57C568"), Pic(c.Picture, -665, 215, 300).Floating()))),
                Later("1", Group("", 0, 0, World.Width, World.Height, quiz.cardTransList)),
                // Grandma still has her dark glasses on.
                SeenThen(quiz.cardTransList,
                [
                    Sounds("s", Place.Market, Grandma(-260, Pose.Cheer, 1.15f).At(-260, -480), Pic("🧦", -260, 290, 330).Mirrored().Comes(.1f), Sells(380, Pose.Laugh, 1.15f, -440)),
                    Sounds("th", Place.Market, Grandma(-560, Pose.Count, 1.3f).At(-560, -440), AsOne(SideBySide(3, 330).Select((x, i) => Pic("🍑", 270 + x, -190, 400).Comes(.1f + i * .25f)))),
                    Sounds("f", Place.Market, Grandma(-330, Pose.Mouth, 1.3f).At(-330, -440), Friend("🐾🐸", 330, Pose.Cheer, 1.6f, -430).Bobs(0, 80, .2f)),
                    Sounds("sh", Place.Sea, Grandma(20, Pose.Cheer, .85f).At(20, -40).Meant(), Pic("🚢", 100, -190, 860), Pic("rubber-duck", -560, -250, 300).Bobs(0, 40, .2f), Pic("🫧", 480, 200, 260)),
                    Sounds("ch", Place.Market, AsOne(Pic("🍒", -56, 205, 400).Turned(180), Grandma(0, Pose.PointUp, .9f).At(0, -420).Meant()).Moves(-100, 50, .2f, 2), Sells(520, Pose.Shout, 1.1f, -440).Feels(Feeling.Surprised)),
                    Sounds("z", Place.Street, Friend("grandma", 700, Pose.RideAHorse, 1.35f, -430, "🦓").PutsOn("🕶️").Moves(-60, -430, .1f, 1.3f), Pic("💨", 560, -260, 300).Comes(.5f)),
                ]),
            ]),
            130));
        // The stage has to come last, after the four pages that Tell has lines for.
        return Scene(part, [.. sounds.Select(s => s.Page), stage]);

        // The cheese comes first so that the box hides its lower edge: it reaches down to about
        // -225, and the box begins at -175. The waggons stand 440 apart with boxes 400 wide, and
        // the small piece at x + 215 bridges the gap to the next one on the right.
        static Node Waggon(float x) => AsOne(
        [
            .. new[] { (-110, -110), (110, -110), (0, 20) }.Select(at => Pic("🧀", x + at.Item1, at.Item2, 230)),
            Scenic.Box(x + 215, -330, 90, 24, 8, "#4A5470"), Scenic.Box(x, -260, 400, 170, 24, "#5FA8F0", "#3676C8"), Scenic.Box(x, -185, 424, 30, 12, "#FFD65C"),
            .. new[] { -120, 120 }.Select(at => AsOne(Oval(x + at, -355, 110, 110, "#3A4260"), Oval(x + at, -355, 56, 56, "#E9EEF8"))),
        ]);

        // The panel with the letters is added after all that the caller gives, so nothing in the
        // picture can cover it.
        static Node Sounds(string letters, Place place, params IEnumerable<IPiece?> with) =>
            View(place, 1.5f, 0, 40, [.. with, Panel("letters", 740, 360, 270, 200, Color.Yellow, Text(letters, 130, 0, 0, 260, weight: 800))]);
    }

    /// <summary>
    /// Each sentence has a gap, and the child chooses among three words for it. GappedSentences
    /// fills part, so the words can only be arranged after that call.
    /// </summary>
    public Node V6()
    {
        var part = new C6_L04_V6_quiz();
        // The numbers name each of the nine rows once, so a new row needs a number here as well. A
        // row holds the word's key, the word as it is written in the gap, the page, the line, and
        // the text before and after the gap. So it's "This" where the gap opens the sentence, but
        // "that" after "Look,".
        var scene = GappedSentences.Of(part, [2, 5, 0, 4, 1, 3, 6, 7, 8], false,
            ("this", "This",
                Page(Place.Farm, Until(Friend("bear", 0, Pose.Hold, 1.5f, -450, "🥚"), Friend("bear", 0, Pose.Hold, 1.5f, -450, "🐣").Feels(Feeling.Surprised))),
                "I have one egg in my hand.", "", "is my breakfast."),
            ("those", "Those",
                Page(Place.Hills,
                [
                    FarHill(210, 170, 1100),
                    Friend("bear", -640, Pose.PointUp, 1.1f),
                    .. new[] { -60f, 120, 300, 480 }.Select((x, i) => Until(Pic("🐑", x, 30 + i % 2 * 80, 190),
                        AsOne(Pic("☁️", 0, -20, 330), Pic("🐑", 0, 0, 230)).At(x, 30 + i % 2 * 80).Moves(-330 + i * 300, 300 + i % 2 * 90, i * .1f, 1.2f))),
                ]),
                "The sheep are far away, on a hill.", "", "sheep look like clouds."),
            ("that", "that",
                Page(Place.Meadow,
                    Friend("bear", -560, Pose.PointUp, 1.1f),
                    House("barn", 420, 700),
                    Until(Pic("🐔", 420, 400, 250), Pic("🐔", 420, 400, 250).Moves(120, 440, .2f, .6f).Moves(-60, -270, .8f, .7f), Pic("🪶", 200, 300, 160).Comes(.7f))),
                "One hen is sitting high up on the roof.", "Look,", "hen thinks it can fly."),
            ("these", "These",
                Page(Place.Farm,
                    Friend("bear", 0, Pose.Carry, 1.5f, -450),
                    AsOne(new[] { -160f, -80, 0, 80, 160 }.Select(x => Pic("🥕", x, -50, 220).Turned(45 + x * .1f))),
                    Until(AsOne(), Friend("rabbit", 1100, Pose.Run, 1.2f).Moves(520, Ground, 0, .9f).Does(Pose.Cheer, 1))),
                "My hands are full of carrots.", "", "carrots are for Rabbit."),
            ("market", "market",
                Page(Place.Hills,
                [
                    // Only then one sees where he sells it.
                    Then(Near("fruit stall", -560, -20, 640)),
                    Until(Loaded(), Loaded().Moves(-130, 0, 0, 1.2f)),
                ]),
                "I'm driving off with all my fruit.", "I sell it at the", "."),
            ("mangoes", "mangoes",
                Page(Place.Farm,
                    Until(Pic("🥭", -60, -170, 330), Pic("🥭", -60, -170, 330).Moves(90, -170, 0, 1).Turns(-300, 0, 1)),
                    Until(Pic("🥭", 220, -170, 330), Pic("🥭", 220, -170, 330).Moves(400, -170, 0, 1).Turns(-300, 0, 1)),
                    Friend("pip", -520, Pose.Refuse, 1.3f).Feels(Feeling.Sour)),
                "This fruit is big and sweet, but Pip says no.", "Pip doesn't like", "!"),
            // So there is something to choose to the end.
            ("school", "school", AsOne(), "", "", "."), ("carrots", "carrots", AsOne(), "", "", "."), ("pears", "pears", AsOne(), "", "", "."));
        // Three large words at a time.
        Node[] homes = [.. part.dragItemList.Select(word => word.Parent!)];
        // The home is scaled and the card grows with it as its child, whether it lies there or
        // comes back. The factor multiplies the scale that is already set, so it must be applied
        // once only.
        foreach (var home in homes) home.Scale *= 1.25f;
        // Read as row numbers of the table above, each entry of beside gives the two wrong words
        // for one of the six sentences. For "this" these are 2 and 3, "that" and "these"; with the
        // right word they fill the three places, which are 170 apart. A new sentence needs an
        // entry here, and none may name its own row.
        scene.Add(Group("few", 0, 0, 0, 0, new FewAtOnce { cards = part.dragItemList, homes = homes, places = [new(735, 215), new(735, 45), new(735, -125)], beside = ["2,3", "3,2", "0,3", "1,2", "6,7", "7,8"] }));
        return On(Place.Farm, scene);

        // The fruit comes before the basket so that it seems to lie inside. Each call makes new
        // nodes, so Until gets one load that stands and one that drives. Within V6 this name hides
        // the Loaded with arguments that V2 uses.
        static Node Loaded() => AsOne(Friend("bear", 130, Pose.Drive, 1, -290), Pic("🍐", 205, 65, 110), Pic("🍊", 295, 65, 110), Pic("🍎", 250, 90, 120), Pic("🧺", 250, 5, 230));
    }
}

/// <summary>From a certain question on, some words are away: those that the question doesn't need.</summary>
public sealed class Offered : Component
{
    /// <summary>
    /// Entry k holds the names of the words that are away in question first + k.
    /// </summary>
    public string[] words = [];
    /// <summary>
    /// The number of the question to which words[0] belongs. With first = 3 and two entries,
    /// questions 3 and 4 are covered; question 2 gives index -1 and question 5 index 2, and both
    /// find nothing.
    /// </summary>
    public int first;

    /// <summary>
    /// Looks at the question number in each frame, so the words follow a new question without being
    /// told. While an entry applies, it also overrides any other change to Active on these
    /// children.
    /// </summary>
    protected override void OnFrame()
    {
        // Without a quiz above, or without an entry for this question, the words are left as they
        // are. After the last entry they therefore keep the state of that question.
        if (Node.Above<TalkQuizPart>() is not { } part || words.ElementAtOrDefault(part.questionNum - first) is not { } away) return;
        // Sets Active both ways, so a word that was away comes back as soon as the next entry
        // doesn't name it. The match is by the child's node name, not by its text.
        foreach (var word in Node.Children) word.Active = !away.Names(word.Name);
    }
}

/// <summary>Shows for a moment only, so that the same card can be right again.</summary>
public sealed class Passing : Component
{
    /// <summary>
    /// Each showing starts its own wait of 1.5 seconds. In V8 this hides the mark of "this" after
    /// the first question, so that it can show again in the fifth and the ninth.
    /// </summary>
    protected override void OnShown() => After(1.5f, Node.Hide);
}
