namespace Kestova.App;

/// <summary>Hands work from any thread to the frame loop of the stage that it was begun on.</summary>
public static class MainThreadDispatcher
{
    /// <summary>Runs it in the next frame, after everything that was handed over before.</summary>
    public static void Enqueue(Action? action)
    {
        if (action is not null) World.Origin.Post(action);
    }

    /// <summary>Works beside the frame loop and hands over what came of it; null when it failed.</summary>
    public static void Work<T>(Func<T?> work, Action<T?> then) where T : class =>
        Task.Run(work).ContinueWith(t => Enqueue(() => then(t.IsCompletedSuccessfully ? t.Result : null)));
}
