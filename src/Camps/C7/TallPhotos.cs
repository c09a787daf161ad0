namespace Kestova.Camps;

/// <summary>Photos nearly as high as the stage, three for each question. The right one grows until what happened next fills everything.</summary>
static class TallPhotos
{
    const float Middle = 30, Wide = 570, High = 720;

    /// <param name="three">Their middles are seen, from x -425 to 425.</param>
    public static QuestionPage Ask(Place wall, string line, string answer, string reply, Node next, params IReadOnlyList<(string Name, Node Page)> three) =>
        new(line, answer, Page(new Backdrop(wall) { IsCalm = true },
            // What grows covers the others.
            [.. three.Zip(SideBySide(3, 626), (photo, x) => (photo, x)).OrderBy(hung => hung.photo.Name == answer).Select(hung => Hung(hung.photo.Name, hung.photo.Page, hung.x, hung.photo.Name == answer ? next : null))]).Stays(), reply);

    static Node Hung(string name, Node page, float x, Node? next)
    {
        const float full = High / World.Height;
        return Spot(name, x, Middle, Wide + 26, High + 26, AsOne(Box(x, Middle, Wide + 26, High + 26, 40, Color.White).Shaded(8), Photo(page, x, Middle, Wide, High)),
            next is null ? [] : [Photo(next, x, Middle, World.Width * full).Moves(0, 0, 0, .5f).Grows(1.04f / full, 0, .5f)]);
    }
}
