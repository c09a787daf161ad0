namespace Kestova.Camps;

/// <summary>The speech runs by itself, line by line. In the end the buttons are there.</summary>
public class C12_L24_V1 : WholeFilm;

/// <summary>The photos are shown, one after the other.</summary>
public class C12_L24_V2 : TellsFirst;

/// <summary>A memory wants to be looked at: the right photo stays for a while.</summary>
public class C12_L24_V2_Card : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Praise(t);
        yield return 3;
        t["right"].Hide();
        if (mine == Round) Run(CorrectAnswer());
    }
}

public class C12_L24_V4_Video : TellsFirst;

/// <summary>Certificates are given out in any order.</summary>
public class C12_L24_V4 : InAnyOrder;

/// <summary>Several friends are the answer.</summary>
public class C12_L24_V6 : IntroSelectMultiPart;

/// <summary>A question that has been told may be heard again.</summary>
public class C12_L24_V7 : IntroNextSelectPart
{
    public override Steps CurrentQuestion()
    {
        Buttons(false);
        yield return Run(base.CurrentQuestion());
        Player.ControlNextPanel(false, false, true);
    }

    protected override Steps ClickedRight(Node btn)
    {
        Buttons(false);
        return base.ClickedRight(btn);
    }
}

/// <summary>Friends ask what has been learnt, and the child taps or writes. What has been asked may be heard again.</summary>
public class C12_L24_V8 : OwnAnswers
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        Run(OfferRefresh());
    }

    Steps OfferRefresh()
    {
        var mine = Round;
        yield return Current!._questionAudio;
        if (mine == Round) Player.ControlNextPanel(false, false, true);
    }

    // Nothing leads past a question.
    public override void Leaf(int by)
    {
        Buttons(false);
        TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Buttons(false);
        return base.ClickedRight(t);
    }
}

/// <summary>Lies on the mark of an answer: what could be said is gone, and one sees what comes of it.</summary>
public sealed class Said : Component
{
    public Node[] Cards = [];

    protected override void OnShown()
    {
        foreach (var card in Cards) card.Opacity = 0;
    }
}
