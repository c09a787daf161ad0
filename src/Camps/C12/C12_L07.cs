using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The internet is down, and Grandma opens a trunk full of things that used to do its work. A goose comes after it: she wants her feather back.</summary>
public sealed partial class C12_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Long ago and today", "🕰️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Bedroom,
        Place.Museum,
        Place.Street,
        Place.Library,
        Place.Shop,
        Place.Museum,
        Place.Bedroom,
        Place.Station,
    ];

    public override string ShopGoods => "📷📻☎️📺📼🕹️";

    public override string[] Hosts => ["grandma", "pip", "jun", "grandma", "owl", "jun", "mei", "grandma", "grandma"];

    public override Word[] Words =>
    [
        new("used to", "⏳"),
        new("nowadays", "📱"),
        new("ancient", "🏺"),
        new("oil lamp", "🪔"),
        new("feather pen", "feather-pen"),
        new("cassette", Cassette),
        new("fax machine", "📠"),
    ];

    public override Phrase[] Phrases => [("People used to write with feathers.", "🪶"), ("Nowadays they type.", "⌨️"), ("Did Grandma use to have a phone?", "☎️")];

    public override Phrase[] Tale => ["The internet is down for one day.", "Grandma shows what she used to do, and nobody wants the day to end."];

    const string Vase = "cracked vase", Cart = "horse and cart", Well = "old well",
        Cassette = "cassette with a pencil", Sleeping = "sleeping cloud", Screen = "price on a screen", Chalk = "price in chalk";

    static readonly Color tape = "#7A4B2B", brown = "#9A622E66";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Vase, () =>
        [
            Pic("🏺", 0, 0, 570),
            Stroke("M -60 150 L -10 90 L -50 30 L 10 -40", 12, "#5F3216"),
            Stroke("M -10 90 L 60 60 L 90 10", 9, "#5F3216"),
        ]);
        Sprite.Paint(Cart, () => [Pic("wooden-cart", 130, -60, 340), Pic("🐎", -130, -40, 330)]);
        Sprite.Paint(Well, () =>
        [
            Flat("post", -170, 40, 34, 420, "#8A5A3C", 8),
            Flat("post", 170, 40, 34, 420, "#8A5A3C", 8),
            Cut("M -270 0 L 0 -150 L 270 0 Z", 20, "#C0533F").At(0, 190),
            Flat("rope", 0, 110, 10, 190, "#D9B88A", 4),
            Pic("🪣", 0, -10, 150),
            Flat("stones", 0, -180, 460, 210, "#A9B1C2", 40),
            Flat("water", 0, -95, 390, 36, "#57BFF5", 18),
        ]);
        Sprite.Paint(Cassette, () =>
        [
            Flat("body", 0, 0, 580, 380, "#3D4457", 40),
            Flat("label", 0, 50, 480, 200, "#FFF1C9", 20),
            Text("Songs", 70, 0, 110, 400, color: Color.Red, weight: 800),
            Flat("window", 0, 10, 360, 110, "#5C4634", 50),
            Oval(-120, 10, 90, 90, Color.White),
            Oval(120, 10, 90, 90, Color.White),
            Oval(-120, 10, 40, 40, "#3D4457"),
            Oval(120, 10, 40, 40, "#3D4457"),
            Cut("M -170 0 L -130 -60 L 130 -60 L 170 0 Z", 10, "#565F78").At(0, -185),
        ]);
        Sprite.Paint(Sleeping, () =>
        [
            Flat("tablet", 0, 0, 590, 450, "#3D4457", 40),
            Flat("screen", 0, 0, 530, 390, "#CFE8FF", 20),
            Pic("☁️", 0, -20, 330),
            Stroke("M -70 0 Q -45 20 -20 0", 9, "#5F6779").At(0, -20),
            Stroke("M 20 0 Q 45 20 70 0", 9, "#5F6779").At(0, -20),
            Pic("💤", 150, 120, 120),
        ]);
        Sprite.Paint(Screen, () => [Pic("🖥️", 0, 0, 590), Text("$5", 170, 0, 70, 400, color: Color.Green, weight: 800)]);
        Sprite.Paint(Chalk, () =>
        [
            Flat("frame", 0, 0, 520, 420, "#A9704A", 20),
            Flat("board", 0, 0, 460, 360, "#3B4A52", 10),
            Text("5 c", 170, 0, 0, 400, color: Color.White, weight: 800),
        ]);
    }

    static Node Room(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

    static Node Goose(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) => Friend("🪿", x, pose, size, y, holds);

    /// <summary>A photo from the time when photos were brown.</summary>
    static Node Old(Node page, float x, float y, float width) => Panel("photo", x, y, width + 30, width * .5625f + 30, "#FFF6E4",
        Photo(page, 0, 0, width),
        Flat("brown", 0, 0, width, width * .5625f, brown, 30));

    public Node V1()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("mei worried", "The internet is down! What shall we do all day?",
                Room(Friend("mei", -420, Pose.Shoulders, 1.35f), Pic(Sleeping, 330, 20, 720))),
            ("fox sad", "No films, no games, no messages. This is the end.",
                Room(Friend("fox", 60, Pose.Lie, 1.4f, -270), Friend("mei", -700, Pose.Head, 1.05f))),
            ("grandma", "We used to have no internet at all.",
                Room(
                    Friend("grandma", -420, Pose.Cheer, 1.25f),
                    Pic("open chest", 220, -170, 560),
                    Pic("🦋", 160, -60, 110).Moves(-60, 330, .4f, 2),
                    Pic("🦋", 250, -40, 90).Moves(480, 360, .7f, 2.2f),
                    Pic("🦋", 320, -60, 80).Moves(740, 190, 1, 2.4f))),
            ("jun surprised", "None? Then how did you find an answer?",
                Room(Friend("jun", -280, Pose.Head, 1.4f), Friend("grandma", 380, Pose.Listen, 1.25f), Pic("open chest", 760, -230, 330))),
            ("grandma happy", "We asked Grandma.",
                Room(
                    Friend("grandma", -560, Pose.Point, 1.2f),
                    Old(Page(Place.Garden,
                        Friend("👵🏻", -620, Pose.Point, 1.3f),
                        Friend("👧🏻", -160, Pose.Think, 1),
                        Friend("👦🏻", 110, Pose.Think, 1),
                        Friend("👧🏻", 380, Pose.Think, 1),
                        Friend("👦🏻", 650, Pose.Think, 1),
                        Friend("👧🏻", 900, Pose.Think, 1)), 260, 90, 960))),
            ("pip surprised", "What's this? A suitcase for a mouse?",
                Room(Friend("pip", -400, Pose.PointUp, 1.4f), Pic(Cassette, 250, -170, 600).Floating(), Friend("mouse", 730, Pose.Pull, 1.3f, holds: "🧳"))),
            ("grandma", "It's a cassette. This is how we looked for a song.",
                Room(
                    Friend("grandma", -460, Pose.Point, 1.25f),
                    Table(300, Ground, 900, 200),
                    Pic(Cassette, 280, 50, 640).Floating(),
                    Pic("✏️", 150, 60, 250).Turns(360, .3f, 1.6f).Turns(720, 2, 1.6f))),
            ("fox scared", "I love this music! Help, I'm in it!",
                Room(
                    Friend("fox", 0, Pose.Dance, 1.45f),
                    Stroke("M -250 -90 C 60 -160 60 -20 -200 10 S 240 90 -190 150 S 260 190 230 -60", 20, tape).At(0, -30),
                    Stroke("M 220 60 C 400 120 420 -80 640 -10", 20, tape),
                    Pic(Cassette, 720, -90, 300),
                    Friend("pip", -620, Pose.Laugh, 1.15f))),
            ("owl", "In ancient times people used to read by one of these.",
                Evening(
                    Pic("soft light", 190, -40, 1225).Floating(),
                    Friend("owl", -200, Pose.Read, 1.4f),
                    Table(400, Ground, 560, 130), Pic("🪔", 400, -110, 420))),
            ("bear", "\"Dear Panda\" … Oh! Sorry, Panda!",
                Evening(
                    Friend("bear", -260, Pose.Cheer, 1.3f), Pic("🪶", 10, 60, 430).Floating().Turned(-20),
                    Goose(-700, Pose.Stand, 1).Feels(Feeling.Surprised),
                    Friend("panda", 480, Pose.Shoulders, 1.25f).Feels(Feeling.Surprised),
                    Oval(450, 190, 90, 70, "#2B63B8"),
                    Oval(540, -40, 130, 90, "#2B63B8"),
                    Oval(410, -110, 70, 60, "#2B63B8"),
                    Oval(110, -260, 210, 50, "#2B63B8"), AsOne(Enumerable.Range(0, 5).Select(i => Oval(60, -100, 56, 44, "#2B63B8").Moves(180 + i * 90, 330 - i * 110, .2f + i * .1f, .5f))))),
            ("jun", "Ping! The internet is back. Did anybody hear it?",
                Evening(
                    Pic("📱", 700, -200, 300).Bobs(0, 40, .4f),
                    Friend("grandma", 0, Pose.Sit, 1.15f, -310),
                    Friend("mei", -330, Pose.SitOnTheGround, 1.1f),
                    Friend("fox", -660, Pose.SitOnTheGround, 1.1f),
                    Friend("pip", 330, Pose.SitOnTheGround, 1.1f),
                    Pic("🪔", 640, 190, 190))),
            ("mei happy", "Shh! Grandma is telling us a story.",
                Evening(
                    Pic("📱", 500, -230, 300),
                    Pic("cushion", 500, 260, 420).Moves(500, -190, .4f, .7f),
                    Friend("mei", 130, Pose.Mouth, 1.25f),
                    Friend("grandma", -330, Pose.Read, 1.2f),
                    Friend("fox", -720, Pose.SitOnTheGround, 1.1f),
                    Goose(810, Pose.Sit, .8f))),
        ];
        var part = new C12_L07_V1();
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select(t => t.Page));
    }
}
