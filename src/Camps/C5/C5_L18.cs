using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>It rains all day, and Mouse wins every game.</summary>
public sealed class C5_L18 : Lesson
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

    public override Word[] Words =>
    [
        new("dice", "🎲", "The dice rolls under the sofa.", "It rolls and rolls. What is it?"),
        new("cards", "playing cards", "I hide my cards from you.", "Don't look! What do I hold in my hand?"),
        new("win", Wins, "I'm first. Hooray, I win!", "I'm first! Do I win or lose?"),
        new("lose", Loses, "I'm last. I lose, but I can laugh.", "I'm last! Do I win or lose?"),
        new("chess", "chessboard", "Let's play chess! My horse can jump.", "Which game has a king and a queen?"),
    ];

    public override Phrase[] Phrases => ["Let's play chess!", ("It's your turn.", "👉")];

    public override Phrase[] Tale => ["It rains all day, and the friends play games.",  "Mouse always wins, until they see her small paw on the dice."];

    const string Wins = "rabbit wins a cup", Loses = "panda has one card left";

    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Wins, "#8ED4FA", "#FFF3B8", () =>
        [
            Friend("rabbit", -80, Pose.Cheer, 1.2f, -500).Feels(Feeling.Happy),
            Pic("🏆", 130, -110, 350),
        ]);
        Views.Bust(Loses, "#9FB2CC", "#DDE6F0", "panda", Feeling.Sad, "playing card");
        Sprite.Paint("battery door", () =>
        [
            Box(60, 0, 400, 460, 50, "#3F4A6B"),
            Pic("🔋", 60, 0, 330),
            Cut("M -240 -230 L -140 -200 L -140 200 L -240 230 Z", 16, "#DDE5F0", "#A9B7CC"),
        ]);
        Sprite.Paint("ten hearts", () =>
        [
            .. Enumerable.Range(0, 10).Select(i =>
            {
                var lean = (i - 4.5f) * 13;
                var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
                var card = Group("card", sin * 210, cos * 210 - 130, 120, 180,
                    new Shape { Color = Color.White, Radius = 16, Border = 5, BorderColor = "#C9D5E4" },
                    Pic("❤️", -22, 45, 56));
                return card.Turned(-lean);
            }),
        ]);
    }

    const float top = -91;

    static Node GameTable(float x = 0) => Table(x, Ground - 10, 560, 270);

    /// <summary>A dice that shows this number.</summary>
    static Node Dice(string number, float x, float y, float size) => Group("dice", x, y, size, size, new Shape
    {
        Color = "#FFFFFF",
        Bottom = "#CFC8DE",
        Radius = size * .2f,
        Shadow = size * .04f,
    }, new Springy(), new Hop(),
        Group("dots", 0, 0, 0, 0, (number switch
        {
            "one" => [(0f, 0f)],
            "three" => [(-.26f, .26f), (0, 0), (.26f, -.26f)],
            _ => new (float X, float Y)[] { (-.24f, .28f), (-.24f, 0), (-.24f, -.28f), (.24f, .28f), (.24f, 0), (.24f, -.28f) },
        }).Select(dot => Pill("dot", dot.X * size, dot.Y * size, size * .18f, size * .18f, number == "one" ? Color.Red : "#4B3F72"))));

    static Backdrop Rainy => new(Place.LivingRoom, Mood.Rain);

    // Mouse holds it up, and each one is bigger than the last.
    static Node Cup(float size, float at) => Pic("🏆", 470, size / 2 - 5, size).Comes(at).Bobs(0, 50, at + .3f).Bobs(0, 50, at + 1);

    static Node Winner(float at) => Friend("mouse", 470, Pose.Think, 1.1f).Does(Pose.Cheer, at).Feels(Feeling.Happy, at);

    public Node V1() => Story(
        ([("fox", "Rain, rain, rain! What can we do all day?"), ("mei", "I know! Let's play games!")],
            Page(Rainy,
                Friend("fox", -330, Pose.Think).Feels(Feeling.Bored),
                Friend("mei", 1200, holds: "🎲").Walks(380, 2).Does(Pose.Cheer, 4.5f))),
        ([("fox", "Let's play chess, Mouse. It's your turn."), ("mouse", "Hop, hop, hop. I win!")],
            Page(Rainy,
                Friend("fox", -480, Pose.Point).Does(Pose.Head, 4.6f),
                Winner(4.4f),
                GameTable(),
                Pic("♟️", -150, top + 75, 150).Turns(90, 4.2f, .3f).Moves(-190, top + 40, 4.2f, .3f),
                Pic("♟️", 170, top + 75, 150)
                    .Moves(90, top + 150, 2.8f, .25f).Moves(20, top + 75, 3.1f, .25f).Moves(-30, top + 150, 3.5f, .25f).Moves(-60, top + 75, 3.8f, .25f),
                Cup(130, 4.6f))),
        ([("bear", "Now let's play cards. I have two good ones!"), ("mouse", "And I have five. I win again!")],
            Page(Rainy,
            [
                Friend("bear", -520, holds: "playing cards").Does(Pose.Head, 5),
                Winner(4.9f),
                GameTable(),
                .. Enumerable.Range(0, 5).Select(i => Pic("playing card", 300, top + 190, 130)
                    .Comes(3.4f + i * .25f).Moves(-200 + i * 100, top + 60, 3.4f + i * .25f, .3f)),
                Cup(200, 5),
            ])),
        ([("panda", "I'm throwing the dice. Oh no, it's a one!"), ("mouse", "It's my turn. Six! And six again!")],
            Page(Rainy,
                Friend("panda", -540, Pose.Throw, holds: "🎲").Does(Pose.Head, 2),
                Winner(4.6f),
                GameTable(),
                Dice("one", -400, 150, 150).Moves(-140, top + 75, .2f, .7f).Turns(-360, .2f, .7f).Sounds("fx:bounce", .9f),
                Dice("six", 330, 90, 150).Comes(3.4f).Moves(110, top + 75, 3.5f, .7f).Turns(360, 3.5f, .7f).Sounds("fx:bounce", 4.2f),
                Cup(290, 4.8f))),
        ([("fox", "Wait! What is that on the dice?"), ("bear", "It's a very small paw!")],
            Page(Rainy,
                Friend("fox", -700, Pose.Point),
                Friend("bear", 720, Pose.Think).Does(Pose.Point, 2.6f).Feels(Feeling.Surprised, 2.6f),
                Friend("mouse", 265, Pose.Hold, 1.25f).Feels(Feeling.Shy, 2.6f),
                Dice("six", -30, -120, 440),
                Paw(165, -110).Moves(135, -110, .5f, .4f).Moves(165, -110, 1.2f, .4f).Moves(135, -110, 2.4f, .4f))),
        ([("mouse", "I'm sorry. I just love winning!"), ("fox", "It's your turn, Mouse. Your turn to make tea!")],
            Page(Rainy,
            [
                Friend("fox", -400, Pose.Stand).Does(Pose.Point, 2.6f),
                Friend("bear", -745, Pose.Stand),
                Friend("mouse", 520, Pose.Hold, 1.1f).Feels(Feeling.Shy).Gets("🫖", 4),
                GameTable(90),
                .. SideBySide(4, 120).Select((x, i) => Big("🍵", 90 + x, top + 55, 115).Comes(4 + i * .25f)),
            ])));

    // An arm in a pink sleeve that comes from behind.
    static Node Paw(float x, float y) => Group("paw", x, y, 0, 0,
    [
        Pill("sleeve", 80, 0, 170, 66, "#FFB8D2"),
        Pill("hand", -20, 0, 96, 88, "#CFC6DE"),
        .. new[] { -28f, 0, 28 }.Select(up => Pill("finger", -62 + Math.Abs(up) / 4, up, 50, 32, "#DDD5EA")),
    ]);

    // Behind the table somebody plays.
    static Node Plays(params IEnumerable<Node> who) => Group("game", 0, 0, 0, 0, who);

    public Node V2() => ShowRound("robot",
        ("🎲", ["This is a dice. We throw it.", "Now it's your turn!"], Plays(
            Friend("mei", 0, Pose.Throw, .85f, -150, "🎲"))),
        ("playing cards", ["We hold the cards in our hands.", "Don't look at my cards!"], Plays(
            Friend("fox", 0, Pose.Hold, .85f, -130, "playing cards").Looks(-7))),
        ("chessboard", ["This is chess. It's black and white."], Plays(
            Friend("owl", 0, Pose.Think, .85f, -60),
            Pic("chessboard", 0, 80, 220))),
        ("🏆", ["Are you first? Then you win!"], Plays(
            Friend("rabbit", 0, Pose.Cheer, .85f, -130).Feels(Feeling.Proud),
            Pic("🏆", 180, 235, 160))),
        ("playing card", ["Are you last? Then you lose.", "Let's play again!"], Plays(
            Friend("panda", 0, Pose.Hold, .85f, -130, "playing card").Feels(Feeling.Sad).Feels(Feeling.Happy, 2.6f))));

    public Node V3() => TellAndAsk(Words, Telling.Book);

    public Node V4() => Dialogue(
        ("panda holds playing cards", "Let's play cards, Robot!"),
        ("robot happy points", "Good idea. It's your turn, Panda."),
        ("panda", "Do you have a heart?"),
        ("robot", "No, I don't. I have a battery.", "battery door at 580 -75 size .42, panda surprised"),
        ("panda laughs", "A heart on your cards, Robot!", "playing card at 0 -12 size .5"),
        ("robot surprised", "Oh! I have ten hearts. Do I win?", "playing card goes, ten hearts at 0 -30 size .95"),
        ("panda happy claps", "I lose, but now you have eleven!", "battery door goes, ❤️ at 580 -75 size .4, robot proud"))
        .Behind(GameTable());

    public Node V5() => StagedIn(Staging.Gallery, () => TapAndSee(Words.Retold(
        ("", "It has six sides and lots of dots."),
        ("", "There are red hearts on them."),
        ("", "Rabbit gets a cup. Does she win or lose?"),
        ("", "Panda is last, and he's sad. Does he win or lose?"),
        ("", "Kings and queens live on this board.")), Then.TurnsOver));

    public Node V6() => Shadows(
    [
        Taught("dice", "It's my turn. Give me the dice!"),
        new("card", "playing card", "It's your turn. Take a card!", ""),
        new("cup", "🏆", "I win, and I get a cup!", ""),
        new("chess piece", "♟️", "I lose. That was my last chess piece!", ""),
    ]).ToldOn(
        Told("dice",
            Friend("jun", -420, Pose.Point, 1.1f).Feels(Feeling.Happy),
            Pic("🎲", 650, -170, 300).Moves(60, -170, .3f, 1.2f).Turns(360, .3f, 1.2f).Sounds("fx:bounce", 1.2f)),
        Told("card",
            Friend("fox", -420, Pose.Point, 1.1f),
            Big("playing card", 90, 0, 420)),
        Told("cup",
            Friend("rabbit", -420, Pose.Cheer, 1.1f).Feels(Feeling.Proud),
            Big("🏆", 90, -60, 460)),
        Told("chess piece",
            Friend("bear", -420, Pose.Head, 1.1f).Feels(Feeling.Sad),
            Pic("♟️", 90, -90, 420).Turns(88, 1.8f, .4f).Moves(90, -190, 1.8f, .4f).Sounds("fx:bounce", 2.1f)));

    static Node Told(string word, params IEnumerable<Node> with) => Page(Place.Bedroom, [.. with, Sign(word, 600, 330, 90)]);

    // Five friends want to play, and a word is enough.
    public Node V7() => Wanted.Words(Place.Playground, [HighGround.Grass(-70)],
        [
            Wanted.By(0, "dice", "mei", .85f, Feeling.Bored, "🎲", Pose.Throw, "🎲", Dice("six", -640, -130, 120).Turns(360, .1f, .7f)),
            Wanted.By(1, "cards", "fox", .78f, Feeling.Shy, "playing cards", Pose.Hold, "playing cards"),
            Wanted.By(2, "win", "rabbit", .8f, Feeling.Proud, "🏆", Pose.Cheer, null, Pic("🏆", 0, 330, 170).Bobs(0, 50, .1f).Bobs(0, 50, .8f)),
            Wanted.By(3, "lose", "panda", .74f, Feeling.Sad, "playing card", Pose.Laugh, null, Pic("playing card", 490, -150, 110).Turns(70, .1f, .4f)),
            Wanted.By(4, "chess", "owl", .8f, Feeling.Friendly, "chessboard", Pose.Cheer, null, Table(780, -235, 300, 150), Pic("chessboard", 780, -10, 210)),
        ],
        ("dice", "Mei wants to throw something.", "Six! It's your turn."),
        ("cards", "Fox wants to hide something in his hands.", "Don't look! They are my cards."),
        ("win", "Rabbit is first. What does she do?", "Hooray, I win!"),
        ("lose", "Panda is last. What does he do?", "I lose, but I can laugh."),
        ("chess", "Owl wants to move her king.", "Let's play chess! You begin."));

    // A party with all the games of the day. Whatever is found goes on with the game.
    public Node V8()
    {
        static Node Present(float x) => Pic("🎁", x, -260, 210);
        return Closing(new CardQuizPart().LooksFor(Place.Party,
            [
                Table(-320, -270, 320, 230, "#FF9F7A"),
                Table(130, -270, 350, 270, "#9BDB72"),
                Pic("podium", 650, -190, 460),
                Host(),
            ],
            [
                Playing("cards", -320, 60, 280, 230, Pic("playing cards", -320, 60, 220),
                    Pic("ten hearts", -320, 80, 420).Grows(.3f, 0, .02f).Grows(1, .1f, .4f)),
                Playing("chess", 130, 120, 320, 270, Pic("chessboard", 130, 110, 290),
                    Pic("chessboard", 130, 110, 290),
                    Pic("🐴", -20, 170, 130).Moves(130, 350, .1f, .4f).Moves(300, 180, .5f, .4f)),
                Playing("dice", -100, -275, 190, 180, Pic("🎲", -100, -275, 160),
                    Dice("six", -100, -275, 150).Moves(10, -80, .1f, .35f).Moves(130, -275, .45f, .35f).Turns(-360, .1f, .7f).Sounds("fx:bounce", .8f)),
                Playing("mouse", 395, -240, 200, 260, AsOne(Pic("🐭", 395, -160, 130), Present(395)),
                    Pic("🐭", 395, -160, 130).Moves(395, -90, .1f, .3f),
                    Pic("🏆", 395, 50, 130).Comes(.4f),
                    Present(395)),
                Playing("win", 650, 100, 220, 370, Friend("rabbit", 650, Pose.Stand, .55f, -60),
                    Friend("rabbit", 650, Pose.Cheer, .55f, -60).Feels(Feeling.Proud),
                    Pic("🏆", 650, 330, 150).Bobs(0, 40, .1f).Bobs(0, 40, .8f)),
                Playing("lose", 845, -170, 190, 340, Friend("panda", 845, Pose.Hold, .5f, -335, "playing card").Feels(Feeling.Sad),
                    Friend("panda", 845, Pose.Laugh, .5f, -335),
                    Pic("❤️", 860, 30, 90).Comes(.3f)),
            ],
            ("It's your turn. Roll it!", "dice"),
            ("I'm first, and everybody claps. I …", "win"),
            ("Let's play chess! Where is the king?", "chess"),
            ("Whose paw is small and very quick?", "mouse"),
            ("Give five to each friend, please.", "cards"),
            ("Everybody is faster than me. I …", "lose"),
            ("Six! Now go six steps. What is it?", "dice"),
            ("The horse jumps, and the queen runs.", "chess"),
            ("Hold them like a fan. What are they?", "cards"),
            ("My name is on the gold cup. I …", "win")), Grows.Cake)
            .Ends("pip", "Now we have cake with our tea!");
    }
}
