namespace Kestova.Camps;

/// <summary>Animals on the scales: each lies as high as it is large, the pan goes down, and the weight shows. The next one is weighed elsewhere.</summary>
public class C2_L11_V3 : GladDragPart
{
    public Label? _weighValue;
    public Animator? _weighAnim;

    /// <summary>A picture for each question, which goes on when the weight is known.</summary>
    public Node? views;

    public Stop[] stops = [];

    /// <summary>Where the scales stand, and who waits beside them.</summary>
    public class Stop
    {
        public float X;
        public string[] Names = [];
        public Vector2[] Places = [];
    }

    Node[] homes = [];

    protected override void OnStart()
    {
        homes = [.. dragItemList.Select(animal => animal.Parent!)];
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype)
    {
        base.UpdatePanel(cardList, cards, dtype);
        if (dtype != CardDragItemType.Drag) return;
        var by = CalculateDeviceScaleFactor();
        foreach (var card in cardList) card.Position = card.Get<DragItem>()!.initPos = new(0, by * GetBaseYPosition(card.Name));
    }

    public static float GetBaseYPosition(string objectName) => objectName is "big_fish" or "octopus" ? 100 : 40;

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        if (questionNum >= stops.Length) return;
        var stop = stops[questionNum];
        _weighAnim!.Node.Position = _weighAnim.Node.Position with { X = stop.X };
        _weighAnim.Node.TurnTo(0, 0);
        _weighValue!.Text = "0 kg";
        foreach (var (animal, home) in dragItemList.Zip(homes))
        {
            foreach (var then in animal.AllBelow<Consequence>()) then.Node.Hide();
            animal.MoveUnder(home);
            animal.Get<DragItem>()!.PutBack();
            var place = Array.IndexOf(stop.Names, animal.Name);
            if (home.Active = place >= 0) home.Position = stop.Places[place] - animal.Position;
        }
    }

    public override Steps DragItem_Right(Node dragitem)
    {
        yield return Wait.Frame;
        var card = dragitem.Get<CardIdentifier>()!;
        _weighValue!.Text = card._description ?? "";
        _weighAnim!.Play("C2_L11_V3_down");
        // Whoever is so heavy tips them over.
        if (int.Parse((card._description ?? "0").Split(' ')[0]) > 14)
        {
            Node.Shake(9, .5f);
            _weighAnim.Node.TurnTo(7, .4f).Ease(Ease.Bounce);
        }
        dragitem.GoesOn();
        views!.Children[questionNum].GoesOn();
        Narrate(card._rightdescription, card._rightaudio);
    }
}

/// <summary>So many crabs for each question. They are counted aloud as they go on the seesaw, where some are already.</summary>
public class C2_11_V4 : GladDragPart
{
    /// <summary>The question that only says goodbye.</summary>
    const int Goodbye = 5;

    /// <summary>How many have to come for each question, and how many have.</summary>
    public int[] numberList = [];
    public int tmpNumber;

    /// <summary>So many were there at first.</summary>
    public int before;

    public Label? count;

    /// <summary>With each number of crabs somebody else sits at the other end.</summary>
    public Node? guests;

    /// <summary>Goes down with each crab.</summary>
    public Node? seesaw;

    Node Tank => slotItemList[0];

    int Inside => before + dragItemList.Count(crab => !crab.Active);

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        tmpNumber = 0;
        Node[] crabs = [.. dragItemList.Where(thing => thing.Name.StartsWith("crab"))];
        // Who goes back to an earlier question needs its crabs again.
        var needed = numberList.Take(questionNum).Sum();
        if (Inside != before + needed)
            foreach (var (i, crab) in crabs.Index()) crab.Active = i >= needed;
        // Four of them wait, and somebody who is no crab.
        Node[] waiting = [.. crabs.Where(crab => crab.Active).Take(4), .. dragItemList.Except(crabs).Skip(questionNum / 3).Take(1)];
        foreach (var thing in dragItemList)
            if (thing.Parent!.Active = waiting.Contains(thing)) thing.Parent.Position = new(60 + Array.IndexOf(waiting, thing) * 195, -290);
        Weigh();
    }

    void Weigh()
    {
        count!.Text = $"{Inside}";
        foreach (var (i, rider) in Tank.Children.Where(child => child.Name == "rider").Index()) rider.Active = i < Inside - before;
        guests!.Children.ShowOnly(Inside - before);
        seesaw!.TurnTo((15 - Inside) * 2, .6f).Ease(Ease.Bounce);
    }

    public override Steps ClickedRight(Node t)
    {
        tmpNumber++;
        Weigh();
        var line = $"{Numbers.Capital(Inside)}!";
        Narrate(line, Spoken(line, voice));
        return base.ClickedRight(t);
    }

    public override Steps CorrectAnswer()
    {
        var isLast = tmpNumber == numberList[questionNum];
        if (isLast) Close();
        var mine = Round;
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        yield return 1;
        if (isLast && mine == Round) NextQuestion();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum == Goodbye) Run(nextQ());
    }

    Steps nextQ()
    {
        var mine = Round;
        yield return 6;
        if (mine == Round) FinishPart();
    }
}

/// <summary>"Pip's scales", as in her story; and Bear with a "heavy stone".</summary>
static class Weighing
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("Pip's scales", 512, () => Group("", 0, 0, 512, 512, Scales("0 kg", 0, 0, 510)));
        Sprite.Paint("heavy stone", 512, () => Group("", 0, 0, 512, 512,
            Pic("🪨", -110, -110, 300),
            Friend("bear", 95, Pose.Pull, .74f, -240).AtIt().Feels(Feeling.Effort)));
    }
}
