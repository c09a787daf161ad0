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
        Flask = "flask of tea", Boots = "pair of boots", RedCross = "red cross", Turned = "pole in the wind", Soup = "pot full of soup", DogsBrush = "brush for a dog", Snack = "one little sandwich", Tower = "sandwiches on sandwiches";

    static Node Post(float x, float y, float size) => Pic(Signpost, x, y, size);

    static Node Arrow(float y, bool isLeft, string text) => Group("arrow", isLeft ? -40 : 40, y, 420, 120,
        Cut(isLeft ? "M -230 0 L -160 60 H 200 V -60 H -160 Z" : "M 230 0 L 160 60 H -200 V -60 H 160 Z", 16, "#E8B27A", "#C98F5A"),
        Text(text, 62, 0, 0, 330, weight: 800));

    static Node Rescuer(float x, Pose pose = Pose.Stand, float size = 1.4f, Sprite? holds = null) =>
        Friend(Dog, x, pose, size, holds: holds).Dressed(shirt: Color.White, trousers: "#E5484D", front: RedCross);

    // The board at the foot of the mountain.
    static Node Map()
    {
        return Group("map", 30, 50, 780, 480,
            Box(-330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Box(330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"),
            Box(0, 0, 780, 480, 30, "#F6E8C6", "#EBD5A0").Edged(16, "#C98F5A"),
            Pic("🏔️", 50, 60, 330), AsOne(Enumerable.Range(0, 12).Select(i => Oval(-320 + i * 52, -130 + MathF.Sin(i * .9f) * 32 + i * i * .9f, 34, 28, "#E5484D"))), Pic(Hut, 265, 70, 250).Floating(), Text("X", 150, 265, 60, 200, color: "#E5484D", weight: 800));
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
            Box(0, -50, 260, 430, 50, "#5CCB95", "#2B8F62"),
            Box(0, 210, 190, 130, 30, "#DCE4F0", "#AAB8D2"),
            Pic("🍵", 0, -60, 190),
        ]);
        Sprite.Paint(Boots, () => [Pic(Dyed("rubber-boots", "#E5484D"), 0, 0, 560)]);
        Sprite.Paint(Echo, () =>
        [
            .. Ground("#AFCBEA"), Stretched("🪨", 170, -60, 280, 440),
            Friend("bear", -130, Pose.Shout, .85f, -270),
            Text("Hello!", 72, 165, 240, 250, weight: 800),
            Text("hello …", 56, 170, -30, 250, color: "#43536F", weight: 800),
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
            .. Ground("#BFE3FA"), AsOne(Enumerable.Range(0, 4).Select(i => Oval(-70 + i * 50, -268 + i % 2 * 26, 44, 20, "#5B82B5"))),
            Friend("owl", -140, Pose.Sing, .85f, -250),
            Friend("mei", 150, Pose.Walk, .82f, -250).FacingRight(),
        ]);
        Sprite.Paint(RescueDog, () => [Rescuer(-20, size: 1.1f).At(-20, -290), Pic(Flask, 170, -110, 230)]);
        Sprite.Paint(Soup, () => [Pic("boiling-pot", 0, 0, 600), Oval(0, 0, 400, 90, "#E0852A"), .. Foam()]);
        Sprite.Paint(DogsBrush, () =>
        [
            Group("brush", 0, 0, 0, 0,
                Box(0, -190, 100, 280, 50, "#FFC24D", "#E8912B"), Box(0, 110, 300, 380, 120, "#FFC24D", "#E8912B"), Box(0, 110, 230, 310, 90, "#FFF1D0"),
                AsOne(Enumerable.Range(0, 12).Select(i => Oval(-70 + i % 3 * 70, 215 - i / 3 * 70, 34, 44, "#7E5130")))).Turned(-30),
        ]);
        Sprite.Paint(Snack, () => [Pic("🥪", 0, -40, 400)]);
        Sprite.Paint(Tower, () => [.. new[] { -170, -60, 50, 160 }.Select((y, i) => Pic("🥪", i % 2 * 30 - 15, y, 400))]);
    }

    static IEnumerable<Node> Foam() => new[] { (-140f, 40f, 130f), (140, 40, 130), (-70, 80, 160), (75, 85, 165), (0, 50, 170) }.Select(bubble =>
        AsOne(Oval(bubble.Item1, bubble.Item2, bubble.Item3, bubble.Item3, "#FFD58A", "#E57F22"), Oval(bubble.Item1 - 28, bubble.Item2 + 34, 40, 28, "#FFFFFFC0")));

    // Sky and snow behind somebody small.
    static Node[] Ground(Color sky) => [Box(0, 0, 600, 600, 50, sky, "#EAF6FF"), Box(0, -230, 600, 140, 50, "#FFFFFF", "#D8E6F5")];

    // Clouds that lie on the ground.
    static Node[] Fog() => [Box(0, -260, 1980, 620, 0, "#FFFFFF00", "#F4F8FFF0"), .. new[] { (-60f, .7f), (-210, .85f), (-370, 1) }.Select((band, i) =>
    {
        var fog = Stretched("scenery/cloud bank", i % 2 * 90, band.Item1, 2300, 420).Moves(i % 2 * 90 + 70 - i * 70, band.Item1, .1f, 5);
        fog.Opacity = band.Item2;
        return fog;
    })];

    public Node V1() => By(new C12_L22_V1_intro(), () => Story(
        ([("pip", "Here we are, and there's our hut. The X marks it!")],
            Heights(Mood.Day, 0, Rock(0, -300, 3000),
                Rescuer(-40, size: 1.2f).At(-40, -150).Floating(), Map().Sized(1.05f), Friend("pip", -640, Pose.Point, 1.4f, -400).FacingRight(), Friend("bear", 730, Pose.Carry, 1.15f, -400, "🎒"))),
        ([("fox", "The signpost says: hut, two kilometres.")],
            Heights(Mood.Day, -300, Rock(830, 30, 560, 900), Pic(Hut, 830, 110, 260).Floating(), Rock(700, -330, 2600), Rock(-500, -300, 1900), Friend("fox", -450, Pose.Point, 1.4f, -400).FacingRight(), Post(200, -10, 860).Leaves(1.4f),
                Pic(Turned, 200, -10, 860).Appears(1.4f), Pic("blowing-cloud", 690, 370, 380).Mirrored().Floating().Comes(.5f), Pic("🍃", 600, 180, 170).Floating().Moves(-160, 400, .9f, 2))),
        ([("rabbit", "We were walking and singing when it began to rain.")],
            View(Place.Mountains, 1.5f, Mood.Rain, Marching(("rabbit", -740), ("mei", -310), ("jun", 110)), Rescuer(510, Pose.Sing, 1.1f).At(510, -390).Moves(690, -390, .1f, 4))),
        ([("owl", "It was getting dark while we were climbing.")],
            Heights(Mood.Night, 240, Uphill())),
        ([("bear worried", "Suddenly we couldn't see our feet. And whose tail is this?")],
            Heights(Mood.Evening, -200, [Friend("owl", 620, Pose.Shoulders, 1.6f, -560).Feels(Feeling.Surprised), Friend("bear", -420, Pose.Ask, 1.8f, -600).Feels(Feeling.Worried), Pic(DogsTail, 170, -110, 700).Floating().Wobbles(9, .2f).Wobbles(9, .8f), .. Fog()])),
        ([("bear shouts", "Hello!"), ("bear", "Hello … hello …"), ("mouse happy", "It's only the echo. It has your voice!")],
            Heights(Mood.Night, 300, Rock(900, 520, 1300, 1900), Rock(-500, -310, 1900), Friend("bear", -330, Pose.Shout, 1.5f, -400).FacingRight(), Friend("mouse", -760, Pose.Ears, 1.3f, -400),
                Text("Hello!", 150, 330, 330, 600, color: Color.White, weight: 800).Comes(.1f), Text("hello …", 110, 590, 160, 500, color: Color.White, weight: 800).Comes(.7f), Text("hello …", 76, 750, 30, 400, color: Color.White, weight: 800).Comes(1.3f))),
        ([("jun scared", "Careful, it's slip… pery!")], Sledge()),
        ([("mei surprised", "Suddenly we saw a light! It's the hut!")],
            Heights(Mood.Night, 0, Rock(480, -110, 1300), Pic(Lamplight, 440, 130, 1200).Floating().Shining(), Pic(Hut, 440, 110, 760).Floating(), Friend("mei", -460, Pose.Point, 1.9f, -560).FacingRight())),
        ([("panda scared", "What was that noise? Something is breathing behind it.")],
            Glowing(400, Pic(HugeShadow, 450, 150, 860).Floating().Comes(.6f), Rock(300, -330, 2600), Pic(Hut, 380, -110, 760), Friend("panda", -480, Pose.Whisper, 1.6f, -420))),
        ([("fox scared", "Dear monster, please start with the sandwiches!")],
            Glowing(300, Pic(HugeShadow, 400, 40, 1100).Floating().Trembles(), Rock(-300, -330, 2600), Friend("fox", -330, Pose.Beg, 1.35f, -400).FacingRight(), Pic(Tower, 30, -270, 330), Friend("bear", -720, Pose.Eyes, 1.25f, -400))),
        ([("🐶 happy", "Woof. Tea?")],
            Glowing(100, Pic(HugeShadow, 480, 130, 1000).Floating(), Rock(0, -330, 2800), Rescuer(60, Pose.Hold, 1.6f, Cup).At(60, -410), Friend("fox", -560, Pose.Mouth, 1.3f, -400).Feels(Feeling.Surprised), Pic(Flask, 560, -190, 430))),
        ([("owl laughs", "He's followed us all day, round and round the mountain!")],
            Heights(Mood.Evening, -300, RoundAndRound(), Friend("owl", -670, Pose.Laugh, 1.6f, -520))),
        ([("mei happy", "Good night, dear monster!")],
            Cabin(
                Bed(Color.Red, ("fox", -690, .95f), ("mei", -360, 1.1f), (Dog, 0, 1.2f), ("bear", 370, .95f), ("panda", 700, .95f)),
                Pic("💤", 230, 410, 200).Floating())))).Speaks(Dog, with: "dad");

    static Node Marching(params IEnumerable<(string Who, float X)> friends) =>
        AsOne(friends.Select(friend => Friend(friend.Who, friend.X, Pose.Sing, 1.1f, -390).Moves(friend.X + 180, -390, .1f, 4)));

    // They lie in a row, with a pillow under each head and the blanket up to their chins.
    static Node Bed(Color blanket, params (string Who, float X, float Size)[] sleepers)
    {
        const float chin = 10;
        var (middle, width) = ((sleepers[0].X + sleepers[^1].X) / 2, sleepers[^1].X - sleepers[0].X + 480 * sleepers[0].Size);
        return AsOne(
            Box(middle, 20, width + 40, 460, 60, "#B97B4B", "#8A5A3C"),
            AsOne(sleepers.Select(one => Pic("pillow", one.X, chin + 90 * one.Size, 440 * one.Size).Floating())),
            AsOne(sleepers.Select(one => (one.Who == Dog ? Rescuer(0, size: one.Size) : Friend(one.Who, 0, Pose.Stand, one.Size)).At(one.X, chin - 290 * one.Size).Feels(Feeling.Asleep).Floating())),
            Duvet(middle, chin - 290, width, 600, blanket));
    }

    // On hands and feet.
    static Node Climbing() => Group("slope", 0, 0, 0, 0, Rock(240, -60, 2000, 620), Friend("jun", 1, Pose.Crawl, 1.1f).At(0, -85).Turned(-7).Floating()).Turned(-24);

    // One behind the other.
    static Node Uphill() => Group("slope", 0, 0, 0, 0,
        Rock(500, -130, 5400, 1300),
        Friend("bear", 1, Pose.Crawl, 1.15f).At(0, -190).Floating(), Friend("owl", 1, Pose.Crawl, 1.1f).At(-570, -190).Floating(), Rescuer(1, Pose.Crawl, 1.05f).At(600, -190).Floating()).Turned(-18);

    // He is always the last on the path round the peak.
    static Node RoundAndRound() => AsOne(
        Track(0, 12), Rock(330, 470, 760, 1500), Track(12, 24),
        Friend("fox", 790, Pose.Run, .8f, -190).FacingRight().Floating(), Friend("mei", 430, Pose.Run, .9f, -320).FacingRight().Floating(), Rescuer(0, Pose.Run, 1.05f).At(0, -340).FacingRight().Floating());

    static Node Track(int from, int to) => AsOne(Enumerable.Range(from, to - from).Select(i => i * MathF.Tau / 24).Select(turn =>
        Oval(330 + 560 * MathF.Cos(turn), -170 + 190 * MathF.Sin(turn), 80, 34, "#5B6FA8")));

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

    // Whatever stands about is the mountain.
    static Node Filmed(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.5f, hour,
    [
        .. with,
        .. new[] { (-900f, 0), (900, 270), (900, 180), (-900, 90) }.Select((corner, i) => Stroke("M 0 120 V 0 H 120", 14, Color.White).At(corner.Item1, i < 2 ? 350 : -350).Turned(corner.Item2)),
        Oval(590, 474, 46, 46, Color.Red).Shining(), Text("Film", 60, 700, 470, 200, color: Color.White, weight: 800),
    ]);

    // A board leans on a chest, and down he goes.
    static Node OnTheBoard() => AsOne(
        Pic("chest-of-drawers", -740, -170, 520),
        Plank(120, -200, 1700, 60).Turned(-13),
        Group("sledge", -60, 130, 0, 0,
            Friend("mouse", 60, Pose.SitOnTheGround, .9f, 100).Feels(Feeling.Laughs).Floating(),
            Friend("panda", 440, Pose.Stand, 1.4f, -40).Feels(Feeling.Laughs).Turned(94).Floating()).Turned(-13).Moves(40, 106, .3f, 2));

    // Owl is the cloud.
    static Node Raining(Pose runs, Pose comes) => Filmed(Place.Garden, Mood.Day,
        Rock(-700, -70, 480, 460), Friend("owl", -700, Pose.Hold, 1.1f, -100, "watering-can").Floating(),
        Friend("jun", 640, comes, 1.25f, -400).Moves(440, -400, .1f, 4), Friend("rabbit", -20, runs, 1.25f, -400).Moves(-220, -400, .1f, 4),
        AsOne(new[] { (-470f, 210f), (-400, 150), (-330, 230), (-380, 40), (-300, 100), (-430, -60) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 100).Floating().Moves(drop.Item1 + 60, drop.Item2 - 190, .1f, .8f))));

    public Node V2()
    {
        var part = new C12_L22_V2();
        static Node InTheDark(string name, Sprite place, float x)
        {
            var seen = Pic(place, x, -70, 540);
            seen.Get<Picture>()!.Color = "#3A437C";
            return Spot(name, x, -70, 540, 540, seen);
        }
        static Node InFog(Pose pose, float x, Sprite? holds = null) => Friend("bear", x, pose, 1.35f, -420, holds);
        var quiz = Among(part, Place.Meadow, "mei",
            new QuestionPage("What began while they were walking?", "rain",
                View(Place.Garden, 1.5f, Mood.Day,
                    Spot("snow", -640, -40, 480, 800, AsOne(Friend("panda", -640, Pose.SitOnTheGround, 1.05f, -390), Pic("🌨️", -640, 280, 350).Floating())),
                    Spot("rain", 0, -40, 640, 800, AsOne(Friend("mei", -150, Pose.Walk, 1.05f, -390).FacingRight(), Friend("jun", 170, Pose.Walk, 1.05f, -390).FacingRight(), Pic("🌧️", 10, 340, 460).Floating())),
                    Spot("a rainbow", 640, -40, 480, 800, AsOne(Friend("owl", 640, Pose.SitOnTheGround, 1.15f, -390), Pic("🌈", 640, 350, 340).Floating()))),
                "It began to rain, and it didn't say sorry.")
                .Then(Raining(Pose.Run, Pose.Shelter)),
            new QuestionPage("One bear in the fog was hungry. What was he doing?", "eating",
                Heights(Mood.Evening, 200, [
                    Spot("sleeping", -600, -60, 480, 700, AsOne(InFog(Pose.Stand, -600).Feels(Feeling.Asleep), Pic("💤", -420, 330, 190).Floating())),
                    Spot("singing", 0, -60, 480, 700, InFog(Pose.PlayTheGuitar, 0)),
                    Spot("eating", 600, -60, 480, 700, InFog(Pose.Eat, 600, "🧤")), .. Fog().Skip(2)]), "He was eating, but he didn't see what.")
                .Then(Heights(Mood.Evening, -300, Friend("bear", -60, Pose.Hold, 1.9f, -560, "🧤").Feels(Feeling.Surprised))),
            new QuestionPage("Suddenly something was shining in the dark. What was it?", "the hut",
                Heights(Mood.Night, 0, Rock(-640, -90, 1000, 760), Rock(640, -90, 1000, 760), Rock(0, -130, 1200, 800), InTheDark("a cave", "cave", -640), Spot("the hut", 0, 20, 600, 640, AsOne(Pic(Lamplight, 0, 0, 700).Floating().Shining(), Pic(Hut, 0, -10, 600)), Pic(Lamplight, 0, 20, 860).Floating().Shining(), Pic(Hut, 0, -10, 640)), InTheDark("a waterfall", "waterfall", 640)),
                "They all saw it, and beside it there was hot tea."),
            new QuestionPage("Mouse was sitting on a sledge. Who was the sledge?", "Panda",
                View(Place.Snow, 1.5f, Mood.Day,
                    Spot("Panda", -420, -140, 900, 620, AsOne(Oval(-440, -392, 900, 60, "#AFC8E4"), Friend("panda", -90, Pose.Stand, 1.3f, -252).Feels(Feeling.Laughs).Turned(90).Floating(), Friend("mouse", -340, Pose.SitOnTheGround, .95f, -117).Feels(Feeling.Laughs).Floating())),
                    Spot("Snail", 290, -160, 400, 500, Friend("snail", 290, Pose.Stand, 1.4f, -370)),
                    Spot("Rabbit", 720, -60, 380, 700, Friend("rabbit", 720, Pose.Stand, 1.25f, -400))), "Even a sledge needs a cup of tea.")
                .Then(View(Place.Forest, 1.6f, Mood.Evening, Pic("soft light", 420, -100, 1400).Floating(), Pic("campfire", 560, -220, 460), Friend("panda", 60, Pose.SitOnTheGround, 1.45f, -400, Cup, "woolly-hat").Feels(Feeling.Content), Friend("mouse", -560, Pose.Cheer, 1.6f, -400))));
        part.word = Later(Glowing(0, Rock(0, -270, 1500), Pic(Hut, 0, -100, 620).Floating(), Text("the hut", 200, 0, 330, 1200, color: Echoed, weight: 800)));
        part.whole = Later(Heights(Mood.Night, 0, Rock(300, -330, 2800), Pic(Lamplight, 330, 0, 1700).Floating().Shining(), Rescuer(200, Pose.Hold, 1.4f, Cup).At(200, -350).Moves(-60, -350, .1f, 1), Pic(Hut, 470, 20, 940), Friend("jun", -770, Pose.Cheer, 1.1f, -400), Friend("mei", -470, Pose.Cheer, 1.1f, -400)));
        return quiz.With(part.word, part.whole)
            .After(
                ([("mei", "Let's make a film for Grandma: what happened yesterday!")],
                    View(Place.Meadow, 1.5f, Mood.Day, Friend("mei", -420, Pose.TakeAPhoto, 1.5f, -400), Rescuer(180, Pose.Comb, 1.4f).At(180, -400), Friend("mouse", 660, Pose.Hold, 1.5f, -400, "🎬"))),
                ([("jun", "We were walking when it began to rain.")],
                    Raining(Pose.Walk, Pose.Walk)),
                ([("bear tired", "I was eating when the fog came. I ate a glove.")],
                    Filmed(Place.Kitchen, Mood.Night, [Pic(Soup, 620, -170, 560), Friend("bear", -160, Pose.Eat, 1.6f, -430, "🧤"), .. Fog()])),
                ([("panda proud", "And I was a sledge.")], Filmed(Place.LivingRoom, Mood.Day, OnTheBoard())),
                ([("mei", "At last we saw a light. Tea!")],
                    Filmed(Place.Garden, Mood.Night, Pic(Lamplight, 330, 60, 1300).Floating().Shining(), Rescuer(330, Pose.Hold, 1.5f, Cup).At(330, -400), Friend("mei", -460, Pose.PointUp, 1.4f, -400))));
    }

    public Node V3() => Noises().After(
        ([("jun", "Listen, and I'll tell you every noise of that night.")],
            View(Place.Forest, 1.6f, Mood.Night, Pic("soft light", 0, -150, 1400).Floating(), Pic("campfire", 40, -230, 420), Friend("jun", -480, Pose.SitOnTheGround, 1.5f, -400), Friend("mouse", 560, Pose.Listen, 1.7f, -400))),
        ([("owl", "Whoo-hoo!"), ("jun scared", "Somebody was looking at us from a tree.")],
            View(Place.Forest, 2, Mood.Night, Near("oak", 360, 130, 1250), Pic("👀", 360, 250, 260).Floating().Shining(), Friend("jun", -460, Pose.Mouth, 1.5f, -400))),
        ([("jun", "Then something went \"crack\" under a big foot. It was Panda's.")],
            View(Place.Forest, 1.8f, Mood.Night, Pic("branch", -40, -230, 470).Turned(35), Pic("branch", 700, -230, 470).Turned(-40), Friend("panda", 320, Pose.Stand, 3.4f, -330).Meant(), Friend("mei", -620, Pose.Ears, 1.35f, -400))),
        ([("jun worried", "Then there was a deep, long \"grrr\". Mei and I covered our ears.")],
            View(Place.Cave, 1.8f, Mood.Night, Friend("mei", -660, Pose.Ears, 1.35f, -400).Feels(Feeling.Scared), Friend("jun", -210, Pose.Ears, 1.35f, -400).Feels(Feeling.Scared), Friend("bear", 480, Pose.Shoulders, 1.7f, -430).Feels(Feeling.Hungry), Growl(190, 330))),
        ([("jun", "And while we were holding our hats, it went \"tap, tap, tap\" on them.")],
            View(Place.Hills, 1.5f, Mood.Night | Mood.Rain,
                Friend("rabbit", 560, Pose.Head, 1.1f, -400, wears: "woolly-hat"), Friend("mei", 40, Pose.Head, 1.2f, -400, wears: "woolly-hat"),
                Friend("jun", -480, Pose.Head, 1.2f, -400, wears: "woolly-hat").Sounds("fx:rain", .3f))),
        ([("jun surprised", "At last, from the hut, came the sound of a saw.")],
            Heights(Mood.Night, -200, Rock(300, -330, 2600), Pic(Lamplight, 400, 0, 1300).Floating().Shining(), Pic(Hut, 400, -20, 900).Trembles(), Friend("jun", -460, Pose.Listen, 1.5f, -400).FacingRight(),
                AsOne(Oval(-20, 390, 320, 230, Color.White), Oval(-150, 260, 70, 54, Color.White), Oval(-200, 200, 40, 32, Color.White), Pic("🪚", -20, 390, 200).Floating()).Comes(.8f))));

    static Node Growl(float x, float y) => Text("Grrr!", 120, x, y, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .6f).Wobbles(6, 1.1f);

    public Node V4() => Dashed(WrittenSheets.Of(new C12_L22_V4_inputQuiz(), new C_Btn_Sel_C12_L22_V4(), Place.LivingRoom, hints: true,
        ("", ["The wind turned the [signpost] round."], Views.Led(View(new(Place.Hills), 1.5f, 0, 150), [Pic(Turned, 0, -20, 860), Pic("blowing-cloud", -640, 200, 480).Floating()],
            Post(0, -20, 860).Wobbles(9, .1f).Wobbles(6, .5f), Pic("blowing-cloud", -640, 220, 600).Floating().Wobbles(6, .2f), Friend("fox", 640, Pose.Head, 1, -300).Feels(Feeling.Surprised), Pic("🍃", -200, 260, 190).Floating().Moves(760, 360, .1f, 1.5f)), "Thank you, wind!"),
        ("", ["Bear shouted, and the [echo] answered."], Views.Led(View(new(Place.Cave, Mood.Night), 1.5f, 0, 150), [Friend("bear", -430, Pose.Shout, 1.2f, -300), Soups()],
            Friend("bear", -430, Pose.Listen, 1.2f, -300).Feels(Feeling.Surprised), Soups(), Pic("soup", 430, -150, 400).Comes(.2f)), "It was hungry, too!"),
        // Across the river, from stone to stone.
        ("", ["The wet stones were very [slippery]."], Views.Led(View(new(Place.River, Mood.Rain), 1.6f, 0, 120),
            [.. Stones(), Friend("fox", -480, Pose.Dance, 1, -165).Feels(Feeling.Scared).Floating(), Friend("panda", 100, Pose.Toes, 1.05f, -140).Feels(Feeling.Effort).Floating(), Friend("mouse", 640, Pose.Cheer, 1.1f, -120).Floating()],
            [.. Stones(), Friend("fox", -300, Pose.SitOnTheGround, 1.1f, -300).Floating(), Pic("🐟", -300, 280, 230).Floating().Wobbles(12, .2f), Friend("panda", 260, Pose.SitOnTheGround, 1.15f, -310).Floating(), Pic("🐸", 260, 300, 230).Floating(), Friend("mouse", 700, Pose.Laugh, 1.1f, -120).Floating(),
                Flat("water", 0, -330, 2000, 260, "#5CB4F0C0"), Pic("💦", -20, 60, 300).Floating()]), "The frog had never had a better seat."),
        ("", ["Mei sang [while] Jun was climbing."], Views.Led(View(new(Place.Forest), 1.6f, 0, 150, Climbing().At(-520, 20).Sized(.9f)),
            [Friend("mei", 420, Pose.Sing, 1.2f, -300)],
            Friend("mei", 520, Pose.Sing, 1.2f, -300), Friend("owl", 110, Pose.Dance, .95f, -300).Comes(.1f), Pic("🎶", 110, 370, 260).Floating().Comes(.2f)), "He climbed in time."),
        ("", ["Suddenly we saw the light of the [hut]."], Views.Led(View(new(Place.Forest, Mood.Night), 1.6f, 0, 150),
            [Pic(Lamplight, 640, -40, 860).Floating().Shining(), Pic(Hut, 640, -90, 420).Floating(), Friend("mei", -420, Pose.Hold, 1.15f, -300, "🏮"), Friend("fox", 60, Pose.Cheer, 1.1f, -300)],
            Pic(Lamplight, 260, 40, 1500).Floating().Shining(), Pic(Hut, 260, 0, 1000).Comes(.1f), Friend("mei", -560, Pose.Cheer, 1.1f, -300), Rescuer(700, Pose.Wave, .85f).At(700, -300)), "Good night, dear book!")))
        .After(
            ([("owl", "Everybody who reaches this hut writes one line.")],
                Cabin(Friend("owl", -250, Pose.PointUp, 1.5f, -390), HutBook(), Pic("🖊️", 700, 0, 230).Floating().Comes(2))),
            ([("grandpa", "\"I was looking for mushrooms when I found this hut.\"")],
                View(Place.Forest, 1.8f, Mood.Evening, Pic(Hut, 380, 60, 1150), Pic("brown-mushroom", -100, -270, 300), Friend("grandpa", -500, Pose.Hold, 1.4f, -410, "🧺"))),
            ([("zarir", "\"We followed the signpost, and it followed the wind.\"")],
                View(Place.Hills, 1.5f, Mood.Day, Friend("zarir", -560, Pose.Shoulders, 1.4f, -400), Pic(Turned, 0, -20, 800).Wobbles(9, .3f).Wobbles(9, .9f), Pic("blowing-cloud", 690, 200, 560).Mirrored().Floating().Wobbles(5, .2f))),
            ([("rabbit", "\"The stones were so slippery that I arrived sitting.\"")],
                Wooden(Pic("scenery/open door", -560, -10, 860).Floating(),
                    Group("night", -566, 12, 254, 694, new Mask(), Box(0, 0, 254, 694, 0, "#26306B", "#4B5FA8"), Pic("🌧️", 0, 130, 260).Floating(), Box(0, -300, 254, 110, 0, "#5B6F8F")), Oval(100, -410, 1000, 130, "#9AD2F2"), Friend("rabbit", 40, Pose.SitOnTheGround, 1.5f, -400).Moves(160, -400, .1f, 1.5f), Rescuer(660, Pose.Hold, 1.3f, "towel").At(660, -390))),
            ([("pip worried", "Now it's our turn. The rain has mixed up the letters!")],
                Cabin(
                    Friend("pip", -260, Pose.Write, 1.4f),
                    HutBook(),
                    Pic("💧", 410, 400, 190).Floating().Moves(410, 300, .1f, .5f),
                    AsOne(new[] { ("t", 290f, 150f, 25f), ("h", 370, 70, -20), ("u", 470, 150, 160), ("e", 530, 60, 30) }.Select(letter => Text(letter.Item1, 110, letter.Item2, letter.Item3, 120, color: "#3D86F0", weight: 800).Turned(letter.Item4))))));

    static Node Soups() => AsOne(Text("Soup!", 170, 160, 240, 800, color: Color.White, weight: 800), Text("… soup …", 110, 430, 90, 800, color: Color.White, weight: 800));

    // Each letter that is missing has its dash, and lies below.
    static Node Dashed(Node written)
    {
        foreach (var (sheet, word) in written["sheets"].Children.Zip(written.Get<C12_L22_V4_inputQuiz>()!.sheets.SelectMany(sheet => sheet.words)))
        {
            // Long words come in pairs of letters.
            string[] parts = [.. word.Chunk(word.Length > 4 ? 2 : 1).Select(part => new string(part))];
            sheet.Below<InputField>()!.Hint = parts[0] + string.Concat(Enumerable.Repeat("\u2009-", word.Length - parts[0].Length));
            var letters = AsOne(parts.Index().OrderBy(part => (part.Index * 7 + 3) % 11).Select((part, i) =>
                TextButton("letters", part.Item, (i - (parts.Length - 1) / 2f) * 230 - 115, -470, 206, 122, "#3D86F0").With(new WashedLetters { starts = part.Index * parts[0].Length, letters = part.Item.Length })));
            sheet.Tree().First(piece => piece.Name == "then").Add(new Instead { of = letters });
            sheet.Add(letters);
        }
        return written;
    }

    static IEnumerable<Node> Stones() => new[] { -480f, 100, 680 }.Select(x => Rock(x, -110, 480, 330));

    // It lies on its table, for everybody to write in.
    static Node HutBook() => AsOne(Box(190, -240, 44, 220, 12, "#8A5A3C"), Box(630, -240, 44, 220, 12, "#8A5A3C"), Plank(410, -120, 640, 70), Pic("📖", 410, 100, 480).Floating());

    static Node Cabin(params IEnumerable<IPiece?> with) => Cabin(Mood.Night, with);

    // The mountain is seen through the window.
    static Node Cabin(Mood hour, params IEnumerable<IPiece?> with)
    {
        var isNight = hour == Mood.Night;
        return Wooden([
            Box(-730, 200, 400, 340, 20, "#7E5130"),
            Group("window", -730, 200, 350, 290, new Mask { Radius = 12 }, isNight ? Box(0, 0, 350, 290, 0, "#26306B", "#4B5FA8") : Box(0, 0, 350, 290, 0, "#7CC4F5", "#D6EFFF"), Pic("🏔️", 0, -60, 330), Pic(isNight ? "🌙" : "☀️", 100, 90, 80)),
            .. with,
        ]);
    }

    // All of wood, with a lantern in the corner.
    static Node Wooden(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening),
    [
        Box(0, 130, 1980, 840, 0, "#C48A55", "#A56C3D"), AsOne(Enumerable.Range(0, 6).Select(i => Box(0, 480 - i * 130, 1980, 10, 4, "#8A5833"))),
        Box(0, -420, 1980, 270, 0, "#9A6338", "#774826"), AsOne(Enumerable.Range(0, 3).Select(i => Box(0, -330 - i * 80, 1980, 8, 4, "#65391C"))),
        Pic("soft light", 700, 60, 900).Floating(), Pic("🏮", 720, 400, 190).Floating(),
        .. with,
    ]);

    static readonly (string Name, Sprite? Look)[] Things =
    [
        ("boots", Boots), ("flask", Flask), ("map", "🗺️"), ("compass", "🧭"), ("small sandwich", Snack), ("big sandwich", Tower),
        ("torch", "🔦"), ("whistle", "whistle"), ("cushion", "cushion"), ("rope", "🪢"), ("brush", DogsBrush), ("bone", "🦴"),
    ];

    public Node V5()
    {
        var packing = Packing();
        // They lie large beside whoever needs them.
        foreach (var (i, cards) in packing.Children.Select(page => page.Child("cards")).OfType<Node>().Index()) cards.Sized(1.45f).At(i % 2 == 0 ? -400 : 400, 175);
        return packing;
    }

    static Node Packing() => LookFirst.ThenBring(new introDrag2Answerpart(), Place.Bedroom,
        [
            ("owl happy", "The sun is shining. We're going down!", Heights(Mood.Day, -200, Pic("☀️", -60, 380, 240).Floating().Shining(), Rock(300, -330, 2700), Pic(Hut, 400, 20, 960), Friend("owl", -420, Pose.Cheer, 1.6f, -400))),
            ("mei", "Everybody gets two things, in the right order.", Cabin(Mood.Day, Friend("mei", -290, Pose.Count, 1.5f, -400), Pic("🎒", 110, -210, 380), Pic(Boots, 390, -270, 250), Pic(Flask, 600, -220, 370), Pic("🧭", 810, -290, 220))),
        ],
        Things,
        Gets("fox", View(Place.Meadow, 1.6f, Mood.Rain, Oval(470, -400, 640, 130, "#8FA3BF", "#6F84A3"), Oval(380, -385, 260, 36, "#D6ECFA"), Friend("fox", 460, Pose.Shrug, 1.45f, -390).Feels(Feeling.Scared)),
            "First something for slippery stones, then something to drink!", -400, "boots", "flask", "bone", "Now I stand like a tree.",
            View(Place.River, 1.6f, Mood.Rain, Oval(0, -390, 760, 150, "#8FA3BF", "#6F84A3"), Oval(-190, -370, 260, 36, "#D6ECFA"), Friend("fox", 0, Pose.Hold, 1.4f, -370, Flask).PutsOn("rubber-boots").Dressed(shoes: "#E5484D").Feels(Feeling.Proud), Pic("🪺", 0, 350, 260).Floating(), Friend("panda", -620, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Surprised), Friend("mouse", 620, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Surprised))),
        Gets("pip", View(Place.Hills, 1.5f, Mood.Day, Friend("pip", -460, Pose.Shrug, 1.45f, -390)),
            "First the map, then the compass!", 400, "map", "compass", "cushion", "This time we'll ask the compass, and not the wind.",
            View(Place.Hills, 1.5f, Mood.Day, Pic(Turned, 170, -10, 800).Wobbles(9, .1f).Wobbles(9, .8f), Friend("pip", -600, Pose.Hold, 1.7f, -400, "🧭"), Pic("blowing-cloud", 700, 200, 560).Mirrored().Floating())),
        Gets("bear", Wooden(Friend("bear", 460, Pose.Shrug, 1.35f, -390).Feels(Feeling.Hungry)),
            "A small sandwich for now, then a big one for the first corner!", -400, "small sandwich", "big sandwich", "torch", "The first corner is behind the door.",
            Wooden(Pic("scenery/open door", -480, -10, 860).Floating(), Friend("bear", 40, Pose.Eat, 1.5f, -400, Tower), Friend("owl", 620, Pose.Head, 1.25f, -400).Feels(Feeling.Surprised))),
        Gets("mouse", View(Place.Forest, 1.8f, Mood.Night, Friend("mouse", -460, Pose.Shrug, 1.7f, -390).Feels(Feeling.Scared)),
            "A light, and then a whistle that's louder than I am!", 400, "torch", "whistle", "rope", "Peep! Did you hear me?",
            // So loud that the snow comes down.
            View(Place.Snow, 1.5f, Mood.Day, Friend("mouse", -480, Pose.Hold, 2, -410, "whistle").Wobbles(4, .1f), Buried(430))),
        Gets("panda", View(Place.Park, 1.5f, Mood.Evening, Friend("panda", 460, Pose.Shrug, 1.45f, -390)),
            "Today I want to fly. First a cushion, then a rope!", -400, "cushion", "rope", "boots", "Look, I'm a bird!",
            View(Place.Park, 1.5f, Mood.Evening, Near("bough", -60, 470, 1500), Group("swing", 0, 0, 0, 0,
                Cord("#3D86F0", 26, new(-330, 560), new(-330, -200)), Cord("#3D86F0", 26, new(330, 560), new(330, -200)), Plank(0, -210, 760, 50), Stretched("cushion", 0, -140, 560, 150),
                Friend("panda", 0, Pose.SitOnTheGround, 1.35f, -130).Feels(Feeling.Laughs).Floating()).Wobbles(8, .1f, .8f), Pic("🐦", 640, 160, 260).Floating())),
        Gets(Dog, View(Place.Meadow, 1.5f, Mood.Evening, Rescuer(-460, Pose.Shrug, 1.35f).At(-460, -390)),
            "Woof! A brush, and then a big bone!", 400, "brush", "bone", "map", "Woof, woof! That means: come again.",
            View(Place.Meadow, 1.5f, Mood.Evening, Rescuer(-360, Pose.Hold, 1.6f, "🦴").At(-360, -420), Pic("🎀", -360, 400, 230).Floating(), Pic("✨", -640, 330, 170).Floating(), Pic(DogsBrush, -790, -260, 300),
                AsOne(new[] { ("mei", 190f), ("fox", 460), ("panda", 740) }.Select(friend => Friend(friend.Item1, friend.Item2, Pose.Wave, .95f, -390)))))).Speaks(Dog, with: "dad");

    // Each thing comes to where it is needed, and then they set off.
    static Lacking Gets(string who, Node place, string line, float x, string first, string second, string other, string reply, Node then)
    {
        const float Height = 170;
        var voice = who == Dog ? "dad" : who;
        return new(place)
        {
            Asks = (voice, line),
            Others = [other],
            Answers =
            [
                new(first, Missing(first, 1, x - 180, (look, number) => AsOne(new Instead { of = number }, Big(look, 0, 0, 270)))),
                new(second, Missing(second, 2, x + 180, (_, number) => Group("", -x - 180, -Height, 0, 0, new Instead { of = number }, Group("after", 0, 0, 0, 0, new Instead { of = place }, then))), (voice, reply)),
            ],
        };

        // They have two places side by side, each with its number.
        static Node Missing(string thing, int number, float x, Func<Sprite, Node, Node> comes)
        {
            var look = Things.First(t => t.Name == thing).Look!;
            var empty = Text($"{number}", 190, 0, 4, 250, weight: 800);
            return LookFirst.Goal(thing, x, Height, 320, 320, AsOne(Box(0, 0, 320, 320, 50, "#FFFFFFE0").Edged(14, "#FFB23D"), empty), comes(look, empty));
        }
    }

    // A tail and a hat are all that one sees of them.
    static Node Buried(float x) => AsOne(
        Stroke("M 0 0 Q 130 -60 120 -230", 90, "#F58A3C", "#DB6A22").At(x + 90, -190), Oval(x + 205, 20, 100, 120, Color.White), Pic("woolly-hat", x - 190, 20, 260).Floating(),
        Drift(x));

    static Node OwnBed(float x) => AsOne(Box(0, -320, 680, 170, 0, "#2B2533"),
        Box(-360, -270, 50, 270, 12, "#FFFFFF", "#C9D3E3"), Box(360, -140, 60, 540, 20, "#FFFFFF", "#C9D3E3"),
        Pic("pillow", 230, -60, 270).Floating(), Duvet(-70, -150, 560, 190, Color.Red), Box(0, -240, 740, 56, 20, "#FFFFFF", "#C9D3E3")).At(x, 0);

    // Something is under it, with its tail outside.
    static Node Haunted(float x, float size) =>
        AsOne(Pic(DogsTail, -430, -160, 480).Turned(28).Wobbles(9, .2f).Wobbles(9, .9f), OwnBed(0), Pic("👀", -90, -320, 170).Floating().Shining()).Sized(size).At(x, (size - 1) * 400);

    static Node Cooker(float x) => AsOne(Box(x, -290, 520, 250, 24, "#FFFFFF", "#C9D3E3"), Box(x, -325, 380, 130, 20, "#39435C"), AsOne(Enumerable.Range(0, 4).Select(i => Oval(x - 150 + i * 100, -205, 40, 40, "#E5484D"))));

    public Node V7()
    {
        // Each picture has half of the stage.
        static Node Half(string name, float x, Node seen) => Spot(name, x, 0, 950, 1080, Group("half", x, 0, 950, 1080, new Mask(), Group("seen", 0, 0, World.Width, World.Height, seen)));
        static Node Grandma(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("grandma", x, pose, size, -410, holds);
        static Node Flowers(params IEnumerable<float> places) => AsOne(places.Select((x, i) => Pic(i % 2 == 0 ? "🌻" : "🌷", x, -230, 330)));
        return Among(new C12_L22_V7(), Place.Kitchen, "grandma",
            new QuestionPage("What was cooking while I was dancing?", "the soup",
                View(Place.Kitchen, 1.5f, Mood.Day, Grandma(0, Pose.Dance),
                    Cooker(-620), Spot("the soup", -620, 20, 520, 420, Pic(Soup, -620, 30, 460).Floating()),
                    Box(620, -290, 520, 250, 24, "#C48A55", "#8A5A3C"), Spot("the ice cream", 620, 10, 480, 420, Pic("🍨", 620, -10, 380).Floating())),
                "It was dancing, too. Over the floor!") { Wrong = "Nobody cooks ice cream!" }
                .Then(View(Place.Kitchen, 1.5f, Mood.Day, Oval(-60, -400, 1400, 150, "#FFC56B", "#E57F22"), Cooker(-480), Pic(Soup, -480, 60, 560).Floating(),
                    AsOne(new[] { (-665f, 400, 60), (-560, 150, 44), (-400, 260, 50), (-295, 400, 70) }.Select(run => Stroke($"M {run.Item1} -40 V {run.Item2}", run.Item3, "#FFC56B", "#E57F22"))), Friend("grandma", 380, Pose.Jump, 1.2f, -330).Feels(Feeling.Laughs).Meant())),
            new QuestionPage("And when did it begin to rain?", "while she was watering",
                Page(Place.Meadow,
                    Half("while she was watering", -485, View(Place.Meadow, 1.5f, Mood.Rain, Grandma(-180, Pose.Water, 1.2f).FacingRight(), Pic("🌧️", 230, 310, 400).Floating())),
                    Half("while she was sleeping", 485, View(Place.Meadow, 1.5f, Mood.Day, Friend("grandma", -40, Pose.SitOnTheGround, 1.15f, -390).Feels(Feeling.Asleep), Pic("☀️", -320, 400, 200).Floating().Shining(), Pic("💤", 220, 260, 210).Floating())),
                    Box(0, 0, 26, 1100, 0, Color.White)),
                "So my flowers had two showers!") { Wrong = "Then the sun was shining." }
                .Then(View(Place.Meadow, 1.5f, Mood.Rain, AsOne(new[] { -700f, -260 }.Select(x => Pic("🌻", x, -150, 500).Wobbles(7, .2f).Wobbles(7, .9f))), Pic("🌧️", -320, 330, 440).Floating(), Grandma(380, Pose.Shelter, 1).Feels(Feeling.Laughs))),
            new QuestionPage("Look at that tail! Who was under my bed?", "the dog",
                View(Place.Bedroom, 1.5f, Mood.Night, Haunted(-460, .78f),
                    Spot("the rabbit", 0, -70, 320, 740, Friend("rabbit", 0, Pose.Stand, 1.15f, -400)),
                    Spot("the dog", 660, -70, 440, 740, Rescuer(650, Pose.Stand, 1.2f).At(650, -400)),
                    Spot("the snail", 315, -180, 280, 440, Friend("snail", 315, Pose.Stand, .9f, -380))),
                "He came to rescue me from my bed!") { Wrong = "That tail is much too short." }
                .Then(View(Place.Bedroom, 1.5f, Mood.Night, Rescuer(-480, Pose.Pull, 1.4f).At(-480, -400).FacingRight(), OwnBed(330), Friend("grandma", 270, Pose.SitOnTheGround, .8f, -70, wears: "nightcap").Feels(Feeling.Laughs).Floating())),
            new QuestionPage("It was warm and full of tea. What was he carrying?", "a flask",
                View(Place.Kitchen, 1.5f, Mood.Evening, Friend("grandma", 0, Pose.Think, 1.15f, -330), AsOne(Box(-700, -330, 60, 260, 12, "#8A5A3C"), Box(700, -330, 60, 260, 12, "#8A5A3C"), Plank(0, -220, 1700, 80)),
                    Spot("a flask", -480, 20, 420, 520, Pic(Flask, -480, 20, 480).Floating()), Spot("a hat", 480, 0, 480, 460, Pic("🎩", 480, -10, 460).Floating())),
                "He had tea for two, and we danced all night!") { Wrong = "Can you put tea into a hat?" }
                .Then(View(Place.Kitchen, 1.5f, Mood.Night, Grandma(-480, Pose.Dance, 1.2f), Pic(Flask, 0, -250, 330), Rescuer(450, Pose.Dance, 1.4f).At(450, -400), Pic("🎶", 0, 300, 300).Floating().Wobbles(9, .2f))))
        .After(
            ([("mei", "We were lost, Grandma! And what were you doing?")],
                View(Place.Kitchen, 1.8f, Mood.Evening, Grandma(-420, Pose.Hold, holds: "soup"), Friend("mei", 420, Pose.Ask, 1.4f, -410))),
            ([("grandma happy", "I was dancing while the soup was cooking.")],
                View(Place.Kitchen, 1.5f, Mood.Day, Cooker(480), Pic(Soup, 480, 60, 560).Floating().Wobbles(5, .2f), Grandma(-340, Pose.Dance, 1.2f), Pic("🎶", 20, 330, 240).Floating())),
            ([("grandma", "I was watering my flowers when it began to rain.")],
                View(Place.Meadow, 1.5f, Mood.Rain, Flowers(490, 770), Grandma(-360, Pose.Water, 1.4f).FacingRight(), Pic("🌧️", 400, 330, 480).Floating().Comes(.3f))),
            ([("grandma scared", "Suddenly I heard a noise. Something was under my bed!")],
                View(Place.Bedroom, 1.5f, Mood.Night, Haunted(330, 1.15f), Friend("grandma", -560, Pose.Mouth, 1.1f, -400, wears: "nightcap").Feels(Feeling.Scared))));
    }

    public Node V8()
    {
        Word[] words =
        [
            Taught("signpost", "It has arms but no hands, and it shows the way. A signpost!"),
            Taught("hut", "It's small and made of wood, and it smells of soup. A hut!"),
            Taught("echo", "It repeats you, and it's never tired. An echo!"),
            Taught("slippery", "You stand, you fly, you sit. That's slippery!"),
            Taught("while", "I sing, and you walk at the same time. I sing while you walk."),
            Taught("rescue dog", "He's big, he's warm, and he finds you. A rescue dog!"),
        ];
        return By(new CountedPairs(), () => LargePairs(words)).After(new introCardMatching(),
        [
            ([("owl", "Six words lie in the snow. Who are they?")], View(Place.Snow, Mood.Day, 1.7f, 0, 340, Rescuer(-760, Pose.Bow, 1.15f).At(-760, -400), Heaps(words))),
            .. words.Zip(
            [
                Snow(1.5f, Post(140, -20, 880), Pic("woolly-hat", 140, 350, 260).Floating(), Friend("owl", -500, Pose.ShakeHands, 1.4f, -400).FacingRight()),
                View(Place.Forest, 1.6f, Mood.Evening, Pic(Hut, 320, 10, 960), Friend("bear", -480, Pose.Nose, 1.5f, -400).Feels(Feeling.Yummy)),
                Heights(Mood.Snow, 300, Rock(620, 520, 1300, 1900), Rock(-400, -330, 2200), Friend("mouse", -460, Pose.Shout, 2, -400).FacingRight(), AsOne(new[] { (170, 480f, 220f), (130, 640, 50), (96, 520, -90) }.Select((boo, i) => Text("Boo!", boo.Item1, boo.Item2, boo.Item3, 600, color: Echoed, weight: 800).Comes(.2f + i * .5f)))),
                Snow(1.4f, Oval(0, -380, 1900, 200, "#CBEBFF", "#9AD2F2"), Stroke("M -620 395 H 420", 26, "#5E9BD0"), Faded(Friend("owl", -660, Pose.Stand, 1.3f, -390), .4f), Faded(Friend("owl", -70, Pose.Fall, 1.15f, -350).Floating(), .65f), Friend("owl", 560, Pose.SitOnTheGround, 1.5f, -390).Feels(Feeling.Surprised), Pic("💫", 560, 400, 230).Floating()),
                View(Place.Forest, 1.7f, Mood.Snow, AsOne(Enumerable.Range(0, 5).Select(i => Oval(-150 + i * 85, -390 + i % 2 * 34, 68, 28, "#7F9FC6"))),
                    Friend("mei", 60, Pose.Walk, 1.4f, -400).FacingRight().Feels(Feeling.Friendly).Moves(560, -400, .1f, 4), Friend("owl", -460, Pose.Sing, 1.6f, -410)),
                Snow(1.8f, Friend("fox", 440, Pose.Cheer, 1.3f, -330).Floating(), Drift(440, -380), Rescuer(-300, Pose.Beckon, 1.6f).At(-300, -400)),
            ], (word, page) => (new[] { ("owl", word.Sentence) }, page)),
        ]);

        // Each looks out of a heap of its own.
        static Node Heaps(Word[] words) => AsOne(words.Select((word, i) =>
        {
            var (x, y) = (-60 + i % 3 * 390, 10 - i / 3 * 260);
            return AsOne(Panel("sign", x, y, 340, 190, Color.White, Text(word.Text, 58, 0, 30, 320, weight: 800)).Turned(i % 2 * 10 - 5), Stretched("scenery/cloud", x, y - 110, 440, 170));
        }));

        // Where she was a moment ago.
        static Node Faded(Node friend, float opacity)
        {
            friend.Opacity = opacity;
            return friend;
        }

        static Node Snow(float zoom, params IEnumerable<IPiece?> with) => View(Place.Snow, zoom, Mood.Day, with);
    }

    // Three words and their pictures lie there at a time, and Owl is glad of each pair.
    static Node LargePairs(Word[] words)
    {
        var scene = MatchThem(words, hidden: true).ComesNear(Place.Snow, "owl");
        var game = scene.Get<CardPartA>()!;
        foreach (var (row, y) in new[] { (game.textPanel!, 300f), (game.imagePanel!, -112) })
        {
            row.At(100, y);
            row.Children[0].Size = new(1300, row == game.textPanel ? 362 : 464);
            row["row"].Get<Row>()!.Spacing = new(44, 0);
        }
        foreach (var card in game.cardTextItems.Concat(game.cardImageItems))
        {
            card.Size *= 1.45f;
            card["face"]["text"].Get<Label>()!.FontSize *= 1.25f;
            card["face"]["Image"].Size -= new Vector2(24, 24);
        }
        scene["near"]["picture"].Wobbles(5, .2f);
        scene["near"].Add(Group("jokes", 0, 0, 0, 0, new JokeOfThePair(),
            Joke("signpost", Pic("🐦", 640, 460, 200).Floating().Moves(190, 290, .1f, .7f)),
            Joke("hut", Friend("bear", 720, Pose.Hold, .95f, -400, "soup").Comes(.2f)),
            Joke("echo", Friend("mouse", 700, Pose.Shout, 1, -400).Comes(.2f)),
            Joke("slippery", Friend("panda", 700, Pose.SitOnTheGround, .9f, -400).Feels(Feeling.Surprised).Comes(.1f)),
            Joke("while", Friend("🐸", 720, Pose.Drum, .95f, -400).Comes(.2f)),
            Joke("rescue dog", Friend("mouse", 730, Pose.Hold, 1, -400, Cup).Feels(Feeling.Yummy).Comes(.2f))));
        scene.Add(AsOne(new PairsInTheSnow()));
        return scene;

        static Node Joke(string word, Node happens) => Later(Group(word, 0, 0, 0, 0, happens));
    }

    public Node V9()
    {
        var part = new CountingIntroQuizPart();
        var quiz = Of(part, Place.Snow,
            Gap("Mei was building a ___ when the dog sneezed.",
                "tower",
                Page(Place.LivingRoom, Friend("mei", -420, Pose.Cheer, 1.25f), Blocks((0, -335, 0), (0, -205, 0), (0, -75, 0), (0, 55, 0), (0, 185, 0)), Rescuer(400, Pose.Nose, 1.25f)),
                "tower", "tiger", "tent"),
            Gap("What was that ___? It came from the cupboard.",
                "noise",
                Page(Place.Kitchen, Near("cupboard door", 160, 20, 880).Trembles(), Text("Crunch!", 104, 160, 130, 560, color: Echoed, weight: 800).Wobbles(7, .1f).Wobbles(7, .8f), Friend("mouse", -460, Pose.Listen, 1.5f).FacingRight()),
                "nose", "noise", "moon"),
            Gap("Suddenly Fox saw a ___ between the trees.",
                "light",
                Page(new Backdrop(Place.Forest, Mood.Night), Pic(Lamplight, 430, 30, 260).Floating().Shining(), Friend("fox", -360, Pose.Point, 1.25f).FacingRight()),
                "kite", "lion", "light"),
            Gap("Mei was sleeping while Bear was ___.",
                "snoring",
                Page(new Backdrop(Place.Bedroom, Mood.Night), InOneBed()),
                "snoring", "skating", "cooking"),
            Gap("The ___ has two arms, but it can't wave.", "signpost", Page(Place.Forest, Post(0, 0, 900)), "postman", "signpost", "sandwich"),
            Gap("Don't run! The ice is ___.", "slippery", Page(Place.Snow, Oval(60, -350, 1300, 170, "#CBEBFF", "#9AD2F2"), Friend("fox", -60, Pose.Run, 1.3f)), "slippery", "sleepy", "square"),
            Gap("\"Cheese!\" shouts Mouse. \"Cheese!\" says the ___.", "echo", Page(Place.Hills, Rock(360, 330, 620, 1200), Text("Cheese!", 90, 360, 0, 440, color: Echoed, weight: 800).Comes(.5f), Friend("mouse", -300, Pose.Shout, 1.5f).FacingRight()), "egg", "entrance", "echo"),
            Gap("There's smoke over the roof of the little ___.",
                "hut",
                Page(new Backdrop(Place.Forest, Mood.Snow), Pic(Hut, 0, -20, 860)),
                "hat", "hut", "hen"),
            Gap("The ___ dog sniffed, and there they were.", "rescue", Page(Place.Snow, Rescuer(-260, Pose.Bow, 1.25f), Buried(360)), "rescue", "rocket", "raisin"),
            Gap("Fox can't find the hut. He's ___!",
                "lost",
                Page(Place.Snow, [Friend("fox", 0, Pose.Hold, 1.4f, holds: "🗺️").Feels(Feeling.Worried), Pic("❓", -430, 250, 260).Floating().Wobbles(9, .1f), Pic("❓", 430, 250, 260).Floating().Wobbles(9, .5f), .. Fog().Skip(2)]),
                "asleep", "green", "lost"));
        // What each sentence says happens as soon as it is whole.
        Node[] happens =
        [
            Page(Place.LivingRoom, Friend("mei", -600, Pose.Head, 1.1f).Feels(Feeling.Surprised), Rescuer(190, Pose.Sneeze, 1.15f), Pic("💨", -90, 60, 260).Mirrored().Floating().Comes(.1f),
                Blocks((-330, -335, 20), (-130, -350, -35), (-300, -205, 50), (-200, 130, 15), (-360, 260, -25))),
            Page(Place.Kitchen, Near("open cupboard", 0, 20, 980), Friend("fox", 0, Pose.Eat, 1.1f, -360, "🍪"), Friend("mouse", -460, Pose.Shout, 1.1f).FacingRight()),
            Page(new Backdrop(Place.Forest, Mood.Night), Pic(Lamplight, 130, 20, 1300).Floating().Shining(), Friend("owl", 130, Pose.Hold, 1.35f, holds: "🏮"), Friend("fox", -480, Pose.Mouth, 1.1f).FacingRight()),
            Page(new Backdrop(Place.Bedroom, Mood.Night), InOneBed(), Pic("🪶", -500, 430, 190).Floating().Moves(-700, 400, .1f, 1)),
            Page(Place.Forest, Post(-40, 0, 900).Wobbles(5, .1f), Pic("🧤", 350, 240, 220).Floating().Comes(.2f).Wobbles(15, .6f), Pic("🧤", -470, 30, 230).Floating().Comes(.3f).Wobbles(15, .7f)),
            Page(Place.Snow, Oval(60, -350, 1300, 170, "#CBEBFF", "#9AD2F2"), Friend("fox", -60, Pose.Fall, 1.3f).Floating()),
            Page(Place.Hills, Rock(130, 330, 620, 1200), Text("Cheese!", 100, 130, 30, 500, color: Echoed, weight: 800).Comes(.1f), Pic("🧀", 130, -250, 260).Moves(-130, -330, .4f, .8f), Friend("mouse", -480, Pose.Cheer, 1.4f).FacingRight()),
            Page(new Backdrop(Place.Forest, Mood.Snow), Pic(Hut, -290, 0, 820), Friend("bear", 270, Pose.Hold, .95f, holds: "soup")),
            Page(Place.Snow, Rescuer(-380, Pose.Cheer, 1.1f), Friend("fox", 20, Pose.Cheer, .85f, -280).Comes(.1f), Friend("jun", 300, Pose.Cheer, .85f, -280).Comes(.3f), Drift(180, -470)),
            // It has come to look for him.
            Page(Place.Snow, Friend("fox", -480, Pose.Hold, 1.15f, holds: "🗺️").Feels(Feeling.Worried),
                Group("hut", 20, 0, 0, 0,
                    Box(-80, -220, 70, 230, 30, "#4B6FB5", "#34518C"), Box(110, -220, 70, 230, 30, "#4B6FB5", "#34518C"),
                    Pic("🥾", -100, -330, 200), Pic("🥾", 90, -330, 200), Pic(Hut, 0, 110, 680).Floating()).Moves(120, 0, .1f, 4).Wobbles(5, .2f).Wobbles(5, .9f)),
        ];
        for (var i = 0; i < happens.Length; i++) Becomes(part, i, part.problems[i]._answer, happens[i]);
        // Each card is whole with its star.
        foreach (var card in part.cardTransList) card.Position -= new Vector2(34, 0);
        part.building = Later(View(Place.Snow, 1.5f, Mood.Day, Grown(Grows.Snowman, "owl", 250, -400, 1.5f), AsOne(
            new[] { ("bear", Pose.Push), ("panda", Pose.PointUp), ("jun", Pose.Point), ("owl", Pose.Eyes), ("rabbit", Pose.Beg), ("mouse", Pose.Clap), ("mei", Pose.Point), ("pip", Pose.Wave), ("fox", Pose.Shoulders), ("grandpa", Pose.Head) }
                .Select((friend, i) => Group("helper", 0, 0, 0, 0, Friend(friend.Item1, -360, friend.Item2, 1.2f, -400).FacingRight().AtIt()).With(answer: i + 1)))));
        foreach (var piece in part.building.AllBelow<GrownPiece>().Where(piece => piece.Answer > 0)) piece.Node.Active = false;
        return WithCounter(quiz.With(part.building), part, View(Place.Snow, 1.5f, Mood.Day, Grown(Grows.Snowman, "owl", 0, -400, 1.5f),
                Friend("bear", -690, Pose.Clap, 1.05f, -400), Friend("pip", -390, Pose.Cheer, 1.05f, -400), Friend("mouse", 390, Pose.Cheer, 1.15f, -400), Friend("fox", 680, Pose.Clap, 1.05f, -400)))
            .Farewell(([("owl", "The dog gives him some hot tea. Oops!")],
                View(Place.Snow, 1.4f, Mood.Evening, Oval(400, -390, 1000, 130, "#9AD2F2"),
                    Group("drinks", 400, -400, 0, 0, Grown(Grows.Snowman, "owl", 0, 0, 1.45f), Pic(Cup, -225, 490, 280).Floating()).Grows(.85f, 1, 2), Pic("💦", 730, -230, 230).Floating().Comes(1.2f), Rescuer(-360, Pose.Hold, 1.5f, Flask).At(-360, -400))))
            .Ends("bear", "He's finished! But isn't he cold?");

        // One sleeps with a pillow over her ears, and one snores.
        static Node InOneBed()
        {
            var bed = Bed(Color.Blue, ("mei", -390, 1.2f), ("bear", 130, 1.15f));
            bed.AllBelow<Actor>().First(actor => actor.Who == "bear").Node.Behind(AsOne(Oval(0, 0, 110, 130, "#7A2436"), Oval(0, -34, 70, 50, "#F2798A")), .22f, .25f);
            return AsOne(bed, Pic("pillow", -390, 300, 540).Floating(), Text("Chrrr!", 130, 130, 440, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .7f));
        }

        static Node Blocks(params (float X, float Y, float Turn)[] blocks) =>
            AsOne(blocks.Select((block, i) => Box(block.X, block.Y, 130, 130, 20, new Color[] { Color.Red, Color.Yellow, Color.Blue, Color.Green, "#FF9A3D" }[i]).Turned(block.Turn)));

        static Own Gap(string sentence, string word, Node seen, params string[] words) =>
            new("pip",
                sentence.Replace("___", "…", StringComparison.Ordinal).Replace("….", "…", StringComparison.Ordinal),
                seen, word,
                sentence.Replace("___", word, StringComparison.Ordinal),
                "",
                Words(words));
    }
}
