namespace Kestova.Camps;

/// <summary>The closing quiz as a memory game: a hand turns the first pair, each pair scores, and after too many misses it is over.</summary>
public class C9_L20_V9 : CardPartA
{
    const int Whole = 1000;

    public Node? counterTargetPos;

    /// <summary>So many misses are forgiven.</summary>
    public int wrongcount;

    /// <summary>The hand, and the word and the picture that it turns.</summary>
    public Node? cursorObj, firstObj, secondObj;

    /// <summary>Lies over the first card until it has been turned.</summary>
    public Node? clone_fObj;
    public bool isTutorial;

    [NotStored] public int score, wcount;

    public override IEnumerable<string> Lacks()
    {
        if (cursorObj is null || firstObj is null || secondObj is null) yield return "cursorObj, firstObj and secondObj for its demonstration";
        if (counterTargetPos is null) yield return "counterTargetPos for the counter";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(cardTextItems, textCardList);
        UpdatePanel(cardImageItems, imageCardList);
        Run(AnswerDisplay());
    }

    void CloseSets()
    {
        canClickTextCard = canClickImageCard = false;
        ShowOpen();
    }

    public Steps AnswerDisplay()
    {
        foreach (var item in Items) item.ShowSide(false);
        CloseSets();
        yield return 1;
        foreach (var item in Items) item.ShowSide(true);
        yield return 5;
        foreach (var item in Items) item.ShowSide(false);
        if (Player.Counter is { } counter)
        {
            counter.targetVec = counterTargetPos!.LocalPosition;
            counter.ResetAnimation();
        }
        _isStarted = true;
        yield return Run(StartTutorial());
    }

    public virtual Steps StartTutorial()
    {
        CloseSets();
        yield return 1;
        var home = cursorObj!.WorldPosition;
        cursorObj.Show();
        Run(EndTutorial());
        yield return cursorObj.MoveTo(firstObj!, 1.3f);
        canClickTextCard = true;
        OnCardClick(firstObj!);
        yield return cursorObj.MoveTo(secondObj!, 2.3f);
        canClickImageCard = true;
        OnCardClick(secondObj!);
        yield return cursorObj.MoveLocalTo(cursorObj.LocalPosition + home - cursorObj.WorldPosition, 1.3f);
        cursorObj.Hide();
    }

    public virtual Steps EndTutorial()
    {
        yield return 2;
        Player.ShowDescText("");
        if (!isTutorial) yield break;
        clone_fObj?.Destroy();
        firstObj!.Show();
    }

    public override void CheckMatch() => Run(Judge());

    Steps Judge()
    {
        yield return .5f;
        Player.ShowDescText("");
        if (IsPair(selectedCard1!, selectedCard2!))
        {
            Found();
            OpenSets();
            score += 100;
            Player.Counter?.Show(score);
            if (score >= Whole) End();
            yield break;
        }
        yield return Run(PutBack());
        OpenSets();
        if (++wcount <= wrongcount) yield break;
        End();
        wcount = 0;
    }

    void End() => EndOnce(() => Player.EndLessonQuiz(score / 10));
}

public sealed class Match_Pair : MatchPair;

/// <summary>Words and pictures are mixed, and seen for a while at first. Nothing is counted but the pairs, and the tenth one ends the game.</summary>
public class C9_L21_V7 : CardPartA
{
    /// <summary>Pairs that are found.</summary>
    public int CardNum;

    public override Steps AnswerIntro()
    {
        foreach (var item in Items) item.ShowSide(true);
        yield return 5;
        foreach (var item in Items) item.ShowSide(false);
        _isStarted = true;
    }

    public override void CheckMatch()
    {
        if (CardNum == 9)
        {
            FinishPart();
            return;
        }
        if (IsPair(selectedCard1!, selectedCard2!)) CardNum++;
        base.CheckMatch();
    }
}

static class CardSets
{
    /// <summary>Words lie above, ten at most, and their pictures below, each in its own order. A picture says its whole line.</summary>
    public static Node[] Lay(CardPartA part,
        float x, float width,
        IReadOnlyList<(string Word, Sprite Picture, string Line)> pairs,
        int[] wordsAt,
        int[] picturesAt)
    {
        const int columns = 5;
        const float low = 126, high = 196, gap = 14;
        part.textCardList = [.. wordsAt.Select(i => new Card { _identifier = pairs[i].Word, _audio = Spoken(pairs[i].Word) })];
        part.imageCardList = [.. picturesAt.Select(i => new Card
        {
            _identifier = pairs[i].Line,
            _audio = Spoken(pairs[i].Line),
            _sprite = pairs[i].Picture,
        })];
        part.cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })];
        part.cardTextItems = Cards("word", low, 0);
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = low * .46f;
        part.cardImageItems = Cards("picture", high, 1);
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(10);
        return [part.textPanel = Set("words", 258, low, part.cardTextItems), part.imagePanel = Set("pictures", -118, high, part.cardImageItems)];

        Node[] Cards(string name, float height, int colour) => [.. InRows(pairs.Count, columns, width / columns, height + gap).Select((at, i) =>
            Group($"{name} {i}", at.X, at.Y, width / columns - gap, height, Sides(width / columns - gap, height, colour)).Calls(part.OnCardClick))];

        Node Set(string name, float y, float height, Node[] cards) => Group(name, x, y, width, 2 * height + gap,
            [
                Later(Group("open", 0, 0,
                    width + 20,
                    2 * (height + gap) + 14,
                    new Shape { Color = Color.Yellow.Fade(.5f), Radius = 56, Touchable = false })),
                .. cards,
            ]);
    }
}
