using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Of its node's children the one that belongs to the present step of the tale shows, also after that step's own object is gone.</summary>
public sealed class TurnsWithSteps : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<Part>() is not { Present: var step } || step == shown) return;
        Node.Children.ShowOnly(step);
        shown = step;
    }
}

public static class SteppedTale
{
    /// <summary>
    /// A tale of several pages, told step by step, and a quiz at its end: <c>SteppedTale.Then(new Intro_C6_L11(), Scene(quiz, …), ("pip", "Look!", Page(…)),
    /// …)</c>.
    /// </summary>
    public static Node Then<TStep>(StepByStep<TStep> part, Node quiz, params IReadOnlyList<(string Who, string Line, Node Page)> pages) where TStep : IntrodataJ,
    new()
    {
        quiz.Hide();
        part.Cdelay = pages.Count;
        part.data =
        [
            .. pages.Select(p => new TStep { txt = [p.Line], sound = [Spoken(p.Line, p.Who)], s_obj = Group("told", 0, 0, 0, 0) }),
            new TStep { s_obj = quiz },
        ];
        // What a step lights up is gone when it is told; its page stays until the next one comes.
        return Scene(part,
        [
            .. part.data.SkipLast(1).Select(step => step.s_obj),
            Group("pages", 0, 0, World.Width, World.Height, [new TurnsWithSteps(), .. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page))]),
            quiz,
        ]);
    }
}
