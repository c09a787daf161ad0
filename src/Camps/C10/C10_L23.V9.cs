/*
 * Builds a lesson of ten questions in which five loads are dragged to whoever needs them and five
 * further questions are answered by tapping a picture. V9 writes both halves as tables, turns them
 * into the problems of one C10_L23_V9_CardDrag and gives that part a shared panel for the drags
 * and a panel for each tapped question. The part moves from panel to panel by the question's
 * number, so tables, problems and panels must keep the same order. The local functions at the end
 * draw the pages and the states they change into.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Ships bring what somebody far away needs, and in the end they all come to say thank you, each on a duck.
public sealed partial class C10_L23
{
    /// <summary>
    /// The part counts on five drags, its constant Drags, so loads must keep five rows or that
    /// number has to change with it. Questions 0 to 4 then show panel 0, question 5 shows panel 1
    /// and question 9 shows panel 5. A name in loads, and each name in its Choice, must be spelled
    /// as in things.
    /// </summary>
    public Node V9()
    {
        // Who is there, what is missing, and which things have come by ship.
        (string Name, Sprite Picture, string Line, string Choice, Backdrop Place, Node Before, Node[] After)[] loads =
        [
            ("TV", "📺", "Frog has popcorn, but no film. What should he import?", "TV, book, clothes, grape juice", new(Place.Beach),
                AsOne(Friend(Frog, -560, Pose.SitOnTheGround, 1.5f, Feet).Feels(Feeling.Bored), Pic("🍿", -230, -290, 220)),
                [Friend(Frog, -680, Pose.SitOnTheGround, 1.35f, Feet).FacingRight().Feels(Feeling.Laughs), Pic("📺", -260, -200, 400), Pic(Duck, -275, -215, 170).Wobbles(20, .3f).Wobbles(20, .9f)]),
            ("computer", "💻", "Owl must write to her mum. She needs something with a plug.", "chair, clothes, computer, ball", new(Place.Forest, Mood.Evening),
                AsOne(Friend("owl", -500, Pose.Shrug, 1.5f, Feet), Pic("✉️", -180, -310, 210)), [Friend("owl", -430, Pose.Type, 1.4f, Feet), Pic("💌", -130, 260, 200).Comes(.5f)]),
            ("grape juice", Juice, "Lion is so thirsty! He wants a purple drink.", "apple, milk, grape juice, clothes", new(Place.Desert),
                Friend("🦁", -480, Pose.Think, 1.35f, Feet), [Friend("🦁", -480, Pose.Drink, 1.35f, Feet, Juice)]),
            ("clothes", "👕", "Monkey is going to the snow. What can keep him warm?", "apple, clothes, chair, ball", new(Place.LivingRoom),
                Friend("🐵", -480, Pose.Think, 1.4f, Feet).Wears(Clothes.Bathing), [Friend("🐵", -480, Pose.Dance, 1.4f, Feet).PutsOn("👕", "🧣")]),
            ("apple", "🍎", "Bear is hungry, and it's late. Just one piece of fruit!", "bread, milk, apple, book", new(Place.Garden, Mood.Night),
                Friend("bear", -480, Pose.Think, 1.4f, Feet), [Friend("bear", -480, Pose.Eat, 1.4f, Feet, "🍎"), Pic("🐛", -290, 230, 170).Comes(.4f)]),
        ];
        // The crane holds them over the quay.
        Node hung = AsOne(Cord("#5B6B8C", 8, new(-60, 560), new(-60, 250)), Pic("rubber", -60, 170, 330), Cord("#5B6B8C", 8, new(330, 560), new(330, 250)), Pic("📏", 330, 160, 400));
        (string Name, Sprite Picture, float Size)[] things =
            [("TV", "📺", 370), ("apple", "🍎", 210), ("ball", "⚽", 260), ("book", "📖", 280), ("chair", "🪑", 400), ("clothes", "👕", 350), ("computer", "💻", 330), ("grape juice", Juice, 300), ("milk", "🥛", 300), ("bread", "🍞", 290)];
        // The bear sleeps on whatever happens, so his Spot has him before and a copy of him after.
        Node asleep = Friend("bear", 290, Pose.SleepInBed, .62f, -400);
        // The cards and the nodes to drag both come from things, in the same order, so one index
        // means the same thing in both. The choices of the first panel rely on that.
        var part = new C10_L23_V9_CardDrag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, t.Size, WrongSign(160)))],
        };
        (string Line, string Answer, Node Page)[] asked =
        [
            ("What does this country export? Toys for your bath!", "toys", AtHome(Mood.Day,
                Spot("toys", 620, 50, 560, 500, Leaves(620, 0, .6f, Duck, Duck, Duck), Leaves(620, 0, .6f, Duck, Duck, Duck).Moves(620, 110, .1f, 1.6f).Grows(.6f, .1f, 1.6f)),
                Spot("cars", -620, 50, 560, 500, Leaves(-620, 0, .6f, "🚗", "🚗", "🚗")),
                Other("bike", "🚲", -240, -270, 330),
                Spot("cows", 0, 50, 560, 500, Leaves(0, 0, .6f, "🐄", "🐄", "🐄")))),
            ("The lorry is going to the place where ships stop. Where is that?", "port", AtHome(Mood.Evening, null,
                Spot("port", -480, 90, 940, 860, Port(), Port(), Pic("🚚", -1100, -220, 420).Moves(-330, -220, .1f, 1.1f)),
                Other("factory", TheFactory, 190, -80, 550),
                Other("school", "🏫", 690, -85, 530))),
            ("Only seven more nights! When will the ship arrive?", "next week", Page(Place.Bedroom, Mood.Night,
                Friend("pip", -560, Pose.SleepInBed, .98f, Feet),
                Nights("tomorrow", 1, -60), Nights("on Friday", 3, 345),
                Nights("next week", 7, 750, AsOne([Landscape(Place.Sea), Water(), Home(), Moored(945, ShipDoor(380, 800, AsOne(SideBySide(3, 270).Select(at => Pic(Duck, 380 + at, -160, 270))))), Friend("pip", -500, Pose.Cheer, 1.5f, Feet)])))),
            ("A rubber and a ruler! Where's the other stationery?", "stationery", Page(Place.Sea, Hold("#BDEBFF"),
                Load("furniture", "#4F8FE8", -635, Furniture("sofa", -635, -305, .78f)),
                Load("stationery", "#F2647A", 0, AsOne(Pic("📓", -165, -200, 215), Pic("✏️", 0, -200, 210), Pic("🖍️", 165, -200, 200))),
                Load("clothes", "#57B04A", 635, AsOne(Pic("👕", 525, -200, 225), Pic("👖", 745, -200, 215))),
                Friend("owl", -480, Pose.PointUp, .85f, -66).FacingRight().Meant(), hung)),
            ("We import cars. Where do they come in?", "import",
                AtHome(Mood.Evening,
                Spot("export", 420, 170, 600, 560, Leaves(420, 110, .6f, "🚗", "🚗"), Leaves(420, 110, .6f, "🚗", "🚗").Moves(440, 150, .1f, 1)),
                Spot("import", -440, 60, 1000, 800, Ferry(Friend("fox", -310, Pose.Drive, .8f, -290).Meant()), Ferry(Friend("fox", -310, Pose.Drive, .8f, -290).Moves(-240, -390, .1f, 1.2f).Grows(1.3f, .1f, 1.2f))),
                Spot("sleep", 340, -240, 560, 320, asleep, asleep.Copy()))),
        ];
        // The drags come first because the part takes the first five questions for drags. Their
        // answer names the thing and the place it goes to, as in "TV,country"; the others have one
        // name, which OnCardClick compares with the name of the tapped node.
        part.problems = [.. loads.Select(l => Ask(l.Line, $"{l.Name},country")), .. asked.Select(a => Ask(a.Line, a.Answer))];
        var passengers = WithEachQuestion(loads.Select(l => AsOne(Landscape(l.Place, 1.15f, 0, 40), Until(l.Before, l.After))));
        // The clear shape gives the place an area without hiding the landscape: 840 by 860 around
        // -480, -60, so from -900 to -60 across. Its children bear the names of the loads, and
        // their TellsOn is given the passengers, which therefore have to be built first.
        var place = Group("country", -480, -60, 840, 860, [new Shape { Color = Color.Clear }, .. loads.Select(l => Later(l.Name, AsOne(new Sparkling(), new TellsOn { pictures = passengers })))]);
        PlacesFor(part, place);
        // Positions are centres, so half the height is added to let things of different sizes
        // stand on one line, 20 above Feet. A thing 300 high is put at Feet + 170, one 200 high at
        // Feet + 120.
        Node[] homes = [.. part.dragItemList.Select(it => AsOne(it).At(0, Feet + it.Height / 2 + 20))];
        // Each Choice becomes a list of indexes into things, which fit homes as well. "TV, book,
        // clothes, grape juice" gives "0,3,5,7". A misspelled name would give -1.
        part.panels =
        [
            Group("load", 0, 0, 0, 0, passengers, place,
                AsOne(new AFewAtATime { things = homes, now = [.. loads.Select(l => string.Join(',',
                    l.Choice.Split(", ").Select(name => Array.FindIndex(things, t => t.Name == name))))], from = -15, step = 270 }),
                AsOne(homes)),
            .. asked.Select(a =>
            {
                // Reaches the spots through the ComesAlive below them, hidden ones included.
                // ToArray finishes the search before Calls begins to change the nodes.
                foreach (var spot in a.Page.AllBelow<ComesAlive>(hidden: true).Select(found => found.Node.Parent!).ToArray()) spot.Calls(part.OnCardClick);
                return Later(a.Page);
            }),
        ];
        // The scene gets the very nodes in part.panels, so showing a panel there changes what is
        // seen. The five riders are those of loads and must be changed with them.
        return WithCounter(On(Place.Sea, Scene(part, [.. part.panels])), part,
            Page(Place.Sea, Mood.Evening, Water(),
                Rides("owl", -390, 130, 400), Rides("🐵", 200, 140, 400), Rides("🦁", 760, 130, 400),
                Rides("bear", -110, -245, 540), Rides(Frog, 540, -245, 540),
                Flat("wave", 0, -500, 1920, 200, "#4FB1EC", 0), Plank(-790, -400, 460, 60), Friend("pip", -720, Pose.Cheer, 1.1f, -380).Meant()))
            .Ends("pip", "You've all come to say thank you! Quack, quack!");

        // The driver comes from outside, so the same ferry serves with the fox waiting and with
        // the fox driving off from the same spot.
        static Node Ferry(Node driver) => Moored(160, ShipDoor(-450, 760, Pic("🚗", -680, -180, 290), driver));

        static Node Port() => AsOne(Moored(-40), Pic("crane", -500, 80, 860));

        // Everything follows from the duck's size: on one of 400 the friend has scale .625 and
        // sits 68 to the left and 120 below its centre. The remainder of size by 7 sets the first
        // bob; 400 and 540 both leave 1, so it starts at .4.
        static Node Rides(string who, float x, float y, float size) =>
            AsOne(Friend(who, x - size * .17f, Pose.Wave, size / 640, y - size * .3f).Meant(), Pic(Duck, x, y, size).Floating()).Bobs(0, 30, .3f + size % 7 * .1f).Bobs(0, 30, 1.6f);

        // A large sheet with a moon for each night.
        static Node Nights(string name, int nights, float x, params IEnumerable<Node> happens)
        {
            // A function, since the sheet may be needed before and after the tap, and each state
            // needs nodes of its own. One night gets a large moon; seven get rows of three, with
            // one left over.
            Node Sheet() => AsOne(
                Panel("sheet", x, 40, 385, 560, Color.White), Scenic.Box(x, 262, 385, 110, 24, "#F2647A", "#E5485F"), Text(name, 68, x, 262, 370, color: Color.White, weight: 800),
                nights == 1 ? Pic("🌙", x, -20, 280) : AsOne(InRows(nights, 3, 112, 130, x, -20).Select(at => Pic("🌙", at.X, at.Y, 108))));
            // Without anything to happen, a second sheet is the state after the tap, so the
            // calendar stays as it was.
            return Spot(name, x, 40, 385, 560, Sheet(), [.. happens.DefaultIfEmpty(Sheet())]);
        }

        // Not static, because the stationery replaces hung. The loose rubber and ruler start
        // exactly where they hang there, so the cords vanish and the two seem to drop into the
        // container; keep both sets of numbers equal.
        Node Load(string name, Color colour, float x, Node inside) =>
            Spot(name, x, -199, 600, 290, AsOne(OpenContainer(colour, x, -199, 570), inside), OpenContainer(colour, x, -199, 570), inside.Copy(),
                name == "stationery" ? AsOne(new Instead { of = hung }, Pic("rubber", -60, 170, 330).Moves(-150, 50, .1f, .6f), Pic("📏", 330, 160, 400).Moves(160, 95, .3f, .6f)) : null);
    }
}
