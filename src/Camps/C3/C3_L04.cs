/*
 * Holds what the lesson's pages share: its words, phrases, places and hosts, and small helpers for
 * roads, cars and drivers. Road lays Tar under whatever it is given, and Car and Driver put
 * pictures onto it. Paint registers composed pictures under names such as "our bus", which pages
 * then use like any other picture, so a name changed here must change there too.
 */
namespace Kestova.Camps;

/// <summary>Nobody can go on: a duck family has a picnic on the road.</summary>
public sealed partial class C3_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Beep, beep!", "🚕");

    public override Place[] Places => [Place.Street, Place.Street, Place.Park, Place.Street, Place.Forest, Place.Mountains, Place.Hills, Place.Hills];

    /// <summary>
    /// Eight hosts for eight Places, matched by position: the seventh pair, pip and Hills, is what
    /// V7 gives to AskOnPages. Add or remove in both lists.
    /// </summary>
    public override string[] Hosts => ["fox", "panda", "owl", "jun", "mouse", "bear", "pip", "jun"];

    /// <summary>
    /// Used for the words, the painted pictures and the pages alike, so a vehicle looks the same
    /// everywhere and its drivers still fit the windows.
    /// </summary>
    const string Taxi = "🚕", Truck = "🚚", Motorbike = "🏍️", FireEngine = "🚒";

    /// <summary>
    /// The names are keys as well as words to learn: Dark, Vehicle and the quiz answers repeat them
    /// letter by letter.
    /// </summary>
    public override Word[] Words =>
    [
        new("taxi", Taxi),
        new("truck", Truck),
        new("bike", "🚲"),
        new("motorbike", Motorbike),
        new("fire engine", FireEngine),
        new("road", "🛣️"),
        new("ride", Doing("jun", Pose.RideABike)),
    ];

    public override Phrase[] Phrases => ["I can ride a bike.", "Where is the taxi?", "On the road."];

    public override Phrase[] Tale => ["Nobody can drive on: a duck family is sitting on the road.", "Beep, beep!", "Fox gets off his bike and leads them across."];

    /// <summary>Its wheels stand on that line, and it drives to the left.</summary>
    static Node Car(Sprite picture, float x, float ground, float size) => Pic(picture, x, ground + size * .4f, size);

    /// <summary>Whose face is in a window that is so wide.</summary>
    static Node Driver(string who, float x, float y, float wide) =>
        Group("driver", x, y, wide, wide, new Mask { Radius = wide * .3f }, Pic(Doing(who, Pose.Stand), 0, wide * -.5f, wide * 2.1f));

    /// <summary>Somewhere on a road.</summary>
    static Node Road(Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with) =>
        View(place, zoom, x, y, [Tar(-330, 380), .. with]);

    /// <summary>
    /// Seven stripes 300 apart run from -900 to 900. With half a stripe, 80, the outer ones end at
    /// 980, exactly the edge of the 1960 wide road. They lie .16 of the height above its middle.
    /// </summary>
    static Node Tar(float y, float height) => AsOne(
        Flat("road", 0, y, 1960, height, "#7C8597", 0),
        AsOne(SideBySide(7, 300).Select(x => Box(x, y + height * .16f, 160, 16, 8, Color.White))));

    /// <summary>
    /// The runtime calls this by itself before other code of the assembly is used, so the names are
    /// known before a page asks for them. It must stay static, without parameters or result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("our bus", 512, () => Group("", 0, 0, 500, 500, Pic("🚌", 0, 0, 490), Driver("mouse", 150, 45, 100)));
        // The mask ends at 85 - 165 = -80, which cuts off the lower part of the rider's picture,
        // bike and all. The motorbike comes after it and hides the cut.
        Sprite.Paint("Zarir's motorbike", 512, () => Group("", 0, 0, 500, 500,
            Group("rider", 62, 85, 375, 330, new Mask(), Pic(Doing("zarir", Pose.RideABike), -52, -92, 400)),
            Pic(Motorbike, 0, -70, 470)));
        Sprite.Paint("Bear's truck", 512, () => Group("", 0, 0, 500, 500, Pic(Truck, 0, 0, 490), Driver("bear", -150, 25, 104)));
        Sprite.Paint("Zarir's truck", 512, () => Group("", 0, 0, 500, 500, Pic(Truck, 0, 0, 490), Driver("zarir", -150, 25, 104)));
        Sprite.Paint("Panda's fire engine", 512, () => Group("", 0, 0, 500, 500, Pic(FireEngine, 0, 0, 490), Driver("panda", -150, 25, 100)));
        Sprite.Paint("Bear's taxi", 512, () => Group("", 0, 0, 500, 500, Pic(Taxi, 0, 0, 490), Driver("bear", -42, 54, 72), Driver("jun", 72, 54, 72)));

        // One outline for three uses: the seats, the hole in the front and the line around it.
        // They have to be the same, or a gap would show.
        const string window = "M -500 -40 L -410 -320 Q 0 -370 410 -320 L 500 -40 Z";
        WholeStage.Paint("seats of the taxi", canvas => Drawn.Fill(canvas, window, "#8FB4E8", "#3E4C86"));
        // Whoever sits in it is behind this.
        WholeStage.Paint("front of the taxi", canvas =>
        {
            // Fills in here leave the window open, so the seats and passengers behind stay
            // visible. The lines come after it on purpose: the frame lies half inside the window
            // and the steering wheel wholly, and both would be cut away here.
            Drawn.Without(canvas, window, () =>
            {
                Drawn.Fill(canvas, "M -150 -480 H 150 V -380 H -150 Z", "#FFF6DC", "#F3D9A0");
                Drawn.Fill(canvas, "M -760 620 V 90 Q -750 -20 -600 -40 L -490 -340 Q -460 -420 0 -420 Q 460 -420 490 -340 L 600 -40 Q 750 -20 760 90 V 620 Z", "#FFD84A", "#F2A227");
            });
            Drawn.Line(canvas, window, "#4A4766", 14);
            Drawn.Line(canvas, "M 120 -50 A 110 90 0 0 1 340 -50", "#4A4766", 26);
            // 22 squares of 66 run from -726 to 726, and even and odd ones take turns between two
            // rows that touch at 76.
            for (var i = 0; i < 22; i++) Drawn.Fill(canvas, $"M {i * 66 - 726} {(i % 2 == 0 ? 40 : 76)} h 66 v 36 h -66 Z", "#4A4766", "#2E2B48");
            foreach (var x in new[] { -560, 560 }) Drawn.Fill(canvas, $"M {x - 90} 210 a 90 90 0 0 1 180 0 a 90 90 0 0 1 -180 0 Z", "#FFFBE4", "#FFE08A");
            Drawn.Fill(canvas, "M -330 160 H 330 Q 350 210 330 270 H -330 Q -350 210 -330 160 Z", "#5C587E", "#34304F");
        });
        // What the driver sees.
        WholeStage.Paint("in the taxi", canvas =>
        {
            // In these paths y grows downwards, unlike in the nodes. Only the roof, the dashboard,
            // the wheel and the mirror are painted; the middle stays open for the road behind. The
            // mirror comes after its rod, to cover the end of it.
            Drawn.Fill(canvas, "M -1000 -600 H 1000 V -455 Q 0 -520 -1000 -455 Z", "#6A6590", "#4A4570");
            Drawn.Fill(canvas, "M -1000 600 V 300 Q 0 230 1000 300 V 600 Z", "#6A6590", "#3C3858");
            Drawn.Line(canvas, "M -800 480 A 260 260 0 0 1 -280 480", "#2E2B48", 52);
            Drawn.Line(canvas, "M 0 -560 V -430", "#3C3858", 30);
            Drawn.Fill(canvas, "M -250 -440 H 250 Q 280 -440 280 -400 V -290 Q 280 -250 250 -250 H -250 Q -280 -250 -280 -290 V -400 Q -280 -440 -250 -440 Z", "#3C3858", "#2E2B48");
        });
    }
}
