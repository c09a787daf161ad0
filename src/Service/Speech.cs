/*
 * Answers a websocket that sends a text and recorded sound in JSON frames with one score or one
 * failure, also in JSON. Answer checks the signed request, starts building an Ear on another
 * thread and hands the socket to Converse. Converse gathers frames through Receive until one has
 * status 2, then sends its answer and closes. One token, ended by the caller's leaving or by the
 * time limit, runs through the waits. The SpeechTrial in the options can put a fixed score, an
 * error, a delay or a silent close in place of the hearing.
 */
using System.Buffers;
using System.Globalization;
using System.Net.WebSockets;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Kestova.Hearing;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>What the speech address does instead of listening, for tests of those who call it.</summary>
public sealed class SpeechTrial
{
    public float? Score;
    public string? Error;
    public bool ClosesSilently;
    public TimeSpan Delay;
}

/// <summary>Hears a child read aloud, frame by frame, and answers with a score from 0 to 5.</summary>
sealed partial class Speech(ServiceOptions options)
{
    /// <summary>
    /// Both count bytes. A frame may have 262144; the sound has a factor of 2 because Judge reads
    /// two bytes for one sample.
    /// </summary>
    const int LongestFrame = 256 << 10, LongestSound = 70 * 2 * Ear.Rate;
    /// <summary>
    /// The first limits the whole conversation, the second how far the signed date may lie from the
    /// clock.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(2), stale = TimeSpan.FromMinutes(5);

    public void Map(WebApplication app) => app.MapGet(SpeechAccount.Path, Answer);

    async Task Answer(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest || !IsOurs(context.Request))
        {
            // Refused before the upgrade, while a plain HTTP status can still be sent.
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        using var end = CancellationTokenSource.CreateLinkedTokenSource(context.RequestAborted);
        end.CancelAfter(patience);
        // Begun before the first frame, so the Ear is built while sound comes in. Its exception
        // shows only where Converse awaits it, and a trial score or error never awaits it, so
        // those need no acoustic model.
        var waking = Task.Run(() => new Ear(options.Hearing ?? throw new DirectoryNotFoundException("the ear has no acoustic model")), end.Token);
        try
        {
            await Converse(socket, waking, end.Token);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
            // Whoever asked has gone.
        }
    }

    bool IsOurs(HttpRequest request)
    {
        if (options.Speech is not { } account) return false;
        string Query(string name) => request.Query[name].ToString();
        var bytes = new byte[1024];
        // Fails on bad base64 and on more than the 1024 bytes that the buffer holds.
        if (!Convert.TryFromBase64String(Query("authorization"), bytes, out var length)) return false;
        // A lookup gives an empty sequence for a missing name and two values for a repeated one.
        // SequenceEqual with a single value below refuses both.
        var about = Fields().Matches(Encoding.UTF8.GetString(bytes, 0, length)).ToLookup(m => m.Groups[1].Value, m => m.Groups[2].Value);
        return about["api_key"].SequenceEqual([account.ApiKey])
            && about["signature"].SequenceEqual([account.Sign(Query("host"), Query("date"))])
            && DateTimeOffset.TryParseExact(Query("date"), "R", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            && (options.Clock.GetUtcNow() - date).Duration() < stale;
    }

    async Task Converse(WebSocket socket, Task<Ear> waking, CancellationToken end)
    {
        var (text, sound) = ("", new MemoryStream());
        string answer;
        try
        {
            while (await Receive(socket, end) is { } frame)
            {
                var (business, data) = (frame.GetProperty("business"), frame.GetProperty("data"));
                // A mark of the byte order and the kind stand before the text itself.
                if (business.TryGetProperty("text", out var said)) text = (said.GetString() ?? throw new FormatException("no text")).Split('\n', 2)[^1];
                // Sound adds up over the frames, while a later text replaces an earlier one.
                sound.Write(data.GetProperty("data").GetBytesFromBase64());
                if (sound.Length > LongestSound) throw new FormatException("too long");
                if (data.GetProperty("status").GetInt32() == 2) break;
            }
            // After a close frame the state is no longer Open and nobody waits for an answer.
            // After status 2 it still is.
            if (socket.State != WebSocketState.Open) return;
            await Task.Delay(options.SpeechTrial.Delay, end);
            if (options.SpeechTrial.ClosesSilently)
            {
                await socket.CloseAsync(WebSocketCloseStatus.NormalClosure, "", end);
                return;
            }
            // A trial error goes before a trial score, and only without either is the sound
            // judged. A missing model folder throws here and becomes failure 2, as
            // DirectoryNotFoundException is an IOException.
            answer = options.SpeechTrial.Error is { } error ? Failure(7, error) : Success(options.SpeechTrial.Score ?? Judge(await waking, text, sound));
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or FormatException or InvalidOperationException)
        {
            answer = Failure(1, "这次没能打分，请再试一次。");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            options.Log($"speech: {e.Message}");
            answer = Failure(2, "跟读打分没有装好，请重新安装应用。");
        }
        await socket.SendAsync(Encoding.UTF8.GetBytes(answer), WebSocketMessageType.Text, true, end);
        await socket.CloseAsync(WebSocketCloseStatus.NormalClosure, "", end);
    }

    static float Judge(Ear ear, string text, MemoryStream sound)
    {
        // GetBuffer copies nothing but may be longer than what was written, hence the cut to
        // Length. Cast drops an odd last byte: 5 bytes give 2 samples.
        var heard = MemoryMarshal.Cast<byte, short>(sound.GetBuffer().AsSpan(0, (int)sound.Length));
        var samples = new float[heard.Length];
        // Brings samples into -1 to just under 1: -32768 becomes -1 and 16384 becomes 0.5.
        for (var i = 0; i < samples.Length; i++) samples[i] = heard[i] / 32768f;
        return ear.Listen(samples).Score(text);
    }

    static string Success(float score)
    {
        // The invariant culture keeps the point: 4.5 is written as 4.50, whatever the machine's
        // language.
        var result = string.Create(CultureInfo.InvariantCulture, $"""<xml_result><read total_score="{score:F2}"/></xml_result>""");
        return JsonSerializer.Serialize(new { code = 0, message = "success", data = new { status = 2, data = Convert.ToBase64String(Encoding.UTF8.GetBytes(result)) } });
    }

    static string Failure(int code, string message) => JsonSerializer.Serialize(new { code, message });

    /// <summary>The next frame, or null when the other side has said goodbye.</summary>
    static async Task<JsonElement?> Receive(WebSocket socket, CancellationToken end)
    {
        var all = new ArrayBufferWriter<byte>(8192);
        while (true)
        {
            var part = await socket.ReceiveAsync(all.GetMemory(8192), end);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            // GetMemory alone counts nothing as written; without this step the next part would
            // overwrite this one.
            all.Advance(part.Count);
            // Checked after each part, so a message without end is refused while it still comes
            // in.
            if (all.WrittenCount > LongestFrame) throw new FormatException("too long");
            if (part.EndOfMessage) return JsonSerializer.Deserialize<JsonElement>(all.WrittenSpan);
        }
    }

    [GeneratedRegex("(\\w+)=\"([^\"]*)\"")]
    private static partial Regex Fields();
}
