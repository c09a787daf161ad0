namespace Kestova.Camps;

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

    bool IsSpelling => _questionNum >= 0 && _questionNum < _questionCount && _wrongCount < Sinks;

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
        if (++_rightCount == _letterCount) NextQuestion();
        else Wanted["mark"].Show();
    }

    public virtual void ShowRightLetter(Node ansLetter)
    {
        ansLetter["mark"].Hide();
        ansLetter["text"].Get<Label>()!.Text = ansLetter.Name;
        ansLetter["text"].Show();
    }

    bool ILetterTaps.Misses(Node tapped) => IsSpelling && tapped.Parent?.Name == "letters" && tapped.Name != Wanted.Name;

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

public class C10_L09_V7 : C10_L08_V8;

/// <summary>Its letters are written already, and only show.</summary>
public class C10_L11_V8 : C10_L08_V8
{
    public override void ShowRightLetter(Node ansLetter)
    {
        ansLetter["mark"].Hide();
        ansLetter["text"].Show();
    }
}

static class SailingWords
{
    /// <param name="cargo">What the ship carries.</param>
    /// <param name="glad">Who cheers in the end.</param>
    /// <param name="words">Each with letters that don't belong to it.</param>
    public static Node Of(C10_L08_V8 part, Sprite cargo, string line, IReadOnlyList<Node> glad,
        params IReadOnlyList<(string Word, string Others, Sprite Picture, string Line)> words)
    {
        const float middle = 235, size = 150, step = 168;
        (part._questionCount, part.startText, part._startClip) = (words.Count, line, Spoken(line));
        (part.wordTexts, part.wordClips) = ([.. words.Select(w => w.Line)], Spoken(words.Select(w => w.Line)));
        (part.shipStartPos, part.shipTargetPos) = (Group("from", -1500, 60, 0, 0), Group("to", -630, 60, 0, 0));
        part.m_ship = Later(Group("Ship", -630, 60, 560, 560,
            Group("images", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(hits => hits == 0 ? Look(0) : Later(Look(hits)))),
            Later("buttons", AsOne(
                TextButton("again", "Once more", -190, -190, 340, 100, Color.Green).Calls(part.OnRetryTapped),
                TextButton("lesson", "Whole lesson", 190, -190, 360, 100, Color.Blue).Calls(part.OnLessonTapped)))));
        return On(Place.Sea, Scene(part,
        [
            .. words.Select(w => Later(Word(w.Word, w.Others, w.Picture))),
            part.shipStartPos,
            part.shipTargetPos,
            Later(Cover("over", Color.Ink.Fade(.3f), Later("victory", AsOne(glad)))),
            part.m_ship,
        ]));

        Node Look(int hits) => Pic($"sinking ship {hits} {cargo.Name}", 0, 0, 540);

        Node Word(string word, string others, Sprite picture) => Group(word, 0, 0, World.Width, World.Height,
            Panel("picture", middle, 255, 290, 280, Color.White, new Springy(), Pic(picture, 0, 0, 240)),
            Group("answer", middle, 10, 0, 0, word.Zip(SideBySide(word.Length, step), (letter, x) => Group($"{letter}", x, 0, size, size,
                new Shape { Color = Color.White.Fade(.75f), Radius = 40 },
                Later(Group("mark", 0, 0, size, size, new Shape { Color = Color.Clear, Radius = 40, Border = 12, BorderColor = Color.Yellow })),
                Later(Text($"{letter}", 104, 0, 0, size, size, weight: 800))))),
            Group("letters", middle, -215, 0, 0, word.Concat(others).Distinct().Order().ToArray() is var all
                ? all.Zip(SideBySide(all.Length, step), (letter, x) => Panel($"{letter}", x, 0, size, size, "#FFF3D6",
                    Text($"{letter}", 104, 0, 0, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterTapped))
                : []));
    }
}
