/*
 * Moves sentences with gaps from their paper onto a band across a large photo, changing the nodes
 * around each ComesTrue in place and returning the same scene.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public static class WholePictures
{
    /// <summary>Sentences want their words back under large pictures, instead of on paper: <c>FillTheGaps(…).UnderPictures()</c>.</summary>
    public static Node UnderPictures(this Node gaps)
    {
        foreach (var comes in gaps.AllBelow<ComesTrue>().ToArray())
        {
            var (photo, item) = (comes.Node, comes.Node.Parent!);
            item.Parent!.Parent!.Get<Shape>()!.Enabled = false;
            var sentence = item.Below<HidesBehind>()!.Node;
            var rows = sentence.Children.Select(word => word.Position.Y).Distinct().Count();
            // One row lies at -207 in a band 140 high, two at -151 in one 260 high, so the lower
            // edge hardly moves: -277 and -281.
            var line = 56 * rows - 263;
            sentence.Position = comes.caption!.Position = new(0, line);
            item.Add(Panel("band", 0, line, 1300, 20 + rows * 120, "#FFFDF5")).Index = 0;
            item.Add(Photo(photo["view"].Children[0], 0, 140, 980)).Index = 0;
            photo.Opacity = 0;
        }
        return gaps;
    }
}
