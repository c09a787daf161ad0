/*
 * Three stations lie side by side, and the view slides over them: a garden and meadow, the map,
 * and the forest where Panda is. V2 fills a C1_L17_V2 with pictures and animators, and that part
 * then shows and plays them by section number. So the order of the lines, the length of both
 * picture lists and the names of the motions must fit what the part asks for. Landmarks draws the
 * map twice, once as a small picture to hold and once as large as the screen.
 */
namespace Kestova.Camps;

// A map leads to Panda, who has the same one.
public sealed partial class C1_L17
{
    const string Map = "way to a friend";

    /// <summary>
    /// A module initializer runs before other code of the assembly is used, so the name is known
    /// before any scene asks for Pic(Map). At half size the sheet of 1880 by 1300 becomes 940 by
    /// 650 and fits into the square of 960.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheMap() => Sprite.Paint(Map, 768, () => Group("", 0, 0, 960, 960, Group("", 0, 0, World.Width, World.Height,
        Box(0, 0, 1880, 1300, 90, "#FFF1C4", "#E9C478"),
        Landmarks()).Sized(.5f)));

    /// <summary>
    /// In the strokes y grows downwards, but for pictures it grows upwards: the path ends at 480,
    /// -130, which is the height of Panda at y 130. The ring is a box of 360 with corners of 180,
    /// so it is a circle, and it must keep Panda's middle. The places in OnTheMap are separate
    /// numbers and don't follow when something moves here.
    /// </summary>
    static Node Landmarks() => AsOne(
        Stroke("M -140 -560 C -260 -260 60 -120 -60 120 S 160 420 60 620", 110, "#9CD3F2"),
        Stroke("M -560 250 C -360 300 -240 60 0 60 S 260 -60 480 -130", 26, "#D98E4E90"),
        Pic("scenery/stone bridge", -40, 40, 330),
        Pic("⛵", -150, 370, 190),
        Pic("🧭", 700, 400, 220),
        Pic("🏠", -640, -130, 400),
        Pic("🌳", -560, 290, 300),
        Pic("⛰️", 330, 320, 330),
        Pic("🌻", 160, -310, 240),
        Pic("🌲", 760, -220, 320),
        Pic("🐼", 620, 130, 270),
        Box(620, 130, 360, 360, 180, Color.Clear).Edged(20, Color.Red));

    public Node V2()
    {
        // Sections 0 and 1 show the picture of their own number and, once told, the next one, so
        // itemsList needs three. Sections 3 to 5 show meetings 0 to 2.
        var part = new C1_L17_V2
        {
            itemsList = [UpsideDown(), Later(TheRightWay()), Later(OffTheyGo())],
            meetings = [PandaIsShy(), Later(TheyShakeHands()), Later(TheSameMap())],
        };
        Tell(part,
            ("pip", "Look, Fox! I have a map!"),
            ("fox", "It's the way to a new friend!"),
            ("pip", "One, two, three steps! There he is!"),
            ("fox", "Hello! I'm Fox. Nice to meet you!"),
            ("panda", "I'm Panda. Nice to meet you, too!"),
            ("pip", "Now I have two friends!"));
        // Each station is moved by its number times the width of the world, so station 2 begins
        // two screens to the right. The mask keeps its pieces from showing in the neighbour's
        // picture during the slide.
        static Node Station(int number, params IEnumerable<IPiece?> with) => Group($"station {number}", number * World.Width, 0, World.Width, World.Height, [new Mask(), .. with]);
        // In this method the name View means a motion, not a scene. To show station 1 the row goes
        // to minus one width. The slide takes .9 seconds, and the part waits 1 before it speaks,
        // so the view is at rest by then.
        static Motion View(string name, int from, int to) => new() { Name = name, Tracks = [Track.Of("", Moves.X, (0, -from * World.Width), (.9f, -to * World.Width))] };
        // The part plays these by name in sections 0 to 3. The first two stay at station 0, as
        // only the pictures change there; sections 4 and 5 play none and stay at station 2.
        part.moveAnimator = new Animator { First = "-", Motions = [View("First", 0, 0), View("b_second", 0, 0), View("Second", 0, 1), View("Third", 1, 2)] };
        // OnTheMap also sets part.mapAnimator, which section 2 needs, so the call does more than
        // build a picture.
        return Scene(part, Group("way", 0, 0, World.Width, World.Height,
            part.moveAnimator,
            Station(0, part.itemsList),
            Station(1, OnTheMap(part)),
            Station(2, part.meetings)));
    }

    /// <summary>
    /// The picture is the same as on the next page; only the half turn puts it upside down.
    /// </summary>
    static Node UpsideDown() => View(Place.Garden, 1.5f, 200, 60,
        Friend("fox", 560, Pose.Think, 1.4f, -520).Looks(-8, 2),
        Friend("pip", -250, Pose.Hold, 1.6f, -480).Feels(Feeling.Proud),
        Pic(Map, -250, -220, 720).Turned(180),
        Near("wildflowers", -820, -400, 560));

    static Node TheRightWay() => View(Place.Garden, 1.8f, -300, 100,
        Friend("pip", -480, Pose.Cheer, 1.4f, -470).Feels(Feeling.Surprised).Looks(8),
        Friend("fox", 300, Pose.Hold, 1.5f, -460).Feels(Feeling.Happy),
        Pic(Map, 300, -230, 660),
        Near("wildflowers", -820, -400, 560));

    // A snail wants to come, too.
    static Node OffTheyGo() => View(Place.Meadow, 1.1f, 0, -40,
        Friend("pip", -60, Pose.Run, .7f, -160).FacingRight(),
        Friend("fox", 220, Pose.Run, .75f, -180).FacingRight(),
        Pic(Map, 330, -70, 170),
        Friend("🐌", -560, Pose.Stand, 1.6f, -400).FacingRight().Feels(Feeling.Happy),
        Near("flowers", 800, -380, 620));

    // A mouse with inky feet runs ahead: three jumps, and there he is.
    static Node OnTheMap(C1_L17_V2 part)
    {
        Vector2[] way = [new(-440, -40), new(-60, 40), new(270, 20), new(560, 60)];
        const float jump = .7f;
        // At each place the mouse rests for .25 seconds and then has .45 to reach the next: x is
        // -440 until .25, -60 from .7 to .95, and 560 from 2.1 on.
        static (float, float)[] Through(Func<int, float> at) => [.. Enumerable.Range(0, 4).SelectMany(i => new[] { (i * jump, at(i)), (i * jump + .25f, at(i)) })];
        // The last place gets no prints, as the mouse stays there. The names must match the tracks
        // below, which show print i at .25 + i * .7, just when the mouse jumps off.
        var steps = way.Take(3).Select((at, i) => Later(Named($"step {i}", Pic("🐾", at.X, at.Y - 40, 190))));
        part.mapAnimator = new Animator
        {
            First = "-",
            Motions =
            [
                new()
                {
                    // The height has a third key for each place, 150 higher at .5 seconds, in the
                    // middle of the jump. SkipLast drops the one after the last place, so the
                    // mouse ends on the ground.
                    Name = "3",
                    Length = 3.5f,
                    Tracks =
                    [
                        .. Enumerable.Range(0, 3).Select(i => Track.Of($"step {i}", Moves.Shown, (0, 0), (.25f + i * jump, 1))),
                        Track.Of("mouse", Moves.X, Through(i => way[i].X)),
                        Track.Of("mouse", Moves.Y, [.. Enumerable.Range(0, 4).SelectMany(i => new[] { (i * jump, way[i].Y), (i * jump + .25f, way[i].Y), (i * jump + .5f, way[i].Y + 150) }).SkipLast(1)]),
                    ],
                },
            ],
        };
        return Group("map", 0, 0, World.Width, World.Height,
        [
            Box(0, 0, 1980, 1140, 0, "#FFF1C4", "#E9C478"),
            Landmarks(),
            .. steps,
            Named("mouse", Friend("🐁", way[0].X, Pose.Jump, 1, way[0].Y).FacingRight()),
            part.mapAnimator,
        ]);
    }

    /// <summary>
    /// The trunk comes after Panda and covers what reaches behind it. At 2 seconds he stands up and
    /// moves from x 420 to 360, away from the tree, and Fox waves at the same moment.
    /// </summary>
    static Node PandaIsShy() => View(Place.Forest, 1.2f, 0, 40,
        Friend("pip", -700, Pose.Wave, .8f, -270),
        Friend("fox", -300, Pose.Bow, 1.05f, -330).FacingRight().Does(Pose.Wave, 2),
        Friend("panda", 420, Pose.Eyes, 1.7f, -640).Feels(Feeling.Shy).Does(Pose.Stand, 2).Moves(360, -640, 2, .8f),
        Trunk(860, "#A9744D", "#6E4434"),
        Near("wildflowers", -820, -430, 560));

    static Node TheyShakeHands() => View(Place.Forest, Mood.Evening, 1.7f, 300, 60,
        Together("fox", Pose.ShakeHands, "panda", 0, 1.6f, -640),
        Near("bough", -720, 400, 800),
        Friend("🐦", -560, Pose.Cheer, .6f, 240));

    // He was looking for them, too.
    static Node TheSameMap() => View(Place.Forest, Mood.Evening, 1.4f, -300, 60,
        Friend("fox", -640, Pose.Hold, 1.4f, -520).Feels(Feeling.Surprised).Looks(8, 2),
        Pic(Map, -640, -210, 420),
        Together("pip", Pose.Hug, "panda", 200, 1.5f, -560),
        Pic(Map, -170, -270, 380).Turned(8),
        Near("flowers", 850, -430, 460));
}
