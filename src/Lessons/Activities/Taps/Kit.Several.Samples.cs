using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Find all that the line asks for, two, three or five.</summary>
    public static Node FindSeveral(IReadOnlyList<(string Name, Sprite Picture)> things, params IReadOnlyList<(string Line, string Answer)> questions) =>
        FindSeveral(questions[0].Answer.Split(',').Length switch { 2 => Script(new TwoTapPart()), 3 => Script(new ThreeTapPart()), _ => Script(new FiveTapPart()) }, things, questions);

    /// <summary>After these questions, other cards come with questions of their own.</summary>
    public static Node WithMore(Node scene, IReadOnlyList<(string Name, Sprite Picture)> things, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        var part = scene.Get<TwoTapPart>()!;
        part.bigProblems = [.. part.bigProblems, part.problems.Length];
        scene.Add(Later(CardGroup(part, things, questions)), part.bigProblems.Length);
        return scene;
    }
}
