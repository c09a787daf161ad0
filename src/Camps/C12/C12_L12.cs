/*
 * Builds the airport lesson: its cover data, its own pictures and the nine scenes V1 to V9, made
 * as trees of nodes. Paint registers the pictures under names when the module is loaded, and the
 * scenes find them again through string constants. Two scenes are stories told page by page. The
 * others keep lines, answers and drawings together in one list and spread them into the arrays of
 * a part such as C12_L12_V4, which reads them by the number of its question. Names join text and
 * tree: an answer, a card, a door or a thing is found by its string, so both sides must change
 * together.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>The plane is late, and Fox uses the time to make ten friends.</summary>
public sealed class C12_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the airport", "✈️");

    /// <summary>
    /// Nine entries, as in Hosts, and as many as there are methods from V1 to V9. Where a method
    /// names the place of its part, the position agrees for V4 with the station, V6 with the island
    /// and V9 with the beach. Putting a scene in between therefore means moving the entries of both
    /// lists along with it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Airport,
        Place.Meadow,
        Place.Airport,
        Place.Station,
        Place.Airport,
        Place.Island,
        Place.Airport,
        Place.Space,
        Place.Beach,
    ];

    /// <summary>
    /// Read beside Places, position by position. The second host asks the questions in V2, the
    /// third gives the tasks in V3, the robot opens V8, and the fox at the end says the closing
    /// line of V9. Changing a name here does not change who speaks inside a scene, because the
    /// scenes write their speakers out again.
    /// </summary>
    public override string[] Hosts => ["pip", "jun", "mei", "bear", "pip", "pip", "mouse", "robot", "fox"];

    /// <summary>
    /// The order counts, because V8 picks its cards by index: 3, 4, 0, 6, 5, 1, 2 stands for
    /// delayed, boarding pass, departure, security, arrival, luggage, gate. A word put in at the
    /// front would shift them all by one. The spelling counts as well, since V8 uses these texts as
    /// the names of its cards and looks them up in its answers. The property builds a new array
    /// whenever it is read, so changing an element of the result would not last.
    /// </summary>
    public override Word[] Words =>
    [
        new("departure", Leaves),
        new("luggage", Luggage),
        new("gate", Gate),
        new("delayed", Delayed),
        new("boarding pass", Ticket),
        new("arrival", Lands),
        new("security", Security),
    ];

    public override Phrase[] Phrases => ["What time does it leave?", ("At a quarter to three.", "clock 2:45"), "It has been delayed by ten minutes."];

    public override Phrase[] Tale => ["The plane is late, then later.", "When it comes, Fox has made so many friends that he nearly misses it."];

    /// <summary>
    /// These strings are keys and not descriptions: Paint registers a picture under the name, and a
    /// scene passes the same constant wherever a picture is wanted. Two equal values would make two
    /// pictures share one name. Luggage is the only one that Paint does not draw, so its value has
    /// to be the name of a picture that exists without this class. Inside this class a bare Beach
    /// means the picture of the swimsuit, while the place has to be written as Place.Beach.
    /// </summary>
    const string
        Gate = "gate seven",
        Security = "Fox in the frame",
        Delayed = "board with a red clock",
        Ticket = "pass with a plane",
        RocketTicket = "pass with a rocket",
        NightGate = "gate seven at night",
        Luggage = "luggage-trolley",
        Leaves = "plane above a palm",
        Spoon = "spoon in a cup",
        Nets = "binoculars and a net",
        Gloves = "two gloves",
        Beach = "swimsuit and bucket",
        Museums = "map of two museums",
        BittenTicket = "pass with a bite",
        Lands = "plane on its wheels",
        Pan = "pan as a hat",
        LowCap = "low cook's cap",
        Edges = "soft edges of a page";

    /// <summary>
    /// The dark blue of the flight boards, number signs and seat signs, kept in one field so that
    /// they change together. In a box with two colours it is the second one. The string is
    /// converted to a Color once, when the field is initialised.
    /// </summary>
    static readonly Color board = "#25305A";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module touches
    /// its methods or static fields. So the names are registered before V1 to V9 can ask for them,
    /// and nobody has to call this. For that it must stay static, without parameters and without a
    /// result, and be reachable from the whole module, hence internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Edges, 512, canvas =>
        {
            // A frame that grows denser outwards. The gradient has its centre in the middle of 512
            // by 512 and a radius of 370, so it is fully clear up to 148 from the centre. The
            // middle of a side lies at 256, or .69 of the radius, with an alpha of about 27. A
            // corner lies at 362, or .98, with about 91. The radius has to exceed 362, or the last
            // colour would fill the corners flat. It is white because Light tints it for the hour
            // with Lit.
            using var shade = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 370, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(18), SKColors.White.WithAlpha(96)], [.4f, .65f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(shade);
        });
        // Paths count y downwards, as in SVG, while boxes and At count it upwards. The curve to
        // -230 therefore rises from -215 to 15, and the rim at -205 lies below it: the pan is
        // upside down and can be worn. Most of it lies below the middle of the picture, which
        // matters to whoever wears it, so moving the parts moves the hat on the head.
        Sprite.Paint(Pan, () => [Box(210, -190, 180, 40, 18, "#5C6280", "#3A3F58"), Cut("M -190 0 Q -185 -230 0 -230 Q 185 -230 190 0 Z", 24, "#666D8C", "#2E3248").At(-30, -215), Box(-30, -205, 420, 44, 20, "#7B82A3", "#474D69")]);
        // Uses the ordinary cap, but much larger and further down, so that it sits lower on the
        // head. It needs a name of its own: painting it under the name of the cap it is made from
        // would make the picture refer to itself. Cook puts it on.
        Sprite.Paint(LowCap, () => [Pic("cook's cap", 0, -211, 1126)]);
        // The plane comes from Flying and has no wheels, whereas the picture for the arrival uses
        // the whole plane on a runway. This difference is what tells the two signs apart in V6, so
        // the two must not be drawn from the same helper.
        Sprite.Paint(Leaves, () => [Box(0, 0, 590, 590, 70, "#6CC3F5", "#C6EBFF"), Pic("🌴", -170, -150, 280), Pic("🏖️", 130, -210, 170), Flying(30, 110, 540, 24)]);
        // Here the plane keeps its wheels and its shadow, because it stands on the grey strip. The
        // clouds of dust are drawn after it and so lie over its lower edge. V6 shows this picture
        // on the sign for the arrival.
        Sprite.Paint(Lands,
            () => [Box(0, 0, 590, 590, 70, "#FFB98A", "#FFE3B0"), Box(0, -205, 590, 180, 50, "#7E88A0", "#5C667E"), Box(0, -205, 120, 16, 6, Color.White),
                Box(-200, -205, 120, 16, 6, Color.White), Box(200, -205, 120, 16, 6, Color.White), Pic("scenery/plane", 20, -50, 540), Pic("💨", -190, -170, 150),
                Pic("💨", 110, -190, 130)]);
        // Both gates share one drawing and differ only in the sky behind the doors and in the
        // light on the plane. The loop variables are new in each round, so each of the two
        // functions keeps its own colours even if it is only run later. The order inside is from
        // back to front: frame, sky, floor, plane, doors, and at last the sign with the seven,
        // which the lines of several scenes speak of.
        foreach (var (name, sky, below, light) in new[] { (Gate, "#8FD6FA", "#E3F6FF", "#FFFFFF"), (NightGate, "#232A63", "#5A62A8", "#A9B4F0") })
            Sprite.Paint(name, () =>
            [
                // Its doors stand open, and the plane waits behind them.
                Box(0, -60, 590, 470, 46, "#FF8A4A", "#E5522E"),
                Box(0, -85, 480, 420, 16, sky, below), Box(0, -255, 480, 80, 8, "#7E88A0", "#5C667E"), Pic("scenery/plane", 0, -120, 400).Lit(light),
                Box(-205, -85, 90, 420, 10, "#FFC93C", "#F2A93B"), Box(205, -85, 90, 420, 10, "#FFC93C", "#F2A93B"), Box(-176, -90, 12, 90, 6, "#A5602A"), Box(176, -90, 12, 90, 6, "#A5602A"),
                Box(0, 195, 280, 190, 40, "#3B4D8C", board).With(Text("7", 170, 0, 0, 240, color: Color.Yellow, weight: 800)),
            ]);
        Sprite.Paint(Security, () =>
        [
            Pic("security-gate", 0, 0, 600),
            Friend("fox", 0, Pose.Cheer, .6f, -250, wears: Pan).Feels(Feeling.Surprised),
        ]);
        // This board belongs to flight nine, which V2 asks about, and not to flight seven of the
        // story. V1 and V6 write their own boards for that one. If the number or the ten minutes
        // change here, the question in V2 has to follow.
        Sprite.Paint(Delayed, () =>
        [
            Flat("board", 0, 0, 590, 440, board, 40),
            Pic("✈️", -170, 110, 150),
            Text("9", 130, 20, 110, 160, color: Color.Yellow, weight: 800),
            Text("+ 10 min", 116, 0, -80, 560, color: "#FF6B6B", weight: 800),
        ]);
        // One emoji makes a pair: the second is mirrored and turned by the same angle the other
        // way, so that the thumbs do not both point to one side.
        Sprite.Paint(Gloves, () => [Pic("🧤", -125, 0, 400).Turned(-12), Pic("🧤", 125, 0, 400).Mirrored().Turned(12)]);
        // The pink of the swimsuit comes back in V5, where the traveller wears a shirt dyed with
        // the same value on the beach. Changing it in one place only would break the link between
        // what was packed and what is worn.
        Sprite.Paint(Beach, () => [Pic(Dyed("🩱", "#E83C9C"), -130, 30, 440), Pic("🪣", 150, -40, 330)]);
        Sprite.Paint(Museums, () =>
        [
            Box(0, 0, 590, 480, 30, "#E9F3D2", "#CFE5B0"), Box(0, -20, 590, 56, 0, Color.White), Box(20, 0, 56, 480, 0, Color.White), Box(-160, -150, 200, 120, 40, "#8FCDF5"),
            Pic("🏛️", -150, 115, 220), Pic("🏛️", 170, -130, 220), Pic("🌳", 170, 115, 130),
        ]);
        Sprite.Paint(Nets, () => [Pic("net", 130, 90, 430), Pic("binoculars", -90, -70, 380)]);
        // The two passes are one drawing with other data. What is written on them is met again in
        // the scenes: V7 hangs the sign 7A over the seat, the clocks of V1 and V6 show 2:45, and
        // the rocket of V8 carries the label Seat 1. A change of seat or time has to be made there
        // as well.
        foreach (var (name, flies, seat, time) in new[] { (Ticket, "✈️", "Seat 7A", "2:45"), (RocketTicket, "🚀", "Seat 1", "9:00") })
            Sprite.Paint(name, () =>
            [
                Flat("card", 0, 0, 590, 330, "#FFFDF5", 34),
                Flat("edge", 0, 125, 590, 80, Color.Blue, 30),
                Pic(flies, -170, -30, 170),
                Text(seat, 76, 55, -10, 310, weight: 800),
                Text(time, 76, 55, -100, 310, color: Color.Orange, weight: 800),
            ]);
        // The name speaks of a cup, but only a spoon is painted, turned by 45. Nothing depends on
        // the wording, since the name serves only as a key. V3 uses this picture for the spoon
        // that lies about, while a person who holds one gets the plain emoji.
        Sprite.Paint(Spoon, () => [Pic("🥄", 0, 0, 440).Turned(45)]);
        // The outline runs along the top only as far as 110 and then in three bows down the right
        // side, so the upper right corner is missing. The blue stripe ends at 95 for that reason:
        // one as wide as on the whole pass would hang in the air where the bites are. The time is
        // left out, and only the seat can still be read.
        Sprite.Paint(BittenTicket, () =>
        [
            Cut("M -295 -165 H 110 Q 100 -100 165 -100 Q 160 -30 225 -40 Q 230 20 295 10 V 165 H -295 Z", 20, "#FFFDF5", "#E6ECF6"), Box(-95, 125, 380, 80, 20, Color.Blue),
            Pic("✈️", -170, -30, 170), Text("Seat 7A", 76, 40, -60, 300, weight: 800),
        ]);
    }

    /// <summary>Behind the glass something else comes or goes each time.</summary>
    static Node Hall(Place land, Mood hour, Node? outside, params IEnumerable<IPiece?> with)
    {
        // Only three places have a floor colour of their own. Any other one, the hills among them,
        // gets the blue of the last case, so a new place outside the window needs no entry here.
        var floor = land switch { Place.Beach => "#BFE0D6", Place.Snow => "#D3C9EC", Place.Desert => "#EED6B8", _ => "#C5D6EC" };
        Color light = hour switch { Mood.Night => "#8E93D6", Mood.Evening => "#FFE3D0", _ => Color.White };
        // By day the share is 0 and the colour stays as it was given. At another hour it moves .45
        // of the way to the light of that hour, so that walls, floor and frames of the hall change
        // together. What a caller passes in with is not mixed here and only gets the layer from
        // Light.
        Color Seen(string color) => ((Color)color).Mix(light, hour == Mood.Day ? 0 : .45f);
        // The order makes the depth. Landscape and far strip come first, then outside, and only
        // after it the window posts, the floor and the sill, so a plane passed as outside is seen
        // behind the glass and its lower part is hidden by the floor. People and things in with
        // stand in front of all that. Light is last because it has to tint them too. A null for
        // outside means an empty view.
        return AsPage(
        [
            AsOne(
                Landscape(new(land, hour) { Without = Furnishing.All }, 1.3f, 0, 150),
                Box(0, -150, 2000, 260, 0, Seen("#A9B3C9"), Seen("#8F9AB5")), AsOne(SideBySide(6, 330).Select(x => Box(x, -160, 170, 16, 6, Seen("#FFFFFF")))),
                outside,
                AsOne(new[] { -640, 0, 640 }.Select(x => Box(x, 150, 26, 800, 8, Seen("#FFFFFF"), Seen("#C9D3E6")))),
                Pic("scenery/floor tiles", 0, -400, 1980).Lit(Seen(floor)), Box(0, -222, 2000, 44, 0, Seen("#FFFFFF"), Seen("#D5DEEE"))),
            .. with,
            Light(hour),
        ]);
    }

    /// <summary>It lies on everybody and everything of a page, whose edges are a little darker.</summary>
    static Node Light(Mood hour) => AsOne(
        Box(0, 0, 2000, 1200, 0, hour switch { Mood.Night => "#2B2F9A2C", Mood.Evening => "#FFA05C16", _ => "#FFF0B00A" }),
        Stretched(Edges, 0, 0, 1980, 1120).Lit(hour switch { Mood.Night => "#14164E", Mood.Evening => "#8A3A58", _ => "#2F5FA8" }));

    /// <summary>
    /// This and the next two overloads pass on to Kit.View and append the light as the last child,
    /// so that it lies over whatever the caller has put there. They have the same name on purpose
    /// of use: a plain call to View inside this class gets the light, whereas a direct call to
    /// Kit.View would give a page without it. Calling View in here would add the light twice.
    /// </summary>
    static Node View(Place place, Mood hour, float zoom, params IEnumerable<IPiece?> with) => Kit.View(place, hour, zoom, [.. with, Light(hour)]);

    static Node View(Place place, Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => Kit.View(place, hour, zoom, x, y, [.. with, Light(hour)]);

    /// <summary>
    /// Used when no hour is given, as in View(Place.Bathroom, 1.2f, 0, 40): the place is converted
    /// to a Backdrop, and the hour for the light is read from that. So backdrop and light cannot
    /// disagree. It is also the way to pass a backdrop with settings of its own, as Sea does.
    /// </summary>
    static Node View(Backdrop place, float zoom, float x, float y, params IEnumerable<IPiece?> with) => Kit.View(place, zoom, x, y, [.. with, Light(place.Mood)]);

    /// <summary>The nearest row of a waiting hall, seen from behind.</summary>
    static Node Seatbacks(params IReadOnlyList<float> at) => AsOne((at.Count > 0 ? at : [.. SideBySide(5, 400)]).Select(x =>
        AsOne(Box(x, -440, 384, 330, 90, "#5B9BE0", "#2F5F9E"), Box(x, -325, 250, 50, 25, "#8FC0F2", "#6FABEA"))));

    /// <summary>
    /// The cook is no ordinary friend with a name, but an emoji that needs the low cap with it.
    /// Drawing him through this method keeps him the same in V2 and V3. Calling Friend with the
    /// emoji alone would leave the cap off.
    /// </summary>
    static Node Cook(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("👨🏻‍🍳", x, pose, size, y, holds, LowCap);

    /// <summary>
    /// The picture brings its wheels and its shadow along, so it suits a plane on the ground. For
    /// one in the air Flying cuts pieces out of this same picture.
    /// </summary>
    static Node Jet(float x, float y, float size = 1100) => Pic("scenery/plane", x, y, size);

    /// <summary>In the air it needs neither its wheels nor its shadow.</summary>
    static Node Flying(float x, float y, float size, float turned = 12)
    {
        // Three overlapping strips of the plane are shown and the rest is left out, which removes
        // wheels and shadow. The numbers are shares of the size, measured from the middle of the
        // picture. With a size of 1000 the second strip reaches from -300 to 405 across and from
        // -58 to 70 in height. They fit this one picture only: another drawing of a plane would
        // need new strips.
        return Group("flying", x, y, 0, 0, Part(-.43f, -.2f, 0, .2f, 0), Part(-.3f, .405f, -.058f, .07f, .06f), Part(-.15f, .093f, -.127f, -.055f, .03f)).Turned(turned);

        Node Part(float left, float right, float bottom, float top, float round)
        {
            // A strip is a masked group that stands at its own middle, and the plane inside is
            // moved back by the same amount, so that all three copies lie exactly on each other.
            // With a size of 1000 the first strip has its middle at (-315, 100) and is 230 by 200,
            // and its plane stands at (315, -100) within it, which is (0, 0) for the whole.
            // Without the shift back the pieces would fall apart.
            var middle = new Vector2(left + right, bottom + top) * size / 2;
            return Group("part", middle.X, middle.Y, (right - left) * size, (top - bottom) * size, new Mask { Radius = round * size }, Jet(-middle.X, -middle.Y, size));
        }
    }

    /// <summary>On these a board hangs from the ceiling.</summary>
    static Node Hangs(float x) => AsOne(Box(-x, 300, 18, 600, 6, "#8D97AD"), Box(x, 300, 18, 600, 6, "#8D97AD"));

    /// <summary>What stands on the large board.</summary>
    static Node Written(float x, float y, string line, string more, Color? color = null) => Group("departures", x, y, 0, 0,
        Hangs(300),
        Box(0, 0, 900, 380, 40, "#3B4D8C", board),
        Text(line, 120, 0, 80, 860, color: Color.White, weight: 800),
        Text(more, 130, 0, -80, 860, color: color ?? Color.Yellow, weight: 800));

    /// <summary>
    /// The light strip lies on the upper edge: its top is 79 above y, so with -330 luggage rests at
    /// about -251. Whoever moves a belt has to move the things on it by the same amount, as they
    /// are placed separately.
    /// </summary>
    static Node Belt(float y) => AsOne(Box(0, y, 2000, 150, 30, "#6B7488", "#454D60"), Box(0, y + 62, 2000, 34, 12, "#8D97AD"));

    /// <summary>
    /// The upper edge lies at -270, and planes and people are placed to suit that. Night is a
    /// switch of its own and is not taken from the hour of the view, so a page at night has to pass
    /// true itself, as the last pages of V1 do. The stripes stay white in both cases.
    /// </summary>
    static Node Runway(bool night = false) => AsOne([Box(0, -420, 2000, 300, 0, night ? "#4C5684" : "#7E88A0", night ? "#363F6B" : "#5C667E"), .. SideBySide(6, 330).Select(x => Box(x, -400, 170, 22, 8, Color.White))]);

    /// <summary>Nothing but water, which lies before whatever swims in it.</summary>
    static Node Sea(Mood hour, params IEnumerable<IPiece?> swims) => View(new(Place.Sea, hour) { Without = Furnishing.All }, 1.9f, -260, 260, [.. swims, Flat("water", 0, -380, 2000, 460, "#2F9BE8", 0)]);

    /// <summary>
    /// The posts are spread by a quarter of the width, so they stay under the planks at any width.
    /// They are drawn first and reach up to -320, behind the planks, whose upper side is at -240.
    /// </summary>
    static Node Jetty(float x, float width) => AsOne(
        [.. SideBySide(4, width / 4).Select(post => Box(x + post, -440, 44, 240, 12, "#94622F", "#7A4E2E")), Box(x, -305, width, 130, 14, "#E0A365", "#B97A42")]);

    /// <summary>It hangs from the ceiling and is heard on both sides.</summary>
    static Node Loudspeaker(float x, float y) => Group("loudspeaker", x, y, 0, 0,
        Box(0, 300, 18, 500, 6, "#8D97AD"), Box(0, 0, 220, 320, 40, "#5C667E", "#3A4258"),
        Oval(0, 80, 90, 90, "#AEB9CF"), Oval(0, 80, 44, 44, "#2A3042"), Oval(0, -60, 170, 170, "#AEB9CF"), Oval(0, -60, 90, 90, "#2A3042"),
        AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 150, 200 }.Select(far => Stroke($"M 0 {-far * .5f} Q {side * far * .36f} 0 0 {far * .5f}", 16, Color.Orange).At(side * far, 0)))).Wobbles(3, .3f));

    /// <summary>
    /// The legs are children of the top and count from its middle, so they move along with x. They
    /// stand 80 in from either end: at 400 to both sides with the usual 960, and at 315 with the
    /// 790 that V3 uses beside the gate. The upper edge is at -270, and V3 lays its things at that
    /// height. If the table is raised, the height there has to follow.
    /// </summary>
    static Node Table(float x = 0, float width = 960) =>
        Box(x, -300, width, 60, 20, "#E0A365", "#B97A42").With(Box(80 - width / 2, -70, 40, 110, 8, "#94622F"), Box(width / 2 - 80, -70, 40, 110, 8, "#94622F"));

    /// <summary>A plane from so near that one knows everybody in its windows. Behind one without a name nobody sits.</summary>
    static Node Plane(float y, Pose does, params IReadOnlyList<string> faces) => AsOne(
    [
        .. new[] { -760, 160 }.Select(x => AsOne(Box(x, y / 2 - 300, 34, y + 160, 8, "#8D97AD", "#6B7488"), Oval(x, -370, 130, 130, "#3A4258", "#252B3D"), Oval(x, -370, 56, 56, "#DCE4F0"))),
        // Its tail, its round nose with the pilot's window, and white stairs from the door to the ground.
        Cut("M 0 0 L 250 -470 Q 270 -500 320 -500 H 470 L 400 40 Z", 40, "#FF9A4A", "#E5622A").At(540, y + 190),
        Cut("M -1000 60 Q -990 -120 -700 -240 Q -560 -300 -300 -300 H 700 Q 900 -300 1100 -250 V 140 Q 800 260 500 290 H -500 Q -960 270 -1000 60 Z", 40, "#FFFFFF", "#C9D8EE").At(60, y),
        Cut("M -965 150 Q -600 230 0 226 T 1100 60 V 150 Q 800 262 500 290 H -500 Q -880 276 -965 150 Z", 20, "#FF9A4A", "#E5622A").At(60, y),
        Cut("M 0 0 Q 60 -100 200 -130 L 226 -10 Z", 26, "#3A4A78", "#25305A").At(-850, y + 80),
        Box(-480, y - 10, 200, 400, 60, "#B4C6E2", "#90A6CB"), Box(-480, y - 14, 170, 370, 50, "#F4F8FF", "#D5E1F2"), Oval(-480, y + 80, 90, 110, "#8FCDF5"),
        AsOne(Enumerable.Range(0, (int)(y + 230) / 42).Select(i => Box(-480, y - 225 - i * 42, 210 + i * 14, 44, 6, "#FFFFFF", "#A9B9D4"))),
        // A wing with its engine comes towards us.
        Cut("M 0 0 Q 160 -40 330 -10 L 760 230 Q 780 280 700 280 L 560 270 Z", 30, "#EEF3FB", "#A9B9D4").At(40, y - 130),
        Oval(470, y - 330, 190, 180, "#F4F8FF", "#B9C8DF"), Oval(450, y - 330, 130, 130, "#3A4A78", "#25305A"), Oval(450, y - 330, 44, 44, "#FF9A4A"),
        .. faces.Zip(SideBySide(faces.Count, 262), (face, x) => Group("window", x + 200, y + 70, 215, 260,
            new Mask { Radius = 100 },
            Box(0, 0, 215, 260, 0, "#FFD66B", "#FFF0BE"),
            face == "" ? null : Friend(face, 0, does, .56f, face is "mouse" or "pip" ? -200 : -290).Feels(does == Pose.Wave ? Feeling.Happy : Feeling.Bored))),
    ]);

    /// <summary>It has a face, and whoever rides in it is seen.</summary>
    static Node Bus(float x, float y, float size, params IEnumerable<IPiece?> inside) => Group("bus", x, y, 0, 0,
        Box(0, 20, 940, 450, 100, "#FFD24A", "#F5A32F"), Box(0, -135, 940, 70, 24, "#F2545E", "#C9323F"),
        Group("windows", 130, 95, 600, 220, [new Mask { Radius = 44 }, Box(0, 0, 600, 220, 0, "#6CC3F5", "#D6F1FF"), .. inside]),
        AsOne(new[] { 30, 230 }.Select(post => Box(post, 95, 22, 220, 0, "#FFD24A", "#F9B93A"))),
        AsOne(new[] { -395, -285 }.Select(eye => AsOne(Oval(eye, 95, 104, 150, Color.White), Oval(eye - 12, 82, 56, 84, "#2A3042"), Oval(eye, 105, 22, 26, Color.White)))),
        Stroke("M -66 0 Q 0 64 66 0", 16, "#A5402A").At(-345, -28),
        AsOne(new[] { -280, 280 }.Select(wheel => AsOne(Oval(wheel, -205, 180, 180, "#3A4258", "#252B3D"), Oval(wheel, -205, 84, 84, "#DCE4F0"))))).Sized(size);

    /// <summary>Under the airport, where the luggage rolls.</summary>
    static Node Tunnel(params IEnumerable<IPiece?> with) => AsPage(
    [
        AsOne(
            Box(0, 0, 2000, 1200, 0, "#5C6AA0", "#3E4A78"),
            AsOne(SideBySide(5, 440).Select(x => AsOne(Box(x, 60, 70, 1000, 0, "#7482B8", "#4E5B8E"), Box(x + 220, 450, 250, 44, 20, "#FFF3C4"), Cut("M -100 0 H 100 L 190 700 H -190 Z", 10, "#FFF3C422", "#FFF3C400").At(x + 220, 430)))),
            // Far behind, more of it rolls past.
            AsOne(SideBySide(4, 470).Select(x => Pic(Silhouette("🧳", "#4C5990"), x + 60, -90, 260))), Box(0, -225, 2000, 50, 10, "#56639A", "#414D7E"),
            Box(0, -450, 2000, 400, 0, "#8C97BD", "#6B769E")),
        .. with,
        Light(Mood.Evening),
    ]);

    /// <summary>Stairs on wheels, which go from plane to plane. Their top is 360 above the ground.</summary>
    static Node StairsOnWheels(float x, float y, params IEnumerable<IPiece?> with) => Group("stairs", x, y, 0, 0,
    [
        .. SideBySide(6, 110).Select((step, i) => Box(step, 60 + i * 27, 112, 66 + i * 54, 6, "#FFFFFF", "#A9B9D4")), Box(0, 30, 680, 40, 10, "#FF9A4A", "#E5622A"),
        .. new[] { -220, 220 }.Select(wheel => AsOne(Oval(wheel, 5, 110, 110, "#3A4258", "#252B3D"), Oval(wheel, 5, 48, 48, "#DCE4F0"))), .. with,
    ]);

    /// <summary>
    /// Twelve pages tell how the flight gets later and later. A page pairs its spoken lines, where
    /// the speaker may carry a feeling as in "dad surprised", with one drawing. The hour goes on
    /// with the tale: day for six pages, evening for two, night for the rest. The boards and the
    /// clock repeat what is said, so a changed time must be changed in the line, on the board and
    /// on the clock.
    /// </summary>
    public Node V1()
    {
        // The name is drawn last, over its white label, and the limit of 220 keeps it inside the
        // 230 of that label. The names used below are those the fox calls out on the same page.
        static Node Bag(float x, string name, Color color) => AsOne(Pic(Dyed("🧳", color), x, -250, 400), Box(x, -262, 230, 92, 24, "#FFFDF5", "#E6ECF6"), Text(name, 70, x, -262, 220, weight: 800));
        // Within a page whatever comes later covers what came before, and the pages make use of
        // it. The fox with his pan is listed before the belt and the grey box, so he stands behind
        // them while his things lie on top. The seat backs come last, so the hall is seen from the
        // row behind. Sorting the arguments in another way would change who stands in front.
        return Story(
            ([("dad surprised", "Who's sitting on our luggage?")],
                Hall(Place.Hills, Mood.Day, null,
                    Pic(Luggage, 330, -205, 620).Mirrored(),
                    Friend("fox", 345, Pose.Sit, .95f, -90, wears: "king's crown").Meant(),
                    Friend("dad", -250, Pose.Push, 1.25f, -415).AtIt().FacingRight())),
            ([("pip", "What time does it leave?"), ("dad", "At a quarter to three!")],
                Hall(Place.Hills, Mood.Day, Jet(560, -110, 860),
                    Written(640, 330, "Flight 7", "2:45").Sized(.62f), Clock(2, 45, 160, 310, 360).Meant(),
                    Friend("dad", -620, Pose.PointUp, 1.5f, -620),
                    Friend("pip", -150, Pose.Ask, 1.6f, -610), Seatbacks())),
            ([("grandma", "No metal, please, sir!")],
                Hall(Place.Hills, Mood.Day, null,
                    Pic(Security, 330, 40, 1040).Wobbles(2, .5f),
                    Text("Ring!", 130, 700, 320, 330, color: Color.Red, weight: 800).Comes(.6f),
                    Friend("grandma", -480, Pose.Refuse, 1.3f, -480, wears: "police cap"))),
            ([("fox shy", "A spoon, a bell, a trumpet …")],
                Hall(Place.Hills, Mood.Day, null,
                    Friend("fox", -580, Pose.Shrug, 1.75f, -680, wears: Pan),
                    Belt(-330), Box(0, -480, 2000, 170, 0, "#9AA5BC", "#7E88A0"),
                    Pic(Spoon, -115, -85, 480).Comes(.1f),
                    Pic("🔔", 300, -65, 430).Comes(.6f),
                    Pic("🎺", 720, -75, 430).Comes(1.1f))),
            ([("owl", "Flight seven has been delayed by ten minutes.")],
                Hall(Place.Hills, Mood.Day, null,
                    Written(430, 340, "Flight 7", "+ 10 minutes", Color.Red).Sized(.78f),
                    Friend("owl", -650, Pose.Explain, 1.5f, -440), Pic("📣", -370, 40, 370).Wobbles(8, .2f),
                    // They were running.
                    Friend("dad", 160, Pose.SitOnTheGround, .95f, -420).Feels(Feeling.Surprised), Pic("🧳", 480, -330, 360).Turned(90), Friend("pip", 780, Pose.SitOnTheGround, 1.2f, -420).Feels(Feeling.Surprised))),
            ([("fox happy", "Ten minutes? Then I'll say hello to that family.")],
                Hall(Place.Hills, Mood.Day, null,
                    Pic("scenery/waiting seats", 330, -100, 1400),
                    Friend("👩🏽", -30, Pose.Sit, 1.05f, -400),
                    Friend("👦🏽", 330, Pose.Sit, .95f, -350),
                    Friend("👧🏽", 690, Pose.Sit, .95f, -350),
                    Friend("fox", -690, Pose.Bow, 1.3f, -440, wears: "🎩"))),
            ([("owl worried", "Flight seven has been delayed by two hours.")],
                Hall(Place.Hills, Mood.Evening, null,
                    Written(400, 290, "Flight 7", "+ 2 hours", Color.Red),
                    // It has hung there for so long.
                    Pic("🕸️", 780, 170, 220), Stroke("M 0 0 V 190", 6, Color.White).At(780, 90), Friend("🕷️", 780, Pose.Wave, .62f, -290).Meant(),
                    Friend("owl", -560, Pose.Explain, 1.8f, -680).Feels(Feeling.Tired), Pic("📣", -220, -20, 400), Seatbacks())),
            ([("fox happy", "Two hours? Then we'll sing!")],
                Hall(Place.Hills, Mood.Evening, null,
                    Friend("👵🏼", -400, Pose.Dance, .9f, -270),
                    Friend("👨🏿", 410, Pose.Wave, .95f, -270),
                    Friend("👩🏽", -760, Pose.Sing, 1.05f, -400),
                    Friend("👦🏻", 750, Pose.Drum, 1.1f, -430),
                    Friend("fox", 0, Pose.PlayTheGuitar, 1.45f, -470),
                    Pic("🎶", 250, 400, 190).Bobs(0, 40, .4f))),
            ([("pip worried", "Fox! Our plane is here! Everybody is on board!")],
                Hall(Place.Hills, Mood.Night, Plane(170, Pose.Wave, "bear", "panda", "mouse").Sized(.8f).At(150, 40),
                    Friend("👵🏼", 380, Pose.Dance, .6f, -400), Friend("fox", 590, Pose.Dance, .78f, -420), Friend("👦🏻", 810, Pose.Dance, .6f, -400),
                    Friend("pip", -560, Pose.Beckon, 1.9f, -600), Seatbacks(-620, -220))),
            ([("fox friendly", "One moment! I must say goodbye to Maria, Ken, Omar …")],
                Hall(Place.Hills, Mood.Night, null,
                    Friend("👨🏿", 740, Pose.Wave, 1, -380), Friend("👦🏻", 270, Pose.Wave, 1.05f, -390),
                    Together("fox", Pose.Hug, "👩🏽", -430, 1.4f, -480),
                    Bag(-800, "Maria", "#3DA66B"), Bag(80, "Ken", "#F2A93B"), Bag(510, "Omar", "#8E5BD0"))),
            ([("mei surprised", "Now we're delayed by one fox.")],
                View(Place.Hills, Mood.Night, 1.2f, 0, 60,
                    Runway(true), Plane(170, Pose.Think, "bear", "panda", "", "mouse"),
                    Friend("mei", -700, Pose.Hold, 1.1f, -450, holds: "⏰", wears: "peaked-cap"), Together("fox", Pose.Hug, "👩🏽", 330, .88f, -440))),
            ([("fox happy", "I've made so many friends! May they come, too?")],
                View(Place.Hills, Mood.Night, 1.2f, 0, 60,
                    Runway(true), Plane(170, Pose.Think, "bear", "panda", "mouse", ""),
                    Friend("👩🏽", -420, Pose.Wave, .6f, -40),
                    AsOne(new[] { "👨🏿", "👦🏻", "👵🏼", "👧🏽" }.Zip(new[] { -800, -200, 50, 290 }, (who, x) => Friend(who, x, Pose.Wave, .62f, -420))),
                    Friend("fox", 660, Pose.Beg, 1.25f, -450))));
    }

    /// <summary>
    /// Seven questions, one for each entry of Words. A page gives the line, the answer, the drawing
    /// and the reply. The answer has to be the name of one of the spots in its drawing. The spot of
    /// the answer ends in a scene that shows what comes of it, whereas a wrong spot just gets its
    /// own picture a second time. So when another answer becomes the right one, its spot needs such
    /// a scene.
    /// </summary>
    public Node V2()
    {
        // Two equal planes are needed for the spot of the wrong answer, so this is a method that
        // makes a new node at each call. The grey light sets the parked plane back behind the one
        // that is taking off.
        static Node Parked(float x, float y, float size) => Jet(x, y, size).Lit("#B4C0D6");
        // The questions are written as an array first, because CoveredByItsAnswer has to be
        // applied to each of them before they are spread into the call. Some elements name
        // QuestionPage in full and others say only new: a call such as Or can follow directly only
        // where the type is written out, since a bare new takes its type from the array.
        return By(new C12_L12_V2(), () => AskOnPages(Place.Airport, "jun", [.. new QuestionPage[]
        {
            new QuestionPage("It's leaving the ground. What's that called?", "departure", View(Place.Hills, Mood.Day, 1.4f,
                Box(0, -170, 2000, 90, 0, "#8D97AD", "#7E88A0"),
                Spot("arrival", -620, -40, 620, 300, Parked(-620, -40, 620), Parked(-620, -40, 620)), Other("bus", "🚌", -420, -240, 380), Other("train", "🚂", 40, -240, 360),
                // Its shadow falls on a picnic.
                Oval(460, -360, 700, 90, "#1F4A2A50"), Pic("🧺", 800, -340, 270), Friend("panda", 470, Pose.Head, .8f, -440).Feels(Feeling.Surprised),
                Spot("departure", 560, 300, 620, 300, Flying(560, 300, 620, 10),
                    View(Place.Sea, Mood.Day, 1.2f, Near("long cloud", -620, 330, 700), Near("long cloud", 640, 40, 620), Flying(120, 190, 1350, 14).Bobs(30, 40, .1f, 1),
                        Friend("snail", -560, Pose.Wave, 1.5f, -420)))), "A departure! Have a nice flight!"),
            new QuestionPage("Bump! We're back on the ground.", "arrival", View(Place.Hills, Mood.Evening, 1.3f,
                Runway(),
                Spot("arrival", -300, -150, 900, 420, AsOne(Jet(-300, -190, 860), Pic("💨", -520, -360, 170), Pic("💨", -90, -370, 140)),
                    FromOutside([.. new[] { ("mouse", 1.7f, "🎩"), ("rabbit", 1.05f, "👒"), ("bear", 1.15f, "🧢") }.Zip(SideBySide(3, 590), (who, x) =>
                        Pane(x, 500, Friend(who.Item1, 0, Pose.Head, who.Item2, -560).Feels(Feeling.Surprised), Pic(who.Item3, 20, 190, 190).Turned(18).Moves(40, 275, .1f, .5f)))])),
                Spot("departure", 690, 360, 460, 220, Flying(690, 350, 420), Flying(690, 350, 420))), "A bumpy arrival! Off go the hats!").Or(Luggage, "🚌"),
            new QuestionPage("Ten minutes late! What has happened to flight nine?", "delayed", Hall(Place.Hills, Mood.Evening, null,
                Pic(Dyed("🧳", "#F2545E"), -620, -330, 420).Turned(90), Friend("bear", -620, Pose.Sit, 1.1f, -420).Feels(Feeling.Asleep).Meant(), Hangs(150).At(-130, 300),
                Spot("delayed", -130, 200, 400, 320, Pic(Delayed, -130, 200, 400), Pic(Delayed, -130, 200, 400),
                    View(Place.Hills, Mood.Evening, 1.4f, Runway(), Jet(-60, -20, 1750),
                        AsOne(new[] { "#F2545E", "#3DA66B", "#F2A93B", "#8E5BD0", "#3F8FE0", "#E86AA6" }.Zip(new Vector2[] { new(-45, -265), new(180, -265), new(405, -265), new(67, 40), new(292, 40), new(180, 345) },
                            (color, at) => Pic(Dyed("🧳", color), at.X, at.Y, 360))),
                        Friend("bear", -560, Pose.PointUp, 1.3f, -430).Feels(Feeling.Proud), Friend("👩🏻‍✈️", 710, Pose.Head, 1, -430).Feels(Feeling.Worried))),
                Other("gate", Gate, 240, -110, 600), Other("luggage", Luggage, 740, -150, 540)), "It has been delayed. Bear has built a tower."),
            new QuestionPage("Ours is number seven. What do we look for?", "gate", Hall(Place.Beach, Mood.Day, null,
                Other("security", "security-gate", -260, -90, 620), Friend("rabbit", -720, Pose.Think, 1.25f, -410),
                Spot("gate", 350, 0, 760, 860, Pic(Gate, 350, -10, 840),
                    View(Place.Hills, Mood.Day, 1.4f, Runway(), Pic(Gate, -420, 30, 860),
                        StairsOnWheels(260, -400, Friend("rabbit", 275, Pose.Head, .72f, 360).Feels(Feeling.Surprised)).Moves(500, -400, .1f, 2), Pic("💨", 0, -340, 220).Comes(.3f)))), "Gate seven! Stop! Rabbit is still on the stairs!").Or(Luggage, Delayed),
            new("It shows your seat and the time.", "boarding pass", Cabin(Porthole(-300, 240, .95f), Porthole(300, 240, .95f),
                Spot("map", -630, -80, 520, 800, Friend("mouse", -630, Pose.Hold, 1.75f, -420, "🗺️"), Friend("mouse", -630, Pose.Hold, 1.75f, -420, "🗺️")),
                Spot("boarding pass", 0, -40, 600, 820, Friend("panda", 0, Pose.Hold, 1.32f, -420, Ticket),
                    View(Place.Hills, Mood.Day, 1.5f, Runway(), Friend("panda", -500, Pose.Run, 1.4f, -430).FacingRight(), PaperPlane(330, 110).Moves(400, 170, .1f, 1.6f))),
                Spot("book", 630, -60, 520, 800, Friend("rabbit", 630, Pose.Hold, 1.2f, -420, "📕"), Friend("rabbit", 630, Pose.Hold, 1.2f, -420, "📕"))), "A boarding pass! Run after it, Panda!"),
            new QuestionPage("It's heavy, and it has wheels, but no engine.", "luggage", View(Place.Hills, Mood.Day, 1.3f,
                // It rolls down by itself.
                Cut("M -1000 0 L 1000 320 V 700 H -1000 Z", 10, "#8D97AD", "#5C667E").At(0, -60), AsOne(SideBySide(5, 400).Select(x => Box(x, -270 - x * .16f, 200, 22, 8, Color.White).Turned(-9))),
                Spot("bus", -480, 90, 860, 520, Bus(-480, 110, .92f).Turned(-9), Bus(-480, 110, .92f).Turned(-9)),
                Spot("luggage", 480, 20, 720, 760, AsOne(Pic(Luggage, 480, 20, 740).Floating(), Pic("🥕", 450, -70, 170)).Wobbles(2, .1f, .3f),
                    View(Place.Street, Mood.Day, 1.4f, Pic(Dyed("open-suitcase", "#3F8FE0"), 330, -130, 800), Friend("rabbit", -480, Pose.Cheer, 1.35f, -430).Feels(Feeling.Laughs),
                        AsOne(new Vector2[] { new(-790, 300), new(-150, 330), new(90, 160), new(340, 360), new(560, 210), new(800, 330), new(330, 40) }.Select((at, i) => Pic("🥕", at.X, at.Y, 220).Turned(i * 50).Moves(at.X, at.Y - 60, .1f, 2)))))), "<by=rabbit>My luggage! It's raining carrots!").Or("🚲"),
            new("Meow! Who looks into all the bags?", "security", Tunnel(
                Belt(-400), Stroke("M 0 0 C -120 -10 -60 -150 -170 -170", 34, "#3A3348", "#241F33").At(-230, -200), Pic(Dyed("🧳", "#8E5BD0"), -140, -70, 500).Floating().Wobbles(6, .2f).Wobbles(6, 1),
                Spot("cook", -650, 0, 480, 860, Cook(-650, Pose.Think, 1.05f, -420), Cook(-650, Pose.Think, 1.05f, -420)),
                Spot("pilot", 720, 0, 400, 860, Friend("👩🏻‍✈️", 715, Pose.Stand, 1.05f, -420), Friend("👩🏻‍✈️", 715, Pose.Stand, 1.05f, -420)),
                Spot("security", 250, 0, 400, 860, Friend("👮🏽‍♀️", 250, Pose.Ask, 1.12f, -430),
                    Tunnel(Belt(-350), Pic(Dyed("open-suitcase", "#8E5BD0"), -300, -70, 760).Floating(), Friend("black cat", -300, Pose.Cheer, 1.5f, -170, wears: "🎩").Meant(), Friend("👮🏽‍♀️", 540, Pose.Head, 1.2f, -440).Feels(Feeling.Surprised)))), "Security! And a cat in a hat!"),
        }.Select(asked => asked.CoveredByItsAnswer())]));
    }

    /// <summary>
    /// The boarding pass of the fifth question of V2, folded. Three pieces make the folds, and the
    /// stripe in blue and the seat are what let one recognise the pass, so the text has to stay the
    /// same as on the picture Ticket.
    /// </summary>
    static Node PaperPlane(float x, float y) => Group("paper plane", x, y, 0, 0,
        Cut("M -260 -60 L 260 -20 L -120 110 L -150 30 Z", 10, "#FFFFFF", "#DCE6F5"), Cut("M -260 -60 L 260 -20 L -150 30 Z", 10, "#7DB8F5", "#4F93E0"), Cut("M -150 30 L 260 -20 L -120 110 Z", 8, "#FFFDF5", "#E6ECF6"),
        Text("Seat 7A", 44, -50, -34, 200, weight: 800).Turned(10)).Turned(14).Sized(1.7f);

    /// <summary>
    /// Twelve steps, eight of them tasks and four only told. Told and Task make the errands, Task
    /// also notes in come what is seen afterwards, and the part gets its questions from the same
    /// list, so that question and page have the same number. A task brings exactly two needs, which
    /// C12_L12_V3 demands in Lacks and counts in ClickedRight.
    /// </summary>
    public Node V3()
    {
        const string pilot = "👩🏻‍✈️", cook = "cook", baby = "👶🏻";
        // The first need of a task stands at the left and the second at the right. Task puts the
        // drop places there by this rule, but the drawings of the people are made by the caller,
        // who has to use the same side. Swapping the two needs without swapping left and right
        // would put the place beside the wrong person.
        const float left = -700, right = 700;
        // Draws a person in one size wherever the tasks need one, so that the pictures before and
        // after match and nobody jumps or grows when they are exchanged. The cook goes his own way
        // because of his cap. The small ones get larger factors, 1.5 for the baby and 1.7 for the
        // snail, against 1.2 for most others.
        Node Stands(string who, float x, Pose pose = Pose.Stand, Sprite? holds = null) =>
            who == cook ? Cook(x, pose, 1.15f, Feet, holds) : Friend(who, x, pose, who switch { baby => 1.5f, "snail" => 1.7f, pilot => 1.1f, _ => 1.2f }, Feet, holds);
        // The rollers carry everything out of the hall, as the arrow says.
        static Node Rolls(Node? luggage = null) => AsOne(
        [
            Box(800, -365, 620, 90, 20, "#8D97AD", "#6B7488"), .. SideBySide(6, 92).Select(x => Oval(x + 750, -322, 84, 84, "#FFFFFF", "#B4C0D6")), Box(810, -262, 640, 40, 18, "#454D60", "#2A3042"),
            luggage, Box(730, 230, 330, 170, 30, "#3B4D8C", board), Cut("M -100 -24 H 10 V -64 L 100 0 L 10 64 V 24 H -100 Z", 8, Color.Yellow).At(730, 230),
        ]);
        // The empty belt and the gate occur in two pictures. The node itself goes into one of
        // them, and the other gets a Copy, since otherwise one node would have to stand in two
        // places of the tree. Whoever uses them in a further task has to copy them too.
        Node belt = Rolls(),
            gate = Pic(Gate, left + 90, -56, 700);
        // How large each picture is so that all things are equally wide, and how far up its middle lies.
        Dictionary<string, (Sprite Picture, float Size, float Up)> things = new()
        {
            ["sunglasses"] = ("🕶️", 320, .2f),
            ["spoon"] = (Spoon, 430, .12f),
            ["bear"] = ("🧸", 380, .45f),
            ["newspaper"] = ("📰", 360, .42f),
            ["scarf"] = ("🧣", 340, .42f),
            ["cake"] = ("🍰", 380, .42f),
            ["suitcase"] = ("🧳", 490, .43f),
            ["boarding pass"] = (Ticket, 320, .27f),
        };
        // Whatever is lost waits where people wait.
        static Node Carousel() => AsOne(Oval(0, -340, 1060, 230, "#6B7488", "#454D60"), Oval(0, -318, 1030, 200, "#AEB9CF", "#8D97AD"), Oval(0, -300, 560, 70, "#5C667E"), Oval(0, -292, 520, 56, "#D3C9EC"));
        // The stand on which the things of the sunglasses task lie. The middle of the upper oval
        // is at -280, near the -270 where Task puts the things down, so they seem to stand on the
        // plate and not at its rim.
        static Node CafeTable() => AsOne(Box(0, -350, 90, 180, 20, "#B98552", "#8A5A3C"), Oval(0, -410, 420, 60, "#B98552", "#8A5A3C"), Oval(0, -280, 1120, 130, "#FFFFFF", "#F5C6CF"));
        // Gives a plain picture without a name that Task knows, so the things lie at the usual
        // height of -270. The picture is placed so that the seats fit that height.
        static Node Seats() => Pic("scenery/waiting seats", 0, -133, 1212);
        // The name is not for show: Task reads it from the stand and hangs the things at -170
        // instead of -270. The strings of a parachute meet at 70, being drawn from 330 down by
        // 260. The three are 320 apart, like the things themselves, so that one thing comes under
        // each.
        static Node Parachutes() => Named("parachutes", AsOne(SideBySide(3, 320).Zip(new[] { "#FF8A4A", "#6BD48A", "#B48AF0" }, (x, color) => AsOne(
            Stroke("M -140 0 L 0 260 L 140 0", 8, "#8D97AD").At(x, 330), Cut("M -160 0 Q -150 -150 0 -155 Q 150 -150 160 0 Q 110 -34 54 0 Q 0 -34 -54 0 Q -110 -34 -160 0 Z", 10, color).At(x, 325)))));
        // Under the name "stairs" Task raises the things step by step, and these boxes have to fit
        // that. Step i has its middle at -345 + 55i and is 150 + 110i high, so its top lies at
        // -270, -160 and -50. Task reckons -270 + (x / apart + 1) * 110, which gives the same
        // three heights for x = -320, 0 and 320. A change of the one needs the same change of the
        // other.
        static Node Stairs() => Named("stairs", AsOne(Flying(-20, 400, 620, 8), AsOne(SideBySide(3, 320).Select((x, i) => AsOne(Box(x, -345 + i * 55, 320, 150 + i * 110, 10, "#FFFFFF", "#A9B9D4"), Box(x, -280 + i * 110, 320, 22, 8, "#FF9A4A"))))));
        // Filled by Task while the array below is being built, and read only after the part
        // exists. Told adds nothing to it, so a step that is only heard has no picture of what
        // comes of it.
        List<(Node Page, Node Then)> come = [];
        // The answer of a task is put together from its needs, as "boarding
        // pass,Snail,suitcase,belt", and is split at the commas again by C12_L12_V3, so no thing
        // or place may have a comma in its name. Every thing, and the odd one named after the
        // reply, must be a key of things. The odd one must not be one of the two that are needed,
        // or the same thing would lie there twice.
        Errand[] errands =
        [
            Told("mei", "Today we're helping at the airport.", Tunnel(Belt(-400), Pic(Luggage, 470, -60, 840).Floating(), Friend("mei", -420, Pose.Beckon, 1.4f, -450, wears: "peaked-cap"))),
            Task(Tunnel(), Table(), ["Give Snail her boarding pass, and put her suitcase on the belt!"], "Snail may go. It takes her two hours to get to the gate.", "bear",
                Hall(Place.Hills, Mood.Evening, null, Pic(Gate, 640, 0, 680), Clock(1, 0, -440, 340, 320), Clock(3, 0, 130, 340, 320), Cut("M -60 -16 H 30 V -50 L 90 0 L 30 50 V 16 H -60 Z", 8, Color.Orange).At(-155, 340), Oval(-620, -400, 900, 44, "#F4FFF0", "#CFEFD9"),
                    Friend("snail", -420, Pose.Stand, 2, -410).FacingRight().Moves(-380, -410, .1f, 4), Friend(baby, 170, Pose.Crawl, 1.3f, -420).AtIt().FacingRight().Moves(240, -420, .1f, 2)),
                ("boarding pass", "Snail", Stands("snail", left, Pose.Wave), AsOne(Stands("snail", left, Pose.Cheer), Pic(Ticket, left - 60, -220, 190).Turned(10))), ("suitcase", "belt", belt, Rolls(Pic("🧳", 620, -80, 360).Moves(1150, -80, .5f, 2)))),
            Task(View(Place.Restaurant, Mood.Day, 1.4f), CafeTable(), ["Look what people have lost!", "Sunglasses for the cook, and a spoon for the pilot!"], "Now the sun can come out.", "cake",
                View(Place.Beach, Mood.Day, 1.5f, Pic("🌞", 560, 290, 420), Stands(pilot, -440, Pose.Eat, "🥄").Feels(Feeling.Yummy), Cook(160, Pose.Cheer, 1.15f, Feet).OnFace(Pic("🕶️", 0, 0, 0), 0, .75f), Pic("🍨", 600, -240, 400)),
                ("spoon", "pilot", Stands(pilot, left), Stands(pilot, left, Pose.Hold, "🥄")), ("sunglasses", "cook", Stands(cook, right), Stands(cook, right, Pose.Cheer).OnFace(Pic("🕶️", 0, 0, 0), .1f, .75f))),
            Told("jun", "A loudspeaker! Flight four has been delayed by half an hour.", View(Place.Airport, Mood.Evening, 1.2f, Written(500, 260, "Flight 4", "+ 30 minutes", Color.Red).Sized(.92f), Loudspeaker(-150, 250), Friend(baby, 420, Pose.Cry, 1.15f, -410), Friend("jun", -620, Pose.Ears, 1.3f, -410))),
            Task(Hall(Place.Hills, Mood.Evening, null), Seats(), ["Take the baby a newspaper and Grandpa a bear!"], "Now it's quiet. Even Grandpa.", "spoon",
                Hall(Place.Hills, Mood.Night, null, Pic("scenery/waiting seats", 60, -60, 1700), Friend("grandpa", -395, Pose.Sit, 1.3f, -430, "🧸").Feels(Feeling.Asleep), Friend(baby, 520, Pose.Sit, 1.5f, -260, "📰").Feels(Feeling.Asleep), Pic("💤", -60, 400, 190)),
                ("newspaper", "baby", Stands(baby, left, Pose.Cry), Stands(baby, left, Pose.Hold, "📰").Feels(Feeling.Laughs)), ("bear", "Grandpa", Stands("grandpa", right, Pose.Shoulders), Stands("grandpa", right, Pose.Hold, "🧸").Feels(Feeling.Asleep))),
            Task(Tunnel(), Table(85, 790), ["The spoon goes onto the belt, and the pass to the gate."], "The spoon is clean. But who is that?", "scarf",
                // The picture shows who comes out of the machine.
                Tunnel(Belt(-400), Box(-270, 60, 1180, 800, 90, "#8FA8E8", "#5B78C4"), Box(-270, 60, 1040, 640, 50, "#1E3A5C", "#14283F"), Pic("🥄", -540, 60, 480), Pic("skeleton", -60, 10, 520),
                    AsOne(new[] { -150, 30 }.Select(x => AsOne(Oval(x, 250, 170, 170, "#F4F1E6"), Oval(x, 250, 110, 110, "#1E3A5C")))), Friend("mouse", 620, Pose.Wave, 1.6f, -330)),
                ("boarding pass", "gate", gate, AsOne(gate.Copy(), Pic(Ticket, left + 90, -150, 330))), ("spoon", "belt", belt.Copy(), Rolls(Pic(Spoon, 640, -205, 380).Moves(1150, -205, .5f, 2)))),
            Told("mei happy", "Very good! Now everybody is in a hurry.", View(Place.Hills, Mood.Evening, 1.3f, Runway(), Flying(750, 440, 400), Cook(610, Pose.Run, 1, -410).AtIt().FacingRight(), Friend(pilot, 20, Pose.Run, 1.05f, -420).AtIt().FacingRight(), Friend("grandpa", -590, Pose.Run, 1.15f, -430).AtIt().FacingRight(),
                Pic("💨", -290, -350, 190), Pic("💨", 320, -350, 190))),
            Task(View(Place.Snow, Mood.Snow, 1.4f), Parachutes(), ["Jun is hungry, and Grandpa's neck is cold."], "Don't mix them up, Jun!", "newspaper",
                View(Place.Snow, Mood.Snow, 1.9f, Friend("jun", 330, Pose.Mouth, 1.35f, -440).Feels(Feeling.Chews),
                    // He bites the other end of the scarf.
                    Stroke("M -440 95 Q -60 210 262 -25", 74, "#F2545E", "#C9323F"), Friend("grandpa", -440, Pose.Shrug, 1.3f, -440).Wears(Clothes.Scarf).Feels(Feeling.Surprised), Pic("🍰", 760, -240, 360)),
                ("cake", "Jun", Stands("jun", left).PutsOn("🧥"), Stands("jun", left, Pose.Eat, "🍰").PutsOn("🧥").Feels(Feeling.Yummy)), ("scarf", "Grandpa", Stands("grandpa", right).PutsOn("🧥"), Stands("grandpa", right, Pose.Cheer).PutsOn("🧥", "🧣"))),
            Task(Tunnel(), Carousel(), ["Grandpa needs his suitcase, and the pilot needs her bear."], "Pilots have bears, too.", "sunglasses",
                Cabin(Porthole(0, 260, 1), Seat(-440, 1.45f), Friend(pilot, -440, Pose.Sit, 1.12f, -420).Feels(Feeling.Happy), Seat(440, 1.45f), Pic("🧸", 440, -60, 620), Pic("peaked-cap", 440, 235, 300)),
                ("bear", "pilot", Stands(pilot, left, Pose.Cry), Stands(pilot, left, Pose.Hold, "🧸").Feels(Feeling.Laughs)),
                ("suitcase", "Grandpa", Stands("grandpa", right, Pose.Head).Feels(Feeling.Worried), AsOne(Stands("grandpa", right, Pose.Cheer), Pic("🧳", right - 280, -270, 330)))),
            Task(View(Place.Hills, Mood.Evening, 1.3f, Runway()), Stairs(), ["The cook needs a boarding pass, and the pilot wants to read."], "First she reads, and then she flies.", "suitcase",
                View(Place.Hills, Mood.Evening, 1.4f, Runway(), Plane(170, Pose.Think, "grandpa", "fox", ""), Friend(pilot, 640, Pose.Hold, 1.05f, -450, "📰")),
                ("boarding pass", "cook", Stands(cook, left, Pose.Beg), Stands(cook, left, Pose.Hold, Ticket)), ("newspaper", "pilot", Stands(pilot, right, Pose.Think), Stands(pilot, right, Pose.Hold, "📰"))),
            Task(Hall(Place.Hills, Mood.Night, null), Table(), ["Take the cake to the pilot, and a spoon to Grandpa!"], "Grandpa was faster than the pilot.", "bear",
                Cabin(Porthole(80, 230, 1.1f), Seat(-480, 1.3f), Friend(pilot, -480, Pose.Sit, 1.08f, -420).Feels(Feeling.Sad), Pic("🍽️", -60, -190, 400), Table(-60, 420), Friend("grandpa", 560, Pose.Hold, 1.35f, -440, "🥄").Feels(Feeling.Yummy), AsOne(new Vector2[] { new(400, -60), new(700, -30), new(490, -330), new(640, -345) }.Select(at => Oval(at.X, at.Y, 34, 26, "#F5C98A")))),
                ("cake", "pilot", Stands(pilot, left, Pose.Beg).Feels(Feeling.Hungry), Stands(pilot, left, Pose.Hold, "🍰")), ("spoon", "Grandpa", Stands("grandpa", right, Pose.Beg).Feels(Feeling.Hungry), Stands("grandpa", right, Pose.Hold, "🥄").Feels(Feeling.Yummy))),
            Told("mei proud", "Ready for departure. Thank you, crew!", View(Place.Hills, Mood.Evening, 1.3f, Runway(), Plane(170, Pose.Wave, "", "bear", "fox"), Friend(pilot, -440, Pose.Wave, .62f, -40),
                Cook(-60, Pose.Hold, .95f, -430, "🎂"), Friend("grandpa", 340, Pose.Wave, .85f, -430), Friend("mei", 715, Pose.Wave, 1.1f, -440, wears: "peaked-cap"))),
        ];
        // ReturnDragDropTrans is required, as Lacks of C12_L12_V3 complains about any other mode.
        // The questions are taken from the errands in their order, and the same list goes to Runs
        // for the pages, because Praise later finds the page by the number of the question.
        var part = new C12_L12_V3 { dragMode = ITemDragDropMode.ReturnDragDropTrans, bigProblems = [.. errands.Select(e => e.Asked)] }.Runs(Place.Airport, errands);
        // The name "right" is what Praise looks for on the page of the question, to show it and
        // hide it again. It is added only now, as the last child, so that it covers the stand, the
        // people and whatever else the page has by then. It relies on place being the very node
        // that became the page, which Task has noted in come.
        foreach (var (page, then) in come) page.Add(Later("right", then));
        return part;

        Node Lies(string name, float x, float y, float smaller)
        {
            // An unknown name throws here, while the scene is being built, and not only when the
            // child reaches the question. So a misspelt thing in a task is noticed as soon as V3
            // is called.
            var (picture, size, up) = things[name];
            // The size is reduced before it is used for the height, so small things come down as
            // well and do not float. The boarding pass is 320 wide with its middle at .27 of that,
            // or about 86 up. Beside the gate it is 256 wide and only about 69 up.
            size *= smaller;
            var home = Home(Loose(name, picture, size), x, y + size * up);
            // The home of a thing should not be seen as a field on the table, so its shape is made
            // clear, but it stays there as the spot to which the thing belongs. A surface is
            // switched off only if there is one, whereas a shape must exist.
            home.Get<Shape>()!.Color = Color.Clear;
            home.Get<Surface>()?.Enabled = false;
            return home;
        }

        // An empty answer marks a step that is only heard. Lacks of C12_L12_V3 passes over it
        // instead of asking for two pairs, and SplitAnswer gets a single empty piece from it and
        // leaves dropname as it was. Things and places are not set, because nothing is to be
        // moved.
        static Errand Told(string who, string line, Node page) => new(LinedDragScenes.Asked(who, [line], ""), page);

        // When both have got theirs, one sees what has come of it.
        Errand Task(Node place, Node stand, string[] lines, string reply, string other, Node then, params (string Thing, string Place, Node Before, Node After)[] needs)
        {
            // The right things lie elsewhere each time.
            // Beside a gate all of them are small.
            var (apart, aside, smaller) = needs.Any(n => n.Place == "gate") ? (285, 90, .8f) : (320, 0, 1);
            // Shuffles without chance, so a task looks the same each time it is built. For "Take
            // the baby a newspaper and Grandpa a bear!", 45 characters long, bear gets (28 + 225 +
            // 114) % 11 = 4, newspaper 6 and spoon 7, so they lie in that order. With equal keys
            // OrderBy keeps the order given, needs first and the odd one last. Rewording the first
            // line can change where the things lie.
            string[] names = [.. needs.Select(n => n.Thing).Append(other).OrderBy(name => (name.Length * 7 + lines[0].Length * 5 + name[^1]) % 11)];
            // Keeps the page together with the picture that closes it, for the loop after the part
            // is made. Doing it there and not here lets that picture be the last thing on the
            // page.
            come.Add((place, then));
            // The stand goes first and the people after it, so that they are in front of the
            // table. The same Before nodes are used again for the places, which is why needs holds
            // finished nodes and not functions: the node on the page and the one to be replaced
            // have to be one and the same.
            return new(LinedDragScenes.Asked("mei", lines, string.Join(',', needs.Select(n => $"{n.Thing},{n.Place}")), ("mei", reply)), place.With([stand, .. needs.Select(n => n.Before)]))
            {
                // One drop place for each need, 520 wide at -700 or 700. It carries the name of
                // the place, and the thing's name is passed with it, because ClickedRight of
                // C12_L12_V3 looks in the place for a child called like the thing and shows it.
                // Instead points at the Before node that lies on the page, so the change happens
                // there and the person is not seen twice.
                Places = [.. needs.Select((n, i) => Errands.Lacking(n.Place, n.Thing, i == 0 ? left : right, -60, 520, AsOne(), [new Instead { of = n.Before }, n.After]))],
                Lying = [.. names.Zip(SideBySide(names.Length, apart), (name, x) => Lies(name, x + aside, stand.Name switch { "parachutes" => -170, "stairs" => -270 + (x / apart + 1) * 110, _ => -270 }, smaller))],
            };
        }
    }

    /// <summary>A platform in the open country, without a train.</summary>
    static Node Platform(Mood hour, Node? train, params IEnumerable<IPiece?> with)
    {
        // Only the night changes the colours, by .62 of the way to a dark blue. In the evening the
        // platform keeps its colours of the day, and the difference comes from the landscape
        // alone.
        Color Seen(Color color) => hour == Mood.Night ? color.Mix("#2B3A7A", .62f) : color;
        // The train is drawn after the rails and before the floor of the platform, so the floor
        // hides its lower part and it seems to run behind the edge. V4 passes null where the train
        // is added later as a node of its own. No light is laid over this page, unlike those from
        // Hall and View.
        return AsPage(
        [
            Landscape(new(Place.Meadow, hour), 1.5f, 0, 200),
            AsOne(SideBySide(14, 145).Select(x => Box(x, -105, 34, 90, 6, Seen("#9A6B45"), Seen("#7A4E2E")))), Box(0, -80, 2000, 16, 0, Seen("#DCE4F0"), Seen("#8793AE")), train,
            Box(0, -350, 2000, 400, 0, Seen("#D9C7B0"), Seen("#B9A286")), Box(0, -160, 2000, 24, 0, Seen("#FFE27A")), .. with,
        ]);
    }

    /// <summary>Four days hang beside the rails: Snail is there on one of the first, and her train comes at the end.</summary>
    static Node Week(string today) => AsOne(
    [
        Box(-860, -40, 26, 500, 8, "#6B7488", "#454D60"), Box(-230, -40, 26, 500, 8, "#6B7488", "#454D60"), Box(-545, 210, 720, 250, 30, "#3B4D8C", board),
        .. new[] { "Tue", "Wed", "Thu", "Fri" }.Zip(SideBySide(4, 172), (day, x) =>
        {
            // Today is asked first, so on a Friday the snail would be seen and not the train. Days
            // without either get null, which makes the field grey and leaves out the picture
            // below. V4 uses it with Tue for the question and with Wed for what comes after.
            Sprite? seen = day == today ? "🐌" : day == "Fri" ? "🚆" : null;
            return AsOne(Box(x - 545, 210, 160, 215, 20, seen is null ? "#DCE4F0" : "#FFE27A"), Text(day, 62, x - 545, 272, 158, weight: 800), seen is null ? null : Pic(seen, x - 545, 170, 125));
        }),
    ]);

    /// <summary>Its seat is 130 above the feet.</summary>
    static Node LongBench(float x, float y, float width) => Group("long bench", x, y, 0, 0,
        AsOne(new[] { -1, 1 }.Select(side => Box(side * (width / 2 - 60), 130, 30, 300, 10, "#454D60", "#2A3042"))),
        Box(0, 265, width, 56, 18, "#4DB36A", "#2F8C4C"), Box(0, 195, width, 56, 18, "#4DB36A", "#2F8C4C"), Box(0, 105, width + 30, 50, 16, "#5CC77A", "#37985A"));

    /// <summary>When it should come.</summary>
    static Node Due(Sprite what, string time, float x, float y) => AsOne(Box(x, y, 400, 150, 30, "#3B4D8C", board), Pic(what, x - 120, y, 110), Text(time, 90, x + 60, y, 230, color: Color.Yellow, weight: 800));

    /// <summary>
    /// Two quizzes follow each other. In the first a word is chosen for each of three scenes, and
    /// its field next holds the second, to which FinishPart hands over. In the second the right
    /// card winds a clock, and something comes nearer with the hands. Both stand as neighbours
    /// under Stages, so first.next has to be set before the last line puts them together.
    /// </summary>
    public Node V4()
    {
        var first = new C12_L12_V4_1();
        // Each question gives its line, the word that is right and the reply. The three answers
        // are late, early and on time, in the order of the scenes below. The scenes are joined to
        // them only by position, so a question that is moved takes its two scenes with it.
        var cards = first.Row([("early", null), ("on time", null), ("late", null)],
            ("<by=pip>The train left at five, and Bear came at ten past.", "late", "<by=pip>Bye-bye, train! Bye-bye, Bear!"),
            ("Snail's train goes on Friday, and today is Tuesday.", "early", "Snail has packed breakfast for four days."),
            ("\"I'll be there at nine,\" said the bus. And here it is!", "on time", "<by=pip>Good morning, Bear! A wet kiss!"));
        // They hang in another order each time.
        int[][] order = [[0, 2, 2], [1, 0, 1], [2, 1, 0]];
        // A row of order belongs to a card and a column to a question. Place 0, 1 or 2 becomes x =
        // -10, 300 or 610. In the first question the words stand as early, on time, late, and in
        // the second, with the column 2, 0, 1, as on time, late, early. A column has to hold each
        // place once, or two cards would lie on each other.
        foreach (var (card, places) in cards.Zip(order)) card.Add(new MovesWithQuestions { At = [.. places.Select(place => (Vector2?)new Vector2(place * 310 - 10, -250))], Sizes = [1.3f, 1.3f, 1.3f] });
        // Three scenes to look at while a question is open, and three for what its answer brings,
        // both in the order of the questions. They tell one step of a tale each: the snail has
        // four croissants on Tuesday and three on Wednesday, when she is chewing. The cards are a
        // group 590 higher, so their own -250 comes out at 340.
        var pictures = Scene(first,
            WithEachQuestion(
                Platform(Mood.Evening, AsOne(Pic("scenery/train", 1150, 10, 1500).Moves(1400, 10, .4f, 3), Pic("💨", 400, -90, 200)), Friend("bear", -610, Pose.Run, 1.35f, -420).FacingRight(),
                    Box(20, -250, 34, 400, 12, "#6B7488", "#454D60"), Clock(5, 10, 20, -50, 340), Due("🚆", "5:00", 20, -300)),
                Platform(Mood.Day, null, Week("Tue"), LongBench(380, -410, 900), Friend("snail", 420, Pose.Read, 1.3f, -290), Breakfast(4)),
                View(Place.Street, 1.3f, 0, 60, Bus(-420, -70, .95f), Friend("bear", 290, Pose.Wave, .82f, -430), Box(720, -250, 34, 400, 12, "#6B7488", "#454D60"), Clock(9, 0, 720, -60, 360), Says("9:00", -560, 320))),
            Group("cards", 0, 590, 0, 0, cards),
            HappensNow(cards,
                // His suitcase has caught it.
                Platform(Mood.Evening, AsOne(Pic("scenery/train", 760, 30, 2200), Pic("🧳", 100, 320, 280), Friend("mouse", 400, Pose.Wave, .72f, 212).Meant()).Moves(160, 0, .6f, 3), Friend("bear", -560, Pose.Wave, 1.5f, -450)),
                Platform(Mood.Day, null, Pic("🌞", 760, 380, 230), Week("Wed"), LongBench(380, -410, 900), Friend("snail", 480, Pose.Stand, 1.5f, -290).Feels(Feeling.Chews), Pic("🥐", 160, -120, 260), Breakfast(3)),
                View(Place.Street, 1.5f, 0, 60, // It kisses him.
                    Bus(470, -20, 1.2f), Friend("bear", -330, Pose.Shoulders, 1.3f, -430).Feels(Feeling.Shy), Pic("💋", -215, 95, 130).Comes(.3f), AsOne(new Vector2[] { new(-560, 300), new(-60, 380) }.Select(at => Pic("💧", at.X, at.Y, 110))))));
        // The hands bring it: with every tap it is a little nearer.
        (string Line, (int Hour, int Minute) From, (int Hour, int Minute) To, string[] Times, string Reply, float Board, Vector2 At, float Size, Node Holds, Node There, Node Comes, Vector2 Arrives, Node Waits, Node Then)[] asked =
        [
            ("The train is late. It's coming at ten past two.", (2, 0), (2, 10), ["1:50", "2:10", "2:30"], "Ten past two. Here comes the ice cream!", 760, new(-90, 170), 480,
                AsOne(Box(-90, -100, 34, 540, 12, "#6B7488", "#454D60"), Due("🚆", "2:00", -90, -205)),
                Platform(Mood.Day, null), AsOne(Pic("scenery/train", 0, 0, 1900).Mirrored(), Cook(400, Pose.Hold, 1.05f, 0, "🍦").At(-530, -490)).At(2300, 80), new(950, 80),
                Friend("bear", -620, Pose.Think, 1.35f, -420).Feels(Feeling.Hungry), Friend("bear", -620, Pose.Eat, 1.35f, -420, "🍦").Feels(Feeling.Yummy)),
            ("Dad's train left at a quarter to three. Turn back the clock!", (3, 0), (2, 45), ["2:45", "2:15", "3:15"], "The train is coming back, too. Run, Dad!", 780, new(-170, 130), 480,
                // The tower of a church.
                AsOne(Box(-170, -200, 560, 1200, 20, "#F2D9B5", "#D9B586"), Cut("M -330 0 L 0 -130 L 330 0 Z", 20, "#F2545E", "#C9323F").At(-170, 395), Box(-170, -350, 190, 300, 95, "#94622F", "#6B4520"), AsOne(new[] { -350, 10 }.Select(x => Box(x, -260, 70, 150, 35, "#5B78C4")))),
                Platform(Mood.Evening, null), Pic("scenery/train", -2300, 80, 1900).Mirrored(), new(-1150, 80),
                Friend("dad", 390, Pose.Cry, 1.1f, -430).Feels(Feeling.Sad), Friend("dad", 400, Pose.Run, 1.05f, -430)),
            ("A sheep! The bus can't go until five past five.", (5, 0), (5, 5), ["4:55", "5:50", "5:05"], "The sheep has eaten the five!", -780, new(-320, 150), 470,
                // An alarm clock with its bells and feet.
                AsOne(AsOne(new[] { -1, 1 }.Select(side => AsOne(Oval(-320 + side * 165, 380, 180, 140, "#FFC93C", "#E59A2B").Turned(side * -38), Box(-320 + side * 150, -130, 44, 200, 20, "#E5492E").Turned(side * 28)))), Oval(-320, 150, 540, 540, "#FF6B6B", "#D93F3F")),
                View(Place.Street, Mood.Day, 1.4f), Bus(900, -110, 1), new(640, -110),
                Friend("🐑", 130, Pose.Sit, 1.3f, -430),
                AsOne(Oval(-240, 10, 74, 70, "#F2F6FC"), Friend("🐑", 140, Pose.Bow, 1.2f, -430).Feels(Feeling.Chews), Text("5", 170, -150, -320, 170, color: Color.Orange, weight: 800).Turned(-18))),
            ("The wind is helping! The boat will be here at ten to four.", (4, 0), (3, 50), ["4:10", "4:50", "3:50"], "Ten minutes early! Thank you, wind!", -780, new(680, 200), 440,
                // A lighthouse.
                AsOne(Cut("M -230 0 H 230 L 280 900 H -280 Z", 20, "#F2545E", "#D93F4A").At(680, 500), Cut("M -262 0 H 262 L 272 190 H -272 Z", 6, Color.White, "#E3EAF6").At(680, -70), Due("⛵", "4:00", 680, -160)),
                Sea(Mood.Day), AsOne(Pic("⛵", 0, 0, 640), Pic("blowing-cloud", -345, 210, 290), Flat("water", 0, -330, 3000, 240, "#2F9BE8", 0)).At(-190, 110), new(20, 110),
                AsOne(Jetty(640, 860), Friend("mouse", 330, Pose.Eyes, 1.15f, -290)), AsOne(Jetty(640, 860), Friend("mouse", 110, Pose.Wave, .95f, -70).Meant())),
            ("Where's Panda's cap? We fly at a quarter to seven.", (6, 30), (6, 45), ["6:15", "6:45", "7:15"], "His cap is on his head!", 780, new(-420, -185), 350,
                AsOne(),
                View(Place.Hills, Mood.Evening, 1.2f, Runway(), Jet(240, 20, 1350),
                    // His watch is as wide as he is.
                    Friend("panda", -420, Pose.Stand, 1.35f, -450, wears: "peaked-cap").Feels(Feeling.Worried), Box(-420, -185, 440, 120, 50, "#B5673A", "#8A4A26"), Oval(-420, -185, 395, 395, "#FFD24A", "#E59A2B")),
                Friend("jun", 330, Pose.Carry, 1.15f, -430, "🧳"), new(300, -430),
                AsOne(), Pic("❗", -130, 380, 190)),
            ("The night train comes at twenty past eight.", (8, 0), (8, 20), ["8:20", "7:40", "8:40"], "<by=pip>Twenty past eight! They're carrying Bear in, with his bench.", -780, new(-320, 190), 440,
                // The moon.
                AsOne(Glow(-320, 190, 1100), Oval(-320, 190, 560, 560, "#FFE58A", "#F5C04A"), AsOne(new Vector2[] { new(-545, 300), new(-95, 80), new(-500, 30) }.Select(at => Oval(at.X, at.Y, 60, 54, "#E5AE3A")))),
                Platform(Mood.Night, null), Pic("scenery/train", 2300, 80, 1900).Mirrored().Lit("#A9B4F0"), new(900, 80),
                AsOne(LongBench(430, -420, 900), Friend("bear", 430, Pose.Sleep, 1.05f, -295).Meant()),
                AsOne(AsOne(LongBench(430, -155, 900), Friend("bear", 430, Pose.Sleep, 1.05f, -30).Meant()).Bobs(0, 12, .3f, .5f), Friend("mouse", 190, Pose.PointUp, .98f, -450), Friend("owl", 720, Pose.PointUp, .67f, -450))),
        ];
        // Three cards for each question, at the heights 290, 100 and -90 on the board of that
        // question. The result stays sorted by question, because the cards are needed twice: in
        // one long list for the part, and question by question for the pages.
        var boards = asked.Select(a => a.Times.Select((time, i) => CardNode(time, 290, 165, a.Board, 290 - i * 190)).ToArray()).ToArray();
        // Spreads the list into arrays that C12_L12_V4 reads by the number of the question. The
        // answer is written with two digits for the minutes, so (5, 5) becomes 5:05 and matches
        // the card; without the 00 it would be 5:5 and match none. All three cards get the reply
        // of their question, as ClickedRight reads it from the card that was tapped. From and To
        // lie 5 to 20 minutes apart, which makes one to four taps of five minutes.
        var part = new C12_L12_V4
        {
            firstTime = [.. asked.Select(a => new CustomTimer { __hour = a.From.Hour, __minute = a.From.Minute })],
            secondTime = [.. asked.Select(a => new CustomTimer { __hour = a.To.Hour, __minute = a.To.Minute })],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.To.Hour}:{a.To.Minute:00}"))],
            cards = [.. asked.SelectMany(a => a.Times.Select(time => new Card
            {
                _identifier = time,
                _rightdescription = a.Reply,
                _rightaudio = Spoken(a.Reply),
            }))],
            cardTransList = [.. boards.SelectMany(times => times)],
        };
        // Done after the cards are made, because CardNode builds the label itself. It reaches it
        // by the path face and text, so this line depends on how a card is put together, and it
        // throws if a card has no such parts.
        foreach (var card in part.cardTransList) card["face"]["text"].Get<Label>()!.FontSize = 108;
        // Starts hidden, since the words come first. C12_L12_V4 expects the group to be called
        // "clocks" and to have one child for each problem, in the same order: it shows the child
        // with the number of the question, and Lacks compares the two counts.
        first.next = Later(Scene(part, Group("clocks", 0, 0, 0, 0, asked.Zip(boards, (a, times) =>
        {
            // One clock with two users. C12_L12_V4 sets its time by looking for "clock" directly
            // on the page, and ComesWithTheHands reads the angle of its hour hand. So it must stay
            // a child of the page and must not be wrapped in another group.
            var clock = Clock(a.From.Hour, a.From.Minute, a.At.X, a.At.Y, a.Size).Meant();
            // The hour hand turns half a degree a minute, so twice its angle gives the minutes
            // since midnight. From 2:00 to 2:10, one tap leads to 125 minutes, done is .5, and the
            // train goes towards half its way. From 3:00 back to 2:45 both differences are
            // negative, and 2:55 gives a third. From and to must differ, as their difference is
            // the divisor. Then starts hidden, and takes the place of waits once done reaches .99.
            a.Comes.Add(new ComesWithTheHands { clock = clock, from = a.From.Hour * 60 + a.From.Minute, to = a.To.Hour * 60 + a.To.Minute, starts = a.Comes.Position, arrives = a.Arrives, waits = a.Waits, then = Later(a.Then) });
            // From back to front: the land, what is coming, the tower or post that holds the
            // clock, the clock, the people, and the board with its cards. So a train passes behind
            // the clock and does not cover the hands, which have to be seen while it moves. Waits
            // and Then are both here, since only one of them is active at a time.
            return Group("question", 0, 0, 0, 0,
                [a.There, a.Comes, a.Holds, clock, a.Waits, a.Then, Box(a.Board, 400, 26, 500, 8, "#8D97AD"), Box(a.Board, 100, 330, 600, 40, "#3B4D8C", board), .. times]);
        }).Select((page, i) => i == 0 ? page : Later(page)))));
        // The clocks are listed here as well as in first.next: the field tells the first quiz whom
        // to call, and the list puts the node on the stage. Pictures come first, as the quiz that
        // begins.
        return Scene(new Stages(), new Backdrop(Place.Station, Mood.Evening), pictures, first.next);

        // The tail of the bubble is drawn before the bubble and reaches up behind it, so no gap is
        // seen between them. The time said here has to agree with the clock and with the line of
        // that question.
        static Node Says(string time, float x, float y) => AsOne(Cut("M 0 0 L 70 -110 L 150 -110 Z", 8, Color.White).At(x - 60, y - 170), Box(x, y, 420, 190, 80, Color.White, "#E6ECF6"), Text(time, 120, x, y, 400, weight: 800));

        // The number left is how many croissants are still in the suitcase. They are 80 apart, and
        // every second one lies 20 lower, so that they look packed and not lined up. V4 asks for
        // four and then for three.
        static Node Breakfast(int left) => AsOne(Pic("open-suitcase", -480, -190, 560).Floating(), AsOne(Enumerable.Range(0, left).Select(i => Pic("🥐", -600 + i * 80, -230 - i % 2 * 20, 170))));
    }

    /// <summary>
    /// Five travellers pack, and each answer joins a piece of luggage and a door, as "suitcase with
    /// a map,city". TwoDoors finds the door by the end of that string and the luggage by its
    /// beginning, and the drop places bear the same names. So names must not contain a comma and
    /// must be spelt alike in luggage, doors, Answer and Others. Two travellers go to the sea,
    /// which works because they bring different luggage.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Inside)[] luggage =
        [
            ("suitcase with a swimsuit", Beach),
            ("suitcase with gloves", Gloves),
            ("suitcase with binoculars", Nets),
            ("suitcase with a map", Museums),
            ("box with a dog", "🐕"),
            // Nobody asks for these.
            ("suitcase with cheese", "🧀"),
            ("suitcase with books", "📚"),
        ];
        // A submarine, a lift, a tree house and a bus lead into other parts of the world.
        (string Name, Backdrop There, Node Waits, Color Frame, float Round, Node Before)[] doors =
        [
            ("sea", new(Place.Beach), Friend("🦀", 20, Pose.Wave, .85f, -230), "#FFC93C", 190, AsOne(new Vector2[] { new(-165, 240), new(165, 240), new(-165, -200), new(165, -200), new(-184, 20), new(184, 20) }.Select(at => Oval(at.X, at.Y, 26, 26, "#B97A1E")))),
            ("snow", new(Place.Snow), Friend("🐧", 20, Pose.Wave, .85f, -230), "#B4C0D6", 30, AsOne(Box(-140, 20, 60, 590, 6, "#E6ECF6", "#A9B4C8"), Box(140, 20, 60, 590, 6, "#E6ECF6", "#A9B4C8"), Box(0, 362, 190, 76, 24, board), Text("▲ 3", 54, 0, 362, 180, color: Color.Yellow, weight: 800))),
            ("jungle", new(Place.Jungle), Friend("🐒", 20, Pose.Wave, .85f, -230), "#A5713F", 60, AsOne(new[] { -190, -95, 0, 95, 190 }.Select((x, i) => Pic("🌿", x, 330 - i % 2 * 36, 170).Turned(180 + x / 8f)))),
            ("city", new(Place.Street), AsOne(Pic("🏛️", 0, 10, 330), Friend("🐦", 75, Pose.Wave, .6f, -230)), "#F2545E", 40, AsOne(Box(0, 362, 300, 76, 24, "#FFFDF5"), Text("BUS", 56, 0, 362, 280, weight: 800))),
        ];
        // Used for the luggage that is carried and for the small copy behind each door, so both
        // look alike. The dog is known by the name of its sprite and gets a box, and sits higher
        // in it. With a size of 480 the things inside are about 374 wide and 96 above the middle,
        // the dog 144.
        static Node Open(Sprite inside, float x, float y, float size) => Group("open", x, y, 0, 0,
            Pic(inside.Name == "🐕" ? "open-box" : "open-suitcase", 0, 0, size), Pic(inside,
                0,
                size * (inside.Name == "🐕" ? .3f : .2f),
                size * .78f));
        // Everybody packs at home.
        (string Who, string Line, string Answer, string Others, string Right, string Wrong, Node Home)[] asked =
        [
            ("mei", "I've packed my swimsuit and a bucket.", "suitcase with a swimsuit,sea", "suitcase with gloves, suitcase with cheese", "Arrival at the beach!", "There's no sand there.", View(Place.Bathroom, 1.2f, 0, 40)),
            ("mum", "I've packed my warm purple gloves.", "suitcase with gloves,snow", "suitcase with a map, suitcase with books", "Brrr! The penguins have taken her gloves!", "Who needs gloves in that place?", View(Place.Bedroom, 1.2f, 0, 40)),
            ("dad", "Mine has binoculars and a butterfly net in it.", "suitcase with binoculars,jungle", "suitcase with cheese, suitcase with a map", "The monkey is looking for butterflies. Dad has caught himself.", "Butterflies wouldn't like it there.", View(Place.Garden, 1.2f, 0, 40)),
            ("pip", "I only need a map of the museums.", "suitcase with a map,city", "box with a dog, suitcase with books", "<by=mei>Wait, Pip! The dinosaur goes first.", "Have you ever seen a museum up a tree?", View(Place.Library, 1.2f, 0, 40)),
            ("jun", "My luggage is barking. It wants to dig holes and chase waves.", "box with a dog,sea", "suitcase with cheese, suitcase with books", "The dog has a better seat than I have.", "Waves, remember?", View(Place.LivingRoom, Mood.Evening, 1.2f, 0, 40)),
        ];
        // The list asked feeds the problems, and the luggage finds its reply there too. So a line
        // for a right door is kept with the question and not with the luggage, and a new traveller
        // needs only one new entry, besides a picture for the arrival.
        var part = new C12_L12_V5
        {
            problems = [.. asked.Select(a =>
            {
                // Asks makes the question from speaker, line and answer. What is said at a wrong
                // door belongs to the question and not to the door, so it is put in afterwards,
                // text and sound together. If only the text were changed, the voice would say
                // something else.
                var question = a.Who.Asks(a.Line, a.Answer);
                (question._wrongDescription, question._wrongAudio) = (a.Wrong, Spoken(a.Wrong));
                return question;
            })],
            dragItems = [.. luggage.Select(l =>
            {
                // For luggage that nobody asks for, FirstOrDefault gives an empty tuple and the
                // reply is null, so the next line makes no sound for it. The comparison is with
                // the start of the answer and without the comma, so no name of a piece may be the
                // beginning of another one's name, or it would get that one's reply.
                var reply = asked.FirstOrDefault(a => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Right;
                return new Card { _identifier = l.Name, _rightdescription = reply, _rightaudio = reply is null ? null : Spoken(reply) };
            })],
            dragItemList = [.. luggage.Select(l => Loose(l.Name, Open(l.Inside, 0, 0, 480), 460))],
        };
        // Makes the four drop places, and has to run before the code below that reads
        // slotItemList. Each door holds a small hidden copy of all seven pieces with a cross on
        // it, because a wrong piece is seen there for a moment as well. The opening is 340 wide,
        // so its radius is limited to 168: the door to the sea, with 190, becomes round, and the
        // others keep theirs. The frame is 420 wide, and 190 + 20 is just half of that.
        PlacesFor(part, [.. doors.Select(door => Group(door.Name, 0, 0, 350, 560,
            [
                new Shape { Color = Color.Clear },
                Box(0, 20, 420, 670, door.Round + 20, door.Frame, door.Frame.Darker(.2f)), Box(0, -315, 440, 44, 16, door.Frame.Darker(.1f), door.Frame.Darker(.3f)),
                Group("outside", 0, 20, 340, 590, new Mask { Radius = Math.Min(door.Round, 168) }, Group("there", 0, 60, 1420, 799, door.There), door.Waits), door.Before,
                .. luggage.Select(l => Later(l.Name, Open(l.Inside, 0, -120, 260).Grows(.7f, .5f, .8f).With(WrongSign(120)))),
            ]))]);
        // Each piece gets a group round it for TwoDoors, which moves, shows and hides the group
        // and reads the name from its first child. So the position that a question sets does not
        // mix with the dragging of the piece itself. The piece has to stay the first child.
        Node[] lying = [.. part.dragItemList.Select(thing => Group("lying", 0, 0, 0, 0, thing).Sized(.74f))];
        // What has been packed is used where it arrives.
        Node[] there =
        [
            View(Place.Beach, Mood.Day, 1.5f, Friend("mei", -420, Pose.Wave, 1.45f, -430).Wears(Clothes.Bathing).Dressed(shirt: "#E83C9C"), Friend("🦀", 400, Pose.Cheer, 1.25f, -100), Pic("🪣", 400, -190, 560)),
            View(Place.Snow, Mood.Snow, 1.4f, Friend("mum", -480, Pose.Shoulders, 1.15f, -400).Wears(Clothes.Coat | Clothes.Scarf | Clothes.Boots).Feels(Feeling.Surprised),
                Friend("🐧", 130, Pose.Hold, 1.3f, -410, "🧤"), Friend("🐧", 640, Pose.Hold, 1.5f, -420, "🧤")),
            View(Place.Jungle, Mood.Day, 1.6f, Friend("dad", -420, Pose.Shrug, 1.15f, -440).Feels(Feeling.Surprised), Pic("net", -350, 385, 420).Turned(60), Friend("🐒", 400, Pose.Hold, 1.7f, -420, "binoculars"), Pic("🦋", 400, -40, 190).Bobs(0, 16, .1f, .5f)),
            View(Place.Street, Mood.Day, 1.5f, Pic("🏛️", 420, 100, 1080).Floating(), Friend("🦖", 300, Pose.Wave, 1.5f, -380), Friend("pip", -450, Pose.Hold, 1.7f, -440, Museums)),
            View(Place.Beach, Mood.Evening, 1.8f,
                Box(-560, 40, 34, 900, 10, "#F4F8FF", "#C9D3E6"), Cut("M -330 0 Q -300 -200 0 -210 Q 300 -200 330 0 Q 220 -50 110 0 Q 0 -50 -110 0 Q -220 -50 -330 0 Z", 14, "#FF6B6B").At(-480, 270),
                Box(-330, -290, 640, 46, 16, "#5BB5F0", "#3D93D1"), Box(-690, -180, 360, 46, 16, "#5BB5F0", "#3D93D1").Turned(-52), AsOne(new[] { -520, -90 }.Select(x => Box(x, -360, 34, 130, 8, "#D98B4C"))),
                Friend("🐕", -330, Pose.Sit, 1.25f, -270).OnFace(Pic("🕶️", 0, 0, 0), .1f, .8f).Meant(),
                Box(520, -190, 440, 170, 10, "#A8703C", "#8A5A2E"), Friend("jun", 520, Pose.Cheer, 1.2f, -400).Feels(Feeling.Surprised), Box(520, -290, 470, 250, 14, "#E3AE74", "#C98F52"), Box(520, -290, 60, 250, 0, "#F2D09C"),
                Box(270, -150, 130, 40, 8, "#D9A066").Turned(24), Box(770, -150, 130, 40, 8, "#D9A066").Turned(-24)),
        ];
        // Joins a page to the one copy of the luggage that stands behind the right door, so the
        // page belongs to that pair and a wrong door does not call it. Pages and questions are
        // matched by position. First throws if an answer names no door, which shows a wrong
        // spelling when the scene is built.
        foreach (var (page, a) in there.Zip(asked)) part.slotItemList.First(place => a.Answer.EndsWith("," + place.Name, StringComparison.Ordinal))[a.Answer.Split(',')[0]].Add(new ComesAlive { Does = page, Stays = false });
        // The wrong pieces become numbers here, two for each question in one flat list: 1, 5 for
        // the first, 3, 6 for the second, and so on. TwoDoors takes the entries 2 * asked and the
        // one after it, so each Others must name exactly two. A name that is not found would give
        // -1, which is no index. The pages of the arrivals come last, to cover doors, belt and
        // luggage.
        return On(Place.Airport, Scene(part,
        [
            WithEachQuestion(asked.Select(a => a.Home.Bare(Furnishing.Window).With(Friend(a.Who, 0, Pose.Explain, a.Who is "mum" or "dad" ? 1.15f : a.Who == "pip" ? 1.7f : 1.3f, -390)))),
            Group("doors", 0, 0, 0, 0, new TwoDoors { doors = part.slotItemList, luggage = lying, others = [.. asked.SelectMany(a => a.Others.Split(", ")).Select(other => Array.FindIndex(luggage, l => l.Name == other))] }),
            .. part.slotItemList,
            // Everybody who flies gets a label on the belt.
            Group("belt", 0, 0, 0, 0, Box(425, 300, 16, 520, 8, "#F2545E", "#C9323F")),
            Group("list", 0, 0, 0, 0, asked.Select((a, i) => Later(Label(a.Who, 425, 480 - i * 98)))),
            .. lying,
            WithEachQuestion(there.Select(page => AsOne(Later(page)))),
        ]));

        // The mask has half the width of the face as its radius, which makes a circle. The
        // smallest traveller is drawn 26 higher than the others, so that not only the top of the
        // head appears in it.
        static Node Label(string who, float x, float y) => Group(who, x, y, 0, 0,
            Box(0, 0, 150, 90, 22, "#FFFDF5", "#E6ECF6"), Oval(-54, 0, 16, 16, "#C9323F"),
            Group("face", 14, 0, 84, 84, new Mask { Radius = 42 }, Box(0, 0, 84, 84, 0, "#8FCDF5"), Friend(who, 0, Pose.Stand, .24f, who == "pip" ? -86 : -112)));
    }

    // Signs show what each postcard lacks. Their words are only seen by whoever thinks for long or was wrong.
    public Node V6()
    {
        // The words are on face and the picture is on back. TurnsRound begins with
        // ShowSide(false), which is the picture, and uses TurnOver(true) to bring the words after
        // ten seconds, or at once after a mistake, and turns back after four. Giving the two in
        // the wrong order would show the answer from the start.
        static Node Turning(float x, float y, Node face, Node back) => Group("sign", x, y, 0, 0, new TurnsRound(), Later(back), face);
        // One method for two kinds of signs. Without a second line the sign stands on a post, and
        // its word is yellow and in the middle. With one it hangs from the ceiling at a third of
        // its width to both sides, the first line is white at 80, and the second is coloured at
        // -80. So an empty more decides about the post, the place and the colour at once.
        static Node Board(float x, float y, float width, Node[] back, string line, string more = "", Color? color = null)
        {
            const float height = 380;
            // A function and not a node, since the sign needs two blank boards, one for each side.
            // They have to be equally large, or the sign would change its size when it turns
            // round.
            Node Empty() => AsOne(Box(0, 0, width, height, 40, "#3B4D8C", board));
            // With one word it stands on the beach.
            return AsOne(more == "" ? Box(x, y - 400, 40, 600, 10, "#B97A42", "#94622F") : Hangs(width / 3).At(x, y), Turning(x, y,
                Empty().With(Text(line, 116, 0, more == "" ? 0 : 80, width - 40, color: more == "" ? Color.Yellow : Color.White, weight: 800), Text(more, 126, 0, -80, width - 40, color: color ?? Color.Yellow, weight: 800)),
                Empty().With(back)));
        }
        // The pictures are 320 wide and 390 apart, which leaves 70 between them. Two of them fit
        // on a board of 900 or 860, and a single one on the 330 of the smallest sign. A third
        // would stick out on both sides.
        static Node[] Shows(params Sprite[] pictures) => [.. pictures.Zip(SideBySide(pictures.Length, 390), (picture, x) => Pic(picture, x, 0, 320))];
        // Only his legs and his tail are seen.
        static Node Stuck(float x) => AsOne(Group("legs", x, 200, 700, 500, new Mask { Radius = 2 }, Friend("fox", 0, Pose.Stand, .95f, 100).Turned(180).Meant()), Pic(Dyed("🧳", "#3DA66B"), x, -130, 640).Floating());
        // The blank pass, as large as the bitten one that is shown on the other side of the same
        // sign: both are 900 wide. It takes the lines that are written on it, and they come after
        // the blue stripe so that it cannot cover them.
        Node Pass(params Node[] written) => AsOne([Box(0, 0, 900, 520, 50, "#FFFDF5", "#E6ECF6"), Box(0, 200, 900, 120, 40, Color.Blue), .. written]);
        // Six sheets, each with two words in square brackets, which are the gaps. Led takes the
        // background, then what is there while one writes, and then what is seen when the sentence
        // is right. The signs among the first group show the missing words, so another gap needs
        // another sign: "departure 2:45" and "gate 7" belong to [departure] and [gate].
        var part = WrittenSheets.Of(new C12_L12_V6(), new C_Btn_Submit1(), Place.Island, hints: true,
            ("", ["The [departure] is at 2:45 from [gate] seven."], Led(Hall(Place.Desert, Mood.Day, null), [MovingStairs(), Board(400, 290, 900, Shows(Leaves, Gate), "departure 2:45", "gate 7"), Friend("pip", -520, Pose.Ask, 1.3f, -270).Meant()],
                View(Place.Hills, 1.2f, 0, 60, Runway(), Clock(2, 45, -700, 260, 320), Flying(200, 60, 1200, 14).Moves(260, 140, .1f, 1.6f), Friend("pip", -700, Pose.Wave, 1, -420))), ""),
            ("", ["It has been [delayed] by ten [minutes]."], Led(Hall(Place.Hills, Mood.Evening, Jet(300, -80, 900)), [Board(-380, 190, 900, [Text("Flight 7", 116, 0, 80, 860, color: Color.White, weight: 800), Text("+ 10 min", 126, 0, -80, 860, color: Color.Red, weight: 800)], "delayed", "10 minutes", Color.Red), Friend("bear", 520, Pose.Think, 1.5f, -500)],
                View(Place.Hills, Mood.Evening, 1.3f, Runway(), Jet(-330, 0, 1330), KnittedRound(-330, 0), Friend("bear", 620, Pose.Hold, 1.25f, -440, Dyed("🧶", "#F2545E")).Feels(Feeling.Proud))), ""),
            ("", ["At [security] they found a [frog]."], Led(Tunnel(Belt(-330)),
                [Board(420, 320, 900, Shows("security-gate", "🐸"), "security", "frog"), Friend("👮🏽‍♀️", -560, Pose.Point, 1.1f, -430).FacingRight(), Friend("🐾🐸", 330, Pose.Sit, .85f, -265).Meant()],
                // It jumps onto her cap.
                Friend("👮🏽‍♀️", -160, Pose.Shoulders, 1, -450).Feels(Feeling.Surprised), Friend("🐾🐸", -160, Pose.Cheer, .6f, 180).Meant(), Friend("mouse", 480, Pose.Laugh, 1.8f, -450)), ""),
            ("", ["There's a [fox] in our [luggage]."], Led(Tunnel(Belt(-430)), [Board(450, 250, 860, Shows("🦊", Dyed("🧳", "#3DA66B")), "fox", "luggage"), Stuck(-260), Friend("mei", -740, Pose.Head, 1.05f, -430).Feels(Feeling.Surprised)],
                Pic(Dyed("open-suitcase", "#3DA66B"), 300, -130, 760).Floating(), Friend("fox", 300, Pose.Wave, 1.05f, -205, wears: "👒").Meant(), Friend("mei", -480, Pose.Laugh, 1.35f, -450)), ""),
            ("", ["Panda has [eaten] his boarding [pass]."], Led(View(Place.Airport, Mood.Day, 1.2f),
                [Friend("panda", -480, Pose.Mouth, 1.5f, -440).Feels(Feeling.Chews), Crumbs(-480), AsOne(new[] { 130, 640 }.Select(x => Box(x, -280, 36, 320, 10, "#8D97AD", "#6B7488"))), Turning(400, 90, Pass(Text("boarding pass", 110, 0, 70, 840, weight: 800), Text("Not to be eaten!", 96, 0, -110, 840, color: Color.Red, weight: 800)), Pic(BittenTicket, 0, 0, 900))],
                Pic(Gate, 480, -40, 800), Friend("panda", -300, Pose.Shrug, 1.4f, -420), XRay(-300, -150), Text("Beep!", 120, 90, 330, 360, color: Color.Yellow, weight: 800).Comes(.6f)), ""),
            ("", ["After our [arrival] we ran to the [sea]."], Led(View(Place.Beach, Mood.Evening, 1.3f),
                [Pic("scenery/plane", -420, -60, 1150), Board(-300, 330, 400, Shows(Lands), "arrival"), Board(630, 370, 330, Shows("🌊"), "sea"), Friend("pip", 40, Pose.Run, 1.15f, -430).AtIt().FacingRight(), Friend("fox", 380, Pose.Run, 1, -430).AtIt().FacingRight()],
                // A whale swims with them.
                Sea(Mood.Evening, Pic("🐳", 20, 10, 860), Friend("fox", -580, Pose.Wave, 1.35f, -510).Wears(Clothes.Bathing).Feels(Feeling.Laughs).Meant(), Friend("pip", 650, Pose.Wave, 1.8f, -480).Wears(Clothes.Bathing).Meant())), ""));
        // Works on the finished scene, since the letters and the fields are made inside
        // WrittenSheets.Of and cannot be set before. The same holds for the smaller font below,
        // which is given only to the fields of the first sheet.
        foreach (var letters in part.AllBelow<ReadsAlong>()) letters.Begins = true;
        // The line of the longest word is long.
        foreach (var field in part.Below<C12_L12_V6>()!.Node["sheets"][0].AllBelow<InputField>()) field.FontSize = 46;
        return part;

        // The bites are three discs in exactly the blue of the background, laid over the upper
        // right of the pass, so that parts of it seem to be missing. If that blue changes, it has
        // to change in both places, or the discs are seen as spots. They fit the corner that is
        // missing in the picture BittenTicket.
        static Node XRay(float x, float y) => AsOne(
            Oval(x, y, 350, 350, "#FFFFFF", "#A9B4C8"), Oval(x, y, 310, 310, "#1E3A5C"), Pic(Ticket, x, y, 260),
            AsOne(new Vector2[] { new(125, 60), new(75, 75), new(130, 10) }.Select(bite => Oval(x + bite.X, y + bite.Y, 76, 76, "#1E3A5C")))).Comes(.2f);

        // The first three lie on the chest and the other two on the ground. Their heights are
        // fixed and only x moves them, so they suit a panda that stands where the fifth sheet has
        // him.
        static Node Crumbs(float x) => AsOne(new (float X, float Y, float Turn)[] { (-70, 40, 20), (90, 20, -30), (20, -50, 50), (-120, -330, 10), (150, -370, -15) }.Select(bit => Box(x + bit.X, bit.Y, 46, 32, 4, Color.White, "#CFE2FA").Turned(bit.Turn)));

        // A step is 170 wide and 70 high, and the angle of 22.4 for the glass and the handrail is
        // that of 70 to 170. Changing one of the three makes the rail leave the steps. Thirteen
        // steps run from -1020 to 1020 and so cross the whole page. The yellow edges lie at the
        // tops of the boxes, at -480 + 70i.
        static Node MovingStairs() => AsOne(
        [
            Box(-60, 20, 2400, 230, 20, "#D6F1FF", "#9CC3E6").Turned(22.4f), Box(-100, 130, 2400, 50, 24, "#3A4258").Turned(22.4f),
            .. Enumerable.Range(0, 13).Select(i => AsOne(Box(-1020 + i * 170, -880 + i * 70, 172, 800, 4, "#AEB9CF", "#7E88A0"), Box(-1020 + i * 170, -488 + i * 70, 172, 18, 4, Color.Yellow))),
        ]);

        // A scarf for a plane.
        static Node KnittedRound(float x, float y) => AsOne(
        [
            .. SideBySide(4, 66).Select(band => Box(x - 60 + band, y + 2, 68, 190, 24, "#F2545E", "#C9323F")),
            Box(x + 110, y - 140, 80, 260, 20, "#F2545E", "#C9323F").Turned(8), AsOne(SideBySide(4, 20).Select(thread => Box(x + 128 + thread, y - 285, 10, 50, 4, "#F2545E"))),
            // He is still knitting.
            Stroke("M 0 0 Q 250 160 640 20", 12, "#F2545E").At(x + 160, y - 240),
        ]);
    }

    /// <summary>
    /// The opening of 250 by 320 is cut out by a mask, so the meadow behind it can be much larger
    /// than the window. What is passed as seen comes after the meadow and lies in front of it, and
    /// it uses coordinates from the middle of the window. The size applies to all of it, the view
    /// included.
    /// </summary>
    static Node Porthole(float x, float y, float size, params IEnumerable<Node> seen) => Group("porthole", x, y, 0, 0,
        Box(0, 0, 300, 370, 140, "#FFFFFF", "#C9D3E6"),
        Group("outside", 0, 0, 250, 320, [new Mask { Radius = 115 }, Group("meadow", 0, 60, 1000, 562, new Backdrop(Place.Meadow)), .. seen])).Sized(size);

    /// <summary>So near to a plane that only its windows are seen.</summary>
    static Node FromOutside(params IEnumerable<Node> panes) =>
        View(Place.Hills, Mood.Evening, 1.2f, 0, 60, [Box(0, 130, 2300, 1000, 0, "#FFFFFF", "#D5E1F2"), Box(0, -350, 2300, 60, 0, "#FF9A4A", "#E5622A"), .. panes]);

    /// <summary>
    /// The radius follows the width only up to 700. A window of 500 gets 200, and one of 1100 gets
    /// 280, where .4 of its full width would be 440 and more than half of its height of 720. The
    /// frame uses .42 as it is a little larger all round, so both curves run side by side.
    /// </summary>
    static Node Pane(float x, float width, params IEnumerable<Node> inside) => AsOne(
        Box(x, 80, width + 50, 770, Math.Min(width, 700) * .42f, "#E3EAF6", "#A9B9D4"),
        Group("window", x, 80, width, 720, [new Mask { Radius = Math.Min(width, 700) * .4f }, Box(0, 0, width, 720, 0, "#FFD66B", "#FFF0BE"), .. inside]));

    /// <summary>
    /// Takes only x, since a seat normally stands on the floor of the cabin, at -260. A scene that
    /// wants it elsewhere calls At on the result, as V7 does for the seat that comes along with the
    /// bear and V9 for the one under the parachute. The parts count from the middle of the group,
    /// so it can be turned as a whole.
    /// </summary>
    static Node Seat(float x, float size) => Group("seat", x, -260, 0, 0,
        Box(0, 140, 400, 560, 110, "#5B9BE0", "#3570B0"),
        Box(0, 330, 280, 130, 60, "#FFFFFF", "#DCE6F5"),
        Box(0, -90, 470, 170, 60, "#6FABEA", "#3F7DC0"),
        Box(-220, 0, 80, 260, 40, "#3570B0"),
        Box(220, 0, 80, 260, 40, "#3570B0")).Sized(size);

    /// <summary>Inside the plane.</summary>
    static Node Cabin(params IEnumerable<IPiece?> with) => Named("page", AsOne(
    [
        Box(0, 0, 1980, 1120, 0, "#FFF3D2", "#F5D9A6"),
        Box(0, 545, 1980, 260, 0, "#E8C48C", "#FFE9BC"), Box(0, 415, 1980, 18, 0, "#FFFFFF"),
        Box(0, -480, 1980, 240, 0, "#A86F63", "#85524C"),
        .. with,
        Light(Mood.Evening),
    ]));

    /// <summary>
    /// Six pages with one joke: what the mouse takes for cars seen from above are ants on the
    /// ground beside the plane. So the dots in the window must look like either, and the last page
    /// shows them large with the bread they want. If one of these pages is changed, the others have
    /// to keep the secret.
    /// </summary>
    public Node V7()
    {
        // Makes new windows at each call, as two pages show them and each needs nodes of its own.
        // Both use it with a spread, so they come before the seats and stay behind them.
        static IEnumerable<Node> Portholes() => SideBySide(4, 480).Select(x => Porthole(x, 180, .9f));
        // Six dark specks at three heights, -104, -95 and -86, so that they do not form a line.
        // They lie in the lower part of the window, whose edge is at -160, and wander slowly to
        // the left. The same dots serve the fourth and the fifth page, at two sizes of the window.
        static Node Dots() => AsOne(SideBySide(6, 34).Select((x, i) => Oval(x, -104 + i % 3 * 9, 9, 6, "#2A2438"))).Moves(-16, 0, .2f, 4);
        // On the fourth and the fifth page the bear is drawn at 1.8 from -930 and the mouse sits
        // at 85, which is on top of his head. These three numbers belong together: a bear of
        // another size needs another height for the mouse. On the pages from outside both are
        // inside the pane, so its mask cuts them off.
        return Story(
            ([("mouse friendly", "Excuse me, my boarding pass says that this is my seat.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(480, 1.05f), Box(480, 465, 230, 110, 30, "#3B4D8C", board), Text("7A", 96, 480, 465, 220, color: Color.Yellow, weight: 800),
                    Friend("bear", 480, Pose.Sit, 1.12f, -430),
                    Friend("mouse", -430, Pose.Hold, 1.6f, -470, holds: Ticket),
                ])),
            ([("bear shy", "I'm sorry, I can't get up. The seat is coming with me.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(0, 1).At(430, -110).Turned(-28),
                    Friend("bear", 230, Pose.Bow, 1.35f, -440),
                    Friend("mouse", -600, Pose.Head, 1.3f, -420),
                ])),
            ([("mouse happy", "Then I'll sit on your head. Now I have a window!")],
FromOutside(Pane(0, 1100, Friend("bear", 0, Pose.Stand, 1.45f, -880).Looks(0, -8), Friend("mouse", 0, Pose.Sit, .85f, -62).Feels(Feeling.Proud).Meant()).Sized(1.25f).At(0, -60))),
            ([("bear worried", "Is it far down?")],
                Cabin(
                    Porthole(560, 120, 1.8f, Dots()),
                    Friend("bear", -200, Pose.Eyes, 1.8f, -930),
                    Friend("mouse", -200, Pose.Sit, .85f, 85).FacingRight())),
            ([("mouse surprised", "The cars are as small as ants.")],
                Cabin(Porthole(420, 40, 2.6f, Dots()), Friend("bear", -480, Pose.Stand, 1.8f, -930).Looks(8), Friend("mouse", -480, Pose.Sit, .85f, 85).FacingRight())),
            ([("bear laughs", "Oh, those are ants. We haven't left yet.")],
                FromOutside(
                    Pane(0, 1100, Friend("bear", 0, Pose.Stand, 1.05f, -560).Feels(Feeling.Laughs), Friend("mouse", 0, Pose.Sit, .7f, 25).Feels(Feeling.Surprised).Meant()).Sized(.8f).At(0, 140),
                    Stretched("scenery/lawn", 0, -390, 1980, 344),
                    Group("picnic", 0, 0, 0, 0, [Pic("🍞", 470, -60, 400).Floating(), .. SideBySide(5, 290).Select(x => Pic("🐜", x, -270, 330))]).Moves(-60, 0, .3f, 4))));
    }

    /// <summary>
    /// Seven questions, and a stage of the flight for each, with one more for the end. Question i
    /// is asked on stage i, and ClickedRight of C12_L12_V8 shows stage i + 1. What an answer causes
    /// is therefore written as Then of the following entry, and the first entry has null there. The
    /// order of flight and of the questions given to Knows has to be the same, and the answer of a
    /// question must be among the three of its entry.
    /// </summary>
    public Node V8()
    {
        // The numbers are positions in Words and put the cards in an order of their own, beginning
        // with delayed and boarding pass. They have nothing to do with the order of the questions,
        // since a card is found by its name. All seven words need a card, because every one of
        // them is the answer once.
        var cards = new[] { 3, 4, 0, 6, 5, 1, 2 }.Select(i => Words[i]).Pictured();
        const string opening = "Rocket airport, good morning! Answer well, and you'll fly.";
        // With every answer the rocket is higher, and until the next question one sees what that has caused.
        (Node Height, Node? Then, (string Name, float X, Node Looks)[] Answers)[] flight =
        [
            (View(Place.Hills, Mood.Day, 1.2f, Ship(null).Sized(.85f).At(-640, -45), Pad(-640)), null,
                [("gate", -120, Pic(Gate, 0, -20, 640)), ("boarding pass", 310, AsOne(Friend("robot", 0, Pose.Hold, 1.3f, -330), Pic(RocketTicket, 0, -110, 440))), ("security", 740, Pic(Security, 0, -20, 640))]),
            // Both are buttons in the rocket.
            (Cabin(Porthole(-250, 340, .8f), Box(0, -455, 1960, 200, 40, "#5B78C4", "#3B4D8C"), Seat(-250, 1), Friend("mouse", -250, Pose.Ears, 1.35f, -410)),
                // The engine is on.
                View(Place.Hills, Mood.Day, 1.2f, Pad(160), AsOne(Ship(Pose.Cheer, true), Box(0, -75, 250, 92, 24, "#FFFDF5", "#E6ECF6"), Text("Seat 1", 66, 0, -75, 240, weight: 800)).Sized(.85f).At(160, 30).Moves(160, 90, .1f, 2),
                    Near("long cloud", 160, -350, 900), Friend("robot", -620, Pose.Wave, 1.3f, -400)),
                [("security", -735, Pressed("#FFD24A", "#E59A2B", Security)), ("gate", 235, Pressed("#7ED08F", "#3F9F5C", Gate)), ("luggage", 690, Pressed("#FF9BC4", "#D4608F", Luggage))]),
            // The suitcases hang on ropes.
            (Above(Mood.Day, Ship(Pose.Shoulders, true).Sized(.8f).At(380, 150)),
                Above(Mood.Day, Ship(Pose.Hush, true).Turned(14).At(520, 0), Pic("☂️", -480, 250, 520), Pic("frying-pan", -480, -90, 520).Floating(), Friend("🐦", 20, Pose.Cheer, 1.1f, -330)),
                [("gate", -190, OnCloud(Pic(Gate, 0, 70, 640))), ("boarding pass", -640, AsOne(Friend("🐦", 0, Pose.Cheer, 1.6f, -270), Pic(RocketTicket, 0, -150, 380))),
                    ("luggage", 380, AsOne([.. new[] { -1, 1 }.Select(side => AsOne(Stroke($"M {side * 110} -20 Q {side * 190} -20 {side * 235} 40", 16, "#C98F52"), Pic(side < 0 ? Dyed("🧳", "#3DA66B") : "🧳", side * 240, -135, 300).Wobbles(7, .2f)))]))]),
            (Above(Mood.Evening, Flies(0, Pose.Eyes)),
                Above(Mood.Evening, Ship(Pose.Cheer, true).Turned(-72).At(0, 180), Near("long cloud", 0, -270, 1500), Pic(Dyed("🧳", "#3DA66B"), -760, 20, 330).Turned(-20).Moves(-760, -160, .1f, 4), Pic("🧳", 760, 60, 330).Turned(14).Moves(760, -120, .1f, 4)),
                [("gate", 370, OnCloud(Pic(NightGate, 0, 70, 660))), ("security", -640, OnCloud(Pic(Security, 0, 90, 700))), ("boarding pass", 770, OnCloud(Friend("🐦", 0, Pose.Cheer, 1.6f, -210), Pic(RocketTicket, 0, -90, 380)))]),
            (Above(Mood.Evening, Flies(-620, Pose.Think)),
                Above(Mood.Night, [.. new Vector2[] { new(-720, 200), new(-560, -170), new(650, 250), new(740, -150) }.Select((star, i) => Pic("⭐", star.X, star.Y, 250 + i % 2 * 60).Wobbles(14, .3f + i * .2f)),
                    // It hangs round the rocket like a scarf.
                    AsOne(Ship(Pose.Eyes, true), Box(0, -50, 330, 46, 20, "#FF8A4A", "#E5522E"), Box(40, -160, 260, 200, 44, "#3B4D8C", board), Text("7", 170, 40, -160, 240, color: Color.Yellow, weight: 800)).Turned(-14).At(-20, 30)]),
                [("gate", 300, OnCloud(Pic(NightGate, 0, 70, 660))), ("delayed", -130, OnCloud(Box(0, -120, 34, 400, 12, "#6B7488", "#454D60"), Box(0, 100, 600, 430, 40, "#3B4D8C", board), Pic("🌝", 0, 190, 200), Text("+ 10 min", 116, 0, 0, 560, color: "#FF6B6B", weight: 800))),
                    ("luggage", 730, AsOne(Pic("☂️", 0, 190, 420), Pic("🧳", 0, -110, 380)).Bobs(0, 40, .2f, 1))]),
            // One rocket leaves the Earth, the other one has come to the moon.
            (Stars(),
                Stars(Pic("🌝", -330, 10, 960), Pic("🪥", -130, -170, 460).Floating().Wobbles(12, .3f).Wobbles(12, 1), Pic("🫧", -380, -230, 300), Ship(Pose.Shoulders, true).Sized(.85f).At(600, 0)),
                [("gate", -640, Pic(NightGate, 0, 0, 560).Turned(16).Bobs(0, 40, .2f, 1)), ("arrival", 640, AsOne(Pic("🌕", 0, -60, 600), AsOne(Ship(null), Pad(0)).Sized(.5f).At(0, 330))), ("departure", 0, AsOne(Pic("🌍", -60, -60, 600), Ship(Pose.Cheer, true).Sized(.55f).Turned(-28).At(150, 310)))]),
            (OnTheMoon("Q -440 -2 -270 8", Pic("🌍", -40, 370, 250)),
                Stars(Pic("🌍", -700, -330, 760), Pic("🪐", -560, 300, 330), Ship(Pose.Cheer, true).Turned(-52).At(-300, -160).Moves(260, 100, .1f, 1.4f)),
                [("luggage", -640, Drifting()), ("departure", 640, Ship(Pose.Cheer, true).At(0, 120)), ("arrival", 0, AsOne(Crater(0, -262), Ship(Pose.Cheer).At(0, 60), Pic("💨", -330, -270, 230).Mirrored(), Pic("💨", 330, -270, 230)))]),
        ];
        // Eight stages for seven questions, as Lacks wants one more than there are problems. Only
        // the first is visible at the start. Each of the others lays "then" over its own view, so
        // one first sees what the last answer has caused and afterwards the stage of the next
        // question. The moon at the end has no such layer, for no question follows.
        var part = new C12_L12_V8
        {
            obj =
            [
                .. flight.Select((at, i) => i == 0 ? at.Height : Later(at.Height.With(Named("then", AsOne(new UntilNextQuestion(), at.Then))))),
                Later(OnTheMoon("Q -620 120 -510 110 Q -480 190 -380 150 Q -280 160 -270 8", Pic("🌍", -700, 290, 250), Crater(640, -345), Ship(null).Sized(.85f).At(640, -75),
                    Friend("mouse", 70, Pose.Eat, 1.6f, -400, "🧀").Feels(Feeling.Yummy))),
            ],
        };
        // Gives the part its pictures and its questions, each as line, answer and reply. After the
        // third, for instance, the reply about the cloud is spoken while the fourth stage is
        // shown, whose Then has the umbrella and the pan from the answer before it only if the
        // entries have slipped by one. So check line, reply and Then together when a question is
        // moved.
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            ("This says which seat is yours.", "boarding pass", "Seat one. There's only one.", ""),
            ("Beep, beep! Who looks for pans?", "security", "Out goes the pan! Silence.", ""),
            ("We're too heavy! Throw out the suitcases!", "luggage", "Now we're as light as a cloud.", ""),
            ("Look for the door with a number.", "gate", "Oops! The seven has come with us.", ""),
            ("Wait! The moon isn't ready. We're ten minutes late.", "delayed", "The moon is brushing its teeth.", ""),
            ("All engines on! We're leaving the Earth.", "departure", "Three, two, one, whoosh!", ""),
            ("Soft, softer, bump! Welcome to the moon!", "arrival", "Mmm! The moon is made of cheese.", ""));
        // The cards are clear squares of 640, which can be touched though nothing of them is seen.
        // What they look like is added by StandsInScenes, other for each question. Their names
        // have to be the words, since Wants compares the identifier with the answer, and
        // ClickedRight and ClickWrong look for the children "right" and "wrong" on them.
        part.cardTransList = [.. cards.Select(c => Group(c.Name, 0, 0, 640, 640,
            new CardIdentifier { _identifier = c.Name },
            new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 640, 640, new Sparkling())),
            WrongSign(230)))];
        // The last stage stays outside the group "rocket", because after the last answer that
        // group is hidden and the moon must remain. A mistake hides the same group and shows
        // "fall", so both names are needed by C12_L12_V8. The words stand at -70 in their scene,
        // with .64 for the first five questions and .85 for the last two. The cards come after
        // everything else and are not covered by the stages.
        return On(Place.Hills, Scene(part,
        [
            Group("rocket", 0, 0, World.Width, World.Height, part.obj.SkipLast(1)),
            part.obj[^1],
            Later("fall", AsOne(Pic("🚀", 0, 300, 560).Turned(-135).Moves(0, -160, .1f, 1.2f))),
            Group("room", 0, 0, 0, 0, new ClearsTheSky()),
            Group("scenes", 0, 0, 0, 0, StandsInScenes.With(part.cardTransList, flight.SelectMany((at, i) => at.Answers.Select(one => (i, one.Name, new Vector2(one.X, -70), i < flight.Length - 2 ? .64f : .85f, one.Looks))))),
            .. part.cardTransList,
        ])).In(Mood.Evening).After(([("robot friendly", opening)],
            View(Place.Hills, Mood.Day, 1.3f, Ship(Pose.Wave).At(260, 0), Pad(260), Friend("robot", -460, Pose.Wave, 1.25f, -400))));

        // Nothing is seen but the sky.
        static Node Above(Mood hour, params IEnumerable<IPiece?> with) => AsPage(
        [
            AsOne([hour switch { Mood.Day => Box(0, 0, 2000, 1200, 0, "#3F9BE8", "#D6F1FF"), Mood.Evening => Box(0, 0, 2000, 1200, 0, "#5A4FB0", "#FFB39A"), _ => Box(0, 0, 2000, 1200, 0, "#1B1B52", "#5A4FB0") },
                .. SideBySide(3, 620).Select(x => Near("long cloud", x, -420, 760))]),
            .. with,
            Light(hour),
        ]);

        // No hour is given, so the light is that of the space backdrop itself. The backdrop is
        // enlarged to 2.2 and moved by -600, and the same cut serves the view of the Earth, the
        // moon with its toothbrush and, through OnTheMoon, the landing.
        static Node Stars(params IEnumerable<IPiece?> with) => View(Place.Space, 2.2f, 0, -600, with);

        // It's yellow and full of holes, and somebody may have bitten into its edge.
        static Node OnTheMoon(string edge, params IEnumerable<IPiece?> with) => Stars(
        [
            Cut($"M -1000 110 Q -800 50 -640 28 {edge} Q 0 -25 300 15 Q 700 50 1000 120 V 500 H -1000 Z", 6, "#FFE27A", "#F2B63A").At(0, -230),
            AsOne(new (float X, float Y, float Size)[] { (-800, -370, 190), (-250, -430, 130), (270, -330, 110), (420, -470, 200), (880, -400, 130) }.Select(hole => Oval(hole.X, hole.Y, hole.Size, hole.Size * .4f, "#D9962B", "#F0B846"))),
            .. with,
        ]);

        // A button in three layers, with the dark ring a little lower than the coloured disc, so
        // that it seems to stand out. The picture is 530 wide in a disc of 620. A larger one would
        // touch the ring at its corners.
        static Node Pressed(Color color, Color below, Sprite shows) => AsOne(Oval(0, -20, 660, 660, "#3A4258", "#5C667E"), Oval(0, 10, 620, 620, color, below), Pic(shows, 0, 10, 530));

        static Node Drifting() => Group("floating", 0, 0, 0, 0, Pic("🧳", -190, 90, 380).Turned(24), Pic(Dyed("🧳", "#3DA66B"), 150, -40, 380).Turned(-20)).Bobs(0, 40, .2f, 1);

        // The rocket as it flies, with true for the engine. Ship then lets its mask reach down to
        // -550 instead of -300, so the flame is seen, while the picture itself stays at 20 in both
        // cases. Only pilot and x differ between the two stages that use it.
        static Node Flies(float x, Pose pilot) => Ship(pilot, true).Sized(.88f).At(x, -30);

        // The cloud is the last child, so it covers the feet of whatever stands there and the
        // thing seems to rest in it. Listing it first would make the thing hover before it.
        static Node OnCloud(params IEnumerable<Node> stands) => AsOne([.. stands, Near("long cloud", 0, -290, 660)]);

        // The yellow edge ends at -295, and the hull of a standing rocket is cut off at -300, so
        // the two meet. A rocket of another size has to be moved until that holds: at .85 it ends
        // 255 below its middle, so it stands at -45.
        static Node Pad(float x) => AsOne(Box(x, -390, 620, 170, 40, "#A9B3C9", "#7E88A0"), Box(x, -312, 640, 34, 16, Color.Yellow));

        // Two ovals, the smaller one 14 higher and darker, give a rim and a hole. It is drawn
        // before the rocket that lands in it, which must come later in the list to stand in front.
        static Node Crater(float x, float y) => AsOne(Oval(x, y, 620, 130, "#D9962B", "#F0B846"), Oval(x, y - 14, 520, 86, "#B97A1E", "#D9962B"));

        // Only in the air its engine burns.
        static Node Ship(Pose? pilot, bool flies = false) => Group("ship", 0, 0, 0, 0, Group("hull", 0, flies ? 0 : 100, 900, flies ? 1100 : 800, new Mask(), Pic("🚀", 0, flies ? 20 : -80, 800).Turned(45)), Window(0, 130, 280, pilot));

        // The pilot is fitted to the window: with 280 he gets a size of about .65 and starts at
        // -210, so that his head is in the pane. The pane is .84 of the frame and its radius half
        // of that, which makes it round. Without a pilot null is passed on and the window shows
        // only sky, as for a rocket that still waits or is already empty.
        static Node Window(float x, float y, float size, Pose? pilot) => Group("window", x, y, 0, 0,
            Oval(0, 0, size, size, "#FFFFFF", "#A9B4C8"),
            Group("pane", 0, 0, size * .84f, size * .84f, new Mask { Radius = size * .42f }, Box(0, 0, size, size, 0, "#6CC3F5", "#D6F1FF"), pilot is { } does ? Friend("mouse", 0, does, size / 430, -size * .75f) : null));
    }

    /// <summary>They have landed on an island, and build a castle. Of four things that stand there, the one that the sentence lacks is touched itself.</summary>
    public Node V9()
    {
        // Below each word.
        static Node Post(float high) => Box(0, -high / 2 - 56, 34, high, 12, "#B97A42", "#94622F");
        // The belt lies over the one who wears it, so it has to be drawn after the person. The
        // buckle is higher than the strap, 92 against 60, and stands out on both sides.
        static Node Strap(float y, float width) => AsOne(Box(0, y, width, 60, 14, "#5C667E", "#3A4258"), Box(0, y, 120, 92, 20, Color.Red), Box(0, y, 60, 30, 8, Color.White));
        // The backdrop is moved up as it is enlarged: 38 for a zoom of 1.3, 50 for 1.5 and 68 for
        // 1.8. The scenes of V9 can so choose their own zoom without working out the height each
        // time. Only x is left to them.
        static Node Here(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Beach, hour, zoom, x, 60 * zoom - 40, with);
        // The strings end at 0, as they are drawn from 330 down by 330. Whatever hangs there is
        // placed below 0 in the coordinates of the parachute, and it comes last, in front of the
        // strings. Sizing and moving the result takes seat, passenger and belt along.
        static Node Parachute(float x, float y, params IEnumerable<IPiece?> hangs) => Group("parachute", x, y, 0, 0,
        [
            Stroke("M -300 0 L -130 330 M 300 0 L 130 330 M -100 0 L -60 330 M 100 0 L 60 330", 8, Color.White).At(0, 330),
            Cut("M -340 0 Q -320 -230 0 -240 Q 320 -230 340 0 Q 230 -60 114 0 Q 0 -60 -114 0 Q -230 -60 -340 0 Z", 14, "#FF8A4A", "#E5622A").At(0, 320), .. hangs,
        ]);
        (string Line, string Choices, Node Waits, Node Then)[] asked =
        [
            ("What time does the boat [leave]? At a quarter to five.", "luggage, gate, leave, security",
                Here(Mood.Day, 1.3f, 0, Pic("🚢", 470, 90, 330), Friend("rabbit", 800, Pose.Ask, 1.05f, Feet)),
                Here(Mood.Day, 1.3f, 0, Pic("🚢", 570, 90, 660).Moves(530, 90, .1f, 3), Box(-80, -230, 34, 330, 12, "#B97A42", "#94622F"), Clock(4, 45, -80, 60, 400), Friend("rabbit", -460, Pose.Wave, 1.1f, Feet))),
            ("It has been [delayed] by ten minutes, so we can buy sandwiches.", "delayed, security, gate, departures",
                Here(Mood.Day, 1.5f, 240, Friend("bear", 790, Pose.Think, .85f, Feet), Thinks("🥪", 800, 280, 220)),
                Here(Mood.Day, 1.8f, 300, Friend("bear", -180, Pose.Eat, 1.35f, Feet, "🥪"), Table(510, 760), Pic("🥪", 330, -110, 370).Comes(.2f), Pic("🥪", 690, -110, 370).Comes(.5f))),
            ("The board with the rising plane shows all [departures].", "security, luggage, arrivals, departures",
                Here(Mood.Day, 1.3f, -200, Box(445, -190, 34, 440, 12, "#6B7488", "#454D60"), Pic(Leaves, 445, 110, 300), Friend("pip", 825, Pose.PointUp, 1.15f, Feet)),
                Here(Mood.Day, 1.3f, -200, Flying(-120, 170, 1000, 12).Moves(-60, 210, .1f, 1.6f), Friend("pip", 690, Pose.Wave, 1.5f, Feet))),
            ("Grandma is waiting for us at [arrivals]. She has balloons.", "delayed, arrivals, quarter, pass",
                Here(Mood.Day, 1.6f, 0, Balloons(632, 165), Friend("grandma", 805, Pose.PointUp, .92f, Feet)),
                Here(Mood.Day, 1.6f, 0, Balloons(-139, 195), Friend("grandma", 50, Pose.PointUp, 1, Feet), Friend("pip", 560, Pose.Wave, 1.6f, Feet))),
            ("Our plane is at [gate] seven.", "luggage, departures, security, gate",
                Here(Mood.Evening, 1.3f, 200, Flying(560, 300, 560, 8), Friend("snail", 760, Pose.Ask, 1.4f, Feet)),
                Here(Mood.Evening, 1.3f, 200, Pic(Gate, -130, 30, 860), Friend("mei", 250, Pose.Push, 1.1f, Feet, wears: "peaked-cap").AtIt().Feels(Feeling.Effort), Friend("snail", 720, Pose.Stand, 1.3f, Feet).Moves(660, Feet, .1f, 4))),
            ("<by=mouse>My [luggage] is the green suitcase with the sticker.", "luggage, arrivals, gate, delayed",
                Here(Mood.Evening, 1.5f, -200, Pic(Dyed("🧳", "#3DA66B"), 470, -200, 420), Pic("⭐", 470, -240, 110), Friend("mouse", 800, Pose.Think, 1.4f, Feet)),
                // It swims as well.
                AsOne(Sea(Mood.Evening, AsOne(Pic(Dyed("🧳", "#3DA66B"), 160, -110, 820).Turned(90).Floating(), Pic("⭐", 160, -20, 190), Friend("mouse", 160, Pose.Sit, 1.15f, 20).Feels(Feeling.Proud).Meant()).Bobs(0, 26, .1f, .8f)), Oval(-860, -440, 760, 330, "#F6D79A", "#D9A866"))),
            ("<by=jun>At [security] they looked into my lunch box.", "luggage, pass, security, delayed",
                Here(Mood.Evening, 1.3f, 0, Pic("lunch-box", 460, -270, 310), Friend("jun", 800, Pose.Shoulders, 1.05f, Feet).Feels(Feeling.Worried)),
                Here(Mood.Evening, 1.6f, 0, Pic("lunch-box", 130, -180, 560), Friend("🦀", 130, Pose.Wave, 1, -50).Meant(), Friend("👮🏻", 640, Pose.Head, 1, Feet).Feels(Feeling.Surprised), Friend("jun", -390, Pose.Laugh, 1.15f, Feet))),
            ("Show your boarding [pass], please!", "security, quarter, departures, pass",
                Here(Mood.Evening, 1.5f, 200, Friend("mei", 430, Pose.Ask, .9f, Feet, wears: "peaked-cap").FacingRight(), Friend("panda", 810, Pose.Head, .95f, Feet)),
                Here(Mood.Evening, 1.7f, 200, Friend("panda", -60, Pose.Carry, 1.4f, Feet), Pic(Ticket, -60, -170, 880), Friend("mei", 680, Pose.Head, 1.2f, Feet, wears: "peaked-cap").Feels(Feeling.Surprised))),
            ("It's 2:45: it's a [quarter] to three.", "gate, quarter, luggage, pass",
                Here(Mood.Day, 1.3f, 0, Box(445, -200, 34, 420, 12, "#B97A42", "#94622F"), Clock(2, 45, 445, 110, 310), Friend("pip", 825, Pose.Ask, 1.15f, Feet)),
                // The last quarter is as large as her piece of pizza.
                Here(Mood.Day, 1.6f, 0, Clock(2, 45, -60, 10, 760).Slice(45, 60), Friend("pip", 630, Pose.Eat, 1.75f, Feet, "🍕").Feels(Feeling.Yummy))),
            ("Please fasten your seat [belt]. We're landing now.", "belt, luggage, delayed, pass",
                Here(Mood.Day, 1.3f, 300, Seat(690, 1), Friend("mouse", 690, Pose.Sit, 1.35f, -420).Feels(Feeling.Surprised)),
                Here(Mood.Day, 1.2f, 300, Parachute(220, 60, Seat(0, 1).At(0, -150), Friend("mouse", 0, Pose.Sit, 1.25f, -330).Feels(Feeling.Happy).Meant(), Strap(-190, 390)).Sized(.76f).Moves(220, -40, .1f, 3))),
        ];
        // The part is made first and kept in a variable, because Closes returns the scene, while
        // the code below needs the part's own node and its list of words.
        var part = new C12_L12_V9();
        // These scenes fill the stage, and the castle stands in all of them.
        var quiz = part.Closes(Place.Beach, Grows.Sandcastle, [.. asked.Select(a => (a.Line, AsPage(Box(0, 0, 1900, 1060, 0, Color.White))))]);
        // Puts two scenes into each blank page, the one that waits for the word and the one that
        // follows it. Closes must have run, as it makes the "pictures", and their order is that of
        // asked. A page without a partner in the other list would be passed over by Zip without a
        // word.
        foreach (var (picture, a) in part.Node["pictures"].Children.Zip(asked)) picture.Add(Until(a.Waits, a.Then));
        // The castle leaves its usual small window and stands at the left edge at nearly full
        // size, on the ground that the scenes share. The choices begin at -390 and the figures of
        // the waiting scenes stand at the right, so that -790 remains free for it.
        var castle = quiz.Below<Growing>()!;
        (castle.IsInWindow, castle.IsSmall, castle.Node.Position, castle.Node.Zoom) = (false, false, new(-790, Feet + 20), .95f);
        // StandsInScenes takes the place of FewAtOnce on the same node. The old component is
        // removed so that only one of them has a say in which words are seen and where, because
        // here the four words and their places are written down for each question.
        var few = quiz.Below<FewAtOnce>()!.Node;
        few.Remove(few.Get<FewAtOnce>()!);
        // Four words form two rows: x is -390 or 70, y is 90 or -150. They are enlarged by 1.25,
        // and so are their posts. An upper post ends at 90 - 1.25 * (56 + 80) = -80, behind the
        // word below it, and a lower one at about -407, near the ground. Choices are split at a
        // comma with a space, and a word without a card makes With throw.
        few.Add(StandsInScenes.With(part.cardTransList, asked.SelectMany((a, i) => a.Choices.Split(", ").Select((word, n) => (i, word, new Vector2(-390 + n % 2 * 460, n < 2 ? 90 : -150), 1.25f, Post(n < 2 ? 80 : 150))))));
        // ToArray takes the list before the loop begins, because the loop adds to the very nodes
        // that are being searched. The words are handed to each consequence, since the scene that
        // follows fills the stage and they would stand in the middle of it.
        foreach (var then in quiz.AllBelow<Consequence>().ToArray()) then.Node.Add(new GivesWay { answers = part.cardTransList });
        return quiz.Ends("fox", "Look! A crab lives in our castle!").Farewell(([("fox happy", "We've landed, and all my friends are here!")], Landed()));

        // They fly above the hand that has their strings.
        static Node Balloons(float x, float y) => AsOne(new (Color Color, float X, float Y)[] { ("#F2545E", -215, 95), ("#FFC93C", -120, 145), ("#6BB8FF", -20, 125) }.Select(one =>
            AsOne(Stroke($"M 0 0 L {one.X} {60 - one.Y}", 6, Color.White).At(x, y), Pic(Dyed("🎈", one.Color), x + one.X, y + one.Y, 210))));

        // The friends of the story meet again round the castle. Those behind it are listed first,
        // smaller and at -130, and those in front are larger and at -420, which makes the half
        // circle. The fox comes last, so nobody covers him. The mouse gets 1.1 instead of .85, as
        // it would be too small among the others.
        static Node Landed() => View(Place.Beach, Mood.Evening, 1.6f, 0, 300,
        [
            Grown(Grows.Sandcastle, "fox", 0, -190, 1.35f),
            // They stand round it in a half circle.
            .. new[] { "👩🏽", "👨🏿", "👵🏼", "👦🏻" }.Zip(new float[] { -560, -330, 330, 560 }, (who, x) => Friend(who, x, Pose.Wave, .68f, -130)),
            .. new[] { "bear", "panda", "rabbit", "mouse" }.Zip(new float[] { -800, -420, 420, 800 }, (who, x) => Friend(who, x, Pose.Wave, who == "mouse" ? 1.1f : .85f, -420)),
            Friend("fox", 0, Pose.Cheer, 1.05f, -440),
        ]);
    }
}
