/*
 * Makes three scenes about shapes: counting balloons, finding wheels and drawing with chalk. V3
 * and V5 take a finished scene from a shared builder and then move, replace or recolour its
 * pieces, so the builder has to run first. V4 fills its own part by hand and builds its cards,
 * problems and pages from one table of stops. In each, the shapes end up carrying a car.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Shapes in the sky, on the meadow and on the road.
public sealed partial class C2_L12
{
    // Without good wheels one can fly: each balloon that is counted is tied to the car.
    public Node V3()
    {
        // Both numbers go into the sums in the loop: large turns scene distances into a balloon's
        // own, and car is where the balloons gather.
        const float large = 1.2f, car = -420;
        // 2 + 4 + 3 makes nine things, which fill three rows of three below.
        var scene = TouchAndCount([.. new[] { ("triangle", 2), ("circle", 4), ("heart", 3) }.Select(s => (s.Item1, HappyShapes.Of(s.Item1), s.Item2))]);
        var balloons = scene.Get<CounterQuizPart>()!.itemTransList;
        List<Node> tied = [];
        // Position and scale are set first, because the flight further down is worked out from the
        // new position.
        foreach (var (i, (balloon, at)) in balloons.Zip(InRows(balloons.Length, 3, 300, 262)).Index())
        {
            (balloon.Position, balloon.Scale) = (new(at.X + 400, at.Y + 10 + i % 2 * 20), new(large));
            static Node Ribbon() => Stroke("M 0 0 Q 16 34 0 66 Q -14 96 4 126", 5, Color.White).At(0, -60);
            var (waits, does) = (AsOne(Ribbon(), balloon.Children.First(c => c.Get<Picture>() is not null)), AsOne(Ribbon(), Pic(HappyShapes.Of(balloon.Name), 0, 0, balloon.Width * .94f)));
            balloon.Add(waits);
            // The flight is measured inside the balloon, so its position is taken off and the rest
            // divided by its scale. For i = 4 the goal is x = -420 + 0 + 50 + 10 = -360 and y =
            // 420 - 38 = 382. A balloon standing at x 400 then moves to (-360 - 400) / 1.2, about
            // -633, in its own measure.
            balloon.Add(Later(does.Moves((car + (i % 3 - 1) * 190 + i / 3 * 50 + 10 - balloon.Position.X) / large, (420 - i / 3 * 38 - balloon.Position.Y) / large, .1f, .8f).Grows(.62f, .1f, .8f)));
            balloon["right"].Add(new ComesAlive { Waits = waits, Does = does });
            tied.Add(does);
        }
        scene["panda"].Destroy();
        var flies = Car(car, "square", Driver("fox", 40).Feels(Feeling.Surprised)).Sized(.68f);
        // Copies the list, so it must come after the loop; earlier, the car would be tied to
        // nothing.
        flies.Add(new TiedToBalloons { Balloons = [.. tied] });
        return scene.Lying(AsOne(Landscape(new(Place.Hills, Mood.Evening), 1.5f, 0, -60), flies));
    }

    // The car has lost its wheels. What is found rolls under it, and it drives on clocks, pizzas and doors.
    public Node V4()
    {
        // The same order as the stops below, from circles to rectangles. Change the two together.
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
        const float car = -430, size = 330;
        // Two columns and two rows: 0 is (220, 225), 1 is (620, 225), 2 is (220, -150) and 3 is
        // (620, -150). These heights match the two shelves of the cupboard.
        static Vector2 At(int i) => new(220 + i % 2 * 400, i < 2 ? 225 : -150);
        // With side -1 it rolls to -430 - 225 = -655, with 1 to -205. Each stop needs one of each,
        // or both wheels end in the same place.
        static Node Wheel(string name, Sprite look, int place, int side) => Spot(name, At(place).X, At(place).Y, size, size, Pic(look, At(place).X, At(place).Y, size),
            Pic(look, At(place).X, At(place).Y, size).Floating().Moves(car + side * 225, -255, .1f, .6f).Grows(.92f, .1f, .6f).Turns(-360, .1f, .6f).Sounds("fx:bounce", .7f).Wobbles(16, .9f));
        // A right answer is known by its movement: Wheel gives its found look acts, and Other
        // gives none. The found look is still hidden at this point, so the search has to include
        // hidden pieces. An Other that moved would count as a wheel, here and in the problems.
        static bool IsWheel(Node thing) => thing["found"].AllBelow<Acts>(hidden: true).Any();
        static Node Other(string name, Sprite look, int place) => Spot(name, look, At(place).X, At(place).Y, size, thing => thing);
        (Backdrop Place, string Driver, string Line, Node[] Things)[] stops =
        [
            (new(Place.Street), "fox", "Find two circles.", [Wheel("clock", "🕐", 0, -1), Other("book", "📕", 1), Other("ruler", "📐", 2), Wheel("coin", "🪙", 3, 1)]),
            (new(Place.Farm), "fox", "Find two squares.", [Other("ball", "⚽", 0), Wheel("window", "🪟", 1, -1), Wheel("picture", "🖼️", 2, 1), Other("blue heart", "💙", 3)]),
            (new(Place.Beach), "pip", "Find two triangles.", [Wheel("sign", "⚠️", 0, -1), Wheel("pizza", "🍕", 1, 1), Other("biscuit", "🍪", 2), Other("chocolate", "🍫", 3)]),
            (new(Place.Park, Mood.Evening), "mouse", "Find two hearts.", [Other("doughnut", "🍩", 0), Wheel("red heart", "❤️", 1, -1), Other("tent", "plain tent", 2), Wheel("chocolates", "💝", 3, 1)]),
            (new(Place.Street, Mood.Night), "panda", "Find two rectangles.", [Wheel("letter", "✉️", 0, -1), Other("moon", "🌕", 1), Wheel("door", "plain door", 2, 1), Other("yellow heart", "💛", 3)]),
        ];
        // Five stops with four things each give twenty, and the cards are made from this list so
        // that both keep the same order.
        part.cardTransList = [.. stops.SelectMany(stop => stop.Things)];
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // The answer is the names of the wheels joined by commas, such as "clock,coin". So a name
        // can't contain a comma, and the three coloured hearts each need a name of their own.
        part.problems = [.. stops.Select(stop => Ask(stop.Line, string.Join(',', stop.Things.Where(IsWheel).Select(thing => thing.Name))))];
        // The car gets no wheels of its own. BumpsOn receives the same nodes that stand on the
        // shelves, split by IsWheel, so nothing has to be listed twice.
        var scene = On(Place.Street, Scene(part, WithEachQuestion(stops.Select(stop => View(stop.Place, 1.2f, 0, 40,
            [
                // The things stand in a cupboard by the road.
                Box(420, 42, 890, 790, 44, "#C98552", "#8A5A3C"), Box(420, 232, 810, 350, 24, "#FFF3D6", "#FFE0A8"), Box(420, -148, 810, 350, 24, "#FFF3D6", "#FFE0A8"),
                Car(car, null, Driver(stop.Driver, 40).Feels(Feeling.Surprised)).Sized(.95f).With(new BumpsOn { Wheels = [.. stop.Things.Where(IsWheel)], Others = [.. stop.Things.Where(thing => !IsWheel(thing))] }),
                .. stop.Things]))).Fill()));
        // The part and the scene share this one chanim, which was made with the part above.
        scene.Add(Later(Group("dancer", 420, 30, 560, 560, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        // Signs and shapes are paired by position, so shapes has to run circle, square, triangle,
        // rectangle, heart. That is not the order used in V4.
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, Drawn(shape), $"It's a {shape}!", "")))]);
        var part = scene.Get<TracePart>()!;
        foreach (var (card, shape) in part.cards.Zip(shapes))
            (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        // Chalk on the road.
        var road = scene["paper"].Get<Shape>()!;
        (road.Color, road.Bottom, road.Radius, road.Border, road.BorderColor) = ("#77809A", "#5E667F", 90, 30, "#E3E7F0");
        (part.pen!.penColour, part.guide!.Tint, part.friend!.pen) = ("#FFFDF0", "#A3ABC2", "chalk");
        part.pen.penPointer!.Get<Picture>()!.Sprite = "chalk";
        // Whatever is drawn becomes the wheels of Fox's car, and there is room to see it.
        (scene["paper"].Position, scene["paper"].Size) = (new(-325, 90), new(650, 790));
        // The host is found by its Actor, whatever its name, and First throws if there is none.
        // The paper now covers x from -650 to 0, so he goes to -795 and shrinks, keeping his
        // height. The reward is put at 490, where the waiting car stands.
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -795 }, host.Scale * .7f);
        (part.reward!.Position, part.reward.Scale) = (new(490, 20), new(1.95f));
        // He waits for them without any, and tries them everywhere.
        return scene.In(new[] { Place.Street, Place.Farm, Place.Beach, Place.Castle, Place.Garden }.Select(place => (AsOne(Landscape(new(place, Mood.Evening), 1.3f, 0, 60),
            Car(490, null, Friend("fox", 40, Pose.Shrug, .95f, 170).Feels(Feeling.Sad)).Sized(.82f)), Landscape(new(place), 1.3f, 0, 60))));

        // Gives names such as "car on circle", so a picture by that name is needed for each entry
        // of shapes.
        static Sprite Drawn(string shape) => $"car on {shape}";
    }
}
