namespace Kestova.Camps;

/// <summary>Pictures are told; then the child taps the cards.</summary>
public class C3_L24_V2 : ToldQuiz
{
    /// <summary>Holds the pictures; the other one holds the cards.</summary>
    public Node? introObj, quizObj;

    public C3_L24_V2() => intersectionNo = 8;

    protected override void ShowQuestion()
    {
        ShowPanel(introObj, quizObj);
        introObj!.Children.ShowOnly(questionNum);
    }
}

/// <summary>Friends are fed: each line wants one thing for one of them. The food always goes home, and the friend shows what it got.</summary>
public class C3_L24_V3 : IntroPart
{
    // After this line all plates are empty again.
    const int Pause = 4;

    /// <summary>For each line the thing, the friend, and which of the friend's pictures shows then; no number is a lick.</summary>
    static readonly (int Item, int Slot, int? Result)[] meals = [(4, 1, 0), (1, 0, 0), (2, 3, 0), (3, 2, 0), (0, 3, null), (2, 2, 1), (0, 1, null), (3, 0, 1), (1, 1, 1), (4, 3, 1)];

    /// <summary>The friends. Their first two children are pictures of a meal.</summary>
    public Node[] slotItems = [];

    /// <summary>Two who lick.</summary>
    public Node[] lickItems = [];

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(slotItems.Without("wrong"));

    // Only what is eaten leads on.
    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        PlayContent(sectionNo);
        Drags.canDrag = true;
    }

    public override void Leaf(int by) => PlayContent(sectionNo);

    void GoOn()
    {
        if (++sectionNo >= SectionCount)
        {
            EndPart();
            return;
        }
        PlayContent(sectionNo);
        Drags.canDrag = true;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (Drags.canDrag)
        {
            var (item, slot, result) = meals[sectionNo];
            if ((item, slot) == (itemIdx, slotIdx)) Run(Eat(result is { } picture ? slotItems[slot][picture] : lickItems[sectionNo == Pause ? 0 : 1]));
            else Run(Refuse(slotItems[slotIdx]["wrong"]));
        }
        callback(false);
    }

    Steps Eat(Node meal)
    {
        // It shows what was brought.
        if (meal.Below<Picture>() is { } food) food.Sprite = Drags.draggedItem!.Below<Picture>()!.Sprite;
        meal.Show();
        meal.ThrowStars();
        // It isn't on the table any more, until the next line lays it again.
        var eaten = Drags.draggedItem!;
        eaten.Opacity = 0;
        Player.PlayRightClickClip();
        if (sectionNo == Pause)
        {
            Drags.canDrag = false;
            yield return 1;
            foreach (var plate in slotItems.SelectMany(slot => slot.Children.Take(2)).Concat(lickItems)) plate.Hide();
        }
        if (sectionNo + 1 < SectionCount) eaten.Opacity = 1;
        GoOn();
    }

    Steps Refuse(Node sign)
    {
        Player.PlayWrongClickClip();
        sign.Show();
        yield return .8f;
        sign.Hide();
    }
}

/// <summary>Lies on a meal. As long as it shows, somebody makes a face at it, and soon another one.</summary>
public sealed class MakesAFace : Component
{
    public Node? Who;
    public Feeling First, Then;

    Actor Guest => Who!.Get<Actor>()!;

    protected override void OnShown()
    {
        Guest.Feeling = First;
        After(1.6f, () =>
        {
            if (Node.Shown) Guest.Feeling = Then;
        });
    }

    protected override void OnHidden() => Guest.Feeling = Feeling.None;
}

/// <summary>Words are built letter by letter; then the child taps the letters of others. All words are equally long.</summary>
public class C3_L24_V5 : ToldQuiz
{
    [NotStored] public CardIdentifier? currentLetterCard;

    /// <summary>So many words are only shown.</summary>
    public int introCount;

    /// <summary>The second one holds a picture for each letter of each word that is asked for, and one for the end.</summary>
    public Node? introPanel, quizPanel;

    /// <summary>Four pictures for each word that is shown: without letters, and with one more each.</summary>
    public Node[] introItems = [];

    public Node[] letterTransList = [];
    public Card[] letterList = [];

    [NotStored] public string[] answersList = [];
    [NotStored] public int currentAnswerIdx;

    protected override int FirstAsked => introCount;

    protected override float Opening => 1.5f;

    int Frame => (questionNum - introCount) * answersList.Length + currentAnswerIdx;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(letterTransList.Without("right", "wrong"));

    protected override void OnStart()
    {
        letterTransList.Equip(letterList, OnClickCharacterCard);
        base.OnStart();
    }

    void Mark(string letter)
    {
        foreach (var (node, card) in letterTransList.Zip(letterList)) node["right"].Active = card._identifier == letter;
    }

    protected override void ShowQuestion()
    {
        ShowPanel(introPanel, quizPanel);
        Mark("");
        answersList = Current!._answer.Split(',');
        currentAnswerIdx = 0;
        if (IsAsking)
        {
            quizPanel!.Children.ShowOnly(Frame);
            return;
        }
        introItems.ShowOnly(questionNum);
        Begin(ShowLetters(float.Parse(Current._extraQuestion ?? "0", System.Globalization.CultureInfo.InvariantCulture)));
    }

    Steps ShowLetters(float delay)
    {
        var pictures = introItems[questionNum].Children;
        pictures.ShowOnly(0);
        yield return delay;
        foreach (var (i, rest) in new[] { 1, 2, 1.5f }.Index())
        {
            pictures.ShowOnly(i + 1);
            Mark(answersList[i]);
            yield return rest;
        }
        Mark("");
    }

    public void OnClickCharacterCard(CardIdentifier card)
    {
        if (!canClick) return;
        currentLetterCard = card;
        if (card._identifier != answersList[currentAnswerIdx])
        {
            ShowWrongSign(card.Node["wrong"]);
            return;
        }
        card.Node["right"].Show();
        currentAnswerIdx++;
        quizPanel!.Children.ShowOnly(Frame);
        if (currentAnswerIdx < answersList.Length) return;
        Close();
        After(1.5f, NextQuestion);
    }
}

/// <summary>A short opening that goes on by itself, pictures, and then things to bring to the party in their order.</summary>
public class C3_L24_V6 : ToldDrags
{
    const float Opening = 3.5f;

    /// <summary>Each place shows its "right" when its thing is there.</summary>
    public Node[] slotItems = [];

    public override Steps Init()
    {
        yield return 1.5f;
        introPanel![0].Below<Animator>()?.Node.Wake();
        if (clipList.ElementAtOrDefault(0) is null) yield return Opening;
        else PlayContent(0);
        isStart = true;
    }

    protected override void Told()
    {
        if (sectionNo == 0) Next();
        else base.Told();
    }

    protected override void Fill(int slotIdx) => slotItems[slotIdx]["right"].Show();
}

/// <summary>Pictures are told; then statements are answered with yes or no, and each button has its own reply. While it is heard, a picture's "truth" shows.</summary>
public class C3_L24_V7 : ToldQuiz
{
    // The one that is only heard.
    const int Sound = 7;

    /// <summary>The right button for each statement: 0 is yes, 1 is no.</summary>
    public int[] rightAnswersList = [];

    public Node? wrongSign;
    public Node[] btnTransList = [], itemsList = [];
    public Node? soundAni_0, soundAni_1;
    public bool needWrongSign = true, needRepeatQuestion;

    [NotStored] public bool isClickedRight;

    public Node? introPanel, quizPanel;
    public Node[] itemsIntroList = [];

    protected override float Opening => intersectionNo > 0 ? 1.5f : 0;

    protected override bool ExtraIsReply => true;

    protected override void ShowQuestion()
    {
        ShowPanel(introPanel, quizPanel);
        itemsIntroList.ShowOnly(questionNum);
        var statement = questionNum - intersectionNo;
        itemsList.ShowOnly(statement);
        foreach (var item in itemsList) item.Child("truth")?.Hide();
        isClickedRight = false;
        foreach (var button in btnTransList) button["right"].Hide();
        foreach (var sound in new[] { soundAni_0, soundAni_1 }.OfType<Node>()) sound.Active = statement == Sound;
    }

    public void ClickYesNoBtn(int btnIdx)
    {
        if (!canClick) return;
        Close();
        var button = btnTransList[btnIdx];
        isClickedRight = btnIdx == rightAnswersList[questionNum - intersectionNo];
        if (isClickedRight) button.Shine();
        else if (needWrongSign)
        {
            wrongSign!.WorldPosition = button.WorldPosition;
            ShowWrongSign(wrongSign);
        }
        button["right"].Show();
        itemsList[questionNum - intersectionNo].Child("truth")?.Show();
        Run(btnIdx == 0 ? Reply(Current!._extraQuestion, Current._extraAudio) : Reply(Current!._wrongDescription, Current._wrongAudio));
    }

    Steps Reply(string? line, Clip? clip)
    {
        yield return Narrate(line, clip);
        if (needRepeatQuestion && !isClickedRight) Ask(questionNum);
        else NextQuestion();
    }

    public override void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}

/// <summary>Picture i belongs to place i, and thing i shows there instead of it: the picture always goes home, and may be needed again.</summary>
public class C3_L24_V8 : DropQuiz
{
    public bool isRightDropped;

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        isRightDropped = false;
        base.NextQuestion();
    }

    protected override bool IsAnswer(Node choice) => choice.Get<DraggableItem>()?.itemIdx == questionNum;

    // Pictures 3 and 8 are alike.
    protected override bool IsRight(int itemIdx, int slotIdx) => slotIdx == questionNum && (itemIdx == slotIdx || (itemIdx, slotIdx) == (3, 8));

    protected override void Fill(int itemIdx, int slotIdx) => itemsList[slotIdx].Show();

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (canClick && IsRight(itemIdx, slotIdx))
        {
            isRightDropped = true;
            Fill(itemIdx, slotIdx);
            Drags.canDrag = false;
            Answered();
        }
        callback(false);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        if (!isRightDropped) base.SelfDropped(vecWrongSignPos);
    }
}
