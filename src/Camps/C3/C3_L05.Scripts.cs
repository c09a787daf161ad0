namespace Kestova.Camps;

/// <summary>
/// Answer buttons, one try for each question. The first question is only shown.
/// Where there is a picture for each in the child "pictures", it shows, and a right answer is acted.
/// </summary>
public class C3_L05_V8 : CardYesNoPart
{
    // So long before a question is over the buttons open.
    const float Early = .8f;

    // So long after a right answer its animal sits down.
    const float Acts = 1.6f;

    /// <summary>One for each question, all of them hidden. With a right answer it takes the next seat.</summary>
    public Node[] riders = [];

    protected override int? FirstDrawn => 1;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is null) return;
        Node.Child("pictures")?.Children.ShowOnly(questionNum);
        Run(WaitAudio());
    }

    public Steps WaitAudio()
    {
        var mine = Round;
        canClick = false;
        yield return Math.Max(0, (Current?._questionAudio?.Length ?? 0) - Early);
        if (mine == Round) canClick = true;
    }

    public override Steps ClickedRight()
    {
        if (Node.Child("pictures")?.Child(questionNum) is { } picture)
        {
            picture["asked"].Hide();
            picture["acts"].Show();
        }
        if (riders.ElementAtOrDefault(questionNum) is { } rider) After(Acts, () => SitDown(rider));
        return base.ClickedRight();
    }

    void SitDown(Node rider)
    {
        rider.Position = C3_L05.Seat(riders.Count(r => r.Active)) + new Vector2(0, 55);
        rider.Show();
        World.Play("fx:pop");
    }

    public override void WrongAnswer()
    {
        Pass();
        NextQuestion();
    }
}

/// <summary>What a word says is done as soon as it is read, even if it was the wrong one.</summary>
public sealed class DoesAsRead : Component
{
    public Node? who;
    public Pose deed;

    protected override void OnShown() => who?.Get<Actor>()!.Pose = deed;
}
