using System.Text.Json;
using Kestova.Model;

namespace Kestova.App;

/// <summary>
/// What an installation is told from outside, in "kestova.json" in its data folder. Everything may be left out:
/// without a host the program starts its own service, and without speech credentials nothing is evaluated.
/// </summary>
public sealed record AppConfig
{
    static readonly JsonSerializerOptions lenient = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
    };

    /// <summary>Address of the service, such as "https://english.example".</summary>
    public string Host { get; init; } = "";

    public string DevelopmentHost { get; init; } = "";

    /// <summary>Sixteen letters that the service knows too; the ciphers begin with them.</summary>
    public string IvKey { get; init; } = Wire.IvText;

    /// <summary>The shop that this copy came from.</summary>
    public string StoreId { get; init; } = "1";

    /// <summary>Where newer versions lie, for a copy from no shop (store id "0"). Nothing names the service itself.</summary>
    public string UpdateHost { get; init; } = "";

    /// <summary>The public key, Base64, of whoever makes those versions. Without it none is ever installed.</summary>
    public string UpdateKey { get; init; } = "";

    /// <summary>Shows the screens in their tablet form.</summary>
    public bool Tablet { get; init; }

    public SpeechAccount Speech { get; init; } = new();

    /// <summary>The configuration of the app on this thread's stage.</summary>
    public static AppConfig Current => World.Current.The<AppConfig>() ?? throw new InvalidOperationException("this stage has no configuration");

    public static AppConfig Read(string folder)
    {
        var path = Path.Combine(folder, "kestova.json");
        if (!File.Exists(path)) return new();
        try
        {
            return JsonSerializer.Deserialize<AppConfig>(File.ReadAllBytes(path), lenient) ?? new();
        }
        catch (JsonException e)
        {
            Log.Error($"{path} can't be read, line {e.LineNumber + 1}; the app runs on its own");
            return new();
        }
    }

    /// <summary>Is the service on this computer, so that nobody else hears what a family sends?</summary>
    public bool StaysHere => Uri.TryCreate(Host, UriKind.Absolute, out var host) && host.IsLoopback;

    internal string HostFor(bool development) => (development && DevelopmentHost != "" ? DevelopmentHost : Host).TrimEnd('/');
}
