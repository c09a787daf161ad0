/*
 * Makes patches of bare fur or skin that can cover the eyes, brows and mouth of a head. Of and
 * Prepare share one dictionary of lazy entries, so a head is worked out once, whoever asks first.
 * The constructor goes one of two ways: a turned face has its patches cut from a ready picture
 * without a face, and a flat one is painted at 256 by 256 pixels and handed to Wipe for each
 * place. Wipe marks the pixels to replace, lets Begin fill them roughly from their rows, and then
 * evens them out from the rim inwards.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What a head has below its eyes, brows and mouth: fur or skin. Heads formed in space have a picture of it; else it is painted from what is around. Only these patches are kept.</summary>
sealed class CleanHead
{
    /// <summary>
    /// A flat head is worked on in a square of Side pixels, whatever its size on the screen. Rounds
    /// is a fixed number of passes; nothing checks whether the colours have settled earlier.
    /// </summary>
    const int Side = 256, Rounds = 60;
    /// <summary>
    /// Above 1 a pixel goes past the mean of its neighbours, which evens out large spots in fewer
    /// rounds; from 2 on, this way of relaxing no longer settles. A value of 100 with a mean of 120
    /// becomes 100 + 20 * 1.85 = 137.
    /// </summary>
    const float Pull = 1.85f;

    /// <param name="Place">Where it lies in the picture, as fractions.</param>
    public readonly record struct Patch(SKImage Image, SKRect Place);

    /// <summary>
    /// The left one comes first, then the right. Brows is empty for a flat head, and for a turned
    /// one whose face.Brow is 0.
    /// </summary>
    public readonly Patch[] Eyes, Brows;
    public readonly Patch Mouth;

    /// <summary>
    /// Two threads may each make a Lazy for the same head, but the dictionary keeps one, and that
    /// one runs its constructor only once. Entries are never removed.
    /// </summary>
    static readonly ConcurrentDictionary<Sprite, Lazy<CleanHead>> known = new();

    /// <summary>
    /// Only the head is the key: the face given with the first request is used, and a later,
    /// different one is ignored. Nothing is painted until Value is read.
    /// </summary>
    static Lazy<CleanHead> Find(Sprite head, Face face) => known.GetOrAdd(head, h => new(() => new(h, face)));

    /// <summary>
    /// Paints on the calling thread if nobody has begun, and waits if another thread is at it.
    /// </summary>
    public static CleanHead Of(Sprite head, Face face) => Find(head, face).Value;

    /// <summary>Paints it before it is seen, on another thread.</summary>
    public static void Prepare(Sprite head, Face face)
    {
        // Spares a needless task. Should two threads both get past this line, the Lazy still lets
        // only one of them paint.
        if (known.ContainsKey(head)) return;
        var clean = Find(head, face);
        // Nobody awaits the task. If painting throws, the Lazy keeps the exception and Of throws
        // it to whoever asks for this head.
        Task.Run(() => clean.Value);
    }

    readonly Face face;
    /// <summary>
    /// Pixels of the working square for each unit of the face; Wipe multiplies by it, so it must be
    /// set before the first Wipe.
    /// </summary>
    readonly float unit;
    /// <summary>
    /// The pixels of a flat head, row by row. They are there only while the constructor runs, since
    /// Wipe is called from nowhere else.
    /// </summary>
    readonly Color[] picture = [];

    CleanHead(Sprite head, Face face)
    {
        (this.face, unit) = (face, Side / face.Size);
        if (face.Turn > 0)
        {
            // Takes x and half in face units but y as a fraction of the picture, and gives a
            // rectangle in fractions, centred on that point.
            SKRect Around(float x, float y, Vector2 half) => SKRect.Create(face.Middle + (x - half.X) / face.Size, y - half.Y / face.Size, 2 * half.X / face.Size, 2 * half.Y / face.Size);
            int[] sides = [-1, 1];
            // The order matters: the slices below take the first patch for the mouth, the next two
            // for the eyes and whatever is left for the brows, which may be nothing.
            SKRect[] places =
            [
                Around(face.SeenMouth.X, face.Mouth + 4 / face.Size, new(face.Broad, face.Deep)),
                .. sides.Select(side => Around(face.SeenEye(side).X, face.Eyes, face.EyePlace * 1.3f)),
                .. face.Brow == 0 ? [] : sides.Select(side => Around(face.Seen(side * face.Eye, face.Y(face.Brow)).X, face.Brow, new(34, 22))),
            ];
            // Zip pairs images with places by position, so this relies on Cut giving its images in
            // the order of the places.
            Patch[] patches = [.. ((Sprite)(head.Name + " without a face")).Cut(places).Zip(places, (image, place) => new Patch(image, place))];
            (Mouth, Eyes, Brows) = (patches[0], patches[1..3], patches[3..]);
            return;
        }
        picture = new Color[Side * Side];
        using (var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul)))
        {
            // The canvas is closed before the pixels are read.
            using (var canvas = new SKCanvas(bitmap)) head.Paint(canvas, new(0, 0, Side, Side));
            var bytes = bitmap.GetPixelSpan();
            for (var i = 0; i < picture.Length; i++) picture[i] = new(bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]);
        }
        // Each Wipe reads the untouched picture and works in arrays of its own, so the patches
        // don't influence each other.
        Eyes = [.. new[] { -1, 1 }.Select(side => Wipe(new(face.Middle + side * face.Apart, face.Eyes), face.EyePlace))];
        Brows = [];
        Mouth = Wipe(new(face.Middle, face.Mouth), new(face.Broad, face.Deep));
        // The object stays in the dictionary, so holding on to the array would keep 65536 colours
        // for each flat head.
        picture = [];
    }

    // Colours flow in from the edge, as heat does, and stop when they have evened out. What isn't fur or skin is never asked.
    Patch Wipe(Vector2 at, Vector2 half)
    {
        // The place comes as fractions and the half size in face units; from here on both are
        // pixels.
        var (middle, size) = (at * Side, half * unit);
        // Three pixels more on each side leave a rim of untouched pixels, from which the colours
        // flow in.
        var reach = size + new Vector2(3);
        var (left, top) = ((int)Math.Max(0, middle.X - reach.X), (int)Math.Max(0, middle.Y - reach.Y));
        // Cut off at the picture's edge. With a middle of 128 and a half size of 20 the reach is
        // 23: left is 105, the end is 152 and the width 47.
        var (width, height) = ((int)Math.Min(Side, middle.X + reach.X + 1) - left, (int)Math.Min(Side, middle.Y + reach.Y + 1) - top);
        var colours = new Vector3[width * height];
        // Open pixels get a new colour; asked ones may lend theirs to a neighbour. An open pixel
        // is asked too, otherwise colours could never travel further in than one pixel.
        var (isOpen, isAsked) = (new bool[width * height], new bool[width * height]);
        for (var i = 0; i < colours.Length; i++)
        {
            var (x, y) = (left + i % width, top + i / width);
            var c = picture[y * Side + x];
            // Measured from the middle of the pixel, so that -1 and 1 are the edges of the shape.
            var (across, down) = ((x + .5f - middle.X) / size.X, (y + .5f - middle.Y) / size.Y);
            colours[i] = new(c.R, c.G, c.B);
            // Fourth powers give a rectangle with round corners, fuller than an ellipse: at .8 and
            // .8 the sum is about .82 and inside, where squares would give 1.28. Pixels that
            // aren't fully opaque stay closed, so the head's outline is not painted over.
            isOpen[i] = c.A == 255 && across * across * across * across + down * down * down * down < 1;
            isAsked[i] = c.A == 255;
        }
        // Has to come before the rounds: it replaces the colours of the eye or mouth, which would
        // otherwise need many more rounds to fade.
        Begin(colours, isOpen, isAsked, width);
        // Leaves out the first and last row, so that i - width and i + width stay within the
        // array. With 47 by 30 pixels it runs from 48 to 1361, and the neighbours from 1 to 1408.
        // Fewer than three rows would make the count negative and throw.
        int[] open = [.. Enumerable.Range(width + 1, colours.Length - 2 * width - 2).Where(i => isOpen[i])];
        // Colours are changed in place, so a pixel already uses what its left and upper neighbours
        // became in this same round. Closed pixels never change and hold the rim fast.
        for (var round = 0; round < Rounds; round++)
            foreach (var i in open)
            {
                var (sum, count) = (Vector3.Zero, 0);
                // Neighbours that are not fully opaque are left out of both sum and count, so they
                // don't darken the mean.
                if (isAsked[i - 1]) (sum, count) = (sum + colours[i - 1], count + 1);
                if (isAsked[i + 1]) (sum, count) = (sum + colours[i + 1], count + 1);
                if (isAsked[i - width]) (sum, count) = (sum + colours[i - width], count + 1);
                if (isAsked[i + width]) (sum, count) = (sum + colours[i + width], count + 1);
                // With no neighbour to ask the pixel keeps its colour, and nothing is divided by
                // zero.
                if (count > 0) colours[i] += (sum / count - colours[i]) * Pull;
            }
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var bytes = bitmap.GetPixelSpan();
        for (var i = 0; i < colours.Length; i++)
        {
            // Only the shape itself is written, so the patch covers no more of the head than was
            // replaced.
            if (!isOpen[i]) continue;
            // The pull can carry a value below 0 or above 255, which doesn't fit in a byte.
            var c = Vector3.Clamp(colours[i], Vector3.Zero, new(255));
            (bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]) = ((byte)c.X, (byte)c.Y, (byte)c.Z, 255);
        }
        // Given in fractions, so the patch fits the head at any size: 105 to 152 pixels become
        // about .41 to .59.
        return new(SKImage.FromBitmap(bitmap), new((float)left / Side, (float)top / Side, (float)(left + width) / Side, (float)(top + height) / Side));
    }

    // The nearest colour in the row is a good beginning.
    static void Begin(Vector3[] colours, bool[] isOpen, bool[] isAsked, int width)
    {
        // How many open pixels away the source of each colour is; the second sweep replaces a
        // colour only if its own source is nearer.
        var far = new int[colours.Length];
        Array.Fill(far, int.MaxValue);
        for (var row = 0; row < colours.Length; row += width)
        {
            // In a row with an edge, three open pixels and an edge, this sweep gives the distances
            // 1, 2 and 3. The one back gives 3, 2 and 1, and wins only the last pixel: at equal
            // distance the left colour stays.
            Sweep(row, row + width, 1);
            Sweep(row + width - 1, row - 1, -1);
        }

        void Sweep(int from, int to, int step)
        {
            // MaxValue means that no source has been met in this row yet. Pixels before the first
            // source are skipped then, and away is never counted up beyond the largest int.
            var (last, away) = (Vector3.Zero, int.MaxValue);
            for (var i = from; i != to; i += step)
            {
                // Only a pixel that is opaque and outside the shape is a source. A row without one
                // leaves its open pixels as they were, and the rounds must even them out.
                if (isAsked[i] && !isOpen[i]) (last, away) = (colours[i], 0);
                else if (away < int.MaxValue && isOpen[i] && ++away < far[i]) (colours[i], far[i]) = (last, away);
            }
        }
    }
}
