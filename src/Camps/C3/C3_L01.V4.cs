/*
 * Builds a quiz around a hollow tree in which an owl sleeps, with things that fly landed about it.
 * V4 gives each question a background from OwlsTree and lays the owl, a bird and five things over
 * it. Freed makes a thing come forward and fly off, while the plane's answer is a whole scene,
 * OwlFlies. PaintTree draws the trunk and boughs under the name that OwlsTree asks for.
 */
namespace Kestova.Camps;

// All that flies has landed in Owl's tree, and she sleeps.
public sealed partial class C3_L01
{
    /// <summary>
    /// The owl, her spot, the oak and the crown follow this number. The painted trunk and hole
    /// don't: they have -20 as their middle inside the paths of PaintTree, which must be changed by
    /// hand.
    /// </summary>
    const float TreeX = -20;

    /// <summary>
    /// The bird is the answer to no question, and her two pictures are the same. For the others
    /// Freed reckons from their place: the kite at x 390 comes to 390 * .45 = 175.5 between .4 and
    /// 1.1, waits, and from 1.8 to 2.6 rises to y 1100, above the stage.
    /// </summary>
    public Node V4()
    {
        // It gets late, and with the night Owl wakes up.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night];
        // The hours go with the questions by position. The night is the sixth, for the plane,
        // whose answer shows the owl flying at night.
        return new CardQuizPart().LooksFor(Place.Mountains,
            [WithEachQuestion(hours.Select(OwlsTree))],
            [
                Spot("owl", TreeX, -150, 360, 460,
                    Owl(),
                    Owl().Feels(Feeling.Surprised, .3f).Feels(Feeling.Happy, 1.6f)),
                // She looks on, and stays.
                Spot("bird", -300, 190, 190, 200, Pic("🐦", -300, 190, 200), Pic("🐦", -300, 190, 200)),
                Freed("kite", "🪁", 390, 240, 430, 12),
                Freed("balloon", "🎈", 770, 250, 400, 0),
                Freed("rocket", PictureOf("rocket"), 590, -190, 430, 45),
                Freed("helicopter", PictureOf("helicopter"), -660, -170, 470, 0),
                // The last one is before all the others.
                Spot("plane", -560, 270, 470, 400, Pic(Plane, -560, 270, 460).Turned(-20), OwlFlies()),
            ],
            ("Find the helicopter. It can stop in the sky.", "helicopter"),
            ("It's a windy day. Find the kite.", "kite"),
            ("It flies up to the moon. Find the rocket.", "rocket"),
            ("It's red and round. Find the balloon.", "balloon"),
            ("I sleep all day. Who am I?", "owl"),
            ("It has two long wings. Find the plane.", "plane"));

        // Asleep from the start; the second picture adds the later feelings, at .3 and 1.6.
        static Node Owl() => Friend("owl", TreeX, Pose.Stand, .8f, -370).InAHole().Feels(Feeling.Asleep);
    }

    // She has slept enough, and takes the plane.
    static Node OwlFlies() => View(Place.Night, 1.6f, 0, -300,
        Glowing(Moon, 560, 230, 560),
        AsOne(Friend("owl", -130, Pose.Cheer, 1.1f, -190).Floating().Feels(Feeling.Happy), Near("plane", -160, -160, 1300)).Bobs(0, 60, .1f, .8f).Bobs(0, 60, 1, .8f),
        Near("long cloud", -640, -440, 1000).Lit("#8F9BE6"),
        Near("cloud", 690, -420, 800).Lit("#8F9BE6"));

    /// <summary>
    /// The landscape takes the hour itself, and the three layers of the tree are tinted to match.
    /// The painted one covers the whole stage from its middle, so its paths keep the stage's
    /// measure.
    /// </summary>
    static Node OwlsTree(Mood hour)
    {
        var light = hour switch { Mood.Evening => "#FFC6CE", Mood.Night => "#7C86D8", _ => "#FFFFFF" };
        return AsOne(
            Landscape(new(Place.Mountains, hour) { Without = Furnishing.All }, 1.4f, -200, 60),
            Near("oak", TreeX, 200, 2200).Lit(light),
            Stretched(HollowTree, 0, 0, World.Width, World.Height).Lit(light),
            Near("crown", TreeX, 330, 620).Lit(light));
    }

    const string HollowTree = "hollow tree";

    // Things land between its boughs, and Owl lives in its trunk.
    static void PaintTree() => WholeStage.Paint(HollowTree, canvas =>
    {
        // The hole's middle is (-20, 150) with radii 180 and 230, so it is 360 by 460, just as the
        // owl's spot. The spot has y -150, since y runs downwards on the canvas and upwards on the
        // stage.
        const string hole = "M -200 150 A 180 230 0 0 1 160 150 A 180 230 0 0 1 -200 150 Z";
        foreach (var (way, thick) in new[]
        {
            ("M -560 -150 C -600 -230 -600 -330 -560 -420", 44), ("M 520 -150 C 560 -230 560 -330 530 -420", 44),
            ("M -130 20 C -230 -80 -520 -70 -860 -190", 84), ("M 90 20 C 190 -80 480 -70 820 -190", 84),
            ("M -170 420 C -220 500 -300 560 -430 600", 130), ("M 130 420 C 180 500 260 560 390 600", 130),
        }) Drawn.Tube(canvas, way, "#A8734F", thick);
        // Drawn after the boughs to cover their inner ends. At 470 wide it leaves 55 on either
        // side of the hole.
        Drawn.Tube(canvas, "M -20 60 V 640", "#A8734F", 470);
        foreach (var line in new[] { "M -222 130 C -232 280 -222 400 -236 500", "M 182 130 C 192 280 182 400 196 500", "M -70 -110 C -60 -130 -60 -140 -70 -160", "M 40 -100 C 50 -120 50 -135 40 -150" })
            Drawn.Line(canvas, line, "#7E5038", 10);
        // Fill first, then the rim, which covers the edge of the fill.
        Drawn.Fill(canvas, hole, "#2E1A14", "#553626");
        Drawn.Line(canvas, hole, "#C08A62", 22);
    }, 1024);

    /// <summary>It shakes itself free, stops before us, and flies away. With the next question it has landed again.</summary>
    static Node Freed(string name, Sprite picture, float x, float y, float size, float turned) => Playing(name, x, y, size, size,
        Pic(picture, x, y, size).Turned(turned),
        Pic(picture, x, y, size).Floating().Turned(turned).Turns(turned + 14, .1f, .2f).Turns(turned, .3f, .2f)
            .Moves(x * .45f, 120, .4f, .7f).Grows(1.6f, .4f, .7f).Moves(x * .45f, 1100, 1.8f, .8f).Sounds("fx:whoosh", .4f));
}
