using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A polar bear writes that his house is getting smaller. The children write back what they can do, and Fox sends half a sandwich.</summary>
public sealed partial class C11_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help the Earth stay cool", "🌍");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Snow,
        Place.Classroom,
        Place.Snow,
        Place.Sea,
        Place.Snow,
    ];

    public override string[] Hosts => ["mei", "owl", "jun", "zarir", "pip", "mei", "grandpa", "pip", "mouse"];

    public override Word[] Words =>
    [
        new("climate", Climate),
        new("temperature", Temperature),
        new("polar bear", PolarBear),
        new("solar panel", SolarPanel),
        new("windmill", Windmill),
        new("waste", Waste),
        new("public transport", PublicTransport),
    ];

    public override Phrase[] Phrases => ["If the ice melts, the polar bears will lose their home.", ("We should plant more trees.", "doing/jun/Plant"), "What can I do?"];

    public override Phrase[] Tale => ["A polar bear writes a letter to the class.", "The children answer with a list of small things that they'll do."];

    const string PolarBear = "🐻‍❄️",
        Climate = "Earth with its weather",
        Temperature = "thermometer 16",
        SolarPanel = "solar-panel",
        Windmill = "windmill on a hill", SnowMill = "windmill in the snow",
        Waste = "sandwich in a bin",
        PublicTransport = "bus, tram and train",
        EmptyPlate = "empty plate", HalfSandwich = "half a sandwich";

    [ModuleInitializer]
    internal static void Paint()
    {
        // The same place every ten years: its tree grows, and sun, rain and snow come again and again.
        Sprite.Paint(Climate, () => new[] { 1996, 2006, 2016, 2026 }.Zip(InRows(4, 2, 300, 300), (year, at) => Group("", at.X, at.Y, 0, 0,
            Box(0, 0, 284, 284, 26, "#DDF3FF", "#BFE6FF"), Box(0, -104, 284, 76, 26, "#9BDB72", "#6FBF4C"),
            Pic("🌳", 0, -88 + (year - 1996), 90 + (year - 1996) * 2),
            Pic("☀️", -90, 36, 84), Pic("🌧️", 0, 36, 84), Pic("❄️", 90, 36, 76),
            Box(0, 112, 284, 64, 26, "#F4606B"), Text($"{year}", 56, 0, 112, 280, color: Color.White, weight: 800))));
        // It stands on a hill, in the north on a white one.
        Sprite.Paint(Windmill, () => OnAHill("#A5E07A", "#74C24F"));
        Sprite.Paint(SnowMill, () => OnAHill(Color.White, "#C3D7EE"));
        Sprite.Paint(Waste, () => [Pic("🥪", 0, 150, 300), Pic("recycling-bin", 0, -110, 430)]);
        Sprite.Paint(PublicTransport, () => [Pic("🚌", -130, 160, 310), Pic("🚋", 140, 20, 300), Pic("🚆", -120, -155, 310)]);
        // The other half is Fox's.
        Sprite.Paint(HalfSandwich, 256, canvas =>
        {
            canvas.ClipRect(new(0, 0, 150, 256));
            Drawn.Put(canvas, "🥪", 0, 0, 256);
        });
        Sprite.Paint(EmptyPlate, () =>
        [
            Oval(0, 0, 590, 590, "#7FB8FF", "#4F8DE0"),
            Oval(0, 0, 400, 400, "#F4F9FF", "#E1EBF7").Edged(10, "#C6D6E8"),
            Pic("✨", 150, 150, 190),
        ]);
    }

    static IEnumerable<Node> OnAHill(Color top, Color foot) =>
        [Group("", 0, 85, 590, 430, new Mask(), Pic("windmill", 0, -85, 590)), Cut("M -290 290 Q -150 130 0 130 Q 150 130 290 290 Z", 20, top, foot)];

    /// <summary>The sea has come up to the snow.</summary>
    static Node Arctic(float zoom, Mood hour, params IEnumerable<IPiece?> with) =>
        View(new(Place.Snow, Mood.Snow | hour), zoom, 0, 60 * zoom, [Flat("water", 0, -320, 1920, 480, "#4FB2F2", 0), .. with]);

    static Node Class(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Classroom), zoom, 0, 60 * zoom - 60, with);

    /// <summary>A piece of ice that is so wide. What stands on it stands at this height.</summary>
    static Node Floe(float x, float y, float width) => Group("ice", x, y, 0, 0,
        Box(0, -48, width * .95f, 104, 50, "#9EDCF2", "#5FB0DA"),
        Box(0, 0, width, 96, 48, "#FFFFFF", "#DDF2FC"));

    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.3f, float y = -290, Sprite? holds = null) => Friend(PolarBear, x, pose, size, y, holds);

    public Node V1()
    {
        var scene = new C11_L22_V1().Tells(
            ("dad", "A letter for your class. Brrr!",
                Class(1.3f,
                    Friend("mei", 500, Pose.Clap, 1.3f, -420),
                    Friend("dad", -260, Pose.Hold, 1.25f, -480, holds: "✉️").Feels(Feeling.Scared).Trembles(),
                    Pic("❄️", 60, 220, 170),
                    Pic("❄️", -560, 60, 130))),
            ("mei surprised", "It's from a polar bear!",
                new Node("page")
                {
                    With = { Panel("letter", 0, 60, 1240, 800, "#F4FCFF",
                    Pic("❄️", -500, 280, 150),
                    Pic("❄️", 510, -270, 130),
                    Pic(Doing(PolarBear, Pose.Wave), 0, 100, 520),
                    Text("Dear children,", 100, 0, -270, 1000, weight: 800)) }
                }.Fill()),
            (PolarBear, "Dear children, my house is getting smaller.",
                Arctic(1.2f, Mood.Day, Floe(0, -330, 1700), Pic("igloo", 480, -100, 620).Grows(.45f, .5f, 2.5f).Moves(480, -190, .5f, 2.5f), Bear(-330, Pose.Write, 1.55f, -340))),
            (PolarBear, "I had a garden. Now I have a chair.",
                Arctic(1.4f, Mood.Day, Floe(0, -330, 560), Pic("🪑", 0, -150, 420), Bear(0, Pose.Sit, 1.4f), AsOne(Floe(0, 0, 260), Pic("🌷", 0, 90, 210)).At(640, -330).Moves(780, -330, .2f, 3))),
            ($"{PolarBear} sad", "If the ice melts, the polar bears will lose their home.",
                Arctic(1.6f, Mood.Evening, Pic("☀️", 560, 260, 420), Floe(-160, -350, 620).Grows(.72f, .3f, 3.2f), Bear(-160, Pose.Shoulders, 1.6f, -340).Feels(Feeling.Worried))),
            ($"{PolarBear} tired", "And I can't take off my coat.",
                Arctic(1.9f, Mood.Day,
                    Bear(-60, Pose.Shoulders, 2.3f, -860).Feels(Feeling.Tired),
                    Pic("🪭", 560, 0, 420).Turns(20, .4f, .3f).Turns(-20, .8f, .3f).Turns(20, 1.2f, .3f).Turns(-20, 1.6f, .3f),
                    Pic("💦", -560, 300, 230))),
            ("jun sad", "What can I do? I'm so small.",
                Class(1, Friend("dad", 560, Pose.Think, 1.3f, -400), Friend("jun", -160, Pose.Shrug, .8f))),
            ("mouse proud", "I'm smaller! And I'll turn off my lamp.",
                View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60,
                    Pic("lamp", 430, -40, 760),
                    Oval(430, 80, 900, 900, "#FFF3A055").Leaves(1.6f),
                    Friend("mouse", -330, Pose.PointUp, 2.2f, -480))),
            ("fox happy", "I'll walk to school! Well … I'll run.",
                View(new(Place.SchoolYard), 1.3f, 0, 40, Pic("🚗", -620, -170, 420), Pic("💤", -560, 90, 170), Friend("fox", -420, Pose.Run, 1.6f, -420).Walks(330, .3f))),
            ("panda", "We should plant more trees. I'll begin at once!",
                View(new(Place.Garden), 1.4f, 0, 60,
                    Friend("panda", -330, Pose.Plant, 1.75f, -400),
                    Pic("🌱", 200, -250, 250).Comes(.5f),
                    Pic("🌱", 460, -250, 250).Comes(1),
                    Pic("🌱", 720, -250, 250).Comes(1.5f))),
            ("mei", "Dear polar bear, here's our list.",
                Class(1.5f,
                [
                    Friend("mei", -560, Pose.Write, 1.55f, -480),
                    Box(330, 60, 960, 760, 20, "#FFFDF2", "#F1E3BC"),
                    .. new[] { Doing("mouse", Pose.SleepInBed), Doing("fox", Pose.Run), Doing("panda", Pose.Plant), Doing("rabbit", Pose.RideABike), Doing("pip", Pose.Water), Doing("bear", Pose.Eat, "🍞") }
                        .Zip(InRows(6, 3, 300, 340, 330, 60), (deed, at) => Pic(deed, at.X, at.Y, 310)),
                ])),
            ($"{PolarBear} laughs", "Thank you! P.S. Who is Fox? He sent me half a sandwich.",
                Arctic(1.6f, Mood.Evening, Floe(0, -350, 1500), Bear(-160, Pose.Hold, 1.8f, -380, HalfSandwich), Friend("🦭", 560, Pose.Stand, 1.1f, -350))))
            .Speaks(PolarBear, with: "bear");
        // Behind the letter lies the ice.
        scene.Add(new Backdrop(Place.Snow, Mood.Snow));
        return scene;
    }

    static Node Hills(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Hills, hour), zoom, 0, 60 * zoom - 60, with);

    static Node InTheBath(string who, float x, float y, float size) => AsOne(
        Pic("scenery/long bath", x, y, 620 * size).Floating(),
        Friend(who, x, Pose.Cheer, .95f * size, y - 45 * size).InAHole(),
        Pic("scenery/long bath front", x, y, 620 * size).Floating());

    /// <summary>We look at its wall, and down on its roof.</summary>
    static IEnumerable<Node> House() =>
    [
        Box(0, -300, 1500, 420, 0, "#FFE3B8", "#F5C98E"),
        Box(-330, -250, 260, 200, 20, "#BFE6FF", "#8CCBF2").Edged(16, Color.White),
        Box(250, -250, 260, 200, 20, "#BFE6FF", "#8CCBF2").Edged(16, Color.White),
        Cut("M -860 150 L -620 -120 L 620 -120 L 860 150 Z", 20, "#E2705A", "#C2503F"),
        .. Enumerable.Range(1, 4).Select(i => Stroke($"M {-860 + i * 48} {150 - i * 54} L {860 - i * 48} {150 - i * 54}", 9, "#A83F32")),
    ];

    public Node V2()
    {
        Node[] told =
        [
            Hills(1.2f, Mood.Day, Pic("🏠", 30, -190, 220), Pic("🏠", 660, -200, 240), Pic(Windmill, 360, 110, 900), Friend("owl", -480, Pose.Point, 1.6f, -480), Pic("blowing-cloud", -160, 360, 260).Moves(20, 360, .2f, 2)),
            Hills(1.6f, Mood.Day, [.. House(), Pic(SolarPanel, 330, 60, 480), Pic("☀️", -330, 390, 260), InTheBath("grandpa", -330, -250, 1.5f)]),
            Hills(1.3f, Mood.Rain, Friend("owl", -520, Pose.Shoulders, 1.6f, -480).Feels(Feeling.Worried), Pic("🌧️", -520, 420, 300), Pic(Climate, 360, 60, 820).Floating().Comes(1.2f)),
            Hills(1.6f, Mood.Evening, Pic("🌍", -60, 60, 760).Grows(1.08f, .3f, 1.5f), Thermometer(16, 620, 60, 800), Friend("owl", -700, Pose.Mouth, 1.15f, -360).Feels(Feeling.Worried)),
        ];
        return AskOnPages(Place.Hills, "owl",
            new("The wind turns its three arms. Who is it?", "windmill",
                Hills(1.4f, Mood.Evening,
                    Pic("🏠", 60, -170, 320),
                    Pic("🏠", 420, -170, 320),
                    Spot("windmill", -420, 80, 560, 800,
                        Pic(Windmill, -420, 80, 860),
                        Pic(Windmill, -420, 80, 860).Wobbles(3, .1f, .4f), Pic("blowing-cloud", -820, 300, 260).Comes(.1f), Pic("💡", 60, 30, 190).Comes(.4f), Pic("💡", 420, 30, 190).Comes(.7f)),
                    Other("tree", "🌳", 760, -30, 560)), "The windmill waves at everybody."),
            new("It lies on the roof and works when the sun shines.", "solar panel",
                Hills(1.6f, Mood.Day,
                [
                    .. House(),
                    Spot("solar panel", -330, 60, 460, 420,
                        Pic(SolarPanel, -330, 60, 480),
                        Pic(SolarPanel, -330, 60, 480).Wobbles(4, .1f), Pic("☀️", -330, 400, 270).Comes(.1f), InTheBath("grandpa", 600, -330, 1).Comes(.3f)),
                    // She doesn't work.
                    Other("cat", "cat sleeps", 180, 90, 360),
                    Other("pot plant", "🪴", 560, 130, 300),
                ]), "The solar panel says: thank you, Sun!"),
            new("Today it's raining, but how is it year after year?", "climate",
                Hills(1.2f, Mood.Rain,
                    Friend("owl", 0, Pose.Ask, 1.3f, -400),
                    Other("umbrella", "☂️", -560, -60, 520),
                    Spot("climate", 580, 60, 600, 600,
                        Pic(Climate, 580, 60, 660),
                        Pic(Climate, 580, 60, 660).Wobbles(6, .1f), Pic("☀️", 240, 400, 230).Comes(.4f))), "Right. The climate is more than one rainy day."),
            new("It was fifteen degrees, and now it's sixteen. What went up?", "temperature",
                View(new(Place.Garden), 1.3f, 0, 40,
                    Other("watering can", "watering-can", -760, -230, 300),
                    Spot("temperature", 130, 60, 330, 760,
                        AsOne(Thermometer(15, 130, 60, 780), Pic("⛄", -360, -60, 600)),
                        Thermometer(16, 130, 60, 780),
                        Oval(-360, -300, 620, 110, "#8FD9F7", "#4FB2F2"), Pic("⛄", -360, -60, 600).Grows(.6f, .1f, 1.2f).Moves(-360, -170, .1f, 1.2f), Pic("💦", -560, 130, 180).Comes(.3f)),
                    Other("flower", "🌷", 620, -190, 360)), "A small change of temperature, a lot of ice."))
            .After(
                ([("owl", "This windmill makes light, and it doesn't smoke.")], told[0]),
                ([("grandpa happy", "My solar panel drinks sunshine and heats my bath!")], told[1]),
                ([("owl", "Weather is today. The climate is many, many years.")], told[2]),
                ([("owl worried", "The Earth's temperature is going up, slowly.")], told[3]));
    }
}
