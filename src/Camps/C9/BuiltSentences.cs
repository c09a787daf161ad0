namespace Kestova.Camps;

/// <summary>
/// A sentence in the order of its buttons, and which of them has its first word, its second one … The last record has the medals, and what its two
/// buttons say.
/// </summary>
public abstract class SentenceScreen
{
    /// <summary>The sentence's picture; or the board with "gold", "silver" and "bronze".</summary>
    public Node? s_obj;

    public string[] text = [];
    public Clip?[] sound = [];
    public int[] answer = [];
}

/// <summary>
/// Sentences are built from buttons with words. Every tap shows the next word, but the third wrong one ends the sentence without points.
/// </summary>
/// <param name="points">What a sentence is worth.</param>
public abstract class BuiltSentences<TScreen>(int points) : C2_Level where TScreen : SentenceScreen
{
    const int Result = 10, Forgiven = 2, Whole = 1000;

    /// <summary>Where the counter stands while sentences are built, and beside the medal.</summary>
    public Node? counterTargetPos, finalStartPos;

    /// <summary>The present screen. Screen 10 is that of the medals.</summary>
    public int L_idx;

    public override int Present => L_idx;

    // Each word is a question of its own.
    protected override int Matter => L_idx * 100 + count;

    public TScreen[] data = [];
    public Node? s_parent;

    /// <summary>Copied for each word, and for each button beside the medal.</summary>
    public Node? m_btn, Em_btn;

    [NotStored] public Node[] btnText = [];
    [NotStored] public Node? mData;

    /// <summary>Words that stand there already, wrong taps in this sentence, and the points of all.</summary>
    [NotStored] public int count, wcount, score;

    double mistake;

    /// <summary>The sentence as far as it is built.</summary>
    [NotStored] public string str = "";

    /// <summary>What stands for the words to come.</summary>
    protected virtual string Missing => "";

    TScreen Screen => data[L_idx];

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || new[] { m_btn, Em_btn }.Any(b => b?.Child("Txt") is null || b.Get<C_Btn_Sel>() is null))
            yield return "s_parent, and buttons with a number and a \"Txt\"";
        foreach (var screen in data.Skip(L_idx).Take(Result - L_idx))
            if (screen.answer.Length != screen.text.Length) yield return $"a number for each word of \"{string.Join(' ', screen.text)}\"";
        if (data.ElementAtOrDefault(Result)?.s_obj is { } board)
            foreach (var lack in new[] { board }.Without("gold", "silver", "bronze")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Begin(Init_Screen());
        MoveCounter(counterTargetPos);
    }

    static void MoveCounter(Node? to)
    {
        if (Player.Counter is not { } counter) return;
        if (to is not null) counter.targetVec = to.LocalPosition;
        counter.ResetAnimation();
    }

    public Steps Init_Screen()
    {
        (str, count, wcount) = ("", 0, 0);
        Buttons(false);
        foreach (var old in btnText.Append(mData)) old?.Destroy();
        btnText = [.. Screen.text.Select((word, i) => L_idx < Result ? WordButton(word, i, Screen.text.Length) : Made(
            Em_btn!, word, i, .1f, .2f + .2f * i / Screen.text.Length, .3f,
            .2f + .2f * (i + 1) / Screen.text.Length))];
        // Words lie on it.
        mData = Screen.s_obj!.Copy(s_parent!);
        mData.Index = 0;
        mData.Show();
        Player.ShowDescText(L_idx < Result ? "?" : "");
        if (L_idx < Result) yield break;
        foreach (var (medal, isWon) in new[]
        {
            ("gold", score == Whole),
            ("silver", score == Whole - points),
            ("bronze", score < Whole - points),
        }) mData[medal].Active = isWon;
        // Whoever sees a medal keeps it, even if nobody presses a button any more.
        Player.SaveQuiz(score / 10);
        // It reads nothing while it moves.
        MoveCounter(finalStartPos);
        yield return .5f;
        Player.Counter?.Show(score);
    }

    protected abstract Node WordButton(string word, int i, int of);

    /// <summary>One of a column beside the picture, which is as high as its words need.</summary>
    protected Node InColumn(string word, int i, int of, float right)
    {
        var step = Math.Min(.11f, .62f / of);
        var bottom = .48f + step * (i - of / 2f);
        return Made(m_btn!, word, i, .63f, bottom, right, bottom + step - .014f);
    }

    protected Node Made(Node model, string word, int i, float left, float bottom, float right, float top)
    {
        var button = model.CopyInto(s_parent!, left, bottom, right, top);
        button.Name = word;
        button["Txt"].Get<Label>()!.Text = word;
        button.Get<C_Btn_Sel>()!.idx = i;
        return button;
    }

    public override void OnClick_Sel_Btn()
    {
        if (L_idx < Result) Build();
        else if (btnText.Length > 0) Choose();
    }

    void Build()
    {
        if (count >= Screen.answer.Length || btnText.ElementAtOrDefault(sel_Idx) is not { } tapped) return;
        var next = Screen.answer[count];
        if (sel_Idx != next)
        {
            tapped.Get<C_Btn_Sel>()!.Wrong_Disappear();
            (wcount, mistake) = (wcount + 1, World.LastTouch);
        }
        str += " " + Screen.text[next];
        btnText[next].Destroy();
        count++;
        Strides.Go(mData, count, Screen.answer.Length, Screen.text[next]);
        var isWhole = count == Screen.answer.Length;
        Player.ShowDescText(isWhole ? str : str + Missing);
        // Also with the last word: a sentence either counts or is left.
        if (wcount > Forgiven) Next();
        else if (isWhole)
        {
            // Words that were found by drumming on all of them bring nothing.
            if (wcount == 0 || World.HasRestedSince(mistake)) score += points;
            mData?.Child("right")?.Show();
            Player.Counter?.Show(score);
            Begin(sound_start());
        }
    }

    public Steps sound_start()
    {
        foreach (var clip in Screen.sound)
        {
            yield return Narrate(null, clip);
            yield return .5f;
        }
        Next();
    }

    void Choose()
    {
        foreach (var button in btnText) button.Destroy();
        btnText = [];
        if (sel_Idx == 0) End();
        else if (sel_Idx == 1) Refresh();
    }

    void End() => EndQuiz(score / 10);

    public override void Next()
    {
        if (L_idx + 1 >= data.Length)
        {
            End();
            return;
        }
        L_idx++;
        Begin(Init_Screen());
    }

    public override void Previous()
    {
        L_idx = Math.Max(0, L_idx - 1);
        Begin(Init_Screen());
    }

    public override void Refresh() => Begin(Init_Screen());
}

static class BuiltSentenceScenes
{
    /// <summary>Sentences on pictures that fill the stage, whose words lie in a column; and then the medal. When a sentence is whole, it happens.</summary>
    /// <param name="cheers">Who stands beside the medal.</param>
    /// <param name="first">The number of the first sentence's screen.</param>
    public static Node OnPages<TScreen>(BuiltSentences<TScreen> part,
        Place place, Grows grows, string cheers, int first,
        params IReadOnlyList<(string Sentence, Node Page, Node Then)> sentences)
        where TScreen : SentenceScreen, new()
    {
        part.L_idx = first;
        part.s_parent = Group("screen", 200, 45, 1500, 1150);
        part.m_btn = Later(Button(Color.White, Color.Ink, 56, 0));
        part.Em_btn = Later(Button(Color.Green, Color.White, 50, 9));
        part.data =
        [
            .. Enumerable.Range(0, first).Select(_ => new TScreen()),
            .. sentences.Select((s, number) =>
            {
                var words = WordsOf(s.Sentence);
                var mixed = Sentences.Mixed(words, number, (words.Length - 1) / 2);
                return new TScreen
                {
                    s_obj = Later(Sentences.OnStage(s.Page, s.Then, 200, 45)),
                    text = mixed,
                    answer = [.. words.Select(w => Array.IndexOf(mixed, w))],
                    sound = [Spoken(string.Join(' ', words))],
                };
            }),
            new TScreen { s_obj = Later(Medals(cheers)), text = ["Finish", "Look again"] },
        ];
        (part.counterTargetPos, part.finalStartPos) = (Group("counter to", 621, 462, 0, 0), Group("counter at the end", 420, 330, 0, 0));
        return WithGrowth(On(place, Scene(part,
        [
            part.s_parent,
            part.m_btn,
            part.Em_btn,
            part.counterTargetPos,
            part.finalStartPos,
            // They wait where they will be copied to, so that what grows has its place.
            Group("pictures", 200, 45, 1500, 1150, part.data.Select(d => d.s_obj)),
        ])), grows).AtTheEdge();
    }

    // What belongs together is one button: "South America", or "in_Africa".
    static string[] WordsOf(string sentence) => [.. sentence.Replace("th America", "th_America",
        StringComparison.Ordinal).Split(' ').Select(w => w.Replace('_', ' '))];

    static Node Button(Color colour, Color ink, float letters, float margin)
    {
        var (right, wrong) = (Later("right", AsOne()), WrongSign(60));
        return Group("button", 0, 0, 300, 80,
            new Node("back") { With = { new Shape { Color = colour, Radius = 30, Shadow = 8 } } }.Fill(margin),
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Named("Txt", new Node { With = { new Label("", letters) { Color = ink, Weight = 800, Touchable = false } } }.Fill(4 + margin)),
            right,
            wrong);
    }

    static Node Medals(string cheers) => Panel("result", 220, -20, 760, 560, Color.White, new PopUp(),
        Friend(cheers, -970, Pose.Clap, .85f, -455),
        Medal("gold", "🥇", "Every sentence is right!"),
        Medal("silver", "🥈", "Only one got away."),
        Medal("bronze", "🥉", "Well built! Look once more?"));

    static Node Medal(string name, Sprite picture, string line) => Later(Group(name,
        0, 0, 0, 0,
        Pic(picture, 0, -10, 340),
        Text(line, 52, 0, -225, 700, weight: 800)));
}
