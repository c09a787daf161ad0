namespace Kestova.Camps;

/// <summary>Who plays what: a friend and an instrument to each question.</summary>
public class C2_L21_V3 : IntroNextTwoTap
{
    // Only now: who played at once would show which instrument is missing.
    public override Steps CorrectedAnswer()
    {
        foreach (var found in new[] { firstObj, secondObj }) found!["found"].Child("plays")?.Show();
        return base.CorrectedAnswer();
    }
}
