using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Letters are written where something is missing. Each of them has two pictures: before, and when its thing has come.</summary>
public static class LetterPages
{
    public static Node In(this Node tracing, params IEnumerable<(Node Before, Node Then)> pictures) => tracing.Lying(new Node("pages")
    {
        With = { new TurnsWithLetters { Reward = tracing.Get<TracePart>()!.reward! }, pictures.SelectMany(p => new[] { p.Before, p.Then }).Select(Later) },
    }.Fill());
}

/// <summary>Before its letter, and with its reward: each picture has its time.</summary>
public sealed class TurnsWithLetters : Component
{
    public Node? Reward;

    protected override void OnFrame() => Node.Children.ShowOnly(Math.Min(2 * Node.Above<TracePart>()!.written + (Reward!.Active ? 1 : 0), Node.Children.Count - 1));
}
