namespace Kestova.Camps;

/// <summary>Buttons answer these questions, mostly after another activity of the same part. The first reply is for right answers, the second for wrong ones.</summary>
public abstract class ButtonQuiz : IntroNextSelectPart
{
    protected ButtonQuiz() => commonAnswer = true;

    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => lack != "talks");

    public override Steps Init()
    {
        if (talks.Length > 0) yield return Run(base.Init());
        else NextQuestion();
    }
}
