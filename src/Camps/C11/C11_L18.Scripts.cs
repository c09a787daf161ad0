namespace Kestova.Camps;

/// <summary>Some pages go on by themselves. In the end the last one comes towards the child.</summary>
public class C11_L18_V1 : IntroPart
{
    /// <summary>A 1 is a page that the next one follows without a button.</summary>
    public int[] repeatCount = [0, 0, 0, 1, 1, 0, 0, 0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0];

    bool LeadsOn => repeatCount[sectionNo] == 1;

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length > repeatCount.Length) yield return $"an entry in repeatCount for more than {repeatCount.Length} sections";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Told()
    {
        if (LeadsOn) Next();
        else base.Told();
    }

    public override void Previous()
    {
        EndSection();
        // Back to a page that came by itself would lead here again.
        do sectionNo = Math.Max(0, sectionNo - 1);
        while (LeadsOn);
        Buttons(false);
        BeginSection();
    }

    public override void FinishPart()
    {
        sectionNo = contentList.Length - 1;
        isStart = false;
        this.FadesAway(Section).Then(EndPart);
    }
}

public class C11_L18_V6 : IntroModel;

/// <summary>Jobs come one by one, with three tools each. The right one works for a moment on the whole stage, and comes back for the next job.</summary>
public class C11_L18_V8 : IntroDragPart
{
    /// <summary>Said while it works.</summary>
    public string[] told = [];
    public Clip?[] toldClips = [];

    bool isWorking;

    Node? Exercise => Node.Child("excercise");

    protected override void OnStart()
    {
        Buttons(false);
        if (Node.Child("fScreen") is not null)
        {
            base.OnStart();
            return;
        }
        Section?.Show();
        PlayContent(sectionNo);
        isStart = false;
    }

    /// <summary>The machine has the stage to itself for a moment.</summary>
    public void Work(int job)
    {
        isWorking = true;
        Run(Works(job));
    }

    Steps Works(int job)
    {
        var page = Exercise?.Child("at work")?.Child($"{job}");
        page?.Show();
        Player.Asking.GoOn();
        Narrate(told.ElementAtOrDefault(job - 1), toldClips.ElementAtOrDefault(job - 1));
        yield return 3;
        isWorking = false;
        // After the last job nobody clears away.
        if (answerNum >= problems.Length) yield break;
        page?.Hide();
        PlayContent(answerNum);
    }

    public override void PlayContent(int order)
    {
        if (isWorking) return;
        Exercise?.Child("jobs")?.Children.ShowOnly(order);
        LayOut(order);
        var isTold = problems.Length > 0 ? problems.ElementAtOrDefault(order)?._questionAudio is not null : contentList.ElementAtOrDefault(order) is not null;
        if (isTold) base.PlayContent(order);
    }

    // The last tool stays, and another one comes.
    void LayOut(int job)
    {
        if (Exercise?.Child("tools") is not { Children: { Count: > 0 } tools }) return;
        int[] lying = [.. new[] { 0, 2, tools.Count - 1 }.Select(far => (job + far) % tools.Count).Order()];
        foreach (var (i, tool) in tools.Index())
        {
            tool.Active = lying.Contains(i);
            if (tool.Active) tool.Position = new(tool.Position.X, 250 - 290 * Array.IndexOf(lying, i));
        }
    }
}

public class C11_L18_V8_Item : Item
{
    public override void CheckPlacement()
    {
        var part = Node.Above<IntroDragPart>()!;
        var slot = SlotBelow();
        PutBack();
        if (slot is null)
        {
            Run(part.ClickWrong(Node));
            return;
        }
        slot.Node["text"].Show();
        (part as C11_L18_V8)?.Work((int)itemType);
        part.CorrectAnswer();
    }
}

/// <summary>Somebody explains the closing quiz before it begins.</summary>
public class C11_L18_V9 : DragNextIntroTapQuizPart
{
    public Clip? _descAudio;
    public string _descText = "";

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
            yield return Narrate(_descText, _descAudio);
            isStart = false;
        }
        StartQuiz();
    }
}
