/*
 * Cuts animals in two along a hand-drawn outline and offers the pieces to scenes as pictures that
 * are called by name. Paint goes through the table of outlines when the module loads and gives
 * every animal three pictures: without its part, the part alone, and a close look at it. Some of
 * them are then drawn by hand under the same names. Scenes don't touch the table: they ask PartOf
 * and Without for the words, and these must build the names just as Paint does.
 */
namespace Kestova.Camps;

/// <summary>Animals that can be taken apart: "🐘 without trunk", the "trunk of 🐘" alone, and "🐘 with trunk", a close look at it.</summary>
static class AnimalParts
{
    // The outline of each part in its animal's picture, in hundredths of that.
    static readonly (string Animal, string Part, string Outline)[] parts =
    [
        ("🐘", "trunk", "M 4 88 V 72 L 10 68 V 57 Q 12 50 17 49.6 Q 23 50 24.6 56 Q 24.4 60 23 62 L 21.6 70 V 88 Z"),
        ("🦈", "fin", "M 44 41 Q 50 28 60 24.5 Q 64.5 26 60.5 44 Q 53 38.5 44 41 Z"),
        ("🦆", "beak", "M 4.6 41 Q 8 36 18 35.6 Q 29 37 31 41 Q 26 47.4 16 47.4 Q 7 46.6 4.6 41 Z"),
        ("🐫", "hump", "M 53 28 H 88 V 60 Q 80 51.5 66 51.5 Q 58 51.5 53 49 Z"),
        ("🦀", "claws", "M 5 29 H 24 L 29 42 L 25 51 L 19 55 H 5 Z M 95 29 H 76 L 70.5 45 L 76 54 L 83 56 H 95 Z"),
        ("🐒", "tail", "M 74 12 H 97 V 50 L 80 61 L 75.5 53.5 Z"),
        ("🐇", "ears", "M 26 2 H 60 V 30 L 51 36 Q 44 30.5 30 34 L 26 26 Z"),
// All but his body.
        ("🦚", "feathers", "M 0 0 H 100 V 100 H 0 Z M 44 33 Q 32.4 36 32.4 46.7 Q 32.4 53 37.6 58 L 37.8 61 Q 35.6 70 37.5 76 Q 38.5 81 41 84 V 88 L 35 90 V 96 H 59 V 87 L 61 82 Q 64 83.4 68 83.4 Q 71.6 82 70.8 78 Q 68 66 59.2 61.5 L 58.6 57.8 Q 62.9 53 62.9 46.7 Q 62.9 36 52 33 Q 48 32 44 33 Z"),
        ("🐐", "horn", "M 26 2 H 66 V 16 L 48 28.5 Q 40 22.5 30 25.5 Z"),
        ("🐝", "wing", "M 25 26 V 6 H 41.5 L 43.6 10.6 L 39.6 14.4 L 37.4 20 L 36 26.6 L 30 25.5 Z M 40.6 28.2 L 41.4 21.6 L 44.4 16.6 L 48 15.6 L 53 11.8 L 60 18 L 60.5 24 L 55.3 37 L 53.2 36.8 L 47.5 31.6 Z M 66.5 51.6 L 55.3 37 L 60 24 Q 72 13 84 13.5 L 88 19.5 L 97 19.5 V 28 L 79 43.8 Z"),
    ];

    /// <summary>
    /// Two drawings with names of their own, beside "trunk of 🐘" and "claws of 🦀". Paint must have
    /// run before a scene asks for them.
    /// </summary>
    public const string Trunk = "a trunk without its elephant", Claw = "a large claw";

    /// <summary>The peacock is as round as everybody else.</summary>
    public static Sprite Whole(string animal) => animal == "🦚" ? "peacock stands" : animal;

    /// <summary>
    /// The text must stay the same as the name in Paint's loop: Without("🐐") gives "🐐 without
    /// horn", and under that name the picture was put down.
    /// </summary>
    public static string Without(string animal) => $"{animal} without {PartOf(animal)}";

    /// <summary>
    /// An animal that has no line in the table makes First throw, here and in Without.
    /// </summary>
    public static string PartOf(string animal) => parts.First(p => p.Animal == animal).Part;

    // Scenes may name them before anything else here runs.
    [ModuleInitializer]
    internal static void Paint()
    {
        // A constant, because Near is a static function and could not use a variable from outside.
        // Outlines count to 100 and pictures to 512, so 50 in an outline lies at 256.
        const int size = 512;
        SKRect all = new(0, 0, size, size);
        // The painters below keep the animal, part and outline of their own turn, whenever they
        // are run.
        foreach (var (animal, part, outline) in parts)
        {
            // Paints the whole animal through a stencil: Intersect leaves what is inside the
            // outline, Difference what is outside. Both halves come from the same picture in the
            // same place, so they fit together.
            void Draw(SKCanvas canvas, SKClipOperation side)
            {
                // Nothing is left of the fin's edge.
                using var path = SKPath.ParseSvgPathData(animal == "🦈" && side == SKClipOperation.Difference ? "M 43 39.6 L 40 30 L 56 20 L 68 22 L 66 40 L 60.6 45.2 Q 52 40.6 43 39.6 Z" : outline);
                path.Transform(SKMatrix.CreateScale(size / 100f, size / 100f));
                // The clip must end with this drawing, or what is painted afterwards would be cut
                // by it, too.
                canvas.Save();
                canvas.ClipPath(path, side, antialias: true);
                Whole(animal).Paint(canvas, all);
                canvas.Restore();
            }

            // The elephant has a picture of his own here and isn't cut. The duck and the peacock
            // are cut and then get something painted on; for the others the cut is enough.
            Sprite.Paint($"{animal} without {part}", size, canvas =>
            {
                // A trunk grows out of the middle of a face.
                if (animal == "🐘") ((Sprite)"elephant without trunk").Paint(canvas, all);
                else Draw(canvas, SKClipOperation.Difference);
                // And so does a beak.
                if (animal is not ("🦆" or "🦚")) return;
                // From here on one draws in hundredths, like the outlines. Nothing follows in this
                // painter, so the scale needn't be taken back.
                canvas.Scale(size / 100f);
                if (animal == "🦚")
                {
                    // His outline is the full square with the body as a hole, so that the cut
                    // leaves the body and nothing above it. These strokes start at 35, just inside
                    // the body's upper edge at 33, and stand up from there.
                    Drawn.Line(canvas, "M 45 35 L 42.5 25 M 47.6 35 V 25 M 50.2 35 L 52.6 25", "#3D63D8", 1.8f);
                    Drawn.Line(canvas, "M 42.5 24.6 V 24.4 M 47.6 24.6 V 24.4 M 52.6 24.6 V 24.4", "#5CCB98", 4.6f);
                    return;
                }
                // The cut has left a hole in the shape of the beak; the same outline, filled,
                // closes it exactly.
                Drawn.Fill(canvas, outline, "#31995A", "#2A7C55");
            });
            Sprite.Paint($"{part} of {animal}", size, canvas =>
            {
                // The peacock's outline is as large as the picture and would not be brought
                // nearer. A square from 20 to 100 and from 8 to 88 stands in for it: 80 wide, it
                // is drawn 1.25 times as large.
                Near(canvas, animal == "🦚" ? "M 20 8 H 100 V 88 H 20 Z" : outline, 1);
                if (animal == "🦚")
                {
                    // Where he was there are feathers, too.
                    canvas.Save();
                    // Only for the filling: Draw brings its path to 512 by itself, and with this
                    // scale still on it would be enlarged twice.
                    canvas.Scale(size / 100f);
                    Drawn.Fill(canvas, "M 34 44 Q 47 26 64 40 L 74 62 L 73 78 L 37 75 L 32 56 Z", "#4CC795", "#35A47C");
                    Drawn.Line(canvas, "M 47 43 V 43.2 M 40 56 V 56.2 M 54 56 V 56.2 M 47 68 V 68.2", "#FFC94A", 7);
                    // The same points as before with a thinner line: what is left of the yellow is
                    // a ring around the blue.
                    Drawn.Line(canvas, "M 47 43 V 43.2 M 40 56 V 56.2 M 54 56 V 56.2 M 47 68 V 68.2", "#2F5FD0", 4);
                    canvas.Restore();
                }
                // Comes after the filling, so that the real feathers lie over its edge.
                Draw(canvas, SKClipOperation.Intersect);
            });
            Sprite.Paint($"{animal} with {part}", size, canvas =>
            {
                // A card full of it; the rest of the animal is behind.
                using var sky = new SKPaint { IsAntialias = true, Color = (Color)"#D6F0FF" };
                using var edge = new SKRoundRect(new(6, 6, size - 6, size - 6), 70);
                // Stays on to the end, so the enlarged animal can't run out over the card's round
                // corners. The sky is painted before Near, while its square still fits the card.
                canvas.ClipRoundRect(edge, antialias: true);
                canvas.DrawRect(all, sky);
                Near(canvas, outline, part is "fin" or "beak" ? .5f : .74f);
                Draw(canvas, SKClipOperation.Difference);
                using var glow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 0, 7, 7, (Color)"#FF9A1F") };
                // The part is collected on a layer of its own, and the glow is made from that when
                // Restore puts it down. So it follows the cut edge and lies over the rest of the
                // animal, which must be painted first.
                canvas.SaveLayer(glow);
                Draw(canvas, SKClipOperation.Intersect);
                canvas.Restore();
            });
        }

        // What is small on its animal, or has an edge where it was taken off, is drawn large.
        Sprite.Paint("hump of 🐫", size, canvas =>
        {
            // The loop has already used this name and that of the claws for the cut-outs. These
            // drawings are meant instead, so they have to come after the loop.
            using var humps = SKPath.ParseSvgPathData("M 16 420 Q 24 96 136 90 Q 226 92 256 270 Q 286 92 376 90 Q 488 96 496 420 Q 256 486 16 420 Z");
            Clay.Fill(canvas, humps, "#C99270", "#9C6448", isWood: false);
            Drawn.Line(canvas, "M 84 220 Q 100 142 140 138 M 326 210 Q 340 142 380 138", "#E2B08E", 20);
        });
        Sprite.Paint(Claw, size, canvas => Pincer(canvas));
        Sprite.Paint("claws of 🦀", size, canvas =>
        {
            // The pincer lies to the right of zero. From the middle, at 256, one goes to the
            // right, and after the scale of -1 the second goes to the left as its mirror image.
            canvas.Translate(size / 2f, 130);
            canvas.Scale(.52f);
            Pincer(canvas);
            canvas.Scale(-1, 1);
            Pincer(canvas);
        });
        Sprite.Paint(Trunk, size, canvas =>
        {
            // First the dark lines, then the same way again in a lighter colour and 18 to 20
            // thinner, which leaves an edge. The light ones lie a little up and to the left, so
            // the edge is wider below on the right.
            Drawn.Line(canvas, "M 250 88 V 89", "#8F86C8", 172);
            Drawn.Line(canvas, "M 250 60 Q 196 250 262 350 Q 330 446 410 366", "#8F86C8", 116);
            Drawn.Line(canvas, "M 248 84 V 85", "#BDB9EA", 154);
            Drawn.Line(canvas, "M 246 60 Q 192 250 258 346 Q 326 440 406 362", "#BDB9EA", 96);
            Drawn.Line(canvas, "M 196 130 q 46 22 96 8 M 182 200 q 46 24 96 10 M 190 272 q 40 20 84 -4 M 240 350 q 40 6 66 -36", "#9D95D2", 9);
        });
        Sprite.Paint("caravan", () => [Pic("🦆", 88, 48, 150), Pic("🐫", 0, -50, 500), Pic("🐥", -85, 207, 90), Pic("🐤", 70, 143, 80), Pic("🐣", 120, 92, 80)]);

        static void Pincer(SKCanvas canvas)
        {
            // The arm comes first, so that the claw covers its end.
            Drawn.Line(canvas, "M 60 470 Q 70 380 150 360", "#C22A33", 74);
            Drawn.Fill(canvas, "M 120 410 Q 20 300 100 170 Q 180 40 350 36 Q 410 40 414 84 Q 290 110 262 222 Q 370 150 470 190 Q 486 250 420 310 Q 330 410 220 424 Q 150 430 120 410 Z", "#FF7A5E", "#C9303A");
            Drawn.Line(canvas, "M 112 250 Q 140 150 230 100", "#FFB8A0", 20);
        }

        // The part comes to the middle and fills this share of the picture.
        static void Near(SKCanvas canvas, string outline, float share)
        {
            using var path = SKPath.ParseSvgPathData(outline);
            var box = path.TightBounds;
            // What stands last works first: the middle of the box goes to zero, is enlarged there,
            // and then comes to the middle of the picture. In another order the scale would push
            // the part away from it.
            canvas.Translate(size / 2f, size / 2f);
            // The longer side decides, so that the part fits both ways. The horn's box is 40 wide
            // and 26.5 high: a share of 1 enlarges it 2.5 times, a share of .74 only 1.85 times.
            canvas.Scale(share * 100 / Math.Max(box.Width, box.Height));
            canvas.Translate(-box.MidX * size / 100, -box.MidY * size / 100);
        }
    }
}
