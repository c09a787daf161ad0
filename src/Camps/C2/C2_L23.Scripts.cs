namespace Kestova.Camps;

/// <summary>Spring in the garden, in chapters.</summary>
public class C2_L23_V1 : IntroTwoPart;

/// <summary>A story under one narration: every one and a half seconds there is another picture with its line. Then it is asked about.</summary>
public class C2_L23_V2 : YesNoTapPart
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(StoryTold.Lacks(this));

    public override Steps StartTutorial()
    {
        while (_contentIndex < contentList.Length)
        {
            yield return 1;
            Node["Main"].Children.ShowOnly(_contentIndex);
            Player.ShowDescText(contentList[_contentIndex]);
            if (_contentIndex == 0) Narrate(null, clipList.FirstOrDefault(), cut: false);
            _contentIndex++;
            yield return .5f;
        }
        // The last picture stays until its line is over.
        yield return 2.5f;
        Node["Main"].Children.ShowOnly(-1);
        Run(EndTutorial());
    }
}

/// <summary>A story in two halves, with a rest after each. Then it is asked about, and the No button shows what would be right instead.</summary>
public class C2_L23_V3 : YesNoTapPart
{
    /// <summary>The last line of the first half.</summary>
    public int _splitindex;

    /// <summary>On the No button when a statement has no picture for it.</summary>
    public Sprite? noBtnSprite;

    bool isAsking;

    protected override float Early => 0;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(StoryTold.Lacks(this));

    public override Steps StartTutorial()
    {
        while (_contentIndex < contentList.Length)
        {
            yield return 1;
            Node["Main"].Children.ShowOnly(_contentIndex);
            yield return Narrate(contentList[_contentIndex], clipList.ElementAtOrDefault(_contentIndex), cut: false);
            yield return .3f;
            if (_contentIndex == _splitindex) break;
            _contentIndex++;
        }
        Buttons(true);
    }

    public override void Next()
    {
        if (isAsking) base.Next();
        else if (_contentIndex < contentList.Length) TellFrom(_contentIndex + 1);
        else
        {
            Clear();
            Node["Main"].Children.ShowOnly(-1);
            isAsking = true;
            Run(EndTutorial());
        }
    }

    /// <summary>The story again, without its opening line.</summary>
    public override void Previous()
    {
        if (isAsking) base.Previous();
        else TellFrom(1);
    }

    public override void Refresh()
    {
        if (isAsking) base.Refresh();
        else TellFrom(_contentIndex > _splitindex ? _splitindex + 1 : 0);
    }

    void TellFrom(int line)
    {
        Clear();
        _contentIndex = line;
        Begin(StartTutorial());
    }

    void Clear()
    {
        Buttons(false);
        Player.ShowDescText("");
    }

    public override Steps ShowQuestions()
    {
        if (Statement is { } statement && noButton?.Node.Child(0)?.Get<Picture>() is { } picture) picture.Sprite = statement.correctAnswerSprite ?? noBtnSprite;
        return base.ShowQuestions();
    }
}

static class StoryTold
{
    public static IEnumerable<string> Lacks(YesNoTapPart part)
    {
        if (part.Node.Child("Main")?.Children.Count is not { } count || count < part.contentList.Length) yield return "a child \"Main\" with a picture for each line";
    }
}

/// <summary>What grows in the garden. It is said first what to do, when everything is in its place.</summary>
public class C2_L23_V4 : CardQuizPart
{
    public string initStr = "";
    public Clip? initClip;

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        yield return Narrate(initStr, initClip, cut: false);
        StartQuiz();
        yield return Wait.Frame;
    }
}

/// <summary>Of its children the one shows whose button was touched.</summary>
public sealed class ShowsReplies : Component
{
    public Button[] Buttons = [];

    protected override void OnShown() => Node.Children.ShowOnly(-1);

    protected override void OnStart()
    {
        foreach (var (i, button) in Buttons.Index()) button.Clicked.Add(() => Node.Children.ShowOnly(i));
    }
}
