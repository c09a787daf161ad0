/*
 * Builds a lesson about a broken window, in which past forms and telling the truth are practised.
 * V1 to V8 each build one part of it and return it as a Node; V1 tells the story, and V4, V5 and
 * V8 come back to its events, so facts such as eight friends behind the tulip have to agree among
 * them. Paint registers the lesson's own pictures by name before those parts ask for them. House,
 * Hole, Noodly and Hidden are the scenery and figures that several scenes share.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.Felt;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A ball goes through Grandpa's window, and eight friends hide behind one tulip. Then Grandpa shows them how it is done.</summary>
public sealed class C8_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who broke the window?", "⚽");

    /// <summary>
    /// Matched by position with Hosts and with V1 to V8, which is why Garden and Street may each
    /// appear twice. V4 and V8 pass Street themselves, so the fourth and eighth entries should
    /// change together with them.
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
    /// One host for each part, in order. The fifth, "grandpa", is also the first singer in V5, and
    /// the sixth, "owl", speaks first in V6.
    /// </summary>
    public override string[] Hosts => ["grandpa", "mei", "pip", "owl", "grandpa", "owl", "mouse", "grandma"];

    /// <summary>
    /// Keys shared by Paint and the parts that show the pictures. Most uses go through the
    /// constant, but V6 writes "moustache-photo" out inside its stage directions, where a constant
    /// isn't used. Change that value and V6 must be changed by hand.
    /// </summary>
    const string Hid = "mouse hid", Sorry = "bear is sorry", Truth = "fox tells the truth", Noodles = "noodle hat", Glass = "new glass",
        Rang = "bell that rang", Moustache = "moustache-photo", BehindCurtain = "rabbit behind a curtain",
        BehindBroom = "bear behind a broom", InTeapot = "snail in a teapot", InTree = "panda in a tree",
        BehindTulip = "grandpa behind a tulip";

    /// <summary>
    /// Heard serves both V2 and V3, so one sprite is made and shared. Told needs a second friend,
    /// since somebody has to be whispered to.
    /// </summary>
    static readonly Sprite Heard = Doing("grandpa", Pose.Listen), Told = Doing("pip", Pose.Whisper, with: "owl");

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The lamp comes second and covers part of Mouse. She is 140 to the right of it, so some
        // of her still shows, as her sentence in V2 needs: "Her tail is still there."
        Sprite.Paint(Hid, 512, () => Group("", 0, 0, 600, 600,
            Friend("mouse", 70, Pose.Shoulders, 1.05f, -270).Feels(Feeling.Scared),
            Pic("lamp", -70, -20, 560)));
        Sprite.Paint(Sorry, 512, () => Group("", 0, 0, 600, 600,
            Friend("bear", 60, Pose.Bow, .98f, -280),
            Pic("🌷", -190, -130, 230)));
        Sprite.Paint(Truth, 512, () => Group("", 0, 0, 600, 600,
            Friend("fox", 0, Pose.Wave, 1.05f, -280).Feels(Feeling.Proud),
            Pic("❤️", 20, -70, 120)));
        // This one gets the canvas itself, so its numbers count from the top left corner of 512 by
        // 512 and grow downwards. The strands all start at (256, 130), in the middle near the top,
        // and hang from there like hair.
        Sprite.Paint(Noodles, 512, canvas =>
        {
            // Seven strands, with x from 110 to 398 in steps of 48, which spreads them almost
            // evenly around the middle at 256.
            for (var i = 0; i < 7; i++)
            {
                // The product is taken first, then the remainder, then the sum. So end runs 300,
                // 337, 374, 321, 358, 305, 342: uneven lengths that look loose but are the same at
                // each drawing. The lowest point of a strand's path is end + 70, at most 444, so
                // none runs off the canvas.
                var (x, end) = (110 + i * 48, 300 + i * 37 % 90);
                // Invariant formatting keeps the path text free of the user's number format, which
                // would matter as soon as a value had a fraction. For i = 0 the strand goes from
                // the crown to (110, 220), on to (110, 300), and curls out to (118, 370). The two
                // colours take turns so that neighbours can be told apart.
                Drawn.Line(canvas,
                    FormattableString.Invariant($"M 256 130 Q {x} 120 {x} 220 Q {x + 26} 260 {x} {end} Q {x - 20} {end + 40} {x + 8} {end + 70}"),
                    i % 2 == 0 ? "#FFE08A" : "#F7C95C", 22);
            }
        });
        // The pane is listed after the man, so he stands behind it, and its colour is partly
        // see-through, so he can still be seen. The white stroke comes last, as a gleam on the
        // glass.
        Sprite.Paint(Glass, 512, () => Group("", 0, 0, 600, 600,
            Friend("👷🏻", 0, Pose.Carry, .95f, -290),
            Flat("glass", 40, 0, 330, 420, "#BDE8FFB0", 16),
            Cord(Color.White, 14, new(-60, 60), new(60, 170))));
        // The strokes at the sides mirror each other: the same heights, with x from -250 out to
        // -290 and back on the left, and the same with plus on the right. Their middle is at -20,
        // the height of the bell, so the ringing seems to come from it.
        Sprite.Paint(Rang, 512, () => Group("", 0, 0, 600, 600,
            Pic("🔔", 0, -20, 460).Turned(14),
            Cord("#FFC93C", 18, new(-250, 60), new(-290, -20), new(-250, -100)),
            Cord("#FFC93C", 18, new(250, 60), new(290, -20), new(250, -100))));
        // Three overlapping shapes of one colour run together into a blot. The name is a plain
        // string here because V6 calls for it by that text in its stage directions; the two must
        // stay equal. V6 shows it at only .15 of its size, and it is painted at half the
        // resolution of the others.
        Sprite.Paint("ink-blot", 256, () => Group("", 0, 0, 600, 600,
            Pill("ink", 0, 20, 420, 360, "#1F49A8"),
            Pill("ink", -170, -120, 170, 150, "#1F49A8"),
            Pill("ink", 160, -170, 130, 200, "#1F49A8")));
        // Owl stands far below the photo's lower edge and is larger than usual, so only her upper
        // part falls inside. The mask has the photo's size and radius and cuts off the rest, which
        // would otherwise hang over the frame. The two halves of the moustache are outside the
        // masked group and after it, so they lie on top, mirrored at 62 to each side.
        Sprite.Paint(Moustache, 512, () => Group("", 0, 0, 600, 600,
            Flat("frame", 0, 0, 540, 590, "#E9AE3C", 30),
            Flat("photo", 0, 0, 460, 510, "#DFF5D3", 16),
            Group("owl", 0, 0, 460, 510, new Mask { Radius = 16 }, Friend("owl", 0, Pose.Stand, 1.45f, -570).Feels(Feeling.Proud)),
            Pill("left", -62, -84, 130, 44, "#24406B").Turned(-14),
            Pill("right", 62, -84, 130, 44, "#24406B").Turned(14)));
        // The curtain ends at a height of 120, since it is 420 high around -90. What rises above
        // that stays in view, and V7 counts on it: "She hid, but her ears didn't." The folds have
        // the same height and middle as the curtain, so change all three together.
        Sprite.Paint(BehindCurtain, 512, () => Group("", 0, 0, 600, 600,
            Friend("rabbit", 0, Pose.Stand, 1, -215),
            Flat("curtain", 0, -90, 330, 420, "#E5484D", 30),
            Flat("fold", -70, -90, 26, 420, "#B8323A", 13),
            Flat("fold", 60, -90, 26, 420, "#B8323A", 13)));
        Sprite.Paint(BehindBroom, 512, () => Group("", 0, 0, 600, 600,
            Friend("bear", 30, Pose.Ears, .98f, -280),
            Pic("🧹", -20, -60, 480)));
        // Snail is listed before the pot, and the pot's picture reaches up to 130, so her lower
        // part is hidden and she seems to sit inside.
        Sprite.Paint(InTeapot, 512, () => Group("", 0, 0, 600, 600,
            Friend("snail", 0, Pose.Stand, 1.2f, -10),
            Pic("🫖", 0, -110, 480)));
        // Here the order is the other way round: the tree comes first, because Panda must be seen
        // in front of its leaves.
        Sprite.Paint(InTree, 512, () => Group("", 0, 0, 600, 600,
            Pic("🌳", 0, 0, 600),
            Friend("panda", 0, Pose.Sit, .62f, -110)));
        // The flower comes last and is far smaller than Grandpa, so he shows on all sides. V1 ends
        // with the same joke.
        Sprite.Paint(BehindTulip, 512, () => Group("", 0, 0, 600, 600,
            Friend("grandpa", 0, Pose.SitOnTheGround, 1.05f, -280).Feels(Feeling.Shy),
            Pic("🌷", 0, -140, 330)));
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

    /// <summary>
    /// The order is the order in which they stand behind the tulip. There are eight, and the texts
    /// count on it: V4 speaks of "sixteen feet" and of eight friends, and V8 of eight friends
    /// again. Scenes in which somebody has stepped out to speak list the rest by name, so a new
    /// player has to be thought of there as well.
    /// </summary>
    static readonly string[] players = ["bear", "panda", "jun", "rabbit", "fox", "owl", "mouse", "pip"];

    // A very small tulip, and all who are behind it.
    static IEnumerable<Node> Hidden(float x, params string[] friends) =>
    [
        .. SideBySide(friends.Length, 112).Zip(friends).Select((f, i) =>
            Friend(f.Second, x + f.First, Pose.Head, .82f, Ground + i % 2 * 60).Feels(Feeling.Scared)),
        // It says no for all of them.
        Pic("🌷", x, -250, 240).Turns(-18, 1.6f, .2f).Turns(18, 1.9f, .3f).Turns(-18, 2.3f, .3f).Turns(0, 2.7f, .2f),
    ];

    /// <summary>
    /// Grandpa wears the noodles from the moment he comes out until he laughs, and is drawn without
    /// them when he kicks. Movements are chained by start and length: the first kick rises from .5
    /// for .8, and the second move takes over at 1.3. Indoors the hole and the ball's flight both
    /// begin at 1.6, and the ball lands over the soup at 2.1, while it grows from 60 to 144, close
    /// to the 130 it has in the garden. Hidden gives several nodes, so it is spread into the list.
    /// </summary>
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

    /// <summary>
    /// The first string is the key of a word, then come its picture, the sentence and a second
    /// line. The pictures were made to fit these sentences, such as the lamp, the tulip and the
    /// secret told to Owl, so a new sentence may need a new drawing.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        new("broke", "broken-plate", "The plate fell, and it broke.", "Now we have three small plates!"),
        new("heard", Heard, "Grandpa heard a mouse sneeze.", "Atchoo! His ears are very good."),
        new("hid", Hid, "Mouse hid behind the lamp.", "Her tail is still there. What did she do?"),
        new("told", Told, "Pip told Owl a secret.", "It isn't a secret now. What did Pip do?"),
        new("sorry", Sorry, "Bear was sorry, so he brought a flower.", "\"I sat on your hat.\" What does he say now?"),
        new("truth", Truth, "Fox told us the truth.", "No tricks, no stories. It was really so."),
    ], Telling.Book);

    /// <summary>
    /// Five of the six keys from V2 return with the same pictures but other sentences; "told" is
    /// left out. The sentences don't describe the pictures here, so the sun may hide while Mouse is
    /// shown.
    /// </summary>
    public Node V3() => NameThem(
    [
        new("heard", Heard, "I heard the bell, and I ran.", ""),
        new("hid", Hid, "The sun hid behind a cloud.", ""),
        new("broke", "broken-plate", "My pencil broke in the test.", ""),
        new("truth", Truth, "The truth is short.", ""),
        new("sorry", Sorry, "I'm sorry, I ate your apple.", ""),
    ], tells: true);

    /// <summary>
    /// The twenty entries tell one day in order, and the opening line gives their number, so adding
    /// one means changing that line. Several only make sense after the one before: the dog finds
    /// the hat that Grandma has just lost. A last picture is optional and shows who or what else
    /// belongs to the event. Each question names its entry by key and ends with a hint, so the key
    /// has to match exactly: "soup" answers where the ball landed first.
    /// </summary>
    public Node V4() => AskedGrids.Of(new C8_L11_V4(), Place.Street, "That day twenty things happened. I wrote them all down.",
        [
            new("ball", "⚽", "Jun kicked the ball.", Doing("jun", Pose.Kick)),
            new("apple", "🍎", "An apple fell."),
            new("bird", "🐦", "The bird flew away."),
            new("window", "🪟", "The window broke.", "💥"),
            new("soup", "🍲", "The soup jumped."),
            new("noodles", "🍜", "Grandpa wore the noodles.", "👴🏻"),
            new("cat", "🐱", "The cat hid in a boot.", "old-boot"),
            new("tulip", "🌷", "A tulip had sixteen feet."),
            new("bell", Rang, "The bell rang by itself."),
            new("phone", "☎️", "Mum phoned for new glass.", Doing("mum", Pose.Phone)),
            new("cake", "🍰", "The second ball ate the cake.", "⚽"),
            new("hat", "👒", "Grandma lost her hat.", Doing("grandma", Pose.Head)),
            new("dog", "🐶", "The dog found it.", "👒"),
            new("bike", "🚲", "A man came by bike.", "👷🏻"),
            new("glass", Glass, "He carried the glass on his back."),
            new("bee", "🐝", "A bee sat on his nose.", "👷🏻"),
            new("banana", "banana-skin", "And there was a banana."),
            new("hand", "🤚", "Nine hands caught the glass."),
            new("tea", "🫖", "Everybody drank tea."),
            new("moon", "🌙", "The moon saw it all."),
        ],
        ("Splash! Where did the ball land first?", "soup", "It was hot."),
        ("She heard the crash, and now Grandpa has only one boot.", "cat", "She says miaow."),
        ("Eight friends hid behind it, and it was very thin.", "tulip", "It grows in the garden."),
        ("The man was careful, but he didn't look down.", "banana", "It has a peel."),
        ("He tickled the man. \"Not now, please!\"", "bee", "He makes honey."),
        ("Thank you, friends! It didn't break.", "hand", "You have two of them."),
        ("Grandma cut it, and there was a ball in it.", "cake", "It was sweet."),
        ("\"Two windows, please. No, three!\"", "phone", "It's red, and it rings."));

    /// <summary>
    /// In the third verse the house is built with whole glass, and the hole is laid over it at 1,
    /// so that the window breaks while the line is sung. It has to hit the pane by its own numbers:
    /// the house is at 500 and 60, its room 60 higher, which gives (500, 120). Move the house and
    /// the hole must follow.
    /// </summary>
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

    /// <summary>
    /// The first string names the speaker, with mood, pose or a thing held, and the last gives
    /// stage directions split by commas. What is brought in stays until it is sent away: the photo
    /// comes with the first line and is only made larger in the last, while the blot comes with the
    /// fifth line and goes with the sixth. So the lines can't be reordered without moving their
    /// directions.
    /// </summary>
    public Node V6() => Dialogue(
        ("owl angry point", "Who drew a moustache on my photo?", "moustache-photo at 0 120, zarir listens"),
        ("zarir shy holds 🖊️", "I heard it was the wind."),
        ("owl think", "Did you draw it, Zarir?"),
        ("zarir scared", "No, I didn't!", "owl listens"),
        ("owl holds 🪞", "And what's this?", "zarir surprised, ink-blot at 583 26 size .15"),
        ("zarir shy bow", "Yes, I did, and I'm sorry.", "owl hold 🪞, ink-blot goes"),
        ("owl proud", "The truth is, it looks good on me.", "zarir laughs, moustache-photo size 1.3"));

    /// <summary>
    /// These pictures work because each hiding place leaves something of its friend in view. When a
    /// drawing in Paint is changed, see that the friend can still be guessed from the outline.
    /// </summary>
    public Node V7() => Shadows(
    [
        new("Rabbit", BehindCurtain, "She hid, but her ears didn't.", ""),
        new("Bear", BehindBroom, "He's sure that nobody sees him.", ""),
        new("Snail", InTeapot, "It was warm, so she stayed.", ""),
        new("Panda", InTree, "The branch said sorry and broke.", ""),
        new("Grandpa", BehindTulip, "He told nobody.", ""),
    ]);

    /// <summary>
    /// There are ten questions, five about things that rode on the bus and five to be answered with
    /// yes or no. In truths, both texts after the answer say what is true: the one called Wrong
    /// goes to Ask as a third argument, and the one called Right goes to Reply. So neither may
    /// contradict Answer.
    /// </summary>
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
        // The stage is made from the same cards that the part gets below, so names and pictures
        // are written only once.
        var answers = StageFor(cards, Staging.Bus);
        // Scenery and cards are put under one node so that the whole bus can be referred to at
        // once, as the group with the buttons does further down.
        var bus = new Node("bus") { With = { answers.Scenery, answers.Cards } }.Fill();
        // Made once and used twice, in the part's list and in the scene. Calling Button again for
        // the second use would give other nodes than the ones the part knows.
        Node[] buttons = [Button("yes", -190, Color.Green, "👍"), Button("no", 250, Color.Red, "👎")];
        // The two lists run side by side: five cards, then "yes" at index 5 and "no" at index 6,
        // with the buttons in the same order in cardTransList. The last two need no sprite, since
        // Button draws its own face. Ask names its answer by these identifiers, so "telephone"
        // here must not become the "phone" of V4.
        var part = new C8_L11_V8
        {
            cards =
            [
                .. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }),
                new() { _identifier = "yes" },
                new() { _identifier = "no" },
            ],
            cardTransList = [.. answers.Cards, .. buttons],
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
        // The buttons are wrapped in Later and carry an Instead that points at the bus, so that
        // they take its place for the yes and no questions, which is why those come last in
        // problems. Both must be handed the very node built above. The part goes to the scene and
        // to the counter alike, so the two follow the same questions.
        return WithCounter(On(Place.Street, Scene(part,
            bus,
            Host(),
            Later(Group("buttons", 0, 0, 0, 0,
            [
                new Instead { of = bus },
                Noodly(690, Pose.Think, .88f),
                Pic("🌷", 860, -270, 200),
                .. buttons,
            ])))), part, Grows.House);

        // The name does two jobs: it is the identifier that has to match a card's and the word
        // written on the button. The right mark gets the panel's own 400 by 440, so these numbers
        // change together.
        static Node Button(string name, float x, Color colour, Sprite picture) => Panel(name, x, 90, 400, 440, colour,
            RightMark(400, 440),
            Group("face", 0, 0, 400, 440, Pic(picture, 0, 55, 270), Text(name, 110, 0, -145, 400, color: Color.White, weight: 800)),
            WrongSign(220));
    }
}
