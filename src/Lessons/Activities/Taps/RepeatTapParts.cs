namespace Kestova.Lessons;

/// <summary>Things that are told where they stand, and then tapped there. The teacher may say one more line before the first question.</summary>
public class NewIntroTapPart : IntroTapPart
{
    /// <summary>What holds the things, and the button "repeat".</summary>
    public Node? _parent;

    protected override Node Sections => _parent ?? Node;

    protected override void BackToStart() => LightUp(0);

    public override Steps StartTutorial()
    {
        yield return 1;
        var line = problems.ElementAtOrDefault(sectionNo);
        yield return Narrate(line?._questionText, line?._questionAudio);
        NextQuestion();
    }
}

/// <summary>The same with all things in the child "Panel".</summary>
public class IntroTapPart2 : IntroTapPart
{
    protected override Node Sections => Node["Panel"];

    public override Steps StartTutorial()
    {
        yield return Run(base.StartTutorial());
        yield return Run(EndTutorial());
        NextQuestion();
    }
}
