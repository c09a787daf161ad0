namespace Kestova.Camps;

public sealed class Mydata : LinedPage;

/// <summary>Pages with a clip for each line, or one clip for all of them. One page may be left to what is on it.</summary>
public class JsampleIntro : ToldPages<Mydata>
{
    /// <summary>Each line has a clip of its own.</summary>
    public bool flag;

    /// <summary>How much haste lines are in that share a clip.</summary>
    public float Cdelay = 1;

    /// <summary>The page that isn't told, and has no buttons. Those behind it aren't told either.</summary>
    public int quiz = 100;

    protected override Node? Look => Page.s_obj;

    protected override float Silence => .5f;

    public override IEnumerable<string> Lacks()
    {
        if (Cdelay <= 0) yield return "a Cdelay above 0";
        if (data.Any(page => page.s_obj is null)) yield return "an object for each page";
        if (flag && data.Any(page => page.sound.Length < page.txt.Length)) yield return "a clip for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Tell(Node page) => flag ? Narrate(Page.txt, Page.sound[..Page.txt.Length]) : Share(Page.txt, Page.sound.FirstOrDefault(), Cdelay);

    public override Steps ShowContent()
    {
        if (L_idx < quiz)
        {
            yield return Run(base.ShowContent());
            yield break;
        }
        Buttons(false);
        s_parent!.DestroyChildren();
        s_parent.Brings(Look!);
        Buttons(L_idx > quiz);
    }
}

/// <summary>The animals come to the waterhole. On the first page two friends talk; on the others one voice has several lines.</summary>
public class C9_L07_V1 : ToldPages<C9_L07_V1_Data>
{
    // How much haste the lines of each page are in; those of the first one have clips of their own.
    static readonly float[] haste = [0, .95f, 1, .95f, .9f, .95f, .95f];

    protected override Node? Look => Page.s_obj;

    protected override float Silence => 0;

    protected override Steps Tell(Node page)
    {
        if (L_idx == 1) yield return 1;
        if (L_idx == 0) yield return Run(Narrate(Page.txt, Page.sound));
        else if (L_idx < haste.Length) yield return Run(Share(Page.txt, Page.sound[0], haste[L_idx]));
    }
}

/// <summary>
/// Everybody is looking for a place. One is shown how to find it; then the child brings the others, and sees each of them there from near.
/// "water" is gone when the first one comes.
/// </summary>
public class C9_L07_V2 : CardDragPart
{
    /// <summary>Shows while a right drop is praised, with an entry of <see cref="tran"/> for each question, which gets a copy of who has come.</summary>
    public Node? gg;
    public Node[] tran = [];

    /// <summary>A signpost whose "Txt" names where each question leads.</summary>
    public Node? s_obj;
    public string[] txt = [];

    public override IEnumerable<string> Lacks()
    {
        if (gg is null) yield return "gg";
        if (tran.Length < problems.Length) yield return "a place in tran for each question";
        if (s_obj?.Child("Txt") is null || txt.Length < problems.Length - 1) yield return "s_obj with a \"Txt\" for each question after the first";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(StartTutorial());

    protected override Steps Demonstrate()
    {
        After(1, () => Node.Child("water")?.Hide());
        // He goes there himself.
        After(1.1f, () => firstObj!.Hide());
        return base.Demonstrate();
    }

    public override Steps EndTutorial()
    {
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return Run(base.EndTutorial());
    }

    // The child begins when it likes.
    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = 0;
        Player.ControlNextPanel(false, true, false);
    }

    public override void NextQuestion()
    {
        if (questionNum == 0)
        {
            UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
            UpdatePanel(slotItemList, slotItems, CardDragItemType.Slot);
        }
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        s_obj!["Txt"].Get<Label>()!.Text = txt[questionNum - 1];
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        Log.Info("Click Right");
        var place = tran[questionNum];
        Node[] copies = [Visitor(dragt, dropt), Visitor(dragt, place)];
        yield return Wait.Frame;
        dragt.Hide();
        place.Show();
        gg!.Show();
        var card = dragt.Get<CardIdentifier>()!;
        yield return Narrate(card._rightdescription, card._rightaudio);
        yield return 1.5f;
        foreach (var copy in copies) copy.Destroy();
        place.Hide();
        gg.Hide();
        dragt.Show();
        NextQuestion();
    }

    static Node Visitor(Node card, Node place)
    {
        var copy = card.Copy();
        copy.Touchable = false;
        copy.FillSlot(place);
        return copy;
    }
}

/// <summary>A riddle of this part: its lines share a clip.</summary>
public sealed class DD
{
    public string[] txt = [];
    public Clip? sound;
}

/// <summary>Riddles about who is in the mud. The answer comes up when the last line is over.</summary>
public class C9_L07_V3 : PageByPage
{
    const float Haste = 1.1f;

    /// <summary>The answers, and what is seen of them before.</summary>
    public Node[] obj = [], hidden = [];
    public DD[] data = [];

    protected override int PageCount => data.Length;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length == 0 || obj.Length < data.Length) yield return "riddles in data, and an answer in obj for each";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Leave() => obj[L_idx].Hide();

    public override void Refresh()
    {
        Leave();
        base.Refresh();
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        hidden.ShowOnly(L_idx);
        var riddle = data[L_idx];
        Narrate(null, riddle.sound);
        foreach (var line in riddle.txt)
        {
            Player.ShowDescText(line);
            yield return (riddle.sound?.Length ?? 0) / (riddle.txt.Length * Haste);
        }
        hidden.ShowOnly(-1);
        obj[L_idx].Show();
        yield return 1.5f;
        Buttons(true);
    }
}

/// <summary>The elephant's shower. Nothing keeps its pages apart.</summary>
public class C9_L07_V5 : JsampleIntro
{
    protected override float Silence => 0;
}

/// <summary>Three columns, from the left to the right, fill the three boxes of a sentence.</summary>
public class C9_L07_V6 : OneOfEachRow<C9_L07_V6_Data>
{
    static readonly Column AtTheEdge = new(.78f, .96f, .3f, .5f);

    /// <summary>Copied for the first, the last and the middle words, and for the boxes.</summary>
    public Node? Lm_btn, Rm_btn, Bm_btn, Tm_btn;

    [NotStored] public Node[] TbtnText = [];

    public override IEnumerable<string> Lacks()
    {
        if (new[] { Lm_btn, Rm_btn, Bm_btn, Tm_btn }.Any(b => b?.Child("Txt") is null)) yield return "four buttons, each with a child \"Txt\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init_Screen()
    {
        Buttons(false);
        s_parent!.DestroyChildren();
        btnText = [];
        mData = s_parent.Brings(Page.s_obj!);
        yield return .5f;
        Offer(AtTheEdge, Lm_btn!, Page.text);
        TbtnText = [.. Enumerable.Range(0, 3).Select(i => Tm_btn!.CopyInto(s_parent, .24f + i * .2f, 0, .23f + (i + 1) * .2f, .08f))];
        foreach (var box in TbtnText) box.Size = Tm_btn!.Size;
        yield return Run(Mark(0));
    }

    // The box that comes next blinks.
    Steps Mark(int box)
    {
        TbtnText[box].Hide();
        yield return .1f;
        TbtnText[box].Show();
    }

    void Fill(int box) => TbtnText[box]["Txt"].Get<Label>()!.Text = Word(box);

    public override Steps Sec_Screen()
    {
        Fill(0);
        Offer(AtTheEdge, Bm_btn!, Page.text1);
        yield return Run(Mark(1));
    }

    public override Steps Third_Screen()
    {
        Fill(1);
        Offer(AtTheEdge, Rm_btn!, Page.text2);
        yield return Run(Mark(2));
    }

    public override Steps Final()
    {
        Fill(2);
        TakeWords();
        mData!.Child("right")?.Show();
        yield return Narrate(null, Spoken($"{Word(0)} {Word(1)} {Word(2)}.", voice));
        yield return 1;
        Next();
    }
}

public sealed class C9_L07_V6_Data : ThreeWordRows;

/// <summary>A rhyme in fifteen lines, each for its own time. "obj" shows its pictures, and begins anew with it.</summary>
public class C9_L07_V7 : C2_Level
{
    public static readonly float[] Seconds = [2.5f, 1, 1, 2.5f, 2, 2, 1, 1.5f, 1.5f, 2, 1, 1, 2, 1, 2];

    public Node? obj;
    public string[] txt = [];

    /// <summary>The tune to which the lines are sung.</summary>
    public Clip? sound;

    IEnumerable<(string Line, float Seconds)> Lines => txt.Zip(Seconds);

    // Sung ahead, no line comes late.
    protected override void OnStart()
    {
        Sounds.Current.Prepare(Voices.Select(v => v.Clip.Name));
        Begin(ShowContent());
    }

    IEnumerable<(float At, Clip Clip)> Voices => sound is null ? [] : SpokenSong.VoicesOf(sound, Lines, voice);

    public Steps ShowContent()
    {
        Buttons(false);
        // The first picture stands while the tune is still being made, but no child waits longer than that.
        const float patience = 3;
        var (made, since) = (Sounds.Current.Prepare([sound?.Name ?? ""]), World.Time);
        do yield return Wait.Frame;
        while (!made.IsCompleted && World.Time < since + patience);
        _audioSource.Volume = SpokenSong.Softly;
        _audioSource.Stop();
        _audioSource.PlayOnce(sound);
        if (Node.Child("singer") is { } singer) singer.Destroy();
        var voices = Node.Add(new Node("singer"));
        Run(SpokenSong.SingAlong(voices.Add(new Speaker()), Voices));
        var due = World.Time;
        foreach (var (line, seconds) in Lines)
        {
            Player.ShowDescText(line);
            yield return (float)((due += seconds) - World.Time);
        }
        Buttons(true);
    }

    public override void Next() => FinishPart();

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        obj?.Hide();
        obj?.Show();
        Begin(ShowContent());
    }
}

/// <summary>Cards that may be tapped while their question is still being asked.</summary>
public class C9_L07_V8 : CardQuizPart;

/// <summary>Eight sentences to build.</summary>
public class C9_L07_V9() : WordByWord<C9_L07_V9_Data>(125, 8), IFindsWords
{
    int IFindsWords.Found => count;

    protected override Column Place(int words) => new(.7f, .9f, .23f, .4f);
}

public sealed class C9_L07_V1_Data : LinedPage;

/// <summary>Lines without a page.</summary>
public sealed class C9_L07_V3_Data
{
    public string[] txt = [];
    public Clip? sound;
}

public sealed class C9_L07_V9_Data : WordRow;

/// <summary>A question is answered in three words: who, "is" or "are", and how.</summary>
public class C9_L07_V4 : OneOfEachRow<C9_L07_V4_Data>
{
    /// <summary>What stands in <c>question2</c> when nothing leads in to the question.</summary>
    public const string NoLeadIn = "xxx";

    // It is in every finished sentence, and has no button in the first row.
    const int Verb = 4;

    /// <summary>Copied for each word.</summary>
    public Node? m_btn;

    /// <summary>The sentence so far, and as it will be.</summary>
    [NotStored] public string str = "", str1 = "";

    public override IEnumerable<string> Lacks()
    {
        if (data.Any(page => page.text.Length <= Verb)) yield return "five entries in the first row of each page";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init_Screen()
    {
        str = str1 = "";
        s_parent!.DestroyChildren();
        btnText = [];
        Buttons(false);
        mData = s_parent.Brings(Page.s_obj!);
        var leadsIn = Page.question2 != NoLeadIn;
        var clip = Narrate(leadsIn ? Page.question2 : null, Page.sound);
        if (leadsIn) yield return (Page.sound?.Length ?? 0) * 3 / 5;
        Player.ShowDescText(Page.question);
        Offer(new(.7f, .9f, .24f, .4f * (Page.text.Length - 1) / Page.text.Length), m_btn!, Page.text[..^1]);
        yield return clip;
    }

    public override Steps Sec_Screen()
    {
        str = Word(0);
        str1 = $"{str} {Page.text[Verb]}";
        Player.ShowDescText(str);
        Offer(new(.7f, .9f, .24f, .2f), m_btn!, Page.text1);
        yield break;
    }

    public override Steps Third_Screen()
    {
        str += " " + Word(1);
        Player.ShowDescText(str);
        Offer(new(.7f, .9f, .24f, .32f), m_btn!, Page.text2);
        yield break;
    }

    public override Steps Final()
    {
        TakeWords();
        str1 += $" {Word(2)}.";
        mData!.Child("right")?.Show();
        yield return Narrate(str1, Page.audio);
        Next();
    }
}

public sealed class C9_L07_V4_Data : AskedWordRows
{
    public string question2 = "";
}
