using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Where everybody was yesterday: each place is a page of its own.
public sealed partial class C8_L01
{
    public Node V4() => AskedPages.Of(new C8_L01_V4(), Place.LivingRoom,
        ("Yesterday we were all in town. Where was everybody?", View(new(Place.Street), 1.2f, 0, 60,
            Friend("mei", -420, Pose.Shrug, 1.3f, -400), Friend("bear", 130, Pose.Think, 1.15f, -400), Friend("fox", 620, Pose.PointUp, 1.15f, -400))),
        [
            ("station", "Grandpa was at the station. Meow! Who was in his suitcase?",
                Page(Place.Station, Friend("grandpa", -330, Pose.Shrug, 1.3f).Feels(Feeling.Surprised), Friend("🐈", 260, Pose.Stand, 1.1f, -170).Floating(), Pic("🧳", 260, -160, 560)),
                Page(Place.Station, Pic("🚂", 1300, 0, 560).Moves(620, 0, 0, .9f), Pic("🚆", -1300, 20, 640).Moves(-640, 20, .2f, .9f), Friend("grandpa", -20, Pose.Ears, 1.3f).Feels(Feeling.Surprised))),
            ("aquarium", "Pip was at the aquarium. A fish gave her a kiss.",
                Page(Place.UnderSea, [Pic("🐡", 640, 280, 260), .. Hall(), Friend("pip", 120, Pose.Stand, 1.3f).Feels(Feeling.Surprised), Pic("🐠", -640, 200, 430).Mirrored().Moves(-170, 60, 0, 1.4f), Pic("💗", -60, 330, 170).Comes(1.4f)]),
                Page(Place.UnderSea, [Pic("🐠", -120, 180, 680).Mirrored().Moves(0, 180, 0, 1.2f), Pic("🐡", 760, 60, 420), .. Hall(), Friend("pip", 0, Pose.Cheer, .62f)])),
            ("stadium", "Bear was at the stadium. The dog had the ball!",
                Page(Place.Park, Crowd(), Friend("bear", -480, Pose.Shout, 1.1f, wears: "top-hat #E5484D"), Friend("🐕", 330, Pose.Hold, 1.4f, holds: "⚽")),
                Page(Place.Park, Crowd(), Pic("🥅", 470, -130, 560), Friend("bear", -160, Pose.Shout, 1.12f, wears: "top-hat #E5484D"), Pic("⚽", 130, -260, 190).Moves(470, -130, .1f, .5f))),
            ("market", "Mum and Dad were at the market.",
                Page(Place.Market, Friend("mum", -330, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised), Pic("🧺", 20, -190, 380), Friend("dad", 420, Pose.Cheer, 1.05f).Feels(Feeling.Surprised), Pic("🐟", 20, -60, 300).Floating().Moves(420, 380, .2f, .8f)),
                Page(Place.Market,
                    Friend("mum", -560, Pose.Shrug, .95f), Friend("dad", 560, Pose.Shrug, .95f),
                    Pic("sack", -190, -180, 430), Pic("🐟", -190, 60, 300).Hops(), Pic("sack", 190, -180, 430), Pic("🍎", 130, 70, 190), Pic("🍎", 260, 60, 190))),
            ("countryside", "Rabbit and Snail were in the countryside.",
                Page(Place.Farm, Friend("rabbit", -360, Pose.Pick, 1.25f, holds: "🌼"), Friend("snail", 380, Pose.Wave, 1.2f)),
                Page(new Backdrop(Place.Hills, Mood.Evening),
                    Friend("rabbit", -220, Pose.Lie, 1.1f).Feels(Feeling.Happy), Friend("snail", 270, Pose.Stand, 1.1f).Feels(Feeling.Asleep),
                    Pic("tufts", -420, -400, 700), Pic("tufts", 360, -410, 600))),
            ("cinema", "Zarir was at the cinema with lots of popcorn.",
                Page(new Backdrop(Place.Street, Mood.Evening), Pic("cinema", 480, 40, 820), Friend("zarir", -420, Pose.Hold, 1.3f, holds: "🍿"), Pic("🍿", -720, -200, 330), Pic("🍿", -60, -200, 330), Pic("🍿", 230, -240, 330)),
                Page(Place.Theatre, [.. Screen(), Friend("zarir", 0, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), Lying("🍿", -480), Lying("🍿", 480)])),
            ("playground", "Grandma was at the playground!",
                Page(Place.Playground, Pic("🛝", 240, -10, 820), Friend("grandma", -480, Pose.PointUp, 1.25f)),
                Page(Place.Playground,
                    Near("oak", -310, 130, 900),
                    Pic("👒", 60, 420, 240).Moves(-270, 250, 0, .9f),
                    Pic("🛝", 260, -10, 820),
                    Friend("grandma", 160, Pose.SitOnTheGround, .75f, 80).Feels(Feeling.Laughs).Floating().Moves(480, -250, .1f, .9f))),
            ("bus stop", "And Fox? He was at the bus stop, one minute late.",
                Page(Place.Street, AsOne(Pic("🚌", -160, -40, 760), Pic("🧣", 190, -60, 230).Floating()).Moves(-420, 0, .2f, 2), Pic("🚏", 380, -60, 560), Friend("fox", 900, Pose.Run, 1.2f).Moves(640, Ground, 0, 2)),
                Page(Place.Street, Pic("🚌", -60, -60, 700).Moves(-800, -60, .2f, 1.8f), Pic("🚏", 240, -60, 620), Friend("fox", 640, Pose.Shout, 1.25f).Feels(Feeling.Sad))),
        ],
        ("Whee! She was on the slide, and her hat was in a tree.", "playground", "She has grey hair."),
        ("There were trains all around him.", "station", "He had a suitcase."),
        ("Goal! He was louder than ten thousand people.", "stadium", "He's big and brown."),
        ("The fish were bigger than she was.", "aquarium", "She's small and yellow."),
        ("They were quiet, slow and happy in the grass.", "countryside", "No cars, only cows."),
        ("The popcorn was gone before the film.", "cinema", "He was hungry."),
        ("Two big bags were full of apples and fish.", "market", "Two people were there."),
        ("\"Wait!\" But the doors were closed.", "bus stop", "It was Fox, of course."));

    // A dark hall, and a film about a dragon.
    static Node[] Screen() =>
    [
        Box(0, 0, 2000, 1200, 0, "#43305F", "#221736"),
        Box(0, 120, 1500, 760, 24, "#FFFDF2", "#D5E6FF"),
        Pic("🐉", 430, 130, 560).Floating(),
        Pic("🏰", -460, 130, 500).Floating(),
        .. SideBySide(6, 340).Select(x => Box(x, -430, 300, 260, 60, "#E5536A", "#A32B48")),
    ];

    static Node Lying(Sprite box, float x) => Pic(box, x, -250, 330).Turned(x < 0 ? 95 : -95);

    // With each time of the day a place opens, and another one when somebody was there.
    public Node V7()
    {
        (string Line, Sprite Button, Mood Mood)[] times =
        [
            ("In the morning Pip was at the library. Bear was at the market.", "🌅", Mood.Day),
            ("At three o'clock Pip was at the stadium. Mouse was in the countryside.", "☀️", Mood.Day),
            ("In the evening Mouse was at the cinema. Bear was at the aquarium.", "🌙", Mood.Night),
        ];
        (string Name, string Who, string When, Func<Node?, Node> Seen, Node Does)[] places =
        [
            ("library", "pip", "1", who => Page(Place.Library, Pic("📚", 560, -170, 420), who), Friend("pip", -160, Pose.Read, 1.25f)),
            ("aquarium", "bear", "3", who => Page(Place.UnderSea, [Pic("🦈", 380, 200, 720), .. Hall(), who]), Friend("bear", -480, Pose.Wave, 1.15f)),
            ("stadium", "pip", "2", who => Page(Place.Park, Crowd(), Pic("🥅", 600, -190, 420), who), Friend("pip", -330, Pose.Kick, 1.4f).FacingRight()),
            ("cinema", "mouse", "3", who => Page(new Backdrop(Place.Street, Mood.Night), Pic("cinema", 320, 40, 860), who), Friend("mouse", -500, Pose.Hold, 1.4f, holds: "🍿")),
            ("market", "bear", "1", who => Page(Place.Market, who), Friend("bear", 0, Pose.Eat, 1, holds: "🍎")),
            ("countryside", "mouse", "2", who => Page(Place.Farm, Pic("🐄", 420, -110, 560), who), Friend("mouse", -330, Pose.Dance, 1.4f)),
        ];
        string[] friends = ["pip", "bear", "mouse"];
        var part = new C8_L01_V7_Pages
        {
            contentList = [.. times.Select(t => t.Line)],
            clipList = Spoken(times.Select(t => t.Line)),
            highlightTrans = [.. times.Select(t => Later(Page(new Backdrop(Place.Street, t.Mood)).Calm()))],
            problems = [.. places.Select((p, i) => i == 0 ? Ask("Tap one, two or three. Who was where?", $"{p.Who},{p.Name},{p.When}")
                : new Question { _answer = $"{p.Who},{p.Name},{p.When}" })],
            dragItems = [.. friends.Select(who => new Card { _identifier = who, _sprite = Doing(who, Pose.Stand) })],
            dragItemList = [.. friends.Select(who => DragCard(who, 400, 400, Doing(who, Pose.Stand)))],
        };
        PlacesFor(part, [.. places.Select((p, i) => Later(Group(p.Name, 0, 150, 900, 440,
            new Shape { Color = Color.Clear },
            Group("empty", 0, -150, World.Width, World.Height, p.Seen(Pic("❓", 0, 130, 400).Floating())),
            Later("right", Group("", 0, -150, World.Width, World.Height, p.Seen(p.Does))),
            Pill("sign", 0, 200, p.Name.Length * 36 + 80, 88, Color.White, Text(p.Name, 64, 0, 0, 900, weight: 800)))))]);
        return On(Place.Street, Scene(part,
            Group("times", 0, 0, World.Width, World.Height, part.highlightTrans),
            Group("asks", 0, 0, 0, 0, Pic(Yesterday, 0, 110, 500)),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("ButtonPanel", 0, 470, 0, 0, times.Select((t, i) => Panel($"{i + 1}", (i - 1) * 300, 0, 260, 112, Color.White,
                Later("select", Group("", 0, 0, 276, 128, new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false })),
                Pic(t.Button, 50, 0, 96),
                Text($"{i + 1}", 84, -65, 0, 90, weight: 800)).Calls(part.OnButtonClick))),
            Group("cards", 0, -245, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 1) * 400, 0).AsThing()))));
    }
}
