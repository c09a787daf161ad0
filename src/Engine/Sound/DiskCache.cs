using System.Security.Cryptography;
using System.Text;

namespace Kestova.Engine;

/// <summary>Bytes kept between runs, found by a key of any text. Losing one only costs the work of making it again.</summary>
sealed class DiskCache(string folder, long limit)
{
    readonly Lock gate = new();
    long total = -1;

    /// <summary>Null when there is none or when the file was damaged.</summary>
    public byte[]? Read(string key)
    {
        try
        {
            var path = PathOf(key);
            if (!File.Exists(path))
                return null;
            var file = File.ReadAllBytes(path);
            if (file.Length < 32 || !SHA256.HashData(file.AsSpan(32)).AsSpan().SequenceEqual(file.AsSpan(0, 32)))
                return null;
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return file[32..];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string key, byte[] bytes)
    {
        // Moved into place when whole, so that another process never reads half a file.
        var draft = Path.Combine(folder, Path.GetRandomFileName());
        try
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(draft, [.. SHA256.HashData(bytes), .. bytes]);
            File.Move(draft, PathOf(key), overwrite: true);
            MakeRoom(bytes.Length);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full or locked disk makes things slower, nothing else. What little room there is belongs to the family's own data.
            if (File.Exists(draft)) File.Delete(draft);
        }
    }

    string PathOf(string key) => Path.Combine(folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 16)));

    void MakeRoom(long added)
    {
        lock (gate)
        {
            total = total < 0 ? Files().Sum(file => file.Length) : total + added;
            if (total <= limit)
                return;
            // A quarter more than needed, so that the next files don't each search the folder again.
            foreach (var file in Files().OrderBy(file => file.LastWriteTimeUtc).TakeWhile(_ => total > limit * 3 / 4))
            {
                total -= file.Length;
                file.Delete();
            }
        }
    }

    FileInfo[] Files() => new DirectoryInfo(folder).GetFiles();
}
