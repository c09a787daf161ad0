/*
 * Puts a whole lesson together: its cover, words and phrases, the pictures it paints for itself,
 * and the scenes of its exercises. Paint registers the pictures by name when the module loads, and
 * later code asks for them by those names. The helpers between Note and Digits draw the things
 * that come again and again, such as doors, locks, walls, lifts and ceilings. V1 to V8 combine
 * them into node trees, and V4, V7 and V8 also fill the fields of a part that runs the play. Such
 * a part finds its nodes by name or by their place among the children, so both belong to the
 * contract.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Three friends in an escape room, and one of them lies down. That's why he is the one who finds the code.</summary>
public sealed partial class C10_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The escape room", "🔐");

    /// <summary>
    /// The position in the list tells which exercise a place belongs to: the third is the bathroom
    /// of V3, the fourth the room of V4, the seventh the castle of V7 and the eighth the cave of
    /// V8. Putting in an entry would shift those behind it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Room,
        Place.Castle,
        Place.Bathroom,
        Place.Room,
        Place.Cave,
        Place.Laboratory,
        Place.Castle,
        Place.Cave,
        Place.Museum,
    ];

    /// <summary>
    /// Nine names, as many as there are places, so an exercise that is added or moved has to be
    /// changed in both lists.
    /// </summary>
    public override string[] Hosts => ["robot", "robot", "pip", "robot", "pip", "robot", "robot", "owl", "robot"];

    /// <summary>
    /// The second argument is the name under which Paint registers a picture, and each of the seven
    /// has its recipe there. V2 teaches six of these words; the cupboard has no entry in that list.
    /// </summary>
    public override Word[] Words =>
    [
        new("escape", Escape),
        new("code", Code),
        new("button", Button),
        new("hint", Hint),
        new("countdown", Countdown),
        new("cupboard", Cupboard),
        new("ceiling", Ceiling),
    ];

    public override Phrase[] Phrases => ["How will we get out?", "We'll need the code.", ("Hurry! The door will close.", "escape")];

    public override Phrase[] Tale => ["Pip, Mei and Fox must find a code to get out.", "It's on the ceiling, and only Fox sees it: he is lying on the floor."];

    /// <summary>
    /// These strings are names of pictures, so a constant must be the same in Paint and wherever it
    /// is drawn. Some do more: V7's display and the digits on the ceiling come from another Code,
    /// the one of C10_L05_V7, while this Code is just a word and its picture.
    /// </summary>
    const string Escape = "escape", Code = "code", Button = "button", Hint = "hint", Countdown = "countdown";
    /// <summary>
    /// InWall compares its door with Open to decide where the frame goes, so another picture of an
    /// open door would have to be named there too. Door and LastDoor are both drawn on top of Iron.
    /// </summary>
    const string Cupboard = "cupboard", Ceiling = "ceiling", Door = "thick-door", Open = "open-door", Steam = "steam", Iron = "iron-door", LastDoor = "last-door", Doorway = "doorway";
    const string NoCode = "lock without a code", Solved = "lock with its code", CodeWord = "lock with a word", FlatPan = "pan on a shelf", Blurred = "blurred code";
    // So large is a picture that fills another one.
    const float Whole = 700;
    /// <summary>
    /// Three relatives of Hint with the same paper: Paws is for V9, HalfAWord for V2 and LookDown
    /// for V8.
    /// </summary>
    const string Paws = "hint to the carpet", HalfAWord = "hint with half a word", LookDown = "hint that points down";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// the names are known before a scene asks for them. It must stay static, without parameters
    /// and without a result. The recipes are lambdas that may name each other: Escape uses Open,
    /// which is registered further down, and Code uses NoCode. So a recipe can't count on its
    /// neighbours while this method is still running.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Escape, () =>
        [
            Pic(Open, 70, 0, 600),
            Pic(Doing("fox", Pose.Run), -90, -60, 460),
        ]);
        // Three foxes that run as well, but after something and not out of a door. They are the
        // wrong choices for the last riddle of V5, so none of them may show an exit.
        Sprite.Paint("fox after a ball", () => [Pic(Doing("fox", Pose.Run), -80, 10, 480), Pic("⚽", 210, -170, 170)]);
        Sprite.Paint("fox after a butterfly", () => [Pic(Doing("fox", Pose.Run), -80, -20, 480), Pic("🦋", 200, 190, 190)]);
        Sprite.Paint("fox after a panda", () => [Pic(Doing("fox", Pose.Run), -140, -30, 400), Pic(Doing("panda", Pose.Run), 150, -30, 400)]);
        // Numbers on a secret slip. The lock that they open is small beside them.
        Sprite.Paint(Code, () =>
        [
            Cut("M -284 -196 L 266 -226 L 288 196 L -262 222 Z", 14, "#FFFDF0", "#F3E3B4"),
            Text("3158", 226, 0, 92, 560, color: Color.Red, weight: 800).Turned(3), Text("041", 226, -76, -98, 420, color: Color.Red, weight: 800).Turned(3),
            Pic(NoCode, 196, -120, 190),
        ]);
        // The digits are typed in here and don't come from C10_L05_V7.Code. Whoever changes the
        // number must also change the slip above, the blurred lock, FromTheFloor and the reply in
        // V7 that says it in words. The blurred lock shows 8168041, with 8 for 3 and 6 for 5,
        // which is what Grandpa misreads in V8.
        Sprite.Paint(Solved, () => Lock(Text("3158041", 108, 0, -110, 480, color: "#7CFF9A", weight: 800)));
        // One field for each of the seven digits. They are 52 wide at steps of 64, which leaves 12
        // between them.
        Sprite.Paint(NoCode, () => Lock([.. SideBySide(7, 64).Select(x => Flat("field", x, -110, 52, 110, "#7CFF9A", 10))]));
        // V6 lays shining letters over these four fields and has to hit them. It draws the picture
        // at size 520, so the numbers here shrink by 520 / 600: the step 116 becomes about 100,
        // and the height -110 about -95, which gives 260 - 95 = 165 for the letters. Change both
        // together.
        Sprite.Paint("four empty places", () => Lock([.. SideBySide(4, 116).Select(x => Flat("field", x, -110, 94, 120, "#4B5A7A", 14))]));
        // It is open, and it smiles.
        Sprite.Paint(CodeWord, () =>
        [
            .. Lock(Text("CODE", 150, 0, -110, 480, color: "#7CFF9A", weight: 800)),
            .. new[] { -110, 110 }.Select(x => Oval(x, 22, 40, 50, Color.Ink)),
            Stroke("M -90 0 Q 0 60 90 0", 18, Color.Ink).At(0, -222),
        ]);
        Sprite.Paint(FlatPan, () =>
        [
            Box(190, 20, 220, 40, 20, "#6B7590", "#3C4458"),
            Cut("M -290 -20 H 130 Q 120 130 50 150 H -210 Q -280 130 -290 -20 Z", 12, "#5B6580", "#2C3352"),
            Oval(-80, 20, 420, 110, "#7B87A4", "#5B6580"), Oval(-80, 14, 370, 80, "#2C3352", "#454E68"),
        ]);
        // So Grandpa sees it.
        Sprite.Paint(Blurred, () => Lock([.. new[] { -26, 0, 26 }.Select(x => Text("8168041", 108, x, -110 + x / 3, 480, color: "#7CFF9A60", weight: 800))]));
        // Behind it is the garden.
        Sprite.Paint(Doorway, () =>
        [
            Box(0, 0, 450, 600, 20, "#7C8AA8", "#4F5D7E"),
            Box(0, 60, 380, 460, 6, "#8ED2FA", "#E3F6FF"),
            Pic("☀️", -80, -90, 190),
            Box(0, -205, 380, 170, 6, "#9ADB70", "#6DBB4C"),
            Pic("🌷", 100, -150, 130),
        ]);
        // The doorway is moved 40 to the left to make room for the leaf that stands open at its
        // right. InWall makes up for that by pushing the whole picture to the right by size / 15,
        // so that the frame sits before its plank: for a size of 660 that is 44.
        Sprite.Paint(Open, () =>
        [
            Pic(Doorway, -40, 0, Whole),
            Cut("M 150 -286 L 262 -300 L 262 300 L 150 270 Z", 10, "#B4C0D6", "#7F8DAB"),
            Oval(236, -20, 26, 70, "#E5484D"),
        ]);
        Sprite.Paint(Button, () =>
        [
            Pill("foot", 0, -60, 590, 440, "#8C9AB3"),
            Pill("side", 0, -20, 460, 360, "#B02A35"),
            Pill("top", 0, 60, 460, 330, "#F2434F", Pill("light", -90, 80, 170, 70, "#FF9AA2")),
        ]);
        // A note that says where to look. What's to be seen there is torn off.
        Sprite.Paint(Hint, () => Note(Pic("shape arrow #E5484D", 20, 30, 280).Turned(90), Text("Look", 140, 0, -185, 400, color: "#2F6FA8", weight: 800)));
        // The same arrow as in Hint, turned the other way and with the word above it, because here
        // the arrow needs the lower half of the paper.
        Sprite.Paint(LookDown, () => Note(Pic("shape arrow #E5484D", 0, -150, 280).Turned(-90), Text("Look", 140, 0, 70, 400, color: "#2F6FA8", weight: 800)));
        Sprite.Paint(HalfAWord, () => Note(Text("ceil", 200, 0, 40, 430, color: "#2F6FA8", weight: 800), Text("?", 240, 0, -165, 200, color: Color.Red, weight: 800)));
        Sprite.Paint(Paws, () => Note([.. new[] { (-130, -190), (-70, -60), (20, 40) }.Select(at => Pic("🐾", at.Item1, at.Item2, 130).Turned(40)), Pic("🧸", 120, 130, 170)]));
        // V5 lays a running display over this picture, so its numbers have to agree with these.
        // There the picture has size 720, which makes everything 1.2 times as large: the legs are
        // 190 * 1.2 = 228 apart, their foot is at 30 - 290 * 1.2 = -318, and the display at 30 +
        // 110 * 1.2 = 162. If something moves here, move it there as well.
        Sprite.Paint(Countdown, () =>
        [
            Legs(0, 0, -290, 190),
            Flat("display", 0, 110, 590, 330, "#2C3352", 50),
            Text("5 4 3", 190, 0, 110, 590, color: "#FF5B5B", weight: 800),
        ]);
        Sprite.Paint(Cupboard, () =>
        [
            Flat("door", -235, 0, 120, 590, "#D9A06B", 16),
            Flat("door", 235, 0, 120, 590, "#D9A06B", 16),
            Flat("body", 0, 0, 360, 570, "#8A5A3C", 16),
            Flat("board", 0, 90, 330, 22, "#D9A06B", 6),
            Flat("board", 0, -110, 330, 22, "#D9A06B", 6),
            Pill("knob", -205, 0, 26, 60, "#FFC93C"),
            Pill("knob", 205, 0, 26, 60, "#FFC93C"),
            Pic("🧸", 0, 185, 160),
            Pic("🧸", 0, -10, 160),
        ]);
        // The ceiling is the one large thing in strong yellow, so that the eye goes to what the
        // word means; wall and floor stay dull. The wall reaches up to 175 and the ceiling begins
        // at 135, so they overlap and no gap is left.
        Sprite.Paint(Ceiling, () =>
        [
            Flat("wall", 0, -60, 590, 470, "#C9D8EE", 20),
            Flat("ceiling", 0, 215, 590, 160, "#FFC93C", 20),
            Flat("floor", 0, -265, 590, 70, "#B9825A", 16),
            Flat("cord", 170, 110, 14, 80, "#5B6B8C", 4),
            Pill("lamp", 170, 60, 130, 70, "#FFFFFF"),
            Pic(Doing("pip", Pose.PointUp), -60, -70, 400),
        ]);
        // The plain door on which Door and LastDoor build, and which also slides in Sliding and
        // V7. Its two bands lie at 205 and -215, and what others put on it belongs between them.
        // The cast to Node[] is needed because a collection expression has no type of its own from
        // which SelectMany could tell what it gets.
        Sprite.Paint(Iron, () =>
        [
            Box(0, 0, 450, 600, 20, "#7C8AA8", "#4F5D7E"),
            Box(0, -8, 380, 568, 10, "#BCC7DB", "#7F8DAB"),
            .. new[] { 205, -215 }.SelectMany(y => (Node[])[Box(0, y, 380, 54, 4, "#8793AE", "#65718F"), Box(-196, y, 40, 96, 14, "#FFD45E", "#C98A2B"), .. SideBySide(5, 76).Select(x => Oval(x, y, 20, 20, "#DCE4F0", "#8793AE"))]),
        ]);
        // Each bar goes right through the hub, so three of them, turned by 0, 60 and 120 degrees,
        // make six spokes. The hub comes last to cover the place where they cross.
        Sprite.Paint(Door, () =>
        [
            Pic(Iron, 0, 0, Whole),
            Box(0, 95, 230, 116, 20, "#2C3352"),
            Text("?-?-?", 58, 0, 95, 210, color: "#7CFF9A", weight: 800),
            // A wheel opens it, as in a bank.
            Oval(0, -85, 170, 170, Color.Clear).Edged(22, "#E5484D"),
            .. new[] { 0, 60, 120 }.Select(turn => Box(0, -85, 160, 16, 6, "#B02A35").Turned(turn)),
            Oval(0, -85, 54, 54, "#FFD45E", "#C98A2B"),
        ]);
        // Numbers and a key open it.
        Sprite.Paint(LastDoor, () =>
        [
            Pic(Iron, 0, 0, Whole),
            Box(0, 95, 350, 100, 20, "#2C3352"), .. SideBySide(7, 46).Select(x => Flat("field", x, 95, 36, 70, "#7CFF9A", 8)),
            Oval(0, -85, 170, 170, "#FFD45E", "#C98A2B"), Pic("shape star #2C3352", 0, -85, 120),
        ]);
        Sprite.Paint("pull-me", () =>
        [
            Pic("🪞", 0, 0, 600),
            Text("PULL", 96, -8, 100, 300, color: "#2F6FA8", weight: 800),
            Text("the", 72, -8, 0, 300, color: "#2F6FA8", weight: 800),
            Text("door!", 72, -8, -80, 300, color: "#2F6FA8", weight: 800),
        ]);
        // V3 shows this mirror and then "pull-me" at the same place and size, so the writing seems
        // to appear on one and the same mirror. That's why both start with the mirror at (0, 0)
        // and size 600.
        Sprite.Paint(Steam, () => [Pic("🪞", 0, 0, 600), Pic("💡", -20, 40, 170)]);
    }

    /// <summary>
    /// In the paths of Cut and Stroke y grows downwards, as in SVG, while nodes are placed with y
    /// growing upwards. So the jagged points with negative numbers are the upper edge, where the
    /// paper is torn. What the note says comes after the lines and before the two strips of tape,
    /// which stay on top.
    /// </summary>
    static Node[] Note(params Node[] says) =>
    [
        Cut("M -212 290 L -218 -150 L -172 -178 L -128 -162 L -82 -206 L -30 -190 L 18 -236 L 78 -220 L 126 -264 L 178 -250 L 220 -288 L 212 290 Z", 10, "#FFFDF0", "#F3E3B4"),
        .. new[] { -250, -100, 50 }.Select(y => Flat("line", 0, y, 400, 6, "#A9CDEB", 0)),
        .. says,
        Box(-205, 100, 110, 44, 4, "#7CC4F0").Turned(40), Box(208, 200, 110, 44, 4, "#7CC4F0").Turned(-40),
    ];

    /// <summary>
    /// The display is 500 by 180 around (0, -110), and whatever is passed in is drawn over it in
    /// the lock's own coordinates. That's why the callers put their digits at y = -110; something
    /// meant for the body beside it, like the mouth of CodeWord, needs other heights. The shackle's
    /// path has negative numbers for its arch because y grows downwards there.
    /// </summary>
    static Node[] Lock(params Node[] shows) =>
    [
        Stroke("M -112 60 V -30 C -112 -176 112 -176 112 -30 V 60", 46, "#5A70B0", "#34447C").At(0, 130),
        Flat("lock", 0, -110, 560, 340, "#FFC93C", 50),
        Flat("display", 0, -110, 500, 180, "#2C3352", 26),
        .. shows,
    ];

    /// <summary>A door in its frame in the wall, whose foot is at this height.</summary>
    static Node InWall(string door, float x, float size = 660, float foot = -240) => AsOne(
        Plank(x, foot + size / 2 + 16, size * .75f + 76, size + 36, "#B97B4B"),
        // An open one has its frame at the left.
        Pic(door, door == Open ? x + size / 15 : x, foot + size / 2, size));

    /// <summary>It slides before a doorway.</summary>
    static Node Sliding(float x, float from, float to, float seconds) => Stretched(Iron, x + from, 90, 600, 680).Moves(x + to, 90, .1f, seconds);

    /// <summary>On the floor, as one sees it who stands before it. One corner may be lifted up to a hand.</summary>
    static Node Rug(float x, float y, float size, bool isLifted = false) => AsOne(
    [
        Cut(isLifted ? "M -300 -90 H 300 L 380 90 H -130 L -345 10 Z" : "M -300 -90 H 300 L 380 90 H -380 Z", 10, "#F5405C", "#C01A55"),
        Stroke(isLifted ? "M -270 -68 H 270 L 330 66 H -120" : "M -270 -68 H 270 L 330 66 H -330 Z", 10, "#FFC62A"),
        Cut("M 0 -52 L 130 0 L 0 52 L -130 0 Z", 8, "#1F5FC8"), Cut("M 0 -24 L 60 0 L 0 24 L -60 0 Z", 4, "#FFD23E"),
        .. isLifted ? [Cut("M -345 10 Q -390 -90 -330 -170 Q -190 -120 -130 90 Z", 10, "#FFF3D6", "#D9A873")] : (Node[])[],
    ]).Sized(size).At(x, y);

    /// <summary>A lock hangs from the staple of an iron door.</summary>
    static Node Locked(Sprite code, float x, float size = 660, float foot = -240) =>
        AsOne(InWall(Iron, x, size, foot), Pic(code, x, foot + size * .48f, size * .7f), Box(x, foot + size * .79f, size * .08f, size * .12f, 8, "#FFD45E", "#C98A2B"));

    /// <summary>Somebody is in it. Its doors are made of glass.</summary>
    static Node[] Lift(float x, Node inside, bool shut = false) =>
    [
        Box(x, 50, 560, 760, 16, "#9FACC4", "#7584A0"),
        Box(x, 0, 470, 640, 6, "#FFF6DC", "#E3D3B0"),
        inside,
        .. new[] { -1, 1 }.Select(side => shut ? Box(x + side * 118, 0, 232, 640, 4, "#CFEBFF40", "#7FB4E040").Edged(14, "#8793AE") : Box(x + side * 204, 0, 62, 640, 4, "#DCE4F0", "#8793AE")),
        Box(x, 376, 210, 76, 14, "#2C3352"),
        Text("1 2 3", 56, x, 376, 200, color: "#FFC93C", weight: 800),
    ];

    /// <summary>A ceiling from below: it begins at this height over the back wall, and comes nearer.</summary>
    static Node Boards(float y, float height, float half) => AsOne(
    [
        Cut($"M {-half - height * .82f} {-height} H {half + height * .82f} L {half} 0 H {-half} Z", 0, "#FFE9A8", "#FFD36B").At(0, y),
        .. SideBySide(8, half / 4).Select(x => Stroke($"M {x} 0 L {x * (1 + height * .82f / half)} {-height}", 6, "#E3B457").At(0, y)),
        Flat("edge", 0, y, half * 2, 12, "#FFFFFF", 0),
    ]);

    /// <summary>It walks there upside down.</summary>
    static Node Fly(float x, float y, float size) => AsOne(Oval(0, size * .36f, size * .6f, size * .12f, "#A9741C50"), Pic("🪰", 0, 0, size).Turned(180)).At(x, y);

    /// <summary>The ceiling, with the code on it: so many of its digits have been read.</summary>
    static Node Overhead(int read = 0, bool written = true) => AsOne(
    [
        Boards(335, 210, 793),
        .. written ? SideBySide(C10_L05_V7.Code.Length, 150).Select((x, i) => Text($"{C10_L05_V7.Code[i]}", 170, x, 435, 150, color: i < read ? Color.Red : "#C99A45", weight: 800)) : [],
    ]);

    /// <summary>What Fox sees when he lies on his back, and who bends over him.</summary>
    static Node FromTheFloor(params IEnumerable<Node> friends) => Page(Place.Room,
    [
        Flat("walls", 0, 0, 1920, 1080, Brick.Darker(.1f), 0),
        .. new[] { -28, 28 }.Select(turn => Flat("corner", 0, 30, 2300, 10, Brick.Darker(.3f), 0).Turned(turn)),
        Flat("edge", 0, 70, 1440, 770, "#FFFFFF", 10),
        Box(0, 70, 1390, 720, 0, "#FFE9A8", "#FFD36B"),
        AsOne(SideBySide(6, 232).Select(x => Flat("board", x + 116, 70, 6, 720, "#E3B457", 0))),
        // The lamp hangs right above him.
        Oval(0, -60, 620, 520, "#FFE98A70"), Oval(0, -60, 300, 290, "#5B6B8C", "#3C4866"), Oval(0, -60, 230, 220, "#FFFFFF", "#FFE27A"),
        Text("3 1 5 8 0 4 1", 190, 0, 260, 1280, color: Color.Red, weight: 800),
        Friend("🪰", 430, Pose.Fly, .6f, -60),
        .. friends,
    ]);

    /// <summary>
    /// One colour for the room of the story, whether it is seen from afar, from near or from the
    /// floor. The darker shades are worked out from it, so a change here reaches them too.
    /// </summary>
    static readonly Color Brick = "#F2BFA0";

    // No window: a bare wall, a ceiling and a thick door.
    static Node Here(params IEnumerable<IPiece?> with) => Behind(Brick, with);

    /// <summary>The same room from so near, and moved aside or up.</summary>
    static Node Near(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.Room, zoom, x, y, [AsOne(Walls(Brick)).Sized(zoom).At(x, y), .. with]);

    /// <summary>Behind each door is another room.</summary>
    static Node Behind(Color wall, params IEnumerable<IPiece?> with) => Page(Place.Room, [.. Walls(wall), .. with]);

    /// <summary>
    /// The order is from back to front: the wall, what hangs on it, the two sides, and last the
    /// ceiling and the skirting that cover the edges. Shades come from the given colour, so each
    /// caller gets a room that fits its own. The corners stand at 793 to the left and right, and
    /// the ceilings made by Boards in Overhead and V2 use the same 793 as their half width, so that
    /// they end in the corners.
    /// </summary>
    static IEnumerable<Node> Walls(Color wall) =>
    [
        Flat("wall", 0, 165, 1920, 790, wall, 0),
        .. Furnished(wall),
        // Two corners, in which something may be: a grating, and a pipe with a wheel.
        .. new[] { -1, 1 }.SelectMany(side => new[] { Flat("side wall", side * 880, 165, 170, 790, wall.Darker(.1f), 0), Flat("corner", side * 793, 165, 8, 790, wall.Darker(.3f), 0) }),
        Flat("grating", -878, 250, 120, 150, "#5B6B8C", 12),
        .. SideBySide(4, 27).Select(x => Flat("bar", x - 878, 250, 9, 126, "#C3CBD8", 4)),
        Flat("pipe", 880, 165, 34, 790, "#7C89A8", 0),
        Pill("wheel", 880, 60, 116, 116, "#E5484D", Pill("hub", 0, 0, 66, 66, "#A7B3DA"), Pill("axle", 0, 0, 30, 30, "#B02A35")),
        Flat("ceiling", 0, 500, 1920, 90, wall.Darker(.18f), 0),
        Flat("skirting", 0, -238, 1920, 26, wall.Darker(.18f), 0),
    ];

    /// <summary>
    /// Forty bricks that look strewn but lie the same way each time, because their places come from
    /// the index alone. There are seven rows, from -190 to 386, and 397 shares no factor with 1640,
    /// so no x comes twice before the shift. Brick 1 lies at 397 - 790 = -393 in the second row.
    /// Brick 8 has 3176 % 1640 = 1536, which gives 746, and 60 more because 8 / 7 is odd: 806, in
    /// the second row again.
    /// </summary>
    static IEnumerable<Node> Bricks(Color wall) =>
        Enumerable.Range(0, 40).Select(i => Box(i * 397 % 1640 - 790 + i / 7 % 2 * 60, i % 7 * 96 - 190, 112, 42, 8, wall.Lighter(.16f), wall.Darker(.06f)));

    // Old bricks, pipes below the ceiling, a lamp, and a shelf with what others have forgotten here.
    static IEnumerable<Node> Furnished(Color wall) =>
    [
        .. Bricks(wall),
        Box(0, 412, 1920, 44, 0, "#C9D2E2", "#6F7C99"), Box(0, 362, 1920, 28, 0, "#F0B088", "#B56A42"),
        .. new[] { -700, -130, 470 }.Select(x => Box(x, 404, 54, 74, 10, "#DCE4F0", "#7F8DAB")),
        Plank(-20, 70, 380, 30), Pic("📚", -110, 145, 150), Pic("⚙️", 40, 140, 130), Pic("🪴", 135, 145, 120),
        Cord("#4A5270", 8, new(300, 420), new(300, 300)), Oval(300, 230, 420, 330, "#FFF0A050"),
        Cut("M -50 -40 L 50 -40 L 92 40 L -92 40 Z", 14, "#E5774D", "#B84F2E").At(300, 280), Oval(300, 238, 90, 50, "#FFFFFF", "#FFE27A"),
    ];

    /// <summary>A display that counts down, second by second.</summary>
    static Node Display(float x, float y, float size, params string[] numbers) => Group("display", x, y, size * 2, size,
    [
        new Shape { Color = "#2C3352", Radius = size * .2f },
        new AnimateObjectListC10_L05 { anim_interval = 1 }.Turns(numbers.Select(number => Digits(number, size))),
    ]);

    /// <summary>
    /// Counts from the number down to one: 3 becomes "3", "2", "1", and no zero is shown. With 0
    /// there are no numbers at all. As the display changes once a second, the number is also the
    /// time in seconds, which the sliding doors beside it in V1 and V7 rely on.
    /// </summary>
    static Node Display(float x, float y, float size, int from) => Display(x, y, size, [.. Enumerable.Range(0, from).Select(i => $"{from - i}")]);

    /// <summary>They carry a display, from its middle down to the ground.</summary>
    static Node Legs(float x, float top, float foot, float apart) => AsOne(new[] { x - apart, x + apart }.SelectMany(leg => new[]
    {
        Box(leg, (top + foot) / 2, 34, top - foot, 6, "#A7B3CC", "#6F7C99"), Box(leg, foot + 14, 130, 28, 12, "#7C8AA8", "#4F5D7E"),
    }));

    /// <summary>It hangs from the ceiling.</summary>
    static Node Cords(float x, float y, float apart) => AsOne(new[] { x - apart, x + apart }.Select(cord => Cord("#4A5270", 10, new(cord, 560), new(cord, y))));

    /// <summary>
    /// The size is the height of the board, which is twice as wide, and the digits take .65 of the
    /// height and 1.8 of that width: on a board of 200 they are 130 high and may be 360 wide.
    /// </summary>
    static Node Digits(string number, float size) => Text(number, size * .65f, 0, 0, size * 1.8f, color: "#FF5B5B", weight: 800);

    /// <summary>
    /// Twelve scenes, each a pair of who says what and the picture for it. Here shows the whole
    /// room, Near a part of it. Movements are tuned by hand to what is said: the seven intervals
    /// for the ceiling belong to its seven states, from one digit read to all seven, and in the
    /// scene with the closing door the display and the door both take 3 seconds. The 13 teddies
    /// land in 13 different columns, because 5 and 13 share no factor: the first at -760, the
    /// second at 5 * 115 - 760 = -185.
    /// </summary>
    public Node V1() => By(new C10_L05_V1(), () => Story(
        ([("robot happy", "Welcome to the escape room! The countdown starts … now!")],
            Here(
                Cords(-20, 350, 130), Display(-20, 330, 200, "60", "59", "58", "57"),
                InWall(Door, 520),
                Friend("robot", -600, Pose.Cheer, 1.35f),
                Friend("pip", -170, Pose.Stand, 1.05f),
                // He has brought his pillow.
                Friend("fox", 190, Pose.Hold, 1, holds: "pillow").Feels(Feeling.Tired))),
        ([("pip worried", "How will we get out?")],
            Near(1.35f, -150, 60, InWall(Door, 420, 780, -262), Friend("pip", -60, Pose.Knock, 1.5f, -440).AtIt().FacingRight(), Friend("mei", -620, Pose.Think, 1.45f, -440))),
        ([("mei", "Look at this lock. We'll need the code.")],
            Near(1.7f, -300, 100, Locked(NoCode, 330, 920, -306), Friend("mei", -560, Pose.Point, 1.9f, -640).Meant())),
        ([("pip", "Perhaps it's in the cupboard!")],
            Near(1.5f, 0, 50,
            [
                Pic(Cupboard, 380, 40, 1060),
                Friend("pip", -330, Pose.Cheer, 1.9f, -620).Feels(Feeling.Surprised).Meant(),
                .. Enumerable.Range(0, 13).Select(i => Pic("🧸", 380, 330 - i % 3 * 180, 330).Floating().Turned(i * 67 % 130 - 65).Moves(-760 + i * 5 % 13 * 115, -190 - i / 5 * 90, .5f + i * .06f, .6f)),
                Pic("🧸", 380, 330, 280).Moves(-330, 400, 1.1f, .5f),
            ])),
        ([("mei", "It isn't under the carpet.")],
            // Only socks are.
            Near(1.4f, -150, 220, Friend("mei", -470, Pose.Pull, 1.5f, -330).FacingRight().AtIt(), Rug(310, -230, 1.6f, isLifted: true), Pic("🧦", -230, -250, 230))),
        ([("fox tired", "I'll help you in a minute.")],
            Near(1.6f, 0, 130, Friend("pip", -740, Pose.Shoulders, 1, -265), Friend("mei", 720, Pose.Think, 1, -265), Lying(20, 2.1f, -345, Feeling.Tired))),
        ([("robot", "Here's a hint: look up!")],
            Near(1.35f, 150, 60, Friend("robot", -420, Pose.PointUp, 1.5f, -440), Pic(Hint, 360, 120, 780))),
        ([("pip sneezes", "I'm up! But there's only dust. Achoo!")],
            // From below: it's high up there.
            Near(1.5f, 0, -330,
                Overhead(read: 7),
                // Something red looks out of the dust.
                AsOne(SideBySide(5, 225).Select((x, i) => Pic("scenery/small cloud", x + 10, 430 + i % 2 * 20, 410).Lit("#DCC8AA").Meant())),
                Pic(Cupboard, 40, -570, 900),
                Friend("pip", 40, Pose.Stand, 1.15f, -135).Does(Pose.Sneeze, .9f))),
        ([("fox surprised", "Funny. Somebody wrote numbers on the ceiling.")],
            FromTheFloor(Friend("pip", -760, Pose.Stand, 1.6f, -790).Turned(-16).Meant(), Friend("mei", 770, Pose.Stand, 1.6f, -810).Turned(16).Meant())),
        ([("mei surprised", "Fox, that's the code! Read it to us!")],
            Here(
                // He reads it digit by digit.
                new DelayObjectListC10_L05 { anim_interval = [.5f, .5f, .5f, .5f, .5f, .5f, 1], isOneplay = true }.Turns(
                    Enumerable.Range(1, C10_L05_V7.Code.Length).Select(read => Overhead(read))),
                Friend("pip", -690, Pose.Write, 1.1f),
                Friend("mei", -250, Pose.PointUp, 1.1f),
                Lying(430, 1.35f))),
        ([("mei effort", "Hurry! The door will close!")],
            Here(
                Cords(-560, 330, 110), Display(-560, 330, 170, 3),
                InWall(Doorway, 600), Sliding(600, 430, 230, 3),
                Friend("mei", 340, Pose.Pull, 1.2f).AtIt().Moves(470, Ground, .2f, 2.4f),
                // By both feet.
                AsOne([Friend("fox", 0, Pose.Lie, 1.2f).Turned(28), .. new[] { 205, 232 }.Select(x => Stroke($"M {x - 2} 92 L {x + 16} 198", 16, "#E8C98F", "#B98A52"))]).At(-395, 0).Moves(-265, 0, .2f, 2.4f))),
        ([("fox proud", "I solved it, and I never stood up!")],
            View(Place.Garden, Mood.Day, 1.4f, Friend("mei", -640, Pose.Laugh, 1.1f, -300), Friend("pip", 690, Pose.Cheer, 1.05f, -300), Lying(40, 1.7f, -365, Feeling.Proud)))));

    /// <summary>
    /// The lists belong together by position: the six words, one picture for each, and then a
    /// second picture for each, with two more scenes at the end. A word that is added or moved
    /// needs the same in both lists of pictures. The rockets start at 3.2 because their displays
    /// show three numbers for one second each; another number there needs a later start.
    /// </summary>
    public Node V2() => TellAndAsk(
        [
            Taught("escape", "To escape means to get out of a place that you're locked in.", "The door is open, and you run out. What are you doing?"),
            Taught("code", "A code opens the lock when there's no key.", "It's made of numbers, and it's a secret."),
            Taught("button", "You press this button, and something happens.", "It's round and red, and it says: press me!"),
            Taught("hint", "A hint helps you, but it doesn't tell you everything.", "Owl never gives the answer. What does she give?"),
            Taught("countdown", "A countdown goes backwards: three, two, one!", "You hear it before a rocket flies."),
            Taught("ceiling", "The ceiling is over your head in every room.", "Flies walk on it, but you can't."),
        ],
        [
            Behind("#F3D58A",
                InWall(Open, 190, 430),
                // So quickly that he leaves his pillow behind.
                Pic("pillow", -170, -300, 210),
                Friend("fox", -420, Pose.Run, .76f).Moves(130, -290, .1f, .8f)),
            Behind("#A8D9B4", Locked(NoCode, 270, 380), Friend("mei", -170, Pose.Stand, .85f), Pic(Code, 50, -190, 280)),
            Behind("#F2A9B4",
                Box(85, -260, 150, 200, 16, "#8C9AB3", "#5B6B8C"), Pic(Button, 85, -115, 230),
                Friend("fox", -130, Pose.Point, .85f),
                Pic("🎉", 300, 40, 230).Comes(.9f)),
            Behind("#9ED8D2", Friend("owl", -150, Pose.Hush, .9f), Pic(Hint, 210, -50, 440)),
            Page(Place.Hills,
            [
                Box(220, -335, 420, 44, 16, "#C3CBD8", "#8793AE"),
                .. new[] { 90, 350, 220 }.Select(x => Pic("☁️", x, -280, 230).Comes(1.6f)),
                Pic("🚀", 220, -110, 400).Turned(45).Moves(220, 900, 3.2f, .8f),
                Legs(-150, -60, -340, 110), Display(-150, -60, 190, "3", "2", "1"),
            ]),
            Behind("#8FA6DC",
                Boards(50, 320, 793),
                Fly(130, 70, 190).Moves(290, 70, .2f, 1.5f),
                Friend("pip", 0, Pose.PointUp, .75f, -390))
        ],
        [
            // The robot lets nobody go so easily.
            View(Place.Street, Mood.Day, 1.3f, AsOne([Box(30, 110, 1760, 1060, 0, Brick.Darker(.08f)), .. Bricks(Brick.Darker(.08f))]), Pic("exit-sign", 520, 0, 260),
                Box(0, 0, 560, 840, 20, "#7C8AA8", "#4F5D7E"), Box(0, -16, 470, 780, 6, "#3D3560", "#6A5A90"),
                Cut("M 235 -400 L 380 -440 L 380 440 L 235 376 Z", 10, "#B4C0D6", "#7F8DAB"),
                Friend("fox", 0, Pose.Run, 1.2f, -400).Feels(Feeling.Laughs).Moves(-230, -400, .3f, .9f), Friend("robot", 0, Pose.Run, 1, -400).Appears(1).Moves(200, -400, 1, .8f)),
            Behind("#D9C2F0", Pic(Code, 60, 30, 720), Friend("mouse", -1000, Pose.Whisper, 1.3f).FacingRight().Moves(-650, Ground, .2f, .6f)),
            View(Place.Theatre, Mood.Day, 1.3f, Pic(Button, 0, -170, 600), Friend("mouse", 0, Pose.Jump, .9f, 110).Floating().Moves(0, 20, .3f, .3f),
                Pic("🎉", -330, 260, 330).Comes(.6f), Pic("🎉", 330, 260, 330).Comes(.8f)),
            Behind("#BFE3F5", Pic(HalfAWord, 0, 80, 640), Friend("owl", 700, Pose.Hush, 1.1f).Moves(500, Ground, .2f, .6f)),
            View(Place.Space, Mood.Day, 1.3f, Pic("🚀", 220, 20, 760).Floating().Turned(45).Moves(220, 1100, 3.2f, .8f), Legs(-200, -150, -400, 120), Display(-200, -120, 210, "3", "2", "1")),
            View(Place.Bedroom, Mood.Night, 1.2f, Boards(70, 480, 960), Fly(-760, 170, 330).Moves(-150, 170, .2f, 1.6f), Friend("pip", 0, Pose.SleepInBed, 1.1f, -420)).Bare(),
        ],
        [
            Behind("#F3D58A", Lying(0, 1.05f, feels: Feeling.Asleep)),
            Behind("#A8D9B4", Pic(Cupboard, 0, 0, 760), Friend("fox", 0, Pose.Hush, .95f, -300).Meant()),
        ]);

    /// <summary>
    /// A talk in seven pictures. The first has no line of its own, and the others come with who
    /// speaks and what is said. The local helpers keep it one bathroom: Bath sets place and zoom,
    /// and Shut adds a door.
    /// </summary>
    public Node V3()
    {
        static Node Bath(params IEnumerable<IPiece?> with) => View(Place.Bathroom, Mood.Day, 1.3f, with).Bare();
        // A door where others have their window.
        static Node Shut(string door, params IEnumerable<Node> there) => Bath([InWall(door, 90, 690, -212), .. there]).Bare(Furnishing.Window);
        // For pictures from close by: with the feet so far down, a friend of size 1.75 to 1.9 is
        // cut off by the lower edge instead of standing in the air.
        const float near = -640;
        return TalkInPictures(
            Shut(Open, Friend("fox", 60, Pose.Cheer, 1.2f, Feet), Friend("pip", -560, Pose.Cheer, 1.25f, Feet), Friend("mei", 640, Pose.Laugh, 1.2f, Feet)),
            ("pip worried", "This door is shut, too! How will we get out?",
                Shut(Door, Friend("mei", 600, Pose.Think, 1.2f, Feet), Friend("pip", -380, Pose.Push, 1.3f, Feet).FacingRight().AtIt())),
            ("mei", "There's nothing on this ceiling. I looked first!",
                Bath(Boards(300, 250, 900), Friend("mei", -200, Pose.PointUp, 1.35f, -430), Friend("pip", 460, Pose.Head, 1.25f, -430))),
            ("fox", "Do you need me? I'm washing my paws.",
                Bath(Friend("fox", -100, Pose.Wash, 1.75f, near), Pic("🫧", -520, 230, 230).Bobs(0, 60, .2f), Pic("🫧", 430, 300, 180).Bobs(0, 60, .6f))),
            ("mei surprised", "Look at the mirror! There's a hint on it!",
                Bath(Pic(Steam, 330, 60, 960), Friend("mei", -460, Pose.Point, 1.8f, near)).Bare(Furnishing.Window)),
            ("pip", "It says: \"Pull the door!\" And we pushed!",
                Bath(Pic("pull-me", 330, 60, 960), Friend("pip", -480, Pose.Head, 1.9f, near)).Bare(Furnishing.Window)),
            ("fox", "So we didn't need a code. We needed better eyes!",
                Shut(Open, Friend("fox", -180, Pose.Bow, 1.25f, Feet), Friend("pip", -680, Pose.Laugh, 1.15f, Feet))));
    }

    static readonly Color Peach = "#F6CFA8";

    /// <summary>
    /// Fourteen things have to go from the floor into two cupboards. PutAway.Of builds the scene
    /// from the cupboards and the things, and only then can the guests, the few things that lie
    /// about at once, the lens and the open door be added, since they look up nodes by the names it
    /// has given them. Last, C10_L05_V4 gets what it shows when a thing has been put away and when
    /// the floor is empty.
    /// </summary>
    public Node V4()
    {
        // Somebody moves in with each thing: four upstairs, and three below.
        static Loose[] Inside(params IReadOnlyList<(string Name, Sprite Picture, string Line, string Wrong)> things) => [.. things.Select((t, i) =>
            new Loose(t.Name, t.Picture, t.Line, i < 4 ? i * 137 - 205 : i * 180 - 900, i < 4 ? 74 : -182, i < 4 ? 130 : 150, t.Wrong))];
        // The order decides about the shelf. The first four stand above at x = -205, -68, 69 and
        // 206, and the next three below at -180, 0 and 180, a little larger. There is no place for
        // an eighth: it would come to 360, outside a cupboard that ends at 300. The last string is
        // heard when the thing goes to the wrong cupboard, so it speaks of the other one.
        var clothes = Inside(
            ("sock", "🧦", "Octopus will need four pairs!", "Sock soup? No, thank you!"),
            ("shirt", "👕", "It'll be a nightshirt for Mouse.", "The spoons don't wear that."),
            ("gloves", "🧤", "Crab has two hands, too.", "You can't drink from a glove."),
            ("cap", "🧢", "Now Turtle's roof has a roof.", "That isn't a bowl, Fox."),
            ("trousers", "👖", "Two legs, two chicks!", "Does the table need trousers?"),
            ("scarf", "🧣", "It's long enough for Giraffe.", "It isn't spaghetti."),
            ("dress", "👗", "Flamingo wants to dance in it.", "The plates don't want to dance."));
        var kitchen = Inside(
            ("pan", FlatPan, "Frog, that isn't a pond!", "Please don't wear that on your head!"),
            ("cup", "☕", "Snail is having a bath in it.", "Tea in the shoes? Oh no!"),
            ("spoon", "🥄", "It's a boat for an ant!", "There's no soup in a coat."),
            ("salt", "🧂", "Penguin thinks it's snow.", "Socks don't need any salt."),
            ("bowl", "plain-bowl", "Good night, Cat!", "Only Bear puts that on his head."),
            ("plate", "🍽️", "Ladybird can skate on it.", "That's a very hard hat."),
            ("fork", "🍴", "Hedgehog has found a friend.", "Ouch! It'll make holes in the shirts."));
        // Clothes first, then kitchen things. This order gives each thing its place in the heap
        // and its index in the found array of the part.
        Loose[] all = [.. clothes, .. kitchen];
        // There are six places on the floor for fourteen things, so they can't lie there all at
        // once, while the heap of the introduction has a place for each.
        Vector2[] floor = [.. SideBySide(6, 262).Select(x => new Vector2(x + 155, -232))], heap = [.. InRows(all.Length, 7, 226, 110, 155, -262)];
        // Makes new cupboards each time, since a node has one parent and can't stand in two
        // pictures. The pair in which things are really put away is made once, below, and kept.
        Node Empty() => Behind(Peach, Cabinet("clothes", -140), Cabinet("kitchen", 570));
        Node wardrobe = Cabinet("clothes", -140), dresser = Cabinet("kitchen", 570);
        const string clean = "The door is open! Only Fox is still on the floor.";
        // The open door is built hidden and shown by correctPlay once the last answer is in; the
        // text and the voice of that moment come from the same constant, so they can't drift
        // apart.
        var part = new C10_L05_V4
        {
            opens = Later(Behind(Peach, InWall(Open, 440), Friend("robot", -620, Pose.Head, 1.15f), Lying(-60, 1.3f, feels: Feeling.Asleep))),
            openText = clean,
            openAudio = Spoken(clean, "robot"),
        };
        // First the three pictures of the introduction, with cupboards of their own. Then come the
        // background of the play, the two real cupboards with what belongs in each, and the places
        // of the heap, so that the things lie where they were last seen.
        var scene = PutAway.Of(part, Place.Room,
            [
                ("robot surprised",
                    "Crash! The cupboards are empty, and everything is on the floor.",
                    Empty().With(Friend("robot", -730, Pose.Head, 1), Heap())),
                ("robot", "Clothes go on the left, kitchen things go on the right.", Empty().With(Friend("robot", -730, Pose.Point, 1), Heap())),
                ("robot happy",
                    "The door will open when the floor is tidy.",
                    Behind(Peach, InWall(Door, 400), Friend("robot", -300, Pose.Point, 1.25f))),
            ],
            [Flat("wall", 0, 165, 1920, 790, Peach, 0), Friend("robot", -735, Pose.Hold, .95f, holds: "📋")],
            [(wardrobe, clothes), (dresser, kitchen)],
            heap, 250);
        // Each thing has somebody who moves in with it. The guest becomes a child of "the sock"
        // and so on, so its numbers count from the middle of the thing and it comes into sight
        // with it. These nodes aren't made by Cabinet but by PutAway.Of, so the loop can't go
        // before that call. A misspelled name finds no thing.
        foreach (var (cupboard, thing, guest) in new[]
        {
            (wardrobe, "sock", Pic("🐙", 10, 50, 100)), (wardrobe, "shirt", Pic("🐭", 0, 60, 100)), (wardrobe, "gloves", Pic("🦀", 0, 55, 100)), (wardrobe, "cap", Pic("🐢", -5, -25, 100)),
            (wardrobe, "trousers", AsOne(new[] { -29, 29 }.Select(x => Pic("🐥", x, 76, 80)))), (wardrobe, "scarf", Pic("🦒", 0, 60, 130)), (wardrobe, "dress", Pic("🦩", 0, 66, 120)),
            (dresser, "pan", Pic("🐸", -20, 36, 80)), (dresser, "cup", Pic("🐌", -3, 40, 100)), (dresser, "spoon", Pic("🐜", 25, 40, 80)), (dresser, "salt", Pic("🐧", 40, 10, 90)),
            (dresser, "bowl", Pic("cat sleeps", 0, 32, 130)), (dresser, "plate", Pic("🐞", 0, 20, 90)), (dresser, "fork", Pic("🦔", 20, -25, 100)),
        }) cupboard[$"the {thing}"].Add(guest);
        // Clothes and dishes lie mixed.
        var loose = scene["to put away"];
        // Zip and SelectMany turn the two lists into sock, pan, shirt, cup and so on, so that both
        // cupboards have something to do from the start. The six places are taken in the order 0,
        // 2, 5, 1, 4, 3, so neighbours in the list don't lie side by side. Zip stops at the
        // shorter list, so both need the same length or something would be left out.
        loose.Add(new AFewLieThere { places = [.. new[] { 0, 2, 5, 1, 4, 3 }.Select(i => floor[i])], things = [.. clothes.Zip(kitchen).SelectMany(both => new[] { both.First, both.Second }).Select(t => loose[$"home of {t.Name}"][t.Name])] });
        // correctPlay reads this array with the index of the current item, so it must keep the
        // order of all. It holds the things in the cupboards and not those on the floor, because
        // the lens moves to where a thing has arrived and reckons from its parent, the cupboard.
        part.found = [.. all.Select(t => (clothes.Contains(t) ? wardrobe : dresser)[$"the {t.Name}"])];
        part.lens = scene.Add(Lens.Of(1.6f));
        // Added after the lens and everything else, so that it covers the whole scene when it is
        // shown.
        scene.Add(part.opens);
        return scene;

        // Draws the things exactly where the play will have them later, but as plain pictures. It
        // may stand after the return, as a local function can be called from above, but it uses
        // all and heap, which must have their values before the first call.
        Node Heap() => Group("heap", 0, 0, 0, 0, all.Zip(heap, (t, at) => Pic(t.Picture, at.X, at.Y, 200)));

        // The name is both the name of the group and the word on the sign, so a new name is at
        // once seen by the child. The boards at -8 and -262 carry the two rows that Inside works
        // out; if they move, the heights there must follow.
        static Node Cabinet(string name, float x) => Group(name, x, 150, 600, 560,
            // Its doors stand open.
            Cut("M -292 -285 L -292 275 L -356 300 L -356 -262 Z", 6, "#D9A06B", "#B97B4B"),
            Cut("M 292 -285 L 292 275 L 356 300 L 356 -262 Z", 6, "#D9A06B", "#B97B4B"),
            Box(0, 0, 600, 570, 14, "#C98E5C", "#A9704A"),
            Box(0, -4, 548, 518, 6, "#7A4F34", "#93623F"),
            Plank(0, -8, 556, 30),
            Plank(0, -262, 600, 34),
            Pill("sign", 0, 265, 340, 116, "#FFF6E0", Text(name, 76, 0, 0, 320, weight: 800)));
    }

    /// <summary>
    /// Seven riddles, each with a page on which the answer is one Spot among others. The second
    /// string of a page must equal the name of that Spot. Its first picture is how it looks at the
    /// start, and the further ones show what follows from the right answer. Or adds wrong choices
    /// that aren't drawn on the page.
    /// </summary>
    public Node V5()
    {
        // The friends and the lift that change with the answer are placed on a page and also named
        // by an Instead there. It has to be the same node both times, so they are made here and
        // not in the middle of the page.
        Node robot = Friend("robot", -660, Pose.Shout, 1.05f), lift = AsOne(Lift(620, AsOne(), shut: true));
        Node owl = Friend("owl", -640, Pose.Hush, 1.15f), pip = Friend("pip", -640, Pose.Shrug, 1.2f), mei = Friend("mei", -640, Pose.Head, 1.1f);
        // Numbers come from the index where many things move. The nine teddies start in the
        // cupboard at (480, 60), each .06 after the one before. Their angles are i * 67 % 150 -
        // 75, which stays between -75 and 74: -75 for the first, -8 for the second and 59 for the
        // third, so they look thrown and still fall the same way each time. The display over the
        // countdown repeats the measures of the painted one.
        return AskOnPages(Place.Cave, "robot",
            new QuestionPage("Seven numbers, and the lock says yes.", "code", Behind("#BFC9E8",
                robot,
                Spot("countdown", -190, -80, 480, 480, Pic(Countdown, -190, -80, 480)),
                Spot("code", 430, 60, 640, 640, AsOne(InWall(Iron, 430), Pic(Code, 430, 200, 400), Pic(NoCode, 430, -90, 280)),
                    InWall(Open, 430), Pic(Code, 230, -220, 330).Turned(-14),
                    new Instead { of = robot }, Friend("robot", -660, Pose.Mouth, 1.05f).Feels(Feeling.Surprised))),
                "Don't tell anybody! Oh, that was me.").Or("📕", "🔨"),
            new QuestionPage("It only counts backwards. What is it?", "countdown", Page(Place.Laboratory,
                pip,
                Spot("clock", -190, -120, 420, 420, Pic("⏰", -190, -120, 420)),
                Spot("countdown", 400, 30, 760, 720, Pic(Countdown, 400, 30, 720),
                    Legs(400, 30, -318, 228), Display(400, 162, 354, "5", "4", "3", "2", "1"), new Instead { of = pip }, Friend("pip", -640, Pose.Run, 1.2f).FacingRight().Walks(-550, .1f))).Bare(),
                "A countdown never waits.").Or("🔔", "📕"),
            new QuestionPage("It has doors, but you can't go through them.", "cupboard", Page(Place.Bedroom,
                mei,
                Spot("door", -215, 70, 480, 640, InWall(Open, -215, 560, -220)),
                Spot("cupboard", 480, 0, 640, 740, Pic(Cupboard, 480, 0, 720), Pic(Cupboard, 480, 0, 720),
                    // They tumble into one heap.
                    AsOne(new[] { (260, -270), (410, -285), (560, -280), (700, -270), (330, -160), (480, -170), (630, -155), (410, -60), (550, -50) }.Select((at, i) =>
                        Pic("🧸", 480, 60, 230).Turned(i * 67 % 150 - 75).Moves(at.Item1, at.Item2, .1f + i * .06f, .5f))))).Bare(Furnishing.All | Furnishing.Window),
                "Help! A hundred teddies live in there!").Or("🪜"),
            new QuestionPage("One finger, and the lift comes. What do you press?", "button", Page(Place.Museum,
                Spot("countdown", -540, -60, 480, 520, Pic(Countdown, -540, -80, 480)),
                Spot("button", 60, 0, 480, 420, Pic(Button, 60, 0, 420),
                    [Box(60, 0, 470, 470, 40, "#DCE4F0", "#A7B3CC"), Pic(Button, 60, 0, 420).Grows(.9f, .1f, .2f).Grows(1.1f, .3f, .2f), new Instead { of = lift }, .. Lift(620, Friend("bear", 620, Pose.Wave, 1, -315))]),
                lift).Bare(),
                "Boop! Hello, Bear!").Or("🔔", "🔑"),
            new("Lie down and look up. What's above you?", "ceiling", Behind("#BFE3F5",
                Lying(-450, 1.35f),
                Spot("ceiling", 100, 435, 1400, 200, Overhead(written: false), Overhead(read: 7)),
                Spot("carpet", 380, -290, 700, 200, Rug(380, -290, .95f)), Spot("cupboard", 700, -20, 340, 480, Pic(Cupboard, 700, -20, 500))),
                "Fox knows it best."),
            new QuestionPage("You're nearly there, and somebody helps a little. What's that called?", "hint", Page(Place.Library,
                owl,
                Spot("button", -150, -190, 420, 330, Pic(Button, -150, -190, 400)),
                Spot("hint", 430, 20, 560, 660, Pic(Hint, 430, 70, 640),
                    Pic(Hint, 430, 70, 640).Moves(430, -60, .1f, .4f), Cord("#4A5270", 8, new(430, 540), new(430, 430)), Pic("🗝️", 430, 360, 240).Comes(.4f),
                    new Instead { of = owl }, Friend("owl", -640, Pose.PointUp, 1.15f))).Bare(),
                "Only a little! Look where it points.").Or("🔨", "⏰"),
            new QuestionPage("Run, Fox, run! Which Fox is escaping?", "escape", Behind("#F2E2A8",
                Spot("ball", -560, -80, 480, 480, Pic("fox after a ball", -560, -80, 480)),
                Spot("escape", 160, 60, 700, 700, AsOne(InWall(Open, 160), Friend("fox", 60, Pose.Run, 1).FacingRight()),
                    InWall(Open, 160), Friend("fox", 160, Pose.Cheer, .9f, -250).Meant())),
                "The great escape! Bye-bye, room!").Or("fox after a butterfly", "fox after a panda"));
    }

    /// <summary>
    /// The letters beside each word, "ai" for code and "eo" for hint, don't occur in it. AndThere
    /// then gives, in the same order as the words, the stage, what is seen while spelling, and the
    /// picture at the end. ShinesWithLetters pairs its children with the places of the letters one
    /// by one, so "letters" and "treats" need four children each, in the order of the word: the
    /// third one shines when the third letter lies in its place, whatever the others do.
    /// </summary>
    public Node V6() => SpellThem(
        (new("code", "four empty places", "Code! Now the lock is happy.", "It's a secret, and it opens the lock. Spell it! Four letters."), "ai"),
        (Taught("hint", "Hint! That was a good one.", "It helps you a little. Spell it!"), "eo")).AndThere(
            (WithLetters(new(Place.Room), Friend("owl", -640, Pose.Think, 1.05f, BehindLetters), Friend("pip", 640, Pose.Ask, 1.05f, BehindLetters)),
                Spelled(0, Cord("#4A5270", 14, new(0, 1500), new(0, 470)), Pic("four empty places", 0, 260, 520), new Node("letters")
                {
                    Position = new(0, 165),
                    With = { new ShinesWithLetters(), SideBySide(4, 100).Zip("CODE", (x, letter) => AsOne(Flat("field", x, 0, 82, 104, "#7CFF9A", 14), Text($"{letter}", 84, x, 0, 90, color: Color.Ink, weight: 800))) },
                }),
                View(Place.Room, 1.3f, 0, 60, Pic(CodeWord, 160, 0, 760).Wobbles(6, .1f), Friend("robot", -560, Pose.Cheer, 1.15f, -430), Pic("🎉", 620, 300, 230).Comes(.3f))),
            // Whoever looks up has cake.
            (WithLetters(new(Place.Room, Mood.Evening), Lying(-430, 1.1f, BehindLetters + 50)),
                Spelled(380, Pic(Hint, 0, 190, 380), new Node("treats") { With = { new ShinesWithLetters(), SideBySide(4, 190).Zip(treats, (x, treat) => Hangs(treat, x - 420, 450, 180)) } }),
                View(Place.Room, Mood.Evening, 1.3f, 0, 60,
                    [Pic(Hint, 640, 0, 520), Lying(60, 1.6f, -370, Feeling.Yummy), .. SideBySide(4, 260).Zip(treats, (x, treat) => Hangs(treat, x - 60, 290, 240))])));

    /// <summary>
    /// One for each letter of "hint". The picture while spelling and the one at the end share them,
    /// so what has been earned is what Fox gets. Zip would drop a fifth without a word.
    /// </summary>
    static readonly Sprite[] treats = ["🍩", "🎂", "🍓", "🍦"];

    /// <summary>
    /// The cord begins at 800, above the upper edge of the picture, and ends at .4 of the size over
    /// the middle of the thing, just inside it, so no gap shows. With y = 450 and a size of 180 it
    /// ends at 522.
    /// </summary>
    static Node Hangs(Sprite thing, float x, float y, float size) => AsOne(Cord("#4A5270", 8, new(x, 800), new(x, y + size * .4f)), Pic(thing, x, y, size));

    /// <summary>
    /// Builds the cards, the four scenes and the two endings for C10_L05_V7, which leads from scene
    /// to scene by number. Digits, keys and buttons are all cards of one part, and the number of
    /// the question decides which of them count. Several nodes go to the part as fields and into
    /// the tree as well; both must be the same node, or the part would show something that nobody
    /// sees.
    /// </summary>
    public Node V7()
    {
        var display = Text("", 96, 0, 300, 620, color: "#7CFF9A", weight: 800);
        // Five entries for four scenes and the good ending, and they aren't all told in their own
        // scene. Scene 0 says nothing; the first two are told one after the other at the lock,
        // with the ceiling in view during the first reply. "Click! It fits." belongs to the third,
        // but is heard when the fourth begins, while the key turns. The wrong text of the fourth
        // is the line for the ending after five seconds without the button.
        var part = new C10_L05_V7
        {
            display = display.Get<Label>(),
            problems =
            [
                Ask("This is the last door. It wants seven numbers.").Reply("Fox saw them on the ceiling. Do you remember?"),
                Ask("I'll say them slowly.", C10_L05_V7.Code).Reply("Three, one, five, eight, zero, four, one!"),
                Ask("The lock is open! Now take the key with the star.").Reply("Click! It fits."),
                Ask("Hurry! The door will close in five seconds. Press the green button!", wrong: "Too late! Never mind, I've got a key. And cake."),
                "fox happy".Asks("We're out! I can see the sun!", ""),
            ],
        };
        // As on a telephone, with one key that takes everything back.
        Node[] digits = [.. Enumerable.Range(0, 10).Select(d => Key($"{d}",
            d == 0 ? new(0, -240) : new((d - 1) % 3 * 190 - 190, 165 - (d - 1) / 3 * 135)))];
        (string Number, Sprite Picture)[] things = [("13", "🌙"), ("14", "❤️"), ("11", "⭐")];
        // The name is the number by which the part knows a card, and "11", the star, is the one it
        // takes for right. They hang at x = -180, 220 and 620, the same steps of 400 as the hooks
        // on the board.
        Node[] keys = [.. things.Select((t, i) => Named(t.Number,
            Findable("key", "🗝️", -180 + i * 400, 115, 330, Pill("sign", 66, 66, 130, 130, Color.White, Pic(t.Picture, 0, 0, 104)))))];
        // "12", the green one, is what the part waits for; the red one does nothing when pressed.
        // They lie 168 to the left and right of 580, the middle of the panel behind them.
        Node[] buttons = [Named("15", Round(412, "#F2434F", "#B02A35")), Named("12", Round(748, "#57C568", "#2F8F45"))];
        part.cardTransList = [.. digits, .. keys, .. buttons];
        // A card's identifier is the last word of its node's name: "key 7" gives "7", and "11"
        // stays "11". The digits use 0 to 9 and the others begin at 11, so no two cards share one.
        // The cards are made in the order of the nodes, so both lists match by index.
        part.cards = [.. part.cardTransList.Select(c => new Card { _identifier = c.Name.Split(' ')[^1] })];
        // The door that slides shut and the numbers both take five seconds, as long as the part
        // waits before it ends the story. Three places hold that five: the number here, the
        // movement in Outside and Seconds in the part.
        part.countdown = Later(AsOne(Outside(closes: true), Display(580, 300, 170, 5)));
        part.ceiling = Later(FromTheFloor());
        // It turns in a hole that is a star, too.
        part.unlocks = Later(AsOne(
            Steel(), Friend("robot", -700, Pose.Cheer, 1.5f, -620).Meant(),
            Oval(160, -60, 430, 430, "#FFD45E", "#C98A2B"), Pic("shape star #2C3352", 160, -60, 300),
            Group("turns", 160, -60, 0, 0, Pic("🗝️", 200, 200, 620), Pill("sign", 324, 324, 240, 240, Color.White, Pic("⭐", 0, 0, 190))).Turns(-50, .4f, .6f)));
        // The order of the children is fixed, since the part finds them by number. The four groups
        // are its scenes 0 to 3; the first must contain the sign "no". In the last one, child 2 is
        // the good ending and child 3 the other, so nothing may be put before them. Within a
        // scene, what has to cover the rest comes last, such as the ceiling over the lock and the
        // turning key over the buttons. The key that takes digits back calls Clear and isn't a
        // card.
        return On(Place.Castle, Scene(part,
            Group("door", 0, 0, World.Width, World.Height,
                Hall(),
                InWall(LastDoor, 80),
                Friend("robot", -560, Pose.Point, 1.15f),
                Lying(600, 1.05f),
                Later(Named("no", Pic("❌", 80, 165, 300)))),
            Later(Group("number", 0, 0, World.Width, World.Height,
                AsOne(Steel(), Friend("robot", -700, Pose.Point, 1.5f, -620).Meant()),
                Panel("lock", 215, 60, 700, 820, "#5B6B8C",
                [
                    Flat("screen", 0, 300, 640, 150, "#2C3352", 30),
                    Named("display", display),
                    .. digits,
                    PicButton("key *", "◀️", -190, -240, 120, part.Clear),
                ]),
                part.ceiling)),
            Later(Group("keys", 0, 0, World.Width, World.Height,
            [
                // They hang on a board, and Fox lies below.
                Hall(),
                Friend("robot", -700, Pose.Point, 1.15f),
                Lying(240, .85f),
                .. new[] { -340, 780 }.Select(x => Plank(x, 10, 60, 700)),
                Plank(220, 340, 1240, 130), .. things.Select((_, i) => Stroke("M 0 0 V 60 Q 0 96 34 84", 20, "#E9EEF6", "#8794AE").At(-130 + i * 400, 337)),
                .. keys,
            ])),
            Later(Group("buttons", 0, 0, World.Width, World.Height,
                AsOne(Hall(2.1f), Outside(), Box(580, -20, 690, 390, 60, "#5B6B8C", "#3C4866"), Display(580, 300, 170, "5")),
                Group("to press", 0, 0, 0, 0, [part.countdown, Friend("robot", -730, Pose.Shout, 1.5f, -620).Meant(), .. buttons, part.unlocks]),
                Later(Page(Place.Garden,
                    Friend("fox", 0, Pose.Jump, 1.15f),
                    Pic("☀️", 560, 330, 330),
                    Friend("pip", -480, Pose.Cheer, 1.15f),
                    Friend("mei", 480, Pose.Cheer, 1.1f))),
                Later(Page(Place.Castle,
                    Friend("robot", -160, Pose.Carry, 1.35f, holds: "🎂"),
                    Friend("fox", 430, Pose.Clap, 1.15f),
                    Pic("🗝️", -620, 60, 260)))))));

        // The height is chosen so that the point at y = 90 stays where it is whatever the zoom:
        // for 1 the middle is at 0, and for 2.1 it is at 90 - 189 = -99, with the picture 2.1
        // times as large around that point.
        static Node Hall(float zoom = 1) => Stretched("scenery/castle hall", 0, 90 - 90 * zoom, 1960 * zoom, 1103 * zoom);

        // The last door slides before the garden.
        static Node Outside(bool closes = false)
        {
            // At 510 and with a width of 827 the door reaches from about 96 to the right, so it
            // covers a strip of an opening that ends at 310. At 0 it goes beyond both sides and
            // nothing of the garden is left to be seen.
            var door = Stretched(Iron, 510, 0, 827, 950);
            // The mask cuts off whatever of the garden and the door lies outside the 620 by 900 of
            // the group; without it the open door would be seen on the wall beside the opening.
            // With closes the door moves to the middle at once and for five seconds, else it stays
            // put.
            return AsOne(
                Box(-100, -30, 690, 970, 16, "#FFF6E4", "#DCC7A8"),
                Group("outside", -100, -30, 620, 900, new Mask(), Landscape(Place.Garden), Pic("☀️", -170, 270, 260), closes ? door.Moves(0, 0, 0, 5) : door));
        }

        // So near that everything is on the door itself.
        static Node Steel() => AsOne(
            Hall(2.1f),
            Box(240, 40, 1360, 1000, 20, "#9FACC4", "#7584A0").Edged(26, "#5B6B8C"),
            Box(240, 270, 1310, 44, 6, "#6E7F99", "#5B6B8C"),
            Box(240, -270, 1310, 44, 6, "#6E7F99", "#5B6B8C"),
            AsOne(SideBySide(10, 136).SelectMany(x => new[] { 270, -270 }.Select(y => Oval(x + 240, y, 26, 26, "#DCE4F0", "#8793AE")))));

        // The part lights a pressed key by taking its second child and puts it out by the name
        // "lit", so the text must stay first and the name must stay. The places come from the
        // digit: 5 gives 4 % 3 * 190 - 190 = 0 and 165 - 4 / 3 * 135 = 30, the middle of the
        // field, and 0 stands alone below.
        static Node Key(string digit, Vector2 at) => Group($"key {digit}", at.X, at.Y, 170, 120,
            new Shape { Color = Color.White, Radius = 34, Shadow = 8 },
            Text(digit, 84, 0, 0, 160, weight: 800),
            Later(Named("lit", Flat("", 0, 0, 170, 120, "#7CFF9A88", 34))));

        // A radius of 155 on a square of 310 makes the foot round. The top lies 24 higher than the
        // side, and that strip is what makes the button look thick.
        static Node Round(float x, Color top, Color side) => Group("button", x, -20, 310, 310,
            new Shape { Color = "#8C9AB3", Radius = 155, Shadow = 12 },
            Pill("side", 0, -12, 250, 250, side),
            Pill("top", 0, 12, 250, 240, top));
    }

    /// <summary>
    /// Six troubles and six things, and each thing is the answer once. The first array has the
    /// words and the picture of the trouble, the second the picture of the help; they are joined by
    /// index further down.
    /// </summary>
    public Node V8()
    {
        var iron = Dyed("🗝️", "#3A4158");
        (string Line, string Answer, string Right, string Wrong, Node Page)[] asked =
        [
            ("The lamp is off. What will help Pip?", "torch", "Now the dark is gone. Oh, hello, Bear!", "It's still dark. Bump!",
                Page(Place.Cave, Mood.Night, LittleDoor(-580), Friend("pip", -80, Pose.Think, 1.5f),
                    Cord("#2C3352", 10, new(430, 560), new(430, 330)), Oval(430, 195, 110, 110, "#6F7C99", "#3C4866"),
                    Cut("M -50 -50 L 50 -50 L 130 50 L -130 50 Z", 14, "#E5774D", "#B84F2E").At(430, 280))),
            ("Mei can see the hint. But how can she get up there?", "ladder", "Seven steps … and it says: look down!", "Mei still can't reach it.",
                Page(Place.Museum, Mood.Night, Pic(LookDown, 400, 310, 420), Friend("mei", -130, Pose.Stand, 1.1f).FacingRight())),
            ("There's enough light, but Grandpa can't read the code.", "glasses", "Oh! It's a three and not an eight.", "He needs something for his eyes.",
                Page(Place.Library, Mood.Night, Friend("grandpa", -380, Pose.Think, 1.3f), Locked(Blurred, 300))),
            ("This door has no numbers, only a little hole.", "key", "Turn it … click! Snail was quicker.", "That won't fit in the hole.",
                InTheRock("#C98E5C", "#8A5A3C", Oval(200, 0, 24, 24, Color.Ink), Cut("M 194 4 L 206 4 L 212 32 L 188 32 Z", 3, Color.Ink, Color.Ink),
                    Friend("fox", -480, Pose.Think, 1.2f).FacingRight())),
            ("The iron key fell behind the cooker. What will pull it out?", "magnet", "It jumps up like a fish.", "The key stays where it is.",
                Stove(Pic(iron, 185, -160, 420).Turned(180), Friend("fox", -520, Pose.Head, 1.2f))),
            ("Bear fell into the pond. Throw it to him, and pull!", "rope", "One, two, three, hello Bear!", "Bear can't hold on to that.",
                Page(Place.River, Mood.Night, Oval(280, -300, 1000, 260, "#5FB4EE", "#3E8FD0"),
                    Friend("bear", 280, Pose.Cheer, 1.35f, -300).InAHole(250).Feels(Feeling.Scared), Oval(280, -385, 860, 120, "#6FC0F4", "#4A9BDB"), Friend("owl", -560, Pose.Shout, 1.4f))),
        ];
        // In the order of the questions and with as many entries, because the loop below takes
        // helped[i] for question i. Each repeats the place of its question, so that it looks as if
        // the thing itself had changed the scene.
        Node[] helped =
        [
            Page(Place.Cave, LittleDoor(-660), Pill("light", 430, -30, 700, 640, "#FFF3A4"), Friend("bear", 430, Pose.Wave, 1).Feels(Feeling.Shy),
                Friend("pip", -250, Pose.Hold, 1.5f, holds: "🔦").FacingRight().Feels(Feeling.Happy)),
            Page(Place.Museum, Mood.Night, Pic(LookDown, 400, 310, 420), Pic("🪜", 0, -60, 900),
                Friend("mei", 0, Pose.Head, 1.05f, -70).FacingRight().Feels(Feeling.Surprised), Friend("mouse", 400, Pose.Hold, .8f, holds: "🗝️").Feels(Feeling.Laughs)),
            Page(Place.Library, Mood.Night, Friend("grandpa", -380, Pose.Cheer, 1.3f).OnFace(Pic("👓", 0, 0, 0), .02f, .7f), Locked(Solved, 300)),
            InTheRock("#FFF6C4", "#FFE07A", Friend("snail", 60, size: 1.5f).Feels(Feeling.Happy), Friend("fox", -480, Pose.Hold, 1.2f, holds: "🗝️").FacingRight().Feels(Feeling.Surprised)),
            Stove(
                null, Friend("fox", -560, Pose.Pull, 1.15f).FacingRight().AtIt().Feels(Feeling.Proud),
                Pic(iron, 80, -150, 420).Moves(80, -110, .1f, .4f), Pic("🧲", -125, -150, 230).Turned(90)),
            Page(Place.River, Mood.Night,
            [
                Friend("owl", -420, Pose.Pull, 1.3f).AtIt(),
                Oval(340, -350, 620, 90, "#6FC0F4", "#4A9BDB"),
                Friend("bear", 340, Pose.Cheer, 1.1f),
                // The rope goes round his tummy. He has brought some of the pond, and somebody who lives there.
                Stroke("M -250 58 Q -20 160 212 118 Q 340 168 472 112", 26, "#3D9BFF", "#2468C8"),
                .. new[] { (170, 60), (520, 20), (210, -230), (480, -210), (560, 190), (130, 230) }.Select(at => Pic("💧", at.Item1, at.Item2, 70).Moves(at.Item1, at.Item2 - 90, .1f, 1.2f)),
                Friend("🐸", 340, Pose.Sit, .5f, 190).Meant(),
            ]),
        ];
        (string Name, Sprite Picture)[] things =
        [
            ("key", "🗝️"),
            ("torch", "🔦"),
            ("ladder", "🪜"),
            ("glasses", "👓"),
            ("rope", "🪢"),
            ("magnet", "🧲"),
        ];
        var part = new C10_L05_V8();
        // The answers must be spelled like the names of the things, since cards and questions have
        // nothing else in common.
        part.Knows([.. things.Select(t => (t.Name, (Sprite?)t.Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        // Six cards, but three places at heights 265, -10 and -285, so the first and the fourth
        // would lie on each other. AFewAtATime therefore gets three indexes for each question, and
        // the right card must be among them: the first question has "0,1,2", with the torch as 1,
        // and the last "4,2,5", with the rope as 4. Whoever changes the order of the things must
        // rewrite those strings.
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 300, 250, 785, 265 - i % 3 * 275))];
        var book = SentenceBook.Whole;
        // "pages" has to be the first child, because C10_L05_V8 looks for the page of a question
        // in Node[0] by its number. The cards come after it, so that they lie in front of the
        // pictures.
        return On(Place.Cave, Scene(part,
        [
            new Node("pages")
            {
                With =
                {
                    asked.Select((a, i) =>
                    {
                        // Whoever answers has a light with him.
                        var (before, later) = (book.Picture(a.Page), Later(book.Picture(helped[i])));
                        // Ties the right answer to its two pictures: one waits, and the other
                        // shows what the thing has done. They are the same nodes that go into the
                        // page in the next step.
                        part.Changes(a.Answer, new() { Waits = before, Does = later });
                        // The part looks for "right" on the current page and shows it while a
                        // reply is heard, then hides it after a wrong one. It is empty here, so no
                        // panel is to be seen, but the name is there to be found.
                        var page = Group("page", 0, 0, 0, 0, before, later, Later(Named("right", AsOne())));
                        // The first page is there from the beginning and the others are hidden;
                        // with each question the part shows the one with its number.
                        return i == 0 ? page : Later(page);
                    }),
                },
            }.Fill(),
            // Others that could help, too, for who doesn't listen.
            AsOne(new AFewAtATime { things = part.cardTransList, now = ["0,1,2", "2,3,1", "0,1,3", "4,0,1", "4,1,5", "4,2,5"], places = [.. part.cardTransList.Take(3).Select(card => card.Position)] }),
            .. part.cardTransList,
        ]));

        // What is given first goes before the cooker in the list, so the cooker hides part of it,
        // as with the key that has fallen behind. It may be null, as in the picture where the key
        // has already been pulled out.
        static Node Stove(Node? behind, params Node[] there) => Page(Place.Kitchen, Mood.Night, [behind, Pic("scenery/stove", 400, 45, 960), .. there]).Bare();

        // It's locked, too, but that can wait until there's light.
        static Node LittleDoor(float x) => AsOne(
            Cut("M -170 290 L -170 -90 Q -160 -280 0 -290 Q 160 -280 170 -90 L 170 290 Z", 16, "#C98E5C", "#8A5A3C").At(x, -90),
            Oval(x + 90, -60, 44, 44, Color.Ink), Cut("M -11 -30 L 11 -30 L 22 30 L -22 30 Z", 6, Color.Ink, Color.Ink).At(x + 90, -95));

        // Where the cave ends.
        static Node InTheRock(Color top, Color bottom, params IEnumerable<Node> there) => Page(Place.Cave, Mood.Night,
        [
            Cut("M -560 480 Q -620 -60 -420 -360 Q -230 -600 60 -560 Q 420 -540 500 -260 Q 640 60 560 480 Z", 40, "#9A8CC0", "#5A4D80"),
            Cut("M -310 400 L -310 -160 Q -300 -430 0 -440 Q 300 -430 310 -160 L 310 400 Z", 16, top, bottom),
            .. there,
        ]);
    }
}
