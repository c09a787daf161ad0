namespace Kestova.App;

/// <summary>Requests that must not overtake each other: each begins when the one before says that it is done.</summary>
sealed class Turns
{
    readonly Queue<Action<Action>> waiting = [];
    bool isBusy;

    public void Take(Action<Action> request)
    {
        waiting.Enqueue(request);
        if (!isBusy) Next();
    }

    void Next()
    {
        isBusy = waiting.TryDequeue(out var request);
        request?.Invoke(Next);
    }
}
