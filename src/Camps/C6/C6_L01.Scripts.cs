namespace Kestova.Camps;

/// <summary>Places are told one after the other; then statements about them are true or not.</summary>
public class C6_L01_V2 : YesNoTapPart
{
    // The child "Main" has a page for each line.
    void Show(int line) => Node["Main"].Children.ShowOnly(line);

    public override Steps StartTutorial()
    {
        yield return 1;
        Show(_contentIndex);
        yield return Narrate(contentList[_contentIndex], clipList[_contentIndex], cut: false);
        _contentIndex++;
        yield return .3f;
        if (_contentIndex < contentList.Length)
        {
            Buttons(true);
            yield break;
        }
        yield return 1;
        // The last page stays until the first statement has its own.
        Run(EndTutorial());
    }

    // The next line is noted already.
    public override void Leaf(int by)
    {
        if (IsAsking)
        {
            AskAgain();
            return;
        }
        Buttons(false);
        _contentIndex = Math.Max(0, _contentIndex + by - 1);
        Begin(StartTutorial());
    }

    /// <summary>The truth comes to light.</summary>
    public override Steps ClickRight(Node t)
    {
        questionTransList[_currentIndex].Child("truth")?.Show();
        return base.ClickRight(t);
    }

    protected override Steps Reveal()
    {
        yield return .8f;
    }
}

public class C6_L01_V3 : IntroTapPart;

/// <summary>Each question has a picture, in which two places are to be seen. The first one is asked before the quiz begins.</summary>
public class C6_L01_V4 : PicturedPairs
{
    protected override int QuestionCount => bigProblems.Length > 0 ? Math.Min(bigProblems.Length, problems.Length) : problems.Length;

    protected override float Rest => 1;

    public override Steps StartTutorial()
    {
        // Who is faster than the question must not be asked it twice.
        canClick = false;
        yield return 1;
        yield return Narrate(Current?._questionText ?? "", Current?._questionAudio, cut: false);
        Buttons(true);
        Run(Init());
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        (isStart, canClick) = (true, true);
        questionNum = isTutorial ? 0 : -1;
    }
}

/// <summary>When both places are found, their names go from the words to the houses, and there is room for what happens then.</summary>
public sealed class FadesWhenNamed : Component
{
    public Node? streets;

    float time;

    protected override void OnFrame()
    {
        if (streets!.Children.FirstOrDefault(street => street.Active) is not { } here) return;
        var isNamed = here.Children.Where(sign => sign.Name.StartsWith("sign of", StringComparison.Ordinal)).All(sign => sign.Active);
        time = isNamed ? time + (float)World.Tick : 0;
        Node.Opacity = Math.Clamp(1 - (time - .3f) / .2f, 0, 1);
        here.Child("then")!.Active = time > .5f;
        here.Child("before")!.Active = time <= .5f;
        foreach (var sign in here.Children.Where(sign => sign.Name.StartsWith("sign of", StringComparison.Ordinal))) sign.Opacity = Math.Clamp((time - .5f) / .2f, 0, 1);
    }
}

/// <summary>Things that open while they are told, and again for who finds them.</summary>
public class C6_L01_V5 : NewIntroTapPart
{
    /// <summary>What each section is about.</summary>
    public Node[] ObjList = [];

    protected override Node? Section => ObjList.ElementAtOrDefault(sectionNo);

    protected override bool CutsWhenWrong => false;

    public override Steps StartTutorial()
    {
        sectionNo++;
        var line = problems.ElementAtOrDefault(sectionNo);
        var (text, clip) = problems.Length > 0 ? (line?._questionText, line?._questionAudio) : (contentList[sectionNo], clipList[sectionNo]);
        yield return Narrate(text, clip, cut: false);
        yield return 1;
        // It may have been asked for once more.
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        NextQuestion();
    }
}

public class C6_L01_V6 : GapQuizPart
{
    public override Steps Init()
    {
        // Larger letters on a tablet, smaller ones on a low screen. Those that find no room shrink by themselves.
        var size = IsTablet ? 36 : World.Screen.Height > 992 ? 28 : 22;
        foreach (var label in quizPanel!.AllBelow<Label>()) label.FontSize *= size / 28f;
        return base.Init();
    }
}

public class C6_L01_V7 : CardPartB;
