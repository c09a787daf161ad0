using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A bus with ten seats travels round the world. Wherever it comes it's full, and more would like to ride along. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    static readonly (Place Where, Mood Hour, string Who)[] journey =
    [
        (Place.Beach, Mood.Day, "🦀"),
        (Place.Street, Mood.Day, "🐦"),
        (Place.Farm, Mood.Day, "🐖"),
        (Place.Jungle, Mood.Day, "🦜"),
        (Place.Castle, Mood.Night, "🦉"),
        (Place.Sea, Mood.Evening, "🦆"),
        (Place.Snow, Mood.Evening | Mood.Snow, "🐧"),
        (Place.Forest, Mood.Night, "🦔"),
        (Place.Space, Mood.Night, "👽"),
        (Place.Beach, Mood.Evening, "🦀"),
    ];

    public Node V2()
    {
        var scene = InGroups(
            [.. Enumerable.Range(11, 10).Select(i => new Word(
                Numbers.Word(i),
                Numbers.Picture(i),
                $"{Numbers.Capital(i)}. Ten and {Numbers.Word(i - 10)}!{(i == 20 ? " Hello, Mum!" : "")}",
                ""))],
            1);
        foreach (var (i, number) in scene.Children.Select(page => page[0]).Index())
        {
            number["panda"].Destroy();
            // It is painted on the bus.
            var card = number["card"];
            card.Get<Shape>()!.Color = Color.Clear;
            number["right"].Opacity = 0;
            (card.Position, card.Size) = (new(-490, -187), new(740, 150));
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-230, 0), new(142, 142));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(85, 0), 84);
            var (where, hour, who) = journey[i];
            number.Lying(AsOne(Landscape(new(where, hour), 1.2f + i % 3 * .2f, i % 2 * 300 - 150, 40), Rides(i + 1, who),
                Stretched("scenery/sea", 0, where == Place.Sea ? -550 : -900, 2000, 520)));
        }
        return scene;
    }

    /// <summary>One looks out of each of its ten windows, and Panda is asleep on the roof.</summary>
    static Node TenSeats(string who, float x, Node onTheRoof, string says = "") => Group("bus", x, -38, 0, 0,
        AsOne(new[] { -270f, 270 }.Select(wheel => AsOne(Oval(wheel, -285, 170, 170, "#43557A", "#2B3A5C"), Oval(wheel, -285, 70, 70, "#FFD65C", "#F2A53A")))),
        onTheRoof,
        Box(0, 20, 880, 590, 70, "#FFD85E", "#F2A23A"), Box(0, -165, 840, 160, 30, "#FFF6DD", "#FFE6B0"), Text(says, 100, 0, -165, 800, 150, weight: 800),
        Oval(432, -165, 46, 90, "#FFFBE0", "#FFE27A"), Oval(-432, -165, 40, 80, "#FF7C7F", "#D9404B"),
        AsOne(InRows(10, 5, 166, 186).Select(at => Group("window", at.X, at.Y + 112, 152, 172, new Mask { Radius = 26 }, new Shape { Color = "#D6F1FF", Bottom = "#8FD0F2" },
            Pic(who == "👽" ? Doing(who, Pose.Stand) : who, 0, -8, who == "🦀" ? 160 : 185).Floating().Bobs(0, 14, .2f + Math.Abs(at.X) / 400))))).Sized(.9f);

    /// <summary>Ten have a seat, and more of them wait beside the bus. For ten more their mum brings another one.</summary>
    static Node Rides(int more, string who, string says = "")
    {
        if (more == 10) return AsOne(
            TenSeats(who, -490, Friend("panda", 60, Pose.Cheer, .55f, 303).Feels(Feeling.Surprised).Floating()),
            TenSeats(who, 1500, Friend(who, 0, Pose.Cheer, .85f, 305).Floating(), "Mum's bus").Moves(470, -38, .1f, .9f));
        // A few are large, and many stand on one another. Each has a face of its own.
        var (columns, size) = more switch { 1 => (1, 760), 2 => (2, 500), 3 or 5 or 6 => (3, 375), 4 => (2, 430), 9 => (3, 285), _ => (4, 300) };
        Pose[] poses = [Pose.Cheer, Pose.Wave, Pose.Stand, Pose.Laugh];
        return AsOne(
        [
            TenSeats(who, -490, Friend("panda", 90, Pose.SleepInBed, .55f, 305).Floating(), says),
            .. Enumerable.Range(0, more).Select(i =>
            {
                var (row, inRow) = (i / columns, Math.Min(columns, more - i / columns * columns));
                var at = new Vector2(465 + (i % columns - (inRow - 1) / 2f) * 880 / columns, -345 + size * (who == "🦀" ? .34f : .42f) + row * size * .78f);
                var one = Pic(Doing(who, poses[(i * 3 + more) % poses.Length]), at.X, at.Y, size).Floating();
                return i == more - 1 ? one.Comes(.2f).Bobs(0, 60, .7f).Sounds("fx:tap", .3f) : one;
            }),
        ]);
    }

    public Node V5()
    {
        var scene = Tracing([.. new[] { (11, "crabs"), (13, "penguins"), (15, "octopuses"), (20, "fish") }
            .Select(what => ($"{what.Item1}", new Word(what.Item2, "💦", $"{Numbers.Capital(what.Item1)} {what.Item2}!", "")))]);
        var part = scene.Get<TracePart>()!;
        // One writes with a finger in the wet sand, and there is a lot of room for those who are counted.
        (scene["paper"].Position, scene["paper"].Size) = (new(-325, 90), new(650, 790));
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -825 }, host.Scale * .82f);
        var sand = scene["paper"].Get<Shape>()!;
        (sand.Color, sand.Bottom, sand.Radius, sand.Border, sand.BorderColor) = ("#FFE3AE", "#F3C585", 150, 34, "#FFF6E2");
        (part.pen!.penColour, part.guide!.Tint) = ("#B5703A", "#FFF8EA");
        part.reward!.Position = new(0, -1500);

        // They come one by one while the number is written, and then they play with it.
        static Node Comes(Sprite who, int number, int columns, float size, float down) => AsOne(InRows(number, columns, 840f / columns, down).Select((at, i) =>
            Pic(who, at.X + 490, at.Y + 90, size).Floating().Comes(.8f + i * .25f).Bobs(0, 50, 1.2f + i * .25f)));
        static Node Plays(Sprite who, float size, params IEnumerable<Vector2> places) => AsOne(places.Select((at, i) =>
            Pic(who, at.X, at.Y, size).Floating().Bobs(0, 50, .1f + i % 4 * .15f).Bobs(0, 50, 1 + i % 4 * .15f)));
        Vector2[] round = [.. Enumerable.Range(0, 10).Select(i => new Vector2(500 + 330 * MathF.Sin(i * MathF.Tau / 10), 20 - 265 * MathF.Cos(i * MathF.Tau / 10)))];
        return scene.In(
            (AsOne(Landscape(new(Place.Beach), 3, 0, 920), Comes("🦀", 11, 4, 250, 215)),
                AsOne(Landscape(new(Place.Beach, Mood.Night), 3, 0, 920), Pic("🔥", 500, 30, 330), Plays("🦀", 230, [.. round, new(-310, 330)]))),
            (AsOne(Landscape(new(Place.Snow), 3, 0, 920), Comes("🐧", 13, 5, 230, 235)),
                AsOne(Landscape(new(Place.Snow, Mood.Evening), 1.3f, 0, 0), Cut("M -100 344 L 1000 -225 V 700 H -100 Z", 40, "#FFFFFF", "#C6DCF5"),
                    Plays("🐧", 240, [.. Enumerable.Range(0, 12).Select(i => new Vector2(130 + i % 6 * 145, -110 - i / 6 * 200 + i % 6 * 75)), new(-310, 330)]))),
            (AsOne(Landscape(new(Place.ShipDeck), 3, 0, 920), Comes("🐙", 15, 5, 215, 235)),
                AsOne(Landscape(new(Place.ShipDeck, Mood.Evening), 1.4f, 0, 120), Plays("🐙", 205, Enumerable.Range(0, 5).SelectMany(up => SideBySide(5 - up, 170).Select(x => new Vector2(490 + x, -270 + up * 145)))))),
            (AsOne(Landscape(new(Place.Kelp), 3, 0, 920), Comes("🐠", 20, 5, 165, 182)),
                // Twenty small ones are one big fish.
                AsOne(Landscape(new(Place.UnderSea), 1.3f, 0, 0), Plays("🐠", 135, new[] { 1, 3, 4, 5, 3, 1, 3 }.SelectMany((high, column) => SideBySide(high, 145).Select(y => new Vector2(115 + column * 128, 60 + y)))))));
    }
}
