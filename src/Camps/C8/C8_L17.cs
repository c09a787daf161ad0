/*
 * Tells how Goldilocks visits the three bears and how they visit her, as a story, word pages, a
 * mouse's report, a letter with gaps and a song. Paint registers the composed pictures by name
 * when the module loads, and the scenes then ask for them by the constants. Daddy, Mummy, Baby and
 * Goldilocks give the characters one look, scale and voice, and the V methods set them into rooms,
 * with helpers for tables, beds, windows and the mouse hole. Several lists run side by side and
 * are matched by position, so the order of words, sentences and pages matters.
 */
namespace Kestova.Camps;

/// <summary>Goldilocks eats up Baby Bear's porridge and sleeps in his bed. The next day three bears are in hers.</summary>
public sealed partial class C8_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who slept in my bed?", "🐻");

    /// <summary>
    /// Eight entries, as many as in Hosts, and a place may come twice. The sixth is the Room that
    /// V6 is given and the eighth is the LivingRoom where V8 is played, so keep the order of the V
    /// methods when changing one.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Bedroom,
        Place.Garden,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Room,
        Place.Forest,
        Place.LivingRoom,
    ];

    /// <summary>
    /// In step with Places. The sixth is Girl, who also speaks the letter in V6, and the eighth is
    /// the mouse, who has the last word in V8.
    /// </summary>
    public override string[] Hosts => ["mouse", "panda", "mouse", "mouse", "mum", Girl, "bear", "mouse"];

    /// <summary>
    /// Told repeats these seven texts in this order and divides its sentences by seven, and V3 has
    /// seven pages in each of its lists. Adding, removing or moving a word means changing all of
    /// those too.
    /// </summary>
    public override Word[] Words =>
    [
        new("somebody", Somebody),
        new("sat", Sat),
        new("ate up", AteUp),
        new("too hot", Hot),
        new("too cold", Cold),
        new("just right", Right),
        new("woke up", WokeUp),
    ];

    /// <summary>
    /// Both are built from the words above: "somebody" and "sat" in the first, "too hot" in the
    /// second.
    /// </summary>
    public override Phrase[] Phrases => ["Somebody sat on my chair.", "It was too hot."];

    public override Phrase[] Tale => ["Goldilocks ate the bears' porridge, broke a chair and fell asleep.", "When she woke up, there were three bears by the bed."];

    /// <summary>
    /// Names of sprites. Some are painted in Paint, while Porridge, Chair and SmallChair are used
    /// there or in the scenes without being painted here. Girl is also the identity by which BigBed
    /// and InBlue know Goldilocks among the actors. Hot, Cold, Tasted and Right have to stay
    /// constants, because OnTheTable matches them in a pattern.
    /// </summary>
    const string Girl = "👧🏼",
    Porridge = "porridge",
    Somebody = "grey shadow",
    Sat = "goldilocks sat",
    AteUp = "ate up",
    Hot = "hot porridge",
    Cold = "cold porridge",
    Right = "porridge with honey",
    Tasted = "tasted porridge",
    WokeUp = "goldilocks woke up",
    Shoes = "goldilocks shoes",
        Chair = "armchair", SmallChair = "🪑", HalfASnowman = "half a snowman", BittenPepper = "bitten pepper";

    // It rises and gets thin.
    const string Steam = "M 0 0 C -60 -50 44 -110 -14 -180 C -38 -215 -20 -250 8 -280 C 4 -240 10 -220 26 -185 C 84 -110 -12 -60 0 0 Z";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known
    /// when a scene asks for them. In the cold bowl the icicles follow the curve of the rim: the
    /// square root gives the depth of an ellipse about 205 wide and 97 deep to each side. At x =
    /// -178 that is 48, so the ice starts at -98, and at x = -12 it is 97, so it starts at -147.
    /// Their paths are written with the invariant culture, since a decimal comma would spoil them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Takes a function and not finished nodes, so that nothing is built while the module
        // loads. The nodes come into being when the inner lambda is called.
        void Show(string name, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [.. things()]);
        Show(Somebody, () => [ShadowOf("👤", 560), Text("?", 260, 0, -40, 300, color: Color.White, weight: 800)]);
        // The chair comes first, so that she sits in front of it.
        Show(Sat, () => [Pic(SmallChair, 0, -130, 330), Goldilocks(0, Pose.Sit, .85f, -200)]);
        Show(AteUp, () => [Pic("plain-bowl", 0, -60, 520), Pic("🥄", 170, 130, 270), Pic("✨", -150, 170, 170)]);
        // The remainder of i by 2 sets the middle wisp apart: it starts 30 higher and has a scale
        // of 1.15, while the outer two stay at 0 with .95.
        Show(Hot, () =>
        [
            Pic(Porridge, 0, -100, 470), Oval(0, -36, 360, 150, "#FF6A3A60"),
            .. new[] { -105, 5, 110 }.Select((x, i) => Cut(Steam, 16, "#FFDCC6E6", "#FF8552E6").At(x, i % 2 * 30).Sized(.95f + i % 2 * .2f)),
        ]);
        // The spoon is listed before the bowl and so stands behind its rim. What is left inside is
        // 310 by 86, less than the 360 by 150 of a full bowl, so it looks lower.
        Show(Tasted, () => [Pic("🥄", 130, 70, 260), Pic("plain-bowl", 0, -100, 470), Oval(0, -50, 310, 86, "#F3E0B8", "#DDBE86"), Oval(50, -46, 120, 36, "#C9A468")]);
        // Ice hangs from its rim.
        Show(Cold, () =>
        [
            Pic(Porridge, 0, -100, 470), Oval(0, -40, 370, 165, "#D6F0FF", "#A9D8F5"), Pic("🧊", -80, 40, 210), Pic("🧊", 90, 20, 180),
            .. new (float X, float Long)[] { (-178, 60), (-128, 110), (-68, 70), (-12, 120), (52, 80), (112, 125), (170, 65) }
                .Select(ice => Cut(FormattableString.Invariant($"M -17 0 L 17 0 L 0 {ice.Long} Z"), 16, "#D9F2FF", "#66B4EA").At(ice.X, -50 - 97 * MathF.Sqrt(1 - ice.X * ice.X / 42000))),
            Stroke("M -202 46 A 202 97 0 0 0 202 46", 34, "#FFFFFF", "#E3F4FF"),
        ]);
        // The heart is squeezed to 190 by 130, so that it seems to lie flat on the porridge.
        Show(Right, () => [Pic(Porridge, 0, -100, 470), Oval(0, -36, 360, 150, "#FFC22E", "#F0A012"), Stretched("❤️", 0, -30, 190, 130), Pic("🍯", 190, -210, 230)]);
        // The same shoe twice. The one further back comes first and sits higher, so the nearer one
        // overlaps it.
        Show(Shoes, () => [Pic("white shoe", 130, 120, 540), Pic("white shoe", -90, -10, 540)]);
        // Drawn.Bitten works on a canvas and gives no nodes, so this sprite and the next go to
        // Paint directly, with a size of 512, and not through Show.
        Sprite.Paint(HalfASnowman, 512, canvas => Drawn.Bitten(canvas, "⛄", (430, 250, 70), (400, 350, 80), (370, 450, 84)));
        Sprite.Paint(BittenPepper, 512, canvas => Drawn.Bitten(canvas, "🌶️", (70, 400, 74), (130, 470, 74), (60, 480, 80)));
        Show(WokeUp, () => [Pic("🛏️", 0, -130, 560), Goldilocks(40, Pose.WakeUp, .8f, -150).Feels(Feeling.Surprised)]);
    }

    /// <summary>
    /// Gives a character its voice and hands back the same node, so that it fits around a call to
    /// Friend. The four names used below are also the speakers in V1, and three of them sing in V7.
    /// </summary>
    static Node Family(Node bear, string voice)
    {
        // The node has to hold an Actor. The exclamation mark only quiets the compiler, so a null
        // from Get would throw here.
        bear.Get<Actor>()!.Voice = voice;
        return bear;
    }

    // One measure for the family: Mummy reaches up to Daddy's chin, and Baby is half as tall as he is.
    internal static Node Daddy(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size, y, holds).Dressed("#4F7DE0", "#35507F"), "dad");

    /// <summary>
    /// Sizes are relative to each bear: the factor .76 is applied here, so the same size for all
    /// three keeps the family's proportions. Mummy at 1.5 comes to 1.14 and is still smaller than
    /// Daddy at 1.2. The bow and the colours tell her from Daddy, as both are the same bear.
    /// </summary>
    internal static Node Mummy(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size * .76f, y, holds, "🎀").Dressed("#FF8FB8", "#9B6BD6"), "mum");

    /// <summary>
    /// With .52, Baby at 1.3 comes to .676. He would need about 1.92 to be as big as Daddy at 1, so
    /// large numbers in the scenes are no slip.
    /// </summary>
    internal static Node Baby(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Family(Friend("🐻", x, pose, size * .52f, y, holds).Dressed("#FFC93C", "#57C568"), "jun");

    /// <summary>
    /// Her size isn't scaled, so it compares directly with Daddy's and not with Mummy's or Baby's,
    /// and it starts at 1.2 when left out. InBlue sets the same blue again, so change the two
    /// together.
    /// </summary>
    internal static Node Goldilocks(float x, Pose pose = Pose.Stand, float size = 1.2f, float y = Ground, Sprite? holds = null) =>
        Family(Friend(Girl, x, pose, size, y, holds).Dressed("#58BFFF", shoes: Color.White), "mei");

    /// <summary>
    /// For the scenes after she woke up and ran. Goldilocks puts white shoes on her, so the bare
    /// feet have to come afterwards. V6 and V7 show the shoes she left as a picture of their own.
    /// </summary>
    static Node Barefoot(float x, Pose pose, float size, float y = Ground) => Goldilocks(x, pose, size, y).Wears(Clothes.Barefoot);

    /// <summary>
    /// The y is the floor: both bedposts begin at 0, as the left one is 400 high with its middle at
    /// 200 and the right one 290 with its middle at 145. So the bed can stand on Ground at any
    /// size. The order makes the bed: pillow, then the girl, then the side and the blanket over her
    /// legs, and the near post last.
    /// </summary>
    static Node InBabysBed(float x, float y, float size = 1) => Group("bed", x, y, 0, 0,
        Box(-290, 200, 50, 400, 20, "#C98E5C", "#A9704A"),
        Box(-150, 240, 250, 150, 70, Color.White, "#E3EAF7"),
        Goldilocks(-70, Pose.WakeUp, .95f, 40).Feels(Feeling.Surprised),
        Box(10, 70, 600, 70, 16, "#C98E5C", "#A9704A"),
        Duvet(20, 165, 570, 180, "#FFC93C"),
        Box(310, 145, 50, 290, 20, "#C98E5C", "#A9704A")).Sized(size);

    // So low that bowls and faces are near.
    const float Edge = -285;

    // Three of everything, the last one for the smallest. Whoever is hungry stands behind the table.
    static Node AtTheTable(Node hungry, params IReadOnlyList<string> bowls) => View(Place.Kitchen, 1.4f, 0, 60,
        [hungry, TableEdge(Edge, "#FFC58A"), .. bowls.Select((bowl, i) => OnTheTable(bowl, -560 + i * 540, 480 - i * 100))]);

    // What is in a bowl or above it belongs to its picture, which is larger then.
    static Node OnTheTable(string bowl, float x, float size, float top = Edge - 90) =>
        bowl is Hot or Cold or Tasted or Right ? Pic(bowl, x, top + size * .62f, size * 1.28f) : Pic(bowl, x, top + size * .4f, size);

    // A table of its own for one bowl.
    static Node Served(string bowl, float x, float size, float foot = Ground) => AsOne(Table(x, foot, size * 1.5f, size * .7f), OnTheTable(bowl, x, size, foot + size * .66f));

    // Their own bowls stand before them.
    static Node AtTheirBowls(Node daddy, Node mummy, Node baby) => AsOne(daddy.At(-560, -500), mummy.At(-20, -390), baby.At(520, -310));

    /// <summary>
    /// The y is the middle of the picture, unlike that of the family, who are placed by their feet.
    /// At -170 with a size of 560 it reaches down to about -450.
    /// </summary>
    static Node Broken(float x, float y, float size) => Pic("broken-chair", x, y, size);

    // A window of the bears' house, and who is outside.
    static Node OpenWindow(float x, float y, float width, float height, Backdrop where, params IEnumerable<IPiece?> outside) =>
        Window(x, y, width, height, "#C98E5C", [Landscape(where, .9f, 0, -60), .. outside]);

    /// <summary>
    /// The bowls remember what happened. AtTheTable goes from hot and two full ones to tasted, cold
    /// and full, then to tasted, tasted and empty, and the bears find just that, so changing one
    /// page means checking the next. It sets the bowls at x = -560, -20 and 520 with sizes 480, 380
    /// and 280, and AtTheirBowls puts the bears at the same three x. The first word of a speaker is
    /// the voice, and a second one such as "happy" goes with it.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Hello? Your door is open, and I smell honey!")],
            View(Place.Forest, 1.2f, 0, 60, Pic("scenery/open cottage", 400, 70, 980), Pic("🍯", 400, -270, 190), Goldilocks(-330, Pose.Wave, 1.35f, -400))),
        ([("mei", "Ouch! That was too hot.")],
            AtTheTable(Goldilocks(-280, Pose.Mouth, 1.6f, -540).Feels(Feeling.Spicy), Hot, Porridge, Porridge)),
        ([("mei", "Brrr! That was too cold.")],
            AtTheTable(Goldilocks(-20, Pose.Shoulders, 1.6f, -500).Feels(Feeling.Scared).Trembles(.3f), Tasted, Cold, Porridge)),
        ([("mei", "And this was just right. Oh, it's gone!")],
            AtTheTable(Goldilocks(520, Pose.Hold, 1.6f, -540, "🥄").Feels(Feeling.Yummy), Tasted, Tasted, "plain-bowl")),
        ([("mei", "I only sat on it!")],
            View(Place.LivingRoom, 1.4f, 0, 60, Broken(330, -170, 560), Pic("💥", 330, 130, 300).Comes(.2f).Leaves(1.2f), Goldilocks(-260, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Surprised))),
        ([("mei happy", "What a nice little bed. One minute …")],
            View(Place.Bedroom, 1.3f, 0, 60, Goldilocks(60, Pose.SleepInBed, 1.45f, -400), Clock(2, 0, -600, 200, 300).Turns(-1080, .6f, 2.4f)).Bare()),
        ([("dad", "Somebody ate from my bowl!")],
            AtTheTable(AtTheirBowls(Daddy(0, Pose.Eyes, 1.3f).Feels(Feeling.Surprised), Mummy(0, Pose.Shoulders, 1.3f), Baby(0, Pose.Beg, 1.3f).Feels(Feeling.Sad)), Tasted, Tasted, "plain-bowl")),
        ([("jun", "Somebody ate mine up! And who slept in my bed?")],
            View(Place.Bedroom, 1.3f, 0, 60, Goldilocks(370, Pose.SleepInBed, 1.2f, -400), Daddy(-660, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised), Baby(-260, Pose.Point, 1.3f, -400).Feels(Feeling.Sad)).Bare()),
        ([("mei", "Three bears! I'm so sorry!")],
            View(Place.Bedroom, 1.3f, -280, 60,
                OpenWindow(520, 170, 620, 460, new(Place.Forest), Barefoot(-60, Pose.Run, .75f, -220).Feels(Feeling.Scared).FacingRight().Moves(120, -220, .4f, 3)),
                Daddy(-720, Pose.Shrug, 1.3f, -400), Mummy(-340, Pose.Head, 1.3f, -400), Baby(-40, Pose.Wave, 1.3f, -400).FacingRight()).Bare(Furnishing.All | Furnishing.Window)),
        ([("mei", "Home at last! But … somebody sat on my chair.")],
            View(Place.Room, Mood.Evening, 1.4f, 0, 60, Goldilocks(-420, Pose.Head, 1.45f, -440).Feels(Feeling.Surprised), Stretched(Chair, 330, -210, 760, 430), Pic("🐾", 330, -190, 190))),
        ([("mei", "And somebody ate up all my noodles!")],
            View(Place.Kitchen, 1.6f, 0, 60, Goldilocks(-300, Pose.Head, 1.5f, -500).Feels(Feeling.Worried), TableEdge(-200, "#8FD3F5"), Pic("plain-bowl", 360, -80, 500), Pic("🥢", 380, 90, 260))),
        ([("jun happy", "Good evening! They were just right.")],
            Page(Place.Bedroom, Mood.Evening,
                BigBed(160,
                    Daddy(-330, Pose.Wave),
                    Mummy(40, Pose.Wave),
                    Baby(340, Pose.Cheer)).Moves(160, -90, 2.2f, .2f).Turns(-5, 2.2f, .2f),
                Goldilocks(-700, Pose.Laugh, 1.1f)).Bare()));

    // We look at it from its end: heads on the pillow, and all their feet stick out below the blanket.
    static Node BigBed(float x, params IReadOnlyList<Node> sleepers) => Group("bed", x, 0, 0, 0,
    [
        Flat("board", -560, -110, 60, 460, "#A9704A", 20),
        Flat("pillow", 0, -60, 1060, 160, Color.White, 70),
        Group("heads", 0, 150, 1300, 780, new Mask(), AsOne(sleepers.Select(who => who.At(who.Position.X, -73 - who.Height * .468f))).At(0, -150)),
        Box(0, -285, 1090, 120, 24, "#FFFFFF", "#DCE4F5"),
        .. sleepers.SelectMany(who => new[] { -.1f, .1f }.Select(side => Sole(who.Position.X + side * who.Height, who.Height / 560, who.Get<Actor>()!.Who == Girl ? "#FFD2AC" : "#9B6238"))),
        Duvet(0, -150, 1120, 150, "#7FB8FF"),
        Flat("foot", 560, -170, 60, 330, "#A9704A", 20),
    ]);

    /// <summary>
    /// BigBed asks for two of these for every sleeper, a tenth of the sleeper's height to each
    /// side, in skin colour for Goldilocks and brown for the bears. A height of 560 gives size 1.
    /// The sole is drawn around 0 and then moved to -280, so scaling keeps its middle there. At
    /// size 1 its top reaches -205, and the blanket, which comes later and ends near -225, covers
    /// that edge.
    /// </summary>
    static Node Sole(float x, float size, Color fur) => AsOne(Oval(0, 0, 120, 150, fur, fur.Darker(.12f)), Oval(0, -22, 70, 62, fur.Lighter(.4f)), Oval(-34, 38, 26, 28, fur.Lighter(.4f)), Oval(0, 48, 26, 28, fur.Lighter(.4f)), Oval(34, 38, 26, 28, fur.Lighter(.4f))).Sized(size).At(x, -280);

    /// <summary>
    /// Deals the sentences out to the seven words in order. Fourteen lines make chunks of two, and
    /// seven make chunks of one, with an empty second sentence. Fewer than seven would give a chunk
    /// size of 0, which Chunk refuses with an exception. With 15 to 20 lines the chunks stay at two
    /// and Zip drops those left over.
    /// </summary>
    static Word[] Told(params string[] lines) =>
    [
        .. new (string Text, Sprite Picture)[]
        {
            ("somebody", PictureOf("somebody")), ("sat", PictureOf("sat")), ("ate up", PictureOf("ate up")), ("too hot", PictureOf("too hot")), ("too cold", PictureOf("too cold")), ("just right", PictureOf("just right")), ("woke up", PictureOf("woke up")),
        }.Zip(lines.Chunk(lines.Length / 7), (word, said) => new Word(word.Text, word.Picture, said[0], said.Length > 1 ? said[1] : "")),
    ];

    /// <summary>
    /// Three lists in the order of the words. The first sentence of a pair belongs to the page in
    /// the first list and the second to the one in the second list: the footprints are on the first
    /// page, and the girl, the fox and the postman on the first view. Moving a pair means moving
    /// both of its pictures. On the last page of the first list, Mummy and Baby stand higher than
    /// Daddy, so that their heads also show above the bed.
    /// </summary>
    public Node V3() => TellAndAsk(Told(
        "Somebody was here. Look at these footprints!", "It was a girl, or a fox, or the postman. We don't know.",
        "She sat down, and the chair went crack.", "It had four legs. Then it had none.",
        "She ate it up and washed the spoon.", "Not one spoonful was left!",
        "Daddy Bear's porridge is always too hot.", "Smoke came out of Daddy Bear's ears.",
        "Mummy Bear's bowl stood in the window, so it was too cold.", "There was snow in it. Who put that there?",
        "With honey it's just right.", "Not this, not that, but … mmm!",
        "She woke up and saw six round ears.", "\"Good morn… aaah!\""),
    [
        Page(Place.LivingRoom, Pic("curtains", 190, -90, 520), Pic("👀", 190, -60, 150).Comes(1), Prints(-250, -330, .8f, 5)),
        Page(Place.LivingRoom, AsOne(Pic(SmallChair, -120, -195, 380), Goldilocks(-120, Pose.Sit, .78f).Feels(Feeling.Surprised)).Turned(-7), Says("Crack!", 240, -60, 330)),
        Page(Place.Kitchen, Goldilocks(-130, Pose.Hold, .82f, holds: "🥄").Feels(Feeling.Yummy), Served("plain-bowl", 230, 200), Pic("✨", 320, 20, 110)),
        Page(Place.Kitchen,
            Daddy(-60, Pose.Hold, .82f, holds: "🌶️").Feels(Feeling.Yummy),
            Served(Hot, 250, 180)),
        Page(Place.Kitchen, OpenWindow(200, 10, 350, 290, new(Place.Snow)), Pic(Cold, 200, -25, 270), Mummy(-170, Pose.Shoulders, .95f).Feels(Feeling.Worried).Trembles(.3f)).Bare(Furnishing.Window | Furnishing.Shelf),
        Page(Place.Kitchen, Box(-110, -290, 300, 110, 16, "#C98E5C", "#A9704A"), Baby(-110, Pose.Hold, 1.15f, -240, "🥄").Feels(Feeling.Yummy).Meant(), Served(Right, 230, 200)),
        // They look at her over the end of the bed.
        Page(Place.Bedroom, Daddy(-150, Pose.Stand, .75f, -310), Mummy(100, Pose.Stand, .75f, -230), Baby(290, Pose.Stand, .75f, -140),
            Box(65, -200, 680, 290, 40, "#C98E5C", "#A9704A"), Goldilocks(65, Pose.Stand, .6f, -366).Feels(Feeling.Scared), Duvet(65, -310, 640, 130, "#7FB8FF")).Bare()
    ],
    [
        // The morning after.
        View(Place.Garden, Mood.Evening, 1.3f, Near("open cottage", 640, 60, 760), Prints(-20, -350, 1, 5), Friend("owl", -230, Pose.Think, .9f, -400).FacingRight(),
            Oval(-100, 130, 50, 40, Color.White), Oval(-60, 185, 80, 60, Color.White), Oval(30, 325, 680, 260, Color.White, "#E8EEFA"),
            AsOne(new[] { "👧🏼", "🦊", "👨" }.Select((who, i) => Pic(Silhouette(who, "#6F7A9C"), -160 + i * 190, 325, 170)))),
        View(Place.Garden, Mood.Day, 1.3f, Broken(0, -170, 560), Goldilocks(0, Pose.Fall, 1.05f, -130).Floating().Feels(Feeling.Surprised).Moves(0, -400, .3f, .3f), Pic("💥", 270, 60, 260).Comes(.6f)),
        View(Place.Garden, Mood.Day, 1.3f, Pic("plain-bowl", 0, -130, 760), Goldilocks(0, Pose.SitOnTheGround, .95f, -150).Floating().Feels(Feeling.Yummy), Pic("✨", -430, 130, 230).Comes(.4f)),
        View(Place.Snow, Mood.Day, 1.3f, Daddy(0, Pose.Shout, 1.1f, -400).Feels(Feeling.Spicy), Pic("💨", -280, 170, 280).Comes(.3f), Pic("💨", 290, 170, 280).Mirrored().Comes(.3f), Served(Hot, 390, 240, -400)),
        View(Place.Snow, Mood.Snow, 1.3f, Pic("plain-bowl", -130, -180, 680),
            Oval(-250, 20, 290, 200, Color.White, "#DCEBFA"), Oval(0, 10, 290, 190, Color.White, "#DCEBFA"), Oval(-130, 70, 360, 290, Color.White, "#DCEBFA"), Friend("penguin", 480, Pose.Hold, 1.1f, -400, "🪣")),
        View(Place.Garden, Mood.Evening, 1.3f, Pic("🍯", -540, -90, 720), Pic("🍯", 480, -340, 130), Baby(0, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Yummy), Pic("🍯", 0, -320, 200), Pic("❤️", 330, 170, 230).Comes(.4f)),
        View(Place.Bedroom, Mood.Day, 1.3f, InBabysBed(-190, -400, 1.3f), Baby(480, Pose.Wave, 1.3f, -400)).Bare(),
    ]);

    // Mouse sees everything from her hole, as if it were a film.
    static Node FromTheHole(Place room, params IEnumerable<IPiece?> with) => View(room, 1.3f, -100, 60, [.. with, Hole(-640, Friend("mouse", 0, Pose.Eat, .95f, -200, "🍿"))]);

    // A little door in the wall, with a wooden frame.
    static Node Hole(float x, Node? who = null) => Group("hole", x, -180, 0, 0,
        Cut("M -180 190 V -20 A 180 180 0 0 1 180 -20 V 190 Z", 14, "#D9A06C", "#A9704A"),
        Group("dark", 0, -10, 300, 360, new Mask { Radius = 150 }, Box(0, 0, 300, 360, 0, "#3B2A23", "#5B4032"), who),
        Box(0, -190, 400, 36, 14, "#D9A06C", "#A9704A"));

    // Muddy feet went this way, each step a little further away.
    static Node Prints(float x, float y, float size, int steps) => Group("prints", x, y, 0, 0, Enumerable.Range(0, steps).Select(i => AsOne(
        Oval(0, 0, 84, 42, "#7A4B2DD0"), Oval(66, 6, 40, 28, "#7A4B2DD0")).Sized(1 - i * .09f).At(i * 130, i * 10 + i % 2 * 44).Appears(i * .25f))).Sized(size);

    /// <summary>
    /// Each entry has a speaker, a sentence and a picture, and the times in the picture follow the
    /// sentence. The three bowls pile up 110 apart at .3, .8 and 1.3, as the mouse corrects
    /// herself. In the popcorn scene At replaces the place that Hole chose, and each height serves
    /// as an angle too, so that no two pieces lie alike. On the last page the box is listed after
    /// the hole and comes at 2.6, so it covers the mouse like a closed door.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L17_V4(),
        WhatMouseSaw(),
        ("mouse", "I saw it all. First she said hello to nobody.", FromTheHole(Place.Room, Goldilocks(300, Pose.Wave, 1.3f))),
        ("mouse",
            "She ate three spoonfuls, no, the whole bowl.",
            FromTheHole(Place.Kitchen,
                Goldilocks(160, Pose.Eat, 1.3f, holds: "🥄"),
                Pic("plain-bowl", 560, -280, 230).Comes(.3f),
                Pic("plain-bowl", 560, -170, 230).Comes(.8f),
                Pic("plain-bowl", 560, -60, 230).Comes(1.3f))),
        ("mouse",
            "Then something went bump in the living room.",
            View(Place.LivingRoom, 1.5f, 0, 60, [Broken(680, -250, 330), Goldilocks(350, Pose.SitOnTheGround, .85f, -380).Feels(Feeling.Surprised), Pic("💥", 620, 30, 200).Comes(.2f),
                // Her popcorn flies.
                Hole(0, Friend("mouse", 0, Pose.Jump, .95f, -190).Feels(Feeling.Surprised).Meant()).At(-420, -90).Sized(1.7f), .. new[] { (-640, 330), (-380, 410), (-150, 300), (-60, 100) }.Select(at => Pic("🍿", at.Item1, at.Item2, 130).Turned(at.Item2))])),
        ("mouse", "She looked for a place to sleep. Not my bed, please!", FromTheHole(Place.Bedroom, Goldilocks(-60, Pose.Think, 1.2f), Pic("🛏️", 480, -250, 330)).Bare()),
        ("mouse",
            "She slept. I gave her my blanket.",
            Page(Place.Bedroom, InBed(200, Goldilocks(0, Pose.Stand, 1.3f).Feels(Feeling.Asleep), 1.3f), Duvet(200, -230, 260, 200, "#FF8FB8").Comes(.4f), Pic("💤", 520, 270, 230), Friend("mouse", -430, Pose.Hush, 1.25f)).Bare()),
        ("mouse", "Then the door opened, and I closed mine.",
            View(Place.LivingRoom, 1.3f, 0, 60,
                FullDoor(330).Sized(1.1f),
                Group("mouse's", -480, 20, 0, 0, Hole(0, Friend("mouse", 0, Pose.Eyes, 1, -200).Feels(Feeling.Scared)), Box(0, -190, 300, 360, 150, "#C98E5C", "#8F5C38").Comes(2.6f)).Sized(1.3f)).Bare()));

    /// <summary>
    /// An entry has a sentence with its gap in brackets, the wrong words, the page and the page
    /// that follows. There are five gaps, which the line about the wind counts aloud. The last
    /// entry has no gap, so its wrong words are empty and it has one page, with a BigBed that works
    /// without sleepers. In the chair scene TooSmall leaves at 3, just when the broken chair and
    /// the sitting girl appear, so those times must stay equal. InBlue comes last, to reach the
    /// actors in the finished scene.
    /// </summary>
    public Node V6() => InBlue(GapTales.Of(new C8_L17_V6(), Place.Room,
        ("Dear bears, I want to say sorry.", Page(Place.Room, OpenWindow(-600, 230, 480, 400, new(Place.Hills), Pic("🌬️", 0, 0, 330)), Goldilocks(60, Pose.Write, 1.35f).Feels(Feeling.Shy), Pic("📄", 480, 130, 200).Turned(-20).Bobs(0, 60, .2f), Pic("📄", 740, 290, 170).Turned(25).Bobs(0, 60, .5f)).Bare(Furnishing.Window | Furnishing.Shelf)),
        "The wind took five words. Put them back!",
        new("Your first bowl was [too hot], and I was too quick.",
            "too cold, too small",
            Page(Place.Kitchen, Served(Hot, 330, 360), Goldilocks(-420, Pose.Mouth, 1.25f).Feels(Feeling.Spicy)),
            // She is quick once more.
            Page(Place.Kitchen, [Served(Hot, 420, 300), Goldilocks(-300, Pose.Mouth, 1.05f, -190).Feels(Feeling.Spicy), Furniture("bath", -300, -240, 1.5f), .. SideBySide(4, 170).Select((at, i) => Pic("🧊", at - 300, -60 + i % 2 * 30, 190)), Pic("💨", -640, 210, 230).Comes(.3f)])),
        new("I [sat] on the little chair, and now I know: I'm too big.",
            "slept, danced",
            Page(Place.LivingRoom, TooSmall(0)),
            Page(Place.LivingRoom, Hole(-640, Friend("mouse", 0, Pose.Eyes, .95f, -200).Feels(Feeling.Worried)), TooSmall(80).Trembles().Leaves(3),
                Broken(440, -240, 300).Appears(3), Goldilocks(0, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Surprised).Appears(3))),
        new("I ate [up] all the porridge. It was the best of my life!",
            "under, behind",
            Page(Place.Kitchen, Goldilocks(-240, Pose.SitOnTheGround, 1.4f).Round(.4f).Feels(Feeling.Yummy), AsOne(SideBySide(3, 130).Select(at => Pic("plain-bowl", 380, -130 + at, 330)))),
            Page(Place.Kitchen, Goldilocks(-60, Pose.Hold, 1.35f, holds: "plain-bowl").Round(.5f).Feels(Feeling.Yummy), Pic("plain-bowl", 480, -230, 330), Pic("plain-bowl", 480, -100, 330), Pic("✨", 480, 90, 200).Comes(.3f))),
        new("When I [woke up], I forgot my shoes.",
            "wrote, cooked",
            Page(Place.Bedroom, InBabysBed(-140, Ground, 1.25f), Pic(Shoes, 520, -270, 330)).Bare(),
            Page(Place.Forest, Barefoot(420, Pose.Run, 1.2f).FacingRight(), Pic(Shoes, -360, -190, 520), Friend("mouse", -250, Pose.Wave, .5f, -200).Comes(1.8f))),
        new("Open the door! [Somebody] has pancakes for you.",
            "Nobody, Something",
            Page(Place.Forest, Pic("scenery/cottage", 330, 130, 1100), Goldilocks(-380, Pose.Hold, 1.3f, holds: "🥞")),
            Page(Place.Forest, Pic("scenery/open cottage", 80, 130, 1150), Daddy(10, Pose.Wave), Mummy(340, Pose.Clap), Baby(600, Pose.Cheer), Goldilocks(-520, Pose.Hold, 1.1f, holds: "🥞"))),
        new("My bed is broken, too. Was that you?",
            "",
            Page(Place.Bedroom, BigBed(230).Turned(-6), Goldilocks(-640, Pose.Think, 1.2f), Pic("🪶", 160, 0, 150)))).WithGlowingGaps().Speaks(Girl, with: "mei"));

    // Goldilocks leads through this part in the dress that she always wears.
    static Node InBlue(Node scene)
    {
        // Reaches the girls that are in the scene at this moment, not those added later. Those
        // made by Goldilocks wear this blue already, so it matters for one that came from
        // elsewhere. Only the shirt is set.
        foreach (var girl in scene.AllBelow<Actor>().Where(a => a.Who == Girl)) girl.Shirt = "#58BFFF";
        return scene;
    }

    // Its legs bend under her.
    static Node TooSmall(float x) => AsOne(Pic(SmallChair, x, -225, 290).Turned(8), Goldilocks(x, Pose.SitOnTheGround, 1.35f, -215).Feels(Feeling.Surprised).Meant(), Says("Crack!", x + 340, -150, 330));

    /// <summary>
    /// V7 puts the two halves at -480 and 480. With a width of 964 they reach 2 past the middle
    /// from each side, so no gap shows between them.
    /// </summary>
    static Node Half(Node page, float x) => Photo(page, x, 0, 964, 1110);

    /// <summary>
    /// Each line of the song has its own view, and those of the third are two halves side by side,
    /// hot on the left and cold on the right. In the fifth she runs barefoot, because Baby has her
    /// shoes. In the last, the sitters come before the edge of the table and the bowls after it, so
    /// that they sit behind it. The bowls repeat the x of the four sitters, so move them together,
    /// and their sizes go from 400 for Daddy to 250 for Baby.
    /// </summary>
    public Node V7() => Song("jun,mum,dad",
        ("Somebody sat on my chair, my chair!", View(Place.Theatre, 1.2f, 0, 60, Spotlight(0), Baby(-230, Pose.Cry, 1.6f, -400), Broken(260, -200, 460), Pic("🎻", 700, -190, 420))),
        ("Somebody slept here with golden hair!", View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, InBed(330, Goldilocks(0, Pose.Stand, 1.4f).Feels(Feeling.Asleep), 1.4f), Mummy(-430, Pose.Hold, 1.5f, -410, "🔦").FacingRight().Feels(Feeling.Surprised), Glow(330, 60, 1100)).Bare()),
        ("Too hot, too hot! Too cold, too cold!",
            View(Place.Hills, 1, 0, 0,
                Half(View(Place.Desert, 1.3f, 0, 60, Daddy(-130, Pose.Mouth, 1.35f, -420).Feels(Feeling.Spicy), Served(Hot, 270, 260, -420)), -480),
                Half(View(Place.Snow, Mood.Snow, 1.3f, 0, 60, Mummy(-130, Pose.Shoulders, 1.5f, -420).Feels(Feeling.Scared).Trembles(.3f), Served(Cold, 250, 260, -420)), 480))),
        ("Just right, just right for a bear to hold!", View(Place.Hills, 1.2f, 0, 60, Rainbow(-560, -300, 900), Baby(-130, Pose.Hold, 1.7f, -410, "🥄").Feels(Feeling.Yummy), Pic(Right, 360, -150, 660))),
        ("She woke up fast, and she ran away.",
            View(Place.Forest, 1.2f, 0, 60, Daddy(-760, Pose.Beckon, .9f, -300).FacingRight(), Mummy(-470, Pose.Beckon, .9f, -300).FacingRight(), Baby(-230, Pose.Hold, .95f, -300, Shoes).FacingRight(),
                Barefoot(230, Pose.Run, 1.5f, -410).FacingRight().Feels(Feeling.Scared).Moves(560, -410, .2f, 3), Pic("💨", -30, -300, 190).Mirrored())),
        ("Come back, come back! Sit down and stay!",
            View(Place.Garden, Mood.Evening, 1.3f, 0, 60, [Daddy(-690, Pose.Clap, 1.3f, -500), Mummy(-250, Pose.Clap, 1.3f, -400), Goldilocks(230, Pose.Laugh, 1.15f, -450), Baby(680, Pose.Cheer, 1.3f, -310), TableEdge(Edge, "#FF9F9F"),
                .. new[] { (-690, 400), (-250, 330), (230, 330), (680, 250) }.Select(bowl => OnTheTable(Porridge, bowl.Item1, bowl.Item2))])));
}
