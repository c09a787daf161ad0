namespace Kestova.Camps;

/// <summary>Three drops complete a picture. It doesn't ask for anything: what is due shines, and its line answers the drop.</summary>
public class C7_L03_V5 : C7_L01_V5
{
    /// <summary>Does each drop play a motion of its own, or does the picture's only one begin?</summary>
    public bool hasContinueAnimation = true;

    public int maxQuestionSubIdx = 3;

    protected override int Drops => maxQuestionSubIdx;

    protected override void AskNow()
    {
        if (IsLooking) base.AskNow();
        else Player.ShowDescText("");
    }

    protected override void ChangePicture(string state)
    {
        if (hasContinueAnimation) QuizItem?.Below<Animator>()?.Play(state);
        else QuizItem?.Below<Animator>()?.Node.Wake();
    }

    protected override (string Line, Clip? Clip) LineOf(int drop) => drop switch
    {
        0 => (Current!._questionText ?? "", Current._questionAudio),
        1 => (Current!._extraQuestion ?? "", Current._extraAudio),
        2 => (Current!._wrongDescription ?? "", Current._wrongAudio),
        _ => default,
    };
}
