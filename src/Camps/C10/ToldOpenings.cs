namespace Kestova.Camps;

/// <summary>Some questions want no answer: somebody tells them, and the next one follows by itself.</summary>
public abstract class ToldOpenings : CardQuizPart
{
    protected abstract bool IsTold(int question);

    protected override void TellQuestion()
    {
        if (IsTold(questionNum)) Begin(StartTutorial());
        else base.TellQuestion();
    }

    public override Steps StartTutorial()
    {
        canClick = false;
        yield return 1;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        NextQuestion();
    }
}
