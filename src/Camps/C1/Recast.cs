namespace Kestova.Camps;

static class Recast
{
    /// <summary>Who has no voice of its own borrows one in this scene: <c>.Speaks("🐮", with: "bear")</c>.</summary>
    public static Node Speaks(this Node scene, string who, string with)
    {
        foreach (var actor in scene.AllBelow<Actor>().Where(a => a.Who == who)) actor.Voice = with;
        foreach (var talk in scene.Get<TalkPart>()?.talks ?? []) Speak(talk.contentList, talk.clipList);
        foreach (var frame in scene.Get<IntroModel>()?.frames ?? []) Speak(frame.contentList, frame.clipList);
        return scene;

        void Speak(string[] lines, Clip?[] clips)
        {
            for (var i = 0; i < lines.Length; i++)
                if (clips[i]?.Voice == who) clips[i] = Spoken(lines[i], with);
        }
    }
}
