namespace Kestova.App;

/// <summary>The film that greets a family on its first start, and again when it doesn't agree to the terms.</summary>
public sealed class SplashVideoScreen : IScreen
{
    readonly FilmView vPlayer = new() { Film = Film.Splash };

    protected override void OnCreated()
    {
        vPlayer.Finished += User.OnFinishSplashVideo;
        Node.Add(vPlayer.Build("跳过", User.OnFinishSplashVideo));
    }
}
