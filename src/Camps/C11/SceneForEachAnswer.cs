namespace Kestova.Camps;

/// <summary>Each child belongs to a question.</summary>
public sealed class SceneForEachAnswer : Component
{
    int shown = -1;

    int? Answer => Node.Above<IntroTestPart>()?.answerNum ?? Node.Above<IntroTapPart>()?.answerNum;

    protected override void OnFrame()
    {
        if (Answer is not { } answer || answer == shown || answer >= Node.Children.Count) return;
        shown = answer;
        Node.Children.ShowOnly(shown);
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
        var turns = new SceneForEachAnswer();
        foreach (var spot in asked.SelectMany(a => a.Spots)) spot.Calls(turns.Find).Calls(part.buttonCallBack);
        Deal(asked);
        var scene = part.Asks(told, [.. asked.Select(a => a.Page)], [], [.. asked.Select(a => (a.Line, a.Answer, a.Reply ?? "", a.Wrong ?? ""))]);
        part.testPanel!.Add(turns);
        return scene;
    }
}
