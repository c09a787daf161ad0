using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Told sections, and then questions about what stands on one panel. Some sections lead on by themselves.</summary>
public abstract class ToldThenAsked : IntroTestPart
{
    // The questions have no pictures of their own.
    protected override Node? Section => IsAsking ? null : base.Section;

    /// <summary>Does the next section follow this one without a button?</summary>
    protected virtual bool LeadsOn(int section) => false;

    protected override void Told()
    {
        if (LeadsOn(sectionNo)) Next();
        else base.Told();
    }

    // Back to a section that came by itself is back to the one that led there.
    public override void Leaf(int by)
    {
        if (by < 0 && !IsAsking && sectionNo > 1 && LeadsOn(sectionNo - 2))
        {
            EndSection();
            sectionNo--;
        }
        base.Leaf(by);
    }
}

/// <summary>Scenes for tests that follow a tale.</summary>
public static class AskedScenes
{
    /// <summary>
    /// Pages are told, and then things are asked for where they are, each called by its answer:
    /// <c>new C11_L03_V5().Asks(pages, scenery, things, ("Who?", "lake", "Yes!", ""), …)</c>.
    /// The last text is said to a wrong answer.
    /// </summary>
    public static Node Asks(this IntroTestPart part,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<IPiece> scenery,
        IReadOnlyList<Node> answers,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong)> questions)
    {
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        part.introSectionCount = pages.Count;
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer, q.Wrong == "" ? null : q.Wrong))];
        part.rightStringList = [.. questions.Select(q => q.Right)];
        part.rightAudioList = Spoken(part.rightStringList);
        foreach (var answer in answers) answer.Calls(part.buttonCallBack);
        var place = pages[0].Page.Below<Backdrop>()!.Place;
        part.testPanel = Later(new Node("answers") { With = { new Backdrop(place), scenery, answers } }.Fill());
        return On(place, Scene(part,
        [
            .. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            // Where questions may have a picture, these have none.
            .. part is ToldThenAsked ? [] : questions.Select((_, i) => Later(Group($"question {i + 1}", 0, 0, 0, 0))),
            part.testPanel,
        ]));
    }
}
