using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using Kestova.Lessons;

namespace Kestova.App;

/// <summary>Streams what the microphone hears to the speech service and reads the score that comes back. It keeps the last recording.</summary>
public sealed partial class WebAPISpeechEvaluator : Component
{
    const float Interval = .04f, ConnectLimit = 10;

    readonly List<byte> _pcmBuffer = [];
    ClientWebSocket? _ws;
    CancellationTokenSource? _cts;
    Microphone? _mic;
    Routine? loop;
    Task sent = Task.CompletedTask;
    string _currentSentence = "", _appId = "", _lastRecordingPath = "";
    bool isConnecting, isStopped;

    public Action<float>? OnScoreReceived;
    public Action<string>? OnError;
    public Action? OnEvaluationFinished;

    bool _isRecording => _mic is not null;

    /// <summary>The one on this stage, made when it is first wanted. It survives every scene.</summary>
    public static WebAPISpeechEvaluator Instance
    {
        get
        {
            var world = World.Current;
            if (world.The<WebAPISpeechEvaluator>() is { } known) return known;
            var made = new WebAPISpeechEvaluator();
            world.Root.Add(new Node("WebAPISpeechEvaluator") { With = { made } });
            world.Set(made);
            return made;
        }
    }

    public void SetAppId(string appId) => _appId = appId;

    public void StartEvaluate(string sentence, string authUrl)
    {
        if (_isRecording)
        {
            Log.Warning("[WebAPI] 正在录音中，忽略新请求");
            return;
        }
        _currentSentence = sentence;
        _pcmBuffer.Clear();
        CloseSocket();
        Run(Connect(authUrl));
    }

    /// <summary>The child has finished, or has changed its mind before the connection stood.</summary>
    public void StopEvaluate()
    {
        isStopped |= isConnecting;
        if (!_isRecording) return;
        StopRecording();
        if (_pcmBuffer.TrueForAll(b => b == 0))
        {
            Fail("麦克风没有声音，请检查它是否打开，以及系统设置里的麦克风权限。");
            return;
        }
        Send(new { business = new { cmd = "auw", aus = 4 }, data = new { status = 2, data = "" } });
        Log.Info("[WebAPI] 结束帧已发送");
    }

    public void CancelEvaluate()
    {
        StopRecording();
        CloseSocket();
    }

    protected override void OnDestroyed() => CancelEvaluate();

    void Fail(string message)
    {
        CancelEvaluate();
        OnError?.Invoke(message);
    }

    Steps Connect(string authUrl)
    {
        var (socket, cancel) = (_ws = new ClientWebSocket { Options = { Proxy = OutsideProxy.Instance } }, _cts = new CancellationTokenSource());
        (isConnecting, isStopped, sent) = (true, false, Task.CompletedTask);
        Log.Info("[WebAPI] 连接 WebSocket...");
        var connecting = socket.ConnectAsync(new(authUrl), cancel.Token).WaitAsync(TimeSpan.FromSeconds(ConnectLimit));
        yield return Wait.Until(() => connecting.IsCompleted);
        if (_ws != socket) yield break;
        isConnecting = false;
        if (!connecting.IsCompletedSuccessfully || socket.State != WebSocketState.Open)
        {
            var message = connecting.Exception?.InnerException?.Message ?? "连接失败";
            Log.Warning($"[WebAPI] WebSocket 连接失败: {message}");
            Fail(message);
            yield break;
        }
        if (isStopped)
        {
            Fail("录音太短了，请再读一遍。");
            yield break;
        }
        _ = Task.Run(() => Receive(socket, cancel.Token));
        SendFirstFrame();
        yield return Wait.Until(() => sent.IsCompleted);
        if (_ws == socket) StartRecording();
    }

    void SendFirstFrame()
    {
        var isSentence = _currentSentence.Trim().Contains(' ');
        var category = isSentence ? "read_sentence" : "read_word";
        Log.Info($"[WebAPI] 评测类型: {category}, 文本: {_currentSentence}");
        Send($$$"""
            {"common":{"app_id":"{{{EscapeJsonString(_appId)}}}"},"business":{"category":"{{{category}}}","ent":"en_vip","sub":"ise","cmd":"ssb","tte":"utf-8","ttp_skip":true,"aus":1,"aue":"raw","text":"\uFEFF{{{(isSentence ? "[content]" : "[word]")}}}\n{{{EscapeJsonString(_currentSentence)}}}"},"data":{"status":0,"data":""}}
            """);
    }

    void StartRecording()
    {
        try
        {
            _mic = World.Desk.Listen();
        }
        catch (MicrophoneException e)
        {
            Fail(e.Message);
            return;
        }
        loop = Run(Record());
        Log.Info("[WebAPI] 麦克风录音已开始");
    }

    Steps Record()
    {
        while (_mic is not null && _ws is { State: WebSocketState.Open })
        {
            float[] samples = [];
            try
            {
                samples = _mic.Read();
            }
            catch (MicrophoneException e)
            {
                Fail(e.Message);
            }
            if (samples.Length > 0)
            {
                var bytes = FloatToPCM16(samples);
                _pcmBuffer.AddRange(bytes);
                Send(new { business = new { cmd = "auw", aus = 2 }, data = new { status = 1, data = Convert.ToBase64String(bytes) } });
            }
            yield return Interval;
        }
    }

    void StopRecording()
    {
        if (_mic is null) return;
        _mic.Dispose();
        _mic = null;
        loop?.Stop();
        if (_pcmBuffer.Count > 0) SaveRecording();
        Log.Info("[WebAPI] 麦克风录音已停止");
    }

    void Send(object frame) => Send(JsonSerializer.Serialize(frame));

    // Frames go out one after the other, in the order in which they were made.
    void Send(string text)
    {
        if (_ws is not { State: WebSocketState.Open } socket || _cts is not { } cancel) return;
        var before = sent;
        sent = Task.Run(async () =>
        {
            await before;
            try
            {
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, cancel.Token);
            }
            catch (Exception e) when (e is WebSocketException or OperationCanceledException or ObjectDisposedException or InvalidOperationException)
            {
                Log.Info($"[WebAPI] 发送失败: {e.Message}");
            }
        });
    }

    void CloseSocket()
    {
        isConnecting = false;
        _cts?.Cancel();
        _ws?.Dispose();
        (_ws, _cts) = (null, null);
    }
}
