/*
 * Supplies the word list, the drawings and two playable scenes of a lesson about getting lost on a
 * mountain. Paint runs when the module loads and registers each drawing under one of the string
 * constants; the word list and the scenes then ask for a picture by that constant. V6 is a talk
 * told picture by picture, while V7 passes four question pages through Among and adds the talk
 * they refer to. Small static helpers build the figures and props, and later pieces are drawn over
 * earlier ones, so argument order decides what hides what.
 */
namespace Kestova.Camps;

/// <summary>Rain, fog and night come, and something breathes behind a sheet. It is a rescue dog, and he has tea.</summary>
public sealed partial class C12_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Lost on the mountain", "🧭");

    /// <summary>
    /// Read this list side by side with Hosts: both have nine entries, and the seventh pair,
    /// Kitchen and "grandma", is what V7 hands to Among. Mountains and Snow occur twice, so an
    /// entry is known by its position and not by its value. Insert or remove in both lists
    /// together.
    /// </summary>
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

    /// <summary>
    /// Each entry pairs the English word with the name of its picture. The two may differ freely,
    /// as in "while", whose picture is called "two things at once".
    /// </summary>
    public override Word[] Words =>
    [
        new("signpost", Signpost),
        new("hut", Hut),
        new("echo", Echo),
        new("slippery", Slippery),
        new("while", While),
        new("rescue dog", RescueDog),
    ];

    /// <summary>
    /// Phrase converts implicitly from a pair of text and emoji, and also from a bare string, which
    /// is how Tale is written.
    /// </summary>
    public override Phrase[] Phrases => [("We were walking when it began to rain.", "🌧️"), ("What was that noise?", "👂"), ("Suddenly we saw a light.", "💡")];

    public override Phrase[] Tale => ["Rain, fog and strange noises on the mountain.", "The monster behind the sheet is a rescue dog with a cup of tea."];

    const string Dog = "🐶";

    /// <summary>
    /// These strings are keys: Paint registers a drawing under the constant, and Pic or a Word
    /// finds it by the same constant. Hut is used by name only, in Words and Chart, while Paint
    /// draws all the others.
    /// </summary>
    const string Signpost = "pole with two arrows",
        Hut = "mountain-hut",
        Echo = "bear and his echo",
        Slippery = "fox on a wet stone",
        While = "two things at once",
        RescueDog = "dog with a flask",
        Flask = "flask of tea", Boots = "pair of boots", OneBoot = "one of the boots", RedCross = "red cross", Turned = "pole in the wind", Soup = "pot full of soup", DogsBrush = "brush for a dog", Snack = "one little sandwich", Tower = "sandwiches on sandwiches",
        HillMap = "map of the mountain", MapHat = "hat from a map", Bitten = "bitten glove", Rainbow = "rainbow from cloud to cloud";

    static Node Post(float x, float y, float size) => Pic(Signpost, x, y, size);

    /// <summary>
    /// The two outlines mirror each other by the sign of x. A left arrow has its tip at -230 and
    /// its end at 200, and the group is moved by -40, so it reaches from -270 to 160 and still
    /// crosses the post at 0. The text gets 330 units, which keeps it off the tip.
    /// </summary>
    static Node Arrow(float y, bool isLeft, string text) => Group("arrow", isLeft ? -40 : 40, y, 420, 120,
        Cut(isLeft ? "M -230 0 L -160 60 H 200 V -60 H -160 Z" : "M 230 0 L 160 60 H -200 V -60 H 160 Z", 16, "#E8B27A", "#C98F5A"),
        Text(text, 62, 0, 0, 330, weight: 800));

    /// <summary>
    /// There is no parameter for height, so a caller that needs another one chains At and must
    /// repeat the x, as in Rescuer(-560, …).At(-560, -400).
    /// </summary>
    static Node Rescuer(float x, Pose pose = Pose.Stand, float size = 1.4f, Sprite? holds = null) =>
        Friend(Dog, x, pose, size, holds: holds).Dressed(shirt: Color.White, trousers: "#E5484D", front: RedCross);

    // The board at the foot of the mountain.
    static Node Map() => Group("map", -110, 60, 780, 480, Box(-330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Box(330, -340, 50, 280, 12, "#B97B4B", "#8A5A3C"), Chart());

    /// <summary>
    /// Shared by the big board in Map and the small HillMap. Ten dots run from x -320 to 130 in
    /// steps of 50, and the sine keeps their height between -176 and -124. The cross continues that
    /// trail: its strokes are centred on 245, and At moves them by 5 to 250, right below the hut.
    /// </summary>
    static Node Chart() => AsOne(
        Box(0, 0, 780, 480, 30, "#F6E8C6", "#EBD5A0").Edged(16, "#C98F5A"), Pic("🏔️", -70, 50, 340),
        AsOne(Enumerable.Range(0, 10).Select(i => Oval(-320 + i * 50, -150 + MathF.Sin(i * .9f) * 26, 34, 28, "#E5484D"))),
        Pic(Hut, 250, -10, 250), Stroke("M 200 -40 L 290 40 M 290 -40 L 200 40", 30, "#E5484D").At(5, -145));

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are
    /// registered by the time a scene asks for them. A module initializer must stay static, without
    /// parameters and not private, or it will not compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Signpost, () =>
        [
            Box(0, -60, 50, 480, 16, "#B97B4B", "#8A5A3C"),
            Arrow(150, isLeft: false, "Hut 2 km"),
            Arrow(10, isLeft: true, "River"),
        ]);
        // Same post and same texts as Signpost, with only the two isLeft values swapped, so both
        // arrows now point the wrong way. Change the two drawings together, or they stop looking
        // like one pole.
        Sprite.Paint(Turned, () =>
        [
            Box(0, -60, 50, 480, 16, "#B97B4B", "#8A5A3C"),
            Arrow(150, isLeft: true, "Hut 2 km"),
            Arrow(10, isLeft: false, "River"),
        ]);
        // Two bars of 330 by 110 laid across each other leave arms of (330 - 110) / 2 = 110, as
        // long as they are thick. Rescuer wears this picture on his front.
        Sprite.Paint(RedCross, () =>
        [
            Box(0, 0, 330, 110, 16, "#E5484D"),
            Box(0, 0, 110, 330, 16, "#E5484D"),
        ]);
        // The body ends at -50 + 215 = 165 and the cap begins at 210 - 65 = 145, so they overlap
        // by 20 and leave no gap.
        Sprite.Paint(Flask, () =>
        [
            Box(0, -50, 260, 430, 50, "#5CCB95", "#2B8F62"),
            Box(0, 210, 190, 130, 30, "#DCE4F0", "#AAB8D2"),
            Pic("🍵", 0, -60, 190),
        ]);
        Sprite.Paint(Boots, () => [Pic(Dyed("rubber-boots", "#E5484D"), 0, 0, 560)]);
        // Cuts a single boot out of the Boots picture along a traced outline. Its numbers count
        // from the corner of a 512 canvas, not from the middle as in the other drawings, and they
        // fit only this picture: another picture or size for Boots needs a new outline.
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
        // SungTo is laid out for a whole stage, so it is shrunk and lowered to fit the frame: the
        // notes at 620 end up at 620 * .62 - 260, about 124.
        Sprite.Paint(While, () => [.. Ground("#BFE3FA"), SungTo(0, -260, .62f)]);
        Sprite.Paint(RescueDog, () => [Rescuer(-20, size: 1.1f).At(-20, -290), Pic(Flask, 170, -110, 230)]);
        Sprite.Paint(Soup, () => [Pic("boiling-pot", 0, 0, 600), Oval(0, 0, 400, 90, "#E0852A"), .. Foam()]);
        // The bristles form a grid: i % 3 picks the column (-70, 0 or 70) and i / 3 the row (215,
        // 145, 75 or 5). Everything sits in one group so that the brush turns as a whole.
        Sprite.Paint(DogsBrush, () =>
        [
            Group("brush", 0, 0, 0, 0,
                Box(0, -190, 100, 280, 50, "#FFC24D", "#E8912B"), Box(0, 110, 300, 380, 120, "#FFC24D", "#E8912B"), Box(0, 110, 230, 310, 90, "#FFF1D0"),
                AsOne(Enumerable.Range(0, 12).Select(i => Oval(-70 + i % 3 * 70, 215 - i / 3 * 70, 34, 44, "#7E5130")))).Turned(-30),
        ]);
        Sprite.Paint(Snack, () => [Pic("🥪", 0, -40, 400)]);
        // At .72 the chart is about 562 wide instead of 780, which fits the 600 units that Ground
        // uses for a full picture.
        Sprite.Paint(HillMap, () => [Chart().Sized(.72f)]);
        // Path strings count y downwards, while Pic, Box and Oval count it upwards. The tip of the
        // hat is therefore at -210 in its path, and the mountain at +60 also sits above the
        // middle. The brim comes after the cone because it has to cover the cone's lower edge.
        Sprite.Paint(MapHat, () =>
        [
            Cut("M -250 130 L 0 -210 L 250 130 Z", 14, "#F6E8C6", "#E3C98E"), AsOne(Enumerable.Range(0, 6).Select(i => Oval(-130 + i * 40, -50 + i % 2 * 24, 26, 22, "#E5484D"))), Pic("🏔️", 0, 60, 130),
            Cut("M -290 90 H 290 L 250 190 H -250 Z", 14, "#FFF4D8", "#EBD5A0"), Stroke("M 120 115 L 170 165 M 170 115 L 120 165", 18, "#E5484D"),
        ]);
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, "🧤", (150, 70, 74), (240, 40, 70)));
        // Each band has a radius 32 smaller than the one before, from 250 down to 90, and a stroke
        // of 34, so neighbours overlap by 2 and no sky shows between them. The feet end at 170 in
        // the path, which counts downwards, and so meet the clouds at -170.
        Sprite.Paint(Rainbow, () => [.. new Color[] { "#F0566B", "#FF9A3D", "#FFD34D", "#5CCB75", "#4E9BEA", "#9A6BE0" }.Select((band, i) => Stroke($"M {-250 + i * 32} 170 A {250 - i * 32} {250 - i * 32} 0 0 1 {250 - i * 32} 170", 34, band)), Pic("☁️", -190, -170, 210), Pic("☁️", 190, -170, 210)]);
        // The odd and even sandwiches are shifted by 15 to the right and left, so the pile looks
        // ready to fall.
        Sprite.Paint(Tower, () => [.. new[] { -170, -60, 50, 160 }.Select((y, i) => Pic("🥪", i % 2 * 30 - 15, y, 400))]);
    }

    /// <summary>
    /// Each bubble gets a highlight 28 to the left of its middle and 34 above it: the one at (0,
    /// 50) has it at (-28, 84). The last bubble is the largest and lies over the others. The f
    /// suffixes in the first tuple make the whole array one of floats.
    /// </summary>
    static IEnumerable<Node> Foam() => new[] { (-140f, 40f, 130f), (140, 40, 130), (-70, 80, 160), (75, 85, 165), (0, 50, 170) }.Select(bubble =>
        AsOne(Oval(bubble.Item1, bubble.Item2, bubble.Item3, bubble.Item3, "#FFD58A", "#E57F22"), Oval(bubble.Item1 - 28, bubble.Item2 + 34, 40, 28, "#FFFFFFC0")));

    // Sky and snow behind somebody small.
    static Node[] Ground(Color sky) => [Box(0, 0, 600, 600, 50, sky, "#EAF6FF"), Box(0, -230, 600, 140, 50, "#FFFFFF", "#D8E6F5")];

    // She walks and pulls the sledge on which he sings.
    static Node SungTo(float x, float y, float size) => Group("song on a sledge", x, y, 0, 0,
        Cord("#E5484D", 12, new(-60, 210), new(200, 270)), Pic("🛷", -270, 215, 480),
        Friend("owl", -270, Pose.SitOnTheGround, 1.05f, 255).Feels(Feeling.Sings), Pic("🎶", -20, 620, 190),
        Friend("mei", 300, Pose.Walk, 1.25f, 0).FacingRight().Feels(Feeling.Friendly)).Sized(size);

    // Questions whose answers stand there themselves.
    static Node Among(OwnAnswers part, Place place, string who, params IReadOnlyList<QuestionPage> pages)
    {
        var quiz = By(part, () => AskOnPages(place, who, pages));
        // This must follow the call above, since the first page has a parent only once AskOnPages
        // has built the quiz around it. At least one page is needed, as an empty list fails at
        // pages[0].
        pages[0].Page.Parent!.Name = "answers";
        return quiz;
    }

    // Zarir is behind the rock, and has a good time.
    public Node V6()
    {
        // The bush is set near the left edge of the rock and moves with its width: for x 800 and
        // width 1150 it stands at 800 - 483 = 317.
        static Node Wall(float x, float width = 1150) => AsOne(Rock(x, 500, width, 1900), Near("bush", x - width * .42f, -440, 380));
        // The hat is fixed here because the talk depends on it: the echo praises it, and the fox
        // then asks how an echo can see it.
        static Node Fox(float x, Pose pose, float size, float y = -400) => Friend("fox", x, pose, size, y, wears: "farmer's hat");
        // Used where he is in plain view, with the toast that explains "Since breakfast". The
        // pictures in which he hides call Friend directly and leave the toast out.
        static Node Zarir(float x, Pose pose, float size) => Friend("zarir", x, pose, size, -400, "toast").Behind(AsOne(Oval(-26, 64, 54, 30, "#D8334A"), Oval(74, 2, 44, 34, "#D8334A")), .3f, .3f);
        // The first picture has no line; it shows who is behind the rock before the fox starts to
        // shout. Where he hides, he must come before Wall in the list: at 520 he is covered by
        // Wall(330, 1000), which reaches from -170 to 830.
        return TalkInPictures(
            View(Place.Hills, Mood.Day, 1.5f, Wall(800), Fox(-440, Pose.Laugh, 1.45f), Zarir(60, Pose.Hold, 1.4f).Feels(Feeling.Laughs)),
            ("fox shouts", "Who's the best singer in the world?", View(Place.Hills, Mood.Day, 1.5f, Wall(480), Fox(-480, Pose.Shout, 1.45f).FacingRight())),
            ("zarir", "… in the world … in the world …", View(Place.Hills, Mood.Day, 1.5f, Wall(300, 1500), Text("… in the world …", 130, 200, 0, 900, color: Echoed, weight: 800), Fox(-670, Pose.Listen, 1.15f).FacingRight())),
            ("fox angry", "You must say \"Fox\"! Who has the longest tail?", View(Place.Hills, Mood.Day, 1.5f, Fox(-100, Pose.Shout, 1.6f, -480).Feels(Feeling.Angry).FacingRight(), Wall(880))),
            // Only the end of a tail looks out.
            ("zarir", "… longest tail … nice hat …", View(Place.Hills, Mood.Day, 1.5f, Friend("zarir", 520, Pose.Stand, .95f, -400).Meant(), Wall(330, 1000), Text("… nice hat …", 108, 300, 60, 640, color: Echoed, weight: 800), Fox(-560, Pose.Head, 1.35f).Feels(Feeling.Surprised).FacingRight())),
            ("fox surprised", "Since when can an echo see my hat?", View(Place.Hills, Mood.Day, 1.5f, Fox(-330, Pose.Think, 1.45f), Friend("zarir", 395, Pose.Hush, 1, -390).FacingRight().Meant(), Wall(800))),
            ("zarir laughs", "Since breakfast … breakfast … breakfast!", View(Place.Hills, Mood.Day, 1.5f, Wall(860), Zarir(200, Pose.Hold, 1.45f), Fox(-480, Pose.Mouth, 1.4f))));
    }

    /// <summary>
    /// The bed is built around 0 and moved only at the end, so Haunted can place the tail and the
    /// eyes by fixed numbers. The dark box comes first and gives the eyes at -320 their shadow.
    /// Haunted also shifts the scaled bed by (size - 1) * 400 to keep it on the floor: at .92, -368
    /// - 32 is again -400.
    /// </summary>
    static Node OwnBed(float x) => AsOne(Box(0, -320, 680, 170, 0, "#2B2533"),
        Box(-360, -270, 50, 270, 12, "#FFFFFF", "#C9D3E3"), Box(360, -140, 60, 540, 20, "#FFFFFF", "#C9D3E3"),
        Pic("pillow", 230, -60, 270), Duvet(-70, -150, 560, 190, Color.Red), Box(0, -240, 740, 56, 20, "#FFFFFF", "#C9D3E3")).At(x, 0);

    // Something is under it, with its tail outside.
    static Node Haunted(float x, float size) =>
        AsOne(Pic(DogsTail, -430, -160, 480).Turned(28).Wobbles(9, .2f).Wobbles(9, .9f), OwnBed(0), Pic("👀", -90, -320, 170).Shining()).Sized(size).At(x, (size - 1) * 400);

    // From one peg to the next.
    static Node WashingLine(float x) => AsOne(Box(x - 420, -40, 34, 720, 12, "#B97B4B", "#8A5A3C"), Box(x + 420, -40, 34, 720, 12, "#B97B4B", "#8A5A3C"), Cord("#8A5A3C", 12, new(x - 420, 290), new(x + 420, 290)), AsOne(new[] { "👕", "👖", "🧦" }.Select((thing, i) =>
        AsOne(Pic(thing, x - 265 + i * 265, 140, 310), Box(x - 270 + i * 270, 290, 22, 60, 8, "#E8A05C")))));

    /// <summary>
    /// The second argument of each QuestionPage is the right answer and has to be spelled exactly
    /// like the name of one Spot in its picture, also where Third or Portrait makes that Spot.
    /// Rename both together. The talk in After tells what the first three questions ask about.
    /// </summary>
    public Node V7()
    {
        // Each picture has a third of the stage.
        static Node Third(string name, float x, Node seen) => Spot(name, x, 0, 630, 1080, Group("third", x, 0, 630, 1080, new Mask(), Group("seen", 0, 0, World.Width, World.Height, seen)));
        static Node Grandma(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("grandma", x, pose, size, -410, holds);
        // It hangs on her wall.
        static Node Portrait(string name, float x, Node friend) => Spot(name, x, 90, 310, 420,
            Group("portrait", x, 90, 300, 410, Box(0, 0, 300, 410, 24, "#F0B64A", "#C98A2B"), Group("canvas", 0, 0, 250, 360, new Mask { Radius = 12 }, Box(0, 0, 250, 360, 0, "#DDF1FF", "#A9D6F5"), friend.Floating())));
        // Spots must lie on what they name. The cookers, 460 apart and moved by 230, stand at
        // -230, 230 and 690, just as the food does. In the snow question the thirds are 630 wide
        // and 645 apart, which leaves a gap from -330 to -315, and the white strip at -322 covers
        // it.
        return Among(new C12_L22_V7(), Place.Kitchen, "grandma",
            new QuestionPage("What was cooking while I was dancing?", "the soup",
                View(Place.Kitchen, Mood.Day, 1.5f, Grandma(-690, Pose.Dance, 1.1f),
                    AsOne(SideBySide(3, 460).Select(x => Cooker(0).Sized(.8f).At(x + 230, -80))),
                    Spot("the eggs", -230, -50, 420, 380, Pic("🍳", -230, -90, 330)), Spot("the soup", 230, -50, 420, 380, Pic(Soup, 230, -45, 370)), Spot("the rice", 690, -50, 420, 380, Pic("🍚", 690, -75, 330))),
                "It was dancing, too. All over the floor!")
            { Wrong = "No, that was my breakfast!" }
                .Then(View(Place.Kitchen, Mood.Day, 1.5f, Cooker(-520), Pic(Soup, -520, 60, 560),
                    Cut("M -640 -90 Q -520 -50 -420 -100 Q -370 60 -400 190 Q -380 290 -100 300 Q 200 300 420 350 Q 560 400 380 450 H -760 Q -860 400 -760 330 Q -640 290 -620 170 Q -650 60 -640 -90 Z", 40, "#FFC56B", "#E98F35"),
                    AsOne(new[] { (-515f, -130f, 30f), (-380, -310, -20), (-90, -340, 15), (130, -350, -25) }.Select(dumpling => Pic("🥟", dumpling.Item1, dumpling.Item2, 190).Turned(dumpling.Item3).Wobbles(14, .2f).Wobbles(14, .9f))),
                    Pic("🪑", 620, -210, 400), Friend("grandma", 620, Pose.Cheer, .9f, -232).Feels(Feeling.Laughs).Meant())),
            new QuestionPage("And when did it begin to snow?", "while she was working",
                Page(Place.Meadow,
                    Third("while she was dancing", -645, View(Place.Meadow, Mood.Day, 1.5f, Grandma(0, Pose.Dance, 1.05f), Pic("🎶", 200, 300, 200))),
                    Third("while she was working", 0, View(Place.Meadow, Mood.Day, 1.5f, WashingLine(0).Sized(.45f).At(95, 130), Grandma(-95, Pose.Head, 1).FacingRight(), Pic("🧺", 215, -330, 180))),
                    Third("while she was sleeping", 645, View(Place.Meadow, Mood.Day, 1.5f, Friend("grandma", 0, Pose.SitOnTheGround, 1.15f, -390).Feels(Feeling.Asleep), Pic("💤", 200, 260, 200))),
                    AsOne(new[] { -322, 322 }.Select(x => Box(x, 0, 22, 1100, 0, Color.White)))),
                "My trousers froze, and they walked away!")
            { Wrong = "No, my hands were wet and cold!" }
                .Then(View(Place.Meadow, Mood.Snow, 1.5f, Grandma(-480, Pose.Run, 1.2f).FacingRight(), AsOne(Enumerable.Range(0, 6).Select(i => Oval(-160 + i * 70, -390 + i % 2 * 40, 60, 28, "#8FAACD"))), Group("trousers", 360, -80, 0, 0, Pic("👖", 0, 0, 640), Box(-80, -300, 90, 60, 20, "#E6F6FF", "#BFE3FA"), Box(90, -300, 90, 60, 20, "#E6F6FF", "#BFE3FA"), Pic("❄️", 0, 330, 190)).Wobbles(9, .2f).Wobbles(9, .8f).Moves(480, -80, .1f, 3))),
            new QuestionPage("Look at that tail! Who was under my bed?", "the dog",
                View(Place.Bedroom, Mood.Night, 1.5f, Haunted(-420, .92f),
                    Portrait("the mouse", 100, Friend("mouse", 0, Pose.Stand, .9f, -290)),
                    Portrait("the dog", 430, Rescuer(0, Pose.Stand, .75f).At(0, -250)),
                    Portrait("the cat", 760, Friend("🐱", 0, Pose.Stand, .75f, -290))),
                "He came to rescue me from my bed!")
            { Wrong = "No, that tail is another colour." }
                // And she goes on knitting.
                .Then(View(Place.Bedroom, Mood.Night, 1.5f, Rescuer(0, Pose.Head, .95f).At(0, -400), Duvet(0, 130, 900, 110, Color.Red), Pic("pillow", 340, 220, 230), Friend("grandma", -40, Pose.SitOnTheGround, .75f, 155, "🧶")).Wobbles(2, .3f)),
            new QuestionPage("His bag was warm, and it smelled of tea. What was in it?", "a flask",
                View(Place.Kitchen, Mood.Evening, 1.5f, Rescuer(-560, Pose.Hold, 1.35f, "🎒").At(-560, -400), Stroke("M -40 0 q -40 -50 0 -100 t 0 -100 M 60 0 q -40 -50 0 -100 t 0 -100", 26, "#FFFFFFC0").At(-300, -30),
                    Box(-90, -330, 50, 260, 12, "#8A5A3C"), Box(850, -330, 50, 260, 12, "#8A5A3C"), Plank(380, -220, 1120, 70),
                    Spot("a flask", 20, -10, 330, 400, Pic(Flask, 20, -10, 380)), Spot("a lantern", 380, -10, 330, 400, Pic("🏮", 380, -10, 370)), Spot("a boot", 740, -10, 330, 400, Pic("🥾", 740, -30, 350))),
                "We danced with our cups on our heads!")
            { Wrong = "Can you drink that?" }
                .Then(View(Place.Kitchen, Mood.Night, 1.5f, Dancing(Grandma(-380, Pose.Dance, 1.15f), -.74f), Dancing(Rescuer(380, Pose.Dance, 1.25f).At(380, -400), -.68f), Pic("🎶", 0, 300, 260).Wobbles(9, .2f))))
        .After(
            ([("mei", "We were lost, Grandma! And what were you doing?")],
                View(Place.Kitchen, Mood.Evening, 1.8f, Grandma(-420, Pose.Hold, holds: "soup"), Friend("mei", 420, Pose.Ask, 1.4f, -410))),
            ([("grandma happy", "I was dancing while the soup was cooking.")],
                View(Place.Kitchen, Mood.Day, 1.5f, Cooker(480), Pic(Soup, 480, 60, 560).Wobbles(5, .2f), Grandma(-340, Pose.Dance, 1.2f), Pic("🎶", 20, 330, 240))),
            ([("grandma", "I was hanging out the washing when it began to snow.")],
                View(Place.Meadow, Mood.Snow, 1.5f, WashingLine(420), Grandma(-480, Pose.Cheer, 1.3f).Feels(Feeling.Surprised), Pic("🧺", 250, -290, 300))),
            ([("grandma scared", "Suddenly I heard a noise. Something was under my bed!")],
                View(Place.Bedroom, Mood.Night, 1.5f, Haunted(330, 1.15f), Friend("grandma", -560, Pose.Mouth, 1.1f, -400, wears: "nightcap").Feels(Feeling.Scared))));

        // The caller gives the height of the cup because the two dancers differ: -.74 for grandma
        // and -.68 for the dog.
        static Node Dancing(Node friend, float top) => friend.Behind(Pic(Cup, 0, 0, 0), top, .62f);
    }
}
