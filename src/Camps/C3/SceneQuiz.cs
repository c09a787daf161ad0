namespace Kestova.Camps;

/// <summary>A scene for every question, whose second child holds the buttons. What is right is praised and leads on; nothing is scored.</summary>
public abstract class SceneQuiz : QuizPart
{
    /// <summary>Said after a right tap, and after a wrong one.</summary>
    public Clip? clipYes, clipNo;

    public Node[] itemsList = [];
    public Node? wrongSign;
    public string tutorialText = "";
    public Clip? tutorialClip;

    /// <summary>Is <see cref="clipNo"/> said after a wrong tap?</summary>
    public bool wrongClipIsDifferent = true;

    /// <summary>While a wrong tap is answered, no other one is.</summary>
    public bool isPlayingWrongSound;

    protected virtual bool AsksAfterMistake => true;

    /// <summary>A rest after the opening line.</summary>
    protected virtual float Rest => 0;

    public override IEnumerable<string> Lacks()
    {
        if (itemsList.Length < problems.Length) yield return "a scene in itemsList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected virtual Node ButtonOf(int index) => itemsList[questionNum][1][index];

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(tutorialText, tutorialClip);
        yield return Rest;
        Player.ControlDescPanel(false);
        questionNum = -1;
        NextQuestion();
    }

    public override void NextQuestion()
    {
        isPlayingWrongSound = false;
        base.NextQuestion();
        if (Current is not null) itemsList.ShowOnly(questionNum);
    }

    public void ClickBtn(int index)
    {
        if (!canClick) return;
        if (index == int.Parse(Current!._answer))
        {
            Close();
            Run(ClickRightItem(index));
        }
        else Run(ClickWrongItem(index));
    }

    public Steps ClickRightItem(int index)
    {
        var (mine, button) = (Round, ButtonOf(index));
        button["right"].Show();
        button.ThrowStars();
        yield return Narrate(null, clipYes);
        button["right"].Hide();
        if (mine == Round) NextQuestion();
    }

    public Steps ClickWrongItem(int index)
    {
        if (isPlayingWrongSound) yield break;
        isPlayingWrongSound = true;
        var mine = Round;
        // A right tap, or the question's own line about mistakes, takes over.
        bool IsFree() => mine == Round && canClick;
        wrongSign!.WorldPosition = ButtonOf(index).WorldPosition;
        ShowWrongSign(wrongSign);
        yield return .5f;
        if (IsFree() && wrongClipIsDifferent && clipNo is not null) yield return Narrate(null, clipNo);
        if (mine == Round) isPlayingWrongSound = false;
        if (IsFree() && AsksAfterMistake) Narrate(null, Current?._questionAudio);
    }
}
