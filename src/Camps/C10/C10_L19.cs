/*
 * Describes a lesson about paying and builds most of its scenes. The overrides hand out cover,
 * places, hosts, words and phrases; Paint registers the drawings by name as soon as the module
 * loads; and the V methods then return one node tree each, made of those drawings and of small
 * helpers such as SweetShop, Heap and Looks. V6, V8 and V9 put their trees under script classes,
 * which find nodes by name or by position. Node names, the order of questions and the number of
 * scenes are therefore agreements between the two sides.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Bear pays fifty-five cents in single cents, and a queue grows round the house, although nobody knows what for.</summary>
public sealed partial class C10_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dollars and cents", "💵");

    /// <summary>
    /// Nine entries, as many as in Hosts and as there are methods from V1 to V9, in the same order:
    /// the sixth is the market of V6 with Grandma as host, the eighth the restaurant of V8. A
    /// change of order in one list has to be made in the other.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.Market,
        Place.Shop,
        Place.Beach,
        Place.Shop,
        Place.Market,
        Place.Street,
        Place.Restaurant,
        Place.Shop,
    ];

    public override string ShopGoods => "🍭🍬🍫🍪🧁🍩";

    public override string[] Hosts => ["bear", "mouse", "pip", "rabbit", "mouse", "grandma", "jun", "mouse", "mouse"];

    /// <summary>
    /// V2 matches these by position with its two lists of seven scenes, so a word that is added or
    /// moved needs its scenes added or moved there. In each entry the first sentence contains the
    /// word, and the second one asks for it without saying it; keep it so, or the riddle gives
    /// itself away.
    /// </summary>
    public override Word[] Words =>
    [
        new("pay", Pay, "<by=bear>First I pay, then I eat.", "You can't just take the bread. What must you do?"),
        new("banknote", Banknote, "This banknote is worth five dollars.", "It's money, but it's made of paper."),
        new("till", Till, "The till goes ping, and the drawer jumps out.", "Where does the money sleep in a shop?"),
        new("lollipop", Lollipop, "A lollipop is a sweet with a handle.", "You lick it, and it gets smaller and smaller."),
        new("chewing gum", Gum, "Chewing gum is for chewing, not for swallowing.", "It can be a pink balloon. Pop!"),
        new("sweet potato", Potato, "A warm sweet potato is good for cold hands.", "It grows in the earth, and it's orange inside."),
        new("sir", Sir, "\"Good evening, sir,\" says the waiter to Grandpa.", "How do you greet a man politely?"),
    ];

    /// <summary>
    /// Plain strings and pairs are both converted to Phrase; the second half of a pair is its
    /// picture. The fifty-five cents are the same price as in V1 and in Bear's question in V8.
    /// </summary>
    public override Phrase[] Phrases => ["How much is the lollipop?", ("It's fifty-five cents.", "🪙"), ("That's too much!", "doing/mouse/Refuse"), ("Here you are.", "doing/mei/Hold/🍭")];

    public override Phrase[] Tale => ["Bear buys sweets on holiday and puts his coins on the desk one by one.", "Behind him the queue grows round the house."];

    /// <summary>
    /// Names of drawings, each of them registered in Paint. They are plain strings that turn into a
    /// Sprite where one is wanted, so a misspelt literal would still compile; use the constants.
    /// </summary>
    const string Pay = "pay", Gum = "chewing gum", Chewed = "chewed gum", Raw = "potato with leaves", Sir = "sir", Bubble = "pink bubble", Nosy = "potato with a nose", Bump = "potato bump",
        Coins = "bag of coins", Oar = "oar", Boat = "round rubber boat", PlainTill = "closed till", Engine = "engine with a propeller";

    /// <summary>
    /// These are Sprites from the start. Potato repeats the name that Paint writes out as a
    /// literal, \"open sweet potato\", so the two must be changed together. The other three aren't
    /// painted here.
    /// </summary>
    static readonly Sprite Till = "till $12.50", Banknote = "note 5", Potato = "open sweet potato", Lollipop = "🍭";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known by
    /// the time a scene asks for them. For that it must stay static, without parameters or a
    /// result, and not be private. The drawings are handed over as lambdas, and some of them use
    /// others by name. Within a drawing, later pieces lie over earlier ones: the potato's cut face
    /// is three ovals, 240, then 150 high, on a rim of 276, which leaves a ring of each colour to
    /// be seen.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Purple outside, and cut through: nobody takes it for a carrot.
        Sprite.Paint("open sweet potato", () =>
        [
            Group("potato", 0, -40, 0, 0,
            [
                Oval(-225, -20, 150, 90, "#9A3F66", "#6F2548"),
                Oval(-110, -6, 330, 210, "#A8466F", "#74284C"),
                Oval(20, 0, 400, 290, "#B04C76", "#7A2A50"),
                .. new Vector2[] { new(-150, 20), new(-60, -60), new(-40, 80) }.Select(at => Pill("spot", at.X, at.Y, 34, 14, "#5E1F3D")),
                Oval(150, 0, 200, 276, "#8E365C", "#6F2548"),
                Oval(156, 0, 166, 240, "#FFB24D", "#F08325"),
                Oval(160, 8, 96, 150, "#FFD07A", "#FFB24D"),
            ]).Turned(8),
            .. SideBySide(3, 110).Select(x => Cord("#FFFFFFC0", 16, new(x, 120), new(x + 24, 165), new(x - 14, 210), new(x + 12, 255))),
        ]);
        Sprite.Paint(Raw, () =>
        [
            Pic("🌿", 170, 190, 260), Oval(-190, -50, 210, 110, "#A8466F", "#74284C"), Oval(20, 0, 440, 320, "#B04C76", "#7A2A50"),
            .. new Vector2[] { new(-90, 30), new(40, -70), new(120, 50) }.Select(at => Pill("spot", at.X, at.Y, 44, 16, "#5E1F3D")), Oval(-60, -120, 160, 60, "#7A5133"),
        ]);
        // It has no place of its own in the story: V3 sticks it under a seat and on Mouse, V7 on
        // Jun.
        Sprite.Paint(Chewed, () => [Oval(0, 0, 540, 380, "#FFB3D0", "#F27DAA"), Oval(-150, -130, 200, 240, "#FF9EC4", "#EE6F9F"), Oval(120, -150, 150, 300, "#FF9EC4", "#EE6F9F"), Pill("shine", -90, 80, 150, 70, "#FFE0EC")]);
        // Drawn round its own middle, so that Grows and OnFace can make it any size without
        // shifting it.
        Sprite.Paint(Bubble, () =>
        [
            Pill("bubble", 0, 0, 560, 560, "#FF9EC4"),
            Pill("shine", -120, 140, 150, 110, "#FFD6E6"),
        ]);
        // The strips come first, so that the packet hides their lower ends: they reach from -15 to
        // 315, and the packet goes up to 90, which leaves 225 of each strip sticking out. Only the
        // middle one, i == 1, is pink.
        Sprite.Paint(Gum, () =>
        [
            .. Enumerable.Range(0, 3).Select(i => Group("strip", -150 + i * 150, 150, 120, 330, new Shape { Color = i == 1 ? "#FF9EC4" : "#E3E8F2", Radius = 14 })),
            Flat("packet", 0, -90, 500, 360, "#F2647A", 36),
            Flat("band", 0, -90, 500, 130, Color.White, 0),
            Text("GUM", 120, 0, -90, 480, color: "#F2647A", weight: 800),
        ]);
        // The screw is three long ovals turned by 30, 90 and 150 degrees. Each one crosses the
        // middle, so three of them give six tips, 60 degrees apart. Their groups sit at (0, -200),
        // and therefore turn round the hub, which is drawn last to cover the crossing. The 30f
        // makes the whole array float.
        Sprite.Paint(Engine, () =>
        [
            Box(0, -70, 64, 360, 16, "#B5C2D6", "#7A8AA3"),
            Box(0, 170, 330, 230, 90, "#F2646A", "#C9343A"),
            Box(0, 140, 330, 34, 0, Color.White),
            Box(-225, 130, 200, 48, 22, "#3B4660"),
            // Its screw.
            .. new[] { 30f, 90, 150 }.Select(turn => Group("blade", 0, -200, 0, 0, Oval(0, 0, 300, 80, "#FFD466", "#E0A02C")).Turned(turn)),
            Oval(0, -200, 84, 84, "#8A98AE", "#5D6C86"),
        ]);
        Sprite.Paint(Pay, () =>
        [
            Friend("bear", 130, Pose.Point, .98f, -300),
            Friend("mouse", -170, Pose.Beg, 1.05f, -300),
            Coin(25, -60, 100, 130),
        ]);
        Sprite.Paint(Sir, () =>
        [
            Friend("grandpa", 40, Pose.PointUp, 1.02f, -300),
            Pic("🎩", -150, 190, 210).Turned(18),
        ]);
        // The pieces are laid out upright in a group, so that one turn tilts the whole oar.
        Sprite.Paint(Oar, () =>
        [
            Group("oar", 0, 0, 0, 0,
                Flat("shaft", 0, -70, 40, 470, "#D9A06B", 20),
                Flat("blade", 0, 190, 130, 230, "#F2647A", 60),
                Flat("stripe", 0, 190, 130, 40, Color.White, 0),
                Flat("grip", 0, -290, 90, 34, "#B97B4B", 16)).Turned(-35),
        ]);
        // Both halves come from RubberBoat and share its middle, so they fit when InTheBoat lays
        // them at the same point and size with Bear in between.
        Sprite.Paint(Stern, () => RubberBoat(isFront: false));
        Sprite.Paint(Bow, () => RubberBoat(isFront: true));
        // Back first, then front, the same order as in InTheBoat; the other way round the floor
        // would cover the front.
        Sprite.Paint(Boat, () => RubberBoat(isFront: false).Concat(RubberBoat(isFront: true)));
        Sprite.Paint(PlainTill, () => [Lessons.Kit.Till("", size: 560)]);
        // The bump has the potato's own skin.
        Sprite.Paint(Bump, () =>
        [
            Oval(0, 110, 230, 380, "#C9668F", "#B65580"),
            Oval(0, -110, 470, 340, "#DB80A6", "#A8466F"),
            Oval(-110, -170, 90, 60, "#5E1F3D"),
            Oval(110, -170, 90, 60, "#5E1F3D"),
            Oval(-70, -10, 130, 80, "#E08AB0"),
        ]);
        // Put together from two other drawings, because V6 needs the bump alone as well, when all
        // the rest has been eaten. Change the bump, and the nose changes with it.
        Sprite.Paint(Nosy, () => [Pic(Potato, 0, 0, 590), Pic(Bump, -30, 10, 250)]);
        // The sack comes first, and the coins lie in front of its foot.
        Sprite.Paint(Coins, () =>
        [
            Pic("sack", 0, 40, 560),
            Coin(25, -170, -190, 150),
            Coin(10, -30, -220, 140),
            Coin(1, 110, -200, 140),
            Coin(5, 190, -110, 130),
        ]);
    }

    /// <summary>A sweet shop with a striped roof. Whoever sells stands behind its counter.</summary>
    static Node SweetShop(float x, params IEnumerable<IPiece?> behind) => Group("sweet shop", x, 0, 0, 0,
    [
        Flat("wall", 0, 40, 640, 740, "#FFE3EE", 20),
        // Full to the top.
        .. Enumerable.Range(0, 3).Select(row => Flat("board", 0, 205 - row * 150, 620, 18, "#D9849F", 6)),
        .. InRows(15, 5, 120, 150, 0, 125).Select((at, i) => Pic(new Sprite[] { Lollipop, "🍬", "🍫", "🍩", "🧁", "🍪", "🍬" }[i * 3 % 7], at.X, at.Y, 128)),
        .. behind,
        Flat("counter", 0, -235, 720, 220, "#F27D9E", 24),
        Flat("top", 0, -125, 770, 36, Color.White, 14),
        .. Enumerable.Range(0, 7).Select(i => Flat("roof", -330 + i * 110, 440, 110, 120, i % 2 == 0 ? "#F2647A" : Color.White, 30)),
    ]);

    // She is small, and therefore stands on the till.
    static Node Seller(Pose pose = Pose.Stand) => Friend("mouse", 150, pose, 1, 0);

    /// <summary>
    /// The till and the seller share x = 150, so she stays on it. They are handed to SweetShop as
    /// what is behind: it draws them after the shelves and before the counter, which then covers
    /// the foot of the till.
    /// </summary>
    static Node[] OnTheTill(Pose pose = Pose.Stand) => [Lessons.Kit.Till("", 150, -50, 200), Seller(pose)];

    /// <summary>Rows of cents, from the lowest one on.</summary>
    static IEnumerable<Node> Heap(float x, float y, params IReadOnlyList<int> rows) =>
        rows.SelectMany((count, row) => SideBySide(count, 112).Select(at => Coin(1, x + at, y + row * 76, 122)));

    /// <summary>
    /// Twelve pages, each with its spoken lines and its picture. The heaps keep count with the
    /// words: rows of 8, 7, 6 and 5 make the doubtful twenty-six, and 15, 14, 13 and 13 under
    /// sleeping Mouse make the full fifty-five. Bear's first three cents come at 1.7, 2.8 and 4, in
    /// time with his counting. In the night queue size and distance grow with i: the first stands
    /// at x -900 with size .36, the last, i = 7, at 59 with .955, because 7 * 116 + 49 * 3 = 959.
    /// </summary>
    public Node V1() => Story(
        ([("bear happy", "I'm on holiday, and I've got a bag full of coins!")],
            Page(Place.Beach, SweetShop(560), Friend("bear", -820, Pose.Carry, 1.25f, holds: Coins).Walks(-260, .2f))),
        ([("mouse", "Good morning, sir! What would you like?")],
            Page(Place.Beach, SweetShop(330, OnTheTill(Pose.Bow)), Friend("bear", -420, Pose.Wave, 1.2f))),
        ([("bear", "How much is the lollipop, please?")],
            Page(Place.Beach, Pic(Lollipop, 330, 40, 620), Friend("bear", -400, Pose.Point, 1.3f))),
        ([("mouse", "It's fifty-five cents.")],
            Page(Place.Beach, Friend("mouse", -360, Pose.Hold, 2, holds: Lollipop), PriceTag("55¢", 480, 60, 260))),
        ([("bear proud", "I can pay! One cent. Two cents. Three cents …")],
            Page(Place.Beach,
                SweetShop(330, OnTheTill(Pose.Eyes)),
                Friend("bear", -440, Pose.Point, 1.2f),
                Coin(1, -20, -60, 100).Comes(1.7f),
                Coin(1, 90, -60, 100).Comes(2.8f),
                Coin(1, 200, -60, 100).Comes(4))),
        ([("rabbit worried", "I only want chewing gum!")],
            Page(Place.Beach,
                SweetShop(560, [Pic(Gum, -190, 250, 300), .. OnTheTill()]),
                Friend("bear", 60, Pose.Count, 1.05f).FacingRight(),
                Friend("rabbit", -420, Pose.PointUp, 1.2f).FacingRight())),
        ([("bear", "Twenty-six … or was it twenty-seven? One, two …")],
            Page(Place.Beach,
            [
                Friend("bear", -380, Pose.Think, 1.35f),
                Table(370, Ground, 1000, 200, "#F27D9E"),
                .. Heap(370, -95, 8, 7, 6, 5),
            ])),
        ([("fox", "What's this queue for? I'll join it!")],
            Page(Place.Beach,
                SweetShop(560, OnTheTill(Pose.Eyes)),
                Friend("bear", 60, Pose.Point, .85f).FacingRight(),
                Friend("rabbit", -180, Pose.Stand, .8f).FacingRight(),
                Friend("panda", -390, Pose.Stand, .76f).FacingRight(),
                Friend("owl", -590, Pose.Stand, .8f).FacingRight(),
                Friend("fox", -1100, Pose.Run, .85f).Walks(-810, .1f).Does(Pose.Jump, 1.2f))),
        ([("bear tired", "Fifty-four … fifty-five! Here you are!")],
            Page(Place.Beach, Mood.Evening,
                SweetShop(330, [.. Heap(-210, -58, 3, 2, 1), .. OnTheTill(Pose.Sit)]),
                Friend("bear", -440, Pose.Point, 1.2f))),
        ([("mouse asleep", "Thank … you … sir …")],
            Page(Place.Beach, Mood.Evening,
            [
                Pic(Lollipop, 560, 40, 460).Turned(-20),
                .. Heap(0, -300, 15, 14, 13, 13),
                Friend("mouse", -60, Pose.Sleep, 1.8f, -40).Meant(),
            ])),
        ([("bear surprised", "What are you all waiting for?")],
            Page(Place.Beach, Mood.Night,
            [
                // The first ones are asleep, the last ones are far away.
                .. new[] { "mum", "zarir", "grandpa", "owl", "jun", "mei", "panda", "fox" }.Select((who, i) =>
                    Friend(who, -900 + i * 116 + i * i * 3, Pose.Stand, .36f + i * .085f, -150 - i * 32).FacingRight()),
                Friend("bear", 600, Pose.Hold, 1.15f, -380, holds: Lollipop).Feels(Feeling.Surprised),
            ])),
        ([("fox shy", "We don't know. But it's a very nice queue!")],
            Page(Place.Beach, Mood.Night,
                Friend("fox", -120, Pose.Shoulders, 1.3f),
                Friend("rabbit", -600, Pose.Laugh, 1.1f),
                Friend("panda", 330, Pose.Dance, 1.05f),
                Friend("owl", 720, Pose.Dance, 1.05f))));

    /// <summary>
    /// Both lists follow the order of Words, one scene for each of the seven: the third in each
    /// list is about the till, the seventh about \"sir\". The first list tells the words, the
    /// second goes with the asking. In the till scene the coins lie at -44, 32, 108 and 184, inside
    /// the drawer, which reaches from -95 to 235; Mouse starts above it and is thrown up from
    /// there.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Shop,
            Table(250, Ground, 300, 210, "#F27D9E"),
            Friend("bear", -70, Pose.Point, .8f),
            Coin(25, -160, 60, 110).Moves(170, -90, .3f, .9f),
            Pic("🍞", 320, -60, 150)),
        Page(Place.Shop,
            Friend("fox", -40, Pose.Hold, 1.1f, holds: Banknote).Feels(Feeling.Proud)),
        Page(Place.Shop,
            // It throws her up.
            Big(Till, 70, -170, 330), Box(70, -340, 330, 100, 16, "#E3EAF4", "#A9B7CC"), AsOne(new[] { 25, 10, 5, 1 }.Select((cents, i) => Coin(cents, -44 + i * 76, -306, 72))),
            Friend("mouse", 70, Pose.Eyes, .66f, -22).Feels(Feeling.Surprised).Bobs(0, 30, .3f)),
        Page(Place.Market,
            Friend("pip", 60, Pose.Hold, 1.15f, holds: Lollipop)),
        Page(Place.Street,
            Friend("jun", 60, Pose.Stand, .95f).OnFace(Pic(Bubble, 0, 0, 0), .44f, .6f)),
        Page(Place.Snow,
            Friend("rabbit", 60, Pose.Hold, .95f, holds: Potato).Feels(Feeling.Content)),
        Page(Place.Restaurant,
            Friend("grandpa", 230, Pose.Stand, .7f, wears: "🎩"),
            Friend("panda", -90, Pose.Bow, .7f))
    ],
    [
        View(Place.Market, Mood.Day, 1.3f, Friend("bear", -230, Pose.Hold, 1.1f, -400, "👛"), Friend("👨🏻‍🍳", 250, Pose.Hold, 1.05f, -400, "🍞"),
            AsOne(Enumerable.Range(0, 3).Select(i => Coin(25, -190, -200, 120).Moves(40, -130 - i * 90, .4f + i * .3f, .4f)))),
        View(Place.Street, Mood.Day, 1.3f, Pic(Banknote, 0, 60, 760).Moves(140, 230, .4f, .8f), Friend("fox", -300, Pose.Catch, 1, -400).Does(Pose.Jump, .6f)),
        View(Place.Market, Mood.Evening, 1.3f, Pic(Till, 0, -80, 700).Wobbles(3, .3f, .1f), Friend("🐒", 0, Pose.Cheer, .7f, 240).Floating()),
        View(Place.Beach, Mood.Day, 1.3f, Pic(Lollipop, 60, -20, 740), Friend("🐜", -290, Pose.Stand, 1, -400).Moves(-130, -400, .3f, 1)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("jun", 0, Pose.Jump, 1.1f, -400).OnFace(Pic(Bubble, 0, 0, 0), .64f, .64f).Meant().Moves(0, -230, 1, 1.4f)).Bare(),
        View(Place.Kitchen, Mood.Evening, 1.3f, Pic(Potato, 0, -120, 660), Pic("smoke", 0, 260, 330).Bobs(0, 60, .3f), Friend("mouse", 640, Pose.Nose, 1, -400).Moves(430, -400, .3f, .7f)),
        View(Place.Castle, Mood.Evening, 1.3f, Friend("grandpa", 60, Pose.Bow, 1.1f, -400, wears: "🎩"), Friend("🐧", -310, Pose.Bow, 1, -400)),
    ]);

    // Grandma's stall. Behind it she is seen down to her waist.
    static Node Potatoes(Pose sells, Pose buys, params IEnumerable<IPiece?> with) => View(Place.Market, Mood.Day, 1.4f,
    [
        Friend("grandma", 440, sells, 1.35f, -380),
        Flat("stall", 440, -360, 980, 340, "#C98E5C", 24),
        .. SideBySide(5, 176).Select(x => Pic(Potato, 440 + x, -130, 240)),
        Friend("grandpa", -520, buys, 1.35f, -400),
        .. with,
    ]);

    /// <summary>
    /// C10_L19_V6 looks for a child with just this name and shows the look whose number is that of
    /// the spoken line. A scene therefore needs as many looks as lines: two for the bump, three for
    /// the eating. The first look is there from the start, the others are wrapped in Later. Scenes
    /// without such a group are fine, since the script skips them when it finds none.
    /// </summary>
    static Node Looks(params IEnumerable<Node> looks) => Group("looks", 0, 0, 0, 0, looks.Select((look, i) => i == 0 ? look : Later(look)));

    /// <summary>
    /// The story is built inside By, so that C10_L19_V6 plays its scenes. Counted from 0, the scene
    /// with the spoon is number 4, and the script's Eating has the same number to give it three
    /// seconds between lines; a scene put in before it means raising Eating. The eaten potato
    /// shrinks from 680 to 460 to 260 and sinks by 65 each time, from 30 to -35 to -100, because a
    /// smaller picture at the same height would float above the table.
    /// </summary>
    public Node V6() => By(new C10_L19_V6(), () => Story(
        ([("grandpa", "Good morning! How much is this sweet potato?")], Potatoes(Pose.Wave, Pose.Point)),
        ([("grandma", "It's two dollars, sir. It's a very sweet one.")],
            View(Place.Market, Mood.Day, 1.8f, Friend("grandma", -330, Pose.Hold, 1.6f, -470, Potato), PriceTag("$2", 400, 60, 300))),
        ([("grandpa surprised", "Two dollars? That's too much!"), ("grandpa", "Look, it has a bump!")],
            View(Place.Market, Mood.Day, 1.5f,
                Friend("grandpa", -520, Pose.Point, 1.4f, -400),
                Table(320, -400, 860, 190), Looks(Pic(Potato, 320, 40, 720), Pic(Nosy, 320, 40, 720, new Springy())))),
        ([("grandma happy", "That isn't a bump. It's a potato with a nose!")],
            View(Place.Market, Mood.Day, 1.8f, Friend("grandma", 300, Pose.Hold, 1.5f, -420, Nosy), Friend("grandpa", -430, Pose.Nose, 1.4f, -420))),
        ([("grandpa", "Hm, may I try it?"), ("grandpa yummy", "Mmm!"), ("grandpa yummy", "And a little more …")],
            View(Place.Market, Mood.Day, 1.6f,
                Friend("grandpa", -400, Pose.Eat, 1.4f, -400, "🥄").FacingRight(),
                Table(400, -400, 800, 190), Looks(Pic(Nosy, 400, 30, 680), Pic(Nosy, 400, -35, 460), Pic(Nosy, 400, -100, 260)))),
        ([("grandma worried", "Sir, now there's only the nose!")],
            View(Place.Market, Mood.Evening, 1.8f, Friend("grandma", -330, Pose.Head, 1.3f, -420), Table(400, -420, 700, 190), Pic(Bump, 400, -60, 360, new Springy()))),
        ([("grandpa surprised", "A nose for two dollars? I'll give you ten cents.")],
            View(Place.Market, Mood.Evening, 1.4f, Friend("grandpa", -360, Pose.Shoulders, 1.45f, -400), Coin(10, 360, 60, 460))),
        ([("grandma laughs", "All right, my dear husband. But you'll cook tonight!")],
            View(Place.Market, Mood.Evening, 1.6f, Friend("grandma", -360, Pose.Laugh, 1.4f, -400), Friend("grandpa", 380, Pose.Shrug, 1.2f, -400, wears: "cooks-hat"))),
        // Noses are left over.
        ([("grandpa", "With pleasure, madam! Dinner is ready!")],
            View(Place.Kitchen, Mood.Night, 1.4f,
            [
                Friend("grandpa", -560, Pose.Bow, 1.3f, -400, wears: "cooks-hat"), Friend("grandma", 330, Pose.Clap, 1.3f, -330),
                Table(330, -430, 1000, 260), .. SideBySide(5, 180).Select((x, i) => Pic(Nosy, 330 + x, -90, 250).Bobs(0, 40, .3f + i * .2f)),
            ]).Bare(Furnishing.Table))));

    // Jun's bubble takes him up, Pip holds on, and Mouse wants her money even there.
    public Node V7()
    {
        // The picture has neither place nor size of its own; OnFace gives it both, measured by the
        // face. The shift grows with the bubble, so that a big one doesn't cover all of him: .25
        // gives .3, and .9 gives .56.
        static Node Jun(float x, float bubble) => Friend("jun", x, Pose.Stand, 1.55f, Feet).OnFace(Pic(Bubble, 0, 0, 0), .2f + bubble * .4f, bubble);
        // It carries him like a balloon.
        static Node Up(float x, float y) => Group("jun up", x, y, 0, 0,
            Friend("jun", 0, Pose.Jump, .9f, 0).Feels(Feeling.Surprised).Floating(), Cord("#FF9EC4", 18, new(-8, 306), new(-110, 330), new(-170, 420)), Pic(Bubble, -210, 530, 300));
        // Shop and seller have to agree: the roof's top edge is at 500 in the shop's own measure,
        // and 500 * .55 - 205 = 70, so Mouse stands at 60, a little way into the stripes. Another
        // size or height for the shop needs a new height for her.
        static Node OnTheRoof(Pose pose) => AsOne(SweetShop(0).Sized(.55f).At(520, -205), Friend("mouse", 520, pose, .95f, 60));
        // The first view has no speaker and no line: it shows Jun on the ground with the gum on
        // him, which is how things stand after \"Pop!\". The six entries after it each give a
        // speaker with a mood, a line, and its picture.
        return TalkInPictures(
            View(Place.Street, Mood.Evening, 1.5f, Friend("jun", -260, Pose.SitOnTheGround, 1.5f, Feet).OnFace(Pic(Chewed, 0, 0, 0), -.34f, .8f), Friend("pip", 330, Pose.Laugh, 1.6f, Feet)),
            ("jun happy", "Chewing gum is great! I can make a bubble.", View(Place.Street, Mood.Day, 1.6f, Jun(-200, .25f), Friend("mouse", 500, Pose.Hold, 1.5f, Feet, Gum))),
            ("pip surprised", "It's as big as your head!", View(Place.Street, Mood.Day, 1.8f, Friend("pip", -480, Pose.Eyes, 1.6f, Feet), Jun(300, .9f))),
            ("pip worried", "Jun? Your feet are off the ground!", View(Place.Street, Mood.Day, 1.3f, Friend("pip", -300, Pose.PointUp, 1.5f, Feet), Up(400, -200).Bobs(0, 40, .3f))),
            ("mouse shouts", "Sir! You haven't paid for that!", View(Place.Hills, Mood.Day, 1.3f, OnTheRoof(Pose.Shout), Up(-260, -140).Bobs(0, 30, .3f))),
            ("pip", "Here you are!", View(Place.Hills, Mood.Evening, 1.3f, OnTheRoof(Pose.Beg), Up(-40, -120), Friend("pip", -600, Pose.Point, 1.4f, Feet), Coin(25, -440, -100, 170).Moves(300, 200, .3f, .9f))),
            ("jun surprised", "Pop!", View(Place.Street, Mood.Evening, 1.3f, Pic("💥", -200, 200, 500), Friend("jun", 60, Pose.Fall, 1.3f, -260).Moves(60, Feet, .2f, .5f), Friend("pip", 700, Pose.Ears, 1.3f, Feet))));
    }

    /// <summary>
    /// Builds the paying game for C10_L19_V8_CardDrag. The script's own list sold has the prices
    /// and goods, one entry for each question, with an empty one for the second question, which
    /// only explains. Customers holds the same goods without that gap. Each of them gets two nodes,
    /// named after the goods and after the goods with a \"1\": before and after the sale. The
    /// script switches them by these names, and its Lacks reports any that aren't there.
    /// </summary>
    public Node V8()
    {
        // Only the first price is written there; the others are heard.
        (Sprite Thing, string Who, string Goods, Pose Then)[] customers =
            [
                ("🍫", "pip", "chocolate", Pose.Eat),
                (Lollipop, "bear", "lollipop", Pose.Hold),
                (Gum, "rabbit", "gum", Pose.Cheer),
                (Potato, "grandpa", "potato", Pose.Hold),
            ];
        // The five problems stand in the order of sold, and a price said here must equal the one
        // there, which is what the script compares with. The hints add up: 2 * 25 + 5 = 55, 25 + 2
        // * 10 + 1 = 46, 3 * 25 + 2 * 10 + 3 = 98. The second problem's reply is also what is said
        // later to anybody who pays too much. The coins must follow Worth, 1, 5, 10, 25, and so do
        // the cards \"0\" to \"3\".
        var part = new C10_L19_V8_CardDrag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems =
            [
                Ask("The chocolate is eighty-five cents. Watch me!", "0123,desk").Reply("Twenty-five, fifty, seventy-five, and ten more."),
                Ask("Now it's your turn. Drag the coins here, and then press \"Pay\"!",
                    "0123,desk").Reply("That's too much! Take your money back and try again."),
                "bear".Asks("My lollipop is fifty-five cents: two twenty-fives and a five.", "0123,desk"),
                "rabbit".Asks("Gum for forty-six cents: a twenty-five, two tens and a one.", "0123,desk"),
                "grandpa".Asks("Ninety-eight cents: three twenty-fives, two tens and three ones!", "0123,desk"),
            ],
            dragItems = [.. Enumerable.Range(0, 4).Select(i => new Card { _identifier = $"{i}" })],
            dragItemList = [Coin(1, size: 150), Coin(5, size: 165), Coin(10, size: 155), Coin(25, size: 180)],
            cursorObj = Later(Finger()),
        };
        // Reaches from x -130 to 510, so the two marks below, at 40 and 340, lie on it.
        var desk = Group("desk", 190, -236, 640, 236, new Shape { Color = "#F6DDBE", Radius = 50, Border = 16, BorderColor = "#C98A5A" });
        // The example lays firstObj, the 25, on secondObj three times, and then thirdObj, the 10,
        // on fourthObj: 25, 50, 75, 85. The two places are empty groups that only mark a spot, and
        // their node names \"first\" and \"second\" count the places, not the fields.
        PlacesFor(part, desk);
        (part.firstObj, part.thirdObj) = (part.dragItemList[3], part.dragItemList[2]);
        (part.secondObj, part.fourthObj) = (Group("first", 40, -236, 0, 0), Group("second", 340, -236, 0, 0));
        // Kept as nodes, because both go together into \"btn\" below. The script shows that group
        // only from the third question on, so nobody can pay during the example or the
        // explanation. The part itself needs their Button components.
        var (pay, back) = (
            TextButton("pay", "Pay", 740, -178, 330, 118, Color.Green).With(WrongSign(120)),
            TextButton("clear", "Back", 740, -306, 330, 112, Color.Red));
        (part.payButton, part.clearButton) = (pay.Get<Button>(), back.Get<Button>());
        // What comes later lies in front: Mouse behind the worktop, then customers and price
        // display, the desk, the coins, and last the finger that shows the way. Both nodes of a
        // customer wait in Later until Show picks one. Rabbit chews the goods, and so holds
        // nothing afterwards and has a bubble instead. The five backdrops go with the five
        // questions, the restaurant twice, since example and explanation happen there.
        var scene = On(Place.Restaurant, Scene(part,
            Friend("mouse", 700, Pose.Stand, 1.3f, Worktops.Behind + 150),
            Group("cashDesk", 0, 0, 0, 0,
            [
                .. customers.SelectMany(c => new[]
                {
                    Later(c.Goods, AsOne(
                        Customer(c.Who, Pose.Point),
                        Pic(c.Thing, -60, 50, 350),
                        c.Who == "pip" ? PriceTag("85¢", 215, -44, 124) : null)),
                    Later(c.Goods + "1", AsOne(
                        Customer(c.Who, c.Then, c.Then == Pose.Cheer ? null : c.Thing),
                        c.Then == Pose.Cheer ? Pic(Bubble, -570, 80, 190) : null)),
                }),
                Worktops.Worktop("#D9A06B").At(0, 102),
                Panel("costAmount", 480, -50, 270, 110,
                    Color.Ink,
                    Text("0", 72, -30, 0, 190, color: "#8CF0B8", weight: 800),
                    Named("cents", Text("¢", 64, 95, 0, 70, color: "#8CF0B8", weight: 800))),
                Later("btn", AsOne(pay, back)),
            ]),
            desk,
            part.secondObj,
            part.fourthObj,
            Group("money", -530, -236, 0, 0, part.dragItemList.Zip(SideBySide(4, 185), (coin, x) => Home(coin, x))),
            part.cursorObj));
        // She opens her shop wherever somebody is hungry.
        scene.Add(WithEachQuestion(new Backdrop[] { new(Place.Restaurant), new(Place.Restaurant), new(Place.Beach), new(Place.Garden, Mood.Evening), new(Place.Market, Mood.Night) }.Select(place => Landscape(place, 1.2f)))).Lowered = true;
        return scene;

        // Smaller and higher than the usual customer, which leaves room for the desk and the coins
        // in front.
        static Node Customer(string who, Pose pose, Sprite? holds = null) => AsOne(Worktops.Customer(who, pose, holds)).Sized(.85f).At(0, 70);
    }

    /// <summary>
    /// Ten questions, the first five asked by Mouse, the other five by Grandma. C10_L19_V9 divides
    /// the question's number by its Each of 5 to choose the shop: question 4 gives 0, question 5
    /// gives 1. A question more for one seller alone would put the wrong shop behind the other's.
    /// </summary>
    public Node V9()
    {
        // Text and sound come from the same string and the same speaker, so they can't drift
        // apart. Both replies are filled in for every question, as the script's Lacks demands.
        static Question Q(string who, string line, string answer, string right, string wrong) => new()
        {
            _questionText = line,
            _questionAudio = Spoken(line, who),
            _answer = answer,
            _extraQuestion = right,
            _extraAudio = Spoken(right, who),
            _wrongDescription = wrong,
            _wrongAudio = Spoken(wrong, who),
        };
        // Exactly two, in the order in which the sellers ask; the script shows one and hides the
        // other. Grandma's waits in Later, because Mouse begins.
        var part = new C10_L19_V9
        {
            BtnGroup =
            [
                new Node("mouse's shop") { With = { new Backdrop(Place.Shop) } }.Fill(),
                Later(new Node("grandma's stall") { With = { new Backdrop(Place.Market) } }.Fill()),
            ],
        };
        // Each question comes with a picture that holds its answer: two tens beside a price of 15
        // leave 5, ten piles of ten cents make 100, four notes of one dollar make 4. If a number
        // in the picture changes, the typed answer must change too. What Until and Then hold back
        // appears after a right answer, when ExtraQuestion shows the consequences in the visible
        // scene. The number of letters in a line counts as well: \"till\" has four, \"pay\" and
        // \"sir\" have three.
        return TypedClosings.Of(part, Place.Shop, Grows.Robot, part.BtnGroup,
            (Q("mouse",
                "Here's your change. How many cents?", "5", "Five cents for you. Don't spend it all at once!",
                "Read it on the brown coin."),
                View(Place.Shop, Mood.Day, 1.4f,
                    Until(AsOne(Friend("mouse", -600, Pose.Hold, 1.8f, -400, "empty hands"), Coin(5, -600, -130, 190), Pic(Lollipop, 60, 40, 480), PriceTag("15¢", 60, -270, 150), Coin(10, 480, -60, 250), Coin(10, 760, -60, 250)), Friend("bear", -330, Pose.Eat, 1.3f, -400, Lollipop),
                        Coin(5, 240, 0, 480).Moves(400, -130, .1f, .5f).Turns(360, .1f, .8f)))),
            (Q("mouse", "How many cents is one packet of gum?", "20", "One for each cheek.", "Read the label below the gum."),
                Page(Place.Playground,
                    Until(AsOne([Friend("jun", -720, Pose.Ask, 1.1f),
                        .. new[] { (Lollipop, "55¢", -250f), (Gum, "20¢", 220), ("🍫", "85¢", 690) }.SelectMany(g => new[] { Pic(g.Item1, g.Item3, 30, 400), PriceTag(g.Item2, g.Item3, -260, 150) })]), Friend("jun", 0, Pose.Cheer, 1.2f),
                        Pic(Bubble, -300, 90, 200).Grows(1.8f, .1f, 1), Pic(Bubble, 300, 90, 200).Grows(1.8f, .1f, 1)))),
            (Q("mouse",
                "How many cents are in one dollar?", "100", "A hundred! Bear counted them. It took a week.",
                "More! It's a one with two friends."),
                Page(Place.Garden,
                    Until(Friend("bear", 0, Pose.Hold, 1.25f, holds: "note 1"),
                        [Friend("bear", -640, Pose.Head, 1.15f),
                            .. SideBySide(10, 130).SelectMany(x => Enumerable.Range(0, 10).Select(i => Oval(220 + x, -300 + i * 44, 118, 50, "#F2B27E", "#C97C48").Edged(5, "#A8643A")))]))),
            (Q("mouse", "It goes ping, and it has four letters. I'm standing on it!", "till", "Ping!", "Look under my feet."),
                Page(Place.Shop, Pic(Till, 0, -220, 500), Friend("mouse", 0, Pose.Cheer, .8f, -40).Meant(), Then(Coin(25, 0, -100, 190).Moves(-560, 160, .1f, .6f), Coin(10, 0, -100, 170).Moves(560, 220, .2f, .6f), Coin(5, 0, -100, 170).Moves(620, -160, .3f, .6f)))),
            (Q("mouse", "What must you do at the till? Three letters!", "pay", "Thank you, you honest bear.", "It begins with a p."),
                Page(Place.Shop, Until(Pic(Pay, 0, -40, 880), Friend("bear", -260, Pose.Eat, 1.15f, holds: Lollipop), Friend("mouse", 330, Pose.Bow, 1.6f)))),
            (Q("grandma", "One sweet potato is 2 dollars. How much are three?", "6", "And the noses are free.", "Two and two and two!"),
                Page(Place.Market, new[] { Box(0, -250, 1840, 430, 20, "#D9A06B", "#A9704A"), Box(0, -40, 1900, 44, 14, "#F3D3A4", "#D9A06B") }.Concat(SideBySide(3, 560).SelectMany(x => new[] { Pic(Nosy, x, 90, 520), PriceTag("$2", x, -190, 180) })).Append(Then([.. SideBySide(3, 560).Select(x => Pic("💨", x - 225, 20, 130)), PriceTag("$6", 0, 262, 180)])))),
            (Q("grandma", "Fox pays for a book and gets this back. How many dollars?", "4", "Four, my dear. Now read!", "Count the green notes."),
                View(Place.Library, Mood.Evening, 1.3f, Until(AsOne([Friend("fox", -560, Pose.Hold, 1.25f, -400, "📕"), Box(230, -25, 1040, 660, 40, "#D9A06B", "#B97B4B"), .. InRows(4, 2, 460, 270, 230, -10).Select(at => Note(1, at.X, at.Y, 430))]), Friend("fox", -60, Pose.Read, 1.3f, -400)))),
            (Q("grandma", "What do I politely call a man? Three letters!", "sir", "Good evening to you, too!", "It begins with an s."),
                Page(Place.Street, Mood.Evening, Until(Pic(Sir, 0, -40, 880), Friend("grandpa", -300, Pose.Bow, 1.2f), Pic("🎩", 60, -250, 260), Friend("🐈", 480, Pose.Wave, 1.2f)))),
            (Q("grandma", "Four 25-cent coins! How many dollars is that?", "1", "Four small ones make a big one.", "A hundred cents, so …"),
                Page(Place.Beach, Box(170, -150, 1460, 430, 40, "#FF9DAE", "#F2748C"),
                    AsOne(SideBySide(4, 360).Select(x => Box(170 + x, -150, 70, 430, 0, "#FFFFFFC0"))),
                    Until(AsOne([Friend("mouse", -720, Pose.Count, 1.4f), .. SideBySide(4, 350).Select(x => Coin(25, 170 + x, -130, 310))]),
                        Friend("mouse", -720, Pose.Cheer, 1.4f), Note(1, 170, -60, 900)))),
            (Q("grandma", "Sweet, orange and from the earth: a sweet … what?", "potato", "With butter, please.", "Grandpa ate it down to the nose."),
                Page(Place.Farm, Until(Pic(Potato, 0, 0, 900), Friend("grandpa", -300, Pose.Eat, 1.2f, holds: Potato).Feels(Feeling.Yummy), Table(380, Ground, 620, 210), Pic("🧈", 380, -60, 400)))));
    }
}
