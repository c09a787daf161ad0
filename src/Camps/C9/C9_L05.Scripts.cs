namespace Kestova.Camps;

/// <summary>Frames that go on by themselves. Where one clip tells several lines, the mark "wrong" of the frame comes with the second one.</summary>
public class C9_L05_V2 : IntroModel
{
    public override void PlayContent(int order)
    {
        isAutoLoad = true;
        Section?.Child("wrong")?.Hide();
        base.PlayContent(order);
    }

    public override Steps ShowContent(int order)
    {
        var frame = frames[order];
        var isClaim = frame.clipList.Length != frame.contentList.Length;
        yield return Run(Narrate(frame.contentList, frame.clipList, each: line => { if (isClaim && line == 1) Section?.Child("wrong")?.Show(); }));
        Next();
    }
}

/// <summary>Pages that come as copies, over a picture that several of them share, in two chapters with a title each.</summary>
public class C9_L05_V4 : C2_Level
{
    // Where in "data" the titles and the pictures behind the pages are.
    const int First = 0, Second = 7, Last = 13, BehindSecond = 14, BehindFirst = 15, BehindLast = 16;

    public int L_idx;

    public override int Present => L_idx;

    public C9_L05_V4_Data[] data = [];

    /// <summary>Holds the copies.</summary>
    public Node? s_parent;

    protected Speaker aSource => _audioSource;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || data.Length <= BehindLast) yield return $"s_parent, and {BehindLast + 1} entries in data";
        else if (data.Any(page => page.s_obj is null)) yield return "a picture for each page";
    }

    protected override void OnStart() => Begin(ShowContent());

    void Lay(int page) => data[page].s_obj!.Copy(s_parent!).Show();

    Steps ShowContent()
    {
        Buttons(false);
        _audioSource.Stop();
        Player.ShowDescText("");
        s_parent!.DestroyChildren();
        if (L_idx is First or Second)
        {
            Lay(L_idx);
            yield return 2;
            L_idx++;
            s_parent.DestroyChildren();
        }
        Lay(L_idx <= Second ? BehindFirst : L_idx < Last ? BehindSecond : BehindLast);
        yield return .5f;
        Lay(L_idx);
        yield return Narrate(data[L_idx].txt[0], data[L_idx].sound[0]);
        Buttons(true);
    }

    public override void Next()
    {
        if (L_idx == Last)
        {
            FinishPart();
            return;
        }
        L_idx++;
        Begin(ShowContent());
    }

    public override void Previous()
    {
        L_idx = Math.Max(First, L_idx - 1);
        if (L_idx == First) Refresh();
        else Begin(ShowContent());
    }

    /// <summary>From the first title on.</summary>
    public override void Refresh()
    {
        L_idx = First;
        Begin(ShowContent());
    }
}

/// <summary>Frames that are told. One without lines holds a quiz, which ends the part.</summary>
public class C9_L05_V5 : IntroModel
{
    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => !lack.StartsWith("a clip", StringComparison.Ordinal));

    public override void PlayContent(int order)
    {
        if (frames[order] is { contentList.Length: > 0, clipList.Length: > 0 }) base.PlayContent(order);
    }
}

/// <summary>Cards go home. The answer is told, and then come the next prompt and another picture behind the homes.</summary>
public class C9_L05_V5_Drag : CardDragPart
{
    const int Cards = 3, LastPicture = 3;

    /// <summary>Holds the picture.</summary>
    public Node? s_parent;

    /// <summary>Slots that are emptied after each answer. In others the cards stay.</summary>
    public Node[] s_slot = [];

    /// <summary>Shows the prompt.</summary>
    public Label? _pro;

    /// <summary>For each question what is told after it, and its prompt.</summary>
    public string[] txt = [], txt_pro = [];
    public Clip?[] sound = [];

    /// <summary>What shows for a moment between two questions; and the pictures of the second question and of the fourth.</summary>
    public Node[] s_obj = [];
    public int idx = 1;

    public C9_L05_V5_Drag() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || _pro is null || s_obj.Length < 3) yield return "s_parent, _pro and three pictures in s_obj";
        if (new[] { txt.Length, txt_pro.Length, sound.Length }.Min() < problems.Length) yield return "a prompt and a reply for each question";
        if (Node.Children.Count <= Cards) yield return $"a child {Cards} with the cards";
        foreach (var lack in slotItemList.Select(slot => slot.Parent).Without("border").Concat(base.Lacks())) yield return lack;
    }

    protected override void OnFrame() => Buttons(false);

    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 6.5f;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        Run(setview(dragt, dropt));
        Run(CorrectAnswer());
        yield return 1;
    }

    Steps setview(Node dragt, Node dropt)
    {
        yield return Wait.Frame;
        var copy = dragt.Copy();
        copy.Touchable = false;
        copy.FillSlot(dropt);
        dragt.Hide();
        var (cards, border) = (Node[Cards], dropt.Parent!["border"]);
        cards.Hide();
        border.Show();
        yield return Narrate(txt[questionNum], sound[questionNum]);
        foreach (var slot in s_slot) slot.DestroyChildren();
        NextQuestion();
        if (questionNum >= problems.Length) yield break;
        Picture(0);
        _pro!.Text = txt_pro[questionNum];
        cards.Show();
        border.Hide();
        yield return .5f;
        if (questionNum >= LastPicture) idx = 2;
        Picture(idx);
    }

    void Picture(int which)
    {
        s_parent!.DestroyChildren();
        s_obj[which].Copy(s_parent).Show();
    }
}

/// <summary>
/// All cards show their faces, "right", for a while. Then they lie on them. A wrong one shows its face "wrong" for a moment, and those that
/// are found stay open.
/// </summary>
public class CardQuiz_v7 : CardQuizPart
{
    readonly HashSet<Node> found = [];

    protected override string[] Signs => ["init", "right", "wrong"];

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            firstObj?.Child("right")?.Hide();
            firstObj = null;
        }
        yield return Run(AnswerIntro());
        Run(Init());
    }

    Steps AnswerIntro()
    {
        canClick = false;
        foreach (var card in cardTransList) Turn(card, "right");
        yield return 5;
        foreach (var card in cardTransList) Turn(card, "init");
    }

    void Turn(Node card, string face)
    {
        foreach (var name in Signs) card[name].Active = name == face;
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!found.Contains(card.Node)) base.OnCardClick(card);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        found.Add(t);
        Turn(t, "right");
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        Turn(t, "wrong");
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        else Player.PlayWrongClickClip();
        yield return 1;
        Turn(t, "init");
        if (mine == Round) canClick = true;
    }
}

/// <summary>Each page is seen for a while before its lines are told over one clip.</summary>
public class C9_L05_V8 : ToldPages<C9_L05_V8_Data>
{
    // Those behind are for reading.
    const int Heard = 6;

    protected override Node? Look => Page.s_obj;

    protected override Steps Tell(Node page)
    {
        Player.ShowDescText("");
        yield return 2;
        if (L_idx < Heard) Narrate(null, Page.sound[0]);
        foreach (var line in Page.txt)
        {
            Player.ShowDescText(line);
            yield return (Page.sound[0]?.Length ?? 0) / Page.txt.Length;
        }
    }
}

/// <summary>What was found waits again for the next question. Only with the last one it stays where it has gone.</summary>
public sealed class StaysInTheEnd : Component
{
    protected override void OnShown()
    {
        var quiz = Node.Above<QuizPart>()!;
        Node.Get<ComesAlive>()!.Stays = quiz.questionNum == quiz.problems.Length - 1;
    }
}

/// <summary>Only one thing shows at a time. In a loop the last one is passed over.</summary>
public sealed class C9_L05_V5_S1 : TakesTurns
{
    protected override void Turn(int k) => s_objs.ShowOnly(k);
}

/// <summary>The last two things stay together.</summary>
public sealed class C9_L05_V8_S1 : TakesTurns
{
    protected override void Turn(int k)
    {
        s_objs[k].Show();
        if (k > 0 && k < s_objs.Length - 1) s_objs[k - 1].Hide();
    }
}

public sealed class C9_L05_V4_Data : LinedPage;

public sealed class C9_L05_V8_Data : LinedPage;

public sealed class C9_L05_V9_ContentGroup : SentenceInWords;

public class C9_L05_V9 : SoundingGrid<C9_L05_V9_ContentGroup>;

/// <summary>With each word of the sentence one more of these is there.</summary>
public sealed class OneMoreEachWord : Component
{
    protected override void OnFrame()
    {
        var words = Node.Above<C9_L05_V9>()!.itemIndex;
        foreach (var (i, thing) in Node.Children.Index()) thing.Active = i < words;
    }
}

/// <summary>Three large things lie on the shelf for each of the first questions. For the last one there are five at a time, and the next five come when those that belong below are there.</summary>
public sealed class FewOnTheShelf : Component
{
    const int AtOnce = 6;
    const float From = -260, Step = 480, Larger = 1.84f;

    public Node[] things = [];

    /// <summary>The names of those that are seen, and of those that belong below.</summary>
    public string[][] now = [];
    public string[] below = [];

    Vector2[] homes = [];
    int lot;

    protected override void OnStart() => homes = [.. things.Select(thing => thing.Position)];

    protected override void OnFrame()
    {
        if (Node.Above<FiveTapP>() is not { } quiz) return;
        var question = Math.Max(0, quiz.questionNum);
        if (question < now.Length)
        {
            lot = 0;
            foreach (var thing in things)
            {
                var place = Array.IndexOf(now[question], thing.Name);
                (thing.Active, thing.Touchable) = (place >= 0, true);
                (thing.Position, thing.Zoom) = (new(From + place * Step, -2), Larger);
            }
        }
        else if (!things.Any(thing => thing["right"].Active))
        {
            if (lot == 0 && quiz.currentAnswer >= things.Take(AtOnce).Count(IsBelow)) lot++;
            foreach (var (i, thing) in things.Index())
            {
                thing.Touchable = i / AtOnce == lot;
                thing.Active = thing.Touchable || (i / AtOnce < lot && IsBelow(thing));
                (thing.Position, thing.Zoom) = (homes[i], 1);
            }
        }
    }

    bool IsBelow(Node thing) => below.Contains(thing.Name);
}
