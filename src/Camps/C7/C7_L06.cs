/*
 * Describes the lesson to its base class, registers its drawings and builds the first three
 * activities: Rabbit's story (V1), sentences with a missing word (V2) and things dragged to the
 * friend who misses them (V3). Paint runs first of all and stores sprites under the constant
 * names, which Pic then looks up. Hat is put together from two of these sprites with somebody in
 * between, and Crate from boxes and shells; both are used all over the lesson. The activities
 * build their pages from small helpers and hand them to Story, MissingWords or the parts of a drag
 * quiz.
 */
namespace Kestova.Camps;

/// <summary>Everybody has a hobby but Rabbit. Then she hiccups, falls into a magician's hat, and is a magic trick.</summary>
public sealed partial class C7_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's your hobby?", "🎩");

    /// <summary>
    /// One place for each activity, by position: entry 0 belongs to V1 and entry 7 to V8, so the
    /// Park at index 3 is where V4 asks. Hosts runs parallel to it, with the snail at index 3. A
    /// new activity needs an entry in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Playground,
        Place.Hills,
        Place.Park,
        Place.Theatre,
        Place.Library,
        Place.CampSite,
        Place.Theatre,
    ];

    public override string[] Hosts => ["rabbit", "panda", "pip", "snail", "rabbit", "fox", "mouse", "zarir"];

    /// <summary>
    /// The English names double as keys: V2 and V4 give the same strings as answers, and the
    /// switches in V4 and V8 choose pictures by them. A word renamed here has to be renamed there,
    /// too.
    /// </summary>
    public override Word[] Words =>
    [
        new("hobby", Hobby),
        new("take photos", Photos),
        new("bake", Bakes),
        new("collect shells", Shells),
        new("gardening", Gardening),
        new("magic trick", Trick),
    ];

    /// <summary>
    /// The second sentence says taking photos, so the word it belongs to is given beside it; the
    /// first contains gardening as it stands.
    /// </summary>
    public override Phrase[] Phrases => ["My hobby is gardening.", ("I like taking photos.", "take photos")];

    public override Phrase[] Tale => ["Rabbit has no hobby, so she tries one with every friend.", "At last she jumps into a hat, and everybody claps."];

    const string Hobby = "heart of hobbies", Bakes = "bear bakes", Shells = "snail with shells", Trick = "flowers out of a hat";
    const string OpenHat = "hat that waits", HatFront = "front of the hat";
    const string Marmalade = "book of marmalade", Sandwich = "flat sandwich", Running = "running marmalade";

    static Sprite Photos => Doing("panda", Pose.TakeAPhoto);
    static Sprite Gardening => Doing("mouse", Pose.Plant);

    /// <summary>
    /// A module initializer runs before other code of the assembly is used, so the names are
    /// registered by the time a page asks for them. It has to stay static, without parameters or
    /// result, and internal or public. The drawings are handed over as functions, and this method
    /// calls none of them itself.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        // Groups count from the middle of the 512 square with y upwards, so the edges are at -256
        // and 256, and Jun's feet at -235 stay just inside. The paths on a canvas further down
        // count from the top left corner, with y downwards.
        Sprite.Paint(Hobby,
            512,
            () => Group("", 0, 0, 512, 512, Pic("❤️", 0, 10, 500), Friend("jun", 0, Pose.Cheer, .68f, -235), Pic("⚽", -165, -150, 170), Pic("🖌️", 180, 150, 170), Pic("📖", 165, -150, 170)));
        Sprite.Paint(Bakes, 512, () => Group("", 0, 0, 512, 512, Pic("oven", 110, -40, 330), Friend("bear", -110, Pose.Hold, .78f, -245, "🎂")));
        Sprite.Paint(Shells,
            512,
            () => Group("", 0, 0, 512, 512,
                Pic("🐌", 125, -110, 270),
                Crate(-115, -240, 270, 6)));
        Sprite.Paint(Trick,
            512,
            () => Group("", 0, 0, 512, 512,
                Friend("zarir", -90, Pose.Cheer, .8f, -240),
                Hat(130, -130, 240, Pic("💐", 130, 40, 220))));
        // Whoever comes out of it is seen between the two.
        Sprite.Paint(OpenHat, 512, canvas =>
        {
            // The whole brim, an ellipse around (256, 140) from x = 14 to 498. The front of the
            // hat repeats these numbers on a canvas of the same size, so that both sprites fit
            // when Hat puts them at one place and size; change them together.
            Drawn.Fill(canvas, "M 14 140 A 242 86 0 0 1 498 140 A 242 86 0 0 1 14 140 Z", "#43385A", "#6B5D85");
            Drawn.Fill(canvas, "M 100 136 A 156 52 0 0 1 412 136 A 156 52 0 0 1 100 136 Z", "#120C1C", "#2E2440");
        });
        Sprite.Paint(HatFront, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 112 176 Q 256 206 400 176 L 378 446 Q 256 500 134 446 Z", "#55496B", "#2B2338");
            Drawn.Fill(canvas, "M 112 196 Q 256 240 400 196 L 393 278 Q 256 322 119 278 Z", "#F2547A", "#C4304F");
            // Just the front half of the brim, with the opening left out. It is painted last to
            // cover the upper edge of the hat's body, and since this sprite lies over whoever is
            // inside, they seem to stand behind the rim.
            Drawn.Fill(canvas, "M 14 140 A 242 86 0 0 0 498 140 L 412 136 A 156 52 0 0 1 100 136 Z", "#6B5D85", "#43385A");
        });
        Sprite.Paint(Marmalade,
            512,
            () => Group("", 0, 0, 512, 512,
                Flat("cover", 0, 0, 400, 500, "#F2873C", 26),
                Flat("pages", 16, 0, 350, 460, "#FFF6E0", 12),
                Text("mar-", 110, 10, 110, 340, weight: 800),
                Text("ma-", 110, 10, 0, 340, weight: 800),
                Text("lade", 110, 10, -110, 340, weight: 800)));
        Sprite.Paint(Running, 1024, canvas =>
        {
            // Five drops hang from the upper edge, their tips at y = 380, 660, 430, 800 and 600
            // from right to left. Each T mirrors the control point before it: after Q 1000 380 960
            // 380 it is (920, 380). So moving one Q also bends the T that follows.
            Drawn.Fill(canvas, "M 20 60 Q 260 0 512 36 T 1004 60 V 300 Q 1000 380 960 380 T 915 300 Q 905 190 860 190 T 810 420 Q 805 660 750 660 T 695 420 Q 690 170 640 170 T 585 330 Q 580 430 535 430 T 485 330 "
                + "Q 480 190 430 190 T 375 520 Q 370 800 315 800 T 260 520 Q 255 210 205 210 T 155 360 Q 150 600 90 600 T 25 360 Z", "#FFBE4D", "#E67E1C");
            Drawn.Line(canvas, "M 70 100 V 480 M 300 120 V 660 M 735 110 V 520", "#FFFFFF80", 18);
        });
        Sprite.Paint(Sandwich,
            512,
            () => Group("", 0, 0, 512, 512,
                Box(0, 62, 470, 92, 40, "#F6D29A", "#D99A4E"), Scenic.Oval(-150, -30, 70, 90, "#FFA63C", "#E0701F"), Scenic.Oval(90, -40, 60, 110, "#FFA63C", "#E0701F"),
                Box(0, 8, 490, 44, 22, "#FFB84A", "#EE8A25"), Box(0, -42, 470, 74, 34, "#F1C588", "#C9853A")));
    }

    /// <summary>
    /// The audience claps at x = -760 and -450 and comes first in the list, so whatever is handed
    /// in lies in front of it. Callers keep their own figures to the right of that.
    /// </summary>
    static Node[] Stage(params IEnumerable<Node> with) =>
    [
        .. new[] { "panda", "mouse" }.Select((who, i) => Friend(who, -760 + i * 310, Pose.Clap, who == "mouse" ? 1.35f : .95f, -400)),
        .. with,
    ];

    /// <summary>
    /// Some scenes depend on each other or on equal times. Of the four carrots three are holes in
    /// the next garden scene. Snail leaves at 2.9, just when Rabbit changes her pose and gets her;
    /// with other times there would be two snails or none. The hat stands at (260, -190) with size
    /// 500 for the hiccup and the abracadabra, and Rabbit ends the one at (260, -330), where she
    /// starts the other. In the photo her feet are at -1050, so the mask leaves little but her
    /// ears.
    /// </summary>
    public Node V1() => Story(
        ([("rabbit sad", "Everybody has a hobby but me.")],
            Page(Place.Garden,
                Friend("mouse", -60, Pose.Water, 1.3f, -330),
                Friend("bear", 410, Pose.Hold, .88f, -330, "🎂"),
                Friend("panda", 800, Pose.TakeAPhoto, .88f, -330),
                Friend("rabbit", -520, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Sad))),
        ([("panda happy", "I like taking photos. Try it!"), ("rabbit", "Say carrot!")],
            Page(Place.Garden,
                Friend("panda", -640, Pose.Wave, 1.1f),
                Friend("rabbit", -130, Pose.TakeAPhoto, 1.2f),
                // Nothing but her own ears.
                Panel("photo", 520, 60, 560, 620, Color.White,
                    Group("shot", 0, 20, 490, 500, new Mask { Radius = 14 }, Flat("sky", 0, 0, 500, 510, "#BFE6FF", 0), Friend("rabbit", 0, Pose.Stand, 1.9f, -1050))).Comes(2.4f))),
        ([("bear happy", "I bake every Saturday. Help me!"), ("rabbit", "One spoonful or ten?")],
            Page(Place.Kitchen,
                Friend("bear", -480, Pose.Clap, 1.1f, wears: "cooks-hat"),
                Table(60, -400, 560, 190, "#9AD8F5"),
                Pic("flour", -100, -70, 280),
                Pic("plain-bowl", 170, -110, 310),
                Friend("rabbit", 590, Pose.Hold, 1.2f, holds: "🥄"),
                Scenic.Oval(283, 14, 130, 90, "#FFFFFF", "#E9EDF6"))),
        ([("mouse", "My hobby is gardening."), ("rabbit", "Mine, too! I love it!")],
            Page(Place.Garden,
            [
                Friend("mouse", -560, Pose.Water, 1.6f),
                .. SideBySide(4, 160).Select((x, i) => AsOne(Scenic.Oval(x + 20, -345, 150, 60, "#9A6A42", "#6B4632"), Pic("🌿", x + 20, -280, 130))),
                Friend("rabbit", 560, Pose.Eat, 1.2f, holds: "🥕"),
            ])),
        ([("mouse surprised", "Rabbit! You must water the carrots, not eat them!")],
            Page(Place.Garden,
            [
                Friend("mouse", -420, Pose.Shoulders, 1.9f),
                .. SideBySide(4, 160).Select((x, i) => AsOne(Scenic.Oval(x + 60, -345, 150, 60, "#9A6A42", "#6B4632"), i == 0 ? Pic("🌿", x + 60, -280, 130) : Scenic.Oval(x + 60, -338, 80, 28, "#3B2617"))),
                Friend("rabbit", 560, Pose.Hold, 1.2f, holds: "🥕").Feels(Feeling.Shy),
            ])),
        ([("snail", "I collect shells."), ("rabbit happy", "Oh, this one is beautiful!")],
            Page(Place.Beach,
                Crate(-660, -360, 420, 9),
                Friend("snail", -200, size: 1.5f).Leaves(2.9f),
                Friend("rabbit", 400, Pose.Stand, 1.3f).Does(Pose.Hold, 2.9f).Gets("🐌", 2.9f))),
        ([("snail worried", "Put me down, please. I'm at home!")],
            Page(Place.Beach, Crate(-560, -360, 420, 9), Friend("rabbit", 160, Pose.Carry, 1.35f, -430, "🐌").Feels(Feeling.Surprised))),
        ([("rabbit cries", "I can only jump. That isn't a hobby.")],
            Page(Place.Theatre,
                Friend("rabbit", -560, Pose.Jump, 1, -380).FacingRight().Feels(Feeling.Sad).Moves(-330, -320, .2f, .5f).Moves(-130, -380, .7f, .4f).Moves(60, -320, 1.3f, .5f).Moves(200, -380, 3, .4f),
                Hat(620, -230, 380))),
        ([("zarir worried", "Ladies and gentlemen! My magic trick needs a rabbit, and …")],
            Page(Place.Theatre, Stage(Friend("zarir", 330, Pose.Hold, 1.2f, holds: "🎩")))),
        ([("rabbit surprised", "Hiccup!")],
            Page(Place.Theatre,
                Friend("zarir", -420, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised),
                Hat(260, -190, 500, Friend("rabbit", 720, Pose.Jump, .75f).Meant().Moves(420, -60, .2f, .5f).Moves(260, -330, .7f, .4f)))),
        ([("zarir surprised", "Abra … cada … Rabbit!")],
            Page(Place.Theatre,
                Stage(
                    Friend("zarir", 700, Pose.Cheer, 1.1f),
                    Hat(260, -190, 500, Friend("rabbit", 260, Pose.Cheer, .85f, -330, wears: "💐").Meant().Moves(260, -190, .3f, .5f)),
                    new Node { Size = new(1, 1), With = { new Confetti() } }))),
        ([("rabbit proud", "I have a hobby! I'm a magic trick!")],
            Page(Place.Theatre,
                Friend("zarir", -480, Pose.Clap, 1.15f),
                Hat(260, -190, 540, Friend("rabbit", 260, Pose.Cheer, .95f, -240, wears: "💐").Meant().Bobs(0, 30, 1.6f)))));

    // It stands upside down, and somebody may be in it.
    static Node Hat(float x, float y, float size, params IEnumerable<Node> inside) => AsOne([Pic(OpenHat, x, y, size).Floating(), .. inside, Pic(HatFront, x, y, size)]);

    // So many shells are heaped in a wooden box.
    static Node Crate(float x, float foot, float size, int shells, string says = "") => AsOne(
    [
        Box(x, foot + size * .42f, size * .94f, size * .2f, 8, "#8A5C34", "#6E4626"),
        .. Enumerable.Range(0, shells).Select(i =>
        {
            // Rows of 4, 3, 2 and 1 are filled from below: shell 5 gives row 1 and column 1 of 3,
            // the middle one. Ten fill the heap; from index 9 on they all get the same top place,
            // so an eleventh would lie exactly on the tenth.
            var (row, column, all) = i < 4 ? (0, i, 4) : i < 7 ? (1, i - 4, 3) : i < 9 ? (2, i - 7, 2) : (3, 0, 1);
            // Taking off (all - 1) / 2 centres a row: with 3 shells the offsets are -1, 0 and 1
            // times .23 of the size. Rows rise by .17 and a shell measures .34, so each row covers
            // half of the one below. Row 0 reaches down to .39, and the front of the box, up to .5
            // and later in the list, hides that part.
            return Pic("🐚", x + (column - (all - 1) / 2f) * size * .23f, foot + size * (.56f + row * .17f), size * .34f);
        }),
        Box(x, foot + size * .25f, size, size * .5f, 16, "#DBA368", "#B97F48"),
        Box(x, foot + size * .25f, size * .96f, size * .02f, 4, "#8A5C34"),
        says == "" ? null : Panel("label", x, foot + size * .25f, size * .46f, size * .3f, Color.White, Text(says, size * .2f, 0, 0, size * .44f, weight: 800)),
    ]);

    // Whatever somebody's hobby is, Rabbit is in it.
    public Node V2()
    {
        // She rises by 40 from where she is put. In the three pictures that use her, the heap, the
        // shell or the cake comes after her in the list and hides her lower half, so she seems to
        // pop out of it.
        static Node Rabbit(float x, float y, float size = 1) => Friend("rabbit", x, Pose.Cheer, size, y).Meant().Moves(x, y + 40, .1f, .4f);
        // The function at the end of an entry makes its picture for both states: with done false
        // while the word is missing, with done true once it is found. It must not give the
        // answer's joke away too early, so Rabbit's hiding places hang on done. The flying clods
        // spread by index: clod 4 goes to x = -130 + 440 = 310 and y = 130 + 90 = 220.
        return MissingWords.Ask(new NamedHere(), Place.Playground,
            new("Dirty hands and red tomatoes. Mouse's hobby is …", "gardening", "baking, swimming", "Pull, Mouse! That isn't a carrot.", new(Place.Meadow), done => !done ? [Friend("mouse", -240, Pose.Cheer, 1.9f)] :
            [
                AsOne(Rabbit(200, -420, 1.1f),
                    AsOne(Enumerable.Range(0, 7).Select(i => Oval(200, -280, 70, 56, "#9A6A42", "#6B4632").Moves(-130 + i * 110, 130 + i % 3 * 90, .1f, .5f)))),
                Oval(200, -330, 680, 250, "#9A6A42", "#6B4632"),
                Friend("mouse", -430, Pose.Pull, 1.4f).AtIt().FacingRight(),
            ]),
            new("Smile! Click! I like to …", "take photos", "bake, collect shells", "Click! But who is that?", new(Place.Garden), done =>
            [
                Friend("panda", -520, done ? Pose.Point : Pose.Stand, 1.1f).FacingRight(),
                done ? AsOne(Box(160, 40, 560, 640, 24, "#FFFFFF", "#EFE6D6"),
                    Group("photo", 160, 70, 490, 510, new Mask { Radius = 14 }, Box(0, 0, 490, 510, 0, "#BFE9FF", "#8FD3F5"),
                        Friend("rabbit", 0, Pose.Ears, 1.5f, -560).Feels(Feeling.Laughs))) : Pic("🦋", 160, 60, 300).Bobs(0, 50, .2f),
            ]),
            new("On the beach Snail always looks down. She likes to …", "collect shells", "swim, take photos", "The biggest shell says hello!", new(Place.Beach), done =>
            [
                Friend("snail", done ? -520 : -200, done ? Pose.Laugh : Pose.Run, done ? 1.5f : 1.9f).FacingRight(),
                done ? AsOne(Rabbit(90, -260), Pic("🐚", 130, -160, 560)) : null,
            ]),
            new("Flour, eggs and a hot oven. Bear likes to …", "bake", "take photos, collect shells", "Oh! This cake has ears.", new(Place.LivingRoom), done =>
            [
                Friend("bear", done ? -560 : -260, done ? Pose.Shoulders : Pose.Clap, done ? 1.05f : 1.25f, wears: done ? "cooks-hat" : null),
                done ? AsOne(Rabbit(130, -250, .9f), Pic("🎂", 130, -130, 560)) : null,
            ]),
            new("Abracadabra! This is a …", "magic trick", "song, dance", "Flowers! And where is Rabbit?", new(Place.Theatre), done => !done ? [Friend("zarir", -480, Pose.Bow, 1.1f), Friend("rabbit", 80, Pose.Clap, 1.05f)] :
            [
                Friend("rabbit", -300, Pose.Hush, .9f), Friend("zarir", -590, Pose.Shoulders, 1.05f),
                Hat(180, -170, 560, Pic("💐", 180, 110, 440)),
            ]),
            new("Rabbit plays hide-and-seek every day. It's her …", "hobby", "homework, breakfast", "Boo! There she is.", new(Place.Playground), done => done
                ? [Friend("panda", -640, Pose.Laugh, 1), Friend("rabbit", -90, Pose.Jump, 1.05f, -360), Friend("bear", 460, Pose.Laugh, 1.05f)]
                : [Friend("rabbit", -60, Pose.Hush, 1.15f).Feels(Feeling.Happy), Pic("scenery/bush", 60, -260, 760)]));
    }

    // Each friend tells what is missing; then the child brings it.
    public Node V3()
    {
        (string Thing, Sprite Picture)[] things =
        [
            ("camera", "📷"),
            ("shell", "🐚"),
            ("watering can", "watering-can #3D9BFF"),
            ("cake", "🎂"),
            ("hat", "🎩"),
            // And what could be meant instead.
            ("telescope", "🔭"), ("paints", "🎨"), ("coral", "🪸"), ("crab", "🦀"), ("spade", Lies("spade")), ("scissors", Lies("✂️")), ("pie", "🥧"), ("bread", "🍞"), ("chef's hat", "cooks-hat"), ("cap", Dyed("🧢", "#38323F")),
        ];
        // Somebody has found three things, and one of them is missed.
        (string Who,
            string Told, string Asked, string Reply, string Wrong, Backdrop Place,
            string Found, float Up, Node On,
            Func<Node> Waits, Func<Node> Glad)[] friends =
        [
            ("panda", "What a sunset! But where is my camera?", "Bring Panda something that takes photos.", "Click! The sun is in my camera now.", "I can't take photos with that!",
                new(Place.Hills, Mood.Evening), "5 0 6", -30, Pic("scenery/bench", -420, -190, 1050),
                () => AsOne(Pic("☀️", 720, 90, 430), Scenic.Oval(760, -190, 900, 460, "#7DB36A", "#5C9457"), Friend("panda", 300, Pose.Explain, 1.25f, Feet).FacingRight()),
                () => AsOne(Scenic.Oval(760, -190, 900, 460, "#7DB36A", "#5C9457"), Friend("panda", 300, Pose.TakeAPhoto, 1.25f, Feet).FacingRight(),
                    Box(740, 90, 360, 430, 20, "#FFFFFF", "#EFE6D6"), Box(740, 115, 310, 320, 10, "#FFB38A", "#FF7F9C"), Pic("☀️", 740, 115, 270))),
            ("snail", "My box has ninety-nine shells.", "Find number one hundred.", "It's full! Now I need a bigger box.", "That isn't a shell.",
                new(Place.Beach), "7 8 1", -40, Pic("scenery/rowing boat", -420, -230, 1050),
                () => AsOne(Friend("snail", 300, size: 1.3f, y: Feet), Crate(710, Feet, 440, 0, "99")),
                () => AsOne(Friend("snail", 300, Pose.Laugh, 1.3f, Feet), Crate(710, Feet, 440, 10, "100"))),
            ("mouse", "My tulip is so thirsty!", "Give her something with water in it.", "Look how tall it is! And it's smiling!", "A flower can't drink that.",
                new(Place.Garden), "2 9 10", -12, Table(-420, Feet, 1000, 240, "#FFE08A"),
                () => AsOne(Friend("mouse", 540, Pose.Shoulders, 1.8f, Feet).Feels(Feeling.Worried), Pic("🌷", 260, -230, 330)),
                () => AsOne(Friend("mouse", 740, Pose.Water, 1.7f, Feet), Pic("🌷", 300, 20, 820),
                    AsOne(Scenic.Oval(255, 270, 26, 36, "#3B2A33"), Scenic.Oval(345, 270, 26, 36, "#3B2A33"), Stroke("M 262 -225 Q 300 -190 338 -225", 12, "#3B2A33", "#3B2A33")))),
            ("bear", "It's Owl's birthday, and I can bake!", "Put the one with candles in front of Owl.", "Owl blew so hard! Now I'm wearing my cake.", "There are no candles on that!",
                new(Place.Kitchen), "11 3 12", -12, Table(-420, Feet, 1000, 240, "#9AD8F5"),
                () => AsOne(Friend("bear", 270, Pose.Cheer, 1.1f, Feet), Friend("owl", 740, Pose.Clap, 1.15f, -300), Table(740, Feet, 440, 190, "#FF9F9F")),
                () => AsOne(Friend("bear", 270, Pose.Shoulders, 1.1f, Feet, wears: "🎂").Feels(Feeling.Surprised), Friend("owl", 740, Pose.Shout, 1.15f, -300), Table(740, Feet, 440, 190, "#FF9F9F"),
                    Pic("💨", 520, 180, 180).Comes(.1f))),
            ("zarir", "It's eight o'clock, and my rabbit has no door!", "Rabbit always comes out of something tall and black.", "Thank you. Good evening, everybody!", "It must be tall and black!",
                new(Place.Theatre), "13 14 4", -12, AsOne(Clock(8, 0, -420, 320, 270), Table(-420, Feet, 1000, 240, "#B48CF2")),
                () => AsOne(Friend("rabbit", 300, Pose.Think, 1.15f, Feet), Friend("zarir", 730, Pose.Shoulders, 1.2f, Feet).Feels(Feeling.Sad)),
                () => AsOne(Hat(310, -170, 560, Friend("rabbit", 310, Pose.Cheer, .95f, -220).Meant().Bobs(0, 50, .2f)), Friend("zarir", 770, Pose.Clap, 1.1f, Feet).Feels(Feeling.Happy))),
        ];
        // Called twice for a friend, for the telling and for the asking, so it makes a new
        // Backdrop and copies On; otherwise two pages would share the same nodes.
        Node Scenery(int i) => View(new(friends[i].Place.Place, friends[i].Place.Mood), 1.4f, 100, 60, friends[i].On.Copy());
        var slots = friends.Select((f, i) =>
        {
            // Constant, so that the static function Here can use it.
            const float x = 500;
            // Kept in a variable because Follows must point at the very node shown in this slot.
            // The telling page calls Waits again and gets its own.
            var waits = f.Waits();
            // Undoes the slot's place, so Waits and Glad can be written in stage coordinates:
            // Panda at 300 comes out at 500 - 500 + 300 = 300.
            static Node Here(Node what) => Group("", -x, 0, 0, 0, what);
            // The clear shape makes the slot 880 wide, from x = 60 to 940, which leaves the left
            // side to the things that were found.
            return Group($"place {i}", x, 0, 880, 800, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                Here(waits), Later("right", AsOne(new Follows { before = waits }, Here(f.Glad()))));
        }).ToArray();
        // The index ties everything together: thing i is the one friend i misses, and the rest are
        // wrong choices. Found names things by index as well, so 5 0 6 is the telescope, the
        // camera and the paints. Putting a thing in between shifts these numbers, and the strings
        // have to follow.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, 0, 0, 300))];
        // itemsList and problems run in step, with two entries a friend: 2i tells and 2i + 1 asks,
        // so Mouse, friend 2, has 4 and 5. slotItemsList has one entry a friend and dragItemsList
        // one a thing. The answer, such as 2,2, pairs thing and slot by index.
        var part = new C7_L06_V3
        {
            itemsList = [.. friends.SelectMany((f, i) => new[] { Scenery(i).With(f.Waits()), Scenery(i).With(slots[i]) })],
            dragItemsList = [.. homes.Select((home, i) => home[$"item {i}"])],
            slotItemsList = slots,
            wrongSign = WrongSign(150),
            problems = [.. friends.SelectMany((f, i) => new[]
            {
                f.Who.Asks(f.Told, ""),
                Wrong(Ask(f.Asked, $"{i},{i}").Reply(f.Reply, f.Who), f.Wrong, f.Who),
            })],
        };
        part.itemsList.ShowOnly(0);
        // What the part holds must also stand in the scene. The homes come after the pages, and
        // the wrong sign after both, so the things lie above the scenery and the sign above the
        // things.
        return Scene(part, [new ThreeFoundThings { Homes = homes, Found = [.. friends.Select(f => f.Found)], Up = [.. friends.Select(f => f.Up)] }, .. part.itemsList, .. homes, part.wrongSign, new DragDropPart { needStayFirstPosAfterRightDrop = true }]);

        // Sets the text and the sound of the wrong answer from the same line and voice, so that
        // they agree, and hands the question back to be used inside the list.
        static Question Wrong(Question question, string line, string who)
        {
            (question._wrongDescription, question._wrongAudio) = (line, Spoken(line, who));
            return question;
        }
    }
}
