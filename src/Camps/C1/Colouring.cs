namespace Kestova.Camps;

/// <summary>Dip the brush into the colour that is named, then touch the thing. Thing i is the answer of section i.</summary>
public abstract class ColouringPart : IntroPart
{
    const int None = -1;

    public Node[] itemsTrans = [];

    /// <summary>The pots; the first child of each is its wrong sign.</summary>
    public Node[] colorsTrans = [];

    /// <summary>The brush: its first child is clean, the others are dipped in colour 0, 1 …</summary>
    public Node? brushTrans;

    public Node? wrongSignTrans;

    int _selectedColor = None;

    /// <summary>The right pot for each section.</summary>
    protected abstract int[] Colours { get; }

    /// <summary>What is in the pots.</summary>
    protected virtual string[] Paints => ["red", "blue", "orange", "yellow", "green", "purple"];

    public override Steps Init()
    {
        yield return 1.5f;
        sectionNo = 0;
        Ask();
    }

    /// <summary>The last thing is painted.</summary>
    protected virtual void Finish() => After(.5f, EndPart);

    void Ask()
    {
        _selectedColor = None;
        InitBrush();
        PlayContent(sectionNo);
    }

    /// <summary>A clean brush, or one that is dipped into a colour.</summary>
    void InitBrush(int colour = None) => brushTrans?.Children.ShowOnly(colour + 1);

    protected override void OnFrame()
    {
        if (sectionNo >= Colours.Length) return;
        Shared.Beckon(() => _selectedColor == None ? colorsTrans[Colours[sectionNo]] : itemsTrans[sectionNo]);
        if (!World.Pointer.IsDown) return;
        brushTrans?.Show();
        brushTrans?.PointAt(World.Pointer.Position);
    }

    public void ClickColor(int colorIdx)
    {
        if (sectionNo >= Colours.Length || _selectedColor != None) return;
        if (colorIdx == Colours[sectionNo]) InitBrush(_selectedColor = colorIdx);
        else
        {
            InitBrush();
            Wrong(colorsTrans[colorIdx][0], colorsTrans[colorIdx]);
        }
    }

    public void ClickItem(int btnIdx)
    {
        if (sectionNo >= Colours.Length || _selectedColor == None) return;
        if (btnIdx != sectionNo)
        {
            Wrong(wrongSignTrans, itemsTrans[btnIdx]);
            return;
        }
        Reveal(itemsTrans[btnIdx]);
        sectionNo++;
        if (sectionNo < Colours.Length) Ask();
        else Finish();
    }

    protected virtual void Reveal(Node item)
    {
        item["right"].Show();
        item.Shine();
        // It comes alive for a moment.
        var thing = item["right"];
        thing.Shake(10, .8f, 3);
        thing.MoveTo(new Vector2(0, 46), .18f).Ease(Ease.Out).Then(() => thing.MoveTo(Vector2.Zero, .22f).Ease(Ease.Bounce));
    }

    /// <summary>Pots, a brush and pale things; each line asks for one of them in its colour.</summary>
    public Node Table(params (Sprite Thing, string Line)[] things)
    {
        Tell(this, [.. things.Select(t => t.Line)]);
        itemsTrans = PaleThings([.. things.Select((t, i) => ($"{t.Thing.Name} {i}", t.Thing))]);
        colorsTrans = Pots(Paints);
        return Scene(this,
        [
            Host(),
            .. itemsTrans.Select((item, i) => item.Calls(ClickItem, i)),
            Group("pots", 0, 0, World.Width, World.Height, colorsTrans.Select((pot, i) => pot.Calls(ClickColor, i))),
            wrongSignTrans = WrongSign(170),
            brushTrans = Brush(Paints),
        ]);
    }
}
