namespace Kestova.Camps;

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C10_L15_V9 : C10_L14_V9;

/// <summary>The pictures stand for themselves: a right answer brings the next one, and the last one wants to be looked at.</summary>
public class C10_L15_V8 : PicturedCards
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Run(PraiseAndLookOn(t));
        Log.Info($"questionNum = {questionNum}");
        if (questionNum < problems.Length - 1) obj.ShowOnly(questionNum + 1);
        else yield return 2;
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }
}
