namespace Kestova.Lessons;

public static class AudioHelper
{
    /// <summary>Plays a clip once, faster or slower than what else sounds from there. It goes on when its part leaves the stage.</summary>
    public static void PlayOneShotWithSpeed(Speaker? source, Clip? clip, float globalSpeed)
    {
        if (!source.Alive() || clip is null) return;
        var speaker = new Speaker { Volume = source.Volume, Pitch = globalSpeed };
        var temporary = World.Current.Root.Add(new Node("TempAudio") { With = { speaker } });
        speaker.PlayOnce(clip);
        speaker.After(clip.Length / globalSpeed, temporary.Destroy);
    }
}
