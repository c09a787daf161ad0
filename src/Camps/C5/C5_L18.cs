/*
 * Describes one lesson about games: its words, phrases, places and hosts, its own pictures, and
 * the exercises that V5, V6 and V7 build and return as a Node. Paint runs when the module loads
 * and registers pictures by name, and words and scenes refer to them by the same strings. Dice
 * draws one red dot for "one", three dots for "three" and six for any other string. DiceHouse lays
 * its windows over the dots of a six, so the offsets .24 and .28 must stay equal in both. V7
 * attaches WordsComeBack to its finished node.
 */
namespace Kestova.Camps;

/// <summary>It rains all day, and Mouse wins every game.</summary>
public sealed partial class C5_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It's my turn!", "🎲");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Theatre,
        Place.Room,
        Place.Library,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Playground,
        Place.Party,
    ];

    public override string[] Hosts => ["fox", "robot", "mouse", "panda", "mei", "jun", "bear", "pip"];

    /// <summary>
    /// These name pictures, while Plays matches on the words "dice" and "chess". Changing TheDice
    /// swaps the flat picture but not the one that Dice draws from shapes, and "playing card" in
    /// the fans is a separate name.
    /// </summary>
    const string TheDice = "🎲", Cards = "playing cards", Chess = "chessboard";

    /// <summary>
    /// The first string of each word is written out again in V5, V7 and V8, as an answer, a spot
    /// name or a choice in ToRead, and Plays has arms for "dice" and "chess". Rename one here and
    /// those have to follow. Paint registers the pictures of "win" and "lose".
    /// </summary>
    public override Word[] Words =>
    [
        new("dice", TheDice, "The dice is rolling under the sofa.", "It's rolling and rolling. What is it?"),
        new("cards", Cards, "<by=fox>I'm hiding my cards from you.", "<by=fox>Don't look! What am I holding in my hand?"),
        new("win", Wins, "<by=rabbit>I'm first. Hooray, I win!", "Who wins? She's jumping for joy!"),
        new("lose", Loses, "<by=panda>I'm last. I lose, but I can laugh.", "Who loses? He's slower than a snail!"),
        new("chess", Chess, "Let's play chess! My horse can jump.", "Which game has a king and a queen?"),
    ];

    public override Phrase[] Phrases => ["Let's play chess!", ("It's your turn.", "👉")];

    public override Phrase[] Tale => ["It rains all day, and the friends play games.", "Mouse always wins, until they see her small paw on the dice."];

    const string Wins = "rabbit wins a cup", Loses = "panda has one card left";

    /// <summary>
    /// The runtime calls this once, before the ordinary code of the module runs, so the names are
    /// registered before a lesson is built. For that it has to stay static, without parameters, and
    /// no less visible than internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Wins, "#8ED4FA", "#FFF3B8", () =>
        [
            Friend("rabbit", -80, Pose.Cheer, 1.2f, -500).Feels(Feeling.Happy),
            Pic("🏆", 130, -110, 350),
        ]);
        Views.Bust(Loses, "#9FB2CC", "#DDE6F0", "panda", Feeling.Sad, "playing card");
        Sprite.Paint("two cards", () => [Pic("playing card", -110, 0, 480).Turned(10), Pic("playing card", 110, 0, 480).Turned(-10)]);
        // The Cut is the open door. Its inner side runs along x = -140, where the Box ends as
        // well, since 60 - 400 / 2 = -140, and its outer side is as high as the Box, from -230 to
        // 230. Move or resize them together.
        Sprite.Paint("battery door", () =>
        [
            Box(60, 0, 400, 460, 50, "#3F4A6B"),
            Pic("🔋", 60, 0, 330),
            Cut("M -240 -230 L -140 -200 L -140 200 L -240 230 Z", 16, "#DDE5F0", "#A9B7CC"),
        ]);
        // In V8 the bear at the beach holds this picture by its name.
        Sprite.Paint("ten hearts", () =>
        [
            .. Enumerable.Range(0, 10).Select(i =>
            {
                // 4.5 is the middle of 0 to 9, so the cards spread evenly to both sides: the first
                // leans -58.5 degrees, the fifth and sixth -6.5 and 6.5, the last 58.5. Another
                // number of cards needs another middle.
                var lean = (i - 4.5f) * 13;
                var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
                // The cards stand on an arc of radius 210 around a point 130 below the middle, so
                // the first lands near (-179, -20) and the fifth near (-24, 79). The heart sits
                // left of the card's middle because the next card comes later and further right.
                var card = Group("card", sin * 210, cos * 210 - 130, 120, 180,
                    new Shape { Color = Color.White, Radius = 16, Border = 5, BorderColor = "#C9D5E4" },
                    Pic("❤️", -22, 45, 56));
                // A positive turn leans to the left, but a positive lean lies to the right, so the
                // sign is flipped. The first card, on the left, is turned by 58.5.
                return card.Turned(-lean);
            }),
        ]);
    }

    /// <summary>A dice that shows this number.</summary>
    static Node Dice(string number, float x, float y, float size) => Group("dice", x, y, size, size, new Shape { Color = Color.Clear }, new Springy(), new Hop(),
        // One sees it from above and from the right.
        Cut("M -460 0 L -270 -190 H 610 L 440 20 Z", 90, "#FFFFFF", "#F3EFFA").Sized(size / 1000).At(0, size * .46f),
        Cut("M 0 -460 L 190 -610 V 270 L -20 440 Z", 90, "#CFC5E2", "#A99DC4").Sized(size / 1000).At(size * .46f, 0),
        AsOne(new[] { -.2f, .36f }.Select(x => Oval(x * size, size * .56f, size * .17f, size * .07f, "#4B3F72"))),
        AsOne(new[] { .26f, 0, -.22f }.Select(y => Oval(size * (.555f + y * .12f), size * (y + .06f), size * .07f, size * .15f, "#4B3F72"))),
        Group("front", 0, 0, size, size, new Shape { Color = Color.White, Bottom = "#E6E0F1", Radius = size * .14f }),
        Group("dots", 0, 0, 0, 0, (number switch
        {
            "one" => [(0f, 0f)],
            "three" => [(-.26f, .26f), (0, 0), (.26f, -.26f)],
            _ => new (float X, float Y)[] { (-.24f, .28f), (-.24f, 0), (-.24f, -.28f), (.24f, .28f), (.24f, 0), (.24f, -.28f) },
        }).Select(dot => Pill("dot", dot.X * size, dot.Y * size, size * .18f, size * .18f, number == "one" ? Color.Red : "#4B3F72"))));

    /// <summary>A six is a house with six windows.</summary>
    static Node DiceHouse(float x, float y, float size) => AsOne([Dice("six", x, y, size),
        .. new[] { -.24f, .24f }.SelectMany(side => new[] { .28f, 0, -.28f }.Select(up => Group("window", x + side * size, y + up * size, size * .25f, size * .25f,
            new Mask { Radius = size * .125f }, Box(0, 0, size * .3f, size * .3f, 0, "#FFE08A", "#FFB94F"), Friend("mouse", 0, up == 0 ? Pose.Cheer : Pose.Wave, size * .00095f, -size * .25f).Meant())))]);

    /// <summary>
    /// The answers about first and last rest on where the racers stand. In both races the finish
    /// and the one who has arrived share x = 560, and Panda is last because -640 is furthest from
    /// it. Move a racer, its spot and the finish with this in mind.
    /// </summary>
    public Node V5()
    {
        // TapAndSee gets a function, so the pages are built when it is called. On the first page
        // "card" has no arm in Plays and comes with Pose.Hold, so Fox gets the fan.
        return TapAndSee(Then.TurnsOver, () => AskOnPages(Place.LivingRoom, "mei",
            new QuestionPage("It has six sides and lots of dots.", "dice", ForOne(Place.Hills, Mood.Day, ("cup", "jun", Pose.Cheer), ("dice", "rabbit", Pose.SitOnTheGround), ("card", "fox", Pose.Hold)), "Run, Mouse! The dice is coming!")
                .Then(View(Place.Hills, Mood.Evening, 1.4f, Dice("six", -530, 30, 700).Turned(-24).Turns(16, .1f, 2),
                    Friend("mouse", 130, Pose.Run, 1.7f, -420).FacingRight().Feels(Feeling.Scared),
                    Friend("mei", 620, Pose.Run, 1.35f, -420).FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("There are red hearts on them.", "cards", ForOne(Place.Library, Mood.Evening, ("cards", "panda", Pose.Wave), ("chess", "owl", Pose.Think), ("dice", "mei", Pose.Push)), "A house of cards! Don't sneeze, Bear!")
                .Then(View(Place.Library, Mood.Night, 1.4f, CardHouse(-250), Friend("mouse", -250, Pose.Cheer, .75f, 205).Meant(), Friend("bear", 560, Pose.Sneeze, 1.4f, -430))),
            new QuestionPage("Who is first? She wins!", "snail",
                OneOf(Place.Meadow, Mood.Day, [Finish(560)], ("rabbit", -640, Friend("rabbit", -640, Pose.Run, 1.2f, Feet).FacingRight()),
                    ("bear", -110, Friend("bear", -110, Pose.Run, 1.15f, Feet).FacingRight()), ("snail", 560, Friend("snail", 560, size: 1.5f, y: Feet))),
                "Snail has won! She started yesterday.")
                .Then(View(Place.Meadow, Mood.Night, 1.5f, new Confetti(), Friend("snail", -200, size: 2.4f, y: -420), Pic("🏆", 480, -110, 620))),
            new QuestionPage("Who is last? He loses.", "panda",
                OneOf(Place.Mountains, Mood.Snow, [Finish(560)], ("panda", -640, Friend("panda", -640, Pose.Ski, 1.15f, Feet).FacingRight()),
                    ("mouse", 30, Friend("mouse", 30, Pose.Ski, 1.5f, Feet).FacingRight()), ("fox", 560, Friend("fox", 560, Pose.Cheer, 1.15f, Feet))),
                "Panda has lost, but he has an ice cream.")
                .Then(View(Place.Mountains, Mood.Evening | Mood.Snow, 1.5f, Friend("panda", -60, Pose.Eat, 1.6f, -430, "🍦").Feels(Feeling.Yummy), Kit.Near("fir snow", 800, 60, 1100))),
            new QuestionPage("Kings and queens live on this board.", "chess", ForOne(Place.Castle, Mood.Day, ("dice", "bear", Pose.Cheer), ("cards", "fox", Pose.Hold), ("chess", "mei", Pose.Wave)), "Yes! That's chess. Look, the horse can jump.")
                .Then(View(Place.Castle, Mood.Evening, 1.3f,
                    [.. Squares(9, 240, 120, -335), Pawn(-700, -330, 1.2f), Pic("♟️", 690, -130, 420), Friend("🐎", 260, Pose.Jump, 1, -330).Bobs(0, 60, .1f).Bobs(0, 60, 1).Meant(),
                        Friend("🤴", -390, Pose.Head, 1.05f, -400).Feels(Feeling.Surprised)]))));
    }

    /// <summary>Three cards, and two on top of them.</summary>
    static Node CardHouse(float x) => AsOne([.. new[] { (-215, -255, 4), (0, -260, -3), (215, -255, 5), (-105, 55, -5), (110, 55, 4) }.Select(at =>
        Pic("playing card", x + at.Item1, at.Item2, 330).Turned(at.Item3).Wobbles(2, .4f))]);

    /// <summary>
    /// Four lists run side by side here: the things with shadows, the riddles, the Told scenes and
    /// the pictures in ThenUsed. All go dice, card, cup, chess piece, so adding, removing or moving
    /// one means doing the same in the other three.
    /// </summary>
    public Node V6()
    {
        // The result is kept because the finished tree is changed once more below. The nodes are
        // found there by name, so "excercise" has to keep this spelling. The loop takes
        // Children[0], so each shadow needs a child, and it replaces that child's scale instead of
        // multiplying it.
        var shadows = Shadows(
        [
            Taught("dice", "It's my turn. I'm rolling the dice!"),
            new("card", "playing card", "It's your turn. Take a card!", ""),
            new("cup", "🏆", "<by=mouse>I win, and I get a cup!", ""),
            new("chess piece", "♟️", "<by=bear>I lose. That was my last chess piece!", ""),
        ], besides: ["🧩", "🪁"], riddles: ["It has six sides. Which shadow is it?", "There is a red heart on it.", "The winner gets it.", "It lives on a black and white board."]).ToldOn(
            Told(Place.Zoo, "dice",
                Friend("jun", -480, Pose.Beg, 1.4f, -430).FacingRight().Feels(Feeling.Happy),
                Friend("🐘", 420, Pose.Cheer, 1.2f, -400), Pic(TheDice, 40, 330, 260).Moves(-330, -260, .6f, .9f).Turns(360, .6f, .9f).Sounds("fx:bounce", 1.4f)),
            Told(Place.Beach, "card",
                Friend("fox", -480, Pose.Explain, 1.4f, -430).FacingRight(),
                AsOne(SideBySide(3, 230).Select((x, i) => Pic("playing card", 330 + x, -60 + i % 2 * 40, 400).Turned(12 - i * 12)))),
            // She lives in it.
            Told(Place.Party, "cup",
                Friend("mouse", 0, Pose.Cheer, 1.1f, -60).Feels(Feeling.Proud).Floating(),
                Pic("🏆", 0, -130, 700).Floating()),
            Told(Place.Garden, "chess piece",
                Friend("bear", -430, Pose.Head, 1.45f, -440).FacingRight().Feels(Feeling.Sad),
                Pic("♟️", 230, -110, 560).Turns(88, 1.2f, .4f).Moves(330, -230, 1.2f, .4f).Sounds("fx:bounce", 1.5f), Friend("🐜", 760, Pose.Cheer, .8f, -390).Feels(Feeling.Proud)))
            .In(Mood.Night).Bare().WithoutCards(
                Landscape(Place.Theatre, 1, 0, 0),
                Cut("M -760 420 L -980 -560 H 980 Z", 0, "#FFF3C44D").At(0, 60), Oval(0, 250, 1500, 620, "#FFF8DC", "#FFE39A").Edged(30, "#FFF3C480"))
            // Somebody was behind each of them.
            .ThenUsed(
                AsOne(Pic(TheDice, 0, -40, 240), Friend("pip", 0, Pose.Cheer, .25f, 62)),
                Friend("fox", 0, Pose.Hold, .56f, -165, "playing card").Floating(),
                AsOne(Friend("rabbit", 0, Pose.Cheer, .3f, 5).Floating(), Pic("🏆", 0, -35, 250)),
                AsOne(Friend("bear", -50, Pose.Wave, .54f, -165).Floating(), Pic("♟️", 75, -40, 250)));
        // They are larger than life.
        foreach (var shadow in shadows["excercise"]["shadows"].Children) shadow.Children[0].Scale = new(1.6f);
        // And Mouse has held the lamp.
        shadows["excercise"].Add(Later("guests", Group("", 0, 0, 0, 0,
            Friend("jun", -660, Pose.Clap, .8f, -400), Friend("panda", -380, Pose.Cheer, .75f, -400), Friend("mouse", 10, Pose.Hold, .95f, -410, "🔦").Feels(Feeling.Proud), Friend("owl", 330, Pose.Clap, .85f, -400), Friend("mei", 660, Pose.Cheer, .8f, -400))));
        return shadows;
    }

    /// <summary>
    /// The sign comes last, after the given pieces, and V6 passes the name of the shadow that the
    /// scene belongs to.
    /// </summary>
    static Node Told(Place place, string word, params IEnumerable<IPiece?> with) => View(place, Mood.Evening, 1.4f, 100, 40, [.. with, Sign(word, 640, 400, 90)]);

    // A word is enough, and the game begins. Mouse plays with each of them.
    public Node V7()
    {
        // Friends here stand at this height, except Mouse in the cup at 20 and at the chess table
        // at -35.
        const float feet = -215;
        static Node Dreams(Node who) => AsOne(who, Thinks("❓", 260, 170, 520));
        // Each call makes a new finish, as the page for "win" needs one before and one after. At
        // moves the wrapper from AsOne, so the Finish inside keeps its 160, the x where the winner
        // stands.
        static Node Goal() => AsOne(Finish(160)).At(0, 150);
        // Each page ends with two pictures, first the wish or the race, then how it turns out. The
        // words have to be spelled as in Words.
        var wanted = Wanted.OnPages(
            (new(Place.Playground, Mood.Evening), "dice", "Mei wants to throw something.", "Six! It's your turn.",
                Dreams(Friend("mei", -330, Pose.Beg, 1.15f, feet).FacingRight().Feels(Feeling.Bored)),
                AsOne(Friend("mei", -480, Pose.Throw, 1.15f, feet, TheDice).FacingRight(), Friend("mouse", 520, Pose.Push, 1.2f, feet).AtIt().Feels(Feeling.Laughs), Dice("six", 130, -20, 380).Turns(360, .1f, .7f))),
            (new(Place.Library, Mood.Night), "cards", "Fox wants to hide something in his hands.", "<by=fox>Don't look! They're my cards.",
                Dreams(Friend("fox", -330, Pose.Beg, 1.1f, feet).FacingRight().Feels(Feeling.Shy)),
                AsOne(Friend("mouse", 330, Pose.Eyes, 1.2f, feet).Feels(Feeling.Laughs), Friend("fox", -200, Pose.Hold, 1.15f, feet, Cards).Feels(Feeling.Surprised))),
            (new(Place.Meadow), "win", "Rabbit is first. What does she do?", "<by=rabbit>Hooray, I win!",
                AsOne(Goal(), Friend("rabbit", 160, Pose.Run, 1, feet).FacingRight(), Friend("mouse", -480, Pose.Run, 1.1f, feet).FacingRight().Feels(Feeling.Worried)),
                AsOne(Goal(), Friend("rabbit", 160, Pose.Cheer, 1, feet).Feels(Feeling.Proud),
                    // She has a place in it already.
                    Friend("mouse", -430, Pose.Cheer, .9f, 20).Floating().Meant(), Cup(-430, 430, feet))),
            (new(Place.Hills, Mood.Evening), "lose", "Panda is last. What does he do?", "<by=panda>I lose, but I can laugh.",
                AsOne(Goal(), Friend("mouse", 160, Pose.Cheer, 1.1f, feet).Feels(Feeling.Proud), Friend("panda", -480, Pose.Run, 1, feet).FacingRight().Feels(Feeling.Worried)),
                AsOne(Friend("panda", -200, Pose.Laugh, 1.05f, feet), Friend("mouse", 290, Pose.Laugh, 1.1f, feet), Cup(660, 430, feet))),
            (new(Place.Castle, Mood.Evening), "chess", "Owl wants to move her king.", "Let's play chess! You go first.",
                Dreams(Friend("owl", -330, Pose.Beg, 1.2f, feet).FacingRight()),
                AsOne(Friend("owl", -430, Pose.Point, 1.2f, feet).FacingRight(), Table(230, feet, 700, 180), Pic(Chess, 130, 130, 400), Friend("mouse", 430, Pose.Think, .8f, -35))));
        wanted.Add(new WordsComeBack());
        return wanted;
    }
}

/// <summary>Each question may choose among all words again.</summary>
public sealed class WordsComeBack : Component
{
    /// <summary>
    /// The question number seen last. It starts at 0, so nothing happens while questionNum is still
    /// 0.
    /// </summary>
    int asked;

    protected override void OnFrame()
    {
        // The part has to be on the same node as this component, which is why V7 adds it to the
        // result of OnPages. The ! only quiets the compiler.
        var part = Node.Get<GladDragPart>()!;
        // A frame with the same number ends here, so the words get Show() once for each change.
        // When questionNum goes from 1 to 2, one frame passes and the next finds them equal.
        if (part.questionNum == asked) return;
        asked = part.questionNum;
        foreach (var word in part.dragItemList) word.Show();
    }
}
