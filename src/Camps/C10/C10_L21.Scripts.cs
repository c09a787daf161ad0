namespace Kestova.Camps;

public class C10_L21_V1 : IntroModel;

/// <summary>One line leads on by itself: Bear can't wait.</summary>
public class C10_L21_V2 : SharedPages
{
    const int LeadsOn = 14;

    public override Steps ShowContent(int order)
    {
        isAutoLoad = order == LeadsOn;
        return base.ShowContent(order);
    }
}

public class C10_L21_V3 : IntroNextSelectPart;

/// <summary>Two boards with cards: the first ten questions are about materials, and the others about sizes.</summary>
public class C10_L21_V4 : CardQuizPart
{
    const int Materials = 10;

    protected override void TellQuestion()
    {
        (Node["quizmat"].Active, Node["quizsize"].Active) = (questionNum < Materials, questionNum >= Materials);
        base.TellQuestion();
    }
}

public class C10_L21_V5 : SharedPages;
public class C10_L21_V6 : SharedPages;

public class C10_L21_V9 : GapCards;
