/*
 * Steers the quiz of V8() in two halves, split by questionNum. Before 5 a wrong click ends in
 * WrongAnswer(); from 5 on it tells the answer, passes and goes to the next question.
 */
namespace Kestova.Camps;

/// <summary>Five questions about pictures; from then on "buttons" shows the cards "yes" and "no", and each of those questions can be tried once.</summary>
public class C8_L11_V8 : CardQuizPart
{
    const int FirstYesNo = 5;

    bool IsYesNo => questionNum >= FirstYesNo;

    protected override void TellQuestion()
    {
        Narrate(Current!._questionText, Current._questionAudio);
        if (IsYesNo) Node.Child("buttons")?.Show();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        // A picture card must not count as an answer to a yes or no question.
        if (!IsYesNo || card._identifier is "yes" or "no") base.OnCardClick(card);
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        if (!IsYesNo)
        {
            WrongAnswer();
            yield break;
        }
        Close();
        var mine = Round;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        // If Round changed during the narration, Pass() and NextQuestion() would act on another
        // round.
        if (mine != Round) yield break;
        Pass();
        NextQuestion();
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        if (IsYesNo) yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(base.CorrectAnswer());
    }
}

/// <summary>
/// After -1 come 0 to 19, each once, as many as V4() has pages.
/// </summary>
public class C8_L11_V4() : AskedGrid(-1, 8, 10, 15, 18, 17, 4, 6, 1, 13, 19, 16, 12, 11, 2, 5, 14, 7, 0, 9, 3);
