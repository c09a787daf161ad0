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
        // "crates/🍎/21"
        Sprite.Paint("crates", 1024, (canvas, about) => Tens(canvas, about[0], int.Parse(about[1], System.Globalization.CultureInfo.InvariantCulture)));
        Sprite.Paint("snowball", 128, canvas =>
        {
            Ball(canvas, 64, 64, 60, 60, "#FFFFFF", "#A9C6E8");
            Ball(canvas, 54, 50, 38, 36, "#FFFFFF", "#F4F9FF");
        });
        // "runner/21"
        Sprite.Paint("runner", 512, (canvas, about) => PaintRunner(canvas, about[0]));
        // Ten in each row: "rows/🍎/5/3" are three of five rows. Whoever gets them stands below.
        Sprite.Paint("rows", 512, (canvas, about) =>
        {
            const float apart = 51;
            var (rows, full) = (about[1][0] - '0', about[2][0] - '0');
            var glad = about[0] switch { "🥕" => Doing("rabbit", Pose.Cheer), "🍎" => "horse laughs", "⭐" => Doing("owl", Pose.Cheer), _ => Doing("mouse", Pose.Cheer) };
            if (about[0] != "🎈")
                foreach (var x in new[] { 28, 504 }) Drawn.Line(canvas, $"M {x} 96 L {x} 486", "#C98B55", 13);
            Drawn.PutAround(canvas, glad, 256, 396, 196);
            for (var i = 0; i < full; i++)
            {
                if (about[0] == "🎈")
                {
                    // Ten in a bunch.
                    var (x, top) = (74 + i * 91, 118 + i % 2 * 100);
                    Drawn.Line(canvas, $"M {x} {top + 90} L {(i < 3 ? 208 : 304)} 350", "#FFFFFF", 4);
                    foreach (var k in Enumerable.Range(0, 10))
                    {
                        var (across, down) = k < 3 ? (k - 1f, 0) : k < 7 ? (k - 4.5f, 1) : (k - 8f, 2);
                        Drawn.PutAround(canvas, about[0], x + across * 27, top + down * 37, 62);
                    }
                    continue;
                }
                // All of them hang on a line.
                var y = 114 + (i + (4 - rows) / 2f) * apart;
                const float sag = 14;
                Drawn.Line(canvas, FormattableString.Invariant($"M 28 {y - sag} Q 266 {y + sag * 1.6f} 504 {y - sag}"), "#FFFFFFC0", 5);
                for (var k = 0; k < 10; k++) Drawn.PutAround(canvas, about[0], 50 + k * 48, y + sag * (.3f - MathF.Pow((k - 4.5f) / 4.5f, 2)), 50);
            }
        });
    }

    // Ten in each box, side by side, so that everybody can count them. The boxes stand on one another, and what is left over lies on top.
    static void Tens(SKCanvas canvas, string thing, int count)
    {
        const float high = 56;
        canvas.Scale(2);
        var (boxes, more) = (count / 10, count % 10);
        for (var i = 0; i < more; i++) Put(256 + (i - (more - 1) / 2f) * 58, 500 - boxes * high - 26, 62);
        for (var i = 0; i < boxes; i++)
        {
            Crate(canvas, 256, 500 - i * high, 504, high, "#D9985E", "#9ED8E3");
            for (var k = 0; k < 10; k++) Put(256 + (k - 4.5f) * 49, 500 - (i + .5f) * high, 47);
        }

        void Put(float x, float y, float size)
        {
            if (thing == "🥕") Upright(canvas, x, y, size);
            else Drawn.PutAround(canvas, thing, x, y, size);
        }
    }

    // From its lower edge. It is open in front.
    static void Crate(SKCanvas canvas, float x, float bottom, float wide, float high, Color rim, Color inside)
    {
        string Box(float by) => FormattableString.Invariant($"M {x - wide / 2 + by} {bottom - high + by} H {x + wide / 2 - by} V {bottom - by} H {x - wide / 2 + by} Z");
        Drawn.Fill(canvas, Box(1), rim.Lighter(.15f), rim.Darker(.1f));
        Drawn.Fill(canvas, Box(8), inside, inside.Lighter(.1f));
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
