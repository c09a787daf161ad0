namespace Kestova.Camps;

/// <summary>
/// Somebody asks, and the child taps what helps: a child of "back" with the marks "right" and "wrong".
/// A right answer has a reply; after a wrong one the question comes again.
/// "scenes" may hold a picture for each question, whose child "then" shows what the right answer changes.
/// </summary>
public abstract class PictureQuestions : IntroPart
{
    /// <summary>For each section the name of the right picture.</summary>
    public string[] answerList = [];

    /// <summary>Do taps count now?</summary>
    public bool canClick;

    protected Question Asked => problems[sectionNo];

    IReadOnlyList<Node> Pictures => Node["back"].Children;

    protected override Node? Section => Node.Child("scenes")?.Child(sectionNo);

    /// <summary>With this section the part ends.</summary>
    protected virtual int End => problems.Length;

    /// <summary>May an answer come before the question is over?</summary>
    protected virtual bool IsQuick => false;

    /// <summary>Answers where the place wants them, each called by its name.</summary>
    protected static Node[] Back(IReadOnlyList<(string Name, Sprite Picture)> things, Staging at)
    {
        var answers = StageFor(things, at);
        return [answers.Scenery, Group("back", 0, 0, 0, 0, answers.Cards.Zip(things).Select(c => Named(c.Second.Name, c.First)))];
    }

    /// <summary>Things lie where they belong, and fly to whoever needs them. Others may stand among them.</summary>
    public static Node Lying(IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, params IReadOnlyList<Node> others) =>
        Named("back", AsOne(
        [
            .. things.Select(t => Playing(t.Name, t.Picture, t.X, t.Y, t.Size, thing => thing.Moves(-730, -90, .1f, .6f).Leaves(.7f))),
            .. others,
        ]));

    /// <summary>Somebody asks, is glad, or isn't.</summary>
    protected static Question Asking(string who, string line, string reply, string wrong) => new()
    {
        _questionText = line,
        _questionAudio = Kit.Spoken(line, who),
        _answer = reply,
        _extraAudio = Kit.Spoken(reply, $"{who} happy"),
        _wrongDescription = wrong,
        _wrongAudio = Kit.Spoken(wrong, $"{who} angry"),
    };

    public override IEnumerable<string> Lacks()
    {
        if (answerList.Length < End) yield return "an entry in answerList for each question";
        foreach (var lack in Pictures.Without("right", "wrong")) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        foreach (var picture in Pictures) picture.Hears(buttonCallBack, picture);
        base.OnStart();
    }

    public override Steps Init()
    {
        BeginSection();
        yield break;
    }

    // Each question tells by itself when it is over.
    protected override void OnFrame() { }

    protected override void BeginSection() => Begin(ShowContent(sectionNo));

    public virtual Steps ShowContent(int num)
    {
        canClick = false;
        Pictures.Mark(false);
        if (num >= End)
        {
            FinishPart();
            yield break;
        }
        Node.Child("scenes")?.Children.ShowOnly(num);
        Section?.Child("then")?.Hide();
        canClick = IsQuick;
        yield return Narrate(Asked._questionText, Asked._questionAudio);
        canClick = true;
    }

    public override void Next()
    {
        Buttons(false);
        sectionNo++;
        BeginSection();
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        canClick = false;
        Begin(t.Name == answerList[sectionNo] ? CorrectAnswer(t) : ShowWrongSign(t));
    }

    Steps CorrectAnswer(Node t)
    {
        t.Mark(true);
        Section?.Child("then")?.Show();
        yield return Reply(Asked._answer, Asked._extraAudio);
        Answered();
    }

    /// <summary>The reply to the right answer is over.</summary>
    protected virtual void Answered() => Next();

    Steps ShowWrongSign(Node t)
    {
        t.Child("wrong").Flash(this);
        yield return Reply(Asked._wrongDescription, Asked._wrongAudio);
        canClick = true;
        if (Asked._wrongAudio is not null) yield return Narrate(Asked._questionText, Asked._questionAudio);
    }

    // Where nothing is said, the mark is looked at.
    Wait Reply(string? line, Clip? clip) => clip is null ? .5f : Narrate(line, clip);
}

/// <summary>Members of a family ask one after the other, each several questions.</summary>
public abstract class FamilyQuestions : PictureQuestions
{
    /// <summary>Who asks now.</summary>
    public string manName = "";

    /// <summary>The child of the part that asks from each section on.</summary>
    protected abstract (string Name, int From)[] Speakers { get; }

    /// <summary>Who asks stands beside the answers, and holds what was found.</summary>
    public Node Of(Place place, Staging at,
        IReadOnlyList<(string Name, Sprite Picture)> things,
        params IReadOnlyList<(string Who, string Line, string Answer, string Reply, string Wrong)> asked) =>
        Of(place, at, things, (_, _) => null, asked);

    /// <param name="helped">How somebody looks whom an answer has helped, unless that is in both hands.</param>
    public Node Of(Place place, Staging at, IReadOnlyList<(string Name, Sprite Picture)> things, Func<string, string, Node?> helped,
        params IReadOnlyList<(string Who, string Line, string Answer, string Reply, string Wrong)> asked) =>
        Of(place, Back(things, at), (who, answer) => helped(who, answer) ?? Friend(who, -730, holds: things.First(t => t.Name == answer).Picture), asked);

    /// <param name="back">What stands behind, and "back" with the answers.</param>
    /// <param name="helped">How somebody looks whom an answer has helped.</param>
    public Node Of(Place place, IReadOnlyList<Node> back, Func<string, string, Node> helped,
        params IReadOnlyList<(string Who, string Line, string Answer, string Reply, string Wrong)> asked) =>
        Told(place, back, asked, (i, speaker) => [Later("then", AsOne(new Instead { of = speaker }, helped(asked[i].Who, asked[i].Answer)))]);

    /// <summary>What somebody thinks of is seen with the question, and the answer turns to the page on which it ends well.</summary>
    /// <param name="back">What stands behind, and "back" with the answers.</param>
    public Node Of(Place place, IReadOnlyList<Node> back,
        params IReadOnlyList<(string Who, string Line, string Answer, string Reply, string Wrong, Node Thought, Node Page)> asked) =>
        Told(place, back, [.. asked.Select(a => (a.Who, a.Line, a.Answer, a.Reply, a.Wrong))], (i, _) => [asked[i].Thought, Later("then", asked[i].Page)]);

    Node Told(Place place, IReadOnlyList<Node> back,
        IReadOnlyList<(string Who, string Line, string Answer, string Reply, string Wrong)> asked, Func<int, Node, Node[]> scene)
    {
        problems = [.. asked.Select(a => Asking(a.Who, a.Line, a.Reply, a.Wrong))];
        answerList = [.. asked.Select(a => a.Answer)];
        Node[] speakers = [.. Speakers.Select(s => Named(s.Name, Friend(asked[s.From].Who, -730, Pose.Think)))];
        foreach (var later in speakers[1..]) later.Hide();
        return On(place,
            Scene(this,
            [
                .. back,
                .. speakers,
                Group("scenes", 0, 0, World.Width, World.Height, asked.Select((a, i) => Later(Group(a.Answer,
                    0, 0, World.Width, World.Height, scene(i, speakers[Array.FindLastIndex(Speakers, s => s.From <= i)]))))),
            ]));
    }

    public override Steps ShowContent(int num)
    {
        if (num < End)
        {
            // Who has got something is gone with it.
            Node.Child("scenes")?.Children.ShowOnly(-1);
            manName = Speakers.Last(s => s.From <= num).Name;
            foreach (var (name, _) in Speakers) Node[name].Active = name == manName;
        }
        return base.ShowContent(num);
    }
}

/// <summary>An introduction is told first, and after a right answer the buttons lead on.</summary>
public abstract class GuidedQuestions : PictureQuestions
{
    /// <summary>
    /// Beside the answers stands somebody who needs help, and is seen again when it has come. Without a voice nothing is said after an answer.
    /// </summary>
    public Node Of(Place place, Staging at, IReadOnlyList<(string Name, Sprite Picture)> things, (string Who, string Line, Node Page) first,
        params IReadOnlyList<(string? Who, string Line, string Answer, string Reply, string Wrong, Node Before, Node After)> asked) =>
        Of(place, Back(things, at), first, asked);

    /// <summary>The same with answers of your own, in "back".</summary>
    public Node Of(Place place, IReadOnlyList<Node> back, (string Who, string Line, Node Page) first,
        params IReadOnlyList<(string? Who, string Line, string Answer, string Reply, string Wrong, Node Before, Node After)> asked)
    {
        Tell(this, (first.Who, first.Line));
        problems = [new(), .. asked.Select(a => a.Who is null ? Ask(a.Line) : Asking(a.Who, a.Line, a.Reply, a.Wrong))];
        answerList = ["", .. asked.Select(a => a.Answer)];
        return On(place, Scene(this,
        [
            .. back,
            Named("scenes",
                Group("", -730, 0, 0, 0,
                [
                    first.Page,
                    .. asked.Select(a => Later(Group(a.Answer, 0, 0, 0, 0, a.Before,
                        Later("then", AsOne(new Instead { of = a.Before }, new PopUp(), a.After))))),
                ])),
        ]));
    }

    public override Steps ShowContent(int num) => num == 0 ? Introduce() : base.ShowContent(num);

    Steps Introduce()
    {
        canClick = false;
        Node["back"].Children.Mark(false);
        Node.Child("scenes")?.Children.ShowOnly(0);
        yield return Narrate(contentList[0], clipList[0]);
        Buttons(true);
    }

    protected override void Answered() => Buttons(true);
}
