namespace Kestova.App;

/// <summary>The film that greets a family on its first start, and again when it doesn't agree to the terms.</summary>
public sealed class SplashVideoScreen : IScreen
{
    protected override void OnCreated()
    {
        var film = new FilmView { Film = Film.Splash };
        film.Finished += UserController.Instance.OnFinishSplashVideo;
        Node.Add(FilmView.Build(film, "跳过", UserController.Instance.OnFinishSplashVideo));
    }
}
