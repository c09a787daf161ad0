namespace Kestova.App;

/// <summary>Shows parents how to use the app, over the home screen.</summary>
public sealed class TutorialVideoView : Component
{
    readonly FilmView vPlayer = new() { Film = Film.Training };
    bool isFinish;

    /// <summary>The film was closed; tells whether it was watched to its end.</summary>
    public event Action<bool>? OnTutorialFinished;

    public Node Build()
    {
        vPlayer.Finished += () => isFinish = true;
        var panel = vPlayer.Build("关闭", OnClose);
        panel.Add(this);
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
