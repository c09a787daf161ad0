namespace Kestova.Camps;

public class C9_L23_V2 : IntroModel;

/// <summary>On the first page its "speaking" shows as long as somebody speaks.</summary>
public class C9_L23_V4 : IntroModel
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(Node.Children.Take(1).Without("speaking"));

    protected override void OnFrame()
    {
        if (sectionNo == 0) Node[0]["speaking"].Active = _audioSource.IsPlaying;
        base.OnFrame();
    }
}

public sealed class C9_L23_V3_data : LinedPage;

/// <summary>Ten pages lead on by themselves, and then one stays: it has questions, and ends the part.</summary>
public class C9_L23_V3 : C2_Level
{
    const int Told = 10;

    public int L_idx;

    public override int Present => L_idx;

    public C9_L23_V3_data[] data = [];
    public Node? s_parent;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || data.Length <= Told || data.Any(page => page.s_obj is null)) yield return $"s_parent, and more than {Told} pages";
        if (data.FirstOrDefault()?.txt.Length != 2) yield return "two lines on its first page";
    }

    protected override void OnStart() => Begin(ShowContent());

    public Steps ShowContent()
    {
        Buttons(false);
        s_parent!.DestroyChildren();
        if (L_idx == 0) yield return .5f;
        var page = data[L_idx];
        page.s_obj!.Copy(s_parent).Show();
        if (L_idx >= Told) yield break;
        if (L_idx == 0)
        {
            var half = (page.sound[0]?.Length ?? 0) / 2;
            Narrate(page.txt[0], page.sound[0]);
            yield return half + 1.5f;
            Player.ShowDescText(page.txt[1]);
            yield return half;
        }
        else yield return Narrate(page.txt[0], page.sound[0]);
        Next();
    }

    public override void Next()
    {
        if (L_idx + 1 >= data.Length)
        {
            FinishPart();
            return;
        }
        L_idx++;
        Begin(ShowContent());
    }
}

/// <summary>Seven pictures, "1" to "7", answer ten questions, and who is tapped wrongly says so. "reset" asks again. "image (1)" marks who speaks.</summary>
public class C9_L23_V3_S11 : QuizPart
{
    const int Reset = 7;
    internal const string NotMe = "Uh-uh, it's not me!";

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>For each question what confirms its answer.</summary>
    public Clip?[] ansAudio = [];
    public string[] answer_text = [];

    /// <summary>What each picture says when it is the wrong one.</summary>
    public Clip?[] errAudio = [];

    /// <summary>The picture that was tapped last, from 0 on.</summary>
    public int errnum = -1;

    public override IEnumerable<string> Lacks()
    {
        if (itemObjs.Length != Reset + 1 || items.Length != itemObjs.Length || errAudio.Length < Reset)
            yield return "seven pictures with their lines, and \"reset\"";
        if (ansAudio.Length < problems.Length || answer_text.Length < problems.Length) yield return "a reply for each question";
        foreach (var lack in itemObjs.Take(Reset).Without("image (1)")) yield return lack;
    }

    protected override void OnStart()
    {
        itemObjs.Equip(items);
        foreach (var item in itemObjs) item.Calls(buttonCallBack);
        (questionNum, _score, _clickWrongCount, isStart) = (0, 0, 0, true);
        Begin(AskNow());
    }

    Steps AskNow()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        yield return .5f;
        canClick = true;
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        errnum = t.Name == "reset" ? Reset : int.Parse(t.Name) - 1;
        if (errnum == Reset) Begin(AskNow());
        else if (t.Get<TapItemIdentifier>()!._identifier == Current!._answer) Begin(CorrectAnswer());
        else Begin(ClickWrong(t));
    }

    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
        yield return Run(Speaks(answer_text[questionNum], ansAudio[questionNum], .5f));
        if (++questionNum < problems.Length) yield return Run(AskNow());
        else FinishPart();
    }

    // A mistake costs all points, which nobody sees here.
    public Steps ClickWrong(Node t)
    {
        yield return .3f;
        _score = 0;
        yield return Run(Speaks(NotMe, errAudio[errnum], 0));
        Player.ShowDescText(Current!._questionText);
        canClick = true;
    }

    Steps Speaks(string line, Clip? clip, float rest)
    {
        var mark = itemObjs[errnum]["image (1)"];
        mark.Show();
        yield return Narrate(line, clip);
        yield return rest;
        mark.Hide();
    }
}

/// <summary>Lies on the mark of who speaks. When it is the right one, its record is seen from near.</summary>
public sealed class ShowsRecord : Component
{
    protected override void OnShown()
    {
        var quiz = Node.Above<C9_L23_V3_S11>()!;
        if (quiz.problems[quiz.questionNum]._answer == Node.Above<TapItemIdentifier>()!._identifier) quiz.Node["near"].Children.ShowOnly(quiz.questionNum);
    }

    protected override void OnHidden() => Node.Above<C9_L23_V3_S11>()!.Node["near"].Children.ShowOnly(-1);
}

public sealed class C9_L23_V6_data : LinedPage;

/// <summary>A line with its picture, and then the questions.</summary>
public class C9_L23_V6 : C2_Level
{
    public Node? s_parent;

    /// <summary>The picture, and the questions' screen.</summary>
    public Node[] s_obj = [];

    public string txt = "";
    public Clip? sound;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || s_obj.Length != 2) yield return "s_parent, and two objects";
    }

    protected override void OnStart() => Begin(ShowContent());

    public Steps ShowContent()
    {
        s_parent!.DestroyChildren();
        s_obj[0].Copy(s_parent).Show();
        yield return Narrate(txt, sound);
        yield return 1;
        s_parent.DestroyChildren();
        s_obj[1].Copy(s_parent).Show();
    }
}

/// <summary>A question may want several things, in any order; each answers for itself, and the question is asked again until all are found.</summary>
public class C9_L23_V6_2 : QuizPart
{
    const int Columns = 5, Rows = 3;

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>What is still to be found.</summary>
    [NotStored] public string[] answerList = [];

    public override IEnumerable<string> Lacks()
    {
        if (itemObjs.Length > Columns * Rows || items.Length != itemObjs.Length) yield return $"as many records as things, and not more than {Columns * Rows}";
        foreach (var lack in itemObjs.Without("right", "wrong")) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(itemObjs, items);
        (isStart, _score, _clickWrongCount) = (true, 0, 0);
        Ask(0);
    }

    public void UpdatePanel(Node[] itemlist, TapItem[] itms)
    {
        itemlist.Equip(itms);
        foreach (var (i, item) in itemlist.Index())
        {
            item.Calls(buttonCallBack);
            var (column, row) = (i % Columns, i / Columns);
            item.Position = Vector2.Zero;
            item.AnchorMin = new(.15f + .7f * column / Columns, .08f + .4f * row / Rows);
            item.AnchorMax = new(.15f + .7f * (column + 1) / Columns, .08f + .4f * (row + 1) / Rows);
        }
    }

    protected override void TellQuestion()
    {
        answerList = Current!._answer.Split(',');
        Begin(ShowNextCard());
    }

    public Steps ShowNextCard()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        canClick = true;
    }

    public void buttonCallBack(Node t)
    {
        // Where something was found its place is empty.
        if (!canClick || t.Child("Image") is { Active: false }) return;
        canClick = false;
        var thing = t.Get<TapItemIdentifier>()!;
        var isRight = answerList.Contains(thing._identifier);
        answerList = [.. answerList.Where(wanted => wanted != thing._identifier)];
        Begin(isRight ? CorrectAnswer(t) : ClickWrong(t));
    }

    public Steps CorrectAnswer(Node t)
    {
        var thing = t.Get<TapItemIdentifier>()!;
        t["right"].Show();
        yield return .5f;
        AddPoints();
        yield return Narrate(thing._right_str, thing._right_clip);
        t["right"].Hide();
        if (answerList.Length == 0) NextQuestion();
        else Begin(ShowNextCard());
    }

    public Steps ClickWrong(Node t)
    {
        var thing = t.Get<TapItemIdentifier>()!;
        t["wrong"].Show();
        yield return Narrate(thing._wrong_str, thing._wrong_clip);
        t["wrong"].Hide();
        Begin(ShowNextCard());
    }

    public override void Refresh() => Begin(ShowNextCard());
}

/// <summary>Ten words stand on the left, and their partners on the right. First one on the left is chosen, then its partner; both are heard, and go.</summary>
public class C9_L23_V8 : C2_Level
{
    const int Pairs = 10;

    /// <summary>The words of the left column, and those of the right one.</summary>
    public string[] data = [];

    /// <summary>For each word on the left the number of its partner.</summary>
    public int[] answer = [];

    public C9_L23_V8_data[] dis_data = [];
    public Node? s_parent;

    /// <summary>Copied for both columns; "active" shows what is chosen, "mask" what can't be tapped now.</summary>
    public Node? Lm_btn, Rm_btn;

    [NotStored] public Node[] LbtnText = [], RbtnText = [];

    /// <summary>The word that is chosen on the left; and the pairs that are found.</summary>
    [NotStored] public int rsel = 100, cnt;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length != 2 * Pairs || answer.Length != Pairs || dis_data.Length != Pairs) yield return $"{Pairs} pairs";
        if (s_parent is null || new[] { Lm_btn, Rm_btn }.Any(b => b?.Child("text") is null || b["active"].Child("text") is null))
            yield return "s_parent, and buttons with \"text\" and \"active\"";
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        Buttons(false);
        yield return .5f;
        LbtnText = [.. Enumerable.Range(0, Pairs).Select(i => Made(Lm_btn!, i, i, .1f, .49f))];
        RbtnText = [.. Enumerable.Range(0, Pairs).Select(i => Made(Rm_btn!, Pairs + i, i, .51f, .9f))];
        foreach (var button in RbtnText) button.Get<Button>()!.Interactable = false;
    }

    Node Made(Node model, int number, int row, float left, float right)
    {
        var button = model.CopyInto(s_parent!, left, .225f + .06f * row, right, .28f + .06f * row);
        button.Name = data[number];
        foreach (var text in new[] { button["text"], button["active"]["text"] }) text.Get<Label>()!.Text = data[number];
        button.Get<C_Btn_Sel>()!.idx = number;
        return button;
    }

    static void Open(Node[] column, bool open)
    {
        foreach (var button in column)
        {
            button.Get<Button>()!.Interactable = open;
            button.Child("mask")?.Active = !open;
        }
    }

    public override void OnClick_Sel_Btn()
    {
        if (sel_Idx < Pairs)
        {
            Open(LbtnText, false);
            Open(RbtnText, true);
            rsel = sel_Idx;
            LbtnText[rsel]["active"].Show();
            return;
        }
        var tapped = RbtnText[sel_Idx - Pairs];
        if (rsel < 0 || answer[rsel] != sel_Idx)
        {
            tapped.Get<C_Btn_Sel>()!.Wrong_Disappear();
            return;
        }
        Open(RbtnText, false);
        tapped["active"].Show();
        Begin(ShowContent());
    }

    public Steps ShowContent()
    {
        Buttons(false);
        yield return .5f;
        yield return Narrate(dis_data[rsel].txt, dis_data[rsel].sound[0]);
        yield return Narrate(null, dis_data[rsel].sound[1]);
        LbtnText[rsel].Hide();
        RbtnText[answer[rsel] - Pairs].Hide();
        Open(LbtnText, true);
        rsel = -1;
        if (++cnt == Pairs) Player.ControlNextPanel(false, true, false);
    }

    public override void Next() => FinishPart();
}

public sealed class C9_L23_V7_data : PageWithWord;

/// <summary>Two replies to right words, and two to wrong ones, take turns by a table.</summary>
public class C9_L23_V7 : PagesWithWords<C9_L23_V7_data>
{
    public Clip?[] right_sound = [], wrong_sound = [];

    [NotStored] public bool canClick;

    // Three lines share the clip.
    protected override Steps Introduce()
    {
        yield return 1;
        var third = (Page.sound[0]?.Length ?? 0) / 3;
        Narrate(null, Page.sound[0]);
        foreach (var (line, longer) in Page.txt.Zip([1, 1, -1.5f]))
        {
            Player.ShowDescText(line);
            yield return third + longer;
        }
    }

    // Each word is narrower than the one before: with more than three of them nothing would be left for the last.
    protected override (float Left, float Right) Across(int i, int of) => of <= 3 ? (.1f + .9f * i / of, .08f + .8f * (i + 1) / of)
        : (.1f + .8f * i / of, .09f + .8f * (i + 1) / of);

    public override Steps ShowContent()
    {
        canClick = false;
        yield return Run(base.ShowContent());
        canClick = true;
    }

    public override void OnClick_Sel_Btn()
    {
        if (!canClick) return;
        canClick = false;
        _audioSource.Stop();
        Begin(sel_Idx == Page.num ? ClickRight() : ClickWrong());
    }

    Clip? Reply(Clip?[] clips) => L_idx switch { 1 or 4 or 6 => clips[0], 2 or 3 or 5 => clips[1], _ => null };

    public Steps ClickRight()
    {
        Tapped.Right_Disappear();
        Narrate(null, Reply(right_sound));
        yield return 3.5f;
        Buttons(true);
    }

    public Steps ClickWrong()
    {
        Tapped.Wrong_Disappear();
        Narrate(null, Reply(wrong_sound));
        yield return Wait.Frame;
        canClick = true;
    }
}

public class C9_L23_V9 : TypedSentences;

/// <summary>Lies on what shows that a word is chosen. If "seen" has a page of that name, it covers all until the word goes.</summary>
public sealed class ShowsPair : Component
{
    protected override void OnShown() => Page?.Show();

    protected override void OnHidden() => Page?.Hide();

    Node? Page => Node.Above<C9_L23_V8>()!.Node["seen"].Child(Node.Parent!.Name);
}

/// <summary>What is said about a pair, in two clips.</summary>
public sealed class C9_L23_V8_data
{
    public string txt = "";
    public Clip?[] sound = [];
}
