using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The baby cries, and the whole family does what it can. But it's Fox who makes her laugh.</summary>
public sealed class C5_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A baby sister", "👶🏻");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Park,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Garden,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "grandma", "mum", "bear", "dad", "fox", "grandma", "mei"];

    public override Word[] Words =>
    [
        new("baby bottle", "🍼", "The baby bottle is full of milk.", "What is full of milk?"),
        new("rattle", "rattle", "The baby shakes her rattle.", "What does the baby shake?"),
        new("pram", "pram", "We push the pram to the park.", "What do we push to the park?"),
        new("lullaby", Lullaby, "Grandma sings a lullaby.", "What does Grandma sing?"),
    ];

    public override Phrase[] Phrases => [("She has tiny hands.", "👶"), ("Let's sing a song for her.", "🎵")];

    public override Phrase[] Tale =>
    [
        ("The baby cries.", "👶"),
        ("Dad brings the bottle, Grandma sings, and Mum dances.", "👶"),
        ("Then Fox sneezes, and the baby laughs.", "👶"),
    ];

    const string baby = "👶🏻", Lullaby = "grandma sings in the night";

    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Lullaby, "#5A5FA8", "#8A86C8", () =>
        [
            Box(-165, 120, 230, 260, 24, Color.White),
            Box(-165, 120, 196, 226, 14, "#1B2350"),
            Pic("🌙", -165, 130, 150),
            Views.Ground("#7A5A8C", -230),
            Friend("grandma", 110, Pose.Sing, .82f, -285),
        ]);
        Sister("sister", Pose.Cheer, Feeling.Happy);
        Sister("sister says no", Pose.Ears, Feeling.Angry);
        Sister("sister laughs", Pose.Cheer, Feeling.Laughs);
        Sister("sister asleep", Pose.Stand, Feeling.Asleep);

        // In her pram, for talks.
        static void Sister(string name, Pose pose, Feeling feeling) => Sprite.Paint(name, 512, () =>
        {
            var seen = Group("", 0, 55, 0, 0, Pram(0, feeling, pose: pose));
            seen.Zoom = .92f;
            return Group("", 0, 0, 600, 600, seen);
        });
    }

    // She sits in her pram, and how she feels is to be seen from far away.
    static Node[] Pram(float x, Feeling feeling, float later = 0, Feeling then = Feeling.None, Pose pose = Pose.Cheer)
    {
        var sister = Friend(baby, x - 40, pose, 1.03f, -215).Feels(feeling);
        return [later > 0 ? sister.Feels(then, later) : sister, Figure("pram", x, -135, 470)];
    }

    public Node V1() => Story(
        ([("mei", "This is my baby sister. She has tiny hands."), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom,
            [
                Friend("mei", -420, Pose.Point).Feels(Feeling.Proud).Does(Pose.Ears, 4.4f),
                .. Pram(280, Feeling.None, 4.4f, Feeling.Cries),
            ])),
        ([("dad", "Are you hungry? Here is your bottle."), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom,
            [
                Friend("mei", -720, Pose.Ears),
                Friend("dad", -1250, Pose.Point).Walks(-290).Does(Pose.Think, 4),
                .. Pram(280, Feeling.Cries),
                Figure("🍼", -1085, 10, 170).Moves(-125, 10, 0, 960 / 420f).Moves(720, 320, 3.6f, .5f).Turns(400, 3.6f, .5f),
            ])),
        ([
            ("grandma", "She's tired. Let's sing a song for her."),
            ("grandma", "Sleep, baby, sleep! The moon is in the sky."),
            (baby, "Wah! Wah! Wah!"),
        ],
            Page(new Backdrop(Place.Bedroom, Mood.Evening),
            [
                Friend("mei", -720, Pose.Ears),
                Friend("grandma", -1250).Walks(-290).Does(Pose.Sing, 2.6f),
                .. Pram(280, Feeling.Cries),
                Big("🌙", -600, 290, 110).Comes(4),
            ])),
        ([("mum", "Look, baby! Mum can dance with your rattle!"), (baby, "Wah! Wah! Wah!")],
            Page(Place.Bedroom,
            [
                Friend("mei", -720, Pose.Ears),
                Friend("mum", -290, Pose.Dance, holds: "rattle"),
                .. Pram(280, Feeling.Cries),
            ])),
        ([("fox", "Hello! Here are some flowers for the baby."), ("fox", "A … a … achoo!")],
            Page(Place.Bedroom,
            [
                Friend("mei", -720, Pose.Ears),
                Friend("fox", -1250, Pose.Hold, holds: "💐").Walks(-290).Does(Pose.Sneeze, 4.2f),
                .. Pram(280, Feeling.Cries, 4.8f, Feeling.Laughs),
                .. new[] { (420f, 330f), (60, 390), (700, 120), (-60, 230) }.Select((p, i) => Figure(i % 2 == 0 ? "🌸" : "🌼", -270, 0, 120)
                    .Comes(4.6f).Moves(p.Item1, p.Item2, 4.6f, .5f).Moves(p.Item1 + 40, -320, 5.2f, 2)),
            ])),
        ([("mei", "She's laughing! Again, Fox! Again!"), ("fox", "Achoo! Can I go home now, please?")],
            Page(new Backdrop(Place.Bedroom, Mood.Night),
            [
                Friend("dad", 600, Pose.SleepInBed, .66f),
                Friend("mei", -760, Pose.Clap).Feels(Feeling.Laughs),
                .. Pram(70, Feeling.Laughs),
                Friend("fox", -410, Pose.Nose).Does(Pose.Sneeze, 2.2f).Does(Pose.Stand, 4.2f).Feels(Feeling.Tired, 4.2f),
            ])))
        .Speaks(baby, with: "mouse");

    // Behind the table somebody needs it.
    static Node Uses(params IEnumerable<Node> who) => Group("use", 0, 0, 0, 0, who);

    public Node V2() => ShowRound("grandma",
        ("🍼", ["This is the baby bottle.", "She drinks her milk from it."], Uses(
            Friend(baby, 0, Pose.Drink, 1.15f, -120, "🍼"))),
        ("rattle", ["This is her rattle.", "Shake it, and she laughs!"], Uses(
            Friend(baby, 0, Pose.Cheer, 1.15f, -120).Feels(Feeling.Laughs, 2.4f),
            Pic("rattle", -170, 300, 150).Turns(30, 2, .2f).Turns(-30, 2.3f, .2f).Turns(30, 2.6f, .2f).Turns(0, 2.9f, .2f))),
        ("🛁", ["This is her little bath.", "She likes it. Splash!"], Uses(
            Friend(baby, 20, Pose.Cheer, .9f, -60).Feels(Feeling.Happy),
            Pic("🛁", 0, 90, 330),
            Big("💦", 110, 300, 130).Comes(2.6f).Sounds("fx:splash", 2.6f))),
        ("pram", ["This is her pram.", "She sleeps in it when we go for a walk."], Uses(
            Pic("sister asleep", 0, 190, 440))),
        (Lullaby, ["And this is a lullaby.", "It's a song for tired babies. And for tired grandmas!"], Uses(
            Friend("mei", 0, Pose.Sing, .9f, -150))));

    public Node V3()
    {
        (string Name, Sprite Picture, string Who, string Line, string For, string Needs, string Reply)[] things =
        [
            ("baby bottle", PictureOf("baby bottle"), "dad",
                "She's hungry. She needs her baby bottle.", "The baby bottle is for milk.", "She's hungry. What does she need?",
                "Mmm, milk! Now she's happy."),
            ("rattle", PictureOf("rattle"), "jun",
                "She wants to play. She needs her rattle.", "The rattle is for playing.", "She wants to play. What does she need?",
                "Listen! She can make music."),
            ("pram", PictureOf("pram"), "mum",
                "She wants to go to the park. She needs her pram.", "The pram is for going out.",
                "She wants to go to the park. What does she need?", "Off we go to the park!"),
            ("lullaby",
                Lullaby, "grandma", "She's tired. She needs a lullaby.", "The lullaby is for sleeping.", "She's tired. What does she need?",
                "Shh! Now she can sleep."),
            ("bath", "🛁", "mei",
                "There is cake in her hair. She needs a bath.", "The bath is for washing.",
                "There is cake on her nose! What does she need?", "Splash! Now she's clean."),
        ];
        int[] order = [1, 0, 4, 2, 3];
        var part = new C5_L16_V3
        {
            needRepeatQuizQuestion = true,
            hasRightAfterRightAnswerInQuizItem = true,
        }.Then("She's crying! What does she need?");
        part.clickWrongContents = [.. things.Select(t => t.For)];
        part.clickWrongClips = Spoken(part.clickWrongContents);
        // A right answer makes her laugh.
        part.quizItemsList = [.. order.Select(i =>
        {
            var cries = Cot(Feeling.Cries);
            return Later(Group($"baby {i}", 195, 0, 0, 0, cries, Later(Group("right", 0, 0, 0, 0, new Instead { of = cries }, Cot(Feeling.Laughs)))));
        })];
        Node[] cards = [.. things.Select((t, i) => Panel(t.Name,
            195 + (i - 2) * 275,
            -245, 245, 230, Color.White,
            RightMark(245, 230),
            Pic(t.Picture, 0, 0, 180),
            WrongSign(130)))];
        return LookFirst.ThenTap(part, Place.Bedroom,
            [.. things.Select(t => (t.Who,
                t.Line,
                Page(Place.Bedroom,
                [
                    Friend(t.Who, -1150, Pose.Point).Walks(-560),
                    .. Pram(60, Feeling.Cries, 2.6f, Feeling.Laughs),
                    Panel("card", 650, 180, 400, 400, Color.White, new Springy(), Pic(t.Picture, 0, 0, 320)).Comes(1.2f),
                ])))],
            [Host()], cards, [.. order.Select(i => Ask(things[i].Needs, things[i].Name).Reply(things[i].Reply))]);

        // The pram stands behind the cards.
        static Node Cot(Feeling feeling)
        {
            var pram = Pram(0, feeling, pose: feeling == Feeling.Laughs ? Pose.Cheer : Pose.Ears);
            // The card has that name.
            pram[^1].Name = "her pram";
            return Group("cot", 0, 185, 0, 0, pram);
        }
    }

    public Node V4() => Dialogue(
        ("bear kneels at -430", "Mei, can your baby sister speak?", "sister at 30 0 size 1.95"),
        ("mei proud", "Yes, she can say one word.", "bear surprised stands"),
        ("bear holds 🍼", "Is it milk?", "sister becomes sister says no"),
        ("mei laughs", "No, it isn't."),
        ("bear points", "Is it Mum? Is it Mei?", "sister turns 8"),
        ("mei claps", "No. It's Bear!", "sister becomes sister laughs, sister turns 0, bear surprised"),
        ("bear shy kneels at -290", "Oh! I think I'm her teddy.", "sister becomes sister asleep, mei happy"));

    public Node V5() => SearchWithTorch(Words.Retold(
        ("The baby bottle is warm. Good night!", "It's midnight, and she's hungry again!"),
        ("The rattle! Now everybody is awake.", "Ouch! What is under Dad's foot?"),
        ("Shh! The pram is Teddy's bed tonight.", "It has wheels, and Teddy sleeps in it."),
        ("A lullaby. Dad is asleep already.", "Listen! What is Grandma singing?")), Place.LivingRoom)
        .InTheLight(
            ("baby bottle", Pic("💨", 90, 190, 120)),
            ("rattle", Pic("🎵", 130, 130, 110)),
            ("pram", Pic("🧸", -30, 70, 150)),
            ("lullaby", Pic("🎶", 60, 210, 120)));

    // Her day from the morning to the night, and what she needs each time.
    public Node V6()
    {
        const float floor = -190;
        static float X(int i) => -690 + i * 460;
        static Node Cries(int i) => Friend(baby, X(i), Pose.Ears, 1, floor).Feels(Feeling.Cries);
        Node Needs(int i, params Node[] has) => Wanted.For(Words[i].Text, X(i), 90, 420, 620, Cries(i), has);
        (Color Sky, Color Floor, Sprite Hour)[] day =
        [
            ("#FFE9B8", "#F2C488", "🌅"),
            ("#BFE6FF", "#9BDB72", "☀️"),
            ("#DFF5D3", "#7CC98A", "⛅"),
            ("#5A5FA8", "#7A5A8C", "🌙"),
        ];
        return Wanted.Words(Place.Bedroom,
            [.. day.SelectMany((d, i) => new[]
            {
                Box(X(i), 90, 440, 640, 40, d.Sky),
                Box(X(i), -165, 440, 130, 40, d.Floor),
                Pic(d.Hour, X(i) - 140, 330, 120),
            })],
            [
                Needs(0, Friend(baby, X(0), Pose.Drink, 1, floor, "🍼").Feels(Feeling.Yummy)),
                Needs(1,
                    Friend(baby, X(1) + 50, Pose.Cheer, 1, floor).Feels(Feeling.Laughs),
                    Pic("rattle", X(1) - 130, 90, 160).Wobbles(25, .1f).Wobbles(25, 1)),
                Needs(2, Pic("sister", X(2) + 60, 10, 400).Moves(X(2) - 20, 10, .1f, 1.5f), Pic("🦋", X(2) + 130, 290, 100).Comes(.4f)),
                Needs(3,
                    Friend("grandma", X(3) + 60, Pose.Sing, .7f, floor),
                    Friend(baby, X(3) - 110, Pose.Stand, .7f, floor).Feels(Feeling.Asleep),
                    Pic("💤", X(3) - 110, 190, 90).Comes(.5f)),
            ],
            ("baby bottle", "Good morning! She's hungry.", "Mmm, milk!"),
            ("rattle", "It's noon, and she wants to play.", "Shake, shake! She's laughing."),
            ("pram", "Let's go for a walk!", "Hello, butterfly!"),
            ("lullaby", "It's night, and she can't sleep.", "Shh! Grandma's song is working."));
    }

    public Node V7()
    {
        var said = Words.Retold(
            "The baby bottle is empty. Burp!",
            "The rattle says: Wake up, Dad!",
            "A pram is a bed with wheels.",
            "The lullaby is over. Who is still awake?");
        Node[] come =
        [
            Friend(baby, -330, Pose.Drink, .95f, holds: "🍼").Feels(Feeling.Yummy),
            Group("rattle", -20, -150, 280, 420,
                Friend("dad", 50, Pose.Ears, .6f, -200).Feels(Feeling.Surprised),
                Pic("rattle", -115, 90, 130)),
            Pic("sister asleep", 360, -185, 330),
            Group("lullaby", 720, -150, 320, 420,
                Friend("mum", 50, Pose.Sing, .68f, -200),
                Pic("🎵", -100, 150, 90)),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // At night, when everybody helps.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Bedroom,
        [
            Oval(30, 300, 236, 236, Color.White),
            Oval(30, 300, 204, 204, "#1B2350"),
            Flat("shelf", 330, 205, 230, 26, "#A9704A", 12),
            Oval(230, -290, 1400, 260, "#B9A6E8", "#9580CF"),
            Host(),
        ],
        [
            Playing("moon", 30, 300, 220, 220, Pic("🌙", 30, 300, 130),
                Pic("🌝", 30, 300, 165),
                Pic("⭐", -60, 370, 60).Comes(.2f),
                Pic("⭐", 125, 360, 60).Comes(.4f)),
            Playing("baby bottle", 330, 300, 180, 190, Pic("🍼", 330, 310, 236),
                Pic("🍼", 330, 310, 236).Moves(190, 60, .1f, .6f).Turns(-60, .1f, .6f),
                Pic("❤️", 270, 190, 80).Comes(.8f)),
            Playing("baby", 120, -60, 270, 330, Friend(baby, 120, Pose.Ears, .85f, -200).Feels(Feeling.Cries),
                Friend(baby, 120, Pose.Wave, .85f, -200).Feels(Feeling.Happy)),
            Playing("flowers", -260, -60, 250, 350, Friend("fox", -260, Pose.Hold, .64f, -230, "💐"),
                Friend("fox", -260, Pose.Sneeze, .64f, -230),
                Pic("🌸", -200, 0, 90).Moves(-60, 200, .3f, .5f),
                Pic("🌼", -200, 0, 90).Moves(20, 60, .4f, .5f)),
            Playing("lullaby", 490, -10, 260, 400, Friend("grandma", 490, Pose.Stand, .72f, -210),
                Friend("grandma", 490, Pose.Sing, .72f, -210),
                Pic("🎵", 390, 210, 90).Moves(300, 300, .1f, 1.3f),
                Pic("🎶", 590, 210, 90).Moves(650, 320, .3f, 1.3f)),
            Playing("pram", 790, -130, 300, 300,
                Pic("pram", 790, -130, 290),
                Pic("pram", 790, -130, 290).Moves(650, -200, .1f, .7f).Moves(790, -130, .9f, .7f)),
            Playing("rattle", 330, -275, 180, 170, Pic("rattle", 330, -265, 200),
                Pic("rattle", 330, -230, 180).Wobbles(30, .1f),
                Pic("🎵", 430, -150, 80).Comes(.2f)),
            Playing("teddy", -90, -270, 180, 180, Pic("🧸", -90, -262, 196),
                Pic("🧸", -90, -262, 196).Moves(20, -130, .1f, .6f),
                Pic("❤️", -20, 0, 80).Comes(.7f)),
        ],
        ("She has tiny hands and no teeth.", "baby"),
        ("Wah! Her tummy is empty.", "baby bottle"),
        ("Who sings a lullaby for her?", "lullaby"),
        ("It goes to the park on four wheels.", "pram"),
        ("Shake it! It's a toy for tiny hands.", "rattle"),
        ("A … a … achoo! Who brings flowers?", "flowers"),
        ("It's soft, and it sleeps in her arms.", "teddy"),
        ("Who looks in at the window?", "moon"),
        ("One more song! Then everybody yawns.", "lullaby"),
        ("Dad fills it with warm milk.", "baby bottle")).In(Mood.Night).Bare(Furnishing.Bed), Grows.House)
        .Ends("mei", "Shh! Everybody is asleep.");
}
