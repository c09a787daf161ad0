using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A page of several lines that may lead on by itself.</summary>
public abstract class LeadingPage : LinedPage
{
    public bool isAutoLoad;
}

/// <summary>Pages of several lines. One of them is a quiz: it is put on the stage, and whatever it does ends the part.</summary>
public abstract class PagesThenQuiz<TPage> : ToldPages<TPage> where TPage : LinedPage
{
    /// <summary>Has each line a clip of its own? Otherwise a page has one for all.</summary>
    public bool flag;

    /// <summary>Lines that share a clip are over that many times sooner than it.</summary>
    public float Cdelay = 1;

    /// <summary>The page with the quiz. Behind it pages are only seen.</summary>
    public int quiz = 100;

    protected override Node? Look => Page.s_obj;

    public override IEnumerable<string> Lacks()
    {
        if (Cdelay <= 0) yield return "a Cdelay above 0";
        if (data.Where((_, i) => i < quiz).Any(page => page.sound.Length < (flag ? page.txt.Length : 1))) yield return "a clip for each line of a page, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        _audioSource.Stop();
        Clear();
        if (Silence > 0) yield return Silence;
        var page = s_parent!.Brings(Look!);
        if (L_idx == quiz) yield break;
        if (L_idx < quiz) yield return Run(Tell(page));
        if (Page is LeadingPage { isAutoLoad: true }) Next();
        else Buttons(true);
    }

    protected override Steps Tell(Node page) => flag ? Narrate(Page.txt, Page.sound) : Share(Page.txt, Page.sound.FirstOrDefault(), Cdelay);

    // Nobody leaves the quiz by a button.
    public override void Leaf(int by)
    {
        if (L_idx != quiz) base.Leaf(by);
    }
}

public static class PagesThenQuiz
{
    /// <summary>Friends take turns on each page, and the last one is a quiz: <c>PagesThenQuiz.Of(new C12_L03_V7(), TapTheCard(words), ([("fox", "Look!")], Page(…)), …)</c>.</summary>
    public static Node Of<TPage>(PagesThenQuiz<TPage> part,
        Node quiz,
        params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages) where TPage : LinedPage,
    new()
    {
        (part.flag, part.quiz) = (true, pages.Count);
        part.data = [.. pages.Select(p => Pages.Turns<TPage>(p.Page, p.Lines)), new TPage { s_obj = quiz }];
        part.s_parent = Group("stage", 0, 0, World.Width, World.Height);
        return Scene(part, part.s_parent, Pages.Models(part.data.Select(d => d.s_obj)));
    }
}
