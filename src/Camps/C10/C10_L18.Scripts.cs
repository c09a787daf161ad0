namespace Kestova.Camps;

/// <summary>There are two seconds to look round; then it is told, and a quiz about it follows.</summary>
public class C10_L18_V3 : IntroGroup
{
    public Node? quiz;

    public override IEnumerable<string> Lacks()
    {
        if (quiz is null) yield return "the quiz that follows";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(ShowEffect());

    public Steps ShowEffect()
    {
        yield return 2;
        base.OnStart();
    }

    public override void Next()
    {
        if (idx < data.Length - 1)
        {
            base.Next();
            return;
        }
        Buttons(false);
        foreach (var block in data) block.obj?.Hide();
        Player.ControlDescPanel(false);
        quiz!.Show();
    }
}

/// <summary>Each question has its own picture.</summary>
public class C10_L18_V31 : CardQuizPart
{
    public Node[] sprite = [];

    public override IEnumerable<string> Lacks()
    {
        if (sprite.Length < problems.Length) yield return "a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        sprite.ShowOnly(questionNum);
        base.TellQuestion();
    }
}

/// <summary>
/// Players take turns. Each is introduced, and has four throws with cards of their own; every right card shows what it is worth, until the next player comes.
/// </summary>
public class C10_L18_V5 : ToldOpenings
{
    const int Throws = 4, Set = Throws + 1;

    /// <summary>The cards of each throw, and what is thrown at.</summary>
    public Node[] BtnGroup = [], StrikeGroup = [];

    /// <summary>What each throw is worth, player by player.</summary>
    public Node[] ValueGroup = [];

    /// <summary>What is seen while each question is asked.</summary>
    public Node[] obj = [];

    // An introduction shows what the first throw will be.
    int Throw => Math.Max(0, questionNum % Set - 1);

    public override IEnumerable<string> Lacks()
    {
        if (BtnGroup.Length != Throws || StrikeGroup.Length != Throws) yield return "cards, and something to throw at, for each throw";
        if (ValueGroup.Length * Set < problems.Length * Throws) yield return "a value for each throw";
        if (obj.Length < problems.Length) yield return "a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override bool IsTold(int question) => question % Set == 0;

    protected override void TellQuestion()
    {
        BtnGroup.ShowOnly(Throw);
        StrikeGroup.ShowOnly(Throw);
        obj.ShowOnly(questionNum);
        if (IsTold(questionNum))
        {
            ValueGroup.ShowOnly(-1);
            Player.ControlDescPanel(false);
        }
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        ValueGroup[questionNum / Set * Throws + Throw].Show();
        return base.ClickedRight(t);
    }
}

/// <summary>Two lines open it.</summary>
public class C10_L18_V6 : ToldOpenings
{
    protected override bool IsTold(int question) => question < 2;

    protected override void TellQuestion()
    {
        Player.ControlDescPanel(false);
        base.TellQuestion();
    }
}

/// <summary>The answer is a number, to be typed. Nothing is counted, and a wrong number only gets a hint.</summary>
public class C10_L18_V7 : QuizPart
{
    /// <summary>Where it is typed.</summary>
    public InputField? value;

    /// <summary>What is said about each right number.</summary>
    public string[] ansText = [];
    public Clip?[] ansAudio = [];

    /// <summary>What is seen while each question is asked.</summary>
    public Node[] obj = [];

    /// <summary>What is seen when the number is right.</summary>
    public Node[] won = [];

    [NotStored] public string submitValue = "";

    protected override string? Expects(InputField field) => Current?._answer;

    public override IEnumerable<string> Lacks()
    {
        if (value is null) yield return "a field for the number";
        if (new[] { ansText.Length, ansAudio.Length, obj.Length, won.Length }.Any(count => count != problems.Length)) yield return "a picture and a reply for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(questionNum);
        won.ShowOnly(-1);
        value!.Text = "";
        base.TellQuestion();
    }

    /// <summary>The enter key hands in, too.</summary>
    public void OnEnter(string typed) => BtnSubmitClicked();

    // An impatient finger presses again while the reply is heard.
    public void BtnSubmitClicked()
    {
        if (!canClick || Current is null) return;
        submitValue = value!.Text;
        Begin(submitValue == Current._answer ? PlayRightSound() : PlayWrongSound());
    }

    public Steps PlayRightSound()
    {
        Close();
        won[questionNum].Show();
        yield return Narrate(ansText[questionNum], ansAudio[questionNum]);
        NextQuestion();
    }

    public Steps PlayWrongSound()
    {
        canClick = false;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        value!.Text = "";
        yield return Run(CurrentQuestion());
    }
}

public sealed class C10_L18_V8 : WordPuzzle1
{
    protected override Steps Solved(int word)
    {
        Say("Eight words! Candy floss for everybody!");
        return base.Solved(word);
    }
}

/// <summary>Pictures of the day come one after the other, two lines follow, and then each question has cards of its own.</summary>
public class C10_L18_V9 : ToldOpenings
{
    const int Openings = 2;

    public Node[] images = [];

    /// <summary>The cards. The second and the third question share theirs.</summary>
    public Node[] BtGroups = [];

    public override IEnumerable<string> Lacks()
    {
        if (BtGroups.Length < problems.Length - Openings - 1) yield return "cards for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(ShowImages());

    public Steps ShowImages()
    {
        foreach (var image in images)
        {
            yield return .1f;
            image.Show();
        }
        base.OnStart();
    }

    protected override bool IsTold(int question) => question < Openings;

    protected override void TellQuestion()
    {
        BtGroups.ShowOnly(Group(questionNum));
        base.TellQuestion();
    }

    internal static int Group(int question) => question switch { < 3 => 0, 3 => 1, _ => question - 3 };
}

public sealed class C10_L18_V1_Move : TurningStroller;

public sealed class C10_L18_V1_Move_1 : SlowStroller;

public sealed class C10_L18_V2_Move : TurningStroller;
