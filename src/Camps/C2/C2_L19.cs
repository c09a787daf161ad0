/*
 * Sets up a lesson about small animals in the grass: its cover, places, hosts, words and phrases,
 * the sprites it paints itself, and a view that looks closer at one friend after another. Paint
 * registers the grass and leaf sprites by name when the module loads, and Pic later asks for them
 * by the same names. In V2 the three numbers after a spoken line say where to look and how close,
 * so a friend that moves needs its line changed too. Web has Spun make each of its threads.
 */
namespace Kestova.Camps;

/// <summary>Pip looks for breakfast in grass that is higher than she is, and finds friends.</summary>
public sealed partial class C2_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Little friends in the grass", "🐞");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "snail", "mouse", "fox", "bear", "owl", "rabbit", "pip"];

    const string Bee = "🐝", Butterfly = "🦋", TheSpider = "🕷️", Caterpillar = "🐛";

    public override Word[] Words =>
    [
        new("bee", Bee),
        new("butterfly", Butterfly),
        new("spider", TheSpider),
        new("caterpillar", Caterpillar),
        new("leaf", Leaf),
    ];

    public override Phrase[] Phrases => ["It's a butterfly.", "Do you like spiders?", "I have a leaf for you."];

    const string Leaf = "single leaf", Bitten = "bitten leaf";

    /// <summary>Grass as one sees it from below. No two of the three kinds look alike.</summary>
    static Node Blades(int kind, float x, float y, float size, Color? light = null) => Pic($"high grass/{kind}", x, y, size).Lit(light ?? Color.White);

    static readonly Color Pink = "#FFC9C4", Blue = "#8C9CE0";

    /// <summary>
    /// A box is placed by its middle, so half of its 1000 is added to y, and the lower end hangs at
    /// y.
    /// </summary>
    static Node Thread(float x, float y) => Box(x, y + 500, 7, 1000, 3, "#FFFFFFC0");

    /// <summary>The spider on its thread, which reaches up to the sky.</summary>
    static Node Spider(float x, float y, float size, Pose pose = Pose.Stand) =>
        Group("spider", x, y, 0, 0, Thread(0, 250 * size), Friend(TheSpider, 0, pose, size, 0).Floating());

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("high grass", 1024, (canvas, about) =>
        {
            // Blades asks for names like high grass/2, and what follows the slash arrives here.
            // Text that is no number makes int.Parse throw.
            var kind = int.Parse($"{about[0]}");
            // The blades get a layer of their own, so that the fade below works on them alone.
            // Restore must follow, to lay it back on the canvas.
            canvas.SaveLayer();
            for (var i = 0; i < 9; i++)
            {
                // Steps of four round nine columns reach each column once: 0, 4, 8, 3, 7 and so
                // on, so neighbours are not painted one after another. Heights run from 470 to 470
                // + 6 * 78 = 938, which keeps the tips inside the 1024 of the canvas.
                var (x, high) = (110 + i * 4 % 9 * 100 + kind * 17, 470 + (i * 53 + kind * 29) % 7 * 78);
                var (lean, wide) = ((i * 37 + kind * 61) % 11 * 34 - 170, 34 + i % 3 * 9);
                var top = 1024 - high;
                Color green = i % 3 == 0 ? "#7CCB3E" : i % 3 == 1 ? "#55B23C" : "#A2DC55";
                Drawn.Fill(canvas, $"M {x - wide} 1030 Q {x - wide} {top + high / 3} {x + lean} {top} Q {x + wide + 10} {top + high / 3} {x + wide} 1030 Z", green.Lighter(.25f), green.Darker(.25f));
                Drawn.Line(canvas, $"M {x} 1030 Q {x + 4} {top + high / 3} {x + lean * 14 / 15} {top + 30}", green.Lighter(.3f), 7);
            }
            Drawn.Fade(canvas, 900, 1015);
            canvas.Restore();
        });
        Sprite.Paint(Leaf, 512, canvas =>
        {
            Drawn.Line(canvas, "M 40 476 Q 90 440 120 396", "#4C9A3C", 22);
            Drawn.Fill(canvas, "M 116 402 C 20 250 130 70 456 46 C 500 330 330 470 116 402 Z", "#B4EC63", "#3FA548");
            Drawn.Line(canvas, "M 116 402 Q 250 300 420 86 M 196 336 Q 180 250 206 190 M 262 272 Q 252 190 290 120 M 220 320 Q 300 340 350 330 M 300 230 Q 380 250 424 224", "#D6F79A", 11);
        });
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, Leaf, (470, 120, 62), (452, 214, 58), (110, 200, 60), (150, 118, 50), (300, 330, 34)));
    }

    // Everybody is so small that one sees them only from close by.
    public Node V2() => LookCloser(Place.Garden,
        [
            Landscape(new(Place.Garden, Mood.Evening), 1.25f, 60, 60),
            Near("oak", 660, 70, 1080).Lit("#FFD9D0"),
            Stroke("M 0 0 Q -160 -70 -330 -40", 26, "#9A6A4C", "#6E4434").At(600, 20),
            // The spider's hammock, and the book that it reads there.
            Web(350, 10, 70),
            Friend(TheSpider, 350, Pose.Wave, .24f, -35).Floating(),
            Friend("snail", -640, Pose.Wave, 1.25f, -400),
            Friend("🐞", -700, Pose.Sit, .22f, -130).Floating(),
            Pic("🌻", 60, -120, 560),
            Friend(Bee, 60, Pose.Drink, .26f, 50),
            Pic("🍄", -250, -270, 250),
            Pic(Leaf, -170, -170, 150).Turned(20),
            Friend(Caterpillar, -262, Pose.Wave, .3f, -180).Floating(),
            Near("small cloud", -170, 320, 330).Lit("#FFE3E6"),
            Friend(Butterfly, -140, Pose.Sit, .42f, 335),
            Pic(Leaf, -420, -360, 230).Turned(25),
        ],
        ("snail", "Hello! My friends are very small. Come closer!", -500, -160, 1.25f),
        ("snail", "It's a caterpillar. It's long and green.", -250, -150, 3.6f),
        ("snail", "It's a bee! The bee likes flowers.", 60, 60, 3.4f),
        ("snail", "Do you like spiders? This one is in the tree.", 370, 10, 3.2f),
        ("snail happy", "Look up! It's a butterfly!", -140, 400, 4.4f),
        ("snail hungry", "And this is a leaf. It's for me!", -480, -290, 2.3f));

    /// <summary>A cobweb that is this far from its middle to its rim.</summary>
    static Node Web(float x, float y, float radius) => Group("web", x, y, 0, 0, Enumerable.Range(1, 10).Select(i => Spun(i, radius)));

    /// <summary>The first four threads go through its middle, and the others round it.</summary>
    static Node Spun(int i, float radius)
    {
        string At(float eighths, float share) => Point(MathF.Cos(eighths * MathF.PI / 4) * radius * share, MathF.Sin(eighths * MathF.PI / 4) * radius * share);
        // Thread 1 runs from 45 to 225 degrees and sticks out 15 percent past the rim. Thread 7 is
        // a ring at 3 / 6f, half the radius, made of eight curves whose control points lie at .8
        // of that, so it sags inwards between the spokes. Without the f the share would be 0 until
        // thread 10.
        var way = i <= 4 ? $"M {At(i, 1.15f)} L {At(i + 4, 1.15f)}"
            : $"M {At(0, (i - 4) / 6f)} " + string.Join(' ', Enumerable.Range(0, 8).Select(k => $"Q {At(k + .5f, (i - 4) / 6f * .8f)} {At(k + 1, (i - 4) / 6f)}"));
        // A web of radius 70 would get threads of only 1.54, so the lower limit of 3 applies; it
        // does so up to a radius of about 136.
        return Group($"thread {i}", 0, 0, 0, 0, Stroke(way, MathF.Max(3, radius * .022f), "#FFFFFFE6"));
    }
}
