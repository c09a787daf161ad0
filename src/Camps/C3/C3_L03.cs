namespace Kestova.Camps;

public class C3_L03_V3 : C3_L0_V3;

/// <summary>A mother comes and asks for her little one, who runs to her; then both go home. There is one for each question.</summary>
public class C3_L03_V6 : OneTapPart
{
    public Node[] mothers = [];

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is not null) mothers.ShowOnly(questionNum);
    }

    public override Steps CorrectAnswer()
    {
        if (firstObj is { } baby && mothers.ElementAtOrDefault(questionNum)?.Child(0) is { } mother)
        {
            baby.Raised = true;
            baby.MoveTo(new Vector2(-360, Ground + baby.Height * .55f), .9f).Then(() =>
            {
                baby.MoveTo(new Vector2(-1150, baby.Position.Y), 1.4f).Delay(.8f).Then(baby.Hide);
                mother.MoveTo(new Vector2(-1400, mother.Position.Y), 1.4f).Delay(.8f);
            });
        }
        yield return Run(base.CorrectAnswer());
    }
}
