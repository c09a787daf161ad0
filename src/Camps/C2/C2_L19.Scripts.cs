namespace Kestova.Camps;

/// <summary>Little friends: who is found stays marked.</summary>
public class C2_L19_V3 : TickingQuiz
{
    public string intStr = "";
    public Clip? initAudio;

    protected override (string, Clip?) Instruction => (intStr, initAudio);
}

/// <summary>The same animals in the grass.</summary>
public class C2_L19_V8 : InstructedQuiz
{
    public string start_str = "";
    public Clip? start_clip;

    protected override (string, Clip?) Instruction => (start_str, start_clip);
}

/// <summary>Each letter that is written has a place of its own: a child for each of them.</summary>
public sealed class PlacesOfLetters : Component
{
    public LetterGuide? guide;
    public string letters = "";

    int shown = -1;

    protected override void OnFrame()
    {
        if (letters.IndexOf(guide!.Text, StringComparison.Ordinal) is var letter && letter == shown) return;
        Node.Children.ShowOnly(shown = letter);
    }
}

/// <summary>Each line of a riddle has a clue of its own: a child for each of them.</summary>
public sealed class ClueWithEachLine : Component
{
    public SelectQuizPart? part;

    protected override void OnFrame()
    {
        var lines = part!.bigProblems.ElementAtOrDefault(part.questionNum)?._questionText ?? [];
        if (Array.IndexOf(lines, GameManager.instance.descText?.Text) is >= 0 and var line && !Node.Children[line].Shown) Node.Children.ShowOnly(line);
    }
}
