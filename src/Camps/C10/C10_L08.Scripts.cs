namespace Kestova.Camps;

/// <summary>
/// Something has a hole, and the piece that looks the same is dragged onto it. What the question wants is a picture in "Problem", "Left Patterns";
/// the hole has a child for each piece, which shows while the reply is heard.
/// </summary>
public class C10_L08_V3 : CardDragPart
{
    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Problem")?.Child("Left Patterns") is null) yield return "\"Left Patterns\" in \"Problem\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The first question shows how it is done.
    public override Steps StartTutorial()
    {
        yield return 2;
        yield return Narrate(null, problems[0]._questionAudio);
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        Node.Child("Tutorial")?.Hide();
        Node.Child("Problem")?.Show();
        StartQuiz();
        yield break;
    }

    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        if (Current is not null) ShowQuestion();
    }

    public virtual void ShowQuestion()
    {
        foreach (var pattern in Node["Problem"]["Left Patterns"].Children) pattern.Active = pattern.Name == dragname;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        Piece(dragt)?.PutBack();
        var mended = dropt.Child(dragt.Name);
        mended?.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        mended?.Hide();
        if (mine == Round) NextQuestion();
    }

    protected static CardItem? Piece(Node dragged) => dragged.Get<CardItem>();
}

public class C10_L08_V4 : C10_L08_V3;

/// <summary>The first children are scenes in which something is missing. When it comes, whoever lacked it talks: "anim" takes the place of "mouth".</summary>
public class C10_L08_V7 : CardDragPart
{
    Node Stage => Node[questionNum];

    public override IEnumerable<string> Lacks()
    {
        foreach (var lack in Node.Children.Take(problems.Length).Without("BG", "Slot")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        ShowQuestion();
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public void ShowQuestion() => Node.Children.Take(problems.Length).ShowOnly(questionNum);

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var (mine, picture) = (Round, Stage["BG"]);
        Talks(picture, true);
        dropt.Child("right")?.Show();
        dropt.Get<Shape>()?.Enabled = false;
        dragt.Get<DragItem>()?.ReturnInit();
        // Whoever has got it keeps it as long as the reply is heard.
        dragt["face"].Hide();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return 1;
        dragt["face"].Show();
        Talks(picture, false);
        if (mine == Round) NextQuestion();
    }

    static void Talks(Node picture, bool talks)
    {
        picture.Child("anim")?.Active = talks;
        picture.Child("mouth")?.Active = !talks;
    }

    public override Steps ClickWrong(Node t)
    {
        Stage["Slot"].Child("wrong").Flash(this, 1);
        yield break;
    }
}

public class C10_L08_V5 : C10_L09_V1;

/// <summary>Blocks of several lines: child i belongs to block i, and has a picture for each line, or one for all.</summary>
public class C10_L08_V1 : IntroGroup
{
    /// <summary>The line whose own clip is heard.</summary>
    [NotStored] public int _soundNo;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < data.Length) yield return "a child for each block";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        var block = data[idx];
        Buttons(false);
        Node.Children.Take(data.Length).ShowOnly(idx);
        ShowSubContent(0);
        if (idx == 0) yield return 1;
        if (block.txt.Length == 0) yield return 1.5f;
        else yield return Run(Narrate(block.txt, block.sound, gap: .5f, byLetters: true, each: line =>
        {
            ShowSubContent(line);
            if (block.sound.Length == block.txt.Length) _soundNo = line;
        }));
        if (block.isAutoLoad) Next();
        else Buttons(true);
    }

    public void ShowSubContent(int subIdx)
    {
        var pictures = Node[idx].Children;
        pictures.ShowOnly(pictures.Count == 1 ? 0 : subIdx);
    }
}

/// <summary>
/// Tap the letters of each word in their order. Each of the first children is a word, with its letters in "answer", and "letters" to choose from.
/// The ninth wrong letter sinks the ship, whatever words they belong to.
/// </summary>
public class C10_L08_V8 : Part, ILetterTaps
{
    const int Sinks = 9;

    /// <summary>Heard while the ship sails in.</summary>
    public Clip? _startClip;
    public string startText = "";

    /// <summary>What is said about each word when it comes.</summary>
    public string[] wordTexts = [];
    public Clip?[] wordClips = [];

    public int _questionCount = 4;

    /// <summary>Its "images" are how it looks after so many wrong letters.</summary>
    public Node? m_ship;
    public Node? shipStartPos, shipTargetPos;

    [NotStored] public int _questionNum = -1, _wrongCount, _letterCount, _rightCount;

    public override int Present => _questionNum;

    bool IsSpelling => _rightCount < _letterCount && _questionNum >= 0 && _questionNum < _questionCount && _wrongCount < Sinks;

    Node Wanted => Node[_questionNum]["answer"][_rightCount];

    public override IEnumerable<string> Lacks()
    {
        if (m_ship?.Child("images")?.Children.Count <= Sinks || m_ship is null) yield return $"a ship with {Sinks + 1} \"images\"";
        if (shipStartPos is null || shipTargetPos is null) yield return "the places from which and to which it sails";
        if (Node.Child("over")?.Child("victory") is null) yield return "an end, \"over\", with a \"victory\"";
        if (Node.Child("Ship")?.Child("buttons") is null) yield return "\"buttons\" for a sunken \"Ship\"";
        foreach (var lack in Node.Children.Take(_questionCount).Without("answer")) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        Run(Init());
    }

    public Steps Init()
    {
        (_questionNum, _wrongCount) = (-1, 0);
        m_ship!.Show();
        m_ship.LocalPosition = shipStartPos!.LocalPosition;
        m_ship.MoveLocalTo(shipTargetPos!.LocalPosition, _startClip?.Length ?? 1);
        yield return Narrate(startText, _startClip);
        NextQuestion();
    }

    public virtual void NextQuestion()
    {
        if (_questionNum >= 0) Node[_questionNum].Hide();
        if (++_questionNum >= _questionCount)
        {
            Run(Completed());
            return;
        }
        var word = Node[_questionNum];
        word.Show();
        foreach (var letter in word.Child("letters")?.Children ?? []) letter["text"].Get<Label>()!.Text = letter.Name;
        (_rightCount, _letterCount) = (0, word["answer"].Children.Count);
        Wanted["mark"].Show();
        if (_questionNum < wordTexts.Length) Narrate(wordTexts[_questionNum], wordClips[_questionNum]);
    }

    public void OnLetterTapped(Node btnLetter)
    {
        Log.Info($"OnLetterTapped:{btnLetter.Name}");
        if (!IsSpelling) return;
        if (btnLetter.Name != Wanted.Name)
        {
            Log.Info("On Wrong Letter Tapped");
            btnLetter.Child("wrong").Flash(this);
            m_ship!["images"].Children.ShowOnly(++_wrongCount);
            if (_wrongCount == Sinks) GameOver();
            return;
        }
        Log.Info("On Right Letter Tapped");
        ShowRightLetter(Wanted);
        if (++_rightCount < _letterCount) Wanted["mark"].Show();
        else if (Node[_questionNum].Child("then") is { } then) Run(See(then));
        else NextQuestion();
    }

    // Nobody spells while the word is seen.
    Steps See(Node then)
    {
        _letterCount = 0;
        yield return .5f;
        then.Show();
        m_ship!.Hide();
        yield return Say($"{char.ToUpperInvariant(Node[_questionNum].Name[0])}{Node[_questionNum].Name[1..]}!");
        yield return 1.5f;
        m_ship.Show();
        NextQuestion();
    }

    public virtual void ShowRightLetter(Node ansLetter)
    {
        ansLetter["mark"].Hide();
        ansLetter["text"].Get<Label>()!.Text = ansLetter.Name;
        ansLetter["text"].Show();
    }

    bool? ILetterTaps.Wants(Node tapped) => IsSpelling && tapped.Parent?.Name == "letters" ? tapped.Name == Wanted.Name : null;

    public void GameOver()
    {
        m_ship!.ScaleTo(1.5f, 1);
        m_ship.MoveLocalTo(Vector2.Zero, 1).Then(() =>
        {
            Node["over"].Show();
            Node["Ship"]["buttons"].Show();
            Player.ShowDescText("You sank the ship! Please try again.");
        });
    }

    /// <summary>This part again.</summary>
    public void OnRetryTapped(Node btn) => Player.ReplayQuiz();

    /// <summary>The whole lesson again.</summary>
    public void OnLessonTapped(Node btn) => Player.ReplayLesson();

    public Steps Completed()
    {
        Node.Child("over")?.Show();
        Node.Child("over")?.Child("victory")?.Show();
        yield return 2;
        FinishPart();
    }
}

/// <summary>Four words are offered with each question, and the right one lies in another place each time.</summary>
public class C10_L08_V9 : CardQuizPart
{
    const int Offered = 4, Patterns = 4;
    const float Step = 450;

    // Where the right one stands.
    static readonly int[] turns = [2, 0, 3, 1, 1, 3, 0, 2, 3, 1];

    protected override void TellQuestion()
    {
        var right = Array.FindIndex(cardTransList, IsAnswer);
        // A pattern stands among patterns, and each other word among its own kind.
        var (first, count) = right < Patterns ? (0, Patterns) : (Patterns, cardTransList.Length - Patterns);
        foreach (var (i, card) in cardTransList.Index())
        {
            var place = (i - right + count) % count;
            card.Active = i >= first && i < first + count && place < Offered;
            card.Position = card.Position with { X = ((place + turns[questionNum % turns.Length]) % Offered - (Offered - 1) / 2f) * Step };
        }
        base.TellQuestion();
    }
}
