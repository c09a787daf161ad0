/*
 * Builds the bee's story: pages that go from one sunflower to five and on to bedtime, and a flight
 * that lies over them as a layer of its own. V4 makes one animation for each landing, from the
 * last place to the next, and hands the animator and the flight to the part. The part plays the
 * animation that has the section's number for a name, and turns the page while she is on her way.
 * So the told lines, the landings and the pages have to keep the same order.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A bee finds flowers where nobody looks for them, and gets rounder with each page.
public sealed partial class C1_L02
{
    // Where she is at the end of each page; she comes from the left.
    static readonly Vector2[] landings = [new(270, 240), new(330, 330), new(-330, 380), new(420, 290), new(-130, 130), new(0, 330), new(0, 40)];

    public Node V4()
    {
        var part = new C1_L02_V4();
        Tell(part,
            "One flower for the bee.", "Two flowers for the bee.", "Three flowers for the bee.", "Four flowers for the bee.",
            "Five flowers for the bee.", "The bee is happy.", "Good night, little bee!");
        // Sections 0 to 5 show the page with their own number. Section 6 shows page 6 and, half a
        // second later, page 7, so eight pages serve seven lines.
        var scene = Scene(part, new Backdrop(Place.Meadow), OneInTheMeadow(), TwoInBoots(), ThreeOnACow(), FourInABoat(), FiveForHer(Pose.Hold), FiveForHer(Pose.Laugh), InTheFlower(false), InTheFlower(true));
        // The first page waits off to the side, because Init lets it come in before the first
        // section begins.
        scene[0].LocalPosition = new(2050, 0);

        var bee = Big("🐝", 0, 60, 250);
        part.flyAnimator = new Animator { First = "0" };
        for (var i = 0; i < landings.Length; i++)
        {
            // Each flight starts where the last one ended, or she would jump between sections.
            // Only the first starts outside, at (-1100, 230).
            var (from, to) = (i == 0 ? new(-1100, 230) : landings[i - 1], landings[i]);
            // The top of her arc is 90 above the higher end: from (270, 240) to (330, 330) she
            // climbs to 420. Section 5 has a wobble of its own instead.
            var high = Math.Max(from.Y, to.Y) + 90;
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
                    Track.Of("🐝", Moves.ScaleX, (0, Round(i)), (1, Round(i)), (1.3f, Round(i + 1))),
                    // The bee of the picture looks to the left.
                    Track.Of("🐝", Moves.Flip, (0, to.X >= from.X ? 180 : 0)),
                    .. new[] { "pillow", "blanket" }.Select(bed => Track.Of(bed, Moves.Opacity,
                        (0, 0), (i == 6 ? 1.1f : 0, 0), (i == 6 ? 1.4f : .1f, i == 6 ? 1 : 0))),
                ],
            });
        }
        // A petal is her blanket.
        var pillow = Group("pillow", 0, 35, 330, 150, new Shape { Color = "#FFFDF5", Bottom = "#F3E3C4", Radius = 75, Touchable = false });
        // The tracks find pillow and blanket by these names. They keep both at 0 up to section 5,
        // also after going back, and fade them in from 1.1 to 1.4 in section 6.
        var blanket = Group("blanket", 0, -33, 290, 104, new Shape { Color = "#FFD84A", Bottom = "#F2A52A", Radius = 52, Touchable = false });
        pillow.Opacity = blanket.Opacity = 0;
        // The order puts her on the pillow and under the blanket. The flight is added after the
        // pages since ShowPage leaves out the last child.
        part.flyObj = scene.Add(Later(new Node("flight") { With = { pillow, bee, blanket, part.flyAnimator } }.Fill()));
        return scene;

        // She is wider by .08 for each flower: 1 at the start, 1.4 after five. The limit keeps her
        // at 1.4 in the last two sections.
        static float Round(int flowers) => 1 + .08f * Math.Min(flowers, 5);
    }

    static Node Sunflower(float x, float y, float size) => Pic("🌻", x, y, size).Floating();

    static Node OneInTheMeadow() => Page(Place.Meadow,
        Sunflower(0, -70, 900),
        Friend("🐌", 560, Pose.Stand, .7f, -350).Looks(-8, 8),
        Pic("scenery/wildflowers", -800, -400, 700).Floating());

    static Node TwoInBoots() => Page(new Backdrop(Place.Garden, Mood.Rain),
        Sunflower(-230, 200, 470),
        Sunflower(80, 140, 470),
        Pic("rubber-boots", 0, -190, 600).Floating(),
        Friend("🐸", 620, Pose.Sit, 1.1f, -360).Looks(-8, 6));

    /// <summary>
    /// Every second flower is 40 higher, so the three are at 330, 370 and 330.
    /// </summary>
    static Node ThreeOnACow() => Page(Place.Farm,
    [
        Friend("🐄", 60, Pose.Stand, 2.6f, -820).Feels(Feeling.Surprised).Looks(-5, 8),
        .. new[] { -230, -20, 190 }.Select((x, i) => Sunflower(x, 330 + i % 2 * 40, 300)),
        Pic("scenery/fence", -640, -400, 900).Floating(),
    ]);

    static Node FourInABoat() => Page(new Backdrop(Place.Sea, Mood.Evening),
    [
        .. SideBySide(4, 240).Select((x, i) => Sunflower(x, 90 + i % 2 * 50, 400)),
        Pic("scenery/rowing boat front", 0, -190, 1150).Floating(),
        Pic("scenery/swell", 0, -390, 2300).Floating(),
        Friend("🐟", -720, Pose.Jump, 1, -260),
    ]);

    // She is on his nose.
    static Node FiveForHer(Pose bear) => Page(new Backdrop(Place.Hills, Mood.Evening),
    [
        Friend("bear", -130, bear, 2.1f, -880).Looks(0, 4).Feels(bear == Pose.Laugh ? Feeling.Laughs : Feeling.Surprised),
        .. new[] { (330, 120), (530, 250), (740, 130), (430, -60), (650, -70) }.Select(at => Sunflower(at.Item1, at.Item2, 330)),
    ]);

    /// <summary>
    /// Both pages have the same moon and flower, so changing from one to the other only adds the 💤.
    /// </summary>
    static Node InTheFlower(bool asleep) => Page(Place.Night,
        Pic("🌙", -700, 170, 260).Floating(),
        Sunflower(0, -110, 1050),
        asleep ? Big("💤", 330, 330, 200) : null);
}
