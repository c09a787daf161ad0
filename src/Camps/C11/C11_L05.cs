/*
 * Builds a lesson about food, swapping and the words "must" and "instead": word and phrase lists,
 * drawn pictures, and six parts, V1 to V6. Paint registers the pictures under names before the
 * code here is used, and the word list and the parts ask for them by the same names. V1 to V6 each
 * build a new tree of nodes from small helpers, and the order within a tree matters, because later
 * nodes cover earlier ones. No state passes from part to part; inside a part, successive pictures
 * have to agree by hand on who has which food.
 */
namespace Kestova.Camps;

/// <summary>Mei and Jun swap their lunches until each has the other's. Zarir thinks that he wins.</summary>
public sealed partial class C11_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Swap your lunch!", "🍱");

    /// <summary>
    /// Nine places, as many as there are names in Hosts, so a change in length here should be
    /// checked there. V1 opens in the first of these places, V3 in the third, V5 in the fifth and
    /// V6 in the sixth.
    /// </summary>
    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Kitchen,
        Place.Kitchen,
        Place.Playground,
        Place.Shop,
        Place.Park,
        Place.Shop,
        Place.Sea,
        Place.Meadow,
    ];

    /// <summary>
    /// Same length and order as Places where the parts here bear it out: the mum of the third entry
    /// belongs to the kitchen of V3, the owl of the fifth to the shop of V5, and the bear of the
    /// sixth to the park of V6.
    /// </summary>
    public override string[] Hosts => ["pip", "rabbit", "mum", "fox", "owl", "bear", "panda", "pip", "jun"];

    /// <summary>
    /// Pairs the word a child learns with the name of its picture. The first text does double duty:
    /// the question pages of V2 give "energy", "junk food", "vitamins" and "lunch box" as answers,
    /// so a word changed here has to be changed there, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("lunch box", LunchBox),
        new("crisps", Chips),
        new("vitamins", Vitamins),
        new("energy", Energy),
        new("junk food", JunkFood),
        new("sugar cube", SugarCube),
        new("instead", Instead),
    ];

    /// <summary>
    /// The first two are said word for word in V3, where they are written out again, so a new
    /// wording has to be carried over by hand.
    /// </summary>
    public override Phrase[] Phrases => [("Must I eat my vegetables?", "🥦"), ("Yes, you must.", "👍"), ("If you give me your apple, I'll give you my orange.", "🍊")];

    public override Phrase[] Tale => ["Mei and Jun don't like their lunch.", "They swap it thing by thing, until each has the other one's box."];

    /// <summary>
    /// Names under which pictures are stored and looked up. A name turns into a Sprite without a
    /// cast, so the compiler can't catch a misspelt text; the constants make it catch a misspelt
    /// name at least. They describe what is seen, and the word itself stands in Words.
    /// </summary>
    const string LunchBox = "rice, egg and carrots", Chips = "crisps", Vitamins = "fruit with letters", Energy = "Rabbit with lightning", JunkFood = "tray of fast food";
    /// <summary>
    /// Some of these are building blocks for other pictures: Peanut is drawn again inside Peanuts
    /// and Nuts, so a new shape for the one nut changes the bowl and the few nuts as well.
    /// </summary>
    const string SugarCube = "white cube", Instead = "apple for a cake",
        Peanut = "peanut in its shell", Peanuts = "bowl of peanuts", Biscuits = "plate of biscuits",
        Noodles = "bowl of noodles", ClearWater = "clear water", OrangeJuice = "carton of orange juice", Nuts = "a few nuts", OldSock = "old sock";

    /// <summary>
    /// The runtime calls this once, before anything else in the module is used, so nobody has to
    /// call it and the names are there in time. It must stay static, without parameters and without
    /// a result, or the attribute won't compile. Pictures are handed over as functions. In a path
    /// text y grows downwards, but in the position of a node it grows upwards: the water in the
    /// glass begins at -150 in its path, and the oval of its surface lies at 150.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Cheerful little ones, with a letter on their tummies.
        Sprite.Paint("vitamin", 512, letter => Group(letter, 0, 0, 600, 600,
            Box(-80, -230, 60, 130, 30, "#E8842B"), Box(80, -230, 60, 130, 30, "#E8842B"),
            Box(-235, 20, 130, 56, 28, "#E8842B").Turned(-40), Box(235, 20, 130, 56, 28, "#E8842B").Turned(40),
            Oval(0, 10, 430, 460, letter == "A" ? "#B8F07A" : "#FFD95C", letter == "A" ? "#4FAE3C" : "#F59A23"),
            Pic("👀", 0, 110, 210),
            Cut("M -60 0 Q 0 70 60 0 Z", 10, "#A8383E", "#A8383E").At(0, 0),
            Text(letter, 190, 0, -110, 220, color: Color.White, weight: 800)));
        // Uses the picture painted just above with a letter after its name: "vitamin A" comes out
        // green, and "vitamin C" yellow and orange, as would any letter but A. The two stand after
        // the orange in the list and therefore in front of it.
        Sprite.Paint(Vitamins, () =>
        [
            Pic("🍊", 0, -90, 430),
            Pic("vitamin A", -170, 150, 260).Turned(14),
            Pic("vitamin C", 150, 160, 280).Turned(-12),
        ]);
        // Four bolts stand round the rabbit, two on either side, at 220 to 230 from the middle, so
        // that they stay clear of the jumping body.
        Sprite.Paint(Energy, () =>
        [
            Friend("rabbit", 0, Pose.Jump, 1.15f, -230),
            Pic("⚡", -220, 100, 150),
            Pic("⚡", 220, 140, 150),
            Pic("⚡", 230, -130, 120),
            Pic("⚡", -230, -130, 120),
        ]);
        // What is in it looks over the rim.
        Sprite.Paint(LunchBox, () =>
        [
            Cut("M -235 -60 H 235 L 290 60 H -290 Z", 40, "#2F8F70", "#256F58").At(0, -20),
            .. SideBySide(5, 42).Select((x, i) => Box(x + 185, 60, 38, 260, 16, "#FFB05A", "#E8692B").Turned(i * 6 - 12)),
            Oval(-155, 20, 250, 270, Color.White, "#D6DEEC").Shaded(8),
            .. Heap(5, 4, 44, 42, 10).Select((at, i) => Oval(at.X - 155, at.Y, 20, 36, "#C9D4E6").Turned(i * 53)),
            Oval(35, 60, 190, 240, Color.White, "#E1E6F0").Shaded(8), Oval(35, 50, 106, 110, "#FFD23A", "#F7930F"),
            Box(0, -140, 592, 220, 60, "#6FD6B2", "#2F8F70").Shaded(12),
            Box(0, -58, 592, 34, 17, "#A8EBD2"),
            Box(0, -85, 110, 90, 24, "#FFF6D8", "#F6C366"),
        ]);
        // All three stand in a row.
        Sprite.Paint(JunkFood, () =>
        [
            Cut("M -245 -50 H 245 L 292 50 H -292 Z", 30, "#FF7A80", "#E5484D").At(0, -175),
            Pic("🥤", -190, 10, 330),
            Pic("🍟", 185, -20, 270),
            Pic("🍔", 0, -85, 250),
            Box(0, -232, 592, 50, 24, "#E5484D", "#B52D39"),
        ]);
        // Top, left and right face of one cube, each in its own shade. All three meet in the point
        // 0 -30, and each pair shares an edge that starts there, so a corner that is moved in one
        // path has to be moved in its neighbours, or a gap opens.
        Sprite.Paint(SugarCube, () =>
        [
            Cut("M -210 -130 L 0 -230 L 210 -130 L 0 -30 Z", 14, "#FFFFFF", "#F1F6FC"),
            Cut("M -210 -130 L 0 -30 L 0 220 L -210 120 Z", 14, "#D3E0EE", "#B4C7DC"),
            Cut("M 210 -130 L 0 -30 L 0 220 L 210 120 Z", 14, "#EAF1F8", "#CFDDEC"),
        ]);
        // The outline is as mirrored left to right as it is top to bottom, with its waist at 72
        // above and below the middle. That narrow place makes it a nut with two halves; the short
        // strokes are only the pattern of the shell.
        Sprite.Paint(Peanut, () =>
        [
            Cut("M -270 0 C -270 -150 -110 -165 0 -72 C 110 -165 270 -150 270 0 C 270 150 110 165 0 72 C -110 165 -270 150 -270 0 Z", 30, "#FCEBC4", "#E2BC7E"),
            .. InRows(6, 3, 150, 90, 0, 0).Select(at => Box(at.X, at.Y, 74, 12, 6, "#D9B173")),
        ]);
        // Heap gives 4 + 3 + 2 = 9 nuts, the lowest row first, so upper nuts lie over lower ones.
        // The turn goes round in threes, -50, 0 and 50 degrees, to keep them from looking stamped.
        // The bowl comes last and hides the lower part of the bottom row, which makes the nuts lie
        // in it and not on it.
        Sprite.Paint(Peanuts, () =>
        [
            .. Heap(4, 3, 112, 84, 20).Select((at, i) => Pic(Peanut, at.X, at.Y, 220).Turned(i % 3 * 50 - 50)),
            Cut("M -235 0 H 235 Q 215 190 90 205 H -90 Q -215 190 -235 0 Z", 26, "#9C8BF0", "#6A55C8").At(0, -20),
        ]);
        // The plate comes first so that the biscuits lie on it. The last biscuit is turned by 70
        // because all three are the same picture, and its neighbour would otherwise look like its
        // copy.
        Sprite.Paint(Biscuits, () =>
        [
            Oval(0, -180, 560, 150, Color.White, "#C9D6E4"),
            Pic("🍪", 0, 100, 310),
            Pic("🍪", -130, -60, 310),
            Pic("🍪", 130, -60, 310).Turned(70),
        ]);
        // Six strokes, 66 apart and centred on 0, change colour by turns and stand at heights of
        // 60, 86 and 112 and then again from 60. The bowl follows them and covers their lower
        // ends.
        Sprite.Paint(Noodles, () =>
        [
            .. SideBySide(6, 66).Select((x, i) => Stroke("M -60 60 Q -50 -70 10 -40 T 70 50", 26, i % 2 == 0 ? "#FFE08A" : "#F9C64E").At(x, 60 + i % 3 * 26)),
            Cut("M -260 0 H 260 Q 235 200 100 225 H -100 Q -235 200 -260 0 Z", 26, "#F2647A", "#C93A50").At(0, 20),
        ]);
        // The glass is a little transparent, by the last two digits of its colours, and the water
        // is drawn over it with slightly narrower walls. The water starts 110 lower than the rim,
        // so the glass is seen to be not quite full. The bright strip at the end has to stay last,
        // or the water would cover it.
        Sprite.Paint(ClearWater, () =>
        [
            Cut("M -160 -260 H 160 L 125 260 H -125 Z", 30, "#F2FBFFD0", "#D6EEFFD0"),
            Cut("M -140 -150 H 140 L 112 245 H -112 Z", 24, "#9ADCFD", "#4FB2F2"),
            Oval(0, 150, 290, 50, "#C9EDFF"),
            Box(-95, -20, 22, 280, 11, "#FFFFFFB0").Turned(-4),
        ]);
        // The carton is the ordinary picture in another colour, and the orange is laid on its
        // front, so the drink can be told from others without any writing.
        Sprite.Paint(OrangeJuice, () => [Pic(Dyed("🧃", "#FFB02E"), 0, 0, 640), Pic("🍊", -66, -58, 210)]);
        // The nuts stand at -165, 0 and 165. The middle one is 90 higher than the others, and the
        // turns are -20, 20 and 60 degrees, so that three copies of one picture look like a loose
        // handful.
        Sprite.Paint(Nuts, () => [.. SideBySide(3, 165).Select((x, i) => Pic(Peanut, x, i % 2 * 90 - 30, 250).Turned(i * 40 - 20))]);
        Sprite.Paint(OldSock, () =>
        [
            Cut("M -40 -200 H 130 L 120 60 Q 120 190 0 200 H -140 Q -230 200 -225 120 Q -215 50 -110 40 Q -40 30 -40 -40 Z", 30, "#A9B8CC", "#7C8CA6"),
            Box(45, 185, 200, 80, 30, "#E5484D", "#B52D39"),
            Box(45, 60, 160, 36, 0, "#E5484D88"),
            Oval(-150, -120, 96, 84, "#4A3A55"),
            Oval(70, -110, 60, 54, "#4A3A55"),
        ]);
        // The two red bars have the same middle as the cake and are turned by 45 degrees either
        // way, so they cross it out. If the cake moves, both must move with it. The apple is
        // larger and comes last, so it lies over whatever it touches.
        Sprite.Paint(Instead, () =>
        [
            Pic("🍰", -160, 140, 250),
            Box(-160, 140, 34, 300, 17, Color.Red).Turned(45),
            Box(-160, 140, 34, 300, 17, Color.Red).Turned(-45),
            Pic("🍎", 80, -70, 410),
        ]);
    }

    // Each row has one less than the row below.
    static IEnumerable<Vector2> Heap(int widest, int rows, float wide, float high, float y) =>
        Enumerable.Range(0, rows).SelectMany(row => SideBySide(widest - row, wide).Select(x => new Vector2(x, y + row * high)));

    // Each has an open box in the arms.
    const float Rim = -285, Aside = 445, Scaled = .95f, FirstFood = -180 * Scaled;

    // Seen from above: three places for food, and some of them may be empty.
    static Node LunchBoxOf(string name, float x, params IReadOnlyList<Sprite?> food) => Group("lunch box", x, Rim, 0, 0,
    [
        Cut("M -265 -100 H 265 L 325 90 H -325 Z", 50, name == "Mei" ? "#FF9EB8" : "#8FD0FF", name == "Mei" ? "#F2647A" : "#3D9BFF"),
        Box(0, -105, 660, 70, 34, name == "Mei" ? "#F2647A" : "#3D9BFF", name == "Mei" ? "#D9475F" : "#2A7FDB"),
        .. food.Select((_, i) => Oval(-185 * (1 - i), 5, 180, 120, "#FFFDF6", "#F3E7D2")),
        .. food.Select((f, i) => f is null ? AsOne() : Pic(f, -180 * (1 - i), 60, 200)),
    ]).Sized(Scaled);

    /// <summary>
    /// Has the middle and the scale of LunchBoxOf, so at the same x it covers the box of that name.
    /// Only "Mei" gets pink and a flower; any other name gets blue and a rocket. The pattern tells
    /// whose lid it is after the lids have changed sides, so the name stays with the owner and x
    /// alone says where it lies.
    /// </summary>
    static Node Lid(string name, float x) => Group("lid", x, Rim, 0, 0,
        Box(0, 0, 600, 280, 50, name == "Mei" ? "#FFC3D2" : "#BFE4FF", name == "Mei" ? "#FF8FAC" : "#6DBBFF").Shaded(14),
        Pic(name == "Mei" ? "🌸" : "🚀", 0, 0, 190)).Sized(Scaled);

    /// <summary>
    /// The dinner table of V3, with its upper edge at -130. Plates and pots there are placed to
    /// suit this height.
    /// </summary>
    static Node Table() => Boards(-130);

    /// <summary>
    /// The school desk of V1, 70 lower than Table, so that more of the children shows behind the
    /// boxes. It has to follow the children in a page and come before the boxes.
    /// </summary>
    static Node Desk() => Boards(-200);

    /// <summary>
    /// Five planks, laid downwards from top. They are 94 high at steps of 96, which leaves a thin
    /// line of 2 between them. With a top of -200 the first has its middle at -248 and the last at
    /// -632. At 3000 wide they run past both sides of the picture, and whoever was drawn before
    /// them is hidden from the top edge down.
    /// </summary>
    static Node Boards(float top) => AsOne(Enumerable.Range(0, 5).Select(i => Plank(0, top - 48 - i * 96, 3000, 94)));

    // What changes places flies from one to the other.
    static (string, string, Node) Lunch(string who, string line, Node mei, Node jun, Sprite?[] hers, Sprite?[] his, Node? pip = null, params IEnumerable<Node> moves) =>
        (who, line, Page(Place.SchoolYard, [mei, jun, pip, Desk(), LunchBoxOf("Mei", -Aside, hers), LunchBoxOf("Jun", Aside, his), .. moves]));

    // One of them and what lies there, from near.
    static (string, string, Node) Near(string who, string line, float x, params Node[] there) =>
        (who, line, View(Place.SchoolYard, Mood.Day, 1.5f, AsOne(there).At(-x * 1.15f, 0).Sized(1.15f)));

    // What one would give for the other, from nearer each time.
    static (string, string, Node) Offer(string who, string line, Sprite hers, Sprite his, float size) =>
        (who, line, View(Place.SchoolYard, Mood.Day, size, Friend("mei", -400, Pose.Hold, size, 150 - size * 400, hers), Friend("jun", 400, Pose.Hold, size, 150 - size * 400, his)));

    // The same from nearer, with the feet where they are then.
    static Node[] Larger(params Node[] there) => [AsOne(there).Sized(1.18f).At(0, 7)];

    // From one box into the other, to the same place.
    static Node Swapped(Sprite food, int place, bool toMei, float after)
    {
        // Finds the middle of the same place in both boxes, with 0 as the left, 1 as the middle
        // and 2 as the right. FirstFood is -171, so place 0 is -616 for Mei and 274 for Jun, and
        // place 1 is -445 and 445. The sum repeats what LunchBoxOf does with its 180 steps and its
        // scale; if one changes, the other must follow.
        var (mei, jun) = (-Aside + FirstFood * (1 - place), Aside + FirstFood * (1 - place));
        // The food starts in the giver's box and ends in the taker's. Its height, 57 over Rim, is
        // the 60 of LunchBoxOf times .95, and its size is scaled likewise, so it lands just where
        // a food of that box would lie. Callers leave this place null in both boxes, or the food
        // would be seen twice.
        return Pic(food, toMei ? jun : mei, Rim + 57, 200 * Scaled).Moves(toMei ? mei : jun, Rim + 57, after, 1);
    }

    /// <summary>
    /// Mei stands on the left, at the x of her box. With Pose.Hold something to hold must be given,
    /// because Child then draws it apart from her, at .36 of her x: from -445 that is about -160,
    /// between her and the middle. In other poses null is fine.
    /// </summary>
    static Node Mei(Pose pose = Pose.Stand, Sprite? holds = null, Feeling feeling = Feeling.None) => Child("mei", -Aside, pose, holds, feeling);

    /// <summary>
    /// Jun is Mei's mirror image at 445, and what he offers floats at about 160. The same rule
    /// holds for him: no Pose.Hold without a food.
    /// </summary>
    static Node Jun(Pose pose = Pose.Stand, Sprite? holds = null, Feeling feeling = Feeling.None) => Child("jun", Aside, pose, holds, feeling);

    // What somebody offers is held out over the box.
    static Node Child(string who, float x, Pose pose, Sprite? holds, Feeling feeling) => pose == Pose.Hold
        ? AsOne(Friend(who, x, Pose.Point, 1.4f, -420).Feels(feeling), Pic(holds!, x * .36f, 60, 210).Bobs(0, 24, .3f))
        : Friend(who, x, pose, 1.4f, -420, holds).Feels(feeling);

    /// <summary>
    /// Tells the swap line by line. No picture remembers the one before it, so the boxes are
    /// written out anew whenever they are seen. The middle food goes first, then the left one, then
    /// the right one, and in the end spoon, chopsticks and lids. A new line in between needs boxes
    /// that fit all the swaps before it.
    /// </summary>
    public Node V1()
    {
        // Each array is one whole lunch, in the order left, middle, right. They are used at the
        // beginning for their owners and at the end the other way round: noodles then goes in as
        // Mei's box and rice as Jun's.
        Sprite?[] rice = ["🍚", "🥚", "🥕"], noodles = [Noodles, "🍎", "🥒"];
        // A line is a speaker, a text and a picture; a mood may follow the speaker's name, as in
        // "mei hungry". Follow the apple: it flies at place 1 while that place is null in both
        // boxes, and by the carrot line it is written into Mei's box. The lids fly from one box to
        // the other in the same way, and from the next line on Lids draws Jun's at Mei's side and
        // Mei's at Jun's.
        return new C11_L50_V1().Tells(
            Near("mei", "Rice and an egg. Again!", -Aside, Mei(Pose.Stand, null, Feeling.Bored), Desk(), LunchBoxOf("Mei", -Aside, rice)),
            Near("jun", "Noodles and an apple. Always noodles!", Aside, Jun(Pose.Head, null, Feeling.Bored), Desk(), LunchBoxOf("Jun", Aside, noodles)),
            Offer("mei", "If you give me your apple, I'll give you my egg.", "🥚", "🍎", 1.5f),
            Lunch("jun", "Here! An egg is much better.", Mei(Pose.Clap), Jun(Pose.Hold, "🥚"), ["🍚", null, "🥕"], [Noodles, null, "🥒"],
                null, Swapped("🍎", 1, true, .3f)),
            Near("mei hungry", "Your noodles look good, too.", 0, Friend("mei", -240, Pose.Beg, 1.4f, -420), Desk(), Pic(Noodles, 250, -130, 460)),
            Offer("jun", "If I get your rice, you can have them.", "🍚", Noodles, 1.7f),
            Lunch("mei", "And my carrot for your cucumber?", Mei(Pose.Hold, "🥕"), Jun(Pose.Hold, "🥒"), [Noodles, "🍎", null], ["🍚", "🥚", null]),
            Offer("jun", "Yes! And my spoon for your chopsticks.", "🥢", "🥄", 1.9f),
            Near("pip", "What about the lids?", 0, Friend("pip", 0, Pose.Think, 1.35f, -420), Desk(), Lid("Mei", -420), Lid("Jun", 420)),
            Lunch("mei", "Of course! Yours is nicer.", Mei(Pose.Cheer), Jun(Pose.Clap), noodles, rice,
                Pip(Pose.Head), Lid("Mei", -Aside).Moves(Aside, Rim, .4f, 1.2f), Lid("Jun", Aside).Moves(-Aside, Rim, .4f, 1.2f)),
            Lunch("jun yummy", "Mmm! That's the best lunch of the year!", Mei(Pose.Eat, "🥄"), Jun(Pose.Eat, "🥢"), noodles, rice, Pip(Pose.Stand), Lids()),
            // Everybody sees whose flower that is.
            Lunch("pip", "Jun, you're eating Mei's lunch. All of it.", Mei(Pose.Laugh), Jun(Pose.Eat, "🥢", Feeling.Surprised), noodles, rice,
                Pip(Pose.Point).FacingRight(), Lids()),
            ("mei laughs", "Tomorrow we'll swap chairs instead!", Page(Place.SchoolYard,
                Pic("🪑", -330, -120, 560),
                Pic("🪑", 330, -120, 560),
                Friend("mei", -330, Pose.Sit, 1.15f, -290).Moves(330, -290, 1, 1.2f),
                Friend("jun", 330, Pose.Sit, 1.15f, -290).Moves(-330, -290, 1, 1.2f),
                Friend("pip", 800, Pose.Laugh, 1))));

        // They lean on the boxes.
        static Node Lids() => AsOne(Lid("Jun", 0).At(-845, -200).Sized(.62f).Turned(80), Lid("Mei", 0).At(845, -200).Sized(.62f).Turned(-80));

        // Pip goes into Lunch as the optional figure between the two, and Lunch puts him before
        // the desk, so his lower half is hidden. He is smaller than the children, which leaves
        // room for the flying food and lids.
        static Node Pip(Pose pose) => Friend("pip", 0, pose, .95f, -330);
    }

    /// <summary>
    /// A sugar cane 800 long with two knots at 270 from its middle and a leaf at the right end.
    /// Callers build it round 0, 0 and only then turn, size and move it as one piece. Built
    /// elsewhere and turned afterwards, it would swing round 0, 0 and not round its own middle.
    /// </summary>
    static Node Cane(float x, float y) => AsOne(
        Box(x, y, 800, 56, 22, "#A8E36B", "#5DAE3C").Shaded(6),
        Box(x - 270, y, 14, 62, 7, "#4C9432"),
        Box(x + 270, y, 14, 62, 7, "#4C9432"),
        Pic("🌿", x + 390, y + 50, 130));

    /// <summary>
    /// Four spoken pages come first, and then four questions in the same order: energy, junk food,
    /// vitamins, lunch box. In a QuestionPage the answer text must be the same as the name given to
    /// Spot, as "energy" is in both; Other is the wrong thing beside it. Or adds further wrong
    /// choices, by word or by picture, and Then holds the scene that follows the answer.
    /// </summary>
    public Node V2() => new IntroTestPart().AsksOnPages(
        [
            ("rabbit", "I ate a banana, and now I have energy!", InTheSky(Place.Playground, Mood.Day,
                Friend("rabbit", -160, Pose.Jump, 1.4f, -430).Bobs(0, 50, .2f), Pic("banana-skin", 330, -280, 330).Turned(30), Friend("🐦", 640, Pose.Cheer, 1.2f, 0).Feels(Feeling.Surprised).Floating())),
            ("bear tired", "I've eaten junk food all day. I can't get up.", View(Place.LivingRoom, Mood.Night, 1.5f, Pic("soft light", -200, 100, 1500),
                Pic(JunkFood, -790, -230, 330), Friend("mouse", 400, Pose.Pull, 1.5f, Feet).AtIt(), Friend("bear", -330, Pose.SitOnTheGround, 1.9f, Feet).Round(.9f).Feels(Feeling.Sick))),
            ("mum", "This is full of vitamins. They help us to stay well.", View(Place.Kitchen, Mood.Day, 1.6f,
                Friend("mum", -420, Pose.Hold, 1.7f, -500, "🍊"), Pic("vitamin A", 230, -150, 520).Bobs(0, 60, .2f), Pic("vitamin C", 660, -130, 560).Bobs(0, 60, .5f))),
            ("panda", "My lunch box is too short.", View(Place.Kitchen, Mood.Evening, 1.5f,
                Friend("panda", -560, Pose.Head, 1.7f, -470), TableEdge(-190), Pic(LunchBox, 260, -130, 780), Cane(0, 0).Turned(-12).Sized(1.25f).At(260, 60), Cane(0, 0).Turned(-12).Sized(1.25f).At(320, 140))),
        ],
        new QuestionPage("I can't sit still today! What have I got?", "energy", View(Place.Classroom, Mood.Day, 1.4f, Friend("rabbit", -520, Pose.Dance, 1.3f, -410),
            Spot("energy", "⚡", 130, -170, 460), Other("money", "💰", 660, -170, 460)), "Yes. Bananas are little batteries.").Or("⏰", "🎁")
            .Then(View(Place.Street, Mood.Day, 1.4f, Pic("elephant laughs", -200, -10, 860), Friend("rabbit", 480, Pose.Pull, 1.4f, Feet).AtIt())),
        new QuestionPage("It's quick to get, and full of fat and salt.", "junk food", View(Place.LivingRoom, Mood.Evening, 1.6f, Friend("bear", -520, Pose.Stand, 1.6f, -420),
            Spot("junk food", JunkFood, 130, -120, 600), Other("carrot", "🥕", 700, -180, 440)), "Right. Poor tummy!").Or("vitamins", "lunch box")
            .Then(View(Place.LivingRoom, Mood.Evening, 1.8f, Pic("broken-chair", 560, -190, 620), Friend("bear", -240, Pose.SitOnTheGround, 2.1f, -430).Round(1).Feels(Feeling.Surprised))),
        new QuestionPage("We can't see them, but they're in fruit.", "vitamins", View(Place.Market, Mood.Day, 1.5f, Friend("mum", -560, Pose.Shrug, 1.6f, -440),
            Spot("vitamins", Vitamins, 100, -90, 660), Other("crisps", Chips, 700, -180, 440)), "Right! Oranges have lots.").Or("junk food", "lunch box")
            .Then(View(Place.Market, Mood.Evening, 1.7f, Pic("vitamin A", -560, -80, 660).Wobbles(10, .2f), Friend("mum", 0, Pose.Dance, 1.6f, -440).Feels(Feeling.Happy), Pic("vitamin C", 560, -60, 700).Wobbles(10, .4f))),
        new QuestionPage("What does Panda carry his lunch to school in?", "lunch box", View(Place.Street, Mood.Day, 1.5f, Friend("panda", -540, Pose.Beckon, 1.6f, -430),
            Spot("lunch box", LunchBox, 100, -140, 560), Other("sugar bowl", "sugar-bowl", 690, -170, 420)), "Yes. A suitcase would be a better lunch box!").Or(Noodles, Peanuts)
            .Then(View(Place.SchoolYard, Mood.Day, 1.5f, Cane(0, 0).Sized(2.1f).At(0, 0), Friend("panda", -60, Pose.Carry, 1.75f, -470, LunchBox), Friend("mouse", 640, Pose.Sit, .95f, 20).Feels(Feeling.Happy), Friend("🐦", -700, Pose.Cheer, .7f, 60))));

    /// <summary>
    /// A talk at lunch in which Jun asks "Must I …?" until Grandpa has to ask it himself. Scenes at
    /// the table go through Meal and Near, and the others place their figures directly. The first
    /// four shots each end on a question of Jun's, and the next shot opens with Mum's answer, so
    /// shots can't be reordered or cut alone.
    /// </summary>
    public Node V3()
    {
        // One closed outline, so its points must stay in order round the body. It is dark but
        // slightly transparent, which lets the wall show through. V3 draws it before Jun, so it
        // stays behind him.
        static Node Dinosaur() => Cut("M -330 -240 L -300 -300 Q -220 -355 -130 -330 Q -60 -310 -40 -240 L 0 -275 L 5 -200 L 60 -215 L 50 -135 L 110 -140 L 90 -65 L 155 -62 L 130 5 L 195 15 L 170 75 "
            + "Q 270 135 370 80 L 430 10 Q 440 180 270 215 Q 200 235 145 215 L 150 290 L 195 305 V 330 H 70 L 60 235 "
            + "H 0 L 0 290 L 40 305 V 330 H -90 L -80 225 Q -130 150 -122 70 L -175 100 L -205 75 L -225 100 L -232 55 L -180 40 "
            + "L -124 20 Q -125 -30 -150 -50 L -235 -40 L -325 -64 L -304 -116 L -272 -86 L -250 -126 L -216 -94 L -176 -188 L -215 -222 L -237 -192 L -257 -226 L -280 -196 Z", 8, "#3B2A5CC8");
        // The fork lies on the side away from the middle: for the plate at -330 it is at -560, and
        // for the one at 600 at 830. This keeps the space between the plates free for the pot and
        // the cake.
        static Node Plate(float x) => AsOne(
            Oval(x, -300, 330, 130, Color.White, "#DCE6F0").Shaded(8),
            Oval(x, -296, 220, 76, "#F4F8FC", "#E6EEF6"),
            Pic("🍴", x + (x < 0 ? -230 : 230), -300, 130));
        // The vegetables come before the pot, so its wall hides their lower parts and they seem to
        // stick out of it. A closed pot has none of them and gets a lid and a knob instead; an
        // open one gets an empty node there. Its usual x is that of Mum; before Grandpa comes,
        // callers move it to 60.
        static Node Pot(bool isOpen, float x = 130) => Group("pot", x, -190, 0, 0,
            [
                .. isOpen ? new[] { Pic("🥦", -90, 60, 170), Pic("🥦", 20, 90, 190), Pic("🫛", 110, 50, 150) } : [],
                Box(-205, 10, 90, 50, 25, "#B52D39"), Box(205, 10, 90, 50, 25, "#B52D39"),
                Box(0, -20, 400, 170, 60, "#F2647A", "#C93A50").Shaded(10),
                Box(0, 58, 424, 28, 14, "#FF9EB0"),
                isOpen ? AsOne() : AsOne(Oval(0, 172, 70, 56, "#B52D39"), Cut("M -205 0 Q -170 -95 0 -100 Q 170 -95 205 0 Z", 20, "#FF8FA3", "#E5546A").At(0, 66)),
            ]);
        // Built upright round its own middle, with the handle below and the broccoli on the prongs
        // above. The caller turns all of it by -96 degrees, which lays it nearly flat between Jun
        // and Grandpa.
        static Node Fork(float x, float y) => Group("fork", x, y, 0, 0,
            Box(0, -120, 36, 330, 18, "#E6EEF6", "#A9B8CC"), Box(0, 60, 130, 60, 28, "#E6EEF6", "#B7C5D6"), AsOne(SideBySide(3, 48).Select(at => Box(at, 130, 24, 150, 12, "#E6EEF6", "#B7C5D6"))),
            Pic("🥦", 0, 190, 260));
        // One scene at the table. The people come first, then the table that hides their legs,
        // then plates, then the food on top. A null for grandpa means that he hasn't come yet, and
        // this is also what Near is told as early. Jun and Mum may not be null.
        static (string, string, Node[]) Meal(string who,
            string line, Node jun, Node mum, Node? grandpa,
            params Node[] food) => Near(who, line, grandpa is null, [jun, mum, grandpa ?? Pic("🪑", 620, -70, 380), Table(), Plate(-330), Plate(600), .. food]);
        // One comes near to whoever speaks; who would be cut by the edge is left out.
        static (string, string, Node[]) Near(string who, string line, bool early, Node[] all)
        {
            // Chooses how near the scene is and how far it is pushed aside. Grandpa is matched by
            // the beginning of the name, so "grandpa" with a mood would count, too, but Jun only
            // by his exact name and only while Grandpa is missing. All other cases get the wide
            // view, which has room for all three people.
            var (size, aside) = who.StartsWith("grandpa", StringComparison.Ordinal) ? (1.5f, -520f) : who == "jun" && early ? (1.5f, 300f) : (1.28f, -40f);
            // Works out where a piece will stand once it is enlarged and pushed, and keeps it if
            // that is within 740 of the middle. When Grandpa speaks, Jun at -330 would come to
            // -330 * 1.5 - 520 = -1015 and is left out, while Grandpa at 560 comes to 320 and
            // stays. Very wide pieces stay wherever they are. The sum must match the position
            // given here and the size given below.
            var seen = AsOne(all.Where(piece => piece.Width > 1900 || Math.Abs(piece.Position.X * size + aside) < 740)).At(aside, aside > 0 ? -165 : size > 1.4f ? -130 : -60);
            // The pieces have already been sorted out for just this size, so another number here
            // would cut somebody in two or leave a gap.
            return (who, line, [seen.Sized(size)]);
        }
        // Jun's seat at the table. J, M and G keep the three people at fixed places while pose,
        // food and feeling change from line to line, so nobody jumps; the limits in Near count on
        // these places.
        static Node J(Pose pose,
            Sprite? holds = null, Feeling f = Feeling.None) => Friend("jun", -330, pose, 1.15f, -230, holds).Feels(f);
        // Mum sits in the middle, at 130, behind the pot. In the wide view she comes to 130 * 1.28
        // - 40 = 126, and she is also within the limit when either of the others is seen from
        // near.
        static Node M(Pose pose, Sprite? holds = null) => Friend("mum", 130, pose, 1.1f, -250, holds);
        // Grandpa's seat, close to the plate at 600. It is used only from the line in which he
        // says hello; before that, Meal gets null.
        static Node G(Pose pose, Sprite? holds = null, Feeling f = Feeling.None) => Friend("grandpa", 560, pose, 1.15f, -230, holds).Feels(f);

        // Besides the shots, the part gets Mum's "Yes, you must." as a sound of its own. A shot
        // holds one background for several lines. The kitchen background is enlarged, and Larger
        // brings most figures up to suit it; the table scenes get their size from Near instead.
        // The cake at the end has to start at 330, -140, where the line before left it, and then
        // slides towards Jun.
        return new C11_L05_V3 { yesyoumust = Spoken("Yes, you must.", "mum") }.Tells(
            new Shot(Place.Kitchen, Landscape(Place.Kitchen, 1.4f, 0, 44))
            {
                Lines =
                [
                    ("jun hungry", "I'm hungry! Where's the cake?",
                        Larger(Fridge(560, Ground, "🥛", "🥕", "🧀"), Friend("jun", 200, Pose.Head, 1.2f), Friend("mum", -560, Pose.Cook, 1.15f))),
                    ("mum", "Lunch comes first, young man.",
                        Larger(Friend("mum", -430, Pose.Cook, 1.25f), Friend("jun", 440, Pose.Shoulders, 1.25f).Feels(Feeling.Sad))),
                    ("jun", "Must I eat my vegetables?",
                        Larger(Friend("mum", -430, Pose.Point, 1.2f), Friend("jun", 380, Pose.Nose, 1.3f), Kit.Table(0, -420, 330, 190), Oval(0, -222, 270, 60, Color.White, "#DCE6F0"), Pic("🥦", 0, -110, 240))),
                ],
            },
            new Shot(Place.Kitchen, Landscape(Place.Kitchen, 1.4f, 0, 44))
            {
                Lines =
                [
                    ("mum", "Yes, you must. They give you vitamins.",
                    Larger(
                        Friend("mum", -480, Pose.Point, 1.25f),
                        Friend("jun", 680, Pose.Think, 1.15f),
                        Kit.Table(170, Ground, 700, 190),
                        Pic("🥕", 10, 10, 350),
                        Pic("🫛", 320, -15, 300),
                        Pic("vitamin A", 60, 260, 230).Bobs(0, 50, .3f), Pic("vitamin C", 340, 250, 230).Bobs(0, 50, .7f))),
                    ("jun", "And must I drink the milk?", Larger(Friend("jun", 200, Pose.Hold, 1.35f, holds: "🥛"), Friend("mum", -380, Pose.Stand, 1.25f))),
                ],
            },
            new Shot(Place.Kitchen, Landscape(Place.Kitchen, 1.4f, 0, 44))
            {
                Lines =
                [
                    ("mum", "Yes, you must. It makes strong bones.",
                    [
                        Friend("mum", -360, Pose.Mouth, 1.25f).Feels(Feeling.Surprised),
                        Friend("jun", 330, Pose.Head, .9f).Feels(Feeling.Happy),
                        Pic("🐘", 330, 350, 430).Bobs(0, 30, .3f),
                        Pic("🥛", 700, -230, 230),
                    ]),
                    ("jun", "Must I wash this?", Larger(Friend("jun", 160, Pose.Hold, 1.35f, holds: "🍎"), Friend("mum", -420, Pose.Stand, 1.25f))),
                ],
            },
            new Shot(Place.Kitchen, Landscape(Place.Kitchen, 1.4f, 0, 44))
            {
                Lines =
                [
                    ("mum", "Yes, you must. Forty hands have touched it!",
                        [
                            Friend("jun", 620, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                            Friend("mum", -560, Pose.Point, 1.25f),
                            Pic("tap", 10, 350, 290),
                            Pic("🍎", 30, 10, 520).Floating(),
                            .. Heap(5, 4, 92, 84, -120).Reverse().Select((at, i) => Pic("hand #8E1F33", at.X + 30, at.Y, 84).Turned(i * 37)),
                            Cut("M -300 0 H 300 Q 280 150 120 170 H -120 Q -280 150 -300 0 Z", 30, Color.White, "#C9D6E4").At(30, -160),
                            Box(30, -370, 130, 110, 20, Color.White, "#C9D6E4"),
                        ]),
                    Meal("jun", "Must I wait for Grandpa?", J(Pose.Think), M(Pose.Stand), null, Pot(false, 60)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Mood = Mood.Evening,
                Lines =
                [
                    Meal("mum", "Yes, you must. We eat together.",
                        J(Pose.Shoulders, null, Feeling.Sad),
                        M(Pose.Point),
                        null,
                        Pot(false, 60)),
                    Meal("jun",
                        "Something is singing. Oh, it's my tummy.",
                        J(Pose.Listen, null, Feeling.Hungry),
                        M(Pose.Laugh),
                        null,
                        Pot(false, 60),
                        Pic("🎵", -560, 60, 130),
                        Pic("🎶", -620, -90, 140)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Mood = Mood.Evening,
                Lines =
                [
                    Meal("grandpa", "Hello! What's under that lid?", J(Pose.Wave), M(Pose.Stand), G(Pose.Point), Pot(false)),
                    Meal("mum",
                        "Broccoli, beans and more broccoli.",
                        J(Pose.Shoulders),
                        M(Pose.Cheer),
                        G(Pose.Stand, null, Feeling.Surprised),
                        Pot(true)),
                    Meal("grandpa", "Jun … must I eat that?", J(Pose.Listen), M(Pose.Stand), G(Pose.Mouth, null, Feeling.Worried), Pot(true)),
                    Meal("jun", "Yes, Grandpa, you must!", J(Pose.PointUp, null, Feeling.Proud), M(Pose.Laugh), G(Pose.Head), Pot(true)),
                    Meal("grandpa", "But I'm seventy-two!", J(Pose.Laugh), M(Pose.Stand), G(Pose.Shoulders, null, Feeling.Sad), Pot(true)),
                    ("jun", "Then it's high time.",
                    [
                        Friend("jun", -400, Pose.Point, 1.4f, -420).FacingRight().Feels(Feeling.Happy),
                        Friend("grandpa", 570, Pose.Stand, 1.4f, -420).Feels(Feeling.Worried),
                        Fork(60, 100).Turned(-96).Sized(.8f),
                    ]),
                    Meal("mum", "One, two, three, and bite!", J(Pose.Clap), M(Pose.PointUp), G(Pose.Eat, "🥦"), Pot(true)),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Mood = Mood.Evening,
                Lines =
                [
                    Meal("grandpa", "Hm! They're like little trees.", J(Pose.Eat, "🥦"), M(Pose.Clap), G(Pose.Eat, "🥦", Feeling.Yummy), Pot(true)),
                    ("jun", "I'm a dinosaur, and I've eaten a forest!",
                        [
                            // His shadow on the wall has something in its mouth.
                            Dinosaur().At(-470, 20).Sized(1.1f),
                            Friend("jun", 130, Pose.Shout, 1.45f),
                            Pic("🥦", -560, -250, 230),
                            Pic("🥦", -330, -270, 190),
                            Pic("🥦", 360, -260, 210),
                            Friend("grandpa", 720, Pose.Laugh, 1.1f),
                        ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Mood = Mood.Evening,
                Lines =
                [
                    ("mum", "And here's the cake.",
                        [
                            Friend("mum", 0, Pose.Hold, 1.35f, holds: "🎂"),
                            Friend("jun", -520, Pose.Cheer, 1.2f),
                            Friend("grandpa", 560, Pose.Stand, 1.2f),
                        ]),
                    Meal("grandpa", "Must I eat the cake, too?",
                        J(Pose.Listen),
                        M(Pose.Laugh),
                        G(Pose.Shoulders, null, Feeling.Tired),
                        Pic("🎂", 330, -140, 280)),
                    Meal("jun",
                        "No, Grandpa. I'll do it instead!",
                        J(Pose.Pull, null, Feeling.Happy).AtIt(),
                        M(Pose.Laugh),
                        G(Pose.Cheer, null, Feeling.Surprised),
                        Pic("🎂", 330, -140, 280).Moves(-100, -140, .3f, 1)),
                ],
            });
    }

    /// <summary>
    /// The first picture belongs to no line and already shows how it ends, with carrots for the
    /// readers. Six lines with their own pictures follow. The crisps are seen only in the first of
    /// them; Rabbit holds out the carrot in the second, and Fox has it from the third on, so these
    /// three must stay in this order.
    /// </summary>
    public Node V4() => TalkInPictures(
        // Whoever wanted to sleep or read is eating, too.
        View(Place.Library, Mood.Night, 1.4f, Pic("soft light", 0, 100, 1500), Friend("rabbit", -700, Pose.Laugh, 1.3f), Friend("owl", -280, Pose.Eat, 1.45f, Feet, "🥕"),
            Friend("panda", 200, Pose.Eat, 1.45f, Feet, "🥕").Wears(Clothes.Pyjamas), Friend("fox", 680, Pose.Clap, 1.3f)),
        ("fox", "Crisps! Do you want one, Rabbit?",
            View(Place.Park, Mood.Day, 1.5f, Friend("rabbit", 500, Pose.Stand, 1.35f, -420), Friend("fox", -400, Pose.Hold, 1.6f, -480, Chips))),
        ("rabbit", "Try this instead. It's loud, too!",
            View(Place.Park, Mood.Day, 2, Friend("fox", -560, Pose.Think, 1.6f, -480), Friend("rabbit", 300, Pose.Hold, 1.65f, -600, "🥕"))),
        ("fox", "Crunch! … That's louder than crisps!",
            View(Place.Park, Mood.Evening, 1.7f, Friend("fox", -160, Pose.Eat, 2.1f, -720, "🥕").Wobbles(3, .2f),
                Friend("🐦", 420, Pose.Jump, 1, -160).Feels(Feeling.Scared).Floating().Moves(480, 60, .4f, .8f),
                Friend("🐦", 700, Pose.Jump, .9f, -330).Feels(Feeling.Scared).Moves(760, -160, .6f, .8f))),
        ("rabbit", "Crunch, crunch!",
            View(Place.Bedroom, Mood.Night, 1.4f, Pic("soft light", 0, 0, 1500), Friend("panda", 0, Pose.SleepInBed, 1.35f, -380).Feels(Feeling.Surprised),
                Friend("fox", -760, Pose.Eat, 1.35f, Feet, "🥕"), Friend("rabbit", 760, Pose.Eat, 1.3f, Feet, "🥕"))),
        ("owl", "Must you eat so loudly?",
            View(Place.Library, Mood.Evening, 1.7f, Friend("fox", -700, Pose.Eat, 1.2f, -330, "🥕"), Friend("rabbit", 700, Pose.Eat, 1.2f, -330, "🥕"), Friend("owl", 0, Pose.Ears, 2.1f, -760).Feels(Feeling.Angry))),
        ("fox happy", "Yes, we must! It's full of vitamins!",
            View(Place.Library, Mood.Evening, 1.4f, Friend("fox", -420, Pose.Hold, 1.8f, -540, "🥕"), Pic("vitamin A", 200, -160, 480).Bobs(0, 60, .2f), Pic("vitamin C", 640, -140, 520).Bobs(0, 60, .5f))));

    /// <summary>
    /// A walk from the dark shop to the park, one line to a shot. One makes a shot with a single
    /// picture, and Two makes a shot whose first picture is replaced by an answer. Both take their
    /// background from Light and set a mood that has to agree with it: night in the shop, and in
    /// One evening in the park.
    /// </summary>
    public Node V5()
    {
        // Nine of them.
        static IEnumerable<Node> Cubes(float x, float y, float size) => Heap(4, 3, size * .8f, size * .62f, y).Select(at => Pic(SugarCube, x + at.X, at.Y, size));
        // A flat, closed blob round 0, 0. The caller puts it under the floating hamburger, so it
        // looks like something that has dripped out.
        static Node Fat() => Cut(
            "M -300 0 Q -310 -50 -200 -50 Q -150 -90 -40 -66 Q 60 -94 140 -58 Q 290 -58 290 0 Q 300 42 170 40 Q 90 74 -20 54 Q -150 76 -200 40 Q -290 46 -300 0 Z", 24, "#FFDF6B", "#F2AE2E");
        // In the dark shop there is light only where Owl's torch points; kitchens are seen from nearer.
        static Node Light(Place where) => where switch
        {
            // Two lights of different size share one middle, so the spot is brightest there and
            // fades outwards. Owl and the torch are part of the background, which is why the shop
            // shots don't add Owl again and why their things are placed to the right, round x 300.
            // Places that aren't named here get an empty node and keep their usual look.
            Place.Shop => AsOne(Landscape(new(where, Mood.Night), 1.3f, 0, 38), Pic("soft light", 300, 0, 1500), Pic("soft light", 300, 0, 900),
                Friend("owl", -640, Pose.Point, 1.5f, Feet).FacingRight(), Pic("🔦", -330, 60, 280).Turned(-135)),
            Place.Kitchen or Place.Restaurant => Landscape(new(where), 1.4f, 0, 44),
            Place.Park => Landscape(new(where, Mood.Evening), 1.4f, 0, 44),
            _ => AsOne(),
        };
        // Only in the kitchen and the restaurant are the figures enlarged along with the
        // background. Only One comes through here. Two uses its figures as they are given, so the
        // same numbers give a smaller figure there, and the park shots call Larger themselves
        // where they need it.
        static Node[] Seen(Place where, Node[] shows) => where is Place.Kitchen or Place.Restaurant ? Larger(shows) : shows;
        // Makes a shot of exactly one line. A new place usually needs a look at three spots: the
        // mood here, the background in Light and the size in Seen.
        static Shot One(Place where, string who, string line, params Node[] shows) =>
            // After school the sun is low.
            new(where, Light(where)) { Mood = where switch { Place.Park => Mood.Evening, Place.Shop => Mood.Night, _ => Mood.Day }, Lines = [(who, line, Seen(where, shows))] };
        // The answer takes the place of the question.
        static Shot Two(Place where,
            string who, string line, Node asks, Node answers,
            params Node[] shows) => new(where, Light(where), asks, Later(answers)) { Mood = where == Place.Shop ? Mood.Night : Mood.Day, Lines = [(who, line, shows)] };
        // An answer is drawn round the middle of the question's picture, so nothing jumps: the
        // table at 0, -360 in the group at 130, -60 is again at 130, -420. The sugar cubes
        // remember their own places first and are then put at 0, 60 behind the cup; read
        // afterwards, the place would be lost. They leave .12 apart, so the ninth starts at .96.
        // Fox's "Nine" fits the 4 + 3 + 2 of Cubes and has to change with it.
        return new C11_L05_V5().Tells(
            One(Place.Shop, "owl",
                "Sugar likes to hide. Let's find it!",
                // Somebody has found some already.
                Friend("fox", 400, Pose.Eyes, 1.35f).Shining(), Pic("🍭", 700, -200, 330).Shining()),
            Two(Place.Shop, "owl", "What's in this lemonade?",
                AsOne(Kit.Table(130, -420, 560, 245), Pic("🥤", 130, -60, 560).Shining()),
                // One after the other jumps out of the cup.
                Group("answer", 130, -60, 0, 0,
                [
                    Kit.Table(0, -360, 560, 245),
                    .. Cubes(450, -210, 190).Select((cube, i) => (Home: cube.Position, Cube: cube.At(0, 60), i)).Select(c => c.Cube.Moves(c.Home.X, c.Home.Y, c.i * .12f, .3f)),
                    Pic("🥤", 0, 0, 560).Shining(),
                ])),
            One(Place.Shop, "fox surprised",
                "Nine sugar cubes! I couldn't even see one!",
                AsOne(Cubes(60, -240, 230)).Shining(),
                Friend("fox", 640, Pose.Head, 1.2f).Shining()),
            Two(Place.Kitchen, "owl", "And how many are in water?", Pic(ClearWater, 390, -60, 700),
                // The ant has brought a plate for them.
                Group("answer", 390, -60, 0, 0,
                    Pic(ClearWater, -120, 0, 700), Oval(320, -290, 420, 110, "#5FA8E8").Floating(), Oval(320, -287, 386, 90, Color.White, "#E6EEF7").Floating(), Friend("🐜", 320, Pose.Shrug, .7f, -290).Feels(Feeling.Sad)),
                Friend("owl", -330, Pose.Eyes, 1.35f)),
            One(Place.Kitchen, "fox",
                "None! Not even a baby sugar cube.",
                Friend("fox", -80, Pose.Shrug, 1.2f).Feels(Feeling.Surprised),
                Pic(ClearWater, 520, Ground + 290, 620), Text("0", 260, 520, Ground + 270, 250, 300, color: Color.White, weight: 800),
                Friend("owl", -620, Pose.Laugh, 1.2f)),
            Two(Place.Kitchen, "owl", "Who lives in here?", Pic("🫑", 330, -40, 560),
                Group("answer", 330, -40, 0, 0,
                    Pic("🫑", 0, -30, 560),
                    Pic("vitamin A", -190, 240, 300).Bobs(0, 50, .2f),
                    Pic("vitamin C", 200, 250, 300).Bobs(0, 50, .6f)),
                Friend("owl", -330, Pose.Listen, 1.3f)),
            One(Place.Kitchen, "rabbit", "Hello, vitamins! Come in!",
                Friend("rabbit", -320, Pose.Beckon, 1.45f, -560).FacingRight().Feels(Feeling.Sings),
                Pic("🫑", 640, -130, 480),
                Pic("vitamin A", 540, 130, 280).Moves(80, -40, .2f, 1.5f), Pic("vitamin C", 740, 130, 280).Moves(390, 170, .2f, 1.5f)),
            One(Place.Street, "panda", "Rice and bread give me energy.",
                Friend("panda", -260, Pose.Run, 1.3f).Feels(Feeling.Laughs).Moves(0, Ground, .2f, 2),
                Friend("fox", 690, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired),
                Pic("🍞", -700, -210, 270),
                Pic("🍚", -480, -240, 230)),
            One(Place.Hills, "bear",
                "A few nuts, and I can climb the whole hill.",
                Stretched("round piece/lawn", 200, -370, 1600, 520),
                Friend("bear", 160, Pose.Hold, 1.05f, -140, Nuts).Feels(Feeling.Proud),
                Pic("🚩", 480, 20, 300),
                Friend("mouse", -660, Pose.Clap, 1.1f)),
            One(Place.Kitchen, "mouse",
                "Cheese is good for teeth and bones.",
                Friend("mouse", 0, Pose.Hold, 1.6f, holds: "🧀").Feels(Feeling.Happy),
                Friend("bear", 560, Pose.Laugh, 1.2f),
                Pic("🧀", -560, -200, 430)),
            One(Place.Restaurant, "fox worried", "And my hamburger with chips?",
                Friend("fox", -60, Pose.Hold, 1.2f, holds: "🍔"),
                Pic("🍟", 400, -170, 360),
                Friend("owl", -600, Pose.Think, 1.15f)),
            One(Place.Restaurant, "owl",
                "Junk food: lots of fat, lots of salt, not many vitamins.",
                Friend("owl", -620, Pose.Point, 1.25f),
                Fat().At(-20, -285), Pic("🍔", -20, -120, 380).Floating(),
                Cut("M -230 0 Q -110 -50 -30 -290 Q 0 -330 30 -290 Q 110 -50 230 0 Z", 24, Color.White, "#D3DFEC").At(540, Ground), Pic("🧂", 420, 120, 260).Turned(130),
                Pic("vitamin C", 290, -260, 170).Bobs(0, 40, .4f)),
            One(Place.Park, "fox hungry",
                "But I'm always hungry after school!",
                Larger(Friend("fox", 130, Pose.Hold, 1.25f, holds: "🍟"), Friend("owl", -420, Pose.Stand, 1.2f))),
            One(Place.Park, "owl", "Then take this instead.",
                Larger(Friend("owl", -260, Pose.Hold, 1.4f, holds: "🍌"), Friend("fox", 400, Pose.Think, 1.25f))),
            One(Place.Park, "fox", "And who eats all these?",
                Friend("fox", 0, Pose.Shrug, 1.35f, -200),
                AsOne(Heap(6, 2, 270, 200, -250).Select(at => Pic("🍟", at.X, at.Y, 330)))),
            // A week, and only one of its days has chips.
            One(Place.Park, "owl", "All of us. Today, and not every day!",
                Friend("owl", -580, Pose.Point, 1.35f),
                AsOne(InRows(7, 4, 270, 300, 290, 90).Zip(["🥕", "🍎", "🥦", "🍌", "🍟", "🍐", "🫑"], "MTWTFSS").Select(day => AsOne(
                    Box(day.First.X, day.First.Y, 250, 280, 34, day.Second == "🍟" ? "#FFE27A" : Color.White, day.Second == "🍟" ? "#FFC93C" : "#E6EEF6").Shaded(8),
                    Text($"{day.Third}", 60, day.First.X, day.First.Y + 95, 200, 80, weight: 800),
                    Pic(day.Second, day.First.X, day.First.Y - 35, 180))))),
            One(Place.Park, "fox",
                "One for Bear, one for Owl, one for Mouse …",
                Friend("fox", -60, Pose.Hold, 1.3f, holds: "🍟"),
                Friend("bear", -560, Pose.Eat, 1.15f, holds: "🍟"),
                Friend("owl", 420, Pose.Eat, 1.1f, holds: "🍟"),
                Friend("mouse", 760, Pose.Cheer, 1.1f)),
            One(Place.Park, "mouse surprised", "Thank you! It's longer than me!",
                Larger(Friend("mouse", 0, Pose.Cheer, 1.4f), Box(280, -30, 80, 640, 18, "#FFD75A", "#F2B32E").Turned(8), Friend("fox", -480, Pose.Laugh, 1.25f))));
    }

    /// <summary>
    /// First a tale of eleven lines, then a game of four swaps. The things are numbered: Zarir's
    /// are 1 to 4 and Bear's 5 to 8. Bear's cloth takes only 1 to 4 and Zarir's only 5 to 8, so a
    /// thing fits only on the other side. A swap is two answers, counted from 0: the first swap is
    /// done with answer 1, the second with 3, the third with 5 and the last with 7, and the
    /// pictures change at these numbers.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture)[] zarirs = [("peanut", Peanuts), ("potatochips", Chips), ("orange", "🍊"), ("orangejuice", OrangeJuice)];
        (string Name, Sprite Picture)[] bears = [("hamburger", "🍔"), ("cookies", Biscuits), ("apple", "🍎"), ("soda", "🥤")];
        // The distance between things is also that between plates, so each thing has a plate under
        // it. Four of them lie at -306, -102, 102 and 306 from the middle of their side: on the
        // left from -761 to -149, on the right from 149 to 761. A larger size would push them off
        // the cloth, which is 860 wide.
        const float size = 204, left = -455, right = 455;
        // They stand behind the table.
        static Node Both(Pose bear, Pose zarir, Feeling happy = Feeling.None, Feeling proud = Feeling.None) => Group("friends", 0, 0, 0, 0,
            Friend("bear", left, bear, 1.22f, -255).Feels(happy), Friend("zarir", right, zarir, 1.22f, -255).Feels(proud));
        // It is there from one answer to another.
        static Node Between(int first, int last, params Node[] there) => Group("from", 0, 0, 0, 0,
            Group("until", 0, 0, 0, 0, there).With(new Answered { answer = last, leaves = true })).With(new Answered { answer = first });
        // Each tastes what has just been swapped.
        static Node Tasting(int swapped, Sprite bear, Sprite zarir) => Between(2 * swapped - 1, 2 * swapped + 1,
            Friend("bear", left, Pose.Eat, 1.22f, -255, bear), Friend("zarir", right, Pose.Eat, 1.22f, -255, zarir));
        // Makes one thing that can be swapped. Its type is the number that the cloths and the list
        // of answers know, so it must be the same in all of them. The fourth thing, the drink, is
        // shown until answer 5, when the third swap is done, and then becomes a hat for type 4 and
        // a ladybird for type 8. Its number stays the same, so the last swap still works.
        Node Thing(
            (string Name, Sprite Picture) thing,
            int i, float middle,
            int type) => Group(thing.Name, middle + SideBySide(4, size).ElementAt(i), -215, size, size,
            new Shape { Color = Color.Clear },
            new ItemPanel { itemType = (Item.ItemType)type },
            Later("light", Oval(0, 0, size * 1.2f, size * 1.2f, "#FFE27ACC")),
            // Where the drinks stood lies something that nobody can drink.
            i < 3 ? Pic(thing.Picture, 0, 0, size) : AsOne(Between(-1, 5, Pic(thing.Picture, 0, 0, size)), Between(5, 7, Pic(type == 4 ? "🎩" : "🐞", 0, 0, size))),
            WrongSign(size));
        // Seen from above, with four plates.
        Node Cloth(string name, float x, Color colour, int first) => Group(name, x, -250, 860, 250,
        [
            new Shape { Color = Color.Clear },
            new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 4).Select(i => (Item.ItemType)i)] },
            Cut("M -400 -125 H 400 L 450 145 H -450 Z", 16, "#FFFDF8", "#FFF1EC"),
            .. SideBySide(6, 1).Select(i => Cut(FormattableString.Invariant($"M {i * 133 - 33} -125 h 66 L {i * 150 + 37} 145 h -74 Z"), 0, colour.Fade(.3f))),
            .. new[] { -80, 50 }.Select(at => Box(0, at, at < 0 ? 880 : 830, 54, 0, colour.Fade(.3f))),
            .. SideBySide(4, size).Select(at => Oval(at, -52, 196, 84, Color.White, "#DCE6F0").Shaded(8)),
        ]);
        static Node Offer(Sprite bear, Sprite zarir, float zoom) => View(Place.Park, Mood.Day, zoom,
            Friend("bear", -390, Pose.Hold, 1.5f, Feet, bear).FacingRight(), Friend("zarir", 390, Pose.Hold, 1.5f, Feet, zarir));
        (string Who, string Line, Node Friends)[] tale =
        [
            ("zarir", "Let's swap! I always win.", Both(Pose.Stand, Pose.Clap, proud: Feeling.Proud)),
            ("bear", "I've got … a hamburger, biscuits … an apple … and lemonade.", Both(Pose.Point, Pose.Think)),
            ("zarir", "And I've got peanuts … crisps … an orange … and orange juice.", Both(Pose.Stand, Pose.Point)),
            ("zarir", "If you give me your hamburger, I'll give you my peanuts.", Both(Pose.Think, Pose.PointUp)),
            ("bear", "One hamburger for sixty peanuts? Yes!", Both(Pose.Cheer, Pose.Clap)),
            ("bear", "If I get your crisps, you'll get my biscuits.", Both(Pose.Point, Pose.Think)),
            ("zarir yummy", "Round and sweet. I'm winning!", Both(Pose.Clap, Pose.Cheer)),
            ("bear", "If you give me your orange, I'll give you my apple.", Both(Pose.Nose, Pose.Stand)),
            ("zarir", "Red is my colour.", Both(Pose.Clap, Pose.Cheer, proud: Feeling.Proud)),
            ("bear", "And now the drinks!", Both(Pose.Mouth, Pose.Stand)),
            ("zarir proud", "Ha! Now I've got your whole lunch!", Both(Pose.Laugh, Pose.Dance)),
        ];
        // Made once and used twice: the part gets it as leaves, and it also stands in the last
        // picture. Two separate ladybirds would leave the part holding one that nobody sees.
        var ladybird = Pic("🐞", right, 330, 130);
        // The answers go in pairs, one pair to a problem: 3 and 5 are the orange and the
        // hamburger, 1 and 6 the peanuts and biscuits, 2 and 7 the crisps and apple, 4 and 8 the
        // last two. Problems, pairs and the Tasting pictures must keep the same order. The count
        // of sections comes from the tale itself, so a new line is counted without further work.
        var part = new C11_L05_V6
        {
            leaves = ladybird,
            introSectionCount = tale.Length,
            isGlad = true,
            problems =
            [
                "zarir".Asks("One more round! Swap the hamburger and the orange.", ""),
                "zarir".Asks("The biscuits want to meet the peanuts.", ""),
                "zarir".Asks("Crisps for an apple, please!", ""),
                "zarir".Asks("The drinks are empty. My hat for your ladybird!", ""),
            ],
            // Other pairs than in the tale.
            answerTypeList = [.. new[] { 3, 5, 1, 6, 2, 7, 4, 8 }.Select(type => (Item.ItemType)type)],
        };
        // The texts and the sounds below both come from tale, so they have the same length and
        // order, and line n is heard with its own text.
        part.contentList = [.. tale.Select(t => t.Line)];
        // The speaker goes in with the mood, as in "zarir yummy", just as it is written in the
        // tale.
        part.clipList = [.. tale.Select(t => Spoken(t.Line, t.Who))];
        // Zarir's things lie on the right and get 1 to 4. The same nodes are put into the scene
        // below, so the part moves what the child sees.
        part.panel1Trans = [.. zarirs.Select((thing, i) => Thing(thing, i, right, i + 1))];
        // Bear's things go on the left with 5 to 8, following on from Zarir's, so no number is
        // used twice.
        part.panel2Trans = [.. bears.Select((thing, i) => Thing(thing, i, left, i + 5))];
        // The order is from back to front: backgrounds, friends, boards, cloths, things, and on
        // top the near views. Both lists by line have twelve entries, eleven for the tale and the
        // last for the game. Offers fill the fourth, sixth, eighth and tenth, where somebody
        // proposes a swap, and empty entries let the table be seen. A line added to the tale
        // therefore needs an entry in the last list at the same place, or the offers slip to the
        // wrong lines.
        return On(Place.Park, Scene(part,
        [
            Page(Place.Park, Pic("🦋", -60, 330, 110).Moves(120, 260, 0, 5)),
            Later(Page(Place.Park, Pic("🐞", 0, -60, 70).Moves(0, 160, 0, 5))),
            Later(Page(Place.Park, Mood.Evening)),
            Shots.ByLine(0, [.. tale.Select(t => new[] { t.Friends }),
            [
                Between(-1, 1, Both(Pose.Cheer, Pose.Clap)), Tasting(1, "🍊", "🍔"), Tasting(2, Peanut, "🍪"), Tasting(3, Chips, "🍎"),
                Between(7, 8, Friend("bear", left, Pose.Cheer, 1.05f, -320, wears: "🎩").Feels(Feeling.Proud), Friend("zarir", right, Pose.Eyes, 1.22f, -255), ladybird),
            ]]),
            // Each takes what the other one brought.
            Boards(-115),
            Cloth("Bear's cloth", left, Color.Red, 1),
            Cloth("Zarir's cloth", right, Color.Purple, 5),
            Group("panel1", 0, 0, 0, 0, part.panel1Trans),
            Group("panel2", 0, 0, 0, 0, part.panel2Trans),
            // What somebody offers is seen from near; then it changes places on the table.
            Shots.ByLine(0,
                [View(Place.Park, Mood.Day, 1.3f, Friend("bear", -390, Pose.Think, 1.45f, Feet), Friend("zarir", 390, Pose.Cheer, 1.5f, Feet).Feels(Feeling.Proud))], [], [],
                [Offer("🍔", Peanuts, 1.5f)], [],
                [Offer(Biscuits, Chips, 1.8f)], [],
                [Offer("🍎", "🍊", 1.3f)], [],
                [Offer("🥤", OrangeJuice, 1.6f)], [], []),
        ]));
    }
}
