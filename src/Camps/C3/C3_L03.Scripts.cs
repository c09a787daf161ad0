namespace Kestova.Camps;

public class C3_L03_V3 : C3_L0_V3;

/// <summary>A mother is heard, and comes when her little one is found. Then she goes home, and it plays on. There is one for each question.</summary>
public class C3_L03_V6 : OneTapPart
{
    public Node[] mothers = [];

    /// <summary>While it shows, the two are seen from near.</summary>
    public Node? meeting;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is null) return;
        meeting?.Hide();
        foreach (var mother in mothers) mother.Hide();
    }

    public override Steps CorrectAnswer()
    {
        if (firstObj is { } baby && mothers.ElementAtOrDefault(questionNum)?.Child(0) is { } mother)
        {
            var home = baby.Position;
            baby.Raised = true;
            mothers[questionNum].Show();
            meeting?.Show();
            baby.MoveTo(new Vector2(-210, Ground + baby.Height * .35f), .9f).Then(() =>
            {
                // The last ones stay until the end.
                if (questionNum == mothers.Length - 1) return;
                baby.MoveTo(home, 1.2f).Delay(1.6f).Then(() => baby.Raised = false);
                mother.MoveTo(new Vector2(-1600, mother.Position.Y), 1.4f).Delay(1.6f);
            });
        }
        yield return Run(base.CorrectAnswer());
    }
}

public class C3_L03_V8 : CardQuizPart
{
    protected override int? FirstDrawn => 0;
}
