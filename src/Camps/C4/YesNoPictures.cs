namespace Kestova.Camps;

/// <summary>Where the pictures of <see cref="Kit.YesOrNo(YesNoTapPart, IEnumerable{Node}, (Sprite, string, bool, string)[])"/> are, if not on an easel.</summary>
static class YesNoPictures
{
    /// <summary>They are drawn on the classroom's blackboard.</summary>
    public static Node OnTheBlackboard(this Node quiz)
    {
        foreach (var picture in Pictures(quiz))
        {
            picture.Position = new(60, 212);
            picture.Children[0].Scale = new(.82f);
            var shape = picture.Get<Shape>()!;
            (shape.Color, shape.Shadow) = (Color.Clear, 0);
        }
        // Behind answers the classroom leaves out its own.
        var board = quiz["Common"].Add(Group("blackboard", 60, 212, 0, 0, Flat("wood", 0, 0, 1060, 450, "#B97B4B", 24), Flat("green", 0, 0, 1010, 400, "#2F7A5A", 14)));
        board.Index = 0;
        return quiz;
    }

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

    static Node[] Pictures(Node quiz)
    {
        quiz["Common"]["board"].Hide();
        return quiz.Get<YesNoTapPart>()!.questionTransList;
    }
}
