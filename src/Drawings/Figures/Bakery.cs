using System.Security.Cryptography;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>Bakes all that is formed in space into a folder, but not what lies there already by the same recipe.</summary>
static class Bakery
{
    static IEnumerable<(string Name, Func<Cake> Form)> All =>
    [
        .. Elephant.Pictures,
        .. SeaAnimal.Pictures,
        .. OctopusPieces.Pictures,
        .. Animal.Pictures,
        .. Puddles.Pictures,
        .. Weather.Pictures,
        .. Blossoms.Pictures,
        .. Findings.Pictures,
        .. Crockery.Pictures,
        .. Boats.Pictures,
        .. Pantry.Pictures,
        .. Hat.Pictures,
        .. Coat.Pictures,
        .. Limbs.Pictures,
        .. Person.Pictures,
        .. BareBear.Deeds,
    ];

    public static void Fill(string folder)
    {
        string list = Path.Combine(folder, "recipes"), oven = Oven();
        var known = File.Exists(list) ? File.ReadLines(list).ToDictionary(line => line[(line.IndexOf(' ') + 1)..], line => line.Split(' ')[0]) : [];
        // Whoever is interrupted begins again.
        File.Delete(list);
        var all = All.AsParallel().Select(picture =>
        {
            var cake = picture.Form();
            return (picture.Name, Cake: cake, Recipe: cake.Recipe + oven, File: Path.Combine(folder, picture.Name + ".webp"));
        }).ToArray();
        var changed = all.Where(p => known.GetValueOrDefault(p.Name) != p.Recipe || !File.Exists(p.File)).ToArray();
        Workshop.Make("forming animals, people and hats", changed, picture =>
        {
            using var bitmap = picture.Cake.Bake();
            using var packed = bitmap.Encode(SKEncodedImageFormat.Webp, 92);
            File.WriteAllBytes(picture.File, packed.ToArray());
        });
        foreach (var old in Directory.EnumerateFiles(folder, "*.webp").Except(all.Select(p => p.File))) File.Delete(old);
        File.WriteAllLines(list, all.Select(p => $"{p.Recipe} {p.Name}").Order(StringComparer.Ordinal));
    }

    // Whatever bakes in another way makes another picture.
    static string Oven()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var name in typeof(Bakery).Assembly.GetManifestResourceNames().Order(StringComparer.Ordinal))
        {
            using var source = typeof(Bakery).Assembly.GetManifestResourceStream(name)!;
            var bytes = new byte[source.Length];
            source.ReadExactly(bytes);
            hash.AppendData(bytes);
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
