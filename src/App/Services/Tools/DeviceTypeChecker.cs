using Kestova.Lessons;

namespace Kestova.App;

/// <summary>Tells a tablet from a phone by the size and shape of the screen.</summary>
public static class DeviceTypeChecker
{
    public const string Pad = "Android_Pad", Phone = "Android_Phone";

    public static float DeviceDiagonalSizeInInches() => GameManager.DeviceDiagonalSizeInInches();

    public static string GetDeviceType()
    {
        var (width, height, _) = World.Current.Screen;
        var ratio = (int)(Math.Max(width, height) / Math.Min(width, height));
        return DeviceDiagonalSizeInInches() > 6.5f && ratio <= 1 ? Pad : Phone;
    }
}
