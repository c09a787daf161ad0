namespace Kestova.Camps;

/// <summary>Statements whose pictures change with the answer.</summary>
static class YesNoPictures
{
    /// <summary>One sees what is said, and after the answer what is true. It is beside the column of answers.</summary>
    public static Node Turning(Place place, float zoom, float x, Node said, params IEnumerable<IPiece?> truth) =>
        new Node("page") { With = { View(place, zoom, x, 40, AsOne(said).At(100 * zoom, 0)), Later(View(place, zoom, x, 40, AsOne(truth).At(100 * zoom, 0))) } }.Fill();

    /// <summary>After the answer its picture's second child is seen instead of the first one.</summary>
    public static void LookAt(this YesNoTapPart part, bool isAnswered)
    {
        if (part._currentIndex < part.questionTransList.Length) part.questionTransList[part._currentIndex].Children.Take(2).ShowOnly(isAnswered ? 1 : 0);
    }
}
