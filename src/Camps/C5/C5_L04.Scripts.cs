namespace Kestova.Camps;

/// <summary>What a question is about lights up: "5,2" shows the child "hi" of thing 2 during question 5.</summary>
public class C5_L04_V3 : LookThenTap
{
    public string[] highlightIdxList = [];

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        for (var i = 0; i < quizItemsList.Length; i++)
            if (quizItemsList[i].Child("hi") is { } light) light.Active = highlightIdxList.Contains($"{questionNum},{i}");
    }
}
