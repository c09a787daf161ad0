namespace Kestova.Camps;

/// <summary>Find all fruit of a kind. Every tap breaks off what is being said.</summary>
public class C2_L05_V3 : MultiSelectPart
{
    /// <summary>Who wants the fruit of each question.</summary>
    public Node[] hungry = [];

    protected override void TellQuestion()
    {
        hungry.ShowOnly(questionNum);
        base.TellQuestion();
    }


    public override void OnCardClick(CardIdentifier card)
    {
        // What is found counts once.
        if (!isStart || Current is not { } question || card.Node["right"].Active) return;
        _audioSource.Stop();
        if (question._answer != card._identifier)
        {
            Player.ShowDescText("");
            Run(ClickWrong(card.Node));
            return;
        }
        Player.PlayRightClickClip();
        Run(ClickedRight(card.Node));
        if (!IsLastCard(card._identifier)) return;
        Player.ShowDescText("");
        NextQuestion();
    }
}
