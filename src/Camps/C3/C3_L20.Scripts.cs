namespace Kestova.Camps;

/// <summary>Things light up while they are told. Then some of the lines come again, and the child taps what they are about. Things count from 1; the first line is about none.</summary>
public class C3_L20_V2 : ToldTaps
{
    /// <summary>The things that are asked for, in their order.</summary>
    public int[] quizAnswersList = [];

    public Node[] itemsHighlight = [];

    /// <summary>What becomes of each thing when it is found, all over the stage.</summary>
    public Node[] itemsFound = [];

    protected override int Questions => quizAnswersList.Length;

    public void ShowItemsHightlight(int item) => itemsHighlight.ShowOnly(item - 1);

    protected override void HideMarks() => ShowItemsHightlight(0);

    // While each is told about, the others may be outside the picture.
    void CanBeTouched(bool now)
    {
        foreach (var light in itemsHighlight) light.Parent!.Touchable = now;
    }

    protected override void BeginSection()
    {
        CanBeTouched(false);
        ShowItemsHightlight(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }

    protected override void AskQuestion()
    {
        CanBeTouched(true);
        PlayContent(quizAnswersList[quizNo]);
    }

    public void ClickItem(int item)
    {
        if (!canClick) return;
        ShowItemsHightlight(item);
        var thing = itemsHighlight[item - 1].Parent!;
        if (item == quizAnswersList[quizNo])
        {
            canClick = false;
            Narrate(null, clipRight);
            thing.Shine();
            itemsFound[item - 1].Show();
            Run(NextQuiz());
            return;
        }
        Player.PlayWrongClickClip();
        thing.ShakeHead();
        Run(ClickWrongItem(item));
    }

    public Steps ClickWrongItem(int item)
    {
        yield return .5f;
        // Another one may shine by now.
        itemsHighlight[item - 1].Hide();
    }

    public Steps NextQuiz()
    {
        yield return 2.6f;
        HideMarks();
        itemsFound.ShowOnly(-1);
        quizNo++;
        NextQuestion();
    }
}

/// <summary>Of its node's children the one shows that belongs to what is asked.</summary>
public sealed class LaterWithTaps : Component
{
    protected override void OnShown() => OnFrame();

    protected override void OnFrame() => Node.Children.ShowOnly(Math.Min(Node.Above<ToldTaps>()!.quizNo, Node.Children.Count - 1));
}

/// <summary>What comes of a thing at its place fills the stage while a line is said; then the next thing is asked for.</summary>
public abstract class DragsWithPages : ToldDrags
{
    /// <summary>One for each place; the last thing ends the part.</summary>
    public Node?[] placedPages = [];
    public string[] placedLines = [];

    int placed = -1;

    protected override void Fill(int slotIdx) => placed = slotIdx;

    public override void PlayContent(int order)
    {
        var page = placedPages.ElementAtOrDefault(placed);
        if (page is null) base.PlayContent(order);
        else Run(TellFirst(page, placedLines[placed], () => base.PlayContent(order)));
        placed = -1;
    }

    Steps TellFirst(Node page, string line, Action next)
    {
        var section = sectionNo;
        page.Show();
        yield return Say(line);
        page.Hide();
        if (section == sectionNo) next();
    }
}

/// <summary>Pictures are told; a hand brings the first thing to its place, and the child brings the others.</summary>
public class C3_L20_V3 : DragsWithPages
{
    /// <summary>What lies over each place until its thing is there.</summary>
    public Node[] slotItems = [];

    public Node? cursorObj, firstTutorialTarget, secondTutorialTarget;

    protected override void BeginDrags() => Run(StartTutorial());

    public Steps StartTutorial()
    {
        var (thing, place) = (firstTutorialTarget!, secondTutorialTarget!);
        yield return 4;
        cursorObj!.Show();
        yield return cursorObj.MoveTo(thing, 1);
        (thing.Raised, cursorObj.Raised) = (true, true);
        thing.MoveTo(place, 1);
        yield return cursorObj.MoveTo(place, 1);
        thing.Hide();
        place.Hide();
        cursorObj.Hide();
        Drags.canDrag = true;
        GoOn();
    }

    protected override void Fill(int slotIdx)
    {
        base.Fill(slotIdx);
        slotItems[slotIdx].Hide();
    }
}

/// <summary>Every wrong tap lets the ship sink deeper. When it has sunk, the child may try again from the beginning.</summary>
public class C3_L20_V7 : QuizPart
{
    /// <summary>Each looks "normal" until it is found, and "right" from then on.</summary>
    public Node[] itemsList = [];

    public Node? wrongSign;

    /// <summary>Its children are the ship, whole at first, and then deeper and deeper in the water.</summary>
    public Node? shipObject;

    public Node? tryAgainPanel;
    public int wrongClickMaxCount = 5;

    /// <summary>From this question on, what is found looks normal again.</summary>
    public int intersectionNo;

    public override IEnumerable<string> Lacks()
    {
        if (shipObject?.Children.Count <= wrongClickMaxCount) yield return "a picture of the ship for each wrong tap, and one more";
        foreach (var lack in base.Lacks().Concat(itemsList.Without("right", "normal"))) yield return lack;
    }

    // The ship remembers the mistakes of all questions.
    public override void NextQuestion()
    {
        var mistakes = _clickWrongCount;
        base.NextQuestion();
        _clickWrongCount = mistakes;
    }

    /// <summary>What each thing was saved for fills the stage while its line is said; then the next question comes.</summary>
    public Node[] savedPages = [];
    public string[] savedLines = [];

    int saved = -1;

    protected override void TellQuestion() => Run(TellLater(base.TellQuestion));

    Steps TellLater(Action tell)
    {
        var (mine, thing) = (Round, saved);
        saved = -1;
        if (thing >= 0)
        {
            savedPages[thing].Show();
            yield return Say(savedLines[thing]);
            savedPages[thing].Hide();
        }
        if (mine == Round) tell();
    }

    bool IsFound(Node item) => item["right"].Active;

    void Show(Node item, bool isFound) => (item["right"].Active, item["normal"].Active) = (isFound, !isFound);

    public void ClickItem(int itemIdx)
    {
        var (item, findsAgain) = (itemsList[itemIdx], questionNum >= intersectionNo);
        if (!canClick || IsFound(item) != findsAgain) return;
        if (itemIdx != int.Parse(Current!._answer))
        {
            wrongSign!.WorldPosition = item.WorldPosition;
            Run(ClickWrongItem());
            return;
        }
        Show(item, !findsAgain);
        Player.PlayRightClickClip();
        item.ThrowStars();
        saved = findsAgain ? -1 : itemIdx;
        NextQuestion();
    }

    public Steps ClickWrongItem()
    {
        ShowWrongSign(wrongSign);
        shipObject!.Children.ShowOnly(_clickWrongCount);
        if (_clickWrongCount < wrongClickMaxCount) yield break;
        Close();
        yield return 1;
        tryAgainPanel!.Show();
        Player.ControlDescPanel(false);
    }

    public void ClickTryAgain()
    {
        tryAgainPanel!.Hide();
        foreach (var item in itemsList) Show(item, false);
        shipObject!.Children.ShowOnly(0);
        Ask(0);
    }
}

/// <summary>Several right cards a question, in any order: "cat,dog,pig".</summary>
public class C3_L20_V8 : CardQuizPart
{
    /// <summary>Goes to the card that was wrong.</summary>
    public Node? wrongSign;

    public int rightMaxCountPerQuestion, _clickRightCount;

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        _clickRightCount = 0;
        foreach (var card in cardTransList) card.Child("right")?.Hide();
        base.NextQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        Run(Current!._answer.Names(card._identifier) ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        if (t["right"].Active) yield break;
        t["right"].Show();
        if (++_clickRightCount >= rightMaxCountPerQuestion) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        if (wrongSign is not null) wrongSign.WorldPosition = t.WorldPosition;
        WrongAnswer();
        ShowWrongSign(wrongSign);
        yield break;
    }
}
