namespace Kestova.Lessons;

/// <summary>What has come goes when the next question does; after the last one it stays.</summary>
public sealed class UntilNextQuestion : Component
{
    int? asked;

    protected override void OnShown() => asked = Node.Question();

    protected override void OnFrame()
    {
        if (Node.Question() is { } now && now != asked && !(now >= Node.Above<QuizPart>()?.problems.Length)) Node.Hide();
    }
}
