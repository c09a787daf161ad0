/*
 * Builds the eight scenes of a lesson on taste words, each a Node tree made by one of the methods
 * V1 to V8. The words table feeds V2, V3 and V6, while V5 and V8 take their friends from
 * Tasters.All. V1 times its movements by the length of the spoken lines. V7 and V8 fill a
 * C5_L14_V7 or C5_L14_V8 part with parallel lists, which that part reads by index, and put the
 * same nodes into the scene, so the order of entries in those lists is part of the logic.
 */
namespace Kestova.Camps;

/// <summary>Zarir cooks a soup that tastes of everything at once.</summary>
public sealed class C5_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sweet, sour and spicy", "🌶️");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are V methods. V5, V7 and V8 name their
    /// place again themselves, matching the fifth, seventh and eighth entry here, so change both
    /// together.
    /// </summary>
    public override Place[] Places => [Place.Kitchen, Place.Garden, Place.Market, Place.Kitchen, Place.Restaurant, Place.Classroom, Place.Kitchen, Place.Restaurant];

    public override string[] Hosts => ["zarir", "panda", "mei", "bear", "grandma", "owl", "zarir", "rabbit"];

    static readonly Word[] words =
    [
        new("sweet", "🍯", "The honey is sweet.", "How does the honey taste?"),
        new("sour", "🍋", "The lemon is sour.", "How does the lemon taste?"),
        new("salty", "🧂", "There is too much salt. It's salty!", "How does it taste with too much salt?"),
        new("spicy", "🌶️", "The chilli is spicy.", "How does the chilli taste?"),
        new("yummy", "😋", "Yummy! I want more.", "What do you say when you like it?"),
        new("yucky", "🤢", "Yucky! I don't want it.", "What do you say when you don't like it?"),
    ];

    // The soup stands on a table, or cooks there.
    static Node[] Soup(float x, Sprite? pot = null) => [Table(x, Ground, 560, 250), Figure(pot ?? "🍲", x, 20, 330)];

    // What goes into it waits beside it.
    static Node Ready(Sprite food, float x, float size = 190) => Figure(food, x, Ground + 195 + size / 2, size);

    /// <summary>
    /// V1 sets its ingredients round this x: honey at 680, lemon at 590, salt at 770 and the
    /// chillies at 680 plus an offset. If the shelf moves, those numbers have to move with it.
    /// </summary>
    static Node Shelf() => Table(680, Ground, 440, 200, "#8FC7E8");

    // How long these lines take.
    static float After(params (string Who, string Line)[] lines) => lines.Sum(l => Spoken(l.Line, l.Who).Length);

    /// <summary>Goes up and falls into the soup.</summary>
    static Node Into(Node thing, float x, float at) => thing.Moves(x, 360, at, .5f).Turns(160, at, .5f).Moves(x, 60, at + .6f, .35f).Leaves(at + .95f).Sounds("fx:splash", at + .9f);

    /// <summary>
    /// V1 cuts this list with ranges to time Panda's faces: After(taste[..1]) is the length of
    /// Fox's question, so Yummy begins with "It's sweet." A line put in or taken out shifts the
    /// faces against the words.
    /// </summary>
    static readonly (string, string)[] taste = [("fox", "How does it taste, Panda?"), ("panda", "It's sweet."), ("panda", "Oh! It's sour."), ("panda", "And it's very salty!")],
        end = [("zarir", "Don't you like my soup? I think it's yummy."), ("zarir", "Oh! Where is the water?")];

    /// <summary>
    /// Into lifts a thing for half a second and drops it between .6 and .95 after its start. The
    /// honey starts at 2.6, so it splashes at 3.5 and is gone at 3.55; the last of the ten chillies
    /// starts at .4 + 9 * .15 = 1.75.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "I can make soup! First the honey. It's sweet.")],
            Page(Place.Kitchen, [Friend("zarir", -420, Pose.Point), Shelf(), Into(Ready("🍯", 680, 220), 120, 2.6f), .. Soup(120, "pot")])),
        ([("zarir", "Now a lemon. It's sour. And salt! It's salty.")],
            Page(Place.Kitchen, [Friend("zarir", -420, Pose.Cheer), Shelf(), Into(Ready("🍋", 590), 80, .8f), Into(Ready("🧂", 770), 160, 2.8f), .. Soup(120, "pot")])),
        ([("zarir", "And now ten chillies!"), ("mouse", "Ten? Zarir, they are very spicy!")],
            Page(Place.Kitchen, [Friend("zarir", -420, Pose.Cheer), Shelf(), .. SideBySide(10, 38).Select((x, i) => Into(Ready("🌶️", 680 + x, 150), 120 + x * .5f, .4f + i * .15f)), .. Soup(120, "pot"), Friend("mouse", 1250, Pose.Cheer).Walks(680, 2)])),
        (taste,
            Page(Place.Restaurant, [Friend("fox", -560, Pose.Hold, holds: "🥄"), .. Soup(620), Friend("panda", 100, Pose.Hold, 1.2f, holds: "🥄").Feels(Feeling.Yummy, After(taste[..1])).Feels(Feeling.Sour, After(taste[..2])).Feels(Feeling.Salty, After(taste[..3]))])),
        ([("panda", "Help! It's too spicy!"), ("fox", "Water! I need water!")],
            Page(Place.Restaurant, [.. Soup(-690), Friend("panda", 180, Pose.Cheer, 1.1f).Feels(Feeling.Spicy).Walks(1300, 2.2f), Friend("mouse", 580, Pose.Cheer).Feels(Feeling.Spicy).Walks(1300, 1.8f), Friend("fox", -230, Pose.Cheer, 1.1f).Feels(Feeling.Spicy).Walks(1300, 3.4f), Friend("zarir", 1300, Pose.Think).Walks(-180, 5.2f)])),
        (end,
            Page(Place.River, Friend("zarir", -1150, holds: "🥣").Walks(-420).Feels(Feeling.Spicy, After(end[..1])).Walks(1300, After(end) + .2f), Friend("panda", 60, holds: "glass"), Friend("fox", 400, holds: "glass"), Friend("mouse", 720, holds: "glass"), Big("💦", 230, 300, 170), Big("💧", 580, 240, 110))));

    public Node V2()
    {
        (string Who, Sprite Food, Feeling Taste, string Line)[] tasters =
        [
            ("bear", "🍯", Feeling.Yummy, "Mmm, honey! It's sweet."), ("fox", "🍋", Feeling.Sour, "Ooh, the lemon is sour!"), ("mouse", "🧂", Feeling.Salty, "There is too much salt. It's salty!"),
            ("panda", "🌶️", Feeling.Spicy, "Hot, hot, hot! The chilli is spicy."), ("rabbit", "🍰", Feeling.Yummy, "Yummy! I want more cake."), ("jun", "🧦", Feeling.Yucky, "This isn't cheese. It's a sock! Yucky!"),
        ];
        // Bear, Mouse and Rabbit have even indexes and get the garden, the others the market.
        // words[i] is taken to belong to tasters[i], so both lists keep one order, and a seventh
        // taster without a seventh word would throw.
        return Story([.. tasters.Select((t, i) => (new[] { (t.Who, t.Line) }, Page(i % 2 == 0 ? Place.Garden : Place.Market,
            Friend(t.Who, -330, Pose.Hold, t.Who == "mouse" ? 1.9f : 1.3f, holds: t.Food).Feels(t.Taste, 1.1f),
            Panel("card", 420, 80, 560, 600, Color.White, new Springy(), Pic(words[i].Picture, 0, 60, 390), Text(words[i].Text, 100, 0, -220, 520, weight: 800)))))]);
    }

    public Node V3() => TellAndAsk(words);

    public Node V4() => Dialogue(
        ("pip", "Robot, how does my cake taste?", "🍰"),
        ("robot", "Beep! It's salty.", "🧂"),
        ("pip", "Salty? No, a cake is sweet!", "🍯"),
        ("robot", "Pip, is this your sugar?", "🧂"),
        ("pip", "Oh no! That's the salt!", "😱"),
        ("robot", "Then what is in my soup?", "🍲"),
        ("pip", "Sugar. It's a very sweet soup!", "😋"));

    // Everybody has tasted something else, and it is to be seen.
    public Node V5()
    {
        // (i - 2) * 365 spreads five friends evenly from -730 to 730, and a width of 330 leaves 35
        // between them. Each group is named after its taste, the string that the cards and the
        // answers below use as well.
        Node[] tasters = [.. Tasters.All.Select((t, i) => Group(t.Name, (i - 2) * 365, Ground + 290, 330, 600,
            new Shape { Color = Color.Clear }, RightMark(330, 600), Group("face", 0, 0, 0, 0), Friend(t.Who, 0, Pose.Hold, t.Who == "mouse" ? 1.35f : .95f, -290, holds: t.Food).Feels(t.Feeling), WrongSign(200)))];
        // cards and cardTransList both follow Tasters.All, so the same index means the same friend
        // in each. The second string of each Ask must be one of those names.
        return On(Place.Restaurant, Scene(new CardQuizPart
        {
            cardTransList = tasters,
            cards = [.. Tasters.All.Select(t => new Card { _identifier = t.Name })],
            problems = [Ask("Brr! It's too sour! Who says that?", "sour"), Ask("Water, please! It's too spicy. Who says that?", "spicy"), Ask("Yummy! Who wants more?", "yummy"), Ask("It's too salty! Who says that?", "salty"), Ask("Yucky! Who doesn't like it?", "yucky")],
        }, tasters));
    }

    public Node V6() => ReadTheCard(words);

    public Node V7()
    {
        (Sprite Food, string Line, string Yummy, string SoSo, string Yucky)[] menu =
        [
            ("🍦", "Here is some ice cream. Do you like it?", "Me, too! I can eat ten.", "So-so? Then I can eat it for you!", "Yucky? Good! Then it's all for me."),
            ("🍋", "Here is a lemon. Do you like it?", "Wow! You don't make a sour face.", "Put some honey on it. Then it's sweet.", "You are right. It's very sour!"),
            ("🌶️", "Here is a red chilli. Do you like it?", "Yummy? You are a little dragon!", "Here is some water for you.", "It's too spicy for me, too."),
            ("🥦", "This is broccoli. Do you like it?", "Good! Now you are as strong as Bear.", "Look, it's a little tree!", "Give it to Rabbit. She likes it."),
            ("🍲", "And this is my soup! Do you like it?", "Really? You are my best friend!", "So-so is good. Panda ran away!", "Oh dear. I think I need a cookbook."),
        ];
        var part = new C5_L14_V7 { introContent = "Sit down, please! Zarir cooks for you.", introClip = Spoken("Sit down, please! Zarir cooks for you.") };
        part.problems = [.. menu.Select(m => Ask(m.Line))];
        // Flattened to three replies a dish, in the order of the buttons, because ClickBtn reads
        // itemIdx + questionNum * btnsList.Length. "So-so." to the chilli is 1 + 2 * 3 = 7, "Here
        // is some water for you."
        part.answerContentList = [.. menu.SelectMany(m => new[] { m.Yummy, m.SoSo, m.Yucky })];
        // Has to come after the replies are set, since it makes the clips from them, one at the
        // same index as its text.
        part.answerAudioList = Spoken(part.answerContentList);
        part.quizItemsList = [.. menu.Select(m => Later(Figure(m.Food, 195, 205, 350, new Springy())))];
        (string Text, Sprite Face, Sprite Around)[] answers = [("Yummy!", "😋", "💛"), ("So-so.", "😐", "💭"), ("Yucky!", "🤢", "💨")];
        part.btnsList = [.. answers.Select((a, i) =>
        {
            // The buttons stand at -225, 195 and 615. What is added to their "right" child counts
            // from the button, so (1 - i) * 420 leads back to the dish: for the first, -225 + 420
            // = 195, with one picture 290 to either side.
            var button = Panel(a.Text, 195 + (i - 1) * 420, -215, 380, 240, Color.White, RightMark(380, 240), Pic(a.Face, 0, 35, 150), Text(a.Text, 62, 0, -75, 350, weight: 800));
            // What the child thinks of it flies round the dish.
            foreach (var side in new[] { -1, 1 }) button["right"].Add(Pic(a.Around, (1 - i) * 420 + side * 290, 440, 150, new Springy()));
            return button.Calls(part.ClickItem, i);
        })];
        return On(Place.Kitchen, Scene(part, [Host(), Table(195, Ground, 1340, 360, "#FFB07A"), Pill("plate", 195, 30, 460, 44, Color.White), .. part.quizItemsList, .. part.btnsList]));
    }

    public Node V8()
    {
        var part = new C5_L14_V8 { needRepeatQuizQuestion = true };
        Node[] food = Hang(("honey", "🍯"), ("lemon", "🍋"), ("salt", "🧂"), ("chilli", "🌶️"), ("water", "💧")), faces = Hang([.. Tasters.All.Select(t => (t.Name, Tasters.Picture(t.Name)))]);
        // Food comes before faces, five of each, because C5_L14_V8 cuts its buttons in half and
        // shuffles the first half while QuizNum is below five. The questions keep to the same cut:
        // five about food, then five about faces.
        var scene = LookFirst.ThenTap(part, Place.Restaurant, [], [Board(), Host()], [.. food, .. faces],
            Ask("It's sour. What is it?", "lemon"), Ask("The bees make it, and it's sweet.", "honey"), Ask("It's red and very spicy.", "chilli"), Ask("It makes the soup salty.", "salt"), Ask("It's too spicy! What do you need?", "water"),
            Ask("Yummy! Who wants more?", "yummy"), Ask("It's too sour! Who says that?", "sour"), Ask("Yucky! Who says that?", "yucky"), Ask("It's too spicy! Who says that?", "spicy"), Ask("It's too salty! Who says that?", "salty"));
        // After half of the questions another board hangs there, and somebody else asks.
        var second = Later(new Node("second board") { With = { Board(), Friend("zarir", -730, Pose.Point), faces } }.Fill());
        (part.quizPanelList, part.quizIdxListForPanel) = ([second], [food.Length]);
        // The part already holds this panel for question food.Length, which is 5, the first one
        // answered by a face. Only adding it here makes it a piece of the scene.
        scene.Add(second);
        return WithCounter(scene, part);

        // Cards 250 wide stand 266 apart round x 195, from -337 to 727. The middle is fixed at
        // index 2, so the row is centred only with five cards.
        static Node[] Hang(params (string Name, Sprite Picture)[] cards) => [.. cards.Select((c, i) =>
            Panel(c.Name, 195 + (i - 2) * 266, 125, 250, 310, Color.White, RightMark(250, 310), Pic(c.Picture, 0, 0, 236), WrongSign(150)))];
    }
}
