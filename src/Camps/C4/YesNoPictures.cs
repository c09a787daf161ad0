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
        return quiz;
    }

    /// <summary>Somebody sees them in a mirror.</summary>
    public static Node InAMirror(this Node quiz)
    {
        foreach (var picture in Pictures(quiz))
        {
            var shape = picture.Get<Shape>()!;
            (shape.Color, shape.Radius, shape.Border, shape.BorderColor) = ("#DFF3FC", 90, 24, "#FFC93C");
        }
        return quiz;
    }

    static Node[] Pictures(Node quiz)
    {
        quiz["Common"]["board"].Hide();
        return quiz.Get<YesNoTapPart>()!.questionTransList;
    }
}
