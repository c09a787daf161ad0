namespace Kestova.Lessons;

/// <summary>Shows its first child the first time, the next one the next time, and the last one from then on.</summary>
public sealed class NextTime : Component
{
    /// <summary>After the last one the first one comes again.</summary>
    public bool GoesRound;

    int times;

    protected override void OnShown()
    {
        var count = Node.Children.Count;
        Node.Children.ShowOnly(GoesRound ? times % count : Math.Min(times, count - 1));
        times++;
    }
}
