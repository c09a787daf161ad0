namespace Kestova.Camps;

/// <summary>What lessons change about scenes that the kit has built.</summary>
static class Changes
{
    /// <summary>Who has no voice of its own borrows one in this scene: <c>.Speaks("🐮", with: "bear")</c>.</summary>
    public static Node Speaks(this Node scene, string who, string with)
    {
        foreach (var actor in scene.AllBelow<Actor>().Where(a => a.Who == who)) actor.Voice = with;
        if (scene.Get<IntroPart>() is { } part) Speak(part.contentList, part.clipList);
        foreach (var talk in scene.Get<TalkPart>()?.talks ?? []) Speak(talk.contentList, talk.clipList);
        foreach (var frame in scene.Get<IntroModel>()?.frames ?? []) Speak(frame.contentList, frame.clipList);
        return scene;

        void Speak(string[] lines, Clip?[] clips)
        {
            for (var i = 0; i < lines.Length; i++)
                if (clips[i]?.Voice == who) clips[i] = Spoken(lines[i], with);
        }
    }

    /// <summary>Other questions than those of the words: <c>.Asks(("Who is black and white?", "zebra"), …)</c>.</summary>
    public static Node Asks(this Node quiz, params IEnumerable<(string Line, string Answer)> questions)
    {
        quiz.Get<QuizPart>()!.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return quiz;
    }

    /// <summary>The same place at another hour or in other weather.</summary>
    public static Node In(this Node scene, Mood mood)
    {
        var place = scene.Get<Backdrop>()!.Place;
        scene.Remove(scene.Get<Backdrop>()!);
        scene.Add(new Backdrop(place, mood));
        return scene;
    }
}
