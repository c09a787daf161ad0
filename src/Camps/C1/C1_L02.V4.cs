/*
 * Tells a story in which one bee visits one to five sunflowers, is happy and falls asleep. V4 sets
 * out the spoken lines and the scene, then lays a layer over it with the later flower pages, the
 * bee and her bed. An animator with one motion for each landing moves her and swaps those pages,
 * so flight and pictures keep time. The small methods after V4 build one page each. Lines,
 * landings, pages and motions match by their order alone, so a change to one list must be made in
 * the others too.
 */
namespace Kestova.Camps;

// A bee finds flowers where nobody looks for them, and gets rounder with each page.
public sealed partial class C1_L02
{
    // Where she is at the end of each page; she comes from the left.
    static readonly Vector2[] landings = [new(270, 240), new(330, 330), new(440, 330), new(600, 250), new(-330, 330), new(330, 120), new(0, 40)];

    public Node V4()
    {
        var part = new C1_L02_V4();
        Tell(part,
            "One flower for the bee.", "Two flowers for the bee.", "Three flowers for the bee.", "Four flowers for the bee.",
            "Five flowers for the bee.", "The bee is happy.", "Good night, little bee!");
        // The five named nodes are empty and only hold places in the order; the pictures for them
        // come from the found pages in the flight layer.
        var scene = Scene(part, new Backdrop(Place.Meadow), OneInTheMeadow(),
            new Node("two"), new Node("three"), new Node("four"), new Node("five"), new Node("happy"), InTheFlower(false), InTheFlower(true));
        scene[0].LocalPosition = new(2050, 0);

        // The next flowers are there as soon as she sets off for them.
        Node[] found = [TwoInBoots(), ThreeOnACow(), FourInABoat(), FiveForHer(Pose.Hold), FiveForHer(Pose.Laugh)];
        // Tracks find their nodes by name, so the names must be set before the loop reads
        // page.Name. The last two pages come from the same method, and the index tells them apart.
        foreach (var (i, page) in found.Index()) (page.Name, page.Opacity) = ($"page {i + 1}", 0);
        var bee = Big("🐝", 0, 60, 250);
        part.flyAnimator = new Animator { First = "0" };
        for (var i = 0; i < landings.Length; i++)
        {
            var (from, to) = (i == 0 ? new(-1100, 230) : landings[i - 1], landings[i]);
            // The top of the arc lies 90 above the higher end: between 240 and 330 she first rises
            // to 420. Flight 5 has heights of its own.
            var high = Math.Max(from.Y, to.Y) + 90;
            // Place and size start where the previous motion left them, or she would jump. In
            // flight 2 her width grows from 1.16 to 1.24 by 1.3, after she has landed, while her
            // height stays 1. Page "three" is fully there at .15 and "two" goes only at .16, so
            // there is no gap between them. Pillow and blanket stay at 0 until flight 6, where
            // they appear between 1.1 and 1.4.
            part.flyAnimator.Motions.Add(new()
            {
                Name = $"{i}",
                Length = 1.8f,
                Tracks =
                [
                    Track.Of("🐝", Moves.X, (0, from.X), (1, to.X)),
                    // After five flowers she can't fly straight, turns a somersault, and at last lies on her back in a flower.
                    i == 5
                        ? Track.Of("🐝", Moves.Y, (0, from.Y), (.2f, 390), (.4f, 200), (.6f, 400), (.8f, 210), (1, to.Y))
                        : Track.Of("🐝", Moves.Y, (0, from.Y), (.5f, high), (1, to.Y)),
                    i switch
                    {
                        5 => Track.Of("🐝", Moves.Turn, (0, 0), (1, 0), (1.7f, 360)),
                        6 => Track.Of("🐝", Moves.Turn, (0, 0), (.6f, 0), (1, 172)),
                        _ => Track.Of("🐝", Moves.Turn, (0, 0), (.3f, 12), (1, 0)),
                    },
                    // When she is happy, she comes near.
                    Track.Of("🐝", Moves.ScaleX, (0, Round(i) * Near(i - 1)), (1, Round(i) * Near(i)), (1.3f, Round(i + 1) * Near(i))),
                    Track.Of("🐝", Moves.ScaleY, (0, Near(i - 1)), (1, Near(i))),
                    // The bee of the picture looks to the left.
                    Track.Of("🐝", Moves.Flip, (0, to.X >= from.X ? 180 : 0)),
                    .. found.Select((page, n) => Track.Of(page.Name, Moves.Opacity, n + 1 == i ? [(0, 0), (.15f, 1)] : n + 2 == i ? [(0, 1), (.15f, 1), (.16f, 0)] : [(0, 0)])),
                    .. new[] { "pillow", "blanket" }.Select(bed => Track.Of(bed, Moves.Opacity,
                        (0, 0), (i == 6 ? 1.1f : 0, 0), (i == 6 ? 1.4f : .1f, i == 6 ? 1 : 0))),
                ],
            });
        }
        // A petal is her blanket.
        var pillow = Group("pillow", 0, 35, 330, 150, new Shape { Color = "#FFFDF5", Bottom = "#F3E3C4", Radius = 75, Touchable = false });
        var blanket = Group("blanket", 0, -62, 250, 74, new Shape { Color = "#FFD84A", Bottom = "#F2A52A", Radius = 37, Touchable = false });
        pillow.Opacity = blanket.Opacity = 0;
        // Later pieces cover earlier ones: the bee lies on the pillow and under the blanket, and
        // all three are in front of the pages.
        part.flyObj = scene.Add(Later(new Node("flight") { With = { found, pillow, bee, blanket, part.flyAnimator } }.Fill()));
        return scene;

        static float Near(int page) => page == 5 ? 2 : 1;
        // Five flowers give 1.4, and more change nothing, so flight 6 doesn't make her rounder.
        static float Round(int flowers) => 1 + .08f * Math.Min(flowers, 5);
    }

    static Node Sunflower(float x, float y, float size) => Pic("🌻", x, y, size).Floating();

    static Node OneInTheMeadow() => Page(Place.Meadow,
        Sunflower(0, -70, 900),
        Friend("🐌", 560, Pose.Stand, .7f, -350).Looks(-8, 8),
        Pic("scenery/wildflowers", -800, -400, 700));

    static Node TwoInBoots() => Page(Place.Garden, Mood.Rain,
        Sunflower(-230, 200, 470),
        Sunflower(80, 140, 470),
        Pic("rubber-boots", 0, -190, 600).Floating(),
        Friend("🐸", 620, Pose.Sit, 1.1f, -360).Looks(-8, 6));

    static Node ThreeOnACow() => Page(Place.Farm,
    [
        Friend("🐄", 60, Pose.Stand, 2.6f, -1130).Feels(Feeling.Surprised).Looks(-5, 8),
        .. new[] { -190, 40, 270 }.Select((x, i) => Sunflower(x, 265 + i % 2 * 45, 340)),
        Pic("scenery/fence", -640, -400, 900).Floating(),
    ]);

    static Node FourInABoat() => Page(Place.Island,
    [
        .. SideBySide(4, 240).Select((x, i) => Sunflower(x, 90 + i % 2 * 50, 400)),
        Pic("scenery/rowing boat front", 0, -190, 1150).Floating(),
        Pic("scenery/swell", 0, -390, 2300),
        Friend("🐢", -760, Pose.Stand, .9f, -330).Looks(8, 6),
    ]);

    // She lands on his head.
    static Node FiveForHer(Pose bear)
    {
        // The stems start at this one point. They are all listed before the blossoms, so that no
        // stem crosses a blossom.
        Vector2 hand = new(-120, -410);
        Vector2[] heads = [new(190, 190), new(270, -60), new(490, 140), new(480, -130), new(730, -20)];
        return Page(Place.Forest,
        [
            Friend("bear", -330, bear, 2.1f, -900).Looks(3, 6).Feels(bear == Pose.Laugh ? Feeling.Laughs : Feeling.Surprised),
            .. heads.Select(head => Cord("#5DB04A", 22, hand, head)),
            .. heads.Select(head => Sunflower(head.X, head.Y - 30, 330)),
            Pic("🎀", hand.X + 70, hand.Y + 60, 230).Turned(-30),
        ]);
    }

    /// <summary>
    /// Awake or asleep, the flower keeps its place and size, so the bed in the flight layer fits
    /// both.
    /// </summary>
    static Node InTheFlower(bool asleep) => Page(Place.Night,
        Pic("🌙", -700, 170, 260),
        Sunflower(0, -110, 1050),
        asleep ? Big("💤", 330, 330, 200) : null);
}
