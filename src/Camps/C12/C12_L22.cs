using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Rain, fog and night come, and something breathes behind a sheet. It is a rescue dog, and he has tea.</summary>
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

    public override string[] Hosts => ["owl", "mei", "mouse", "owl", "owl", "fox", "grandma", "owl", "pip"];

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

    public override Phrase[] Tale => ["Rain, fog and strange noises on the mountain.", "The monster behind the sheet is a rescue dog with a cup of tea."];

    const string Dog = "🐶";

    const string Signpost = "pole with two arrows",
    Hut = "mountain-hut",
    Echo = "bear and his echo",
    Slippery = "fox on a wet stone",
    While = "two things at once",
    RescueDog = "dog with a flask",
        Flask = "flask of tea", Boots = "pair of boots", OneBoot = "one of the boots", RedCross = "red cross", Turned = "pole in the wind", Soup = "pot full of soup", DogsBrush = "brush for a dog", Snack = "one little sandwich", Tower = "sandwiches on sandwiches",
        HillMap = "map of the mountain", MapHat = "hat from a map", Bitten = "bitten glove", Snowy = "snow on a shirt", Rainbow = "rainbow from cloud to cloud";

    static Node Post(float x, float y, float size) => Pic(Signpost, x, y, size);

    static Node Arrow(float y, bool isLeft, string text) => Group("arrow", isLeft ? -40 : 40, y, 420, 120,
        Cut(isLeft ? "M -230 0 L -160 60 H 200 V -60 H -160 Z" : "M 230 0 L 160 60 H -200 V -60 H 160 Z", 16, "#E8B27A", "#C98F5A"),
        Text(text, 62, 0, 0, 330, weight: 800));

    static Node Rescuer(float x, Pose pose = Pose.Stand, float size = 1.4f, Sprite? holds = null) =>
        Friend(Dog, x, pose, size, holds: holds).Dressed(shirt: Color.White, trousers: "#E5484D", front: RedCross);

    // The board at the foot of the mountain.
    static Node Map() => Group("map", -110, 60, 780, 480, Box(-330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Box(330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Chart());

    static Node Chart() => AsOne(
        Box(0, 0, 780, 480, 30, "#F6E8C6", "#EBD5A0").Edged(16, "#C98F5A"), Pic("🏔️", -70, 50, 340).Floating(),
        AsOne(Enumerable.Range(0, 10).Select(i => Oval(-320 + i * 50, -150 + MathF.Sin(i * .9f) * 26, 34, 28, "#E5484D"))),
        Pic(Hut, 250, 80, 250).Floating(), Stroke("M 200 -40 L 290 40 M 290 -40 L 200 40", 30, "#E5484D").At(5, -145));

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
        Sprite.Paint(OneBoot, 512, canvas => Drawn.Part(canvas, Boots, "M 75 124 Q 77 107 141 107 Q 203 107 203 128 L 201 196 Q 205 264 256 281 Q 350 307 351 384 Q 368 392 365 418 Q 362 437 341 437 H 77 Q 58 437 60 410 Q 60 388 77 388 Z"));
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
            Friend("fox", 20, Pose.Fall, 1, -230, "empty hands"),
            Pic("💦", -210, -130, 130),
        ]);
        Sprite.Paint(While, () => [.. Ground("#BFE3FA"), SungTo(0, -260, .62f)]);
        Sprite.Paint(RescueDog, () => [Rescuer(-20, size: 1.1f).At(-20, -290), Pic(Flask, 170, -110, 230)]);
        Sprite.Paint(Soup, () => [Pic("boiling-pot", 0, 0, 600), Oval(0, 0, 400, 90, "#E0852A"), .. Foam()]);
        Sprite.Paint(DogsBrush, () =>
        [
            Group("brush", 0, 0, 0, 0,
                Box(0, -190, 100, 280, 50, "#FFC24D", "#E8912B"), Box(0, 110, 300, 380, 120, "#FFC24D", "#E8912B"), Box(0, 110, 230, 310, 90, "#FFF1D0"),
                AsOne(Enumerable.Range(0, 12).Select(i => Oval(-70 + i % 3 * 70, 215 - i / 3 * 70, 34, 44, "#7E5130")))).Turned(-30),
        ]);
        Sprite.Paint(Snack, () => [Pic("🥪", 0, -40, 400)]);
        Sprite.Paint(HillMap, () => [Chart().Sized(.72f)]);
        Sprite.Paint(MapHat, () =>
        [
            Cut("M -250 130 L 0 -210 L 250 130 Z", 14, "#F6E8C6", "#E3C98E"), AsOne(Enumerable.Range(0, 6).Select(i => Oval(-130 + i * 40, -50 + i % 2 * 24, 26, 22, "#E5484D"))), Pic("🏔️", 0, 60, 130),
            Cut("M -290 90 H 290 L 250 190 H -250 Z", 14, "#FFF4D8", "#EBD5A0"), Stroke("M 120 115 L 170 165 M 170 115 L 120 165", 18, "#E5484D"),
        ]);
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, "🧤", (150, 70, 74), (240, 40, 70)));
        Sprite.Paint(Snowy, () => [.. new[] { (-150f, 120f, 170f), (90, 170, 210), (-40, -40, 230), (150, -110, 150), (-170, -150, 150) }.Select(snow => Oval(snow.Item1, snow.Item2, snow.Item3, snow.Item3 * .8f, Color.White, "#E3EDFA"))]);
        Sprite.Paint(Rainbow, () => [.. new Color[] { "#F0566B", "#FF9A3D", "#FFD34D", "#5CCB75", "#4E9BEA", "#9A6BE0" }.Select((band, i) => Stroke($"M {-250 + i * 32} 170 A {250 - i * 32} {250 - i * 32} 0 0 1 {250 - i * 32} 170", 34, band)), Pic("☁️", -190, -170, 210), Pic("☁️", 190, -170, 210)]);
        Sprite.Paint(Tower, () => [.. new[] { -170, -60, 50, 160 }.Select((y, i) => Pic("🥪", i % 2 * 30 - 15, y, 400))]);
    }

    static IEnumerable<Node> Foam() => new[] { (-140f, 40f, 130f), (140, 40, 130), (-70, 80, 160), (75, 85, 165), (0, 50, 170) }.Select(bubble =>
        AsOne(Oval(bubble.Item1, bubble.Item2, bubble.Item3, bubble.Item3, "#FFD58A", "#E57F22"), Oval(bubble.Item1 - 28, bubble.Item2 + 34, 40, 28, "#FFFFFFC0")));

    // Sky and snow behind somebody small.
    static Node[] Ground(Color sky) => [Box(0, 0, 600, 600, 50, sky, "#EAF6FF"), Box(0, -230, 600, 140, 50, "#FFFFFF", "#D8E6F5")];

    // She walks and pulls the sledge on which he sings.
    static Node SungTo(float x, float y, float size) => Group("song on a sledge", x, y, 0, 0,
        Cord("#E5484D", 12, new(-60, 210), new(200, 270)), Pic("🛷", -270, 215, 480),
        Friend("owl", -270, Pose.SitOnTheGround, 1.05f, 255).Feels(Feeling.Sings).Floating(), Pic("🎶", -20, 620, 190).Floating(),
        Friend("mei", 300, Pose.Walk, 1.25f, 0).FacingRight().Feels(Feeling.Friendly)).Sized(size);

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
}
