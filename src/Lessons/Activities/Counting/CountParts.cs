using System.Globalization;

namespace Kestova.Lessons;

/// <summary>A row of numbers. In the first sections they light up by themselves while somebody counts, in the others the child finds them.</summary>
public class IntroCountNumPart : IntroPart
{
    /// <summary>How many sections only show it.</summary>
    public int introNum;

    /// <summary>The numbers from 1 on.</summary>
    public Node[] numTrans = [];

    /// <summary>The seconds between two numbers.</summary>
    [NotStored] public float count_interval;

    /// <summary>What is still to be lit or found.</summary>
    [NotStored] public List<string> cNumStr = [];

    Routine? counting;

    string Answer => problems.ElementAtOrDefault(sectionNo)?._answer ?? "";

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(numTrans.Without("right", "wrong"));

    // A section that the child fills leads on by itself, and the buttons only say its line again.
    bool IsAsking => sectionNo >= introNum && cNumStr.Count > 0;

    public override void Leaf(int by)
    {
        if (IsAsking) AskAgain();
        else base.Leaf(by);
    }

    public override void AskAgain() => Narrate(problems[sectionNo]._questionText, problems[sectionNo]._questionAudio);

    protected override void EndSection()
    {
        counting?.Stop();
        base.EndSection();
    }

    protected override void Told()
    {
        if (sectionNo < introNum) base.Told();
    }

    public override void PlayContent(int order)
    {
        if (problems.Length == 0)
        {
            base.PlayContent(order);
            return;
        }
        if (sectionNo >= problems.Length)
        {
            FinishPart();
            return;
        }
        var question = problems[order];
        Narrate(question._questionText, question._questionAudio);
        if (question._answer == "") return;
        ClearRight();
        cNumStr = [.. question._answer.Split(',')];
        if (sectionNo < introNum) counting = Run(CountNum(order));
        else
            for (var i = 0; i < numTrans.Length; i++) numTrans[i].Hears(OnNumClick, i + 1);
    }

    public virtual Steps CountNum(int idx)
    {
        var question = problems[idx];
        var length = question._questionAudio?.Length ?? 0;
        var elapsed = 0f;
        count_interval = length / cNumStr.Count;
        foreach (var number in cNumStr.ToArray())
        {
            yield return count_interval;
            elapsed += count_interval;
            if (elapsed >= length / 2 && !string.IsNullOrEmpty(question._extraQuestion)) Player.ShowDescText(question._extraQuestion);
            numTrans.ElementAtOrDefault(int.Parse(number, CultureInfo.InvariantCulture) - 1).Mark(true);
        }
    }

    protected void OnNumClick(int num)
    {
        if (sectionNo < introNum || Answer == "" || cNumStr.Count == 0) return;
        if (!Answer.Split(',').Contains($"{num}"))
        {
            ShowWrongSign(numTrans[num - 1].Child("wrong"));
            return;
        }
        numTrans[num - 1].Mark(true);
        if (cNumStr.Remove($"{num}") && cNumStr.Count == 0) counting = Run(GotoNext());
    }

    protected Steps GotoNext()
    {
        yield return 1;
        Next();
    }

    protected void ClearRight() => numTrans.Mark(false);

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}

/// <summary>Lines that are told one after the other, each with the thing that lights up with it.</summary>
public class IntroCountNumSecondTypeData
{
    public string[] num = [];
    public Node[] t_obj = [];
    public Clip?[] aClip = [];
}

/// <summary>Sections in which things are counted aloud, and then questions for one number each.</summary>
public class IntroCountNumSecondType : IntroPart
{
    public IntroCountNumSecondTypeData[] data = [];

    /// <summary>The numbers from 1 on.</summary>
    public Node[] numTrans = [];

    /// <summary>How many sections come before the questions. An answer is written as the number and 50: "53" is three.</summary>
    public int questionNum;

    Routine? telling;
    bool isAnswered;

    Question? Asked => problems.ElementAtOrDefault(sectionNo - questionNum);

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(numTrans.Without("right", "wrong"));

    // Each section brings the buttons itself, and a question none.
    protected override void Told() { }

    public override void PlayContent(int order)
    {
        telling?.Stop();
        telling = Run(PlayData(order));
    }

    Steps PlayData(int order)
    {
        var lines = data[order];
        InitTransObj();
        lines.t_obj.Mark(false);
        yield return Run(Narrate(lines.num, lines.aClip, each: i => lines.t_obj.ElementAtOrDefault(i).Mark(true)));
        Buttons(true);
    }

    // An open question is only asked again.
    bool IsAsking => sectionNo >= questionNum && !isAnswered;

    public override void Leaf(int by)
    {
        if (IsAsking) by = 0;
        Buttons(false);
        telling?.Stop();
        if (by != 0) Section?.Hide();
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo < questionNum)
        {
            BeginSection();
            return;
        }
        for (var i = 0; i < numTrans.Length; i++) numTrans[i].Hears(OnNumClick, i + 1);
        if (Asked is not { } question)
        {
            FinishPart();
            return;
        }
        isAnswered = false;
        InitTransObj();
        Section?.Show();
        Narrate(question._questionText, question._questionAudio);
    }

    protected void OnNumClick(int num)
    {
        Log.Info($"num : {num}");
        if (isAnswered || sectionNo < questionNum) return;
        if (Asked?._answer != $"{num + 50}")
        {
            ShowWrongSign(numTrans[num - 1].Child("wrong"));
            return;
        }
        isAnswered = true;
        numTrans[num - 1].Mark(true);
        telling = Run(GoOn());
    }

    Steps GoOn()
    {
        yield return 2;
        Next();
    }

    public virtual void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }

    void InitTransObj() => numTrans.Mark(false);
}
