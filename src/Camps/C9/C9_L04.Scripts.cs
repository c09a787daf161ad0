namespace Kestova.Camps;

/// <summary>A question in several lines over one clip, and who answers it. What he says may be missing.</summary>
public class C9_L04_V2_ContentGroup
{
    public string[] Content = [];

    /// <summary>For each line its share of the clip.</summary>
    public float[] Delay = [];

    public Clip? ContentClip, rightClip;
    public string rightAnswer = "", rightString = "";
}

/// <summary>Each question has a child of "Question". What is hidden there, its child "right", comes out when it was found.</summary>
public class C9_L04_V2 : ClickedAnswers
{
    public C9_L04_V2_ContentGroup[] contentGroupList = [];

    C9_L04_V2_ContentGroup Current => contentGroupList[sectionNo];

    protected override int SectionCount => contentGroupList.Length;

    protected override string Answer => Current.rightAnswer;

    protected override float Flash(bool isRight) => isRight ? .2f : .5f;

    public override IEnumerable<string> Lacks()
    {
        if (contentGroupList.Any(g => g.Delay.Length != g.Content.Length)) yield return "a delay for each line";
        if (Node.Child("Question") is { } question && question.Children.Count < SectionCount) yield return "a child of \"Question\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        isCanClick = false;
        base.OnStart();
    }

    protected override Steps IPlayContent(int order)
    {
        isCanClick = false;
        Node.Child("Question")?.Children.ShowOnly(order);
        Narrate(null, Current.ContentClip);
        foreach (var (line, share) in Current.Content.Zip(Current.Delay))
        {
            Player.ShowDescText(line);
            yield return (Current.ContentClip?.Length ?? 0) * share;
        }
        isCanClick = true;
    }

    protected override Steps Praise(Node t)
    {
        Node.Child("Question")?.Child(sectionNo)?.Child("right")?.Show();
        if (Current.rightClip is { } clip) yield return Narrate(Current.rightString, clip);
    }

    protected override Steps Hint(Node t)
    {
        yield break;
    }
}

/// <summary>Sections that are told, and a card quiz that stands in the last one and ends the part.</summary>
public class C9_L04_V3 : IntroModel
{
    bool IsLast => sectionNo == frames.Length - 1;

    Node? Mouth => IsLast ? null : Section?.Child(1)?.Child("boymouth");

    public override Steps ShowContent(int order)
    {
        Log.Info($"{order}");
        Mouth?.Show();
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList));
        Mouth?.Hide();
        if (isAutoLoad) Next();
        else if (!IsLast) Buttons(true);
    }

    protected override void Told()
    {
        if (!IsLast) base.Told();
    }
}

/// <summary>Begins a while after it has come into sight.</summary>
public class C9_L04_V3_2 : CardQuizPart
{
    protected override void OnStart()
    {
        UpdatePanel(cardTransList, cards, true);
        After(5, StartQuiz);
    }
}

/// <summary>Pages that come as copies, each with its own <see cref="C9_L04_V5_part"/>, which brings the buttons.</summary>
public class C9_L04_V5 : PageByPage
{
    public Node[] s_obj = [];

    /// <summary>Holds the present copy.</summary>
    public Node? s_parent;

    protected override int PageCount => s_obj.Length;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || s_obj.Any(page => page.Get<C9_L04_V5_part>() is null)) yield return "s_parent, and pages that tell themselves";
    }

    public override Steps ShowContent()
    {
        s_parent!.DestroyChildren();
        Player.ShowDescText("");
        Buttons(false);
        yield return .5f;
        s_parent.Brings(s_obj[L_idx]);
    }
}

/// <summary>Tells its lines over one clip, with a picture for each. The last one stays.</summary>
public sealed class C9_L04_V5_part : Component
{
    public Node[] s_objs = [];
    public string[] txt = [];
    public Clip? sound;

    Speaker aSource => Node.Need<Speaker>();

    protected override void OnStart()
    {
        s_objs.ShowOnly(-1);
        Run(Progress());
    }

    Steps Progress()
    {
        var player = GameManager.instance;
        player.ControlNextPanel(false, false, false);
        aSource.PlayOnce(sound);
        for (var page = 0; page < s_objs.Length; page++)
        {
            s_objs.ShowOnly(page);
            player.ShowDescText(txt[page]);
            yield return (sound?.Length ?? 0) / txt.Length + .5f;
        }
        player.ControlNextPanel(true, true, true);
    }
}

/// <summary>
/// As many lines for each section, and a picture for each. The last one comes when the child has touched what the one before asks for, or hasn't for a while. After
/// the sections there is a silent one.
/// </summary>
public class C9_L04_V6 : Part
{
    /// <summary>So long a picture waits for a finger.</summary>
    const float Patience = 4;

    public int lines = 3;
    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo;

    bool isTouched;

    int SectionCount => contentList.Length / lines;

    Node Section => Node["Main"][sectionNo];

    public override int Present => sectionNo;

    public override IEnumerable<string> Lacks()
    {
        if (clipList.Length < contentList.Length) yield return "a clip for each line";
        if (Node.Child("Main") is not { } main || main.Children.Count <= SectionCount) yield return "\"Main\" with a child for each section, and one more";
        else if (main.Children.Take(SectionCount).Any(section => section.Children.Count < lines)) yield return $"{lines} pictures in each section";
    }

    protected override void OnStart() => Begin(PlayContent());

    public void Touch(Node thing) => isTouched = true;

    public virtual Steps PlayContent()
    {
        Section.Show();
        for (var line = 0; line < lines && sectionNo < SectionCount; line++)
        {
            if (line == lines - 1)
            {
                for (var waited = 0f; !isTouched && waited < Patience; waited += .1f) yield return .1f;
                Player.Asking.GoOn();
            }
            isTouched = false;
            Section[line].Show();
            var told = sectionNo * lines + line;
            yield return Narrate(contentList[told], clipList[told]);
        }
        Buttons(true);
    }

    public override void Leaf(int by) => Go(sectionNo + by);

    void Go(int section)
    {
        Buttons(false);
        Player.ShowDescText("");
        if (section > SectionCount)
        {
            FinishPart();
            return;
        }
        Section.Hide();
        if (sectionNo < SectionCount) foreach (var picture in Section.Children.Take(lines)) picture.Hide();
        sectionNo = Math.Max(0, section);
        Begin(PlayContent());
    }
}

/// <summary>A form: whatever the child writes is right, but no field may stay empty. "button" hands it in. One field comes after the other, and what was written is seen.</summary>
public class C9_L04_V7 : Part
{
    /// <summary>So long nothing more is written before the next field comes.</summary>
    const float Pause = 1.2f;

    public bool canClick;
    public InputField[] inputs = [];
    public Clip? wrongClip;

    /// <summary>For each field its question, what somebody might write, the line in which it stands, and the picture that shows its text.</summary>
    public string[] asked = [], examples = [];
    public Node[] rows = [], seen = [];

    int present;

    public override int Present => present;

    double writtenAt;

    static bool IsEmpty(InputField field) => string.IsNullOrWhiteSpace(field.Text);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("button") is null) yield return "a child \"button\"";
        foreach (var lack in inputs.Select(i => i.Node).Without("wrong")) yield return lack;
    }

    protected override string? Expects(InputField field) => examples.ElementAtOrDefault(Array.IndexOf(inputs, field));

    protected override void OnStart()
    {
        canClick = true;
        foreach (var (i, field) in inputs.Index())
            field.Changed.Add(text =>
            {
                writtenAt = World.Time;
                seen[i]["text"].Get<Label>()!.Text = text;
                seen[i].Active = !IsEmpty(field);
            });
        Ask(0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (present + 1 < inputs.Length && !IsEmpty(inputs[present]) && World.Time > writtenAt + Pause) Ask(present + 1);
    }

    void Ask(int line)
    {
        present = line;
        for (var i = 0; i < rows.Length; i++) rows[i].Active = i <= line;
        Say(asked[line]);
    }

    public void OnButtonClick()
    {
        if (!canClick) return;
        canClick = false;
        Run(inputs.Any(IsEmpty) ? ClickWrong() : ClickRight());
    }

    public virtual Steps ClickRight()
    {
        Node["button"].Hide();
        yield return .5f;
        FinishPart();
    }

    public virtual Steps ClickWrong()
    {
        foreach (var row in rows) row.Show();
        foreach (var field in inputs.Where(IsEmpty)) ShowWrongSign(field.Node["wrong"]);
        Narrate(null, wrongClip);
        yield return .5f;
        canClick = true;
    }

    public virtual void ShowWrongSign(Node sign)
    {
        sign.Show();
        sign.ScaleTo(1.2f, .25f).Then(() => sign.ScaleTo(1, .25f).Then(sign.Hide));
    }
}

public sealed class C9_L04_V9_ContentGroup : SentenceInWords;

/// <summary>Each sentence answers a question.</summary>
public class C9_L04_V9 : SoundingGrid<C9_L04_V9_ContentGroup>
{
    public string[] asked = [];

    protected override void Ask() => Say(asked[sectionNo]);

    protected override Steps Reward()
    {
        yield return HeardOut(0);
        yield return Run(base.Reward());
    }
}

/// <summary>A question, and who is meant.</summary>
public class C9_L04_V8_ContentGroup
{
    public string Content = "", rightAnswer = "";
    public Clip? ContentClip;
}

/// <summary>What somebody says when he is meant, and when he isn't.</summary>
public class C9_L04_V8_RightWrongGroup
{
    public string rightString = "", wrongString = "";
    public Clip? rightClip, wrongClip;
}

/// <summary>Whose replies these are.</summary>
public sealed class CharacterNum : Component
{
    public int characterNum;
}

/// <summary>Everybody answers for himself, and after a mistake the question is asked again. Who knows the answer needn't wait for its end.</summary>
public class C9_L04_V8 : ClickedAnswers
{
    public C9_L04_V8_ContentGroup[] contentGroupList = [];
    public C9_L04_V8_RightWrongGroup[] rightWrongGroupList = [];

    protected override int SectionCount => contentGroupList.Length;

    protected override string Answer => contentGroupList[sectionNo].rightAnswer;

    protected override bool Interrupts => true;

    protected override Steps IPlayContent(int order)
    {
        isCanClick = true;
        yield return Narrate(contentGroupList[order].Content, contentGroupList[order].ContentClip);
    }

    C9_L04_V8_RightWrongGroup RepliesOf(Node t) => rightWrongGroupList[t.Get<CharacterNum>()!.characterNum];

    protected override Steps Praise(Node t)
    {
        t.Child("right")?.Show();
        if (RepliesOf(t) is { rightClip: { } clip } replies) yield return Narrate(replies.rightString, clip);
    }

    protected override Steps Hint(Node t)
    {
        if (RepliesOf(t) is { wrongClip: { } clip } replies) yield return Narrate(replies.wrongString, clip);
        PlayContent(sectionNo);
    }
}
