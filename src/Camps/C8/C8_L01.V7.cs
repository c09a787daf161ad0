/*
 * Builds a game page where one finds out who was at which of six places, and when. V7 keeps all it
 * needs in one table and spreads it over the part's lists, so one index gives the question, the
 * reply, the answer and each friend's look. PlacesFor then gets the place nodes, and the scene is
 * put together last, from lists the part holds. Screen and Film draw the cinema, in V8 too.
 */
namespace Kestova.Camps;

// Where everybody was yesterday: each place is a page of its own.
public sealed partial class C8_L01
{
    // A dark hall with a film.
    static Node[] Screen(Node film) =>
    [
        Box(0, 0, 2000, 1200, 0, "#43305F", "#221736"),
        Box(0, 150, 1460, 840, 24, "#FFFDF2", "#D5E6FF"),
        film,
        .. SideBySide(6, 340).Select(x => Box(x, -430, 300, 260, 60, "#E5536A", "#A32B48")),
    ];

    /// <summary>
    /// At 1420 wide, on the same centre as Screen's pale panel of 1460, the film leaves a rim of 20
    /// at either side. Each call builds a new node, so both cinema pages have their own.
    /// </summary>
    static Node Film() => Photo(Page(Place.Hills, Mood.Evening, Pic("scenery/castle", -420, 60, 1000), Pic("🐉", 460, -60, 760)), 0, 150, 1420);

    // With each time of the day a place opens, and somebody hides there.
    public Node V7()
    {
        // Middle of the place's window, right of the stage's centre. In the table, Who must be a
        // name from friends and When the name of a button: morning is 1, three o'clock is 2,
        // evening is 3.
        const float x = 530;
        // Whoever hides there isn't seen: the question tells who it is.
        (string Name, string Who, string When, string Asked, string Told, Node Hides, Node Does)[] places =
        [
            ("library", "pip", "1", "Who was at the library in the morning? She's small and yellow.", "Pip was at the library. She was on page two.",
                View(Place.Library, Mood.Day, 1.3f, Pic("👀", x + 20, 150, 190), Pic("📚", x + 10, -110, 560).Floating()),
                View(Place.Library, Mood.Day, 1.3f,Friend("pip", 60, Pose.Read, 1.7f, -560), Pic("📚", 620, -160, 520))),
            ("aquarium", "bear", "3", "Who was at the aquarium in the evening? He's big and brown.", "Bear was at the aquarium. He danced with an octopus!",
                AtTheAquarium([], Pic("🐙", x, -40, 620)),
                AtTheAquarium([Pic("🐙", -560, 130, 480)], Friend("bear", -100, Pose.Dance, 1.35f, -480))),
            ("stadium", "pip", "2", "Who was at the stadium at three? She has a beak.", "Pip was at the stadium. Goal!",
                AtTheStadium(Pic("👀", x, 150, 190), Pic("⚽", x, -120, 560)),
                AtTheStadium(Friend("pip", 330, Pose.Kick, 1.7f, -560), Pic("⚽", -60, -300, 260).Moves(-620, 120, .3f, .8f))),
            ("cinema", "mouse", "3", "Who was at the cinema in the evening? She has a long tail.", "Mouse was at the cinema with her popcorn.",
                Page(Place.Theatre, [.. Screen(Film()), Pic("👀", x, 190, 190), Pic("🍿", x, -110, 560)]),
                Page(Place.Theatre, [.. Screen(Film()), Friend("mouse", 0, Pose.Eat, 1.7f, -560, "🍿"), Pic("🍿", 560, -130, 520)])),
            ("market", "bear", "1", "Who was at the market in the morning? His jumper is stripy.", "Bear was at the market. The melon was good!",
                View(Place.Market, Mood.Day, 1.2f, Pic("👀", x + 10, 80, 190), Pic("🍉", x - 20, -110, 620)),
                View(Place.Market, Mood.Day, 1.2f,Friend("bear", 0, Pose.Eat, 1.6f, -620, "🍉"))),
            ("countryside", "mouse", "2", "Who was in the countryside at three? She has big, pink ears.", "Mouse was in the countryside. She was in the hay!",
                View(Place.Farm, Mood.Day, 1.3f, Pic("👀", x, 40, 190), Stretched("haystack", x, -200, 760, 460), Pic("🐔", x + 290, -290, 230)),
                View(Place.Farm, Mood.Day, 1.3f, Friend("mouse", 0, Pose.Cheer, 1.4f, -380).Floating(), Stretched("haystack", 0, -340, 1200, 440))),
        ];
        (Sprite Button, Mood Mood)[] times = [("🌅", Mood.Day), ("☀️", Mood.Day), ("🌙", Mood.Night)];
        // Each time they wonder in another way.
        (string Who, Pose[] Poses)[] friends =
        [
            ("pip", [Pose.Shrug, Pose.Think, Pose.Mouth, Pose.Laugh, Pose.PointUp, Pose.Dance]),
            ("bear", [Pose.Think, Pose.Laugh, Pose.Shrug, Pose.Wave, Pose.Mouth, Pose.Clap]),
            ("mouse", [Pose.PointUp, Pose.Shrug, Pose.Laugh, Pose.Head, Pose.Think, Pose.Wave]),
        ];
        // The index joins these lists: the stadium is place 2, so its texts are at 2 and looks
        // holds each friend's third pose for it. Each row of friends therefore needs six poses. An
        // answer is who, place and time with commas, as in "pip,stadium,2", and these are the
        // names of the card, the place and the button.
        var part = new C8_L01_V7_Pages
        {
            contentList = [.. places.Select(p => p.Asked)],
            clipList = Spoken(places.Select(p => p.Asked)),
            told = [.. places.Select(p => p.Told)],
            looks = [.. friends.Select(f => f.Poses.Select(pose => Doing(f.Who, pose)).ToArray())],
            highlightTrans = [.. times.Select(t => Later(Page(Place.Street, t.Mood).Calm()))],
            problems = [.. places.Select((p, i) => i == 0 ? Ask("Tap one, two or three. Who was where?", $"{p.Who},{p.Name},{p.When}")
                : new Question { _answer = $"{p.Who},{p.Name},{p.When}" })],
            dragItems = [.. friends.Select(f => new Card { _identifier = f.Who, _sprite = Doing(f.Who, f.Poses[0]) })],
            dragItemList = [.. friends.Select(f => DragCard(f.Who, 540, 540, Doing(f.Who, f.Poses[0])))],
        };
        // A place sits at x, so its pictures go back by as much: 530 - 530 = 0, and they can use
        // the coordinates of the whole stage.
        Node Whole(params IEnumerable<IPiece?> with) => Group("", -x, 0, World.Width, World.Height, with);
        // This comes before the scene, which reads part.slotItemList. The sign grows with its
        // word: "library" has 7 letters, so it is 7 * 36 + 80 = 332 wide.
        PlacesFor(part, [.. places.Select(p => Later(Group(p.Name, x, 0, 700, 760,
            new Shape { Color = Color.Clear },
            Whole(p.Hides),
            Later("right", Whole(p.Does)),
            Pill("sign", 0, 370, p.Name.Length * 36 + 80, 88, Color.White, Text(p.Name, 64, 0, 0, 900, weight: 800)))))]);
        // Later groups lie over earlier ones: the street at its time of day is at the back, the
        // cards are in front. The buttons stand at -300, 0 and 300.
        return On(Place.Street, Scene(part,
            Group("times", 0, 0, World.Width, World.Height, part.highlightTrans),
            Group("asks", 0, 0, 0, 0, Pic(Yesterday, x, 40, 620)),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("ButtonPanel", -170, 470, 0, 0, times.Select((t, i) => Panel($"{i + 1}", (i - 1) * 300, 0, 260, 112, Color.White,
                Later("select", Group("", 0, 0, 276, 128, new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false })),
                Pic(t.Button, 50, 0, 96),
                Text($"{i + 1}", 84, -65, 0, 90, weight: 800)).Calls(part.OnButtonClick))),
            Group("cards", -370, -100, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 1) * 310, 0).AsThing()))));
    }
}
