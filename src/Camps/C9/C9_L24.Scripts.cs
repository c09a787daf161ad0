namespace Kestova.Camps;

public class C9_L24_V4 : LetterGridShip
{
    /// <summary>Asks what happens in the picture. Of all the pieces four lie there now: the one that the answer begins with among others, and its ending.</summary>
    public void Asks(string line)
    {
        var word = data[L_idx].txt;
        var other = data[(L_idx + 3) % (data.Length - 1)].txt[0];
        List<string> begins = L_idx % 2 == 0 ? [other, "happy"] : ["happy", other];
        // No row is the right one more often than the others.
        begins.Insert((L_idx * 2 + L_idx / 3 + 1) % 3, word[0]);
        foreach (var piece in btn_sel)
        {
            var text = piece["text"].Get<Label>()!;
            var row = begins.IndexOf(text.Text);
            piece.Active = row >= 0 || text.Text == word[1];
            if (text.Text == word[1]) text.Color = Color.Red;
            piece.AnchorMin = row < 0 ? new(.68f, -.05f) : new(.3f, .386f - row * .136f);
            piece.AnchorMax = piece.AnchorMin + new Vector2(row < 0 ? .22f : .35f, .12f);
        }
        Say(line);
    }

    /// <summary>Only the whole word is left, and what happens is read as well as heard.</summary>
    public void Tells(string line)
    {
        foreach (var piece in btn_sel) piece.Hide();
        blank[^1]["text"].Get<Label>()!.Color = Color.Red;
        Player.ShowDescText(line);
    }

    /// <summary>The ship comes only when it is hit.</summary>
    public override void OnClick_Sel_Btn()
    {
        var hits = totalWrongCount;
        base.OnClick_Sel_Btn();
        if (totalWrongCount > hits && btn_sel.Length > 0) m_ship!.MoveLocalTo(new(-800, 280), .5f);
    }
}

/// <summary>What waits in its picture comes as soon as the word is whole, and nothing lies before it any more.</summary>
public sealed class HappensWhenSpelled : Component
{
    public string Asked = "", Said = "";

    protected override void OnShown() => Node.Above<C9_L24_V4>()?.Asks(Asked);

    protected override void OnFrame()
    {
        if (Node.Above<C9_L24_V4>() is not { } part || part.data.ElementAtOrDefault(part.L_idx) is not { } word || part.t_idx < word.txt.Length) return;
        var waiting = Node.AllBelow<WaitsForWord>().Where(w => !w.Node.Active).ToArray();
        if (waiting.Length == 0) return;
        foreach (var waits in waiting) waits.Node.Show();
        part.Tells(Said);
    }
}

/// <summary>Things are told one by one, some of them beside the one before; then all come back, and the child taps what it hears.</summary>
public class C9_L24_V5 : C2_Level
{
    // These come as the second one of a pair.
    static readonly int[] seconds = [1, 5, 7, 9, 11];

    /// <summary>The first children of the part. Each has its number.</summary>
    public Node[] obj = [];
    public string[] words = [];
    public Clip?[] sound = [];

    public int L_idx;

    public override int Present => L_idx;

    /// <summary>All are told, and now they are asked for.</summary>
    [NotStored] public bool flag;

    public int row, column;

    /// <summary>Points at the first one.</summary>
    public Node? cursor;

    public override IEnumerable<string> Lacks()
    {
        if (words.Length != obj.Length || sound.Length != obj.Length || row * column < obj.Length) yield return "a word, a clip and a place for each thing";
        for (var i = 0; i < obj.Length; i++)
            if (Node.Child(i) != obj[i] || obj[i].Get<C_Btn_Sel>()?.idx != i) yield return $"\"{obj[i].Name}\" as its child {i}, with that number";
    }

    protected override void OnStart() => Begin(ShowContent());

    void Tell() => Narrate(words[L_idx], sound[L_idx]);

    public Steps ShowContent()
    {
        Buttons(false);
        foreach (var (i, thing) in obj.Index()) thing.Active = flag || i == L_idx || i == L_idx - 1 && seconds.Contains(L_idx);
        Tell();
        if (!flag)
        {
            Buttons(true);
            yield break;
        }
        foreach (var (i, thing) in obj.Index())
        {
            var (x, y) = (i % column, i / column);
            thing.AnchorMin = new(.85f - .7f * (x + 1) / column, .9f - .8f * (y + 1) / row);
            thing.AnchorMax = new(.85f - .7f * x / column, .9f - .8f * y / row);
            (thing.Position, thing.Size) = (Vector2.Zero, Vector2.Zero);
        }
        if (cursor is null) yield break;
        cursor.Show();
        yield return cursor.MoveTo(obj[0], 1);
        yield return 1;
        cursor.Hide();
    }

    public override void OnClick_Sel_Btn()
    {
        if (!flag || L_idx >= obj.Length) return;
        if (sel_Idx != L_idx) obj[sel_Idx].Get<C_Btn_Sel>()!.Wrong_Disappear();
        else if (++L_idx < obj.Length) Tell();
        else FinishPart();
    }

    public override void Next()
    {
        if (flag) return;
        if (++L_idx == obj.Length) (L_idx, flag) = (0, true);
        Begin(ShowContent());
    }

    public override void Previous()
    {
        if (L_idx > 1) Go(L_idx - 1);
        else Refresh();
    }

    public override void Refresh() => Player.RepeatPart();

    void Go(int thing)
    {
        L_idx = thing;
        Begin(ShowContent());
    }
}

/// <summary>When all come back they don't stand in the order in which they are asked for, but for the first one, to which a finger points.</summary>
public sealed class MixesThem : Component
{
    bool mixed;

    protected override void OnFrame()
    {
        if (Node.Above<C9_L24_V5>() is not { } part || part.flag == mixed) return;
        mixed = part.flag;
        if (!mixed) return;
        var places = part.obj.Select(thing => (thing.AnchorMin, thing.AnchorMax)).ToArray();
        for (var i = 1; i < places.Length; i++) (part.obj[i].AnchorMin, part.obj[i].AnchorMax) = places[1 + i * 5 % 11];
    }
}

/// <summary>Has a page for each thing, which is there while that is told.</summary>
public sealed class ShowsTold : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        var part = Node.Above<C9_L24_V5>()!;
        var now = part.flag ? Node.Children.Count : part.L_idx;
        if (now != shown) Node.Children.ShowOnly(shown = now);
    }
}

/// <summary>A right drop is told, and only then the next picture and its text come. "answer" holds what is there to drag.</summary>
public class C9_L24_V7 : CardDragPart
{
    /// <summary>For each question what is told after it, its picture, and its text.</summary>
    public string[] txt = [], txt_pro = [];
    public Clip?[] sound = [];
    public Node[] s_obj = [];

    public Label? _problem;
    public Node? s_parent;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || _problem is null || Node.Child("answer") is null) yield return "s_parent, a text for the problem, and \"answer\"";
        if (new[] { txt.Length, txt_pro.Length, sound.Length, s_obj.Length }.Any(count => count != problems.Length))
            yield return "a story, a text and a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        Run(showcontent());
        Run(CorrectAnswer());
        yield return 1;
    }

    public Steps showcontent()
    {
        var mine = Round;
        Node["answer"].Hide();
        yield return Narrate(txt[questionNum], sound[questionNum]);
        if (mine != Round) yield break;
        NextQuestion();
        if (questionNum >= txt.Length) yield break;
        s_parent!.DestroyChildren();
        s_obj[questionNum].Copy(s_parent).Show();
        _problem!.Text = txt_pro[questionNum];
        Node["answer"].Show();
    }

    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
    }

    public override void Next()
    {
        Buttons(false);
        if (questionNum < s_obj.Length) Run(showcontent());
        else FinishPart();
    }
}

public sealed class C9_L24_V8_data : LinedPage;

/// <summary>What a card says when it is the right one for a question.</summary>
public sealed class CardAnswer
{
    public int questionNum;
    public string answerText = "";
    public Clip? answerAudio;
}

/// <summary>A card that may answer several questions, each in other words.</summary>
public sealed class C9_L24_V8_Card
{
    public string identifier = "";
    public CardAnswer[] answerList = [];
    public string wrongAnswerText = "";
    public Clip? wrongAnswerAudio;
}

/// <summary>Who is tapped answers: with its own words for each question, or with those for a mistake, after which the question comes again.</summary>
public class C9_L24_V8 : QuizPart
{
    public C9_L24_V8_Card[] cards = [];
    public Node[] cardTransList = [];

    public override IEnumerable<string> Lacks()
    {
        if (cardTransList.Length < cards.Length) yield return "something to tap for each card";
        foreach (var (i, question) in problems.Index())
            if (AnswerTo(i) is null) yield return $"an answer to \"{question._questionText}\"";
        foreach (var lack in base.Lacks().Concat(cardTransList.Without("right", "wrong"))) yield return lack;
    }

    C9_L24_V8_Card? CardFor(string name) => Array.Find(cards, card => card.identifier == name);

    CardAnswer? AnswerTo(int question) => CardFor(problems[question]._answer)?.answerList.FirstOrDefault(answer => answer.questionNum == question);

    protected override void OnStart()
    {
        UpdatePanel(cardTransList, cards);
        (questionNum, isStart) = (0, true);
        Begin(OnInitialized());
    }

    public void UpdatePanel(Node[] itemlist, C9_L24_V8_Card[] itms)
    {
        foreach (var (item, card) in itemlist.Zip(itms))
        {
            item.Need<TapItemIdentifier>().SetInfo([], card.identifier, 0, card.wrongAnswerAudio, null, card.wrongAnswerText, "");
            item.Calls(buttonCallBack);
        }
        canClick = true;
    }

    public Steps OnInitialized()
    {
        yield return 1.5f;
        yield return Run(ShowNextCard());
    }

    public Steps ShowNextCard()
    {
        Narrate(Current!._questionText, Current._questionAudio);
        yield return Math.Max(0, (Current._questionAudio?.Length ?? 0) - .5f);
        Player.ControlNextPanel(false, false, true);
        canClick = true;
    }

    public void buttonCallBack(Node t)
    {
        Buttons(false);
        if (!canClick || t.Get<TapItemIdentifier>() is not { } tapped) return;
        canClick = false;
        Begin(tapped._identifier == Current!._answer ? CorrectAnswer() : ClickWrong(t));
    }

    public override Steps CorrectAnswer()
    {
        var name = Current!._answer;
        if (Fault(name) is { } fault)
        {
            Log.Error(fault);
            yield break;
        }
        var mark = Array.Find(cardTransList, card => card.Get<TapItemIdentifier>()?._identifier == name)?.Child("right");
        var answer = AnswerTo(questionNum)!;
        mark?.Show();
        yield return Narrate(answer.answerText, answer.answerAudio);
        yield return .2f;
        mark?.Hide();
        if (questionNum + 1 >= problems.Length)
        {
            FinishPart();
            yield break;
        }
        questionNum++;
        yield return Run(ShowNextCard());
    }

    string? Fault(string name) => name == "" ? $"Card identifier is empty for question: {questionNum}"
        : CardFor(name) is null ? $"No card found for identifier: {name}"
        : AnswerTo(questionNum) is null ? $"No answer found for question number: {questionNum}"
        : null;

    public Steps ClickWrong(Node t)
    {
        var tapped = t.Get<TapItemIdentifier>()!;
        t.Child("wrong")?.Show();
        yield return Narrate(tapped._wrong_str, tapped._wrong_clip);
        yield return .2f;
        t.Child("wrong")?.Hide();
        yield return Run(ShowNextCard());
    }

    public override void Refresh()
    {
        Buttons(false);
        Begin(ShowNextCard());
    }
}

public class C9_L24_V9 : TypedSentences
{
    protected override void GiveUpLast() => EndQuiz(_score / 10);
}
