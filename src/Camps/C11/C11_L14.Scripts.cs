namespace Kestova.Camps;

/// <summary>The picture comes in twice, the second time from nearer. One tab says what is being told, and then all of them answer.</summary>
public class C11_L14_V2 : IntroTapPart
{
    // So much nearer it is in the end.
    internal const float Near = .7f;

    /// <summary>One for each section; their "right" marks the present one.</summary>
    public Node[] m_TabList = [];

    /// <summary>From where the picture is looked at in the end.</summary>
    public Node? pos;

    /// <summary>What follows each right answer, and what is said then.</summary>
    public Node[] then = [];
    public Question[] replies = [];

    Node? found;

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

    protected override void OnFrame()
    {
        base.OnFrame();
        var alone = IsAsking ? found : m_TabList[sectionNo];
        foreach (var (i, tab) in m_TabList.Index())
        {
            tab.Active = alone is null || tab == alone;
            tab.Position = alone is null ? new((i - 2) * 350, -294) : new(-760, 130);
        }
    }

    public override Steps ClickRight(Node t)
    {
        var (page, reply) = (then[answerNum], replies[answerNum]);
        Close();
        found = t;
        page.Show();
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return Narrate(reply._questionText, reply._questionAudio);
        yield return .5f;
        // The last one stays.
        if (answerNum < answerList.Length - 1)
        {
            t["right"].Hide();
            page.Hide();
            found = null;
        }
        CorrectAnswer();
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
        if (order > 0) Begin(Node.Below<TriedAtOnce>()!.TellAndAsk(problems, line => Narrate(line._questionText, line._questionAudio)));
        else base.PlayContent(order);
    }

    protected override bool? Belongs(Node thing, Node place) => Node.Below<TriedAtOnce>()!.Belongs(thing, place);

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
        Node.Below<TriedAtOnce>()!.end!.Show();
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
        if (order > 0) Begin(Node.Below<TriedAtOnce>()!.TellAndAsk(problems, line => Narrate(line._questionText, line._questionAudio)));
        else base.PlayContent(order);
    }

    protected override bool? Belongs(Node thing, Node place) => Node.Below<TriedAtOnce>()!.Belongs(thing, place);

    public override void FinishPart() => Begin(EndSound());

    public virtual Steps EndSound()
    {
        var last = Node.Below<TriedAtOnce>()!.Told;
        yield return Narrate(last._questionText, last._questionAudio);
        Node.Below<TriedAtOnce>()!.end!.Show();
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
    /// <summary>What is said when each thing has been found, and what is seen then.</summary>
    public Question[] replies = [];
    public Node[] found = [];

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
        if (answerNum > 0) yield return Reply();
        found.ShowOnly(-1);
        Narrate(question._questionText, question._questionAudio, cut: false);
    }

    Wait Reply() => Narrate(replies[answerNum - 1]._questionText, replies[answerNum - 1]._questionAudio);

    public override void NextQuestion()
    {
        if (answerNum < answerTypeList.Length)
        {
            base.NextQuestion();
            return;
        }
        Close();
        Begin(End());
    }

    Steps End()
    {
        yield return Reply();
        EndPart();
    }

    public override Steps ClickWrong(Node t)
    {
        // Behind a picture nobody means anything.
        if (found.Any(page => page.Active)) yield break;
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
    protected override void Fill(Node place) => Node.Above<C11_L14_V4>()!.found.ShowOnly((int)itemType - 1);
}

public class C11_L14_V5 : QuietTest;

/// <summary>From the right answer on, its child "found" shows in the place of the one that "waits".</summary>
public sealed class Uncovered : Component
{
    public int Answer;

    bool isAsked;

    protected override void OnFrame()
    {
        var part = Node.Above<IntroTestPart>()!;
        isAsked |= part.answerNum == Answer && part.isCanClick;
        var isFound = isAsked && (part.answerNum > Answer || !part.isCanClick);
        (Node["waits"].Active, Node["found"].Active) = (!isFound, isFound);
    }
}

/// <summary>What has found its sense is tried for a moment, each thing in a place of its own. Then the next one lies there large.</summary>
public sealed class TriedAtOnce : Component
{
    const float Seconds = 2.8f;

    public Node[] things = [], tried = [];

    /// <summary>What is seen while each of them is asked about, and where it is then.</summary>
    public Node[] places = [];
    public Vector2[] at = [];

    /// <summary>With the last line.</summary>
    public Node? end;

    /// <summary>What takes them, and where that is on the face of each one's friend.</summary>
    public Node[] slots = [];
    public Vector2[][] spots = [];

    /// <summary>What is said of each.</summary>
    public Question[] told = [];

    // The first one is asked about.
    List<int> waiting = [];
    int last;
    double until;

    /// <summary>Of the thing that was tried last.</summary>
    public Question Told => told[last];

    public Steps TellAndAsk(Question[] questions, Func<Question, Wait> says)
    {
        yield return says(Told);
        says(questions[waiting[0]]);
    }

    public bool Belongs(Node thing, Node place) => waiting.Count > 0 && thing == things[waiting[0]] && place.Get<Slot>()?.AcceptsItem(thing.Get<Item>()!.itemType) == true;

    protected override void OnShown()
    {
        waiting = [.. Enumerable.Range(0, things.Length)];
        LayOut();
    }

    public void Try(Node thing)
    {
        var asked = waiting[0];
        last = Array.IndexOf(things, thing);
        waiting.Remove(last);
        // What was asked about and not taken comes back later.
        if (waiting.Remove(asked)) waiting.Add(asked);
        until = World.Time + Seconds;
        LayOut();
    }

    // The others wait beside the picture.
    void LayOut()
    {
        foreach (var (place, i) in waiting.Index()) things[i].Position = place == 0 ? at[i] : new(1500, 0);
        var now = waiting.FirstOrDefault(last);
        places.ShowOnly(now);
        foreach (var (slot, at) in slots.Zip(spots[now])) slot.Position = at;
    }

    protected override void OnFrame() => tried.ShowOnly(World.Time < until || waiting.Count == 0 ? last : -1);
}

/// <summary>Swings or swells as long as it is there.</summary>
public sealed class Restless : Component
{
    public float Angle, Swell;

    protected override void OnFrame()
    {
        var wave = MathF.Sin((float)(World.Time * 5 % MathF.Tau));
        (Node.Angle, Node.Zoom) = (Angle * wave, 1 + Swell * wave);
    }
}

/// <summary>The first letter makes its node grow, and then the scene goes on.</summary>
public sealed class WithALetter : Component
{
    public required Node first, then;

    protected override void OnFrame() => (first.Active, then.Active) = (Node.Scale.X <= 1, Node.Scale.X > 1);
}
