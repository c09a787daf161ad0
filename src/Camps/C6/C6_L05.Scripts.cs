namespace Kestova.Camps;

public class C6_L05_V4 : PromptedCards;

public class C6_L05_V7 : PromptedCards;

/// <summary>What is said about a picture is to be seen in it.</summary>
public class C6_L05_V8 : TvThreeTapCard
{
    public override Steps CorrectAnswer()
    {
        picturePanel![questionNum].Child("then")?.Show();
        return base.CorrectAnswer();
    }
}
