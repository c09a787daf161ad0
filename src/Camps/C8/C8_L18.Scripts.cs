namespace Kestova.Camps;

public class C8_L18_V2 : LitStepByStep<IntrodataJ>;

/// <summary>Every answer is right, and has a reply of its own: the button "1" the first one. From the fifth question on there are other buttons.</summary>
public class C8_L18_V5 : SelectQuizPart
{
    const int SecondButtons = 4;

    public override Steps CurrentQuestion()
    {
        Node.Child("ButtonPanel")?.Children.ShowOnly(questionNum < SecondButtons ? 0 : 1);
        return base.CurrentQuestion();
    }

    public override void OnButtonClick(Node t)
    {
        if (canClick) Run(ReplayQuestion(t));
    }

    public Steps ReplayQuestion(Node btn)
    {
        Close();
        var (mine, asked, reply) = (Round, bigProblems[questionNum], int.Parse(btn.Name) - 1);
        yield return Narrate(asked._replayText[reply], asked._replayAudio[reply]);
        if (mine == Round) NextQuestion();
    }
}
