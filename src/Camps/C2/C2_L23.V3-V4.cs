/*
 * Lets Snail tell seven pages about the seed she passes, with four yes-or-no questions after them,
 * and then asks six questions about how a sunflower grows. V3 keeps each line beside its page and
 * fills its part from that list. In V4 a question carries the name of the right Spot, and just
 * that Spot lists more pieces after its picture, to show what happens next. The small helpers make
 * other things to choose from. Where something has to go at the right answer, Instead points at
 * that same node.
 */
namespace Kestova.Camps;

// Snail comes by every day, and in the end she is higher up than everybody.
public sealed partial class C2_L23
{
    /// <summary>
    /// The narrow box on the story's two underground pages is the hole Snail talks through: 260
    /// high around -60, it reaches from 70, just over the grass at 60, down to -190, inside the
    /// room whose inner top is at -240 + 165 = -75.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            // Even a turtle passes her.
            ("I'm Snail. I'm very slow.", View(Place.Meadow, 1.6f, 200, 20,
                Trail(-1000, -300, -400),
                Friend("snail", -160, Pose.Stand, 1.9f, -420).FacingRight(),
                Friend("🐢", 330, Pose.Run, 1.1f, -440).FacingRight().Moves(760, -440, 0, 4))),
            ("I see the little seed every day.", Below(new(Place.Meadow), 60,
                Friend("snail", -230, Pose.Bow, .95f, 60).FacingRight().Looks(8, -8),
                Box(110, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(110, -240, 640, 330),
                Seed(110, -225, 220, Face.Asleep),
                Quilt(110, -318, 1.3f))),
            ("Good morning! Grow, little seed!", Below(new(Place.Meadow, Mood.Evening), 60,
                Friend("snail", -330, Pose.Cheer, 1, 60).FacingRight(),
                Pic("📣", -150, 127, 270).Turned(-70).Wobbles(9, .3f).Wobbles(9, 1),
                Box(210, -60, 130, 260, 60, "#3E2718", "#33200F"),
                Burrow(210, -240, 640, 330),
                Seed(210, -215, 250, Face.Awake).Bobs(0, 50, .7f, .15f))),
            ("Oh, it's green! Good morning, leaves!", View(Place.Meadow, 2, -260, 0,
                Friend("snail", -360, Pose.Wave, 1.9f, -440).FacingRight(),
                Pic("🌱", 420, -120, 620).Floating().Wobbles(9, .4f).Wobbles(9, 1.2f))),
            ("The sun is hot today, and I'm tired.", View(Place.Meadow, 1.4f, 0, -60,
                Pic(Sun, 330, 170, 860),
                Friend("snail", -420, Pose.Stand, 1.35f, -400).Feels(Feeling.Tired),
                Pic("🍦", -130, -260, 260),
                Pic("💦", -640, 130, 170).Comes(.6f))),
            ("What is this? It's a big sunflower!", View(Place.Meadow, 1.8f, 200, -40,
                Pic(Sunflower, 240, 0, 860).Floating().Wobbles(4, .3f),
                Friend("snail", -430, Pose.Eyes, .7f, -360).FacingRight().Feels(Feeling.Surprised))),
            ("It's you, my little seed! Good night.", View(Place.Meadow, Mood.Night, 1.5f, -200, 0,
                Pic("🌕", -640, 270, 280),
                Pic(Sunflower, 330, -60, 700).Floating(),
                Friend("snail", -160, Pose.Sleep, 1.3f, -400),
                Pic("💤", -330, 60, 170).Comes(.8f))),
        ];
        // Each of the seven lines gets a clip of its own, so contentList and clipList match index
        // by index. The questions below begin with <by=mei> instead, as they speak about Snail and
        // not as Snail.
        var part = new C2_L23_V3 { isTutorial = true, _splitindex = 3, noBtnSprite = "👎", contentList = [.. told.Select(t => t.Line)], clipList = Spoken(told.Select(t => t.Line), "snail") };
        return Kit.OnPages(YesOrNo(part, [Named("Main", Group("", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page))))],
                (Sunflower, "<by=mei>A rabbit is saying good morning to the seed.", false, "It's me, Snail!"),
                (Sunflower, "<by=mei>Snail is saying good morning to the leaves.", true, "Good morning, leaves!"),
                (Sunflower, "<by=mei>It's hot, and the snail is tired.", true, "The sun is very hot."),
                (Sunflower, "<by=mei>She's asleep under a tree.", false, "It's a sunflower.")),
            Below(new(Place.Meadow), 30,
                Friend("snail", -420, Pose.Wave, 1.2f, 30).FacingRight().Looks(8, -8),
                Box(60, -80, 150, 260, 60, "#3E2718", "#33200F"),
                Burrow(60, -220, 700, 270),
                Seed(60, -215, 220, Face.Awake)).With(Later("then", AsOne(Pic("📣", -200, 100, 330).Turned(-70).Wobbles(9, .1f).Wobbles(9, .8f), Friend("🐇", 560, Pose.Sleep, 1.1f, 30)))),
            View(Place.Meadow, Mood.Evening, 1.7f, 0, 0,
                Friend("snail", -560, Pose.Bow, 1.5f, -420).FacingRight(),
                Pic("🌱", 130, -140, 560).Floating(),
                Later("then", AsOne(Pic("💛", -120, 230, 230).Comes(.1f), Friend("🐞", 220, Pose.Cheer, .5f, 40)))),
            View(Place.Meadow, 1.4f, 0, -60,
                Pic(Sun, 60, 200, 660),
                Friend("snail", -480, Pose.Stand, 1.3f, -400).Feels(Feeling.Tired),
                Pic("💦", -700, 130, 160),
                Later("then", AsOne(Pic("☂️", -470, 100, 640).Comes(.1f), Pic("🍦", -150, -270, 260)))),
            View(Place.Meadow, Mood.Night, 1.5f, 0, 0,
                Pic(Sunflower, 0, 55, 930).Floating(),
                Friend("snail", 180, Pose.Sleep, .8f, -390),
                Pic("💤", 470, -130, 160),
                Later("then", AsOne(Quilt(120, -350, 1.15f), Friend("🐁", -300, Pose.Hush, .95f, -390).FacingRight()))));
    }

    /// <summary>
    /// The area of 380 by 400 stays the same whatever size is given: Snail(600, .9f) draws a
    /// smaller snail in it. With one picture and nothing after it, this is for pages where Snail
    /// isn't the answer.
    /// </summary>
    static Node Snail(float x, float size = 1.1f, Pose pose = Pose.Stand) => Spot("snail", x, -220, 380, 400, Friend("snail", x, pose, size, -410));

    /// <summary>
    /// Used where the answer is something else, the leaf or the sunflower. A page that asks for the
    /// seed writes its own Spot, with what comes after.
    /// </summary>
    static Node SmallSeed(float x) => Spot("seed", x, -280, 300, 300, Seed(x, -300, 230));

    static Node SunThere(float x, float y = 220) => Spot("sun", x, y, 380, 380, Pic(Sun, x, y, 400));

    static Node RainThere(float x, float y = 220) => Spot("rain", x, y, 380, 360, Pic("🌧️", x, y, 400));

    /// <summary>
    /// At sets the place anew, so -360 counts and the -370 given to Earth does not. Sized turns the
    /// oval of 420 by 100 into 672 by 160, with its top at -360 + 80 = -280.
    /// </summary>
    static Node Hill(float x = 0) => Earth(x, -370).Sized(1.6f).At(x, -360);

    // The earth is bare in the beginning. With each answer the plant is another one, and Snail comes too late for all of it.
    public Node V4()
    {
        // Shown and spoken from one constant, so the two can't differ.
        const string line = "How does a sunflower grow? Let's see!";
        // seed and bud are kept in variables because Instead needs the very node that lies on the
        // page; another one built alike would leave the old one standing. seed holds its own
        // mound, so the rain page draws Hill again once the group is gone.
        Node hole = Hill(), seed = Group("in the ground", 0, 0, 0, 0, Hill(), Seed(0, -330, 170, Face.Asleep)), bud = Pic("🌱", 0, -250, 300);
        // On the first page the bird's seed reaches (0, 130) at .1 + .4 = .5 and lands in the hole
        // at .5 + .3 = .8, just when the bounce sounds, so these times move together. On the sun
        // page the new Landscape repeats the 1.4, 0 and 40 of its View, so that the blue sky fits
        // over the rainy one. It covers the old ground, too, so Hill follows it again.
        return By(new C2_L23_V4 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Garden, "mei",
            new("First there is a little seed.", "seed", View(Place.Farm, 1.4f, 100, 40, hole,
                // A bird has taken it.
                Spot("seed", -560, -130, 460, 560, AsOne(Friend("🐦", -560, Pose.Stand, 1.5f, -410), Seed(-425, -112, 120).Turned(-80)),
                    Friend("🐦", -560, Pose.Cheer, 1.5f, -410), Seed(-520, -180, 200, Face.Awake).Moves(0, 130, .1f, .4f).Moves(0, -330, .5f, .3f).Sounds("fx:bounce", .8f)),
                Snail(620), SunThere(330, 300))),
            new("It needs rain.", "rain", View(Place.Farm, 1.6f, -100, 40, seed, SunThere(-560, 230),
                Spot("rain", 60, 270, 480, 380, Pic("🌧️", 60, 260, 480),
                    [new Instead { of = seed }, Hill(), Seed(0, -300, 230, Face.Drinks).Bobs(0, 40, .4f), Pic("🌧️", 60, 280, 520), .. Drops(20, 130, -250, .1f, 330)]),
                Snail(680))),
            new("And it needs the sun.", "sun", View(Place.Farm, Mood.Rain, 1.4f, 0, 40, Hill(), bud,
                // The sky is blue again.
                Spot("sun", -330, 240, 460, 440, Pic(Sun, -330, 240, 430),
                    new Instead { of = bud }, Landscape(Place.Farm, 1.4f, 0, 40), Hill(), Pic(Sun, -330, 210, 640), Pic("🌱", 60, -200, 430).Grows(1.3f, .2f, .5f)),
                RainThere(640, 200), Snail(600, .9f))),
            new("It's growing! Now it's small and green.", "leaf", View(Place.Farm, 1.9f, 200, 0, SmallSeed(-620),
                Spot("leaf", 0, -130, 560, 560, Pic("🌱", 0, -140, 620), Pic("🌱", 0, -140, 620).Wobbles(9, .1f).Wobbles(9, .8f), Friend("🐞", 170, Pose.Cheer, .6f, 60).Comes(.2f)),
                SunThere(640, 240))),
            new("She is slow. She says good morning every day.", "snail", View(Place.Farm, Mood.Evening, 1.5f, -200, 40, Spot("sunflower", 0, -40, 480, 680, Pic(Sunflower, 0, -40, 700)),
                Spot("rabbit", -600, -180, 380, 480, Friend("🐇", -600, Pose.Stand, 1.3f, -420)),
                Spot("snail", 600, -170, 480, 460, Friend("snail", 600, Pose.Stand, 1.4f, -420), Trail(520, 960, -400), Friend("snail", 500, Pose.Wave, 1.5f, -420), Pic("📣", 305, -232, 230).Mirrored().Turned(35).Wobbles(9, .2f)))),
            new("Look up! It's a sunflower!", "sunflower", View(Place.Farm, 2.4f, 0, -740, Near("cloud", -640, -330, 700), Near("cloud", 700, -360, 800), Spot("rain", -610, 60, 520, 500, Pic("🌧️", -610, 60, 560)),
                // Who is up there already?
                Spot("sunflower", 30, -210, 520, 600, Pic(Sunflower, 30, -235, 620).Floating(), Pic(Sunflower, 30, -130, 880).Floating().Wobbles(4, .1f), Friend("snail", 40, Pose.Cheer, .8f, 225).Comes(.1f)),
                Spot("bird", 640, 60, 500, 520, Friend("🐦", 640, Pose.Fly, 1.5f, -170))))));
    }
}
