/*
 * Builds a picture-book lesson about the pulse: a tale, spoken and typed quizzes, a song, and a
 * game in which the child counts heartbeats against a clock. Paint registers the lesson's own
 * pictures under constant names when the module loads, and the pages then ask for them by those
 * names. The V methods each return a node tree, mostly from a table that keeps a spoken line
 * beside its page, so that text, voice and picture stay in step. V2, V4 and V7 also fill a part
 * object with lines and handlers and hand it to Scene with the pages. Small helpers such as Arm,
 * Lens, Skipping and Beating draw what several pages share.
 */
namespace Kestova.Camps;

/// <summary>Who has the fastest heart? Rabbit skips and Fox runs, but Mouse wins, standing still. Then the child counts its own.</summary>
public sealed partial class C11_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Feel your heart beat", "💓");

    /// <summary>
    /// Being an expression-bodied property, it builds a new array at each read, so changing an
    /// element of a returned array does not change the lesson.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Park,
        Place.Zoo,
        Place.Playground,
        Place.Hospital,
        Place.Circus,
        Place.Party,
        Place.LivingRoom,
        Place.Beach,
        Place.Hills,
    ];

    public override string[] Hosts => ["owl", "owl", "rabbit", "fox", "mouse", "bear", "owl", "rabbit", "mouse"];

    /// <summary>
    /// The same emoji serves as the word's picture, as the thing Zarir holds in V1, and as the
    /// large clock in V5 and V8, so a change here shows in all of them.
    /// </summary>
    const string Stopwatch = "⏱️";

    /// <summary>
    /// Pairs a word with the name of its picture, and the two need not be spelled alike: the word
    /// "out of breath" has spaces, while its picture name has hyphens. V5 asks for these seven
    /// words once each and V8 for five of them, written there as plain strings, so a word renamed
    /// here must be renamed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("pulse", Pulse),
        new("beat", Beat),
        new("wrist", Wrist),
        new("stopwatch", Stopwatch),
        new("skip", Skip),
        new("sweat", Sweat),
        new("out of breath", OutOfBreath),
    ];

    /// <summary>
    /// The first two entries are bare strings, while the third is a pair of text and picture name;
    /// both forms rely on an implicit conversion to Phrase.
    /// </summary>
    public override Phrase[] Phrases => ["Put two fingers on your wrist.", "How many beats did you count?", ("If you skip, your heart beats faster.", "doing/mei/Jump")];

    /// <summary>
    /// Sums up V1 in three sentences. "For a minute" is what gives the numbers on the hearts in V1
    /// their unit: 45 for Bear and 600 for Mouse are beats a minute.
    /// </summary>
    public override Phrase[] Tale => ["Who has the fastest heart?", "Everyone counts for a minute.", "The winner is the smallest: Mouse."];

    /// <summary>
    /// Apart from Doctor, these are keys: Paint registers a drawing under each, and the pages look
    /// it up by the same text. Doctor is an emoji used as a friend's name and, with a feeling added
    /// as in "{Doctor} surprised", as a speaker. As constants they can be put together with other
    /// text without a misspelled key slipping in.
    /// </summary>
    const string Skip = "skip", Sweat = "sweat", OutOfBreath = "out-of-breath", Doctor = "👩🏻‍⚕️", Pulse = "two fingers on a wrist", Wrist = "watch on a wrist", PandasWrist = "Panda's wrist", PandasEar = "Panda's ear", PandasNose = "Panda's nose", PandasFoot = "Panda's foot", InAnEar = "light in an ear", OnATummy = "stethoscope on a tummy", Beat = "heart on a drum";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are
    /// registered before a page can ask for them. The attribute needs a static method without
    /// parameters or result that is reachable from the whole module, hence internal and not
    /// private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Skipping takes x, size, y in that order, unlike Friend, where the pose comes before the
        // size. Its rope is SVG path data, where y runs down: the ends at -300 are up at the
        // hands, and +50 passes below the feet. These numbers are multiplied by size, so at 1.2
        // the ends lie at 266 to either side and 360 up. Friend and rope are joined before the two
        // hops are added, or the rope would stay behind.
        Sprite.Paint(Skip, () =>
        [
            Skipping(0, 1, -230),
        ]);
        // From close by: two fingers on an arm, and what they feel.
        Sprite.Paint(Pulse, () => [Lens([.. Arm("#F58FB0", "#FBD9C6"), .. TwoFingers(), Pic("❤️", -150, 110, 160)])]);
        // The yellow strip is 190 tall and the forearm 140, both centred on y -60, so it stands
        // out by 25 above and below and seems to go round the arm. Its radius of 17 is half its
        // width of 34, which rounds the ends fully.
        Sprite.Paint(Wrist, () => [Lens([.. Arm("#5FB36A", "#FBD9C6"), Pic("⌚", 60, -60, 250).Turned(90), Box(-40, -60, 34, 190, 17, "#FFD23F", "#E0A21B")])]);
        // The same arm and watch as for Wrist, but with dark skin colour for the panda and without
        // the yellow strip.
        Sprite.Paint(PandasWrist, () => [Lens([.. Arm("#5FB36A", "#4A4A58"), Pic("⌚", 60, -60, 250).Turned(90)])]);
        // A foreach gives its variables anew for each turn, so each lambda keeps its own name and
        // spot, even if it runs after the loop is over. The shares are measured from the feet: .86
        // of the height brings the ear to the middle of the lens, .1 the foot. A negative x picks
        // a spot to the left of the body's middle.
        foreach (var (name, x, y) in new[] { (PandasEar, .14f, .86f), (PandasNose, -.09f, .66f), (PandasFoot, -.1f, .1f) }) Sprite.Paint(name, () => [Lens(Near("panda", x, y))]);
        // The torch comes after the bear in the list, so it lies on top of him. The spot is the
        // same share of the height as for the panda's ear.
        Sprite.Paint(InAnEar, () => [Lens(Near("bear", .14f, .86f), Pic("🔦", -110, -60, 330).Turned(20))]);
        // With x 0 and y .34, the fox is centred on a point a third of the way up his body, and
        // the stethoscope is laid over it.
        Sprite.Paint(OnATummy, () => [Lens(Near("fox", 0, .34f), Pic("🩺", 0, 20, 360))]);
        // The heart is listed after the drum, and sits 180 higher, so that it covers the upper
        // part of the drum instead of vanishing behind it.
        Sprite.Paint(Beat, () => [Pic("🥁", 0, -90, 480), Pic("💓", 0, 90, 360)]);
        // The drops stand in pairs to the left and right of the bear, the lower pair somewhat
        // further out and smaller. They are separate pictures and not part of the bear, so they
        // must be moved by hand if his size or height changes.
        Sprite.Paint(Sweat, () =>
        [
            Friend("bear", 0, Pose.Shoulders, 1.05f, -290).AtIt().Feels(Feeling.Tired),
            Pic("💧", -190, 190, 130),
            Pic("💧", 190, 210, 130),
            Pic("💧", -220, 20, 120),
            Pic("💧", 220, 40, 120),
        ]);
        // This overload hands over a canvas to draw on, instead of taking a list of nodes, so
        // places are given as rectangles in a square of 512 and not as distances from the middle.
        Sprite.Paint(OutOfBreath, 512, canvas =>
        {
            // The fox fills x 90 to 510 and y 0 to 510, which just fits into 512. The puff takes x
            // 0 to 150 and y 130 to 280, counted downwards from the top; it overlaps the fox by 60
            // and is painted second so that it stays in front of his face.
            Actor.Paint(canvas, SKRect.Create(90, 0, 420, 510), "fox", Pose.Knees, feeling: Feeling.Tired);
            ((Sprite)"💨").Paint(canvas, SKRect.Create(0, 130, 150, 150));
        });
    }

    /// <summary>What one sees from close by.</summary>
    static Node Lens(params IEnumerable<IPiece?> seen) => Group("", 0, 0, 580, 580, [new Shape { Oval = true, Color = "#DDF3FF", Bottom = "#A9DCF7" }, new Mask { Radius = 290 }, .. seen]);

    /// <summary>Somebody, so near that one sees only what is there: in shares of the height, from the feet.</summary>
    static Node Near(string who, float x, float y)
    {
        // The x of 0 is a placeholder, as the next statement replaces the whole position. The size
        // of 2.8 makes the friend far larger than the lens, whose mask cuts off what lies outside
        // its radius of 290.
        var friend = Friend(who, 0, Pose.Stand, 2.8f);
        // Moves the friend the opposite way, so that the wanted spot lands on the middle of the
        // lens. Both shares are of the height, x too: for (.14, .86) and a height of 1000 the
        // friend goes 140 left and 860 down. Height has to be read after the friend is made,
        // because it depends on the size.
        friend.Position = new Vector2(-x, -y) * friend.Height;
        return friend;
    }

    // It comes out of a sleeve at the left, and its wrist is a little right of the middle.
    static IEnumerable<Node> Arm(Color sleeve, Color skin, float shoulder = 640) =>
    [
        .. Enumerable.Range(0, 4).Select(i => Box(290 - Math.Abs(i * 2 - 3) * 9, -122 + i * 42, 170, 46, 23, skin, skin.Darker(.1f))),
        Box(170, 40, 74, 150, 37, skin, skin.Darker(.08f)).Turned(48),
        Oval(190, -60, 200, 190, skin, skin.Darker(.1f)),
        Box(-10, -60, 420, 140, 60, skin, skin.Darker(.12f)),
        Box(-150 - shoulder / 2, -60, shoulder, 210, 50, sleeve, sleeve.Darker(.15f)), Box(-150, -60, 56, 226, 28, sleeve.Lighter(.2f), sleeve),
    ];

    /// <summary>Mei with a hand on her wrist, and the same from close by.</summary>
    static Node FeelsHerPulse(float x) => Group("mei counts", x, 0, 0, 0,
        Friend("mei", -290, Pose.Clap, 1.2f, -400).Feels(Feeling.Surprised),
        Oval(230, 60, 610, 610, Color.White, "#F2C14E"), Lens([.. Arm("#F58FB0", "#FBD9C6"), .. TwoFingers()]).At(230, 60));

    // Of the other hand, from above: two lie where the blood knocks, the others are bent.
    static IEnumerable<Node> TwoFingers(float sleeve = 400)
    {
        // The list runs from back to front: three red rings, bent fingers, the two straight ones
        // with their nails, the back of the hand, then the sleeve. The rings measure 150 by 56,
        // 220 by 82 and 290 by 108 around the fingertips. The sleeve's centre is 260 plus half its
        // length, so its lower edge stays at 260 however long it is. Callers put this after Arm,
        // or the arm would cover the fingers.
        Color skin = "#F8C9AC", shade = "#E5A583";
        return
        [
            .. Enumerable.Range(1, 3).Select(i => Oval(50, -50, 80 + i * 70, 30 + i * 26, Color.Clear).Edged(8, Color.Red.Fade(.25f * i))),
            Box(-38, 170, 52, 170, 26, skin, shade).Turned(-32),
            Box(146, 150, 50, 110, 25, skin, shade), Box(192, 166, 46, 90, 23, skin, shade),
            .. new[] { 26, 88 }.SelectMany(x => new[] { Box(x, 60, 56, 230, 28, skin, shade), Box(x, -26, 32, 40, 14, "#FFE9DF", "#F7CDBB") }),
            Oval(100, 215, 240, 190, skin, shade),
            Box(100, 260 + sleeve / 2, 210, sleeve, 40, "#F58FB0", "#D96C92"), Box(100, 292, 230, 50, 25, "#FFC2D4", "#F58FB0"),
        ];
    }

    /// <summary>
    /// Folds four beats onto the heart, one after another. A beat swells to 1.25 during the first
    /// .3 of its period, begins to shrink at .4 and is back to 1 at .7, which leaves a rest before
    /// the next. With a period of .4 the beats start at .2, .6, 1.0 and 1.4, and the first is over
    /// at .48. The shrinking must end before the next swelling starts, so keep the shares below 1
    /// in sum.
    /// </summary>
    static Node Beating(Node heart, float beat) => Enumerable.Range(0, 4).Aggregate(heart,
        (h, i) => h.Grows(1.25f, .2f + i * beat, beat * .3f).Grows(1, .2f + (i + .4f) * beat, beat * .4f));

    /// <summary>
    /// The last argument is the length of one beat, so a smaller number means a faster heart: 2 for
    /// the whale, .16 for the tiny bird. It is chosen by hand and not worked out from a number of
    /// beats, and the same goes for Counted: 600 beats a minute would be .1 apiece, but Mouse's
    /// heart is shown at .2.
    /// </summary>
    static Node Heart(float x, float y, float size, float beat) => Beating(Pic("❤️", x, y, size), beat);

    // How often it beats in a minute stands on it.
    static Node Counted(int beats, float x, float y, float size, float beat) => Beating(
        Group("heart", x, y, 0, 0, Pic("❤️", 0, 0, size), Text($"{beats}", size * .3f, 0, size * .05f, size, color: Color.White, weight: 800)), beat);

    /// <summary>She holds the ends of the rope, which flies under her feet whenever she is in the air.</summary>
    static Node Skipping(float x, float size, float y, string who = "rabbit", string rope = "#F4606B") => AsOne(
        Friend(who, x, Pose.Shrug, size, y).Feels(Feeling.Happy),
        Stroke($"M {Point(-222 * size, -300 * size)} C {Point(-400 * size, 20 * size)} {Point(-140 * size, 60 * size)} {Point(0, 50 * size)} C {Point(140 * size, 60 * size)} {Point(400 * size, 20 * size)} {Point(222 * size, -300 * size)}", 15 * size, rope).At(x, y))
        .Bobs(0, 80, .1f, .35f).Bobs(0, 80, .9f, .35f);

    /// <summary>
    /// Each scene pairs its spoken lines with one page, and the speaker's name may carry a feeling,
    /// as in "bear tired". The counts appear twice, in words in the line and in digits in Counted:
    /// "Forty-five" with 45, "Eighty-eight" with 88, and so on to 600. Change both together, and
    /// the beat length with them, since it shrinks from 1.2 to .2 as the numbers rise.
    /// </summary>
    public Node V1() => Story(
        ([("zarir proud", "My stopwatch is ready! Who has the fastest heart?")],
            Page(Place.Park,
                Friend("mouse", 240, Pose.Wave, .75f, -230),
                Friend("fox", 480, Pose.Cheer, .8f, -260),
                Friend("rabbit", 760, Pose.Jump, .85f, -290),
                Friend("zarir", -340, Pose.Hold, 2, -690, Stopwatch))),
        ([("rabbit happy", "If you skip, your heart beats faster. I'll win!")],
            Page(Place.Playground, Skipping(-240, 1.2f, -350), Heart(480, 60, 480, .4f))),
        ([("owl", "Put two fingers on your wrist. That's your pulse.")],
            View(Place.Forest, Mood.Day, 2, FeelsHerPulse(-240), Heart(600, 130, 360, .4f))),
        ([("zarir", "Ready, steady, count!")],
            Page(Place.River,
                Friend("fox", 60, Pose.Hold, .75f, -190, "❤️"),
                Friend("mei", 420, Pose.Hold, .9f, -270, "❤️"),
                Friend("bear", 760, Pose.Hold, 1.1f, -380, "❤️"),
                Friend("zarir", -520, Pose.Shout, 1.75f, -600))),
        ([("bear tired", "Forty-five. And I nearly fell asleep.")],
            Page(Place.Forest, Mood.Evening,
                Friend("bear", -320, Pose.SitOnTheGround, 1.65f, -430),
                Pic("💤", -20, 390, 190),
                Counted(45, 470, 20, 520, 1.2f))),
        ([("mei happy", "Eighty-eight!")],
            Page(Place.Garden, Counted(88, 440, 60, 520, .7f), Friend("mei", -300, Pose.Cheer, 1.75f, -580))),
        ([("fox tired", "A hundred and fifty! I ran round the tree first.")],
            Page(Place.Hills,
                Pic("scenery/oak", -560, 90, 1050),
                Friend("fox", -40, Pose.Knees, 1.45f, -400),
                Pic("💨", -330, -270, 220),
                Counted(150, 560, 60, 500, .45f))),
        ([("rabbit proud", "Two hundred beats! Who can do more?")],
            Page(Place.SchoolYard, Counted(200, 480, 60, 560, .35f), Friend("rabbit", -280, Pose.Cheer, 1.7f, -620))),
        ([("owl", "Mouse, how many beats did you count?")],
            Page(Place.Meadow, Mood.Evening,
                Pic("🍄", 430, -200, 440),
                Friend("mouse", 430, Pose.Hold, .9f, -30, "❤️").Feels(Feeling.Shy),
                Friend("owl", -380, Pose.Listen, 2.1f, -700))),
        ([("mouse shy", "… five hundred and ninety-nine, six hundred.")],
            Page(Place.Meadow, Mood.Evening, Counted(600, 500, 90, 620, .2f), Friend("mouse", -320, Pose.Mouth, 2.9f, -740))),
        ([("zarir surprised", "The smallest has the fastest heart!")],
            Page(Place.Park, Mood.Evening,
                Friend("zarir", -420, Pose.Head, 1.6f, -500),
                Pic(Stopwatch, 80, -180, 330).Wobbles(20, .2f).Wobbles(20, .8f),
                Pic("⚙️", 80, -100, 230).Moves(-40, 300, .4f, .6f),
                Pic("⚙️", 80, -100, 170).Moves(250, 230, .5f, .6f),
                Friend("mouse", 560, Pose.Bow, 1.7f, -350))),
        ([("mouse laughs", "Put me down! Now it's seven hundred!")],
            Page(Place.Park, Mood.Night,
                Pic("🌕", 0, 190, 660),
                Friend("mouse", 0, Pose.Cheer, 1.2f, -40).Bobs(0, 60, .3f, .4f),
                Friend("bear", -350, Pose.Cheer, 1.3f, -620),
                Friend("fox", 350, Pose.Cheer, 1.3f, -620))));

    /// <summary>
    /// First tells four facts, then asks five questions that rest on them. The elephant's thirty
    /// beats and the cat's "five times as fast" give the answer 150, so changing a fact in the
    /// first table means changing the typed answers in the second.
    /// </summary>
    public Node V2()
    {
        // The part is made first because the lines, the questions, the pane and the scene are all
        // tied to this one object.
        var part = new C11_L17_V2();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl",
                "The elephant's heart beats thirty times a minute.",
                Page(Place.Hills, Pic("🐘", 230, 20, 920), Heart(290, -110, 210, 1.6f), Friend("owl", -560, Pose.Listen, 1.3f, -400))),
            ("owl happy",
                "A cat's heart beats five times as fast.",
                Page(Place.LivingRoom, Mood.Evening, Friend("owl", -560, Pose.Mouth, 1.2f, -330), Pic("cat sleeps", 230, 40, 1000), Heart(460, -170, 190, .35f))),
            ("owl surprised",
                "A thousand beats! That isn't a heart, that's an engine.",
                Page(Place.Jungle,
                    Pic("🌺", 620, -40, 640).Floating(), Pic("💨", -180, 130, 260).Mirrored(), Pic("🐦", 110, 40, 560).Floating().Trembles(),
                    Heart(160, -30, 170, .16f),
                    Friend("owl", -640, Pose.Listen, 1.1f, -400))),
            ("owl",
                "And the blue whale? Boom … have some tea … boom.",
                AtSea(Friend("owl", 60, Pose.Drink, .85f, 50, "tea"), Pic("🐋", 100, -170, 1150), Heart(160, -170, 260, 2))),
        ];
        // Passes on speaker and line without the page. The pages go into the scene from the same
        // table in the same order, so the first line belongs to the first page.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        (Typed Asked, Node Page)[] asked =
        [
            (new("It's grey, and its heart beats thirty times a minute.", "elephant", Empty(), "", ("whale", "It's grey-blue, but its heart is slower.")),
                Page(Place.Hills, Mood.Evening, Pic("🐘", -400, -10, 900))),
            (new("Who is tiny and needs a thousand beats a minute?", "bird", Empty()),
                Page(Place.Jungle, Pic("🌺", -120, 60, 620).Floating(), Pic("🐦", -560, 60, 480).Trembles(), Heart(-510, 0, 130, .16f))),
            (new("You can drink tea between two beats. Whose heart is it?", "whale", Empty()),
                AtSea(Pic("🐋", -380, -60, 1000), Heart(-330, -70, 230, 2))),
            (new("Thirty times five! How often does the cat's heart beat?", "150", Empty()),
                Page(Place.LivingRoom, Mood.Evening, Pic("cat sleeps", -390, 10, 900), Heart(-190, -90, 210, .32f), Sum("? beats a minute"))),
            (new("Here's the elephant's pulse. Write the number!", "30", Empty()),
                Page(Place.Hills, Mood.Night, Pic("🐘", -400, -10, 900).Mirrored(), Heart(-410, -100, 220, 1.6f), Sum("? beats a minute"))),
        ];
        // Splits the second table in the same way: the questions go to the part here, their pages
        // to the scene below.
        part.Asks([.. asked.Select(a => a.Asked)]);
        // Kept in a field so that the part and the scene hold the very same pane; calling Pane
        // again inside the list could give the scene a different one.
        part.inputpane = part.Pane();
        // The order of the children is four told pages, an empty gap, five question pages and the
        // pane: counted from zero, the gap is 4 and the questions are 5 to 9. Only the first page
        // stands outside Later. Mouse is added to the question pages here, so the table need not
        // repeat her. The pane comes last and so lies over the pages.
        return On(Place.Zoo, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("gap", 0, 0, 0, 0)),
            .. asked.Select(a => Later(a.Page.With(Friend("mouse", 560, Pose.Listen, 1.3f)))),
            part.inputpane,
        ]));

        // Makes a new node of no size at each call, so the questions do not share one.
        static Node Empty() => Group("", 0, 0, 0, 0);

        // The board reaches from x 190 to 810, clear of the middle of the animal, which stands
        // near -400 on both pages that use it.
        static Node Sum(string hint) => Lettered(hint, 500, 250, 620);
    }

    // Far out, where only waves are.
    static Node AtSea(params IEnumerable<IPiece?> with) => Page(Place.Beach,
    [
        Box(0, 0, 1920, 1080, 0, "#3FA9F5", "#E4F6FF"),
        Pic("scenery/cloud", -560, 330, 460),
        Pic("scenery/long cloud", 600, 270, 620),
        Stretched("scenery/sea", 0, -290, 1920, 500),
        .. with,
        Stretched("scenery/swell", 100, -420, 1900, 330),
    ]);

    // A word on a board.
    static Node Lettered(string word, float x, float y, float width) => AsOne(Plank(x, y, width, 96), Text(word, 58, x, y, width, weight: 800));

    /// <summary>
    /// A joke in six turns, where each row holds speaker, line and page. The rows are used three
    /// times below, for the talks, for the flag and for the pages, so adding or moving a row keeps
    /// these together.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            (Doctor, "Hm. How many beats did I count? None!",
                Page(Place.Hospital, Friend("fox", 430, Pose.Stand, 1.1f, -330), Friend(Doctor, -260, Pose.Think, 1.5f, -480))),
            ("fox scared", "None? Haven't I got a pulse? Am I a stone?",
                Page(Place.Mountains,
                    Friend("fox", 0, Pose.Head, 1.4f, -470).Trembles(),
                    Pic("🪨", 0, -330, 760),
                    Pic("🐦", 640, -200, 330))),
            ($"{Doctor} surprised", "There's a noise. Crunch, crunch, crunch!",
                Page(Place.Hospital, Friend(Doctor, -330, Pose.Listen, 1.35f, -420), Friend("fox", 380, Pose.Mouth, 1.9f, -700).Feels(Feeling.Shy))),
            ("fox shy", "Oh, those are my crisps.",
                Page(Place.Hospital, Friend(Doctor, -620, Pose.Head, .9f, -270).Feels(Feeling.Surprised), Friend("fox", 120, Pose.Hold, 2.1f, -700, "crisps"))),
            ($"{Doctor} happy", "And now? Boom, boom, boom. Very good!",
                Page(Place.Hospital, Mood.Evening,
                    Friend("fox", 560, Pose.Hold, 1.3f, -380, "crisps").Feels(Feeling.Happy),
                    Heart(80, 110, 520, .7f),
                    Friend(Doctor, -500, Pose.Listen, 1.4f, -440))),
            ("fox happy", "One for your heart, Doctor!",
                Page(Place.Hospital, Mood.Evening,
                    Friend(Doctor, 420, Pose.Hold, 1.4f, -440, "💛").Feels(Feeling.Happy),
                    Friend("fox", -320, Pose.Hold, 1.7f, -600, "crisps"))),
        ];
        // Makes one talk for each row, in the order of the table; the Zip below relies on that
        // order to find the talk that belongs to a line.
        var part = new TalkPart { talks = [.. told.Select(t => Turn((t.Who, t.Line)))] };
        foreach (var (line, talk) in told.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        // The six pages go in as they are, and only the closing picture is put off with Later,
        // under the name "EndFrame". It repeats the place, mood, positions and sizes of the sixth
        // page, so that Doctor and fox seem to stay where they are while their poses change. Move
        // them on both pages or on neither.
        return Scene(part,
        [
            .. told.Select(t => t.Page),
            Later("EndFrame", Page(Place.Hospital, Mood.Evening,
                Friend(Doctor, 420, Pose.Eat, 1.4f, -440, "💛").Feels(Feeling.Yummy),
                Friend("fox", -320, Pose.Laugh, 1.7f, -600))),
        ]);
    }

    /// <summary>
    /// The hops belong to the skipper inside, so the plate stays on the ground while Mouse jumps.
    /// The plate's offset is not multiplied by size. V5 calls it with x 60 and y -320, which puts
    /// the plate at 390, -230, close to where it stood at 390, -220 before the answer.
    /// </summary>
    static Node SpaghettiRope(float x, float size, float y) => AsOne(Skipping(x, size, y, "mouse", "#FFC93C"), Pic("🍝", x + 330, y + 90, 230));

    /// <summary>
    /// A question gives the sentence with a gap, the right word, two wrong ones, a closing line,
    /// the place, and a function that draws the picture for both states: done false before the
    /// answer, true after it. A null in the list stands for nothing to draw, as with the second
    /// heart or the water. In the first question the feathers fly to x -820, -650, -480, -310 and
    /// -140, at heights of 310 and 200 in turn, each starting .1 after the one before.
    /// </summary>
    public Node V5() => MissingWords.Ask(new NamedHere(), Place.Park,
        new("Tap, tap, tap! Owl can feel my …", "pulse", "stopwatch, skip", "My pulse is so fast that Owl is losing her feathers!", new(Place.Hospital), done =>
        [
            Friend("mouse", 10, done ? Pose.Laugh : Pose.Beg, 1.5f),
            done ? Friend("owl", -560, Pose.Head, 1.5f).Feels(Feeling.Surprised).Trembles() : Friend("owl", -480, Pose.Point, 1.5f),
            done ? AsOne(Enumerable.Range(0, 5).Select(i => Pic("🪶", -560, 130, 160).Moves(-820 + i * 170, 310 - i % 2 * 110, .1f + i * .1f, .6f))) : Heart(330, 180, 260, .2f),
            done ? Heart(400, 180, 380, .15f) : null,
        ]),
        new("Boom, boom! At night you can hear my heart …", "beat", "wrist, out of breath", "It beats all night long. Poor Bear!", new(Place.Bedroom, Mood.Night), done =>
        [
            done ? AsOne(Friend("bear", -330, Pose.WakeUp, 1.02f).Feels(Feeling.Angry)).Bobs(0, 50, .2f, .2f).Bobs(0, 50, .7f, .2f).Bobs(0, 50, 1.2f, .2f) : Friend("bear", -330, Pose.SleepInBed, 1.25f),
            Friend("mouse", done ? 260 : 370, done ? Pose.Drum : Pose.Sleep, .95f),
            Heart(done ? 260 : 330, 300, done ? 330 : 190, done ? .2f : .5f),
        ]),
        new("Mum's watch is as big as I am! She wears it on her …", "wrist", "pulse, sweat", "And I wear it as a belt.", new(Place.LivingRoom), done =>
        [
            LongArm(-260, 0, 1.5f, "#F2668B"),
            done ? AsOne(Friend("mouse", -120, Pose.Cheer, 1.05f, -20), Pic("⌚", -120, 125, 290).Turned(90)).Bobs(0, 40, .2f).Bobs(0, 40, .9f)
                : AsOne(Pic("⌚", -170, -90, 330).Turned(90), Friend("mouse", -560, Pose.Point, .8f, 20)),
        ]),
        new("How fast can I run? Zarir needs his …", "stopwatch", "wrist, beat", "<by=zarir>Click! Get out of my stopwatch, Mouse!", new(Place.Park), done =>
        [
            Friend("zarir", -620, done ? Pose.Head : Pose.Beg, 1.35f).Feels(done ? Feeling.Surprised : Feeling.Worried),
            done ? AsOne(Pic(Stopwatch, 60, 40, 780), Friend("mouse", 60, Pose.Run, .62f, -200).Bobs(0, 30, .1f, .15f).Bobs(0, 30, .5f, .15f).Bobs(0, 30, .9f, .15f)).Wobbles(5, .2f).Wobbles(5, .8f)
                : AsOne(Friend("mouse", 0, Pose.Run, 1), Pic("💨", -260, -180, 210), Flat("post", 200, -190, 20, 400, "#A9704A", 10), Pic("🏁", 345, -80, 330)),
        ]),
        new("I haven't got a rope, but I want to …", "skip", "sweat, pulse", "You can skip with spaghetti, too!", new(Place.Kitchen), done =>
        [
            done ? Friend("rabbit", -560, Pose.Laugh, 1.2f) : Skipping(-500, 1.1f, -320),
            done ? SpaghettiRope(60, 1, -320) : AsOne(Friend("mouse", 60, Pose.Beg, 1), Pic("🍝", 390, -220, 260)),
        ]),
        new("A winter coat on the beach! Bear is wet with …", "sweat", "stopwatch, wrist", "So much sweat! I'm rowing home.", new(Place.Beach), done =>
        [
            done ? Flat("water", 0, -350, 1700, 210, "#7CC8F5", 90) : null,
            Friend("bear", -450, Pose.Shoulders, 1.4f).PutsOn("🧥", "🧣").Feels(Feeling.Tired),
            .. new[] { (-700, 260), (-200, 290), (-720, 40), (-180, 60) }.Select((at, i) => Pic("💧", at.Item1, at.Item2, 130).Moves(at.Item1, at.Item2 - 260, .2f + i * .2f, .9f)),
            done ? Friend("mouse", 180, Pose.Row, 1, -400).Wobbles(5, .3f).Wobbles(5, 1) : Friend("mouse", 180, Pose.Eat, .9f, holds: "🍦"),
        ]),
        new("They ran after me. Now … they … are …", "out of breath", "skip, beat", "Everyone is out of breath. Again, please!", new(Place.Hills, Mood.Evening), done =>
        [
            done ? Friend("fox", -680, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired) : Tired(-640, 1.05f).At(0, 55),
            done ? Friend("bear", -180, Pose.Sleep, .95f) : Friend("bear", -130, Pose.Knees, 1.15f).Feels(Feeling.Tired),
            Friend("mouse", 330, done ? Pose.Dance : Pose.Wave, 1).Feels(Feeling.Laughs), Heart(330, 330, done ? 250 : 140, .15f),
        ]));

    /// <summary>
    /// Eight lines that rhyme in pairs, each with its own page. The heart follows the words: 1.2
    /// for a beat while Bear is in bed, .7 as he gets up, .4 when he runs, and .6 at the party. If
    /// a verse moves, its page and its pace have to move with it.
    /// </summary>
    public Node V6() => Song("bear",
        ("Boom, boom, boom, my heart is slow,",
            Page(Place.Bedroom, Mood.Night, Friend("bear", 0, Pose.SleepInBed, 1.3f), Heart(480, 130, 210, 1.2f))),
        ("I'm in bed, as you may know.",
            Page(Place.Bedroom, Mood.Night, Friend("bear", -240, Pose.SleepInBed, 1.2f), Friend("mouse", 560, Pose.Mouth, 2, -560))),
        ("Boom-boom, boom-boom, up I get,", Page(Place.Bedroom, Friend("bear", 0, Pose.WakeUp, 1.15f), Heart(440, 130, 220, .7f))),
        ("I haven't found my trousers yet!",
            Page(Place.Bedroom,
                Friend("bear", -260, Pose.Head, 1.15f).Dressed(trousers: "#FFB8D2"),
                Pic("lamp", 460, -70, 460),
                Pic("👖", 480, 110, 300).Turned(-28))),
        ("Boom-boom-boom, I run, I run,", Page(Place.Garden, Friend("bear", -330, Pose.Run, 1.35f, -390).FacingRight().Moves(-60, -390, .2f, 2.5f), Pic("💨", -680, -230, 300), Heart(600, 130, 430, .4f))),
        ("there's the school bus in the sun!",
            Page(Place.Street, Pic("🚌", -380, -60, 820), Friend("bear", 440, Pose.Run, 1.4f, -430))),
        ("Boom. Sit down and rest your feet.",
            Page(Place.Bus,
                Pic("scenery/bus seat", -260, -120, 700),
                Pic("scenery/bus seat", 380, -120, 700),
                Friend("bear", -260, Pose.Sit, 1.3f, -390).Feels(Feeling.Content),
                Friend("fox", 380, Pose.Sit, 1.3f, -390))),
        ("Can you feel your own heart beat?",
            Page(Place.Party, Mood.Evening,
                Heart(200, 170, 560, .6f),
                Friend("fox", 560, Pose.Dance, 1, -300),
                Friend("mouse", 180, Pose.Dance, 1.1f, -330),
                Friend("bear", -420, Pose.Drum, 1.6f, -540))));

    /// <summary>
    /// The child counts twice, at rest and after skipping. Counted from zero, pages 3 and 5 carry
    /// the start button, pages 4 and 6 ask for the number, and 7 explains the difference. The part
    /// gets its texts, clips, clock hand and input pane before the scene is put together, because
    /// the list of children reads the last two from it.
    /// </summary>
    public Node V7()
    {
        // Each text is used both as the written words and as the source of its clip, so naming it
        // once keeps what is read and what is heard the same.
        const string right = "Thank you! Your heart is doing a wonderful job.", wrong = "Counting is hard. Rest a little, and try once more!";
        var part = new C11_L17_V7
        {
            rightDesc = right,
            rightclip = Spoken(right),
            wrongDesc = wrong,
            wrongclip = Spoken(wrong),
            clock_clip = "fx:ticking",
        };
        (string Who, string Line, Node Seen)[] told =
        [
            ("owl", "Now it's your turn. Sit down and be very quiet.", Page(Place.LivingRoom, Mood.Evening, Pic("scenery/sofa", -420, -150, 900), Friend("owl", -420, Pose.Sit, 1.4f, -360))),
            ("owl", "Put two fingers on your wrist, just below your thumb.", Page(Place.LivingRoom, Mood.Evening, FeelsHerPulse(-400))),
            ("owl", "Can you feel it? Tap … tap … tap …", Page(Place.LivingRoom, Mood.Evening, FeelsHerPulse(-400), Heart(60, 300, 230, .8f))),
            ("owl", "Press the clock, and count the beats till the clock stops!", Page(Place.LivingRoom, Mood.Evening, Friend("owl", -560, Pose.Point, 1.5f, -440), Start())),
            ("owl", "How many beats did you count? Type the number.", Page(Place.LivingRoom, Mood.Evening, Friend("owl", -660, Pose.Write, 1.35f, -330))),
            ("rabbit happy", "Now skip or jump, and then press the clock again!", Page(Place.Garden, Skipping(-540, 1.15f, -340), Start())),
            ("owl", "And how many beats were there this time?", Page(Place.Garden, Friend("owl", -660, Pose.Think, 1.35f, -400))),
            ("owl happy",
                "Your heart is beating faster, because your muscles are hungry.",
                Page(Place.Kitchen,
                    Friend("rabbit", -560, Pose.Eat, 1.5f, -520, "🥕"),
                    Pic("🥕", -150, -330, 200), Pic("🥕", -60, -350, 200), Pic("🥕", -110, -240, 200),
                    Heart(-130, 130, 260, .4f))),
        ];
        // Written lines and clips become two lists of equal length, with the same index for the
        // same row of the table.
        part.contentList = [.. told.Select(t => t.Line)];
        // The speaker is passed along as well, since the rabbit says one of these lines and the
        // owl the others.
        part.clipList = [.. told.Select(t => Spoken(t.Line, t.Who))];
        // Its hand points up when it is turned by as much as the clock begins with.
        part.clock_second = Group("hand", 0, 0, 0, 0, AsOne(Flat("second", 0, 65, 18, 200, Color.Red, 9)).Turned(-13));
        // The outer turn of 13 cancels the -13 inside, so the hand starts upright; change one and
        // the other must follow. The hand reaches from -35 to 165 along its length, so it turns
        // about a point near its lower end, under the middle knob.
        part.clock_second.Angle = 13;
        // Gives back the board together with its field and its send button, which are wired to the
        // part below before the board goes into the scene.
        var board = TypingBoard(out var field, out var send, 240, 3);
        // The answer is a count, so letters and signs are kept out of the field.
        field.DigitsOnly = true;
        field.Changed.Add(part.onChangeTextValue);
        // The button and the field's own submit both lead to the same handler, so the number is
        // treated alike whichever way it is sent.
        send.Calls(part.onClickSubmit);
        field.Submitted.Add(part.onClickSubmit, send);
        // The wrapped board is stored and then placed in the scene from this field, so the part
        // and the scene share one node.
        part.input_pane = Later(board);
        // Table and clock come after the pages, so they stand in front of the friend at x 500 and
        // stay in view from page to page. The twelve marks go clockwise from the top, as x takes
        // the sine and y the cosine: i = 0 gives 60 at the top, i = 3 gives 15 at the right, and
        // those not divisible by 3 become dots. The hand follows the marks and the knob follows
        // the hand, so each covers what lies beneath.
        return On(Place.LivingRoom, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Seen.With(Bear(i)) : Later(t.Seen.With(Bear(i)))),
            // It stands on a table.
            Box(500, -470, 720, 220, 20, "#D9A06B", "#B07647"), Box(500, -372, 760, 40, 16, "#E8B98A", "#C98E5C"),
            Group("clock", 500, -155, 560, 560,
            [
                Pill("rim", 0, 0, 580, 580, "#F2C14E"),
                Pill("face", 0, 0, 520, 520, "#FFFDF5"),
                .. Enumerable.Range(0, 12).Select(i => i * MathF.PI / 6).Select((turn, i) => i % 3 == 0
                    ? Text($"{(i == 0 ? 60 : i * 5)}", 64, 205 * MathF.Sin(turn), 205 * MathF.Cos(turn), 110, weight: 800)
                    : Pill("mark", 215 * MathF.Sin(turn), 215 * MathF.Cos(turn), 18, 18, "#9FB2CC")),
                part.clock_second,
                Pill("middle", 0, 0, 50, 50, Color.Red),
                .. new[] { -225, 225 }.Select(x => Oval(x, -195, 120, 120, "#FFFFFF", "#D5DCEA")),
            ]).Sized(.72f),
            part.input_pane,
        ]));

        // Behind the clock somebody else rests, skips or is out of breath along with the child each time.
        static Node Bear(int line)
        {
            var bear = Friend(new[] { "bear", "panda", "fox", "zarir", "panda", "fox", "bear", "zarir" }[line], 500, Pose.Stand, 1.75f,
                -500).Feels(line switch { 1 or 2 => Feeling.Asleep, 5 => Feeling.Laughs, 6 => Feeling.Tired, 7 => Feeling.Hungry, _ => Feeling.Content });
            return line switch
            {
                5 => bear.Bobs(0, 70, .2f, .35f).Bobs(0, 70, 1, .35f),
                6 => AsOne(bear, Pic("💧", 260, 300, 130), Pic("💧", 740, 330, 130), Pic("💨", 840, 130, 220).Mirrored()),
                _ => bear,
            };
        }

        // Makes a new button at each call, one for each of the two counts, and both call the same
        // handler on the part. It is not static because it uses part, which is therefore created
        // before the table that calls it.
        Node Start() => TextButton("start", "Start", -20, -240, 330, 150, Color.Green, part.onClickStart);
    }

    public Node V8()
    {
        // The bear is needed twice on the drum page, once in the view and once in Instead, and it
        // must be the same node: a second Friend with equal arguments would be a different object
        // from the one on the page.
        Node counts = Friend("zarir", -560, Pose.Think, 1.2f, Feet), drums = Friend("bear", 0, Pose.Beg, 1.2f, Feet);
        // A question's answer must match the name of a Spot on its page, as "beat" does for the
        // drum. The first two questions spell out QuestionPage because Or is called on them, and a
        // bare new(...) has no type to call it on. On the skipping page the hoop and the ball
        // repeat the hops that Skipping uses, 80 high at .1 and .9, so the three jump in time and
        // only the rope gives the answer away.
        return AskOnPages(new LookThenTap(), Place.Beach, "rabbit",
            new QuestionPage("It has one hand, and it knows who's the fastest.", "stopwatch", View(Place.Beach, Mood.Day, 1.2f, counts,
                Spot("stopwatch", 40, -90, 500, 580, Pic(Stopwatch, 40, -100, 580), Pic(Stopwatch, 40, -160, 460).Wobbles(12, .7f), Pic("🐢", -900, 130, 330).Moves(40, 150, .1f, .6f)),
                Other("shell", "🐚", 660, -220, 360)), "Click! The turtle took nine minutes.").Or("clock 7:30"),
            new QuestionPage("Two fingers feel it: tap, tap, tap. What is it?", "pulse", View(Place.Hospital, Mood.Day, 1.5f, Friend(Doctor, -600, Pose.Listen, 1.15f, Feet),
                Spot("pulse", 80, -30, 640, 600, Pic(Pulse, 80, -30, 600), Pic(Pulse, 80, -30, 600), Heart(300, 240, 240, .5f), Mouse(520, 700, Pose.Wave).Comes(.4f)),
                Other("tummy", OnATummy, 790, -250, 280)), "Hello in there!").Or(InAnEar),
            new("A drum does it, and your heart does it, too.", "beat", View(Place.Party, Mood.Day, 1.3f, drums,
                Spot("sings", -620, -200, 380, 420, Pic("🐦", -620, -200, 420), AsOne()),
                Spot("beat", 420, -160, 500, 460, Pic("🥁", 420, -170, 500), new Instead { of = drums }, Friend("bear", 120, Pose.Drum, 1.3f, Feet).Feels(Feeling.Laughs), Heart(-200, 260, 300, .4f), Mouse(620, 720, Pose.Dance).Comes(.3f)),
                Other("trumpet", "🎺", 820, -230, 330)), "Boom, boom! And Mouse: brrrrrr!"),
            new("The ground is shaking! Who's skipping?", "skip", View(Place.SchoolYard, Mood.Day, 1.2f,
                Spot("hoop", -560, -110, 440, 560, AsOne(Friend("pip", -560, Pose.Cheer, 1.1f, Feet), Oval(-560, -230, 480, 130, Color.Clear).Edged(20, "#3DBE8B")).Bobs(0, 80, .1f, .35f).Bobs(0, 80, .9f, .35f)),
                Spot("skip", 40, -40, 520, 740, Skipping(40, 1.15f, -340, "bear"), Skipping(40, 1.15f, -340, "bear"), Friend("mouse", 40, Pose.SitOnTheGround, .5f, 330).Comes(.2f)),
                Spot("ball", 660, -90, 420, 600, AsOne(Friend("fox", 660, Pose.Hold, 1.1f, Feet, "⚽")).Bobs(0, 80, .1f, .35f).Bobs(0, 80, .9f, .35f))), "Mind your ears! Mouse is sitting on them."),
            new("Somebody ran after the bus. Who's out of breath?", "out of breath", View(Place.Hills, Mood.Evening, 1.5f,
                Spot("sad", -600, -90, 420, 600, Friend("rabbit", -600, Pose.Cry, 1.05f, Feet)),
                Spot("out of breath", 20, -80, 560, 640, Puffing("panda", 0), Friend("panda", 0, Pose.Sleep, 1.15f, Feet), Pic("💤", 60, 130, 200).Comes(.3f), Mouse(440, 750, Pose.Hush).Comes(.5f)),
                Spot("ill", 740, -90, 400, 600, Friend("bear", 740, Pose.Stand, 1.05f, Feet).Feels(Feeling.Sick))), "He's out of breath. Give him a minute. Or ten."));
    }
}
