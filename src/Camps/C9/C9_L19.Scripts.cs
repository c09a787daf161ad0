namespace Kestova.Camps;

/// <summary>
/// Pairs of sections share a picture: in the first a call is heard, and a moment later what it does; in the second it is the child's turn. The calls change
/// after eight pairs.
/// </summary>
public class C9_L19_V2 : Part
{
    const int FirstPairs = 8;

    public string[] contentList = [];

    /// <summary>One for each pair; and the two calls, before it and after it.</summary>
    public Clip?[] clipList = [], Preclip = [], suClip = [];

    public int sectionNo;

    public override int Present => sectionNo;

    int Pair => sectionNo / 2;

    public override IEnumerable<string> Lacks()
    {
        if (clipList.Length < contentList.Length / 2 || Node.Children.Count < clipList.Length) yield return "a clip and a picture for each pair";
        if (Preclip.Length < 2 || suClip.Length < 2) yield return "two calls before, and two after";
    }

    protected override void OnStart() => Run(Init());

    public virtual Steps Init()
    {
        yield return 1.5f;
        Tell();
    }

    void Tell()
    {
        Node.Children.Take(clipList.Length).ShowOnly(Pair);
        Begin(PlayContent(sectionNo));
        isStart = true;
    }

    public virtual Steps PlayContent(int order)
    {
        var calls = order / 2 < FirstPairs ? 0 : 1;
        if (order % 2 > 0)
        {
            yield return Narrate(contentList[order], suClip[calls]);
            yield break;
        }
        Narrate(contentList[order], Preclip[calls]);
        yield return calls == 0 ? 1.7f : 2.5f;
        yield return Narrate(contentList[order], clipList[order / 2]);
        Next();
    }

    protected override void OnFrame()
    {
        if (HasTold()) Buttons(true);
    }

    public override void Next() => Go(sectionNo + 1);

    // Back to the beginning of the pair before.
    public override void Previous() => Go(Math.Max(0, Pair * 2 - 2));

    public override void Refresh() => Go(Pair * 2);

    void Go(int section)
    {
        Buttons(false);
        if (section >= contentList.Length)
        {
            isStart = false;
            FinishPart();
            return;
        }
        sectionNo = section;
        Tell();
    }
}

/// <summary>When the child has had time to say it, the good takes the place of the bad. It comes back with the line.</summary>
public sealed class TurnsGood : Component
{
    const float Moment = 3.5f;

    public Node[] bad = [], good = [];

    float asked;
    bool isGood;

    protected override void OnFrame()
    {
        asked = Node.Above<C9_L19_V2>()!.sectionNo % 2 == 0 ? 0 : asked + (float)World.Tick;
        if (isGood == asked > Moment) return;
        isGood = !isGood;
        foreach (var one in bad) one.Active = !isGood;
        foreach (var one in good) one.Active = isGood;
    }
}

/// <summary>First a sound, and then the lines, which share a clip.</summary>
public class C9_L19_V4 : TalkPart
{
    public override IEnumerable<string> Lacks()
    {
        if (talks.Any(talk => talk.clipList.Length < 2)) yield return "a sound and a clip for each talk";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps PlayTalk(int order)
    {
        Buttons(false);
        var talk = talks[order];
        var mouth = Section?.Child("mouth");
        mouth?.Show();
        yield return Narrate(talk.contentList.FirstOrDefault(), talk.clipList[0]);
        yield return Run(Narrate(talk.contentList, [talk.clipList[1]]));
        mouth?.Hide();
        if (talk.keepPlaying) Next();
        else Buttons(true);
    }
}

/// <summary>Three cards make an answer, in their order, and what the part calls its sparkle moves. Each question has a scene, a child of the part.</summary>
public class C9_L19_V8 : Part
{
    const int Each = 3;

    public Question[] problems = [];
    public Card[] cards = [];
    public Node[] cardTransList = [];

    /// <summary>What is said when a question's cards are found.</summary>
    public string[] Answer = [];
    public Clip?[] answerAudio = [];

    public Node? sparkle;

    public string[] introTextList = [];
    public Clip? introAudioClip;

    public int questionNum = -1;

    public override int Present => questionNum;

    [NotStored] public bool canClick;

    /// <summary>So many of the question's cards are found.</summary>
    [NotStored] public int currentAnswer;

    Sprite? originalSparkleSprite;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Any(question => question._answer.Split(',').Length != Each)) yield return "three cards for each question";
        if (Node.Children.Count < problems.Length) yield return "a scene for each question";
        if (sparkle?.Get<AnimateSpriteList>() is null) yield return "a sparkle that can move";
        foreach (var lack in cardTransList.Without("right", "wrong")) yield return lack;
    }

    protected override void OnStart() => Run(StartIntro());

    public Steps StartIntro()
    {
        cardTransList.Equip(cards, OnCardClick);
        originalSparkleSprite = sparkle!.Get<Picture>()!.Sprite;
        Narrate(null, introAudioClip);
        foreach (var line in introTextList)
        {
            Player.ShowDescText(line);
            yield return 3.5f;
        }
        NextQuestion();
    }

    public void NextQuestion()
    {
        foreach (var card in cardTransList)
        {
            foreach (var mark in new[] { "right", "wrong" }) card[mark].Hide();
            card.Get<Button>()!.Interactable = true;
        }
        Sparkle(false);
        (canClick, currentAnswer) = (true, 0);
        if (++questionNum >= problems.Length)
        {
            FinishPart();
            return;
        }
        Node.Children.Take(problems.Length).ShowOnly(questionNum);
        Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
    }

    void Sparkle(bool moves)
    {
        var motion = sparkle!.Get<AnimateSpriteList>()!;
        if (moves) motion.Init();
        else (motion.isStop, sparkle.Get<Picture>()!.Sprite) = (true, originalSparkleSprite);
    }

    public void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        if (problems[questionNum]._answer.Split(',')[currentAnswer] != card._identifier)
        {
            ClickWrong(card.Node);
            return;
        }
        card.Node["right"].Show();
        card.Node.Get<Button>()!.Interactable = false;
        if (++currentAnswer < Each) return;
        canClick = false;
        Run(CorrectAnswer());
    }

    public void ClickWrong(Node t) => Wrong(t.Child("wrong"), t);

    public Steps CorrectAnswer()
    {
        Sparkle(true);
        yield return Narrate(Answer.ElementAtOrDefault(questionNum), answerAudio.ElementAtOrDefault(questionNum));
        NextQuestion();
    }
}

/// <summary>When its scene comes, these are there, each at its place, and nobody else.</summary>
public sealed class SetsTheStage : Component
{
    public Node[] all = [], now = [];
    public Vector2[] places = [];

    protected override void OnShown()
    {
        foreach (var one in all) one.Active = now.Contains(one);
        foreach (var (one, place) in now.Zip(places)) one.Position = place;
    }
}

/// <summary>What ends with a full stop stands in a line of its own, and an effect greets each question.</summary>
public class C9_L19_V9 : PicturedSentences
{
    public Label? _top;

    /// <summary>Its child "anim" flashes.</summary>
    public Node? splashAnimObj;

    public override void StartQuiz()
    {
        splashAnimObj?.Show();
        base.StartQuiz();
    }

    public override Steps show_refresh()
    {
        var effect = splashAnimObj?.Child("anim");
        effect?.Show();
        Run(base.show_refresh());
        var lines = txt_pro[questionNum].Split('.');
        _top!.Text = lines.Length > 1 ? lines[0] : "";
        _pro!.Text = lines.Length > 1 ? lines[1].Trim() : lines[0];
        yield return .2f;
        effect?.Hide();
    }
}

/// <summary>Three of many words stand at the right edge, others with each question.</summary>
public sealed class WordsOneBelowTheOther : Component
{
    public Node[] Words = [];
    public int[][] Now = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { } quiz || Math.Clamp(quiz.questionNum, 0, Now.Length - 1) is var question && question == shown) return;
        shown = question;
        foreach (var (i, word) in Words.Index())
        {
            // What was right before may be wrong now.
            word["right"].Hide();
            word.Active = Now[question].Contains(i);
        }
        foreach (var (place, i) in Now[question].Index()) Words[i].Position = new(720, 310 - place * 150);
    }
}

public class C9_L19_V3 : C9_L18_V8;

public sealed class C9_L19_V5_Idx : NumberedTile;

public sealed class C9_L19_V5_Drag_Slot : TileSlot<C9_L19_V5, C9_L19_V5_Data>;

public sealed class C9_L19_V5_Data : GappedScreen
{
    /// <summary>The gap follows the text.</summary>
    public bool isGapAfter;
}

/// <summary>A right word is praised; then the whole sentence is heard, and the next one comes.</summary>
public class C9_L19_V5 : WordTiles<C9_L19_V5_Data>
{
    /// <summary>What takes the drops, and the texts beside it: for gaps before the text, and for those after it.</summary>
    public Node? s_drop, s_drop1, stateText, stateText1;

    public Clip? yesClip;

    protected override string GapName => Screen.isGapAfter ? "Drop1" : "Drop";

    protected override void Clear()
    {
        base.Clear();
        foreach (var text in new[] { stateText, stateText1 }) text!.Get<Label>()!.Text = "";
    }

    protected override void ShowSentence()
    {
        var after = Screen.isGapAfter;
        foreach (var piece in new[] { stateText!, s_drop!, Node["Drop"] }) piece.Active = !after;
        foreach (var piece in new[] { stateText1!, s_drop1!, Node["Drop1"] }) piece.Active = after;
        (after ? stateText1 : stateText)!.Get<Label>()!.Text = Screen.txt;
    }

    protected override Steps rightClicked()
    {
        obj!.Child("right")?.Show();
        yield return Narrate(Screen.right_answer, yesClip);
        yield return Narrate(null, Screen.sound);
        Next();
    }

    protected override Steps wrongClicked()
    {
        Log.Info($"{Screen.sound?.Length}audioLength");
        yield return Narrate(Screen.wrong_answer, Screen.wrong_sound);
        Player.ShowDescText("");
    }

    public override void Previous() => Go(Math.Max(0, L_idx - 1));

    public override void Refresh() => Go(L_idx);
}
