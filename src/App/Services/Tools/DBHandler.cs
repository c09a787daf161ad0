using Kestova.Model;

namespace Kestova.App;

/// <summary>Records and lists from JSON texts. An empty text holds none.</summary>
public static class DBHandler
{
    /// <summary>What a list lies in.</summary>
    public sealed class Wrapper<T>
    {
        public T[] items = [];
    }

    /// <summary>Throws a JsonException when the text holds no such record.</summary>
    public static T? ReadFromJSON<T>(string? strJSON) where T : class => string.IsNullOrEmpty(strJSON) ? null : Wire.Read<T>(strJSON);

    public static T[] FromJSON<T>(string? strJSON) => Wire.TryRead<Wrapper<T>>(strJSON ?? "")?.items ?? [];

    public static List<T> ReadListFromJSON<T>(string? strJSON) => [.. FromJSON<T>(strJSON)];
}
