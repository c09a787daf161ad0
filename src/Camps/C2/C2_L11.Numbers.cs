/*
 * Builds two scenes for the numbers eleven to twenty. In V2 each number has a page with a bus:
 * journey picks the landscape and the passengers, TenSeats fills the windows and Rides adds those
 * above ten. In V5 four numbers are written on the ground while as many animals gather, and then
 * play. Both take a ready-made scene from InGroups or Tracing and rearrange pieces they find by
 * name or component, so they depend on how those helpers name and nest them.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A bus with ten seats travels round the world. Wherever it comes it's full, and more would like to ride along. And numbers in the sand, with as much of something as they say.
public sealed partial class C2_L11
{
    /// <summary>
    /// The order is the link: V2 reads entry i for the number i + 11, so sixteen gets entry 5, the
    /// ducks on the evening sea. With fewer than ten entries that lookup would throw.
    /// </summary>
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
        // Here i is the number itself, so 13 is told as ten and three, and 20 alone gets the
        // greeting. The closing 1 puts one number on a page, which is why the loop below reads
        // just page[0].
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
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            // This one is hidden but stays in the tree. The card then takes the place and size of
            // the sign box in Rides, 800 by 150 at (0, -238); if one moves, the other must follow.
            number["right"].Opacity = 0;
            (card.Position, card.Size) = (new(0, -238), new(800, 150));
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-230, 0), new(142, 142));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(85, 0), 84);
            var (where, hour, who) = journey[i];
            number.Lying(AsOne(Landscape(new(where, hour), 1.2f + i % 3 * .2f, i % 2 * 300 - 150, 40), Rides(i + 1, who),
                Stretched("scenery/sea", 0, where == Place.Sea ? -600 : -900, 2000, 520)));
        }
        return scene;
    }

    /// <summary>Ten seats in a row, and somebody looks out of each window.</summary>
    static Node TenSeats(string who, float y) => AsOne(
    [
        .. SideBySide(10, 175).Select((x, i) => Group("window", x, y, 160, 200, new Mask { Radius = 62 }, new Shape { Color = "#D6F1FF", Bottom = "#8FD0F2", Radius = 62, Border = 9, BorderColor = "#FFF6DD" },
            Pic(who == "🦀" ? who : Doing(who, i % 3 == 1 ? Pose.Laugh : Pose.Stand), 0, -6, who == "🦀" ? 168 : 186).Floating().Bobs(0, 16, .2f + i * .12f))),
    ]);

    /// <summary>Ten have a seat in the long bus, and more of them ride on its roof beside Panda's bed. For ten more their mum puts another bus on it.</summary>
    static Node Rides(int more, string who, string says = "")
    {
        const float Roof = 72;
        Pose[] poses = [Pose.Cheer, Pose.Wave, Pose.Stand, Pose.Laugh];
        // Riders share a width of 1340 but stand at most 440 apart: three get 440, four get 335,
        // nine about 149. Pictures shrink more slowly than the gaps, so from four riders on they
        // overlap.
        var (step, size) = (Math.Min(1340f / more, 440), more switch { 1 => 440, < 4 => 410, 4 => 370, 5 => 330, 6 => 290, 7 => 250, 8 => 225, _ => 200 });
        var up = who == "🦀" ? .34f : .44f;
        // Later pieces cover earlier ones, so the body hides the tops of the wheels and the edge
        // where the riders stand. With ten more, a whole second bus drops from 700 above instead;
        // its box ends at 57, just under the roof line of 72.
        return Group("bus", 0, 0, 0, 0,
        [
            .. more == 10
                ? [AsOne(Box(0, Roof + 115, 1830, 260, 90, "#8FD3F5", "#4A94D6"), TenSeats(who, Roof + 125), Friend("panda", -330, Pose.Cheer, .36f, Roof + 240).Feels(Feeling.Surprised).Floating(), Friend(who, 260, Pose.Cheer, .62f, Roof + 240).Floating()).At(0, 700).Moves(0, 0, .1f, .6f).Sounds("fx:bounce", .6f)]
                : SideBySide(more, step).Select((x, i) =>
                {
                    // As 3 and 4 share no divisor, neighbours get different poses, and adding more
                    // shifts the start: two riders show Stand, then Wave. The last rider alone
                    // pops in late, as the one who completes the number.
                    var one = Pic(Doing(who, poses[(i * 3 + more) % poses.Length]), 240 + x, Roof + size * up, size).Floating();
                    return i == more - 1 ? one.Comes(.2f).Bobs(0, 60, .7f).Sounds("fx:tap", .3f) : one;
                }).Prepend(Friend("panda", -660, Pose.SleepInBed, .56f, Roof).Floating()),
            .. SideBySide(4, 470).Select(x => AsOne(Oval(x, -345, 150, 150, "#43557A", "#2B3A5C"), Oval(x, -345, 62, 62, "#FFD65C", "#F2A53A"))),
            Box(0, -130, 1850, 410, 100, "#FFDF6E", "#F29A3A"), Box(0, -238, 1850, 90, 0, "#F2647A", "#D94B62"), TenSeats(who, -50),
            Box(0, -238, 800, 150, 40, "#FFF6DD", "#FFE6B0"), Text(says, 110, 0, -238, 800, 150, weight: 800),
            Oval(885, -235, 50, 90, "#FFFBE0", "#FFE27A"), Oval(-885, -235, 50, 90, "#FFD65C", "#F2A53A"),
        ]);
    }

    public Node V5()
    {
        var scene = Tracing([.. new[] { (11, "crabs"), (13, "penguins"), (15, "octopuses"), (20, "fish") }
            .Select(what => ($"{what.Item1}", new Word(what.Item2, "💦", $"{Numbers.Capital(what.Item1)} {what.Item2}!", "")))]);
        var part = scene.Get<TracePart>()!;
        // One writes with a finger on the ground itself, and there is a lot of room for those who are counted.
        (scene["paper"].Position, scene["paper"].Size) = (new(-330, 70), new(650, 860));
        var ground = scene["paper"].Get<Shape>()!;
        (ground.Color, ground.Bottom, ground.Border, ground.Shadow) = (Color.Clear, Color.Clear, 0, 0);
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -800 }, host.Scale * .9f);
        (part.pen!.penColour, part.guide!.Tint) = ("#B5703A", "#FFF8EA");
        part.reward!.Position = new(0, -1500);

        // While the number is written they come one by one, and stand as it is written; then they play with it.
        static Vector2[] One(float x, int number = 5) => [.. SideBySide(number, 4f / (number - 1)).Select(y => new Vector2(x, -y))];
        // Places are counted in steps from (500, 95), and their order is the order of arrival, .25
        // apart: the twentieth fish starts at .8 + 19 × .25 = 5.55.
        static Node Comes(Sprite who, float size, float step, params IEnumerable<Vector2> places) => AsOne(places.Select((at, i) =>
            Pic(who, 500 + at.X * step, 95 + at.Y * step, size).Floating().Comes(.8f + i * .25f).Bobs(0, 50, 1.2f + i * .25f)));
        static Node Plays(Sprite who, float size, params IEnumerable<Vector2> places) => AsOne(places.Select((at, i) =>
            Pic(who, at.X, at.Y, size).Floating().Bobs(0, 50, .1f + i % 4 * .15f).Bobs(0, 50, 1 + i % 4 * .15f)));
        static Vector2[] Round(int number, float x, float y, float wide, float high) => [.. Enumerable.Range(0, number).Select(i => new Vector2(x + wide * MathF.Sin(i * MathF.Tau / number), y + high * MathF.Cos(i * MathF.Tau / number)))];
        // Each list follows the stroke of its digit, and its length completes the count with the
        // other digit: 5 + 8 for 13, 5 + 10 for 15, 10 + 10 for 20.
        Vector2[] three = [new(-.5f, 1.75f), new(.45f, 2.1f), new(1.3f, 1.4f), new(.75f, .35f), new(1.45f, -.6f), new(1.25f, -1.65f), new(.3f, -2.1f), new(-.6f, -1.7f)],
            five = [new(1.5f, 2), new(.5f, 2), new(-.45f, 2), new(-.5f, 1), new(.35f, .6f), new(1.3f, .2f), new(1.65f, -.75f), new(1.15f, -1.65f), new(.2f, -2.05f), new(-.7f, -1.7f)],
            two = [new(-2.6f, 1.4f), new(-2, 2.1f), new(-1, 2.05f), new(-.5f, 1.2f), new(-.8f, .25f), new(-1.45f, -.5f), new(-2.1f, -1.25f), new(-2.6f, -2.05f), new(-1.6f, -2.05f), new(-.6f, -2.05f)];
        // The pairs stand in the order of the numbers given to Tracing, first the writing, then
        // the play, and both halves show the full count. In play, 11 is a ring of ten and one
        // apart, 13 is 7 + 5 + 1, 15 is a pile of 5 + 4 + 3 + 2 + 1, and 20 is 1 + 3 + 4 + 5 + 3 +
        // 1 + 3.
        return scene.In(
            (AsOne(Landscape(new(Place.Beach), 3, 0, 920), Comes("🦀", 210, 150, [.. One(-.9f), .. One(.9f, 6)])),
                AsOne(Landscape(new(Place.Beach, Mood.Night), 3, 0, 920), Pic("🔥", 500, 30, 330), Plays("🦀", 230, [.. Round(10, 500, 20, 330, 265), new(-310, 330)]))),
            (AsOne(Landscape(new(Place.Snow), 3, 0, 920), Comes("🐧", 190, 150, [.. One(-1.8f), .. three])),
                AsOne(Landscape(new(Place.Snow, Mood.Evening), 1.3f, 0, 0), Oval(520, -560, 1500, 1240, "#FFFFFF", "#B9D3F0"),
                    Plays("🐧", 240, [.. SideBySide(7, 128).Concat(SideBySide(5, 160)).Select((x, i) => new Vector2(465 + x, (i < 7 ? 150 : -90) - x * x / 1300)), new(-310, 330)]))),
            (AsOne(Landscape(new(Place.ShipDeck), 3, 0, 920), Comes("🐙", 200, 150, [.. One(-1.8f), .. five])),
                AsOne(Landscape(new(Place.ShipDeck, Mood.Evening), 1.4f, 0, 120), Plays("🐙", 205, Enumerable.Range(0, 5).SelectMany(up => SideBySide(5 - up, 170).Select(x => new Vector2(490 + x, -270 + up * 145)))))),
            (AsOne(Landscape(new(Place.Kelp), 3, 0, 920), Comes("🐠", 150, 138, [.. two.Concat(Round(10, 1.75f, 0, 1.15f, 2.05f)).Select(at => at - new Vector2(.3f, 0))])),
                // Twenty small ones are one big fish.
                AsOne(Landscape(new(Place.UnderSea), 1.3f, 0, 0), Plays("🐠", 135, new[] { 1, 3, 4, 5, 3, 1, 3 }.SelectMany((high, column) => SideBySide(high, 145).Select(y => new Vector2(115 + column * 128, 60 + y)))))));
    }
}
