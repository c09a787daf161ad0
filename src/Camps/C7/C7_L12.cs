using System.Runtime.CompilerServices;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Pip doesn't know her birthday. Owl's book does: it's tomorrow, and the friends have one night.</summary>
public sealed class C7_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The third of May", "🎂");

    public override Place[] Places =>
    [
        Place.Playground,
        Place.Park,
        Place.Theatre,
        Place.Party,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "rabbit", "mei", "bear", "mei", "mouse", "panda", "pip"];

    public override Word[] Words =>
    [
        new("date", Date, "A day, a month, and a little number.", "\"The tenth of July\": what is that?"),
        new("first", First, "Nobody is in front of you.", "A, B, C, D … Which letter is A?"),
        new("second", Second, "One step behind the winner.", "Monday, Tuesday, Wednesday … Which day is Tuesday?"),
        new("third", Third, "Still on the steps, hooray!", "Red, orange, yellow: which one is yellow?"),
        new("invitation", Invitation, "Please come, and bring your dancing shoes.", "Come to my party! What do I send you?"),
    ];

    public override Phrase[] Phrases => ["When is your birthday?", "It's on the third of May."];

    public override Phrase[] Tale => ["Pip doesn't know her birthday.", "Owl looks into her big book and reads: \"The third of May: one little egg goes crack.\""];

    const string Date = "calendar May 3", First = "🥇", Second = "🥈", Third = "🥉", Invitation = "card with a cake", Soup = "bear in the soup";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Invitation, 512, () => Group("", 0, 0, 560, 560,
            Pic("✉️", 0, 90, 520),
            Flat("card", 0, -80, 420, 330, "#3D9BFF", 30),
            Pic("🎂", 0, -80, 250)));
        Sprite.Paint(Soup, () =>
        [
            Friend("bear", 0, Pose.Cheer, .95f, -270).Feels(Feeling.Surprised),
            Pic("🥣", 0, -120, 480),
            Pic("💦", -230, 60, 150),
            Pic("🥕", 220, 60, 120),
        ]);
        foreach (var medal in new[] { First, Second, Third })
            Sprite.Paint(Snail(medal), () =>
            [
                Pic("🐌", 90, -90, 420),
                Pic(medal, -110, 70, 410),
            ]);
    }

    // Who has won it in the race.
    static string Snail(string medal) => $"snail with {medal}";

    // What Owl has written down, as large as a friend.
    static Node Book(Sprite picture, string text) => BookPage(text, picture, 170, 20, 1080);

    // A page of the calendar with legs.
    static Node Month(string name, string day, float x, float y, float size = 230) => Group(name, x, y, size, size,
        Flat("leg", -size * .2f, -size * .62f, 18, size * .3f, Color.Ink, 9),
        Flat("leg", size * .2f, -size * .62f, 18, size * .3f, Color.Ink, 9),
        CalendarPage(name, day, 0, 0, size));

    public Node V1() => Story(
        ([("bear", "Here's an invitation! My birthday is on the first of June.")],
            Page(Place.Playground,
                Friend("bear", -520, Pose.Hold, 1.15f, holds: Invitation),
                Friend("fox", 120, Pose.Clap, 1.05f),
                Friend("mouse", 460, Pose.Jump, 1.4f),
                Friend("pip", 760, Pose.Clap, 1.1f),
                Pic(Invitation, -300, 60, 170).Moves(130, 370, .6f, 1.4f),
                Pic(Invitation, -300, 60, 170).Moves(470, 330, 1, 1.4f))),
        ([("fox", "Mine is on the second of October!"), ("snail", "And mine is on the third of January.")],
            Page(Place.Playground,
                Friend("fox", -480, Pose.Jump, 1.1f),
                CalendarPage("October", "2", -80, 230, 300),
                Friend("snail", 640, size: 1.5f),
                CalendarPage("January", "3", 320, 230, 300).Comes(2.4f))),
        ([("mouse", "When is your birthday, Pip?"), ("pip", "I don't know.")],
            Page(Place.Playground,
                Friend("mouse", -480, Pose.Point, 1.6f),
                Pic("swing", 330, -20, 700),
                Friend("pip", 330, Pose.Sit, .9f, -260).Feels(Feeling.Sad))),
        ([("panda", "Take mine! I have a new one every year.")],
            Page(Place.Playground,
                Together("panda", Pose.Hug, "pip", 0, 1.25f),
                Pic("💧", -100, 70, 60).Moves(-110, -60, 1, 1.6f),
                Friend("mouse", 640, Pose.Clap, 1.4f))),
        ([("owl", "Come in! I write everything down.")],
            Page(Place.Library,
                Friend("owl", -420, Pose.OpenADoor, 1.15f).FacingRight(),
                Friend("pip", 420, Pose.Stand, 1.15f).Feels(Feeling.Surprised).Looks(-4, -8),
                Friend("panda", 730, Pose.Wave))),
        ([("owl", "The first of May. Rain, rain, rain.")],
            Page(Place.Library, Book("🌧️", "1 May"), Friend("owl", -680, Pose.Sit, 1.1f), Friend("pip", 800, Pose.PointUp, .9f))),
        ([("owl", "The second of May. Bear falls into the soup."), ("bear", "That's true.")],
            Page(Place.Library,
                Book(Soup, "2 May"),
                Friend("owl", -700, Pose.Laugh, 1.1f),
                Friend("bear", 800, Pose.Stand, .95f).Feels(Feeling.Shy))),
        ([("owl", "The third of May … One little egg goes crack.")],
            Page(Place.Library,
                Book("🐣", "3 May"),
                Friend("owl", -700, Pose.Point, 1.1f),
                Friend("pip", 800, Pose.Mouth, 1).Feels(Feeling.Surprised))),
        ([("pip", "That's me! I'm the little egg!"), ("owl", "Your birthday is on the third of May.")],
            Page(Place.Library,
                Friend("owl", -520, Pose.Clap, 1.2f),
                Pic("🐣", 0, 250, 290),
                Friend("pip", 330, Pose.Jump, 1.3f),
                new Confetti())),
        ([("jun", "What's the date today?")],
            Page(Place.Library,
                CalendarPage("May", "2", 0, 200, 380),
                Friend("jun", -330, Pose.PointUp, 1.05f).FacingRight(),
                Friend("bear", -700, Pose.Stand).Feels(Feeling.Surprised).Looks(8, 0, at: 1.2f),
                Friend("fox", 360, Pose.Stand).Feels(Feeling.Surprised).Looks(-8, 0, at: 1.2f),
                Friend("panda", 730, Pose.Stand).Feels(Feeling.Surprised).Looks(-8, 0, at: 1.2f))),
        ([("fox", "We have one night! Paint! Paper! Eggs!")],
            Page(new Backdrop(Place.Garden, Mood.Night),
                Friend("fox", -640, Pose.Whisper, 1.1f).FacingRight(),
                Friend("panda", -220, Pose.Paint, 1.05f),
                Friend("bear", 230, Pose.Carry, 1.05f, holds: "flour"),
                Friend("mouse", 560, Pose.Carry, 1.3f, holds: "🥚"),
                Pic("🏠", 800, -90, 360),
                Pic("💤", 830, 190, 130))),
        ([("bear", "Happy birthday, Pip!")],
            Page(Place.Garden,
                new Confetti(),
                Friend("fox", 60, Pose.Cheer, 1, -150),
                Friend("panda", 320, Pose.Cheer, 1, -120),
                Friend("bear", 580, Pose.Cheer, 1, -150),
                Pic("🎂", 320, -20, 300),
                Shell(320, 900),
                Friend("pip", -520, Pose.Jump, 1.3f).Feels(Feeling.Surprised))));

    // The lower half of a giant egg.
    static Node Shell(float x, float width) => Group("shell", x, Ground + 130, width, 400, new Form(
        "M 0 18 L 28 0 L 55 20 L 85 0 L 112 20 L 140 0 L 170 20 L 198 0 L 225 18 C 222 75 172 100 112 100 C 52 100 2 75 0 18 Z", "#FFFDF6")
    {
        Bottom = "#F0DFC4",
        Edge = 3,
    });

    public Node V2() => TellAndAsk(
    [
        new("first", Snail(First), "Grandma Snail is first. She never stops, that's her trick.", "She has the gold medal. Which place is that?"),
        new("second", Snail(Second), "Little Snail is second. There is so much salad on the way!", "There's only one in front of him. Which place is that?"),
        new("third", Snail(Third), "Our Snail is third, and she waves.", "After the second comes the …"),
        Taught("date", "The date of the next race is the third of May.", "A day and a month: what do I want to know?"),
    ], Telling.Photos).ToldOn(
        Racing(First, 420, Pic("🏁", 290, 60, 200), Pic("👏", -190, 70, 130).Comes(1.8f)),
        Racing(Second, 330, Pic("🥬", 280, -200, 190), Pic("🥬", -170, -270, 110)),
        Racing(Third, 330, Friend("mouse", 290, Pose.Wave, .62f)),
        Page(Place.Park,
            Friend("owl", -130, Pose.Point, .8f).FacingRight(),
            CalendarPage("May", "3", 210, -90, 330)));

    // A snail arrives, as fast as snails can.
    static Node Racing(string medal, float size, params IEnumerable<IPiece?> with) => Page(Place.Park,
    [
        Scenic.Box(0, -330, 2000, 130, 0, "#F2C48D", "#DDA468"),
        .. with,
        Pic(Snail(medal), -330, -150, size).Moves(60, -150, .1f, 2),
    ]);

    public Node V3() => NameThem(Words, tells: true, housed: false).OnceNamed(Podiums(5),
        AsOne(CalendarPage("May", "3", 0, 20, 220).Wobbles(8, .2f), Pic("⭐", 110, 120, 100).Comes(.3f)),
        AsOne(Up("rabbit", Pose.Jump, -20), Pic(First, 90, -30, 130)),
        AsOne(Up("fox", Pose.Cheer, -20), Pic(Second, 90, -30, 130)),
        AsOne(Up("panda", Pose.Clap, -20), Pic(Third, 90, -30, 130)),
        AsOne(Pic(Invitation, -60, 0, 200), Up("mouse", Pose.Dance, 80, .5f)));

    // Everybody waits for Bear's cake, and whoever is found gets a piece.
    public Node V4()
    {
        static Node Waits(string name, string who, float x) => Spot(name, x, -150, 230, 400,
            Friend(who, x, Pose.Stand, .8f),
            Friend(who, x, Pose.Eat, .8f, holds: "🍰").Feels(Feeling.Yummy),
            Pic("🍰", -380, -20, 120).Moves(x, 60, 0, .5f).Leaves(.5f));
        return new CardQuizPart().LooksFor(Place.Party,
            [
                Table(-390, Ground, 300, 210),
                Pic("🎂", -390, -40, 230),
                Host(),
                Friend("snail", 820, size: 1.2f),
            ],
            [
                Waits("first", "rabbit", -100),
                Waits("second", "fox", 190),
                Waits("third", "panda", 490),
                Spot("date", 740, 240, 260, 280,
                    CalendarPage("May", "3", 740, 240, 240),
                    CalendarPage("May", "3", 740, 240, 240).Wobbles(8, 0), Pic("🐣", 560, 240, 150).Comes(.3f).Bobs(0, 50, .4f)),
                Spot("invitation", 20, 270, 260, 240,
                    Pic("✉️", 20, 270, 240),
                    Pic("✉️", 20, 270, 240),
                    Pic("🎈", -160, 250, 150).Comes(.2f),
                    Pic("🎂", 20, 250, 60).Grows(3, .1f, .5f),
                    Pic("🎈", 200, 250, 150).Comes(.4f)),
            ],
            ("Nobody is in front of her. Who is first?", "first"),
            ("Two friends are in front of him. Who is third?", "third"),
            ("Only Rabbit is in front of him. Who is second?", "second"),
            ("\"Come to my party!\" What do we get from Bear?", "invitation"),
            ("\"The third of May\": what is that?", "date"))
            .Answering("bear",
                ("first", "The first piece is for Rabbit!"),
                ("second", "The second piece is for Fox."),
                ("third", "Panda is third. Is there any cake left?"),
                ("invitation", "Write the day and the place on the invitation."),
                ("date", "That's the date of Pip's birthday!"));
    }

    public Node V5() => Song("mei", "balloons",
        ("When is your birthday? Tell me the day!",
            Page(Place.Meadow,
                Friend("mei", -420, Pose.Point, 1.2f).FacingRight(),
                Friend("fox", 60, Pose.Think),
                Friend("panda", 400, Pose.Think),
                Friend("mouse", 720, Pose.Think, 1.4f))),
        ("It's on the first of April. It's on the third of May!",
            Page(Place.Meadow,
                Month("April", "1", -560, 190),
                Friend("jun", -260, Pose.Jump, 1.1f),
                Friend("pip", 240, Pose.Jump, 1.25f),
                Month("May", "3", 560, 190))),
        ("It's on the second of August, I sit in the sea!",
            Page(Place.Sea,
                Month("August", "2", -600, 230),
                Friend("panda", 60, Pose.Sit, 1.1f, -300),
                Pic("🛟", 60, -230, 460),
                Pic("🎂", 60, 0, 230),
                Flat("wave", 0, -370, 2000, 330, "#3D9BFFB8", 60))),
        ("It's on the tenth of winter! There's no such date, you see!",
            Page(Place.Snow,
                Friend("bear", 0, Pose.WakeUp, 1.25f),
                Pic("nightcap", 20, 320, 190),
                Friend("mei", 560, Pose.Laugh, 1.1f))),
        ("Twelve little months, and they dance in a ring,",
            Page(Place.Meadow,
            [
                Pic("🎂", 0, 50, 260),
                .. months.Select((month, i) => Month(month, $"{i + 1}", InRing(i).X, InRing(i).Y)
                    .Turns(8, .2f + i % 2 * .5f, .5f).Turns(-8, 1.2f + i % 2 * .5f, .5f)),
            ])),
        ("One has your birthday, so listen and sing!",
            Page(Place.Party, Friend("mei", -480, Pose.Sing, 1.2f), Big("🎂", 60, -120, 520), Friend("pip", 600, Pose.Clap, 1.2f))));

    // Five above, five below, and one at each end.
    static Vector2 InRing(int month) => month switch
    {
        < 5 => new(-600 + month * 300, 300),
        5 => new(810, 50),
        < 11 => new(600 - (month - 6) * 300, -190),
        _ => new(-810, 50),
    };

    static readonly string[] months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    public Node V6() => Dialogue(
        ("mouse jumps", "Zarir, is this for me?", $"{Invitation}, zarir proud"),
        ("zarir bows", "Of course. My party is on the fourth of May."),
        ("mouse reads", "\"Please bring a cake, a present and ten balloons.\"", "🎂, zarir dances"),
        ("zarir claps", "Yes?", "mouse thinks"),
        ("mouse reads worried", "\"And sandwiches, music and a table.\" Zarir, what are you bringing?", "🥪, zarir listens"),
        ("zarir cheers proud", "I'm bringing the birthday!", "🎁, mouse falls"),
        ("mouse laughs", "All right. But what's the date today?", "calendar May 5 up 60, zarir thinks"),
        ("zarir head surprised", "The fifth. Oh!", "mouse claps"),
        ("mouse claps", "Wonderful! Now you're first at your next party.", "zarir jumps happy, calendar May 5 becomes 🥇"));

    public Node V7() => SpellThem(
        (Taught("date", "Look at the top of the page.", $"A day and a month together: {Marked("date")}."), "mo"),
        (Taught("first", "The gold medal is for this one.", $"Nobody is in front of you: {Marked("first")}."), "an"));

    // Three friends on their steps, and a table for the party.
    public Node V8()
    {
        static Node Step(string place, string medal, string who, float x, float high, Color color)
        {
            Node On(Pose pose) => AsOne(
                Scenic.Box(x, Ground + high / 2, 210, high, 12, color.Lighter(.2f), color.Darker(.1f)),
                Friend(who, x, pose, .55f, Ground + high),
                Pic(medal, x, Ground + high / 2, 100));
            return Playing(place,
                x, Ground + high / 2 + 130, 210, high + 260,
                On(Pose.Stand),
                On(Pose.Jump), Pic("💐", x, 420, 120).Moves(x, Ground + high + 330, 0, .5f));
        }
        static Node Thing(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> then) => Playing(name, x, y, size, size,
            Pic(picture, x, y, size),
            [Pic(picture, x, y, size).Bobs(0, 40, 0).Wobbles(10, .6f), .. then]);
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [Host(), Table(730, Ground, 400, 210)],
            [
                Step("second", Second, "fox", -70, 150, "#B9C4D6"),
                Step("first", First, "rabbit", 150, 230, "#FFC93C"),
                Step("third", Third, "panda", 370, 100, "#D98E5C"),
                Thing("present", "🎁", -350, -235, 210, Pic("🧸", -350, -180, 150).Moves(-350, 10, .2f, .4f)),
                Thing("birthday cake", "🎂", 640, -30, 230, Pic("🎉", 640, 130, 130).Comes(.2f)),
                Thing("candle", "🕯️", 845, -40, 190, Pic("💨", 1100, 40, 170).Moves(920, 20, .1f, .4f)),
                Thing("invitation", PictureOf("invitation"), -250, 260, 250, Pic("🐦", -480, 400, 150).Moves(-330, 400, 0, .5f)),
                Playing("date", 600, 240, 260, 260,
                    CalendarPage("May", "3", 600, 240, 230),
                    CalendarPage("May", "3", 600, 240, 230).Wobbles(10, 0), Pic("⭐", 770, 240, 120).Comes(.2f)),
            ],
            ("Blow, and make a wish!", "candle"),
            ("\"Dear Fox, please come at three.\" What is that?", "invitation"),
            ("Nobody is faster. Here's the gold!", "first"),
            ("Pull the ribbon. What's inside?", "present"),
            ("A day and a month: write it at the top of your letter.", "date"),
            ("The bronze medal hangs round this friend's neck.", "third"),
            ("It's sweet, it's round, and candles stand on it.", "birthday cake"),
            ("Silver is nice, too!", "second"),
            ("It flies through the letter box and says: Come!", "invitation"),
            ("One step behind the winner: which place is that?", "second")), Grows.Cake);
    }
}
