namespace Kestova.Camps;

/// <summary>A talk that begins when its scene has been seen for a while; nobody's mouth is shown or hidden.</summary>
public class CustomDelayTalkPart : TalkPart
{
    /// <summary>Seconds before the first section.</summary>
    public float delay;

    protected override void OnStart()
    {
        Buttons(false);
        Run(Init());
    }

    public override Steps Init()
    {
        yield return delay;
        Section?.Show();
        Run(PlayTalk(sectionNo));
    }

    public override Steps PlayTalk(int order)
    {
        yield return Run(Narrate(talks[order].contentList, talks[order].clipList));
        if (talks[order].keepPlaying) Next();
        else Buttons(true);
    }
}

/// <summary>A card's way home.</summary>
public class C8_L09_V3 : IntroModel;

/// <summary>
/// A crossword. The child chooses a word, hears about it, and brings its letters; each goes back and can be used again. An answer names the letter, its box,
/// and one or two words: "S,box 3,1,4".
/// </summary>
public class C8_L09_V7 : C8_L01_V7, ISpelling
{
    /// <summary>So many boxes have their letters, and so many make the whole crossword.</summary>
    [NotStored] public int filledSlotCount;
    public int totalSlotCount = 48;

    /// <summary>Which words are whole?</summary>
    [NotStored] public Dictionary<string, bool> completedWords = [];

    [NotStored] public HashSet<string> filledSlots = [];

    /// <summary>What is said when a word is whole.</summary>
    public string[] replies = [];
    public Clip?[] replyClips = [];

    /// <summary>So many words cross on each sheet.</summary>
    public const int OnASheet = 3;

    /// <summary>
    /// The next sheet comes when all words of one are whole. Its child "seen" has a page to choose on, and two for each word: where it is missed, and what comes of it;
    /// on its "table" lie the boxes and "letters" of the word that is chosen.
    /// </summary>
    public Node[] sheets = [];

    int sheet;

    readonly Dictionary<Node, Vector2> homes = [];

    // Letters, boxes and words of all questions.
    IEnumerable<string[]> Answers => problems.Select(p => p._answer.Split(','));

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length < totalSlotCount) yield return $"an answer for each of its {totalSlotCount} boxes";
        if (replies.Length < contentList.Length || replyClips.Length < contentList.Length) yield return "a reply and its clip for each word";
        if (sheets.Length * OnASheet < contentList.Length) yield return $"a sheet for every {OnASheet} words";
        foreach (var lack in sheets.Without("seen").Concat(sheets.Without("table")).Concat(base.Lacks())) yield return lack;
    }

    protected override void OnStart()
    {
        completedWords = Enumerable.Range(1, contentList.Length).ToDictionary(i => $"{i}", _ => false);
        Open(0);
        base.OnStart();
    }

    void Open(int next)
    {
        sheet = next;
        sheets.ShowOnly(sheet);
        sheets[sheet]["seen"].Children.ShowOnly(0);
        sheets[sheet]["table"].Hide();
        Node["ButtonPanel"].Show();
        LayWords(null);
    }

    // What is missing still: large, and at the edge while one of it is written, so that another word can be chosen first.
    void LayWords(Node? chosen)
    {
        var waiting = 0;
        foreach (var (i, word) in Node["ButtonPanel"].Children.Index())
        {
            homes.TryAdd(word, word.Position);
            word.Active = i / OnASheet == sheet && word != chosen && !completedWords[$"{i + 1}"];
            (word.Position, word.Scale) = chosen is null ? (homes[word], Vector2.One) : (new(872, 170 - (word.Active ? waiting++ : 0) * 165), new(.32f));
            word["plate"].Active = chosen is not null;
        }
    }

    /// <summary>The child comes to where the word is missed. Only its letters lie there.</summary>
    public override void OnButtonClick(Node b)
    {
        if (!canClick) return;
        base.OnButtonClick(b);
        LayWords(b);
        sheets[sheet]["seen"].Children.ShowOnly(1 + Choice(b).Index % OnASheet * 2);
        sheets[sheet]["table"].Show();
        var way = highlightTrans[Choice(b).Index].Children;
        foreach (var light in way) Array.Find(slotItemList, place => place.Name == light.Name)!.Position = light.Position;
        var homes = Missing();
        foreach (var (i, home) in homes.Index()) home.Position = new(way.Average(light => light.Position.X) + (i - (homes.Length - 1) / 2f) * (home.Width + 14), home.Position.Y);
    }

    // Letters that the word needs no more are gone, so what is left tells what is missing.
    Node[] Missing()
    {
        var letters = Answers.Where(a => a.Skip(2).Contains(currentIndex) && !filledSlots.Contains(a[1])).Select(a => a[0]).ToHashSet();
        var homes = sheets[sheet]["table"]["letters"].Children;
        foreach (var home in homes) home.Active = letters.Contains(home.Name[^1..]);
        return [.. homes.Where(home => home.Active)];
    }

    protected override (string Name, int Index) Choice(Node button) => button.Get<WordButton>() is { } word ? (word.id, word.index) : base.Choice(button);

    protected override Steps Filled(Node place)
    {
        if (!filledSlots.Add(place.Get<CardIdentifier>()!._identifier)) yield break;
        Missing();
        var isLast = ++filledSlotCount == totalSlotCount;
        string[] open = [.. completedWords.Keys.Where(w => !completedWords[w])];
        CheckWordCompletion();
        if (Array.FindLast(open, w => completedWords[w]) is { } whole) yield return Run(Comes(int.Parse(whole) - 1));
        if (isLast) Run(AllSlotsComplete());
    }

    // What is written comes to life and has the stage to itself. When nothing is left to write, the next sheet comes.
    Steps Comes(int word)
    {
        Node["ButtonPanel"].Hide();
        yield return .7f;
        sheets[sheet]["seen"].Children.ShowOnly(2 + word % OnASheet * 2);
        sheets[sheet]["table"].Hide();
        yield return Narrate(replies[word], replyClips[word]);
        yield return .8f;
        if (filledSlotCount == totalSlotCount) yield break;
        var isDone = completedWords.Values.Skip(sheet * OnASheet).Take(OnASheet).All(whole => whole);
        Open(isDone ? sheet + 1 : sheet);
    }

    public bool Wants(Node card, Node place) =>
        place.Child("right") is { Active: false }
        && card.Get<CardIdentifier>() is { _identifier: var letter }
        && place.Get<CardIdentifier>() is { _identifier: var name }
        && Answers.Any(a => a[0] == letter && a[1] == name && a.Skip(2).Contains(currentIndex));

    public void CheckWordCompletion()
    {
        foreach (var word in completedWords.Keys.Where(w => !completedWords[w]).ToList())
        {
            if (!Answers.Where(a => a.Skip(2).Contains(word)).All(a => filledSlots.Contains(a[1]))) continue;
            completedWords[word] = true;
            PlayWordCompletionEffect(word);
        }
    }

    public void PlayWordCompletionEffect(string wordId) => Run(FlashHighlight(highlightTrans[int.Parse(wordId) - 1]));

    static Steps FlashHighlight(Node highlight)
    {
        for (var i = 0; i < 6; i++)
        {
            highlight.Active = i % 2 > 0;
            yield return .1f;
        }
    }

    public Steps AllSlotsComplete()
    {
        yield return 1.5f;
        Run(CorrectAnswer());
    }

    protected override void Scored() => FinishPart();
}

public class C8_L09_V4() : AskedGrid(-1, 1, 11, 10, 9, 12, 13, 0, 8, 6, 4, 3, 5, 2, 9, 14);

/// <summary>Nobody reads these questions aloud: they are only seen, and can be answered at once.</summary>
public class C8_L09_V2 : IntroNextSelectPart
{
    /// <summary>So many answers in a row are of one kind, and lie there together.</summary>
    public int ofAKind;

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        if (ofAKind == 0) return;
        var answers = Node["ButtonPanel"].Children;
        var kind = answers.First(a => a.Name == Current!._answer).Index / ofAKind;
        foreach (var answer in answers) answer.Active = answer.Index / ofAKind == kind;
    }

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        canClick = true;
        Player.ShowDescText("");
        yield return .1f;
    }
}

/// <summary>A hint comes before the question is said again.</summary>
public class C8_L09_V8 : RepliedCards
{
    public override Steps ClickWrong(Node t)
    {
        Begin(Hint(t));
        yield break;
    }

    Steps Hint(Node t)
    {
        var (mine, question) = (Round, Current!);
        ShowWrongSign2(t.Child("wrong"));
        if (question._questionText is not null) yield return Narrate(question._wrongDescription ?? question._questionText, question._wrongAudio);
        yield return Narrate(question._questionText, question._questionAudio);
        if (mine == Round) WrongAnswer();
    }
}
