namespace Kestova.Camps;

/// <summary>Mei and Jun look for their things. Whoever has found everything begins at once, as the child "done" of the question's picture shows.</summary>
public class C7_L19_V5 : FindsForTwo
{
    protected override Steps AllFound()
    {
        QuizItem?.Child("done")?.Show();
        return base.AllFound();
    }
}

public class C7_L19_V8 : WrongByPicture;
