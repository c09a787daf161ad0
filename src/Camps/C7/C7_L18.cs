/*
 * Builds a lesson about loud and quiet from plain data and from pictures put together in code. The
 * overridden properties give the cover, places, hosts, words and phrases, and V1 tells the story
 * in twelve scenes. A module initializer registers the drawn pictures under constant names
 * beforehand, so that words and scenes can ask for them by string. V1 works through small helpers
 * that return nodes: one sets the night stage, another the rows of seats, and others place a
 * listener, a whistler, a lamp or a flying hat.
 */
namespace Kestova.Camps;

/// <summary>Mouse is too quiet for the big stage. Bear brings her a microphone, and the hats fly into the lamps.</summary>
public sealed partial class C7_L18 : Lesson
{
    /// <summary>
    /// The emoji is the one that Microphone holds, written out again here, so a new emblem has to
    /// be changed in both places.
    /// </summary>
    public override (string Title, string Emoji) Cover => ("Loud and quiet", "🎤");

    /// <summary>
    /// Repeats are fine: Park fills the third and fourth entries, Theatre the first and last. There
    /// are as many entries as in Hosts, so look at both arrays before adding or removing one.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre, Place.Circus, Place.Park, Place.Park, Place.Hills, Place.Street, Place.Station, Place.Theatre,
    ];

    /// <summary>
    /// These are plain strings of the same kind that Friend and the speakers in V1 take, so the
    /// compiler doesn't catch a misspelt one.
    /// </summary>
    public override string[] Hosts => ["zarir", "mouse", "zarir", "owl", "fox", "panda", "jun", "bear"];

    /// <summary>
    /// Text and picture key are separate. The word whistle has the key "whistles", because plain
    /// "whistle" is already the sprite that Paint draws into AtLips. Microphone is an emoji, and
    /// the other five keys are registered in Paint.
    /// </summary>
    public override Word[] Words =>
    [
        new("loud", Loud),
        new("quiet", Quiet),
        new("microphone", Microphone),
        new("concert", Concert),
        new("stage", Stage),
        new("whistle", Whistle),
    ];

    /// <summary>
    /// A phrase converts from a bare string or from a pair, whose second part here is the text of
    /// an entry in Words. Grandma and the owl say the second phrase in V1, so new wording has to go
    /// there too.
    /// </summary>
    public override Phrase[] Phrases => ["The trumpet is too loud.", ("Can you sing it again, please?", "microphone")];

    /// <summary>
    /// The comparison with the drum repeats the fox's line near the end of V1, so the two have to
    /// change together.
    /// </summary>
    public override Phrase[] Tale => ["At the concert nobody can hear Mouse.", "Bear gives her the microphone, and now she is louder than the drum."];

    /// <summary>
    /// Two kinds of key stand here. Those spelt as words get their pictures from Paint, while the
    /// emoji go straight to Pic or Friend. A new key of the first kind needs a painting under the
    /// same constant.
    /// </summary>
    const string Loud = "loud", Quiet = "quiet", Microphone = "🎤", Concert = "concert", Stage = "stage", Whistle = "whistles", AtLips = "whistle at the lips",
        Trumpet = "🎺", Drum = "🥁", Fly = "🪰";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, and for that it
    /// must stay static, void and without parameters. Inside a Group later pieces cover earlier
    /// ones, so their order counts. In Stage the row of lamps drops each x within 60 of the middle,
    /// which leaves room for the box 170 wide at 0. AtLips is registered before Whistle, whose
    /// picture uses it.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The three strokes fan out from the megaphone, so each turn belongs to its position: the
        // highest, at y 220, is the steepest with -80, and the one furthest left, at x -215, is
        // nearly flat with -15.
        Sprite.Paint(Loud, 512, () => Group("", 0, 0, 500, 500,
            Pic("🦁", 70, -60, 360),
            Pic("📢", -130, 20, 250),
            Flat("noise", -200, 200, 90, 24, "#F2647A", 12).Turned(-50),
            Flat("noise", -120, 220, 90, 24, "#FFC93C", 12).Turned(-80),
            Flat("noise", -215, 110, 70, 24, "#3D9BFF", 12).Turned(-15)));
        // Mouse fills the whole group of 640. The feather reaches 285 to the right and 265 down,
        // inside the edge at 320.
        Sprite.Paint(Quiet, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("mouse", Pose.Mouth), 0, 0, 640),
            Pic("🪶", 210, -190, 150)));
        // A roof on two posts, a red curtain, boards, lamps and steps.
        Sprite.Paint(Stage, 700, () => Group("", 0, 0, 700, 700,
            Group("hall", 0, 40, 600, 400, [new Mask(), Landscape(Place.Theatre, .35f, 0, 0)]),
            Box(-306, 20, 36, 460, 12, "#E0A566", "#9A5F34"), Box(306, 20, 36, 460, 12, "#E0A566", "#9A5F34"),
            AsOne(SideBySide(9, 78).Select((x, i) => Oval(x, 232, 80, 66, i % 2 == 0 ? "#E5484D" : "#FFF6E3"))),
            Cut("M -290 -100 L 290 -100 L 352 0 L -352 0 Z", 0, "#F2646A", "#C2343F").At(0, 236),
            Box(0, -208, 700, 96, 16, "#E0A566", "#9A5F34"), AsOne(SideBySide(6, 106).Where(x => MathF.Abs(x) > 60).Select(x => Oval(x, -208, 50, 50, "#FFFBE0", "#FFD84F"))),
            Box(0, -232, 170, 50, 10, "#F0BE84", "#B87B48"), Box(0, -280, 220, 54, 10, "#E8B074", "#A56A3B"), Box(-290, -285, 60, 70, 8, "#8A5230"), Box(290, -285, 60, 70, 8, "#8A5230")));
        // The boards come last so that they cover the players' feet: they reach up to -125, while
        // the lower edges of the players' pictures lie at -140 and -150.
        Sprite.Paint(Concert, 512, () => Group("", 0, 0, 700, 700,
            Flat("hall", 0, 0, 690, 690, "#6B3F5E", 80),
            Pic(Doing("mei", Pose.PlayTheViolin), -200, 40, 360),
            Pic(Doing("fox", Pose.PlayTheGuitar), 0, 40, 360),
            Pic(Doing("bear", Pose.Drum), 210, 40, 380),
            Flat("boards", 0, -170, 690, 90, "#D99A5B", 10)));
        // It ends where the lips are.
        Sprite.Paint(AtLips, 512, canvas => ((Sprite)"whistle").Paint(canvas, new(10, 140, 270, 400)));
        // The height is given because the group ends at -280. With -340 Jun stands 60 below that
        // edge, not at the default Ground.
        Sprite.Paint(Whistle, 512, () => Group("", 0, 0, 560, 560, Whistles("jun", 20, 1.05f, -340)));
    }

    /// <summary>Somebody blows a whistle.</summary>
    static Node Whistles(string who, float x, float size, float y = Ground) => Friend(who, x, Pose.Stand, size, y).Feels(Feeling.Chews).OnFace(Pic(AtLips, 0, 0, 0), .3f, .95f);

    /// <summary>The stage at night, with a light from above.</summary>
    static Node Show(float zoom, float light, params IEnumerable<IPiece?> there) => View(Place.Theatre, Mood.Night, zoom, 0, (zoom - 1) * 120, [Spotlight(light), .. there]);

    /// <summary>Rows of red seats, as one sees them from the stage.</summary>
    static Node Stalls(params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Evening, 1.8f, 0, 60,
    [
        Box(0, 160, 1960, 800, 0, "#4F3468", "#2C1A44"),
        .. new[] { (8, 245f, 190f, .8f), (7, 285f, 20f, 1f) }.Select(row => AsOne(SideBySide(row.Item1, row.Item2).Select(x => Box(x, row.Item3, 240 * row.Item4, 330 * row.Item4, 56, "#9A3A58", "#5E2038")))),
        .. with,
    ]);

    /// <summary>Somebody in the first row.</summary>
    static Node Seated(string who, float x, Pose pose = Pose.Clap, Feeling feels = Feeling.None, float size = 1.1f) => AsOne(
        Box(x, -170, 380 * size, 560 * size, 70, "#E5484D", "#A32B38"), Friend(who, x, pose, size, -470).Feels(feels),
        // The backs of the next row.
        Box(x, -440, 400 * size, 250, 70, "#B5303F", "#7E2230"));

    // It hangs from the ceiling and swings about its cord's end.
    static Node Lamp(float x) => Group("lamp", x, 545, 0, 0,
        Flat("cord", 0, -50, 10, 110, "#3B4A66", 0),
        Pic("soft light", 0, -190, 520),
        Pill("bulb", 0, -180, 80, 80, "#FFF3B8"),
        Flat("shade", 0, -135, 200, 92, "#FFC93C", 44));

    /// <summary>
    /// The flight and the spin get the same start and the same .8, so the hat stops turning as it
    /// arrives. The target is a position, not a distance. A different start for each hat, such as
    /// .4, .5 and .6 in V1, makes them fly one after another.
    /// </summary>
    static Node Hat(Sprite hat, float x, float y, float toX, float toY, float at = 1, float size = 190) => Pic(hat, x, y, size).Moves(toX, toY, at, .8f).Turns(-300, at, .8f);

    /// <summary>
    /// Each scene pairs its spoken lines with one picture, from Show for the stage or from Stalls
    /// for the audience. The light in Show follows the main figure, so move both together.
    /// Grandma's neighbour is an empty seat, built from the two boxes Seated would use, with the
    /// flowers drawn between them. The last scene hangs the top hat and the sun hat 70 and 80 to
    /// the right of their lamps, each after its lamp so that it lies in front. The fly is no
    /// ordinary speaker, hence the closing Speaks.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "Welcome to our concert!")],
            Show(1.2f, -60, Friend("zarir", -60, Pose.Bow, 1.5f, -400), Pic("💐", 600, -250, 300))),
        ([("rabbit", "Tooot!"), ("owl", "The trumpet is too loud!")],
            Show(1.5f, -460,
                Friend("rabbit", -480, Pose.Hold, 1.5f, -470, Trumpet),
                Friend("owl", 430, Pose.Ears, 1.45f, -450).Feels(Feeling.Scared),
                Pic("white feather", 560, 60, 170).Moves(760, 330, 1, 1.2f),
                Pic("white feather", 600, -100, 170).Moves(800, 30, 1.2f, 1.2f),
                Hat("🎩", 430, 330, 800, 460),
                Pic("💨", -60, 100, 330).Moves(180, 100, .6f, 1))),
        ([("zarir", "And now Mouse, with her new song!")],
            Show(1, 330, Friend("zarir", -560, Pose.Point, 1.7f, -660).FacingRight(), Friend("mouse", 330, Pose.Stand, .6f, -360).Feels(Feeling.Shy))),
        ([("fox", "Is she singing? I can whistle louder!")],
            Stalls(Seated("bear", -560, Pose.Listen, size: 1.2f), Box(60, -170, 530, 780, 80, "#E5484D", "#A32B38"), Whistles("fox", 60, 1.45f, -480), Seated("pip", 660, Pose.Ears, size: 1.2f))),
        ([("grandma", "I can't hear you, dear. Can you sing it again, please?")],
            Stalls(Seated("grandma", -200, Pose.Listen, size: 1.42f), Box(315, -170, 350, 560, 70, "#E5484D", "#A32B38"), Pic("💐", 315, -110, 370).Floating(), Box(315, -440, 370, 250, 70, "#B5303F", "#7E2230"), Seated("panda", 700, Pose.Listen, size: 1.1f))),
        ([("bear", "Quiet, everybody!")],
            Stalls(Seated("panda", -640, Pose.Mouth, size: 1.15f), Friend("bear", 0, Pose.Cheer, 1.65f, -560).Feels(Feeling.Shouts).Floating(), Seated("fox", 640, Pose.Mouth, Feeling.Shy, 1.15f))),
        ([(Fly, "Bzzz!")],
            Show(1.6f, 100, Friend("mouse", -560, Pose.Stand, 1, -400).Feels(Feeling.Surprised), Friend(Fly, 200, Pose.Cheer, 1.6f, -260).Bobs(0, 90, .2f).Bobs(0, 90, 1))),
        ([("mouse", "I'm too quiet for this stage."), ("bear", "Wait! I have a microphone!")],
            Show(1.3f, -420,
                Friend("mouse", -420, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Sad),
                Friend("bear", 1250, Pose.Hold, 1.45f, -440, Microphone).Walks(400, 2.8f))),
        ([("mouse", "Hello?")],
            Show(1.7f, -480,
                Friend("mouse", -480, Pose.Hold, 1.8f, -520, Microphone).Feels(Feeling.Surprised, 1),
                Text("HELLO!", 330, 330, 130, 1200, color: "#FFE27A", weight: 800).Comes(.1f))),
        ([("mouse", "La, la, laaa!")],
            Stalls(
                Seated("owl", 0, Pose.Ears, Feeling.Scared), Seated("grandma", 400, Pose.Ears, Feeling.Scared), Seated("panda", 790, Pose.Ears, Feeling.Scared),
                Hat("🎩", 0, 130, 200, 400, .4f, 260), Hat("👒", 400, 130, 640, 420, .5f, 260), Hat("🧢", 790, 130, 820, 300, .6f, 200),
                Friend("mouse", -600, Pose.Hold, 1.8f, -700, Microphone).FacingRight().Feels(Feeling.Sings), Pic("🎶", -260, 330, 260))),
        ([("fox", "Now she's louder than the drum!")],
            Show(1.5f, 420,
                Friend("fox", -430, Pose.Ears, 1.5f, -460).Feels(Feeling.Surprised),
                Pic("🎶", 60, 330, 260),
                Pic(Drum, 430, -130, 560).Turns(-40, .5f, 1).Moves(600, -130, .5f, 1))),
        ([("mouse", "Can you hear me now?"), ("owl", "Can you sing it again, please? Without the microphone!")],
            Show(1.3f, -480,
                Friend("mouse", -560, Pose.Hold, 1.6f, -480, Microphone).Feels(Feeling.Shy),
                Friend("owl", 60, Pose.Beg, 1.2f, -430).Feels(Feeling.Tired),
                Friend("grandma", 600, Pose.Shoulders, 1, -430).Feels(Feeling.Tired),
                Lamp(60), Pic("🎩", 130, 420, 210).Turned(-30), Lamp(600), Pic("👒", 680, 420, 220).Turned(30))))
        .Speaks(Fly, with: "snail");
}
