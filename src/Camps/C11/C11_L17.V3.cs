/*
 * Builds a scene of pages to look at and questions to tap, with Mouse watching the others under a
 * beat count of her own. Small helpers join a figure with its puff, its drops or its number, so
 * that a page can place the whole by one x. V3 lists the question pages and chains the pages to
 * look at behind them. In the Spot that bears the answer's name, the first picture poses the
 * question and those after it show the outcome.
 */
namespace Kestova.Camps;

// Whatever the others do, Mouse only looks on, and her heart is faster.
public sealed partial class C11_L17
{
    /// <summary>She is as small as she is, with a number that is never small.</summary>
    static Node Mouse(float x, int beats, Pose does = Pose.Cheer, float size = .8f, float y = Feet) => AsOne(Friend("mouse", x, does, size, y), Counted(beats, x, y + size * 610, 230, .18f));

    /// <summary>
    /// The offset of 290 goes with the fixed size of 1.2; change one and the other has to follow.
    /// </summary>
    static Node Puffing(string who, float x) => AsOne(Friend(who, x, Pose.Knees, 1.2f, Feet).Feels(Feeling.Tired), Pic("💨", x + 290, -60, 230).Mirrored().Wobbles(8, .2f));

    /// <summary>
    /// The puff moves out with the figure: at size 1.25 it stands 325 to the right, so Tired(-60)
    /// puts it at x 265. Its height and its own size stay the same whatever the size of the fox.
    /// </summary>
    static Node Tired(float x, float size = 1.25f) => AsOne(Friend("fox", x, Pose.Knees, size, Feet).Feels(Feeling.Tired), Pic("💨", x + 260 * size, -60, 240).Mirrored());

    /// <summary>
    /// Four drops fall 200 each, starting .2 apart and taking .8, so the last lands at 1.6. Their
    /// offsets from x don't grow with size.
    /// </summary>
    static Node Sweats(float x, Pose does = Pose.Shoulders, float size = 1.25f) => AsOne(Friend("bear", x, does, size, Feet).Feels(Feeling.Tired),
        AsOne(new[] { (-230, 230), (220, 270), (-250, 20), (250, 60) }.Select((at, i) => Pic("💧", x + at.Item1, at.Item2, 110).Moves(x + at.Item1, at.Item2 - 200, .2f + i * .2f, .8f))));

    // From his brow, his arms and his back.
    static Node Pouring(float x) => AsOne(Enumerable.Range(0, 12).Select(i => (X: x - 260 + i * 5 % 12 * 48, Y: 330 - i * 7 % 5 * 40,
        At: .1f + i * .2f)).Select(drop => Pic("💧", drop.X, drop.Y, 120).Comes(drop.At).Moves(drop.X, -360, drop.At + .1f, .7f).Leaves(drop.At + .8f)));

    /// <summary>
    /// An answer has to be the name of a Spot on its page. The fourth page spells out QuestionPage
    /// because Or is called on it, and a bare new has no type to take in front of a dot. In
    /// Pouring, i * 5 % 12 visits each of twelve columns once but out of order, which scatters the
    /// drops, and each leaves as its fall ends, .8 after it came.
    /// </summary>
    public Node V3() => AskOnPages(new LookThenTap(), Place.Playground, "rabbit",
        new("Who can't … say … a … whole … sentence?", "out of breath", View(Place.Hills, Mood.Day, 1.3f,
            Spot("sings", -620, Friend("panda", -620, Pose.Sing, 1.15f, Feet)),
            Spot("out of breath", -40, -80, 540, 640, Tired(-60), Friend("fox", -60, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Happy), Pic("🥤", 230, -260, 260).Comes(.2f), Mouse(460, 610).Comes(.4f)),
            Spot("shouts", 720, Friend("owl", 720, Pose.Shout, 1.15f, Feet))), "You're out of breath. Sit down, and look at Mouse!"),
        new("It isn't raining. Whose sweat is dripping down?", "sweat", View(Place.Playground, Mood.Day, 1.5f,
            Spot("bath", -620, -180, 420, 440, AsOne(Pic("🦆", -620, -190, 420), Pic("💦", -560, 60, 170))),
            Spot("sweat", 20, -60, 560, 700, Sweats(20, Pose.Climb, 1.05f), Flat("water", 60, -400, 900, 110, "#8FD3F7", 55), Friend("bear", 20, Pose.Climb, 1.05f, Feet).Feels(Feeling.Laughs), Pouring(20), Mouse(380, 620, Pose.Shelter, .95f).Comes(.3f)),
            Spot("tears", 700, Friend("panda", 700, Pose.Cry, 1.05f, Feet))), "His sweat is his own little shower."),
        new("The rope goes round and round. What am I doing?", "skip", View(Place.Street, Mood.Evening, 1.3f,
            Spot("dance", -600, -90, 420, 600, Friend("owl", -600, Pose.Dance, 1.15f, Feet)),
            Spot("skip", 40, -40, 520, 740, Skipping(40, 1.2f, -340), Skipping(40, 1.2f, -340), Mouse(470, 650, Pose.Head).Comes(.3f)),
            Spot("run", 780, -240, 330, 280, Friend("🐈", 780, Pose.Run, 1, Feet))), "A hundred and one, a hundred and two … and Mouse is only watching!"),
        new QuestionPage("It's between Panda's hand and his arm. What is it?", "wrist", View(Place.Station, Mood.Day, 1.4f,
            Friend("panda", -620, Pose.PointUp, 1.2f, Feet),
            Other("foot", PandasFoot, 680, -190, 440),
            Spot("wrist", 40, -20, 520, 520, Pic(PandasWrist, 40, -20, 520), Pic(PandasWrist, 40, -20, 560).Wobbles(6, .1f), Heart(40, 270, 200, .15f))), "Yes, and you can feel your pulse there, too.").Or(PandasEar, PandasNose))
        .LooksFirst(
            ([("fox tired", "I ran up the hill. I'm … out … of … breath.")],
                View(Place.Mountains, Mood.Day, 1.5f, Oval(-160, -700, 1500, 1000, "#8BD86B", "#4FA53F"), Pic("🐾", 420, -330, 130).Turned(-50),
                    Pic("🐾", 270, -250, 110).Turned(-40), AsOne(Tired(-200, 1.25f)).At(0, 190), Friend("mouse", 720, Pose.Shrug, 1, Feet))),
            ([("bear tired", "I sweat when I climb. The water cools me.")],
                View(Place.Playground, Mood.Day, 1.3f, Sweats(-80, Pose.Climb, 1.1f), Friend("mouse", 460, Pose.Shelter, 1.1f, Feet))),
            ([("rabbit happy", "I can skip two hundred times. Count with me, please!")],
                View(Place.Street, Mood.Evening, 1.2f, Skipping(-200, 1.3f, -330), Friend("mouse", 500, Pose.Head, 1.2f, Feet).Turns(-12, .3f, .4f).Turns(12, .9f, .5f))),
            ([("panda", "My watch sits on my wrist, and it's always slow.")],
                View(Place.Station, Mood.Day, 1.6f, Friend("panda", -560, Pose.Shrug, 1.35f, Feet), Pic(PandasWrist, 160, -10, 720), Friend("mouse", 740, Pose.Point, .9f, Feet))));
}
