namespace Kestova.Camps;

/// <summary>Two things are asked for at a time, and each question turns a page.</summary>
static class TwoOnAPage
{
    /// <param name="pages">How it is done is shown on the first one.</param>
    public static Node FindTwo(TwoTapPart script, Place place, params IReadOnlyList<QuestionPage> pages)
    {
        script.rightClip = "fx:right";
        var quiz = By(script, () => AskOnPages(place, "", pages));
        Node[] shown = [.. pages[0].Answer.Split(',').Select(name => pages[0].Spots.First(spot => spot.Name == name))];
        (script.isTutorial, script.firstObj, script.secondObj) = (true, shown[0], shown[1]);
        script.cursorObj = quiz.Add(Pic("👆", 0, -240, 170));
        return quiz;
    }
}
