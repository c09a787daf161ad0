/*
 * Builds two activities about where everybody was yesterday, each as one tree of nodes. V4 hands a
 * table of places and a list of clues to AskedPages.Of. V7 keeps its own table of six places,
 * spreads it over the fields of a C8_L01_V7_Pages, lets PlacesFor work on that object, and then
 * puts the lists held by the object into the scene. Screen, Film and Lying make up the cinema
 * pictures and keep no state, so each call gives new nodes. In the picture lists a later piece
 * lies in front of an earlier one, so their order matters.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Where everybody was yesterday: each place is a page of its own.
public sealed partial class C8_L01
{
    /// <summary>
    /// Each place has a key, a sentence and two pictures; each clue below has a sentence, a key and
    /// a hint. Keys are plain strings, so a renamed place must be renamed in its clue too: "bus
    /// stop" has to match to the letter. The eight clues use each of the eight keys once, in
    /// another order than the places. The second picture shows what the clue tells: for
    /// "playground" the hat flies to (-270, 250), into the oak at (-310, 130), while Grandma
    /// slides.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L01_V4(), Place.LivingRoom,
        ("Yesterday we were all in town. Where was everybody?", View(new(Place.Street, Mood.Evening), 1.3f, 0, 40,
            Friend("fox", 560, Pose.PointUp, 1.2f, -420), Friend("bear", 60, Pose.Think, 1.25f, -420), Friend("mei", -520, Pose.Shrug, 1.8f, -680))),
        [
            ("station", "Grandpa was at the station. Meow! Who was in his suitcase?",
                View(Place.Station, 1.2f, Mood.Evening, Friend("grandpa", -430, Pose.Shrug, 1.5f, -560).Feels(Feeling.Surprised), Friend("🐈", 320, Pose.Stand, 1.4f, -140).Floating(), Pic("🧳", 320, -140, 760)),
                Page(new Backdrop(Place.Station, Mood.Evening), Pic("🚂", 690, 40, 660).Wobbles(3, .1f), Pic("🚆", -690, 20, 740).Wobbles(3, .5f),
                    Friend("grandpa", -150, Pose.Ears, 1.25f, -420).Feels(Feeling.Surprised), Friend("🐈", 270, Pose.Stand, .75f, -210).Floating(), Pic("🧳", 270, -210, 410))),
            ("aquarium", "Pip was at the aquarium. A fish gave her a kiss.",
                AtTheAquarium([Pic("🐡", 640, 280, 260), Pic("🐠", -700, 160, 760).Mirrored().Moves(-260, 60, 0, 1.4f)], Friend("pip", 260, Pose.Stand, 1.5f, -560).Feels(Feeling.Surprised),
                    Pic("💗", 60, 360, 200).Floating().Comes(1.4f)),
                AtTheAquarium([Pic("🐠", -120, 150, 800).Mirrored().Moves(0, 150, 0, 1.2f), Pic("🐡", 760, 60, 420)], Friend("pip", 0, Pose.Cheer, .62f))),
            ("stadium", "Bear was at the stadium. The dog had the ball!",
                AtTheStadium(Friend("bear", -480, Pose.Shout, 1.2f, -480, wears: "top-hat #E5484D"), Friend("🐕", 360, Pose.Hold, 1.9f, -500, "⚽")),
                AtTheStadium(Pic("🥅", 440, -80, 700), Friend("bear", -260, Pose.Shout, 1.12f, wears: "top-hat #E5484D"), Friend("🐕", 440, Pose.Hold, .95f, -400, "⚽"))),
            ("market", "Mum and Dad were at the market.",
                View(Place.Market, 1.2f, Mood.Day, Friend("mum", -430, Pose.Shoulders, 1.25f, -500).Feels(Feeling.Surprised), Friend("dad", 430, Pose.Cheer, 1.15f, -500).Feels(Feeling.Surprised),
                    Pic("🧺", 0, -190, 480), Pic("🐟", 0, -40, 420).Floating().Moves(430, 350, .2f, .8f)),
                Page(Place.Market,
                    Friend("mum", -560, Pose.Shrug, .95f), Friend("dad", 560, Pose.Shrug, .95f),
                    Pic("sack", -190, -180, 430), Pic("🐟", -190, 60, 300).Hops(), Pic("sack", 190, -180, 430), Pic("🍎", 130, 70, 190), Pic("🍎", 260, 60, 190))),
            ("countryside", "Rabbit and Snail were in the countryside.",
                View(Place.Farm, 1.3f, Mood.Day, Friend("rabbit", -380, Pose.Hold, 1.5f, -520, "💐"), Friend("snail", 400, Pose.Wave, 1.5f, -430)),
                View(Place.Hills, 1.2f, Mood.Evening,
                    Friend("rabbit", -230, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content), Friend("snail", 300, Pose.Stand, 1.2f).Feels(Feeling.Asleep),
                    Pic("tufts", -420, -440, 700), Pic("tufts", 360, -450, 600))),
            ("cinema", "Zarir was at the cinema with lots of popcorn.",
                Page(new Backdrop(Place.Street, Mood.Night), Pic("cinema", 430, 80, 980), Friend("zarir", -430, Pose.Hold, 1.5f, -560, "🍿"), Pic("🍿", -800, -230, 400), Pic("🍿", -60, -260, 360)),
                Page(Place.Theatre, [.. Screen(Film()), Friend("zarir", 0, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), Lying("🍿", -480), Lying("🍿", 480)])),
            ("playground", "Grandma was at the playground!",
                View(Place.Playground, 1.2f, Mood.Day, Pic("🛝", 330, 0, 960), Friend("grandma", -480, Pose.PointUp, 1.4f, -520)),
                Page(Place.Playground,
                    Near("oak", -310, 130, 900),
                    Pic("👒", 60, 420, 240).Moves(-270, 250, 0, .9f),
                    Pic("🛝", 260, -10, 820),
                    Friend("grandma", 160, Pose.SitOnTheGround, .75f, 80).Feels(Feeling.Laughs).Floating().Moves(480, -250, .1f, .9f))),
            ("bus stop", "And Fox? He was at the bus stop, one minute late.",
                Page(new Backdrop(Place.Street, Mood.Evening | Mood.Rain), AsOne(Pic("🚌", -160, -40, 860), Pic("🧣", 240, -60, 230).Floating()).Moves(-420, 0, .2f, 2), Pic("🚏", 330, -30, 620),
                    Friend("fox", 1000, Pose.Run, 1.5f, -540).Moves(660, -540, 0, 2)),
                Page(new Backdrop(Place.Street, Mood.Evening | Mood.Rain), Pic("🚌", -60, -60, 700).Moves(-800, -60, .2f, 1.8f), Pic("🚏", 240, -60, 620), Friend("fox", 640, Pose.Shout, 1.25f).Feels(Feeling.Sad))),
        ],
        ("Whee! She was on the slide, and her hat was in a tree.", "playground", "She has grey hair."),
        ("There were trains all around him.", "station", "He had a suitcase."),
        ("Goal! He was louder than ten thousand people.", "stadium", "He's big and brown."),
        ("The fish were bigger than she was.", "aquarium", "She's small and yellow."),
        ("They were quiet, slow and happy in the grass.", "countryside", "No cars, only cows."),
        ("The popcorn was gone before the film.", "cinema", "He was hungry."),
        ("Two big bags were full of apples and fish.", "market", "Two people were there."),
        ("\"Wait!\" But the doors were closed.", "bus stop", "It was Fox, of course."));

    // A dark hall with a film.
    static Node[] Screen(Node film) =>
    [
        Box(0, 0, 2000, 1200, 0, "#43305F", "#221736"),
        Box(0, 150, 1460, 840, 24, "#FFFDF2", "#D5E6FF"),
        film,
        .. SideBySide(6, 340).Select(x => Box(x, -430, 300, 260, 60, "#E5536A", "#A32B48")),
    ];

    /// <summary>
    /// Centre and width follow the white box in Screen: both sit at (0, 150), and 1420 inside 1460
    /// leaves a rim of 20 on the left and on the right. Move or resize one and the other has to
    /// follow.
    /// </summary>
    static Node Film() => Photo(Page(new Backdrop(Place.Hills, Mood.Evening), Pic("scenery/castle", -420, 60, 1000).Floating(), Pic("🐉", 460, -60, 760)), 0, 150, 1420);

    /// <summary>
    /// The side decides the tilt, so two boxes mirror each other: -480 gives 95 and 480 gives -95.
    /// Zero counts as the right side.
    /// </summary>
    static Node Lying(Sprite box, float x) => Pic(box, x, -250, 330).Turned(x < 0 ? 95 : -95);

    // With each time of the day a place opens, and somebody hides there.
    public Node V7()
    {
        // Where the hiding friend stands in a page, and also where the window of the place stands
        // in the scene. Whole takes the same amount off again, so the friend lands in the middle
        // of the window. The first pictures in the table must therefore be placed by x and not by
        // a fixed number.
        const float x = 530;
        // Both pictures of the library row come through here, so the room behind Pip stays the
        // same from the first to the second.
        static Node Library(params IEnumerable<IPiece?> with) => View(Place.Library, 1.3f, Mood.Day, with);
        // The melon is passed after Bear and so lies in front of him; the pieces keep the order in
        // which they are given.
        static Node Market(params IEnumerable<IPiece?> with) => View(Place.Market, 1.2f, Mood.Day, with);
        // Order tells the story here: first the haystack comes after Mouse and covers her, then it
        // comes before her and she pops out in front of it.
        static Node Fields(params IEnumerable<IPiece?> with) => View(Place.Farm, 1.3f, Mood.Evening, with);
        // What stands out tells who it is.
        (string Name, string Who, string When, string Asked, string Told, Node Hides, Node Does)[] places =
        [
            ("library", "pip", "1", "Who was at the library in the morning?", "Pip was at the library. She was on page two.",
                Library(Friend("pip", x, Pose.Cheer, 1.35f, -430), Pic("📚", x + 10, -110, 560).Floating()),
                Library(Friend("pip", 60, Pose.Read, 1.7f, -560), Pic("📚", 620, -160, 520))),
            ("aquarium", "bear", "3", "Who was at the aquarium in the evening?", "Bear was at the aquarium. He danced with an octopus!",
                AtTheAquarium([], Friend("bear", x, Pose.Dance, 1.3f, -430), Pic("🐙", x, 40, 520).Floating()),
                AtTheAquarium([Pic("🐙", -100, 250, 400)], Friend("bear", 300, Pose.Dance, 1.6f, -560))),
            ("stadium", "pip", "2", "Who was at the stadium at three o'clock?", "Pip was at the stadium. Goal!",
                AtTheStadium(Friend("pip", x, Pose.Cheer, 1.35f, -430), Pic("⚽", x, -20, 430).Floating()),
                AtTheStadium(Friend("pip", 330, Pose.Kick, 1.7f, -560), Pic("⚽", -60, -300, 260).Floating().Moves(-620, 120, .3f, .8f))),
            ("cinema", "mouse", "3", "Who was at the cinema in the evening?", "Mouse was at the cinema with her popcorn.",
                Page(Place.Theatre, [.. Screen(Film()), Friend("mouse", x, Pose.Stand, 1.35f, -430), Pic("🍿", x, -110, 520).Floating()]),
                Page(Place.Theatre, [.. Screen(Film()), Friend("mouse", 0, Pose.Eat, 1.7f, -560, "🍿"), Pic("🍿", 560, -130, 520)])),
            ("market", "bear", "1", "Who was at the market in the morning?", "Bear was at the market. The melon was good!",
                Market(Friend("bear", x, Pose.Stand, 1.3f, -430), Pic("🍉", x - 20, -20, 620).Floating()),
                Market(Friend("bear", 0, Pose.Eat, 1.6f, -620, "🍉"))),
            ("countryside", "mouse", "2", "Who was in the countryside at three o'clock?", "Mouse was in the countryside. She was in the hay!",
                Fields(Friend("mouse", x, Pose.Stand, 1.35f, -390), Stretched("haystack", x, -200, 760, 460), Pic("🐔", x + 290, -290, 230)),
                Fields(Stretched("haystack", 0, -340, 1200, 440), Friend("mouse", 0, Pose.Cheer, 1.2f, -190).Floating())),
        ];
        (Sprite Button, Mood Mood)[] times = [("🌅", Mood.Day), ("☀️", Mood.Day), ("🌙", Mood.Night)];
        // Each time they wonder in another way.
        (string Who, Pose[] Poses)[] friends =
        [
            ("pip", [Pose.Shrug, Pose.Think, Pose.Mouth, Pose.Laugh, Pose.PointUp, Pose.Dance]),
            ("bear", [Pose.Think, Pose.Laugh, Pose.Shrug, Pose.Wave, Pose.Mouth, Pose.Clap]),
            ("mouse", [Pose.PointUp, Pose.Shrug, Pose.Laugh, Pose.Head, Pose.Think, Pose.Wave]),
        ];
        // The lists made from places share one index, so they must keep the order of the table. An
        // answer joins friend, place and time: the first is "pip,library,1", and its last part is
        // the name of a time button. Only the first problem carries the spoken instruction; the
        // others are bare answers. Each friend has six poses, as many as there are places, so a
        // seventh place needs a seventh pose in each row. The spreads run at once, so the nodes
        // held here are the very ones the scene shows later.
        var part = new C8_L01_V7_Pages
        {
            contentList = [.. places.Select(p => p.Asked)],
            clipList = Spoken(places.Select(p => p.Asked)),
            told = [.. places.Select(p => p.Told)],
            looks = [.. friends.Select(f => f.Poses.Select(pose => Doing(f.Who, pose)).ToArray())],
            highlightTrans = [.. times.Select(t => Later(Page(new Backdrop(Place.Street, t.Mood)).Calm()))],
            problems = [.. places.Select((p, i) => i == 0 ? Ask("Tap one, two or three. Who was where?", $"{p.Who},{p.Name},{p.When}")
                : new Question { _answer = $"{p.Who},{p.Name},{p.When}" })],
            dragItems = [.. friends.Select(f => new Card { _identifier = f.Who, _sprite = Doing(f.Who, f.Poses[0]) })],
            dragItemList = [.. friends.Select(f => DragCard(f.Who, 540, 540, Doing(f.Who, f.Poses[0])))],
        };
        // Slides a full page back by x inside a window that stands at x. The page is thus at 530 -
        // 530 = 0 in the scene, and what was drawn at 530 is in the middle of the window.
        Node Whole(params IEnumerable<IPiece?> with) => Group("", -x, 0, World.Width, World.Height, with);
        // Has to run after part is made and before the scene is, because slotItemList isn't set
        // above and is read below. Each group bears the place's name, the same string as in the
        // middle of the answer, and its "right" child holds the second picture. The sign comes
        // last to stay in front. It grows with the name: "library" gives 7 * 36 + 80 = 332 and
        // "countryside" 476, and beyond 17 letters it would be wider than the window of 700.
        PlacesFor(part, [.. places.Select(p => Later(Group(p.Name, x, 0, 700, 760,
            new Shape { Color = Color.Clear },
            Whole(p.Hides),
            Later("right", Whole(p.Does)),
            Pill("sign", 0, 370, p.Name.Length * 36 + 80, 88, Color.White, Text(p.Name, 64, 0, 0, 900, weight: 800)))))]);
        // Groups go from back to front: the street at each time, the question picture, the places,
        // the buttons, the cards. Buttons are named from 1 to match the last part of the answers.
        // Taking 1 from the index centres a row of exactly three, so a fourth time or friend needs
        // new sums. The buttons end at 470 - 56 = 414, just where the signs begin at 370 + 44, so
        // neither can move towards the other without an overlap.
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
