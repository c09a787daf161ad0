using Kestova.Lessons;

namespace Kestova.App;

/// <summary>Tells a tablet from a phone by the size and shape of the screen.</summary>
public static class DeviceTypeChecker
{
    public const string Pad = "Android_Pad", Phone = "Android_Phone";

    public static float DeviceDiagonalSizeInInches() => GameManager.DeviceDiagonalSizeInInches();

    public static string GetDeviceType() => GameManager.IsPhone ? Phone : Pad;
}
