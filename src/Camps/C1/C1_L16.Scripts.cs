namespace Kestova.Camps;

public class C1_L16_V1 : IntroPart;

/// <summary>Sections in groups: the first one of each shows something that moves, and after its line somebody answers. The normal pictures are children of one panel.</summary>
public class C1_L16_V2 : IntroPart
{
    public int sectionInterval = 3;

    /// <summary>What moves, group by group, and what is said then.</summary>
    public Node[] itemsList = [];
    public Clip?[] clipTalks = [];

    public Node? normalPanel;

    int Group => sectionNo / sectionInterval;

    bool BeginsGroup => sectionNo % sectionInterval == 0 && sectionNo < SectionCount - 1;

    protected override Node? Section => normalPanel!.Child(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection()
    {
        // What was still to come belongs to the section before.
        StopSteps();
        base.EndSection();
        itemsList.ShowOnly(-1);
        normalPanel!.Show();
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        if (BeginsGroup) Run(ShowActionPanel());
    }

    Steps ShowActionPanel()
    {
        yield return 1;
        normalPanel!.Hide();
        itemsList[Group].Show();
    }

    protected override void Told()
    {
        if (BeginsGroup) Run(StopDesClip());
        else Buttons(true);
    }

    Steps StopDesClip()
    {
        Narrate(null, clipTalks[Group]);
        yield return 4;
        _audioSource.Stop();
        Buttons(true);
    }
}

/// <summary>A sound plays again and again until the child taps what makes it: thing k for question k. The second child of each is its light.</summary>
public class C1_L16_V4 : QuizPart
{
    /// <summary>So large is seen what was found, when it is named.</summary>
    const float Near = 1.2f;

    public Card[] cards = [];
    public Node[] itemsList = [];
    public string guessText = "";
    public Clip? guessclip, guessTutorialClip;

    /// <summary>After a wrong tap the question is spoken again, not only shown.</summary>
    public bool needRepeatGuessQuestion;

    /// <summary>Without it the last question is left out.</summary>
    public bool needRepeatTutorial = true;

    /// <summary>What the demonstration taps.</summary>
    public int tutorialIdx;

    public Speaker? loopAudio;
    public Node? wrongSign;

    /// <summary>Each question has a page.</summary>
    public Node? pages;

    protected override int QuestionCount => problems.Length - (needRepeatTutorial ? 0 : 1);

    public override Steps StartTutorial()
    {
        yield return 1;
        yield return Narrate(guessText, guessTutorialClip);
        cursorObj!.Show();
        yield return cursorObj.MoveTo(itemsList[tutorialIdx], 1);
        cursorObj.Hide();
        Begin(ClickRight(tutorialIdx));
    }

    // The gate opens when the sound was heard once.
    protected override void TellQuestion()
    {
        ComeNear(Node, 1);
        pages!.TurnTo(questionNum, itemsList);
        Run(Holding(PlayQuestion()));
    }

    // Heads stay whole, and the landscape still fills the window.
    void ComeNear(Node thing, float zoom)
    {
        var farthest = new Vector2(960, 540) * (zoom - 1);
        var aside = -Node.FromWorld(thing.WorldPosition).X * zoom;
        Node.MoveTo(new Vector2(Math.Clamp(aside, -farthest.X, farthest.X), -farthest.Y / 2), .6f).Ease(Ease.InOut);
        Node.ScaleTo(zoom, .6f).Ease(Ease.InOut);
    }

    Steps PlayQuestion()
    {
        var mine = Round;
        yield return Narrate(guessText, guessclip);
        if (mine == Round) yield return PlayLoopSound();
    }

    Clip? PlayLoopSound()
    {
        loopAudio!.Clip = Current!._questionAudio;
        loopAudio.Play();
        return loopAudio.Clip;
    }

    public void ClickCard(int cardIdx)
    {
        if (canClick) Begin(cardIdx == questionNum ? ClickRight(cardIdx) : ClickWrong(cardIdx));
    }

    Steps ClickRight(int cardIdx)
    {
        Close();
        var (mine, card, light) = (Round, cards[cardIdx], itemsList[cardIdx][1]);
        loopAudio!.Stop();
        light.Show();
        var praise = Narrate(card._rightdescription, card._rightaudio);
        if (isTutorial && cardIdx == tutorialIdx)
        {
            yield return praise;
            ComeNear(itemsList[cardIdx], Near);
            yield return Narrate(card._description, card._audio);
        }
        else
        {
            yield return 1.5f;
            ComeNear(itemsList[cardIdx], Near);
            Player.ShowDescText(card._description);
            yield return Math.Max(1, (card._rightaudio?.Length ?? 0) - 1.5f);
        }
        light.Hide();
        // In the end all are heard and seen together.
        if (cardIdx == QuestionCount - 1) yield return 1.5f;
        if (mine == Round) NextQuestion();
    }

    Steps ClickWrong(int cardIdx)
    {
        var card = cards[cardIdx];
        wrongSign!.WorldPosition = itemsList[cardIdx].WorldPosition;
        wrongSign.Pulse();
        loopAudio!.Stop();
        yield return Narrate(card._wrongdescription, card._wrongaudio);
        yield return Narrate(guessText, needRepeatGuessQuestion ? guessclip : null);
        PlayLoopSound();
    }
}

/// <summary>Somebody listens, and somebody talks: first the right one of them, then what he hears or talks about. Thing k answers question k, and its first child is its mark.</summary>
public class C1_L16_V6 : QuizPart
{
    const int None = -1, Talking = 1;

    // Who answers each question, and to which side he turns; the first one is the demonstration.
    static readonly (bool Talks, bool Right)[] answers =
    [
        default, (true, true), (true, true), (false, true), (true, false), (false, true), (true, false),
        (false, true), (true, false), (false, false), (true, false), (false, false), (false, true),
    ];

    public Node[] itemsList = [];

    /// <summary>Both begin with their mark. The one who listens has three more children: how he rests, and listens to the left and to the right.</summary>
    public Node? listenHenry, talkHenry;

    /// <summary>Knows "Talk Normal", "Talk Left" and "Talk Right".</summary>
    public Animator? talkAnimator;

    public Node? tutorialTarget, wrongSign;

    /// <summary>Each question has a page.</summary>
    public Node? pages;

    public int henrySelectedIdx = None;

    public override Steps StartTutorial()
    {
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        cursorObj!.Show();
        yield return .5f;
        yield return cursorObj.MoveTo(listenHenry!, 1);
        listenHenry![0].Show();
        yield return cursorObj.MoveTo(tutorialTarget!, .5f);
        tutorialTarget![0].Show();
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        cursorObj.Hide();
        tutorialTarget.Hide();
        Run(EndTutorial());
    }

    void InitItem()
    {
        henrySelectedIdx = None;
        foreach (var item in itemsList) item[0].Hide();
        listenHenry!.Children.ShowOnly(1);
        talkHenry![0].Hide();
        talkAnimator!.Play("Talk Normal");
    }

    public override void NextQuestion()
    {
        InitItem();
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        pages!.TurnTo(questionNum, [listenHenry!, talkHenry!, .. itemsList]);
        base.TellQuestion();
    }

    public void ClickHenry(int henryIdx)
    {
        if (!canClick || henrySelectedIdx != None) return;
        var (talks, right) = answers[questionNum];
        if (talks != (henryIdx == Talking))
        {
            ClickWrong(henryIdx == Talking ? talkHenry! : listenHenry!);
            return;
        }
        henrySelectedIdx = henryIdx;
        if (talks)
        {
            talkHenry![0].Show();
            talkAnimator!.Play(right ? "Talk Right" : "Talk Left");
        }
        else
        {
            listenHenry!.Children.ShowOnly(right ? 3 : 2);
            listenHenry[0].Show();
        }
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (henrySelectedIdx == None)
        {
            // First it is their turn.
            foreach (var who in new[] { listenHenry!, talkHenry! }) who.ScaleTo(1.15f, .15f).Then(() => who.ScaleTo(1, .25f));
            return;
        }
        if (itemIdx != questionNum)
        {
            ClickWrong(itemsList[itemIdx]);
            return;
        }
        Close();
        Run(Find(itemsList[itemIdx]));
    }

    Steps Find(Node item)
    {
        var mine = Round;
        Player.PlayRightClickClip();
        item[0].Show();
        item.ThrowStars();
        yield return 1;
        yield return StageFree;
        // What was found goes.
        item.Hide();
        if (mine == Round) NextQuestion();
    }

    void ClickWrong(Node tapped)
    {
        wrongSign!.WorldPosition = tapped.WorldPosition;
        ShowWrongSign(wrongSign);
    }
}

/// <summary>
/// All things are marked for a while; then the child finds pair after pair, and each goes on playing until all play together.
/// Things 2k and 2k + 1 belong to question k, and the first child of each is its mark.
/// </summary>
public class C1_L16_V7 : QuizPart
{
    const int None = -1;

    public Node[] itemsList = [];
    public Node? wrongSign_1, wrongSign_2;

    /// <summary>What comes in the place of each thing when it was found.</summary>
    public Node[] players = [];

    /// <summary>How pair k sounds.</summary>
    public Clip?[] sounds = [];

    /// <summary>They come when all play together.</summary>
    public Node? band;

    public string opening = "", end = "";
    public Clip? openingClip, endClip;

    int _clickedNumber = None;

    protected override void OnStart() => Run(AnswerIntro());

    Steps AnswerIntro()
    {
        yield return 1;
        Narrate(opening, openingClip);
        yield return 2;
        foreach (var item in itemsList) item[0].Show();
        yield return 5;
        InitCard();
        Run(Init());
    }

    void InitCard()
    {
        _clickedNumber = None;
        foreach (var item in itemsList) item[0].Hide();
    }

    // What was picked for another question doesn't count for this one.
    protected override void TellQuestion()
    {
        InitCard();
        base.TellQuestion();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        itemsList[itemIdx][0].Show();
        if (_clickedNumber == None) _clickedNumber = itemIdx;
        else Run(itemIdx != _clickedNumber && itemIdx / 2 == questionNum && _clickedNumber / 2 == questionNum ? ClickRight(itemIdx) : Holding(ClickWrong(itemIdx)));
    }

    Steps ClickRight(int itemIdx)
    {
        Close();
        var (mine, first) = (Round, _clickedNumber);
        Player.PlayRightClickClip();
        itemsList[itemIdx].ThrowStars();
        World.Play(sounds[questionNum]);
        yield return .5f;
        foreach (var found in new[] { itemIdx, first })
        {
            itemsList[found].Hide();
            players[found].Show();
        }
        if (mine == Round) InitCard();
        // They are heard before the next ones are asked for.
        yield return 1.5f;
        if (mine == Round) NextQuestion();
    }

    public override void FinishPart() => Run(PlayTogether());

    Steps PlayTogether()
    {
        band!.Show();
        yield return Narrate(end, endClip);
        foreach (var sound in sounds) World.Play(sound);
        yield return 3;
        base.FinishPart();
    }

    Steps ClickWrong(int itemIdx)
    {
        wrongSign_1!.WorldPosition = itemsList[_clickedNumber].WorldPosition;
        ShowWrongSign(wrongSign_1);
        if (itemIdx != _clickedNumber)
        {
            wrongSign_2!.WorldPosition = itemsList[itemIdx].WorldPosition;
            ShowWrongSign2(wrongSign_2);
        }
        yield return .6f;
        InitCard();
    }
}

/// <summary>Each question has a picture of its own. Whoever answers it goes to bed, and somebody else comes who can't sleep.</summary>
public class C1_L16_V8 : ItemQuiz
{
    // Who is loud with each question, one in each place. Whoever sleeps stays quiet.
    static readonly int[][] loud =
    [
        [0, 6, 2, 3, 8], [10, 1, 5, 3, 4], [7, 6, 2, 9, 4], [7, 11, 5, 3, 8], [10, 6, 5, 9, 4],
        [7, 6, 5, 9, 8], [10, 6, 12, 9, 8], [7, 11, 12, 9, 13], [10, 11, 12, 9, 8], [10, 11, 12, 9, 13],
    ];

    public static bool IsLoud(int noise, int question) => question < loud.Length && loud[question].Contains(noise);

    public Card[] cards = [];

    /// <summary>Child q is the picture of question q.</summary>
    public Node? descImg;

    /// <summary>It comes along: each picture has a place "for bed".</summary>
    public Node? bed;

    /// <summary>Children that fall asleep, one after the other, the more is quiet.</summary>
    public Node? sleeper;

    // So many right answers for each of them.
    static readonly int[] deeper = [0, 3, 5, 7, 10];

    int quiet;

    public override void NextQuestion()
    {
        descImg!.TurnTo(questionNum + 1, bed!);
        foreach (var (i, item) in itemsList.Index()) item.Active = IsLoud(i, questionNum + 1);
        base.NextQuestion();
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        quiet++;
        sleeper!.Children.ShowOnly(deeper.Count(d => d <= quiet) - 1);
        yield return Narrate(cards[questionNum]._rightdescription, cards[questionNum]._rightaudio);
        if (mine == Round) Run(base.CorrectAnswer());
    }
}

static class Pages
{
    /// <summary>Shows one of these pages, or none. Whoever has a place there, named "for" them, comes along.</summary>
    public static void TurnTo(this Node pages, int number, params IEnumerable<Node> cast)
    {
        foreach (var place in pages.Child(number)?.Tree().Where(n => n.Name.StartsWith("for ")).ToList() ?? [])
            place.Add(cast.First(who => place.Name == $"for {who.Name}"));
        pages.Children.ShowOnly(number);
    }
}
