using System.IO.Compression;
using System.Net;
using System.Text;
using System.Text.Json;

namespace Kestova.Lessons;

/// <summary>
/// Lesson parts from a host: a versioned list of keys, and one scene for each. What came once stays on disk. It serves at once while the
/// version stands, is asked for again when that changes, and is good enough when the network is gone.
/// </summary>
public sealed class ContentCatalog(string host, string folder) : ILessonContent
{
    sealed record Catalog(string version, HashSet<string> keys);

    /// <summary>A scene's file on disk: the catalogue's version and the host's mark in its first line, then the scene.</summary>
    sealed record Kept(string Version, string Mark, byte[] Body, Node Scene);

    // A hundred times the largest scene there is.
    const int Largest = 32 << 20;

    static readonly HttpClient http = new(new SocketsHttpHandler { Proxy = OutsideProxy.Instance }) { Timeout = Timeout.InfiniteTimeSpan };

    readonly Lock gate = new();
    Task<bool>? updating;
    volatile Catalog? catalog;

    /// <summary>How long the host may be silent.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(8);

    public Task<Node?> Load(string key, Action<float> progress) => Task.Run(() => Fetch(key, progress));

    /// <summary>Asks for a newer list of keys, once a run; as long as there is no list at all, every time.</summary>
    public Task<bool> Update()
    {
        lock (gate)
        {
            if (updating is null || (updating.IsCompleted && catalog is null)) updating = Task.Run(AskForCatalog);
            return updating;
        }
    }

    async Task<bool> AskForCatalog()
    {
        var path = Path.Combine(folder, "catalog.json");
        var kept = ReadCatalog(path);
        try
        {
            var (_, body, _) = await Get("catalog", "", _ => { });
            catalog = Parse(body);
            Keep(path, body);
        }
        catch (Exception e) when (IsFailure(e))
        {
            catalog = kept;
        }
        return catalog?.version != kept?.version;
    }

    static Catalog Parse(byte[] file) =>
        JsonSerializer.Deserialize<Catalog>(file) is { version: not null, keys: not null } read ? read : throw new JsonException("no catalogue");

    static Catalog? ReadCatalog(string path)
    {
        try
        {
            return Parse(File.ReadAllBytes(path));
        }
        catch (Exception e) when (IsFailure(e))
        {
            return null;
        }
    }

    async Task<Node?> Fetch(string key, Action<float> progress)
    {
        // A key becomes part of an address and of a file's name.
        if (key.Length is 0 or > 60 || !key.All(c => char.IsAsciiLetterOrDigit(c) || c == '_')) return null;
        await Update();
        var known = catalog ?? throw new IOException("the catalogue can't be reached");
        if (!known.keys.Contains(key)) return null;
        var path = Path.Combine(folder, key + ".scene");
        var kept = ReadKept(key, path);
        if (kept?.Version == known.version) return kept.Scene;
        try
        {
            var (status, body, mark) = await Get("scene/" + key, kept?.Mark ?? "", progress);
            if (status == HttpStatusCode.NotFound) return null;
            var isSame = status == HttpStatusCode.NotModified && kept is not null;
            var scene = isSame ? kept!.Scene : SceneFile.Read(key, body);
            Keep(path, [.. Encoding.UTF8.GetBytes($"{known.version}\t{mark}\n"), .. isSame ? kept!.Body : body]);
            return scene;
        }
        catch (Exception e) when (IsFailure(e) && kept is not null)
        {
            return kept.Scene;
        }
    }

    // A file that is missing or damaged is fetched anew.
    static Kept? ReadKept(string key, string path)
    {
        try
        {
            var file = File.ReadAllBytes(path);
            var end = Array.IndexOf(file, (byte)'\n');
            if (end < 0 || Encoding.UTF8.GetString(file, 0, end).Split('\t') is not [var version, var mark]) return null;
            var body = file[(end + 1)..];
            return new(version, mark, body, SceneFile.Read(key, body));
        }
        catch (Exception e) when (IsFailure(e))
        {
            return null;
        }
    }

    // Without room on the disk the lesson goes on all the same.
    void Keep(string path, byte[] file)
    {
        try
        {
            Directory.CreateDirectory(folder);
            AtomicFile.Write(path, file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    static bool IsFailure(Exception e) =>
        e is HttpRequestException or IOException or OperationCanceledException or InvalidDataException or JsonException or SceneException or UnauthorizedAccessException;

    async Task<(HttpStatusCode Status, byte[] Body, string Mark)> Get(string what, string mark, Action<float> progress)
    {
        using var patience = new CancellationTokenSource(Patience);
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{host.TrimEnd('/')}/content/{what}");
        // It is unpacked here and not by the client, so that the progress can be told.
        request.Headers.AcceptEncoding.ParseAdd("gzip");
        if (mark != "") request.Headers.TryAddWithoutValidation("If-None-Match", mark);
        using var answer = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        if (answer.StatusCode is HttpStatusCode.NotModified or HttpStatusCode.NotFound) return (answer.StatusCode, [], mark);
        answer.EnsureSuccessStatusCode();
        await using var stream = await answer.Content.ReadAsStreamAsync(patience.Token);
        var body = await Read(stream, got =>
        {
            patience.CancelAfter(Patience);
            if (answer.Content.Headers.ContentLength is > 0 and var all) progress((float)got / all);
        }, patience.Token);
        if (answer.Content.Headers.ContentEncoding.Contains("gzip")) body = await Read(new GZipStream(new MemoryStream(body), CompressionMode.Decompress), _ => { }, patience.Token);
        return (answer.StatusCode, body, answer.Headers.ETag?.ToString() ?? "");
    }

    static async Task<byte[]> Read(Stream from, Action<int> heard, CancellationToken stop)
    {
        using var all = new MemoryStream();
        var buffer = new byte[16 * 1024];
        for (int got; (got = await from.ReadAsync(buffer, stop)) > 0;)
        {
            if (all.Length + got > Largest) throw new IOException("too large");
            all.Write(buffer, 0, got);
            heard((int)all.Length);
        }
        return all.ToArray();
    }
}
