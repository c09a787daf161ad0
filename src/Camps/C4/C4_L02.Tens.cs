using System.Globalization;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever there is comes in tens: ten shoes on each caterpillar, ten coconuts on each palm.
public sealed partial class C4_L02
{
    // Each caterpillar has shoes of its own kind.
    static readonly string[] shoes = ["👟", "👢", "🛼", "🥾", "👠"];

    static void PaintTens()
    {
        // "shod-caterpillar/👟" walks. "dancer/👟" stands upright, and "flyer/👟" is a butterfly in its shoes.
        Sprite.Paint("shod-caterpillar", 1024, (canvas, about) => Caterpillar(canvas, about[0]));
        Sprite.Paint("dancer", 1024, (canvas, about) => Dancer(canvas, about[0], flies: false));
        Sprite.Paint("flyer", 1024, (canvas, about) => Dancer(canvas, about[0], flies: true));
        // Coconuts hang close together, and lamps leave some room for their tree.
        Sprite.Paint("brown coconut", 128, canvas => Drawn.PutAround(canvas, Dyed("🟢", "#8A5836"), 64, 64, 124));
        Sprite.Paint("coloured lamp", 128, canvas =>
        {
            Drawn.PutAround(canvas, "soft light", 64, 64, 128);
            Drawn.PutAround(canvas, Dyed("🟢", "#FFC93C"), 64, 64, 84);
        });
        // "heap/🥚/10"
        Sprite.Paint("heap", 512, (canvas, about) => Heap(canvas, about[0], int.Parse(about[1], CultureInfo.InvariantCulture)));
        // "monkey with bananas/10"
        Sprite.Paint("monkey with bananas", 512, (canvas, about) => Bananas(canvas, int.Parse(about[0], CultureInfo.InvariantCulture)));
        // "birthday/10", "birthday/10/out"
        Sprite.Paint("birthday", 512, (canvas, about) => Cake(canvas, int.Parse(about[0], CultureInfo.InvariantCulture), about.Length == 1));
        // "fireworks/🍓/10"
        Sprite.Paint("fireworks", 1024, (canvas, about) =>
        {
            var count = int.Parse(about[1], CultureInfo.InvariantCulture);
            for (var i = 0; i < count; i++)
            {
                var (x, y) = (512 + 390 * MathF.Sin(i * MathF.Tau / count), 512 - 390 * MathF.Cos(i * MathF.Tau / count));
                Drawn.Line(canvas, FormattableString.Invariant($"M {(x + 1536) / 4} {(y + 1536) / 4} L {(x * 3 + 512) / 4} {(y * 3 + 512) / 4}"), "#FFE27A", 16);
                Drawn.PutAround(canvas, about[0], x, y, 210);
            }
        });
    }

    static void Caterpillar(SKCanvas canvas, string shoe)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        for (var i = 4; i >= 0; i--) Drawn.PutAround(canvas, Dyed("🟢", skin), 256 + i * 162, 548, 208);
        for (var i = 9; i >= 0; i--) Drawn.PutAround(canvas, shoe, 214 + i * 82, 650 - i % 2 * 12, 100);
        Head(canvas, skin, 100, 560);
    }

    // Its head alone, with the feelers.
    static void Head(SKCanvas canvas, Color skin, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Drawn.Within(canvas, "M -106 -160 H 110 V -60 A 92 92 0 1 1 -92 0 Z", () => Drawn.Put(canvas, Dyed("🐛", skin), -106, -257, 450));
        canvas.Restore();
    }

    // Five shoes at each side, or on each wing.
    static void Dancer(SKCanvas canvas, string shoe, bool flies)
    {
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        if (flies) Drawn.PutAround(canvas, "🦋", 512, 600, 900);
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = flies ? (512, 830 - i * 112) : (512 + 28 * MathF.Sin(i * 1.6f), 886 - i * 134);
            if (!flies) Drawn.PutAround(canvas, Dyed("🟢", skin), x, y, 226);
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Save();
                canvas.Translate(x + side * (flies ? 240 : 156), y + 14);
                canvas.Scale(side, 1);
                Drawn.PutAround(canvas, shoe, 0, 0, 150);
                canvas.Restore();
            }
        }
        if (!flies) Head(canvas, skin, 512, 200);
    }

    // Four, three, two and one are ten. Before a hen lie five and five.
    static void Heap(SKCanvas canvas, string thing, int count)
    {
        var isLow = thing is "🥚" or "🐥";
        int[] rows = count switch { 10 => isLow ? [5, 5] : [4, 3, 2, 1], 5 => [3, 2], 4 => [3, 1], _ => isLow ? [3] : [2, 1] };
        var apart = isLow ? 96 : 118;
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row]; i++) Drawn.PutAround(canvas, thing, 256 + (i - (rows[row] - 1) / 2f) * apart, 436 - row * 104, isLow ? 126 : 146);
    }

    // Five hang above and five below.
    static void Bananas(SKCanvas canvas, int count)
    {
        Drawn.PutAround(canvas, "monkey holds", 256, 150, 320);
        for (var i = count - 1; i >= 0; i--)
        {
            var side = i % 5 - 2;
            canvas.Save();
            canvas.Translate(256 + side * 34, i < 5 ? 216 : 336);
            canvas.RotateDegrees(side * -13);
            Drawn.Fill(canvas, "M -8 0 H 10 Q 40 80 12 156 Q 0 166 -10 156 Q -38 80 -8 0 Z", i < 5 ? "#FFE768" : "#FFD23E", "#EFA822");
            Ball(canvas, 0, 160, 10, 7, "#7A4A2C", "#5E3720");
            canvas.Restore();
        }
    }

    // Five candles at the back and five in front.
    static void Cake(SKCanvas canvas, int candles, bool burns)
    {
        Drawn.Fill(canvas, "M 26 330 V 446 A 230 58 0 0 0 486 446 V 330 Z", "#FFB6CC", "#E8789F");
        Ball(canvas, 256, 330, 230, 70, "#FFF9EC", "#FFE6C4");
        for (var x = 49; x < 486; x += 46) Ball(canvas, x, 346 + 58 * MathF.Sqrt(1 - MathF.Pow((x - 256) / 230f, 2)), 26, 24, "#FFFFFF", "#FFE6C4");
        for (var i = 0; i < candles; i++)
        {
            var (x, y) = (i < 5 ? 96 + i * 80 : 96 + (i - 5) * 80, i < 5 && candles > 5 ? 296 : 364);
            Drawn.Line(canvas, $"M {x} {y} V {y - 92}", Strong[i % 5].Lighter(.2f), 22);
            if (burns) Drawn.PutAround(canvas, "🔥", x, y - 134, 76);
            else Drawn.PutAround(canvas, "💨", x, y - 130, 50);
        }
    }

    // Each caterpillar has ten shoes.
    public Node V3()
    {
        // A page that is told is seen from so near.
        static Node Told(Backdrop place, params IEnumerable<IPiece?> all) => Page(place, Group("told", 155, -107, 0, 0, all).Sized(1 / 1.45f));
        // A photo has room for all of them. Then they come nearer.
        static Node Nearer(float size, float x, float y, params IEnumerable<Node> all) => Group("near", 0, -400, 0, 0, Group("all", 0, 400, 0, 0, all)).Moves(x, y, 0, .4f).Grows(size, 0, .4f);
        static Node Shade(float x, float y, float wide) => Oval(x, y, wide, wide * .07f, "#2B244048");
        static Node Walker(int which, float x, float y, float size) => AsOne(
            Shade(x + size * .03f, y + size * .02f, size * .82f), Pic($"shod-caterpillar/{shoes[which]}", x, y + size * .184f, size).Floating());
        static Node Dancers(int count, float x, float y, float apart, Func<Node, int, Node>? does = null) => AsOne(Enumerable.Range(0, count).Select(i =>
        {
            var (at, size) = (x + (i - (count - 1) / 2f) * apart, apart * 2.2f);
            var dancer = Pic($"dancer/{shoes[i]}", at, y + size * .47f, size).Floating();
            return AsOne(Shade(at, y + 6, apart * .8f), does?.Invoke(dancer, i) ?? dancer);
        }));
        static Node Snail(float x, float y, float size) => Group("snail", x, y, 0, 0,
            Shade(size * .03f, size * .06f, size * .8f), Pic("🐌", size * .05f, size * .6f, size).Floating(), Pic("👟", 0, size * .18f, size * .62f).Floating());
        static Node Hill(float y) => Oval(0, y - 900, 3400, 1800, "#8FD66F", "#5DB85A");
        static Node InBed(Node who) => Group("bed", 660, 0, 0, 0, Pic("pillow", 0, -40, 760).Floating(), who, Duvet(0, -430, 640, 430, "#5E6FD0"));
        // Light falls on each dancer.
        static Node Lights(int count, float x, float y, float apart) => AsOne(Enumerable.Range(0, count).Select(i => Group("light", x + (i - (count - 1) / 2f) * apart, y, 0, 0,
            Cut(FormattableString.Invariant($"M -30 -1100 H 30 L {apart * .5f} 0 H {-apart * .5f} Z"), 1, Strong[i].Lighter(.6f).Fade(.45f), "#FFFFFF30"))));

        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "It's ten more than thirty."),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's the biggest number. Five tens!"),
        ],
        [
            Told(new(Place.Garden), Hill(150), Walker(1, -330, 20, 1080), Walker(0, -220, -350, 1420), Snail(640, -60, 430).Bobs(0, 40, .8f)),
            Told(new(Place.Theatre), Lights(3, -340, -380, 380), Dancers(3, -340, -370, 380, (d, i) => d.Bobs(0, 60, .3f + i * .2f).Bobs(0, 60, 1.3f + i * .2f)),
                Friend("mei", 640, Pose.Dance, 1.35f, -530)),
            Told(new(Place.Beach, Mood.Evening), Dancers(4, -300, -360, 320), Friend("bear", 660, Pose.Head, 1.35f, -530).Feels(Feeling.Surprised)),
            Told(new(Place.Bedroom, Mood.Night), Dancers(5, -305, -340, 262, (d, i) => d.Bobs(0, 30, .3f + i * .15f).Bobs(0, 30, 1.3f + i * .15f)),
                InBed(Friend("owl", 0, Pose.Ears, 1.4f, -500).Feels(Feeling.Tired))).Bare(),
        ],
        [
            // Who has one shoe is the first.
            View(Place.Garden, 1.3f, Mood.Day, Nearer(1.3f, -380, -570, Hill(150), Walker(1, 0, 70, 700), Walker(0, 0, -140, 820), Snail(-40, -390, 230).Leaves(.5f)),
                Snail(600, -380, 540).Comes(.5f), Pic("🥇", 545, -195, 180).Floating().Comes(.9f)),
            // Who has wings can dance in the air.
            View(Place.Theatre, 1.3f, Mood.Day, Nearer(1.3f, -130, -400, Lights(3, 0, -380, 270), Dancers(3, 0, -370, 270, (d, _) => d.Leaves(.6f))),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic($"flyer/{shoes[i]}", -650 + i * 520, -130 + i % 2 * 130, 590).Floating().Appears(.6f).Bobs(0, 90, .8f + i * .2f, .5f)))),
            // Somebody has eight arms.
            View(Place.Beach, 1.3f, Mood.Evening, Nearer(1.4f, -200, -400, Dancers(4, 0, -370, 205)), Pic("🐙", 690, -110, 560).Floating().Comes(.5f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🎀", -630 + i * 287, 45, 130).Floating().Comes(.7f + i * .15f)))),
            View(Place.Bedroom, 1.3f, Mood.Night, Nearer(1.45f, -310, -400, Dancers(5, 0, -370, 168)),
                InBed(AsOne(Friend("owl", 0, Pose.Stand, 1.4f, -500).Feels(Feeling.Asleep), Pic("🎧", 0, 30, 420).Floating())).Comes(.5f)).Bare(),
        ]);
    }
}
