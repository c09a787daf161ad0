namespace Kestova.Camps;

/// <summary>Party things: what is found stays marked.</summary>
public class C2_L17_V8 : TickingQuiz
{
    public string startStr = "";
    public Clip? startClip;

    protected override (string, Clip?) Instruction => (startStr, startClip);
}
