using System.Runtime.CompilerServices;
using static Kestova.Camps.Alive;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Fox never brushes his teeth, and a germ phones its cousins. In the end they look for a new home, and Bear laughs: something tickles him.</summary>
public sealed class C7_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Healthy and strong", "💪");

    public override Place[] Places =>
    [
        Place.Kitchen, Place.Garden, Place.SchoolYard, Place.SchoolYard, Place.Bathroom, Place.Playground, Place.Restaurant, Place.Market,
    ];

    public override string[] Hosts => ["fox", "rabbit", "jun", "owl", "pip", "bear", "fox", "mouse"];

    public override Word[] Words =>
    [
        new("habit", Habit),
        new("exercise", Exercise),
        new("germs", Germ),
        new("snack", Snack),
        new("fresh air", FreshAir),
    ];

    public override Phrase[] Phrases => ["Do you brush your teeth?", "I always brush my teeth.", "I never eat vegetables."];

    public override Phrase[] Tale => ["Fox eats only sweets for a week.", "On Sunday he can't even bite a banana."];

    const string Waiter = "🤵🏻", Germ = "germ", Habit = "habit", Exercise = "exercise", Snack = "snack", FreshAir = "fresh air";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Germ, 512, () => Group("", 0, 0, 500, 500,
            Pic("🦠", 0, 0, 490),
            Face(0, 40, 490)));
        Sprite.Paint(Habit, 512, () => Group("", 0, 0, 500, 500,
            Flat("calendar", 0, 0, 480, 480, Color.White, 50),
            Flat("month", 0, 185, 480, 110, "#F2647A", 50),
            Group("week", 0, 70, 0, 0, SideBySide(7, 64).Select(x => Pic("⭐", x, 0, 66))),
            Pic("🪥", 0, -95, 280)));
        Sprite.Paint(Exercise, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("bear", Pose.Cheer), 0, -30, 600),
            Dumbbell(-190, 200),
            Dumbbell(190, 200)));
        Sprite.Paint(Snack, 512, () => Group("", 0, 0, 500, 500,
            Pic("🍎", -80, 70, 270),
            Pic("🍌", 110, 60, 230),
            Flat("box", 0, -110, 440, 220, "#58BFFF", 44),
            Flat("edge", 0, -20, 470, 50, "#8AD5FF", 24),
            Pic("⭐", 0, -125, 120)));
        Sprite.Paint(FreshAir, 512, () => Group("", 0, 0, 640, 640,
            Flat("frame", 110, 40, 400, 520, Color.White, 30),
            Flat("sky", 110, 40, 350, 470, "#9FDCFF", 20),
            Pic("☁️", 150, 130, 200),
            Pic("🌳", 130, -110, 220),
            Flat("curtain", -110, 190, 270, 84, "#FF8FB8", 42).Turned(-18),
            Flat("curtain", -90, 110, 230, 70, "#FFB3CF", 35).Turned(-8),
            Pic(Doing("mei", Pose.Shoulders), -160, -120, 400),
            Pic("🌬️", 270, -190, 130)));
    }

    static Node Dumbbell(float x, float y) => Group("dumb-bell", x, y, 0, 0,
        Flat("bar", 0, 0, 150, 22, "#8796B5", 10),
        Flat("weight", -70, 0, 44, 110, "#3B4A66", 16),
        Flat("weight", 70, 0, 44, 110, "#3B4A66", 16));

    static Node Little(float x, float y = -300, float size = 130, Sprite? with = null) => Group("little germ", x, y, size, size,
        Pic(Germ, 0, 0, size),
        with is null ? null : Pic(with, size * .6f, -size * .2f, size * .62f));

    /// <summary>A look into somebody's mouth.</summary>
    static Node Mouth(params IEnumerable<IPiece?> inside) => Page(Place.Paper,
    [
        Flat("gums", 0, 0, 1960, 1120, "#E8647A", 0),
        Flat("throat", 0, 30, 1500, 760, "#A9304E", 330),
        Pill("tongue", 0, -430, 1500, 420, "#FF8FA0"),
        .. SideBySide(7, 270).Select(x => Flat("tooth", x, 440, 250, 300, Color.White, 70)),
        .. SideBySide(7, 270).Select(x => Flat("tooth", x, -480, 250, 270, Color.White, 70)),
        .. inside,
    ]);

    public Node V1() => Story(
        ([("fox", "I never eat vegetables. Today is Sweet Monday!")],
            Page(Place.Kitchen,
                Friend("fox", -480, Pose.Eat, 1.1f, holds: "🍭").Feels(Feeling.Yummy),
                Friend("rabbit", 480, Pose.Stand, 1.15f).Does(Pose.Cheer, 2.2f),
                Table(0, Ground, 620, 190, "#FFF3D6"),
                Pic("🥕", -170, -110, 150).Moves(170, -110, 1.2f, .9f),
                Pic("🥕", -90, -130, 150).Moves(240, -130, 1.4f, .9f),
                Pic("🍬", -230, -125, 100))),
        ([("rabbit", "Do you brush your teeth?"), ("fox", "Why? On Tuesday I only eat soft sweets.")],
            Page(Place.Kitchen,
                Friend("rabbit", -700, Pose.Hold, 1.1f, holds: "🪥"),
                Friend("fox", -250, Pose.Eat, 1.15f, holds: "🍬").FacingRight(),
                Pill("closer", 430, 60, 680, 680, Color.White,
                    Pill("gum", 0, 0, 630, 630, "#E8647A"),
                    Pic("🦷", 0, -90, 440),
                    Pic("⛱️", 110, 190, 230),
                    Little(-30, 140, 170)).Comes(2))),
        ([(Germ, "Hello, cousins! There's sugar here. Come quickly!")],
            Mouth(
                Little(-520, -160, 330, "📱"),
                Pic("🍬", -160, -250, 170),
                Little(1150, -180, 260, "🧳").Moves(130, -180, 1, 2),
                Little(1300, -180, 210, "🧳").Moves(440, -180, 1.3f, 2),
                Little(1450, -180, 240, "🧳").Moves(740, -180, 1.6f, 2))),
        ([("bear", "Exercise! One, two, up!"), ("fox", "I can't. My legs are made of jelly.")],
            Page(Place.Playground,
                Friend("bear", -430, Pose.Jump, 1.15f),
                Friend("pip", -760, Pose.Jump),
                Friend("fox", 330, Pose.Lie, 1.25f).Feels(Feeling.Tired),
                Pic("red jelly", 690, -260, 190))),
        ([("panda", "Come out! Fresh air is good for you."), ("fox", "This door is too heavy.")],
            Page(Place.LivingRoom,
                Flat("garden", -60, 20, 480, 730, "#9FDCFF", 30),
                Pic("🌳", -190, 20, 300),
                Pic("☁️", 80, 320, 170),
                Friend("panda", -10, Pose.Wave, .95f),
                Flat("door", 280, 20, 180, 760, "#C98E5C", 24),
                Pill("handle", 220, 0, 40, 40, Color.Yellow),
                Friend("fox", 500, Pose.Push, 1.05f).AtIt().Feels(Feeling.Effort))),
        ([("fox", "One more sweet … or not.")],
            Page(Place.LivingRoom,
                Friend("fox", -150, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Sick),
                Pic("🍭", -560, -250, 190),
                Pic("🍬", 230, -290, 130),
                Pic("🍫", 400, -280, 150),
                Little(560, -200, 230),
                Little(760, -240, 170))),
        ([("fox", "Just a banana, please. Ouch! It's too hard!")],
            Page(Place.Garden,
                Friend("fox", -400, Pose.Eat, 1.2f, holds: "🍌").Does(Pose.Mouth, 1.8f).Feels(Feeling.Cries, 1.8f),
                Pic("💥", -620, 40, 190).Comes(1.8f).Leaves(2.6f),
                Friend("mouse", 380, Pose.Stand, 1.9f).Does(Pose.Eat, 2.6f).Gets("🍌", 2.6f))),
        ([("owl", "Oh! They have a swimming pool in there!")],
            Mouth(
                Pill("pool", 120, -215, 1000, 210, "#58BFFF"),
                Little(-220, -110, 230),
                Little(60, -130, 190),
                Little(330, -100, 240, "🏖️"),
                Pic("⛱️", -560, -120, 330),
                Pic("🛟", 560, -180, 170),
                Pic("🎶", 170, 110, 140),
                Friend("owl", 730, Pose.Hold, 1.15f, holds: "🔍").Feels(Feeling.Surprised))),
        ([("fox", "Out! Out! Out!")],
            Page(Place.Bathroom,
                Friend("fox", -330, Pose.BrushTeeth, 1.35f),
                Pic("🫧", -330, 190, 260),
                Pic("🫧", -110, 60, 200),
                Little(0, 40, 150, "🧳").Moves(420, -290, .4f, 1.1f).Moves(1200, -290, 1.6f, 2),
                Little(-60, 60, 130, "🧳").Moves(330, -300, 1, 1.1f).Moves(1200, -300, 2.2f, 2),
                Little(-100, 80, 170, "🧳").Moves(240, -280, 1.7f, 1.1f).Moves(1200, -280, 2.9f, 2))),
        ([("fox", "Crunch! Listen to that! I can bite again!")],
            Page(Place.Playground,
                Friend("bear", 420, Pose.Jump, 1.1f),
                Friend("fox", -260, Pose.Eat, 1.15f, holds: "🥕").Does(Pose.Cheer, 2)
                    .Moves(-260, 10, 2, .5f).Moves(-260, Ground, 2.5f, .5f)
                    .Moves(-260, 10, 3, .5f).Moves(-260, Ground, 3.5f, .4f),
                Friend("rabbit", -680, Pose.Clap))),
        ([("fox", "I always brush my teeth now. It's my new habit.")],
            Page(Place.Bathroom,
                Friend("fox", -350, Pose.Hold, 1.3f, holds: "🪥").Feels(Feeling.Proud),
                Pic("✨", -190, 250, 130),
                Big(Habit, 330, 30, 560))),
        ([("bear", "Fox? Something is tickling me."), (Germ, "Good evening. Is there a room free?")],
            Page(new Backdrop(Place.Bedroom, Mood.Evening),
                Friend("fox", -680, Pose.Stand).Feels(Feeling.Surprised),
                Friend("bear", -60, Pose.Stand, 1.3f).Feels(Feeling.Worried),
                Little(-190, -20, 170, "🧳").Comes(1.6f),
                Little(0, -50, 140, "🧳").Comes(1.8f),
                Little(150, -30, 120, "🧳").Comes(2),
                Pic("🪥", 560, -150, 330))))
        .Speaks(Germ, with: "mouse");

    public Node V2() => TellAndAsk(
    [
        Taught("habit", "Washing your hands is a good habit.", "Shoes off at the door, always! What do we call that?"),
        Taught("exercise", "Your heart likes exercise. Run, swim or dance!", "Bear is warm, and his arms are strong. What does he do?"),
        Taught("germs", "Germs are so small that you can't see them.", "Soap and water send them away."),
        Taught("snack", "A snack is a little food between meals.", "It's only ten o'clock, but you are a bit hungry."),
        Taught("fresh air", "Open the window! Your room needs fresh air.", "You can't see it or eat it, but you need it."),
    ], Telling.Photos).ToldOn(
        Page(Place.Bathroom,
            Friend("fox", -60, Pose.Wash, .9f),
            Pic("🫧", 60, 30, 130).Comes(.4f),
            Pic("🧼", 250, -210, 190),
            Pic("⭐", 180, 70, 110).Comes(1),
            Pic("⭐", 290, 20, 110).Comes(1.4f)).Bare(),
        Page(Place.Park,
            Friend("bear", -80, Pose.Cheer, .85f).Bobs(0, 60, .2f).Bobs(0, 60, .9f),
            Dumbbell(-232, 0).Bobs(0, 60, .2f).Bobs(0, 60, .9f),
            Dumbbell(72, 0).Bobs(0, 60, .2f).Bobs(0, 60, .9f),
            Pic("❤️", 250, -90, 190).Grows(1.25f, .2f, .4f).Grows(.85f, .6f, .4f).Grows(1.25f, 1, .4f)),
        Page(Place.Kitchen,
            Friend("owl", -110, Pose.Hold, .85f, holds: "🔍"),
            Little(160, -60, 220),
            Little(300, -190, 170),
            Little(120, -240, 140)).Bare(),
        Page(Place.Classroom,
            Friend("rabbit", 260, Pose.Cheer, .8f).Feels(Feeling.Hungry),
            Big(Snack, -60, -150, 360)).Bare(),
        Page(Place.Bedroom,
            Big(FreshAir, 65, -110, 520)).Bare());

    public Node V3() => NameThem(
    [
        Taught("exercise", "Ten jumps, and your cheeks are red."),
        Taught("germs", "They love dirty hands."),
        Taught("snack", "An apple fits into every pocket."),
        Taught("fresh air", "Take a deep breath!"),
        Taught("habit", "Small today, big in a year."),
    ], tells: true, housed: false).OnceNamed(Cupboards(5, 366, "#7FC79A"),
        Up("bear", Pose.Jump),
        AsOne(Pic("✋🏻", 0, 0, 250), Little(-60, 60, 90), Little(60, 90, 80), Little(10, -30, 90)),
        AsOne(Pic(Snack, -40, -20, 210), Up("mouse", Pose.Eat, 100, .45f, "🍎")),
        AsOne(Up("mei", Pose.Shoulders), Pic("🌬️", 400, 100, 130).Moves(120, 90, .2f, .6f)),
        AsOne(Pic(Habit, 0, 0, 230), Pic("⭐", 0, 130, 90).Comes(.2f).Grows(1.6f, .4f, .5f)));

    // Break in the yard: who is found feels better at once, all but the germs.
    public Node V4() => new CardQuizPart().LooksFor(Place.SchoolYard,
        [Host()],
        [
            Spot("fresh air", 420, 160, 400, 320,
                AsOne(Glass(), Pic("🧦", 340, 130, 110), Pic("🧦", 500, 135, 110), Scenic.Box(420, 165, 20, 290, 4, Color.White)),
                Glass(),
                Friend("mei", 420, Pose.Shoulders, .5f, 22).Feels(Feeling.Happy),
                Scenic.Box(235, 165, 60, 330, 6, "#FFFFFF", "#DCEBFA"),
                Scenic.Box(605, 165, 60, 330, 6, "#FFFFFF", "#DCEBFA"),
                Pic("🌬️", 1100, 230, 190).Moves(760, 230, 0, .5f),
                Pic("🧦", 340, 130, 110).Moves(-600, 480, .2f, 1.2f).Turns(500, .2f, 1.2f),
                Pic("🧦", 500, 135, 110).Moves(-500, 560, .4f, 1.2f).Turns(500, .4f, 1.2f)),
            Spot("germs", -330, -140, 400, 430,
                AsOne(Friend("fox", -420, Pose.Stand, .85f).FacingRight().Feels(Feeling.Sick), Little(-250, 30, 150)),
                Friend("fox", -420, Pose.Sneeze, .85f).FacingRight(),
                Little(-250, 30, 150).Moves(-80, 140, .3f, .6f),
                Little(-300, 0, 130, "🧳").Comes(.3f).Moves(-100, -40, .3f, .8f),
                Little(-300, 0, 110).Comes(.4f).Moves(-170, 250, .4f, .8f)),
            Spot("exercise", 90, -190, 290, 370,
                AsOne(Friend("bear", 90, Pose.Stand, .78f), Dumbbell(-50, -300), Dumbbell(230, -300)),
                Friend("bear", 90, Pose.Cheer, .78f).Bobs(0, 50, .1f).Bobs(0, 50, .8f),
                Dumbbell(-55, 0).Bobs(0, 50, .1f).Bobs(0, 50, .8f),
                Dumbbell(235, 0).Bobs(0, 50, .1f).Bobs(0, 50, .8f)),
            Spot("snack", 430, -210, 300, 270,
                Pic(Snack, 430, -210, 270),
                Pic(Snack, 430, -210, 270), Friend("mouse", 590, Pose.Eat, .55f, holds: "🍎").Comes(0)),
            Spot("habit", 780, -170, 290, 300,
                Pic(Habit, 780, -160, 290),
                Pic(Habit, 780, -160, 290), Pic("✨", 780, -100, 260).Comes(0), Pic("⭐", 780, 60, 130).Comes(.4f).Bobs(0, 60, .5f)),
        ],
        ("Achoo! Who flies out of Fox's nose?", "germs"),
        ("The classroom smells of socks. What do we need?", "fresh air"),
        ("The bell rings for break. What's in the little box?", "snack"),
        ("Stretch, hop, lift your arms! What does Bear need?", "exercise"),
        ("Brush your teeth, and get a star every day. What is that?", "habit"))
        .Answering("owl",
            ("germs", "A sneeze is a bus for germs."),
            ("fresh air", "Fresh air, and the socks are gone!"),
            ("snack", "An apple is a good snack for a mouse, too."),
            ("exercise", "Up, down, up! Exercise makes him strong."),
            ("habit", "A good habit, and another star!"));

    static Node Glass() => AsOne(Scenic.Box(420, 165, 400, 320, 20, "#FFFFFF", "#E3EDF7"), Scenic.Box(420, 165, 360, 280, 12, "#FFE9B0", "#FFD98A"));

    static Node Jun(Pose pose = Pose.Stand, Sprite? holds = null, float x = 0, float size = 1.3f) => Friend("jun", x, pose, size, holds: holds);

    // What becomes of Jun, who answers as the child does.
    static (string Question, string What, Place Place, Node[] Now, string Always, Node[] Then, string Never, Node[] Else)[] Questions =>
    [
        ("Do you brush your teeth?", "brush my teeth", Place.Bathroom, [Jun(Pose.Think), Pic("🪥", 480, -60, 420)],
            "They shine like the moon!", [Jun(Pose.BrushTeeth, x: -200), Pic("🌙", 430, 130, 420), Pic("✨", 60, 200, 240)],
            "The germs are building a hotel!",
            [Pic("🦷", -330, -60, 620), Pic("🏨", -330, 300, 260), Little(150, -120, 330, "🔨"), Little(560, -160, 270, "🧱")]),
        ("Do you wash your hands?", "wash my hands", Place.Kitchen,
        [
            Jun(Pose.Cheer),
            Pic("🟤", -180, 140, 80),
            Pic("🟤", 180, 140, 80),
            Pic("🧼", 560, -160, 280),
        ],
            "Goodbye, germs!",
            [
                Jun(Pose.Wash, x: -300),
                Pic("🫧", -60, 150, 240),
                Little(200, -200, 220, "🧳").Moves(560, -200, 0, 2),
                Little(430, -220, 180, "🧳").Moves(800, -220, 0, 2),
            ],
            "Ten germs eat from your plate!",
            [Pic("🍽️", 0, -60, 860), .. InRows(10, 5, 230, 250, 0, -50).Select(at => Little(at.X, at.Y, 200))]),
        ("Do you eat vegetables?", "eat vegetables", Place.Farm, [Jun(Pose.Hold, "🥦"), Pic("🥕", -500, -180, 260), Pic("🌽", 500, -180, 260)],
            "You can pull a tractor!", [Pic("🚜", -330, -90, 620), Jun(Pose.Pull, x: 330).AtIt().Feels(Feeling.Effort)],
            "Mouse carries you home!",
            [Friend("jun", 60, Pose.Lie, 1.15f, 10).Feels(Feeling.Tired), Friend("mouse", 0, Pose.Cheer, 1.3f), Pic("🏠", 700, -60, 460)]),
        ("Do you play outside?", "play outside", Place.Park, [Jun(Pose.Think), Pic("⚽", -480, -230, 220), Pic("🪁", 520, 180, 300)],
            "Your cheeks are two apples!",
            [Friend("jun", 0, Pose.Jump, 1.5f, -420).OnFace(Group("cheeks", 0, 0, 0, 0, Pic("🍎", -104, 4, 84), Pic("🍎", 104, 4, 84)), 0, 0)],
            "A mushroom grows on your nose!",
            [Friend("jun", 0, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Surprised).OnFace(Pic("🍄", 0, 0, 0), .02f, .36f)]),
        ("Do you drink water?", "drink water", Place.Beach, [Jun(Pose.Think, x: -250), Pic(Drink, 330, -90, 460)],
            "Fresh as a fish!", [Flat("water", 0, -330, 1960, 460, "#58BFFF", 0), Jun(Pose.Swim, x: -150), Pic("🐟", 480, -170, 330)],
            "Oh dear, now you are a raisin!", [Raisin()]),
    ];

    const string Drink = "🥛";

    static Node Raisin() => Group("raisin", 0, 0, 0, 0,
        Pill("raisin", 0, -60, 560, 640, "#6B3F5E"),
        Flat("wrinkle", -150, 140, 190, 16, "#8C5A7E", 8).Turned(30),
        Flat("wrinkle", 150, 150, 190, 16, "#8C5A7E", 8).Turned(-30),
        Flat("wrinkle", -140, -230, 190, 16, "#8C5A7E", 8).Turned(-24),
        Flat("wrinkle", 130, -240, 190, 16, "#8C5A7E", 8).Turned(24),
        Face(0, 40, 560),
        Pic("🧢", 0, 280, 360));

    public Node V5()
    {
        const string opening = "What about you? Say yes or no. Then write your answer!";
        var questions = Questions;
        string[] words = ["I", "always", questions[0].What, "never", .. questions.Skip(1).Select(q => q.What)];
        Node Picture(Place place, IEnumerable<Node> with) => Photo(Page(place, with), 0, 0, 830);
        var part = new C7_L13_V5
        {
            quizItemsList = [.. questions.Select((q, i) =>
            {
                var now = Picture(q.Place, q.Now);
                Node After(string answer, Node[] scene) => Later(answer,
                    AsOne(new Follows { before = now }, Picture(q.Place, scene), new PopUp()));
                var picture = Group("picture", 10, 165, 860, 497,
                    Panel("frame", 0, 0, 860, 497, Color.White),
                    now,
                    After("yes", q.Then),
                    After("no", q.Else));
                return i == 0 ? picture : Later(picture);
            })],
        }.Then(opening);
        Node YesNo(string name, float y, Color color, int number) => TextButton(name, name == "yes" ? "Yes!" : "No!", 690, y, 360, 150, color)
            .With(RightMark(360, 150)).Calls(part.ClickYesNoBtn, number);
        (part.yesBtn, part.noBtn) = (YesNo("yes", 250, Color.Green, 0), YesNo("no", 70, Color.Orange, 1));
        float[] upper = [.. SideBySide(3, 340)], lower = [.. SideBySide(5, 346)];
        var cards = words.Select((word, i) => i is 0 or 1 or 3
            ? WordCard(word, 310, 100, 10 + upper[i == 3 ? 2 : i], -165)
            : WordCard(word, 334, 100, lower[i == 2 ? 0 : i - 3] + 20, -292)).ToArray();
        return LookFirst.ThenTap(part, Place.Bathroom, [], [Host(), part.yesBtn, part.noBtn], Large(cards, 42),
            [.. questions.Select(q => Ask(q.Question, $"I,always,{q.What}", q.Never).Reply(q.Always))]);
    }

    static Node[] Large(Node[] cards, float size) => [.. cards.Select(card => Kit.Large(card, size))];

    public Node V6() => Song("bear", "heartbeat",
        ("Up go your arms, and down goes your nose,",
            Page(Place.Playground,
                Friend("fox", -560, Pose.Cheer, 1.1f),
                Friend("bear", 0, Pose.Cheer, 1.2f).Does(Pose.Nose, 2.2f),
                Friend("rabbit", 560, Pose.Cheer, 1.15f))),
        ("Exercise, exercise, touch your toes!",
            Page(Place.Playground,
                Friend("fox", -560, Pose.Toes, 1.1f),
                Friend("bear", 0, Pose.Knees, 1.3f).Feels(Feeling.Effort),
                Friend("rabbit", 560, Pose.Toes, 1.15f))),
        ("Open the window, fresh air, come in!",
            Page(Place.Bedroom,
                Pic(FreshAir, -480, 40, 720),
                Friend("fox", 250, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                Pic("🎩", 250, 200, 190).Moves(1100, 360, .6f, 2).Turns(300, .6f, 2),
                Friend("bear", 690, Pose.Shoulders))),
        ("A carrot for Rabbit, a wash for your chin!",
            Page(Place.Kitchen,
                Friend("rabbit", -430, Pose.Eat, 1.3f, holds: "🥕"),
                Friend("bear", 380, Pose.Wash, 1.25f),
                Pic("🫧", 520, 140, 190))),
        ("I always brush my teeth at night,",
            Page(new Backdrop(Place.Bathroom, Mood.Night),
                Friend("bear", -380, Pose.BrushTeeth, 1.25f),
                Friend("fox", 380, Pose.BrushTeeth, 1.25f),
                Pic("🫧", 0, 100, 230))),
        ("And all the little germs say: \"Quick, switch off the light!\"",
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("bear", -560, Pose.SleepInBed, 1.2f),
                Little(-100, -250, 230, "🧳").Moves(1200, -250, 1.4f, 2.5f),
                Little(230, -270, 190, "🧳").Moves(1300, -270, 1.2f, 2.5f),
                Little(520, -250, 220, "🧳").Moves(1400, -250, 1, 2.5f),
                Pic("🌙", 620, 300, 220))));

    public Node V7() => Dialogue(
            (Waiter + " bows", "Good evening! What would you like, Fox?", "fox 🍴"),
            ("fox proud", "Something healthy, please.", $"{Waiter} writes"),
            (Waiter + " writes", "Very good. Vegetable soup?"),
            ("fox pointup", "Yes. But without the vegetables."),
            (Waiter + " surprised 🥣", "That's water, sir."),
            ("fox happy claps", "Then warm water, with a strawberry cake in it.", $"{Waiter} 🍰"),
            ("bear comes laughs", "Is cake healthy?", $"{Waiter} 🍰"),
            ("fox eats 🍓", "The strawberry is!", "bear happy 🍰"),
            ("fox surprised cheers", "Mmm! Can I have a plate of these, without the cake?", $"{Waiter} 🍓, bear eats 🍰"))
        .Speaks(Waiter, with: "dad");

    public Node V8() => ClosingWords(Staging.Market, Grows.Tree,
        [
            ("habit", PictureOf("habit")), ("exercise", PictureOf("exercise")), ("germs", PictureOf("germs")), ("snack", PictureOf("snack")), ("fresh air", PictureOf("fresh air")),
            ("vegetables", "🥦"), ("water", "💧"), ("sleep", "🛌🏻"), ("soap", "🧼"), ("sweets", "🍬"),
        ],
        ("Carrots, peas and beans: what are they?", "vegetables"),
        ("Run round the house three times!", "exercise"),
        ("It slips out of your wet hands.", "soap"),
        ("They come with a sneeze and run from soap.", "germs"),
        ("Your body needs ten hours of it every night.", "sleep"),
        ("Fox wants them for breakfast, lunch and dinner.", "sweets"),
        ("It's between the trees and between the waves. Breathe in!", "fresh air"),
        ("An apple and a banana at ten o'clock.", "snack"),
        ("It has no sugar and no colour, and it's the best drink.", "water"),
        ("Shoes off at the door, every day: what is that?", "habit"));
}
