/*
 * Sets up three games around the car: balloons that are counted and lift it, things at a stall
 * that become its wheels, and shapes that are traced and then seen under it. V3 and V5 take a
 * ready scene from TouchAndCount or Tracing, fetch its part and replace or move pieces of it,
 * while V4 fills a part of its own and builds the scene around it. In all three, lists that belong
 * together are built from one source in one order, so a change to one has to be made in the others
 * too.
 */
namespace Kestova.Camps;

// Shapes in the sky, on the meadow and on the road.
public sealed partial class C2_L12
{
    // Without good wheels one can fly: each balloon that is counted is tied to the car.
    public Node V3()
    {
        const float car = -600;
        // Here all the cords end. It follows the car's x, which gives (-360, -40), but the places
        // of the tied balloons are plain numbers and have to be moved by hand if the car is.
        Vector2 knot = new(car + 240, -40);
        var scene = TouchAndCount([.. new[] { ("triangle", 2), ("circle", 4), ("heart", 3), ("square", 2) }.Select(s => (s.Item1, HappyShapes.Of(s.Item1), s.Item2))]);
        var part = scene.Get<CounterQuizPart>()!;
        // Squares stay, so that the hearts aren't all that is left.
        part.problems = part.problems[..^1];
        // Read before the items are destroyed below; the new balloons, waiting and tied, are made
        // from these names in this order.
        string[] names = [.. part.itemTransList.Select(item => item.Name)];
        foreach (var item in part.itemTransList.Append(scene["panda"])) item.Destroy();
        Node[] tied = [.. names.Select((shape, i) =>
        {
            // Tied balloons hang in rows of three, 115 apart and 100 below each other, with the
            // middle one 30 lower. Number 4 is the middle one of the second row: x = -345 + 115 =
            // -230, y = 390 - 100 - 30 = 260.
            var (from, to) = (Waiting(i), new Vector2(-345 + i % 3 * 115, 390 - i / 3 * 100 - i % 3 % 2 * 30));
            // The cord is drawn from the balloon's own middle, so its end meets the knot only when
            // the balloon has arrived. That is why it appears at .8, the moment the flight is over
            // (.1 + .7). For number 4 it runs by (-130, -300).
            return Later(AsOne(Cord(Color.White, 5, Vector2.Zero, knot - to).Appears(.8f), Happy(shape, 0, 0, 180)).At(from.X, from.Y).Moves(to.X, to.Y, .1f, .7f));
        })];
        part.itemTransList = [.. names.Select((shape, i) =>
        {
            var (x, y) = (Waiting(i).X, Waiting(i).Y);
            var balloon = Spot(shape, x, y, 215, 215, AsOne(Stroke("M 0 0 Q 16 44 0 86 Q -14 116 4 146", 6, Color.White).At(x, y - 60), Happy(shape, x, y, 240)));
            // The same i picks the tied balloon that has the same shape and starts from the same
            // place, so it looks as if the counted one flew off.
            balloon["right"].Add(new ComesAlive { Does = tied[i] });
            return balloon;
        })];
        // Putting them in the part's list doesn't place them in the scene; they have to be added
        // here as well.
        foreach (var balloon in part.itemTransList) scene.Add(balloon);
        // The tied balloons are in one group with the car, so whatever moves the group takes them
        // along. The car loses its triangle and heart because balloons have those names too.
        var flies = AsOne([.. tied, Without(Car(car, "square", Driver("fox", 40).Feels(Feeling.Surprised)), "triangle", "heart").Sized(.68f)]);
        flies.Add(new TiedToBalloons { Balloons = tied });
        // With each question it is higher up.
        return scene.Lying(AsOne(WithEachQuestion(
            Landscape(Place.Hills, 1.5f, 0, 60),
            Landscape(new(Place.Hills, Mood.Evening), 1.5f, 200, -230),
            AsOne(Landscape(new(Place.Hills, Mood.Night), 1.9f, -200, -470), Pic("🌙", 800, -250, 260), Near("cloud", -640, -480, 1100), Near("cloud", 600, -540, 1000))), flies));

        // The upper right corner is the counter's.
        static Vector2 Waiting(int i)
        {
            // Place 3 is left out, so number 3 goes on to place 4, the first of the second row, at
            // (100, 40). The counts above add up to eleven, which fills the other places of three
            // rows of four; a twelfth would start a fourth row at -460.
            var place = i < 3 ? i : i + 1;
            return new(100 + place % 4 * 225, 270 - place / 4 * 250 + i % 2 * 20);
        }
    }

    // The car has lost its wheels, but there are some at the stall: it drives on clocks, pizzas and doors.
    public Node V4()
    {
        // The same order as the stops below, circles first and rectangles last, so that entry i of
        // sData is about the shape asked for at stop i.
        string[] order = ["circle", "square", "triangle", "heart", "rectangle"];
        var part = new C2_L12_V4
        {
            whatisit = Spoken("What is it?"),
            sData = [.. order.Select(s => new ShapeDesc { sDesc = $"What is it? It's a {s}!", desc_audio = Spoken($"It's a {s}!") })],
            circle = HappyShapes.Dance("circle"),
            sqaure = HappyShapes.Dance("square"),
            triangle = HappyShapes.Dance("triangle"),
            heart = HappyShapes.Dance("heart"),
            rectangle = HappyShapes.Dance("rectangle"),
            chanim = new() { anim_interval = .28f },
        };
        part.rightClip = "fx:right";
        const float car = -450, stall = 440, size = 310;
        // Two columns, 200 to either side of the stall's middle, and two rows: place 0 is at (240,
        // 215) and place 3 at (640, -140).
        static Vector2 At(int i) => new(stall - 200 + i % 2 * 400, i < 2 ? 215 : -140);
        // Once found, it flies under the car. Side -1 is the left wheel at -660, side 1 the right
        // one at -240; 210 is the 220 of Car at its size of .95 here. It shrinks to .78, from 310
        // to about 242, and the bounce sounds as it arrives at .7.
        static Node Wheel(string name, Sprite look, int place, int side) => Spot(name, At(place).X, At(place).Y, size, size, Pic(look, At(place).X, At(place).Y, size),
            Pic(look, At(place).X, At(place).Y, size).Floating().Moves(car + side * 210, -275, .1f, .6f).Grows(.78f, .1f, .6f).Turns(-360, .1f, .6f).Sounds("fx:bounce", .7f).Wobbles(16, .9f));
        // A wheel is known by its found picture having acts. The answers are made from this, so a
        // movement added to the found picture of an Other would make that thing an answer.
        static bool IsWheel(Node thing) => thing["found"].AllBelow<Acts>(hidden: true).Any();
        static Node Other(string name, Sprite look, int place) => Spot(name, At(place).X, At(place).Y, size, size, Pic(look, At(place).X, At(place).Y, size), Pic(look, At(place).X, At(place).Y, size));
        static Node Stall(Color cloth) => AsOne(
        [
            Plank(stall - 420, 60, 40, 860), Plank(stall + 420, 60, 40, 860),
            Plank(stall, 40, 880, 44), Plank(stall, -320, 920, 50), Plank(stall, -410, 840, 140),
            .. Awning(stall, 500, 960, 9, cloth),
        ]);
        (Backdrop Place, Color Cloth, string Driver, string Line, Node[] Things)[] stops =
        [
            (new(Place.Street), Color.Red, "fox", "Find two circles.", [Wheel("clock", "🕐", 0, -1), Other("book", "📕", 1), Other("ruler", "📐", 2), Wheel("coin", "🪙", 3, 1)]),
            (new(Place.Farm), Color.Blue, "fox", "Find two squares.", [Other("ball", "⚽", 0), Wheel("window", "🪟", 1, -1), Wheel("picture", "🖼️", 2, 1), Other("blue heart", "💙", 3)]),
            (new(Place.Beach), Color.Green, "pip", "Find two triangles.", [Wheel("sign", "⚠️", 0, -1), Wheel("pizza", "🍕", 1, 1), Other("biscuit", "🍪", 2), Other("chocolate", "🍫", 3)]),
            (new(Place.Park, Mood.Evening), Color.Purple, "mouse", "Find two hearts.", [Other("doughnut", "🍩", 0), Wheel("red heart", "❤️", 1, -1), Other("tent", "plain tent", 2), Wheel("chocolates", "💝", 3, 1)]),
            (new(Place.Street, Mood.Night), Color.Orange, "panda", "Find two rectangles.", [Wheel("letter", "✉️", 0, -1), Other("moon", "🌕", 1), Wheel("door", "plain door", 2, 1), Other("yellow heart", "💛", 3)]),
        ];
        // All the things of all the stops in one row, and the cards are made from it, so card i is
        // thing i. The twenty names are all different, which is why the hearts are called red,
        // blue and yellow.
        part.cardTransList = [.. stops.SelectMany(stop => stop.Things)];
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // The answer is the names of both wheels joined by a comma, "clock,coin" at the first
        // stop, so a name must not have a comma in it.
        part.problems = [.. stops.Select(stop => Ask(stop.Line, string.Join(',', stop.Things.Where(IsWheel).Select(thing => thing.Name))))];
        var scene = On(Place.Street, Scene(part, WithEachQuestion(stops.Select(stop =>
        {
            var shop = Stall(stop.Cloth);
            return View(stop.Place, 1.3f, 0, 60,
            [
                shop,
                Without(Car(car, null, Driver(stop.Driver, 40).Feels(Feeling.Surprised)), "triangle", "heart", "door").Sized(.95f).With(new BumpsOn { Wheels = [.. stop.Things.Where(IsWheel)], Others = [shop, .. stop.Things.Where(thing => !IsWheel(thing))] }),
                .. stop.Things,
            ]);
        })).Fill()));
        // This is the same chanim that the part was given above; a new one here would leave the
        // part with one that isn't in the scene.
        scene.Add(Later(Group("dancer", stall, -60, 640, 640, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        // Signs and shapes are paired by position, so both must keep their order. The string is
        // taken apart char by char, which works as each of these signs is a single char; most
        // emoji are two and would be torn in half.
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, Drawn(shape), $"It's a {shape}!", "")))]);
        var part = scene.Get<TracePart>()!;
        // Relies on the cards being in the order of the shapes, as they were handed to Tracing.
        foreach (var (card, shape) in part.cards.Zip(shapes))
            (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        // Chalk on the road.
        var road = scene["paper"].Get<Shape>()!;
        (road.Color, road.Bottom, road.Radius, road.Border, road.BorderColor) = ("#77809A", "#5E667F", 90, 30, "#E3E7F0");
        (part.pen!.penColour, part.guide!.Tint, part.friend!.pen) = ("#FFFDF0", "#A3ABC2", "chalk");
        part.pen.penPointer!.Get<Picture>()!.Sprite = "chalk";
        // Whatever is drawn becomes the wheels of Fox's car, and there is room to see it.
        (scene["paper"].Position, scene["paper"].Size) = (new(-325, 90), new(650, 790));
        // The host is found by its Actor, and First throws if no child of the scene has one. He is
        // made smaller and moved to the left edge, as the paper and the car take up the rest.
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -795 }, host.Scale * .7f);
        (part.reward!.Position, part.reward.Scale) = (new(490, 20), new(1.95f));
        // He waits for them without any, and tries them everywhere.
        return scene.In(new[] { Place.Street, Place.Farm, Place.Beach, Place.Castle, Place.Garden }.Select(place => (AsOne(Landscape(new(place, Mood.Evening), 1.3f, 0, 60),
            Car(490, null, Friend("fox", 40, Pose.Shrug, .95f, 170).Feels(Feeling.Sad)).Sized(.82f)), Landscape(new(place), 1.3f, 0, 60))));

        // PaintCars paints under this name; change both together.
        static Sprite Drawn(string shape) => $"car on {shape}";
    }
}
