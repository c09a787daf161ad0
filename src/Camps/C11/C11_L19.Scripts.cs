namespace Kestova.Camps;

/// <summary>Every thing is brought as often as it says, and then the next one has its turn.</summary>
public class C11_L19_V4 : IntroDragPart
{
    /// <summary>Is said when all is done, before it ends.</summary>
    public string? end;

    public Clip? endClip;

    // They stay where they stand.
    public override void ApplyExcercisePanel() { }

    public override void NextQuestion()
    {
        Section?.Hide();
        if (sectionNo + 1 < contentList.Length)
        {
            base.NextQuestion();
            Section?.Show();
            return;
        }
        _audioSource.Stop();
        Close();
        Run(Finale());
    }

    Steps Finale()
    {
        yield return Narrate(end, endClip);
        yield return 1;
        this.FadesOut().Then(EndPart);
    }
}

/// <summary>Goes back after every drop, as long as more of it is wanted.</summary>
public class C11_L19_V4_Item : Item
{
    /// <summary>So often it is needed, and so often it has been brought.</summary>
    public int amount = 1;
    [NotStored] public int current;

    bool isRefused;

    IntroDragPart? Part => Node.Above<IntroDragPart>();

    public override void OnDragBegin(Pointer pointer)
    {
        isRefused = false;
        base.OnDragBegin(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        if (!isDraggable || isRefused || Part is not { } part) return;
        if (part.isCanClick && part.isCorrectItem(itemType))
        {
            base.OnDrag(pointer);
            return;
        }
        // Told once, however far the finger goes on.
        isRefused = true;
        PutBack();
        if (part.isCanClick) Run(part.ClickWrong(Node));
    }

    public override void CheckPlacement()
    {
        if (isRefused || Part is not { isCanClick: true } part) return;
        C11_L19_V4_Slot[] below = [.. World.Overlapping(Node.WorldPosition, Reach).Select(box => box.Node.Get<C11_L19_V4_Slot>()).OfType<C11_L19_V4_Slot>()];
        PutBack();
        if (Array.Find(below, slot => slot.AcceptsItem(itemType)) is not { } open)
        {
            below.FirstOrDefault()?.Run(below[0].ClickWrong());
            return;
        }
        open.Fill();
        if (++current == amount) part.CorrectAnswer();
    }
}

/// <summary>Fills up, a piece with every drop.</summary>
public class C11_L19_V4_Slot : Slot
{
    public Node[] m_TranList = [];
    [NotStored] public int index;

    public override bool AcceptsItem(Item.ItemType type) => index < m_TranList.Length && base.AcceptsItem(type);

    public void Fill() => m_TranList[index++].Show();

    public virtual Steps ClickWrong()
    {
        ShowWrongSign(Node.Child("wrong"));
        yield break;
    }

    public virtual void ShowWrongSign(Node? sign) => sign.Pulse();
}

/// <summary>Who doesn't know the answer may hear the line about it again.</summary>
public class C11_L19_V5 : IntroTestPart
{
    const int First = 8;

    /// <summary>Tells section <paramref name="order"/> − 8 once more, and then asks again.</summary>
    public void NopePlay(int order)
    {
        if (isCanClick) Begin(Explain(order - First));
    }

    Steps Explain(int section)
    {
        var mine = sectionNo;
        yield return Narrate(contentList[section], clipList[section]);
        if (mine == sectionNo && isCanClick) PlayContent(sectionNo);
    }
}

/// <summary>As soon as two cards are found, their scene fills the stage for a moment: a child of this node for each pair.</summary>
public sealed class FoundTogether : Component
{
    public Node[] cards = [];

    /// <summary>What one card of each pair is called.</summary>
    public string[] names = [];

    readonly HashSet<string> seen = [];

    protected override void OnFrame()
    {
        foreach (var card in cards)
        {
            if (card.Get<Button>() is not { Interactable: false } || card.Get<CardIdentifier>()?._identifier is not { } name) continue;
            if (Array.IndexOf(names, name) is not (>= 0 and var pair) || !seen.Add(name)) continue;
            var scene = Node.Children[pair];
            scene.Show();
            After(2.8f, scene.Hide);
        }
    }
}

/// <summary>Found pairs say both their names.</summary>
public class C11_19_V8 : CardPartB
{
    public override void CheckMatch()
    {
        if (selectedCard1 != selectedCard2 && IsPair(selectedCard1!, selectedCard2!))
            Run(PlaySound(Identity(selectedCard1!)._audio, Identity(selectedCard2!)._audio));
        base.CheckMatch();
    }

    public Steps PlaySound(Clip? one, Clip? other)
    {
        yield return Narrate(null, one);
        yield return Narrate(null, other);
    }

    // The last pair has two names, too.
    protected override void AllFound() => After(3, EndPart);
}

/// <summary>A closing quiz that begins to tell by itself. Every right answer counts at once, and the third mistake ends it.</summary>
public class C11_L19_V9 : IntroTestQuizPart
{
    QuizPart? Quiz => Node.Above<QuizPart>();

    public override Steps Init()
    {
        Section?.Show();
        yield return Narrate(contentList.ElementAtOrDefault(sectionNo), clipList.ElementAtOrDefault(sectionNo));
        Next();
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        Player.PlayRightClickClip();
        t.Child("right")?.Show();
        if (Quiz is { } quiz) yield return quiz.Run(quiz.CorrectAnswer());
        t.Child("right")?.Hide();
        CorrectAnswer();
    }

    protected override void EndTest()
    {
        // The last question stays on the stage until the feast.
        sectionNo--;
        Player.ShowDescText("");
        FinishPart();
    }
}
