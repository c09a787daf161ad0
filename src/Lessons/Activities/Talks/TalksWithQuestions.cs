using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Scenes in which friends talk and are asked about then.</summary>
public static class TalksWithQuestions
{
    /// <summary>Pages on which friends talk; then the answers come, which are called like the questions' answers or by the numbers of their replies.</summary>
    public static Node Of(IntroNextSelectPart part, Place place,
        IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> talk,
        IReadOnlyList<Node> scenery,
        IReadOnlyList<Node> answers,
        params IReadOnlyList<(string Line, string Answer, string[] Replies)> asked)
    {
        part.talks = [.. talk.Select(t => Turn(t.Lines))];
        part.problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Replies))];
        foreach (var answer in answers) answer.Calls(part.OnButtonClick);
        return On(place, Scene(part, [.. talk.Select(t => t.Page), Later(new Node("ButtonPanel") { With = { scenery, answers } }.Fill())]));
    }

    /// <summary>Answers as pictures in a place of the kit's, each with its name.</summary>
    public static (Node[] Scenery, Node[] Answers) Cards(Staging at, params IReadOnlyList<(string Name, Sprite Picture)> cards)
    {
        var answers = StageFor(cards, at);
        return ([answers.Scenery, Host()], [.. answers.Cards.Zip(cards, (card, c) => Named(c.Name, card))]);
    }
}
