namespace Kestova.Camps;

/// <summary>A morning in the park, once more as a quiz.</summary>
public class C2_L18_V8 : InstructedQuiz
{
    public string start_str = "";
    public Clip? start_clip;

    protected override (string, Clip?) Instruction => (start_str, start_clip);
}
