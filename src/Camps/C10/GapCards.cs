namespace Kestova.Camps;

public class C10_L04_V7 : GapCards;
public class C10_L05_V9 : GapCards;
public class C10_L06_V9 : GapCards;
public class C10_L07_V9 : GapCards;

public class C10_L01_V7 : ToldGapCards;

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
            Line.Hide();
            yield return Narrate(m_rightAnswer, m_rightAudio);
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

/// <summary>The pictures stand for themselves: a right answer brings the next one, and the last one wants to be looked at.</summary>
public class C10_L15_V8 : PicturedCards
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        Log.Info($"questionNum = {questionNum}");
        if (questionNum < problems.Length - 1) obj.ShowOnly(questionNum + 1);
        else yield return 2;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}
