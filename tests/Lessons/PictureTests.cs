/*
 * Guards painted pictures from two sides: a lesson must not show one that its own camp cannot see,
 * and a painting must find its pieces. The first test builds the scenes with Sprite.Viewer set
 * from the key and collects names without colours; the second asks the paintings for their size
 * and listens to the log. Both change static state and put it back.
 */
using System.Collections.Concurrent;
using Kestova.Desktop;
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>What a camp paints is at hand only while that camp is played.</summary>
public class PictureTests
{
    [Fact]
    public void Every_picture_of_a_lesson_can_be_seen_there_without_the_other_camps()
    {
        var missing = from scene in Lesson.All(CampLibraries.All).AsParallel()
                      from picture in Seen(scene.Key, scene.Value)
                      select $"{scene.Key} shows \"{picture}\", which only another camp paints";
        Assert.Equal("", string.Join('\n', missing.Order()));
    }

    static string[] Seen(string key, Func<Node> build)
    {
        // The key up to its last underscore names the viewer: C1_L01_V1 gives C1_L01.
        Sprite.Viewer = key[..key.LastIndexOf('_')];
        try
        {
            return [.. build().Values<Sprite>().Distinct().Where(p => !p.HasColours && painted.Contains(p.Name)).Select(p => p.Name)];
        }
        finally
        {
            Sprite.Viewer = null;
        }
    }

    /// <summary>
    /// Drops what stands before the first slash; a name without a slash stays whole, since -1 + 1
    /// is 0.
    /// </summary>
    static readonly HashSet<string> painted = [.. Sprite.Painted.Select(name => name[(name.IndexOf('/') + 1)..])];

    [Fact]
    public void Every_painting_finds_what_it_is_put_together_from()
    {
        _ = Lesson.All(CampLibraries.All).Values.First()();
        // The paintings are sized on several threads at once, so their messages need a thread-safe
        // bag.
        ConcurrentBag<string> missing = [];
        var heard = Log.Fallback;
        Log.Fallback = (level, text) =>
        {
            if (text.StartsWith("no picture", StringComparison.Ordinal)) missing.Add(text);
            else heard(level, text);
        };
        Parallel.ForEach(Sprite.Painted.ToArray(), name => _ = ((Sprite)name).Size);
        Log.Fallback = heard;
        Assert.Equal("", string.Join('\n', missing));
    }
}
