namespace Kestova.Camps;

public class C10_L02_V1 : IntroModel;
public class C10_L02_V5 : TalkPart;

/// <summary>What is written on its pictures suits the screen.</summary>
public class C10_L02_V2 : IntroGroup
{
    const float Large = 992;

    protected override void OnStart()
    {
        AdjustAspect();
        var letters = IsTablet ? 36 : World.Screen.Height > Large ? 28 : 22;
        foreach (var text in data.Where(d => d.obj is not null).SelectMany(d => d.obj!.AllBelow<Label>())) text.FontSize = letters;
        base.OnStart();
    }
}

public class C10_L02_V7 : AskedAgain;

/// <summary>Without replies its second child takes the place of the first one in the end.</summary>
public class C10_L02_V8 : AskedAgain
{
    protected override void ChangeLayout()
    {
        Node[0].Hide();
        Node[1].Show();
    }
}

/// <summary>The child reads each sentence and hears it when it is whole. Before the last picture somebody has something to say.</summary>
public class C10_L02_V6 : GapCards
{
    const int SpeaksAfter = 7;

    public override bool HearsWhole => true;

    public string m_rightAnswer = "";
    public Clip? m_rightAudio;

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        obj.ShowOnly(questionNum);
        Node["txt"].Children.ShowOnly(questionNum);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Fill(t);
        t["right"].Show();
        obj[questionNum].Child("right")?.Show();
        if (Current!._questionAudio is { } sentence) yield return Narrate(null, sentence);
        else Player.PlayRightClickClip();
        t["right"].Hide();
        if (mine == Round && questionNum == SpeaksAfter)
        {
            // Nothing is asked while somebody speaks.
            var paper = Node.Child("paper");
            foreach (var piece in new[] { Line, paper, t.Parent == Node ? null : t.Parent }) piece?.Hide();
            yield return Narrate(m_rightAnswer, m_rightAudio);
            paper?.Show();
        }
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        if (mine == Round) WrongAnswer();
    }
}

public class C10_L02_V3 : PatientCards;

public class C10_L02_V9 : BuiltByTaps;
