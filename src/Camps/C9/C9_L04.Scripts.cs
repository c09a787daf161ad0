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

/// <summary>Seven lines over one clip for each section, and a picture for each line. After the sections there is a silent one.</summary>
public class C9_L04_V6 : Part
{
    const int Lines = 7;

    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo;

    int SectionCount => contentList.Length / Lines;

    Node Section => Node["Main"][sectionNo];

    public override int Present => sectionNo;

    public override IEnumerable<string> Lacks()
    {
        if (clipList.Length < SectionCount) yield return "a clip for each section";
        if (Node.Child("Main") is not { } main || main.Children.Count <= SectionCount) yield return "\"Main\" with a child for each section, and one more";
        else if (main.Children.Take(SectionCount).Any(section => section.Children.Count < Lines)) yield return $"{Lines} pictures in each section";
    }

    protected override void OnStart() => Begin(PlayContent());

    public virtual Steps PlayContent()
    {
        Section.Show();
        // Each line has as much of the clip as it has letters.
        if (sectionNo < SectionCount) yield return Run(Narrate(contentList[(sectionNo * Lines)..((sectionNo + 1) * Lines)], [clipList[sectionNo]], byLetters: true, each: line => Section[line].Show()));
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
        if (sectionNo < SectionCount) foreach (var picture in Section.Children.Take(Lines)) picture.Hide();
        sectionNo = Math.Max(0, section);
        Begin(PlayContent());
    }
}

/// <summary>A form that the child reads: whatever it writes is right, but no field may stay empty. "button" hands it in, and what was written is seen.</summary>
public class C9_L04_V7 : Part
{
    public bool canClick;
    public InputField[] inputs = [];
    public Clip? wrongClip;

    /// <summary>For each field what somebody might write, and the picture that shows it.</summary>
    public string[] examples = [];
    public Node[] seen = [];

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
                seen[i]["text"].Get<Label>()!.Text = text;
                seen[i].Active = !IsEmpty(field);
            });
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
