/*
 * Tells of a stormy night in six lines with a picture for each, in the same order. V2 sets up the
 * part and its lines, then gives the pictures to Scene; in the fourth section the subtitle changes
 * while the door flies open. The last picture is seen through a keyhole, a sprite that
 * PaintTheKeyhole announces when the module loads. Blown and Leaf bring the wind into several
 * pictures.
 */
namespace Kestova.Camps;

// A stormy night: somebody knocks.
public sealed partial class C1_L14
{
    /// <summary>
    /// Both the painter and ThroughTheKeyhole use this name, and the sprite is found by it.
    /// </summary>
    const string Keyhole = "looking through a keyhole";

    /// <summary>
    /// A module initializer runs before any other code of the module is used, so the sprite is
    /// known before V2 can ask for it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheKeyhole() => Sprite.Paint(Keyhole, 1536, canvas =>
    {
        // Lets the drawing use page units on a square of 1536. The two factors may differ;
        // ThroughTheKeyhole stretches the sprite to the page again, which gives the hole its true
        // shape.
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        // The large arc goes over the top: radius 360 about a centre near (960, 341), so it begins
        // just above the page's edge. Below it the hole widens from 400 to 740.
        using var hole = SKPath.ParseSvgPathData("M 760 640 A 360 360 0 1 1 1160 640 L 1330 1200 H 590 Z");
        canvas.Save();
        // Shuts the hole out of what follows: Clear and the lines keep to the clip, so the door is
        // painted around the hole and the garden can be seen through it.
        canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
        canvas.Clear((Color)"#3E2114");
        for (var x = 0; x < World.Width; x += 320) Drawn.Line(canvas, $"M {x} 0 V 1080", "#2A150C", 12);
        // The rim lies half inside the hole, so the clip must be gone before it is drawn.
        canvas.Restore();
        // Wide first, narrow on top: 20 units of the darker colour stay visible on either side of
        // the bright one.
        foreach (var (colour, width) in new[] { ("#C98A2E", 56f), ("#FFD873", 16f) })
        {
            using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = (Color)colour };
            canvas.DrawPath(hole, rim);
        }
    });

    public Node V2()
    {
        // Sections count from 0, so 3 is the fourth line. The delay of 2.4 fits WindComesIn, where
        // the door leaves at 2.2 and Fox starts at 2.3; move them together.
        var part = new C1_L14_V2 { isIntersection = true, intersectionIdx = 3, intersectionDelay = 2.4f, intersectionContent = "Oh! It's the wind!" };
        Tell(part,
            ("fox", "Knock, knock! Who is at the door?"),
            ("bear", "It's me, Bear! Open the door, please."),
            ("fox", "Come in, Bear! Close the door, please."),
            ("fox", "Knock, knock! Who is it now? Oh! It's the wind!"),
            ("pip", "Close the window, Fox!"),
            ("rabbit", "I have a cake! Open the door!"));
        // Tell got the whole line, but the subtitle must not give away its ending before
        // intersectionContent shows it. The index has to equal intersectionIdx, and the list must
        // be filled first.
        part.contentList[3] = "Knock, knock! Who is it now?";
        return On(Place.LivingRoom, Scene(part, ShadowInTheGlass(), OutInTheWind(), BearComesIn(), WindComesIn(), PipFlies(), ThroughTheKeyhole()));
    }

    /// <summary>The wind has blown leaves into his fur.</summary>
    static Node Blown(Node bear)
    {
        foreach (var (x, y, size) in new[] { (-.3f, -.42f, .32f), (.12f, -.5f, .4f), (.42f, -.2f, .3f) })
        {
            // Its size of 0 does not matter, for OnFace sets it.
            var leaf = Pic("🍂", 0, 0, 0);
            bear.OnFace(leaf, y, size);
            // The leaf's width divided by its share of the face gives the face's width, so x is a
            // fraction of that. On a face 300 wide, a leaf of .4 is 120 wide, and x = .12 moves it
            // by 36. It works only after OnFace.
            leaf.Position += new Vector2(x * leaf.Width / size, 0);
            leaf.Turned(x * 160);
        }
        return bear;
    }

    /// <summary>
    /// Flight and spin share start and length, so a leaf stops turning as it arrives.
    /// </summary>
    static Node Leaf(float x, float y, float toX, float toY, float at, float size = 150) => Pic("🍂", x, y, size).Moves(toX, toY, at, 1.1f).Turns(300, at, 1.1f);

    // Two ears and a large head: Fox looks over the sofa.
    static Node ShadowInTheGlass() => View(Place.LivingRoom, Mood.Night, 1.3f, 200, 60,
        DoorLeaf(260, 40, 700, 980, Color.Blue).Sounds("fx:knock", .1f),
        Group("shadow", 260, 275, 400, 235, new Mask { Radius = 20 }, ShadowOf("🐻", 330).At(0, -60).Bobs(0, 20, .3f)),
        Friend("fox", -520, Pose.Beg, 1.1f, -330).Feels(Feeling.Scared).Looks(8, 4),
        Furniture("sofa", -560, -420, 1.9f)).Bare();

    // What looks out of the letter slot are Fox's eyes.
    static Node OutInTheWind() => View(Place.Garden, Mood.Night, 1.4f, -300, 40,
        Box(640, 60, 760, 1300, 0, "#F4C88C", "#C98F6A"),
        DoorLeaf(620, 20, 500, 900, Color.Blue),
        Box(620, -30, 330, 120, 30, "#20264A").Edged(14, "#FFC93C"),
        Eyes(620, -30, 70),
        Blown(Friend("bear", -140, Pose.Shoulders, 1.75f, -640).FacingRight().Feels(Feeling.Worried).Trembles()).Looks(8, -2),
        Leaf(-1000, 300, 900, 120, .1f), Leaf(-1050, -160, 800, -330, .5f), Leaf(-700, 60, 1000, 260, .9f));

    /// <summary>
    /// The leaves start within the doorway, which spans -70 to 570, and cross the room past Fox.
    /// </summary>
    static Node BearComesIn() => View(Place.LivingRoom, Mood.Night, 1.2f, 0, 60,
        Doorway(250, 40, 640, 880, Landscape(new(Place.Garden, Mood.Night), .9f)),
        Blown(Friend("bear", 250, Pose.Push, 1.4f, -470).AtIt().Feels(Feeling.Effort)),
        Friend("fox", -470, Pose.Shoulders, 1.45f, -470).FacingRight().Feels(Feeling.Worried).Trembles(),
        Leaf(300, 200, -900, 330, .2f), Leaf(200, 0, -1000, -100, .7f)).Bare();

    // He looks in himself.
    static Node WindComesIn() => View(Place.LivingRoom, Mood.Night, 1.2f, -100, 60,
        Doorway(300, 40, 700, 900, Landscape(new(Place.Garden, Mood.Night), .9f),
            Pic("blowing-cloud", 40, 80, 640).Comes(2.2f)),
        DoorLeaf(300, 40, 660, 870, Color.Blue).Leaves(2.2f),
        Friend("fox", -480, Pose.Listen, 1.6f, -580).FacingRight().Does(Pose.Head, 2.3f).Feels(Feeling.Surprised, 2.3f),
        AsOne(Leaf(200, 260, -800, 330, .1f), Leaf(300, 0, -300, -180, .3f), Leaf(260, -200, -900, -60, .5f)).Appears(2.2f)).Bare();

    // The wind lifts her from the floor; she holds on to the curtain.
    static Node PipFlies() => View(Place.LivingRoom, Mood.Night, 1.2f, 0, 0,
        Doorway(480, 110, 640, 600, Landscape(new(Place.Hills, Mood.Night), .7f), Pic("🌙", 140, 150, 170)),
        Furniture("curtain", -20, 270, 1.3f, "#FF8FA8").Turned(-60),
        Friend("pip", -560, Pose.Cheer, 1.2f, 0).Feels(Feeling.Scared).Turned(-74).Turns(-84, .3f, .4f).Turns(-72, .7f, .4f).Turns(-84, 1.1f, .4f).Turns(-76, 1.5f, .4f),
        Friend("fox", 640, Pose.Push, 1.3f, -520).AtIt().FacingRight().Feels(Feeling.Effort),
        Leaf(500, 200, -1000, 330, .2f), Leaf(430, 0, -1000, -330, .6f)).Bare();

    // The storm is over, and there she is.
    static Node ThroughTheKeyhole() => View(Place.Garden, Mood.Evening, 1.3f, 0, 40,
        Friend("rabbit", 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Laughs),
        Pic("🎂", 0, -190, 430).Floating(),
        Stretched(Keyhole, 0, 0, World.Width, World.Height));
}
