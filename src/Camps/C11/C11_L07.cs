/*
 * Builds the scenes of a picture lesson about how chocolate is made. The properties give the
 * lesson its cover, places, speakers, words and sentences, and each V method returns the finished
 * node tree of one scene: a story, two tapping games, a spelling game and a closing quiz. The
 * scenes don't call one another. What ties them together is text: picture names held in constants,
 * and answer names that have to be spelled alike in a question and in the picture it is asked
 * about. Nodes are built anew on each call, so a scene can set its pieces moving without touching
 * another one.
 */
namespace Kestova.Camps;

/// <summary>Pip plants a chocolate bar, and the ants have a party. So she learns how chocolate is really made.</summary>
public sealed partial class C11_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From bean to chocolate", "🍫");

    /// <summary>
    /// Nine entries, read by position: entry n - 1 goes with scene n. V6 names Jungle again (index
    /// 5), V7 Kitchen (index 6) and V9 Market (index 8), so a change here has to be made in those
    /// methods as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Museum,
        Place.Shop,
        Place.Shop,
        Place.Jungle,
        Place.Jungle,
        Place.Kitchen,
        Place.Kitchen,
        Place.Market,
    ];

    /// <summary>
    /// Runs parallel to Places, with nine speakers in scene order. V6 and V9 pass "pip" and V7
    /// passes "grandma" once more when they ask their questions, matching indexes 5, 8 and 6.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "rabbit", "zarir", "owl", "pip", "grandma", "panda", "pip"];

    /// <summary>
    /// An emoji serves as a picture name here, just like the worded names further down. It's a
    /// constant because the story, the word list and the quizzes all have to show the same bar.
    /// </summary>
    const string ChocolateBar = "🍫";

    /// <summary>
    /// The English text doubles as a key. V8 fetches "roast" and "wrap" by it through Taught, and
    /// V9 uses most of these texts as answers, so renaming a word means renaming it there too. Not
    /// every answer is a word from this list: V6 also asks for "paper", and V9 for "cheese" and
    /// "cocoa tree".
    /// </summary>
    public override Word[] Words =>
    [
        new("cocoa bean", ThreeBeans),
        new("roast", Roast),
        new("grind", Grind),
        new("powder", Powder),
        new("wrap", Wrap),
        new("made from", MadeFrom),
        new("chocolate bar", ChocolateBar),
    ];

    /// <summary>
    /// Two entries are pairs of sentence and picture, and the last is a bare sentence. Both forms
    /// can stand in one list because Phrase converts from either; the bare one brings no picture
    /// along.
    /// </summary>
    public override Phrase[] Phrases => [("What is chocolate made from?", ChocolateBar), ("First the beans are dried.", "🫘"), "After that they are roasted."];

    /// <summary>
    /// Two sentences sum up the story in V1: the first covers the planting and the ants, the second
    /// what follows once the farmer has laughed.
    /// </summary>
    public override Phrase[] Tale => ["Pip plants a piece of chocolate and waits for a chocolate tree.", "A farmer shows her how it really works."];

    /// <summary>
    /// Names of pictures, not texts to be read out. Farmer is used in two ways in V1: as the figure
    /// to draw, and inside the speaker text, where $"{Farmer} laughs" gives name and mood separated
    /// by a space. A changed name must stay free of extra words there.
    /// </summary>
    const string Farmer = "👨🏾‍🌾", Roast = "beans in a pan", Grind = "Panda at the mill", Powder = "cocoa powder", Wrap = "Rabbit wraps",
        MadeFrom = "from tree to chair", CocoaTree = "cocoa tree", Fruit = "cocoa fruit", Opened = "open cocoa fruit", Gold = "golden bar",
        Beans = "cocoa beans on a leaf", Bean = "one cocoa bean", Leaf = "banana leaf", ThreeBeans = "three cocoa beans",
        Sandcastle = "heap of sand", Millstones = "two millstones", GoldPaper = "roll of gold paper", Whipped = "bowl of cream";

    /// <summary>
    /// Each entry pairs the spoken lines with the page shown for them. The last two numbers of
    /// Moves are start and length in seconds, and Comes and Leaves take a moment, so swaps depend
    /// on equal times: the cocoa fruit leaves at 1 and the opened one comes at 1 on the same spot.
    /// The four plants stand on one ground line because their height follows from their size: at
    /// 170 the centre is -345 + 79.9 = -265.1, at 660 it is -34.8. They appear at .2, .6, 1 and
    /// 1.4.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "Grow, my little chocolate bar!")],
            Page(Place.Garden,
                Earth(120, -330, 420),
                Pic(ChocolateBar, 120, -230, 260).Moves(120, -330, 1.2f, .8f),
                Friend("pip", -240, Pose.Kneel, 1.4f),
                Pic("spade", -520, -190, 300))),
        ([("fox surprised", "Why are you planting it? I'd eat it!")],
            Page(Place.Garden,
                Earth(60, -330, 420),
                Pic(ChocolateBar, 60, -300, 200),
                Friend("pip", -330, Pose.Dig, 1.2f),
                Friend("fox", 480, Pose.Point, 1.25f).Feels(Feeling.Hungry))),
        ([("pip", "Because I want a whole chocolate tree.")],
            Page(Place.Garden,
            [
                Pic("🌳", 420, 80, 820).Comes(1),
                .. new[]
                {
                    (260f, 250f),
                    (420, 330),
                    (580, 240),
                    (340, 120),
                    (510, 110),
                }.Select((at, i) => Pic(ChocolateBar, at.Item1, at.Item2, 120).Comes(1.4f + i * .2f)),
                Friend("pip", -280, Pose.Water, 1.3f).FacingRight(),
            ])),
        ([("pip", "Good morning, tree! … Tree?")],
            Page(Place.Garden, Mood.Evening,
            [
                Friend("pip", -460, Pose.WakeUp, 1.25f).Feels(Feeling.Surprised, 1.4f),
                Earth(60, -320, 380),
                .. Enumerable.Range(0, 6).SelectMany(i => new[]
                {
                    Pic("🐜", 60 + i * 130, -270, 130).Moves(210 + i * 130, -270, .3f, 3),
                    Flat("piece", 60 + i * 130, -205, 56, 44, chocolate, 8).Moves(210 + i * 130, -205, .3f, 3),
                }),
            ])),
        ([("🐜 happy", "Thank you for the party!")],
            Page(Place.Garden,
                Pic("🐜", 300, -130, 520),
                Flat("piece", 300, 110, 190, 140, chocolate, 20),
                Flat("line", 300, 110, 10, 130, dark, 4),
                Friend("pip", -420, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised))),
        ([($"{Farmer} laughs", "Chocolate isn't planted, it's made. Come with me!")],
            Page(Place.Garden,
                Friend(Farmer, 320, Pose.Laugh, 1.05f),
                Friend("pip", -200, Pose.Shoulders, 1.2f).Feels(Feeling.Sad),
                Friend("fox", -560, Pose.Laugh, 1.1f))),
        ([("pip", "What is chocolate made from, then?")],
            Page(Place.Jungle,
                Pic(CocoaTree, 330, 50, 900),
                Friend("pip", -200, Pose.PointUp, 1.15f),
                Friend("fox", -700, Pose.Shrug, 1.1f))),
        ([($"{Farmer} proud", "From these cocoa beans!")],
            Page(Place.Jungle,
                Friend(Farmer, -400, Pose.Point, 1.05f),
                Pic(Fruit, 260, -60, 460).Leaves(1),
                Pic(Opened, 260, -60, 620).Comes(1),
                Friend("pip", 720, Pose.Clap, 1))),
        ([("fox", "Yuck! That's as bitter as medicine!")],
            Page(Place.Jungle,
                Friend("fox", -200, Pose.Mouth, 1.2f).Feels(Feeling.Yucky),
                Pic(Bean, 130, 120, 150).Moves(160, -300, .3f, .8f),
                Friend("pip", 520, Pose.Laugh, 1.1f))),
        ([("pip", "Then I'll plant this instead. When can I eat?")],
            Page(Place.Garden,
                Friend("pip", 60, Pose.Plant, 1.4f),
                Friend(Farmer, 560, Pose.Think, 1.05f),
                Friend("fox", -600, Pose.Drink, 1.05f))),
        ([($"{Farmer} friendly", "In about four years.")],
            Page(Place.Garden,
            [
                // Each year it is larger.
                .. new (Sprite Plant, float X, float Size)[] { ("🌱", -470, 170), ("🌿", -270, 270), ("scenery/bush", 10, 400), (CocoaTree, 370, 660) }.Select((year, i) => AsOne(
                    Pic(year.Plant, year.X, -345 + year.Size * .47f, year.Size), Panel("year", year.X, -330, 90, 90, Color.Yellow, Text($"{i + 1}", 70, 0, 0, 90, weight: 800))).Comes(.2f + i * .4f)),
                Friend(Farmer, 740, Pose.Stand, .85f),
                Friend("pip", -720, Pose.Head, 1.05f).Feels(Feeling.Surprised),
            ])),
        ([("pip content", "Good. I've brought my bed.")],
            Page(Place.Garden, Mood.Evening,
                Friend("pip", 0, Pose.SleepInBed, 1.4f),
                Pic("🌱", -570, -200, 380),
                Pic("🐜", 480, -290, 110).Moves(620, -290, .5f, 2),
                Pic("🐜", 640, -290, 110).Moves(780, -290, .5f, 2))));

    /// <summary>
    /// Five questions, each with its spoken line, the name of the right answer, a picture to search
    /// and a reply. A Spot carries a first picture and then what is seen once it has been found;
    /// where the same figure is passed twice, as with the rabbit, nothing about it changes. Other
    /// takes just one picture for a wrong thing.
    /// </summary>
    public Node V6()
    {
        // Kept in a variable because the powder question needs this very node twice: as a piece of
        // the picture and as the one that Instead replaces. A second call to Friend would make
        // another fox, and the one in the picture would stay. The brown fox has the same -560, 1.3
        // and -420, so he seems to change on the spot.
        var fox = Friend("fox", -560, Pose.Nose, 1.3f, -420).FacingRight();
        // The second text of each question must be the name of a Spot in its own view, letter for
        // letter: "paper" is answered by Spot("paper", …). The names of the wrong things only have
        // to differ from it.
        return AskOnPages(new LookThenTap(), Place.Jungle, "pip",
        new("It was in a yellow fruit, and it's bitter.", "cocoa bean", View(Place.Jungle, Mood.Day, 1.6f,
            Friend("pip", 720, Pose.Think, 1.1f, -400),
            Spot("cocoa bean", 330, -70, 520, 460, Pic(Bean, 330, -270, 400), Pic(Opened, 330, -190, 600), Friend("fox", 330, Pose.Mouth, .75f, -90).Feels(Feeling.Yucky).Comes(.4f)),
            Other("lemon", "🍋", -660), Other("nut", "🌰", -260)), "A cocoa bean has forty brothers and sisters."),
        new("Who will grind the beans?", "grind", View(Place.Kitchen, Mood.Day, 1.4f,
            Spot("wrap", -620, -130, 340, 600, Friend("rabbit", -620, Pose.Hold, 1.05f, -400, "🎀"), Friend("rabbit", -620, Pose.Hold, 1.05f, -400, "🎀")),
            Spot("grind", 0, -100, 700, 620, AsOne(Pic("hand-mill", -150, -170, 460), Friend("panda", 90, Pose.Stand, 1.2f, -400)),
                Pic("hand-mill", -150, -170, 460).Turns(360, .1f, 1), Friend("panda", 180, Pose.Push, 1.2f, -400).AtIt(), Pic("💨", -330, 130, 300).Comes(.3f)),
            Spot("roast", 680, -100, 640, 600, Friend("bear", 680, Pose.Cook, 1.05f, -400), Friend("bear", 680, Pose.Cook, 1.05f, -400))), "And out comes something fine."),
        new("After the sun comes the fire, and it smells like a birthday.", "roast", View(Place.Farm, Mood.Evening, 1.3f,
            Friend("bear", -740, Pose.Think, 1.1f, -400),
            Spot("roast", -220, -60, 620, 640, Pic(Roast, -220, -120, 520), Pic(Roast, -220, -90, 640).Bobs(0, 40, .1f),
                AsOne(SideBySide(4, 100).Select((x, i) => Pic(Bean, x - 220, 0, 120).Turned(i * 40).Bobs(0, 190, .1f + i * .12f).Bobs(0, 150, 1 + i * .12f))),
                AsOne(SideBySide(5, 120).Select((x, i) => Pic("🕯️", x - 270, 120, 150).Comes(.2f + i * .1f)))),
            Other("plant", "🪴", 240, -180, 440), Other("grind", Grind, 620, -140, 500)), "They're roasted. Bear can't wait!"),
        new("Don't sneeze, or it'll be all over the kitchen!", "powder", View(Place.Kitchen, Mood.Day, 1.8f,
            fox, TableEdge(),
            Spot("powder", 30, -30, 600, 500, Pic(Powder, 60, -60, 640), Pic("💨", -60, 0, 800).Comes(.1f), new Instead { of = fox },
                Brown("fox", -560, 1.3f, Pose.Shrug, -420), TableEdge(), Brown("mouse", 130, 1.1f, Pose.Laugh, -230).Comes(.3f)),
            Other("bar", ChocolateBar, 480, -90), Other("bean", ThreeBeans, 760, -90, 270)), "Achoo! Now Fox is a bear."),
        new("It's thin and gold, and it goes round a present.", "paper", View(Place.Market, Mood.Day, 1.4f,
            Friend("rabbit", -660, Pose.Hold, 1.15f, -400, ChocolateBar),
            Spot("paper", 0, -90, 440, 480, Paper(0, -130, 400), Pic(Gold, 0, -60, 620).Comes(.1f), Ant(-160, -360, 170, at: .9f), Ant(20, -360, 170, at: .9f), Ant(190, -360, 170, at: .9f)),
            Other("ribbon", "🎀", 480, -230, 360), Other("box", "📦", 800)), "What a lovely present!"));
    }

    // Whatever is found goes into the large pot, and what is in there changes.
    public Node V7()
    {
        // The order of the four questions is the recipe, and each reply picture builds on the one
        // before: white milk, then brown with a dark island, then stirred, then the cream.
        // LooksFirst shows the same four steps in the same order with grandma's advice, so moving
        // a question means moving its step there and repainting the pot in between.
        return AskOnPages(new LookThenTap(), Place.Kitchen, "grandma",
            Next("What goes into the pot before the cocoa?", "🥛", ["🥄", Whipped, Powder], "Right. Nice and warm.",
                Friend("grandma", -500, Pose.Hold, .88f, -250, "🥛"), TableEdge(), Pot(), In("#FFFDF5"), Pic("smoke", 330, 360, 260).Comes(.6f)),
            Next("It's brown and dry, and I take two spoonfuls.", Powder, ["🥛", "🍯", "🥄"], "Yes! Cocoa powder.",
                Friend("mei", -500, Pose.Hold, 1, -200, Powder), TableEdge("#BFE6FF"), Pot(), In("#A9683F"), Oval(150, 108, 190, 40, dark), Pic("💨", 400, 300, 330).Comes(.3f)),
            Next("We stir with it, and then there are no islands.", "🥄", [Whipped, Powder, "🍯"], "Round and round it goes.",
                Friend("jun", -560, Pose.Cheer, 1.15f, -420), TableEdge("#FFC9D6"), Pot(), Stirred(), Pic("🥄", 240, 220, 360).Turned(90).Moves(160, 210, .1f, .5f).Moves(280, 220, .7f, .5f), Pic("🐜", -40, 180, 150).Comes(.2f)),
            Next("It sits on top, and then on Fox's nose.", Whipped, ["🍯", "🥄", Powder], "Fox, you look like Grandpa!",
                Friend("fox", 100, Pose.Cheer, 1.45f, -430).Feels(Feeling.Laughs), Cloud(100, 50, .75f).Comes(.1f), Friend("grandma", -540, Pose.Laugh, 1.15f, -410)))
            .LooksFirst(
                ([("grandma", "Milk first. It mustn't boil!")],
                    View(Place.Kitchen, Mood.Evening, 1.6f, Friend("grandma", -430, Pose.Hold, 1.3f, -410, "🥛"), Hob(260), Pic("pot", 260, 0, 820).Floating(), Oval(260, 137, 510, 118, "#FFFDF5", "#E6ECF5"), Pic("smoke", 300, 390, 260).Comes(.8f))),
                ([("grandma", "Two spoonfuls of cocoa powder for each of you.")],
                    View(Place.Kitchen, Mood.Evening, 1.6f, Friend("grandma", -600, Pose.Point, 1.2f, -420).FacingRight(), Friend("mei", 680, Pose.Hold, 1, -200, Powder), TableEdge(), Pot(), In("#FFFDF5"), Oval(150, 108, 190, 40, dark).Comes(.8f))),
                ([("grandma", "Stir slowly, or there'll be islands.")],
                    // Somebody lives on the island already.
                    View(Place.Kitchen, Mood.Evening, 1.6f, Friend("grandma", -560, Pose.Point, 1.15f, -400), Hob(250), Pic("pot", 250, 0, 900).Floating(),
                        Pic("🥄", 480, 270, 400).Turned(90).Moves(510, 265, .3f, .7f).Moves(440, 270, 1, .7f).Moves(480, 270, 1.8f, .7f),
                        Oval(250, 150, 560, 130, "#A9683F", chocolate), Oval(200, 160, 190, 56, dark), Pic("🌴", 170, 260, 220), Pic("🐜", 250, 210, 110))),
                ([("grandma", "And a white cloud on top.")],
                    View(Place.Kitchen, Mood.Evening, 1.6f, Friend("grandma", -560, Pose.Hold, 1.15f, holds: "cream"), Friend("mei", -120, Pose.Hold, 1.1f, holds: "cream"), Friend("fox", 280, Pose.Hold, 1.1f, holds: "cream"), Friend("jun", 660, Pose.Hold, 1.1f, holds: "cream"))));

        // Fixes the height at -190 for this scene and passes the cloth on, null included. Inside
        // V7 this local name hides the TableEdge that other scenes call directly, which is why the
        // inner call has to say Kit.
        static Node TableEdge(Color? cloth = null) => Kit.TableEdge(-190, cloth);

        // Puts the arguments into the order OneOf wants and builds both pictures: a bare table
        // while the question is open, and the pieces in then once it is answered. The others must
        // not contain the answer. For milk they are the spoon, the cream and the powder.
        static QuestionPage Next(string line, string answer, string[] others, string reply, params IReadOnlyList<IPiece?> then) =>
            OneOf(others, line, answer, View(Place.Kitchen, Mood.Evening, 1.6f, TableEdge()), View(Place.Kitchen, Mood.Evening, 1.6f, [.. then]), reply);
    }

    /// <summary>
    /// The short text after each word holds two letters that don't occur in it: "ou" for bean, "ei"
    /// for roast, "eo" for wrap. Keep it so when a word is exchanged. "bean" is written out in full
    /// because the word list has only "cocoa bean", while the other two come from the list. The
    /// three views after AndThere follow the order of the words.
    /// </summary>
    public Node V8() => SpellThem(
        (new("bean", Bean, "Out of the bean comes chocolate.", "Forty of them sleep in one yellow fruit."), "ou"),
        (Taught("roast", "Roast them, but don't burn them!", "We do it over the fire."), "ei"),
        (Taught("wrap", "Wrap it up, and nobody knows.", "Paper, ribbon, ready!"), "eo")).AndThere(
            View(Place.Garden, Mood.Day, 1.5f, Pic(Bean, 0, -160, 620).Floating(), Pic(ChocolateBar, 0, 60, 560).Comes(.3f), Ants(-200, -330, 190, Bean)),
            View(Place.Hills, Mood.Evening, 1.3f, Pic(Roast, 200, -60, 740), Friend("bear", -420, Pose.Dance, 1.2f, -400).Feels(Feeling.Yummy)),
            View(Place.Party, Mood.Day, 1.3f, Friend("rabbit", -380, Pose.Hush, 1.3f, -400), Friend("bear", 270, Pose.Stand, 1.2f, -300).Feels(Feeling.Shy), Pic("🎁", 270, -220, 560)))
        .Coloured(chocolate, "#FFE9C2");

    public Node V9()
    {
        // Used by both questions whose answer is the chocolate bar. Each passes the same centre as
        // its Spot, such as 130, -130, so the picture lies where the tap is expected.
        Node Bar(float x, float y, float size) => Pic(ChocolateBar, x, y, size).Floating();
        // The thing and the four ants under it sit in one group, and only the group moves. From x
        // = 130 it goes to 300, starting at .3 and taking 2 seconds, and nobody falls behind. The
        // positions inside are counted from the group, so they don't contain x.
        Node Carried(float x, Sprite what, float size) => Group("carried", x, 0, 0, 0, Pic(what, 0, -110, size).Floating(), AsOne(SideBySide(4, 120).Select(at => Pic("🐜", at, -330, 170)))).Moves(x + 170, 0, .3f, 2);
        // These grow among the leaves.
        static Node Lemons(float x) => AsOne([Pic("🌳", x, -130, 560), .. new Vector2[] { new(-120, 60), new(-20, 140), new(110, 70), new(30, -10) }.Select(at => Pic("🍋", x + at.X, at.Y - 90, 90))]);
        // Ten questions, one for each ant in the loop below. Or adds further wrong things to a
        // question, either by picture or as whole Spots. It needs a written type in front of it: a
        // bare new(…) gets its type from the parameter and can't be followed by a call, so only
        // the question without Or is written that way.
        var quiz = AskOnPages(Place.Market, "pip",
            new QuestionPage("It's brown and bitter, and chocolate is made from it.", "cocoa bean", View(Place.Jungle, Mood.Day, 1.4f,
                Other("milk", "🥛", -440), Spot("cocoa bean", 130, -90, 520, 420, Pic(Bean, 130, -270, 400), Carried(130, Bean, 500)), Other("nut", "🌰", 720))).Or("🍪"),
            new QuestionPage("First the beans are dried, and after that they are … Mmm!", "roast", View(Place.Farm, Mood.Evening, 1.3f,
                Other("wrap", "🎁", -440), Spot("roast", 150, -60, 620, 640, Pic(Roast, 150, -70, 620), Pic(Roast, 150, -70, 620).Bobs(0, 50, .1f), Friend("bear", 640, Pose.Dance, 1.1f, -400).Feels(Feeling.Yummy).Comes(.2f)))).Or(Grind),
            new QuestionPage("Two stones and a strong arm. What do we do?", "grind", View(Place.Kitchen, Mood.Day, 1.4f,
                Spot("sleep", -420, -270, 400, 300, Friend("fox", -420, Pose.SitOnTheGround, .9f, -400).Feels(Feeling.Asleep), Friend("fox", -420, Pose.SitOnTheGround, .9f, -400).Feels(Feeling.Asleep)),
                Spot("grind", 270, -80, 680, 620, AsOne(Friend("panda", 440, Pose.Stand, 1.25f, -400), Stones(170, -300)),
                    Melted(130, -380, 660).Comes(.2f), Stones(90, -250).Wobbles(3, .1f), Friend("panda", 520, Pose.Push, 1.15f, -400).AtIt(), Pic("🐜", -60, -330, 200).Moves(300, -340, .6f, 1)))).Or(
                Spot("roast", 0, -80, 620, 620, Friend("bear", 0, Pose.Cook, 1.15f, -400)), Spot("wrap", 0, -80, 460, 620, Friend("rabbit", 0, Pose.Hold, 1.15f, -400, Gold))),
            new QuestionPage("You can blow it away, but it's good in milk.", "powder", View(Place.Kitchen, Mood.Evening, 1.9f, TableEdge(),
                Other("cocoa bean", ThreeBeans, -430, -90),
                Spot("powder", 130, -30, 560, 460, Pic(Powder, 160, -50, 600), Pic("💨", -60, 60, 640).Comes(.1f), Brown("zarir", 330, 1.2f, Pose.Sneeze, -260).Comes(.3f)),
                Other("chocolate bar", ChocolateBar, 740, -90))).Or("🥄"),
            new QuestionPage("I planted it, and the ants had a party.", "chocolate bar", View(Place.Garden, Mood.Day, 1.5f,
                
                Spot("chocolate bar", 130, -130, 480, 480, Bar(130, -130, 480), Earth(130, -360, 640), Carried(130, ChocolateBar, 480)), Other("nut", "🌰", 720))).Or("🥕", "🍋"),
            new("Who will hide the chocolate bar in gold paper?", "wrap", View(Place.Shop, Mood.Day, 1.3f,
                Other("grind", Grind, -380, -150, 520),
                Spot("wrap", 280, -80, 460, 660, Friend("rabbit", 280, Pose.Hold, 1.2f, -400, GoldPaper), Friend("rabbit", 280, Pose.Hold, 1.2f, -400, Gold).Feels(Feeling.Proud), Ant(150, -350, 150, at: .3f, by: 220)),
                Spot("ribbon", 760, -80, 380, 600, Friend("fox", 760, Pose.Hold, 1, -400, "🎀")))),
            new QuestionPage("It's made from milk, and Mouse loves it.", "cheese", View(Place.Museum, Mood.Day, 1.4f,
                Other("chair", "🪑", -430, -190, 380), Spot("cheese", 160, -90, 560, 500, Pic("🧀", 160, -110, 580), Pic("🧀", 160, -110, 580), Friend("mouse", 120, Pose.Dance, .9f, 90).Comes(.2f)), Other("window", "🪟", 740, -170, 360))).Or("🍞"),
            new QuestionPage("Its yellow fruits grow on the trunk.", "cocoa tree", View(Place.Jungle, Mood.Evening, 1.2f,
                Spot("fir", -430, -130, 340, 500, Near("fir", -430, -130, 560), Near("fir", -430, -130, 560)),
                Spot("cocoa tree", 200, 0, 640, 860, Pic(CocoaTree, 200, 20, 900).Floating(), Pic(CocoaTree, 200, 20, 900).Floating().Wobbles(3, .1f),
                    AsOne(new[] { -60, 130, 370 }.Select((x, i) => Pic(Fruit, x, 100, 220).Moves(x, -300, .1f + i * .2f, .5f)))),
                Spot("lemon tree", 740, -130, 340, 500, Lemons(740)))).Or("🌴"),
            new QuestionPage("It breaks into little squares, and you can share it.", "chocolate bar", View(Place.Party, Mood.Day, 1.4f,
                Other("lolly", "🍭", -430), Spot("chocolate bar", 150, -110, 500, 500, Bar(150, -110, 500),
                    AsOne(new[] { "fox", "bear", "panda" }.Select((who, i) => Brown(who, -120 + i * 280, .95f, Pose.Cheer, -400)))), Other("egg", "🥚", 780, -250))).Or("🥛"),
            new QuestionPage("Is it a present yet? No, first we must …", "wrap", View(Place.Shop, Mood.Evening, 1.7f, Friend("pip", -480, Pose.Hold, 1, -290, ChocolateBar), TableEdge(),
                Spot("wrap", 150, -40, 480, 480, Paper(150, -50, 430), Pic("🎁", 150, -60, 420).Comes(.1f), Friend("zarir", 150, Pose.Cheer, .6f, 120).Feels(Feeling.Laughs).Comes(.5f)), Other("roast", Roast, 700, -90, 360))).Or(Grind));
        // With each answer one more ant stands on the others, until they reach the cake.
        const float x = -800;
        // Step 0 stands for the time before the first answer, so the cake is in sight from the
        // start and the ants have something to climb to.
        quiz.Add(Group("shelf", 0, 0, 0, 0, Plank(x, 180, 300, 32), Pic("🎂", x, 285, 200)).With(0));
        // Ant i belongs to step i + 1, so the first comes with the first answer. Even ants stand
        // at -845 and odd ones at -755, which makes the tower zigzag, and each is 54 higher than
        // the last. The tenth is at -390 + 9 * 54 = 96, and with half its size of 150 it reaches
        // 171, right at the plank around 180. Another question would need another ant and a new
        // step height.
        for (var i = 0; i < 10; i++) quiz.Add(Group($"ant {i}", x + i % 2 * 90 - 45, -390 + i * 54, 0, 0, Pic("🐜", 0, 0, 150)).With(i + 1));
        // The counter works on the quiz part that AskOnPages has put on the node, so it is fetched
        // from there; the exclamation mark only quiets the compiler and checks nothing. The view
        // is the closing picture, in which nine ants hop twice, each a tenth of a second after its
        // neighbour.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Garden, Mood.Evening, 1.6f, Pic(ChocolateBar, 0, 0, 800).Floating(),
                AsOne(SideBySide(9, 190).Select((at, i) => Pic("🐜", at, -330 + i % 2 * 40, 230).Bobs(0, 60, i * .1f).Bobs(0, 60, 1 + i * .1f))),
                Friend("pip", 0, Pose.Dance, .75f, 100)))
            .Ends("🐜", "Thank you for the party!");
    }
}
