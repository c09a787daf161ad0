using System.Text;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Extensions.Primitives;
using Microsoft.Net.Http.Headers;

namespace Kestova.Service;

/// <summary>A picture as it was sent.</summary>
sealed record SentFile(string Field, byte[] Data);

/// <summary>Reads what a request sends: little from strangers, and pictures only from a family.</summary>
static class Forms
{
    const int LongestText = 200_000, MostParts = 32;

    /// <param name="identify">Throws for texts that speak for nobody. It is asked before the first picture is read.</param>
    public static async Task<(IFormCollection Texts, List<SentFile> Files)> Read(HttpRequest request, Func<IFormCollection, Task> identify)
    {
        if (!request.HasFormContentType) return (FormCollection.Empty, []);
        try
        {
            return MediaTypeHeaderValue.Parse(request.ContentType) is { Boundary.Value: { } boundary }
                ? await ReadParts(new(HeaderUtilities.RemoveQuotes(boundary).Value!, request.Body), identify)
                : (await request.ReadFormAsync(new FormOptions { ValueCountLimit = MostParts, ValueLengthLimit = LongestText }), []);
        }
        // It breaks off, or is written in letters that nobody uses. What the system itself complains of, such as a full disk, has a number of its own.
        catch (Exception e) when (e is NotSupportedException || (e is IOException && e.HResult == new IOException().HResult))
        {
            throw Refusal.BadField("");
        }
    }

    static async Task<(IFormCollection, List<SentFile>)> ReadParts(MultipartReader reader, Func<IFormCollection, Task> identify)
    {
        var (texts, files) = (new Dictionary<string, StringValues>(), new List<SentFile>());
        while (await reader.ReadNextSectionAsync() is { } part)
        {
            if (texts.Count + files.Count == MostParts || part.GetContentDispositionHeader()?.Name.Value is not { } quoted) throw Refusal.BadField("");
            var name = HeaderUtilities.RemoveQuotes(quoted).Value!;
            if (part.AsFileSection() is null)
            {
                texts[name] = Encoding.UTF8.GetString(await Read(part.Body, LongestText, Refusal.BadField(name)));
                continue;
            }
            if (files.Count == 0) await identify(new FormCollection(texts));
            if (files.Count == Pictures.MostAtOnce) throw Refusal.BadField(name);
            files.Add(new(name, await Read(part.Body, Pictures.Largest, Pictures.TooLarge(name))));
        }
        return (new FormCollection(texts), files);
    }

    static async Task<byte[]> Read(Stream part, int most, Refusal otherwise)
    {
        var data = new MemoryStream();
        var piece = new byte[64 << 10];
        while (await part.ReadAsync(piece) is > 0 and var count)
        {
            if (data.Length + count > most) throw otherwise;
            data.Write(piece, 0, count);
        }
        return data.ToArray();
    }
}
