namespace Kestova.App;

/// <summary>The same for films that are fetched whole before they begin, so that a slow connection never interrupts a parent.</summary>
public sealed class KestovaVideoPlayer : KestovaVideoLesson
{
    const float Patience = 600;

    protected override void Open(string url)
    {
        var isWanted = IsWanted();
        Tell(0);
        Web.Send(url, null, Patience, reply =>
        {
            if (!isWanted()) return;
            if (reply.Success) MainThreadDispatcher.Work(() => Keep(reply.Body), path =>
            {
                if (!isWanted()) return;
                if (path is null) Fail();
                else base.Open(path);
            });
            else Fail();
        }, progress =>
        {
            if (isWanted()) Tell(progress);
        });
    }

    void Tell(float progress) => loadingStatus.Text = $"Loading {(int)(progress * 100)}% ...";

    // Only the last film stays on this machine.
    static string Keep(byte[] film)
    {
        var path = DataManager.FileOf("temp.mp4");
        AtomicFile.Write(path, film);
        return path;
    }
}
