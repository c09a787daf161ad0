using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten crabs carry Panda's bed round the world, and more come along for the ride. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    // Where they come by, who can't believe it, and what he gets to wear there.
    static readonly (Place Where, Mood Hour, string Who, Pose Does, float Size, string Hat)[] journey =
    [
        (Place.Beach, Mood.Day, "pip", Pose.Head, 1.5f, "nightcap"),
        (Place.Street, Mood.Day, "👮", Pose.Shout, 1.1f, "police cap"),
        (Place.Farm, Mood.Day, "🐄", Pose.Cheer, 1.1f, "farmer's hat"),
        (Place.Jungle, Mood.Day, "🐵", Pose.Laugh, 1.4f, "spy's hat"),
        (Place.Desert, Mood.Evening, "🐪", Pose.Stand, 1.4f, "🧢"),
        (Place.Castle, Mood.Evening, "👸", Pose.Wave, 1.1f, "king's crown"),
        (Place.Snow, Mood.Evening | Mood.Snow, "🐧", Pose.Cheer, 1.5f, "woolly-hat"),
        (Place.Forest, Mood.Night, "owl", Pose.Head, 1.5f, "wizard's hat"),
        (Place.Space, Mood.Night, "👽", Pose.Wave, 1.4f, "space suit's helmet"),
        (Place.Beach, Mood.Day, "🦀", Pose.Cheer, 1.35f, "nightcap"),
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
            (card.Position, card.Size) = (new(-600 * side, -10), new(600, 190));
            mark.Opacity = 0;
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-175, 0), new(170, 170));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(90, 0), 70);
            var (where, hour, who, does, size, hat) = journey[i];
            var passer = Friend(who, (i == 9 ? 1300 : 650) * side, does, size, -400);
            if (side < 0) passer.FacingRight();
            if (i == 9) passer.Moves(650 * side, -400, .2f, .6f);
            number.Lying(AsOne(Landscape(new(where, hour), 1.3f + i % 3 * .3f, -150 * side, 40 + i % 3 * 50), passer, Carried(i + 1, hat, side)));
        }
        return scene;
    }

    /// <summary>Ten crabs carry the bed, five and five, and more climb on one another at its foot. The tenth of these is their mum, who stands beside it.</summary>
    static Node Carried(int more, string hat = "nightcap", int side = 1)
    {
        var mum = more == 10;
        Node Rider(int i) => Pic("🦀", (i % 3 * 178 - 165) * side, i / 3 * 145, 225).Floating();
        return AsOne(
        [
            .. InRows(10, 5, 220, 112, -310 * side, -256).Select((at, i) => Pic("🦀", at.X, at.Y, 215).Floating().Bobs(0, 14, .2f + i % 2 * .3f)),
            Group("bed", 0, 0, 0, 0,
            [
                Box(-600 * side, 115, 620, 420, 90, "#C98A55", "#8F5A36"),
                Pic("pillow", -600 * side, 195, 500).Floating(),
                (mum ? Friend("panda", -600 * side, Pose.Head, 1, -75).Feels(Feeling.Surprised) : Friend("panda", -600 * side, Pose.Hold, 1, -75, "🧸").Feels(Feeling.Asleep)).Wears(hat, 0).InAHole(),
                Box(-310 * side, -110, 1220, 60, 30, "#C98A55", "#8F5A36"),
                Duvet(-600 * side, -5, 640, 240, "#7FA8F5"),
            ]).Wobbles(.6f, .3f).Wobbles(-.6f, 1.2f),
            .. Enumerable.Range(0, Math.Min(more, 9)).Select(i => i == more - 1 ? Rider(i).Comes(.2f).Bobs(0, 60, .7f).Sounds("fx:tap", .3f) : Rider(i)),
        ]);
    }

    public Node V5()
    {
        (int Number, Sprite Picture, string Names, float Size, int Columns, Backdrop Where)[] all =
        [
            (11, "🦀", "crabs", 230, 4, new(Place.Beach)),
            (13, "🐧", "penguins", 210, 5, new(Place.Snow)),
            (15, "🐙", "octopuses", 215, 5, new(Place.ShipDeck, Mood.Evening)),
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
                var stands = what.Number == 15 ? at : at + new Vector2(k * 7 % 5 * 8 - 16, k * 5 % 4 * 10 - 15);
                var one = Pic(what.Picture, stands.X, stands.Y, what.Size).Floating().Comes(.8f + k * .25f).Bobs(0, 50, 1.2f + k * .25f).Bobs(0, 40, 4.5f + k % 4 * .2f);
                return k == what.Number - 1 ? one.Turns(360, 1.4f + k * .25f, .8f) : one;
            }))))];
        // Each number is written somewhere else.
        Node[] places = [.. all.Select(what => Later($"{what.Number}", what.Number == 15 ? Benches(what.Where) : Landscape(what.Where, 3, 0, 920)))];
        scene.Lying(AsOne(places));
        foreach (var crowd in crowds) scene.Add(crowd);
        part.reward!.Destroy();
        part.reward = null;
        scene.Add(new Node("counts") { With = { new CountsAlong { Guide = part.guide, Crowds = [.. crowds, .. places] } } });
        part.pen!.Node.ToFront();
        part.pen.penPointer!.ToFront();
        return scene;
    }

    /// <summary>On deck there are three benches, one above the other.</summary>
    static Node Benches(Backdrop deck) => AsOne(
    [
        Landscape(deck, 1.4f, 0, 120),
        Box(75, -60, 40, 660, 12, "#A9704A", "#6E4428"), Box(895, -60, 40, 660, 12, "#A9704A", "#6E4428"),
        .. new[] { 235, 0, -235 }.Select(y => Box(485, y - 20, 900, 44, 16, "#C98A55", "#8F5A36")),
    ]);
}
