namespace Kestova.App;

/// <summary>Shows parents how to use the app, over the home screen.</summary>
public sealed class TutorialVideoView : Component
{
    readonly FilmView vPlayer = new() { Film = Film.Training };
    bool isFinish;

    /// <summary>The film was closed; tells whether it was watched to its end.</summary>
    public event Action<bool>? OnTutorialFinished;

    public static Node Build(TutorialVideoView view)
    {
        view.vPlayer.Finished += () => view.isFinish = true;
        var panel = FilmView.Build(view.vPlayer, "关闭", view.OnClose);
        panel.Add(view);
        panel.Hide();
        return panel;
    }

    protected override void OnShown() => isFinish = false;

    void OnClose()
    {
        OnTutorialFinished?.Invoke(isFinish);
        Node.Hide();
    }
}
