/*
 * Builds the closing quiz of ten questions on three pages: the open fridge, the bed from above and
 * the hill with the house. V8 first makes the eaters, then the answers with their questions, then
 * the cards nobody asks for, and joins both lists into one whose index serves names, clicks and
 * pages. The part also gets toys and drinks, two pairs of cards that share the same two places by
 * the bed. The other methods draw the surroundings, and Flying is the picture handed to the
 * counter for the end.
 */
namespace Kestova.Camps;

// The closing quiz: in the night Fox is hungry once more.
public sealed partial class C1_L05
{
    // Fox goes to the fridge, to bed, to the fridge and to bed again. At last he is too large for his house, and everything to eat is around it.
    public Node V8()
    {
        // Made first because the cards further down need its ClickItem, and filled completely
        // before Scene and WithCounter receive it.
        var part = new C1_L05_V8();
        // The eaters are made ahead of the table, since a Meal is told who eats it. The same node
        // later goes onto the page; a second Fox made there would not be the one the meals know.
        var fox = Friend("fox", -190, Pose.Stand, 1.65f, -740, wears: "nightcap").Round(.1f).Feels(Feeling.Hungry).Looks(-6, 3);
        var mei = Friend("mei", 340, Pose.Stand, 1.15f, -430).Feels(Feeling.Happy).Looks(-8, 3);
        // His pose is standing, yet he lies in bed: BedFromAbove puts him after the pillow and
        // before the duvet, which therefore covers him.
        var inBed = Friend("fox", -30, Pose.Stand, 1.35f, -510, wears: "nightcap").Feels(Feeling.Hungry).Looks(0, 8).Floating();
        // InTheHouse sets walls, windows and roof around him by fixed numbers, so his 0, -230 and
        // size 1.05 are repeated in Flying. Move him in one place only and he no longer fits the
        // house there.
        var giant = Friend("fox", 0, Pose.Stand, 1.05f, -230, wears: "nightcap").Round(2).Feels(Feeling.Surprised).Looks(-8, 5);
        var hungry = Friend("rabbit", 770, Pose.Clap, 1.1f, -270).Feels(Feeling.Happy).Looks(-8, 3);
        (string Line, Node Thing)[] things =
        [
            ("I'm still hungry. Bread, please!", Meal("bread", PictureOf("bread"), -745, 275, 305, fox, 0, Pic("🐁", -745, 240, 210)).Nearer(1.35f, -300)),
            ("It's white. Mei drinks it.", Meal("milk", "glass of milk", 800, 290, 345, mei, 0, Pic("🐧", 800, 240, 220)).Nearer(1.35f, -300)),
            ("Kick it! Goal!", Spot("ball", PictureOf("ball"), -680, -180, 300, ball => ball.Moves(-60, -130, 0, .4f).Moves(-690, -200, .4f, .5f).Grows(.8f, .4f, .5f).Turns(720, 0, .9f).Sounds("fx:bounce", .4f),
                Pic("🥅", -680, -180, 340).Comes(.3f))),
            ("Tap, tap, crack! What is it?", Egg(-760, -13, 350).Nearer(1.35f)),
            ("No milk, no juice! What can I drink?", Meal("water", "glass of water", 650, 195, 345, inBed).Nearer(1.25f)),
            ("It's red and round. I eat it.", Meal("apple", "🍎", -770, 285, 300, giant, .1f).Nearer(1.2f)),
            // As long as it can be mistaken there is another drink, and another yellow fruit.
            ("It's yellow. I drink it.", Meal("apple juice", golden, 838, -62, 290, giant, .1f).Nearer(1.2f, 260)),
            ("It's orange. I drink it.", Meal("orange juice", "glass of orange juice", 555, -68, 290, giant, .1f, Pic("🐈", 550, -105, 220)).Nearer(1.25f, 260)),
            ("Rabbit eats it. Crunch!", Meal("carrot", "🥕", -580, -230, 306, hungry)),
            ("It's long and yellow.", Meal("banana", "🍌", -560, 75, 310, giant, .1f, Pic("🐒", -560, 100, 300)).Nearer(1.2f, 110)),
        ];
        // Nobody asks for these.
        Node[] others =
        [
            Meal("apple", "🍎", -720, -265, 200, fox), Meal("water", "glass of water", 800, -15, 335, fox), Meal("cheese", "🧀", 740, -265, 210, fox),
            Meal("milk", "glass of milk", -680, 195, 330, inBed), Meal("orange juice", "glass of orange juice", 650, -190, 330, inBed),
            Meal("lemon", "🍋", -840, 40, 290, giant),
            Spot("teddy", "🧸", 255, 20, 260),
            Meal("cheese", "🧀", -840, -230, 270, giant),
            // Beside the ball there are other things to play with.
            Other("book", "📘", -680, 195, 290), Other("car", "🚗", 650, -190, 310),
        ];
        (part.toys, part.drinks) = (others[8..], others[3..5]);
        // Question and answer share their index: question 4 asks for a drink, and the water is
        // itemsList[4]. Hence both lists are made from things, in its order.
        part.problems = [.. things.Select(t => Ask(t.Line))];
        // The answers take 0 to 9 and the others 10 to 19, so the apple in the fridge is card 10
        // and the one at the house card 5. Numbers keep the names apart where the same food occurs
        // twice.
        part.itemsList = [.. things.Select(t => t.Thing).Concat(others).Select((thing, i) => Named($"card {i}", thing).Calls(part.ClickItem, i))];
        // Cards are picked by index, so inserting one in either list shifts what appears here. The
        // questions go to the fridge for 0, 1 and 3, to bed for 2 and 4, and to the house for 5 to
        // 9. By the bed, book and milk both lie at -680, 195, car and orange juice both at 650,
        // -190; the ball and the water have the two remaining tables.
        part.pages =
        [
            Page(Place.Kitchen, Mood.Night, [MoonInTheWindow(), mei, fox, .. FromInside(), .. others.Take(3), .. part.itemsList.Take(2), part.itemsList[3]]),
            Later(Page(Place.Paper, [.. BedFromAbove(inBed), others[3], others[4], others[6], .. part.toys, part.itemsList[2], part.itemsList[4]])),
            Later(Page(Place.Hills, Mood.Night,
            [
                Pic("🌕", -300, 310, 400),
                InLight("#8C9AE0", Pic("scenery/oak", -780, 60, 1100)),
                InTheHouse(giant),
                hungry,
                Furniture("laid table", 680, -390, 1.3f, "#FFA9B8"),
                .. part.itemsList.Skip(5).Take(5),
                others[5], others[7],
            ])),
        ];
        // The assignment inside the list both keeps the sign in the part and puts it behind the
        // last page, so that it lies over whichever page is showing.
        return WithCounter(On(Place.Kitchen, Scene(part, [.. part.pages, part.wrongSign = WrongSign(180)])), part, Flying()).Ends("fox", "Oh no! I'm a balloon!");
    }

    // The moon shines on it through a window.
    static IEnumerable<Node> BedFromAbove(Node fox) =>
    [
        Tinted("boards", 0, 0, 1960, 1300, "#7A72C4"),
        Box(-30, -60, 860, 1240, 60, "#C98250", "#8F5530"),
        Box(-30, -90, 780, 1200, 50, "#A9C4FF", "#7F98E8"),
        InLight("#FFC2DA", Pic("pillow", -30, 190, 800)),
        fox,
        Duvet(-30, -390, 880, 520, Color.Blue),
        .. new[] { (-680, 195), (650, 195), (650, -185), (-680, -185) }.SelectMany(table => new[] { Box(table.Item1 + 10, table.Item2 - 16, 370, 370, 30, "#2A1A5A70"), Plank(table.Item1, table.Item2, 360, 360) }),
        Plain("M -300 -560 L 120 -560 L 560 560 L 60 560 Z", "#DCE6FF50", "#DCE6FF18"),
    ];

    // The fridge's walls and shelves, near the eye, and the light above.
    static IEnumerable<Node> FromInside() =>
    [
        Plain("M -1000 -600 H 1000 V -430 H -1000 Z", "#B4DAF4", "#E4F4FF"),
        Plain("M -1000 430 H 1000 V 600 H -1000 Z", "#D4E8F8", "#A9C9E6"),
        .. new[] { -1, 1 }.SelectMany(FridgeWall),
        Box(0, 0, 1112, 892, 60, Color.Clear).Edged(34, "#F4FAFF"),
        Box(0, 0, 1056, 836, 40, Color.Clear).Edged(8, "#9DBEDC"),
        Plain("M -1000 -600 H 1000 V -470 Q 960 -400 920 -462 T 800 -470 T 690 -455 T 560 -480 H -560 Q -600 -420 -650 -465 T -760 -455 T -860 -470 T -1000 -450 Z", "#FFFFFF", "#E3F4FF"),
        Plain("M -330 -510 H 330 Q 350 -490 330 -470 H -330 Q -350 -490 -330 -510 Z", "#FFFFFF", "#FFEFA0"),
    ];

    /// <summary>
    /// Draws one wall for side -1 or 1. Each x is a distance from the middle times side, so the two
    /// walls mirror each other and a change to one number moves both. Within a shelf the things
    /// come first, so its surface and edge lie over them.
    /// </summary>
    static IEnumerable<Node> FridgeWall(int side)
    {
        (float Y, string[] Behind)[] shelves = [(130, ["🫙", "bottle"]), (-165, ["🥫", "🫙"]), (-365, ["bottle", "🥫"])];
        // Turns a distance and a height into a path point. Paths count downwards, so the height
        // changes its sign: for side -1, From(1000, 600) lies at -1000, -600, the upper left
        // corner. Pic and Box count upwards and take shelf.Y unchanged.
        string From(float near, float y) => Point(side * near, -y);
        return
        [
            Plain($"M {From(1000, 600)} L {From(530, 600)} L {From(530, -600)} L {From(1000, -600)} Z", "#DDF1FD", "#8FBDE2"),
            .. shelves.SelectMany<(float Y, string[] Behind), Node>(shelf =>
            [
                .. shelf.Behind.Select((thing, i) => Pic(thing, side * (640 + i * 240), shelf.Y + 105, 130).Lit("#FFFFFFA8")),
                // Its upper side, its edge, and the light on it.
                Plain($"M {From(1000, shelf.Y + 50)} L {From(575, shelf.Y + 50)} L {From(545, shelf.Y)} L {From(1000, shelf.Y)} Z", "#FFFFFFB0", "#BDE9F5D0"),
                Box(side * 775, shelf.Y - 9, 460, 20, 8, "#8FDCEB", "#3F9DBF"),
                Box(side * 775, shelf.Y - 4, 440, 5, 2, "#FFFFFFE0"),
                Plain($"M {From(1000, shelf.Y - 20)} L {From(555, shelf.Y - 20)} L {From(575, shelf.Y - 75)} L {From(1000, shelf.Y - 75)} Z", "#4F86B450", "#4F86B400"),
            ]),
            // A drawer for vegetables.
            .. new[] { "🥬", "🥦", "🫑" }.Select((thing, i) => Pic(thing, side * (630 + i * 130), -465, 170)),
            Plain($"M {From(1000, -410)} L {From(550, -410)} L {From(550, -560)} L {From(1000, -560)} Z", "#E9F8FFB0", "#A5D0EC90"),
        ];
    }

    /// <summary>
    /// The mask cuts the pieces to the group's 390 by 360; the sky with its 700 and the window with
    /// its 560 are wider and would otherwise spill over the wall. The window comes last, so its
    /// frame crosses the moon.
    /// </summary>
    static Node MoonInTheWindow() => Group("window", 250, 250, 390, 360,
        new Mask(),
        Stretched("scenery/night sky", 0, 0, 700, 360),
        Pic("🌕", 60, 60, 170),
        Pic("scenery/window", 0, 0, 560));

    // He has come out through the roof.
    static Node InTheHouse(Node fox) => AsOne(
        fox,
        Group("house", 0, -260, 1000, 440, new Mask(), Pic("scenery/cottage", 0, 260, 1050)),
        AtTheWindow("mei", -197, -151),
        AtTheWindow("bear", 197, -151),
        AsOne(SideBySide(10, 72).Select((x, i) => Box(x, -45, 88, 44, 14, "#E27B55", "#C4563C").Turned(i * 47 % 30 - 15))));

    /// <summary>
    /// The box fills the pane exactly, and the mask hides what sticks out. The friend is placed 180
    /// below the middle while the pane ends at 52, so only the upper part of the body shows. V7
    /// uses it too, for the duck at the farm.
    /// </summary>
    static Node AtTheWindow(string who, float x, float y) => Group("window", x, y, 120, 104,
        new Mask { Radius = 8 },
        Box(0, 0, 120, 104, 0, "#FFE58A", "#FFC259"),
        Friend(who, 0, Pose.Wave, .4f, -180).Feels(Feeling.Laughs));

    // He takes the house with him.
    static Node Flying() => Page(Place.Paper,
        Stretched("scenery/night sky", 0, 0, 1960, 1120),
        Pic("🌕", 60, 80, 980),
        Group("balloon", 0, -900, 0, 0, InTheHouse(Friend("fox", 0, Pose.Fly, 1.05f, -230, wears: "nightcap").Round(2.2f).Feels(Feeling.Surprised)))
            .Sized(.8f).Moves(0, -10, 0, 2.5f),
        Pic("☁️", -640, -330, 800),
        Pic("☁️", 700, -400, 900));
}
