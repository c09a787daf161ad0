using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Shows one of the app's own films each time it is shown, and lets everybody skip it. Without its file the scene itself plays.</summary>
public sealed class FilmView : Component
{
    readonly VideoPlayer player = new() { Touchable = false };
    Node? live;
    Delayed? end;

    public required Film Film;

    /// <summary>The film is over.</summary>
    public event Action? Finished;

    public Node Build(string closeLabel, Action close) => Cover("film view", Color.Ink, this,
        new Node("screen") { With = { player } }.Fill(),
        TextButton("closeButton", closeLabel, 800, 462, 240, 96, Color.Ink.Fade(.55f), close));

    protected override void OnCreated()
    {
        player.PrepareCompleted += player.Play;
        player.LoopPointReached += () => Finished?.Invoke();
        player.Failed += PlayLive;
    }

    protected override void OnShown()
    {
        player.Url = Utilities.GetFileLocation(Film.File);
        player.Prepare();
    }

    void PlayLive()
    {
        if (!Node.Shown) return;
        Node.Add(live = Film.Build(), index: 1);
        end = After(Film.Seconds, () => Finished?.Invoke());
    }

    protected override void OnHidden()
    {
        player.Stop();
        live?.Destroy();
        end?.Cancel();
    }
}
