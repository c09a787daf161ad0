using System.Runtime.InteropServices;

namespace Kestova.App;

/// <summary>What the service is told of the machine that the app runs on.</summary>
public static class Device
{
    /// <summary>Made by chance once and then kept: it names this installation and tells nothing of the machine.</summary>
    public static string Id
    {
        get
        {
            var settings = DataManager.Settings;
            if (!settings.Has("DeviceId")) settings.Set("DeviceId", Guid.NewGuid().ToString("N"));
            return settings.Text("DeviceId");
        }
    }

    public static string Model => $"Desktop {RuntimeInformation.OSArchitecture}";

    public static string System => RuntimeInformation.OSDescription;

    public static string PackageVersion { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);
}
