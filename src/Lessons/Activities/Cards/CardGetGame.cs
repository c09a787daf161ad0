namespace Kestova.Lessons;

/// <summary>A duel with Zarir: each of the two wants some pictures, and the child turns over seven cards. Who has wanted what is on them gets a point.</summary>
public class CardGetGame : IntroPart
{
    const int Turns = 7;

    static readonly Color won = new(255, 0, 0), tied = new(0, 255, 0);

    /// <summary>The pictures; contentList and clipList say what they are.</summary>
    public Sprite[] spriteList = [];

    /// <summary>Which picture lies under each card; -1 when it is turned.</summary>
    [NotStored] public int[] cardIdxList = [];

    /// <summary>The pictures that each of the two wants. The scene says how many, chance says which.</summary>
    public List<int> zarirIdxList = [], youIdxList = [];

    /// <summary>The wanted pictures, and the cards. A card's first child is its back, the second its face, whose fourth child is the picture.</summary>
    public Node? zarirItemsParent, youItemsParent, cardItemsParent;

    /// <summary>What lies behind a wanted picture, before and after it was found.</summary>
    public Sprite? itemNormalImg, itemHightlightImg;

    /// <summary>Said when both score, when Zarir does and when the child does.</summary>
    public Clip?[] clipScore = [];

    /// <summary>One turn is shown before the first game: the hand goes to a card, and lights a wish of each of the two.</summary>
    public bool hasTutorial;
    public Node? arrowObj;
    public int cardTutorialIdx, zarirTutorialIdx, youTutorialIdx;
    public string tutorialContent = "";
    public Clip? tutorialClip;

    /// <summary>Turned cards say what they are.</summary>
    public bool needPlayItem = true;

    public Node? resultObj, leftArrowObj, rightArrowObj;
    public Label? resultText;
    public Clip? zarirWinClip, youWinClip;

    [NotStored] public int _zarirScore, _youScore;

    /// <summary>Who scored last: nobody (-1), both (0), Zarir (1) or the child (2).</summary>
    [NotStored] public int _whoScore;

    [NotStored] public bool _canClickItem = true, _isResult;

    DuelTable? Table => field ??= Node.Below<DuelTable>();

    public override IEnumerable<string> Lacks()
    {
        if (zarirItemsParent is null || youItemsParent is null || cardItemsParent is null) yield return "its cards and the two rows of wanted pictures";
        if (resultObj is null || resultText is null) yield return "resultObj with resultText";
        if (hasTutorial && arrowObj is null) yield return "arrowObj for its demonstration";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        if (hasTutorial) Run(StartCardTutorial());
        else InitGame();
    }

    public Steps StartCardTutorial()
    {
        _canClickItem = false;
        Narrate(tutorialContent, tutorialClip);
        var card = cardItemsParent![cardTutorialIdx];
        arrowObj!.Show();
        yield return arrowObj.MoveTo(card, 1);
        yield return Run(card.TurnOver(true));
        foreach (var wish in new[] { zarirItemsParent![zarirTutorialIdx], youItemsParent![youTutorialIdx] }) wish.Get<Picture>()!.Sprite = itemHightlightImg;
        yield return .5f;
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        yield return Narrate(null, clipScore.ElementAtOrDefault(0), cut: false);
        yield return .5f;
        arrowObj.Hide();
        InitGame();
    }

    // It has buttons of its own.
    protected override void OnFrame() { }

    public override void Leaf(int by) { }

    void InitGame()
    {
        StopSteps();
        _audioSource.Stop();
        _zarirScore = _youScore = sectionNo = 0;
        _whoScore = -1;
        (_canClickItem, _isResult) = (true, false);
        Player.ShowDescText("");
        resultObj!.Hide();
        Deal();
        ShowCards();
        Table?.Begin();
    }

    void Deal()
    {
        cardIdxList = [.. Enumerable.Range(0, spriteList.Length)];
        World.Random.Shuffle(cardIdxList);
        zarirIdxList = Draw(zarirIdxList.Count);
        youIdxList = Draw(youIdxList.Count);

        List<int> Draw(int count)
        {
            var pictures = cardIdxList.ToArray();
            World.Random.Shuffle(pictures);
            return [.. pictures.Take(count)];
        }
    }

    void ShowCards()
    {
        foreach (var (card, picture) in cardItemsParent!.Children.Zip(cardIdxList))
        {
            card.ShowSide(false);
            if (card.Get<Button>() is { } button) button.Interactable = true;
            card[1][3].Get<Picture>()!.Sprite = spriteList[picture];
        }
        foreach (var (row, wanted) in new[] { (zarirItemsParent!, zarirIdxList), (youItemsParent!, youIdxList) })
            foreach (var (item, picture) in row.Children.Zip(wanted))
            {
                item.Get<Picture>()!.Sprite = itemNormalImg;
                item[0].Get<Picture>()!.Sprite = spriteList[picture];
            }
    }

    public void ClickCardItem(int cardIdx)
    {
        if (_canClickItem && sectionNo < Turns && cardIdxList[cardIdx] >= 0) Run(TurnCard(cardIdx));
    }

    Steps TurnCard(int card)
    {
        _canClickItem = false;
        sectionNo++;
        var picture = cardIdxList[card];
        cardIdxList[card] = -1;
        Run(cardItemsParent![card].TurnOver(true));
        var told = DisplayContent(picture);
        if (Table is not null) yield return Run(Table.Turned(card, picture, spriteList[picture]));
        yield return told;
        var (zarir, you) = (Score(zarirItemsParent!, zarirIdxList, picture), Score(youItemsParent!, youIdxList, picture));
        _zarirScore += zarir ? 1 : 0;
        _youScore += you ? 1 : 0;
        _whoScore = zarir && you ? 0 : zarir ? 1 : you ? 2 : -1;
        Table?.Judged(picture, spriteList[picture], zarir, you);
        if (sectionNo == Turns)
        {
            ShowResult();
            yield break;
        }
        if (_whoScore >= 0) yield return Narrate(null, clipScore.ElementAtOrDefault(_whoScore));
        _canClickItem = true;
    }

    protected virtual Wait DisplayContent(int contentIdx) => !needPlayItem ? Wait.Frame : Narrate(contentList.ElementAtOrDefault(contentIdx), clipList.ElementAtOrDefault(contentIdx));

    bool Score(Node row, List<int> wanted, int picture)
    {
        var at = wanted.IndexOf(picture);
        if (at < 0) return false;
        row[at].Get<Picture>()!.Sprite = itemHightlightImg;
        row[at].Shine();
        return true;
    }

    void ShowResult()
    {
        _isResult = true;
        var lead = _youScore.CompareTo(_zarirScore);
        resultText!.Text = lead switch { < 0 => "ZARIR WINS", > 0 => "YOU WIN", _ => "IT'S A TIE!" };
        resultText.Color = lead == 0 ? tied : won;
        if (leftArrowObj is not null) leftArrowObj.Active = lead < 0;
        if (rightArrowObj is not null) rightArrowObj.Active = lead > 0;
        resultObj!.Show();
        foreach (var card in cardItemsParent!.Children)
            if (card.Get<Button>() is { } button) button.Interactable = false;
        Player.ControlDescPanel(false);
        if (lead != 0) Narrate(null, lead < 0 ? zarirWinClip : youWinClip);
    }

    /// <summary>Deals anew.</summary>
    public void RepeatGame()
    {
        Player.ControlDescPanel(false);
        InitGame();
    }

    public void CancelGame() => EndPart();
}
