namespace Kestova.Lessons;

// Question pages for the scripts that show something first and ask about it then.
public static partial class Kit
{
    /// <summary>The same quiz on pages with a script that has two halves: <c>AskOnPages(new C12_L09_V2(), Place.Market, "rabbit", …).LooksFirst(…)</c>.</summary>
    public static Node AskOnPages(LookThenTap part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        part.btnsList = [.. pages.SelectMany(page => page.Spots).Select((spot, i) => spot.Calls(part.ClickItem, i))];
        return AskOnPages(part, part.btnsList, place, replies, pages);
    }

    /// <summary>The same for a script with answers of its own, which it calls by their numbers.</summary>
    public static Node AskOnPages(TwoHalves part, Node[] answers, Place place, string replies, IReadOnlyList<QuestionPage> pages)
    {
        part.quizItemsList = [.. pages.Select(page => Later(page.Page))];
        var scene = LookFirst.InHalves(part, place, [], [.. pages.Select(Numbered)], part.quizItemsList);
        // Each page is seen whole, as it was made.
        scene.Add(new Approach { Enough = 0 });
        return scene;

        Question Numbered(QuestionPage page)
        {
            var right = page.Spots.FirstOrDefault(spot => spot.Name == page.Answer) ?? throw new SceneException($"nobody on its page answers \"{page.Line}\"");
            var question = Ask(page.Line, $"{Array.IndexOf(answers, right)}");
            return page.Reply is null ? question : question.Reply(page.Reply, replies);
        }
    }

    /// <summary>What the first half of such a script shows, written as for <see cref="Turns.After(Node, IReadOnlyList{ValueTuple{ValueTuple{string, string}[], Node}})"/>. On each page one friend speaks.</summary>
    public static Node LooksFirst(this Node quiz, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        var part = quiz.Get<TwoHalves>()!;
        part.problems = [.. pages.Select(p => p.Lines[0].Who.Asks(string.Join(" ", p.Lines.Select(l => l.Line)), "")), .. part.problems];
        (part.intersectionNo, part.introItemsList) = (pages.Count, [.. pages.Select(p => p.Page)]);
        part.introItemsList.ShowOnly(0);
        foreach (var page in part.introItemsList) part.introPanel!.Add(page);
        part.quizPanel!.Hide();
        return quiz;
    }
}
