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
            new Word(Numbers.Word(p.Number), $"rows/{p.Thing}/{p.Number / 10}/{p.Number / 10}", p.Sentence, "")))]);
        // The number dances at the side, and there is room for fifty balloons.
        var part = scene.Get<TracePart>()!;
        var (alive, reward) = (part.alive!, part.reward!);
        alive.Add(Group("aside", -330, 0, 0, 0, alive.Children[0]).Sized(.5f));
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
        // Ten in each row: "rows/🍎/5/3" are three of five rows.
        Sprite.Paint("rows", 512, (canvas, about) => Rows(canvas, about[0], about[1][0] - '0', about[2][0] - '0'));
    }

    // Whoever gets them is there, too.
    static void Rows(SKCanvas canvas, string thing, int rows, int full)
    {
        const float apart = 48;
        // Ten apples fit into the tree.
        float X(int k) => thing is "🍎" ? 76 + k * 40 : 40 + k * apart;
        if (thing is "🍎")
        {
            Drawn.Line(canvas, "M 256 220 V 440", "#A9704A", 50);
            Drawn.Fill(canvas, "M 70 226 A 62 62 0 0 1 40 120 A 80 66 0 0 1 160 92 A 100 60 0 0 1 352 92 A 80 66 0 0 1 472 120 A 62 62 0 0 1 442 226 A 96 50 0 0 1 256 236 A 96 50 0 0 1 70 226 Z",
                "#8FD66F", "#4FA25C");
        }
        if (thing is "🥕" or "⭐")
            foreach (var x in new[] { 14, 498 }) Drawn.Line(canvas, $"M {x} 84 L {x} 480", "#C98B55", 13);
        var (glad, high, size) = thing switch
        {
            "🥕" => (Doing("rabbit", Pose.Cheer), 338, 220),
            "🍎" => ("horse laughs", 350, 220),
            "⭐" => (Doing("owl", Pose.Cheer), 400, 190),
            _ => (Doing("mouse", Pose.Cheer), 378, 140),
        };
        // Fifty balloons lift a mouse.
        if (thing is "🎈") Ball(canvas, 256, 476, 50, 9, "#2B244040", "#2B244040");
        Drawn.PutAround(canvas, glad, thing is "🍎" ? 190 : 256, high, size);
        if (thing is "🍎" && full > 2) Drawn.Fill(canvas, "M 300 380 H 500 L 488 470 H 312 Z", "#8A5836", "#6E432A");
        if (thing is "⭐") Drawn.Line(canvas, "M 314 270 V 352", "#FFFFFFC0", 5);
        for (var i = 0; i < rows; i++)
        {
            // Rabbit hangs on the lower line, and the last apples fall.
            var (y, sag) = (thing, i) switch
            {
                ("🥕", 0) => (104f, 14f),
                ("🥕", _) => (156, 96),
                ("🍎", _) => (132 + i * 62, -22),
                ("⭐", _) => (96 + i * 50, 40),
                _ => (158 + i * 43, -52),
            };
            float Y(float x) => y + sag * (1 - MathF.Pow((x - 256) / 242, 2));
            if (thing is "🥕" or "⭐") Drawn.Line(canvas, FormattableString.Invariant($"M 14 {y} Q 256 {y + sag * 2} 498 {y}"), "#FFFFFFC0", 5);
            for (var k = 0; k < 10; k++)
                if (i >= full)
                {
                    // Owl hasn't switched them on yet.
                    if (thing is "⭐") Ball(canvas, X(k), Y(X(k)), 9, 9, "#8893B8", "#6A7599");
                }
                else if (thing is "🎈")
                {
                    Drawn.Line(canvas, FormattableString.Invariant($"M {X(k)} {Y(X(k)) + 20} L {(k < 5 ? 212 : 300)} 352"), "#FFFFFF50", 2);
                    Ball(canvas, X(k), Y(X(k)), 21, 24, Scenic.Strong[i].Lighter(.3f), Scenic.Strong[i]);
                }
                // The last ten have fallen into a box.
                else if (thing is "🍎" && i == 2) Drawn.PutAround(canvas, thing, 324 + k % 5 * 38, 366 + k / 5 * 32, 42);
                else Drawn.PutAround(canvas, thing, X(k), Y(X(k)), thing is "🍎" ? 44 : 50);
        }
        if (thing is "🍎" && full > 2) Drawn.Fill(canvas, "M 300 418 H 500 L 488 480 H 312 Z", "#D9A06B", "#A9704A");
    }
}
