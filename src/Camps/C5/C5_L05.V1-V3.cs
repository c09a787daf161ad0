/*
 * Builds the scenes V1, V2 and V3, in which each spoken line has a picture of its own. V1 and V2
 * give groups of speaker, line and picture to PictureForEachLine.Story; V3 gives one run of them
 * to TalkInPictures. A picture is a tree of nodes from View, finished before the story gets it, so
 * a scene's pictures are built together when its method is called. Drops and WetFox are how
 * somebody is shown to be wet, and V4 to V8 use one or both of them, so a change to either is seen
 * far beyond the pond.
 */
namespace Kestova.Camps;

// Fox is dry for one minute; and Panda's mouth knows what is soft.
public sealed partial class C5_L05
{
    /// <summary>
    /// Four drops around a point, with offsets and picture size scaled by size, but not the fall of
    /// 70. With size 1.5 the first hangs 285 to the left and 495 up, and is 120 big. Their start
    /// times differ, so they don't fall together, and each falls again one later. The query is
    /// lazy: whoever runs through it twice gets two sets of new nodes.
    /// </summary>
    static IEnumerable<Node> Drops(float x, float y, float size) => new (float X, float Y, float At)[] { (-190, 330, .1f), (185, 300, .5f), (-170, 120, .9f), (190, 90, .3f) }
        .Select(drop => Pic("💧", x + drop.X * size, y + drop.Y * size, 80 * size).Bobs(0, -70, drop.At).Bobs(0, -70, drop.At + 1));

    /// <summary>
    /// Puddle, fox and drops become one node, so that an Instead can take them away together, as V6
    /// does when Fox gets dry. The puddle comes first in the list, to lie under his feet. It grows
    /// in width with size, while its height stays 60.
    /// </summary>
    static Node WetFox(float x, float size, float y, Pose pose = Pose.Stand, Feeling feels = Feeling.Sad, Sprite? wears = null) =>
        AsOne([Oval(x, y + 5, 420 * size, 60, "#7FCBF2"), Friend("fox", x, pose, size, y, wears: wears).Feels(feels), .. Drops(x, y, size)]);

    /// <summary>
    /// The pond comes before the stones, or it would cover them. Without a stone there is only
    /// water. The result is an array, to be spread among the other pieces of a View.
    /// </summary>
    static Node[] InThePond(params IEnumerable<float> stones) => [HighGround.Pond(0, -320, 1860, 420), .. stones.Select(x => Pic("🪨", x, -280, 260))];

    /// <summary>
    /// The order carries the joke: Fox is dry, wet, dry and wet again. The wet ones come from
    /// WetFox and the dry ones from a plain Friend, so a picture that changes its place must change
    /// its fox, too. The "🐘" given to Speaks is the same string that marks the elephant's lines.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox", "Look, Pip! I can walk on the stones.", OnTheStones()), ("pip", "Slowly, Fox! They are wet!", Slippery())],
        [("fox", "Oh no! Help!", HeFalls())],
        [("fox", "I'm wet. My shoes are wet, and my tail is wet, too.", AllWet()), ("pip", "Sit in the sun, Fox.", ThereIsSun())],
        [("fox", "Ah! Now I'm dry and warm.", DryAtLast())],
        [("🐘", "Hello, Fox! How are you?", BehindHim()), ("fox", "I'm dry! Please don't …", PleaseDont())],
        [("🐘", "Splash! That's how elephants say hello.", HelloFromElephant()), ("fox", "Hello, Elephant. Now I'm wet again.", WetAgain())])
        .Speaks("🐘", with: "bear");

    /// <summary>
    /// Fox hops on the x of the stones: -430, 0 and 430. A hop is two moves, up to -10 halfway
    /// between stones and down to -235, the second starting as the first ends: .5 + .25 = .75. If a
    /// stone moves, his moves must follow.
    /// </summary>
    static Node OnTheStones() => View(Place.Park, 1.2f, 0, 100,
    [
        .. InThePond(-430, 0, 430),
        Friend("fox", -430, Pose.Cheer, 1.05f, -235).Feels(Feeling.Proud).Moves(-215, -10, .5f, .25f).Moves(0, -235, .75f, .25f).Moves(215, -10, 1.5f, .25f).Moves(430, -235, 1.75f, .25f),
        Friend("pip", -800, Pose.Clap, .9f, -190).FacingRight(),
    ]);

    /// <summary>
    /// The pond is set to the right here, from -60 on, so that Pip at -420 stands on the bank.
    /// InThePond would put water under him. Stone and fox keep their heights from the picture
    /// before.
    /// </summary>
    static Node Slippery() => View(Place.Park, 1.6f, 200, 120,
    [
        HighGround.Pond(470, -320, 1060, 420), Pic("🪨", 450, -280, 260),
        Friend("fox", 450, Pose.Cheer, 1.1f, -235).Feels(Feeling.Scared).Wobbles(14, .2f).Wobbles(14, .8f).Wobbles(18, 1.4f),
        Friend("pip", -420, Pose.Refuse, 1.5f, -560).FacingRight().Feels(Feeling.Worried),
    ]);

    /// <summary>
    /// The only stone is far to the left, so nothing is under Fox. The fish is up at .7, just when
    /// its way down begins.
    /// </summary>
    static Node HeFalls() => View(Place.Park, 1.4f, 0, 120,
    [
        .. InThePond(-560),
        Friend("fox", 60, Pose.Fall, 1.25f, -290).Feels(Feeling.Scared),
        Pic("💦", -330, -80, 420).Comes(.3f), Pic("💦", 470, -80, 420).Mirrored().Comes(.4f),
        Pic("🐟", 640, -200, 230).Moves(700, 250, .3f, .4f).Moves(780, -200, .7f, .4f),
    ]);

    static Node AllWet() => View(Place.Park, 1.6f, -200, 60, WetFox(0, 1.2f, -330, Pose.Shrug, wears: "🐟"), Pic("🐟", 570, -200, 230).Bobs(0, 60, .4f));

    /// <summary>
    /// Fox still drips here, as the sun has only begun its work. The next picture is the first
    /// without drops.
    /// </summary>
    static Node ThereIsSun() => View(Place.Meadow, 1.2f, 0, 20, Pic("🌞", 560, 230, 430).Wobbles(6, .3f), WetFox(140, 1.25f, -420, Pose.Shoulders), Friend("pip", -520, Pose.Point, 1.3f, -440).FacingRight().Feels(Feeling.Happy));

    /// <summary>
    /// From here to WetAgain it is evening in the meadow; a new place or mood for one of these
    /// pictures needs the same in the others.
    /// </summary>
    static Node DryAtLast() => View(Place.Meadow, Mood.Evening, 1.5f, 200, 160,
        Pic("🌞", 620, 320, 330),
        Oval(0, -310, 1200, 150, "#FF9FB0", "#E97A92"),
        Friend("fox", 0, Pose.Sleep, 1.5f, -320).Feels(Feeling.Content),
        Pic("🦋", -560, 250, 190).Moves(-150, 210, .3f, 2));

    static Node BehindHim() => View(Place.Meadow, Mood.Evening, 1.2f, 0, 20, Friend("🐘", 330, Pose.Stand, 2, -430), Friend("fox", -560, Pose.SitOnTheGround, 1.05f, Feet).Feels(Feeling.Content));

    /// <summary>
    /// The one drop, falling from .6 to 1.5, tells what is coming before anybody says it.
    /// </summary>
    static Node PleaseDont() => View(Place.Meadow, Mood.Evening, 1.9f, -200, 60, Friend("fox", 0, Pose.Refuse, 1.75f, -640).Feels(Feeling.Scared).Looks(8, 4), Pic("💧", 640, 330, 150).Moves(600, -100, .6f, .9f));

    /// <summary>
    /// The jet lies between the trunk and Fox, so its middle and size depend on where both stand.
    /// It appears at .2 together with its sound; change the two times as one.
    /// </summary>
    static Node HelloFromElephant() => View(Place.Meadow, Mood.Evening, 1.2f, 100, 20,
        Friend("🐘", 480, Pose.Cheer, 1.75f, -430), Friend("fox", -560, Pose.Fall, 1.1f, Feet), Pic("jet of water", -135, 259, 950).Appears(.2f).Sounds("fx:splash", .2f));

    static Node WetAgain() => View(Place.Meadow, Mood.Evening, 1.5f, -100, 60, WetFox(-240, 1.45f, -430, Pose.SitOnTheGround), Friend("🐘", 440, Pose.Wave, 1.5f, -430).Feels(Feeling.Happy));

    /// <summary>
    /// Neighbours differ in height and angle, to look like a heap: the first is turned by -20, the
    /// second by 30 and 30 higher, the third by 80. V2 calls it twice, before and after Mouse in
    /// the list, so that Mouse lies among the feathers and not on top.
    /// </summary>
    static Node Feathers(float y) => AsOne(SideBySide(7, 130).Select((x, i) => Pic("🪶", x, y + i % 2 * 30, 330).Turned(i * 50 - 20)));

    // Two of each kind: one likes it so, and one doesn't.
    public Node V2() => PictureForEachLine.Story(
        [
            ("panda", "The frog is wet. He likes the rain.", View(Place.Garden, Mood.Rain, 1.4f, 0, 40, [Oval(0, -385, 1000, 150, "#7FCBF2"), Friend("🐸", 0, Pose.Cheer, 1.4f, -370).Feels(Feeling.Laughs), .. Drops(0, -370, 1.5f)])),
            ("panda", "The cat is dry. She has a big umbrella.", View(Place.Garden, Mood.Rain, 1.7f, 200, 60, Pic("☂️", 90, 50, 1000).Floating(), Friend("🐈", -150, Pose.Sit, 1.15f, Feet))),
        ],
        [
            ("panda", "A stone is a hard bed. Snail can't sleep.", View(Place.Hills, Mood.Night, 1.5f, 0, 60, Pic("🪨", 0, -280, 640), Friend("snail", 0, Pose.Stand, 1.35f, -60).Feels(Feeling.Angry))),
            ("panda", "Feathers are a soft bed. Mouse is asleep.",
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, Near("wooden bed", 0, -200, 1250), Feathers(-120), Friend("mouse", 0, Pose.Sleep, 1.35f, -110).Floating(), Feathers(-210), Pic("💤", -330, 260, 200))),
        ],
        [
            ("panda", "The red bird is high up in the tree.", View(Place.Hills, 1.2f, 0, -100, Near("oak", 0, -110, 1050), Pic("red bird", 0, 350, 260), Friend("mouse", -640, Pose.PointUp, .9f, Feet))),
            ("panda", "The blue bird is low down, in the grass.",
                View(Place.Hills, 2, -300, 300, Friend("🐦", 0, Pose.Stand, 1.7f, -400), Pic("tufts", -300, -390, 1500), Pic("tufts", 330, -400, 1500), Friend("🐜", 640, Pose.Cheer, .7f, -330))),
        ]);

    /// <summary>
    /// Pip's lines show both of them, and Panda's answers show Panda alone and nearer. A line that
    /// is added should keep this turn, or the answer is seen before it is heard. OneMore goes in
    /// ahead of the lines and has no words.
    /// </summary>
    public Node V3() => TalkInPictures(OneMore(),
        ("pip", "Touch this, Panda. Is it hard or soft?", View(Place.Garden, 1.3f, 0, 40, Friend("pip", -560, Pose.Point, 1.25f, -430).FacingRight(), Pic("🪨", 0, -220, 480), Friend("panda", 560, Pose.Think, 1.3f, -430))),
        ("panda", "Ouch! The stone is hard.", View(Place.Garden, 1.8f, 200, 60, Friend("panda", 0, Pose.Kick, 1.4f, -430).AtIt().Feels(Feeling.Cries), Pic("🪨", -570, -260, 420), Pic("💥", -400, -240, 260).Comes(.3f))),
        ("pip", "And this? Is the feather hard, too?", View(Place.Garden, 1.6f, -200, 60, Friend("pip", -330, Pose.Hold, 1.5f, -480, "🪶").FacingRight(), Friend("panda", 430, Pose.Stand, 1.5f, -480).Feels(Feeling.Worried).Looks(-8, -4))),
        ("panda", "No, it's soft. It tickles!", View(Place.Garden, 2, 0, 60, Friend("panda", -100, Pose.Laugh, 1.8f, -660), Pic("🪶", 150, -90, 480).Wobbles(20, .2f).Wobbles(20, .8f).Wobbles(20, 1.4f))),
        ("pip", "And the cake? Is it hard or soft?", View(Place.Kitchen, 1.4f, 200, 40, Friend("pip", -560, Pose.Explain, 1.2f, -430).FacingRight(),
            Friend("panda", 600, Pose.Beg, 1.3f, -430).Feels(Feeling.Hungry), Views.LongTable(-260, "#BFE3FF"), Pic("🍰", 20, -90, 500).Floating())),
        ("panda", "Wait! My mouth can tell you.", View(Place.Kitchen, 1.9f, -100, 60, Friend("panda", 0, Pose.Eat, 1.75f, -660, "🍰").Feels(Feeling.Yummy))),
        ("pip", "Well? What does your mouth say?", View(Place.Kitchen, 1.5f, 100, 40, Friend("pip", -400, Pose.Listen, 1.4f, -470).FacingRight(), Friend("panda", 380, Pose.Stand, 1.5f, -480).Feels(Feeling.Chews))),
        ("panda", "It says: One more, please!", View(Place.Kitchen, 1.7f, -200, 60, Friend("panda", 0, Pose.PointUp, 1.7f, -640).Feels(Feeling.Laughs), Thinks("🍰", -640, 260, 440))));

    /// <summary>
    /// The cakes pile up from the table: at -170, -10 and 150, coming at 0, .3 and .6. They are
    /// listed after the table, which would hide the lowest one otherwise.
    /// </summary>
    static Node OneMore() => View(Place.Kitchen, 1.3f, 0, 40, Friend("pip", -560, Pose.Laugh, 1.25f, -430), Friend("panda", 560, Pose.Clap, 1.3f, -430).Feels(Feeling.Yummy),
        Views.LongTable(-260, "#BFE3FF"), AsOne(Enumerable.Range(0, 3).Select(i => Pic("🍰", 0, -170 + i * 160, 280).Comes(i * .3f))));
}
