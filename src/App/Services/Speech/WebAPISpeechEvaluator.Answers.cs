/*
 * Receives the service's answers over the socket and turns them into a score, an error or the end
 * of a session. Receive joins the parts of each message and queues the whole text on
 * MainThreadDispatcher, where IfCurrent drops it if _ws is another socket by then. Handle reads
 * the JSON, passes the score on through ParseScore, and ends the session with Fail or Finish. The
 * score goes out before the end, because SpeechManager takes an end that finds its request still
 * open as a failure.
 */
using System.Globalization;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;

namespace Kestova.App;

// What the service says.
partial class WebAPISpeechEvaluator
{
    async Task Receive(ClientWebSocket socket, CancellationToken cancel)
    {
        try
        {
            var buffer = new byte[8192];
            using var message = new MemoryStream();
            while (true)
            {
                var part = await socket.ReceiveAsync(buffer, cancel);
                if (part.MessageType == WebSocketMessageType.Close) break;
                message.Write(buffer, 0, part.Count);
                if (!part.EndOfMessage) continue;
                // Decoded only when whole, since a character of several bytes may be split between
                // two parts. The buffer behind the stream can be longer than the message, so
                // Length sets the end.
                var text = Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
                message.SetLength(0);
                MainThreadDispatcher.Enqueue(() => IfCurrent(socket, () => Handle(socket, text)));
            }
            // Who says goodbye without a word has no score for us.
            MainThreadDispatcher.Enqueue(() => IfCurrent(socket, () =>
            {
                Log.Info("[WebAPI] 服务器关闭连接");
                Finish();
            }));
        }
        catch (Exception e)
        {
            MainThreadDispatcher.Enqueue(() => IfCurrent(socket, () =>
            {
                Log.Info($"[WebAPI] 接收异常: {e.Message}");
                Fail(e.Message);
            }));
        }
    }

    // An old connection has nothing to say any more.
    void IfCurrent(ClientWebSocket socket, Action act)
    {
        if (!Destroyed && _ws == socket) act();
    }

    void Finish()
    {
        // The old session goes first, so that a handler which begins the next one doesn't have it
        // cancelled here.
        CancelEvaluate();
        OnEvaluationFinished?.Invoke();
    }

    void Handle(ClientWebSocket socket, string text)
    {
        try
        {
            if (JsonSerializer.Deserialize<JsonElement>(text) is not { ValueKind: JsonValueKind.Object } answer) return;
            if (answer.TryGetProperty("code", out var code) && Number(code) != 0)
            {
                var message = answer.TryGetProperty("message", out var said) ? said.ToString() : "Unknown error";
                Log.Info($"[WebAPI] 服务器错误: {code} - {message}");
                // The colon matters: SpeechManager.Explain drops what stands before the first one
                // and looks only at the rest.
                Fail($"{code}:{message}");
                return;
            }
            if (!answer.TryGetProperty("data", out var data) || data.ValueKind != JsonValueKind.Object) return;
            if (data.TryGetProperty("data", out var result) && result.ToString() is { Length: > 0 } xml) ParseScore(Encoding.UTF8.GetString(Convert.FromBase64String(xml)));
            // Whoever got the score may have begun the next recording already.
            if (_ws != socket || !data.TryGetProperty("status", out var status) || Number(status) != 2) return;
            Log.Info("[WebAPI] 评测已结束");
            Finish();
        }
        catch (Exception e) when (e is JsonException or FormatException or InvalidOperationException)
        {
            Log.Warning($"[WebAPI] 解析服务器消息失败: {e.Message}");
        }
    }

    /// <summary>
    /// Goes by the value's text, so 2 and "2" read alike.
    /// </summary>
    static int Number(JsonElement value) => int.Parse(value.ToString(), CultureInfo.InvariantCulture);

    /// <summary>The total, or else the first value of any kind.</summary>
    void ParseScore(string xml)
    {
        if (Tell("total_score=\"") is null or < 0) Tell("value=\"");

        // Null where there is nothing to read; what is no number counts as none.
        float? Tell(string name)
        {
            if (xml.IndexOf(name, StringComparison.Ordinal) is not (>= 0 and var at)) return null;
            // From total_score="85.5" this takes 85.5, which is what stands between the name and
            // the next quote.
            var value = xml[(at + name.Length)..].Split('"')[0];
            if (value == "") return null;
            if (!float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var score)) return 0;
            Log.Info($"[WebAPI] 解析评分: {score}");
            OnScoreReceived?.Invoke(score);
            return score;
        }
    }
}
