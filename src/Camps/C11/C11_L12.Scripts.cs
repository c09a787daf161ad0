namespace Kestova.Camps;

/// <summary>Somebody has mixed everything up. After that story the child brings things to their places: whichever of both shows hears the buttons.</summary>
public class C11_L12_V3 : Stages;

/// <summary>It waits until the child wants to begin. When all is in its place, something is said.</summary>
public class C11_L12_V3_2 : IntroDragPartNext
{
    public Clip? resultAudio;
    public string resultText = "";

    /// <summary>The part ends then; otherwise something else follows.</summary>
    public bool isFinish;

    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => !isFinish || !lack.StartsWith(nameof(m_nextObject), StringComparison.Ordinal));

    protected override void OnStart()
    {
        Buttons(false);
        isStart = true;
    }

    public override void FinishPart() => Run(PlayResultAudio());

    public virtual Steps PlayResultAudio()
    {
        Close();
        Node.Child("excercise")?.Child("end")?.Show();
        if (resultAudio is not null) yield return Narrate(resultText, resultAudio);
        if (isFinish) EndPart();
        else HandOver();
    }
}

/// <summary>Whatever is touched tells about itself, and then somebody answers. Nine taps are enough.</summary>
public class C11_L12_V4 : IntroTestPart
{
    const int Taps = 9;

    // They are touched in any order.
    protected override bool? IsRight(Node choice) => null;

    // Nobody answers before something was touched, and whatever is said then is no question.
    public override void PlayContent(int order)
    {
        if (order < introSectionCount) base.PlayContent(order);
        else Player.Asking.Settle(this);
    }

    public override void buttonCallBack(Node t)
    {
        if (!isCanClick) return;
        _audioSource.Stop();
        StopSteps();
        Run(ClickRight(t));
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Show();
        var about = Array.Find(problems, p => p._answer == t.Name)!;
        yield return Narrate(about._wrongDescription, about._wrongAudio);
        isCanClick = true;
        if (++answerNum == Taps) FinishPart();
        else Narrate(about._questionText, about._questionAudio);
    }
}

/// <summary>Has a page for each thing that can be touched: it fills the stage while that thing tells about itself and somebody answers.</summary>
public sealed class ActsWhileTold : Component
{
    /// <summary>What shows in a thing once it was touched.</summary>
    public Node[] Marks = [];

    readonly HashSet<int> told = [];

    protected override void OnFrame()
    {
        if (Node.Above<C11_L12_V4>() is not { } part) return;
        if (Array.FindIndex(Marks, mark => mark.Active && !told.Contains(Array.IndexOf(Marks, mark))) is >= 0 and var now)
        {
            told.Add(now);
            Node.Children.ShowOnly(now);
        }
        else if (part.isCanClick && !part._audioSource.IsPlaying) Node.Children.ShowOnly(-1);
    }
}

/// <summary>Things in one half of the cards, what they do in the other. The first card stays chosen until its partner is found.</summary>
public class C11_L12_V7 : IntroCardPartB
{
    [NotStored] public int m_matchcount;

    readonly HashSet<Node> found = [];

    int Half => imageCardList.Length / 2;

    protected override void BeginGame()
    {
        UpdatePanel(cardImageItems, imageCardList);
        _isStarted = true;
    }

    // What is found already never opens again: it would count twice.
    void Open(Node card, bool open)
    {
        if (found.Contains(card)) return;
        card.Opacity = open ? 1 : .3f;
        if (card.Get<Button>() is { } button) button.Interactable = open;
    }

    void Open(bool first, bool open, Node but)
    {
        foreach (var (i, card) in cardImageItems.Index())
            if (i < Half == first && card != but) Open(card, open);
    }

    public override void OnCardClick(Node t)
    {
        if (!_isStarted || found.Contains(t)) return;
        if (selectedCard1 is null)
        {
            selectedCard1 = t;
            t.Child("right")?.Show();
            if (Array.IndexOf(cardImageItems, t) >= Half) return;
            Open(first: true, open: false, but: t);
            Open(first: false, open: true, but: t);
            return;
        }
        selectedCard2 = t;
        CheckMatch();
    }

    public bool CheckMatch1() => selectedCard1 != selectedCard2 && IsPair(selectedCard1!, selectedCard2!);

    public override void CheckMatch()
    {
        if (selectedCard1 == selectedCard2)
        {
            selectedCard2 = null;
            return;
        }
        if (!CheckMatch1())
        {
            Run(ShowWrong(selectedCard2!));
            selectedCard2 = null;
            return;
        }
        var (one, other) = (selectedCard1!, selectedCard2!);
        other.Child("right")?.Show();
        Found();
        found.UnionWith([one, other]);
        foreach (var card in cardImageItems) Open(card, open: true);
        var told = Identity(one)._rightaudio is null ? Identity(other) : Identity(one);
        Run(Tell(told, one, other, isLast: ++m_matchcount == cardMachtings.Count));
    }

    Steps Tell(CardIdentifier told, Node one, Node other, bool isLast)
    {
        yield return Narrate(told._rightdescription, told._rightaudio);
        foreach (var card in new[] { one, other })
        {
            card.Child("right")?.Hide();
            card.Opacity = .5f;
        }
        if (isLast) FinishPart();
    }

    public virtual Steps ShowWrong(Node trans)
    {
        trans.Child("wrong")?.Show();
        yield return .3f;
        trans.Child("wrong")?.Hide();
    }
}

/// <summary>Bones, blood and other words lose their letters at sea.</summary>
public class C11_L12_V8 : LetterShip;
