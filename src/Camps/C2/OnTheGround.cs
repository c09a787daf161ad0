namespace Kestova.Camps;

/// <summary>Whoever stands on a question's page, and whatever lies there to be found.</summary>
static class OnTheGround
{
    /// <summary>With nothing behind its size it is only something else to choose.</summary>
    public static Node Thing(string name, Sprite picture, float x, float size = 310, params IEnumerable<IPiece?> found) => Spot(name, picture, x, NearFeet + size * .48f, size, found);

    public static Node Who(string who, float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, NearFeet, holds);

    /// <summary>The middle of a page, from so much nearer.</summary>
    public static Node FromNear(Node page, float zoom = 1.5f) =>
        new Node("page") { With = { Group("near", -60 * zoom, 120 * zoom, World.Width, World.Height, page).Sized(zoom) } }.Fill();

    /// <summary>In these questions, counted from 1, the right answer changes places with its neighbour, so that nobody finds it without listening: 5 with the right one, -5 with the left one.</summary>
    public static Node ChangesPlaces(this Node quiz, params IReadOnlyList<int> questions)
    {
        var answers = quiz.Get<CardQuizPart>()!.cardTransList;
        foreach (var question in questions)
        {
            var right = answers[Math.Abs(question) - 1];
            Node[] row = [.. right.Parent!.Children.Where(answers.Contains).OrderBy(spot => spot.Position.X)];
            var at = Array.IndexOf(row, right) - (question < 0 ? 1 : 0);
            var (first, second) = (row[at], row[at + 1]);
            var (from, to) = (first.Position.X - first.Width / 2, second.Position.X + second.Width / 2);
            first.Position = new(to - first.Width / 2, first.Position.Y);
            second.Position = new(from + second.Width / 2, second.Position.Y);
        }
        return quiz;
    }
}
