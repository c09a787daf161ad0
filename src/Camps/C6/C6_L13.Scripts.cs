namespace Kestova.Camps;

/// <summary>Who has found a card keeps its mark, and goes on with the next button. Nothing is scored.</summary>
public class nextButtonCardQuizPart : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        if (mine == Round) Buttons(true);
    }

    /// <summary>Who asks for the question again may answer it again.</summary>
    public override Steps CurrentRefresh()
    {
        var mine = Round;
        yield return Run(base.CurrentRefresh());
        if (mine == Round) canClick = true;
    }
}

public class C6_L13_V6 : ScreenSlots;

/// <summary>
/// Frames are told, the first one over pictures that follow each other: the children of the first child.
/// A frame without lines holds a quiz, which ends the part.
/// </summary>
public class C6_L13_V6_part : IntroModel
{
    /// <summary>The quiz has begun.</summary>
    public bool isQuiz;

    /// <summary>How long each picture stays; the last one stays for good.</summary>
    public float[] waitTime = [];

    Routine? opening;

    bool HasLines => frames[sectionNo] is { contentList.Length: > 0, clipList.Length: > 0 };

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length == 0 || Node.Children.Count < frames.Length) yield return "frames, and a child for each";
        else if (Node[0].Children.Count < waitTime.Length) yield return "a picture in its first child for each waitTime";
    }

    public override void PlayContent(int order)
    {
        Buttons(false);
        if (!HasLines)
        {
            isQuiz = true;
            return;
        }
        opening?.Stop();
        if (sectionNo == 0) opening = Run(PlayFirst());
        base.PlayContent(order);
    }

    protected override void Told()
    {
        if (!isQuiz) base.Told();
    }

    Steps PlayFirst()
    {
        for (var i = 0; i < waitTime.Length; i++)
        {
            Node[0].Children.ShowOnly(i);
            yield return waitTime[i];
        }
    }
}

public class C6_L13_V3 : TutorCards
{
    protected override int revertNum => 12;
}

/// <summary>
/// The part's first children are told, one for each press of the next button. Then the cards of questionTrans are asked for; who has found one goes on with
/// the next button, and nothing is scored.
/// </summary>
public class C6_L13_V1 : CardQuizPart
{
    public string[] tutor = [];
    public Clip?[] tutorAudio = [];

    /// <summary>So many of the part's children are told.</summary>
    public int MaxTutorSize = 6;

    /// <summary>Holds the cards.</summary>
    public Node? questionTrans;

    /// <summary>What is told now. It counts on while questions are asked.</summary>
    public int tutorNum = -1;

    bool IsTelling => tutorNum < MaxTutorSize;

    public override IEnumerable<string> Lacks()
    {
        if (tutor.Length < MaxTutorSize || Node.Children.Count < MaxTutorSize || !tutorAudio.Suits(tutor))
            yield return "a line with its clip and a child for each of MaxTutorSize";
        if (questionTrans is null) yield return "questionTrans with the cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (tutorNum >= 0 && IsTelling && !_audioSource.IsPlaying) Buttons(true);
    }

    public override void NextQuestion()
    {
        Buttons(false);
        tutorNum++;
        if (IsTelling) TellScreen();
        else base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        if (!IsTelling)
        {
            Ask(Math.Max(0, questionNum - 1));
            return;
        }
        tutorNum = Math.Max(0, tutorNum - 1);
        TellScreen();
    }

    /// <summary>Tells the same again; a question gives way to the next one.</summary>
    public override void Refresh()
    {
        Buttons(false);
        Depart();
        tutorNum--;
        NextQuestion();
    }

    void TellScreen()
    {
        Node.Children.Take(MaxTutorSize).ShowOnly(tutorNum);
        Narrate(tutor[tutorNum], tutorAudio[tutorNum]);
    }

    protected override void TellQuestion()
    {
        Node.Children.Take(MaxTutorSize).ShowOnly(-1);
        questionTrans!.Show();
        foreach (var card in questionTrans.Children) card.Child("right")?.Hide();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return 1;
        if (mine == Round) Buttons(true);
    }
}
