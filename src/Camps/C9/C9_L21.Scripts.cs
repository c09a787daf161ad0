namespace Kestova.Camps;

/// <summary>Each question has a picture in a frame and cards of its own, always as many. Nothing is scored.</summary>
public abstract class FramedPictures : CardQuizPart
{
    int Each => cards.Length / Math.Max(1, problems.Length);

    public Node[] img = [];

    /// <summary>The frame, copied for each picture.</summary>
    public Node? thirdObj;

    /// <summary>The frame that hangs there now.</summary>
    [NotStored] public Node? clone_fObj;

    public override IEnumerable<string> Lacks()
    {
        if (thirdObj is null || img.Length < problems.Length) yield return "a frame, and a picture for each question";
        if (Each == 0 || cards.Length % problems.Length > 0) yield return "as many cards for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        clone_fObj?.Destroy();
        clone_fObj = thirdObj!.Copy(thirdObj.Parent!);
        clone_fObj.Show();
        img[questionNum].Copy(clone_fObj).Show();
        foreach (var (i, card) in cardTransList.Index())
        {
            card.Active = i / Each == questionNum;
            card["right"].Hide();
        }
        base.TellQuestion();
    }

    // Who is found is seen in the picture, too.
    protected void Found(Node card)
    {
        card["right"].Show();
        clone_fObj!.Children[^1].Child("right")?.Show();
    }
}

/// <summary>Each name says who lives there.</summary>
public class C9_L21_V3 : BasketHoldingPart
{
    public override Steps ClickedRight(Node t)
    {
        if (t.Get<CardIdentifier>() is { } place) Narrate(place._rightdescription, place._rightaudio);
        return base.ClickedRight(t);
    }
}

/// <summary>Some lines open it, and a right card leads on by itself.</summary>
public class C9_L21_V4 : FramedPictures
{
    public string[] txt = [];
    public Clip?[] sound = [];

    protected override Steps BeforeQuestions() => Narrate(txt, sound, gap: .5f);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Found(t);
        yield return Praise(t);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>The player's buttons lead on from a right card.</summary>
public class C9_L21_V5 : FramedPictures
{
    // Again is the same picture to be found once more.
    public override void Leaf(int by)
    {
        Buttons(false);
        if (by == 0) Ask(questionNum);
        else base.Leaf(by);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Found(t);
        yield return Praise(t);
        if (mine == Round) Buttons(true);
    }
}

/// <summary>Seven riddles, whose answers stand in a column; a right one brings the answer's picture for a moment.</summary>
public class C9_L21_V6 : C2_Level
{
    const int Screens = 7, Offered = 3;

    /// <summary>Holds the answers; and the picture.</summary>
    public Node? s_parent, display;

    /// <summary>Copied for each answer.</summary>
    public Node? Rm_btn;

    /// <summary>What the buttons say, and for each riddle the right one.</summary>
    public string[] data = [];
    public int[] answer = [];

    /// <summary>For each riddle the picture that asks, and the one that answers.</summary>
    public Node[] qMark = [], pData = [];

    /// <summary>Two lines for each riddle.</summary>
    public string[] txt = [];
    public Clip?[] sound = [];

    public int L_idx;

    public override int Present => L_idx;

    [NotStored] public Node[] RbtnText = [];
    [NotStored] public Node? mData;

    /// <summary>1 while answers are taken.</summary>
    [NotStored] public int st;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || display is null || Rm_btn?.Child("Txt") is null) yield return "s_parent, display, and Rm_btn with a \"Txt\"";
        if (new[] { data.Length, answer.Length, qMark.Length, pData.Length, txt.Length / 2, sound.Length / 2 }.Any(count => count != Screens))
            yield return $"{Screens} riddles with two lines each";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        st = 0;
        Buttons(false);
        Player.ShowDescText("");
        Display(qMark[L_idx]);
        yield return .5f;
        foreach (var old in RbtnText) old.Destroy();
        // Three of them are enough to choose from.
        var offered = Enumerable.Range(0, Offered).Select(i => (answer[L_idx] + i * 2) % data.Length).Order().ToArray();
        RbtnText = [.. data.Select((text, i) =>
        {
            var row = Array.IndexOf(offered, i);
            var button = Rm_btn!.CopyInto(s_parent!, .64f, .21f + .2f * row, .97f, .39f + .2f * row);
            button.Active = row >= 0;
            button.Name = text;
            button["Txt"].Get<Label>()!.Text = text;
            button.Get<C_Btn_Sel>()!.idx = i;
            return button;
        })];
        yield return Run(Narrate(txt[(L_idx * 2)..(L_idx * 2 + 2)], sound[(L_idx * 2)..(L_idx * 2 + 2)]));
        st = 1;
    }

    void Display(Node picture)
    {
        mData?.Destroy();
        mData = picture.Copy(display!);
        mData.Show();
    }

    public override void OnClick_Sel_Btn()
    {
        if (st != 1) return;
        var tapped = RbtnText[sel_Idx].Get<C_Btn_Sel>()!;
        if (sel_Idx != answer[L_idx])
        {
            tapped.Wrong_Disappear();
            return;
        }
        st = 0;
        _audioSource.Stop();
        foreach (var button in RbtnText) button.Hide();
        Begin(Answered());
    }

    Steps Answered()
    {
        Display(pData[L_idx]);
        yield return Say($"{data[answer[L_idx]]}!");
        yield return 2;
        if (++L_idx < Screens) Begin(Init_Screen());
        else FinishPart();
    }
}

public sealed class C9_L21_V9_Data : SentenceScreen;

/// <summary>Eight sentences.</summary>
public class C9_L21_V9() : BuiltSentences<C9_L21_V9_Data>(125)
{
    protected override Node WordButton(string word, int i, int of) => InColumn(word, i, of, .97f);
}

/// <summary>One picture takes the place of the other.</summary>
public class C9_L21_V8() : PicturesUncovered(0)
{
    protected override void Uncover(int next)
    {
        if (next > 1) img[next - 1].Hide();
        base.Uncover(next);
    }

    protected override void HideTexts()
    {
        // Doors come back, and nobody has gone through them.
        foreach (var thing in Texts.Concat(slotItemList.Select(door => door["right"]))) thing.Hide();
    }
}

/// <summary>Words and their pictures are seen for a while, and lie down. Only some pairs lie there at a time, and what is found fills the stage.</summary>
public class C9_L21_V7 : CardPartA
{
    /// <summary>What is seen of each pair from close by. It is called by its card.</summary>
    public Node[] seen = [];

    /// <summary>So long one looks at what was found.</summary>
    const float Seen = 2.6f;

    /// <summary>How many pairs lie there at a time.</summary>
    public int[] rounds = [];

    [NotStored] public int round;

    protected override IEnumerable<Node> Items => Now(cardTextItems).Concat(Now(cardImageItems));

    Node[] Now(Node[] items) => items[rounds[..round].Sum()..rounds[..(round + 1)].Sum()];

    protected override void OnStart()
    {
        UpdatePanel(cardTextItems, textCardList);
        UpdatePanel(cardImageItems, imageCardList);
        BeginGame();
    }

    protected override void BeginGame()
    {
        foreach (var card in cardTextItems.Concat(cardImageItems)) card.Active = Items.Contains(card);
        _isStarted = false;
        base.BeginGame();
        m_Remained = rounds[round];
    }

    public override Steps AnswerIntro()
    {
        foreach (var item in Items) item.ShowSide(true);
        yield return 5;
        foreach (var item in Items) item.ShowSide(false);
        _isStarted = true;
        OpenSets();
    }

    public override void CheckMatch()
    {
        string[] pair = IsPair(selectedCard1!, selectedCard2!) ? [Identity(selectedCard1!)._identifier, Identity(selectedCard2!)._identifier] : [];
        base.CheckMatch();
        if (pair.Length == 0) return;
        // It has the stage for itself, and then the other cards hang there again.
        Array.Find(seen, page => pair.Contains(page.Name))?.Show();
        _isStarted = false;
        ShowCards(false);
        if (m_Remained > 0) After(Seen, () => ShowCards(_isStarted = true));
    }

    void ShowCards(bool shown)
    {
        foreach (var card in Items) card.Active = shown;
    }

    protected override void AllFound()
    {
        if (round + 1 == rounds.Length) base.AllFound();
        else After(Seen, () =>
        {
            round++;
            BeginGame();
        });
    }
}
