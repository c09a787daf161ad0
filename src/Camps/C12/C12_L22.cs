using System.Runtime.CompilerServices;
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The wind turns the signpost round, the fog comes, and something breathes behind the light. It is a rescue dog, and he has tea.</summary>
public sealed partial class C12_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Lost on the mountain", "🧭");

    public override Place[] Places =>
    [
        Place.Mountains,
        Place.Meadow,
        Place.Forest,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Mountains,
        Place.Kitchen,
        Place.Snow,
        Place.Snow,
    ];

    public override string[] Hosts => ["owl", "mei", "jun", "owl", "owl", "fox", "grandma", "owl", "pip"];

    public override Word[] Words =>
    [
        new("signpost", Signpost),
        new("hut", Hut),
        new("echo", Echo),
        new("slippery", Slippery),
        new("while", While),
        new("rescue dog", RescueDog),
    ];

    public override Phrase[] Phrases => [("We were walking when it began to rain.", "🌧️"), ("What was that noise?", "👂"), ("Suddenly we saw a light.", "💡")];

    public override Phrase[] Tale => ["Rain, fog and strange noises on the mountain.", "The monster behind the hut is a rescue dog with a bottle of tea."];

    const string Dog = "🐶";

    const string Signpost = "pole with two arrows",
    Hut = "mountain-hut",
    Echo = "bear and his echo",
    Slippery = "fox on a wet stone",
    While = "two things at once",
    RescueDog = "dog with a flask",
        Flask = "red flask", RedCross = "red cross", Turned = "pole in the wind", Snoring = "dog asleep", Cliff = "wall of rock", Snack = "one little sandwich", Tower = "sandwiches on sandwiches";

    static Node Post(float x, float y, float size) => Pic(Signpost, x, y, size);

    static Node Arrow(float y, bool isLeft, string text) => Group("arrow", isLeft ? -40 : 40, y, 420, 120,
        Cut(isLeft ? "M -230 0 L -160 60 H 200 V -60 H -160 Z" : "M 230 0 L 160 60 H -200 V -60 H 160 Z", 16, "#E8B27A", "#C98F5A"),
        Text(text, 62, 0, 0, 330, weight: 800));

    static Node Rescuer(float x, Pose pose = Pose.Stand, float size = 1.4f, Sprite? holds = null) =>
        Friend(Dog, x, pose, size, holds: holds).Dressed(shirt: Color.White, trousers: "#E5484D", front: RedCross);

    // Two ears, and nothing but darkness.
    static Node Monster(float x, float y, float size) => Group("monster", x, y, size, size,
    [
        .. Enumerable.Range(0, 4).Select(_ => ShadowOf(Doing(Dog, Pose.Head), size)),
        Oval(-size * .07f, size * .16f, size * .07f, size * .08f, "#FFE27A"),
        Oval(size * .07f, size * .16f, size * .07f, size * .08f, "#FFE27A"),
    ]);

    // The board at the foot of the mountain. The cross is the hut.
    static Node Map()
    {
        Vector2[] way = [new(-300, -140), new(-180, 20), new(-60, -80), new(40, 80), new(160, 0), new(280, 130)];
        return Group("map", 30, 50, 780, 480,
            Box(-330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Box(330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"),
            Box(0, 0, 780, 480, 30, "#F6E8C6", "#EBD5A0").Edged(16, "#C98F5A"),
            Pic("🏔️", 130, 30, 330), Cord("#E5484D", 20, way), Text("X", 150, 300, 150, 180, color: "#E5484D", weight: 800));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Signpost, () =>
        [
            Box(0, -60, 50, 480, 16, "#B97B4B", "#8A5A3C"),
            Arrow(150, isLeft: false, "Hut 2 km"),
            Arrow(10, isLeft: true, "River"),
        ]);
        Sprite.Paint(Turned, () =>
        [
            Box(0, -60, 50, 480, 16, "#B97B4B", "#8A5A3C"),
            Arrow(150, isLeft: true, "Hut 2 km"),
            Arrow(10, isLeft: false, "River"),
        ]);
        Sprite.Paint(RedCross, () =>
        [
            Box(0, 0, 330, 110, 16, "#E5484D"),
            Box(0, 0, 110, 330, 16, "#E5484D"),
        ]);
        Sprite.Paint(Flask, () =>
        [
            Box(0, -50, 260, 430, 50, "#F2606A", "#C9303C"),
            Box(0, 210, 190, 130, 30, "#DCE4F0", "#AAB8D2"),
            Pic("🍵", 0, -60, 190),
        ]);
        // Whoever shouts at it gets an answer.
        Sprite.Paint(Cliff, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 60 1020 L 150 620 L 240 560 L 300 250 L 420 190 L 520 20 L 700 90 L 790 40 L 1020 130 V 1020 Z", "#A7B1C8", "#5E6988");
            Drawn.Fill(canvas, "M 300 250 L 420 190 L 520 20 L 560 330 L 470 640 L 520 1020 H 240 L 330 620 Z", "#C3CBDC", "#7C87A4");
            Drawn.Fill(canvas, "M 520 20 L 700 90 L 790 40 L 760 170 L 690 140 L 650 210 L 590 150 L 548 190 Z", "#FFFFFF", "#E3EAF6");
            Drawn.Line(canvas, "M 760 170 L 700 420 L 780 660 L 740 1000 M 900 130 L 870 330 L 950 560", "#525C7A80", 14);
        });
        Sprite.Paint(Echo, () =>
        [
            Pic("🪨", 130, -20, 540),
            Friend("bear", -150, Pose.Shout, .78f, -290),
            Text("Hello!", 76, -150, 255, 300, weight: 800),
            Text("… hello …", 60, 150, 20, 300, color: "#43536F", weight: 800),
        ]);
        Sprite.Paint(Slippery, () =>
        [
            Oval(0, -230, 560, 130, "#8FA3BF", "#6F84A3"),
            Oval(-60, -210, 260, 40, "#D6ECFA"),
            Friend("fox", 20, Pose.Fall, 1, -230),
            Pic("💦", -210, -130, 130),
        ]);
        Sprite.Paint(While, () =>
        [
            Box(-150, 0, 280, 560, 40, "#DDF1FF"),
            Box(150, 0, 280, 560, 40, "#FFF1C9"),
            Friend("jun", -150, Pose.Climb, .68f, -200),
            Friend("mei", 150, Pose.Sing, .68f, -200),
        ]);
        Sprite.Paint(RescueDog, () => [Rescuer(-20, size: 1.1f).At(-20, -290), Pic(Flask, 170, -110, 230)]);
        Sprite.Paint(Snack, () => [Pic("🥪", 0, -60, 330)]);
        Sprite.Paint(Tower, () => [.. new[] { -170, -60, 50, 160 }.Select((y, i) => Pic("🥪", i % 2 * 30 - 15, y, 400))]);
        Sprite.Paint(Snoring, () => [Pic(Hut, 0, -70, 520), Pic("💤", 170, 210, 210)]);
    }

    static Node Hill(params IEnumerable<IPiece?> with) => Page(Place.Mountains, with);
    static Node Rain(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Mountains, Mood.Rain), [Path(), .. with]);
    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Mountains, Mood.Night), [Path(), .. with]);

    /// <summary>High up there is no grass any more, only stones, and behind them it goes down.</summary>
    static Node Path() => AsOne(
        Cut("M -1900 -30 L -1400 20 L -1000 -20 L -830 -60 L -610 -20 L -420 -84 L -160 -30 L 90 -66 L 330 -10 L 560 -90 L 790 -40 L 1000 -100 L 1400 -30 L 1900 -60 V 900 H -1900 Z", 16, "#93A1B8", "#55637F").At(0, -150),
        AsOne(new[] { (-780f, -230f, 230f), (-330, -300, 300), (130, -240, 260), (560, -310, 320), (850, -220, 200), (-620, -470, 330), (20, -480, 380), (640, -490, 300) }.Select(flat => Oval(flat.Item1, flat.Item2, flat.Item3, flat.Item3 * .22f, "#B4BFD1", "#8593AC"))));

    static Node Slope() => AsOne(
        Cut("M -2600 -652 L 2600 382 V 1400 H -2600 Z", 10, "#8797B0", "#5E6F8C").At(0, -250),
        AsOne(new[] { (-720f, 0f, 330f), (-250, -170, 420), (330, -330, 360), (720, -250, 260) }.Select(wet => Oval(wet.Item1, wet.Item2, wet.Item3, wet.Item3 * .2f, "#C4E4F7C0").Turned(11))));

    // Down the wet stones on Panda's back.
    static Node Sliding(bool withPanda = true) => AsOne(
        Slope(),
        Group("sledge", -140, -195, 0, 0,
            withPanda ? Friend("panda", 185, Pose.Swim, 1.3f, -70).FacingRight().Floating() : Pic("❓", -60, 150, 360).Floating(),
            Friend("fox", -160, Pose.SitOnTheGround, .72f, 300).Feels(Feeling.Laughs).Floating(), Friend("jun", 75, Pose.SitOnTheGround, .72f, 305).Feels(Feeling.Surprised).Floating()).Turned(11).Moves(0, -225, .3f, 2),
        Pic("💦", 700, -60, 300).Floating());

    // Clouds that lie on the ground.
    static Node[] Fog() => [Box(0, -260, 1980, 620, 0, "#FFFFFF00", "#F4F8FFF0"), .. new[] { (-60f, .7f), (-210, .85f), (-370, 1) }.Select((band, i) =>
    {
        var fog = Stretched("scenery/cloud bank", i % 2 * 90, band.Item1, 2300, 420).Moves(i % 2 * 90 + 70 - i * 70, band.Item1, .1f, 5);
        fog.Opacity = band.Item2;
        return fog;
    })];

    public Node V1() => By(new C12_L22_V1_intro(), () => Story(
        ([("pip", "Here we are, and there's our hut. The X marks it!")],
            Hill(Map(), Friend("pip", -620, Pose.Point, 1.3f).FacingRight(), Friend("bear", 690, Pose.Carry, 1.1f, holds: "🎒"))),
        ([("fox", "The signpost says: hut, two kilometres.")],
            Hill(Friend("fox", -420, Pose.Point, 1.25f), Post(200, -40, 620).Leaves(1.4f),
                Pic(Turned, 200, -40, 620).Appears(1.4f), Pic("🍃", -300, 300, 150).Floating().Moves(560, 200, .3f, 2), Pic("🍃", -600, 130, 130).Floating().Moves(640, 330, .5f, 2))),
        ([("rabbit", "We were walking and singing when it began to rain.")],
            Rain(
                Friend("rabbit", -160, Pose.Jump, 1),
                Pic("puddle", -160, -330, 330),
                Friend("mei", 330, Pose.Sing, 1.1f),
                Friend("jun", -640, Pose.Sing, 1.1f))),
        ([("owl", "It was getting dark while we were climbing."), ("bear worried", "Suddenly we couldn't see our feet. Are these mine or yours?")],
            Night([
                // Up a steep path, behind one lantern.
                Cut("M -980 300 L 980 -260 V 700 H -980 Z", 10, "#6C7A96", "#47536F").At(0, -250),
                Friend("owl", 160, Pose.Hold, 1.05f, -190, holds: "🏮"), Friend("bear", -420, Pose.Toes, 1.1f, -370), .. Fog()])),
        ([("bear shouts", "Hello!"), ("bear", "Hello … hello …"), ("mouse happy", "It's only the echo. It has your voice!")],
            Night(
                Pic(Cliff, 430, 30, 1150).Floating().Wobbles(1, 1.4f),
                Friend("bear", -420, Pose.Shout, 1.25f),
                Friend("mouse", -760, Pose.Ears, 1.2f))),
        ([("jun scared", "Careful, it's slip… pery!")],
            Rain(
                Sliding())),
        ([("mei surprised", "Suddenly we saw a light! It's the hut!")],
            Night(
                Friend("mei", -460, Pose.Point, 1.25f),
                Pic(Hut, 360, 0, 840), Pic("soft light", 360, -60, 700))),
        ([("panda scared", "What was that noise? Something is breathing behind it.")],
            Night(Monster(650, -20, 760).Comes(.6f), Pic(Hut, 90, -20, 780), Friend("panda", -620, Pose.Whisper, 1.2f))),
        ([("fox scared", "Dear monster, please start with the sandwiches!")],
            Night(Pic(Hut, 480, 0, 840), Friend("fox", -120, Pose.Kneel, 1.3f), Pic("🥪", 90, -250, 170), Friend("bear", -620, Pose.Eyes, 1.1f))),
        ([("🐶 happy", "Woof. Tea?")],
            Night(
                Pic(Hut, 560, 0, 840),
                Rescuer(0, Pose.Hold, 1.25f),
                Pic(Flask, 250, -120, 240),
                Friend("fox", -620, Pose.Mouth, 1.1f).Feels(Feeling.Surprised))),
        ([("owl laughs", "He's followed us all day, round and round the mountain!")],
            Cabin(Friend("owl", -420, Pose.Laugh, 1.3f), Rescuer(60, Pose.Drink, 1.35f), Friend("panda", 560, Pose.Drink, 1.1f))),
        ([("mei happy", "Good night, dear monster!")],
            Cabin(
            [
                .. new[] { "jun", "fox", "mei", "panda", "bear" }.Select((who, i) => Friend(who, -560 + i * 280, Pose.Stand, .9f, -330).Feels(Feeling.Asleep)),
                Duvet(0, -250, 1640, 330, Color.Red),
                Friend(Dog, 0, Pose.Sleep, .7f, -380).Feels(Feeling.Asleep),
                Pic("💤", 420, 260, 200),
            ])))).Speaks(Dog, with: "dad");

    // What a right answer makes of the picture.
    static void Becomes(OwnAnswers part, int question, string answer, Node page)
    {
        var asked = part.Node["seen"].Children[question];
        part.cardTransList.First(card => card.Name == answer)["right"].Add(new ComesAlive { Waits = asked.Children[0], Does = Later(page) });
        asked.Add(page);
    }

    public Node V2()
    {
        var part = new C12_L22_V2
        {
            word = Later(Panel("word", -230, -232, 1000, 230, Color.White, new Springy(), Text("a light", 150, 0, 0, 940, color: Color.Green.Darker(.3f), weight: 800))),
            whole = Later(Night(
                Pic(Hut, 360, 40, 1050),
                Pic("soft light", 300, -60, 700),
                Pic("💡", 300, 20, 260).Floating().Grows(1.3f, .3f, .5f),
                Rescuer(-60, Pose.Wave, 1.1f),
                Pic(Flask, 170, -260, 280),
                Friend("jun", -720, Pose.Cheer, 1.15f),
                Friend("mei", -440, Pose.Cheer, 1.15f))),
        };
        var quiz = Of(part, Place.Meadow,
            new("mei", "What began while they were walking?", Rain(Friend("rabbit", -240, Pose.Run, 1.25f), Friend("fox", 320, Pose.Run, 1.2f)), "rain",
                "It began to rain, and it didn't say sorry.", "Look at the sky!",
                ("a song", "🎶"), ("rain", "🌧️"), ("school", "🏫")),
            new("mei", "What was Bear doing when the fog came?", Hill([Friend("bear", 0, Pose.Eat, 1.25f, holds: "🧤"), .. Fog()]), "eating",
                "He was eating, but he didn't see what.", "What does he do all day?",
                ("eating", Doing("bear", Pose.Eat, "🍞")), ("flying", "🪽"), ("washing", Doing("bear", Pose.Wash))),
            new("mei", "What did they see at last?", Night(Friend("jun", -320, Pose.Point, 1.25f), Friend("mei", 320, Pose.PointUp, 1.25f)), "a light",
                "Suddenly they saw it, and behind it there was hot tea.", "It was small and yellow.",
                ("a lion", "🦁"), ("a lift", "🛗"), ("a light", "💡")),
            new("mei", "Who was a sledge?", Rain(Sliding(withPanda: false)), "Panda",
                "His tummy is still a little cold.", "He's soft, and he's black and white.",
                ("Panda", "🐼"), ("Snail", "🐌"), ("the hut", Hut)));
        Becomes(part, 3, "Panda", Rain(Group("slope", -210, -40, 0, 0, Sliding()).Sized(.86f)));
        return quiz.With(part.word, part.whole)
            .After(
                ([("mei", "Let's tell Grandma what happened yesterday.")],
                    Page(Place.Meadow, Friend("mei", -120, Pose.Write, 1.45f), Pic("✉️", 480, 60, 300))),
                ([("jun", "We were walking when it began to rain.")],
                    Rain(Friend("jun", -260, Pose.Run, 1.4f), Friend("rabbit", 330, Pose.Run, 1.3f))),
                ([("bear tired", "I was eating when the fog came. I ate a glove.")], Hill([Friend("bear", -160, Pose.Eat, 1.4f, holds: "🧤"), .. Fog()])),
                ([("panda proud", "And I was a sledge.")],
                    Rain(Sliding())));
    }

    public Node V3()
    {
        return Noises().After(
            ([("jun", "Listen, and I'll tell you every noise of that night.")],
                Dark(
                    Pic("campfire", 60, -230, 330),
                    Friend("jun", -420, Pose.SitOnTheGround, 1.3f),
                    Friend("mouse", 560, Pose.Listen, 1.5f))),
            ([("owl", "Whoo-hoo!"), ("jun scared", "Somebody was looking at us from a tree.")],
                Dark(Pic("🌳", 330, 60, 860), Pic("👀", 330, 170, 170), Friend("jun", -460, Pose.Mouth, 1.25f))),
            ([("jun", "Then something went \"crack\" under a big foot. It was Panda's.")],
                Dark(
                    Friend("panda", 60, Pose.Toes, 1.4f),
                    Pic("branch", 140, -340, 300).Turns(20, 1, .1f),
                    Friend("mei", -640, Pose.Ears, 1.1f))),
            ([("jun worried", "Then there was a deep, long \"grrr\". We all held hands.")],
                Dark(
                    Friend("fox", -640, Pose.Knees, 1.1f),
                    Friend("mei", -230, Pose.Mouth, 1.1f),
                    Friend("bear", 260, Pose.Shoulders, 1.25f),
                    Pic("🌀", 260, -130, 150).Turns(40, .4f, .5f).Turns(-40, 1, .5f))),
            ([("jun", "And while we were holding hands, it went \"tap, tap, tap\" on our hats.")],
                Page(new Backdrop(Place.Forest, Mood.Night | Mood.Rain),
                    Friend("jun", -420, Pose.Head, 1.2f, wears: "woolly-hat").Sounds("fx:rain", .3f),
                    Friend("mei", 60, Pose.Head, 1.15f, wears: "woolly-hat"),
                    Friend("rabbit", 520, Pose.Head, 1.1f, wears: "woolly-hat"))),
            ([("jun surprised", "At last, from the hut, came the sound of a saw.")],
                Dark(Pic(Snoring, 330, -10, 700), Friend("jun", -460, Pose.Listen, 1.25f), Pic("🪚", -120, 260, 190).Comes(1.4f))));

        static Node Dark(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Night), with);
    }

    public Node V4() => WrittenSheets.Of(new C12_L22_V4_inputQuiz(), new C_Btn_Sel_C12_L22_V4(), Place.LivingRoom, hints: true,
        ("", ["The wind turned the [signpost] round."], Views.Led(Hill(), [Post(0, -20, 860), Pic("🍃", -700, 160, 190).Floating()],
            Pic(Turned, 0, -20, 860).Wobbles(9, .1f).Wobbles(6, .5f), Friend("fox", -620, Pose.Head, 1).Feels(Feeling.Surprised), Pic("🍃", -500, 260, 190).Floating().Moves(760, 160, .1f, 1.5f), Pic("💨", 560, 330, 330).Floating().Comes(.1f)), "Thank you, wind!"),
        ("", ["Bear shouted, and the [echo] answered."], Views.Led(Hill(Pic(Cliff, 460, -90, 1350).Floating()), [Friend("bear", -430, Pose.Shout, 1.2f, -300)],
            Friend("bear", -430, Pose.Listen, 1.2f, -300).Feels(Feeling.Surprised), Text("Hello!", 170, 380, 230, 800, color: Color.White, weight: 800).Comes(.1f), Text("… hello …", 110, 480, 60, 800, color: Color.White, weight: 800).Comes(.7f)), "They had a long talk."),
        ("", ["The wet stones were very [slippery]."], Views.Led(Rain(),
            [Group("slope", 0, -70, 0, 0, Slope(), Friend("fox", -480, Pose.Toes, .9f, -10).Feels(Feeling.Effort).Floating(), Friend("jun", -120, Pose.Stand, .9f, -80).Feels(Feeling.Scared).Floating(), Friend("panda", 300, Pose.Toes, 1.05f, -170).Feels(Feeling.Effort).Floating()).Sized(.9f)],
            Group("slope", 0, -60, 0, 0, Sliding()).Sized(.84f)), "Panda was faster than all of us."),
        ("", ["Mei sang [while] Jun was climbing."], Views.Led(Hill(Pic(Cliff, -480, -90, 1350).Floating()),
            [Friend("jun", 20, Pose.Shoulders, 1.05f, -300), Friend("mei", 480, Pose.Stand, 1.15f, -300)],
            Friend("jun", -230, Pose.Climb, .85f, -330).Moves(-230, -195, .1f, 2), Friend("mei", 420, Pose.Sing, 1.2f, -300), Pic("🎶", 60, 330, 300).Floating().Comes(.2f), Pic("🎵", 760, 300, 230).Floating().Comes(.6f)), "He climbed in time."),
        ("", ["Suddenly we saw the light of the [hut]."], Views.Led(Night(),
            [Friend("mei", -420, Pose.Hold, 1.15f, -300, "🏮"), Friend("fox", 60, Pose.Shrug, 1.1f, -300), Pic("❓", 480, 160, 330).Floating()],
            Pic("soft light", 230, 60, 1300).Floating(), Pic(Hut, 260, 0, 1000).Comes(.1f), Friend("mei", -560, Pose.Cheer, 1.1f, -300), Rescuer(640, Pose.Wave, .85f).At(640, -300)), "Good night, dear book!"))
        .After(
            ([("owl", "Everybody who reaches this hut writes one line.")],
                Cabin(Friend("owl", -320, Pose.Read, 1.35f), Pic("📖", 360, 0, 480), Pic("🖊️", 620, -160, 230).Comes(2))),
            ([("grandpa", "\"I was looking for mushrooms when I found a door.\"")],
                View(Place.Forest, 1.3f, Mood.Evening, Friend("grandpa", -480, Pose.Hold, 1.15f, -400, "🧺"), Pic("brown-mushroom", -60, -260, 300), Pic(Hut, 430, 10, 840).Comes(1))),
            ([("zarir", "\"We followed the signpost, and it followed the wind.\"")],
                View(Place.Mountains, 1.4f, Mood.Day, Friend("zarir", -460, Pose.Shoulders, 1.2f, -400), Post(230, -20, 760).Wobbles(9, .3f).Wobbles(9, .9f), Pic("🍃", -200, 330, 190).Floating().Moves(760, 230, .2f, 2))),
            ([("rabbit", "\"The stones were so slippery that I arrived sitting.\"")],
                Rain(Cut("M -1600 -453 L 1600 183 V 600 H -1600 Z", 10, "#8797B0", "#5E6F8C").At(0, -250), Friend("rabbit", -330, Pose.SitOnTheGround, 1.2f, -100).Moves(160, -210, .2f, 2), Pic("💦", 500, -90, 300).Floating())),
            ([("pip worried", "Now it's our turn. Some words have got wet!")],
                Cabin(
                    Friend("pip", -260, Pose.Write, 1.4f),
                    Pic("📖", 380, 20, 480),
                    Pic("💧", 340, 60, 130).Comes(1.2f),
                    Pic("💧", 460, -20, 150).Comes(1.6f))));

    // All of wood, with the mountain before the window and a fire in the corner.
    static Node Cabin(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening),
    [
        Box(0, 130, 1980, 840, 0, "#C48A55", "#A56C3D"), AsOne(Enumerable.Range(0, 6).Select(i => Box(0, 480 - i * 130, 1980, 10, 4, "#8A5833"))),
        Box(0, -420, 1980, 270, 0, "#9A6338", "#774826"), AsOne(Enumerable.Range(0, 3).Select(i => Box(0, -330 - i * 80, 1980, 8, 4, "#65391C"))),
        Box(-640, 230, 400, 340, 20, "#7E5130"), Group("window", -640, 230, 350, 290, new Mask { Radius = 12 }, Box(0, 0, 350, 290, 0, "#26306B", "#4B5FA8"), Pic("🏔️", 0, -60, 330), Pic("🌙", 100, 90, 80)),
        Pic("soft light", 700, 60, 900).Floating(), Pic("🏮", 720, 400, 190).Floating(),
        .. with,
    ]);

    static readonly (string Name, Sprite? Look)[] Things =
    [
        ("boots", "🥾"), ("flask", Flask), ("map", "🗺️"), ("compass", "🧭"), ("small sandwich", Snack), ("big sandwich", Tower),
        ("torch", "🔦"), ("whistle", "whistle"), ("cushion", "cushion"), ("rope", "🪢"), ("brush", "🪥"), ("bone", "🦴"),
    ];

    public Node V5() => LookFirst.ThenBring(new introDrag2Answerpart(), Place.Bedroom,
        [
            ("owl happy",
                "The sun is shining. We're going down!",
                Page(Place.Bedroom, Friend("owl", -420, Pose.Cheer, 1.35f), Pic("🪟", 330, 140, 600), Pic("☀️", 330, 170, 230))),
            ("mei",
                "Everybody gets two things, in the right order.",
                Page(Place.Bedroom, Friend("mei", -300, Pose.Hold, 1.35f, holds: "🧺"), Pic("🎒", 360, -160, 380))),
        ],
        Things,
        Gets("fox", Place.Bedroom, "First something for slippery stones, then something to drink!", "boots", "flask", "bone", "Now I stand like a tree.",
            View(Place.Mountains, 1.1f, Mood.Rain, Slope(), Friend("fox", -60, Pose.Hold, 1.2f, -250, Flask).Feels(Feeling.Proud).Floating(), Friend("panda", 520, Pose.Fall, 1, -330).Floating())),
        Gets("pip", Place.Mountains, "First the map, then the compass!", "map", "compass", "cushion", "This time we'll ask the compass, and not the wind.",
            View(Place.Mountains, 1.4f, Mood.Day, Pic(Turned, 330, -20, 800).Wobbles(9, .1f).Wobbles(9, .8f), Friend("pip", -360, Pose.Hold, 1.4f, -400, "🧭"), Pic("💨", 760, 260, 300).Floating())),
        Gets("bear", Place.LivingRoom, "A small sandwich for now, then a big one for the first corner!", "small sandwich", "big sandwich", "torch", "The first corner is behind the door.",
            View(Place.LivingRoom, 1.4f, Mood.Day, Pic("🚪", -330, -10, 800), Friend("bear", 160, Pose.Eat, 1.4f, -400, Tower), Friend("owl", 700, Pose.Head, 1, -400).Feels(Feeling.Surprised))),
        Gets("mouse", Place.Forest, "A light, and then a whistle that's louder than I am!", "torch", "whistle", "rope", "Peep! Did you hear me?",
            View(Place.Forest, 1.5f, Mood.Evening, Friend("bear", -600, Pose.Ears, 1.15f, -400), Friend("mouse", 0, Pose.Hold, 2, -400, "whistle").Wobbles(4, .1f), Friend("fox", 580, Pose.Ears, 1.15f, -400))),
        Gets("panda", Place.Hills, "A cushion for the back, and then a rope for the front!", "cushion", "rope", "boots", "The sledge is ready. All aboard!",
            View(Place.Mountains, 1.1f, Mood.Day, Sliding())),
        Gets(Dog, Place.Meadow, "Woof! A brush, and then a big bone!", "brush", "bone", "map", "Woof, woof! That means: come again.",
            View(Place.Meadow, 1.4f, Mood.Evening, Rescuer(-260, Pose.Hold, 1.4f, "🦴").At(-260, -400), Friend("mei", 330, Pose.Wave, 1.25f, -400)))).Speaks(Dog, with: "dad");

    // A friend at a table with two places on it. On the way down each of them needs both things at once.
    static Lacking Gets(string who, Place place, string line, string first, string second, string other, string reply, Node then)
    {
        Sprite Look(string name) => Things.First(t => t.Name == name).Look!;
        var voice = who == Dog ? "dad" : who;
        var waits = who == Dog ? Rescuer(-480, size: 1.25f) : Friend(who, -480, Pose.Stand, who == "mouse" ? 1.7f : 1.2f);
        return new(
            View(place, 1.2f, Mood.Day),
            waits,
            Box(-60, -250, 50, 300, 12, "#B97B4B", "#8A5A3C"), Box(680, -250, 50, 300, 12, "#B97B4B", "#8A5A3C"),
            Plank(310, -75, 940, 84),
            // Each thing goes into a rucksack.
            Pic("🎒", 100, 150, 420).Floating(), Pic("🎒", 520, 150, 420).Floating(),
            Text("1", 62, 100, -72, 100, weight: 800),
            Text("2", 62, 520, -72, 100, weight: 800))
        {
            Asks = (voice, line),
            Others = [other],
            Answers =
            [
                new(first, LookFirst.PlaceFor(first, Look(first), 100, 130, 330)),
                new(second, LookFirst.PlaceFor(second, 520, 130, 330, waits, then), (voice, reply)),
            ],
        };
    }

    public Node V7()
    {
        var part = new C12_L22_V7();
        var quiz = Of(part, Place.Kitchen,
        new("grandma", "The signpost was right in the morning. When did it turn?", Hinted("It was very windy.", AsOne(Post(160, -40, 640), Friend("fox", -460, Pose.Eyes, 1.1f))), "while Fox looked away",
            "The wind waited until he looked away.", "Fox was wide awake.", Words("while Fox looked away", "while Fox was asleep")),
        new("grandma", "What did they do on the wet stones?", Hinted("Panda went first.", Group("slope", -160, -60, 0, 0, Sliding()).Sized(.8f)), "they slid",
            "They slid down on Panda, all of them.", "Nobody can sleep on a wet stone.", Words("they slept", "they slid")),
        new("grandma", "What was the monster wearing?", Hinted("It was warm and full of tea.", AsOne(Monster(0, -20, 760), Pic(Flask, 0, -140, 230).Floating(), Stroke("M -90 60 Q 0 -60 90 60", 14, "#FFD76A").At(0, 0))), "a flask",
            "And the tea was sweet.", "Can you put tea into a hat?", Words("a flask", "a hat")),
        new("grandma", "What will I never believe?", Hinted("He has a wet nose and a red cross.",
            Rescuer(0, Pose.Wave, 1.3f)), "that he's a monster",
            "He's the nicest monster I know. More soup?", "Everybody likes my soup!", Words("that he likes soup", "that he's a monster")));
        Becomes(part, 0, "while Fox looked away", Night(Pic(Turned, 0, -40, 700).Wobbles(9, .1f), Pic("🍃", -160, 330, 170).Floating().Moves(330, 260, .1f, 1), Friend("fox", -620, Pose.Eyes, 1.05f)));
        Becomes(part, 2, "a flask", Night(Rescuer(-330, Pose.Hold, 1.3f), Pic(Flask, 30, -150, 360)));
        Becomes(part, 3, "that he's a monster", Page(Place.Kitchen, Friend("grandma", -620, Pose.Hold, 1.1f, holds: "soup"), Rescuer(-60, Pose.Eat, 1.3f)));
        return quiz.After(
            ([("grandma surprised", "You were lost? Start at the beginning, please.")],
                Page(Place.Kitchen, Friend("grandma", -320, Pose.Hold, 1.25f, holds: "soup"), Friend("mei", 320, Pose.Shoulders, 1.2f))),
            ([("mei", "We were looking for the hut while the fog was looking for us.")],
                Hill([Friend("mei", -200, Pose.UseATelescope, 1.35f), .. Fog()])),
            ([("jun surprised", "Suddenly we saw a monster!")],
                Night(Monster(420, 60, 760).Grows(1.15f, .3f, 2), Friend("jun", -420, Pose.Cheer, 1.2f))),
            ([("grandma happy", "More soup, monster?")],
                Page(Place.Kitchen, Friend("grandma", -360, Pose.Hold, 1.2f, holds: "soup"), Rescuer(360, Pose.Eat, 1.35f))));
    }

    static Node Hinted(string hint, Node seen) => Night(seen, Box(130, 420, 1240, 150, 60, "#FFFDF2"), Text(hint, 84, 130, 420, 1200, weight: 800));

    public Node V8()
    {
        Word[] words =
        [
            Taught("signpost", "It has arms but no hands, and it shows the way. A signpost!"),
            Taught("hut", "It's small and made of wood, and it smells of soup. A hut!"),
            Taught("echo", "It repeats you, and it's never tired. An echo!"),
            Taught("slippery", "You stand, you dance, you sit. That's slippery!"),
            Taught("while", "I whistle, and you walk at the same time. I whistle while you walk."),
            Taught("rescue dog", "He's big, he's warm, and he finds you. A rescue dog!"),
        ];
        return By(new CountedPairs(), () => MatchThem(words, hidden: true).ComesNear(Place.Snow, "🐶")).After(new introCardMatching(),
        [
            ([("owl", "Six words lie in the snow. Who are they?")], Snow(1.3f, Friend("owl", -360, Pose.Dig, 1.35f, -400), Oval(430, -330, 860, 420, Color.White, "#B7C9E6"), Pic("👀", 430, -220, 200).Floating())),
            .. words.Zip(
            [
                Snow(1.3f, Post(60, -30, 860), Pic("woolly-hat", 60, 350, 260).Floating(), Friend("owl", -560, Pose.ShakeHands, 1.1f, -400).FacingRight()),
                Snow(1.5f, Pic(Hut, 260, 0, 900), Pic("smoke", 440, 420, 260).Floating(), Friend("bear", -500, Pose.Nose, 1.25f, -400).Feels(Feeling.Yummy)),
                Snow(1.7f, Pic(Cliff, 480, -110, 1400).Floating(), Friend("mouse", -460, Pose.Shout, 2, -400).FacingRight(), Text("Hello …", 170, 420, 130, 800, color: Color.White, weight: 800).Comes(1)),
                Snow(1.4f, Oval(0, -380, 1300, 180, "#CBEBFF", "#9AD2F2"), Friend("owl", 0, Pose.Stand, 1.35f, -390).Does(Pose.Dance, at: 1).Does(Pose.SitOnTheGround, at: 2.2f)),
                Snow(1.2f, Friend("owl", -400, Pose.Sing, 1.3f, -400), Pic("🎶", -60, 290, 260).Floating(), Friend("mei", 420, Pose.Walk, 1.25f, -400).Moves(560, -400, .3f, 4)),
                Snow(1.6f, Friend("fox", 460, Pose.Cheer, 1.1f, -380).Floating(), Rescuer(-260, Pose.Beckon, 1.4f).At(-260, -400), Oval(480, -390, 760, 190, Color.White, "#B7C9E6")),
            ], (word, page) => (new[] { ("owl", word.Sentence) }, page)),
        ]);

        static Node Snow(float zoom, params IEnumerable<IPiece?> with) => View(Place.Snow, zoom, Mood.Day, with);
    }

    public Node V9()
    {
        var part = new CountingIntroQuizPart();
        var quiz = Of(part, Place.Snow,
            Gap("We were singing ___ it began to rain.",
                "when",
                Hill(Friend("mei", -260, Pose.Sing, 1.25f), Friend("bear", 320, Pose.Sing, 1.25f), Pic("☁️", 600, 300, 330).Floating()),
                "when", "than", "who"),
            Gap("What ___ that noise? It came from the cupboard.",
                "was",
                Page(Place.Kitchen, Pic("🚪", 0, 0, 860), Friend("mouse", 560, Pose.Mouth, 1.25f)),
                "did", "was", "were"),
            Gap("Suddenly we ___ a light between the trees.",
                "saw",
                Page(new Backdrop(Place.Forest, Mood.Night), Oval(430, 30, 60, 60, "#FFE27A"), Pic("soft light", 430, 30, 460).Floating(), Friend("fox", -360, Pose.Point, 1.25f).FacingRight()),
                "see", "seen", "saw"),
            Gap("I was sleeping ___ you were snoring.",
                "while",
                Page(new Backdrop(Place.Bedroom, Mood.Night), InOneBed()),
                "while", "who", "because of"),
            Gap("The ___ has two arms, but it can't wave.", "signpost", Hill(Post(0, 0, 900)), "postman", "signpost", "sandwich"),
            Gap("Don't run! The ice is ___.", "slippery", Page(Place.Snow, Oval(60, -350, 1300, 170, "#CBEBFF", "#9AD2F2"), Friend("fox", -60, Pose.Run, 1.3f)), "slippery", "sleepy", "slowly"),
            Gap("\"Hello!\" shouts Bear. \"Hello!\" says the ___.", "echo", Hill(Pic(Cliff, 560, -170, 1400).Floating(), Friend("bear", -200, Pose.Shout, 1.25f)), "egg", "entrance", "echo"),
            Gap("There's smoke over the roof of the little ___.",
                "hut",
                Page(Place.Snow, Pic(Hut, 0, -60, 760), Pic("smoke", 160, 300, 260)),
                "hat", "hut", "hot"),
            Gap("The ___ dog sniffed, and there they were.", "rescue", Page(Place.Snow, Rescuer(-260, Pose.Bow, 1.25f), Buried(360)), "rescue", "rocket", "raisin"),
            Gap("We weren't lost. The hut was ___!",
                "lost",
                Hill([Friend("fox", 0, Pose.Shoulders, 1.25f), .. Fog()]),
                "lose", "losing", "lost"));
        // What each sentence says happens as soon as it is whole.
        Node[] happens =
        [
            Rain(Friend("mei", -360, Pose.Head, 1.15f).Feels(Feeling.Surprised), Friend("bear", 200, Pose.Run, 1.2f), Pic("🌧️", -60, 360, 420).Floating().Comes(.1f)),
            Page(Place.Kitchen, Box(0, 0, 640, 880, 20, "#8A5A3C", "#6B4229"), Friend("fox", 0, Pose.Eat, 1.1f, -400, "🍪"), Pic("crumbs", 0, -400, 260), Friend("mouse", -460, Pose.Shout, 1.1f).FacingRight()),
            Page(new Backdrop(Place.Forest, Mood.Night), Pic("soft light", 180, 20, 1200).Floating(), Pic(Hut, 180, 20, 820).Comes(.1f), Friend("fox", -420, Pose.Jump, .95f).FacingRight()),
            Page(new Backdrop(Place.Bedroom, Mood.Night), InOneBed(), Pic("💨", -80, 190, 360).Floating().Comes(.1f), Pic("💤", 360, 330, 260).Floating().Wobbles(9, .1f), Pic("🪶", -500, 330, 190).Floating().Moves(-620, 430, .1f, 1)),
            Hill(Post(-40, 0, 900).Wobbles(5, .1f), Pic("🧤", 400, 240, 230).Floating().Comes(.2f).Wobbles(15, .6f), Pic("🧤", -470, 30, 230).Floating().Comes(.3f).Wobbles(15, .7f)),
            Page(Place.Snow, Pic(Slippery, -60, 0, 940)),
            Hill(Pic(Cliff, 300, 30, 1250).Floating().Wobbles(1, .2f), Text("Hello!", 190, 130, 230, 800, color: Color.White, weight: 800).Comes(.1f), Text("… hello …", 120, 200, 40, 800, color: Color.White, weight: 800).Comes(.7f), Friend("bear", -430, Pose.Listen, 1.05f).FacingRight()),
            Page(Place.Snow, Pic(Hut, -150, 0, 900), Pic("smoke", 40, 430, 330).Floating(), Friend("bear", 330, Pose.Eat, 1, holds: "soup")),
            Page(Place.Snow, Rescuer(-380, Pose.Cheer, 1.1f), Friend("fox", 20, Pose.Cheer, .85f, -280).Comes(.1f), Friend("jun", 330, Pose.Cheer, .85f, -280).Comes(.3f), Oval(180, -370, 820, 190, Color.White, "#B7C9E6")),
            Hill(Friend("fox", -420, Pose.Laugh, 1.05f), Pic("🥾", 60, -310, 230), Pic("🥾", 260, -310, 230), Pic(Hut, 160, 80, 760).Floating().Bobs(0, 40, .1f).Bobs(0, 40, .7f)),
        ];
        for (var i = 0; i < happens.Length; i++) Becomes(part, i, part.problems[i]._answer, happens[i]);
        return WithCounter(quiz, part, Grows.Snowman)
            .Farewell(([("owl", "Look! The snowman is drinking tea.")], View(Place.Snow, 1.4f, Mood.Evening, Oval(330, -390, 900, 110, "#9AD2F2"), Pic("⛄", 330, -30, 760).Grows(.86f, 1, 2), Pic("☕", 250, 40, 230).Floating(), Pic("smoke", 250, 230, 190).Floating(), Pic("💦", 640, -190, 230).Floating().Comes(1.2f), Rescuer(-420, Pose.Hold, 1.25f).At(-420, -400), Pic(Flask, -150, -230, 330)))).Ends(
                "bear", "The dog gives his flask to the snowman. Woof. Tea?");

        // A tail and a hat are all that one sees of them.
        static Node Buried(float x) => AsOne(
            Stroke("M 0 0 Q 130 -60 120 -230", 90, "#F58A3C", "#DB6A22").At(x + 90, -190), Oval(x + 205, 20, 100, 120, Color.White), Pic("woolly-hat", x - 190, 20, 260).Floating(),
            Oval(x, -270, 860, 420, Color.White, "#B7C9E6"));

        // One sleeps, and one snores.
        static Node InOneBed() => AsOne(Friend("mei", -330, Pose.Stand, .95f, -330).Feels(Feeling.Asleep), Friend("bear", 130, Pose.Shout, 1.05f, -330).Feels(Feeling.Asleep), Duvet(-100, -240, 1100, 330, Color.Blue), Pic("💤", 400, 330, 260).Floating());

        static Own Gap(string sentence, string word, Node seen, params string[] words) =>
            new("pip",
                sentence.Replace("___", "…", StringComparison.Ordinal).Replace("….", "…", StringComparison.Ordinal),
                seen, word,
                sentence.Replace("___", word, StringComparison.Ordinal),
                "",
                Words(words));
    }
}
