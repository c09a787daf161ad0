namespace Kestova.Camps;

/// <summary>Several things are seen in each place, and one after the other lights up while it is told about.</summary>
public class C3_L21_V1 : PacedIntro
{
    /// <summary>The places. Their first children are the things, and each has its light in a child "right".</summary>
    public Node[] panelList = [];
    public int itemsCountPerPanel = 1;

    IEnumerable<Node> Items => panelList[sectionNo / itemsCountPerPanel].Children.Take(itemsCountPerPanel);

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(panelList.SelectMany(p => p.Children.Take(itemsCountPerPanel)).Without("right"));

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        panelList.ShowOnly(sectionNo / itemsCountPerPanel);
        foreach (var (i, item) in Items.Index()) item["right"].Active = i == sectionNo % itemsCountPerPanel;
        base.BeginSection();
    }

    protected override Node? Section => null;
}

/// <summary>Things light up in turn; then they are packed in the same order.</summary>
public class C3_L21_V2 : DragsWithPages
{
    /// <summary>One for each section that is told.</summary>
    public Node[] introItemsList = [];

    /// <summary>How the things look once they are packed.</summary>
    public Node[] packedList = [];

    protected override Node? Section => IsOver ? null : introItemsList.ElementAtOrDefault(sectionNo)?.Child("right");

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void Fill(int slotIdx)
    {
        base.Fill(slotIdx);
        packedList.ElementAtOrDefault(slotIdx)?.Show();
    }
}

/// <summary>Cards are marked while they are told; then the child taps them, and each answer gets its reply. Behind them the scene changes on the way.</summary>
public class C3_L21_V3 : ToldQuiz
{
    /// <summary>The next one shows from each of these questions on.</summary>
    public Node[] panelList = [];
    public int[] panelIdxList = [];

    [NotStored] public bool isPlayingWrongSound;

    protected override float Opening => 1.5f;

    protected override bool ExtraIsReply => true;

    protected override void ShowQuestion()
    {
        isPlayingWrongSound = false;
        panelList.ShowOnly(panelIdxList.Count(from => from <= questionNum));
        var told = IsAsking || Current!._answer == "" ? -1 : int.Parse(Current._answer);
        foreach (var (i, card) in cardTransList.Index()) card["right"].Active = i == told;
    }

    public override Steps ClickedRight(Node t) => Praise(Current!._extraQuestion, Current._extraAudio, t["right"]);

    public override Steps ClickWrong(Node t)
    {
        if (isPlayingWrongSound) yield break;
        isPlayingWrongSound = true;
        t["wrong"].Pulse();
        // A right tap breaks it off.
        var mine = Round;
        var card = t.Get<CardIdentifier>()!;
        yield return Narrate(card._description, card._audio);
        if (mine != Round) yield break;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine != Round) yield break;
        isPlayingWrongSound = false;
        AskAgain();
    }
}

/// <summary>Part after part goes to the place with its number. When a panel is full, what was built on it flies off, and the next panel comes.</summary>
public class C3_L21_V7 : DropQuiz
{
    // Two wings are alike.
    static readonly int[] alike = [7, 8];

    /// <summary>The places; each shows its "right" when it is filled.</summary>
    public Node[] slotItems = [];

    public Node[] panelList = [];
    public int itemsCountPerPanel;

    protected override int QuestionCount => slotItems.Length;

    protected override bool CountsTries => false;

    protected override bool IsRight(int itemIdx, int slotIdx) =>
        itemIdx == slotIdx && itemIdx == questionNum || new[] { itemIdx, slotIdx, questionNum }.All(alike.Contains) && !slotItems[slotIdx]["right"].Active;

    protected override void Fill(int itemIdx, int slotIdx) => slotItems[slotIdx]["right"].Show();

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = IsRight(itemIdx, slotIdx);
        if (isRight)
        {
            Drags.draggedItem!.Hide();
            Fill(itemIdx, slotIdx);
            slotItems[slotIdx].ThrowStars();
            NextQuestion();
        }
        callback(isRight);
    }

    public override void NextQuestion()
    {
        var next = questionNum + 1;
        if (next <= 0 || next >= QuestionCount || itemsCountPerPanel == 0 || next % itemsCountPerPanel != 0)
        {
            base.NextQuestion();
            return;
        }
        questionNum = next;
        Drags.canDrag = false;
        Player.PlayRightClickClip();
        Run(SwitchPanel(next / itemsCountPerPanel));
    }

    Steps SwitchPanel(int panel)
    {
        var built = panelList[panel - 1];
        // First it says goodbye to its builder.
        yield return 1;
        built.MoveLocalTo(built.LocalPosition + new Vector2(-260, -130), .8f);
        yield return 1.2f;
        built.MoveLocalTo(built.LocalPosition + new Vector2(2200, 500), .8f);
        yield return .7f;
        panelList.ShowOnly(panel);
        Drags.canDrag = true;
        Ask(questionNum);
    }
}

/// <summary>Thing i answers question i.</summary>
public class C3_L21_V8 : ItemQuiz
{
    protected override int? FirstDrawn => 0;
}
