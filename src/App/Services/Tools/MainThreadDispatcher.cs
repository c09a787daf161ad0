namespace Kestova.App;

/// <summary>Hands work from any thread to the frame loop of the stage that it was begun on.</summary>
public static class MainThreadDispatcher
{
    /// <summary>Runs it in the next frame, after everything that was handed over before.</summary>
    public static void Enqueue(Action? action)
    {
        if (action is not null) World.Origin.Post(action);
    }
}
