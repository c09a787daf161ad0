/*
 * Builds the nine scenes of one lesson, V1 to V9, which practise seven words and phrases from
 * "lifestyle" to "feel better". Paint registers six drawings under constant names when the module
 * loads, and the scenes then pass those names wherever a Sprite is wanted. Seven of the scenes
 * hand texts, pictures and answers to one helper that returns the finished node. V3 and V9 instead
 * fill a part object with lists and place it in a Scene beside the nodes it works with; there,
 * lists and nodes belong together by index, so a row added in one place must be matched in the
 * others.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Panda writes down one whole day: sofa, sofa, sofa. So he changes one habit, and the sofa has to keep up with him.</summary>
public sealed class C11_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A healthy day", "🥗");

    /// <summary>
    /// Nine entries in the order V1 to V9: the third, Paper, is what V3 builds on, and the ninth,
    /// Sea, is what V9 builds on. Moving a scene means moving its entry here and in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Park,
        Place.Paper,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.River,
        Place.Library,
        Place.Sea,
    ];

    /// <summary>
    /// Runs parallel to Places, one name for each scene. Rabbit stands here twice in a row because
    /// both V5 and V6 are his.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "panda", "mum", "rabbit", "rabbit", "fox", "grandpa", "panda"];

    /// <summary>
    /// These strings are keys: Paint registers a drawing under each, and the scenes use the same
    /// text as a Sprite through the conversion from string. Going through the constants keeps the
    /// two sides equal, since a retyped key would no longer name the drawing.
    /// </summary>
    const string Lifestyle = "page of a diary", Diet = "plate in four colours", Relax = "bear in a hammock", ScreenTime = "clock on a tablet",
        Jogging = "rabbit with a red band", Better = "fox is well again";

    /// <summary>
    /// Needs no entry in Paint, because it is a ready Sprite made from a friend and a pose. That is
    /// also why it is a static field and not a constant.
    /// </summary>
    static readonly Sprite Stretch = Doing("mouse", Pose.WakeUp);

    /// <summary>
    /// The runtime calls this by itself, before other code in the module uses its types, so the
    /// drawings are registered before a scene can ask for them. The attribute requires a static
    /// method without parameters or result that is at least internal. Each drawing is passed as a
    /// lambda, so its pieces are made when the lambda is called, not here.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Zip pairs each thing with one place of a grid two wide, and it stops at the shorter
        // side: a fifth picture would silently vanish unless the 4 in InRows grows too.
        Sprite.Paint(Lifestyle, () =>
        [
            Box(0, 0, 560, 580, 40, "#FFFDF2", "#FFEFC9").Edged(12, "#B58CF5"),
            Box(0, 0, 10, 560, 5, "#E4D3A8"),
            .. new Sprite[] { "🛏️", "🍎", "🚲", "📖" }.Zip(InRows(4, 2, 268, 270), (thing, at) => Pic(thing, at.X, at.Y, 210)),
        ]);
        // Both Zip calls use the same grid, so each food lands in the middle of its own coloured
        // disc. Change the spacing of 236 in both or in neither.
        Sprite.Paint(Diet, () =>
        [
            Oval(0, 0, 590, 590, Color.White, "#DCE6F2"),
            .. new[] { "#FFE0A3", "#BFE3FF", "#CDEFB8", "#FFC9C9" }.Zip(InRows(4, 2, 236, 236), (colour, at) => Oval(at.X, at.Y, 240, 240, colour)),
            .. new Sprite[] { "🍞", "🐟", "🥗", "🍎" }.Zip(InRows(4, 2, 236, 236), (food, at) => Pic(food, at.X, at.Y, 190)),
        ]);
        Sprite.Paint(Relax, () => [Pic("hammock", 0, -40, 600), Friend("bear", 0, Pose.Lie, .62f, -75).AtIt()]);
        // The tablet shows 6:30, half an hour after the six o'clock that V3 gives this picture,
        // which agrees with the thirty minutes spoken there.
        Sprite.Paint(ScreenTime, () =>
        [
            Box(0, 0, 590, 440, 50, "#3D4457", "#2A3042"),
            Box(0, 0, 510, 370, 20, "#9FD8FF", "#D9F2FF"),
            Clock(6, 30, 0, 0, 330),
        ]);
        Sprite.Paint(Jogging, () => [Friend("rabbit", 20, Pose.Run, 1.02f, -290).AtIt().OnFace(Group("band", 0, 0, 0, 0, Box(0, 0, 262, 42, 20, "#F2444E")), -.2f, .9f)]);
        // Reads from left to right as before and after: the sick fox, the arrow at the centre,
        // then the cheering fox.
        Sprite.Paint(Better, () =>
        [
            Friend("fox", -165, Pose.Stand, .66f, -250).Feels(Feeling.Sick).FacingRight(),
            Pic("🌡️", -250, 190, 150),
            Pic("shape arrow #57C568", 0, 130, 130),
            Friend("fox", 160, Pose.Cheer, .66f, -250).Feels(Feeling.Happy),
        ]);
    }

    /// <summary>
    /// Shorthand for a page in one place. The pieces may be null, so a caller can leave one out
    /// inside an expression.
    /// </summary>
    static Node Class(params IEnumerable<IPiece?> with) => Page(Place.Classroom, with);

    static Node Park(params IEnumerable<IPiece?> with) => Page(Place.Park, with);

    // A whole day on paper.
    static Node Diary(float x, float y, params Sprite[] day) => Group("diary", x, y, 0, 0,
    [
        Box(0, 0, 820, 620, 40, "#FFFDF2", "#FFEFC9").Edged(10, "#E3B36A"),
        .. day.Zip(
            InRows(day.Length, 3, 250, 270 / MathF.Max(1, (day.Length + 2) / 3 - 1)),
            (thing, at) => Pic(thing, at.X, at.Y, day.Length > 6 ? 165 : 230)).Select((thing, i) => thing.Comes(.3f + i * .25f)),
    ]);

    /// <summary>
    /// Each step pairs its spoken lines with the picture shown for them. Diary rounds up to rows of
    /// three: nine entries give (9 + 2) / 3 = 3 rows, 270 / 2 = 135 apart, with pictures of 165;
    /// three entries give one row, where Max keeps the divisor at 1, with pictures of 230. In the
    /// cycling step, Panda goes from -560 to 330 and the sofa from -1180 to -290. Both cover 890
    /// with the same last two arguments, so the cord stays the same length; change one move and the
    /// other must follow.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Write down one whole day. What did you do?")],
            Class(
                Friend("owl", -300, Pose.Hold, 1.3f, holds: "📄"),
                Friend("rabbit", 260, Pose.Write, 1.05f),
                Friend("panda", 660, Pose.Shoulders, 1.05f))),
        ([("rabbit happy", "I went jogging. I ate. I went jogging again.")],
            Class(Friend("rabbit", -620, Pose.Read, 1.2f), Diary(250, 70, Jogging, "🥕", Jogging))),
        ([("fox", "Breakfast, second breakfast, lunch … My page is full.")],
            Class(Friend("fox", -640, Pose.Read, 1.15f), Diary(250, 70, "🥞", "🥐", "🍝", "🍕", "🍰", "🍦", "🍲", "🥪", "🍪"))),
        ([("owl", "And you, Panda? What did you write?")],
            Class(Friend("owl", -380, Pose.Point, 1.3f), Friend("panda", 420, Pose.Hold, 1.25f, holds: "📄").Feels(Feeling.Scared))),
        ([("panda shy", "Mine is very short.")],
            Class(Friend("panda", 0, Pose.Eyes, 1.4f), Pic("📄", 0, -230, 260), Friend("bear", 640, Pose.Think, 1.1f))),
        ([("panda sad", "Sofa … sofa … sofa.")],
            Class(Friend("panda", -640, Pose.Read, 1.1f), Diary(250, 70, "🛋️", "🛋️", "🛋️"))),
        ([("bear friendly", "And where did you have lunch?"), ("panda shy", "Guess.")],
            Class(Friend("bear", -360, Pose.Think, 1.25f), Friend("panda", 380, Pose.Toes, 1.25f), Pic("🛋️", 0, 230, 280).Comes(2.6f))),
        ([("owl friendly", "Every day is a new page.")],
            Class(Friend("owl", -360, Pose.Hold, 1.3f, holds: "✏️"), Friend("panda", 360, Pose.Clap, 1.25f), Pic("📄", 0, -60, 330).Comes(.8f))),
        ([("panda proud", "I'm going to change one habit.")],
            Class(Friend("panda", -600, Pose.Hold, 1.2f, holds: "✏️"), Diary(290, 60, "🛋️", "shape arrow #57C568", "🚲"))),
        ([("bear happy", "Your new lifestyle is great!")],
            Park(
                Friend("panda", -560, Pose.RideABike, 1.05f).FacingRight().Moves(330, Ground, .3f, 3),
                Group("sofa", -1180, 0, 0, 0,
                    Friend("bear", 0, Pose.SitOnTheGround, .9f, -210),
                    Pic("🛋️", 0, -230, 560),
                    Cord("#8A5A3C", 12, new(250, -230), new(480, -160))).Moves(-290, 0, .3f, 3))),
        ([("panda laughs", "I feel better! And tomorrow you ride, Bear.")],
            Park(
                Pic("🛋️", 380, -180, 620),
                Friend("panda", -260, Pose.Cheer, 1.3f),
                Pic("💦", -80, 250, 150),
                Friend("bear", 400, Pose.Sit, .95f, -250).Feels(Feeling.Surprised))));

    /// <summary>
    /// Four scenes to watch come first, then four pictures and three questions. The middle string
    /// of a question must equal one of the picture words exactly. "diet" answers none of the three,
    /// so it remains as a wrong choice even at the end.
    /// </summary>
    public Node V2() => LookFirst.ThenTap(Place.Park, Staging.Balloons,
        [
            ("mei", "How often should we exercise? Every day, for an hour!",
                Park(Friend("mei", -200, Pose.Jump, 1.35f), Friend("jun", 300, Pose.Jump, 1.2f), Clock(9, 0, 720, 220, 300))),
            ("mouse tired", "First I stretch. I'm nearly a metre long!",
                Park(Friend("mouse", -160, Pose.WakeUp, 1.9f).Does(Pose.PointUp, 2), Pic("tape-measure", 420, -190, 360))),
            ("grandpa content", "After lunch I relax. Do you hear the birds?",
                Park(
                    Pic("hammock", 0, -60, 960),
                    Friend("grandpa", 0, Pose.Lie, .95f, -130),
                    Pic("🐦", -620, 180, 190),
                    Pic("🎵", -470, 300, 100).Comes(1))),
            ("mum", "Your screen time is over, Jun. The trees are waiting!",
                Park(
                    Friend("mum", -460, Pose.Point, 1.2f),
                    Pic(ScreenTime, 20, -130, 380),
                    Friend("jun", 480, Pose.Shoulders, 1.2f).Does(Pose.Climb, 2.2f))),
        ],
        [("relax", Relax), ("stretch", Stretch), ("diet", Diet), ("screen time", ScreenTime)],
        ("Mouse does it before breakfast, arms up!", "stretch", "And now you! Up, up, up!"),
        ("What does Grandpa do in his hammock?", "relax", "Shh! He's busy."),
        ("Half an hour, and then the tablet sleeps. What's that?", "screen time", "Right. Now the ball is waiting."));

    /// <summary>
    /// Everything comes from the day table: a row's index gives its answer, its gap and its card.
    /// The learner drags a word picture into the gap of each day scene, and the row holds that
    /// scene both before and after.
    /// </summary>
    public Node V3()
    {
        // Each sentence is kept once and used both as text and for Spoken, so what is read and
        // what is heard cannot drift apart.
        const string opening = "I'm going to change my day! What belongs where?", wrong = "Look at the picture and at the clock again!";
        (string Word, Sprite Picture, int Hour, string Line, Node Before, Node After)[] day =
        [
            ("stretch", Stretch, 7, "Stretch! He's a whole head taller now!",
                Page(Place.Bedroom, Friend("panda", -300, Pose.SleepInBed, 1.3f), Friend("mouse", 460, Pose.SleepInBed, 1.7f)),
                Page(Place.Bedroom, Friend("panda", -300, Pose.WakeUp, 1.5f), Friend("mouse", 460, Pose.WakeUp, 1.8f))),
            ("diet", Diet, 8, "A good diet: fruit, bread and milk!",
                Page(Place.Kitchen, Friend("panda", -420, Pose.Shoulders, 1.4f).Feels(Feeling.Hungry), Pic("🍽️", 360, -110, 620)),
                Page(Place.Kitchen, Friend("panda", -420, Pose.Cheer, 1.4f), Pic(Diet, 360, -60, 640))),
            ("go jogging", Jogging, 4, "Go jogging, Panda! The ducks want to come, too.",
                Page(Place.Park, Pic("gate", 0, 40, 860), Pic("👟", -140, -310, 260), Pic("👟", 180, -310, 260)),
                Page(Place.Park,
                    Friend("panda", -260, Pose.Run, 1.4f),
                    Pic("🦆", 240, -230, 260),
                    Pic("🦆", 520, -230, 260),
                    Pic("🦆", 780, -230, 260))),
            ("screen time", ScreenTime, 6, "Screen time! Thirty minutes, and not one more.",
                Page(Place.LivingRoom,
                    Friend("panda", -480, Pose.Think, 1.4f),
                    Box(330, -20, 780, 560, 60, "#3D4457", "#2A3042"),
                    Box(330, -20, 690, 480, 20, "#20263A")),
                Page(Place.LivingRoom, Friend("panda", -480, Pose.Clap, 1.4f), Pic(ScreenTime, 330, -20, 800))),
            ("relax", Relax, 8, "Relax … Listen, the evening is so quiet.",
                Page(new Backdrop(Place.Garden, Mood.Evening), Pic("hammock", 0, -40, 980), Pic("🌙", 600, 320, 200)),
                Page(
                    new Backdrop(Place.Garden, Mood.Evening),
                    Pic("hammock", 0, -40, 980),
                    Friend("panda", 0, Pose.Lie, 1, -110),
                    Pic("🌙", 600, 320, 200))),
        ];
        // problems holds six entries, the opening and then a new empty Question for each row,
        // while the answer lists hold five. Row i therefore sits at problems[i + 1] but at
        // answerList[i]. Item types are counted from 1, so "stretch" is 1 and "relax" is 5.
        var part = new C11_L21_V3
        {
            contentList = [opening],
            clipList = [Spoken(opening, "panda")],
            problems = [Ask(opening), .. day.Select(_ => new Question())],
            answerTypeList = [.. day.Select((_, i) => (Item.ItemType)(i + 1))],
            answerList = [.. day.Select(d => d.Line)],
            answerAudios = Spoken(day.Select(d => d.Line), "panda"),
            rightAudio = "fx:right",
            wrongAudio = Spoken(wrong, "panda"),
            wrongText = wrong,
        };
        // The order of the cards from left to right, as indexes into day: screen time, stretch,
        // relax, go jogging, diet. No card stands at the position of its own row, so the order
        // gives nothing away. Each index must occur exactly once, or some gap would have no card;
        // a sixth row needs a 5 here and a 6 in SideBySide.
        int[] mixed = [3, 0, 4, 2, 1];
        // The children keep the order of problems: opening first, then the five days, and the
        // cards last. A gap and its card match through the same i + 1: the first card has i = 3
        // and type 4, which fits only the fourth day, screen time. The "whole" panel has the same
        // place and size as "picture", so the scene after covers the one before. The moon goes to
        // the last row by position, so "relax" has to stay last.
        return On(Place.Paper, Scene(part,
        [
            Group("opening", 0, 0, 0, 0, Friend("panda", -560, Pose.Point, 1.25f), Pic(Lifestyle, 260, 40, 760)),
            .. day.Select((d, i) => Later(Group(d.Word, 0, 0, 0, 0,
                Clock(d.Hour, 0, -560, 215, 330),
                // The sun or the moon tells which eight o'clock it is.
                Pic(i == day.Length - 1 ? "🌙" : "☀️", -560, -20, 150),
                Panel("picture", 195, 140, 1010, 590, Color.White, Photo(d.Before, 0, 0, 980)),
                Gap("gap", 210, 210).At(205, -30).With(new Slot { acceptedItemType = (Item.ItemType)(i + 1) }),
                Later("whole", Panel("", 195, 140, 1010, 590, Color.White, new Springy(), Photo(d.After, 0, 0, 980)))))),
            Later("excercise", AsOne(mixed.Zip(SideBySide(5, 226), (i, x) =>
                Home(
                    DragCard(day[i].Word, 196, 196, day[i].Picture).Add(new C11_L21_V3_Item { itemType = (Item.ItemType)(i + 1) }).Node,
                    195 + x, -258)))),
        ]));
    }

    /// <summary>
    /// Each line gives the speaker with stage words, the text, and then what else is on stage,
    /// parted by commas. The torch first stands on its own; in the fourth line Mum holds it and "🔦
    /// goes" removes the loose one, so these two directions belong together.
    /// </summary>
    public Node V4() => Dialogue(
        ("jun reads", "Just one more page!", "🔦"),
        ("mum comes shoulders", "It's ten o'clock. Sleep, please!", "jun reads"),
        ("jun tired shoulders", "I'm not … tired … at … all.", "mum thinks"),
        ("mum friendly holds 🔦", "If you go to bed early, you'll feel better.", "jun sleepinbed, 🔦 goes"),
        ("mum surprised reads", "Oh! What happens to the dragon?", "jun sleepinbed"),
        ("dad comes", "Good morning! Why is Mum asleep in the cornflakes?", "mum sleeps, jun laughs, cornflakes")).In(Mood.Night);

    /// <summary>
    /// Square brackets mark the words that become gaps, and they may hold a phrase or a capital
    /// letter, as in "[Screen time]". The opening sentence promises seven words, so it must change
    /// if a sentence is added or removed.
    /// </summary>
    public Node V5() => FillTheGaps(
        ("The wind has blown seven words into the garden.",
            Page(Place.Garden, Friend("rabbit", -260, Pose.Run, 1.35f), Pic("blowing-cloud", 420, 180, 480))),
        "Catch them, and put them back!",
        ("A cat's [lifestyle] is mostly sleep.", Page(Place.LivingRoom, Pic("🛋️", 0, -150, 1100), Pic("sleeping-cat", 0, 20, 560))),
        ("Panda's [diet] is green.", Page(Place.Garden, Friend("panda", -260, Pose.Eat, 1.5f, holds: "bamboo"), Pic("🥬", 420, -140, 460))),
        ("How often should we [stretch]? Ask the cat!",
            Page(Place.Bedroom, Friend("🐱", -60, Pose.WakeUp, 1.15f), Friend("mouse", 520, Pose.WakeUp, 1.3f))),
        ("[Relax], it's only a spider.",
            Page(Place.Room,
                Friend("bear", -420, Pose.Head, 1.15f).Feels(Feeling.Scared),
                Pic("🕷️", 330, 20, 330),
                Cord(Color.White, 10, new(330, 160), new(330, 560)))),
        ("[Screen time] ends when the clock rings.",
            Page(Place.Room, Friend("jun", -440, Pose.Shoulders, 1.4f), Pic(ScreenTime, 260, -60, 620), Pic("⏰", 740, 180, 280))),
        ("Snails never [go jogging].", Page(Place.Park, Friend("snail", -260, size: 2.2f), Pic(Jogging, 500, -40, 640))),
        ("After a bath I [feel better].",
            Page(Place.Bathroom, Friend("fox", 0, Pose.Cheer, 1.5f), Pic("🫧", -420, 160, 260), Pic("🫧", 440, 230, 200))));

    /// <summary>
    /// Eight lines in four rhyming pairs, and each pair keeps one place: playground, river,
    /// kitchen, bedroom. Only the bedroom changes its mood inside a pair, from night to the plain
    /// backdrop, so that the friends wake up for the last line. Rabbit, the singer, is on each
    /// page.
    /// </summary>
    public Node V6() => Song("rabbit",
        ("Stretch your fingers to the sky,",
            Page(Place.Playground,
                Friend("rabbit", -480, Pose.WakeUp, 1.3f),
                Friend("mouse", 0, Pose.WakeUp, 1.7f),
                Friend("bear", 500, Pose.WakeUp, 1.1f))),
        ("pick an apple, way up high!",
            Page(Place.Playground, Friend("rabbit", -480, Pose.Pick, 1.15f), Friend("panda", 460, Pose.Pick, 1.05f))),
        ("Run with me around the lake,",
            Page(Place.River, Friend("rabbit", -520, Pose.Run, 1.25f), Friend("fox", 0, Pose.Run, 1.15f), Friend("pip", 500, Pose.Run, 1.2f))),
        ("that's enough, let's take a break!",
            Page(Place.River,
                Friend("rabbit", -500, Pose.SitOnTheGround, 1.2f),
                Friend("fox", 40, Pose.SitOnTheGround, 1.1f),
                Friend("pip", 560, Pose.Lie, 1.1f))),
        ("Eat your greens and drink some tea,",
            Page(Place.Kitchen, Friend("rabbit", -440, Pose.Eat, 1.3f, holds: "🥬"), Friend("bear", 400, Pose.Drink, 1.15f))),
        ("put the phone down, talk to me!",
            Page(Place.Kitchen, Friend("rabbit", -420, Pose.Mouth, 1.3f), Friend("jun", 340, Pose.Listen, 1.25f), Pic("📱", 760, -290, 150))),
        ("When the moon comes, go to bed:",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Friend("rabbit", -420, Pose.SleepInBed, 1.2f),
                Friend("panda", 400, Pose.SleepInBed, 1.05f),
                Pic("🌙", 0, 330, 190))),
        ("you'll feel better, as I said!",
            Page(Place.Bedroom,
                Friend("rabbit", -460, Pose.Cheer, 1.3f),
                Friend("panda", 60, Pose.Dance, 1.15f),
                Friend("fox", 560, Pose.Dance, 1.1f))));

    /// <summary>
    /// Each of the five words is the answer to exactly one question, in another order than the
    /// list: the first answer, "feel better", stands second. The answer strings must match the list
    /// letter for letter.
    /// </summary>
    public Node V7() => Asking.InLights(new(Place.River), Friend("fox", -760, Pose.Think, .95f),
        [("relax", Relax), ("feel better", Better), ("go jogging", Jogging), ("diet", Diet), ("lifestyle", Lifestyle)],
        ("Fox was ill, but he slept and drank tea. How is it now?", "feel better", "He's hungry again. All is well!"),
        ("She puts on her shoes and runs past every bench.", "go jogging", "Good morning, ducks!"),
        ("Fish on Monday, salad on Tuesday, apples every day!", "diet", "Carrots, too, says Rabbit."),
        ("How do you live: do you sleep, eat, play and move well?", "lifestyle", "Change one small thing at a time."),
        ("Bear has found Grandpa's hammock! What does he do there?", "relax", "Don't push him too hard."));

    /// <summary>
    /// One card for each of the seven words that V5 turns into gaps, with its picture and a
    /// sentence that contains the word itself.
    /// </summary>
    public Node V8() => ReadTheCard(
    [
        new("lifestyle", Lifestyle, "My lifestyle is half bamboo, half bicycle.", ""),
        new("diet", Diet, "A good diet has many colours.", ""),
        new("stretch", Stretch, "Stretch your arms and yawn like a lion.", ""),
        new("relax", Relax, "Breathe out, and relax your shoulders.", ""),
        new("screen time", ScreenTime, "After screen time comes tree time.", ""),
        new("go jogging", Jogging, "Let's go jogging, but slowly!", ""),
        new("feel better", Better, "One hug, and I feel better.", ""),
    ]);

    /// <summary>
    /// Ten diary lines lack their last word or phrase, and ten boats carry the single words to fill
    /// them. A phrase is written with a comma, as in "screen,time", and needs one boat for each
    /// part.
    /// </summary>
    public Node V9()
    {
        const string opening = "I've read my whole week. Help me!";
        // Phrases are split here, so each part of an Answer below must occur in this list. The
        // order also fixes the places of the boats, two rows of five; an eleventh word needs a
        // larger count in InRows, or Zip drops its boat while its card remains.
        string[] words = ["lifestyle", "diet", "stretch", "relax", "screen", "time", "go", "jogging", "feel", "better"];
        (string Line, string Answer, Sprite Picture)[] asked =
        [
            ("My bed, my food, my bicycle: all together it's my …", "lifestyle", "🛋️"),
            ("I'm as long as a cat when I …", "stretch", Doing("panda", Pose.WakeUp)),
            ("Vegetables, fish and fruit: that's a healthy …", "diet", "🥦"),
            ("The tablet has a clock now. It counts my …", "screen,time", ScreenTime),
            ("Rabbit knocks at seven. We put on our shoes and …", "go,jogging", "👟"),
            ("If you go to bed early, tomorrow you'll …", "feel,better", Doing("panda", Pose.SleepInBed)),
            ("After work I lie in the grass and …", "relax", Doing("panda", Pose.Lie)),
            ("Thirty minutes of games were enough. It was my …", "screen,time", "🎮"),
            ("I had a cold. I drank tea, and now I …", "feel,better", Doing("panda", Pose.Drink)),
            ("How often do our legs need fun? Every day! Let's …", "go,jogging", Doing("panda", Pose.Run)),
        ];
        // cards and cardTransList both follow words, so the card and the boat at one index carry
        // the same word. Ask receives the answer with its comma still in it.
        var part = new C11_L21_V9
        {
            isRandom = false,
            limit_count = 1,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. words.Select(w => new Card { _identifier = w, _rightaudio = Spoken(w) })],
            cardTransList = [.. words.Zip(InRows(10, 5, 282, 172, 225, -155), (word, at) => Boat(word, at))],
            content = Later(Group("opening", 0, 0, 0, 0,
                Box(225, 200, 1400, 420, 50, "#FFFDF2", "#FFEFC9"),
                Friend("panda", -180, Pose.Read, .62f, 20),
                Says(opening, 420, 200, 880))),
            contentclip = Spoken(opening, "panda"),
        };
        // Set after the initializer because it reads part.cardTransList, and part cannot be read
        // while it is still being created. The group holds the very nodes that are in the list,
        // not a second set of boats.
        part.PanelTrans = Later(Group("boats", 0, 0, 0, 0, part.cardTransList));
        // The questions go in first and in the order of asked, the same as problems. Only the
        // first is built without Later. The boats and the opening are the same nodes that part
        // holds, so they must be placed here and not built again.
        return WithCounter(
            On(Place.Sea, Scene(part, [.. asked.Select((a, i) => i == 0 ? Question(a) : Later(Question(a))), part.PanelTrans, part.content, Host()])),
            part, Grows.Ship)
            .Ends("panda", "No sofa on board! … Well, a small one.");

        // What the words are missing in, as a line of Panda's diary.
        static Node Question((string Line, string Answer, Sprite Picture) asked)
        {
            // "diet" gives one piece and "go,jogging" gives two. The number of pieces decides both
            // the names of the answer nodes and where the boxes stand.
            var pieces = asked.Answer.Split(',');
            // Each yellow box is there from the start, while its word is wrapped in Later at the
            // same spot. One piece is named "answer", two are "answer0" and "answer1". Only the
            // lifestyle line has a second picture, the bicycle in the place of the sofa; the other
            // nine put a null in the list instead.
            return Group("question", 0, 0, 0, 0,
            [
                Box(225, 200, 1400, 420, 50, "#FFFDF2", "#FFEFC9"),
                Named("0", Group("", -230, 200, 0, 0, Pic(asked.Picture, 0, 0, 360))),
                asked.Answer == "lifestyle" ? Later("1", Group("", -230, 200, 0, 0, Pic("🚲", 0, 0, 360, new Springy()))) : null!,
                .. pieces.SelectMany((piece, i) => new[]
                {
                    Box(At(i), 200, 390, 150, 40, "#FFE9A8").Edged(8, Color.Yellow),
                    Later(pieces.Length == 1 ? "answer" : $"answer{i}", Text(piece, 92, At(i), 200, 370, weight: 800)),
                }),
            ]);

            // Centres the boxes around 440: one stands at 440, two at 230 and 650. Boxes 390 wide
            // at steps of 420 leave 30 between them. A third would reach 1055, past the paper's
            // right edge at 925, so an answer can have at most two parts.
            float At(int i) => 440 + (i - (pieces.Length - 1) / 2f) * 420;
        }

        // The hull hangs just below the card: the card is 96 high, so its lower edge is 48 under
        // its centre, and the deck starts at 50. Cards 256 wide at steps of 282 leave 26 between
        // neighbours, so a longer hull or a wider card soon touches the next boat.
        static Node Boat(string word, Vector2 at) => WordCard(word, 256, 96, at.X, at.Y + 14)
            .With(Cut("M -120 0 H 120 Q 100 44 60 44 H -60 Q -100 44 -120 0 Z", 12, "#C08552", "#8A5A3C").At(0, -50));
    }
}
