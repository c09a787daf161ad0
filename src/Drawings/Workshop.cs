namespace Kestova.Drawings;

static class Workshop
{
    /// <summary>Makes many pictures at once, and says now and then how far it is.</summary>
    public static void Make<T>(string what, IReadOnlyCollection<T> all, Action<T> make)
    {
        var (made, steps) = (0, 5);
        Parallel.ForEach(all, one =>
        {
            make(one);
            var now = Interlocked.Increment(ref made);
            if (now * steps / all.Count > (now - 1) * steps / all.Count) Console.WriteLine($"{what}: {now * 100 / all.Count} %");
        });
    }
}
