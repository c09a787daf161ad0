namespace Kestova.Lessons;

/// <summary>Somebody waits for what falls from the sky. When it was caught, the second child takes the place of the first.</summary>
public sealed class CaughtFor : Component
{
    public string Thing = "";

    protected override void OnFrame()
    {
        var game = Node.Above<DropGame>()!;
        var isCaught = game.problems.Take(game.questionNum).Any(p => p._answer == Thing);
        Node.Children.ShowOnly(isCaught ? 1 : 0);
    }
}
