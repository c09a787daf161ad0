using System.Globalization;

namespace Kestova.App;

/// <summary>Dates as other systems write them, and small conversions.</summary>
public static class DConvert
{
    /// <summary>"2024-05-01 10:20:30" of "2024-05-01T10:20:30.123Z".</summary>
    public static string GetDateTimeFromString(string str) =>
        str.Split('.') is [var whole, _, ..] && whole.Trim().Split('T') is [var day, var time, ..] ? $"{day} {time}" : throw new FormatException($"\"{str}\" is no such time");

    public static DateTime GetDateTimeFromFormattedString(string dateStr, string formatStr) => Utilities.StringToDateTime(dateStr, formatStr);

    /// <summary>What stands before "GMT".</summary>
    public static DateTime GetDateTimeFromGMTString(string str) => DateTime.Parse(str.Split("GMT")[0].Trim(), CultureInfo.InvariantCulture);

    public static string GetPrefixString(string str, int len) => str.Length < len ? str : str[..len];

    public static float FeetToMeter(float feet) => feet * .3048f;
}
