using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox wants to fly. What is in the sky, and what does it cost?</summary>
public sealed class C3_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up in the sky!", "🚀");

    public override Place[] Places => [Place.Hills, Place.Hills, Place.Beach, Place.Mountains, Place.Park, Place.Shop, Place.Hills, Place.Space];

    public override string[] Hosts => ["fox", "pip", "mei", "owl", "mouse", "fox", "panda", "fox"];

    public Node V1() => Story(
        ([("fox happy", "Look, Pip! The birds can fly. I want to fly, too!"), ("pip", "Let's go to the toy shop.")],
            Page(Place.Hills,
                Friend("fox", -420, Pose.Point, 1.1f),
                Friend("pip", 1150).Walks(330),
                Big("🐦", -1100, 410, 170).Moves(1100, 390, .4f, 6),
                Big("🐦", -1300, 330, 130).Moves(1100, 290, .4f, 6.5f))),
        ([("fox", "A kite, a plane and a rocket! I want to buy them."), ("bear", "Twelve dollars, please.")],
            Page(Place.Shop,
                Friend("bear", 560, Pose.Wave, 1.05f),
                Table(420, Ground, 1000, 230),
                Big("🪁", 40, -20, 210),
                Big("✈️", 270, -20, 210),
                Big("🚀", 820, -20, 210),
                Friend("fox", -1150, holds: "💵").Walks(-330))),
        ([("fox surprised", "Fly, kite, fly! Oh! It can fly, and I can't.")],
            Page(Place.Beach,
                Friend("fox", -700, holds: "🪁").Moves(-100, Ground, .4f, 1.6f).Leaves(2),
                Friend("fox", -100, Pose.Cheer).Appears(2).Does(Pose.Think, 4),
                Big("🪁", 60, -130, 240).Comes(2).Moves(700, 360, 2, 2).Turns(-25, 2))),
        ([("fox worried", "The plane is small. I am big!")],
            Page(Place.Park,
                Friend("fox", 0, Pose.Sit, 1.1f, -230),
                Big("✈️", 0, -230, 300).Turns(-6, 1, .3f).Turns(6, 1.6f, .3f).Turns(0, 2.2f, .3f),
                Friend("pip", -640, Pose.Think),
                Friend("mouse", 640, Pose.Cheer))),
        ([("pip", "Three, two, one … go!"), ("fox scared", "Stop, rocket! Wait for me!")],
            Page(Place.Mountains,
                Big("🚀", 330, -150, 380).Moves(700, 900, 3, 1.6f).Sounds("fx:whoosh", 3),
                Friend("fox", -330, Pose.Cheer).Walks(60, 3.2f),
                Friend("pip", -700, Pose.Point))),
        ([("pip", "Here you are, Fox. A balloon for you."), ("fox happy", "Oh! I can fly! I can see the moon!")],
            Page(new Backdrop(Place.Hills, Mood.Evening),
                Big("🌕", 640, 340, 210),
                Friend("pip", -420, holds: "🎈").Leaves(1.5f),
                Friend("pip", -420, Pose.Point).Appears(1.5f).Does(Pose.Wave, 3),
                Group("flight", 60, 0, 0, 0, Friend("fox", 0, Pose.Cheer), Pic("🎈", 225, 185, 230).Comes(1.5f)).Moves(160, 260, 2.6f, 5))));

    static readonly (string Name, Sprite Picture, string Line, string Question)[] flying =
    [
        ("moon", "🌕", "Look up! This is the moon.", "Where is the moon?"),
        ("plane", "✈️", "I can see a plane.", "Where is the plane?"),
        ("helicopter", "🚁", "I can see a helicopter.", "Where is the helicopter?"),
        ("rocket", "🚀", "I can see a rocket. It flies to the moon!", "Where is the rocket?"),
        ("bird", "🐦", "And a little bird in the big sky.", "Where is the bird?"),
    ];

    public Node V2()
    {
        int[] asked = [1, 3, 0, 4, 2];
        var part = new C3_L01_V2
        {
            introSectionCount = flying.Length - 1,
            answerList = [.. asked.Select(i => flying[i].Name)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. flying.Select(f => f.Line), .. asked.Select(i => flying[i].Question)]);
        (float X, float Y)[] places = [(650, 290), (-620, 250), (40, 40), (-130, 330), (460, -90)];
        var things = flying.Select((f, i) => Group(f.Name,
            places[i].X,
            places[i].Y,
            270, 270, new Shape { Color = Color.Clear },
            RightMark(270, 270),
            Figure(f.Picture, 0, 0, 260),
            WrongSign(170)).Calls(part.buttonCallBack));
        // Each comes out of the clouds.
        var sections = flying.Select((f, i) => Group("section", 0, 0, 0, 0, Later("right", Group("", 0, 0, World.Width, World.Height,
            Big(f.Picture, i % 2 == 0 ? -1250 : 1250, 190, 520).Moves(0, 130, .1f, 1.3f),
            Text(f.Name, 130, 0, -225, 900, 170, Color.White, weight: 800).Comes(1.2f))))).ToArray();
        sections[0]["right"].Show();
        return Scene(part,
            Group("things", 0, 0, World.Width, World.Height, things),
            new Node("Sky") { With =
            {
                new Shape { Color = "#3F9BE8", Bottom = "#BFE6FF" },
                Drift(-650, 330, 330),
                Drift(560, 380, 260),
                Drift(720, -120, 380),
                Drift(-760, -190, 420),
            } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections),
            Friend("pip", -690, Pose.Point, .9f));

        static Node Drift(float x, float y, float size) => Figure("☁️", x, y, size);
    }

    public Node V3() => Song(new C3_L0_V3(), "mei", "picnic",
        ("Up in the sky, up in the sky,",
            Page(Place.Beach,
                Friend("mei", -430, Pose.Point, 1.1f),
                Friend("jun", -60, Pose.Point, 1.1f),
                Figure("☁️", 500, 330, 300),
                Figure("🐦", 330, 160, 170),
                Figure("🐦", 700, 210, 130))),
        ("I can see a plane go by!",
            Page(Place.Beach,
                Friend("mei", -330, Pose.Cheer, 1.1f),
                Friend("jun", 330, Pose.Cheer, 1.1f),
                Big("✈️", -1200, 300, 380).Moves(1200, 380, 0, 4.5f))),
        ("Zoom, little rocket, fly to the moon,",
            Page(Place.Space,
                Figure("🌕", 230, 250, 360),
                Big("🚀", -760, -260, 360).Moves(-60, 70, 0, 4),
                Figure("⭐", -300, 360, 120),
                Figure("⭐", 100, -280, 100))),
        ("Bye-bye, rocket! Come back soon!",
            Page(Place.Night, Friend("mei", -500, Pose.Wave, 1.1f), Friend("jun", -120, Pose.Wave, 1.1f), Figure("🚀", 330, 210, 260))));

    // Everything is where it belongs, and flies off when it is found.
    public Node V4()
    {
        static Node Flies(string name, Sprite picture, float x, float y, float size, float toX, float toY) =>
            Spot(name,
                x, y, size, size,
                Pic(picture, x, y, size),
                Pic(picture, x, y, size).Moves(toX, toY, .1f, 1.8f).Sounds("fx:whoosh", .1f));
        return new CardQuizPart().LooksFor(Place.Mountains,
        [
            Pic("🌲", 330, -60, 520),
            Pic("🌲", -720, -90, 560),
            Pic("🪨", -190, -285, 170),
        ],
        [
            Flies("plane", "✈️", -190, 300, 270, 1300, 480),
            Flies("helicopter", "🚁", -490, 330, 230, -1300, 500),
            Flies("kite", "🪁", 400, 150, 230, 1300, 500),
            Flies("rocket", "🚀", 720, 40, 260, 1150, 900),
            Flies("balloon", "🎈", -180, -110, 220, -60, 900),
            Spot("owl", -700, -80, 260, 300,
                Owl(Feeling.Asleep),
                Owl(Feeling.Asleep).Feels(Feeling.Surprised, .3f).Feels(Feeling.Tired, 1.6f)),
        ],
            ("Find the helicopter. It can stop in the sky.", "helicopter"),
            ("It's a windy day. Find the kite.", "kite"),
            ("It flies up to the moon. Find the rocket.", "rocket"),
            ("It's red and round. Find the balloon.", "balloon"),
            ("It sleeps all day. Who is it?", "owl"),
            ("It has two long wings. Find the plane.", "plane"))
            .With(Pic("☁️", -290, 250, 280));

        static Node Owl(Feeling feeling) => Friend("owl", -700, Pose.Sit, .5f, -200).Feels(feeling);
    }

    public Node V5() => Dialogue(
        ("mouse kneels worried", "Owl, where is the moon?", "🌕 at 40 330 size .85, ☁️ at 40 325 size 1.3"),
        ("owl pointup", "It's in the sky, Mouse. Look up!", "☁️ at 460 360"),
        ("mouse hungry cheers", "I can see it! Is it a big cheese?", "owl surprised"),
        ("owl laughs", "No, Mouse. You can't eat the moon!", "mouse shy"),
        ("mouse effort jumps", "Can I fly there?"),
        ("owl points", "Yes! Buy a rocket. It's six dollars.", "rocket for sale at 0 -170, mouse happy"),
        ("mouse sad 🪙", "Six dollars? I have one.", "owl think"),
        ("owl happy at 230 -190", "Then sit on my back. Let's fly!",
            "rocket for sale goes, mouse surprised at 190 120 size .95, 🌕 at -110 310, ☁️ at 215 -290 size 1.7"))
        .In(Mood.Night);

    public Node V6()
    {
        (string Name, Sprite Picture, int Price, string Says)[] toys =
        [
            ("plane", "✈️", 5, "five dollars"),
            ("balloon", "🎈", 1, "one dollar"),
            ("helicopter", "🚁", 11, "eleven dollars"),
            ("kite", "🪁", 1, "one dollar"),
            ("rocket", "🚀", 6, "six dollars"),
        ];
        int[] wishes = [1, 3, 0, 4, 2];
        var part = new C2_L11_V7
        {
            cards = [.. toys.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. toys.Select((t, i) => CardNode(t.Name, 250, 255, -350 + i * 275, 262))],
            problems = [.. wishes.Select(i => Ask($"I want to buy the {toys[i].Name}, please.", toys[i].Name))],
            price_val = [.. wishes.Select(i => new PriceVal
            {
                price = toys[i].Price,
                priceDesc = $"It's {toys[i].Says}.",
                priceAudio = Spoken($"It's {toys[i].Says}.", "bear"),
            })],
            thankyou = Spoken("Thank you!", "bear"),
        };
        var sum = Text("0", 110, 45, 0, 170, 140, weight: 800);
        part.showPrice = sum.Get<Label>();
        Node Money(int dollars, float x, Action put)
        {
            var note = Note(dollars, x, -235, 270);
            note.Need<Button>().Clicked.Add(put);
            return note;
        }
        return Scene(part,
        [
            new Backdrop(Place.Shop),
            Friend("fox", -745),
            Friend("bear", 200, Pose.Wave, .62f, -315),
            Scenic.Box(237, -240, 1440, 190, 26, "#D9A06B", "#B97C48"),
            Pill("shelf", 200, 112, 1430, 40, "#C98E5C"),
            .. part.cardTransList,
            Money(1, -390, part.OnClickOneDollar), Money(5, -95, part.OnClickFiveDollar), Money(10, 200, part.OnClickTenDollar),
            Panel("counter", 495, -235, 280, 150, Color.White, Text("$", 90, -80, 0, 90, 140, Color.Green, weight: 800), sum, WrongSign(130)),
            RoundButton("clear", "refresh", 715, -235, 130, Color.Orange, part.OnClickClearDollar),
            RoundButton("pay", "check", 865, -235, 150, Color.Green, part.OnClickPayDollar),
        ]);
    }

    public Node V7() => ReadTheCard(
    [
        new("sky", "🌤️", "The sky is big and beautiful.", ""),
        new("moon", "🌕", "The moon comes out at night.", ""),
        new("plane", "✈️", "The plane carries many people.", ""),
        new("buy", "Fox buys toys", "Fox can buy toys here.", ""),
        new("rocket", "🚀", "The rocket goes up and up!", ""),
        new("dollar", "💵", "One dollar is for Pip.", ""),
    ]).In(Mood.Evening);

    // The morning when the moon hasn't gone home yet: everything is up in the sky.
    public Node V8() => Closing(WithTutorial(new C3_L01_V8().LooksFor(Place.Hills, [Host()],
        [
            Playing("sun", "☀️",
                -290, 290, 260,
                sun => sun.Turns(90, 0, 1.2f).Grows(1.25f, 0, .4f)),
            Playing("moon", 850, 240, 230, 230,
                Pic("🌕", 850, 240, 230),
                Pic("🌝", 850, 240, 230).Grows(1.25f, 0, .4f)),
            Playing("star", "⭐",
                30, 370, 180,
                star => star.Turns(360, 0, .8f).Grows(1.3f, 0, .4f)),
            Playing("plane", "✈️",
                330, 310, 250,
                plane => plane.Moves(1250, 560, 0, .7f).Moves(-1250, 200, .7f, .02f).Moves(330, 310, .8f, .8f)),
            Playing("helicopter", "🚁",
                580, 110, 250,
                helicopter => helicopter.Moves(580, 230, 0, .5f).Moves(580, 110, 1, .5f)),
            Playing("bird", "🐦",
                -20, 140, 200,
                bird => bird.Moves(-120, 210, 0, .4f).Moves(80, 210, .4f, .5f).Moves(-20, 140, .9f, .4f),
                Pic("🎶", 130, 230, 120).Comes(.1f)),
            Playing("balloon", "🎈",
                -330, -10, 220,
                balloon => balloon.Moves(-300, 130, 0, .7f).Moves(-330, -10, 1, .6f)),
            Playing("kite", "🪁",
                270, 40, 230,
                kite => kite.Turns(-30, 0, .4f).Turns(30, .4f, .5f).Turns(0, .9f, .4f)),
            Playing("dollars", "💵",
                60, -250, 220,
                dollars => dollars.Bobs(0, 90, 0),
                Pic("🪙", 170, -200, 90).Comes(.2f).Moves(230, -300, .2f, .4f)),
            Playing("rocket", "🚀",
                640, -190, 310,
                rocket => rocket.Moves(860, 30, .2f, .5f).Moves(640, -190, 1.1f, .5f),
                Pic("💨", 520, -300, 170).Comes(.1f)),
        ],
        ("Find the plane. And what flies to the moon?", "plane,rocket"),
        ("Find the helicopter. And what needs the wind?", "helicopter,kite"),
        ("Two things shine at night.", "moon,star"),
        ("Where is the moon, and what can land on it?", "rocket,moon"),
        ("Fox wants the kite. Find it, and find his money.", "dollars,kite"),
        ("They have two wings.", "bird,plane"),
        ("It's red and round. Find it, and the helicopter.", "balloon,helicopter"),
        ("Pay six dollars, and take the rocket!", "dollars,rocket"),
        ("Good morning! What shines, and who sings?", "sun,bird"),
        ("Find the yellow star and the red balloon.", "star,balloon")),
        "Find the sun and the moon.", "sun,moon"), Grows.Rocket).Ends("pip", "Three, two, one! Bye-bye, Fox!");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("Fox buys toys", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", -215, 95, 130),
            Pic("🪁", -130, 60, 130),
            Pic("🧸", -180, 10, 120),
            Pic(Doing("fox", Pose.Push, "🛒"), 0, 0, 500)));
        Sprite.Paint("rocket for sale", 512, () => Group("", 0, 0, 500, 500, Pic("🚀", -30, 40, 420), PriceTag("$6").At(120, -150)));
    }
}
