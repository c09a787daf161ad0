using System.Numerics;
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The forest is under water, and Bear's bathtub saves everybody. Then Fox pulls the plug.</summary>
public sealed partial class C9_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is in trouble?", "🛟");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.SchoolYard,
        Place.Street,
        Place.River,
        Place.CampSite,
        Place.Meadow,
        Place.ShipDeck,
        Place.Farm,
        Place.River,
    ];

    public override string[] Hosts => ["owl", "panda", "fox", "owl", "zarir", "panda", "pip", "bear", "owl"];

    public override Word[] Words =>
    [
        new("trouble", Trouble),
        new("flood", Flood),
        new("stuck", Stuck),
        new("lifebelt", Lifebelt),
        new("rescue", Rescue),
        new("safe", Safe),
    ];

    public override Phrase[] Phrases => ["Who is in trouble?", "I am in trouble.", "He is stuck in a tree."];

    public override Phrase[] Tale => ["After a night of rain the forest is under water.", "The friends row a bathtub from tree to tree and bring everybody home."];

    static readonly string Helmet = Dyed("builders-helmet", "#E5484D");

    const string Bitten = "bitten lifebelt", Treed = "Rabbit in a tree", Swimmer = "Mouse in the water";

    const string Trouble = "Fox in a leaking boat", Flood = "house under water", Stuck = "Bear in a tree", Lifebelt = "🛟";
    const string Rescue = "Rabbit on a rope", Safe = "Mouse in an armchair";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Trouble, () =>
        [
            Sinking(0, -130, .95f),
            Oval(0, -270, 600, 130, "#7CD0F8", "#3F9FE2"),
        ]);
        Sprite.Paint(Treed, () => [Treetop("rabbit", 0, 30, .6f)]);
        Sprite.Paint(Swimmer, () => [Friend("mouse", 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Scared), Oval(0, -210, 600, 200, "#5CC4F0")]);
        Sprite.Paint(Bitten, 512, canvas =>
        {
            ((Sprite)Lifebelt).Paint(canvas, new(0, 0, 512, 512));
            using var gone = new SkiaSharp.SKPaint { IsAntialias = true, BlendMode = SkiaSharp.SKBlendMode.Clear };
            foreach (var (x, y) in new[] { (85, 205), (125, 140), (190, 90) }) canvas.DrawCircle(x, y, 60, gone);
        });
        Sprite.Paint(Flood, () =>
        [
            Pic("🏠", 0, 40, 560),
            Oval(0, -160, 640, 320, "#8FD8F8", "#3F9FE2"),
            Pic("🐟", 120, -170, 170),
            Pic("👢", -190, -40, 150), Pic("🪑", 200, -30, 150),
        ]);
        Sprite.Paint(Stuck, () =>
        [
            Upstairs("bear", 0, 0, 620),
        ]);
        Sprite.Paint(Rescue, () =>
        [
            Winched("rabbit", 0, -20, .78f),
        ]);
        Sprite.Paint(Safe, () =>
        [
            Pic("armchair", 0, -30, 600),
            Friend("mouse", 0, Pose.Drink, .95f, -140, "☕").Wears(Clothes.Scarf),
        ]);
    }

    // Head and arms are out of the old tree, and the tummy isn't.
    static Node Upstairs(string who, float x, float y, float size) => AsOne(
        Hollow(0, 0, 900),
        Friend(who, 0, Pose.Cheer, 1, -310).Floating().Feels(Feeling.Worried),
        HollowFront(0, 0, 900)).At(x, y).Sized(size / 900);

    // So high up that only a ladder helps.
    static Node Treetop(string who, float x, float y, float size) => AsOne(
        Friend(who, 0, Pose.Cheer, 1, -50).Floating().Feels(Feeling.Worried), Pic("🌳", 0, -230, 720)).At(x, y).Sized(size);

    // A door that is too narrow for whoever has had breakfast.
    static Node Doorway(float x, params IEnumerable<Node> there) => AsOne([Box(0, -5, 540, 800, 30, "#A9704A", "#7E4D30"), Box(0, -25, 430, 760, 20, "#5A3526", "#3A2118"), .. there]).At(x, 0);

    // A house that stands there from edge to edge, with roses at its wall.
    static Node Front() => AsOne(
    [
        Box(0, 400, 2400, 1440, 0, "#FFE7BF", "#FAD39C"),
        .. new[] { -640, 700 }.SelectMany(x => new[]
        {
            Box(x, 110, 300, 340, 16, Color.White, "#E6D9C4"), Box(x, 110, 250, 290, 8, "#CDEBFF", "#9FD3F5"), Box(x, 110, 20, 290, 0, Color.White), Near("roses", x, -260, 420),
        }),
    ]);

    // It is warm in there, whatever the weather does.
    static Node Tent(float x, float y, params IEnumerable<Node> there) => AsOne(
    [
        Cut("M 0 -380 L 640 300 L -640 300 Z", 40, "#6FD07C", "#2F9450"), Cut("M 0 -330 L 430 300 L -430 300 Z", 20, "#FFE9B0", "#F5C67A"), .. there,
        .. new[] { -1, 1 }.Select(side => Cut(FormattableString.Invariant($"M 0 -350 L {side * 440} 300 L {side * 350} 300 Q {side * 190} 20 0 -350 Z"), 10, "#8FE09A", "#4DB467")),
    ]).At(x, y);

    static Node Hollow(float x, float y, float size) => AsOne(
        Cut("M -270 450 C -190 360 -190 200 -175 -240 H 175 C 190 200 190 360 270 450 Z", 10, "#B07A52", "#754A34"),
        Near("crown", 0, 225, 640),
        Oval(0, 10, 320, 360, "#3A2118", "#5A3526")).At(x, y).Sized(size / 900);

    static Node HollowFront(float x, float y, float size) => AsOne(
        Cut("M -178 0 Q 0 130 178 0 C 186 200 200 330 270 410 H -270 C -200 330 -186 200 -178 0 Z", 16, "#A87350", "#754A34").At(0, -40)).At(x, y).Sized(size / 900);

    // Water comes in through a hole, and the boat lies deep.
    static Node Sinking(float x, float y, float size) => AsOne(
        AsOne(
            Afloat("fox", Pose.Shout, 0, 0, 1, Feeling.Scared),
            Oval(150, -120, 100, 76, "#2B1A14"),
            Stroke("M 0 0 C 40 -240 190 -250 230 60", 40, "#BFEBFF", "#5CC4F0").At(150, -120)).Turned(-7)).At(x, y).Sized(size);

    // A helicopter has a basket for whoever is rescued.
    static Node Winched(string who, float x, float y, float size) => AsOne(
        Cord("#A9704A", 12, new(-20, 130), new(-160, -190)), Cord("#A9704A", 12, new(20, 130), new(160, -190)),
        Pic("🚁", 0, 250, 540).Floating(),
        Friend(who, 0, Pose.Cheer, .66f, -290).InAHole(150).Floating().Feels(Feeling.Happy),
        Cut("M -165 -80 H 165 L 130 90 H -130 Z", 30, "#FF9A3D", "#E5702A").At(0, -290), Pic(Lifebelt, 0, -295, 130).Floating(), Box(0, -215, 350, 36, 18, "#FFFFFF", "#E6D9C4")).At(x, y).Sized(size);

    const string Bath = "scenery/long bath";

    static readonly Sprite Slipper = Dyed("🥿", "#FF8A3D");

    static Node Water(float top) => Flat("sea", 0, top - 500, 1960, 1000, "#5CC4F0", 0);

    // The water reaches from far behind to before whoever is in it.
    static Node Flooded(float top, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Rain), [Water(top + 110), .. with, Flat("wave", 0, top - 300, 1960, 600, "#5CC4F0", 0)]);

    // Bear's ship has a tap, a chain, and room for one more.
    static Node Tub(float x, float y, params IEnumerable<IPiece?> crew) => Group("tub", x, y, 0, 0,
        [Pic(Bath, 0, 10, 860).Floating(), .. crew, Pic($"{Bath} front", 0, 10, 860).Floating(), Pic("tap", 350, 140, 170).Floating()]);

    public Node V1() => Story(
        ([("owl", "Wake up, everybody! It's a flood!")],
            Flooded(-240,
                Friend("owl", 520, Pose.Shout, 1.1f, -60).Floating(),
                Pic("🌳", 520, -330, 820),
                AsOne(Friend("panda", 0, Pose.SleepInBed, .72f, -150).Floating(), Pic("💤", 150, 230, 170)).At(-820, -150).Moves(-260, -150, .2f, 4))),
        ([("fox scared", "Help! My house is a boat, and it has no brakes!")],
            Flooded(-270, Group("house", -700, 0, 0, 0, Friend("fox", 40, Pose.Cheer, .75f, 90), Pic("🏠", 0, -110, 640)).Moves(330, 0, .2f, 4))),
        ([("bear", "Don't worry! I have a ship. It even has a tap.")],
            Flooded(-230, Friend("bear", 60, Pose.Cheer, 1.25f).Feels(Feeling.Proud), Pic(Bath, 60, -160, 960).Floating(), Pic("tap", 450, -10, 190).Floating(), Friend("pip", -660, Pose.Clap, 1.05f))),
        ([("zarir", "To the rescue! One, two! One, two!")],
            Flooded(-240, Tub(-500, -120,
                Friend("bear", 170, Pose.PointUp, .75f, -50),
                Friend("zarir", -20, Pose.Row, .75f, -70),
                Friend("pip", -220, Pose.Row, .75f, -70)).Sized(1.2f).Moves(260, -120, .2f, 4))),
        ([("rabbit scared", "I'm in trouble! I'm stuck in this tree!")],
            Flooded(-330, Upstairs("rabbit", 200, 0, 1080))),
        ([("pip", "Catch the lifebelt!")],
            Flooded(-270,
                Upstairs("rabbit", 500, 0, 1080),
                Tub(-430, -150, Friend("pip", 120, Pose.Pull, .95f, -30).AtIt().FacingRight(), Friend("bear", -230, Pose.Cheer, .85f, -30)),
                Thrown(new(-55, -45), new(230, 130), 270))),
        ([("mouse", "Is there a rescue ship for me, too?")],
            Flooded(-290,
                AsOne(Friend("mouse", 20, Pose.Wave, 1.15f, -200), Pic(Slipper, 0, -20, 620)).At(-560, 0).Moves(-330, 0, .2f, 3),
                Tub(430, -200, Friend("zarir", -120, Pose.Point, .85f, -30), Friend("rabbit", 150, Pose.Wave, .8f, -30)))),
        ([("bear worried", "Even the lifebelt is full! And who's sitting on my chain?")],
            Flooded(-290,
                Tub(110, -190,
                    Friend("bear", -250, Pose.Think, .85f, -40),
                    Friend("panda", -85, Pose.Wave, .75f, -40),
                    Friend("rabbit", 85, Pose.Wave, .75f, -40),
                    Friend("fox", 250, Pose.Stand, .8f, -40).Feels(Feeling.Shy)).Sized(1.1f),
                Friend("pip", -690, Pose.Stand, .8f, -280), Friend("mouse", -530, Pose.Stand, .85f, -280),
                Flat("ring", -610, -210, 440, 120, "#F2526B", 60), Flat("white", -610, -210, 90, 120, Color.White, 0))),
        ([("fox shy", "This little chain here? I only wanted some room.")],
            Flooded(-240,
                Tub(-250, -130, Friend("fox", -60, Pose.PointUp, .92f, -50).Feels(Feeling.Shy)).Sized(1.15f),
                // It hangs from his paw, link by link, and drips.
                AsOne(
                [
                    .. Enumerable.Range(0, 6).Select(i => Oval(0, -i * 40, i % 2 == 0 ? 44 : 26, 56, "#F4F7FC", "#8796B5")),
                    Cut("M -80 -50 H 80 L 56 60 H -56 Z", 20, "#E5484D", "#A82C36").At(0, -270), Oval(0, -222, 170, 50, "#FF8A84", "#E5484D"),
                    Pic("💧", 0, -390, 80).Floating().Bobs(0, -60, .3f).Bobs(0, -60, 1),
                ]).At(-135, 375).Turns(7, .3f, .4f).Turns(-7, .9f, .4f).Turns(7, 1.5f, .4f),
                Whirl().At(560, -130).Sized(.42f))),
        ([("owl surprised", "Hold on tight!")],
            Page(new Backdrop(Place.Forest),
                Water(120),
                Whirl(),
                Pic("🏠", 690, 60, 430).Floating().Moves(640, 0, 0, 3.2f).Turns(24, 0, 3.2f),
                // Whoever finds something holds on to it.
                Tub(-60, -90,
                [
                    .. new[] { "bear", "panda", "rabbit", "fox" }.Select((who, i) => Friend(who, -255 + i * 170, i % 2 == 0 ? Pose.Head : Pose.Mouth, .75f, -30).Feels(Feeling.Scared)),
                    .. new[] { "pip", "mouse", "zarir" }.Select((who, i) => Friend(who, -190 + i * 170, Pose.Cheer, who == "zarir" ? .62f : .8f, -130).Feels(Feeling.Scared)),
                ]).Sized(1.25f).Turns(-9, 0, .8f).Turns(9, .8f, .8f).Turns(-9, 1.6f, .8f),
                Friend("owl", -720, Pose.Fly, .8f, 60).Floating())),
        ([("rabbit happy", "The ground! We're safe!")],
            Page(Place.Forest,
            [
                Oval(0, -330, 2200, 420, "#9A6A42", "#7A5438"),
                .. new[] { "bear", "rabbit", "fox", "pip", "zarir" }.Select((who, i) => Friend(who, -660 + i * 330, Pose.SitOnTheGround, .95f, -340 + i % 2 * 70).Dressed("#8B5E4A", "#6B4636").Feels(Feeling.Happy)),
                .. new[] { -520, -130, 250, 560 }.Select(x => Oval(x, -390, 260, 60, "#7A5438"))])),
        ([("bear laughs", "Well done, Fox. Now we all need a bath.")],
            Page(Place.Forest,
                Pic(Bath, 400, -200, 760), Pic("tap", 700, -90, 150).Floating(),
                Friend("bear", -160, Pose.Laugh, 1.1f).Dressed("#8B5E4A", "#6B4636"),
                Friend("fox", -540, Pose.Stand, 1.05f).Dressed("#8B5E4A", "#6B4636").Feels(Feeling.Shy),
                Friend("rabbit", 400, Pose.Cheer, .9f, -230).Floating().Dressed("#8B5E4A", "#6B4636"))));

    // It runs round and round, and down.
    static Node Whirl() => AsOne(
        Oval(0, -190, 1500, 560, "#3F9FE2", "#2673B8"), Oval(0, -210, 900, 320, "#2C7FC0", "#174F8A"), Oval(0, -225, 330, 110, "#0F2F57"),
        AsOne(Enumerable.Range(0, 3).Select(arm => Cord(arm == 1 ? "#FFFFFFE0" : "#BFEBFFD0", 20, Enumerable.Range(0, 40).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * .2f + arm * 2.1f);
            return new Vector2(cos * (880 - i * 19), -200 + sin * (330 - i * 7.3f));
        })))).Turns(-4, 0, .5f).Turns(4, .5f, .5f).Turns(-4, 1, .5f).Turns(4, 1.5f, .5f));

    // It flies on a rope from somebody's hands.
    static Node Thrown(Vector2 hands, Vector2 to, float size) => AsOne(
        Cord("#E8C98F", 12, Enumerable.Range(0, 21).Select(i => Vector2.Lerp(hands, to - new Vector2(size * .4f, 0), i / 20f) + new Vector2(0, MathF.Sin(i * .157f) * -70))),
        Pic(Lifebelt, to.X, to.Y, size).Floating().Wobbles(10, .2f).Wobbles(10, 1));

    public Node V2()
    {
        var scene = AllNamed();
        // What is seen while the word is looked for, and what happens when it has been found.
        void Shows(int word, Node waits, Node then)
        {
            foreach (var (seen, page) in scene.Get<NamedHere>()!.targetObjs[word].Children.Zip([waits, then])) seen.Add(page);
        }
        Shows(0, Leaks(), Leaks(Pic("🪣", -560, 60, 260).Floating().Wobbles(20, .1f), Pic("💦", -420, 200, 260).Floating().Comes(.3f)));
        Shows(1, UnderWater(Pic("👢", -700, -140, 340).Floating().Turned(-20).Bobs(0, 50, .2f)),
            UnderWater(AsOne(Friend("mouse", -105, Pose.Cheer, 1.05f, 30).Floating().Feels(Feeling.Happy), Pic("👢", 0, -60, 560).Floating()).At(-900, -60).Moves(-480, -60, 0, 1.2f)));
        Shows(2, Potted(), Potted(Friend("bear", -640, Pose.Shoulders, 1.25f, -430).Round(1)));
        Shows(3, View(new(Place.Beach), 1.4f, 0, 60, Friend("mouse", -560, Pose.Think, 1.5f, -420), Pic(Lifebelt, 60, -70, 620)),
            View(new(Place.Beach), 1.4f, 0, 60, Friend("mouse", -500, Pose.Mouth, 1.7f, -430).Feels(Feeling.Surprised), Pic(Bitten, 100, -90, 620)));
        Shows(5, Hatched(Friend("🐥", 90, Pose.Sit, 1, -420)), Hatched(Friend("🐥", 90, Pose.Sleep, 1, -420), Pic("💤", 260, 60, 180).Comes(.3f), Pic("❤️", 190, 230, 170).Floating().Comes(.5f)));
        Shows(4, Flies(), Flies(Friend("panda", -580, Pose.Wave, 1.1f, -350).InAHole(130).Floating(), Near("swell", -560, -360, 620)));
        return scene;

        static Node Leaks(params IEnumerable<IPiece?> with) => View(new(Place.Sea, Mood.Rain), 1.4f, 0, 60, [Water(-20), Sinking(-100, -170, .95f), Near("swell", -100, -360, 900), .. with]);
        static Node UnderWater(Node boot) => View(new(Place.River, Mood.Rain), 1.4f, 0, 80, Water(-60), Pic("🏠", -130, 30, 960).Floating(), Flat("wave", 0, -400, 1990, 520, "#5CC4F0", 0),
            boot, Pic("🐟", -130, -300, 330).Floating().Bobs(60, 0, .3f), Pic("🪑", 420, -110, 360).Floating().Turned(24).Bobs(0, 50, .5f));
        static Node Potted(params IEnumerable<IPiece?> with) => View(new(Place.Kitchen), 1.4f, 0, 60,
            [Friend("panda", -60, Pose.Head, 1.15f, -430), Pic("🍯", -60, 80, 450).Floating().Turned(180).Wobbles(8, .3f).Wobbles(8, 1), .. with]);
        // The chick sits under the hen, and the rain stays outside.
        static Node Hatched(params IEnumerable<IPiece?> chick) => View(new(Place.Farm, Mood.Rain), 1.4f, 0, 60, [Friend("🐔", -130, Pose.Sit, 1.9f, -430), .. chick]);
        static Node Flies(params IEnumerable<IPiece?> with) => View(new(Place.Sea), 1.4f, 0, 60, [Water(-130), Winched("rabbit", -100, 0, .9f).Bobs(0, 40, .2f), .. with]);
    }

    static Node AllNamed() => NameThem([new(Place.Sea, Mood.Rain), new(Place.River, Mood.Rain), new(Place.Street, Mood.Rain), Place.Beach, Place.Sea, new(Place.LivingRoom, Mood.Rain)],
    [
        Taught("trouble", "There's a hole in my boat. That's trouble!"),
        Taught("flood", "In a flood even boots can float."),
        Taught("stuck", "I was stuck after lunch, too."),
        Taught("lifebelt", "A lifebelt isn't a doughnut. I tried."),
        Taught("rescue", "Rescue me next, please!"),
        Taught("safe", "Now she's safe and warm."),
    ],
        AsOne(Pic(PictureOf("trouble"), 0, 10, 320).Wobbles(8, .1f).Wobbles(-8, .8f), Pic("💦", -80, -40, 110).Comes(.2f), Pic("💦", 85, -30, 130).Comes(.6f)),
        AsOne(Pic("🏠", 0, 20, 220).Bobs(0, 40, .2f, .5f), Pic("🌊", -60, -60, 130), Pic("🌊", 70, -60, 130), Pic("👢", 0, -30, 90).Bobs(0, 40, .4f)),
        AsOne(Friend("bear", 0, Pose.Push, .38f, -112).FacingRight().AtIt().Feels(Feeling.Effort), Pic("🚪", 90, -10, 200).Wobbles(5, .3f).Wobbles(5, 1)),
        AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -112), Pic(Lifebelt, 0, 330, 190).Moves(0, -30, .1f, .6f)),
        AsOne(Pic("🚁", 0, 130, 190).Wobbles(6, .1f), Friend("rabbit", 0, Pose.Cheer, .34f, -112).Moves(0, -60, .3f, .9f)),
        AsOne(Pic(Safe, 0, 20, 280).Bobs(0, 30, .1f), Pic("💕", 125, 100, 90).Comes(.5f)));

    public Node V3() => TellAndAsk(
    [
        Taught("trouble", "Fox's ball broke the window. He's in trouble!", "What are you in when everything goes wrong?"),
        Taught("flood", "After ten days of rain there was a flood.", "The fish are swimming through the kitchen. What is it?"),
        Taught("stuck", "Bear is stuck. He can't go forward or back.", "You can't get out of your pullover. What are you?"),
        Taught("lifebelt", "Throw the lifebelt into the water, and hold the rope.", "It's round, it floats, and you don't eat it."),
        Taught("rescue", "Firefighters rescue people and cats.", "What do helpers with a helicopter do?"),
        Taught("safe", "Mouse is warm, dry and safe.", "The storm is outside, and you're inside. You're …"),
    ],
    [
        Page(Place.Garden,
            Front(), Box(135, -70, 310, 300, 16, Color.White, "#E6D9C4"), Box(135, -70, 260, 250, 8, "#CDEBFF", "#9FD3F5"),
            Cut("M 0 -110 L 26 -40 L 96 -60 L 52 -4 L 100 50 L 30 38 L 6 104 L -26 40 L -92 62 L -50 4 L -100 -44 L -28 -36 Z", 4, "#3A4263", "#262C48").At(135, -70),
            Friend("grandpa", 365, Pose.Shrug, .62f).Feels(Feeling.Angry), Friend("fox", -140, Pose.Mouth, .85f).Feels(Feeling.Scared), Pic("⚽", 90, -300, 110)),
        Page(new Backdrop(Place.Street, Mood.Rain), Pic("🏠", 65, -190, 740), Water(-210), Pic("🐟", -300, -310, 190).Floating().Moves(200, -310, .1f, 1.7f), Pic("👢", -160, -200, 190).Floating().Turned(-20).Bobs(0, 30, .4f)),
        Page(Place.Garden,
            Front(), Doorway(0, Friend("bear", 0, Pose.Cheer, 1.2f, -420).Round(1).Feels(Feeling.Worried).Wobbles(3, .3f).Wobbles(3, 1)).At(65, -90).Sized(.62f)),
        Page(Place.Beach,
            Friend("mouse", 230, Pose.Cheer, .75f, -190),
            Near("swell", 230, -160, 560),
            Friend("pip", -170, Pose.Pull, .85f).AtIt(),
            Thrown(new(30, -240), new(230, -90), 170)),
        Page(Place.Street,
            Pic("🚒", -480, -130, 560), Pic("🌳", 250, -70, 500), Near("ladder", 40, -130, 440),
            Friend("dad", 40, Pose.Hold, .68f, -300, "🐈", Helmet).Floating().Dressed("#3A4263", "#262C48")),
        Page(new Backdrop(Place.LivingRoom, Mood.Rain),
            Pic("armchair", 65, -130, 560),
            Friend("mouse", 65, Pose.Drink, .85f, -200, "☕").Wears(Clothes.Scarf).Feels(Feeling.Content))
    ],
    [
        // It ends well.
        View(Place.Kitchen, 1.3f, Mood.Day, Friend("fox", 60, Pose.Fall, 1.4f, -400).Feels(Feeling.Scared), Pic("🎂", -190, 300, 300).Floating().Turned(-150).Moves(-190, -300, .2f, .5f),
            Pic("🥛", 330, 330, 190).Floating().Turned(130)),
        View(Place.Kitchen, 1.3f, Mood.Rain, Water(-60), Friend("duck", 0, Pose.Row, 1, -160).Floating().Moves(60, -130, .3f, 1), Pic("🐟", -330, -200, 260).Floating().Moves(-200, -220, .3f, 1.4f)),
        View(Place.Bathroom, 1.3f, Mood.Day, // Only his ears and his paws have come out.
            AsOne(Friend("bear", 60, Pose.Carry, 1.3f, -420).AtIt().Wears(Clothes.Bathing), Pic("jumper", 60, 60, 760).Floating()).Wobbles(6, .2f).Wobbles(6, .8f), Near("stool", -480, -310, 260),
            Friend("mouse", -480, Pose.Pull, 1.1f, -230).AtIt()),
        View(Place.Sea, 1.3f, Mood.Day, AsOne(Friend("mouse", 0, Pose.Cheer, 1.5f, -370).Floating().Feels(Feeling.Happy), Pic(Lifebelt, 0, -230, 500).Floating()).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f), Near("swell", 0, -380, 1200)),
        View(Place.Mountains, 1.3f, Mood.Evening, Winched("🐈", 0, -30, 1.05f).Moves(0, 10, .4f, 1.4f)),
        View(Place.LivingRoom, 1.3f, Mood.Evening, Pane(-190, new(Place.Street, Mood.Night | Mood.Rain), Pic("⛈️", -60, 60, 330).Wobbles(6, .4f).Wobbles(6, 1.2f)),
            Friend("pip", 130, Pose.SleepInBed, 1.25f, -400)).Bare(),
    ]);

    public Node V4()
    {
        // Whoever is safe has an island of his own.
        (string Who, bool IsInTrouble, Pose Pose, Sprite? Holds, float Y, float Size, Node[] Behind, Node[] Before)[] friends =
        [
            ("rabbit", true, Pose.Shout, null, -85, .42f, [Pic("broken-bridge", 85, -90, 330).Floating()], []),
            ("pip", false, Pose.Dance, null, -150, .5f, [Island()], []),
            ("panda", true, Pose.Think, null, -40, .36f, [Pic("🏠", 0, -85, 230)], []),
            ("bear", false, Pose.Read, null, -150, .45f, [Island()], []),
            ("mei", false, Pose.Hold, "🍦", -150, .5f, [Island()], []),
            ("mouse", true, Pose.Think, null, -125, .64f, [], [Pic(Slipper, 0, 10, 330)]),
            ("zarir", false, Pose.Fish, null, -150, .48f, [Island()], []),
            ("fox", true, Pose.Shout, null, -140, .52f, [Fin(-150, -60, .8f)], [Near("swell", 0, -135, 330)]),
        ];
        static Node Island() => Pic("scenery/island", 0, -172, 330).Floating();
        // Who is in trouble gets a lifebelt, for as long as he is looked at.
        static Node Look(string who,
            Pose pose, Sprite? holds, float y, float size, Feeling feeling, IEnumerable<Node> behind,
            IEnumerable<Node> before) => AsOne(
            [.. behind.Select(b => b.Copy()), Friend(who, 0, pose, size, y, holds).InAHole(who == "fox" ? 70 : 0).Feels(feeling), .. before.Select(b => b.Copy())]).Sized(1.28f);
        const string who = "Who is in trouble?";
        var part = new FiveTap_trouble
        {
            correctAudioList = [Spoken("Thank you!", "rabbit"), null, null, null, null, null, null, null, Spoken(who)],
            cards =
            [
                .. friends.Select(f => new Card
                {
                    _identifier = f.Who,
                    _rightaudio = Spoken(f.IsInTrouble ? "I am in trouble." : "I am not in trouble.", f.Who),
                }),
            ],
            cardTransList =
            [
                .. friends.Zip(InRows(8, 4, 465, 390, 10, 45), (f, at) => Group(f.Who, at.X, at.Y, 440, 360,
                    new Shape { Color = Color.Clear },
                    Later("highlight", AsOne(Oval(0, -195, 440, 110, "#FFE27AAA"))),
                    Named("init", Look(f.Who, f.Pose, f.Holds, f.Y, f.Size, f.IsInTrouble ? Feeling.Scared : Feeling.Happy, f.Behind, f.Before)),
                    Later("right", Look(f.Who, Pose.Cheer, null, f.Y, f.Size, Feeling.Scared, f.Behind, [.. f.Before, Pic(Lifebelt, 0, 300, 190).Moves(0, -70, 0, .4f)])),
                    Later("wrong", Look(f.Who, Pose.Laugh, null, f.Y, f.Size, Feeling.Happy, f.Behind, f.Before)))),
            ],
            problems = [Ask(who, "rabbit, panda, mouse, fox")],
        };
        // Who is touched is seen from near: being rescued, or having a good time.
        Node[] near = [.. AllEight().Select(Later)];
        foreach (var (card, page) in part.cardTransList.Zip(near)) card[page.Name].Add(new ShowsWhileMarked { Page = page });
        return On(Place.Forest, Scene(part,
        [
            Water(210),
            .. part.cardTransList,
            AsOne(new OneInNeed { inTrouble = [.. part.cardTransList.Zip(friends).Where(f => f.Second.IsInTrouble).Select(f => f.First)], well = [.. part.cardTransList.Zip(friends).Where(f => !f.Second.IsInTrouble).Select(f => f.First)] }),
            .. near,
        ]));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] bag =
        [
            ("lifebelt", PictureOf("lifebelt"), "It's round, and you throw it to a swimmer."),
            ("rope", "🪢", "You tie a knot in it."),
            ("ladder", "🪜", "He is stuck in a tree. Bring something with steps!"),
            ("torch", "🔦", "It's dark, and we can't see. What gives us light?"),
            ("plaster", "🩹", "Your finger is bleeding. What do you need?"),
            ("boots", "rubber-boots", "Your feet are in the water, and they stay dry."),
            ("compass", "🧭", "It finds north for you."),
            ("tent", "⛺", "You're cold and sleepy. Crawl in!"),
        ];
        // They come in bubbles from Bear's bath.
        const float size = 400;
        Node Bubble(Sprite thing) => Group("", 0, 0, size, size, Oval(0, 0, size, size, "#E9F8FFC8", "#9FDCFFB0"), Gleam(new(size, size), .84f, 24), Pic(thing, 0, -6, 285).Floating());
        (float X, float Y)[] places = [(330, 290), (740, 210), (290, -130), (700, -200)];
        var part = new OneTap_v5
        {
            cards = [.. bag.Select(b => new Card { _identifier = b.Name })],
            cardTransList =
            [
                .. bag.Select((b, i) => Group(b.Name, places[i % 4].X, places[i % 4].Y, size, size,
                    new Shape { Color = Color.Clear },
                    Named("init", Bubble(b.Picture)),
                    Later("right", AsOne()),
                    Later("wrong",
                        AsOne(
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(45),
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(-45))))),
            ],
            problems = [.. bag.Select(b => Ask(b.Line, b.Name))],
        };
        return On(Place.CampSite, Scene(part,
            WithEachQuestion(Needed()).Fill(),
            Group("bubbles", 0, 0, 0, 0, part.cardTransList),
            FewAtOnce.Of(part.cardTransList),
            AsOne(part.Shows(Used()))));
    }

    public Node V6()
    {
        static Node Mud(params IEnumerable<IPiece?> with) => Page(Place.Meadow, [Oval(0, -470, 2200, 420, "#A3724A", "#7A5438"), .. with]);
        (string Name, Sprite Picture, float X, float Y, float Size, Sprite Right, Sprite Wrong, Node[] Tidied, string Yes, string No)[] things =
        [
            ("bed", "🛏️", 200, 310, 540, "✨", "💤",
                [],
                "Thank you. Now get out, fish!", "I need that later, for a nap."),
            ("fish", "🐟", -170, -190, 370, "💦", "🫧",
                [],
                "Yes, back to the river with you!", "He says no. He only says \"blub\"."),
            ("duck", "🦆", 670, -70, 440, "⏰", "🎶",
                [Pic("🦆", 0, 0, 440), Pic("⏰", -108, 215, 170).Floating()],
                "She can stay. She's a good alarm clock.", "Leave her, she's happy."),
            ("toothbrush", Lies("🪥"), -500, -200, 330, "🐸", "🦷",
                [Pic("🐸", -30, -50, 250), Pic("🪥", 90, -30, 200)],
                "Oh. It cleaned the frog.", "Not now. I brushed them this year!"),
        ];
        var quiz = new C9_L06_V6_quiz
        {
            cards =
            [
                .. things.Select(t => new Card
                {
                    _identifier = t.Name,
                    _rightdescription = t.Yes,
                    _rightaudio = Spoken(t.Yes),
                    _wrongdescription = t.No,
                    _wrongaudio = Spoken(t.No),
                }),
            ],
            cardTransList =
            [
                .. things.Select(t =>
                {
                    // What was tidied up stays so.
                    Node before = Pic(t.Picture, 0, 0, t.Size), then = Later(Group("tidied", 0, 0, 0, 0, t.Tidied));
                    return Group(t.Name, t.X, t.Y, t.Size, t.Size,
                        new Shape { Color = Color.Clear },
                        Group("Image", 0, 0, t.Size, t.Size, before, then),
                        Later("right", AsOne(new Follows { before = before, then = then }, Pic(t.Right, 0, 0, 300))),
                        Later("wrong", Pic(t.Wrong, 0, 0, 240)));
                }),
            ],
            problems =
            [
                Ask("Who fell out of my bed and wants his river?", "fish"),
                Ask("What belongs in a bedroom, not in a tree?", "bed"),
                Ask("Who loves the flood and sits in my soup bowl?", "duck"),
                Ask("What do I need after the soup?", "toothbrush"),
            ],
        };
        // What has become of each thing, from close by.
        var near = new Dictionary<string, Node>
        {
            ["fish"] = View(new(Place.River), 1.4f, 0, 60, Friend("panda", -560, Pose.Wave, 1.2f, -420), Pic("🐟", 330, -500, 620).Floating().Moves(330, 90, .1f, .5f).Turns(-20, .1f, .5f), Pic("💦", 30, -180, 280).Floating().Comes(.2f), Pic("💦", 640, -180, 280).Floating().Mirrored().Comes(.2f)),
            ["bed"] = View(Place.Bedroom, 1.2f, Mood.Day, Pic("🛏️", 230, -110, 1000), Pic("🐟", 60, 60, 430).Floating().Wobbles(12, .2f).Wobbles(12, 1), Friend("panda", -600, Pose.Point, 1.2f, -420).FacingRight().Feels(Feeling.Angry)).Bare(),
            ["duck"] = View(Place.Bedroom, 1.2f, Mood.Day, Friend("panda", 260, Pose.SleepInBed, 1.1f, -400).Feels(Feeling.Surprised), Pic("🦆", -480, -120, 620).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Pic("🎶", -160, 300, 260).Floating().Comes(.2f)).Bare(),
            ["toothbrush"] = View(new(Place.Meadow), 1.6f, 0, 60, Pic("🐸", 60, -60, 800), Pic("🪥", 420, -60, 560).Floating().Wobbles(14, .1f, .3f).Wobbles(14, .9f, .3f), Pic("🫧", -430, 200, 330).Floating().Comes(.2f), Friend("panda", -640, Pose.Shrug, 1.1f, -420)),
        };
        foreach (var card in quiz.cardTransList) card["right"].Add(new ShowsWhileMarked { Page = Later(near[card.Name]) });
        var told = Mud(
            Pic("🐟", 350, 390, 210).Floating().Turns(20, .4f, .4f).Turns(-20, .9f, .4f).Turns(20, 1.4f, .4f),
            Pic("🛏️", 330, 290, 500).Floating(),
            Pic("🌳", 330, -110, 620),
            Friend("panda", -420, Pose.Sweep, 1.2f));
        var tidy = Mud([Pic("plain-bowl", 670, -260, 520), Oval(-170, -310, 430, 110, "#8FD9F7", "#5CB8E8"), Friend("panda", -790, Pose.Think, 1.15f, -360), .. quiz.cardTransList,
            Pic("🌳", 200, -110, 620), AsOne(near.Values)]);
        var part = new C9_L06_V6
        {
            data =
            [
                Pages.Told<C9_L06_V6_Data>("panda",
                    "The flood is over, and everybody is safe. | But my bed is in the tree, and a fish is in my bed. | Can you help me to tidy up?",
                    told),
                new() { s_obj = Scene(quiz, tidy) },
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
        };
        return On(Place.Meadow, Scene(part, told.Copy(), part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    // The letters float in the flood, before a picture in which something happens when its word is whole.
    public Node V7()
    {
        Node Shore(Place place, Mood mood, Node waits, Node then) => Later(View(new(place, mood), 1.3f, 0, 40, Named("waits", Lower(waits)), Later("then", Lower(then))));
        static Node Lower(Node scene) => AsOne(AsOne(scene).Sized(1.1f)).At(0, -185);
        // The flood is outside, and in the house it's warm.
        static Node Dry(params IEnumerable<Node> there) => AsOne(Front(), Pane(0, new(Place.LivingRoom), there).At(0, 90));
        static Node Key(params IEnumerable<IPiece?> with) => AsOne([Pic("🚪", 330, 190, 560).Floating().Mirrored(), Oval(225, 262, 34, 50, Color.Ink),
            Pic(Lies("🔑"), 150, 290, 190).Floating().Mirrored(), .. with]);
        // He saws off the branch that he sits on.
        static Node Sawn(float fallen, params IEnumerable<Node> with) => AsOne(
        [
            Stroke("M 0 0 Q -90 10 -180 4", 46, "#A06C48", "#6E4429").At(560, 110), Pic("🌳", 560, 230, 760).Floating(),
            AsOne(Stroke("M 0 0 Q -200 -10 -430 10", 46, "#A06C48", "#6E4429").At(350, 110), Pic("🌿", -90, 150, 150).Floating(),
                Friend("fox", 60, Pose.Sit, .62f, 70).Floating().Feels(fallen < 0 ? Feeling.Scared : Feeling.Proud)).Moves(0, fallen, .1f, .8f),
            .. with,
        ]);
        Node Helpers(params IEnumerable<IPiece?> with) => AsOne([Pic("scenery/rowing boat", 0, 30, 760).Floating(), Friend("dad", -120, Pose.Row, .62f, 0, wears: Helmet), .. with, Pic("scenery/rowing boat front", 0, 30, 760).Floating()]);
        (string Line, string Word, Node Picture)[] words =
        [
            ("You're warm and dry. You are …", "safe", Shore(Place.LivingRoom, Mood.Rain,
                Dry(Friend("mouse", 0, Pose.Drink, 1.3f, -260, "☕").Wears(Clothes.Scarf)),
                Dry(Friend("mouse", 0, Pose.Stand, 1.3f, -260, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", 130, 190, 130)))),
            ("The river is in the street. It's a …", "flood", Shore(Place.Street, Mood.Rain,
                AsOne(Flat("sea", 0, 0, 2000, 300, "#5CC4F0", 0), Pic("🐟", 0, 170, 380).Floating()),
                AsOne(Flat("sea", 0, 0, 2000, 300, "#5CC4F0", 0), Pic("🐟", -800, 60, 330).Floating().Moves(700, 60, .1f, 1.6f), Pic("🚌", -1300, 110, 560).Floating().Moves(100, 110, .1f, 1.6f)))),
            ("The key won't turn. It's …", "stuck", Shore(Place.Street, Mood.Evening,
                Key(Friend("fox", -130, Pose.Point, .85f, -30).Feels(Feeling.Effort).FacingRight()),
                Key(Friend("fox", -330, Pose.SitOnTheGround, .9f, -30).Feels(Feeling.Surprised), Friend("mouse", 330, Pose.Wave, .9f, -40).Comes(.2f)))),
            ("Helpers come by boat. They … us.", "rescue", Shore(Place.Forest, Mood.Rain,
                AsOne(Helpers().At(-330, 0), Friend("rabbit", 560, Pose.Shout, .65f, 130).Feels(Feeling.Worried), Pic("🏠", 530, -30, 520).Floating()),
                AsOne(Pic("🏠", 530, -30, 520).Floating(), Helpers(Friend("rabbit", 130, Pose.Cheer, .6f, 0)).At(100, 0).Moves(-330, 0, .2f, 1.6f)))),
            ("It was my idea, and now I'm in …", "trouble", Shore(Place.River, Mood.Day,
                Sawn(0, Pic("🪚", 350, 150, 230).Floating().Wobbles(8, .2f).Wobbles(8, 1)),
                Sawn(-260, Pic("💦", -230, 90, 260).Comes(.8f), Pic("💦", 330, 90, 260).Mirrored().Comes(.8f)))),
        ];
        words[0].Picture.Active = true;
        var part = new C9_L06_V7 { problems = [.. words.Select(w => Ask(w.Line, w.Word))] };
        const float size = 160;
        Node Letters(string name, float y, Node first) => Group(name, 0, y, 1600, size, new Row { Spacing = new(14, 0) }, Group("place", 0, 0, size, size, first));
        return On(Place.Sea, Scene(part,
            Group("Main", 0, 0, 0, 0, words.Select(w => w.Picture)),
            Flat("sea", 0, -440, 1960, 490, "#5CC4F0", 0),
            Letters("AnsButtons", 445, Group("box", 0, 0, size, size,
                new Shape { Color = "#FFF3C9", Radius = 36 },
                Later("mark", Group("", 0, 0, size + 12, size + 12, new Shape { Color = Color.Clear, Radius = 40, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
                Text("", 98, 0, 0, size, size, weight: 800))),
            Letters("ProButtons", -290, Group("letter", 0, 0, size, size,
                new Shape { Color = Color.White, Radius = size / 2, Border = 18, BorderColor = "#FF6B5E", Shadow = 8 },
                new Button(),
                new C9_L06_V7_Btn(),
                Text("", 84, 0, 0, size, size, weight: 800),
                WrongSign(100)))));
    }

    public Node V8()
    {
        (string Who, Sprite Picture, string Needs, Sprite Thing)[] pairs =
        [
            ("the boat with a hole", Trouble, "cork", "cork"),
            ("the rabbit in the tree", Treed, "ladder", "🪜"),
            ("the mouse in the water", Swimmer, "lifebelt", Lifebelt),
            ("the wet cat", "🐈", "umbrella", "☂️"),
            ("the muddy elephant", Doing("muddy elephant", Pose.Stand), "soap", "🧼"),
            ("the owl in the dark", "🦉", "torch", "🔦"),
        ];
        var part = new CardPartB_1();
        var scene = Memory([.. pairs.Select(p => new Word(p.Needs, p.Picture, p.Who, ""))], part: part);
        part.imageCardList =
        [
            .. pairs.Select(p => (p.Who, p.Picture)).Concat(pairs.Select(p => (p.Needs, p.Thing)))
                .Select(c => new Card { _identifier = c.Item1, _sprite = c.Item2, _audio = Spoken(c.Item1) }),
        ];
        // Small troubles want large cards.
        var table = scene["cards"];
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (4, new(440, 245), new(14, 10), new(0, 30));
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(8);
        scene.Add(Named("near", new Node { Touchable = false, With = { Helped().Zip(pairs, (page, pair) => Later(pair.Who, page)) } }.Fill()));
        return scene.After(([("bear", "Rabbit is stuck in a tree. She needs the ladder."), ("bear", "Who needs what? Find the pairs!")], Page(Place.Farm,
            Treetop("rabbit", -300, -70, 1),
            Pic("🪜", 500, -100, 620).Moves(60, -130, 1.2f, .8f),
            Friend("bear", 690, Pose.Point, 1.1f, -420))));
    }
}
