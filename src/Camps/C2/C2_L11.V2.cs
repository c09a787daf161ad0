/*
 * Teaches the numbers from eleven to twenty as ten pages, each a bus with ten at its windows and
 * one to ten more on top. V2 lets InGroups make the pages, then goes through them, changes their
 * ready-made card and lays landscape and bus behind it. Rides draws the bus for a given surplus
 * and calls TenSeats for the windows. The position in journey ties page, place and passengers
 * together.
 */
namespace Kestova.Camps;

// A bus with ten seats travels round the world. Wherever it comes it's full, and more would like to ride along.
public sealed partial class C2_L11
{
    /// <summary>
    /// Entry i belongs to the number 11 + i, so there have to be as many as there are pages; with
    /// fewer, journey[i] throws.
    /// </summary>
    static readonly (Place Where, Mood Hour, string Who)[] journey =
    [
        (Place.Beach, Mood.Day, TheCrab),
        (Place.Street, Mood.Day, "🐦"),
        (Place.Farm, Mood.Day, "🐖"),
        (Place.Jungle, Mood.Day, "🦜"),
        (Place.Castle, Mood.Night, "🦉"),
        (Place.Sea, Mood.Evening, "🦆"),
        (Place.Snow, Mood.Evening | Mood.Snow, "🐧"),
        (Place.Forest, Mood.Night, "🦔"),
        (Place.Space, Mood.Night, "👽"),
        (Place.Beach, Mood.Evening, TheCrab),
    ];

    public Node V2()
    {
        // One word on a page, so that page[0] below is the number's own node. The sentence is put
        // together from the parts, as in "Thirteen. Ten and three!", and only twenty greets Mum.
        var scene = InGroups(
            [.. Enumerable.Range(11, 10).Select(i => new Word(
                Numbers.Word(i),
                Numbers.Picture(i),
                $"{Numbers.Capital(i)}. Ten and {Numbers.Word(i - 10)}!{(i == 20 ? " Hello, Mum!" : "")}",
                ""))],
            1);
        foreach (var (i, number) in scene.Children.Select(page => page[0]).Index())
        {
            // Rides brings its own Panda, in bed or awake, so the one of the page has to go.
            number["panda"].Destroy();
            // It is painted on the bus.
            var card = number["card"];
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            // It is only made invisible and stays in the page. The card then gets the place and
            // size of the cream board in Rides, (0, -238) and 800 by 150; move one and the other
            // has to follow.
            number["right"].Opacity = 0;
            (card.Position, card.Size) = (new(0, -238), new(800, 150));
            (card.Below<Picture>()!.Node.Position, card.Below<Picture>()!.Node.Size) = (new(-230, 0), new(142, 142));
            (card.Below<Label>()!.Node.Position, card.Below<Label>()!.FontSize) = (new(85, 0), 84);
            var (where, hour, who) = journey[i];
            // The zoom goes round 1.2, 1.4, 1.6 and the shift changes between -150 and 150, so
            // that neighbouring pages differ. The water stands 300 higher at sea than elsewhere.
            number.Lying(AsOne(Landscape(new(where, hour), 1.2f + i % 3 * .2f, i % 2 * 300 - 150, 40), Rides(i + 1, who),
                Stretched("scenery/sea", 0, where == Place.Sea ? -600 : -900, 2000, 520)));
        }
        return scene;
    }

    /// <summary>Ten seats in a row, and somebody looks out of each window.</summary>
    static Node TenSeats(string who, float y) => AsOne(
    [
        .. SideBySide(10, 175).Select((x, i) => Group("window", x, y, 160, 200, new Mask { Radius = 62 }, new Shape { Color = "#D6F1FF", Bottom = "#8FD0F2", Radius = 62, Border = 9, BorderColor = "#FFF6DD" },
            Pic(who == TheCrab ? who : Doing(who, i % 3 == 1 ? Pose.Laugh : Pose.Stand), 0, -6, who == TheCrab ? 168 : 186).Bobs(0, 16, .2f + i * .12f))),
    ]);

    /// <summary>Ten have a seat in the long bus, and more of them ride on its roof beside Panda's bed. For ten more Panda's mum comes with another bus.</summary>
    static Node Rides(int more, string who, string says = "")
    {
        // The bus body reaches up to -130 + 205 = 75, so whoever stands at 72 is just behind its
        // edge.
        const float Roof = 72;
        Pose[] poses = [Pose.Cheer, Pose.Wave, Pose.Stand, Pose.Laugh];
        // The more there are, the closer and smaller they get, within 1340. Up to three keep the
        // full step of 440; four have 335 each at a size of 370, so they overlap a little.
        var (step, size) = (Math.Min(1340f / more, 440), more switch { 1 => 440, < 4 => 410, 4 => 370, 5 => 330, 6 => 290, 7 => 250, 8 => 225, _ => 200 });
        var up = who == TheCrab ? .34f : .44f;
        // Those on the roof are listed before the body, which therefore covers their lower edge.
        // With ten, the second bus with its own ten seats comes down from 700 instead of single
        // riders.
        return Group("bus", 0, 0, 0, 0,
        [
            .. more == 10
                ? [AsOne(Friend("panda", -330, Pose.Cheer, .5f, Roof + 165).InAHole().Feels(Feeling.Laughs), Friend("panda", -90, Pose.Wave, .62f, Roof + 125).InAHole().Dressed("#F58FB0"),
                    Box(0, Roof + 115, 1830, 260, 90, "#8FD3F5", "#4A94D6"), TenSeats(who, Roof + 125)).At(0, 700).Moves(0, 0, .1f, .6f).Sounds("fx:bounce", .6f)]
                : SideBySide(more, step).Select((x, i) =>
                {
                    // Steps of three through four poses give any four neighbours four different
                    // ones: with four riders Cheer, Laugh, Stand, Wave. The 240 moves the row to
                    // the right and leaves room for the bed at -660.
                    var one = Pic(Doing(who, poses[(i * 3 + more) % poses.Length]), 240 + x, Roof + size * up, size);
                    // The last in the row is the one who is new on this page, so only that one
                    // arrives and hops.
                    return i == more - 1 ? one.Comes(.2f).Bobs(0, 60, .7f).Sounds("fx:tap", .3f) : one;
                }).Prepend(Friend("panda", -660, Pose.SleepInBed, .56f, Roof).Floating()),
            .. SideBySide(4, 470).Select(x => AsOne(Oval(x, -345, 150, 150, "#43557A", "#2B3A5C"), Oval(x, -345, 62, 62, "#FFD65C", "#F2A53A"))),
            Box(0, -130, 1850, 410, 100, "#FFDF6E", "#F29A3A"), Box(0, -238, 1850, 90, 0, "#F2647A", "#D94B62"), TenSeats(who, -50),
            Box(0, -238, 800, 150, 40, "#FFF6DD", "#FFE6B0"), Text(says, 110, 0, -238, 800, 150, weight: 800),
            Oval(885, -235, 50, 90, "#FFFBE0", "#FFE27A"), Oval(-885, -235, 50, 90, "#FFD65C", "#F2A53A"),
        ]);
    }
}
