using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// A moment as eyes see it: what stands on the stage in drawing order, and what shows at each spot. Every thing is drawn small, in a colour of its own,
/// so that nothing needs to be known about what it looks like.
/// </summary>
public sealed class Sight
{
    const int Spot = 6, Across = (int)World.Width / Spot, Down = (int)World.Height / Spot;

    // Fainter than this, it hides nothing and nobody looks at it.
    const float Seen = .5f;

    [ThreadStatic] static SKBitmap? sheet;

    static readonly Ink?[] inks = new Ink?[4096];

    readonly List<Thing> things = [];
    readonly ushort[] spots = new ushort[Across * Down];

    /// <summary>Something on the stage, its place in the drawing order, and the box outside which masks hide it.</summary>
    public sealed record Thing(Visual Visual, int Order, Matrix3x2 ToStage, float Opacity, bool Touchable, SKRect Frame)
    {
        readonly Lazy<Matrix3x2> back = new(() => Matrix3x2.Invert(ToStage, out var back) ? back : default);

        public Node Node => Visual.Node;

        /// <summary>Is that point of the stage on it, where a finger would feel it?</summary>
        public bool Takes(Vector2 at) => Touchable && Frame.Contains(at.X, at.Y) && back.Value != default && Visual.Covers(Vector2.Transform(at, back.Value));
    }

    /// <summary>Letters in one line and of one size. The box reaches from the feet to the heads of most letters and counts from the node's pivot.</summary>
    public readonly record struct Letters(string Text, Vector2 Corner, Vector2 Extent, float Size);

    public IReadOnlyList<Thing> Things => things;

    public static Sight Of(World world)
    {
        world.MakeCurrent();
        var sight = new Sight();
        sight.Take(world);
        return sight;
    }

    /// <summary>What hides everything else at that point; writing hides nothing.</summary>
    public Thing? At(Vector2 point)
    {
        var (x, y) = ((int)(point.X / Spot), (int)((World.Height - point.Y) / Spot));
        return x is >= 0 and < Across && y is >= 0 and < Down && spots[y * Across + x] is > 0 and var order ? things[order - 1] : null;
    }

    /// <summary>Things of which something shows, and the box around that.</summary>
    public IEnumerable<(Thing Thing, Vector2 Low, Vector2 High)> Boxes
    {
        get
        {
            var boxes = new Dictionary<ushort, (Vector2 Low, Vector2 High)>();
            for (var i = 0; i < spots.Length; i++)
            {
                if (spots[i] == 0) continue;
                var corner = new Vector2(i % Across * Spot, World.Height - (i / Across + 1) * Spot);
                var (low, high) = boxes.GetValueOrDefault(spots[i], (corner, corner));
                boxes[spots[i]] = (Vector2.Min(low, corner), Vector2.Max(high, corner + new Vector2(Spot)));
            }
            return boxes.Select(box => (things[box.Key - 1], box.Value.Low, box.Value.High));
        }
    }

    /// <summary>What touches each other, but neither the edge of the stage nor anything behind it: things that hang alone in the air, or stand there.</summary>
    /// <param name="isBehind">Is that only the place in which things are?</param>
    public IEnumerable<(IReadOnlyCollection<Thing> Things, Vector2 Low, Vector2 High)> Islands(Func<Thing, bool> isBehind)
    {
        var isSea = things.ConvertAll(thing => isBehind(thing));
        var open = Array.ConvertAll(spots, order => order > 0 && !isSea[order - 1]);
        var shore = new Stack<int>();
        for (var first = 0; first < spots.Length; first++)
        {
            if (!open[first]) continue;
            var (seen, low, high) = (new HashSet<Thing>(), new Vector2(Across, Down), Vector2.Zero);
            shore.Push(first);
            open[first] = false;
            while (shore.TryPop(out var spot))
            {
                var (x, y) = (spot % Across, spot / Across);
                seen.Add(things[spots[spot] - 1]);
                (low, high) = (Vector2.Min(low, new(x, Down - 1 - y)), Vector2.Max(high, new(x + 1, Down - y)));
                if (x > 0) Land(spot - 1);
                if (x < Across - 1) Land(spot + 1);
                if (y > 0) Land(spot - Across);
                if (y < Down - 1) Land(spot + Across);
            }
            if (low.X > 0 && low.Y > 0 && high.X < Across && high.Y < Down) yield return (seen, low * Spot, high * Spot);
        }

        void Land(int spot)
        {
            if (!open[spot]) return;
            open[spot] = false;
            shore.Push(spot);
        }
    }

    /// <summary>Everything that a finger could feel at that point, from the top.</summary>
    public IEnumerable<Thing> Under(Vector2 finger)
    {
        for (var i = things.Count - 1; i >= 0; i--)
            if (things[i].Takes(finger)) yield return things[i];
    }

    /// <summary>Where the letters of a text stand.</summary>
    public static IEnumerable<Letters> LettersOf(Label label)
    {
        if (label.Text.Length == 0) yield break;
        var block = label.Laid();
        var (corner, top) = (label.Node.Corner, label.Node.Corner.Y + label.Node.Height - label.Top(0, label.Node.Height, block));
        foreach (var line in block.Lines)
            foreach (var run in line.Runs.OfType<Topten.RichTextKit.FontRun>())
            {
                var text = string.Concat(run.CodePoints.AsSpan().ToArray().Select(char.ConvertFromUtf32));
                var size = run.Style.FontSize;
                yield return new(text, new(corner.X + run.XCoord, top - line.YCoord - line.BaseLine), new(run.Width, size * .6f), size);
            }
    }

    void Take(World world)
    {
        World.Drawn++;
        sheet ??= new(new SKImageInfo(Across, Down, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear();
        canvas.Scale(1f / Spot);
        canvas.Translate(0, World.Height);
        var raised = new List<(Node, float, bool)>();
        Look(canvas, world.Root, Matrix3x2.Identity, 1, true, SKRect.Create(World.Width, World.Height), raised);
        foreach (var (node, opacity, touchable) in raised)
        {
            canvas.Save();
            canvas.Concat(World.Down(node.Parent!.ToWorld));
            Look(canvas, node, node.Parent.ToWorld, opacity, touchable, SKRect.Create(World.Width, World.Height), null);
            canvas.Restore();
        }
        canvas.Flush();
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        // Where soft edges meet, two numbers can mix into one that nothing has.
        for (var i = 0; i < spots.Length; i++) spots[i] = (ushort)pixels[i] is var order && order <= things.Count ? order : (ushort)0;
    }

    void Look(SKCanvas canvas, Node node, Matrix3x2 toStage, float opacity, bool touchable, SKRect frame, List<(Node, float, bool)>? raised)
    {
        if (!node.Shown) return;
        if (node.Raised && raised is not null)
        {
            raised.Add((node, opacity, touchable));
            return;
        }
        opacity *= node.Opacity;
        touchable &= node.Touchable;
        toStage = node.ToParent * toStage;
        canvas.Save();
        canvas.Concat(World.Down(node.ToParent));
        var box = World.Box(node);
        foreach (var component in node.Components)
            if (component is Visual { Enabled: true } visual)
            {
                things.Add(new(visual, things.Count, toStage, opacity, touchable && visual.Touchable, frame));
                if (opacity >= Seen && visual is not Label) Draw(canvas, visual, box, opacity);
            }
        if (node.Get<Mask>() is { Enabled: true })
        {
            canvas.ClipRect(box);
            frame = SKRect.Intersect(frame, Upright(toStage, box));
        }
        foreach (var child in node.FromBelow) Look(canvas, child, toStage, opacity, touchable, frame, raised);
        canvas.Restore();
    }

    void Draw(SKCanvas canvas, Visual visual, SKRect box, float opacity)
    {
        var (plain, filter) = inks[things.Count] ??= Inks(things.Count);
        if (visual.Stamp(canvas, box, plain, opacity)) return;
        // Figures wave beyond their boxes.
        canvas.SaveLayer(visual is Form form ? form.Bounds(box) : SKRect.Inflate(box, box.Width * .4f, box.Height * .2f), filter);
        visual.Draw(canvas, box, opacity);
        canvas.Restore();
    }

    // The one colour that stands for a thing's number; and a filter that turns whatever hides things into that colour, and whatever doesn't into nothing.
    static Ink Inks(int number) => new(
        new() { Color = new((byte)number, (byte)(number >> 8), 0) },
        new()
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                0, 0, 0, 0, (number & 255) / 255f,
                0, 0, 0, 0, (number >> 8) / 255f,
                0, 0, 0, 0, 0,
                0, 0, 0, 255, -255 * Seen,
            ]),
        });

    // Several worlds are looked at at once, and another thread sees all of it or nothing.
    sealed record Ink(SKPaint Plain, SKPaint Filter);

    static SKRect Upright(Matrix3x2 toStage, SKRect box)
    {
        Vector2[] corners = [.. new Vector2[] { new(box.Left, -box.Top), new(box.Right, -box.Top), new(box.Left, -box.Bottom), new(box.Right, -box.Bottom) }.Select(c => Vector2.Transform(c, toStage))];
        return new(corners.Min(c => c.X), corners.Min(c => c.Y), corners.Max(c => c.X), corners.Max(c => c.Y));
    }
}
