namespace Kestova.Camps;

/// <summary>Yes or no comes first, and then the sentence that says so: "I", "always" or "never", and the rest. Both are right.</summary>
public class C7_L13_V5 : EitherAnswer
{
    public Node? yesBtn, noBtn;

    [NotStored] public int selectedYesNoBtnIdx = -1, quizSubIdx;

    const int Yes = 0, No = 1;

    /// <summary>So far behind the word that belongs to yes lies the one that belongs to no.</summary>
    const int FromYesToNo = 2;

    const int Always = 1, FirstEnding = 2, Never = 3;

    const float GlancesAtYesOrNo = .5f;

    public void ClickYesNoBtn(int btnIdx)
    {
        if (!canClick || selectedYesNoBtnIdx >= 0) return;
        selectedYesNoBtnIdx = btnIdx;
        (btnIdx == Yes ? yesBtn : noBtn)!["right"].Show();
        Run(LayCards());
    }

    // The answer is written with a few cards, where the two buttons were.
    Steps LayCards()
    {
        var mine = Round;
        yield return GlancesAtYesOrNo;
        if (mine != Round) yield break;
        yesBtn!.Hide();
        noBtn!.Hide();
        var own = int.Parse(Words[^1]);
        int[] endings = [FirstEnding, .. Enumerable.Range(Never + 1, btnsList.Length - Never - 1)];
        var at = Array.IndexOf(endings, own);
        foreach (var card in new[] { 0, Always, Never, own, endings[at + 1 < endings.Length ? at + 1 : at - 1] }) btnsList[card].Show();
    }

    void HideCards()
    {
        foreach (var card in btnsList) card.Hide();
    }

    protected override void TellQuestion()
    {
        (selectedYesNoBtnIdx, quizSubIdx) = (-1, 0);
        foreach (var button in new[] { yesBtn!, noBtn! })
        {
            button["right"].Hide();
            button.Show();
        }
        HideCards();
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
        HideCards();
        yield return Run(Outcome(selectedYesNoBtnIdx == Yes, 0));
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return Wait.Frame;
    }
}
