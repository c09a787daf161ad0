using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A story in which every line has a page of its own, and a section may have several of them.</summary>
public class PictureForEachLine : IntroModel
{
    public override Steps ShowContent(int order)
    {
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList, each: line => Section!.Children.ShowOnly(line)));
        Buttons(true);
    }

    /// <summary>Each argument is a section.</summary>
    public static Node Story(params IReadOnlyList<(string Who, string Line, Node Page)[]> sections) => Story(new PictureForEachLine(), sections);

    public static Node Story(PictureForEachLine part, IReadOnlyList<(string Who, string Line, Node Page)[]> sections) => By(part, () => Kit.Story([.. sections.Select(section =>
        (section.Select(said => (said.Who, said.Line)).ToArray(), new Node("page") { With = { section.Select((said, i) => i == 0 ? said.Page : Later(said.Page)) } }.Fill()))]));
}
