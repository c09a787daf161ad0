using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda's bed travels round the world, and wherever it comes ten carry it and more ride along. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    // Who lives there carries the bed, and some fly with it.
    static readonly (Place Where, Mood Hour, string Who, bool Flies, string Hat)[] journey =
    [
        (Place.Beach, Mood.Day, "🦀", false, "nightcap"),
        (Place.Street, Mood.Day, "🐦", true, "police cap"),
        (Place.Farm, Mood.Day, "🐖", false, "farmer's hat"),
        (Place.Jungle, Mood.Day, "🦜", true, "spy's hat"),
        (Place.Castle, Mood.Night, "🦉", true, "king's crown"),
        (Place.Sea, Mood.Evening, "🦆", false, "🧢"),
        (Place.Snow, Mood.Evening | Mood.Snow, "🐧", false, "woolly-hat"),
        (Place.Forest, Mood.Night, "🦔", false, "wizard's hat"),
        (Place.Space, Mood.Night, "👽", false, "space suit's helmet"),
        (Place.Beach, Mood.Evening, "🦀", false, "nightcap"),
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
            // It is sewn on his blanket.
            var (card, mark) = (number["card"], number["right"]);
            card.Get<Shape>()!.Color = Color.Clear;
            // Each time the bed comes from the other side.
            var side = i % 2 == 0 ? 1 : -1;
            var (where, hour, who, flies, hat) = journey[i];
            (card.Position, card.Size) = (new(-600 * side, flies ? -210 : 50), new(600, 190));
            mark.Opacity = 0;
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-175, 0), new(170, 170));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(90, 0), 70);
            number.Lying(AsOne(Landscape(new(where, hour), i == 9 ? 2.2f : flies ? 1.7f : 1.3f + i % 3 * .3f, -150 * side, flies ? -250 : 40 + i % 3 * 50),
                Stretched("scenery/sea", 0, where == Place.Sea ? -330 : -900, 2000, 520), Carried(i + 1, who, flies, hat, side)));
        }
        return scene;
    }

    /// <summary>Ten carry the bed, or fly with it, and more of them ride at its foot. The tenth of these is the crabs' mum.</summary>
    static Node Carried(int more, string who, bool flies = false, string hat = "nightcap", int side = 1)
    {
        var bed = flies ? -200 : 60;
        // A few are large, and many stand on one another. Each has a face of its own.
        var size = more switch { 1 => 560, 2 => 500, 3 => 450, 4 => 370, 5 => 310, 10 => 235, _ => 270 };
        var below = more switch { < 6 => more, 6 or 7 => 4, _ => 5 };
        Pose[] poses = [Pose.Cheer, Pose.Wave, Pose.Stand, Pose.Laugh];
        Node Rider(int i)
        {
            if (more == 10 && i == 9) return Friend("🦀", 650 * side, Pose.Cheer, 1.15f, bed - 60);
            var (row, at, inRow) = more == 10 ? (i / 3, i % 3, 3) : i < below ? (0, i, below) : (1, i - below, more - below);
            var wide = 1150f / Math.Max(below, 3);
            var (x, up) = more == 10 ? (at * 190 - 165, 150) : (305 + (at - (inRow - 1) / 2f) * wide, 185);
            return Pic(more == 10 ? who : Doing(who, poses[(i * 3 + more) % poses.Length]), x * side, bed - 65 + size * (who == "🦀" && more < 10 ? .34f : .42f) + row * up, size).Floating();
        }
        return AsOne(
        [
            .. Enumerable.Range(0, flies ? 5 : 0).Select(i => Box((i * 370 - 740) * side, 40, 7, 600, 3, "#FFF3D6")),
            Group("bed", 0, bed, 0, 0,
            [
                Box(-600 * side, 95, 620, 380, 90, "#C98A55", "#8F5A36"),
                Pic("pillow", -600 * side, 165, 480).Floating(),
                (more == 10 ? Friend("panda", -600 * side, Pose.Head, 1, -95).Feels(Feeling.Surprised) : Friend("panda", -600 * side, Pose.Hold, 1, -95, "🧸").Feels(Feeling.Asleep)).Wears(hat, 0).InAHole(),
                Box(920 * side, -100, 60, 270, 26, "#C98A55", "#8F5A36"), Box(-890 * side, -160, 60, 130, 26, "#C98A55", "#8F5A36"),
                Box(0, -85, 1800, 60, 24, "#FFFFFF", "#D5DFF2"),
                Box(0, -125, 1880, 50, 22, "#C98A55", "#8F5A36"),
                Duvet(-600 * side, -15, 640, 240, "#7FA8F5"),
            ]).Wobbles(.6f, .3f).Wobbles(-.6f, 1.2f),
            // Two rows of five: one sees that it's ten.
            .. Enumerable.Range(0, 10).Select(i => Pic(who == "👽" ? Doing(who, Pose.Stand) : who, (i % 5 * 370 - 740) * side, (flies ? 415 : -175) - i / 5 * 155, 205).Floating().Bobs(0, 16, .2f + i % 2 * .3f)),
            .. Enumerable.Range(0, more).Select(i => i == more - 1 ? Rider(i).Comes(.2f).Bobs(0, 60, .7f).Sounds("fx:tap", .3f) : Rider(i)),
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
