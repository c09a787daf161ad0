namespace Kestova.Camps;

/// <summary>
/// Four scenes of three lines, which come at fixed seconds. Two friends, children 0 and 1, run out and come home, and a cloud, child 2, follows them and grows.
/// </summary>
public class C11_L03_V1 : Part
{
    const int Lines = 3, Home = -1;

    static readonly int[][] seconds = [[0, 10, 23], [0, 12, 21], [0, 9, 15], [0, 9, 20]];

    // Where the cloud goes with which line, how quickly, and how large it gets.
    static readonly Dictionary<(int Scene, int Line), (int Place, float Seconds, float Size)> drifts = new()
    {
        [(0, 1)] = (0, 2, 2),
        [(0, 2)] = (1, 2, 2),
        [(1, 0)] = (2, 2, 2),
        [(1, 1)] = (3, 2, 2),
        [(2, 0)] = (4, 2, 2.3f),
        [(3, 0)] = (Home, 1, 1),
        [(3, 1)] = (5, 1, 2),
    };

    /// <summary>Between these two the friends run to and fro.</summary>
    public Node? StartPos, EndPos;

    /// <summary>The cloud's places.</summary>
    public Node[] PosList = [];

    public int sectionNo = -1, textNo;

    /// <summary>The lines of each scene, and a clip for every line.</summary>
    public StringArray[] contentList = [];
    public Clip?[] clipList = [];

    public Node? disappear_maskImg;

    Vector2 orignPosition;
    Routine? running;

    public override int Present => Math.Max(0, sectionNo) * Lines + textNo;

    Node Cloud => Node[2];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < 3 || StartPos is null || EndPos is null) yield return "two who run, a cloud, and StartPos and EndPos";
        if (PosList.Length < 6) yield return "six places for its cloud";
        if (contentList.Length != seconds.Length || clipList.Length != seconds.Length * Lines) yield return "three lines and clips for each of its four scenes";
    }

    protected override void OnStart() => Run(Init());

    public Steps Init()
    {
        orignPosition = Cloud.LocalPosition;
        yield return 1.5f;
        Next();
    }

    protected override void OnFrame()
    {
        if (HasTold()) Buttons(true);
    }

    public override void Next() => Play(sectionNo + 1);

    public override void Previous()
    {
        if (sectionNo <= 1) (Cloud.LocalPosition, Cloud.Zoom) = (orignPosition, 1);
        Play(Math.Max(0, sectionNo - 1));
    }

    public override void Refresh() => Play(sectionNo);

    void Play(int scene)
    {
        Buttons(false);
        running?.Stop();
        foreach (var friend in Node.Children.Take(2)) friend.Hide();
        if (scene >= contentList.Length)
        {
            FinishPart();
            return;
        }
        (sectionNo, textNo) = (scene, 0);
        if (scene == 0 || scene == contentList.Length - 1) running = Run(RunAbout(again: scene > 0));
        Begin(Tell(scene));
        isStart = true;
    }

    Steps Tell(int scene)
    {
        for (var line = 0; line < Lines; line++)
        {
            if (line > 0) yield return seconds[scene][line] - seconds[scene][line - 1];
            textNo = line;
            if (drifts.TryGetValue((scene, line), out var drift)) Drift(drift);
            Narrate(contentList[scene]._subText[line], clipList[scene * Lines + line]);
        }
    }

    void Drift((int Place, float Seconds, float Size) to)
    {
        if (to.Place == Home) Cloud.MoveLocalTo(orignPosition, to.Seconds);
        else Cloud.MoveTo(PosList[to.Place], to.Seconds);
        Cloud.ScaleTo(to.Size, to.Seconds);
    }

    Steps RunAbout(bool again)
    {
        do
        {
            Run(OutAndHome(Node[0]));
            yield return .3f;
            Run(OutAndHome(Node[1]));
            yield return 6;
        }
        while (again);
    }

    Steps OutAndHome(Node friend)
    {
        var scene = sectionNo;
        friend.LocalPosition = StartPos!.LocalPosition;
        friend.Show();
        yield return friend.MoveTo(EndPos!, 3);
        if (scene != sectionNo) yield break;
        yield return friend.MoveTo(StartPos, 3);
        if (scene == sectionNo) friend.Hide();
    }

    public override void FinishPart()
    {
        isStart = false;
        this.FadesAway(Cloud).Then(() =>
        {
            disappear_maskImg?.Show();
            Player.ShowDescText("");
            EndPart();
        });
    }
}

/// <summary>Pictures on one board light up one by one, in an order of their own. Then they are asked for.</summary>
public class C11_L03_V2 : IntroTapPart
{
    /// <summary>Which child belongs to each section.</summary>
    public int[] m_indexList = [0, 3, 4, 5, 6, 2, 7, 8, 1];

    protected override int LastSection => introSectionCount - 1;

    protected override Node? Section => sectionNo < introSectionCount ? Node.Child(m_indexList[sectionNo]) : null;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length <= introSectionCount) yield return "a line that leads from the pictures to the questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        PlayContent(sectionNo);
        Light?.Show();
        isStart = true;
    }

    protected override void BeginQuestions()
    {
        if (isTutorial) base.BeginQuestions();
        else Run(StartIntroQuestion());
    }

    Steps StartIntroQuestion()
    {
        sectionNo++;
        Player.ShowDescText(problems[sectionNo]._questionText ?? "");
        yield return 1;
        NextQuestion();
    }
}

/// <summary>While it asks, three of its pictures hang there: the right one and two others.</summary>
public class ThreePhotos : Component
{
    const float Step = 620, Height = 58;

    // Where the right one hangs each time.
    static readonly int[] places = [1, 0, 2, 0, 2, 1];

    public Node[] photos = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<C11_L03_V2>() is not { } part || part.Present == shown) return;
        shown = part.Present;
        var question = shown - part.introSectionCount - 1;
        foreach (var photo in photos) photo.Hide();
        if (question < 0 || question >= part.answerList.Length) return;
        var right = Array.FindIndex(photos, photo => photo.Name == part.answerList[question]);
        List<int> now = [(right + 1 + question % 4) % photos.Length, (right + 5 + question % 4) % photos.Length];
        now.Insert(places[question % places.Length], right);
        foreach (var (i, photo) in now.Index())
        {
            photos[photo].Position = new((i - 1) * Step, Height);
            // It was still large when its part of the forecast was over.
            photos[photo].Swell = 0;
            photos[photo].Show();
        }
    }
}

/// <summary>Darkness has no picture, only voices, and after it the next section comes by itself.</summary>
public class C11_L03_V3 : ToldThenAsked
{
    protected override Node? Section => LeadsOn(sectionNo) ? null : base.Section;

    protected override bool LeadsOn(int section) => section is 2 or 13;

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (!IsAsking || Asked is not { _extraAudio: not null } question) return;
        var mine = answerNum;
        After(question._questionAudio?.Length ?? 0, () => { if (mine == answerNum && isCanClick) Narrate(question._extraQuestion, question._extraAudio); });
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        if (rightAudioList.ElementAtOrDefault(answerNum) is { } clip) yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), clip);
        t.Child("right")?.Show();
        yield return Wait.Frame;
        CorrectAnswer();
    }
}

/// <summary>Several walks, a child each. The buttons come when one has been told.</summary>
public class C11_L03_V4 : Part
{
    /// <summary>The present walk, and how many there are.</summary>
    public int sectNo, sence_count;

    public override int Present => sectNo;

    readonly HashSet<int> begun = [];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Take(sence_count).Count(c => c.Get<IntroWay>() is not null) < sence_count) yield return "an IntroWay on each of its scenes";
    }

    protected override void OnStart() => Run(StartTutorial());

    public Steps StartTutorial()
    {
        yield return 1;
        Walk(0);
    }

    public override void Next()
    {
        if (sectNo + 1 < sence_count) Walk(1);
        else
        {
            Buttons(false);
            EndPart();
        }
    }

    public override void Previous() => Walk(sectNo > 0 ? -1 : 0);

    public override void Refresh() => Walk(0);

    void Walk(int by)
    {
        Buttons(false);
        Node[sectNo].Hide();
        sectNo += by;
        Node[sectNo].Show();
        // The first time it sets out by itself.
        if (!begun.Add(sectNo)) Node[sectNo].Get<IntroWay>()!.Refresh();
    }
}

/// <summary>The welcome leads on by itself.</summary>
public class C11_L03_V5 : ToldThenAsked
{
    protected override bool LeadsOn(int section) => section == 0;
}

/// <summary>The same, and when a picture has been told a camera flashes: its first child shows for a moment.</summary>
public class C11_L03_V6 : C11_L03_V5
{
    public Clip? camerasound;

    // The first picture stays behind the others.
    protected override void EndSection()
    {
        if (sectionNo > 0) base.EndSection();
    }

    protected override void Told()
    {
        if (sectionNo == 0) base.Told();
        else Run(Flash(Section!));
    }

    Steps Flash(Node photo)
    {
        yield return .3f;
        photo[0].Show();
        _audioSource.PlayOnce(camerasound);
        yield return .1f;
        photo[0].Hide();
        if (photo == Section) Buttons(true);
    }
}

/// <summary>A wrong answer is explained, and then the question is heard again.</summary>
public class C11_L03_V7 : IntroTestPart
{
    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        t.Child("right")?.Show();
        if (rightAudioList.ElementAtOrDefault(answerNum) is { } clip)
        {
            yield return Narrate(rightStringList.ElementAtOrDefault(answerNum), clip);
            t.Child("right")?.Hide();
        }
        yield return Wait.Frame;
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        if (Asked?._wrongAudio is not null) ShowWrongSign(t.Child("wrong"));
        yield return Explain();
        yield return Wait.Frame;
        isCanClick = true;
        PlayContent(sectionNo);
    }
}

/// <summary>Sentences to put in order, a child each, beside a ship that gets a hole with every mistake. So many sink it, in all sentences together.</summary>
public class C11_L03_V8 : Part
{
    public int sectNo, wrongMaxCount = 10, totalWrongCount, ProblemCount;

    public override int Present => sectNo;

    /// <summary>Where the ship comes from, and where it stays.</summary>
    public Node? countStartPos, counterTargetPos;

    Node Ship => Node["Ship"];

    bool IsSunk => wrongMaxCount > 0 && totalWrongCount >= wrongMaxCount;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Take(ProblemCount).Count(c => c.Get<C11_L03_V8_SUB>() is not null) < ProblemCount)
            yield return "a C11_L03_V8_SUB on each of its first children";
        if (Node.Child("Ship")?.Child("images") is not { } looks || looks.Children.Count <= wrongMaxCount)
            yield return "\"Ship\" with \"images\", one for each mistake";
    }

    protected override void OnStart() => InitShip();

    public virtual void InitShip()
    {
        Ship.Show();
        if (countStartPos is not null && counterTargetPos is not null)
        {
            Ship.LocalPosition = countStartPos.LocalPosition;
            Ship.MoveLocalTo(counterTargetPos.LocalPosition, 1.5f);
        }
        Node[sectNo].Show();
    }

    /// <summary>A sentence is whole.</summary>
    public void OnNext()
    {
        Node[sectNo].Hide();
        if (++sectNo < ProblemCount) Node[sectNo].Show();
        else EndPart();
    }

    public Steps ClickWrong()
    {
        if (IsSunk) yield break;
        totalWrongCount++;
        var looks = Ship["images"].Children;
        looks.ShowOnly(Math.Min(totalWrongCount, looks.Count - 1));
        yield return .5f;
        if (!IsSunk || sectNo >= ProblemCount) yield break;
        Node[sectNo].Hide();
        Ship.ScaleTo(1.5f, 1);
        yield return Ship.MoveLocalTo(Vector2.Zero, 1);
        Ship.Child("buttons")?.Show();
        Player.ShowDescText("You sank the ship! Please try again.");
    }

    /// <summary>1 plays this part again, anything else the whole lesson.</summary>
    public void OnRetryClick(int quiz)
    {
        if (quiz == 1) Player.ReplayQuiz();
        else Player.ReplayLesson();
    }
}

/// <summary>The words of one sentence, and a gap for each in cardAnswerList. The sentence is heard when it comes.</summary>
public class C11_L03_V8_SUB : CardQuizPart, ILetterTaps
{
    public Node[] cardAnswerList = [];

    C11_L03_V8 Game => Node.Above<C11_L03_V8>()!;

    protected override string[] Signs => ["text", "wrong"];

    public bool? Wants(Node tapped) => cardTransList.Contains(tapped) ? tapped.Get<CardIdentifier>()?._identifier == Current?._answer : null;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(cardAnswerList.Without("text", "?"));

    protected override void OnStart()
    {
        ShuffleCards(cards);
        UpdatePanel(cardTransList, cards, true);
        canClick = true;
        Narrate("", problems[0]._questionAudio);
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var (card, record) in cardList.Zip(cards)) card["text"].Get<Label>()!.Text = record._identifier;
    }

    // A word that is used lies there no more.
    public override void OnCardClick(CardIdentifier card)
    {
        if (card.Node["text"].Active) base.OnCardClick(card);
    }

    public override Steps ClickedRight(Node t)
    {
        t["text"].Hide();
        t.Child("mask")?.Hide();
        cardAnswerList[questionNum]["text"].Show();
        cardAnswerList[questionNum]["?"].Hide();
        if (++questionNum == cards.Length)
        {
            questionNum = 0;
            Close();
            // What it says fills the stage, and even the ship makes room.
            if (Node.Child("whole") is { } whole)
            {
                var ship = Game.Node["Ship"];
                ship.Hide();
                whole.Show();
                yield return Narrate(string.Join(' ', problems.Select(p => p._answer)), problems[0]._questionAudio);
                yield return .6f;
                Player.ShowDescText("");
                ship.Show();
            }
            Game.OnNext();
            yield break;
        }
        cardAnswerList[questionNum]["?"].Show();
        yield return Wait.Frame;
    }

    public override Steps ClickWrong(Node t)
    {
        Player.PlayWrongClickClip();
        t["wrong"].Pulse();
        yield return 1;
        Game.Run(Game.ClickWrong());
    }
}
