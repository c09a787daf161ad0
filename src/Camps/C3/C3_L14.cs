using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox finds everybody but Pip, and she is very near.</summary>
public sealed partial class C3_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hide and seek", "🙈");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Garden,
        Place.Forest,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Meadow,
        Place.Bedroom,
    ];

    public override string[] Hosts => ["rabbit", "fox", "fox", "fox", "pip", "mouse", "owl", "fox"];

    public override Word[] Words =>
    [
        new("hide", "🙈"),
        new("find", "🔍"),
        new("under", "under an umbrella"),
        new("behind", BehindARock),
        new("here", "📍"),
        new("ready", "✅"),
    ];

    public override Phrase[] Phrases => [("Where is Panda?", "🐼"), ("Under the bed.", "🛏️"), ("I can see you!", "👀"), ("Ready or not, here I come!", "doing/mei/Run")];

    public override Phrase[] Tale => ["Fox counts to ten and finds everybody but Pip.", "He looks under everything.", ("Pip sits on Fox's hat!", "hide")];

    public Node V1() => Tracing(
        ("u", new("umbrella", "☂️", "u, u, umbrella!", "")),
        ("u", Taught("under", "u, u, under the umbrella!")),
        ("U", new("up", "up on a balloon", "u, u, up!", "")))
        .In(
            // Mouse is too hot.
            (Page(Place.Beach, Mood.Day, Friend("mouse", 650, Pose.Shoulders, .8f, -430).Feels(Feeling.Tired), Pic("☀️", 650, 330, 300).Floating()),
                Page(Place.Beach, Mood.Day, Friend("mouse", 650, Pose.SitOnTheGround, .8f, -400).Feels(Feeling.Happy))),
            (Page(Place.Meadow, Mood.Rain, Friend("bear", 650, Pose.Shoulders, .95f, -430).Feels(Feeling.Sad)), Page(Place.Meadow, Mood.Rain, Pic("🪨", 660, -290, 540))),
            (Page(Place.Beach, Mood.Evening, Friend("pip", 650, Pose.Hold, .9f, -430, "🎈")), Page(Place.Beach, Mood.Evening, Friend("mouse", 650, Pose.PointUp, .7f, -430).Feels(Feeling.Surprised))));

    static Node Page(Place place, Mood hour, params IEnumerable<IPiece?> there) => View(new(place, hour), 1.35f, -150, 70, there);

    const string BehindARock = "mouse behind a rock";

    [ModuleInitializer]
    internal static void PaintUpAndUnder()
    {
        // There is room for one more.
        Sprite.Paint("under an umbrella", 512, () => Group("", 0, 0, 500, 500,
            Pic("☂️", 20, 105, 490),
            Friend("bear", 10, Pose.Stand, .55f, -245),
            Friend("mouse", -140, Pose.Stand, .45f, -245),
            Friend("🐤", 150, Pose.Stand, .42f, -245)));
        Sprite.Paint(BehindARock, () => [Friend("mouse", 20, Pose.Eyes, .8f, -150), Pic("🪨", -20, -130, 400)]);
        // What the river shows of them.
        Sprite.Paint("seeker", 768, () => Group("", 0, 0, 500, 500, Fox(0, Pose.Stand, .6f, -245)));
        Sprite.Paint("up on a balloon", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", 20, 110, 280),
            Pic(Doing("pip", Pose.Cheer), 10, -110, 270)));
        // They stand flat on any floor, and whoever is in the open one stands behind it.
        Sprite.Paint("closed box", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 170 L 84 96 H 428 L 482 170 Z", "#F7D3A2", "#E6B67E");
            Drawn.Fill(canvas, "M 30 168 H 482 V 462 Q 482 476 468 476 H 44 Q 30 476 30 462 Z", "#E3AF76", "#C98B50");
            Drawn.Fill(canvas, "M 230 96 H 282 L 288 170 V 250 H 224 V 170 Z", "#B9834E", "#A06C3C");
        });
        Sprite.Paint("box front", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 250 L 74 186 L 22 166 L 2 232 Z", "#F3CB98", "#E0AC72");
            Drawn.Fill(canvas, "M 472 250 L 438 186 L 490 166 L 510 232 Z", "#E6B57D", "#CF9559");
            Drawn.Fill(canvas, "M 36 246 H 476 V 462 Q 476 476 462 476 H 50 Q 36 476 36 462 Z", "#E3AF76", "#C98B50");
            Drawn.Fill(canvas, "M 36 246 H 476 L 490 316 H 22 Z", "#F7D3A2", "#E6B67E");
        });
    }
}
