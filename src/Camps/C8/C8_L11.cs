/*
 * Holds a lesson on a broken window: its cover, words and phrases, and the pages V1, V2, V3, V5,
 * V6 and V7, which return node trees. Paint runs when the module loads and registers pictures
 * under constant names; the pages then fetch them by name through Pic. House, Noodly, Hidden,
 * Kicks and Moustached build figures that recur, so a change in one shows in several scenes.
 * Positions count from the middle with y upwards (House has its foot at -420 and its eaves at
 * 420). List order is layer order, so whoever hides comes before the thing that hides them.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>A ball goes through Grandpa's window, and eight friends hide behind one tulip. Then Grandpa shows them how it is done.</summary>
public sealed partial class C8_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who broke the window?", "⚽");

    /// <summary>
    /// An arrow property builds a new array at each read, so a caller who alters the result changes
    /// nothing here. Position matters: the third place is the school yard, which V3 passes as well,
    /// and the sixth is the classroom in which V6 plays. Keep that agreement when an entry is
    /// moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Kitchen,
        Place.SchoolYard,
        Place.Street,
        Place.Garden,
        Place.Classroom,
        Place.Night,
        Place.Street,
    ];

    /// <summary>
    /// There are eight names for the eight places above, so an entry added to or taken from one
    /// list needs its partner in the other.
    /// </summary>
    public override string[] Hosts => ["grandpa", "mei", "pip", "owl", "grandpa", "owl", "mouse", "grandma"];

    /// <summary>
    /// The English words are also keys. V2 teaches the same six in the same order, and V3 puts five
    /// of them, without "told", in square brackets, so a respelling has to be made in all three.
    /// The pictures come in two kinds: a name, as for "broken-plate" or the constants painted
    /// below, or a ready Sprite, as for Heard and Told.
    /// </summary>
    public override Word[] Words =>
    [
        new("broke", "broken-plate"),
        new("heard", Heard),
        new("hid", Hid),
        new("told", Told),
        new("sorry", Sorry),
        new("truth", Truth),
    ];

    /// <summary>
    /// The first two entries pair a text with a picture path made of a figure, a pose and, for the
    /// bear, the thing he has. The third is a bare string, which converts to a Phrase by itself and
    /// brings no picture.
    /// </summary>
    public override Phrase[] Phrases => [("Did you kick the ball?", "doing/bear/Kick/⚽"), ("No, I didn't.", "doing/fox/Shrug"), "Yes, I did. Sorry!"];

    public override Phrase[] Tale =>
    [
        "The ball flew through Grandpa's window.",
        "\"Did you kick it?\"",
        "\"I did,\" said Fox.",
        "\"I did,\" said Bear.",
        "It was a very good match, and they all did.",
    ];

    /// <summary>
    /// Each name is used twice or more: Paint registers a picture under it, and Words or a page
    /// looks that picture up. Sharing the constant keeps both sides spelled alike. Being
    /// compile-time constants, the names are also there for Paint however early it runs, whatever
    /// the order in which static fields are set.
    /// </summary>
    const string Hid = "mouse hid", Sorry = "bear is sorry", Truth = "fox tells the truth", Noodles = "noodle hat",
        Rang = "bell that rang", OwlsPhoto = "moustache-photo", Moustache = "blue moustache", FlatHat = "hat that was sat on", InSuitcase = "rabbit in a suitcase",
        BehindBroom = "bear behind a broom", InTeapot = "snail in a teapot", InTree = "panda in a tree",
        BehindTulip = "grandpa behind a tulip", LittleSnail = "little snail";

    /// <summary>
    /// These two need no painting of their own, since Doing makes a sprite from a figure and a
    /// pose. They are made once and shared, while Words builds its array again at each read.
    /// </summary>
    static readonly Sprite Heard = Doing("grandpa", Pose.Listen), Told = Doing("pip", Pose.Whisper, with: "owl");

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so no page has to
    /// register its pictures first. The attribute demands a static method without parameters or
    /// result that the whole module can reach; making it private or giving it an argument stops the
    /// build.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The mouse stands first in the list, so the lamp is laid over her. She is at 70 and the
        // lamp at -70, which leaves part of her out at the side, as V2 needs when it says that her
        // tail is still there.
        Sprite.Paint(Hid, () =>
        [
            Friend("mouse", 70, Pose.Shoulders, 1.05f, -270).Feels(Feeling.Scared),
            Pic("lamp", -70, -20, 560),
        ]);
        Sprite.Paint(Sorry, () =>
        [
            Friend("bear", 60, Pose.Bow, .98f, -280),
            Pic("🌷", -190, -130, 230),
        ]);
        // The plate is the same picture that stands for "broke" in Words, so the two words share
        // one story: what Fox owns up to is the thing that broke.
        Sprite.Paint(Truth, () =>
        [
            Friend("fox", -60, Pose.Promise, 1.05f, -280).Feels(Feeling.Shy),
            Pic("broken-plate", 190, -190, 200),
        ]);
        // Unlike its neighbours this picture is drawn stroke by stroke on a canvas of 512, with
        // path coordinates that count from a corner: the strands start at 256, the middle of the
        // width. Noodly puts the result on Grandpa's head.
        Sprite.Paint(Noodles, 512, canvas =>
        {
            // Seven strands at steps of 48 run from x = 110 to x = 398. With the widest bend of 26
            // that makes 424, still inside the 512, so an eighth or ninth strand would have to be
            // checked against the edge.
            for (var i = 0; i < 7; i++)
            {
                // The remainder makes the lengths look uneven yet come out the same at each
                // painting. Product comes before remainder, so i = 3 gives 111 % 90 = 21 and an
                // end of 321, while i = 2 gives 74 and the longest strand, 374. Its tip lies 70
                // further on, at 444, within the canvas.
                var (x, end) = (110 + i * 48, 300 + i * 37 % 90);
                // Path data must read the same in whatever language the machine is set to, hence
                // the invariant formatting. The first strand goes from 256,130 over to 110,220,
                // waves through 110,300 and ends at 118,370. Even strands are pale and odd ones
                // darker, so that neighbours can be told apart.
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M 256 130 Q {x} 120 {x} 220 Q {x + 26} 260 {x} {end} Q {x - 20} {end + 40} {x + 8} {end + 70}"),
                    i % 2 == 0 ? "#FFE08A" : "#F7C95C", 22);
            }
        });
        // The right cord is the left one with the sign of x turned round. Change a point on both
        // sides, or the ringing looks lopsided.
        Sprite.Paint(Rang, () =>
        [
            Pic("🔔", 0, -20, 460).Turned(14),
            Cord("#FFC93C", 18, new(-250, 60), new(-290, -20), new(-250, -100)),
            Cord("#FFC93C", 18, new(250, 60), new(290, -20), new(250, -100)),
        ]);
        // Two pills, 150 wide with centres at -66 and 66, would reach 9 past the middle before
        // they are turned, so they overlap and read as one moustache. It is painted ahead of the
        // photo below, which uses it by name, and Moustached sets it on faces.
        Sprite.Paint(Moustache, 256, () => Group("", 0, 0, 300, 300, Pill("left", -66, 0, 150, 58, "#2F5FD0").Turned(-16), Pill("right", 66, 0, 150, 58, "#2F5FD0").Turned(16)));
        // The frame is 40 larger than the photo on each side. Owl is big and set as low as -570,
        // far below the photo's lower edge at -255, so the mask, with the same corners as the
        // photo, has to cut off what hangs out. The moustache comes after that group and outside
        // its mask, so it lies on top, as if drawn on the print.
        Sprite.Paint(OwlsPhoto, () =>
        [
            Flat("frame", 0, 0, 540, 590, "#E9AE3C", 30),
            Flat("photo", 0, 0, 460, 510, "#DFF5D3", 16),
            Group("owl", 0, 0, 460, 510, new Mask { Radius = 16 }, Friend("owl", 0, Pose.Stand, 1.45f, -570).Feels(Feeling.Proud)),
            Pic(Moustache, 0, -84, 270),
        ]);
        // Squeezing the hat to 560 by 230 is what makes it look sat on. V2 lays it beside Bear
        // when he is sorry, and again when he says so.
        Sprite.Paint(FlatHat, () => [Stretched("👒", 0, -60, 560, 230)]);
        // V7 tells of five hiders, and it matches its lists by position: names, riddles, night
        // views, spots in the scene and these pictures all run rabbit, bear, snail, panda,
        // grandpa. A hider who is moved or added has to be moved or added in all of them. This
        // picture serves twice there, large in the night view and small in ThenUsed.
        Sprite.Paint(InSuitcase, () =>
        [
            Friend("rabbit", 0, Pose.Stand, 1.05f, -290),
            Pic("🧳", 0, -60, 520),
        ]);
        // V7 takes this one only for ThenUsed. Its night view puts bear and broom together afresh,
        // with another pose and a broom that floats, so a change here doesn't reach that view.
        Sprite.Paint(BehindBroom, () =>
        [
            Friend("bear", 30, Pose.Ears, .98f, -280),
            Pic("🧹", -20, -60, 480),
        ]);
        // The pot is 480 in size around -110, so its top is near 130, and the snail, set higher
        // than the others at -20, looks out over it. Like the suitcase, this picture is used both
        // in the night view and in ThenUsed.
        Sprite.Paint(InTeapot, () =>
        [
            Friend("snail", 0, Pose.Stand, 1, -20),
            Pic("🫖", 0, -110, 480),
        ]);
        // The snail needs a portrait for the row of names in V7, where the other four come
        // straight from Doing. Painting her here lets her have her own size, 1.2.
        Sprite.Paint(LittleSnail, () => [Friend("snail", 0, Pose.Stand, 1.2f, -290)]);
        // Four layers tell of the broken branch: the tree, the sound piece of branch, Panda in
        // front of it, and last the loose piece, tilted and 50 lower. Flat on the line, the pieces
        // would meet near x = 100, since one ends at 115 and the other starts at 95. The night
        // view in V7 can't use this still picture, because there the branch turns and falls with
        // Panda, so it builds its own from Bough.
        Sprite.Paint(InTree, () =>
        [
            Pic("🌳", -40, 0, 600),
            Plank(20, -10, 190, 44, "#9A6238"),
            Friend("panda", 130, Pose.Sit, .66f, -130),
            Plank(190, -60, 190, 44, "#9A6238").Turned(-32),
        ]);
        // Grandpa sits at size 1.05 and the tulip is only 330, laid over his middle, so he stays
        // plain to see. V7 repeats the pair by hand for its night view, so the two should be
        // altered together.
        Sprite.Paint(BehindTulip, () =>
        [
            Friend("grandpa", 0, Pose.SitOnTheGround, 1.05f, -280).Feels(Feeling.Shy),
            Pic("🌷", 0, -140, 330),
        ]);
    }

    // A house with a window, in which somebody may be seen.
    internal static Node House(float x, bool isBroken, params IEnumerable<Node> inside) => Group("house", x, 60, 0, 0,
        Flat("wall", 700, 100, 2040, 1100, "#FFE0B0", 0),
        Flat("foot", 700, -420, 2060, 70, "#C9A27A", 0),
        Flat("corner", -300, 100, 60, 1100, "#F0C58C", 0),
        Flat("frame", 0, 60, 440, 440, Color.White, 20),
        Group("room", 0, 60, 380, 380,
        [
            new Mask { Radius = 10 },
            Flat("dark", 0, 0, 380, 380, "#8ED6FF", 0),
            isBroken ? Hole(0, 0) : Cord(Color.White, 12, new(-130, 30), new(-30, 130)),
            .. inside,
        ]),
        Flat("sill", 0, -170, 500, 40, "#C98E5C", 10),
        isBroken ? Splinters(0, -122) : AsOne(),
        Flat("eaves", 700, 420, 2180, 150, "#D9674C", 24),
        Flat("gutter", 700, 340, 2200, 34, "#FFFFFF", 16));

    // A ball has gone through the glass.
    static Node Hole(float x, float y) => Group("hole", x, y, 0, 0,
        Stroke("M -90 -60 L -180 -110 M -20 -110 L -50 -185 M 70 -90 L 150 -180 M 110 10 L 185 30 M 80 80 L 170 160 M -10 110 L -20 185 M -100 50 L -185 120", 7, Color.White),
        Cut("M -128 -14 L -96 -70 L -52 -68 L -26 -124 L 22 -96 L 84 -116 L 88 -48 L 132 4 L 98 34 L 104 92 L 42 88 L -6 128 L -40 86 L -104 78 L -98 26 Z", 0, Color.White),
        Cut("M -108 -12 L -84 -56 L -42 -54 L -20 -102 L 22 -78 L 68 -94 L 72 -42 L 110 4 L 80 28 L 86 74 L 36 70 L -6 104 L -32 68 L -84 62 L -78 22 Z", 0, "#24406B", "#16294A"));

    // What has fallen out of the window.
    static Node Splinters(float x, float y) => Group("splinters", x, y, 0, 0,
        Cut("M -150 30 L -112 -44 L -84 30 Z", 4, "#CDEFFF", "#7CCBFA"),
        Cut("M -40 30 L 10 -26 L 48 30 Z", 4, "#CDEFFF", "#7CCBFA"),
        Cut("M 96 30 L 118 -60 L 156 30 Z", 4, "#CDEFFF", "#7CCBFA"));

    // Grandpa wears his lunch.
    static Node Noodly(float x, Pose pose, float size, float y = Ground) => Friend("grandpa", x, pose, size, y).OnFace(Pic(Noodles, 0, 0, 0), -.42f, 1.15f);

    /// <summary>
    /// The order is the order in the row: Hidden zips the names with as many offsets from
    /// SideBySide, so neither list runs out first. Friends at odd places stand 60 higher, so bear
    /// is at ground level, panda above it, jun down again, and heads don't line up. The tulip
    /// follows them in the list and so covers them. V1 and V5 hand this shared array straight to
    /// Hidden, which only reads it; V1 also calls Hidden with three names of its own.
    /// </summary>
    static readonly string[] players = ["bear", "panda", "jun", "rabbit", "fox", "owl", "mouse", "pip"];

    // A very small tulip, and all who are behind it.
    static IEnumerable<Node> Hidden(float x, params string[] friends) =>
    [
        .. SideBySide(friends.Length, 112).Zip(friends).Select((f, i) =>
            Friend(f.Second, x + f.First, Pose.Head, .82f, Ground + i % 2 * 60).Feels(Feeling.Scared).Meant()),
        // It says no for all of them.
        Pic("🌷", x, -250, 240).Turns(-18, 1.6f, .2f).Turns(18, 1.9f, .3f).Turns(-18, 2.3f, .3f).Turns(0, 2.7f, .2f),
    ];

    // The ball flies on by itself.
    static Node Kicks(string who, float x, float size = 1.3f) => Friend(who, x, Pose.Kick, size, -400, holds: "empty hands").FacingRight();

    /// <summary>
    /// Each step pairs what is said, by a speaker and perhaps a feeling, with its view. Delays are
    /// absolute, so chained moves must add up: the first ball starts at .5, takes .8, and flies on
    /// at 1.3. In the second step the ball shows at 2.6, the broken pane covers the whole one at
    /// 2.7, the ball drops from 2.8 to 3.3, and the splash comes at 3.2. Shift one of these and the
    /// others must follow. Bare takes away the room's own window, because Pane supplies it. A
    /// broken House replaces Pane once we are outside.
    /// </summary>
    public Node V1() => Story(
        ([("jun happy", "Higher, higher! This is the match of the year!")],
            View(Place.Garden, 1.2f, 0, 60,
                Pic("🌳", 330, 130, 900),
                Kicks("jun", -430, 1.35f),
                Friend("fox", -790, Pose.Cheer, 1.1f, -400),
                Pic(Ball, -160, -240, 170).Moves(150, 470, .5f, .8f).Moves(900, 330, 1.3f, .8f))),
        ([("grandpa", "I heard a whistle."), ("grandpa surprised", "Splash! Who ordered a ball?")],
            View(Place.LivingRoom, 1.4f, 0, 60,
                Pane(480, 190, 360, false),
                Pane(480, 190, 360, true).Appears(2.7f),
                Friend("grandpa", -330, Pose.Listen, 1.5f, -560).Feels(Feeling.Surprised, 2.8f),
                TableEdge(-230, "#8FD3F5"),
                Pic("🍜", 130, -110, 400),
                Pic("💨", 560, 250, 150).Leaves(2.6f),
                Pic(Ball, 480, 190, 60).Grows(3, .2f, 2.6f).Moves(130, 60, 2.8f, .5f),
                Pic("💦", 130, 190, 300).Comes(3.2f)).Bare(Furnishing.Window)),
        ([("fox scared", "Hide!")],
            View(Place.Garden, Mood.Day, 1.4f, AsOne(Hidden(0, players)).Sized(1.5f).At(0, 120))),
        ([("grandpa angry", "It broke my window! Did you kick the ball?")],
            View(Place.Garden, 1.4f, -200, House(520, true), Noodly(-260, Pose.Point, 1.5f, -620))),
        ([("mouse", "We must tell the truth.")],
            View(Place.Garden, 1.6f, 200,
                Friend("fox", -440, Pose.Listen, 1.45f, -500),
                Friend("bear", 440, Pose.Listen, 1.3f, -500),
                Friend("mouse", 0, Pose.Explain, 1.8f, -480),
                Pic("🌷", -170, -260, 330).Turns(16, 1.2f, .3f).Turns(0, 1.6f, .3f))),
        ([("fox shy", "Yes, I did. Sorry!")],
            View(Place.Garden, 1.3f, 0, 60,
            [
                Noodly(480, Pose.Stand, 1.18f, -420),
                .. Hidden(-560, "bear", "panda", "jun"),
                Friend("fox", -40, Pose.Bow, 1.35f, -420),
            ])),
        ([("bear shy", "But I kicked it to Fox. I'm sorry, too.")],
            View(Place.Garden, 1.5f, -200,
                Friend("fox", -430, Pose.Stand, 1.4f, -480).Feels(Feeling.Shy),
                Friend("bear", 130, Pose.Promise, 1.45f, -480).Feels(Feeling.Shy),
                Pic(Ball, 560, -280, 260))),
        ([("rabbit", "And we shouted \"Higher!\"")],
            View(Place.Garden, 1.2f, 100, 60,
                Friend("panda", -640, Pose.Shoulders, 1.1f, -400).Feels(Feeling.Shy),
                Friend("rabbit", -220, Pose.PointUp, 1.3f, -400),
                Friend("jun", 230, Pose.Shoulders, 1.2f, -400).Feels(Feeling.Shy),
                Friend("owl", 650, Pose.Eyes, 1.1f, -400))),
        ([("grandpa laughs", "You told the truth. But that kick was terrible!")],
            View(Place.Garden, Mood.Day, 1.8f, Noodly(0, Pose.Laugh, 1.6f, -700))),
        ([("grandpa proud", "Watch me. This is how we did it!")],
            View(Place.Garden, 1.2f, 0, 60,
                House(660, true),
                Kicks("grandpa", -80, 1.3f),
                Friend("fox", -640, Pose.Cheer, 1.15f, -400),
                Pic(Ball, 160, -250, 170).Moves(660, 120, 1, .6f))),
        ([("grandma surprised", "Did you do that?")],
            View(Place.Kitchen, 1.5f, 0, 60,
                Friend("grandma", -330, Pose.Shrug, 1.5f, -560),
                TableEdge(-230, "#8FD3F5"),
                Pic("🎂", 330, -60, 520),
                Pic(Ball, 330, 140, 220))),
        ([("grandpa shy", "No, I didn't … Oh, all right. Yes, I did!")],
            View(Place.Garden, 1.3f, 0, 60,
                Friend("grandpa", 0, Pose.SitOnTheGround, 1.45f, -400).Does(Pose.Cheer, 3),
                Pic("🌷", 0, -260, 360),
                Friend("grandma", 600, Pose.Laugh, 1.25f, -400),
                Friend("fox", -600, Pose.Laugh, 1.2f, -400))));

    /// <summary>
    /// Three lists of six run side by side. Taught gives a word, a sentence that tells and one that
    /// asks; the page at the same position shows the telling, the view the asking. So "heard" goes
    /// with the listening grandpa in both. Reordering one list alone would put a sentence under the
    /// wrong picture. In the first page the ball lands at .4 + .5 = .9, which is just when the
    /// whole plate leaves, the broken one appears and the ball bounces off.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        Taught("broke", "The ball hit the plate, and it broke.", "Now we have three small plates!"),
        Taught("heard", "Grandpa heard a mouse sneeze.", "Achoo! His ears are very good."),
        Taught("hid", "Mouse hid behind the lamp.", "Her tail is still there. What did she do?"),
        Taught("told", "Pip told Owl a secret.", "It isn't a secret now. What did she do?"),
        Taught("sorry", "Bear was sorry, so he brought a flower.", "\"I sat on your hat.\" What does he say now?"),
        Taught("truth", "Fox told us the truth.", "\"It wasn't the cat. It was me!\" What did he tell us?"),
    ],
    [
        Page(Place.Kitchen, Pic("🍽️", -100, -100, 430).Leaves(.9f), Pic("broken-plate", -100, -110, 430).Appears(.9f), Pic(Ball, 760, 260, 190).Moves(30, -40, .4f, .5f).Moves(270, -240, .9f, .5f)),
        Page(Place.LivingRoom, Friend("grandpa", -100, Pose.Listen, .85f), Friend("mouse", 250, Pose.Sneeze, .95f)),
        Page(Place.Bedroom, Friend("mouse", 190, Pose.Shoulders, 1.1f).Feels(Feeling.Scared), Pic("lamp", 30, -90, 520)),
        Page(Place.Park, Together("pip", Pose.Whisper, "owl", 60, .9f)),
        Page(Place.Garden, Friend("bear", 170, Pose.Hold, .9f, holds: "🌷").Feels(Feeling.Shy), Pic(FlatHat, -130, -270, 260)),
        Page(Place.Kitchen, Friend("fox", -60, Pose.Promise, .9f).Feels(Feeling.Shy), Pic("broken-plate", 250, -230, 260))
    ],
    [
        // Nobody can hide it now.
        View(Place.Kitchen, Mood.Evening, 1.3f, Pic("broken-plate", 0, -120, 680), Pic(Ball, 0, 230, 260).Bobs(0, 160, .3f, .4f), Friend("fox", 640, Pose.Head, 1, -400).Feels(Feeling.Worried).Moves(500, -400, .3f, .4f)),
        View(Place.Garden, Mood.Day, 1.3f, Friend("grandpa", -110, Pose.Listen, 1.05f, -400).Feels(Feeling.Surprised), Friend("mouse", 260, Pose.Sneeze, 1.2f, -400), Pic("💨", 90, 60, 260).Comes(.5f)),
        View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("mouse", 130, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Shy), Pic("lamp", 0, -60, 760).Moves(-190, -60, .6f, .8f)),
        View(Place.Street, Mood.Day, 1.3f, Together("pip", Pose.Whisper, "owl", 0, 1.25f), Friend("mouse", 640, Pose.Listen, 1.1f, -400).Moves(430, -400, .3f, .8f)),
        View(Place.LivingRoom, Mood.Day, 1.3f, Friend("bear", -60, Pose.Hold, 1.1f, -400, "🌷").Feels(Feeling.Sad), Pic(FlatHat, 290, -250, 360).Wobbles(6, .6f)),
        View(Place.Classroom, Mood.Day, 1.3f, Friend("fox", 0, Pose.Promise, 1.2f, -400).Feels(Feeling.Proud, 1), Pic("broken-plate", 290, -250, 330), Pic("❤️", -350, 260, 230).Comes(1)),
    ], besides:
    [
        View(Place.Park, Mood.Day, 1.3f, Kicks("jun", -60, 1.2f), Pic(Ball, 200, -250, 190)),
        View(Place.Garden, Mood.Day, 1.3f, Noodly(0, Pose.Shrug, 1.15f, -400)),
    ]);

    // One more ball has come as far as the school.
    public Node V3()
    {
        // The bracketed word is the one to bring; the two after the sentence are wrong choices,
        // and they too come from Words. Until takes what is seen before the answer as its first
        // argument only, and the rest as what follows, so several nodes needed beforehand are
        // bundled with AsOne, like the ball and the mouse. Nodes outside Until stay throughout.
        // The globe stands after it so that the ball, moving to 540, ends up behind it. Asks is
        // set on a copy by "with", which leaves the result of Of as it was.
        return LookFirst.ThenBring(new TouchDragPart(), Place.SchoolYard, [], LackingSentences.Words("heard", "hid", "broke", "sorry", "truth"),
            LackingSentences.Of(Page(Place.SchoolYard, Friend("panda", 60, Pose.Shrug, 1.3f, -400).Feels(Feeling.Surprised), Pic("🍦", 400, -330, 260).Turned(110), Pic("💦", 400, -210, 200),
                    Until(Friend("mei", -560, Pose.Stand, 1.3f, -400), Friend("mei", -560, Pose.Listen, 1.3f, -400), Pic(Ball, 1100, 600, 190).Moves(400, -130, .1f, .6f))),
                "Mei [heard] a splat.", "hid, broke", ("mei", "That was your ice cream, Panda!")) with
            { Asks = ("pip", "Splat! Who has such good ears?") },
            LackingSentences.Of(Page(Place.Classroom, Until(AsOne(Pic(Ball, -240, -300, 190), Friend("mouse", -620, Pose.Point, 1.4f, -400).FacingRight()), Friend("mouse", -620, Pose.Shrug, 1.4f, -400), Pic(Ball, -240, -300, 190).Moves(540, 80, .1f, .8f).Grows(1.4f, .1f, .8f)), Pic("globe", 400, -160, 480)),
                "The ball [hid] behind the globe.", "broke, heard", ("mouse", "Look, we have a blue moon!")) with
            { Asks = ("mouse", "I can see you, ball! Or can I?") },
            LackingSentences.Of(Page(Place.SchoolYard,
                    Flat("post", 300, -290, 40, 300, "#8A6A4A", 10),
                    Until(Clock(8, 0, 300, 120, 560), Clock(3, 0, 300, 120, 560).Wobbles(14, .1f, .2f), Pic("💥", 300, 120, 330).Comes(.1f).Leaves(.9f), Friend("jun", -1200, Pose.Run, 1.2f, -400).Moves(-160, -400, .7f, .8f)),
                    Pic("coil spring", 460, -120, 380).Turned(30).Wobbles(12, .3f).Meant(),
                    Friend("owl", -600, Pose.Read, 1.2f, -400)),
                "The school clock [broke].", "hid, heard", ("jun", "It's three o'clock! We can go home!")) with
            { Asks = ("owl", "It's eight o'clock. Sit down, please. Boing!") },
            LackingSentences.Of(Page(Place.Classroom, Friend("owl", 460, Pose.Stand, 1.35f, -400).Feels(Feeling.Angry),
                    Until(Friend("jun", -360, Pose.Stand, 1.35f, -400).Feels(Feeling.Shy), Friend("jun", -360, Pose.Bow, 1.35f, -400))),
                "\"I'm [sorry], but it was Grandpa's kick.\"", "hid, heard", ("owl", "And where is the ball now?")) with
            { Asks = ("owl", "Did you do that, Jun?") },
            LackingSentences.Of(Page(Place.Classroom, Friend("fox", -560, Pose.Point, 1.2f, -400).FacingRight(),
                    Until(AsOne(Friend("owl", 260, Pose.Refuse, 1.1f, -400), Pic(Ball, 260, 250, 230), Pic("🎩", 260, 370, 280)),
                        Friend("owl", 260, Pose.Shoulders, 1.1f, -400).Feels(Feeling.Shy), Pic(Ball, 260, 250, 230).Bobs(0, 60, .3f), Pic("🎩", -140, -300, 260))),
                "The [truth] was round and blue.", "broke, sorry", ("owl", "I only wanted to play, too.")) with
            { Asks = ("fox", "What have you got under your hat?") });
    }

    /// <summary>
    /// The singers are named in one string, one for each of the six lines and in their order, so a
    /// line added or moved needs the same change there. In the third line the broken pane has the
    /// place and size of the whole one and covers it at 1, together with the bang, which leaves at
    /// 1.6 to show the damage. The last line brings back the full row behind the tulip.
    /// </summary>
    public Node V5() => Song("grandpa,fox,grandpa,grandpa,fox,fox",
        ("Did you kick the ball so high?",
            View(Place.Garden, Mood.Day, 1.4f, Noodly(-280, Pose.Sing, 1.22f, -460), Friend("fox", 380, Pose.Shoulders, 1.4f, -460))),
        ("No, I didn't! Ask the sky!",
            View(Place.Garden, 1.1f, 0, 60,
                Friend("fox", -640, Pose.Sing, 1.15f, -370),
                Friend("bear", -220, Pose.Refuse, 1.1f, -370),
                Friend("rabbit", 220, Pose.Shrug, 1.15f, -370),
                Friend("panda", 640, Pose.Refuse, 1.1f, -370))),
        ("I heard a crash, I heard a crack.",
            View(Place.LivingRoom, 1.4f, 0, 60, Pane(430, 120, 520, false), Pane(430, 120, 520, true).Appears(1), Pic("💥", 430, 120, 420).Comes(1).Leaves(1.6f),
                Friend("grandpa", -330, Pose.Ears, 1.5f, -520)).Bare(Furnishing.Window)),
        ("There was a noodle on my back!",
            View(Place.Garden, Mood.Day, 1.4f, Friend("grandpa", -160, Pose.Dance, 1.4f, -460).FacingRight(),
                Friend("mouse", -640, Pose.Stand, 1.35f, -420).Feels(Feeling.Yummy).FacingRight(), Stroke("M 0 0 Q 80 -130 170 -30 T 330 20", 22, "#FFE08A", "#F7C95C").At(-440, -60))),
        ("All right, the truth: we did, we did!",
            View(Place.Garden, 1.1f, 0, 60,
                Friend("fox", -660, Pose.Cheer, 1.15f, -370),
                Friend("bear", -240, Pose.Promise, 1.1f, -370),
                Friend("rabbit", 200, Pose.Jump, 1.15f, -370),
                Friend("panda", 620, Pose.Cheer, 1.1f, -370))),
        ("Sorry! And that's the place where we hid.",
            View(Place.Garden, 1.2f, -100, 60, [.. Hidden(-180, players), Friend("grandpa", 660, Pose.Laugh, 1.2f, -400)])));

    /// <summary>
    /// The moustache is passed with no place or size of its own, because OnFace fits it to the
    /// figure by the two numbers; Noodly dresses Grandpa the same way. In the talk of V6 the choice
    /// between Friend and Moustached carries the plot: Zarir is bare-faced while he denies it, and
    /// wears the moustache from the mirror onwards. Owl gets it only in the final line.
    /// </summary>
    static Node Moustached(string who, float x, Pose pose, float size, float y) => Friend(who, x, pose, size, y).OnFace(Pic(Moustache, 0, 0, 0), .17f, .5f);

    // Whoever drew on Owl's photo has tried it on himself first.
    public Node V6() => TalkInPictures(
        View(Place.Classroom, 1.2f, 0, 60, Moustached("owl", -560, Pose.Cheer, 1.2f, -400), Moustached("zarir", -60, Pose.Cheer, 1.25f, -400), Moustached("mouse", 420, Pose.Dance, 1.3f, -400), Pic(OwlsPhoto, 760, 130, 300)),
        ("owl angry", "Who drew a moustache on my photo?", View(Place.Classroom, 1.3f, 0, 60, Friend("owl", -480, Pose.Point, 1.4f, -420), Pic(OwlsPhoto, 260, 70, 780))),
        ("zarir shy", "I heard it was the wind.", View(Place.Classroom, 1.5f, 200, Friend("zarir", -60, Pose.Hold, 1.6f, -560, "🖊️").Feels(Feeling.Shy).Looks(8), Pic("🍃", -760, 260, 190).Moves(760, 60, .2f, 2))),
        ("owl", "Did you draw it, Zarir?", View(Place.Classroom, 1.6f, -200, Friend("owl", -330, Pose.Ask, 1.6f, -560).FacingRight(), Friend("zarir", 430, Pose.Mouth, 1.5f, -540).Feels(Feeling.Scared))),
        ("zarir scared", "No, I didn't!", View(Place.Classroom, 1.7f, 100, Friend("zarir", 0, Pose.Refuse, 1.8f, -660).Feels(Feeling.Scared), Pic("🖊️", 560, -200, 260).Moves(560, -330, .3f, .4f))),
        ("owl", "And what's this?", View(Place.Classroom, 1.5f, -100, Friend("owl", -500, Pose.Hold, 1.45f, -520, "🪞"), Moustached("zarir", 330, Pose.Stand, 1.6f, -560).Feels(Feeling.Surprised))),
        ("zarir shy", "Yes, I did, and I'm sorry.", View(Place.Classroom, 1.4f, 200, Moustached("zarir", -190, Pose.Beg, 1.5f, -520).Feels(Feeling.Shy), Friend("owl", 470, Pose.Think, 1.35f, -480))),
        ("owl proud", "The truth is, it looks good on me!", View(Place.Classroom, Mood.Day, 1.7f, Moustached("owl", 0, Pose.Hold, 1.8f, -660).Feels(Feeling.Proud))));

    // It is thick where it grows out of the tree, and has leaves at its end.
    static Node Bough() => Group("bough", 0, 0, 0, 0,
        Cut("M -260 -46 Q -20 -44 250 -16 Q 268 0 250 14 Q -20 40 -260 50 Z", 10, "#A9704A", "#7F4E30"),
        Stroke("M 110 -10 Q 150 -60 200 -84", 18, "#8F5C38"),
        Pic("🍃", 225, 96, 130), Pic("🌿", 290, 10, 150));

    // Everybody has come out again. Who was where?
    public Node V7() => Shadows(
        [
            new("Rabbit", Doing("rabbit", Pose.Stand), "She hid, but her ears didn't.", ""),
            new("Bear", Doing("bear", Pose.Stand), "He's sure that nobody can see him.", ""),
            new("Snail", LittleSnail, "It was warm, so she stayed.", ""),
            new("Panda", Doing("panda", Pose.Stand), "The branch said sorry and broke.", ""),
            new("Grandpa", Doing("grandpa", Pose.Stand), "He told nobody.", ""),
        ], riddles:
        [
            "Rabbit hid behind the suitcase, but her ears didn't.",
            "Bear hid behind the broom. Nobody saw him, he says.",
            "Snail hid in the teapot. It was so warm!",
            "Panda hid in the tree. The branch said sorry and broke.",
            "Grandpa hid behind the tulip. He told nobody.",
        ], besides: [Doing("fox", Pose.Stand)]).ToldOn(
            View(Place.LivingRoom, Mood.Night, 1.4f, 0, 60, Pic(InSuitcase, 0, 0, 900)),
            View(Place.Kitchen, Mood.Night, 1.4f, 200, 60, Friend("bear", 60, Pose.Eyes, 1.5f, -480), Pic("🧹", -60, -60, 760).Floating()),
            View(Place.Kitchen, Mood.Night, 1.8f, 0, 160, TableEdge(-260, "#8FD3F5"), Pic(InTeapot, 0, 30, 820)),
            View(Place.Garden, Mood.Night, 1.4f, -200, 60, Pic("🌳", -160, 130, 1150), Bough().At(400, 40).Turns(-50, 2.2f, .4f).Moves(470, -340, 2.6f, .4f),
                Friend("panda", 330, Pose.Sit, 1, -90).Feels(Feeling.Surprised).Floating().Moves(330, -400, 2.6f, .4f)),
            View(Place.Garden, Mood.Night, 1.5f, 200, 60, Friend("grandpa", 0, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Shy), Pic("🌷", 0, -260, 460)))
            .InAScene("Who hid where?", (0, -245, .88f), [(-290, 70, 360), (60, 70, 360), (395, 125, 330), (-690, 115, 480), (750, 70, 360)],
            [
                Stretched("scenery/lawn", 0, -320, 1960, 500).Lit("#7F94D8"),
                Pic("🌳", -722, 115, 480), Pic("🧳", -290, 34, 312), Pic("🧹", 48, 34, 288), Table(395, -125, 300, 70), Pic("🫖", 395, 64, 264), Pic("🌷", 750, -14, 198),
            ])
            .ThenUsed(Pic(InSuitcase, 0, 0, 360), Pic(BehindBroom, 0, 0, 360), Pic(InTeapot, 0, 0, 330), Pic(InTree, 0, 0, 480), Pic(BehindTulip, 0, 0, 360));
}
