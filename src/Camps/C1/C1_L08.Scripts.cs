namespace Kestova.Camps;

/// <summary>Things go on and off, some of them faster than others.</summary>
public class C1_L08_V1 : FlipPart
{
    static readonly float[] times = [.03f, .2f, .2f, .4f, .03f, .2f, .2f, .4f, .2f, .03f, .2f];

    public Node[] itemsList = [];

    protected override IReadOnlyList<Node> Films => itemsList;

    protected override float FrameTime => sectionNo < times.Length ? times[sectionNo] : .4f;
}

/// <summary>Six things go on and off while they are told; then the child presses the buttons.</summary>
public class C1_L08_V2 : IntroPart
{
    const int Machine = 5, FirstButton = 12;

    // What happens when a section has been told, or when its button was pressed.
    static readonly (int Thing, bool On)[] switches =
    [
        (0, true), (0, false), (1, true), (1, false), (2, true), (2, false), (3, true), (3, false), (4, true), (4, false), (Machine, true), (Machine, false),
        (3, true), (3, false), (4, true), (4, false), (1, true), (1, false), (2, true), (2, false), (Machine, true), (Machine, false), (0, true),
    ];

    /// <summary>The first child of each shows it switched off, the second one switched on. The last one is the washing machine, whose children are the running one.</summary>
    public Node[] itemsList = [];

    public Node? onOffPanelParent;
    public Clip? clipWrong;
    public bool canClick;

    Routine? washing;

    protected override Node? Section => null;

    protected override void Told()
    {
        if (sectionNo >= FirstButton) return;
        Switch(sectionNo);
        var mine = sectionNo;
        After(.3f, () => { if (mine == sectionNo) Buttons(true); });
    }

    void Switch(int section)
    {
        var (thing, on) = switches[section];
        if (thing != Machine)
        {
            itemsList[thing].Children.ShowOnly(on ? 1 : 0);
            return;
        }
        washing?.Stop();
        itemsList[Machine].Lit(!on);
        if (on) washing = Run(WashingMachineAnimation());
        else itemsList[Machine].Children.ShowOnly(-1);
    }

    Steps WashingMachineAnimation()
    {
        for (var i = 0; ; i++)
        {
            itemsList[Machine].Children.ShowOnly(i % 2);
            yield return .4f;
        }
    }

    protected override void BeginSection()
    {
        if (sectionNo >= FirstButton)
        {
            onOffPanelParent?.Show();
            canClick = true;
        }
        // It goes on as soon as the word is said.
        else
        {
            var mine = sectionNo;
            After(1, () => { if (mine == sectionNo) Switch(mine); });
        }
        base.BeginSection();
    }

    public void ClickOnOffBtn(int btnIdx)
    {
        if (!canClick || sectionNo < FirstButton || sectionNo >= SectionCount) return;
        if (btnIdx != sectionNo)
        {
            Run(SayNo());
            return;
        }
        Player.PlayRightClickClip();
        Switch(btnIdx);
        if (switches[btnIdx].On) itemsList[switches[btnIdx].Thing].Shine();
        Next();
    }

    Steps SayNo()
    {
        canClick = false;
        Narrate("Uh Oh.", clipWrong);
        yield return 1.3f;
        BeginSection();
    }
}

/// <summary>Dirty clothes, a washing machine that may be started, and clean clothes.</summary>
public class C1_L08_V3 : IntroPart
{
    const int Washing = 4;

    static readonly string?[] states = ["Dirty Shirt", "Dirty Socks", "Dirty Skirt", "Dirty Pants", null, "Clean Shirt", "Clean Socks", "Clean Skirt", "Clean Pants"];

    public Animator? animator;
    public Node? mainImg, washingMachine, yesBtn, noBtn;

    Routine? motion;

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        var washes = sectionNo == Washing;
        mainImg!.Active = !washes;
        washingMachine!.Active = yesBtn!.Active = noBtn!.Active = washes;
        if (washes)
        {
            washingMachine.Get<Animator>()!.Enabled = false;
            for (var i = 0; i < washingMachine.Children.Count; i++) washingMachine[i].Active = i > 1;
        }
        motion?.Stop();
        motion = Run(ControlAnimation());
        base.BeginSection();
    }

    Steps ControlAnimation()
    {
        yield return sectionNo > Washing ? .4f : 2;
        if (states.ElementAtOrDefault(sectionNo) is { } state) animator!.Play(state);
    }

    public void ClickYesBtn() => washingMachine!.Get<Animator>()!.Enabled = true;

    public void ClickNoBtn()
    {
        Player.PlayWrongClickClip();
        noBtn!.ShakeHead();
    }
}

/// <summary>Touch what is named; then it is gone.</summary>
public class C1_L08_V4 : IntroPart
{
    public Node? wrongSign, basket;
    public Node[] itemsList = [];

    bool _canClick = true;

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        _canClick = true;
        base.BeginSection();
    }

    public void ClickItem(int itemIdx)
    {
        if (!_canClick) return;
        if (itemIdx == sectionNo) Run(ClickRight(itemsList[itemIdx]));
        else Wrong(wrongSign, itemsList[itemIdx]);
    }

    Steps ClickRight(Node item)
    {
        _canClick = false;
        Player.PlayRightClickClip();
        item["right"].Show();
        yield return .6f;
        item.ScaleTo(.45f, .4f);
        yield return item.MoveTo(basket!, .4f);
        item.Hide();
        Next();
    }
}

/// <summary>Washing from the tummy to the neck.</summary>
public class C1_L08_V5 : IntroPart
{
    static readonly string[] states = ["Stomach", "Face", "Arm", "Knees", "Legs", "Shoulders", "Feet", "Hands", "Neck"];

    public Animator? animator;

    /// <summary>His tummy and his neck are ticklish.</summary>
    public Node? fox;

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 1.8f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        fox!.Feels(sectionNo is 0 or 8 ? Feeling.Laughs : Feeling.Happy);
        animator!.Stop();
        if (sectionNo < states.Length) animator.Play(states[sectionNo]);
    }
}

/// <summary>Four lights and five other things are switched on, and then off again.</summary>
public class C1_L08_V6 : IntroPart
{
    const int Lights = 4, FirstOff = 9, LightsAgain = 14;

    static readonly int[] right = [0, 1, 2, 3, 4, 5, 6, 7, 8, 8, 7, 6, 5, 4, 2, 3, 1, 0];

    public Node? wrongSign, lightPanel, maskPanel, itemPanel;

    /// <summary>Sits below the light that is the first to go on and the last to go off.</summary>
    public Node? fox;

    /// <summary>The first child of each shows it switched on.</summary>
    public Node[] itemsList = [];

    /// <summary>The darkness around each light.</summary>
    public Node[] maskList = [];

    protected override Node? Section => null;

    protected override void OnFrame() { }

    public void ClickItem(int btnIdx)
    {
        if (!isStart || sectionNo >= right.Length) return;
        if (btnIdx != right[sectionNo])
        {
            Wrong(wrongSign, itemsList[btnIdx]);
            return;
        }
        var on = sectionNo < FirstOff;
        Player.PlayRightClickClip();
        itemsList[btnIdx][0].Active = on;
        if (btnIdx < Lights) maskList[btnIdx].Active = !on;
        if (on) itemsList[btnIdx].ThrowStars();
        Next();
    }

    protected override void BeginSection()
    {
        var lights = sectionNo is < Lights or >= LightsAgain;
        lightPanel!.Active = maskPanel!.Active = lights;
        itemPanel!.Active = !lights;
        fox!.Get<Actor>()!.Feeling = sectionNo switch
        {
            0 => Feeling.Scared,
            < Lights => Feeling.Happy,
            < LightsAgain + Lights - 1 => Feeling.Tired,
            _ => Feeling.Asleep,
        };
        base.BeginSection();
    }
}

/// <summary>A demonstration, and then each thing goes to its place.</summary>
public class C1_L08_V7 : IntroPart
{
    /// <summary>The first child of each shows it empty, the others with what belongs there.</summary>
    public Node[] slotList = [];

    public Node? arrowTrans, firstTutorialTrans, secondTutorialTrans, wrongSign;

    /// <summary>She stands there, and flies off on the jeans when the wind takes them away.</summary>
    public Node? pip, rider;

    Vector2 tutorialImgPos, arrowPos;

    DragDropPart Drags => Node.Need<DragDropPart>();

    protected override Node? Section => null;

    protected override void OnStart()
    {
        (tutorialImgPos, arrowPos) = (firstTutorialTrans!.LocalPosition, arrowTrans!.LocalPosition);
        base.OnStart();
    }

    public override Steps Init()
    {
        yield return 1.5f;
        (Drags.canDrag, Drags.needKeepDragItemChildIdx) = (false, true);
        PlayContent(sectionNo);
        yield return .5f;
        yield return Run(Demonstrate());
    }

    protected override void OnFrame() { }

    static void Fill(Node slot, bool filled)
    {
        for (var i = 0; i < slot.Children.Count; i++) slot[i].Active = filled == i > 0;
    }

    Steps Demonstrate()
    {
        arrowTrans!.Show();
        firstTutorialTrans!.Show();
        Fill(secondTutorialTrans!, false);
        yield return arrowTrans.MoveTo(firstTutorialTrans, .5f);
        arrowTrans.MoveTo(secondTutorialTrans!, .7f);
        yield return firstTutorialTrans.MoveTo(secondTutorialTrans!, .7f);
        arrowTrans.Hide();
        firstTutorialTrans.Hide();
        (arrowTrans.LocalPosition, firstTutorialTrans.LocalPosition) = (arrowPos, tutorialImgPos);
        Fill(secondTutorialTrans!, true);
        Buttons(true);
    }

    public override void Next()
    {
        Drags.canDrag = true;
        base.Next();
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        Run(Demonstrate());
        PlayContent(sectionNo);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = itemIdx == sectionNo && slotIdx == sectionNo;
        if (isRight)
        {
            Fill(slotList[slotIdx], true);
            Player.PlayRightClickClip();
            slotList[slotIdx].Shine();
            Drags.draggedItem?.Hide();
        }
        callback(isRight);
        if (isRight && slotIdx == slotList.Length - 1) Run(BlowAway(slotList[slotIdx]));
        else if (isRight) Next();
    }

    Steps BlowAway(Node jeans)
    {
        Drags.canDrag = false;
        yield return 1;
        jeans[0].Hide();
        yield return jeans.MoveLocalTo(pip!.LocalPosition, .9f);
        jeans.Hide();
        pip.Hide();
        rider!.Show();
        yield return rider.MoveLocalTo(new(290, -150), 1.8f);
        Next();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos) => After(.1f, () => Wrong(wrongSign, Drags.draggedItem!));
}

/// <summary>Washing day: buttons and drags in turn, and one try for each.</summary>
public class C1_L08_V8 : QuizPart
{
    // The button of a question, or the thing and its place.
    static readonly (int Button, int Item, int Slot)[] answers = [(0, -1, -1), (-1, 0, 0), (-1, 1, 0), (2, -1, -1), (-1, 2, 1), (3, -1, -1), (4, -1, -1), (-1, 3, 2), (-1, 4, 3), (1, -1, -1)];

    public Node? wrongSign, powderArea;

    /// <summary>How each looks before and after it was switched on.</summary>
    public Node[] lightList = [], waterList = [], washingList = [];

    bool _isStarted;

    DragDropPart Drags => Node.Need<DragDropPart>();

    (int Button, int Item, int Slot) Answer => answers.ElementAtOrDefault(questionNum);

    Node Button(int number) => Node.AllBelow<Button>().OrderByDescending(button => button.Node.Shown).First(button => button.Node.Name.EndsWith($" {number}", StringComparison.Ordinal)).Node;

    protected override bool? IsRight(Node choice) => Answer.Button >= 0 && choice == Button(Answer.Button);

    protected override bool? Belongs(Node thing, Node place) =>
        thing.Get<DraggableItem>() is not { } item ? null : (item.itemIdx, place.Get<InventorySlot>()?.slotIdx) == (Answer.Item, Answer.Slot);

    protected override void OnStart()
    {
        (Drags.canDrag, Drags.needKeepDragItemChildIdx, Drags.needChangeParentAfterRightDrop) = (false, true, true);
        questionNum = _score = 0;
        Run(EndTutorial());
    }

    public override void NextQuestion()
    {
        // What was missed is switched all the same, so that the washing goes on.
        if (questionNum >= 0 && questionNum < answers.Length) Switch(answers[questionNum].Button);
        base.NextQuestion();
        _isStarted = questionNum < problems.Length;
        Drags.canDrag = _isStarted && answers[questionNum].Item >= 0;
        // The machine is full, also of what was missed.
        if (Answer.Button == 4) powderArea?.Hide();
    }

    void Switch(int button)
    {
        if (button is 0 or 1) lightList.ShowOnly(button == 0 ? 1 : 0);
        if (button is 2 or 3) waterList.ShowOnly(button == 2 ? 1 : 0);
        if (button != 4) return;
        washingList.ShowOnly(1);
        powderArea?.Hide();
    }

    public void ClickOnOffBtn(int btnIdx)
    {
        if (!_isStarted || !canClick) return;
        if (Drags.canDrag)
        {
            // Something has to be carried first.
            Player.PlayWrongClickClip();
            return;
        }
        if (btnIdx != answers[questionNum].Button)
        {
            Button(btnIdx).ShakeHead();
            GoOn();
            return;
        }
        Switch(btnIdx);
        Score();
    }

    void Score()
    {
        _isStarted = Drags.canDrag = false;
        Player.PlayRightClickClip();
        Run(CorrectAnswer());
    }

    void GoOn()
    {
        NextQuestion();
        // Who corrects a mistake at once doesn't mean what comes now.
        if (_isStarted) Run(Holding(Rest()));
    }

    static Steps Rest()
    {
        yield return .5f;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!_isStarted) return;
        var isRight = (itemIdx, slotIdx) == (answers[questionNum].Item, answers[questionNum].Slot);
        callback(isRight);
        if (!isRight) return;
        Drags.draggedItem?.ThrowStars();
        Score();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        if (!_isStarted) return;
        Drags.canDrag = false;
        GoOn();
        After(.1f, () => Wrong(wrongSign, Drags.draggedItem!));
    }
}

/// <summary>Four things are afloat at a time: what is asked for, and three others. The waves bring them to other places each time.</summary>
public sealed class FourAfloat : Component
{
    // Duck 0, dress 1, light 2, soap 3, ball 4, T-shirt 5, towel 6, jeans 7, hat 8, radio 9, toothbrush 10.
    static readonly int[][] afloat = [[4, 7, 0, 9], [1, 5, 8, 7], [3, 9, 4, 2], [5, 4, 10, 3], [8, 4, 6, 9], [7, 10, 5, 6], [6, 9, 7, 8], [10, 8, 7, 9]];

    static readonly Vector2[] places = [new(225, 205), new(735, 205), new(255, -170), new(735, -170)];

    int asked = -1;

    protected override void OnFrame()
    {
        var part = Node.Get<C1_L08_V4>()!;
        if (part.sectionNo == asked || part.sectionNo >= afloat.Length) return;
        asked = part.sectionNo;
        foreach (var (i, thing) in part.itemsList.Index())
        {
            var place = Array.IndexOf(afloat[asked], i);
            thing.Active = place >= 0;
            if (place >= 0) thing.Position = places[place];
        }
    }
}
