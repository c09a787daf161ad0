namespace Kestova.Camps;

/// <summary>Scenes and answers, each with the question to which it belongs.</summary>
public sealed class SceneForEachAnswer : Component
{
    public int[] pages = [];

    int shown = -1;

    int? Answer => Node.Above<IntroTestPart>()?.answerNum ?? Node.Above<IntroTapPart>()?.answerNum;

    protected override void OnFrame()
    {
        if (Answer is not { } answer || answer == shown || answer > pages.Max()) return;
        shown = answer;
        foreach (var (page, thing) in pages.Zip(Node.Children)) thing.Active = page == shown;
    }

    /// <summary>Some scripts mark an answer only when they have replied to it. With this it acts at once.</summary>
    public void Find(Node answer)
    {
        if (Node.Above<IntroTestPart>() is { isCanClick: true } part && part.problems.ElementAtOrDefault(part.answerNum)?._answer == answer.Name) answer["right"].Show();
    }
}

static class QuestionsOnPages
{
    /// <summary>Pages are told, and then each question comes with a page of its own. The first one that is told is a <see cref="Kit.Page(Place, IEnumerable{IPiece})"/>.</summary>
    public static Node AsksOnPages(this IntroTestPart part, IReadOnlyList<(string Who, string Line, Node Page)> told, params IReadOnlyList<QuestionPage> asked)
    {
        Node[][] spots = [.. asked.Select(a => a.Spots.ToArray())];
        var turns = new SceneForEachAnswer { pages = [.. Enumerable.Range(0, asked.Count), .. spots.SelectMany((s, i) => s.Select(_ => i))] };
        foreach (var spot in spots.SelectMany(s => s)) spot.Calls(turns.Find);
        var scene = part.Asks(told, [.. asked.Select(a => a.Page)], [.. spots.SelectMany(s => s)], [.. asked.Select(a => (a.Line, a.Answer, a.Reply ?? "", a.Wrong ?? ""))]);
        part.testPanel!.Add(turns);
        return scene;
    }
}
