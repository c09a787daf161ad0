namespace Kestova.Camps;

/// <summary>
/// Each question has a picture of its own above the cards, and after its answer a line of its own.
/// A card may be right in two ways: by its identifier, or by its description, and then another line is said.
/// In a closing quiz each question has a single try.
/// </summary>
public class PromptedCards : CardQuizPart
{
    /// <summary>The card that was tapped is right by its description.</summary>
    public bool isRightAnswer;

    public Picture? topImg;

    /// <summary>For each question the line for a card that is right by its description …</summary>
    public string[] wrongText = [];
    public Clip?[] wrongText_audio = [];

    /// <summary>… and by its identifier.</summary>
    public string[] rightText = [];
    public Clip?[] rightText_audio = [];

    public Sprite?[] question_sprite = [];

    public override void WrongAnswer()
    {
        if (partType == Type.quiz) NextQuestion();
    }

    protected override void TellQuestion()
    {
        topImg?.Sprite = question_sprite[questionNum];
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (Current?._answer == card._identifier)
        {
            Run(ClickedRight(card.Node));
            return;
        }
        isRightAnswer = Current?._answer == card._description;
        Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t) => Accept(t, rightText[questionNum], rightText_audio[questionNum]);

    public override Steps ClickWrong(Node t) => isRightAnswer ? Accept(t, wrongText[questionNum], wrongText_audio[questionNum]) : Refuse(t);

    Steps Accept(Node card, string line, Clip? clip)
    {
        Close();
        var mine = Round;
        card.Child("right")?.Show();
        yield return Narrate(line, clip);
        isRightAnswer = false;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        card.Child("right")?.Hide();
    }

    Steps Refuse(Node card)
    {
        var mine = Round;
        if (partType == Type.quiz) canClick = false;
        ShowWrongSign(card.Child("wrong"));
        yield return 1;
        if (mine == Round && card.Get<CardIdentifier>() is { _wrongaudio: not null } told) yield return Narrate(told._wrongdescription ?? "", told._wrongaudio);
        if (mine == Round) WrongAnswer();
    }
}
