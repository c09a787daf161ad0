namespace Kestova.App;

/// <summary>Plays softly while a child looks around. Lessons and films have the ear to themselves, and parents can switch it off.</summary>
public sealed class HomeMusic : Component
{
    readonly Speaker speaker = new() { Clip = "fx:music", Loop = true, Volume = .1f };

    static bool IsWanted =>
        UserController.Instance.GetCurrentSettingData().GetBackgroundSoundMode() && ScreenManager.Instance.CurrentScreenId != "learn" && World.Find<FilmView>() is null;

    protected override void OnCreated() => Node.Add(speaker);

    protected override void OnShown() => Run(Listen());

    Steps Listen()
    {
        while (true)
        {
            if (IsWanted && !speaker.IsPlaying) speaker.Play();
            else if (!IsWanted) speaker.Stop();
            yield return .3f;
        }
    }
}
