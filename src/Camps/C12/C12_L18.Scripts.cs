namespace Kestova.Camps;

/// <summary>
/// Acted pages of one or several lines. What is called "3" on a page comes with its third line, and "till 3" is gone then. A quiz may follow on the same stage.
/// </summary>
public abstract class ActedPages : TellsFirst
{
    public override Steps ShowContent()
    {
        Buttons(false);
        data.Select(d => d.obj).ShowOnly(idx);
        if (idx == 0) yield return 1;
        yield return Run(Narrate(data[idx].txt, data[idx].sound, each: Turn));
        if (data[idx].isAutoLoad) Next();
        else Buttons(true);
    }

    void Turn(int line)
    {
        foreach (var thing in data[idx].obj?.Children ?? [])
        {
            if (!int.TryParse(thing.Name.Split(' ')[^1], out var from)) continue;
            var isGone = thing.Name.StartsWith("till", StringComparison.Ordinal);
            thing.Active = line + 1 >= from != isGone;
        }
    }

    public override void FinishPart()
    {
        if (Node.All<Part>().Count() > 1) base.FinishPart();
        else EndPart();
    }
}

/// <summary>The friends count on one page and dive on the next, which follows by itself: nobody sees it alone.</summary>
public class C12_L18_V1 : ActedPages
{
    const int Dives = 7;

    public override void Refresh()
    {
        if (idx == Dives) idx--;
        base.Refresh();
    }

    public override void Previous()
    {
        if (idx == Dives) idx--;
        base.Previous();
    }
}

/// <summary>Four stories of five pictures each. Where it happens stays for all five.</summary>
public class C12_L18_V2 : ActedPages
{
    const int Pictures = 5;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("heads")?.Children.Count * Pictures < data.Length) yield return "a place for each of its stories in \"heads\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Node["heads"].Children.ShowOnly(idx / Pictures);
        return base.ShowContent();
    }
}

public class C12_L18_V3 : ActedPages;
public class C12_L18_V4 : ActedPages;
public class C12_L18_V5 : ActedPages;
public class C12_L18_V6 : ActedPages;
public class C12_L18_V7 : ActedPages;
public class C12_L18_V8 : ActedPages;

/// <summary>
/// Panels, the children of "question", with a picture for what was felt first, "first", and one for what came then, "then". Each has a place for a word and three words to choose from.
/// </summary>
public class C12_L18_V3_CardDrag : CardDragPart
{
    const int Pair = 2;

    /// <summary>How many places of the present panel are filled.</summary>
    public int currentRightCount;

    /// <summary>The words to choose from in each picture: <c>"nervous,amazed,jealous"</c>.</summary>
    public string[] choices = [];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("question")?.Children.Count < problems.Length) yield return "a panel in \"question\" for each question";
        if (choices.Length < Pair * problems.Length) yield return "words to choose from for each picture";
        foreach (var lack in base.Lacks().Concat(slotItemList.Without("right"))) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C12_L18_V3_DragItemExtend, C12_L18_V3_DragSlotExtend>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        currentRightCount = 0;
        Node["question"].Children.ShowOnly(questionNum);
        Offer();
    }

    void Offer()
    {
        Node["question"].Child(questionNum)!.Children.ShowOnly(currentRightCount);
        var words = choices[Pair * questionNum + currentRightCount].Split(',');
        foreach (var item in dragItemList)
        {
            item.Show();
            item.Parent!.Active = words.Contains(item.Get<CardIdentifier>()!._identifier);
        }
    }

    public void AddRightCount()
    {
        Player.PlayRightClickClip();
        foreach (var item in dragItemList) item.Parent!.Hide();
        Run(++currentRightCount == Pair ? RightAnswer() : Surprise());
    }

    Steps Surprise()
    {
        yield return 1.2f;
        Offer();
    }

    public Steps RightAnswer()
    {
        Close();
        yield return 2;
        NextQuestion();
    }
}

public class C12_L18_V3_DragItemExtend : DragItem;

/// <summary>Takes the card that is called as it is, and shows it in its own way.</summary>
public class C12_L18_V3_DragSlotExtend : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => card == slot;

    protected override void Take(CardDragPart part, CardItem item)
    {
        if (Node["right"].Active) return;
        item.Node.Hide();
        Node["right"].Show();
        ((C12_L18_V3_CardDrag)part).AddRightCount();
    }
}

/// <summary>Sentences to say. A wrong one hears why, and the question stays.</summary>
public class C12_L18_V4_Quiz : CardsWithReplies
{
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        Player.PlayWrongClickClip();
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        if (mine == Round) yield return Reply(false);
    }
}

public class C12_L18_V6_Quiz : CardQuizPart;

/// <summary>A page with fields to write in.</summary>
public sealed class SubmitGroup
{
    public Node? showTrans;

    /// <summary>What is seen until it is right, and from then on.</summary>
    public Node? waits, happens;
    public Node[] inputTrans = [];

    /// <summary>What each field wants, letter by letter.</summary>
    public string[] answer = [];

    /// <summary>The whole sentence.</summary>
    public Clip? rightClip;
}

/// <summary>Page after page is completed in writing, and read out when it is right.</summary>
public class SubmitSample : QuizPart, ICounting
{
    public Node? submitBtn;
    public SubmitGroup[] submitGroupList = [];

    protected override int QuestionCount => submitGroupList.Length;

    SubmitGroup? Group => submitGroupList.ElementAtOrDefault(questionNum);

    IEnumerable<string> ICounting.Results => Group?.answer ?? [];

    public override IEnumerable<string> Lacks()
    {
        if (submitBtn?.Child("wrong") is null) yield return "a button that hands in";
        if (submitGroupList.Any(g => g.showTrans is null || g.inputTrans.Length < g.answer.Length)) yield return "a field for each missing word";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        submitBtn!.Show();
        submitGroupList.Select(g => g.showTrans).ShowOnly(questionNum);
    }

    public override void FinishPart()
    {
        submitBtn!.Hide();
        base.FinishPart();
    }

    /// <summary>The enter key hands in, too, once every field says something.</summary>
    public void OnEnter(Node btn)
    {
        if (Group?.inputTrans.All(field => field.Get<InputField>()!.Text != "") == true) OnButtonClick(btn);
    }

    public virtual void OnButtonClick(Node btn)
    {
        if (!canClick || Group is not { } group) return;
        if (group.inputTrans.Zip(group.answer).All(f => f.First.Get<InputField>()!.Text == f.Second)) Run(RightAnswer());
        else ShowWrongSign(btn["wrong"]);
    }

    // A second press meanwhile isn't a second answer.
    public virtual Steps RightAnswer()
    {
        Close();
        submitBtn!.Child("right")?.Show();
        Group!.waits?.Hide();
        Group.happens?.Show();
        // It's written there already.
        yield return Narrate("", Group.rightClip);
        yield return .5f;
        submitBtn.Child("right")?.Hide();
        NextQuestion();
    }
}

/// <summary>A game of pairs in which every mistake lets water into the ship.</summary>
public class C12_L18_V8_CardQuiz : CardPartB
{
    // So long two cards that don't match can be looked at. Others can be turned sooner.
    const float Look = 2, Pause = 1;

    readonly HashSet<Node> stillUp = [];

    /// <summary>So many mistakes sink it; 0 is any number.</summary>
    public int wrongMaxCount, totalWrongCount;

    public string startText = "", rightText = "", shipDownText = "";
    public Clip? startAudio, rightAudio, shipDownAudio;

    LeakyShip Ship => Node.Below<LeakyShip>()!;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Below<LeakyShip>() is null) yield return "a ship";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Nobody has seen the pictures before.
    public override Steps AnswerIntro()
    {
        _isStarted = true;
        yield return Narrate(startText, startAudio);
    }

    public override void OnCardClick(Node t)
    {
        if (!stillUp.Contains(t)) base.OnCardClick(t);
    }

    public override Steps UndoAnimation(Node t)
    {
        Run(LieDown(t));
        yield return Pause;
    }

    Steps LieDown(Node t)
    {
        stillUp.Add(t);
        t.Child(2).Pulse();
        yield return Look;
        yield return Run(t.TurnOver(false));
        stillUp.Remove(t);
    }

    public override void CheckMatch()
    {
        var (before, isWrong) = (m_Remained, selectedCard1 != selectedCard2 && !IsPair(selectedCard1!, selectedCard2!));
        base.CheckMatch();
        if (isWrong) AddWrongCount();
        else if (m_Remained < before) Begin(Praise());
    }

    // What the card says is heard first, and whoever turns the next one hears that.
    Steps Praise()
    {
        var left = m_Remained;
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        if (left == m_Remained && selectedCard1 is null) yield return Narrate(rightText, rightAudio);
    }

    public void AddWrongCount()
    {
        totalWrongCount++;
        Ship.Hit();
        if (totalWrongCount != wrongMaxCount) return;
        Node["cards"].Hide();
        Narrate(shipDownText, shipDownAudio);
        Ship.Sink();
    }
}

/// <summary>What is written on a button is compared with what the question's own "right" says.</summary>
public class C12_L18_V9 : SelectQuizPart
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat((Node.Child("QuizPanel")?.Children ?? []).Without("right"));

    protected override bool? IsRight(Node choice) => choice.Child("text")?.Get<Label>()?.Text == Node["QuizPanel"].Child(questionNum)?["right"].Get<Label>()!.Text;
}
