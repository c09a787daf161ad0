using System.Globalization;

namespace Kestova.Camps;

// Whatever there is comes in tens: ten shoes on each caterpillar, ten coconuts on each palm.
public sealed partial class C4_L02
{
    // Each caterpillar has shoes of its own kind.
    static readonly string[] shoes = ["👟", "👢", "🛼", "🥾", "👠"];

    static void PaintTens()
    {
        // "half a caterpillar/👟" and "caterpillar's head/👟"
        Sprite.Paint("half a caterpillar", 1024, (canvas, about) => Five(canvas, about[0]));
        Sprite.Paint("caterpillar's head", 256, (canvas, about) => Head(canvas, Skin(about[0]), 128, 162));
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

    static Color Skin(string shoe) => Strong[Array.IndexOf(shoes, shoe)];

    // Five shoes side by side, as large as they can be, and a part of its body for each. They stand in the middle of the picture.
    static void Five(SKCanvas canvas, string shoe)
    {
        canvas.Translate(512, 512);
        canvas.Scale(1024 / Half);
        // Trainers are lower than boots.
        var (worn, size, low) = shoe == shoes[0] ? (Dyed(shoe, "#3DB8FF"), 128, 24) : (shoe, 120, 0);
        foreach (var x in SideBySide(5, 100)) Drawn.PutAround(canvas, Dyed("🟢", Skin(shoe)), x, low / 2 - 88, 100);
        foreach (var x in SideBySide(5, 100)) Drawn.PutAround(canvas, worn, x, low - 52, size);
    }

    // Ten shoes in a row, or five on each of two floors. It stands at x, y, and "step" is the room of a shoe.
    static Node Walker(int which, float x, float y, float step, bool isTall = false)
    {
        Sprite five = $"half a caterpillar/{shoes[which]}";
        return Group("walker", x, y, 0, 0,
        [
            .. isTall ? [Pic(five, 57, 0, Half).Floating(), Pic(five, 57, Floor, Half)]
                : new[] { Shade(0, 0, 1130), Pic(five, -193, 0, Half).Floating(), Pic(five, 307, 0, Half).Floating() },
            Pic($"caterpillar's head/{shoes[which]}", isTall ? -246 : -496, 83, 165),
        ]).Sized(step / 100);
    }

    const float Half = 620;

    const float Floor = 112;

    static Node Shade(float x, float y, float wide) => Oval(x, y, wide, 36, "#2B244048");

    // Its head alone, with the feelers.
    static void Head(SKCanvas canvas, Color skin, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Drawn.Within(canvas, "M -106 -160 H 110 V -60 A 92 92 0 1 1 -92 0 Z", () => Drawn.Put(canvas, Dyed("🐛", skin), -106, -257, 450));
        canvas.Restore();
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
        // Each stands on a board above the one before. The middle of the first is at 0, 0.
        static Node Crowd(int count, float step, float rise, Color boards, float dances = 0)
        {
            var (wide, top) = (step * 11.2f + 60, (count - 1) * rise);
            return AsOne(
            [
                .. new[] { -.5f, .5f }.Select(side => Box(side * wide, top / 2 - 15, 36, top + 60, 14, boards.Darker(.1f), boards.Darker(.3f))),
                .. Enumerable.Range(0, count).Reverse().SelectMany(i =>
                {
                    var walker = Walker(i, 0, i * rise, step);
                    for (var beat = 0; beat < 3; beat++) walker.Bobs(0, dances, .4f + beat + i * .15f);
                    return i > 0 ? new[] { Plank(0, i * rise - 14, wide, 30, boards), walker } : [walker];
                }),
            ]);
        }
        static Node Near(Node crowd, float x = -225) => Group("near", x, -365, 0, 0, crowd);
        // A photo is narrow and tall. They stand on each other there, and then go to their boards.
        static Node Tower(int count, float step) =>
            AsOne([Shade(0, -500, step * 6.3f), .. Enumerable.Range(0, count).Select(i => Walker(i, 0, i * 2 * Floor * step / 100 - 500, step, true))]).Leaves(.1f);
        static Node Snail(float x, float y, float size) => Group("snail", x, y, 0, 0,
            Shade(size * .03f, size * .06f, size * .8f), Pic("🐌", size * .05f, size * .6f, size).Floating(), Pic("👟", 0, size * .18f, size * .62f));
        static Node Hill(float y) => Oval(0, y - 900, 3400, 1800, "#8FD66F", "#5DB85A");
        static Node InBed(Node who) => Group("bed", 660, 0, 0, 0, Pic("pillow", 0, -40, 760).Floating(), who, Duvet(0, -430, 640, 430, "#5E6FD0"));
        // Light falls on each dancer.
        static Node Lights(int count, float x, float y, float apart) => AsOne(Enumerable.Range(0, count).Select(i => Group("light", x + (i - (count - 1) / 2f) * apart, y, 0, 0,
            Cut(FormattableString.Invariant($"M -30 -1100 H 30 L {apart * .5f} 0 H {-apart * .5f} Z"), 1, Strong[i].Lighter(.6f).Fade(.45f), "#FFFFFF30"))));

        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "Thirty, and one more ten! What number is it?"),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's a very big number. Five tens!"),
        ],
        [
            Told(new(Place.Garden), Hill(150), Walker(1, -250, -20, 118), Walker(0, -235, -340, 124), Snail(640, -60, 430).Bobs(0, 40, .8f)),
            Told(new(Place.Theatre), Lights(3, -215, -350, 470), Near(Crowd(3, 122, 240, "#A77BE8", 40)), Friend("mei", 690, Pose.Dance, 1.35f, -530)),
            Told(new(Place.Beach, Mood.Evening), Near(Crowd(4, 120, 183, "#F6D08C")), Friend("bear", 720, Pose.Head, 1.35f, -530).Feels(Feeling.Surprised)),
            Told(new(Place.Bedroom, Mood.Night), Near(Crowd(5, 102, 146, "#C98E5C", 12), -350), InBed(Friend("owl", 0, Pose.Ears, 1.4f, -500).Feels(Feeling.Tired))).Bare(),
        ],
        [
            // Who has one shoe is the first.
            View(Place.Garden, Mood.Day, 1.3f, Hill(150), Tower(2, 125), Snail(0, 70, 330).Leaves(.1f),
                AsOne(Walker(1, -265, -20, 112), Walker(0, -275, -345, 118)).Comes(.1f), Snail(620, -380, 520).Comes(.5f), Pic("🥇", 565, -200, 180).Comes(.9f)),
            View(Place.Theatre, Mood.Day, 1.3f, Lights(3, -215, -350, 470).Comes(.4f), Tower(3, 130), Near(Crowd(3, 122, 240, "#A77BE8", 60)).Comes(.1f), Friend("mei", 690, Pose.Cheer, 1.1f, -430).Comes(.5f), Pic("🎶", 430, 330, 240).Comes(.8f)),
            // Somebody has eight arms.
            View(Place.Beach, Mood.Evening, 1.3f, Tower(4, 108), Near(Crowd(4, 120, 183, "#F6D08C")).Comes(.1f), Pic("🐙", 720, -110, 500).Comes(.5f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🎀", -745, i * 183 - 215, 110).Comes(.7f + i * .15f)))),
            View(Place.Bedroom, Mood.Night, 1.3f, Tower(5, 88), Near(Crowd(5, 102, 146, "#C98E5C", 12), -350).Comes(.1f),
                InBed(AsOne(Friend("owl", 0, Pose.Stand, 1.4f, -500).Feels(Feeling.Asleep), Pic("🎧", 0, 30, 420))).Comes(.5f)).Bare(),
        ]);
    }
}
