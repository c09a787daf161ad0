namespace Kestova.App;

/// <summary>One of the app's own films: a scene that plays by itself, and the file into which it is drawn.</summary>
public sealed record Film(string File, float Seconds, Func<Component> Script, IReadOnlyList<string> Sounds)
{
    public static readonly Film Splash = new("/splashvideo.mp4", 13.5f, () => new SplashFilm(), SplashFilm.Sounds);
    public static readonly Film Training = new("/trainingvideo.mp4", 16.5f, () => new TrainingFilm(), TrainingFilm.Sounds);

    public Node Build() => new Node("film")
    {
        With = { new Speaker(), Script(), new Node("music") { With = { new Speaker { Clip = "fx:music", Volume = .35f, Loop = true, PlayOnShow = true } } } },
    }.Fill();
}
