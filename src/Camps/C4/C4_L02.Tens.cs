/*
 * Paints pictures in which things are counted, such as ten shoes or ten candles, and builds the
 * lesson on 21, 30, 40 and 50. PaintTens ties each painter to a sprite name, and V3 reaches the
 * caterpillar painter through such a name alone, so the name and its parts must agree on both
 * sides. The shoes array links the two: V3 picks a shoe by its index, and the painter turns that
 * shoe back into an index to find the colour. On a canvas y grows downwards, in a scene upwards.
 */
using System.Globalization;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever there is comes in tens: ten shoes on each caterpillar, ten coconuts on each palm.
public sealed partial class C4_L02
{
    // Each caterpillar has shoes of its own kind.
    static readonly string[] shoes = ["👟", "👢", "🛼", "🥾", "👠"];

    /// <summary>
    /// The parts after the name reach a painter as "about": "heap/🥚/10" gives "🥚" and "10". A
    /// missing part, or a count that isn't a number, throws in the painter. Any second part of a
    /// birthday makes the length 2, and so puts its candles out.
    /// </summary>
    static void PaintTens()
    {
        // "shod-caterpillar/👟"
        Sprite.Paint("shod-caterpillar", 1024, (canvas, about) => Caterpillar(canvas, about[0]));
        // Coconuts hang close together, and lamps leave some room for their tree.
        Sprite.Paint("brown coconut", 128, canvas => Drawn.PutAround(canvas, Dyed("🟢", "#8A5836"), 64, 64, 124));
        Sprite.Paint("coloured lamp", 128, canvas =>
        {
            // The glow goes first, as the lamp has to lie on top of it. At 84 of 128 the lamp
            // leaves 22 on each side.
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
            // They stand in a ring, clockwise from the top: of ten, number 0 is at 512, 122 and
            // number 5 at 512, 902. The radius of 390 and half a thing, 105, make 495, which stays
            // inside the 512 there are. A count of 0 paints nothing.
            for (var i = 0; i < count; i++)
            {
                var (x, y) = (512 + 390 * MathF.Sin(i * MathF.Tau / count), 512 - 390 * MathF.Cos(i * MathF.Tau / count));
                // The ray runs from a quarter to three quarters of the way out, for number 0 from
                // y 414.5 to 219.5. The numbers have fractions, and a decimal comma would break
                // the path, hence Invariant. The thing is put on afterwards and may cover the
                // ray's end.
                Drawn.Line(canvas, FormattableString.Invariant($"M {(x + 1536) / 4} {(y + 1536) / 4} L {(x * 3 + 512) / 4} {(y * 3 + 512) / 4}"), "#FFE27A", 16);
                Drawn.PutAround(canvas, about[0], x, y, 210);
            }
        });
    }

    static void Caterpillar(SKCanvas canvas, string shoe)
    {
        // The place of the shoe in the array is also the place of its colour, so Strong needs a
        // colour for each shoe. A shoe that isn't in the array gives -1, which is no place in
        // Strong.
        Color skin = Strong[Array.IndexOf(shoes, shoe)];
        // From the tail to the head, so that each part overlaps the one behind it: they are 208
        // wide but only 162 apart.
        for (var i = 4; i >= 0; i--) Drawn.PutAround(canvas, Dyed("🟢", skin), 256 + i * 162, 548, 208);
        // Every second shoe stands 34 higher, at 616 instead of 650, like the feet of the far
        // side. The last one is at 962 and ends at 1021, just inside the 1024.
        for (var i = 9; i >= 0; i--) Drawn.PutAround(canvas, shoe, 206 + i * 84, 650 - i % 2 * 34, 118);
        Head(canvas, skin, 100, 560);
    }

    // Its head alone, with the feelers.
    static void Head(SKCanvas canvas, Color skin, float x, float y)
    {
        // The outline and the picture are both given from the middle of the head, so moving the
        // canvas moves them together. Without Restore all that is painted later would be shifted
        // too.
        canvas.Save();
        canvas.Translate(x, y);
        // The whole animal is painted at 450, and the outline lets only its head and feelers
        // through. Whoever changes the size or the offset has to fit the outline again.
        Drawn.Within(canvas, "M -106 -160 H 110 V -60 A 92 92 0 1 1 -92 0 Z", () => Drawn.Put(canvas, Dyed("🐛", skin), -106, -257, 450));
        canvas.Restore();
    }

    // Four, three, two and one are ten. Before a hen lie five and five.
    static void Heap(SKCanvas canvas, string thing, int count)
    {
        var isLow = thing is "🥚" or "🐥";
        // Rows are listed from the bottom up. Only 10, 5 and 4 have rows of their own, and any
        // other count paints three things, so a new count needs its own case here.
        int[] rows = count switch { 10 => isLow ? [5, 5] : [4, 3, 2, 1], 5 => [3, 2], 4 => [3, 1], _ => isLow ? [3] : [2, 1] };
        var apart = isLow ? 96 : 118;
        // Each row is centred on 256: four things 118 apart stand at 79, 197, 315 and 433, and the
        // three above them fall into the gaps.
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row]; i++) Drawn.PutAround(canvas, thing, 256 + (i - (rows[row] - 1) / 2f) * apart, 436 - row * 104, isLow ? 126 : 146);
    }

    // Five hang above and five below.
    static void Bananas(SKCanvas canvas, int count)
    {
        Drawn.PutAround(canvas, "monkey holds", 256, 150, 320);
        // Backwards, so that the lower five are painted first and the upper five hang over them.
        for (var i = count - 1; i >= 0; i--)
        {
            // From -2 to 2 in each five. It sets both the place and the tilt: -2 hangs 68 to the
            // left and turns by 26 degrees, which swings its tip further left, so the bunch
            // spreads like a fan.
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
        // Cream follows the front half of the rim, ten dabs from x 49 to 463. The root needs x
        // between 26 and 486, the ends of the cake. At 49 a dab is at y 371, and near the middle
        // at 404.
        for (var x = 49; x < 486; x += 46) Ball(canvas, x, 346 + 58 * MathF.Sqrt(1 - MathF.Pow((x - 256) / 230f, 2)), 26, 24, "#FFFFFF", "#FFE6C4");
        for (var i = 0; i < candles; i++)
        {
            // Up to five candles all stand in front, at 364. With more, the first five move back
            // to 296, and the others, painted later, stand before them.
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
        static Node Shade(float x, float y, float wide) => Oval(x, y, wide, wide * .07f, "#2B244048");
        // The lower shoes end about .19 of the picture below its middle, so lifting it by .184
        // puts the soles close to y.
        static Node Walker(int which, float x, float y, float size) => AsOne(
            Shade(x + size * .03f, y + size * .02f, size * .82f), Pic($"shod-caterpillar/{shoes[which]}", x, y + size * .184f, size).Floating());
        // Each row stands on a board above the one before. The middle of the first is at 0, 0.
        static Node Crowd(int count, Color boards, float dances = 0)
        {
            var (inARow, size, rise) = count switch { 3 => (1, 930f, 245f), 4 => (2, 710, 330), _ => (2, 710, 262) };
            // Whole division counts the rows above the ground: five in twos give 4 / 2 = 2, so the
            // top is at 524.
            var (wide, top) = (size * inARow + 90, (count - 1) / inARow * rise);
            return AsOne(
            [
                .. new[] { -.5f, .5f }.Select(side => Box(side * wide, top / 2 - 15, 36, top + 60, 14, boards.Darker(.1f), boards.Darker(.3f))),
                .. Enumerable.Range(0, count).Reverse().SelectMany(i =>
                {
                    // Who is the last stands alone.
                    var isLast = i == count - 1 || i % inARow == inARow - 1;
                    // Pairs stand at -358 and 358. The last of five has nobody beside it and goes
                    // to 0, as do all when there is one in a row.
                    var (x, y) = (i == count - 1 && i % inARow == 0 ? 0 : (i % inARow - (inARow - 1) / 2f) * 716, i / inARow * rise);
                    var walker = Walker(i, x, y, size);
                    for (var beat = 0; beat < 3; beat++) walker.Bobs(0, dances, .4f + beat + i * .15f);
                    // As they come in reverse, the last of a row is the first to be listed, and it
                    // brings the board for both. So the board comes before its walkers, and there
                    // is one for each row above the ground.
                    return y > 0 && isLast ? new[] { Plank(0, y - 14, wide, 44, boards), walker } : [walker];
                }),
            ]);
        }
        // Nearer ends where this one stands, at x, -350, and nearly as large, since .56 * 1.78 is
        // about 1. Change both together.
        static Node Near(Node crowd, float x = -215, float size = 1) => Group("near", x, -350, 0, 0, crowd).Sized(size);
        // A photo has room for all of them. Then they come nearer.
        static Node Nearer(Node crowd, float x = -215, float size = 1) => Group("near", 0, -330, 0, 0, Group("all", 0, 0, 0, 0, crowd).Sized(.56f)).Moves(x, -350, 0, .4f).Grows(size * 1.78f, 0, .4f);
        static Node Snail(float x, float y, float size) => Group("snail", x, y, 0, 0,
            Shade(size * .03f, size * .06f, size * .8f), Pic("🐌", size * .05f, size * .6f, size).Floating(), Pic("👟", 0, size * .18f, size * .62f).Floating());
        // Here y is the top of the hill, as the oval is 1800 high and its middle lies 900 lower.
        static Node Hill(float y) => Oval(0, y - 900, 3400, 1800, "#8FD66F", "#5DB85A");
        static Node InBed(Node who) => Group("bed", 660, 0, 0, 0, Pic("pillow", 0, -40, 760).Floating(), who, Duvet(0, -430, 640, 430, "#5E6FD0"));
        // Light falls on each dancer.
        static Node Lights(int count, float x, float y, float apart) => AsOne(Enumerable.Range(0, count).Select(i => Group("light", x + (i - (count - 1) / 2f) * apart, y, 0, 0,
            Cut(FormattableString.Invariant($"M -30 -1100 H 30 L {apart * .5f} 0 H {-apart * .5f} Z"), 1, Strong[i].Lighter(.6f).Fade(.45f), "#FFFFFF30"))));

        // The three lists go together by place: question, told page, photo. The shoes have to fit
        // the number: two caterpillars and the snail's one shoe make 21, and crowds of three, four
        // and five make 30, 40 and 50.
        return TellAndAsk(
        [
            new("21", "number 21", "Two tens and one: twenty-one shoes!", "Twenty, and one more. What number is it?"),
            new("30", "number 30", "Three tens. Thirty shoes can dance!", "Ten, twenty … What number comes next?"),
            new("40", "number 40", "Forty shoes! Who can tie them all?", "It's ten more than thirty."),
            new("50", "number 50", "Fifty shoes! Owl can't sleep.", "It's the biggest number. Five tens!"),
        ],
        [
            Told(new(Place.Garden), Hill(150), Walker(1, -330, 20, 1080), Walker(0, -220, -350, 1420), Snail(640, -60, 430).Bobs(0, 40, .8f)),
            Told(new(Place.Theatre), Lights(3, -215, -350, 470), Near(Crowd(3, "#A77BE8", 40)), Friend("mei", 690, Pose.Dance, 1.35f, -530)),
            Told(new(Place.Beach, Mood.Evening), Near(Crowd(4, "#F6D08C")), Friend("bear", 720, Pose.Head, 1.35f, -530).Feels(Feeling.Surprised)),
            Told(new(Place.Bedroom, Mood.Night), Near(Crowd(5, "#C98E5C", 24), -325, .84f), InBed(Friend("owl", 0, Pose.Ears, 1.4f, -500).Feels(Feeling.Tired))).Bare(),
        ],
        [
            // Who has one shoe is the first.
            View(Place.Garden, 1.3f, Mood.Day, Group("near", 0, -400, 0, 0, Group("all", 0, 400, 0, 0, Hill(150), Walker(1, 0, 70, 700), Walker(0, 0, -140, 820), Snail(-40, -390, 230).Leaves(.5f))).Moves(-380, -570, 0, .4f).Grows(1.3f, 0, .4f),
                Snail(600, -380, 540).Comes(.5f), Pic("🥇", 545, -195, 180).Floating().Comes(.9f)),
            View(Place.Theatre, 1.3f, Mood.Day, Lights(3, -215, -350, 470).Comes(.4f), Nearer(Crowd(3, "#A77BE8", 60)), Friend("mei", 690, Pose.Cheer, 1.1f, -430).Comes(.5f), Pic("🎶", 430, 330, 240).Comes(.8f)),
            // Somebody has eight arms.
            View(Place.Beach, 1.3f, Mood.Evening, Nearer(Crowd(4, "#F6D08C")), Pic("🐙", 720, -110, 500).Floating().Comes(.5f),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🎀", i % 2 * 716 - 760, i / 2 * 330 - 190, 120).Floating().Comes(.7f + i * .15f)))),
            View(Place.Bedroom, 1.3f, Mood.Night, Nearer(Crowd(5, "#C98E5C", 24), -325, .84f),
                InBed(AsOne(Friend("owl", 0, Pose.Stand, 1.4f, -500).Feels(Feeling.Asleep), Pic("🎧", 0, 30, 420).Floating())).Comes(.5f)).Bare(),
        ]);
    }
}
