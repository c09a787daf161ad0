/*
 * Declares the lesson with its cover, words and hosts, paints its own pictures and builds the
 * story and five of the tasks. Paint registers drawings under text keys when the module loads, and
 * the V methods then name those keys wherever a Sprite is wanted. Most V methods begin with tables
 * whose rows become questions, views and rewards, so much is paired by position or by equal text.
 * In V8, for example, the nine Replies go with the nine words in the same order. Where a builder
 * fills lists of the part, the code that reads them must come after it.
 */
using static Kestova.Camps.PuzzleScenes;
using static Kestova.Camps.Worktops;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Pip is to buy one thing, milk. She comes home with a round tummy and knows every cheese by name.</summary>
public sealed partial class C10_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The big supermarket", "🛒");

    /// <summary>
    /// Nine entries in the same order as Hosts: the third pair is the street with mum, the fifth is
    /// the party with the fox. The V methods name their own places, so a change here leaves the
    /// pictures inside their scenes as they are.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop,
        Place.Market,
        Place.Street,
        Place.Shop,
        Place.Party,
        Place.Shop,
        Place.Restaurant,
        Place.Kitchen,
        Place.Market,
    ];

    /// <summary>
    /// Six goods without a separator. Each takes two chars in a .NET string, so it can't be cut up
    /// char by char.
    /// </summary>
    public override string ShopGoods => "🥛🥫🍞🧀🍯🧃";

    /// <summary>
    /// Must stay as long as Places. An entry is the name of a role or the character that stands for
    /// one, like Hen, which V7 also passes on as the seller.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "mum", Hen, "fox", "pip", Hen, "mum", "mum"];

    /// <summary>
    /// The text is what V3 and V9 use as answers, so a changed spelling has to be changed there
    /// too. The second value is a key painted in Paint. For "free of charge" V9 shows Cubes and not
    /// Free.
    /// </summary>
    public override Word[] Words =>
    [
        new("supermarket", Market),
        new("aisle", Aisle),
        new("dairy", Dairy),
        new("frozen food", Frozen),
        new("fresh", Fresh),
        new("free of charge", Free),
        new("checkout", Checkout),
    ];

    /// <summary>
    /// The second value is a picture, given either as a character or as a painted key. "free of
    /// charge" is the same text as the constant Free, so both must change together.
    /// </summary>
    public override Phrase[] Phrases => [("Where can I find the cheese?", "🧀"), ("It's with the dairy products.", Dairy), ("Try some, it's free!", "free of charge")];

    public override Phrase[] Tale => ["Pip only wants milk but tastes everything that is free.", "At the checkout there is no milk in the trolley."];

    /// <summary>
    /// The first four are characters that stand for a role and its picture, and they also serve as
    /// the speaker's name in V1. The others are keys that mean nothing until Paint has registered a
    /// drawing for them. Some keys, such as "frozen peas" and "two cakes", have no constant and are
    /// repeated as plain text where they are used, so the compiler won't notice a slip there.
    /// </summary>
    const string Hen = "🐔", Baker = "👩🏻‍🍳", Penguin = "🐧", Cow = "🐮",
        Market = "red supermarket", Aisle = "aisle", EmptyAisle = "empty aisle", Dairy = "dairy shelf", Frozen = "frozen food", Fresh = "fresh lettuce", Free = "free of charge", Checkout = "checkout",
        Follower = "milk on its way", Cubes = "cheese cubes", Yoghurt = "yoghurt", FishFingers = "fish fingers", Roll = "bread roll", ShortList = "short list", Bunch = "bunch of bananas", TwelveEggs = "twelve eggs";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the keys are known
    /// before a V method can ask for them. For that it must stay static, without parameters and
    /// without a result. The drawings are handed over as lambdas, which build new nodes whenever
    /// they are called, so they must not rely on anything that changes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Depth comes from the three factors 1, .68 and .46, which shrink place and size together:
        // on the right a picture stands at x = 250, 170 and 115 with a size of 150, 102 and 69.
        // The goods index is row + 1 on the left and 3 more on the right, so row -1 on the left
        // takes entry 0 and row 1 on the right takes entry 5. The rows must stay -1 to 1 while
        // there are six goods.
        Sprite.Paint(EmptyAisle, () =>
        [
            Cut("M -70 75 L 70 75 L 250 290 L -250 290 Z", 6, "#FFE9C2", "#F2D09A"),
            Box(0, 20, 150, 190, 6, "#BFE3FF", "#8CC8EA"),
            // Two long shelves run back, and everything on them gets smaller.
            .. new[] { -1, 1 }.SelectMany(side => (Node[])
            [
                Cut($"M {side * 300} -295 L {side * 70} -110 L {side * 70} 80 L {side * 300} 295 Z", 6, "#E8B98A", "#C98E5C"),
                .. new[] { -1, 0, 1 }.SelectMany(row => (Node[])
                [
                    Cord("#8A5A3C", 12, new(side * 298, row * 180 - 82), new(side * 72, row * 60 - 26)),
                    .. new[] { 1, .68f, .46f }.Select(near => Pic(new Sprite[] { "🥫", "🍎", "🧃", "🍯", "🍪", "🥛" }[row + 1 + (side > 0 ? 3 : 0)], side * 250 * near, row * 165 * near, 150 * near)),
                ]),
            ]),
        ]);
        // Kept apart from the empty aisle because V3 and V9 show that one without a trolley. A
        // change to the empty aisle shows up here too.
        Sprite.Paint(Aisle, () => [Pic(EmptyAisle, 0, 0, 600), Pic("🛒", 0, -175, 230)]);
        Sprite.Paint(ShortList, () => [Box(0, 0, 430, 540, 20, "#FFF9DA", "#FFE99A"), Text("milk", 170, 0, 90, 400, weight: 800), Pic("✏️", 60, -130, 230)]);
        // i * i lowers both outer bananas by 25 and leaves the middle one at 0, while i alone
        // spreads them to -95, 0 and 95 and turns them by -16, 0 and 16.
        Sprite.Paint(Bunch, () => [.. new[] { -1, 0, 1 }.Select(i => Pic("🍌", i * 95, i * i * -25, 430).Turned(i * 16))]);
        // Twelve in rows of four make three rows. The steps of 136 and 174 leave gaps of 18 and 22
        // between eggs of 118 by 152. V5 relies on there being twelve, because its question says
        // so.
        Sprite.Paint(TwelveEggs, () =>
        [
            Box(0, -10, 590, 570, 60, "#FFD35C", "#F0A92C"),
            .. InRows(12, 4, 136, 174, 0, -10).Select(at => Oval(at.X, at.Y, 118, 152, "#FFF6E8", "#F0CFA4")),
        ]);
        Sprite.Paint(Dairy, () => [Box(0, -255, 590, 60, 20, "#7FB4E6", "#4F8FCB"), Pic("🥛", -90, 35, 540), Pic("🧀", 150, -85, 300)]);
        // The same red roof as in the street.
        Sprite.Paint(Market, () =>
        [
            Box(0, -60, 560, 460, 12, "#FFF3D6", "#F0DAB0"),
            Box(-135, -95, 220, 370, 10, "#FFE9C2", "#F2C98A").Edged(14, "#7A8CA8"), Pic("🛒", -135, -170, 190),
            Box(135, -30, 220, 240, 10, "#BFE6FF", "#E6F6FF").Edged(14, "#7A8CA8"), Pic("🍎", 135, -30, 170),
            Box(0, 200, 595, 150, 20, "#E5484D", "#C13238"), Text("SUPERMARKET", 74, 0, 200, 560, color: Color.White, weight: 800),
        ]);
        // It runs after Pip all day, and waves.
        Sprite.Paint(Follower, () =>
        [
            Cord("#5DB8F2", 34, new(-70, -190), new(-70, -260)), Cord("#5DB8F2", 34, new(70, -190), new(70, -260)),
            Oval(-85, -270, 130, 60, "#F2504B", "#C13238"), Oval(85, -270, 130, 60, "#F2504B", "#C13238"),
            Cord("#5DB8F2", 34, new(130, 30), new(220, 60), new(245, 170)), Oval(246, 185, 76, 76, "#8FD0FF", "#5DB8F2"),
            Pic("🥛", 0, 30, 510),
            .. new[] { -62, 62 }.SelectMany(x => new[] { Oval(x, 40, 96, 116, Color.White, "#E9F4FF").Edged(6, "#3A4662"), Oval(x + 10, 32, 52, 66, "#252F47"), Oval(x + 20, 50, 18, 22, Color.White) }),
            Cord("#3A4662", 12, new(-40, -62), new(0, -88), new(40, -62)),
        ]);
        // The cup is a Form with small coordinates of its own, set in a group of 460 by 440. The
        // lid is 500 wide, so it juts out 20 on each side, and its lower edge at 150 covers the
        // cup's rim at 170.
        Sprite.Paint(Yoghurt, () =>
        [
            Group("cup", 0, -50, 460, 440, new Form("M4 4 H100 L86 96 H18 Z", Color.White)),
            Flat("lid", 0, 180, 500, 60, "#F2A0BE", 24),
            Pic("🍓", 0, -40, 270),
        ]);
        // The order makes the frost: ice, then the pizza, then a second sheet of the same size
        // over it. That sheet's colour has eight digits, the last two making it see-through; with
        // a solid colour the pizza would be gone.
        Sprite.Paint(Frozen, () =>
        [
            Flat("ice", 0, 0, 580, 560, "#9ED4F7", 60),
            Pic("whole-pizza", 0, 0, 440),
            Flat("frost", 0, 0, 580, 560, "#D9F1FF78", 60),
            Pic("❄️", -200, 190, 140),
            Pic("❄️", 210, -180, 120),
        ]);
        // Built in the same order as the frozen pizza, with the see-through sheet over the soup.
        // V2 gives it to the bear by this text.
        Sprite.Paint("frozen soup", () =>
        [
            Box(0, 0, 560, 500, 60, "#D9F1FF", "#8FCBF5"), Pic("soup", 0, 0, 460),
            Box(0, 0, 560, 500, 60, "#E6F6FF48", "#9ED4F748"), Pic("❄️", 200, 170, 130), Pic("❄️", -210, -170, 100),
        ]);
        // There is frost on the bag.
        Sprite.Paint("frozen peas", () =>
        [
            Cut("M -220 -250 L 220 -250 Q 270 0 230 270 L -230 270 Q -270 0 -220 -250 Z", 30, "#5DB8F2", "#2C7FCB"),
            AsOne(SideBySide(11, 42).Select(x => Box(x, 255, 22, 56, 8, "#CFEBFF", "#9CD0F5"))),
            Oval(0, -50, 390, 370, "#F2FAFF", "#D5ECFB"),
            Pic("🫛", 0, 0, 300),
            .. new[] { (-110, -150), (-40, -170), (35, -172), (110, -150), (-5, -118) }.Select(pea => Oval(pea.Item1, pea.Item2, 74, 74, "#8FDB64", "#4FA533")),
            Cut("M -225 -240 L -60 -240 Q -130 -60 -210 20 Z M 225 250 L 60 262 Q 150 130 232 60 Z", 20, "#FFFFFFA0", "#FFFFFF60"),
            Pic("❄️", 165, 170, 120), Pic("❄️", -175, 175, 90),
        ]);
        Sprite.Paint(Fresh, () =>
        [
            Pic("🥬", 0, 0, 570),
            Pic("💧", -150, 60, 120),
            Pic("💧", 110, 130, 100),
            Pic("💧", 60, -110, 120),
        ]);
        // Rows of three, two and one make six cubes, at heights -112, 6 and 124. With steps of 136
        // and 118 the cubes of 130 by 116 nearly touch.
        Sprite.Paint(Cubes, () =>
        [
            Oval(0, -185, 595, 150, Color.White, "#C9D5E6"),
            Oval(0, -172, 450, 86, "#DDE6F3", "#EEF3FA"),
            .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(3 - row, 136).Select(x => Box(x, -112 + row * 118, 130, 116, 18, "#FFE07A", "#F5B02A"))),
        ]);
        // Uses the picture above and adds a price, so a change to Cubes reaches this one as well.
        Sprite.Paint(Free, () => [Pic(Cubes, 0, -90, 470), PriceTag("$0", 0, 200, 170)]);
        // The till comes first, so that desk and belt cover its foot. The belt's upper edge is at
        // -88; milk and bread end at -95 and -100, so they stand on it without a gap.
        Sprite.Paint(Checkout, () =>
        [
            Till("$9", 150, 100, 330),
            Flat("desk", 0, -200, 590, 190, "#8FA3BC", 24),
            Flat("belt", 0, -110, 590, 44, Color.Ink, 16),
            Pic("🥛", -200, -10, 170),
            Pic("🍞", -60, -20, 160),
        ]);
        Sprite.Paint(FishFingers, () =>
        [
            Pic("🧊", 0, -60, 540),
            Flat("finger", -130, 60, 110, 330, "#F0A04B", 34),
            Flat("finger", 10, 90, 110, 330, "#F0A04B", 34),
            Flat("finger", 150, 60, 110, 330, "#F0A04B", 34),
        ]);
        // The two drawers differ only in how high the head is, and V5 swaps them every .2 so that
        // Mouse bobs. The front is drawn after the head and ends at -55: here it hides the lowest
        // 85 of the head, in "drawer 2" only 45.
        Sprite.Paint("drawer 1", () => Drawer(60));
        Sprite.Paint("drawer 2", () => Drawer(100));
        // This key and the three for the bag, the tent and the carrots are what V7 sells, and Buys
        // finds them by the same text.
        Sprite.Paint("two cakes", () => [Pic("🎂", -150, -184, 280), Pic("🎂", 80, -104, 480)]);
        Sprite.Paint("bag of cheese", () => [Pic("🛍️", 80, -95, 500), Pic(Cubes, -125, -195, 330)]);
        Sprite.Paint("tent for one", () => [Pic("⛺", -30, -30, 740)]);
        // A heap of eight rows, from eight carrots at -258 up to a single one at 176, which makes
        // 36 pictures.
        Sprite.Paint("forty carrots", () => [.. Enumerable.Range(0, 8).SelectMany(row => SideBySide(8 - row, 66).Select(x => Pic("🥕", x, -258 + row * 62, 130)))]);
        Sprite.Paint(Roll, () =>
        [
            Pill("crust", 0, 0, 570, 380, "#C9833F"),
            Pill("top", 0, 24, 540, 320, "#E9AE62"),
            Flat("cut", -130, 50, 34, 190, "#FBE3B6", 17).Turned(-20),
            Flat("cut", 0, 60, 34, 200, "#FBE3B6", 17).Turned(-20),
            Flat("cut", 130, 50, 34, 190, "#FBE3B6", 17).Turned(-20),
        ]);
    }

    // Whatever happens, Pip pushes on.
    static Node[] Trolley(float x, Pose pose = Pose.Push, Feeling feeling = Feeling.None, params IEnumerable<IPiece?> inIt) =>
    [
        Friend("pip", x - 300, pose, 1.15f).AtIt().FacingRight().Feels(feeling),
        Group("trolley", x, -170, 0, 0, [Pic("🐌", 10, 130, 170), .. inIt, Pic("🛒", 0, 0, 370)]),
    ];

    /// <summary>The supermarket from the street: it's longer than the picture.</summary>
    static Node Front(float left) => Group("front", left, 0, 0, 0,
    [
        Box(700, 40, 1400, 760, 10, "#FFF3D6", "#F0DAB0"),
        Box(700, 400, 1440, 170, 16, "#E5484D", "#C13238"),
        Text("SUPERMARKET", 110, 380, 400, 800, color: Color.White, weight: 800),
        // The door is open, and one sees a long way in.
        Box(190, -90, 300, 500, 8, "#FFE9C2", "#F2C98A").Edged(14, "#7A8CA8"),
        Pic(Aisle, 190, -70, 290),
        Box(62, -90, 46, 490, 6, "#BFE6FFC0", "#E6F6FFC0"), Box(318, -90, 46, 490, 6, "#BFE6FFC0", "#E6F6FFC0"),
        .. new Sprite[] { "🥖", "🍎", "🥛", "🧀" }.Select((goods, i) => AsOne(
            Box(500 + i * 260, 20, 230, 280, 8, "#BFE6FF", "#E6F6FF").Edged(12, "#7A8CA8"), Pic(goods, 500 + i * 260, 0, 190))),
        Box(890, -240, 1000, 190, 10, "#F2B05E", "#D9923D"),
    ]);

    /// <summary>The supermarket is so large that each shelf has a world of its own.</summary>
    static Node Department(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.2f, 0, 40, with);

    /// <summary>
    /// The goods run on along the rows and begin again when they are used up. With four goods the
    /// upper row shows 0, 1, 2 and the lower one 3, 0, 1; with two they alternate. That differs
    /// from Full, which gives a whole board to one kind. The list must not be empty, because its
    /// Count is the divisor.
    /// </summary>
    static Node ShelfWall(float x, params IReadOnlyList<Sprite> goods) => Group("shelves", x, 90, 0, 0,
    [
        Box(0, 20, 720, 620, 24, "#C98E5C", "#A87043"),
        .. Enumerable.Range(0, 2).Select(row => Flat("board", 0, 160 - row * 290, 670, 270, "#E8BE8E", 12)),
        // So near that one could take them.
        .. InRows(6, 3, 218, 290, 0, 15).Select((at, i) => Pic(goods[i % goods.Count], at.X, at.Y - 10, 216)),
    ]);

    /// <summary>Who sells something in a room of the supermarket stands behind this, and everything in it is as large as a head.</summary>
    static Node Counter(string sign, Color colour, Sprite left, Sprite right) => Group("counter", 440, 0, 0, 0,
        Box(0, -260, 860, 300, 24, colour.Lighter(.12f), colour), Box(0, -115, 920, 44, 16, Color.White, "#DDE6F3"),
        Text(sign, 92, 0, -235, 780, color: Color.White, weight: 800),
        Pic(left, -320, 5, 205), Pic(right, 325, 5, 205));

    /// <summary>Mum's house in the evening: there's light behind the open door.</summary>
    static Node Home() => AsOne(
        Box(-545, 120, 830, 1000, 10, "#F6D9B0", "#E3B583"),
        Box(-510, -10, 580, 750, 16, "#FFF1B8", "#FFC96B").Edged(22, "#8A5A36"),
        Cut("M -220 -385 L -50 -440 L -50 420 L -220 365 Z", 8, "#D9534A", "#A8342F"), Oval(-85, -60, 34, 34, "#FFE27A", "#E9A92A"),
        Box(-510, -395, 680, 44, 10, "#C9B49A", "#A08A70"));

    /// <summary>
    /// The number that opens each page is the index of a stage in the list above it, so a stage put
    /// in between shifts those after it. The pages visit 0, 1, 2, 2, 3, 3, 4, 5, 5, 4, 6, 6: from
    /// the checkout Pip runs back to the farm before she goes home. What she has taken is not
    /// remembered anywhere; each page lists again what lies in the trolley, so a new treat has to
    /// be added to the later pages by hand. The checkout has the Follower picture on its counter in
    /// place of Milk.
    /// </summary>
    public Node V1() => Panned.Of(new C10_L20_V1(),
        [
            Panned.Stage(new Backdrop(Place.Street), Front(0), Friend("rabbit", 760, Pose.Carry, .8f, -340, "🛍️").Strolls(200, new C10_L20_V1_Move(), 5)),
            Panned.Stage(new Backdrop(Place.Shop),
                Milk(-680, -255, 270),
                ShelfWall(0, "🧦", "🧸", "🎈", "🪴"),
                ShelfWall(720, "🍪", "🧃", "🍯"),
                Friend("panda", 800, Pose.Carry, .9f, -280, "🛍️").Strolls(330, new C10_L20_V1_Move_1())),
            // Each of the others has a world of its own for what it sells, and the milk is always there already.
            Panned.Stage(new Backdrop(Place.Kitchen, Mood.Evening), Pic("oven", -60, -10, 620), Pic("smoke", -60, 380, 260), Milk(-130, -255, 270),
                Friend(Baker, 440, Pose.Hold, .84f, -250, "🧁"), Counter("CAKES", "#F08FB2", "🎂", "🍰")),
            Panned.Stage(new Backdrop(Place.Snow, Mood.Night | Mood.Snow), Pic("igloo", -40, -40, 560), Milk(-130, -255, 270),
                Friend(Penguin, 440, Pose.Wave, 1.35f, -270), Counter("FROZEN", "#6FB4EC", Frozen, "🍦")),
            Panned.Stage(new Backdrop(Place.Farm),
                Friend(Cow, 440, Pose.Point, 1.2f, -270), Counter("DAIRY", "#57B04A", "🥛", "🧀")),
            Panned.Stage(new Backdrop(Place.Shop, Mood.Evening), Friend(Hen, 440, Pose.Wave, 1.35f, -270), Counter("CHECKOUT", "#8FA3BC", Follower, "🧾")),
            Panned.Stage(new Backdrop(Place.Garden, Mood.Evening), Home()),
        ],
        new(0,
            [("mum friendly", "Pip, please buy one thing: milk. Only milk!")],
            Friend("mum", -640, Pose.Point, 1.15f),
            Friend("pip", -230, Pose.Listen, 1.1f)),
        new(1, [("pip", "Milk, milk, milk … What a big supermarket!")], Trolley(-60)),
        new(2, [(Baker, "Good morning! Try some, it's free!")], Trolley(-430, Pose.Stand, Feeling.Happy)),
        new(2, [("pip yummy", "Mmm! Milk, milk … mmmilk.")], Friend("pip", -480, Pose.Eat, 1.7f, holds: "🧁").FacingRight()),
        new(3, [(Penguin, "Frozen food! Would you like a tiny pizza?")], [.. Trolley(-430, Pose.Stand, Feeling.Surprised, Pic("🧁", -90, 90, 110)), Oval(440, -78, 170, 46, Color.White, "#C9D5E6"), Pic("whole-pizza", 440, -40, 84)]),
        new(3, [("pip happy", "Free of charge? Then I'll take two, for me and for … me.")],
            Friend("pip", -480, Pose.Cheer, 1.6f), Pic("whole-pizza", -745, 235, 84), Pic("whole-pizza", -215, 235, 84)),
        new(4, [(Cow, "Milk? It's with the dairy products. But first, try some fresh cheese!")], Trolley(-430, Pose.Stand, Feeling.Hungry, Pic("🧁", -100, 90, 120), Pic("whole-pizza", 0, 80, 84), Pic("whole-pizza", 70, 80, 84), Pic("🎂", 100, 240, 150))),
        new(5, [("pip tired", "I can't see my feet.")],
            Friend("pip", -560, Pose.Stand, 1.7f).Round(1.3f).Feels(Feeling.Tired)),
        new(5, [(Hen, "Welcome to the checkout! Your shopping, please!")],
            Friend("snail", -790, size: 1.3f),
            Group("trolley", -330, -90, 0, 0, Friend("pip", -20, Pose.Cheer, 1.25f, -100), Pic("🛒", 0, 0, 560))),
        new(4, [("pip worried", "The milk! I forgot the milk!")], Friend("pip", -120, Pose.Run, 1.6f).Walks(-480)),
        new(6,
            [("mum", "There you are! Where's the milk?")],
            Friend("mum", -510, Pose.Ask, 1.15f, -370),
            Friend("pip", 420, Pose.Stand, 1.5f).Feels(Feeling.Shy), CheeseHill(420)),
        new(6, [("pip shy", "Still in the shop. But I know every cheese by name!")],
            Friend("mum", -510, Pose.Head, 1.15f, -370),
            CheeseHill(420), Friend("pip", 420, Pose.Cheer, 1.05f, -30).Meant()));

    /// <summary>
    /// Two cheeses at -90 come first and three at -250 after them, so the lower row is drawn over
    /// the upper one. The two last pages of V1 use the order around it: Pip comes before the hill
    /// on one and so stands behind it, and after it on the other, where she is on top.
    /// </summary>
    static Node CheeseHill(float x) => AsOne(
        SideBySide(2, 260).Select(at => Pic("🧀", x + at, -90, 300)).Concat(SideBySide(3, 270).Select(at => Pic("🧀", x + at, -250, 320))));

    /// <summary>
    /// Each thing's Shelf must equal a Name in shelves, or it gets no place in a cupboard. A
    /// cupboard has room for two: the first thing goes to x = -98 and further ones to 98, so a
    /// third would lie on the second. Dairy, frozen food and fruit have two things now, bread and
    /// vegetables one. AtHome is placed relative to the thing, not to the screen.
    /// </summary>
    public Node V4()
    {
        (string Name, Color Colour, Sprite[] Full)[] shelves =
            [
                ("fruit", "#FFD9A8", ["🍎", "🍇"]),
                ("vegetables", "#CDEFB5", ["🥕", "🥬"]),
                ("dairy", "#CFE8FF", ["🥛", "🧈"]),
                ("frozen food", "#B8D4F5", [Frozen, "frozen peas"]),
                ("bread", "#F3D3A6", ["🍞", "🥐"]),
            ];
        (string Name, Sprite Picture, string Shelf, string Line, string Wrong, Node AtHome)[] things =
        [
            ("yoghurt", Yoghurt, "dairy", "Somebody left a yoghurt beside a shoe.", "The yoghurt is homesick.", Pic("💕", 0, 150, 190)),
            ("ice cream", "🍦", "frozen food", "This ice cream is crying! Quick!", "It's getting soft!", AsOne(Pic("❄️", -90, 120, 130), Pic("❄️", 90, 150, 130))),
            ("banana", "🍌", "fruit", "A banana is sleeping on the till.", "Look for its yellow family.", Pic("💤", 90, 140, 190)),
            ("bread roll", Roll, "bread", "Mouse hid a bread roll under her hat.", "Bread sleeps beside bread.", Pic("🎩", 0, 130, 230)),
            ("broccoli", "🥦", "vegetables", "The broccoli thinks that it's a tree.", "It isn't a dessert!", Pic("🐦", 20, 170, 170)),
            ("cheese", "🧀", "dairy", "Where does the cheese with the big holes go?", "Mouse knows the way.", Pic(Role.Of("mouse").Head, 0, 130, 230)),
            ("fish fingers", FishFingers, "frozen food", "Fish fingers, as cold as snow!", "They'll wake up there!", Pic("💤", 90, 140, 190)),
            ("strawberry", "🍓", "fruit", "One lonely strawberry!", "Sweet things with sweet things.",
                // From near by: it isn't alone any more.
                AsOne(Oval(0, 0, 430, 430, "#FFF1DC", "#FFD9A8").Edged(14, "#B97B4B"), Pic("🍌", -62, -10, 240), Pic("🍓", 60, -35, 220).Turned(14), Pic("💕", 10, 115, 130)).Sized(.84f).At(-565, 60)),
        ];
        // The answer is written as thing and shelf with a comma between them, so neither name may
        // contain one. problems, dragItems and dragItemList are made from the same table in the
        // same order, and the name is also the card's _identifier.
        var part = new C10_L20_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Shelf}", t.Wrong))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Later(Taker(t.Name, t.Picture, 270, WrongSign(160))))],
        };
        // slotItemList is read right after this call, so the cupboards must be handed over first.
        // Their order is that of shelves, and the now strings further down count on it: 0 is fruit
        // and 4 is bread.
        PlacesFor(part, [.. shelves.Select(s =>
        {
            // Makes both of the shelf's own goods anew and lets the caller add a movement, with i
            // telling left from right. At 92 and 200 high they end at -8, which is the top of the
            // middle board.
            Node[] Goods(Func<Node, int, Node> does) => [.. new[] { -98, 98 }.Select((x, i) => does(Pic(s.Full[i], x, 92, 200), i))];
            // Its doors are closed, so that only its name tells what is in it.
            var waits = AsOne(new[] { -1, 1 }.SelectMany(side => new[] { Box(side * 101, -35, 198, 494, 10, s.Colour.Lighter(.2f), s.Colour.Darker(.1f)).Edged(8, "#B97B4B"), Oval(side * 30, -35, 34, 34, "#B97B4B") }));
            // WithEachQuestion needs one entry for each question, so the other seven get an empty
            // AsOne() to keep the count. The greeting goods sit inside the thing's group at (-98,
            // -152) or (98, -152), and the shift by (98, 152) or (-98, 152) cancels that, so they
            // land where the cupboard has them. The doors come last and cover the shelves, and
            // Instead refers to this same waits node to open them.
            return Group(s.Name, 0, -10, 430, 580,
            [
                new Shape { Color = s.Colour, Radius = 30, Shadow = 10, Border = 14, BorderColor = "#B97B4B" },
                Flat("board", 0, 247, 404, 64, "#B97B4B", 4), Text(s.Name, 50, 0, 245, 390, color: Color.White, weight: 800),
                Flat("board", 0, -20, 404, 24, "#B97B4B", 4),
                Flat("board", 0, -268, 404, 30, "#B97B4B", 4),
                .. things.Where(t => t.Shelf == s.Name).Select((t, i) => Later(t.Name, Group("", i == 0 ? -98 : 98, -152, 190, 190, Big(t.Picture, 0, 0, 196),
                    // What it does there is seen only once, and how the others greet it.
                    WithEachQuestion(things.Select(other => other == t
                        ? AsOne(new Instead { of = waits }, AsOne(Goods((goods, n) => Greets(s.Name, goods, n))).At(i == 0 ? 98 : -98, 152), t.AtHome)
                        : AsOne()))))),
                waits,
            ]);
        })]);
        // Three cupboards stand there at a time, and Mouse keeps shop beside them.
        Node[] stands = [.. part.slotItemList.Select(shelf => AsOne(shelf.Sized(.9f)))];
        // Eight questions need eight backdrops and eight now strings. A string holds indexes of
        // cupboards and must include the right one: the yoghurt belongs to dairy, index 2, and has
        // "0,2,4"; the bread roll belongs to bread, index 4, and has "2,4,3". The four values of
        // anim_interval go with the four keepers. Yoghurt and banana lie elsewhere than the other
        // cards, beside the shoe and on the till, so their positions must move with those
        // pictures.
        return On(Place.Shop, Scene(part,
        [
            // Each thing was left somewhere else, and Mouse gets rounder until late at night.
            WithEachQuestion(
                Left(new(Place.Shop), Pic("👟", 335, -290, 230)),
                Left(new(Place.Beach), Pic("☀️", 300, 330, 230), Pic("💧", 70, -120, 90).Moves(60, -330, .4f, .8f), Pic("💧", 320, -90, 90).Moves(335, -330, .9f, .8f)),
                Left(new(Place.Shop, Mood.Evening), Box(190, -330, 400, 130, 14, "#8FA3BC", "#6F84A3"), Lessons.Kit.Till("", 190, -130, 350), Pic("💤", 350, 260, 150)),
                Left(new(Place.Kitchen), Pic("🎩", 200, 10, 380).Turned(12)),
                Left(new(Place.Forest, Mood.Evening), Pic("🐦", 200, 40, 160)),
                Left(new(Place.Farm, Mood.Evening)),
                Left(new(Place.Snow, Mood.Night | Mood.Snow), Pic("snowdrift", 190, -350, 560)),
                Left(new(Place.Shop, Mood.Night), Oval(190, -350, 380, 70, Color.White, "#C3CEDF"))),
            Group("night watch", 0, 0, 0, 0, new C10_L20_V4_CharAnim { anim_interval = [0, 12, 3, 9] }, Group("pictures", 0, 0, 0, 0,
                Keeper(Pose.Clap),
                Later(Keeper(Pose.Eat, "🧀")),
                Later(Keeper(Pose.Eat, "🧀").Round(1.1f)),
                Later(Keeper(Pose.Shrug).Round(1.2f).Feels(Feeling.Tired)))),
            AsOne(new AFewAtATime { things = stands, from = -40, step = 392, now = ["0,2,4", "3,1,0", "4,1,0", "2,4,3", "1,3,0", "1,0,2", "4,3,2", "0,1,3"] }),
            .. stands,
            .. part.dragItemList.Select(card => Group("place", card.Name == "yoghurt" ? -500 : -410, card.Name == "banana" ? 60 : -190, 340, 340, card.Sized(1.26f))),
        ]));
    }

    /// <summary>Frozen food shivers, loaves make room, and so on.</summary>
    static Node Greets(string shelf, Node goods, int number) => shelf switch
    {
        "frozen food" => goods.Trembles(.1f),
        "bread" => goods.Moves(goods.Position.X + (number * 2 - 1) * 26, goods.Position.Y, .1f, .3f).Moves(goods.Position.X, goods.Position.Y, 1.2f, .4f),
        "vegetables" => goods.Wobbles(14, .1f + number * .15f),
        _ => goods.Bobs(0, 30, .1f + number * .2f),
    };

    /// <summary>
    /// Shifts what lies there by 600 to the left, so a thing written at 190 appears at -410, the x
    /// at which most of the cards wait. Writing the numbers around 190 therefore puts them under
    /// the card.
    /// </summary>
    static Node Left(Backdrop place, params IEnumerable<IPiece?> there) => View(place.Place, place.Mood, 1.4f, AsOne(there).At(-600, 0));

    /// <summary>
    /// Place and size are fixed here, so when one keeper follows another Mouse changes on the spot.
    /// </summary>
    static Node Keeper(Pose pose, Sprite? holds = null) => Friend("mouse", -760, pose, 1.5f, -385, holds);

    /// <summary>
    /// Five facts are told first, and six statements about them are judged afterwards. The two
    /// belong together only by their sense: whoever changes a price or a place in seen must check
    /// the statements and their true or false below.
    /// </summary>
    public Node V6()
    {
        var part = new C10_L20_V6 { isTutorial = true };
        // Each thing has its own corner, and is asked about there.
        (string Line, Func<Node> Page)[] seen =
        [
            ("The bananas are three dollars.", () => Department(new(Place.Jungle), Pic(Bunch, 130, 0, 620), PriceTag("$3", 610, -40, 240), Friend("🐵", -560, Pose.Hold, 1.3f, holds: "👛"))),
            ("The fresh bread is still warm.",
                () => Department(new(Place.Kitchen, Mood.Evening), Friend(Baker, -480, Pose.Carry, .9f, holds: "🥖"), Pic("🍞", 250, -120, 460), Pic("smoke", 250, 190, 260))),
            ("The ice cream costs one dollar.",
                () => Department(new(Place.Snow, Mood.Snow), Friend(Penguin, -460, Pose.Hold, 1.5f, holds: "🍦"), Pic("🍦", 180, 0, 560), PriceTag("$1", 570, -60, 240))),
            ("A man is playing the guitar in the aisle.",
                () => Page(Place.Shop, ShelfWall(-620, "🥫", "🍯"), ShelfWall(620, "🍪", "🧃"), Friend("👨🏻‍🦱", 0, Pose.PlayTheGuitar, 1.15f))),
            ("The cheese cubes cost nothing.",
                () => Department(new(Place.Farm), Pic(Cubes, -200, -40, 680), PriceTag("$0", 420, 40, 260), Friend("mouse", -760, Pose.Eat, 1.3f, holds: "🧀"))),
        ];
        // The lines go to the part in the order of seen, and the pages under "Main" are made from
        // the same table, so picture and line keep the same index.
        Tell(part, [.. seen.Select(s => s.Line)]);
        // The bool says whether the statement is true according to seen: ice cream at one dollar
        // is cheaper than bananas at three, so that one is true. In Until the first node is the
        // open question and the rest is what is shown afterwards, so the first must not give the
        // answer away. The picture functions of seen are called here, once each.
        var scene = YesOrNo(part, Place.Shop,
            [Group("Main", 0, 0, World.Width, World.Height, seen.Select(s => Later(s.Page())))],
            ("You must pay for the cheese cubes.", false, "", "", Department(new(Place.Farm), Until(
                AsOne(Pic(Cubes, 240, -90, 760), Friend("mouse", -480, Pose.Hold, 1.6f, holds: "👛")),
                Pic("plain-bowl", 260, -180, 520), Friend("mouse", -400, Pose.Eat, 1.6f, holds: Cubes).Round(.9f)))),
            ("The bread came out of the oven this morning.", true, "", "", Page(Place.Kitchen, Pic("oven", 400, -20, 740), Until(
                Friend(Baker, -400, Pose.Stand, .95f), Friend(Baker, -400, Pose.Hold, .95f, holds: "🍞"), Pic("smoke", -100, 200, 300)))),
            ("The ice cream is cheaper than the bananas.", true, "", "", Department(new(Place.Snow, Mood.Snow),
                Friend(Penguin, -480, Pose.Hold, 1.35f, holds: "🍦"), Friend("🐵", 400, Pose.Hold, 1.25f, holds: Bunch), Then(PriceTag("$1", -120, -230, 260), PriceTag("$3", 760, -230, 260)))),
            ("There's music between the shelves.", true, "", "", Page(Place.Shop, ShelfWall(-620, "🥫", "🍯"), ShelfWall(620, "🍪", "🧃"), Until(
                Friend("panda", 0, Pose.Listen, 1.25f), Friend("👨🏻‍🦱", -130, Pose.PlayTheGuitar, 1.1f), Friend("panda", 330, Pose.Dance, 1.1f)))),
            ("The bananas are free.", false, "", "", Department(new(Place.Jungle), Pic(Bunch, 240, -30, 760), Until(
                Friend("🐵", -460, Pose.Cheer, 1.35f), Friend("🐵", -460, Pose.Shoulders, 1.35f).Feels(Feeling.Sad), PriceTag("$3", 600, -60, 330)))),
            ("The bread is frozen.", false, "", "", Department(new(Place.Kitchen, Mood.Evening), Pic("🍞", 260, -70, 640), Until(
                Friend(Penguin, -460, Pose.Ask, 1.4f), Friend(Penguin, -460, Pose.Head, 1.4f).Feels(Feeling.Surprised), Pic("smoke", 260, 300, 330)))));
        // _twoStateList is filled by YesOrNo, so this has to follow it. The clips of both answers
        // are cleared for each statement.
        foreach (var statement in part._twoStateList) statement.YesClip = statement.NoClip = null;
        return scene;
    }

    /// <summary>Customers pay with notes and coins, and Hen catches them.</summary>
    public Node V7()
    {
        // Who is used as the voice of Says, while the pictures inside Buys name the customer on
        // their own, so the two must be kept the same by hand. The offer states the price in
        // words, and a changed price means a changed sentence.
        var part = new C10_L20_V7();
        (string Who, string Says, Purchase Buys)[] bought =
        [
            ("bear", "One is for a friend. The friend is me.", Buys("two cakes", "Welcome to the checkout! Two cakes are twenty-seven dollars.",
                Customer("bear", Pose.Beg), Customer("bear", Pose.Eat, "🍰").Round(1.1f))),
            ("jun", "They're for my three rabbits.", Buys("forty carrots", "Beep! Fresh carrots! Twelve dollars fifty, please.",
                Customer("jun", Pose.Stand), AsOne([Customer("jun", Pose.Cheer), .. SideBySide(3, 215).Select(x => Friend("🐇", x - 110, Pose.Cheer, 1.15f, -240).Meant())]))),
            ("fox", "I'll take the bag. I'm very, very hungry!", Buys("bag of cheese", "The cheese is free. The bag is sixty-two dollars and thirteen cents.",
                Customer("fox", Pose.Head).Feels(Feeling.Surprised), AsOne(Customer("fox", Pose.Eat, Cubes).Round(1.2f).Feels(Feeling.Yummy), Pic("🛍️", 40, -45, 400).Floating()))),
            ("panda", "Yes, I'll sleep here. I like it.", Buys("tent for one", "A tent for the aisle? Eighty-six dollars and eighty-four cents!",
                Customer("panda", Pose.Mouth).Feels(Feeling.Tired), AsOne(Pic("⛺", -200, 40, 780), Customer("panda", Pose.Stand).Feels(Feeling.Asleep), Pic("💤", -330, 290, 200)))),
        ];
        // Fills the part as well as making the scene: the lines below read problems, sold,
        // value_text and display_objects, so they can't come earlier. "bear" is also the first
        // customer in bought.
        var scene = RegisterScenes.Of(part, Place.Shop, "#8FB4DC", Hen, "bear", [.. bought.Select(b => b.Buys)]);
        // Pairs by position, the first problem with the bear and the last with the panda. The
        // remark is kept as text and as sound in the customer's own voice.
        foreach (var (question, (who, says, _)) in part.problems.Zip(bought)) (question._extraQuestion, question._extraAudio) = (says, Spoken(says, who));
        // It gets late before everybody has paid.
        scene.Add(WithEachQuestion(new Backdrop[] { new(Place.Party), new(Place.Garden), new(Place.Shop, Mood.Evening), new(Place.Shop, Mood.Night) }.Select(place => Landscape(place, 1.2f)))).Lowered = true;
        // Customers and what they buy are large, and stand free above the money.
        scene[0].At(25, 15);
        // The pieces are reached by their position in the scene, so this depends on the order in
        // which RegisterScenes.Of puts them there.
        scene[1].At(0, 15);
        part.sold[0].Sized(1.2f).At(-5, 50);
        part.sold[1].Sized(1.15f).At(-90, 30);
        // The ! only quiets the compiler; if the register had made no text, this line would throw.
        part.value_text!.Sized(.9f).At(385, -82);
        // The children of this object are the kinds of money, each named by its value in cents.
        var money = part.display_objects[1];
        // The loop adds to money while it goes through its children. ToArray takes the first eight
        // beforehand, so the nodes added here are neither visited nor able to disturb the loop.
        foreach (var kind in money.Children.Take(8).ToArray())
        {
            // The name must be a whole number, or Parse throws.
            var cents = int.Parse(kind.Name);
            // Below 100 it is a coin, from 100 on a note, whose value is given in dollars: 25
            // becomes a coin of 25, 500 a note of 5. The picture waits under Later beside the
            // FliesToTheSeller that knows its kind, so each kind has its own flying piece.
            money.Add(AsOne(new FliesToTheSeller { Money = kind }, Later(cents < 100 ? Coin(cents, 0, 0, 144) : Note(cents / 100, width: 276))));
        }
        return scene;

        // Only the thing, the offer and the two pictures differ between customers, so the other
        // texts of Purchase are left empty here. The thing must be one of the keys painted in
        // Paint.
        static Purchase Buys(Sprite thing, string offer, Node waits, Node then) => new(thing, "", "", offer, "", waits, then);
    }

    // Each word comes alive when it is spelled.
    public Node V8() => PuzzleScenes.Of(
        new WordPuzzle2
        {
            Replies =
            [
                "Jam! But where's Fox?", "Milk! And Pip forgot it.", "Rice! Mouse is still counting.", "Fish! This one doesn't like chips.", "Soup! It's hot.",
                "Bean! Careful, it's still growing!", "Cake! Bear bought two.", "Egg! Hello, little one!", "Pear! It has a big tummy and a small head.",
            ],
        },
        Place.Kitchen, "Touch a picture, and bring its letters!",
        View(Place.Kitchen, Mood.Day, 1.3f, Pic("🛒", 120, -60, 620), Friend("pip", -400, Pose.Point, 1.3f)), null,
        new("jam", "jam", "It's red, sweet and sticky, and Fox loves it on toast.", Page(Place.LivingRoom, UntilSpelled(
            AsOne(Friend("fox", -230, Pose.Beg, 1.25f).Feels(Feeling.Hungry), Pic("jam", 250, -120, 480)),
            Friend("fox", 0, Pose.Head, 1.3f), Pic("jam", 0, 160, 460)))),
        new("milk", "🥛", "White and cold, and it comes from a cow.", Page(Place.Farm, UntilSpelled(
            AsOne(Friend("pip", -260, Pose.Think, 1.4f).FacingRight(), Friend(Cow, 260, Pose.Shrug, 1.15f)),
            Friend("pip", -330, Pose.Head, 1.4f).Feels(Feeling.Surprised), Pic("🥛", 20, -130, 440), Friend(Cow, 370, Pose.Shrug, 1.1f)))),
        new("rice", "🍚", "Small and white, and there are thousands of grains in a bowl.", Page(Place.Restaurant, UntilSpelled(
            AsOne(Friend("mouse", -240, Pose.Mouth, 1.6f).Feels(Feeling.Hungry), Pic("🍚", 240, -100, 520)),
            Friend("mouse", -240, Pose.Count, 1.6f).Feels(Feeling.Tired), Pic("🍚", 240, -100, 520), Text("998, 999 …", 110, 120, 330, 700, color: Color.Red, weight: 800)))),
        new("fish", "🐠", "It swims in the sea, or it comes with chips.", Page(Place.UnderSea, UntilSpelled(
            AsOne(Pic("🐠", -180, 40, 500), Pic("🍟", 280, -160, 380)),
            Pic("🍟", 280, -160, 380), Pic("🐠", -180, 40, 500).Mirrored().Moves(-330, 220, .2f, .5f), Pic("💦", 40, 60, 260).Comes(.2f)))),
        new("soup", "soup", "You need a spoon, not a fork.", Page(Place.Kitchen, UntilSpelled(
            AsOne(Friend("fox", -260, Pose.Hold, 1.25f, holds: "fork").Feels(Feeling.Sad), Pic("soup", 240, -130, 520)),
            Friend("fox", -260, Pose.Eat, 1.25f, holds: "🥄").Feels(Feeling.Surprised), Pic("soup", 240, -130, 520), Pic("smoke", 240, 170, 320)))),
        new("bean", "🫘", "Jun planted one, and it grew up to the sky.", Page(Place.Garden, UntilSpelled(
            AsOne(Friend("jun", -250, Pose.Plant, 1.25f), Pic("🫘", 240, -210, 300)),
            Friend("jun", -280, Pose.Head, 1.25f).Feels(Feeling.Surprised), AsOne(Stroke("M 0 0 C 90 -220 -90 -420 0 -900", 46, "#7CC95A", "#4E9B3C"), AsOne(Enumerable.Range(0, 6).Select(i => Pic("🍃", i % 2 == 0 ? 90 : -90, 110 + i * 130, 210)))).At(200, -1200).Moves(200, Ground, .1f, 1.6f)))),
        new("cake", "🎂", "It has candles once a year.", Page(Place.Party, Mood.Night, UntilSpelled(
            AsOne(Friend("bear", -260, Pose.Beg, 1.2f).FacingRight(), Pic("🎂", 240, -110, 520)),
            Friend("bear", 0, Pose.Eat, 1.25f, holds: "🍰").Feels(Feeling.Yummy), Pic("🎂", -370, -200, 340), Pic("🎂", 370, -200, 340)))),
        new("egg", "🥚", "The hen at the checkout laid it herself.", Page(Place.Shop, UntilSpelled(
            AsOne(Friend(Hen, -220, Pose.Point, 1.3f), Pic("🥚", 250, -170, 400)),
            Friend(Hen, -220, Pose.Cheer, 1.3f), Pic("🐣", 250, -150, 440).Bobs(0, 60, .2f)))),
        new("pear", "🍐", "It's a fruit with a big tummy.", Page(Place.Market, UntilSpelled(
            AsOne(Friend("pip", -250, Pose.Shoulders, 1.45f).FacingRight().Round(1.1f), Pic("🍐", 240, -90, 540)),
            Friend("pip", -250, Pose.Laugh, 1.45f).Round(1.1f), Pic("🍐", 240, -90, 540).Wobbles(9, .2f).Wobbles(9, .8f)))));

    /// <summary>
    /// Each thing is a name with its picture, and the name serves as choice, as answer and, where
    /// there are doors, as key for what lies behind. Each of the ten is the answer once.
    /// </summary>
    public Node V9()
    {
        (string, Sprite) trolley = ("trolley", "🛒"), list = ("list", ShortList), market = ("supermarket", Market), dairy = ("dairy", Dairy), aisle = ("aisle", Aisle), free = ("free of charge", Cubes),
            frozen = ("frozen food", Frozen), checkout = ("checkout", Checkout), fresh = ("fresh", Fresh), bag = ("bag", "🛍️");
        // Leads gives a page three or four things to choose from and puts real behind the right
        // one. With a door colour each thing becomes a door, without one it is shown as a picture.
        var part = new C10_L20_V9();
        // Three things stand where somebody asks, or three open doors. Through the right one it goes on.
        static QuestionPage Leads(Backdrop place, string line, string answer, string reply, Node customer, (string Name, Sprite Look)[] things, Node real, Color? doors = null)
        {
            // The things go to the side where the customer isn't. For one at -640 they stand at
            // -390, -20, 350 and 720; for one at 640 the signs turn and the first is at 390. A
            // group whose own x is 0 counts as left, so mum and her table must stand on the left.
            var side = customer.Position.X > 0 ? -1 : 1;
            return new QuestionPage(line, answer, View(place.Place, place.Mood, 1.5f,
            [
                customer,
                .. things.Zip(doors is null ? new[] { -390f, -20, 350, 720 } : [-235f, 100, 435, 770], (thing, x) => doors is { } frame
                    ? Spot(thing.Name, x * side, -114, 316, 550, Door(thing.Name, x * side, frame), Door(thing.Name, x * side, frame))
                    : Spot(thing.Name, thing.Look, x * side, -190, 420)),
            ]), reply).Then(real);
        }
        // Behind it lies the whole place.
        static Node Door(string name, float x, Color frame) => AsOne(
            Box(0, -60, 396, 690, 40, frame.Lighter(.15f), frame.Darker(.1f)),
            Group("behind", 0, -60, 340, 630, [new Mask { Radius = 20 }, .. Behind(name)]),
            Box(0, -395, 420, 34, 10, "#DDE6F3", "#AEBBD0")).Sized(.8f).At(x, -70);
        // The last case is the party and serves "free of charge". A new name behind a door would
        // silently get the party too, until it has a case of its own. List, bag and trolley appear
        // only on pages without doors and so need none. A door shows 340 by 630, and the Mask in
        // Door cuts off what is larger, such as the aisle at 640.
        static Node[] Behind(string name) => name switch
        {
            "supermarket" =>
            [
                Box(0, 0, 340, 630, 0, "#FFF3D6", "#F0DAB0"), Box(0, 245, 340, 110, 0, "#E5484D", "#C13238"), Text("SUPERMARKET", 46, 0, 245, 320, color: Color.White, weight: 800),
                .. new Sprite[] { "🍞", "👟", "🐟", "lamp" }.Zip(InRows(4, 2, 164, 240, 0, -60), (goods, at) => AsOne(Box(at.X, at.Y, 152, 220, 10, "#BFE6FF", "#E6F6FF").Edged(8, "#7A8CA8"), Pic(goods, at.X, at.Y, 140))),
            ],
            "aisle" => [Box(0, 0, 340, 630, 0, "#FFE9C2", "#F2D09A"), Pic(EmptyAisle, 0, 0, 640), Friend("snail", 0, Pose.Sleep, .8f, -280), Pic("💤", 80, 20, 110)],
            "dairy" => [Box(0, 0, 340, 630, 0, "#FFF1C9", "#F2DFA8"), .. new[] { "🧀", "🥛", "🧈" }.SelectMany((goods, i) => new[] { Pic(goods, 0, 210 - i * 205, 190), Box(0, 108 - i * 205, 340, 24, 0, "#C98E5C", "#94572B") })],
            "frozen food" => [Landscape(new(Place.Snow, Mood.Night), .7f), Pic(Frozen, 0, -60, 310), Pic("❄️", 0, 200, 150)],
            "checkout" => [Landscape(Place.Shop, .7f), Friend(Hen, 0, Pose.Wave, .85f, -140).Floating(), Pic(Checkout, 0, -150, 330)],
            "fresh" => [Landscape(Place.Garden, .7f), Pic(Fresh, 0, -100, 320)],
            _ => [Landscape(Place.Party, .7f), Box(0, -230, 340, 170, 0, "#FFD966", "#F0A92C"), Pic(Cubes, 0, -75, 310), PriceTag("$0", 0, -230, 170)],
        };
        // Pip, Hen and Penguin start from 1.6 and the others from 1.25, and size multiplies that:
        // pip with .75 comes to 1.2, mum with .8 to 1. x decides in Leads on which side the things
        // stand.
        static Node Asks(string who, Pose pose, Sprite? holds = null, float x = -640, float size = 1) => Friend(who, x, pose, (who is "pip" or Hen or Penguin ? 1.6f : 1.25f) * size, -410, holds);
        // The answer must be the name of one of the things in the same row. Seven of the ten rows
        // end with a colour and so have doors; the first two and the last have none, because
        // trolley, list and bag are no places. x and size are given where the customer needs
        // another side or more room.
        QuestionPage[] pages =
        [
            Leads(new(Place.Street), "It has four wheels, and one always goes left.", "trolley", "Eek, eek, eek!", Asks("pip", Pose.Think, x: -770, size: .75f), [list, trolley, bag, checkout],
                View(Place.Shop, Mood.Day, 1.3f, [ShelfWall(560, "🥫", "🍯"), .. Trolley(60, Pose.Push, Feeling.Effort)])),
            Leads(new(Place.Kitchen), "It's a piece of paper, and it tells Pip what to buy.", "list", "The shortest one in the world.", AsOne(Asks("mum", Pose.Think, x: -770, size: .8f), TableEdge(-330, "#F2B6C6")), [fresh, trolley, list, bag],
                View(Place.Kitchen, Mood.Day, 1.3f, Friend("mum", -400, Pose.Hold, 1.25f, -400, ShortList), Friend("pip", 440, Pose.UseATelescope, 1.6f, -400))),
            Leads(new(Place.Street, Mood.Evening), "Bread, shoes, fish and lamps under one roof!", "supermarket", "A supermarket has everything. Where's the bed?", Asks("bear", Pose.Carry, "🛍️"), [market, frozen, dairy, aisle],
                Page(Place.Street, Front(-420), Friend("bear", -480, Pose.Shrug, 1.2f, -400).Feels(Feeling.Tired), Pic("🛏️", 420, -170, 560)), "#E5484D"),
            Leads(new(Place.Street), "<by=jun>Where can I find butter? On which shelf?", "dairy", "Butter lives between the cheeses.", Asks("jun", Pose.Think, x: 640), [fresh, checkout, frozen, dairy],
                View(Place.Shop, Mood.Day, 1.3f, Full(300, "#FFF1C9", 4, "🧀", "🧈"), Friend("jun", -520, Pose.Point, 1.2f, -400).FacingRight()), "#C98E5C"),
            Leads(new(Place.Shop, Mood.Evening), "It's long, and there are shelves on the left and on the right.", "aisle", "Now there's a traffic jam.", Asks("panda", Pose.Shrug), [market, aisle, free, fresh],
                View(Place.Shop, Mood.Evening, 1.3f, ShelfWall(-640, "🥫", "🍯"), ShelfWall(640, "🍪", "🧃"), Friend("snail", 0, Pose.Sleep, 1.7f), Pic("💤", 230, 260, 230), Friend("panda", -600, Pose.Head, 1.05f, -400), Pic("🛒", 800, -190, 460), Pic("🛒", 480, -190, 460)), "#4FA8F0"),
            Leads(new(Place.Market), "Try some! You don't need a cent.", "free of charge", "Free of charge! Only one each, Owl!", Asks("owl", Pose.Think, x: 640), [checkout, fresh, free, frozen],
                Department(new(Place.Party), Counter("#F2C77E"), Pic(Cubes, 60, 40, 600), PriceTag("$0", 60, -255, 230), Friend("owl", -560, Pose.Eat, 1.2f, -400, Cubes).Round(1).FacingRight().Feels(Feeling.Yummy)), "#B58CF5"),
            Leads(new(Place.Shop, Mood.Night), "Put on a scarf before you open this door.", "frozen food", "The frozen food says: shut the door!", Asks("mei", Pose.Think), [frozen, fresh, dairy, checkout],
                Department(new(Place.Snow, Mood.Night), Full(300, "#CFE8FF", 4, Frozen), Friend("mei", -520, Pose.Cheer, 1.2f, -400), Pic("❄️", -130, 330, 190).Turns(180, 0, 3)), "#9CD0F5"),
            Leads(new(Place.Shop), "Everything goes beep here, even Pip.", "checkout", "The checkout lady says: one chick, please.", Asks("pip", Pose.Listen, x: 640), [fresh, aisle, dairy, checkout],
                View(Place.Shop, Mood.Day, 1.3f, Friend(Hen, 560, Pose.Wave, 1.4f, -330), Box(60, -300, 1100, 260, 24, "#8FA3BC", "#6F84A3"),
                    Box(60, -160, 1140, 50, 16, "#3A4662", "#252F47"), Friend("🐥", -200, Pose.Cheer, 1.2f, -135).Moves(130, -135, .2f, 1.6f),
                    Says("Beep!", -200, 380)), "#FFC93C"),
            Leads(new(Place.Park), "It was in the garden an hour ago. Now it's in the shop.", "fresh", "It still has a snail on it. Sorry, Snail!", Asks("bear", Pose.Think), [free, fresh, frozen, market],
                View(Place.Garden, Mood.Day, 1.3f, Pic(Fresh, 260, -40, 820), Friend("snail", 300, size: .9f, y: 230).Meant(), Friend("bear", -520, Pose.Cheer, 1.1f, -400)), "#7CC653"),
            Leads(new(Place.Street, Mood.Night), "It carries everything home and has two handles.", "bag", "And look what's in it: the milk!", Asks("pip", Pose.Shrug, x: 770, size: .75f), [fresh, list, bag, checkout],
                View(Place.Kitchen, Mood.Evening, 1.3f, Milk(250, 40, 420).Moves(250, 130, .2f, .5f), Pic("🛍️", 260, -130, 720), Friend("pip", -460, Pose.Cheer, 1.4f, -400))),
        ];
        var quiz = By(part, () => Kit.AskOnPages(Place.Shop, "mum", pages));
        // Before it begins, everything is laid out once.
        part.images = [.. new[] { trolley, list, market, dairy, aisle, free, frozen, checkout, fresh, bag }.Zip(InRows(10, 5, 350, 360, 0, 60), (thing, at) => Later(Pic(thing.Item2, at.X, at.Y, 300)))];
        // Runs after By, because quiz must exist, and after images is filled, because the same
        // nodes are put into the scene. Ten things in rows of five make two rows, in an order that
        // differs from that of the questions.
        quiz.Add(AsOne(part.images)).Lowered = true;
        // The last picture goes to WithCounter, and Ends adds the closing line to what that
        // returns, so the return value counts here and not quiz. Pip holds the Follower, the same
        // picture that Milk draws in the other tasks.
        return WithCounter(quiz, part, Page(Place.Kitchen,
                Friend("mum", -420, Pose.Hug, 1.05f),
                Friend("pip", 0, Pose.Hold, 1.3f, holds: Follower).Feels(Feeling.Proud),
                Friend(Cow, 520, Pose.Cheer, 1)))
            .Ends("pip", "Here's the milk! It was behind me all day.");
    }
}
