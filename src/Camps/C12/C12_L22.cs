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
        Flask = "red flask", RedCross = "red cross", Turned = "pole in the wind", Cliff = "wall of rock", Snack = "one little sandwich", Tower = "sandwiches on sandwiches";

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
    }

    static Node Hill(params IEnumerable<IPiece?> with) => View(Place.Mountains, 1, Mood.Day, with);
    static Node Rain(params IEnumerable<IPiece?> with) => View(Place.Mountains, 1, Mood.Rain, with);
    static Node Night(params IEnumerable<IPiece?> with) => View(Place.Mountains, 1, Mood.Night, with);

    /// <summary>A long rock on which the rain runs down.</summary>
    static Node Slope() => AsOne(
        Near("fir", -830, 330, 760), Near("fir", -560, 230, 560),
        Cut("M -2600 -500 C -1500 -330 -900 -190 -420 -70 S 700 190 1100 230 S 2000 330 2600 330 V 1400 H -2600 Z", 20, "#8E9DBB", "#4C5876").At(0, -120),
        Stroke("M -1100 -250 C -900 -190 -700 -140 -420 -70 S 700 190 1100 230", 22, "#E4F5FFD0").At(0, -150),
        AsOne(new[] { (-760f, 30f, 300f), (-330, -160, 460), (230, -250, 380), (-640, -270, 420), (640, -400, 300) }.Select(wet =>
            Stroke($"M 0 0 q {wet.Item3 / 4} {wet.Item3 / 12} {wet.Item3 / 2} {wet.Item3 / 7} t {wet.Item3 / 2} {wet.Item3 / 7}", 30, "#BFE6FAB0", "#8FC3E580").At(wet.Item1, wet.Item2))),
        Pic("🪨", 850, -360, 420).Floating());

    // Feet first, and two others hold on to his tummy each time.
    static Node Sliding(string first = "fox", string second = "jun") => AsOne(
        Slope(),
        Group("sledge", -60, 60, 0, 0,
            Friend(first, 20, Pose.SitOnTheGround, .8f, 110).Feels(Feeling.Laughs).Floating(), Friend(second, 260, Pose.SitOnTheGround, .8f, 100).Feels(Feeling.Surprised).Floating(),
            Friend("panda", 440, Pose.Stand, 1.4f, -40).Feels(Feeling.Laughs).Turned(90).Floating()).Turned(-14).Moves(30, 10, .3f, 2),
        Pic("💦", 760, -40, 330).Floating());

    // Clouds that lie on the ground.
    static Node[] Fog() => [Box(0, -260, 1980, 620, 0, "#FFFFFF00", "#F4F8FFF0"), .. new[] { (-60f, .7f), (-210, .85f), (-370, 1) }.Select((band, i) =>
    {
        var fog = Stretched("scenery/cloud bank", i % 2 * 90, band.Item1, 2300, 420).Moves(i % 2 * 90 + 70 - i * 70, band.Item1, .1f, 5);
        fog.Opacity = band.Item2;
        return fog;
    })];

    static Node Dark(float zoom, params IEnumerable<IPiece?> with) => View(Place.Mountains, zoom, Mood.Night, with);

    public Node V1() => By(new C12_L22_V1_intro(), () => Story(
        ([("pip", "Here we are, and there's our hut. The X marks it!")],
            Hill(Map(), Friend("pip", -620, Pose.Point, 1.3f).FacingRight(), Friend("bear", 690, Pose.Carry, 1.1f, holds: "🎒"))),
        ([("fox", "The signpost says: hut, two kilometres.")],
            View(Place.Mountains, 1.5f, Mood.Day, Friend("fox", -480, Pose.Point, 1.45f, -400).FacingRight(), Post(260, -10, 820).Leaves(1.4f),
                Pic(Turned, 260, -10, 820).Appears(1.4f), Pic("🍃", -300, 300, 190).Floating().Moves(560, 260, .3f, 2), Pic("🍃", -600, 130, 150).Floating().Moves(700, 330, .5f, 2))),
        ([("rabbit", "We were walking and singing when it began to rain.")],
            View(Place.Mountains, 1.7f, Mood.Rain, Near("bough", -640, 420, 900), Friend("mei", -480, Pose.Sing, 1.4f, -410), Friend("jun", 500, Pose.Sing, 1.4f, -410),
                Pic("puddle", 10, -300, 480), Friend("rabbit", 10, Pose.Jump, .95f, -270).Floating())),
        ([("owl", "It was getting dark while we were climbing."), ("bear worried", "Suddenly we couldn't see our feet. Are these mine or yours?")],
            Dark(1.8f, [
                // Up the rocks, behind one lantern.
                Pic("🪨", 430, -330, 860).Floating(), Pic("🪨", -260, -440, 640).Floating(), Pic("soft light", 420, 200, 1300).Floating(),
                Friend("owl", 430, Pose.Hold, 1.2f, -30, "🏮").Floating(), Friend("bear", -260, Pose.Walk, 1.25f, -170).FacingRight().Floating(), .. Fog().Skip(2),
                // It lies over everybody's feet.
                Pic("☁️", -270, -180, 640).Floating().Moves(-230, -180, .2f, 4), Pic("☁️", 440, -20, 560).Floating().Moves(400, -20, .2f, 4)])),
        ([("bear shouts", "Hello!"), ("bear", "Hello … hello …"), ("mouse happy", "It's only the echo. It has your voice!")],
            Dark(1.5f, Pic(Cliff, 560, 30, 1350).Floating().Wobbles(1, 1.4f), Friend("bear", -260, Pose.Shout, 1.5f, -400).FacingRight(), Friend("mouse", -700, Pose.Ears, 1.4f, -400))),
        ([("jun scared", "Careful, it's slip… pery!")], Rain(Sliding())),
        ([("mei surprised", "Suddenly we saw a light! It's the hut!")],
            Dark(2, [.. Fog(), Pic("soft light", 420, 40, 1500).Floating(), Pic(Hut, 420, 0, 680).Floating(), Friend("mei", -420, Pose.Point, 1.6f, -420).FacingRight()])),
        ([("panda scared", "What was that noise? Something is breathing behind it.")],
            Dark(1.5f, Monster(420, 150, 700).Comes(.6f), Pic(Hut, 360, -90, 800), Friend("panda", -480, Pose.Whisper, 1.5f, -400))),
        ([("fox scared", "Dear monster, please start with the sandwiches!")],
            Dark(1.8f, Monster(540, -30, 1000).Trembles(), Friend("fox", -160, Pose.Beg, 1.35f, -400).FacingRight(), Pic(Tower, 210, -270, 300), Friend("bear", -640, Pose.Eyes, 1.25f, -400))),
        ([("🐶 happy", "Woof. Tea?")],
            Dark(1.8f, Pic("soft light", 60, 0, 1500).Floating(), Rescuer(20, Pose.Explain, 1.55f).At(20, -410), Pic(Flask, 450, -190, 430), Pic("🍵", 730, -290, 260), Friend("fox", -560, Pose.Mouth, 1.3f, -400).Feels(Feeling.Surprised))),
        ([("owl laughs", "He's followed us all day, round and round the mountain!")],
            Cabin(Friend("owl", -480, Pose.Laugh, 1.35f), Rescuer(60, Pose.Drink, 1.4f, "🍵"), Friend("panda", 590, Pose.Drink, 1.25f, holds: "🍵"))),
        ([("mei happy", "Good night, dear monster!")],
            Cabin(
            [
                .. new[] { "fox", "mei", "bear", "panda" }.Select((who, i) => Friend(who, new[] { -640, -350, 360, 660 }[i], Pose.Stand, .95f, -330).Feels(Feeling.Asleep)),
                Rescuer(0, size: 1.25f).Feels(Feeling.Asleep),
                Duvet(0, -290, 1700, 300, Color.Red),
                Pic("💤", 300, 330, 230).Floating(),
            ])))).Speaks(Dog, with: "dad");

    // What a right answer makes of the picture.
    static void Becomes(OwnAnswers part, int question, string answer, Node page)
    {
        var asked = part.Node["seen"].Children[question];
        part.cardTransList.First(card => card.Name == answer)["right"].Add(new ComesAlive { Waits = asked.Children[0], Does = Later(page) });
        asked.Add(page);
    }

    // Questions whose answers stand there themselves.
    static Node Among(OwnAnswers part, Place place, string who, params IReadOnlyList<QuestionPage> pages)
    {
        var quiz = By(part, () => AskOnPages(place, who, pages));
        pages[0].Page.Parent!.Name = "answers";
        return quiz;
    }

    public Node V2()
    {
        var part = new C12_L22_V2();
        static Node Sky(string name, Sprite cloud, float x) => Spot(name, cloud, x, 270, 430, thing => thing);
        static Node InFog(Pose pose, float x, Sprite? holds = null) => Friend("bear", x, pose, 1.2f, -400, holds);
        var quiz = Among(part, Place.Meadow, "mei",
            new QuestionPage("What began while they were walking?", "rain",
                View(Place.Mountains, 1.4f, Mood.Day, Friend("rabbit", -220, Pose.Walk, .95f, -400), Friend("jun", 200, Pose.Walk, .95f, -400),
                    Sky("rain", "🌧️", -520), Sky("snow", "🌨️", 0), Sky("a rainbow", "🌈", 520)), "It began to rain, and it didn't say sorry.")
                .Then(View(Place.Mountains, 1.7f, Mood.Rain, Friend("rabbit", -300, Pose.Run, 1.4f, -390), Friend("jun", 330, Pose.Head, 1.4f, -400).Feels(Feeling.Surprised))),
            new QuestionPage("Three bears in the fog! What was our Bear doing?", "eating",
                View(Place.Meadow, 1.5f, Mood.Day, [.. Fog(),
                    Spot("sleeping", -580, -60, 480, 700, AsOne(InFog(Pose.Stand, -580).Feels(Feeling.Asleep), Pic("💤", -420, 330, 190).Floating())),
                    Spot("singing", 0, -60, 480, 700, InFog(Pose.PlayTheGuitar, 0)),
                    Spot("eating", 580, -60, 480, 700, InFog(Pose.Eat, 580, "🧤"))]), "He was eating, but he didn't see what.")
                .Then(View(Place.Meadow, 2, Mood.Day, Friend("bear", -60, Pose.Hold, 1.6f, -430, "🧤").Feels(Feeling.Surprised))),
            new QuestionPage("What did they see at last?", "a light",
                Dark(1.6f, [Spot("a cave", "cave", -600, -90, 560), Spot("a light", 0, 0, 600, 640, AsOne(Pic("soft light", 0, -20, 1000).Floating(), Pic(Hut, 0, -30, 600)), Pic("soft light", 0, -20, 1500).Floating(), Pic(Hut, 0, -30, 680)), Spot("a waterfall", "waterfall", 600, -90, 560), .. Fog().Skip(2)]),
                "Suddenly they saw it, and behind it there was hot tea."),
            new QuestionPage("Who was a sledge?", "Panda",
                View(Place.Mountains, 1.5f, Mood.Rain,
                    Spot("Panda", -560, -60, 500, 700, Friend("panda", -560, Pose.Stand, 1.4f, -400)),
                    Spot("Snail", 60, -150, 460, 560, Friend("snail", 60, Pose.Stand, 1.5f, -400)),
                    Spot("Mouse", 600, -150, 460, 560, Friend("mouse", 600, Pose.Stand, 1.4f, -400))), "His back is still a little cold.")
                .Then(Rain(Sliding("mei", "mouse"))));
        part.word = Later(Dark(2.4f, [Pic("soft light", 0, 60, 1500).Floating(), Pic(Hut, 0, -140, 620).Floating(), .. Fog(), Pic("soft light", 0, -170, 700).Floating(), Text("a light", 200, 0, 300, 1200, color: Color.White, weight: 800)]));
        part.whole = Later(Dark(1.6f, Pic("soft light", 330, 0, 1500).Floating(), Pic(Hut, 380, 20, 940), Rescuer(60, Pose.Wave, 1.3f).At(60, -400), Friend("jun", -690, Pose.Cheer, 1.25f, -400), Friend("mei", -340, Pose.Cheer, 1.25f, -400)));
        return quiz.With(part.word, part.whole)
            .After(
                ([("mei", "Let's tell Grandma what happened yesterday.")],
                    Cabin(Friend("mei", -120, Pose.Write, 1.45f), Friend("jun", 500, Pose.Explain, 1.25f))),
                ([("jun", "We were walking when it began to rain.")],
                    View(Place.Mountains, 1.6f, Mood.Rain, Friend("jun", -360, Pose.Run, 1.5f, -400), Friend("rabbit", 360, Pose.Run, 1.4f, -400))),
                ([("bear tired", "I was eating when the fog came. I ate a glove.")],
                    View(Place.Meadow, 2, Mood.Day, [Friend("bear", -60, Pose.Eat, 1.6f, -430, "🧤"), .. Fog()])),
                ([("panda proud", "And I was a sledge.")], Rain(Sliding("rabbit", "owl"))),
                ([("mei", "At last we saw a light. Tea!")],
                    Dark(1.8f, [Pic("soft light", 330, 40, 1300).Floating(), Pic(Hut, 330, 0, 760), .. Fog(), Friend("mei", -460, Pose.PointUp, 1.4f, -400)])));
    }

    public Node V3() => Noises().After(
        ([("jun", "Listen, and I'll tell you every noise of that night.")],
            View(Place.Forest, 1.6f, Mood.Night, Pic("soft light", 0, -150, 1400).Floating(), Pic("campfire", 40, -230, 420), Friend("jun", -480, Pose.SitOnTheGround, 1.5f, -400), Friend("mouse", 560, Pose.Listen, 1.7f, -400))),
        ([("owl", "Whoo-hoo!"), ("jun scared", "Somebody was looking at us from a tree.")],
            View(Place.Forest, 2, Mood.Night, Near("oak", 360, 130, 1250), Pic("👀", 360, 250, 260).Floating().Shining(), Friend("jun", -460, Pose.Mouth, 1.5f, -400))),
        ([("jun", "Then something went \"crack\" under a big foot. It was Panda's.")],
            View(Place.River, 1.5f, Mood.Night, Friend("panda", 60, Pose.Toes, 1.5f, -330), Pic("branch", 300, -250, 480).Turns(20, 1, .1f), Friend("mei", -620, Pose.Ears, 1.25f, -400))),
        ([("jun worried", "Then there was a deep, long \"grrr\". We all held hands.")],
            View(Place.Cave, 1.4f, Mood.Night, Together("fox", Pose.ShakeHands, "mei", -520, 1.2f, -400), Friend("bear", 250, Pose.Shoulders, 1.6f, -420), Growl(720, -90))),
        ([("jun", "And while we were holding our hats, it went \"tap, tap, tap\" on them.")],
            View(Place.Mountains, 1.8f, Mood.Night | Mood.Rain,
                Friend("jun", -520, Pose.Head, 1.4f, -410, wears: "woolly-hat").Sounds("fx:rain", .3f),
                Friend("mei", 10, Pose.Head, 1.4f, -410, wears: "woolly-hat"),
                Friend("rabbit", 540, Pose.Head, 1.3f, -410, wears: "woolly-hat"))),
        ([("jun surprised", "At last, from the hut, came the sound of a saw.")],
            Dark(1.5f, Pic("soft light", 360, 0, 1300).Floating(), Pic(Hut, 360, 0, 900).Trembles(), Friend("jun", -480, Pose.Listen, 1.5f, -400).FacingRight(), Pic("🪚", 0, 300, 260).Floating().Comes(1.2f))));

    static Node Growl(float x, float y) => Text("Grrr!", 120, x, y, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .6f).Wobbles(6, 1.1f);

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
                Cabin(Friend("owl", -320, Pose.PointUp, 1.35f), HutBook(), Pic("🖊️", 700, 0, 230).Floating().Comes(2))),
            ([("grandpa", "\"I was looking for mushrooms when I found a door.\"")],
                View(Place.Forest, 1.3f, Mood.Evening, Friend("grandpa", -480, Pose.Hold, 1.15f, -400, "🧺"), Pic("brown-mushroom", -60, -260, 300), Pic(Hut, 430, 10, 840).Comes(1))),
            ([("zarir", "\"We followed the signpost, and it followed the wind.\"")],
                View(Place.Mountains, 1.4f, Mood.Day, Friend("zarir", -460, Pose.Shoulders, 1.2f, -400), Post(230, -20, 760).Wobbles(9, .3f).Wobbles(9, .9f), Pic("🍃", -200, 330, 190).Floating().Moves(760, 230, .2f, 2))),
            ([("rabbit", "\"The stones were so slippery that I arrived sitting.\"")],
                Rain(Slope(), Friend("rabbit", -330, Pose.SitOnTheGround, 1.15f, -70).Floating().Moves(60, -190, .2f, 2), Pic("💦", 480, -60, 300).Floating())),
            ([("pip worried", "Now it's our turn. Some words have got wet!")],
                Cabin(
                    Friend("pip", -260, Pose.Write, 1.4f),
                    HutBook(),
                    Pic("💧", 330, 130, 150).Floating().Comes(1.2f),
                    Pic("💧", 520, 60, 170).Floating().Comes(1.6f))));

    // It lies on its table, for everybody to write in.
    static Node HutBook() => AsOne(Box(190, -240, 44, 220, 12, "#8A5A3C"), Box(630, -240, 44, 220, 12, "#8A5A3C"), Plank(410, -120, 640, 70), Pic("📖", 410, 100, 480).Floating());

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
            ("owl happy", "The sun is shining. We're going down!", View(Place.Mountains, 1.5f, Mood.Day, Pic(Hut, 380, 10, 900), Friend("owl", -420, Pose.Cheer, 1.5f, -400))),
            ("mei", "Everybody gets two things, in the right order.", View(Place.Mountains, 2, Mood.Day, Friend("mei", -260, Pose.Count, 1.6f, -420), Pic("🎒", 400, -170, 520))),
        ],
        Things,
        Gets("fox", View(Place.Mountains, 1.6f, Mood.Rain, Friend("panda", -560, Pose.Fall, 1.1f, -280), Friend("fox", 590, Pose.Shoulders, 1.35f, -340).Feels(Feeling.Scared)),
            "First something for slippery stones, then something to drink!", ("boots", 590, -240), ("flask", 800, 40), "bone", "Now I stand like a tree.",
            Rain(Slope(), Friend("fox", 160, Pose.Hold, 1.35f, -190, Flask).Feels(Feeling.Proud).Floating())),
        Gets("pip", View(Place.Meadow, 1.5f, Mood.Day, Friend("pip", -600, Pose.Shrug, 1.4f, -390), Post(620, 0, 760)),
            "First the map, then the compass!", ("map", -380, -40), ("compass", -800, -40), "cushion", "This time we'll ask the compass, and not the wind.",
            View(Place.Mountains, 1.6f, Mood.Day, Pic(Turned, 380, -10, 860).Wobbles(9, .1f).Wobbles(9, .8f), Friend("pip", -360, Pose.Hold, 1.6f, -400, "🧭"), Pic("💨", 780, 330, 300).Floating())),
        Gets("bear", View(Place.LivingRoom, 1.3f, Mood.Day, Pic("🚪", -640, -10, 760), Friend("bear", 600, Pose.Shoulders, 1.35f).Feels(Feeling.Hungry)),
            "A small sandwich for now, then a big one for the first corner!", ("small sandwich", 390, 0), ("big sandwich", 800, 0), "torch", "The first corner is behind the door.",
            View(Place.Mountains, 1.6f, Mood.Day, Pic("🚪", -430, 0, 860), Friend("bear", 160, Pose.Eat, 1.6f, -400, Tower), Friend("owl", 720, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised))),
        Gets("mouse", View(Place.Forest, 1.8f, Mood.Night, Friend("mouse", -600, Pose.Shoulders, 1.7f, -390).Feels(Feeling.Scared), Near("oak", 700, 130, 1000)),
            "A light, and then a whistle that's louder than I am!", ("torch", -360, -90), ("whistle", -810, -90), "rope", "Peep! Did you hear me?",
            View(Place.Forest, 1.8f, Mood.Evening, Friend("bear", -620, Pose.Ears, 1.25f, -400), Friend("mouse", 0, Pose.Hold, 2.1f, -410, "whistle").Wobbles(4, .1f), Friend("fox", 620, Pose.Ears, 1.25f, -400))),
        Gets("panda", View(Place.Hills, 1.5f, Mood.Day, Friend("jun", -720, Pose.Cheer, 1.1f, -390), Friend("panda", 590, Pose.Stand, 1.4f, -390)),
            "A cushion for the back, and then a rope for the front!", ("cushion", 810, -110), ("rope", 590, -130), "boots", "The sledge is ready. All aboard!",
            Hill(Sliding("mouse", "mei"))),
        Gets(Dog, View(Place.Meadow, 1.5f, Mood.Evening, Rescuer(-600, Pose.Stand, 1.4f).At(-600, -390), Pic(Hut, 640, 0, 640)),
            "Woof! A brush, and then a big bone!", ("brush", -810, -60), ("bone", -370, -60), "map", "Woof, woof! That means: come again.",
            View(Place.Meadow, 1.8f, Mood.Evening, Rescuer(-280, Pose.Hold, 1.6f, "🦴").At(-280, -410), Friend("mei", 380, Pose.Wave, 1.4f, -400)))).Speaks(Dog, with: "dad");

    // Each thing comes to where it is needed, and then they set off.
    static Lacking Gets(string who, Node place, string line, (string Thing, float X, float Y) first, (string Thing, float X, float Y) second, string other, string reply, Node then)
    {
        Sprite Look(string name) => Things.First(t => t.Name == name).Look!;
        var voice = who == Dog ? "dad" : who;
        return new(place)
        {
            Asks = (voice, line),
            Others = [other],
            Answers =
            [
                new(first.Thing, LookFirst.PlaceFor(first.Thing, Look(first.Thing), first.X, first.Y, 250)),
                new(second.Thing, LookFirst.PlaceFor(second.Thing, second.X, second.Y, 250, place, then), (voice, reply)),
            ],
        };
    }

    public Node V7()
    {
        static Node Photo(string name, float x, Node seen) => Spot(name, x, 40, 880, 700, Group("photo", x, 40, 880, 700,
            new Shape { Color = Color.White, Radius = 30, Shadow = 12 },
            Group("view", 0, 0, 820, 640, new Mask { Radius = 16 }, Group("seen", 0, 0, World.Width, World.Height, seen).Sized(.6f))));
        static Node Album(Node left, Node right) => View(Place.Kitchen, 1.5f, Mood.Evening, left, right);
        Node Sleeping() => Hill(Pic(Turned, 330, 0, 860), Friend("fox", -300, Pose.Stand, 1.4f).Feels(Feeling.Asleep), Pic("💤", -60, 400, 260).Floating());
        Node Looking() => Hill(Pic(Turned, 330, 0, 860).Wobbles(9, .1f), Friend("fox", -300, Pose.PointUp, 1.4f).Feels(Feeling.Happy), Pic("🦋", -600, 330, 260).Floating(), Pic("💨", 760, 330, 330).Floating());
        Node Wearing(params IEnumerable<IPiece?> thing) => Dark(1.4f, [Monster(0, 0, 1000), .. thing]);
        return Among(new C12_L22_V7(), Place.Kitchen, "grandma",
            new QuestionPage("When did the wind turn the signpost?", "while Fox looked away", Album(Photo("while Fox looked away", -455, Looking()), Photo("while Fox was asleep", 455, Sleeping())),
                "The wind waited until he looked away.") { Wrong = "Fox was wide awake." }.Then(Looking()),
            new QuestionPage("What did they do on the wet stones?", "they slid", Album(Photo("they slept", -455, Rain(Slope(), Friend("panda", 0, Pose.Sleep, 1.3f, 0))), Photo("they slid", 455, Rain(Sliding("owl", "rabbit")))),
                "They slid down on Panda, all of them.") { Wrong = "Nobody can sleep on a wet stone." }.Then(Rain(Sliding())),
            new QuestionPage("It was warm and full of tea. What was the monster carrying?", "a flask", Album(Photo("a flask", -455, Wearing(Pic(Flask, 0, -190, 460).Floating())), Photo("a hat", 455, Wearing(Pic("🎩", 0, 420, 460).Floating()))),
                "And the tea was sweet.") { Wrong = "Can you put tea into a hat?" }.Then(Dark(1.8f, Pic("soft light", 0, 0, 1500).Floating(), Rescuer(-160, Pose.Explain, 1.6f).At(-160, -410), Pic(Flask, 380, -170, 460))),
            new QuestionPage("This nice dog? What will I never believe?", "that he's a monster", Album(Photo("that he likes soup", -455, Page(Place.Kitchen, Rescuer(-60, Pose.Eat, 1.4f, "soup"))), Photo("that he's a monster", 455, Wearing())),
                "He's the nicest monster I know. More soup?") { Wrong = "Everybody likes my soup!" }.Then(View(Place.Kitchen, 1.5f, Mood.Evening, Friend("grandma", -400, Pose.Hold, 1.25f, -400, "soup"), Rescuer(330, Pose.Cheer, 1.5f).At(330, -400))))
        .After(
            ([("grandma surprised", "You were lost? Start at the beginning, please.")],
                View(Place.Kitchen, 1.5f, Mood.Evening, Friend("grandma", -360, Pose.Hold, 1.25f, -400, "soup"), Friend("mei", 380, Pose.Shoulders, 1.25f, -400))),
            ([("mei", "The wind turned the signpost while Fox was looking at a butterfly.")], Looking()),
            ([("mei", "We were looking for the hut while the fog was looking for us.")],
                View(Place.Mountains, 1.8f, Mood.Evening, [Friend("mei", -100, Pose.UseATelescope, 1.6f, -420), .. Fog()])),
            ([("jun surprised", "Suddenly we saw a monster!")],
                Dark(1.6f, Monster(400, 40, 950).Grows(1.15f, .3f, 2), Friend("jun", -480, Pose.Cheer, 1.4f, -400).Feels(Feeling.Scared))),
            ([("grandma happy", "More soup, monster?")],
                View(Place.Kitchen, 1.5f, Mood.Evening, Friend("grandma", -400, Pose.Hold, 1.25f, -400, "soup"), Rescuer(360, Pose.Eat, 1.5f).At(360, -400))));
    }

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
                Hill(Friend("mei", -260, Pose.Sing, 1.25f), Friend("bear", 260, Pose.Sing, 1.25f), Near("cloud", -420, 400, 560)),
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
            Page(Place.Kitchen, Box(0, 0, 640, 880, 20, "#8A5A3C", "#6B4229"), Friend("fox", 0, Pose.Eat, 1.1f, -400, "🍪"), Friend("mouse", -460, Pose.Shout, 1.1f).FacingRight()),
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
