namespace Kestova.App;

/// <summary>The same for films that are fetched whole before they begin, so that a slow connection never interrupts a parent.</summary>
public sealed class KestovaVideoPlayer : KestovaVideoLesson
{
    const float Patience = 600;

    int request;

    protected override void Open(string url)
    {
        var mine = ++request;
        Tell(0);
        Web.Send(url, null, Patience, reply =>
        {
            if (!IsWanted()) return;
            if (reply.Success) MainThreadDispatcher.Work(() => Keep(reply.Body), path =>
            {
                if (!IsWanted()) return;
                if (path is null) Fail();
                else base.Open(path);
            });
            else Fail();
        }, progress =>
        {
            if (IsWanted()) Tell(progress);
        });

        bool IsWanted() => mine == request && !Destroyed && Node.Shown;
    }

    void Tell(float progress) => loadingStatus.Text = $"Loading {(int)(progress * 100)}% ...";

    // Only the last film stays on this machine.
    static string Keep(byte[] film)
    {
        var path = DataManager.FileOf("temp.mp4");
        AtomicFile.Write(path, film);
        return path;
    }

    // What still comes is for nobody.
    protected override void OnHidden() => request++;
}
