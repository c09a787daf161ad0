/*
 * Builds three exercises with the cards below the picture, together with the small drawings that
 * they share. V4 has sentences to hear, where NearAndFar lays out fruit to choose from, and then
 * sentences to build from word cards. V7 takes two right words for each thing, its name and what
 * it is like, and V8 has a pointing word dragged onto the picture. Cloth, Log, Wall, Bales and
 * Pier are made to one measure, so that NearAndFar can take any of them as the ground for near
 * fruit. As in the tables of the methods, row order ties problems, pages and replies together.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever looks through Grandma's dark glasses takes everything for something else.
public sealed partial class C6_L04
{
    /// <summary>
    /// The one place where the dark glasses are put on, for Fox, Mouse and Grandma alike. The
    /// helpers in V7 and V8 go through it with their own sizes, so a change here shows in all of
    /// them.
    /// </summary>
    static Node InGlasses(string who, float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend(who, x, pose, size, y, holds).PutsOn("🕶️");

    // Mouse listens, near to some fruit and far from other fruit. With the right answer she may do something herself.
    static Node NearAndFar(Backdrop place, Node[] behind, Node beneath, string right, (string Word, float X, float Y, float Width, float Height, Node Waits)[] answers, Node[] then, Node? mouse = null)
    {
        // Kept in a variable because the Instead below must refer to the same node that is put
        // into the view.
        var listens = Friend("mouse", -750, Pose.Listen, 1.4f, -430);
        // A mouse that acts is added at the end of what follows the right answer, in place of the
        // listening one. This makes a new array and leaves the caller's as it was. Without a mouse
        // the listening one stays.
        if (mouse is not null) then = [.. then, mouse.With(new Instead { of = listens })];
        // False sorts before true, so the right spot comes last and what happens there isn't
        // covered by the other spots. It gets then, while a wrong spot gets a copy of its own
        // fruit and looks unchanged; a copy, because the fruit itself is already handed over as
        // Waits. If right matches no word, then is dropped without a sound.
        return View(place, 1.4f, 0, 215,
        [
            .. behind, beneath, listens,
            .. answers.OrderBy(a => a.Word == right).Select(a => Spot(a.Word, a.X, a.Y, a.Width, a.Height, a.Waits, a.Word == right ? then : [a.Waits.Copy()])),
        ]);
    }

    // Three of them look out of a basket.
    static Node Basket(Sprite fruit, float x, float y, float size = 380) => AsOne(
        Pic(fruit, x - size * .22f, y + size * .36f, size * .46f).Floating(), Pic(fruit, x + size * .22f, y + size * .36f, size * .46f).Floating(), Pic(fruit, x, y + size * .44f, size * .5f).Floating(), Pic("🧺", x, y, size).Floating());

    // Fruit that is loaded looks over the side.
    static Node Loaded(string boat, Sprite fruit, float x, float y, int count, float size = 170) =>
        AsOne([.. SideBySide(count, size * .72f).Select(at => Pic(fruit, x + at, y + 60 + size * .28f, size).Floating()), Near(boat, x, y, 520), Near("swell", x, y - 75, 580)]);

    /// <summary>
    /// Fruit hangs in rows of three around a point 115 above the tree's middle, with steps that
    /// grow with its size: 136.5 across and 130 down for size 130. V4 counts on the 115: its palm
    /// stands at y 170, and the coconut that falls starts at 285. Change both together.
    /// </summary>
    static Node OnATree(string tree, Sprite fruit, float x, float y, int count, float size = 130) =>
        AsOne([Near(tree, x, y, 560), .. InRows(count, 3, size * 1.05f, size, x, y + 115).Select(at => Pic(fruit, at.X, at.Y, size).Floating())]);

    /// <summary>
    /// Six stripes at steps of 260 share out the whole width of 1560, so number and step must
    /// change with the width.
    /// </summary>
    static Node Cloth(Color colour) => AsOne([Box(60, -430, 1560, 260, 30, colour, colour.Darker(.1f)), .. SideBySide(6, 260).Select(x => Box(60 + x, -430, 90, 260, 0, "#FFFFFFB0"))]);

    /// <summary>
    /// Both ovals have their middle at x 790, near the right end of the body at 840, and so make a
    /// sawn end with a ring in it. The smaller one comes later so that it isn't hidden.
    /// </summary>
    static Node Log() => AsOne(Box(60, -430, 1560, 240, 110, "#B9794A", "#8F5730"), Oval(790, -430, 130, 236, "#F0CFA0", "#D9A96E"), Oval(790, -430, 64, 120, "#D9A96E"));

    /// <summary>
    /// Stones 214 wide at steps of 222 leave joints of 8. From the first to the last they take up
    /// 1546, about as much as the other grounds.
    /// </summary>
    static Node Wall() => AsOne(SideBySide(7, 222).Select(x => Box(60 + x, -430, 214, 260, 24, "#D8DEE8", "#A9B4C6")));

    /// <summary>
    /// The oranges come before the lorry, so its side hides their lower part. All is one node, so
    /// that in V4 the load drives off with it.
    /// </summary>
    static Node Lorry(float x) => AsOne([.. SideBySide(3, 115).Select(at => Pic("🍊", x + 130 + at, 175, 170).Floating()), Pic("🛻", x, 90, 560)]);

    /// <summary>
    /// Three bales of 510 at steps of 520 take up 1550, with gaps of 10 that let each be seen by
    /// itself.
    /// </summary>
    static Node Bales() => AsOne(SideBySide(3, 520).Select(x => Box(60 + x, -430, 510, 260, 44, "#F7DA7E", "#D9AC45")));

    /// <summary>
    /// Eight planks of 188 at steps of 196 take up exactly 1560: seven steps make 1372, and the
    /// last plank adds 188.
    /// </summary>
    static Node Pier() => AsOne(SideBySide(8, 196).Select(x => Box(60 + x, -430, 188, 260, 10, "#C79A6B", "#A57848")));

    /// <summary>
    /// Eight sentences are to be heard, then four to be built. In heard, the answer stands twice,
    /// once for the problem and once as right for NearAndFar, and the two must agree. What follows
    /// a right answer has to draw again whatever should stay: the oak with its six mangoes is there
    /// once more for the climber, while the basket of lemons is left out and lemonade comes
    /// instead.
    /// </summary>
    public Node V4()
    {
        (string Line, string Answer, string Reply, Node Page)[] heard =
        [
            ("This is a banana.", "this", "Yes, and it's as yellow as Pip.",
                NearAndFar(new(Place.Hills), [FarHill(420, 190, 800)], Cloth("#FF8FA3"), "this",
                    [("this", -260, -150, 430, 340, Pic("🍌", -260, -150, 380)), ("these", 330, -150, 460, 420, Basket("🍌", 330, -150)), ("that", 420, 190, 300, 280, Pic("🍌", 420, 190, 240))],
                    [Friend("pip", -180, Pose.Hold, 1.25f, -300, "🍌").Feels(Feeling.Yummy)])),
            ("Those are mangoes.", "those", "Yes! We need a ladder.",
                NearAndFar(new(Place.Garden), [], Table(-60, -590, 1240, 260), "those",
                    [("this", -330, -170, 330, 320, Pic("🥭", -330, -170, 300)), ("these", 190, -150, 460, 420, Basket("🥭", 190, -150)), ("those", 690, 190, 480, 560, OnATree("oak", "🥭", 690, 190, 6))],
                    [OnATree("oak", "🥭", 690, 190, 6), Friend("jun", 690, Pose.Climb, .9f, -90)])),
            ("That's a melon.", "that", "Right. Bye-bye, melon!",
                NearAndFar(new(Place.Sea, Mood.Evening), [], Pier(), "that",
                    [("that", -260, 110, 540, 330, Loaded("rowing boat", "🍈", -260, 50, 1, 230)), ("those", 560, 110, 540, 330, Loaded("rowing boat", "🍈", 560, 50, 3)), ("this", 120, -160, 360, 340, Pic("🍈", 120, -160, 340))],
                    [Loaded("rowing boat", "🍈", -260, 50, 1, 230).Moves(-1100, -20, .2f, 3)], Friend("mouse", -750, Pose.Wave, 1.4f, -430))),
            ("These are lemons.", "these", "Yes. Let's make lemonade!",
                NearAndFar(new(Place.Beach), [], Cloth("#5FB4F5"), "these",
                    [("this", -330, -170, 330, 320, Pic("🍋", -330, -170, 300)), ("these", 170, -150, 460, 420, Basket("🍋", 170, -150)), ("those", 660, 160, 560, 300, Loaded("rowing boat", "🍋", 660, 100, 3))],
                    [Pic("lemonade", 160, -110, 400).Comes(.1f), Pic("lemonade", 460, -110, 400).Comes(.4f)], Friend("mouse", -750, Pose.Drink, 1.4f, -430, "lemonade"))),
            ("Can you see those oranges?", "those", "Good ears! They're driving away.",
                NearAndFar(new(Place.Street), [], Wall(), "those",
                    [("those", 540, 130, 640, 320, Lorry(540)), ("that", -330, 170, 270, 320, OnATree("oak", "🍊", -330, 170, 1, 170)), ("these", 60, -150, 460, 400, Basket("🍊", 60, -150, 360))],
                    [Lorry(540).Moves(900, 0, .2f, 2.4f)])),
            ("I like this pineapple.", "this", "Right! It's a lovely hat.",
                NearAndFar(new(Place.Farm), [FarHill(430, 190, 800)], Bales(), "this",
                    [("this", -200, -110, 380, 400, Pic("🍍", -200, -110, 390)), ("these", 360, -150, 460, 420, Basket("🍍", 360, -150)), ("that", 430, 205, 280, 280, Pic("🍍", 430, 205, 260))],
                    [], AsOne(Friend("mouse", -700, Pose.Cheer, 1.25f, -430).Feels(Feeling.Proud), Pic("🍍", -700, 215, 280).Floating()))),
            ("Please wash these apples.", "these", "Yes. Splash, splash!",
                NearAndFar(new(Place.Garden, Mood.Snow), [], Table(60, -590, 1400, 260), "these",
                    [("this", -330, -170, 330, 320, Pic("🍎", -330, -170, 300)), ("these", 130, -150, 460, 420, Basket("🍎", 130, -150)), ("those", 690, 190, 480, 560, OnATree("oak snow", "🍎", 690, 190, 5))],
                    [Pic("🍎", 50, 20, 130).Floating(), Pic("🍎", 150, 30, 130).Floating(), Friend("panda", 360, Pose.Wash, 1.15f, -300).Feels(Feeling.Happy), Pic("💦", -40, 170, 190).Floating().Comes(.2f), Pic("💦", 170, 220, 190).Floating().Comes(.5f)])),
            ("Who can catch that coconut?", "that", "Right! Mouse can. Ouch!",
                NearAndFar(new(Place.Beach, Mood.Evening), [], Log(), "that",
                    [("that", 420, 170, 480, 560, OnATree("palm", "🥥", 420, 170, 1, 200)), ("this", -330, -170, 330, 320, Pic("🥥", -330, -170, 310)), ("these", 130, -150, 460, 420, Basket("🥥", 130, -150))],
                    [Near("palm", 420, 170, 560), Pic("🥥", 420, 285, 200).Floating().Moves(-720, 215, 0, .9f)], Friend("mouse", -750, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised))),
        ];
        (string Answer, string Reply, Node Page)[] built =
        [
            ("this,is a,pear", "This is a pear. Crunch!",
                Page(Place.Garden, Until(Friend("bear", 0, Pose.Hold, 1.3f, -420, "🍐"), Friend("bear", 0, Pose.Eat, 1.3f, -420, "🍐").Feels(Feeling.Yummy)), Friend("mouse", -520, Pose.Cheer, 1.2f))),
            ("those,are,peaches", "Those are peaches, and a bird eats them.",
                Page(Place.Meadow, [Friend("mouse", -560, Pose.PointUp, 1.4f), Near("oak", 360, 60, 1000), .. InRows(8, 4, 170, 160, 360, 230).Select(at => Pic("🍑", at.X, at.Y, 150).Floating()),
                    Then(Pic("🐦", 1100, 300, 260).Floating().Moves(330, 250, 0, 1))])),
            ("that,is a,peach", "That is a peach, or is it the sun?",
                Page(new Backdrop(Place.Hills, Mood.Evening), FarHill(400, 40, 1200), Until(Pic("🍑", 400, 170, 280).Floating(), Pic("🍑", 400, 170, 280).Floating().Moves(400, 330, 0, 1.2f), Pic("✨", 620, 400, 170).Floating().Comes(1)),
                    Friend("mouse", -560, Pose.PointUp, 1.4f))),
            ("these,are,pears", "These are pears. One for everybody!",
                Page(Place.Garden, [Friend("bear", 0, Pose.Carry, 1.3f, -420), .. SideBySide(3, 170).Select(x => Pic("🍐", x, -60, 210).Floating()), Then(Friend("mouse", -480, Pose.Eat, 1.2f, holds: "🍐"), Friend("pip", 480, Pose.Eat, 1.1f, holds: "🍐"))])),
        ];
        var part = new C6_L04_V4();
        // Used just for the sentences to be built, whose pages need room below for the words.
        var below = new SentenceBook(-165);
        // Heard questions come first and built ones after them. The code below counts on this
        // order when it skips heard.Length problems and when it tells Offered where to begin.
        var scene = AskOnPages(part, Place.Kitchen, "bear",
        [
            .. heard.Select(h => new QuestionPage(h.Line, h.Answer, h.Page, h.Reply)),
            .. built.Select(b => new QuestionPage("", b.Answer, below.Picture(b.Page), b.Reply)),
        ]);
        // Skipping the eight heard problems pairs problem 8 with the first sentence to build.
        // Those have no line to read or hear, so text and sound become empty lists. This needs the
        // problems to be there, so it comes after AskOnPages.
        foreach (var (problem, (answer, reply, _)) in part.problems.Skip(heard.Length).Zip(built)) (problem._questionText, problem._questionAudio) = ([], []);
        // As a sentence goes, from left to right. Of the fruits only those lie there that are to be seen.
        (float X, string[] Words)[] columns = [(-675, ["this", "these"]), (-225, ["that", "those"]), (225, ["is a", "are"]), (675, ["peach", "peaches"]), (675, ["pear", "pears"])];
        // The marks on the fruit cards refer to this panel, so it is looked up before they are
        // made.
        var pictures = scene["QuizPanel"];
        // Peach and pear have columns at the same x, 675, so one pair has to give way. Offered
        // gets the pair that a sentence doesn't need: for "this,is a,pear" that is
        // "peach,peaches". Contains("pear") holds for "pears" too. Its list begins with the first
        // built sentence, hence first, which is 8.
        scene.Add(Later("ButtonPanel1", Group("", 0, 0, World.Width, World.Height,
        [
            new Offered { words = [.. built.Select(b => b.Answer.Contains("pear") ? "peach,peaches" : "pear,pears")], first = heard.Length },
            .. columns.SelectMany(column => column.Words.Select((word, row) =>
            {
                // Row 0 lies at y -216 and row 1 at -326, which leaves 8 between cards 102 high;
                // columns 450 apart leave 14 between cards 436 wide. The node is named after its
                // word, which is spelt as in the answers, "is a" with its space included.
                var card = Named(word, WordCard(word, 436, 102, column.X, -216 - row * 110).Calls(part.OnButtonClick));
                // A fruit ends its sentence.
                if (column.X == 675) card["right"].Add(new TellsOn { pictures = pictures });
                return card;
            })),
        ])));
        // The closing picture waits under its own name, apart from the panels for questions and
        // cards. The mouse has taken off the glasses here and holds them.
        scene.Add(Later("EndFrame", View(new(Place.Kitchen), 1.4f, 0, 40,
            Friend("mouse", -420, Pose.Hold, 1.5f, -440, "🕶️").Feels(Feeling.Shy), Friend("grandma", 60, Pose.Cheer, 1.3f, -440), Friend("bear", 600, Pose.Eat, 1.1f, -430, "🍐"))));
        // Five short talks come before the first question, each a speaker with a line and the view
        // that goes with it. They run from wrong guesses through the glasses to the mouse's
        // request to listen, which is what the heard part asks for. The result of LooksFirst is
        // what the method returns.
        return scene.LooksFirst(
            ([("mouse", "Grandma's glasses! I can see fruit. Is this an orange?")], View(new(Place.Kitchen), 1.5f, 0, 60,
                Friend("bear", 200, Pose.Stand, 1.75f, -640).Feels(Feeling.Surprised), Pic("📦", -330, -340, 460), InGlasses("mouse", -300, Pose.Point, 1.5f, -170))),
            ([("bear", "No! This is my nose!")], View(new(Place.Kitchen), 1.3f, 200, 40,
                Friend("bear", 330, Pose.Sneeze, 1.4f), Pic("📦", -220, -330, 420), InGlasses("mouse", -200, Pose.Fall, 1.3f, -140).Moves(-640, -400, .3f, .6f))),
            ([("mouse", "And what are those? Kiwis!")], View(new(Place.Room), 1.3f, -200, 40,
                InGlasses("mouse", -520, Pose.Point, 1.5f), Pic("slippers", 420, -250, 460), Friend("bear", 20, Pose.Laugh, .9f, -300))),
            ([("bear", "Those are Grandpa's slippers!")], View(new(Place.Room), 1.5f, 200, 40,
                Friend("grandpa", 120, Pose.Shrug, 1.3f, -440).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), InGlasses("mouse", 640, Pose.Shrug, 1.2f, -300).Feels(Feeling.Surprised), Pic("slippers", 600, -330, 340), Friend("bear", -480, Pose.Laugh, 1.2f))),
            ([("mouse", "Oh! Now you, please. Use your ears!")], View(new(Place.Kitchen), 1.7f, 0, 60,
                Friend("mouse", -120, Pose.Ears, 2, -480), Pic("🕶️", 460, -290, 330))));
    }

    // Fox tries everything that he sees through the glasses.
    public Node V7()
    {
        // His height is fixed at -430, so a row can change x, pose, what he holds and size. Size
        // comes last and is given by name where he holds nothing.
        static Node Fox(float x, Pose pose, Sprite? holds = null, float size = 1.3f) => InGlasses("fox", x, pose, size, -430, holds);
        (Node Page, string Line, string Word, string Reply, string Other, string OtherReply)[] asked =
        [
            (Page(Place.Kitchen,
                [Until(Fox(0, Pose.Carry), Fox(0, Pose.Mouth).Feels(Feeling.Yummy), Pic("❤️", 360, 230, 220).Floating().Comes(.4f)),
                    .. SideBySide(3, 190).Select(x => Until(Pic("🍓", x, -90, 240).Floating(), Pic("🍓", x, -90, 240).Floating().Moves(0, 60, .1f + (x + 190) / 700, .3f).Grows(.1f, .1f + (x + 190) / 700, .4f)))]),
                "These are … what? Two words are right!", "strawberries", "These are strawberries. Yummy!", "red", "Yes, these are red, like Bear's shirt."),
            (Page(Place.Hills,
                FarHill(400, 60, 1200),
                Until(AsOne(Fox(-520, Pose.PointUp), Pic("🍋", 400, 180, 260).Floating()),
                    Fox(-520, Pose.Head).Feels(Feeling.Sour), Pic("🍋", 400, 180, 260).Floating().Moves(-420, 260, 0, .8f).Turns(500, 0, .8f).Moves(-60, -330, .8f, .6f))),
                "That is … what?", "lemon", "That's a lemon. Fox knows it well.", "sour", "Yes, that's sour. Ask Fox's face!"),
            (Page(Place.Mountains,
                [Friend("🐔", 430, Pose.Stand, .6f, 60), FarHill(430, 70, 1200), Until(Fox(-520, Pose.PointUp), Fox(-520, Pose.Sneeze)),
                    .. InRows(6, 3, 200, 170, 420, 260).Select((at, i) => Until(Pic("white feather", at.X, at.Y, 200).Floating(), Pic("white feather", at.X, at.Y, 200).Floating().Moves(at.X - 800, at.Y - 60 * i, .1f * i, 1.3f).Turns(200, 0, 1.6f)))]),
                "Those are … what?", "feathers", "Those are feathers. The hen wants them back!", "white", "Yes, those are white, like snow."),
            (Page(Place.Kitchen,
                [Until(Fox(-430, Pose.Hold, "🥄"), Fox(-430, Pose.Mouth).Feels(Feeling.Scared), Pic("💫", -430, 330, 260).Floating()), Table(280, Ground - 40, 900, 240), Near("open pot", 280, 10, 620), .. SideBySide(3, 170).Select(x => Pic("🪨", 280 + x, 160, 250).Floating()), Near("open pot front", 280, 10, 620)]),
                "These aren't potatoes. They are … what?", "stones", "Right, they are stones. Poor soup!", "hard", "Right, they are hard. Careful, teeth!"),
            (Page(Place.LivingRoom,
                Fox(-330, Pose.Point, size: 1.45f).FacingRight(), Table(330, Ground - 40, 620, 260, "#FFB3C7"), Until(Pic("🐁", 300, 50, 360).Floating(), Pic("🐁", 300, 50, 360).Floating().Bobs(0, 90, .1f).Bobs(0, 90, .7f), Pic("🎵", 560, 260, 230).Floating().Comes(.2f), Pic("🎶", 40, 330, 210).Floating().Comes(.5f))),
                "This is … what?", "mouse", "This is a mouse. She isn't for sale.", "tiny", "Yes, this is tiny, but it can sing."),
        ];
        // Ask names just the thing itself as the answer. The reply to the other right word
        // therefore travels in wrongText, although it begins with "Yes" or "Right". All five lists
        // follow the rows of asked.
        var part = new C6_L04_V7
        {
            rightText = [.. asked.Select(a => a.Reply)],
            rightText_audio = Spoken(asked.Select(a => a.Reply)),
            wrongText = [.. asked.Select(a => a.OtherReply)],
            wrongText_audio = Spoken(asked.Select(a => a.OtherReply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Word))],
        };
        // What a thing is like is as right as its name.
        Card[] cards =
        [
            .. asked.Select(a => new Card { _identifier = a.Word }),
            .. asked.Select(a => new Card { _identifier = a.Other, _description = a.Word }),
        ];
        // Numbers 0 to 4 are the names and 5 to 9 what the things are like, in row order. The
        // first four places get strawberries, sour, stones and tiny, so no name lies in the same
        // four as its own partner. Each number must stand here exactly once: a new row in asked
        // needs two more, or its cards are left out.
        int[] order = [0, 6, 3, 9, 2, 5, 1, 8, 4, 7];
        var book = new SentenceBook(-200);
        // Each page goes through the same book before it is tied to its question, so all of them
        // leave the same room for the cards.
        var pictures = WithEachQuestion(asked.Select(a => book.Picture(a.Page)));
        // Must be set before the nodes, which are made from part.cards and so get the mixed order
        // as well.
        part.cards = [.. order.Select(i => cards[i])];
        // Four places at x -693, -231, 231 and 693, with 18 between cards 444 wide. The fifth card
        // lies where the first does, so FewAtOnce gets the list below.
        part.cardTransList = [.. part.cards.Select((card, i) => WordCard(card._identifier, 444, 144, (i % 4 - 1.5f) * 462, -300))];
        // Both the name and its partner can end a question, so no card is left without this.
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = pictures });
        return On(Place.Kitchen, Scene(part, [pictures, FewAtOnce.Of(part.cardTransList), .. part.cardTransList]));
    }

    // What Grandma names isn't what the child sees.
    public Node V8()
    {
        static Node Wearing(float x, Pose pose, float size = 1.2f, float y = -430) => InGlasses("grandma", x, pose, size, y);
        // Goes through Wearing, so she keeps the glasses on when she is startled.
        static Node Surprised(float x, float size = 1.2f, float y = -430) => Wearing(x, Pose.Cheer, size, y).Feels(Feeling.Surprised);
        (string Word, string Line, Node Page)[] asked =
        [
            ("this", "One warm hat, here on my head!", Page(Place.Room,
                Until(AsOne(Wearing(0, Pose.Stand, 1.05f), Friend("black cat", 0, Pose.Sit, .6f, 90)),
                    Surprised(0, 1.05f), Friend("black cat", 0, Pose.Cheer, .6f, 90).Does(Pose.Jump, 1.9f).Moves(500, -400, 1.9f, .8f)))),
            ("that", "One big cheese, far up in the sky!", Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🌕", 300, -10, 480).Floating(), Wearing(-560, Pose.PointUp), Then(Friend("mouse", 300, Pose.Eat, .7f, 200, "🧀").Feels(Feeling.Yummy).Meant()))),
            ("these", "Two soft slippers, here on my feet!", Page(Place.Bedroom,
                Until(Wearing(0, Pose.Point, 1.25f, -380), Surprised(0, 1.25f, -380)),
                Until(AsOne(Friend("🐇", -100, Pose.Sleep, .7f, -430), Friend("🐇", 160, Pose.Sleep, .7f, -430)),
                    Friend("🐇", -130, Pose.Cheer, .8f, -430).Does(Pose.Jump, 1.9f).Moves(-700, -420, 1.9f, 1), Friend("🐇", 190, Pose.Cheer, .8f, -430).Does(Pose.Jump, 1.9f).Moves(700, -420, 1.9f, 1)))),
            ("those", "Lots of snowballs, over there on the hill!", Page(Place.Hills,
                [FarHill(380, 60, 1300), Wearing(-580, Pose.PointUp),
                    .. new[] { 60f, 290, 520, 740 }.Select((x, i) => Until(Friend("🐑", x, Pose.Sleep, .42f, 10 + i % 2 * 30), Friend("🐑", x, Pose.Cheer, .42f, 10 + i % 2 * 30)))])),
            ("this", "One fish, here on my own hook!", Page(Place.River,
                Wearing(-300, Pose.Fish, 1.25f), Pic("old-boot", 200, -60, 330).Floating(), Then(Friend("🐸", 210, Pose.Cheer, .5f, 50).Meant()))),
            ("those", "Big birds, far up over the houses!", Page(Place.Street,
                [Wearing(-560, Pose.PointUp), .. new[] { "👕", "👖", "🧦", "👗" }.Select((what, i) => Until(Pic(what, -130 + i * 210, 170 + i % 2 * 110, 230).Floating().Wobbles(14, .2f).Wobbles(14, 1), Pic(what, -130 + i * 210, 170 + i % 2 * 110, 230).Floating().Moves(-30 + i * 240, 200 + i % 2 * 80, 0, 1.6f))),
                    Then(Friend("grandpa", -60, Pose.Run, .9f, -430).FacingRight().Moves(560, -430, .1f, 1.6f))])),
            ("that", "One giant is waving, far away on the hill!", Page(Place.Hills,
                FarHill(420, 0, 1300), Until(Pic("windmill", 420, 220, 560).Floating(), Pic("windmill", 420, 220, 560).Floating().Wobbles(6, .1f).Wobbles(6, .6f), Pic("💨", 60, 260, 240).Floating()), Wearing(-560, Pose.Wave))),
            ("these", "Three little brushes, here in my arms!", Page(Place.Garden,
                [Until(Wearing(0, Pose.Carry, 1.3f), Wearing(0, Pose.Laugh, 1.3f)), .. SideBySide(3, 200).Select((x, i) => Until(Pic("🦔", x, -110, 230).Floating(), Pic("🦔", x, -110, 230).Floating().Bobs(0, 120, .1f + i * .2f).Bobs(0, 80, .8f + i * .2f)))])),
            ("this", "One black bird, here on my nose!", Page(Place.Room,
                Wearing(0, Pose.Stand, 1.9f, -820).Feels(Feeling.Surprised), Until(Pic("🪰", 0, 10, 190).Floating(), Pic("🪰", 0, 10, 190).Floating().Grows(1.5f, .1f, .4f).Wobbles(30, .5f).Moves(560, 200, 1.9f, .6f)))),
            ("those", "Little red cars, at the end of the street!", Page(Place.Street,
                [Wearing(-560, Pose.PointUp), .. SideBySide(4, 210).Select(x => Until(Pic("🍑", 420 + x, -230, 190), Pic("🍑", 420 + x, -230, 190).Moves(620 + x, -230, 0, 4).Turns(-900, 0, 4)))])),
        ];
        // The same four words serve ten questions, so a card has to come back after it is dropped.
        // The second part of an answer, "picture", is the name of the group below.
        var part = new C6_L04_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},picture"))],
        };
        // The -180 is also the lower edge of the area to drop on: its middle at 150 less half of
        // 660.
        var book = new SentenceBook(-180);
        part.dragItems = [.. four.Select(w => new Card { _identifier = w })];
        // Lies 150 lower than its parent, which is itself 150 above the middle. The two cancel
        // out, so the pages stand as if they were placed on the whole screen. If one number
        // changes, the other must follow.
        var views = Group("views", 0, -150, World.Width, World.Height, [new TurnsWithQuestions(), .. asked.Select(a => Later(book.Picture(a.Page)))]);
        // Comes after views, since each mark refers to it. The mark repeats the card's 430 by 150
        // so that it covers it.
        part.dragItemList = [.. four.Select(w => DragCard(w, 430, 150, longest: 5).With(RightMark(430, 150).With(new Passing(), new TellsOn { pictures = views })))];
        // The clear shape gives the group an area of its own from y -180 to 480, and the pages lie
        // inside it. It is made after views, its child.
        var picture = Group("picture", 0, 150, World.Width, 660, new Shape { Color = Color.Clear }, views);
        PlacesFor(part, picture);
        // The cards go home to x -690, -230, 230 and 690. Their upper edge is at -197, which is 17
        // below the area to drop on, so a card at rest doesn't touch it. They come after the
        // picture so that they lie over it when dragged.
        return WithCounter(
            On(Place.Market, Scene(part, [picture, .. part.dragItemList.Select((card, i) => Home(card, (i - 1.5f) * 460, -272))])),
            part,
            View(new(Place.Market), 1.4f, 0, 40,
                [new Confetti(), Friend("mei", -560, Pose.Hold, 1.2f, -430, "🕶️"), Friend("grandma", -60, Pose.Cheer, 1.3f, -440).Feels(Feeling.Surprised), .. Hill(520, -390)]));
    }
}
