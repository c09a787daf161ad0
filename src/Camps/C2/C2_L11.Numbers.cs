using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten crabs carry Panda's bed round the world, and more come along for the ride. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    // Where they come by, who can't believe it, and what he gets to wear there.
    static readonly (Place Where, Mood Hour, string Who, Pose Does, string Hat)[] journey =
    [
        (Place.Beach, Mood.Day, "pip", Pose.Head, "nightcap"),
        (Place.Street, Mood.Day, "👮", Pose.Shout, "police cap"),
        (Place.Farm, Mood.Day, "🐄", Pose.Cheer, "farmer's hat"),
        (Place.Jungle, Mood.Day, "🐵", Pose.Laugh, "spy's hat"),
        (Place.Desert, Mood.Evening, "🐪", Pose.Stand, "🧢"),
        (Place.Castle, Mood.Evening, "👸", Pose.Wave, "king's crown"),
        (Place.Snow, Mood.Evening | Mood.Snow, "🐧", Pose.Cheer, "woolly-hat"),
        (Place.Forest, Mood.Night, "owl", Pose.Head, "wizard's hat"),
        (Place.Space, Mood.Night, "👽", Pose.Wave, "space suit's helmet"),
        (Place.Beach, Mood.Day, "🦀", Pose.Cheer, "nightcap"),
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
            (card.Position, card.Size) = (new(-600, -75), new(600, 190));
            mark.Opacity = 0;
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-175, 0), new(170, 170));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(90, 0), 70);
            var (where, hour, who, does, hat) = journey[i];
            number.Lying(AsOne(Landscape(new(where, hour), 1.3f, 0, 40), i == 9 ? Friend(who, 940, does, 1.35f, -390).Moves(750, -390, .2f, .5f) : Friend(who, 790, does, .95f, -400), Carried(i + 1, hat)));
        }
        return scene;
    }

    /// <summary>Ten crabs carry the bed, and more sit on it, five in a row. The tenth of these is their mum, who stands beside it.</summary>
    static Node Carried(int more, string hat = "nightcap")
    {
        var mum = more == 10;
        Vector2 Seat(int i) => new(-205 + i % 5 * 172, i < 5 ? -60 : 100);
        Node Comes(Vector2 to) => Pic("🦀", to.X + 900, to.Y, 205).Floating().Moves(to.X, to.Y, .1f, .7f).Sounds("fx:tap", .8f);
        return AsOne(
        [
            Group("bed", 0, 0, 0, 0,
            [
                Box(-600, 50, 620, 420, 90, "#C98A55", "#8F5A36"),
                Pic("pillow", -600, 130, 500).Floating(),
                (mum ? Friend("panda", -600, Pose.Head, 1, -140).Feels(Feeling.Surprised) : Friend("panda", -600, Pose.Hold, 1, -140, "🧸").Feels(Feeling.Asleep)).Wears(hat, 0).InAHole(),
                Box(-160, -175, 1520, 60, 30, "#C98A55", "#8F5A36"),
                Duvet(-600, -70, 640, 240, "#7FA8F5"),
            ]).Wobbles(.6f, .3f).Wobbles(-.6f, 1.2f),
            .. Enumerable.Range(0, 9).Take(more - 1).Select(i => Pic("🦀", Seat(i).X, Seat(i).Y, 205).Floating()),
            mum ? null : Comes(Seat(more - 1)),
            .. SideBySide(10, 151).Select((x, i) => Pic("🦀", x - 160, -285, 180).Bobs(0, 14, .2f + i % 2 * .3f)),
        ]);
    }

    public Node V5()
    {
        (int Number, Sprite Picture, string Names, float Size, int Columns, Backdrop Where)[] all =
        [
            (11, "🦀", "crabs", 230, 4, new(Place.Beach)),
            (13, "🐧", "penguins", 210, 5, new(Place.Snow)),
            (15, "🐙", "octopuses", 190, 5, new(Place.ShipDeck, Mood.Evening)),
            (20, "🐠", "fish", 185, 5, new(Place.Kelp)),
        ];
        var scene = Tracing([.. all.Select(what => ($"{what.Number}",
            new Word(what.Names, what.Picture, $"{Numbers.Capital(what.Number)} {what.Names}!", "")))]);
        var part = scene.Get<TracePart>()!;
        // One writes with a finger in the wet sand, and there is a lot of room for those who are counted.
        (scene["paper"].Position, scene["paper"].Size) = (new(-325, 90), new(650, 790));
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -825 }, host.Scale * .82f);
        var sand = scene["paper"].Get<Shape>()!;
        (sand.Color, sand.Bottom, sand.Radius, sand.Border, sand.BorderColor) = ("#FFE3AE", "#F3C585", 150, 34, "#FFF6E2");
        (part.pen!.penColour, part.guide!.Tint) = ("#B5703A", "#FFF8EA");
        // They come one by one while the number is written, and jump when it is done.
        Node[] crowds = [.. all.Select(what => Later(Group($"{what.Number}", 485, 90, 0, 0,
            // They hop about, and the last one is so glad that it turns over.
            InRows(what.Number, what.Columns, 820f / what.Columns, what.Number > 15 ? 182 : what.Columns == 4 ? 185 : 235).Select((at, k) =>
            {
                var one = Pic(what.Picture, at.X + k * 7 % 5 * 8 - 16, at.Y + k * 5 % 4 * 10 - 15, what.Size).Floating().Comes(.8f + k * .25f).Bobs(0, 50, 1.2f + k * .25f).Bobs(0, 40, 4.5f + k % 4 * .2f);
                return k == what.Number - 1 ? one.Turns(360, 1.4f + k * .25f, .8f) : one;
            }))))];
        // Each number is written somewhere else.
        Node[] places = [.. all.Select(what => Later($"{what.Number}", Landscape(what.Where, 3, 0, 920)))];
        scene.Lying(AsOne(places));
        foreach (var crowd in crowds) scene.Add(crowd);
        part.reward!.Destroy();
        part.reward = null;
        scene.Add(new Node("counts") { With = { new CountsAlong { Guide = part.guide, Crowds = [.. crowds, .. places] } } });
        part.pen!.Node.ToFront();
        part.pen.penPointer!.ToFront();
        return scene;
    }
}
