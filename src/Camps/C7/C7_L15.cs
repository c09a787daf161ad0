/*
 * Supplies the word list, the texts and the animated pages of one lesson about a cloud that hides
 * the moon. Paint registers the drawn pictures by name when the module loads, and the pages ask
 * for them by the same names, so a name and its drawing must change together. V1 tells the tale,
 * V2 to V4 practise the five Words, V5 is a song and V6 has words traced. In V4 each gap builds
 * its picture from the flag done, so one lambda holds the state before the answer and the one
 * after it. The static helpers compose scenes and keep no state.
 */
namespace Kestova.Camps;

/// <summary>It is the night of the full moon, and a fat cloud sits in front of it. Fox shouts, Bear blows; Owl brings it half a mooncake.</summary>
public sealed partial class C7_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Moon Festival", "🥮");

    /// <summary>
    /// Eight entries, as many as in Hosts. Garden and River each stand twice, so an entry is told
    /// by its position and not by its value, and one put in the middle shifts those after it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden, Place.Hills, Place.River, Place.Kitchen, Place.River, Place.Night, Place.Garden, Place.Park,
    ];

    public override string[] Hosts => ["mei", "owl", "snail", "grandma", "mei", "mouse", "zarir", "fox"];

    /// <summary>
    /// The names are keys as well as texts: V2 hands all five to Taught, V6 two of them, and V3 and
    /// V4 use them as the right answers. Renaming one here means renaming it there, letter for
    /// letter. The second value is the picture: an emoji for the first two, a sprite name for the
    /// others, of which Riddle and Share are drawn in Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("full moon", Moon),
        new("mooncake", Mooncake),
        new("pomelo", Pomelo),
        new("riddle", Riddle),
        new("share", Share),
    ];

    /// <summary>
    /// A plain string and a pair of text and picture both convert to Phrase, so only the answer
    /// brings the moon along. V1 speaks the question word for word but splits the answer between
    /// Mei and Grandpa.
    /// </summary>
    public override Phrase[] Phrases => ["When is the Moon Festival?", ("It's in autumn. We look at the moon together.", Moon)];

    public override Phrase[] Tale => ["A big cloud sits in front of the full moon.", "Owl flies up with a mooncake and asks it to move a little."];

    /// <summary>
    /// Some values are emoji and some are sprite names. Cloud has a second duty: V1 also uses it as
    /// the name of a speaker, so its value ties the picture to the spoken lines. Share, Riddle and
    /// Pomelo happen to equal the words they illustrate, yet the pages write the words as literals,
    /// so changing a constant does not change the word.
    /// </summary>
    const string Moon = "🌕", Mooncake = "🥮", Frog = "🐸",
        Pomelo = "pomelo", Riddle = "riddle", Share = "share", Half = "half a mooncake",
        Cloud = "cloudlet", Lonely = "lonely cloudlet", Sorry = "sorry cloudlet", Crying = "crying cloudlet";

    /// <summary>
    /// A module initializer runs before other code of the module is used, so the names are
    /// registered before a page can ask for one. The language wants such a method static, without
    /// parameters or result, and reachable from the whole module; making it private would not
    /// compile. Share draws Broken, and through it Half, so these two entries belong together.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Eyes and Lines are static local functions and can't capture variables. A constant is not
        // captured, which is why ink has to stay a const for them to use it.
        const string ink = "#3A4A7A", red = "#C2405A", tear = "#58BFFF";
        // The base that the four cloud faces share. The cloud comes first, then the cheeks, then
        // the face, because a later piece lies in front of an earlier one. Positions count from
        // the middle of the 500 wide group, so the cheeks at -128 and 128 mirror each other.
        // Inside Paint this name hides the Mood type that the rest of the class uses for the hour.
        static Node Mood(params IEnumerable<IPiece?> face) => Group("", 0, 0, 500, 500, [Pic("☁️", 0, 0, 500), Pill("cheek", -128, -62, 70, 44, "#FFB3CF"), Pill("cheek", 128, -62, 70, 44, "#FFB3CF"), .. face]);
        // Wide open, and looking that way.
        static Node Eyes(float x, float y) => AsOne(new[] { -66f, 66 }.Select(at => AsOne(Oval(at, 6, 74, 92, ink), Oval(at + x, 6 + y, 28, 32, "#FFFFFF"))));
        // Above or in place of the eyes, and as in a mirror.
        static Node Lines(float y, string left, string right) => AsOne(Stroke(left, 13, ink).At(-66, y), Stroke(right, 13, ink).At(66, y));
        // In a path y grows downwards, while in At and the other positions it grows upwards. A
        // control point pulls a curve only half of the way: the arch, with its control at -54,
        // rises 27 in the middle, and the bowl, with 44, sinks 22. Both start and end at height 0,
        // so either can take the place of an eye.
        const string arch = "M -34 0 Q 0 -54 34 0", bowl = "M -34 0 Q 0 44 34 0";
        // The happy face: two arches stand in for the eyes, so Eyes is not called. The mouth is a
        // closed shape, nearly flat on top and reaching 68 down at its control points, which makes
        // it an open smile.
        Sprite.Paint(Cloud, 512, () => Mood(Lines(-4, arch, arch), Cut("M -50 0 Q 0 -14 50 0 Q 46 66 0 68 Q -46 66 -50 0 Z", 0, red).At(0, -62)));
        // Eyes shifts both white spots by the same amount and doesn't mirror them, so the two eyes
        // look one way: with -10 and -20 the spots sit at (-76, -14) and (56, -14), down and to
        // the left. The brows are one path and its mirror image, with the signs of x turned round.
        // Each runs from 12 at the outer end to -14 at the inner one, so the inner end is 26
        // higher, and that makes the face sad.
        Sprite.Paint(Lonely, 512, () => Mood(Eyes(-10, -20), Lines(76, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Stroke("M -32 0 Q 0 -34 32 0", 13, ink).At(0, -104)));
        // The same brows as on the lonely face, 4 higher, but the white spots move up and to the
        // right, and a round open mouth replaces the bent line.
        Sprite.Paint(Sorry, 512, () => Mood(Eyes(12, 20), Lines(80, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Oval(0, -88, 46, 58, red)));
        // Bowls take the place of the eyes here. The tears are 120 tall around -78, so they reach
        // from -18 down to -138 and start just under the bowls; they come later in the list and
        // therefore lie over the cloud and its cheeks. The mouth bends upwards in the middle, the
        // opposite of the happy one.
        Sprite.Paint(Crying, 512, () => Mood(Lines(0, bowl, bowl), Lines(64, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Oval(-72, -78, 40, 120, tear), Oval(72, -78, 40, 120, tear), Cut("M -44 0 Q 0 -76 44 0 Q 0 -20 -44 0 Z", 0, red).At(0, -96)));
        // The mask is 124 wide, so its right edge lies 62 from its middle. The whole mooncake is
        // put at exactly 62 inside it, which brings the middle of the cake onto that edge, and
        // only the left half shows. Change the width and the shift together, or the cut leaves the
        // middle. The right half is never drawn: Broken mirrors this one.
        Sprite.Paint(Half, 256, () => Group("", 0, 0, 250, 250,
            Group("half", -62, 0, 124, 250, new Mask(), Pic(Mooncake, 62, 0, 250)).At(0, 0)));
        // This one draws straight on the canvas, where numbers run from 0 to 256 from the top left
        // corner instead of from the middle. The name is written out again at the field Skin, and
        // the two must agree.
        Sprite.Paint("pomelo hat", 256, canvas =>
        {
            // The outline climbs to 34 at the top and comes back along a hem of four waves, each
            // 56 to 58 wide. A wave starts and ends at 196 with its control at 222, so its lowest
            // point is 209, well inside the 256.
            Drawn.Fill(canvas,
                "M 14 196 Q 22 40 128 34 Q 234 40 242 196 Q 214 222 186 196 Q 158 222 128 196 Q 98 222 70 196 Q 42 222 14 196 Z", "#D8E36B",
                "#9CB93A");
            // Drawn after the skin so that it lies on top. The stalk starts at 36, two below the
            // top of the outline at 34, so no gap shows between them.
            Drawn.Line(canvas, "M 128 36 Q 132 16 150 10", "#6B8F2E", 12);
        });
        // The light lies at the back, the four rays on it and the small star in front. The ray
        // tips reach 245 of the 250 from the middle to the edge, so they aren't cut off. The
        // control points stay only 12 from the middle, and that keeps the rays thin.
        Sprite.Paint("far star", 512, () => Group("", 0, 0, 500, 500, Pic("soft light", 0, 0, 500), Cut("M 0 -245 Q 12 -12 245 0 Q 12 12 0 245 Q -12 12 -245 0 Q -12 -12 0 -245 Z", 0, "#FFF6C8"), Pic("⭐", 0, 0, 150)));
        // The question mark belongs to the paper and the paper lies over the lantern, so the whole
        // riddle moves, turns and wobbles as one picture wherever a page uses it.
        Sprite.Paint(Riddle, 512, () => Group("", 0, 0, 500, 500,
            Pic("🏮", 0, 0, 500),
            Pill("paper", 0, 0, 210, 210, "#FFF1C9", Text("?", 210, 0, 6, 210, color: "#C0392B", weight: 800))));
        // One large mooncake breaks between two friends.
        Sprite.Paint(Share, 512, () => Group("", 0, 0, 700, 700,
            Pic(Doing("mei", Pose.Stand), -165, -20, 660),
            Pic(Doing("jun", Pose.Stand), 165, -20, 660),
            Broken(0, -130, 420),
            AsOne(new[] { -1, 1 }.SelectMany(side => SideBySide(3, 34).Select(y => Oval(side * 225, -140 + y, 62, 36, "#FFD2B4", "#F0B08E"))))));
    }

    /// <summary>Dark inside, and with a yolk like a little sun.</summary>
    static Node CutOpen(float x, float y, float width) => AsOne(
        Flat("crust", x, y, width, width * .5f, "#D58B45", width * .1f).Earthen(), Flat("filling", x, y, width * .88f, width * .38f, "#7A3B22", width * .07f).Earthen(),
        Oval(x, y, width * .27f, width * .27f, "#FFC04D", "#FF8F1F"));

    /// <summary>
    /// Only the garden gets the lanterns; elsewhere the first entry is null, which the list of
    /// IPiece? allows. They come before the pieces passed in, so friends and food stand in front of
    /// them.
    /// </summary>
    static Node Night(Place place, params IEnumerable<IPiece?> with) => Page(place, Mood.Night, [place == Place.Garden ? Lanterns() : null, .. with]);

    /// <summary>
    /// The cord sags from 520 at the edges to 440 in the middle. Each lantern hangs at 370 and has
    /// a string of its own from Lit, which with the default size of 190 starts at 370 + 76 = 446
    /// and goes up to 560, past the cord at all four places.
    /// </summary>
    static Node Lanterns() => AsOne([Cord("#8A5A3C", 6, new(-1000, 520), new(-450, 455), new(0, 440), new(450, 455), new(1000, 520)), .. new[] { -450f, -150, 150, 450 }.Select(x => Lit(x, 370))]);

    /// <summary>Both halves, and the crumbs between them.</summary>
    static Node Broken(float x, float y, float size) => AsOne(
    [
        Pic(Half, x - size * .3f, y, size).Turned(7), Pic(Half, x + size * .3f, y, size).Mirrored().Turned(-7),
        .. Enumerable.Range(0, 5).Select(i => Oval(x + (i % 3 - 1) * size * .1f, y - size * (.42f + i * .09f), size * .07f, size * .055f, "#E8A25A", "#B97B4B")),
    ]);

    /// <summary>A lantern that gives light.</summary>
    static Node Lit(float x, float y, float size = 190) => AsOne(Warm(x, y, size * 2.4f), Cord("#8A5A3C", 7, new(x, y + size * .4f), new(x, 560)), Pic("🏮", x, y, size));

    /// <summary>
    /// The Lit called here takes a colour and tints the glow. It is not the lantern helper above,
    /// which takes a position and itself calls Warm.
    /// </summary>
    static Node Warm(float x, float y, float size) => Glow(x, y, size).Lit("#FF9E5C");

    /// <summary>Red tiles, and the sky above them.</summary>
    static Node OnTheRoof(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Hills, hour, 1.3f, 0, -160,
    [
        .. with,
        .. Enumerable.Range(0, 3).Reverse().SelectMany(row => SideBySide(13, 165).Select(x => Box(x + row % 2 * 82, -370 - row * 86, 160, 170, 70, "#F7936A", "#C2563F"))),
    ]);

    /// <summary>
    /// The height follows from the size, because a larger friend has to be placed lower to sit on
    /// the same bench: at 1.1 it is -155 - 143 = -298. The snail keeps a fixed -150, whatever its
    /// size.
    /// </summary>
    static Node Seated(string who, float x, float size = 1.1f, Pose pose = Pose.Sit) => Friend(who, x, pose, size, who == "snail" ? -150 : -155 - 130 * size).Meant();

    /// <summary>A bench under a lantern, on which there is room for three.</summary>
    static Node OnTheBench(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Park, hour) { Without = Furnishing.All }, 1.4f, 0, 60, [Near("bench", 0, -200, 1250), .. with]);

    /// <summary>
    /// Timed steps have to agree within a scene. The lonely cloud leaves at 1.3, just when the
    /// crying one appears in the same place; the pomelo rolls from 1.8 for .4 and goes on at 2.2.
    /// FullMoon is not called before the cloud says sorry: there the cloud covers it and then
    /// slides away. Pip's leaves are scattered by remainders, not by chance, so they lie the same
    /// each time: leaf 8 gets x = -700 + 776 % 760 = -684. Falling staggers its six pieces
    /// likewise, starting at 0, .36, .72, .24, .6 and .12.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "When is the Moon Festival?")],
            View(new(Place.Park, Mood.Evening) { Without = Furnishing.All }, 1.5f, -200, 60,
                Pic("autumn tree", 480, 60, 1150), Friend("pip", -330, Pose.Think, 1.85f, -660),
                // She stands in leaves up to her tummy.
                AsOne(Enumerable.Range(0, 34).Select(i => Pic(i % 3 == 0 ? "🍂" : "🍁", -700 + i * 97 % 760, -250 - i * 61 % 290, 190).Turned(i * 67))),
                Pic("🍁", 60, 330, 150).Moves(130, -200, .3f, 3), Pic("🍂", -600, 300, 130).Moves(-560, -150, 1, 3))),
        ([("mei", "It's in autumn. It's tonight!")],
            View(Place.Garden, Mood.Evening, 1.6f, 200, 60,
                Lit(430, 250, 330), Friend("mei", -190, Pose.Cheer, 1.5f, -480), TableEdge(-220, "#E5484D"),
                Pic(Mooncake, -640, -120, 330), Pic(Mooncake, 230, -120, 330), Pic(Pomelo, 640, -90, 400))),
        ([("grandpa", "We look at the moon together, every year.")],
            OnTheRoof(Mood.Evening,
                Friend("🐈", 800, Pose.Sit, 1.1f, -360),
                Friend("grandpa", -560, Pose.SitOnTheGround, 1.3f, -340), Friend("mei", -60, Pose.UseATelescope, 1.1f, -370), Friend("jun", 430, Pose.SitOnTheGround, 1.2f, -340))),
        ([("jun", "But where is it?")],
            OnTheRoof(Mood.Night,
                Glow(380, 130, 1300), Pic(Lonely, 380, 130, 1000), Friend("jun", -530, Pose.Shrug, 1.5f, -480).Feels(Feeling.Worried))),
        ([("fox", "Hey, Cloud! Move, please!")],
            View(Place.Mountains, Mood.Night, 1.5f, -300, 60,
                Glow(400, 240, 1000), Pic(Lonely, 400, 240, 800).Leaves(1.3f), Pic(Crying, 400, 240, 800).Appears(1.3f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("💧", 200 + i * 120, 0, 110).Comes(1.4f + i * .1f).Moves(200 + i * 120, -170, 1.5f + i * .1f, .6f))),
                Friend("fox", -480, Pose.Shout, 1.6f, -430).FacingRight(), Friend("mouse", 430, Pose.Shelter, .72f, -390))),
        ([("bear", "I can blow it away. A … a … achoo!")],
            View(Place.Market, Mood.Night, 1.5f, 200, 60,
                Glow(480, 250, 800), Pic(Lonely, 480, 250, 620), Friend("bear", -480, Pose.Sneeze, 1.6f, -430).FacingRight(),
                Pic("💨", 20, 0, 360).Mirrored().Comes(1.6f), Pic(Pomelo, 330, -190, 430).Moves(560, -170, 1.8f, .4f).Moves(1300, -100, 2.2f, .9f).Turns(-500, 1.8f, 1.4f))),
        ([("rabbit", "Never mind, I have a hat!")],
            View(Place.Market, Mood.Night, 1.9f, -500, 60,
                Lit(-700, 200, 330), Friend("rabbit", -130, Pose.Dance, 1.45f, -480, wears: Skin), Friend("panda", 480, Pose.Laugh, 1.3f, -430))),
        ([("mouse", "I have a riddle. It's round, and nobody can see it.")],
            OnTheBench(Mood.Night,
                Lit(660, 330, 260), Seated("fox", -400).Feels(Feeling.Sad), Seated("rabbit", -20).Feels(Feeling.Sad), Seated("bear", 380).Feels(Feeling.Sad), Friend("mouse", 760, Pose.PointUp, 1.25f, -390))),
        ([("owl", "Perhaps it's just lonely.")],
            // Nobody else is in the sky.
            View(Place.Hills, Mood.Night, 1.1f, 0, -50,
                Glow(400, 190, 700), Pic(Lonely, 400, 190, 520), Friend("owl", -480, Pose.Think, 1.9f, -700).FacingRight())),
        ([("owl", "Good evening, Cloud. Would you like to share a mooncake?")],
            Sky(Glow(370, 60, 1100), Big(Lonely, 370, 60, 840), Friend("owl", -460, Pose.Hold, 1.5f, -330, Mooncake), Pic("☁️", -460, -330, 700).Lit("#D5DCF7"))),
        ([(Cloud, "With me? Nobody shares with a cloud.")],
            Sky(Glow(60, 40, 1600), Big(Lonely, 60, 40, 1250))),
        ([(Cloud, "Mmm! Can I look at the moon with you?")],
            Sky(Glow(60, 40, 1600), Big(Cloud, 60, 40, 1250), Pic(Half, -260, -190, 420).Turns(30, 0, 1))),
        ([("owl", "Yes! But sit next to it, not in front of it.")],
            Sky(Glow(470, 60, 950), Big(Cloud, 470, 60, 700), Friend("owl", -330, Pose.Point, 1.6f, -400).FacingRight(), Pic("☁️", -330, -400, 760).Lit("#D5DCF7"))),
        ([(Cloud, "Oh! Is it behind me? I'm so sorry!")],
            Sky(FullMoon(330, -30, 480), Pic(Sorry, 330, 0, 960).Moves(-420, -60, 1.2f, 1.5f))),
        ([("mei", "Aaah! How beautiful!")],
            OnTheRoof(Mood.Night,
                FullMoon(60, 130, 860), Pic(Cloud, -700, 180, 430),
                Friend("grandpa", -380, Pose.SitOnTheGround, 1.15f, -340), Friend("mei", 20, Pose.Cheer, 1, -350), Friend("jun", 400, Pose.SitOnTheGround, 1.1f, -340), Friend("fox", 770, Pose.SitOnTheGround, 1, -340))),
        ([("fox", "It's snowing! No … it's mooncake!")],
            View(Place.Garden, Mood.Night, 1.4f, 200, 60,
            [
                FullMoon(780, 350, 280), Pic(Cloud, -400, 250, 840), Friend("fox", 130, Pose.Catch, 1.35f, -400, Mooncake), Friend("owl", 600, Pose.Laugh, 1.05f, -390),
                .. Falling((-780, -60), (-620, -270), (-400, -120), (-230, -290), (380, 40), (870, -60))
            ])))
        .Speaks(Cloud, with: "panda");

    /// <summary>
    /// The string converts to a Sprite, and its text must stay the name under which Paint draws the
    /// hat. Rabbit wears it in V1, it wobbles on a page of V2, and it drops onto the cloud in V4.
    /// </summary>
    static readonly Sprite Skin = "pomelo hat";

    // Between the heads.
    static IEnumerable<Node> Falling(params IEnumerable<(float X, float Y)> to) =>
        to.Select((at, i) => Pic(Mooncake, at.X, 430, 150 + i % 3 * 20).Moves(at.X, at.Y, i * 3 % 7 * .12f, .8f));

    /// <summary>Above the clouds.</summary>
    static Node Sky(params IEnumerable<IPiece?> with) => Page(Place.Paper,
    [
        // Only the sky of it is seen.
        Landscape(new(Place.Hills, Mood.Night), 2.2f, 0, -620),
        .. SideBySide(5, 440).Select((x, i) => Pic("☁️", x, -500 + i % 2 * 50, 640).Lit("#B9C4EE")),
        .. with,
    ]);

    /// <summary>
    /// The five Taught cards and the five picture groups after them follow the order of Words, so
    /// moving a card means moving its group too. A group holds a picture, a caption and a second
    /// picture that carries the joke on. On the riddle's second picture the pose, the bulb and the
    /// question mark all change at 1.2; shift one alone and Fox forgets before his idea has gone. A
    /// mark at the start of a text, as in the share card, names who says it.
    /// </summary>
    public Node V2() => PhotoWall("owl", Place.LivingRoom,
        [
            Taught("full moon",
                "The festival is in autumn. We look at the full moon together.",
                "Sometimes it's thin like a banana. Tonight it isn't. What is it?"),
            Taught("mooncake", "A mooncake is heavy and sweet, and there's a little sun in it.", "Grandma bakes it and cuts it into eight small pieces."),
            Taught("pomelo", "A pomelo looks like a giant's orange.", "It's as big as your head, and you can peel it."),
            Taught("riddle",
                "Read the riddle, think, and then shout the answer.",
                "\"What has a neck, but no head?\" \"A bottle!\" What is this game?"),
            Taught("share", "<by=mei>Let's share! Half for you, and half for me.", "<by=mouse>I have six sweets, and you have none. What can I do?"),
        ],
        (Night(Place.Hills, FullMoon(230, 60, 860), Friend("mei", -640, Pose.PointUp, 1.15f).FacingRight()),
            "Look! Somebody is up there, and she's eating it.", Night(Place.Hills, FullMoon(0, 0, 800), Friend("mouse", 0, Pose.Eat, .9f, 30, Half).Meant())),
        (Night(Place.Garden, Table(180, Ground, 1000, 130, "#E5484D"), Pic(Mooncake, 320, 110, 560), CutOpen(30, -70, 440), Friend("mouse", -600, Pose.Eat, 1.5f, holds: Half)),
            "It's heavy, and now Mouse is heavy, too.", Night(Place.Garden, Friend("mouse", -130, Pose.Lie, 1.8f).Feels(Feeling.Content), Pic(Half, 560, -200, 360))),
        (Page(Place.Market, Mood.Evening, Pic(Pomelo, 270, -10, 780), Friend("mouse", -480, Pose.Mouth, 1.3f).FacingRight()),
            "What a hat! But where's Mouse?", Page(Place.Market, Mood.Evening, Friend("mouse", 0, Pose.Shrug, 1.2f), Pic(Skin, 0, 60, 560).Wobbles(7, .4f))),
        (Night(Place.Garden, Pic(Riddle, 300, 60, 860).Wobbles(5, .3f), Friend("fox", -520, Pose.Think, 1.3f).FacingRight()),
            "Fox has got it! Oh, now he's forgotten it again.", Night(Place.Garden,
                Friend("fox", -130, Pose.PointUp, 1.35f).Does(Pose.Think, 1.2f), Pic("💡", 330, 260, 360).Leaves(1.2f), Pic("❓", 330, 260, 360).Comes(1.2f))),
        (Page(Place.Hills, Mood.Evening, Friend("mei", -430, Pose.Point, 1.35f).FacingRight(), Friend("jun", 430, Pose.Point, 1.3f), Broken(0, 40, 430)),
            "Half for her, half for him, and the crumbs for Mouse!", Page(Place.Hills, Mood.Evening,
                Friend("mei", -560, Pose.Eat, 1.25f, holds: Half), Friend("mouse", 0, Pose.Cheer, 1.2f).Feels(Feeling.Happy), Friend("jun", 560, Pose.Eat, 1.25f, holds: Half), AsOne(SideBySide(5, 70).Select((x, i) => Oval(x, 330, 36, 28, "#E8A25A", "#B97B4B").Moves(x, 120, .2f + i * .15f, .6f))))));

    /// <summary>
    /// V1 to V6 all draw their shining moon through this, so changing 1.4 changes the glow on every
    /// such page. The silver and the sleeping moon are dyed pictures of their own and don't pass
    /// through here.
    /// </summary>
    static Node FullMoon(float x, float y, float size) => Glowing(Moon, x, y, size, 1.4f);

    /// <summary>Out on the river, and on it the path that the moon lays.</summary>
    static Node Afloat(Mood hour, float moon, params IEnumerable<IPiece?> with)
    {
        // Chosen once and used for both the water behind and the wave in front, so that the two
        // match. Any hour other than night gets the light blue.
        var water = hour == Mood.Night ? "#3558B8" : "#4FA0F0";
        // The order makes the boat float: water, path of light, the pieces passed in, and last the
        // wave, which hides the lower part of a boat. The argument moon is the x of the path, and
        // 0 means that there is none. The seven strips start 200 wide at -110 and end 476 wide at
        // -362, broader towards the viewer, and every second one is shifted by 30 so that the
        // light seems to ripple.
        return View(Place.River, hour, 1.5f, 0, 130,
        [
            Flat("water", 0, -330, 2000, 500, water, 0), moon == 0 ? null : AsOne(Enumerable.Range(0, 7).Select(i => Oval(moon + i % 2 * 30, -110 - i * 42, 200 + i * 46, 20, "#FFF0B8C8"))),
            .. with, Flat("wave", 0, -450, 2000, 290, water, 60),
        ]);
    }

    /// <summary>
    /// Each answer must be spelled exactly like one of its three choices, and its place among them
    /// varies: second, first, third, second, third. A choice need not come from Words, as hug, star
    /// and lantern show. The last argument is the picture that goes with the reply, and there too
    /// order counts: the pomelo comes after Dad and so lies in front of him, and the rabbit's face
    /// after the mooncake.
    /// </summary>
    public Node V3() => AskOnPages(Place.Hills, "owl",
        Asked(new(Place.Street, Mood.Evening), 1.2f, "Half for you, and half for me: what do they do?", "share", "Snail can't share her house. It's too small.", ["hug", "share", "a whole pomelo"],
            Close(Place.Garden, Mood.Evening, Friend("mouse", -480, Pose.Beg, 1.3f, -390), Pic("🧳", -160, -230, 330), Friend("snail", 400, size: 2.3f, y: -390).Feels(Feeling.Worried))),
        Asked(new(Place.Garden, Mood.Evening), 1.2f, "You read it, you think, and then you shout the answer.", "riddle", "Each lantern has a riddle on it.", ["riddle", "lantern", "share"],
            Close(Place.Park, Mood.Night, Cord("#6B4328", 10, new(-1000, 470), new(0, 400), new(1000, 470)), AsOne(new[] { -640f, 0, 640 }.Select((x, i) => Pic(Riddle, x, 180, 430).Wobbles(7, .2f + i * .2f))), Friend("zarir", -320, Pose.Think, .9f), Friend("fox", 330, Pose.Think, .85f))),
        Asked(new(Place.Market, Mood.Night), 1.35f, "It's thick and green outside, and pink inside.", "pomelo", "Dad needs both hands for the pomelo.", ["mooncake", "full moon", "pomelo"],
            Close(Place.Market, Mood.Night, Friend("dad", -60, Pose.Hold, 1.35f).Feels(Feeling.Effort), Pic(Pomelo, -60, -200, 520).Floating(), Friend("mouse", 640, Pose.Mouth, 1))),
        Asked(new(Place.Kitchen, Mood.Night), 1.35f, "You can eat this moon!", "mooncake", "<by=rabbit>There's a picture of me on my mooncake!", ["riddle", "mooncake", "pomelo"],
            Close(Place.Kitchen, Mood.Night, Pic(Mooncake, -250, -10, 820).Floating(), Pic("🐰", -250, 0, 420), Friend("rabbit", 520, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised))),
        Asked(new(Place.Hills, Mood.Night), 1.2f, "It's so big and bright that we don't need a torch.", "full moon", "The wolves are singing to the full moon in their pyjamas.", ["star", "lantern", "full moon"],
            Close(Place.Hills, Mood.Night, FullMoon(0, 130, 620), AsOne(new[] { -600f, 0, 600 }.Select((x, i) => Friend("🐺", x, Pose.Sing, i == 1 ? .85f : 1.1f).Wears(Clothes.Pyjamas))))));

    // Cloud is hungry from the evening on.
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Garden,
        new("It's small, round and sweet, and I have it with my tea. It's a …", "mooncake", "pomelo, riddle", "Gulp! Cloud has eaten the mooncake.", new(Place.Garden, Mood.Evening), done =>
        [
            Friend("grandma", -640, done ? Pose.Shoulders : Pose.Drink, 1.15f, holds: done ? null : "🍵"), Table(-120, Ground, 560, 200, "#E5484D"), Oval(-120, -122, 400, 60, "#FFFFFF", "#D8E4F2"),
            done ? Pic(Mooncake, -120, 20, 300).Moves(330, 170, .2f, .7f).Leaves(.9f) : null, Pic(done ? Cloud : Lonely, done ? 330 : 480, done ? 210 : 290, done ? 640 : 400),
        ]),
        new("Peel it, and you have ten little boats and a hat. It's a …", "pomelo", "mooncake, riddle", "The pomelo's hat looks good on Cloud, too!", new(Place.River, Mood.Evening), done =>
        [
            Friend("rabbit", done ? -620 : -300, done ? Pose.Laugh : Pose.Clap, 1.15f).Feels(Feeling.Happy),
            Pic(done ? Cloud : Lonely, done ? 150 : 480, done ? 30 : 290, done ? 680 : 400), done ? Pic(Skin, 150, 480, 330).Moves(150, 270, .1f, .5f) : null,
        ]),
        new("\"It's white, it flies, and it's always hungry.\" Zarir, this is your …", "riddle", "mooncake, pomelo", "A riddle! And the answer is right behind you.", new(Place.Park, Mood.Night), done =>
        [
            done ? Hung(-60, Pic(Riddle, -60, 10, 380)) : null, Friend("zarir", -560, done ? Pose.Shrug : Pose.Think, 1.2f), done ? Pic(Cloud, 480, 290, 620).Moves(390, 130, .1f, 1) : Pic(Lonely, 480, 290, 400),
        ]),
        new("One cake and two friends: half for her, and half for him. They …", "share", "hide, throw", "They share it. Oh no, Cloud has both halves!", new(Place.Hills, Mood.Night), done =>
        [
            .. done ? new[] { Friend("mei", -690, Pose.Shoulders, 1.05f), Friend("jun", -300, Pose.PointUp, 1.05f) } : [Friend("mei", -690, Pose.Clap, 1.05f), Table(-330, Ground, 330, 170, "#E5484D"), Pic(Mooncake, -330, Ground + 290, 240), Friend("jun", 30, Pose.Clap, 1.05f)],
            Pic(done ? Cloud : Lonely, done ? 250 : 450, done ? 160 : 280, done ? 700 : 420),
            done ? AsOne(Pic(Half, -690, -60, 200).Moves(60, 10, .2f, .7f), Pic(Half, -300, -60, 200).Turned(180).Moves(430, 10, .4f, .7f)) : null,
        ]),
        new("Once a month it's as round as a ball. Look up at the …", "full moon", "stars, cloud", "Stop, Cloud! You can't eat the full moon!", new(Place.Mountains, Mood.Night), done =>
        [
            Friend("owl", -610, done ? Pose.Refuse : Pose.PointUp, 1.2f).FacingRight(), done ? FullMoon(40, 190, 400) : null, Pic(done ? Cloud : Lonely, 560, 270, done ? 620 : 360) is var cloud && done ? cloud.Moves(250, 110, .1f, .9f) : cloud,
        ]));

    /// <summary>
    /// Each line of the song has its own picture. In the first, Afloat gets 0, so no moonlight lies
    /// on the water; in the second it gets 430, the same x at which the silver moon rises from -120
    /// to 210, where its glow already waits. Move one and the others must follow. At Grandma's
    /// house the wall comes first, then its eight boards from 480 down to -360, then the window and
    /// at last Grandma, or the wall would cover her.
    /// </summary>
    public Node V5() => Song("mei", "ferry",
        ("When is the festival? When leaves fall down.",
            Afloat(Mood.Evening, 0,
                Pic("autumn tree", 690, 210, 600), Friend("mei", -150, Pose.Row, 1.5f, -400),
                Pic("🍁", -620, 330, 150).Moves(-560, -130, 0, 4), Pic("🍂", 320, 380, 150).Moves(400, -180, .5f, 4))),
        ("The moon puts on her silver gown.",
            Afloat(Mood.Night, 430,
                Glow(430, 210, 700), Pic(Dyed(Moon, "#DDE6F5"), 430, -120, 480).Floating().Moves(430, 210, 0, 2), Friend("mei", -380, Pose.Row, 1.5f, -400))),
        ("Share a little mooncake, share a little tea,",
            View(Place.River, Mood.Night, 1.5f, -200, 60,
                FullMoon(0, 350, 260), Friend("mei", -520, Pose.Point, 1.4f, -480).FacingRight(), Friend(Frog, 520, Pose.Point, 1.35f, -480), TableEdge(-250, "#E5484D"),
                Broken(0, -30, 420), Pic("🍵", -380, -170, 260), Pic("🍵", 380, -170, 260))),
        ("Some for the frog and some for me!",
            View(Place.River, Mood.Night, 1.7f, 300, 60,
                Friend("mei", -460, Pose.Hold, 1.5f, -480, "crumbs").Feels(Feeling.Surprised), Friend(Frog, 380, Pose.Eat, 1.7f, -520, Mooncake))),
        ("Grandma's far away, but she looks up, too:",
            Night(Place.Street,
                FullMoon(-330, 230, 420),
                Box(560, 60, 940, 1100, 0, "#9C7BB8", "#6B4F86"), AsOne(Enumerable.Range(0, 8).Select(i => Box(560, 480 - i * 120, 940, 8, 4, "#7F60A0"))),
                Panel("window", 470, 0, 680, 640, "#FFE9A8", Flat("sill", 0, -310, 740, 44, "#C98E5C", 16)),
                Friend("grandma", 470, Pose.PointUp, 1.25f, -340).InAHole(130))),
        ("One big moon for me and you!",
            OnTheRoof(Mood.Night, FullMoon(0, 130, 860), Friend("mei", -330, Pose.Wave, 1.3f, -400), Friend("grandma", 330, Pose.Wave, 1.2f, -400))));

    // One writes across the night sky, and what the word means wakes up below it.
    public Node V6()
    {
        // Marks what is still asleep, so it belongs only in the first picture of a pair, never in
        // the one that shows the word awake.
        static Node Sleeps(float x, float y, float size) => Pic("💤", x, y, size);
        // Words has full moon but not moon alone, so that card is built by hand with its picture,
        // while the other two come from Taught by name. The hints speak of the letters: the two
        // round ones in moon, and the twins in riddle.
        var scene = Tracing(
            ("moon", new("moon", Moon, "Two full moons sit in the middle.", "")),
            ("share", Taught("share", "Shh! That's how it begins.")),
            ("riddle", Taught("riddle", "Two tall letters in the middle are twins.")));
        // The lines from here on reshape what Tracing has built, so they must run after it and
        // before the scene is returned. The exclamation mark only quiets the compiler: without a
        // TracePart the first use of part would throw.
        var part = scene.Get<TracePart>()!;
        // The sheet goes to x = -220 with a width of 1180, so it reaches from -810 to 370 and
        // leaves the right side free for the pictures, which stand at 520 and beyond. Both of its
        // colours are cleared so that the night shows through, and for that reason the pen and the
        // guide get light colours.
        var sky = scene["paper"];
        (sky.Position, sky.Size) = (new(-220, 190), new(1180, 560));
        (sky.Get<Shape>()!.Color, sky.Get<Shape>()!.Bottom) = (Color.Clear, Color.Clear);
        (part.pen!.penColour, part.guide!.Tint) = ("#FFE27A", "#8FA0E8");
        // The reward stays in the scene but can't be seen, because here the second picture of each
        // pair shows what the word means.
        part.reward!.Opacity = 0;
        // First throws when no child has an Actor, so the scene must have a host. Only X is
        // replaced and the height is kept; at -820, and a fifth smaller, the host stands by the
        // left edge of the sheet.
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -820 }, host.Scale * .8f);
        // Three pairs in the same order as the traced words: moon, share, riddle. The first
        // picture of a pair is the word asleep or waiting, the second is the word awake. Both use
        // the same place, zoom and shift, so the background stays still when one replaces the
        // other.
        return scene.In(
            (View(Place.Hills, Mood.Night, 1.3f, 0, -100, Pic(Dyed(Moon, "#7F8CC8"), 660, -60, 560).Floating(), Sleeps(830, 260, 200)),
                View(Place.Hills, Mood.Night, 1.3f, 0, -100, FullMoon(660, 30, 620))),
            (View(Place.Garden, Mood.Night, 1.3f, 0, -100, Friend("jun", 780, Pose.Beg, 1, -400).Feels(Feeling.Hungry), Friend("mei", 520, Pose.Carry, 1, -400, Mooncake)),
                View(Place.Garden, Mood.Night, 1.3f, 0, -100, Pic(Share, 650, -90, 640))),
            (View(Place.Market, Mood.Night, 1.3f, 0, -100, Friend("zarir", 660, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Asleep), Sleeps(820, 180, 200)),
                View(Place.Market, Mood.Night, 1.3f, 0, -100, Warm(660, 270, 700), Pic(Riddle, 660, 270, 340), Friend("zarir", 660, Pose.Think, .95f, -400))));
    }
}
