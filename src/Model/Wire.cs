using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Kestova.Model;

/// <summary>A list that a text holds as its "list".</summary>
public sealed class SerializableList<T>(List<T> list)
{
    public List<T> list = list;
}

/// <summary>How records travel and rest as JSON: a field's name is its key.</summary>
public static class Wire
{
    /// <summary>The text behind the cipher's initialisation vector, unless the settings name another. It hides, it doesn't protect.</summary>
    public const string IvText = "kestova-local-iv";

    public const string DayFormat = "yyyy-MM-dd", TimeFormat = "yyyy-MM-dd HH:mm:ss";

    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new Text(), new Flag() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepDefaults } },
    };

    public static string Write(object record) => JsonSerializer.Serialize(record, record.GetType(), Options);

    /// <summary>Throws a JsonException when the text holds no such record.</summary>
    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, Options) ?? throw new JsonException("no record");

    /// <summary>The record in a text, or null when it holds none.</summary>
    public static T? TryRead<T>(string json) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Options);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The text in Base64, or null when it is none.</summary>
    public static string? FromBase64(string text)
    {
        var bytes = new byte[text.Length];
        return Convert.TryFromBase64String(text, bytes, out var count) ? Encoding.UTF8.GetString(bytes, 0, count) : null;
    }

    // Other hosts send null for an empty list or record, or in place of one that is gone.
    static void KeepDefaults(JsonTypeInfo type)
    {
        foreach (var field in type.Properties)
            if (field.Set is { } set)
                field.Set = (record, value) =>
                {
                    if (value is IList { IsFixedSize: false } list)
                        while (list.Contains(null)) list.Remove(null);
                    if (value is not null) set(record, value);
                };
    }

    // They send an id now as a number, now as text, and a switch as 0 or 1.

    sealed class Text : JsonConverter<string>
    {
        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.String => reader.GetString()!,
            JsonTokenType.Number => JsonElement.ParseValue(ref reader).GetRawText(),
            _ => throw new JsonException("no text"),
        };

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }

    sealed class Flag : JsonConverter<bool>
    {
        public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.True => true,
            JsonTokenType.False or JsonTokenType.Null => false,
            JsonTokenType.Number => reader.GetDouble() != 0,
            JsonTokenType.String => reader.GetString() is not ("" or "0" or "false" or "False"),
            _ => throw new JsonException("no switch"),
        };

        public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
    }
}
