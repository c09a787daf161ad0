namespace Kestova.Camps;

/// <summary>Cards that show their faces for a while; then each line asks for one pair. A card's first child is its back, its second one its face.</summary>
public abstract class MemoryPart : IntroPart
{
    const int None = -1;

    public Node[] itemsTrans = [];

    /// <summary>They lie over the two cards of a wrong pair.</summary>
    public Node? wrongSign_1, wrongSign_2;

    int _clickedNumber = None;
    bool canClick;

    /// <summary>The two cards for each section.</summary>
    protected abstract (int, int)[] Pairs { get; }

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 3;
        Turn(true);
        yield return 5;
        Turn(false);
        yield return 1.5f;
        BeginSection();
    }

    protected override void OnFrame() { }

    protected void Turn(bool isUp)
    {
        foreach (var card in itemsTrans) card.ShowSide(isUp);
    }

    protected override void BeginSection()
    {
        (canClick, _clickedNumber) = (true, None);
        base.BeginSection();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        itemsTrans[itemIdx].ShowSide(true);
        if (_clickedNumber == None)
        {
            _clickedNumber = itemIdx;
            return;
        }
        canClick = false;
        var (one, other) = Pairs[sectionNo];
        Run((_clickedNumber, itemIdx) == (one, other) || (itemIdx, _clickedNumber) == (one, other) ? ClickedRight(itemIdx) : ClickedWrong(itemIdx));
    }

    Steps ClickedRight(int itemIdx)
    {
        Player.PlayRightClickClip();
        itemsTrans[itemIdx].Shine();
        yield return .5f;
        itemsTrans[_clickedNumber].Hide();
        itemsTrans[itemIdx].Hide();
        Next();
    }

    Steps ClickedWrong(int itemIdx)
    {
        wrongSign_1!.WorldPosition = itemsTrans[_clickedNumber].WorldPosition;
        wrongSign_1.Pulse();
        if (itemIdx != _clickedNumber)
        {
            wrongSign_2!.WorldPosition = itemsTrans[itemIdx].WorldPosition;
            wrongSign_2.Pulse();
        }
        yield return .5f;
        Turn(false);
        (canClick, _clickedNumber) = (true, None);
    }

    /// <summary>Twelve cards in three rows, named by their pictures; the pairs lie where <see cref="Pairs"/> says.</summary>
    public Node Table(params (string Line, Sprite Picture)[] pairs)
    {
        Tell(this, [.. pairs.Select(p => p.Line)]);
        var pictures = new Sprite[12];
        foreach (var ((one, other), pair) in Pairs.Zip(pairs)) pictures[one] = pictures[other] = pair.Picture;
        itemsTrans = [.. pictures.Select((picture, i) => Group($"card {i}", -330 + i % 4 * 330, 325 - i / 4 * 262, 300, 242, new Shape { Radius = 44, Color = Color.Blue, Bottom = "#2F7BD6", Shadow = 10 },
            Pic("⭐", 0, 0, 110), Later(Panel("face", 0, 0, 300, 242, Color.White, new Springy(), Pic(picture, 0, 0, 195)))).Calls(ClickItem, i))];
        return Scene(this, [Host(), .. itemsTrans, wrongSign_1 = WrongSign(180), wrongSign_2 = WrongSign(180)]);
    }
}
