using SkiaSharp;

namespace Kestova.Engine;

public sealed partial class World
{
    const int RehearsedAtOnce = 2;

    readonly Queue<Visual> rehearsal = [];

    /// <summary>
    /// Draws what is still hidden below a node once, a little in every frame and underneath everything else. So its pictures are unpacked,
    /// its letters cut and the card's programs ready before it comes in, and the first time moves as smoothly as the second.
    /// </summary>
    public void Rehearse(Node node)
    {
        foreach (var visual in node.AllBelow<Visual>())
            if (!visual.Node.Shown) rehearsal.Enqueue(visual);
        Touch();
    }

    // Wherever it will stand, it is drawn in the middle: what lies beside the window would not be drawn at all.
    void Rehearse(SKCanvas canvas)
    {
        for (var left = RehearsedAtOnce; left > 0 && rehearsal.TryDequeue(out var visual);)
        {
            if (visual.Destroyed || visual.Node.Shown || !visual.Enabled) continue;
            canvas.Save();
            canvas.Concat(Down(visual.Node.ToWorld with { Translation = new(Width / 2, Height / 2) }));
            Draw(canvas, visual, Box(visual.Node), 1);
            canvas.Restore();
            left--;
        }
        if (rehearsal.Count > 0) Touch();
    }
}
