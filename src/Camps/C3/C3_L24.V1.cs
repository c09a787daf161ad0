/*
 * Builds the picture story of the party: V1 hands PictureForEachLine.Story six groups of two
 * lines, and each line carries its speaker with a mood, its words and its own picture. The scarf
 * is registered once, before a scene is built, and from then on it is asked for by name like any
 * other picture. InTheGarden, Balloons and BlindFox put together what several scenes share.
 * BlindFox also makes the fox on the quiz pages of V2, so a change to it shows in both.
 */
namespace Kestova.Camps;

// Fox feeds his friends with closed eyes, and everybody gets what somebody else likes.
public sealed partial class C3_L24
{
    /// <summary>
    /// The key under which the scarf is painted and by which Pic finds it again. Both sides must
    /// use the same text, so use the constant and don't write the words out.
    /// </summary>
    const string Scarf = "scarf for Fox's eyes";

    /// <summary>
    /// The runtime calls this by itself, once, before other code of this assembly is used, so the
    /// scarf is there when a scene asks for it. For that it must stay static, without parameters
    /// and without a result. The band is 480 wide in a frame of 500, which leaves 10 at each end. i
    /// % 2 * 36 - 18 gives -18 for even i and 18 for odd i, so the dots zigzag: (-160, -18), (-55,
    /// 18), (55, -18), (160, 18).
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheScarf() => Sprite.Paint(Scarf, 512, () => Group("", 0, 0, 500, 500,
        Box(205, -75, 60, 170, 24, "#8E6BE8", "#6A48C4").Turned(24),
        Box(0, 0, 480, 130, 50, "#A583F5", "#7C59D8"),
        AsOne(new[] { -160, -55, 55, 160 }.Select((x, i) => Oval(x, i % 2 * 36 - 18, 34, 34, "#FFE07A")))));

    // Later it goes on outside.
    static Node InTheGarden(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(Place.Garden, hour, zoom, x, 60, there);

    /// <summary>
    /// Everything hangs on x, so the bunch moves as a whole: Balloons(180) puts the balloons at 110
    /// and 260 and the present between them at 180. The heights are fixed.
    /// </summary>
    static Node Balloons(float x) => AsOne(
        Pic("🎈", x - 70, 130, 330).Turned(-10),
        Pic("🎈", x + 80, 190, 330).Turned(10).Lit("#FFD75E"),
        Pic("🎁", x, -210, 250));

    /// <summary>
    /// Takes its arguments in the order of Friend, x, pose, size, y, and gives back the node, so
    /// turns and moves can be chained on. The scarf gets zeros for place and size here; how it sits
    /// on him is set by the two numbers for Behind. Pip's scarf joke in V1 doesn't come through
    /// here and has its own numbers.
    /// </summary>
    static Node BlindFox(float x, Pose pose, float size, float y) => Friend("fox", x, pose, size, y).Behind(Pic(Scarf, 0, 0, 0), -.02f, .95f);

    public Node V1() => PictureForEachLine.Story(
        [
            ("pip happy", "Welcome to our party!", View(Place.Party, Mood.Day, 1.3f,
                Friend("🐶", -600, Pose.Clap, 1, -330),
                Friend("🐱", 640, Pose.Jump, 1, -330).Feels(Feeling.Surprised),
                Friend("pip", 20, Pose.Cheer, 1.05f, -200).Moves(20, -70, .1f, .4f),
                Pic("🎂", 20, -130, 720).Floating(),
                new Confetti())),
            ("fox proud", "I have food for everyone, and ice cream!", View(Place.Party, 1.5f, 300, 20,
                Friend("fox", -500, Pose.Cheer, 1.2f, -420),
                Pic("🥕", 60, 130, 360).Turned(20),
                Pic("🍌", 560, 130, 360).Turned(-20),
                Pic("🍦", 310, 230, 460),
                Pic("🦴", 130, 40, 330).Turned(-20),
                Pic("🐟", 470, 40, 330).Turned(30).Wobbles(8, .4f).Wobbles(8, 1.4f),
                Pic("🧺", 310, -150, 640).Floating())),
        ],
        [
            ("fox friendly", "A bone for Dog, and a fish for Cat.", View(Place.Party, 1.6f, -200, 20,
                Near("balloons", 830, 90, 900),
                Friend("fox", 0, Pose.Explain, .9f, -300),
                Friend("🐶", -520, Pose.Hug, 1.25f, -440).Feels(Feeling.Yummy),
                Pic("🦴", -470, -230, 430).Turned(14).Floating(),
                Friend("🐱", 540, Pose.Jump, 1.05f, -390).Feels(Feeling.Hungry).Looks(0, -8),
                Pic("🐟", 270, 330, 300).Bobs(0, -60, .4f, .4f).Bobs(0, -60, 1.5f, .4f))),
            // Monkey hangs from the flags.
            ("fox friendly", "A carrot for Rabbit, and a banana for Monkey.", View(Place.Party, Mood.Evening, 1.3f, 200,
                Friend("fox", 190, Pose.Shoulders, .9f, -300),
                Pic("🥕", -300, -90, 600).Floating(),
                Friend("rabbit", -600, Pose.Hug, 1.1f, -400).Feels(Feeling.Yummy),
                Cord("#C9A26B", 10, new(440, 600), new(440, 480)), Cord("#C9A26B", 10, new(680, 600), new(680, 480)), Box(560, 476, 330, 26, 12, "#E8B98A", "#C98E5C"),
                Friend("🐵", 560, Pose.Cheer, 1, 472).Turned(180).Floating().Feels(Feeling.Laughs),
                Pic("🍌", 560, -260, 330).Wobbles(9, .5f).Wobbles(9, 1.6f))),
        ],
        [
            ("pip", "That's easy, Fox! Can you do it with your eyes closed?", InTheGarden(1.8f, -300, Mood.Day,
                Balloons(-790),
                Friend("fox", 520, Pose.Think, 1, -360).Feels(Feeling.Surprised),
                Friend("pip", -300, Pose.Shrug, 1.65f, -500).Behind(Pic(Scarf, 0, 0, 0), -.09f, .95f))),
            ("fox proud", "Yes, I can! Watch me!", InTheGarden(1.5f, 300, Mood.Day,
                BlindFox(-180, Pose.Cheer, 1.35f, -440),
                Pic("🧺", 400, -200, 430).Floating(),
                Friend("🐁", 620, Pose.Run, 1, -350).FacingRight().Moves(740, -350, .3f, 1.6f),
                Pic("🍌", 600, -60, 230).Moves(720, -60, .3f, 1.6f))),
        ],
        [
            ("fox happy", "Here you are, Cat! Here you are, Dog!", InTheGarden(1.3f, 0, Mood.Day,
                BlindFox(0, Pose.Shoulders, 1, -290),
                Friend("🐱", -560, Pose.Shrug, 1, -390).Feels(Feeling.Surprised),
                Friend("🐶", 560, Pose.Shrug, 1, -390).Feels(Feeling.Surprised),
                Pic("🍌", -130, 60, 260).Moves(-340, 400, .2f, .4f).Moves(-560, 240, .6f, .3f),
                Pic("🐟", 130, 60, 260).Moves(340, 400, 1.4f, .4f).Moves(560, 230, 1.8f, .3f))),
            ("🐱 laughs", "A banana? Meow! How funny!", InTheGarden(1.8f, 300, Mood.Evening,
                Balloons(180),
                Friend("🐶", 580, Pose.Head, .95f, -350).Feels(Feeling.Scared),
                Pic("🐟", 580, 220, 270).Trembles(.2f).Trembles(1.8f),
                Friend("🐱", -230, Pose.Laugh, 1.4f, -480),
                Pic("🍌", -230, 350, 310).Turned(110).Wobbles(8, .3f).Wobbles(8, 1.3f))),
        ],
        [
            ("rabbit surprised", "And I have a bone! Can I lick it?", InTheGarden(1.6f, -300, Mood.Evening,
                Friend("🐵", -560, Pose.Shrug, 1, -360).Feels(Feeling.Surprised),
                Pic("🥕", -560, 240, 270).Turned(-20),
                Friend("rabbit", 300, Pose.Hold, 1.35f, -450),
                Pic("🦴", 300, -200, 560).Floating())),
            // One more step …
            ("pip scared", "Enough, Fox! Open your eyes!", InTheGarden(1.4f, 0, Mood.Evening,
                Friend("pip", -640, Pose.Shout, 1, -340),
                BlindFox(-130, Pose.Walk, 1.2f, -400).FacingRight().Moves(30, -400, .2f, 2.4f),
                Pic("🎂", 560, -130, 620).Floating())),
        ],
        [
            ("fox shy", "Oh! Sorry! But there is ice cream for everyone!", InTheGarden(1.6f, 200, Mood.Night,
                Near("fairy lights", 0, 440, 1900),
                Pic("soft light", 330, 0, 1300),
                Pic("🍦", 360, 20, 920).Floating(),
                Friend("fox", -420, Pose.Explain, 1.2f, -420).WithMoustache(),
                Pic("🍰", -400, 310, 190))),
            ("pip laughs", "We can all have some. Hooray!", InTheGarden(1.3f, 0, Mood.Night,
                Pic("soft light", 0, 0, 1500),
                Friend("pip", 0, Pose.Cheer, .55f, 240).Floating(),
                Pic("🍦", 0, -60, 760).Floating(),
                Friend("rabbit", -340, Pose.Ask, .95f, -290).Feels(Feeling.Yummy),
                Friend("🐱", 350, Pose.Ask, .95f, -290).Feels(Feeling.Yummy),
                Friend("fox", -640, Pose.Cheer, 1, -390).Feels(Feeling.Yummy),
                Friend("🐵", 690, Pose.Clap, 1, -390).Feels(Feeling.Yummy),
                Friend("🐶", -130, Pose.Ask, .7f, -430).Feels(Feeling.Yummy),
                new Confetti())),
        ]);
}
