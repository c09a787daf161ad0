namespace Kestova.Camps;

/// <summary>
/// Each question has a picture, and an answer of three words: "Robots,will,cook". There are cards for the first word, for the second and for the third,
/// and each right one adds its word to the line.
/// </summary>
public class C10_L07_V3 : CardQuizPart
{
    const int Words = 3;

    // There is more to come.
    const string Open = " …";

    /// <summary>The answer as far as it is built.</summary>
    public Label? _proanswer;

    /// <summary>A picture for each question, and three sets of cards.</summary>
    public Node[] objarray = [], cardObjarray = [];

    /// <summary>The word that comes next, from 0 on.</summary>
    [NotStored] public int curPage = -1;
    [NotStored] public string[] qstr = [];

    Vector2[] places = [];

    public override IEnumerable<string> Lacks()
    {
        if (_proanswer is null || cardObjarray.Length != Words || objarray.Length < problems.Length)
            yield return "a line to build, three sets of cards, and a picture for each question";
        foreach (var problem in problems)
            if (problem._answer.Split(',') is not { Length: Words }) yield return $"three words in \"{problem._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        (curPage, qstr) = (0, Current!._answer.Split(','));
        objarray.ShowOnly(questionNum);
        cardObjarray.ShowOnly(0);
        _proanswer!.Text = Open;
        MixLastWords();
        base.TellQuestion();
    }

    // A word never lies where the first one of its sentence was.
    void MixLastWords()
    {
        Node[] words = [.. cardObjarray[^1].Children];
        if (words.Length < 4) return;
        if (places.Length == 0) places = [.. words.Select(word => word.Position)];
        foreach (var (i, word) in words.Index()) word.Position = places[(i + 2 * questionNum + 1) % words.Length];
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        Player.ShowDescText("");
        currentCard = card;
        Run(card._identifier == qstr[curPage] ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        canClick = false;
        _proanswer!.Text = string.Join(' ', qstr.Take(++curPage));
        if (curPage < Words)
        {
            _proanswer.Text += Open;
            cardObjarray.ShowOnly(curPage);
            canClick = true;
            yield break;
        }
        Close();
        var mine = Round;
        var page = objarray[questionNum];
        page["asks"].Hide();
        page["then"].Show();
        cardObjarray.ShowOnly(-1);
        yield return Say(_proanswer.Text);
        yield return 1.5f;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        t["wrong"].Show();
        yield return 1;
        t["wrong"].Hide();
        if (mine == Round) canClick = true;
    }
}

public class C10_L07_V4 : C10_L07_V3;

/// <summary>Each question has a picture and cards of its own. "right" is whoever speaks, and shows only then.</summary>
public class C10_L07_V6 : CardQuizPart
{
    public Node[] objarray = [], cardObjarray = [];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(objarray.Length, cardObjarray.Length) < problems.Length) yield return "a picture and cards for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        objarray.ShowOnly(questionNum);
        cardObjarray.ShowOnly(questionNum);
        base.TellQuestion();
    }

    protected override void OnFrame() => PlayMouth();

    public void PlayMouth() => Node.Child("right")?.Active = _audioSource.IsPlaying;
}

/// <summary>
/// Somebody shows round in one large picture, "BG", whose first children light up, each in its section. Then the picture is what questions are about
/// (a child "asked" shows only while its own is open): they have two lines, and only a right card leads on.
/// </summary>
public class C10_L7_V8 : IntroPart
{
    /// <summary>A view for each section, those of the questions as well.</summary>
    public NextState[] state = [];

    /// <summary>So many sections are told. "cards" come with the first question.</summary>
    public int introNo;

    public Card[] cards = [];
    public Node[] cardTransList = [];

    Node Picture => Node["BG"];

    Question? Asked => sectionNo >= introNo ? problems.ElementAtOrDefault(sectionNo - introNo) : null;

    protected override int SectionCount => introNo + problems.Length;

    protected override Node? Section => Node.Child("sections")?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is not { } picture) yield return "a child \"BG\"";
        else foreach (var lack in picture.Children.Take(introNo - 1).Without("focus")) yield return lack;
        if (state.Length < SectionCount || contentList.Length < introNo) yield return "a view for each section, and a line for each that is told";
        foreach (var problem in problems)
            if (!Array.Exists(cards, card => card._identifier == problem._answer)) yield return $"a card \"{problem._answer}\"";
        foreach (var lack in cardTransList.Without("wrong")) yield return lack;
    }

    protected override void OnStart()
    {
        Picture.Zoom = 2;
        Picture.ScaleTo(1, 0).Then(BeginSection);
        UpdatePanel(cardTransList, cards, true);
    }

    public void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick) => cardList.Equip(cards, isAddClick ? OnCardClick : null);

    public override void PlayContent(int order) => Begin(ShowContent());

    public Steps ShowContent()
    {
        SetState(sectionNo);
        Node["cards"].Active = Asked is not null;
        // Questions are asked in the evening.
        Picture.Get<Backdrop>()?.Mood = Asked is null ? Mood.Day : Mood.Evening;
        foreach (var (i, detail) in Picture.Children.Take(introNo - 1).Index())
        {
            detail["focus"].Active = i == sectionNo - 1;
            detail.Child("asked")?.Active = i == sectionNo - introNo;
        }
        if (Asked is not { } question)
        {
            yield return Narrate(contentList[sectionNo], clipList[sectionNo]);
            yield break;
        }
        yield return Narrate(question._questionText, question._questionAudio);
        yield return Narrate(question._extraQuestion, question._extraAudio);
    }

    public void SetState(int index) => state[index].Show(Picture);

    // Only a right card leads on from a question.
    protected override void Told()
    {
        if (Asked is null) Buttons(true);
    }

    public void OnCardClick(CardIdentifier card)
    {
        if (Asked is not { } question) return;
        if (card._identifier == question._answer) Begin(ClickedRight());
        else Run(ClickWrong(card.Node));
    }

    // What has been found happens in the picture before it goes on.
    Steps ClickedRight()
    {
        var mine = sectionNo;
        Node.Child("cards")?.Hide();
        Picture[sectionNo - introNo]["then"].Show();
        yield return HeardOut(2);
        if (mine == sectionNo) Next();
    }

    public Steps ClickWrong(Node t)
    {
        ShowWrongSign(t["wrong"]);
        yield return 1;
    }

    public static void ShowWrongSign(Node wrongSign) => wrongSign.Pulse();

    public override void FinishPart() => Run(SeeAll());

    // Once more one sees the whole city, with all that was found.
    Steps SeeAll()
    {
        SetState(0);
        yield return 3;
        this.ShrinkAway();
    }
}

/// <summary>Its child "right" is whoever speaks, and shows only then.</summary>
public class C10_L07_V7 : AskedAgain
{
    /// <summary>Other tools for each question.</summary>
    public Node[] boxes = [];

    protected override void TellQuestion()
    {
        boxes.ShowOnly(questionNum);
        base.TellQuestion();
    }

    protected override void OnFrame() => PlayMouth();

    public void PlayMouth() => Node.Child("right")?.Active = _audioSource.IsPlaying;
}

public class C10_L07_V9 : GapCards;
