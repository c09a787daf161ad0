/*
 * Gives the lesson its cover, places, hosts and words, and eight parts, V1 to V8, from a story to
 * closing cards. Most parts only hand words and pictures to a ready-made form such as Dialogue or
 * Shadows. V1 draws more itself: its pages share the rainy room, the game table, the dice and the
 * height of the table top. There two lines are spoken over one page, so the times in the page
 * decide what is seen with which line.
 */
namespace Kestova.Camps;

/// <summary>It rains all day, and Mouse wins every game.</summary>
public sealed class C5_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It's my turn!", "🎲");

    /// <summary>
    /// Eight places for eight parts, and Hosts has eight entries too, so the two lists should be
    /// kept equally long.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Theatre, Place.Room, Place.Library, Place.Playground, Place.Bedroom, Place.LivingRoom, Place.Party];

    public override string[] Hosts => ["fox", "robot", "mouse", "panda", "mei", "jun", "bear", "pip"];

    /// <summary>
    /// V3, V5 and V7 all work from this one list. V8 writes the same five names on its cards by
    /// hand, so a changed word has to be changed there too.
    /// </summary>
    static readonly Word[] words =
    [
        new("dice", "🎲", "I throw the dice.", "What do we throw?"),
        new("cards", "playing cards", "I hold the cards in my hand.", "What do we hold in our hands?"),
        new("win", "🏆", "I'm the first! I win!", "I'm the first. Do I win or lose?"),
        new("lose", "🙁", "I'm the last. I lose.", "I'm the last. Do I win or lose?"),
        new("chess", "♟️", "Let's play chess!", "The game has a king and a queen. What is it?"),
    ];

    /// <summary>
    /// How high the table top is. A thing lies on it when its middle is half its size higher: a
    /// chess piece of 150 is at top + 75 = -16. The number isn't worked out from GameTable, so if
    /// the table moves, this has to be set again.
    /// </summary>
    const float top = -91;

    /// <summary>
    /// On the pages it comes before the pieces, cards and cups, or it would cover them.
    /// </summary>
    static Node GameTable(float x = 0) => Table(x, Ground - 10, 560, 270);

    /// <summary>A dice that shows this number.</summary>
    static Node Dice(string number, float x, float y, float size) => Group("dice", x, y, size, size, new Shape { Color = "#F2647A", Bottom = "#D9405C", Radius = size * .2f, Shadow = size * .04f }, new Springy(), new Hop(),
        Group("dots", 0, 0, 0, 0, (number switch
        {
            "one" => [(0f, 0f)],
            "three" => [(-.26f, .26f), (0, 0), (.26f, -.26f)],
            _ => new (float X, float Y)[] { (-.24f, .28f), (-.24f, 0), (-.24f, -.28f), (.24f, .28f), (.24f, 0), (.24f, -.28f) },
        }).Select(dot => Pill("dot", dot.X * size, dot.Y * size, size * .18f, size * .18f, Color.White))));

    /// <summary>
    /// Each call makes a new backdrop, so no two pages share one.
    /// </summary>
    static Backdrop Rainy => new(Place.LivingRoom, Mood.Rain);

    /// <summary>
    /// What belongs to the second line starts late, from about 3 on, and longer or shorter lines
    /// need other times. Mouse's chess piece goes up and down twice, from 2.8 to 4.05, and only
    /// then, at 4.2, does the other one fall. Her five cards start at 3.4, 3.65, 3.9, 4.15 and 4.4
    /// and go to -200, -100, 0, 100 and 200, and the cups wait until 5.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Rain, rain, rain! What can we do all day?"), ("mei", "I know! Let's play games!")],
            Page(Rainy, Friend("fox", -330, Pose.Think), Friend("mei", 1200, holds: "🎲").Walks(380, 2).Does(Pose.Cheer, 4.5f))),
        ([("fox", "Let's play chess, Mouse. It's your turn."), ("mouse", "Hop, hop, hop. I win!")],
            Page(Rainy, Friend("fox", -480, Pose.Point).Does(Pose.Head, 4.6f), Friend("mouse", 470, Pose.Think).Does(Pose.Cheer, 4.4f), GameTable(), Pic("♟️", -150, top + 75, 150).Turns(90, 4.2f, .3f).Moves(-190, top + 40, 4.2f, .3f), Pic("♟️", 170, top + 75, 150).Moves(90, top + 150, 2.8f, .25f).Moves(20, top + 75, 3.1f, .25f).Moves(-30, top + 150, 3.5f, .25f).Moves(-60, top + 75, 3.8f, .25f), Big("🏆", 470, 200, 190).Comes(4.6f))),
        ([("bear", "Now we play cards. I have two good ones!"), ("mouse", "And I have five. I win again!")],
            Page(Rainy, [Friend("bear", -520, holds: "playing cards").Does(Pose.Head, 5), Friend("mouse", 470, Pose.Stand).Does(Pose.Cheer, 3.6f), GameTable(),
                .. Enumerable.Range(0, 5).Select(i => Pic("playing card", 300, top + 190, 130).Comes(3.4f + i * .25f).Moves(-200 + i * 100, top + 60, 3.4f + i * .25f, .3f)), Big("🏆", 380, 200, 170).Comes(5), Big("🏆", 560, 200, 170).Comes(5.2f)])),
        ([("panda", "I throw the dice. Oh no, it's a one!"), ("mouse", "It's my turn. Six! And six again!")],
            Page(Rainy, Friend("panda", -540, Pose.Point).Does(Pose.Head, 2), Friend("mouse", 470, Pose.Think).Does(Pose.Cheer, 4.4f), GameTable(),
                Dice("one", -400, 150, 150).Moves(-140, top + 75, .2f, .7f).Turns(-360, .2f, .7f).Sounds("fx:bounce", .9f), Dice("six", 330, 90, 150).Comes(3.4f).Moves(110, top + 75, 3.5f, .7f).Turns(360, 3.5f, .7f).Sounds("fx:bounce", 4.2f), Big("🏆", 470, 200, 190).Comes(4.8f))),
        ([("fox", "Wait! What is that on the dice?"), ("bear", "It's a very small paw!")],
            Page(Rainy, Friend("fox", -700, Pose.Point), Friend("bear", 720, Pose.Think).Does(Pose.Point, 2.6f), Friend("mouse", 265, Pose.Hold, 1.25f), Dice("six", -30, -120, 440), Paw(165, -110).Moves(135, -110, .5f, .4f).Moves(165, -110, 1.2f, .4f).Moves(135, -110, 2.4f, .4f))),
        ([("mouse", "I'm sorry. I like to win so much!"), ("fox", "It's your turn, Mouse. Your turn to make tea!")],
            Page(Rainy, [Friend("fox", -400, Pose.Stand).Does(Pose.Point, 2.6f), Friend("bear", -745, Pose.Stand), Friend("mouse", 520, Pose.Think).Gets("🫖", 5), GameTable(90), .. SideBySide(4, 120).Select((x, i) => Big("🍵", 90 + x, top + 55, 115).Comes(4 + i * .25f))])));

    // An arm in a pink sleeve that comes from behind.
    static Node Paw(float x, float y) => Group("paw", x, y, 0, 0, [Pill("sleeve", 80, 0, 170, 66, "#FFB8D2"), Pill("hand", -20, 0, 96, 88, "#CFC6DE"), .. new[] { -28f, 0, 28 }.Select(up => Pill("finger", -62 + Math.Abs(up) / 4, up, 50, 32, "#DDD5EA"))]);

    public Node V2() => ShowRound("robot",
        ("🎲", ["This is a dice. We throw it.", "Now it's your turn!"]), ("playing cards", ["We hold the cards in our hands.", "Don't look at my cards!"]), ("♟️", ["This is chess. It's black and white."]),
        ("🏆", ["You are the first? You win!"]), ("🙁", ["You are the last? You lose.", "Let's play again!"]));

    public Node V3() => TellAndAsk(words);

    /// <summary>
    /// The third text is the picture for the line, so it has to fit what is said just then.
    /// </summary>
    public Node V4() => Dialogue(
        ("panda", "Let's play cards, Robot!", "playing cards"),
        ("robot", "Good idea. It's your turn, Panda.", "👉"),
        ("panda", "Do you have a heart?", "❤️"),
        ("robot", "No, I don't. I have a battery.", "🔋"),
        ("panda", "A heart on your cards, Robot!", "playing cards"),
        ("robot", "Oh! I have ten hearts. Do I win?", "🏆"),
        ("panda", "Yes, you do. And I lose again!", "🙁"));

    public Node V5() => TapAndSee(words, Then.TurnsOver);

    /// <summary>
    /// The names here say what the shape is, a card, a cup or a face, and not always the word that
    /// is taught: the cup stands for winning and the face for losing.
    /// </summary>
    public Node V6() => Shadows(
    [
        new("dice", "🎲", "It's my turn. I throw the dice.", ""),
        new("card", "playing card", "It's your turn. Take a card!", ""),
        new("cup", "🏆", "I win, and I get a cup!", ""),
        new("face", "🙁", "I lose. Look at my sad face!", ""),
    ]);

    public Node V7() => NameThem(words);

    /// <summary>
    /// The cards come first and the questions after them, and each question has to name one of the
    /// cards. Tea and rain are never asked for. Dice, cards, win and chess are asked for twice,
    /// mouse and lose once, which makes ten questions for eight cards.
    /// </summary>
    public Node V8() => ClosingCards(
        [("dice", "🎲"), ("cards", "playing cards"), ("win", "🏆"), ("lose", "🙁"), ("chess", "♟️"), ("mouse", "🐭"), ("tea", "🍵"), ("rain", "🌧️")],
        ("It's your turn. Throw it!", "dice"), ("I'm the first. Do I win or lose?", "win"), ("Let's play chess! Find the chess game.", "chess"), ("Who wins all the games?", "mouse"), ("Hold them in your hand. I can't see them.", "cards"),
        ("I'm the last. Do I win or lose?", "lose"), ("It has dots: one, two, three, four, five, six.", "dice"), ("The game has a king and a queen.", "chess"), ("Let's play cards! Find the cards.", "cards"), ("Hurray, I have a cup! Do I win or lose?", "win"));
}
