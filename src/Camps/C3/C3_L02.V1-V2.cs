/*
 * Tells two scenes on the farm: V1, a ten-line picture story about a tractor that won't start, and
 * V2, five sentences that Bear says, with himself in each picture. Every line is written next to
 * its page, so words and picture stay together when lines are moved about. What is listed later on
 * a page stands in front of what came before. Only V1's last two pages need AllAboard and LitHill,
 * but Tractor also serves V2 and the snowy yard in V4, so a change to its .45 lifts or sinks the
 * wheels in all three.
 */
namespace Kestova.Camps;

// The farmer's tractor won't start. Everybody helps.
public sealed partial class C3_L02
{
    /// <summary>A tractor whose wheels stand on that line; it drives to the left.</summary>
    static Node Tractor(float x, float ground, float size, bool driven = false) =>
        Group("tractor", x, ground + size * .45f, 0, 0, Pic(TheTractor, 0, 0, size), driven ? Pic(farmer, size * .09f, size * .1f, size * .3f) : null);

    /// <summary>
    /// Story gets six groups of lines, in the order they are told, with 2, 1, 2, 1, 2 and 2 lines.
    /// Horse and ropes are one bundle because a Cord runs between fixed points and wouldn't follow
    /// a horse that moved alone. The bundle's Moves(-70, 0) therefore shifts it 70 to the left,
    /// whereas a single figure names the place it goes to, as the snail goes from x -120 to 330.
    /// When the pulling fails, the farmer changes at 2.6, both animals at 2.7 and the stars come at
    /// 2.8, so these times have to be shifted together.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            (farmer, "Good morning! Let's go, tractor!", View(Place.Farm, 1.3f, -200, 40,
                Tractor(330, -400, 1000),
                Friend("🐓", 440, Pose.Cheer, .5f, 205),
                Friend(farmer, -470, Pose.Cheer, 1, -420).Feels(Feeling.Happy),
                Near("wildflowers", -860, -400, 460).Mirrored())),
            // Even a snail is faster.
            ($"{farmer} worried", "Oh no! My tractor won't start.", View(Place.Farm, 1.2f, 160, 20,
                Tractor(-330, -380, 1150).Mirrored(),
                Friend(farmer, 620, Pose.Head, .95f, -400).Feels(Feeling.Worried),
                Friend("🐌", -120, Pose.Stand, .6f, -370).FacingRight().Moves(330, -370, .3f, 5).Feels(Feeling.Happy))),
        ],
        [
            ("horse", "I can help. I can pull!", View(Place.Hills, 1.2f, 100, 40,
                AsOne(
                    Pic("horse walks 1", -330, -60, 860).Turned(7),
                    Cord("#FFE9B8", 22, new(-330, -125), new(-352, -215), new(-425, -280)),
                    Cord("#FFE9B8", 22, new(-352, -215), new(-40, -225), new(400, -190))).Moves(-70, 0, .3f, 2),
                Tractor(500, -340, 640),
                Near("bush", 860, -400, 400))),
        ],
        [
            ("donkey", "And I can push!", View(Place.Hills, 1.6f, -260, 100,
                Tractor(-500, -470, 1250),
                Friend("🫏", 470, Pose.Push, 1.7f, -450),
                Pic("💦", 300, 130, 170).Comes(.8f))),
            (farmer, "Pull, Horse! Push, Donkey! No, it won't go.", View(Place.Hills, 1.1f, 0, 20,
                Friend(farmer, 60, Pose.Shout, .85f, -170).Feels(Feeling.Worried, 2.6f).Does(Pose.Head, 2.6f),
                Cord("#B98A5E", 18, new(-420, -170), new(-300, -230), new(-170, -210)),
                Tractor(60, -340, 600),
                Friend("🐎", -570, Pose.Pull, 1, -370).Mirrored().Does(Pose.Sleep, 2.7f),
                Friend("🫏", 590, Pose.Push, 1, -370).Does(Pose.Sleep, 2.7f),
                Pic("💫", -640, -20, 150).Comes(2.8f),
                Pic("💫", 560, -20, 150).Comes(2.8f))),
        ],
        [
            ("goose", "Honk, honk! Are you looking for this?", View(Place.Hills, 1.5f, -160, 130,
                Tractor(-560, -130, 420),
                Friend(farmer, -330, Pose.Crawl, .42f, -150),
                Friend(Goose, 230, Pose.Hold, 1.7f, -480, "🔑"))),
        ],
        [
            (farmer, "The key! Thank you, Goose!", View(Place.Farm, 1.5f, -300, 80,
                Friend(farmer, -260, Pose.Hold, 1.1f, -470, "🔑").Feels(Feeling.Happy),
                Friend(Goose, 360, Pose.Cheer, 1.2f, -400),
                Pic("💛", 90, 260, 150).Comes(.5f).Moves(130, 360, .6f, 2))),
            // She has slept on it.
            ("goose", "It was in the barn.", Page(Place.Farm, Mood.Night,
                Inside(Mood.Night),
                Pic("soft light", 0, -40, 1400),
                Pic("🥚", 310, -60, 180).Turned(12),
                Pic("🥚", 420, -110, 180).Turned(24),
                Hay(40, -30, 1300),
                Pic("🔑", -240, -110, 280).Turned(-30),
                Friend(Goose, 60, Pose.Sleep, 1.2f, -60),
                Pic("💤", 330, 270, 170))),
        ],
        [
            (farmer, "Now we can go! Sit down, my friends!", View(Place.Farm, Mood.Evening, 1.3f, 100, 40, AllAboard(60, -410, .9f).Bobs(0, 14, .4f).Bobs(0, 14, 1))),
            ("pip", "Beep, beep! Bye-bye!", View(Place.Hills, Mood.Evening, 1.2f, -100, 60,
                Oval(330, 70, 600, 600, "#FFF6BE", "#FFB067"),
                LitHill(480, -480, 1800, 640),
                AllAboard(560, -175, .5f).Moves(330, -165, .2f, 5),
                Friend("pip", -560, Pose.Wave, 1.4f, -620))),
        ])
        .Speaks("horse", with: "panda").Speaks("donkey", with: "bear").Speaks("goose", with: "rabbit").Speaks(farmer, with: "grandpa");

    /// <summary>
    /// The last page lists it after the sun and before the ride, so it hides the sun's foot and
    /// carries the tractor. Measured from its middle, it reaches 640 / 2 = 320 above -480, so its
    /// top is at -160, close to the ride's ground of -175 to -165. Change its height or y and the
    /// ride's ground must follow.
    /// </summary>
    static Node LitHill(float x, float y, float width, float height) => Stretched("round piece/lawn", x, y, width, height).Lit("#FFD8C4");

    /// <summary>
    /// The ride is laid out once for a tractor of 1000 standing on 0, and Sized then shrinks the
    /// whole. The riders' places are thus in the ride's own measure: at .9 on ground -410, Donkey's
    /// 600 becomes 540 and he sits at 130. As the group's own point is on the ground line, the
    /// wheels stay there at any size, and Moves takes that line as its y, not the tractor's middle
    /// as with Tractor alone.
    /// </summary>
    static Node AllAboard(float x, float ground, float size) => Group("ride", x, ground, 0, 0,
        Tractor(0, 0, 1000, driven: true),
        Friend("🫏", 130, Pose.Sit, .5f, 600),
        Friend("🐎", -230, Pose.Sit, .75f, 330).Floating(),
        Friend(Goose, 420, Pose.Cheer, .6f, 360).Floating()).Sized(size);

    // Bear looks round, and does as they do.
    public Node V2()
    {
        (string Line, Node Page)[] told =
        [
            ("This is the farmer.", View(Place.Farm, 1.3f, 100, 40,
                Friend(farmer, -160, Pose.Wave, 1.05f, -430).Feels(Feeling.Happy),
                Friend("🐥", -130, Pose.Stand, .35f, 380).Floating(),
                Friend("bear", 450, Pose.Wave, .75f, -400, wears: "farmer's hat"),
                Near("wildflowers", 860, -400, 460))),
            // So are they.
            ("I can see a tractor. It's green!", View(Place.Meadow, 1.5f, 0, 60,
                Tractor(150, -420, 1100),
                Friend("🐸", -160, Pose.Sit, .45f, 20).Floating(),
                Friend("🐸", 270, Pose.Cheer, .4f, 245),
                Friend("🐸", 500, Pose.Wave, .45f, -10).Floating(),
                Friend("bear", -640, Pose.UseATelescope, .8f, -420))),
            ("The animals sleep in the barn.", Page(Place.Farm, Mood.Night,
                Inside(Mood.Night),
                Pic("soft light", 60, -60, 1500),
                Friend("🐎", 420, Pose.Sleep, 1.1f, -290),
                Friend("🐄", -100, Pose.Sleep, 1.2f, -310),
                Friend("🐖", -130, Pose.Sleep, .7f, -60).Floating(),
                Friend(Goose, 420, Pose.Sleep, .55f, -60).Floating(),
                Friend("bear", -700, Pose.Hush, .8f, -390),
                Pic("💤", 90, 240, 190))),
            ("The donkey has long ears.", View(Place.Hills, Mood.Evening, 1.5f, 0, 100,
                Friend("🫏", 130, Pose.Sit, 1.8f, -780),
                Friend("bear", -600, Pose.Ears, .9f, -430, wears: "donkey's ears"))),
            ("The goose has two wings.", View(Place.Farm, 1.3f, 60, -130,
                Hay(-560, -330, 620),
                Friend("bear", -560, Pose.Fly, .75f, -200).Feels(Feeling.Effort).Bobs(0, 60, .4f).Bobs(0, 60, 1.2f),
                Friend(Goose, 300, Pose.Fly, 1.5f, -400).Moves(240, -290, .2f, 1.6f))),
        ];
        // One unit for each line, in the order of the array, with one sentence, Bear's recording
        // of it and one page. The same pages are handed over twice, to the units as what to show
        // and to the scene as its children. That works because told is an array whose pages are
        // already built; as a lazy query it would build them anew for each pass, and the units
        // would point at pages that aren't in the scene.
        return On(Place.Farm, Scene(new ContentModel_12_06
        {
            contentUnits = [.. told.Select(t => new ContentUnit { sentenceList = [t.Line], clipList = [Spoken(t.Line, "bear")], showTrans = [t.Page] })],
        }, told.Select(t => Later(t.Page))));
    }
}
