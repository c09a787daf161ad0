using System.Runtime.CompilerServices;
using static Kestova.Camps.Felt;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A ball goes through Grandpa's window, and eight friends hide behind one tulip. Then Grandpa shows them how it is done.</summary>
public sealed class C8_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who broke the window?", "⚽");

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

    public override string[] Hosts => ["grandpa", "mei", "pip", "owl", "grandpa", "owl", "mouse", "grandma"];

    public override Word[] Words =>
    [
        new("broke", "broken-plate"),
        new("heard", Heard),
        new("hid", Hid),
        new("told", Told),
        new("sorry", Sorry),
        new("truth", Truth),
    ];

    public override Phrase[] Phrases => ["Did you kick the ball?", "No, I didn't.", "Yes, I did. Sorry!"];

    public override Phrase[] Tale =>
    [
        "The ball flew through Grandpa's window.",
        "\"Did you kick it?\"",
        "\"I did,\" said Fox.",
        "\"I did,\" said Bear.",
        "It was a very good match, and they all did.",
    ];

    const string Hid = "mouse hid", Sorry = "bear is sorry", Truth = "fox tells the truth", Noodles = "noodle hat", Glass = "new glass",
        Rang = "bell that rang", Moustache = "moustache-photo", BehindCurtain = "rabbit behind a curtain",
        BehindBroom = "bear behind a broom", InTeapot = "snail in a teapot", InTree = "panda in a tree",
        BehindTulip = "grandpa behind a tulip";

    static readonly Sprite Heard = Doing("grandpa", Pose.Listen), Told = Doing("pip", Pose.Whisper, with: "owl");

    [ModuleInitializer]
    internal static void Paint()
    {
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
        Sprite.Paint(Truth, () =>
        [
            Friend("fox", 0, Pose.Wave, 1.05f, -280).Feels(Feeling.Proud),
            Pic("❤️", 20, -70, 120),
        ]);
        Sprite.Paint(Noodles, 512, canvas =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (x, end) = (110 + i * 48, 300 + i * 37 % 90);
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M 256 130 Q {x} 120 {x} 220 Q {x + 26} 260 {x} {end} Q {x - 20} {end + 40} {x + 8} {end + 70}"),
                    i % 2 == 0 ? "#FFE08A" : "#F7C95C", 22);
            }
        });
        Sprite.Paint(Glass, () =>
        [
            Friend("👷🏻", 0, Pose.Carry, .95f, -290),
            Flat("glass", 40, 0, 330, 420, "#BDE8FFB0", 16),
            Cord(Color.White, 14, new(-60, 60), new(60, 170)),
        ]);
        Sprite.Paint(Rang, () =>
        [
            Pic("🔔", 0, -20, 460).Turned(14),
            Cord("#FFC93C", 18, new(-250, 60), new(-290, -20), new(-250, -100)),
            Cord("#FFC93C", 18, new(250, 60), new(290, -20), new(250, -100)),
        ]);
        Sprite.Paint("ink-blot", 256, () => Group("", 0, 0, 600, 600,
            Pill("ink", 0, 20, 420, 360, "#1F49A8"),
            Pill("ink", -170, -120, 170, 150, "#1F49A8"),
            Pill("ink", 160, -170, 130, 200, "#1F49A8")));
        Sprite.Paint(Moustache, () =>
        [
            Flat("frame", 0, 0, 540, 590, "#E9AE3C", 30),
            Flat("photo", 0, 0, 460, 510, "#DFF5D3", 16),
            Group("owl", 0, 0, 460, 510, new Mask { Radius = 16 }, Friend("owl", 0, Pose.Stand, 1.45f, -570).Feels(Feeling.Proud)),
            Pill("left", -62, -84, 130, 44, "#24406B").Turned(-14),
            Pill("right", 62, -84, 130, 44, "#24406B").Turned(14),
        ]);
        Sprite.Paint(BehindCurtain, () =>
        [
            Friend("rabbit", 0, Pose.Stand, 1, -215),
            Flat("curtain", 0, -90, 330, 420, "#E5484D", 30),
            Flat("fold", -70, -90, 26, 420, "#B8323A", 13),
            Flat("fold", 60, -90, 26, 420, "#B8323A", 13),
        ]);
        Sprite.Paint(BehindBroom, () =>
        [
            Friend("bear", 30, Pose.Ears, .98f, -280),
            Pic("🧹", -20, -60, 480),
        ]);
        Sprite.Paint(InTeapot, () =>
        [
            Friend("snail", 0, Pose.Stand, 1.2f, -10),
            Pic("🫖", 0, -110, 480),
        ]);
        Sprite.Paint(InTree, () =>
        [
            Pic("🌳", 0, 0, 600),
            Friend("panda", 0, Pose.Sit, .62f, -110),
        ]);
        Sprite.Paint(BehindTulip, () =>
        [
            Friend("grandpa", 0, Pose.SitOnTheGround, 1.05f, -280).Feels(Feeling.Shy),
            Pic("🌷", 0, -140, 330),
        ]);
    }

    // A house with a window, in which somebody may be seen.
    static Node House(float x, bool isBroken, params IEnumerable<Node> inside) => Group("house", x, 60, 0, 0,
        Flat("wall", 0, 0, 620, 800, "#FFE0B0", 0),
        Flat("roof", 0, 420, 720, 120, "#E5705A", 20),
        Flat("frame", 0, 60, 440, 440, Color.White, 20),
        Group("room", 0, 60, 380, 380,
        [
            new Mask { Radius = 10 },
            Flat("dark", 0, 0, 380, 380, "#8ED6FF", 0),
            isBroken ? Hole(0, 0) : Cord(Color.White, 12, new(-130, 30), new(-30, 130)),
            .. inside,
        ]),
        Flat("sill", 0, -170, 500, 40, "#C98E5C", 10));

    // A ball has gone through the glass.
    static Node Hole(float x, float y) => Group("hole", x, y, 0, 0,
        Cord(Color.White, 7, new(-180, 130), new(-60, 40), new(40, -60), new(170, -170)),
        Cord(Color.White, 7, new(180, 150), new(50, 40), new(-60, -50), new(-180, -120)),
        Cut("M -120 -20 L -40 -50 L -30 -140 L 20 -60 L 120 -100 L 70 -10 L 140 60 L 50 50 L 20 140 L -30 60 L -120 90 L -60 10 Z", 0, "#24406B"));

    // Grandpa wears his lunch.
    static Node Noodly(float x, Pose pose, float size) => Friend("grandpa", x, pose, size).OnFace(Pic(Noodles, 0, 0, 0), -.42f, 1.15f);

    static readonly string[] players = ["bear", "panda", "jun", "rabbit", "fox", "owl", "mouse", "pip"];

    // A very small tulip, and all who are behind it.
    static IEnumerable<Node> Hidden(float x, params string[] friends) =>
    [
        .. SideBySide(friends.Length, 112).Zip(friends).Select((f, i) =>
            Friend(f.Second, x + f.First, Pose.Head, .82f, Ground + i % 2 * 60).Feels(Feeling.Scared).Meant()),
        // It says no for all of them.
        Pic("🌷", x, -250, 240).Turns(-18, 1.6f, .2f).Turns(18, 1.9f, .3f).Turns(-18, 2.3f, .3f).Turns(0, 2.7f, .2f),
    ];

    public Node V1() => Story(
        ([("jun happy", "Higher, higher! This is the match of the year!")],
            Page(Place.Garden,
                Pic("🌳", 260, 110, 800),
                Pic("🍎", 150, 200, 90),
                Pic("🍎", 350, 260, 90),
                Friend("jun", -470, Pose.Kick, 1.2f),
                Friend("fox", -800, Pose.Cheer),
                Pic("⚽", -300, -100, 130).Moves(150, 480, .5f, .8f).Moves(900, 330, 1.3f, .8f))),
        ([("grandpa", "I heard a whistle.")],
            Page(Place.LivingRoom,
                Flat("frame", 430, 210, 460, 420, Color.White, 20),
                Flat("sky", 430, 210, 400, 360, "#8ED6FF", 10),
                Hole(430, 210).Comes(1.6f),
                Friend("grandpa", -240, Pose.Listen, 1.2f).Feels(Feeling.Surprised, 1.8f),
                Table(120, -250, 620),
                Pic("🍜", 130, -60, 270),
                Pic("⚽", 430, 210, 60).Grows(2.4f, 1.5f, .3f).Moves(130, 20, 1.6f, .5f))),
        ([("fox scared", "Hide!")],
            Page(Place.Garden, [House(640, true), .. Hidden(-250, players)])),
        ([("grandpa angry", "My window broke! Did you kick the ball?")],
            Page(Place.Garden,
            [
                House(700, true),
                Noodly(300, Pose.Point, 1.15f),
                .. Hidden(-400, players),
            ])),
        ([("mouse", "We must tell the truth.")],
            Page(Place.Garden,
                Friend("fox", -330, Pose.Listen, 1.15f),
                Friend("bear", 330, Pose.Listen, 1.05f),
                Friend("mouse", 60, Pose.Point, 1.5f),
                Pic("🌷", -90, -230, 300).Turns(16, 1.2f, .3f).Turns(0, 1.6f, .3f))),
        ([("fox shy", "Yes, I did. Sorry!")],
            Page(Place.Garden,
            [
                House(700, true),
                Noodly(380, Pose.Stand, 1.1f),
                .. Hidden(-560, "bear", "panda", "jun", "rabbit", "owl"),
                Friend("fox", -200, Pose.Bow, 1.15f),
            ])),
        ([("bear shy", "But I kicked it to Fox. I'm sorry, too.")],
            Page(Place.Garden,
            [
                Noodly(720, Pose.Listen, 1.1f),
                .. Hidden(-620, "panda", "jun", "rabbit"),
                Friend("fox", -240, Pose.Stand, 1.05f).Feels(Feeling.Shy),
                Friend("bear", 50, Pose.Bow, 1.05f).FacingRight(),
            ])),
        ([("rabbit", "And we shouted \"Higher!\"")],
            Page(Place.Garden,
                Noodly(770, Pose.Listen, 1.05f),
                Friend("fox", -740, Pose.Stand).Feels(Feeling.Shy),
                Friend("bear", -400, Pose.Stand).Feels(Feeling.Shy),
                Friend("rabbit", -40, Pose.PointUp, 1.1f),
                Friend("panda", 270, Pose.Bow, .95f).FacingRight())),
        ([("grandpa laughs", "You told the truth. But that kick was terrible!")],
            Page(Place.Garden,
                Noodly(380, Pose.Laugh, 1.2f),
                Friend("fox", -560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("bear", -180, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ([("grandpa proud", "Watch me. This is how we did it!")],
            Page(Place.Garden,
                House(620, true),
                Friend("grandpa", -60, Pose.Kick, 1.1f).FacingRight(),
                Friend("fox", -790, Pose.Cheer, 1),
                Friend("panda", -500, Pose.Cheer, .95f),
                Pic("⚽", 60, -100, 130).Moves(640, 640, 1, .8f))),
        ([("grandma surprised", "Who did that?")],
            Page(Place.Garden,
                House(580, true, Friend("grandma", 60, Pose.Hold, .92f, -400)),
                Pic("🎂", 500, -60, 240),
                Pic("⚽", 500, 60, 130),
                Friend("fox", -700, Pose.Point, 1.05f).Looks(8),
                Friend("bear", -360, Pose.Point, 1),
                Friend("rabbit", -20, Pose.Point, 1.05f).Looks(-8))),
        ([("grandpa shy", "No, I didn't … Oh, all right. Yes, I did!")],
            Page(Place.Garden,
                Friend("grandpa", 0, Pose.SitOnTheGround, 1.25f).Does(Pose.Cheer, 3),
                Pic("🌷", 0, -240, 330),
                Friend("grandma", 560, Pose.Laugh, 1.15f),
                Friend("fox", -560, Pose.Laugh, 1.15f))));

    public Node V2() => TellAndAsk(
    [
        Taught("broke", "The plate fell, and it broke.", "Now we have three small plates!"),
        Taught("heard", "Grandpa heard a mouse sneeze.", "Achoo! His ears are very good."),
        Taught("hid", "Mouse hid behind the lamp.", "Her tail is still there. What did she do?"),
        Taught("told", "Pip told Owl a secret.", "It isn't a secret now. What did Pip do?"),
        Taught("sorry", "Bear was sorry, so he brought a flower.", "\"I sat on your hat.\" What does he say now?"),
        Taught("truth", "Fox told us the truth.", "No tricks, no stories. It really happened."),
    ], Telling.Book);

    public Node V3() => NameThem(
    [
        Taught("heard", "I heard the bell, and I ran."),
        Taught("hid", "The sun hid behind a cloud."),
        Taught("broke", "My pencil broke in the test."),
        Taught("truth", "The truth is short."),
        Taught("sorry", "I'm sorry, I ate your apple."),
    ], tells: true, housed: false).OnceNamed(Cupboards(5, 366, "#E0A05A"),
        AsOne(Pic("🔔", -90, 90, 120).Wobbles(20, .1f).Wobbles(20, .6f), Friend("mei", -40, Pose.Run, .42f, -112).Walks(50, .2f)),
        AsOne(Pic("☀️", 0, 30, 210), Pic("☁️", 220, -10, 250).Moves(10, -20, .1f, .8f)),
        AsOne(Pic("✏️", 0, 0, 230).Leaves(.4f), Pic("💥", 0, 0, 170).Comes(.3f).Leaves(.9f), Pic("✏️", -70, -50, 130).Appears(.4f), Pic("✏️", 80, -60, 110).Appears(.4f).Turns(120, .4f, .2f)),
        AsOne(Pic(Truth, 0, 0, 240).Grows(.6f, .3f, .6f), Pic("👍🏻", 90, 70, 110).Comes(.9f)),
        AsOne(Friend("bear", -30, Pose.Bow, .42f, -112), Pic("🍎", 90, -50, 120).Grows(.4f, .2f, .5f)));

    // Grandpa's house without its front wall, and the garden beside it.
    public Node V4() => AskedPlaces.Of(new C8_L11_V4(), Place.Street, "That day twenty things happened. I wrote them all down.",
        [
            Flat("lawn", -90, -225, 1160, 290, "#8BD46A", 60),
            Pic("🌳", -400, 60, 560),
            Host(),
            Flat("house", 590, 0, 720, 680, "#C9784F", 20),
            Flat("upstairs", 590, 170, 680, 290, "#FFE9C4", 10),
            Flat("downstairs", 590, -155, 680, 320, "#D8EFE3", 10),
            Flat("roof", 590, 350, 790, 60, "#8C4632", 20),
            Flat("table", 590, -160, 640, 28, "#A9704A", 12),
            .. SideBySide(2, 560).Select(x => Flat("leg", 590 + x, -240, 26, 140, "#8C5A3C", 6)),
        ],
        [
            ("Jun kicked the ball.", Playing("ball", "⚽", -430, -260, 160, ball => ball.Moves(250, 250, .1f, 1).Turns(400, .1f))),
            ("An apple fell.", Playing("apple", "🍎", -430, 160, 130, apple => apple.Moves(-400, -130, .1f, .5f))),
            ("The bird flew away.", Playing("bird", "🐦", -170, 350, 160, bird => bird.Moves(-60, 620, .2f, 1.3f))),
            ("The window broke.", Playing("window", 350, 180, 170, 200, Pic("🪟", 350, 180, 210), Pic("🪟", 350, 180, 210).Trembles(), Pic("💥", 350, 180, 190).Comes(.2f))),
            ("The soup jumped.", Playing("soup", "🍲", 350, -80, 160, soup => soup.Hops(), Pic("💦", 350, 60, 130).Comes(.3f))),
            ("Grandpa wore the noodles.", Playing("noodles", 510, -80, 150, 150, Pic("🍜", 510, -80, 160), Noodly(510, Pose.Stand, .62f))),
            ("The cat hid in a boot.", Playing("cat", 430, -255, 150, 150, Pic("🐱", 430, -255, 150), Pic("🐱", 430, -200, 130), Pic("old-boot", 430, -270, 170))),
            ("A tulip had sixteen feet.", Playing("tulip", 60, -230, 140, 210, Pic("🌷", 60, -230, 210),
                [Pic("🌷", 60, -230, 210), .. SideBySide(8, 80).Select((x, i) => Pic("rubber-boots", 60 + x, -305, 90).Comes(i * .08f))])),
            ("The bell rang by itself.", Playing("bell", 140, 130, 130, 150, Pic("🔔", 140, 130, 150), Pic(Rang, 140, 130, 190).Wobbles(16, .1f).Wobbles(16, .7f))),
            ("Mum phoned for new glass.", Playing("phone", 540, 110, 160, 150, Pic("☎️", 540, 110, 160), Friend("mum", 540, Pose.Phone, .5f, 30))),
            ("The second ball ate the cake.", Playing("cake", "🍰", 670, -80, 150, cake => cake.Grows(.5f, .5f, .3f), Pic("⚽", 300, 300, 130).Moves(670, -50, .1f, .6f))),
            ("Grandma lost her hat.", Playing("hat", "👒", 700, 200, 160, hat => hat.Moves(560, 460, .1f, 1.2f).Turns(200, .1f), Friend("grandma", 720, Pose.Head, .46f, 30))),
            ("The dog found it.", Playing("dog", "🐶", -230, -230, 180, dog => dog, Pic("👒", -230, 100, 170).Moves(-230, -130, .1f, .5f))),
            ("A man came by bike.", Playing("bike", -80, -70, 190, 170, Pic("🚲", -80, -70, 200), AsOne(Pic("👷🏻", -80, 50, 150), Pic("🚲", -80, -70, 200)).Moves(130, 0, .1f, 1))),
            ("He carried the glass on his back.", Playing("glass", Glass, 840, 130, 220, glass => glass.Moves(800, 130, .1f, .4f).Grows(1.25f, .1f, .4f))),
            ("A bee sat on his nose.", Playing("bee", -40, 150, 140, 140, Pic("🐝", -40, 150, 150), Pic("👷🏻", -40, 120, 230), Pic("🐝", -40, 300, 80).Moves(-40, 115, .1f, .6f))),
            ("And there was a banana.", Playing("banana", "banana-skin", 620, -265, 140, banana => banana.Wobbles(16, .1f), Pic("❗", 620, -150, 120).Comes(.2f))),
            ("Nine hands caught the glass.", Playing("hand", 810, -260, 140, 150, Pic("🤚", 810, -255, 150),
                InRows(9, 5, 130, 140, 590, -150).Select((at, i) => Pic("🤚", at.X, at.Y, 130).Comes(i * .08f)))),
            ("Everybody drank tea.", Playing("tea", "🫖", 830, -80, 160, pot => pot.Wobbles(-20, .1f, .5f), SideBySide(3, 130).Select((x, i) => Pic("🍵", 600 + x, -90, 110).Comes(.2f + i * .15f)))),
            ("The moon saw it all.", Playing("moon", "🌙", 80, 350, 150, moon => moon.Grows(1.3f, .1f, .4f), Pic("👀", 210, 350, 110).Comes(.4f))),
        ],
        ("Splash! Where did the ball land first?", "soup", "It was hot."),
        ("She heard the crash, and now Grandpa has only one boot.", "cat", "She says meow."),
        ("Eight friends hid behind it, and it was very thin.", "tulip", "It grows in the garden."),
        ("The man was careful, but he didn't look down.", "banana", "It has a peel."),
        ("He tickled the man. \"Not now, please!\"", "bee", "He makes honey."),
        ("Thank you, friends! It didn't break.", "hand", "You have two of them."),
        ("Grandma cut it, and there was a ball in it.", "cake", "It was sweet."),
        ("\"Two windows, please. No, three!\"", "phone", "It's red, and it rings."));

    public Node V5() => Song("grandpa,fox",
        ("Did you kick the ball so high?",
            Page(Place.Garden,
                House(620, true),
                Noodly(0, Pose.Sing, 1.05f),
                Friend("fox", -600, Pose.Shoulders, 1.1f))),
        ("No, I didn't! No, not I!",
            Page(Place.Garden,
                Friend("fox", -640, Pose.Sing, 1.1f),
                Friend("bear", -220, Pose.Shoulders, 1.05f),
                Friend("rabbit", 220, Pose.Shoulders, 1.1f),
                Friend("panda", 640, Pose.Shoulders, 1.05f))),
        ("I heard a crash, I heard a crack.",
            Page(Place.Garden, Friend("grandpa", -200, Pose.Ears, 1.2f), House(500, false), Hole(500, 120).Comes(1))),
        ("There was a noodle on my back!",
            Page(Place.Garden, Friend("grandpa", -260, Pose.Dance, 1.2f), Pic(Noodles, -350, 10, 240), Friend("mouse", 360, Pose.Laugh, 1.5f))),
        ("All right, the truth: we did, we did!",
            Page(Place.Garden,
                Friend("fox", -660, Pose.Cheer, 1.1f),
                Friend("bear", -240, Pose.Cheer, 1.05f),
                Friend("rabbit", 200, Pose.Cheer, 1.1f),
                Friend("panda", 620, Pose.Cheer, 1.05f))),
        ("Sorry! And that's the place where we hid.",
            Page(Place.Garden,
                Pic("🌷", 0, -90, 560).Turns(24, 1, .6f).Turns(0, 2, .6f),
                Friend("grandpa", 560, Pose.Clap, 1.15f),
                Friend("fox", -560, Pose.Bow, 1.15f))));

    public Node V6() => Dialogue(
        ("owl angry point", "Who drew a moustache on my photo?", "moustache-photo at 0 120, zarir listens"),
        ("zarir shy holds 🖊️", "I heard it was the wind."),
        ("owl think", "Did you draw it, Zarir?"),
        ("zarir scared", "No, I didn't!", "owl listens"),
        ("owl holds 🪞", "And what's this?", "zarir surprised, ink-blot at 583 26 size .15"),
        ("zarir shy bow", "Yes, I did, and I'm sorry.", "owl hold 🪞, ink-blot goes"),
        ("owl proud", "The truth is, it looks good on me.", "zarir laughs, moustache-photo size 1.3"));

    public Node V7() => Shadows(
    [
        new("Rabbit", BehindCurtain, "She hid, but her ears didn't.", ""),
        new("Bear", BehindBroom, "He's sure that nobody sees him.", ""),
        new("Snail", InTeapot, "It was warm, so she stayed.", ""),
        new("Panda", InTree, "The branch said sorry and broke.", ""),
        new("Grandpa", BehindTulip, "He told nobody.", ""),
    ]);

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards = [("ball", "⚽"), ("soup", "🍲"), ("tulip", "🌷"), ("cake", "🍰"), ("telephone", "☎️")];
        (string Line, string Answer, string Right, string Wrong)[] truths =
        [
            ("Did Fox tell the truth?", "yes", "Yes, he did, and his ears were red.", "Yes, he did! He said sorry."),
            ("Did Grandma kick the second ball?", "no", "No, she didn't. It was Grandpa!", "No! She was at her cake."),
            ("Did the man with the glass fall?", "no", "No, nine hands were faster.", "No, he didn't. It was close!"),
            ("Did Grandpa hide, too?", "yes", "Yes, he did. A very small tulip!", "Oh yes! Only his feet were outside."),
            ("Did anybody play football near a window again?", "no", "No, they didn't. They play in the field now.", "No! Glass is expensive."),
        ];
        Node[] things =
        [
            Playing("ball", "⚽", -180, -210, 230, ball => ball.Moves(150, 420, .1f, .5f).Moves(420, -100, .6f, .5f)),
            Playing("soup", "🍲", 420, -20, 230, soup => soup.Trembles(.5f), Pic("⚽", 160, 430, 130).Moves(420, 40, .1f, .5f), Pic("💦", 420, 170, 190).Comes(.6f)),
            Playing("tulip", 120, -200, 200, 270, Pic("🌷", 120, -200, 270),
                [.. players.Zip(SideBySide(players.Length, 70), (who, x) => Friend(who, 120 + x, Pose.Head, .5f).Feels(Feeling.Scared)), Pic("🌷", 120, -200, 270)]),
            Playing("cake", "🎂", 740, -20, 230, cake => cake.Trembles(.5f), Pic("⚽", 420, 430, 130).Moves(740, 60, .1f, .5f), Pic("💥", 740, 90, 170).Comes(.6f)),
            Playing("telephone", 590, 240, 220, 210, Pic("☎️", 590, 240, 220), Friend("mum", 590, Pose.Phone, .48f, 140)),
        ];
        var garden = new Node("garden")
        {
            With =
            {
                Flat("lawn", 0, -270, 1960, 260, "#8BD46A", 0),
                Pic("🌳", -60, 110, 560),
                Flat("wall", 590, 50, 680, 600, "#FFE0B0", 20),
                Flat("roof", 590, 370, 760, 60, "#E5705A", 20),
                Flat("shelf", 590, 130, 330, 26, "#C98E5C", 12),
                Flat("table", 590, -130, 620, 30, "#C98E5C", 12),
                SideBySide(2, 540).Select(x => Flat("leg", 590 + x, -200, 30, 130, "#A9704A", 8)),
                things,
            },
        }.Fill();
        // What it looked like, and then what really happened.
        (Node Asked, Node Seen)[] seen =
        [
            (Page(Place.Garden, Friend("fox", 0, Pose.Think, 1.4f)), Page(Place.Garden, Friend("fox", -260, Pose.Bow, 1.3f), Noodly(330, Pose.Listen, 1.2f))),
            (Page(Place.Garden, Friend("grandma", -200, Pose.Stand, 1.3f), Pic("⚽", 330, -200, 270)),
                Page(Place.Garden, Friend("grandpa", -260, Pose.Kick, 1.3f).FacingRight(), Pic("⚽", -60, -160, 200).Moves(800, 380, .5f, .7f))),
            (Page(Place.Garden, Pic(Glass, -260, -40, 640), Pic("banana-skin", 330, -260, 230)),
                Page(Place.Garden, [Pic(Glass, 0, -40, 640).Turned(12), .. SideBySide(9, 190).Select((x, i) => Pic("🤚", x, -260, 200).Comes(i * .06f))])),
            (Page(Place.Garden, Friend("grandpa", -260, Pose.Stand, 1.25f), Pic("🌷", 400, -130, 430)),
                Page(Place.Garden, Friend("grandpa", 0, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Shy), Pic("🌷", 0, -220, 350))),
            (Page(Place.Garden, House(420, false), Pic("⚽", -330, -200, 280)),
                Page(Place.Meadow, Friend("jun", -420, Pose.Kick, 1.2f).FacingRight(), Pic("⚽", -180, -270, 170).Moves(500, -200, .5f, .7f), Pic("🥅", 560, -130, 480))),
        ];
        Node looked = Told(seen.Select(s => s.Asked)), happened = Later(Told(seen.Select(s => s.Seen)));
        Node[] buttons = [Button("yes", 60, Color.Green, "👍"), Button("no", 450, Color.Red, "👎")];
        var part = new C8_L11_V8
        {
            cards =
            [
                .. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }),
                new() { _identifier = "yes" },
                new() { _identifier = "no" },
            ],
            cardTransList = [.. things, .. buttons],
            problems =
            [
                Ask("It flew over the apple tree.", "ball"),
                Ask("Eight friends hid behind it.", "tulip"),
                Ask("The first ball fell into it.", "soup"),
                Ask("The other one broke two candles on it.", "cake"),
                Ask("Mum heard \"Hello, this is the glass shop.\"", "telephone"),
                .. truths.Select(t => Ask(t.Line, t.Answer, t.Wrong).Reply(t.Right)),
            ],
        };
        return WithCounter(On(Place.Street, Scene(part,
            new Approach { Enough = 340 },
            garden,
            Host(),
            Later(Group("buttons", 0, 0, 0, 0,
            [
                new Instead { of = garden },
                Flat("frame", 255, 155, 856, 496, Color.White, 44),
                looked,
                happened,
                .. buttons,
            ])))), part, Grows.House);

        // Only the later questions have pictures.
        Node Told(IEnumerable<Node> pages) => Group("told", 0, 0, 0, 0,
        [
            new TurnsWithQuestions(),
            .. cards.Select(c => Group(c.Name, 0, 0, 0, 0)),
            .. pages.Select(page => Later(Photo(page, 255, 155, 820))),
        ]);

        Node Button(string name, float x, Color colour, Sprite picture) => Panel(name, x, -225, 360, 200, colour,
            RightMark(360, 200).With(new ComesAlive { Waits = looked, Does = happened, Stays = false }),
            Group("face", 0, 0, 360, 200, Pic(picture, -90, 0, 150), Text(name, 90, 70, 0, 180, color: Color.White, weight: 800)),
            WrongSign(150));
    }
}
