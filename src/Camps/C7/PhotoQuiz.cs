namespace Kestova.Camps;

/// <summary>A photo for each question, and the answers around it.</summary>
static class PhotoQuiz
{
    const float Middle = 195, Size = 168;

    /// <summary>Pages as photos in one frame; its child "photos" holds one for each question.</summary>
    /// <param name="turns">Changes them where the script doesn't.</param>
    public static Node Photos(IReadOnlyList<Node> pages, float x = Middle, float y = 192, float width = 640, Component? turns = null) =>
        Panel("frame", x, y, width + 28, width * .5625f + 28, Color.White,
            Group("photos", 0, 0, width, width * .5625f,
            [
                turns,
                .. pages.Select((page, i) => i == 0 ? Photo(page, 0, 0, width) : Later(Photo(page, 0, 0, width))),
            ]));

    /// <summary>The cards of a quiz, which look as this says. They are in two rows below the photos, or beside them in so many columns.</summary>
    public static Node[] Cards(CardQuizPart part, IReadOnlyList<(string Name, Sprite Picture)> answers, Shape look, int beside = 0)
    {
        part.cards = [.. answers.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture })];
        var places = beside > 0
            ? InRows(answers.Count, beside, Size + 26, Size + 14, 640, 30)
            : InRows(answers.Count, (answers.Count + 1) / 2, Size + 26, Size + 10, Middle, -185);
        return part.cardTransList =
        [
            .. answers.Zip(places).Select(a =>
            {
                var card = CardNode(a.First.Name, Size, Size, a.Second.X, a.Second.Y);
                var shape = card.Get<Shape>()!;
                (shape.Color, shape.Bottom, shape.Radius) = (look.Color, look.Bottom, look.Radius);
                (shape.Border, shape.BorderColor) = (look.Border, look.BorderColor);
                return card;
            }),
        ];
    }
}
