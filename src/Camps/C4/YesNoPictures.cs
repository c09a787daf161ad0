namespace Kestova.Camps;

/// <summary>Statements whose pictures change with the answer.</summary>
static class YesNoPictures
{
    /// <summary>After the answer its picture's second child is seen instead of the first one.</summary>
    public static void LookAt(this YesNoTapPart part, bool isAnswered)
    {
        if (part._currentIndex < part.questionTransList.Length) part.questionTransList[part._currentIndex].Children.Take(2).ShowOnly(isAnswered ? 1 : 0);
    }
}
