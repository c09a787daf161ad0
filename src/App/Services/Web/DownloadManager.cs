namespace Kestova.App;

/// <summary>The picture's address and the picture; none when there is none.</summary>
public delegate void DownloadCallback(string? path, Sprite? texture);

/// <summary>A picture that is still to come.</summary>
public sealed record DownloadJob(string path, DownloadCallback callback);

/// <summary>Fetches pictures and sounds for the screens. Pictures come a few at a time and are remembered by their address.</summary>
public sealed class DownloadManager : Component
{
    const float PictureLimit = 90;
    const int MostPictures = 300;

    /// <summary>A download starts while no more than these run.</summary>
    public int multiThreadCount = 3;

    readonly Queue<DownloadJob> downloadQueue = [];
    readonly Dictionary<string, Sprite> imageData = [];
    int currentThreadCount;

    public static DownloadManager instance => World.The<DownloadManager>() ?? throw new InvalidOperationException("nothing downloads on this stage");

    protected override void OnCreated()
    {
        if (World.The<DownloadManager>() is null) World.Set(this);
        else Node.Remove(this);
    }

    /// <summary>A picture that is known comes inside this call, any other one later.</summary>
    public void AddQueue(string? path, DownloadCallback callback)
    {
        if (string.IsNullOrEmpty(path)) callback(null, null);
        else if (imageData.TryGetValue(path, out var known)) callback(path, known);
        else downloadQueue.Enqueue(new(path, callback));
    }

    public void ClearCachedTextureReferences(IEnumerable<string>? paths)
    {
        foreach (var path in paths ?? []) imageData.Remove(path);
    }

    public void ClearAllCachedTextureReferences() => imageData.Clear();

    // One starts in a frame, so that a list that fills stays smooth.
    protected override void OnFrame()
    {
        if (currentThreadCount > multiThreadCount || !downloadQueue.TryDequeue(out var job)) return;
        if (imageData.TryGetValue(job.path, out var known))
        {
            job.callback(job.path, known);
            return;
        }
        currentThreadCount++;
        Fetch(job.path, PictureLimit, Sprite.Read, (_, picture) =>
        {
            currentThreadCount--;
            if (picture is not null)
            {
                if (imageData.Count >= MostPictures) ClearAllCachedTextureReferences();
                imageData.TryAdd(job.path, picture);
            }
            job.callback(job.path, picture);
        });
    }

    /// <summary>Fetches a sound at once. Only a sound that can be played counts as success.</summary>
    public void GetAudioClip(string url, Action<bool, string, Clip?> callback) => Fetch(url, PictureLimit, bytes => Clip.Decode(url, bytes), (error, clip) =>
        callback(clip is not null, clip is null && error == "" ? "Unreadable sound" : error, clip));

    // Decodes beside the frame loop.
    static void Fetch<T>(string address, float limit, Func<byte[], T?> decode, Action<string, T?> done) where T : class => Web.Send(address, null, limit, reply =>
    {
        if (reply.Success) MainThreadDispatcher.Work(() => decode(reply.Body), found => done("", found));
        else done(reply.Message, null);
    });
}
