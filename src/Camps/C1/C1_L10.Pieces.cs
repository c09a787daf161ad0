namespace Kestova.Camps;

// Everybody has a dish that is nearly too large.
public sealed partial class C1_L10
{
    /// <summary>One picture for each dish, in the order in which they are named.</summary>
    static IEnumerable<Node> Tastes() =>
    [
        // Her house is made of it.
        Page(Place.LivingRoom, Mood.Evening,
            Pic("soft light", 60, 0, 1500),
            Friend("mouse", -150, Pose.Cheer, 1.5f, -120).Feels(Feeling.Yummy),
            Pic(Cheese, 60, -150, 940)).Calm(),
        // He has moved house.
        Page(Place.Garden,
            Friend("🐌", -120, Pose.Stand, 2.3f, -400).Feels(Feeling.Yummy),
            Pic(Tomato, -260, 70, 680).Turned(8).Floating(),
            Leaves(-820, -330), Leaves(830, -360)),
        Page(Place.River, Mood.Evening,
            Friend("rabbit", 40, Pose.Row, 1.15f, -310).Feels(Feeling.Laughs),
            Pic(Cucumber, 20, -240, 980).Turned(-42).Floating(),
            Waves()),
        Page(Place.CampSite, Mood.Night,
            Pic("soft light", 300, -60, 1500),
            Friend("fox", -230, Pose.Ask, 1.9f, -700).Feels(Feeling.Hungry).Looks(8, 2),
            Oval(500, -350, 860, 180, Color.White, "#BFD4EA"),
            Pic(Chicken, 500, -90, 680).Floating()),
        Page(Place.Party,
            WithCream(Friend("bear", 0, Pose.Cheer, 1.4f, -390).Feels(Feeling.Content), 0),
            Pic("🎂", 0, -240, 720)).Calm(),
        // He bathes in it.
        Page(Place.Mountains, Mood.Snow,
            Friend("panda", 0, Pose.Cheer, 1.2f, -240).Feels(Feeling.Yummy),
            Pic(Rice, 0, -190, 760).Floating()),
        Page(Place.Street, Mood.Night,
            Friend("zarir", -60, Pose.Hold, 1.9f, -720, "🥢", Noodles).Feels(Feeling.Surprised)),
        Page(Place.Farm,
            Friend("grandpa", -400, Pose.Hold, 1.7f, -620, "🥄").Feels(Feeling.Yummy).Looks(8, -2),
            // It stands in its cup.
            Pic("🥚", 380, 110, 680).Wobbles(5, .4f),
            Cut("M -230 -90 Q -200 70 -50 90 L -76 150 Q -170 166 -190 190 H 190 Q 170 166 76 150 L 50 90 Q 200 70 230 -90 Z", 10, "#7CC4FF", "#3D8BE0").At(380, -190)),
        Page(Place.Bedroom, Mood.Night,
            WithCream(Friend("🐱", 0, Pose.Cheer, 1.6f, -450).Feels(Feeling.Yummy), 0),
            Pic("glass of milk", 0, -270, 680)).Calm(),
        Page(Place.Forest,
            Pic("🍎", -60, 0, 1000).Floating(),
            Friend("🐛", 300, Pose.Wave, 1.4f, -150).Feels(Feeling.Laughs),
            Leaves(-840, 330), Leaves(850, -380)),
    ];

    /// <summary>A table that is laid, seen from where the food comes from.</summary>
    static Node LaidTable(int x, int y, int width, int height, Color cloth) => AsOne(
        Cut($"M {x - width / 2 + 110} {-y - height / 2} H {x + width / 2 - 110} L {x + width / 2} {-y + height / 2} H {x - width / 2} Z", 0, Color.White, cloth),
        Box(x, y - height / 2 - 18, width + 16, 44, 20, cloth));

    /// <summary>Somebody behind a table, of whom one sees the upper half.</summary>
    static Node Guest(string who, float x, float top, float tall, Pose pose = Pose.Beg) => Friend(who, x, pose, tall / Friend(who, 0).Height, top - tall);

    static Node Leaves(float x, float y) => Pic("scenery/bush", x, y, 620).Floating();

    static Node Waves() => Stretched("scenery/sea", 0, -460, 2000, 400);
}
