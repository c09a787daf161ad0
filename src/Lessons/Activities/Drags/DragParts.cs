namespace Kestova.Lessons;

/// <summary>Two cards answer a question, one after the other: "carrot,rabbit,bone,dog". Then both lie ready again.</summary>
public class TwoDragPart : CardDragPart
{
    [NotStored] public bool isfirstAnswer;

    /// <summary>What the demonstration carries second, and where to.</summary>
    public Node? thirdObj, forthObj;

    public List<int> bigProblems = [];

    /// <summary>The copy that the demonstration carries second.</summary>
    [NotStored] public Node? clone_tObj;

    /// <summary>The first pair, once it has been found.</summary>
    [NotStored] public string tmpDragName = "", tmpDropName = "";

    /// <summary>So many questions at the beginning are only shown.</summary>
    protected virtual int OnlyShown => 0;

    protected virtual bool IsComplete(string[] answer) => answer.Length == 4;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Skip(OnlyShown).FirstOrDefault(p => !IsComplete(p._answer.Split(','))) is { } question) yield return $"two pairs in its answer \"{question._answer}\"";
        if (isTutorial && (thirdObj is null || forthObj is null)) yield return "thirdObj and forthObj for its demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Demonstrate()
    {
        yield return Run(base.Demonstrate());
        if (cursorObj is not null && thirdObj is not null && forthObj is not null)
            yield return Run(cursorObj.Demonstrate(thirdObj, forthObj, dragMode == ITemDragDropMode.Disable, copy => clone_tObj = copy));
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            clone_tObj?.Destroy();
            thirdObj?.Child("right")?.Show();
            thirdObj?.Show();
        }
        Run(base.EndTutorial());
    }

    // A question that was left half-way has its cards out, too. After the last one all stay where they are.
    public override void NextQuestion()
    {
        if (questionNum < problems.Length - 1) ReturnOldPos();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        ReturnOldPos();
        base.PreviousQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (dragname == qstr[0])
        {
            (tmpDragName, tmpDropName, dragname, dropname) = (dragname, dropname, qstr[2], qstr[3]);
            yield return 1;
            yield break;
        }
        Close();
        var mine = Round;
        yield return 1;
        if (mine != Round) yield break;
        ReturnOldPos();
        Run(CorrectAnswer());
        yield return 1;
    }

    /// <summary>All cards lie at home again, and the slots of this question are empty.</summary>
    public virtual void ReturnOldPos()
    {
        foreach (var slot in slotItemList)
        {
            if (slot.Get<CardIdentifier>() is not { _identifier: var name } || name != tmpDropName && name != dropname) continue;
            foreach (var card in slot.Children.Where(c => c.Get<DragItem>() is not null))
            {
                // Some modes lay a copy into the slot, others the card itself.
                if (!dragItemList.Contains(card)) card.Destroy();
                else if (card.Get<DragItem>()!.originalParent is { } home)
                {
                    card.MoveUnder(home);
                    card.Get<DragItem>()!.ReturnInit();
                }
            }
        }
        foreach (var card in dragItemList) card.Show();
    }
}

/// <summary>Each card says itself whether it was right or wrong. A miss asks the question again, as often as it takes.</summary>
public class CardDragReturn : CardDragPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        _audioSource.Stop();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        _audioSource.Stop();
        ShowWrongSign2(t.Child("wrong"));
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) Run(CurrentQuestion());
    }
}

/// <summary>Sections are told first, one child each; the child at <see cref="introEndNo"/> holds the quiz.</summary>
public class IntroNextDragPart : CardDragPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section, and the one that is the quiz.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public int introEndNo;

    protected override ToldFirst ToldFirst => field ??= new(this, () => introEndNo, Tell, Ask) { Leaves = section => Node.Child(section)?.Hide() };

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(introEndNo) is null) yield return "a child for each section and one for the quiz";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        ToldFirst.Tell();
    }

    public virtual void PlayContent(int order) => Narrate(contentList.ElementAtOrDefault(order) ?? "", clipList.ElementAtOrDefault(order));

    Steps Tell(int section)
    {
        Node.Child(section)?.Show();
        PlayContent(section);
        yield break;
    }

    void Ask()
    {
        Node.Child(introEndNo)?.Show();
        StartQuiz();
    }
}
