namespace Kestova.Camps;

/// <summary>Draws somebody: the paper and the head come first. Then clothes; and the last piece is the sponge that wipes the board.</summary>
public class C5_L11_V4 : PieceByPiece
{
    const int Wiping = 15, WipedSlot = 9;

    public Node? animWipe, objWipe, objPaper, objHead, objBody;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != Wiping + 1) yield return $"{Wiping + 1} questions, the last of which wipes the board";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // What each panel shows by itself: an empty frame for the paper, and the finished picture.
    static Picture Own(Node? panel) => panel![0].Get<Picture>()!;

    protected override void TellQuestion()
    {
        if (questionNum == Wiping)
        {
            foreach (var piece in slotItemsListForSecondPanel) piece.Hide();
            objHead?.Hide();
            objBody?.Hide();
            Own(secondPanel).Enabled = true;
            objWipe?.Show();
        }
        base.TellQuestion();
    }

    protected override void Place(int slotIdx)
    {
        if (questionNum == Wiping) Wipe();
        else if (SecondNum >= 0) Reveal(slotItemsListForSecondPanel[SecondNum]);
        else Reveal(slotItemsList[slotIdx]["right"]);
        if (questionNum == 0)
        {
            Own(firstPanel).Enabled = false;
            slotItemsList[1].Show();
        }
        if (questionNum == 1) slotItemsList[0].Hide();
    }

    void Wipe()
    {
        slotItemsList[WipedSlot].Hide();
        objPaper?.Hide();
        Own(secondPanel).Enabled = false;
        animWipe?.Show();
        Run(GoToNextPart());
    }

    Steps GoToNextPart()
    {
        yield return 1.2f;
        FinishPart();
    }

    // The sponge ends the part.
    public override void NextQuestion()
    {
        if (questionNum < Wiping) base.NextQuestion();
    }
}

/// <summary>Who was found last would look like the one who is asked for.</summary>
public sealed class EmptiesTheFrame : OnEachQuestion<CardFindPart>
{
    protected override void SetOut(CardFindPart quiz, int asked) => quiz.topImg!.Sprite = "❓";
}
