/*
 * Runs games in which a child taps two cards and learns whether they belong together. OnStart
 * leads to UpdatePanel, which equips the items and makes them call OnCardClick; taps fill
 * selectedCard1 and then selectedCard2, and CheckMatch judges them by the pairs in cardMachtings.
 * Both fields are shared by the base class and the games, and have to be empty again before the
 * next round. The memory games turn cards in routines, hold off taps with flags meanwhile, and end
 * when m_Remained reaches zero. CardMatchPart leaves its cards open, judges within the second tap
 * and ends once its word cards are used up.
 */
namespace Kestova.Lessons;

/// <summary>The identifiers of two cards that belong together.</summary>
public class MatchPair
{
    public string match1 = "", match2 = "";
}

/// <summary>What all games of pairs have.</summary>
public abstract class PairPart : Part
{
    public Card[] imageCardList = [];
    public Node[] cardImageItems = [];
    public List<MatchPair> cardMachtings = [];
    public Node? imagePanel;

    /// <summary>The cards that the child has chosen and that aren't judged yet.</summary>
    [NotStored] public Node? selectedCard1, selectedCard2;

    protected virtual IEnumerable<Node> Items => cardImageItems;

    public override IEnumerable<string> Lacks()
    {
        if (cardImageItems.Length < imageCardList.Length) yield return "an item in cardImageItems for each card";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>
    /// Reorders the given array itself, so it has to run before UpdatePanel equips the items from
    /// it.
    /// </summary>
    public void ShuffleCards(Card[] cards) => World.Random.Shuffle(cards);

    public void UpdatePanel(Node[] items, Card[] cards)
    {
        items.Equip(cards);
        foreach (var item in items) item.Hears(OnCardClick, item);
    }

    public abstract void OnCardClick(Node t);

    protected static CardIdentifier Identity(Node card) => card.Get<CardIdentifier>()!;

    /// <summary>Says what a card is.</summary>
    protected virtual void DisplayContent(CardIdentifier card) => Narrate(card._identifier, card._audio);

    /// <summary>
    /// The var pattern always matches and only names the two identifiers. An entry of "dog" and
    /// "bone" accepts the cards in either order, but "dog" with "dog" needs an entry of its own.
    /// </summary>
    protected bool IsPair(Node one, Node other) => (Identity(one)._identifier, Identity(other)._identifier) is var (a, b)
        && cardMachtings.Exists(m => m.match1 == a && m.match2 == b || m.match1 == b && m.match2 == a);

    /// <summary>
    /// Null means that there is nothing to judge: no first card is chosen, or the choice has no
    /// CardIdentifier. Otherwise the choice is tried as partner of the first card, and the
    /// selection stays as it is.
    /// </summary>
    protected internal override bool? IsRight(Node choice) => selectedCard1 is { } first && choice.Get<CardIdentifier>() is not null ? IsPair(first, choice) : null;

    /// <summary>Found cards can't be found again.</summary>
    protected void Found()
    {
        // Both cards must be chosen by now. The selection is emptied afterwards, so callers that
        // still need the cards have to read them before this call.
        foreach (var card in new[] { selectedCard1!, selectedCard2! })
        {
            if (card.Get<Button>() is { } button) button.Interactable = false;
            card.Shine();
        }
        (selectedCard1, selectedCard2) = (null, null);
        Log.Info("Matched !");
    }

    /// <summary>
    /// Cards that are destroyed or have no Button count as used, so a card removed by isHide
    /// doesn't keep this false. An empty array is used up, too.
    /// </summary>
    protected static bool IsUsed(Node[] items) => !items.Any(i => i.Alive() && i.Get<Button>() is { Interactable: true });
}

/// <summary>The memory game: cards show their faces for a while and lie down again; then two are turned at a time.</summary>
public abstract class MemoryPart : PairPart
{
    // The last pair wants to be seen, too.
    const float LastLook = 1.5f;

    /// <summary>How many pairs are still to be found.</summary>
    public int m_Remained;

    /// <summary>
    /// Taps count only while this is true. AnswerIntro sets it when the faces are hidden again, and
    /// NearPair.Come takes it back while its picture is due and on show.
    /// </summary>
    [NotStored] public bool _isStarted;

    // The first card, while it turns.
    Node? moving;

    // Two cards that don't belong together lie down again.
    bool isPuttingBack;

    protected virtual bool Rotates => true;
    protected virtual bool Speaks => true;

    protected virtual void BeginGame()
    {
        foreach (var item in Items) item.ShowSide(false);
        Run(AnswerIntro());
        // Counts pairs, not cards. Each entry must be one that the cards on the table can form, or
        // this never comes down to zero and the game doesn't end.
        m_Remained = cardMachtings.Count;
    }

    /// <summary>
    /// The cards lie face down for three seconds and face up for five, so taps are ignored for the
    /// first eight seconds.
    /// </summary>
    public virtual Steps AnswerIntro()
    {
        yield return 3;
        foreach (var item in Items) item.ShowSide(true);
        yield return 5;
        foreach (var item in Items) item.ShowSide(false);
        _isStarted = true;
    }

    /// <summary>
    /// Takes two cards a round. The check of moving stops a second tap on the first card only until
    /// that card has turned; after that the same card can become selectedCard2 as well, and
    /// CheckMatch has to cope with it.
    /// </summary>
    public override void OnCardClick(Node t)
    {
        // An eager finger taps the same card twice.
        if (!_isStarted || isPuttingBack || selectedCard2 is not null || moving == t) return;
        if (selectedCard1 is null) selectedCard1 = moving = t;
        else selectedCard2 = t;
        Player.Asking.Settle(this);
        // Whether this is the second card is settled at the tap. Read after the animation instead,
        // selectedCard2 could already be set when the first card finishes, and the pair would be
        // judged before the second face is up.
        Run(Turn(t, isSecond: selectedCard2 is not null));
    }

    Steps Turn(Node t, bool isSecond)
    {
        if (Rotates) yield return Run(t.TurnOver(true));
        else t.ShowSide(true);
        if (Speaks) DisplayContent(Identity(t));
        if (moving == t) moving = null;
        if (isSecond) CheckMatch();
    }

    /// <summary>Judges the two chosen cards.</summary>
    public abstract void CheckMatch();

    protected void FoundPair()
    {
        // Has to come before Found, which empties the selection that the two arguments are read
        // from.
        if (Near is not null) Run(Near.Come(this, Identity(selectedCard1!), Identity(selectedCard2!)));
        Found();
        if (--m_Remained == 0) AllFound();
    }

    NearPair? Near => field ??= Node.Below<NearPair>();

    /// <summary>
    /// With a NearPair the end waits .8 + 2 = 2.8 seconds, as long as Come needs to show the last
    /// pair; without one it waits 1.5.
    /// </summary>
    protected virtual void AllFound() => After(Near is null ? LastLook : NearPair.Takes, EndPart);

    /// <summary>They don't belong together: both lie down, and only then others can be chosen.</summary>
    protected Steps PutBack()
    {
        // The fields are emptied before the animations start, so the routine goes on with its own
        // copies.
        var (one, other) = (selectedCard1!, selectedCard2!);
        (selectedCard1, selectedCard2, isPuttingBack) = (null, null, true);
        // One card tapped twice needs a single animation. Of two cards, the first lies down
        // alongside and only the second is waited for.
        if (one != other) Run(UndoAnimation(one));
        yield return Run(UndoAnimation(other));
        isPuttingBack = false;
    }

    public virtual Steps UndoAnimation(Node t)
    {
        yield return Run(t.TurnOver(false));
    }
}

/// <summary>The memory game with one set of cards.</summary>
public class CardPartB : MemoryPart
{
    public bool isShowContent = true, isShuffle = true, isRotate = true;

    /// <summary>Found pairs go away.</summary>
    public bool isHide;

    public bool isDefaultRightAudio = true, isDefaultWrongAudio = true;

    protected override bool Rotates => isRotate;
    protected override bool Speaks => isShowContent;

    protected override void OnStart() => BeginGame();

    protected override void BeginGame()
    {
        if (isShuffle) ShuffleCards(imageCardList);
        UpdatePanel(cardImageItems, imageCardList);
        base.BeginGame();
    }

    public override void CheckMatch()
    {
        // A card tapped twice is wrong whatever the pairs say, so this is asked before IsPair.
        if (selectedCard1 == selectedCard2 || !IsPair(selectedCard1!, selectedCard2!))
        {
            if (isDefaultWrongAudio) Player.PlayWrongClickClip();
            Run(PutBack());
            return;
        }
        if (isDefaultRightAudio) Player.PlayRightClickClip();
        // Copied because FoundPair empties the selection, and isHide needs the cards after it.
        var (one, other) = (selectedCard1!, selectedCard2!);
        FoundPair();
        if (!isHide) return;
        one.Destroy();
        other.Destroy();
    }

    /// <summary>Shows the wrong mark, and lies down.</summary>
    public override Steps UndoAnimation(Node t)
    {
        // Children 0 and 1 are the sides that ShowSide switches, so the wrong mark is child 2. It
        // gets its size back and is hidden before the card turns, ready for the next mistake.
        if (t.Child(2) is not { } sign)
        {
            Log.Info("Please check item child!");
            yield break;
        }
        sign.Show();
        yield return sign.ScaleTo(1.2f, .3f);
        sign.Zoom = 1;
        sign.Hide();
        yield return Run(base.UndoAnimation(t));
    }

    /// <summary>Are all cards found?</summary>
    public bool isEnd() => IsUsed(cardImageItems);
}

/// <summary>The same after sections that are told, one child each. Then the panel with the cards shows.</summary>
public class IntroCardPartB : CardPartB
{
    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public bool isAutoLoad;

    /// <summary>Holds the cards.</summary>
    public Node? cardpane;

    /// <summary>
    /// Built on first use, because it needs methods of this instance. The number of sections is
    /// given as a function, so it is read when asked for and not when this is built.
    /// </summary>
    protected override ToldFirst ToldFirst => field ??= new(this, () => contentList.Length, Tell, Play) { Leaves = section => Node.Child(section)?.Hide() };

    public override IEnumerable<string> Lacks()
    {
        if (cardpane is null) yield return "cardpane with the cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>
    /// Replaces the immediate start of CardPartB. The cards are dealt only when Play calls
    /// BeginGame, so _isStarted stays false throughout the telling.
    /// </summary>
    protected override void OnStart() => Run(Init());

    public virtual Steps Init()
    {
        yield return 1.5f;
        ToldFirst.Tell();
    }

    Steps Tell(int section)
    {
        Node.Child(section)?.Show();
        PlayContent(section);
        yield break;
    }

    void Play()
    {
        Player.ShowDescText("");
        cardpane!.Show();
        BeginGame();
    }

    public virtual void PlayContent(int order)
    {
        if (isAutoLoad) Node.Child(order)?.Show();
        // A list that is too short yields null here instead of an exception.
        Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order));
    }
}

/// <summary>Two sets, words and pictures: of each pair one card comes from either. Child 0 of a set's panel shows that it is open.</summary>
public class CardPartA : MemoryPart
{
    public Card[] textCardList = [];
    public Node[] cardTextItems = [];
    public Node? textPanel;
    /// <summary>
    /// A set closes when one of its cards is chosen, so the second card has to come from the other
    /// set and can't be the first one again.
    /// </summary>
    [NotStored] public bool canClickTextCard = true, canClickImageCard = true;

    protected override IEnumerable<Node> Items => cardTextItems.Concat(cardImageItems);

    protected override void OnStart()
    {
        ShuffleCards(textCardList);
        ShuffleCards(imageCardList);
        UpdatePanel(cardTextItems, textCardList);
        UpdatePanel(cardImageItems, imageCardList);
        BeginGame();
    }

    public override void OnCardClick(Node t)
    {
        // _isStarted is checked here as well as in the base method: a tap during the intro would
        // otherwise close a set although no card was chosen.
        if (!_isStarted || !(cardTextItems.Contains(t) ? canClickTextCard : canClickImageCard)) return;
        SetFocusPanel(t);
        base.OnCardClick(t);
    }

    public void SetFocusPanel(Node t)
    {
        if (cardTextItems.Contains(t)) canClickTextCard = false;
        else canClickImageCard = false;
        ShowOpen();
    }

    protected void ShowOpen()
    {
        if (imagePanel?.Child(0) is { } image) image.Active = canClickImageCard;
        if (textPanel?.Child(0) is { } text) text.Active = canClickTextCard;
    }

    public override void CheckMatch()
    {
        if (IsPair(selectedCard1!, selectedCard2!))
        {
            FoundPair();
            OpenSets();
        }
        else Run(Undo());
    }

    Steps Undo()
    {
        // The sets open only after the cards lie down. Opened earlier, a tap would close its set
        // again while the base method still ignores the card.
        yield return Run(PutBack());
        OpenSets();
    }

    protected void OpenSets()
    {
        canClickTextCard = canClickImageCard = true;
        ShowOpen();
    }
}

/// <summary>Open cards: a word and its picture are tapped one after the other, in any order.</summary>
public class CardMatchPart : PairPart
{
    public Card[] textCardList = [];
    public Node[] cardTextItems = [];
    public Node? textPanel;
    [NotStored] public bool canClickTextCard = true, canClickImageCard = true;

    Routine? praise;

    protected override IEnumerable<Node> Items => cardTextItems.Concat(cardImageItems);

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(Items.Without("right", "wrong"));

    protected override void OnStart()
    {
        UpdatePanel(cardTextItems, textCardList);
        UpdatePanel(cardImageItems, imageCardList);
    }

    public void SetFocusPanel(Node t)
    {
        if (cardTextItems.Contains(t)) canClickTextCard = false;
        else canClickImageCard = false;
    }

    /// <summary>
    /// The first tap marks a card and closes its set; the second is judged at once, and both sets
    /// open again whether it was right or wrong.
    /// </summary>
    public override void OnCardClick(Node t)
    {
        if (!(cardTextItems.Contains(t) ? canClickTextCard : canClickImageCard)) return;
        SetFocusPanel(t);
        if (selectedCard1 is null)
        {
            selectedCard1 = t;
            t.Mark(true);
            return;
        }
        selectedCard2 = t;
        CheckMatch();
        canClickTextCard = canClickImageCard = true;
    }

    public void CheckMatch()
    {
        if (!IsPair(selectedCard1!, selectedCard2!))
        {
            ShowWrongSign(selectedCard2!.Child("wrong"));
            selectedCard1.Mark(false);
            (selectedCard1, selectedCard2) = (null, null);
            return;
        }
        selectedCard2.Mark(true);
        // The first card's praise is used if it has a clip, otherwise the second card's, with or
        // without one. It is read before Found empties the selection.
        var told = Identity(selectedCard1!) is { _rightaudio: not null } first ? first : Identity(selectedCard2!);
        Narrate(told._rightdescription, told._rightaudio);
        Found();
        // Only the latest wait may clear the text and check for the end. If a second pair is found
        // one second into a three-second clip, the older wait would otherwise wipe out the new
        // praise.
        praise?.Stop();
        praise = Run(ClearDescTxt(told._rightaudio?.Length ?? 0));
    }

    public Steps ClearDescTxt(float seconds)
    {
        yield return seconds;
        Player.ShowDescText("");
        if (CheckFinish()) FinishPart();
    }

    /// <summary>Has every word been used?</summary>
    public bool CheckFinish() => IsUsed(cardTextItems);

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}
