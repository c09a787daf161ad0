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

static class TalksWithQuestions
{
    /// <summary>Pages on which friends talk; then the answers come, which are called like the questions' answers or by the numbers of their replies.</summary>
    public static Node Of(IntroNextSelectPart part, Place place,
        IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> talk,
        IReadOnlyList<Node> scenery,
        IReadOnlyList<Node> answers,
        params IReadOnlyList<(string Line, string Answer, string[] Replies)> asked)
    {
        part.talks = [.. talk.Select(t => Turn(t.Lines))];
        part.problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Replies))];
        foreach (var answer in answers) answer.Calls(part.OnButtonClick);
        return On(place, Scene(part, [.. talk.Select(t => t.Page), Later(new Node("ButtonPanel") { With = { scenery, answers } }.Fill())]));
    }

    /// <summary>Answers as pictures in a place of the kit's, each with its name.</summary>
    public static (Node[] Scenery, Node[] Answers) Cards(Staging at, params IReadOnlyList<(string Name, Sprite Picture)> cards)
    {
        var answers = StageFor(cards, at);
        return ([answers.Scenery, Host()], [.. answers.Cards.Zip(cards, (card, c) => Named(c.Name, card))]);
    }
}
