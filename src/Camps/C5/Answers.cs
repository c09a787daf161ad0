namespace Kestova.Camps;

/// <summary>What happens on the stage when something is found or answered rightly.</summary>
static class Answers
{
    /// <summary>
    /// As long as it is marked as right, these are there, perhaps instead of something else. They count from the stage's middle, as on any page:
    /// <code>card.WhenRight(pip, Friend("pip", -700, Pose.Eat, holds: "🍜"))</code>
    /// </summary>
    public static Node WhenRight(this Node answer, Node? insteadOf, params IEnumerable<Node> happens)
    {
        answer["right"].Add(Group("happens", -answer.Position.X, -answer.Position.Y, 0, 0,
            [insteadOf is null ? null : new Instead { of = insteadOf }, .. happens]));
        return answer;
    }
}
