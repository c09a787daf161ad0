namespace Kestova.Camps;

/// <summary>
/// A tour of one large picture, "BG", that goes to a place of its own for each section. Somebody, "Zap", lies before it and talks.
/// Where the cloud "tiff" takes the place of "tiff0", it is only for that section.
/// </summary>
public class C9_L01_V1 : IntroPart
{
    const int Moves = 1, Framed = 2, Changes = 5, Last = 11;

    static readonly int[] goOn = [2, 4, 6, 8], othersTalk = [3, 5, 7, 9];

    /// <summary>How long each line stays.</summary>
    public float[] time = [];

    /// <summary>How many lines each section has.</summary>
    public int[] count = [];

    public NextState[] state = [];

    protected override int SectionCount => clipList.Length;

    // All of them are in the large picture.
    protected override Node? Section => null;

    Node? Talking => Node["Zap"].Child(0);

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "BG", "Zap", "Target", "Mask" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        foreach (var lack in new[] { Node.Child("BG") }.Without("tiff0", "tiff")) yield return lack;
        if (count.Length != clipList.Length || state.Length != clipList.Length) yield return "a clip, a count of lines and a place for each section";
        if (contentList.Length != count.Sum() || time.Length != contentList.Length) yield return "as many lines and times as its sections count";
    }

    protected override void OnStart()
    {
        Node["BG"].Zoom = 2;
        Node["BG"].ScaleTo(1, 1).Then(BeginSection);
    }

    protected override void BeginSection()
    {
        Begin(ShowContent(sectionNo));
        isStart = true;
    }

    public Steps ShowContent(int order)
    {
        Narrate(null, clipList[order]);
        var first = count.Take(order).Sum();
        for (var line = first; line < first + count[order]; line++)
        {
            Player.ShowDescText(contentList[line]);
            yield return time[line];
        }
        if (order == Changes) ShowChanged(false);
        if (goOn.Contains(order)) Next();
    }

    void ShowChanged(bool isChanged)
    {
        Node["BG"]["tiff"].Active = isChanged;
        Node["BG"]["tiff0"].Active = !isChanged;
    }

    protected override void OnFrame()
    {
        if (!isStart) return;
        if (!_audioSource.IsPlaying)
        {
            // The buttons come with the last word, unless the tour goes on by itself.
            isStart = false;
            if (!goOn.Contains(sectionNo)) Buttons(true);
            Talking?.Hide();
        }
        else if (!othersTalk.Contains(sectionNo)) Talking?.Show();
    }

    public void SetState(int index)
    {
        if (index == Moves) Node["Zap"].MoveTo(Node["Target"], 1);
        if (index == Framed) Node["Mask"].Show();
        if (index == Changes) ShowChanged(true);
        if (index == Last) Node["Mask"].Hide();
        if (state[index] is not { target: { } target } view) return;
        target.Zoom = view.scale;
        Node["BG"].MoveTo(target, view.time);
        Node["BG"].ScaleTo(view.scale, view.time);
    }

    public override void Next()
    {
        Buttons(false);
        if (++sectionNo >= SectionCount) FinishPart();
        else Enter();
    }

    public override void Previous()
    {
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo - 1);
        Enter();
    }

    void Enter()
    {
        SetState(sectionNo);
        BeginSection();
    }

    public override void Refresh() => BeginSection();

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>The step's child shows, and the one before it until the way between them is over.</summary>
public sealed class StaysInSight : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<Part>() is not { Present: var step } || step == shown || Node.Child(step) is not { } now) return;
        shown = step;
        now.Show();
        After(1, () => Node.Children.ShowOnly(shown));
    }
}

/// <summary>Things are shown one by one in their colours, each with its page of "acts". Then all of them lie there without, and show their pages again when they are touched.</summary>
public class C9_L01_V2 : PageByPage
{
    /// <summary>Where a thing hangs while its page shows, below the menu.</summary>
    static readonly Vector2 corner = new(828, 275);

    public string[] txt = [];
    public Clip?[] sound = [];
    public Node[] obj = [];
    public Node? s_parent;

    protected Speaker aSource => _audioSource;

    Vector2[] homes = [];

    // Behind the last one everything may be touched.
    protected override int PageCount => txt.Length + 1;

    public override IEnumerable<string> Lacks()
    {
        if (sound.Length < txt.Length || obj.Length < txt.Length) yield return "a clip and an object for each text";
        foreach (var lack in obj.Without("color")) yield return lack;
        if (Node.Child("acts")?.Children.Count != txt.Length + 1) yield return "\"acts\" with a page for each text and one for all";
    }

    protected override void OnStart()
    {
        homes = [.. obj.Select(thing => thing.Position)];
        base.OnStart();
    }

    public override Steps ShowContent() => L_idx < txt.Length ? Tell() : Touch();

    Steps Show(int thing)
    {
        obj.ShowOnly(thing);
        (obj[thing].Position, obj[thing].Scale) = (corner, new(.75f));
        obj[thing]["color"].Show();
        Node["acts"].Children.ShowOnly(thing);
        yield return Narrate(txt[thing], sound[thing]);
        yield return .5f;
    }

    Steps Tell()
    {
        Buttons(false);
        if (L_idx == 0)
        {
            ShowAll(inColour: true);
            yield return 1;
        }
        yield return Run(Show(L_idx));
        Buttons(true);
    }

    Steps Touch()
    {
        Buttons(false);
        ShowAll();
        Player.ShowDescText("");
        yield return 1;
        Buttons(true);
    }

    void ShowAll(bool inColour = false)
    {
        Node["acts"].Children.ShowOnly(txt.Length);
        foreach (var (thing, home) in obj.Zip(homes))
        {
            (thing.Position, thing.Scale) = (home, Vector2.One);
            thing["color"].Active = inColour;
            thing.Show();
        }
    }

    public override void OnClick_Sel_Btn()
    {
        if (L_idx == txt.Length) Begin(ShowAgain());
    }

    Steps ShowAgain()
    {
        Buttons(true);
        yield return Run(Show(sel_Idx));
        ShowAll();
    }
}

/// <summary>
/// Cards go to their places after an instruction; a second one comes behind the first question, and perhaps sections that are told.
/// Cards lie in "Panel" and places in "Main".
/// </summary>
public class C9_L01_V3 : CardDragPart
{
    /// <summary>What is told between the questions, and which of it comes next.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo;

    public string firstString = "", secondString = "";
    public Clip? firstClip, secondClip;

    // Its places show themselves what has come.
    public C9_L01_V3() => dragMode = ITemDragDropMode.ReturntoOriginalPos;

    bool IsTelling => sectionNo < contentList.Length;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "Panel", "Main" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        if (!clipList.Suits(contentList)) yield return "a clip for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItemExtend, DragSlotExtend>(cardList, cards, dtype);

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = isTutorial ? 0 : -1;
        Begin(PlayContent(firstString, firstClip));
    }

    /// <summary>An instruction, and the question that follows it.</summary>
    public Steps PlayContent(string text, Clip? clip)
    {
        yield return Narrate(text, clip);
        base.NextQuestion();
    }

    public Steps PlayContent()
    {
        yield return Narrate(contentList[sectionNo], clipList.ElementAtOrDefault(sectionNo));
        Buttons(true);
    }

    public override Steps ClickWrong(Node t)
    {
        if (t.Child("mark") is not { } mark) yield break;
        WrongAnswer();
        ShowWrongSign(mark);
    }

    public override void NextQuestion()
    {
        ClearMark();
        if (questionNum == 0) Begin(PlayContent(secondString, secondClip));
        else
        {
            sectionNo++;
            if (IsTelling) Begin(PlayContent());
            else base.NextQuestion();
        }
    }

    public override void PreviousQuestion()
    {
        if (IsTelling) Begin(PlayContent());
        else base.PreviousQuestion();
    }

    IEnumerable<Node> Things => Node["Panel"].Children.Concat(Node["Main"].Children);

    public void ClearMark()
    {
        foreach (var thing in Things) thing.Child("mark")?.Hide();
    }

    /// <summary>Those of "Main" count on from those of "Panel".</summary>
    public void ShowMark(int index) => Things.ElementAt(index).Child("mark")?.Show();
}

/// <summary>
/// Somebody asks; the question's other line stands on the panel, and the child finds its button. The last entry has no answer: it is the end of the story.
/// </summary>
public class C9_L01_V5 : QuizPart
{
    Node Panel => Node["Panel"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Panel")?.Child("textUI")?.Get<Label>() is null) yield return "\"Panel\" with the text \"textUI\"";
        foreach (var lack in (Node.Child("Panel")?.Child("Buttons")?.Children ?? []).Without("wrong")) yield return lack;
        if (Node.Child("Main")?.Child("Clouds") is null || Node["Main"].Child("mother") is null) yield return "\"Main\" with \"Clouds\" and \"mother\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1;
        yield return Run(base.Init());
    }

    public override void NextQuestion()
    {
        _clickWrongCount = 0;
        if (++questionNum >= QuestionCount) FinishPart();
        else Begin(PlayQuestion());
    }

    void Write(string? text) => Panel["textUI"].Get<Label>()!.Text = text ?? "";

    void InitButtons()
    {
        Panel.Show();
        Panel["Buttons"].Active = Current!._answer != "";
        Write(Current!._extraQuestion);
    }

    public Steps PlayQuestion()
    {
        canClick = false;
        InitButtons();
        var mouth = Node["Main"]["mother"].Child("mouth");
        mouth?.Show();
        yield return Narrate(Current!._questionText, Current._questionAudio);
        mouth?.Hide();
        if (Current._answer != "")
        {
            canClick = true;
            yield break;
        }
        Panel.Hide();
        Node["Main"]["Clouds"].Hide();
        Node["Main"].Child("blue")?.Show();
        Node["Main"].ScaleTo(1, .5f);
        yield return .5f;
        yield return Narrate(Current._wrongDescription, Current._wrongAudio);
        FinishPart();
    }

    public void OnButtonClick(int index)
    {
        if (!canClick) return;
        canClick = false;
        Run(Current!._answer == $"{index}" ? ClickRight() : ClickWrong(index));
    }

    /// <summary>The cloud is what it looks like, for as long as that is said.</summary>
    [NotStored] public bool isTrue;

    public Steps ClickRight()
    {
        isTrue = true;
        Panel["Buttons"].Hide();
        Write(Current!._wrongDescription);
        yield return Narrate("", Current._wrongAudio);
        yield return .5f;
        isTrue = false;
        NextQuestion();
    }

    public Steps ClickWrong(int index)
    {
        var sign = Panel["Buttons"][index]["wrong"];
        sign.Show();
        yield return .5f;
        sign.Hide();
        canClick = true;
    }
}

/// <summary>
/// Friends go to two boxes, always one to each; then somebody remarks on them, and both answer. The boxes hold all of them, hidden,
/// and each is called like its card.
/// </summary>
public class C9_L01_V7 : CardDragPart
{
    const int LeftFirst = 3;

    /// <summary>Who is there for each pair to be chosen from: "panda,pip,bear" for the first one …</summary>
    public string[] here = [];

    public C9_L01_V7() => dragMode = ITemDragDropMode.SlotMultiItem;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length % 2 == 1) yield return "an even number of questions";
        foreach (var box in new[] { "LBox", "RBox" })
        {
            if (Node.Child("Main")?.Child(box) is null) yield return $"\"{box}\" in \"Main\"";
            foreach (var lack in (Node.Child("Main")?.Child(box)?.Children ?? []).Without("image0", "image")) yield return lack;
        }
        foreach (var lack in dragItemList.Without("image", "motion").Concat(base.Lacks())) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<MotionDragItem, FriendsBox>(cardList, cards, dtype);

    // Two questions are a pair.
    int First => questionNum / 2 * 2;

    internal bool Wants(string friend, string box) => problems.Skip(First).Take(2).Any(p => p._answer == $"{friend},{box}");

    public override void Leaf(int by)
    {
        Buttons(false);
        Depart();
        questionNum = Math.Max(-1, First + 2 * by - 1);
        NextQuestion();
    }

    void InitScreen()
    {
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<MotionDragItem>()!.PutBack();
        }
        foreach (var friend in slotItemList.SelectMany(slot => slot.Children)) friend.Hide();
    }

    public override void NextQuestion()
    {
        if (questionNum + 1 < problems.Length) InitScreen();
        base.NextQuestion();
        if (here.ElementAtOrDefault(questionNum / 2)?.Split(',') is { } names)
            foreach (var card in dragItemList) card.Active = names.Contains(card.Name);
    }

    public override Steps ClickWrong(Node t)
    {
        t.Child("wrong")?.Show();
        yield return 1;
        t.Child("wrong")?.Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        Log.Info("Click Right");
        if (questionNum % 2 == 0)
        {
            questionNum++;
            SplitAnswer();
            yield return 1;
        }
        else
        {
            canClick = false;
            Begin(Talk(Current!));
        }
    }

    Steps Talk(Question pair)
    {
        var mouth = Node["Main"].Child("Abby")?.Child("mouth");
        mouth?.Show();
        yield return Narrate(pair._questionText, pair._questionAudio);
        mouth?.Hide();
        var (first, second) = questionNum == LeftFirst ? ("LBox", "RBox") : ("RBox", "LBox");
        yield return Run(PlayHello(pair._extraAudio, pair._extraQuestion, first));
        yield return Run(PlayHello(pair._wrongAudio, pair._wrongDescription, second));
        Buttons(true);
    }

    /// <summary>Whoever stands in that box says it.</summary>
    public Steps PlayHello(Clip? clip, string? str, string slot)
    {
        foreach (var friend in Node["Main"][slot].Children.Where(c => c.Active))
        {
            friend["image0"].Hide();
            friend["image"].Show();
            yield return Narrate(str, clip);
            friend["image0"].Show();
            friend["image"].Hide();
        }
    }
}

/// <summary>Takes either friend of the present pair first.</summary>
public sealed class FriendsBox : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => part is C9_L01_V7 pairs && pairs.Wants(card, slot);
}

/// <summary>Chooses something by its number; the script judges it and shows its own signs.</summary>
public sealed class C9_L01_V2_S2 : Component
{
    public int idx;

    protected override void OnStart() => Node.Need<Button>().Clicked.Add(TaskOnClick);

    public void TaskOnClick()
    {
        if (World.Find<C2_Level>() is not { } part) return;
        part.sel_Idx = idx;
        part.OnClick_Sel_Btn();
    }
}

/// <summary>A cloud turns into what it looks like while the right answer is praised.</summary>
public sealed class CloudComesTrue : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<C9_L01_V5>() is { } part) (Node["cloud"].Active, Node["true"].Active) = (!part.isTrue, part.isTrue);
    }
}

/// <summary>Has a page for each pair of friends, which is there as soon as both stand in their places.</summary>
public sealed class ShowsPairsNear : Component
{
    protected override void OnFrame()
    {
        var stages = Node.Above<C9_L01_V7>()!.Node["Main"];
        foreach (var (pair, page) in Node.Children.Index()) page.Active = stages["LBox"][pair].Active && stages["RBox"][pair].Active;
    }
}
