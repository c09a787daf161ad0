using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten crabs and some more: Panda sleeps on the beach all day. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    // From his feet over his ears to his nose.
    static readonly Vector2[] onPanda = [new(-778, 200), new(-664, 265), new(-554, 310), new(-448, 340), new(-340, 355), new(-230, 350), new(-118, 365), new(-5, 410), new(112, 275), new(-52, -75)];

    public Node V2()
    {
        var scene = InGroups(
            [.. Enumerable.Range(11, 10).Select(i => new Word(
                Numbers.Word(i),
                Numbers.Picture(i),
                $"{Numbers.Capital(i)}. Ten and {Numbers.Word(i - 10)}!",
                ""))],
            1);
        foreach (var (i, number) in scene.Children.Select(page => page[0]).Index())
        {
            number["panda"].Destroy();
            number["card"].Position = number["right"].Position = new(620, 130);
            number["card"].Below<Label>()!.FontSize = 76;
            number.Lying(OnTheBeach(i + 1));
        }
        return scene;
    }

    // Every other crab brings him something to wear.
    static readonly string[] presents = ["👟", "👖", "👕", "🧣", "🧤"];

    // The sun goes down, and nobody wakes him; but the tenth sits on his nose.
    static Node OnTheBeach(int more)
    {
        var hour = more switch { < 5 => Mood.Day, < 8 => Mood.Evening, _ => Mood.Night };
        return AsOne(
        [
            // From above, so that he lies on the sand.
            Landscape(new(Place.Beach, hour), 2 + more * .03f, 0, 560),
            Box(-330, -170, 1150, 90, 44, "#FF9FB0", "#E97A92"),
            Friend("panda", -330, Pose.Sleep, 1.75f, -190).Feels(more == 10 ? Feeling.Surprised : Feeling.Asleep).PutsOn([.. presents.Take(more / 2)]),
            .. onPanda.Take(more - 1).Select(at => Pic("🦀", at.X, at.Y, 140).Floating()),
            Pic("🦀", 1050, -220, 140).Floating().Moves(300, -220, .1f, .5f).Moves(onPanda[more - 1].X, onPanda[more - 1].Y, .6f, .5f).Sounds("fx:tap", 1),
            .. SideBySide(10, 182).Select(x => Pic("🦀", x, -290, 168)),
        ]);
    }

    public Node V5()
    {
        (int Number, Sprite Picture, string Names, float Size, int Columns, Backdrop Where)[] all =
        [
            (11, "🦀", "crabs", 230, 4, new(Place.Beach)),
            (13, "🐧", "penguins", 210, 5, new(Place.Snow)),
            (15, "🐙", "octopuses", 190, 5, new(Place.ShipDeck, Mood.Evening)),
            (20, "🐠", "fish", 185, 5, new(Place.Beach, Mood.Evening)),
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
        Node[] places = [.. all.Select(what => Later($"{what.Number}", Landscape(what.Where, 2.4f, 0, 560)))];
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
