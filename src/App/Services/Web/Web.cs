using Kestova.Lessons;

namespace Kestova.App;

/// <summary>What a request brought: a body, or why there is none that counts.</summary>
public sealed record Reply(int Status, byte[] Body, string Error)
{
    public const string NoConnection = "Server Connection Error: ";

    public bool Success => Error.Length == 0;

    public string Text => System.Text.Encoding.UTF8.GetString(Body);

    /// <summary>What to tell the person: the service's own words when they are a short plain text, no page or record.</summary>
    public string Message
    {
        get
        {
            var said = Text.Trim();
            var isPlain = said.Length is > 0 and <= 100 && !said.Any(c => char.IsControl(c) || "<>{}\uFFFD".Contains(c));
            return isPlain ? said : NoConnection + Error;
        }
    }
}

/// <summary>The app's one way to the web. Every request ends, within its time limit, in exactly one completion on the main thread.</summary>
public static class Web
{
    const int Largest = 512 << 20;

    static readonly HttpClient client = new(new SocketsHttpHandler
    {
        UseCookies = false,
        AllowAutoRedirect = false,
        Proxy = OutsideProxy.Instance,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Gets an address, or posts a form to it. Progress runs from 0 to 1 where the service tells the length.</summary>
    public static void Send(string address, WebForm? form, float limit, Action<Reply> done, Action<float>? progress = null)
    {
        Action<float>? tell = progress is null ? null : share => MainThreadDispatcher.Enqueue(() => progress(share));
        Task.Run(async () =>
        {
            var reply = await Send(address, form, TimeSpan.FromSeconds(limit), tell);
            MainThreadDispatcher.Enqueue(() => done(reply));
        });
    }

    static async Task<Reply> Send(string address, WebForm? form, TimeSpan limit, Action<float>? progress)
    {
        var status = 0;
        try
        {
            var target = new Uri(address);
            if (target.Scheme != Uri.UriSchemeHttps && !target.IsLoopback) return new(0, [], "Insecure connection not allowed");
            using var tooLong = new CancellationTokenSource(limit);
            using var request = new HttpRequestMessage(form is null ? HttpMethod.Get : HttpMethod.Post, target) { Content = form?.ToContent() };
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, tooLong.Token);
            status = (int)response.StatusCode;
            var body = await Read(response.Content, progress, tooLong.Token);
            return new(status, body, response.IsSuccessStatusCode ? "" : $"HTTP/1.1 {status} {response.ReasonPhrase}");
        }
        catch (OperationCanceledException)
        {
            return new(status, [], "Request timeout");
        }
        catch (UnreadableFileException e)
        {
            return new(status, System.Text.Encoding.UTF8.GetBytes(e.Message), "Unreadable file");
        }
        catch (Exception)
        {
            return new(status, [], status == 0 ? "Cannot connect to destination host" : "Connection lost");
        }
    }

    static async Task<byte[]> Read(HttpContent content, Action<float>? progress, CancellationToken stop)
    {
        var length = content.Headers.ContentLength ?? 0;
        if (length > Largest) throw new IOException("too large");
        await using var from = await content.ReadAsStreamAsync(stop);
        using var all = new MemoryStream((int)length);
        var buffer = new byte[81920];
        for (int got; (got = await from.ReadAsync(buffer, stop)) > 0;)
        {
            all.Write(buffer, 0, got);
            if (all.Length > Largest) throw new IOException("too large");
            if (length > 0) progress?.Invoke((float)all.Length / length);
        }
        return all.ToArray();
    }
}
