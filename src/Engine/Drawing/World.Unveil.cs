using System.Runtime.ExceptionServices;
using SkiaSharp;

namespace Kestova.Engine;

public sealed partial class World
{
    /// <summary>Does many things at once on all processors, each in this world. Whoever is busy elsewhere is not waited for: what is painted may need others that are painted, too.</summary>
    public static void Together<T>(IEnumerable<T> things, Action<T> work)
    {
        var (world, viewer) = (here, Easel.painter);
        var all = things.ToArray();
        var (next, left) = (-1, all.Length);
        Exception? fault = null;
        using var done = new ManualResetEventSlim(left == 0);
        for (var helpers = Math.Min(all.Length, Environment.ProcessorCount) - 1; helpers > 0; helpers--) ThreadPool.QueueUserWorkItem(_ => Help());
        Help();
        done.Wait();
        // Who comes too late to help keeps nothing of it in memory.
        (all, work) = ([], _ => { });
        if (fault is not null) ExceptionDispatchInfo.Throw(fault);

        void Help()
        {
            var others = (here, Easel.painter);
            (here, Easel.painter) = (world, viewer);
            for (int i; (i = Interlocked.Increment(ref next)) < all.Length;)
                try
                {
                    work(all[i]);
                }
                catch (Exception e)
                {
                    fault = e;
                }
                finally
                {
                    if (Interlocked.Decrement(ref left) == 0) done.Set();
                }
            (here, Easel.painter) = others;
        }
    }

    // What nobody has seen yet is drawn on all processors at once, where it leaves no trace: its pictures are unpacked and its place is painted. So a new page comes quickly.
    // What stands still keeps a picture of itself when it is drawn a second time.
    void Unveil(SKCanvas canvas, int times = 2)
    {
        List<Node> fresh = [];
        FindFresh(Root, fresh);
        if (fresh.Count < 2) return;
        var (window, size) = (canvas.TotalMatrix, canvas.DeviceClipBounds);
        // Whoever shows the same picture as another one comes later, and needn't wait until that has painted it.
        HashSet<Sprite> pictures = [];
        // What stands on one node may share its state.
        Together(fresh.OrderBy(node => node.Get<Picture>()?.Sprite is { } picture && !pictures.Add(picture)), node =>
        {
            using var nowhere = new SKNoDrawCanvas(size.Right, size.Bottom);
            nowhere.ClipRect(size);
            for (var above = node.Parent; above is not null; above = above.Parent)
                if (above.Get<Mask>() is { Enabled: true })
                {
                    GoTo(above);
                    nowhere.ClipRect(Box(above));
                }
            GoTo(node);
            var box = Box(node);
            try
            {
                for (var time = 0; time < times; time++)
                    foreach (var visual in node.All<Visual>())
                        if (visual.Enabled) visual.Draw(nowhere, box, 1);
                // Its outline is found in a picture that is unpacked by now.
                node.Get<GroundShadow>()?.Draw(nowhere, box, 1);
            }
            catch (Exception)
            {
                // Whoever can't be drawn says so when it is its turn.
            }

            void GoTo(Node to)
            {
                nowhere.SetMatrix(window);
                nowhere.Concat(Down(to.ToWorld));
            }
        });
    }

    static void FindFresh(Node node, List<Node> fresh)
    {
        if (!node.Shown || node.Opacity <= .002f) return;
        var children = node.FromBelow;
        var first = FirstSeen(children);
        var isFresh = false;
        if (first < 0)
            foreach (var component in node.Components)
                if (component is Visual { Enabled: true, IsKnown: false } visual) visual.IsKnown = isFresh = true;
        if (isFresh) fresh.Add(node);
        for (var i = Math.Max(first, 0); i < children.Count; i++) FindFresh(children[i], fresh);
    }
}
