namespace Kestova.Lessons;

// Question pages for scripts that ask in other ways than CardQuizPart does. What those tell first belongs to them, too.
public static partial class Kit
{
    /// <summary>
    /// For a script with two halves: <c>AskOnPages(new C12_L09_V2(), Place.Market, "rabbit", …).LooksFirst(…)</c>.
    /// Its items are the pages, or the answers if they don't take turns.
    /// </summary>
    public static Node AskOnPages(LookThenTap part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        part.btnsList = Spots(pages, part.ClickItem);
        return AskOnPages(part, part.btnsList, place, replies, pages);
    }

    /// <summary>The same for a script with answers of its own, which it calls by their numbers. <see cref="Spots"/> finds them on the pages.</summary>
    public static Node AskOnPages(TwoHalves part, Node[] answers, Place place, string replies, IReadOnlyList<QuestionPage> pages)
    {
        Deal(pages);
        // The first one is there before its question.
        Node[] all = [.. pages.Select((page, i) => i == 0 ? page.Page : Later(page.Page))];
        part.quizItemsList = part.isQuizItemsContinue ? all : answers;
        var scene = LookFirst.InHalves(part, place, [], [.. pages.Select(Numbered)], part.isQuizItemsContinue ? all : [WithEachQuestion(all).Fill()]);
        return Whole(scene);

        Question Numbered(QuestionPage page)
        {
            var right = page.Spots.FirstOrDefault(spot => spot.Name == page.Answer) ?? throw new SceneException($"nobody on its page answers \"{page.Line}\"");
            var question = Ask(page.Line, $"{Array.IndexOf(answers, right)}", page.Wrong);
            return page.Reply is null ? question : question.Reply(page.Reply, replies);
        }
    }

    /// <summary>All answers on these pages, which call the script with their numbers.</summary>
    public static Node[] Spots(IEnumerable<QuestionPage> pages, Action<int> found) => [.. pages.SelectMany(page => page.Spots).Select((spot, i) => spot.Calls(found, i))];

    /// <summary>For a script that lets friends talk and asks then: <see cref="LooksFirst"/> shows what they say.</summary>
    public static Node AskOnPages(IntroNextSelectPart part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        part.problems = [.. pages.Select(page => Big(page, replies, page.Reply ?? "", page.Wrong ?? ""))];
        part.commonAnswer = true;
        return Whole(On(place, Scene(part, Quiz(pages, part.OnButtonClick))));
    }

    /// <summary>What such a script shows before it asks. In a script with two halves one friend speaks on each page, line by line.</summary>
    public static Node LooksFirst(this Node quiz, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        pages.Select(p => p.Page).ToArray().ShowOnly(0);
        if (quiz.Get<TalkPart>() is { } talk)
        {
            talk.talks = [.. pages.Select(p => new TalkModel { contentList = LinesOf(p.Lines), clipList = ClipsOf(p.Lines) })];
            foreach (var (i, (_, page)) in pages.Index()) quiz.Add(page, i);
            return quiz;
        }
        var part = quiz.Get<TwoHalves>()!;
        // All lines of a page are said in one breath, and each shows when its turn comes.
        part.problems = [.. pages.Select(p => new Question { _questionText = p.Lines[0].Line, _questionAudio = Spoken(string.Join(" ", LinesOf(p.Lines)), p.Lines[0].Who), _answer = "" }), .. part.problems];
        part.phrases = [.. pages.Index().Where(p => p.Item.Lines.Length > 1).Select(p => Paced(p.Index, LinesOf(p.Item.Lines)))];
        (part.intersectionNo, part.introItemsList) = (pages.Count, [.. pages.Select(p => p.Page)]);
        foreach (var page in part.introItemsList) part.introPanel!.Add(page);
        if (part.quizPanel!.Below<TurnsWithQuestions>() is { } turns) turns.First = pages.Count;
        part.quizPanel.Hide();
        return quiz;
    }

    /// <summary>For a script that asks in several lines. It says nothing to an answer.</summary>
    public static Node AskOnPages(SelectQuizPart part, Place place, params IReadOnlyList<QuestionPage> pages)
    {
        part.bigProblems = [.. pages.Select(page => Big(page, null))];
        (part.commonAnswer, part.showReply) = (true, false);
        return Whole(On(place, Scene(part, Quiz(pages, part.OnButtonClick))));
    }

    /// <summary>For a segment of a longer quiz.</summary>
    public static Node AskOnPages(IntroTestPart part, Place place, IReadOnlyList<((string Who, string Line) Said, Node Page)> told, params IReadOnlyList<QuestionPage> pages)
    {
        (part.contentList, part.clipList) = ([.. told.Select(t => t.Said.Line)], [.. told.Select(t => Spoken(t.Said.Line, t.Said.Who))]);
        part.introSectionCount = told.Count;
        part.problems = [.. pages.Select(page => Ask(page.Line, page.Answer, page.Wrong))];
        foreach (var spot in pages.SelectMany(page => page.Spots)) spot.Calls(part.buttonCallBack);
        Deal(pages);
        // The answers stand on the pages.
        part.testPanel = Later(AsOne());
        return On(place, Scene(part, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), .. pages.Select(page => Later(page.Page)), part.testPanel]));
    }

    static BigQuestion Big(QuestionPage page, string? who, params string[] replies) =>
        new() { _questionText = [page.Line], _questionAudio = [Spoken(page.Line)], _answer = page.Answer, _replayText = replies, _replayAudio = Spoken(replies, who) };

    static Node Quiz(IReadOnlyList<QuestionPage> pages, Action<Node> found)
    {
        Deal(pages);
        foreach (var spot in pages.SelectMany(page => page.Spots)) spot.Calls(found);
        return Later("QuizPanel", AsOne(pages.Select(page => Later(page.Page))).Fill());
    }

    // Each page is seen whole, as it was made.
    static Node Whole(Node scene)
    {
        scene.Add(new Approach { Enough = 0 });
        return scene;
    }
}
