using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>It is the night of the full moon, and a fat cloud sits in front of it. Fox shouts, Bear blows; Owl brings it half a mooncake.</summary>
public sealed partial class C7_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Moon Festival", "🥮");

    public override Place[] Places =>
    [
        Place.Garden, Place.Hills, Place.River, Place.Kitchen, Place.River, Place.Night, Place.Garden, Place.Park,
    ];

    public override string[] Hosts => ["mei", "owl", "snail", "grandma", "mei", "mouse", "zarir", "fox"];

    public override Word[] Words =>
    [
        new("full moon", Moon),
        new("mooncake", Mooncake),
        new("pomelo", Pomelo),
        new("riddle", Riddle),
        new("share", Share),
    ];

    public override Phrase[] Phrases => ["When is the Moon Festival?", ("It's in autumn. We look at the moon together.", "🌕")];

    public override Phrase[] Tale => ["A big cloud sits in front of the full moon.", "Owl flies up with a mooncake and asks it to move a little."];

    const string Moon = "🌕", Mooncake = "🥮", Frog = "🐸",
        Pomelo = "pomelo", Riddle = "riddle", Share = "share", Half = "half a mooncake",
        Cloud = "cloudlet", Lonely = "lonely cloudlet", Sorry = "sorry cloudlet", Crying = "crying cloudlet";

    [ModuleInitializer]
    internal static void Paint()
    {
        const string ink = "#3A4A7A", red = "#C2405A", tear = "#58BFFF";
        static Node Mood(params IEnumerable<IPiece?> face) => Group("", 0, 0, 500, 500, [Pic("☁️", 0, 0, 500), Pill("cheek", -128, -62, 70, 44, "#FFB3CF"), Pill("cheek", 128, -62, 70, 44, "#FFB3CF"), .. face]);
        // Wide open, and looking that way.
        static Node Eyes(float x, float y) => AsOne(new[] { -66f, 66 }.Select(at => AsOne(Scenic.Oval(at, 6, 74, 92, ink), Scenic.Oval(at + x, 6 + y, 28, 32, "#FFFFFF"))));
        // Above or in place of the eyes, and as in a mirror.
        static Node Lines(float y, string left, string right) => AsOne(Scenic.Stroke(left, 13, ink).At(-66, y), Scenic.Stroke(right, 13, ink).At(66, y));
        const string arch = "M -34 0 Q 0 -54 34 0", bowl = "M -34 0 Q 0 44 34 0";
        Sprite.Paint(Cloud, 512, () => Mood(Lines(-4, arch, arch), Scenic.Cut("M -50 0 Q 0 -14 50 0 Q 46 66 0 68 Q -46 66 -50 0 Z", 0, red).At(0, -62)));
        Sprite.Paint(Lonely, 512, () => Mood(Eyes(-10, -20), Lines(76, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Scenic.Stroke("M -32 0 Q 0 -34 32 0", 13, ink).At(0, -104)));
        Sprite.Paint(Sorry, 512, () => Mood(Eyes(12, 20), Lines(80, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Scenic.Oval(0, -88, 46, 58, red)));
        Sprite.Paint(Crying, 512, () => Mood(Lines(0, bowl, bowl), Lines(64, "M -30 12 Q 0 4 26 -14", "M 30 12 Q 0 4 -26 -14"), Scenic.Oval(-72, -78, 40, 120, tear), Scenic.Oval(72, -78, 40, 120, tear), Scenic.Cut("M -44 0 Q 0 -76 44 0 Q 0 -20 -44 0 Z", 0, red).At(0, -96)));
        Sprite.Paint(Half, 256, () => Group("", 0, 0, 250, 250,
            Group("half", -62, 0, 124, 250, new Mask(), Pic(Mooncake, 62, 0, 250)).At(0, 0)));
        Sprite.Paint("pomelo hat", 256, canvas =>
        {
            Drawn.Fill(canvas,
                "M 14 196 Q 22 40 128 34 Q 234 40 242 196 Q 214 222 186 196 Q 158 222 128 196 Q 98 222 70 196 Q 42 222 14 196 Z", "#D8E36B",
                "#9CB93A");
            Drawn.Line(canvas, "M 128 36 Q 132 16 150 10", "#6B8F2E", 12);
        });
        Sprite.Paint("far star", 512, () => Group("", 0, 0, 500, 500, Pic("soft light", 0, 0, 500), Scenic.Cut("M 0 -245 Q 12 -12 245 0 Q 12 12 0 245 Q -12 12 -245 0 Q -12 -12 0 -245 Z", 0, "#FFF6C8"), Pic("⭐", 0, 0, 150)));
        Sprite.Paint(Riddle, 512, () => Group("", 0, 0, 500, 500,
            Pic("🏮", 0, 0, 500),
            Pill("paper", 0, 0, 210, 210, "#FFF1C9", Text("?", 210, 0, 6, 210, color: "#C0392B", weight: 800))));
        Sprite.Paint(Share, 512, () => Group("", 0, 0, 700, 700,
            Pic(Doing("mei", Pose.Stand), -170, -40, 600),
            Pic(Doing("jun", Pose.Stand), 170, -40, 600),
            Pic(Half, -60, -90, 190),
            Pic(Half, 70, -90, 190).Turned(180)));
    }

    static Node Night(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night), [place == Place.Garden ? Lanterns() : null, .. with]);

    static Node Lanterns() => AsOne([Scenic.Cord("#8A5A3C", 6, new(-1000, 520), new(-450, 455), new(0, 440), new(450, 455), new(1000, 520)), .. new[] { -450f, -150, 150, 450 }.Select(x => Lit(x, 370))]);

    // The moon looks out behind it, or doesn't.
    static Node[] Hidden() =>
    [
        Glow(580, 235, 330), Pic(Lonely, 580, 210, 800).Floating(),
    ];

    /// <summary>A lantern that gives light.</summary>
    static Node Lit(float x, float y) => Glowing("🏮", x, y, 190, 3);

    public Node V1() => Story(
        ([("pip", "When is the Moon Festival?"), ("mei", "It's in autumn. It's tonight!")],
            Night(Place.Garden,
                Friend("pip", -620, Pose.Think, 1.1f),
                Friend("mei", 560, Pose.Cheer, 1.1f),
                Table(0, Ground, 560, 190, "#E5484D"),
                Pic(Mooncake, -130, -70, 190),
                Pic(Mooncake, 60, -70, 190),
                Pic(Pomelo, 220, -60, 190),
                Pic("🍂", -80, 150, 90).Moves(-260, -320, .5f, 3),
                Pic("🍁", 200, 250, 90).Moves(330, -320, 1, 3))),
        ([("grandpa", "We look at the moon together, every year."), ("jun", "But where is it?")],
            Night(Place.Garden,
            [
                Friend("grandpa", -720, Pose.Point),
                Friend("mei", -400, Pose.UseATelescope, .95f).FacingRight(),
                Friend("jun", 80, Pose.PointUp).FacingRight().Feels(Feeling.Worried),
                .. Hidden()
            ])),
        ([("fox", "Hey, Cloud! Move, please!")],
            Night(Place.Garden,
                Friend("fox", -130, Pose.Shout).Does(Pose.Shoulders, 2).Feels(Feeling.Sad, 2),
                Glow(580, 235, 330),
                Pic(Lonely, 580, 210, 800),
                Pic("🌧️", 300, 330, 280).Comes(1).Moves(-130, 320, 1, 1),
                Pic("💧", -230, 210, 80).Comes(2).Moves(-230, -280, 2, .8f),
                Pic("💧", -30, 210, 80).Comes(2.4f).Moves(-30, -280, 2.4f, .8f),
                Friend("rabbit", -690, Pose.Laugh))),
        ([("bear", "I can blow it away. A … a … achoo!")],
            Night(Place.Garden,
            [
                Friend("bear", -420, Pose.Sneeze, 1.2f),
                Table(150, Ground, 420, 190, "#E5484D"),
                Pic(Pomelo, 130, -50, 230).Moves(360, -60, 2, .5f).Moves(760, -270, 2.5f, 1).Turns(-500, 2, 1.6f),
                .. Hidden()
            ])),
        ([("rabbit", "Never mind, I have a hat!")],
            Night(Place.Garden,
            [
                Friend("rabbit", -380, Pose.Dance, 1.2f, wears: Skin),
                Friend("fox", 90, Pose.Cheer).Feels(Feeling.Surprised),
                Friend("panda", -760, Pose.Clap, .95f),
                Pic(Pomelo, 450, -250, 220),
                .. Hidden()
            ])),
        ([("mouse", "I have a riddle. It's round, and nobody can see it.")],
            Night(Place.Garden,
            [
                Friend("mouse", -520, Pose.PointUp, 1.6f).FacingRight(),
                Friend("fox", -110, Pose.SitOnTheGround).Feels(Feeling.Sad),
                Friend("rabbit", 230, Pose.Stand, wears: Skin).Feels(Feeling.Sad),
                Friend("bear", 560, Pose.SitOnTheGround, .7f).Feels(Feeling.Sad),
                .. Hidden()
            ])),
        ([("owl", "Perhaps it's just lonely.")],
            Night(Place.Garden,
            [
                .. Hidden(),
                Friend("owl", -330, Pose.Hold, 1.15f, holds: Mooncake).Moves(60, -60, 2, 1.4f),
                Friend("mouse", -700, Pose.PointUp, 1.4f)
            ])),
        ([("owl", "Good evening, Cloud. Would you like to share a mooncake?"), (Cloud, "With me? Nobody shares with a cloud.")],
            Sky(
                Pic(Moon, 560, 170, 420),
                Big(Lonely, 330, 60, 760),
                Friend("owl", -480, Pose.Hold, 1.25f, -250, Mooncake),
                Pic("☁️", -480, -270, 520).Lit("#D5DCF7"))),
        ([(Cloud, "Mmm! Can I look at the moon with you?"), ("owl", "Yes! But sit next to it, not in front of it.")],
            Sky(
                Pic(Moon, 560, 170, 420),
                Big(Cloud, 330, 60, 760),
                Pic(Half, 130, -50, 220).Turns(30, 0, 1),
                Friend("owl", -480, Pose.Eat, 1.25f, -250, Half),
                Pic("☁️", -480, -270, 520).Lit("#D5DCF7"))),
        ([(Cloud, "Oh! Is it behind me? I'm so sorry!")],
            Sky(
                Big(Moon, 430, 130, 620),
                Pic(Sorry, 430, 60, 760).Moves(-160, -20, 1.8f, 1.5f),
                Friend("owl", -660, Pose.Cheer, 1.1f, -250),
                Pic("☁️", -660, -270, 480).Lit("#D5DCF7"))),
        ([("mei", "Aaah! How beautiful!")],
            Night(Place.Garden,
                Pill("light", 330, 240, 620, 620, Color.White.Fade(.16f)),
                Big(Moon, 330, 240, 480),
                Pic(Cloud, 790, 330, 330),
                Friend("grandpa", -780, Pose.PointUp, .9f).FacingRight(),
                Friend("mei", -500, Pose.Cheer, .95f),
                Friend("jun", -230, Pose.Cheer, .95f),
                Friend("fox", 50, Pose.Mouth).FacingRight(),
                Friend("pip", 760, Pose.Cheer))),
        ([("fox", "It's snowing! No … it's mooncake!")],
            Night(Place.Garden,
            [
                Glow(640, 330, 260),
                Pic(Cloud, -560, 250, 620).Floating(),
                Friend("fox", 0, Pose.Eat, 1.1f, holds: Mooncake).Feels(Feeling.Yummy),
                Friend("owl", 560, Pose.Laugh, .85f),
                .. Falling((-820, 30), (-640, -270), (-430, -60), (-300, -290), (290, -250), (330, 60), (820, -40))
            ])))
        .Speaks(Cloud, with: "panda");

    static readonly Sprite Skin = "pomelo hat";

    // Between the heads.
    static IEnumerable<Node> Falling(params IEnumerable<(float X, float Y)> to) =>
        to.Select((at, i) => Pic(Mooncake, at.X, 430, 150 + i % 3 * 20).Floating().Moves(at.X, at.Y, i * 3 % 7 * .12f, .8f));

    /// <summary>Above the clouds.</summary>
    static Node Sky(params IEnumerable<IPiece?> with) => Page(Place.Paper,
    [
        // Only the sky of it is seen.
        Landscape(new(Place.Hills, Mood.Night), 2.2f, 0, -620),
        .. SideBySide(5, 440).Select((x, i) => Pic("☁️", x, -500 + i % 2 * 50, 640).Floating().Lit("#B9C4EE")),
        .. with,
    ]);

    public Node V2() => PhotoWall("owl", Place.LivingRoom,
        [
            Taught("full moon",
                "The festival is in autumn. We look at the full moon together.",
                "Sometimes it's thin like a banana. Tonight it isn't. What is it?"),
            Taught("mooncake", "It's heavy, it's sweet, and there's a little sun in it.", "Grandma bakes it and cuts it into eight small pieces."),
            Taught("pomelo", "A pomelo looks like a giant's orange.", "It's a fruit, and you can wear its skin as a hat."),
            Taught("riddle",
                "Read the riddle, think, and then shout the answer.",
                "\"What has a neck, but no head?\" \"A bottle!\" What is this game?"),
            Taught("share", "There are two of us and one cake: half for you!", "I have six sweets, and you have none. What can I do?"),
        ],
        (Night(Place.Hills, Glow(230, 60, 860), Friend("mei", -640, Pose.PointUp, 1.15f).FacingRight()),
            "Look! Somebody is up there, and she's eating it.", Night(Place.Hills, Glow(0, 0, 800), Friend("mouse", 0, Pose.Eat, .9f, 30, Half).Floating().Meant())),
        (Night(Place.Garden, Table(180, Ground, 1000, 130, "#E5484D"), Pic(Mooncake, 180, 110, 660).Floating(), Friend("mouse", -600, Pose.Eat, 1.5f, holds: Half)),
            "It's heavy, and now Mouse is heavy, too.", Night(Place.Garden, Friend("mouse", -130, Pose.Lie, 1.8f).Feels(Feeling.Content), Pic(Half, 560, -200, 360))),
        (Night(Place.Market, Pic(Pomelo, 270, -10, 780), Friend("mouse", -480, Pose.Mouth, 1.3f).FacingRight()),
            "What a hat! But where's Mouse?", Night(Place.Market, Friend("mouse", 0, Pose.Shrug, 1.2f), Pic(Pomelo, 0, 60, 560).Floating().Wobbles(7, .4f))),
        (Night(Place.Garden, Pic(Riddle, 300, 60, 860).Floating().Wobbles(5, .3f), Friend("fox", -520, Pose.Think, 1.3f).FacingRight()),
            "Fox has got it! Oh, now he's forgotten it again.", Night(Place.Garden,
                Friend("fox", -130, Pose.PointUp, 1.35f).Does(Pose.Think, 1.2f), Pic("💡", 330, 260, 360).Floating().Leaves(1.2f), Pic("❓", 330, 260, 360).Floating().Comes(1.2f))),
        (Night(Place.Hills, Friend("mei", -430, Pose.Point, 1.35f).FacingRight(), Friend("jun", 430, Pose.Point, 1.3f), Pic(Half, -90, 40, 400).Floating(), Pic(Half, 110, 40, 400).Turned(180).Floating()),
            "Half for her, half for him, and the crumbs for Mouse!", Night(Place.Hills,
                Friend("mei", -560, Pose.Eat, 1.25f, holds: Half), Friend("mouse", 0, Pose.Cheer, 1.2f).Feels(Feeling.Happy), Friend("jun", 560, Pose.Eat, 1.25f, holds: Half), AsOne(SideBySide(5, 70).Select((x, i) => Scenic.Oval(x, 330, 36, 28, "#E8A25A", "#B97B4B").Moves(x, 120, .2f + i * .15f, .6f))))));

    static Node Glow(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 2.6f).Floating(), Pic("soft light", x, y, size * 1.8f).Floating(), Pic(Moon, x, y, size).Floating());

    public Node V5() => Song("mei", "ferry",
        ("When is the festival? When leaves fall down.",
            Page(new Backdrop(Place.River, Mood.Evening),
                Friend("mei", -150, Pose.Row, 1.2f),
                Pic("🍁", -560, 330, 130).Moves(-480, -260, 0, 4),
                Pic("🍂", 320, 380, 130).Moves(420, -280, .5f, 4),
                Pic("🍁", 640, 300, 110).Moves(700, -250, 1, 4))),
        ("The moon puts on her silver gown.",
            Night(Place.River,
                Pill("light", 360, 210, 680, 680, "#EAF2FF30"),
                Pic(Dyed(Moon, "#DDE6F5"), 360, -120, 480).Moves(360, 210, 0, 2.5f),
                AsOne(Enumerable.Range(0, 5).Select(i => Scenic.Oval(360, -190 - i * 36, 330 - i * 50 + i % 2 * 90, 18, "#F4F8FFD0"))),
                Friend("mei", -280, Pose.Row, 1.2f))),
        ("Share a little mooncake, share a little tea,",
            Night(Place.River,
                Pic(Moon, 0, 280, 300),
                Friend("mei", -420, Pose.Hold, 1.2f, holds: Half),
                Friend(Frog, 420, Pose.Hold, 1.15f, holds: Half),
                Pic("🍵", -110, -230, 190),
                Pic("🍵", 110, -230, 190))),
        ("Some for the frog and some for me!",
            Night(Place.River,
                Glow(0, 280, 300),
                Friend("mei", -420, Pose.Hold, 1.2f, holds: "crumbs").Feels(Feeling.Surprised),
                Friend(Frog, 330, Pose.Eat, 1.3f, holds: Mooncake))),
        ("Grandma is far, but she looks up, too:",
            Night(Place.Street,
                Pic(Moon, -300, 300, 290),
                Scenic.Box(560, 60, 940, 1100, 0, "#9C7BB8", "#6B4F86"), AsOne(Enumerable.Range(0, 8).Select(i => Scenic.Box(560, 480 - i * 120, 940, 8, 4, "#7F60A0"))),
                Panel("window", 430, -20, 520, 520, "#FFE9A8",
                    Flat("sill", 0, -250, 580, 44, "#C98E5C", 16)),
                Friend("grandma", 430, Pose.PointUp, .95f, -260).InAHole(130))),
        ("One big moon for me and you!",
            Night(Place.Hills,
                Pill("light", 0, 210, 640, 640, Color.White.Fade(.16f)),
                Big(Moon, 0, 210, 480),
                Friend("mei", -600, Pose.Wave, 1.15f),
                Friend("grandma", 600, Pose.Wave, 1.05f))));

    public Node V6()
    {
        var scene = Tracing(
            ("moon", new("moon", Moon, "Two full moons sit in the middle.", "")),
            ("share", Taught("share", "Shh! That's how it begins.")),
            ("riddle", Taught("riddle", "Two tall letters in the middle are twins.")));
        var part = scene.Get<TracePart>()!;
        // One writes with moonlight on the night sky.
        var sky = scene["paper"].Get<Shape>()!;
        (sky.Color, sky.Bottom, sky.Radius, sky.Border, sky.BorderColor) = ("#26336F", "#3B4A94", 60, 16, "#FFE9A8");
        (part.pen!.penColour, part.guide!.Tint) = ("#FFE27A", "#6F7EC4");
        scene["paper"].Position = new(-190, 90);
        var host = scene.Children.First(piece => piece.Get<Actor>() is not null);
        (host.Position, host.Scale) = (host.Position with { X = -800 }, host.Scale * .8f);
        (part.reward!.Position, part.reward.Scale) = (new(590, 20), new(1.65f));
        return scene;
    }
}
