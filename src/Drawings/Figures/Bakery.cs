/*
 * Gathers the named pictures of all kinds of figures and turns each into an order. Orders forms
 * the cakes at once, while the slower steps, baking and writing a WebP file, wait until the
 * order's function is called. Each order carries the cake's recipe joined with a hash of the
 * assembly's resources, so a change in either changes that text.
 */
using System.Security.Cryptography;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>Bakes all that is formed in space.</summary>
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

    public static Order[] Orders()
    {
        var oven = Oven();
        return [.. All.AsParallel().AsOrdered().Select(picture =>
        {
            // Runs on several threads at once, so a picture's function must not write to shared
            // state; AsOrdered still keeps the orders in the sequence of All.
            var cake = picture.Form();
            return new Order(picture.Name, cake.Recipe + oven, file =>
            {
                using var bitmap = cake.Bake();
                using var packed = bitmap.Encode(SKEncodedImageFormat.Webp, 92);
                File.WriteAllBytes(file, packed.ToArray());
            });
        })];
    }

    // Whatever bakes in another way makes another picture.
    static string Oven()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // Sorting by ordinal name keeps the hash the same however the resources are listed and
        // whatever the culture is.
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
