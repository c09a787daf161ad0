/*
 * Builds two picture quizzes as trees of Node: V3 asks four questions after a run of opening
 * pages, V8 asks five straight away. Both hand their pages to AskOnPages with a new LookThenTap,
 * and each page joins a question, its answer, a View and a closing line. The small static helpers
 * make the groups of figure and effects that the views place, so a figure and its puff, drops or
 * number can be moved as one. Nothing is kept in a field here: helpers work from their arguments,
 * and a change to one shows on the pages that call it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever the others do, Mouse only looks on, and her heart is faster.
public sealed partial class C11_L17
{
    /// <summary>She is as small as she is, with a number that is never small.</summary>
    static Node Mouse(float x, int beats, Pose does = Pose.Cheer, float size = .8f, float y = Feet) => AsOne(Friend("mouse", x, does, size, y), Counted(beats, x, y + size * 610, 230, .18f));

    /// <summary>
    /// The size is fixed at 1.2, so the puff's 290 to the side is a plain number too. Change one
    /// and the other has to be changed by hand, unlike in Tired, which works it out.
    /// </summary>
    static Node Puffing(string who, float x) => AsOne(Friend(who, x, Pose.Knees, 1.2f, Feet).Feels(Feeling.Tired), Pic("💨", x + 290, -60, 230).Floating().Mirrored().Wobbles(8, .2f));

    /// <summary>
    /// The puff's sideways distance grows with the fox: at size 1.25 it is 260 * 1.25 = 325, so a
    /// fox at -60 has it at 265. Its height and its own size stay the same, so a much smaller or
    /// larger fox needs a look at those.
    /// </summary>
    static Node Tired(float x, float size = 1.25f) => AsOne(Friend("fox", x, Pose.Knees, size, Feet).Feels(Feeling.Tired), Pic("💨", x + 260 * size, -60, 240).Floating().Mirrored());

    /// <summary>
    /// Four drops sit round the bear, and each sinks 200 from where it began. The index staggers
    /// them: they set off at .2, .4, .6 and .8 and take .8 each, so the last is done at 1.6. The
    /// offsets don't follow size, so they suit a bear of about the sizes used here.
    /// </summary>
    static Node Sweats(float x, Pose does = Pose.Shoulders, float size = 1.25f) => AsOne(Friend("bear", x, does, size, Feet).Feels(Feeling.Tired),
        AsOne(new[] { (-230, 230), (220, 270), (-250, 20), (250, 60) }.Select((at, i) => Pic("💧", x + at.Item1, at.Item2, 110).Floating().Moves(x + at.Item1, at.Item2 - 200, .2f + i * .2f, .8f))));

    // From his brow, his arms and his back.
    static Node Pouring(float x) => AsOne(Enumerable.Range(0, 12).Select(i => (X: x - 260 + i * 5 % 12 * 48, Y: 330 - i * 7 % 5 * 40,
        At: .1f + i * .2f)).Select(drop => Pic("💧", drop.X, drop.Y, 120).Floating().Comes(drop.At).Moves(drop.X, -360, drop.At + .1f, .7f).Leaves(drop.At + .8f)));

    /// <summary>
    /// Each answer is spelled exactly like the name of one Spot in its own View, so change both
    /// together. In a Spot the first picture is the one before the tap and the rest come after it;
    /// a pair of equal pictures leaves things as they were. The LooksFirst pages follow the order
    /// of the questions: fox, bear, rabbit, panda. In Pouring, i * 5 % 12 gives twelve different
    /// columns, since 5 and 12 share no factor: drop 1 falls from x - 20 at height 250, comes at .3
    /// and leaves at 1.1, just as its move ends.
    /// </summary>
    public Node V3() => AskOnPages(new LookThenTap(), Place.Playground, "rabbit",
        new("Who can't … say … a … whole … sentence?", "out of breath", View(Place.Hills, 1.3f, Mood.Day,
            Spot("snail", -620, -220, 400, 360, Friend("🐌", -620, Pose.Stand, 1.1f, Feet), Friend("🐌", -620, Pose.Cheer, 1.1f, Feet)),
            Spot("out of breath", -40, -80, 540, 640, Tired(-60), Friend("fox", -60, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Happy), Pic("🥤", 230, -260, 260).Comes(.2f), Mouse(460, 610).Comes(.4f)),
            Spot("sleeps", 720, -230, 380, 320, Friend("🐈", 720, Pose.Sleep, 1.1f, Feet), AsOne())), "You're out of breath. Sit down, and look at Mouse!"),
        new("Bear isn't in the rain, but he's wet. What is he doing?", "sweat", View(Place.Playground, 1.5f, Mood.Day,
            Spot("swim", -620, -180, 420, 440, Pic("🦆", -620, -190, 420), Pic("🦆", -620, -190, 420)),
            Spot("sweat", 20, -60, 560, 700, Sweats(20, Pose.Climb, 1.05f), Flat("water", 60, -400, 900, 110, "#8FD3F7", 55), Friend("bear", 20, Pose.Climb, 1.05f, Feet).Feels(Feeling.Laughs), Pouring(20), Mouse(380, 620, Pose.Shelter, .95f).Comes(.3f)),
            Other("fish", "goldfish-bowl", 730, -190, 380)), "His sweat is his own little shower."),
        new("The rope goes round and round. What is Rabbit doing?", "skip", View(Place.Street, 1.3f, Mood.Evening,
            Spot("read", -600, -90, 420, 600, Friend("owl", -600, Pose.Read, 1.15f, Feet), Friend("owl", -600, Pose.Read, 1.15f, Feet)),
            Spot("skip", 40, -40, 520, 740, Skipping(40, 1.2f, -340), Skipping(40, 1.2f, -340), Mouse(470, 650, Pose.Head).Comes(.3f)),
            Spot("sleep", 780, -240, 330, 280, Friend("🐈", 780, Pose.Sleep, 1, Feet), AsOne())), "A hundred and one, a hundred and two … and Mouse only watches!"),
        new("It's between Panda's hand and his arm. What is it?", "wrist", View(Place.Station, 1.4f, Mood.Day,
            Friend("panda", -620, Pose.PointUp, 1.2f, Feet),
            Other("foot", "👟", 680, -190, 440),
            Spot("wrist", 40, -20, 520, 520, Pic(PandasWrist, 40, -20, 520).Floating(), Pic(PandasWrist, 40, -20, 560).Floating().Wobbles(6, .1f), Heart(40, 270, 200, .15f))), "Yes, and there you feel the pulse, too. Brrrr! That's Mouse's."))
        .LooksFirst(
            ([("fox tired", "I ran up the hill. I'm … out … of … breath.")],
                View(Place.Mountains, 1.5f, Mood.Day, Oval(-160, -700, 1500, 1000, "#8BD86B", "#4FA53F"), Pic("🐾", 420, -330, 130).Turned(-50),
                    Pic("🐾", 270, -250, 110).Turned(-40), AsOne(Tired(-200, 1.25f)).At(0, 190), Friend("mouse", 720, Pose.Shrug, 1, Feet))),
            ([("bear tired", "I sweat when I climb. The water cools me.")],
                View(Place.Playground, 1.3f, Mood.Day, Sweats(-80, Pose.Climb, 1.1f), Friend("mouse", 460, Pose.Shelter, 1.1f, Feet))),
            ([("rabbit happy", "I can skip two hundred times. Turn round, please!")],
                View(Place.Street, 1.2f, Mood.Evening, Skipping(-200, 1.3f, -330), Friend("mouse", 500, Pose.Head, 1.2f, Feet).Turns(-12, .3f, .4f).Turns(12, .9f, .5f))),
            ([("panda", "My watch sits on my wrist, and it's always late.")],
                View(Place.Station, 1.6f, Mood.Day, Friend("panda", -560, Pose.Shrug, 1.35f, Feet), Pic(PandasWrist, 160, -10, 720).Floating(), Friend("mouse", 740, Pose.Point, .9f, Feet))));

    /// <summary>
    /// Here the words are asked with other figures than in V3, and with no pages to look at first.
    /// Bear does the skipping, so Skipping gets his name as its last argument.
    /// </summary>
    public Node V8()
    {
        // The bear needs a name because he is used twice: he stands in the "beat" view, and
        // Instead points at that same node so that the drumming bear can take his place. A second
        // Friend call there would make another bear, not the one in the view.
        Node counts = Friend("zarir", -560, Pose.Think, 1.2f, Feet), drums = Friend("bear", 0, Pose.Beg, 1.2f, Feet);
        // Times within a Spot lean on each other. The turtle sets off at .1 and takes .6, so it
        // arrives at .7, the very moment given to the stopwatch's wobble; move one and the other
        // must follow. On the "skip" page Mouse is made with Friend, not with the Mouse helper, so
        // she has no number, and her height is 330 instead of Feet to put her up on Bear.
        return AskOnPages(new LookThenTap(), Place.Beach, "rabbit",
            new("It has one hand, and it knows who's the fastest.", "stopwatch", View(Place.Beach, 1.2f, Mood.Day, counts,
                Spot("stopwatch", 40, -90, 500, 580, Pic("⏱️", 40, -100, 580), Pic("⏱️", 40, -160, 460).Wobbles(12, .7f), Pic("🐢", -900, 130, 330).Floating().Moves(40, 150, .1f, .6f)),
                Other("shell", "🐚", 660, -220, 360)), "Click! The turtle needed nine minutes."),
            new("Two fingers feel it: tap, tap, tap. What is it?", "pulse", View(Place.Hospital, 1.5f, Mood.Day, Friend(Doctor, -600, Pose.Listen, 1.15f, Feet),
                Spot("pulse", 80, -30, 640, 600, Pic(Pulse, 80, -30, 600).Floating(), Pic(Pulse, 80, -30, 600).Floating(), Heart(300, 240, 240, .5f), Mouse(520, 700, Pose.Wave).Comes(.4f)),
                Other("bandage", "🩹", 790, -250, 280)), "Hello in there!"),
            new("A drum does it, and your heart does it, too.", "beat", View(Place.Party, 1.3f, Mood.Day, drums,
                Spot("sings", -620, -200, 380, 420, Pic("🐦", -620, -200, 420), AsOne()),
                Spot("beat", 420, -160, 500, 460, Pic("🥁", 420, -170, 500), new Instead { of = drums }, Friend("bear", 120, Pose.Drum, 1.3f, Feet).Feels(Feeling.Laughs), Heart(-200, 260, 300, .4f), Mouse(620, 720, Pose.Dance).Comes(.3f)),
                Other("balloon", "🎈", 820, 0, 330)), "Boom, boom! And Mouse: brrrrrr!"),
            new("\"One more time!\" says Bear, and the ground shakes. What does he do?", "skip", View(Place.SchoolYard, 1.2f, Mood.Day,
                Spot("write", -560, -110, 440, 560, Friend("pip", -560, Pose.Write, 1.1f, Feet), Friend("pip", -560, Pose.Write, 1.1f, Feet)),
                Spot("skip", 40, -40, 520, 740, Skipping(40, 1.15f, -340, "bear"), Skipping(40, 1.15f, -340, "bear"), Friend("mouse", 40, Pose.SitOnTheGround, .5f, 330).Floating().Comes(.2f)),
                Spot("eat", 660, -90, 420, 600, Friend("fox", 660, Pose.Eat, 1.1f, Feet, "🍎"), Friend("fox", 660, Pose.Eat, 1.1f, Feet, "🍎"))), "Mind your ears! Mouse is sitting on them."),
            new("Panda ran after the bus, and now only air comes out. How is he?", "out of breath", View(Place.Hills, 1.5f, Mood.Evening,
                Spot("happy", -600, -90, 420, 600, Friend("rabbit", -600, Pose.Dance, 1.05f, Feet), Friend("rabbit", -600, Pose.Dance, 1.05f, Feet)),
                Spot("out of breath", 20, -80, 560, 640, Puffing("panda", 0), Friend("panda", 0, Pose.Sleep, 1.15f, Feet), Pic("💤", 60, 130, 200).Floating().Comes(.3f), Mouse(440, 750, Pose.Hush).Comes(.5f)),
                Spot("hungry", 720, -90, 400, 600, Friend("bear", 720, Pose.Eat, 1.05f, Feet, "🍯"), Friend("bear", 720, Pose.Eat, 1.05f, Feet, "🍯"))), "He's out of breath. Give him a minute. Or ten."));
    }
}
