namespace Kestova.Camps;

public class C10_L06_V1 : IntroModel;

/// <summary>After every third block only the right thing leads on.</summary>
public class C10_L06_V2 : IntroGroup
{
    const int Every = 3;

    protected override bool IsAsking => idx % Every == Every - 1;

    public void CorrectClick()
    {
        if (IsAsking) Next();
    }

    public void WrongClick(Node t) => ShowWrongSign(t["wrong"]);

    public static void ShowWrongSign(Node wrongSign) => wrongSign.Pulse();
}

/// <summary>A wrong card is told why, to the end; then the question comes again.</summary>
public class C10_L06_V3 : GapCards
{
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine == Round) Ask(questionNum);
    }
}

/// <summary>What was asked about turns into its answer.</summary>
public class C10_L06_V6 : AskedAgain
{
    public override Steps ClickedRight(Node t)
    {
        topImg?.Sprite = t.Get<CardIdentifier>()?._sprite;
        return base.ClickedRight(t);
    }
}

public class C10_L06_V9 : GapCards;

/// <summary>Its child "right" is whoever speaks, and shows only then.</summary>
public class C10_L06_V8 : C10_L12_V7
{
    protected override void OnFrame() => PlayMouth();

    public void PlayMouth() => Node.Child("right")?.Active = _audioSource.IsPlaying;
}
