/*
 * Tells the story, the song and the photo wall of the season lesson, giving each spoken line,
 * verse or photo a view of its own. Pieces handed to a tree, such as its scarf or glasses, use the
 * page's coordinates, so they repeat the tree's x and have to move with it. V3 lists its words as
 * spring, summer, autumn, cool, winter, warm, and its photos have to follow that order. Its heap
 * of 34 leaves starts at the narrow top, 360 to either side at most, and widens to nearly 770 at
 * the bottom, so lower leaves cover higher ones.
 */
namespace Kestova.Camps;

// A friend who sneezes: first flowers, then ice cream, then all its leaves.
public sealed partial class C5_L06
{
    /// <summary>
    /// Turns Fox to the right, because in the scenes that use this he stands to the left of the
    /// tree and should look at it. Where V1 puts him to the right of the tree, it calls Friend
    /// directly and leaves out the turn. The default size and height suit a standing Fox; closer
    /// views pass their own, such as 1.5 and -560 for the summer sneeze, which has a zoom of 1.8.
    /// </summary>
    static Node Fox(float x, Pose pose, Feeling feels, float size = 1.4f, float y = -430) => Friend("fox", x, pose, size, y).FacingRight().Feels(feels);

    /// <summary>
    /// The tree sneezes in spring, summer and autumn, and at the end Fox does. In autumn it's drawn
    /// as "bare" at that moment, since its leaves are already in the air. For Fox's sneeze, twelve
    /// flowers start at one point near his face and fly to the listed places round the tree. Their
    /// size repeats every four, because i * 5 % 4 gives 0, 1, 2, 3: 90, 110, 130, 150, then 90
    /// again. Each sets off .04 after the one before, from .1 to .54. Speaks gives the bird and the
    /// tree voices under the names used in their lines.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox", "Hello, tree! It's spring. You have flowers!", View(Place.Meadow, Mood.Day, 1.3f, 0, 50, Tree("spring", 330, 80, 1040), Fox(-520, Pose.Wave, Feeling.Happy), Pic("🐝", 860, 380, 190).Moves(420, 200, .3f, 1.4f))),
            ("tree", "A … a … achoo!", View(Place.Meadow, Mood.Day, 1.6f, 200, 50, Tree("spring", 480, 60, 1250, Sneezes).Wobbles(3, .1f), Fox(-500, Pose.Shrug, Feeling.Surprised, 1.3f), Falls("🌸", 16, 300, -500)))],
        [("fox", "It's hot in summer. But here it's cool. Thank you, tree!",
            View(Place.Meadow, Mood.Day, 1.5f, -200, 50, Tree("summer", 300, 90, 1150), Pic("☀️", -800, 180, 330), Friend("fox", -230, Pose.SitOnTheGround, 1.45f, -430, "🍦").Feels(Feeling.Yummy))),
            ("tree", "Achoo!", View(Place.Meadow, Mood.Day, 1.8f, 100, 50, Tree("summer", 560, 60, 1250, Sneezes).Wobbles(3, .1f), Fox(-330, Pose.Shrug, Feeling.Surprised, 1.5f, -560), Pic("🍦", -330, 300, 330).Turned(180)))],
        [("fox", "It's autumn. Your leaves are red and yellow.",
            View(Place.Meadow, Mood.Evening, 1.3f, 100, 50, Tree("autumn", -300, 80, 1040), Friend("fox", 480, Pose.PointUp, 1.4f, -430).Feels(Feeling.Happy), Pic(Leaf(2), 60, -330, 190), Pic("🍂", -640, -340, 190))),
            ("fox", "Oh no! Please don't sneeze!", View(Place.Meadow, Mood.Evening, 1.9f, 300, 50, Tree("autumn", -420, -60, 1500, Cold), Friend("fox", 520, Pose.Refuse, 1.6f, -580).Feels(Feeling.Scared))),
            ("tree", "Achoo!", View(Place.Meadow, Mood.Evening, 1.4f, 0, 50, Tree("bare", -430, 30, 940, Sneezes),
                Friend("fox", 420, Pose.Cheer, 1.3f, -500).Feels(Feeling.Surprised), Falls("🍁", 15, -350, 420, 210, 760), Falls("🍂", 14, -350, 420, 210, 700)))],
        [("fox", "It's winter. You have no leaves! Are you cold?", View(Place.Snow, Mood.Snow, 1.3f, 0, 50, Tree("winter", 330, 30, 940, Cold).Trembles(), Fox(-520, Pose.Ask, Feeling.Worried).Wears(Clothes.Scarf))),
            ("fox", "Here you are. Take my scarf. Now you are warm.",
                View(Place.Snow, Mood.Snow, 1.6f, 200, 50, Tree("winter", 250, 30, 960, Glad, Scarf(250, 10, 960)), Fox(-130, Pose.Hug, Feeling.Happy, 1.2f), Pic("❤️", 660, 330, 210).Comes(.5f)))],
        [("fox", "It's spring again! Can I have my scarf, please?", View(Place.Meadow, Mood.Day, 1.3f, -100, 50, Tree("spring", -330, 80, 1040, Glad, Scarf(-330, 0, 1040)), Friend("fox", 500, Pose.Beg, 1.4f, -430))),
            ("🐦", "Tweet! No, you can't. This is our nest.",
                View(Place.Meadow, Mood.Day, 2.2f, 200, 50, Box(0, 0, 300, 1200, 20, "#B98A5E", "#8A5F3E"), Stroke("M 0 0 Q 30 160 -10 330", 130, "#D63A4A", "#A92238").At(110, -150),
                    Box(0, -130, 520, 190, 90, "#F2574B", "#C22A43"), Pic("🪺", 0, 40, 430), Friend("🐦", 330, Pose.Cheer, .9f, -40).Meant())),
            ("fox", "A … a … achoo!", View(Place.Meadow, Mood.Day, 1.5f, 100, 50, Tree("spring", 480, 80, 1100, Glad), Fox(-400, Pose.Sneeze, Feeling.Sneezes, 1.5f, -450),
                // They fly round its face.
                AsOne(new[] { (60f, 330f), (20, 130), (110, -40), (60, -250), (190, 440), (250, -190), (360, -300), (610, -290), (700, -160), (840, -70), (790, 420), (880, 200) }.Select((to, i) => Pic("🌸", -200, 60, 90 + i * 5 % 4 * 20).Turned(i * 50).Moves(to.Item1, to.Item2, .1f + i * .04f, .7f)))))])
        .Speaks("🐦", with: "mouse").Speaks("tree", with: "grandpa");

    /// <summary>
    /// Each verse has a view that acts it out. In spring the four tulips first shrink to .2 almost
    /// at once, then grow to full size one after another, starting at .3, .6, .9 and 1.2. In summer
    /// the order of the pieces matters: the water comes after the tree and before Mei and the duck,
    /// so it covers the foot of the tree while the two swimmers stay in sight. In winter the scarf
    /// and hat are handed to the tree and repeat its x of 330; moving the tree means changing all
    /// three.
    /// </summary>
    public Node V2() => Song("mei", "ferry",
        ("Spring is warm, and flowers grow!", View(Place.Meadow, Mood.Day, 1.3f, 0, 50, Tree("spring", 430, 80, 1000).Wobbles(3, .4f), Friend("mei", -430, Pose.Dance, 1.4f, -420),
            AsOne(new[] { -840f, -90, 130, 760 }.Select((x, i) => Pic("🌷", x, -270, 330).Grows(.2f, 0, .02f).Grows(1, .3f + i * .3f, .7f))))),
        ("Summer's hot, so in we go!", View(Place.River, Mood.Day, 1.3f, 0, 50, Tree("summer", 480, 130, 900, Glad, Pic("🕶️", 480, 290, 330)),
            Flat("water", 0, -380, 1960, 420, "#5CC4F0", 0), Friend("mei", -350, Pose.Swim, 1.5f, -330), Pic("🦆", 300, -200, 230).Bobs(0, 20, .3f))),
        ("Autumn leaves fall down, down, down!",
            View(Place.Park, Mood.Evening, 1.3f, 0, 50, Tree("autumn", -430, 80, 1000, Sneezes).Wobbles(3, .4f), Friend("mei", 400, Pose.Jump, 1.3f, -330).Feels(Feeling.Laughs), Falls("🍁", 14, -300, 400, 200, 800))),
        ("Winter snow is all around!", View(Place.Snow, Mood.Snow, 1.3f, 0, 50, Tree("winter", 330, -20, 850, Glad, Scarf(330, -30, 850), Pic("🎩", 330, 330, 240)),
            Friend("mei", -430, Pose.Throw, 1.4f, -420, "⚪").FacingRight().Wears(Clothes.Scarf).Feels(Feeling.Laughs))));

    // Whatever the weather does, it does it to Fox. A cool day and a warm one hang side by side, and beside them no other warm or cool one.
    public Node V3() => PhotoWall("owl", Place.Park, [.. Words[..3], Words[5], Words[3], Words[4]],
        (View(Place.Meadow, Mood.Day, 1.8f, 0, 50, Tree("spring", 0, -130, 1500, Glad), Pic("🐝", -700, 330, 260).Moves(-330, 60, .2f), Pic("🐝", 700, 300, 260).Moves(380, 100, .4f)),
            "Achoo! Now it's raining flowers.", View(Place.Meadow, Mood.Day, 1.6f, 0, 50,
                Tree("spring", 0, -60, 1250, Sneezes), Falls("🌸", 10, 300, -300, 190, 900))),
        (View(Place.Hills, Mood.Day, 1.4f, 100, 50, Tree("summer", 160, 90, 1150), Friend("fox", -260, Pose.SitOnTheGround, 1.4f, -430, "🍉").Feels(Feeling.Yummy), Pic("☀️", -780, 250, 330)),
            "It's so hot that Fox is asleep.", View(Place.Hills, Mood.Day, 1.4f, 100, 50,
                Tree("summer", 330, 90, 1100), Friend("fox", -260, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Pic("💤", -560, 300, 230).Comes(.4f))),
        (View(Place.Forest, Mood.Evening, 1.4f, -100, 50, Tree("autumn", 430, 80, 1050, Sneezes), Fox(-430, Pose.Cheer, Feeling.Surprised, 1.4f).Wears(Clothes.Scarf), Falls("🍁", 10, 300, -300, 190, 900)),
            "Look! Fox is in the leaves!", View(Place.Forest, Mood.Evening, 1.4f, -100, 50, Tree("autumn", -430, 130, 950), Tree("autumn", 480, 130, 950),
                Friend("fox", 0, Pose.Cheer, 1.25f, -560).Meant().Feels(Feeling.Laughs).Moves(0, -380, .3f, .5f),
                // One heap, which is highest before him.
                AsOne(Enumerable.Range(0, 34).Select(i => (X: i * .618f % 1 * 2 - 1, Up: 1 - i / 34f, i)).Select(at => Pic(Leaf(at.i), at.X * (780 - at.Up * 420), -470 + at.Up * 330, 290).Turned(at.i * 67))))),
        (View(Place.Hills, Mood.Rain, 1.8f, 0, 50, Pic("🌬️", -460, 270, 370), Flying(90, -120), Friend("fox", -20, Pose.Shoulders, 1.6f, -600).Feels(Feeling.Worried).Wears(Clothes.Scarf), Pic("🍃", 300, 300, 190).Moves(800, 360, .2f, 1.6f)),
            "Brr! Now the tree has his scarf.", View(Place.Hills, Mood.Rain, 1.4f, 0, 50,
                Tree("spring", 200, 30, 980, Glad, Scarf(200, 10, 980)), Friend("fox", -430, Pose.Shoulders, 1.3f, -430).FacingRight().Feels(Feeling.Sad).Trembles())),
        (View(Place.Snow, Mood.Snow, 1.4f, 0, 50, Tree("winter", 0, 30, 980, Asleep, Scarf(0, 10, 980)), Pic("💤", 480, 330, 260)),
            "Now the tree has a hat, too.", View(Place.Snow, Mood.Night, 1.4f, 0, 50,
                Tree("winter", 0, -30, 900, Glad, Scarf(0, 10, 980)), Pic("🎩", 0, 640, 230).Moves(0, 330, .3f, .6f))),
        (View(Place.Beach, Mood.Day, 1.8f, 0, 50, Friend("fox", 200, Pose.Hold, 1.75f, -660, "🧣").Feels(Feeling.Content),
            // It ends on his nose.
            Cut("M 0 60 L 740 370 L 790 290 L 80 -80 Z", 0, "#FFE98A90", "#FFE98A40").At(-570, 330), Pic("☀️", -520, 300, 350)),
            "He has no scarf now. He has ice cream!", View(Place.Beach, Mood.Day, 1.6f, 0, 50,
                Friend("fox", -130, Pose.Eat, 1.45f, -450, "🍦").Feels(Feeling.Yummy).Wears(Clothes.TShirt), Pic("☀️", 600, 260, 400))));
}
