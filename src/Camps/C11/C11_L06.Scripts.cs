namespace Kestova.Camps;

/// <summary>Somebody, child 0, travels through one large picture, from place to place, and the view comes nearer with each line.</summary>
public class C11_L06_V1 : IntroPart
{
    /// <summary>For each line where he goes, how long that takes, and how much nearer the view comes.</summary>
    public PosList[] poslist = [];

    readonly List<Tween> journey = [];

    // The picture stays.
    protected override Node? Section => null;

    Node Traveller => Node[0];

    public override IEnumerable<string> Lacks()
    {
        if (poslist.Length < contentList.Length) yield return "a place in poslist for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void Next()
    {
        Buttons(false);
        sectionNo++;
        if (sectionNo >= SectionCount)
        {
            FinishPart();
            return;
        }
        Travel();
        BeginSection();
    }

    public override void Previous()
    {
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo - 1);
        Travel();
        BeginSection();
    }

    // So near is the view there, from whichever side one comes.
    void Travel()
    {
        foreach (var move in journey) move.Stop();
        journey.Clear();
        var stop = poslist[sectionNo];
        journey.Add(Node.ScaleTo(1 + poslist.Take(sectionNo + 1).Sum(p => p._scale), stop._time));
        if (stop._pos is not null) journey.Add(Traveller.MoveLocalTo(stop._pos.LocalPosition, stop._time));
    }

    public override void FinishPart()
    {
        isStart = false;
        this.FadesAway(Traveller).Then(() =>
        {
            Player.ShowDescText("");
            EndPart();
        });
    }
}

/// <summary>Fire and ice go home when they have changed a picture, and can be taken again.</summary>
public class Item_C11_L06_V2 : TouchItem
{
    public override void CheckPlacement()
    {
        var part = Node.Above<TouchDragPart>()!;
        var slot = part.isCanClick && part.isCorrectItem(itemType) ? SlotBelow() : null;
        PutBack();
        if (slot is not null)
        {
            slot.isOccupied = true;
            slot.Node.Child("right")?.Show();
            part.CorrectAnswer();
        }
        else if (part.isCanClick) Run(part.ClickWrong(Node));
    }
}

/// <summary>Pictures that want fire or ice.</summary>
public class C11_L06_V2 : TouchDragPart<Item_C11_L06_V2, Slot>
{
    public C11_L06_V2() => isStrict = false;
}

/// <summary>Two things together make a third one, whichever comes first. Above them stands what has been found out so far.</summary>
public class C11_L06_V3 : TouchDragPart<Item_C11_L06_V3, Slot>
{
    /// <summary>Holds a caption for each pair, and one for before.</summary>
    public Node? captions;

    public C11_L06_V3() => isStrict = false;

    public override bool isCorrectItem(Item.ItemType t) => answerTypeList.Skip(answerNum / 2 * 2).Take(2).Contains(t);

    protected override bool LacksMore => answerNum % 2 == 1;

    protected override Steps correctPlay(int answer)
    {
        if (answer % 2 == 1)
        {
            Run(ShowText(answer / 2 + 1));
            // What was mixed is gone.
            foreach (var place in Section!.AllBelow<Slot>().ToArray()) place.Node.Hide();
            Section!.Child("result")?.Show();
        }
        yield return Run(base.correctPlay(answer));
        // The next two have made nothing yet.
        if (answer % 2 == 1 && answerNum < answerTypeList.Length) captions?.Children.ShowOnly(0);
    }

    public Steps ShowText(int pairs)
    {
        yield return 1;
        captions?.Children.ShowOnly(Math.Min(pairs, captions.Children.Count - 1));
    }
}

public class Item_C11_L06_V3 : TouchItem;

/// <summary>Found words are marked, and an arrow shows where the next one goes.</summary>
public class C11_L06_V8 : PlusStringIntroPairPart, ILetterTaps
{
    /// <summary>A mark for each place in a sentence.</summary>
    public Node[] m_maskTap = [];

    public bool? Wants(Node tapped) => tapped.Parent?.Parent == tran_panel && col_no < Words.Length ? tapped.Name == Words[col_no] : null;

    protected override void OnFrame()
    {
        base.OnFrame();
        m_maskTap.ShowOnly(tran_panel is { Active: true } && col_no < Words.Length ? col_no : -1);
        // What a sentence says happens as soon as it is whole, and fills the stage.
        if (Words.Length == 0 || !Words.All(word => tran_panel!["cards"][word]["right"].Active)) return;
        tran_panel!.Hide();
        Section?.Child("then")?.Show();
    }

    protected override void Write(Node word, Color color) => word.Child("right")?.Active = color != Color.Black;
}
