using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mouse is too quiet for the big stage. Bear brings her a microphone, and the hats fly into the lamps.</summary>
public sealed partial class C7_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Loud and quiet", "🎤");

    public override Place[] Places =>
    [
        Place.Theatre, Place.Circus, Place.Park, Place.Park, Place.Hills, Place.Street, Place.Station, Place.Theatre,
    ];

    public override string[] Hosts => ["zarir", "mouse", "zarir", "owl", "fox", "panda", "jun", "bear"];

    public override Word[] Words =>
    [
        new("loud", Loud),
        new("quiet", Quiet),
        new("microphone", Microphone),
        new("concert", Concert),
        new("stage", Stage),
        new("whistle", Whistle),
    ];

    public override Phrase[] Phrases => ["The trumpet is too loud.", ("Can you sing it again, please?", "microphone")];

    public override Phrase[] Tale => ["At the concert nobody can hear Mouse.", "Bear gives her the microphone, and now she is louder than the drum."];

    const string Loud = "loud", Quiet = "quiet", Microphone = "🎤", Concert = "concert", Stage = "stage", Whistle = "whistles",
        Trumpet = "🎺", Drum = "🥁", Fly = "🪰", Dog = "🐶";

    static readonly Sprite[] heads = ["🐷", "🐱", "head of a frog", "🐮", "🐵", "🐨", "🐯", "🐶", "🐹", "🦁"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Loud, 512, () => Group("", 0, 0, 500, 500,
            Pic("🦁", 70, -60, 360),
            Pic("📢", -130, 20, 250),
            Flat("noise", -200, 200, 90, 24, "#F2647A", 12).Turned(-50),
            Flat("noise", -120, 220, 90, 24, "#FFC93C", 12).Turned(-80),
            Flat("noise", -215, 110, 70, 24, "#3D9BFF", 12).Turned(-15)));
        Sprite.Paint(Quiet, 512, () => Group("", 0, 0, 640, 640,
            Pic(Doing("mouse", Pose.Mouth), 0, 0, 640),
            Pic("🪶", 210, -190, 150)));
        Sprite.Paint(Stage, 512, () => Group("", 0, 0, 500, 500,
            Flat("dark", 0, 40, 460, 340, "#5B2338", 20),
            Flat("light", 0, 30, 180, 330, ((Color)"#FFE9A8").Fade(.4f), 80),
            Flat("boards", 0, -150, 490, 110, "#D99A5B", 16),
            Flat("edge", 0, -205, 490, 46, "#A9683A", 16),
            Curtain(-185),
            Curtain(185),
            Flat("top", 0, 200, 490, 90, "#E5484D", 40)));
        Sprite.Paint(Concert, 512, () => Group("", 0, 0, 700, 700,
            Flat("hall", 0, 0, 690, 690, "#6B3F5E", 80),
            Pic(Doing("mei", Pose.PlayTheViolin), -200, 110, 340),
            Pic(Doing("fox", Pose.PlayTheGuitar), 0, 110, 340),
            Pic(Doing("bear", Pose.Drum), 210, 110, 360),
            Flat("boards", 0, -90, 690, 60, "#D99A5B", 10),
            Group("heads", 0, -230, 0, 0, SideBySide(5, 132).Select(Back))));
        Sprite.Paint(Whistle, 512, () => Group("", 0, 0, 560, 560,
            Friend("jun", -60, Pose.Hold, .85f, -275).Feels(Feeling.Sings),
            Pic("🎵", 150, 60, 130),
            Pic("🎶", 200, 190, 130)));
    }

    static Node Curtain(float x) => Flat("curtain", x, 30, 120, 400, "#E5484D", 30);

    static Node Back(float x) => Pill("head", x, 0, 112, 120, "#3B2A45");

    /// <summary>What somebody on the stage sees: seats full of heads, from the left to the right.</summary>
    static Node[] Seats(float blows = 0) => [.. Enumerable.Range(0, 6).SelectMany(i => new[]
    {
        // They look at the stage, so one sees them from behind.
        AsOne(new[] { (282f, "#9A8BE0"), (262, "#2A1C44") }.Select(look => Pic(heads[i], -800 + i * 320, -205, look.Item1).Floating().Lit(look.Item2).Turns(-blows, 1, .4f))),
        Flat("seat", -800 + i * 320, -430, 290, 300, "#C93A47", 60),
    })];

    static Node Hall(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);

    // It hangs from the ceiling and swings about its cord's end.
    static Node Lamp(float x) => Group("lamp", x, 545, 0, 0,
        Flat("cord", 0, -50, 10, 110, "#3B4A66", 0),
        Pill("bulb", 0, -180, 80, 80, "#FFF3B8"),
        Flat("shade", 0, -135, 200, 92, "#FFC93C", 44));

    static Node Hat(Sprite hat,
        float x, float y, float toX, float toY, float at = 1, float size = 130) => Pic(hat, x, y, size).Moves(toX, toY, at, .8f).Turns(-300, at, .8f);

    public Node V1() => Story(
        ([("zarir", "Welcome to our concert!")],
            Hall([Friend("zarir", -160, Pose.Bow, 1.05f, -110), Friend("grandma", 480, Pose.Hold, .95f, -110, "💐"), .. Seats()])),
        ([("rabbit", "Tooot!"), ("owl", "The trumpet is too loud!")],
            Hall(
                Friend("rabbit", -480, Pose.Hold, 1.15f, holds: Trumpet),
                Friend("owl", 380, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Pic("white feather", 560, 60, 120).Moves(800, 330, 1, 1.2f),
                Pic("white feather", 600, -100, 120).Moves(860, 60, 1.2f, 1.2f),
                Hat("🎩", 380, 230, 860, 430),
                Pic("💨", -130, 0, 330).Moves(200, 0, .6f, 1),
                Pic("🎶", -240, 200, 170))),
        ([("zarir", "And now Mouse, with her new song!")],
            Hall(
                Friend("zarir", -700, Pose.Point, 1.1f),
                Pill("spot", 230, -330, 520, 90, ((Color)"#FFF3B8").Fade(.7f)),
                Friend("mouse", 230, Pose.Stand, .7f).Feels(Feeling.Shy))),
        ([("fox", "Is she singing? I can whistle louder!")],
            OnStage(1.4f,
                Friend("bear", -740, Pose.Listen, .95f),
                Friend("fox", -300, Pose.Listen, 1.1f),
                Friend("mouse", 360, Pose.Stand, 1.1f).Feels(Feeling.Sings),
                Pic("🎵", 200, 10, 50).Floating().Moves(130, -60, .2f, 1.4f))),
        ([("grandma", "I can't hear you, dear. Can you sing it again, please?")],
            OnStage(1.8f,
                Friend("grandma", -480, Pose.Listen, 1.15f),
                Pic("💐", -760, -240, 220),
                Friend("mouse", 420, Pose.Stand, 1.3f).Feels(Feeling.Shy))),
        ([("bear", "Quiet, everybody!")],
            Hall(
                Friend("bear", -500, Pose.Cheer, 1.1f).Feels(Feeling.Shouts),
                Friend("fox", 300, Pose.Eat, 1.1f, holds: "crisps").Does(Pose.Shoulders, 2.4f).Feels(Feeling.Shy, 2.4f),
                Pic("💥", 130, 60, 170).Comes(1.8f).Leaves(2.6f),
                Friend("owl", 700, Pose.Mouth))),
        ([(Fly, "Bzzz!")],
            OnStage(1.3f,
                Friend("mouse", -480, Pose.Stand, 1.4f).Feels(Feeling.Sings),
                Pic("🎵", -620, 150, 70),
                Big(Fly, 60, 150, 260).Moves(-60, 330, .2f, .8f).Moves(60, 0, 1, .8f).Moves(-100, 200, 1.8f, .8f),
                Friend("panda", 330, Pose.Clap, .95f),
                Friend("pip", 720, Pose.Clap))),
        ([("mouse", "I'm too quiet for this stage."), ("bear", "Wait! I have a microphone!")],
            OnStage(1.7f,
                Friend("mouse", -420, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Sad),
                Friend("bear", 1150, Pose.Hold, 1.1f, holds: Microphone).Walks(330, 2.8f))),
        ([("mouse", "Hello?")],
            Hall(
            [
                Friend("mouse", -640, Pose.Hold, 1.3f, holds: Microphone).Feels(Feeling.Surprised, 1),
                Panel("shout", 130, 200, 1080, 330, Color.White, Text("HELLO!", 270, 0, 0, 1040, weight: 800)).Comes(.8f),
                .. Seats(35).Skip(4),
                Hat("🎩", 160, -40, 330, 420, size: 260),
                Hat("👒", 480, -40, 640, 330, size: 260),
                Hat("🧢", 800, -40, 860, 60, size: 260)
            ])),
        ([("mouse", "La, la, laaa!")],
            Hall(
                Friend("mouse", -330, Pose.Hold, 2.2f, -480, Microphone).Feels(Feeling.Sings),
                Lamp(60).Turns(30, .3f, .5f).Turns(-30, .8f, .8f).Turns(20, 1.6f, .7f),
                Lamp(640).Turns(-30, .3f, .5f).Turns(30, .8f, .8f).Turns(-20, 1.6f, .7f),
                Pic("🎶", 130, 60, 330).Floating(),
                Pic("🎵", -760, 130, 230).Floating(),
                Pic("🎩", 330, -60, 150).Floating().Moves(760, 130, .3f, 1).Grows(2.2f, .3f, 1).Turns(-330, .3f, 1),
                Pic(Drum, 330, -250, 230).Moves(560, -200, .6f, 1).Grows(2, .6f, 1).Turns(-340, .6f, 1))),
        ([("fox", "Now she's louder than the drum!")],
            OnStage(1.5f,
                Friend("fox", -240, Pose.Ears, 1.15f, -480).Feels(Feeling.Surprised),
                Flat("seat", -240, -310, 460, 330, "#C93A47", 60),
                Pic("🎶", 330, 200, 330),
                Pic(Drum, 560, -230, 270).Turns(-40, .5f, 1))),
        ([("mouse", "Can you hear me now?"), ("owl", "Can you sing it again, please? Without the microphone!")],
            OnStage(1.25f,
                Friend("mouse", -640, Pose.Hold, 1.4f, holds: Microphone).Feels(Feeling.Shy),
                Friend("fox", -200, Pose.SitOnTheGround).Feels(Feeling.Tired),
                Friend("owl", 180, Pose.Shoulders).Feels(Feeling.Tired),
                Friend("grandma", 580, Pose.Shoulders, .95f).Feels(Feeling.Tired),
                Lamp(0),
                Pic("🎩", 90, 400, 140).Turned(-30),
                Lamp(540),
                Pic("👒", 630, 400, 150).Turned(30))))
        .Speaks(Fly, with: "snail");

    public Node V5() => Song("fox,mouse", "stadium",
        ("Loud, loud, loud goes the lion in the sun!",
            Page(Place.Hills,
                Friend("🦁", -60, Pose.Cheer, 1.3f).Feels(Feeling.Shouts),
                Big("☀️", 290, 380, 230),
                Friend("fox", -620, Pose.Cheer).Feels(Feeling.Shouts),
                Friend("bear", 580, Pose.Cheer, .95f).Feels(Feeling.Shouts))),
        ("Quiet, quiet, quiet go the mice, every one.",
            Page(new Backdrop(Place.Hills, Mood.Evening),
                SideBySide(5, 330).Select((x, i) => Friend("mouse", x, Pose.Mouth, 1.2f - i % 2 * .3f).FacingRight()))),
        ("Loud is the trumpet, the drum and the train!",
            Page(Place.Station,
                Pic("🚂", 1150, -150, 520).Moves(480, -150, .2f, 2.5f),
                Friend("rabbit", -620, Pose.Hold, 1.1f, holds: Trumpet),
                Friend("panda", -200, Pose.Drum, 1.05f))),
        ("Quiet is the snow, and quiet is the rain.",
            Page(new Backdrop(Place.Hills, Mood.Snow | Mood.Rain),
                Friend("mouse", -480, Pose.Cheer, 1.2f),
                Friend("snail", 480, Pose.Stand, 1.5f),
                Pic("☂️", 480, 130, 430).Floating())),
        ("Whistle it, whistle it, give me a sign!",
            Page(Place.Park,
                Friend("jun", -480, Pose.Stand, 1.2f).Feels(Feeling.Sings),
                Pic("🎶", -160, 180, 190),
                Friend(Dog, 1150, Pose.Run, 1.15f).Walks(300, .8f))),
        ("Can you sing it again, please? This time it's fine!",
            Page(Place.Park,
                Friend(Dog, 0, Pose.Sing, 1.25f),
                Friend("jun", -580, Pose.Clap, 1.1f),
                Friend("mouse", 560, Pose.Clap, 1.4f))));
}
