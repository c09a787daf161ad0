using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Things that are carried about: into the right place, into a shopping basket, after a story.
public static partial class Kit
{
    /// <summary>Tells a story before its drag quiz: <c>AfterStory(DragThem(new IntroNextDragPart(), …), ("Look!", Page(…)), …)</c>.</summary>
    public static Node AfterStory(Node scene, params IReadOnlyList<(string Line, Node Page)> pages)
    {
        var part = scene.Get<IntroNextDragPart>()!;
        (part.contentList, part.clipList, part.introEndNo) = ([.. pages.Select(p => p.Line)], Spoken(pages.Select(p => p.Line)), pages.Count);
        var quiz = Later(Group("quiz", 0, 0, World.Width, World.Height));
        foreach (var child in scene.Children.ToArray()) child.MoveUnder(quiz);
        foreach (var (i, (_, page)) in pages.Index()) scene.Add(i > 0 ? Later(page) : page);
        scene.Add(quiz);
        return scene;
    }
}
