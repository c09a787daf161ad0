using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Everybody wears a number for the big race, but nobody can find number thirty.</summary>
public sealed partial class C4_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Numbers to fifty", "🔢");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Playground,
        Place.Park,
        Place.Garden,
        Place.Playground,
        Place.Park,
        Place.Hills,
        Place.Meadow,
    ];

    public override string[] Hosts => ["owl", "mei", "rabbit", "rabbit", "pip", "owl", "bear", "mouse"];

    public override Word[] Words =>
    [
        new("twenty-one", Numbers.Picture(21), "Twenty-one. Two tens and one.", "Two tens and one. What number is it?"),
        new("thirty", Numbers.Picture(30), "Thirty. Three tens.", "Three tens. What number is it?"),
        new("forty", Numbers.Picture(40), "Forty. Four tens.", "Four tens. What number is it?"),
        new("fifty", Numbers.Picture(50), "Fifty. Five tens!", "Five tens. What number is it?"),
    ];

    public override Phrase[] Phrases => [("I am number thirty-five.", "number 35"), ("What number is it?", "❓")];

    public override Phrase[] Tale => ["Everybody wears a number for the big race.",  "Nobody can find number thirty, because Bear is sitting on it."];

    public Node V5()
    {
        (int Number, string Thing, string Sentence)[] pages =
            [(20, "🥕", "Twenty carrots!"), (30, "🍎", "Thirty apples!"), (40, "⭐", "Forty stars!"), (50, "🎈", "Fifty balloons!")];
        var scene = Tracing([.. pages.Select(p => ($"{p.Number}",
            new Word(Numbers.Word(p.Number), $"heaps/{p.Thing}/{p.Number / 10}", p.Sentence, "")))]);
        // The number dances at the side, and there is room for fifty balloons.
        var part = scene.Get<TracePart>()!;
        var (alive, reward) = (part.alive!, part.reward!);
        alive.Add(Group("aside", -255, 0, 0, 0, alive.Children[0]).Sized(.46f));
        (reward.Position, reward.Size) = (new(345, 130), new(1150, 1150));
        var picture = reward.Below<Picture>()!.Node;
        picture.Remove(picture.Get<Acts>()!);
        (picture.Position, picture.Size) = (default, new(1150, 1150));
        reward.Add(new RowByRow());
        // Each is counted where it comes from.
        return scene.In(new[] { Place.Hills, Place.Garden, Place.Night, Place.Party }.Select(where => (Landscape(new(where), 1.3f, 0, 40), Landscape(new(where), 1.3f, 0, 40))));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        PaintTens();
        Sprite.Paint("runner", 512, (canvas, about) => PaintRunner(canvas, about[0], about.ElementAtOrDefault(1)));
        // Four, three, two and one in each heap: "heaps/🍎/3" are three of them.
        Sprite.Paint("heaps", 1024, (canvas, about) => Heaps(canvas, about[0], about[1][0] - '0'));
    }

    // Whoever gets them is there, too.
    static void Heaps(SKCanvas canvas, string thing, int heaps)
    {
        var (glad, at, tall) = thing switch
        {
            "🥕" => (Doing("rabbit", Pose.Cheer), new Vector2(552, 560), 600f),
            "🍎" => ("horse laughs", new(380, 850), 330),
            "⭐" => (Doing("owl", Pose.Cheer), new(512, 800), 400),
            _ => (Doing("mouse", Pose.Cheer), new(512, 870), 260),
        };
        if (thing is "🍎") foreach (var x in new[] { 250, 774, 512 }) Drawn.PutAround(canvas, "scenery/oak", x, x is 512 ? 570 : 450, 500);
        Drawn.PutAround(canvas, glad, at.X, at.Y, tall);
        for (var i = 0; i < heaps; i++)
        {
            var (x, y, size) = thing switch
            {
                "🥕" => (310 + i * 484, 780, 420),
                "🍎" => (250 + i * 262, i is 1 ? 490 : 370, 236),
                "⭐" => (140 + i * 248, i is 0 or 3 ? 480 : 310, 270),
                _ => (i < 3 ? 180 + i * 332 : 346 + (i - 3) * 332, i < 3 ? 300 : 545, 300),
            };
            // Fifty balloons lift a mouse.
            if (thing is "🎈") Drawn.Line(canvas, $"M {x} {y + 100} L 512 790", "#FFFFFFA0", 5);
            canvas.Save();
            canvas.Translate(x - size / 2, y - size / 2);
            canvas.Scale(size / 512f);
            Heap(canvas, thing is "🎈" ? Dyed("🟢", Scenic.Strong[i]) : thing, 10);
            canvas.Restore();
        }
    }
}
