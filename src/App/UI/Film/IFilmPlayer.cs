namespace Kestova.App;

/// <summary>Plays a film, be it a file or a scene.</summary>
public interface IFilmPlayer
{
    bool IsPrepared { get; }
    bool IsPlaying { get; }
    float Length { get; }
    float Time { get; set; }
    float Volume { get; set; }

    void Play();
    void Pause();
    void Stop();
}
