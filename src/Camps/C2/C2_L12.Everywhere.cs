using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Shapes in the sky, on the meadow and on the road.
public sealed partial class C2_L12
{
    public Node V3()
    {
        var scene = TouchAndCount([.. new[]
        {
            ("triangle", 2),
            ("circle", 5),
            ("square", 3),
            ("heart", 4),
        }.Select(s => (s.Item1, HappyShapes.Of(s.Item1), s.Item2))]);
        var balloons = scene.Get<CounterQuizPart>()!.itemTransList;
        // What has been counted flies away.
        foreach (var thing in balloons)
        {
            var (waits, does) = (thing.Children.First(c => c.Get<Picture>() is not null), Pic(HappyShapes.Of(thing.Name), 0, 0, thing.Width * .94f));
            thing.Add(Later(does.Wobbles(14, .1f).Moves(0, 1300, .7f, 1.6f)));
            thing["right"].Add(new ComesAlive { Waits = waits, Does = does });
            var ribbon = Stroke("M 0 0 Q 16 34 0 66 Q -14 96 4 126", 5, Color.White).At(0, -60);
            thing.Add(ribbon).Index = 0;
            thing["right"].Add(new ComesAlive { Waits = ribbon });
        }
        foreach (var (i, (balloon, at)) in balloons.Zip(InRows(balloons.Length, 5, 265, 235)).Index()) balloon.Position = new(at.X + 190, at.Y + 90 + i % 5 % 2 * 40);
        scene["panda"].Destroy();
        return scene.Lying(AsOne(
        [
            Landscape(new(Place.Hills, Mood.Evening), 1.5f, 0, -120),
            Friend("panda", -700, Pose.PointUp, 1.3f, -430).Feels(Feeling.Surprised),
        ]));
    }

    // The car has lost its wheels. What is found rolls under it, and it drives on clocks, pizzas and doors.
    public Node V4()
    {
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
        static Vector2 At(int i) => new(220 + i % 2 * 400, i < 2 ? 225 : -150);
        static Node Wheel(string name, Sprite look, int place, int side) => Spot(name, At(place).X, At(place).Y, size, size, Pic(look, At(place).X, At(place).Y, size),
            Pic(look, At(place).X, At(place).Y, size).Floating().Moves(car + side * 225, -255, .1f, .6f).Grows(.92f, .1f, .6f).Turns(-360, .1f, .6f).Sounds("fx:bounce", .7f).Wobbles(16, .9f));
        static bool IsWheel(Node thing) => thing["found"].AllBelow<Acts>(hidden: true).Any();
        static Node Other(string name, Sprite look, int place) => Spot(name, look, At(place).X, At(place).Y, size, thing => thing);
        (Backdrop Place, string Driver, string Line, Node[] Things)[] stops =
        [
            (new(Place.Street), "fox", "Find two circles.", [Wheel("clock", "🕐", 0, -1), Other("book", "📕", 1), Other("ruler", "📐", 2), Wheel("coin", "🪙", 3, 1)]),
            (new(Place.Farm), "fox", "Find two squares.", [Other("ball", "⚽", 0), Wheel("window", "🪟", 1, -1), Wheel("picture", "🖼️", 2, 1), Other("blue heart", "💙", 3)]),
            (new(Place.Beach), "pip", "Find two triangles.", [Wheel("sign", "⚠️", 0, -1), Wheel("pizza", "🍕", 1, 1), Other("biscuit", "🍪", 2), Other("chocolate", "🍫", 3)]),
            (new(Place.Park, Mood.Evening), "mouse", "Find two hearts.", [Other("doughnut", "🍩", 0), Wheel("red heart", "❤️", 1, -1), Other("tent", "⛺", 2), Wheel("chocolates", "💝", 3, 1)]),
            (new(Place.Street, Mood.Night), "panda", "Find two rectangles.", [Wheel("letter", "✉️", 0, -1), Other("moon", "🌕", 1), Wheel("door", "plain door", 2, 1), Other("yellow heart", "💛", 3)]),
        ];
        part.cardTransList = [.. stops.SelectMany(stop => stop.Things)];
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        part.problems = [.. stops.Select(stop => Ask(stop.Line, string.Join(',', stop.Things.Where(IsWheel).Select(thing => thing.Name))))];
        var scene = On(Place.Street, Scene(part, WithEachQuestion(stops.Select(stop => View(stop.Place, 1.2f, 0, 40,
            [Car(car, null, Driver(stop.Driver, 40).Feels(Feeling.Surprised)).Sized(.95f).With(new BumpsOn { Wheels = [.. stop.Things.Where(IsWheel)], Others = [.. stop.Things.Where(thing => !IsWheel(thing))] }), .. stop.Things]))).Fill()));
        scene.Add(Later(Group("dancer", 420, 30, 560, 560, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, Drawn(shape), $"It's a {shape}!", "")))]);
        var part = scene.Get<TracePart>()!;
        foreach (var (card, shape) in part.cards.Zip(shapes))
            (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        // Chalk on the road.
        var road = scene["paper"].Get<Shape>()!;
        (road.Color, road.Bottom, road.Radius, road.Border, road.BorderColor) = ("#77809A", "#5E667F", 90, 30, "#E3E7F0");
        (part.pen!.penColour, part.guide!.Tint, part.friend!.pen) = ("#FFFDF0", "#A3ABC2", "chalk");
        part.pen.penPointer!.Get<Picture>()!.Sprite = "chalk";
        return scene.In(Mood.Evening);

        // It becomes something.
        static Sprite Drawn(string shape) => shape switch { "circle" => "⚽", "square" => "🪟", "triangle" => "⛺", "rectangle" => "plain door", _ => "💝" };
    }
}
