using Kestova.App;

namespace Kestova.Tests.App;

/// <summary>Threads that nobody here began, such as a sound driver's.</summary>
[Collection(nameof(Alone))]
public class DriverTests
{
    [Fact]
    public void What_a_driver_tells_comes_to_the_stage()
    {
        var (stage, heard) = (new Stage(), false);
        var driver = new Thread(() => MainThreadDispatcher.Enqueue(() => heard = true));
        driver.UnsafeStart();
        driver.Join();
        stage.Frame();
        Assert.True(heard);
    }
}
