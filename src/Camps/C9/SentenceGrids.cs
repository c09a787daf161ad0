namespace Kestova.Camps;

/// <summary>A sentence in its words, each with the blank that goes before it, and the picture that belongs to it.</summary>
public abstract class SentenceInWords
{
    public string[] Content = [];
    public Node? pictureObject;
}

/// <summary>
/// Sentences are built from their words, which lie mixed in "Grid1" beside a picture. A wrong tap shows which word comes next.
/// </summary>
public abstract class SentenceGrid<TSentence> : QuizPart where TSentence : SentenceInWords
{
    /// <summary>Copied for each word. It calls <see cref="OnClickItem"/> and shows its word on the child "text".</summary>
    public Node? itemObject;

    public TSentence[] contentGroupList = [];
    public int sectionNo;

    /// <summary>What is built already, and the number of the word that comes next.</summary>
    [NotStored] public string deskText = "";
    [NotStored] public int itemIndex;

    /// <summary>The cards of the present sentence in the order of its words.</summary>
    [NotStored] public Node[] itemObjectList = [];

    // Each word is a question of its own.
    protected override int Matter => sectionNo * 100 + itemIndex;

    protected override int QuestionCount => contentGroupList.Length;

    protected override int Points => 125;

    string[] Words => contentGroupList[sectionNo].Content;

    protected bool IsWhole => itemIndex == Words.Length;

    public override IEnumerable<string> Lacks()
    {
        if (itemObject?.Child("text") is null) yield return "itemObject with a child \"text\"";
        if (Node.Child("Grid1") is null) yield return "a child \"Grid1\"";
        if (contentGroupList.Length == 0 || contentGroupList.Any(s => s.Content.Length == 0)) yield return "sentences with words";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>The counter comes. The first sentence can be built meanwhile.</summary>
    protected abstract Steps Opening();

    /// <summary>A sentence is built and counted.</summary>
    protected abstract Steps Reward();

    public override Steps Init()
    {
        _score = _clickWrongCount = 0;
        questionNum = -1;
        isStart = true;
        GridInit(0);
        if (partType != Type.quiz) yield break;
        yield return Run(Opening());
        Buttons(false);
    }

    public void GridInit(int num)
    {
        (sectionNo, itemIndex, deskText, canClick) = (num, 0, "", true);
        itemObjectList = new Node[Words.Length];
        foreach (var word in GenerateRandomNum(Words.Length))
        {
            var card = itemObjectList[word] = itemObject!.Copy(Node["Grid1"]);
            card["text"].Get<Label>()!.Text = Words[word].Trim();
            card.Show();
        }
        if (num > 0) contentGroupList[num - 1].pictureObject?.Hide();
        contentGroupList[num].pictureObject?.Show();
        Ask();
    }

    /// <summary>A sentence is wanted.</summary>
    protected virtual void Ask() => Player.ShowDescText("?");

    // Each number takes the next free place from a chosen one on.
    int[] GenerateRandomNum(int range)
    {
        var places = new int[range];
        Array.Fill(places, -1);
        for (var i = 0; i < range; i++)
        {
            var place = (int)(World.Random.NextSingle() * (range - 1));
            while (places[place] >= 0) place = (place + 1) % range;
            places[place] = i;
        }
        // Who always begins at the top, or in the middle, comes to the last word first.
        var (last, begins) = (Array.IndexOf(places, range - 1), sectionNo % 2 * (range - 1) / 2);
        (places[last], places[begins]) = (places[begins], places[last]);
        return places;
    }

    public void OnClickItem(Node t)
    {
        if (canClick) Run(IsNext(t) ? ClickRight(t) : ClickWrong(t));
    }

    protected override bool? IsRight(Node choice) => !IsWhole && itemObjectList.Contains(choice) ? IsNext(choice) : null;

    bool IsNext(Node card) => card["text"].Get<Label>()!.Text == Words[itemIndex].Trim();

    public virtual Steps ClickRight(Node t)
    {
        t.Hide();
        Add();
        if (IsWhole) Run(CorrectAnswer());
        yield break;
    }

    public Steps ClickWrong(Node t)
    {
        canClick = false;
        if (t.Child("wrong") is { } sign) ShowWrongSign(sign);
        yield return .5f;
        itemObjectList.First(card => card.Active && IsNext(card)).Hide();
        Add();
        yield return .5f;
        canClick = true;
        // A word that occurs twice may have been the last one.
        if (IsWhole) Run(CorrectAnswer());
        else WrongAnswer();
    }

    // Each word is heard, and in the end the whole sentence.
    protected void Add()
    {
        var word = Words[itemIndex++];
        deskText += word;
        Strides.Go(contentGroupList[sectionNo].pictureObject, itemIndex, Words.Length, word);
        Narrate(IsWhole ? deskText : deskText + "?", Spoken(IsWhole ? deskText : word.Trim(), voice));
    }

    public override Steps CorrectAnswer()
    {
        Close();
        contentGroupList[sectionNo].pictureObject?.Child("right")?.Show();
        yield return .5f;
        AddPoints();
        yield return Run(Reward());
        NextQuestion();
    }

    public override void NextQuestion()
    {
        foreach (var card in itemObjectList) card.Destroy();
        itemObjectList = [];
        _clickWrongCount = 0;
        if (sectionNo + 1 == contentGroupList.Length) FinishPart();
        else GridInit(sectionNo + 1);
    }
}

/// <summary>Two sounds open the quiz and greet each sentence.</summary>
public abstract class SoundingGrid<TSentence> : SentenceGrid<TSentence> where TSentence : SentenceInWords
{
    public Clip? rightClip1, rightClip2;

    protected override Steps Opening()
    {
        if (Player.Counter is { } counter)
        {
            if (counterTargetPos is not null) counter.targetVec = counterTargetPos.LocalPosition;
            counter.ResetAnimation();
        }
        yield return Run(Reward());
    }

    protected override Steps Reward()
    {
        if (partType != Type.quiz) yield break;
        yield return Narrate(null, rightClip1, cut: false);
        yield return Narrate(null, rightClip2, cut: false);
    }

    public override Steps ClickRight(Node t)
    {
        t.Hide();
        Add();
        if (!IsWhole) yield break;
        Close();
        yield return .5f;
        Run(CorrectAnswer());
    }
}

/// <summary>Words one below the other, as large as there is room for them. Those that are gone leave their places empty, so that no other one slips under the finger.</summary>
public sealed class ColumnOfWords : Layout
{
    const float Low = 104, High = 148, Margin = 64;

    public override void Arrange()
    {
        var words = Node.Children;
        var height = Math.Clamp(Node.Height / Math.Max(1, words.Count) - Spacing.Y, Low, High);
        foreach (var (line, word) in words.Index())
        {
            var letters = word["text"].Get<Label>()!;
            var width = new Label(letters.Text, 1) { Weight = letters.Weight }.Measure().X;
            letters.FontSize = Math.Min(height * .56f, (Node.Width - Margin) / width);
            word.Size = new(Math.Max(130, width * letters.FontSize + Margin), height);
            word.Position = new(0, ((words.Count - 1) / 2f - line) * (height + Spacing.Y));
        }
    }
}

static class SentenceGrids
{
    /// <summary>A closing quiz of such sentences on pages that fill the stage, with the words at their right edge. When a sentence is whole, it happens. "How long/is/a whale?" has words that stay together.</summary>
    public static Node OnPages<T>(SentenceGrid<T> part, Place place, Grows grows, params IReadOnlyList<(string Sentence, Node Page, Node Then)> sentences)
        where T : SentenceInWords, new()
    {
        part.contentGroupList =
        [
            .. sentences.Select(s => new T
            {
                Content = [.. s.Sentence.Split(s.Sentence.Contains('/') ? '/' : ' ').Select((word, i) => i == 0 ? word : " " + word)],
                pictureObject = Later(Sentences.OnStage(s.Page, s.Then)),
            }),
        ];
        part.itemObject = Later(Group("word", 0, 0, 200, 104,
            new Shape { Radius = 36, Shadow = 10 },
            new Node("text") { With = { new Label("", 58) { Weight = 800, Touchable = false } } }.Fill(),
            WrongSign(90)));
        part.itemObject.Calls(part.OnClickItem);
        return WithCounter(On(place, Scene(part,
        [
            .. part.contentGroupList.Select(s => s.pictureObject),
            part.itemObject,
            Group("Grid1", 740, -20, 400, 800, new ColumnOfWords { Spacing = new(0, 8) }),
        ])), part, grows).AtTheEdge();
    }

    /// <summary>What grows stands at the left edge, and leaves the picture free.</summary>
    public static Node AtTheEdge(this Node scene)
    {
        scene["growing"].Position = new(-800, -400);
        return scene;
    }
}
