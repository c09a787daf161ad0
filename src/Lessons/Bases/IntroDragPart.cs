namespace Kestova.Lessons;

public enum IntroDragDropMode { normal, other }

/// <summary>
/// Narrated sections and then an exercise, the child "excercise": cards are dealt into frames, and each belongs where its type is accepted.
/// A child "fScreen" opens the part with a first screen of its own.
/// </summary>
public class IntroDragPart : IntroTapPart
{
    public Item[] cards = [];
    public IntroDragDropMode dragMode;

    /// <summary>A sound and a moment of joy come after every right drop.</summary>
    public bool isGlad;

    /// <summary>And it is seen from close by.</summary>
    public bool isNear;

    /// <summary>The pointer of the demonstration, the card that it carries and where to.</summary>
    public Node? cursorObj, firstObj, secondObj;

    /// <summary>The copy that the demonstration carries.</summary>
    [NotStored] public Node? clone_fObj;

    /// <summary>The frames for the cards.</summary>
    public Node[] itemTranforms = [];

    /// <summary>Which type has its turn, answer by answer.</summary>
    public Item.ItemType[] answerTypeList = [];

    Node? Exercise => Node.Child("excercise");

    /// <summary>So long the pointer shows how it is done.</summary>
    protected virtual float TutorialSeconds => 6;

    protected internal override bool? Belongs(Node thing, Node place) =>
        thing.Get<Item>() is not { itemType: var type } ? null : isCorrectItem(type) && place.Get<Slot>()?.AcceptsItem(type) == true;

    public override IEnumerable<string> Lacks()
    {
        if (Exercise is null) yield return "a child \"excercise\"";
        if (itemTranforms.Length < cards.Length) yield return "a frame in itemTranforms for each card";
        if (isTutorial && (cursorObj is null || firstObj is null || secondObj is null)) yield return "cursorObj, firstObj and secondObj for its demonstration";
        foreach (var lack in cards.Select(card => card.Node).Without("wrong")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        if (Node.Child("fScreen") is not null)
        {
            Run(PlayfScreen());
            return;
        }
        Section?.Show();
        SayLine();
        if (introSectionCount == 0) PlayContent(sectionNo);
        isStart = true;
    }

    public Steps PlayfScreen()
    {
        var screen = Node["fScreen"];
        screen.Show();
        yield return 1;
        SayLine();
        yield return 5;
        screen.Child(1)?.Show();
        yield return 2;
        // During the exercise the buttons stay away: Next may take this back.
        isStart = true;
        Next();
    }

    void SayLine(bool cut = true) => Narrate(contentList.ElementAtOrDefault(sectionNo), clipList.ElementAtOrDefault(sectionNo), cut);

    public override void Leaf(int by)
    {
        if (by == 0)
        {
            base.Leaf(by);
            return;
        }
        if (sectionNo > introSectionCount)
        {
            AskAgain();
            return;
        }
        Buttons(false);
        Section?.Hide();
        if (sectionNo == introSectionCount && by > 0)
        {
            isStart = false;
            Exercise?.Show();
            ApplyExcercisePanel();
            NextQuestion();
            return;
        }
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo == 0 && Node.Child("fScreen") is not null)
        {
            Player.RepeatPart();
            return;
        }
        Section?.Show();
        if (contentList.Length > 0) SayLine(cut: by > 0);
        else Narrate(problems.ElementAtOrDefault(sectionNo)?._questionText, problems.ElementAtOrDefault(sectionNo)?._questionAudio, cut: by > 0);
        isStart = true;
    }

    /// <summary>Deals the cards into the frames, by chance.</summary>
    public virtual void ApplyExcercisePanel()
    {
        var frames = itemTranforms.ToArray();
        World.Random.Shuffle(frames);
        if (cards.Length > frames.Length) Log.Info("No more available numbers.");
        foreach (var (card, frame) in cards.Zip(frames))
        {
            card.Node.Show();
            card.Node.FillSlot(frame);
            card.isDraggable = true;
        }
        Exercise?.Get<InThrees>()?.Look(Node, answerNum);
        if (isTutorial) Run(StartTutorial());
    }

    public override Steps StartTutorial()
    {
        // Until it is over nobody is quicker.
        Exercise!.Touchable = false;
        yield return 1;
        Run(EndTutorial());
        if (cursorObj is null || firstObj is null || secondObj is null) yield break;
        yield return Run(cursorObj.Demonstrate(firstObj, secondObj, true, copy => clone_fObj = copy));
        if (clone_fObj.Alive()) clone_fObj.FillSlot(secondObj);
    }

    public override Steps EndTutorial()
    {
        yield return TutorialSeconds;
        Exercise!.Touchable = true;
        if (isTutorial)
        {
            clone_fObj?.Destroy();
            firstObj?.Show();
        }
        NextQuestion();
    }

    public override void CorrectAnswer()
    {
        if (!isGlad)
        {
            base.CorrectAnswer();
            return;
        }
        isCanClick = false;
        Player.PlayRightClickClip();
        var type = answerTypeList.ElementAtOrDefault(answerNum);
        var found = cards.LastOrDefault(c => c.itemType == type && c.isCorrectlyPlaced)?.Node;
        After(.1f, () => found?.Shine());
        if (isNear && found is not null) Run(LookAt(found));
        else After(1.2f, NextQuestion);
        _score += 100;
        answerNum++;
        if (answerNum == answerTypeList.Length) After(.5f, () => cards.Select(c => c.Node).JumpTogether());
    }

    Steps LookAt(Node found)
    {
        // Nothing is moved meanwhile.
        Node[] rest = [.. cards.Where(c => !c.isCorrectlyPlaced).Select(c => c.Node)];
        foreach (var card in rest) card.Touchable = false;
        var line = sectionNo;
        found.Touchable = false;
        yield return .1f;
        var (wall, place) = (Exercise?.Get<InThrees>(), found.Position);
        if (wall is null) Lens.Large(Node, found.Parent!).Of(Node);
        else wall.StepsOut(found);
        yield return 1.9f;
        found.MoveTo(place, .2f);
        if (wall is null) Outlook.Whole.Of(Node);
        else wall.Look(Node, answerNum);
        yield return .3f;
        if (answerNum == answerTypeList.Length && Exercise?.Child("guests") is { } guests)
        {
            guests.Show();
            yield return 1.6f;
        }
        foreach (var card in rest) card.Touchable = true;
        if (line == sectionNo) NextQuestion();
    }

    public virtual bool isCorrectItem(Item.ItemType t) => answerNum < answerTypeList.Length && answerTypeList[answerNum] == t;

    public virtual void PlayCorrectedAnswer() { }
}
