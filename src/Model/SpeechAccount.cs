using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Kestova.Model;

/// <summary>Who the app is at the speech service. Both sides sign with the secret, which never travels.</summary>
public sealed record SpeechAccount(string Host = "", string AppId = "", string ApiKey = "", string ApiSecret = "")
{
    public const string Path = "/v2/open-ise";

    /// <summary>A new account that nobody can guess.</summary>
    public static SpeechAccount New() => new("", NewKey(4), NewKey(16), NewKey(16));

    static string NewKey(int bytes) => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(bytes));

    public string Sign(string host, string date) =>
        Convert.ToBase64String(HMACSHA256.HashData(Encoding.UTF8.GetBytes(ApiSecret), Encoding.UTF8.GetBytes($"host: {host}\ndate: {date}\nGET {Path} HTTP/1.1")));

    /// <summary>The address to connect to at that time. On this machine nothing needs to be hidden on the way.</summary>
    public string Address(DateTimeOffset now)
    {
        var date = now.UtcDateTime.ToString("R", CultureInfo.InvariantCulture);
        var about = $"api_key=\"{ApiKey}\", algorithm=\"hmac-sha256\", headers=\"host date request-line\", signature=\"{Sign(Host, date)}\"";
        var authorization = Convert.ToBase64String(Encoding.UTF8.GetBytes(about));
        var scheme = new Uri($"http://{Host}").IsLoopback ? "ws" : "wss";
        return $"{scheme}://{Host}{Path}?authorization={Uri.EscapeDataString(authorization)}&date={Uri.EscapeDataString(date)}&host={Uri.EscapeDataString(Host)}";
    }
}
