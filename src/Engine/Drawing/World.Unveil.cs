using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

public sealed partial class World
{
    /// <summary>Does many things at once on all processors, each in this world.</summary>
    internal static void Together<T>(IEnumerable<T> things, Action<T> work)
    {
        var (world, viewer) = (here, Easel.painter);
        Parallel.ForEach(Partitioner.Create(things, EnumerablePartitionerOptions.NoBuffering), thing =>
        {
            var others = (here, Easel.painter);
            (here, Easel.painter) = (world, viewer);
            try
            {
                work(thing);
            }
            finally
            {
                (here, Easel.painter) = others;
            }
        });
    }

    // What nobody has seen yet is drawn on all processors at once, where it leaves no trace: its pictures are unpacked and its place is painted. So a new page comes quickly.
    void Unveil(SKCanvas canvas)
    {
        List<Visual> fresh = [];
        FindFresh(Root, fresh);
        if (fresh.Count < 2) return;
        var (window, size) = (canvas.TotalMatrix, canvas.DeviceClipBounds);
        Together(fresh, visual =>
        {
            using var nowhere = new SKNoDrawCanvas(size.Right, size.Bottom);
            nowhere.SetMatrix(window);
            nowhere.Concat(Down(visual.Node.ToWorld));
            var box = Box(visual.Node);
            if (nowhere.QuickReject(box)) return;
            visual.Node.Get<GroundShadow>()?.Draw(nowhere, box, 1);
            Draw(nowhere, visual, box, 1);
        });
    }
    static void FindFresh(Node node, List<Visual> fresh)
    {
        if (!node.Shown || node.Opacity <= .002f) return;
        foreach (var component in node.Components)
            if (component is Visual { Enabled: true, IsKnown: false } visual)
            {
                visual.IsKnown = true;
                fresh.Add(visual);
            }
        var children = node.FromBelow;
        for (var i = FirstSeen(children); i < children.Count; i++) FindFresh(children[i], fresh);
    }
}
