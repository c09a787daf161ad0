namespace Kestova.Camps;

/// <summary>Somebody looks different in each section, and who is found lies down beside him.</summary>
public class C4_L07_V2 : IntroTapPart
{
    static readonly Vector2[] beds = [new(-850, -270), new(-690, -285), new(-530, -270), new(-370, -285), new(-210, -270)];

    public Picture? zarir_img;
    public Sprite?[] zarir_sd = [];

    // Also on the way back.
    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (zarir_img is not null && order < zarir_sd.Length) zarir_img.Sprite = zarir_sd[order];
    }

    public override Steps ClickRight(Node t)
    {
        Run(LieDown(t, beds[answerNum]));
        return base.ClickRight(t);
    }

    static Steps LieDown(Node sheep, Vector2 bed)
    {
        yield return .6f;
        sheep.ToFront();
        sheep["cloud"].Hide();
        sheep.ScaleTo(.6f, 1.2f);
        yield return sheep.MoveTo(bed, 1.2f);
        sheep["sheep"].Get<Picture>()!.Sprite = "lying sheep";
    }
}

/// <summary>Who goes back to the first page begins anew.</summary>
public class C4_L07_V3 : IntroNextTapPart
{
    protected override void BackToStart() => Player.RepeatPart();
}

/// <summary>A hundred cards, called "1" to "100"; that is also what stands on them.</summary>
public class C4_L07_V4 : TwoTapPart
{
    protected override int CardsNeeded => 100;

    protected override void OnStart()
    {
        for (var i = 0; i < 100; i++)
        {
            cards[i]._identifier = $"{i + 1}";
            if (cardTransList[i][1].Below<Label>() is { } label) label.Text = $"{i + 1}";
        }
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("sheep")?.Show();
        return base.ClickedRight(t);
    }
}

/// <summary>Nineteen questions on the first cards, and the marks stay.</summary>
public class C4_L07_V5 : C4_L09_V8
{
    /// <summary>All wrong taps.</summary>
    public int wrongcount;

    protected override int SecondFrom => 19;
    protected override bool KeepsMarks => true;

    public override Steps ClickWrong(Node t)
    {
        wrongcount++;
        return base.ClickWrong(t);
    }
}

/// <summary>Something moves with each right answer, and then its card goes. The motion for question k waits for "b_state" k.</summary>
public class C4_L07_V8 : CardQuizPart
{
    public Animator? b_anim;

    protected override void OnStart()
    {
        // Otherwise it would take the first question for the state that it is in.
        b_anim?.Set("b_state", -1);
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, question) = (Round, questionNum);
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        b_anim?.Set("b_state", question);
        yield return 1;
        t.Child("right")?.Hide();
        yield return 2;
        b_anim?.Set("b_state", -1);
        t.Hide();
    }
}
