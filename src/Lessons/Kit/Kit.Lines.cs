namespace Kestova.Lessons;

// Who says what in scenes that are built already.
public static partial class Kit
{
    /// <summary>A question with an answer and what is said to it: first about the right one.</summary>
    public static BigQuestion AskAndReply(string line, string answer, params string[] replies) =>
        new() { _questionText = [line], _questionAudio = [Spoken(line)], _answer = answer, _replayText = replies, _replayAudio = Spoken(replies) };

    /// <summary>A question that somebody else asks than the friend who leads: <c>"bear".Asks("Where is my hat?", "hat")</c>.</summary>
    public static Question Asks(this string who, string line, string answer) => new() { _questionText = line, _questionAudio = Spoken(line, who), _answer = answer };

    /// <summary>Other questions than those of the words: <c>.Asks(("Who is black and white?", "zebra"), …)</c>.</summary>
    public static Node Asks(this Node quiz, params IEnumerable<(string Line, string Answer)> questions)
    {
        quiz.Get<QuizPart>()!.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return quiz;
    }

    /// <summary>A friend answers a right answer.</summary>
    public static Question Reply(this Question question, string line, string? who = null)
    {
        (question._extraQuestion, question._extraAudio) = (line, Spoken(line, who));
        return question;
    }

    /// <summary>What the cards say when they are found, in their order.</summary>
    public static Node Replies(this Node scene, params IReadOnlyList<string> lines)
    {
        foreach (var (card, line) in scene.Get<CardQuizPart>()!.cards.Zip(lines)) (card._rightdescription, card._rightaudio) = (line, Spoken(line));
        return scene;
    }

    /// <summary>What somebody says in the end of a closing quiz, when the thing that has grown comes alive.</summary>
    public static Node Ends(this Node quiz, string who, string line)
    {
        var grown = quiz.Below<Growing>()!;
        (grown.LastSpeaker, grown.LastLine) = (who, line);
        return quiz;
    }

    /// <summary>What is still told when the thing that has grown has had its feast, page by page as in a film.</summary>
    public static Node Farewell(this Node quiz, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        quiz.Below<Growing>()!.Epilogue = [.. pages.Select(p => new Data { obj = Later(p.Page), txt = LinesOf(p.Lines), sound = ClipsOf(p.Lines) })];
        foreach (var (_, page) in pages) quiz.Add(page);
        return quiz;
    }

    /// <summary>Who has no voice of its own borrows one in this scene: <c>.Speaks("🐮", with: "bear")</c>.</summary>
    public static Node Speaks(this Node scene, string who, string with)
    {
        foreach (var actor in scene.AllBelow<Actor>().Where(a => a.Who == who)) actor.Voice = with;
        if (scene.Get<IntroPart>() is { } part) Speak(part.contentList, part.clipList);
        foreach (var talk in scene.Get<TalkPart>()?.talks ?? []) Speak(talk.contentList, talk.clipList);
        foreach (var frame in scene.Get<IntroModel>()?.frames ?? []) Speak(frame.contentList, frame.clipList);
        foreach (var page in scene.Get<IntroGroup>()?.data ?? []) Speak(page.txt, page.sound);
        return scene;

        void Speak(string[] lines, Clip?[] clips)
        {
            for (var i = 0; i < lines.Length; i++)
                if (clips[i]?.Voice == who) clips[i] = Spoken(lines[i], with);
        }
    }
}
