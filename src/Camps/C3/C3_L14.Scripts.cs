namespace Kestova.Camps;

/// <summary>A few lines open the part. Child 9 only shows when its time has come, and the questions begin with an instruction.</summary>
public class C3_L14_V2 : IntroTapPart
{
    const int Extra = 9;

    public string[] initStrs = [];
    public Clip?[] initAudios = [];

    /// <summary>How to go on when all has been told.</summary>
    public string clickguide = "";
    public Clip? clickAudio;

    public override Steps Init()
    {
        yield return Run(Narrate(initStrs, initAudios));
        Light?.Show();
        yield return 1.5f;
        PlayContent(sectionNo);
        isStart = true;
    }

    public override void PlayContent(int order)
    {
        Node[Extra].Active = sectionNo is Extra or 15;
        base.PlayContent(order);
    }

    // While one of them is seen from close by, the others are out of reach.
    protected override void OnFrame()
    {
        base.OnFrame();
        foreach (var button in Node.Children.Select(child => child.Get<Button>()).OfType<Button>()) button.Interactable = isCanClick;
    }

    protected override void BeginQuestions() => Run(QuizShowing());

    public Steps QuizShowing()
    {
        yield return Narrate(clickguide, clickAudio);
        base.BeginQuestions();
    }
}

/// <summary>From the eleventh page on each picture keeps the child waiting: the one before stays while its words are said.</summary>
public class C3_L14_V4 : IntroPart
{
    const int Covered = 8, Patient = 10;

    /// <summary>So long after its words a page comes.</summary>
    public static float DelayOf(int section) => section < Patient ? 0 : section is 14 or 15 or 17 ? 1 : 4.7f;

    // Later pages lie over the earlier ones.
    protected override void EndSection()
    {
        if (sectionNo < Covered) base.EndSection();
    }

    protected override void BeginSection()
    {
        if (DelayOf(sectionNo) == 0)
        {
            base.BeginSection();
            return;
        }
        PlayContent(sectionNo);
        isStart = true;
        // The buttons wait for it, too.
        Begin(DelayedPlayContect(sectionNo));
    }

    public Steps DelayedPlayContect(int section)
    {
        yield return DelayOf(section);
        if (section != sectionNo) yield break;
        Node.Child(section - 1)?.Hide();
        Node.Child(section)?.Show();
    }

    // Who goes back has seen the picture already.
    public override void Previous()
    {
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo - 1);
        Node.Children.ShowOnly(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }
}

/// <summary>Lies on a page that has two pictures: the second one shows while the next page is awaited.</summary>
public sealed class LooksAhead : Component
{
    protected override void OnFrame() => Node.Children.ShowOnly(Node.Above<IntroPart>()!.sectionNo > Node.Index ? 1 : 0);
}

/// <summary>Lies on a page on which somebody counts: its first picture waits, and each number brings the next one.</summary>
public sealed class CountedPictures : Component
{
    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        var isBack = Node.Above<IntroPart>()!.sectionNo == 11;
        Node.Children.ShowOnly(int.TryParse(GameManager.instance.descText?.Text, out var number) ? isBack ? 11 - number : number : 0);
    }
}

/// <summary>Where is …? Every question has a scene, and a line opens the part.</summary>
public class C3_L14_V5 : SceneQuiz
{
    public string introtxt = "";
    public Clip? introClip;

    /// <summary>For each question what is said by the one who was found.</summary>
    public Clip[] foundClips = [];

    public override Steps EndTutorial()
    {
        yield return Narrate(introtxt, introClip);
        Player.ShowDescText(" ");
        Run(Init());
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        clipYes = foundClips.ElementAtOrDefault(questionNum) ?? clipYes;
    }
}

/// <summary>The two right cards of a question that is only shown.</summary>
public class C3_L14_V7_TData
{
    public Node? firstObj, secondObj;
}

/// <summary>Two right cards a question. The first pairs are shown; then one more line leads to the questions of the child.</summary>
public class C3_L14_V7 : TwoTapPart
{
    const float SecondAfter = 3;

    public C3_L14_V7_TData[] data = [];

    public override Steps StartTutorial()
    {
        yield return 1;
        foreach (var pair in data)
        {
            pair.firstObj!["right"].Show();
            Narrate(Current?._questionText, Current?._questionAudio);
            yield return SecondAfter;
            pair.secondObj!["right"].Show();
            yield return Math.Max(0, (Current?._questionAudio?.Length ?? 0) - SecondAfter);
            pair.firstObj["right"].Hide();
            pair.secondObj["right"].Hide();
            questionNum++;
        }
        Run(EndTutorial());
    }

    public override void StartQuiz() => Run(LeadOver());

    Steps LeadOver()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        NextQuestion();
    }
}
