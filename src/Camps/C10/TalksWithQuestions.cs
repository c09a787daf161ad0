namespace Kestova.Camps;

/// <summary>Who speaks stands in the light. A question is asked until it is answered.</summary>
public class C10_L09_V2 : IntroNextSelectPart
{
    /// <summary>For each talk something whose child "right" lights up.</summary>
    public Node[] talkItems = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(talkItems.Without("right"));

    public void ShowTalkItem(bool show)
    {
        foreach (var item in talkItems) item["right"].Hide();
        if (show && sectionNo < talkItems.Length) talkItems[sectionNo]["right"].Show();
    }

    public override Steps PlayTalk(int order)
    {
        ShowTalkItem(true);
        return base.PlayTalk(order);
    }

    public override void NextQuestion()
    {
        ShowTalkItem(false);
        base.NextQuestion();
    }

    protected override Steps ClickedRight(Node btn)
    {
        btn.Child("right")?.Show();
        yield return 1;
        btn.Child("right")?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return Run(Answer(0, .5f));
        btn.Child("wrong")?.Hide();
        Missed();
    }

    protected override void Missed()
    {
        Begin(CurrentQuestion());
        // Who knows it now needn't hear it again.
        canClick = true;
    }
}

/// <summary>Several buttons may be right: "0,1". Each says something of its own, and after a wrong one the question comes again.</summary>
public class C10_L09_V5 : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    public override void OnButtonClick(Node btn)
    {
        if (canClick && Current is { } question) Reply(question._answer.Split(',').Contains(btn.Name) ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected override void Missed() => Begin(CurrentQuestion());
}
