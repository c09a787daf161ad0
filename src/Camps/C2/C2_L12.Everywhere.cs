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
        var kites = scene.Get<CounterQuizPart>()!.itemTransList;
        // Circles roll, and all others jump on their corners.
        foreach (var thing in kites)
        {
            var (waits, does) = (thing.Children.First(c => c.Get<Picture>() is not null), Pic(HappyShapes.Of(thing.Name), 0, 0, thing.Width * .94f));
            thing.Add(Later(thing.Name == "circle" ? does.Turns(360, .1f, .8f) : does.Bobs(0, 60, .1f, .2f).Wobbles(18, .5f)));
            thing["right"].Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
        }
        // They lift whoever holds them.
        foreach (var (i, (kite, at)) in kites.Zip(InRows(kites.Length, 5, 240, 215)).Index()) kite.Position = new(at.X + 160, at.Y + 130 + i % 5 % 2 * 40);
        scene["panda"].Destroy();
        return scene.Lying(AsOne(
        [
            Landscape(new(Place.Hills, Mood.Evening), 1.5f, 0, -120),
            Pic("scenery/wildflowers", 620, -420, 800).Floating(),
            .. kites.Select(kite => Cord("#FFFFFFA0", 5, new(-535, 345), kite.Position)),
            Friend("panda", -730, Pose.PointUp, 1.15f, -290).Feels(Feeling.Surprised),
            Friend("🐕", -560, Pose.Jump, .6f, -480),
        ]));
    }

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
        static Node Heart() => Pic("❤️", 850, 310, 190);
        static Node Thing(string name, Sprite picture, float x, float y, float size, Func<Node, Node> does) =>
            Spot(name, x, y, size * .9f, size * .9f, Pic(picture, x, y, size), does(Pic(picture, x, y, size)));
        var scene = part.LooksFor(Place.Meadow,
            [
                // Pip moves house.
                Landscape(new(Place.Meadow), 1.4f, 0, 60),
                Cord("#8A5A3C", 12, new(-1000, 500), new(-345, 425), new(300, 400), new(1000, 480)),
                Table(500, -310, 800, 190),
                Friend("pip", -770, Pose.Point, 1.3f, -450),
            ],
            [
                Thing("clock", "🕐", -345, 320, 230, c => c.Wobbles(12, .1f).Wobbles(12, .7f)),
                Spot("window", -10, 270, 280, 280,
                    Pic("🪟", -10, 270, 300),
                    Pic("🪟", -10, 270, 300), Pic("🐦", -10, 230, 130).Comes(.1f).Wobbles(14, .4f)),
                Thing("picture", "🖼️", 300, 280, 250, p => p.Wobbles(10, .1f).Wobbles(6, .7f)),
                Thing("sign", "⚠️", 580, 300, 220, p => p.Trembles(.1f)),
                Spot("heart", 850, 310, 180, 180, Heart(), Heart().Grows(1.25f, .1f, .2f).Grows(1, .3f, .2f).Grows(1.25f, .7f, .2f).Grows(1, .9f, .2f)),
                Spot("door", -400, -90, 270, 440, Pic("🚪", -400, -90, 460),
                    Box(-400, -90, 250, 440, 12, "#5B3A2E"),
                    Friend("mouse", -400, Pose.Wave, .66f, -300),
                    Box(-520, -90, 50, 440, 12, "#B9773F")),
                Thing("pizza", "🍕", 210, -35, 185, p => AsOne(p, Pic("🐭", 120, -30, 120).Comes(.1f).Wobbles(14, .3f))),
                Thing("chocolates", "💝", 410, -40, 180, p => p.Bobs(0, 90, .1f).Wobbles(10, .8f)),
                Thing("coin", "🪙", 600, -55, 140, p => p.Bobs(0, 160, .1f).Turns(720, .1f, .6f)),
                Thing("letter", "✉️", 790, -50, 170, p => p.Bobs(30, 120, .1f, .4f).Wobbles(16, .1f)),
            ],
            ("Find two circles.", "clock,coin"),
            ("Find two squares.", "window,picture"),
            ("Find two triangles.", "sign,pizza"),
            ("Find two hearts.", "heart,chocolates"),
            ("Find two rectangles.", "door,letter"));
        scene.Add(Later(Group("dancer", -60, -200, 290, 290, new Picture { Touchable = false }, new PopUp(), part.chanim)));
        return scene;
    }

    public Node V5()
    {
        var scene = Tracing([.. "●■▲▬♥".Zip(shapes, (sign, shape) => ($"{sign}", new Word(shape, HappyShapes.Of(shape), $"It's a {shape}!", "")))]);
        var part = scene.Get<TracePart>()!;
        foreach (var (card, shape) in part.cards.Zip(shapes))
            (card._description, card._audio) = ($"Let's draw a {shape}.", Spoken($"Let's draw a {shape}."));
        // Chalk on the road.
        var road = scene["paper"].Get<Shape>()!;
        (road.Color, road.Bottom, road.Radius, road.Border, road.BorderColor) = ("#77809A", "#5E667F", 90, 30, "#E3E7F0");
        (part.pen!.penColour, part.guide!.Tint, part.friend!.pen) = ("#FFFDF0", "#A3ABC2", "chalk");
        part.pen.penPointer!.Get<Picture>()!.Sprite = "chalk";
        return scene.In(Mood.Evening);
    }
}
