using SkiaSharp;

namespace Kestova.Engine;

public sealed partial class World
{
    /// <summary>What fills a window beside the stage.</summary>
    public Color Backdrop { get; set; } = Color.Ink;

    /// <summary>Draws the stage as large as it fits, in the middle.</summary>
    public void Draw(SKCanvas canvas, float width, float height)
    {
        MakeCurrent();
        Arrange();
        Drawn++;
        AtRest.Suit(width, height);
        canvas.Clear(Backdrop);
        var (scale, left, top) = Fit(width, height);
        canvas.Save();
        canvas.Translate(left, top);
        canvas.Scale(scale);
        canvas.ClipRect(new(0, 0, Width, Height));
        canvas.Translate(0, Height);
        Unveil(canvas);
        Rehearse(canvas);
        var raised = new List<(Node Node, float Opacity)>();
        Draw(canvas, Root, 1, raised);
        foreach (var (node, opacity) in raised)
        {
            canvas.Save();
            canvas.Concat(Down(node.Parent!.ToWorld));
            Draw(canvas, node, opacity, null);
            canvas.Restore();
        }
        canvas.Restore();
    }

    // Nodes count y upwards, the canvas downwards.
    internal static SKMatrix Down(Matrix3x2 m) => new(m.M11, -m.M21, m.M31, -m.M12, m.M22, -m.M32, 0, 0, 1);

    /// <summary>A point of the window as a point of the stage.</summary>
    public static Vector2 FromWindow(Vector2 point, float width, float height)
    {
        var (scale, left, top) = Fit(width, height);
        return new((point.X - left) / scale, Height - (point.Y - top) / scale);
    }

    /// <summary>A point of the stage as a point of the window.</summary>
    public static Vector2 ToWindow(Vector2 point, float width, float height)
    {
        var (scale, left, top) = Fit(width, height);
        return new(point.X * scale + left, (Height - point.Y) * scale + top);
    }

    static (float Scale, float Left, float Top) Fit(float width, float height)
    {
        var scale = Math.Min(width / Width, height / Height);
        return (scale, (width - Width * scale) / 2, (height - Height * scale) / 2);
    }

    /// <summary>How many pictures all worlds have drawn.</summary>
    public static long Drawn { get; internal set; }

    /// <summary>So many worlds are drawn by turns. What one of them shows isn't dropped as soon as another one is drawn.</summary>
    public static int ByTurns { get; set; } = 1;

    /// <summary>What was drawn since then may still be shown.</summary>
    internal static long StillShown => Drawn - ByTurns;

    /// <summary>Drops the copies from which pictures are drawn quickly, but for those that were drawn just now.</summary>
    /// <param name="lately">What any world has drawn among so many pictures before stays, too.</param>
    public static void ForgetUnseen(int lately = 0)
    {
        Smaller.Forget(Drawn - lately);
        Easel.Forget(Drawn - lately);
        Surface.Forget(Drawn - lately);
        // The places of other worlds would have to be painted again.
        if (lately == 0) Engine.Backdrop.ForgetOthers();
        AtRest.Forget(Drawn - lately);
    }

    /// <summary>Drops them all. Drawing makes those that it still needs again.</summary>
    public static void ForgetPictures()
    {
        Smaller.Forget();
        Easel.Forget();
        Surface.Forget();
        Pieces.Forget();
        AtRest.Forget();
        Engine.Backdrop.ForgetOthers();
        SKGraphics.PurgeResourceCache();
    }

    /// <summary>A picture of this moment.</summary>
    public SKImage Picture(int width = 1280, int height = 720)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        Draw(surface.Canvas, width, height);
        return surface.Snapshot();
    }

    /// <summary>A picture of one thing and what stands on it, as large as it is on the stage or enlarged.</summary>
    public SKImage Picture(Node node, float zoom)
    {
        MakeCurrent();
        Arrange();
        var box = Box(node);
        using var surface = SKSurface.Create(new SKImageInfo((int)(box.Width * zoom), (int)(box.Height * zoom)));
        surface.Canvas.Scale(zoom);
        surface.Canvas.Translate(-box.Left, -box.Top);
        DrawFromPivot(surface.Canvas, node, 1, null);
        return surface.Snapshot();
    }

    /// <summary>Paints a thing that stands on no stage, as large as it fits.</summary>
    internal static void Paint(SKCanvas canvas, Node thing)
    {
        var (outer, begun) = (here, origin.Value);
        try
        {
            var world = new World(inside: true) { Title = outer?.Title ?? "" };
            world.Root.Add(thing);
            world.Arrange();
            var (box, room) = (Box(thing), canvas.LocalClipBounds);
            Overhang.Paint(canvas, room, sheet =>
            {
                sheet.Translate(room.MidX, room.MidY);
                // Shadows and lower edges reach beyond it.
                sheet.Scale(.92f * Math.Min(room.Width / box.Width, room.Height / box.Height));
                sheet.Translate(-box.MidX, -box.MidY);
                // What it shows is painted by all processors first. They count from the stage, and not from the thing.
                sheet.Save();
                sheet.Concat(Down(thing.ToWorld).Invert());
                world.Unveil(sheet, times: 1);
                sheet.Restore();
                DrawFromPivot(sheet, thing, 1, null);
            });
        }
        finally
        {
            (here, origin.Value) = (outer, begun);
        }
    }

    // Raised nodes wait in their list until everything else is drawn.
    static void Draw(SKCanvas canvas, Node node, float opacity, List<(Node, float)>? raised)
    {
        if (node.Raised && raised is not null)
        {
            raised.Add((node, opacity));
            return;
        }
        opacity *= node.Opacity;
        if (!node.Shown || opacity <= .002f) return;
        canvas.Save();
        canvas.Concat(Down(node.ToParent));
        DrawFromPivot(canvas, node, opacity, raised);
        canvas.Restore();
    }

    static void DrawFromPivot(SKCanvas canvas, Node node, float opacity, List<(Node, float)>? raised)
    {
        var box = Box(node);
        if (node.Swell != 0 || node.Sway != 0)
        {
            canvas.RotateDegrees(node.Sway, box.MidX, box.MidY);
            canvas.Scale(1 + node.Swell, 1 + node.Swell, box.MidX, box.MidY);
        }
        if (node.Get<Still>() is { } still) still.Draw(canvas, box, opacity, sheet => DrawParts(sheet, node, box, 1, null));
        else DrawParts(canvas, node, box, opacity, raised);
    }

    static void DrawParts(SKCanvas canvas, Node node, SKRect box, float opacity, List<(Node, float)>? raised)
    {
        var children = node.FromBelow;
        var first = FirstSeen(children);
        if (first < 0)
        {
            node.Get<GroundShadow>()?.Draw(canvas, box, opacity);
            node.Get<ShelfShadow>()?.Draw(canvas, box, opacity);
            foreach (var component in node.Components)
                if (component is Visual { Enabled: true } visual) Draw(canvas, visual, box, opacity);
        }
        if (node.Sink > 0) PressIn(canvas, node, box);
        if (node.Get<Mask>() is { Enabled: true } mask)
        {
            using var clip = new SKRoundRect(box, mask.Radius);
            canvas.ClipRoundRect(clip, antialias: true);
        }
        for (var i = Math.Max(first, 0); i < children.Count; i++) Draw(canvas, children[i], opacity, raised);
    }

    // A landscape or a sheet of paper hides whatever lies below it, and what is on its parent. -1 when there is none.
    static int FirstSeen(IReadOnlyList<Node> children)
    {
        var i = children.Count - 1;
        while (i >= 0 && !HidesStage(children[i])) i--;
        return i;
    }

    static bool HidesStage(Node node) =>
        node is { Shown: true, Opacity: >= 1, Raised: false } && node.Get<Mask>() is null
        && (node.Children.Any(HidesStage) || node.Components.Any(c => c is Visual { Enabled: true, IsSolid: true }) && FillsStage(node));

    static bool FillsStage(Node node)
    {
        var (low, high) = (node.FromHere(node.Corner), node.FromHere(node.Corner + node.Extent));
        return low is { X: <= .1f, Y: <= .1f } && high is { X: >= Width - .1f, Y: >= Height - .1f };
    }

    internal static SKRect Box(Node node)
    {
        var (corner, size) = (node.Corner, node.Extent);
        return new(corner.X, -corner.Y - size.Y, corner.X + size.X, -corner.Y);
    }

    // One that can't be drawn is switched off, and the rest of the stage still shows.
    static void Draw(SKCanvas canvas, Visual visual, SKRect box, float opacity)
    {
        var depth = canvas.SaveCount;
        try
        {
            // What else is on its node may change it, too.
            if (visual.IsAlive && visual.InLight is var light && light != Color.White) Light.Draw(canvas, light, sheet => visual.Draw(sheet, box, opacity));
            else if (visual.CanRest && canvas.Context is null) visual.Rest.Draw(canvas, box, opacity, visual.Node.Sink, visual.Node.Components.Sum(c => c.Looks) ^ visual.InLight.GetHashCode(), sheet => visual.Draw(sheet, box, opacity));
            else visual.Draw(canvas, box, opacity);
        }
        catch (Exception e)
        {
            canvas.RestoreToCount(depth);
            visual.Enabled = false;
            Log.Error($"{visual}: {e.Message}", e);
        }
    }

    // What stands on a pressed button sinks with its face.
    static void PressIn(SKCanvas canvas, Node node, SKRect box)
    {
        if (node.Get<Shape>() is { Lip: > 0 } shape) canvas.Translate(0, shape.Lip * node.Sink);
        else canvas.Scale(1 - .06f * node.Sink, 1 - .06f * node.Sink, box.MidX, box.MidY);
    }
}
