using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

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

    /// <summary>A dice that shows this number.</summary>
    static Node Dice(string number, float x, float y, float size) => Group("dice", x, y, size, size, new Shape { Color = Color.Clear }, new Springy(), new Hop(),
        // Its other sides reach back behind the one in front.
        AsOne(Enumerable.Range(0, 14).Select(i => Group("side", size * (.14f - i * .01f), size * (.14f - i * .01f), size * .99f, size * .99f, new Shape { Color = "#BDB4D3", Radius = size * .2f }))),
        Group("front", 0, 0, size, size, new Shape { Color = Color.White, Bottom = "#DDD7EA", Radius = size * .2f }),
        Group("dots", 0, 0, 0, 0, (number switch
        {
            "one" => [(0f, 0f)],
            "three" => [(-.26f, .26f), (0, 0), (.26f, -.26f)],
            _ => new (float X, float Y)[] { (-.24f, .28f), (-.24f, 0), (-.24f, -.28f), (.24f, .28f), (.24f, 0), (.24f, -.28f) },
        }).Select(dot => Pill("dot", dot.X * size, dot.Y * size, size * .18f, size * .18f, number == "one" ? Color.Red : "#4B3F72"))));

    public Node V6() => Shadows(
    [
        Taught("dice", "It's my turn. Give me the dice!"),
        new("card", "playing card", "It's your turn. Take a card!", ""),
        new("cup", "🏆", "I win, and I get a cup!", ""),
        new("chess piece", "♟️", "I lose. That was my last chess piece!", ""),
    ], riddles: ["It has six sides. Which shadow is it?", "There is a red heart on it.", "Whoever is first gets it.", "It lives on a black and white board."]).ToldOn(
        Told("dice",
            Friend("jun", -480, Pose.Beg, 1.4f, -430).FacingRight().Feels(Feeling.Happy),
            Friend("🐘", 420, Pose.Cheer, 1.2f, -400), Pic("🎲", 40, 330, 260).Floating().Moves(-330, -260, .6f, .9f).Turns(360, .6f, .9f).Sounds("fx:bounce", 1.4f)),
        Told("card",
            Friend("fox", -480, Pose.Explain, 1.4f, -430).FacingRight(),
            AsOne(SideBySide(3, 230).Select((x, i) => Pic("playing card", 330 + x, -60 + i % 2 * 40, 400).Floating().Turned(12 - i * 12)))),
        // She lives in it.
        Told("cup",
            Friend("mouse", 0, Pose.Cheer, 1.1f, -60).Feels(Feeling.Proud).Floating(),
            Pic("🏆", 0, -130, 700).Floating()),
        Told("chess piece",
            Friend("bear", -430, Pose.Head, 1.45f, -440).FacingRight().Feels(Feeling.Sad),
            Pic("♟️", 230, -110, 560).Turns(88, 1.2f, .4f).Moves(330, -230, 1.2f, .4f).Sounds("fx:bounce", 1.5f), Friend("🐜", 760, Pose.Cheer, .8f, -390).Feels(Feeling.Proud)));

    static Node Told(string word, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom), 1.4f, 100, 40, [.. with, Sign(word, 640, 400, 90)]);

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
        ("chess", "Owl wants to move her king.", "Let's play chess! You begin.")).OneInFront();
}
