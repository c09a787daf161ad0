namespace Kestova.Camps;

/// <summary>Lines that share a clip, and who is meant.</summary>
public class C8_L20_V7_Problem
{
    public string[] texts = [];
    public Clip? clip;
    public string answer = "";
}

/// <summary>
/// After an opening talk one riddle follows the other, and the child taps whom it is about: what calls <see cref="OnAnimalTapped"/> is named like an answer.
/// "clues" may show something for each riddle.
/// </summary>
public class C8_L20_V7 : Part
{
    public string[] talkTexts = [];
    public Clip?[] talkClips = [];
    public C8_L20_V7_Problem[] problems = [];
    public Clip? wrongClip;

    [NotStored] public int problemNo;

    public override int Present => problemNo;

    [NotStored] public bool canClick;

    public override IEnumerable<string> Lacks()
    {
        if (talkClips.Length != talkTexts.Length) yield return "a clip for each line of the talk";
        if (problems.Length == 0) yield return "problems";
        foreach (var problem in problems)
            if (Node.Children.All(child => child.Name != problem.answer)) yield return $"somebody called \"{problem.answer}\"";
    }

    protected override void OnStart() => Begin(PlayTalks());

    public override void Refresh() => Begin(PlayProblem());

    public Steps PlayTalks()
    {
        yield return Run(Narrate(talkTexts, talkClips));
        Begin(PlayProblem());
    }

    public Steps PlayProblem()
    {
        canClick = false;
        Buttons(false);
        var problem = problems[problemNo];
        Node.Child("clues")?.Children.ShowOnly(problemNo);
        yield return Run(Narrate(problem.texts, [problem.clip]));
        canClick = true;
    }

    public void OnAnimalTapped(Node animal)
    {
        if (!canClick) return;
        if (animal.Name == problems[problemNo].answer) Run(OnTappedRight(animal));
        else Run(OnTappedWrong(animal));
    }

    public Steps OnTappedRight(Node animal)
    {
        canClick = false;
        var mark = animal.Child("right");
        mark?.Show();
        Player.PlayRightClickClip();
        yield return 1;
        mark?.Hide();
        if (++problemNo < problems.Length) Begin(PlayProblem());
        else FinishPart();
    }

    public Steps OnTappedWrong(Node animal)
    {
        var mark = animal.Child("wrong");
        mark?.Show();
        yield return Narrate(null, wrongClip);
        mark?.Hide();
    }
}

/// <summary>Two cards lie there, and from the seventh question on two others. The question is written as well.</summary>
public class C8_L20_V5 : PicturedDrags
{
    const int SecondPair = 6;

    protected override bool SaysAgain => true;

    protected override void TellQuestion()
    {
        base.TellQuestion();
        for (var i = 0; i < 4; i++) dragItemList[i].Active = i >= 2 == questionNum >= SecondPair;
    }
}

public class C8_L20_V8 : PicturedDrags;

/// <summary>Its marks only pulse.</summary>
public class C8_L20_V4_quiz : ChangingCards
{
    protected override void Select(Node? mark) => mark.Pulse();
}
