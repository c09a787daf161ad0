/*
 * Builds the story of the nested boxes: six lines, and for each of them a film of one or more
 * pictures. V1 makes the part, gives it the lines with Tell, and hands the films to Scene in the
 * order of the lines. Parcel and OpenParcel draw a box from Side and Front; OutOfTheBox shows the
 * same box from within. Unpacked joins a shaking closed box and its opened picture to one film.
 * All sizes grow from one number per box, so a box can be drawn at any scale.
 */
namespace Kestova.Camps;

// In every box there is a smaller one. It takes them from noon till night.
public sealed partial class C1_L14
{
    /// <summary>
    /// From the outermost box to the innermost. The spoken lines name the blue, red and green ones,
    /// so entries 1 to 3 must keep their places; the last one serves ZarirsBox in V4.
    /// </summary>
    static readonly Color[] boxes = ["#D9985B", Color.Blue, Color.Red, Color.Green, Color.Purple];

    /// <summary>
    /// Corners are fractions of the size, with y upwards; the path counts y downwards, hence the
    /// minus. With size 400 the corner (-.5, .71) becomes (-200, -284). OutOfTheBox passes size 1
    /// and so gives its corners in page units.
    /// </summary>
    static Node Side(float size, Color colour, Color bottom, params (float X, float Y)[] corners) =>
        Cut("M " + string.Join(" L ", corners.Select(c => Point(c.X * size, -c.Y * size))) + " Z", size * .02f, colour, bottom);

    /// <summary>
    /// The box's middle lies at half its height, so its foot is at 0 and At can set the parcel down
    /// on y. With size 400 it reaches from 0 to 288. The lid begins at .71, a little below that
    /// top, so no gap shows. In OpenParcel the front comes after the contents and hides their lower
    /// part.
    /// </summary>
    static Node Front(float size, Color colour) => AsOne(
        Box(0, size * .36f, size, size * .72f, size * .03f, colour.Lighter(.1f), colour.Darker(.14f)),
        Box(0, size * .36f, size * .15f, size * .72f, 0, "#FFF3DC90"));

    /// <summary>A closed box that stands at y.</summary>
    static Node Parcel(float x, float y, float size, Color colour) => AsOne(
        Side(size, colour.Lighter(.36f), colour.Lighter(.22f), (-.5f, .71f), (-.41f, .88f), (.41f, .88f), (.5f, .71f)),
        Side(size, "#FFF3DC90", "#FFF3DC90", (-.07f, .71f), (-.06f, .88f), (.06f, .88f), (.07f, .71f)),
        Front(size, colour)).At(x, y);

    /// <summary>The same, open: what is in it looks out.</summary>
    static Node OpenParcel(float x, float y, float size, Color colour, params IEnumerable<Node> inside) => AsOne(
    [
        Side(size, colour.Darker(.45f), colour.Darker(.6f), (-.5f, .7f), (-.41f, .88f), (.41f, .88f), (.5f, .7f)),
        .. inside,
        Front(size, colour),
        Side(size, colour.Lighter(.3f), colour.Lighter(.12f), (-.5f, .71f), (-.74f, .56f), (-.7f, .38f), (-.5f, .5f)),
        Side(size, colour.Lighter(.3f), colour.Lighter(.12f), (.5f, .71f), (.74f, .56f), (.7f, .38f), (.5f, .5f)),
    ]).At(x, y);

    /// <summary>As its contents see it: who looks in, and what lies before us.</summary>
    static Node OutOfTheBox(Mood hour, Color colour, IEnumerable<Node> before, Node inside) => View(Place.LivingRoom, hour, 1.5f, 0, -260,
    [
        .. before,
        Side(1, colour.Darker(.2f), colour.Darker(.45f), (-1000, 600), (-800, 420), (-680, -220), (-1000, -600)),
        Side(1, colour.Darker(.2f), colour.Darker(.45f), (1000, 600), (800, 420), (680, -220), (1000, -600)),
        Side(1, colour.Darker(.3f), colour.Darker(.6f), (-1000, -600), (-680, -220), (680, -220), (1000, -600)),
        inside,
    ]);

    // After its line a box shakes, and opens.
    static Node Unpacked(Func<float, Node> closed, Node open) => Film(closed(0), closed(5), closed(-5), open);

    /// <summary>
    /// The pictures become the page's children in the order given, which is the order of the story:
    /// Unpacked relies on it to shake a box before it opens.
    /// </summary>
    static Node Film(params IEnumerable<Node> pictures) => new Node("page") { With = { pictures } }.Fill();

    public Node V1()
    {
        var part = new C1_L14_V1();
        // One line for each film below. The part finds its section with Node.Child(sectionNo), so
        // section 2, the blue box, needs the third film; a line added here without a film would
        // shift the rest.
        Tell(part,
            ("fox", "Ding dong! Open the door!"),
            ("fox", "A big box! What's in the box?"),
            ("pip", "It's a box! Open the blue box!"),
            ("fox", "A red box! Open the red box!"),
            ("pip", "A green box! What's in the green box?"),
            ("fox", "Ouch! It's a key!"));
        // Each opened picture already holds the next box: the first one shows the blue parcel, and
        // the next film starts with that parcel shaking. Only the door and the key have no shaking
        // box, so they call Film directly.
        return On(Place.LivingRoom, Scene(part,
            Film(AtTheDoor(false), AtTheDoor(true)),
            Unpacked(BehindIt, OutOfTheBox(Mood.Day, boxes[0],
                [Friend("fox", -270, Pose.Ask, 1.7f, -640).Feels(Feeling.Surprised).Looks(4, -8), Friend("pip", 420, Pose.Head, 1.5f, -560).Feels(Feeling.Surprised).Looks(-4, -8)],
                Parcel(40, -420, 420, boxes[1]))),
            Unpacked(InTheFirstOne, OutOfTheBox(Mood.Evening, boxes[1],
                [Friend("pip", 60, Pose.Ask, 2.6f, -1160).Feels(Feeling.Surprised).Looks(0, -8)],
                Parcel(60, -430, 360, boxes[2]))),
            Unpacked(OnHisTummy, OutOfTheBox(Mood.Evening, boxes[2],
                [Friend("fox", 0, Pose.Ask, 2.7f, -1240).Feels(Feeling.Hungry).Looks(0, -8)],
                Parcel(0, -430, 300, boxes[3]))),
            Unpacked(UnderTheGlass, InHisHands(OpenParcel(-150, -200, 200, boxes[3], Pic("soft light", 0, 240, 700)))),
            Film(Bitten())));
    }

    // It hardly fits through the door.
    static Node AtTheDoor(bool open) => View(Place.LivingRoom, 1.2f, -100, 60,
        Doorway(330, 40, 640, 860, Landscape(Place.Garden, .9f, -120, 0), Parcel(0, -430, 760, boxes[0])),
        open ? AsOne() : DoorLeaf(330, 40, 600, 830, Color.Red),
        Pic("🔔", -100, 330, 200).Wobbles(24, .1f).Wobbles(24, .7f),
        Friend("fox", -480, open ? Pose.Head : Pose.Listen, 1.5f, -560).FacingRight().Feels(open ? Feeling.Surprised : Feeling.Happy)).Bare();

    /// <summary>
    /// This parcel is more than twice as large as the red one, so it takes only .4 of the tilt: 5
    /// and -5 become 2 and -2.
    /// </summary>
    static Node BehindIt(float tilt) => View(Place.LivingRoom, 1.4f, 200, 40,
        Friend("fox", -60, Pose.Stand, 1.1f, -150).Feels(Feeling.Surprised).Looks(4, -8),
        Parcel(0, -470, 780, boxes[0]).Turned(tilt * .4f),
        Friend("pip", 740, Pose.Listen, 1.1f, -440).Feels(Feeling.Surprised)).Bare();

    // She sits in the first one.
    static Node InTheFirstOne(float tilt) => View(Place.LivingRoom, 1.3f, -200, 60,
        OpenParcel(180, -440, 860, boxes[0],
            Friend("pip", -190, Pose.Cheer, 1.1f, 330).Feels(Feeling.Laughs),
            Parcel(190, 470, 400, boxes[1]).Turned(tilt)),
        Friend("fox", -640, Pose.Beg, 1.4f, -480).Feels(Feeling.Hungry).Looks(8, 4)).Bare();

    /// <summary>
    /// The parcel comes after Fox, to lie on him. With size 360 and its foot at -60, the lid spans
    /// about 196 to 257, and the mouse at 240 is on it. Only the parcel tilts; a new size or height
    /// for it means a new height for the mouse.
    /// </summary>
    static Node OnHisTummy(float tilt) => View(Place.LivingRoom, Mood.Evening, 1.6f, 100, 120,
        Friend("fox", 0, Pose.Sleep, 1.7f, -380).Feels(Feeling.Hungry),
        Parcel(240, -60, 360, boxes[2]).Turned(tilt),
        Friend("🐁", 240, Pose.Eyes, .75f, 240)).Bare();

    // It is so small that Pip needs a glass.
    static Node InHisHands(Node box) => View(Place.LivingRoom, Mood.Night, 1.5f, -300, 60,
        Friend("fox", -150, Pose.Hold, 1.6f, -560).Feels(Feeling.Hungry).Looks(2, -8),
        box,
        Friend("pip", 560, Pose.Hold, 1.4f, -500, "🔍").Feels(Feeling.Surprised).Looks(-8, 2)).Bare();

    /// <summary>
    /// Place and size, -150, -200 and 200, are the same as those of the open parcel in V1, so the
    /// box does not jump when it opens. InHisHands keeps everything else alike in both.
    /// </summary>
    static Node UnderTheGlass(float tilt) => InHisHands(Parcel(-150, -200, 200, boxes[3]).Turned(tilt));

    // All the boxes stand there, and he has bitten on iron.
    static Node Bitten() => View(Place.LivingRoom, Mood.Night, 1.4f, 300, 60,
        OpenParcel(620, -470, 480, boxes[0],
            OpenParcel(0, 270, 340, boxes[1],
                OpenParcel(0, 190, 240, boxes[2],
                    Friend("pip", 0, Pose.Laugh, .75f, 60).Feels(Feeling.Laughs)))),
        Friend("fox", -260, Pose.Hold, 1.45f, -470, "🔑").Feels(Feeling.Cries).Wobbles(4, .4f)).Bare();
}
