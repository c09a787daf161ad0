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

    public override Phrase[] Phrases => [("I am number thirty-five.", "blackboard 35"), ("What number is it?", "❓")];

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
        alive.Add(Group("aside", -290, 0, 0, 0, alive.Children[0]).Sized(.5f));
        (reward.Position, reward.Size) = (new(345, 130), new(1150, 1150));
        var picture = reward.Below<Picture>()!.Node;
        picture.Remove(picture.Get<Acts>()!);
        (picture.Position, picture.Size) = (default, new(1150, 1150));
        reward.Add(new RowByRow());
        // Each is counted where it comes from.
        return scene.In(new[] { Place.Farm, Place.Garden, Place.Night, Place.Party }.Select(where => (Landscape(new(where), 1.3f, 0, 40), Landscape(new(where), 1.3f, 0, 40))));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("carrots", 512, (canvas, about) => Tens(canvas, "🥕", int.Parse(about[0], System.Globalization.CultureInfo.InvariantCulture)));
        Sprite.Paint("tens", 512, (canvas, about) => Tens(canvas, about[0], int.Parse(about[1], System.Globalization.CultureInfo.InvariantCulture)));
        // "runner/21"
        Sprite.Paint("runner", 512, (canvas, about) => PaintRunner(canvas, about[0]));
        // Ten in each row: "rows/🍎/5/3" are three of five rows. Whoever gets them stands below.
        Sprite.Paint("rows", 512, (canvas, about) =>
        {
            const float apart = 51;
            var (rows, full) = (about[1][0] - '0', about[2][0] - '0');
            var glad = about[0] switch { "🥕" => Doing("rabbit", Pose.Cheer), "🍎" => "horse laughs", "⭐" => Doing("owl", Pose.Cheer), _ => Doing("pip", Pose.Cheer) };
            Drawn.PutAround(canvas, glad, 256, 440, 120);
            for (var i = 0; i < full; i++)
            {
                if (about[0] == "🎈")
                {
                    // Ten in a bunch.
                    var (x, top) = (58 + i * 99, 170 + i % 2 * 110);
                    foreach (var k in Enumerable.Range(0, 10))
                    {
                        var (across, down) = k < 3 ? (k - 1f, 0) : k < 7 ? (k - 4.5f, 1) : (k - 8f, 2);
                        Drawn.PutAround(canvas, about[0], x + across * 30, top + down * 38, 66);
                    }
                    continue;
                }
                // All of them hang on a line.
                var y = 236 + (i - (rows - 1) / 2f) * apart;
                const float sag = 14;
                Drawn.Line(canvas, FormattableString.Invariant($"M 4 {y - sag} Q 256 {y + sag * 1.6f} 508 {y - sag}"), "#FFFFFFC0", 5);
                for (var k = 0; k < 10; k++) Drawn.PutAround(canvas, about[0], 26 + k * apart, y + sag * (.3f - MathF.Pow((k - 4.5f) / 4.5f, 2)), 50);
            }
        });
    }

    // Ten in each box, side by side, so that everybody can count them. The boxes stand on one another, and what is left over lies on top.
    static void Tens(SKCanvas canvas, string thing, int count)
    {
        const float high = 92;
        var (boxes, more) = (count / 10, count % 10);
        if (count == 50)
        {
            // Mouse looks out behind the last ten.
            Doing("mouse", Pose.Cheer).Paint(canvas, SKRect.Create(130, -10, 250, 250));
            canvas.Scale(.86f, .86f, 256, 512);
        }
        for (var i = 0; i < more; i++) One(canvas, thing, 256 + (i - (more - 1) / 2f) * 74, 500 - boxes * high - 36, 104);
        for (var i = boxes - 1; i >= 0; i--) Crate(canvas, thing, 256, 500 - i * high);
    }

    // From its lower edge. It is open in front.
    static void Crate(SKCanvas canvas, string thing, float x, float bottom)
    {
        string Box(float left, float top, float right, float low) => FormattableString.Invariant($"M {x + left} {bottom + top} H {x + right} V {bottom + low} H {x + left} Z");
        Drawn.Fill(canvas, Box(-252, -90, 252, 0), "#F0BE84", "#C98E5C");
        Drawn.Fill(canvas, Box(-243, -82, 243, -9), "#6B4228", "#85553A");
        for (var i = 0; i < 10; i++) One(canvas, thing, x + (i - 4.5f) * 48, bottom - 45, thing == "🥕" ? 68 : 60);
    }

    static void One(SKCanvas canvas, string thing, float x, float y, float size)
    {
        if (thing == "🥕") Upright(canvas, x, y, size);
        else Drawn.PutAround(canvas, thing, x, y, size * .82f);
    }

    static void Upright(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(-45);
        ((Sprite)"🥕").Paint(canvas, SKRect.Create(-size / 2, -size / 2, size, size));
        canvas.Restore();
    }
}
