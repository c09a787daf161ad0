/*
 * Stands between the app under test and the service as a local HTTP server that forwards calls and
 * can spoil their answers. Listen accepts calls and starts a Pass for each without awaiting it, so
 * one that hangs doesn't hold up the next. Pass notes the call, forwards it and then lets Spoiled
 * and Pictures change what goes back. Tests change and read these collections while calls run on
 * other threads, which is why they are concurrent.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace Kestova.Tests.App;

/// <summary>A door before the service. It lets everything through unless it is told to spoil an operation.</summary>
sealed class Gate : IDisposable
{
    /// <summary>What goes out in place of an answer; null keeps the caller waiting.</summary>
    public delegate Reply? Spoiling(string answer);

    public sealed record Reply(string Text, int Status = 200, bool BreaksOff = false);

    /// <summary>
    /// Pass then returns without closing the response, though the service has already done the
    /// work.
    /// </summary>
    public static readonly Spoiling Hangs = _ => null;
    /// <summary>
    /// Keeps the service's own text, of which Pass sends only the first half.
    /// </summary>
    public static readonly Spoiling BreaksOff = answer => new(answer, BreaksOff: true);

    readonly HttpListener door;
    readonly HttpClient client = new(new SocketsHttpHandler { UseProxy = false });
    readonly string service;

    public Gate(string service)
    {
        this.service = service;
        // The door must be listening before Listen starts, or its loop ends at once.
        door = Door.Open(out var address);
        Address = address;
        Task.Run(Listen);
    }

    public string Address { get; }

    /// <summary>By the name of the operation.</summary>
    public ConcurrentDictionary<string, Spoiling> Spoiled { get; } = [];

    /// <summary>Pictures that the service doesn't have.</summary>
    public ConcurrentDictionary<string, byte[]> Pictures { get; } = [];

    /// <summary>Closed, nothing reaches the service.</summary>
    public bool IsClosed { get; set; }

    /// <summary>Each operation asked for, with its form.</summary>
    public ConcurrentQueue<(string Name, string Form)> Asked { get; } = [];

    /// <summary>
    /// Spoiled calls count too; those met by a closed gate don't, as Pass turns them away before
    /// noting them.
    /// </summary>
    public int Count(string name) => Asked.Count(a => a.Name == name);

    async Task Listen()
    {
        while (door.IsListening)
        {
            try
            {
                var call = await door.GetContextAsync();
                _ = Task.Run(() => Pass(call));
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                // Closing the door makes the pending wait throw, which is how the loop ends.
                return;
            }
        }
    }

    async Task Pass(HttpListenerContext call)
    {
        if (IsClosed)
        {
            // Promises two bytes, sends one and aborts, so the caller meets a broken connection
            // and not a short but whole answer.
            call.Response.ContentLength64 = 2;
            await call.Response.OutputStream.WriteAsync(new byte[1]);
            call.Response.Abort();
            return;
        }
        // The last piece of the path, without the query: /a/b/login?x=1 gives login.
        var name = call.Request.Url!.Segments[^1];
        using var body = new MemoryStream();
        await call.Request.InputStream.CopyToAsync(body);
        Asked.Enqueue((name, WebUtility.UrlDecode(Encoding.UTF8.GetString(body.ToArray()))));
        using var request = new HttpRequestMessage(new(call.Request.HttpMethod), service + call.Request.RawUrl);
        if (call.Request.HasEntityBody)
        {
            request.Content = new ByteArrayContent(body.ToArray());
            request.Content.Headers.Add("Content-Type", call.Request.ContentType);
        }
        using var response = await client.SendAsync(request);
        var answer = await response.Content.ReadAsByteArrayAsync();
        var status = (int)response.StatusCode;
        var breaksOff = false;
        if (Spoiled.TryGetValue(name, out var spoil))
        {
            // The service has answered by now, so a spoiled operation has taken effect there even
            // if the caller hears nothing.
            if (spoil(Encoding.UTF8.GetString(answer)) is not { } other) return;
            (answer, status, breaksOff) = (Encoding.UTF8.GetBytes(other.Text), other.Status, other.BreaksOff);
        }
        // Comes after the spoiling, so a picture replaces a spoiled text and status, but a
        // break-off still holds.
        if (Pictures.TryGetValue(name, out var picture)) (answer, status) = (picture, 200);
        call.Response.StatusCode = status;
        // The full length is announced even when half is sent: of 10 bytes 5 go out before the
        // abort, and the caller can tell that some are missing.
        call.Response.ContentLength64 = answer.Length;
        await call.Response.OutputStream.WriteAsync(answer.AsMemory(0, breaksOff ? answer.Length / 2 : answer.Length));
        if (breaksOff) call.Response.Abort();
        else call.Response.Close();
    }

    public void Dispose()
    {
        door.Close();
        client.Dispose();
    }
}
