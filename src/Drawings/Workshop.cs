using System.Security.Cryptography;
using System.Text;

namespace Kestova.Drawings;

/// <param name="Recipe">Whatever changes it makes another picture.</param>
/// <param name="Make">Writes it into a file.</param>
sealed record Order(string Name, string Recipe, Action<string> Make);

static class Workshop
{
    /// <summary>Fills a folder with pictures, but doesn't make those again that lie there by the same recipe. Says now and then how far it is.</summary>
    public static void Fill(string folder, string what, IReadOnlyCollection<Order> orders)
    {
        var list = Path.Combine(folder, "recipes");
        string FileOf(Order order) => Path.Combine(folder, order.Name + ".webp");
        var known = File.Exists(list) ? File.ReadLines(list).ToDictionary(line => line[(line.IndexOf(' ') + 1)..], line => line.Split(' ')[0]) : [];
        // Whoever is interrupted begins again.
        File.Delete(list);
        var changed = orders.Where(o => known.GetValueOrDefault(o.Name) != o.Recipe || !File.Exists(FileOf(o))).ToArray();
        var (made, steps) = (0, 5);
        Parallel.ForEach(changed, order =>
        {
            order.Make(FileOf(order));
            var now = Interlocked.Increment(ref made);
            if (now * steps / changed.Length > (now - 1) * steps / changed.Length) Console.WriteLine($"{what}: {now * 100 / changed.Length} %");
        });
        foreach (var old in Directory.EnumerateFiles(folder, "*.webp").Except(orders.Select(FileOf))) File.Delete(old);
        File.WriteAllLines(list, orders.Select(o => $"{o.Recipe} {o.Name}").Order(StringComparer.Ordinal));
    }

    public static string Hash(params IEnumerable<string> texts) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(texts))));
}
