namespace Kestova.Camps;

/// <summary>What is told instead of a section's own line: lines, each for its time, over one clip.</summary>
public sealed class C9L10V2CustomContent
{
    public const float Usual = 1.2f;

    public int contentNumber;
    public string[] contentTexts = [];
    public float[] delaySeconds = [];
    public Clip?[] contentAudios = [];
}

/// <summary>Sections, of which some have several lines.</summary>
public class C9_L10_V2 : IntroPart
{
    public C9L10V2CustomContent[] customContents = [];

    public override void PlayContent(int order)
    {
        if (Array.Find(customContents, c => c.contentNumber == order) is { } custom)
        {
            Narrate(null, custom.contentAudios.FirstOrDefault());
            Begin(PlayCustomText(custom));
            return;
        }
        Node.Child(order)?.Show();
        Begin(One(order));
    }

    Steps One(int order)
    {
        yield return Narrate(contentList[order], clipList.ElementAtOrDefault(order));
    }

    public virtual Steps PlayCustomText(C9L10V2CustomContent custom)
    {
        foreach (var (i, line) in custom.contentTexts.Index())
        {
            if (string.IsNullOrEmpty(line))
            {
                Log.Warning($"Content text is empty for index: {i}");
                continue;
            }
            Player.ShowDescText(line);
            yield return i < custom.delaySeconds.Length ? custom.delaySeconds[i] : C9L10V2CustomContent.Usual;
        }
    }
}

/// <summary>Lets its own animator know that everything has been said.</summary>
public sealed class C9_L10_V2_HasTalked : Component
{
    public void HandleEndTalked() => Node.Get<Animator>()?.Set("HasTalked", true);
}

/// <summary>A large picture for each page, whose children light up one after the other, each with its line.</summary>
public class C9_L10_V3 : OneClipPages<C9_L10_V3_Data>
{
    public override IEnumerable<string> Lacks()
    {
        if (data.Any(page => page.s_obj?.Children.Count < page.Txt.Length)) yield return "a child of its page for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Tell(Node page) => Narrate(Page.Txt, [Page.sound], byLetters: true, each: line =>
    {
        if (line > 0) page[line - 1].Hide();
        page[line].Show();
    });
}

/// <summary>After a story cards are dragged to their places, in any order.</summary>
public class C9_L10_V4 : CardDragPart
{
    public string[] contentList = [];
    public Clip? _clipList;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, AnyOrderSlot>(cardList, cards, dtype);

    protected override Steps? BeforeQuestions() => Narrate(contentList, [_clipList], byLetters: true);

    // What is whole again has a moment of its own.
    public override void FinishPart()
    {
        if (Node.Child("EndFrame") is not { } end)
        {
            base.FinishPart();
            return;
        }
        Close();
        end.Show();
        After(2.5f, base.FinishPart);
    }
}

/// <summary>After a story each card answers for itself.</summary>
public class C9_L10_V5 : AnsweringCards
{
    public string[] intStr = [];
    public Clip? initAudio;

    protected override float Joy => 1.5f;

    protected override Steps? BeforeQuestions() => Narrate(intStr, [initAudio], byLetters: true);
}

/// <summary>Every question has its own praise. Wrong cards say that it wasn't they, and the question comes again.</summary>
public class C9_L10_V7 : AnsweringCards
{
    public Clip?[] right_audio = [];
    public string[] right_text = [];

    protected override bool Repeats => true;

    protected override (string? Line, Clip? Clip) Praise(CardIdentifier card) =>
        (right_text.ElementAtOrDefault(questionNum), right_audio.ElementAtOrDefault(questionNum));
}

/// <summary>Seven right answers are everything: the last one makes the thousand full.</summary>
public class C9_L10_V9 : CardQuizPart
{
    const int BeforeLast = 840;

    protected override int Points => _score == BeforeLast ? 1000 - BeforeLast : 140;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        _audioSource.Stop();
        t.Child("right")?.Show();
        yield return 1;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        WrongAnswer();
        yield break;
    }
}

public sealed class C9_L10_V3_Data : OneClipPage;

/// <summary>What is told about a picture.</summary>
public sealed class Description
{
    public string[] _descriptionText = [];
    public Clip? _descriptionAudio;
}

/// <summary>A question with answers to choose from.</summary>
public sealed class Question_C9_L10_V8
{
    public string _questionText = "";
    public Clip? _questionAudio;
    public string[] _selecting_answers = [];
    public string _answer = "";
}

/// <summary>
/// A board with rows of three pictures, each marked while it is told; the first and the last description have none.
/// Then questions come, with written answers.
/// </summary>
public class C9_L10_V8 : C2_Level
{
    const int InRow = 3;

    /// <summary>The board, and what is behind the questions.</summary>
    public Node? mainObj, quizObj;

    /// <summary>Copied for each answer into the area of the box.</summary>
    public Node? ans_btn, btn_Box;

    public Question_C9_L10_V8[] problems = [];
    public Description[] descripts = [];
    public Node? s_parent;

    /// <summary>The present description, and the present question.</summary>
    public int l_idx { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public int pro_idx;

    public override int Present => pro_idx;

    protected override ToldFirst ToldFirst => field ??= new(this, () => descripts.Length, Descript_Pitchers, () => Begin(Question_Pitchers())) { Leaves = page => MarkOf(page)?.Hide() };

    [NotStored] public Node? bg_Obj;
    [NotStored] public Node[] btn_sel = [];

    Node? MarkOf(int page) => page > 0 && page < descripts.Length - 1 ? bg_Obj![0][(page - 1) / InRow][(page - 1) % InRow][0] : null;

    public override IEnumerable<string> Lacks()
    {
        if (new[] { mainObj, quizObj, ans_btn, btn_Box, s_parent }.Contains(null)) yield return "mainObj, quizObj, ans_btn, btn_Box and s_parent";
        if (mainObj?.Child(0)?.Children.Sum(row => row.Children.Count) < descripts.Length - 2) yield return "a picture for each description in between";
        foreach (var question in problems)
            if (!question._selecting_answers.Contains(question._answer)) yield return $"the answer \"{question._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        Buttons(false);
        bg_Obj = s_parent!.Brings(mainObj!);
        yield return .5f;
        ToldFirst.Tell();
    }

    public Steps Descript_Pitchers(int page)
    {
        yield return .5f;
        var (mark, now) = (MarkOf(page), descripts[page]);
        mark?.Show();
        yield return Run(Narrate(now._descriptionText, [now._descriptionAudio], byLetters: true));
        yield return .5f;
        mark?.Hide();
    }

    public Steps Question_Pitchers()
    {
        Buttons(false);
        s_parent!.DestroyChildren();
        btn_sel = [];
        bg_Obj = s_parent.Brings(quizObj!);
        var question = problems[pro_idx];
        yield return Narrate(question._questionText, question._questionAudio);
        var (from, to) = (btn_Box!.AnchorMin, btn_Box.AnchorMax);
        var (height, count) = (to.Y - from.Y, question._selecting_answers.Length);
        btn_sel = [.. question._selecting_answers.Select((answer, i) =>
        {
            var foot = to.Y - height * (i + 1) / count;
            var button = ans_btn!.CopyInto(s_parent, from.X, foot, to.X, foot + height / 5);
            button.Size = ans_btn!.Size;
            button.Name = button["BT_text"].Get<Label>()!.Text = answer;
            button.Get<C_Btn_Sel>()!.idx = i;
            return button;
        })];
    }

    public override void OnClick_Sel_Btn()
    {
        if (btn_sel.ElementAtOrDefault(sel_Idx) is not { } button) return;
        if (button["BT_text"].Get<Label>()!.Text == problems[pro_idx]._answer) NextQuestion();
        else button["wrong"].Flash(this);
    }

    public void NextQuestion()
    {
        Player.PlayRightClickClip();
        btn_sel = [];
        if (++pro_idx < problems.Length) Begin(Question_Pitchers());
        else FinishPart();
    }
}

/// <summary>Of its node's children the one shows that belongs to the present question.</summary>
public sealed class ShowsRiddle : Component
{
    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn() => Node.Children.ShowOnly(Node.Above<C9_L10_V8>()?.pro_idx ?? 0);
}

/// <summary>A section: its lines share a clip, and one of them has a small picture of its own.</summary>
public sealed class C9_C10_V1_Struct
{
    public Clip? _structAudio;
    public Node? _structObj, _smallObj;

    /// <summary>The line with the small picture, counted from 1.</summary>
    public int _show_small_Num;

    public string[] _structText = [];
}

/// <summary>Each line brings the section's picture anew. After the last one something else stays until the child goes on.</summary>
public class C9_L10_V1 : PageByPage
{
    const float Comes = .7f, Goes = .3f;

    public C9_C10_V1_Struct[] structs = [];

    /// <summary>Holds what is to be seen.</summary>
    public Node? s_parent;

    /// <summary>Stays after each section.</summary>
    public Node? stopedGameObject;

    protected override int PageCount => structs.Length;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || stopedGameObject is null) yield return "s_parent and stopedGameObject";
        if (structs.Length == 0 || structs.Any(s => s._structText.Length == 0 || s._structObj is null)) yield return "sections with lines and pictures";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        s_parent!.DestroyChildren();
        if (L_idx == 0) yield return .5f;
        var section = structs[L_idx];
        var (clip, letters) = (section._structAudio, section._structText.Sum(line => line.Length));
        Narrate(null, clip);
        foreach (var (number, line) in section._structText.Index())
        {
            Bring(section._structObj!);
            var small = section._show_small_Num == number + 1 && section._smallObj is not null ? s_parent.Brings(section._smallObj) : null;
            small?.Zoom = .01f;
            small?.ScaleTo(1, Comes).Ease(Ease.Back);
            Player.ShowDescText(line);
            yield return Math.Max(0, (clip?.Length ?? 0) * line.Length / letters - Goes);
            if (small is not null) yield return small.ScaleTo(.05f, Goes);
        }
        // What the small pictures didn't take is still being said.
        yield return Goes * section._structText.Length;
        Bring(stopedGameObject!);
        yield return .1f;
        Buttons(true);
    }

    void Bring(Node model)
    {
        s_parent!.DestroyChildren();
        s_parent.Brings(model);
    }
}

/// <summary>The cards are introduced one by one: the first line greets, and each other one belongs to a card.</summary>
public class C9_L10_V6 : AnsweringCards
{
    public string[] intStr = [];
    public Clip?[] initAudio = [];

    protected override float Joy => 1.5f;

    public override IEnumerable<string> Lacks()
    {
        if (initAudio.Length != intStr.Length) yield return "a clip for each line";
        if (intStr.Length > cardTransList.Length + 1) yield return "a card for each line but the first";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override (string? Line, Clip? Clip) Hint(CardIdentifier card) => (Current!._wrongDescription, Current._wrongAudio);

    protected override Steps? BeforeQuestions() => Introduce();

    Steps Introduce()
    {
        foreach (var (k, line) in intStr.Index())
        {
            var mark = k == 0 ? null : cardTransList[k - 1].Child("right");
            mark?.Show();
            yield return Narrate(line, initAudio[k]);
            yield return k == 0 ? 1 : 1.5f;
            mark?.Hide();
        }
        yield return 1;
    }
}
