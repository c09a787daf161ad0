using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip writes to Amina in Kenya, and Snail carries the letter. Amina knocks at the door before it has left the garden.</summary>
public sealed class C12_L19 : Lesson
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
        Place.Station,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "owl", "mei", "jun", "rabbit", "snail", "pip"];

    public override Word[] Words =>
    [
        new("pen friend", PenFriend, "A pen friend is someone you know by heart before you know her face.", "Who gets all your stamps?"),
        new("dear", Dear, "\"Dear\" comes first, even when you're cross.", "How does a letter begin?"),
        new("best wishes", BestWishes, "\"Best wishes\" comes last and keeps the letter warm.", "How does it end?"),
        new("abroad", Abroad, "My uncle lives abroad. He gets up when I go to bed.", "Where do you need a passport?"),
        new("since", Since, "Bear has been hungry since breakfast. That was ten minutes ago.", "When did it begin? Find the red day!"),
        new("miss someone", MissSomeone, "When you miss someone, even your cake tastes grey.", "Who looks at an empty chair?"),
    ];

    public override Phrase[] Phrases => ["How long have you lived there?", "For five years.", "I've known her since last summer."];

    public override Phrase[] Tale => ["Pip's letter to Kenya takes three weeks.",  "The answer is faster: her pen friend is standing at the door."];

    const string PenFriend = "two friends and a letter",
    Dear = "letter begins",
    BestWishes = "letter ends",
    Abroad = "suitcase on a globe",
    Since = "calendar since a red day",
        MissSomeone = "pip and an empty chair", Zebra = "stamp with a zebra", Maths = "goat with a notebook";

    // A letter of which one line shines.
    static Node Letter(bool isFirst) => Group("", 0, 0, 600, 600,
        Box(0, 0, 480, 580, 26, "#FFFDF2", "#F6E8C6").Edged(8, "#D9A06B"),
        Box(0, isFirst ? 190 : -190, 440, 130, 30, "#FFE27A"),
        Text("Dear Amina,", isFirst ? 68 : 40, isFirst ? 0 : -70, 190, 440, weight: 800),
        Box(-20, 80, 360, 16, 8, "#B9C6DC"),
        Box(0, 30, 400, 16, 8, "#B9C6DC"),
        Box(-40, -20, 320, 16, 8, "#B9C6DC"),
        Box(10, -70, 380, 16, 8, "#B9C6DC"),
        Text("Best wishes, Pip", isFirst ? 40 : 54, isFirst ? 30 : 0, -190, 440, weight: 800));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(PenFriend, () =>
        [
            Friend("pip", -190, Pose.Write, .9f, -280),
            Amina.Friend(190, Pose.Read, .85f).At(190, -280),
            Pic("💌", 0, 205, 170).Turned(12),
        ]);
        Sprite.Paint(Dear, 512, () => Letter(isFirst: true));
        Sprite.Paint(BestWishes, 512, () => Letter(isFirst: false));
        Sprite.Paint(Abroad, () =>
        [
            Pic("🌍", 0, -60, 470),
            Pic("🧳", 110, 160, 230),
            Pic("🏠", -170, -10, 130),
        ]);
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
        Sprite.Paint(Zebra, () =>
        [
            Box(0, 0, 470, 560, 20, "#FFFDF2").Edged(26, "#F2B36B"),
            Pic("🦓", 0, 20, 380),
            Text("KENYA", 64, 0, -210, 400, weight: 800),
        ]);
        Sprite.Paint(Maths, () => [Pic("🐐", 0, 20, 540), Pic("📓", -190, -130, 220).Turned(-14)]);
    }

    static Node Home(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    static Node Outside(params IEnumerable<IPiece?> with) => Page(Place.Street, with);

    public Node V1() => Story(
        ([("pip", "\"Dear Amina, how are you? How long have you lived in Kenya?\"")],
            Home(
                Friend("pip", -330, Pose.Write, 1.4f),
                Pic(Dear, 360, 60, 640))),
        ([("fox surprised", "Who's Amina?")],
            Home(
                Friend("pip", -160, Pose.Write, 1.35f),
                Friend("fox", -560, Pose.Point, 1.25f).Looks(8, -4),
                Pic("🎈", 560, 220, 260))),
        ([("pip proud", "My pen friend! I've known her since last summer.")],
            Home(
                Friend("pip", -360, Pose.Cheer, 1.4f),
                Pic("🎈", 350, 170, 420),
                Pic("✉️", 350, -140, 200),
                Friend("fox", 740, Pose.Clap, 1))),
        ([("pip happy", "\"Best wishes, Pip.\" Fly, letter, fly!")],
            Outside(
                Friend("pip", -380, Pose.Throw, 1.35f),
                Pic("📮", 400, -110, 520),
                Pic("💌", -200, 40, 170).Moves(60, 240, .6f, .7f).Moves(390, 10, 1.3f, .7f).Leaves(2.1f))),
        ([("snail proud", "Good morning! I'm the new post.")],
            Outside(
                Pic("📮", -420, -110, 480),
                Friend("snail", 240, size: 1.9f),
                Pic("💌", 330, 240, 150).Moves(270, -90, 1.2f, .6f),
                Friend("pip", 720, Pose.Wave, 1.1f))),
        ([("bear", "One week."), ("panda tired", "Two weeks.")],
            Outside(
                Pic("📮", 0, -110, 520),
                Pic("🕸️", 150, 110, 190).Comes(1.2f),
                Pic("🕷️", 190, 60, 90).Comes(1.8f),
                Friend("bear", -480, Pose.Wash, 1.15f),
                Friend("panda", 500, Pose.Sweep, 1.1f))),
        ([("rabbit", "You're so quiet, Pip. Do you miss someone?")],
            Home(
                Friend("rabbit", -480, Pose.Whisper, 1.25f),
                Friend("pip", 60, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Sad),
                Pic("🪑", 560, -150, 380))),
        ([("pip sad", "I miss Amina, and I've never even met her.")],
            Home(
                Pic("🪟", 330, 160, 560),
                Pic("🌧️", 330, 170, 220),
                Friend("pip", -140, Pose.Think, 1.5f).Looks(8, 4))),
        ([("pip surprised", "Knock, knock! Who can that be, three weeks later?")],
            Home(
                Pic("🚪", 330, -10, 700).Turns(2, .3f, .1f).Turns(-2, .4f, .1f).Turns(0, .5f, .1f),
                Pic("🧳", 640, -270, 200),
                Friend("pip", -380, Pose.Jump, 1.35f))),
        ([(Amina.Head, "Excuse me, does Pip live here?")],
            Home(
                Pic("🚪", 420, 0, 720),
                Amina.Friend(240, Pose.Wave, 1.35f),
                Pic("🧳", 600, -260, 230),
                Friend("pip", -420, Pose.Mouth, 1.35f).Feels(Feeling.Surprised))),
        ([("pip happy", "Amina! Did you get my letter?"), (Amina.Head, "Which letter?")],
            Home(
                Friend("pip", -150, Pose.Cheer, 1.35f),
                Amina.Friend(190, Pose.Cheer, 1.3f),
                Pic("❤️", 20, 330, 150).Comes(.5f),
                Pic("🧳", 640, -260, 240))),
        ([("snail tired", "Post … for … Kenya. Is it far?")],
            Page(Place.Garden,
                Pic("gate", 560, -40, 560),
                Friend("snail", -60, size: 1.9f),
                Pic("💌", -110, -100, 150)))).WithAmina();

    public Node V2() => LookFirst.ThenTap(Place.Hills,
        [
            (Amina.Head, "I've lived in our village for nine years.",
                Page(Place.Hills, Amina.Friend(-330, Pose.SitOnTheGround, 1.5f), Pic("🛖", 320, -40, 560), Pic("🌳", 760, 0, 460))),
            (Amina.Head, "We've had a goat since May, and she's had my homework.",
                Page(Place.Hills, Pic(Maths, 180, -60, 640), Amina.Friend(-540, Pose.Head, 1.25f))),
            (Amina.Head, "My school is abroad for you, but it's next door for me.",
                Page(Place.Hills, Pic("🏫", 260, 40, 800), Amina.Friend(-420, Pose.Climb, 1.3f).Walks(-180, .5f))),
            (Amina.Head, "Every morning the bus waits for a zebra.",
                Page(Place.Hills, Pic("🚌", -380, -90, 640), Pic("🦓", 420, -120, 560), Pic("🚏", 780, -60, 420))),
            (Amina.Head, "And my grandmother can read without glasses, even your letters!",
                Page(Place.Hills, Friend("👵🏿", 140, Pose.Read, 1.4f), Amina.Friend(-420, Pose.Laugh, 1.25f), Pic(Dear, 560, 60, 360).Turned(180))),
        ],
        [Friend("fox", -800, Pose.Point, .85f)],
        [
            Spot("kite", "🪁", -420, 340, 200, kite => kite.Moves(-200, 420, .1f, 1)),
            Spot("school", 640, 170, 480, 460,
                Pic("🏫", 640, 170, 480),
                Pic("🏫", 640, 170, 480), Amina.Friend(330, Pose.Run, .5f, holds: "🖊️").At(330, -10).Moves(640, -10, .2f, 1.2f).Leaves(1.6f)),
            Spot("bus", 110, 80, 380, 300,
                AsOne(Pic("🚏", 330, 60, 230), Pic("🚌", 110, 80, 370)),
                Pic("🚏", 330, 60, 230), Pic("🚌", 110, 80, 370).Trembles(), Pic("🦓", 420, -60, 230).Moves(-190, -60, .1f, 1.8f)),
            Spot("grandmother", -420, -120, 300, 400,
                AsOne(Pic("🛖", -430, 30, 400), Friend("👵🏿", -420, Pose.Stand, .8f)),
                Pic("🛖", -430, 30, 400),
                Friend("👵🏿", -420, Pose.Read, .8f),
                Friend("mouse", -600, Pose.Listen, .45f).Comes(.3f),
                Friend("rabbit", -240, Pose.Listen, .45f).Comes(.5f)),
            Spot("goat", 360, -230, 330, 270,
                Pic("🐐", 360, -230, 300),
                Pic("🐐", 360, -230, 300).Turns(5, .2f, .3f).Turns(0, .6f, .3f),
                Pic("📓", 160, -270, 140).Turned(-14).Grows(.6f, .3f, .8f),
                Pic("➖", 190, -110, 90).Comes(.6f)),
        ],
        ("Who knows Pip's handwriting?", "grandmother", "She reads it aloud to the whole village."),
        ("Who's hungry for maths?", "goat", "She likes the minus signs best."),
        ("What's never on time, because of some stripes?", "bus", "After you, dear zebra!"),
        ("Where does Amina go without a suitcase?", "school", "She only takes a pen, and hides it from the goat.")).WithAmina();

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Room,
            Friend("pip", -130, Pose.Write, .85f),
            Amina.Friend(250, Pose.Read, .8f),
            Pic("💌", -90, 60, 130).Moves(80, 130, .2f, .5f).Moves(230, -60, .7f, .6f)),
        Page(Place.Room,
            Friend("fox", -130, Pose.Write, .85f).Feels(Feeling.Angry),
            Pic(Dear, 210, -120, 400)),
        Page(Place.Snow,
            Pic(BestWishes, 180, -120, 400),
            Pic("🧣", 180, 30, 190).Comes(.6f),
            Friend("snail", -130, size: .9f)),
        Page(new Backdrop(Place.Space),
            Pic("🌍", 70, -190, 360),
            Friend("👨🏻", 0, Pose.WakeUp, .36f, -30),
            Pic("🧳", 140, 20, 120),
            Pic(Doing("pip", Pose.SleepInBed), 220, -290, 210)),
        Page(Place.Kitchen,
            Friend("bear", -110, Pose.Stand, .85f).Feels(Feeling.Hungry),
            Pic(Since, 230, -120, 300)).Bare(),
        Page(Place.Party,
            Friend("pip", -120, Pose.Think, .85f).Feels(Feeling.Sad),
            Pic("🪑", 250, -180, 320),
            Pic("🍰", 70, -280, 120)));

    public Node V4() => FindSeveral(new TwoSelectPart { _isReset = false }.Replying("owl",
            "Now it's dressed, and it may travel on Sunday.",
            "The hat is for Kenya, and the scarf is for the plane.",
            "Her grandmother will love us for ever.",
            "Snail isn't in the picture yet. She's coming!"),
        [
            ("stamp", Zebra),
            ("scarf", "🧣"),
            ("tea", "🍵"),
            ("photo", "🧑‍🤝‍🧑"),
            ("envelope", "✉️"),
            ("hat", "👒"),
            ("biscuits", "🍪"),
            ("frame", "🖼️"),
        ],
        ("Amina's letter needs a coat and a ticket.", "envelope,stamp"),
        ("One for the sun, one for the wind!", "hat,scarf"),
        ("Something to drink, and something to dip!", "tea,biscuits"),
        ("All of us, and a place on her wall!", "photo,frame")).Collects(
            ("envelope", Pic("✉️", -800, -110, 150)),
            ("stamp", Pic(Zebra, -770, -90, 60)),
            ("hat", Pic("👒", -650, -100, 150)),
            ("scarf", Pic("🧣", -720, -130, 150)),
            ("tea", Pic("🍵", -830, -160, 120)),
            ("biscuits", Pic("🍪", -600, -160, 120)),
            ("frame", Pic("🖼️", -700, -150, 150)),
            ("photo", Pic("🧑‍🤝‍🧑", -700, -150, 90))).With(Pic("open-box", -715, -260, 330));

    public Node V5() => WrittenSheets.Of(new TwoInputFieldPart(), new HandsInTwo(), Place.Airport, hints: false,
        ("", ["I've lived here [for] five years.", "I've had this hat [since] Monday."],
            Page(Place.Street, Pic("🚌", 260, -60, 860), Friend("grandpa", -460, Pose.Wave, 1.4f, wears: "🎩")), ""),
        ("", ["Bear has been asleep [since] noon.", "He's been snoring [for] six hours."],
            Page(Place.Airport,
                Pic("🧳", -300, -260, 330),
                Pic("🧳", 40, -260, 330),
                Pic("🧳", 380, -260, 330),
                Friend("bear", 60, Pose.Sleep, 1.5f, -120),
                Pic("💤", 480, 220, 230)),
            ""),
        ("", ["We've been friends [since] last summer.", "We've been laughing [for] two days."],
            Page(Place.Park, Friend("pip", -260, Pose.Laugh, 1.6f), Amina.Friend(260, Pose.Laugh, 1.5f)), ""),
        ("", ["She's worked abroad [for] a year.", "She's missed us [since] the first day."],
            Page(Place.Airport, Friend("👩🏻‍🦰", -300, Pose.Run, 1.5f), Pic("🧳", -660, -240, 280), Friend("jun", 340, Pose.Cheer, 1.45f)), ""),
        ("", ["Snail has had this letter [for] three weeks.", "I've been waiting [since] May."],
            Page(Place.Garden,
                Friend("snail", -200, size: 2.2f),
                Pic("💌", -250, -60, 190),
                Pic("gate", 460, 0, 560),
                Friend("pip", 760, Pose.Wave, 1.2f)), ""));

    public Node V6() => Dialogue(
        ("mei at -640 pushes", "How long have you lived in Kenya, Amina?", $"{Amina.Head} at -260, jun at 120"),
        ($"{Amina.Head} happy cheers", "For nine years. That's all my life!", "mei claps"),
        ("jun points", "And how long have you known Pip?", $"{Amina.Head}"),
        ($"{Amina.Head} proud", "I've known her since last summer. She answered my balloon.", "🎈 at 700 250, jun surprised"),
        ("pip surprised comes at 440", "Your balloon? It landed on Bear's head!", $"{Amina.Head} mouth"),
        ($"{Amina.Head} laughs", "I'm sorry, Bear!", "bear comes at 760, 🎈 up 60"),
        ("bear proud head", "I've worn a hat since then.", "🎈 becomes ⛑️, 🎈 at 760 120, pip laughs")).WithAmina();

    public Node V7() => TapAndSee(
    [
        Taught("dear", "", "\"My … Grandma\", wrote Jun, and then he ate lunch."),
        Taught("best wishes", "", "It stands above your name, at the very end."),
        Taught("pen friend", "", "She lives far away, and I know her cat's birthday."),
        Taught("abroad", "", "I'll live there for a year. I've already packed a dictionary."),
        Taught("miss someone", "", "Pip waves until the train is gone. Now the house is too quiet."),
        Taught("since", "", "I've loved marmalade … my first breakfast."),
    ], Then.FliesHome);

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("Dear", Dear),
            ("five years", "📅"),
            ("Pip", Doing("pip", Pose.Wave)),
            ("since", PictureOf("since")),
            ("Africa", "🌍"),
            ("Amina", Amina.Head),
            ("for", "⏳"),
            ("Best wishes", BestWishes),
            ("last summer", "🏖️"),
            ("Kenya", "🇰🇪"),
        ];
        var post = StageFor(cards, Staging.WashingLine, written: true);
        foreach (var (card, thing) in post.Cards.Zip(cards)) card.Name = thing.Name;
        var part = new ultiTwoTapPart
        {
            rightClip = "fx:right",
            cards = [.. cards.Select(c => new Card { _identifier = c.Name })],
            cardTransList = post.Cards,
            problems =
            [
                Ask("The letter begins with a word and a name.", "Dear,Amina"),
                Ask("It ends with two words and a name.", "Best wishes,Pip"),
                Ask("How long? Find the little word and the number of years!", "for,five years"),
                Ask("From when? Find the other little word and the season!", "since,last summer"),
                Ask("Where does it go? Find the country and its continent!", "Kenya,Africa"),
            ],
        };
        return On(Place.Sea, Scene(part, [post.Scenery, .. post.Cards]).WithShip("✉️"))
            .After(([("snail worried", "A wave has opened my postbag. Help me!")],
                Page(Place.ShipDeck,
                    Friend("snail", -300, size: 1.7f),
                    Pic("🌊", 160, -200, 360),
                    Pic("💌", 240, 160, 190).Moves(420, -40, .5f, 1.5f),
                    Pic("✉️", 60, 300, 160).Moves(260, 140, .8f, 1.5f))));
    }

    public Node V9()
    {
        var part = new GapFieldPart();
        return WithCounter(SentenceScenes.Gaps(part, Place.Station, isLarge: false,
        [
            ("How [long] have you lived there?", Page(Place.Playground, Pic("swing", 0, 60, 800), Amina.Friend(0, Pose.Sit, 1.1f))),
            ("Our goat has been with us [for] four years.", Page(Place.Farm, Pic("🐐", -260, -60, 640), Pic("🎂", 400, -160, 440))),
            ("I've known her [since] last summer.", Page(Place.Beach, Pic(Since, 0, 40, 820))),
            ("You begin with one friendly word: \"[Dear] Amina!\"", Page(Place.Room, Pic(Dear, 0, 0, 900))),
            ("My pen [friend] collects stamps and jokes.", Page(Place.Room, Pic(Zebra, 0, 0, 860))),
            ("Best [wishes] from all of us, and from the spider!", Page(Place.Room, Pic(BestWishes, -200, 0, 860), Pic("🕷️", 520, 60, 260))),
            ("Next year I want to study [abroad].", Page(Place.Airport, Pic(Abroad, 0, 0, 880))),
            ("The train has left. I already [miss] her.",
                Page(Place.Station, Pic("🚆", 560, 0, 560), Friend("pip", -260, Pose.Wave, 1.6f).Feels(Feeling.Sad))),
            ("We've [known] each other for seventy years.",
                Page(Place.Park, Friend("grandma", -260, Pose.Laugh, 1.5f), Friend("👵🏿", 300, Pose.Laugh, 1.45f))),
            ("How long has Snail [lived] there? All her life!", Page(Place.Garden, Friend("snail", 0, size: 3.4f))),
        ]), part, Grows.House).Ends("snail", "Write soon! I'll bring it!");
    }
}

/// <summary>Hands in both words.</summary>
public sealed class HandsInTwo : HandsIn;
