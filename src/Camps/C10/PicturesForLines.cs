/*
 * Turns blocks of spoken lines into one scene: texts and clips go into the part's data, pages into
 * the scene, both in the same order so that their indexes match.
 */
namespace Kestova.Camps;

static class PicturesForLines
{
    /// <summary>Lines that belong together, each with its page.</summary>
    public static Node Of(C10_L08_V1 part, params IReadOnlyList<(string Who, string Line, Node Page)[]> blocks)
    {
        part.data = [.. blocks.Select(block => new Data { txt = [.. block.Select(l => l.Line)], sound = [.. block.Select(l => Spoken(l.Line, l.Who))] })];
        return Scene(part, blocks.Select((block, i) =>
        {
            // Page n belongs to line n, and the first starts visible.
            var pages = new Node("block") { With = { block.Select((l, n) => n == 0 ? l.Page : Later(l.Page)) } }.Fill();
            return i == 0 ? pages : Later(pages);
        }));
    }
}
