/*
 * Builds a colouring scene: a line asks for one animal to be painted, and six pots stand on
 * shelves at the right. The lines, places, paints and animal nodes share one index, taken from
 * figures, so entry 3 is the horse in all of them. V5 wires taps on animals to ClickItem and taps
 * on pots to ClickColor, each with its own index.
 */
namespace Kestova.Camps;

// Whoever gets a colour runs off, and leaves it everywhere.
public sealed partial class C1_L12
{
    public Node V5()
    {
        const float size = 760;
        var part = new C1_L12_V5();
        string[] paints = ["pink", "brown", "white", "grey", "black", "green"];
        (string Line, Backdrop Where, Color Paint)[] asked =
        [
            ("Paint the cat black.", new(Place.Street, Mood.Evening), "#2E3445"),
            ("Paint the dog white.", new(Place.Garden), "#FFFFFF"),
            ("Paint the pig pink.", new(Place.Farm, Mood.Evening), "#FF7FB2"),
            ("Paint the horse grey.", new(Place.Mountains), "#A9B4C4"),
            ("Paint the cow brown.", new(Place.LivingRoom) { Without = Furnishing.All }, "#8A5A3C"),
        ];
        Tell(part, [.. asked.Select(a => a.Line)]);
        // The painted sitting picture is kept in a variable because the running one names that
        // same node in Instead and takes its place. The dog has no washed picture here; it starts
        // out muddy.
        part.itemsTrans = [.. figures.Select((figure, i) =>
        {
            var waits = Pic($"{figure} sits", 0, 0, size);
            return Group(figure, 0, 0, size * .8f, size * .9f,
                new Shape { Color = Color.Clear },
                Group("pale", 0, 0, size, size, new Picture(i == Dog ? muddyDog : $"washed {figure} sits")),
                Later("right", waits),
                WrongSign(size * .5f),
                Later("runs", AsOne([new Instead { of = waits }, .. Tracks(asked[i].Paint), Pic($"{figure} jumps", 0, 60, size).Moves(-170, 110, 0, .7f)]))).Calls(part.ClickItem, i);
        })];
        // Six pots on three shelves.
        part.colorsTrans = Pots(paints);
        // Integer division makes the rows: pots 0 and 1 stand at 235, 2 and 3 at 15, 4 and 5 at
        // -205. The shelves below use the same step of 220, so change both together. A pot's index
        // is no animal's index: black is pot 4, but the black cat is animal 0.
        foreach (var (i, pot) in part.colorsTrans.Index()) pot.Position = new(i % 2 == 0 ? 665 : 845, 235 - i / 2 * 220);
        Node[] places = [.. asked.Select(a => Later(Landscape(a.Where, 1.2f, 0, 60)))];
        return Scene(part,
        [
            .. places,
            Friend("pip", -760, Pose.Hold, 1.15f, -430, "🖌️"),
            Group("things", 0, 0, World.Width, World.Height,
            [
                new HoldsAnswers(),
                new ThingsToPaint { things = part.itemsTrans, places = places, here = [.. asked.Select(_ => new Vector2(60, 20))], looksOn = [.. asked.Select(_ => new Vector2(-400, -160))] },
                .. part.itemsTrans,
            ]),
            Plank(585, -35, 34, 700),
            Plank(925, -35, 34, 700),
            .. SideBySide(3, 220).Select(y => Plank(755, y - 75, 380, 40)),
            .. part.colorsTrans.Select((pot, i) => pot.Calls(part.ClickColor, i)),
            part.wrongSignTrans = WrongSign(170),
            part.brushTrans = Brush(paints),
        ]);

        // Five prints at x 330, 170, 10, -150 and -310, with y switching between -310 and -240
        // like left and right feet.
        static IEnumerable<Node> Tracks(Color paint) => Enumerable.Range(0, 5).Select(i => Paint(paint, 330 - i * 160, -310 + i % 2 * 70, 170, 80));
    }
}
