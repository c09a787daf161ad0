/*
 * Builds four activities of a lesson as trees of nodes: a story in pages, a song, a wall of photos
 * and a talk. V1 to V4 hand lines and pictures to a builder, and the small static methods make
 * many of those pictures. Positions count from the middle, x to the right and y upwards. Order
 * matters inside a picture, because what is listed later lies in front of what is listed earlier.
 * Times of steps in one picture run from the same start, so steps that belong together carry
 * matching numbers.
 */
namespace Kestova.Camps;

// Each friend gets the flower that looks like them, and Hedgehog gets a friend.
public sealed partial class C5_L10
{
    /// <summary>
    /// Each inner list is a page with two pictures, and an entry gives speaker, line and picture.
    /// The pictures are arguments, so all fourteen are built before Story runs. Hedgehog and the
    /// cactus speak under their emoji: the first argument of Speaks must be the same string as in
    /// the entries.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("mum", "What a beautiful bunch of flowers! Who is it for?", ABunchWithFeet()),
            ("pip", "For everyone! Each friend gets one.", OverTheBunch()),
        ],
        [
            ("pip", "Here is a rose, Bear. It's red, like your jumper.", AsRedAsHisShirt()),
            ("bear", "Mmm! Can I eat it?", HeTriesIt()),
        ],
        [
            ("pip", "Mei, you get a tulip. It's pink, like your dress.", AsPinkAsHerDress()),
            ("mei", "Thank you, Pip! I love tulips.", TallerThanMei()),
        ],
        [
            ("pip", "And this daisy is for Panda. It's white, like you.", AsWhiteAsHeIs()),
            ("panda", "It looks like me! But where are its ears?", WithEars()),
        ],
        [
            ("🦔", "And me? Nobody gives me flowers.", Alone()),
            ("pip", "I do, Hedgehog! Close your eyes.", BehindHerBack()),
        ],
        [
            ("🦔", "A cactus! It looks like me!", TwoOfAKind()),
            ("pip", "Stop, Hedgehog! Don't hug it!", ThroughTheAir()),
        ],
        [
            (TheCactus, "Ouch! That hurts!", TheyHug()),
            ("🦔", "Oh! I'm sorry, my friend.", WithAPillow()),
        ])
        .Speaks("🦔", with: "jun")
        .Speaks(TheCactus, with: "mouse");

    /// <summary>With a rose and a daisy in it, too.</summary>
    static Node Bunch(float x, float y, float size) => AsOne(
        Pic(TheRose, x - size * .25f, y + size * .17f, size * .5f).Turned(14), Pic(Daisy, x + size * .3f, y + size * .17f, size * .5f).Turned(-14), Pic(BunchOfFlowers, x, y, size));

    // Who walks there?
    static Node ABunchWithFeet() => View(Place.Garden, 1.3f, -150, 60,
        Friend("mum", 520, Pose.Clap, 1.2f, -470).Feels(Feeling.Surprised).Looks(-8, -2),
        Group("comes", -1400, 0, 0, 0,
            Friend("pip", 0, Pose.Walk, 1.25f, -430).FacingRight(),
            Bunch(30, -20, 700)).Moves(-330, 0, 0, 1.5f),
        Pic("🐝", 100, 300, 150).Moves(-220, 250, .3f, 1.5f));

    /// <summary>
    /// The bunch comes last, so Pip stands behind it. Bunch derives its two extra flowers from the
    /// size: with 820 the rose has size 410 and lies at x -205, y -330 + 139 = -191, and the daisy
    /// at x 246 on the same height.
    /// </summary>
    static Node OverTheBunch() => View(Place.Garden, 1.7f, 260, 60,
        Friend("bear", -660, Pose.Stand, 1, -330).Feels(Feeling.Happy).Looks(8),
        Friend("panda", 700, Pose.Stand, 1, -330).Feels(Feeling.Happy).Looks(-8),
        Near("bush", -700, -260, 640),
        Near("bush", 740, -270, 680),
        Friend("pip", 0, Pose.Hold, 1.9f, -500).Feels(Feeling.Proud),
        Bunch(0, -330, 820));

    /// <summary>
    /// Friend takes x, pose, size and y in this order. Bear on the right looks to -8 and Pip on the
    /// left to 8, so both look at the rose between them; whoever changes sides needs the other
    /// sign.
    /// </summary>
    static Node AsRedAsHisShirt() => View(Place.Street, 1.4f, 200, 80,
        Friend("bear", 430, Pose.Stand, 1.5f, -520).Feels(Feeling.Surprised).Looks(-8, -4),
        Friend("pip", -520, Pose.Point, 1.45f, -440).FacingRight().Looks(8),
        Pic(TheRose, -240, 130, 560).Turned(-12));

    /// <summary>
    /// The rose is handed to Friend as Bear's own thing, so it gets no place or size here, unlike
    /// the Pic in the picture before.
    /// </summary>
    static Node HeTriesIt() => View(Place.Street, 2, 300, -60,
        Friend("bear", 180, Pose.Eat, 2.2f, -860, TheRose).Feels(Feeling.Yummy),
        Friend("pip", -660, Pose.Mouth, 1.2f, -420).Feels(Feeling.Surprised));

    /// <summary>
    /// Pip and the flower keep the numbers of Bear's picture, so the two pages look alike until one
    /// of them is changed alone.
    /// </summary>
    static Node AsPinkAsHerDress() => View(Place.Playground, 1.4f, -200, 40,
        Friend("mei", 400, Pose.Clap, 1.7f, -500).Feels(Feeling.Happy).Looks(-8, -4),
        Friend("pip", -520, Pose.Point, 1.45f, -440).FacingRight().Looks(8),
        Pic(Tulip, -240, 130, 560).Turned(-12));

    // It is an umbrella, too.
    static Node TallerThanMei() => View(Place.Playground, 1.5f, 240, 60,
        Pic(Tulip, 160, 20, 1000).Floating(),
        Friend("mei", -60, Pose.Hug, 1.35f, -450).Feels(Feeling.Happy).FacingRight(),
        Friend("pip", -640, Pose.Laugh, 1.1f, -420),
        Big("💗", 420, 330, 170).Comes(.5f).Moves(470, 420, .6f, 2));

    static Node AsWhiteAsHeIs() => View(Place.Forest, 1.6f, 0, 0,
        Friend("panda", 420, Pose.Stand, 1.9f, -760).Feels(Feeling.Surprised).Looks(-8, 0),
        Friend("pip", -560, Pose.Point, 1.4f, -430).FacingRight().Looks(8),
        Pic(Daisy, -290, 130, 540).Turned(-10));

    // Two plums do.
    static Node WithEars() => View(Place.Forest, 1.6f, -200, 0,
        AsOne(new[] { -10f, 390 }.Select((x, i) => Oval(x, 275, 190, 190, "#4A4466", "#2C2743").Comes(3.4f + i * .4f))),
        Pic(Daisy, 190, 40, 700).Floating(),
        Friend("panda", -480, Pose.Think, 1.7f, -640).Feels(Feeling.Happy).FacingRight().Does(Pose.Cheer, 4.2f));

    /// <summary>
    /// The dancers look far away because of two numbers together: size .62 against Hedgehog's 1.6,
    /// and y near -130 against -430. With just the size changed they would be tiny friends in the
    /// foreground.
    /// </summary>
    static Node Alone() => View(Place.Park, Mood.Evening, 1.2f, 0, 40,
        Friend("mei", 120, Pose.Dance, .62f, -130, Tulip),
        Friend("bear", 430, Pose.Dance, .62f, -140, TheRose),
        Friend("panda", 740, Pose.Dance, .62f, -130, Daisy),
        Friend("🦔", -350, Pose.Sit, 1.6f, -430).Feels(Feeling.Sad));

    /// <summary>
    /// The cactus is listed before Pip and has nearly her x (430 and 380), so she stands in front
    /// of it. Pose.Sleep gives Hedgehog the closed eyes she asked for.
    /// </summary>
    static Node BehindHerBack() => View(Place.Park, Mood.Evening, 1.5f, -240, 40,
        Friend("🦔", -430, Pose.Sleep, 1.4f, -420).FacingRight(),
        Pic(Cactus, 430, -40, 760).Floating(),
        Friend("pip", 380, Pose.Hush, 1.5f, -460));

    /// <summary>
    /// The heart comes at .8 and swells to 1.2 from 1 on, for .5. The second step has to start
    /// after the first, or it would go unseen.
    /// </summary>
    static Node TwoOfAKind() => View(Place.Park, Mood.Evening, 1.8f, 200, 0,
        Pic(Cactus, 380, -10, 820).Floating(),
        Friend("🦔", -340, Pose.Cheer, 1.75f, -440).FacingRight().Feels(Feeling.Happy),
        Big("❤️", 20, 300, 200).Comes(.8f).Grows(1.2f, 1, .5f));

    /// <summary>
    /// Hedgehog flies from -400 to 60 and stops short of the cactus at 560, because the hug itself
    /// belongs to the next picture.
    /// </summary>
    static Node ThroughTheAir() => View(Place.Park, Mood.Evening, 1.3f, 200, 60,
        Pic(ShyCactus, 560, -60, 760).Floating(),
        Friend("🦔", -400, Pose.Jump, 1.2f, -360).FacingRight().Moves(60, -280, .2f, 1.2f),
        Friend("pip", -640, Pose.Pull, 1.3f, -440).AtIt().Feels(Feeling.Scared));

    // Both have prickles now where they had none.
    static Node TheyHug() => View(Place.Park, Mood.Evening, 1.7f, -260, 0,
        Pic("💥", -20, 130, 430).Wobbles(8, .1f, .3f),
        Pic(HurtCactus, 400, -20, 860).Floating().Turned(-7).Wobbles(5, .1f, .25f),
        Friend("🦔", -420, Pose.Stand, 1.7f, -430).Feels(Feeling.Cries).FacingRight());

    /// <summary>
    /// The pillow is turned by 80 degrees, so it stands nearly on end between the two. It is listed
    /// after the cactus and before Hedgehog, so it covers the one and is held by the other.
    /// </summary>
    static Node WithAPillow() => View(Place.Park, Mood.Night, 1.5f, 100, 0,
        Pic("🌙", -520, 330, 220),
        Pic(Cactus, 340, -30, 760).Floating(),
        Pic("pillow", 20, -130, 470).Turned(80),
        Friend("🦔", -330, Pose.Hug, 1.55f, -410).FacingRight(),
        Big("❤️", 60, 260, 150).Comes(.6f).Moves(60, 340, .7f, 2));

    /// <summary>
    /// In the third picture the order makes the scene: Bear, then the fence, then the rabbit, so
    /// Bear is behind the fence and the rabbit in front. In the first, the roses share x and size
    /// with the bush and are listed after it, so they sit on it.
    /// </summary>
    public Node V2() => Song("rabbit", "captain",
        ("A rose for you, a rose for me!",
            View(Place.Garden, 1.4f, 200, 60,
                Near("bush", 0, -230, 620), Roses(0, 620),
                Friend("rabbit", -480, Pose.Cheer, 1.4f, -430, TheRose),
                Friend("fox", 530, Pose.Cheer, 1.3f, -430, TheRose))),
        ("A daisy for the busy bee!",
            View(Place.Meadow, 1.8f, 0, -100,
                Pic(Daisy, 170, -110, 1050),
                Pic("bee sleeps", 170, 190, 420),
                Friend("rabbit", -620, Pose.Hush, 1.35f, -430))),
        ("A tulip for the bear next door!",
            View(Place.Garden, Mood.Evening, 1.2f, -180, 40,
                Friend("bear", 420, Pose.Clap, 1.5f, -440).Feels(Feeling.Yummy).Looks(-8, -2),
                Near("white fence", -520, -280, 1120), Near("white fence", 520, -280, 1120),
                Friend("rabbit", -420, Pose.Hold, 1.5f, -440, Tulip).FacingRight())),
        ("A bunch of flowers, and one more!",
            View(Place.Party, 1.3f, 0, 0,
                Friend("mouse", 610, Pose.Jump, 1.5f, -330, "🌻"),
                Friend("rabbit", -520, Pose.Dance, 1.35f, -430),
                Pic(BunchOfFlowers, 40, -70, 820).Floating())));

    /// <summary>
    /// The entries follow the order of Words. In the sneeze the whole rose leaves at .5, just when
    /// the bare one appears with the same place and size, so the stem doesn't jump. The nine petals
    /// are turned by i * 40, a full circle, and fly to x 90 + i * 95 and y 420 - (i * 7 % 4) * 130:
    /// petal 0 to 90, 420, petal 1 to 185, 30 and petal 2 to 280, 160.
    /// </summary>
    public Node V3() => PhotoWall("rabbit", Place.LivingRoom, Words,
        (View(Place.Park, 1.4f, 200, 20,
            Friend("fox", -300, Pose.Nose, 1.6f, -500).Feels(Feeling.Yummy), Rose(320, -50, 900), Pic("✨", 20, 330, 170).Comes(.8f)),
            "Achoo! Now the rose has no petals.", View(Place.Park, Mood.Evening, 1.4f, 200, 20,
                Friend("fox", -360, Pose.Sneeze, 1.5f, -450).FacingRight(), Rose(360, -50, 860).Leaves(.5f), Pic("bare rose", 360, -50, 860).Appears(.5f),
                AsOne(Enumerable.Range(0, 9).Select(i => Oval(360, 200, 70, 46, "#F0485A", "#C4203A").Turned(i * 40).Moves(90 + i * 95, 420 - i * 7 % 4 * 130, .5f, .9f))).Appears(.5f), Pic("💨", 60, 130, 330).Mirrored().Comes(.3f))),
        (View(Place.Playground, 1.4f, -200, 20,
            Pic(Tulip, 0, -70, 960).Floating()),
            "Shh! The bee is asleep in its pink cup.", View(Place.Playground, Mood.Night, 1.4f, -200, 20,
                Pic("🐝", 0, 290, 400).Turned(-20), Pic(Tulip, 0, -90, 960), Pic("💤", 330, 360, 230).Comes(.5f))),
        (View(Place.Meadow, 1.4f, 100, 20,
            Pic(Daisy, 0, -60, 900).Floating()),
            "Stop, sheep! We don't eat daisies!", View(Place.Meadow, Mood.Evening, 1.4f, 100, 20,
                Friend("🐑", -60, Pose.Eat, 1.6f, -430, Daisy).FacingRight(), AsOne(new[] { -720f, -560, 560, 720 }.Select((x, i) => Pic(Daisy, x, -300 + i % 2 * 60, 260).Leaves(.6f + i * .4f))))),
        (View(Place.Desert, 1.4f, -100, 20,
            Pic(Cactus, 230, -50, 840).Floating(), Friend("🐪", -380, Pose.Sit, 1.5f, -430)),
            "It's raining! Quick, the umbrella!", View(Place.Desert, Mood.Rain, 1.4f, -100, 20,
                Pic(Cactus, 0, -130, 760), Pic("☂️", 120, 600, 620).Moves(120, 230, .3f, .6f), Friend("🐪", -640, Pose.Cheer, 1.1f, -430))),
        (View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 20,
            Friend("mum", -480, Pose.Clap, 1.4f, -470).Feels(Feeling.Happy), Pic(BunchOfFlowers, 250, -60, 860).Floating()),
            "Surprise! There's a mouse in Mum's flowers.", View(Place.LivingRoom, Mood.Evening, 1.6f, 0, 20,
                Friend("mum", -520, Pose.Head, 1.35f, -450).Feels(Feeling.Surprised), Friend("mouse", 280, Pose.Wave, 1.2f, -250).Meant().Moves(280, 0, .3f, .5f), Pic(BunchOfFlowers, 280, -160, 860))));

    // Bear smells honey, and there is a reason.
    public Node V4() => TalkInPictures(
        HoneyForTwo(),
        ("pip happy", "Let's smell the roses, Bear!", View(Place.Garden, 1.2f, 200, 40,
            Friend("bear", -1300, Pose.Walk, 1.2f, -400).Walks(-480),
            Near("bush", 560, -170, 900),
            Roses(560, 900),
            Friend("pip", 60, Pose.Point, 1.35f, -430).FacingRight())),
        ("bear yummy", "Mmm! This rose smells like honey.", View(Place.Garden, 2, -300, -60,
            Friend("bear", 330, Pose.Nose, 2.1f, -860).Feels(Feeling.Yummy),
            Rose(-330, -90, 860))),
        ("pip surprised", "Honey? Roses don't smell like honey.", View(Place.Garden, 1.6f, 260, -40,
            Rose(330, -60, 860),
            Friend("pip", -290, Pose.Nose, 1.9f, -560).Feels(Feeling.Surprised).FacingRight())),
        ("bear happy", "This one does. And it can sing: Bzzz!", View(Place.Garden, 2.2f, 0, -200,
            // He holds it to his ear, and doesn't see who is in it.
            Friend("bear", -400, Pose.Listen, 2.1f, -860).Feels(Feeling.Happy).FacingRight().Looks(-8, -2),
            Pic("🐝", 420, 300, 330).Wobbles(9, .1f, .25f).Wobbles(9, .7f, .25f),
            Rose(330, -130, 900),
            Pic("🎵", 760, 330, 170).Comes(.4f))),
        ("pip scared", "Bear! That isn't the rose. That's a bee!", View(Place.Garden, 1.7f, -200, 0,
            Friend("pip", -560, Pose.Head, 1.5f, -460).Feels(Feeling.Scared),
            Pic("🐝", 300, 60, 760).Grows(1.25f, .2f, 1.4f))),
        ("bear cries", "Ouch! My nose!", View(Place.Garden, 2.1f, 200, -40,
            Friend("bear", 0, Pose.Stand, 2.4f, -960).Feels(Feeling.Cries).OnFace(RedNose(), .17f, .23f),
            Pic("🐝", 560, 330, 300).Moves(880, 430, .2f, 1.4f))),
        ("pip laughs", "Now your nose is red, like a rose.", View(Place.Garden, Mood.Evening, 1.7f, -200, 0,
            Friend("bear", 260, Pose.Stand, 1.9f, -760).Feels(Feeling.Surprised).Looks(-2, -6).OnFace(RedNose(), .17f, .23f),
            // Now it is taken for one.
            Pic("🦋", 560, 360, 240).Moves(660, 330, .3f, 1.2f),
            Friend("pip", -520, Pose.Laugh, 1.5f, -460))));

    /// <summary>
    /// Brings just the colours: place and size are 0, and OnFace gets its numbers from the caller.
    /// Each call makes a new node, so the three faces with this nose don't share one.
    /// </summary>
    static Node RedNose() => Oval(0, 0, 0, 0, "#FF5A5F", "#C41E3A");

    static Node Rose(float x, float y, float size) => Pic(TheRose, x, y, size);

    /// <summary>
    /// Offsets and sizes are fractions of the given size, so the group grows as a whole; the 60
    /// downwards is fixed. With x 560 and size 900 the first rose is 405 big and stands at 308, 18
    /// - 60 = -42.
    /// </summary>
    static Node Roses(float x, float size) => AsOne(new[] { (-.28f, .02f), (.05f, .2f), (.3f, 0), (0, -.12f) }.Select(at =>
        Rose(x + at.Item1 * size, at.Item2 * size - 60, size * .45f)));

    /// <summary>
    /// V4 hands this picture over first, apart from the lines of the talk. The nose is red here
    /// too, with the same .17 and .23 as after the sting, so its place has to change in three
    /// pictures at once.
    /// </summary>
    static Node HoneyForTwo() => View(Place.Garden, Mood.Evening, 1.4f, 0, 0,
        Friend("bear", -300, Pose.Eat, 1.5f, -500, "🍯").Feels(Feeling.Happy).OnFace(RedNose(), .17f, .23f),
        Friend("pip", 500, Pose.Clap, 1.3f, -440),
        Pic("🐝", 130, 130, 300));
}
