namespace Kestova.Camps;

/// <summary>The picture comes in twice, the second time from nearer. Its tabs say what is being told, and then answer.</summary>
public class C11_L14_V2 : IntroTapPart
{
    // So much nearer it is in the end.
    internal const float Near = .7f;

    /// <summary>One for each section; their "right" marks the present one.</summary>
    public Node[] m_TabList = [];

    /// <summary>From where the picture is looked at in the end.</summary>
    public Node? pos;

    protected override Node Sections => m_TabList[0].Parent!;

    public override IEnumerable<string> Lacks()
    {
        if (m_TabList.Length <= introSectionCount || pos is null) return ["a tab for each section, and pos"];
        return base.Lacks();
    }

    public override Steps Init()
    {
        Count(1, 0, 1, left => Look(1 - left, left)).Then(() =>
        {
            Node.Position = pos!.Position;
            Count(0, 1, 1, there => Look(there, there)).Then(() =>
            {
                PlayContent(sectionNo);
                Light?.Show();
                Buttons(true);
                isStart = true;
            });
        });
        yield return 2;
    }

    void Look(float seen, float near) => (Node.Opacity, Node.Zoom) = (seen, 1 + Near * near);
}

/// <summary>Things find the places that take them, in any order, and a last line is said.</summary>
public class C11_L14_V3 : IntroDragPart
{
    public string RightText = "";

    protected override void OnStart()
    {
        Buttons(false);
        if (Node.Child("fScreen") is not null)
        {
            base.OnStart();
            return;
        }
        Node.Child(sectionNo)?.Show();
        isCanClick = true;
        PlayContent(sectionNo);
    }

    public override void PlayContent(int order)
    {
        if (order > 0) problems[order] = Node.Below<TriedAtOnce>()!.Told;
        base.PlayContent(order);
    }

    public override void NextQuestion()
    {
        _audioSource.Stop();
        (isCanClick, _clickWrongCount) = (true, 0);
        sectionNo++;
        if (HasContent) PlayContent(sectionNo);
        else FinishPart();
    }

    public override void FinishPart() => Begin(EndSound());

    public virtual Steps EndSound()
    {
        var last = Node.Below<TriedAtOnce>()!.Told;
        yield return Narrate(last._questionText, last._questionAudio);
        yield return Narrate(RightText, rightAudio);
        EndPart();
    }
}

/// <summary>The same before another stage.</summary>
public class C11_L14_V3_Next : IntroDragPartNext
{
    public string RightText = "";

    protected override void OnStart()
    {
        base.OnStart();
        if (Node.Child("fScreen") is null) isStart = false;
    }

    public override void PlayContent(int order)
    {
        if (order > 0) problems[order] = Node.Below<TriedAtOnce>()!.Told;
        base.PlayContent(order);
    }

    public override void FinishPart() => Begin(EndSound());

    public virtual Steps EndSound()
    {
        var last = Node.Below<TriedAtOnce>()!.Told;
        yield return Narrate(last._questionText, last._questionAudio);
        yield return Narrate(RightText, rightAudio);
        base.FinishPart();
    }
}

public class C11_L14_V3_Item : PlacedItem
{
    protected override void Fill(Node place)
    {
        place["text"].Show();
        Node.Above<TriedAtOnce>()!.Try(Node);
    }
}

/// <summary>One thing after the other is asked for. A wrong one is explained, and the question is heard again.</summary>
public class C11_L14_V4 : IntroDragPart
{
    protected override void OnStart()
    {
        Buttons(false);
        if (Node.Child("fScreen") is not null)
        {
            base.OnStart();
            return;
        }
        Node.Child(sectionNo)?.Show();
        PlayContent(sectionNo);
        isStart = false;
    }

    public override void PlayContent(int order)
    {
        if (problems.ElementAtOrDefault(order) is { } question) Begin(Ask(question));
        else base.PlayContent(order);
    }

    Steps Ask(Question question)
    {
        if (question._extraAudio is not null) yield return Narrate(question._extraQuestion, question._extraAudio, cut: false);
        Narrate(question._questionText, question._questionAudio, cut: false);
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, question) = (sectionNo, problems[sectionNo]);
        if (_audioSource.IsPlaying)
        {
            _audioSource.Stop();
            StopSteps();
        }
        _clickWrongCount++;
        if (question._wrongAudio is not null) Narrate(question._wrongDescription, question._wrongAudio);
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
        if (question._wrongAudio is { } why)
        {
            yield return why.Length + .5f;
            if (mine == sectionNo && !_audioSource.IsPlaying) Narrate(question._questionText, question._questionAudio);
        }
        isCanClick = true;
    }
}

public class C11_L14_V4_Item : ExpectedItem
{
    protected override void Fill(Node place) => place["text"].Show();
}

public class C11_L14_V5 : QuietTest;

/// <summary>From the right answer on, its child "found" shows in the place of the one that "waits".</summary>
public sealed class Uncovered : Component
{
    public int Answer;

    protected override void OnFrame()
    {
        var part = Node.Above<IntroTestPart>()!;
        var isFound = part.answerNum > Answer || part.answerNum == Answer && !part.isCanClick;
        (Node["waits"].Active, Node["found"].Active) = (!isFound, isFound);
    }
}

/// <summary>What has found its sense is tried for a moment, each thing in a place of its own.</summary>
public sealed class TriedAtOnce : Component
{
    const float Seconds = 2.8f;

    public Node[] things = [], tried = [];

    /// <summary>What is said of each.</summary>
    public Question[] told = [];

    readonly List<int> found = [];
    double until;

    /// <summary>Of the thing that was tried last.</summary>
    public Question Told => told[found[^1]];

    public void Try(Node thing)
    {
        found.Add(Array.IndexOf(things, thing));
        until = World.Time + Seconds;
    }

    protected override void OnFrame() => tried.ShowOnly(World.Time < until || found.Count == things.Length ? found[^1] : -1);
}
