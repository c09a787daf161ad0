/*
 * Builds a search game in a theatre's dressing room: six things are looked for, three by the
 * mirror and three by the bed. PaintTheDressingRoom hands the painted backdrop to Sprite.Paint
 * under a name, and InTheDressingRoom lays that picture over the bedroom, moved and zoomed, for
 * questions and close-ups alike. V5 puts the scene together from spots and questions that are
 * joined by name, and shares its close-ups, torch and wrong-answer group with the part object that
 * it fills. The order of the views, backgrounds and questions must therefore stay the same.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mouse sleeps in the theatre's dressing room, where everything turns up in a funny place. It grows dark, and in the end it is day.
public sealed partial class C2_L17
{
    const string DressingRoom = "mirror with lamps and a rail of clothes";

    /// <summary>
    /// A module initializer runs by itself when the assembly is loaded, ahead of the code that
    /// builds scenes, so no caller has to register the painting first.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheDressingRoom() => Sprite.Paint(DressingRoom, 1536, PaintDressingRoom);

    // It lies as softly behind everything as the room does.
    static void PaintDressingRoom(SKCanvas canvas)
    {
        // The move comes before the scaling, so 768 counts in pixels and the origin lands in the
        // middle of the 1536 square. From there on the drawing is in world units, with Skia's y
        // growing downwards.
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        // Drawn before the layer is opened, so the blur leaves it alone. It fades to nothing at
        // 430, the radius of the circle, and so no edge shows.
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(-215, -180), 430, [((SKColor)(Color)"#FFE3A0").WithAlpha(190), SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(-215, -180, 430, light);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) };
        canvas.SaveLayer(soft);
        const string glass = "M -350 -340 H -80 V -40 H -350 Z";
        // The frame is a 64 wide stroke along the edge of the glass. The fill that follows covers
        // its inner half, and 32 remain to be seen outside.
        Drawn.Line(canvas, glass, "#C9577A", 64);
        Drawn.Fill(canvas, glass, "#FFF8E0", "#B9D4F0");
        Drawn.Line(canvas, "M -310 -190 L -210 -300 M -300 -120 L -150 -285", "#FFFFFFB0", 18);
        // The top row has five bulbs and the four rows below have two, at the sides: 13 in all. A
        // stroke of length .1 is a dot as wide as the stroke, and the faint wide one must come
        // first to glow round the bright one.
        foreach (var y in new[] { -340, -265, -190, -115, -40 })
            foreach (var x in y is -340 ? new[] { -350, -282, -215, -148, -80 } : [-350, -80])
            {
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFE9A690", 66);
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFFBE8", 36);
            }
        Drawn.Fill(canvas, "M -420 20 H -300 V 225 H -420 Z M -130 20 H -10 V 225 H -130 Z", "#E98BA4", "#C9577A");
        Drawn.Fill(canvas, "M -440 -10 H 10 V 34 H -440 Z", "#FFB3C4", "#E98BA4");
        Drawn.Line(canvas, "M -360 85 v .1 M -360 165 v .1 M -70 85 v .1 M -70 165 v .1", "#FFD95A", 22);
        // Put counts from the top left corner: the flowers end at -125 + 125 = 0, just inside the
        // table top, which begins at -10.
        Drawn.Put(canvas, "💐", -75, -125, 125);
        Drawn.Line(canvas, "M 330 190 V -365 H 925 V 190", "#D9A441", 18);
        // The five hang 112 apart, at x 400 to 848, between the poles at 330 and 925. The hooks
        // are drawn first, so the clothes cover their lower ends.
        foreach (var (i, dress) in new[] { "👗", "🧥", "👘", "👚", "👗" }.Index())
        {
            Drawn.Line(canvas, $"M {400 + i * 112} -365 v 60", "#8E6A3A", 8);
            Drawn.PutAround(canvas, dress, 400 + i * 112, -215, 250);
        }
        canvas.Restore();
    }

    // The room, larger and moved when it is seen from elsewhere.
    static Node InTheDressingRoom(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => AsOne(
    [
        Group("room", x, y, World.Width, World.Height, new Backdrop(Place.Bedroom, hour) { Without = Furnishing.Bed }, Stretched(DressingRoom, 0, 0, World.Width, World.Height)).Sized(zoom),
        .. with,
    ]);

    /// <summary>
    /// The cord grows with the lamp and begins 40 × size above the lamp's middle. With size 1.9 it
    /// reaches from 406 up to 976.
    /// </summary>
    static Node Lamp(float x, float size) => AsOne(Box(x, 330 + 190 * size, 12, 300 * size, 6, "#5B4A78"), Furniture("hanging lamp", x, 330, size, "#FFB86B"));

    static Node Teddy() => AsOne(Pic("🧸", -420, -110, 580), Pic("round glasses", -420, 40, 280));

    public Node V5()
    {
        var part = new C2_L17_V5
        {
            // Three are found at the mirror, and three at the bed.
            begins = [0, 3],
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("soft light", 0, 0, 620), Pic("🔦", 115, -115, 190)),
            views = [.. FoundInTheDressingRoom().Select(Later)],
        };
        // The torch stands at 740, -160, inside the clown's spot, and must not take the touches
        // meant for it.
        part.scratch.Touchable = false;
        // The shift brings the mirror's middle, -215 in the painting, to -98 + 1.5 × -215, about
        // -420. Teddy and his spot are at that x, so a new zoom or shift means moving them too.
        static Node AtTheMirror(Node who) => InTheDressingRoom(Mood.Evening, 1.5f, -98, -85, Pic("soft light", 200, 230, 900).Floating(), Lamp(200, 1.9f), Pic("chest", 620, -260, 470), who);
        static Node AtTheBed(Mood hour, params IEnumerable<IPiece?> with) => InTheDressingRoom(hour, 1.5f, 382, -95, with);
        static Node Cat(Pose pose) => Friend("🐈", 620, pose, 1.3f, -110).Wears("🎀", 0);
        // Position and pose are fixed here, so the clown and the mouse take turns in the same bed.
        static Node InBed(string who, float size) => Friend(who, 560, Pose.SleepInBed, size, -330);
        // The hat is needed twice, and each call makes a new node. The second one is listed after
        // the rabbit, which comes up from behind it.
        static Node Hat() => Pic("🎩", -480, 120, 300);
        // Names tie this together: the second text of a question is the name of a spot, and
        // Answering uses it once more. Rename one in all three places.
        var scene = part.LooksFor(Place.Bedroom,
            [
                WithEachQuestion(
                    AtTheMirror(Friend("owl", 20, Pose.Eyes, .8f).Feels(Feeling.Worried)),
                    AtTheMirror(Friend("mouse", 190, Pose.Jump, .7f).Looks(0, 8)),
                    AtTheMirror(Friend("mouse", 190, Pose.Hush, .8f)),
                    AtTheBed(Mood.Evening),
                    AtTheBed(Mood.Evening, Friend("🤡", 40, Pose.Head, .95f).Feels(Feeling.Worried).Looks(-8)),
                    AtTheBed(Mood.Night, Box(0, 0, 1960, 1120, 0, "#0C084880"))),
            ],
            [
                Spot("glasses", -420, -100, 480, 540, Teddy(), Pic("🧸", -740, -230, 330), WithGlasses(Friend("owl", -420, Pose.Read, 1.2f, -360))),
                Spot("tie", 200, 110, 240, 380, Pic("tie", 200, 110, 360)),
                Spot("bow", 620, 10, 420, 320, Cat(Pose.Sleep), Cat(Pose.Sleep)),
                // Whose bed it is comes to light, too.
                Spot("clown", 560, -100, 600, 440, AsOne(InBed("🤡", 1.15f), Friend("mouse", 60, Pose.Shrug, .9f).Feels(Feeling.Surprised)), InBed("mouse", 1.4f)),
                Spot("hat", -480, 110, 320, 320, Hat(), Pic("🐰", -480, 270, 220), Hat()),
                Spot("mask", -280, -270, 320, 240, Pic(Mask, -280, -270, 310), Pic(Mask, -280, -270, 310), AsOne([.. Eye(-61), .. Eye(61)]).At(-280, -270).Sized(1.46f)),
            ],
            ("Owl can't see! Teddy has the glasses.", "glasses"),
            ("It's long, and it's on the light. Find the tie.", "tie"),
            ("It's on the cat's head. Find the bow.", "bow"),
            ("Ha, ha, ha! Who is in my bed? A clown!", "clown"),
            ("It's tall, and it's at the window. Find the hat.", "hat"),
            ("Oh, it's dark! The mask is on the floor.", "mask"))
            .Answering("mouse",
                ("glasses", "Here are the glasses!"), ("tie", "Here is the tie!"), ("bow", "Here is the bow!"),
                ("clown", "Here is the clown!"), ("hat", "Here is the hat!"), ("mask", "Here is the mask!"));
        // These are the very nodes that the part holds, so what it does to them is seen in the
        // scene. They are added after the spots to lie above them.
        foreach (var view in part.views) scene.Add(view);
        scene.Add(part.wrong);
        scene.Add(part.scratch);
        return scene;
    }

    // Each is seen from near when it is found.
    static Node[] FoundInTheDressingRoom() =>
    [
        InTheDressingRoom(Mood.Evening, 1.5f, -450, 120, Pic("🧸", -600, -130, 520), WithGlasses(Friend("owl", 130, Pose.Read, 1.9f, -620)).Feels(Feeling.Happy)),
        // She swings on it.
        InTheDressingRoom(Mood.Evening, 1.4f, 350, 60,
            Group("swing", 0, 560, 0, 0, AsOne(Pic("tie", 0, 240, 430), Lamp(0, 1.9f), Friend("mouse", 0, Pose.Head, .95f, -310).Feels(Feeling.Laughs)).At(0, -560)).Turned(-9).Turns(14, .1f, .9f).Turns(-14, 1, 1.2f).Turns(0, 2.2f, .8f)),
        InTheDressingRoom(Mood.Evening, 1.9f, -100, 200, Friend("🐈", 160, Pose.Sleep, 3, -400).Wears("🎀", 0), Friend("mouse", -640, Pose.Hush, 1.2f, -380)),
        // In this bed nobody sleeps.
        InTheDressingRoom(Mood.Evening, 1.5f, -470, 60,
            Pic("scenery/wooden bed", 0, -230, 1300),
            Friend("🤡", -60, Pose.Jump, 1.05f, -270).Feels(Feeling.Laughs).Bobs(0, 70, .3f, .3f).Bobs(0, 70, 1.2f, .3f),
            Friend("mouse", 330, Pose.Cheer, .8f, -230).Bobs(0, 110, .6f, .3f).Bobs(0, 110, 1.5f, .3f)),
        InTheDressingRoom(Mood.Evening, 2.2f, 1140, -268, Pic("🐰", -125, 190, 330).Moves(-125, 345, .2f, .5f), Pic("🎩", -125, 90, 500), Friend("mouse", 560, Pose.Clap, 1.5f, -500)),
        InTheDressingRoom(Mood.Day, 1.15f, -60, 40, Pic("🧸", -560, -130, 430), Friend("🐈", 660, Pose.Sit, 1, -330).Wears("🎀", 0), PartyMasked(Friend("mouse", 60, Pose.Cheer, 1.9f, -500))),
    ];

    // It looks out of the mask, to the left and to the right.
    static Node[] Eye(float x) =>
    [
        Pill("eye", x, -16, 62, 50, Color.White),
        Pill("pupil", x, -16, 30, 30, Color.Ink).Moves(x - 14, -16, .3f, .2f).Moves(x + 14, -16, .9f, .3f),
    ];
}
