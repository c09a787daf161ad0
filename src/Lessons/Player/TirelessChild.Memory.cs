namespace Kestova.Lessons;

// What it remembers: which answers were wrong, and what it was asked.
public sealed partial class TirelessChild
{
    // A question stands there again so soon after a mistake, or when the reply to it has been read.
    const float Back = 6, Reading = 2;

    /// <summary>Which answers to which questions turned out wrong, and how often: who has played the part before tries them last.</summary>
    public Dictionary<string, int> Mistakes { get; init; } = [];

    /// <summary>Does it touch what the part itself takes for the answer?</summary>
    public bool Knows { get; init; }

    string? attempt;
    bool isRight;
    int shaken, cheers, slips;
    Asked asked = new([], "", null);
    (Asked Asked, double At)? missed;

    // All lines of a question, and who asks it.
    sealed record Asked(string[] Lines, string Question, Part? By);

    string Question() => Matter is >= 0 and var number ? $"{number}|" : stage.Subtitle + "|";

    int Matter => Storyboard.Parts(stage).Select(part => part.Matter).LastOrDefault(n => n >= 0, -1);

    void Remember(string name)
    {
        Look();
        var asking = stage.Player.Asking;
        asked = new(IsAsked ? [.. asking.Lines.Select(l => RichText.Plain(l.Line ?? "")).Where(l => l.Length > 0)] : [], Question(), asking.Asker);
        (attempt, isRight, cheers) = (asked.Question + name, false, stage.Player.Cheers);
    }

    // A sentence that the child itself puts together there isn't spoken, and who doesn't listen to the end may touch things while somebody still replies.
    bool IsAsked => IsQuiet && stage.Player.Asking.Lines.LastOrDefault(l => l.Line is not null) is { Clip: not null, Line: { } line } && RichText.Plain(line) == stage.Subtitle;

    void Hear(Speaker speaker, Clip clip)
    {
        // What is said about a thing that has just been taken up is its question.
        if (stage.World.Pointer is { IsDown: true, Dragged: not null }) asked = asked with { Lines = [stage.Subtitle] };
        if (clip == stage.Player.WrongClip) Learn();
    }

    // Not everything wrong has a sound.
    void Look()
    {
        if (stage.Player.HeadShakes > shaken) Learn();
        shaken = stage.Player.HeadShakes;
    }

    void Learn()
    {
        if (attempt is null) return;
        if (isRight) watch?.Tell($"a right answer, given twice, is called wrong: {attempt}");
        Mistakes[attempt] = Mistakes.GetValueOrDefault(attempt) + 1;
        attempt = null;
        slips++;
        // Whoever taps all the time stops to look for it only once.
        if (asked.Lines.Length > 0 && (Temper != Temper.Careless || slips == 1)) missed = (asked, stage.World.Time);
    }

    /// <summary>After a mistake it looks for the question before it goes on.</summary>
    void LookForQuestion()
    {
        Look();
        if (missed is not var (lost, at)) return;
        missed = null;
        var ends = Ends;
        // The next question will do, too, and so will the news that all is over.
        bool IsThere() => Ends > ends || lost.Lines.Contains(stage.Subtitle) || IsAsked
            || stage.Player.Asking.Asker != lost.By || Question() != lost.Question && Matter >= 0 || stage.Player.Asking.Changed >= stage.World.LastTouch;
        Listen();
        Wait(Math.Max((float)(at + Back - stage.World.Time), Reading), IsThere);
        if (!IsThere()) watch?.Tell($"\"{lost.Lines[^1]}\" isn't asked any more after a mistake");
    }
}
