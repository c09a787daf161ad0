namespace Kestova.Camps;

public class C7_L23_V1_Data : Replies;

/// <summary>What Dad does at that hour is seen while his reply is heard.</summary>
public class C7_L23_V1 : RepliesToAll<C7_L23_V1_Data>
{
    /// <summary>For each of the answers, in the order of their replies, something whose child "right" shows him.</summary>
    public Node[] objs = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(objs.Without("right"));

    public override Steps ClickRight(Node t)
    {
        Close();
        var seen = objs[Array.IndexOf(data[answerNum].things, t.Name)];
        t.Mark(true);
        seen.Mark(true);
        yield return Reply(t);
        seen.Mark(false);
        t.Mark(false);
        CorrectAnswer();
    }
}

/// <summary>Somebody who can be asked, and the answers to "Are you busy?" and to "Are you free?".</summary>
public sealed class C7_L23_V3_Data
{
    public Node? id;
    public Clip? busy_clip, free_clip;
}

/// <summary>Find three who are busy, and then three who are free. Their names tell: "busy Mum", "free Panda".</summary>
public class C7_L23_V3 : IntroNextTapPart
{
    /// <summary>Said before a page that is told for the first time, or again.</summary>
    public string askStr = "";
    public Clip? askClip;

    public C7_L23_V3_Data[] data = [];

    /// <summary>How many are found.</summary>
    [NotStored] public int r_count;

    /// <summary>What the right and the wrong ones answer, as it is read.</summary>
    public string r_busy_str = "", r_free_str = "", w_busy_str = "", w_free_str = "";

    const string Busy = "busy";
    const int Wanted = 3;

    bool isAsking, asksFirst = true;

    string Kind => answerList.ElementAtOrDefault(answerNum) ?? "";

    public override void PlayContent(int order)
    {
        Log.Info($"{order}");
        Run(PContent(order));
    }

    public Steps PContent(int order)
    {
        if (asksFirst && order <= introSectionCount)
        {
            asksFirst = false;
            isAsking = true;
            yield return Narrate(askStr, askClip);
            isAsking = false;
        }
        base.PlayContent(order);
    }

    public override void Refresh()
    {
        asksFirst = true;
        base.Refresh();
    }

    // The buttons wait for the page's own line.
    protected override void OnFrame()
    {
        if (!isAsking) base.OnFrame();
    }

    public override void buttonCallBack(Node t)
    {
        Log.Info(t.Name);
        if (isCanClick) Run(t.Name.Contains(Kind) ? ClickRight(t) : ClickWrong(t));
    }

    /// <summary>Tells how long the answer takes.</summary>
    float Answer(Node t, string busy, string free)
    {
        var isBusy = Kind == Busy;
        var who = Array.Find(data, d => d.id == t);
        var clip = isBusy ? who?.busy_clip : who?.free_clip;
        Narrate(isBusy ? busy : free, clip);
        return clip?.Length ?? 0;
    }

    public override Steps ClickRight(Node t)
    {
        var seconds = Answer(t, r_busy_str, r_free_str);
        isCanClick = false;
        if (!t["right"].Active) r_count++;
        t.Mark(true);
        // The last one is heard out.
        yield return r_count < Wanted ? 1 : Math.Max(1, seconds);
        if (r_count < Wanted)
        {
            isCanClick = true;
            yield break;
        }
        r_count = 0;
        Panel!.Children.Mark(false);
        CorrectAnswer();
    }

    public override Steps ClickWrong(Node t)
    {
        Answer(t, w_busy_str, w_free_str);
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
    }
}

public class C7_L23_V4() : ChangedByTaps("sel", atOnce: false);

/// <summary>One try a question.</summary>
public class C7_L23_V8 : PlaceByPlace
{
    public override void WrongAnswer() => NextQuestion();
}
