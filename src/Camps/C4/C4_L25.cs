/*
 * Puts a whole test together: V0 names its ten parts in the order of the story and adds two
 * closing scenes. Paint registers drawn pictures under names, which the scenes then use like any
 * other sprite; it shares shapes and paints with the painting part. Shopping, Flock, Street, Room
 * and Week each turn a table or list into spots, lines and answers for a test part and add an
 * opening with Opens. Rows, nodes and answers are tied by name or by index, so names must be
 * spelled alike and lists kept in the same order.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 4: Grandma comes to visit, and a sheep follows Pip all day, from the shop into bed.</summary>
public sealed partial class C4_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 4 test", "🏆");

    public override string[] Hosts => ["pip"];

    /// <summary>
    /// The name by which Friend, Dyed and the others find the sheep; it is one constant so that the
    /// same sheep turns up in all scenes.
    /// </summary>
    const string Sheep = "🐑";

    /// <summary>
    /// The runtime calls this once when the module is initialised, without any call from the
    /// lesson, so the names are known before a scene asks for them. For that the method has to be
    /// static, without parameters and visible in the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Nothing is left in it but a drop.
        Sprite.Paint("glass upside down", 512, canvas =>
        {
            // The canvas counts y downwards, so the narrow end, 180 wide at y = 50, is the bottom
            // of the glass, and the wide rim, 260 at y = 390, is below. The colours are half
            // transparent, so what is behind shines through.
            Drawn.Fill(canvas, "M 166 50 H 346 L 386 390 H 126 Z", "#FFFFFF90", "#E6F3FB90");
            // The outline uses the same path as the filling; change both together. The drop that
            // follows starts at y = 404, just under the rim, and is centred at 206 + 50 = 256,
            // half of 512.
            Drawn.Line(canvas, "M 166 50 H 346 L 386 390 H 126 Z", "#A9C4D8", 14);
            Drawn.Line(canvas, "M 196 96 L 172 330", "#FFFFFF", 16);
            ((Sprite)"💧").Paint(canvas, SKRect.Create(206, 404, 100, 100));
        });
        // The names are made as colour and shape, for example "blue diamond", and the painting
        // part builds the same text to find them.
        foreach (var (shape, colour) in shapes) Sprite.Paint($"{colour} {shape}", 512, canvas =>
        {
            // The forms are drawn on a field of 100, and 100 * 5.12 = 512 fills the canvas. It has
            // to come before the filling, since it only changes what is drawn after it.
            canvas.Scale(5.12f);
            Drawn.Fill(canvas, FormOf(shape).Path, paints[colour].Lighter(.15f), paints[colour].Darker(.08f));
        });
    }

    /// <summary>
    /// Looked up by the colour words in shapes. A word that is missing here throws when it is
    /// looked up, so a new colour needs an entry first.
    /// </summary>
    static readonly Dictionary<string, Color> paints = new() { ["blue"] = Color.Blue, ["green"] = Color.Green, ["red"] = Color.Red, ["purple"] = Color.Purple };

    /// <summary>
    /// The order is that of the painting questions, and other lists there are paired with it by
    /// position. Colour has to be a key in paints and also the name of a pot.
    /// </summary>
    static readonly (string Shape, string Colour)[] shapes = [("diamond", "blue"), ("triangle", "green"), ("oval", "red"), ("square", "purple")];

    /// <summary>
    /// The parts are handed over as methods, not as finished nodes. Their order carries the story:
    /// Grandma announces her visit in the opening of Shopping, night falls in Sizes, and the
    /// closing scenes play in the bedroom. A new part only appears when it is listed here.
    /// </summary>
    public Node V0() => Test(
            Shopping,
            Flock,
            Street,
            Room,
            Week,
            Painting,
            CleanUp,
            Busy,
            Voices,
            Sizes)
        .Ends(
            ("grandma tired", "One sheep, two sheep, three sheep …", Page(Place.Bedroom, Mood.Night,
                Friend("grandma", -260, Pose.SleepInBed, 1.1f, -380),
                Friend(Sheep, 500, Pose.Jump, .8f, -380).Bobs(0, 90, .2f).Bobs(0, 90, 1.2f))),
            ("grandma surprised", "Oh! Who's saying baa in my bed?", View(Place.Bedroom, Mood.Night, 1.3f, 0, 60,
                Pic("scenery/wooden bed", 180, -160, 1200),
                Friend(Sheep, 230, Pose.Laugh, 1.2f, -320),
                Friend("grandma", -660, Pose.Head, 1.15f, -430))));

    // Everything on the shelves is tried out.
    static Node Shopping()
    {
        // The heights on which things stand. Each plank is 44 high with its middle 20 below, so
        // its top edge is 2 above the line and the things seem to rest on it.
        const float upper = 60, lower = -300;
        // Builds one thing on a shelf with its touch area. The picture is made twice, once to
        // stand there and once to be changed by does, because the two states are separate nodes.
        // Whatever is passed in with comes along with the second one.
        static Node Thing(string name, Sprite picture, float x, float shelf, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
            Playing(name, x, shelf + 145, 330, 290, Pic(picture, x, shelf + 140, 290).Floating(), [does(Pic(picture, x, shelf + 140, 290).Floating()), .. with]);
        // Things and questions are matched by name, so the two lists may have different orders,
        // but "pencil case" must be spelled the same in both. The columns are 440 apart and the
        // areas 330 wide, so neighbours don't touch. What follows uses the thing's own X and shelf
        // again as numbers, for example 240 for the bear with the cherries, and has to move with
        // it.
        return new TestOneTapPart2().LooksFor(Place.Shop,
                [
                    Landscape(Place.Shop, 1.15f, 0, 40),
                    Friend("pip", -760, Pose.Point, 1.1f, -400),
                    Box(240, -60, 1330, 740, 40, "#FFF1D6", "#F6DDB0"),
                    Plank(240, upper - 20, 1370, 44),
                    Plank(240, lower - 20, 1370, 44),
                ],
                [
                    Thing("pencil case", "pencil case", -200, upper, bag => bag.Wobbles(9, .1f),
                        AsOne(SideBySide(3, 110).Select((x, i) => Pic("✏️", -200 + x, upper + 250, 150).Comes(.1f + i * .2f)))),
                    Thing("cherries", "🍒", 240, lower, cherries => cherries.Leaves(.1f),
                        Friend("bear", 240, Pose.Eat, .68f, -390, "🍒").Feels(Feeling.Yummy).Comes(.1f)),
                    Thing("kite", "🪁", 680, upper, kite => kite.Moves(330, 260, .1f, .6f).Moves(1300, 600, .7f, .8f)),
                    Thing("glue", "glue", -200, lower, glue => glue.Turns(-35, .1f, .3f),
                        Pic("🖼️", -10, lower + 170, 210).Comes(.4f)),
                    Thing("doll", "🪆", 680, lower, doll => doll.Moves(750, lower + 140, .1f, .3f),
                        Pic("🪆", 540, lower + 90, 180).Comes(.2f),
                        Pic("🪆", 450, lower + 55, 115).Comes(.5f)),
                    Thing("pineapple", "🍍", 240, upper, pineapple => pineapple.Wobbles(12, .1f).Wobbles(12, .8f),
                        Pic("🕶️", 240, upper + 110, 170).Comes(.1f)),
                ],
                ("All my pencils are in it. What is it?", "pencil case"),
                ("They are small, round and red. Bear eats them all!", "cherries"),
                ("It's a toy, and there is a small one in it.", "doll"),
                ("I want to stick a picture in my book. What do I need?", "glue"),
                ("This fruit is big, and it has green hair.", "pineapple"),
                ("It's a toy for a windy day.", "kite"))
            .Opens(
                ("grandma happy", "Good morning, Pip! I'm coming to visit you today.", View(Place.LivingRoom, 1.5f, 0, 60,
                    Friend("grandma", 0, Pose.Phone, 1.5f, -560))),
                ("pip happy", "Hooray! Let's go shopping for Grandma.", Page(Place.Shop,
                    Friend("pip", -260, Pose.Cheer, 1.4f, -430),
                    Pic("🛒", 360, -150, 560))));
    }

    // Three sheep at a time have numbers, each time in another place, and each of them answers in its own way.
    static Node Flock()
    {
        // Draws one sheep with its number, in the meadow style or in a boat or bed. The order of
        // the layers does the work: the head of the bed is behind the sheep, the hull or the
        // blanket in front of it, and the number over everything.
        static Node Marked(int number, float x, Pose pose, string? on = null, string? wears = null)
        {
            // In a boat or bed the number is written on the hull or blanket, so it is lower and
            // white; otherwise it is on the wool and dark.
            var written = Text($"{number}", 160, x, on switch { "boat" => -225, "bed" => -250, _ => -165 }, 420, 190, on is null ? "#5B3A8C" : Color.White, weight: 800);
            // Without a boat or bed the sheep stands at -340, with one it is 90 higher, so that it
            // looks out over the edge.
            return AsOne(on == "bed" ? AsOne(Plank(x, -60, 540, 420), Pic("pillow", x, 20, 430)) : null, Friend(Sheep, x, pose, 1.3f, on is null ? -340 : -250, wears: wears).Floating().Meant(), on switch
            {
                "boat" => AsOne(Cut("M -270 0 H 270 L 190 190 H -190 Z", 14, "#F2647A", "#C9304A").At(x, -150)),
                "bed" => AsOne(Plank(x, -370, 540, 70), Duvet(x, -240, 500, 240, Color.Blue)),
                _ => null,
            }, written);
        }
        (string Line, int Number, int[] Others, string? On, Backdrop Where, Func<float, Node[]> Does)[] asked =
        [
            ("Where is sheep number thirty?", 30, [13, 20], null, new(Place.Meadow), x => [Marked(30, x, Pose.Cheer).Bobs(0, 70, .1f).Bobs(0, 70, .9f), Pic("🚩", x + 230, 60, 260).Comes(.3f)]),
            ("Where is sheep number fourteen?", 14, [40, 4], "boat", new(Place.Sea), x => [Marked(14, x, Pose.Laugh, "boat").Wobbles(8, .1f, .5f).Wobbles(8, 1.2f, .5f), Pic("💦", x - 240, -40, 240).Comes(.2f)]),
            ("Where is sheep number fifty?", 50, [15, 60], null, new(Place.Snow), x => [Marked(50, x, Pose.Cheer, wears: "woolly-hat").Bobs(0, 70, .1f), Pic("⛄", x + (x > 0 ? -270 : 270), -130, 330).Comes(.3f)]),
            ("Where is sheep number seventy-eight?", 78, [87, 70], "bed", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, x => [Marked(78, x, Pose.Cheer, "bed").Bobs(0, 60, .1f).Bobs(0, 60, .8f)]),
            ("And where is number one hundred?", 100, [10, 11], null, new(Place.Castle, Mood.Evening), x => [Marked(100, x, Pose.Cheer, wears: "king's crown")]),
        ];
        // One page for each row. The name of the right spot is the number as text, and the same
        // text is given as the answer. Does is a function of x because the place of the right
        // sheep is only known once Among has ordered the three. The half transparent water comes
        // after the boats and so covers their lower edge.
        return new TestOneTapPart().LooksOn([.. asked.Select((a, question) => (a.Line, $"{a.Number}", View(a.Where, 1.2f, 0, 40,
                [
                    .. Among(a.Number, question, a.Others).Select((number, i) =>
                    {
                        // Places at -600, 0 and 600. With spots 540 wide, 60 is left between them;
                        // a fourth number would not be centred by this.
                        var x = (i - 1) * 600;
                        // A wrong sheep gets the same picture for both states, so nothing moves
                        // when it is tapped.
                        return Spot($"{number}", x, -60, 540, 580, Marked(number, x, Pose.Sit, a.On), number == a.Number ? a.Does(x) : [Marked(number, x, Pose.Sit, a.On)]);
                    }),
                    a.On == "boat" ? Flat("water", 0, -500, 2000, 340, "#3D9BE0E0", 0) : null,
                ])))])
            .Opens(("zarir worried", "Pip! Help me count my sheep. They all have numbers.", View(Place.Meadow, 1.3f, 0, 60,
                Friend("zarir", -430, Pose.Head, 1.45f, -430),
                Friend(Sheep, 130, Pose.Stand, 1.3f, -400),
                Friend(Sheep, 690, Pose.Laugh, 1.3f, -400))));
    }

    // The fox rides along the street, and whoever gets something comes to the door.
    static Node Street()
    {
        // The line on which those who come to the door stand, in front of their houses.
        const float road = -330;
        // The fox waits between two houses.
        (string Line, int[] Houses, int[] For, string[] Who, Sprite Gets, int Fox, Backdrop Where, Sprite[] Homes)[] asked =
        [
            ("I have letters for numbers thirty and eighty.", [13, 30, 18, 80], [30, 80], ["mouse", "panda"], "✉️", 0, new(Place.Hills),
                ["scenery/cottage", "scenery/blue cottage", "scenery/barn", "scenery/pink cottage"]),
            ("These parcels are for thirteen and sixty.", [60, 16, 30, 13], [13, 60], ["rabbit", "owl"], "🎁", 460, new(Place.Hills, Mood.Evening),
                ["scenery/bakery", "scenery/toy shop", "scenery/café", "scenery/shop front"]),
            ("Now numbers twelve and ninety, please.", [20, 12, 90, 19], [12, 90], ["jun", "bear"], "✉️", -460, new(Place.Snow),
                ["scenery/barn snow", "scenery/cottage snow", "igloo", "scenery/café snow"]),
            ("The last letters! They are for thirty and twelve.", [13, 30, 12, 20], [30, 12], ["mouse", "jun"], "✉️", 460, new(Place.Hills, Mood.Night),
                ["🎪", "🏰", "scenery/orange tent", "scenery/blue cottage"]),
        ];
        // The cards call methods of this part, so it is created before them.
        var part = new TestTwoTapPart { tapDelay = 2, correctDelay = 2 };
        // A house's index counts through all questions, four for each, and the two are joined by a
        // comma. The second question asks for 13 and 60, which are houses 3 and 0 of its row, so
        // its answer is "7,4". A number in For that is missing in Houses would give the index -1
        // and so point to a wrong card.
        part.m_Answer = [.. asked.Select((a, question) => string.Join(",", a.For.Select(number => question * 4 + Array.IndexOf(a.Houses, number))))];
        // Who and For are paired by position: in the first row the mouse lives at thirty and the
        // panda at eighty.
        part.CardList = [.. asked.SelectMany((a, question) => a.Houses.Select((number, i) =>
        {
            // Four houses stand at -690, -230, 230 and 690, which puts the gaps at -460, 0 and
            // 460; the fox's places in the table are taken from these. who is -1 for a house that
            // gets nothing.
            var (x, who) = ((i - 1.5f) * 460, Array.IndexOf(a.For, number));
            // Built for each state anew. The post is drawn first, so the house hides all of it but
            // what shows between roof and sign.
            Node House() => AsOne(
                Box(x, 40, 34, 500, 10, "#B97B4B", "#8A5A3C"),
                Pic(a.Homes[i], x, -10, 490),
                Plank(x, 270, 290, 150), Text($"{number}", 146, x, 270, 280, 160, "#5A3418", weight: 800));
            // Nobody comes out of a house that wasn't asked for: the check for -1 has to stay
            // before a.Who[who], or the index would fail.
            return Spot($"{number}", x, 20, 430, 640, House(), House(),
                who < 0 ? null : Friend(a.Who[who], x, Pose.Hold, .8f, road, a.Gets).Comes(.2f));
        }))];
        // The index is that of the whole list, 0 to 15, the same count as in m_Answer.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        // Chunk cuts the list back into the four houses of each question, so every row needs
        // exactly four; the same 4 is in the answers. The fox is last in each group and rides in
        // front of the houses.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                Own(part, part.CardList.Chunk(4).Zip(asked, (four, a) => AsOne([View(a.Where, 1.2f, 0, 60), .. four, Friend("fox", a.Fox, Pose.RideAHorse, .55f, -385, Sheep)]))),
            ])
            .AskedBy("fox")
            .Opens(
                ("fox happy", "I'm the postman today. Tap two houses for me!", View(Place.Street, 1.4f, 200, 60,
                    Friend("fox", -100, Pose.Hold, 1.7f, -560, "✉️"))),
                ("pip surprised", "Oh! A sheep is coming with us.", View(Place.Street, 1.2f, -150, 40,
                    Friend("pip", -330, Pose.Walk, 1.4f, -430).FacingRight(),
                    Friend(Sheep, 900, Pose.Walk, 1.2f, -400).Moves(330, -400, .1f, 1.3f))));
    }

    /// <summary>
    /// Puts five toys in their places, in the order of the table. Each toy has a drop area, a sheep
    /// that tries the place, and the toy as it lies there afterwards.
    /// </summary>
    static Node Room()
    {
        // The sheep goes on to another place after so long.
        const float floor = -10, next = 2.3f;
        (string Toy, Sprite Picture, string Where, float X, float Y)[] toys =
        [
            ("car", "🚗", "between the chairs", 225, floor + 60),
            ("ball", "⚽", "under the table", -270, floor + 65),
            ("teddy", "🧸", "on the bed", -700, floor + 270),
            ("robot", "🤖", "next to the plant", 585, floor + 70),
            ("doll", "🪆", "in the box", 720, -90),
        ];
        // Made on its own line here, but it needs no calls from the nodes: Brings takes the whole
        // scene and gives back the part.
        var part = new TestDropPart();
        // A function, because the table is drawn twice: in the room, and again after the ball has
        // been brought, so that the ball lies behind its legs.
        Node Desk() => Pic("table", -270, floor + 185, 470);
        // The box is also drawn a second time, over the sheep and before the doll. The doll is in
        // a masked group with its middle at 10 and a height of 230, so whatever is below 10 - 115
        // = -105 is cut off and it looks out of the box.
        Node Front() => Pic("open-box", 760, -190, 290).Floating();
        // There must be a starting point for each toy, so the 5 goes with the table. The bed's
        // drop area is wider than the others, 400 instead of 230. The switch goes by the toy's
        // name: four sheep leave after a while, and only the doll's, which comes last, stays. A
        // new toy would fall into that last case and get its sheep beside the box.
        return part.Brings(Place.Room,
                [
                    Landscape(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.All }, 1.65f, 0, 350),
                    Pic("🛏️", -715, floor + 190, 520),
                    Desk(),
                    Pic("🪑", 50, floor + 220, 440),
                    Pic("🪑", 400, floor + 220, 440),
                    Pic("🪴", 790, floor + 230, 440),
                    Front(),
                ],
                240, SideBySide(5, 300).Select(x => new Vector2(x - 190, -135)),
                // The sheep tries each place as well.
                [.. toys.Select(t => new Bring($"Put the {t.Toy} {t.Where}.", t.Toy, t.Picture, (t.X, t.Y, t.Toy == "teddy" ? 400 : 230, 300),
                    t.Toy switch
                    {
                        "ball" => Friend(Sheep, -530, Pose.Laugh, .75f, floor - 90).Leaves(next),
                        "car" => Friend(Sheep, 540, Pose.Cheer, .62f, floor - 60).Leaves(next),
                        "teddy" => Friend(Sheep, -850, Pose.Sit, .62f, floor + 170).Floating().Leaves(next),
                        "robot" => Friend(Sheep, 790, Pose.Cheer, .5f, floor + 330).Leaves(next),
                        _ => Friend(Sheep, 540, Pose.Laugh, .7f, -400),
                    },
                    t.Toy == "doll" ? AsOne(Front(), Group("in the box", 760, 10, 260, 230, new Mask(), Pic(t.Picture, 0, -95, 250).Wobbles(12, .1f).Wobbles(12, .8f)))
                        : Pic(t.Picture, t.X, t.Y, t.Toy == "ball" ? 160 : 210).Wobbles(12, .1f).Wobbles(12, .8f),
                    t.Toy == "ball" ? Desk() : AsOne()))])
            .Opens(("pip happy", "This is my room, little sheep. Every toy has its place!", Page(Place.Bedroom,
                Friend("pip", -430, Pose.Explain, 1.4f, -430),
                Friend(Sheep, 330, Pose.Sit, 1.3f, -400),
                Pic("🧸", 760, -230, 330))));
    }

    // Three days at a time, in their order. The one that is found fills the stage, and the sheep is there, too.
    static Node Week()
    {
        // Days are numbered from 0 for Monday; Day and First in the table below are such indexes.
        // The names also serve as the names of the spots and as answers.
        string[] days = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];
        // One colour for each day, in the same order as days.
        Color[] colours = ["#FF7F7F", "#FF9F4A", "#F2B705", "#5CCB72", "#4FA3FF", "#7D74E8", "#E872B5"];
        (string Line, int Day, int First, Node Then)[] asked =
        [
            ("On Friday I swim.", 4, 3, View(Place.Beach, 1.4f, 0, 100, Friend("pip", -330, Pose.Swim, 1.5f, -250), Friend(Sheep, 400, Pose.Cheer, 1.6f, -420).Floating(), Flat("water", 0, -450, 2000, 460, "#3D9BE0D8", 0))),
            ("On Monday I paint.", 0, 0, View(Place.Garden, 1.3f, 0, 60, Friend("pip", -330, Pose.Paint, 1.5f, -400), Friend(Dyed(Sheep, Color.Purple), 480, Pose.Laugh, 1.5f, -400))),
            ("On Sunday I visit Grandma.", 6, 4, View(Place.LivingRoom, 1.5f, 200, 60, Together("pip", Pose.Hug, "grandma", -260, 1.5f, -470), Friend(Sheep, 560, Pose.Jump, 1.2f, -400))),
            ("On Wednesday I play football.", 2, 1, View(Place.Park, 1.2f, 0, 60, Pic("🥅", 460, -20, 900), Friend(Sheep, 460, Pose.Jump, 1.3f, -300), Friend("pip", -430, Pose.Kick, 1.5f, -380).FacingRight())),
            ("On Thursday I read a book.", 3, 3, View(Place.Library, Mood.Evening, 1.3f, 0, 60, Friend("pip", -260, Pose.Read, 1.6f, -420), Friend(Sheep, 460, Pose.Sleep, 1.5f, -400))),
        ];
        // The parts are placed from the middle of the sheet, so Sized lets it grow without
        // shifting its parts against each other. The picture's name is made from the day, so there
        // has to be one for each day that is shown; the rows together show all seven.
        Node Sheet(int day, float x, float size = 1) => Group("sheet", x, 15, 0, 0,
            Panel(days[day], 0, 0, 560, 640, colours[day].Lighter(.75f),
                Flat("top", 0, 255, 560, 130, colours[day], 40),
                Text(days[day], 88, 0, 255, 550, 130, Color.White, weight: 800),
                Pic($"pip on {days[day]}", 0, -60, 480))).Sized(size);
        // Three days from First on are shown, so Day must be one of First to First + 2, and First
        // at most 4. Friday with First 3 stands in the middle, Sunday with 4 on the right. The
        // scene that fills the stage is added after the sheets, so it covers them, with the day's
        // name on a sign in its colour.
        return new TestOneTapPart().LooksOn([.. asked.Select(a => ($"{a.Line} Tap the day!", days[a.Day], Page(Place.LivingRoom,
                Enumerable.Range(a.First, 3).Select((day, i) =>
                {
                    // The sheets stand at -610, 0 and 610.
                    var x = (i - 1) * 610;
                    // The tapped sheet grows to 560 * 1.06 = 593.6 and still fits into the
                    // distance of 610; a larger factor than about 1.08 would push it over its
                    // neighbour.
                    return Spot(days[day], x, 15, 560, 640, Sheet(day, x), Sheet(day, x, 1.06f));
                }).Append(LeadsTo(a.Then, Panel("sign", 430, 405, 620, 150, colours[a.Day], Text(days[a.Day], 96, 0, 0, 600, 150, Color.White, weight: 800)).Turned(-3))))))])
            .Opens(("pip happy", "I have something to do every day. Look!", Page(Place.LivingRoom,
                Friend("pip", -330, Pose.Count, 1.5f, -470),
                Friend(Sheep, 400, Pose.Stand, 1.3f, -400))));
    }
}
