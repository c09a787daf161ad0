namespace Kestova.Camps;

/// <summary>Look first; then dip the brush into the colour that is asked for, and paint the right thing: "2,5" is colour 2 on thing 5. Nothing is counted.</summary>
public class C5_L12_V3 : TwoHalves
{
    const int None = -1;
    const float Admires = 2.5f;

    /// <summary>The pots: child c is colour c, and its first child is its wrong sign.</summary>
    public Node? colorPaletteTrans;

    /// <summary>The brush: its first child is clean, the others are dipped in colour 0, 1 …</summary>
    public Node? brushTrans;

    /// <summary>Is laid upon a thing that isn't meant.</summary>
    public Node? wrongSignTrans;

    [NotStored] public int _selectedColor = None;

    Vector2? home;

    // All things are there from the beginning.
    public C5_L12_V3() => isQuizItemsContinue = false;

    (int Colour, int Item) Wanted => Current!._answer.Split(',') is [var colour, var item] ? (int.Parse(colour), int.Parse(item)) : (None, None);

    bool IsPainting => !IsLooking && questionNum < problems.Length;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(quizItemsList.Without("right"));

    protected override void OnStart() => Run(InitGame());

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsPainting) return;
        Shared.Beckon(() => _selectedColor == None ? colorPaletteTrans?[Wanted.Colour] : quizItemsList[Wanted.Item]);
        if (World.Pointer.IsDown) SetBrushPointerPosition();
    }

    void SetBrushPointerPosition()
    {
        brushTrans?.Show();
        brushTrans?.PointAt(World.Pointer.Position);
    }

    protected override void TellQuestion()
    {
        InitBrush();
        // It lies beside its pots again.
        if (brushTrans is not null) brushTrans.Position = home ??= brushTrans.Position;
        base.TellQuestion();
    }

    void InitBrush(int colour = None)
    {
        _selectedColor = colour;
        brushTrans?.Children.ShowOnly(colour + 1);
    }

    public void ClickColor(int colorIdx)
    {
        if (!IsPainting || _selectedColor != None) return;
        if (colorIdx == Wanted.Colour) InitBrush(colorIdx);
        else MarkWrong(colorPaletteTrans![colorIdx][0]);
    }

    public void ClickItem(int itemIdx)
    {
        if (!IsPainting || _selectedColor == None) return;
        var thing = quizItemsList[itemIdx];
        if (itemIdx == Wanted.Item)
        {
            thing["right"].Show();
            thing.Shine();
            NextQuestion();
            return;
        }
        wrongSignTrans!.WorldPosition = thing.WorldPosition;
        MarkWrong(wrongSignTrans);
    }

    // The question's own line, or else the wrong sound.
    void MarkWrong(Node sign)
    {
        if (Current?._wrongAudio is null) ShowWrongSign(sign);
        else
        {
            sign.Pulse();
            Run(Explain(0));
        }
    }

    // There is time to look at all the colours.
    public override void FinishPart() => After(Admires, base.FinishPart);
}

/// <summary>Dresses somebody. The suit is the fourth thing; before the mirror it takes all that goes on it, and lets only the tie through.</summary>
public class C5_L12_V7 : PieceByPiece
{
    const int Suit = 3, Tie = 12;
    const float Admires = 2.5f;

    public Node? suitObj, suitObjForSecondPanel;

    protected override void Place(int slotIdx)
    {
        if (SecondNum < 0)
        {
            Reveal(questionNum == Suit ? suitObj! : slotItemsList[slotIdx]["right"]);
            return;
        }
        if (suitObjForSecondPanel?.Get<Visual>() is { } suit) suit.Touchable = questionNum != Tie - 1;
        Reveal(slotItemsListForSecondPanel[SecondNum]);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        base.SelfDropped(vecWrongSignPos);
        if (questionNum == Tie) Run(SetTieChildIdx(Drags.draggedItem!));
    }

    // It hangs behind the other things again.
    static Steps SetTieChildIdx(Node tie)
    {
        yield return .1f;
        tie.MoveUnder(tie.Parent!, keepPlace: true, 1);
    }

    // There is time to look at what has become of him.
    public override void FinishPart() => After(Admires, base.FinishPart);
}

/// <summary>Whoever was found dances a little before the next question comes.</summary>
public class C5_L12_V8 : LookThenTap
{
    protected override float Rest => 1.4f;
}
