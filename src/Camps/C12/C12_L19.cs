/*
 * Tells the story of a letter that is slower than its reader, and supplies the words, phrases and
 * pictures that go with it. Paint registers the home-made pictures by name when the module loads;
 * Words and V1 then ask for them by the same constants. V1 strings the tale together line by line,
 * with Home and AtTheDoor framing the living room for it, while Letter draws the letter in four
 * states. Nothing here holds changing state, so the names are the link that has to stay intact.
 */
namespace Kestova.Camps;

/// <summary>Pip writes to Amina in Kenya, and Snail carries the letter. Amina knocks at the door before it has left the garden.</summary>
public sealed partial class C12_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My pen friend", "💌");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.SchoolYard,
        Place.Shop,
        Place.Airport,
        Place.Playground,
        Place.Room,
        Place.Sea,
        Place.Beach,
    ];

    /// <summary>
    /// Nine hosts stand against nine places. Pip opens this list and also the story in V1, which
    /// starts in the first place, the living room.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "owl", "mei", "jun", "rabbit", "snail", "pip"];

    /// <summary>
    /// Some of the questions point at the picture, so the two have to change together: "the red
    /// day" is the red box that Since paints, and the "empty chair" is the one beside Pip in
    /// MissSomeone. The second argument is the picture's name, not the picture.
    /// </summary>
    public override Word[] Words =>
    [
        new("pen friend", PenFriend, "A pen friend is someone you know by heart before you know her face.", "Who gets all your stamps?"),
        new("dear", Dear, "\"Dear\" comes first, even when you're cross.", "How does a letter begin?"),
        new("best wishes", BestWishes, "\"Best wishes\" comes last and keeps the letter warm.", "How does it end?"),
        new("abroad", Abroad, "My uncle lives abroad. He gets up when I go to bed.", "Where do you need a passport?"),
        new("since", Since, "Bear has been hungry since Monday. He's only eaten ten cakes!", "Who's been hungry since the red day?"),
        new("miss someone", MissSomeone, "When you miss someone, even your cake tastes grey.", "Who's looking at an empty chair?"),
    ];

    public override Phrase[] Phrases => [("How long have you lived there?", "🏠"), ("For five years.", "📅"), "I've known her since last summer."];

    /// <summary>
    /// Three weeks is also what V1 counts out: one week, two weeks, then the knock. Whoever changes
    /// the number here has to change those lines.
    /// </summary>
    public override Phrase[] Tale => ["Pip's letter to Kenya takes three weeks.", "The answer is faster: her pen friend is standing at the door."];

    /// <summary>
    /// Keys that join Paint to whoever shows the picture: what is painted as Dear is found again by
    /// Pic(Dear, …) in V1. Use the constant rather than its text, since a mistyped string still
    /// compiles and a mistyped constant doesn't.
    /// </summary>
    const string PenFriend = "two friends and a letter",
        Dear = "letter begins",
        BestWishes = "letter ends",
        Abroad = "suitcase on a globe",
        Since = "calendar since a red day",
        MissSomeone = "pip and an empty chair", Zebra = "stamp with a zebra", NoDear = "letter without its first word", Eaten = "last line of a letter", GreyCake = "grey cake";

    // A letter of which one line shines, and perhaps waits for its words.
    static Node Letter(bool isFirst, bool isWritten = true) => Group("", 0, 0, 600, 600,
        Box(0, 0, 480, 580, 26, "#FFFDF2", "#F6E8C6").Edged(8, "#D9A06B"),
        Box(0, isFirst ? 190 : -190, 440, 130, 30, "#FFE27A"),
        Text(isFirst && !isWritten ? "… Amina," : "Dear Amina,", isFirst ? 68 : 40, isFirst ? 0 : -70, 190, 440, weight: 800),
        Box(-20, 80, 360, 16, 8, "#B9C6DC"),
        Box(0, 30, 400, 16, 8, "#B9C6DC"),
        Box(-40, -20, 320, 16, 8, "#B9C6DC"),
        Box(10, -70, 380, 16, 8, "#B9C6DC"),
        Text(isFirst || isWritten ? "Best wishes, Pip" : "…, Pip", isFirst ? 40 : 54, isFirst ? 30 : 0, -190, 440, weight: 800));

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, and for that it has to be
    /// static, without parameters or result. The pictures are handed over as lambdas: their bodies
    /// run when Sprite calls them. Box and Text count y upwards, but the path in Cut counts it
    /// downwards, which is why the torn upper edge of Eaten has the smaller numbers.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(PenFriend, () =>
        [
            Friend("pip", -190, Pose.Write, .9f, -280),
            Amina.Friend(190, Pose.Read, .85f, -280),
            Pic("💌", 0, 205, 170).Turned(12),
        ]);
        // isFirst puts the yellow bar at 190, behind the greeting, which grows from 40 to 68 and
        // moves from -70 to the middle.
        Sprite.Paint(Dear, 512, () => Letter(isFirst: true));
        Sprite.Paint(BestWishes, 512, () => Letter(isFirst: false));
        // Just the greeting loses its word and reads "… Amina,". The closing line stays whole
        // although isWritten is false, because its test is isFirst || isWritten.
        Sprite.Paint(NoDear, 512, () => Letter(isFirst: true, isWritten: false));
        // Here both flags are false, so the end reads "…, Pip" on the yellow bar at -190. The
        // greeting would need isFirst to lose its word, and still says "Dear Amina,".
        Sprite.Paint(NoWishes, 512, () => Letter(isFirst: false, isWritten: false));
        Sprite.Paint(GreyCake, 256, canvas =>
        {
            // Four rows of five numbers make the new red, green, blue and alpha from the old four
            // and a constant. The first three rows are nearly alike, so colours turn grey: pure
            // red becomes .3, .3, .3. The .24 leaves a breath of blue: pure blue becomes .2, .2,
            // .24. The last row keeps alpha, and with it the cake's outline.
            using var grey = SKColorFilter.CreateColorMatrix([.3f, .5f, .2f, 0, 0, .3f, .5f, .2f, 0, 0, .3f, .5f, .24f, 0, 0, 0, 0, 0, 1, 0]);
            using var ink = new SKPaint { ColorFilter = grey };
            // The paint belongs to the layer, not to the cake: what is drawn before Restore keeps
            // its colours on a layer of its own, and the filter works on the whole of it when that
            // layer is laid down.
            canvas.SaveLayer(ink);
            Drawn.Put(canvas, "🎂", 0, 0, 256);
            // The grey cake reaches the canvas here, before ink and grey are disposed at the end
            // of the lambda.
            canvas.Restore();
        });
        // The goat has left the last line.
        Sprite.Paint(Eaten, () =>
        [
            Cut("M -240 -40 Q -200 -100 -150 -50 Q -110 -110 -50 -56 Q 10 -120 60 -50 Q 120 -104 160 -40 Q 210 -90 240 -30 L 240 110 L -240 110 Z", 10, "#FFFDF2", "#F6E8C6"),
            Text("Best wishes, Pip", 54, 0, -40, 450, weight: 800),
        ]);
        Sprite.Paint(Abroad, () =>
        [
            Pic("🌍", 0, -60, 470),
            Pic("🧳", 110, 160, 230),
            Pic("🏠", -170, -10, 130),
        ]);
        // Sixteen days: indexes 0 to 4 are grey, 5 is the red day, and 6 to 15 are the ten yellow
        // ones that follow it.
        Sprite.Paint(Since, () =>
        [
            Box(0, 0, 570, 560, 40, Color.White, "#F1F5FB").Edged(10, "#5C8FD8"),
            Box(0, 220, 570, 120, 36, "#5C8FD8"),
            .. InRows(16, 4, 126, 100, 0, -50).Select((at, i) => Box(at.X, at.Y, 108, 82, 18, i < 5 ? "#E3E8F0" : i == 5 ? "#F2495C" : "#FFE08A")),
        ]);
        Sprite.Paint(MissSomeone, () =>
        [
            Pic("🪑", 150, -70, 400),
            Friend("pip", -150, Pose.Think, 1.05f, -285).Feels(Feeling.Sad),
        ]);
        // The fox holds this stamp in V1 while Pip speaks of her pen friend.
        Sprite.Paint(Zebra, () =>
        [
            Box(0, 0, 470, 560, 20, "#FFFDF2").Edged(26, "#F2B36B"),
            Pic("🦓", 0, 20, 380),
            Text("KENYA", 64, 0, -210, 400, weight: 800),
        ]);
    }

    // The room, seen from so near.
    static Node Home(float zoom, Mood weather, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, weather, zoom, 0, 60 * zoom - 60, with);

    // The door stands in the wall, and somebody may stand in it.
    static Node AtTheDoor(params IEnumerable<IPiece?> with) => View(Place.LivingRoom, 1.2f, 0, 20, with).Bare();

    /// <summary>
    /// Twelve groups hold fourteen lines, as the weeks of waiting and the reunion have two each. A
    /// line is a speaker, perhaps with a mood as in "pip proud", the words and a picture. Home
    /// passes 60 * zoom - 60 as its last offset: 1 gives 0, 1.5 gives 30. Movements are timed to
    /// follow one another: the flying letter sets off at .8 for .9, turns to the box at 1.7 for 1,
    /// arrives at 2.7 and leaves at 2.8. Change one time and the later ones have to follow.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "\"Dear Amina, how are you? How long have you lived in Kenya?\"",
            Home(1.5f, Mood.Day,
                Table(460, -560, 900, 330),
                Pic(Dear, 460, 70, 640).Turned(-3),
                Friend("pip", -440, Pose.Write, 1.9f, -560)))],
        [("fox surprised", "Who's Amina?",
            Home(1.8f, Mood.Day,
                Friend("pip", 330, Pose.Write, 1.6f, -520),
                Friend("fox", -330, Pose.Point, 2, -760).Looks(8, 2)))],
        [("pip proud", "My pen friend! I've known her since last summer.",
            Home(1.3f, Mood.Day,
                Pic("🎈", 0, 330, 360),
                Friend("pip", -300, Pose.PointUp, 1.5f, -560).Feels(Feeling.Proud),
                Friend("fox", 520, Pose.Hold, 1.35f, -440, holds: Zebra).Feels(Feeling.Surprised)))],
        [("pip happy", "\"Best wishes, Pip.\" Fly, letter, fly!",
            View(Place.Street, Mood.Day, 1.3f,
                Pic("📮", 420, -60, 760),
                Friend("pip", -430, Pose.Jump, 1.45f, -400),
                Pic("💌", -180, 130, 230).Moves(60, 300, .8f, .9f).Moves(400, 70, 1.7f, 1).Grows(.5f, 1.7f, 1).Leaves(2.8f)))],
        [("snail proud", "Good morning! I'm the new postwoman.",
            View(Place.Street, Mood.Day, 1.5f,
                Friend("pip", 680, Pose.Clap, 1.05f, -330),
                Postwoman(-160, -430, 2.7f)))],
        [
            ("bear", "One week.",
                View(Place.Street, Mood.Evening, 1.3f,
                    Pic("📮", 260, -60, 760),
                    Friend("bear", -300, Pose.Ask, 1.5f, -420).Looks(8, 3),
                    Pic("🍂", 620, -300, 190),
                    Pic("🍂", 700, 260, 150).Moves(520, -280, .2f, 1.8f))),
            ("panda tired", "Two weeks.",
                View(Place.Street, Mood.Rain, 1.6f,
                    Pic("📮", 300, -60, 980),
                    Pic("🕸️", 300, 60, 520),
                    Pic("🕷️", 330, 90, 150).Bobs(0, -70, .3f, .6f),
                    Friend("panda", -430, Pose.Sweep, 1.5f, -440),
                    Pic("🍂", -80, -330, 230))),
        ],
        [("rabbit", "You're so quiet, Pip. Do you miss someone?",
            Home(1.2f, Mood.Evening,
                Pic("🪑", 620, -110, 520),
                Friend("pip", 120, Pose.SitOnTheGround, 1.5f, -380).Feels(Feeling.Sad),
                Friend("rabbit", -440, Pose.Ask, 1.35f, -400)))],
        [("pip sad", "I miss Amina, and I've never even met her.",
            View(Place.LivingRoom, Mood.Rain, 1.7f, 560, -90,
                Friend("pip", 320, Pose.Think, 2.2f, -800).Looks(-8, -4)))],
        [("pip surprised", "Three weeks later: knock, knock! Who can that be?",
            AtTheDoor(
                Pic("scenery/door", 300, 120, 940).Floating().Wobbles(2, .3f, .1f).Wobbles(2, 1, .1f),
                Pic("💥", 60, 240, 200).Comes(.3f).Leaves(.8f),
                Friend("pip", -420, Pose.Jump, 1.5f, -400)))],
        [(Amina.Head, "Excuse me, does Pip live here?",
            AtTheDoor(
                Pic("scenery/open door", 330, 120, 940).Floating(),
                Amina.Friend(290, Pose.Wave, 1.15f, -290),
                Pic("🧳", 600, -230, 260),
                Friend("pip", -480, Pose.Mouth, 1.5f, -420).Feels(Feeling.Surprised)))],
        [
            ("pip happy", "Amina! Did you get my letter?",
                Home(1.5f, Mood.Day, Together("pip", Pose.Hug, Amina.Head, 0, 1.75f, -560), Pic("❤️", 60, 400, 170).Comes(.5f))),
            (Amina.Head, "Which letter?",
                Home(1.9f, Mood.Day,
                    Friend("pip", -460, Pose.Stand, 1.9f, -760).Feels(Feeling.Surprised),
                    Amina.Friend(360, Pose.Shrug, 2, -800))),
        ],
        [("snail tired", "Post … for … Kenya. Is it far?",
            View(Place.Garden, 1.2f, 0, 20,
                Friend("pip", -720, Pose.Mouth, 1.15f, -350).Feels(Feeling.Surprised),
                Amina.Friend(-290, Pose.Laugh, 1.15f, -350),
                Postwoman(410, -420, 2.2f)))]).WithAmina();
}

/// <summary>Hands in both words.</summary>
public sealed class HandsInTwo : HandsIn;
