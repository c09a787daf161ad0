namespace Kestova.Camps;

/// <summary>Where the pictures of <see cref="Kit.YesOrNo(YesNoTapPart, IEnumerable{Node}, (Sprite, string, bool, string)[])"/> are, if not on an easel.</summary>
static class YesNoPictures
{
    /// <summary>Each statement has a picture that fills the stage, and the buttons stand at its side.</summary>
    public static Node OnPages(this Node quiz, params IReadOnlyList<Node> pages)
    {
        var (part, common) = (quiz.Get<YesNoTapPart>()!, quiz["Common"]);
        foreach (var old in common.Children.Where(piece => piece.Get<Button>() is null).ToArray()) old.Destroy();
        part.questionTransList = [.. pages.Select(Later)];
        foreach (var (i, page) in pages.Index()) common.Add(page, i);
        foreach (var (button, y) in new[] { (part.yesButton!, 10), (part.noButton!, -170) }) button.Node.Position = new(700, y);
        part.repeatButton!.Node.Position = new(700, 190);
        return quiz;
    }

    /// <summary>After the answer its picture's second child is seen instead of the first one.</summary>
    public static void LookAt(this YesNoTapPart part, bool isAnswered)
    {
        if (part._currentIndex < part.questionTransList.Length) part.questionTransList[part._currentIndex].Children.Take(2).ShowOnly(isAnswered ? 1 : 0);
    }
}
