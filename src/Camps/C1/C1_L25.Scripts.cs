namespace Kestova.Camps;

/// <summary>Touch the right place with the feather. Nothing is marked: he who is tickled laughs, or sleeps on.</summary>
public class C1_L25_V1 : TestOneTapPart
{
    /// <summary>Follows the finger.</summary>
    public Node? _mouse;

    /// <summary>Plays once after each right answer.</summary>
    public AnimateSpriteList? _animation;

    protected override void OnStart()
    {
        _mouse?.Hide();
        base.OnStart();
    }

    protected override void OnFrame()
    {
        if (!World.Pointer.IsDown) return;
        _mouse?.Show();
        _mouse?.PointAt(World.Pointer.Position);
    }

    public override void OnCardClick(int index)
    {
        if (!IsOpen) return;
        var isRight = index == sectionNo;
        if (isRight) _animation?.Init();
        Run(NextStep(isRight, isRight ? correctDelay : wrongDelay));
    }

    protected override bool? IsRight(Node choice) => choice.Parent == CardList[sectionNo].Parent && choice.Get<Button>() is not null ? choice.Name == CardList[sectionNo].Name : null;
}

/// <summary>Whatever is touched has its picture, right or not. One more comes before all of them.</summary>
public class C1_L25_V3 : TestOneTapPart
{
    public override void OnCardClick(int index)
    {
        base.OnCardClick(index);
        ShowObject(index + 1);
    }
}

/// <summary>A right answer changes a picture for good. Who goes on with a test finds the pictures as they were left.</summary>
public class C1_L25_V8 : TestOneTapPart
{
    /// <summary>For each question its picture and the look that this gets: "2,1".</summary>
    public string[] m_Answer = [];

    public override void ShowObject(int index)
    {
        if (_relatedIndex == 0) return;
        for (var question = 0; question < sectionNo; question++) Answered(question);
        _relatedIndex = 0;
    }

    void Answered(int question)
    {
        if (m_Answer[question].Split(',') is [var picture, var look]) ShowImage(picture, look);
    }

    public void ShowImage(string main_index, string child_index) => _relatedParent![int.Parse(main_index)].Children.ShowOnly(int.Parse(child_index));

    public override Steps ClickedRight(Node? t)
    {
        Answered(sectionNo);
        return base.ClickedRight(t);
    }
}

/// <summary>What is packed is gone, and so are the things of earlier questions.</summary>
public class C1_L25_V11 : TestAheadPart
{
    public override void ShowObject(int index)
    {
        base.ShowObject(index);
        foreach (var card in cards.Take(index)) card.Node.Hide();
    }
}

/// <summary>For each question other things lie about, and another place takes them.</summary>
public class C1_L25_V12 : TestAheadPart
{
    /// <summary>For each question, and once more for the end: which of two things shows, "1,0,1", where 1 is the one of the first list.</summary>
    public string[] _ActiveDragList = [];

    public TestDragItem[] DragObjList1 = [], DragObjList2 = [];

    /// <summary>For each question the places that take its thing: "0,1,0".</summary>
    public string[] _ActiveSlotList = [];

    public Slot[] SlotObjList = [];

    public override IEnumerable<string> Lacks()
    {
        if (_ActiveDragList.Length <= contentList.Length) yield return "an entry of _ActiveDragList for each question and one for the end";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    static bool[] Flags(string list) => [.. list.Split(',').Select(flag => int.Parse(flag) == 1)];

    public override void ShowObject(int index)
    {
        var things = Flags(_ActiveDragList[index]);
        for (var i = 0; i < DragObjList1.Length; i++)
        {
            // With too short a list the places stay as they are.
            if (i == things.Length) return;
            DragObjList1[i].Node.Active = things[i];
            DragObjList2[i].Node.Active = !things[i];
        }
        if (index >= _ActiveSlotList.Length) return;
        foreach (var (slot, isOpen) in SlotObjList.Zip(Flags(_ActiveSlotList[index])))
            slot.acceptedItemType = (Item.ItemType)(isOpen ? index + 1 : answerTypeList.Length + 1);
    }
}

/// <summary>Songs: the right picture shines while its song is sung, whatever the child has touched.</summary>
public class C1_L25_V13 : TestOneTapPart
{
    public Clip?[] _songList = [];

    /// <summary>The rest after a wrong answer, without its song.</summary>
    [NotStored] public float _wrongDelay;

    protected override void OnCreated()
    {
        base.OnCreated();
        _wrongDelay = wrongDelay;
    }

    public override void OnCardClick(int index)
    {
        if (!isStart || !IsOpen) return;
        firstObj = CardList[sectionNo];
        if (index == sectionNo)
        {
            Run(ClickedRight(firstObj));
            return;
        }
        wrongDelay = (_songList[sectionNo]?.Length ?? 0) + _wrongDelay + .2f;
        Run(ClickedWrong(CardList[index]));
        Run(Sing());
    }

    public override Steps ClickedRight(Node? t)
    {
        Close();
        yield return Run(Sing());
        Run(NextStep(true, correctDelay));
    }

    Steps Sing()
    {
        var (card, song) = (CardList[sectionNo], _songList[sectionNo]);
        isStart = false;
        card["right"].Show();
        yield return Narrate(null, song);
        card["right"].Hide();
        isStart = true;
    }
}

public class C1_L25_V4 : TestPinPart;

public class C1_L25_V11_DragItem : VanishingDragItem;
