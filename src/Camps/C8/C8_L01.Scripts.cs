namespace Kestova.Camps;

/// <summary>Questions about pictures; nobody talks before them.</summary>
public class C8_L01_V5 : IntroNextSelectPart
{
    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => lack != "talks");

    public override Steps Init()
    {
        yield return 1.5f;
        NextQuestion();
    }
}

/// <summary>
/// Friends are dragged to where they were at the time that the child has chosen: "pip,library,1" is right at the time 1, and a fourth name is another time.
/// </summary>
public class C8_L01_V7 : CardDragPart
{
    /// <summary>What is told at each time.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The time that is chosen: a button of "ButtonPanel".</summary>
    [NotStored] public string currentIndex = "null";

    /// <summary>What shows at each time.</summary>
    public Node[] highlightTrans = [];

    public C8_L01_V7() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override IEnumerable<string> Lacks()
    {
        var times = Node.Child("ButtonPanel")?.Children.Count ?? 0;
        if (times == 0 || contentList.Length < times || clipList.Length < times || highlightTrans.Length < times) yield return "a line, a clip and a highlight for each button of \"ButtonPanel\"";
        foreach (var lack in slotItemList.Without("right").Concat(base.Lacks())) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    public virtual void OnButtonClick(Node b)
    {
        foreach (var button in Node["ButtonPanel"].Children) button.Child("select")?.Active = button == b;
        (currentIndex, var time) = Choice(b);
        highlightTrans.ShowOnly(time);
        Node.Child("asks")?.Hide();
        foreach (var place in slotItemList) place.Active = IsOpen(place);
        Tell(time);
    }

    protected virtual void Tell(int time) => Narrate(contentList[time], clipList[time]);

    /// <summary>Is the place seen at the time that is chosen?</summary>
    protected virtual bool IsOpen(Node place) => TimesOf(place).Contains(currentIndex);

    IEnumerable<string> TimesOf(Node place) =>
        problems.Select(p => p._answer.Split(',')).First(names => names[1] == place.Get<CardIdentifier>()!._identifier).Skip(2);

    /// <summary>What a button stands for: its name in the answers, and its place in the lists.</summary>
    protected virtual (string Name, int Index) Choice(Node button) => (button.Name, int.Parse(button.Name) - 1);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dragt.Show();
        dragt.Get<DragItem>()!.GotoInitPos();
        if (dropt["right"].Active) yield break;
        var (who, where) = (dragt.Get<CardIdentifier>()!._identifier, dropt.Get<CardIdentifier>()!._identifier);
        var pair = problems.Select(p => p._answer.Split(',')).First(names => names[0] == who && names[1] == where);
        if (!pair.Skip(2).Contains(currentIndex))
        {
            Run(ClickWrong(dragt));
            yield break;
        }
        dropt["right"].Show();
        Player.PlayRightClickClip();
        Run(Filled(dropt));
    }

    /// <summary>A place has got what belongs there.</summary>
    protected virtual Steps Filled(Node place)
    {
        // The last one is seen before the part ends.
        if (questionNum + 1 >= QuestionCount) yield return 1.5f;
        NextQuestion();
    }
}

/// <summary>One place fills the page, and each has a line of its own. The friends step aside to see who was there, and the next place of that time comes.</summary>
public class C8_L01_V7_Pages : C8_L01_V7
{
    /// <summary>What is told about each place when it is known who was there.</summary>
    public string[] told = [];

    /// <summary>How each friend wonders, time after time.</summary>
    public Sprite[][] looks = [];

    bool isTelling;

    public override void OnButtonClick(Node b)
    {
        if (!isTelling) base.OnButtonClick(b);
    }

    protected override bool IsOpen(Node place)
    {
        Node[] now = [.. slotItemList.Where(base.IsOpen)];
        return place == (now.FirstOrDefault(p => !p["right"].Active) ?? now.LastOrDefault());
    }

    protected override void Tell(int time)
    {
        var place = Array.FindIndex(slotItemList, IsOpen);
        Node["cards"].Active = !slotItemList[place]["right"].Active;
        Narrate(contentList[place], clipList[place]);
    }

    protected override Steps Filled(Node place)
    {
        isTelling = true;
        Node["cards"].Hide();
        yield return Say(told[Array.IndexOf(slotItemList, place)]);
        yield return 1;
        isTelling = false;
        foreach (var (card, look) in dragItemList.Zip(looks)) card["face"]["Image"].Get<Picture>()!.Sprite = look[(questionNum + 1) % look.Length];
        if (questionNum + 1 == QuestionCount)
        {
            NextQuestion();
            yield break;
        }
        Node["cards"].Show();
        // Nobody is missing any more at this time.
        var isOver = slotItemList.Where(base.IsOpen).All(p => p["right"].Active);
        if (isOver)
        {
            currentIndex = "null";
            Node["asks"].Show();
            foreach (var button in Node["ButtonPanel"].Children) button["select"].Hide();
        }
        foreach (var other in slotItemList) other.Active = IsOpen(other);
        NextQuestion();
        if (isOver) Say("And then? Tap another number.");
        else Tell(0);
    }
}

/// <summary>
/// Words go into a sentence's gap. From the sixth question on other ones lie there, and each question has its picture, whose child "right" fills the gap.
/// </summary>
public class C8_L01_V8 : CardDragPart
{
    const int SecondBank = 5;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "ButtonPanel", "ButtonPanel1", "QuizPanel" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is null) return;
        var isSecond = questionNum >= SecondBank;
        Node["ButtonPanel"].Active = !isSecond;
        Node["ButtonPanel1"].Active = isSecond;
        foreach (var card in dragItemList) card.Get<DragItem>()!.ReturnInit();
        Node["QuizPanel"].Children.ShowOnly(questionNum);
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = Round;
        canClick = false;
        t.Hide();
        Node["QuizPanel"].Child(questionNum)?.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: { } clip } card) yield return Narrate(card._rightdescription, clip);
        else yield return 1;
        if (mine == Round) Run(CorrectAnswer());
    }
}

public class C8_L01_V4() : RefreshedGrid(-1, 1, 8, 3, 0, 6, 9, 5, 10, 11, 2, 4, 7);
