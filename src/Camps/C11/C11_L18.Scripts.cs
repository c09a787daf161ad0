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

/// <summary>Things go to work, each for a moment on the whole stage: a place that takes one shows its name, and the thing comes back for the next job.</summary>
public class C11_L18_V8 : IntroDragPart
{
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
    public Steps Work(int job)
    {
        if (Node.Child("excercise")?.Child("at work")?.Child($"{job}") is not { } page) yield break;
        page.Show();
        yield return 3;
        page.Hide();
    }

    public override void PlayContent(int order)
    {
        var isTold = problems.Length > 0 ? problems.ElementAtOrDefault(order)?._questionAudio is not null : contentList.ElementAtOrDefault(order) is not null;
        if (isTold) base.PlayContent(order);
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
        if (part is C11_L18_V8 jobs) jobs.Run(jobs.Work((int)itemType));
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
