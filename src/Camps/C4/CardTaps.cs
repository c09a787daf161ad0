namespace Kestova.Camps;

// Quizzes on cards, of which one or two are right.

/// <summary>The two cards of a question that is only shown.</summary>
public class C4_L01_V4_Data
{
    public Node? firstObj, secondObj;
}

public class C4_L09_V8 : CardQuizPart
{
    public Node? obj_1, obj_2;

    /// <summary>The first question with the second cards.</summary>
    protected virtual int SecondFrom => 5;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(obj_1, obj_2, questionNum >= SecondFrom);
        base.TellQuestion();
    }
}
