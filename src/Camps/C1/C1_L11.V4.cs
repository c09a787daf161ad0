/*
 * Tells Fox's day in twelve moments, each a line with its picture, from getting up to good night.
 * V4 pairs the lines with the methods that draw them, hands the lines to the lesson and wraps the
 * pictures into numbered groups, so line and picture share one index. The groups are spread over
 * two pages, the second starting with the evening. Each picture method returns its pieces from
 * back to front, and many jokes hang on that order: what covers whom makes a bath, a bed or a
 * ride.
 */
namespace Kestova.Camps;

// Fox's day. Whatever he does, a chick does it, too.
public sealed partial class C1_L11
{
    public Node V4()
    {
        var part = new C1_L11_V4();
        (string Line, Node[] Page)[] day =
        [
            ("In the morning I get up.", GetsUp()),
            ("I wash my face.", Washes()),
            ("I brush my teeth.", InTheMirror()),
            ("I put on my clothes.", TrousersOnHisHead()),
            ("I drink a glass of milk.", BathInTheMilk()),
            ("In the afternoon I play with my ball.", RideOnTheBall()),
            ("I fly my kite.", RideOnTheKite()),
            ("I eat an apple.", GuestInTheApple()),
            ("In the evening I eat noodles.", OneNoodleForTwo()),
            ("Then I have a bath.", TwoDucksInTheBath()),
            ("I see the moon.", OnTheHill()),
            ("At night I sleep. Good night!", SleepsBelow()),
        ];
        Tell(part, [.. day.Select(d => d.Line)]);
        // The first moment is left ready, while each piece of the others goes through Later. It is
        // the pieces that are wrapped, not the group, so itemsList holds twelve plain groups.
        part.itemsList = [.. day.Select((d, i) => Group($"moment {i}", 0, 0, World.Width, World.Height, i == 0 ? d.Page : d.Page.Select(Later)))];
        // Moments 0 to 7 make the first page and 8 to 11 the second, which begins with the
        // noodles. Both ranges have to move together when a moment is added before the evening, or
        // one is lost or shown twice.
        return Scene(part,
            Group("first page", 0, 0, 0, 0, part.itemsList[..8]),
            Later(Group("second page", 0, 0, 0, 0, part.itemsList[8..])));
    }

    /// <summary>
    /// Takes y before the pose and the size, while Friend takes it after them; mind the order when
    /// one is turned into the other.
    /// </summary>
    static Node Chick(float x, float y, Pose pose, float size = .6f) => Friend("🐥", x, pose, size, y).Floating();

    /// <summary>
    /// All parts of the bubble follow from the size: at 420 the gleam is 84 wide and sits 84 left
    /// of the middle and about 109 above it. Touchable is off for the round shape itself.
    /// </summary>
    static Node Bubble(float size) => Group("bubble", 0, 0, size, size,
        new Shape { Oval = true, Color = "#FFFFFF20", Bottom = "#8FD8FF70", Border = 8, BorderColor = "#FFFFFFC0", Touchable = false },
        Oval(size * -.2f, size * .26f, size * .2f, size * .12f, "#FFFFFFD0").Turned(30));

    /// <summary>
    /// The room comes without its bed, as one is built here around the fox: frame and pillow before
    /// him in the list, the duvet after him, so that he is in it and not on it.
    /// </summary>
    static Node[] GetsUp() =>
    [
        Landscape(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.3f, -100),
        Box(60, -120, 1300, 560, 70, "#C98E5C", "#9A6844"),
        Pic("pillow", 60, 20, 800),
        Friend("fox", 60, Pose.WakeUp, 1.5f, -480).AtIt(),
        Duvet(60, -420, 1380, 460, Color.Blue),
        Chick(-430, -200, Pose.Cheer).Feels(Feeling.Happy),
        Pic(AtSeven, 760, -250, 520).Floating().Wobbles(12, .2f).Wobbles(12, .8f),
    ];

    /// <summary>
    /// The chick comes before the bubble and so is seen through it. Both are in one group, and a
    /// single move from y -160 to 130 carries them up together.
    /// </summary>
    static Node[] Washes() =>
    [
        Landscape(new(Place.Bathroom) { Without = Furnishing.Basin | Furnishing.Bath }, 1.5f, 0, 60),
        C1_L09.WashesItsFace(Friend("fox", 260, Pose.Drink, 1.6f, -500, "🧼")),
        Group("bubble", -620, -160, 0, 0, Chick(0, -110, Pose.Laugh), Bubble(420)).Moves(-620, 130, .2f, 2),
    ];

    /// <summary>
    /// Radius 450 on a mask of 900 makes the mirror round. Fox is only inside it, so we see his
    /// reflection, and the frame, 40 wider, goes over the edge. The chick's y of -400 fits the
    /// shelf, whose top is at -395.
    /// </summary>
    static Node[] InTheMirror() =>
    [
        Box(0, 0, 1960, 1120, 0, "#8ED9D0", "#4FB3B4"),
        Group("mirror", -60, 70, 900, 900, new Mask { Radius = 450 },
            Landscape(new(Place.Bathroom) { Without = Furnishing.All }, 1.4f),
            Friend("fox", 0, Pose.BrushTeeth, 1.75f, -640).AtIt()),
        Group("frame", -60, 70, 940, 940, new Shape { Oval = true, Color = Color.Clear, Border = 44, BorderColor = "#FFD35C", Touchable = false }),
        Box(0, -520, 1960, 250, 0, "#FFFFFF", "#CFE1F2"),
        Chick(620, -400, Pose.Hold, .9f).Looks(-8, 4),
        Pic("🪥", 500, -150, 280).Turned(20).Wobbles(14, .2f).Wobbles(14, .8f).Wobbles(14, 1.4f),
    ];

    static Node[] TrousersOnHisHead()
    {
        var fox = Friend("fox", -160, Pose.Shrug, 1.45f, -520).Dressed("#57C568").Feels(Feeling.Surprised);
        // The result isn't used: this call changes the fox himself, so he needs a variable before
        // the list is made.
        fox.OnFace(Pic("👖", 0, 0, 330).Turned(180), -.5f, .9f);
        return
        [
            Landscape(Place.Bedroom, 1.2f, 200),
            fox,
            Pic("🎩", 560, -240, 480),
            Chick(560, -60, Pose.Laugh, .9f),
        ];
    }

    static Node[] BathInTheMilk() =>
    [
        Landscape(Place.Kitchen, 1.5f, -200, 50),
        Friend("fox", -330, Pose.Drink, 1.6f, -560, "glass of milk").WithMoustache().AtIt(),
        Chick(440, 60, Pose.Cheer, .8f),
        Pic("glass of milk", 440, -160, 780).Floating(),
    ];

    /// <summary>
    /// The chick's place is counted from the middle of the ball, whose top is at 145. At 110 its
    /// feet are a little behind the ball, which comes later in the list.
    /// </summary>
    static Node[] RideOnTheBall() =>
    [
        Landscape(Place.Park, 1.2f, -180, -60),
        Friend("fox", 420, Pose.Kick, 1.35f, -420).AtIt(),
        Group("ball", 60, -290, 0, 0, Chick(0, 110, Pose.Cheer, .55f).Feels(Feeling.Surprised), Pic("⚽", 0, 0, 290)).Moves(-330, -60, .5f, 1.4f),
        Pic("scenery/wildflowers", 780, -450, 620),
    ];

    static Node[] RideOnTheKite()
    {
        var fox = Friend("fox", -470, Pose.PointUp, 1, -330).FacingRight().AtIt().Feels(Feeling.Happy);
        // The hand was measured on a figure 500 high, 132 to the right and 430 up, and is scaled
        // to the fox's height: at 250 it would be 66 and 215. It holds for this pose, facing
        // right; another pose needs other numbers, or the cord starts in the air.
        var hand = fox.Position + new Vector2(132, 430) * fox.Height / 500;
        return
        [
            Landscape(Place.Hills, 1.3f, 0, -120),
            Oval(-560, -560, 1500, 560, "#8BD65C", "#57A83C"),
            Cord("#E8475B", 9, hand, new(400, 130)),
            fox,
            Pic("🪁", 440, 170, 640),
            Chick(470, 190, Pose.Cheer, .6f),
        ];
    }

    /// <summary>
    /// The guest here isn't the chick. The dark oval is the hole in the apple and has to lie
    /// between the apple and the one who waves out of it.
    /// </summary>
    static Node[] GuestInTheApple() =>
    [
        Landscape(Place.Farm, 1.5f, 0, -60),
        Friend("fox", -330, Pose.Eat, 1.6f, -560, "🍎").AtIt(),
        Pic("🍎", 500, -130, 740).Floating(),
        Oval(470, -150, 190, 190, "#7A2A22", "#A8452F"),
        Friend("🐛", 470, Pose.Wave, .7f, -210),
        Pic("scenery/bough", -700, 470, 700),
    ];

    /// <summary>
    /// The noodle runs from the fox's mouth through the bowl to the chick's beak, so moving any of
    /// them means changing the path. S mirrors the last control point, here to 240 160, which keeps
    /// the bend smooth at 60 50. In path text y counts downward, unlike in the places of pieces.
    /// </summary>
    static Node[] OneNoodleForTwo() =>
    [
        Landscape(new(Place.Kitchen, Mood.Evening), 1.4f, 100, 40),
        Friend("fox", -400, Pose.Stand, 1.6f, -600).Feels(Feeling.Yummy).Looks(8, -2),
        Plank(0, -470, 1960, 420),
        Pic("🍜", 60, -130, 520).Floating(),
        Chick(560, -290, Pose.Stand, 1).Looks(-8, 2),
        Stroke("M -405 15 C -290 150 -120 -60 60 50 S 380 170 535 30", 20, "#FFD56B", "#E9A93A"),
    ];

    /// <summary>
    /// Whoever is given to Bath sits in the tub. The big foam comes after the fox and covers him,
    /// the small one sits on top of him.
    /// </summary>
    static Node[] TwoDucksInTheBath() =>
    [
        Landscape(new(Place.Bathroom, Mood.Evening) { Without = Furnishing.Bath | Furnishing.Basin }, 1.2f),
        Bath(0, -180, 1500,
            Friend("fox", -200, Pose.Cheer, 1.35f, -440).Feels(Feeling.Happy),
            Pic("heap of foam", -200, -160, 560),
            Pic("heap of foam", -200, 300, 260),
            Pic("rubber-duck", 210, -10, 280),
            Chick(460, -120, Pose.Stand, .7f).Looks(-8).Feels(Feeling.Surprised)),
    ];

    static Node[] OnTheHill() =>
    [
        Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, -100),
        Pic("🌝", -330, 130, 720),
        Oval(560, -620, 1700, 700, "#3E5F8A", "#24406B"),
        Friend("fox", 480, Pose.UseATelescope, 1.1f, -300).AtIt(),
        Chick(-60, -310, Pose.Sit, .6f).Looks(-8, 8),
    ];

    // Seen from the ceiling.
    static Node[] SleepsBelow() =>
    [
        Box(0, 0, 1960, 1120, 0, "#4E5AA8", "#353C7E"),
        Box(0, -60, 1240, 1260, 70, "#B97B4B", "#7F4C2C"),
        Pic("pillow", 0, 170, 980),
        Friend("fox", 0, Pose.Stand, 1.5f, -640, wears: "nightcap").Feels(Feeling.Asleep).Floating(),
        Duvet(0, -420, 1260, 560, Color.Green),
        Chick(330, -180, Pose.Sleep, .8f),
        Pic("💤", 420, 330, 220).Comes(1.2f),
    ];
}
