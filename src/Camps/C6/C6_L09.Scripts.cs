namespace Kestova.Camps;

/// <summary>Places show their marks, and cards go home.</summary>
public class C6_L09_V2_quiz : GladDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot>(cardList, cards, dtype);
}

/// <summary>Each section, a child of the part, asks for a drink; it goes into the glass that takes it, and that gets fuller. Nothing is scored.</summary>
public class C6_L09_V4 : IntroDragPart
{
    /// <summary>For each section which glass gets fuller, and how full each is.</summary>
    public int[] answerSlot = [], animShow = new int[6];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < answerTypeList.Length || answerSlot.Length < answerTypeList.Length || contentList.Length < answerTypeList.Length)
            yield return "a section, a line and a glass for each answer";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    protected override void OnStart() => AskForDrink();

    void AskForDrink()
    {
        Node.Children.Take(answerTypeList.Length).ShowOnly(sectionNo);
        isCanClick = true;
        Narrate(contentList[sectionNo], clipList.ElementAtOrDefault(sectionNo));
    }

    public void Correct_Answer()
    {
        isCanClick = false;
        Run(correctPlay());
        answerNum++;
    }

    Steps correctPlay()
    {
        var glass = answerSlot[sectionNo];
        if (rightAudio is not null) yield return Narrate(null, rightAudio);
        Node[sectionNo][1][glass][3].Child(animShow[glass])?.Show();
        yield return 2;
        animShow[glass]++;
        if (answerNum == answerTypeList.Length) FinishPart();
        else if (++sectionNo < contentList.Length) AskForDrink();
    }
}

/// <summary>A drink that is gone when it was poured.</summary>
public class Item_C6_L09_V4 : Item
{
    public override void CheckPlacement()
    {
        if (Node.Above<C6_L09_V4>() is not { } part) return;
        // While a glass gets fuller the next drink isn't asked for yet.
        if (!part.isCanClick)
        {
            PutBack();
            return;
        }
        var glasses = World.Overlapping(Node.WorldPosition, 50).Select(box => box.Node.Get<Slot_C6_L09_V4>());
        if (part.isCorrectItem(itemType) && glasses.FirstOrDefault(slot => slot?.AcceptsItem(itemType) == true) is { } glass)
        {
            isCorrectlyPlaced = true;
            isDraggable = false;
            Node.WorldPosition = glass.Node.WorldPosition;
            Node.MoveUnder(glass.Node, keepPlace: true);
            Node.Hide();
            part.Correct_Answer();
            return;
        }
        PutBack();
        Run(part.ClickWrong(Node));
    }
}

public class Slot_C6_L09_V4 : SlotPanel;

public class C6_L09_V5 : HurriedGuests;

public class C6_L09_V6 : C6_L01_V6;

/// <summary>What the drinks' buttons are called, in the order of their pictures. Children see juice instead of wine, and milk instead of beer.</summary>
static class DrinkButtons
{
    static readonly string[] names = ["Coffee", "Water", "Tea", "Wine", "Soda", "Beer"];

    /// <summary>None of them is chosen.</summary>
    public const int None = 10;

    public static int NumberOf(Node button) => Array.IndexOf(names, button.Name) is >= 0 and var i ? i + 1 : None;

    /// <summary>The part's first child has their pictures, and its fourth one a mark "right" for each.</summary>
    public static void ShowPicture(Node part, int drink) => part[0].Children.ShowOnly(drink - 1);

    public static void Mark(Node part, int drink) => part[3].Children.Select(d => d.Child("right")).ShowOnly(drink - 1);

    public static IEnumerable<string> Lacks(Node part)
    {
        if (part.Children.Count < 4 || part[0].Children.Count < names.Length || part[3].Children.Count < names.Length)
            yield return "pictures and marks for its drinks";
    }
}

/// <summary>
/// A menu, of which each drink tells about itself when it is touched, and guests who want the drinks, in any order. After twenty the part ends.
/// </summary>
public class C6_L09_V7 : CardDragPart
{
    const int Guests = 20;

    public bool isCanClick = true;

    /// <summary>What is told about each drink.</summary>
    public FrameModel[] Content = [];

    /// <summary>What each guest says who comes to the counter.</summary>
    public string[] orders = [];

    /// <summary>So many guests are served, and this drink is chosen.</summary>
    public int stat, isSelected = DrinkButtons.None;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(DrinkButtons.Lacks(Node));

    public override Steps Init()
    {
        DrinkButtons.Mark(Node, DrinkButtons.None);
        // Guests aren't asked in turn: all of them wait at once.
        isCanClick = isStart = canClick = true;
        yield return Wait.Frame;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (dropt.Child("right") is { Active: false } mark)
        {
            mark.Show();
            Player.PlayRightClickClip();
            if (++stat == Guests) After(1.5f, FinishPart);
        }
        dragt.Show();
        yield return 1;
    }

    // What a guest wants is asked until he has it.
    protected override int Matter => stat;

    public void Order(int guest) => After(.2f, () => Say(orders[guest]));

    public void buttonCallBack(Node t)
    {
        if (!isCanClick) return;
        isSelected = DrinkButtons.NumberOf(t);
        DrinkButtons.ShowPicture(Node, isSelected);
        Begin(Start_Animation(isSelected));
    }

    public Steps Start_Animation(int isSelected)
    {
        yield return Wait.Frame;
        DrinkButtons.Mark(Node, isSelected);
        if (Content.ElementAtOrDefault(isSelected - 1) is { } told) yield return Narrate(told.contentList[0], told.clipList[0]);
    }
}

/// <summary>A presentation with the same drinks, which only show themselves.</summary>
public class C6_L09_V7_Button : IntroPart
{
    public bool isCanClick = true;
    public int isSelected;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(DrinkButtons.Lacks(Node));

    public void buttonCallBack(Node t)
    {
        if (!isCanClick) return;
        isSelected = DrinkButtons.NumberOf(t);
        DrinkButtons.ShowPicture(Node, isSelected);
        Begin(Start_Animation(isSelected));
    }

    public Steps Start_Animation(int isSelected)
    {
        DrinkButtons.Mark(Node, isSelected);
        yield return .25f;
        DrinkButtons.Mark(Node, DrinkButtons.None);
    }
}

/// <summary>The same cards and the same place are right for every question.</summary>
public class C6_L09_V8 : C6_L09_V2_quiz
{
    /// <summary>The names of all right cards, and of the place.</summary>
    public string takes = "", at = "";

    public override IEnumerable<string> Lacks()
    {
        if (takes == "" || at == "") yield return "the names of what is right in takes and at";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void SplitAnswer() => (dragname, dropname) = (takes, at);

    // Without a limit each mistake leads on.
    public override void WrongAnswer()
    {
        if (wrongMaxCount == 0) NextQuestion();
        else base.WrongAnswer();
    }
}

/// <summary>Guests in a queue: so many of its children stand in front, and when one has its mark "right", it goes home and the next one comes.</summary>
public sealed class Queue : Component
{
    const float Enjoys = 1.4f;

    public List<Vector2> places = [];

    Node?[] front = [];
    double[] served = [];
    int next;

    protected override void OnStart()
    {
        (front, served) = (new Node?[places.Count], new double[places.Count]);
        foreach (var guest in Node.Children) guest.Hide();
        for (var i = 0; i < front.Length; i++) Call(i);
    }

    void Call(int place)
    {
        served[place] = 0;
        front[place] = next < Node.Children.Count ? Node[next++] : null;
        if (front[place] is not { } guest) return;
        guest.Position = places[place];
        guest.Show();
        Node.Above<C6_L09_V7>()?.Order(next - 1);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < front.Length; i++)
        {
            if (front[i]?["right"].Active != true) continue;
            if (served[i] == 0) served[i] = World.Time;
            if (World.Time - served[i] < Enjoys) continue;
            front[i]!.Hide();
            Call(i);
        }
    }
}

/// <summary>Keeps its marks.</summary>
public class C6_L09_V3_quiz : ChangingCards;
