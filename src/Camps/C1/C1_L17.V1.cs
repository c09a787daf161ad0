/*
 * Seven pages of a story are put together here, each with its spoken lines and its picture. V1
 * hands the pairs to Story in the order they are told, and a method of its own builds each
 * picture. In a View the pieces go from back to front, so a later one covers those before it.
 * Pieces move after fixed delays in seconds, which nothing here ties to the length of the voice.
 * Trunk also serves PandaIsShy, and Cloth also serves AtTheEmptyTable, so a change to either shows
 * there too.
 */
namespace Kestova.Camps;

// One feeling a page, and one of them asks how we are.
public sealed partial class C1_L17
{
    /// <summary>
    /// Lines and picture share one pair, so a page can change its place without any index to
    /// correct. The page in the tree has two lines for one picture: the mouse asks and the owl
    /// answers.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "I'm happy! I have a new kite.")], FoxFlies()),
        ([("mei", "I'm sad. Come back, balloon!")], TheBirdTakesIt()),
        ([("bear", "I'm angry! That's my cake!")], ZarirTakesIt()),
        ([("rabbit", "I'm so tired. Good night!")], NoRoomInTheBed()),
        ([("fox", "I'm hungry! Where is the bread?")], InsideTheFridge()),
        ([("mouse", "I'm scared! Who is that?"), ("owl", "It's me, Owl! Don't be scared.")], EyesInATree()),
        ([("pip", "And how are you? Are you happy?")], PipAtTheWindow()));

    // The kite is stronger than he is.
    static Node FoxFlies() => View(Place.Hills, 1.5f, 0, -260,
        Near("cloud", -640, 160, 560),
        Group("flight", 0, 0, 0, 0,
            Cord("#FFFFFF", 8, new(22, 262), new(180, 230), new(330, 250)),
            Pic("🪁", 420, 250, 470),
            Friend("fox", -130, Pose.PointUp, 1.05f, -300).Feels(Feeling.Laughs).Looks(8, -8)).Moves(0, -100, 0, .1f).Moves(0, 90, .2f, 1.4f),
        Friend("🐦", 690, Pose.Stand, .8f, -250).Feels(Feeling.Surprised),
        Near("wildflowers", -760, -400, 700),
        Near("flowers", 850, -430, 420));

    // It likes balloons, too.
    static Node TheBirdTakesIt() => View(Place.Park, 1.4f, -100, -190,
        Group("flight", 0, 0, 0, 0,
            Pic("🎈", 430, 250, 430),
            Friend("🐦", 420, Pose.Fly, .75f, -110).FacingRight()).Moves(60, 60, .2f, 1.6f),
        Friend("mei", -330, Pose.Beg, 1.7f, -720).Feels(Feeling.Cries).Looks(8, -8),
        Near("roses", 780, -450, 700));

    /// <summary>
    /// Zarir waits .2 seconds and then takes 1.5 to go from x 300 to 500, so he is there after 1.7.
    /// The bear comes before the cloth, which hides him from y -190 down; plate and teapot come
    /// after it, to stand on it. With a width of 940 the cloth is 800 wide above and 940 at the
    /// hem.
    /// </summary>
    static Node ZarirTakesIt() => View(Place.Restaurant, 1.3f, 200, 0,
        Friend("bear", -420, Pose.Shout, 1.3f, -430).FacingRight().Feels(Feeling.Angry).Looks(8, 2),
        Cloth(-420, -190, 940, "#FFF6E8", "#F2B8C8"),
        Oval(-420, -220, 360, 64, "#BFE2F7", "#8FC3E6"),
        Pic("🫖", -720, -110, 240),
        Friend("zarir", 300, Pose.Hold, 1.7f, -700, "🍰").FacingRight().Feels(Feeling.Laughs).Moves(500, -700, .2f, 1.5f)).Bare(Furnishing.Table);

    // Somebody was quicker.
    static Node NoRoomInTheBed() => View(Place.Bedroom, Mood.Night, 1.3f, 0, 40,
        Furniture("bed", 380, -300, 1.7f),
        Friend("🐈", 360, Pose.Sleep, 1.2f, -40),
        Pic("💤", 640, 330, 150).Comes(.3f),
        Friend("rabbit", -330, Pose.Hold, 1.4f, -520, "pillow").Feels(Feeling.Tired).Feels(Feeling.Asleep, 1.2f).Turns(12, 1.2f, .5f)).Bare(Furnishing.Bed);

    // We sit in there, too, and see who has it.
    static Node InsideTheFridge() => View(Place.Kitchen, 1.3f, -200, 0,
        Friend("fox", -60, Pose.Hold, 1.7f, -650, "🪁").Feels(Feeling.Hungry).Looks(-8, 4),
        Cut("M -1000 -600 H -700 L -640 600 H -1000 Z M 1000 -600 H 700 L 640 600 H 1000 Z", 16, "#F4FBFF", "#B4D6EE"),
        Box(0, -350, 1960, 70, 20, "#FFFFFF", "#BFDDF0"),
        Pic("glass of milk", -800, -170, 320),
        Pic("🧀", -530, -210, 240),
        Pic("🍞", 520, -190, 330),
        Friend("🐁", 530, Pose.Eat, 1.2f, -90).Feels(Feeling.Happy));

    /// <summary>
    /// At 2.8 seconds three things happen together: the eyes leave, the light comes and the owl
    /// appears, so change that number in all three places. The hollow has the place and size of the
    /// dark oval (430 by 500), and its mask, with a radius of 215, half the width, keeps the owl
    /// inside the hole.
    /// </summary>
    static Node EyesInATree() => View(Place.Forest, Mood.Night, 1.3f, 0, 60,
        Trunk(470, "#7A5260", "#46304E"),
        Oval(470, 120, 430, 500, "#2A1A38", "#1C1030"),
        Group("hollow", 470, 120, 430, 500, new Mask { Radius = 215 },
            Pic("soft light", 0, 0, 700).Comes(2.8f),
            Friend("owl", 0, Pose.Wave, 1.1f, -420).Feels(Feeling.Shy).Appears(2.8f)),
        Group("eyes", 470, 170, 0, 0, Glowing(-70), Glowing(70)).Leaves(2.8f),
        Friend("mouse", -380, Pose.Head, 1.7f, -460).Feels(Feeling.Scared).Looks(8, -3).Feels(Feeling.Friendly, 5),
        Pic("🍄", -800, -260, 460),
        Near("bush", 880, -440, 560));

    /// <summary>The foot of a mighty tree.</summary>
    static Node Trunk(float x, Color upper, Color lower) => AsOne(
        [
            Cut("M -320 -600 C -280 -200 -300 200 -410 600 H 390 C 290 200 270 -200 330 -600 Z", 10, upper, lower),
            .. new[] { -240, -100, 90, 220 }.Select(side => Stroke($"M {side} -700 C {side + 40} -300 {side - 30} 100 {side + 10} 600", 14, lower.Fade(.45f))),
        ]).At(x, 0);

    /// <summary>
    /// The x counts from the middle of the eyes' group: with the group at 470, -70 and 70 give eyes
    /// at 400 and 540. The pupil is a child of the yellow oval, so its 0, 0 is the middle of the
    /// eye.
    /// </summary>
    static Node Glowing(float x) => Oval(x, 0, 110, 120, Color.Yellow).With(Oval(0, 0, 46, 70, Color.Ink));

    // We are at home, and she has come to see us.
    static Node PipAtTheWindow() => View(Place.Garden, 1.5f, 150, 60,
        Friend("pip", 0, Pose.Wave, 1.4f, -560).Grows(1.35f, .2f, 1).Feels(Feeling.Happy),
        Box(0, 20, 1330, 1140, 60, Color.Clear).Edged(76, "#FFFDF8"),
        Box(-860, 0, 420, 1200, 0, "#FFD9C2"),
        Box(860, 0, 420, 1200, 0, "#FFD9C2"),
        Near("curtain", -800, 40, 1200),
        Near("curtain", 800, 40, 1200).Mirrored(),
        Box(0, -440, 1960, 200, 20, "#FFFDF8", "#E4D6C4"),
        Friend("🐈", 520, Pose.Sit, .9f, -390));
}
