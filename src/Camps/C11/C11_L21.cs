using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Panda writes down one whole day: sofa, sofa, sofa. So he changes one habit, and the sofa has to keep up with him.</summary>
public sealed partial class C11_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A healthy day", "🥗");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Park,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.River,
        Place.Mountains,
        Place.Sea,
    ];

    public override string[] Hosts => ["owl", "mei", "panda", "mum", "rabbit", "rabbit", "owl", "grandpa", "panda"];

    public override Word[] Words =>
    [
        new("lifestyle", Lifestyle),
        new("diet", Diet),
        new("stretch", Stretch),
        new("relax", Relax),
        new("screen time", ScreenTime),
        new("go jogging", Jogging),
        new("feel better", "😊"),
    ];

    public override Phrase[] Phrases => [("How often should we exercise?", "doing/bear/Jump"), ("If you go to bed early, you'll feel better.", "doing/panda/SleepInBed"), "I'm going to change one habit."];

    public override Phrase[] Tale => ["The friends write down one whole day.", "Panda's page says \"sofa, sofa, sofa\", and he draws a bicycle next to it."];

    const string Lifestyle = "whole day of a panda", Diet = "plate in four colours", Relax = "bear in a hammock", ScreenTime = "clock on a tablet",
        Jogging = "rabbit with a red band";

    static readonly Sprite Stretch = Doing("mouse", Pose.WakeUp);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Lifestyle, () =>
        [
            // Night, breakfast, sport and play, and he is in the middle of it.
            Group("day", 0, 0, 590, 590, [new Mask { Radius = 295 }, .. new[] { "#6D6BD0", "#FFDF7A", "#9BDD84", "#FFB3CB" }.Zip(InRows(4, 2, 296, 296), (colour, at) => Box(at.X, at.Y, 296, 296, 0, colour))]),
            .. new Sprite[] { "🛏️", "🍎", "🚲", "⚽" }.Zip(InRows(4, 2, 256, 250), (thing, at) => Pic(thing, at.X, at.Y, 196)),
            Oval(0, 0, 216, 216, Color.White), Pic("🐼", 0, 0, 190),
        ]);
        Sprite.Paint(Diet, () =>
        [
            Oval(0, 0, 590, 590, Color.White, "#DCE6F2").Edged(18, "#5FA8E8"),
            .. new[] { "#FFE0A3", "#BFE3FF", "#CDEFB8", "#FFC9C9" }.Zip(InRows(4, 2, 236, 236), (colour, at) => Oval(at.X, at.Y, 240, 240, colour)),
            .. new Sprite[] { "🍞", "🐟", "🥗", "🍎" }.Zip(InRows(4, 2, 236, 236), (food, at) => Pic(food, at.X, at.Y, 190)),
        ]);
        Sprite.Paint(Relax, () => [Pic("hammock", 0, -40, 600), Friend("bear", 0, Pose.Lie, .62f, -75).AtIt()]);
        Sprite.Paint(ScreenTime, () =>
        [
            Box(0, 0, 590, 440, 50, "#3D4457", "#2A3042"),
            Box(0, 0, 510, 370, 20, "#9FD8FF", "#D9F2FF"),
            Clock(6, 30, 0, 0, 330),
        ]);
        Sprite.Paint(Jogging, () => [Friend("rabbit", 20, Pose.Run, 1.26f, -300).AtIt().OnFace(Group("band", 0, 0, 0, 0, Box(0, 0, 324, 52, 24, "#F2444E")), -.2f, .9f)]);
        Sprite.Paint("clock-at-ten", () => [Clock(10, 0, 0, 0, 590)]);
        Sprite.Paint("dragon-page", () => [Pic("📖", 0, 0, 600), Pic("🐉", 0, 50, 360)]);
        Sprite.Paint("sleepy-mum", () =>
        [
            Box(-30, -100, 380, 300, 50, "#B9794A", "#8A5A3C"),
            // The table hides the rest of her.
            Group("mum", 0, 20, 600, 560, new Mask(), Friend("mum", -40, Pose.Stand, .86f, -455).Feels(Feeling.Asleep).AtIt().Turned(-10)),
            Pic("cornflakes", 210, -85, 220),
            Group("bowl", 10, -135, 270, 130, new Mask(), Pic("cornflakes", 0, 68, 270)),
            Pic("dragon-page", -230, -130, 150),
        ]);
    }

    static Node Class(params IEnumerable<IPiece?> with) => Page(Place.Classroom, with);

    static Node Park(params IEnumerable<IPiece?> with) => Page(Place.Park, with);

    // Ready to run: she wears her red band.
    static Node Rabbit(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend("rabbit", x, pose, size, y, holds).Behind(Group("band", 0, 0, 0, 0, Stroke("M -92 0 Q 0 18 92 0", 32, "#F2444E").Sized(size)), -.24f, .9f);

    // Whoever lies in it is covered to the chin.
    static Node Hammock(string? who, float x, float y, float size = 1) => Group("hammock", x, y, 0, 0,
        Cord("#A87943", 14, new(-560, 130), new(-400, -30)),
        Cord("#A87943", 14, new(560, 130), new(400, -30)),
        who is null ? null : Friend(who, -10, Pose.Sleep, .84f, -95),
        Cut("M -410 -50 Q -200 60 0 60 Q 200 60 410 -50 Q 260 210 0 210 Q -260 210 -410 -50 Z", 12, "#FF9A6B", "#E5705A"),
        Stroke("M -385 -10 Q -220 112 0 112 Q 220 112 385 -10", 20, "#FFF3D6"),
        Stroke("M -340 50 Q -200 164 0 164 Q 200 164 340 50", 20, "#FFD56B")).Sized(size);

    // Two trunks as far from each other as it's long.
    static Node Trees(float x, float size = 1) => AsOne(Pic("scenery/linden", x - 590 * size, 240, 1400), Pic("scenery/oak", x + 590 * size, 240, 1400));

    // What somebody did in the morning, at noon and at night.
    static Node Day(params IReadOnlyList<Node> pages) => Page(Place.Paper,
        pages.Zip(SideBySide(pages.Count, 600), (page, x) => Group("hour", x + 20, 70, 570, 860, new Mask { Radius = 40 },
            Group("view", 0, 0, World.Width, World.Height, page).Sized(.82f))));

    public Node V1()
    {
        static Node OnTheSofa(Mood mood, Pose pose, float y, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, mood),
            [Pic("scenery/sofa", 0, -230, 780), Friend("panda", 0, pose, 1.1f, y - 70), .. with]);
        Node[] Sofas() =>
        [
            OnTheSofa(Mood.Day, Pose.SitOnTheGround, -140, Pic("☀️", 160, 400, 190)),
            OnTheSofa(Mood.Evening, Pose.Read, -270, Pic("🍕", 190, -270, 170)),
            Page(new Backdrop(Place.LivingRoom, Mood.Night), Pic("scenery/sofa", 0, -230, 780), Pic(Doing("panda", Pose.Sleep), 0, -110, 640).Floating(), Pic("💤", 60, 190, 190), Pic("🌙", 160, 400, 170)),
        ];
        return Story(
            ([("owl", "Write down one whole day. What did you do?")],
                Class(
                    Friend("fox", 60, Pose.Write, .75f, -200),
                    Friend("panda", 700, Pose.Shoulders, .8f, -230).Feels(Feeling.Worried),
                    Friend("rabbit", 380, Pose.Write, .95f),
                    Friend("owl", -480, Pose.Hold, 1.75f, -600, holds: "📄"))),
            ([("rabbit happy", "I went jogging. I ate. I went jogging again.")],
                Day(
                    Park(Pic("☀️", 190, 430, 190), Rabbit(0, Pose.Run, 1.25f, -420)),
                    Page(Place.Kitchen, Rabbit(0, Pose.Eat, 1.3f, -420, "🥕")),
                    Page(new Backdrop(Place.Park, Mood.Evening), Rabbit(0, Pose.Run, 1.25f, -420)))),
            ([("fox", "Breakfast, second breakfast, lunch … My page is full.")],
                Page(Place.Restaurant,
                [
                    Friend("fox", 0, Pose.Cheer, 1.55f, -430).Feels(Feeling.Yummy),
                    Box(0, -390, 1760, 420, 30, "#FFFDF2", "#E9DDBD"),
                    .. Enumerable.Range(0, 3).Select(i => Box(0, -250 - i * 60, 1640, 6, 3, "#B9D3F0")),
                    .. new Sprite[] { "🥞", "🥐", "🍝", "🍕", "🍰", "🍲", "🥪" }.Zip(SideBySide(7, 240), (food, x) => Pic(food, x, -165 - MathF.Abs(x) * .06f, 250)),
                ])),
            ([("owl", "And you, Panda? What did you write?")],
                Class(
                    Friend("panda", 260, Pose.Stand, 1.6f, -520),
                    Box(260, 10, 560, 640, 20, "#FFFFFF", "#E6EEF7").Turned(-2),
                    Oval(-20, -60, 110, 130, "#3B3A4A"),
                    Oval(540, -60, 110, 130, "#3B3A4A"),
                    Friend("owl", -520, Pose.Point, 1.25f))),
            ([("panda shy", "Mine is very short.")],
                Class(
                    Friend("bear", 640, Pose.Ask, 1.2f),
                    Friend("owl", -700, Pose.Think, .95f),
                    Friend("panda", -60, Pose.Hold, 1.9f, -640, holds: "📄"))),
            ([("panda sad", "Sofa … sofa … sofa.")], Day(Sofas())),
            ([("bear friendly", "And where did you have lunch?"), ("panda shy", "Guess.")],
                Page(Place.LivingRoom,
                    Friend("panda", 640, Pose.Mouth, 1.25f, -280),
                    Pic("🍕", 120, 40, 220).Turned(24).Comes(2.6f),
                    Pic("🍌", -110, 40, 210).Comes(2.8f),
                    Pic("bamboo", 310, 50, 260).Turned(-12).Comes(3),
                    Pic("scenery/sofa", 80, -190, 1050),
                    Friend("bear", -600, Pose.Think, 1.5f, -480))),
            ([("owl friendly", "Every day is a new page.")],
                Page(new Backdrop(Place.Hills, Mood.Evening),
                    Pic("soft light", 40, 60, 1100),
                    Pic("☀️", 40, 120, 460),
                    Pic("📖", 40, -200, 760),
                    Friend("owl", -600, Pose.PointUp, 1.2f),
                    Friend("panda", 660, Pose.Clap, 1.15f))),
            ([("panda proud", "I'm going to change one habit.")],
                Day([.. Sofas().Take(2), Park(Friend("panda", 0, Pose.RideABike, 1.1f, -400), Pic("🦋", 180, 400, 150))])),
            ([("bear happy", "Your new lifestyle is great!")],
                Page(Place.Street,
                    Friend("panda", -420, Pose.RideABike, 1.1f).FacingRight().Moves(480, Ground, .1f, 1.2f),
                    Group("sofa", -1330, 0, 0, 0,
                        Cord("#8A5A3C", 12, new(300, -230), new(640, -190)),
                        Pic("scenery/sofa", 0, -200, 760),
                        Friend("bear", 0, Pose.SitOnTheGround, 1, -160).Feels(Feeling.Laughs)).Moves(-400, 0, .1f, 1.2f))),
            ([("panda laughs", "I feel better! And tomorrow you ride, Bear.")],
                Page(new Backdrop(Place.Hills, Mood.Evening),
                    Pic("scenery/sofa", -330, -190, 900),
                    Friend("panda", -330, Pose.Cheer, 1.05f, -200),
                    Friend("bear", 560, Pose.Head, 1.35f, -400).Feels(Feeling.Surprised),
                    Pic("🚲", 300, -250, 560))));
    }

    // Each hour of his day lacks something, and the things lie beside it like stickers.
    public Node V3()
    {
        const string opening = "I'm going to change my day! What belongs where?", wrong = "Look at the picture and at the clock again!";
        static Node Outside(float x, int hour) => AsOne(Flat("post", x, -60, 26, 520, "#5B6B8C", 10), Clock(hour, 0, x, 240, 270));
        static Node Evening(string? who = null) => Page(new Backdrop(Place.Garden, Mood.Evening),
            Trees(-60),
            Clock(8, 0, -790, 200, 260),
            Pic("🌙", 40, 360, 200),
            who is null ? Friend("panda", -260, Pose.Shoulders, 1.2f, -420).Feels(Feeling.Tired) : Hammock(who, -60, -100),
            who is null ? null : Friend("🦉", 250, Pose.Stand, .5f, -20));
        (string Word, Sprite Picture, string Wish, string Line, Vector2 Lacks, Node Before, Node After)[] day =
        [
            ("stretch", Stretch, "My back is stiff! Arms up, up, up!", "Stretch! I'm a whole head taller now!", new(430, -190),
                Page(Place.Bedroom, Clock(7, 0, -790, 200, 260), Friend("panda", -230, Pose.Shoulders, 1.5f, -480).Feels(Feeling.Tired)),
                Page(Place.Bedroom, Clock(7, 0, -790, 200, 260), Friend("mouse", 440, Pose.WakeUp, 1.5f), Friend("panda", -160, Pose.WakeUp, 1.7f, -560))),
            ("diet", PictureOf("diet"), "I'm so hungry! What's on my plate?", "A good diet: bread, fish, salad and fruit!", new(300, -170),
                Page(Place.Kitchen,
                    Clock(8, 0, -790, 200, 260),
                    Friend("panda", -270, Pose.Shoulders, 1.6f, -500).Feels(Feeling.Hungry),
                    Oval(300, -390, 900, 330, "#FFFDF5", "#E4D9C2"),
                    Pic("🫖", 620, -200, 190)),
                Page(Place.Kitchen,
                    Clock(8, 0, -790, 200, 260),
                    Friend("panda", -270, Pose.Cheer, 1.6f, -500).Feels(Feeling.Yummy),
                    Oval(300, -390, 900, 330, "#FFFDF5", "#E4D9C2"),
                    Pic(Diet, 240, -150, 400),
                    Pic("🥛", 540, -170, 230))),
            ("go jogging", "👟", "I want to run with the ducks! What do I need?", "Let's go jogging! The ducks are coming, too.", new(240, -170),
                Park(Outside(-640, 4), Friend("panda", -300, Pose.Toes, 1.2f), Pic("🦆", 460, -70, 170), Pic("🦆", 600, -90, 170)),
                Park(
                    Outside(-640, 4),
                    Pic("🦆", -470, -240, 220),
                    Pic("🦆", -260, -280, 250),
                    Pic("🦆", -10, -330, 290),
                    Friend("panda", 310, Pose.Run, 1.6f, -520).FacingRight())),
            ("screen time", PictureOf("screen time"), "Half an hour of games, please!", "Screen time! Thirty minutes, and not one more.", new(170, -50),
                Page(Place.LivingRoom, Clock(6, 0, -790, 200, 260), Friend("panda", -330, Pose.Ask, 1.5f, -460), Pic("scenery/sofa", 300, -200, 820)),
                Page(Place.LivingRoom,
                    Clock(6, 0, -790, 200, 260),
                    Pic("scenery/sofa", 100, -200, 1060),
                    Friend("panda", -80, Pose.Read, 1.15f, -320, holds: ScreenTime),
                    Pic("⏰", 430, 10, 230).Wobbles(10, 1))),
            ("relax", PictureOf("relax"), "I'm tired. I want to lie between the trees.", "Relax … Listen, the evening is so quiet.", new(140, -90), Evening(), Evening("panda")),
        ];
        var part = new C11_L21_V3
        {
            contentList = [opening],
            clipList = [Spoken(opening, "panda")],
            problems = [Ask(opening), .. day.Select(d => new Question { _questionText = d.Wish, _questionAudio = Spoken(d.Wish, "panda") })],
            answerTypeList = [.. day.Select((_, i) => (Item.ItemType)(i + 1))],
            answerList = [.. day.Select(d => d.Line)],
            answerAudios = Spoken(day.Select(d => d.Line), "panda"),
            rightAudio = "fx:right",
            wrongAudio = Spoken(wrong, "panda"),
            wrongText = wrong,
        };
        int[] mixed = [3, 0, 4, 2, 1];
        return On(Place.LivingRoom, Scene(part,
        [
            Page(Place.LivingRoom,
                Pic("scenery/sofa", 420, -190, 800),
                Pic(Lifestyle, 520, 90, 560),
                Friend("panda", -330, Pose.Hold, 1.75f, -580, holds: "✏️")),
            .. day.Select((d, i) => Later(new Node(d.Word) { With =
            {
                d.Before,
                Missing(d.Lacks, i),
                Later("whole", d.After),
            } }.Fill())),
            Later("excercise", new Node { With =
            {
                // So the day ends.
                Evening("panda").With(new Answered { answer = day.Length - 1 }),
                Plank(840, -50, 240, 960),
                mixed.Select((i, row) => Home(
                    DragCard(day[i].Word, 230, 186, day[i].Picture).Add(new C11_L21_V3_Item { itemType = (Item.ItemType)(i + 1) }).Node,
                    840, 330 - row * 190).AsThing()),
            } }.Fill()),
        ]));

        // Light falls on what is missing.
        static Node Missing(Vector2 at, int i)
        {
            var gap = Gap("gap", 300, 300).At(at.X, at.Y).With(new Slot { acceptedItemType = (Item.ItemType)(i + 1) }, LookFirst.Light(330));
            gap.Get<Shape>()!.Color = Color.Clear;
            return gap;
        }
    }

    public Node V4() => Dialogue(
        ("jun holds dragon-page at -330 -400 size 1.35", "Just one more page!", "clock-at-ten at 67 250 size 1.35, 🔦 at -40 -300, cat sleeps at 180 -290 size 1.2"),
        ("mum comes shoulders at 430 -470 size 1.3", "It's ten o'clock. Sleep, please!", "jun holds dragon-page"),
        ("jun tired holds dragon-page", "I'm not … tired … at … all.", "mum thinks"),
        ("mum friendly holds dragon-page", "If you go to bed early, you'll feel better.", "jun sleepinbed at -360 -330, 🔦 goes"),
        ("mum surprised reads", "Oh! What happens to the dragon?", "jun sleepinbed"),
        ("dad comes at 760 -400 size 1.2", "Good morning! Why is Mum asleep in the cornflakes?",
            "mum goes, clock-at-ten goes, sleepy-mum at -40 130 size 3.6, jun stands laughs at -700 -400, cat sleeps becomes cat sits at 500 -400, scenery/table at 0 -390 size 4.6"))
        .In(Mood.Night).From(6, new(Place.Kitchen)).Bare(Furnishing.Bed).Behind(Pic("soft light", -300, -60, 1100));

    static Node Blown(string word, float x, float y) => WordCard(word, 330, 120, x, y).Turned(x / 30);

    public Node V5()
    {
        var scene = FillTheGaps(
            ("The wind has blown our words into the garden!",
                Page(Place.Garden,
                    Pic("blowing-cloud", -560, 230, 520),
                    Friend("rabbit", -120, Pose.Jump, 1.4f, -560),
                    Blown("diet", -450, -30),
                    Blown("relax", 250, 330),
                    Blown("stretch", 420, 60),
                    Blown("lifestyle", 700, 250))),
            "Catch them, and put them back!",
            ("A cat's [lifestyle] is mostly sleep.",
                Page(Place.LivingRoom,
                    Pic("scenery/sofa", 0, -190, 1300),
                    Until(AsOne(Friend("🐈", -230, Pose.Sleep, 1.4f, -230), Friend("panda", 330, Pose.SitOnTheGround, 1, -190)),
                        Friend("🐈", 0, Pose.Sleep, 2.3f, -260),
                        Friend("panda", -740, Pose.Shrug, .8f)),
                    Pic("💤", 100, 330, 200))),
            ("Panda's [diet] is green.",
                Page(Place.Garden,
                    Until(AsOne(Friend("panda", -200, Pose.Eat, 1.8f, -600, holds: "bamboo"), Pic("🥬", 420, -150, 520), Pic("🥦", 760, -260, 360)),
                        Friend("panda", -200, Pose.Eat, 1.8f, -600, holds: "🥬").Round(.7f),
                        Rabbit(420, Pose.Head, 1.15f)))),
            ("How often should we [stretch]? Ask the cat!",
                Page(Place.Bedroom,
                    Until(AsOne(Friend("🐈", -200, Pose.Sit, 1.7f, -330), Friend("mouse", 420, Pose.Ask, 1.2f)),
                        Friend("🐈", -200, Pose.Bow, 1.9f, -330),
                        Friend("mouse", 420, Pose.WakeUp, 1.3f)))),
            ("[Relax], it's only a spider.",
                Page(Place.Room,
                    Cord(Color.White, 10, new(180, 20), new(180, 560)),
                    Until(AsOne(Pic("🕷️", 180, 30, 330), Friend("bear", -420, Pose.Head, 1.7f, -560).Feels(Feeling.Scared)),
                        Friend("🕷️", 180, Pose.Wave, 1.3f, -140).Floating(),
                        Friend("bear", -420, Pose.Wave, 1.7f, -560).Feels(Feeling.Shy)),
                    Friend("mouse", 490, Pose.Laugh, .8f))),
            ("[Screen time] ends when the clock rings.",
                Page(Place.Room,
                    Until(AsOne(Friend("jun", -300, Pose.Hold, 1.7f, -560, holds: ScreenTime), Pic("⏰", 420, -90, 560)),
                        Friend("jun", -300, Pose.Ears, 1.7f, -560).Feels(Feeling.Surprised),
                        Pic("⏰", 420, -40, 680).Wobbles(12, .1f)))),
            ("Snails never [go jogging].",
                Page(Place.Park,
                    Until(AsOne(Rabbit(420, Pose.Run, .9f, -250).FacingRight(), Friend("🐌", -260, Pose.Stand, 2.1f, -400)),
                        Rabbit(-600, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                        Group("ride", 0, 0, 0, 0, Pill("wheel", -200, -340, 76, 76, Red), Pill("wheel", 200, -340, 76, 76, Red), Box(0, -300, 660, 38, 19, "#8A5BD0", "#6A3FB0"), Friend("🐌", 0, Pose.Cheer, 1.45f, -245).Floating()).Moves(180, 0, .2f, 1.5f)))),
            ("After a bath I [feel better].",
                Page(Place.Bathroom,
                    Until(Friend("fox", 0, Pose.Cry, 1.35f, -330).Wears(Clothes.Bathing), Friend("fox", 0, Pose.Cheer, 1.3f, -330).Wears(Clothes.Bathing), Pic("rubber-duck", 0, 420, 170).Floating().Comes(.2f)),
                    Pic("scenery/long bath", 0, -260, 1250),
                    Pic("🫧", -480, 160, 260),
                    Pic("🫧", 480, 230, 200),
                    Pic("rubber-duck", 390, -80, 190))));
        var part = scene.Get<GapQuizPart>()!;
        foreach (var home in scene.AllBelow<DraggableItem>().Select(word => word.Node.Parent!).ToArray()) home.Destroy();
        // Only three of them lie there at a time, each with its picture.
        string[] others = ["stretch, feel better", "relax, screen time", "diet, lifestyle", "diet, screen time", "go jogging, diet", "lifestyle, screen time", "diet, lifestyle"];
        foreach (var (asked, section) in part.quizItemsList.Zip(part.correctAnswerList))
        {
            var right = Words[section - 1].Text;
            foreach (var (i, word) in Among(right, section, others[section - 1].Split(", ")).Index())
                asked.Add(Home(Group(word, 0, 0, 336, 206, new Shape { Color = Color.White, Radius = 36, Shadow = 8 }, new DraggableItem { itemIdx = word == right ? section : -1 },
                    Pic(PictureOf(word), 0, 28, 138), Text(word, 60, 0, -70, 316, 66, weight: 800)), 770, 276 - i * 222));
        }
        return scene;
    }

    public Node V6() => Song("rabbit",
        ("Stretch your fingers to the sky,",
            Page(Place.Playground,
                Friend("🦒", 430, Pose.Stand, 1.5f, -400),
                Friend("mouse", 60, Pose.WakeUp, .9f),
                Friend("rabbit", -420, Pose.WakeUp, 1.6f, -520))),
        ("pick an apple, way up high!",
            Page(Place.Playground, Friend("mouse", 640, Pose.Cheer, 1.1f), Friend("rabbit", -200, Pose.Pick, 1.45f, -440),
                Pic("🍎", 240, 340, 100).Floating(), Pic("🍎", 430, 430, 100).Floating(), Pic("🍎", 620, 320, 100).Floating(), Pic("🍎", 400, 200, 100).Floating())),
        ("Run with me around the lake,",
            Page(Place.River,
                Friend("pip", -640, Pose.Run, .6f, -230).FacingRight(),
                Friend("fox", -180, Pose.Run, 1, -320).FacingRight(),
                Friend("rabbit", 460, Pose.Run, 1.45f, -480).FacingRight())),
        ("that's enough, let's take a break!",
            Page(new Backdrop(Place.River, Mood.Evening),
                Friend("fox", -560, Pose.SitOnTheGround, 1, -280),
                Friend("pip", 600, Pose.Lie, .95f, -280),
                Pic("🦆", 250, -200, 170),
                Friend("rabbit", -20, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Tired))),
        ("Eat your greens and drink some tea,",
            Page(Place.Kitchen,
                Friend("bear", 440, Pose.Drink, 1.35f, -420, "tea"),
                Friend("rabbit", -360, Pose.Eat, 1.5f, -500, holds: "🥬"))),
        ("put the phone down, talk to me!",
            Page(Place.LivingRoom,
                Together("rabbit", Pose.Whisper, "jun", -80, 1.5f, -480),
                Pic("goldfish-bowl", 700, -190, 380),
                Pic("📱", 700, -220, 150).Turned(20))),
        ("When the moon comes, go to bed:",
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Pic("soft light", 440, 250, 760),
                Pic("🌙", 440, 250, 420),
                Friend("panda", 420, Pose.SleepInBed, .9f, -260),
                Friend("rabbit", -360, Pose.SleepInBed, 1.5f, -420))),
        ("you'll feel better, as I said!",
            Page(Place.Bedroom,
                Pic("scenery/wooden bed", 200, -280, 1150),
                Friend("fox", 560, Pose.Jump, .95f, -430).Floating(),
                Friend("panda", 130, Pose.Jump, 1.05f, -440).Floating(),
                Friend("rabbit", -520, Pose.Cheer, 1.45f, -500))));
}
