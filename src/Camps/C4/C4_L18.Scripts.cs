namespace Kestova.Camps;

public class C4_L18_V4 : C4_L08_V4;

/// <summary>A letter and where it lay at first.</summary>
public class OriginalPair
{
    public Node? parent, child;
}

/// <summary>Words are laid letter by letter. Each miss lets a ship sink deeper; the fifth one sinks it, and the child may begin again.</summary>
public class C4_L18_V7 : CardDragPart
{
    const int Afloat = 4;

    public string init_str = "";
    public Clip? init_clip;

    /// <summary>A panel for each word; its child 1 holds the places for the letters.</summary>
    public Node[] slot_objs = [];

    /// <summary>For each word the homes of its letters.</summary>
    public Node[] letter_objs = [];

    /// <summary>The ship, deeper and deeper.</summary>
    public Node[] ships = [];

    /// <summary>What is offered when it has sunk.</summary>
    public Node? gameover;

    [NotStored] public int failCount;
    [NotStored] public List<OriginalPair> orignal_pair = [];

    int sunk;

    public C4_L18_V7() => dragMode = ITemDragDropMode.DisableSecond;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, LetterPlace>(cardList, cards, dtype);

    public override IEnumerable<string> Lacks()
    {
        if (slot_objs.Length < problems.Length || letter_objs.Length < problems.Length) yield return "a panel in slot_objs and letters in letter_objs for each word";
        if (ships.Length <= Afloat) yield return "five ships";
        if (gameover is null) yield return "gameover";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        orignal_pair = [.. letter_objs.SelectMany(word => word.Children).Select(home => new OriginalPair { parent = home, child = home[0] })];
    }

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        Begin(Open());
    }

    Steps Open()
    {
        yield return Narrate(init_str, init_clip, cut: false);
        StartQuiz();
    }

    // Before the first word there is only the instruction to be heard again, and nothing to be skipped.
    public override void Refresh()
    {
        if (isStart) base.Refresh();
        else Begin(Open());
    }

    public override void Next()
    {
        if (isStart) base.Next();
    }

    public override void Previous()
    {
        if (isStart) base.Previous();
    }

    // Whichever way a word comes, its own letters lie there.
    protected override void TellQuestion()
    {
        slot_objs.ShowOnly(questionNum);
        letter_objs.ShowOnly(questionNum);
        // Who goes back to a finished word may lay it once more.
        if (IsComplete)
        {
            foreach (var pair in orignal_pair.Where(pair => pair.parent!.Parent == letter_objs[questionNum])) BringHome(pair);
            Help(questionNum);
        }
        base.TellQuestion();
    }

    bool IsComplete => slot_objs[questionNum][1].Children.All(place => place.Children.Count > 0);

    public override Steps ClickedRight(Node t)
    {
        Log.Info("Click Right");
        t.Child("right")?.Show();
        yield return 1;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Log.Info("Click Right");
        dragt.Child("right")?.Show();
        dropt.ThrowStars();
        if (!IsComplete) yield break;
        // The whole word is to be seen before the next one comes.
        Close();
        var mine = Round;
        Player.PlayRightClickClip();
        yield return 1;
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        Run(base.ClickWrong(t));
        yield return Wait.Frame;
        if (++failCount > Afloat)
        {
            Log.Info("Game over");
            failCount = 0;
            gameover?.Show();
            yield return Wait.Frame;
        }
        ships.ShowOnly(failCount);
        Log.Info($"{failCount}");
    }

    public void Btn_TryAgain()
    {
        gameover?.Hide();
        foreach (var pair in orignal_pair) BringHome(pair);
        sunk++;
        for (var word = 0; word < problems.Length; word++) Help(word);
        StartQuiz();
    }

    // Nobody sinks for ever: each new try begins with one letter more in its place.
    void Help(int word)
    {
        foreach (var place in slot_objs[word][1].Children.SkipLast(1).Take(sunk))
            letter_objs[word].Children.SelectMany(home => home.Children).First(letter => NameOf(letter) == NameOf(place)).FillSlot(place);
    }

    static string NameOf(Node card) => card.Get<CardIdentifier>()!._identifier;

    static void BringHome(OriginalPair pair)
    {
        var letter = pair.child!;
        letter.FillSlot(pair.parent!);
        letter.Touchable = true;
    }
}

/// <summary>Holds one letter, and gives it to no other place.</summary>
public sealed class LetterPlace : DragSlot
{
    public override void OnDrop(CardItem item)
    {
        if (Node.Children.Count == 0 && item.Node.Parent?.Get<LetterPlace>() is null) base.OnDrop(item);
    }
}

public class C4_L18_V8 : OpenedBy_Clip;

/// <summary>Cards that are found keep their marks.</summary>
public class C4_L18_V5 : OpenedByAudio
{
    protected override bool KeepsMarks => true;
}
