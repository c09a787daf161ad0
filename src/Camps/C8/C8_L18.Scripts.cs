namespace Kestova.Camps;

public class C8_L18_V2 : LitStepByStep<IntrodataJ>;

/// <summary>Every answer is right, and has a reply of its own: the button "1" the first one. From the fifth question on there are other buttons.</summary>
public class C8_L18_V5 : SelectQuizPart
{
    const int SecondButtons = 4;

    public override Steps CurrentQuestion()
    {
        Node.Child("ButtonPanel")?.Children.ShowOnly(questionNum < SecondButtons ? 0 : 1);
        return base.CurrentQuestion();
    }

    public override void OnButtonClick(Node t)
    {
        if (canClick) Run(ReplayQuestion(t));
    }

    public Steps ReplayQuestion(Node btn)
    {
        Close();
        var (mine, asked, reply) = (Round, bigProblems[questionNum], int.Parse(btn.Name) - 1);
        // The picture may have something to say to each answer, too: children that are called like the buttons.
        Node.Child("QuizPanel")?.Child(questionNum)?.Child(btn.Name)?.Show();
        yield return Narrate(asked._replayText[reply], asked._replayAudio[reply]);
        if (mine == Round) NextQuestion();
    }
}

public class C8_L18_V6 : GapTale;

/// <summary>What is found stays found, and after the last question nobody is praised any more.</summary>
public class C8_L18_V7 : FindsAll
{
    protected override bool KeepsMarks => true;

    protected override Wait Praise() => questionNum < problems.Length - 1 ? base.Praise() : 1.2f;
}

public class C8_L18_V2_drag : PicturedDrags
{
    protected override void OnStart()
    {
        Buttons(false);
        // Cards lie where the last line was written.
        Player.ShowDescText("");
        base.OnStart();
    }
}

/// <summary>From the sixth question on the cards show other words: "back1" in the place of "back", and "right1" marks them.</summary>
public class C8_L18_V8 : PicturedDrags
{
    const int SecondWords = 5;

    bool IsSecond => questionNum >= SecondWords;

    protected override string RightMark => IsSecond ? "right1" : "right";

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(dragItemList.Without("right1", "back", "back1"));

    protected override void TellQuestion()
    {
        foreach (var card in dragItemList)
        {
            card["right"].Hide();
            (card["back"].Active, card["back1"].Active) = (!IsSecond, IsSecond);
        }
        base.TellQuestion();
    }
}

public class C8_L18_V4_quiz : ChangingCards;
