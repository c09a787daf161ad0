namespace Kestova.Camps;

/// <summary>Whenever it is shown, it comes from its place to the middle of the stage, and changes its size on the way.</summary>
public sealed class ZoomMoveCenter : Component
{
    public float m_StartScale = 1, m_EndScale = 1, m_PeriodTime = 1;

    Vector2 from;

    protected override void OnCreated() => from = Node.Position;

    protected override void OnShown()
    {
        (Node.Position, Node.Zoom) = (from, m_StartScale);
        Node.ScaleTo(m_EndScale, m_PeriodTime);
        Node.MoveWorldTo(new Vector2(World.Width, World.Height) / 2, m_PeriodTime);
    }
}

/// <summary>An old picture is seen from very near, and in the end as a whole.</summary>
public class C9_L17_V2 : TourPart
{
    public override Steps Init()
    {
        Main.ScaleTo(4, 1.5f);
        yield return Run(base.Init());
    }

    public override void FinishPart() => EndPart();
}

/// <summary>Two sections are about the same thing, as it was and as it is.</summary>
public class C9_L17_V3 : IntroPart;

/// <summary>
/// Sentences lack a word, which is tapped. Child i of "Sentences" shows sentence i; its "word" fills the gap, and one without a gap has none.
/// </summary>
public abstract class TappedGaps : QuizPart
{
    public TapItem[] items = [];
    public Node[] itemObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Sentences")?.Children.Count != problems.Length) yield return "a child of \"Sentences\" for each question";
        foreach (var lack in base.Lacks().Concat(itemObjs.Without("wrong"))) yield return lack;
    }

    protected override void OnStart() => itemObjs.Equip(items, item => buttonCallBack(item.Node));

    protected virtual bool Fits(string word) => word == Current!._answer;

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        Run(Fits(t.Get<TapItemIdentifier>()!._identifier) ? CorrectAnswer() : ClickWrong(t));
    }

    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return .3f;
        if (mine == Round) canClick = true;
    }

    protected void ShowSentence()
    {
        Node["Sentences"].Children.ShowOnly(questionNum);
        Node["Sentences"][questionNum].Child("word")?.Hide();
    }

    /// <summary>The word comes into its gap, and the whole sentence is heard.</summary>
    protected Wait TellWhole()
    {
        Node["Sentences"][questionNum].Child("word")?.Show();
        return Narrate(Current!._questionText, Current._questionAudio);
    }
}

/// <summary>Three words lie there at a time: the one that a sentence lacks, and the two that stand in one group with it and fit the gap as well.</summary>
public sealed class WordsForTheGap : Component
{
    public const int Offered = 3;

    public Node[] Words = [];

    protected override void OnFrame()
    {
        var quiz = Node.Above<QuizPart>()!;
        var at = Array.FindIndex(Words, word => word.Name == quiz.problems.ElementAtOrDefault(quiz.questionNum)?._answer);
        foreach (var (i, word) in Words.Index())
        {
            word.Active = at >= 0 && i / Offered == at / Offered;
            if (word.Active) word.Position = word.Position with { X = (i % Offered - 1) * SentenceBook.Widest / Offered };
        }
    }
}

/// <summary>Two lines say what is to be done; the second one follows the next button.</summary>
public class C9_L17_V4 : TappedGaps
{
    public string[] tutor = [];
    public Clip?[] tutorAudio = [];

    /// <summary>How many of those lines have been heard.</summary>
    public int sectionNo;

    public override IEnumerable<string> Lacks()
    {
        if (tutor.Length != 2 || tutorAudio.Length != 2) yield return "two lines in tutor, with their clips";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        questionNum = -1;
        Refresh();
    }

    // What is to be done was written where the words lie.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (canClick && !_audioSource.IsPlaying) Player.ControlDescPanel(false);
    }

    Steps statement()
    {
        if (sectionNo == 0) yield return 1.5f;
        yield return Narrate(tutor[sectionNo], tutorAudio[sectionNo]);
        if (++sectionNo < 2) Buttons(true);
        else NextQuestion();
    }

    public override void NextQuestion()
    {
        if (sectionNo < 2)
        {
            Begin(statement());
            return;
        }
        foreach (var name in new[] { "Buttons", "Sentences" }) Node[name].Show();
        base.NextQuestion();
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        foreach (var name in new[] { "Buttons", "Sentences" }) Node[name].Hide();
        Buttons(false);
        sectionNo = 0;
        Begin(statement());
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        ShowSentence();
        Begin(Open());
    }

    // There is time to read it.
    Steps Open()
    {
        canClick = false;
        yield return 2;
        canClick = true;
    }

    public override Steps CorrectAnswer()
    {
        Close();
        Player.PlayRightClickClip();
        AddPoints();
        yield return TellWhole();
        yield return .5f;
        NextQuestion();
    }
}

/// <summary>Grandma and Grandpa tell a story in turns.</summary>
public class C9_L17_V5 : TalkPart;

/// <summary>The story is told once more, and goes on with each word that is found. Old pictures come and go with its sentences.</summary>
public class C9_L17_V6 : TappedGaps
{
    public Node? past, pastSon;

    /// <summary>The sentences with which they come and go.</summary>
    public int NumShowSmallImg, NumhideSmallImg, NumShowSmallImg_Son, NumhideSmallImg_Son;

    protected override void OnStart()
    {
        base.OnStart();
        questionNum = -1;
        NextQuestion();
    }

    protected override void TellQuestion()
    {
        past!.Active = questionNum >= NumShowSmallImg && questionNum < NumhideSmallImg;
        pastSon!.Active = questionNum >= NumShowSmallImg_Son && questionNum < NumhideSmallImg_Son;
        ShowSentence();
        // Some sentences only go on.
        if (Current!._answer == "") Run(CorrectAnswer());
        else Player.ShowDescText("");
    }

    public override Steps CorrectAnswer()
    {
        Close();
        Node.Child("frame")?.Colour();
        yield return TellWhole();
        yield return .3f;
        NextQuestion();
    }
}

/// <summary>One street in which things change while they are spoken about.</summary>
public class C9_L17_V7_m : IntroModel
{
    /// <summary>What each frame changes.</summary>
    public Node[] targetObject = [];

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (targetObject.Length < frames.Length) yield return "a targetObject for each frame";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void EndSection() => targetObject[sectionNo].Get<C9_L17_V7_part>()?.isPlay = false;

    public override void PlayContent(int order)
    {
        targetObject[order].Get<C9_L17_V7_panel>()?.playAnimation();
        targetObject[order].Get<C9_L17_V7_part>()?.playAnimation();
        base.PlayContent(order);
    }
}

/// <summary>After a while something new takes the place of something old, for good.</summary>
public sealed class C9_L17_V7_panel : Component
{
    public Node? normalPanel, panel;

    public void playAnimation() => After(6, () =>
    {
        normalPanel?.Hide();
        panel?.Show();
    });
}

/// <summary>The child "border" flashes until it is told to stop.</summary>
public sealed class C9_L17_V7_part : Effect
{
    public bool isPlay;

    public void playAnimation()
    {
        isPlay = true;
        Begin(startAnim());
    }

    Steps startAnim()
    {
        var border = Node["border"];
        while (isPlay)
        {
            border.Show();
            yield return 1.2f;
            border.Hide();
            yield return 1.2f;
        }
    }
}

/// <summary>Only the page of what is being spoken about shows.</summary>
public sealed class ShowsSection : Component
{
    public Node[] Pages = [];

    protected override void OnFrame()
    {
        var now = Node.Above<IntroPart>()!.sectionNo;
        if (now < Pages.Length && !Pages[now].Active) Pages.ShowOnly(now);
    }
}

public class C9_L17_V8 : SongPart;

/// <summary>Something is said about a picture, and then asked. The answer is the number of a button.</summary>
public class StateQuestion
{
    public string? _stateText, _questionText;
    public Clip? _stateAudio, _questionAudio;
    public float _answer;

    /// <summary>What the buttons say this time.</summary>
    public string[] matchWord = [];
}

/// <summary>Through a gallery, picture by picture. Nobody leaves a picture before its answer is found.</summary>
public class C9_L17_V9 : QuizPart
{
    /// <summary>So many pictures hang in the first room.</summary>
    const int InFirstRoom = 5;

    public StateQuestion[] stateProblems = [];
    public Node? frame1, frame2;
    public Node[] buttonObjs = [];

    /// <summary>The pictures, and the light that goes from one to the next.</summary>
    public Node[] decorateObj = [];
    public Node? picTarget;

    protected override int QuestionCount => stateProblems.Length;

    StateQuestion Asked => stateProblems[questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (decorateObj.Length < stateProblems.Length) yield return "a picture for each question";
        if (stateProblems.Any(q => q.matchWord.Length < buttonObjs.Length)) yield return "a word for each button";
        foreach (var lack in base.Lacks().Concat(buttonObjs.Without("wrong"))) yield return lack;
    }

    protected override void TellQuestion()
    {
        frame1!.Active = questionNum < InFirstRoom;
        frame2!.Active = !frame1.Active;
        picTarget!.MoveTo(decorateObj[questionNum], .5f);
        foreach (var (button, word) in buttonObjs.Zip(Asked.matchWord)) button[0].Get<Label>()!.Text = word;
        Begin(Tell());
    }

    Steps Tell()
    {
        var mine = Round;
        if (Asked._stateText is not null)
        {
            yield return Narrate(Asked._stateText, Asked._stateAudio);
            yield return .5f;
        }
        // Who knew the answer before the question hears the next one.
        if (mine != Round) yield break;
        yield return Narrate(Asked._questionText, Asked._questionAudio);
    }

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        if (t.Name != $"{Asked._answer:0}")
        {
            Run(ClickWrong(t));
            return;
        }
        Player.PlayRightClickClip();
        t.Shine();
        Node.Child("picture")?.Colour();
        // Who finds it in the end has understood it.
        _clickWrongCount = Math.Min(_clickWrongCount, wrongMaxCount);
        Run(CorrectAnswer());
    }

    Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return 1.5f;
        if (mine != Round) yield break;
        canClick = true;
        if (IsLost && Asked._questionText is { } line) Player.ShowDescText(line);
    }
}
