namespace Kestova.Camps;

/// <summary>Yes or no comes first, and then the sentence that says so: "I", "always" or "never", and the rest. Both are right.</summary>
public class C7_L13_V5 : EitherAnswer
{
    public Node? yesBtn, noBtn;

    [NotStored] public int selectedYesNoBtnIdx = -1, quizSubIdx;

    const int Yes = 0, No = 1;

    /// <summary>So far behind the word that belongs to yes lies the one that belongs to no.</summary>
    const int FromYesToNo = 2;

    /// <summary>For each question the words that are laid out; without them all of them lie there.</summary>
    public int[][] offers = [];

    public void ClickYesNoBtn(int btnIdx)
    {
        if (!canClick || selectedYesNoBtnIdx >= 0) return;
        selectedYesNoBtnIdx = btnIdx;
        (btnIdx == Yes ? yesBtn : noBtn)!["right"].Show();
        Lay(true);
    }

    // Nothing lies over what happens then.
    void Lay(bool lies)
    {
        if (offers.ElementAtOrDefault(questionNum) is not { Length: > 0 } offered) return;
        foreach (var (i, card) in btnsList.Index())
        {
            card.Active = lies && offered.Contains(i);
            // They come up when it is clear what they have to say.
            card.Opacity = selectedYesNoBtnIdx < 0 ? 0 : 1;
        }
        foreach (var button in new[] { yesBtn!, noBtn! }) button.Active = lies;
    }

    protected override void TellQuestion()
    {
        (selectedYesNoBtnIdx, quizSubIdx) = (-1, 0);
        yesBtn!["right"].Hide();
        noBtn!["right"].Hide();
        Lay(true);
        base.TellQuestion();
    }

    public override void ClickItem(int itemIdx)
    {
        if (selectedYesNoBtnIdx >= 0) base.ClickItem(itemIdx);
    }

    string[] Words => Current!._answer.Split(',');

    protected override bool CheckMultiAnswer(int itemIdx) =>
        itemIdx == int.Parse(Words[quizSubIdx]) + (quizSubIdx == 1 && selectedYesNoBtnIdx == No ? FromYesToNo : 0);

    protected override Steps ClickRightItem(int itemIdx)
    {
        btnsList[itemIdx]["right"].Show();
        if (++quizSubIdx < Words.Length) yield break;
        Open(false);
        Lay(false);
        yield return Run(Outcome(selectedYesNoBtnIdx == Yes, 0));
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return Wait.Frame;
    }
}
