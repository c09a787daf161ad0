namespace Kestova.Camps;

/// <summary>Questions whose right answer turns the page.</summary>
static class ThenPage
{
    /// <summary>When the answer is found, this page is there instead of all that it stood among.</summary>
    public static QuestionPage Then(this QuestionPage asked, Node page)
    {
        var answer = asked.Spots.First(spot => spot.Name == asked.Answer);
        var found = answer["found"];
        found.DestroyChildren();
        foreach (var other in asked.Page.Children.Where(piece => piece != answer)) found.Add(new Instead { of = other });
        found.Add(Group("then", 0, 0, World.Width, World.Height, page));
        return asked;
    }
}
