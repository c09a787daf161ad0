using Kestova.App;

namespace Kestova.Tests.App;

static class RealTime
{
    // Only a failing test waits this long; a busy machine may need a good part of it.
    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    /// <summary>Plays on in real time, since what is behind a connection needs some, until something is so.</summary>
    public static void Await(this Stage stage, Func<bool> condition, string what)
    {
        for (var end = DateTime.UtcNow + patience; !condition(); Thread.Sleep(1))
        {
            if (DateTime.UtcNow > end) Assert.Fail($"{what} never came on {World.Current.The<ScreenManager>()?.CurrentScreenId}; toast: {World.Current.The<UIManager>()?.toastView.Text}; log: {string.Join("\n", stage.Complaints)}");
            stage.Frame();
        }
    }
}
